"""Richard, a skull with advice, and the hands that carry him."""
from bodies import *

BONE = ['#2a2438', '#5a5266', '#9a917f', '#cfc4a6', '#efe7cd', '#fffdf0']


SILK = ['#1e0616', '#3d0f2a', '#611c40', '#87325a', '#b25a80', '#e8a8c0']


def richard(s, mood='calm', turn=9, hand=True, light='#7fe8ff', glove=RED, **more):
    """The skull: once a captain, before he and the ice disagreed. Its splinter is still there. `hand`: Anna holds him;
    'behind' leaves out what is before him. `glove`: what she wears on it."""
    a, b, c = MOODS[mood]['brow']
    o = gape(mood, more.get('mouth'))
    K = BONE
    h = Head(turn)
    d = o * 30
    if hand:
        # Anna's mitten holds him: fingers behind, thumb and palm in front.
        s.p('M-70 190 C-96 150 -84 96 -40 92 H60 C112 92 128 130 112 168 L80 214 Z', s.slant(*glove[3:0:-1]),
            INK, 3.4)
        s.p('M-52 210 L-66 480 H88 L72 210 Z', s.slant(glove[4], glove[3], glove[1]), INK, 3.4)
    # What one sees between the jaws, then the lower one
    s.p(h.jaw(f'M-54 34 L54 34 L44 {n(100+d)} L-44 {n(100+d)} Z'), '#120d1c', INK, 3)
    jaw = h.jaw(f'M-66 26 C-70 60 -62 {n(92+d*.8)} -40 {n(114+d)} Q-24 {n(127+d)} 0 {n(127+d)} Q24 {n(127+d)} 40 '
        f'{n(114+d)} C62 {n(92+d*.8)} 70 60 66 26 L53 30 C53 {n(58+d*.5)} 46 {n(76+d*.9)} 36 {n(92+d)} L-36 {n(92+d)} '
        f'C-46 {n(76+d*.9)} -53 {n(58+d*.5)} -53 30 Z')
    s.p(jaw, s.slant(K[4], (.5, K[3], 1), K[1]), INK, 3.2)
    with s.inside(jaw):
        s.p(h.jaw(f'M30 0 L40 {n(90+d)} L20 {n(140+d)} L90 {n(140+d)} V0 Z'.replace('V0', 'L90 0')), K[1], op=.35)
    s.p(h(f'M-10 {n(112+d)} Q0 {n(117+d)} 11 {n(111+d)} M-24 {n(101+d)} Q-20 {n(108+d)} -22 {n(113+d)} M24 {n(101+d)} '
        f'Q20 {n(108+d)} 22 {n(113+d)}', 0), 'none', K[1], 2.2, .7)
    for i in range(7):
        x = -30 + i * 8.6
        s.p(h(f'M{n(x)} {n(96+d)} L{n(x+.4)} {n(84+d)} Q{n(x+4.3)} {n(79+d)} {n(x+8.2)} {n(84+d)} L{n(x+8.6)} '
            f'{n(96+d)} Q{n(x+4.3)} {n(100+d)} {n(x)} {n(96+d)} Z', 4), K[5] if i < 5 else K[4], INK, 1.8)
    # The ice that hit him
    for x, y, a_, l, w in ((88, -96, 46, 62, 15), (70, -112, 25, 84, 19), (44, -126, 2, 70, 16)):
        with s.g(at=(x, y), turn=a_):
            s.p(f'M{-w} 20 L{n(-w*1.1)} {n(-l*.62)} L{n(-w*.1)} {-l} L{n(w*1.05)} {n(-l*.7)} L{w} 20 Z',
                s.slant('#ffffff', '#a5e5f6', '#4f9fcd'), INK, 3)
            s.p(f'M{n(w*.2)} 20 L{n(w*.1)} {n(-l*.56)} L{n(w*1.05)} {n(-l*.7)} L{w} 20 Z', '#2f7fb4', op=.55)
            s.p(f'M{n(-w*1.1)} {n(-l*.62)} L{n(w*.1)} {n(-l*.56)} L{n(-w*.1)} {-l} M{n(w*.1)} {n(-l*.56)} V20', 'none',
                '#ffffff', 1.8, .8)
    skull = h.jaw('M-38 70 C-40 56 -48 50 -58 46 C-72 40 -78 24 -74 8 C-94 -14 -98 -62 -80 -96 C-60 -132 -26 -144 4 '
        '-144 C42 -144 76 -128 90 -94 C104 -58 96 -12 76 8 C80 24 74 40 58 46 C48 50 40 56 38 70 Q0 82 -38 70 Z')
    s.p(skull, s.slant(K[5], (.35, K[4], 1), (.7, K[3], 1), K[2]), INK, 3.4)
    with s.inside(skull):
        s.p(h.jaw('M54 -150 C86 -90 66 -30 60 0 C66 20 50 40 28 50 L30 90 L100 90 L120 -140 Z'), K[1], op=.32)
        s.glow(-34, -92, 46, 30, '#ffffff', .9)
        s.glow(-62, 24, 14, 12, '#ffffff', .8)
        s.p('M34 -140 L40 -114 L56 -106 L66 -114 L78 -98 L96 -92 M40 -114 L28 -98 L34 -84 M78 -98 L74 -82 L82 -72',
            'none', K[0], 2.6, .85)
        s.p(h('M-20 52 L-20 66 M-7 56 L-7 68 M7 56 L7 68 M20 52 L20 66', 6), 'none', K[1], 2, .5)
        s.p(h.jaw('M-78 -40 C-70 -24 -70 -10 -74 6 M80 -40 C72 -24 72 -10 76 6'), 'none', K[1], 3, .5)
    for side in (-1, 1):
        q = h(f'M11 {n(2+a*.9)} C10 {n(-20+a*.8+b*.4)} 34 {n(-31+b)} 54 {n(-21+c)} C66 {n(-8+c*.5)} 62 16 47 24 C30 30 '
            f'13 22 11 {n(2+a*.9)} Z', 0, side)
        s.p(q, s.down('#0b0814', '#1d1836'), INK, 3.2)
        with s.inside(q):
            x, y = h.at(side * 35, 1)
            s.glow(x, y, 27, 25, light, .85)
            s.oval(x, y, 7 if mood != 'worried' else 8.5, 7.4 if mood != 'glad' else 5.4, '#f2ffff')
        s.p(h(f'M6 {n(-14+a)} C18 {n(-34+a*.6+b*.5)} 42 {n(-42+b)} 66 {n(-25+c)}', 3, side), 'none',
            K[5] if side < 0 else K[4], 6, .9)
        s.p(h(f'M6 {n(-19+a)} C18 {n(-40+a*.6+b*.5)} 42 {n(-48+b)} 68 {n(-29+c)}', 3, side), 'none', K[1], 2.2, .6)
    s.p(h('M0 24 C6 28 15 42 14 50 C8 54 4 50 0 45 C-4 50 -8 54 -14 50 C-15 42 -6 28 0 24 Z', 6), '#140d1e', INK, 2.4)
    for i in range(8):
        x = -36 + i * 9
        g = i == 2
        s.p(h(f'M{n(x)} {n(67+abs(i-3.5)*-.6)} L{n(x+.5)} 80 Q{n(x+4.5)} 87 {n(x+8.5)} 80 L{n(x+9)} '
            f'{n(67+abs(i-3.5)*-.6)} Q{n(x+4.5)} 62 {n(x)} {n(67+abs(i-3.5)*-.6)} Z', 6),
            s.slant('#fff0b8', '#e0a83a', '#8a5a1e') if g else (K[5] if i < 5 else K[4]), INK, 2)
    # The pipe hangs in the corner of his mouth; it smokes cold.
    x, y = h.at(30, 84, 6)
    y += d * .3
    with s.g(at=(x, y), turn=8):
        s.p('M-6 -2 C24 -2 42 8 58 22', 'none', INK, 12)
        s.p('M-6 -2 C24 -2 42 8 58 22', 'none', '#4a2a1c', 7)
        s.p('M0 -4 C24 -4 40 4 54 16', 'none', '#a87850', 1.8, .8)
        s.p('M50 -22 L90 -26 C94 4 92 28 70 34 C50 36 46 10 50 -22 Z', s.slant(LEATHER[5], LEATHER[3], LEATHER[1]),
            INK, 3)
        s.oval(70, -24, 20, 5.5, '#16304a', INK, 2.6)
        s.glow(70, -28, 32, 16, light, .9)
        s.p('M68 -34 C44 -60 96 -84 70 -116 C60 -132 84 -146 78 -166 C102 -146 78 -128 90 -112 C112 -84 68 -62 78 -34 '
            'Z', s.down((light, 0), (light, .35), (light, .7)))
    if hand is True: mitten(s, glove)


def cuff(s, shape, seed, glove):
    """Lambskin at the end of a coat's sleeve. Gloves for a ball have a bracelet."""
    if glove is RED: return wool(s, shape, 13, LAMB, seed, .95)
    x0, x1, y = shape[0][0] + 3, shape[2][0] - 9, shape[0][1] + 14
    band = f'M{n(x0)} {n(y)}Q{n((x0 + x1) / 2)} {n(y + 16)} {n(x1)} {n(y)}'
    for colour, w in ((INK, 15), ('#e0b04a', 9.5), ('#fff3c8', 2.4)): s.p(band, 'none', colour, w)
    s.oval((x0 + x1) / 2, y + 8, 10, None, s.slant('#e8fbff', '#74c8e0', '#2f7fb4'), INK, 2.6)


def mitten(s, glove=RED):
    """In which he lies, her thumb and palm."""
    s.p('M-54 216 C-92 196 -112 160 -116 122 C-118 92 -104 70 -86 72 C-66 76 -64 98 -60 114 C-52 134 -30 142 4 142 C40 '
        '142 62 134 78 118 C92 106 112 112 116 130 C118 164 100 196 76 216 Z',
        s.slant(glove[5], (.4, glove[3], 1), glove[1]), INK, 3.4)
    s.p('M-102 96 C-106 130 -90 170 -62 192', 'none', glove[5], 5, .7)
    s.p('M-60 114 C-66 132 -62 150 -50 162', 'none', glove[0], 2.8, .7)
    for x, y in ((82, 130), (76, 152), (66, 174)) if glove is not RED else ():  # a mitten shows no fingers
        s.p(f'M{x} {y}q22 -4 {n(112 - x)} {n(10 + (y - 130) * .1)}', 'none', INK, 3.2)
    cuff(s, [(-58, 208), (-64, 246), (84, 246), (78, 208)], 3, glove)


def lifted_hand(s, up, glove=RED):
    """Anna's other hand beside him, `up` from 0 to 1."""
    with s.g(at=(-196, 350 - 190 * up), turn=20 * up - 24, scale=(-1, 1)):
        s.p('M-38 70 C-50 200 -60 340 -96 560 H40 C58 360 58 200 44 70 Z', s.across(glove[4], glove[3], glove[1]), INK,
            3.4)
        with s.g(at=(2, 74), turn=180, scale=(-1.16, 1.16)): hand(s, glove, 'open')
        cuff(s, [(-44, 66), (-50, 100), (56, 100), (48, 66)], 5, glove)

"""The armed ones: the keeper of the cave, the vikings, the knight and the guards."""
from bodies import *

def big_beard(s, h, H, low=150, o=0, plaits=0, tie='#e0ac4a'):
    """It begins under the lower lip; the moustache lies over the corners of the mouth."""
    w = 46 if plaits else 34
    d = h.jaw(f'M-70 -6 C-66 30 -62 48 -44 60 C-34 66 -30 74 -28 {84+o*12:.0f} C-14 {94+o*18:.0f} 14 {94+o*18:.0f} 28 '
        f'{84+o*12:.0f} C30 74 34 66 44 60 C62 48 66 30 70 -6 C84 30 86 70 76 104 C66 130 {w} {low-24} 10 {low} Q0 '
        f'{low-8} -10 {low} C{-w} {low-24} -66 130 -76 104 C-86 70 -84 30 -70 -6 Z')
    if plaits:
        for a in (-1, 1):
            braid(s, [(10 + a * 22, low - 26), (10 + a * 25, low + 2), (10 + a * 26, low + 28)], 22, H, tie)
    s.p(d, s.slant(H[5], (.3, H[4], 1), (.65, H[3], 1), H[1]), INK, 3)
    strands(s, [h.jaw(q) for q in (f'M-66 30 C-64 70 -46 110 -20 {low-18}', f'M-52 64 C-46 90 -30 112 -10 {low-12}',
        f'M-30 {92+o*12:.0f} C-24 110 -12 124 -2 {low-20}', f'M66 30 C64 70 46 110 22 {low-18}',
        f'M52 64 C46 90 32 112 14 {low-14}', f'M28 {94+o*12:.0f} C24 110 14 122 6 {low-22}',
        f'M-72 14 C-76 50 -66 90 -44 {low-34}', f'M74 14 C78 50 68 90 46 {low-34}')], H[1], H[5], 2.2)
    for a in (-1, 1):
        m = h(f'M0 57 C12 52 30 58 42 72 C48 80 56 84 64 82 C58 96 42 {98:.0f} 30 88 C20 80 12 71 0 70 Z', 9, a)
        s.p(m, s.slant(H[5], H[4], H[2]) if a < 0 else s.slant(H[4], H[2]), INK, 2.6)
        s.p(h('M6 62 C20 62 30 72 40 82 C46 88 52 88 56 87', 9, a), 'none', H[1], 1.8, .6)


def helm(s, turn, R, rings=False, gold='#d8a850'):
    """An iron cap. No horns: real ones had none."""
    h = Head(turn)
    dome = 'M-84 -26 C-92 -96 -50 -152 6 -154 C62 -152 104 -96 94 -26 C60 -46 -44 -46 -84 -26 Z'
    s.p(dome, s.slant(R[5], (.3, R[4], 1), (.65, R[2], 1), R[1]), INK, 3.2)
    with s.inside(dome):
        s.p('M52 -160 C76 -110 70 -60 72 -20 H120 V-160 Z', R[0], op=.35)
        s.p('M-66 -50 C-66 -90 -44 -120 -18 -134', 'none', '#ffffff', 6, .55)
        s.p('M-4 -160 C4 -120 8 -80 10 -30 L26 -30 C26 -80 22 -120 14 -160 Z',
            s.across(mix(gold, '#ffffff', .5), gold, '#6a4418'), INK, 2.4)
    s.p('M-90 -20 C-50 -50 64 -50 100 -20 L98 -42 C60 -72 -46 -72 -88 -42 Z',
        s.slant(mix(gold, '#ffffff', .55), gold, '#6a4418'), INK, 3)
    for i in range(7):
        x = -74 + i * 26
        s.oval(x + 2, -44 - 17 * (1 - ((x - 4) / 92) ** 2), 3.6, None, '#fff0c0', INK, 1.6)
    if rings:
        for a in (-1, 1):
            x, _ = h.at(a * 35, 0, 10)
            q = (f'M{n(x-34)} -16 C{n(x-34)} 34 {n(x+34)} 34 {n(x+34)} -16 L{n(x+25)} -16 C{n(x+22)} 22 {n(x-22)} '
                f'22 {n(x-25)} -16 Z')
            s.p(q, s.slant(R[5], R[3], R[2]), INK, 2.6)
    s.p(h('M-9 -48 L9 -48 L8 10 Q10 34 2 46 Q-8 34 -8 10 Z', 20), s.across(mix(gold, '#ffffff', .5), gold, '#6a4418'),
        INK, 2.8)


def keeper(s, mood='calm', turn=9, **more):
    """The viking who keeps the cave: fur, iron, and a beard in two plaits."""
    H = HAIR['blond']
    o = gape(mood, more.get('mouth'))
    with head(s):
        s.p('M-92 -20 C-112 40 -116 100 -108 160 H116 C122 100 116 40 98 -20 Z', s.down(H[3], H[2], H[1]), INK, 3)
    R = ['#0d1a20', '#1b333b', '#2f5560', '#4c7f88', '#85b4b8', '#c9e6e2']
    coat = torso(s, R, 200, 140, 470, 80)
    with s.inside(coat):
        s.p('M-150 470 L-60 250 H70 L160 470 Z', s.slant(STEEL[4], STEEL[2], STEEL[1]), INK, 3)
        with s.inside('M-150 470 L-60 250 H70 L160 470 Z'):
            for r in range(16):
                for c in range(26): s.p(f'M{-150+c*12+(r%2)*6} {262+r*13} q6 9 12 0', 'none', STEEL[0], 2, .55)
        s.p('M-146 424 Q5 450 156 424 V470 H-146 Z', s.down(LEATHER[4], LEATHER[2]), INK, 3)
        s.oval(6, 456, 22, None, s.slant('#fff0b8', '#e0ac4a', '#7a4c18'), INK, 3)
    neck(s, 'ruddy', 44, 60, 170, turn)
    fur(s, [(-60, 140), (-120, 140), (-196, 176), (-214, 250), (-150, 268), (-96, 262), (-50, 306), (0, 320),
        (60, 306), (104, 262), (160, 268), (226, 246), (206, 176), (130, 140), (70, 140), (5, 166)], 21, FUR, 6, .62)
    for a in (-1, 1):
        s.oval(5 + a * 92, 232, 19, None, s.slant('#fff0b8', '#d8a850', '#6a4418'), INK, 3)
        s.oval(5 + a * 92, 232, 8, None, '#3f8f9a', INK, 2)
    s.p('M-74 240 Q5 292 82 240', 'none', INK, 8)
    s.p('M-74 240 Q5 292 82 240', 'none', '#d8a850', 4)
    with head(s):
        h = face(s, mood, turn, 'ruddy', '#4f9fc4', H[2], man=True, thick=11, ear=False, old=.8, **more)
        big_beard(s, h, H, 186, o, 2)
        helm(s, turn, STEEL, True)


BLOND = ['#3a2a14', '#6a4c22', '#a07a38', '#cfa858', '#ecd08a', '#fff0c4']


def viking(s, mood='calm', turn=-9, frozen=False, blond=False, **more):
    """One of the crew. Two of them stand in the ice: the other one is blond, and in blue."""
    H = BLOND if blond else ['#260c0c', '#4c1a14', '#7d2f1e', '#a94b2b', '#d07a4a', '#f2b487']
    LEATHER = NAVY if blond else globals()['LEATHER']
    o = gape(mood, more.get('mouth'))
    with head(s):
        s.p('M-90 -20 C-108 40 -108 100 -98 150 H104 C112 100 110 40 94 -20 Z', s.down(H[3], H[2], H[1]), INK, 3)
    coat = torso(s, LEATHER, 188, 138, 470, 76)
    with s.inside(coat):
        s.p('M-44 136 L4 290 L54 136 Z', s.down('#e8d8b4', '#b89c74'), INK, 3)
        for i in range(4):
            s.p(f'M{-24+i*6} {180+i*28} L{32-i*6} {196+i*26} M{32-i*6} {180+i*28} L{-24+i*6} {196+i*26}', 'none',
                LEATHER[0], 3, .9)
        s.p('M-180 200 L240 454 L226 486 L-196 232 Z', s.slant(LEATHER[3], LEATHER[1]), INK, 3)
    neck(s, 'ruddy', 42, 60, 170, turn)
    fur(s, [(-52, 128), (-110, 142), (-180, 178), (-186, 222), (-120, 216), (-40, 226), (-8, 200)], 18, FUR, 2, .68)
    fur(s, [(62, 128), (118, 142), (184, 178), (190, 222), (126, 216), (46, 226), (14, 200)], 18, FUR, 3, .52)
    with head(s):
        h = face(s, mood, turn, 'ruddy', '#6a7f4a', H[1], man=True, thick=10, ear=False, **more)
        big_beard(s, h, H, 152, o)
        helm(s, turn, STEEL, False, '#9a8a78')
    if frozen:
        s.p('M-210 480 L-226 200 L-150 -60 L-60 -176 L70 -182 L160 -70 L236 190 L226 480 Z',
            s.slant(('#f4feff', .62), ('#8fd3ef', .42), ('#2f73a8', .6)), '#eafcff', 3)
        for d in ('M-150 -60 L-90 120 L-226 200', 'M-60 -176 L-90 120 L60 300 L236 190', 'M60 300 L20 480',
                'M160 -70 L120 60 L60 300', 'M70 -182 L120 60'):
            s.p(d, 'none', '#f4feff', 2.4, .6)
        s.p('M-90 120 L-150 -60 L-60 -176 Z M60 300 L120 60 L236 190 Z', '#ffffff', op=.16)


def knight(s, mood='calm', turn=9, heart=True, plume=True, glow='#ff9a3c', **more):
    """Armour with nobody in it. Its looks are the slit, and what burns behind it."""
    R = STEEL
    a, b, c = MOODS[mood]['brow']
    o = MOODS[mood]['mouth'][1]
    h = Head(turn)
    with head(s):
        if plume:
            s.p('M14 -150 C20 -200 90 -224 150 -180 C200 -140 206 -60 186 20 C178 -10 168 -24 158 -30 C164 0 160 24 '
                '148 44 C142 10 132 -20 118 -40 C110 -90 70 -130 14 -136 Z', s.slant(RED[5], (.3, RED[3], 1), RED[1]),
                    INK, 3.2)
            strands(s, ['M30 -146 C90 -170 140 -120 150 -40', 'M40 -158 C110 -180 164 -130 172 -50',
                'M40 -142 C90 -146 124 -100 134 -30', 'M60 -180 C120 -190 170 -150 184 -70'], RED[0], RED[5], 2.6)
    body = torso(s, R, 176, 140, 470, 76, False)
    plate = 'M-120 190 C-70 160 80 160 130 190 C146 280 130 380 70 430 L5 452 L-60 430 C-122 380 -136 280 -120 190 Z'
    s.p(plate, s.slant(R[5], (.35, R[4], 1), (.65, R[2], 1), R[1]), INK, 3.4)
    with s.inside(plate):
        s.p('M5 160 V460 H160 V160 Z', R[0], op=.22)
        s.p('M5 170 V450', 'none', INK, 3, .8)
        s.p('M-100 214 C-106 290 -92 350 -60 396', 'none', '#ffffff', 7, .5)
        s.p('M-130 400 Q5 470 140 400', 'none', INK, 2.6, .7)
    q = 'M5 346 C-40 316 -46 276 -20 266 C-6 262 2 272 5 282 C8 272 16 262 30 266 C56 276 50 316 5 346 Z'
    s.p(q, R[0], INK, 4)
    if heart: s.p(q, s.round((0, glow, .9), (.6, glow, .35), (1, glow, 0)))
    s.p('M-34 290 C-30 312 -14 330 5 342', 'none', R[5], 2.4, .6)
    for side in (-1, 1):
        with s.g(at=(4, 0), scale=(side, 1)):
            for k in (2, 1, 0):
                s.p(f'M{84+k*22} {152+k*38} C{140+k*12} {122+k*40} {212+k*2} {158+k*38} {222-k*2} {240+k*40} '
                    f'C{180+k*6} {214+k*42} {136+k*10} {212+k*42} {96+k*20} {222+k*36} Z',
                    s.slant(R[5], R[3], R[1]) if side < 0 else s.slant(R[1], R[3], R[1]), INK, 3.2)
            s.oval(118, 182, 6, None, '#e0ac4a', INK, 2)
    s.p('M-56 90 L-70 168 Q5 214 84 168 L70 90 Z', s.slant(R[4], R[2], R[1]), INK, 3.2)
    s.p('M-64 136 Q5 180 78 136', 'none', INK, 2.6, .8)
    with head(s):
        # Helmet: bowl, then the visor that drops when he laughs
        bowl = 'M-82 30 C-96 -90 -56 -150 6 -152 C70 -150 108 -90 96 30 L78 112 Q8 138 -60 112 Z'
        s.p(bowl, s.slant(R[5], (.3, R[4], 1), (.62, R[2], 1), R[0]), INK, 3.4)
        with s.inside(bowl):
            s.p('M58 -160 C84 -80 76 20 60 130 H130 V-160 Z', R[0], op=.35)
            s.p('M-66 -20 C-68 -80 -44 -116 -16 -130', 'none', '#ffffff', 7, .5)
        s.p('M-2 -153 C4 -110 10 -70 12 -36 L24 -36 C24 -70 20 -110 14 -153 '
            'Z', s.across('#fff0b8', '#d8a850', '#6a4418'),
            INK, 2.6)
        s.p(h('M-74 -30 C-40 -42 40 -42 74 -30 L72 34 C40 40 -40 40 -72 34 Z', 8), '#05060c', INK, 3)
        for side in (-1, 1):
            x, y = h.at(side * 33, 0, 8)
            s.glow(x, y, 44, 36, glow, .75)
            s.p(h(f'M14 {n(-3+a)} C26 {n(-12+a*.4+b)} 46 {n(-12+b)} 58 {n(-5+c)} C48 {n(8)} 28 {n(10)} 14 {n(-3+a)} '
                f'Z', 8,
                side), glow)
            s.p(h(f'M24 {n(-1+a*.6)} C32 {n(-6+a*.3+b*.6)} 42 {n(-6+b*.6)} 50 {n(-2+c*.6)} C42 4 32 5 24 {n(-1+a*.6)} '
                f'Z',
                8, side), '#fff4cf')
        s.p(h(f'M-82 {n(-34+b)} C-50 {n(-52+b)} -20 {n(-44+a)} 0 {n(-24+a)} C20 {n(-44+a)} 50 {n(-52+b)} 82 {n(-34+b)} '
            f'L80 {n(-20+c*.6)} C50 {n(-26+b)} 24 {n(-18+a)} 0 {n(-4+a)} C-24 {n(-18+a)} -50 {n(-26+b)} -80 '
            f'{n(-20+c*.6)} Z',
            14), s.slant('#fff0b8', '#d8a850', '#6a4418'), INK, 3)
        d = o * 26
        if o > .05:
            s.p(h('M-70 20 L70 20 L60 100 Q0 122 -60 100 Z', 8), '#05060c', INK, 3)
            x, _ = h.at(0, 0, 8)
            s.glow(x, 52, 70, 34, glow, .7)
        visor = h(f'M-80 {n(20+d)} C-40 {n(30+d)} -16 {n(26+d)} 0 {n(12+d)} C16 {n(26+d)} 40 {n(30+d)} 80 {n(20+d)} '
            f'L66 {n(104+d)} Q30 {n(130+d)} 0 {n(140+d)} Q-30 {n(130+d)} -66 {n(104+d)} Z', 14)
        s.p(visor, s.slant(R[5], (.35, R[4], 1), (.7, R[2], 1), R[1]), INK, 3.4)
        s.p(h(f'M0 {n(16+d)} L0 {n(136+d)}', 16), 'none', INK, 2.6, .8)
        s.p(h(f'M-4 {n(22+d)} L-4 {n(130+d)}', 16), 'none', '#ffffff', 2.4, .6)
        for side in (-1, 1):
            for i in range(3): s.p(h(f'M{20+i*15} {n(62+d-i*2)} L{20+i*13} {n(96+d-i*4)}', 14, side), 'none', INK, 5.4)


def guard(s, mood='calm', turn=9, **more):
    """He walks his round at night: a wide hat, a long coat, a yellow scarf, a lantern."""
    R = ['#12130f', '#262a22', '#414838', '#636d55', '#909b7c', '#c8d0ac']
    H = HAIR['silver']
    coat = torso(s, R, 190, 138, 470, 76)
    with s.inside(coat):
        s.p('M10 250 L16 1300', 'none', INK, 3.2)
        for y in (340, 410):
            for x in (-26, 54): s.oval(x, y, 9, None, s.slant('#f0dca8', '#8a7444'), INK, 2.4)
    # A cape to the elbows
    s.p('M-74 148 C-130 160 -186 180 -206 300 C-150 286 -90 296 -6 320 L10 250 L26 320 C100 296 160 286 216 300 C196 '
        '180 140 160 84 148 Z', s.slant(R[4], (.4, R[3], 1), R[1]), INK, 3.2)
    strands(s, ['M-120 180 C-140 220 -146 250 -148 284', 'M-70 200 C-80 240 -84 270 -84 296',
        'M90 200 C100 240 104 270 104 296', 'M134 180 C154 220 160 250 162 284'], R[0], R[5], 2.4)
    neck(s, 'ruddy', 40, 60, 170, turn)
    s.p('M-64 112 C-30 142 46 144 74 110 L100 160 C64 212 -50 212 -92 162 Z', s.slant('#ffe08a', '#d59a32', '#7a4a18'),
        INK, 3)
    s.p('M-66 130 C-20 166 50 164 82 126 M-82 150 C-30 190 60 188 92 148', 'none', '#5a3310', 2.4, .6)
    with head(s):
        h = face(s, mood, turn, 'ruddy', '#5a7a8a', H[1], man=True, thick=11, blush='#d8402e', old=1, nose=1.14, **more)
        for a in (-1, 1):
            s.p(h('M0 56 C14 50 36 56 44 74 C48 86 44 94 38 96 C36 84 22 78 0 72 Z', 9, a),
                s.slant(H[5], H[4], H[2]) if a < 0 else s.slant(H[4], H[2]), INK, 2.6)
            s.p(h('M5 62 C20 60 32 68 38 84 M3 68 C14 68 26 72 32 80', 9, a), 'none', H[1], 1.8, .6)
        with s.g(at=(0, -13)):
            s.p('M-76 -24 C-84 -100 -56 -142 6 -144 C66 -142 96 -100 88 -24 Z', s.slant(R[4], (.4, R[3], 1), R[1]), INK,
                3.2)
            s.p('M-79 -62 C-40 -84 54 -84 91 -62 L90 -34 C50 -60 -40 -60 -78 -34 Z', s.slant('#d59a32', '#7a4a18'), INK,
                2.8)
            s.p('M-40 -134 C-20 -112 30 -112 52 -134', 'none', R[0], 2.6, .7)
            s.p('M-168 -8 C-150 -46 -60 -62 6 -62 C72 -62 160 -46 178 -8 C150 -2 120 -20 84 -28 C40 -38 -30 -38 -74 '
                '-28 C-110 -20 -140 -2 -168 -8 Z', s.slant(R[5], (.3, R[4], 1), R[2], R[1]), INK, 3.2)
            s.p('M-156 -14 C-130 -42 -60 -54 0 -55', 'none', R[5], 3.4, .8)

"""Over the cannon one looks at the cabin's door. Its four quarters break one by one; an iron cross holds the target."""
import items
import things
from longship import *

s = Sheet(seed=6)
X, Y = 683, 330  # the middle of the door, where lines cross
L, T, R_, D = X - 179, Y - 219, X + 179, Y + 219  # its edges


def rect(x0, y0, x1, y1): return [(x0, y0), (x1, y0), (x1, y1), (x0, y1)]


def scenery():
    """The cave behind the ship, her cabin across the whole picture, and the deck before it."""
    s.facets([(0, 0), (1366, 0), (1366, 300), (0, 300)], 80, B, .36, .26, .1, seed=4)
    s.p(rect(0, 0, 1366, 300), s.across((N[2], .1), (N[0], .6)))
    for i in range(32):
        x, t = -30 + i * 45, .36 + s.rnd.uniform(-.04, .04)
        s.p(rect(x, 66, x + 46, 566), s.across(tone(W, t + .08), tone(W, t), tone(W, t - .12)), W[0], 1.6)
        for _ in range(3):
            s.p(f'M{n(x + s.rnd.uniform(8, 38))} {n(s.rnd.uniform(110, 500))}q4 20 0 44', 'none', W[1], 1.6, .6)
    s.p(rect(0, 64, 1366, 210), s.down((N[0], .7), (N[0], 0)))
    s.p(rect(-5, 34, 1371, 72), s.down(tone(W, .7), tone(W, .4)), W[0], 3)
    for i in range(24):
        d = f'M{i * 60} 54q15 -24 30 0t30 0'
        s.p(d, 'none', W[0], 8)
        s.p(d, 'none', GOLD[2], 4)
    s.snow_on([(x, 36) for x in range(-70, 1480, 70)], 22)
    icicles(s, (0, 1366), 74, 34, 3, .7)
    deck()
    s.glow(X, Y + 40, 520, 420, F[3], .26)
    s.p('M0 0H1366V768H0Z', s.across((N[0], .55), (N[0], 0), (N[0], 0), (N[0], .55)))


def deck():
    s.p(rect(0, 560, 1366, 768), s.down(tone(W, .3), tone(W, .48)))
    for i in range(-14, 15):
        s.p([(X + i * 62, 562), (X + i * 128, 768)], 'none', W[0], 2.6, .9)
        s.p([(X + i * 62 + 3, 564), (X + i * 128 + 5, 768)], 'none', W[4], 1.4, .4)
    s.p(rect(-5, 552, 1371, 570), s.down(tone(W, .66), tone(W, .3)), W[0], 2.4)


def firelight():
    """The basket burns on our left, so what stands out throws its shadow to the right. The moon looks in, too."""
    for x, y, wide, high, slant in ((R_ + 30, T - 30, 56, 486, 34), (327, 72, 44, 392, 26), (1083, 82, 44, 432, 26)):
        s.p([(x, y), (x + wide, y + slant), (x + wide, y + high), (x, y + high)], s.across((N[0], .72), (N[0], 0)))
    for x, y in ((112, 250), (1250, 250)): s.oval(x + 18, y + 16, 64, None, N[0], op=.5)
    s.glow(330, 470, 560, 430, F[3], .5)
    s.glow(380, 700, 620, 130, F[3], .4)
    for x, wide in ((150, 90), (470, 130), (860, 100)):
        s.p([(x + 20, 72), (x + wide + 28, 72), (x + wide * 2.4 + 190, 768), (x + 150, 768)], s.down((SH[4], .2), (SH[4], 0)))


def leftovers():
    """Shields on the wall, a barrel and ropes; the wiper that cleaned the cannon. No ball: one counts them."""
    for x, y, kind in ((112, 250, 2), (1250, 250, 3)): shield(s, x, y, 62, kind)
    with s.g(at=(1190, 640)):
        s.shadow(0, 62, 84, 16, .6)
        s.p('M-46 -66Q-66 0 -46 62H46Q66 0 46 -66Z', s.across(tone(W, .84), tone(W, .56), tone(W, .26)), W[0], 3)
        for y in (-40, 36): s.p(f'M-47 {y}Q0 {y + 12} 47 {y}', 'none', I[3], 8)
        s.oval(0, -66, 46, 13, s.down(tone(W, .4), tone(W, .7)), W[0], 3)
    for r in (58, 42, 26): s.oval(160, 640 - (58 - r) * .3, r, r * .36, 'none', W[0], 17)
    for r in (58, 42, 26): s.oval(160, 640 - (58 - r) * .3, r, r * .36, 'none', tone(W, .86), 11)
    s.lay(items.wiper, 968, 624, 1, 80)


def way_back():
    """Steps down to the rest of the deck, with a lantern."""
    s.p(rect(312, 518, 408, 626), s.down('#0b0d18', '#3a1f22'), W[0], 3)
    for i in range(4):
        s.p(rect(318 + i * 5, 602 - i * 22, 402 - i * 5, 620 - i * 22), s.down(tone(W, .86 - i * .12),
            tone(W, .56 - i * .1)), W[0], 2)
    for x in (312, 408): s.board((x, 630), (x, 506), 13, W, .66, False, x)


def side_boards():
    """For the hits on the left and the cannonballs on the right."""
    for x, wide, top, foot in ((281, 46, 86, 462), (1043, 40, 96, 512)):
        s.p(rect(x - wide + 5, top, x + wide + 5, foot + 7), N[0], op=.5)
        s.p(rect(x - wide, top, x + wide, foot), s.slant(tone(W, .3), tone(W, .16)), W[0], 3)
        s.p(rect(x - wide + 5, top, x + wide - 5, foot - 5), 'none', GOLD[2], 2.4, .8)
    for x, wide, y in ((281, 56, 86), (1055, 66, 96)):  # a small board for the word
        s.p(rect(x - wide, y - 18, x + wide, y + 18), s.down(tone(W, .36), tone(W, .2)), W[0], 3)
        s.p(rect(x - wide + 4, y - 14, x + wide - 4, y + 14), 'none', GOLD[2], 2, .8)
    for i in range(6):  # a hollow stays for each ball
        s.oval(1043, 150 + i * 64, 28, None, s.down('#07080f', W[1]), W[3], 2)


def cannon():
    """From behind, aimed at the door."""
    s.shadow(X, 730, 230, 40, .7)
    for k in (-1, 1):
        s.p(rect(X + k * 100 - 12, 650, X + k * 100 + 12, 690), tone(W, .3), W[0], 2.4)
        s.oval(X + k * 122, 668, 20, 60, s.across(tone(W, .8), tone(W, .44)), W[0], 3)
        s.oval(X + k * 122, 668, 15, 52, 'none', I[3], 5)
        s.oval(X + k * 122, 668, 6, 12, I[4], I[0], 2)
        s.p([(X + k * 58, 612), (X + k * 92, 622), (X + k * 104, 768), (X + k * 62, 768)], s.down(tone(W, .76),
            tone(W, .4)), W[0], 3)
    a, b, c, d = METAL['copper']
    s.p([(X - 44, 574), (X + 44, 574), (X + 82, 700), (X - 82, 700)], s.across(c, a, b, c, d), W[0], 3)
    s.p([(X - 50, 566), (X + 50, 566), (X + 54, 584), (X - 54, 584)], s.across(GOLD[2], GOLD[4], GOLD[1]), W[0], 2.6)
    s.p([(X - 66, 634), (X + 66, 634), (X + 70, 648), (X - 70, 648)], s.across(GOLD[2], GOLD[4], GOLD[1]), W[0], 2.4)
    s.oval(X, 708, 84, 64, s.slant(a, b, c, d), W[0], 3.4)
    s.oval(X, 708, 62, 46, 'none', GOLD[3], 5)
    s.oval(X, 710, 22, 20, s.slant(a, b, d), W[0], 3)


def cabin():
    """What shows behind the broken quarters: the captain's lamp, a shelf and his chest."""
    s.p(rect(L - 30, T - 30, R_ + 30, D + 18), s.slant(tone(W, .82), tone(W, .56), tone(W, .36)), W[0], 4)
    s.p(rect(L, T, R_, D), s.down('#2a1420', F[0], F[1]), W[0], 3)
    for x in range(L + 36, R_, 40): s.p([(x, T + 2), (x, D - 80)], 'none', '#2a1420', 3, .8)
    s.p([(L, D), (L + 40, D - 84), (R_ - 40, D - 84), (R_, D)], s.down(tone(W, .5), tone(W, .7)), W[0], 2)
    s.glow(L + 90, T + 106, 150, 150, F[3], .95)
    s.p([(L + 90, T), (L + 90, T + 70)], 'none', W[0], 4)
    s.lay(things.lantern, L + 90, T + 106, .9, high=0)
    shield(s, R_ - 84, T + 100, 54, 1)
    s.p(rect(L + 34, D - 100, L + 142, D - 40), s.slant(tone(W, .9), tone(W, .6)), W[0], 3)
    s.p(f'M{L + 30} {D - 98}V{D - 118}Q{L + 32} {D - 142} {L + 56} {D - 142}H{L + 120}Q{L + 144} {D - 142} {L + 146} '
        f'{D - 118}V{D - 98}Z', s.down(tone(W, 1), tone(W, .66)), W[0], 3)
    for x in (L + 52, L + 124): s.p([(x, D - 138), (x, D - 44)], 'none', I[2], 8)
    s.p(rect(L + 78, D - 112, L + 98, D - 84), s.slant(GOLD[4], GOLD[2]), W[0], 2.4)
    s.oval(L + 88, D - 98, 3.6, None, W[0])
    s.p(rect(R_ - 146, D - 112, R_ - 24, D - 98), tone(W, .9), W[0], 2.4)
    for x in (R_ - 136, R_ - 36): s.p([(x, D - 98), (x, D - 44)], 'none', W[0], 9)
    s.lay(things.scroll, R_ - 86, D - 126, .7, 4, high=0)
    holder()


def holder():
    """What the target is bolted to, and what still carries it when the boards are gone."""
    s.p(rect(L, Y - 17, R_, Y + 17), s.down(I[5], I[3], I[1]), I[0], 3)
    s.p(rect(X - 17, T, X + 17, D), s.across(I[5], I[3], I[1]), I[0], 3)
    for x, y, wide, high in ((L + 11, Y, 11, 30), (R_ - 11, Y, 11, 30), (X, T + 11, 30, 11), (X, D - 11, 30, 11)):
        s.p(rect(x - wide, y - high, x + wide, y + high), s.slant(I[5], I[2]), I[0], 2.6)
        for k in (-1, 1): s.oval(x + (k * 21 if wide > high else 0), y + (k * 21 if high > wide else 0), 5, None, I[5], I[0], 1.8)


def quarter(i):
    """Boards and iron bands; each quarter can break out by itself."""
    x0, y0 = X - 179 + 180 * (i % 2), Y - 219 + 220 * (i // 2)
    for k in range(4):
        t = .6 + (.05, -.03, .02, -.05)[(k + i) % 4]
        s.p(rect(x0 + k * 44.5, y0, x0 + k * 44.5 + 44.5, y0 + 218), s.across(tone(W, t + .14), tone(W, t),
            tone(W, t - .16)), W[0], 2.2)
        for x, y, bend in ((20, 20 + k * 18, 5), (32, 120 - k * 9, -5)):
            s.p(f'M{n(x0 + k * 44.5 + x)} {y0 + y}q{bend} 30 0 62', 'none', W[1], 2, .7)
    if i == 2: boot_print(s, x0 + 34, y0 + 106, 1.7, -80)
    band = y0 + (46 if i < 2 else 150)
    s.p(rect(x0, band, x0 + 178, band + 24), s.down(I[4], I[3], I[1]), I[0], 2.4)
    for k in range(4): s.oval(x0 + 22 + k * 44.5, band + 12, 5, None, I[5], I[0], 1.6)


def target():
    """As large as what counts as a hit."""
    s.p(rect(X - 124, Y - 124, X + 124, Y + 124), s.slant(I[4], I[2], I[1]), I[0], 2.6)
    for r, colour in ((116, RED), (90, CREAM), (62, RED), (32, CREAM)): s.oval(X, Y, r, None, colour, W[0], 2.2)
    for u in (-109, 109):
        for v in (-109, 109): s.oval(X + u, Y + v, 7, None, I[5], I[0], 1.8)


def sight(ends):
    """A line of aim: clear on wood, on iron and on the lamp's light."""
    for colour, w, op in ((SH[2], 28, .16), (SH[2], 16, .3), (N[0], 8, .9), (SH[4], 4.4, 1)):
        s.p(ends, 'none', colour, w, op)


def splinters(x, y, far, seed):
    rnd = random.Random(seed)
    for i in range(18):
        a, l = i * 20 + rnd.uniform(-8, 8), far * rnd.uniform(.5, 1)
        u, v = polar(l, a)
        with s.g(at=(x + u, y + v), turn=a + rnd.uniform(-30, 30)):
            s.p([(-20, -3), (12, -6), (24, 0), (8, 6), (-16, 5)], tone(W, rnd.uniform(.6, .95)), W[0], 1.8)


def burst(x, y, r):
    s.glow(x, y, r * 1.6, r * 1.6, F[3], .9)
    for colour, k in ((F[2], 1), (F[4], .72), (F[5], .42)):
        s.p([(x + u, y + v) for u, v in (polar(r * k * (1 if i % 2 else .55), i * 18) for i in range(20))], colour)


def hit(i):
    """A quarter breaks out, a moment after the ball has struck."""
    x, y = X - 89 + 180 * (i % 2), Y - 110 + 220 * (i // 2)
    with s.still():
        for u, v in ((-58, -96), (14, -104), (-88, -26), (-74, 52), (70, -60)):
            s.p(f'M{x} {y}l{n(u * .4)} {n(v * .3)}l{n(u * .2)} {n(v * .4)}l{n(u * .4)} {n(v * .3)}', 'none', W[0], 7)
    with s.still(.22): splinters(x, y, 120, i)
    with s.still(.55):
        # So thick that nobody sees the boards go when the film ends.
        smoke(s, [(x + u, y + v, r) for u, v, r in ((-50, -72, 88), (44, -84, 74), (62, -26, 86), (-68, 2, 80),
            (58, 44, 84), (-46, 72, 90), (34, 92, 74), (-14, -34, 92), (8, 34, 96))], .95)
        splinters(x, y, 150, i)


def impact():
    """Its middle is where the lines crossed."""
    with s.still(): burst(X, Y, 84)
    with s.still(.35): burst(X, Y, 52)
    with s.still(.7): smoke(s, [(X - 30, Y, 44), (X + 30, Y, 44), (X, Y - 30, 44), (X, Y + 30, 44)], .5)


def miss():
    """The ball bounces off; its middle is where the lines crossed."""
    with s.still(): burst(X, Y, 56)
    with s.still(.3):
        smoke(s, [(X - 26, Y, 50), (X + 26, Y, 50), (X, Y - 26, 50), (X, Y + 26, 50)], .9)
        ball(X, Y, 20)
    with s.still(.7): smoke(s, [(X - 40, Y, 44), (X + 40, Y, 44), (X, Y - 40, 44), (X, Y + 40, 44)], .5)


def ball(x, y, r=25):
    s.oval(x, y, r, None, s.slant(I[4], I[2], I[0]), '#05070d', 2.4)
    s.oval(x - r * .36, y - r * .4, r * .24, None, I[5], op=.95)
    s.p(f'M{n(x - r * .1)} {n(y + r * .76)}Q{n(x + r * .6)} {n(y + r * .6)} {n(x + r * .76)} {n(y)}', 'none', I[3], 2.4)


def fuse(i):
    d = f'M{X} 650Q{X - 4} 622 {X + 18} 616T{X + 34} 602'
    s.p(d, 'none', W[0], 9)
    s.p(d, 'none', CREAM, 5)
    rnd = random.Random(i)
    s.glow(X + 34, 600, 40, 36, F[3], .95)
    for k in range(11):
        u, v = polar(rnd.uniform(14, 30), k * 33 + i * 11)
        s.p([(X + 34 + u * .3, 600 + v * .3), (X + 34 + u, 600 + v)], 'none', F[4 + k % 2], 2.6)
    s.oval(X + 34, 600, 6, None, F[5])


def place():
    with s.g('mg_shootingdoor'):
        scenery()
        firelight()
        with s.g('grm_shootingdoor_shipdeck'): way_back()
        side_boards()
        leftovers()
        s.p('M0 0H1366V768H0Z', s.across((N[0], .3), (.3, N[0], 0), (.66, N[0], 0), (1, N[0], .62)))
        cannon()
    with s.g('grd_shootingdoor_cabin'): cabin()
    for i in range(4):
        with s.g(f'spr_shootingdoor_chip_door{i + 1}'): quarter(i)
    with s.g('spr_shootingdoor_target'): target()
    for i in range(4):
        with s.g(f'vid_shootingdoor_shot_{i + 1}'): hit(i)
    with s.g('vid_shootingdoor_impact'): impact()
    with s.g('vid_shootingdoor_miss'): miss()
    with s.g('spr_shootingdoor_line1'): sight([(X, Y - 222), (X, Y + 222)])
    with s.g('spr_shootingdoor_line2'): sight([(X - 320, Y), (X + 320, Y)])
    with s.g('vid_shootingdoor_wick'):
        for i in range(3):
            with s.still(): fuse(i)
    for i in range(6):
        with s.g(f'spr_shootingdoor_kernel_{i + 1}'): ball(1043, 150 + i * 64)
    s.save()
    save_beside(lamps(), 'layers/lamps.svg')


def lamps():
    """One for each hit; the game changes them by their names."""
    sheet = Sheet(200, 100)
    for x, name, tones in ((50, 'red', ('#ff9a86', '#d8382c', '#7c1418')), (150, 'green', ('#b8ffc4', '#3cb45a',
            '#12582c'))):
        with sheet.g('hit_' + name):
            sheet.oval(x, 50, 32, None, sheet.slant(GOLD[4], GOLD[2], GOLD[1]), W[0], 2.4)
            sheet.oval(x, 50, 25, None, sheet.slant(*tones), W[0], 2.4)
            sheet.oval(x - 8, 41, 9, 6, '#ffffff', op=.75)
    return sheet


if __name__ == '__main__': place()

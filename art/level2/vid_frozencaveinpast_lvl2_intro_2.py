"""How chapter 2 begins: the door falls shut behind Anna. She thinks of who cannot help her now, and of what she is here
for, and looks into the cave of long ago."""
import cast
import films
import items
import rm_frozencaveinpast_lvl2 as room
from kit import *

N, S, B, R, W, I, F, SH, A = ICE.values()
s = room.s = Sheet(1366, 768, 3)
rnd = random.Random(8)


def bars():
    for y, h in ((0, 70), (660, 108)): s.p(f'M0 {y}H1366V{y + h}H0Z', '#000000')


def snow(many, x, y, wide, high):
    for _ in range(many):
        s.oval(rnd.gauss(x, wide), rnd.gauss(y, high), rnd.uniform(1, 4.5), None, '#ffffff', op=rnd.uniform(.35, .95))


def wing(x, wide, lit):
    s.p([(x, 130), (x + wide, 130), (x + wide, 600), (x, 600)],
        s.slant(tone(R, lit + .24), tone(R, lit), tone(R, lit - .2)), R[0], 4)
    for y, h in ((160, 120), (306, 110), (442, 130)):
        s.p([(x + wide * .14, y), (x + wide * .86, y), (x + wide * .86, y + h), (x + wide * .14, y + h)], tone(R,
            lit - .1),
            tone(R, .08), 3)


def door(gap):
    """From inside. `gap` is what is still open, in pixels."""
    s.facets([(-10, 60), (1376, 60), (1376, 670), (-10, 670)], 96, R, .36, .45, .15, seed=4)
    s.p([(472, 600), (480, 110), (886, 110), (894, 600)], S[5] if gap else N[0], N[0], 8)
    wing(488, 195 - gap / 2, .66)
    wing(683 + gap / 2, 195 - gap / 2, .5)
    for x, lit in ((420, .8), (888, .52)):
        s.p([(x, 610), (x + 8, 100), (x + 56, 100), (x + 62, 610)], s.across(tone(R, lit + .16), tone(R, lit - .3)),
            R[0], 4)
        for y, sign in ((170, 0), (300, 1), (430, 6)):
            with s.g(at=(x + 21, y), scale=1.1):
                s.p(SIGNS[sign], 'none', '#0a1c30', 6)
                s.p(SIGNS[sign], 'none', '#79d4e4', 2.6, .9)
    s.p([(404, 110), (424, 74), (944, 74), (964, 110)], s.slant(R[5], R[3]), R[0], 4)
    s.p(smooth([(-10, 606), (300, 592), (683, 600), (1060, 590), (1376, 604)]) + 'V680H-10Z', s.down(S[4], S[1]))
    if gap:
        s.glow(683, 350, 360, 330, '#eaf8ff', .8)
        s.p([(683 - gap / 2, 600), (683 + gap / 2, 600), (860, 670), (506, 670)], s.down(('#ffffff', .8), ('#ffffff',
            0)))
    snow(170 if gap else 60, 683, 400 if gap else 560, 190, 150 if gap else 50)


def thought(draw):
    """Before the shut door, in the cloud of her breath."""
    door(0)
    s.p('M0 60H1366V670H0Z', '#060c1c', op=.62)
    for x, y, r, op in ((640, 330, 330, .34), (820, 300, 260, .3), (730, 420, 300, .26)):
        s.glow(x, y, r, r * .8, '#a9dcf2', op)
    draw()


def skull():
    """Richard, hardly there."""
    with s.g(at=(790, 350), scale=1.3, op=.74): cast.richard(s, 'calm', -9, hand=False)


def halves():
    s.glow(770, 340, 300, 240, '#ffe9a0', .5)
    for part, x, turn in ((1, 690, -12), (2, 850, 12)): s.lay(items.amulet, x, 340, 2.6, turn, part=part)


def cave():
    with s.g(at=(-60, -46), scale=1.06):
        room.outside()
        room.ship()
        room.walls()
        room.roof_hole()
        room.ground()
        with s.g(at=room.PLANK): room.gangplank()
        room.footprints(((650, 690), (800, 690), (930, 640), (1000, 556)), 16, 1.9)
        with s.g(at=(366, 222), scale=.54): room.fresco()
        with s.g(at=(418, 458), scale=.5): room.polar_bear()
        room.moonbeam()
        with s.g(at=(770, 326), scale=.2), cast.lit_by(s, '#a8c4ee', .5): cast.stand(s, 'keeper', 'angry', arms=('hip', 'out'))
    snow(70, 683, 380, 420, 170)


with s.g('vid_frozencaveinpast_lvl2_intro_2'):
    for start, draw, more in ((0, door, [150]), (.14, door, [0]), (.34, thought, [skull]), (.51, thought, [halves]),
            (.75, cave, [])):
        with s.still(start):
            draw(*more)
            bars()
films.near(s, 'vid_frozencaveinpast_lvl2_intro_2', (films.behind(s, 'anna', 683, 400, .8), lambda: films.flakes(s, 40)),
    *[(films.behind(s, 'anna', x, 400, .8), lambda: films.flakes(s, 14)) for x in (683, 480, 480)],
    (films.behind(s, 'anna', 520, 420, .86), lambda: films.icicles(s), lambda: films.flakes(s, 24)))
s.save()

"""The porch: too dark to see anything, until there is a lamp."""
import items
from grounds import *

s = Sheet(760, 520, 6)


def scenery():
    for i in range(14):
        y = i * 28
        s.p([(0, y), (760, y), (760, y + 29), (0, y + 29)], s.across(tone(WALL, .62 - .01 * i), tone(WALL,
            .4 - .01 * i)),
            WALL[1], 1.4)
    s.p([(0, 380), (760, 380), (760, 396), (0, 396)], s.down(STONE[4], STONE[2]), INK, 2)
    for i in range(6): s.board((-10, 410 + i * 22), (770, 410 + i * 22), 25, WOOD, .62 - i * .03, False, i)
    s.p([(0, 0), (760, 0), (760, 26), (0, 26)], s.down(WOOD[3], WOOD[2]), INK, 2)
    for x in (-14, 728): s.p([(x, 0), (x + 46, 0), (x + 46, 440), (x, 440)], s.across(WOOD[5], WOOD[3], WOOD[2]), INK,
        2.4)
    s.p('M380 26V62', 'none', INK, 8)
    holder()


def holder():
    """Of the lamp: nothing is in it."""
    s.solid('M292 60H468L480 80H280Z', 'iron')
    for x in (296, 464): s.solid(items.slab(16, 26, 3, x, 94), 'silver', 1.4)


def tube(light=1):
    s.glow(380, 98, 230 * light, 100 * light, items.COLD, .8)
    s.solid(items.slab(150, 18, 8, 380, 94), '#c8faff')
    s.mark('M316 92H444', '#ffffff', 6, 1)


def cone(op):
    s.p('M296 104H464L700 520H60Z', s.down((items.COLD, .22 * op), (items.COLD, .03 * op)))


def picture(shut=True):
    """A frame that is a door. What is behind it has two shelves."""
    inner = [(556, 146), (688, 146), (688, 362), (556, 362)]
    s.p([(536, 126), (708, 126), (708, 382), (536, 382)], s.slant('#ffe39a', '#b07a2a', '#6b4218'), INK, 2.6)
    if shut:
        s.p(inner, s.down(SKY[4], SKY[3], GRASS[3]), INK, 2)
        with s.inside(inner):
            s.p('M550 300L596 216L630 272L660 236L700 300V370H550Z', s.down(STONE[4], GRASS[2]))
            s.p('M550 312Q620 284 690 314V370H550Z', GRASS[4])
            s.p('M618 370Q640 330 606 316T640 296', 'none', SKY[5], 7)
            for x, y in ((580, 322), (664, 326), (594, 340)): s.p([(x - 10, y), (x, y - 32), (x + 10, y)], GRASS[2])
        # The latch is missing.
        return s.p([(541, 236), (561, 236), (561, 274), (541, 274)], '#10151f', INK, 2)
    s.p(inner, s.down('#07090f', '#1c2a3c'), INK, 2.4)
    s.p([(556, 252), (688, 252), (688, 262), (556, 262)], WOOD[4], INK, 1.6)
    s.p([(702, 126), (748, 96), (748, 412), (702, 382)], s.across('#b07a2a', '#6b4218'), INK, 2.4)


def print_on_arm():
    """It shines in the light of the lamp."""
    with s.g(at=(336, 288), turn=-14, scale=1.15):
        s.glow(0, 0, 34, 36, items.COLD, .6)
        with s.inside(circle(16, 0, 0, 21)):
            for r in range(2, 27, 5):
                s.p(f'M{-r} 30V{r * .2}A{r} {r * 1.05} 0 0 1 {r} {r * .2}V30', 'none', '#f4feff', 2.4)


def tape(y): s.p([(290, y - 14), (388, y - 18), (390, y + 12), (292, y + 16)], s.down('#e4ecf0', '#a3acb3'), INK, 1.8,
    .8)


with s.g('zz_rockingchair'):
    scenery()
    s.shadow(420, 462, 150, 20, .6)
    with s.g('spr_rockingchair_chair'), s.g(at=(420, 306), scale=.98): rocking_chair(s)
with s.g('anm_rockingchair_uselamppart'):
    for light in (.3, .7, .4, 1):
        with s.still(): s.glow(380, 98, 250 * light, 130 * light, items.COLD, .7)
with s.g('anm_rockingchair_uselamppart1'):
    for x in (0, 1, 2):
        with s.still(): s.p(f'M{300 + x * 60} 96l10 -16l4 12l14 -14', 'none', '#ffffff', 4)
    with s.still(.8): s.oval(380, 94, 3, None, '#ffffff')
with s.g('anm_rockingchair_uselamppart2'):
    with s.still(0, (430, 170, -24)): s.lay(items.neon_tube, 430, 170, 1.6, -24, high=0)
    with s.still(.3, (384, 116, -4)): s.lay(items.neon_tube, 384, 116, 1.6, -4, high=0)
    with s.still(.55): tube(.5)
    with s.still(.75): tube()
with s.g('anm_rockingchair_uselamppart3'):
    tube()
    cone(1)
with s.g('anm_rockingchair_patch'):
    # Something blinks in the dark.
    for k in (1, .2, 1, .2):
        with s.still():
            s.glow(128, 372, 60 * k, 46 * k, '#ff6a4d', .9)
            s.oval(128, 372, 5, None, '#ffb090')
with s.g('spr_rockingchair_brokendrone'): s.lay(items.drone, 116, 398, 1.25, 14, parts='')
with s.g('spr_rockingchair_mcgraycane'): s.lay(items.cane, 222, 322, 1.5, 6)
with s.g('anm_rockingchair_hhtape'): print_on_arm()
with s.g('anm_rockingchair_usetapepart1'):
    with s.still(0, (440, 250)): s.lay(items.duct_tape, 440, 250, 1, 0, high=0)
    with s.still(.4, (470, 230, 20)): s.lay(items.duct_tape, 470, 230, 1, 20, high=0)
    with s.still(.8): s.oval(470, 230, 1, None, WALL[3])  # it goes back into the bag
with s.g('anm_rockingchair_usetapepart2'):
    for y in (250, 288):
        with s.still(): tape(y)
with s.g('spr_rockingchair_fingerprint'): s.lay(items.fingerprint, 340, 284, .96, -4)
with s.g('anm_rockingchair_hhframe'): picture()
with s.g('anm_rockingchair_useframe'):
    with s.still(0): picture()
    with s.still(.66): picture(False)
s.moves('anm_rockingchair_useframe', items.latch, (0, 500, 300), (.5, 560, 264), size=.7, end=.66)
with s.g('spr_rockingchair_picture2'):
    s.lay(items.painting, 622, 200, .94, -4, high=0, who=items.heir, ground='#7c2a30')
with s.g('spr_rockingchair_knightfigurine'): s.lay(items.toy_knight, 622, 310, .82, 0, high=0)
with s.g('spr_rockingchair_dark'):
    s.p('M-4 -4H764V524H-4Z', s.down((0, '#04060d', .35), (.2, '#04060d', .8), (.4, '#04060d', .88), (1, '#04060d',
        .93)))
s.save()

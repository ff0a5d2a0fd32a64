"""The lilies from near: a snail on its leaf, a bucket, and a flower that is not one."""
import items
import rm_unergroundlake as room
import undergroundlake as lake
from kit import *

s = room.s = lake.sheet(CHAPTER['three'], 760, 520)
SNAIL, CRAWLED, FLOWER = (176, 262), (306, 256), (604, 214)


def t(mat, v): return lake.t(s, mat, v)


def snail(x, y=262, out=.2):
    with s.g(at=(x, y), scale=.8): room.snail(out)


def slime(part=1):
    """The trail that it leaves: from where it sat to where it is now, thin at its old end."""
    count = 3 + round(12 * part)
    way = [(104 + i * 13, 268 + 7 * math.sin(i * .8)) for i in range(count)]
    wide = [min(1, .3 + i * .16) * (1 + .16 * math.sin(i * 1.9)) for i in range(count)]
    for colour, w in (('#4a6420', 17), ('#a8cc4c', 14.5), ('#dcf290', 6)):
        edge = [(x, y - w * k) for (x, y), k in zip(way, wide)] + [(x, y + w * k) for (x, y), k in zip(way, wide)][::-1]
        s.p(smooth(edge, True), colour)
    for x, y in way[2::5]: s.oval(x, y - 6, 9, 3, '#ffffff', op=.9)


def grass(x=414): s.lay(items.snail_grass, x, 226, .8, high=.5)


def flower(turn=0):
    with s.g(at=(FLOWER[0], 372), turn=turn):
        s.wire('M0 0Q8 -60 0 -110', 12, '#5b8a3c')
        s.lay(items.metal_flower, 0, -158, 1.5, high=0)


def stump():
    s.wire(f'M{FLOWER[0]} 372q4 -26 3 -46', 13, '#5b8a3c')
    s.oval(FLOWER[0] + 3, 324, 8, 4.5, '#d8f0a0', INK, 1.6)


with s.g('zz_lilies'):
    room.nearer(96, 7)
    lake.far_stones(s, 98, (300, 330))
    s.glow(40, 40, 230, 200, t('lamp', .55), .7)
    room.rope_ladder(62, -50, 120, 60)
    lake.deep(s, 360, 210)
    s.p([(250, -10), (420, -10), (700, 520), (160, 520)], s.down((s.m['light'], .26), (s.m['light'], .03)))
    for x, y, r, turn in ((70, 180, 62, 30), (330, 172, 54, 150), (480, 190, 60, 40), (700, 196, 70, 200),
        (40, 420, 92, 320),
            (700, 430, 96, 160), (500, 470, 70, 60)): lake.lily_leaf(s, x, y, r, turn, lit=.42)
    lake.lily_leaf(s, 250, 276, 196, 100, .36, .6)
    lake.lily_leaf(s, 604, 366, 128, 200, .38, .6)
    lake.lily_leaf(s, 300, 446, 130, 20, .36, .54)
    lake.lily(s, 84, 404, 62)
    lake.lily(s, 478, 176, 38)
    lake.lily(s, 702, 196, 42)
with s.g('vid_lilies_water'):
    for phase in range(3):
        with s.still(): lake.shine_on_water(s, 420, 130, 160, 170, 12, s.m['light'], .8, phase)
with s.g('anm_lilies_anm_snail_static'): snail(*SNAIL)
with s.g('anm_lilies_anm_snail_hh'):
    for out in (.2, .8, .2):
        with s.still(): snail(*SNAIL, out)
with s.g('anm_lilies_anm_grass_use'):
    crawls = (SNAIL[0] + (CRAWLED[0] - SNAIL[0]) * i / 15 for i in range(16))
    for start, x, out in ((0, SNAIL[0], .2), (.1, SNAIL[0], .6), *((.2 + .048 * i, x, 1) for i, x in enumerate(crawls))):
        with s.still(start):
            if x > SNAIL[0]: slime((x - SNAIL[0]) / (CRAWLED[0] - SNAIL[0]))
            grass()
            snail(x, 262, out)
with s.g('anm_lilies_anm_grass_use_after'):
    grass()
    snail(*CRAWLED, 1)
with s.g('anm_lilies_anm_spoon_hh'):
    for more in (1, .9, 1):
        with s.still(): slime(more)
with s.g('anm_lilies_anm_spoon_use'):
    for start in (0, .45):
        with s.still(start): slime()
    with s.still(.55):
        slime(.4)
        s.lay(items.large_spoon, 190, 226, 1.3, -20, high=0, on='glue')
s.moves('anm_lilies_anm_spoon_use', items.large_spoon, (0, 270, 170, -40), (.3, 200, 234, -24), (.45, 190, 226, -20), size=1.3,
    end=.6)
with s.g('spr_lilies_snailglue'): s.lay(items.large_spoon, 190, 226, 1.3, -20, on='glue')
with s.g('anm_lilies_anm_saw_use_hh'):
    for turn in (0, 7, -5, 0):
        with s.still(): flower(turn)
with s.g('anm_lilies_anm_saw_use'):
    for i, turn in enumerate(in_steps(0, 8)):
        with s.still(.09 * i): flower(turn)
    with s.still(.8): stump()
s.moves('anm_lilies_anm_saw_use', items.old_saw, *((.13 * i, (650, 600)[i % 2], 324, -6) for i in range(6)), size=1.5, end=.82)
with s.g('spr_lilies_tombchestdecoration'): s.lay(items.metal_flower, 520, 398, 1.4, 74)
with s.g('spr_lilies_bucket_lvl3'): s.lay(items.bucket, 322, 404, 1.16)
s.save()

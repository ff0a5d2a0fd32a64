"""The quay: a ladder tied to its post, and a bronze wolf that lacks a paw."""
import items
import things
from grounds import *

s = Sheet(760, 400, 6)


def scenery():
    night(s, 760, 150, (262, 52, 25), 40)
    woods(s, -10, 780, 150, 90, SKY[1], 6)
    s.p('M0 146H760V400H0Z', s.down(SKY[4], SKY[3], SKY[1]))
    rnd = random.Random(4)
    for _ in range(70):
        y = 154 + 120 * rnd.random()
        x = 262 + rnd.gauss(0, 40 + (y - 150) * .5) if rnd.random() < .6 else rnd.uniform(0, 760)
        s.p(f'M{n(x)} {n(y)}q{n(10)} -2.4 {n(rnd.uniform(14, 46))} 0', 'none', '#d9f0f8', rnd.uniform(1, 2.6),
            rnd.uniform(.25, .8))
    for i in range(15):
        x = -30 + i * 56
        s.p([(x + 30 - i * 2, 268), (x + 80 - i * 2, 268), (x + 74, 384), (x, 384)],
            s.down(tone(WOOD, .84 - i * .016), tone(WOOD, .58 - i * .012)), WOOD[0], 2.2)
        for y in (282, 366): s.oval(x + 40, y, 3.4, None, IRON[4], INK, 1)
    s.p([(-10, 384), (770, 384), (770, 410), (-10, 410)], s.down(WOOD[2], WOOD[1]), INK, 2.4)
    with s.g(at=(150, 200), scale=1.1): post(s)
    with s.g(at=(700, 220), scale=1.1): post(s)
    s.shadow(396, 344, 130, 16, .5)


def statue(paw=False, gap=False):
    with s.g(at=(390, 250), scale=1.04): plinth(s, gap)
    with s.g(at=(382, 172), scale=.96): wolf(s, paw)


def cut_rope(full=True):
    """What is left of it."""
    s.wire('M96 316Q120 300 140 318T184 312', 9, '#6f5a3c')
    if full: s.wire('M118 336Q140 326 160 338', 9, '#6f5a3c')


def tied():
    with s.g(at=(150, 200), scale=1.1): tied_ladder(s)


with s.g('zz_quay'):
    with s.g('spr_quay_planks'): scenery()
    moonlit(s, 300, 150)
with s.g('anm_quay_hh_knife'): tied()
with s.g('anm_quay_use_knife'):
    for x, y in ((220, 160), (190, 220)):
        with s.still():
            tied()
            s.lay(things.dagger, x, y, 1.3, -30, high=0)
    with s.still(): cut_rope()
with s.g('spr_quay_ropeladder'): s.lay(items.rope_ladder, 152, 212, 1.4, 0, high=0)
with s.g('anm_quay_hh_wolf'): statue()
with s.g('anm_quay_wolf'):
    with s.still():
        statue()
        s.lay(items.wolf_paw, 250, 210, .6, 20, high=0)
    with s.still(): statue(True)
    with s.still(): statue(True, True)
with s.g('anm_quay_wolf_2'): statue(True, True)
with s.g('spr_quay_weigh'): s.lay(items.weight, 390, 292, .58, 0, high=0)
with s.g('spr_quay_mouldingpiece14'): s.lay(items.moulding, 570, 318, 1.2, 8, part=1)
with s.g('spr_quay_collect2_item_2'): s.lay(things.jigsaw, 650, 340, .7, -14, high=.5)
s.save()

"""The quay: a ladder tied to its post, and a bronze wolf that lacks a paw."""
import items
import things
from grounds import *
from room import Place

s = Place(C, (-200, -60, 960, 258), (430, 96), 700, seed=6, w=760, h=400)
MOON, TURN = (262, 58, 34), -11


def planks():
    """They run out from the bank, and the moon throws the long shadows of what stands on them."""
    foot = s.back[3]
    with s.turned(380, 0, TURN):
        with s.laid(foot):
            s.p(rect(-700, 0, 700, 420), WOOD[0])
            for i in range(-11, 11):
                s.p(rect(i * 62, 0, i * 62 + 58, 420), s.down(tone(WOOD, .76 - .05 * (i * 3 % 4)), tone(WOOD, .5)))
                for y in (16, 214): s.oval(i * 62 + 30, y, 3.6, None, IRON[4], INK, 1)
                for k in range(3):
                    x, y = i * 62 + 12 + k * 16, 40 + (i * 37 + k * 61) % 130
                    s.p([(x, y), (x + 2, y + 40 + k * 12)], 'none', WOOD[1], 1.6, .6)
        s.p(rect(-700, foot, 700, foot + 4), WOOD[1])
    for x, y, half, long, lean in ((150, 340, 20, 90, -46), (700, 362, 20, 60, 60), (402, 340, 92, 90, 44)):
        s.p([(x - half, y), (x + half, y), (x + half * 1.2 + lean, y + long), (x - half * 1.2 + lean, y + long)],
            s.down((SKY[0], .7), (SKY[0], .3)))


def reeds():
    """Near us, and cut off."""
    for i, (x, long, bend) in enumerate(((700, 190, -50), (724, 250, -34), (744, 210, 10), (712, 150, 30),
            (762, 280, -60), (28, 150, 40), (6, 210, 30), (-8, 170, 70))):
        s.p(f'M{x} 410Q{x + bend * .2:.0f} {410 - long * .6:.0f} {x + bend} {410 - long}Q{x + bend * .4 + 9:.0f} '
            f'{410 - long * .5:.0f} {x + 11} 410Z', '#050b14', SKY[2], 1.2)
        if i % 3 == 1:
            u, v = x + bend, 410 - long
            s.p(f'M{u - 5} {v + 6}Q{u} {v - 34} {u + 5} {v + 6}Q{u} {v + 14} {u - 5} {v + 6}Z', '#140f14', SKY[2], 1.2)


def scenery():
    night(s, 760, 150, MOON, 40)
    woods(s, -10, 780, 150, 90, SKY[1], 6)
    s.p('M0 146H760V400H0Z', s.down(SKY[4], SKY[2], SKY[1]))
    s.glow(262, 150, 220, 40, '#bfe4f5', .5)
    rnd = random.Random(4)
    for k in range(46):  # the moon's way over the water
        y = 152 + k * 2.6
        half = rnd.uniform(8, 20) * (1 + k * .04)
        x = 262 + rnd.gauss(0, 6 + k * .4)
        s.p(f'M{n(x - half)} {n(y)}Q{n(x)} {n(y - 3)} {n(x + half)} {n(y)}Q{n(x)} {n(y + 3)} {n(x - half)} {n(y)}Z',
            '#e8f8ff', op=rnd.uniform(.4, .9))
    for _ in range(30):
        x, y = rnd.uniform(0, 760), 158 + 100 * rnd.random()
        s.p(f'M{n(x)} {n(y)}q10 -2.4 {n(rnd.uniform(14, 46))} 0', 'none', '#d9f0f8', 1.6, .3)
    planks()
    with s.g(at=(150, 200), scale=1.1): post(s)
    with s.g(at=(700, 220), scale=1.1): post(s)


def statue(paw=False, gap=False):
    with s.turned(390, 0, TURN - 6), s.g(at=(0, 250), scale=1.04):
        for outline, deep in ((rect(-84, 74, 84, 90), 130), (rect(-74, 10, 74, 76), 110), (rect(-80, 0, 80, 16), 120)):
            s.thick(outline, deep, STONE[1])
        plinth(s, gap)
    with s.g(at=(382, 172), scale=.96): wolf(s, paw)


def cut_rope(full=True):
    """What is left of it."""
    s.wire('M96 316Q120 300 140 318T184 312', 9, '#6f5a3c')
    if full: s.wire('M118 336Q140 326 160 338', 9, '#6f5a3c')


def tied():
    with s.g(at=(150, 200), scale=1.1): tied_ladder(s)


with s.g('zz_quay'):
    with s.g('spr_quay_planks'): scenery()
    moonlit(s, 320, 170)
    reeds()
with s.g('anm_quay_hh_knife'): tied()
with s.g('anm_quay_use_knife'):
    with s.still(0): tied()
    with s.still(.7): cut_rope()
s.moves('anm_quay_use_knife', things.dagger, (0, 240, 150, -30), (.3, 186, 190, -30), (.45, 206, 214, -30),
    (.6, 184, 236, -30), size=1.3, end=.7)
with s.g('spr_quay_ropeladder'): s.lay(items.rope_ladder, 152, 212, 1.4, 0, high=0)
with s.g('anm_quay_hh_wolf'): statue()
with s.g('anm_quay_wolf'):
    with s.still(): statue()
    with s.still(): statue(True)
    with s.still(): statue(True, True)
with s.g('anm_quay_wolf_2'): statue(True, True)
with s.g('spr_quay_weigh'): s.lay(items.weight, 390, 292, .58, 0, high=0)
with s.g('spr_quay_mouldingpiece14'): s.lay(items.moulding, 556, 336, 1.2, 48, part=1)
with s.g('spr_quay_collect2_item_2'): s.lay(things.jigsaw, 650, 340, .7, -14, high=.5)
s.save()

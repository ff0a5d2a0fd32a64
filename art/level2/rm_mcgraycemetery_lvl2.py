"""The family's cemetery: the way to the mansion on the left, the founder's tomb on the right, the ancient tree behind
all."""
import items
from cemetery import *
from level1 import items as earlier

s = Sheet(1366, 768, 4)
ANGEL, MONUMENT, VAULT, TREE = ((418, 404), .36), ((520, 536), .4), ((998, 372), .52), ((700, 330), .5)
MOON = 548, 178


def at(place): return s.g(at=place[0], scale=place[1])


def backdrop():
    fog(s, 1366, 470, (*MOON, 40))
    woods(s, -10, 1376, 440, 250, mix(SKY[3], SKY[4], .55), 3)
    s.glow(560, 430, 520, 90, SKY[5], .5)
    woods(s, -20, 520, 452, 170, mix(SKY[2], SKY[3], .7), 8)
    woods(s, 860, 1380, 460, 230, mix(SKY[2], SKY[3], .6), 5)
    mansion()
    s.glow(300, 440, 420, 50, SKY[5], .45)
    s.glow(1100, 450, 420, 56, SKY[5], .4)
    ground(s, 1366, 448, 768, 260)


def mansion():
    """Beyond the wall, in the fog; one window is lit."""
    far = mix(SKY[2], SKY[3], .35)
    s.p('M96 440V292L88 290L120 236H178V214H194V236H214L246 196L278 236H300V210H316V236H372L404 290L396 292V440Z', far)
    for x in (128, 166, 318, 356):
        s.p([(x - 8, 352), (x - 8, 318), (x + 8, 318), (x + 8, 352)], SKY[2] if x != 166 else LAMP[3])
    s.glow(166, 334, 50, 50, LAMP[3], .6)
    s.oval(246, 262, 13, None, SKY[2])


def fence():
    wall(s, -10, 214, 420, 496)
    wall(s, 322, 480, 414, 470, .46)
    wall(s, 1140, 1380, 424, 500, .42)


BOUGHS = (([(656, 330), (636, 244), (564, 164), (456, 142), (350, 92)], [64, 82, 60, 40, 16]),
    ([(752, 330), (768, 244), (846, 164), (970, 150), (1092, 92)], [64, 82, 60, 40, 16]),
    ([(676, 330), (678, 226), (644, 110), (590, -20)], [86, 74, 54, 40]),
    ([(734, 330), (734, 226), (786, 90), (880, -20)], [86, 74, 54, 40]),
    ([(530, 152), (500, 90), (430, 50)], [30, 22, 12]), ([(900, 150), (930, 90), (1010, 50)], [30, 22, 12]))


def boughs():
    """Behind the trunk, with their edges."""
    for points, widths in BOUGHS: limb(s, points, widths)


def crown():
    """Where boughs and trunk meet there is no edge. Leaves grow only at the ends."""
    for points, widths in BOUGHS[:4]: limb(s, points, [w - 4 for w in widths], fade=True)
    leaves = ['#0c120a', '#1c2a14', '#34481f', '#56702e', '#8a9f4c', '#cdd68c']
    for i, (x, y, rx, ry) in enumerate(((352, 88, 84, 46), (446, 36, 96, 50), (600, 14, 110, 52), (770, 4, 120, 46),
            (904, 20, 104, 54), (1010, 50, 92, 50), (1092, 102, 78, 42), (470, 106, 58, 32))):
        foliage(s, x, y, rx, ry, i, leaves, .5 - .012 * i)


def path():
    s.p('M640 768Q650 690 690 640Q724 590 722 520Q722 480 734 462H772Q776 500 800 540Q820 566 860 562Q930 550 952 506'
        'H1070Q1060 600 930 636Q840 664 850 768Z',
        s.down((tone(STONE, .66), .9), (tone(STONE, .5), .9), (tone(STONE, .34), .95)))
    rnd = random.Random(6)
    for _ in range(60):
        t = rnd.random()
        x, y = 744 + rnd.uniform(-50 - 50 * t, 50 + 60 * t), 520 + 240 * t
        s.oval(x, y, 6 + 14 * t, 2.4 + 4 * t, STONE[4], STONE[2], 1, .55)


GRAVES = ((460, 468, .42, 1), (560, 464, .4, 0), (862, 462, .42, 3), (590, 478, .46, 2), (1180, 520, .7, 0),
    (1236, 506, .6, 2), (246, 560, .72, 1), (180, 580, .8, 0), (1130, 590, .8, 1), (1230, 610, .95, 0))


def by_night():
    """The moon lies on the grass in one place, and everything throws its shadow towards us."""
    s.p('M0 446H1366V768H0Z', s.grad('radial', 'cx="40%" cy="24%" r="66%"', ((.1, DARK, 0), (.5, DARK, .3), (1, DARK,
        .7))))
    s.glow(600, 540, 330, 70, SKY[5], .34)
    for x, y, half, long in ((418, 496, 74, 170), (520, 634, 82, 120), (700, 460, 120, 190), (998, 506, 118, 200),
        (210, 504, 15, 150), (326, 504, 15, 150)): long_shadow(s, x, y, half, long, MOON)
    for x, y, k, _ in GRAVES: long_shadow(s, x, y, 34 * k, 170 * k, MOON)


def graves():
    for x, y, k, kind in GRAVES:
        with s.g(at=(x, y), scale=k): grave(s, kind, .62 if x < 900 else .5)


def gate():
    """The iron gate, and the way up to the house behind it."""
    s.p([(222, 500), (222, 380), (314, 380), (314, 500)], s.down((SKY[4], .9), (LEAF[3], 1)))
    s.p('M252 500L262 440H274L290 500Z', STONE[4], op=.8)
    with s.g(at=(268, 436), scale=(-.5, .5)): name_over_gate(s)  # from behind
    with s.g(at=(268, 436), scale=.5): iron_gate(s)
    for x in (210, 326):
        with s.g(at=(x, 506), scale=.5): pillar(s, 250, 56)


def near():
    dark = ['#040604', '#080c07', '#0d140b', '#152010', '#203018', '#304524']
    for i, (x, y, rx, ry) in enumerate(((20, 724, 130, 80), (150, 770, 110, 56), (1350, 712, 120, 84),
            (1236, 772, 110, 52))): foliage(s, x, y, rx, ry, 40 + i, dark, .5)


# ---- What comes and goes

def small(name, thing, place, x, y, size, turn=0, **look):
    """What a close-up shows, seen from afar: x, y are those of the close-up."""
    with s.g('spr_mcgraycemetery_lvl2_zz_' + name), at(place): s.lay(thing, x, y, size, turn, high=0, **look)


def far_angel():
    small('angelstatue_greenland', items.greenland, ANGEL, -104, 174, .84)
    small('angelstatue_wolf', items.wolf, ANGEL, 104, 176, .9, half=2)
    small('angelstatue_amulet', items.necklace, ANGEL, 0, -66, .8)
    with s.g('spr_mcgraycemetery_lvl2_zz_angelstatue_patch_before'), at(ANGEL): slabs(s)
    with s.g('spr_mcgraycemetery_lvl2_zz_angelstatue_flowers'), at(ANGEL): bouquet(s)


def far_monument():
    small('clockmonument_flowers', items.flowers, MONUMENT, -206, 196, 1.05, -20)
    small('clockmonument_tumbler', items.switch, MONUMENT, 182, 92, .7)
    small('clockmonument_oldkey', earlier.latch, MONUMENT, 182, 170, .7)
    small('clockmonument_symbol', items.time_sign, MONUMENT, -42, 76, .76)
    small('clockmonument_crystal', items.stone, MONUMENT, 44, 78, .78)
    with s.g('spr_mcgraycemetery_lvl2_zz_clockmonument_door'), at(MONUMENT): doors(s)
    with s.g('spr_mcgraycemetery_lvl2_zz_clockmonument_clock1'), at(MONUMENT): side_lid(s)
    with s.g('spr_mcgraycemetery_lvl2_zz_clockmonument_plate'), at(MONUMENT): tablet(s)
    with s.g('spr_mcgraycemetery_lvl2_zz_clockmonument_clock2'), at(MONUMENT): side_lid(s, False)
    with s.g('spr_mcgraycemetery_lvl2_zz_clockmonument_wings'), at(MONUMENT): owl_wings(s)
    with s.g('spr_mcgraycemetery_lvl2_zz_clockmonumentkey'), at(MONUMENT): clock_key(s)


def far_tomb():
    small('tomb_angel', items.angel, VAULT, 142, 204, .9)
    small('tomb_knife', items.palette_knife, VAULT, -206, 224, .9, -20)
    with s.g('spr_mcgraycemetery_lvl2_zz_tomb_addrays'), at(VAULT), s.g(at=ROBOT, scale=1.24):
        robot_light(s)
        robot(s, True)
    with s.g('spr_mcgraycemetery_lvl2_zz_tomb_anch'), at(VAULT): s.lay(items.eternal_life, *LOOP, 1.06, high=0)
    with s.g('spr_mcgraycemetery_lvl2_zz_tomb_dooropen'), at(VAULT): tomb_door(s, opened=1)


def beyond():
    """Through the tree one sees old stones in another light."""
    with at(TREE), s.g(at=CLEFT):
        s.p(OPENING, s.down(SKY[4], SKY[5], LEAF[4]), BARK[5], 8)
        with s.inside(OPENING):
            for x, y, k in ((-50, 96, .9), (46, 90, 1.2), (0, 70, .6)):
                with s.g(at=(x, y), scale=k): s.p('M-20 0L-16 -96L4 -112L18 -90L22 0Z', STONE[3], STONE[1], 2)
            s.p('M-110 90Q0 76 110 90V200H-110Z', s.down(LEAF[4], LEAF[2]))
            s.p('M-30 200Q-10 130 0 88H12Q30 130 44 200Z', STONE[4], op=.8)


def guards(awake=True):
    """Two robots watch the way, until somebody has come past them."""
    for x, y, k, side in ((806, 478, .36, -1), (842, 562, .5, 1)):
        with s.g(at=(x, y), scale=(k * side, k)):
            if awake: s.p([(-10, -76), (-10, -44), (-190, 96), (-70, 118)], s.across(('#fff0a0', .7), ('#fff0a0', .2)))
            robot(s, awake)


def grave_light():
    s.p('M340 632V596Q341 584 361 582Q381 584 382 596V632Z', s.slant('#d8584a', '#9a2c2c', '#5a1620'), INK, 2)
    s.p('M346 582Q361 562 376 582Z', s.slant('#f0d090', '#8a6430'), INK, 2)
    s.p('M336 632H386V642H336Z', s.down('#e0b860', '#7a5426'), INK, 2)
    s.glow(361, 608, 44, 44, LAMP[3], .7)
    s.p('M361 592Q371 608 361 620Q351 608 361 592Z', LAMP[5], LAMP[3], 2)


def bat():
    s.p('M361 600Q380 574 412 584Q398 594 402 612Q388 606 382 620Q372 612 361 628Q350 612 340 620Q334 606 320 612'
        'Q324 594 310 584Q342 574 361 600Z', s.slant('#7a6a80', '#453a50', '#211a2a'), INK, 2)
    s.p('M350 598L348 582L357 590H365L374 582L372 598Q372 616 361 620Q350 616 350 598Z', s.slant('#8a7a8c', '#4a3e52'),
        INK, 2)
    for x in (356, 366): s.oval(x, 601, 2.6, None, '#ffe07a')


def place():
    with s.g('rm_mcgraycemetery_lvl2'):
        backdrop()
        fence()
        with s.g('grm_mcgraycemetery_lvl2_mcgraymansion_lvl2'): gate()
        path()
        by_night()
        with s.g('spr_mcgraycemetery_lvl2_graves'): graves()
        boughs()
        with s.g('gzz_mcgraycemetery_lvl2_ancienttree'), s.g('spr_mcgraycemetery_lvl2_tree'), at(TREE):
            trunk(s)
            with s.inside(TRUNK.format('L') + 'Z'): bark(s, 20, -90)
            with s.g(at=CLEFT): s.p(OPENING, s.down('#050604', '#18200f'), BARK[5], 9)
            stumps(s)
            resin(s, True)
        crown()
        with s.g('gzz_mcgraycemetery_lvl2_angelstatue'), s.g('spr_mcgraycemetery_lvl2_angel'), at(ANGEL): angel(s)
        with s.g('gzz_mcgraycemetery_lvl2_tomb'), s.g('spr_mcgraycemetery_lvl2_vault'), at(VAULT):
            vault(s)
            tomb_door(s)
            with s.g(at=ROBOT, scale=1.24): robot(s)
        with s.g('gzz_mcgraycemetery_lvl2_clockmonument'), s.g('spr_mcgraycemetery_lvl2_clock'), at(MONUMENT):
            monument(s)
            with s.g(at=(-128, 252)): monument_light(s)
        near()
    with s.g('spr_mcgraycemetery_lvl2_guards'): guards(False)
    with s.g('gzz_mcgraycemetery_lvl2_ancienttree_focus'), s.inside('M545 0H1366V768H545Z'), at(TREE):
        trunk_light(s)  # up to the owl, which stands before it
    with s.g('grm_mcgraycemetery_lvl2_ancientcemetery'): beyond()
    with s.g('gmg_mcgraycemetery_lvl2_searchlights'): guards()
    with s.g('spr_mcgraycemetery_lvl2_zz_ancienttree_tree'), at(TREE): iron_boughs(s)
    with s.g('spr_mcgraycemetery_lvl2_zz_ancienttree_resin'), at(TREE):
        resin(s)
        with s.g(at=RESIN): s.lay(items.wolf, 18, -8, .72, -12, high=0, half=1)
    far_angel()
    far_tomb()
    with s.g('grm_mcgraycemetery_lvl2_mcgraytombchest'), at(VAULT): tomb_door(s, opened=1)
    far_monument()
    with s.g('anm_mcgraycemetery_lvl2_haze_light'):
        for x, y, rx, ry in ((420, 470, 260, 30), (820, 476, 300, 32), (1160, 500, 240, 34)):
            s.glow(x, y, rx, ry, SKY[5], .32)
    with s.g('spr_mcgraycemetery_lvl2_replace_morph_item'): grave_light()
    with s.g('spr_mcgraycemetery_lvl2_collect_morph_item'): bat()
    s.save()


if __name__ == '__main__': place()

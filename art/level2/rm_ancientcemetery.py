"""The ancient cemetery behind the tree: standing stones in bright fog, a totem, and a pond that nobody looks after."""
import items
import things
from old_stones import *

s = Sheet(1366, 768, 6)
TREE, STONE_AT, TOTEM, POND = ((196, 312), .58), ((452, 478), .58), ((683, 372), .52), ((930, 546), .6)
MOON = 683, 210
# The stones stand in a circle: where, how large, of which shape, and their signs.
RING = ((392, 452, .46, 1, (1, 4)), (500, 446, .5, 0, (10, 0)), (862, 446, .52, 1, (3, 8)), (968, 450, .6, 0, (6, 1)),
    (1078, 458, .66, 2, (0, 4)), (574, 440, .36, 2, (9, 1)), (792, 440, .38, 0, (4, 10)))
# Flat stones lead from the tree to the totem, and on to the water.
STEPS = ((300, 486, 46), (352, 500, 40), (560, 532, 48), (622, 540, 52), (690, 546, 54), (752, 538, 46), (240, 500, 40))


def at(place): return s.g(at=place[0], scale=place[1])


def backdrop(glow=None):
    dawn(s, 1366, 440, (683, 210, 118))
    woods(s, -10, 1376, 440, 230, mix(SKY[4], SKY[5], .2), 12)
    s.glow(683, 420, 700, 80, SKY[5], .6)
    woods(s, 1040, 1380, 450, 250, mix(SKY[3], SKY[4], .4), 5)
    ground(s, 1366, 432, 768, 280, 8)
    s.p('M0 438H1366V768H0Z', s.grad('radial', 'cx="50%" cy="14%" r="64%"', ((.2, DARK, 0), (.6, DARK, .24), (1, DARK,
        .56))))
    for x, y, k, kind, signs in RING:
        if glow is None: long_shadow(s, x, y, 46 * k, 150 * k, MOON)
    with s.g('spr_ancientcemetery_stones' if glow is None else None):
        for x, y, k, kind, signs in RING:
            with s.g(at=(x, y), scale=k): standing(s, kind, .56, signs, glow, x)
    s.glow(683, 450, 560, 40, SKY[5], .5)


def path():
    for i, (x, y, w) in enumerate(STEPS):
        s.oval(x + 2, y + 5, w * .62, w * .2, LEAF[1], op=.7)
        s.oval(x, y, w * .6, w * .18, s.slant(MOSSY[5], MOSSY[4], MOSSY[3]), INK, 1.6)
        s.p(f'M{x - w * .3:.0f} {y - 1}q{w * .2:.0f} 4 {w * .5:.0f} 0', 'none', MOSSY[2], 1.6, .7)


def lamps(on):
    """Somebody still brings light: two bowls at the foot of the totem, on its own scale."""
    for x in (-178, 178):
        on.glow(x, 222, 170, 130, LAMP[3], .55)
        on.shadow(x, 262, 62, 10, .5)
        on.p(f'M{x} 168Q{x + 22} 196 {x + 15} 218H{x - 15}Q{x - 22} 200 {x} 168Z', LAMP[2])
        on.p(f'M{x} 186Q{x + 11} 204 {x + 7} 220H{x - 7}Q{x - 11} 204 {x} 186Z', LAMP[5])
        on.solid(f'M{x - 40} 216H{x + 40}Q{x + 36} 258 {x + 14} 260H{x - 14}Q{x - 36} 258 {x - 40} 216Z', '#a8603c',
            2.4)
        on.mark(f'M{x - 36} 232L{x - 24} 244L{x - 12} 232L{x} 244L{x + 12} 232L{x + 24} 244L{x + 36} 232', CREAM, 4, .8)


BOUGHS = (([(150, 330), (108, 226), (40, 120), (-60, 40)], [96, 140, 100, 50]),
    ([(246, 330), (280, 226), (350, 120), (450, 56)], [96, 140, 90, 22]),
    ([(198, 330), (198, 200), (196, 100), (190, -20)], [120, 160, 110, 76]))


def tree():
    """From behind; its cleft leads back."""
    leaves = ['#0c120a', '#1c2a14', '#34481f', '#56702e', '#8a9f4c', '#cdd68c']
    for points, widths in BOUGHS: limb(s, points, widths)
    with at(TREE):
        trunk(s)
        with s.inside(TRUNK.format('L') + 'Z'): bark(s, 20, -90)
    for points, widths in BOUGHS: limb(s, points, [w - 4 for w in widths], fade=True)
    for i, (x, y, rx, ry) in enumerate(((40, 30, 120, 60), (200, 4, 120, 54), (350, 40, 96, 50), (456, 56, 74, 42))):
        foliage(s, x, y, rx, ry, i + 7, leaves, .5)


def way_back():
    """Through the cleft one sees the family's graves by night, and a lit window."""
    with at(TREE), s.g(at=CLEFT):
        s.p(OPENING, s.down(SKY[1], SKY[2], SKY[3]), BARK[5], 9)
        with s.inside(OPENING):
            s.p('M-90 60V-30L-50 -74L0 -30V60Z', SKY[1])
            s.p('M-56 10V-18H-38V10Z', LAMP[4])
            s.glow(-47, -4, 60, 60, LAMP[3], .7)
            s.p('M-110 60Q0 48 110 60V200H-110Z', s.down(LEAF[3], LEAF[1]))
            for x, y, k, kind in ((44, 84, .7, 0), (-30, 110, .8, 1)):
                with s.g(at=(x, y), scale=k): grave(s, kind)
        s.p(OPENING, 'none', INK, 3)


def pond(clean=False):
    with at(POND):
        rim(s, 250, 84)
        water(s, 250, 84, clean)
        rim(s, 250, 84, low=1)


def near():
    dark = ['#050804', '#0b1009', '#131b0e', '#1d2915', '#2c3c20', '#40562c']
    for i, (x, y, rx, ry) in enumerate(((16, 726, 130, 80), (146, 772, 110, 56), (1354, 706, 120, 90), (1240, 772, 112,
            52))): foliage(s, x, y, rx, ry, 60 + i, dark, .5)
    with s.g(at=(1236, 640), scale=.9): standing(s, 0, .4, (9, 6), None, 4)


# ---- What comes and goes

def small(name, thing, place, x, y, size, turn=0, **look):
    """What a close-up shows, seen from afar: x, y are those of the close-up."""
    with s.g('spr_ancientcemetery_zz_' + name), at(place): s.lay(thing, x, y, size, turn, high=0, **look)


def far_stone():
    with s.g('spr_ancientcemetery_zz_brokentombstone_stonepart'), at(STONE_AT): stone_head(s)
    small('brokentombstone_symboloflife', items.life_sign, STONE_AT, *SOCKET, .76)
    with s.g('spr_ancientcemetery_zz_brokentombstone_stonepart_on'), at(STONE_AT): rubble(s)
    small('brokentombstone_totempiece', items.nose, STONE_AT, -196, 120, .9, -70)


def far_totem():
    with s.g('spr_ancientcemetery_zz_totem_door'), at(TOTEM): inner_door(s)
    for name, x, sign in (('thing_1', -58, 3), ('thing_2', 58, 5)):
        with s.g('spr_ancientcemetery_zz_totem_' + name), at(TOTEM): carved(s, x, -104, .8, (sign,), '#d8ff8a')
    with s.g('spr_ancientcemetery_zz_totem_thing_4'), at(TOTEM):
        s.p(MOUTH, s.down('#060403', OLD[1]), INK, 3)
        s.lay(things.page, 44, 206, .62, 84, high=0)
    with s.g('spr_ancientcemetery_zz_totem_key'), at(TOTEM): s.lay(items.winding_key, -42, 206, .5, 90, high=0)
    with s.g('spr_ancientcemetery_zz_totem_simvol_1'), at(TOTEM): nose(s)
    with s.g('spr_ancientcemetery_zz_totem_door_2'), at(TOTEM): upper_face(s)
    with s.g('spr_ancientcemetery_zz_totem_simvol_3'), at(TOTEM): time_in(s)
    with s.g('spr_ancientcemetery_zz_totem_simvol_2'), at(TOTEM): life_in(s)


def hedgehog():
    spikes = ''
    for i in range(25):
        a, far = math.pi * (1 + i / 24), i % 2
        spikes += f'L{n(594 + math.cos(a) * (44 if far else 34))} {n(636 + math.sin(a) * (50 if far else 38))}'
    s.p('M552 636' + spikes + 'L636 636Z', s.slant('#a88a5c', '#6a4c30', '#34241a'), INK, 2)
    s.p('M572 638Q548 640 542 626Q556 604 578 604Q592 620 586 638Z', s.slant('#ecd8ac', '#b8966a'), INK, 2)
    s.oval(542, 625, 4.4, None, INK)
    s.oval(564, 617, 3.4, None, INK)
    s.p('M572 640h12M606 640h12', 'none', '#6a4c30', 6)


def night_owl():
    s.p('M562 640Q552 590 566 570L562 550L580 560H604L622 550L618 570Q632 590 622 640Z', s.slant('#c8a070', '#86583a',
        '#43291e'), INK, 2)
    s.p('M578 636Q570 604 592 592Q614 604 606 636Z', s.down('#f0dcb0', '#c09c6c'), INK, 1.6)
    for x in (580, 604):
        s.oval(x, 576, 10.5, None, '#f6ecd0', INK, 1.6)
        s.oval(x, 576, 5, None, INK)
    s.p('M588 582H596L592 592Z', '#e8a83c', INK, 1.4)


def place():
    with s.g('rm_ancientcemetery'):
        backdrop()
        long_shadow(s, 683, 506, 70, 150, MOON)
        path()
        tree()
        with s.g('grm_ancientcemetery_mcgraycemetery_lvl2'): way_back()
        with s.g('gzz_ancientcemetery_brokentombstone'), s.g('spr_ancientcemetery_mended'), at(STONE_AT): stump(s)
        with s.g('gzz_ancientcemetery_totem'), s.g('spr_ancientcemetery_old_one'), at(TOTEM):
            totem(s)
            teeth(s)
        with at(TOTEM): lamps(s)
        with s.g('gzz_ancientcemetery_pond'): pond(True)
        near()
    with s.g('spr_ancientcemetery_zz_pond_artifact'), at(POND): artifact(s)
    with s.g('spr_ancientcemetery_zz_pond_dark'), at(POND):
        water(s, 250, 84)
        glimmer(s)
    small('pond_witchstaff', items.staff, POND, -216, 78, 1.1, 68)
    far_stone()
    far_totem()
    with s.g('gho_ancientcemetery_intotem'), at(TOTEM):
        s.p('M-88 26V-150H88V26Z', s.down(('#2c4420', .3), ('#d0f080', .6), ('#f0ffb0', .7)))
        inner_door(s)
    with s.g('anm_ancientcemetery_haze_light'):
        for x, y, rx, ry in ((430, 470, 280, 30), (900, 468, 320, 32)): s.glow(x, y, rx, ry, SKY[5], .34)
    with s.g('spr_ancientcemetery_replace_morph_item'), s.g(at=(-290, -8)): hedgehog()
    with s.g('spr_ancientcemetery_collect_morph_item'), s.g(at=(-290, -8)): night_owl()
    s.save()


if __name__ == '__main__': place()

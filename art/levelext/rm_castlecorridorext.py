"""The castle corridor at night: an arch on the left, the balcony behind its curtain, a door on the right."""
import corridor as own
import figures
import items
import shade
import things
from places import *
from tonight import TONIGHT

s = Place(TONIGHT, (420, 120, 960, 446), (730, 310), 900, sun=(.3, -.7, .5), seed=4)
ARCH, ARCHIVES, LOCKED = s.strip(298), s.strip(1070), s.strip(984)  # the middles of what is on the side walls
OPENING = ARCH, 446, 176, 252, 84
BUST, BALCONY, TABLE = (490, 508), 752, (886, 640)
BOXES = (BUST[0] - 31, BUST[1] - 54), (BUST[0] + 31, BUST[1] - 54)


# ---- What stays

def hall():
    s.shell('stone', 'chequer', 'vault', wall_tall=44, wall_lit=.64, floor_size=54, floor_lit=.66, ceiling_lit=.46)
    with s.quiet(.3, .5):
        banner(s, s.strip(384), 150, 46, 170, 'cloth2', 2)
        banner(s, 908, 170, 50, 170, 'cloth2', 4)
    carpet(s, 790, 750, 470, 1700, 'cloth')
    with s.g(at=(560, 4)): chandelier(s, 0, 0, 150, 90)


def arch():
    with s.g('spr_castlecorridorext_arch'), s.wall(ARCH): surround(s, *OPENING, 'stone', f=20, lit=.66)
    with s.g('gzz_castlecorridorext_archtogreenhouseext'), s.wall(ARCH):
        s.p(arched(*OPENING), s.t('stone', .12), s.t('stone', .02), 2)
    with s.g('grm_castlecorridorext_greenhouseext'), s.wall(ARCH), s.hole(arched(*OPENING), 20):
        view(s, 'garden', ARCH - 100, 180, ARCH + 100, 450)
    with s.facing(ARCH, 164): s.lay(own.alarm, 0, 0, .42, high=0, lit=False)


def magister():
    x, y = BUST
    with s.g('spr_castlecorridorext_pillar'): pedestal(s, x, y, 136, 112, 'stone', .6)
    with s.g('gzz_castlecorridorext_bustext'):
        for q in BOXES:
            with s.g(at=q, scale=.38): own.strongbox(s)
        s.lay(own.magister, x, y - 112, .8, high=0)


def balcony():
    """Three steps, of which one is missing, and the window over the greenhouse."""
    with s.g('spr_castlecorridorext_window'): window(s, BALCONY, 396, 132, 236, 66, behind='garden', panes=(2, 4))
    with s.g('gzz_castlecorridorext_balconyext'): steps_up()
    with s.g('gho_castlecorridorext_abovegreenhouseext'), s.wall(BALCONY):
        s.p(arched(BALCONY, 394, 124, 230, 62), s.down(('#dcecff', .3), ('#dcecff', .26)))


def steps_up():
    for i, (y, w) in enumerate(((478, 178), (450, 166), (422, 154))):
        missing = i == 1
        top = [(BALCONY - w / 2 + 6, y - 14), (BALCONY + w / 2 - 6, y - 14), (BALCONY + w / 2, y), (BALCONY - w / 2, y)]
        s.p(rect(BALCONY - w / 2, y, BALCONY + w / 2, y + 16), '#0c0806' if missing else s.down(s.t('wood', .6),
            s.t('wood', .4)), s.t('wood', .03), 1.8)
        s.p(top, '#0c0806' if missing else s.t('wood', .8), s.t('wood', .03), 1.8)


def table_with_cups():
    with s.g('gzz_castlecorridorext_coffeetableext'):
        top = table(s, *TABLE, 256, 92, 84, cloth='cloth', lit=.56)
        x, y = top(0, 42)
        s.oval(x, y - 1, 32, 8, '#e6e8da', s.t('iron', .1), 1.6)
        return top


def archives():
    with s.g('gzz_castlecorridorext_archivesdoorext'), s.wall(ARCHIVES):
        surround(s, ARCHIVES, 446, 150, 262, 0, 'stone', f=18, lit=.66)
        s.p(rect(ARCHIVES - 75, 184, ARCHIVES + 75, 446), s.t('wood', .1))
    with s.g('grm_castlecorridorext_archivesext'), s.wall(ARCHIVES):
        archivists_door()
    niche(s, LOCKED, 350, 62, 96)


def archivists_door(up=0, used=False):
    """It goes up, as soon as its archivist is back."""
    y = 446 - up
    leaf_of(s, ARCHIVES, y, 150, 262, knob=-1)
    s.lay(own.emblem, ARCHIVES, y - 194, .56, high=0, clean=used)
    s.p(arched(ARCHIVES, y - 18, 58, 88, 29), '#150d0a', s.t('gold', .7), 4)
    if used: s.lay(items.archivist, ARCHIVES, y - 56, .66, high=0)


# ---- What changes

def small(name, thing, x, y, size, turn=0, **look):
    """What a close-up shows, seen from afar."""
    with s.apart('spr_castlecorridorext_zz_' + name): s.lay(thing, x, y, size, turn, high=0, **look)


def bust_changes():
    (ax, ay), (bx, by) = BOXES
    small('bustext_statuette', items.archivist_foot, ax, ay + 4, .5)
    small('bustext_gear', items.gear, bx - 10, by + 4, .24)
    small('bustext_lever', items.lever, bx + 11, by + 2, .3)
    for name, kind, q in (('door1', 'necklace', BOXES[0]), ('door2', 'face', BOXES[1])):
        small('bustext_' + name, own.little_door, *q, .38, kind=kind)
    for name, kind, x in (('amulet', 'necklace', ax - 44), ('mustaches', 'face', bx + 44)):  # the doors stand open
        with s.apart('spr_castlecorridorext_zz_bustext_' + name), s.g(at=(x, ay), scale=(.24, .42)):
            own.used_door(s, kind)
    small('bustext_ladder_part', items.step, 404, 534, .56, -20)
    small('bustext_collect2', things.jigsaw, 540, 530, .4)


def table_changes(top):
    at = lambda u: top(u, 42)
    x, y = at(-104)
    small('coffeetableext_bolts', items.screw, x, y - 8, .34, 70)
    x, y = at(-62)
    small('coffeetableext_figurinespart', items.archivist_head, x, y - 12, .5)
    x, y = at(0)
    small('coffeetableext_lime', things.lemon, x, y - 12, .56)
    small('coffeetableext_lime_part1', items.half_lemon, x - 12, y - 12, .34)
    small('coffeetableext_lime_part2', items.half_lemon, x + 16, y - 10, .26, 150)
    x, y = at(80)
    with s.apart('spr_castlecorridorext_zz_coffeetableext_badge'), s.inside(rect(x - 40, y - 120, x + 40, y - 58)):
        s.lay(items.badge, x, y - 68, .34, high=0)
    small('coffeetableext_cap_closed', own.clockwork_cup, x, y - 34, .5)
    small('coffeetableext_cup_handle', own.clockwork_cup, x, y - 34, .5, opened=True, key=True)


def balcony_changes():
    small('balconyext_broken_archivist', items.broken_archivist, BALCONY - 58, 452, .42, 76)
    with s.apart('spr_castlecorridorext_zz_balconyext_stage'):
        s.p([(BALCONY - 77, 436), (BALCONY + 77, 436), (BALCONY + 83, 450), (BALCONY - 83, 450)], s.t('gold', .75),
            s.t('wood', .03), 2)
        s.p(rect(BALCONY - 83, 450, BALCONY + 83, 465), s.t('wood', .7), s.t('wood', .03), 2)
    with s.apart('anm_castlecorridorext_curtains_static', light=True):
        drapes(.22)
        s.beam(BALCONY, 396, 132, 236, fall=1.3, along=-.3, panes=(2, 4), op=.3, air=.3)
    with s.apart('anm_castlecorridorext_curtains_open'):
        for part in in_steps(1, .22):
            with s.still(): drapes(part)
    with s.apart('anm_castlecorridorext_curtains_closed_static'): drapes(1)


def drapes(part):
    """`part`: how much of the window they cover."""
    w = 98 * part + 8
    for a in (-1, 1): curtain(s, BALCONY + a * (104 - w / 2), 132, w, 330, 'cloth', 0, max(3, round(7 * part)))
    with s.wall(BALCONY, 12):
        for y, k, v in ((130, 12, .03), (129, 8, .7)):
            s.p([(BALCONY - 116, y), (BALCONY + 116, y)], 'none', s.t('gold', v), k)
        for a in (-1, 1): s.oval(BALCONY + a * 118, 129, 9, None, s.t('gold', .8), s.t('gold', .02), 1.6)


def gate(opened=0, tree=0, barred=True):
    """Of the arch: shut behind its bones, or pushed open by a tree, first one wing, then both."""
    with s.wall(ARCH):
        if opened:
            with s.hole(arched(*OPENING), 20): view(s, 'garden', ARCH - 100, 180, ARCH + 100, 450)
        if opened < 1:
            shut = rect(ARCH - 88 + 88 * (opened > 0), 180, ARCH + 88, 450)
            with s.inside(arched(*OPENING)), s.inside(shut): leaf_of(s, *OPENING[:4], 'iron', 'panels', lit=.5)
        if barred:
            with s.g(at=(ARCH, 336), scale=.78): own.bones(s, tree)
        if tree:
            with s.g(at=(ARCH + 10, 356), scale=.8): own.sapling(s, tree)


def arch_changes():
    with s.apart('spr_castlecorridorext_zz_archtogreenhouseext_door_on', light=True):
        gate()
        with s.facing(ARCH, 164): s.lay(own.alarm, 0, 0, .42, high=0)
    with s.apart('spr_castlecorridorext_zz_archtogreenhouseext_seeds'), s.wall(ARCH):
        s.lay(items.seeds, ARCH, 340, .2, high=0)
    with s.apart('anm_castlecorridorext_door_open'):
        for opened, tree in ((0, .5), (.5, .8), (1, 1)):
            with s.still(): gate(opened, tree)
    small('archtogreenhouseext_knife', items.knife, 330, 560, .56, 16)


def archives_changes():
    small('archivesdoorext_wrench', items.wrench, 1066, 560, .54, 70)
    with s.apart('spr_castlecorridorext_zz_archivesdoorext_chainzz'), s.wall(LOCKED), s.g(at=(LOCKED, 300), scale=.56):
        own.crossed_chains(s)
    with s.apart('spr_castlecorridorext_zz_archivesdoorext_lock'), s.wall(LOCKED), s.g(at=(LOCKED, 300), scale=.56):
        own.lock(s)
    with s.apart('spr_castlecorridorext_zz_archivesdoorext_grate'), s.wall(ARCHIVES):
        with s.inside(arched(ARCHIVES, 428, 58, 88, 29)):
            for x in (-20, -7, 7, 20): s.p([(ARCHIVES + x, 330), (ARCHIVES + x, 430)], 'none', s.t('iron', .6), 4)
            for y in (368, 402): s.p([(ARCHIVES - 30, y), (ARCHIVES + 30, y)], 'none', s.t('iron', .6), 4)
    with s.apart('spr_castlecorridorext_zz_archivesdoorext_cleansymbol'), s.wall(ARCHIVES):
        s.lay(own.emblem, ARCHIVES, 252, .56, high=0, clean=True)
    with s.apart('spr_castlecorridorext_zz_archivesdoorext_doors_open'), s.wall(ARCHIVES):
        with s.hole(rect(ARCHIVES - 75, 184, ARCHIVES + 75, 446), 20):
            view(s, 'hall', ARCHIVES - 90, 170, ARCHIVES + 90, 450)
        with s.inside(rect(ARCHIVES - 75, 184, ARCHIVES + 75, 446)): archivists_door(146, True)


def found_here():
    with s.apart('spr_castlecorridorext_replace_item'): candlestick(s, 660, 594, 84, 1, lit=False)
    with s.apart('spr_castlecorridorext_collect_item'): s.lay(own.worn_coin, 660, 568, high=0)
    with s.apart('spr_castlecorridorext_replace_morph_item'): s.lay(things.fiddle, 480, 610, .7, -24, high=0)
    with s.apart('spr_castlecorridorext_collect_morph_item'): penguin(480, 600)


def penguin(x, y):
    with s.g(at=(x, y), scale=.72):
        s.solid('M-14 48H-34L-24 38ZM14 48H34L24 38Z', '#e69a2c')
        s.solid('M0 -58Q26 -58 26 -26Q40 0 32 30Q24 48 0 48Q-24 48 -32 30Q-40 0 -26 -26Q-26 -58 0 -58Z', '#24303a')
        s.solid('M0 -30Q22 -10 20 22Q14 42 0 42Q-14 42 -20 22Q-22 -10 0 -30Z', '#f3ecd8', 1.2)
        s.solid('M-8 -38H8L0 -26Z', '#e69a2c', 1.2)
        for a in (-9, 9): s.dot(a, -43, 3.4, '#fff')


def place():
    with s.g('rm_castlecorridorext'):
        hall()
        shade.colour(s, 760, 380, own.SHADE, None, .84, .16)
        arch()
        archives()
        balcony()
        magister()
        top = table_with_cups()
        with s.quiet(.5, .6):
            plant(s, 150, 800, 330, 'fern', lit=.26)
            plant(s, 1330, 790, 350, 'broad', lit=.26)
        s.shine(560, 60, 420, 360, s.m['lamp'][3], .3)
        s.finish(.5)
        with s.apart('anm_castlecorridorext_haze_light', light=True):
            s.ray((740, 250), (640, 700), 150, 420, op=.4)
        arch_changes()
        bust_changes()
        balcony_changes()
        table_changes(top)
        archives_changes()
        with s.apart('anm_castlecorridorext_vozo'):  # she keeps an eye on the arch
            s.shadow(608, 552, 60, 10, .5)
            with s.g(at=(606, 336), scale=(-.163, .163)): figures.side(s, 'anna', 'stand', 'worried', True,
                arms=((38, 96), (10, 30)))
        found_here()
    s.save()


if __name__ == '__main__': place()

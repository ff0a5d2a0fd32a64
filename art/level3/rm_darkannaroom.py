"""Dark Vozo's cabin. She has left in a hurry, and something ticks behind the wall."""
import accomodationdeck as hall
import cast
import darkannaroom as own
import dim
import items
import linerdeck
import things
from places import *

s = Place(linerdeck.COLOURS, (330, 92, 1036, 450), (683, 280), 900, seed=3)
# Where each thing stands, and how much smaller than in its close-up.
PANEL, BED, TABLE, DRESSING = ((406, 304), .4), ((660, 402), .56), ((1006, 398), .46), ((950, 562), .46)
PHOTO, MIRROR, STOOL = (406, 172), (720, 212), (300, 596)


def seen(name, place, *draw):
    """What changes in a close-up, seen from afar."""
    with s.g('spr_darkannaroom_zz_' + name), own.far(s, *place):
        for one in draw: one(s)


@contextlib.contextmanager
def gate(name, place):
    with s.g('gzz_darkannaroom_' + name), own.far(s, *place): yield


def backdrop():
    with s.g('rm_darkannaroom'):
        s.shell('paper', 'boards', 'beams')
        porthole(s, s.strip(1120), 236, 50)
        with s.quiet(.2, .7):
            curtains(s, 720, 112, 300, 330, 'cloth', .2)
        with s.g('grm_darkannaroom_accomodationdeck'), s.wall(s.strip(258), 4), s.g(at=(s.strip(258), 450 - 240 * .52), scale=.52):
            hall.door_frame(s)
            hall.door_inside(s)
        with gate('woodpanel', PANEL):
            own.panel_frame(s)
            with s.g('gmg_darkannaroom_defusingbomb'): own.bomb(s)
        own.dim_mirror(s, *MIRROR)
        carpet(s, 560, 690, 520, 130, 'cloth')
        with gate('bed', BED):
            own.bed_side(s)
            own.sconce(s)
            own.suitcase(s)
        with gate('bedsidetable', TABLE):
            own.bedside(s)
            own.small_door(s)
        with gate('dressingtable', DRESSING):
            own.dressing(s)
            own.box_shut(s)
        pedestal(s, *STOOL, 56, 56, 'wood')
        dim.pool(s, 860, 360, 430, .78, .74, .3)
        s.glow(1046, 312, 190, 170, s.m['lamp'][4], .5)
        s.p([(1080, 190), (1150, 270), (760, 700), (520, 640)], s.down((s.m['light'], .11), (s.m['light'], .03)))
        with s.g(scale=(1, 1.5)): dim.drape(s, 1282, 110, 'cloth')
        s.finish()


def changes():
    with s.g('spr_darkannaroom_zz_woodpanel_picture_on'): s.disc(PHOTO[0], PHOTO[1] - 46, 4, 'brass')
    with s.g('spr_darkannaroom_photo'), s.g(at=PHOTO): own.photo(s)
    with s.g('anm_darkannaroom_picture_down'):  # it hangs by one corner, falls ever faster, and jumps once
        for start, x, y, turn in ((0, 0, 0, 0), (.14, 4, 6, 18), (.26, 3, 5, 11), (.4, 4, 8, 20), (.5, 2, 50, 25),
                (.6, -2, 160, 30), (.7, -8, 340, 20), (.8, -9, 322, 15), (.9, -10, 340, 12)):
            at = PHOTO[0] + x, PHOTO[1] + y
            with s.still(start, (*at, turn)), s.g(at=at, turn=turn): own.photo(s)
    with s.g('spr_darkannaroom_zz_woodpanel_picture_off'), s.g(at=(PHOTO[0] - 10, PHOTO[1] + 340), turn=12):
        own.photo(s)
        s.p('M-40 -28L-6 4L10 -12L40 26M-6 4L-18 30', 'none', '#ffffff', 2.4)
    seen('woodpanel_door', PANEL, own.panel_shut)
    for i in (1, 2, 3): seen(f'woodpanel_door_part_{i}', PANEL, lambda s, i=i: own.piece_in(s, i))
    with s.g('spr_darkannaroom_zz_woodpanel_sea_amulet'): s.lay(items.marine_amulet, 352, 400, .46, high=0)
    seen('bed_lamp', BED, lambda s: own.sconce(s, True), own.suitcase, lambda s: own.flat_letter(s, -290, 190, .9, -12))
    seen('bedsidetable_bag', TABLE, own.in_bag)
    seen('bedsidetable_dooropen', TABLE, own.small_door_open)
    seen('bedsidetable_collect2', TABLE, lambda s: s.lay(things.jigsaw, 262, 214, .9, 12))
    seen('dressingtable_ring', DRESSING, lambda s: s.lay(items.captain_ring, -66, 90, .6, high=0))
    seen('dressingtable_paper1', DRESSING, lambda s: own.flat_letter(s, -110, 84, 1.2, -8))
    seen('dressingtable_paper2', DRESSING, lambda s: own.flat_letter(s, -150, 84, .9, 10, **own.SECOND))
    seen('dressingtable_collect2', DRESSING, lambda s: s.lay(things.jigsaw, -262, 96, .8, 12, high=.4))
    for which, name in enumerate('ga'):
        seen('dressingtable_' + name, DRESSING, lambda s, which=which: own.letter_in(s, which))
    seen('dressingtable_capopen', DRESSING, own.box_open)
    for name in ('gho_darkannaroom_darkannabelongings', 'spr_darkannaroom_ho'):
        with s.g(name), own.far(s, *BED): own.suitcase(s, True)


def place():
    backdrop()
    with s.g('anm_darkannaroom_haze_light'): s.glow(683, 470, 560, 90, '#aab2ee', .3)
    changes()
    with s.g('spr_darkannaroom_monograma'): s.lay(items.letter_a, 540, 620, .9)
    with s.g('spr_darkannaroom_replace_morph_item'): s.lay(things.candle, STOOL[0], 504, .9, high=0)
    with s.g('spr_darkannaroom_collect_morph_item'): s.lay(own.rose, STOOL[0], 496, .8, high=0)
    cast.richard_talks(s, 'darkannaroom_richard_6', ('darkannaroom_richard_6_1',))
    s.save()


if __name__ == '__main__': place()

"""The hidden room once more. The family tree has given what it had; cabinet and bronze knight still wait."""
from estate import *
import zz_chestofdrawers_lvl2 as chest_near
import zz_statueonhorse as statue_near
from places import *

s = Place(CHAPTER['two'], (330, 88, 1036, 452), (650, 282), 900, seed=8)
room = borrow('level1.rm_mcgraysecretroom', s)
own = room.own
HERE = 'mcgraysecretroom_lvl2'


def walls():
    """The moon has gone on, and shines in."""
    room.shell()
    window(s, s.strip(232), 300, 66, 190, 40, True, panes=(1, 3), mat='stone', behind='night')


def tree():
    """The founder's portrait has swung aside, and a cable hangs from the trunk."""
    room.tree()
    with room.on_canvas():
        s.lay(earlier.moulding, *own.FOUNDER, own.LARGER, high=0)
        own.hatch(s, 1)
        own.founder_open(s)
        x, y = own.HATCH
        for c, w in ((INK, 15), ('#6c7c8b', 9)):
            s.p(f'M{x + 30} {y} Q{x + 96} {y} {x + 92} {y + 50} T{x + 128} 470', 'none', c, w)
        s.lay(earlier.plug, x + 14, y, .8, flip=True, high=0)


def cabinet():
    chest_near.s = s
    room.cabinet()
    with room.on_front(): chest_near.emptied()


def cabinet_changes():
    at = f'spr_{HERE}_zz_chestofdrawers_'
    with s.apart(at + 'drawer_open'), room.on_front(): chest_near.opened()
    for name, thing, place in (('ring', items.signet, chest_near.SIGNET), ('electric_drill', items.saw_base,
            chest_near.SAW)):
        with s.apart(at + name), room.on_front(): chest_near.lay(thing, place, 0)


def statue_changes():
    near, at = statue_near, f'spr_{HERE}_zz_statueonhorse_'
    with s.spot(922, 604): x, y = s.point(0, -80, -40)
    for name, thing in (('doors_closed', own.bare_neck), ('doors_mouthclosed', own.bare_breast),
            ('doors_open', near.open_breast), ('anch', near.symbol), ('horsedecor', near.ornament),
            ('doors_mouthopen', near.open_mouth), ('gem', near.crystal), ('panno', near.piece)):
        with s.apart(at + name): s.lay(thing, x, y, .74, high=0)


with s.g('rm_' + HERE):
    walls()
    with s.g('spr_mcgraysecretroom_lvl2_tree'): tree()
    with s.g('spr_mcgraysecretroom_lvl2_cabinet'): cabinet()
    room.study_door()
    carpet(s, 650, 660, 420, 150, 'cloth')
    s.beam(s.strip(232), 300, 66, 190, 1, .95, (1, 3), .4, air=.14)
    x, y = table(s, 306, 632, 104, 74, 70)()
    with s.apart(f'spr_{HERE}_replace_morph_item'), s.g(at=(x, y - 40)): room.candlestick_there()
    with s.apart(f'spr_{HERE}_collect_morph_item'): s.lay(room.serpent, x, y - 40, 1, high=0)
    with s.g('spr_mcgraysecretroom_lvl2_statue'): room.statue()
    with s.g('spr_mcgraysecretroom_lvl2_chest'), s.quiet(.6, .6): chest(s, 1230, 800, 260, 110, 130, -18, lit=.24)
    s.finish(.5)
    with s.apart(f'anm_{HERE}_haze_light', light=True):
        s.ray((236, 210), (560, 690), 90, 320, op=.2)
        s.glow(376, 262, 330, 220, s.m['lamp'][3], .36)
    cabinet_changes()
    statue_changes()
forget(s, 'mcgraysecretroom', gzz_mcgraysecretroom_chestofdrawers=f'gzz_{HERE}_chestofdrawers_lvl2',
    gzz_mcgraysecretroom_statueonhorse_lvl1=f'gzz_{HERE}_statueonhorse',
    grm_mcgraysecretroom_mcgraystudy=f'grm_{HERE}_mcgraystudy_lvl2')
s.save()

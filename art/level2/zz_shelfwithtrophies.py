"""The shelf of trophies: a pike that is sewn up, and what the captain put down below it."""
import cabin
import items
import things
from places import *

s = cabin.near(4)
PIKE = 478, 176
SIZE = 1.34


@contextlib.contextmanager
def flat():
    """The wall leaves us to the right, towards the fire; places count as if we stood before it."""
    with s.turned(380, 0, 13), s.g(at=(-380, 0)): yield


def shelf():
    s.p('M300 76H640Q716 176 640 272H300Q224 176 300 76Z', s.slant(s.t('wood', .74), s.t('wood', .36)),
        s.t('wood', .02), 3)
    s.p('M310 90H630Q694 176 630 258H310Q246 176 310 90Z', 'none', s.t('wood', .2), 2.4, .8)
    for x in (90, 660):
        s.p(f'M{x} 424H{x+34}V500Q{x+10} 486 {x} 440Z', s.across(s.t('wood', .6), s.t('wood', .3)), s.t('wood', .02),
            2.4)
    s.board((10, 404), (750, 404), 42, s.m['wood'], .6, True, 4)
    s.p(rect(6, 424, 754, 450), s.down((s.m['dark'], .6), (s.m['dark'], 0)))
    s.lay(cabin.pike, *PIKE, SIZE, -3, high=1)
    with s.quiet(.3, .6):
        for thing, x, y, size, turn in ((things.horn, 452, 346, 1.05, -8), (things.snail, 566, 352, .82, 0),
                (things.shell, 664, 350, .8, 8)):
            s.shadow(x, 384, 56, 9, .5)
            s.lay(thing, x, y, size, turn, high=0)


def belly(left=1.0):
    with flat(): s.lay(cabin.sewn, *PIKE, SIZE, -3, high=0, left=left)


with s.g('zz_shelfwithtrophies'):
    cabin.planks(s, 13)
    with s.g('spr_shelfwithtrophies_shelf'), flat(): shelf()
    s.ray((-60, -40), (330, 470), 130, 330, '#c8f0dc', .4)
    s.p(rect(0, 0, 760, 520), s.grad('radial', 'cx="66%" cy="40%" r="74%"', ((.36, s.m['dark'], 0), (1, s.m['dark'],
        .84))))
    cabin.fire_bowl(s, 738, 96, .5)
with s.g('spr_shelfwithtrophies_ship12'), flat():
    s.shadow(118, 384, 60, 9, .6)
    s.lay(items.ship, 118, 342, 1.28, high=0)
with s.g('spr_shelfwithtrophies_compassarow'), flat():
    s.shadow(288, 384, 50, 8, .6)
    s.lay(items.needle, 288, 344, 1.0, 52, high=.4)
with s.g('anm_shelfwithtrophies_hhamulet'):
    with s.still(): belly()
    with s.still():
        belly()
        s.glow(PIKE[0], PIKE[1] + 8, 90, 44, '#ffd45c', .9)
    with s.still(): belly()
with s.g('anm_shelfwithtrophies_use_needlehook1'):
    for left, x in ((.8 - .075 * i, 66 - 12 * i) for i in range(9)):
        with s.still():
            belly(left)
            with flat(): s.lay(items.hook, PIKE[0] + x, PIKE[1] - 30, .95, 100, high=.5)
    with s.still(), flat(): s.lay(items.amulet, PIKE[0] + 2, PIKE[1] + 8, .95, 10, high=.3, part=2)
with s.g('spr_shelfwithtrophies_halfofamulet2'), flat(): s.lay(items.amulet, PIKE[0] + 2, PIKE[1] + 8, .95, 10, high=.3,
    part=2)
s.save()

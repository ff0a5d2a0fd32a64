"""The magister's bust from near, and the two strongboxes in its base."""
import corridor as own
import items
import things
from places import *

s = own.near(3)
LEFT, RIGHT, Y = 270, 490, 404  # the middles of the boxes


def base():
    own.stone_wall(s)
    s.shadow(380, 500, 330, 24, .6)
    s.p(rect(158, 318, 602, 500), s.across(s.t('stone', .66), s.t('stone', .84), s.t('stone', .7)),
        s.t('stone', .03), 3)
    s.p([(134, 297), (166, 272), (594, 272), (626, 297)], s.across(s.t('stone', .5), s.t('stone', .86)),
        s.t('stone', .03), 3)
    s.shadow(350, 288, 180, 11, .7)
    s.p(rect(134, 296, 626, 322), s.down(s.t('stone', .96), s.t('stone', .6)), s.t('stone', .03), 3)
    s.p(rect(134, 486, 626, 508), s.down(s.t('stone', .9), s.t('stone', .5)), s.t('stone', .03), 3)
    for x in (LEFT, RIGHT):
        with s.g(at=(x, Y)): own.strongbox(s)


def ivy():
    """It has begun with his shoulder, and will have him to the cap in ten years."""
    for pts in (((150, 500), (128, 420), (152, 350), (140, 290), (196, 262), (250, 250), (290, 214), (322, 196)),
            ((626, 490), (640, 410), (612, 340), (630, 286))):
        s.p(smooth(list(pts)), 'none', '#081a12', 8)
        s.p(smooth(list(pts)), 'none', '#3c5a34', 4.4)
        for i, (x, y) in enumerate(pts):
            for k, turn in enumerate((-150, -40, 60)):
                leaf(s, x + 8 * k - 8, y + 6 * k, 38 - 3 * k, turn + i * 37 % 60, .62, lit=.26 + .07 * (i % 3)
                    + .04 * k)


def closed(kind):
    with s.g(at=(LEFT if kind == 'necklace' else RIGHT, Y)): own.little_door(s, kind)


def opened(kind, wide=104):
    """The door swings towards us, with what opened it."""
    side = -1 if kind == 'necklace' else 1
    hinge = (LEFT if side < 0 else RIGHT) + side * 72
    with s.on('back'), s.turned(hinge, 0, side * wide), s.g(at=(-side * 72, Y)): own.used_door(s, kind)


def unlocked(name, kind, thing, x, y, size):
    with s.g(name):
        for lay in own.into(s, thing, x, y, size):
            with s.still():
                closed(kind)
                lay()
        for wide in in_steps(6, 104):
            with s.still(): opened(kind, wide)


with s.g('zz_bustext'):
    base()
    with s.g('spr_bustext_bust'), s.g(at=(380, 290), scale=1.5): own.magister(s)
    ivy()
    own.moonlight(s, 430, 210, False)
with s.g('spr_bustext_stepext'): s.lay(items.step, 64, 462, 1, -8)
with s.g('anm_bustext_amulet_hh'):
    own.answers(s, lambda: closed('necklace'), f'M{LEFT - 17} {Y + 20}h34v14l-17 16l-17 -16Z')
with s.g('anm_bustext_mustaches_hh'):
    own.answers(s, lambda: closed('face'), f'M{RIGHT - 30} {Y + 12}q30 -10 60 0q4 14 -30 8q-34 6 -30 -8Z')
unlocked('anm_bustext_amulet_use', 'necklace', items.necklace, LEFT, Y - 4, .98)
unlocked('anm_bustext_mustaches_use', 'face', items.clock_hands, RIGHT, Y + 14, .74)
with s.g('spr_bustext_figurineshards3ext'): s.lay(items.archivist_foot, LEFT - 4, Y + 8, 1.5, high=.5)
with s.g('spr_bustext_gears4ext'): s.lay(items.gear, RIGHT - 30, Y + 10, .62, high=.5, m='gold', teeth=12)
with s.g('spr_bustext_leverext'): s.lay(items.lever, RIGHT + 30, Y + 2, .74, high=.5)
with s.g('spr_bustext_collect2_item_16'): s.lay(things.jigsaw, 688, 470, .74, 12, high=.5)
s.save()

"""The elevator from near: a dial without a hand, and a panel that misses a badge and a lever."""
import dim
import linerdeck as deck
from linerdeck import BADGE, DIAL, LEVER
from places import *

s = Place(deck.COLOURS, (-60, -70, 830, 498), (380, 200), 900, seed=3, w=760, h=520)
MIDDLE = 380, 260


@contextlib.contextmanager
def here():
    """We come along the wall, from the rail."""
    with s.turned(MIDDLE[0], 0, 12), s.g(at=(0, MIDDLE[1])): yield


def comes(name, put, *looks):
    """What is used, as it comes to its place."""
    with s.g(name):
        for look in in_steps(*looks):
            with s.still(), here(): put(s, look)


def sand_bucket():
    """Against fire; somebody has lost something in it."""
    s.shadow(76, 498, 74, 14, .6)
    s.solid('M26 412H126L114 496Q76 508 38 496Z', '#b8352e')
    s.disc(76, 412, 50, '#c9a468', 13)
    s.wire('M27 414Q76 470 125 414', 4, 'iron')


with s.g('zz_elevator'):
    s.p(rect(0, 440, 760, 520), s.down(s.t('wood', .2), s.t('wood', .34)))
    for i in range(9): s.p([(200 + i * 70, 440), (90 + i * 100, 530)], 'none', s.t('wood', .1), 3)
    with s.turned(MIDDLE[0], 0, 12): deck.wet_wall(s, -520, 640, 498, 9)
    deck.puddle(s, 560, 508, 140)
    with here():
        s.shadow(-30, 236, 190, 16, .6)
        deck.elevator(s)
        deck.gate(s)
    dim.pool(s, 300, 190, 360, .9, .8)
    dim.gas_lamp(s, 92, 150)
    sand_bucket()
with s.g('spr_elevator_clockbutton'): s.lay(deck.items.clock_button, 80, 386, .84, 24, high=0)
with s.g('anm_elevator_text_add'):
    for shut in (1, *in_steps(.99, 0, steps=12)):  # the cabin comes, and the lattice slides
        with s.still(), here(): deck.gate(s, shut)
with here():
    deck.glows(s, 'anm_elevator_arrow_hh', *DIAL, 74)
    deck.glows(s, 'anm_elevator_elevator_badge_hh', *BADGE, 70, 84)
    deck.glows(s, 'anm_elevator_lever_hh', *LEVER, 64, 92)
comes('anm_elevator_arrow_use', deck.hand_set, 20, -90)
comes('anm_elevator_elevator_badge_use', deck.badge_set, 1.3, 1)
comes('anm_elevator_lever_use', deck.lever_set, -30, 0)
s.save()

"""Five rings around a sun, on the wall of the castle tower. Each carries a planet of its own colour."""
import items
import levelext.rm_mtcastletowerext as room
import mtcastletower as own
import past
from archives import save_beside
from places import *

s = room.s = Place(past.YOUNG, (330, 92, 1036, 440), (683, 270), 900, seed=5)
X, Y = 683, 334  # the middle of all rings
# From the inside. The words that help name these colours.
PLANETS = '#4a90f0', '#4cc46a', '#ffe04a', '#e8402e', '#ff9a3c'


def scenery():
    room.hall()
    past.dusk(s, 560, 330, .88, .1, past.NIGHT)
    s.glow(X, Y, 460, 380, s.m['lamp'][4], .3)


def way_back():
    """The telescope stands where it stands in the tower: nobody has left the room."""
    with s.spot(304, 486): s.grounded(120, 50, 80)
    with s.g(at=(300, 388), scale=.42):
        own.telescope(s)
        for part in (own.star_map, own.lens, own.wheel): part(s)


def plate():
    """A mark on its rim for each of the twelve places."""
    s.shadow(X, 700, 220, 26)
    for k in (-1, 1):
        s.p([(X + k * 120, 560), (X + k * 150, 560), (X + k * 212, 704), (X + k * 168, 704)], own.gilt(s),
            s.t('gold', .02), 3)
    s.oval(X + 6, Y + 10, 284, None, s.m['dark'], op=.5)
    s.oval(X, Y, 281, None, own.gilt(s), s.t('gold', .02), 3.4)
    s.oval(X, Y, 262, None, s.round(s.t('sky', .4), s.t('sky', .02)), s.t('gold', .02), 3)
    for i in range(12):
        with s.g(at=(X, Y), turn=i * 30): s.p([(266, 0), (277, 0)], 'none', s.t('gold', .02), 5)
    sun()


def sun(turn=0):
    with s.g(at=(X, Y), turn=turn):
        for i in range(12):
            with s.g(turn=i * 30): s.p([(-8, -38), (0, -55), (8, -38)], s.t('lamp', .74), s.t('gold', .02), 2)
        s.oval(0, 0, 38, None, s.round(s.t('lamp', .98), s.t('lamp', .6)), s.t('gold', .02), 2.6)


def gears(turn):
    """They lie on the sun and run while a ring is turned."""
    with s.g(at=(X, Y), turn=turn): items.gear(s, 'brass', 44, 10)


def hollow(part):
    """The sun slides apart; what it hid lies within."""
    s.oval(X, Y, 57, None, s.round(s.t('cloth', .3), s.t('cloth', .05)), s.t('gold', .6), 4)
    with s.inside(f'M{X - 55} {Y}a55 55 0 1 0 110 0a55 55 0 1 0 -110 0'):
        for k in (-1, 1):
            x = X + k * 56 * part
            s.p(f'M{x} {Y - 54}A54 54 0 0 {int(k > 0)} {x} {Y + 54}Z', s.t('lamp', .7), s.t('gold', .02), 2.6)


def arrow():
    s.p(f'M946 {Y}L984 {Y - 34}V{Y - 14}H1010V{Y + 14}H984V{Y + 34}Z', s.slant('#ffffff', s.t('lamp', .8)),
        s.t('gold', .02), 3.4)


def rings():
    """Each in its own place on the sheet, the planet on the right, and with a breath of its colour."""
    sheet = Sheet(2400, 560)
    for i, colour in enumerate(PLANETS):
        x, r = 150 + sum(2 * (80 + 40 * k) + 60 for k in range(i)) + 40 * i, 80 + 40 * i
        with sheet.g(f'ring_{i + 1}'), sheet.g(at=(x, 280)):
            for tint, w in (('#1a110c', 39), (mix(colour, '#3a3226', .62), 35), (mix(colour, '#241f1a', .82), 29)):
                sheet.oval(0, 0, r, None, 'none', tint, w)
            sheet.oval(r, 0, 17, None, sheet.round(mix(colour, '#ffffff', .45), colour, mix(colour, '#000000', .3)),
                '#120a08', 3)
            sheet.oval(r - 5, -6, 4.6, 3.2, '#ffffff', op=.8)
    return sheet


def place():
    with s.g('mg_planetsext'):
        scenery()
        with s.g('grm_planetsext_mtcastletowerext'): way_back()
    with s.g('grd_planetsext_back'): plate()
    with s.g('anm_planetsext_gears'):
        for i in range(4):
            with s.still(): gears(i * 9)
    with s.g('spr_planetsext_mark'): arrow()
    with s.g('anm_planetsext_gears_win'):
        for part in (0, .35, .7, 1):
            with s.still(): hollow(part)
    with s.g('spr_planetsext_vialwithacidext'): s.lay(items.acid, X, Y, .95, high=0)
    s.save()
    save_beside(rings(), 'layers/rings.svg')


if __name__ == '__main__': place()

"""The bed from near. It is dark below it, and the lamp has no light of its own."""
import darkannaroom as own
import dim
import items
from places import *

s = Place(CHAPTER['three'], (-70, -190, 830, 460), (330, 24), 900, seed=3, w=760, h=520)
TURN, DEEP = -9, 250
TOP = -36  # of the mattress


def here(): return s.g(at=(380, 260))


@contextlib.contextmanager
def bed_here(deep=0):
    """Its foot comes towards us. 0 0 is the middle of its long side."""
    with s.turned(380, 0, TURN), s.turned(0, -deep, 0), s.g(at=(0, 260)): yield


def block(*corners):
    """Of something on the bed: across, down, and how deep."""
    with s.turned(380, 0, TURN): return [s.point(x, 260 + y, -deep) for x, y, deep in corners]


def cabin():
    s.p(rect(0, 0, 760, 520), s.t('wood', .1))
    with s.turned(380, 0, TURN):
        with s.laid(460):
            s.p(rect(-700, -DEEP, 700, 200), s.t('wood', .1))
            for k in range(-7, 6): s.p(rect(-700, k * 38, 700, k * 38 + 35), s.t('wood', .34 + .05 * (k * 5 % 3)))
        with s.turned(0, -DEEP - 16, 0): paper(s, -700, 700, low=170, lit=.5)
    carpet_edge()


def carpet_edge():
    with s.turned(380, 0, TURN), s.laid(461):
        s.p(rect(-130, 16, 460, 190), s.t('cloth', .36), s.t('cloth', .04), 3)
        s.p(rect(-116, 28, 446, 190), 'none', s.t('gold', .6), 4)
        for x in range(-80, 430, 60): s.p([(x, 66), (x + 24, 46), (x + 48, 66), (x + 24, 86)], 'none', s.t('gold', .5),
            3)


def bed():
    """Made, as if she came back tonight. One could hide a lot below it."""
    wood, dark = '#74442c', '#3e2218'
    s.p(block((-240, 200, 0), (330, 200, 0), (330, 200, DEEP), (-240, 200, DEEP)), s.m['dark'], op=.8)
    s.p(block((-222, 20, 4), (322, 20, 4), (322, 196, 4), (-222, 196, 4)), s.down('#06030a', (s.m['dark'], .7)))
    s.p(block((-204, -128, 0), (-204, -150, DEEP / 2), (-204, -128, DEEP), (-204, 20, DEEP), (-204, 20, 0)),
        s.across(wood, dark), INK, 2.6)
    s.p(block((-203, -104, 26), (-203, -122, DEEP / 2), (-203, -104, DEEP - 26), (-203, -50, DEEP - 26),
        (-203, -50, 26)), 'none', '#b07a4c', 3)
    with bed_here(DEEP): post(-221, -164)
    s.p(block((-200, TOP, 0), (310, TOP, 0), (310, TOP, DEEP), (-200, TOP, DEEP)), s.across('#fbf4e8', '#cfc0bc'), INK,
        2.2)
    pillow()
    top = block((-84, TOP - 8, 0), (312, TOP - 8, 0), (312, TOP - 8, DEEP), (-84, TOP - 8, DEEP))
    s.p(top, s.slant(s.t(own.VIOLET, .6), s.t(own.VIOLET, .78)), s.t(own.VIOLET, .02), 3)
    with s.inside(top): on_cover()
    with bed_here(DEEP): post(327, -76)
    s.p(block((318, TOP - 26, 0), (318, TOP - 40, DEEP / 2), (318, TOP - 26, DEEP), (318, 40, DEEP), (318, 40, 0)),
        s.across(dark, wood), INK, 2.4)
    with bed_here():
        s.solid('M-200 -34H310V34H-200Z', '#d8c8c0', 2.2)
        s.p(f'M-84 {TOP - 9}H312V80Q270 66 230 84Q190 70 150 86Q110 70 70 86Q30 70 -10 86Q-50 72 -84 84Z',
            s.slant(s.t(own.VIOLET, .74), s.t(own.VIOLET, .56), s.t(own.VIOLET, .36)), s.t(own.VIOLET, .02), 3)
        s.p('M-84 62Q-50 50 -10 64Q30 48 70 64Q110 48 150 64Q190 48 230 62Q270 44 312 58', 'none', s.t('gold', .7), 5)
        for x in range(-40, 300, 62): s.p(f'M{x} -30Q{x + 8} 20 {x} 66', 'none', s.t(own.VIOLET, .14), 3, .7)
        post(-221, -164)
        post(327, -76)


def post(x, top):
    s.solid(f'M{x - 24} 200V{top + 34}Q{x - 24} {top} {x} {top}Q{x + 24} {top} {x + 24} {top + 34}V200Z', '#74442c',
        2.4)
    s.disc(x, top - 8, 15, 'brass')


def pillow():
    """With the hollow of a head."""
    with bed_here(DEEP / 2):
        s.solid('M-192 -30Q-206 -62 -186 -86Q-140 -98 -104 -84Q-88 -60 -100 -30Q-146 -18 -192 -30Z', '#fbf4e8', 2.2)
        s.p('M-172 -62Q-146 -42 -118 -62', 'none', '#b8a4ac', 3.4, .8)


def on_cover():
    """The moon looks in at the porthole."""
    with s.turned(380, 0, TURN), s.laid(260 + TOP - 8):
        for x in (-30, 70, 170, 270): s.p([(x, 0), (x + 26, -DEEP)], 'none', s.t(own.VIOLET, .3), 3, .7)
        s.p([(-70, 0), (-70, -DEEP)], 'none', s.t('gold', .75), 6)
        s.oval(110, -112, 92, 84, '#dfe6ff', op=.5)
        s.oval(116, -112, 70, 64, '#ffffff', op=.22)


def suitcase(opened=False):
    with bed_here(-30): own.suitcase(s, opened)


with s.g('zz_bed'):
    cabin()
    dim.pool(s, 430, 200, 270, .8, .82, .1)
with s.g('spr_bed_bed'):
    bed()
    s.p([(560, -10), (640, -10), (560, 200), (420, 176)], s.down(('#dfe6ff', .3), ('#dfe6ff', .06)))
    with here(): own.sconce(s)
    suitcase()
    dim.drape(s, 716, 70, 'cloth')
with here(): own.glows(s, 'anm_bed_lamp_hh', *own.SCONCE, 70)
with s.g('anm_bed_lamp_1'):
    with here(): own.sconce(s, True)
    suitcase()
with s.g('anm_bed_lamp'):
    for start in (0, .45):
        with s.still(start): suitcase()
    with s.still(.5):
        with here(): own.sconce(s, True)
        suitcase()
with s.g('spr_bed_trident'), here(): s.lay(items.trident, -80, 152, 1.3, 78)
with s.g('spr_bed_paper'), here(): own.flat_letter(s, -290, 190, .9, -12)
with here(): own.glows(s, 'anm_bed_suitcase_hh', *own.CASE, 120, 80)
with s.g('anm_bed_suitcase'):
    for start in (0, .55):
        with s.still(start): suitcase()
    with s.still(.6): suitcase(True)
s.moves('anm_bed_lamp', items.flashlight, (0, own.SCONCE[0] + 100, own.SCONCE[1] + 80, -50), (.42, *own.SCONCE, -90), at=(380,
    260), size=.7, end=.52)
s.moves('anm_bed_suitcase', items.suitcase_key, (0, own.CASE[0] + 80, own.CASE[1] + 50, -30), (.3, own.CASE[0] + 34, own.CASE[1]
    - 30, -90), (.5, own.CASE[0] + 34, own.CASE[1] - 30, -40), at=(380, 260), size=.8, end=.6)
with s.g('spr_bed_paper_big'), s.g(at=(380, 260)): own.large_letter(s)
s.save()

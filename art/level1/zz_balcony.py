"""On the balcony: a sentry, a beam that bars the way, and a shutter behind which there is light."""
import cast
import items
from grounds import *

s = Sheet(760, 520, 6)
FOOT = 640, 412  # of the shuttered door
BEAM = 380
HOT = '#ff5a40'


def scenery():
    night(s, 760, 430, (70, 70, 26), 60)
    woods(s, -10, 440, 430, 170, mix(SKY[2], SKY[3], .45), 9)
    woods(s, -10, 440, 430, 90, SKY[1], 4)
    # Below, the oak with its house.
    s.p('M272 430L282 350H304L316 430Z', BARK[2])
    foliage(s, 292, 320, 74, 44, 3, lit=.42)
    with s.g(at=(292, 362), scale=.17): tree_house(s)
    s.p([(430, 0), (770, 0), (770, 430), (430, 430)], s.across(tone(WALL, .78), tone(WALL, .56)), INK, 2)
    for i in range(1, 16): s.p([(430, i * 28), (770, i * 28)], 'none', WALL[1], 1.6, .4)
    for i in range(7):
        s.p([(430, 6 + i * 60), (462, 6 + i * 60), (462, 38 + i * 60), (430, 38 + i * 60)], STONE[4], STONE[1], 1.6)
    s.p([(300, 0), (770, 0), (770, 30), (300, 30)], s.down(STONE[5], STONE[3]), INK, 2.4)
    s.p('M0 412H760V520H0Z', s.down(STONE[4], STONE[2]), INK, 2)
    for x in range(-200, 960, 120): s.p([(380 + (x - 380) * .7, 412), (x, 520)], 'none', STONE[1], 2, .5)
    s.p([(0, 452), (760, 452)], 'none', STONE[1], 2, .5)
    emitter(BEAM, 34, 1)
    emitter(BEAM, 428, -1)


def emitter(x, y, way):
    with s.g(at=(x, y), scale=(1, way)):
        s.solid('M-30 -4H30L20 26H-20Z', 'iron')
        s.disc(0, 28, 11, HOT)


def ray(a, b):
    for w, c, op in ((26, HOT, .25), (12, HOT, .7), (4, '#fff0e0', 1)): s.p([a, b], 'none', c, w, op)


def sentry(x, op=1, k=.205):
    with s.g(at=(x, 150), scale=k, op=op): cast.stand(s, 'knight')


def turned():
    """The mirror stands in the beam and throws it against the shutter."""
    ray((BEAM, 62), (BEAM, 236))
    ray((BEAM, 244), (634, 292))
    s.glow(636, 292, 40, 40, HOT, .9)
    s.lay(items.mirror, BEAM, 258, 1.1, 44, high=0)


def door(state='closed', burnt=False):
    with s.g(at=FOOT, scale=1.2): shutters(s, 150, 210, state)
    if burnt:
        s.glow(640, 292, 100, 100, LAMP[3], .9)
        s.oval(640, 292, 34, 30, '#fff4cf', HOT, 7)


with s.g('zz_balcony'): scenery()
with s.g('spr_balcony_shutter'): door()
with s.g('anm_balcony_use_mirror2'):
    with s.still(): door(burnt=True)
    with s.still(.5): door('open')
with s.g('spr_balcony_mouldingpiece23'): s.lay(items.moulding, 650, 330, 1.3, 6, part=2)
with s.g('anm_balcony_static'): sentry(150)
with s.g('anm_balcony_goes'):
    for x, op in ((150, 1), (110, 1), (40, .9), (-40, .6), (-120, .2)):
        with s.still(): sentry(x, op)
with s.g('spr_balcony_balustrade'): balustrade(s, -10, 770, 512, 84, gap=46)
with s.g('anm_balcony_lazer'): ray((BEAM, 62), (BEAM, 400))
with s.g('anm_balcony_lazer_hh'):
    for w in (1, 0, 1):
        with s.still():
            ray((BEAM, 62), (BEAM, 400))
            if w: s.glow(BEAM, 230, 60, 200, HOT, .9)
with s.g('anm_balcony_lazer_static2'): turned()
with s.g('anm_balcony_use_mirror'):
    with s.still():
        ray((BEAM, 62), (BEAM, 400))
        s.lay(items.mirror, 300, 300, 1.1, 0, high=0)
    with s.still(): turned()
s.save()

"""The ancient door from near: it wants a palm and an eye, and hides something behind four bolts."""
import items
import tower
from places import *

s = Place(CHAPTER['one'], (-80, -60, 840, 462), (380, 230), 900, seed=5, w=760, h=520)


def door(): return tower.on_wall(s, 15, 232, .93)


def crystal(): s.lay(items.crystal, 424, 374, .84, 62, high=0, part=2)


def helmet(): s.lay(items.helmet, 346, 366, .74, high=0)


def hidden():
    """Behind the plate."""
    helmet()
    crystal()


def prints():
    """With a light that comes and goes, for who has nothing to lay in."""
    for glow in (0, .8, 0):
        with s.still(): yield glow


def halo(at, glow):
    if glow: s.glow(*at, 80, 80, tower.GLOW, glow)


with s.g('zz_ancientdoor'):
    tower.wall_and_floor(s, 15)
    with door():
        tower.gate(s)
        s.p(rect(-276, tower.SILL, 276, tower.SILL + 18), s.down(s.t('stone', .8), s.t('stone', .46)),
            s.t('stone', .02), 3)
    s.ray((-40, -160), (330, 440), 120, 380, op=.3)
    with door():
        for at in (tower.PALM, tower.EYE): s.glow(*at, 130, 120, tower.GLOW, .22)
    lit_from(s, 300, 220, s.m['light'])
    tower.fire_from(s, 780, 440, .55)
with s.g('anm_ancientdoor_door_hh'):
    for bright in (False, True, False):
        with s.still(), door(): tower.signs(s, bright)
with s.g('anm_ancientdoor_palm_hh'):
    for glow in prints():
        with door():
            tower.hand_print(s)
            halo(tower.PALM, glow)
with s.g('anm_ancientdoor_eye_hh'):
    for glow in prints():
        with door():
            tower.socket(s)
            halo(tower.EYE, glow)
with s.g('anm_ancientdoor_palm_use'):
    with s.still(), door(): tower.hand_print(s)
    with s.still(), door(): tower.palm(s)
with s.g('anm_ancientdoor_palm_use_moves'):
    for start, x, y in ((0, 90, 80), (.45, 1, 1)):
        with s.still(start, (x, y)), door(): tower.palm(s, x, y)
    with s.still(.55): pass
with s.g('anm_ancientdoor_eye_use'):
    with s.still(), door(): tower.socket(s)
    for shut in (0, 1, 0):
        with s.still(), door(): tower.socket(s, .72, shut)
with s.g('anm_ancientdoor_eye_use_moves'):
    for start, away in ((0, 70), (.25, 0)):
        with s.still(start, (away, away)), door():
            s.lay(items.glass_eye, tower.EYE[0] + away, tower.EYE[1] + away, .8)
    with s.still(.26): pass
# A film that does not play is not seen, so what is pressed has a picture of its own.
with s.g('obj_ancientdoor_use_ringwrench'), door(): tower.plate(s)
with s.g('vid_ancientdoor_bolts_hh'):
    for glow in prints():
        with door():
            tower.plate(s)
            halo(tower.NICHE, glow * .6)
with s.g('vid_ancientdoor_ringwrench'):
    for start, bolts in ((0, 4), (.2, 2), (.4, 1)):
        with s.still(start), door(): tower.plate(s, bolts)
    for start, down in ((.56, 36), (.64, 76), (.72, None)):
        with s.still(start):
            hidden()
            if down:
                with door(): tower.plate(s, 0, down)
with s.g('vid_ancientdoor_ringwrench_moves'):  # from bolt to bolt
    for i, (x, y, turn) in enumerate(((64, -23, -50), (64, 23, 20), (-64, -23, 200))):
        for k in range(6):
            u, v = tower.polar(54, turn + 11 * k)
            with s.still(.2 * i + .032 * k), door():
                s.lay(items.ring_wrench, tower.NICHE[0] + x + u, tower.NICHE[1] + y + v, 1.4, turn + 11 * k + 180, high=0)
    with s.still(.58): pass
with s.g('spr_ancientdoor_crystal23'): crystal()
with s.g('spr_ancientdoor_helmet'): helmet()
with s.g('spr_ancientdoor_ordersignet'): s.lay(items.signet, 660, 440, 1, 16)
s.save()

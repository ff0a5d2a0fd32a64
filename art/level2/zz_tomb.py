"""The tomb's door from near. A robot stands guard before it."""
import items
from cemetery import *
from level1 import items as earlier

s = Sheet(760, 520, 6)
HERE = (330, 256), 1


def here(): return s.g(at=HERE[0], scale=HERE[1])


def guard(awake):
    with s.g(at=ROBOT, scale=1.24):
        if awake: robot_light(s)
        robot(s, awake)


def sparks(size):
    """From the stun device into the robot."""
    for turn in range(0, 360, 45):
        (a, b), (c, d), (e, f) = (things.polar(size * k, turn + v) for k, v in ((22, 0), (44, 14), (70, -6)))
        s.p(f'M{ROBOT[0] + a:.0f} {ROBOT[1] + b:.0f}L{ROBOT[0] + c:.0f} {ROBOT[1] + d:.0f}L{ROBOT[0] + e:.0f} '
            f'{ROBOT[1] + f:.0f}', 'none', '#9fe8ff', 7)
        s.p(f'M{ROBOT[0] + a:.0f} {ROBOT[1] + b:.0f}L{ROBOT[0] + c:.0f} {ROBOT[1] + d:.0f}L{ROBOT[0] + e:.0f} '
            f'{ROBOT[1] + f:.0f}', 'none', '#ffffff', 3)


with s.g('zz_tomb'):
    with s.g('spr_tomb_gate'):
        fog(s, 760, 440)
        woods(s, -10, 780, 440, 300, mix(SKY[2], SKY[3], .6), 5)
        s.glow(640, 440, 300, 60, SKY[5], .5)
        ground(s, 760, 440, 520, 70)
        with here(): vault(s)
        s.p('M0 0H760V520H0Z', s.across((DARK, .74), (.34, DARK, .3), (.7, DARK, 0), (1, DARK, .3)))
        s.p('M0 0H760V190H0Z', s.down((DARK, .62), (DARK, 0)))
        for x, y, rx, op in ((120, 430, 240, .34), (560, 486, 300, .26), (320, 512, 300, .2)):
            s.glow(x, y, rx, 30, SKY[5], op)
        near_bough(s, -16, 10, 1, 1.1)
        with here():  # what changes stands in no shade
            tomb_door(s)
            guard(False)
with s.g('anm_tomb_ankh_hh'):
    for glow in (0, .7, 0):
        with s.still(), here():
            s.oval(*LOOP, 80, 50, DARK, op=.01)
            if glow: s.glow(*LOOP, 110, 70, LAMP[4], glow)
with s.g('anm_tomb_ankh_use'):
    for x, y, size in ((60, 70, 1.2), (20, 20, 1.12), (0, 0, 1.06)):
        with s.still(None, (HERE[0][0] + LOOP[0] + x, HERE[0][1] + LOOP[1] + y)), here(): s.lay(items.eternal_life, LOOP[0] + x, LOOP[1] + y, size, high=0)
with s.g('anm_tomb_key_hh'):
    for glow in (0, .7, 0):
        with s.still(), here():
            s.lay(items.eternal_life, *LOOP, 1.06, high=0)
            if glow: s.glow(*KEYHOLE, 80, 80, LAMP[4], glow)
with s.g('anm_tomb_key_use'):
    for start, key in ((0, 0), (.26, 90)):
        with s.still(start), here(): tomb_door(s, True, key)
    for i, opened in enumerate(in_steps(.06, 1)):
        with s.still(.48 + i * .06), here(): tomb_door(s, True, None, opened)
with s.g('anm_tomb_shocker_hh'):
    for _ in range(2):
        with s.still(), here(): guard(True)
with s.g('anm_tomb_shocker_use'):
    for awake, size in ((True, 0), (True, 1), (True, 1.3), (False, .6)):
        with s.still(), here():
            guard(awake)
            if size: sparks(size)
s.moves('anm_tomb_shocker_use', earlier.stun_device, (0, ROBOT[0] + 120, ROBOT[1] - 10, -70), (.22, ROBOT[0] + 54,
    ROBOT[1] + 10, -70), at=HERE[0], size=1.1)
with s.g('spr_tomb_brokenstunningdevice'): s.lay(items.stunner, 646, 452, 1.1, 64)
with s.g('spr_tomb_angelfigurine'): s.lay(items.angel, 470, 448, 1.1, high=.6)
with s.g('spr_tomb_paletteknife'): s.lay(items.palette_knife, 124, 470, 1.1, -16)
s.save()

"""The stone cup from near, frozen over, and the door behind it: a picture in its frame becomes a lock of signs."""
import items
import rm_undergroundlakeext as room
import shade
import undergroundlake as lake
from kit import *

s = room.s = lake.sheet(room.COLOURS, 760, 520, water='wall')
CUP, DOOR, WIDER = (132, 322), (500, 258), (1.1, 1.1)
COLUMNS = 350, 450, 550, 650
# The numbers of the signs from the lowest row up: each column has them in an order of its own.
ROWS = (2, 4, 3, 1), (1, 3, 4, 2), (3, 1, 2, 4), (4, 2, 1, 3)
MOUTH = CUP[0], CUP[1] - 76


def in_cup(draw):
    with s.g(at=CUP): draw()


def at_door(draw, *look, turned=1):
    """`turned`: how wide the door still is; its hinges are on the right."""
    with s.g(at=(DOOR[0] + 196 * (1 - turned), DOOR[1]), scale=(WIDER[0] * turned, WIDER[1])): draw(*look)


def water(phase=0, melted=1):
    """The crystal lies at its bottom and keeps it warm."""
    x, y, wide, high = room.MOUTH
    s.oval(x, y, wide * melted, high * melted, s.down('#2c8c9c', '#7ce0dc'), '#123c44', 3)
    s.glow(x - 40, y + 6, 44, 20, '#ff7a3c', .9)
    for i in range(3):
        r = (16 + i * 24 + phase * 8) * melted
        s.oval(x, y, r, r * .34, 'none', '#e8fffa', 2.4, .7)


def lock(solved=False):
    """Four columns of signs, under each a button, and above them the cup that bears the right ones. While it is played,
    its signs are pictures of their own."""
    s.p(lake.rect(300, 62, 700, 466), s.slant(room.t('gold', .74), room.t('gold', .46), room.t('gold', .3)),
        room.edge('gold'), 4)
    s.p(lake.rect(313, 76, 687, 156), s.down('#5a6a64', '#31403c'), room.edge('gold'), 3)
    for side in (-1, 1):
        for i in range(3):
            x = 500 + side * (84 + i * 40)
            s.p(f'M{x - 16} 116q8 -12 16 0t16 0', 'none', room.t('gold', .8), 4)
    with s.g(at=(500, 118), scale=.26): room.cup()
    for x in COLUMNS: s.p(lake.rect(x - 37, 170, x + 37, 424), s.down('#e8dcb4', '#b8a478'), room.edge('gold'), 3)
    if solved: signs_found()


def signs_found():
    """In each column the frame is where it should be."""
    for i, x in enumerate(COLUMNS, 1):
        s.oval(x, 444, 24, 12, s.down('#c8ffb0', '#3c9a4c'), '#0c3a18', 3)
        for row, numbers in enumerate(ROWS, 1):
            y = 452 - row * 62
            sign(numbers[i - 1], x, y, .8)
            if numbers[i - 1] == i: s.p(lake.rect(x - 33, y - 30, x + 33, y + 30), 'none', '#3cc45c', 6)


def opening(wide):
    """The lock swings out with its door. The dark behind hides the lock as it was, which stays until all is over."""
    at_door(lambda: s.p(lake.rect(-184, -181, 184, 206), s.down('#080c0a', room.t('wall', .3)), room.edge('stone'), 4))
    at_door(room.door, turned=wide)
    with s.g(at=((DOOR[0] + 196) * (1 - wide), 0), scale=(wide, 1)): lock(True)


def sign(number, x, y, size):
    with s.g(at=(x - 10 * size, y - 25 * size), scale=size):
        s.p(SIGNS[room.LOCK[number - 1]], 'none', '#3a2418', 5)


def picture(size=1.5, y=258): s.lay(items.wall_picture, 500, y, size, high=.5)


def let_in():
    """The stone frame stands out of the rock, on a ledge. Its shadow falls to the right."""
    s.shadow(752, 290, 90, 290, .9, s.m['dark'])
    s.p([(268, 30), (238, 50), (238, 478), (268, 494)], s.across(room.t('stone', .96), room.t('stone', .76)),
        room.edge('stone'), 4)
    for y in (214, 357): s.p([(240, y - 3), (266, y + 2)], 'none', room.edge('stone'), 4)
    front = [(196, 504), (460, 508), (790, 504), (790, 540), (206, 540)]
    lake.rock(s, front, 60, .4, .3, .3, 5)
    s.p(front, 'none', room.edge('stone'), 4)
    s.p([(226, 478), (790, 478), (790, 505), (460, 510), (194, 505)], s.across(room.t('stone', .96), room.t('stone', .7),
        room.t('stone', .4)), room.edge('stone'), 4)
    lake.moss_patch(s, 216, 504, 80, 3)


with s.g('zz_stonecupext'):
    lake.rock(s, lake.rect(-10, -10, 770, 530), 74, .5, .4, .14, 6)
    s.glow(60, 90, 260, 240, s.m['light'], .35)
    lake.shore(s, [(-10, 420), (160, 414), (330, 440), (560, 470), (770, 462)], 540, 64, .5)
    with s.g(at=(236, 424)): lake.fall(s, 84, 470)
    shade.pool(s, 330, 240, 76, .8)
    let_in()
    at_door(room.niche)
    with s.g('spr_stonecupext_basin'): in_cup(room.cup)
room.answers('anm_stonecupext_hh_lavastone', lambda: in_cup(room.ice), lambda: s.glow(*MOUTH, 100, 40, '#ffffff', .8))
with s.g('vid_stonecupext_lavastone'):
    for up, size in in_steps((70, 1), (14, .9)):
        with s.still(None, (0, -up)): s.lay(items.lava_crystal, MOUTH[0], MOUTH[1] - up, size)
    for melted in (.6, 1):
        with s.still(): in_cup(lambda: water(0, melted))
with s.g('vid_stonecupext_water_cycle'):
    for phase in range(3):
        with s.still(): in_cup(lambda: water(phase))
with s.g('spr_stonecupext_waterstoneext'): s.lay(items.water_stone, MOUTH[0] + 12, MOUTH[1] - 16, .8, high=.4)
with s.g('spr_stonecupext_snakeamuletext'): s.lay(items.snake_amulet, 480, 270, 1.7)
room.answers('anm_stonecupext_hh_door', lambda: at_door(room.door),
    lambda: s.p(lake.rect(357, 128, 643, 421), 'none', '#fff0b0', 10))
with s.g('anm_stonecupext_use_device'):
    for size, y in in_steps((1.2, 200), (2.2, 262)):
        with s.still(): picture(size, y)
    with s.still(): lock()
with s.g('anm_stonecupext_device_static'): lock()
with s.g('anm_stonecupext_use_device_removed'):
    with s.still(): lock(True)
    with s.still():
        lock(True)
        s.p(lake.rect(300, 62, 700, 466), 'none', '#8cf0a0', 8)
    with s.still(): lock(True)
with s.g('anm_stonecupext_dooropen'):
    for wide in in_steps(1, .2):
        with s.still(): opening(wide)
for i, x in enumerate(COLUMNS, 1):
    for row, numbers in enumerate(ROWS, 1):
        with s.g(f'spr_stonecupext_sign_{row}_{numbers[i - 1]}'): sign(numbers[i - 1], x, 452 - row * 62, .8)
    with s.g(f'spr_stonecupext_simbols_red_{i}'):
        s.p(lake.rect(x - 33, 236, x + 33, 296), 'none', '#5a0c08', 9)
        s.p(lake.rect(x - 33, 236, x + 33, 296), 'none', '#f0402c', 5)
    with s.g(f'anm_stonecupext_button{i}'):
        for down in (0, 3, 0):
            with s.still(): s.oval(x, 444 + down, 24, 12, s.down('#ff8a6c', '#a82418'), '#3a0c08', 3)
s.save()

"""The mansion of chapter 1 as chapter 2 finds it: the same house, later in the same night. Whoever imports this draws
the grounds in these colours."""
import importlib

import items
from kit import *
from level1 import items as earlier


def borrow(name, s=None):
    """A module of chapter 1. What was used there is drawn by it with the items of that chapter."""
    sys.modules['items'] = earlier
    module = importlib.import_module(name)
    sys.modules['items'] = items
    if s: module.s = s
    return module


grounds = borrow('grounds')
for name, ramp in grounds.C.items():
    if isinstance(ramp, list): ramp[:] = CHAPTER['two'][name]
MOSS = ['#0b1610', '#1c3020', '#385236', '#5f7a4c', '#97a970', '#d6dfae']
grounds.GRASS[:] = MOSS
grounds.SLATE[:] = ['#10181a', '#20302f', '#384a46', '#5a6d64', '#8b9c8c', '#c8d4bc']
grounds.BARK[:] = ['#120e0c', '#2a211c', '#4a3b30', '#73604c', '#a08b6c', '#d2c09a']
FOG = '#e4ecd2'
DOOR = 'M-44 152V0Q0 -40 44 0V152Z'  # of the tree house, around its middle
LOCK = 0, 62


def forget(s, word, **kept):
    """The names that things had in chapter 1 mean nothing here; a few get a new one."""
    for old, new in kept.items(): s.out = [one.replace(f' id="{old}"', f' id="{new}"') for one in s.out]
    s.out = [re.sub(rf' id="[a-z]+_{word}_(?!lvl2)[^"]*"', '', one) for one in s.out]


# ---- The door of the tree house: 88 wide, it has a lock of brass but no keyhole

def lock_plate(s, lit=0):
    """Around 0 0, 60 wide: the hollow of a signet ring."""
    s.oval(0, 0, 30, None, s.slant('#fff0b8', '#e0ac4a', '#7c5526'), INK, 1.2)
    s.oval(0, 0, 25, None, s.slant('#8a5c26', '#c8963e'), INK, .7)
    for c, w in (('#f6d888', 6), ('#1c0f08', 4.6)): s.p('M-11 6a11 11 0 1 0 22 0a11 11 0 1 0 -22 0', 'none', c, w)
    s.oval(0, -7, 12, 10, '#1c0f08', '#f6d888', .8)
    s.p('M-7 -13H7V-6Q5 0 0 1Q-5 0 -7 -6Z', '#4a2c12', '#c8963e', 1)
    if lit: s.oval(0, 0, 27.5, None, 'none', '#fff4cf', 3, lit)


def tree_door(s, wide=0, ring=0):
    """Shut, or turned on its hinges at the left; then one sees what lies inside. The signet stays in its lock."""
    W = grounds.WOOD
    if wide:
        s.p(DOOR, s.down('#5a2c12', '#d98a3c', '#f4c070'), INK, 2)
        with s.inside(DOOR): toys(s)
    with s.g(at=(-44, 0), scale=(1 - 1.34 * wide, 1)), s.g(at=(44, 0)):
        s.p(DOOR, W[3], INK, 2)
        with s.inside(DOOR):
            for i in range(5): s.board((-36 + i * 18, -30), (-36 + i * 18, 154), 18, W, .66 - i * .03, False, i)
        for y in (20, 122):
            s.p(f'M-44 {y - 5}H22L30 {y}L22 {y + 5}H-44Z', s.down('#8f9a92', '#434c47'), INK, 1.2)
            for x in (-36, -14, 10): s.oval(x, y, 1.8, None, '#d8e0d0', INK, .5)
        s.p(DOOR, 'none', INK, 2)
        with s.g(at=LOCK, turn=ring):
            lock_plate(s, .9 if ring and not wide else 0)
            if ring: s.lay(items.signet, 0, 0, .38, high=0)


def toys(s):
    """Only shapes: what they are is found out inside."""
    s.p('M-44 120H44V153H-44Z', '#6a3416')
    s.p('M-30 122V96H-6V122ZM2 122a13 13 0 1 1 26 0Z', '#7c3c18', '#4a2010', 1.4)
    s.p('M-44 66H44V72H-44Z', '#8a4a20', '#4a2010', 1)
    s.p('M-26 66V44H-16V66ZM-10 66V50H4V66ZM12 66L22 40L32 66Z', '#9a5426', '#4a2010', 1.2)

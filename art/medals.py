"""Achievements: `medal(s, 'fin_3_mg_withoutskip')`, 72 across around 0 0."""
from ui import *

ENAMEL = dict(mg=['#173a5f', '#2f6f9e', '#8cc9e0'], ho=['#173f33', '#2f7a5c', '#9ad7b0'],
    fast=['#5a1a1c', '#a53a33', '#f0a07a'], room=['#3a2158', '#6d48a0', '#c9a8ec'])
# What it is for, and how many gems it has.
MEDALS = dict(fin_3_mg_withoutskip=('mg', 1), fin_5_mg_withoutskip=('mg', 2), fin_10_mg_withoutskip=('mg', 3),
    fin_all_mg_withoutskip=('mg', 4), fin_1mg_1minutes=('mg', 0), fin_3_ho_withouthint=('ho', 1),
    fin_5_ho_withouthint=('ho', 2), fin_10_ho_withouthint=('ho', 3), fin_all_ho_withouthint=('ho', 4),
    fin_1ho_1minutes=('ho', 0), fin_1ho_10minutes=('ho', 0), fin_3ho_3minutes=('fast', 1), fin_5ho_3minutes=('fast', 2),
    fin_10ho_3minutes=('fast', 3), fin_get3object_ho_3seconds=('fast', 1), fin_get3object_ho_5seconds=('fast', 2),
    fin_get3object_ho_10seconds=('fast', 3), fin_secretroom=('room', 4))


def jigsaw(s):
    s.p('M-9 -8 H-3 Q-5 -14 0 -14 Q5 -14 3 -8 H9 V-2 Q15 -4 15 1 Q15 6 9 4 V10 H-9 V4 Q-4 6 -4 1 Q-4 -4 -9 -2 Z',
        s.slant(BRASS[5], BRASS[3]), INK, 1.8)


def loupe(s):
    s.p('M4 4 L12 12', 'none', INK, 7)
    s.p('M4 4 L12 12', 'none', BRASS[3], 4)
    s.oval(-2, -2, 8.4, None, s.slant(('#ffffff', .5), ('#ffffff', .1)), INK, 5.6)
    s.oval(-2, -2, 8.4, None, 'none', BRASS[5], 2.8)


def hourglass(s):
    d = 'M-8 -12 H8 Q8 -4 1.6 0 Q8 4 8 12 H-8 Q-8 4 -1.6 0 Q-8 -4 -8 -12 Z'
    s.p(d, s.slant('#ffffff', '#bcd8e2'), INK, 1.8)
    s.p('M-5 -7 H5 Q3 -3 0 -1 Q-3 -3 -5 -7 Z M-6 10 Q-4 5 0 4 Q4 5 6 10 Z', '#d98a2c')
    for y in (-12, 12):
        s.p(f'M-10 {y} H10.1', 'none', INK, 5)
        s.p(f'M-10 {y} H10.1', 'none', BRASS[4], 2.6)


def door(s): keyhole(s, 0, 1, .58)


SIGN = dict(mg=jigsaw, ho=loupe, fast=hourglass, room=door)


def medal(s, name):
    kind, gems = MEDALS[name]
    dark, own, light = ENAMEL[kind]
    for x in (-1, 1):
        s.p([(x * 6, 10), (x * 22, 31), (x * 13, 29), (x * 9, 35), (x * -2, 14)], s.slant(own, dark), INK, 1.8)
    s.p(disc(29, 16, 0, -5), INK)
    bevel(s, disc(27.6, 16, 0, -5), disc(22.4, 16, 0, -5), BRASS, .58)
    s.p(disc(22.4, 16, 0, -5), s.round(light, own, dark), INK, 1.4)
    with s.g(at=(0, -5)): SIGN[kind](s)
    for i in range(gems):
        a = math.radians(90 + (i - (gems - 1) / 2) * 26)
        gem(s, 25 * math.cos(a), 25 * math.sin(a) - 5, 3.6, 4.8, edge=.9)

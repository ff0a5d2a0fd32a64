"""Little pictures in one colour, 40 across. The closed sphere is covered with them."""
from items import petals, star
from kit import *


def sun(s, c):
    s.p(star(20, 12, 8), c)
    s.oval(0, 0, 7, None, 'none', '#1c3a48', 2.4)


def moon(s, c): s.p('M6 -19A20 20 0 1 0 16 12A17 17 0 0 1 6 -19Z', c)
def five(s, c): s.p(star(21, 9, 5), c)
def drop(s, c): s.p('M0 -20Q16 4 13 10A13 13 0 0 1 -13 10Q-16 4 0 -20Z', c)
def heart(s, c): s.p('M0 18Q-24 -2 -18 -13Q-8 -22 0 -8Q8 -22 18 -13Q24 -2 0 18Z', c)
def mountain(s, c): s.p('M-21 16L-6 -14L2 0L8 -8L21 16Z', c)
def flower(s, c): s.p(petals(19, 5), c)
def cloud(s, c): s.p('M-16 12A9 9 0 0 1 -15 -5A11 11 0 0 1 6 -9A10 10 0 0 1 15 12Z', c)
def crown(s, c): s.p('M-17 15L-21 -12L-9 0L0 -17L9 0L21 -12L17 15Z', c)


def fish(s, c):
    s.p('M-20 0Q-4 -16 10 0L21 -11V11L10 0Q-4 16 -20 0Z', c)
    s.oval(-10, -2, 2.4, None, '#1c3a48')


def tree(s, c): s.p('M0 -21L14 -4H7L18 11H3V20H-3V11H-18L-7 -4H-14Z', c)


def shell(s, c):
    s.p('M-6 18H6L19 -2Q19 -17 9 -16Q0 -22 -9 -16Q-19 -17 -19 -2Z', c)
    s.p('M0 14V-12M-3 13L-11 -8M3 13L11 -8', 'none', '#1c3a48', 2.2)


def leaf(s, c):
    s.p('M-17 17Q-20 -14 18 -18Q18 16 -12 12Z', c)
    s.p('M-14 14L9 -9', 'none', '#1c3a48', 2.2)


def wave(s, c):
    for y in (-9, 2, 13): s.p(f'M-19 {y}q6 -9 12 0t12 0t12 0', 'none', c, 4.6)


def coil(s, c): s.p('M2 0Q6 -8 -2 -9Q-13 -6 -8 6Q2 16 13 6Q18 -10 4 -17', 'none', c, 5)
def arrow(s, c): s.p('M-18 14L6 -10M-6 -16H15V6', 'none', c, 6)


def glass(s, c):
    s.p('M-14 -17H14L3 0L14 17H-14L-3 0Z', c)
    s.p('M-16 -18H16M-16 18H16', 'none', c, 4)


def flame(s, c): s.p('M-2 -21Q18 -4 13 10Q9 20 0 20Q-14 18 -13 6Q-12 -4 -6 -6Q0 -10 -2 -21Z', c)
def toadstool(s, c): s.p('M-20 0Q-16 -20 0 -20Q16 -20 20 0H7L9 18H-9L-7 0Z', c)


def cup(s, c): s.p('M-15 -18H15Q14 2 3 5V13H11V19H-11V13H-3V5Q-14 2 -15 -18Z', c)
def boat(s, c): s.p('M-20 7H20Q15 19 8 19H-8Q-15 19 -20 7ZM-2 4V-20L-17 4ZM2 4V-15L14 4Z', c)
def bell(s, c): s.p('M-17 12Q-11 6 -11 -6Q-11 -18 0 -19Q11 -18 11 -6Q11 6 17 12ZM-5 15H5Q3 20 0 20Q-3 20 -5 15Z', c)


WANTED = sun, moon, five, fish, tree, shell
OTHERS = (drop, heart, mountain, flower, cloud, crown, leaf, wave, coil, arrow, glass, flame, toadstool, cup, boat,
    bell)

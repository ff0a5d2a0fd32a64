"""The deck chair from near, with all that somebody left there: a pump, a chest with a cord around it, a bag."""
import dim
import items
import linerdeck as deck
from places import *

s = Place(deck.COLOURS, (-80, -80, 840, 318), (380, 130), 800, seed=5, w=760, h=520)
MIDDLE = 380, 260


def here(): return s.g(at=MIDDLE)


def chest(opened=False):
    deck.tied_box(s, opened)
    deck.chest_front(s, opened)


with s.g('zz_deckchair'):
    deck.sea_beside(s, 232)
    with s.on('floor'): boards(s, 'wood', .46)
    with s.turned(232, 0, -16): deck.wet_wall(s, 0, 700, 318)
    for x, y, w in ((180, 420, 110), (610, 500, 130)): deck.puddle(s, x, y, w)
    dim.pool(s, 390, 260, 340, .9, .78, .1)
    deck.ship_lamp(s, 400, 20)
    with here():
        s.shadow(10, 190, 240, 34, .6)
        deck.deck_chair(s)
        chest(True)
with s.g('spr_deckchair_footpump'): s.lay(items.foot_pump, 396, 452, 1.1)
with s.g('anm_deckchair_hh_use_awl'):
    for glow in (0, .7, 0):
        with s.still(), here():
            chest()
            if glow: s.glow(*deck.BOX, 70, 60, s.m['lamp'][4], glow)
with s.g('anm_deckchair_use_awl_open_box'):
    for start in (0, .65):
        with s.still(start), here(): chest()
    with s.still(.7), here(): chest(True)
s.moves('anm_deckchair_use_awl_open_box', items.awl, (0, deck.BOX[0] + 130, deck.BOX[1] - 70, -40), (.25, deck.BOX[0] + 52,
    deck.BOX[1] - 6, -40), (.4, deck.BOX[0] + 66, deck.BOX[1] - 16, -34), (.5, deck.BOX[0] + 50, deck.BOX[1] - 4, -44),
    at=MIDDLE, end=.66)
with s.g('spr_deckchair_elevatorlever'), here(): deck.in_box(s, 'lever')
with s.g('spr_deckchair_krakententacle24'), here(): deck.in_box(s, 'tentacle')
with s.g('anm_deckchair_hh_use_amulet'):
    for glow in (0, .7, 0):
        with s.still(), here():
            deck.travel_bag(s)
            if glow: s.glow(deck.BAG[0], deck.BAG[1] + 2, 70, 60, s.m['lamp'][4], glow)
with s.g('anm_deckchair_use_amulet_open_bag'):
    for start in (0, .36):
        with s.still(start), here(): deck.travel_bag(s)
    with s.still(.4), here(): deck.travel_bag(s, False, True)
    with s.still(.65), here(): deck.travel_bag(s, True, True)
s.moves('anm_deckchair_use_amulet_open_bag', items.artist_amulet, (0, deck.BAG[0] + 50, deck.BAG[1] + 70, 40), (.36,
    deck.BAG[0], deck.BAG[1] - 1), at=MIDDLE, size=.66, end=.41)
with s.g('spr_deckchair_chessseahorse'), here(): deck.in_bag(s, items.chess_seahorse, -42)
with s.g('spr_deckchair_marinecrown'), here(): deck.in_bag(s, items.sea_crown, 34)
s.save()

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
    for x, y in ((70, -50), (26, -8)):
        with s.still(), here():
            chest()
            s.lay(items.awl, deck.BOX[0] + 50 + x, deck.BOX[1] + y, 1, -40)
    with s.still(.7), here(): chest(True)
with s.g('spr_deckchair_elevatorlever'), here(): deck.in_box(s, 'lever')
with s.g('spr_deckchair_krakententacle24'), here(): deck.in_box(s, 'tentacle')
with s.g('anm_deckchair_hh_use_amulet'):
    for glow in (0, .7, 0):
        with s.still(), here():
            deck.travel_bag(s)
            if glow: s.glow(deck.BAG[0], deck.BAG[1] + 2, 70, 60, s.m['lamp'][4], glow)
with s.g('anm_deckchair_use_amulet_open_bag'):
    with s.still(), here():
        deck.travel_bag(s)
        s.lay(items.artist_amulet, deck.BAG[0] + 20, deck.BAG[1] + 50, .8, 30)
    with s.still(.3), here(): deck.travel_bag(s, False, True)
    with s.still(.65), here(): deck.travel_bag(s, True, True)
with s.g('spr_deckchair_chessseahorse'), here(): deck.in_bag(s, items.chess_seahorse, -42)
with s.g('spr_deckchair_marinecrown'), here(): deck.in_bag(s, items.sea_crown, 34)
s.save()

"""Panels of searches that show pictures or boxes in place of a list."""
from kit import *

BOXES = {k: 110 + 180 * (k - 1) for k in range(1, 5)}  # their middles


def plate(s, left, right, wood):
    s.solid(f'M{left} 4H{right}V96H{left}Z', wood, 2.4)
    s.mark(f'M{left + 5} 9H{right - 5}V91H{left + 5}Z', '#e3b452', 2, .7)


def cards(s, word, wanted, paper, room=62):
    """One for each thing. The game lays them side by side."""
    for i, (name, thing) in enumerate(wanted.items()):
        x = 660 + i * 60
        with s.g(f'spr_{word}_taskpanel_{name}'):
            s.solid(f'M{x - 52} 12H{x + 52}V88H{x - 52}Z', paper, 1.8)
            s.fit(thing, x, 50, room)


def boxes(s, word, wood, within, lid, piece, front):
    """Four, in each a piece of something torn under a lid. Piece and front of the lid are drawn by their number and the
    middle of their box."""
    outline = lambda x: f'M{x - 86} 8h172v84h-172Z'
    with s.g(f'grd_{word}_panel'):
        plate(s, 10, 750, wood)
        for x in BOXES.values(): s.p(outline(x), s.down(*within), INK, 2)
    for k, x in BOXES.items():
        with s.g(f'spr_{word}_photo_panel_{k}'): piece(k, x)
    for k, x in BOXES.items():
        with s.g(f'spr_{word}_shadowbox{k}'):
            s.solid(outline(x), lid, 2)
            front(k, x)

"""The parchment is found, and around Anna the hall grows old again."""
import archives as own
import cast
import figures
import films
import items
import past
import rm_archivesext as room
import rm_oldarchivesext as young
from places import *
from tonight import TONIGHT

s = Place(TONIGHT, seed=2)


def found():
    """In the light of the candles, on the gilded desk."""
    for i in range(7): s.board((-20, 80 + i * 100), (1390, 76 + i * 100), 102, s.m['wood'], .36 - .02 * (i % 2), seed=i)
    s.p(rect(0, 0, 1366, 768), s.grad('radial', 'cx="50%" cy="47%" r="58%"', ((0, s.m['dark'], 0),
        (1, s.m['dark'], .86))))
    s.glow(683, 360, 460, 360, s.m['lamp'][4], .8)
    s.lay(items.hypnosis_parchment, 683, 362, 4.2, -4, high=1.2)


def library():
    """The letters have left the parchment and fade around her."""
    hall = young.s = Nameless(past.YOUNG, own.BACK, own.EYE, 900, seed=8, within=s)
    own.walls(hall, .5)
    for draw in (young.alcove, young.bookcase, young.card_index, young.open_drawers, young.lectern): draw()
    for x in (594, 838): banner(hall, x, 110, 44, 150, 'cloth', 3)
    torch(hall, 716, 186, 60)
    carpet(hall, 700, 580, 360, 130, 'cloth2')
    hall.shine(716, 170, 560, 420, hall.m['lamp'][3], .3)
    with cast.lit_by(s, '#e8b888', .5): person(s, 620, 640, 400, cast.back, 'anna')
    rnd = random.Random(4)
    for i in range(26):
        a, far = i * 2.4, 150 + i * 13
        x, y = 630 + far * 1.3 * math.cos(a), 370 + far * .6 * math.sin(a)
        s.glow(x, y, 34, 34, '#c9a0ff', .6)
        with s.g(at=(x, y), turn=rnd.uniform(-40, 40), scale=rnd.uniform(.6, 1.1)):
            s.p(SIGNS[i % len(SIGNS)], 'none', '#f0e0ff', 5, 1 - i / 34)


def present():
    """The same hall, old again. Mist of the other time still hangs at the edges. Brown is where he was, and she runs on."""
    room.s = own.hall_within(s)
    room.passage_open()
    clear = 0, '#d8fff0', 0
    s.p(rect(0, 0, 1366, 768), s.grad('radial', 'cx="50%" cy="52%" r="60%"', (clear, (.4, '#d8fff0', .1),
        (1, '#d8fff0', .9))))
    for x, way in ((330, 1), (1036, -1)): own.cobweb(s, x, 100, way)
    own.cloud(s, *room.SMOKE)
    s.shadow(290, 606, 74, 12, .6)
    with s.g(at=(280, 288), scale=.24): figures.side(s, 'brown', 'talk', 'angry')
    s.shadow(910, 640, 120, 14, .5)
    with s.g(at=(900, 274), scale=.275): figures.side(s, 'anna', 'run', 'calm')


with s.g('vid_oldarchivesext_return_to_present'):
    for start, draw in ((None, found), (.47, library), (.74, present)):
        with s.still(start):
            draw()
            own.bars(s)
films.near(s, 'vid_oldarchivesext_return_to_present', lambda: films.flakes(s, 24, '#ffd98a', 3, .7),
    None, lambda: films.mist(s, '#d8fff0', .5))
s.save()

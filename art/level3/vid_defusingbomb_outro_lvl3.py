"""The end of the main story: a dead bomb, somebody who is not left behind again, four who go home, and a face in the
clouds."""
import boarding
import cast
import films
import mg_defusingbomb as bomb
from places import *

s = bomb.s


def stopped():
    bomb.hollow()
    with s.g(at=(683 - 536 * 1.1, 370 - 316 * 1.1), scale=1.1):
        bomb.case()
        for x in bomb.DIALS:
            for y, draw in ((337, bomb.dial), (337, bomb.hand), (232, lambda s: bomb.bulb(s, True))):
                with s.g(at=(x, y)): draw(s)
        for i, x in enumerate(bomb.DIALS):
            with s.g(at=(x, 470)): bomb.button(s, i)


def not_again():
    """She stands beside it. Her own light is on the dials that do not move. Anna is near us."""
    stopped()
    s.p(rect(0, 0, 1366, 768), s.across((s.m['dark'], .9), (.45, s.m['dark'], .62), (1, s.m['dark'], .34)))
    s.glow(900, 340, 330, 300, '#ffc23a', .28)
    s.glow(376, 300, 330, 380, '#7a3a78', .6)
    with s.g(at=(376, 290), scale=1.06): cast.dark(s, 'worried', 14, look=(6, 3), mouth=(2, 0, .8))


def home():
    """At sunrise, out of their boat. Both Annas stand in the door."""
    boarding.side_of_ship(s)
    s.p(rect(0, 0, 1366, 560), s.across(('#ffb46a', .34), ('#ffb46a', .1), ('#ffb46a', 0)))
    s.p('M-20 600Q683 590 1386 604V790H-20Z', s.down('#8fc4da', '#34698e', '#163052'))
    for i in range(40):
        x, y = i * 397 % 1366, 612 + i * 71 % 50
        s.p(f'M{x} {y}q16 -5 34 0', 'none', '#fff0cc' if x < 700 else '#cfe6f1', 3, .7)
    rowing_boat()
    for who, x, mood, arms in (('dark', 22, 'calm', ('down', 'down')), ('anna', 66, 'glad', ('down', 'up'))):
        with s.g(at=(boarding.DOOR[0] + x, boarding.DOOR[1] - 172), scale=.128): cast.stand(s, who, mood, arms)
    boarding.gangway(s, (('brown', .16, {}), ('james', .52, {})))


def rowing_boat():
    s.shadow(230, 662, 240, 18, .5)
    s.solid('M30 596Q210 634 420 600Q404 650 366 664H96Q50 644 30 596Z', '#7a4a34', 3)
    s.wire('M30 596Q210 634 420 600', 10, '#c98a58', 3)


def together():
    """On deck at night. In the clouds is the face that they will see again."""
    s.p(rect(0, 0, 1366, 768), s.down('#0b0a22', '#2c2a70', '#7a5aa0', '#e0925a'))
    rnd = random.Random(5)
    for _ in range(120):
        s.oval(rnd.uniform(0, 1366), rnd.uniform(70, 360), rnd.choice((1, 1.5, 2.2)), None, '#e8ecff', op=.8)
    s.glow(683, 220, 460, 300, '#8a78e0', .8)
    with s.g(at=(683, 212), scale=.86, op=.62): cast.morpheus(s, 'angry', smoke=True)
    for x, y, rx, ry in ((420, 330, 330, 70), (940, 340, 360, 76), (683, 400, 520, 90), (200, 260, 240, 40),
            (1160, 250, 260, 44)): s.glow(x, y, rx, ry, '#5a4a98', .85)
    s.p(rect(0, 500, 1366, 768), s.down('#c87a5a', '#34305e', '#14122e'))
    for x in range(20, 1386, 92): s.wire(f'M{x} 560V700', 9, '#e8ecf4')
    for y in (556, 616): s.wire(f'M-20 {y}H1386', 11, '#f4f6fa')


def they():
    """The other Anna is half a step away."""
    for x, who, turn, mood in ((410, cast.james, 14, 'worried'), (790, cast.brown, -10, 'worried'),
            (600, cast.anna, 8, 'calm'), (1024, cast.dark, -16, 'calm')):
        with s.g(at=(x, 486), scale=.62): who(s, mood, turn)


with s.g('vid_defusingbomb_outro_lvl3'):
    for start, picture in ((0, stopped), (.2, not_again), (.46, home), (.72, together)):
        with s.still(start):
            picture()
            bars(s)
films.near(s, 'vid_defusingbomb_outro_lvl3', None, films.behind(s, 'anna', 1010, 420, 1.05), lambda: films.flakes(s, 24, '#fff0cc', 4, .6), they)
s.save()

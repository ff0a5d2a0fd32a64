"""The end of the main story: a dead bomb, somebody who is not left behind again, four who go home and have something to
tell one another, and a face in the clouds."""
import boarding
import cast
import figures
import films
import mg_defusingbomb as bomb
import office
import richard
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
    with s.g(at=(376, 290), scale=1.06), cast.lit_by(s, '#d8a8a8', .45): cast.dark(s, 'worried', 14, look=(6, 3),
        mouth=(2, 0, .8))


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


def row_home():
    """Brown rows, and Richard looks back at his ship. She sails on without them, and the amulet sinks."""
    s.p(rect(0, 0, 1366, 470), s.down('#2c3a78', '#a8709a', '#ffb070', '#ffe0a0'))
    s.glow(1060, 440, 420, 240, '#fff0b0', .9)
    s.oval(1060, 430, 62, None, '#fffbe0')
    with s.g(at=(240, 452), scale=(-.62, .62)): office.liner(s, .9)
    s.p(rect(0, 450, 1366, 768), s.down('#ffcf9a', '#6a86b0', '#20406a', '#0e2038'))
    for i in range(60):
        x, y = i * 397 % 1366, 462 + i * 71 % 200
        s.p(f'M{x} {y}q{10 + y // 30} -5 {20 + y // 15} 0', 'none', '#fff0cc' if abs(x - 1040) < 260 else '#c8dcec', 3,
            .6)
    for rx in (70, 44, 20): s.p(circle(rx, 236, 566, rx * .2), 'none', '#fff0cc', 3, .8)
    s.glow(236, 614, 110, 60, '#6affc0', .7)
    with s.g(op=.85): cast.day_amulet(s, 236, 614, 26)
    for x, y, q in ((216, 584, 4), (248, 578, 3), (228, 572, 2.4)): s.oval(x, y, q, None, '#e8fff4', op=.8)
    with s.g(at=(660, 572), scale=.44):
        s.shadow(0, 150, 620, 50, .6)
        with s.inside(rect(-900, -1000, 730, 70)):
            with s.g(at=(-596, -150), scale=.9): richard.richard(s, 'calm', -16, False)
            # The two of them look at one another, and hold hands.
            hands = (-12, 76), (-8, 84)
            for who, x, way, mood, arms in (('dark', 130, 1, 'calm', hands), ('anna', 536, -1, 'glad', hands),
                    ('james', -140, 1, 'glad', ((26, 30), (34, 40))), ('brown', -410, 1, 'glad', ((36, 92), (30, 88)))):
                with s.g(at=(x, -590), scale=(way, 1)), cast.lit_by(s, '#ffcaa6', .5):
                    figures.side(s, who, 'sit', mood, way > 0, arms=arms, lean=6 if who == 'brown' else 0)
        s.solid('M-760 -50Q-60 60 780 -100Q720 120 560 150H-560Q-720 120 -760 -50Z', '#7a4a34', 5)
        s.wire('M-760 -50Q-60 60 780 -100', 18, '#c98a58', 4)
        s.mark('M-690 40Q-40 110 720 0M-640 100Q-40 140 640 74', INK, 5, .5)
        s.wire('M-84 -300L-76 -278M-48 -202L66 110', 20, '#a8784a', 3)  # his hands are around it
        s.solid('M40 100L88 84L132 194L84 212Z', '#a8784a', 4)


def together():
    """At home, on the quay. In the clouds is the face that they will see again."""
    s.p(rect(0, 0, 1366, 768), s.down('#0b0a22', '#2c2a70', '#7a5aa0', '#e0925a'))
    rnd = random.Random(5)
    for _ in range(120):
        s.oval(rnd.uniform(0, 1366), rnd.uniform(70, 360), rnd.choice((1, 1.5, 2.2)), None, '#e8ecff', op=.8)
    s.glow(683, 220, 460, 300, '#8a78e0', .8)
    with s.g(at=(683, 212), scale=.86, op=.62): cast.morpheus(s, 'angry', smoke=True)
    for x, y, rx, ry in ((420, 330, 330, 70), (940, 340, 360, 76), (683, 400, 520, 90), (200, 260, 240, 40),
            (1160, 250, 260, 44)): s.glow(x, y, rx, ry, '#5a4a98', .85)
    for x in range(-10, 1380, 58):  # the town across the water
        if 380 < x < 960: continue
        top = 500 - rnd.uniform(34, 92)
        s.p([(x, 502), (x, top), (x + 29, top - 22), (x + 58, top), (x + 58, 502)], mix('#2a2450', '#141030', rnd.random()))
        for u in (12, 34): s.p(rect(x + u, top + 12, x + u + 10, top + 26), '#ffd27a', op=rnd.uniform(.4, 1))
    s.p(rect(0, 500, 1366, 768), s.down('#c87a5a', '#34305e', '#14122e'))
    for x in range(20, 1386, 92): s.wire(f'M{x} 560V700', 9, '#e8ecf4')
    for y in (556, 616): s.wire(f'M-20 {y}H1386', 11, '#f4f6fa')


def they():
    """The other Anna is half a step away."""
    for x, who, turn, mood in ((340, cast.james, 14, 'worried'), (720, cast.brown, -10, 'worried'),
            (530, cast.anna, 8, 'calm'), (954, lambda *how: cast.dark(*how, amulet=False), -16, 'calm')):
        with s.g(at=(x, 486), scale=.62), cast.lit_by(s, '#c8b4ec', .4): who(s, mood, turn)


with s.g('vid_defusingbomb_outro_lvl3'):
    for start, picture in ((0, stopped), (.14, not_again), (.332, home), (.526, row_home), (.797, together)):
        with s.still(start):
            picture()
            bars(s)
films.near(s, 'vid_defusingbomb_outro_lvl3', None, films.behind(s, 'anna', 1010, 420, 1.05, '#a08088'),
    lambda: films.flakes(s, 24, '#fff0cc', 4, .6),
    None, they)
s.save()

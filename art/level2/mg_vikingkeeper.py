"""The keeper bars the way into the cave; his shields hang on a rack beside him."""
import cast
import rm_frozencaveinpast_lvl2 as room
import things
from kit import *

N, S, B, R, W, I, F, SH, A = ICE.values()
s = room.s = Sheet(1366, 768, 7)
KEEPER, RACK, LAMP = (424, 262), (895, 372), (606, 214)


def backdrop():
    with s.g(at=(-210, -40), scale=1.22):
        room.outside()
        room.ship()
        room.walls()
        room.roof_hole()
        room.ground()
        room.moonbeam()
    s.p('M0 0H1366V768H0Z', s.across((N[0], .5), (.3, N[0], .1), (.7, N[0], .2), (1, N[0], .66)))
    for x, wide, op in ((150, 90, .2), (270, 120, .26)):  # the moon, through the hole in the roof
        s.p([(x, 40), (x + wide, 40), (x + wide * 2.6 + 60, 768), (x - 60, 768)], s.down((SH[4], op), (SH[4], 0)))
    s.glow(*LAMP, 520, 430, F[3], .5)
    s.glow(LAMP[0] - 30, 690, 460, 70, F[3], .5)
    for x, half, long in ((690, 20, 120), (1100, 20, 120), (424, 150, 90)):  # away from the lantern
        s.p([(x - half, 684), (x + half, 684), (x + half + (x - LAMP[0]) * .5, 684 + long),
            (x - half + (x - LAMP[0]) * .5, 684 + long)], s.down((N[0], .6), (N[0], 0)))


def rack():
    """Where up to five by five shields hang."""
    with s.g(at=RACK):
        s.shadow(0, 312, 260, 30, .6)
        for x in (-204, 204):
            s.board((x, 316), (x, -250), 34, W, .46, True, x)
            s.oval(x, -256, 22, None, s.slant(F[4], '#b07a2a', '#6b4218'), W[0], 3)
        for i in range(6): s.board((-200, -175 + i * 70), (200, -175 + i * 70), 71, W, .26 + .03 * (i % 2), False, i)
        s.p(room.rectangle(0, 0, 400, 412), s.across((F[3], .3), (.5, F[3], .08), (1, N[0], .34)))
        s.p([(-206, -212), (206, -212), (206, 212), (-206, 212)], 'none', W[0], 24)
        s.p([(-206, -212), (206, -212), (206, 212), (-206, 212)], 'none', W[4], 17)
        s.p([(-214, -220), (214, -220)], 'none', W[5], 3, .8)
        for x in (-206, 206):
            for y in (-212, 212):
                s.p(room.rectangle(x, y, 42, 42), s.slant(I[5], I[3], I[1]), I[0], 3)
                s.oval(x, y, 7, None, F[3], I[0], 2)
        s.snow_on([(-214, -222), (-120, -226), (0, -222), (110, -226), (214, -222)], 12)
    lantern()


def lantern():
    """On an iron arm of the rack, over the keeper's shoulder: what is warm in this cave."""
    x, y = LAMP
    for colour, w in ((I[0], 11), (I[3], 6)):
        s.p(f'M674 {y - 58}Q{x + 30} {y - 84} {x} {y - 62}V{y - 44}', 'none', colour, w)
    s.glow(x, y, 150, 140, F[4], .8)
    s.lay(things.lantern, x, y, .9, high=0)


def keeper(mood, arms, turn=0):
    with s.g(at=KEEPER, turn=turn, scale=.66): cast.stand(s, 'keeper', mood, arms=arms)


def shield(side, x, y):
    """The back is bare wood with its grip, the front is painted."""
    with s.g(at=(x, y)):
        s.oval(2, 4, 37, None, '#05070f', op=.55)
        if side == 1:
            s.oval(0, 0, 36, None, s.slant(W[3], W[2], W[1]), W[0], 2.6)
            for k in (-18, 0, 18):
                s.p(f'M{k} {-math.sqrt(33 ** 2 - k * k):.0f}V{math.sqrt(33 ** 2 - k * k):.0f}', 'none', W[0], 2.2, .8)
            s.oval(0, 0, 34, None, 'none', I[2], 4)
            s.p('M-27 0H27', 'none', W[0], 11)
            s.p('M-27 0H27', 'none', I[3], 7)
            return
        s.oval(0, 0, 36, None, s.slant('#fff0d0', '#e0c898', '#9a7c58'), W[0], 2.6)
        for turn in (0, 180):
            with s.g(turn=turn): s.p('M0 0V-34A34 34 0 0 1 34 0Z', s.slant('#e2604a', '#a32c2c'))
        s.p('M-34 0H34M0 -34V34', 'none', W[0], 2, .6)
        s.oval(0, 0, 34, None, 'none', '#e3b452', 4.6)
        s.oval(0, 0, 11, None, s.slant('#fff6d6', '#e3b452', '#8a5a24'), W[0], 2.4)


with s.g('mg_vikingkeeper'): backdrop()
with s.g('anm_vikingkeeper_fon'): keeper('angry', ('hip', 'out'))
with s.g('grd_vikingkeeper_wall'): rack()
with s.g('anm_vikingkeeper_win'):
    with s.still(): keeper('glad', ('hip', 'hip'))
    with s.still(.3), s.g(at=(-14, 40)): keeper('glad', ('ahead', 'hip'), 5)
    with s.still(.8): keeper('glad', ('hip', 'hip'))
with s.g('anm_vikingkeeper_win_1'):
    for start, light in ((0, .3), (.35, .9), (.8, .5)):
        with s.still(start): s.p([(689, 160), (1101, 160), (1101, 584), (689, 584)], 'none', F[4], 9, light)
for side in (1, 2):
    with s.g(f'part_{side}'): shield(side, 100 + side * 90, 700)
s.save()

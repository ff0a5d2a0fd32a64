"""James is himself again: he and Anna, and then their hands."""
import films
from greenhouse import *

s = film()


def together():
    garden(s, .2)
    s.glow(683, 260, 520, 360, s.m['light'], .5)
    bars(s)


def sleeve(cloth):
    """It comes up from a corner, with the folds of a thick coat."""
    s.p('M-760 -60Q-480 -112 -196 -92L-180 92Q-470 130 -760 190Z', s.down(cloth[5], (.3, cloth[3], 1), cloth[0]), INK, 3.4)
    for x, y, l in ((-260, -60, 92), (-330, -30, 120), (-410, -66, 104), (-520, -20, 130), (-610, -70, 120)):
        s.p(f'M{x} {y}q-26 {l * .5} -4 {l}', 'none', cloth[0], 4, .55)
        s.p(f'M{x + 7} {y + 4}q-22 {l * .4} -6 {l * .8}', 'none', cloth[5], 2.4, .5)
    s.p('M-740 -44Q-480 -94 -210 -78', 'none', cloth[5], 5, .6)


def hands():
    garden(s, .4)
    s.glow(683, 370, 420, 300, s.m['light'], .7)
    brown, red = cast.SKIN['brown'], cast.RED  # she keeps her mittens on
    skin = lambda: s.slant(brown[5], (.45, brown[3], 1), brown[1])
    s.shadow(683, 640, 420, 30, .4)
    with s.g(at=(690, 372), scale=(-1, 1)), s.g(turn=-9):
        sleeve(cast.NAVY)
        s.p('M-214 -98Q-190 -104 -166 -96Q-150 0 -160 96Q-184 104 -208 98Q-196 0 -214 -98Z',
            s.down(cast.NAVY[5], cast.NAVY[3], cast.NAVY[0]), INK, 3.4)
        s.p('M-166 -62Q-100 -84 -36 -78Q40 -64 70 -20L60 64Q-20 96 -90 74Q-130 66 -160 68Z', skin(), INK, 3.4)
    # The tips of his fingers come out below her hand.
    for x, y, turn in ((560, 452, 20), (602, 466, 12), (646, 472, 4), (688, 468, -6)):
        with s.g(at=(x, y), turn=turn):
            s.p('M-21 -34V2Q-20 24 0 25Q21 24 22 2V-34Z', skin(), INK, 3.2)
            s.p('M-9 12Q0 19 10 12', 'none', brown[5], 3, .6)
    with s.g(at=(676, 378), turn=-9):
        sleeve(red)
        s.p('M-170 -70Q-90 -98 -10 -84Q92 -70 128 -30Q146 10 118 44Q70 84 -30 84Q-110 84 -168 74Z',
            s.slant(red[5], (.4, red[3], 1), red[0]), INK, 3.4)
        s.p('M-120 -66Q-40 -84 40 -66Q92 -52 112 -24', 'none', '#ffc0a0', 5, .6)
        s.p('M-96 60Q-20 72 60 56', 'none', red[0], 4, .6)
        cast.wool(s, [(-214, -92), (-158, -88), (-152, 92), (-206, 98)], 5, cast.LAMB, 3, .98)
        s.p('M-76 -70Q-50 -128 20 -134Q66 -132 64 -104Q58 -84 18 -84Q-16 -78 -34 -46Z',
            s.slant(red[5], (.5, red[3], 1), red[1]), INK, 3.4)
    # His thumb lies on hers.
    s.p('M820 316Q770 268 708 276Q672 284 678 310Q690 330 726 322Q764 324 790 362Z', skin(), INK, 3.4)
    s.p('M690 296Q694 284 712 284', 'none', brown[5], 4, .7)
    bars(s)


with s.g('vid_greenhouseext_handshake'):
    with s.still(): together()
    with s.still(.5): hands()


def they():
    with s.g(at=(470, 306), scale=.9): cast.anna(s, 'glad', 16)
    with s.g(at=(886, 276), scale=.94): cast.james(s, 'glad', -14)


films.near(s, 'vid_greenhouseext_handshake', they, lambda: films.flakes(s, 30, '#fff6c8', 4, .8))
s.save()

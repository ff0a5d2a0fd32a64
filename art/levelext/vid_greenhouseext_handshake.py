"""James is himself again: he and Anna, and then their hands."""
import films
from greenhouse import *

s = film()


def together():
    garden(s, .2)
    s.glow(683, 260, 520, 360, s.m['light'], .5)
    bars(s)


def fold(cloth, a, b, bow, wide):
    """Cloth that is pushed together: widest in its middle, and lit on its left."""
    (x0, y0), (x1, y1) = a, b
    x, y = (x0 + x1) / 2, (y0 + y1) / 2
    s.p(f'M{x0} {y0}Q{x + bow} {y} {x1} {y1}Q{x + bow + 2 * wide} {y} {x0} {y0}Z', cloth[0], op=.42)
    s.p(f'M{x0 - 4} {y0}Q{x + bow - 6} {y} {x1 - 3} {y1}', 'none', cloth[5], 3, .22)


def arm(outline, cloth, folds, rim):
    """It comes up from a corner and grows narrower towards the hand."""
    s.p(outline, s.down(cloth[4], (.38, cloth[3], 1), (.72, cloth[2], 1), cloth[0]), INK, 3.4)
    with s.inside(outline):
        for one in folds: fold(cloth, *one)
    s.p(rim, 'none', cloth[5], 4, .7)


def one_light(*colours):
    """For a hand and its thumb: where one begins and the other ends is no line."""
    return s.grad('linear', 'gradientUnits="userSpaceOnUse" x1="640" y1="240" x2="740" y2="490"', colours)


def his_hand(skin):
    """It lies behind hers: we see its wrist, and below her hand the fingers that close around it."""
    s.p('M930 300C880 296 842 286 800 292C752 300 716 330 700 372L716 452C790 462 850 448 914 424Z', skin(), INK, 3.4)
    s.p('M898 408C868 420 834 430 800 434', 'none', cast.SKIN['brown'][1], 3, .6)


FINGERS = (574, 424, 78, 40), (616, 418, 88, 41), (659, 423, 84, 39), (699, 436, 66, 34)  # tip, how long, how wide


def his_fingers():
    brown = cast.SKIN['brown']
    for x, y, long, w in FINGERS[::-1]:
        with s.g(at=(x, y), turn=-19):
            s.p(f'M{-w / 2} {w * .42}C{-w / 2} {-w * .16} {w / 2} {-w * .16} {w / 2} {w * .42}L{w * .56} {long - 14}'
                f'Q{w * .5} {long + 4} 0 {long + 5}Q{-w * .5} {long + 4} {-w * .56} {long - 14}Z',
                s.slant(brown[5], (.4, brown[3], 1), brown[1]), INK, 3)
            s.p(f'M{-w * .27} {w * .46}Q{-w * .29} {w * .12} 0 {w * .11}Q{w * .29} {w * .12} {w * .27} {w * .46}'
                f'Q0 {w * .62} {-w * .27} {w * .46}Z', brown[5], brown[2], 1.8)
            s.p(f'M{-w * .3} {long * .62}Q0 {long * .68} {w * .3} {long * .62}', 'none', brown[1], 2.4, .7)


MITTEN = ('M512 336C548 306 604 290 660 294C716 298 766 322 794 362C816 394 818 436 792 456C764 476 700 480 640 478'
    'C592 478 556 474 528 462Z')
HIS_THUMB = 'M824 302C798 302 774 312 752 322C722 336 696 342 672 354C648 366 644 390 666 398C696 406 728 396 758 386C784 378 804 380 830 392'
HER_THUMB = 'M580 300C604 262 650 240 704 242C752 244 800 262 822 288C838 310 822 334 794 330C760 326 730 312 700 314C678 316 664 324 656 338'


def hands():
    garden(s, .4)
    s.glow(683, 370, 420, 300, s.m['light'], .7)
    brown, red, navy = cast.SKIN['brown'], cast.RED, cast.NAVY  # she keeps her mittens on
    skin = lambda: one_light((0, brown[5], 1), (.5, brown[3], 1), (1, brown[1], 1))
    wool = one_light((0, red[5], 1), (.34, red[3], 1), (.7, red[2], 1), (1, red[0], 1))
    s.shadow(683, 640, 420, 30, .4)
    his_hand(skin)
    arm('M1390 452C1260 388 1090 326 934 292L908 438C1040 482 1190 566 1330 700H1390Z', navy, (
        ((984, 296), (972, 420), -20, 8), ((1040, 496), (1076, 400), 18, 9), ((1150, 340), (1140, 440), -24, 9),
        ((1226, 600), (1270, 470), 22, 12)),
        'M1380 458C1254 396 1096 338 956 306')
    s.p('M886 282Q916 276 948 286Q934 366 914 448Q884 450 856 438Q878 360 886 282Z',
        s.down(navy[5], (.4, navy[3], 1), navy[0]), INK, 3.4)
    s.p('M892 292Q914 288 938 294', 'none', '#dcecff', 3, .7)
    for x, y in ((908, 340), (895, 396)):
        s.oval(x, y, 11, None, s.slant(*METAL['gold'][:3]), INK, 2.6)
        s.oval(x, y, 5, None, 'none', METAL['gold'][3], 1.6)

    arm('M-30 488C100 410 300 344 480 318L506 476C340 520 190 590 60 700H-30Z', red, (
        ((432, 318), (446, 430), 18, 8), ((386, 516), (346, 412), -22, 9), ((262, 370), (276, 476), 22, 9),
        ((190, 610), (140, 480), -26, 12)),
        'M-20 494C104 420 296 356 456 332')
    s.p(MITTEN, wool, INK, 3.4)
    with s.inside(MITTEN):
        s.p('M728 292C748 340 742 420 716 486L830 490V330Z', red[0], op=.2)  # bent around his hand
        for x, y, long, w in FINGERS:
            with s.g(at=(x - 7, y - 5), turn=-19): s.p(rounded(-w * .56, 0, w * .56, long + 40, 18), red[0], op=.4)
        with s.g(at=(-4, 15)): s.p(HIS_THUMB + 'Z', red[0], op=.5)
    his_fingers()
    cast.wool(s, [(470, 300), (508, 298), (536, 306), (552, 384), (554, 470), (528, 484), (492, 488), (480, 400)], 9,
        cast.LAMB, 3, .98)
    # His thumb lies on her hand, and hers lies across it.
    s.p(HIS_THUMB + 'Z', skin())
    s.p(HIS_THUMB, 'none', INK, 3.4)
    s.p('M662 376Q660 362 676 358L700 353Q711 365 700 378L678 386Q664 388 662 376Z', brown[5], brown[2], 1.8)
    s.p('M764 334Q774 350 768 370', 'none', brown[1], 2.6, .7)
    with s.inside(HIS_THUMB + 'Z'), s.g(at=(2, 14)): s.p(HER_THUMB + 'Z', brown[0], op=.5)
    s.p(HER_THUMB + 'Q606 344 580 300Z', wool)
    s.p('M584 306Q610 342 652 338', 'none', red[1], 2.6, .7)
    s.p(HER_THUMB, 'none', INK, 3.4)
    s.p('M614 282C636 262 668 252 704 254C744 256 780 268 802 286', 'none', '#ffc0a0', 4, .6)
    bars(s)


with s.g('vid_greenhouseext_handshake'):
    with s.still(): together()
    with s.still(.5): hands()


def they():
    with s.g(at=(470, 306), scale=.9), cast.lit_by(s, '#c4d0ec', .35): cast.anna(s, 'glad', 16)
    with s.g(at=(886, 276), scale=.94), cast.lit_by(s, '#c4d0ec', .35): cast.james(s, 'glad', -14)


films.near(s, 'vid_greenhouseext_handshake', they, lambda: films.flakes(s, 30, '#fff6c8', 4, .8))
s.save()

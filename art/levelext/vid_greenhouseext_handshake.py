"""James is himself again: he and Anna, and then their hands."""
import films
from greenhouse import *

s = film()


def together():
    garden(s, .2)
    s.glow(683, 260, 520, 360, s.m['light'], .5)
    bars(s)


def sleeve(x, way, cloth, skin):
    """An arm that comes from one side, and its hand."""
    with s.g(at=(x, 380), scale=(way, 1), turn=-4 * way):
        s.p('M-640 -96 L-150 -74 V74 L-640 104 Z', s.down(cloth[4], cloth[3], cloth[1]), INK, 5)
        s.p('M-190 -84 H-138 Q-126 0 -138 84 H-190 Q-178 0 -190 -84 Z', s.down(cloth[5], cloth[3], cloth[1]), INK, 5)
        s.p('M-142 -58 Q-60 -86 20 -66 Q76 -52 84 -10 Q80 44 20 58 Q-60 74 -142 58 Z',
            s.down(skin[4], skin[3], skin[1]), INK, 5)


def hands():
    garden(s, .4)
    s.glow(683, 370, 420, 300, s.m['light'], .7)
    brown, fair = cast.SKIN['brown'], cast.RED  # she keeps her gloves on
    sleeve(720, -1, cast.NAVY, brown)
    sleeve(640, 1, cast.RED, fair)
    for i in range(4):  # his fingers lie around her hand
        x = 596 + i * 4
        s.p(f'M{x + 96} {338 + i * 26} Q{x + 30} {322 + i * 27} {x} {338 + i * 26} Q{x - 12} {354 + i * 26} {x + 8} '
            f'{362 + i * 25} Q{x + 50} {362 + i * 25} {x + 100} {366 + i * 25} Z', s.down(brown[4], brown[3]), INK, 4)
    s.p('M640 306 Q690 262 742 296 Q760 316 736 330 Q700 316 662 334 Z', s.down(fair[4], fair[3]), INK, 4)
    bars(s)


with s.g('vid_greenhouseext_handshake'):
    with s.still(): together()
    with s.still(.5): hands()


def they():
    with s.g(at=(470, 306), scale=.9): cast.anna(s, 'glad', 16)
    with s.g(at=(886, 276), scale=.94): cast.james(s, 'glad', -14)


films.near(s, 'vid_greenhouseext_handshake', they, lambda: films.flakes(s, 30, '#fff6c8', 4, .8))
s.save()

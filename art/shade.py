"""One pool of light, and shade around it: what makes a wall a place."""
from kit import n


def pool(s, x, y, r=74, dark=.82, w=760, h=520):
    """The light falls where one is to look; the rest lies in shade."""
    s.p([(0, 0), (w, 0), (w, h), (0, h)], s.grad('radial', f'cx="{n(x / w * 100)}%" cy="{n(y / h * 100)}%" r="{r}%"',
        ((0, s.m['dark'], 0),
        (.4, s.m['dark'], .04), (.74, s.m['dark'], dark * .55), (1, s.m['dark'], dark))))


def colour(s, x, y, near, far=None, dark=.85, clear=.42, r=74):
    """Around x, y there is light. The rest takes the colour of the hour: evening, a cellar, the water beside it."""
    where = f'cx="{x * 100 / s.w:.0f}%" cy="{y * 100 / s.h:.0f}%" r="{r}%"'
    s.p([(0, 0), (s.w, 0), (s.w, s.h), (0, s.h)], s.grad('radial', where, ((clear, near, 0), (1, far or near, dark))))

"""One pool of light, and shade around it: what makes a wall a place."""
from kit import n


def pool(s, x, y, r=74, dark=.82, w=760, h=520):
    """The light falls where one is to look; the rest lies in shade."""
    s.p([(0, 0), (w, 0), (w, h), (0, h)], s.grad('radial', f'cx="{n(x / w * 100)}%" cy="{n(y / h * 100)}%" r="{r}%"',
        ((0, s.m['dark'], 0),
        (.4, s.m['dark'], .04), (.74, s.m['dark'], dark * .55), (1, s.m['dark'], dark))))

"""The castle centuries ago: its stone is new, its cloth has not faded, and a low sun shines in."""
from kit import CHAPTER, n

YOUNG = CHAPTER['extra'] | dict(
    sky=['#23384e', '#44647f', '#7d9cab', '#c4c8aa', '#f2dba0', '#fff3cf'],
    stone=['#1d1711', '#46392b', '#806c54', '#b9a17e', '#e6d3ae', '#fff5dd'],
    cloth=['#20060d', '#560f20', '#932436', '#c5484a', '#ea8672', '#ffcdb0'],
    iron=['#0e1417', '#222d34', '#414f57', '#708188', '#abb9bb', '#ebf1ef'], light='#ffdf9c', dark='#0b0705')


def pool(s, x, y, r=74, dark=.82, w=760, h=520):
    """The light falls where one is to look; the rest lies in shade."""
    s.p([(0, 0), (w, 0), (w, h), (0, h)], s.grad('radial', f'cx="{n(x / w * 100)}%" cy="{n(y / h * 100)}%" r="{r}%"', ((0, s.m['dark'], 0),
        (.4, s.m['dark'], .04), (.74, s.m['dark'], dark * .55), (1, s.m['dark'], dark))))

"""The castle centuries ago: its stone is new, its cloth has not faded, and a low sun shines in."""
from kit import CHAPTER

YOUNG = CHAPTER['extra'] | dict(
    sky=['#23384e', '#44647f', '#7d9cab', '#c4c8aa', '#f2dba0', '#fff3cf'],
    stone=['#1d1711', '#46392b', '#806c54', '#b9a17e', '#e6d3ae', '#fff5dd'],
    cloth=['#20060d', '#560f20', '#932436', '#c5484a', '#ea8672', '#ffcdb0'],
    iron=['#0e1417', '#222d34', '#414f57', '#708188', '#abb9bb', '#ebf1ef'], light='#ffdf9c', dark='#0b0705')

"""The castle centuries ago: its stone is new, its cloth has not faded, and the sun goes down."""
from kit import CHAPTER

YOUNG = CHAPTER['extra'] | dict(
    sky=['#241d3a', '#3c3f6e', '#8a5578', '#e0805a', '#ffc878', '#ffe6a8'],
    stone=['#1d1711', '#46392b', '#806c54', '#b9a17e', '#e6d3ae', '#fff5dd'],
    cloth=['#20060d', '#560f20', '#932436', '#c5484a', '#ea8672', '#ffcdb0'],
    iron=['#0e1417', '#222d34', '#414f57', '#708188', '#abb9bb', '#ebf1ef'], light='#ffdf9c', dark='#0b0705')
NIGHT = '#141030'  # the shade, now that the sun goes down

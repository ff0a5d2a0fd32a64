"""Vozo's bag. Purse and device come out and go back; then the ticket comes to light, and what lies under it."""
import cast
import items
import things
from views import *

NAME = 'deploy_inv_annabag'
RED = ['#3a0a12', '#6d1a24', '#a02c34', '#c8454a', '#e8786a', '#ffc0a4']
FRONT = 'M128 206Q320 250 512 206L534 372Q538 404 504 404H136Q102 404 106 372Z'
PURSE, DEVICE, TICKET, SCISSORS = (226, 178), (402, 192), (318, 160), (322, 176)


def behind():
    """Handles, and the lining that one looks into."""
    s.shadow(330, 392, 280, 34, .6)
    for d in ('M196 150Q186 20 320 20Q454 20 444 150',):
        s.p(d, 'none', INK, 27)
        s.p(d, 'none', RED[1], 21)
        s.p(d, 'none', RED[3], 7, .8)
    s.p('M128 206Q136 112 320 108Q504 112 512 206L500 270H140Z', s.down(RED[2], RED[1]), INK, 3)
    s.p('M146 204Q156 128 320 124Q484 128 494 204L480 290H160Z', s.down('#3a1a2c', '#1a0a18'), INK, 2)
    for i in range(9): s.p(f'M{172 + i * 37} {150 - abs(i - 4) ** 1.4 * -4}v90', 'none', '#5a2c48', 2, .6)


def front(shade=.4):
    s.p(FRONT, s.slant(RED[4], RED[3], RED[1]), INK, 3.4)
    with s.inside(FRONT): s.p('M100 196Q320 246 540 196V240Q320 284 100 236Z', '#1a060c', op=shade * .5)
    s.p('M134 216Q320 258 506 216M118 384Q320 396 522 384', 'none', RED[5], 2.4, .7)
    for x in (172, 468):
        s.disc(x, 232, 11, 'gold')
        s.mark(circle(5, x, 232), INK, 2)


def flap(lift=0):
    """The lid: shut, or half way up."""
    low = 316 - lift
    s.p(f'M122 208Q124 104 320 98Q516 104 518 208Q512 {low - 40} 470 {low - 20}Q320 {low + 34} 170 {low - 20}'
        f'Q128 {low - 40} 122 208Z', s.slant(RED[5], RED[3], RED[2]), INK, 3.4)
    s.p(f'M136 208Q140 118 320 112Q500 118 504 208Q498 {low - 52} 462 {low - 34}Q320 {low + 16} 178 {low - 34}'
        f'Q142 {low - 52} 136 208Z', 'none', RED[5], 2, .6)
    s.disc(320, low + 4, 22, 'gold', None, 2.4)
    s.disc(320, low + 4, 10, RED[3])


def stands_in(x, y, draw):
    """What stands in the bag is covered by its front."""
    with s.inside('M0 0H640V206H512Q320 250 128 206H0Z'): draw(x, y)


def purse(x, y, k=1.):
    with s.g(at=(x, y), scale=k):
        s.solid(rounded(-62, -44, 62, 50, 18), '#e0a0a8', 2)
        s.mark('M-62 -8Q0 8 62 -8', INK, 2.4, .7)
        s.mark('M-50 -34H50', '#ffe6e4', 3, .7)
        s.disc(0, 4, 11, 'gold')


def open_purse():
    """Coins, a stub, and the three of them in a frame."""
    s.shadow(320, 384, 230, 26, .7)
    s.solid('M110 216L146 84Q150 70 166 70H474Q490 70 494 84L530 216Z', '#c8848e', 3)
    s.p('M140 248V208L166 92H474L500 208V248Z', s.down('#7a3a4a', '#5a2434'), INK, 2.4)
    s.solid('M190 102H330V206H190Z', '#f5e8cb', 2)
    with s.inside('M197 109H323V199H197Z'):
        s.p('M197 109H323V199H197Z', s.down('#5f9cbf', '#c4e6f2'))
        for who, x, size in ((cast.james, 224, .2), (cast.brown, 296, .2), (cast.anna, 260, .22)):
            with s.g(at=(x, 160), scale=size): who(s, 'glad', x > 260 and -9 or 9)
    s.solid('M354 116L452 104L456 146L358 160Z', '#e3cfa6', 2)
    s.mark('M366 130l60 -7M368 144l74 -9', '#54402a', 3)
    for x, y, r in ((372, 196, 22), (432, 196, 21), (402, 188, 23)): s.disc(x, y, r, 'gold')
    s.solid('M104 216Q320 244 536 216L542 350Q544 382 512 382H128Q96 382 98 350Z', '#e0a0a8', 3)
    s.mark('M116 238Q320 264 524 238M120 364H520', '#ffe6e4', 3, .8)
    s.mark('M180 300h280', '#a8646e', 3, .5)
    s.disc(320, 232, 17, 'gold', None, 2.4)


def device(x, y, k=1.1): s.lay(items.device, x, y, k, -9, high=0, colour=items.RED)


def large_device():
    """Off, with a torn wire: nobody can be called with it."""
    s.shadow(320, 394, 170, 22, .7)
    s.lay(items.device, 320, 226, 3.3, 0, high=1, colour=items.RED, state='off')
    s.p('M262 116L300 156L284 178L330 206L318 236', 'none', '#bfe4ee', 4)
    s.p('M300 156L352 142M284 178L250 190', 'none', '#bfe4ee', 2.6)


s = case(NAME, 'one', 'wood')
with s.g(f'grd_{NAME}_inside'): behind()
with s.g(f'spr_{NAME}_nailscissors'): stands_in(*SCISSORS, lambda x, y: s.lay(items.nail_scissors, x, y, 1.15, 180, high=0))
with s.g(f'spr_{NAME}_annaticket'): stands_in(*TICKET, lambda x, y: s.lay(things.ticket, x, y, 1.25, -82, high=0))
with s.g(f'spr_{NAME}_device'): stands_in(*DEVICE, device)
with s.g(f'spr_{NAME}_purse'): purse(*PURSE)
with s.g(f'anm_{NAME}_bag_open'):
    for lift in (0, 16, 32, 48, 64, 80, 96, None):
        with s.still():
            front()
            if lift is not None: flap(lift)
with s.g(f'anm_{NAME}_purse_open'):
    with s.still(): purse(320, 226, 3.4)
    with s.still(.4): open_purse()
with s.g(f'anm_{NAME}_device_open'):
    with s.still(): large_device()
s.save()

"""The heir's diary. A cameo opens it; on three pages pictures are missing, and the last one hides two things."""
import cast
import items
from views import *

NAME = 'deploy_inv_heirdiary'
PAPER = CHAPTER['one']['paper']
X, Y = 320, 210  # the middle of the book
GREEN = ['#10282a', '#1e443f', '#2f5f58', '#4b8478', '#7cb0a0', '#c4e0cc']
GAPS, LOOSE = (130, 320, 510), 308  # where pictures belong, and where they lie
LOCK = X + 4, Y


def cover():
    """Green leather with brass corners, and an oval hollow in the middle."""
    s.p('M52 30H570Q592 30 592 52V372Q592 394 570 394H52Z', s.down(PAPER[4], PAPER[2]), INK, 3)
    for y in range(360, 394, 7): s.p(f'M60 {y}H588', 'none', PAPER[1], 1.4, .6)
    s.p('M40 22H566Q586 22 586 42V358Q586 376 566 376H40Q30 376 30 366V32Q30 22 40 22Z', s.slant(GREEN[4], GREEN[2], GREEN[1]),
        INK, 3.4)
    s.p('M40 22H82V376H40Q30 376 30 366V32Q30 22 40 22Z', s.across(GREEN[1], GREEN[3], GREEN[1]), INK, 2.4)
    s.p('M104 44H564V354H104Z', 'none', '#e0ac4a', 5)
    s.p('M114 54H554V344H114Z', 'none', '#e0ac4a', 1.8, .8)
    for x, a in ((586, -1), (84, 1)):
        for y, b in ((22, 1), (376, -1)):
            if a > 0: continue
            s.p(f'M{x} {y}h{a * 74}q{-a * 10} {b * 34} {-a * 34} {b * 40}q{-a * 30} {b * 8} {-a * 40} {b * 34}Z',
                s.slant('#fff0b8', '#e0ac4a', '#9a6a22'), INK, 2.4)
    for x in (196, 444):
        for y in (96, 302):
            with s.g(at=(x, y), scale=1.5 if x < 300 else (-1.5, 1.5)):
                s.p('M-34 0Q-20 -24 0 -14Q16 -4 4 6Q-6 8 -4 -2M-34 0Q-20 24 0 14', 'none', '#e0ac4a', 3)
    s.p(f'M400 {Y - 34}H586V{Y + 34}H400Z', s.down('#8f5633', '#643824'), INK, 3)
    s.p(f'M408 {Y - 25}H584M408 {Y + 25}H584', 'none', '#e9b783', 2)


def lock(cameo=False, light=0):
    s.p(circle(104, *LOCK, 126), s.slant('#fff0b8', '#e0ac4a', '#9a6a22'), INK, 3)
    for i in range(16):
        x, y = (94 * math.cos(i * math.tau / 16), 115 * math.sin(i * math.tau / 16))
        s.oval(LOCK[0] + x, LOCK[1] + y, 5, None, items.RED if i % 2 else '#fff6d6', INK, 1.4)
    s.p(circle(80, *LOCK, 100), s.slant('#160c0c', '#3a2a22'), INK, 3)
    if not cameo: s.p(circle(52, *LOCK, 70), 'none', '#e0ac4a', 2.4, .5)  # what it asks for is an oval
    if light: s.oval(*LOCK, 80, 100, BRIGHT, op=light)


def spread():
    """Two pages lie open."""
    s.p('M22 40H618V396H22Z', s.slant(GREEN[3], GREEN[2], GREEN[1]), INK, 3.4)
    for k in (8, 4, 0):
        s.p(f'M{30 + k} {42 - k}Q180 {22 - k} 320 {40 - k}Q460 {22 - k} {610 - k} {42 - k}V{384 - k}Q460 {366 - k} 320 {386 - k}'
            f'Q180 {366 - k} {30 + k} {384 - k}Z', s.across(PAPER[4], PAPER[5], (.46, PAPER[4], 1), (.5, PAPER[2], 1),
            (.54, PAPER[4], 1), PAPER[5], PAPER[4]), INK, 1.6)


def page_turning(k):
    """A leaf on its way from right to left."""
    x = 320 + 290 * k
    s.p(f'M320 36Q{n(320 + 140 * k)} {n(4 - 20 * (1 - abs(k)))} {n(x)} {n(18 - 24 * (1 - abs(k)))}V{n(372 - 10 * (1 - abs(k)))}'
        f'Q{n(320 + 140 * k)} 356 320 384Z', s.across(PAPER[3], PAPER[5]) if k > 0 else s.across(PAPER[5], PAPER[3]), INK, 2.4)


def frame(x, y, w=118, h=112):
    """Where a picture was: corners of photo mounts, and paler paper."""
    s.p(rounded(x - w / 2, y - h / 2, x + w / 2, y + h / 2, 2), PAPER[3], PAPER[1], 2)
    s.p(rounded(x - w / 2 + 7, y - h / 2 + 7, x + w / 2 - 7, y + h / 2 - 7, 2), '#cdb583', op=.7)
    for a in (-1, 1):
        for b in (-1, 1):
            u, v = x + a * (w / 2 + 3), y + b * (h / 2 + 3)
            s.p([(u, v), (u - a * 24, v), (u, v - b * 24)], '#6b3a24', INK, 1.4)


# ---- Nine pictures, 112 by 106, around 0 0

BOX = 'M-56 -53H56V53H-56Z'


def father():
    """He married into the family: the heir has her hair from him."""
    s.p(BOX, s.down('#6b8f86', '#2f5f58'))
    s.p('M-56 30H56V53H-56Z', s.down('#a67a50', '#6b4a30'))
    with s.g(at=(-8, 2), scale=2.9): items.kin(s, hair='ginger', coat='#6b3a2a', beard=128, eyes='#4f7a9a')
    s.p('M-2 14L52 6L55 44L2 50Z', s.slant('#dcefff', '#7aa8c8'), INK, 2)
    s.p('M8 40V28L26 16L44 24V36M20 38V30h8v8M12 22l30 -5', 'none', '#ffffff', 2.2)


def mother():
    """Ada, as she hangs in the study."""
    s.p(BOX, s.down('#8a4a5a', '#4d2032'))
    with s.g(at=(-14, 0), scale=2.7): items.kin(s, hair='chestnut', coat='#34568f', long=True, eyes='#5a8a4a', turn=14)
    s.p('M-56 34H56V53H-56Z', '#2a1a18', INK, 2)
    s.p('M-52 28H52V42H-52Z', '#fffaf0', INK, 1.6)
    for i in range(13): s.p(f'M{-44 + i * 8} 28V42', 'none', INK, 1)
    for i in (0, 1, 3, 4, 5, 7, 8, 10, 11): s.p(f'M{-44 + i * 8} 28V36', 'none', INK, 4)
    s.p('M24 -40h26v30h-26Z', '#fff6e0', INK, 1.6)
    s.p('M28 -32h18M28 -25h18M28 -18h18', 'none', INK, 1)


def dog():
    s.p(BOX, s.down('#a8c8a0', '#5a8a5a'))
    grey = '#8f8a86'
    with s.g(at=(0, 6), scale=.94):
        s.solid('M-40 50Q-44 10 -16 2L18 4Q42 14 38 50Z', grey)
        s.solid('M-26 -2Q-34 -40 -6 -42Q14 -44 22 -24L46 -16Q50 -6 40 -2L14 4Q4 20 -14 14Q-26 10 -26 -2Z', '#a8a29c')
        s.solid('M-22 -34Q-40 -30 -38 -6Q-28 -2 -20 -14Z', '#6a645f')
        s.dot(10, -22, 4, INK)
        s.dot(45, -12, 5.4, INK)
        s.mark('M20 0q10 2 18 -3M-14 20l-6 10M0 22l-4 12M14 20v12', INK, 2)
        s.wire('M-24 8Q-8 22 12 10', 6, items.RED)


def sailing():
    s.p(BOX, s.down('#8fc0d4', '#dcefe8'))
    s.p('M-56 24H56V53H-56Z', s.down('#3f7fa6', '#1f4a70'))
    s.solid('M-36 16H38Q34 38 20 40H-20Q-34 36 -36 16Z', '#7a4a2c')
    for x, y in ((-16, -34), (14, -42)):
        s.mark(f'M{x} 16V{y}', INK, 3, 1)
        s.solid(f'M{x - 17} {y + 4}h34q-4 10 0 19h-34q4 -9 0 -19Z', '#fff6e0', 1.4)
        s.solid(f'M{x - 20} {y + 26}h40q-5 11 0 21h-40q5 -10 0 -21Z', '#f0e2bf', 1.4)
    s.mark('M-50 46q8 -6 16 0t16 0t16 0t16 0t16 0', '#bfe4f5', 2.4, .9)


def berg():
    s.p(BOX, s.down('#10264a', '#3f7fa6'))
    s.p('M-56 28H56V53H-56Z', s.down('#1f4a70', '#0c2440'))
    s.facets([(-46, 34), (-34, -4), (-14, -40), (6, -46), (24, -14), (44, 6), (50, 34)], 24, ICE['berg'], .74, .4, .1, seed=5)
    s.p([(-46, 34), (-34, -4), (-14, -40), (6, -46), (24, -14), (44, 6), (50, 34)], 'none', INK, 2)
    with s.g(at=(-22, 38), turn=18, scale=.5): s.solid('M-30 -8H30Q26 12 14 14H-16Q-28 10 -30 -8Z', '#7a4a2c')


def cave():
    s.p(BOX, s.down('#34587f', '#1d3557'))
    s.facets([(-56, -53), (56, -53), (56, 53), (-56, 53)], 26, ICE['rock'], .5, .35, seed=8)
    s.p('M-40 53Q-46 -30 0 -34Q46 -30 40 53Z', s.round((0, '#ffb14d', 1), (.6, '#7a3418', 1), (1, '#1a0c10', 1)), INK, 2.4)
    s.glow(0, 26, 44, 44, '#ffd98a', .9)
    s.p('M-14 38Q-22 18 -6 4Q-4 14 2 16Q4 6 2 -2Q22 14 14 38Z', s.down('#fff4cf', '#ffb14d', '#e0682f'), INK, 1.6)
    s.wire('M-22 42L22 36M-22 36L22 42', 6, '#7a4a2c')


def chip_picture():
    s.p(BOX, s.down('#f0e2bf', '#c9ab78'))
    s.lay(items.gate_chip, 0, 0, .84, -8)


def grave():
    s.p(BOX, s.down('#1d3557', '#5f8db0'))
    s.oval(34, -34, 10, None, '#eaf8ff')
    s.p('M-56 30Q0 14 56 30V53H-56Z', '#2f6a52')
    s.solid('M-24 38V-14Q-22 -38 2 -38Q26 -38 28 -14V38Z', '#93a0aa')
    s.mark('M-12 -12H16M-12 -2H16M-6 8H10', INK, 3, .6)
    with s.g(at=(32, 36), scale=.5): s.solid('M-12 0Q-20 -20 0 -24Q20 -20 12 0Z', items.RED)


def knight():
    s.p(BOX, s.down('#54403a', '#1f1620'))
    with s.g(at=(0, -2), scale=.3): cast.knight(s, 'angry', 0)


PICTURES = {1: (father, mother, dog), 2: (sailing, berg, cave), 3: (chip_picture, grave, knight)}
LIES = {1: (2, 3, 1), 2: (3, 1, 2), 3: (3, 2, 1)}  # in this order under the gaps


def photo(page, piece, x, y):
    with s.g(at=(x, y)):
        s.p('M-58 -50H60V58H-58Z', INK, op=.35)
        s.p('M-60 -57H60V57H-60Z', '#fffaf0', INK, 2)
        with s.inside(BOX): PICTURES[page][piece - 1]()
        s.p(BOX, 'none', INK, 1.4)


def loose(page, piece): photo(page, piece, GAPS[LIES[page].index(piece)], LOOSE)


def empty():
    spread()
    for x in GAPS: frame(x, 140)


def ornament(page):
    """A page that is whole again: a garland around it."""
    for a in (-1, 1):
        s.p(f'M320 62Q{320 + a * 150} 40 {320 + a * 278} 66V180', 'none', '#b07a2a', 3)
        s.oval(320 + a * 278, 184, 5, 8, items.RED, INK, 1.4)
        for i in range(6): s.oval(320 + a * (48 + i * 42), 58 - (i % 2) * 5, 5, None, items.RED if i % 2 else '#e0ac4a', INK, 1.4)


def hollow():
    """The last leaves are glued together and cut out: a place to hide things."""
    spread()
    for x in (184, 456):
        s.p(rounded(x - 92, 104, x + 92, 304, 10), s.down('#8a6a44', '#c9ab78'), INK, 3)
        s.p(rounded(x - 80, 116, x + 80, 296, 8), s.down('#5c2430', '#86344a'), INK, 2)


s = case(NAME, 'one', 'wood')
with s.g(f'anm_{NAME}_cover'):
    with s.still():
        spread()
        cover()
    with s.still(.3):
        spread()
        s.p('M30 34Q60 4 250 20V396Q80 400 30 384Z', s.across(GREEN[1], GREEN[3]), INK, 3)
    with s.still(.65): empty()
for page in (2, 3):
    with s.g(f'anm_{NAME}_mmg{page}_pages'):
        for k in (.7, .1, -.6):
            with s.still():
                empty()
                page_turning(k)
        with s.still(): empty()
with s.g(f'anm_{NAME}_last_page'):
    for k in (.7, .1, -.6):
        with s.still():
            hollow()
            page_turning(k)
    with s.still(): hollow()
with s.g(f'spr_{NAME}_cemeterygatechip'): s.lay(items.gate_chip, 184, 206, 1.4, -6)
with s.g(f'spr_{NAME}_mcgraymonogram'): s.lay(items.monogram, 456, 206, 1.4)
for page in PICTURES:
    for piece in LIES[page]:
        with s.g(f'spr_{NAME}_e{page}_{piece}_tag'): loose(page, piece)
for page in PICTURES:
    for piece in (1, 2, 3):
        with s.g(f'grd_{NAME}_gap{page}_{piece}'): frame(GAPS[piece - 1], 140)
        with s.g(f'spr_{NAME}_e{page}_{piece}'): loose(page, piece)
    with s.g(f'anm_{NAME}_text_and_image{page}'):
        for light in (0, 1, 0):
            with s.still():
                ornament(page)
                if light: s.glow(320, 140, 300, 110, BRIGHT, .6)
with s.g(f'grd_{NAME}_next_page'):
    s.p('M536 350H596L612 372L596 394H536Z', s.slant('#a5322c', '#7a1d1a'), INK, 2.4)
    s.p('M552 372H586M576 362L587 372L576 382', 'none', '#ffe9b0', 4)
with s.g(f'spr_{NAME}_cover'):
    spread()
    cover()
with s.g(f'anm_{NAME}_cameo_hh'):
    for light in (0, .5, 0):
        with s.still(): lock(light=light)
with s.g(f'anm_{NAME}_cameo'):
    with s.still(): lock()
    with s.still(.5):
        lock(True)
        s.lay(items.cameo, *LOCK, 1.84, high=0)
s.moves(f'anm_{NAME}_cameo', items.cameo, (0, LOCK[0] + 60, LOCK[1] - 50, 14), (.44, *LOCK), size=1.84, end=.5)
s.save()

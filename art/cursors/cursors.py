"""The pointers, 40 across. The middle of each picture is the point that presses."""
from ui import *

# The point that presses.
TIPS = dict(cursor=(3, 3), cursor_loupe=(16, 16), cursor_get=(16, 8), cursor_get_w=(16, 8), cursor_hand=(12, 4),
    cursor_hand_w=(12, 4), cursor_finger=(12, 4), cursor_use=(16, 12), cursor_up=(20, 6), cursor_down=(20, 34),
    cursor_left=(6, 20), cursor_right=(34, 20), cursor_dialog=(8, 32), cursor_lock=(18, 18),
    system_up=(14, 4), system_question=(4, 4))
POINTERS = {}
GLOVE = dict(pale=['#a9794f', '#e2bd8c', '#fff0d0'], red=['#7a1b22', '#cf4238', '#ff9a7c'])


def pointer(name):
    def keep(draw):
        POINTERS[name] = draw
        return draw
    return keep


def glove(s, fingers, thumb, kind, palm='M10 21 H28 Q31 28 27 34 H13 Q9 28 10 21 Z', wide=5):
    k = GLOVE[kind]
    for d in (*fingers, thumb): s.p(d, 'none', INK, wide + 3)
    s.p(palm, INK, INK, 3.2)
    s.p(palm, s.across(k[2], k[1], k[0]))
    for i, d in enumerate((*fingers, thumb)):
        s.p(d, 'none', mix(k[2], k[0], .18 * i if i < len(fingers) else .1), wide)
    for i in range(1, len(fingers)): s.p(f'M{n(10.3 + i * 4.6)} 18.4 v5', 'none', k[0], 1.2)
    s.p('M12 36 H28', 'none', INK, 6.4)
    s.p('M12 36 H28', 'none', BRASS[4] if kind == 'pale' else '#fff0dc', 3.4)


POINT = ['M12.4 22 V6.4', 'M17.2 22 V17', 'M21.8 22 V17.4', 'M26.2 23 V19.6']
GRAB = ['M12.4 22 Q9.6 15 11.6 10', 'M17 21 Q15.4 12 17.4 7', 'M21.8 21 Q22.4 13 23.6 8.6',
    'M26.2 23 Q28.6 17 29.2 13.4']
for end, kind in (('', 'pale'), ('_w', 'red')):
    pointer('cursor_hand' + end)(lambda s, k=kind: glove(s, POINT, 'M12.6 30 Q7 27 5.4 21.6', k))
    pointer('cursor_get' + end)(lambda s, k=kind: glove(s, GRAB, 'M13 30 Q6 28 4 21', k))
pointer('cursor_finger')(lambda s: glove(s, POINT, 'M12.6 30 Q7 27 5.4 21.6', 'pale'))


@pointer('cursor_use')
def _(s):
    glove(s, ['M12.4 22 V16', 'M17.2 22 V15', 'M21.8 22 V15.4', 'M26.2 23 V17.6'], 'M12.6 29 Q8 26 8.6 22', 'pale')
    d = 'M30 2.4 L32.2 7.6 L37.6 9.8 L32.2 12 L30 17.4 L27.8 12 L22.4 9.8 L27.8 7.6 Z'
    s.p(d, INK, INK, 3)
    s.p(d, s.slant('#ffffff', '#8fe3ff'))


@pointer('cursor')
def _(s):
    o = [(3, 3), (3, 28), (9.2, 22.4), (13.4, 31.6), (18.4, 29.4), (14.2, 20.4), (22.4, 19.6)]
    s.p(o, INK, INK, 3.4)
    s.p(o, '#f7ead0')
    s.p([(3, 3), (22.4, 19.6), (14.2, 20.4), (18.4, 29.4), (16, 30.5), (10.6, 19)], '#c9a468')


@pointer('cursor_loupe')
def _(s):
    s.p('M25 25 L35 35', 'none', INK, 9)
    s.p('M25 25 L35 35', 'none', BRASS[2], 5.6)
    s.p('M25.4 23.6 L35.6 33.8', 'none', BRASS[5], 1.6)
    s.oval(16, 16, 11.4, None, s.round(('#d9f4ff', .18), ('#d9f4ff', .34)), INK, 6.6, 1)
    bevel(s, disc(13.2, 16, 16, 16), disc(9.6, 16, 16, 16), BRASS, .62, .34)
    s.p('M9.8 15 A6.4 6.4 0 0 1 15 9.8', 'none', '#ffffff', 2, .9)


def way(s, turn):
    a = math.radians(turn)
    r = lambda p, q: (20 + p * math.cos(a) - q * math.sin(a), 20 + p * math.sin(a) + q * math.cos(a))
    o = [r(*p) for p in ((0, -15), (14, 1), (6, 1), (6, 14), (-6, 14), (-6, 1), (-14, 1))]
    i = [r(*p) for p in ((0, -10.4), (7.4, -1.6), (3, -1.6), (3, 11), (-3, 11), (-3, -1.6), (-7.4, -1.6))]
    s.p(o, INK, INK, 4)
    bevel(s, o, i, BRASS, .58, .36)
    s.p(i, BRASS[4], BRASS[4], .6)


for name, turn in (('up', 0), ('right', 90), ('down', 180), ('left', 270)):
    pointer('cursor_' + name)(lambda s, t=turn: way(s, t))


@pointer('cursor_dialog')
def _(s):
    d = 'M8 5 H30 L35 10 V20 L30 25 H19 L8 32 L10 25 H8 L3 20 V10 Z'
    s.p(d, INK, INK, 3.4)
    s.p(d, s.slant('#fffaf0', '#ecd6a8'))
    for x in (12, 19, 26): s.oval(x, 15, 2.3, None, '#57361b')


@pointer('cursor_lock')
def _(s):
    d = 'M9 6 H27 Q27 13 20.4 18 Q27 23 27 30 H9 Q9 23 15.6 18 Q9 13 9 6 Z'
    s.p(d, INK, INK, 3.4)
    s.p(d, s.across('#eefaff', '#9fcfe0'))
    s.p('M12 11 H24 Q22 15 18 17.4 Q14 15 12 11 Z M11 29 Q13 24.4 18 22.6 Q23 24.4 25 29 Z', '#e0912f')
    for y in (5, 31):
        s.p(f'M8 {y} H28.1', 'none', INK, 7)
        s.p(f'M8 {y} H28.1', 'none', BRASS[4], 3.8)


# What the system lacks of its own, as plain as its arrow.
@pointer('system_up')
def _(s): s.p('M14 4L23 14H17V30H11V14H5Z', 'black', 'white', 1.6)


@pointer('system_question')
def _(s):
    s.p([(4, 4), (4, 22), (8, 18.4), (10.8, 25), (14, 23.6), (11.2, 17.2), (16.6, 17)], 'black', 'white', 1.6)
    for col, wide in (('white', 5.6), ('black', 2.8)):
        s.p('M20 10Q20 5 25 5Q30 5 30 9.6Q30 13 25.4 15V19M25.4 23.4V23.5', 'none', col, wide)


if __name__ == '__main__':
    WIDE = 80
    s = Sheet(WIDE * len(POINTERS), WIDE, 3)
    for i, (name, draw) in enumerate(POINTERS.items()):
        x, y = TIPS[name]
        with told(s, name, ((i + .5) * WIDE - x, WIDE / 2 - y), box=(i * WIDE, 0, WIDE, WIDE)): draw(s)
    s.save()

"""What is in walls and on them. x, y is the middle of the lower edge, which is the floor if no y is given; what hangs
has its upper end there."""
from lamps import *
from shells import *


def view(s, what, x0, y0, x1, y1):
    """What is seen through an opening: night, woods (night without the moon: a room has only one), snow, sea,
    garden, hall, dark."""
    w, h, t, r = x1 - x0, y1 - y0, s.m, random.Random(int(x0 * 7 + y1))
    sky, leaf, lamp = t['sky'], t['leaf'], t['lamp']
    R = rect(x0 - 3, y0 - 3, x1 + 3, y1 + 3)
    if what == 'dark': return s.p(R, s.down(t['dark'], mix(t['dark'], sky[1], .8)))
    if what == 'hall':
        s.p(R, s.down(lamp[0], mix(lamp[1], lamp[2], .4), lamp[0]))
        s.p([(x0, y1), (x0 + w * .3, y1 - h * .2), (x1 - w * .3, y1 - h * .2), (x1, y1)], lamp[1])
        s.p(rect(x0 + w * .3, y0 + h * .2, x1 - w * .3, y1 - h * .2), s.down(lamp[2], lamp[3]), op=.8)
        return s.glow(x0 + w / 2, y0 + h * .5, w * .8, h * .5, lamp[4], .7)
    s.p(R, s.down(sky[1], sky[2], sky[3], sky[4]) if what != 'garden' else s.down(sky[3], sky[4], sky[5]))
    if what in ('night', 'woods', 'snow', 'sea'):
        for _ in range(int(w * h / 420)):
            s.oval(r.uniform(x0, x1), r.uniform(y0, y0 + h * .6), r.choice((.5, .8, 1.2)), None, sky[5],
                op=r.uniform(.3, .9))
        mx, my, m = x0 + w * .66, y0 + h * .26, min(w, h) * .13
        if what != 'woods':
            s.glow(mx, my, m * 5, m * 5, t['light'], .55)
            s.oval(mx, my, m, None, s.slant('#ffffff', t['light']))
    if what == 'sea':
        s.p(rect(x0 - 3, y0 + h * .62, x1 + 3, y1 + 3), s.down(sky[3], sky[1]))
        for _ in range(24):
            v = r.random()
            s.p(f'M{n(x0 + w * (.66 + r.gauss(0, .04 + .16 * v)))} {n(y0 + h * (.63 + .36 * v))} h{n(3 + 10 * v)}',
                'none', sky[5], 1.3, .7)
        return
    hills = [(x0 - 4, y0 + h * .72)] + [(x0 + w * i / 6, y0 + h * r.uniform(.58, .72))
        for i in range(7)] + [(x1 + 4, y0 + h * .7)]
    pale = tone(t['leaf'], .75) if what == 'garden' else sky[3] if what in ('night', 'woods') else t['light']
    s.p(smooth(hills) + f' V{n(y1 + 4)} H{n(x0 - 4)} Z', s.down(mix(pale, sky[3], .4), mix(pale, sky[2], .5)))
    for i in range(max(3, int(w / 13))):
        x, b, k = x0 + r.uniform(0, w), y1 + 3, h * r.uniform(.22, .5)
        c = mix(leaf[2 if what == 'garden' else 1], sky[4 if what == 'garden' else 2], r.uniform(.1, .55))
        if what == 'garden': s.oval(x, b - k * .5, k * .34, k * .5, c)
        else:
            s.p([(x, b - k), (x + k * .09, b - k * .66), (x + k * .05, b - k * .66), (x + k * .16, b - k * .3),
                (x + k * .08, b - k * .3), (x + k * .2, b), (x - k * .2, b), (x - k * .08, b - k * .3),
                (x - k * .16, b - k * .3), (x - k * .05, b - k * .66), (x - k * .09, b - k * .66)], c)


def surround(s, x, y, w, h, rise=0, mat='wood', point=False, f=12, lit=.52):
    """The casing of an opening: mouldings of wood, or hewn stones."""
    s.p(arched(x + 4, y, w, h, rise, point, f + 3), s.m['dark'], op=.35)
    s.p(arched(x, y, w, h, rise, point, f), s.across(s.t(mat, lit + .16), s.t(mat, lit), s.t(mat, lit - .14)),
        s.t(mat, .02), 2)
    if mat in ('stone', 'clay'):
        t = y - h + rise
        k = max(2, round((y - t) / 34))
        for a in (-1, 1):
            for i in range(k + 1):
                u = t + (y - t) * i / k
                s.p([(x + a * w / 2, u), (x + a * (w / 2 + f), u)], 'none', s.t(mat, .05), 1.4)
        if rise and not point:
            for i in range(1, 8):
                v = math.pi * i / 8
                c, d = math.cos(v), math.sin(v)
                s.p([(x + c * w / 2, t - d * rise), (x + c * (w / 2 + f), t - d * (rise + f))], 'none', s.t(mat, .05),
                    1.4)
            s.p([(x - 9, y - h + 2), (x - 13, y - h - f - 5), (x + 13, y - h - f - 5), (x + 9, y - h + 2)],
                s.down(s.t(mat, lit + .28), s.t(mat, lit)), s.t(mat, .03), 1.6)
    else: s.p(arched(x, y, w, h, rise, point, f * .5), 'none', s.t(mat, lit - .25), 1.4, .8)
    s.p(arched(x, y, w, h, rise, point, f - 2), 'none', s.t(mat, lit + .4), 1.3, .5)


def leaf_of(s, x, y, w, h, mat='wood', kind='panels', rise=0, lit=.5, knob=1, behind='night'):
    """The leaf of a door. Kinds: panels, planks, iron, glass."""
    l, t = x - w / 2, y - h
    s.p(rect(l - 1, t - 1, l + w + 1, y + 1), s.across(s.t(mat, lit + .1), s.t(mat, lit), s.t(mat, lit - .12)))
    if kind == 'planks':
        k = max(3, round(w / 18))
        for i in range(k):
            a = l + w * i / k
            s.p(rect(a + .8, t, a + w / k - .8, y), s.across(s.t(mat, lit + .1), s.t(mat, lit - .04 - .05 * (i % 2)),
                s.t(mat, lit - .16)), s.t(mat, .04), 1.1)
            for j in range(3):
                s.p(f'M{n(a + w / k * .5)} {n(t + h * (.16 + j * .3))} q3 {n(h * .07)} 0 {n(h * .14)}', 'none',
                    s.t(mat, lit - .22), 1, .7)
        for v in (.24, .78):
            u = t + h * v
            s.p(rect(l, u - 6, l + w * .84, u + 6), s.down(s.t('iron', .7), s.t('iron', .3)), s.t('iron', .02), 1.4)
            for i in range(5): s.oval(l + 8 + i * w * .18, u, 2.3, None, s.t('iron', .85), s.t('iron', .05), .8)
    elif kind == 'iron':
        panel(s, l + 6, t + 6, w - 12, h - 12, mat, lit, 5, True)
        for i in range(9):
            for q in ((l + 14, t + 14 + i * (h - 28) / 8), (l + w - 14, t + 14 + i * (h - 28) / 8)):
                s.oval(*q, 2.4, None, s.t(mat, lit + .35), s.t(mat, .05), .8)
        s.oval(x, t + h * .26, w * .17, None, s.t('sky', .4), s.t('gold', .6), 4)
    elif kind == 'glass':

        with s.inside(rect(l + 9, t + 10, l + w - 9, y - h * .3)):
            view(s, behind, l + 9, t + 10, l + w - 9, y - h * .3)
        s.p([(l + 14, t + h * .5), (l + w * .55, t + 14)], 'none', '#ffffff', 5, .25)
        s.p(f'M{n(x)} {n(t + 10)} V{n(y - h * .3)} M{n(l + 9)} {n(t + h * .36)} H{n(l + w - 9)}', 'none',
            s.t(mat, lit + .05), 5)
        panel(s, l + 9, y - h * .26, w - 18, h * .22, mat, lit, 4)
    else:
        g = w * .1
        c = (w - 3 * g) / 2
        top = max(0, rise * .35)
        for i in (0, 1):
            for a, b in ((.05, .42), (.47, .57), (.62, .95)):
                panel(s, l + g + i * (c + g), t + top * (a < .1) + h * a, c, h * (b - a) - top * (a < .1), mat,
                    lit - .02, 4.5)
    if knob and kind != 'iron':
        s.oval(x + knob * (w * .4), y - h * .45, 5.5, None, s.round(s.t('gold', .95), s.t('gold', .6),
            s.t('gold', .3)), s.t('gold', .02), 1.4)
    if kind == 'iron':
        s.oval(x, y - h * .42, w * .15, None, 'none', s.t('gold', .1), 7)
        s.oval(x, y - h * .42, w * .15, None, 'none', s.t('gold', .7), 4)
        s.p(f'M{n(x - w * .15)} {n(y - h * .42)} h{n(w * .3)} M{n(x)} {n(y - h * .42 - w * .15)} v{n(w * .3)}', 'none',
            s.t('gold', .6), 3)


def door(s, x, y=None, w=96, h=215, mat='wood', kind='panels', rise=0, point=False, frame=None, ajar=0, behind='dark',
        lit=.52, knob=1):
    """Shut, or `ajar` by so many degrees, with what lies behind it."""
    y = s.back[3] if y is None else y
    with s.wall(x):
        surround(s, x, y, w, h, rise, frame or mat, point)
        with s.hole(arched(x, y, w, h, rise, point), 10, s.across(s.t(frame or mat, .2), s.t(frame or mat, .4))):
            if ajar: view(s, behind, x - w / 2 - 8, y - h - 8, x + w / 2 + 8, y + 8)
            else:
                leaf_of(s, x, y, w, h, mat, kind, rise, lit, knob, 'night' if behind == 'dark' else behind)
                s.p(rect(x - w / 2 - 2, y - h - 2, x + w / 2 + 2, y - h + 16),
                    s.down((s.m['dark'], .55), (s.m['dark'], 0)))
        s.p(arched(x, y, w, h, rise, point), 'none', s.t(frame or mat, .02), 1.8)
        if ajar:
            hinge = x - w / 2 if ajar > 0 else x + w / 2
            a = 1 if ajar > 0 else -1
            with s.turned(hinge, 0, -ajar):
                # The arch is cut off the leaf where it is seen.
                with s.inside(arched(a * w / 2, y, w, h, rise, point)):
                    leaf_of(s, a * w / 2, y, w, h, mat, kind, rise, lit, a)
                s.p(arched(a * w / 2, y, w, h, rise, point), 'none', s.t(mat, .02), 2)


def doorway(s, x, y=None, w=110, h=230, rise=55, point=False, mat='stone', behind='hall', deep=22, f=18):
    """An arch that one can walk through."""
    y = s.back[3] if y is None else y
    with s.wall(x):
        surround(s, x, y, w, h, rise, mat, point, f)
        with s.hole(arched(x, y, w, h, rise, point), deep, s.across(s.t(mat, .62), s.t(mat, .3),
                s.t(mat, .2))), s.inside(arched(x, y, w, h, rise, point)):
            view(s, behind, x - w / 2, y - h, x + w / 2, y)
        s.p(arched(x, y, w, h, rise, point), 'none', s.t(mat, .02), 1.8)


def window(s, x, y, w=90, h=190, rise=0, point=False, behind='night', panes=(2, 3), mat='wood', frame=None, lead=False,
        glow=True):
    """y is its sill. `lead`: small panes of old glass."""
    with s.wall(x):
        surround(s, x, y, w, h, rise, frame or mat, point, 10)
        with s.hole(arched(x, y, w, h, rise, point), 12, s.across(s.t(frame or mat, .25), s.t(frame or mat, .55))):
            l, t = x - w / 2, y - h
            with s.inside(arched(x, y, w, h, rise, point)): view(s, behind, l, t, x + w / 2, y)
            if lead:
                for i in range(-int(h / 18), int((w + h) / 18) + 1):
                    s.p(f'M{n(l + i * 18)} {n(t)} l{n(h)} {n(h)} M{n(l + i * 18)} {n(t)} l{n(-h)} {n(h)}', 'none',
                        s.t('iron', .12), 1.5, .8)
            s.p([(l + w * .1, t + h * .62), (l + w * .62, t + h * .12), (l + w * .8, t + h * .12),
                (l + w * .1, t + h * .8)], '#ffffff', op=.09)
            bars = ''.join(f'M{n(l + w * i / panes[0])} {n(t)} V{n(y)} '
                for i in range(1, panes[0])) + ''.join(f'M{n(l)} {n(t + h * i / panes[1])} H{n(l + w)} '
                for i in range(1, panes[1]))
            if bars:
                s.p(bars, 'none', s.t(mat, .04), 6)
                s.p(bars, 'none', s.t(mat, .5), 3.6)
                s.p(bars, 'none', s.t(mat, .8), 1, .6)
        s.p(arched(x, y, w, h, rise, point), 'none', s.t(frame or mat, .02), 1.8)
        s.box(x - w / 2 - 17, y, x + w / 2 + 17, y + 9, 0, 15, frame or mat, .56, 1.6)
        q = s.point(x, y - h / 2)
    if glow: s.shine(*q, w * 1.25, h * .85, s.m['light'], .3)


def porthole(s, x, y, r=34, mat='gold', behind='sea'):
    """x, y is its middle."""
    with s.wall(x):
        c = (lambda q: f'M{n(x - q)} {n(y)} A{n(q)} {n(q)} 0 1 1 {n(x + q)} {n(y)} A{n(q)} {n(q)} 0 1 1 '
            f'{n(x - q)} {n(y)} Z')
        s.oval(x + 4, y + 6, r * 1.36, None, s.m['dark'], op=.35)
        s.oval(x, y, r * 1.34, None, s.slant(s.t(mat, .9), s.t(mat, .55), s.t(mat, .28)), s.t(mat, .02), 2)
        for i in range(8):
            a = i * math.pi / 4 + .39
            s.oval(x + math.cos(a) * r * 1.18, y + math.sin(a) * r * 1.18, r * .07, None, s.t(mat, .95), s.t(mat, .1),
                1)
        with s.hole(c(r), 10, s.t(mat, .2)), s.inside(c(r)):
            view(s, behind, x - r, y - r, x + r, y + r)
            s.p([(x - r * .6, y + r * .2), (x + r * .1, y - r * .7)], 'none', '#ffffff', 6, .3)
        s.p(c(r), 'none', s.t(mat, .02), 2)


def niche(s, x, y, w=60, h=90, rise=30, mat='stone', deep=16):
    with s.wall(x):
        surround(s, x, y, w, h, rise, mat, f=7)
        with s.hole(arched(x, y, w, h, rise), deep, s.across(s.t(mat, .1), s.t(mat, .24))):
            s.p(rect(x - w, y - h - 9, x + w, y + 9), s.slant(s.t(mat, .06), s.t(mat, .3)))
        s.p(arched(x, y, w, h, rise), 'none', s.t(mat, .02), 1.6)


def fireplace(s, x, y=None, w=190, h=170, mat='stone', fire=True, deep=34):
    y = s.back[3] if y is None else y
    with s.wall(x):
        s.box(x - w / 2, y - h, x + w / 2, y, 0, deep, mat, .5, 2)
        with s.on(out=deep):
            o, t = arched(x, y - 2, w * .58, h * .66, h * .14), y - h * .66
            for a in (-1, 1): panel(s, x + a * w * .4 - w * .07, y - h * .78, w * .14, h * .7, mat, .5, 4, True)
            with s.hole(o, deep - 6, s.t('stone', .06)):
                s.p(rect(x - w, y - h, x + w, y + 20), s.down(s.m['dark'], s.t('clay', .22 if fire else .08)))
                for r in range(int(h / 11)):
                    for c in range(-5, 6):
                        s.p(rect(x + c * 19 + 9 * (r % 2), y - r * 10 - 9, x + c * 19 + 17 + 9 * (r % 2),
                            y - r * 10 - 1), s.t('clay', .2 + .02 * ((r * 3 + c) % 3)), op=.7)
            if fire:
                with s.inside(o): s.glow(x, y - 18, w * .34, h * .5, s.m['lamp'][2], .9)
            for i, (a, b) in enumerate(((-.2, .12), (-.12, .2), (-.17, .19))):
                s.board((x + w * a, y - 9 - 4 * i), (x + w * b, y - 7 - 6 * i), 10, s.m['wood'], .35)
            if fire:
                for a, k in ((-.12, .3), (.1, .33), (-.02, .46), (.05, .24)):
                    flame(s, x + w * a, y - 12, h * k, glow=False)
            s.p(o, 'none', s.t(mat, .02), 2)
        s.box(x - w / 2 - 9, y - h - 12, x + w / 2 + 9, y - h, 0, deep + 9, mat, .62, 2)
        s.box(x - w / 2 - 12, y - 5, x + w / 2 + 12, y, deep, deep + 26, mat, .5, 1.6)
        q = s.point(x, y - h * .25, deep)
    if fire: s.shine(*q, w * 1.2, h * .95, None, .5)


def valley(s, w, h):
    """In oil: mountains, a river, and a house that somebody once lived in."""
    at = lambda *points: [(w * u, h * v) for u, v in points]
    s.p(rect(0, 0, w, h), s.down('#7fb2c8', '#c4dcd0', (.52, '#f6e0ac', 1), (1, '#f6e0ac', 1)))
    s.glow(w * .3, h * .34, w * .4, h * .3, '#fff2c4', .9)
    for u, v, r in ((.62, .16, .13), (.74, .19, .1), (.14, .12, .09)): s.oval(w * u, h * v, w * r, h * r * .3, '#fdf6e4', op=.8)
    s.p(at((0, .5), (.14, .36), (.24, .44), (.42, .24), (.58, .42), (.7, .33), (.86, .46), (1, .38), (1, .7), (0, .7)),
        s.down('#7c93ae', '#a9bcbc'))
    s.p(at((.42, .24), (.5, .33), (.45, .35), (.41, .31), (.37, .33)), '#fffaf0', op=.9)
    s.p(at((.42, .24), (.58, .42), (.62, .6), (.48, .6)), '#55708f', op=.45)
    s.p(smooth(at((-.1, .56), (.2, .49), (.5, .58), (.8, .5), (1.1, .57))) + f'V{n(h)}H0Z', s.down('#9dbb6c', '#6f9a4e'))
    s.p(smooth(at((-.1, .7), (.16, .64), (.36, .72), (.56, .84), (.56, 1.1))) + f'H{n(-w * .1)}Z', s.down('#7aa650', '#3f6a38'))
    s.p(smooth(at((1.1, .64), (.84, .62), (.66, .72), (.6, .86), (.66, 1.1))) + f'H{n(w * 1.1)}Z', s.down('#86ae56', '#456f3a'))
    s.p(smooth(at((.52, .57), (.46, .63), (.56, .7), (.5, .8), (.52, 1.05))) + 'L'
        + smooth(at((.66, 1.05), (.6, .8), (.63, .7), (.51, .63), (.54, .57)))[1:] + 'Z', s.down('#dff0ee', '#6fa3b8'))
    for u, v, k in ((.08, .72, .2), (.2, .68, .15), (.92, .7, .2), (.34, .76, .13)):
        s.p(at((u, v), (u, v + .08)), 'none', '#4a3220', max(1, w * .02))
        s.oval(w * u, h * (v - k * .3), w * k * .42, h * k * .5, s.slant('#a4c468', '#4f7a3c'), '#2c4a28', 1)
    s.p(at((.7, .68), (.7, .78), (.83, .78), (.83, .68)), s.across('#fff4dc', '#d6bf98'), '#4a3220', 1)
    s.p(at((.67, .69), (.765, .59), (.86, .69)), '#b04a34', '#4a2018', 1)
    s.p(at((.75, .72), (.75, .78), (.785, .78), (.785, .72)), '#5a3a26')


def picture(s, x, y, w=80, h=100, frame='gold', f=8, paint='hills', ground='cloth2', cord=False, askew=0):
    """`paint`: hills, sea, empty, or a function (s, w, h) that draws from the upper left corner."""
    with s.wall(x), s.g(at=(x, y - h), turn=askew):
        x, y = 0, h
        l, t = x - w / 2, y - h
        s.p(rect(l + 5, t + 7, l + w + 7, y + 9), s.m['dark'], op=.42)
        if cord: s.p(line([(l + w * .2, t), (x, t - 22), (l + w * .8, t)], False), 'none', s.t('gold', .45), 1.4)
        for q, v in (([(l, t), (l + w, t), (l + w - f, t + f), (l + f, t + f)], .82),
                ([(l, t), (l + f, t + f), (l + f, y - f), (l, y)], .7),
                ([(l + w, t), (l + w, y), (l + w - f, y - f), (l + w - f, t + f)], .42),
                ([(l, y), (l + f, y - f), (l + w - f, y - f), (l + w, y)], .34)):
            s.p(q, s.t(frame, v))
        s.p(rect(l, t, l + w, y), 'none', s.t(frame, .02), 2)
        s.p(rect(l + f * .5, t + f * .5, l + w - f * .5, y - f * .5), 'none', s.t(frame, .95), 1, .6)
        a, b = w - 2 * f, h - 2 * f
        with s.inside(rect(l + f, t + f, l + w - f, y - f)), s.g(at=(l + f, t + f)):
            if paint == 'empty':
                s.p(rect(0, 0, a, b), s.slant(s.m['dark'], s.t(ground, .2)))
                s.p([(0, 0), (a, 0), (a, 5), (5, 5), (5, b), (0, b)], s.m['dark'], op=.7)
            elif callable(paint): paint(s, a, b)
            elif paint == 'hills': valley(s, a, b)
            else: view(s, paint, 0, 0, a, b)
        s.p(rect(l + f, t + f, l + w - f, y - f), 'none', s.t(frame, .02), 1.5)


def mirror(s, x, y, w=70, h=110, frame='gold'):
    with s.wall(x):
        c = y - h / 2
        s.oval(x + 5, c + 7, w / 2 + 3, h / 2 + 3, s.m['dark'], op=.4)
        s.oval(x, c, w / 2, h / 2, s.slant(s.t(frame, .95), s.t(frame, .55), s.t(frame, .25)), s.t(frame, .02), 2)
        s.oval(x, c, w / 2 - 8, h / 2 - 8, s.slant(s.t('sky', .95), s.t('sky', .55), s.t('sky', .3)), s.t(frame, .05),
            1.6)
        s.p([(x - w * .26, c + h * .12), (x + w * .08, c - h * .3)], 'none', '#ffffff', 6, .5)
        s.p([(x - w * .12, c + h * .16), (x + w * .16, c - h * .2)], 'none', '#ffffff', 2.5, .5)


def clock_face(s, x, y, r):
    s.oval(x, y, r, None, s.slant(s.t('paper', .95), s.t('paper', .65)), s.t('gold', .5), 2.6)
    for i in range(12):
        a = i * math.pi / 6
        s.p([(x + math.sin(a) * r * .74, y - math.cos(a) * r * .74),
            (x + math.sin(a) * r * .88, y - math.cos(a) * r * .88)], 'none', s.t('iron', .1), 1.6)
    s.p([(x, y), (x - r * .4, y - r * .3)], 'none', s.t('iron', .05), 2.6)
    s.p([(x, y), (x + r * .2, y - r * .7)], 'none', s.t('iron', .05), 1.8)


def clock(s, x, y, r=26, frame='wood'):
    with s.wall(x):
        s.oval(x + 4, y - r + 6, r + 2, None, s.m['dark'], op=.4)
        s.oval(x, y - r, r, None, s.slant(s.t(frame, .85), s.t(frame, .4)), s.t(frame, .02), 2)
        clock_face(s, x, y - r, r * .78)


def curtain(s, x, y, w=60, h=220, mat='cloth', tied=0, folds=6, lit=.52, out=6):
    """Hangs from x, y. `tied` draws it to the left (-1) or right (1)."""
    with s.wall(x, out):
        l, ty = x - w / 2, y + h * .62
        tie = x + tied * w * .36
        for i in range(folds):
            a, b = l + w * i / folds, l + w * (i + 1) / folds + 1
            if tied:
                u, v = tie + (i / folds - .5) * w * .26, tie + ((i + 1) / folds - .5) * w * .26 + 1
                e, f = tie + (i / folds - .5) * w * .62, tie + ((i + 1) / folds - .5) * w * .62 + 1
                d = (f'M{n(a)} {n(y)} H{n(b)} C{n(b)} {n(y + h * .36)} {n(v)} {n(ty - h * .14)} {n(v)} {n(ty)} C{n(v)} '
                    f'{n(ty + h * .1)} {n(f)} {n(y + h * .84)} {n(f)} {n(y + h)} q{n((e - f) / 2)} 5 {n(e - f)} 0 '
                    f'C{n(e)} {n(y + h * .84)} {n(u)} {n(ty + h * .1)} {n(u)} {n(ty)} C{n(u)} {n(ty - h * .14)} {n(a)} '
                    f'{n(y + h * .36)} {n(a)} {n(y)} Z')
            else:
                j = s.rnd.uniform(-1.5, 1.5)
                d = (f'M{n(a)} {n(y)} H{n(b)} C{n(b + j)} {n(y + h * .5)} {n(b)} {n(y + h * .8)} {n(b)} {n(y + h)} '
                    f'q{n((a - b) / 2)} 5 {n(a - b)} 0 C{n(a)} {n(y + h * .8)} {n(a + j)} '
                    f'{n(y + h * .5)} {n(a)} {n(y)} Z')
            k = lit - .1 * abs(i / folds - .35)
            s.p(d, s.across(s.t(mat, k - .22), (.35, s.t(mat, k + .18), 1), s.t(mat, k - .02), s.t(mat, k - .28)),
                s.t(mat, .05), 1.1)
        if tied:
            s.p(f'M{n(tie - w * .17)} {n(ty - 4)} q{n(w * .17)} 9 {n(w * .34)} 0', 'none', s.t('gold', .05), 8)
            s.p(f'M{n(tie - w * .17)} {n(ty - 4)} q{n(w * .17)} 9 {n(w * .34)} 0', 'none', s.t('gold', .7), 5)


def curtains(s, x, y, w=130, h=230, mat='cloth', part=.36, pelmet=True):
    """A pair of them on a rod, with a window's middle at x."""
    for a in (-1, 1): curtain(s, x + a * w * (.5 - part / 2), y, w * part, h, mat, a, 5)
    with s.wall(x, 9):
        if pelmet:
            s.p(f'M{n(x - w / 2 - 6)} {n(y - 8)} H{n(x + w / 2 + 6)} V{n(y + 16)} '
                + ' '.join(f'q{n(-(w + 12) / 12)} 15 {n(-(w + 12) / 6)} 0' for _ in range(6)) + ' Z',
                s.down(s.t(mat, .75), s.t(mat, .5), s.t(mat, .3)), s.t(mat, .04), 1.8)
            s.p(f'M{n(x + w / 2 + 6)} {n(y + 13)} ' + ' '.join(f'q{n(-(w + 12) / 12)} 15 {n(-(w + 12) / 6)} 0'
                for _ in range(6)), 'none', s.t('gold', .72), 2.6)
        else:
            s.p([(x - w / 2 - 10, y - 2), (x + w / 2 + 10, y - 2)], 'none', s.t('gold', .05), 8)
            s.p([(x - w / 2 - 10, y - 3), (x + w / 2 + 10, y - 3)], 'none', s.t('gold', .7), 4.5)


def banner(s, x, y, w=60, h=170, mat='cloth', sign=3, cut=.14):
    """Hangs from a rod at x, y. `sign` is one of SIGNS, or None."""
    with s.wall(x, 4):
        l = x - w / 2
        d = (f'M{n(l)} {n(y)} H{n(l + w)} C{n(l + w + 2)} {n(y + h * .5)} {n(l + w - 2)} {n(y + h * .7)} {n(l + w)} '
            f'{n(y + h)} L{n(x)} {n(y + h * (1 - cut))} L{n(l)} {n(y + h)} C{n(l - 2)} {n(y + h * .7)} {n(l + 2)} '
            f'{n(y + h * .4)} {n(l)} {n(y)} Z')
        s.p(d, s.across(s.t(mat, .45), s.t(mat, .68), s.t(mat, .4), s.t(mat, .55), s.t(mat, .3)), s.t(mat, .03), 2)
        with s.g(at=(x, y + h * .42), scale=(.8, .82)):
            s.p([(-w * .5, -h * .48), (w * .5, -h * .48), (w * .5, h * .62), (0, h * .46), (-w * .5, h * .62)], 'none',
                s.t('gold', .65), 2.4)
        if sign is not None:
            with s.g(at=(x - w * .22, y + h * .27), scale=w * .022):
                s.p(SIGNS[sign], 'none', s.t('gold', .1), 6)
                s.p(SIGNS[sign], 'none', s.t('gold', .78), 3.4)
        s.p([(l - 8, y), (l + w + 8, y)], 'none', s.t('gold', .03), 8)
        s.p([(l - 8, y - 1), (l + w + 8, y - 1)], 'none', s.t('gold', .66), 5)


def books(s, x0, x1, y, tall, rnd=None):
    """A row of them standing at y, with a gap, a leaning one, or some that lie."""
    rnd = rnd or s.rnd
    x = x0 + 1
    while x < x1 - 6:
        kind = rnd.random()
        mat = rnd.choice(('cloth', 'cloth2', 'leaf', 'wood', 'clay', 'wall', 'cloth', 'cloth2', 'paper'))
        if kind < .05:
            x += rnd.uniform(6, 12)
            continue
        if kind < .12 and x1 - x > 34:
            v = y
            for _ in range(rnd.randint(2, 3)):
                m, h, w = rnd.choice(('cloth', 'cloth2', 'leaf', 'paper')), rnd.uniform(6, 9), rnd.uniform(25, 32)
                v -= h
                s.p(rect(x + 1, v, x + w, v + h), s.down(s.t(m, .62), s.t(m, .32)), s.t(m, .03), 1)
                s.p([(x + 5, v + h / 2), (x + w - 6, v + h / 2)], 'none', s.t('gold', .6), 1, .7)
            x += 34
            continue
        w, h = rnd.uniform(6, 12.5), tall * rnd.uniform(.62, .93)
        lean = 9 if kind > .95 and x1 - x > 26 else 0
        l = .5 + rnd.uniform(-.1, .08)
        if x + w > x1: break
        with s.g(at=(x + lean * .9, y), turn=lean and -lean):
            s.p(rect(0, -h, w, 0), s.across(s.t(mat, l + .18), s.t(mat, l), s.t(mat, l - .22)), s.t(mat, .02), 1)
            for v in (.16, .22, .8): s.p([(1, -h * v), (w - 1, -h * v)], 'none', s.t('gold', .68), 1.1, .75)
        x += w + .4 + lean * .8


def bookshelf(s, x, y=None, w=120, h=270, d=26, rows=5, mat='wood', full=1, lit=.46, low=0):
    """`low`: how much of it at the bottom is a cupboard."""
    y = s.back[3] if y is None else y
    with s.wall(x):
        s.p(rect(x - w / 2 + 8, y - h + 6, x + w / 2 + 16, y), s.across((s.m['dark'], .5), (s.m['dark'], .4),
            (s.m['dark'], 0)))
        s.box(x - w / 2, y - h, x + w / 2, y, 0, d, mat, lit, 2)
        with s.on(out=d):
            l, r, t, b = x - w / 2 + 8, x + w / 2 - 8, y - h + 12, y - 10 - low
            e = (b - t) / rows
            for i in range(rows):
                a = t + i * e
                with s.hole(rect(l, a + 3, r, a + e - 4), d * .5, s.t(mat, .14)):
                    s.p(rect(l - 6, a - 9, r + 6, a + e + 9), s.down(s.m['dark'], s.t(mat, .12)))
                with s.on(out=d - 5), s.inside(rect(l, a + 3, r, a + e - 1)):
                    if s.rnd.random() < full: books(s, l, r, a + e - 4, e - 8)
                s.p(rect(l, a + 3, r, a + 12), s.down((s.m['dark'], .6), (s.m['dark'], 0)))
                s.p(rect(l - 2, a + e - 4, r + 2, a + e + 2), s.down(s.t(mat, lit + .26), s.t(mat, lit - .06)),
                    s.t(mat, .03), 1)
            if low:
                for i in (0, 1):
                    panel(s, l + i * (r - l) / 2 + 2, b + 6, (r - l) / 2 - 4, low - 4, mat, lit, 5)
                    s.oval(x - 6 + 12 * i, b + low / 2, 2.8, None, s.t('gold', .8), s.t('gold', .02), 1)
        s.box(x - w / 2 - 6, y - h - 9, x + w / 2 + 6, y - h + 2, 0, d + 7, mat, lit + .12, 1.8)
        s.box(x - w / 2 - 4, y - 8, x + w / 2 + 4, y, d, d + 4, mat, lit - .03, 1.5)


def pipes(s, points, r=8, mat='iron', lit=.5, valve=None, out=8):
    """Along a wall, through all points. `valve`: which of them has a wheel."""
    with s.wall(points[0][0], out):
        d = line(points, False)
        s.p(line([(x + r * .6, y + r * .9) for x, y in points], False), 'none', s.m['dark'], r * 2, .35)
        for c, w, k in ((s.t(mat, .02), r * 2 + 3, 0), (s.t(mat, lit - .16), r * 2, 0),
                (s.t(mat, lit + .06), r * 1.3, -.25), (s.t(mat, lit + .38), r * .35, -.5)):
            s.p(line([(x + r * k, y + r * k) for x, y in points], False), 'none', c, w)
        for (x0, y0), (x1, y1) in zip(points, points[1:]):
            k = math.hypot(x1 - x0, y1 - y0)
            for t in ((r * 2.2 / k, 1 - r * 2.2 / k) if k > r * 6 else (.5,)):
                with s.g(at=(x0 + (x1 - x0) * t, y0 + (y1 - y0) * t), turn=math.degrees(math.atan2(y1 - y0, x1 - x0))):
                    s.p(rect(-r * .45, -r * 1.45, r * .45, r * 1.45),
                        s.down(s.t(mat, lit + .3), s.t(mat, lit - .05), s.t(mat, lit - .25)), s.t(mat, .02), 1.4)
        if valve is not None:
            x, y = points[valve]
            s.oval(x, y, r * 2.3, None, 'none', s.t('cloth', .03), r * .95)
            s.oval(x, y, r * 2.3, None, 'none', s.t('cloth', .62), r * .6)
            for i in range(4):
                a = i * math.pi / 4 + .3
                s.p([(x - math.cos(a) * r * 2.2, y - math.sin(a) * r * 2.2),
                    (x + math.cos(a) * r * 2.2, y + math.sin(a) * r * 2.2)], 'none', s.t('cloth', .5), r * .35)
            s.oval(x, y, r * .7, None, s.t('gold', .75), s.t('gold', .03), 1.2)

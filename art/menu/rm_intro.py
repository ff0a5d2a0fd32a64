"""The logos: a lantern for the publisher, a quill for the makers, and a fiddle, as one should listen. Each `back_`
covers the stage, and each `logo_` stands over its words. `ce` ends the opening film."""
import ui
import things
from kit import *

s = Sheet()
NIGHT = dict(vmx=('#2a4a78', '#0f1d3a', '#05070f'), wq=('#5a3a2a', '#24140f', '#080405'), sound=('#1f5a58', '#0d2a33',
    '#04090d'))


def medal(x, y, r, name):
    """A brass ring with its picture in it."""
    s.p(ui.disc(r + 4, 96, x, y), INK)
    ui.bevel(s, ui.disc(r + 2, 96, x, y), ui.disc(r - 9, 96, x, y))
    ui.bevel(s, ui.disc(r - 9, 96, x, y), ui.disc(r - 15, 96, x, y), ui.BRASS, .4, -.3)
    s.p(ui.disc(r - 15, 96, x, y), s.round(*NIGHT[name]), INK, 2.4)
    for i in range(8):
        a = i * math.tau / 8
        s.p(f'M{n(x + (r + 8) * math.cos(a))} {n(y + (r + 8) * math.sin(a))}'
            f'L{n(x + (r + 22 + 10 * (i % 2 == 0)) * math.cos(a))} {n(y + (r + 22 + 10 * (i % 2 == 0)) * math.sin(a))}',
            'none', ui.BRASS[4], 4)


for name, tones in NIGHT.items():
    with s.g('back_' + name):
        s.p('M0 0H1366V768H0Z', '#000000')
        s.p('M0 0H1366V768H0Z', s.grad('radial', 'cy="44%" r="47%"',
            ((0, tones[0], .9), (.4, tones[1], .9), (1, '#000000', 1))))
        rnd = random.Random(name)
        for _ in range(60):
            s.oval(rnd.gauss(683, 240), rnd.gauss(330, 130), rnd.uniform(.8, 2.2), None, '#fff0cc',
                op=rnd.uniform(.15, .6))
X, Y = 683, 280
with s.g('logo_vmx'):
    medal(X, Y, 118, 'vmx')
    s.glow(X, Y + 8, 120, 110, '#ffb14d', .6)
    s.lay(things.lantern, X, Y - 4, 1.62)
with s.g('logo_wq'):
    medal(X, Y, 118, 'wq')
    s.lay(things.inkpot, X - 16, Y + 36, .92)
    s.lay(things.feather, X + 22, Y - 30, 1.56, 28)
with s.g('logo_sound'):
    medal(X, Y, 118, 'sound')
    s.lay(things.fiddle, X, Y, 1.72, -52)
with s.g('ce'):
    s.p('M0 0H1366V768H0Z', s.round('#163052', '#0c1730', '#03050c'))
    with s.g(at=(683, 330), scale=1.3): ui.PIECES['title'][-1](s)
s.save()


def notes():
    """They dance around the fiddle, each for itself."""
    s = Sheet()
    for i, (x, y, size) in enumerate(((-176, 30, 1), (166, -34, 1.2), (206, 58, .8), (-212, -52, .8))):
        up, down = (X + x, Y + y - 16, 9), (X + x, Y + y + 8, -9)
        with s.g(f'anm_intro_note_{i + 1}'):
            for start, (u, v, turn) in zip((0, .5, .99), (up, down, up) if i % 2 else (down, up, down)):
                with s.still(start, (u, v, turn)), s.g(at=(u, v), scale=size, turn=turn):
                    d = 'M-12 20V-22L18 -30V12'
                    for colour, w in ((INK, 9), (ui.BRASS[4], 4)): s.p(d, 'none', colour, w)
                    for u, v in ((-19, 20), (11, 12)): s.oval(u, v, 9, 7, ui.BRASS[4], INK, 2.6)
    return s


save_beside(notes(), 'anm_intro_note.svg')

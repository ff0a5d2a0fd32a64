"""Brown's and James's connectors from near: a screen on the left, a column of buttons on the right. Who looks into them
sees a list of contacts, and who answers."""
import cast
import items
from views import *

SCREEN = 55, 105, 365, 355
BUTTON_X = 510
BUTTONS = dict(up=110, down=166, call=222, on=284, close=346)
GLASS = ['#06161c', '#0e2c34', '#1f5560', '#3f8f92', '#8fd8cc', '#e4fff2']

SIGNS_ON = dict(up='M-15 7L0 -9L15 7', down='M-15 -7L0 9L15 -7', on='M-9 -8a13 13 0 1 0 18 0M0 -15V0',
    call='M-17 -3Q0 -17 17 -3L14 5L6 2V-3Q0 -6 -6 -3V2L-14 5Z', close='M-15 -9H15V9H-15ZM-15 -2H15')


class Connector:
    """`case`: what it is made of, from dark to light."""

    def __init__(self, whose, ramp, buttons):
        self.name, self.ramp, self.buttons = f'deploy_inv_{whose}connector', ramp, buttons
        self.s = case(self.name, 'one', 'wood')

    def part(self, kind, what): return self.s.g(f'{kind}_{self.name}_{what}')

    def button(self, which, lit=0, down=False):
        """`lit`: 1 can be pressed, 2 is pressed."""
        s, y = self.s, BUTTONS[which] + (3 if down else 0)
        face = ('#5a4a3c', '#c8702c', '#ffd98a')[lit] if which in ('call', 'on') else ('#4a4f58', '#3f8f92', '#b6fff0')[lit]
        if lit: s.glow(BUTTON_X, y, 104, 44, face, .5)
        if not down: s.p(rounded(BUTTON_X - 70, y - 17, BUTTON_X + 70, y + 25, 16), INK)
        s.p(rounded(BUTTON_X - 70, y - 22, BUTTON_X + 70, y + 20, 16), s.down(mix(face, '#ffffff', .4), face,
            mix(face, '#000000', .4)), INK, 2.6)
        with s.g(at=(BUTTON_X, y - 1)):
            s.p(SIGNS_ON[which], 'none', INK if lit else '#c8c0b0', 5)
            if which == 'call': s.p(SIGNS_ON[which], INK if lit else '#c8c0b0')

    def body(self):
        s, r = self.s, self.ramp
        s.shadow(330, 400, 320, 26, .7)
        s.wire('M120 60V12', 12, 'iron')
        s.disc(120, 12, 12, items.ORANGE, None, 2)
        s.p(rounded(22, 44, 618, 404, 42), s.slant(r[4], r[2], r[1]), INK, 3.6)
        s.p(rounded(34, 56, 606, 392, 34), 'none', r[5], 2.4, .6)
        s.p(rounded(SCREEN[0] - 14, SCREEN[1] - 14, SCREEN[2] + 14, SCREEN[3] + 14, 20), s.slant('#a2a8ac', '#50545b', '#1d1f25'),
            INK, 3)
        s.p(rounded(*SCREEN, 10), s.slant(GLASS[2], GLASS[1], GLASS[0]), INK, 2.4)
        s.p('M70 200V134Q70 120 84 120H210Z', '#ffffff', op=.1)
        s.p(rounded(BUTTON_X - 88, 76, BUTTON_X + 88, 382, 24), r[1], INK, 2.4)
        for i in range(5): s.oval(150 + i * 30, 78, 4.4, None, r[0])
        for which in self.buttons: self.button(which)

    def on_screen(self, draw, lit=1.):
        """What is seen on the screen."""
        s = self.s
        with s.inside(rounded(*SCREEN, 10)):
            s.p(rounded(*SCREEN, 10), s.down(mix(GLASS[1], GLASS[3], lit), mix(GLASS[0], GLASS[2], lit)))
            draw(s)
            for y in range(108, 356, 7): s.p(f'M55 {y}H365', 'none', GLASS[0], 1.6, .2)
            s.p('M70 200V134Q70 120 84 120H210Z', '#ffffff', op=.14)

    def frame(self, s):
        s.p(rounded(70, 158, 350, 302, 10), GLASS[5], GLASS[4], 2.4, .16)

    def screen(self):
        """All that both have in common, in the order of the scene file."""
        s = self.s
        with self.part('grd', 'body'): self.body()
        with self.part('anm', 'connector_screen'): self.on_screen(self.frame)
        with self.part('anm', 'connector_on'):
            for lit in (0, 1.6, .7):
                with s.still(): self.on_screen(lambda s, lit=lit: s.p(f'M55 230H365', 'none', GLASS[5], 4 + lit * 8, lit / 2), lit)
            with s.still(): self.on_screen(self.frame)
        with self.part('anm', 'contacs_select'): self.contacts()
        with self.part('anm', 'interference'):
            for y in (0, 9, -5, 4):
                with s.still():
                    s.p('M70 108H350V134H70Z', GLASS[5], op=.03)
                    s.p(f'M72 {120 + y}H348', 'none', GLASS[5], 3, .5)
                    s.p(f'M{100 + y * 9} {113 + y / 2}h90', 'none', GLASS[5], 2, .35)
        with self.part('anm', 'outgoing_call'):
            for ring in range(3):
                with s.still():
                    s.p(rounded(70, 166, 350, 296, 10), GLASS[2])
                    for i in range(3):
                        for a in (-1, 1):
                            r = 26 + i * 20
                            s.p(f'M{210 + a * (14 + r)} {200 - r * .4}q{a * 14} {r * .4} 0 {r * .8}', 'none', GLASS[5], 6,
                                1 if i <= ring else .2)
                    with s.g(at=(210, 204), scale=1.5): s.p(SIGNS_ON['call'], GLASS[5], GLASS[0], 1.6)
        for which, y, way in (('up', 143, -1), ('down', 318, 1)):
            with self.part('anm', f'arrows_static_{which}'):
                s.p([(196, y - 8 * way), (224, y - 8 * way), (210, y + 10 * way)], GLASS[5], GLASS[0], 2)
        for which in ('up', 'down'):
            with self.part('anm', f'button_{which}_add'): self.button(which, 1)
        for which in ('up', 'down'): self.press(which, f'{which}_press')
        with self.part('anm', 'call_static'):
            with self.part('spr', 'call_button'): self.button('call', 1)
        self.press('call', 'call_press_2')
        with self.part('anm', 'on_static'):
            for lit in (0, 1):
                with s.still(): self.button('on', lit)
        self.press('on', 'on_press')

    def press(self, which, name):
        with self.part('anm', name):
            for lit, down in ((2, True), (1, False)):
                with self.s.still(): self.button(which, lit, down)

    def contacts(self):
        """One under the other, 140 each: somebody of the agency, the agency, and nobody knows who."""
        s = self.s
        for i, y in enumerate((70, 210, 350)):
            s.p(rounded(72, y - 68, 348, y + 68, 10), s.down('#d8fff0', '#9fe0d0'), GLASS[0], 2)
            s.p(circle(30, 210, y - 26), s.slant('#ffffff', '#7fc0b4'), GLASS[0], 2.4)
            with s.inside(circle(29, 210, y - 26)):
                if i == 0:
                    s.p(f'M182 {y + 10}Q184 {y - 12} 202 {y - 14}H218Q236 {y - 12} 238 {y + 10}Z', '#54402a', GLASS[0], 2)
                    s.oval(210, y - 28, 13, 15, '#efb78f', GLASS[0], 2)
                    s.p(f'M196 {y - 30}q0 -18 14 -18t14 18q-6 -8 -14 -8t-14 8Z', '#cfcabf', GLASS[0], 1.6)
                if i == 1: s.p(f'M210 {y - 48}L226 {y - 26}L210 {y - 4}L194 {y - 26}Z', '#e0ac4a', GLASS[0], 2.4)
                if i == 2: s.p(f'M200 {y - 34}q0 -11 10 -11t10 10q0 7 -10 11v5M210 {y - 12}v.1', 'none', '#7c2a4c', 6)

    def shade(self, mood, wave=0):
        """Who answers is hardly to be seen."""
        def draw(s):
            s.p('M55 105H365V355H55Z', s.round('#3f7fa6', '#12203f'))
            with s.g(at=(210, 216), scale=.5): cast.shade(s, mood)
            for y in (140 + wave * 40, 286 - wave * 30):
                s.p(f'M55 {y}H365V{y + 9}H55Z', '#e4fff2', op=.3)
        self.on_screen(draw)

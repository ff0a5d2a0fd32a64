"""The poisonous flower from near: drops hang in its throat, and they steam."""
from greenhouse import *

s = near(2)
X, Y, R = 424, 214, 176


def flower():
    pot(s, X - 10, 590, 300, 130)
    for colour, w in ((s.t('leaf', .02), 34), (s.t('leaf', .58), 25), (s.t('leaf', .85), 5)):
        s.p(f'M{X - 10} 462 Q{X - 46} 380 {X} {Y}', 'none', colour, w)
    for a, l in ((-168, 260), (-12, 260)): leaf(s, X - 10, 458, l, a, .36, 'leaf', .46, .12)
    blossom(s, X, Y, R)


def throat(strong=.8):
    drops(s, X, Y - 8, 2.4)
    steam(s, X, Y - 40, 2.3, strong)


with s.g('zz_poisonousflowerext'):
    behind(s)
    with s.quiet(.3, .5):
        plant(s, 60, 420, 330, 'fern', False)
        plant(s, 716, 430, 300, 'broad', False)
    s.p(rect(0, 424, 760, 520), s.down(s.t('stone', .6), s.t('stone', .34)), s.t('stone', .05), 3)
    s.p([(0, 428), (760, 428)], 'none', s.t('stone', .95), 3, .7)
    s.ray((120, -40), (460, 500), 90, 300, op=.34)
    overgrown(s)
    with s.g('spr_poisonousflowerext_flower'): flower()
keep_light(s)
with s.g('spr_poisonousflowerext_screwdriverext'): s.lay(items.screwdriver, 130, 466, 1.3, -14, high=.6)
with s.g('anm_poisonousflowerext_hh_use_tool'):
    for strong in (.7, .95, .7):
        with s.still(): throat(strong)
with s.g('anm_poisonousflowerext_use_tool'):
    for x, y in in_steps((130, 60), (40, 20)):
        with s.still():
            throat()
            s.lay(items.pincers, X + x, Y + y + 40, 1.9, -50)
    for away in in_steps(0, 1):
        with s.still():
            steam(s, X, Y - 40, 2.3, .5)
            s.lay(items.pincers, X + 40 + 70 * away, Y + 60 + 30 * away, 1.9, -50)
            drops(s, X + 10 * away, Y + 20 * away, 2.4)
    with s.still(): steam(s, X, Y - 40, 1.6, .3)
with s.g('spr_poisonousflowerext_steamwaterdropsext'): s.lay(items.steam_drops, X, Y, 1.7)
s.save()

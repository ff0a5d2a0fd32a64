"""The ship's ballroom: an iceberg has broken in, the guests are gone, and dinner burns."""
import aboard
import cast
import items
import rm_frozenisland as island
import things
from places import *

s = Place(CHAPTER['one'], (300, 116, 1010, 436), (650, 306), 900, seed=6)
B, S = ICE['berg'], ICE['snow']

# The hole in the wall: its torn edge from the floor upwards, and the ice that fills the rest of it.
TORN = [(934, 486), (900, 440), (914, 384), (884, 340), (912, 286), (894, 232), (934, 196), (946, 140), (1002, 124),
    (1046, 84), (1112, 92), (1160, 62), (1214, 84), (1262, 74)]
ICE_EDGE = [(1262, 74), (1220, 132), (1172, 148), (1140, 184), (1108, 262), (1098, 336), (1050, 372), (1024, 430),
    (966, 466), (934, 500)]
DOOR = 592  # the middle of the service room's


# ---- What stays

def hall():
    s.shell('wood', 'chequer', 'coffers', wall_lit=.44, floor_mat='paper', floor_mat2='wood', floor_lit=.36,
        floor_dark=.2, floor_size=47, ceiling_lit=.38)
    with s.g('obj_ballroom_clk_mirror'): mirror(s, 780, 346, 112, 198)
    sconce(700, 262)
    with s.quiet(.25, .6):
        picture(s, s.strip(150), 330, 120, 130, paint='hills')
        for x in (s.strip(62), s.strip(246)): sconce(x, 262)
    # A waiter's tray, and one of his glasses.
    s.shadow(524, 463, 34, 6, .7)
    s.oval(522, 459, 28, 5.4, s.across(s.t('iron', .6), s.t('iron', .85), s.t('iron', .4)), s.t('iron', .03), 1.6)
    with s.g(at=(530, 453), turn=80): s.p('M-3 -9Q-3 -2 0 -1Q3 -2 3 -9ZM0 -1V6M-3 6H3', s.t('iron', .8), s.t('iron', .05), 1.3)


def sconce(x, y):
    """Two candles on the wall."""
    with s.facing(x, y, 8):
        candlestick(s, 0, 12, 52, 2, lit=False)
        for a in (-7, 7): flame(s, a, -34, 15, False)
        q = s.point(0, -40)
    s.shine(*q, 90, 80, None, .5)


def jagged(points, by, seed):
    """A torn edge: each of its lines breaks twice more."""
    r = random.Random(seed)
    out = [points[0]]
    for (x, y), (u, v) in zip(points, points[1:]):
        for t in (.3, .62):
            out.append((x + (u - x) * t + r.uniform(-by, by), y + (v - y) * t + r.uniform(-by, by)))
        out.append((u, v))
    return out


def outside():
    """The island, as it lies before the ship."""
    island.s = s
    with s.inside(jagged(TORN, 9, 4) + ICE_EDGE):
        with s.g(at=(548, 22), scale=.66):
            island.backdrop()
            island.portal()
            island.doors(False)
            island.frozen_shut()


def torn_wall():
    """Steel, then wood, and what has splintered and points into the room."""
    r = random.Random(8)
    edge = jagged(TORN, 9, 4)
    for shift, w, c in ((0, 13, s.t('iron', .12)), (-4, 7, s.t('wood', .3)), (-7, 4, s.t('wood', .85))):
        s.p(line([(x + shift, y + shift * .7) for x, y in edge], False), 'none', c, w)
    for x, y, a, l, w in ((906, 440, -150, 78, 17), (888, 336, 172, 66, 20), (906, 286, -168, 96, 15),
            (894, 236, -150, 54, 18), (938, 190, -128, 84, 20), (944, 146, -146, 48, 14), (1004, 124, -112, 70, 18),
            (1050, 88, -100, 52, 20), (1110, 94, -84, 60, 15), (1166, 66, -104, 50, 18)):
        splinter(x, y, a, l, w, r)


def splinter(x, y, a, l, w, r):
    """A broken board that was bent towards us."""
    with s.g(at=(x, y), turn=a):
        s.p([(-16, -w * .5), (l * .8, -w * .6), (l, -w * .2), (l * .78, -w * .05), (l * .94, w * .3), (l * .7, w * .5),
            (-26, w * .42), (-12, 0)],
            s.down(s.t('wood', .72), s.t('wood', .5), s.t('wood', .3)), s.t('wood', .02), 1.8)
        s.p(f'M-8 {n(-w * .3)} H{n(l * .74)} M0 {n(w * .18)} H{n(l * .6)}', 'none', s.t('wood', .95), 1.3, .6)


def far_ice():
    """What of it lies outside narrow screens."""
    s.facets([(1150, 700), (1100, 300), (1140, 184), (1172, 148), (1220, 132), (1262, 74), (1310, 30), (1390, 6),
        (1390, 780), (1200, 780)], 62, B, .44, .42, .3, light=(-.8, -.5), seed=5)


def ice():
    """The tip of the iceberg."""
    tip = ICE_EDGE[3:] + [(872, 548), (900, 582), (1010, 606), (1110, 640), (1190, 650), (1216, 560), (1190, 470),
        (1226, 380), (1196, 300)]
    s.facets(tip, 46, B, .68, .5, .3, light=(-.8, -.5), seed=9)
    s.p(line(ICE_EDGE[3:], False), 'none', '#f4fbff', 3.4, .9)
    s.p([(1036, 396), (1066, 430), (1050, 452), (1082, 488), (1064, 526), (1070, 488), (1038, 456), (1052, 430)], B[0],
        B[0], 4)


def snow():
    """It has blown in, over the floor."""
    far = [(790, 590), (836, 562), (910, 546), (1000, 560), (1110, 590), (1240, 612), (1400, 620), (1400, 730),
        (1200, 704), (1020, 656), (880, 622)]
    near = [(900, 668), (980, 634), (1090, 632), (1220, 660), (1400, 676), (1400, 790), (1060, 770), (930, 716)]
    for pts, op in ((far, .95), (near, .9)):
        s.shadow(pts[0][0] + 130, pts[0][1] + 26, 190, 30, .4)
        s.p(smooth(pts, True), s.down((S[5], op), (S[4], op), (S[2], op)))
        s.p(smooth(pts[:6]), 'none', '#ffffff', 2.6, .8)


def stair():
    with s.g('obj_ballroom_clk_stairs'), s.g('gzz_ballroom_stairs'):
        door(s, 436, 330, 74, 158, knob=1)
        stairs(s, 310, 512, 212, 10, 17, 52, 'wood', 0, 'cloth')
        for side in (-1, 1): banister(side)


def banister(side):
    """Along one side of the stairs."""
    posts = []
    with s.spot(310, 512):
        for i in range(10):
            x, y = s.point(side * 100, -17 * (i + 1), -52 * i - 26)
            posts.append((x, y, (y - s.point(side * 100, -17 * (i + 4), -52 * i - 26)[1]) / 51))
    for x, y, k in posts[::-1]:
        s.p([(x - 2.6 * k, y), (x - 2 * k, y - 48 * k), (x + 2 * k, y - 48 * k), (x + 2.6 * k, y)],
            s.across(s.t('gold', .85), s.t('gold', .4)), s.t('gold', .03), 1)
    rail = [(x, y - 50 * k) for x, y, k in posts]
    for shift, w, v in ((0, 9, .03), (0, 6.4, .62), (-1.6, 1.6, .95)):
        s.p(line([(x, y + shift) for x, y in rail], False), 'none', s.t('wood', v), w)
    x, y, k = posts[0]
    s.p(rect(x - 8, y - 66, x + 8, y + 18), s.across(s.t('wood', .8), s.t('wood', .35)), s.t('wood', .03), 1.8)
    s.oval(x, y - 74, 10, None, s.slant(s.t('gold', .98), s.t('gold', .5), s.t('gold', .25)), s.t('gold', .02), 1.8)


def service_door():
    """Its curtains hang gathered at the sides, once they are open."""
    with s.g('obj_ballroom_clk_closet'), s.g('gzz_ballroom_serviceroom'):
        with s.wall(DOOR):
            surround(s, DOOR, 436, 92, 206)
            with s.hole(arched(DOOR, 436, 92, 206), 12): service_room()
        for a in (-1, 1): curtain(s, DOOR + a * 68, 206, 32, 228, 'cloth', a, 4)
        pelmet()


def service_room():
    """A cupboard with shelves, and the bag."""
    s.p(rect(530, 220, 660, 450), s.down(s.m['dark'], s.t('wood', .2)))
    for y in (276, 316):
        s.p(rect(530, y, 660, y + 6), s.t('wood', .36))
        for k in range(5):
            s.p(rect(548 + k * 19, y - 9 - 5 * (k % 3), 560 + k * 19, y), s.t(('clay', 'leaf')[k % 2], .34))


def pelmet():
    with s.wall(DOOR, 10):
        x0, x1, y = DOOR - 88, DOOR + 88, 198
        s.p(f'M{x0} {y} H{x1} V{y + 22} ' + 'q-11 15 -22 0 ' * 8 + 'Z',
            s.down(s.t('cloth', .75), s.t('cloth', .5), s.t('cloth', .3)), s.t('cloth', .04), 1.8)
        s.p(f'M{x1} {y + 19} ' + 'q-11 15 -22 0 ' * 8, 'none', s.t('gold', .72), 2.6)
        for d, w, v in ((0, 9, .03), (-1, 5.6, .75)): s.p([(x0 - 6, y + d), (x1 + 6, y + d)], 'none', s.t('gold', v), w)


def served_table():
    """Laid for the captain and his guests."""
    with s.g('obj_ballroom_clk_table'), s.g('gzz_ballroom_servedtable'):
        with s.spot(768, 534):
            s.grounded(270, 100, 50)
            s.box(-132, -86, 132, -4, -104, 0, 'paper', .7, 2, cloth_folds)
            s.box(-40, -87, 40, -34, -104, 1, 'cloth', .56, 1.6, lambda s, w, h, side: side == 'front'
                and s.p([(0, h - 6), (w, h - 6)], 'none', s.t('gold', .75), 4))
            near, back = ([s.point(u, -87, -v) for u in us] for v, us in ((26, (-94, 94)), (82, (-40, 40))))
            middle, glasses = s.point(0, -87, -44), [s.point(u, -87, -40) for u in (-60, 62)]
        for x, y in back: dish(x, y, 15)
        for x, y in near: dish(x, y, 23)
        for x, y in glasses: glass(x, y)
        covered(*middle)


def cloth_folds(s, w, h, side):
    if side == 'top': return
    for i in range(1, int(w / 24)):
        s.p(f'M{i * 24} 10 Q{i * 24 + 4} {n(h * .6)} {i * 24 - 5} {n(h)} l9 0 Q{i * 24 + 9} {n(h * .6)} {i * 24} 10 Z',
            s.t('paper', .42), op=.5)
    s.p([(0, h - 8), (w, h - 8)], 'none', s.t('gold', .6), 2.6)


def dish(x, y, r):
    s.oval(x, y, r, r * .3, s.t('sky', .95), s.t('wood', .1), 1.3)
    s.oval(x, y, r * .6, r * .17, s.t('sky', .85), s.t('sky', .6), 1)


def covered(x, y):
    """A dish under its silver cover."""
    with s.g(at=(x, y), scale=.4):
        s.p('M-70 -2Q-70 -78 0 -80Q70 -78 70 -2Z', s.across(s.t('iron', .98), s.t('iron', .7), s.t('iron', .45)),
            s.t('iron', .02), 4)
        s.oval(0, 0, 84, 13, s.across(s.t('iron', .95), s.t('iron', .6)), s.t('iron', .02), 4)
        s.oval(0, -86, 9, None, s.t('gold', .8), s.t('gold', .02), 3)


def glass(x, y):
    s.p(f'M{n(x)} {n(y)} v-12 M{n(x - 4)} {n(y)} h8', 'none', s.t('sky', .9), 1.6)
    s.p(f'M{n(x - 5)} {n(y - 23)} h10 q0 11 -5 12 q-5 -1 -5 -12 Z', s.t('sky', .8), s.t('sky', .2), 1, .9)
    s.p(f'M{n(x - 4)} {n(y - 18)} h8 q-1 6 -4 7 q-3 -1 -4 -7 Z', s.t('cloth', .5))


# ---- What changes

def small(name, thing, x, y, size, turn=0, **look):
    """What a close-up shows, seen from afar."""
    with s.apart('spr_ballroom_zz_' + name): s.lay(thing, x, y, size, turn, high=0, **look)


def barred(loose=False):
    """Boards across the door above the stairs, or what an axe leaves of them."""
    if loose:
        for i, (x, turn) in enumerate(((416, 86), (433, 80), (452, 95), (467, 90))):
            with s.g(at=(x, 276), turn=turn): s.board((-52, 0), (52, 0), 15, s.m['wood'], .8, False, i)
        return
    for i, (y, slope) in enumerate(((206, 5), (246, -7), (286, 4))):
        with s.g(at=(436, y)): s.board((-50, -slope), (50, slope), 17, s.m['wood'], .8, True, i)


def stairs_changes():
    with s.apart('spr_ballroom_zz_stairs_log'): barred()
    with s.apart('spr_ballroom_zz_stairs_log2'): barred(True)
    small('stairs_totch', items.flashlight, 296, 490, .4, -14)
    small('stairs_fone', things.james_connector, 298, 482, .27, 8)
    small('stairs_hung_key', items.service_key, 264, 262, .3, 66)
    small('stairs_key', items.service_key, 246, 470, .34, 30)


def iceberg_changes():
    small('iceberg_fireextinguisher', items.extinguisher, 868, 296, .62)
    with s.apart('spr_ballroom_zz_iceberg_hook'): s.lay(items.climbing_hook, 1050, 404, .6, 12, high=0)
    with s.apart('spr_ballroom_zz_iceberg_rope'):
        s.lay(items.climbing_hook, 1050, 404, .6, 12, high=0)
        items.tie_let_down(s, [(1044, 430), (1036, 470), (1022, 510), (1006, 556), (1012, 590)], 7)


def cord(points, w=6):
    d = smooth(points)
    for c, k in ((s.t('gold', .02), w + 3), (s.t('gold', .62), w), (s.t('gold', .92), w * .3)): s.p(d, 'none', c, k)


def serviceroom_changes():
    with s.apart('spr_ballroom_zz_serviceroom_close_door'), s.wall(DOOR):
        leaf_of(s, DOOR, 436, 92, 206)
    with s.apart('spr_ballroom_zz_serviceroom_open_door'):
        s.lay(aboard.bag, DOOR + 8, 408, .52, high=0)
        with s.wall(DOOR), s.turned(DOOR - 46, 0, -104): leaf_of(s, 46, 436, 92, 206, knob=1)
    with s.apart('spr_ballroom_zz_serviceroom_open_ho'):
        for x, turn, colour in ((-6, -20, '#c9b58a'), (20, 30, '#4a6f8c')):
            s.lay(things.cloth, DOOR + x, 390, .34, turn, high=0, col=colour, dots=False)
    for k, a in ((1, -1), (2, 1)):
        with s.apart(f'spr_ballroom_zz_serviceroom_curtain{k}'):
            curtain(s, DOOR + a * 42, 208, 88, 228, folds=6)
            pelmet()
    small('serviceroom_rope', items.curtain_tie, DOOR, 346, .62)


def table_changes():
    small('servedtable_chainwithanchor', items.anchor_chain, 692, 412, .62)
    with s.apart('spr_ballroom_zz_servedtable_lampad'):
        s.lay(things.oil_lamp, 850, 424, .56, high=0)
        for x in (841, 848, 855): cord([(x + 2, 418), (x - 3, 428), (x + 3, 440)], 3)
        cord([(856, 438), (868, 452), (880, 448)], 3)


def blaze(k):
    """Dinner burns."""
    s.glow(768, 420, 260, 170, s.m['lamp'][2], .6)
    aboard.fire(s, 646, 890, 456, 132, k + 3, 32)


def the_other(s, mood): cast.dark(s, mood, amulet=False)


def looking_glass(x, y, w, h, who, mood, mist=False):
    """The mirror from near, with somebody in it. `mist`: breath is on it."""
    s.oval(x + 12, y + 16, w / 2 + 10, h / 2 + 10, s.m['dark'], op=.45)
    s.oval(x, y, w / 2, h / 2, s.slant(s.t('gold', .96), s.t('gold', .6), s.t('gold', .28)), s.t('gold', .02), 4)
    s.oval(x, y, w / 2 - 13, h / 2 - 13, 'none', s.t('gold', .25), 3)
    a, b = w / 2 - 26, h / 2 - 26
    glass = f'M{n(x - a)} {n(y)} A{n(a)} {n(b)} 0 1 1 {n(x + a)} {n(y)} A{n(a)} {n(b)} 0 1 1 {n(x - a)} {n(y)} Z'
    behind = ('#a83a4e', '#4a1630', '#10081c') if who == the_other else [s.t('sky', v) for v in (.8, .5, .25)]
    s.p(glass, s.round(*behind))
    with s.inside(glass):
        with s.g(at=(x, y - h * .14), scale=h / 640): who(s, mood)
        if mist:
            s.p(rect(x - w, y + h * .06, x + w, y + h),
                s.down((0, '#dcebf2', 0), (.4, '#c4d8e4', .8), (1, '#8fb0c4', 1)))
        for u, k in ((-.3, 26), (-.14, 9)):
            s.p([(x + w * u, y + h * .3), (x + w * (u + .4), y - h * .4)], 'none', '#ffffff', k, .12)
    s.p(glass, 'none', s.t('gold', .02), 4)


def stranger():
    """Anna looks into the mirror, and somebody else looks back."""
    def anna(s, mood):
        with s.g(scale=(-1, 1)): cast.anna(s, mood, gown=True)

    for who, mood, start in ((anna, 'calm', 0), (anna, 'worried', .2), (the_other, 'calm', .4),
            (the_other, 'angry', .75)):
        with s.still(start):
            s.p(rect(0, 0, 1366, 768), s.m['dark'], op=.72)
            looking_glass(683, 340, 430, 550, who, mood, mist=True)


def near_us():
    """Dark, to lead the eye in."""
    with s.quiet(.6, .6): plant(s, 48, 806, 400, 'palm', lit=.24)


def place():
    with s.g('rm_ballroom'):
        hall()
        stair()
        service_door()
        with s.g('grm_ballroom_frozenisland'): outside()
        torn_wall()
        with s.g('spr_ballroom_ice'): far_ice()
        snow()
        with s.g('obj_ballroom_clk_iceberg'), s.g('gzz_ballroom_iceberg'): ice()
        with s.g(at=(690, -6), turn=7): chandelier(s, 0, 0, 190, 100)
        served_table()
        near_us()
        s.finish()
        with s.apart('anm_ballroom_haze_light', light=True):
            s.ray((1010, 230), (640, 640), 240, 420, op=.3)
            s.glow(1000, 300, 300, 260, s.m['light'], .16)
        stairs_changes()
        iceberg_changes()
        serviceroom_changes()
        table_changes()
        with s.apart('spr_ballroom_annabag'):
            s.shadow(488, 624, 60, 9, .6)
            s.lay(items.handbag, 480, 584, .9, high=0, open=False)
        with s.apart('spr_ballroom_replace_item'): s.lay(things.candle, 300, 592, .62, 70, high=0)
        with s.apart('spr_ballroom_collect_item'): s.lay(things.rune, 300, 592, .8, 8, high=0)
        with s.apart('spr_ballroom_replace_morph_item'): s.lay(things.fiddle, 930, 596, .66, -24, high=0)
        with s.apart('spr_ballroom_collect_morph_item'): s.lay(things.fish, 930, 596, .84, -16, high=0)
    with s.g('vid_ballroom_zz_servedtable_fire'):
        for k in range(4):
            with s.still(): blaze(k)
    with s.g('anm_ballroom_message'): stranger()
    cast.richard_talks(s, 'ballroom_richard_1', [f'ballroom_richard_1_{k}' for k in (1, 2, 3)], cast.SILK)
    s.save()


if __name__ == '__main__': place()

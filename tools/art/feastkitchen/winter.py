"""The kitchen in winter: a frosted window with a snowy village, fir garlands, and a light table. Everything is placed on the stage of 1920 x 1080."""
from common import *

WALL, TRIM, OAK = '#A9DCDD', '#F7FBFF', '#E9B78A'

def pine(p, x, y, h, lit=True, colour='#5C9FA6'):
    """A snowy fir in the distance, with a few lights."""
    for i, (w, top) in enumerate(((.34, .0), (.27, .24), (.19, .48))):
        base, tip, half_ = y - h * top, y - h * (top + .52), h * w
        tier = curve([(x, tip), (x + half_ * .42, base - h * .2), (x + half_, base), (x + half_ * .3, base - h * .03), (x - half_ * .3, base - h * .03), (x - half_, base), (x - half_ * .42, base - h * .2)], swing=.8)
        p.fill(tier, [(0, mix(colour, '#FFFFFF', .75)), (.45, colour), (1, darker(colour, .2))])
    if lit: p.fill(' '.join(oval(x + dx * h, y - dy * h, h * .022) for dx, dy in ((-.14, .1), (.1, .16), (-.05, .3), (.12, .38), (-.07, .52), (.02, .68))), '#FFE9A0')

def cottage(p, x, y, k, colour):
    with p.moved(x, y, scale=k):
        p.fill(rounded(-52, -58, 104, 60, 4), [(0, colour), (1, darker(colour, .2))]); p.fill(rounded(26, -124, 18, 44, 3), darker(colour, .2)); p.fill(rounded(22, -130, 26, 10, 5), '#FFFFFF')
        p.fill(curve([(-74, -50), (-40, -92), (0, -116), (40, -92), (74, -50), (40, -56), (0, -50), (-40, -56)], swing=.8), [(0, '#FFFFFF'), (1, '#D8E4FA')])
        for wx in (-30, 8): p.glow(wx + 11, -26, 34, colour='#FFD98A', opacity=.7); p.fill(rounded(wx, -40, 22, 26, 5), '#FFE7A6'); p.line(path('M', wx + 11, -40, 'L', wx + 11, -14, 'M', wx, -27, 'L', wx + 22, -27), '#C98B5A', 2.4, .7)

def view():
    p = Picture(WIDE + 40, HIGH + 40, origin=(20 - LEFT, 20 - TOP)); x, y, w, h = LEFT - 20, TOP - 20, WIDE + 40, HIGH + 40
    p.fill(rounded(x, y, w, h, .1), [(0, '#7C8FE3'), (.42, '#B7A8EE'), (.72, '#F7C6DC'), (1, '#FFE6D8')])
    p.glow(1180, 214, 190, colour='#FFF6DC', opacity=.85); p.fill(oval(1180, 214, 46), [(0, '#FFFDF2'), (1, '#FFEFCB')]); p.fill(' '.join(oval(a, b, r) for a, b, r in ((1168, 204, 8), (1194, 226, 6), (1186, 196, 4))), '#F3DDB4', .6)
    dice = random.Random(8); p.fill(' '.join(star(dice.uniform(x, x + w), dice.uniform(y + 10, y + 190), dice.uniform(4, 9), .4, 4) for _ in range(26)), '#FFFFFF', .8)
    hill = lambda points, a, b: p.fill(curve([(x - 60, y + h + 60)] + points + [(x + w + 60, y + h + 60)], swing=.9), [(0, a), (1, b)])
    hill([(x - 40, 430), (640, 376), (800, 424), (980, 372), (1180, 420), (1330, 380), (x + w + 40, 426)], '#D6D3F7', '#C6CDF5')
    for px, ph in ((560, 90), (610, 70), (1240, 84), (1296, 104), (1350, 76), (870, 60)): pine(p, px, 440, ph, False, '#A9B5E6')
    hill([(x - 40, 486), (600, 448), (780, 474), (960, 440), (1150, 476), (1300, 452), (x + w + 40, 470)], '#F3F2FF', '#D3DDFA')
    cottage(p, 690, 492, .92, '#E59A94'); cottage(p, 1230, 500, 1.05, '#D9A5C4'); cottage(p, 850, 480, .6, '#E8B48C')
    hill([(x - 40, 540), (620, 506), (820, 534), (1020, 512), (1200, 538), (x + w + 40, 510)], '#FFFFFF', '#DCE6FC')
    for px, py, ph in ((548, 560, 170), (1372, 560, 190), (1094, 552, 130), (794, 556, 96)): pine(p, px, py, ph)
    p.save('winter-view.svg', corner=(0, 0))

def pane(p, x, y, w, h, seed):
    """Frost grows from the corners of a pane."""
    shape = rounded(x, y, w, h, 12); dice = random.Random(seed)
    with p.inside(shape):
        p.fill(polygon([(x + w * .12, y + h), (x + w * .5, y), (x + w * .68, y), (x + w * .3, y + h)], 1), '#FFFFFF', .13)
        for cx, cy, r in ((x, y + h, 1), (x + w, y + h, .86), (x, y, .5), (x + w, y, .44)):
            p.glow(cx, cy, w * .62 * r, h * .62 * r, '#FFFFFF', .95); ferns = []
            for i in range(7):
                a = math.atan2(y + h / 2 - cy, x + w / 2 - cx) + (i - 3) * .26; long = r * dice.uniform(.3, .5) * w
                ferns.append(path('M', cx, cy, 'L', cx + math.cos(a) * long, cy + math.sin(a) * long))
                for t in (.45, .62, .78):
                    for s in (-1, 1): ferns.append(path('M', cx + math.cos(a) * long * t, cy + math.sin(a) * long * t, 'L', cx + math.cos(a) * long * t + math.cos(a + s * .8) * long * .17, cy + math.sin(a) * long * t + math.sin(a + s * .8) * long * .17))
            p.line(' '.join(ferns), '#FFFFFF', 3.4, .8)
        p.fill(curve([(x - 20, y + h + 30), (x - 10, y + h - 22), (x + w * .2, y + h - 15), (x + w * .45, y + h - 24), (x + w * .72, y + h - 12), (x + w + 10, y + h - 22), (x + w + 20, y + h + 30)]), [(0, '#FFFFFF'), (1, '#E3ECFF')])

def house(p, x, y, k=1):
    """A gingerbread house."""
    with p.moved(x, y, scale=k):
        brown = pale('#C98252', .2)
        p.solid(rounded(-62, -80, 124, 80, 6), brown, 6); p.solid(polygon([(-60, -78), (0, -138), (60, -78)], 5), brown, 5)
        p.line(path('M', -80, -66, 'L', 0, -144, 'L', 80, -66), '#FFFFFF', 17); p.fill(' '.join(oval(-80 + i * 20, -66 - (78 - abs(i * 20 - 80) * .975), 5) for i in range(9)), pale(BERRY, .2))
        p.solid(rounded(-15, -44, 30, 44, 13), pale(PINK, .3), 4); p.fill(oval(8, -22, 3), GOLD)
        for s in (-1, 1): p.solid(rounded(s * 38 - 12, -54, 24, 24, 6), '#FFF0B8', 3); p.line(rounded(s * 38 - 12, -54, 24, 24, 6), '#FFFFFF', 4)
        p.solid(heart(0, -88, 12), pale(BERRY, .15), 3)

def stocking(p, x, y, colour, turn=0):
    with p.moved(x, y, turn):
        c = pale(colour, .22); shape = path('M', -27, 0, 'L', 27, 0, 'L', 26, 78, 'C', 26, 98, 66, 92, 66, 122, 'C', 66, 146, 12, 146, -8, 140, 'C', -34, 132, -27, 96, -27, 78, 'Z')
        p.line(path('M', 0, -24, 'L', 0, 6), '#C98F62', 5); p.solid(shape, c, 8)
        with p.inside(shape): p.fill(oval(64, 128, 30), '#FFFFFF', .75); p.line(' '.join(flake(a, b, 11) for a, b in ((-6, 46), (10, 78), (-8, 112), (24, 120))), '#FFFFFF', 2.4, .95)
        p.solid(rounded(-35, -10, 70, 31, 14), '#FFFFFF', 6, shade=.1)

def wall():
    AIR[0] = '#D4F0EE'; p = room(WALL, TRIM, '#5E8FB0', '#A5CDD4', ('#F1FAFA', '#CBE5E8'), pane)
    for side_ in (-1, 1): curtain(p, side_, '#F0788C', lambda x, y: oval(x, y, 5.5))
    sill(p, TRIM)
    for shelf_ in SHELVES: shelf(p, *shelf_, pale('#D9A070', .2))
    for i, c in enumerate((BERRY, TEAL, SUN)): mug(p, 116 + i * 94, 262, c)
    house(p, 138, 470, .94); jar(p, 258, 470, 78, 104, BERRY, GOLD, balls(8)); jar(p, 338, 470, 62, 76, SUN, TEAL, balls(7))
    jar(p, 1598, 262, 74, 98, VIOLET, GOLD, balls(8)); jar(p, 1682, 262, 66, 80, MINT, BERRY, balls(7)); pine(p, 1798, 262, 150, True, '#6BB7A0')
    mug(p, 1600, 470, PINK); mug(p, 1694, 470, VIOLET); jar(p, 1800, 470, 88, 108, CORAL, TEAL, balls(9))
    jar(p, -180, 366, 76, 96, TEAL, BERRY, balls(8)); mug(p, -78, 366, CORAL); pine(p, 1990, 366, 130, True, '#6BB7A0'); mug(p, 2082, 366, SUN)
    for x, c, t in ((104, BERRY, -4), (214, TEAL, 3), (322, GOLD, -2)): stocking(p, x, 514, c, t)
    # garland and lights
    for i, (a, b, sag) in enumerate(SWAGS):
        points = hang(a, b, sag); fir(p, points, 40, seed=i + 3)
        for k, (x, y) in enumerate(points[2:-1:3]):
            if k % 2: bauble(p, x, y + 22, 19, (BERRY, GOLD, '#6FA8F0', PINK)[(k // 2 + i) % 4])
            else: p.bulb(x, y + 8, 9)
    for x, y in ((90, 28), (LEFT - 30, 36), (960, 42), (LEFT + WIDE + 30, 36), (1830, 28)): bow(p, x, y, .86)
    with p.moved(0, TABLE): table_top(p)
    p.save('winter-room.svg', corner=(0, 0))

def table_top(p):
    boards(p, 4, '#F6D3AE', '#EBBC90', '#B98063', '#A8694A', '#FFF0D8')
    p.fill(rounded(START, 0, END - START, 40, .1), [(0, PLUM, .3), (1, PLUM, 0)]); p.glow(960, 190, 900, 180, '#FFF8E4', .75)

def front():
    p = Picture(END - START, 90, origin=(-START, 0))                                                                                                          # the near edge, with a row of lace
    p.fill(rounded(START, 0, END - START, 90, .1), [(0, '#FFE9CB'), (.2, '#E6AE7E'), (1, '#B97452')]); p.fill(rounded(START, 5, END - START, 7, 3), '#FFF8E6', .9)
    lace = ' '.join(path('M', x, 16, 'C', x + 4, 66, x + 76, 66, x + 80, 16, 'Z') for x in range(START, END, 80)); p.fill(lace, '#7B2A4A', .16)
    with p.moved(0, -6): p.fill(lace, [(0, '#FFFFFF'), (1, '#FFE8EC')]); p.line(' '.join(flake(x + 40, 30, 13) for x in range(START, END, 80)), BERRY, 2.6, .85); p.fill(' '.join(oval(x + 40 + d, 44 - abs(d) * .5, 3) for x in range(START, END, 80) for d in (-22, 22)), BERRY, .6)
    p.fill(rounded(START, 0, END - START, 13, .1), BERRY); p.fill(rounded(START, 2, END - START, 4, .1), '#FFFFFF', .5)
    p.save('winter-front.svg', corner=(0, 0))
    p = Picture(620, 150, origin=(310, 75))                                                                                        # a knitted mat for what is made
    p.fill(oval(8, 14, 300, 56), PLUM, .2); p.solid(oval(0, 0, 296, 58), BERRY, 9); p.line(oval(0, -2, 268, 48), '#FFFFFF', 7, .9)
    p.fill(' '.join(star(math.sin(i * .524) * 238, -2 + math.cos(i * .524) * 40, 12) for i in range(12)), '#FFFFFF', .95); p.line(oval(0, -2, 200, 31), '#FFFFFF', 5, .7)
    rim = [path('M', math.sin(i * .105) * 292, math.cos(i * .105) * 56, 'L', math.sin(i * .105) * 307, math.cos(i * .105) * 62 + 3) for i in range(60)]; p.line(' '.join(rim), lighter(BERRY, .2), 6)
    p.save('winter-mat.svg', centre=(0, 0))

def all_winter(): view(); wall(); front()
if __name__ == '__main__': all_winter()

"""The same kitchen at Halloween: a friendly witch lives here. A moonlit pumpkin field, garlands of leaves, potions and pointed hats."""
from common import *

WALL, TRIM, ORANGE, NIGHT, LEAF = '#B3A0E4', '#FFEBD0', '#FF9A3C', '#4B3A94', '#F08A3C'

def smile(p, x, y, k=1, colour='#FFE9A0', glow=True):
    """The face of a lantern: round eyes, a small nose, a wide smile with one tooth."""
    with p.moved(x, y, scale=k):
        if glow: p.glow(0, 4, 60, 44, '#FFD35C', .7)
        for s in (-1, 1): p.fill(oval(s * 19, -9, 9, 11), colour)
        p.fill(polygon([(0, -2), (6, 8), (-6, 8)], 2), colour); p.fill(path('M', -32, 11, 'C', -20, 36, 20, 36, 32, 11, 'C', 18, 20, 12, 20, 8, 20, 'L', 8, 27, 'L', -3, 27, 'L', -3, 21, 'C', -14, 20, -24, 16, -32, 11, 'Z'), colour)

def pumpkin(p, x, y, r, lit=True, colour=ORANGE):
    """It stands at x, y."""
    p.rod(path('M', x, y - r * 1.5, 'C', x, y - r * 1.8, x + r * .2, y - r * 1.9, x + r * .34, y - r * 1.96), r * .24, '#6FA858')
    for dx, w in ((-.62, .5), (.62, .5), (-.34, .56), (.34, .56), (0, .52)): p.solid(oval(x + dx * r, y - r * .78, r * w, r * .78), colour, r * .14 if r > 28 else 0, shade=.2, light=.3 if r > 28 else .5)
    if lit: smile(p, x, y - r * .74, r / 46)

def bat(p, x, y, k=1, colour='#5A459E'):
    with p.moved(x, y, scale=k):
        for s in (-1, 1): p.fill(path('M', s * 8, -4, 'C', s * 26, -34, s * 58, -30, s * 74, -12, 'C', s * 60, -10, s * 56, 2, s * 54, 8, 'C', s * 44, -2, s * 34, 2, s * 32, 12, 'C', s * 24, 4, s * 14, 8, s * 8, 12, 'Z'), colour)
        p.solid(oval(0, 0, 17, 19), colour, 3); p.fill(polygon([(-13, -11), (-12, -28), (-2, -17)], 3) + ' ' + polygon([(13, -11), (12, -28), (2, -17)], 3), colour)
        for s in (-1, 1): p.fill(oval(s * 6, -3, 4, 5), '#FFFFFF'); p.fill(oval(s * 6 + 1, -2, 2, 2.6), '#2E1E5E')
        p.line(path('M', -6, 7, 'C', -3, 11, 3, 11, 6, 7), '#FFFFFF', 2)

def crooked_house(p, x, y, k):
    with p.moved(x, y, scale=k):
        wall, roof = '#8D74CC', '#5C479E'
        p.fill(polygon([(-48, 0), (-40, -92), (44, -84), (52, 0)], 4), [(0, wall), (1, darker(wall, .2))]); p.fill(polygon([(-64, -78), (-16, -206), (8, -150), (66, -70)], 8), [(0, lighter(roof, .2)), (1, roof)])
        p.fill(polygon([(28, -110), (30, -150), (48, -148), (46, -96)], 2), roof); p.fill(polygon([(-12, 0), (-12, -32), (14, -32), (14, 0)], [2, 12, 12, 2]), '#4B3A94')
        for a, b in ((-30, -66), (16, -64), (-10, -110)): p.glow(a + 9, b + 9, 30, colour='#FFD35C', opacity=.8); p.fill(rounded(a, b, 19, 20, 7), '#FFE48A')

def view():
    p = Picture(WIDE + 40, HIGH + 40, origin=(20 - LEFT, 20 - TOP)); x, y, w, h = LEFT - 20, TOP - 20, WIDE + 40, HIGH + 40
    p.fill(rounded(x, y, w, h, .1), [(0, '#5546AE'), (.4, '#8A68CE'), (.7, '#E695B4'), (1, '#FFC793')])
    p.glow(1130, 236, 270, colour='#FFE9A8', opacity=.95); p.fill(oval(1130, 236, 84), [(0, '#FFFBE0'), (1, '#FFE08C')]); p.fill(' '.join(oval(a, b, r) for a, b, r in ((1104, 214, 15), (1160, 262, 12), (1150, 196, 9), (1108, 272, 8))), '#F6CF78', .55)
    dice = random.Random(3); p.fill(' '.join(star(dice.uniform(x, x + w), dice.uniform(y + 10, y + 230), dice.uniform(4, 9), .4, 4) for _ in range(28)), '#FFF3C4', .85)
    hill = lambda points, a, b: p.fill(curve([(x - 60, y + h + 60)] + points + [(x + w + 60, y + h + 60)], swing=.9), [(0, a), (1, b)])
    hill([(x - 40, 440), (640, 380), (800, 420), (980, 386), (1180, 430), (1330, 384), (x + w + 40, 426)], '#A67FD0', '#C79AD6')
    bat(p, 1088, 178, .62); bat(p, 860, 190, .5); bat(p, 1232, 160, .44)
    hill([(x - 40, 500), (600, 470), (760, 428), (900, 470), (1150, 492), (1300, 470), (x + w + 40, 486)], '#8E72C8', '#A98BD4'); crooked_house(p, 744, 440, .86)
    p.line('M1300 510 C1306 430 1290 390 1312 330 M1302 420 C1280 400 1262 400 1256 372 M1306 380 C1330 366 1342 352 1338 326', '#6A50A8', 15)
    hill([(x - 40, 548), (620, 520), (820, 544), (1020, 524), (1200, 546), (x + w + 40, 520)], '#7EA86C', '#9CBF74')
    p.line('M520 566 C640 540 760 584 900 560 C1040 536 1180 584 1400 556', '#5F8E58', 6, .7)
    for px, py, r in ((566, 580, 42), (664, 592, 30), (930, 588, 38), (1016, 596, 26), (1240, 588, 36), (1356, 590, 44)): pumpkin(p, px, py, r)
    p.save('halloween-view.svg', corner=(0, 0))

def pane(p, x, y, w, h, number):
    """A clean glass with a gleam; a small web hangs in two of the corners."""
    with p.inside(rounded(x, y, w, h, 12)):
        p.fill(polygon([(x + w * .12, y + h), (x + w * .5, y), (x + w * .68, y), (x + w * .3, y + h)], 1), '#FFFFFF', .1)
        if number not in (0, 4): return
        s = 1 if number == 0 else -1; cx = x if s > 0 else x + w; rays = [i * math.pi / 10 for i in range(6)]; at = lambda r, a: (cx + s * math.cos(a) * r, y + math.sin(a) * r)
        web = [path('M', cx, y, 'L', *at(150, a)) for a in rays]
        for r in (46, 84, 122): web += [path('M', *at(r, a), 'C', *at(r * .88, a + .1), *at(r * .88, b - .1), *at(r, b)) for a, b in zip(rays, rays[1:])]
        p.line(' '.join(web), '#FFFFFF', 3, .7)

def flask(p, x, y, k, colour):
    """A round bottle with a potion that bubbles."""
    with p.moved(x, y, scale=k):
        c = pale(colour, .25); belly = oval(0, -38, 40, 38); p.fill(belly, '#FFFFFF', .55)
        with p.inside(belly): p.fill(rounded(-44, -44, 88, 50, 1), [(0, lighter(c, .2)), (1, darker(c, .14))]); p.fill(oval(0, -44, 40, 6), lighter(c, .6)); p.fill(' '.join(oval(a, b, r) for a, b, r in ((-16, -24, 6), (10, -18, 4), (4, -32, 5), (20, -34, 3.4))), '#FFFFFF', .7)
        p.glass(belly, '#F3EBFF', .3); p.fill(rounded(-13, -104, 26, 36, 5), '#FFFFFF', .55); p.solid(rounded(-16, -118, 32, 22, 7), '#C98F62', 4); p.gloss(-28, -62, 18, 26, .9)

def book(p, x, y, h, colour, turn=0):
    with p.moved(x, y, turn): c = pale(colour, .25); p.solid(rounded(-15, -h, 30, h, 6), c, 5); p.fill(rounded(-15, -h + 14, 30, 7, 1) + ' ' + rounded(-15, -24, 30, 7, 1), pale(GOLD, .15)); p.fill(star(0, -h / 2, 9), pale(GOLD, .1))

def hat(p, x, y, colour, turn=0):
    """Hangs from its tip."""
    with p.moved(x, y, turn):
        c = pale(colour, .2); p.line(path('M', 0, -24, 'L', 0, 8), '#C98F62', 5)
        p.solid(path('M', -4, 2, 'C', 8, -4, 20, 4, 16, 14, 'C', 24, 44, 34, 70, 40, 96, 'L', -38, 96, 'C', -30, 60, -16, 30, -4, 2, 'Z'), c, 8); p.solid(path('M', -62, 100, 'C', -40, 84, 44, 84, 66, 100, 'C', 70, 116, -66, 116, -62, 100, 'Z'), darker(c, .06), 6)
        p.fill(path('M', -36, 88, 'L', -32, 70, 'C', -10, 78, 14, 78, 33, 70, 'L', 38, 88, 'C', 12, 97, -12, 97, -36, 88, 'Z'), pale(ORANGE, .1)); p.solid(rounded(-11, 72, 22, 20, 5), GOLD, 3)

def cauldron(p, x, y, k):
    with p.moved(x, y, scale=k):
        c = pale('#6A5AA8', .2); p.solid(oval(0, -84, 62, 14), lighter(c, .2), 4); p.fill(oval(0, -84, 52, 9), pale('#8FD14A', .1)); p.fill(' '.join(oval(a, b, r) for a, b, r in ((-24, -92, 11), (4, -98, 14), (28, -91, 9))), pale('#A6E05C', .1))
        p.solid(path('M', -62, -82, 'C', -84, -34, -50, -6, 0, -6, 'C', 50, -6, 84, -34, 62, -82, 'C', 40, -66, -40, -66, -62, -82, 'Z'), c, 9); p.gloss(-54, -60, 24, 30, .7)
        for s in (-1, 1): p.solid(rounded(s * 32 - 6, -12, 12, 14, 4), darker(c, .2), 3)

def wall():
    AIR[0] = '#DCCFF6'; p = room(WALL, TRIM, NIGHT, '#A58FD2', ('#EADFF9', '#C6B3E8'), pane)
    for side_ in (-1, 1): curtain(p, side_, '#8468D6', lambda x, y: star(x, y, 9))
    sill(p, TRIM)
    for shelf_ in SHELVES: shelf(p, *shelf_, pale('#B9774E', .2))
    for i, (c, k) in enumerate((('#8FD14A', .82), (PINK, .7), (SKY, .86))): flask(p, 116 + i * 94, 262, k, c)
    cauldron(p, 128, 470, .86); jar(p, 248, 470, 76, 100, ORANGE, '#8468D6', balls(8)); jar(p, 332, 470, 60, 74, '#8FD14A', ORANGE, balls(7))
    for i, (c, h, t) in enumerate((('#7A5FD0', 96, 0), (BERRY, 84, 0), (TEAL, 102, 0), (ORANGE, 88, 0), ('#5B9BE0', 94, -12))): book(p, 1582 + i * 34 + (t and 8), 262, h, c, t)
    pumpkin(p, 1814, 262, 40, True, pale(ORANGE, .16)); flask(p, 1600, 470, .8, VIOLET); flask(p, 1690, 470, .68, SUN); jar(p, 1800, 470, 86, 106, '#C77BE0', ORANGE, balls(9))
    pumpkin(p, -176, 366, 38, True, pale(ORANGE, .16)); flask(p, -76, 366, .7, TEAL); book(p, 1976, 366, 88, BERRY); book(p, 2010, 366, 98, '#7A5FD0'); flask(p, 2086, 366, .74, PINK)
    for x, c, t in ((104, '#7A5FD0', -4), (216, '#3FA98A', 3), (326, '#D9568C', -3)): hat(p, x, 514, c, t)
    for i, (a, b, sag) in enumerate(SWAGS):
        points = hang(a, b, sag); leaves(p, points, i)
        for k, (x, y) in enumerate(points[2:-1:3]):
            if k % 4 == 1: pumpkin(p, x, y + 48, 24)
            elif k % 4 == 3: bat(p, x, y + 30, .56, '#6A50B4')
            else: p.bulb(x, y + 10, 9, colour='#FFB84A')
    for x, y in ((90, 28), (LEFT - 30, 36), (960, 42), (LEFT + WIDE + 30, 36), (1830, 28)): bow(p, x, y, .86, '#8468D6')
    with p.moved(0, TABLE): table_top(p)
    p.save('halloween-room.svg', corner=(0, 0))

def leaves(p, points, seed):
    """A garland of autumn leaves."""
    dice = random.Random(seed); rope = path('M', *points[0], *[v for q in points[1:] for v in ('L', *q)]); p.line(rope, '#8A5A3C', 7)
    for colour in ('#C9552E', '#F08A3C', '#FFC04A', '#E86A3C'):
        shapes = []
        for x, y in points:
            for _ in range(2):
                a, r = dice.uniform(0, 6.28), dice.uniform(19, 27); cx, cy = x + dice.uniform(-12, 12), y + dice.uniform(-13, 13)
                tips = [(round(cx + math.cos(a + t) * r * k), round(cy + math.sin(a + t) * r * k)) for k, t in ((1.25, 0), (.5, .45), (1, .95), (.46, 1.6), (.7, 2.5), (.2, 3.14), (.7, -2.5), (.46, -1.6), (1, -.95), (.5, -.45))]
                shapes.append('M%d %dL' % tips[0] + ' '.join('%d %d' % q for q in tips[1:]) + 'Z')
        p.fill(' '.join(shapes), [(0, lighter(colour, .2)), (1, colour)])

def table_top(p):
    boards(p, 6, '#E8B58C', '#D2936A', '#8E5566', '#8A4B50', '#FFE4C4')
    p.fill(rounded(START, 0, END - START, 40, .1), [(0, PLUM, .36), (1, PLUM, 0)]); p.glow(960, 190, 900, 180, '#FFE9BE', .75)

def front():
    p = Picture(END - START, 90, origin=(-START, 0)); violet = '#7A5FD0'
    p.fill(rounded(START, 0, END - START, 90, .1), [(0, '#F0C096'), (.2, '#C98A64'), (1, '#935A50')])
    points = ' '.join(polygon([(x, 10), (x + 80, 10), (x + 40, 70)], [1, 1, 12]) for x in range(START, END, 80)); p.fill(points, '#4B1F4A', .2)
    with p.moved(0, -6): p.fill(points, [(0, '#9A80E6'), (1, violet)]); p.fill(' '.join(star(x + 40, 30, 13) for x in range(START, END, 80)), '#FFD66B')
    p.fill(rounded(START, 0, END - START, 13, .1), ORANGE); p.fill(rounded(START, 2, END - START, 4, .1), '#FFFFFF', .5); p.save('halloween-front.svg', corner=(0, 0))
    p = Picture(620, 150, origin=(310, 75)); p.fill(oval(8, 14, 300, 56), PLUM, .2); p.solid(oval(0, 0, 296, 58), violet, 9); p.line(oval(0, -2, 268, 48), ORANGE, 8)
    rays = [i * math.pi / 6 for i in range(12)]; at = lambda r, a: (math.sin(a) * r, -2 + math.cos(a) * r * .18)
    p.line(' '.join([path('M', 0, -2, 'L', *at(262, a)) for a in rays] + [path('M', *at(r, a), 'L', *at(r * .94, a + .26), 'L', *at(r, a + .5236)) for a in rays for r in (90, 160, 226)]), '#E3D6FF', 4, .85); p.save('halloween-mat.svg', centre=(0, 0))

def all_halloween(): view(); wall(); front()
if __name__ == '__main__': all_halloween()

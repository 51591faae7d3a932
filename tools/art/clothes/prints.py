"""Ten prints. Each is a tile without a ground, which repeats in both directions, and a swatch for the panel."""
from common import *

SIZE, TILE = 200, 120


def hearts(p):
    p.fill(heart(50, 50, 27), '#FFFFFF'); p.fill(heart(150, 150, 27), '#FF4F88')
    for x, y in ((150, 50), (50, 150)): p.fill(heart(x, y, 10), '#FFE3EC')


def dots(p):
    for x, y, r, c in ((50, 50, 27, '#FFFFFF'), (150, 150, 27, '#FFFFFF'), (150, 50, 13, '#FFD84F'), (50, 150, 13, '#FFD84F')):
        p.fill(oval(x, y, r), c)


def stripes(p):
    for x in (14, 114): p.fill(sheet(x, 0, 42, SIZE), '#FFFFFF'); p.fill(sheet(x + 58, 0, 12, SIZE), '#FF6F9F')


def flowers(p):
    for x, y, r, c, eye in ((52, 52, 42, '#FFFFFF', '#FFC52E'), (150, 150, 42, '#FF86B5', '#FFF2B0')):
        for dx, dy in ((-1, .3), (1, .3)):
            p.fill(curve([(x + dx * r * .5, y + 24), (x + dx * r * .95, y + 22), (x + dx * r * 1.08, y + 44), (x + dx * r * .7, y + 40)]),
                   '#4FC27A')
        p.fill(blossom(x, y, r), c); p.fill(oval(x, y, 12), eye)
    for x, y in ((150, 50), (50, 152)): p.fill(blossom(x, y, 15), '#FFF3A0'); p.fill(oval(x, y, 4.5), '#FF8A4C')


def stars(p):
    p.fill(star(50, 52, 40), '#FFD84F'); p.fill(star(150, 152, 40), '#FFFFFF')
    for x, y in ((150, 50), (50, 150)): p.fill(star(x, y, 17, .3, 4, .05), '#FFFFFF')


def checks(p):
    for k in (0, 100):
        p.fill(sheet(k, 0, 50, SIZE), '#FFFFFF', .55); p.fill(sheet(0, k, SIZE, 50), '#FFFFFF', .55)
        for j in (0, 100): p.fill(sheet(k, j, 50, 50), '#FFFFFF', .8)


def strawberries(p):
    for x, y, turn in ((52, 52, 14), (150, 150, -14)):
        with p.moved(x, y, turn):
            p.fill(curve([(0, -20), (28, -24), (34, 0), (0, 42), (-34, 0), (-28, -24)]), '#F2334F')
            p.fill(polygon([(0, -14), (-28, -12), (-20, -26), (-8, -28), (0, -44), (8, -28), (20, -26), (28, -12)], 3), '#3FAE5C')
            for sx, sy in ((-15, -4), (0, 2), (15, -4), (-8, 14), (8, 14), (0, 26)): p.fill(oval(sx, sy, 2.6, 4), '#FFE48A')
    for x, y in ((150, 50), (50, 152)): p.fill(blossom(x, y, 19), '#FFFFFF'); p.fill(oval(x, y, 6), '#FFC52E')


def leopard(p):
    spots = (34, 38, 22, 10), (98, 30, 18, 140), (162, 50, 23, 250), (66, 92, 21, 60), (130, 106, 24, 320), (30, 150, 20, 190), (92, 164,
        23, 20), (160, 166, 22, 100)
    for x, y, r, turn in spots:
        p.fill(oval(x, y, r * .7, r * .58), '#E08A3C', .75)
        for begin, end in ((0, 95), (125, 205), (235, 325)):
            arc = [(x + math.cos(math.radians(turn + begin + (end - begin) * k / 4)) * r,
                    y + math.sin(math.radians(turn + begin + (end - begin) * k / 4)) * r * .82) for k in range(5)]
            p.line(curve(arc, False), '#6A3A4E', r * .42)
    for x, y in ((128, 66), (186, 110), (12, 98), (60, 186), (126, 190)): p.fill(oval(x, y, 5.5, 4.5), '#6A3A4E')


def rainbows(p):
    for x, y in ((52, 62), (146, 160)):
        for r, c in ((42, '#FF6F91'), (33, '#FFC94A'), (24, '#5FD0A0'), (15, '#6FB8FF')):
            p.line(path('M', x - r, y, 'C', x - r, y - r * 1.34, x + r, y - r * 1.34, x + r, y), c, 9.5, cap='butt')
        for s in (-1, 1):
            for dx, r in ((-9, 10), (4, 13), (14, 9)): p.fill(oval(x + s * 29 + dx, y + 4, r, r * .8), '#FFFFFF')
    for x, y in ((150, 56), (52, 154)): p.fill(star(x, y, 19), '#FFF1A0')


def butterflies(p):
    for x, y, turn, a, b in ((52, 52, -16, '#FFFFFF', '#FFD84F'), (146, 146, 18, '#8E6CF0', '#FF9CC6')):
        with p.moved(x, y, turn):
            for s in (-1, 1):
                p.fill(curve([(s * 3, -2), (s * 14, -30), (s * 40, -36), (s * 44, -12), (s * 24, 3)]), a)
                p.fill(curve([(s * 3, 3), (s * 26, 4), (s * 34, 20), (s * 20, 34), (s * 7, 22)]), b)
                p.fill(oval(s * 29, -20, 6), b); p.line(path('M', 0, -20, 'C', s * 4, -32, s * 9, -36, s * 13, -38), '#6A3A6E', 2.6)
            p.fill(rounded(-4, -22, 8, 46, 4), '#6A3A6E')
    for x, y in ((150, 50), (50, 150)): p.fill(oval(x, y, 8), '#FFFFFF', .9)


# What paints the pattern, and the ground that it comes with.
PRINTS = [
    (hearts, '#FF9CC0'),
    (dots, '#3FC1B4'),
    (stripes, '#FFC2D6'),
    (flowers, '#8FD3FF'),
    (stars, '#7C6BE8'),
    (checks, '#F4558E'),
    (strawberries, '#FFF0C4'),
    (leopard, '#FFC167'),
    (rainbows, '#BFE6FF'),
    (butterflies, '#A8E8C6'),
]


def all_prints():
    for i, (draw, ground) in enumerate(PRINTS):
        p = Picture(TILE, TILE)
        with p.moved(scale=TILE / SIZE): draw(p)
        p.save(f'print-{i}.svg', ground=ground)
        p = Picture(SIZE, SIZE)
        cloth = polygon([(8, 12), (60, 6), (104, 14), (150, 6), (193, 12), (196, 66), (188, 110), (196, 150), (191, 190), (140, 195),
                         (98, 188), (52, 195), (9, 190), (13, 140), (5, 100), (12, 52)], 12)
        p.fill(cloth, ground)
        with p.inside(cloth): draw(p)
        p.fill(cloth, p.gradient([(0, '#FFFFFF', .34), (.45, '#FFFFFF', 0), (1, PLUM, .24)], .2, 0, .8, 1))
        p.save(f'swatch-{i}.svg')
    gown(8); gown(9)


GOWN = path('M', -34, -86, 'C', -20, -70, 20, -70, 34, -86, 'L', 52, -80, 'C', 44, -56, 38, -44, 30, -26, 'C', 46, 8, 74, 42, 84, 66,
            'C', 88, 76, 82, 84, 70, 84, 'C', 30, 94, -30, 94, -70, 84, 'C', -82, 84, -88, 76, -84, 66, 'C', -74, 42, -46, 8, -30, -26,
            'C', -38, -44, -44, -56, -52, -80, 'Z')


def gown(i):
    """The print as a small dress, for cards: a swatch's outline tells nothing."""
    draw, ground = PRINTS[i]
    p = Picture(SIZE, SIZE, (SIZE / 2, SIZE / 2))
    p.fill(GOWN, ground)
    with p.inside(GOWN):
        for x in (-110, 0):
            for y in (-104, 6):
                with p.moved(x, y, scale=.55): draw(p)
        for x in (-46, 0, 46):
            p.fill(path('M', x * .3, -24, 'C', x * .6, 20, x, 60, x * 1.1, 96, 'L', x * 1.1 + 16, 96, 'C', x + 10, 60, x * .6 + 4, 20,
                        x * .3, -24, 'Z'), PLUM, .12)
    p.fill(GOWN, p.gradient([(0, '#FFFFFF', .3), (.45, '#FFFFFF', 0), (1, PLUM, .26)], .2, 0, .8, 1))
    p.solid(path('M', -33, -34, 'C', -14, -26, 14, -26, 33, -34, 'L', 32, -18, 'C', 14, -10, -14, -10, -32, -18, 'Z'), PINK, 4)
    for s in (-1, 1): p.solid(curve([(s * 2, -24), (s * 18, -38), (s * 28, -30), (s * 26, -14), (s * 14, -12)]), PINK, 4)
    p.solid(oval(0, -23, 7), PINK, 3)
    p.save(f'gown-{i}.svg')

"""The clay pot in which the tree grows, five pots to give it a home, and what lies in the soil."""
from common import *
RX, RY = 214, 52

def soil(p, rx, ry):
    p.fill(oval(0, 0, rx, ry), [(0, '#6E4240'), (.5, SOIL), (1, '#A87459')])
    p.fill(curve([(-rx * .94, 0), (-rx * .6, -ry * .6), (0, -ry * .82), (rx * .6, -ry * .6), (rx * .94, 0), (rx * .5, ry * .6),
                  (0, ry * .8), (-rx * .5, ry * .6)]), [(0, '#8A5A4A'), (1, '#B07C5E')])
    crumb = p.stamp(lambda q: (q.fill(oval(0, 0, 8, 5), '#7A4A40'), q.fill(oval(-1.5, -1.5, 5, 2.6), '#C99873')))
    for i in range(30):
        a, d = i * 2.4, math.sqrt((i + .5) / 30) * .84
        crumb(math.sin(a) * d * rx, math.cos(a) * d * ry, 0, .7 + i % 3 * .3)

def hollow(p, rx, ry, c):
    p.solid(oval(0, 0, rx + 20, ry + 13), c, 6); p.fill(oval(0, 0, rx, ry), [(0, darker(c, .62)), (1, darker(c, .3))])

def rim(rx, ry, drop):
    """The near half of a thick rim."""
    a, b = rx + 20, ry + 13
    return path('M', -a, 0, 'C', -a, b * K, -a * K, b, 0, b, 'C', a * K, b, a, b * K, a, 0, 'L', a, drop, 'C', a, drop + b * K, a * K,
                drop + b, 0, drop + b, 'C', -a * K, drop + b, -a, drop + b * K, -a, drop, 'Z')

def lip(rx, ry):
    """The upper face of the near half of the rim."""
    a, b = rx + 20, ry + 13
    return path('M', -a, 0, 'C', -a, b * K, -a * K, b, 0, b, 'C', a * K, b, a, b * K, a, 0, 'L', rx, 0, 'C', rx, ry * K, rx * K, ry, 0, ry,
                'C', -rx * K, ry, -rx, ry * K, -rx, 0, 'Z')

def growing():
    p = Picture(500, 150, origin=(250, 75)); hollow(p, RX, RY, CLAY); p.save('pot-back.svg', centre=(0, 0))
    p = Picture(460, 130, origin=(230, 65)); soil(p, RX, RY); p.save('soil.svg', centre=(0, 0))
    p = Picture(560, 330, origin=(280, 40))
    p.floor_shadow(8, 228, 246, 36, .5)
    body = path('M', -206, 40, 'C', -196, 120, -180, 176, -160, 206, 'C', -120, 238, 120, 238, 160, 206, 'C', 180, 176, 196, 120, 206, 40,
                'C', 120, 96, -120, 96, -206, 40, 'Z')
    p.solid(body, CLAY, 16); p.gloss(-176, 104, 50, 80, .5)
    with p.inside(body): p.contact(-210, 62, 420, 62, .3)
    for x, s in ((-84, -16), (0, 0), (84, 16)):
        p.line(curve([(x - 36, 160 - abs(s) * .5), (x - 12, 144 - abs(s) * .3), (x + 12, 164), (x + 36, 148 - abs(s) * .5)], False),
               '#FFE3C4', 8, .75)
    p.solid(rim(RX, RY, 34), CLAY, 9); p.fill(lip(RX, RY), [(0, '#F3B08A'), (1, '#FFD0AC')])
    p.save('pot-front.svg', centre=(0, 0))

# Half width and half height of the opening, the body's height, the shape below the rim.
def dish(rx, ry, h):
    return path('M', -rx - 6, 20, 'C', -rx + 4, h * .7, -rx * .86, h, -rx * .62, h, 'L', rx * .62, h, 'C', rx * .86, h, rx - 4, h * .7,
                rx + 6, 20, 'C', rx * .6, ry + 24, -rx * .6, ry + 24, -rx - 6, 20, 'Z')

def bowl(rx, ry, h):
    return path('M', -rx, 16, 'C', -rx * 1.32, h * .5, -rx * .9, h, -rx * .44, h, 'C', -rx * .2, h + 10, rx * .2, h + 10, rx * .44, h,
                'C', rx * .9, h, rx * 1.32, h * .5, rx, 16, 'C', rx * .6, ry + 20, -rx * .6, ry + 20, -rx, 16, 'Z')

def box(rx, ry, h):
    return polygon([(-rx - 8, 14), (-rx * .6, ry + 14), (rx * .6, ry + 14), (rx + 8, 14), (rx * .8, h), (-rx * .8, h)],
                   [6, 6, 6, 6, 26, 26])

def tall(rx, ry, h):
    return path('M', -rx, 14, 'C', -rx * .7, h * .3, -rx * 1.1, h * .6, -rx * .7, h, 'C', -rx * .3, h + 14, rx * .3, h + 14, rx * .7, h,
                'C', rx * 1.1, h * .6, rx * .7, h * .3, rx, 14, 'C', rx * .5, ry + 18, -rx * .5, ry + 18, -rx, 14, 'Z')

SHAPES = [(dish, 232, 46, 128), (bowl, 172, 42, 206), (box, 200, 44, 176), (tall, 150, 38, 250), (bowl, 178, 42, 212)]
G = '#F3BE55'

def decor(p, i):
    if i == 0:
        for x in range(-150, 151, 60):
            with p.moved(x, 92 - abs(x) * .03):
                p.line(curve([(-24, 10), (-8, -8), (8, 8), (0, 14), (-6, 6), (6, -6), (24, 8)], False), G, 6)
    elif i == 1:
        for x, y, s in ((-104, 108, .8), (0, 128, 1.1), (104, 108, .8)):
            with p.moved(x, y, 0, s):
                for k in range(5):
                    a = math.radians(k * 72); p.solid(oval(math.sin(a) * 17, -math.cos(a) * 17, 13), '#FFFFFF', 3, shade=.08)
                p.solid(oval(0, 0, 9), G, 2)
    elif i == 2:
        p.line(polygon([(-140, 84), (140, 84), (126, 148), (-126, 148)], 10), G, 6)
        for x in (-78, 0, 78): p.solid(polygon([(x, 94), (x + 24, 116), (x, 138), (x - 24, 116)], 5), G, 3)
    elif i == 3:
        for y, w in ((86, 122), (212, 122)): p.line(path('M', -w, y, 'C', -w * .4, y + 22, w * .4, y + 22, w, y), G, 9)
        for x, t in ((-30, -30), (30, 30), (0, 0)):
            with p.moved(x, 184 - (0 if x else 8), t):
                p.solid(path('M', 0, 0, 'C', -20, -26, -14, -52, 0, -68, 'C', 14, -52, 20, -26, 0, 0, 'Z'), '#FFFFFF', 4, shade=.1)
    else:                                                                       # a cat who is fond of plants
        for s in (-1, 1):
            p.fill(oval(s * 58, 108, 15, 18), '#4B2C50'); p.fill(oval(s * 58 - 5, 101, 6), '#FFFFFF')
            p.glow(s * 100, 142, 30, 20, '#FF7FA0', .8)
            for k in (-1, 0, 1): p.line(path('M', s * 118, 124 + k * 13, 'L', s * 164, 118 + k * 20), '#4B2C50', 4, .6)
        p.solid(path('M', -13, 128, 'C', -6, 124, 6, 124, 13, 128, 'C', 10, 142, -10, 142, -13, 128, 'Z'), '#F2648C', 2)
        p.line(curve([(-28, 142), (-20, 154), (-8, 153), (0, 140), (8, 153), (20, 154), (28, 142)], False), '#4B2C50', 5)

def body(p, i, c):
    shape, rx, ry, h = SHAPES[i]
    for s in ((-1, 1) if i in (0, 2) else ()): p.solid(rounded(s * rx * .56 - 34, h - 12, 68, 34, 12), darker(c, .1), 6)
    if i == 1: p.solid(rounded(-74, h - 10, 148, 26, 10), c, 6)
    p.solid(shape(rx, ry, h), c, 15, shade=.3, light=.2); p.gloss(-rx * .82, 66, 40, h * .36, .8)
    with p.inside(shape(rx, ry, h)): p.contact(-rx - 30, ry + 20, 2 * rx + 60, 44, .2)
    p.solid(rim(rx, ry, 18), c, 7, shade=.26); p.fill(lip(rx, ry), [(0, mix(c, '#FFFFFF', .5)), (1, '#FFFFFF')], .8)

def ears(p, c):
    for s in (-1, 1):
        p.solid(polygon([(s * 70, -26), (s * 132, -106), (s * 186, 2)], 14), c, 8)
        p.fill(polygon([(s * 98, -28), (s * 132, -78), (s * 162, -10)], 9), '#FFA9BF', .9)

def homes():
    for i, (shape, rx, ry, h) in enumerate(SHAPES):
        w = 2 * rx + 130
        p = Picture(w, 250, origin=(w / 2, 130))
        if i == 4: ears(p, '#F1EDF4')
        hollow(p, rx, ry, '#F1EDF4'); p.save('home-%d-back.svg' % i, centre=(0, 0))
        p = Picture(2 * rx + 8, 2 * ry + 8, origin=(rx + 4, ry + 4)); soil(p, rx, ry); moss(p, rx, ry)
        p.save('home-%d-soil.svg' % i, centre=(0, 0))
        p = Picture(w, h + 60, origin=(w / 2, 10)); body(p, i, '#F1EDF4')
        p.save('home-%d-front.svg' % i, centre=(0, 0), foot_height=h + (22 if i in (0, 2) else 14 if i == 1 else 8))
        p = Picture(2 * rx, h, origin=(rx, 0)); decor(p, i); p.save('home-%d-decor.svg' % i, centre=(0, 0))
        p = Picture(560, 420, origin=(280, 120))
        c = ('#6FB7E8', '#FF9FC2', '#8FD3A6', '#B79DF0', '#FFC46B')[i]
        if i == 4: ears(p, c)
        hollow(p, rx, ry, c); soil(p, rx, ry); body(p, i, c); decor(p, i); p.save('home-%d.svg' % i, centre=(0, 0))
    p = Picture(520, 90, origin=(260, 45)); p.floor_shadow(0, 0, 250, 38, .55); p.save('shadow.svg', centre=(0, 0))

def moss(p, rx, ry):
    for a, b, w in ((-.62, .2, .3), (.5, .34, .36), (-.1, .5, .26)): p.solid(oval(a * rx, b * ry, w * rx, w * ry * .95), '#8CCB6B', 4)

def small_things():
    for i, (w, h, c) in enumerate(((40, 27, '#A9A3C6'), (34, 25, '#C7B7B5'), (46, 28, '#8FA3BF'))):
        p = Picture(110, 80, origin=(55, 46)); p.fill(oval(2, h * .62, w * 1.04, 11), PLUM, .3)
        p.solid(curve([(-w, 4), (-w * .7, -h * .7), (-w * .05, -h), (w * .66, -h * .74), (w, 2), (w * .6, h * .66), (-w * .55, h * .7)]), c,
                8)
        p.gloss(-w * .66, -h * .66, w * .6, h * .5, .7)
        for s in (-1, 1): p.fill(oval(s * 10 + 2, -2, 3.6, 4.6), '#4B2C50')
        p.line(curve([(-4, 8), (2, 11), (8, 8)], False), '#4B2C50', 2.6); p.save('stone-%d.svg' % i, centre=(0, 0))
    for i, (c, d) in enumerate((('#F2607E', '#FFFFFF'), ('#7FCB5A', '#F7E27A'), ('#FFB23E', '#8B5A9E'), ('#8E7BF0', '#8FE8D8'))):
        p = Picture(130, 160, origin=(65, 84))
        p.fill(oval(4, 12, 44, 52), PLUM, .2)
        for s in (-1, 1):
            p.line(curve([(s * 12, -46), (s * 20, -62), (s * 34, -68)], False), '#5A3560', 5); p.solid(oval(s * 35, -68, 7), d, 2)
        p.solid(oval(0, 14, 42, 48), c, 8)
        with p.inside(oval(0, 14, 42, 48)):
            if i in (0, 3):
                p.line(path('M', 0, -20, 'L', 0, 64), darker(c, .4), 4, .6)
                for x, y, r in ((-22, 6, 9), (22, 8, 9), (-18, 36, 8), (19, 38, 8)): p.fill(oval(x, y, r), d, .9)
            else:
                for y in (6, 28, 50): p.line(path('M', -44, y, 'C', -20, y + 12, 20, y + 12, 44, y), d, 9, .85)
        p.solid(oval(0, -30, 33, 26), mix(c, '#FFF0E0', .45), 5)
        for s in (-1, 1):
            p.solid(oval(s * 17, -42, 15, 16), '#FFFFFF', 2, shade=.05)
            p.fill(oval(s * 15 + (i - 1.5) * 2, -44, 7), '#3E2347'); p.fill(oval(s * 15 - 2, -47, 2.4), '#FFFFFF')
        if i % 2: p.fill(path('M', -10, -20, 'C', -4, -8, 8, -8, 11, -20, 'Z'), '#8E3050'); p.fill(rounded(-4, -20, 8, 5, 1), '#FFFFFF')
        else: p.line(curve([(-10, -19), (0, -13), (10, -19)], False), '#8E3050', 4)
        if i == 0: p.solid(polygon([(-20, -58), (-22, -80), (-9, -70), (0, -84), (9, -70), (22, -80), (20, -58)], 2), GOLD, 3)
        if i == 2:
            p.solid(path('M', -2, -22, 'C', -12, -32, -24, -26, -28, -16, 'C', -16, -14, -6, -14, -2, -20, 'C', 2, -14, 16, -14, 26, -16,
                         'C', 22, -26, 10, -32, -2, -22, 'Z'), '#6B3F3A', 2)
        p.save('bug-%d.svg' % i, centre=(0, 0))
    p = Picture(50, 30, origin=(6, 14)); p.line(curve([(0, 0), (18, -7), (30, 4), (38, 8)], False), '#5A3560', 7)
    p.save('leg.svg', joint=(0, 0))

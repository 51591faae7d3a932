"""The ingredients that the icon set lacks, and what lies on a salad: slices, leaves, halves. 0, 0 is the middle of each."""
from common import *

LEAF, DEEP, LIME = '#6CC644', '#2F9A4B', '#B8E36A'

def veins(p, x, top, bottom, wide, colour, opacity=.6, pairs=3):
    p.line(path('M', x, bottom, 'C', x + 3, bottom * .4, x - 3, top * .4, x, top), colour, 6, opacity)
    for i in range(pairs):
        y = bottom + (top - bottom) * (.3 + .2 * i)
        for s in (-1, 1):
            p.line(path('M', x, y, 'C', x + s * wide * .3, y - 10, x + s * wide * .5, y - 20, x + s * wide * (.85 - .12 * i), y - 30),
                   colour, 3.4, opacity)

def ruffled(points, seed=1, wave=7):
    """A leaf's edge: every side of the outline gets a small wave."""
    dice = random.Random(seed); out = []
    for i, (x, y) in enumerate(points):
        nx, ny = points[(i + 1) % len(points)]; length = math.dist((x, y), (nx, ny)) or 1; k = wave * dice.uniform(.7, 1.2)
        out += [(x, y), ((x + nx) / 2 + (ny - y) / length * k, (y + ny) / 2 - (nx - x) / length * k)]
    return curve(out)

def around(rx, ry, n, seed=2, rough=.06, x=0, y=0):
    dice = random.Random(seed)
    return [(x + math.sin(i * math.tau / n) * rx * dice.uniform(1 - rough, 1 + rough),
             y - math.cos(i * math.tau / n) * ry * dice.uniform(1 - rough, 1 + rough)) for i in range(n)]

def disc(p, r, rim, flesh, k=.86, heart=None, x=0, y=0):
    """A round slice that is a little thick."""
    p.fill(oval(x + 2, y + 6, r), darker(rim, .3)); p.solid(oval(x, y, r), rim, r * .1)
    p.fill(oval(x, y, r * k), p.gradient([(0, lighter(heart or flesh, .35)), (.55, flesh), (1, lighter(flesh, .15))], .5, .5, .5,
                                         round=True))

# ------------------------------------------------------------------ leaves
def lettuce(p):
    shape = ruffled(around(76, 74, 11, 4, .05, 0, -4), 3, 9); p.solid(shape, LEAF, 10, light=.5, shade=.24)
    with p.inside(shape): p.fill(ruffled(around(48, 50, 9, 5, .1, 0, 6), 4, 7), LIME, .75); veins(p, 0, -62, 76, 62, '#EDF9C9', .9, 4)
    p.gloss(-54, -54, 36, 24, .5)

def spinach(p):
    p.line(path('M', 0, 20, 'C', 2, 44, -4, 60, -12, 78), '#7FCB5A', 11)
    shape = curve([(0, -78), (34, -52), (50, -6), (36, 32), (0, 44), (-36, 32), (-50, -6), (-34, -52)]); p.solid(shape, DEEP, 9, light=.4)
    with p.inside(shape): veins(p, 0, -70, 40, 48, '#9BDB78', .85)
    p.gloss(-34, -46, 24, 30, .5)

def basil(p):
    for x, y, t, k in ((-30, 14, -58, .78), (30, 14, 58, .78), (0, -14, 0, .98)):
        with p.moved(x, y, t, k):
            shape = curve([(0, -66), (28, -40), (38, -4), (22, 26), (0, 36), (-22, 26), (-38, -4), (-28, -40)])
            p.solid(shape, '#45B04E', 7, light=.45)
            with p.inside(shape): veins(p, 0, -58, 34, 36, '#A6E07C', .8, 2)
            p.gloss(-24, -38, 18, 24, .55)

def parsley(p):
    for a in (-34, 0, 34): p.line(path('M', 0, 74, 'C', a * .1, 40, a * .6, 20, a * 1.1, -8), '#5FB844', 7)
    for x, y, r, s in ((-42, -2, 30, 2), (42, -2, 30, 5), (0, -40, 36, 7), (-24, -30, 24, 8), (24, -30, 24, 9)):
        p.solid(ruffled(around(r, r, 8, s, .12, x, y), s, 7), ('#57BE49', '#3FA548')[s % 2], 6, light=.45)

def cabbage(p):
    shape = ruffled(around(76, 70, 10, 8, .05), 5, 6); p.solid(shape, '#A9DB8A', 10, light=.6, shade=.2)
    with p.inside(shape):
        veins(p, 0, -60, 80, 66, '#F4FBE4', .95, 4); p.fill(path('M', -11, 80, 'L', 11, 80, 'L', 4, -20, 'L', -4, -20, 'Z'), '#F4FBE4')
    p.gloss(-52, -48, 36, 26, .6)

# ------------------------------------------------------------------ slices
def cucumber(p, r=60):
    disc(p, r, '#2F9A4B', '#CFF0A0', .87)
    for i in range(3):
        with p.moved(0, 0, i * 120):
            p.fill(path('M', 0, -r * .08, 'C', -r * .3, -r * .3, -r * .24, -r * .62, 0, -r * .66, 'C', r * .24, -r * .62, r * .3, -r * .3,
                        0, -r * .08, 'Z'), '#A6DD77', .8)
            [p.fill(oval(a * r * .12, -r * b, r * .045, r * .09), '#F9FFE4') for a, b in ((-1, .34), (1, .34), (-.9, .5), (.9, .5))]
    p.gloss(-r * .62, -r * .66, r * .62, r * .4, .6)

def zucchini(p):
    disc(p, 60, '#4E8F3A', '#F1F3C4', .88); p.fill(oval(0, 0, 34), '#E2E9A4', .8)
    [p.fill(oval(math.sin(i * .785) * 25, -math.cos(i * .785) * 25, 3, 5), '#BCC772') for i in range(8)]
    for s in (-1, 1):
        [p.line(path('M', s * (14 + i * 14) - 5, 44 - i * 12, 'L', s * (14 + i * 14) + 5, 44 - i * 12), '#C58A45', 0) for i in range(0)]
    p.gloss(-38, -40, 38, 24, .6)

def tomato(p, r=64):
    disc(p, r, '#E8323E', '#FF6B5E', .87)
    for i in range(5):
        with p.moved(0, 0, i * 72 + 10):
            p.fill(path('M', 0, -r * .2, 'C', -r * .34, -r * .34, -r * .3, -r * .72, 0, -r * .74, 'C', r * .3, -r * .72, r * .34, -r * .34,
                        0, -r * .2, 'Z'), p.gradient([(0, '#F2403F'), (1, '#FF9A5A')]))
            [p.fill(oval(a, -r * b, 3, 4.6), '#FFE6A4') for a, b in ((-7, .5), (7, .52), (0, .36))]
    p.gloss(-r * .64, -r * .68, r * .6, r * .4, .65)

def tomatoes(p):
    """Cherry tomatoes, halved and whole."""
    def whole(x, y, r):
        p.solid(oval(x, y, r), '#F0384A', r * .24); p.fill(star(x + r * .1, y - r * .82, r * .42, .45), '#4DB050')
        p.gloss(x - r * .64, y - r * .6, r * .6, r * .46, .9)
    whole(-24, -20, 42); whole(40, -8, 36)
    with p.moved(2, 34):
        disc(p, 36, '#E8323E', '#FF7C66', .82)
        [p.fill(oval(s * 13, 0, 9, 17), '#F2503F') or [p.fill(oval(s * 13, y, 2.4, 3.4), '#FFE6A4') for y in (-8, 0, 8)] for s in (-1, 1)]

def radish(p):
    disc(p, 56, '#E0417F', '#FFFDFB', .89); p.fill(oval(0, 0, 30), '#F9E7F0', .8)
    for i in range(9):
        a = i * .698; p.line(path('M', math.sin(a) * 14, math.cos(a) * 14, 'L', math.sin(a) * 40, math.cos(a) * 40), '#F4C6DA', 2.6, .8)
    p.gloss(-36, -38, 36, 24, .8)

def beet(p):
    disc(p, 60, '#8E1F52', '#C0306E', .9)
    for r in (18, 32, 45): p.line(oval(0, 0, r), '#E884AE', 4, .7)
    p.gloss(-40, -42, 38, 24, .55)

def carrot_sticks(p):
    for i, (x, t) in enumerate(((-44, -16), (-16, -7), (12, 4), (40, 13))):
        with p.moved(x, 0, t):
            p.solid(rounded(-13, -66, 26, 132, 7), ('#FF9A32', '#F78A23')[i % 2], 5, True); p.fill(rounded(-9, -66, 18, 11, 5), '#FFC671')

def banana(p):
    for x, y, r in ((-28, -16, 38), (30, -12, 36), (0, 26, 40)):
        disc(p, r, '#F4D06A', '#FFF3BE', .9, x=x, y=y)
        for i in range(3):
            a = i * 2.094; p.fill(oval(x + math.sin(a) * r * .2, y - math.cos(a) * r * .2, 2.6, 4), '#B98A43')
            p.line(path('M', x, y, 'L', x + math.sin(a) * r * .45, y - math.cos(a) * r * .45), '#E6C86B', 2.6, .8)

def kiwi(p, r=56, rind='#8F6A3E'):
    disc(p, r, rind, '#93CE45', .89, '#F4FAD6'); p.fill(oval(0, 0, r * .26), '#F7FBDF')
    for i in range(13): a = i * math.tau / 13; p.fill(oval(math.sin(a) * r * .46, -math.cos(a) * r * .46, r * .055, r * .085), '#2F3A22')
    p.gloss(-r * .62, -r * .66, r * .6, r * .4, .6)

def citrus(p, r, rind, flesh, x=0, y=0, turn=0):
    with p.moved(x, y, turn):
        p.fill(oval(2, 6, r), darker(rind, .25)); p.solid(oval(0, 0, r), rind, r * .1); p.fill(oval(0, 0, r * .87), '#FFF7E2')
        for i in range(8):
            with p.moved(0, 0, i * 45):
                p.fill(polygon([(0, -r * .1), (-r * .29, -r * .74), (r * .29, -r * .74)], r * .09),
                       p.gradient([(0, lighter(flesh, .2)), (1, flesh)]))
        p.gloss(-r * .6, -r * .64, r * .6, r * .4, .7)

def lemon(p): citrus(p, 54, '#FFD12E', '#FFE668')
def grapefruit(p): citrus(p, 68, '#FFA24A', '#FF6A70')

APPLE = [(0, -34), (24, -45), (47, -28), (49, 6), (32, 39), (10, 47), (0, 42), (-10, 47), (-32, 39), (-49, 6), (-47, -28), (-24, -45)]
PEAR = [(0, -56), (18, -46), (23, -20), (42, 6), (43, 32), (22, 52), (0, 54), (-22, 52), (-43, 32), (-42, 6), (-23, -20), (-18, -46)]
PEACH = [(0, -40), (28, -42), (48, -18), (46, 16), (26, 41), (0, 48), (-26, 41), (-46, 16), (-48, -18), (-28, -42)]

def halves(p, outline, flesh, skin, hollow=None):
    """Two halves of a fruit, with its pips or the hollow of its stone."""
    for x, y, turn, k in ((28, -16, 16, .84), (-20, 14, -10, 1)):
        with p.moved(x, y, turn, k):
            shape = curve(outline)
            with p.moved(3, 6): p.fill(shape, darker(skin, .3))
            p.solid(shape, skin, 6)
            with p.moved(0, 0, scale=.86): p.fill(shape, p.gradient([(0, lighter(flesh, .5)), (1, flesh)], .2, 0, .8, 1))
            if hollow: p.fill(oval(0, 3, 20, 24), [(0, darker(hollow, .1)), (1, lighter(hollow, .4))])
            else:
                p.line(curve([(0, -14), (17, 4), (0, 26), (-17, 4)]), darker(flesh, .2), 3, .8)
                for s in (-1, 1):
                    with p.moved(s * 6, 5, s * 14): p.fill(oval(0, 0, 3.6, 7.5), '#7A4428')
            p.gloss(-27, -16, 15, 26, .6)

def wheels(p, flesh):
    """Two slices of a peeled orange."""
    skin = lighter(flesh, .3); citrus(p, 46, skin, flesh, 36, -24, 20); citrus(p, 56, skin, flesh, -20, 14)

def pineapple(p):
    """Two rings, without rind and core."""
    for x, y in ((24, -26), (-20, 22)):
        ring = oval(x, y, 46, 43); p.line(oval(x + 2, y + 6, 46, 43), darker('#FFD24A', .25), 36); p.line(ring, '#F6BE2E', 36)
        p.line(oval(x, y - 1, 46, 43), '#FFDF6E', 28)
        for i in range(12):
            with p.moved(x, y, i * 30): p.line(path('M', 0, -34, 'L', 0, -56), '#F3BC34', 3.5, .8)

def chunks(p, flesh, mark=None):
    """Pieces of a large fruit without its rind."""
    for x, y, t in ((-34, 24, -8), (36, 28, 10), (2, -30, 3)):
        with p.moved(x, y, t):
            p.solid(rounded(-32, -30, 64, 62, 13), flesh, 9, light=.4); p.fill(rounded(-28, -27, 56, 18, 9), lighter(flesh, .45), .8)
            for mx, my in ((-13, 8), (12, 2), (4, 20)):
                if mark: p.fill(oval(mx, my, 3.4, 5), mark)

def pepper(p):
    """A ring of red and one of yellow pepper."""
    for x, y, c, t in ((-16, -14, '#FFC21F', -12), (16, 14, '#EF3B3B', 14)):
        with p.moved(x, y, t):
            ring = curve([(0, -46), (28, -56), (52, -32), (46, 0), (54, 28), (28, 50), (0, 40), (-28, 50), (-54, 28), (-46, 0), (-52, -32),
                          (-28, -56)])
            p.line(ring, darker(c, .24), 21); p.line(ring, c, 16)
            with p.moved(-2, -3): p.line(ring, lighter(c, .6), 5, .8)

def olives(p):
    for x, y, c, t in ((-32, -18, '#4B3A5E', 0), (32, -14, '#7FAE3A', 0), (0, 30, '#4B3A5E', 0)):
        p.fill(oval(x + 1, y + 5, 31, 28), darker(c, .4)); p.solid(oval(x, y, 31, 28), c, 7, light=.42)
        p.fill(oval(x, y - 1, 13, 11), darker(c, .5))
        p.line(path('M', x - 11, y + 4, 'C', x - 7, y + 9, x + 7, y + 9, x + 11, y + 4), lighter(c, .5), 3, .8)
        p.gloss(x - 24, y - 22, 20, 13, .85)

def avocado(p):
    def boat(x, y, t, stone):
        with p.moved(x, y, t):
            shape = curve([(0, -70), (24, -48), (42, -2), (36, 38), (0, 56), (-36, 38), (-42, -2), (-24, -48)])
            p.solid(shape, '#2F7C45', 6)
            with p.moved(0, 2, 0, .88):
                p.fill(shape, p.gradient([(0, '#FFF6B4'), (.55, '#E4EE92'), (1, '#9CCB54')], .5, .6, .6, round=True))
            if stone: p.solid(oval(0, 18, 21), '#A2643A', 6); p.gloss(-13, 4, 15, 11, .7)
            else: p.fill(oval(0, 18, 19), '#C6D873'); p.fill(oval(0, 21, 15), '#DCE88C')
    boat(26, 2, 16, False); boat(-20, 2, -14, True)

# ------------------------------------------------------------------ cheese, eggs, meat, fish
def cheese(p):
    """White cubes."""
    for x, y, k in ((-32, -14, 1), (34, -8, .94), (2, 32, 1.04)):
        with p.moved(x, y, (x * .3), k):
            p.solid(polygon([(-30, -10), (-26, -32), (28, -32), (32, -10), (30, 30), (-28, 30)], 7), '#FFF9E9', 5, shade=.14)
            p.fill(polygon([(-28, -10), (-24, -30), (26, -30), (30, -10)], 6), '#FFFFFF')
            [p.fill(oval(a, b, 3.4, 2.6), '#E8D9C4') for a, b in ((-12, 6), (10, 14), (14, -2), (-6, 20))]

def parmesan(p):
    for x, y, t in ((-30, -22, -26), (28, -22, 18), (0, 14, -6), (-30, 38, 24), (36, 36, -20)):
        with p.moved(x, y, t):
            p.solid(path('M', -38, 6, 'C', -24, -18, 22, -20, 38, -4, 'C', 30, 14, -16, 20, -38, 6, 'Z'), '#FFE9A8', 5, light=.6, shade=.18)
            p.line(path('M', -24, 3, 'C', -8, -8, 12, -8, 26, -3), '#FFFBE6', 4, .9)

def mozzarella(p):
    for x, y, r in ((-20, -14, 46), (22, 14, 48)):
        p.fill(oval(x + 2, y + 7, r, r * .92), '#D9CFE4'); p.solid(oval(x, y, r, r * .92), '#FFFDF8', 8, shade=.12)
        p.gloss(x - r * .6, y - r * .62, r * .7, r * .4, .95)
        p.line(path('M', x - r * .3, y + r * .3, 'C', x, y + r * .42, x + r * .2, y + r * .3, x + r * .4, y + r * .16), '#E9DFEA', 4, .8)

def creamy_cheese(p):
    p.solid(curve([(-66, 22), (-48, -10), (-22, -22), (-6, -56), (22, -40), (34, -14), (62, 6), (64, 34), (30, 48), (-34, 48)]),
            '#FFFBF2', 10, shade=.14)
    p.line(path('M', -40, 18, 'C', -20, -6, 20, -4, 38, 14), '#E9DDEB', 6, .8)
    p.line(path('M', -14, -20, 'C', 0, -34, 16, -28, 18, -16), '#E9DDEB', 6, .8)
    for x, y in ((-28, 30), (10, 26), (34, 32), (-4, 6), (14, -36)): p.fill(oval(x, y, 4, 2.4), '#62B95A')

def eggs(p):
    for x, y, t in ((-22, -12, -18), (24, 14, 14)):
        with p.moved(x, y, t):
            shape = curve([(0, -54), (30, -34), (42, 4), (28, 38), (0, 46), (-28, 38), (-42, 4), (-30, -34)]); p.fill(shape, '#D9CDE6')
        with p.moved(x - 1, y - 5, t):
            p.solid(shape, '#FFFFFF', 6, shade=.08); p.solid(oval(0, 6, 23), '#FFB625', 6, light=.5); p.gloss(-15, -8, 16, 12, .8)

def meat(p, colour, rim):
    """Folded slices."""
    for x, y, t in ((-26, 10, -16), (26, 8, 14), (0, -10, 0)):
        with p.moved(x, y, t):
            shape = ruffled(around(50, 42, 8, 6, .06), 6, 5); p.solid(shape, colour, 7, light=.45); p.line(shape, rim, 4, .7)
            p.line(path('M', -28, 12, 'C', -10, -8, 12, 6, 30, -12), lighter(colour, .6), 5, .7)

def white_meat(p): meat(p, '#FFC7B8', '#E88E86')

def chicken(p):
    """Grilled strips."""
    for x, y, t in ((-30, -26, -20), (26, -18, -12), (-6, 16, -16), (26, 42, -10)):
        with p.moved(x, y, t):
            strip = curve([(-46, 2), (-28, -18), (8, -21), (44, -12), (46, 8), (18, 20), (-26, 19)]); p.solid(strip, '#F0B46A', 7, light=.5)
            with p.inside(strip): [p.line(path('M', a, -26, 'L', a - 10, 26), '#9C5A2C', 6, .75) for a in (-24, 0, 24)]

def tuna(p):
    for x, y, t in ((-30, -12, -12), (28, -18, 10), (0, 22, 0), (-34, 34, 14), (38, 26, -12)):
        with p.moved(x, y, t):
            chunk = curve([(-30, 6), (-22, -18), (6, -23), (30, -8), (26, 16), (-8, 23)])
            p.solid(chunk, '#F2A9A0', 6, light=.5)
            [p.line(path('M', -20 + i * 13, -15 + i, 'C', -12 + i * 13, -3, -14 + i * 13, 8, -20 + i * 13, 15), '#FFDAD2', 4, .9)
             for i in range(4)]

def salmon(p):
    shape = curve([(-74, 6), (-50, -34), (4, -46), (58, -34), (76, 0), (52, 38), (0, 46), (-52, 38)]); p.fill(shape, '#C9564A')
    with p.moved(0, -6): 
        p.solid(shape, '#FF8A66', 9, light=.4)
        with p.inside(shape):
            [p.line(path('M', -70 + i * 27, -54, 'C', -40 + i * 27, -20, -40 + i * 27, 20, -74 + i * 27, 54), '#FFD9C2', 6, .9)
             for i in range(6)]
        p.gloss(-52, -32, 46, 20, .6)

def shrimps(p):
    def one(x, y, t, flip=False):
        with p.moved(x, y, t, flip=flip):
            p.solid(path('M', -4, 42, 'L', -38, 60, 'L', -24, 38, 'L', -40, 26, 'Z'), '#F0593F', 4)
            body = path('M', -22, 34, 'C', 4, 52, 42, 40, 50, 6, 'C', 58, -34, 26, -58, -8, -52, 'C', -26, -48, -34, -34, -26, -26,
                        'C', -10, -34, 14, -26, 16, -4, 'C', 17, 14, 0, 20, -14, 16, 'Z')
            p.solid(body, '#FF9573', 7, light=.55)
            with p.inside(body):
                [p.line(path('M', 6 * math.cos(a), 6 * math.sin(a), 'L', 60 * math.cos(a), 60 * math.sin(a)), '#F4603F', 6, .75)
                 for a in (-1.9, -1.25, -.55, .15, .8, 1.4)]
    one(-14, -6, -6); one(30, 22, 30)

# ------------------------------------------------------------------ small things
def raspberry(p):
    for x, y, k, t in ((-26, -10, .9, -12), (32, 14, .78, 16)):
        with p.moved(x, y, t, k):
            p.fill(curve([(0, -46), (36, -30), (40, 10), (18, 44), (0, 52), (-18, 44), (-40, 10), (-36, -30)]), '#C81E56')
            for j, (row, n) in enumerate(((-30, 3), (-12, 4), (8, 4), (26, 3), (42, 1))):
                [p.solid(oval((i - (n - 1) / 2) * 21, row, 12.5), '#F2407A', 4) for i in range(n)]
            for s in (-34, 0, 34):
                with p.moved(0, -44, s): p.fill(path('M', 0, 6, 'C', -10, -4, -7, -16, 0, -22, 'C', 7, -16, 10, -4, 0, 6, 'Z'), '#58B95A')

def blueberries(p):
    for x, y, r in ((-32, 8, 33), (30, 14, 32), (2, -26, 34)):
        p.solid(oval(x, y, r), '#5B63D6', 8); p.fill(star(x - 1, y - 5, r * .44, .55), '#383C9E')
        p.gloss(x - r * .7, y - r * .72, r * .6, r * .45, .8)

def nuts(p):
    for x, y, t in ((-30, -16, -14), (32, -8, 20), (0, 32, 0)):
        with p.moved(x, y, t):
            p.solid(ruffled(around(34, 30, 7, 3, .06), 4, 5), '#C98A4B', 6, light=.5)
            p.line(path('M', 0, -28, 'C', 4, -10, -4, 10, 0, 28), '#8D5527', 5, .8)
            [p.line(path('M', s * 8, -14, 'C', s * 22, -12, s * 20, 2, s * 9, 2, 'C', s * 20, 6, s * 18, 16, s * 8, 16), '#8D5527', 3.6, .7)
             for s in (-1, 1)]

def croutons(p):
    for x, y, t in ((-34, -20, -14), (30, -24, 12), (-4, 14, 6), (-40, 36, 16), (40, 28, -10)):
        with p.moved(x, y, t):
            p.solid(rounded(-24, -22, 48, 46, 10), '#EFB35E', 6, light=.5)
            p.fill(rounded(-17, -17, 34, 26, 8), '#FFE3A6')
            [p.fill(oval(a, b, 3, 2.2), '#D9974A', .8) for a, b in ((-8, -8), (6, -4), (0, 4))]

def cinnamon(p):
    for x, y, t in ((-14, 0, -24), (16, 4, 22)):
        with p.moved(x, y, t):
            p.solid(rounded(-18, -72, 36, 144, 14), '#B5683A', 7, True, light=.4); p.line(path('M', 3, -62, 'L', 3, 64), '#7C3F22', 5, .7)
            p.fill(oval(0, -66, 16, 8), '#D9935C')
            p.line(path('M', 2, -62, 'C', 12, -64, 8, -72, 0, -70, 'C', -8, -69, -8, -62, -2, -62), '#7C3F22', 3)
    p.line(path('M', -32, 8, 'C', -12, 18, 12, 18, 34, 8), '#F4E4C4', 8); p.solid(heart(0, 16, 12), '#F4558E', 3)

def celery(p):
    for x, t, c in ((-26, -12, '#A5D86A'), (26, 12, '#98CF5C'), (0, 0, '#BDE67F')):
        with p.moved(x, 0, t):
            for s in (-1, 0, 1): p.solid(ruffled(around(20, 18, 7, 5 + s, .1, s * 19, -58 - (s == 0) * 12), 5, 5), '#4FB24A', 4)
            stalk = path('M', -13, -44, 'L', 13, -44, 'C', 14, 10, 20, 50, 18, 76, 'L', -18, 76, 'C', -20, 50, -14, 10, -13, -44, 'Z')
            p.solid(stalk, c, 6, True, light=.5)
            [p.line(path('M', a, -36, 'L', a * 1.3, 70), '#7FBE45', 3, .6) for a in (-5, 5)]

def pumpkin(p):
    p.solid(path('M', -8, -44, 'C', -10, -66, 4, -76, 18, -74, 'C', 12, -64, 12, -54, 12, -44, 'Z'), '#5C9E45', 4)
    for x, w in ((-44, 32), (44, 32), (-24, 34), (24, 34), (0, 30)): p.solid(oval(x, 10, w, 54 - abs(x) * .12), '#FF9330', 9, light=.4)
    p.gloss(-60, -24, 30, 30, .7)

def apricot(p):
    p.fill(path('M', 4, -46, 'C', 14, -74, 44, -76, 60, -66, 'C', 52, -44, 26, -36, 4, -46, 'Z'), '#63BF55')
    p.solid(oval(0, 8, 58, 56), '#FFB04A', 12, light=.5)
    p.fill(oval(22, 22, 30, 32), p.gradient([(0, '#FF6F4A', .6), (1, '#FF6F4A', 0)], .5, .5, .5, round=True))
    p.line(path('M', 2, -46, 'C', 22, -26, 24, 24, 6, 62), '#E5822E', 5, .6); p.gloss(-42, -34, 34, 26, .8)

def neck(p, wide, colour):
    """The open mouth of a bottle, which is poured as it stands there."""
    p.solid(rounded(-wide - 5, -74, 2 * wide + 10, 15, 7), colour, 4); p.fill(oval(0, -72, wide, 3.4), darker(colour, .25), .7)

def oil(p):
    body = path('M', -14, -62, 'L', 14, -62, 'C', 14, -36, 42, -32, 42, -4, 'L', 42, 66, 'C', 42, 78, 34, 80, 28, 80, 'L', -28, 80,
                'C', -34, 80, -42, 78, -42, 66, 'L', -42, -4, 'C', -42, -32, -14, -36, -14, -62, 'Z')
    p.solid(body, '#D9C23A', 9, light=.6); neck(p, 14, '#E9D877'); p.solid(oval(0, 30, 29, 31), '#FFFBEA', 4, shade=.08)
    p.solid(oval(2, 32, 14, 17), '#8DB53C', 4)
    p.fill(path('M', 4, 16, 'C', 10, 2, 22, 2, 26, 6, 'C', 22, 16, 12, 20, 4, 16, 'Z'), '#4FA145')
    p.gloss(-34, -18, 14, 70, .8)

def sauce(p):
    p.solid(path('M', -64, -10, 'L', 64, -10, 'C', 62, 34, 38, 56, 0, 56, 'C', -38, 56, -62, 34, -64, -10, 'Z'), '#58BDF6', 9)
    p.solid(oval(0, -12, 66, 22), '#D8F1FF', 5); p.fill(oval(0, -10, 54, 15), '#FFF0D0')
    p.line(path('M', -30, -10, 'C', -14, -20, 22, -18, 24, -9, 'C', 22, -2, -4, -2, -6, -9), '#F3CF97', 5)
    [p.fill(oval(x, y, 4, 2.4), '#5FB458') for x, y in ((-22, -4), (12, -17), (36, -8))]

def milk(p):
    body = path('M', -17, -66, 'L', 17, -66, 'C', 17, -40, 38, -34, 38, -8, 'L', 38, 66, 'C', 38, 77, 32, 80, 26, 80, 'L', -26, 80,
                'C', -32, 80, -38, 77, -38, 66, 'L', -38, -8, 'C', -38, -34, -17, -40, -17, -66, 'Z')
    p.solid(body, '#FFFDF7', 9, light=.6, shade=.14); neck(p, 17, '#DDF1FF')
    p.solid(rounded(-38, 2, 76, 46, 4), '#8AD4FB', 4); p.solid(heart(0, 26, 17), '#FFFFFF', 3); p.gloss(-30, -24, 12, 90, .8)

def drizzle(p, colour, seed, wide=8, opacity=.9):
    """Lines of oil or a sauce on a salad."""
    way = ['M', -78, -14]; dice = random.Random(seed)
    for i in range(7):
        x = -78 + (i + 1) * 22; y = (26, -26)[i % 2] + dice.uniform(-6, 6)
        way += ['C', x - 26, (-30, 30)[i % 2] * 1.2, x - 12, y * 1.3, x, y * .8]
    p.line(path(*way), darker(colour, .3), wide + 3, .25)
    with p.moved(-1, -3): p.line(path(*way), colour, wide, opacity)
    with p.moved(-2, -3 - wide / 4): p.line(path(*way), '#FFFFFF', wide / 4, .7)
    for x, y in ((-56, 34), (36, 40), (70, -30)): p.solid(oval(x, y, 8, 6.5), colour, 2)

def oil_drops(p): drizzle(p, '#F0D44A', 2, 8, .8)
def sauce_drops(p): drizzle(p, '#FFF3DC', 5)
def milk_drops(p): drizzle(p, '#FFFFFF', 11, 12, 1)
def honey_drops(p): drizzle(p, '#FFB52B', 8, 12, 1)

ITEMS = dict(spinach=spinach, basil=basil, parsley=parsley, cabbage=cabbage, radish=radish, beet=beet, zucchini=zucchini,
             grapefruit=grapefruit, tomatoes=tomatoes, parmesan=parmesan, mozzarella=mozzarella, salmon=salmon, shrimps=shrimps, tuna=tuna,
             raspberry=raspberry, nuts=nuts, crackers=croutons, cinnamon=cinnamon, celery=celery, pumpkin=pumpkin, apricot=apricot, oil=oil,
             sauce=sauce, milk=milk, carrot_sticks=carrot_sticks)
ITEMS['white-meat'] = white_meat; ITEMS['creamy-cheese'] = creamy_cheese; ITEMS['carrot-1'] = ITEMS.pop('carrot_sticks')
CUTS = dict(lettuce=lettuce, cucumber=cucumber, tomato=tomato, banana=banana, kiwi=lambda p: kiwi(p, rind='#B7DC6A'),
            lemon=lemon, pepper=pepper, olives=olives,
            avocado=avocado, cheese=cheese, eggs=eggs, chicken=chicken, blueberry=blueberries, honey=honey_drops)
for name, colour in (('orange', '#FFA02E'), ('grapefruit', '#FF7F78')): CUTS[name] = lambda p, colour=colour: wheels(p, colour)
for name, *half in (('apple', APPLE, '#FFF0BE', '#EE4350'), ('pear', PEAR, '#FFF6CF', '#BFD447'),
                    ('peach', PEACH, '#FFCB78', '#FF8068', '#E8664E'), ('apricot', PEACH, '#FFC263', '#FF9F4A', '#E07A34')):
    CUTS[name] = lambda p, half=half: halves(p, *half)
for name, *colours in (('mango', '#FFB52E'), ('melon', '#B9DF7E'), ('pumpkin', '#FF9A3D'), ('watermelon', '#FF5F6E', '#5B2A33')):
    CUTS[name] = lambda p, colours=colours: chunks(p, *colours)
CUTS['pineapple'] = pineapple; CUTS['olive-oil'] = oil_drops; CUTS['sauce'] = sauce_drops; CUTS['milk'] = milk_drops

def all_food():
    for names, kind in ((ITEMS, 'item-'), (CUTS, 'cut-')):
        for name, draw in names.items(): w = 120 if draw is milk else 176; p = Picture(w, 176, (w / 2, 88 + 6 * (draw is celery))); draw(p); p.save(kind + name + '.svg', centre=(0, 0))
if __name__ == '__main__': all_food()

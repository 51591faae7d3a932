"""The garden behind the table at sunrise, the table, and what lives on both. 0, 0 is the stage's corner."""
from spring import *
import shapes

WIDE, FAR, NEAR = END - START, 690, 1036                    # how wide the stage is; the table's far and near edge
NIGHT, WOODS, SUN_AT, MILL = '#0C3F52', '#1D6F5E', (610, 262), (1352, 322)
TULIPS = ('#F2436F', '#FFC53D', '#9A5CE0', '#FF7A45', '#F58FC0')

def band(y, h): return rounded(START, y, WIDE, h, .1)
def land(tops, low=FAR + 10): return curve(tops, closed=False) + ' ' + path('L', tops[-1][0], low, 'L', tops[0][0], low, 'Z')

def petal(x, y, long, turn, wide=.34): return shapes.leaf(x, y, long, turn, wide, .9)

def drop(x, y, long, turn, spread=34, start=True):
    """A small leaf or petal in few words: one loop that leaves its foot and comes back."""
    a, b = math.radians(turn - spread), math.radians(turn + spread); k = long * 1.33 / math.cos(math.radians(spread))
    return (path('M', x, y) if start else '') + ' ' + path('C', x + k * math.sin(a), y - k * math.cos(a), x + k * math.sin(b),
                                                           y - k * math.cos(b), x, y)

def bloom(x, y, r, turn): return ' '.join(drop(x, y, r, turn + q * 72, 36, q == 0) for q in range(5))

def crowns(p, line, r, colour, lit, seed):
    """The edge of a wood: round trees along a line, each with the morning sun on its left."""
    dice = random.Random(seed); x = START - 40
    while x < END + 60:
        k = r * dice.uniform(.8, 1.25); y = line(x) + dice.uniform(-16, 16)
        tree = ' '.join(oval(x + a * k, y + b * k, c * k) for a, b, c in ((0, 0, .8), (-.5, .45, .66), (.55, .4, .7), (.05, .9, .95)))
        p.fill(tree + ' ' + oval(x, y + k + 70, k * 1.06, 140), p.gradient([(0, mix(colour, lit, .7)), (.3, mix(colour, lit, .2)),
            (.6, colour), (1, mix(colour, NIGHT, .2))], .1, 0, .6, .6))
        p.fill(' '.join(drop(x + math.sin(a) * k * q - k * .1, y + k * .3 - math.cos(a) * k * q, k * .24, dice.uniform(-60, 60))
                        for a, q in [(dice.uniform(-1.9, .9), dice.uniform(.3, .95)) for _ in range(9)]), mix(colour, lit, .5), .5)
        x += k * 1.24

def field(p):
    """Rows of tulips that meet under the sun."""
    ground = land([(START - 20, 500), (260, 474), (700, 490), (1200, 474), (1700, 494), (END + 20, 478)])
    p.fill(ground, [(0, '#B7CF5C'), (.3, '#3F9A58'), (1, '#14584F')])
    dice = random.Random(6)
    with p.inside(ground):
        for i in range(-11, 12):
            c = TULIPS[i * 2 % 5]; at = lambda t, side: (SUN_AT[0] + (i + side) * (118 + max(0, i) * 9) * t, 440 + 260 * t)
            p.fill(path('M', *at(.1, .16), 'L', *at(.1, .84), 'L', *at(1, .84), 'L', *at(1, .16), 'Z'), [(0, mix(c, '#FFE3A0', .5)),
                (.4, c), (1, mix(c, NIGHT, .4))], .82)
            heads = [(t, dice.uniform(.2, .8)) for t in [.3 + .07 * j for j in range(10)] for _ in (0, 1)]
            p.fill(' '.join(drop(*at(t, s), 26 * t, dice.uniform(-14, 14)) for t, s in heads), [(0, lighter(c, .4)), (1, c)], .9)

def cherry(p, x, flip, seed):
    """A great cherry tree close by, whose crown leans over the table."""
    dice = random.Random(seed)
    with p.moved(x, 0, flip=flip):
        bark = path('M', -70, 700, 'C', -30, 560, -46, 420, -96, 250, 'L', -30, 220, 'C', 0, 330, 10, 340, 40, 280, 'C', 80, 210, 170, 160,
                    290, 120, 'L', 300, 146, 'C', 190, 190, 110, 260, 74, 360, 'C', 50, 460, 50, 590, 96, 700, 'Z')
        p.fill(bark, p.gradient([(0, '#3A1B4A'), (.45, '#7A4258'), (.62, '#D98A6B'), (.72, '#7A4258'), (1, '#3A1B4A')], 0, 0, 1, .1))
        spots = []
        for a, b, r in ((-260, 60, 170), (-90, 20, 190), (110, 10, 170), (270, 40, 130), (390, 60, 86), (-190, 200, 120), (180, 120, 90),
                        (-20, 150, 110)):
            spots += [(a + dice.uniform(-.8, .8) * r, b + dice.uniform(-.7, .7) * r, r * dice.uniform(.3, .46)) for _ in range(9)]
        for colour, dx, dy, k, o in (('#7A2A78', 6, 14, 1.04, 1), ('#B83A84', 0, 0, .94, 1), ('#E4609A', -8, -13, .7, .7)):
            p.fill(' '.join(oval(a + dx, b + dy, r * k) for a, b, r in spots), colour, o)
        clusters = [(a + r * math.sin(u) * v, b + r * math.cos(u) * v, dice.uniform(13, 21), dice.uniform(0, 72))
                    for a, b, r in spots if b + r > -10 for u, v in [(dice.uniform(0, 6.28), dice.uniform(.2, 1.05)) for _ in range(6)]]
        clusters.sort(key=lambda q: -q[1] - q[0] * .3 + dice.uniform(-90, 90)); n = len(clusters)           # those in the light come last
        for c, i, j in (('#D24A90', 0, .3), ('#F073A6', .3, .58), ('#FFA3C4', .58, .82), ('#FFDDE8', .82, 1)):
            some = clusters[int(n * i):int(n * j)]; p.fill(' '.join(bloom(*q) for q in some), c)
            if i: p.fill(' '.join(oval(a, b, r * .2) for a, b, r, t in some), '#FFC04A' if i > .5 else '#A82E78')

def mill(p):
    x, y = MILL
    p.fill(path('M', x - 27, y, 'L', x + 27, y, 'L', x + 46, y + 180, 'L', x - 46, y + 180, 'Z'),
           p.gradient([(0, '#FFD9A0'), (.4, '#E58A6B'), (1, '#8C4A72')], 0, 0, 1, 0))
    p.fill(path('M', x - 36, y + 4, 'C', x - 30, y - 44, x + 30, y - 44, x + 36, y + 4, 'Z'), p.gradient([(0, '#8F7ACB'), (1, '#4A3A82')],
        0, 0, 1, 0))
    p.fill(rounded(x - 52, y + 98, 104, 9, 4), '#6A3F6B')
    for a, b in ((0, 46), (-8, 128)): p.fill(rounded(x + a - 8, y + b, 16, 24, 7), '#FFE9A0')

def sails():
    p = Picture(210, 210, origin=(105, 105))
    for t in range(4):
        with p.moved(0, 0, t * 90 + 20):
            p.fill(rounded(3, -94, 19, 72, 3), '#FFE6BE', .85); p.line(path('M', 0, 0, 'L', 0, -97), '#8A5A78', 5)
            p.line(' '.join(path('M', 2, y, 'L', 21, y) for y in (-88, -70, -52, -34)), '#C99A8A', 2.5)
    p.fill(oval(0, 0, 10), '#FFC95E'); p.save('garden-turns.svg', centre=(0, 0))

def garden(p):
    p.fill(band(0, 720), [(0, '#2B7FC0'), (.26, '#74C6D2'), (.48, '#FFE6A2'), (.66, '#FFC486'), (1, '#FFC486')]); x, y = SUN_AT
    p.glow(x, y, 620, 400, '#FFF3B4', 1)
    p.fill(oval(x, y, 62), p.gradient([(0, '#FFFFFF'), (.6, '#FFFDEB'), (.76, '#FFF8CE', .8), (1, '#FFF3B4', 0)], .5, .5, .5, round=True))
    for a, b, w in ((930, 96, 330), (1290, 176, 280), (1010, 214, 180), (-120, 190, 300), (2080, 130, 300)):
        p.fill(curve([(a - w / 2, b + 6), (a - w * .2, b - 13), (a + w * .16, b - 18), (a + w / 2, b), (a + w * .14, b + 11),
                      (a - w * .24, b + 14)]), '#FFF3DC', .7)
    p.fill(land([(START - 20, 400), (120, 350), (480, 410), (760, 384), (1120, 330), (1500, 376), (1850, 320), (END + 20, 390)]),
           [(0, '#4F9FA6'), (.4, '#B4CE9A'), (1, '#B4CE9A')])
    crowns(p, lambda a: 404 - 110 * math.exp(-((a - 1010) / 190) ** 2), 62, '#3A8F70', '#FFE58A', 2); mill(p)
    crowns(p, lambda a: 452 - 130 * math.exp(-((a - 985) / 170) ** 2), 56, WOODS, '#D9DB6A', 5); field(p)
    for a, b in ((330, 470), (560, 690), (800, 930), (1080, 1260)):
        p.fill(polygon([(x - 8, y), (x + 8, y), (b, FAR), (a, FAR)], 1), [(0, '#FFF3B4', 0), (.2, '#FFF3B4', 0), (.45, '#FFF3B4', .3),
            (1, '#FFF3B4', 0)])
    p.glow(970, 560, 420, 330, NIGHT, .62)                  # shade behind the egg
    cherry(p, 70, False, 4); cherry(p, 1860, True, 9)
    dice = random.Random(12)                                # what grows at the table's far side
    for c, low, r in (('#12504C', 620, 66), ('#1C6E55', 650, 50)):
        p.fill(' '.join(petal(a, FAR + 20, r * dice.uniform(.9, 1.7) * (1 + min(1, abs(a - 960) / 700) * .5), dice.uniform(-30, 30), .2)
                        for a in range(START, END, 15)), [(0, mix(c, '#B7D65C', .4)), (1, c)])
    for i in range(34):
        a = START + 20 + i * 72
        if not 400 < a < 1290:
            tulip(p, a, FAR + 22, 96 + 34 * math.sin(i * 1.9) + abs(a - 960) * .05, TULIPS[i * 2 % 5], math.sin(i * 2.7) * 8)

def table(p):
    """Old boards, and a blue cloth that hangs over the near edge."""
    wood, dark = '#C9784A', '#5A2452'; dice = random.Random(5); y, h = FAR, 44
    while y < NEAR:
        p.fill(band(y, h + 2), [(0, mix(wood, '#FFE0A8', dice.uniform(.2, .36))), (.2, wood), (1, mix(wood, dark, dice.uniform(.12, .24)))])
        p.line(' '.join(path('M', x, y + k * h, 'C', x + 120, y + k * h - 5, x + 220, y + k * h + 6, x + dice.uniform(240, 420), y + k * h)
                        for k in (.32, .7) for x in [dice.uniform(START, 200) + 560 * i for i in range(4)]), dark, 2.4, .22)
        p.fill(band(y + h - 3, 4), dark, .5); y += h; h *= 1.22
    # sun through leaves
    for _ in range(40):
        y = FAR + 24 + 290 * dice.random() ** .8; k = .5 + (y - FAR) / 260
        p.fill(oval(960 + dice.uniform(-1, 1) * 1200, y, dice.uniform(26, 70) * k, dice.uniform(7, 15) * k),
               p.gradient([(0, '#FFE3A0', .5), (.55, '#FFE3A0', .3), (1, '#FFE3A0', 0)], .5, .5, .5, round=True))
    p.fill(band(NEAR, 50), [(0, lighter(wood, .7)), (.2, lighter(wood, .2)), (.45, darker(wood, .2)), (1, dark)])
    p.fill(band(FAR, 30), [(0, NIGHT, .5), (1, NIGHT, 0)])
    blue = '#3D62CF'; at = lambda u, v: (960 + u * (560 + 240 * v), FAR + 20 + (NEAR - FAR - 20) * v ** 1.12)
    patch = lambda a, b, c, d: path('M', *at(a, b), 'L', *at(c, b), 'L', *at(c, d), 'L', *at(a, d), 'Z')
    lace = [at(s, i / 11) for s in (-1, 1) for i in range(12)] + [at(i / 14 - 1, 0) for i in range(29)]
    p.fill(' '.join(oval(a + 5, b + 8, 15 + (b - FAR) * .035, 8 + (b - FAR) * .035) for a, b in lace), dark, .35)
    p.fill(' '.join(oval(a, b, 15 + (b - FAR) * .035, 8 + (b - FAR) * .035) for a, b in lace), '#FFF3E2')
    p.fill(patch(-1, 0, 1, 1), [(0, mix(blue, '#8FB4FF', .35)), (.4, blue), (1, mix(blue, '#2A1F86', .4))])
    for stripes in (' '.join(patch(i / 9 - 1, 0, (i + 1) / 9 - 1, 1) for i in range(0, 18, 2)), ' '.join(patch(-1, j / 7, 1, (j + 1) / 7)
        for j in range(0, 7, 2))):
        p.fill(stripes, '#9CC0FF', .24)
    a, b = at(-1, 1)[0], at(1, 1)[0]; n = 20; w = (b - a) / n             # the part of the cloth that hangs down
    p.fill(' '.join(oval(a + (i + .5) * w, NEAR + 28, w * .54, 17) for i in range(n)), '#FFF3E2')
    p.fill(rounded(a, NEAR, b - a, 32, .1), [(0, '#A9C6FF'), (.2, blue), (1, '#2A2F92')])
    p.fill(' '.join(rounded(a + i * (b - a) / 18, NEAR, (b - a) / 18, 32, .1) for i in range(0, 18, 2)), '#9CC0FF', .2)
    p.glow(560, 830, 420, 110, '#BFD6FF', .5)
    for s in (-1, 1):                                       # embroidered at both sides
        p.line(path('M', *at(s * .955, 0), 'L', *at(s * .955, 1)), '#FFF3E2', 4, .8)
        for i in range(8): v = .06 + i * .125; x, y = at(s * .87, v); flower(p, x, y, 10 + 7 * v, '#FFF3E2', '#FFC53D', i * 20)
    for x, y, t in ((1330, 950, 20), (560, 985, -30), (1420, 880, 70), (700, 760, 10), (1560, 1000, -50), (420, 900, 60), (1180, 770, -20)):
        p.fill(petal(x + 3, y + 4, 24, t + 60, .5), dark, .3); p.fill(petal(x, y, 24, t + 60, .5), [(0, '#FFE3EC'), (1, '#F78FB4')])

def room():
    p = Picture(WIDE, 1080, origin=(-START, 0))
    with p.inside(band(0, 1080)): garden(p); table(p)
    p.save('garden-room.svg', corner=(0, 0), swings=[(384, 70), (1546, 60)], floats=[(690, 420), (1290, 560)], nods=[(430, 806)],
           turns=[MILL])
    p = Picture(110, 350, origin=(55, 90)); p.line(path('M', 0, -90, 'L', 0, 140), '#FFE3A0', 4); egg(p, 0, 196, 44, 1)
    bow(p, 0, 140, 19, '#F4558E'); p.save('garden-swings.svg', hang=(0, 0))
    p = Picture(90, 80, origin=(45, 40))
    for s in (-1, 1):
        p.solid(curve([(0, -4), (s * 18, -31), (s * 39, -25), (s * 33, -3), (s * 14, 4)]), '#FFC53D', 4)
        p.solid(curve([(0, 2), (s * 20, 4), (s * 27, 18), (s * 15, 28), (s * 4, 16)]), '#FF7A45', 4)
        p.fill(oval(s * 27, -15, 5), '#FFF3CF')
    p.fill(rounded(-3.5, -15, 7, 35, 3.5), '#4B2C6B'); p.save('garden-floats.svg', middle=(0, 0))
    hen()

def hen():
    """A hen that sits on her nest and looks at the egg."""
    p = Picture(270, 250, origin=(130, 228)); p.face = (64, -168); p.floor_shadow(6, 0, 118, 18, .6); red = '#C9562F'
    for i, t in enumerate((-64, -44, -24, -6)): p.solid(petal(-62, -92, 74, t, .26), ('#4A2A6B', '#2F7F7A', '#8C3A5C', '#E58A3D')[i], 5)
    p.solid(curve([(-86, -108), (-52, -84), (-8, -100), (22, -146), (38, -186), (64, -194), (82, -166), (84, -112), (64, -50), (0, -28),
                   (-62, -40), (-94, -74)]), red, 12, shade=.3)
    p.fill(' '.join(petal(x, y, 34, 176 + x * .1, .4) for x, y in ((26, -128), (46, -134), (66, -130), (36, -108), (58, -110), (76, -106))),
           '#F2A65A', .9)
    for x, y, k, c in ((-6, -92, 1, '#8C3A3C'), (-14, -88, .74, '#E07A45')):
        p.solid(curve([(x + 30 * k, y), (x + 18 * k, y + 34 * k), (x - 34 * k, y + 38 * k), (x - 66 * k, y + 10 * k),
                       (x - 24 * k, y - 6 * k)]), c, 5)
    p.solid(curve([(38, -186), (36, -212), (49, -203), (57, -218), (65, -203), (78, -208), (72, -184)]), '#EE3350', 4)
    p.solid(polygon([(80, -176), (108, -162), (80, -154)], 4), '#FFB82E', 3)
    p.solid(oval(83, -143, 8, 13), '#EE3350', 3); p.fill(oval(64, -171, 7, 8), '#2A123A')
    p.fill(oval(62, -174, 2.6), '#FFFFFF')
    nest = curve([(-112, -56), (-90, -8), (0, 4), (90, -8), (112, -56), (50, -40), (-50, -40)], swing=.85)
    p.solid(nest, '#D9984F', 9); dice = random.Random(3)
    for c in ('#8C5230', '#F7CF8A', '#B57238'):
        p.line(' '.join(path('M', x, y, 'C', x + 20, y + 9, x + 44, y + 9, x + dice.uniform(50, 74), y + dice.uniform(-9, 4))
                        for x, y in [(dice.uniform(-106, 44), dice.uniform(-44, -8)) for _ in range(13)]), c, 4, .85)
    p.save('garden-nods.svg', foot=(0, 0))

def things():
    """Things that stand about on the table."""
    p = Picture(420, 560, origin=(200, 530)); p.floor_shadow(8, 0, 112, 18, .6)                # willow twigs in a jug, hung with eggs
    for points in ([(-14, -150), (-60, -280), (-150, -390)], [(0, -150), (-30, -320), (-50, -490)], [(10, -150), (50, -310), (70, -450)],
                   [(20, -150), (90, -270), (170, -350)]):
        twig(p, points, 9); (a, b), (c, d), (e, f) = points
        for i in range(7):
            t = .25 + i * .11
            x, y = (1 - t) ** 2 * a + 2 * t * (1 - t) * (c * 2 - (a + e) / 2) + t * t * e, (1 - t) ** 2 * b + 2 * t * (1 - t) * (d * 2 - (b
                + f) / 2) + t * t * f
            s = (-1) ** i; p.fill(petal(x, y, 27, s * 40 + (e - a) * .2, .42), [(0, '#FFFFFF'), (1, '#B9A9CF')])
            p.fill(petal(x, y, 12, s * 40 + (e - a) * .2, .5), '#8C5A4A')
    for x, y, l, k in ((-134, -372, 40, 0), (-44, -440, 60, 2), (66, -420, 46, 3), (152, -338, 46, 4), (-64, -290, 26, 5),
                       (72, -290, 28, 1)):
        p.line(path('M', x, y, 'L', x, y + l), '#FFE3A0', 3); egg(p, x, y + l + 24, 24, k)
    jug = curve([(-52, -160), (-48, -120), (-82, -62), (-64, -4), (0, 5), (64, -4), (82, -62), (48, -120), (52, -160)], swing=.85)
    p.line(path('M', 56, -134, 'C', 130, -140, 124, -44, 72, -42), '#D98A2E', 17); p.solid(jug, '#FFC145', 12)
    with p.inside(jug): p.line(' '.join(path('M', -90, y, 'C', -40, y + 16, 40, y + 16, 90, y) for y in (-100, -22)), '#F2436F', 9)
    for i in (-1, 0, 1): flower(p, i * 42, -56 + abs(i) * -5, 18, '#FFFFFF', '#F2436F')
    p.gloss(-58, -104, 28, 44, .8); p.save('jug.svg', foot=(0, 0))
    p = Picture(380, 330, origin=(190, 304)); p.floor_shadow(0, 2, 168, 22, .6)                # pots of paint, and brushes
    for x, t, c in ((-14, -20, '#F2436F'), (6, -3, '#3F9BF5'), (24, 15, '#FFC145')):
        with p.moved(x, -90, t):
            p.line(path('M', 0, 0, 'L', 0, -120), '#B5673C', 12); p.line(path('M', -2, 0, 'L', -2, -120), '#F0B07A', 4)
            p.fill(rounded(-9, -146, 18, 32, 4), p.gradient([(0, '#FFF0C8'), (1, '#B98A4A')], 0, 0, 1, 0))
            p.solid(petal(0, -142, 50, 0, .3), c, 5)
    for x, y, c in ((0, -6, '#2FB5A0'), (-106, 4, '#F2436F'), (108, 6, '#8F55DE')):
        pot = rounded(x - 48, y - 92, 96, 94, 18); p.solid(pot, '#F4E6F5', 9)
        with p.inside(pot): p.fill(rounded(x - 50, y - 66, 100, 42, 2), [(0, lighter(c, .2)), (1, darker(c, .2))])
        p.fill(oval(x, y - 90, 48, 13), '#B9A0CF'); p.fill(oval(x, y - 88, 41, 9), [(0, darker(c, .2)), (1, lighter(c, .3))])
        if x: p.fill(path('M', x - 30, y - 84, 'C', x - 30, y - 40, x - 14, y - 40, x - 14, y - 82, 'Z'), c)
        p.gloss(x - 38, y - 62, 14, 44, .8)
    p.save('jars.svg', foot=(0, 0))

def friends():
    """Animals that watch how the egg is painted."""
    p = Picture(190, 290, origin=(95, 276)); p.floor_shadow(0, 0, 84, 15, .7); bunny(p, 0, 0, 68, '#F0B98A', '#F2789A')
    p.save('bunny.svg', foot=(0, 0))
    p = Picture(180, 170, origin=(90, 154)); p.floor_shadow(0, 4, 72, 14, .7); chick(p, 0, 0, 64); p.save('chick.svg', foot=(0, 0))

if __name__ == '__main__': room(); sails(); things(); friends(); write_pieces()

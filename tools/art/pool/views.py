"""What lies behind the pool and in it: a bright noon, a golden afternoon and a night with lanterns."""
from common import *

LONG, HORIZON, SHORE = 1920, 292, 392                       # a view repeats itself only after two widths of the rest

def cloud(p, x, y, s, light, shade):
    """Flat below, with bumps like a cauliflower above."""
    bumps = ((-150, 0, 34), (-112, -34, 44), (-62, -66, 56), (18, -84, 52), (84, -50, 40), (126, -22, 28), (160, 0, 0))
    d = ['M', bumps[0][0], bumps[0][1]]
    for (a, b, out), (c, e, _) in zip(bumps, bumps[1:]):
        l = math.dist((a, b), (c, e)); nx, ny = (e - b) / l * out, -(c - a) / l * out
        d += ['C', a + nx * 1.2 - (c - a) * .12, b + ny * 1.2 - (e - b) * .12, c + nx * 1.2 + (c - a) * .12, e + ny * 1.2 + (e - b) * .12,
              c, e]
    d += ['C', 150, 16, -140, 16, -150, 0, 'Z']
    with p.moved(x, y, scale=s):
        p.fill(path(*d), [(0, light), (.55, light), (1, shade)])
        p.fill(curve([(-96, -8), (-60, -34), (-10, -26), (30, -48), (74, -20), (112, -6), (10, 4)]), light, .7)

def glitter(p, x, w, top, bottom, count, colour, seed, least=.3):
    """Light on the sea: short far away, long near the shore."""
    rng = random.Random(seed)
    for i in range(count):
        t = (i + rng.random()) / count; y = top + (bottom - top) * t ** 1.5; s = 8 + 46 * t; a = x + rng.random() * (w - s)
        p.fill(path('M', a, y, 'C', a + s * .3, y - 1 - 2 * t, a + s * .7, y - 1 - 2 * t, a + s, y, 'C', a + s * .7, y + 1 + t, a + s * .3,
                    y + 1 + t, a, y, 'Z'), colour, least + .4 * rng.random())

def sails(p, x, y, s, c):
    with p.moved(x, y, scale=s):
        p.fill(path('M', -4, -8, 'L', -4, -96, 'C', -20, -60, -40, -30, -52, -10, 'Z'), [(0, '#FFFFFF'), (1, '#DDF1FA')])
        p.fill(path('M', 4, -8, 'L', 4, -88, 'C', 30, -56, 36, -30, 38, -10, 'Z'), [(0, lighter(c)), (1, c)])
        p.fill(path('M', -52, -5, 'L', 54, -5, 'C', 44, 12, 34, 14, 24, 14, 'L', -34, 14, 'C', -46, 10, -50, 4, -52, -5, 'Z'),
               [(0, '#FFFFFF'), (1, '#BFD9EE')])

def hedge(p, y, colour, flowers, seed, high=42):
    """Bushes along the promenade, all in flower."""
    rng = random.Random(seed); n = 24; step = LONG / n
    tops = [y - high * rng.uniform(.7, 1.15) for _ in range(n)]
    for back in (1, 0):
        d = ['M', 0, y + 40, 'L', 0, y]
        for i in range(n):
            x, h = i * step, tops[(i * 5 + 3 * back) % n] - 14 * back; d += ['C', x + step * .06, h, x + step * .94, h, x + step, y - 4]
        p.fill(path(*d, 'L', LONG, y + 40, 'Z'), [(0, darker(colour, .12) if back else lighter(colour, .22)), (1, darker(colour, .35))])
    for i in range(46):
        x, h, r = 20 + (i + rng.random() * .8) * (LONG - 40) / 46, y - rng.uniform(.0, .62) * high, rng.uniform(4, 7.5)
        c = rng.choice(flowers)
        for k in range(5): p.fill(oval(x + math.sin(k * 1.257) * r * .62, h - math.cos(k * 1.257) * r * .62, r * .56), c)
        p.fill(oval(x, h, r * .34), '#FFE48A')

def backdrop(name):
    light = LIGHTS[name]; p = Picture(LONG, 470)
    p.fill(sheet(0, 0, LONG, HORIZON + 2), light['sky'])
    return p, light

def noon():
    p, light = backdrop('noon')
    for x, y, s in ((210, 250, .9), (640, 276, .56), (1010, 232, 1.15), (1420, 270, .7), (1740, 244, 1)):
        cloud(p, x, y, s, '#FFFFFF', '#BFE6FB')
    for x, y, s in ((420, 92, .5), (1240, 98, .62), (1640, 120, .4)): cloud(p, x, y, s, '#E6F7FF', '#A5DAF8')
    for x, w, h in ((300, 190, 46), (1500, 260, 60)):
        isle = curve([(x - w, HORIZON + 6), (x - w * .5, HORIZON - h * .55), (x - w * .1, HORIZON - h), (x + w * .4, HORIZON - h * .5),
                      (x + w, HORIZON + 6)], swing=.9)
        p.fill(isle, [(0, '#5FC7A0'), (1, '#2F9C9A')])
    p.fill(sheet(0, HORIZON, LONG, 130), light['sea']); p.fill(sheet(0, HORIZON, LONG, 5), '#FFFFFF', .6)
    glitter(p, 0, LONG, HORIZON + 8, SHORE, 70, '#FFFFFF', 3)
    for x, y, s, c in ((560, 318, .62, RED), (880, 306, .42, '#FFD23F'), (1290, 330, .8, '#8F7BF0'), (1790, 312, .5, '#FF7EB0')):
        sails(p, x, y, s, c)
    hedge(p, 424, '#3DB772', ('#FF7EB0', '#FFFFFF', '#FFB03A', '#FF5C8A'), 8)
    p.save('noon-view.svg', corner=(0, 0))

def golden():
    p, light = backdrop('golden')
    for x, y, s in ((160, 150, 1), (700, 96, .7), (1180, 170, 1.1), (1700, 110, .8)): cloud(p, x, y, s, '#FFB59A', '#D979A8')
    for x, y, s in ((430, 226, .5), (930, 236, .42), (1500, 232, .55)): cloud(p, x, y, s, '#FFE0A6', '#FFB27E')
    far = [(0, 262), (160, 236), (330, 250), (520, 214), (700, 246), (900, 268), (1120, 262), (1300, 232), (1480, 216), (1660, 240),
           (1800, 256), (LONG, 262)]
    p.fill(curve(far, False) + path('L', LONG, SHORE, 'L', 0, SHORE, 'Z'), [(0, '#D878A0'), (.5, '#F5A07C'), (1, '#F5A07C')])
    p.fill(sheet(0, HORIZON, LONG, 130), light['sea']); p.fill(sheet(0, HORIZON - 2, LONG, 7), '#FFF6D0', .85)
    glitter(p, 0, LONG, HORIZON + 8, SHORE + 10, 90, '#FFF0B8', 5, .45)
    coast = [(0, 366), (130, 330), (270, 288), (420, 282), (560, 318), (700, 356), (860, 372), (1060, 374), (1240, 350), (1400, 310),
             (1560, 300), (1720, 336), (LONG, 366)]
    p.fill(curve(coast, False) + path('L', LONG, 470, 'L', 0, 470, 'Z'), [(0, '#A2588F'), (1, '#5B3F86')])
    rng = random.Random(4)                                  # a little town, whose windows have just been lit
    for x, y, w, h in ((214, 322, 44, 44), (262, 304, 40, 56), (306, 326, 50, 40), (360, 300, 38, 58), (402, 320, 52, 44),
                       (458, 316, 38, 50), (1420, 334, 46, 40), (1470, 316, 42, 56), (1516, 330, 52, 44), (1572, 318, 36, 56)):
        p.fill(rounded(x, y, w, h + 24, 3), [(0, '#FFD9B0'), (1, '#D88FA0')])
        p.fill(polygon([(x - 5, y + 2), (x + w / 2, y - 17), (x + w + 5, y + 2)], 2), '#E0606E')
        for a in (.2, .6): p.fill(rounded(x + w * a, y + 14 + rng.randrange(3) * 4, w * .2, 12, 2), '#FFF3A8')
    hedge(p, 426, '#7A5A96', ('#FFB27E', '#FF8FA0', '#FFE0A6'), 6, 36)
    p.save('golden-view.svg', corner=(0, 0))
    p = Picture(760, 760, origin=(380, 380))                # the sun goes with the eye, so that there is only one
    p.glow(0, 0, 376, colour='#FFE9A6', opacity=.85); p.glow(0, 0, 190, colour='#FFF6CF', opacity=.9)
    p.fill(oval(0, 0, 74), p.gradient([(0, '#FFFFFF'), (.7, '#FFF8D8'), (1, '#FFE69A')], .5, .5, .5, round=True))
    p.save('sun.svg', centre=(0, 0))

    p = Picture(560, 520, origin=(280, 0)); rng = random.Random(6)
    for i in range(40):                                     # the sun's light on the water
        t = (i + rng.random() * .5) / 40; w = (90 + 150 * t) * rng.uniform(.35, 1)
        lens(p, -w / 2 + rng.uniform(-1, 1) * (30 + 60 * t), 4 + 490 * t ** 1.2, w, 4 + 9 * t, ('#FFE9A6', '#FFC98A')[i % 2],
             .72 * (1 - t) ** .8 + .04)
    p.save('sun-path.svg', centre=(0, 0))

def evening():
    p, light = backdrop('evening'); rng = random.Random(9)
    for i in range(90):
        x, y, r = rng.random() * LONG, rng.random() ** 1.3 * 240, rng.uniform(1, 2.6)
        p.fill(oval(x, y, r), '#FFF3D8', rng.uniform(.35, .95))
    for x, y, r in ((340, 60, 9), (1310, 50, 8), (1240, 170, 7), (760, 130, 6)): p.fill(star(x, y, r, .3, 4, 0), '#FFFFFF', .95)
    for x, y, s in ((180, 250, .9), (820, 264, .6), (1330, 262, 1), (1800, 222, .5)): cloud(p, x, y, s, '#8A4DB4', '#B85CAE')
    p.glow(1560, 120, 210, colour='#FFE9C8', opacity=.5)
    p.fill(oval(1560, 120, 52), p.gradient([(0, '#FFFDF0'), (1, '#FFE3B4')], .4, .4, .7, round=True))
    for x, y, r in ((1544, 106, 9), (1576, 132, 12), (1572, 98, 5)): p.fill(oval(x, y, r), '#F2CDA6', .6)
    p.fill(sheet(0, HORIZON, LONG, 130), light['sea']); p.fill(sheet(0, HORIZON - 1, LONG, 4), '#FFC2DC', .7)
    glitter(p, 0, LONG, HORIZON + 10, SHORE, 60, '#C79AF0', 5, .2); glitter(p, 1490, 140, HORIZON + 4, SHORE, 26, '#FFF0D0', 6, .6)
    coast = [(0, 350), (200, 318), (420, 352), (700, 372), (1000, 360), (1240, 326), (1480, 316), (1700, 342), (LONG, 350)]
    p.fill(curve(coast, False) + path('L', LONG, 470, 'L', 0, 470, 'Z'), [(0, '#3A2580'), (1, '#241761')])
    for i in range(54):                                     # the lights of the bay
        x = rng.random() * LONG; y = 372 + rng.random() * 26; c = rng.choice(('#FFD88A', '#FF9CCB', '#9CE8FF'))
        p.glow(x, y, 9, colour=c, opacity=.7); p.fill(oval(x, y, 2.4), lighter(c, .6))
    hedge(p, 430, '#3E2C92', ('#FF7EC8', '#8FE8FF', '#C79AF0'), 7, 34)
    p.save('evening-view.svg', corner=(0, 0))

def basin(name):
    """The far edge of the pool and its water up to the eye: y 0 is the top of the edge, and the water begins at 76."""
    light = LIGHTS[name]; p = Picture(W, 640)
    edge, line, stone, shine, dusk = 40, 76, light['stone'], light['shine'], light['dusk']; rng = random.Random(12)
    p.fill(sheet(0, 0, W, edge), [(0, stone), (.6, mix(stone, '#FFFFFF', .35)), (.62, mix(stone, dusk, .16)), (1, mix(stone, dusk, .36))])
    for i in range(6): p.line(path('M', 80 + i * 160, 3, 'L', 80 + i * 160, edge - 2), mix(stone, dusk, .4), 3, .5)
    p.fill(sheet(0, edge, W, line - edge + 10), mix(light['water'][0][1], dusk, .4))
    for i in range(24):                                     # mosaic above the water line
        for r in (0, 1):
            p.fill(rounded(i * 40 + 3, edge + 4 + r * 17, 34, 14, 4), mix((TURQ, '#FFD56B', '#4F8FE8', '#8DF3EE')[(i + 2 * r) % 4], dusk,
                .12 if name == 'noon' else .42))
    p.fill(sheet(0, edge, W, 18), [(0, dusk, .55), (1, dusk, 0)])
    p.fill(sheet(0, line, W, 640 - line), light['water'])
    p.fill(sheet(0, line, W, 60), [(0, dusk, .5), (1, dusk, 0)]); p.fill(sheet(0, line - 1, W, 4), shine, .75)
    for i in range(24):                                     # the edge is mirrored, broken by the waves
        x, w, y = (i + rng.random() * .7) * 40, rng.uniform(40, 100), line + 10 + rng.random() * 26
        for x in ([x, x - W] if x + w > W else [x]): lens(p, x, y, w, 3.4, stone, .3)
    for i in range(96):                                     # small waves far away, broad ones near by
        t = (i + rng.random()) / 96; y = line + 16 + (610 - line - 16) * t ** 1.35
        w = 26 + 150 * t * rng.uniform(.6, 1.2); x = rng.random() * W
        c, o = ((shine, .1 + .16 * rng.random()), (dusk, .07 + .09 * rng.random()))[i % 2]
        for x in ([x, x - W] if x + w > W else [x]): lens(p, x, y, w, 2 + 9 * t, c, o)
    return p

def lens(p, x, y, w, h, colour, opacity):
    """A wave from above: a long, pointed oval that bends a little."""
    p.fill(path('M', x, y, 'C', x + w * .25, y - h, x + w * .6, y - h * .9, x + w, y + h * .12, 'C', x + w * .7, y + h * .5, x + w * .3,
                y + h * .7, x, y, 'Z'), colour, opacity)

def basins():
    def save(name, p): p.save(name + '-basin.svg', corner=(0, 0), water=' '.join(at(LIGHTS[name]['water'], i / 8) for i in range(9)))
    save('noon', basin('noon')); save('golden', basin('golden'))
    p = basin('evening')                                    # a tube of light below the stone, and lamps under water
    p.neon(path('M', -20, 46, 'L', W + 20, 46), '#FF5CC0', 5)
    for x, c in ((160, '#7CF3FF'), (480, '#FF9CE6'), (800, '#FFE48A')):
        p.glow(x, 150, 150, 74, c, .6); p.glow(x, 116, 44, 20, '#FFFFFF', .95)
        for k in range(7): lens(p, x - 44 + (k % 2) * 20 - k * 4, 168 + k * 26, 74 + k * 9, 3 + k * .9, c, .34 - k * .036)
    save('evening', p)

def rims():
    """The near edge of the pool, on which things lie: y 0 is where the water ends."""
    for name, light in LIGHTS.items():
        p = Picture(W, 84, origin=(0, 20)); stone, dusk = light['stone'], light['dusk']
        p.fill(sheet(0, -20, W, 24), [(0, dusk, 0), (1, dusk, .45)])
        p.fill(sheet(0, 0, W, 64), [(0, mix(stone, dusk, .1)), (.3, mix(stone, '#FFFFFF', .4)), (1, mix(stone, dusk, .06))])
        p.fill(sheet(0, 0, W, 7), mix(stone, '#FFFFFF', .75))
        for i in range(4): p.line(path('M', 120 + i * 240, 9, 'L', 120 + i * 240 + (i - 1.5) * 3, 64), mix(stone, dusk, .3), 4, .5)
        if name == 'evening': p.neon(path('M', -20, -3, 'L', W + 20, -3), '#45D6FF', 4, glow=.8)
        p.save(name + '-rim.svg', corner=(0, 0))

def spot():
    """A lamp's light on the water, in white."""
    p = Picture(420, 130, origin=(210, 65)); p.glow(0, 0, 206, 62, '#FFFFFF', 1); p.save('spot.svg', centre=(0, 0))

def lily():
    """A water lily with a candle in it: the game gives it its colour."""
    p = Picture(280, 220, origin=(140, 130)); p.glow(0, -6, 134, 92, '#FFFFFF', .62)
    for turn, l, w, c in ((-82, 74, 17, '#CFC6DE'), (82, 74, 17, '#CFC6DE'), (-56, 76, 19, '#DDD5EA'), (56, 76, 19, '#DDD5EA'),
                          (-28, 74, 20, '#E8E2F2'), (28, 74, 20, '#E8E2F2'), (0, 72, 20, '#F1ECF8')):
        with p.moved(0, 6, turn):
            p.fill(path('M', 0, 0, 'C', -w * 1.5, -l * .3, -w, -l * .75, 0, -l, 'C', w, -l * .75, w * 1.5, -l * .3, 0, 0, 'Z'),
                   [(0, '#FFFFFF'), (1, c)])
    p.glow(0, -28, 44, 46, '#FFFFFF', 1)
    p.fill(path('M', 0, -62, 'C', 12, -44, 12, -30, 0, -24, 'C', -12, -30, -12, -44, 0, -62, 'Z'), '#FFFFFF')
    for turn, l, w in ((-66, 62, 17), (66, 62, 17), (-34, 50, 19), (34, 50, 19), (0, 42, 20)):
        with p.moved(0, 10, turn):
            p.fill(path('M', 0, 2, 'C', -w * 1.5, -l * .25, -w, -l * .75, 0, -l, 'C', w, -l * .75, w * 1.5, -l * .25, 0, 2, 'Z'),
                   [(0, '#FFFFFF'), (.5, '#F4EFFA'), (1, '#C9BEDC')])
    for k in range(4): lens(p, -40 + k * 7, 26 + k * 13, 80 - k * 13, 4, '#FFFFFF', .55 - k * .11)
    p.save('lily.svg', centre=(0, 8))

def all_views(): rims(); spot(); lily(); noon(); golden(); evening(); basins()

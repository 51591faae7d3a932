"""The juice bar from behind its counter, once for each kind of dish: the same build at another hour, with its own tiles, cloth and crates.
0, 0 is the middle of the screen; the counter's far edge lies at 108, its near one at 490."""
from common import *
from food import citrus, kiwi

FAR, NEAR, SINK = 108, 490, 640  # the counter's edges, and how high above 0 its lines meet
ARCH = -590, -470, 1180, 600                                                       # the window behind the guest
LAMPS = -460, 420                                                                   # where the lamps hang
FRUIT = dict(orange=('#FF9A2B', '#FFB84D'), lemon=('#FFD22E', '#FFE668'), lime=('#7CC93B', '#C4EC7A'), grapefruit=('#FF8A4A', '#FF6A70'))

def ball(p, x, y, r, c, flat=1):
    """A round fruit: light from the upper left, shade below."""
    p.fill(oval(x, y, r, r * flat), p.gradient([(0, lighter(c, .55)), (.4, c), (1, darker(c, .42))], .34, .28, .8, round=True))
    p.fill(oval(x - r * .36, y - r * .42 * flat, r * .24, r * .15), '#FFFFFF', .55)

def leaf(p, x, y, turn, k=1, c='#58B84E'):
    with p.moved(x, y, turn, k):
        p.fill(path('M', 0, 0, 'C', -20, -14, -16, -44, 0, -60, 'C', 16, -44, 20, -14, 0, 0, 'Z'),
               p.gradient([(0, lighter(c, .4)), (1, darker(c, .2))], 0, 0, 1, 0))
        p.line(path('M', 0, -4, 'L', 0, -48), lighter(c, .6), 2.6, .7)

# ------------------------------------------------------------------ what lies in the crates
def orange(p, x, y, r): ball(p, x, y, r, '#FF9526'); leaf(p, x + r * .1, y - r * .86, 52, r / 70)
def apple(p, x, y, r):
    ball(p, x, y, r, '#EE3F4C', .94)
    p.line(path('M', x, y - r * .7, 'C', x, y - r, x + 4, y - r * 1.1, x + r * .2, y - r * 1.2), '#7A4A2E', r * .12)
    leaf(p, x + r * .1, y - r * .9, 70, r / 80)

def lemon(p, x, y, r): ball(p, x, y, r, '#FFD02B', .86); ball(p, x + r * .95, y + r * .08, r * .2, '#F2B91F')
def plum(p, x, y, r): ball(p, x, y, r, '#7A4CD0')
def peach(p, x, y, r):
    ball(p, x, y, r, '#FF9B7A')
    p.line(path('M', x + r * .2, y - r * .9, 'C', x + r * .6, y - r * .3, x + r * .5, y + r * .4, x + r * .1, y + r * .8),
           '#E5604F', r * .09, .5)

def tomato(p, x, y, r): ball(p, x, y, r, '#F0413C', .9); p.fill(star(x, y - r * .68, r * .5, .36), '#4DA94B')
def onion(p, x, y, r):
    ball(p, x, y, r, '#B9508F', .92)
    [p.line(path('M', x, y - r * .9, 'C', x + s * r * .9, y - r * .4, x + s * r * .8, y + r * .5, x, y + r * .86), '#F0B4DA', 3, .5)
     for s in (-.5, .5)]
    p.line(path('M', x, y - r * .8, 'L', x + 3, y - r * 1.25), '#D79A6A', r * .18)

def berries(p, x, y, r):
    [ball(p, x + a * r, y + b * r, r * .52, c) for a, b, c in ((-.5, .3, '#E8336F'), (.5, .34, '#5B62D8'), (0, -.3, '#F2487F'),
                                                               (-.9, -.2, '#5B62D8'), (.9, -.24, '#E8336F'))]

def lettuce(p, x, y, r):
    for s, c in ((1, '#3F9F45'), (.76, '#6CC548'), (.5, '#A9E06A')):
        p.fill(curve([(x + math.sin(i * math.tau / 22) * r * s * (1.05, .94)[i % 2],
                       y + r * (1 - s) * .4 - math.cos(i * math.tau / 22) * r * s * (1.05, .94)[i % 2]) for i in range(22)]),
               p.gradient([(0, lighter(c, .35)), (1, c)], .3, 0, .7, 1))
def melon(p, x, y, r):
    """Half a watermelon, its red side to the front."""
    ball(p, x, y, r, '#2F9C58'); p.fill(oval(x + r * .08, y + r * .06, r * .86), '#E6FBD0')
    p.fill(oval(x + r * .08, y + r * .06, r * .76), p.gradient([(0, '#FF8087'), (1, '#F0405C')], .4, .36, .7, round=True))
    for i in range(8):
        a = i * .785 + .2
        p.fill(oval(x + r * .08 + math.sin(a) * r * .48, y + r * .06 - math.cos(a) * r * .48, r * .05, r * .08), '#4A2340')
def loaf(p, x, y, r):
    """A long loaf that leans in its crate."""
    with p.moved(x, y, -12 + (x * 7) % 25):
        p.solid(rounded(-r * .5, -r * 3, r, r * 3.6, r * .5), '#E0974A', 7, True, light=.5)
        [p.line(path('M', -r * .26, -r * (2.4 - i * .8), 'L', r * .26, -r * (2.7 - i * .8)), '#FFE2AA', r * .17, .9) for i in range(4)]
def pineapple(p, x, y, r):
    for t in (-38, 38, -20, 20, 0): leaf(p, x, y - r * 1.05, t, r / 38, '#3FA35A')
    ball(p, x, y, r, '#F7B52C', 1.24)
    with p.inside(oval(x, y, r, r * 1.24)):
        [p.line(path('M', x - s * r * 1.4, y - r * 1.6 + i * r * .5, 'L', x + s * r * 1.4, y - r * .6 + i * r * .5), '#B8691E', 3, .55)
         for i in range(6) for s in (-1, 1)]

def crate(name, things, wood, label, flip=False):
    """A crate of fruit at one end of the counter. The rows stand behind each other, the last one in front."""
    p = Picture(540, 450, (270, 410)); p.floor_shadow(14, -4, 262, 34, .6)
    p.fill(rounded(-214, -190, 428, 120, 10), darker(wood, .62))
    for draw, x, y, r in things: draw(p, x, y, r)
    for i, (y, h) in enumerate(((-160, 46), (-108, 46), (-56, 50))):
        p.solid(rounded(-226, y, 452, h, 9), mix(wood, lighter(wood, .3), (i % 2) * .5), 6, light=.35)
        p.line(path('M', -200, y + h * .6, 'C', -80, y + h * .4, 60, y + h * .8, 200, y + h * .55), darker(wood, .35), 2.6, .35)
    for x in (-214, 182):
        p.solid(rounded(x, -168, 32, 166, 8), darker(wood, .08), 6, True, light=.35)
        [p.fill(oval(x + 16, y, 4), darker(wood, .5)) for y in (-138, -84, -30)]
    p.fill(oval(0, -82, 58, 52), PLUM, .25)
    with p.moved(0, -86, 0, .74, flip): label(p)
    p.save(name + '.svg', foot=(0, 0))

def mark(kind):
    """A slice on a crate's front, or on the counter's."""
    if kind == 'kiwi': return lambda p: kiwi(p, 66)
    if kind == 'tomato':
        import food; return lambda p: food.tomato(p, 66)
    if kind == 'heart': return lambda p: (p.solid(oval(0, 0, 66), '#FFF0CE', 7), p.solid(heart(0, 2, 34), '#F0565A', 5))
    return lambda p: citrus(p, 66, *FRUIT[kind])

# ------------------------------------------------------------------ the views
def sky(p, stops): p.fill(rounded(-640, -500, 1280, 640, .1), stops)

def town(p, base, colour, seed, low, high, lit=None):
    """Houses along the horizon; the nearer row is darker."""
    dice = random.Random(seed); x = -640; body, panes = [], []
    while x < 640:
        w = dice.uniform(80, 150); h = dice.uniform(low, high)
        body.append(polygon([(x, base - h), (x + w, base - h), (x + w, base + 40), (x, base + 40)], [12, 12, 0.1, 0.1]))
        if lit:
            panes += [rounded(x + 16 + i * 28, base - h + 20 + j * 36, 14, 20, 4) for i in range(int((w - 18) / 28))
                      for j in range(int(h / 36)) if dice.random() < .45]
        x += w - 6
    p.fill(' '.join(body), p.gradient([(0, colour), (1, mix(colour, '#FFFFFF', .12))]))
    if panes: p.fill(' '.join(panes), lit, .8)

def cloud(p, x, y, k, colour, opacity):
    p.fill(path('M', x - 130 * k, y, 'C', x - 130 * k, y - 44 * k, x - 80 * k, y - 44 * k, x - 66 * k, y - 40 * k, 'C', x - 50 * k,
                y - 90 * k, x + 30 * k, y - 88 * k, x + 44 * k, y - 46 * k, 'C', x + 80 * k, y - 60 * k, x + 124 * k, y - 40 * k,
                x + 130 * k, y, 'Z'), colour, opacity)

def trees(p, base, colour, seed, fruit=None, size=1):
    dice = random.Random(seed); crowns, shine, dots = [], [], []
    for i in range(11):
        x = -620 + i * 124 + dice.uniform(-26, 26); r = dice.uniform(66, 92) * size; y = base - r * .7 - dice.uniform(0, 30)
        crowns.append(curve([(x + math.sin(a * .785) * r * (1.05, .95)[a % 2], y - math.cos(a * .785) * r * (1.02, .94)[a % 2])
                             for a in range(8)]))
        shine.append(oval(x - r * .25, y - r * .3, r * .56, r * .5))
        dots += [oval(x + a * r + dice.uniform(-6, 6), y + b * r, 11 * size) for a, b in ((-.6, -.1), (-.1, -.55), (.5, -.3), (.1, .1),
            (-.35, .4), (.62, .3))]
    p.fill(' '.join(crowns) + ' ' + rounded(-640, base - 46, 1280, 200, 1), colour); p.fill(' '.join(shine), lighter(colour, .3), .2)
    if fruit: p.fill(' '.join(dots), fruit, .95)

def morning(p):
    """The sun comes up behind an orange grove."""
    sky(p, [(0, '#1590CC'), (.3, '#4FC4DC'), (.55, '#FFE79E'), (.75, '#FFB766'), (1, '#FF9A5C')])
    for i in range(9):
        a = -1.5 + i * .375
        p.fill(polygon([(-300, -20), (-300 + math.sin(a) * 900, -20 - math.cos(a) * 900),
                        (-300 + math.sin(a + .17) * 900, -20 - math.cos(a + .17) * 900)], 1), '#FFF6C4', .2)
    p.glow(-300, -20, 460, 400, '#FFF3A8', .95); p.fill(oval(-300, -20, 96), '#FFFBE0')
    cloud(p, -470, -250, .9, '#FFFFFF', .75); cloud(p, 330, -300, 1.1, '#FFFFFF', .7); cloud(p, 500, -170, .8, '#FFF0CC', .8)
    p.fill(path('M', -640, 30, 'C', -420, -60, -240, 10, -20, -20, 'C', 220, -110, 420, -60, 640, -10, 'L', 640, 140, 'L', -640, 140, 'Z'),
           '#6FC58E')
    trees(p, 74, '#3FAF74', 3, '#FFB23C', .62); trees(p, 150, '#1F8F62', 8, '#FF9A2B')

def night(p):
    sky(p, [(0, '#160F55'), (.5, '#3A2392'), (.85, '#8A3FB6'), (1, '#C957B4')])
    dice = random.Random(4)
    p.fill(' '.join(oval(dice.uniform(-600, 600), dice.uniform(-460, -120), dice.uniform(1.6, 4.4)) for _ in range(60)), '#FFFFFF', .85)
    p.glow(-400, -290, 260, 260, '#FFE9B8', .55); p.fill(oval(-400, -290, 74), '#FFF3CF')
    [p.fill(oval(-400 + x, -290 + y, r), '#F0D9A2', .7) for x, y, r in ((-24, -14, 15), (22, 20, 19), (16, -34, 9))]
    town(p, 90, '#4A2FA2', 9, 170, 300, '#FF9CD8'); town(p, 130, '#2A1B74', 12, 90, 190, '#7FE6FF')

def noon(p):
    """A kitchen garden under glass."""
    sky(p, [(0, '#1FA6E0'), (.5, '#7FDDEB'), (.85, '#D6F6C4')]); p.glow(-180, -480, 460, 330, '#FFFBD0', .6)
    cloud(p, 340, -300, 1.2, '#FFFFFF', .9); cloud(p, -350, -190, .9, '#FFFFFF', .75)
    p.fill(path('M', -640, 20, 'C', -400, -70, -160, 10, 60, -20, 'C', 280, -60, 460, -40, 640, 10, 'L', 640, 140, 'L', -640, 140, 'Z'),
           '#86D05F')
    trees(p, 70, '#43AE58', 6, size=.62)
    for i in (0, 1, 2, 3, 5, 6, 7, 8):                                              # beds with tomatoes and sunflowers, none in the middle
        x = -600 + i * 150; tall = (150, 196, 168)[i % 3]; p.line(path('M', x, 140, 'L', x, 130 - tall), '#C99A5E', 7)
        for j in range(5): leaf(p, x, 124 - j * tall / 5, (-64, 64)[j % 2], 1.05, '#2F9350')
        if i % 3 == 1:
            [p.fill(' '.join(oval(x + math.sin(a * .571) * 30, 116 - tall - math.cos(a * .571) * 30, 14) for a in range(11)), '#FFC62E'),
             ball(p, x, 116 - tall, 22, '#8A4F2A')]
        else: [ball(p, x + s, 112 - tall * k, 17, '#F0493C') for s, k in ((-24, .25), (26, .46), (-22, .7))]
    for x in (-400, -130, 140, 410): p.line(path('M', x, -500, 'L', x, 140), '#F4FFF6', 9, .5)
    for y in (-250,): p.line(path('M', -640, y, 'L', 640, y), '#F4FFF6', 9, .5)

def sunset(p):
    sky(p, [(0, '#F0655E'), (.4, '#FF9A5E'), (.75, '#FFD07E'), (1, '#FFE7A6')])
    p.glow(-330, -10, 480, 400, '#FFF3B0', .9); p.fill(oval(-330, 0, 86), '#FFF8D2')
    cloud(p, 330, -330, 1.2, '#FFC08A', .7); cloud(p, -300, -340, 1, '#FF8F7A', .6); cloud(p, 120, -220, .7, '#FFE0A8', .7)
    p.fill(path('M', -640, 40, 'C', -420, -80, -240, 20, -20, 0, 'C', 220, -100, 420, -40, 640, 10, 'L', 640, 140, 'L', -640, 140, 'Z'),
           '#D9825E')
    town(p, 80, '#C0607A', 15, 70, 170, '#FFE7A0'); trees(p, 140, '#8A4A74', 5, size=.72)

# ------------------------------------------------------------------ the room
def jar(p, x, y, w, h, juice, lid):
    body = rounded(x - w / 2, y - h, w, h, 14); p.glow(x, y - h * .45, w * .95, h * .75, juice, .4); p.fill(body, '#DFF6FF', .38)
    p.fill(rounded(x - w / 2 + 5, y - h * .8, w - 10, h * .8 - 5, 10), p.gradient([(0, lighter(juice, .35)), (1, darker(juice, .12))]))
    p.fill(oval(x, y - h * .8, w / 2 - 6, 5), lighter(juice, .65))
    p.fill(rounded(x - w / 2 + 9, y - h + 14, 7, h - 30, 4), '#FFFFFF', .6)
    p.solid(rounded(x - w / 2 - 2, y - h - 12, w + 4, 18, 7), lid, 4)

def shelf(p, x, y, w, wood):
    p.contact(x + 8, y + 18, w - 16, 30, .5); p.solid(rounded(x, y, w, 22, 9), wood, 5, light=.5)

def potted(p, x, y, k, c, pot):
    """Herbs that hang over their pot."""
    with p.moved(x, y, 0, k):
        for t in (-74, 74, -48, 48, -24, 24, 0): leaf(p, t * .3, -44, t, 1.25, c)
        p.solid(taper(0, -52, 74, 54, 52, 8), pot, 6); p.solid(rounded(-42, -60, 84, 16, 7), lighter(pot, .2), 4)

def room(name, w):
    p = Picture(2700, 1200, (1350, 600)); x, y, wide, high = ARCH; r = 150
    def arch(grow=0, foot=140):
        a, b, c, d = x - grow, y - grow, x + wide + grow, r + grow
        return path('M', a, foot, 'L', a, b + d, 'C', a, b + d * .45, a + d * .45, b, a + d, b, 'L', c - d, b, 'C', c - d * .45, b, c,
                    b + d * .45, c, b + d, 'L', c, foot)
    top, deep = w['wall']
    p.fill(rounded(-1350, -600, 2700, 740, .1), [(0, darker(deep, .18)), (.45, deep), (1, top)])
    bricks, bright, dim = [], [], []
    for j in range(11):
        for i in range(27):
            a, b = -1400 + i * 108 + (j % 2) * 54, -596 + j * 68
            if x - 70 < a < x + wide - 40 and b > y - 20: continue
            k = (i * 7 + j * 5) % 9; (bright if k == 0 else dim if k == 4 else bricks).append(rounded(a + 3, b + 3, 102, 62, 11))
    p.fill(' '.join(bricks), lighter(top, .2), .17); p.fill(' '.join(bright), lighter(top, .4), .2)
    p.fill(' '.join(dim), darker(deep, .3), .2)
    p.fill(arch(44) + ' Z', PLUM, .3)
    with p.inside(arch() + ' Z'):
        w['view'](p); p.fill(rounded(-640, -500, 1280, 90, .1), [(0, PLUM, .4), (1, PLUM, 0)])
        p.fill(rounded(-640, 40, 1280, 100, .1), [(0, PLUM, 0), (1, PLUM, .34)])
        for a, b in ((-470, 60), (-380, 22), (250, 70)):
            p.fill(polygon([(a, 140), (a + 300, -500), (a + 300 + b, -500), (a + b, 140)], 1), '#FFFFFF', .1)
    p.line(arch(14), darker(w['frame'], .45), 50, .6); p.line(arch(12), w['frame'], 40)
    p.line(arch(20), lighter(w['frame'], .55), 9, .8); p.neon(arch(46), w['neon'], 9)
    for side in (-1, 1):
        left = side * 905 - 205
        for n, b in enumerate((-214, -36)):
            shelf(p, left, b, 410, w['wood'])
            for i in range(5):
                c = w['juices'][(i + n * 2 + (side > 0)) % len(w['juices'])]; a = left + 48 + i * 79
                if (i + n + (side > 0)) % 5 == 3: potted(p, a, b + 1, .8, w['herb'], w['pot'])
                else: jar(p, a, b + 1, 62, (104, 88, 112)[(i + n) % 3], c, w['lids'][i % 2])
        with p.moved(side * 1240, -240):
            p.neon(oval(0, 0, 74), w['neon'], 8)
            [p.neon(path('M', math.sin(a) * 16, -math.cos(a) * 16, 'L', math.sin(a) * 52, -math.cos(a) * 52), w['neon2'], 6, glow=.7)
             for a in (0, 1.047, 2.094, 3.142, 4.189, 5.236)]
    for x in LAMPS:
        p.fill(polygon([(x - 60, -420), (x + 60, -420), (x + 236, -80), (x - 236, -80)], 30),
               p.gradient([(0, '#FFF4C4', .34), (1, '#FFF4C4', 0)]))
        p.glow(x, -404, 240, 150, '#FFEFA8', .7)
    p.save(name + '-1-room.svg', centre=(0, 0))

def lamp(name, w):
    """Half a fruit that shines; it swings at its cord."""
    p = Picture(212, 246, (106, 20)); x, y = 0, 190; rind, flesh = w['lamp']
    p.line(path('M', 0, -20, 'L', 0, y - 84), '#2A1A5A', 7); p.solid(rounded(-16, y - 104, 32, 28, 8), SUN, 4)
    p.solid(path('M', -98, y, 'C', -98, y - 106, 98, y - 106, 98, y, 'Z'), rind, 11, light=.45)
    p.fill(oval(0, y, 98, 17), darker(rind, .1)); p.fill(oval(0, y, 88, 13), '#FFF6DC')
    p.fill(oval(0, y, 78, 10), flesh)
    [p.line(path('M', 0, y, 'L', math.cos(a) * 78, y + math.sin(a) * 10), '#FFF6DC', 4)
     for a in (.3, 1.1, 2.05, 2.85, -.3, -1.1, -2.05, -2.85)]
    p.fill(oval(0, y + 6, 27, 21), '#FFFDF0'); p.gloss(-68, y - 70, 46, 34, .7); p.save(name + '-lamp.svg', hang=(0, 0))

# ------------------------------------------------------------------ what floats outside
def balloon(p):
    for x in (-26, 26): p.line(path('M', x, 76, 'L', x * .55, 128), '#8A5A3C', 3.4)
    ball(p, 0, 0, 92, '#FF9526', 1.06)
    for x, w in ((-56, 26), (0, 30), (56, 26)):
        p.fill(path('M', 0, -97, 'C', x - w * 1.3, -60, x - w * 1.3, 50, x * .42 - 6, 92, 'L', x * .42 + 6, 92, 'C', x + w * 1.3, 50,
                    x + w * 1.3, -60, 0, -97, 'Z'), '#FFD27A', .6)
    p.gloss(-62, -70, 44, 40, .8); leaf(p, 2, -90, 50, .8); p.solid(rounded(-21, 124, 42, 34, 9), '#C9824A', 5)
    p.fill(rounded(-24, 121, 48, 10, 5), '#F0B878')

def lantern(p):
    p.glow(0, 10, 150, 170, '#FFC46A', .8)
    p.fill(path('M', -56, -62, 'C', -76, -10, -66, 40, -40, 84, 'L', 40, 84, 'C', 66, 40, 76, -10, 56, -62, 'C', 40, -96, -40, -96, -56,
                -62, 'Z'), p.gradient([(0, '#FF6FA8'), (.5, '#FFA66A'), (1, '#FFF0B8')]))
    for s in (-1, 1): p.line(path('M', s * 20, -86, 'C', s * 32, -20, s * 26, 40, s * 15, 82), '#FFFFFF', 4, .4)
    p.line(oval(0, 84, 40, 8), '#FFF6D8', 5); p.fill(heart(0, -2, 24), '#FFF3D0', .85)

def butterfly(p):
    for s in (-1, 1):
        p.solid(path('M', 0, -4, 'C', s * 20, -70, s * 84, -78, s * 84, -38, 'C', s * 84, -6, s * 40, 6, 0, 4, 'Z'), '#FF9D3C', 6, light=.6)
        p.solid(path('M', 0, 2, 'C', s * 34, 6, s * 66, 22, s * 54, 48, 'C', s * 40, 70, s * 10, 40, 0, 12, 'Z'), '#FFC94A', 5, light=.6)
        p.fill(oval(s * 54, -40, 13), '#FFF3D0'); p.fill(oval(s * 34, 34, 8), '#FFF3D0')
        p.line(path('M', 0, -22, 'C', s * 4, -44, s * 16, -50, s * 20, -56), '#5B3A5E', 3.4)
    p.solid(rounded(-7, -28, 14, 62, 7), '#6B4270', 4, True)

def kite(p):
    tail = path('M', 0, 92, 'C', 40, 120, -36, 150, 4, 184, 'C', 30, 206, 0, 226, -10, 240); p.line(tail, '#FFF3D0', 4)
    for x, y, c in ((12, 120, '#3FB8D8'), (-8, 160, '#FFD23F'), (12, 204, '#F4558E')):
        p.fill(polygon([(x - 20, y - 10), (x, y), (x - 20, y + 10)], 3) + ' ' + polygon([(x + 20, y - 10), (x, y), (x + 20, y + 10)], 3), c)
    for a, c in (((-66, -20), '#3FA8D8'), ((66, -20), '#2F86C8')):
        p.fill(polygon([(0, -96), a, (0, -20)], 1), c); p.fill(polygon([(0, 92), a, (0, -20)], 1), '#FFD65A' if a[0] < 0 else '#FFB93C')
    p.line(path('M', 0, -94, 'L', 0, 90, 'M', -64, -20, 'L', 64, -20), '#FFF8E8', 5)

# ------------------------------------------------------------------ the counter
def deep(x, y): return x * (y + SINK) / (NEAR + SINK)  # where a line that reaches the near edge at x is further back
ROWS = [FAR + (NEAR + 40 - FAR) * ((1.3 ** i - 1) / (1.3 ** 6 - 1)) for i in range(7)]

def tiles(p, w):
    top, base = w['top']; p.fill(rounded(-1350, FAR, 2700, 420, .1), [(0, darker(base, .12)), (.25, base), (1, top)])
    pale, dark = [], []
    for j, (a, b) in enumerate(zip(ROWS, ROWS[1:])):
        for i in range(-14, 14):
            x = i * 170 + (j % 2) * 85; k = (i * 5 + j * 3) % 7
            if k in (0, 3):
                (pale if k else dark).append(polygon([(deep(x + 5, a), a + 3), (deep(x + 165, a), a + 3), (deep(x + 165, b), b - 3),
                                                      (deep(x + 5, b), b - 3)], 8))
    p.fill(' '.join(pale), '#FFFFFF', .13); p.fill(' '.join(dark), darker(base, .3), .12)
    p.line(' '.join(path('M', -1350, y, 'L', 1350, y) for y in ROWS[1:]) + ' ' + ' '.join(path('M', deep(i * 170 + (j % 2) * 85, a), a,
        'L', deep(i * 170 + (j % 2) * 85, b), b) for j, (a, b) in enumerate(zip(ROWS, ROWS[1:])) for i in range(-14, 15)),
           lighter(top, .55), 4, .5, cap='butt')

def boards(p, w):
    top, base = w['top']; p.fill(rounded(-1350, FAR, 2700, 420, .1), [(0, darker(base, .14)), (.25, base), (1, top)])
    dice = random.Random(6)
    for j, (a, b) in enumerate(zip(ROWS, ROWS[1:])):
        p.fill(rounded(-1350, a, 2700, b - a, .1), [(0, '#FFFFFF', .16), (.3, '#FFFFFF', 0), (1, darker(base, .4), .14)])
        p.line(path('M', -1350, b, 'L', 1350, b), darker(base, .5), 3.5, .5)
        grain = [path('M', x, a + (b - a) * t, 'C', x + 90, a + (b - a) * (t - .16), x + 190, a + (b - a) * (t + .18), x + 300,
                      a + (b - a) * t) for x, t in ((dice.uniform(-1350, 1100), dice.uniform(.25, .8)) for _ in range(11))]
        p.line(' '.join(grain), darker(base, .4), 2.6, .3)
        for i in range(3): x = dice.uniform(-1300, 1300); p.line(path('M', deep(x, a), a, 'L', deep(x, b), b), darker(base, .5), 3.5, .45)

def stone(p, w):
    """A polished stone with flakes of all colours."""
    top, base = w['top']; p.fill(rounded(-1350, FAR, 2700, 420, .1), [(0, darker(base, .12)), (.3, base), (1, top)])
    dice = random.Random(12)
    for c in w['juices'] + ['#FFFFFF']:
        flakes = []
        for i in range(26):
            y = FAR + 20 + 370 * dice.random() ** .8; k = .4 + (y - FAR) / 380; x = dice.uniform(-1350, 1350)
            a = dice.uniform(0, 3); dx, dy = math.cos(a) * 11 * k, math.sin(a) * 5 * k
            flakes.append(curve([(x - dx, y - dy), (x + dy, y - dx * .4), (x + dx, y + dy), (x - dy, y + dx * .4)]))
        p.fill(' '.join(flakes), c, .5)

CLOTH = 800                                                                         # half its width at the near edge
def cloth(p, w):
    """A cloth that lies across the middle, and hangs down in front."""
    a, b = 176, NEAR + 30
    shape = polygon([(-deep(CLOTH, a), a), (deep(CLOTH, a), a), (deep(CLOTH, b), b), (-deep(CLOTH, b), b)], [20, 20, 1, 1])
    with p.moved(8, 9): p.fill(shape, PLUM, .22)
    p.fill(shape, [(0, darker(w['cloth'][0], .1)), (.4, w['cloth'][0]), (1, w['cloth'][0])])
    with p.inside(shape):
        pattern(p, w, a, b); p.line(shape, w['cloth'][1], 20, .8)
        inner = polygon([(-deep(CLOTH - 44, a + 20), a + 20), (deep(CLOTH - 44, a + 20), a + 20), (deep(CLOTH - 44, b), b),
                         (-deep(CLOTH - 44, b), b)], [14, 14, 1, 1])
        p.line(dashes(inner.replace('Z', ''), 16, 13), w['cloth'][1], 4, .7)

def pattern(p, w, a, b):
    paper, ink = w['cloth']; n = 20; step = 2 * CLOTH / n
    stripes = ' '.join(polygon([(deep(-CLOTH + i * step, a), a), (deep(-CLOTH + (i + 1) * step, a), a),
                                (deep(-CLOTH + (i + 1) * step, b), b), (deep(-CLOTH + i * step, b), b)], .1) for i in range(1, n, 2))
    p.fill(stripes, ink, w['ink'])
    if w['weave'] == 'check':
        y, rows, i = a, [], 0
        while y < b:
            h = step * .36 * (y + SINK) / (NEAR + SINK)
            (rows.append(rounded(-1350, y, 2700, h, .1)) if i % 2 else None); y += h; i += 1
        p.fill(' '.join(rows), ink, w['ink'])

def counter(name, w):
    p = Picture(2700, 420, (1350, -FAR)); w['build'](p, w)
    p.fill(rounded(-1350, FAR, 2700, 46, .1), [(0, PLUM, .4), (1, PLUM, 0)]); cloth(p, w)
    p.fill(rounded(-1350, FAR, 2700, 382, .1), p.gradient([(0, w['light'], 0), (1, PLUM, .2)], .5, .45, .62, round=True))
    for x in (-450, 410): p.glow(x, 320, 470, 150, w['light'], .62)                 # below the lamps
    for s in (-1, 1):
        p.fill(rounded(min(s * 1350, s * 750), FAR, 600, 420, .1), p.gradient([(0, PLUM, .34 if s < 0 else 0),
            (1, PLUM, 0 if s < 0 else .34)], 0, 0, 1, 0))
    p.save(name + '-2-counter.svg', corner=(0, FAR))

    p = Picture(2700, 170, (1350, 0)); c = w['front']                               # 0 is the near edge
    p.fill(rounded(-1350, 30, 2700, 140, .1), [(0, darker(c, .34)), (.35, c), (1, darker(c, .12))])
    p.fill(' '.join(rounded(-1344 + i * 90, 26, 78, 170, 22) for i in range(30)), [(0, lighter(c, .1), .2), (1, lighter(c, .5), .5)])
    for i in range(-5, 6):
        if abs(i) < 4: continue
        with p.moved(i * 245, 76, 0, .34): mark(w['marks'][i % 2])(p)
    p.contact(-1350, 40, 2700, 26, .5); p.solid(rounded(-1390, -2, 2780, 46, 22), w['rim'], 8, light=.5)
    p.fill(rounded(-1380, 4, 2760, 8, 4), '#FFFFFF', .55)
    paper, ink = w['cloth']; n = 20; step = 2 * CLOTH / n; hem = ['M', -CLOTH, -4, 'L', -CLOTH, 84]  # the cloth's hanging end
    for i in range(n // 2): x = -CLOTH + i * 2 * step; hem += ['C', x + step * .3, 122, x + step * 1.7, 122, x + 2 * step, 84]
    shape = path(*hem, 'L', CLOTH, -4, 'Z')
    with p.moved(5, 9): p.fill(shape, PLUM, .3)
    p.fill(shape, [(0, lighter(paper, .5)), (.22, paper), (1, darker(paper, .14))])
    with p.inside(shape):
        p.fill(' '.join(rounded(-CLOTH + i * step, -4, step, 130, .1) for i in range(1, n, 2)), ink, w['ink'])
        if w['weave'] == 'check': p.fill(rounded(-CLOTH, 24, 2 * CLOTH, 36, .1), ink, w['ink'])
    p.line(path('M', *hem[4:]), ink, 9, .85); p.save(name + '-3-front.svg', corner=(0, 0))

ORANGES = [(orange, x, y, r) for x, y, r in ((-130, -212, 56), (-20, -236, 60), (96, -214, 56), (168, -176, 48), (-176, -166, 50),
                                             (-74, -170, 56), (34, -172, 58), (128, -160, 50))]
WORLDS = {
    'fresh': dict(view=morning, floats=balloon, room=(196, 288, (98, 122)), drink=('#FF8FB0', ('grapefruit', 'lime')),
        wall=('#1FA3A0', '#0E6F86'), frame='#FFB25A', neon='#FF9A3D', neon2='#FFE27A', light='#FFF0B0', wood='#F0A45C', herb='#4DB85A',
        pot='#FF8A5C', lids=(SUN, WHITE), juices=['#FF9B2E', '#FFD23F', '#F4558E', '#8CCB3F', '#FF6B5A'], lamp=('#FF9526', '#FFC05A'),
        build=tiles, top=('#7FDCCF', '#3DB3B2'), cloth=('#FFE9C6', '#FF9A4A'), ink=.3, weave='stripe', front='#FF8A4C', rim='#2FB7AE',
        marks=('orange', 'lime'), left=(ORANGES, 'orange'),
        right=([(pineapple, -120, -240, 62), (melon, 90, -232, 92), (apple, 10, -176, 50), (apple, -176, -166, 46), (lemon, -82, -166, 46),
                (peach, 168, -166, 46)], 'lime')),
    'smoothie': dict(view=night, floats=lantern, room=(250, 330, (125, 150)), drink=('#5FD6E6', ('lemon', 'kiwi')),
        wall=('#5A3FC4', '#2B1F86'), frame='#C65BE0', neon='#FF6FD0', neon2='#6FE9FF', light='#FFB8F0', wood='#9A6BE8', herb='#3FB8A0',
        pot='#F4558E', lids=('#FFD56B', '#FFD3EA'), juices=['#F4558E', '#B48CF5', '#6FE0D0', '#FFC24A', '#8FD95A'],
        lamp=('#F4558E', '#FF9BB8'), build=stone, top=('#8F86F0', '#5B4CC8'), cloth=('#8FC4F4', '#5A8BE6'), ink=.45, weave='stripe',
        front='#D14FA8', rim='#59D0E0', marks=('kiwi', 'grapefruit'),
        left=([(berries, -130, -206, 60), (berries, 0, -226, 62), (berries, 130, -206, 60), (plum, -170, -166, 46),
                (berries, -70, -166, 52), (berries, 56, -166, 54), (plum, 160, -164, 46)], 'grapefruit'),
        right=([(pineapple, 110, -240, 62), (melon, -80, -232, 90), (peach, 20, -170, 50), (plum, -172, -164, 46), (peach, 166, -164, 48),
                (plum, 90, -162, 44)], 'kiwi')),
    'salad': dict(view=noon, floats=butterfly, room=(180, 150, (90, 84)), drink=('#FFDC5A', ('lemon', 'lime')), wall=('#3FAE78', '#14705A'),
        frame='#F4F1D0', neon='#C8F26A', neon2='#FFE27A', light='#FFFBD0', wood='#E0A260', herb='#6CCB4E', pot='#E97F55',
        lids=('#F0B25A', WHITE), juices=['#D9C23A', '#F0604B', '#8CCB3F', '#FFB347', '#A9DB6A'], lamp=('#8CCB3F', '#E2F59A'), build=boards,
        top=('#F2B877', '#D98E52'), cloth=('#FBF3D4', '#5DB585'), ink=.3, weave='check', front='#2F9A78', rim='#F0A860',
        marks=('tomato', 'lemon'),
        left=([(lettuce, -120, -214, 78), (lettuce, 60, -228, 84), (tomato, 160, -180, 50), (tomato, -176, -166, 46),
                (lettuce, -40, -160, 60), (tomato, 60, -164, 50), (tomato, 146, -160, 46)], 'tomato'),
        right=([(lettuce, 110, -222, 80), (lemon, -20, -208, 54), (onion, -130, -204, 54), (tomato, -176, -164, 46), (lemon, -76, -162, 48),
                (onion, 30, -164, 48), (tomato, 130, -162, 50)], 'lemon')),
    'sandwich': dict(view=sunset, floats=kite, room=(150, 350, (75, 102)), drink=('#FF9A3D', ('orange', 'lemon')),
        wall=('#2F86B8', '#1B4F92'), frame='#E9743F', neon='#FFC24A', neon2='#FF8FA6', light='#FFE2A0', wood='#D98A4A', herb='#4DB07A',
        pot='#F0B84A', lids=('#FF7A59', WHITE), juices=['#FFC24A', '#E8503F', '#9AD03F', '#FF9B7A', '#F0E0B0'], lamp=('#F04F45', '#FF9A7A'),
        build=tiles, top=('#6FB9DC', '#3A82BC'), cloth=('#FFE9D6', '#EE5A52'), ink=.4, weave='check', front='#C9533F', rim='#FFC05A',
        marks=('tomato', 'orange'),
        left=([(loaf, -130, -140, 58), (loaf, -46, -150, 62), (loaf, 50, -144, 60), (loaf, 136, -134, 58)], 'heart'),
        right=([(lettuce, -110, -216, 78), (onion, 20, -208, 54), (tomato, 130, -200, 54), (tomato, -176, -164, 46),
                (tomato, -70, -162, 50), (onion, 50, -162, 48), (tomato, 152, -160, 48)], 'tomato')),
}

def setting(name, w):
    """A flower and a napkin beside a dish that is served."""
    p = Picture(420, 440, (210, 400)); p.floor_shadow(10, -6, 150, 26, .5); paper, ink = w['cloth']
    for x, y, t, k in ((-10, -170, -26, 1.5), (14, -170, 24, 1.5)): leaf(p, x, y, t, k, w['herb'])
    for x, y, r, c in ((-46, -262, 34, '#FF7FA8'), (42, -276, 36, '#A98CF5'), (0, -316, 38, '#FFF3E4')):
        p.line(path('M', x, y, 'C', x * .8, y + 60, 0, -170, 0, -120), w['herb'], 7)
        [p.solid(oval(x + math.sin(a) * r * .62, y - math.cos(a) * r * .62, r * .46), lighter(c, .25), 4)
         for a in (0, 1.257, 2.513, 3.77, 5.027)]
        p.solid(oval(x, y, r * .34), '#FFC93C', 3)
    vase = path('M', -40, -160, 'L', 40, -160, 'C', 36, -130, 62, -100, 62, -58, 'C', 62, -16, 40, 0, 26, 0, 'L', -26, 0, 'C', -40, 0, -62,
                -16, -62, -58, 'C', -62, -100, -36, -130, -40, -160, 'Z')
    p.solid(vase, w['pot'], 10, light=.5)
    with p.inside(vase):
        p.line(path('M', -70, -74, 'C', -30, -50, 30, -50, 70, -74), '#FFFFFF', 12, .6)
        p.line(path('M', -70, -48, 'C', -30, -24, 30, -24, 70, -48), '#FFFFFF', 5, .6)
    p.gloss(-46, -118, 26, 60, .7); p.save(name + '-setting.svg', foot=(0, 0))

def dispenser(name, w):
    """A tall glass of iced fruit water with its tap, at the counter's far edge."""
    p = Picture(300, 440, (150, 410)); c, kinds = w['drink']; p.floor_shadow(12, -4, 124, 24, .6)
    p.solid(rounded(-92, -62, 184, 62, 18), w['wood'], 8, light=.45); p.fill(rounded(-78, -50, 156, 10, 5), '#FFFFFF', .3)
    glass = rounded(-86, -322, 172, 266, 26); p.fill(glass, '#E4F8FF', .5); p.glow(0, -160, 130, 150, c, .4)
    with p.inside(glass):
        p.fill(rounded(-90, -268, 180, 220, 6), p.gradient([(0, lighter(c, .4)), (1, c)])); p.fill(oval(0, -268, 84, 11), lighter(c, .7))
        for i, (x, y, t) in enumerate(((-42, -222, 10), (40, -196, -20), (-30, -142, 30), (46, -116, 5), (-44, -82, -12))):
            with p.moved(x, y, t, .5): mark(kinds[i % 2])(p)
        for x, y, t in ((4, -244, 14), (-74, -182, -10), (6, -92, 20)):
            with p.moved(x, y, t): p.fill(rounded(-16, -16, 32, 32, 8), '#FFFFFF', .4)
    p.line(glass, '#FFFFFF', 5, .6); p.fill(rounded(-68, -300, 13, 220, 6), '#FFFFFF', .7)
    p.fill(rounded(56, -290, 8, 190, 4), '#FFFFFF', .4)
    p.solid(rounded(-96, -346, 192, 34, 14), w['wood'], 7, light=.45); ball(p, 0, -358, 20, SUN)
    p.solid(rounded(-12, -70, 24, 34, 7), STEEL, 4); p.solid(rounded(-26, -80, 52, 16, 8), SUN, 4)
    p.solid(rounded(-8, -40, 16, 16, 4), STEEL, 3); p.save(name + '-drink.svg', foot=(0, 0))

def tray():
    """A tray for a dish that is served."""
    p = Picture(860, 240, (430, 120)); p.floor_shadow(8, 26, 424, 74, .6)
    p.fill(oval(0, 14, 400, 74), darker('#36BFB4', .4)); p.solid(oval(0, 0, 404, 78), '#36BFB4', 11, light=.5)
    p.fill(oval(0, 2, 366, 64), p.gradient([(0, '#7FE3D2'), (1, '#36BFB4')]))
    p.line(oval(0, 2, 366, 64), '#D9FFF4', 5, .6)
    p.save('tray.svg', centre=(0, 0))

def all_bar():
    tray()
    for name, w in WORLDS.items():
        setting(name, w); dispenser(name, w); p = Picture(*w['room']); w['floats'](p); p.save(name + '-floats.svg', centre=(0, 0))
        room(name, w); lamp(name, w); counter(name, w)
        for side in ('left', 'right'): things, label = w[side]; crate('%s-%s' % (name, side), things, w['wood'], mark(label))
if __name__ == '__main__': all_bar()

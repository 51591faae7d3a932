"""The witch's house: its parts, and the animals in it."""
from common import *

NIGHT = '#1B1147'

def stones(p, x, y, w, h, colour, dark, seed, row=74, mortar=None):
    """A wall of uneven stones, each a little lighter or darker than the next; all catch the light from above."""
    dice = random.Random(seed); p.fill(rounded(x, y, w, h, .1), mortar or mix(colour, dark, .72)); tones, edges = [[], [], []], []
    while h > 8:
        high, a = min(h, row * dice.uniform(.8, 1.15)), x - dice.uniform(0, row)
        while a < x + w:
            long = row * dice.uniform(1.1, 2.2); l, r = max(a, x) + 3, min(a + long, x + w) - 3
            if r - l > 14:
                q = lambda u, v: (u + dice.uniform(-3, 3), v + dice.uniform(-3, 3))
                ring = [q(l, y + 4), q(r, y + 4), q(r, y + high - 4), q(l, y + high - 4)]
                tones[dice.randrange(3)].append(polygon(ring, high * .3))
                edges.append(path('M', l + high * .28, y + 8, 'L', r - high * .3, y + 8))
            a += long
        y += high; h -= high
    for k, tone in enumerate(tones):
        c = mix(colour, (dark, colour, '#FFFFFF')[k], (.2, 0, .07)[k]); p.fill(' '.join(tone), [(0, mix(c, dark, .35)), (1, c)])
    p.line(' '.join(edges), '#FFFFFF', 3, .13)

def flags(p, colour, dark, light):
    """A floor of flat stones, larger towards the child."""
    dice = random.Random(9); p.fill(wide(TABLE, 390), mix(colour, dark, .75)); y, h = TABLE, 40; tones, edges = [[], [], []], []
    while y < 1080:
        x = START - dice.uniform(0, 200)
        while x < END:
            w = h * dice.uniform(2.2, 4)
            q = [(960 + (a - 960) * k, b) for a, b, k in ((x + 3, y + 2, 1), (x + w - 3, y + 2, 1), (x + w - 3, y + h - 2, 1.03),
                                                          (x + 3, y + h - 2, 1.03))]
            tones[dice.randrange(3)].append(polygon(q, h * .24))
            edges.append(path('M', q[0][0] + h * .3, y + 5, 'L', q[1][0] - h * .3, y + 5)); x += w
        y += h; h *= 1.26
    for k, tone in enumerate(tones):
        c = mix(colour, (dark, colour, '#FFFFFF')[k], (.16, 0, .08)[k]); p.fill(' '.join(tone), [(0, mix(c, dark, .25)), (1, c)])
    p.line(' '.join(edges), '#FFFFFF', 3, .2); far_edge(p, dark, light)

def edge(p, colour, hang):
    """The near edge of the table, and what adorns it."""
    p.fill(wide(0, 90), [(0, darker(colour, .62)), (1, darker(colour, .3))]); hang(p, colour)
    p.fill(wide(0, 24), [(0, mix(colour, '#FFFFFF', .5)), (.3, mix(colour, '#FFFFFF', .14)), (.8, colour), (1, darker(colour, .36))])
    p.fill(wide(4, 4), '#FFFFFF', .5)

def studs(p, colour):
    for x in range(START + 20, END, 120): p.fill(rounded(x + 3, 30, 114, 60, 8), [(0, darker(colour, .4)), (1, darker(colour, .12))])
    p.fill(' '.join(star(x + 60, 54, 13) for x in range(START + 20, END, 120)), '#FFC86B', .9)

def flame(x, y, w, h, lean=0):
    """One tongue of fire that stands on x, y."""
    return path('M', x - w, y, 'C', x - w * 1.2, y - h * .42, x - w * .1 + lean * .3, y - h * .56, x + lean, y - h,
                'C', x + w * .5 + lean * .3, y - h * .66, x + w * 1.25, y - h * .34, x + w, y, 'C', x + w * .5, y + h * .1, x - w * .5,
                y + h * .1, x - w, y, 'Z')

def fire(seed=1, w=200, h=230):
    """A whole fire that stands on 0, 0: tongues before tongues."""
    dice = random.Random(seed); p = Picture(2 * w + 60, h + 60, origin=(w + 30, h + 40))
    for k, (c, low) in enumerate((('#A8344A', '#D9503F'), ('#DE5E3E', '#F08A42'), ('#F0944A', '#FFBE5E'), ('#FFC667', '#FFE39A'))):
        n, reach = 6 - k, w * (1 - k * .12); tongues = []
        for i in range(n):
            u = (i + .5) / n * 2 - 1
            tongues.append(flame(u * reach * .82, 0, reach / n * 1.25, h * (1, .74, .5, .28)[k] * (1 - .5 * u * u) * dice.uniform(.74, 1),
                                 dice.uniform(-16, 16) - u * 14))
        p.fill(' '.join(tongues), [(0, c), (1, low)])
    return p

def candle(p, x, y, h, colour='#FFF0D2', w=26):
    p.glow(x, y - h - 22, 120, colour='#FFC765', opacity=.6)
    p.solid(rounded(x - w / 2, y - h, w, h, 6), colour, 4, True, shade=.4)
    p.fill(oval(x, y - h + 3, w * .45, 4), '#FFF6CF')
    p.fill(flame(x, y - h - 3, 7, 32, 2), [(0, '#FFA63D'), (.6, '#FFE07A'), (1, '#FFF9DA')])

def face(p, x, y, k, colour='#2A1B4E', cheeks='#FF9FB8', asleep=True):
    """A small animal's face; asleep, its eyes are two arcs."""
    with p.moved(x, y, scale=k):
        for s in (-1, 1):
            if asleep: p.line(path('M', s * 20 - 9, 0, 'C', s * 20 - 5, 8, s * 20 + 5, 8, s * 20 + 9, 0), colour, 4)
            else: p.fill(oval(s * 20, 0, 8, 10), colour); p.fill(oval(s * 20 - 3, -4, 3), '#FFFFFF')
            if cheeks: p.fill(oval(s * 34, 13, 9, 6), cheeks, .7)

def cat(colour='#6B55B8'):
    """The witch's cat sleeps on a cushion."""
    p = Picture(330, 210, origin=(165, 190)); p.face = (-72, -74); p.floor_shadow(6, -4, 150, 20, .6)
    p.solid(curve([(-146, -26), (-120, -48), (0, -56), (120, -48), (146, -26), (120, -4), (0, 2), (-120, -4)]), '#E0557F', 9)
    p.line(path('M', -132, -26, 'C', -60, -12, 60, -12, 132, -26), '#FFD08A', 4, .9)
    p.solid(curve([(-92, -46), (-70, -108), (0, -138), (76, -116), (116, -66), (96, -36), (0, -28)]), colour, 13, light=.4)
    p.line(path('M', 104, -62, 'C', 124, -30, 40, -24, -16, -34), darker(colour, .35), 27)
    p.line(path('M', 104, -64, 'C', 120, -34, 40, -28, -14, -38), lighter(colour, .12), 20)
    with p.moved(-72, -74, -8):
        for s in (-1, 1):
            p.solid(polygon([(s * 14, -34), (s * 50, -20), (s * 46, -70)], [6, 6, 9]), colour, 6)
            p.fill(polygon([(s * 26, -32), (s * 43, -26), (s * 42, -56)], 5), '#FF9FB8', .8)
        p.solid(curve([(-58, 0), (-42, -34), (0, -46), (42, -34), (58, 0), (36, 27), (0, 34), (-36, 27)]), colour, 9, light=.42)
        p.fill(curve([(-24, 14), (0, 6), (24, 14), (14, 28), (-14, 28)]), '#FFF1E0', .9); face(p, 0, -6, 1)
        p.fill(polygon([(-6, 8), (6, 8), (0, 15)], 2), '#FF7F9F')
        p.line(path('M', 0, 15, 'C', -2, 22, -10, 22, -12, 18, 'M', 0, 15, 'C', 2, 22, 10, 22, 12, 18), '#2A1B4E', 3)
    return p

def herbs(colours=('#7FBF6A', '#4F9A6A'), blossom='#C98BF5'):
    """A bunch that hangs from a beam and dries."""
    p = Picture(250, 330, origin=(125, 60)); dice = random.Random(5); p.line(path('M', 0, -60, 'L', 0, 56), '#C99A6B', 4)
    stems = [dice.uniform(-30, 30) for _ in range(13)]
    for a in stems:
        r = math.radians(a)
        p.line(path('M', a * .25, 30, 'L', 0, 62, 'L', math.sin(r) * 150, 62 + math.cos(r) * 150), darker(colours[1], .2), 4)
    for k, c in enumerate((darker(colours[1], .2), colours[1], colours[0], lighter(colours[0], .12))):
        p.fill(' '.join(leaf(math.sin(math.radians(a)) * d, 62 + math.cos(math.radians(a)) * d, dice.uniform(34, 50),
                             180 - a + s * dice.uniform(16, 50), .17) for i, a in enumerate(stems)
                        for d in (44 + k * 7, 78 + k * 7, 112 + k * 7) for s in (-1, 1) if (i + s) % 2 == k % 2),
               [(0, mix(c, NIGHT, .2)), (1, c)])
    tips = [(math.sin(math.radians(a)) * d + dice.uniform(-9, 9), 62 + math.cos(math.radians(a)) * d) for a in stems
            for d in (138, 154, 170)]
    p.fill(' '.join(oval(x, y, 8) for x, y in tips), darker(blossom, .2))
    p.fill(' '.join(oval(x - 2, y - 3, 5) for x, y in tips), lighter(blossom, .3))
    p.solid(rounded(-15, 52, 30, 18, 7), '#E0557F', 4); return p

def pane(x, y, w, h, top):
    """An opening with a round top, top high."""
    return path('M', x, y + h, 'L', x, y + top, 'C', x, y + top * .3, x + w * .24, y, x + w / 2, y, 'C', x + w * .76, y, x + w,
                y + top * .3, x + w, y + top, 'L', x + w, y + h, 'Z')

def stars(p, x, y, w, h, n, seed=3):
    dice = random.Random(seed)
    p.fill(' '.join(oval(x + dice.random() * w, y + dice.random() * h, dice.choice((1.6, 2.2, 3))) for _ in range(n)), '#FFF6DC', .8)
    p.fill(' '.join(star(x + dice.random() * w, y + dice.random() * h, dice.uniform(6, 11), .3, 4) for _ in range(n // 6)), '#FFF6DC', .85)

def streak(x, y, w):
    """A long evening cloud of several wisps."""
    wisp = lambda a, b, long, fat: path('M', a - long / 2, b, 'C', a - long * .25, b - fat, a + long * .1, b - fat * 1.2, a + long / 2, b,
                                        'C', a + long * .2, b + fat * .5, a - long * .2, b + fat * .4, a - long / 2, b, 'Z')
    return ' '.join(wisp(x + a * w, y + b, w * k, c) for a, b, k, c in ((0, 0, 1, 15), (-.12, -10, .5, 17), (.16, -6, .44, 13),
        (.3, 9, .5, 9), (-.34, 10, .4, 8)))

def pines(p, y, colour, low, seed, size=80, step=46):
    """A wood, far off."""
    dice = random.Random(seed); trees = []
    for x in range(START, END, step):
        h = size * dice.uniform(.6, 1.3); a = x + dice.uniform(-14, 14); b = y + 20 * math.sin(x / 170 + seed)
        trees.append(path('M', a, b - h, 'C', a + h * .06, b - h * .6, a + h * .2, b - h * .2, a + h * .32, b + 40, 'L', a - h * .32,
                          b + 40, 'C', a - h * .2, b - h * .2, a - h * .06, b - h * .6, a, b - h, 'Z'))
    p.fill(' '.join(trees) + ' ' + land([(x, y + 14 + 20 * math.sin(x / 170 + seed)) for x in range(START, END + 60, 60)]),
           [(0, colour), (.7, low), (1, low)])

def cottage(p, x, y, k, wall='#4A3A96', roof='#2E2270'):
    """A crooked little house with light in its windows."""
    with p.moved(x, y, scale=k):
        p.fill(polygon([(-48, 4), (-40, -92), (44, -84), (52, 4)], 4), [(0, wall), (1, darker(wall, .2))])
        p.fill(polygon([(28, -110), (30, -160), (50, -158), (46, -96)], 3), roof)
        p.fill(polygon([(-66, -76), (-16, -206), (8, -150), (70, -68)], 9), [(0, lighter(roof, .2)), (1, roof)])
        for a, b in ((-30, -66), (14, -64), (-12, -112)):
            p.glow(a + 10, b + 10, 44, colour='#FFB84D', opacity=.8); p.fill(rounded(a, b, 20, 22, 8), '#FFE08A')

def bat(colour='#7A5CC8'):
    """A bat that flutters."""
    p = Picture(170, 110, origin=(85, 55))
    for s in (-1, 1):
        p.solid(path('M', s * 12, -4, 'C', s * 28, -38, s * 58, -36, s * 78, -14, 'C', s * 64, -12, s * 60, 2, s * 58, 12, 'C', s * 48, 0,
                     s * 38, 4, s * 35, 16, 'C', s * 26, 6, s * 16, 10, s * 8, 14, 'Z'), darker(colour, .2), 4)
    for s in (-1, 1): p.solid(polygon([(s * 4, -18), (s * 20, -12), (s * 18, -36)], 5), colour, 3)
    p.solid(oval(0, 0, 25, 26), colour, 6, light=.45); face(p, 0, -3, .52, asleep=False)
    p.line(path('M', -6, 10, 'C', -3, 15, 3, 15, 6, 10), '#2A1B4E', 3); return p

def sleeper(colour='#8A6AD4'):
    """A bat that naps: it hangs from its feet, head down, wrapped in its wings."""
    p = Picture(170, 300, origin=(85, 30)); p.line(path('M', 0, -30, 'L', 0, 52), '#C99A6B', 4)
    for s in (-1, 1): p.line(path('M', s * 4, 50, 'L', s * 14, 76), darker(colour, .3), 8)
    for s in (-1, 1):
        p.solid(polygon([(s * 12, 214), (s * 42, 204), (s * 38, 256)], 7), colour, 5)
        p.fill(polygon([(s * 20, 214), (s * 36, 209), (s * 34, 240)], 5), '#FF9FB8', .8)
    p.solid(oval(0, 188, 47, 43), colour, 9, light=.45); face(p, 0, 196, .92)
    p.line(path('M', -8, 178, 'C', -4, 172, 4, 172, 8, 178), '#2A1B4E', 3.4)
    for s in (-1, 1):
        p.solid(path('M', s * 2, 62, 'C', s * 50, 64, s * 66, 104, s * 52, 150, 'C', s * 40, 172, s * 22, 156, s * 12, 166, 'C', s * 4, 172,
                     -s * 6, 164, -s * 10, 154, 'C', -s * 10, 120, -s * 10, 84, s * 2, 62, 'Z'), darker(colour, .1 + .12 * (s > 0)), 8,
                light=.4)
    p.solid(oval(0, 74, 24, 17), darker(colour, .1), 5); return p

"""What lies outside in winter, and what several places of the chalet share: firs, snow, houses, mountains, lamps on a string."""
from common import *

NIGHT, LAMP = '#101B5E', '#FFC46B'

def around(x, y, w, h):
    """The wall without its window."""
    return path('M', START, 0, 'L', END, 0, 'L', END, 700, 'L', START, 700, 'Z', 'M', x, y, 'L', x, y + h, 'L', x + w, y + h, 'L', x + w, y,
                'Z')

def tier(x, tip, foot, half, n=5, droop=.14):
    """One storey of a fir, whose lower edge hangs in lobes."""
    high = foot - tip
    out = ['M', x, tip, 'C', x - half * .16, tip + high * .42, x - half * .6, tip + high * .76, x - half, foot]
    for i in range(n):
        a, b = x - half + 2 * half * i / n, x - half + 2 * half * (i + 1) / n
        out += ['C', a + half * .1, foot + high * droop * 1.5, b - half * .1, foot + high * droop * 1.5, b, foot + (0 if i == n - 1
            else high * droop * .5)]
    return path(*out, 'C', x + half * .6, tip + high * .76, x + half * .16, tip + high * .42, x, tip, 'Z')

def spruce(p, x, y, h, colour='#1F6C80', snow='#CFE4FF', lamps=0, seed=1):
    """A fir under snow, its foot at y. lamps: how many lights hang in it."""
    dark = mix(colour, NIGHT, .6)
    p.fill(rounded(x - h * .03, y - h * .12, h * .06, h * .12, 2), mix('#6A3A4E', NIGHT, .3))
    for i in range(5):
        foot, half = y - h * (.08 + i * .165), h * (.33 - i * .056); tip = y - h * min(1, .42 + i * .165)
        p.fill(tier(x, tip, foot, half), [(0, colour), (.6, mix(colour, dark, .35)), (1, dark)])
        p.fill(tier(x - half * .06, tip, foot - (foot - tip) * .3, half * .62, 4, .2), [(0, mix(snow, '#FFFFFF', .5)),
            (1, mix(snow, colour, .34))])
    dice = random.Random(seed)
    for i in range(lamps):
        t = (i + .5) / lamps; a, b = x + math.sin(i * 2.4) * h * .26 * (1 - t), y - h * (.13 + t * .72)
        c = ('#FFD98A', '#FF9FA8', '#8FF0DC', '#FFD98A')[i % 4]; p.glow(a, b, h * .05, colour=c, opacity=.8)
        p.fill(oval(a, b, h * .012 + 2), '#FFFBE6')

def cap(x, y, w, h, seed=1, hang=.34):
    """Snow that lies on something from x to x + w, its foot at y: a soft back, and lobes over the edge."""
    dice = random.Random(seed); n = max(2, round(w / (h * 2.6))); top = []
    for i in range(n + 1): top.append((x + w * i / n, y - h * (dice.uniform(.75, 1) if 0 < i < n else .25)))
    low = [(x + w * (n - i - .5) / n, y + h * dice.uniform(.1, hang)) for i in range(n)]
    return curve([(x - h * .2, y)] + top[1:-1] + [(x + w + h * .2, y)] + low, swing=.9)

def peaks(p, tops, foot, light, dark, snow):
    """Mountains: x, y and half the width of each top. The moon lights their left sides."""
    for x, y, w in tops:
        h = foot - y; left, right = (x - w, foot), (x + w * 1.1, foot)
        p.fill(polygon([(x, y), right, left], 6), [(0, mix(light, snow, .3)), (1, light)])
        p.fill(polygon([(x, y), (x + w * .2, y + h * .3), (x + w * .08, y + h * .52), (x + w * .34, foot), right], 4),
               [(0, dark), (1, mix(dark, light, .6))])
        edge = [(x, y), (x + w * .36, y + h * .33), (x + w * .2, y + h * .3), (x + w * .1, y + h * .42), (x - w * .03, y + h * .3),
                (x - w * .14, y + h * .46), (x - w * .2, y + h * .32), (x - w * .36, y + h * .4)]
        p.fill(polygon(edge, 5), p.gradient([(0, snow), (.52, snow), (.6, mix(snow, dark, .45)), (1, mix(snow, dark, .5))], 0, .4, 1, .6))

def cottage(p, x, y, k, colour='#A8506A'):
    """A house far off, warm behind its windows."""
    with p.moved(x, y, scale=k):
        p.glow(0, -30, 120, 80, '#FFC27A', .5)
        p.fill(rounded(-52, -58, 104, 60, 4), [(0, colour), (1, mix(colour, NIGHT, .4))])
        p.fill(rounded(26, -124, 18, 44, 3), mix(colour, NIGHT, .4))
        p.fill(cap(18, -120, 34, 16, 3), '#E4F0FF')
        p.fill(curve([(-76, -48), (-40, -90), (0, -116), (40, -90), (76, -48), (40, -54), (0, -48), (-40, -54)], swing=.8),
               [(0, '#E9F3FF'), (1, '#8FB2F0')])
        for wx in (-33, 11):
            p.fill(rounded(wx, -42, 24, 27, 5), '#FFE7A6')
            p.line(path('M', wx + 12, -42, 'L', wx + 12, -15, 'M', wx, -28, 'L', wx + 24, -28), colour, 2.6)

def lamps(p, a, b, sag, n, r=8, colours=(LAMP,), cord='#2A1B4E'):
    """Bulbs on a slack string."""
    points = hang(a, b, sag); p.line(curve(points[::3], closed=False), cord, 4, .8)
    for i in range(n):
        t = (i + .5) / n; x, y = a[0] + (b[0] - a[0]) * t, a[1] + (b[1] - a[1]) * t + sag * 4 * t * (1 - t); c = colours[i % len(colours)]
        p.fill(rounded(x - r * .4, y - 2, r * .8, r, 2), cord); p.glow(x, y + r * 1.6, r * 3.4, colour=c, opacity=.65)
        p.fill(oval(x, y + r * 1.7, r, r * 1.15), p.gradient([(0, '#FFFFFF'), (.5, lighter(c, .6)), (1, c)], .4, .4, .6, round=True))

def stars(p, box, n, seed=1):
    dice = random.Random(seed); x, y, w, h = box
    p.fill(' '.join(oval(dice.uniform(x, x + w), y + h * dice.random() ** 1.4, dice.uniform(1.4, 3.6)) for _ in range(n)), '#FFFFFF', .85)

def curtain_of_light(wide=1500, high=440):
    """Northern light: three veils of rays, which overlap so that no edge is seen."""
    p = Picture(wide, high, origin=(wide / 2, high / 2)); step = 6; n = int((wide - 60) / step)
    for base, long, c, swing in ((high * .26, high * .58, '#4DFFB4', 210), (high * .36, high * .42, '#7FF0FF', 150),
                                 (high * .12, high * .5, '#FF7FD0', 260)):
        for i in range(n):
            x = -wide / 2 + 30 + i * step; y = base + math.sin(x / swing + base) * high * .1
            ray = .5 + .3 * math.sin(x / 17 + base) + .2 * math.sin(x / 29)
            top = y - long * (.7 + .18 * math.sin(x / 67 + base) + .12 * ray)
            o = math.sin(math.pi * (i + .5) / n) ** .7 * (.72 + .28 * ray)
            p.fill(path('M', x, top, 'L', x + 4 * step, top, 'L', x + 4 * step, y + 16, 'L', x, y + 16, 'Z'), [(0, c, 0), (.5, c, .09),
                (.9, c, .28), (1, c, 0)], o)
    return p

def swags(p, ends, y):
    """A garland from one bow to the next."""
    for i, (a, b) in enumerate(zip(ends, ends[1:])):
        points = hang((a, y), (b, y), 42); fir(p, points, 34, '#2F8A70', i + 2)
        for k, (u, v) in enumerate(points[2:-1:3]):
            bauble(p, u, v + 20, 15, (BERRY, GOLD, '#8FB8FF')[k // 2 % 3]) if k % 2 else p.bulb(u, v + 8, 8)
    for x in ends: bow(p, x, y, .7)

def frost(p, x, y, w, h):
    """Frost that grows from the corners of a pane."""
    with p.inside(rounded(x, y, w, h, 2)):
        for cx, cy, r in ((x, y + h, 1), (x + w, y + h, .9), (x, y, .6), (x + w, y, .5)):
            p.glow(cx, cy, 150 * r, 130 * r, '#EAF4FF', .75); ferns = []
            for k in range(6):
                turn, long = math.atan2(y + h / 2 - cy, x + w / 2 - cx) + (k - 2.5) * .3, 116 * r * (.8 + k * 37 % 5 * .09)
                at = lambda q, bend=0, off=0: (cx + math.cos(turn) * long * q + math.cos(turn + bend) * off,
                                               cy + math.sin(turn) * long * q + math.sin(turn + bend) * off)
                ferns += [path('M', cx, cy, 'L', *at(1))] + [path('M', *at(q), 'L', *at(q, s, 19 * r)) for q in (.5, .68, .84)
                                                             for s in (-.8, .8)]
            p.line(' '.join(ferns), '#FFFFFF', 2.8, .6)
        p.fill(polygon([(x + 30, y + h), (x + 150, y), (x + 196, y), (x + 76, y + h)], 1), '#FFFFFF', .07)

def drape(p, edge, s, colour):
    """A heavy curtain, tied back. s is 1 at the left of a window, -1 at its right."""
    at = lambda *q: [v for a, b in zip(q[::2], q[1::2]) for v in (edge + s * a, b)]
    dark, light = mix(colour, NIGHT, .5), mix(colour, '#FFD0B0', .5)
    cloth = path('M', *at(-34, 66), 'L', *at(172, 66), 'C', *at(164, 210, 96, 320, 34, 396), 'C', *at(62, 470, 74, 560, 68, 640),
                 'L', *at(-44, 640), 'C', *at(-50, 560, -48, 470, -24, 396), 'C', *at(-40, 280, -42, 170, -34, 66), 'Z')
    p.solid(cloth, colour, 14, light=.25, shade=.4)
    with p.inside(cloth):
        folds = ' '.join(path('M', *at(a, 60), 'C', *at(a * .9, 220, a * .3, 340, a * .14, 396),
                              'C', *at(a * .3, 470, a * .42, 560, a * .42, 650)) for a in (-14, 26, 66, 106, 140))
        p.line(folds, dark, 10, .4)
        with p.moved(-9): p.line(folds, light, 5, .4)
    band = at(-34, 384, 4, 376, 40, 384, 40, 408, 4, 416, -34, 408); p.solid(curve(list(zip(band[::2], band[1::2]))), GOLD, 5)

"""Six creams for each feast. They grow from the cake up to the point "top", where the last thing stands."""
from bakery import *

BASE = -372
TIERS = [(-398, 216, 106), (-470, 172, 98), (-536, 124, 88), (-594, 78, 74)]        # height, half width and thickness of each coil

def picture(): return Picture(460, 390, origin=(230, 700))

def tip(p, colour, y=-628, lean=14):
    """The cream tears off where the nozzle leaves."""
    p.solid(path('M', -46, y + 26, 'C', -40, y - 14, -10, y - 18, lean, y - 56, 'C', lean + 14, y - 24, 44, y - 8, 46, y + 26,
                 'C', 24, y + 42, -24, y + 42, -46, y + 26, 'Z'), colour, 9, shade=.16)

def coil(rx, h):
    return curve([(-rx, 6), (-rx * .84, -h * .4), (-rx * .3, -h * .56), (rx * .3, -h * .58), (rx * .84, -h * .44), (rx, 0),
                  (rx * .82, h * .4), (rx * .3, h * .54), (-rx * .3, h * .54), (-rx * .82, h * .42)])

def swirl(p, colours, ridges=0, dust=None):
    for i, (y, rx, h) in enumerate(TIERS):
        c = colours[i % len(colours)]
        with p.moved(0, y, -5):
            shape = coil(rx, h)
            p.fill(curve([(-rx * .9, h * .3), (0, h * .66), (rx * .9, h * .3), (0, h * .2)]), PLUM, .2)
            p.solid(shape, c, 15, shade=.18)
            if ridges:
                lines = [path('M', x - 16, -h * .6, 'C', x + 12, -h * .3, x + 18, h * .2, x + 2 - x * .08, h * .62)
                         for x in (-rx + 2 * rx * (k + .5) / ridges for k in range(ridges))]
                with p.inside(shape):
                    p.line(' '.join(lines), darker(c, .34), 9, .32)
                    with p.moved(-9): p.line(' '.join(lines), '#FFFFFF', 7, .55)
            else: p.gloss(-rx * .8, -h * .36, rx * .6, h * .34, .75)
    tip(p, colours[len(TIERS) % len(colours)])

def striped(p, a, b):
    """Two colours in one coil, as on a candy cane."""
    for y, rx, h in TIERS:
        with p.moved(0, y, -5):
            shape = coil(rx, h)
            p.fill(curve([(-rx * .9, h * .3), (0, h * .66), (rx * .9, h * .3), (0, h * .2)]), PLUM, .2)
            p.fill(shape, a)
            n = round(rx / 24)
            with p.inside(shape):
                p.line(' '.join(path('M', x - 18, -h * .7, 'C', x + 12, -h * .3, x + 20, h * .2, x + 4, h * .7)
                                for x in (-rx + 2 * rx * (k + .5) / n for k in range(n))), b, 17)
            p.solid(shape, a, 14, paint=p.gradient([(0, '#FFFFFF', .5), (.45, '#FFFFFF', 0), (1, PLUM, .22)], .3, 0, .7, 1))
    tip(p, a)

def rows(counts=(7, 6, 4, 3), ys=(-384, -456, -526, -588), wide=(176, 146, 98, 54)):
    for n, y, w in zip(counts, ys, wide):
        for i in sorted(range(n), key=lambda i: -abs(i - (n - 1) / 2)): t = 2 * i / (n - 1) - 1; yield w * t, y + 16 * (1 - t * t), t

def heap(p, colour):
    """The cream that shows between single things."""
    p.fill(curve([(-196, -372), (-176, -440), (-116, -530), (-50, -610), (50, -610), (116, -530), (176, -440), (196, -372), (0, -336)]),
           darker(colour, .3))

def plump(p, shape, colour):
    """One of many round things: it is drawn quickly."""
    p.fill(shape, p.gradient([(0, lighter(colour, .62)), (.5, colour), (1, darker(colour, .3))], .36, .3, .78, round=True))
    p.line(shape, darker(colour, .4), 2.4, .3)

def roses(p, colours):
    heap(p, colours[0])
    for k, (x, y, t) in enumerate([*rows((6, 5, 4, 2), wide=(170, 140, 90, 36)), (0, -608, 0)]):
        c, r = colours[k % len(colours)], 47
        plump(p, oval(x, y, r, r * .94), c)
        arcs = [path('M', x + math.cos(a) * q, y + math.sin(a) * q * .94, 'C', x + math.cos(a + .7) * q * 1.12, y + math.sin(a + .7) * q,
                     x + math.cos(a + 1.3) * q * 1.08, y + math.sin(a + 1.3) * q, x + math.cos(a + 1.9) * q * .9,
                     y + math.sin(a + 1.9) * q * .84) for q, a in ((34, 0), (33, 2.1), (34, 4.2), (20, 1), (20, 3.2), (19, 5.2), (8, 0),
                     (8, 3))]
        p.line(' '.join(arcs), darker(c, .36), 5.4, .5)
        with p.moved(-1.6, -2.6): p.line(' '.join(arcs), lighter(c, .65), 3.2, .9)

def kisses(p, colours, faces=False):
    heap(p, colours[0])
    for k, (x, y, t) in enumerate([*rows(), (0, -627, 0)]):
        c = colours[k % len(colours)]; r = 38
        with p.moved(x, y, t * 10):
            plump(p, path('M', 0, -r * 1.75, 'C', r * .3, -r * .95, r * 1.06, -r * .7, r * 1.06, r * .1, 'C', r * 1.06, r * .98, -r * 1.06,
                          r * .98, -r * 1.06, r * .1, 'C', -r * 1.06, -r * .7, -r * .2, -r * .95, 0, -r * 1.75, 'Z'), c)
            (smile(p, 0, -4, .56, '#4B2C6B') if faces else p.gloss(-25, -24, 22, 26, .85))

def leaves(p, colours, tall=82, snow=None):
    """Pointed leaves hang one over another."""
    heap(p, colours[0])
    for j, (n, y, w) in enumerate(((10, -392, 190), (9, -438, 168), (8, -484, 142), (7, -530, 112), (5, -574, 80), (4, -612, 48))):
        for i in sorted(range(n), key=lambda i: -abs(i - (n - 1) / 2)):
            t = 2 * i / (n - 1) - 1; c = colours[(i + j) % len(colours)]; k = 1 - j * .07
            with p.moved(w * t, y - 26 + 12 * (1 - t * t), -t * 34, k):
                leaf_ = path('M', -27, -22, 'C', -36, 14, -16, 40, 0, tall * .76, 'C', 16, 40, 36, 14, 27, -22, 'C', 10, -34, -10, -34, -27,
                             -22, 'Z')
                p.fill(leaf_, p.gradient([(0, lighter(c, .5)), (.5, c), (1, darker(c, .3))], .3, 0, .7, 1))
                p.line(path('M', 0, -18, 'L', 0, tall * .5), darker(c, .3), 4, .4)
                if snow:
                    p.fill(path('M', -12, tall * .42, 'C', -6, tall * .52, 6, tall * .52, 12, tall * .42, 'L', 0, tall * .78, 'Z'), snow,
                           .95)
    tip(p, colours[0], -632)

def glaze(p, under, over, net=None):
    """Two smooth coats, one above the other, which run down."""
    def coat(y, w, top, drips, c):
        n = len(drips); pts = ['M', -w, y]
        for i, d in enumerate(drips):
            x = -w + 2 * w * (i + .0) / n; s = 2 * w / n; sag = 26 * math.sin(math.pi * (i + .5) / n)
            pts += ['C', x + s * .02, y + sag + d, x + s * .78, y + sag + d, x + s * .8, y + sag * .9 + 4, 'C', x + s * .84,
                    y + sag * .8 - 12, x + s * .96, y + sag * .8 - 12, x + s, y + sag * .9 * (i < n - 1)]
        shape = path(*pts, 'C', w + 8, y - (y - top) * .44, w * .52, top, 0, top, 'C', -w * .52, top, -w - 8, y - (y - top) * .44, -w, y,
                     'Z')
        p.solid(shape, c, 17, shade=.2); return shape
    coat(-396, 214, -590, (26, 8, 32, 14, 34, 10, 28), under); p.gloss(-178, -500, 70, 90, .8)
    shape = coat(-486, 152, -662, (40, 66, 28, 58, 36), over); p.gloss(-112, -606, 60, 74, .9)
    if net:
        with p.inside(shape): p.line(' '.join(net), '#FFFFFF', 7, .9)

WEB = [path('M', 0, -662, 'C', x * .5, -640, x, -570, x * 1.2, -420) for x in (-170, -96, -32, 32, 96, 170)] + [path('M', -170, y,
    'C', -110, y - 40, -110, y - 40, -60, y + 8, 'C', -30, y - 22, 30, y - 22, 60, y + 8, 'C', 110, y - 40, 110, y - 40, 170, y)
    for y in (-586, -532, -478)]

CREAMS = {
    'easter': (lambda p: swirl(p, ['#FFF3DC']), lambda p: swirl(p, ['#FF9DBE'], 9), lambda p: roses(p, ['#FFE27A', '#FFC9DC', '#D9C5FF']),
        lambda p: kisses(p, ['#BDE6FF', '#FFD0E2', '#FFF0A8', '#C9F0D4']), lambda p: leaves(p, ['#8AD162', '#A6E07C']),
        lambda p: glaze(p, '#FFFDF8', '#C5A5FA')),
    'halloween': (lambda p: swirl(p, ['#FF9A3C', '#FFF3DC']), lambda p: swirl(p, ['#8468DE'], 9),
        lambda p: roses(p, ['#5B3A9E', '#FF7FB0', '#8468DE']), lambda p: kisses(p, ['#D3DEFF', '#DCCBFF'], True),
        lambda p: leaves(p, ['#4E3A8C', '#6A50B4']), lambda p: glaze(p, '#8FD14A', '#4B3A94', WEB)),
    'winter': (lambda p: swirl(p, ['#FFFFFF', '#C9E0FF']), lambda p: swirl(p, ['#7CC8FF', '#A9DCFF'], 9),
        lambda p: striped(p, '#FFFFFF', '#F0506E'), lambda p: kisses(p, ['#DDEBFF', '#FFFFFF', '#BFE0FF']),
        lambda p: leaves(p, ['#3E9F6B', '#55B67E'], snow='#FFFFFF'), lambda p: glaze(p, '#7A4630', '#FFFFFF')),
}

def all_creams():
    for feast, kinds in CREAMS.items():
        for n, draw in enumerate(kinds): p = picture(); draw(p); p.save(f'{feast}-cream-{n}.svg', foot=(0, BASE), top=(0, -646))
    bag()

def bag():
    """The piping bag; it stands on the tip of its nozzle."""
    p = Picture(300, 400, origin=(60, 376))
    with p.moved(0, 0, 26):
        shape = path('M', -26, -74, 'C', -60, -150, -96, -220, -84, -268, 'C', -40, -292, 40, -292, 84, -268, 'C', 96, -220, 60, -150, 26,
                     -74, 'Z')
        p.solid(shape, '#8FD8F5', 13)
        with p.inside(shape): p.line(' '.join(path('M', x * .3, -70, 'L', x, -290) for x in (-66, -22, 22, 66)), '#FFFFFF', 13, .6)
        p.solid(polygon([(-60, -276), (60, -276), (88, -346), (30, -322), (0, -352), (-30, -322), (-88, -346)], 9), '#BFE9FB', 7)
        p.solid(rounded(-66, -288, 132, 26, 13), '#F4558E', 6)
        p.solid(polygon([(-31, -80), (31, -80), (11, 0), (-11, 0)], [6, 6, 3, 3]), STEEL, 6, True)
    p.save('bag.svg', tip=(0, 0))
    p = Picture(560, 110, origin=(280, 55)); p.floor_shadow(0, 0, 250, 40, .5); p.save('shadow.svg', centre=(0, 0), cream=(0, BASE))

if __name__ == '__main__': all_creams()

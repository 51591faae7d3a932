"""The layers of a sandwich, seen from the side and a little from above. 0, 0 is the middle of a layer's foot; "high" is how far the next
one lies above it."""
from common import *

W = 210                                                        # half the width of the bread
LAYERS = {}

def layer(name, high):
    def keep(draw): LAYERS[name] = draw, high
    return keep

def crumb(p, x, y, w, n, seed, colour='#E9C48E'):
    dice = random.Random(seed)
    p.fill(' '.join(oval(dice.uniform(x - w, x + w), y + dice.uniform(-11, 11), dice.uniform(2, 5), dice.uniform(1.5, 3))
                    for _ in range(n)), colour, .75)

@layer('bread', 50)
def bread(p):
    """The lower slice."""
    p.solid(rounded(-W - 6, -66, 2 * W + 12, 68, [30, 30, 26, 26]), '#D98F45', 11, light=.35)
    p.fill(oval(0, -54, W - 6, 15), [(0, '#FFE9BE'), (1, '#FFF3D6')]); crumb(p, 0, -54, W - 40, 26, 3)
    p.gloss(-W + 16, -38, 120, 12, .4)

@layer('bread-top', 110)
def bread_top(p):
    """The upper half of the bun, with sesame."""
    shape = path('M', -W - 8, -16, 'C', -W - 10, -92, -130, -138, 0, -138, 'C', 130, -138, W + 10, -92, W + 8, -16, 'C', W + 6, 4, W - 20,
                 4, W - 36, 4, 'L', -W + 36, 4, 'C', -W + 20, 4, -W - 6, 4, -W - 8, -16, 'Z')
    p.solid(shape, '#E39A4B', 15, light=.5, shade=.26)
    with p.inside(shape): p.fill(rounded(-W - 20, -13, 2 * W + 40, 24, 4), [(0, '#FFE2AE', 0), (.4, '#FFE9C2', .95), (1, '#F6D29A')])
    for x, y, t in ((-140, -62, -40), (-98, -98, -24), (-60, -68, 20), (-32, -112, -10), (4, -84, 30), (40, -116, 8), (70, -74, -20),
                    (104, -98, 26), (142, -62, 40), (-104, -46, 10), (20, -50, -30), (112, -44, 14)):
        with p.moved(x, y, t): p.fill(oval(1, 3, 5.5, 9), '#A8622B', .5); p.fill(oval(0, 0, 5.5, 9), '#FFF3D0')
    p.gloss(-158, -112, 130, 46, .65)

@layer('toast', 50)
def toast(p):
    p.solid(rounded(-W - 4, -62, 2 * W + 8, 64, 17), '#C97F3C', 10, light=.35)
    p.fill(rounded(-W + 10, -57, 2 * W - 20, 18, 9), [(0, '#FFE6B6'), (1, '#FFF0CF')]); crumb(p, 0, -48, W - 30, 22, 5)
    p.fill(rounded(-W + 14, -31, 2 * W - 28, 19, 9), '#F6D7A2'); crumb(p, 0, -22, W - 34, 24, 8, '#D9A867')

@layer('toast-top', 50)
def toast_top(p):
    p.solid(rounded(-W - 4, -62, 2 * W + 8, 64, 17), '#CF8740', 10, light=.35)
    p.solid(rounded(-W + 2, -60, 2 * W - 4, 25, 12), '#E5A95E', 5, light=.5)
    for x in (-130, -45, 40, 125): p.line(path('M', x - 16, -42, 'L', x + 20, -54), '#B26A2E', 7, .55)
    p.fill(rounded(-W + 14, -29, 2 * W - 28, 18, 9), '#F6D7A2'); crumb(p, 0, -20, W - 34, 24, 8, '#D9A867')

def frill(p, colour, light, seed, deep=34, top=-40):
    """A leaf that hangs over the edge in waves."""
    dice = random.Random(seed); n = 11; edge = ['M', -W - 24, top + 8]
    for i in range(n):
        x = -W - 24 + (i + .5) * (2 * W + 48) / n; nx = x + (W + 24) / n; d = dice.uniform(.7, 1.1) * deep
        edge += ['C', x - 20, top + 8 + d * 1.2, x + 6, top + 14 + d, nx, top + 16 + d * .25]
    shape = path(*edge, 'C', W + 20, top - 8, 130, top - 16, 0, top - 16, 'C', -130, top - 16, -W - 20, top - 8, -W - 24, top + 8, 'Z')
    with p.moved(0, 7): p.fill(shape, darker(colour, .4), .35)
    p.solid(shape, colour, 9, light=.5, shade=.24)
    with p.inside(shape):
        [p.line(path('M', x * .86, top - 12, 'C', x * .94, top, x, top + 14, x * 1.02, top + 34), light, 4, .75)
         for x in range(-200, 201, 40)]

@layer('lettuce', 28)
def lettuce(p): frill(p, '#6CC644', '#DDF3A8', 4)

@layer('spinach', 26)
def spinach(p): frill(p, '#35A150', '#A5DD82', 9, 30)

@layer('basil', 24)
def basil(p):
    for x, t in ((-170, -8), (-84, 6), (4, -4), (90, 8), (172, -6)):
        with p.moved(x, -20, t):
            leaf = curve([(-62, 0), (-30, -17), (14, -20), (62, 2), (24, 20), (-24, 17)])
            p.solid(leaf, '#45B04E', 6, light=.45)
            p.line(path('M', -48, 0, 'C', -20, -3, 20, -1, 50, 3), '#B4E58C', 4, .8)

def rounds(p, xs, r, rim, flesh, thick=20, mark=None):
    """Slices beside each other: their faces are narrow, their rims thick."""
    for x in xs:
        p.fill(path('M', x - r, -thick - 8, 'C', x - r, 12, x + r, 12, x + r, -thick - 8, 'Z'), darker(rim, .12))
        p.solid(path('M', x - r, -thick - 12, 'C', x - r, 4, x + r, 4, x + r, -thick - 12, 'Z'), rim, 5)
        p.fill(oval(x, -thick - 12, r, r * .2), lighter(rim, .2)); p.fill(oval(x, -thick - 12, r * .9, r * .15), flesh)
        if mark: [p.fill(oval(x + a * r * .5, -thick - 12, r * .15, r * .06), mark) for a in (-1, 0, 1)]
        p.line(path('M', x - r * .82, -thick + 2, 'C', x - r * .6, -8, x - r * .3, -6, x - r * .1, -5), '#FFFFFF', 5, .5)

@layer('tomato', 30)
def tomato(p): rounds(p, (-136, 136, 0), 88, '#EE3F42', '#FF8A70', mark='#FFE2A0')

@layer('cucumber', 27)
def cucumber(p): rounds(p, (-168, -84, 84, 168, 0), 56, '#3BA44F', '#DDF5B2', 15, '#F9FFE4')

@layer('zucchini', 27)
def zucchini(p): rounds(p, (-168, -84, 84, 168, 0), 56, '#5E9C42', '#F1F3C4', 15, '#C6CF84')

@layer('radish', 25)
def radish(p): rounds(p, (-172, -104, 104, 172, -35, 35), 44, '#E0417F', '#FFFAFC', 13)

@layer('banana', 29)
def banana(p): rounds(p, (-168, -84, 84, 168, 0), 54, '#F5DC83', '#FFF6CB', 19, '#C9A257')

@layer('eggs', 27)
def eggs(p):
    rounds(p, (-140, 140, 0), 82, '#F4EEF8', '#FFFFFF', 16); [p.solid(oval(x, -29, 36, 9), '#FFB625', 3, light=.5) for x in (-140, 140, 0)]

@layer('onion', 22)
def onion(p):
    for x in (-140, 140, 0, -70, 70):
        p.line(oval(x, -18, 66, 13), '#8E3A7B', 13); p.line(oval(x, -20, 66, 13), '#F7DDF0', 7); p.line(oval(x, -19, 40, 7), '#B65C9F', 5)

@layer('pepper', 25)
def pepper(p):
    for x, c in ((-140, '#EF3B3B'), (140, '#FFC21F'), (0, '#FF8A2B'), (-70, '#FFC21F'), (70, '#EF3B3B')):
        p.line(oval(x, -20, 66, 14), darker(c, .2), 19); p.line(oval(x, -22, 66, 14), c, 15)
        p.line(path('M', x - 52, -17, 'C', x - 40, -9, x - 20, -7, x, -7), '#FFFFFF', 4, .6)

@layer('cheese', 22)
def cheese(p):
    shape = path('M', -W - 18, -28, 'L', W + 18, -28, 'C', W + 22, -16, W + 12, -12, W, -12, 'L', 160, -10, 'C', 140, -4, 128, 40, 112, 40,
                 'C', 96, 40, 84, -4, 62, -8, 'L', -28, -8, 'C', -50, -4, -64, 54, -82, 54, 'C', -100, 54, -114, -4, -136, -9, 'L', -W, -12,
                 'C', -W - 12, -12, -W - 22, -16, -W - 18, -28, 'Z')
    with p.moved(0, 7): p.fill(shape, '#8E3F2B', .25)
    p.solid(shape, '#FFC830', 8, light=.45); p.fill(rounded(-W - 10, -32, 2 * W + 20, 13, 6), '#FFE48C')
    [p.fill(oval(x, y, r, r * .8), '#E9A31C') for x, y, r in ((-84, 18, 9), (112, 8, 7), (-20, -16, 5), (180, -17, 4))]

@layer('mozzarella', 30)
def mozzarella(p): rounds(p, (-140, 140, 0), 84, '#FFFBF5', '#FFFFFF', 20)

@layer('creamy-cheese', 26)
def creamy_cheese(p):
    spread(p, '#FFFBF2', '#E9DDEB', 6)
    [p.fill(oval(x, y, 4, 2.4), '#62B95A') for x, y in ((-150, -17), (-90, -8), (-40, -20), (24, -10), (84, -19), (140, -8), (176, -18))]

def spread(p, colour, mark, seed, shade=.14):
    dice = random.Random(seed); edge = ['M', -W + 2, -28]; n = 8
    for i in range(n):
        x = -W + 2 + i * (2 * W - 4) / n; w = (2 * W - 4) / n; d = dice.uniform(4, 24)
        edge += ['C', x + w * .1, -8 + d, x + w * .5, -4 + d, x + w * .56, -8 + d * .6, 'C', x + w * .7, -10, x + w * .8, -10, x + w, -12]
    shape = path(*edge, 'C', W + 8, -34, 100, -40, 0, -40, 'C', -100, -40, -W - 8, -34, -W + 2, -28, 'Z')
    with p.moved(0, 5): p.fill(shape, PLUM, .16)
    p.solid(shape, colour, 7, light=.5, shade=shade)
    p.line(path('M', -170, -24, 'C', -120, -34, -80, -16, -30, -26, 'C', 20, -36, 70, -16, 110, -26, 'C', 140, -32, 160, -24, 174, -24),
           mark, 5, .8)

@layer('honey', 20)
def honey(p): spread(p, '#FFB52B', '#FFE9A4', 11, .2); p.gloss(-180, -26, 90, 12, .8)

@layer('sauce', 20)
def sauce(p): spread(p, '#FFEFD0', '#FFFFFF', 3)

def folds(p, colour, rim, n=5):
    for i in sorted(range(n), key=lambda i: abs(i - n // 2), reverse=True):
        x = (i - (n - 1) / 2) * 2 * W / n; w = 2 * W / n * .78
        fold = path('M', x - w, -20, 'C', x - w, -52, x + w, -52, x + w, -20, 'C', x + w + 4, 4, x + w * .5, 8, x + w * .3, -6, 'C', x, 14,
                    x - w * .4, 8, x - w * .5, -4, 'C', x - w * .8, 8, x - w - 4, 0, x - w, -20, 'Z')
        p.solid(fold, colour, 7, light=.5)
        p.line(path('M', x - w * .6, -22, 'C', x - w * .2, -34, x + w * .3, -32, x + w * .62, -20), rim, 5, .7)

@layer('white-meat', 33)
def white_meat(p): folds(p, '#FFC2B2', '#EF948C')

@layer('salmon', 33)
def salmon(p): folds(p, '#FF8C69', '#FFDCC6', 4)

@layer('tuna', 31)
def tuna(p):
    dice = random.Random(5)
    for i in range(15):
        x = -186 + i * 26.6; y = -20 + dice.uniform(-7, 7)
        with p.moved(x, y, dice.uniform(-16, 16)):
            chunk = curve([(-25, 3), (-16, -15), (10, -17), (25, -4), (18, 14), (-10, 17)])
            p.solid(chunk, '#F2A9A0', 5, light=.5)
            [p.line(path('M', a, -12, 'C', a + 5, -3, a + 3, 5, a, 12), '#FFDAD2', 3, .9) for a in (-11, 0, 11)]

@layer('chicken', 34)
def chicken(p):
    for x in (-150, 150, -52, 52):
        with p.moved(x, -20):
            strip = curve([(-62, 4), (-40, -18), (8, -22), (58, -14), (62, 8), (24, 20), (-36, 19)])
            p.solid(strip, '#F0B46A', 7, light=.5)
            [p.line(path('M', a, -17, 'L', a - 8, 16), '#9C5A2C', 6, .75) for a in (-30, 0, 30)]

@layer('nuts', 21)
def nuts(p):
    dice = random.Random(4)
    for i in range(13):
        x = -186 + i * 31; y = -16 + dice.uniform(-5, 5)
        p.solid(oval(x, y, 18, 13), ('#D79A5A', '#C98A4B')[i % 2], 5, light=.5)
        p.line(path('M', x - 8, y - 2, 'C', x - 2, y - 8, x + 3, y + 5, x + 9, y), '#8D5527', 3, .7)

def all_layers():
    for name, (draw, high) in LAYERS.items():
        up = 144 if name == 'bread-top' else 74
        p = Picture(490, up + 66, (245, up)); draw(p); p.save('layer-%s.svg' % name, foot=(0, 0), high=high)
if __name__ == '__main__': all_layers()

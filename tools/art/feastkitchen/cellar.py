"""The bar in the vaulted cellar: here fruits become potions."""
from witch import *

X = 960

def bottle(p, x, y, k, colour, kind):
    """A potion that glows a little. Far off: soft, and without a label."""
    with p.moved(x, y, scale=k):
        shape = (path('M', -13, -96, 'L', 13, -96, 'L', 13, -70, 'C', 58, -54, 56, 0, 0, 0, 'C', -56, 0, -58, -54, -13, -70, 'Z'),
                 path('M', -11, -116, 'L', 11, -116, 'L', 11, -84, 'C', 34, -74, 34, -60, 34, -40, 'L', 34, 0, 'L', -34, 0, 'L', -34, -40,
                      'C', -34, -60, -34, -74, -11, -84, 'Z'), path('M', -12, -104, 'L', 12, -104, 'L', 12, -74, 'L', 50, -4, 'C', 50, 0,
                 46, 0, 42, 0, 'L', -42, 0, 'C', -46, 0, -50, 0, -50, -4, 'L', -12, -74, 'Z'))[kind]
        p.glow(0, -36, 74, 66, colour, .4)
        p.fill(shape, [(0, mix(colour, '#14505E', .45), .6), (.4, mix(colour, '#14505E', .3)), (1, mix(colour, '#0B2C44', .5))])
        p.line(shape, mix(colour, '#FFFFFF', .55), 3, .5)
        p.fill(rounded(-30 if kind != 1 else -24, -48, 8, 30, 4), '#FFFFFF', .4)
        p.fill(rounded(-11, -116 if kind != 1 else -134, 22, 24, 5), '#B98250')

def barrel(p, x, y, r):
    """A great barrel from the front."""
    p.floor_shadow(x, y, r * 1.1, r * .18, .6); c = '#9A5B4A'; p.solid(oval(x, y - r, r), darker(c, .2), 12, light=.3, shade=.5)
    with p.inside(oval(x, y - r, r * .86)):
        for i in range(7):
            p.fill(rounded(x - r + i * r * .29, y - 2 * r, r * .28 - 3, 2 * r, 3), [(0, lighter(c, .14 + i % 2 * .08)),
                (1, darker(c, .35))])
    p.line(oval(x, y - r, r * .9), '#E0A850', 8, .8)
    p.solid(rounded(x - r * .6, y - r * 1.1, r * 1.2, r * .2, 6), darker(c, .1), 4)
    p.solid(rounded(x - 8, y - r * .62, 16, 34, 6), '#E0A850', 4)
    p.solid(rounded(x - 20, y - r * .66, 40, 12, 6), '#E0A850', 4)

def cellar(p):
    stones(p, START, 0, END - START, TABLE, '#2A7A80', '#06203A', 24, 80, '#0C3548')
    for x in (-90, 330, 1590, 2010):                                                # niches with potions, lit from behind
        w = 330; shape = pane(x - w / 2, 150, w, 560, 170); p.line(shape, '#06203A', 34, .5)
        p.line(shape, '#4FA09C', 24); p.line(shape, '#9ADBC8', 5, .5)
        p.fill(shape, [(0, '#0A2E48'), (.6, '#14505E'), (1, '#1C6466')])
        with p.inside(shape):
            p.glow(x, 380, 240, 300, '#FFC978', .5); colours = ('#C98BF5', '#FF8FA8', '#8FE07A', '#FFC24D', '#6FC8F0', '#F59BD0')
            for j, y in enumerate((384, 556)):
                for i in range(3): bottle(p, x - 98 + i * 98, y, .9, colours[(i + j * 2 + int(x / 100)) % 6], (i + j + int(x / 300)) % 3)
                p.solid(rounded(x - w / 2 - 8, y, w + 16, 16, 5), '#9A5B4A', 4); p.contact(x - w / 2, y + 15, w, 30, .5)
            for i in range(2): barrel(p, x - 80 + i * 160, 716, 62)
    hall = pane(X - 410, 70, 820, 640, 300); p.line(hall, '#06203A', 70, .45); p.line(hall, '#3F9290', 54); p.line(hall, '#9ADBC8', 6, .5)
    p.fill(hall, [(0, '#06182E'), (.5, '#0D3A50'), (1, '#17606A')])
    with p.inside(hall):  # further vaults, one behind the other, and a small window
        for k, c in ((.78, '#1B5A68'), (.58, '#246E76')):
            inner = pane(X - 410 * k, 710 - 640 * k, 820 * k, 640 * k + 20, 300 * k); p.line(inner, c, 30 * k, .9)
            p.fill(inner, [(0, '#071D36', .7), (1, '#17606A', .25)])
        p.glow(X, 470, 250, 210, '#FFE9B0', .75); w = pane(X - 78, 392, 156, 150, 78); p.fill(w, [(0, '#4A4AB8'), (1, '#C98BD0')])
        with p.inside(w): p.fill(oval(X + 22, 452, 34), '#FFF3C8')
        p.line(w, '#0A2E48', 12); p.line(path('M', X, 392, 'L', X, 542, 'M', X - 78, 474, 'L', X + 78, 474), '#0A2E48', 7)
        for s in (-1, 1):
            p.fill(polygon([(X - 60, 520), (X + 60, 520), (X + s * 120 + 190, 720), (X + s * 120 - 190, 720)], 2),
                   [(0, '#FFF1C4', .2), (1, '#FFF1C4', 0)])
        for x, r in ((X - 320, 82), (X + 320, 82), (X - 196, 54), (X + 196, 54)): barrel(p, x, 706, r)
    for x, h in ((X - 474, 60), (X + 474, 60)):
        p.solid(rounded(x - 34, 380, 68, 16, 7), '#E0A850', 5); p.solid(taper(x, 394, 26, 8, 34, 4), '#E0A850', 4); candle(p, x, 381, h)
    corners(p, '#06182E', .62); p.solid(wide(-14, 46), '#5F3A5C', 8)

def polished(p, colour, dark, light):
    """A polished bar with inlaid brass: it mirrors the lights."""
    p.fill(wide(TABLE, 390), [(0, mix(colour, dark, .55)), (.25, colour), (.7, mix(colour, '#FF8FA0', .12)), (1, mix(colour, dark, .4))])
    dice = random.Random(6)
    p.line(' '.join(path('M', x, y, 'C', x + 160, y - 8, x + 300, y + 9, x + dice.uniform(360, 620), y)
                    for x, y in [(dice.uniform(START, END - 300), dice.uniform(TABLE + 20, 1010)) for _ in range(46)]), dark, 3, .22)
    for x, w, o in ((486, 46, .2), (960, 190, .3), (1434, 46, .2)):
        k = (x - 960) * .2
        p.fill(polygon([(x - w / 2, TABLE + 8), (x + w / 2, TABLE + 8), (x + w * .7 + k, 960), (x - w * .7 + k, 960)], [2, 2, 60, 60]),
               [(0, light, o), (.5, light, o * .35), (1, light, 0)])
    for y, h in ((TABLE + 22, 4), (976, 7)): p.fill(wide(y, h), [(0, '#FFE7B8'), (1, '#D9924A')], .75)
    far_edge(p, dark, light, .3)

def frog():
    """The barkeeper."""
    p = Picture(250, 200, origin=(125, 184)); c = '#86C94F'; p.floor_shadow(4, -2, 104, 14, .55)
    for s in (-1, 1):
        p.solid(curve([(s * 40, -70), (s * 96, -74), (s * 104, -34), (s * 74, -10), (s * 36, -16)]), darker(c, .1), 8)
        p.solid(oval(s * 78, -9, 30, 10), c, 4)
    p.solid(curve([(0, -116), (54, -96), (70, -50), (42, -12), (0, -4), (-42, -12), (-70, -50), (-54, -96)]), c, 10, light=.4)
    p.solid(curve([(0, -74), (38, -62), (42, -34), (24, -12), (0, -8), (-24, -12), (-42, -34), (-38, -62)]), '#F0F7C4', 5, shade=.1)
    for s in (-1, 1): p.solid(oval(s * 30, -9, 18, 8), lighter(c, .14), 3)
    p.solid(curve([(0, -156), (52, -148), (78, -114), (56, -84), (0, -74), (-56, -84), (-78, -114), (-52, -148)]), c, 9, light=.45)
    for s in (-1, 1):
        p.solid(oval(s * 38, -152, 25), c, 6, light=.5); p.fill(oval(s * 38, -152, 17), '#FFFFFF')
        p.fill(oval(s * 36, -150, 11), '#2A1B4E'); p.fill(oval(s * 36 - 4, -155, 4), '#FFFFFF')
        p.fill(oval(s * 54, -108, 11, 7), '#FF9FA8', .8)
    p.line(path('M', -34, -110, 'C', -16, -92, 16, -92, 34, -110), '#2F5A2A', 5)
    for s in (-1, 1): p.solid(polygon([(0, -70), (s * 32, -86), (s * 32, -54)], 6), '#E8466B', 5)
    p.solid(rounded(-8, -79, 16, 18, 6), '#FF8FA8', 3); return p

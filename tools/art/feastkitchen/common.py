"""What the looks of the feasts' kitchen share."""
import sys; sys.path.append(sys.path[0] + '/../kit')
from vessels import *
Picture.folder = ART / 'seasons/kitchen'

FIR, BERRY = '#3E9A78', '#E8455F'
START, END = -260, 2180                                                          # flat screens see more than the stage's 1920
LEFT, TOP, WIDE, HIGH = 500, 84, 920, 520                                       # the window's opening
TABLE = 690                                                                     # where the table's upper face begins

ALL = rounded(START, 0, END - START, 1080, .1)

def wide(y, h): return rounded(START, y, END - START, h, .1)
def land(tops, low=TABLE + 20): return curve(tops, closed=False) + ' ' + path('L', tops[-1][0], low, 'L', tops[0][0], low, 'Z')

def hang(a, b, sag, steps=24):
    """Points of a string that hangs from a to b."""
    return [(a[0] + (b[0] - a[0]) * i / steps, a[1] + (b[1] - a[1]) * i / steps + sag * 4 * i / steps * (1 - i / steps))
            for i in range(steps + 1)]

def fir(p, points, size=34, colour=FIR, seed=1):
    """A garland of fir twigs along the points: dark needles behind, light ones before them."""
    dice = random.Random(seed)
    for tone, reach, wide in ((darker(colour, .4), 1.1, 6), (colour, 1, 5.4), (lighter(colour, .38), .8, 4)):
        needles = []
        for (x, y), (u, v) in zip(points, points[1:]):
            along = math.atan2(v - y, u - x)
            for k in range(7):
                t, a = k / 7, along + dice.choice((-1, 1)) * dice.uniform(.5, 1.5)
                r, sx, sy = size * reach * dice.uniform(.6, 1), x + (u - x) * t, y + (v - y) * t
                needles.append(path('M', round(sx), round(sy), 'L', round(sx + math.cos(a) * r), round(sy + math.sin(a) * r)))
        p.line(' '.join(needles), tone, wide)

def bauble(p, x, y, r, colour):
    p.solid(rounded(x - r * .2, y - r * 1.24, r * .4, r * .36, 2), GOLD, 2); p.solid(oval(x, y, r), colour, r * .28)
    p.gloss(x - r * .62, y - r * .7, r * .7, r * .5, .95)

def bow(p, x, y, k=1, colour=BERRY):
    with p.moved(x, y, scale=k):
        for s in (-1, 1):
            p.solid(polygon([(s * 4, 4), (s * 44, 74), (s * 26, 70), (s * 14, 84)], 5), darker(colour, .1), 5)
            p.solid(curve([(0, 0), (s * 28, -34), (s * 66, -34), (s * 70, 8), (s * 34, 20)]), colour, 8)
            p.fill(curve([(s * 12, -2), (s * 34, -18), (s * 54, -14), (s * 52, 2), (s * 30, 8)]), darker(colour, .4), .35)
        p.solid(rounded(-14, -16, 28, 32, 11), lighter(colour, .2), 5)

def shelf(p, x, y, w, colour='#B5623F'):
    p.contact(x + 8, y + 18, w - 16, 34, .55); p.solid(rounded(x, y, w, 22, 8), colour, 5, light=.5)
    for k in (.12, .88):
        p.solid(path('M', x + w * k - 9, y + 21, 'L', x + w * k + 9, y + 21, 'C', x + w * k + 8, y + 40, x + w * k, y + 52, x + w * k - 9,
                     y + 54, 'Z'), darker(colour, .2), 3)

def planks(p, colour, dark, light, seed=5):
    """The table: boards that grow wider towards the child, darker at the far edge and in the corners."""
    dice = random.Random(seed); y, h = TABLE, 36
    while y < 1080:
        p.fill(wide(y, h + 2), [(0, mix(colour, '#FFFFFF', dice.uniform(.04, .12))), (.2, colour),
                                (1, mix(colour, dark, dice.uniform(.12, .26)))])
        p.line(' '.join(path('M', x, y + k * h, 'C', x + 120, y + k * h - 5, x + 220, y + k * h + 6, x + dice.uniform(240, 420), y + k * h)
                        for k in (.3, .54, .76) for x in [START + dice.uniform(-100, 300) + 500 * i for i in range(5)]), dark, 2.2, .26)
        for i in range(4):
            x = START + dice.uniform(60, 560) + 620 * i; p.line(path('M', x, y + 2, 'L', x + (x - 960) * .04, y + h), dark, 3, .45)
        p.fill(wide(y + h - 3, 4), dark, .55); p.fill(wide(y + h + 1, 2.4), '#FFFFFF', .16); y += h; h *= 1.22
    far_edge(p, dark, light)

def far_edge(p, dark, light, strength=.5):
    p.fill(wide(TABLE, 44), [(0, dark, .6), (1, dark, 0)]); p.glow(960, TABLE + 170, 780, 150, light, strength)
    p.fill(wide(TABLE, 390), p.gradient([(0, dark, 0), (.55, dark, 0), (1, dark, .5)], .5, .4, .62, round=True))

def corners(p, colour='#1B1147', opacity=.6):
    """The room grows darker towards its corners, so that the eye stays in the middle."""
    p.fill(wide(0, TABLE), p.gradient([(0, colour, 0), (.5, colour, 0), (1, colour, opacity)], .5, .62, .66, round=True))

"""Finds the drawing kit and writes to assets/art/seasons/kitchen. Also holds what the kitchen's looks share."""
import random, sys
from pathlib import Path
sys.dont_write_bytecode = True
HERE = Path(__file__).resolve().parent
sys.path.append(str(HERE.parent / 'kit'))
from vessels import *
Picture.folder = HERE.parents[2] / 'assets' / 'art' / 'seasons' / 'kitchen'

FIR, BERRY, BISCUIT = '#3E9A78', '#E8455F', '#D9925A'
START, END = -260, 2180                                                          # flat screens see more than the stage's 1920
LEFT, TOP, WIDE, HIGH = 500, 84, 920, 520                                       # the window's opening

def hang(a, b, sag, steps=24):
    """Points of a string that hangs from a to b."""
    return [(a[0] + (b[0] - a[0]) * i / steps, a[1] + (b[1] - a[1]) * i / steps + sag * 4 * i / steps * (1 - i / steps)) for i in range(steps + 1)]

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
    p.solid(rounded(x - r * .2, y - r * 1.24, r * .4, r * .36, 2), GOLD, 2); p.solid(oval(x, y, r), colour, r * .28); p.gloss(x - r * .62, y - r * .7, r * .7, r * .5, .95)

def bow(p, x, y, k=1, colour=BERRY):
    with p.moved(x, y, scale=k):
        for s in (-1, 1):
            p.solid(polygon([(s * 4, 4), (s * 44, 74), (s * 26, 70), (s * 14, 84)], 5), darker(colour, .1), 5)
            p.solid(curve([(0, 0), (s * 28, -34), (s * 66, -34), (s * 70, 8), (s * 34, 20)]), colour, 8); p.fill(curve([(s * 12, -2), (s * 34, -18), (s * 54, -14), (s * 52, 2), (s * 30, 8)]), darker(colour, .4), .35)
        p.solid(rounded(-14, -16, 28, 32, 11), lighter(colour, .2), 5)

def shelf(p, x, y, w, colour):
    p.contact(x + 12, y + 16, w - 24, 22, .2); p.solid(rounded(x, y, w, 20, 8), colour, 5)
    for k in (.14, .86): p.solid(path('M', x + w * k - 9, y + 19, 'L', x + w * k + 9, y + 19, 'C', x + w * k + 8, y + 38, x + w * k, y + 48, x + w * k - 9, y + 50, 'Z'), darker(colour, .1), 3)

def boards(p, seed, light, tone, dark, line, shine, top=0):
    """The upper face of the table: boards that grow wider towards the child, with grain."""
    p.fill(rounded(START, top, END - START, 400 - top, .1), [(0, dark), (.16, tone), (.7, light), (1, mix(light, '#FFFFFF', .16))])
    dice, ys = random.Random(seed), (top, top + 34, top + 82, top + 146, top + 226, top + 330)
    for a, b in zip(ys, ys[1:]):
        p.fill(rounded(START, a, END - START, b - a - 2, .1), dice.choice((shine, dark, '#FFFFFF')), .12); grain = []
        for _ in range(11):
            x, y, w = dice.uniform(START, END - 60), dice.uniform(a + 6, b - 8), dice.uniform(110, 340); grain.append(path('M', x, y, 'C', x + w * .3, y - 4, x + w * .6, y + 4, x + w, y))
        p.line(' '.join(grain), line, 1.6 + b * .007, .2); p.line(path('M', START, b, 'L', END, b), line, 3, .34); p.line(path('M', START, b + 3, 'L', END, b + 3), shine, 2, .6)

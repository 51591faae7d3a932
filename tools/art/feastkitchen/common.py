"""Finds the drawing kit and writes to assets/art/seasons/kitchen. Also holds what the kitchen's looks share."""
import random, sys
from pathlib import Path
sys.dont_write_bytecode = True
HERE = Path(__file__).resolve().parent
sys.path.append(str(HERE.parent / 'kit'))
from vessels import *
Picture.folder = HERE.parents[2] / 'assets' / 'art' / 'seasons' / 'kitchen'

FIR, BERRY = '#3E9A78', '#E8455F'
START, END = -260, 2180                                                          # flat screens see more than the stage's 1920
LEFT, TOP, WIDE, HIGH = 500, 84, 920, 520                                       # the window's opening
TABLE = 690                                                                     # where the table's upper face begins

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

AIR = ['#D4F0EE']                                                                # what is far from the table takes on this colour of the room
def pale(colour, k=.42): return mix(colour, AIR[0], k)

def jar(p, x, y, w, h, colour, lid, draw):
    p.fill(rounded(x - w / 2, y - h, w, h, 13), '#FFFFFF', .6)
    with p.inside(rounded(x - w / 2 + 5, y - h * .8, w - 10, h * .8 - 4, 9)): draw(p, x, y, w, h, colour)
    p.glass(rounded(x - w / 2, y - h, w, h, 13), '#E8FBFF', .3); p.solid(rounded(x - w / 2 - 4, y - h - 14, w + 8, 21, 8), pale(lid), 4)

def balls(r):
    """Round sweets, row above row."""
    def draw(p, x, y, w, h, colour):
        spots = [(x - w / 2 + r * .6 + i % 5 * r * 1.9 + i // 5 % 2 * r, y - r - 2 - i // 5 * r * 1.6) for i in range(40)]
        for k, c in enumerate((colour, lighter(colour, .5), '#FFFFFF')): p.fill(' '.join(oval(a, b, r) for a, b in spots[k::3]), [(0, pale(lighter(c, .3), .3)), (1, pale(darker(c, .16), .3))])
        p.fill(' '.join(oval(a - r * .3, b - r * .35, r * .26) for a, b in spots), '#FFFFFF', .7)
    return draw

def mug(p, x, y, colour, k=1):
    with p.moved(x, y, scale=k):
        c = pale(colour, .34); p.line(path('M', 28, -52, 'C', 62, -58, 58, -14, 24, -14), darker(c, .08), 11); p.solid(taper(0, -66, 74, 62, 66, 13), c, 6); p.fill(oval(0, -64, 34, 6), lighter(c, .6)); zig = [(-30 + i * 10, -30 + i % 2 * 9) for i in range(7)]; p.line(polygon(zig, 1).replace('Z', ''), '#FFFFFF', 4, .9)

def curtain(p, s, colour, spot):
    """Gathered cloth with a pattern, tied back. spot(x, y) is one shape of the pattern."""
    edge = LEFT - 44 if s < 0 else LEFT + WIDE + 44; at = lambda q: [(edge + -s * a, b) for a, b in q]
    shape = path('M', *at([(-40, 40)])[0], 'L', *at([(168, 40)])[0], 'C', *at([(160, 190)])[0], *at([(90, 300)])[0], *at([(24, 372)])[0], 'C', *at([(60, 450)])[0], *at([(72, 540)])[0], *at([(66, 634)])[0], 'L', *at([(-46, 634)])[0], 'C', *at([(-56, 540)])[0], *at([(-50, 450)])[0], *at([(-26, 372)])[0], 'C', *at([(-44, 260)])[0], *at([(-46, 150)])[0], *at([(-40, 40)])[0], 'Z')
    p.solid(shape, colour, 12, shade=.2)
    with p.inside(shape):
        folds = [path('M', *at([(a, 40)])[0], 'C', *at([(a * .9, 200)])[0], *at([(a * .3, 320)])[0], *at([(a * .14, 372)])[0], 'C', *at([(a * .3, 450)])[0], *at([(a * .42, 540)])[0], *at([(a * .42, 640)])[0]) for a in (-14, 24, 62, 100, 136)]
        p.line(' '.join(folds), darker(colour, .4), 9, .2)
        with p.moved(-9): p.line(' '.join(folds), '#FFFFFF', 6, .3)
        dots = [spot(*at([(a, b)])[0]) for j, b in enumerate(range(64, 640, 42)) for a in range(-40 + j % 2 * 21, 170, 42)]; p.fill(' '.join(dots), '#FFFFFF', .8)
    p.solid(curve(at([(-36, 360), (0, 352), (34, 360), (34, 382), (0, 390), (-36, 382)])), GOLD, 5)

def room(wall, trim, dusk, groove, panel, pane):
    """The wall with its window, from which a picture of the room begins. pane(p, x, y, w, h, number) draws on the glass."""
    p = Picture(END - START, 1080, origin=(-START, 0)); right, low = LEFT + WIDE, TOP + HIGH
    for x, y, w, h in ((START, 0, LEFT - START, 740), (right, 0, END - right, 740), (LEFT - 1, 0, WIDE + 2, TOP), (LEFT - 1, low, WIDE + 2, 740 - low)): p.fill(rounded(x, y, w, h, .1), mix(wall, '#FFFFFF', .18))
    stripes = [rounded(x, 0, 36, 560 if x + 36 < LEFT - 30 or x > right + 30 else TOP - 20, .1) for x in range(START + 8, END, 72)]; p.fill(' '.join(stripes), '#FFFFFF', .22)
    for a, b in ((START, LEFT), (right, END)): p.fill(rounded(a, 0, b - a, 120, .1), [(0, dusk, .25), (1, dusk, 0)])
    p.fill(rounded(START, 596, END - START, 144, .1), [(0, panel[0]), (1, panel[1])]); p.solid(rounded(START - 20, 580, END - START + 40, 25, 8), trim, 6)
    for i in range(-3, 19): p.line(rounded(i * 118 - 12, 628, 92, 150, 12), groove, 5, .5); p.line(rounded(i * 118 - 10, 631, 92, 150, 12), mix(trim, '#FFFFFF', .5), 3)
    for i in range(3):
        for j in range(2): pane(p, LEFT + 8 + i * 305, TOP + 8 + j * 256, 294, 248, i * 2 + j)
    for x in (LEFT + 306, LEFT + 611): p.solid(rounded(x - 9, TOP, 18, HIGH, 3), trim, 5, True, shade=.14)
    p.solid(rounded(LEFT, TOP + 251, WIDE, 18, 3), trim, 5, shade=.14)
    frame = rounded(LEFT - 16, TOP - 16, WIDE + 32, HIGH + 32, 26); p.line(frame, dusk, 46, .18); p.line(frame, darker(trim, .1), 36); p.line(frame, trim, 26)
    return p

def sill(p, trim): p.contact(LEFT - 60, TOP + HIGH + 50, WIDE + 120, 22, .2); p.solid(rounded(LEFT - 70, TOP + HIGH + 16, WIDE + 140, 38, 12), trim, 7, shade=.12)

SHELVES = ((48, 262, 330), (48, 470, 330), (1542, 262, 330), (1542, 470, 330), (-240, 366, 230), (1930, 366, 230))
SWAGS = [((a, 20 if a < 0 else 26 if a < 300 or a > 1700 else 34), (b, 26 if b < 300 or b > 1700 else 34), 56 if a < 400 or a > 1400 else 72) for a, b in ((-320, 90), (90, LEFT - 30), (LEFT - 30, 960), (960, LEFT + WIDE + 30), (LEFT + WIDE + 30, 1830), (1830, 2240))]

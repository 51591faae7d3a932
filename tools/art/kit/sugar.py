"""What sweets are decorated with: icing, pearls, ribbons and smiles."""
from vessels import *

BERRY, BISCUIT, CARAMEL, CHOC, MILK, ICING = '#EA3F62', '#DE9E5C', '#F0A040', '#6B3A28', '#A8683F', '#FFFDF8'
AQUA, LIME, GRAPE = '#2FC4C9', '#86CF4C', '#9A6BF0'

def around(n, r, start=0): return [(math.sin(start + i * math.tau / n) * r, -math.cos(start + i * math.tau / n) * r) for i in range(n)]

def piped(p, line, colour=ICING, width=7):
    """A string of icing with its shadow."""
    with p.moved(1, 3): p.line(line, PLUM, width, .22)
    p.line(line, darker(colour, .14), width); p.line(line, colour, width * .74)

def beads(p, points, r, colours):
    for i, (x, y) in enumerate(points):
        p.solid(oval(x, y, r), colours[i % len(colours)], r * .34); p.fill(oval(x - r * .3, y - r * .34, r * .28), '#FFFFFF', .9)

def ribbon(p, x, y, c, k=1, tails=True):
    """A bow."""
    for s in (-1, 1):
        if tails:
            p.solid(polygon([(x + s * 4 * k, y + 4 * k), (x + s * 32 * k, y + 46 * k), (x + s * 10 * k, y + 42 * k)], 3), darker(c, .1),
                    3 * k)
        p.solid(curve([(x, y), (x + s * 24 * k, y - 22 * k), (x + s * 48 * k, y - 17 * k), (x + s * 46 * k, y + 15 * k),
                       (x + s * 22 * k, y + 18 * k)]), c, 5 * k)
    p.solid(oval(x, y, 12 * k), lighter(c, .3), 4 * k)

def striped_stick(p, line, width, stripe, ground='#FFF3F1'):
    """A candy cane, or another stick along an open path. Its rim has the stripes' colour, so it can be seen on white, too."""
    with p.moved(width * .06, width * .12): p.line(line, PLUM, width, .2)
    p.line(line, darker(mix(stripe, '#FFFFFF', .3), .1), width); p.line(line, ground, width * .86)
    p.line(dashes(line, width * .5, width * .56), stripe, width * .86, cap='butt')
    with p.moved(-width * .2, -width * .1): p.line(line, '#FFFFFF', width * .16, .6)

def smile(p, x=0, y=0, k=1, colour=CHOC, cheeks='#FF8FA8'):
    with p.moved(x, y, scale=k):
        for s in (-1, 1):
            p.fill(oval(s * 20, 0, 6, 7.6), colour); p.fill(oval(s * 20 - 2, -3, 2.3), '#FFFFFF')
            p.fill(oval(s * 35, 12, 9, 6), cheeks, .7)
        p.line(path('M', -9, 12, 'C', -5, 21, 5, 21, 9, 12), colour, 4)

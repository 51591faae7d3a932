"""Plants and stones for the scenery: from nature import * brings the kit, too."""
from draw import *

DUSK, MOSS = '#3B1B5E', '#6FBF73'

def green_leaf(p, x, y, length, turn, colour=MOSS, wide=.3, vein=True, rim=.4):
    """A plump leaf that grows from x, y; turn 0 points up."""
    with p.moved(x, y, turn):
        w = length * wide
        shape = path('M', 0, 0, 'C', -w, -length * .25, -w * .8, -length * .7, 0, -length,
                     'C', w * .8, -length * .7, w, -length * .25, 0, 0, 'Z')
        p.solid(shape, colour, max(2, w * rim), edge=.5)
        if vein: p.line(path('M', 0, -length * .08, 'L', 0, -length * .8), lighter(colour, .5), max(1, length * .03), .6)

def river_stone(p, x, y, rx, ry, colour='#A79BC4', seed=0, rim=None):
    """A smooth stone with a flat foot."""
    shape = curve([(x - rx, y + ry * .2), (x - rx * .82, y - ry * .55), (x - rx * .25, y - ry * (.96 + .04 * math.sin(seed))),
                   (x + rx * .4, y - ry * .9), (x + rx * .92, y - ry * .35), (x + rx * .96, y + ry * .35),
                   (x + rx * .45, y + ry * .88), (x - rx * .5, y + ry * .9)])
    p.solid(shape, colour, rim or min(rx, ry) * .4, shade=.3, light=.36)
    return shape

def butterfly(p, upper, lower, body):
    for s in (-1, 1):
        p.solid(curve([(0, -4), (s * 16, -28), (s * 35, -24), (s * 31, -3), (s * 12, 4)]), upper, 4)
        p.solid(curve([(0, 2), (s * 18, 4), (s * 25, 17), (s * 14, 26), (s * 4, 14)]), lower, 4)
        p.fill(oval(s * 24, -14, 4.5), '#FFFBE4')
    p.fill(rounded(-3, -13, 6, 31, 3), body)

def crown(p, x, y, w, h, colour, lit, seed, n=60):
    """A tree's crown against the low sun: dark within, with lit tufts at the upper left."""
    dice = random.Random(seed)
    blobs = [oval(x + math.sin(i * .898) * w * .34, y - math.cos(i * .898) * h * .3, w * .24 * dice.uniform(.85, 1.2), h * .3)
             for i in range(7)]
    p.fill(' '.join(blobs) + ' ' + oval(x, y, w * .36, h * .36), [(0, mix(colour, lit, .35)), (.45, colour), (1, mix(colour, DUSK, .55))])
    for tone, o, k, reach in ((mix(colour, DUSK, .6), .4, (.08, .12), .4), (mix(colour, lit, .5), .7, (-.05, -.06), .4),
                              (lit, .85, (-.12, -.2), .3)):
        p.fill(' '.join(oval(x + k[0] * w + math.sin(a) * w * reach * r, y + k[1] * h - math.cos(a) * h * reach * r, s, s * .7)
                        for a, r, s in [(dice.uniform(0, 6.3), dice.random() ** .5, dice.uniform(.022, .05) * w) for _ in range(n)]), tone,
               o)

def frond(p, x, y, long, turn, colour='#2FA66A', lit='#C9EF7A', hang=.5, n=15):
    """A palm leaf: leaflets along a rib that hangs down at its end."""
    a = math.radians(turn); ux, uy = math.cos(a), math.sin(a)
    at = lambda t: (x + ux * long * t, y + uy * long * t + hang * long * t * t * .6)
    sides = ([], [])
    for i in range(n):
        t = .1 + .9 * i / (n - 1); (bx, by), w = at(t), long * (.1 + .26 * math.sin(math.pi * min(1, t * .86 + .14)))
        rib = math.atan2(uy + 1.2 * hang * t, ux)
        for s in (0, 1):
            v = rib + (.75, -.75)[s] + (.12, .3)[s]; c, d = math.cos(v), math.sin(v)
            sides[s].append(curve([(bx, by), (bx + c * w * .5 - d * w * .09, by + d * w * .5 + c * w * .09),
                                   (bx + c * w, by + d * w + w * .12), (bx + c * w * .5 + d * w * .09, by + d * w * .5 - c * w * .09)]))
    p.fill(' '.join(sides[0]), mix(colour, '#0B3B5A', .35))
    p.fill(' '.join(sides[1]), [(0, mix(colour, lit, .6)), (1, colour)])
    p.line(curve([at(i / 5) for i in range(6)], False), mix(colour, lit, .8), max(2, long * .018))

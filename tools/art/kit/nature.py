"""What grows in the scenery: from nature import * brings the kit, too."""
from draw import *

DUSK = '#3B1B5E'

def crown(p, x, y, w, h, colour, lit, seed, n=60):
    """A tree's crown against the low sun: dark within, with lit tufts at the upper left."""
    dice = random.Random(seed); blobs = [oval(x + math.sin(i * .898) * w * .34, y - math.cos(i * .898) * h * .3, w * .24 * dice.uniform(.85, 1.2), h * .3) for i in range(7)]
    p.fill(' '.join(blobs) + ' ' + oval(x, y, w * .36, h * .36), [(0, mix(colour, lit, .35)), (.45, colour), (1, mix(colour, DUSK, .55))])
    for tone, o, k, reach in ((mix(colour, DUSK, .6), .4, (.08, .12), .4), (mix(colour, lit, .5), .7, (-.05, -.06), .4), (lit, .85, (-.12, -.2), .3)):
        p.fill(' '.join(oval(x + k[0] * w + math.sin(a) * w * reach * r, y + k[1] * h - math.cos(a) * h * reach * r, s, s * .7) for a, r, s in [(dice.uniform(0, 6.3), dice.random() ** .5, dice.uniform(.022, .05) * w) for _ in range(n)]), tone, o)

def frond(p, x, y, long, turn, colour='#2FA66A', lit='#C9EF7A', hang=.5, n=15):
    """A palm leaf: leaflets along a rib that hangs down at its end."""
    a = math.radians(turn); ux, uy = math.cos(a), math.sin(a); at = lambda t: (x + ux * long * t, y + uy * long * t + hang * long * t * t * .6)
    sides = ([], [])
    for i in range(n):
        t = .1 + .9 * i / (n - 1); (bx, by), w = at(t), long * (.1 + .26 * math.sin(math.pi * min(1, t * .86 + .14)))
        rib = math.atan2(uy + 1.2 * hang * t, ux)
        for s in (0, 1):
            v = rib + (.75, -.75)[s] + (.12, .3)[s]; c, d = math.cos(v), math.sin(v)
            sides[s].append(curve([(bx, by), (bx + c * w * .5 - d * w * .09, by + d * w * .5 + c * w * .09), (bx + c * w, by + d * w + w * .12), (bx + c * w * .5 + d * w * .09, by + d * w * .5 - c * w * .09)]))
    p.fill(' '.join(sides[0]), mix(colour, '#0B3B5A', .35)); p.fill(' '.join(sides[1]), [(0, mix(colour, lit, .6)), (1, colour)]); p.line(curve([at(i / 5) for i in range(6)], False), mix(colour, lit, .8), max(2, long * .018))

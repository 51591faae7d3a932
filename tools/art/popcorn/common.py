"""What the pictures of the popcorn kiosk share."""
import sys; sys.path.append(sys.path[0] + '/../kit')
from draw import *
Picture.folder = ART / 'minigames/kitchen/popcorn'

CHERRY, IVORY = '#EE4159', '#FFF4E2'

def lobe(p, x, y, r, seed):
    """One bulge of a popped kernel: white where the light falls, butter in the shade."""
    dice = random.Random(seed)
    ring = [(x + math.sin(a) * r * .74, y - math.cos(a) * r * .74) for a in (dice.uniform(0, 1) + i * 2 * math.pi / 4 for i in range(4))]
    p.fill(puff(ring, .48, .1), p.gradient([(0, '#FFFFFF'), (.45, '#FFF8E4'), (.74, '#FFE3A2'), (1, '#E4A148')], .34, .28, .72, round=True))

def popped(p, r, seed):
    """A popped kernel around 0, 0."""
    dice = random.Random(seed * 7 + 1)
    turn, n = dice.uniform(0, 6), 3 + seed % 2
    p.fill(oval(r * .04, r * .12, r * .84, r * .8), p.gradient([(0, '#C9792B', .75), (.7, '#C9792B', .5), (1, '#C9792B', 0)], .5, .5, .5,
                                                               round=True))
    for i in range(n):
        a = turn + i * 2 * math.pi / n
        lobe(p, math.cos(a) * r * .5, math.sin(a) * r * .46, r * dice.uniform(.5, .62), seed * 9 + i)
    lobe(p, -r * .06, -r * .1, r * .46, seed * 9 + 8)
    a = turn + math.pi / n
    p.fill(oval(math.cos(a) * r * .36, math.sin(a) * r * .36, r * .13, r * .1), '#D98A2E', .8)

def kernel(p, r=20):
    """A raw kernel around 0, 0: broad and golden above, with a pale tip below."""
    shape = path('M', 0, -r * .82, 'C', r * .3, -r * 1.06, r * .98, -r * .98, r * .98, -r * .3, 'C', r * .98, r * .3, r * .5, r * 1.06, 0,
                 r * 1.12, 'C', -r * .5, r * 1.06, -r * .98, r * .3, -r * .98, -r * .3, 'C', -r * .98, -r * .98, -r * .3, -r * 1.06, 0,
                 -r * .82, 'Z')
    p.fill(shape, p.gradient([(0, '#FFEB94'), (.45, '#FFC22F'), (1, '#E07F12')], .25, 0, .75, 1))
    p.fill(curve([(-r * .42, r * .5), (0, r * .38), (r * .42, r * .5), (r * .2, r * .98), (0, r * 1.08), (-r * .2, r * .98)]),
           '#FFF3CF', .95)
    p.fill(oval(-r * .42, -r * .4, r * .26, r * .2), '#FFFFFF', .8)

def stripes(p, shape, colours, n, x, top, low, y0, y1, shade=True):
    """Upright stripes that fan out from the width `top` at y0 to the width `low` at y1."""
    p.fill(shape, [(0, lighter(colours[0], .14)), (1, darker(colours[0], .1))])     # below, the colour that both edges have
    with p.inside(shape):
        for i in range(1, n, 2):
            a, b = i / n - .5, (i + 1) / n - .5
            p.fill(path('M', x + a * top, y0, 'L', x + b * top, y0, 'L', x + b * low, y1, 'L', x + a * low, y1, 'Z'), colours[1])
        if shade:
            p.fill(shape, p.gradient([(0, PLUM, .1), (.2, '#FFFFFF', .34), (.42, '#FFFFFF', 0), (.62, PLUM, 0), (1, PLUM, .3)], 0, 0, 1, 0))

"""What the four feasts share. Their pictures go into the content packs, assets/packs/SEASON/art/SEASON, under the same names for each
feast."""
import sys; sys.path.append(sys.path[0] + '/../kit')
from draw import *

def begin(season):
    Picture.folder = ART.parent / 'packs' / season / 'art' / season
    Picture.pieces = {}

# A garland spans 320 pixels, and what lies along the wall 480. Their ends stick out, so that each is whole where no other one follows.
MARGIN = (32, 32); GARLAND = (320 + 2 * MARGIN[0], 150 + 2 * MARGIN[1]); GROUND = (480 + 2 * MARGIN[0], 130)
GRASS, LEAF, TWIG = '#7CC957', '#4DB86A', '#A9714A'

def shade(p, shape, colour, light=.35, dark=.25, way=(.2, 0, .8, 1)):
    """A small part: light to shade without a rim, which keeps the files small."""
    p.fill(shape, p.gradient([(0, lighter(colour, light)), (.5, colour), (1, darker(colour, dark))], *way))

def ball(p, x, y, r, colour, ry=None):
    p.fill(oval(x, y, r, ry or r), p.gradient([(0, lighter(colour, .6)), (.45, colour), (1, darker(colour, .34))], .36, .3, .75,
                                              round=True))
    p.gloss(x - r * .62, y - (ry or r) * .72, r * .6, r * .5, .8)

def leaf(p, x, y, length, turn, colour=LEAF, wide=.3):
    with p.moved(x, y, turn):
        shade(p, curve([(0, 0), (-length * wide, -length * .45), (0, -length), (length * wide, -length * .45)], swing=.9), colour)
        p.line(path('M', 0, -length * .08, 'L', 0, -length * .8), lighter(colour, .55), max(1.4, length * .05), .7)

def face(p, x, y, s, mouth='smile', look=0, cheeks=True):
    """Two shining eyes and a mouth; s is half the distance of the eyes."""
    for side in (-1, 1):
        p.fill(oval(x + side * s, y, s * .3, s * .38), '#43205A')
        p.fill(oval(x + side * s + s * (.04 + look) - s * .06, y - s * .13, s * .12), '#FFFFFF')
        if cheeks: p.fill(oval(x + side * s * 1.5, y + s * .55, s * .32, s * .2), '#FF7E9D', .55)
    if mouth == 'smile':
        p.line(path('M', x - s * .4, y + s * .42, 'C', x - s * .2, y + s * .78, x + s * .2, y + s * .78, x + s * .4, y + s * .42),
               '#43205A', s * .15)
    if mouth == 'laugh':
        m = path('M', x - s * .5, y + s * .36, 'C', x - s * .4, y + s * 1.05, x + s * .4, y + s * 1.05, x + s * .5, y + s * .36, 'Z')
        p.fill(m, '#6A1F3D')
        with p.inside(m): p.fill(oval(x, y + s * .95, s * .3, s * .24), '#FF7E8E')

def string(p, x, y, length, colour=GOLD, width=3): p.line(path('M', x, y, 'L', x, y + length), colour, width)

def bow(p, x, y, s, colour=PINK):
    for side in (-1, 1):
        shade(p, polygon([(x, y), (x + side * s * .5, y + s * 1.05), (x + side * s * .95, y + s * .8)], s * .1), darker(colour, .1))
        shade(p, curve([(x, y), (x + side * s * .55, y - s * .5), (x + side * s * 1.1, y - s * .38), (x + side * s * 1.1, y + s * .38),
                        (x + side * s * .55, y + s * .42)], swing=.8), colour)
        p.line(path('M', x + side * s * .28, y, 'L', x + side * s * .7, y - s * .1), darker(colour, .5), max(1.5, s * .07), .35)
    ball(p, x, y, s * .26, colour)

def swag(x0, x1, y, sag):
    """Points of a hanging cord, and their directions."""
    out = []
    for i in range(25):
        t = i / 24
        out.append((x0 + (x1 - x0) * t, y + sag * 4 * t * (1 - t)))
    return out

def at(points, t):
    i = min(len(points) - 2, int(t * (len(points) - 1)))
    u = t * (len(points) - 1) - i
    (ax, ay), (bx, by) = points[i], points[i + 1]
    return ax + (bx - ax) * u, ay + (by - ay) * u, math.degrees(math.atan2(by - ay, bx - ax))

def cord(points): return path('M', *points[0], *[v for q in points[1:] for v in ('L', *q)])

def counter(colour, motif):
    """The counter of the feast's currency, 272 x 96; motif(pic) draws around 0, 0, 40 wide at most."""
    p = Picture(272, 96)
    p.soft_box(14, 18, 244, 60, 30, 7, .34)
    p.fill(rounded(10, 12, 252, 70, 35), [(0, darker(colour, .06)), (1, darker(colour, .34))])
    p.fill(rounded(10, 10, 252, 68, 34), [(0, lighter(colour, .62)), (1, colour)])
    p.fill(rounded(17, 17, 238, 54, 27), [(0, darker(lighter(colour, .8), .08)), (.3, '#FFFBF2'), (1, '#FFFFFF')])
    with p.moved(238, 64): motif(p)
    p.save('counter.svg')

def ticket(colour, motif):
    """How long it is until the feast: a tag with room for days and hours at its right; motif(pic) draws around 0, 0, 90 high."""
    p = Picture(330, 130)
    p.soft_box(48, 20, 264, 90, 26, 8, .36)
    tag = polygon([(10, 62), (44, 10), (320, 10), (320, 112), (44, 112)], [16, 22, 24, 24, 22])
    p.solid(tag, colour, 8)
    p.fill(rounded(128, 24, 178, 74, 22), [(0, darker(lighter(colour, .8), .1)), (.3, '#FFFBF2'), (1, '#FFFFFF')])
    p.fill(oval(32, 61, 8), darker(colour, .5)); p.fill(oval(32, 62, 5.5), '#FFFFFF', .9)
    with p.moved(84, 106): motif(p)
    p.save('ticket.svg')

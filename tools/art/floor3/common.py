"""What the pictures of the third floor share."""
import sys; sys.path.append(sys.path[0] + '/../kit')
from draw import *
Picture.folder = ART / 'floor3'

WALL, AQUA, POOL, FOAM, SUNNY, TURQ, NAVY = '#E8FBFF', '#BDEFF5', '#18B4DE', '#8DF3EE', '#FFD23F', '#25BFC9', '#1E6FB8'
CHROME = '#C3DAE8'
SNOW = '#FBFEFF'                                                               # white furniture: its shade is cool, not pink
W = 960

def ways(points):
    """The direction of a line at each of its points."""
    out = []
    for p, q in zip(points[:1] + points, points[1:] + points[-1:]):
        l = math.dist(p, q) or 1
        out.append(((q[0] - p[0]) / l, (q[1] - p[1]) / l))
    return out

def ribbon(points, left, right, n=12):
    """A band along a curve, from `left` to `right` of it; both may be functions of the way 0 to 1."""
    centre = along(points, n); way = ways(centre)
    f = lambda v, i: v(i / (len(centre) - 1)) if callable(v) else v
    side = lambda v: [(x + wy * f(v, i), y - wx * f(v, i)) for i, ((x, y), (wx, wy)) in enumerate(zip(centre, way))]
    a, b = side(left), side(right)[::-1]
    return path('M', *a[0], *[v for p in a[1:] for v in ('L', *p)], *[v for p in b for v in ('L', *p)], 'Z')

def wave_line(x, y, length, height, n=1):
    """n short waves in a row."""
    s, out = length / n, ['M', x, y]
    for i in range(n):
        out += ['C', x + s * (i + .3), y - height, x + s * (i + .45), y - height, x + s * (i + .5), y, 'C', x + s * (i + .6),
                y + height * .8, x + s * (i + .8), y + height * .5, x + s * (i + 1), y]
    return path(*out)

def digit(p, n, x, y, h, colour='#FFFFFF', width=None, opacity=1):
    """A round, friendly figure from 1 to 5; x, y is its middle."""
    k = h / 20
    q = {1: [(-3.5, -6), (1, -10), (1, 10)], 2: None, 3: None, 4: [(2.5, 10), (2.5, -10), (-6, 4), (6, 4)], 5: None}[n]
    if q: d = path('M', x + q[0][0] * k, y + q[0][1] * k, *[v for a, b in q[1:] for v in ('L', x + a * k, y + b * k)])
    else:
        c = {2: [(-5, -5), 'C', (-5, -12), (6, -12), (5.4, -4), 'C', (5, 1), (-3, 5), (-5.4, 10), 'L', (6, 10)], 3: [(-5, -7), 'C',
            (-3, -12), (5.6, -11), (5.2, -5), 'C', (5, -1.6), (1, -.6), (-1, -.6), 'C', (2, -.6), (6.4, 1), (6, 5), 'C', (5.4, 11.4),
            (-4.4, 11), (-5.8, 6)], 5: [(5, -10), 'L', (-3.6, -10), 'L', (-4.4, -1.6), 'C', (-1, -4), (6, -3.4), (6, 3.4), 'C', (6, 11),
                                        (-3.6, 11.6), (-5.6, 7)]}[n]
        d = path('M', *[v for q in c for v in ([q] if isinstance(q, str) else [x + q[0] * k, y + q[1] * k])])
    p.line(d, colour, width or h * .2, opacity)

def tube(p, rx, ry, t, near, colours, parts=1, dots=None):
    """Half of an inflated ring on the water: the far half, or the near one. Striped if there are several parts."""
    hole_y = -t * .3
    outer, hole = oval(0, 0, rx + t, ry + t), oval(0, hole_y, rx - t * .75, ry * .72)
    clip = p.define('<clipPath id="@"><path clip-rule="evenodd" d="%s"/></clipPath>' % (outer + ' ' + hole))
    with p.inside(sheet(-rx * 3, hole_y - .4, rx * 6, 400) if near else sheet(-rx * 3, -400, rx * 6, 400 + hole_y)):
        p.body.append('<g clip-path="url(#%s)">' % clip)
        p.fill(outer, colours[0])
        if parts > 1:
            for i in range(parts):
                a, b = ((i + k) * 2 * math.pi / parts + .3 for k in (0, 1))
                p.fill(path('M', 0, hole_y, 'L', math.cos(a) * rx * 3, math.sin(a) * ry * 3, 'L', math.cos((a + b) / 2) * rx * 4,
                            math.sin((a + b) / 2) * ry * 4, 'L', math.cos(b) * rx * 3, math.sin(b) * ry * 3, 'Z'),
                       colours[i % len(colours)])
        if dots:
            for i in range(34):
                a, r = i * 2.4, .72 + i % 3 * .2
                p.solid(rounded(math.cos(a) * (rx + t * .3) * r - 4, math.sin(a) * (ry + t * .5) * r - 2, 8, 4, 2), dots[i % len(dots)], 0)
        p.fill(outer, p.gradient([(0, '#FFFFFF', .5), (.35, '#FFFFFF', .06), (.55, '#7B2A93', .02), (.8, '#7B2A93', .18),
                                  (1, '#7B2A93', .46)], .42, 0, .58, 1))
        for k in (.75, .5, .28): p.line(hole, '#7B2A93', t * k, .13)
        for k in (.5, .26): p.line(outer, '#7B2A93', t * k, .1)
        for b, c, d, o in ((2.55, 3.5, .4, .8), (2.1, 2.35, .4, .6), (.6, 1.3, .3, .3)):
            p.line(curve([(math.cos(b + (c - b) * i / 6) * (rx + t * .3), math.sin(b + (c - b) * i / 6) * (ry + t * .4) - t * .12)
                          for i in range(7)], False), '#FFFFFF', t * d, o)
        p.body.append('</g>')

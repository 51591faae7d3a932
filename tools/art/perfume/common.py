"""What the pictures of the perfumery share."""
import sys; sys.path.append(sys.path[0] + '/../kit')
from draw import *
Picture.folder = ART / 'minigames/workshops/perfume'

EDGE, CLEAR = '#8F86CF', '#DDF1FF'                                              # the rim and the body of clear glass

def room(shape, wall, steps=6):
    """The room inside a vessel with walls of that thickness, as points for the liquid."""
    points = trace(shape, steps)
    points = [p for i, p in enumerate(points) if math.dist(p, points[i - 1]) > .5]
    area = sum(a[0] * b[1] - b[0] * a[1] for a, b in zip(points, points[1:] + points[:1]))
    out = []
    for i, (x, y) in enumerate(points):
        (ax, ay), (bx, by) = points[i - 1], points[(i + 1) % len(points)]
        dx, dy = bx - ax, by - ay
        length = math.copysign(math.hypot(dx, dy) or 1, area)
        out.append((round(x - dy / length * wall, 1), round(y + dx / length * wall, 1)))
    return out

def glass_back(p, shape):
    p.fill(shape, p.gradient([(0, '#FFFFFF', .62), (.55, CLEAR, .36), (1, '#C5CDF5', .62)], .2, 0, .8, 1))

def glass_front(p, shape, wall=8):
    """A thick clear rim, brighter at the left."""
    with p.inside(shape):
        edge = p.gradient([(0, '#FFFFFF', .95), (.35, '#E4F0FF', .85), (1, '#9C94DE', .95)], 0, 0, 1, .5)
        for w, o, paint in ((wall * 4.4, .12, '#FFFFFF'), (wall * 3, .2, '#FFFFFF'), (wall * 2, .9, edge)): p.line(shape, paint, w, o)
        p.line(shape, EDGE, 4, .55)

def half(x, y, rx, ry):
    """Half an ellipse as an open line: the front for ry > 0, the back for ry < 0."""
    return path('M', x - rx, y, 'C', x - rx, y + ry * K, x - rx * K, y + ry, x, y + ry, 'C', x + rx * K, y + ry, x + rx, y + ry * K, x + rx,
                y)

def blossom(p, x, y, r, colour, heart='#FFE08A', petals=5, opacity=1):
    """A small flower for ornaments and beds."""
    for i in range(petals):
        a = i * 2 * math.pi / petals - .3
        p.fill(oval(x + math.sin(a) * r * .56, y - math.cos(a) * r * .56, r * .46), colour, opacity)
    p.fill(oval(x, y, r * .34), heart, opacity)

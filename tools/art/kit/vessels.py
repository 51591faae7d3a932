"""Cups, glasses and jars seen from the front: their outline, the room inside, and the round of their rim."""
from draw import *

RIM = .15                                           # how round a rim looks from the front

def bezier(a, b, c, d, steps=8):
    """Points along one Bezier curve, without its start."""
    out = []
    for i in range(1, steps + 1):
        t = i / steps; s = 1 - t
        out.append(tuple(s ** 3 * a[k] + 3 * s * s * t * b[k] + 3 * s * t * t * c[k] + t ** 3 * d[k] for k in (0, 1)))
    return out

def half(x, y, rx, ry):
    """Half an ellipse as an open line: the front for ry > 0, the back for ry < 0."""
    return path('M', x - rx, y, 'C', x - rx, y + ry * K, x - rx * K, y + ry, x, y + ry, 'C', x + rx * K, y + ry, x + rx, y + ry * K, x + rx, y)

def side(start, *curves):
    """Points of the right-hand side, from the rim to the middle of the bottom."""
    out = [start]
    for c in curves: out += bezier(out[-1], *c)
    return out

def inset(points, by):
    """The same side, further inside by the thickness of the wall."""
    out = []
    for i, (x, y) in enumerate(points):
        (ax, ay), (bx, by_) = points[max(i - 1, 0)], points[min(i + 1, len(points) - 1)]
        dx, dy = bx - ax, by_ - ay; length = math.hypot(dx, dy) or 1
        out.append((max(0, x - dy / length * by), y + dx / length * by if i else y))
    out[-1] = (0, out[-1][1])
    return out

def outline(points, arc=0):
    """The closed shape of a vessel from its side. arc 1 adds the rim's front, -1 its back."""
    line = points[::2] + points[-1:] if len(points) % 2 == 0 else points[::2]
    whole = line + [(-x, y) for x, y in reversed(line[:-1])]
    w, t = points[0]; r = w * RIM * arc
    return curve(whole, closed=False) + (' ' + path('C', -w, t + r * K, -w * K, t + r, 0, t + r, 'C', w * K, t + r, w, t + r * K, w, t) if arc else '') + ' Z'

"""Shapes for the drawing kit: each is the text of an SVG path."""
import math, re

K = .5523                                           # a quarter circle as a Bezier curve

def num(v): return ('%.3f' % v if abs(v) < 1 else '%.1f' % v).rstrip('0').rstrip('.') or '0'

def path(*parts):
    """path('M', 0, 0, 'L', 10, 0, 'Z'): use only M, L, C and Z, all absolute, so that bounds() can read it."""
    return ' '.join(p if isinstance(p, str) else num(p) for p in parts)

def curve(points, closed=True, swing=1):
    """A smooth curve through the points; swing 0 gives straight lines. Space the points evenly."""
    n, out = len(points), ['M', *points[0]]
    at = (lambda i: points[i % n]) if closed else (lambda i: points[max(0, min(n - 1, i))])
    for i in range(n if closed else n - 1):
        (ax, ay), (bx, by), (cx, cy), (dx, dy) = at(i - 1), at(i), at(i + 1), at(i + 2)
        out += ['C', bx + (cx - ax) * swing / 6, by + (cy - ay) * swing / 6,
                cx - (dx - bx) * swing / 6, cy - (dy - by) * swing / 6, cx, cy]
    return path(*out, 'Z' if closed else '').strip()

def polygon(points, r=8):
    """Straight sides and round corners; r is one radius or one for each point."""
    out = []
    for i, p in enumerate(points):
        radius = r[i] if isinstance(r, (list, tuple)) else r
        def towards(q):
            length = math.dist(p, q) or 1
            t = min(radius, length / 2) / length
            return p[0] + (q[0] - p[0]) * t, p[1] + (q[1] - p[1]) * t
        a, b = towards(points[i - 1]), towards(points[(i + 1) % len(points)])
        pull = lambda q: [q[k] + (p[k] - q[k]) * .56 for k in (0, 1)]
        out += ['L' if out else 'M', *a, 'C', *pull(a), *pull(b), *b]
    return path(*out, 'Z')

def rounded(x, y, w, h, r=12): return polygon([(x, y), (x + w, y), (x + w, y + h), (x, y + h)], r)
def taper(x, y, top, bottom, h, r=8):
    """A cup or a leg: centred on x, starting at y, `top` wide above and `bottom` wide below."""
    return polygon([(x - top / 2, y), (x + top / 2, y), (x + bottom / 2, y + h), (x - bottom / 2, y + h)], r)

def oval(x, y, rx, ry=None):
    ry = rx if ry is None else ry
    a, b = rx * K, ry * K
    return path('M', x - rx, y, 'C', x - rx, y - b, x - a, y - ry, x, y - ry, 'C', x + a, y - ry, x + rx, y - b, x + rx, y,
                'C', x + rx, y + b, x + a, y + ry, x, y + ry, 'C', x - a, y + ry, x - rx, y + b, x - rx, y, 'Z')

def star(x, y, r, inner=.56, points=5, corner=.16):
    ring = [(x + math.sin(i * math.pi / points) * r * (inner if i % 2 else 1),
             y - math.cos(i * math.pi / points) * r * (inner if i % 2 else 1)) for i in range(2 * points)]
    return polygon(ring, r * corner)

def heart(x, y, r):
    return path('M', x, y + r, 'C', x - r * 1.75, y - r * .1, x - r * 1.05, y - r * 1.3, x, y - r * .6,
                'C', x + r * 1.05, y - r * 1.3, x + r * 1.75, y - r * .1, x, y + r, 'Z')

def sheet(x, y, w, h):
    """A rectangle with sharp corners."""
    return path('M', x, y, 'L', x + w, y, 'L', x + w, y + h, 'L', x, y + h, 'Z')

def leaf(x, y, long, turn, wide=.3, full=.75):
    """A pointed leaf that grows from x, y; turn 0 points up. Where it is `full` of its length, it is still wide: .9 gives a petal."""
    a = math.radians(turn); at = lambda u, v: (x + u * math.cos(a) + v * math.sin(a), y + u * math.sin(a) - v * math.cos(a))
    return path('M', x, y, 'C', *at(-long * wide, long * .3), *at(-long * wide, long * full), *at(0, long),
                'C', *at(long * wide, long * full), *at(long * wide, long * .3), x, y, 'Z')

def drop(x, y, r):
    """A drop of water; x, y is the middle of its round part."""
    return path('M', x, y - r * 1.75, 'C', x + r * .22, y - r * 1.12, x + r, y - r * .62, x + r, y + r * .06, 'C', x + r, y + r * .64,
                x + r * .56, y + r, x, y + r, 'C', x - r * .56, y + r, x - r, y + r * .64, x - r, y + r * .06, 'C', x - r, y - r * .62,
                x - r * .22, y - r * 1.12, x, y - r * 1.75, 'Z')

def flame(x, w, h, lean):
    """A tongue of fire that stands at x, 0."""
    return path('M', x - w, 0, 'C', x - w * 1.5, -h * .4, x - w * .2, -h * .5, x + lean, -h, 'C', x + w * .5 + lean * .4, -h * .62,
                x + w * 1.6, -h * .42, x + w, 0, 'Z')

def puff(points, bulge=.62, spread=.14):
    """A closed outline of bumps between the points (clockwise): clouds, foam, popcorn."""
    out = ['M', *points[0]]
    for a, b in zip(points, points[1:] + points[:1]):
        dx, dy = b[0] - a[0], b[1] - a[1]
        nx, ny = dy * bulge, -dx * bulge
        out += ['C', a[0] + nx - dx * spread, a[1] + ny - dy * spread, b[0] + nx + dx * spread, b[1] + ny + dy * spread, *b]
    return path(*out, 'Z')

def flake(x, y, r):
    """The lines of a snowflake, for line(): three strokes through the middle, with barbs near their ends."""
    out = []
    for i in range(6):
        a = i * math.pi / 3; at = lambda k, turn=0: (x + math.sin(a + turn) * r * k, y - math.cos(a + turn) * r * k)
        if i < 3: out.append(path('M', *at(1), 'L', *at(-1)))
        out.append(path('M', *at(.92, .34), 'L', *at(.56), 'L', *at(.92, -.34)))
    return ' '.join(out)

def dashes(line, on, off):
    """The pieces of an open path with gaps between them: stripes, if it is drawn wide and with cap='butt'."""
    points = trace(line, 32)
    out, left, drawn = ['M', *points[0]], on, True
    for a, b in zip(points, points[1:]):
        length = math.dist(a, b); done = 0
        while length - done > left:
            done += left; at = [a[k] + (b[k] - a[k]) * done / length for k in (0, 1)]
            out += ['L' if drawn else 'M', *at]; drawn = not drawn; left = on if drawn else off
        left -= length - done
        if drawn and length > done: out += ['L', *b]
    return path(*out)

def bounds(shape):
    """x, y, width and height (control points count, so curves may come out a little large)."""
    v = [float(n) for n in re.findall(r'-?[\d.]+', shape)]
    return min(v[::2]), min(v[1::2]), max(v[::2]) - min(v[::2]), max(v[1::2]) - min(v[1::2])

# ------------------------------------------------------------------ points, for curve() and polygon()
def mirrored(half):
    """A closed outline from its right half, top to bottom."""
    return half + [(-x, y) for x, y in reversed(half) if x]

def regular(n, rx, ry=None, turn=0):
    """The corners of a regular shape around 0, 0."""
    spots = [math.radians(turn) + 2 * math.pi * k / n for k in range(n)]
    return [(math.cos(a) * rx, math.sin(a) * (ry or rx)) for a in spots]

def bezier(a, b, c, d, steps=8):
    """Points along one Bezier curve, without its start."""
    out = []
    for i in range(1, steps + 1):
        t = i / steps; s = 1 - t
        out.append(tuple(s ** 3 * a[k] + 3 * s * s * t * b[k] + 3 * s * t * t * c[k] + t ** 3 * d[k] for k in (0, 1)))
    return out

def trace(shape, steps=6):
    """Points along a path, `steps` of them on each curve."""
    words, points = re.findall(r'[MLC]|-?[\d.]+', shape), []
    while words:
        kind = words.pop(0); ends = [(float(words.pop(0)), float(words.pop(0))) for _ in range(3 if kind == 'C' else 1)]
        points += bezier(points[-1], *ends, steps) if kind == 'C' else ends
    return points

def along(points, steps=6):
    """Points on the smooth open line through the given ones."""
    out, at = [], lambda i: points[max(0, min(len(points) - 1, i))]
    for i in range(len(points) - 1):
        a, b, c, d = at(i - 1), at(i), at(i + 1), at(i + 2)
        for k in range(steps):
            t = k / steps
            out.append(tuple(.5 * (2 * b[n] + (c[n] - a[n]) * t + (2 * a[n] - 5 * b[n] + 4 * c[n] - d[n]) * t * t
                                   + (3 * b[n] - a[n] - 3 * c[n] + d[n]) * t ** 3) for n in (0, 1)))
    return out + [points[-1]]

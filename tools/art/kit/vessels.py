"""Cups, glasses and jars seen from the front: their outline, the room inside, and the round of their rim."""
from draw import *

RIM = .15                                           # how round a rim looks from the front

def half(x, y, rx, ry):
    """Half an ellipse as an open line: the front for ry > 0, the back for ry < 0."""
    return path('M', x - rx, y, 'C', x - rx, y + ry * K, x - rx * K, y + ry, x, y + ry, 'C', x + rx * K, y + ry, x + rx, y + ry * K, x + rx,
                y)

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
    return curve(whole, closed=False) + (' ' + path('C', -w, t + r * K, -w * K, t + r, 0, t + r, 'C', w * K, t + r, w, t + r * K, w, t)
                                         if arc else '') + ' Z'

def ring(points):
    """A whole outline for pieces.json from the right-hand side."""
    near = [(round(x, 1), round(y, 1)) for x, y in points]
    return near + [(-x, y) for x, y in reversed(near[:-1])]

GLASS = (620, 640), (300, 600)                      # the usual size of a glass's pictures, and where its foot is in them

def vessel(name, points, shadow, thick=0, behind=None, ahead=None, tint='#DDF1FF', size=GLASS[0], origin=GLASS[1], button=True, **points_):
    """A glass in layers that share their foot: shadow, back, the game's liquids, front. thick: the glass below the drink, down to the end
    of the points."""
    rim, top = points[0]; inner = inset(points, 10); low = points[-1][1] - thick
    if thick:
        inner = [q for q in inner if q[1] < low - 34]; w = inner[-1][0]
        inner += bezier((w, low - 30), (w - 2, low - 6), (w * .66, low), (0, low))
    pic = lambda: Picture(*size, origin)
    p = pic(); p.floor_shadow(10, -4, shadow * 1.3, shadow * .26, .46); p.save(name + '-shadow.svg', foot=(0, 0))
    def back(p):
        if behind: behind(p)
        p.fill(outline(points, -1), p.gradient([(0, '#FFFFFF', .66), (.5, tint, .36), (1, darker(tint, .1), .55)], 0, 0, 1, .2))
        if thick:
            with p.inside(rounded(-rim - 60, low - 12, 2 * rim + 120, thick + 30, 1)):
                p.fill(outline(points), [(0, tint, .2), (1, darker(tint, .12), .95)])
                p.fill(oval(-rim * .3, low + thick * .5, rim * .34, thick * .2), '#FFFFFF', .8)
        p.line(half(0, top, rim - 4, -rim * RIM), '#FFFFFF', 7, .85)
    def front(p):
        shape = outline(points, 1)
        if ahead:
            with p.inside(outline(points)): ahead(p)
        with p.inside(shape):
            edge = p.gradient([(0, '#FFFFFF', .95), (.35, '#F2FAFF', .7), (1, '#A9C6E6', .8)], 0, 0, 1, .5)
            for w, o, paint in ((34, .13, '#FFFFFF'), (24, .2, '#FFFFFF'), (14, .9, edge)): p.line(shape, paint, w, o)
        gleam = lambda s, a, b, at, w, o: p.line(curve([(s * max(3, x - at), y)
                                                        for x, y in inner if top + (low - top) * a < y < top + (low - top) * b],
                                                       closed=False), '#FFFFFF', w, o)
        gleam(-1, .12, .62, 22, 14, .75); gleam(1, .16, .46, 17, 7, .6)
        p.line(half(0, top, rim - 3.5, rim * RIM), '#B9D3EE', 10, .8); p.line(half(0, top - 1, rim - 3.5, rim * RIM), '#FFFFFF', 6)
    p = pic(); back(p); p.save(name + '-back.svg', foot=(0, 0), inside=ring(inset(inner, 1)), **{'rim': (0, top), **points_})
    p = pic(); front(p); p.save(name + '-front.svg', foot=(0, 0))
    if not button: return back, front
    p = Picture(200, 200, origin=(100, 100)); k = 176 / 560                                                     # for the panel
    with p.moved(-18, -top * k / 2 + 4, scale=k):
        back(p); full = top + (low - top) * .2
        with p.inside(outline(inner)):
            p.fill(rounded(-220, full, 440, 500, 1), [(0, '#D9A988'), (1, '#B67C5C')]); p.fill(oval(0, full, 190, 17), '#EBCDB6')
        front(p)
    p.save(name + '-button.svg')
    return back, front

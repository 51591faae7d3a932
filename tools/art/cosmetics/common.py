"""What the pictures of the cosmetics workshop share."""
import sys; sys.path.append(sys.path[0] + '/../kit')
from draw import *
FOLDER = ART / 'minigames/workshops/cosmetics'
Picture.folder = FOLDER

LEAF = '#6FC08A'

def wave(a, at, wide): return math.exp(-(((a - at + math.pi) % (2 * math.pi) - math.pi) / wide) ** 2)

# Outlines by angle, 0 to the right and clockwise; each is about 1 wide from the middle.
OUTLINES = {
    'round': lambda a: 1,
    'flower': lambda a: .84 + .17 * abs(math.cos(a * 3.5)) ** .7,
    'star': lambda a: .80 + .22 * (.5 + .5 * math.cos(5 * (a + math.pi / 2))) ** 1.3,
    'cat': lambda a: .93 + .34 * (wave(a, -math.pi * .73, .17) + wave(a, -math.pi * .27, .17)),
    'shell': lambda a: (.9 + .1 * abs(math.cos(a * 4.5))) * (1 - .16 * wave(a, math.pi / 2,
        .8)) if math.sin(a) < .3 else .86 + .06 * math.cos(a) ** 2,
    'pillow': lambda a: .79 + .30 * (.5 - .5 * math.cos(4 * a)),
    'butterfly': lambda a: .60 + .47 * abs(math.sin(2 * a)) ** .8,
    'cloud': lambda a: .88 + .13 * abs(math.sin(a * 2.5 + .4)) ** .8,
}

def outline(kind, rx, ry=None, x=0, y=0, n=0):
    """The points of an outline; ry smaller than rx lays it down."""
    ry = rx if ry is None else ry; n = n or round({'cat': 60, 'heart': 28, 'shell': 54}.get(kind, 42) * detail[0])
    if kind == 'heart':
        def at(t): return 16 * math.sin(t) ** 3 / 16.6, -(13 * math.cos(t) - 5 * math.cos(2 * t) - 2 * math.cos(3 * t) - math.cos(4 * t)) / 16.6 - .08
        return [(x + rx * px, y + ry * py) for px, py in (at(2 * math.pi * i / n) for i in range(n))]
    reach = OUTLINES[kind]
    return [(x + rx * reach(a) * math.cos(a), y + ry * reach(a) * math.sin(a)) for a in (2 * math.pi * i / n for i in range(n))]

def form(kind, rx, ry=None, x=0, y=0): return curve(outline(kind, rx, ry, x, y))

def leaf(p, x, y, size, turn, colour=LEAF, flat=False):
    with p.moved(x, y, turn):
        shape = path('M', 0, 0, 'C', size * .36, -size * .2, size * .34, -size * .72, 0, -size, 'C', -size * .34, -size * .72, -size * .36,
                     -size * .2, 0, 0, 'Z')
        if flat: p.fill(shape, [(0, lighter(colour, .25)), (1, colour)])
        else: p.solid(shape, colour, max(2, size * .07))
        p.line(path('M', 0, -size * .08, 'L', 0, -size * .8), lighter(colour, .5), max(1.2, size * .035), .7)

def blossom(p, x, y, r, colour, heart=SUN, petals=5, turn=0):
    for i in range(petals):
        with p.moved(x, y, turn + i * 360 / petals): p.solid(oval(0, -r * .6, r * .36, r * .46), colour, max(2, r * .1), light=.4)
    p.solid(oval(x, y, r * .26), heart, max(1.5, r * .08))

def sparkle(p, x, y, r, colour='#FFFFFF', opacity=1):
    k = r * .16
    p.fill(path('M', x, y - r, 'C', x + k, y - k, x + k, y - k, x + r, y, 'C', x + k, y + k, x + k, y + k, x, y + r, 'C', x - k, y + k,
                x - k, y + k, x - r, y, 'C', x - k, y - k, x - k, y - k, x, y - r, 'Z'), colour, opacity)

detail = [1]                                                                         # fewer points for what will be small

def button(draw, file, scale, x=50, y=50, size=100):
    """A square picture for a panel: something drawn around 0, 0, made smaller, with as few digits as can be seen."""
    p = Picture(size, size); detail[0] = .7 if scale < .5 else 1
    with p.moved(x, y, scale=scale): draw(p)
    if scale < .5:
        p.defs, p.body = ([re.sub(r' d="([^"]*)"', lambda m: ' d="%s"' % re.sub(r'-?\d*\.\d+', lambda v: str(round(float(v[0]))), m[1]),
                                  text) for text in part] for part in (p.defs, p.body))
    detail[0] = 1; p.save(file)

"""What the pictures of the ice cream parlour and its recipes share."""
import sys; sys.path.append(sys.path[0] + '/../kit')
from draw import *
FOLDER = ART / 'minigames/icecream'
Picture.folder = FOLDER

WAFER, BERRY = '#F2B265', '#F0315E'
SWEETS = (PINK, SUN, MINT, SKY, '#B49CFF', CORAL)

def sprinkles(p, spots, colours=SWEETS, size=13, width=.42):
    """Little sugar sticks; each casts a thin shade on what it lies on."""
    for i, (x, y) in enumerate(spots):
        a = i * 1.3 + .4; dx, dy = math.cos(a) * size / 2, math.sin(a) * size / 2
        p.line(path('M', x - dx + 1, y - dy + 2, 'L', x + dx + 1, y + dy + 2), PLUM, size * width, .2)
        p.line(path('M', x - dx, y - dy, 'L', x + dx, y + dy), colours[i % len(colours)], size * width)

def lattice(p, shape, step=24, slope=1.5, colour=WAFER):
    """The pattern of a waffle: ridges with light on their left, shade on their right."""
    x, y, w, h = bounds(shape)
    with p.inside(shape):
        lines = []
        for s in (1, -1):
            run = h / slope; a = x - run
            while a < x + w + run:
                lines.append(path('M', a if s > 0 else a + run, y, 'L', a + run if s > 0 else a, y + h)); a += step
        p.line(' '.join(lines), darker(colour, .34), step * .16, .5)
        with p.moved(-step * .07, -step * .09): p.line(' '.join(lines), lighter(colour, .7), step * .1, .75)

def waffle(p, shape, step=24, colour=WAFER, rim=9):
    p.solid(shape, colour, rim, shade=.2); lattice(p, shape, step, colour=colour)

def icing(edge, top, swing=.5):
    """A closed shape from `top` down to drops that hang along the points."""
    out = ['M', edge[0][0], top, 'L', *edge[0]]
    for (ax, ay), (bx, by) in zip(edge, edge[1:]): out += ['C', ax + (bx - ax) * swing, ay, bx - (bx - ax) * swing, by, bx, by]
    return path(*out, 'L', edge[-1][0], top, 'Z')

def drape(left, right, high, low, steps, seed=1):
    """Points for icing: up and down in uneven steps."""
    dice = random.Random(seed); out = []
    for i in range(2 * steps + 1):
        x = left + (right - left) * i / (2 * steps)
        out.append((x + (dice.uniform(-.16, .16) * (right - left) / steps if 0 < i < 2 * steps else 0), high + dice.uniform(-5, 5)
                    if i % 2 == 0 else dice.uniform(high + (low - high) * .4, low)))
    return out

def cherry(p, x, y, r, stem=True):
    if stem:
        p.line(path('M', x + r * .1, y - r * .7, 'C', x + r * .2, y - r * 1.6, x + r * .8, y - r * 2.2, x + r * 1.4, y - r * 2.3),
               '#3E9C62', r * .24)
    p.solid(oval(x, y, r), BERRY, r * .3); p.gloss(x - r * .62, y - r * .72, r * .7, r * .52, .95)

def stamp(p, draw, tint='#FFFFFF', x=0, y=0, scale=1, turn=0):
    """Draws with another colour of light: every colour is multiplied by the tint, as the game does it."""
    q = Picture(1, 1); draw(q); p.stamps = getattr(p, 'stamps', 0) + 1
    text = tinted('\n'.join(['<defs>', *q.defs, '</defs>', *q.body]), tint)
    text = re.sub(r'(id="|url\(#|href="#)d(\d+)', r'\g<1>s%d\g<2>' % p.stamps, text)
    with p.moved(x, y, turn, scale): p.body.append(text)

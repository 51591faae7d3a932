"""What the pictures of the roof share."""
import sys; sys.path.append(sys.path[0] + '/../kit')
from draw import *
Picture.folder = ART / 'roof'

AMBER, PLANK = '#FFB938', '#F4AE86'
STAGES = ('day', 'evening', 'night')

def ring_points(x, y, rx, ry, n, seed=1, uneven=.08, start=0):
    dice = random.Random(seed)
    out = []
    for i in range(n):
        a, r = start + (i + dice.uniform(-.18, .18)) * 2 * math.pi / n, 1 + dice.uniform(-uneven, uneven)
        out.append((x + math.sin(a) * rx * r, y - math.cos(a) * ry * r))
    return out

def fluff(x, y, rx, ry, n, seed=1, bulge=.55): return puff(ring_points(x, y, rx, ry, n, seed), bulge)

def leaf(x, y, length, width, turn, bend=0):
    """A pointed leaf that starts at x, y; turn 0 points up."""
    a = math.radians(turn)
    def at(u, v): return x + u * math.cos(a) + v * math.sin(a), y + u * math.sin(a) - v * math.cos(a)
    return path('M', *at(0, 0), 'C', *at(-width * .6, length * .22), *at(-width * .62 + bend * .4, length * .66), *at(bend, length),
                'C', *at(width * .62 + bend * .4, length * .66), *at(width * .6, length * .22), *at(0, 0), 'Z')

def round_side(p, shape, colour, dark=.3):
    """Lights a drum or a pole from the left, with a soft dark right side."""
    p.fill(shape, p.gradient([(0, darker(colour, .1)), (.22, lighter(colour, .42)), (.56, colour), (1, darker(colour, dark))], 0, 0, 1, 0))

"""What the pictures of the rock garden share, and how its court lies: seen from above, at a slant."""
import sys; sys.path.append(sys.path[0] + '/../kit')
from nature import *
Picture.folder = ART / 'minigames/garden/rockgarden'
OAK, STONE, SEA, TERRA = '#D08A5C', '#A79BC4', '#5FB7A6', '#E9795A'
HALF, DEEP, FAR = 690, 900, .8                       # half its width, its depth on the ground, how much smaller the far end looks
TOP, HIGH = -205, 650                                # where the far end lies on the stage, and the height that the court takes there

def at(x, z):
    """A point of the ground on the stage: x from the middle, z from the far end."""
    s = 1 / (1 + (1 / FAR - 1) * (1 - z / DEEP))
    return x * s, TOP + HIGH * (s - FAR) / (1 - FAR)

def court(grow=0):
    """The outline of the sand."""
    a = HALF + grow
    return polygon([at(-a, -grow), at(a, -grow), at(a, DEEP + grow), at(-a, DEEP + grow)], 46 + grow * .5)

def stone(p, x, y, rx, ry, colour=STONE, seed=0, rim=None):
    """A river stone that shines."""
    river_stone(p, x, y, rx, ry, colour, seed, rim or min(rx, ry) * .34)
    p.gloss(x - rx * .66, y - ry * .7, rx * .5, ry * .4, .5)

def cloud(p, x, y, rx, ry, colour, seed=0, n=7):
    """A crown of leaves or blossoms, in round tufts."""
    spot = lambda a, k: (x + math.sin(a) * rx * k, y - math.cos(a) * ry * k)
    out, step = ['M', *spot(seed, .86)], 2 * math.pi / n
    for i in range(n):
        a, k = seed + i * step, 1.3 + .1 * math.sin(seed + i * 2.4)
        out += ['C', *spot(a + step * .08, k), *spot(a + step * .92, k), *spot(a + step, .86)]
    shape = path(*out, 'Z')
    p.solid(shape, colour, min(rx, ry) * .2); p.gloss(x - rx * .62, y - ry * .72, rx * .6, ry * .34, .5)
    for k in (.3, 2.1, 4):
        q = spot(seed + k, .42)
        p.line(path('M', q[0] - rx * .17, q[1], 'C', q[0] - rx * .1, q[1] + ry * .2, q[0] + rx * .1, q[1] + ry * .2, q[0] + rx * .17, q[1]),
               darker(colour, .3), max(2, rx * .05), .4)

"""What the pictures that all kitchens show share."""
import sys; sys.path.append(sys.path[0] + '/../kit')
from draw import *
Picture.folder = ART / 'kitchen'

def side(*curves):
    """Points along Bezier curves that follow each other: the right-hand side of a vessel, from its rim to the middle of its bottom."""
    out = [curves[0]]
    for a, b, c in curves[1:]:
        s = out[-1]
        for i in range(1, 7):
            t = i / 6; q = 1 - t
            out.append(tuple(q ** 3 * s[k] + 3 * q * q * t * a[k] + 3 * q * t * t * b[k] + t ** 3 * c[k] for k in (0, 1)))
    return out

def round_about(points):
    """The whole outline of a vessel from its right-hand side."""
    return points + [(-x, y) for x, y in reversed(points[:-1])]

def drop(x, y, r):
    """x, y is the middle of its round part."""
    return path('M', x, y - r * 1.75, 'C', x + r * .22, y - r * 1.12, x + r, y - r * .62, x + r, y + r * .06, 'C', x + r, y + r * .64, x + r * .56, y + r, x, y + r,
                'C', x - r * .56, y + r, x - r, y + r * .64, x - r, y + r * .06, 'C', x - r, y - r * .62, x - r * .22, y - r * 1.12, x, y - r * 1.75, 'Z')

def snowflake(p, r, colour='#FFFFFF', width=.17):
    arm = path('M', 0, 0, 'L', 0, -r) + ' ' + path('M', -r * .3, -r * .88, 'L', 0, -r * .6, 'L', r * .3, -r * .88)
    for i in range(6):
        with p.moved(0, 0, i * 60): p.line(arm, colour, r * width)

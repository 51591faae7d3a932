"""What the pictures that all kitchens show share."""
import sys; sys.path.append(sys.path[0] + '/../kit')
from draw import *
Picture.folder = ART / 'kitchen'

def side(*curves):
    """Points along Bezier curves that follow each other: the right-hand side of a vessel, from its rim to the middle of its bottom."""
    out = [curves[0]]
    for c in curves[1:]: out += bezier(out[-1], *c, 6)
    return out

def round_about(points):
    """The whole outline of a vessel from its right-hand side."""
    return points + [(-x, y) for x, y in reversed(points[:-1])]

def snowflake(p, r, colour='#FFFFFF', width=.17):
    arm = path('M', 0, 0, 'L', 0, -r) + ' ' + path('M', -r * .3, -r * .88, 'L', 0, -r * .6, 'L', r * .3, -r * .88)
    for i in range(6):
        with p.moved(0, 0, i * 60): p.line(arm, colour, r * width)

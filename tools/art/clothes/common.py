"""What the pictures of the dress workshop share."""
import sys; sys.path.append(sys.path[0] + '/../kit')
from draw import *
Picture.folder = ART / 'minigames/fashion/clothes'


def dashes(p, line, colour, width=4, gap='13 12', opacity=.85):
    p.body.append('<path d="%s" fill="none" stroke="%s" stroke-width="%s" stroke-linecap="round" stroke-dasharray="%s" stroke-opacity="%s"/>'
                  % (line, colour, num(width), gap, num(opacity)))


def blossom(x, y, r, n=5, w=.44):
    return ' '.join(oval(x + math.sin(k * 2 * math.pi / n) * r * .56, y - math.cos(k * 2 * math.pi / n) * r * .56, r * w) for k in range(n))

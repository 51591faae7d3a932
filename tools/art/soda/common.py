"""What the pictures of the soda machine share."""
import sys; sys.path.append(sys.path[0] + '/../kit')
from draw import *
Picture.folder = ART / 'minigames/kitchen/soda'

INK = '#5A2E96'                                                                 # signs on the buttons

def bezier(a, b, c, d, steps=10):
    """Points along one Bezier curve, without its start."""
    out = []
    for i in range(1, steps + 1):
        t = i / steps; s = 1 - t
        out.append(tuple(s * s * s * a[k] + 3 * s * s * t * b[k] + 3 * s * t * t * c[k] + t * t * t * d[k] for k in (0, 1)))
    return out

def drop(x, y, r):
    """A drop of water; x, y is the middle of its round part."""
    return path('M', x, y - r * 1.75, 'C', x + r * .22, y - r * 1.12, x + r, y - r * .62, x + r, y + r * .06, 'C', x + r, y + r * .64, x + r * .56, y + r, x, y + r,
                'C', x - r * .56, y + r, x - r, y + r * .64, x - r, y + r * .06, 'C', x - r, y - r * .62, x - r * .22, y - r * 1.12, x, y - r * 1.75, 'Z')

def bubble(p, x, y, r, opacity=1):
    """A clear bubble: bright rim, one gleam at the upper left."""
    p.fill(oval(x, y, r), p.gradient([(0, '#FFFFFF', .1), (.62, '#FFFFFF', .16), (.86, '#FFFFFF', .55), (1, '#FFFFFF', .92)], .5, .5, .5, round=True), opacity)
    p.fill(oval(x - r * .34, y - r * .38, r * .26, r * .2), '#FFFFFF', opacity)

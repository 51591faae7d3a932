"""What the pictures of the sauna share."""
import sys; sys.path.append(sys.path[0] + '/../kit')
from draw import *
Picture.folder = ART / 'minigames/pool/sauna'
HONEY, TIMBER, BARK, IRON, SEA = '#F6C588', '#E6A566', '#B06A3E', '#6B5A94', '#36BCD6'


def stone(p, x, y, a, b, colour, turn=0):
    with p.moved(x, y, turn):
        p.solid(curve([(-a, 0), (-a * .62, -b * .84), (a * .12, -b), (a * .82, -b * .56), (a, b * .18), (a * .42, b * .86),
                       (-a * .6, b * .8)]), colour, max(5, a * .2), shade=.3)
        p.gloss(-a * .6, -b * .66, a * .7, b * .42, .55)


def grain(p, x, y, w, opacity=.22):
    p.line(path('M', x, y, 'C', x + w * .3, y - 5, x + w * .6, y + 6, x + w, y), BARK, 2.4, opacity)

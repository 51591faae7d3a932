"""What the pictures of the second floor share: its colours and lamps."""
import sys; sys.path.append(sys.path[0] + '/../kit')
from draw import *
Picture.folder = ART / 'floor2'

HOT, ICE, LEMON, LIME, GRAPE, ORANGE = '#FF5BB4', '#4BE3FF', '#FFD84F', '#8CFF9E', '#B78CFF', '#FF9B5C'
CANDY = (HOT, ICE, LEMON, LIME, GRAPE, ORANGE)
DOLL = .34                                          # a doll on the floor, 260 px high

def ring_points(x, y, rx, ry, n, start=-90):
    return [(x + math.cos(math.radians(start + i * 360 / n)) * rx, y + math.sin(math.radians(start + i * 360 / n)) * ry) for i in range(n)]

def bulbs(p, points, r=6, on=True, colours=('#FFE08A',)):
    for i, (x, y) in enumerate(points): p.bulb(x, y, r, on, colours[i % len(colours)])

def lights(name, size, origin, points, r=6, colours=('#FFE08A',), more=None):
    """The lit bulbs of a picture: <name>-lights lies over it, corner on corner."""
    p = Picture(*size, origin=origin)
    if more: more(p)
    bulbs(p, points, r, True, colours)
    p.save(name + '-lights.svg', corner=(-origin[0], -origin[1]))

def dark(p, x, y, w, h, r=14, top='#1B0C48', bottom='#3E2486'):
    """A deep opening or a switched-off screen."""
    p.fill(rounded(x, y, w, h, r), [(0, top), (1, bottom)])

"""What the pictures of the coffee house share."""
import sys; sys.path.append(sys.path[0] + '/../kit')
from draw import *
from vessels import *
Picture.folder = ART / 'minigames/kitchen/coffee'

COPPER, BEAN = '#E58A5A', '#6B3A2A'

def bean(p, x, y, r, turn=30, colour=BEAN):
    with p.moved(x, y, turn):
        p.solid(oval(0, 0, r * .7, r), colour, r * .22)
        p.line(path('M', r * .1, -r * .86, 'C', -r * .36, -r * .3, r * .36, r * .3, -r * .1, r * .86), '#FFDDB8', r * .15, .8)

def blossom(p, x, y, r, colour='#FF9CC4', turn=0, heart_='#F0457E'):
    """A cherry blossom: five notched petals."""
    with p.moved(x, y, turn):
        for i in range(5):
            with p.moved(turn=i * 72 if i < 3 else i * 72 - 360):
                petal = path('M', 0, 0, 'C', -r * .62, -r * .34, -r * .5, -r * .98, -r * .14, -r, 'L', 0, -r * .86, 'L', r * .14, -r,
                             'C', r * .5, -r * .98, r * .62, -r * .34, 0, 0, 'Z')
                p.solid(petal, colour, r * .12, shade=.08); p.line(path('M', 0, -r * .14, 'L', 0, -r * .5), heart_, r * .05, .6)
        p.fill(oval(0, 0, r * .16), heart_)
        p.fill(' '.join(oval(math.sin(i * 1.257) * r * .28, -math.cos(i * 1.257) * r * .28, r * .055) for i in range(5)), '#FFE07A')

def orange(p, x, y, r, turn=0, flat=1):
    """A round slice of orange."""
    with p.moved(x, y, turn):
        p.solid(oval(0, 0, r, r * flat), '#FF9A2E', r * .14); p.fill(oval(0, 0, r * .86, r * .86 * flat), '#FFF3D6')
        for i in range(8):
            a, t = i * math.pi / 4 + .2, .32
            at = lambda k, b: (math.sin(b) * r * k, -math.cos(b) * r * k * flat)
            p.fill(polygon([at(.1, a), at(.76, a - t), at(.8, a), at(.76, a + t)], r * .07), [(0, '#FFC04A'), (1, '#FF9024')])
        p.gloss(-r * .6, -r * .7 * flat, r * .6, r * .4 * flat, .6)

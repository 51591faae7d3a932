"""The form that all cupcakes share. A cupcake stands at 0, 0."""
import sys; sys.path += [sys.path[0] + '/../seasons', sys.path[0] + '/../kit']
import easter, halloween, winter
from feasts import *
from sugar import ribbon, piped, beads, smile, around, CHOC, CARAMEL
Picture.folder = ART / 'minigames/seasons/cupcake'
Picture.pieces = {}

RIM, WIDE, FOOT = -254, 212, 146                    # the mould's rim: its height, and half its width above and below
FRONT, LOW = 38, 22                                 # how much rim and foot bulge to the front

def on_rim(a, out=0): return math.sin(a) * (WIDE + out), RIM + math.cos(a) * FRONT
def on_foot(a): return math.sin(a) * FOOT, -LOW + math.cos(a) * LOW
def between(a, t):
    (x, y), (u, v) = on_rim(a), on_foot(a)
    return x + (u - x) * t, y + (v - y) * t

def wall(steps=16):
    """The front of the mould."""
    turns = [-math.pi / 2 + math.pi * i / steps for i in range(steps + 1)]
    return path('M', *on_rim(turns[0]), *[v for a in turns[1:] for v in ('L', *on_rim(a))], *[v for a in reversed(turns)
        for v in ('L', *on_foot(a))], 'Z')

def shine(p, shape=None):
    """Round light over a mould that is painted flat."""
    shape = shape or wall()
    p.fill(shape, p.gradient([(0, '#FFFFFF', .1), (.25, '#FFFFFF', .34), (.5, '#FFFFFF', 0), (.72, PLUM, .04), (1, PLUM, .36)], 0, 0, 1, 0))
    p.fill(shape, [(0, PLUM, 0), (.6, PLUM, 0), (1, PLUM, .2)])

def band(t, high, bulge=0):
    """A stripe round the mould, from the share t of its height on."""
    turns = [-math.pi / 2 + math.pi * i / 16 for i in range(17)]
    return path('M', *between(turns[0], t), *[v for a in turns[1:] for v in ('L', *between(a, t))], *[v for a in reversed(turns)
        for v in ('L', *between(a, t + high))], 'Z')

def spots(rows, count, first=.12):
    """Places all round the mould: x, y, the angle and how narrow things look there."""
    for j in range(rows):
        for i in range(count):
            a = -1.45 + 2.9 * (i + (.5 if j % 2 else 0)) / (count - .5)
            if abs(a) < 1.5: x, y = between(a, first + (1 - 1.6 * first) * j / max(1, rows - 1)); yield x, y, a, math.cos(a)

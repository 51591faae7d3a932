"""Finds the drawing kit and writes to assets/art/minigames/seasons/candy. Also holds what several scripts share."""
import sys
from pathlib import Path
sys.dont_write_bytecode = True
HERE = Path(__file__).resolve().parent
sys.path.append(str(HERE.parent / 'kit'))
from vessels import *
Picture.folder = HERE.parents[2] / 'assets' / 'art' / 'minigames' / 'seasons' / 'candy'

BERRY, BISCUIT, CARAMEL, CHOC, MILK, ICING = '#EA3F62', '#DE9E5C', '#F0A040', '#6B3A28', '#A8683F', '#FFFDF8'
AQUA, LIME, GRAPE, NIGHT = '#2FC4C9', '#86CF4C', '#9A6BF0', '#4763D8'

def around(n, r, start=0): return [(math.sin(start + i * math.tau / n) * r, -math.cos(start + i * math.tau / n) * r) for i in range(n)]

def piped(p, line, colour=ICING, width=7):
    """A string of icing with its shadow."""
    with p.moved(1, 3): p.line(line, PLUM, width, .22)
    p.line(line, darker(colour, .14), width); p.line(line, colour, width * .74)

def smile(p, x=0, y=0, k=1, colour=CHOC, cheeks='#FF8FA8'):
    with p.moved(x, y, scale=k):
        for s in (-1, 1): p.fill(oval(s * 20, 0, 6, 7.6), colour); p.fill(oval(s * 20 - 2, -3, 2.3), '#FFFFFF'); p.fill(oval(s * 35, 12, 9, 6), cheeks, .7)
        p.line(path('M', -9, 12, 'C', -5, 21, 5, 21, 9, 12), colour, 4)

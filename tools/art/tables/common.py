"""Finds the drawing kit and writes to assets/art/minigames/arcade. Holds what the three tables share: colours, lamps and the dim room around them."""
import random, sys
from pathlib import Path
sys.dont_write_bytecode = True
HERE = Path(__file__).resolve().parent
sys.path.append(str(HERE.parent / 'kit'))
from draw import *
FOLDER = HERE.parents[2] / 'assets' / 'art' / 'minigames' / 'arcade'

HOT, ICE, LEMON, LIME, GRAPE, ORANGE = '#FF5BB4', '#4BE3FF', '#FFD84F', '#8CFF9E', '#B78CFF', '#FF9B5C'
NIGHT, INDIGO, PURPLE, ORCHID = '#24125C', '#3A1F8A', '#5A35AE', '#8450D8'
CANDY = (HOT, ICE, LEMON, LIME, GRAPE, ORANGE)

def to(name):
    """Pictures go to this game's folder from here on."""
    Picture.folder = FOLDER / name
    Picture.folder.mkdir(parents=True, exist_ok=True)
    Picture.pieces.clear()

def stage():
    """Pixels of the stage, 1920 x 1080, and 240 more at either side for long screens."""
    return Picture(2400, 1080, origin=(240, 0))

def oblong(x, y, w, h, r):
    """A rectangle whose corners are quarter circles."""
    k = r * (1 - K)
    return path('M', x + r, y, 'L', x + w - r, y, 'C', x + w - k, y, x + w, y + k, x + w, y + r, 'L', x + w, y + h - r, 'C', x + w, y + h - k, x + w - k, y + h, x + w - r, y + h,
                'L', x + r, y + h, 'C', x + k, y + h, x, y + h - k, x, y + h - r, 'L', x, y + r, 'C', x, y + k, x + k, y, x + r, y, 'Z')

"""Finds the drawing kit and writes to assets/art."""
import sys
from pathlib import Path
sys.dont_write_bytecode = True
HERE = Path(__file__).resolve().parent
sys.path.append(str(HERE.parent / 'kit'))
from draw import *
Picture.folder = HERE.parents[2] / 'assets' / 'art' / 'minigames' / 'fashion' / 'photo'

def sheet(x, y, w, h): return path('M', x, y, 'L', x + w, y, 'L', x + w, y + h, 'L', x, y + h, 'Z')

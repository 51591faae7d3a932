"""Finds the drawing kit and writes to assets/art/minigames/seasons/sweets."""
import sys
from pathlib import Path
sys.dont_write_bytecode = True
HERE = Path(__file__).resolve().parent
sys.path.append(str(HERE.parent / 'kit'))
from sugar import *
Picture.folder = HERE.parents[2] / 'assets' / 'art' / 'minigames' / 'seasons' / 'sweets'

SIZE, MIDDLE = (400, 400), (200, 212)               # a sweet stands 160 below its middle

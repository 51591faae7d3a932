"""Finds the drawing kit and writes to assets/art/minigames/arcade/healthybar."""
import random, sys
from pathlib import Path
sys.dont_write_bytecode = True
HERE = Path(__file__).resolve().parent
sys.path.append(str(HERE.parent / 'kit'))
from draw import *
Picture.folder = HERE.parents[2] / 'assets' / 'art' / 'minigames' / 'arcade' / 'healthybar'

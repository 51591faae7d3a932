"""Finds the drawing kit and writes to assets/art."""
import sys
from pathlib import Path
sys.dont_write_bytecode = True
HERE = Path(__file__).resolve().parent
sys.path.append(str(HERE.parent / 'kit'))
from draw import *
Picture.folder = HERE.parents[2] / 'assets' / 'art' / 'minigames' / 'garden' / 'massage'
SHELL, PAD, TERRA, SEA, OAK, NIGHT = '#9A8BE0', '#FFDCC4', '#E9795A', '#5FB7A6', '#C98259', '#43336E'

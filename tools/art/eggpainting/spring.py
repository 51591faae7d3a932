"""Finds the drawing kit and the flowers and animals of Easter, and writes to the game's folder."""
import random, sys
from pathlib import Path
sys.dont_write_bytecode = True
HERE = Path(__file__).resolve().parent
sys.path += [str(HERE.parent / 'seasons'), str(HERE.parent / 'kit')]
from easter import *
Picture.folder = HERE.parents[2] / 'assets' / 'art' / 'minigames' / 'seasons' / 'eggpainting'
Picture.pieces = {}

START, END = -250, 2170                             # the stage reaches so far to the sides, for the flattest screens

"""What the pictures of the egg painting share. Flowers and animals are those of the feast."""
import sys; sys.path += [sys.path[0] + '/../seasons', sys.path[0] + '/../kit']
from easter import *
Picture.folder = ART / 'minigames/seasons/eggpainting'
Picture.pieces = {}

START, END = -250, 2170                             # how far the stage reaches to the sides, for the widest screens

"""What the pictures of the photo studio share."""
import sys; sys.path.append(sys.path[0] + '/../kit')
from draw import *
Picture.folder = ART / 'minigames/fashion/photo'

def sheet(x, y, w, h): return path('M', x, y, 'L', x + w, y, 'L', x + w, y + h, 'L', x, y + h, 'Z')

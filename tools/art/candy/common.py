"""Sets the folder for the pictures of the big candy."""
import sys; sys.path.append(sys.path[0] + '/../kit')
from sugar import *
Picture.folder = ART / 'minigames/seasons/candy'

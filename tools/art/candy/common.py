"""Where the candy goes."""
import sys; sys.path.append(sys.path[0] + '/../kit')
from sugar import *
Picture.folder = ART / 'minigames/seasons/candy'

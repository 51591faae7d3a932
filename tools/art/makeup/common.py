"""Sets the folder for the pictures of the make-up room."""
import sys; sys.path.append(sys.path[0] + '/../kit')
from salon import *
Picture.folder = ART / 'minigames/salon/makeup'

"""Sets the folder for the pictures of the healthy bar."""
import sys; sys.path.append(sys.path[0] + '/../kit')
from draw import *
Picture.folder = ART / 'minigames/arcade/healthybar'

"""What the pictures of the sweets share."""
import sys; sys.path.append(sys.path[0] + '/../kit')
from sugar import *
Picture.folder = ART / 'minigames/seasons/sweets'

SIZE, MIDDLE = (400, 400), (200, 212)               # a sweet stands 160 below its middle

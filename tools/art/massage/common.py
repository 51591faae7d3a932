"""What the pictures of the massage share."""
import sys; sys.path.append(sys.path[0] + '/../kit')
from draw import *
Picture.folder = ART / 'minigames/garden/massage'
SHELL, PAD, TERRA = '#9A8BE0', '#FFDCC4', '#E9795A'

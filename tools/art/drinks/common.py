"""What the pictures of the winter drinks share."""
import sys; sys.path.append(sys.path[0] + '/../kit')
from vessels import *
Picture.folder = ART / 'minigames/seasons/drinks'

BERRY, BISCUIT, COCOA, CHOC, CARAMEL, ICING = '#E8455F', '#E0A062', '#8A5238', '#5C3226', '#E08A2E', '#FFFDF8'

def face(p, x, y, k=1, colour=CHOC):
    """Two eyes, cheeks and a smile."""
    with p.moved(x, y, scale=k):
        for s in (-1, 1):
            p.fill(oval(s * 20, 0, 6, 7.6), colour); p.fill(oval(s * 20 - 2, -3, 2.2), '#FFFFFF')
            p.fill(oval(s * 36, 12, 9, 6), '#FF8FA8', .65)
        p.line(path('M', -9, 16, 'C', -5, 25, 5, 25, 9, 16), colour, 4)

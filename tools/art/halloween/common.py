"""What the three games of Halloween share. Each game's pictures go to a folder of their own: with folder('pumpkins'): ..."""
import sys; sys.path.append(sys.path[0] + '/../kit')
from vessels import *

ORANGE, LEAF, SLIME = '#FF9A3C', '#6FB858', '#8FD14A'
CHOC, BERRY = '#5C3226', '#E8455F'

@contextmanager
def folder(name):
    """Saves the pictures that are drawn here, and their points, in the folder of one game."""
    Picture.folder = ART / 'minigames/seasons' / name
    Picture.pieces = {}
    yield
    write_pieces()

def eyes(p, x, y, k=1, apart=20, colour=CHOC):
    with p.moved(x, y, scale=k):
        for s in (-1, 1): p.fill(oval(s * apart, 0, 6, 7.6), colour); p.fill(oval(s * apart - 2, -3, 2.2), '#FFFFFF')

def face(p, x, y, k=1, colour=CHOC, cheeks='#FF8FA8'):
    """Two eyes, cheeks and a smile."""
    eyes(p, x, y, k, colour=colour)
    with p.moved(x, y, scale=k):
        for s in (-1, 1): p.fill(oval(s * 36, 12, 9, 6), cheeks, .65)
        p.line(path('M', -9, 14, 'C', -5, 23, 5, 23, 9, 14), colour, 4)

def bat_wing(p, k=1, colour='#7A5FD0'):
    """A bat's wing that opens to the right, from its joint at 0, 0."""
    with p.moved(scale=k):
        p.solid(path('M', -4, -8, 'C', 26, -62, 84, -66, 122, -30, 'C', 104, -26, 96, -8, 96, 10, 'C', 78, -6, 62, 0, 56, 20, 'C', 42, 4,
                     22, 8, 6, 18, 'Z'), colour, 6)
        p.line(path('M', 8, -4, 'C', 40, -34, 70, -42, 104, -30, 'M', 10, 0, 'C', 40, -16, 70, -14, 92, 4, 'M', 10, 4, 'C', 28, -2, 42, 2,
                    54, 14), darker(colour, .4), 3, .5)

def bat_body(p, k=1, colour='#7A5FD0'):
    with p.moved(scale=k):
        for s in (-1, 1):
            p.solid(polygon([(s * 6, -28), (s * 30, -24), (s * 30, -66)], 7), colour, 4)
            p.fill(polygon([(s * 14, -32), (s * 25, -30), (s * 26, -52)], 4), '#FFB3C8')
        p.solid(curve([(0, -44), (34, -26), (38, 6), (22, 36), (0, 42), (-22, 36), (-38, 6), (-34, -26)]), colour, 8)
        p.fill(oval(0, 18, 20, 18), lighter(colour, .5), .7)
        for s in (-1, 1):
            p.fill(oval(s * 14, -12, 10, 12), '#FFFFFF'); p.fill(oval(s * 12, -10, 5.4, 7), '#2E1E5E')
            p.fill(oval(s * 12 - 2, -13, 2), '#FFFFFF'); p.fill(oval(s * 26, 3, 7, 5), '#FF8FB0', .8)
        p.line(path('M', -9, 6, 'C', -5, 14, 5, 14, 9, 6), '#2E1E5E', 3); p.fill(polygon([(4, 10), (9, 8), (8, 16)], 1), '#FFFFFF')

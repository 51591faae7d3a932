"""What the pictures of the fourth floor share."""
import sys; sys.path.append(sys.path[0] + '/../kit')
from nature import *
Picture.folder = ART / 'floor4'

LEAF, SEA, PEACH, TERRA, IRIS = '#8FC4A2', '#5FB7A6', '#F29A82', '#E9795A', '#9A8BE0'
OAK, HONEY, BARK, STONE, MOSS = '#E39A66', '#F8CFA2', '#A9683F', '#A79BC4', '#6FBF73'

# room: wall above, wall below, main colour, second colour
LOOK = {
    'massage': ('#FFF1DC', '#7CC9C4', TERRA, SEA),
    'perfume': ('#EFE6FF', '#A99BE6', IRIS, '#F47FA8'),
    'bonsai': ('#E2F3D6', '#7FBF93', '#4FA878', TERRA),
    'rock-garden': ('#FBF0D4', '#E3B57C', OAK, SEA),
    'cosmetics': ('#FFE4E4', '#F29AA8', '#EE6F8E', GOLD),
}

def rail(p, x, y, w, h, colour=OAK):
    """A wooden moulding along the wall; it repeats without a seam."""
    p.fill(sheet(x, y, w, h), [(0, lighter(colour, .7)), (.2, lighter(colour, .4)), (.55, colour), (1, darker(colour, .3))])

def shelf(p, x, y, w, colour=OAK, h=15):
    p.contact(x + 8, y + h - 3, w - 16, 12, .3)
    p.solid(rounded(x, y, w, h, h * .48), colour, 5)

def flower(p, x, y, r, colour=PEACH, middle=SUN, petals=5, turn=0):
    for i in range(petals):
        a = i * 2 * math.pi / petals + turn
        p.solid(oval(x + math.sin(a) * r * .56, y - math.cos(a) * r * .56, r * .46), colour, r * .2, edge=.5)
    p.solid(oval(x, y, r * .3), middle, r * .12)

def blob(x, y, rx, ry, seed=0, n=8, rough=.08):
    """A stone or a cloud of leaves: round, yet not a mechanical oval."""
    ring = []
    for i in range(n):
        a = i * 2 * math.pi / n
        k = 1 + rough * math.sin(seed * 2.3 + i * 2.399 * (1 + seed % 3))
        ring.append((x + math.sin(a) * rx * k, y - math.cos(a) * ry * k))
    return curve(ring)

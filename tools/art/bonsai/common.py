"""What the pictures of the bonsai share."""
import sys; sys.path.append(sys.path[0] + '/../kit')
from draw import *
Picture.folder = ART / 'minigames/garden/bonsai'
SOIL, CLAY = '#8A5A48', '#E08A63'

def limb(points, thick, thin):
    """A branch that gets thinner towards its end."""
    way = along(points, 3); last = len(way) - 1; left, right = [], []
    for i, (x, y) in enumerate(way):
        (ax, ay), (bx, by) = way[max(0, i - 1)], way[min(last, i + 1)]
        length = math.dist((ax, ay), (bx, by)) or 1
        w = (thick + (thin - thick) * (i / last) ** .8) / 2
        nx, ny = (by - ay) / length * w, (ax - bx) / length * w
        left.append((x + nx, y + ny)); right.append((x - nx, y - ny))
    return curve(left + right[::-1])

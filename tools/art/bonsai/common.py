"""What the pictures of the bonsai share."""
import sys; sys.path.append(sys.path[0] + '/../kit')
from draw import *
Picture.folder = ART / 'minigames/garden/bonsai'
BARK, SOIL, CLAY = '#A9714F', '#8A5A48', '#E08A63'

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

def stamp(p, drawing):
    """Draws something once, to be repeated by the function that comes back: put(x, y, turn, size)."""
    inner = Picture(0, 0); inner.defs, inner.known = p.defs, p.known
    drawing(inner)
    name = p.define('<g id="@">%s</g>' % ''.join(inner.body))
    def put(x, y, turn=0, size=1):
        p.body.append('<use xlink:href="#%s" transform="translate(%s %s) rotate(%s) scale(%s)"/>' % (name, num(x), num(y), num(round(turn)), num(round(size, 2))))
    return put

"""Snow on the tree, the bushes and the leaves of the main menu, whose own pictures are drawn by hand.   python3 snow.py"""
import sys; sys.path.append(sys.path[0] + '/../kit')
from xml.etree import ElementTree
from draw import *
Picture.folder = ART / 'ui/menu'

SNOW = [(0, '#FFFFFF'), (.62, '#F6FAFF'), (1, '#C3D8F5')]
LEAVES = ('#45B564', '#237F62')                     # from top to bottom: what is painted so is a crown


def crowns(name):
    """The outline, place and scale of each crown in a picture."""
    root = ElementTree.parse(Picture.folder / f'{name}.svg').getroot()
    paints = {f"url(#{g.get('id')})" for g in root.iter() if tuple(stop.get('stop-color') for stop in g) == LEAVES}

    def below(node, x, y, scale):
        if move := re.fullmatch(r'translate\((\S+) (\S+)\)(?: scale\((\S+)\))?', node.get('transform', '')):
            x, y, scale = x + float(move[1]) * scale, y + float(move[2]) * scale, scale * float(move[3] or 1)
        if node.get('fill') in paints: yield node.get('d'), x, y, scale
        for child in node: yield from below(child, x, y, scale)
    return below(root, 0, 0, 1)


def cap(p, crown, dice):
    """Snow that hangs down in round tongues, lowest at both sides."""
    points = [(float(x), float(y)) for x, y in re.findall(r'(-?[\d.]+) (-?[\d.]+)(?=[A-Z])', crown)]
    left, top = (min(point[i] for point in points) for i in (0, 1))
    right, bottom = (max(point[i] for point in points) for i in (0, 1))
    x, w, h = (left + right) / 2, (right - left) * .56, bottom - top
    tongues = 5 if w > 60 else 3
    deep = w / tongues * .3
    edge = []
    for i in range(tongues * 2 + 1):
        t = 1 - i / tongues
        edge.append((x + t * w, top + h * (.22 + .26 * t * t) + deep * (dice.uniform(.7, 1) if i % 2 else -dice.uniform(.5, .8))))
    shape = lambda down: curve([(x - w, top - h * .3), (x + w, top - h * .3), *((a, b + down) for a, b in edge)])
    with p.inside(crown):
        p.fill(shape(h * .035), '#3A4A8C', .2)
        p.fill(shape(0), SNOW)


def snow(file, box, *names):
    left, top, right, bottom = box
    p, dice = Picture(right - left, bottom - top, origin=(-left, -top)), random.Random(4)
    for name in names:
        for crown, x, y, scale in crowns(name):
            with p.moved(x, y, scale=scale): cap(p, crown, dice)
    p.save(file)


snow('street/snow.svg', (-120, 540, 2040, 1080), 'street/back')
snow('house/snow.svg', (940, 90, 1820, 850), 'house/front-1-1', 'house/front-1-2', 'house/front-2-0', 'house/front-2-1', 'house/front-3-0')

"""What the tables of the arcade share: colours, lamps and the dim room around them."""
import sys; sys.path.append(sys.path[0] + '/../kit')
from draw import *
FOLDER = ART / 'minigames/arcade'

HOT, ICE, LEMON, LIME, GRAPE, ORANGE = '#FF5BB4', '#4BE3FF', '#FFD84F', '#8CFF9E', '#B78CFF', '#FF9B5C'
NIGHT = '#24125C'
CANDY = (HOT, ICE, LEMON, LIME, GRAPE, ORANGE)

def to(name):
    """Sets the folder for the pictures of one game."""
    Picture.folder = FOLDER / name
    Picture.pieces.clear()

def part(x, y, width, height):
    """A picture of only a part of the stage, in the same pixels: empty areas cost time on every frame."""
    return Picture(width, height, origin=(-x, -y))

def stage():
    """Pixels of the stage, 1920 x 1080, and 240 more at either side for long screens."""
    return Picture(2400, 1080, origin=(240, 0))

def oblong(x, y, w, h, r):
    """A rectangle whose corners are quarter circles."""
    k = r * (1 - K)
    return path('M', x + r, y, 'L', x + w - r, y, 'C', x + w - k, y, x + w, y + k, x + w, y + r, 'L', x + w, y + h - r, 'C', x + w,
                y + h - k, x + w - k, y + h, x + w - r, y + h, 'L', x + r, y + h, 'C', x + k, y + h, x, y + h - k, x, y + h - r,
                'L', x, y + r, 'C', x, y + k, x + k, y, x + r, y, 'Z')

def hall(p, horizon, light, night, machines, signs, lamp):
    """The game room in the light of one colour, with a spotlight on the doll and one at the other side. The game puts the machines
    there."""
    dice = random.Random(8); dusk = mix(night, light, .3)
    p.fill(rounded(-240, 0, 2400, horizon + 16, .1), [(0, night), (.45, mix(night, dusk, .6)), (1, mix(dusk, light, .22))])
    for i in range(16): p.fill(rounded(-236 + i * 152, 50, 144, horizon - 74, 22), [(0, '#FFFFFF', .015), (1, '#FFFFFF', .085)])  # panels
    for x in (120, 1800): p.glow(x, horizon * .6, 620, horizon * .8, light, .42)
    p.neon(path('M', -240, horizon - 64, 'L', 2160, horizon - 64), light, 6, glow=.8)
    for x, y, shape, c in signs:
        with p.moved(x, y): p.neon(shape, c, 7, glow=.9)
    for c in (light, mix(light, '#FFFFFF', .4), GRAPE):  # lamps far away, out of focus
        for r, o in ((13, .34), (22, .22), (32, .14)):
            p.fill(' '.join(oval(dice.uniform(-230, 2150), dice.uniform(40, horizon - 90), r) for _ in range(7)), c, o)
    for x in (lamp, 1920 - lamp):
        for wide, o in ((190, .34), (110, .3)):
            p.fill(polygon([(x - wide * .2, 0), (x + wide * .2, 0), (x + wide, horizon), (x - wide, horizon)], 3),
                   [(0, mix(light, '#FFFFFF', .4), o), (.5, light, o * .6), (1, light, 0)])
    p.fill(rounded(-240, horizon - 90, 2400, 106, .1), [(0, light, 0), (1, light, .2)])                                # haze over the floor
    tiles(p, horizon, dice, [(0, mix(dusk, light, .12)), (.35, dusk), (1, night)], (light, GRAPE, light), machines)

def tiles(p, horizon, dice, paint, lit, machines):
    """Polished tiles, some of them lit at the left, in the middle and at the right; wall and machines are mirrored in them."""
    p.fill(rounded(-240, horizon, 2400, 1080 - horizon, .1), paint)
    rows = [horizon]
    while rows[-1] < 1080: rows.append(rows[-1] + 30 * 1.27 ** (len(rows) - 1))
    far = horizon - 824  # where all joints meet
    at = lambda i, y: 960 + (i - .5) * 150 * (y - far) / (horizon - far)
    kinds = {}
    for j, (a, b) in enumerate(zip(rows, rows[1:])):
        for i in range(-9, 11):
            if at(i + 1, b) < -250 or at(i, b) > 2170: continue
            kind = 'lit' if dice.random() < .2 else (i + j) % 2
            if kind == 'lit': kind = lit[0 if i < 0 else 2 if i > 1 else 1]
            g = 2 + j * .5
            kinds.setdefault(kind, []).append(polygon([(at(i, a) + g, a + g / 2), (at(i + 1, a) - g, a + g / 2),
                                                       (at(i + 1, b) - g, b - g / 2), (at(i, b) + g, b - g / 2)], 5 + j))
    for kind, shapes in kinds.items(): p.fill(' '.join(shapes), '#FFFFFF' if kind in (0, 1) else kind, {0: .035, 1: .1}.get(kind, .34))
    for x, c in machines:                                                                                             # mirrored lights
        for wide, o in ((150, .12), (110, .12), (70, .12)):
            p.fill(taper(x, horizon, wide, wide * 1.4, 460, 40), [(0, mix(c, '#FFFFFF', .2), o), (.4, c, o * .6), (1, c, 0)])
    p.fill(rounded(-240, horizon - 6, 2400, 8, .1), '#FFFFFF', .22)

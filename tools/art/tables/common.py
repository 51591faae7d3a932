"""Finds the drawing kit and writes to assets/art/minigames/arcade. Holds what the three tables share: colours, lamps and the dim room around them."""
import random, sys
from pathlib import Path
sys.dont_write_bytecode = True
HERE = Path(__file__).resolve().parent
sys.path.append(str(HERE.parent / 'kit'))
from draw import *
FOLDER = HERE.parents[2] / 'assets' / 'art' / 'minigames' / 'arcade'

HOT, ICE, LEMON, LIME, GRAPE, ORANGE = '#FF5BB4', '#4BE3FF', '#FFD84F', '#8CFF9E', '#B78CFF', '#FF9B5C'
NIGHT, INDIGO, PURPLE, ORCHID = '#24125C', '#3A1F8A', '#5A35AE', '#8450D8'
CANDY = (HOT, ICE, LEMON, LIME, GRAPE, ORANGE)

def to(name):
    """Pictures go to this game's folder from here on."""
    Picture.folder = FOLDER / name
    Picture.pieces.clear()

def part(x, y, width, height):
    """Only so much of the stage, in the same pixels: what is empty costs time on every frame."""
    return Picture(width, height, origin=(-x, -y))

def stage():
    """Pixels of the stage, 1920 x 1080, and 240 more at either side for long screens."""
    return Picture(2400, 1080, origin=(240, 0))

def oblong(x, y, w, h, r):
    """A rectangle whose corners are quarter circles."""
    k = r * (1 - K)
    return path('M', x + r, y, 'L', x + w - r, y, 'C', x + w - k, y, x + w, y + k, x + w, y + r, 'L', x + w, y + h - r, 'C', x + w, y + h - k, x + w - k, y + h, x + w - r, y + h,
                'L', x + r, y + h, 'C', x + k, y + h, x, y + h - k, x, y + h - r, 'L', x, y + r, 'C', x, y + k, x + k, y, x + r, y, 'Z')

def machine(p, x, y, colour, turn=0):
    """A game machine at the far wall, pale and soft."""
    c = mix(colour, ORCHID, .55)
    with p.moved(x, y):
        p.fill(oval(0, 0, 110, 16), NIGHT, .35)
        p.fill(rounded(-84, -330, 168, 330, 26), [(0, lighter(c, .12)), (1, darker(c, .3))])
        p.fill(rounded(-66, -258, 132, 104, 14), INDIGO, .85); p.fill(rounded(-60, -252, 120, 92, 10), [(0, mix(colour, INDIGO, .5)), (1, mix(colour, PURPLE, .75))])
        p.fill(rounded(-72, -316, 144, 40, 14), mix(colour, '#FFFFFF', .3), .75)
        p.fill(rounded(-92, -150, 184, 30, 12), lighter(c, .24)); p.fill(oval(-44, -140, 11, 7), '#FFFFFF', .5)
        for i in range(3): p.fill(oval(2 + i * 26, -138, 8, 5), mix(CANDY[i], '#FFFFFF', .2), .8)

def game_room(p, machines, signs):
    """The far wall with neon and machines, and the carpet."""
    p.fill(rounded(-240, 0, 2400, 640, .1), [(0, '#3E2690'), (.6, '#6A44BE'), (1, '#7D50C9')])
    dice = random.Random(3); tiles = {}
    for i in range(40):
        for j in range(7): tiles.setdefault(dice.choice((0, 0, 0, 1, 2, 3)), []).append(rounded(-236 + i * 60, 34 + j * 60, 54, 54, 9))
    for k, (c, o) in enumerate((('#FFFFFF', .035), (HOT, .1), (ICE, .1), ('#FFFFFF', .08))): p.fill(' '.join(tiles[k]), c, o)
    p.neon(path('M', -240, 18, 'L', 2160, 18), ICE, 6, glow=.7); p.neon(path('M', -240, 458, 'L', 2160, 458), HOT, 5, glow=.6)
    p.fill(rounded(-240, 466, 2400, 80, .1), [(0, '#4A2A9C'), (1, '#35207C')])
    for x, c in machines: machine(p, x, 548, c)
    for x, y, shape, c in signs:
        with p.moved(x, y): p.neon(shape, c, 7, glow=.9)
    p.fill(rounded(-240, 546, 2400, 534, .1), [(0, '#4B2FA0'), (.4, '#3C2588'), (1, '#2E1B70')])                       # carpet with confetti
    for k in range(6):
        bits = [oval(dice.uniform(-230, 2150), dice.uniform(566, 1070), 9, 7) if i % 2 else star(dice.uniform(-230, 2150), dice.uniform(566, 1070), 15, .5) for i in range(16)]
        p.fill(' '.join(bits), CANDY[k], .28)

"""The same kitchen at Easter: a garden in blossom behind the window, and garlands of flowers with eggs."""
from common import *
del sys.modules['common']                           # the flowers of the feast come with a common.py of their own
sys.path.insert(0, str(HERE.parent / 'seasons'))
import importlib.util
spec = importlib.util.spec_from_file_location('flowers', HERE.parent / 'seasons' / 'easter.py'); flowers = importlib.util.module_from_spec(spec); spec.loader.exec_module(flowers)

WALL, TRIM, ROSE_, GREEN_ = '#FFD98F', '#FFFFFF', '#FF8FB4', '#57B548'

def tree(p, x, y, k, seed):
    """In blossom, pale as it is far away."""
    dice = random.Random(seed)
    with p.moved(x, y, scale=k):
        p.fill(path('M', -14, 4, 'C', -4, -50, -10, -90, -34, -130, 'L', 36, -136, 'C', 14, -90, 10, -50, 20, 4, 'Z'), [(0, '#C9A0A0'), (1, '#B58A90')])
        for c, n, r in (('#F7B3CF', 10, 44), ('#FBC7DC', 12, 38), ('#FEDDE9', 11, 28)): p.fill(' '.join(oval(math.cos(a) * 92 * d, -170 + math.sin(a) * 58 * d - (44 - r), q := r * dice.uniform(.8, 1.1), q * .88) for a, d in ((dice.uniform(0, 6.28), dice.uniform(.2, 1)) for _ in range(n))), [(0, mix(c, '#FFFFFF', .3)), (1, c)])
        p.fill(' '.join(oval(dice.uniform(-110, 110), dice.uniform(-240, -120), 5) for _ in range(22)), '#FFFFFF', .9)

def view():
    p = Picture(WIDE + 40, HIGH + 40, origin=(20 - LEFT, 20 - TOP)); x, y, w, h = LEFT - 20, TOP - 20, WIDE + 40, HIGH + 40
    p.fill(rounded(x, y, w, h, .1), [(0, '#9BD9FB'), (.5, '#D3F0FB'), (.8, '#FFF4E0'), (1, '#FFF4E0')]); p.glow(1200, 190, 220, colour='#FFF6CE', opacity=.95); p.fill(oval(1200, 190, 46), [(0, '#FFFDF0'), (1, '#FFE99A')])
    for a, b, k in ((640, 170, .8), (930, 130, .6), (1100, 300, .5)):
        with p.moved(a, b, scale=k): p.fill(curve([(-120, 20), (-96, -18), (-52, -30), (-14, -66), (44, -56), (70, -24), (112, -16), (126, 18), (60, 30), (-60, 30)], swing=.9), [(0, '#FFFFFF'), (1, '#E9F3FF')])
    hill = lambda points, a, b: p.fill(curve([(x - 60, y + h + 60)] + points + [(x + w + 60, y + h + 60)], swing=.9), [(0, a), (1, b)])
    hill([(x - 40, 430), (640, 390), (800, 424), (980, 380), (1180, 420), (1330, 384), (x + w + 40, 426)], '#C6EBD6', '#B4E2C2')
    hill([(x - 40, 486), (600, 456), (780, 478), (960, 444), (1150, 476), (1300, 452), (x + w + 40, 470)], '#B9E8A8', '#9FDA96')
    tree(p, 610, 500, 1, 4); tree(p, 1320, 506, 1.1, 9); tree(p, 1060, 470, .5, 2)
    for a in range(x, x + w, 46): p.fill(polygon([(a, 492), (a + 13, 478), (a + 26, 492), (a + 26, 570), (a, 570)], [4, 6, 4, 1, 1]), p.gradient([(0, '#FFFFFF'), (1, '#D9E6F5')], 0, 0, 1, 0))
    for b in (504, 540): p.fill(rounded(x, b, w, 9, 3), [(0, '#FFFFFF'), (1, '#CFDDF0')])
    p.fill(rounded(x, 566, w, 70, .1), [(0, '#9BDB8A'), (1, '#83CB7C')])
    for i in range(20): flowers.tulip(p, x + 26 + i * 48, 618, 84 + 16 * math.sin(i * 1.9), mix(('#FF7FA6', '#FFC93C', '#B79CF2', '#FF8F6B', '#FFFFFF')[i * 3 % 5], '#EAF6FF', .2), math.sin(i * 2.7) * 5)
    p.save('easter-view.svg', corner=(0, 0))

def pane(p, x, y, w, h, number):
    with p.inside(rounded(x, y, w, h, 12)): p.fill(polygon([(x + w * .12, y + h), (x + w * .5, y), (x + w * .68, y), (x + w * .3, y + h)], 1), '#FFFFFF', .14)

def pot(p, x, y, k, colour, bloom):
    with p.moved(x, y, scale=k): flowers.tulip(p, -12, -44, 92, mix(bloom, '#FFF3E4', .3), -8); flowers.tulip(p, 14, -44, 78, mix(bloom, '#FFF3E4', .3), 9); p.solid(taper(0, -52, 74, 54, 52, 8), pale(colour, .3), 5); p.solid(rounded(-42, -60, 84, 17, 7), pale(lighter(colour, .2), .3), 4)

def blossoms(p, points, seed):
    """A garland of leaves and flowers."""
    dice = random.Random(seed); p.line(path('M', *points[0], *[v for q in points[1:] for v in ('L', *q)]), '#7A9E5A', 7)
    for colour, n in (('#57B548', 2), ('#7CCB62', 2)):
        shapes = []
        for x, y in points:
            for _ in range(n): a, r = dice.uniform(0, 6.28), dice.uniform(22, 30); c, s = math.cos(a) * r, math.sin(a) * r; shapes.append(path('M', round(x), round(y), 'C', round(x + c * .5 - s * .4), round(y + s * .5 + c * .4), round(x + c - s * .2), round(y + s + c * .2), round(x + c * 1.2), round(y + s * 1.2), 'C', round(x + c + s * .2), round(y + s - c * .2), round(x + c * .5 + s * .4), round(y + s * .5 - c * .4), round(x), round(y), 'Z'))
        p.fill(' '.join(shapes), colour)
    for i, (x, y) in enumerate(points[1:-1:2]): flowers.flower(p, x, y + dice.uniform(-6, 6), (21, 16)[i % 2], ('#FFFFFF', '#FFB3D1', '#FFE48A')[(i + seed) % 3], '#FFB52E', i * 20)

def wall():
    AIR[0] = '#FFF3DC'; p = room(WALL, TRIM, '#C9854A', '#E3B98F', ('#FFFDF8', '#FBE4CF'), pane)
    for side in (-1, 1): curtain(p, side, '#FF9DBE', lambda x, y: heart(x, y, 8))
    sill(p, TRIM)
    for shelf_ in SHELVES: shelf(p, *shelf_, pale('#D9A070', .2))
    for i, c in enumerate((ROSE_, TEAL, VIOLET)): mug(p, 116 + i * 94, 262, c)
    pot(p, 116, 470, 1, CORAL, '#FFC93C'); jar(p, 236, 470, 78, 104, ROSE_, GOLD, balls(8)); jar(p, 324, 470, 62, 76, SUN, TEAL, balls(7))
    jar(p, 1598, 262, 74, 98, VIOLET, GOLD, balls(8)); jar(p, 1682, 262, 66, 80, MINT, ROSE_, balls(7)); pot(p, 1800, 262, .9, TEAL, '#FF7FA6')
    mug(p, 1600, 470, SKY); pot(p, 1700, 470, .9, VIOLET, '#FF8F6B'); jar(p, 1804, 470, 84, 104, CORAL, TEAL, balls(9))
    jar(p, -180, 366, 76, 96, TEAL, ROSE_, balls(8)); mug(p, -78, 366, CORAL); pot(p, 1990, 366, 1, ROSE_, '#B79CF2'); mug(p, 2086, 366, SUN)
    for i, (a, b, sag) in enumerate(SWAGS):
        points = hang(a, b, sag); blossoms(p, points, i)
        for k, (x, y) in enumerate(points[3:-2:6]): p.line(path('M', x, y, 'L', x, y + 24), GOLD, 3); flowers.egg(p, x, y + 48, 20, k + i * 2)
    for x, y in ((90, 28), (LEFT - 30, 36), (960, 42), (LEFT + WIDE + 30, 36), (1830, 28)): bow(p, x, y, .86, '#8FB8FF')
    with p.moved(0, TABLE): table_top(p)
    p.save('easter-room.svg', corner=(0, 0))

def table_top(p):
    boards(p, 5, '#FFF3E2', '#F6DDC4', '#D3A98C', '#C08E70', '#FFFFFF')
    p.fill(rounded(START, 0, END - START, 40, .1), [(0, PLUM, .24), (1, PLUM, 0)]); p.glow(960, 190, 900, 180, '#FFFFFF', .7)

def front():
    p = Picture(END - START, 90, origin=(-START, 0)); p.fill(rounded(START, 0, END - START, 90, .1), [(0, '#FFF0DC'), (.2, '#F0CDAA'), (1, '#CF9C78')])
    lace = ' '.join(path('M', x, 16, 'C', x + 4, 66, x + 76, 66, x + 80, 16, 'Z') for x in range(START, END, 80)); p.fill(lace, '#7B2A4A', .14)
    with p.moved(0, -6):
        p.fill(lace, [(0, '#FFFFFF'), (1, '#FFF0F5')])
        for i, x in enumerate(range(START, END, 80)): p.fill(flowers.egg_shape(x + 40, 32, 13), (ROSE_, '#7CC8FF', '#FFD257', '#8ADBA4')[i % 4])
    p.fill(rounded(START, 0, END - START, 13, .1), '#8ADBA4'); p.fill(rounded(START, 2, END - START, 4, .1), '#FFFFFF', .5); p.save('easter-front.svg', corner=(0, 0))
    p = Picture(620, 150, origin=(310, 75)); p.fill(oval(8, 14, 300, 56), PLUM, .2); at = lambda r, a: (math.sin(a) * r, math.cos(a) * r * .195)
    p.fill(' '.join(oval(*at(286, i * .1963), 24, 12) for i in range(32)), '#FFFFFF'); p.solid(oval(0, 0, 284, 54), '#A9E0B4', 8); p.line(oval(0, -2, 254, 45), '#FFFFFF', 7, .9)
    for i in range(10): x, y = at(206, i * .628); p.fill(oval(x, y - 2, 17, 8), '#FFFFFF'); p.fill(oval(x, y - 2, 6, 3.4), '#FFC42E')
    p.save('easter-mat.svg', centre=(0, 0))

def all_easter(): view(); wall(); front()
if __name__ == '__main__': all_easter()

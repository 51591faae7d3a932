"""The judges' desk and their armchairs."""
from common import *

PLACES = ((-470, PINK, 'heart'), (0, TEAL, 'star'), (470, SUN, 'crown'))      # where each judge sits, and what tells them apart


def crown(x, y, r):
    return path('M', x - r, y + r * .62, 'L', x - r * 1.06, y - r * .5, 'L', x - r * .46, y + r * .02, 'L', x, y - r * .84,
                'L', x + r * .46, y + r * .02, 'L', x + r * 1.06, y - r * .5, 'L', x + r, y + r * .62, 'Z')


def sign_of(kind, x, y, r): return {'heart': heart, 'star': star, 'crown': crown}[kind](x, y, r)


def chair(i, colour):
    """A chair behind the judge; 0, 0 is the floor below. Gold would look like blond hair."""
    p = Picture(420, 620, origin=(210, 590))
    back = path('M', -150, 0, 'L', -158, -330, 'C', -164, -480, -120, -548, 0, -548, 'C', 120, -548, 164, -480, 158, -330, 'L', 150, 0, 'Z')
    p.solid(back, LILAC, 12)
    inner = path('M', -126, 0, 'L', -133, -326, 'C', -138, -462, -100, -522, 0, -522, 'C', 100, -522, 138, -462, 133, -326, 'L', 126, 0,
                 'Z')
    p.solid(inner, darker(colour, .1), 14)
    with p.inside(inner):
        for y in range(-500, 0, 74):
            for k in range(-2, 3):
                x = k * 74 + (37 if (y // 74) % 2 else 0)
                p.line(path('M', x, y, 'L', x + 37, y + 74), darker(colour, .5), 4, .3)
                p.line(path('M', x, y, 'L', x - 37, y + 74), darker(colour, .5), 4, .3)
                p.fill(oval(x, y, 7), lighter(colour, .5))
    p.save(f'chair-{i}.svg', foot=(0, 0))


def desk():
    """The judges' desk; 0, 0 is the middle of its upper edge."""
    p = Picture(1640, 420, origin=(820, 60))
    p.floor_shadow(0, 330, 800, 34, .6)
    p.solid(path('M', -770, 20, 'L', 770, 20, 'L', 740, 326, 'L', -740, 326, 'Z'), darker(VIOLET, .12), 14)
    for x, colour, kind in PLACES:
        front = rounded(x - 214, 58, 428, 236, 34)
        p.fill(rounded(x - 220, 54, 440, 250, 38), darker(VIOLET, .55), .5)
        p.solid(front, colour, 13)
        with p.inside(front):
            for i in range(9):
                a = (i - 4) * .34
                p.fill(path('M', x, 320, 'L', x + math.sin(a - .08) * 420, 320 - math.cos(a - .08) * 420, 'L', x + math.sin(a + .08) * 420,
                            320 - math.cos(a + .08) * 420, 'Z'), '#FFFFFF', .13)
        p.solid(oval(x, 172, 82), '#FFFBF4', 9, shade=.08)
        p.solid(sign_of(kind, x, 172, 50), darker(colour, .06) if kind != 'crown' else GOLD, 8)
        for i in range(9):
            for y in (76, 276): p.bulb(x - 180 + i * 45, y, 7.5, True, '#FFE27A')
    p.table_top(-806, -26, 1612, '#FFE9F3', 60)
    p.save('desk.svg', middle=(0, 0), places=[(x, 0) for x, _, _ in PLACES])


def glass(p, x, y, c, straw):
    with p.moved(x, y):
        p.floor_shadow(0, 2, 34, 8, .35)
        p.rod(path('M', 6, -20, 'L', 22, -112), 7, straw)
        cup = path('M', -26, -80, 'L', 26, -80, 'L', 20, 0, 'L', -20, 0, 'Z')
        p.fill(path('M', -24, -58, 'L', 24, -58, 'L', 19, -3, 'L', -19, -3, 'Z'), [(0, lighter(c, .3)), (1, c)])
        p.glass(cup, '#E8F6FF', .5)


def things():
    p = Picture(90, 150, origin=(40, 130)); glass(p, 0, 0, CORAL, TEAL); p.save('juice-0.svg', foot=(0, 0))
    p = Picture(90, 150, origin=(40, 130)); glass(p, 0, 0, GREEN, PINK); p.save('juice-1.svg', foot=(0, 0))
    p = Picture(150, 200, origin=(75, 180))                                    # a vase between two judges
    p.floor_shadow(0, 2, 46, 10, .35)
    for x, y, c in ((-32, -104, PINK), (30, -112, SUN), (0, -140, '#FFFFFF')):
        p.line(path('M', 0, -40, 'Q', x * .4, -70, x, y), GREEN, 6)
        for i in range(6): a = i * 1.047; p.fill(oval(x + math.cos(a) * 16, y + math.sin(a) * 16, 13), [(0, lighter(c, .5)), (1, c)])
        p.fill(oval(x, y, 10), GOLD if c != SUN else CORAL)
    p.solid(path('M', -24, -62, 'L', 24, -62, 'C', 22, -40, 40, -30, 34, -6, 'C', 32, 4, -32, 4, -34, -6, 'C', -40, -30, -22, -40, -24, -62,
                 'Z'), SKY, 7)
    p.save('vase.svg', foot=(0, 0))


def board():
    """A board above the judges, on which the show's theme appears. 0, 0 is its middle."""
    p = Picture(620, 560, origin=(310, 290))
    for x in (-150, 150): p.rod(path('M', x, -260, 'L', x, -150), 9, STEEL)
    p.solid(oval(0, 0, 252), VIOLET, 16); p.fill(oval(0, 0, 222), darker(VIOLET, .5))
    p.fill(oval(0, 0, 212), p.gradient([(0, '#5A3BB0'), (1, '#2A1768')], .5, .5, .5, round=True))
    with p.inside(oval(0, 0, 212)):
        for i in range(12):
            a = i / 12 * math.tau
            p.fill(path('M', 0, 0, 'L', math.cos(a) * 300, math.sin(a) * 300, 'L', math.cos(a + .26) * 300, math.sin(a + .26) * 300, 'Z'),
                   '#FFFFFF', .07)
    lamps = [(math.sin(i / 22 * math.tau) * 237, -math.cos(i / 22 * math.tau) * 237) for i in range(22)]
    for x, y in lamps: p.solid(oval(x, y, 13), darker(VIOLET, .36), 3); p.bulb(x, y, 9, False)
    p.save('board.svg', centre=(0, 0), lamps=lamps)


def all_jury():
    for i, colour in enumerate((PINK, TEAL, VIOLET)): chair(i, colour)
    desk(); things(); board()

"""The stones for accessories: jewels that differ in shape, each in its golden mount."""
from common import *


def glint(p, x, y, r=13): p.fill(star(x, y, r, .24, 4, .02), '#FFFFFF')


def jewel(name, draw):
    p = Picture(140, 140, origin=(70, 70))
    draw(p)
    p.save(name + '.svg', centre=(0, 0))


def set_stone(shape, colour, glow=(-16, -18)):
    """A stone in a rim of gold that casts a small shadow."""
    def draw(p):
        with p.moved(4, 7): p.fill(polygon([(x * 1.16, y * 1.16) for x, y in shape], 8), PLUM, .35)
        p.solid(polygon([(x * 1.16, y * 1.16) for x, y in shape], 9), GOLD, 4)
        p.gem(shape, colour); glint(p, *glow)
    return draw


HEART = [(0, 44), (-30, 16), (-46, -10), (-38, -34), (-18, -38), (0, -22), (18, -38), (38, -34), (46, -10), (30, 16)]
DROP = [(0, -50), (22, -14), (34, 14), (24, 40), (0, 48), (-24, 40), (-34, 14), (-22, -14)]


def flower(p):
    with p.moved(4, 6): p.fill(petals(0, 0, 52, 6, .4), PLUM, .3)
    for k in range(6):
        a = k * math.pi / 3
        p.solid(oval(math.sin(a) * 30, -math.cos(a) * 30, 21), '#FFF8FC' if k % 2 else '#FFD3E6', 5)
    p.solid(oval(0, 0, 18), SUN, 5); glint(p, -6, -7, 9)


def butterfly(p):
    wing = lambda s, up: curve([(s * 4, up * 2), (s * 20, up * 34), (s * 50, up * 46), (s * 58, up * 20), (s * 40, up * 2)] if up < 0
                               else [(s * 4, 4), (s * 34, 6), (s * 44, 24), (s * 30, 44), (s * 12, 36)])
    with p.moved(4, 7):
        for s in (-1, 1): p.fill(wing(s, -1) + ' ' + wing(s, 1), PLUM, .3)
    for s in (-1, 1):
        p.solid(wing(s, 1), '#36BFB4', 5); p.solid(wing(s, -1), '#5CC4FF', 6)
        p.fill(oval(s * 38, -26, 9), '#FFFFFF', .8); p.fill(oval(s * 27, 24, 6), SUN)
        p.line(path('M', s * 2, -24, 'C', s * 6, -44, s * 14, -48, s * 18, -50), GOLD, 3.5)
    p.solid(rounded(-6, -28, 12, 60, 6), GOLD, 3); glint(p, -34, -34, 9)


def pearls(p):
    for x, y, r in ((-26, 18, 27), (26, 18, 27), (0, -24, 31)):
        p.fill(oval(x + 4, y + 7, r), PLUM, .3); p.solid(oval(x, y, r), '#FFF0F8', 8); p.gloss(x - r * .66, y - r * .72, r * .7, r * .5, 1)


def little_bow(p):
    with p.moved(4, 7):
        p.fill(curve([(0, -6), (30, -34), (58, -30), (52, 0), (58, 30), (30, 34), (0, 6), (-30, 34), (-58, 30), (-52, 0), (-58, -30),
                      (-30, -34)]), PLUM, .3)
    for s in (-1, 1):
        p.solid(curve([(0, -6), (s * 28, -34), (s * 58, -32), (s * 52, 0), (s * 58, 32), (s * 28, 34), (0, 6)]), '#FF6F9F', 7)
        p.fill(curve([(s * 14, 0), (s * 34, -14), (s * 44, 0), (s * 34, 14)]), '#C23B80', .5)
    p.solid(oval(0, 0, 16, 18), '#FFD3E6', 5); glint(p, -40, -20, 9)


def moon(p):
    crescent = path('M', 18, -50, 'C', -30, -48, -54, -18, -50, 14, 'C', -44, 48, -4, 60, 34, 40, 'C', -4, 34, -20, 8, -12, -16,
                    'C', -8, -32, 2, -42, 18, -50, 'Z')
    with p.moved(4, 7): p.fill(crescent, PLUM, .3)
    p.solid(crescent, SUN, 7)
    with p.moved(26, -6, 0, .42): p.gem([(x * 1.4, y * 1.4) for x, y in regular(10, 40)], '#8F7BF0')
    glint(p, -34, -4, 10)


def cherries(p):
    p.line(path('M', -24, 16, 'C', -18, -20, 0, -40, 16, -48), GREEN, 6)
    p.line(path('M', 28, 18, 'C', 30, -14, 24, -34, 16, -48), GREEN, 6)
    p.solid(curve([(16, -48), (36, -60), (58, -46), (40, -34)]), '#6CCB5F', 4)
    for x, y in ((-26, 26), (28, 28)):
        p.fill(oval(x + 4, y + 6, 25), PLUM, .3); p.solid(oval(x, y, 25), '#F0355F', 7); p.gloss(x - 16, y - 18, 18, 13, 1)


def snowflake(p):
    arms = ' '.join(path('M', 0, 0, 'L', math.sin(a) * 52, -math.cos(a) * 52) for a in [k * math.pi / 3 for k in range(6)])
    twigs = ' '.join(path('M', math.sin(a) * 30, -math.cos(a) * 30, 'L', math.sin(a + s * .42) * 48, -math.cos(a + s * .42) * 48)
                     for a in [k * math.pi / 3 for k in range(6)] for s in (-1, 1))
    with p.moved(4, 7): p.line(arms, PLUM, 13, .3)
    p.line(arms + ' ' + twigs, '#6FBDF2', 13); p.line(arms + ' ' + twigs, '#E8F8FF', 7)
    p.gem(regular(6, 20, turn=30), '#5CC4FF'); glint(p, -5, -6, 8)


def leaf(p):
    shape = path('M', -30, 52, 'C', -56, 0, -26, -50, 36, -58, 'C', 54, -10, 22, 42, -30, 52, 'Z')
    with p.moved(4, 7): p.fill(shape, PLUM, .28)
    p.solid(shape, '#5CCB7A', 8)
    p.line(path('M', -34, 56, 'C', -18, 20, 6, -18, 28, -48), '#D9FFE3', 5)
    for x, y, s in ((-14, 18, 1), (2, -6, 1), (-14, 18, -1), (2, -6, -1)):
        p.line(path('M', x, y, 'L', x + 6 + s * 16, y - 6 + s * 8), '#D9FFE3', 3.5, .9)
    p.solid(oval(-32, 50, 13), GOLD, 4); glint(p, -12, -22, 9)


# a rainbow: a different stone in each place
RAINBOW = [
    (regular(10, 40), '#FF5C95'),
    ([(0, -46), (36, 0), (0, 46), (-36, 0)], '#FF9B3D'),
    ([(-28, -38), (28, -38), (40, -26), (40, 26), (28, 38), (-28, 38), (-40, 26), (-40, -26)], '#FFD23E'),
    (regular(6, 43, turn=30), '#43C98B'),
    (regular(8, 34, 45, 22.5), '#5BA8FF'),
]


def all_decor():
    jewel('stone-heart', set_stone(HEART, '#FF3F6E'))
    jewel('stone-star', set_stone([(math.sin(k * math.pi / 5) * (48 if k % 2 == 0 else 25), -math.cos(k * math.pi / 5) * (48 if k % 2 == 0
        else 25)) for k in range(10)], '#FFB52E', (-8, -10)))
    jewel('stone-drop', set_stone(DROP, '#2FA8F0', (-10, -4)))
    for name, draw in (('flower', flower), ('butterfly', butterfly), ('pearls', pearls), ('bow', little_bow), ('moon', moon),
                       ('cherries', cherries), ('snowflake', snowflake), ('leaf', leaf)):
        jewel('stone-' + name, draw)
    for i, look in enumerate(RAINBOW): jewel(f'stone-rainbow-{i}', set_stone(*look))
    p = Picture(140, 140, origin=(70, 70))                                       # the rainbow's five stones together, for the panel
    for i, (shape, colour) in enumerate(RAINBOW):
        a = (i - 2) * .52
        with p.moved(math.sin(a) * 50, 28 - math.cos(a) * 50, a * 40, .46): set_stone(shape, colour)(p)
    p.save('stone-rainbow.svg', centre=(0, 0))

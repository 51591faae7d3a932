"""The catwalk on the night roof: floor, lamps, and the audience in three rows."""
from common import *

BACK, FRONT = 96, 640                                   # the far and the near end of the catwalk


def side(y): return 176 + (y - BACK) * .66             # half the catwalk's width at a height


def runway():
    p = Picture(W, 700, origin=(W / 2, 0))              # 0, 0 is the middle of the screen; only what lies below the horizon
    p.fill(sheet(-W / 2, 20, W, 680), [(0, '#3A2480'), (.35, '#2B1A66'), (1, '#160D3E')])
    for s in (-1, 1): p.glow(s * 620, 160, 620, 150, '#C04FC8', .3)
    p.glow(0, 330, 980, 300, '#FF7CC4', .34)
    # the stage in front of the arch
    p.disc(0, 86, 470, 34, VIOLET, lighter(VIOLET, .3), .14)
    p.fill(oval(0, 84, 430, 56), [(0, '#FF8DB8'), (1, '#F0508F')])
    for i in range(-8, 9):
        a = i / 8 * 1.36; x, y = math.sin(a) * 466, 102 + 64 * math.cos(a)
        if abs(x) > side(y) + 20: p.bulb(x, y, 8, True, '#FFD45E')
    # its near side, then the walk itself
    left, right = (-side(BACK), BACK), (side(BACK), BACK)
    p.fill(path('M', left[0] - 26, BACK + 12, 'L', right[0] + 26, BACK + 12, 'L', side(FRONT) + 96, FRONT + 60, 'L', -side(FRONT) - 96,
                FRONT + 60, 'Z'), [(0, darker(VIOLET, .2)), (1, darker(VIOLET, .5))])
    p.fill(path('M', left[0] - 16, BACK, 'L', right[0] + 16, BACK, 'L', side(FRONT) + 46, FRONT + 60, 'L', -side(FRONT) - 46, FRONT + 60,
                'Z'), [(0, lighter(VIOLET, .45)), (1, VIOLET)])
    walk = path('M', *left, 'L', *right, 'L', side(FRONT), FRONT + 60, 'L', -side(FRONT), FRONT + 60, 'Z')
    p.fill(walk, [(0, '#FF9EC6'), (.4, '#FF77AE'), (1, '#E8488C')])
    with p.inside(walk):
        for i in range(-3, 4):
            p.fill(path('M', i * 56 - 12, BACK, 'L', i * 56 + 10, BACK, 'L', i * 176 + 36, FRONT + 60, 'L', i * 176 - 40, FRONT + 60, 'Z'),
                   '#FFFFFF', .12)
        p.glow(0, 430, 430, 120, '#FFF3D0', .75)
        flat_star(p, 0, 430, 300, '#FFE08A', .9); flat_star(p, 0, 430, 246, '#FFF3C4', .9)
        for y, r in ((250, 62), (160, 34)): flat_star(p, 0, y, r, '#FFE9A8', .7)
    y = BACK + 10.0
    while y < FRONT:
        for s in (-1, 1): p.bulb(s * (side(y) + 12 + (y - BACK) * .03), y, 5 + (y - BACK) * .017, True, '#FFE27A')
        y += 24 + (y - BACK) * .16
    p.save('runway.svg', corner=(-W / 2, 0), middle=(0, 430))


def truss():
    """The truss above the stage; the lamps' beams are pictures of their own."""
    p = Picture(W, 190, origin=(W / 2, 20))
    for y in (10, 62): p.rod(path('M', -W / 2, y, 'L', W / 2, y), 13, '#8D78CF')
    for i in range(-13, 13): p.rod(path('M', i * 100, 62, 'L', i * 100 + 50, 10, 'L', i * 100 + 100, 62), 7, '#7562BC')
    lamps = [(-900, 0), (-560, 0), (-230, 0), (230, 0), (560, 0), (900, 0)]
    for x, _ in lamps:
        turn = x / 60
        with p.moved(x, 70, turn):
            p.rod(path('M', 0, -14, 'L', 0, 10), 9, STEEL)
            p.solid(path('M', -24, 8, 'L', 24, 8, 'L', 34, 62, 'L', -34, 62, 'Z'), '#6B4BB4', 7)
            p.solid(oval(0, 62, 35, 11), GOLD, 4); p.fill(oval(0, 62, 28, 8), [(0, '#FFFFFF'), (1, '#FFE48A')])
    p.save('truss.svg', hang=(0, 0), lamps=[(x, 130) for x, _ in lamps])


def beam():
    """A beam of light in white, to be tinted."""
    p = Picture(620, 900, origin=(310, 10))
    for i in range(7):
        a = 120 + i * 26
        p.fill(path('M', -24 - i, 0, 'L', 24 + i, 0, 'L', a, 800 + i * 8, 'C', a * .6, 836 + i * 8, -a * .6, 836 + i * 8, -a, 800 + i * 8,
                    'Z'), [(0, '#FFFFFF', .2), (.5, '#FFFFFF', .08), (1, '#FFFFFF', .01)])
    p.save('beam.svg', hang=(0, 0), soft=4)


def person(p, x, y, r, colour, rim, kind, arm):
    """A head with shoulders, seen from behind against the light. y is the chin; the light comes from the right."""
    with p.moved(x, y):
        body = path('M', -r * 1.5, r * 2.6, 'C', -r * 1.5, r * .7, -r * .7, r * .3, 0, r * .3, 'C', r * .7, r * .3, r * 1.5, r * .7,
                    r * 1.5, r * 2.6, 'Z')
        if arm:                                          # waving, with a light stick or a phone
            s = 1 if arm > 0 else -1
            hand = (s * r * 1.75, -r * 1.5)
            p.line(path('M', s * r * 1.05, r * 1.1, 'C', s * r * 1.9, r * .6, s * r * 1.7, -r * .4, *hand), colour, r * .46)
            p.fill(oval(*hand, r * .3), colour)
            if abs(arm) == 2:
                p.glow(hand[0], hand[1] - r * .75, r * .9, r * 1.2, '#8FF0FF', .6)
                with p.moved(hand[0], hand[1] - r * .6, s * 14): p.fill(rounded(-r * .09, -r * .8, r * .18, r * 1.2, r * .09), '#D6FCFF')
            if abs(arm) == 3:
                with p.moved(hand[0], hand[1] - r * .42, s * -6):
                    p.fill(rounded(-r * .34, -r * .55, r * .68, r * 1.1, r * .12), darker(colour, .2))
                    p.fill(rounded(-r * .26, -r * .45, r * .52, r * .88, r * .06), [(0, '#FFC4E4'), (1, '#B58CFF')])
        shapes = [body, oval(0, -r * .55, r, r * .98)]
        if kind == 1: shapes += [oval(-r * .78, -r * 1.5, r * .46), oval(r * .78, -r * 1.5, r * .46)]                        # two buns
        # long
        if kind == 2:
            shapes += [curve([(-r * .9, -r), (-r * 1.2, 0), (-r * 1.15, r * .9), (0, r * .7), (r * 1.15, r * .9), (r * 1.2, 0),
                              (r * .9, -r)])]
        # curls
        if kind == 3:
            shapes += [oval(math.cos(a / 9 * 6.283) * r * .88, -r * .72 + math.sin(a / 9 * 6.283) * r * .8, r * .4) for a in range(9)]
        # ponytail
        if kind == 4:
            shapes += [curve([(r * .5, -r * 1.3), (r * 1.3, -r * 1.5), (r * 1.7, -r * .6), (r * 1.45, r * .3), (r * 1.2, -r * .4),
                              (r * .8, -r * .8)])]
        # crown
        if kind == 5:
            shapes += [path('M', -r * .62, -r * 1.3, 'L', -r * .86, -r * 2.05, 'L', -r * .3, -r * 1.66, 'L', 0, -r * 2.2, 'L', r * .3,
                            -r * 1.66, 'L', r * .86, -r * 2.05, 'L', r * .62, -r * 1.3, 'Z')]
        # bow
        if kind == 6:
            shapes += [curve([(-r * .1, -r * 1.5), (-r * .7, -r * 1.95), (-r * .66, -r * 1.2)]),
                       curve([(r * .1, -r * 1.5), (r * .7, -r * 1.95), (r * .66, -r * 1.2)])]
        for shape in shapes:
            with p.moved(r * .07, -r * .07): p.fill(shape, rim, .75)
        for shape in shapes: p.fill(shape, colour)


def crowd():
    """The left half of the audience; the right one is its mirror image."""
    rows = (('crowd-far', 1100, 33, 60, '#4A2E93', '#E58BDB', 3), ('crowd-middle', 1100, 47, 86, '#341F74', '#D774D2', 5),
            ('crowd-near', 1100, 66, 122, '#20134F', '#A95BD0', 11))
    for name, wide, r, step, colour, rim, seed in rows:
        dice = random.Random(seed)
        p = Picture(wide, r * 13, origin=(wide, r * 7.2))
        x, last = -wide + r * 2.2, -1
        while x < -r * 2:
            kind = dice.choice([k for k in range(7) if k != last]); last = kind
            arm = dice.choice((0, 0, 0, 1, -1, 2, -2, 3))
            person(p, x, -r * 2.5 + dice.uniform(-.3, .3) * r, r * dice.uniform(.92, 1.06), colour, rim, kind, arm)
            x += step * dice.uniform(.98, 1.22) * (1.22 if arm else 1)
        end = -wide + r * 1.2
        p.fill(curve([(end, -r * .9), (-wide / 2, -r * .9), (-r * 3, -r * .7), (-r * 1.9, r * .1), (-r * 3, r * 2), (end, r * 2)], swing=.4),
               colour)
        if name != 'crowd-near':                         # the others go on along the catwalk, down to the heads of the next row
            for i in range(1, 4):
                kind = dice.choice([k for k in range(7) if k != last]); last = kind
                person(p, -r * (3 + i * .9), r * (i * 1.25 - 2.5), r, colour, rim, kind, 0)
            p.fill(polygon([(-r * 2.1, r * .7), (-r * 5.6, r * 5.7), (-r * 10, r * 5.7), (-r * 7.4, r * 2.9)], r * .3), colour)
        p.save(name + '.svg', foot=(0, 0))


def all_runway(): runway(); truss(); beam(); crowd()

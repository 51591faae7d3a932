"""Eight decorations for each sweet, fitted to it."""
from common import *
import bodies

SWEETS = (PINK, SUN, '#5FD0B8', SKY, GRAPE, CORAL)

def has_room(shape):
    """Whether a sweet has room for something large in its middle."""
    return shape not in (bodies.RING, bodies.HOOD)

def sprinkles(p, shape, low, face, top):
    """Sugar stars, hearts and pearls, large ones."""
    for i, (x, y) in enumerate(bodies.spots(shape, low + 20, 54, 20)):
        c = SWEETS[i % 6]
        with p.moved(x, y, i * 37 % 70 - 35):
            if i % 3 == 0: p.solid(star(0, 0, 20), c, 4)
            elif i % 3 == 1: p.solid(heart(0, 0, 14), c, 4)
            else: beads(p, [(0, 0)], 12, (c,))

def face(p, shape, low, face, top):
    """Eyes and a smile with a light rim, which is seen on dark coatings too."""
    if shape != bodies.RING:
        with p.moved(*face[:2], scale=face[2]):
            p.fill(oval(-20, 0, 8, 9.6) + ' ' + oval(20, 0, 8, 9.6), '#FFFFFF', .85); p.line('M-9 12 C-5 21 5 21 9 12', '#FFFFFF', 7.5, .85)
        smile(p, *face, colour='#4A2338', cheeks='#FF6F93'); return
    for s in (-1, 1):
        p.fill(oval(s * 98, -4, 17, 21), '#FFFFFF', .85); p.fill(oval(s * 98, -4, 14, 18), '#4A2338')
        p.fill(oval(s * 98 - 4, -11, 5.5), '#FFFFFF'); p.fill(oval(s * 104, 34, 19, 13), '#FF6F93', .7)
    p.line('M-26 74 C-14 96 14 96 26 74', '#FFFFFF', 15, .85); p.line('M-26 74 C-14 96 14 96 26 74', '#4A2338', 9)

def zigzag(p, shape, low, face, top):
    """Lines of icing with gold pearls."""
    with p.inside(shape):
        for j, y in enumerate(range(-150, low - 4, 62)):
            line = [(x, y + (0 if k % 2 else 30)) for k, x in enumerate(range(-170, 171, 34))]
            piped(p, curve(line, closed=False, swing=.7), (ICING, '#FFD56B')[j % 2], 11)

def flakes(p, shape, low, face, top):
    for i, (x, y) in enumerate(bodies.spots(shape, low + 20, 78, 26)):
        r = (30, 20, 25)[i % 3]
        with p.moved(x, y): p.line(flake(0, 0, r), '#6FBDF2', 13, .8); p.line(flake(0, 0, r), ICING, 7); p.solid(oval(0, 0, 6), SKY, 2)

def cream(p, shape, low, face, top):
    """A rosette of cream with a cherry, and pearls below."""
    x, y = top
    for w, dy in ((74, 16), (54, -14), (33, -40)):
        p.solid(curve([(x - w, y + dy + 4), (x - w * .7, y + dy - 22), (x, y + dy - 28), (x + w * .7, y + dy - 22), (x + w, y + dy + 4),
                       (x + w * .5, y + dy + 20), (x - w * .5, y + dy + 20)], swing=.95), ICING, 8, light=.4, shade=.14)
    p.solid(oval(x, y - 66, 25), BERRY, 7); p.gloss(x - 17, y - 84, 18, 12, .95)
    p.line(path('M', x + 2, y - 88, 'C', x + 6, y - 108, x + 18, y - 114, x + 30, y - 116), '#4E9A4A', 5)
    beads(p, [(x - 58, y + 52), (x - 22, y + 62), (x + 16, y + 62), (x + 54, y + 52)], 10, (BERRY, SUN))

def fruit(p, shape, low, face, top):
    """Strawberries, blueberries and mint leaves in a cluster."""
    x, y = face[0], min(face[1], low - 20) if has_room(shape) else -82
    with p.moved(x, y, scale=1.1):
        for a in (-62, 58, -118, 118):
            with p.moved(0, 0, a):
                p.solid(curve([(0, -26), (17, -52), (0, -84), (-17, -52)], swing=.9), '#5DBB63', 5)
                p.line('M0 -30 L0 -72', '#FFFFFF', 3, .5)
        for bx, by in ((-52, 18), (54, 20), (0, -46)):
            p.solid(oval(bx, by, 21), '#5566D6', 6); p.solid(star(bx, by - 4, 8), '#3E49A8', 1); p.gloss(bx - 15, by - 16, 14, 9, .8)
        for s in (-1, 1):
            with p.moved(s * 25, 2, s * -14):
                p.solid(curve([(0, 44), (-26, 16), (-27, -14), (0, -24), (27, -14), (26, 16)]), BERRY, 7)
                p.solid(star(0, -22, 17, .45), '#5DBB63', 2)
                for fx, fy in ((-11, -2), (10, -3), (0, 12), (-9, 20), (9, 21)): p.fill(oval(fx, fy, 2.2, 3.4), '#FFE9A8')

def garland(p, shape, low, face, top):
    """Little lamps on a string of icing."""
    with p.inside(shape):
        for j, y in enumerate(range(-110, low + 4, 72)):
            at = lambda t: (-180 + 360 * t, y + 34 * math.sin(t * math.pi * 2 + j * 2))
            piped(p, curve([at(t / 12) for t in range(13)], closed=False), '#4DB86A', 9)
            for k in range(1, 12):
                x, by = at(k / 12); c = (BERRY, SUN, SKY, '#FF9A4C')[(k + j) % 4]
                p.fill(curve([(x, by + 2), (x + 10, by + 14), (x, by + 32), (x - 10, by + 14)]), [(0, lighter(c, .4)), (.5, c),
                    (1, darker(c, .3))])
                p.fill(oval(x - 3, by + 13, 2.6), '#FFFFFF', .9)

def bow(p, shape, low, face, top):
    """A large bow of marzipan with a golden star."""
    x, y = face[0], (face[1] + 6 if has_room(shape) else -92); k = 1.9 if has_room(shape) else 1.5
    ribbon(p, x, y, BERRY, k); p.solid(star(x, y, 21 * k / 1.5), SUN, 5)
    for s in (-1, 1): beads(p, [(x + s * 29 * k, y), (x + s * 38 * k, y - 7 * k), (x + s * 38 * k, y + 6 * k)], 4 * k, (WHITE,))

ALL = [sprinkles, face, zigzag, flakes, cream, fruit, garland, bow]

def all_decorations():
    for i, (_, shape, low, where, top) in enumerate(bodies.ALL):
        for j, draw in enumerate(ALL):
            p = Picture(400, 500, (200, 312)); draw(p, shape, low, where, top); p.save('decoration-%d-%d.svg' % (j, i), centre=(0, 0))
    disc = oval(0, 0, 150)
    for j, draw in enumerate(ALL):
        p = Picture(200, 200, (100, 100 + 18 * (draw == cream)))
        with p.moved(scale=.5 if draw == cream else .56):
            p.solid(disc, ('#FFC9DA', '#FFE9B8', '#F58FB0', '#B9E4FF', '#FFC9DA', '#FFF1D8', '#FFF1D8', '#BFEFE0')[j], 18, shade=.14)
            draw(p, disc, 132, (0, 4, 2.2), (0, -70))
        p.save('decoration-%d-button.svg' % j)

if __name__ == '__main__': all_decorations()

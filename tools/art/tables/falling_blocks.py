"""The candy cabinet from close by: its frame, the well, jelly blocks, buttons, and the sweets into which full rows burst."""
from common import *

CELL = 64
WELL = (672, 176, 9 * CELL, 13 * CELL)              # x, y, width, height on the stage
BODY, SUGAR = '#3FA9F2', '#FFF4F8'
JELLY = {
    'bar': '#35CFF2',
    'square': '#FFC52E',
    'tee': '#B06BF5',
    'left': '#FF8A3C',
    'right': '#4F86FF',
    'rise': '#56D364',
    'fall': '#FF5B9E',
}

def room():
    """The room in the light of pink sugar. Only its sides are seen."""
    p = stage(); light, night = '#FF4FA8', '#2E0C58'
    hall(p, 700, light, night, ((-120, LEMON), (1820, LEMON), (2050, LIME)), [(104, 220, star(0, 0, 44), LEMON),
        (1816, 180, heart(0, 0, 36), ICE)], lamp=104)
    p.fill(oval(104, 984, 74, 13), NIGHT, .45); p.glow(104, 960, 200, 90, '#FFC4E6', .5)
    p.save('1-room.svg', middle=(960, 540))

def lolly(p, x, y, w, h, r, wide):
    """A frame of twisted sugar."""
    with p.moved(0, 8): p.fill(oblong(x - 4, y - 2, w + 8, h + 6, r), '#1D4E9E', .5)
    outer = oblong(x, y, w, h, r)
    p.fill(outer, SUGAR)
    with p.inside(outer):
        stripes = ' '.join(polygon([(x - h + i * 76, y + h), (x - h + i * 76 + 38, y + h), (x + i * 76 + 38, y), (x + i * 76, y)], .1)
                           for i in range(int((w + h) / 76) + 2))
        p.fill(stripes, '#FF5B9E')
        for i, o in ((wide * .9, .2), (wide * .6, .2), (wide * .3, .25)): p.line(outer, '#8A1F6E', i, o)
        p.line(oblong(x + wide * .42, y + wide * .42, w - wide * .84, h - wide * .84, r - wide * .4), '#FFFFFF', wide * .2, .75)

def screen(p, x, y, w, h, r):
    p.fill(oblong(x, y, w, h, r), [(0, '#2C1B80'), (.6, '#46299E'), (1, '#7A3FC4')])
    with p.inside(oblong(x, y, w, h, r)): p.fill(rounded(x, y, w, 26, .1), [(0, '#120840', .55), (1, '#120840', 0)])

def cabinet():
    p = stage(); x, y, w, h = WELL
    p.fill(rounded(196, 0, 1528, 1080, .1), '#150A45', .35)
    p.solid(rounded(214, 0, 1492, 1080, .1), BODY, 14, light=.2, shade=.34)
    for s in (-1, 1): p.neon(path('M', 960 + s * 716, 24, 'L', 960 + s * 716, 1056), '#A8F0FF', 5, glow=.7)
    for s in (-1, 1):  # the places of the buttons
        a = 960 + s * 520
        with p.moved(0, 10): p.fill(oblong(a - 180, 508, 360, 540, 70), '#1D4E9E', .45)
        p.solid(oblong(a - 180, 508, 360, 540, 70), '#FF6FAE', 14, light=.3, shade=.26)
        p.fill(oblong(a - 160, 528, 320, 500, 52), p.gradient([(0, '#FFC4DD'), (1, '#FF9CC6')], .2, 0, .8, 1))
        dots = ' '.join(oval(a - 132 + i * 44, 566 + j * 44 + (i % 2) * 22, 5) for i in range(7) for j in range(10))
        p.fill(dots, '#FFFFFF', .4)
    # the score
    p.solid(oblong(304, 236, 272, 218, 50), LEMON, 12); p.fill(oblong(322, 254, 236, 182, 36), [(0, '#2C1B80'), (1, '#6A3FC0')])
    # the next shapes
    p.solid(oblong(1366, 40, 256, 448, 50), LEMON, 12); p.fill(oblong(1384, 58, 220, 412, 36), [(0, '#2C1B80'), (1, '#6A3FC0')])
    for i in range(2): p.fill(rounded(1404, 198 + i * 134, 180, 5, 2), '#FFFFFF', .16)
    lolly(p, x - 44, y - 44, w + 88, h + 88, 56, 44)
    p.fill(oblong(x - 10, y - 10, w + 20, h + 20, 22), '#1A0E58'); screen(p, x - 4, y - 4, w + 8, h + 8, 16)
    for i in range(0, 9, 2): p.fill(rounded(x + i * CELL, y, CELL, h, .1), '#FFFFFF', .045)
    dots = ' '.join(oval(x + i * CELL, y + j * CELL, 2.2) for i in range(1, 9) for j in range(1, 13)); p.fill(dots, '#FFFFFF', .2)
    # the sign
    p.solid(rounded(620, 0, 680, 98, [.1, .1, 46, 46]), '#FF5B9E', 12)
    p.fill(rounded(642, 0, 636, 78, [.1, .1, 32, 32]), [(0, '#3A2290'), (1, '#6B46CE')])
    for i in range(15): p.bulb(650 + i * 44.3, 88, 6, True, LEMON)
    for i, k in enumerate(('fall', 'square', 'rise', 'bar', 'tee', 'left', 'fall', 'right')):
        with p.moved(715 + i * 70, 36 + (i % 2) * 5, turn=(-5, 4, -3, 6, -4, 3, -6, 5)[i], scale=.8): jelly(p, k)
    for s, k in ((-1, 'left'), (1, 'rise')): lollipop(p, 960 + s * 368, 92, JELLY[k], s * 12)
    p.save('2-cabinet.svg', middle=(960, 540), well=(x, y + h), score=(440, 345), next=[(1494, 130), (1494, 264), (1494, 398)],
           left=(354, 778), right=(526, 778), up=(440, 634), down=(440, 922), turn=(1480, 778))

def lollipop(p, x, y, colour, turn):
    with p.moved(x, y, turn):
        p.rod(path('M', 0, 0, 'L', 0, 62), 9, SUGAR); p.solid(oval(0, -26, 35), colour, 7)
        spiral = [(math.cos(a * .62) * a * 1.8, -26 + math.sin(a * .62) * a * 1.8) for a in range(0, 17)]
        p.line(curve(spiral, closed=False), '#FFFFFF', 6.5, .8); p.gloss(-28, -54, 22, 18, .8)

def mark(p, kind, colour):
    """Each kind of jelly has its own sweet inside."""
    light = mix(colour, '#FFFFFF', .62)
    shape = {'bar': lambda: curve([(0, -15), (8, -3), (10, 6), (0, 14), (-10, 6), (-8, -3)]), 'square': lambda: star(0, 0, 17, .56),
             'tee': lambda: oval(0, 0, 12), 'left': lambda: polygon([(0, -15), (14, 0), (0, 15), (-14, 0)], 4),
             'right': lambda: star(0, 0, 16, .62, 4), 'rise': lambda: ' '.join(oval(math.sin(a) * 7.6, -math.cos(a) * 7.6, 7)
             for a in (0, 2.094, 4.189)), 'fall': lambda: heart(0, 0, 12)}[kind]()
    with p.moved(1, 2.5): p.fill(shape, darker(colour, .5), .45)
    p.fill(shape, light, .95)

def jelly(p, kind):
    """A piece of jelly, 62 wide around 0, 0: soft, clear at the rim, lit from within."""
    c = JELLY[kind]
    body = curve([(-24, -30), (0, -29), (24, -30), (30, -24), (29.5, 0), (30, 24), (24, 30), (0, 29.5), (-24, 30), (-30, 24), (-29.5, 0),
                  (-30, -24)], swing=.8)
    p.fill(body, p.gradient([(0, lighter(c, .34)), (.5, c), (1, darker(c, .34))], .25, 0, .75, 1))
    with p.inside(body):
        p.line(body, mix(c, '#FFFFFF', .5), 9, .5); p.fill(oval(5, 25, 25, 10), mix(c, '#FFFFFF', .55), .5)
    mark(p, kind, c)
    p.fill(curve([(-24, -13), (-23, -22), (-14, -25), (4, -25), (3, -20.5), (-12, -19.5), (-19, -12)], swing=.9), '#FFFFFF', .85)
    p.fill(oval(13, -22.5, 4, 2.3), '#FFFFFF', .8)

def blocks():
    for kind in JELLY:
        p = Picture(CELL, CELL, origin=(32, 32)); jelly(p, kind); p.save('block-%s.svg' % kind, centre=(0, 0))
    p = Picture(CELL, CELL, origin=(32, 32))  # white: each shape gives its colour
    p.fill(oblong(-29, -29, 58, 58, 13), '#FFFFFF', .6); p.line(oblong(-27, -27, 54, 54, 12), '#FFFFFF', 5)
    p.save('ghost.svg', centre=(0, 0))
    p = Picture(CELL, WELL[3], origin=(32, WELL[3]))
    p.fill(rounded(-32, -WELL[3], CELL, WELL[3], .1), [(0, '#FFFFFF', .05), (.5, '#FFFFFF', .22), (1, '#FFFFFF', .5)])
    p.save('column.svg', foot=(0, 0))

def sweets():
    for i, c in enumerate(('#FF5B9E', '#35CFF2', '#FFC52E')):  # sweets: a wrapped one, a round one, and a ring
        p = Picture(56, 44, origin=(28, 22))
        if i == 0:
            for s in (-1, 1): p.solid(polygon([(s * 11, 0), (s * 26, -13), (s * 22, 0), (s * 26, 13)], 3), lighter(c, .3), 2)
            p.solid(oval(0, 0, 15), c, 4); p.line(path('M', -7, -11, 'C', 0, -4, 0, 4, -7, 11), '#FFFFFF', 4, .8)
            p.line(path('M', 5, -13, 'C', 12, -4, 12, 4, 5, 13), '#FFFFFF', 4, .8)
        if i == 1: p.solid(oval(0, 0, 17), c, 5); p.fill(star(0, 1, 10), '#FFFFFF', .8)
        if i == 2:
            p.line(oval(0, 0, 13), darker(c, .2), 11); p.line(oval(-.6, -1, 13), c, 8)
            p.line(path('M', -13, -3, 'C', -11, -10, -6, -13, 0, -13), '#FFFFFF', 3, .9)
        p.gloss(-10, -12, 10, 8, .7); p.save('sweet-%d.svg' % i, centre=(0, 0))

def arrow(way):
    if way in ('turn', 'up'):
        arc = [(math.sin(math.radians(a)) * 30, -math.cos(math.radians(a)) * 30) for a in range(-250, 41, 29)]
        return curve(arc, closed=False), polygon([(14, -46), (46, -22), (10, -4)], 4)
    turn = {'left': 180, 'right': 0, 'down': 90}[way]; t = math.radians(turn)
    spin = lambda x, y: (x * math.cos(t) - y * math.sin(t), x * math.sin(t) + y * math.cos(t))
    return path('M', *spin(-30, 0), 'L', *spin(6, 0)), polygon([spin(2, -32), spin(40, 0), spin(2, 32)], 7)

def buttons():
    for way, c, r in (('left', '#4F86FF', 70), ('right', '#4F86FF', 70), ('down', '#2FC7BF', 70), ('up', '#A45CF0', 70),
                      ('turn', '#A45CF0', 128)):
        for down in (False, True):
            s = r * 2 + 24; k = r / 70; p = Picture(s, s + 12 * k, origin=(s / 2, s / 2 - 2 * k)); d = 9 * k if down else 0
            p.fill(oval(0, 12 * k, r + 4), '#A8236E', .35); p.solid(oval(0, 5 * k, r + 2), GOLD, 6 * k)
            p.fill(oval(0, 5 * k, r - 8 * k), darker(c, .62))
            p.fill(oval(0, 4 * k, r - 9 * k), darker(c, .42))
            p.solid(oval(0, d - 6 * k, r - 10 * k), lighter(c, .18) if down else c, 9 * k, light=.4)
            with p.moved(0, d - 6 * k, scale=.74 * k):
                line, tip = arrow(way)
                with p.moved(2, 5): p.line(line, darker(c, .6), 17, .5); p.fill(tip, darker(c, .6), .5)
                p.line(line, '#FFFFFF', 17); p.fill(tip, '#FFFFFF')
            p.gloss(-r * .62, d - r * .78, r * .6, r * .42, .4 if down else .75)
            p.save('button-%s%s.svg' % (way, '-pressed' if down else ''), centre=(0, 0))

def all_falling_blocks():
    to('fallingblocks'); room(); cabinet(); blocks(); sweets(); buttons(); write_pieces()

if __name__ == '__main__': all_falling_blocks()

"""The coffee house behind the guests: a plum wall with three windows on a rainy evening street, brass lamps, jars of beans and a cat.
0, 0 is the stage's corner; the room goes on at both sides, so that each guest can be seen alone on flat screens, too."""
from common import *

LEFT, WIDE, SEATS, LEDGE = -360, 2880, (360, 960, 1560), 546
BRASS, NIGHT = '#D9963F', '#2A1038'
ALL = rounded(LEFT, 0, WIDE, 780, .1)

def arch(x, y, w, h):
    return path('M', x, y + h, 'L', x, y + w / 2, 'C', x, y + w * .22, x + w * .22, y, x + w / 2, y, 'C', x + w * .78, y, x + w,
                y + w * .22, x + w, y + w / 2, 'L', x + w, y + h, 'Z')

def street(p, x, seed):
    """Houses in the blue hour, their lights blurred by the rain. It is brightest where a guest's face is."""
    dice = random.Random(seed)
    p.fill(rounded(x - 200, 80, 400, 470, .1), [(0, '#27358A'), (.3, '#4666BE'), (.62, '#86A9E4'), (.86, '#FFC99A'), (1, '#F08F7E')])
    for low, high, colour, haze, lit in ((210, 330, '#4C69BC', '#93B0E6', '#FFE9B8'), (110, 210, '#3D4C9E', '#8C86C8', '#FFD27A')):
        at, panes = x - 220, []
        while at < x + 200:
            w, top = dice.uniform(66, 104), LEDGE - dice.uniform(low, high)
            p.fill(polygon([(at, LEDGE + 10), (at, top), (at + w * .5, top - dice.choice((0, 34))), (at + w - 3, top),
                            (at + w - 3, LEDGE + 10)], 4), [(0, colour), (.8, haze)])
            panes += [rounded(at + 13 + i * 24, top + 22 + j * 32, 12, 18, 4) for i in range(int((w - 16) // 24))
                      for j in range(5) if dice.random() < .6]
            at += w
        p.fill(' '.join(panes), lit, .75)
    for _ in range(15):                                                             # lamps and shops, out of focus
        r = dice.uniform(9, 26); a, b = x + dice.uniform(-180, 180), dice.uniform(330, 530)
        c = dice.choice(('#FFD27A', '#FFB25E', '#FF8FA8', '#8FF0E0')); p.fill(oval(a, b, r), c, .3)
        p.line(oval(a, b, r - 1), lighter(c, .5), 2, .35)
    rain = [(dice.uniform(-190, 200), dice.uniform(110, 500), dice.uniform(18, 44)) for _ in range(46)]
    p.line(' '.join(path('M', x + a, b, 'L', x + a - h * .16, b + h) for a, b, h in rain), '#E6F1FF', 2.4, .38)
    p.fill(' '.join(oval(x + dice.uniform(-180, 180), dice.uniform(130, 520), r, r * 1.25) for r in [dice.uniform(2, 5)
        for _ in range(34)]), '#F2F8FF', .5)
    for a, b in ((-150, 70), (-40, 26)):
        p.fill(polygon([(x + a, 560), (x + a + 200, 80), (x + a + 200 + b, 80), (x + a + b, 560)], 1), '#FFFFFF', .08)

def shelf(p, x, y, w):
    p.contact(x + 6, y + 14, w - 12, 30, .5); p.solid(rounded(x, y, w, 16, 7), '#A8603A', 4, light=.4)
    p.fill(rounded(x + 6, y + 2, w - 12, 3, 1.5), '#FFD9A0', .6)
    for k in (.14, .86):
        p.line(path('M', x + w * k, y + 18, 'C', x + w * k, y + 36, x + w * k + 4, y + 40, x + w * k + 14, y + 42), BRASS, 5)

def jar(p, x, y, w, h, what):
    """A jar of beans, or of something sweet."""
    body = rounded(x - w / 2, y - h, w, h, 13); p.fill(body, '#E9D9FF', .22); r = w * .15; full = y - h * .74
    with p.inside(rounded(x - w / 2 + 4, full, w - 8, h * .74 - 4, 9)):
        p.fill(rounded(x - w / 2, full, w, h, .1), darker(what, .45))
        spots = [(x - w / 2 + 7 + i * r * 1.75 + (j % 2) * r * .8, y - 9 - j * r * 1.5) for j in range(int(h * .74 / (r * 1.5)) + 1)
                 for i in range(6)]
        p.fill(' '.join(oval(a, b, r, r * .72) for a, b in spots), [(0, lighter(what, .22)), (1, what)])
        p.line(' '.join(path('M', a - r * .6, b, 'L', a + r * .6, b - r * .1) for a, b in spots), darker(what, .5), 1.6, .5)
    p.line(body, '#FFEFFF', 2.6, .5); p.fill(rounded(x - w / 2 + 7, y - h + 12, 6, h - 28, 3), '#FFFFFF', .5)
    p.solid(rounded(x - w / 2 + 1, y - h - 11, w - 2, 17, 7), BRASS, 4); p.solid(oval(x, y - h - 14, 7), BRASS, 2.5)

def mug(p, x, y, c, k=1):
    with p.moved(x, y, scale=k):
        p.line(path('M', 22, -40, 'C', 48, -44, 46, -12, 18, -12), darker(c, .2), 8)
        p.solid(taper(0, -52, 60, 46, 52, 11), c, 5); p.fill(oval(0, -51, 27, 5), lighter(c, .6))
        p.fill(heart(0, -24, 9), '#FFF3DC', .85)

def board(p, x, y):
    """The menu on a blackboard: a cup, a croissant, a piece of cake."""
    p.fill(rounded(x - 72, y + 8, 152, 236, 14), NIGHT, .4); p.solid(rounded(x - 78, y, 156, 236, 14), BRASS, 7)
    p.fill(rounded(x - 66, y + 12, 132, 212, 7), [(0, '#21404A'), (1, '#173038')]); chalk = '#F6EAD8'
    for i, c in enumerate(('#FFC1CF', '#FFD98A', '#A9EBDC')):
        p.fill(heart(x + 26, y + 42 + i * 66, 9), c, .9)
        p.line(path('M', x + 6, y + 62 + i * 66, 'L', x + 48, y + 62 + i * 66), chalk, 3, .4)
    cup = path('M', x - 52, y + 34, 'C', x - 50, y + 72, x - 18, y + 72, x - 16, y + 34, 'Z') + ' ' + path('M', x - 17, y + 40, 'C', x - 2,
        y + 38, x - 4, y + 56, x - 21, y + 55)
    p.line(cup, chalk, 3.6, .9)
    p.line(path('M', x - 34, y + 27, 'C', x - 40, y + 22, x - 28, y + 20, x - 34, y + 14), chalk, 3, .6)
    p.line(path('M', x - 56, y + 130, 'C', x - 52, y + 88, x - 16, y + 88, x - 12, y + 130, 'C', x - 24, y + 114, x - 44, y + 114, x - 56,
                y + 130, 'Z') + ' ' + path('M', x - 42, y + 103, 'L', x - 38, y + 118, 'M', x - 26, y + 103, 'L', x - 30, y + 118),
           '#FFD98A', 3.6, .9)
    p.line(path('M', x - 54, y + 200, 'L', x - 54, y + 180, 'L', x - 14, y + 166, 'L', x - 14, y + 200, 'Z', 'M', x - 54, y + 188,
                'L', x - 14, y + 186), '#FFC1CF', 3.6, .9)

def cakes(p, x, y):
    """A stand under glass."""
    p.floor_shadow(x + 4, y - 2, 84, 12, .5); p.solid(taper(x, y - 40, 20, 70, 40, 8), '#F3D6C8', 5, True)
    p.solid(oval(x, y - 44, 96, 15), '#FBE6DA', 5)
    p.solid(path('M', x - 74, y - 92, 'L', x + 74, y - 92, 'L', x + 74, y - 56, 'C', x + 40, y - 42, x - 40, y - 42, x - 74, y - 56, 'Z'),
            '#8A4A36', 6)
    p.solid(path('M', x - 76, y - 96, 'C', x - 40, y - 110, x + 40, y - 110, x + 76, y - 96, 'C', x + 78, y - 70, x + 54, y - 84, x + 44,
                 y - 74, 'C', x + 28, y - 62, x + 20, y - 84, x + 4, y - 76, 'C', x - 14, y - 64, x - 24, y - 86, x - 40, y - 74,
                 'C', x - 58, y - 64, x - 78, y - 78, x - 76, y - 96, 'Z'), '#F59DB2', 5)
    for i in range(5): p.solid(oval(x - 52 + i * 26, y - 106 - (i % 4 > 0) * 3, 9), '#E03A58', 3)
    dome = path('M', x - 88, y - 48, 'L', x - 88, y - 96, 'C', x - 88, y - 160, x - 44, y - 180, x, y - 180, 'C', x + 44, y - 180, x + 88,
                y - 160, x + 88, y - 96, 'L', x + 88, y - 48, 'Z')
    p.fill(dome, p.gradient([(0, '#FFFFFF', .34), (.5, '#DDE8FF', .06), (1, '#C9D6FF', .26)], 0, 0, 1, .3))
    p.line(dome, '#FFFFFF', 3, .55)
    p.line(path('M', x - 72, y - 66, 'C', x - 74, y - 120, x - 66, y - 146, x - 40, y - 160), '#FFFFFF', 8, .5)
    p.solid(oval(x, y - 186, 10), BRASS, 3)

def house():
    lamps, cat = [(60, 0), (660, 0), (1260, 0), (1860, 0)], (1300, LEDGE + 2)
    p = Picture(WIDE, 780, origin=(-LEFT, 0)); p.fill(ALL, [(0, '#431546'), (.4, '#74275F'), (.72, '#8E3767')])
    flowers = [(LEFT + 30 + i * 66, 34 + j * 74 + (i % 2) * 37) for i in range(44) for j in range(8)]                  # wallpaper
    p.fill(' '.join(path('M', x, y - 20, 'C', x + 17, y - 6, x + 14, y + 8, x, y + 18, 'C', x - 14, y + 8, x - 17, y - 6, x, y - 20, 'Z')
                    for x, y in flowers), '#FFB2C4', .1)
    for x, _ in lamps: p.glow(x, 340, 170, 260, '#FFC27A', .5); p.glow(x, 190, 250, 210, '#FFC874', .62)
    for s, x in enumerate(SEATS):
        shape = arch(x - 185, 90, 370, LEDGE - 90); p.line(shape, NIGHT, 46, .4)
        with p.inside(shape): street(p, x, s + 3); p.line(shape, NIGHT, 30, .3)
        p.line(shape, darker(BRASS, .3), 22); p.line(shape, BRASS, 15); p.line(shape, '#FFE2A4', 5, .9)
        p.fill(rounded(x - 180, 206, 360, 9, 2), [(0, '#F5C877'), (1, '#A8662E')])
    board(p, 660, 252); shelf(p, 1180, 330, 160)
    p.fill(rounded(LEFT, LEDGE + 14, WIDE, 240, .1), [(0, '#5E2148'), (1, '#3C1336')])  # panels below the ledge
    for i in range(24):
        x = LEFT + i * 120 + 10; p.line(rounded(x, 590, 100, 200, 10), '#2C0D2C', 5, .5)
        p.line(rounded(x + 3, 593, 100, 200, 10), '#D98A8A', 2.4, .35)
    p.contact(LEFT, LEDGE + 16, WIDE, 34, .5)
    p.solid(rounded(LEFT - 20, LEDGE - 4, WIDE + 40, 24, 8), '#A8603A', 5, light=.45)
    p.fill(rounded(LEFT, LEDGE, WIDE, 4, 2), '#FFDFA8', .7)
    for i, (h, c) in enumerate(((92, '#7A4430'), (76, '#E0708E'))): jar(p, 1222 + i * 76, 330, 62, h, c)
    for x in (-330, 1776):                                                          # shelves at the ends of the room
        n = 5 if x < 0 else 8; shelf(p, x, 336, n * 80 + (-20 if x < 0 else 60))
        for i in range(n):
            (jar(p, x + 52 + i * 80, 336, 64, (96, 80, 104)[i % 3], ('#7A4430', '#F0B45A', '#B8603C', '#8FCB9A', '#D96A8A')[i % 5])
             if i % 2 == 0 else mug(p, x + 52 + i * 80, 336, (TEAL, CORAL)[i // 2 % 2]))
    cakes(p, 1860, LEDGE)
    p.save('house-room.svg', corner=(0, 0), swings=lamps, nods=[cat])
    lamp(); sleeper(); raindrop()

def lamp():
    p = Picture(260, 290, origin=(130, 0)); p.glow(0, 196, 128, 92, '#FFE29A', .8); p.line(path('M', 0, 0, 'L', 0, 104), '#E8B468', 5)
    p.solid(path('M', -78, 182, 'C', -74, 130, -36, 102, 0, 102, 'C', 36, 102, 74, 130, 78, 182, 'Z'), '#1F9A8C', 10, light=.45)
    p.solid(rounded(-80, 176, 160, 11, 5), BRASS, 3); p.fill(oval(0, 187, 66, 7), '#FFF6D0')
    p.glow(0, 194, 44, 26, '#FFFFFF', .9); p.gloss(-54, 120, 42, 30, .7); p.solid(rounded(-15, 88, 30, 20, 6), BRASS, 3)
    p.save('house-swings.svg', foot=(0, 0))

def raindrop():
    """A raindrop that leaves a trail on the glass."""
    p = Picture(16, 64, origin=(8, 54))
    p.fill(path('M', 0, -52, 'C', 2, -30, 3, -16, 4, -2, 'L', -4, -2, 'C', -3, -16, -2, -30, 0, -52, 'Z'),
           [(0, '#EAF4FF', 0), (1, '#EAF4FF', .6)])
    p.fill(oval(0, 0, 5.5, 7), [(0, '#FFFFFF'), (1, '#BCD6FF')]); p.save('raindrop.svg', foot=(0, 0))

def sleeper():
    """The house's cat, curled up on its cushion."""
    p = Picture(250, 150, origin=(125, 136)); fur, dark, pale = '#F2A04E', '#D2702E', '#FFE7C4'
    p.floor_shadow(4, 2, 108, 10, .5)
    p.solid(curve([(-104, -14), (-70, -34), (0, -38), (70, -34), (104, -14), (70, 2), (0, 4), (-70, 2)]), '#2FA596', 8)
    body = curve([(-86, -34), (-66, -78), (-20, -98), (36, -92), (78, -62), (84, -30), (40, -20), (-40, -20)])
    p.solid(body, fur, 10, light=.4)
    with p.inside(body): [p.line(path('M', x, -104, 'C', x + 12, -88, x + 14, -76, x + 10, -60), dark, 8, .6) for x in (-14, 12, 38, 60)]
    p.line(path('M', 80, -40, 'C', 78, -16, 30, -16, -10, -22), darker(fur, .12), 21)
    p.line(path('M', 78, -42, 'C', 74, -20, 30, -20, -10, -25), fur, 16)
    p.line(path('M', 6, -24, 'L', -10, -25), pale, 15)
    for s in (-1, 1):
        p.solid(polygon([(-52 + s * 34, -92), (-52 + s * 10, -74), (-52 + s * 36, -58)], 6), fur, 3)
        p.fill(polygon([(-52 + s * 31, -84), (-52 + s * 17, -74), (-52 + s * 32, -65)], 4), '#FFB0A8')
    head = curve([(-96, -50), (-82, -74), (-52, -82), (-22, -74), (-8, -50), (-24, -28), (-52, -22), (-80, -28)])
    p.solid(head, fur, 8, light=.4)
    p.fill(oval(-52, -36, 22, 12), pale)
    p.line(' '.join(path('M', -52 + x, -80, 'L', -52 + x * .8, -68) for x in (-12, 0, 12)), dark, 5, .6)
    for s in (-1, 1):
        p.line(path('M', -52 + s * 30, -50, 'C', -52 + s * 26, -43, -52 + s * 16, -43, -52 + s * 12, -50), '#5A2A2E', 4)
        p.fill(oval(-52 + s * 32, -38, 8, 5), '#FF8E7E', .6)
    p.fill(polygon([(-57, -44), (-47, -44), (-52, -38)], 2), '#E85A6E')
    p.line(path('M', -60, -34, 'C', -57, -30, -53, -31, -52, -35, 'C', -51, -31, -47, -30, -44, -34), '#5A2A2E', 2.6)
    p.save('house-nods.svg', foot=(0, 0))

if __name__ == '__main__': house()

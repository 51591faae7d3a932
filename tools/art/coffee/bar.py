"""The bar: stools for three guests, a counter of green marble with a brass edge, its machine, and a tray for each guest.
The stage is 2880 wide, so that each guest can be seen alone on flat screens, too."""
from common import *
from house import BRASS, NIGHT, WIDE, house, mug

JADE = '#1B7F6C'

def stool(i, colour):
    """A stool, of which only the padded back shows above the counter."""
    p = Picture(320, 340, origin=(160, 320))
    for s in (-1, 1): p.rod(path('M', s * 84, 0, 'L', s * 92, -170), 15, BRASS)
    lobes = [(-132, -196), (-118, -250), (-74, -284), (0, -300), (74, -284), (118, -250), (132, -196)]
    shell = path('M', -84, -96, 'C', -120, -120, -140, -160, *lobes[0], *[v for (a, b), (c, d) in zip(lobes, lobes[1:])
        for v in ('C', a * 1.13 - 2, b * 1.13 + 14, c * 1.13 - 2, d * 1.13 + 14, c, d)], 'C', 140, -160, 120, -120, 84, -96, 'Z')
    p.line(shell, darker(BRASS, .25), 13); p.line(shell, BRASS, 9); p.solid(shell, colour, 14, shade=.3, light=.4)
    with p.inside(shell):
        for x, y in lobes[1:-1]:
            p.line(path('M', x * .3, -90, 'C', x * .66, -150, x * .92, -200, x, y), darker(colour, .45), 6, .55)
            p.line(path('M', x * .3 + 5, -90, 'C', x * .66 + 6, -150, x * .92 + 6, -200, x + 6, y), lighter(colour, .6), 3, .6)
    p.save('stool-%d.svg' % i, foot=(0, 0))

def counter():
    """The upper face, from y 716 of the stage down to the lip at 938: polished marble that mirrors windows and lamps."""
    p = Picture(WIDE, 240)
    p.fill(rounded(0, 0, WIDE, 240, .1), [(0, '#0B4A45'), (.25, JADE), (.7, lighter(JADE, .1)), (1, '#125A50')])
    dice = random.Random(4)
    slabs = [(x, (x - 1320) * .1) for x in range(120, WIDE, 300)]
    for i, (x, lean) in enumerate(slabs):
        if i % 2: p.fill(polygon([(x, 0), (x + 300, 0), (x + 330 + lean, 240), (x + lean, 240)], .1), '#0B4A45', .2)
    # marble: clouds, and veins of gold
    for colour, wide, o, n in (('#B9F2CF', 34, .07, 16), ('#06302F', 22, .13, 14), ('#B9F2CF', 7, .12, 14), ('#F5D28E', 2.2, .62, 10)):
        veins = []
        for i in range(n):
            x, y, s = (i + dice.random() * .7) * WIDE / n, dice.uniform(14, 40), dice.choice((-1, 1))
            line = [(x + s * 44 * j + dice.uniform(-16, 16), y + 34 * j + dice.uniform(-9, 9)) for j in range(6)]
            veins.append(curve(line, closed=False))
            if wide < 8:
                (u, v), t = line[2], -s
                veins.append(curve([(u, v), (u + t * 16, v + 26), (u + t * 20, v + 52), (u + t * 44, v + 84)], closed=False))
        p.line(' '.join(veins), colour, wide, o)
    p.line(' '.join(path('M', x, 0, 'L', x + lean, 240) for x, lean in slabs), '#072F30', 4, .6)
    p.line(' '.join(path('M', x + 3, 0, 'L', x + lean + 4, 240) for x, lean in slabs), '#9FE8CC', 1.8, .4)
    for x in (720, 1320, 1920): p.glow(x + 175, 140, 350, 96, '#FFF0C4', .6); p.glow(x - 60, 60, 130, 40, '#CFE0FF', .3)
    p.fill(rounded(0, 0, WIDE, 40, .1), [(0, NIGHT, .5), (1, NIGHT, 0)])
    p.fill(rounded(0, 0, WIDE, 7, .1), [(0, '#FFE2A4'), (1, BRASS)])
    p.fill(rounded(0, 204, WIDE, 5, .1), [(0, '#FFE7B0'), (1, BRASS)], .9)
    p.save('2-counter.svg', corner=(0, 0))

def front():
    p = Picture(WIDE, 150); p.fill(rounded(0, 30, WIDE, 120, .1), [(0, '#2E0F2C'), (.4, '#5A2148'), (1, '#421638')])
    for i in range(24):
        x = i * 120 + 10; p.solid(rounded(x, 62, 100, 88, [14, 14, 1, 1]), '#7A2F58', 7, shade=.2)
        p.line(path('M', x + 14, 150, 'L', x + 14, 90, 'C', x + 14, 76, x + 86, 76, x + 86, 90, 'L', x + 86, 150), BRASS, 3, .8)
        p.fill(polygon([(x + 50, 98), (x + 64, 118), (x + 50, 138), (x + 36, 118)], 3), BRASS, .85)
    p.fill(rounded(-20, 0, WIDE + 40, 46, 22), [(0, '#FFF0C4'), (.2, '#F2BE62'), (.7, '#C07A34'), (1, '#6E3A24')])
    p.fill(rounded(-20, 7, WIDE + 40, 7, 3), '#FFFBEA', .9)
    p.fill(rounded(0, 46, WIDE, 22, .1), [(0, NIGHT, .6), (1, NIGHT, 0)])
    p.save('3-front.svg', corner=(0, 0))

def machine():
    """A brass machine with a heart on its dome; cups keep warm beside it."""
    p = Picture(460, 560, origin=(230, 520)); p.floor_shadow(10, -4, 214, 30, .6)
    p.solid(rounded(-190, -40, 380, 38, 14), BRASS, 8); p.fill(rounded(-170, -36, 340, 9, 4), '#FFF3CC', .7)
    p.fill(rounded(-156, -176, 312, 140, 10), [(0, '#2A1038'), (1, '#6A2A54')])
    for x in (-170, 142): p.solid(rounded(x, -190, 28, 156, 9), BRASS, 6, True)
    p.solid(rounded(-192, -296, 384, 124, 40), '#1FA193', 13, light=.45)
    p.solid(rounded(-196, -190, 392, 20, 9), BRASS, 5); p.solid(rounded(-196, -306, 392, 22, 10), BRASS, 5)
    p.gloss(-172, -280, 70, 44, .8)
    dome = path('M', -88, -304, 'C', -90, -400, -52, -440, 0, -440, 'C', 52, -440, 90, -400, 88, -304, 'Z')
    p.solid(dome, '#E8A84C', 14, light=.5); p.gloss(-62, -418, 40, 74, .85)
    p.solid(rounded(-94, -322, 188, 20, 9), BRASS, 5); p.solid(oval(0, -446, 22, 10), BRASS, 4)
    p.solid(heart(0, -474, 26), '#F0466E', 6)
    p.solid(oval(0, -236, 42), BRASS, 6); p.fill(oval(0, -236, 32), '#FFF8E6')
    p.line(' '.join(path('M', math.sin(a) * 22, -236 - math.cos(a) * 22, 'L', math.sin(a) * 28, -236 - math.cos(a) * 28)
                    for a in (-2, -1.2, -.4, .4, 1.2, 2)), '#7A4430', 3.4)
    p.line(path('M', 0, -236, 'L', 15, -254), '#F0466E', 5); p.fill(oval(0, -236, 5), '#7A4430')
    for s, c in ((-1, SUN), (1, '#FF8FA8')): p.solid(oval(s * 92, -236, 17), c, 5)
    for s, c in ((-1, CORAL), (1, '#FFF0DC')):
        x = s * 78; p.solid(rounded(x - 34, -176, 68, 24, 8), STEEL, 5)
        p.solid(rounded(x - 6, -154, 12, 20, 4), BRASS, 3)
        p.rod(path('M', x + 26, -160, 'L', x + 62, -148), 13, '#7A4430')
        p.fill(rounded(x - 3, -136, 6, 48, 3), '#7A4430'); mug(p, x, -40, c, 1.05)
    p.rod(path('M', 196, -250, 'C', 222, -250, 216, -190, 208, -130), 8, STEEL); p.solid(oval(196, -250, 15), '#7A4430', 4)
    for x, c in ((-150, '#FFF0DC'), (142, SUN)): mug(p, x, -304, c, .95)
    p.save('machine.svg', foot=(0, 0), steam=(0, -490))

def tray():
    """A tray beside each guest; first the cup stands on it, then something sweet."""
    p = Picture(460, 130, origin=(230, 62)); p.floor_shadow(8, 14, 226, 48, .62)
    p.fill(oval(0, 8, 206, 41), darker(BRASS, .42)); p.solid(oval(0, 0, 208, 42), BRASS, 8, light=.5)
    p.fill(oval(0, -1, 188, 34), [(0, '#7A3A5E'), (1, '#A8527A')])
    lace = curve([(math.sin(i * math.tau / 36) * (150, 140)[i % 2], math.cos(i * math.tau / 36) * (26, 23.6)[i % 2] - 1)
                  for i in range(36)])
    p.fill(lace, '#FFF3E2')
    p.fill(' '.join(oval(math.sin(i * math.tau / 18) * 132, math.cos(i * math.tau / 18) * 21 - 1, 4, 2) for i in range(18)), '#A8527A', .7)
    p.line(oval(0, -1, 112, 16), '#E9C9B0', 2, .8)
    p.save('tray.svg', centre=(0, 0))

def candle():
    """A candle at the far edge, between two guests."""
    p = Picture(200, 220, origin=(100, 196)); p.floor_shadow(4, 0, 66, 11, .5); p.glow(0, -56, 98, 96, '#FFC86A', .6)
    glass = path('M', -42, -84, 'C', -50, -40, -44, -6, -28, -4, 'L', 28, -4, 'C', 44, -6, 50, -40, 42, -84, 'Z')
    p.fill(glass, [(0, '#FFB0A0', .5), (1, '#E8506A', .9)])
    p.fill(rounded(-27, -44, 54, 36, 8), [(0, '#FFF6DC'), (1, '#FFC890')])
    p.fill(path('M', 0, -96, 'C', 12, -74, 15, -62, 9, -51, 'C', 5, -45, -5, -45, -9, -51, 'C', -15, -62, -10, -76, 0, -96, 'Z'),
           [(0, '#FFC24A'), (1, '#FFF8D8')])
    p.line(glass, '#FFE3D8', 3, .7); p.fill(oval(0, -84, 42, 7), '#FFFFFF', .2)
    p.line(path('M', -32, -72, 'C', -36, -46, -34, -28, -28, -18), '#FFFFFF', 6, .6)
    p.save('candle.svg', foot=(0, 0))

def plate(p): p.fill(oval(4, 4, 104, 17), NIGHT, .28); p.solid(oval(0, -6, 104, 19), '#FFF8EE', 5); p.fill(oval(0, -9, 82, 13), '#F3E2DC')

def treats():
    pic = lambda: Picture(240, 200, origin=(120, 170))
    p = pic(); plate(p)                                                             # macarons
    for x, y, c in ((-38, -16, '#8FD9B8'), (40, -16, '#F58FB0'), (1, -54, '#FFCF6A')):
        p.solid(rounded(x - 36, y - 18, 72, 20, 9), c, 4); p.fill(rounded(x - 33, y - 25, 66, 11, 5), '#FFF6E4')
        p.solid(path('M', x - 37, y - 22, 'C', x - 36, y - 50, x + 36, y - 50, x + 37, y - 22, 'C', x + 26, y - 18, x - 26, y - 18, x - 37,
                     y - 22, 'Z'), c, 5, light=.4)
        p.gloss(x - 26, y - 42, 22, 12, .7)
    p.save('treat-0.svg', foot=(0, 0))
    p = pic(); plate(p)                                                             # a croissant
    for x, y, w, h, t in ((-66, -20, 42, 34, -38), (66, -20, 42, 34, 38), (-38, -40, 50, 54, -20), (38, -40, 50, 54, 20),
                          (0, -50, 58, 66, 0)):
        with p.moved(x, y, t):
            p.solid(oval(0, 0, w * .62, h * .62), '#E8963E', 7, light=.5)
            p.line(path('M', -w * .3, -h * .34, 'C', -w * .12, -h * .44, w * .12, -h * .44, w * .3, -h * .34), '#FFE0A0', 6, .7)
    p.save('treat-1.svg', foot=(0, 0))
    p = pic(); plate(p)                                                             # a piece of cake
    side = path('M', -66, -14, 'L', 66, -14, 'L', 66, -88, 'L', -66, -74, 'Z'); p.solid(side, '#9A5238', 5)
    with p.inside(side):
        p.fill(polygon([(-70, -44), (70, -52), (70, -40), (-70, -34)], 1), '#FFE9D6')
        p.fill(polygon([(-70, -80), (70, -96), (70, -74), (-70, -62)], 1), '#F58FB0')
    p.solid(path('M', -68, -74, 'C', -30, -104, 30, -116, 68, -110, 'C', 74, -100, 72, -90, 68, -86, 'L', -64, -72, 'Z'), '#FFB3C8', 5)
    p.solid(oval(34, -116, 24, 14), '#FFF6EA', 4); p.solid(oval(34, -132, 15), '#E03A58', 4)
    p.fill(oval(29, -138, 4), '#FFFFFF', .8)
    p.save('treat-2.svg', foot=(0, 0))

def all_bar():
    house(); counter(); front(); machine(); tray(); candle(); treats()
    for i, c in enumerate(('#2FB0A2', '#E8628A', '#EFA83E')): stool(i, c)

if __name__ == '__main__': all_bar()

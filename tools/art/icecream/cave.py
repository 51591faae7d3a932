"""The ice cave in a clear polar night: for shaved ice."""
from scenery import *

def ice_cave(p):
    p.fill(ALL, [(0, '#0B0F45'), (.4, '#16267C'), (.64, '#1F5CA8'), (.78, '#3FA9BE'), (1, '#9FE6DA')]); dice = random.Random(7)
    p.fill(' '.join(oval(dice.uniform(260, 1660), dice.uniform(60, 400), dice.choice((1.6, 2.2, 3))) for _ in range(90)), '#FFFFFF', .8)
    for tops, top, low in (([(200, 500), (400, 420), (540, 470), (740, 376), (890, 470), (1090, 400), (1250, 476), (1430, 388),
                             (1720, 510)], '#5C6CD0', '#7FB4EC'), ([(200, 540), (460, 512), (700, 548), (980, 520), (1240, 552),
                             (1500, 508), (1720, 540)], '#33509F', '#4F86D4')):
        shape = polygon(tops + [(1720, 720), (200, 720)], 26)
        p.fill(shape, [(0, mix(top, '#FFFFFF', .5)), (.16, top), (.7, low), (1, low)])
        for (ax, ay), (bx, by) in zip(tops, tops[1:]):
            if by > ay: p.fill(polygon([(ax, ay + 8), (bx, by + 4), (ax + (bx - ax) * .3, by + 60)], 6), '#1C2C84', .4)
    # firs under snow
    for x, y, h in ((1050, 562, 92), (1116, 572, 70), (1230, 566, 96), (1310, 580, 120), (1384, 570, 84), (860, 556, 54), (905, 560, 66)):
        for k in range(3):
            w = h * (.22 + .12 * k); t = y - h + k * h * .27
            p.fill(polygon([(x, t), (x + w, t + h * .44), (x - w, t + h * .44)], 6), [(0, '#CFEFFF'), (.4, '#3F78B8'), (1, '#1F4C94')])
    p.fill(land([(180, 590), (500, 566), (900, 590), (1300, 570), (1740, 596)]), [(0, '#B9E4FA'), (1, '#4A86D0')])
    with p.moved(-540):                                                                 # an igloo; somebody is at home
        dome = path('M', 970, 596, 'C', 974, 474, 1166, 474, 1170, 596, 'Z'); p.fill(dome, [(0, '#F2FCFF'), (1, '#6FA8E4')])
        with p.inside(dome):
            p.line(' '.join([path('M', 960, y, 'L', 1180, y) for y in (530, 560)] + [path('M', x, y, 'L', x, y + 30)
                for y, k in ((500, 0), (530, 22), (560, 0)) for x in range(990 + k, 1180, 44)]), '#4A84D0', 3, .5)
        p.glow(1070, 590, 120, 70, '#FFB95C', .85)
        p.fill(path('M', 1034, 598, 'C', 1034, 532, 1106, 532, 1106, 598, 'Z'), '#E4F6FF')
        p.fill(path('M', 1044, 598, 'C', 1044, 546, 1096, 546, 1096, 598, 'Z'), [(0, '#FFF3C4'), (1, '#FFA74A')])
    mouth = [(300, 700), (262, 560), (300, 400), (270, 270), (400, 150), (620, 96), (830, 122), (1040, 78), (1260, 110), (1480, 130),
             (1630, 260), (1610, 420), (1660, 560), (1620, 700)]
    hole = curve(mouth, closed=False); cave = hole + ' ' + path('L', 1940, 700, 'L', 1940, -130, 'L', -20, -130, 'L', -20, 700, 'Z')
    p.line(hole, '#8FE3FF', 46, .25)
    p.fill(cave, p.gradient([(0, '#4F8FE8'), (.25, '#2F55B8'), (.6, '#232C86'), (1, '#171A5C')], .5, .62, .66, round=True))
    with p.inside(cave):
        net = [[(960 + math.cos(t) * 690 * k * dice.uniform(.96, 1.05), 350 + math.sin(t) * 262 * k * dice.uniform(.94, 1.07))
                for t in [math.tau * i / 34 + j * .09 for i in range(34)]] for j, k in enumerate((.9, 1.12, 1.38, 1.75, 2.3))]
        for j in range(4):                                                              # facets of the ice
            for i in range(34):
                a, b, c, d = net[j][i], net[j][(i + 1) % 34], net[j + 1][i], net[j + 1][(i + 1) % 34]
                for face in ((a, b, c), (b, d, c)):
                    light = dice.random()
                    p.fill(path('M', *face[0], 'L', *face[1], 'L', *face[2], 'Z'), '#7FC4FF' if light > .45 else '#0E0F48',
                           (light - .45) * .5 if light > .45 else (.45 - light) * .55)
        p.line(hole, '#C9F3FF', 16, .8)
    roof = lambda x: next(ay + (by - ay) * (x - ax) / (bx - ax) for (ax, ay), (bx, by) in zip(mouth[4:9], mouth[5:10]) if ax <= x <= bx)
    for x, w, h in ((430, 22, 120), (486, 15, 70), (566, 26, 150), (640, 16, 84), (740, 20, 104), (826, 14, 58), (1010, 18, 76),
                    (1110, 22, 120), (1190, 14, 64), (1290, 25, 140), (1372, 16, 86), (1462, 24, 126)):
        y = roof(x) - 10
        p.fill(polygon([(x - w, y), (x + w, y), (x + 2, y + h), (x - 2, y + h)], 3), p.gradient([(0, '#E9FBFF'), (.5, '#8FCDF8'),
            (1, '#3F6FD0')], 0, 0, 1, .2))
        p.fill(polygon([(x - w * .5, y + 6), (x - w * .1, y + 6), (x - 1, y + h * .7)], 2), '#FFFFFF', .7)
    for x, s in ((150, 1), (1770, 1.1)):                                                # lamps of ice
        p.glow(x, 560, 260, 230, '#FFB45C', .55)
        with p.moved(x, 668, scale=s):
            for w, y, h in ((120, -78, 78), (96, -148, 70)):
                p.solid(rounded(-w / 2, y, w, h, 12), '#6FB4F2', 7, paint=p.gradient([(0, '#FFF3C4'), (.45, '#FFC978'), (1, '#5C9CEB')], .5,
                    .5, .72, round=True))
                p.gloss(-w / 2 + 9, y + 8, w * .3, h * .4, .8)
            p.fill(path('M', 0, -196, 'C', 18, -176, 16, -152, 0, -150, 'C', -16, -152, -18, -176, 0, -196, 'Z'),
                   [(0, '#FFFFFF'), (1, '#FFB13D')])

def snow_cups(p):
    """Three glasses of coloured snow on a board of ice, seen a little from above."""
    p.floor_shadow(6, 0, 164, 26, .6); p.solid(rounded(-148, -26, 296, 28, 12), '#6FB9E8', 6)
    top = polygon([(-122, -56), (122, -56), (148, -16), (-148, -16)], 12)
    p.fill(top, [(0, '#A9E0FA'), (1, '#D9F5FF')]); p.line(top, '#F2FCFF', 2.5, .8)
    p.fill(polygon([(-96, -52), (-62, -52), (-84, -20), (-124, -20)], 3), '#FFFFFF', .4)
    for x, c, r in ((-86, '#FF6F9F', 40), (0, '#FFC93D', 44), (86, '#57D68D', 40)):
        y = -34; p.fill(oval(x + 6, y + 4, r * .8, 10), '#2C62BC', .34); p.solid(oval(x, y, r * .62, 8), '#BFE9FF', 3); p.fill(rounded(x - 5, y - 34, 10, 34, 4), '#D6F3FF')
        heap = path('M', x - r, y - 88, 'C', x - r * .9, y - 150, x + r * .9, y - 150, x + r, y - 88, 'Z')
        p.solid(heap, c, 7, light=.6)
        bowl = path('M', x - r - 4, y - 92, 'L', x + r + 4, y - 92, 'C', x + r, y - 44, x + r * .4, y - 30, x, y - 30, 'C', x - r * .4,
                    y - 30, x - r, y - 44, x - r - 4, y - 92, 'Z')
        p.fill(bowl, [(0, mix(c, '#E9FBFF', .55)), (1, '#7FC0F2')]); p.line(bowl, '#F2FCFF', 3, .8)
        p.gloss(x - r * .8, y - 84, r * .5, 34, .8)

def northern_light():
    p = Picture(1200, 380, origin=(600, 190))
    for base, long, c, swing in ((96, 210, '#4DFFB4', 210), (140, 150, '#7FF0FF', 150), (60, 170, '#FF7FD0', 260)):
        for i in range(96):
            x = -576 + i * 12; y = base + math.sin(x / swing + base) * 38
            high = long * (.72 + .2 * math.sin(x / 67 + base) + .08 * math.sin(i * 2.3))
            o = math.sin(math.pi * (i + .5) / 96) ** .7
            p.fill(rounded(x, y - high, 12, high + 16, .1), [(0, c, 0), (.5, c, .22), (.9, c, .62), (1, c, 0)],
                   o * (.85 + .15 * math.sin(i * 1.7)))
    return p

def penguin():
    p = Picture(170, 240, origin=(85, 226)); p.floor_shadow(4, -2, 62, 12, .5)
    for s in (-1, 1): p.solid(oval(s * 26, -8, 24, 11), '#FFA93D', 4)
    p.solid(curve([(0, -206), (40, -190), (52, -140), (62, -80), (50, -26), (0, -10), (-50, -26), (-62, -80), (-52, -140), (-40, -190)]),
            '#3D3B94', 10, light=.4)
    p.solid(curve([(0, -150), (34, -120), (42, -70), (32, -28), (0, -18), (-32, -28), (-42, -70), (-34, -120)]), '#F4FBFF', 6, shade=.12)
    p.fill(' '.join(oval(s * 17, -160, 21, 24) for s in (-1, 1)), '#F4FBFF')
    for s in (-1, 1):
        p.solid(curve([(s * 54, -128), (s * 74, -90), (s * 70, -56), (s * 58, -74)]), '#34328A', 5)
        p.fill(oval(s * 15, -164, 7, 9), '#2A1B4E'); p.fill(oval(s * 15 - 2, -167, 2.6), '#FFFFFF')
        p.fill(oval(s * 30, -148, 8, 5), '#FF9FB8', .8)
    p.solid(curve([(-11, -154), (0, -158), (11, -154), (0, -140)]), '#FFA93D', 3)
    p.solid(rounded(-50, -136, 100, 20, 10), '#F0476F', 5); p.solid(rounded(18, -128, 21, 50, 7), '#F0476F', 5)
    p.line(path('M', 20, -92, 'L', 37, -92), '#FFD6DF', 4, .9); return p

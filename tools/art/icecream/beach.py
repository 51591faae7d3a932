"""The beach hut at noon: for frozen juice."""
from scenery import *

def beach(p):
    p.fill(ALL, [(0, '#0B62C4'), (.3, '#1E93E0'), (.56, '#7FDCEB'), (.6, '#C4F5EA'), (1, '#C4F5EA')])
    p.glow(1300, 222, 420, 300, '#FFFBD6', .95); p.fill(oval(1300, 222, 50), '#FFFFF0')
    for x, w, h in ((520, 360, 60), (1180, 420, 74)):
        p.fill(land([(x - w / 2, 388), (x - w * .3, 388 - h * .6), (x, 388 - h), (x + w * .24, 388 - h * .5), (x + w / 2, 388)], 392),
               [(0, '#3FA98C'), (1, '#2B8C9C')])
    for x, y, s in ((470, 340, .7), (560, 336, .8), (1130, 330, .9), (1230, 334, .75)):
        p.line(path('M', x, y, 'C', x + 4, y - 30 * s, x + 8, y - 50 * s, x + 16 * s, y - 70 * s), '#2F6F7C', 6 * s)
        p.fill(' '.join(leaf(x + 16 * s, y - 70 * s, 46 * s, t, .16) for t in (-110, -70, -30, 20, 65, 105)), '#1F7F7C')
    p.fill(rounded(0, 386, 1920, 300, .1), [(0, '#0A6FA8'), (.22, '#0B8DB8'), (.55, '#12B2BE'), (.8, '#6FE0CB'), (1, '#B9F3DC')])
    dice = random.Random(9)
    for c, o in (('#0A5F9C', .3), ('#CFFFF2', .5)):
        p.fill(' '.join(curve([(x - w, y), (x, y - 2 - k * 3), (x + w, y), (x, y + 2 + k * 2)])
                        for x, y, w, k in [(dice.uniform(0, 1920), 396 + 150 * k, 16 + 60 * k, k)
                                           for k in [dice.random() for _ in range(46)]]), c, o)
    shore = [(-20, 588), (280, 566), (620, 592), (980, 572), (1380, 596), (1940, 560)]
    with p.moved(0, -9): p.fill(land(shore), '#FFFFFF', .85)
    p.fill(land(shore), [(0, '#F2C07A'), (1, '#E09A58')])
    p.fill(' '.join(oval(dice.uniform(0, 1920), dice.uniform(604, 660), 3, 2) for _ in range(80)), '#B86A42', .5)
    with p.moved(1146, 654, scale=.6):                                                  # a castle of sand
        p.floor_shadow(14, 0, 110, 12, .35); sand = lambda shape: p.solid(shape, '#EBB36C', 6, shade=.34)
        for x, w, h in ((-62, 44, 58), (62, 44, 50), (0, 58, 86)):
            sand(taper(x, -h, w, w * 1.2, h, 4))
            [sand(rounded(x + (i - 1) * w * .36 - w * .13, -h - 11, w * .26, 16, 3)) for i in range(3)]
        p.fill(path('M', -13, 0, 'L', -13, -24, 'C', -13, -44, 13, -44, 13, -24, 'L', 13, 0, 'Z'), '#9C5A48', .8)
        p.line(path('M', 0, -94, 'L', 0, -138), '#FFF1DE', 4)
        p.fill(polygon([(2, -138), (38, -126), (2, -114)], 3), '#F2604E')
    with p.moved(1106, 645, 14): p.solid(star(0, 0, 17, .5, 5, .3), '#F27A5C', 4)
    with p.moved(1650, 640, -8):                                                        # a parasol in the sand
        p.rod(path('M', 0, 0, 'L', 0, -190), 9, '#FFF1DE')
        top = path('M', -140, -150, 'C', -120, -232, -50, -262, 0, -262, 'C', 50, -262, 120, -232, 140, -150, 'C', 110, -166, 74, -166, 47,
                   -150, 'C', 20, -166, -20, -166, -47, -150, 'C', -74, -166, -110, -166, -140, -150, 'Z')
        p.solid(top, '#F2604E', 10)
        with p.inside(top):
            p.fill(path('M', 0, -262, 'C', -34, -240, -46, -190, -47, -140, 'L', 47, -140, 'C', 46, -190, 34, -240, 0, -262, 'Z'),
                   '#FFF1DE', .95)
    corners(p, '#063F7C', .5)
    for x in (96, 1824):                                                                # posts of bamboo
        p.solid(rounded(x - 27, -120, 54, 800, 8), '#D99A4A', 10, True)
        for y in (60, 214, 372, 524): p.solid(rounded(x - 31, y, 62, 15, 7), '#B8742F', 4)
    for x, y, t, n in ((-30, 90, 60, 7), (1950, 80, -130, 7)):                               # palm leaves, close to the eye
        for i in range(n): a = t + i * 12; p.fill(leaf(x, y, 430 - i * 14, a, .085), [(0, '#0E6A5C'), (1, '#3FB467')])
    dice = random.Random(4)                                                             # the thatched roof
    for y, c in ((92, '#8C4A28'), (62, '#B56F30'), (30, '#D9973F'), (-8, '#EDB75A')):
        with p.moved(0, 7):
            p.fill(' '.join(leaf(x, y - 90, 98 + dice.uniform(-10, 12), 180 + dice.uniform(-5, 5), .13) for x in range(-10, 1940, 15)),
                   '#4A1F3A', .35)
        p.fill(rounded(0, -130, 1920, y + 84, 1), darker(c, .1))
        straw = [(x, 98 + dice.uniform(-12, 12), 180 + dice.uniform(-5, 5)) for x in range(-10, 1940, 13)]
        for k, tone in enumerate((darker(c, .2), c, lighter(c, .28))):
            p.fill(' '.join(leaf(x, y - 90, long, t, .13) for x, long, t in straw[k::3]), tone)
    lantern_string(p, [(60 + i * 150, 120 + 26 * math.sin(i * math.pi / 2) ** 2) for i in range(13)], ('#FFC23D', '#FF6F7C', '#7FF0C4'), 11)

def coconuts(p):
    p.floor_shadow(8, -4, 140, 24, .6)
    with p.moved(-48, 0):                                                               # a pineapple
        for t in (-54, -32, -12, 10, 30, 52): p.solid(leaf(0, -168, 100 - abs(t) * .5, t, .17), '#3DA85C', 4)
        body = curve([(0, -186), (50, -160), (66, -96), (52, -30), (0, -6), (-52, -30), (-66, -96), (-50, -160)])
        p.solid(body, '#FFB52E', 13, shade=.34)
        with p.inside(body):
            p.line(' '.join(path('M', x, -200, 'L', x + s * 190, 0) for s in (1, -1) for x in range(-250, 260, 34)), '#C96F1F', 4, .5)
    p.solid(path('M', 18, -66, 'C', 20, -16, 50, -2, 80, -2, 'C', 112, -2, 142, -16, 142, -66, 'Z'), '#8C4F34', 9)
    p.solid(oval(80, -66, 62, 17), '#FFFDF4', 6); p.fill(oval(80, -65, 46, 11), [(0, '#D9F4F0'), (1, '#FFFFFF')])
    p.rod(path('M', 90, -64, 'L', 118, -142), 9, '#F2557C');
    for t in range(0, 360, 72): p.solid(leaf(38, -74, 30, t, .46), '#FF6F91', 4)
    p.fill(oval(38, -74, 7), '#FFD84D')

def parrot():
    p = Picture(200, 490, origin=(100, 0)); p.face = (-10, 300); p.line(path('M', 0, 0, 'L', 0, 220), '#F4D9A0', 5)
    with p.moved(0, 90): perch(p)
    return p

def perch(p):
    ring = oval(0, 250, 88, 118); p.line(ring, '#9C5F26', 12); p.line(ring, '#F0B85C', 6)
    for t, c in ((168, '#2F7FE0'), (180, '#F2455C'), (192, '#FFC23D')): p.solid(leaf(4, 300, 92, t, .16), c, 4)
    p.solid(curve([(-6, 168), (30, 176), (42, 214), (40, 268), (20, 322), (-12, 334), (-34, 300), (-40, 244), (-34, 192)]), '#F2455C', 10)
    p.solid(curve([(16, 228), (40, 236), (42, 280), (24, 328), (8, 286)]), '#2F9BE8', 7)
    p.fill(curve([(14, 228), (36, 232), (38, 252), (16, 256)]), '#FFC93D')
    p.fill(oval(-14, 202, 17, 16), '#FFF6EA'); p.fill(oval(-16, 202, 6, 7), '#33184A')
    p.fill(oval(-18, 199, 2.4), '#FFFFFF')
    p.solid(curve([(-30, 200), (-52, 208), (-52, 230), (-42, 222), (-30, 224)]), '#FFB02E', 4)
    p.rod(path('M', -74, 336, 'L', 74, 336), 12, '#C98A3D'); p.line(path('M', -12, 330, 'L', -12, 340), '#FFB02E', 9)
    p.line(path('M', 8, 330, 'L', 8, 340), '#FFB02E', 9)

def boat():
    p = Picture(150, 170, origin=(75, 150))
    p.solid(path('M', -4, -140, 'C', 40, -104, 54, -60, 56, -34, 'L', -4, -30, 'Z'), '#FFF6E8', 5)
    p.solid(path('M', -12, -124, 'C', -34, -90, -48, -60, -50, -34, 'L', -12, -30, 'Z'), '#FF7A6B', 5)
    p.line(path('M', -8, -144, 'L', -8, -20), '#A8623F', 5)
    p.solid(path('M', -62, -24, 'L', 66, -24, 'C', 56, 0, 44, 4, 0, 4, 'C', -44, 4, -54, 0, -62, -24, 'Z'), '#F2B14A', 5)
    p.fill(oval(2, 4, 66, 5), '#E4FFF8', .8); return p

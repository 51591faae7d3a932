"""The great hearth, by night: here the cauldrons cook."""
from witch import *

X, W, TOP_ = 960, 470, 214  # the middle of the fireplace, half its width, and the top of its arch

def arch(grow=0):
    w = W + grow; y = TOP_ - grow
    return path('M', X - w, TABLE + 10, 'L', X - w, y + 190, 'C', X - w, y + 50, X - w * .5, y, X, y, 'C', X + w * .5, y, X + w, y + 50,
                X + w, y + 190, 'L', X + w, TABLE + 10, 'Z')

def hearth(p):
    stones(p, START, 0, END - START, TABLE, '#46479A', NIGHT, 4, 82)
    p.glow(X, 640, 1000, 560, '#FF8F5C', .5)
    for i in range(21):                                                             # the arch of long stones
        t = math.pi * (i + .5) / 21 - math.pi; a, b = t - .07, t + .07
        at = lambda r, u: (X + math.cos(u) * (W + r), TOP_ + 236 + math.sin(u) * (236 + r))
        p.solid(polygon([at(2, a), at(82, a), at(82, b), at(2, b)], 12), mix('#7A6CC4', ('#9A84D6', '#5F56B0', '#C08AB8')[i % 3], .4), 6,
                shade=.3)
    for s in (-1, 1):
        for i, h in enumerate((84, 78, 86)):
            y = TABLE + 4 - sum((84, 78, 86)[:i + 1])
            p.solid(rounded(X + s * (W + 44) - 46, y, 92, h - 5, 14), mix('#7A6CC4', '#9A84D6', i % 2 * .5), 6, shade=.3)
    p.fill(arch(), [(0, '#150B33'), (.5, '#2E1140'), (.8, '#7A2A4A'), (1, '#D9603F')])
    with p.inside(arch()):
        bricks = [rounded(X - W + i * 88 + j % 2 * 44 - 40, TOP_ + j * 46, 82, 40, 8) for j in range(11) for i in range(12)]
        p.fill(' '.join(bricks), [(0, '#3C1F5C', .8), (.6, '#7A2F55', .7), (1, '#E07A4A', .5)])
        p.fill(arch(), p.gradient([(0, '#150B33', 0), (.6, '#150B33', .1), (1, '#150B33', .85)], .5, .9, .8, round=True))
        p.glow(X, TABLE, 520, 380, '#FFB04A', 1)
        p.contact(X - W, TOP_, 2 * W, 60, .5)
    p.line(arch(), '#FFB36B', 6, .55)
    p.solid(rounded(X - 640, 122, 1280, 50, 14), '#8A4F5C', 10, light=.35); p.contact(X - 620, 168, 1240, 34, .5)       # the mantel
    p.line(' '.join(path('M', X - 600 + i * 210, 140 + i % 2 * 12, 'C', X - 540 + i * 210, 134 + i % 2 * 12, X - 500 + i * 210,
                         150 + i % 2 * 12, X - 430 + i * 210, 144 + i % 2 * 12) for i in range(6)), '#4A2148', 3, .5)
    for x, h in ((X - 330, 44), (X - 290, 62), (X + 250, 56), (X + 340, 40)): candle(p, x, 124, h, '#E9C9B8')
    corners(p); p.solid(wide(-14, 44), '#6A3A58', 8)                                  # the beam on which the herbs dry

def coals():
    """The cauldron stands in a ring of stones, on glowing coals."""
    p = Picture(700, 190, origin=(350, 95)); dice = random.Random(4); p.glow(0, 0, 348, 92, '#FF9A4A', .75)
    p.fill(oval(0, 0, 296, 56), '#3A1238')
    p.fill(oval(0, 2, 282, 50), p.gradient([(0, '#FFE07A'), (.5, '#FF8F3C'), (1, '#B8343F')], .5, .5, .55, round=True))
    spots = sorted((math.sin(t) * 262 * k, math.cos(t) * 44 * k) for k, n in ((1, 26), (.76, 20), (.5, 14), (.22, 6))
                   for t in [math.tau * i / n + k for i in range(n)])
    for k, c in enumerate(('#5C2148', '#8A2F48', '#C24A42')):
        p.fill(' '.join(polygon([(x + math.cos(a) * 19 * dice.uniform(.7, 1), y + math.sin(a) * 9 * dice.uniform(.7, 1))
                                 for a in (0, 1.2, 2.5, 3.8, 5)], 5) for x, y in spots[k::3]), [(0, lighter(c, .16)), (1, c)], .85)
    for i in sorted(range(24), key=lambda i: math.cos(i * math.tau / 24)):
        t = i * math.tau / 24; near = .8 + .25 * math.cos(t)
        p.solid(oval(math.sin(t) * 304, math.cos(t) * 58, 42 * near, 21 * near), mix('#6A5CB0', '#8F78CC', i % 3 / 2), 6, light=.45,
                shade=.4)
    return p

"""The perfumer's greenhouse at golden hour: lavender fields behind the panes, flowers below them, and a table with a copper still."""
from common import *
import nature

EDGE, FRONT = 704, 1004                                                          # the table's far and near edge
COPPER, FRAME, SHADE, WINE = '#E08A55', '#1F5F58', '#320F4A', '#8E3566'
SUN_AT = (1010, 392)
VIEW = rounded(0, 0, 1920, EDGE + 6, .1)

def land(tops, low=720): return curve(tops, closed=False) + ' ' + path('L', tops[-1][0], low, 'L', tops[0][0], low, 'Z')

def fields(p):
    x, y = SUN_AT; dice = random.Random(5)
    p.fill(VIEW, [(0, '#5A58A8'), (.24, '#A982C0'), (.42, '#F5A992'), (.56, '#FFD68E'), (1, '#FFD68E')])
    p.glow(x, y, 700, 380, '#FFF0B0', 1); p.fill(oval(x, y, 46), '#FFFBE4')
    for a, b, k, c in ((520, 210, 1, '#FFC4B0'), (1380, 170, 1.2, '#F7B2B8'), (1180, 262, .7, '#FFD9B0'), (250, 280, .9, '#FFC4B0')):
        p.fill(path('M', a - 130 * k, b, 'C', a - 90 * k, b - 26 * k, a - 50 * k, b - 20 * k, a - 30 * k, b - 34 * k, 'C', a, b - 52 * k,
                    a + 50 * k, b - 34 * k, a + 60 * k, b - 18 * k, 'C', a + 90 * k, b - 24 * k, a + 130 * k, b - 8 * k, a + 150 * k, b,
                    'Z'), [(0, c, .9), (1, c, .1)])
    for tops, c, low in (([(-20, 424), (260, 380), (520, 420), (800, 396), (1100, 424), (1420, 372), (1700, 410), (1940, 384)], '#B58AC0',
                          '#E8A8A8'), ([(-20, 452), (320, 430), (640, 458), (960, 438), (1300, 460), (1640, 428), (1940, 450)], '#7F68B0',
                                       '#A878B0')):
        p.fill(land(tops), [(0, c), (.3, low), (1, low)])
    p.fill(land([(-20, 474), (480, 468), (960, 474), (1440, 468), (1940, 476)]), [(0, '#6A9A78'), (1, '#2F5F5C')])
    for k in range(-17, 18):                                                     # rows that meet below the sun
        a, b = x + k * 40, x + k * 170; dark = abs(k) / 30
        p.fill(path('M', a - 8, 474, 'L', a + 8, 474, 'L', b + 56, 710, 'L', b - 56, 710, 'Z'), [(0, mix('#C79AE0', SHADE, dark)),
            (.4, mix('#8656C4', SHADE, dark)), (1, mix('#4F2E92', SHADE, dark))])
        tufts = [(a + (b - a) * t + s * 30 * t, 474 + 236 * t, t) for t in (((i + .5) / 10) ** 1.5 for i in range(10))
                 for s in (-1, 0, 1) if -20 < a + (b - a) * t < 1940]
        p.fill(' '.join(oval(u, v - 5 * t, 2 + 14 * t, 2 + 9 * t) for u, v, t in tufts), mix('#B98CEB', SHADE, dark), .55)
    for a, h in ((1236, 92), (1262, 118), (1292, 84), (706, 86), (730, 64)):
        p.fill(path('M', a, 478 - h, 'C', a + 18, 478 - h * .5, a + 15, 476, a, 478, 'C', a - 15, 476, a - 18, 478 - h * .5, a, 478 - h,
                    'Z'), p.gradient([(0, '#8FA070'), (1, '#2F5F5C')], 0, 0, 1, 0))
    p.fill(rounded(1126, 420, 84, 58, 3), [(0, '#FFD9A8'), (1, '#D98F88')])
    p.fill(polygon([(1116, 424), (1140, 392), (1198, 392), (1220, 424)], 3), '#C0616A')
    p.fill(' '.join(rounded(a, 440, 12, 18, 3) for a in (1142, 1162, 1184)), '#8A4A6C', .8)

def frame(p):
    """Iron ribs with the light behind them: a great arch, and panes at both sides of it."""
    arch = path('M', 560, 720, 'L', 560, 360, 'C', 560, 150, 740, 40, 960, 40, 'C', 1180, 40, 1360, 150, 1360, 360, 'L', 1360, 720)
    ribs = [path('M', x, -10, 'L', x, 720) for x in (60, 230, 395, 1525, 1690, 1860)] + [path('M', -10, 250, 'L', 576, 250),
        path('M', 1344, 250, 'L', 1930, 250), path('M', -10, 470, 'L', 560, 470), path('M', 1360, 470, 'L', 1930, 470)]
    ribs += [path('M', 560, 330, 'L', 1360, 330), path('M', 760, 330, 'L', 760, 720), path('M', 1160, 330, 'L', 1160, 720),
             path('M', 960, 330, 'L', 960, 44), path('M', 960, 330, 'L', 690, 122), path('M', 960, 330, 'L', 1230, 122)]
    for a, w, o in ((90, 90, .12), (610, 60, .1), (1190, 110, .12), (1560, 50, .1)):
        p.fill(polygon([(a, 720), (a + w, 720), (a + w + 260, 0), (a + 260, 0)], 1), '#FFFFFF', o)
    for shapes, w in ((ribs, 11), ([arch], 26)):
        for shape in shapes: p.line(shape, FRAME, w, cap='butt')
        with p.moved(-w * .22, -w * .1):
            for shape in shapes: p.line(shape, '#9CCBA0', w * .2, .75, 'butt')
    p.fill(oval(960, 330, 54), FRAME)
    p.fill(oval(960, 330, 42), p.gradient([(0, '#FFE9B0'), (1, '#F2A06A')], .4, .3, .7, round=True))
    blossom(p, 960, 330, 36, FRAME, '#FFE9B0', 6)
    p.fill(rounded(0, -2, 1920, 30, 2), [(0, '#0F3F40'), (1, FRAME)])

def lavender(p, spikes, light='#C9A2FF', dark='#6A3FB8'):
    """Lavender. Each spike: its foot, its length and its lean. The tips catch the sun."""
    p.line(' '.join(path('M', x, y, 'C', x, y - h * .4, x + t * .4, y - h * .7, x + t, y - h) for x, y, h, t in spikes), '#4F8F6A', 4)
    for tone, low, high, dx in ((dark, .5, 1, 3), (light, .56, 1.06, -3), ('#FFE0D0', .84, 1.08, -5)):
        p.fill(' '.join(oval(x + t * k ** 1.6 + dx + (i % 2 * 2 - 1) * 3, y - h * k, 6.5 * (1.25 - k * .6), 5.5) for x, y, h, t in spikes
                        for i, k in enumerate(low + (high - low) * j / 6 for j in range(7))), tone, (.95, .9, .55)[(low > .5) + (low > .8)])

def bed(p):
    """Flowers along the panes, in their own shade, so that glass shines before them."""
    dice = random.Random(12); p.fill(rounded(0, 640, 1920, 80, .1), [(0, SHADE, 0), (1, SHADE, .7)])
    for c, y, n, long in (('#1C4A4C', 712, 150, 74), ('#2C6A58', 716, 120, 60), ('#4C8F62', 722, 80, 48)):
        p.fill(' '.join(leaf(dice.uniform(-20, 1940), y, dice.uniform(.6, 1.15) * long, dice.uniform(-50, 50)) for _ in range(n)),
               [(0, mix(c, '#FFD08A', .22)), (1, c)])
    lavender(p, [(x + dice.uniform(-16, 16), 716, dice.uniform(84, 128), dice.uniform(-14, 14)) for x in range(10, 1920, 46)], '#9C74DA',
             '#5A349C')
    for i in range(15):
        blossom(p, 60 + i * 128 + dice.uniform(-30, 30), 676 + dice.uniform(-12, 16), 19, ('#E8708E', '#F2A06A', '#F5C9C0')[i % 3],
                '#FFE08A', 6, .92)

def bottle(p, x, y, w, h, c, kind):
    shape = (rounded(x - w / 2, y - h, w, h, w * .24), path('M', x - w * .2, y - h, 'L', x - w * .2, y - h * .7, 'C', x - w * .6,
                                                            y - h * .55, x - w * .62, y, x - w * .3, y, 'L', x + w * .3, y,
                                                            'C', x + w * .62, y, x + w * .6, y - h * .55, x + w * .2, y - h * .7,
                                                            'L', x + w * .2, y - h, 'Z'))[kind]
    p.fill(shape, p.gradient([(0, lighter(c, .5)), (.5, c), (1, darker(c, .5))], .1, 0, .9, 1), .92)
    p.fill(rounded(x - w * .3, y - h * .5, w * .1, h * .34, w * .05), '#FFFFFF', .6)
    p.solid(rounded(x - w * .2, y - h - 10, w * .4, 16, 5), '#C98A5A', 3)

def shelves(p, x, flip):
    """Copper pots and bottles before the panes; x is the middle."""
    for row, y in enumerate((330, 520)):
        p.contact(x - 130, y + 12, 260, 26, .3); p.solid(rounded(x - 150, y, 300, 17, 6), '#B5694A', 5)
        [p.rod(path('M', x + s * 118, y + 16, 'C', x + s * 118, y + 44, x + s * 140, y + 50, x + s * 140, y + 66), 7, FRAME)
         for s in (-1, 1)]
        for i in range(4):
            a = x - 105 + i * 70; c = ('#F0709A', '#F5B04A', '#8F6AE0', '#5FBFA8', '#E8805A')[(i * 2 + row + flip) % 5]
            if (i + row + flip) % 4 == 1:
                p.solid(path('M', a - 34, y - 52, 'C', a - 40, y - 12, a - 28, y, a - 18, y, 'L', a + 18, y, 'C', a + 28, y, a + 40, y - 12,
                             a + 34, y - 52, 'Z'), COPPER, 6, light=.5, shade=.45)
                p.solid(rounded(a - 38, y - 60, 76, 13, 6), COPPER, 4)
                p.rod(path('M', a - 30, y - 58, 'C', a - 24, y - 92, a + 24, y - 92, a + 30, y - 58), 6, COPPER)
            else: bottle(p, a, y, 50, (86, 74, 98)[(i + row) % 3], c, (i + flip) % 2)

def vines(p):
    """Vines that hang from the beam at both ends."""
    dice = random.Random(9); leaves = []
    for x in (*range(-10, 480, 26), *range(1450, 1940, 26)):
        far = min(x, 1920 - x); drop = max(30, 190 - far * .34) * dice.uniform(.7, 1.2)
        leaves += [(x + dice.uniform(-14, 14), drop * j / 7 - 12, dice.uniform(30, 48), dice.uniform(130, 230)) for j in range(7)]
    for k, c in enumerate(('#0F4442', '#1F6A54', '#4A9460')):
        p.fill(' '.join(leaf(x, y - k * 7, r, t, .36) for x, y, r, t in leaves[k::3]), [(0, mix(c, SHADE, .4)), (1, c)])
    for i, (x, y, *_) in enumerate(leaves[3::9]): blossom(p, x, y + 18, 15, ('#FFE9DA', '#F7A8B8')[i % 2], '#FFC95A')

def lantern():
    p = Picture(200, 300, origin=(100, 0)); p.glow(0, 198, 98, 98, '#FFD27A', .8); p.line(path('M', 0, 0, 'L', 0, 118), '#C98A5A', 5)
    p.solid(polygon([(0, 104), (46, 146), (-46, 146)], 8), COPPER, 6, light=.5); body = taper(0, 146, 76, 62, 96, 8)
    p.fill(body, '#FFE9B0', .55); p.glow(0, 206, 36, 44, '#FFFFFF', .95)
    p.fill(path('M', 0, 172, 'C', 7, 190, 14, 196, 12, 210, 'C', 10, 222, -10, 222, -12, 210, 'C', -14, 196, -5, 190, 0, 172, 'Z'),
           [(0, '#FF9A4A'), (.6, '#FFE28A')])
    p.solid(rounded(-12, 218, 24, 24, 5), '#FFF3DC', 3)
    p.line(' '.join(path('M', x, 146, 'L', x * .82, 242) for x in (-36, 0, 36)), '#B5694A', 5)
    p.solid(rounded(-42, 238, 84, 17, 7), COPPER, 5, light=.5); p.save('greenhouse-swings.svg', foot=(0, 0))

def butterfly():
    p = Picture(80, 70, origin=(40, 35)); nature.butterfly(p, '#FFD25E', '#FF9C6A', DARK); p.save('greenhouse-floats.svg', centre=(0, 0))

def greenhouse():
    p = Picture(1920, 720); fields(p); frame(p)
    for a, b in ((180, 330), (620, 760), (1150, 1330), (1560, 1750)):
        p.fill(polygon([(SUN_AT[0] - 8, SUN_AT[1]), (SUN_AT[0] + 8, SUN_AT[1]), (b, 720), (a, 720)], 1),
               [(0, '#FFF0B8', .34), (1, '#FFE0A0', 0)])
    for x, flip in ((146, 0), (1778, 1)): shelves(p, x, flip)
    bed(p); vines(p); p.fill(VIEW, p.gradient([(0, SHADE, 0), (.5, SHADE, 0), (1, SHADE, .6)], .52, .56, .72, round=True))
    p.save('greenhouse-room.svg', corner=(0, 0), swings=[(330, 20), (1600, 20)], floats=[(700, 250), (1240, 300)])

# ------------------------------------------------------------------ the table
def still(p):
    """A copper still over a small fire; 0, 0 is its foot."""
    p.floor_shadow(0, 0, 170, 24, .7); p.rod(path('M', 10, -330, 'C', 30, -420, 130, -410, 150, -300, 'L', 176, -120), 26, COPPER)
    p.solid(rounded(-118, -112, 236, 112, 20), '#8A4A5C', 9)
    p.line(' '.join(path('M', -110, y, 'L', 110, y) for y in (-78, -42)) + ' ' + ' '.join(path('M', x, y, 'L', x, y + 34)
        for x, y in ((-70, -112), (76, -112), (-96, -76), (98, -76), (-70, -42), (72, -42))), '#4A2350', 4, .5)
    hole = path('M', -50, -8, 'L', -50, -50, 'C', -50, -84, 50, -84, 50, -50, 'L', 50, -8, 'Z'); p.fill(hole, '#3A1030')
    with p.inside(hole):
        p.glow(0, -18, 62, 52, '#FF9A4A', 1)
        for x, h, c in ((-22, 40, '#FF8A4A'), (20, 46, '#FF8A4A'), (0, 58, '#FFB84A'), (-8, 30, '#FFF0A8'), (12, 26, '#FFF0A8')):
            p.fill(path('M', x, -8 - h, 'C', x + 6, -8 - h * .6, x + 18, -30, x + 13, -8, 'L', x - 13, -8, 'C', x - 18, -30, x - 6,
                        -8 - h * .6, x, -8 - h, 'Z'), c)
    pot = path('M', -58, -262, 'C', -156, -236, -156, -116, -104, -104, 'L', 104, -104, 'C', 156, -116, 156, -236, 58, -262, 'Z')
    p.solid(pot, COPPER, 14, light=.6, shade=.5)
    with p.inside(pot):
        p.line(path('M', -150, -180, 'C', -60, -160, 60, -160, 150, -180), '#8E4A3E', 7, .5)
        p.fill(' '.join(oval(x, -172 + abs(x) * -.05, 4) for x in range(-126, 130, 28)), '#FFE0B0', .8)
    p.line(curve([(-118, -180), (-108, -216), (-82, -240)], closed=False), '#FFF6E0', 13, .8)
    p.solid(path('M', -50, -262, 'C', -64, -300, -40, -352, 4, -352, 'C', 44, -352, 62, -300, 50, -262, 'Z'), COPPER, 10, light=.6,
            shade=.45)
    p.solid(rounded(-66, -274, 132, 20, 9), '#F2C069', 5)
    p.line(curve([(-34, -292), (-28, -318), (-12, -334)], closed=False), '#FFF6E0', 9, .8)

def basket(p):
    """A basket of cut lavender and roses; 0, 0 is its foot."""
    dice = random.Random(2); p.floor_shadow(4, 0, 136, 22, .7)
    lavender(p, [(x * .8, -84, dice.uniform(110, 170), x * .62) for x in range(-96, 100, 13)])
    p.fill(' '.join(leaf(x, -78, dice.uniform(40, 66), x * .8) for x in range(-90, 94, 16)), '#3F8A62')
    for i, (x, y) in enumerate(((-70, -104), (-22, -122), (30, -108), (76, -98))):
        blossom(p, x, y, 32, ('#F5708C', '#FFC08A')[i % 2], '#FFE9B0', 7)
    body = path('M', -118, -90, 'C', -60, -74, 60, -74, 118, -90, 'L', 92, -10, 'C', 50, 4, -50, 4, -92, -10, 'Z')
    p.solid(body, '#D9995A', 10)
    with p.inside(body):
        p.fill(' '.join(rounded(-124 + i * 24 + j % 2 * 12, -86 + j * 22, 20, 17, 7) for j in range(4) for i in range(11)), '#F5CB8C', .7)
    p.line(path('M', -116, -90, 'C', -60, -74, 60, -74, 116, -90), '#F0BE7C', 13)

def hedgehog():
    p = Picture(240, 176, origin=(120, 158)); p.face = (-60, -50); dice = random.Random(3); p.floor_shadow(4, -3, 96, 14, .7)
    back = curve([(-74, -16), (-66, -74), (-24, -118), (32, -112), (78, -66), (86, -14), (4, -4)])
    spikes = [(math.cos(a) * r * 82 + 6, -18 - math.sin(a) * r * 92, a) for r in (1, .78, .55, .32) for a in (math.pi * (i + r * 2 % 1) / 13
        for i in range(14))]
    for s, c in ((30, '#7A4A5C'), (22, '#B07A6A')):
        p.fill(back + ' ' + ' '.join(leaf(x, y, s, 90 - math.degrees(a), .22) for x, y, a in spikes), c)
    p.fill(' '.join(leaf(x, y, 14, 90 - math.degrees(a), .2) for x, y, a in spikes), '#FFE0B8', .8)
    p.solid(path('M', -26, -84, 'C', -70, -90, -88, -52, -104, -42, 'C', -108, -32, -96, -22, -80, -18, 'C', -40, 0, 4, -8, 2, -46,
                 'C', 0, -68, -8, -82, -26, -84, 'Z'), '#FFDDB8', 8)
    p.fill(oval(-103, -38, 9, 8), DARK); p.fill(oval(-106, -41, 3), '#FFFFFF')
    p.solid(oval(-12, -82, 15), '#E8A888', 4); p.fill(oval(-56, -54, 7, 8.5), DARK)
    p.fill(oval(-58, -57, 2.6), '#FFFFFF'); p.fill(oval(-38, -36, 11, 8), '#F58FA0', .6)
    p.line(path('M', -90, -26, 'C', -82, -20, -72, -22, -68, -28), DARK, 3.4)
    for x in (-46, 40): p.solid(oval(x, -6, 17, 8), '#E8A888', 4)
    p.save('table-nods.svg', foot=(0, 0))

def table():
    """The table: stained wood with copper let in, and the last sun through the ribs."""
    p = Picture(1920, 378, origin=(0, 2 - EDGE)); dice = random.Random(7)
    y, h, top = EDGE, 34, rounded(0, EDGE, 1920, FRONT + 8 - EDGE, .1)
    while y < FRONT:
        p.fill(rounded(0, y, 1920, h + 2, .1), [(0, mix(WINE, '#FFB08A', dice.uniform(.12, .24))), (.3, WINE),
                                                (1, mix(WINE, SHADE, dice.uniform(.12, .24)))])
        p.line(' '.join(path('M', x, y + k * h, 'C', x + 130, y + k * h - 5, x + 240, y + k * h + 6, x + dice.uniform(260, 460), y + k * h)
                        for k in (.32, .6) for x in (dice.uniform(-100, 500) + 560 * i for i in range(4))), SHADE, 2.4, .22)
        for i in range(3): x = dice.uniform(80, 640) + 640 * i; p.line(path('M', x, y + 2, 'L', x + (x - 960) * .05, y + h), SHADE, 3, .4)
        p.fill(rounded(0, y + h - 2, 1920, 4, .1), SHADE, .5)
        p.fill(rounded(0, y + h + 2, 1920, 2.4, .1), '#FFC8A0', .26); y += h; h *= 1.24
    with p.inside(top):
        for x, w in ((310, 120), (560, 170), (830, 110), (990, 150), (1220, 190), (1500, 120)):
            k = (x + w / 2 - SUN_AT[0]) * .42
            p.fill(polygon([(x, EDGE), (x + w, EDGE), (x + w * 1.3 + k, FRONT + 10), (x - w * .3 + k, FRONT + 10)], 1),
                   [(0, '#FFB070', .42), (1, '#FF8F70', .08)])
    p.fill(top, p.gradient([(0, SHADE, 0), (.5, SHADE, 0), (1, SHADE, .62)], .5, .4, .7, round=True))
    p.fill(rounded(0, EDGE - 2, 1920, 9, .1), [(0, '#FFE9C0'), (1, '#C97A4C')]); p.contact(0, EDGE + 7, 1920, 26, .4)
    p.fill(rounded(0, 982, 1920, 6, .1), [(0, '#FFD9A0'), (1, '#C97A4C')], .85)
    for x, y, c, a in ((420, 742, '#F58FA0', 20), (470, 752, '#FFC08A', -30), (1330, 744, '#F58FA0', 12), (1560, 890, '#FFC08A', 50),
                       (380, 900, '#F58FA0', -20), (1484, 968, '#C9A2FF', 10), (300, 968, '#C9A2FF', 35)):
        with p.moved(x, y, a):
            p.fill(oval(2, 5, 17, 7), SHADE, .4)
            p.fill(curve([(-17, 0), (0, -8), (17, -1), (0, 8)]), p.gradient([(0, lighter(c, .4)), (1, c)], 0, 0, 1, 0))
    p.solid(rounded(-20, FRONT, 1960, 30, 12), COPPER, 8, light=.5)
    p.fill(rounded(0, 1034, 1920, 50, .1), [(0, '#0F3F40'), (1, '#1F5F58')])
    for x in range(60, 1920, 200): p.solid(rounded(x - 88, 1044, 176, 60, 14), '#2F7F74', 5); p.solid(oval(x, 1070, 13, 9), COPPER, 3)
    p.contact(0, 1034, 1920, 18, .4)
    p.save('table-room.svg', corner=(0, 0), nods=[(262, 796)])

def tray():
    """A copper tray with a lace of paper, and flowers round the finished perfume."""
    p = Picture(820, 200, origin=(410, 110)); p.floor_shadow(6, 26, 396, 52, .8)
    p.fill(oval(0, 12, 356, 52), darker(COPPER, .5)); p.solid(oval(0, 0, 360, 54), COPPER, 9, light=.6)
    p.fill(oval(0, 0, 330, 46), [(0, '#A8523E'), (1, '#F0A56E')])
    edge = [(math.cos(i * math.pi / 22) * 282 * (1, .94)[i % 2], math.sin(i * math.pi / 22) * 39 * (1, .9)[i % 2]) for i in range(44)]
    p.fill(curve(edge), [(0, '#F5DCCB'), (1, '#FFF8EC')])
    p.fill(' '.join(oval(math.cos(i * math.pi / 11) * 248, math.sin(i * math.pi / 11) * 33, 7, 3) for i in range(22)), COPPER, .6)
    for s in (-1, 1):
        for turn, long in ((78, 96), (64, 84), (96, 80)): p.fill(leaf(s * 262, 6, long, s * turn, .24), [(0, '#5FAE72'), (1, '#2C6A58')])
        with p.moved(s * 284, 8, s * 62): lavender(p, [(x, 30, 108, x * .9) for x in (-14, 0, 14)])
        for x, y, r, c in ((300, -12, 31, '#F5708C'), (326, 14, 26, '#FFC08A')): blossom(p, s * x, y, r, c, '#FFE08A', 6)
    p.save('tray.svg', foot=(0, 0))

def stands():
    """Things that stand at the table's ends."""
    p = Picture(390, 460, origin=(176, 430)); still(p); p.save('still.svg', foot=(0, 0))
    p = Picture(320, 300, origin=(160, 272)); basket(p); p.save('basket.svg', foot=(0, 0))

def all_greenhouse(): greenhouse(); lantern(); butterfly(); table(); stands(); hedgehog(); tray()

"""The dressmaker's room under a sunny glass roof: the town behind its great window, bolts of cloth, a sewing machine, and a kitten with a
ball of wool.

It is drawn on the stage's 1920 x 1080, and reaches beyond it: to the sides for wide screens, and a whole screen up, where the dummy
hangs. What moves in it are pictures of their own. """
from common import *

LEFT, TOP, W, H = -500, -1120, 2920, 2280
BEAM, SILL, FLOOR = -170, 676, 862  # the roof's lowest beam, the window's lower edge, the floor's far edge
EYE = 800, 560                                                                      # the vanishing point
WINDOW = 34, 1290                                                                   # the window's left and right end
FRAME, PANEL, BRICK, SHADE = '#FFF6E6', '#178A94', '#DB6450', '#3E1F6E'
CLOTHS = ['#F4457F', '#FFC23D', '#2FB8AE', '#8A72EE', '#FF8A4C', '#4FB0F0', '#8CCB3F', '#E0567F']


def band(y, h, x=LEFT, w=W): return sheet(x, y, w, h)
# the x at height y of a line to the vanishing point that passes x at the height `line`
def deep(x, y, line): return EYE[0] + (x - EYE[0]) * (y - EYE[1]) / (line - EYE[1])


def cloud(p, x, y, s, o=1):
    puffs = [(-150, -18, 52), (-84, -58, 74), (6, -88, 94), (98, -50, 76), (160, -16, 50)]
    shape = ' '.join(oval(x + a * s, y + b * s, r * s, r * s * .86) for a, b, r in puffs) + ' ' + rounded(x - 200 * s, y - 44 * s, 408 * s,
        68 * s, 34 * s)
    p.fill(shape, [(0, '#FFFFFF', o), (.6, '#FFF3E4', o), (1, '#BFD9F2', o * .8)])


def town(p):
    dice = random.Random(9); base = SILL + 10
    p.fill(curve([(LEFT, 560), (-60, 500), (260, 548), (560, 490), (860, 540), (1130, 486), (1400, 530)], False) + ' ' + path('L', 1400,
        base, 'L', LEFT, base, 'Z'), [(0, '#4FB0B8'), (1, '#86D0B4')])
    for low, high, walls, roof, o in ((70, 130, ('#F7D9B8', '#F4C6B4'), '#E59A84', .35), (30, 84, ('#FFE6BC', '#FBD0B0', '#F3E3D2'),
        '#D9604E', .6)):
        a = WINDOW[0] - 40; lit = []
        while a < WINDOW[1]:
            b, t = dice.uniform(84, 140), base - dice.uniform(low, high); rise = dice.uniform(26, 46)
            p.fill(sheet(a, t, b, 200), dice.choice(walls))
            p.fill(sheet(a + b * .7, t - rise, 13, rise), darker(roof, .2))
            p.fill(polygon([(a - 7, t + 4), (a + b * .3, t - rise), (a + b * .7, t - rise), (a + b + 7, t + 4)], 4),
                   [(0, lighter(roof, .3)), (1, roof)])
            lit += [rounded(a + 15 + i * 27, t + 18, 13, 20, 3) for i in range(int((b - 16) // 27))]; a += b + dice.choice((0, 0, 26))
        p.fill(' '.join(lit), '#5A93B8', o)
    for x, r in ((110, 58), (420, 46), (980, 54), (1220, 66)):
        p.fill(' '.join(oval(x + a * r, base - 20 + b * r, r * .6) for a, b in ((-.6, 0), (0, -.5), (.6, 0), (0, .2))),
               [(0, '#8FD07A'), (1, '#2F9C84')])


def roof(p):
    """The glass roof, from the beam towards the viewer."""
    for i in range(-7, 13):
        x = EYE[0] + (i - 2.5) * 176; a, b = deep(x, BEAM, BEAM), deep(x, TOP, BEAM)
        if i % 3 == 0:
            p.fill(polygon([(a + 30, BEAM), (a + 84, BEAM), (deep(x + 84, TOP, BEAM), TOP), (deep(x + 30, TOP, BEAM), TOP)], 1),
                   '#FFFFFF', .16)
        p.fill(polygon([(a - 6, BEAM), (a + 6, BEAM), (b + 17, TOP), (b - 17, TOP)], 1), p.gradient([(0, '#FFFFFF'), (.5, FRAME),
            (1, '#C9B6DC')], 0, 0, 1, 0))
    for y, h in ((-282, 12), (-448, 17), (-700, 24), (-1050, 34)):
        p.solid(band(y, h), FRAME, 4, light=.4, shade=.16); p.fill(band(y + h, h * .6), [(0, SHADE, .22), (1, SHADE, 0)])
    p.solid(band(BEAM - 10, 48), FRAME, 8, shade=.2); p.contact(LEFT, BEAM + 38, W, 26, .3)


def gallery(p):
    """The wall above the beam, before which the dummy hangs while it is dressed: calm in the middle, full of cloth at both sides."""
    top, low = -860, BEAM - 10
    p.fill(band(top, low - top), [(0, '#FFD9C2'), (.6, '#FFE9D2'), (1, '#F8CFBE')])
    for x in range(LEFT, LEFT + W, 120): p.fill(sheet(x, top, 60, low - top), '#FFFFFF', .28)
    p.glow(750, -600, 520, 420, '#F0708E', .8)
    for x in (-470, 20, 1180, 1690): shelf(p, x, -600, 4, x // 40 % 8)
    x, c = 1010, '#2FB8AE'                                                             # the sketch of a dress, beside the widest one
    p.solid(rounded(x, -700, 118, 156, 10), '#FFFFFF', 6, shade=.1); p.line(rounded(x + 8, -692, 102, 140, 6), c, 5, .6)
    p.fill(polygon([(x + 46, -672), (x + 72, -672), (x + 68, -636), (x + 94, -572), (x + 24, -572), (x + 50, -636)], 4), c, .8)
    p.solid(band(top - 20, 44), FRAME, 8, shade=.2); p.contact(LEFT, top + 24, W, 26, .3)
    bunting(p, LEFT, 800, top + 26, 60, 14); bunting(p, 800, LEFT + W, top + 26, 60, 16, 3)
    p.solid(band(low - 60, 60), PANEL, 6, light=.3); p.solid(band(BEAM - 10, 48), FRAME, 8, shade=.2)


def window(p):
    x, w = WINDOW[0], WINDOW[1] - WINDOW[0]
    p.fill(polygon([(x + 60, SILL), (x + 420, BEAM + 40), (x + 560, BEAM + 40), (x + 200, SILL)], 1), '#FFFFFF', .13)
    p.fill(polygon([(x + 250, SILL), (x + 610, BEAM + 40), (x + 650, BEAM + 40), (x + 290, SILL)], 1), '#FFFFFF', .13)
    for i in range(7): p.solid(sheet(x + i * w / 6 - 8, BEAM + 36, 16, SILL - BEAM - 30), FRAME, 4, True, shade=.2)
    for y in (96, 398): p.solid(sheet(x, y, w, 14), FRAME, 4, shade=.2)


def bolt(p, x, y, r, c):
    """A roll of cloth, from its end."""
    p.fill(oval(x + 4, y + 7, r), SHADE, .4); p.solid(oval(x, y, r), c, 6, light=.45)
    p.line(curve([(x + math.cos(a * .8) * r * (.1 + a * .055), y + math.sin(a * .8) * r * (.1 + a * .055)) for a in range(14)], False),
           darker(c, .4), 4, .6)
    p.fill(oval(x, y, r * .16), '#FFE9C4')


def spool(p, x, y, s, c):
    with p.moved(x, y, scale=s):
        p.fill(oval(4, 0, 38, 7), SHADE, .35); p.solid(rounded(-27, -72, 54, 62, 8), c, 6, True, light=.45)
        p.line(' '.join(path('M', -25, -62 + k * 10, 'C', -8, -57 + k * 10, 8, -57 + k * 10, 25, -62 + k * 10) for k in range(5)),
               darker(c, .4), 2.6, .5)
        p.solid(rounded(-34, -13, 68, 13, 6), '#E7A060', 3); p.solid(oval(0, -75, 34, 9), '#F4BC7C', 3)


def shelf(p, x, y, n, start=0):
    """Shelves on the bricks: bolts of cloth above, threads below."""
    w = n * 104 + 44; h = 344
    with p.moved(14, 16): p.fill(rounded(x, y, w, h, 16), SHADE, .4)
    p.solid(rounded(x, y, w, h, 16), '#F0B060', 10, light=.4)
    p.fill(rounded(x + 16, y + 16, w - 32, h - 32, 8), [(0, '#6E2A5A'), (1, '#A8485C')])
    for k in range(n):
        bolt(p, x + 74 + k * 104, y + 76, 46, CLOTHS[(k * 3 + start) % 8])
        bolt(p, x + 74 + k * 104, y + 176, 36, CLOTHS[(k * 5 + start + 3) % 8]) if (k + start) % 4 != 2 else None
    for f in (120, 212):
        p.solid(rounded(x + 10, y + f, w - 20, 13, 4), '#FFCB84', 3)
        p.fill(sheet(x + 16, y + f + 13, w - 32, 22), [(0, SHADE, .4), (1, SHADE, 0)])
    for k in range(int((w - 40) / 74)): spool(p, x + 56 + k * 74, y + h - 16, .92, CLOTHS[(k * 3 + start + 1) % 8])


def bricks(p, x, w):
    dice = random.Random(int(w)); top = BEAM + 36
    p.fill(sheet(x, top, w, FLOOR - top), [(0, '#A83F4C'), (.45, BRICK), (1, '#E77E58')])
    lit, dark, joints = [], [], []
    for j in range(int((FLOOR - top) / 42) + 1):
        y = top + j * 42; joints.append(path('M', x, y, 'L', x + w, y)); a = x - (j % 2) * 48
        while a < x + w:
            if a > x: joints.append(path('M', a, y, 'L', a, y + 42))
            if a >= x and a + 96 <= x + w and dice.random() < .3: dice.choice((lit, dark)).append(sheet(a + 3, y + 3, 90, 36))
            a += 96
    p.fill(' '.join(lit), '#FFC08A', .3); p.fill(' '.join(dark), '#7A1F52', .22)
    p.line(' '.join(joints), '#8E2F4C', 5, .38, cap='butt'); p.line(' '.join(joints[::3]), '#FFD9B0', 2, .3, cap='butt')


def jar(p, x, y, colours, lid, h=108):
    """Buttons behind glass."""
    dice = random.Random(int(x)); body = rounded(x - 42, y - h, 84, h, [16, 16, 18, 18])
    p.fill(oval(x + 8, y, 50, 7), SHADE, .4); p.fill(body, '#D9F4FF', .45)
    with p.inside(rounded(x - 37, y - h * .82, 74, h * .82 - 5, [3, 3, 14, 14])):
        for j in range(5):
            for i in range(4):
                a, b, r, c = x - 36 + i * 24 + dice.uniform(-4, 4) + (j % 2) * 9, y - 12 - j * 19, dice.uniform(12,
                    15), dice.choice(colours)
                p.fill(oval(a, b, r), p.gradient([(0, lighter(c, .5)), (1, darker(c, .2))], .2, 0, .8, 1))
                p.fill(' '.join(oval(a + k * 3.4, b + m * 3.4, 1.9) for k in (-1, 1) for m in (-1, 1)), darker(c, .6))
    p.line(body, '#FFFFFF', 4, .6); p.fill(rounded(x - 32, y - h + 10, 9, h - 30, 4), '#FFFFFF', .65)
    p.solid(rounded(x - 38, y - h - 19, 76, 25, 9), lid, 5, light=.45)


def rolls(p):
    """Cloth that stands in a basket; 0, 0 is its foot."""
    p.floor_shadow(12, -4, 120, 24, .6)
    for x, turn, h, c in ((-44, -9, 300, '#8A72EE'), (42, 10, 286, '#2FB8AE'), (0, 1, 336, '#F4457F'), (-20, -5, 232, '#FFC23D'),
                          (26, 6, 214, '#4FB0F0')):
        with p.moved(x, -30, turn):
            p.solid(rounded(-25, -h, 50, h, 10), c, 7, True, light=.4)
            p.solid(oval(0, -h + 3, 25, 8), lighter(c, .5), 3); p.line(oval(0, -h + 3, 13, 4), darker(c, .3), 2.5, .6)
            p.line(path('M', 12, -h + 16, 'L', 12, 0), darker(c, .4), 3, .4)
    shape = polygon([(-92, -124), (92, -124), (74, 0), (-74, 0)], 16); p.solid(shape, '#E09A4A', 9, light=.4)
    with p.inside(shape):
        for j in range(5):
            p.line(' '.join(path('M', -92 + i * 34 + (j % 2) * 17, -106 + j * 25, 'C', -84 + i * 34 + (j % 2) * 17, -116 + j * 25,
                                 -70 + i * 34 + (j % 2) * 17, -116 + j * 25, -62 + i * 34 + (j % 2) * 17, -106 + j * 25) for i in range(6)),
                   '#8E4A2E', 5, .45)
    p.solid(rounded(-99, -136, 198, 24, 12), '#F4B868', 6, light=.45)


def machine(p):
    """A sewing machine; 0, 0 is the middle of its foot."""
    c = '#1FB5AC'; p.fill(oval(10, 0, 210, 15), SHADE, .4); p.solid(rounded(-186, -44, 372, 44, 16), c, 9, light=.4)
    p.fill(rounded(-176, -40, 190, 7, 3), '#FFFFFF', .6)
    p.solid(path('M', 84, -40, 'L', 92, -158, 'L', -96, -158, 'C', -100, -140, -104, -132, -110, -122, 'L', -166, -122, 'C', -178, -190,
                 -170, -248, -122, -250, 'L', 130, -250, 'C', 164, -250, 176, -226, 174, -196, 'L', 168, -40, 'Z'), c, 13, light=.45)
    p.line(path('M', -138, -206, 'L', 140, -206), '#FFE9B0', 8); p.fill(heart(-132, -166, 15), '#FFE9B0')
    p.fill(blossom(20, -182, 17) + ' ' + blossom(60, -178, 13), '#FFB3D1')
    p.fill(oval(20, -182, 5) + ' ' + oval(60, -178, 4), SUN)
    p.rod(path('M', -138, -122, 'L', -138, -72), 8, STEEL); p.solid(rounded(-156, -66, 36, 11, 4), STEEL, 3)
    p.line(path('M', -138, -76, 'L', -138, -48), '#EDEAF8', 4)
    p.solid(rounded(176, -222, 30, 82, 13), '#FF8A4C', 7, True, light=.5); spool(p, 84, -250, .8, '#F4457F')
    p.rod(path('M', -60, -250, 'L', -60, -282), 5, GOLD)
    p.line(path('M', 64, -280, 'C', 10, -308, -40, -306, -60, -284, 'C', -110, -270, -150, -230, -140, -120), '#F4457F', 3)
    cloth = path('M', -230, -52, 'C', -190, -66, -80, -64, -30, -54, 'C', -40, -30, -60, -6, -66, 40, 'C', -110, 62, -190, 60, -240, 44,
                 'C', -244, 8, -240, -24, -230, -52, 'Z')
    p.solid(cloth, '#FFD23F', 7, light=.5)
    with p.inside(cloth):
        p.fill(' '.join(oval(-232 + i * 34 + (j % 2) * 17, -44 + j * 20, 6) for i in range(7) for j in range(5)), '#F4457F')
    p.line(path('M', -138, -58, 'L', -150, 52), '#FFFFFF', 3.5, .9)


def sewing_table(p, x, y):
    for a in (x - 232, x + 232): p.solid(taper(a, y, 36, 22, 232, 6), '#D97F4A', 6, True)
    p.fill(sheet(x - 240, y + 22, 480, 70), [(0, SHADE, .4), (1, SHADE, 0)])
    for a, c in ((x + 36, '#FFB3C8'), (x + 152, '#FFE0A0')):
        p.solid(rounded(a - 54, y + 28, 108, 58, 10), c, 6); p.solid(oval(a, y + 57, 10), GOLD, 3)
    p.solid(rounded(x - 274, y - 6, 548, 38, 14), '#F4B069', 8, light=.45); p.fill(rounded(x - 262, y - 2, 524, 8, 4), '#FFF3D4', .7)


def floor(p):
    p.fill(band(FLOOR, 300), [(0, '#B9623E'), (.25, '#DE8F4E'), (1, '#F5B662')]); lines = []
    for i in range(-18, 20): a = EYE[0] + i * 92; lines.append(path('M', a, FLOOR, 'L', deep(a, 1160, FLOOR), 1160))
    p.line(' '.join(lines), '#8E3F3A', 3.5, .42); dice = random.Random(3)
    for _ in range(46):
        a, y = EYE[0] + dice.randrange(-14, 15) * 92, dice.uniform(FLOOR + 12, 1140)
        p.line(path('M', deep(a, y, FLOOR), y, 'L', deep(a + 92, y, FLOOR), y), '#8E3F3A', 3, .4)
    for i in range(6):                                                              # the sun comes in through the window
        a = WINDOW[0] + 40 + i * 210
        for y, z in ((FLOOR + 14, FLOOR + 92), (FLOOR + 106, FLOOR + 250)):
            k = lambda x, at: x + (at - FLOOR) * (.5 + (x - 500) * .0011)
            p.fill(polygon([(k(a, y), y), (k(a + 172, y), y), (k(a + 172, z), z), (k(a, z), z)], 3), '#FFF0A8', .36)
    p.contact(LEFT, FLOOR, W, 34, .4)
    x, y = 826, 1006; p.floor_shadow(x + 8, y + 12, 590, 112, .5)
    for r, c in ((548, '#C22F6E'), (516, '#FFD98A'), (496, '#E8487F'), (396, '#FF8FAE'), (380, '#E8487F')):
        p.solid(oval(x, y, r, r * .19), c, 5 if r > 540 else 0, light=.25, shade=.12)
    dashes(p, oval(x, y, 446, 84.7), '#FFE9C4', 6, '20 16', .8); p.glow(x - 60, y - 8, 400, 66, '#FFE9B0', .5)


def bunting(p, a, b, y, sag, n, start=0):
    at = lambda t: (a + (b - a) * t, y + sag * 4 * t * (1 - t)); p.line(curve([at(i / 12) for i in range(13)], False), '#FFF6E6', 5)
    for i in range(n):
        (x, u), (z, v) = at((i + .08) / n), at((i + .92) / n); c = CLOTHS[(i * 3 + start) % 8]
        flag = polygon([(x, u), (z, v), ((x + z) / 2, (u + v) / 2 + (z - x) * 1.05)], [2, 2, 6])
        p.solid(flag, c, 5, light=.35)
        with p.inside(flag):
            p.fill(' '.join(oval(x + 8 + k * 22 + (j % 2) * 11, u + 12 + j * 18, 4.5) for k in range(5) for j in range(4)),
                   '#FFFFFF', .6) if i % 2 else p.line(' '.join(path('M', x, u + 14 + j * 20, 'L', z, v + 14 + j * 20) for j in range(4)),
                                                       '#FFFFFF', 6, .5)


def room():
    p = Picture(W, H, origin=(-LEFT, -TOP))
    p.fill(band(TOP, 1900), [(0, '#1273CC'), (.3, '#2F9AE4'), (.62, '#45AEE8'), (.84, '#74C8EC'), (.94, '#BFE6DC')])
    p.glow(1290, -640, 620, colour='#FFF0A0', opacity=.8); p.fill(oval(1290, -640, 92), '#FFFBDC')
    for x, y, s, o in ((250, -700, 1.5, .95), (1760, -420, 1.3, .9), (1000, -330, .8, .7), (2180, -860, 1.2, .8), (-260, -380, 1.1, .8),
                       (300, 290, .72, .9), (1010, 214, .9, .85), (640, 420, .5, .7)):
        cloud(p, x, y, s, o)
    town(p)
    p.fill(sheet(WINDOW[0], 470, WINDOW[1] - WINDOW[0], 220), [(0, '#4A9CCB', 0), (.5, '#4A9CCB', .42), (1, '#4A9CCB', .5)])
    roof(p); gallery(p); window(p); bricks(p, LEFT, WINDOW[0] - LEFT); bricks(p, WINDOW[1], LEFT + W - WINDOW[1])
    for x in WINDOW: p.solid(sheet(x - 20, BEAM + 36, 40, FLOOR - BEAM), FRAME, 8, True, shade=.24)
    x, w = WINDOW[0] + 20, WINDOW[1] - WINDOW[0] - 40; p.fill(sheet(x, SILL, w, 190), [(0, '#0E6478'), (1, PANEL)])
    for i in range(7): p.solid(rounded(x + 14 + i * (w - 10) / 7, SILL + 48, (w - 10) / 7 - 18, 112, 12), '#27A3A4', 6, light=.25)
    p.solid(rounded(x - 30, SILL - 8, w + 60, 28, 10), FRAME, 6); p.contact(x, SILL + 20, w, 26, .36)
    for k, (colours, lid) in enumerate(((['#F4457F', '#FF9DBD'], '#FFC23D'), (['#FFC23D', '#FF8A4C'], '#2FB8AE'),
                                        (['#4FB0F0', '#8A72EE'], '#F4457F'))):
        jar(p, 96 + k * 98, SILL - 4, colours, lid, (116, 94, 108)[k])
    shelf(p, 1516, 62, 4); shelf(p, -496, 100, 4, 3); shelf(p, 2030, 62, 3, 5); floor(p)
    sewing_table(p, 1660, 742)
    with p.moved(1672, 740, scale=.98): machine(p)
    jar(p, 1896, 738, ['#8CCB3F', '#2FB8AE', '#FFC23D'], '#FF8A4C', 92)
    with p.moved(352, 946, scale=.86): rolls(p)
    with p.moved(2160, 960, scale=1.1): rolls(p)
    bunting(p, WINDOW[0], 670, -4, 66, 8); bunting(p, 670, WINDOW[1], -4, 66, 8, 4)
    for a, b, o in ((260, 520, .16), (640, 980, .18), (1080, 1240, .12)):
        p.fill(polygon([(a + 420, BEAM), (b + 360, BEAM), (b, 1100), (a - 60, 1100)], 1), [(0, '#FFF3B0', o), (.7, '#FFF3B0', o * .6),
            (1, '#FFF3B0', 0)])
    p.line(path('M', 1450, 1034, 'C', 1400, 1064, 1330, 1030, 1290, 1058, 'C', 1250, 1086, 1320, 1100, 1370, 1084), '#2FB8AE', 6)
    p.save('atelier-room.svg', corner=(0, 0), swings=[(356, BEAM), (1180, BEAM)], nods=[(1530, 1034)], glows=[(470, 300), (1130, 500),
        (420, 640)], floats=[(220, 440)])


def basket():
    """Flowers that hang from the roof by 0, 0."""
    p = Picture(196, 424, origin=(98, 2)); dice = random.Random(6)
    for s in (-1, 1): p.line(path('M', 0, 0, 'L', 0, 180, 'L', s * 66, 272), '#E7A060', 5)
    p.fill(' '.join(oval(dice.gauss(0, 44), 262 + dice.gauss(0, 18), dice.uniform(16, 26)) for _ in range(22)),
           [(0, '#8FD65A'), (1, '#2F9C62')])
    p.solid(path('M', -72, 272, 'L', 72, 272, 'C', 68, 330, 40, 350, 0, 350, 'C', -40, 350, -68, 330, -72, 272, 'Z'), '#FF8A4C', 8,
            light=.45)
    p.line(path('M', -66, 296, 'C', -30, 308, 30, 308, 66, 296), '#FFE3B0', 6, .8)
    for x, y, h in ((-62, 276, 110), (-36, 282, 66), (56, 276, 130), (28, 284, 54)):
        p.line(path('M', x, y - 10, 'C', x - 8, y + h * .4, x + 10, y + h * .7, x, y + h), '#3FA35A', 5)
        p.fill(' '.join(oval(x + (-1) ** k * 9, y + 10 + k * 18, 10, 7) for k in range(int(h / 18))), '#6CC548')
    for x, y, c in ((-52, 246, '#F4457F'), (-14, 232, '#FFC23D'), (30, 244, '#F4457F'), (60, 262, '#FFFFFF'), (-30, 268, '#FFFFFF'),
                    (12, 268, '#8A72EE'), (-62, 372, '#F4457F'), (56, 396, '#FFC23D')):
        p.fill(blossom(x, y, 17), c); p.fill(oval(x, y, 5), '#FFE27A' if c != '#FFC23D' else '#E0603C')
    p.save('atelier-swings.svg', hang=(0, 0))


def kitten():
    """A kitten with a ball of wool; 0, 0 is its foot."""
    p = Picture(330, 290, origin=(180, 270)); fur, patch, wool = '#FFF0DC', '#F09A4E', '#2FB8AE'; p.floor_shadow(-6, -4, 150, 20, .6)
    p.line(path('M', 70, -30, 'C', 130, -24, 140, -90, 112, -126), darker(patch, .2), 32)
    p.line(path('M', 70, -32, 'C', 128, -28, 136, -90, 110, -128), patch, 25)
    p.line(path('M', 114, -118, 'L', 109, -130), fur, 25)
    body = path('M', -54, -4, 'C', -76, -60, -50, -130, 14, -130, 'C', 78, -130, 104, -60, 86, -4, 'C', 60, 4, -30, 4, -54, -4, 'Z')
    p.solid(body, fur, 11, light=.4)
    with p.inside(body): p.fill(oval(84, -80, 46, 54), patch, .95); p.fill(oval(14, -40, 32, 40), '#FFFFFF', .6)
    for s in (-1, 1):
        p.solid(polygon([(8 + s * 20, -206), (8 + s * 66, -258), (8 + s * 74, -182)], 10), patch if s > 0 else '#8E6A8C', 6)
        p.fill(polygon([(8 + s * 36, -206), (8 + s * 60, -236), (8 + s * 64, -192)], 7), '#FF9DB0')
    head = path('M', -74, -156, 'C', -74, -202, -36, -224, 8, -224, 'C', 52, -224, 90, -202, 90, -156, 'C', 90, -114, 52, -94, 8, -94,
                'C', -36, -94, -74, -114, -74, -156, 'Z')
    p.solid(head, fur, 9, light=.4)
    with p.inside(head): p.fill(oval(74, -208, 52, 46), patch); p.fill(oval(-62, -212, 46, 40), '#8E6A8C')
    for x in (-28, 44):
        p.fill(oval(x, -156, 17, 20), p.gradient([(0, '#3FA8A0'), (1, '#1E5F78')]))
        p.fill(oval(x, -155, 10, 15), '#1B1030'); p.fill(oval(x - 5, -164, 6), '#FFFFFF')
        p.fill(oval(x + 5, -148, 3), '#FFFFFF', .8)
    p.fill(oval(-52, -130, 12, 8) + ' ' + oval(68, -130, 12, 8), '#FF8FA8', .55); p.fill(heart(8, -134, 7), '#F0607E')
    p.line(path('M', -6, -122, 'C', -2, -114, 6, -114, 8, -124, 'C', 10, -114, 18, -114, 22, -122), '#6B3A5E', 3.6)
    p.line(' '.join(path('M', 8 + s * 62, -136 + k * 9, 'L', 8 + s * 104, -142 + k * 14) for s in (-1, 1) for k in (0, 1)), '#FFFFFF', 3,
           .9)
    x, y, r = -78, -54, 56
    p.fill(oval(x, y, r), p.gradient([(0, lighter(wool, .5)), (.5, wool), (1, darker(wool, .4))], .34, .28, .8, round=True))
    with p.inside(oval(x, y, r)):
        for t in (-50, 12, 70):
            with p.moved(x, y, t):
                p.line(' '.join(path('M', -r, k, 'C', -r * .4, k - 14, r * .4, k - 14, r, k)
                                for k in range(-20 if t else -46, 30 if t else 56, 13)), ('#9FF0E0', '#0E7A80')[t == 12], 3.6, .5)
    for a, b in ((-40, -74), (-34, -30)):
        p.solid(oval(a, b, 25, 19), fur, 6, light=.5)
        p.line(path('M', a - 16, b - 3, 'L', a - 7, b - 2, 'M', a - 15, b + 6, 'L', a - 6, b + 5), '#C99A8C', 3, .8)
    p.solid(oval(50, -12, 34, 17), fur, 6, light=.5); p.save('atelier-nods.svg', foot=(0, 0))


def butterfly():
    p = Picture(110, 100, origin=(55, 50))
    for s in (-1, 1):
        p.solid(path('M', 0, -2, 'C', s * 12, -44, s * 52, -46, s * 50, -18, 'C', s * 48, 0, s * 20, 4, 0, 2, 'Z'), '#FFC23D', 4, light=.5)
        p.solid(path('M', 0, 2, 'C', s * 20, 4, s * 40, 14, s * 32, 30, 'C', s * 22, 44, s * 6, 24, 0, 8, 'Z'), '#FF7FA8', 4, light=.5)
        p.fill(oval(s * 32, -22, 8), '#FFFFFF', .8)
        p.line(path('M', 0, -14, 'C', s * 3, -28, s * 8, -32, s * 12, -36), '#5B3A5E', 2.6)
    p.solid(rounded(-4, -16, 8, 38, 4), '#6B4270', 3, True); p.save('atelier-floats.svg', centre=(0, 0))


def motes():
    """Dust in the sun: it comes and goes."""
    p = Picture(170, 170, origin=(85, 85)); dice = random.Random(2)
    for _ in range(9):
        x, y, r = dice.uniform(-64, 64), dice.uniform(-64, 64), dice.uniform(5, 11)
        p.glow(x, y, r * 1.8, colour='#FFF6C0', opacity=.7); p.fill(oval(x, y, r * .28), '#FFFFFF', .9)
    p.save('atelier-glows.svg', centre=(0, 0))


def all_atelier(): room(); basket(); kitten(); butterfly(); motes()

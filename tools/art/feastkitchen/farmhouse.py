"""The kitchen of a farmhouse at Easter: blue painted boards, a garden in blossom behind the window, and garlands of flowers with eggs."""
from common import *
import nature
sys.path.append(sys.path[0] + '/../seasons')
import easter as flowers

WALL, SHADE, FRAME, OAK, ROSE_ = '#2F62B8', '#1B2F7A', '#F2A65A', '#B8663C', '#FF6F9F'

def tree(p, x, y, k, seed):
    """A tree in blossom."""
    dice = random.Random(seed)
    with p.moved(x, y, scale=k):
        p.fill(path('M', -14, 4, 'C', -4, -50, -10, -90, -34, -130, 'L', 36, -136, 'C', 14, -90, 10, -50, 20, 4, 'Z'),
               [(0, '#9A6A62'), (1, '#7A4A52')])
        for c, n, r in (('#E8709E', 10, 44), ('#F793B8', 12, 38), ('#FFC1D6', 11, 28)):
            p.fill(' '.join(oval(math.cos(a) * 92 * d, -170 + math.sin(a) * 58 * d - (44 - r), q := r * dice.uniform(.8, 1.1), q * .88)
                            for a, d in ((dice.uniform(0, 6.28), dice.uniform(.2, 1)) for _ in range(n))), [(0, mix(c, '#FFFFFF', .3)),
                            (1, c)])
        p.fill(' '.join(oval(dice.uniform(-110, 110), dice.uniform(-240, -120), 5) for _ in range(22)), '#FFFFFF', .9)

def view():
    p = Picture(WIDE + 40, HIGH + 40, origin=(20 - LEFT, 20 - TOP)); x, y, w, h = LEFT - 20, TOP - 20, WIDE + 40, HIGH + 40
    p.fill(rounded(x, y, w, h, .1), [(0, '#2F9CE4'), (.45, '#8AD6F2'), (.8, '#FFF0BE'), (1, '#FFF0BE')])
    p.glow(1200, 190, 220, colour='#FFF6CE', opacity=.95); p.fill(oval(1200, 190, 46), [(0, '#FFFDF0'), (1, '#FFE99A')])
    for a, b, k in ((640, 170, .8), (930, 130, .6), (1100, 300, .5)):
        with p.moved(a, b, scale=k):
            p.fill(curve([(-120, 20), (-96, -18), (-52, -30), (-14, -66), (44, -56), (70, -24), (112, -16), (126, 18), (60, 30), (-60, 30)],
                         swing=.9), [(0, '#FFFFFF'), (1, '#E9F3FF')])
    hill = lambda points, a, b: p.fill(curve([(x - 60, y + h + 60)] + points + [(x + w + 60, y + h + 60)], swing=.9), [(0, a), (1, b)])
    hill([(x - 40, 430), (640, 390), (800, 424), (980, 380), (1180, 420), (1330, 384), (x + w + 40, 426)], '#8FD6B0', '#6FC59A')
    hill([(x - 40, 486), (600, 456), (780, 478), (960, 444), (1150, 476), (1300, 452), (x + w + 40, 470)], '#86D06A', '#54B060')
    tree(p, 610, 500, 1, 4); tree(p, 1320, 506, 1.1, 9); tree(p, 1060, 470, .5, 2)
    for a in range(x, x + w, 46):
        p.fill(polygon([(a, 492), (a + 13, 478), (a + 26, 492), (a + 26, 570), (a, 570)], [4, 6, 4, 1, 1]),
               p.gradient([(0, '#FFFFFF'), (1, '#D9E6F5')], 0, 0, 1, 0))
    for b in (504, 540): p.fill(rounded(x, b, w, 9, 3), [(0, '#FFFFFF'), (1, '#CFDDF0')])
    p.fill(rounded(x, 566, w, 70, .1), [(0, '#5FBC58'), (1, '#3F9A54')])
    for i in range(20):
        flowers.tulip(p, x + 26 + i * 48, 618, 84 + 16 * math.sin(i * 1.9), mix(('#FF7FA6', '#FFC93C', '#B79CF2', '#FF8F6B',
            '#FFFFFF')[i * 3 % 5], '#EAF6FF', .1), math.sin(i * 2.7) * 5)
    p.save('easter-view.svg', corner=(0, 0))

def pot(p, x, y, k, colour, bloom):
    with p.moved(x, y, scale=k):
        flowers.tulip(p, -12, -44, 92, bloom, -8); flowers.tulip(p, 14, -44, 78, bloom, 9)
        p.solid(taper(0, -52, 74, 54, 52, 8), colour, 6, light=.4); p.solid(rounded(-42, -60, 84, 16, 7), lighter(colour, .2), 4)

def crock(p, x, y, k, colour, _):
    """An earthen jar with a painted flower."""
    with p.moved(x, y, scale=k):
        p.solid(path('M', -22, -88, 'C', -50, -70, -48, -8, -28, 0, 'L', 28, 0, 'C', 48, -8, 50, -70, 22, -88, 'Z'), colour, 7, light=.4)
        p.solid(rounded(-28, -98, 56, 16, 7), '#F5E0C0', 4); flowers.flower(p, 0, -42, 17, '#FFF3DC', '#FFB52E', 10)

def board(p, x, y, w, things):
    """A shelf with what stands on it, in the colours of its shade."""
    shelf(p, x, y, w, OAK)
    for i, (draw, colour, bloom) in enumerate(things):
        draw(p, x + w * (i + .5) / len(things), y, .92, mix(colour, SHADE, .2), mix(bloom, SHADE, .12))

def boards_of_wall(p):
    """Painted boards with flowers at their heads; the window is left open."""
    hole = wide(0, 710) + ' ' + path('M', LEFT, TOP, 'L', LEFT, TOP + HIGH, 'L', LEFT + WIDE, TOP + HIGH, 'L', LEFT + WIDE, TOP, 'Z')
    with p.inside(hole):
        p.fill(wide(0, 710), [(0, mix(WALL, SHADE, .45)), (.5, WALL), (1, mix(WALL, SHADE, .3))]); rows = range(START, END, 94)
        p.fill(' '.join(rounded(x, 0, 4, 710, .1) for x in rows), SHADE, .5)
        p.fill(' '.join(rounded(x + 5, 0, 4, 710, .1) for x in rows), '#A9CCFF', .3)
        spots = [(x + 50, 150 + i % 2 * 70 + j * 210) for i, x in enumerate(rows) for j in range(3)]
        p.fill(' '.join(oval(x + math.sin(k * 1.257) * 11, y - math.cos(k * 1.257) * 11, 7.5) for x, y in spots for k in range(5)),
               '#BFDCFF', .3)
        p.fill(' '.join(oval(x, y, 5) for x, y in spots), '#FFE08A', .5)
        p.fill(' '.join(leaf(x, y + 16, 30, t + 180) for x, y in spots for t in (-40, 40)), '#8FE0C0', .22)
        p.glow(960, 340, 900, 460, '#FFE9A8', .4)

def window(p):
    x, y, w, h = LEFT, TOP, WIDE, HIGH
    for a in (x + w / 3, x + w * 2 / 3): p.solid(rounded(a - 9, y, 18, h, 3), FRAME, 5, True, light=.4, shade=.3)
    p.solid(rounded(x, y + 200, w, 16, 3), FRAME, 5, light=.4, shade=.3)
    box = rounded(x - 14, y - 14, w + 28, h + 28, 14); p.line(box, SHADE, 48, .45); p.line(box, darker(FRAME, .25), 34)
    p.line(box, FRAME, 26)
    with p.moved(-4, -5): p.line(box, '#FFE0A8', 5, .8)
    for a, b in ((60, 90), (390, 60), (690, 100)):
        p.fill(polygon([(x + a, y + h), (x + a + b, y + h), (x + a + b + 130, y), (x + a + 130, y)], 1), '#FFFFFF', .09)
    p.contact(x - 50, y + h + 48, w + 100, 40, .5); p.solid(rounded(x - 62, y + h + 14, w + 124, 40, 11), FRAME, 7, light=.45, shade=.3)

def basket():
    """A basket full of flowers that hangs from the ceiling."""
    p = Picture(260, 340, origin=(130, 40)); dice = random.Random(3)
    p.line(path('M', 0, -40, 'L', 0, 0) + ' ' + ' '.join(path('M', 0, 0, 'L', x, 156) for x in (-62, 0, 62)), '#E8C088', 4)
    p.fill(' '.join(leaf(dice.uniform(-66, 66), 176, dice.uniform(40, 74), dice.uniform(-80, 80)) for _ in range(26)), '#2F9350')
    p.solid(path('M', -76, 166, 'L', 76, 166, 'C', 72, 234, 34, 250, 0, 250, 'C', -34, 250, -72, 234, -76, 166, 'Z'), '#D9995A', 9)
    p.line(' '.join(path('M', -72 + i * 4, 184 + i * 18, 'C', -30, 194 + i * 18, 30, 194 + i * 18, 72 - i * 4, 184 + i * 18)
                    for i in range(3)), '#A8623A', 4, .6)
    p.fill(' '.join(leaf(dice.uniform(-72, 72), 172, dice.uniform(34, 62), dice.uniform(100, 260)) for _ in range(16)), '#5FBC58')
    for i in range(13):
        flowers.flower(p, -72 + i * 12, 158 + math.sin(i * 2.2) * 22, (19, 15, 22)[i % 3], ('#FF8FB4', '#FFE07A', '#FFFFFF',
            '#C9A2FF')[i % 4], '#FFB52E', i * 20)
    p.save('easter-swings.svg', hang=(0, 0))

def duckling():
    """A duckling that has chosen a cup for its nest."""
    p = Picture(190, 200, origin=(95, 188)); yellow = '#FFD23C'; p.floor_shadow(4, -2, 62, 9, .5)
    p.solid(curve([(0, -110), (44, -96), (56, -62), (0, -40), (-56, -62), (-44, -96)]), yellow, 8, light=.5)
    p.solid(curve([(30, -92), (66, -98), (58, -66), (36, -62)]), darker(yellow, .08), 5)
    p.solid(curve([(-10, -176), (24, -164), (34, -134), (18, -106), (-14, -102), (-42, -112), (-50, -140), (-38, -166)]), yellow, 8,
            light=.5)
    p.line(path('M', -8, -174, 'C', -12, -186, -2, -190, 6, -184), '#F2B21E', 5)
    for x in (-32, 4): p.fill(oval(x, -144, 5.6, 7.6), '#3A1830'); p.fill(oval(x - 2, -147, 2.3), '#FFFFFF')
    p.solid(curve([(-34, -130), (-16, -136), (2, -130), (-4, -118), (-16, -114), (-28, -118)]), '#FF8F3C', 4)
    p.fill(oval(16, -128, 8, 5.5), '#FF9F7A', .8)
    cup = path('M', -66, -78, 'L', 66, -78, 'C', 64, -20, 40, -4, 26, -2, 'L', -26, -2, 'C', -40, -4, -64, -20, -66, -78, 'Z')
    p.line(path('M', 62, -62, 'C', 92, -66, 88, -24, 50, -26), '#E85A86', 10); p.solid(cup, ROSE_, 8, light=.4)
    with p.inside(cup):
        p.fill(' '.join(oval(x, y, 7) for x, y in ((-44, -54), (-16, -38), (14, -56), (42, -38), (-32, -20), (6, -18), (32, -64),
                                                   (30, -16))), '#FFF0F4', .9)
    p.solid(rounded(-70, -84, 140, 13, 6), '#FFF0F4', 4); p.save('easter-nods.svg', foot=(0, 0))

def butterfly():
    p = Picture(80, 70, origin=(40, 35)); nature.butterfly(p, '#FFB84A', '#FF7FA6', SHADE); p.save('easter-floats.svg', centre=(0, 0))

def blossoms(p, points, seed):
    """A garland of leaves and flowers."""
    dice = random.Random(seed); p.line(path('M', *points[0], *[v for q in points[1:] for v in ('L', *q)]), '#7A9E5A', 7)
    for colour, n in (('#57B548', 2), ('#7CCB62', 2)):
        shapes = []
        for x, y in points:
            for _ in range(n):
                a, r = dice.uniform(0, 6.28), dice.uniform(22, 30); c, s = math.cos(a) * r, math.sin(a) * r
                shapes.append(path('M', round(x), round(y), 'C', round(x + c * .5 - s * .4), round(y + s * .5 + c * .4),
                                   round(x + c - s * .2), round(y + s + c * .2), round(x + c * 1.2), round(y + s * 1.2),
                                   'C', round(x + c + s * .2), round(y + s - c * .2), round(x + c * .5 + s * .4),
                                   round(y + s * .5 - c * .4), round(x), round(y), 'Z'))
        p.fill(' '.join(shapes), colour)
    for i, (x, y) in enumerate(points[1:-1:2]):
        flowers.flower(p, x, y + dice.uniform(-6, 6), (21, 16)[i % 2], ('#FFFFFF', '#FFB3D1', '#FFE48A')[(i + seed) % 3], '#FFB52E', i * 20)

def room():
    p = Picture(END - START, 1080, origin=(-START, 0)); boards_of_wall(p); window(p); a, b, c = '#E8604E', '#F2B23C', '#3FB59A'
    for x, w, n in ((40, 300, 3), (1580, 300, 3), (-250, 250, 2), (1920, 250, 2)):
        for row, y in enumerate((300, 500)):
            board(p, x, y, w, [((crock, pot)[(i + row) % 2], (a, b, c, '#9A7CE0')[(i * 3 + row + int(x > 900)) % 4],
                                (ROSE_, '#FFC93C', '#C9A2FF')[(i + row) % 3]) for i in range(n)])
    ends = (-320, 90, 470, 960, 1450, 1830, 2240)
    for i, (u, v) in enumerate(zip(ends, ends[1:])):
        points = hang((u, 26), (v, 26), 44); blossoms(p, points, i)
        for k, (x, y) in enumerate(points[3:-2:6]):
            p.line(path('M', x, y, 'L', x, y + 20), GOLD, 3); flowers.egg(p, x, y + 42, 18, k + i * 2)
    for x in ends: bow(p, x, 26, .8, ROSE_)
    corners(p, SHADE, .5); planks(p, OAK, '#4A1F48', '#FFD08A'); p.fill(wide(TABLE, 6), '#FFDCA8', .7)
    for x, w in ((600, 250), (880, 250), (1160, 250)):
        k = (x + w / 2 - 1200) * .45
        p.fill(polygon([(x, TABLE + 6), (x + w, TABLE + 6), (x + w * 1.25 + k, 1020), (x - w * .25 + k, 1020)], 1),
               [(0, '#FFE09A', .36), (1, '#FFC08A', .06)])
    p.save('easter-room.svg', corner=(0, 0), swings=[(446, 20), (1474, 20)], nods=[(1170, 622)], floats=[(640, 270), (1290, 210)])

def front():
    p = Picture(END - START, 90, origin=(-START, 0)); p.fill(wide(0, 90), [(0, '#FFC890'), (.14, OAK), (1, '#6A2F4A')])
    cloth = ' '.join(path('M', x, 16, 'C', x + 4, 66, x + 76, 66, x + 80, 16, 'Z') for x in range(START, END, 80))
    p.fill(cloth, SHADE, .35)
    with p.moved(0, -6):
        p.fill(cloth, [(0, '#3F7AD0'), (1, '#2F5CB0')])
        for i, x in enumerate(range(START, END, 80)):
            p.fill(flowers.egg_shape(x + 40, 32, 13), (ROSE_, '#FFE9DC', '#FFD257', '#8ADBA4')[i % 4])
    p.fill(wide(0, 13), ROSE_); p.fill(wide(2, 4), '#FFFFFF', .5); p.save('easter-front.svg', corner=(0, 0))

def mat():
    p = Picture(620, 150, origin=(310, 75)); p.fill(oval(8, 14, 300, 56), PLUM, .2)
    at = lambda r, a: (math.sin(a) * r, math.cos(a) * r * .195)
    p.fill(' '.join(oval(*at(286, i * .1963), 24, 12) for i in range(32)), '#FFFFFF')
    p.solid(oval(0, 0, 284, 54), '#A9E0B4', 8); p.line(oval(0, -2, 254, 45), '#FFFFFF', 7, .9)
    for i in range(10): x, y = at(206, i * .628); p.fill(oval(x, y - 2, 17, 8), '#FFFFFF'); p.fill(oval(x, y - 2, 6, 3.4), '#FFC42E')
    p.save('easter-mat.svg', centre=(0, 0))

def all_farmhouse(): view(); room(); basket(); duckling(); butterfly(); front(); mat()
if __name__ == '__main__': all_easter()

"""The chalet's parlour at night: a fire in its hearth, stockings, a wide window on the snow, and a dog that sleeps before it."""
from snow import *

LOG, STONE, GLASS, SILL, FIRE = '#8E4638', '#8C6A78', (846, 120, 716, 476), 620, 466
HEARTH = path('M', 214, 690, 'L', 214, 470, 'C', 214, 392, 276, 356, 366, 356, 'C', 456, 356, 518, 392, 518, 470, 'L', 518, 690, 'Z')

def view():
    x, y, w, h = GLASS; x, y, w, h = x - 20, y - 20, w + 40, h + 60
    p = Picture(w, h, origin=(-x, -y))
    p.fill(rounded(x, y, w, h, .1), [(0, '#0B1450'), (.4, '#20419E'), (.7, '#4A78CC'), (1, '#86A8EA')])
    stars(p, (x, y, w, 240), 70, 3)
    p.glow(1204, 226, 180, colour='#FFF0C8', opacity=.6); p.fill(oval(1204, 226, 42), [(0, '#FFFDF0'), (1, '#FFE9B8')])
    p.fill(' '.join(oval(a, b, r) for a, b, r in ((1192, 216, 8), (1218, 238, 6), (1210, 208, 4))), '#F0D29A', .6)
    peaks(p, [(960, 300, 200), (1210, 330, 180), (1490, 288, 220)], 560, '#4668BE', '#2A4496', '#C4DAFF')
    p.fill(land([(x, 480), (900, 452), (1120, 484), (1340, 456), (x + w, 482)], y + h), [(0, '#9DBBF5'), (1, '#6488DC')])
    for a, b, k in ((1060, 486, .8), (1228, 482, .62)): cottage(p, a, b, k)
    for a, b, s in ((886, 540, 200), (946, 556, 120), (1400, 548, 170), (1492, 566, 250), (1130, 520, 90), (1000, 506, 84)):
        spruce(p, a, b, s, '#22688A', lamps=5, seed=a)
    p.fill(land([(x, 540), (960, 524), (1180, 552), (1400, 530), (x + w, 548)], y + h), [(0, '#DCEAFF'), (1, '#8FAFF0')])
    p.save('winter-drinks-view.svg', corner=(0, 0))

def logs(p):
    """A wall of round beams, warm near the fire and dark towards the far corner; the window is left open."""
    with p.inside(around(*GLASS)):
        for i in range(10):
            a = i * 72 - 20
            p.fill(rounded(START, a, END - START, 74, .1), [(0, mix(LOG, '#3A1436', .72)), (.3, mix(LOG, '#FFB080', .08)), (.62, LOG),
                                                            (1, mix(LOG, '#3A1436', .75))])
        dice = random.Random(4)
        grain = [(dice.uniform(START, END - 200), i * 72 + dice.uniform(-6, 36), dice.uniform(90, 260)) for i in range(10)
                 for _ in range(8)]
        p.line(' '.join(path('M', a, b, 'C', a + c * .3, b - 4, a + c * .6, b + 4, a + c, b) for a, b, c in grain), '#3A1436', 2.4, .35)
        p.glow(FIRE, 480, 760, 560, '#FF9A4A', .5)

def window(p):
    x, y, w, h = GLASS; frame = '#B5623F'
    for i in range(3): frost(p, x + w * i / 3, y, w / 3, h)
    for a in (x + w / 3, x + w * 2 / 3): p.solid(rounded(a - 9, y, 18, h, 3), frame, 5, True, light=.4)
    p.solid(rounded(x, y + 168, w, 16, 3), frame, 5, light=.4); box = rounded(x - 14, y - 14, w + 28, h + 28, 12)
    p.line(box, '#3A1436', 48, .4); p.line(box, darker(frame, .25), 34); p.line(box, frame, 26)
    with p.moved(-4, -5): p.line(box, '#F2A878', 5, .7)
    for side_, edge in ((1, x - 44), (-1, x + w + 44)): drape(p, edge, side_, '#B8294A')
    p.rod(path('M', x - 110, 66, 'L', x + w + 110, 66), 18, GOLD)

def bricks(p, x, y, w, h, seed):
    dice = random.Random(seed); p.fill(rounded(x, y, w, h, 4), '#4A2A46'); row, a = 0, y + 3
    while a < y + h - 4:
        high = 44; b = x + 3 - (row % 2) * 40
        while b < x + w - 4:
            wide = dice.uniform(64, 108)
            c = mix(mix(STONE, '#B8707A', dice.random() * .6), '#5A3A5E', dice.random() * .35)
            left, right = max(b, x + 3), min(b + wide - 5, x + w - 3)
            if right - left > 12:
                p.fill(rounded(left, a, right - left, min(high - 5, y + h - a - 2), 10), [(0, lighter(c, .24)), (.3, c),
                    (1, darker(c, .35))])
            b += wide
        a += high; row += 1

def hearth(p):
    """Stones round the fire, and a beam with candles above it."""
    bricks(p, 150, 0, 432, 268, 3); bricks(p, 96, 300, 540, 400, 5)
    p.line(HEARTH, '#3A1436', 62, .4); n = 15                                       # the arch
    for i in range(n):
        t = math.pi * (i + .5) / n; a, b = 366 - math.cos(t) * 178, 488 - math.sin(t) * 152
        with p.moved(a, b, math.degrees(t) - 90): p.solid(rounded(-21, -26, 42, 52, 9), mix('#C98A7A', '#A8606E', i % 2), 5, light=.4)
    for s in (-1, 1):
        for k in range(4): p.solid(rounded(366 + s * 178 - 26, 494 + k * 50, 52, 46, 9), mix('#C98A7A', '#A8606E', k % 2), 5, light=.4)
    p.fill(HEARTH, [(0, '#2A0D2A'), (1, '#5A1A2A')]); p.glow(366, 640, 176, 190, '#FF7A2E', .9)
    with p.inside(HEARTH), p.moved(0, -30):
        for a, b, t in ((300, 664, -8), (420, 666, 9), (360, 650, 3)):
            with p.moved(a, b, t):
                p.solid(rounded(-74, -15, 148, 30, 14), '#7A3F30', 6, light=.3); p.fill(oval(72, 0, 9, 13), '#E8A870')
                p.line(oval(72, 0, 5, 7), '#A8603F', 2.4)
        p.fill(' '.join(oval(250 + i * 29, 682 + i % 2 * 5, 17, 8) for i in range(9)), [(0, '#FFC25A'), (1, '#F0582E')])
    p.contact(100, 656, 532, 24, .5); p.solid(rounded(92, 656, 548, 60, 10), '#8F5A6E', 8, light=.45)     # the stone before the fire
    p.fill(rounded(102, 660, 528, 6, 3), '#FFC9A8', .7)
    p.contact(80, 320, 572, 46, .6); p.solid(rounded(66, 262, 600, 58, 12), '#A8552F', 10, light=.45)
    p.fill(rounded(76, 266, 580, 8, 4), '#FFC28A', .6)
    p.line(' '.join(path('M', a, 296, 'C', a + 50, 290, a + 90, 302, a + 140, 296) for a in (100, 280, 470)), '#5A1F2A', 2.6, .5)
    points = hang((70, 262), (366, 256), 22) + hang((366, 256), (662, 262), 22); fir(p, points, 33, '#2F8A68', 4)
    for i, (a, b) in enumerate(points[3:-2:5]): p.solid(oval(a, b + 2, 10), BERRY, 3) if i % 2 else p.bulb(a, b + 4, 8)
    for a, h in ((150, 92), (196, 66), (540, 74), (586, 100)):
        p.solid(rounded(a - 15, 250 - h, 30, h, 7), '#FFE9CF', 5, True, shade=.3); p.glow(a, 232 - h, 52, 62, '#FFC25A', .8)
        p.fill(path('M', a, 216 - h, 'C', a + 5, 226 - h, a + 10, 232 - h, a + 9, 240 - h, 'C', a + 7, 250 - h, a - 7, 250 - h, a - 9,
                    240 - h, 'C', a - 10, 232 - h, a - 3, 226 - h, a, 216 - h, 'Z'), [(0, '#FF9A4A'), (.7, '#FFF3B0')])

def wreath(p, x, y, r):
    ring = [(x + math.sin(i * .2618) * r, y - math.cos(i * .2618) * r) for i in range(25)]; fir(p, ring, r * .42, '#2F8A68', 2)
    for i in range(0, 24, 3): a, b = ring[i]; p.solid(oval(a, b, 10), (BERRY, GOLD)[i % 2], 3)
    bow(p, x, y + r * .92, .8)

def table(p):
    """Old boards that shine in the light of the fire."""
    planks(p, '#94463C', '#3A1436', '#FFC08A'); p.fill(wide(TABLE, 7), '#FFC094', .75)
    p.glow(FIRE, 760, 560, 130, '#FFA25A', .5)

def room():
    p = Picture(END - START, 1080, origin=(-START, 0)); logs(p); window(p); x, y, w, h = GLASS
    p.contact(x - 90, SILL + 34, w + 180, 40, .5)
    p.solid(rounded(x - 96, SILL, w + 192, 40, 10), '#B5623F', 7, light=.45)
    p.fill(rounded(x - 86, SILL + 4, w + 172, 6, 3), '#FFC79A', .6)
    with p.moved(FIRE - 366): hearth(p)
    wreath(p, 1810, 300, 84); wreath(p, -60, 300, 84); table(p)
    p.fill(rounded(START, 0, END - START, 26, .1), [(0, '#3A1436'), (1, '#6A2C38')])
    swags(p, range(700, 2300, 380), 20)
    corners(p, '#2A0D3A', .6)
    p.save('winter-drinks-room.svg', corner=(0, 0), burns=[(FIRE + x, y) for x, y in ((-48, 646), (48, 646), (0, 638))],
           swings=[(FIRE + x, 320) for x in (-170, -76, 76, 170)], nods=[(FIRE - 16, 686)])

def flame():
    p = Picture(170, 230, origin=(85, 220))
    for k, c in ((1, '#FF6A2E'), (.76, '#FF9A3C'), (.52, '#FFD25E'), (.28, '#FFF6C8')):
        p.fill(path('M', 6 * k, -206 * k, 'C', 14 * k, -150 * k, 66 * k, -118 * k, 62 * k, -56 * k, 'C', 58 * k, 0, 30 * k, 2, 0, 2,
                    'C', -30 * k, 2, -60 * k, 0, -62 * k, -52 * k, 'C', -64 * k, -98 * k, -34 * k, -104 * k, -30 * k, -146 * k,
                    'C', -14 * k, -132 * k, 0, -160 * k, 6 * k, -206 * k, 'Z'), c, .92)
    p.save('winter-drinks-burns.svg', foot=(0, 0))

def stocking():
    for i, c in enumerate((BERRY, '#2FA596', GOLD, '#6F8AE8')):
        p = Picture(130, 200, origin=(50, 10))
        shape = path('M', -27, 14, 'L', 27, 14, 'L', 26, 94, 'C', 26, 114, 66, 108, 66, 138, 'C', 66, 162, 12, 162, -8, 156, 'C', -34, 148,
                     -27, 112, -27, 94, 'Z')
        p.line(path('M', 0, -6, 'L', 0, 18), '#FFD9A0', 5); p.solid(shape, c, 9, shade=.35)
        with p.inside(shape):
            p.fill(oval(66, 146, 30), '#FFF1E4', .85)
            p.line(' '.join(flake(a, b, 11) for a, b in ((-6, 62), (10, 94), (-6, 126), (24, 136))), '#FFFFFF', 2.6, .95)
        p.solid(rounded(-36, 4, 72, 32, 15), '#FFF6EC', 6, shade=.16); p.save('winter-drinks-swings-%d.svg' % i, foot=(0, 0))

def dog():
    """The chalet's dog, fast asleep on its cushion."""
    p = Picture(330, 180, origin=(165, 164)); p.face = (-86, -56); fur, pale, dark = '#C97A45', '#FFF0DC', '#5A2A33'
    p.floor_shadow(4, 0, 142, 12, .5)
    p.solid(curve([(-138, -16), (-96, -40), (0, -46), (96, -40), (138, -16), (96, 2), (0, 6), (-96, 2)]), '#2F7FA5', 9)
    body = curve([(-70, -40), (-40, -96), (20, -116), (84, -100), (118, -62), (112, -30), (40, -24), (-40, -24)])
    p.solid(body, fur, 12, light=.4)
    with p.inside(body): p.fill(curve([(30, -130), (90, -120), (130, -70), (96, -66), (60, -90)]), dark, .35)
    p.line(path('M', 112, -46, 'C', 118, -20, 70, -20, 40, -28), darker(fur, .12), 24)
    p.line(path('M', 110, -49, 'C', 112, -24, 70, -24, 40, -31), fur, 18)
    p.line(path('M', 54, -31, 'L', 40, -31), pale, 17)
    head = curve([(-132, -42), (-120, -76), (-84, -92), (-44, -80), (-28, -50), (-46, -28), (-86, -20), (-120, -24)])
    p.solid(head, fur, 10, light=.45)
    p.fill(curve([(-94, -92), (-76, -90), (-74, -58), (-58, -36), (-86, -20), (-116, -34), (-98, -58)]), pale)
    p.fill(oval(-88, -46, 12, 8), '#3A1830'); p.fill(oval(-92, -49, 4, 2.4), '#FFFFFF', .8)
    for s, a in ((-1, -118), (1, -54)): p.line(path('M', a - 9, -60, 'C', a - 5, -53, a + 5, -53, a + 9, -60), '#3A1830', 4)
    p.line(path('M', -98, -32, 'C', -94, -27, -89, -28, -88, -34, 'C', -87, -28, -82, -27, -78, -32), '#3A1830', 3)
    for s, a in ((-1, -126), (1, -38)):
        p.solid(curve([(a, -84), (a + s * 20, -66), (a + s * 20, -34), (a + s * 4, -24), (a - s * 8, -44), (a - s * 10, -72)]), dark, 5,
                light=.3)
    p.save('winter-drinks-nods.svg', foot=(0, 0))

def front():
    """The table's edge, with a runner of knitted wool."""
    p = Picture(END - START, 90, origin=(-START, 0))
    p.fill(rounded(START, 0, END - START, 90, .1), [(0, '#F2A070'), (.12, '#A5533F'), (1, '#5A2440')])
    p.fill(rounded(START, 5, END - START, 6, 3), '#FFD9B0', .7)
    cloth = ' '.join(polygon([(x, 12), (x + 80, 12), (x + 80, 44), (x + 40, 78), (x, 44)], [.1, .1, 4, 12, 4])
                     for x in range(START, END, 80))
    p.fill(cloth, '#2A0D3A', .35)
    with p.moved(0, -8):
        p.fill(cloth, [(0, '#C92F4C'), (1, '#9A1F46')])
        p.line(' '.join(flake(x + 40, 38, 14) for x in range(START, END, 80)), '#FFE9D6', 3, .9)
        p.fill(rounded(START, 10, END - START, 6, .1), '#FFE9D6', .9)
    p.save('winter-drinks-front.svg', corner=(0, 0))

def all_fireside(): view(); room(); flame(); stocking(); dog(); front()
if __name__ == '__main__': all_fireside()

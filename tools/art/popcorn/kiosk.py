"""The place: a fairground kiosk from inside, with the fair at dusk behind its window. All layers are 1920 x 1080."""
from common import *

def layer(): return Picture(1920, 1080)

def tent(p, x, y, w, h, colour, o):
    """A round fair tent, its foot at y."""
    n = 7
    with p.moved(x, y, opacity=o):
        stripes(p, rounded(-w * .4, -h * .42, w * .8, h * .42, 2), (colour, '#FFEFE6'), 9, 0, w * .8, w * .8, -h * .42, 0, False)
        roof = path('M', 0, -h, 'C', w * .1, -h * .74, w * .3, -h * .56, w * .5, -h * .46, 'L', -w * .5, -h * .46, 'C', -w * .3, -h * .56, -w * .1, -h * .74, 0, -h, 'Z')
        stripes(p, roof, (colour, '#FFF4EA'), n, 0, 6, w, -h, -h * .44)
        for i in range(n): p.fill(oval(-w * .5 + (i + .5) * w / n, -h * .46, w / n / 2, h * .055), colour if i % 2 == 0 else '#FFF4EA')
        p.line(path('M', 0, -h, 'L', 0, -h * 1.13), '#FFE9C4', 4)
        p.fill(polygon([(0, -h * 1.14), (w * .13, -h * 1.09), (0, -h * 1.04)], 1), SUN)

def view():
    p = layer()
    p.fill(rounded(0, 0, 1920, 760, 0), [(0, '#8C7FE0'), (.34, '#D697DD'), (.62, '#FFB7B9'), (.86, '#FFDDB4'), (1, '#FFE9C6')])
    p.glow(520, 560, 420, 320, '#FFF2C4', .9)
    for x, y, r in ((380, 190, 3), (520, 150, 4), (800, 210, 3), (980, 160, 4), (1440, 150, 3), (1590, 230, 4), (690, 260, 3)): p.fill(star(x, y, r * 2.4, .4, 4), '#FFFFFF', .85)
    for x, y, w in ((430, 330, 150), (1010, 270, 120), (1560, 370, 140)):
        for dx, r in ((-.5, .3), (-.15, .5), (.25, .4), (.6, .24)): p.fill(oval(x + dx * w, y, r * w, r * w * .4), '#FFF1EE', .42)
    x, y, r = 1240, 400, 215                                                    # the big wheel
    pale, rim = '#FFE3E4', '#F7A3B4'
    p.line(path('M', x - 130, 720, 'L', x, y, 'L', x + 130, 720), '#E79AB6', 15, .9)
    p.line(oval(x, y, r), rim, 12, .9); p.line(oval(x, y, r - 26), pale, 5, .9)
    for i in range(12):
        a = i * math.pi / 6 + .13
        p.line(path('M', x, y, 'L', x + math.cos(a) * r, y + math.sin(a) * r), pale, 4, .85)
    for i in range(12):
        a = i * math.pi / 6 + .13; gx, gy = x + math.cos(a) * r, y + math.sin(a) * r
        c = ('#F58CA4', '#FFD58A', '#8FD8D0', '#B9A7F2')[i % 4]
        p.fill(path('M', gx - 22, gy + 12, 'C', gx - 22, gy + 46, gx + 22, gy + 46, gx + 22, gy + 12, 'Z'), [(0, lighter(c, .3)), (1, c)])
        p.fill(path('M', gx - 26, gy + 2, 'C', gx - 20, gy - 18, gx + 20, gy - 18, gx + 26, gy + 2, 'Z'), lighter(c, .2)); p.fill(oval(gx, gy, 5), '#FFFBE6')
    p.fill(oval(x, y, 26), '#F7A3B4'); p.fill(star(x, y, 18), '#FFF3D2')
    for i, hx in enumerate(range(220, 1760, 70)): p.fill(oval(hx, 640, 74, 44 + (i * 37 % 26)), '#C58BC9', .62)  # trees
    tent(p, 480, 660, 310, 270, '#F3899B', .86); tent(p, 820, 664, 230, 190, '#8ACFCB', .8); tent(p, 1580, 664, 270, 230, '#F6B576', .84)
    for a, b, dip in (((240, 250), (760, 290), 90), ((760, 290), (1180, 240), 60)):
        for k in range(12):
            t = (k + .5) / 12
            p.bulb(a[0] + (b[0] - a[0]) * t, a[1] + (b[1] - a[1]) * t + dip * 4 * t * (1 - t), 5)
    p.save('1-fair.svg')

def jar(p, x, y, w, h, fill, seed):
    """A jar of sweets on a shelf, its foot at x, y; pale, because it is not to be taken."""
    p.contact(x - w / 2, y - 4, w, 8, .2)
    p.fill(rounded(x - w / 2, y - h, w, h, 16), '#FFF9F2', .8)
    dice = random.Random(seed)
    with p.inside(rounded(x - w / 2 + 5, y - h + 6, w - 10, h - 11, 12)):
        for i in range(26): p.fill(oval(x - w / 2 + 8 + (i % 5) * (w - 16) / 4 + dice.uniform(-3, 3), y - 10 - i // 5 * 15, 11), lighter(fill[i * 7 % len(fill)], .28))
    p.fill(rounded(x - w / 2 + 8, y - h + 12, 9, h - 30, 4), '#FFFFFF', .7)
    p.solid(rounded(x - w / 2 - 3, y - h - 12, w + 6, 18, 8), '#F3C987', 4)

def kiosk():
    p = layer()
    window = rounded(270, 118, 1380, 620, [60, 60, 4, 4])
    wall = path('M', 0, 0, 'L', 1920, 0, 'L', 1920, 760, 'L', 0, 760, 'Z') + ' M 270 760 L 1650 760 L 1650 178 C 1650 145 1623 118 1590 118 L 330 118 C 297 118 270 145 270 178 Z'
    p.body.append('<clipPath id="w"><path clip-rule="evenodd" d="%s"/></clipPath><g clip-path="url(#w)">' % wall)
    p.fill(rounded(0, 0, 1920, 760, 0), '#FFEBD6')
    for i in range(0, 34, 2): p.fill(rounded(i * 57.6 - 20, 0, 57.6, 760, 0), [(0, '#F08C98'), (1, '#F7A9AC')])
    p.fill(rounded(0, 0, 1920, 760, 0), [(0, PLUM, .26), (.3, PLUM, .04), (1, PLUM, 0)])
    p.body.append('</g>')
    frame = path('M', 270, 760, 'L', 270, 178, 'C', 270, 145, 297, 118, 330, 118, 'L', 1590, 118, 'C', 1623, 118, 1650, 145, 1650, 178, 'L', 1650, 760)
    p.line(frame, darker('#F2C27C', .25), 40, 1, 'butt'); p.line(frame, '#F8D59A', 32, 1, 'butt')
    with p.moved(-4, -5): p.line(frame, '#FFF0CF', 10, .9, 'butt')
    for y in range(200, 700, 62):
        for x in (270, 1650): p.bulb(x, y, 7)
    for x in range(352, 1600, 64): p.bulb(x, 118, 7)
    for x0 in (6, 1694):                                                        # shelves in the corners
        for y in (380, 590):
            p.contact(x0 + 6, y + 14, 208, 16, .22); p.solid(rounded(x0, y, 220, 18, 8), '#F6CF98', 5)
        sets = ((('#F58CA4', '#FFD58A', '#8FD8D0'), ('#FFC36B', '#FFE0A0')), (('#B9A7F2', '#F7A3B4'), ('#9CDDB4', '#FFE9A8', '#F5A3A3')))
        for r, y in enumerate((380, 590)):
            for c in range(2): jar(p, x0 + 62 + c * 98, y, 78, 108 + (r + c) % 2 * 18, sets[(r + (x0 > 9)) % 2][c], x0 + r + c)
    p.save('2-kiosk.svg')

def counter():
    p = layer()
    p.fill(rounded(-4, 694, 1928, 330, 0), [(0, '#FFE7C2'), (.5, '#FFF2DC'), (1, '#FFF8EA')])
    p.fill(rounded(-4, 690, 1928, 16, 0), '#FFFBF0')
    p.contact(-4, 706, 1928, 34, .14)
    runner = polygon([(330, 716), (1590, 716), (1740, 1020), (180, 1020)], [12, 12, 4, 4])  # a checked cloth
    p.fill(runner, '#FFF6EC')
    with p.inside(runner):
        rows = (716, 757, 806, 866, 938, 1024)
        for r in range(5):
            a, b = rows[r], rows[r + 1]
            wa, wb = (1260 + 300 * (v - 716) / 304 for v in (a, b))
            for i in range(r % 2, 18, 2):
                q = [(960 + (k / 18 - .5) * w, y) for k, w, y in ((i, wa, a), (i + 1, wa, a), (i + 1, wb, b), (i, wb, b))]
                p.fill(polygon(q, 3), '#F9BDBB', .62)
    for x, y, s in ((120, 800, 1), (86, 905, 5), (1830, 850, 3), (1790, 960, 2), (210, 960, 4)):
        p.fill(oval(x + 3, y + 14, 22, 6), PLUM, .16)
        with p.moved(x, y, opacity=.9): popped(p, 20, s)
    p.save('3-counter.svg')

def front():
    p = layer()
    p.solid(rounded(-20, 1000, 1960, 34, 12), '#F9CF83', 8)
    p.fill(rounded(0, 1032, 1920, 60, 0), IVORY)
    for i in range(0, 30, 2): p.fill(rounded(i * 64, 1032, 64, 60, 0), [(0, darker(CHERRY, .2)), (1, CHERRY)])
    p.contact(0, 1032, 1920, 24, .36)
    n, w = 20, 96                                                               # the awning's edge
    for i in range(n):
        x, c = i * w, (CHERRY, IVORY)[i % 2]
        with p.moved(0, 8): p.fill(path('M', x, -10, 'L', x + w, -10, 'L', x + w, 50, 'C', x + w, 92, x, 92, x, 50, 'Z'), PLUM, .16)
    for i in range(n):
        x, c = i * w, (CHERRY, IVORY)[i % 2]
        p.solid(path('M', x, -10, 'L', x + w, -10, 'L', x + w, 44, 'C', x + w, 88, x, 88, x, 44, 'Z'), c, 8, edge=.5)
    p.save('4-front.svg')

def all_kiosk(): view(); kiosk(); counter(); front()

"""The place: a fairground kiosk from inside, on a summer evening. Far is the sky with the big wheel, near the window, its bulbs and the
counter."""
from common import *

DUSK, WINE, BULB = '#2A1050', '#8A1E44', '#FFD27A'
WINDOW = (250, 108, 1420, 590)
WHEEL = 1216, 356
SKY = [(0, '#17115E'), (.3, '#4A2A9C'), (.56, '#A2449E'), (.78, '#F0706E'), (1, '#FFC27A')]

def opening(grow=0):
    x, y, w, h = WINDOW
    return path('M', x - grow, y + h, 'L', x - grow, y + 130, 'C', x - grow, y + 40, x + 50, y - grow, x + 150, y - grow, 'L', x + w - 150,
                y - grow, 'C', x + w - 50, y - grow, x + w + grow, y + 40, x + w + grow, y + 130, 'L', x + w + grow, y + h)

def tent(p, x, y, w, h, colour, haze):
    """A round tent, lit from within; its foot is at y."""
    c, pale = mix(colour, haze, .3), mix('#FFE9D0', haze, .3); n = 9
    with p.moved(x, y):
        p.glow(0, -h * .3, w * .75, h * .6, '#FFB86A', .5); body = rounded(-w * .4, -h * .44, w * .8, h * .46, 2)
        stripes(p, body, (c, pale), n, 0, w * .8, w * .8, -h * .42, 0, False)
        p.fill(body, [(0, DUSK, .5), (.4, '#FFB86A', .1), (1, '#FFB86A', .4)])
        p.fill(path('M', -w * .09, 2, 'C', -w * .08, -h * .2, -w * .03, -h * .3, 0, -h * .34, 'C', w * .03, -h * .3, w * .08, -h * .2,
                    w * .09, 2, 'Z'), [(0, '#FFF0B0'), (1, '#FFB45A')])
        roof = path('M', 0, -h, 'C', w * .1, -h * .74, w * .3, -h * .56, w * .5, -h * .46, 'L', -w * .5, -h * .46, 'C', -w * .3, -h * .56,
                    -w * .1, -h * .74, 0, -h, 'Z')
        stripes(p, roof, (c, pale), n, 0, 6, w, -h, -h * .44); p.fill(roof, p.gradient([(0, '#FFD9A0', .1), (1, DUSK, .5)], 0, 0, 1, .4))
        for i in range(n): p.fill(oval(-w * .5 + (i + .5) * w / n, -h * .46, w / n / 2, h * .055), (c, pale)[i % 2])
        p.line(path('M', 0, -h, 'L', 0, -h * 1.14), '#FFE0A8', 4)
        p.fill(polygon([(0, -h * 1.15), (w * .14, -h * 1.09), (0, -h * 1.03)], 1), BULB)
        p.fill(' '.join(oval(-w * .5 + i * w / n, -h * .43, 4.5) for i in range(n + 1)), '#FFF3C0')

def view():
    x, y, w, h = WINDOW; x, y, w, h = x - 10, y - 10, w + 20, h + 20; p = Picture(w, h, origin=(-x, -y)); dice = random.Random(4)
    p.fill(rounded(x, y, w, h, .1), SKY)
    p.fill(' '.join(oval(dice.uniform(x, x + w), y + 260 * dice.random() ** 1.3, dice.uniform(1.4, 3.6)) for _ in range(90)),
           '#FFFFFF', .85)
    p.glow(520, 640, 520, 260, '#FFE09A', .8)
    for a, b, k in ((400, 352, 1.2), (930, 268, .8), (1540, 420, 1.1), (790, 476, 1.3)):
        p.fill(' '.join(oval(a + u * k, b - v * k, q * k, q * k * .34) for u, v, q in ((-76, 0, 56), (-20, 11, 62), (44, 4, 66),
            (100, -3, 44))), '#FFA8A0', .3)
    bursts = ((430, 210, 74, '#FFD27A'), (640, 172, 46, '#FF8FB8'), (1560, 214, 56, '#8FF0E0'))                  # a firework far off
    for a, b, r, c in bursts:
        p.glow(a, b, r * 1.2, colour=c, opacity=.34)
        for k, o in ((1, .9), (.62, .6)):
            p.fill(' '.join(oval(a + math.sin(i * .393) * r * k, b - math.cos(i * .393) * r * k, 3.6 * k) for i in range(16)),
                   mix(c, '#FFFFFF', .4), o)
        p.line(' '.join(path('M', a + math.sin(i * .393) * r * .3, b - math.cos(i * .393) * r * .3, 'L', a + math.sin(i * .393) * r * .86,
                             b - math.cos(i * .393) * r * .86) for i in range(16)), c, 2.4, .55)
    at = x                                                                          # the town behind the fair
    while at < x + w:
        wide, high = dice.uniform(60, 120), dice.uniform(50, 130)
        p.fill(rounded(at, 640 - high, wide, high + 70, 5), '#7A3A94', .6); at += wide - 3
    p.save('fair-room.svg', corner=(0, 0), turns=[WHEEL])

def wheel():
    """The big wheel turns about its middle; its cabins hang from the rim."""
    r = 206; p = Picture(460, 460, origin=(230, 230))
    spots = [(math.sin(i * math.pi / 5) * r, -math.cos(i * math.pi / 5) * r) for i in range(10)]
    for k, wide, c in ((r, 13, '#E8557A'), (r - 30, 6, '#FFC9A0')):
        p.line(oval(0, 0, k), darker(c, .4), wide); p.line(oval(0, 0, k), c, wide * .55)
    p.line(' '.join(path('M', 0, 0, 'L', *q) for q in spots), '#FFC9A0', 5, .9)
    p.line(' '.join(path('M', math.sin(a) * 60, -math.cos(a) * 60, 'L', math.sin(a + .314) * (r - 30), -math.cos(a + .314) * (r - 30))
                    for a in (i * math.pi / 5 for i in range(10))), '#E8557A', 3, .7)
    for i in range(30):
        a = i * math.tau / 30; p.fill(oval(math.sin(a) * r, -math.cos(a) * r, 11), BULB, .3)
        p.fill(oval(math.sin(a) * r, -math.cos(a) * r, 4.6), '#FFF6D0')
    p.glow(0, 0, 76, colour=BULB, opacity=.6); p.solid(oval(0, 0, 32), '#E8557A', 6); p.fill(star(0, 0, 22), '#FFF0C0')
    p.save('fair-turns.svg', middle=(0, 0), cabins=spots)
    for i, c in enumerate((SUN, '#5FD0C4', CORAL, '#9C84F0', '#F58CA4')):
        p = Picture(72, 78, origin=(36, 10))
        p.fill(path('M', -25, 34, 'L', 25, 34, 'C', 25, 66, -25, 66, -25, 34, 'Z'), [(0, c), (1, darker(c, .35))])
        p.line(' '.join(path('M', s * 20, 34, 'L', s * 16, 12) for s in (-1, 1)), '#FFE0B8', 4)
        p.fill(path('M', -28, 16, 'C', -20, -8, 20, -8, 28, 16, 'Z'), [(0, lighter(c, .5)), (1, c)])
        p.fill(oval(0, 0, 5), '#FFF6D0'); p.save('cabin-%d.svg' % i, joint=(0, 0))

def fair(p):
    """Trees, tents and strings of lamps between the wheel and the kiosk."""
    x, y = WHEEL; p.line(path('M', x - 118, 700, 'L', x, y, 'L', x + 118, 700), '#A83A6E', 17)
    p.line(path('M', x - 122, 700, 'L', x - 4, y), '#FF9AA0', 4, .7); p.solid(oval(x, y, 25), '#E8557A', 5)
    p.fill(star(x, y, 17), '#FFF0C0')
    dice = random.Random(7)
    p.fill(' '.join(oval(a, 668, dice.uniform(58, 86), dice.uniform(44, 84)) for a in range(230, 1720, 66)),
           [(0, '#5A2A84'), (1, '#3A1766')])
    for a, w, h, c in ((400, 250, 230, CHERRY), (660, 210, 180, '#2FA9A0'), (1572, 208, 196, CHERRY), (842, 150, 126, '#F0A03C')):
        tent(p, a, 690, w, h, c, '#8A3A8E')
    for a in (930, 1456):
        p.line(path('M', a, 700, 'L', a, 214), '#5A2A84', 9)
        p.line(path('M', a - 2, 700, 'L', a - 2, 214), '#C98AC0', 3, .7); p.solid(star(a, 206, 17), GOLD, 3)
    for a, b, dip in (((250, 230), (930, 220), 92), ((1456, 220), (1670, 250), 36)):
        n = round((b[0] - a[0]) / 45)
        q = [(a[0] + (b[0] - a[0]) * t, a[1] + (b[1] - a[1]) * t + dip * 4 * t * (1 - t)) for t in [i / n for i in range(n + 1)]]
        p.line(curve(q, closed=False), DUSK, 3, .7)
        for i, (u, v) in enumerate(q[1:-1]):
            c = (BULB, '#FF8FA8', '#8FF0E0')[i % 3]; p.glow(u, v + 9, 24, colour=c, opacity=.6); p.fill(oval(u, v + 8, 6.5, 8), '#FFF9E0')

def ball(p, x, y, c):
    """A prize on the shelf, in the shade. It has no face, because the view's edge cuts it."""
    c = mix(c, WINE, .3); shape = oval(x, y - 46, 46); p.solid(shape, c, 6)
    with p.inside(shape):
        for s in (-1, 1): p.fill(oval(x + s * 46, y - 46, 26, 52), lighter(c, .5), .75)
    p.solid(star(x, y - 46, 20), mix(GOLD, WINE, .2), 3); p.line(shape, darker(c, .3), 3, .5); p.gloss(x - 30, y - 84, 26, 16, .5)

def room():
    p = Picture(1920, 1080); x, y, w, h = WINDOW; hole = opening() + ' Z'
    with p.inside(hole): fair(p)
    p.body.append('<clipPath id="w"><path clip-rule="evenodd" d="%s %s"/></clipPath><g clip-path="url(#w)">' % (rounded(-2, -2, 1924, 720,
        .1), hole))
    p.fill(rounded(0, 0, 1920, 720, .1), '#E9C9B4')
    for i in range(0, 30, 2): p.fill(rounded(i * 64, 0, 64, 720, .1), [(0, '#7A1238'), (.4, '#C42E4E'), (1, '#A8244A')])
    p.fill(rounded(0, 0, 1920, 720, .1), p.gradient([(0, DUSK, 0), (.6, DUSK, .1), (1, DUSK, .62)], .5, .6, .72, round=True))
    p.fill(rounded(0, 0, 1920, 200, .1), [(0, DUSK, .55), (1, DUSK, 0)]); p.body.append('</g>')
    for i, (a, b, c) in enumerate(((64, 400, '#E8A05A'), (166, 400, '#9C84F0'), (64, 620, '#5FD0C4'), (166, 620, '#F58CA4'),
                                   (1754, 400, '#5FD0C4'), (1856, 400, '#F58CA4'), (1754, 620, '#E8A05A'), (1856, 620, '#9C84F0'))):
        if i % 2 == 0:
            p.glow(a + 50, b - 50, 140, 100, '#FFB86A', .4); p.contact(a - 52, b + 14, 208, 30, .5)
            p.solid(rounded(a - 60, b, 222, 18, 7), '#E0A060', 5)
        ball(p, a, b, c)
    p.line(opening(10), DUSK, 54, .5, 'butt'); p.line(opening(10), darker('#E0A050', .3), 42, 1, 'butt')
    p.line(opening(10), '#F5C470', 34, 1, 'butt')
    with p.moved(-4, -5): p.line(opening(12), '#FFE9B8', 8, .8, 'butt')
    n, wide = 20, 96                                                                # the awning's edge
    edge = lambda a, low: path('M', a, -10, 'L', a + wide, -10, 'L', a + wide, low, 'C', a + wide, low + 42, a, low + 42, a, low, 'Z')
    p.fill(' '.join(edge(i * wide, 40) for i in range(n)), DUSK, .4)
    for i in range(n): p.solid(edge(i * wide, 26), (CHERRY, IVORY)[i % 2], 8, edge=.5, shade=.35)
    ring = bulbs(); p.fill(' '.join(oval(*q, 9.5) for q in ring), [(0, '#FFE2A0'), (1, '#D98A3C')]); counter(p)
    p.save('kiosk-room.svg', corner=(0, 0), lights=ring, nods=[(235, 724)])

def bulbs():
    """Where lamps sit on the frame, from its left foot over the top to the right one."""
    x, y, w, h = WINDOW; left = [(x - 10, b) for b in range(y + h - 44, y + 130, -58)]
    top = [(a, y - 10) for a in range(x + 160, x + w - 130, 62)]
    arc = [(x - 5, y + 92), (x + 24, y + 38), (x + 78, y + 2)]; mirror = lambda q: [(2 * x + w - a, b) for a, b in reversed(q)]
    return left + arc + top + mirror(arc) + mirror(left)

def lamp():
    p = Picture(72, 72, origin=(36, 36)); p.glow(0, 0, 35, colour='#FFE08A', opacity=.95)
    p.fill(oval(0, 0, 9.5), p.gradient([(0, '#FFFFFF'), (.6, '#FFF6C8'), (1, BULB)], .4, .36, .66, round=True))
    p.save('kiosk-lights.svg', centre=(0, 0))

def squirrel():
    """A squirrel that waits for popcorn to fall from the counter."""
    p = Picture(190, 190, origin=(95, 178)); fur, dark, pale = '#D9703C', '#8A3A3A', '#FFE9CF'; p.floor_shadow(4, 0, 70, 10, .6)
    tail = curve([(24, -10), (66, -22), (84, -74), (66, -132), (28, -146), (16, -118), (42, -100), (38, -62), (16, -36)])
    p.solid(tail, fur, 9, light=.45)
    with p.inside(tail): p.line(curve([(40, -24), (66, -70), (52, -118), (30, -130)], closed=False), '#FFC08A', 11, .6)
    p.solid(curve([(-6, -88), (24, -70), (36, -34), (24, -4), (-24, -4), (-38, -34), (-30, -70)]), fur, 8, light=.4)
    p.fill(curve([(-14, -74), (4, -60), (4, -24), (-12, -8), (-28, -24), (-28, -58)]), pale)
    for a in (-26, 16): p.solid(oval(a, -6, 17, 8), dark, 3, light=.4)
    for a, b in ((-34, -128), (6, -130)):
        p.solid(polygon([(a - 8, b + 18), (a + 2, b - 14), (a + 14, b + 16)], 5), fur, 3)
        p.fill(polygon([(a - 2, b + 12), (a + 3, b - 3), (a + 9, b + 12)], 3), dark)
    p.solid(curve([(-12, -128), (18, -118), (26, -94), (8, -74), (-18, -72), (-42, -78), (-46, -98), (-36, -120)]), fur, 7, light=.45)
    p.fill(curve([(-44, -94), (-24, -98), (-8, -86), (-18, -74), (-40, -78)]), pale)
    for a in (-34, -4): p.fill(oval(a, -103, 5.6, 7.4), DUSK); p.fill(oval(a - 1.8, -106, 2.2), '#FFFFFF')
    p.fill(oval(-26, -90, 6, 4.4), DUSK); p.fill(oval(4, -88, 8, 5), '#FF8E7E', .7)
    with p.moved(-30, -54): popped(p, 20, 3)
    for a, b in ((-44, -46), (-14, -46)): p.solid(oval(a, b, 9, 7), fur, 3)
    p.save('kiosk-nods.svg', foot=(0, 0))

def counter(p):
    """Red enamel on which the lamps lie as long gleams, with an inlay of cream."""
    top, low = 694, 1010; all_ = rounded(-4, top, 1928, low - top, .1)
    p.fill(all_, [(0, '#4A0F3A'), (.14, WINE), (.6, '#A32C4E'), (1, '#6A1440')])
    with p.inside(all_):
        for a in range(330, 1660, 124):
            k = (a - 960) * .3
            p.fill(polygon([(a - 16, top), (a + 16, top), (a + 34 + k, low), (a - 34 + k, low)], 2),
                   [(0, '#FFC98A', .32), (.6, '#FF9A8A', .1), (1, '#FF9A8A', 0)])
        p.glow(960, 860, 760, 130, '#FFB090', .36); dice = random.Random(5)
        for c in ('#FF9AA0', '#3A0A30'):
            p.fill(' '.join(oval(dice.uniform(0, 1920), b, 3 + (b - top) * .012, 1.5 + (b - top) * .006)
                            for b in [top + 46 + 260 * dice.random() ** .8 for _ in range(60)]), c, .32)
        for b, t in ((top + 22, 5), (low - 26, 10)): p.fill(rounded(0, b, 1920, t, .1), IVORY, .8)
    p.fill(rounded(-4, top, 1928, 9, .1), [(0, '#FFF0DC'), (1, '#E08A80')]); p.contact(-4, top + 9, 1928, 26, .4)
    for x, y, s in ((110, 830, 1), (1820, 870, 3), (462, 742, 6), (352, 748, 2)):
        p.fill(oval(x + 3, y + 14, 22, 6), DUSK, .5)
        with p.moved(x, y, scale=.9): popped(p, 20, s)

def front():
    p = Picture(1920, 80); p.fill(rounded(0, 22, 1920, 60, .1), IVORY)
    for i in range(0, 30, 2): p.fill(rounded(i * 64, 22, 64, 60, .1), [(0, darker(CHERRY, .2)), (1, CHERRY)])
    p.contact(0, 30, 1920, 26, .4); p.solid(rounded(-20, 0, 1960, 34, 12), '#F5C470', 8); p.save('kiosk-front.svg', corner=(0, 0))

def all_kiosk(): view(); wheel(); room(); lamp(); squirrel(); front()

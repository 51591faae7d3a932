"""The products: a blush, a cream, a lipstick, a palette of eye shadow, each in six forms. 0, 0 is the foot; white parts get their colour in
the game."""
from common import *

def face(p, x, y, s, blush='#FF9AB0'):
    """A sleepy little face."""
    for k in (-1, 1):
        p.line(path('M', x + k * 30 * s - 11 * s, y, 'C', x + k * 30 * s - 6 * s, y + 9 * s, x + k * 30 * s + 6 * s, y + 9 * s,
                    x + k * 30 * s + 11 * s, y), DARK, 5 * s)
        p.fill(oval(x + k * 48 * s, y + 17 * s, 11 * s, 7 * s), blush, .7)
    p.line(path('M', x - 9 * s, y + 14 * s, 'C', x - 6 * s, y + 21 * s, x - 1 * s, y + 21 * s, x, y + 14 * s, 'C', x + 1 * s, y + 21 * s,
                x + 6 * s, y + 21 * s, x + 9 * s, y + 14 * s), DARK, 4 * s)

# ------------------------------------------------------------------ blush: an open case; the powder lies in its pan
BLUSH = (
    ('shell', '#FF9EB5', '#FFE0E7'),
    ('heart', '#F4668F', '#FFD3DF'),
    ('flower', '#B49CFF', '#E7DEFF'),
    ('cat', '#FFC36B', '#FFF0D2'),
    ('star', '#6FD3C4', '#DAF7F1'),
    ('butterfly', '#7FBDF7', '#DDEFFF'),
)
PAN = (0, -92)                                                                       # the middle of the pan, from the foot

def lid(p, kind, colour, rx, ry, y):
    """The open lid with its mirror, seen from the front."""
    p.solid(form(kind, rx, ry, 0, y), colour, 12); inner = form(kind, rx * .8, ry * .8, 0, y)
    p.line(inner, GOLD, 9); p.line(inner, '#FFF0B8', 3); p.glass(inner, '#BFE9FF', 1)

def blush_parts(i):
    kind, colour, soft = BLUSH[i]; x, y = PAN; rx, ry = 206, 92
    def back(p):
        for k in range(30, 0, -5): p.fill(form(kind, rx, ry, x, y + k), darker(colour, .34 - k * .004))
        p.solid(form(kind, rx, ry, x, y), colour, 10, light=.45)
        p.fill(form(kind, rx * .84, ry * .82, x, y + 2), [(0, darker(soft, .36)), (1, soft)])
    def top(p): lid(p, kind, colour, 184, 168, -262); p.solid(rounded(-58, -164, 116, 54, 9), GOLD, 4) # also covers the tip of the heart
    def powder(p):
        shape = form(kind, rx * .8, ry * .76, x, y); p.fill(shape, [(0, '#EBD3E2'), (.5, '#FFFFFF'), (1, '#F3E2EC')])
        with p.inside(shape):
            for k in (.74, .48):
                p.line(form(kind, rx * .8 * k, ry * .76 * k, x, y + 2), '#C79CBC', 5, .55)
                p.line(form(kind, rx * .8 * k, ry * .76 * k, x, y - 1), '#FFFFFF', 4, .9)
            p.fill(form(kind, rx * .18, ry * .2, x, y), '#FFFFFF', .95)
    def front(p):
        p.line(curve([q for q in outline(kind, rx * .93, ry * .92, x, y) if q[1] > y + 4], closed=False), '#FFFFFF', 5, .65)
        p.solid(rounded(-26, y + ry * .86, 52, 22, 9), GOLD, 5)
    return top, back, powder, front

def blush():
    size, origin = (480, 500), (240, 450)
    p = Picture(*size, origin); p.table_shadow(8, -14, 208, 35); p.save('blush-shadow.svg', foot=(0, 0))
    for i in range(6):
        for part, draw in zip(('lid', 'back', 'powder', 'front'), blush_parts(i)):
            p = Picture(*size, origin); draw(p)
            p.save('blush-%s-%d.svg' % (part, i), **({'joint': (0, PAN[1] + 72)} if part == 'powder' else {'foot': (0, 0)}))
        def whole(q):
            for n, draw in enumerate(blush_parts(i)):
                if n != 2: draw(q)
        button(whole, 'button-blush-%d.svg' % i, .205, 50, 94)

# ------------------------------------------------------------------ cream: a jar with its lid leaning beside it
CREAM = ('#8FDCC8', '#FF9EC0', '#FFC85A', '#B9A2FF', '#FF8FA6', '#86C8FA')

def cream_parts(i):
    c = CREAM[i]; top = -196
    shapes = (rounded(-164, top, 328, 196, [20, 20, 66, 66]), path('M', -164, top, 'C', -190, -110, -150, 0, -86, 0, 'L', 86, 0,
        'C', 150, 0, 190, -110, 164, top, 'Z'), path('M', -160, top, 'C', -196, -172, -196, -138, -176, -130, 'C', -204, -114, -200, -72,
                                                     -172, -64, 'C', -186, -40, -160, 0, -120, 0, 'L', 120, 0, 'C', 160, 0, 186, -40, 172,
                                                     -64, 'C', 200, -72, 204, -114, 176, -130, 'C', 196, -138, 196, -172, 160, top, 'Z'),
              path('M', -164, top, 'C', -188, -60, -160, 0, -96, 0, 'L', 96, 0, 'C', 160, 0, 188, -60, 164, top, 'Z'),
              polygon([(-166, top), (166, top), (118, 0), (-118, 0)], [10, 10, 20, 20]), polygon([(-164, top), (164, top), (184, -104),
        (112, 0), (-112, 0), (-184, -104)], 10))
    body = shapes[i]
    def back(p):
        if i == 3:
            [p.solid(polygon([(s * 160, top + 44), (s * 132, top - 74), (s * 48, top - 16)], 18), c, 9) for s in (-1, 1)]
            [p.fill(polygon([(s * 138, top + 10), (s * 124, top - 46), (s * 78, top - 14)], 10), '#FFD0E0') for s in (-1, 1)]
        if i == 1:
            [p.solid(oval(math.cos(a) * 150, top + 2 + math.sin(a) * 34, 42, 26), lighter(c, .35), 6) for a in (math.pi * k / 6
                for k in range(6, 13))]
        p.solid(oval(0, top, 165, 44), lighter(c, .45), 8, shade=.1)
        p.fill(oval(0, top + 2, 142, 34), [(0, darker(c, .4)), (1, lighter(c, .3))])
    def cream(p):
        for w, h, y in ((138, 34, top), (112, 36, top - 26), (80, 32, top - 58), (48, 24, top - 86)):
            p.solid(oval(0, y, w, h), '#FFFFFF', 9, light=.9, shade=.2)
        p.solid(path('M', -26, top - 92, 'C', -24, top - 126, -4, top - 146, 18, top - 152, 'C', 8, top - 134, 32, top - 116, 26, top - 90,
                     'C', 12, top - 80, -12, top - 80, -26, top - 92, 'Z'), '#FFFFFF', 7, light=.9, shade=.2)
    def front(p):
        near = path('M', -165, top, 'C', -165, top + 24, -92, top + 44, 0, top + 44, 'C', 92, top + 44, 165, top + 24, 165, top)
        cut = path('M', -220, 20, 'L', -220, top, 'L', -165, top, 'C', -165, top + 24, -92, top + 44, 0, top + 44, 'C', 92, top + 44, 165,
                   top + 24, 165, top, 'L', 220, top, 'L', 220, 20, 'Z')
        with p.inside(cut):
            p.solid(body, c, 13, shade=.3)
            with p.inside(body):
                if i == 0: [blossom(p, x, y, r, '#FFFFFF') for x, y, r in ((0, -74, 44), (-96, -94, 24), (96, -90, 24))]
                if i == 1:
                    p.fill(rounded(-86, -118, 172, 66, 32), '#FFFFFF', .92); p.fill(heart(0, -84, 24 * .86), '#F4668F')
                    [p.fill(oval(x, -84, 7), '#FFC2D6') for x in (-48, 48)]
                if i == 2:
                    [p.line(path('M', -210, y, 'C', -90, y + 26, 90, y + 26, 210, y), darker(c, .34), 7, .45) for y in (-134, -68)]
                    p.solid(rounded(-34, -104, 68, 60, 28), '#8A5233', 5)
                if i == 3: face(p, 0, -96, 1.25)
                if i == 4:
                    [p.fill(polygon([(x * 1.0 - 13, top), (x + 13, top), (x * .72 + 9, 6), (x * .72 - 9, 6)], 3), '#FFFFFF', .5)
                     for x in range(-160, 170, 46)]
                if i == 5:
                    p.line(path('M', -184, -104, 'L', 184, -104), '#FFFFFF', 5, .7)
                    [p.line(path('M', x, top, 'L', x * 1.12, -104, 'L', x * .66, 0), '#FFFFFF', 5, .6) for x in (-82, 0, 82)]
                    p.fill(polygon([(-92, -104), (0, -104), (0, 0), (-54, 0)], 2), '#FFFFFF', .22)
            p.gloss(-146, -150, 30, 92, .85)
        p.line(near, darker(c, .3), 12, cap='butt')
        with p.moved(0, -2): p.line(near, lighter(c, .7), 8, cap='butt')
    def cover(p):
        """A lid that leans against the jar at the right."""
        with p.moved(214, -78, 14):
            p.solid(oval(12, 6, 78, 92), darker(c, .2), 8); p.solid(oval(0, 0, 78, 92), lighter(c, .25), 10)
            p.line(oval(0, 0, 58, 70), '#FFFFFF', 5, .7)
            if i in (0, 1): blossom(p, 0, 0, 38, '#FFFFFF')
            elif i == 3:
                p.fill(oval(0, 12, 17, 14), '#FFFFFF', .95)
                [p.fill(oval(x, y, 8, 10), '#FFFFFF', .95) for x, y in ((-21, -8), (-8, -20), (8, -20), (21, -8))]
            elif i == 4: p.solid(oval(0, 0, 24), '#F4385E', 6); p.gloss(-14, -16, 16, 12, .9)
            elif i == 5: p.fill(polygon([(0, -36), (28, 0), (0, 36), (-28, 0)], 5), '#FFFFFF', .9)
            else: p.solid(oval(0, 0, 24, 17), '#FFF3B8', 4); [p.fill(rounded(x, -15, 6, 30, 3), '#8A5233') for x in (-8, 6)]
    return cover, back, cream, front

def cream():
    size, origin = (640, 440), (280, 400)
    p = Picture(*size, origin); p.table_shadow(34, 1, 219, 22); p.save('cream-shadow.svg', foot=(0, 0))
    for i in range(6):
        for part, draw in zip(('lid', 'back', 'swirl', 'front'), cream_parts(i)):
            if part == 'swirl' and i: continue
            p = Picture(*size, origin); draw(p)
            p.save('cream-swirl.svg' if part == 'swirl' else 'cream-%s-%d.svg' % (part, i), **({'joint': (0, -172)} if part == 'swirl'
                else {'foot': (0, 0)}))
        def whole(q):
            for n, draw in enumerate(cream_parts(i)):
                if n: draw(q)
        button(whole, 'button-cream-%d.svg' % i, .235, 50, 90)

# ------------------------------------------------------------------ lipstick: the stick hides in the tube until it rises
TUBE = 292                                                                           # the height of the lipstick's mouth

def stick(p):
    shape = path('M', -41, 0, 'L', -41, -118, 'C', -41, -170, -4, -214, 30, -220, 'C', 38, -220, 41, -212, 41, -200, 'L', 41, 0, 'Z')
    p.fill(shape, p.gradient([(0, '#F1DCE8'), (.22, '#FFFFFF'), (.62, '#FDF3F8'), (1, '#B98BB4')], 0, 0, 1, 0))
    p.fill(path('M', -34, -118, 'C', -33, -166, 0, -206, 30, -212, 'C', 32, -176, 4, -122, -34, -118, 'Z'),
           [(0, '#FFFFFF', .95), (1, '#FFFFFF', .35)])

def tube_parts(i):
    c = ('#FFF6F0', '#FF7FA6', '#9FC9FA', '#FFB980', '#F2486E', '#C7B0FF')[i]
    bodies = (rounded(-78, -196, 156, 196, 26), path('M', -70, -196, 'C', -50, -120, -50, -80, -84, 0, 'L', 84, 0, 'C', 50, -80, 50, -120,
                                                     70, -196, 'Z'), polygon([(-62, -200), (62, -200), (92, -150), (92, -36), (62, 0),
                                                     (-62, 0), (-92, -36), (-92, -150)], 8), path('M', -82, -120, 'L', -84, -220,
                                                     'L', -40, -192, 'L', 40, -192, 'L', 84, -220, 'L', 82, -120, 'C', 90, -60, 82, 0, 46,
                                                     0, 'L', -46, 0, 'C', -82, 0, -90, -60, -82, -120, 'Z'), path('M', 0, -200,
                                                     'C', 70, -214, 108, -160, 92, -104, 'C', 78, -46, 44, 0, 0, 0, 'C', -44, 0, -78, -46,
                                                     -92, -104, 'C', -108, -160, -70, -214, 0, -200, 'Z'), rounded(-80, -196, 160, 196,
                                                     [70, 70, 30, 30]))
    body = bodies[i]
    def shadow(p): p.table_shadow(34, 1, 144, 14)
    def front(p):
        p.solid(rounded(-52, -TUBE - 8, 104, 60, 10), STEEL, 7, True, light=.8)                                       # collar and ring
        p.solid(rounded(-62, -258, 124, 84, 14), GOLD, 9, True, light=.6)
        for k in (-232, -216): p.line(path('M', -58, k, 'L', 58, k), darker(GOLD, .3), 3, .5)
        if i == 4: [leaf(p, s * 16, -190, 58, s * (64 + 18 * (abs(s) - 1)), LEAF) for s in (-2, -1, 1, 2)]
        p.solid(body, c, 12, i not in (4,))
        with p.inside(body):
            if i == 0: p.solid(heart(0, -100, 36 * .86), PINK, 6); p.fill(rounded(-90, -30, 180, 9, 1), GOLD, .9)
            if i == 1: [p.line(path('M', x, 10, 'L', x + 90, -210), '#FFFFFF', 17, .8) for x in range(-210, 120, 46)]
            if i == 2:
                [p.line(path('M', *a, 'L', *b), '#FFFFFF', 4, .8) for a, b in (((-62, -200), (-32, -150)), ((62, -200), (32, -150)),
                    ((-92, -150), (92, -150)), ((-32, -150), (-32, -36)), ((32, -150), (32, -36)), ((-92, -36), (92, -36)),
                    ((-32, -36), (-62, 0)), ((32, -36), (62, 0)))]
                p.fill(rounded(-32, -150, 64, 114, 2), '#FFFFFF', .28)
            if i == 3: face(p, 0, -112, 1.05); p.fill(oval(0, -20, 40, 44), '#FFE6CB', .9)
            if i == 4:
                [p.fill(oval(x, y, 5, 8), '#FFE38A') for x, y in ((-50, -150), (-10, -160), (34, -150), (-34, -112), (10, -118), (54, -108),
                    (-46, -78), (-6, -74), (36, -72), (-16, -36), (18, -34))]
            if i == 5:
                [p.line(path('M', -90, y, 'C', -30, y + 34, 30, y + 20, 90, y - 22), col, 20, .75)
                 for y, col in ((-168, '#FFFFFF'), (-122, '#FFB3D1'), (-76, '#FFFFFF'), (-30, '#9FE3D2'))]
        p.gloss(-62, -170, 18, 100, .8)
        with p.moved(150, 0, 0):  # the cap stands beside it
            cap = rounded(-52, -158, 104, 158, [46, 46, 12, 12]); p.solid(cap, c if i else '#FF9EBB', 10, True)
            p.solid(rounded(-56, -24, 112, 24, 9), GOLD, 5, True, light=.6); p.gloss(-38, -132, 14, 84, .8)
            if i in (0, 1): p.fill(heart(6, -84, 19 * .86), '#FFFFFF', .92)
            elif i == 3:
                p.fill(oval(6, -76, 15, 12), '#FFFFFF', .95)
                [p.fill(oval(6 + x, y, 7, 8), '#FFFFFF', .95) for x, y in ((-18, -94), (-6, -103), (7, -103), (18, -94))]
            else: sparkle(p, 6, -86, 28, '#FFFFFF', .95)
    return shadow, front

def lipstick():
    size, origin = (340, 330), (110, 306)
    p = Picture(*size, origin); tube_parts(0)[0](p); p.save('lipstick-shadow.svg', foot=(0, 0))
    for i in range(6):
        p = Picture(*size, origin); tube_parts(i)[1](p); p.save('lipstick-front-%d.svg' % i, foot=(0, 0))
        def whole(q):
            with q.moved(0, -TUBE + 6):
                q.solid(path('M', -41, 0, 'L', -41, -118, 'C', -41, -170, -4, -214, 30, -220, 'C', 38, -220, 41, -212, 41, -200, 'L', 41, 0,
                             'Z'), '#EE5C86', 7, True)
            tube_parts(i)[1](q)
        button(whole, 'button-lipstick-%d.svg' % i, .178, 37, 95)
    p = Picture(100, 240, (50, 230)); stick(p); p.save('lipstick-stick.svg', foot=(0, 0), tip=(26, -214), anchor='foot')

# ------------------------------------------------------------------ eye shadow: a palette that stands open; its pans are painted
PALETTE = (
    ('pillow', '#9C8CF2', '#E4DCFF'),
    ('cloud', '#86C8FA', '#E0F2FF'),
    ('cat', '#FFB066', '#FFEBD2'),
    ('book', '#F4668F', '#FFDCE6'),
    ('shell', '#5FCDBE', '#DAF6F1'),
    ('bag', '#E77FC4', '#FFDFF3'),
)
CELLS = ('heart', 'star', 'flower', 'moon', 'shell', 'butterfly')
TRAY, STEP = (0, -222), (154, 136)                                                   # the tray's middle, and the way from pan to pan
SPOTS = [(TRAY[0] + (k % 3 - 1) * STEP[0], TRAY[1] + (k // 3 - .5) * STEP[1]) for k in range(6)]
SHADES = (
    ('#FF7FA8', '#FFD0DF'),
    ('#9C82F2', '#E5D9FF'),
    ('#35BDB0', '#C9F7EE'),
    ('#FFB22E', '#FFF0B0'),
    ('#4FA8F5', '#D3ECFF'),
    ('#F2603F', '#FFD9C2'),
    ('#8A5BC9', '#FF9AD0'),
    ('#5FB86A', '#E9F7A8'),
)

def case(kind, s=1, x=TRAY[0], y=TRAY[1], rx=304, ry=214):
    if kind in ('book', 'bag'): return rounded(x - 276 * s, y - 190 * s, 552 * s, 380 * s, 62 * s)
    return form(kind, rx * s, ry * s, x, y) if kind == 'pillow' else curve(squarer(outline(kind, rx * s, ry * s, x, y), rx, ry, x, y))

def squarer(points, rx, ry, x, y, n=3.6):
    """The outline with its sides pushed out towards the corners, so that the plate with the pans fits in. Ears less so."""
    def push(u, v):
        r = math.hypot(u, v)
        return 1 + (r / (abs(u) ** n + abs(v) ** n) ** (1 / n) - 1) * min(1, (1.5 - r) / .5)
    return [(x + (a - x) * k, y + (b - y) * k) for a, b in points for k in [push((a - x) / rx, (b - y) / ry)]]

def cell(k, s=1):
    kind = CELLS[k]
    if kind == 'moon':
        return path('M', 26 * s, -54 * s, 'C', -66 * s, -66 * s, -74 * s, 62 * s, 24 * s, 56 * s, 'C', 62 * s, 50 * s, 54 * s, 12 * s,
                    30 * s, 10 * s, 'C', -4 * s, 6 * s, 0, -22 * s, 22 * s, -26 * s, 'C', 46 * s, -32 * s, 46 * s, -50 * s, 26 * s, -54 * s,
                    'Z')
    return form(kind, 60 * s, 57 * s)

def palette_parts(i):
    kind, c, soft = PALETTE[i]
    def top(p):
        y = TRAY[1] - 212
        if kind == 'bag': p.rod(path('M', -96, y - 120, 'C', -96, y - 206, 96, y - 206, 96, y - 120), 20, GOLD)
        shape = rounded(-262, y - 130, 524, 260, 58) if kind in ('book', 'bag') else form(kind, 288, 150, 0, y); p.solid(shape, c, 14)
        glass = rounded(-206, y - 88, 412, 170, 44) if kind in ('book', 'bag') else form(kind, 232, 112, 0, y)
        p.line(glass, GOLD, 10); p.line(glass, '#FFF0B8', 3); p.glass(glass, '#BFE9FF', 1)
        p.solid(rounded(-92, TRAY[1] - 196, 184, 22, 10), GOLD, 5)
    def back(p):
        with p.moved(0, 13): p.fill(case(kind), darker(c, .4))
        p.solid(case(kind), c, 15, light=.42); p.line(case(kind, .93), '#FFFFFF', 4, .5)
        plate = rounded(TRAY[0] - 236, TRAY[1] - 140, 472, 280, 52); p.solid(plate, soft, 8, shade=.12)
        for k, (x, y) in enumerate(SPOTS):
            with p.moved(x, y):
                p.fill(cell(k, 1.09), [(0, darker(soft, .46)), (1, darker(soft, .16))]); p.line(cell(k, 1.1), '#FFFFFF', 3, .8)
    def front(p): p.solid(oval(0, TRAY[1] + 196, 28, 13), GOLD, 5)
    return top, back, front

def texture(p, k):
    """One of the colours to paint with: each shimmers in its own way."""
    dark, light = SHADES[k]; dice = random.Random(k)
    p.fill(rounded(-80, -80, 160, 160, .1), p.gradient([(0, mix(dark, light, .35)), (.5, dark), (1, mix(dark, light, .2))], .1, 0, .9, 1))
    if k == 0: [p.fill(heart(x * 30 + y % 2 * 15, y * 28, 9 * .86), light, .9) for x in range(-3, 4) for y in range(-3, 4)]
    if k == 1: [sparkle(p, x * 36 + y % 2 * 18, y * 30, 13, light, .95) for x in range(-3, 4) for y in range(-3, 4)]
    if k == 2:
        [p.line(path('M', -90, y, 'C', -50, y - 18, -40, y + 18, 0, y, 'C', 40, y - 18, 50, y + 18, 90, y), light, 7, .8)
         for y in range(-80, 90, 26)]
    if k == 3: [p.fill(star(x * 34 + y % 2 * 17, y * 30, 11, .5), light, .95) for x in range(-3, 4) for y in range(-3, 4)]
    if k == 4: [p.fill(oval(x * 28 + y % 2 * 14, y * 24, 6), light, .9) for x in range(-3, 4) for y in range(-4, 5)]
    if k == 5: [p.line(path('M', x, -90, 'L', x + 90, 90), light, 9, .75) for x in range(-180, 100, 32)]
    if k == 6:
        p.fill(rounded(-80, -80, 160, 160, .1), p.gradient([(0, dark), (.5, light), (1, '#FFE08A')], .1, 0, .9, 1))
        [p.fill(oval(dice.uniform(-78, 78), dice.uniform(-78, 78), dice.uniform(1.5, 4)), '#FFFFFF', .9) for _ in range(44)]
    if k == 7:
        [leaf(p, x * 36 + y % 2 * 18, y * 32 + 12, 24, (x + y) % 2 * 70 - 35, light, True) for x in range(-3, 4) for y in range(-3, 4)]

def palette():
    size, origin = (700, 680), (350, 650)
    p = Picture(*size, origin); p.table_shadow(8, -4, 272, 24); p.save('palette-shadow.svg', foot=(0, 0))
    for i in range(6):
        for part, draw in zip(('lid', 'back', 'front'), palette_parts(i)):
            p = Picture(*size, origin); draw(p)
            p.save('palette-%s-%d.svg' % (part, i), foot=(0, 0), **({'cells': [tuple(s) for s in SPOTS]} if part == 'back' else {}))
        def whole(q): [draw(q) for draw in palette_parts(i)]
        button(whole, 'button-palette-%d.svg' % i, .152, 50, 97)
    for k in range(6):
        p = Picture(136, 136, (68, 68)); p.fill(cell(k), '#FFFFFF'); p.save('cell-%d.svg' % k, centre=(0, 0))
        p = Picture(136, 136, (68, 68)); shape = cell(k)                             # pressed powder: a rim of light, a stamped middle
        with p.inside(shape):
            p.line(shape, p.gradient([(0, '#FFFFFF', .9), (.5, '#FFFFFF', 0), (1, PLUM, .45)], .2, 0, .8, 1), 11)
            p.line(cell(k, .62), p.gradient([(0, PLUM, .34), (.5, PLUM, .05), (1, '#FFFFFF', .75)], .2, 0, .8, 1), 5)
        p.save('cell-light-%d.svg' % k, centre=(0, 0))
    for k in range(8):
        p = Picture(150, 150, (75, 75)); texture(p, k); p.save('shade-%d.svg' % k, centre=(0, 0))
        p = Picture(100, 100, (50, 50)); disc = form('flower', 46) if k % 2 else oval(0, 0, 43)
        p.solid(disc, SHADES[k][0], 5)
        with p.inside(form('flower', 41) if k % 2 else oval(0, 0, 38)):
            with p.moved(0, 0, scale=.72): texture(p, k)
        p.gloss(-32, -32, 30, 20, .7); p.save('button-shade-%d.svg' % k)

# ------------------------------------------------------------------ the four cards
def cards():
    def card(name, colour, draw, scale, y, x=200):
        p = Picture(400, 440); p.soft_box(24, 34, 352, 384, 56, 14, .4)
        p.solid(rounded(20, 18, 360, 396, 58), colour, 16)
        p.solid(rounded(42, 40, 316, 352, 42), '#FFF8F4', 8, shade=.08)
        p.glow(200, 216, 150, colour=lighter(colour, .4), opacity=.75)
        [sparkle(p, x, yy, r, lighter(colour, .1), .8) for x, yy, r in ((86, 96, 15), (316, 116, 19), (90, 326, 12), (322, 330, 11))]
        with p.moved(x, y, scale=scale): draw(p)
        p.save('card-%s.svg' % name)
    def made(parts, i, colour, at=None):
        def draw(q):
            for n, part in enumerate(parts(i)):
                if n == 2 and colour: coloured(q, part, colour)
                else: part(q)
        return draw
    def coloured(q, part, colour):
        r = Picture(1, 1); part(r); text = tinted('\n'.join(['<defs>', *r.defs, '</defs>', *r.body]), colour)
        q.body.append(re.sub(r'(id="|url\(#|href="#)d(\d+)', r'\g<1>t\g<2>', text))
    def pal(q):
        for n, part in enumerate(palette_parts(0)): part(q)
        for k, (x, y) in enumerate(SPOTS):
            with q.moved(x, y): q.solid(cell(k), SHADES[k][0], 6)
    def lip(q):
        with q.moved(0, -TUBE + 6): coloured(q, stick, '#F2487C')
        tube_parts(0)[1](q)
    card('blush', '#FF9EB5', made(blush_parts, 1, '#FF8FA8'), .68, 356); card('eye-shadow', '#B49CFF', pal, .48, 372)
    card('lipstick', '#FF7FA6', lip, .62, 366, 166)
    card('cream', '#8FDCC8', made(cream_parts, 0, '#FFE9F0'), .55, 340, 182)

def all_products(): blush(); cream(); lipstick(); palette(); cards()
if __name__ == '__main__': all_products(); write_pieces()

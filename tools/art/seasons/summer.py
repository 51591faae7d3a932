"""Shells and bunting."""
from feasts import *

SAND = '#F6D79B'

def shell(p, x, y, r, colour='#FFB39A', turn=0):
    """A scallop; x, y is the middle."""
    with p.moved(x, y, turn):
        pts = [(0, r * .86)]
        for i in range(7):
            a = math.radians(-114 + i * 38)
            pts.append((math.sin(a) * r * 1.02, -math.cos(a) * r * .98 + r * .04))
        outline = path('M', 0, r * .9, 'L', *pts[1], *[v for i in range(1, 7)
                                                       for v in ('C', pts[i][0] * 1.2, pts[i][1] * 1.2 - r * .02, pts[i + 1][0] * 1.2,
                                                       pts[i + 1][1] * 1.2 - r * .02, *pts[i + 1])], 'Z')
        shade(p, polygon([(-r * .34, r * .72), (r * .34, r * .72), (r * .2, r * 1.02), (-r * .2, r * 1.02)], r * .1), darker(colour, .12))
        p.fill(outline, p.gradient([(0, lighter(colour, .66)), (.55, colour), (1, darker(colour, .22))], .3, 0, .7, 1))
        for i in range(1, 7):
            p.line(path('M', 0, r * .84, 'L', pts[i + 1][0] * .96, pts[i + 1][1] * .96) if i < 6 else path('M', 0, r * .84,
                'L', pts[1][0] * .96, pts[1][1] * .96), darker(colour, .4), max(1.4, r * .05), .35)
        p.gloss(-r * .6, -r * .62, r * .5, r * .4, .6)

def starfish(p, x, y, r, colour='#FF8F5C', turn=0, smiles=False):
    with p.moved(x, y, turn):
        s = star(0, 0, r, .46, corner=.3)
        p.fill(s, p.gradient([(0, lighter(colour, .5)), (.5, colour), (1, darker(colour, .24))], .36, .3, .75, round=True))
        for i in range(5):
            a = math.radians(i * 72)
            for k in (.3, .5, .7): p.fill(oval(math.sin(a) * r * k, -math.cos(a) * r * k, r * (.075 - k * .04)), '#FFF1D8', .9)
        if smiles: face(p, 0, r * .02, r * .17)

def beach_ball(p, x, y, r, turn=12):
    with p.moved(x, y, turn):
        disc = oval(0, 0, r)
        p.fill(disc, '#FFFFFF')
        with p.inside(disc):
            for k, c in ((-1, '#FF6F6F'), (0, '#FFD23F'), (1, '#39B9F0')):
                p.fill(path('M', 0, -r, 'C', (k * 1.34 - .42) * r, -r * .5, (k * 1.34 - .42) * r, r * .5, 0, r, 'C', (k * 1.34 + .42) * r,
                            r * .5, (k * 1.34 + .42) * r, -r * .5, 0, -r, 'Z'), c)
        p.fill(disc, p.gradient([(0, '#FFFFFF', .5), (.5, '#FFFFFF', 0), (1, PLUM, .4)], .36, .3, .78, round=True))
        p.fill(oval(0, -r * .93, r * .2, r * .08), '#FFFFFF')
    p.gloss(x - r * .62, y - r * .7, r * .56, r * .44, .8)

def palm_leaf(p, x, y, length, turn, colour='#3FBF6C'):
    with p.moved(x, y, turn):
        top = path('M', 0, 0, 'C', length * .3, -length * .34, length * .74, -length * .3, length, length * .16, 'C', length * .84,
                   length * .04, length * .8, length * .1, length * .78, length * .16, 'C', length * .68, 0, length * .62, length * .02,
                   length * .58, length * .12, 'C', length * .48, -length * .04, length * .42, -length * .02, length * .36, length * .08,
                   'C', length * .26, -length * .06, length * .14, -length * .06, 0, length * .03, 'Z')
        shade(p, top, colour, .4, .3)
        p.line(path('M', length * .04, -length * .01, 'C', length * .34, -length * .2, length * .66, -length * .18, length * .92,
                    length * .06), lighter(colour, .6), max(1.6, length * .022), .7)

def palm(p, x, y, h, s=1.0):
    pts = [(x, y), (x + 10 * s, y - h * .35), (x + 6 * s, y - h * .7), (x + 20 * s, y - h)]
    p.line(curve(pts, closed=False), '#A8713C', 24 * s)
    with p.moved(-4 * s, 0): p.line(curve(pts, closed=False), '#D9A263', 11 * s)
    for i in range(8):
        p.line(path('M', x - 7 * s + i % 2, y - h * (.08 + i * .11), 'C', x + 2 * s, y - h * (.05 + i * .11), x + 10 * s,
                    y - h * (.05 + i * .11), x + 20 * s, y - h * (.09 + i * .11)), '#8A5A30', 3 * s, .5)
    tx, ty = x + 20 * s, y - h
    for turn, l, flip in ((-34, 118, 0), (-6, 128, 0), (22, 108, 0), (-34, 118, 1), (-6, 128, 1), (22, 108, 1), (-66, 96, 0)):
        with p.moved(tx, ty, flip=bool(flip)): palm_leaf(p, 0, 0, l * s, turn, '#3FBF6C' if l != 108 else '#2FA85C')
    for dx, dy in ((-12, 8), (10, 10), (0, 18)): ball(p, tx + dx * s, ty + dy * s, 12 * s, '#9A6237')

def bucket(p, x, y, w, h, colour='#FF6F8F'):
    p.line(path('M', x - w * .46, y - h, 'C', x - w * .5, y - h * 1.8, x + w * .5, y - h * 1.8, x + w * .46, y - h), '#FFD23F', 5)
    p.solid(taper(x, y - h, w, w * .7, h, 7), colour, 6)
    p.solid(rounded(x - w * .55, y - h - 5, w * 1.1, 13, 6), lighter(colour, .2), 4)
    starfish(p, x, y - h * .42, w * .2, '#FFE27A')

def castle(p, x, y, s=1.0):
    def tower(cx, w, h):
        shade(p, rounded(cx - w / 2, y - h, w, h, 4), SAND, .3, .24)
        for i in (-1, 0, 1): shade(p, rounded(cx + i * w * .38 - w * .13, y - h - 12 * s, w * .26, 18 * s, 4), SAND, .4, .14)
        p.line(path('M', cx - w * .42, y - h + 12 * s, 'L', cx + w * .42, y - h + 12 * s), '#C99A55', 3 * s, .5)
    tower(x, 96 * s, 112 * s); tower(x - 76 * s, 66 * s, 92 * s); tower(x + 76 * s, 66 * s, 92 * s)
    shade(p, rounded(x - 110 * s, y - 52 * s, 220 * s, 52 * s, 10), lighter(SAND, .1), .35, .22)
    p.fill(polygon([(x - 18 * s, y), (x - 18 * s, y - 34 * s), (x, y - 48 * s), (x + 18 * s, y - 34 * s), (x + 18 * s, y)],
                   [0, 8, 14, 8, 0]), '#A8713C')
    for cx, cy in ((-76, -66), (76, -66), (0, -84)): p.fill(oval(x + cx * s, y + cy * s, 8 * s, 11 * s), '#A8713C')
    for cx, cy, c in ((0, -124, '#FF6F6F'), (-76, -104, '#39B9F0'), (76, -104, '#FFD23F')):
        p.line(path('M', x + cx * s, y + cy * s, 'L', x + cx * s, y + (cy - 46) * s), '#FFFFFF', 4 * s)
        shade(p, polygon([(x + cx * s, y + (cy - 46) * s), (x + (cx + 34) * s, y + (cy - 34) * s), (x + cx * s, y + (cy - 22) * s)], 3 * s),
              c)
    shell(p, x - 46 * s, y - 24 * s, 12 * s, '#FFB39A'); shell(p, x + 46 * s, y - 24 * s, 12 * s, '#B79CF2')

def heap(p, x, y, w, h):
    p.fill(curve([(x - w / 2, y), (x - w * .3, y - h * .7), (x - w * .05, y - h), (x + w * .22, y - h * .74), (x + w / 2, y),
                  (x, y + h * .06)], swing=.9), [(0, '#FFEFC6'), (1, '#EBC27C')])

def ice_lolly(p, x, y, h, colour):
    p.solid(rounded(x - h * .05, y - h * .3, h * .1, h * .3, 4), '#E8BE86', 2)
    shade(p, rounded(x - h * .2, y - h, h * .4, h * .74, [h * .2, h * .2, 8, 8]), colour, .4)
    p.gloss(x - h * .14, y - h * .92, h * .14, h * .3, .7)

# ------------------------------------------------------------------ the pieces
def garland():
    p = Picture(*GARLAND, origin=MARGIN)
    c = swag(0, 320, 12, 32)
    p.line(cord(c), '#FFFFFF', 6); p.line(cord(c), '#E8C58A', 2.5)
    for i in range(7):
        x, y, a = at(c, (i + .5) / 7)
        colour = ('#FF6F6F', '#FFFFFF', '#39B9F0', '#FFD23F')[i % 4] if i != 3 else '#FFD23F'
        if i % 2 == 0:
            flag = polygon([(-21, 0), (21, 0), (0, 56)], [3, 3, 6])
            with p.moved(x, y, a * .6):
                shade(p, flag, ('#FF6F6F', 0, '#39B9F0', 0, '#36C7A8', 0, '#FFA53D')[i], .35, .2)
                with p.inside(flag):
                    for k in range(3): p.line(path('M', -24, 10 + k * 16, 'L', 24, 10 + k * 16), '#FFFFFF', 5, .75)
        else:
            string(p, x, y, 14, '#E8C58A', 2.5)
            if i == 3: starfish(p, x, y + 36, 28, '#FF8F5C')
            else: shell(p, x, y + 32, 20, ('#FFB39A', '#B79CF2')[i // 5])
    for t in (0, 1): x, y, a = at(c, t); bow(p, x, y, 15, '#39B9F0')
    p.save('garland.svg', corner=(0, 0))

def ground():
    p = Picture(*GROUND, origin=(MARGIN[0], 110))
    p.fill(path('M', -30, 8, 'C', -20, -4, -12, -14, 0, -14, 'C', 60, -26, 100, -8, 150, -16, 'C', 210, -34, 250, -20, 300, -12,
                'C', 360, -6, 420, -30, 480, -14, 'C', 492, -14, 500, -4, 510, 8, 'L', 480, 8, 'C', 400, 20, 330, 8, 260, 14,
                'C', 170, 20, 90, 6, 0, 8, 'Z'), [(0, '#FFEFC6'), (1, '#F0CB88')])
    for i in range(26): p.fill(oval((i * 73) % 480, -6 + (i * 31) % 14 - 4, 2.2), '#C9924E', .4)
    shell(p, 60, -22, 19, '#FFB39A', -14); starfish(p, 148, -26, 24, '#FF8F5C', 12); beach_ball(p, 244, -38, 30)
    shell(p, 292, -18, 14, '#B79CF2', 18)
    bucket(p, 384, -10, 46, 38, '#39B9F0'); shell(p, 438, -22, 17, '#FFE0A3', 10)
    with p.moved(418, -14, 52):
        p.solid(rounded(-4, -44, 8, 34, 4), '#FFD23F', 2); shade(p, rounded(-10, -14, 20, 26, [4, 4, 10, 10]), '#FF6F8F')
    p.save('ground.svg', corner=(0, -110))

def pattern():
    p = Picture(480, 330)
    for i, (x, y, r) in enumerate([(60, 60, 24), (200, 34, 18), (330, 80, 26), (440, 34, 18), (130, 160, 22), (270, 180, 24),
                                   (410, 176, 20), (50, 256, 20), (190, 284, 22), (350, 285, 20), (452, 280, 20)]):
        if i % 3 == 0: p.fill(star(x, y, r, .46, corner=.3), '#FFFFFF', .46)
        elif i % 3 == 1:
            for k in (-1, 0, 1):
                p.line(path('M', x - r, y + k * 9, 'C', x - r * .5, y + k * 9 - 8, x - r * .2, y + k * 9 - 8, x, y + k * 9, 'C', x + r * .2,
                            y + k * 9 + 8, x + r * .5, y + k * 9 + 8, x + r, y + k * 9), '#FFFFFF', 4, .45)
        else:
            p.fill(oval(x, y, r * .55), '#FFE48A', .55)
            for k in range(8):
                a = math.radians(k * 45)
                p.line(path('M', x + math.sin(a) * r * .78, y - math.cos(a) * r * .78, 'L', x + math.sin(a) * r * 1.1,
                            y - math.cos(a) * r * 1.1), '#FFE48A', 4, .55)
    p.save('pattern.svg', corner=(0, 0))

def gull(p, x, y, s):
    for side in (-1, 1):
        shade(p, path('M', x + side * s * .1, y, 'C', x + side * s * .5, y - s * .85, x + side * s * 1.2, y - s * .8, x + side * s * 1.75,
                      y - s * .1, 'C', x + side * s * 1.1, y - s * .3, x + side * s * .7, y - s * .1, x + side * s * .3, y + s * .3, 'Z'),
              '#B4C4E6', .2, .14)
        p.fill(path('M', x + side * s * 1.75, y - s * .1, 'C', x + side * s * 1.5, y - s * .42, x + side * s * 1.3, y - s * .54,
                    x + side * s * 1.16, y - s * .58, 'C', x + side * s * 1.2, y - s * .3, x + side * s * 1.4, y - s * .2,
                    x + side * s * 1.75, y - s * .1, 'Z'), '#5F73A3')
    shade(p, curve([(x, y - s * .42), (x - s * .34, y), (x - s * .22, y + s * .5), (x, y + s * .66), (x + s * .22, y + s * .5),
                    (x + s * .34, y)]), '#D3DDF3', .2, .12)
    face(p, x, y - s * .1, s * .15, '', cheeks=False)
    shade(p, polygon([(x - s * .09, y + s * .03), (x + s * .09, y + s * .03), (x, y + s * .24)], 2), '#FFA53D')

def hangings():
    p = Picture(170, 230, origin=(85, 0)); string(p, 0, 0, 150, '#E8C58A'); gull(p, 0, 166, 44); p.save('hang-0.svg', hang=(0, 0))
    p = Picture(130, 270, origin=(65, 0)); string(p, 0, 0, 210, '#E8C58A')
    shell(p, 0, 76, 26, '#FFB39A'); starfish(p, 0, 142, 34, '#FFC93C'); shell(p, 0, 212, 30, '#B79CF2')
    p.save('hang-1.svg', hang=(0, 0))
    p = Picture(170, 220, origin=(85, 0))                          # a life buoy
    string(p, 0, 0, 80, '#E8C58A', 4)
    ring = oval(0, 138, 62)
    p.fill(ring, p.gradient([(0, '#FFFFFF'), (1, '#E4DAF5')], .3, 0, .7, 1))
    with p.inside(ring):
        for k in range(4):
            with p.moved(0, 138, 45 + k * 90): p.fill(polygon([(-18, -66), (18, -66), (12, -20), (-12, -20)], 1), '#FF6F6F')
    p.fill(ring, p.gradient([(0, '#FFFFFF', .4), (.5, '#FFFFFF', 0), (1, PLUM, .34)], .36, .3, .8, round=True))
    p.fill(oval(0, 138, 31), '#FFE48A'); p.fill(oval(0, 138, 31), [(0, '#FFF6CF'), (1, '#FFC93C')]); face(p, 0, 134, 10, 'laugh')
    p.line(oval(0, 138, 61), '#FFFFFF', 2.5, .7)
    p.save('hang-2.svg', hang=(0, 0))

def charm():
    p = Picture(190, 110, origin=(95, 30))
    for t, f in ((8, 0), (34, 0), (8, 1), (34, 1)):
        with p.moved(0, 2, flip=bool(f)): palm_leaf(p, 0, 0, 82, t)
    shell(p, -34, 22, 23, '#FFB39A', -16); shell(p, 34, 22, 23, '#B79CF2', 16); starfish(p, 0, 26, 38, '#FF8F5C', 0, True)
    p.save('charm.svg', middle=(0, 0))

def pillar():
    p = Picture(210, 190, origin=(105, 95))
    for t, f in ((-30, 0), (-2, 0), (26, 0), (-30, 1), (-2, 1), (26, 1)):
        with p.moved(0, 0, flip=bool(f)): palm_leaf(p, 0, 0, 98, t, '#3FBF6C' if t else '#2FA85C')
    for x, y, c in ((-40, 4, '#FF7FA6'), (40, 4, '#FFC93C'), (0, -26, '#FF7FA6')):
        for i in range(5):
            with p.moved(x, y, i * 72): p.fill(curve([(0, 0), (-13, -16), (0, -32), (13, -16)]), p.gradient([(0, lighter(c, .6)), (1, c)]))
        p.fill(oval(x, y, 7), '#FFF0A8')
    starfish(p, 0, 28, 38, '#FF8F5C', 0, True)
    p.save('pillar.svg', middle=(0, 0))

def window():
    p = Picture(340, 130, origin=(170, 112))
    heap(p, -90, -2, 130, 40); heap(p, 60, -2, 190, 34)
    castle(p, -88, -10, .46); beach_ball(p, 14, -34, 27); shell(p, 66, -28, 20, '#B79CF2', 8)
    starfish(p, 104, -32, 25, '#FF8F5C', -10, True); shell(p, 140, -20, 14, '#FFB39A', 14)
    p.save('window.svg', foot=(0, 0))

def plant():
    p = Picture(220, 350, origin=(110, 328))
    with p.moved(8, -196, 4):                                      # sunglasses, for it is bright
        for side in (-1, 1):
            p.solid(curve([(side * 4, -14), (side * 44, -16), (side * 42, 12), (side * 22, 22), (side * 6, 8)], swing=.8), '#FF6F8F', 4)
            p.fill(curve([(side * 10, -8), (side * 37, -10), (side * 35, 9), (side * 22, 15), (side * 11, 5)], swing=.8),
                   [(0, '#5B3A8C'), (1, '#B06FD0')])
            p.gloss(side * 22 - 10, -7, 12, 8, .7)
        p.line(path('M', -6, -8, 'C', -3, -12, 3, -12, 6, -8), '#FF6F8F', 5)
    for i, (x, y) in enumerate([(-64, -130), (66, -136), (-30, -254), (40, -262)]):
        starfish(p, x, y, 17, ('#FF8F5C', '#FFC93C')[i % 2], i * 20)
    shell(p, 0, -52, 20, '#FFB39A')
    p.save('plant.svg', foot=(0, 0))

def stands():
    p = Picture(350, 470, origin=(160, 450))                       # a palm on its own island
    p.floor_shadow(10, 0, 130); heap(p, 10, 0, 260, 56); palm(p, 0, -34, 290, 1.2)
    bucket(p, 92, -14, 54, 46, '#FF6F8F'); shell(p, -70, -24, 20, '#B79CF2', -10); starfish(p, -28, -16, 18, '#FF8F5C')
    p.save('stand-0.svg', foot=(0, 0))
    p = Picture(310, 260, origin=(155, 236))                       # a castle
    p.floor_shadow(0, 2, 140); heap(p, 0, 4, 296, 44); castle(p, 0, -10, 1.1); bucket(p, 124, 2, 40, 34, '#39B9F0')
    p.save('stand-1.svg', foot=(0, 0))
    p = Picture(230, 330, origin=(115, 310))                       # a surfboard with a garland of flowers
    p.floor_shadow(0, 0, 64)
    heap(p, 0, 4, 190, 34)
    board = curve([(0, -300), (-44, -220), (-52, -120), (-34, -10), (34, -10), (52, -120), (44, -220)])
    p.solid(board, '#FF8F5C', 8)
    with p.inside(board):
        p.fill(path('M', -60, -210, 'C', -20, -236, 20, -180, 60, -208, 'L', 60, -150, 'C', 20, -126, -20, -180, -60, -152, 'Z'), '#FFFFFF')
        p.fill(path('M', -60, -136, 'C', -20, -162, 20, -108, 60, -134, 'L', 60, -96, 'C', 20, -70, -20, -124, -60, -98, 'Z'), '#39C0DE')
        p.line(path('M', 0, -310, 'L', 0, 0), '#FFFFFF', 4, .6)
    starfish(p, 0, -54, 22, '#FFE27A', 0, True); p.gloss(-34, -262, 26, 90, .5); shell(p, -72, -14, 18, '#B79CF2')
    beach_ball(p, 72, -28, 30)
    p.save('stand-2.svg', foot=(0, 0))
    p = Picture(300, 340, origin=(150, 320))                       # a parasol with a deck chair for a teddy's size
    p.floor_shadow(0, 0, 120); heap(p, 0, 4, 270, 36); p.rod(path('M', 10, -16, 'L', -4, -300), 9, '#FFFFFF')
    dome = path('M', -136, -190, 'C', -120, -262, -60, -304, -4, -306, 'C', 60, -304, 118, -262, 130, -190, 'C', 96, -204, 74, -204, 46,
                -190, 'C', 20, -204, -20, -204, -44, -190, 'C', -70, -204, -100, -204, -136, -190, 'Z')
    p.solid(dome, '#FFFFFF', 6)
    with p.inside(dome):
        p.fill(path('M', -4, -310, 'C', -70, -296, -104, -240, -136, -180, 'L', -90, -180, 'C', -78, -240, -40, -290, -4, -310, 'Z'),
               '#39B9F0')
        p.fill(path('M', -4, -310, 'C', -30, -280, -46, -230, -44, -180, 'L', 46, -180, 'C', 46, -230, 26, -280, -4, -310, 'Z'), '#39B9F0')
        p.fill(path('M', -4, -310, 'C', 40, -290, 76, -240, 90, -180, 'L', 136, -180, 'C', 104, -240, 66, -296, -4, -310, 'Z'), '#39B9F0')
    ball(p, -4, -308, 9, '#FFD23F')
    with p.moved(-50, -14): ice_lolly(p, 0, 0, 74, '#FF7FA6')
    beach_ball(p, 72, -38, 38); shell(p, -94, -22, 20, '#FFB39A')
    p.save('stand-3.svg', foot=(0, 0))
    p = Picture(240, 270, origin=(120, 250))                       # a pineapple in sunglasses
    p.floor_shadow(0, 0, 76)
    for t in (-44, -24, 0, 24, 44, -12, 12): leaf(p, 0, -150, 88 - abs(t) * .5, t, '#3FBF6C', .2)
    body = curve([(0, -170), (-66, -130), (-72, -62), (-44, -6), (0, 0), (44, -6), (72, -62), (66, -130)])
    p.fill(body, p.gradient([(0, '#FFE68A'), (.5, '#FFC02E'), (1, '#E8862E')], .36, .3, .8, round=True))
    with p.inside(body):
        for i in range(-5, 6):
            p.line(path('M', i * 32 - 90, 0, 'L', i * 32 + 90, -180), '#D9782A', 3.5, .5)
            p.line(path('M', i * 32 + 90, 0, 'L', i * 32 - 90, -180), '#D9782A', 3.5, .5)
    for side in (-1, 1):
        p.solid(rounded(side * 30 - 27, -122, 54, 38, 15), '#FF5F8F', 4)
        p.fill(rounded(side * 30 - 20, -115, 40, 24, 10), [(0, '#4B2C6B'), (1, '#A062C8')])
        p.gloss(side * 30 - 16, -112, 16, 9, .7)
    p.line(path('M', -40, -60, 'C', -22, -36, 22, -36, 40, -60), '#7A2F2F', 6)
    p.fill(oval(-52, -66, 10, 7), '#FF7E6D', .7); p.fill(oval(52, -66, 10, 7), '#FF7E6D', .7)
    p.save('stand-4.svg', foot=(0, 0))

def draw_all():
    begin('summer')
    counter('#4FC3E8', lambda p: (shell(p, -8, -4, 18, '#FFB39A', -10), starfish(p, 12, 2, 16, '#FF8F5C', 14)))
    ticket('#FFB545', lambda p: (beach_ball(p, 0, -44, 40),))
    garland(); ground(); pattern(); hangings(); charm(); pillar(); window(); plant(); stands()
    write_pieces()

if __name__ == '__main__': draw_all()

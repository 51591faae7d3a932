"""Eggs and blossom."""
from feasts import *

EGGS = [
    ('#FF8FB4', '#FFFFFF', 'dots'),
    ('#7CC8FF', '#FFF3B0', 'zigzag'),
    ('#FFD257', '#FF7FA6', 'waves'),
    ('#B99CF5', '#FFFFFF', 'stripes'),
    ('#8ADBA4', '#FFF3B0', 'flowers'),
    ('#FF9F7A', '#FFFFFF', 'zigzag'),
]

def egg_shape(x, y, r):
    return path('M', x, y - r * 1.28, 'C', x + r * .62, y - r * 1.28, x + r, y - r * .3, x + r, y + r * .22, 'C', x + r, y + r * .8,
                x + r * .55, y + r * 1.1, x, y + r * 1.1, 'C', x - r * .55, y + r * 1.1, x - r, y + r * .8, x - r, y + r * .22, 'C', x - r,
                y - r * .3, x - r * .62, y - r * 1.28, x, y - r * 1.28, 'Z')

def egg(p, x, y, r, kind=0, turn=0):
    colour, trim, pattern = EGGS[kind % len(EGGS)]
    with p.moved(x, y, turn):
        e = egg_shape(0, 0, r)
        p.fill(e, p.gradient([(0, lighter(colour, .55)), (.5, colour), (1, darker(colour, .3))], .36, .3, .8, round=True))
        with p.inside(e):
            if pattern == 'dots':
                for i, (a, b) in enumerate([(-.6, -.3), (0, -.55), (.6, -.3), (-.35, .2), (.32, .2), (-.75, .55), (0, .72), (.74, .55),
                                            (0, -1)]):
                    p.fill(oval(a * r, b * r, r * .14), trim, .9)
            if pattern == 'stripes':
                for b, w in ((-.62, .14), (-.28, .07), (.1, .2), (.5, .07), (.8, .12)):
                    p.line(path('M', -r * 1.1, b * r, 'C', -r * .4, b * r + r * .2, r * .4, b * r + r * .2, r * 1.1, b * r), trim, r * w,
                           .9)
            if pattern in ('zigzag', 'waves'):
                for b in (-.45, .4):
                    pts = [((-1.1 + i * .275) * r, (b + (.14 if i % 2 else -.14)) * r) for i in range(9)]
                    p.line(curve(pts, closed=False) if pattern == 'waves' else path('M', *pts[0], *[v for q in pts[1:] for v in ('L', *q)]),
                           trim, r * .13, .95)
                for i in range(-2, 3): p.fill(oval(i * r * .42, r * .0, r * .08), trim, .9)
            if pattern == 'flowers':
                for a, b in ((-.45, -.15), (.42, -.42), (.3, .42), (-.5, .65)): flower(p, a * r, b * r, r * .2, trim, '#FF9DB9')
        p.gloss(-r * .62, -r * .85, r * .5, r * .62, .75)

def flower(p, x, y, r, colour='#FFC1DA', heart_='#FFD257', turn=0):
    for i in range(5):
        a = math.radians(turn + i * 72)
        p.fill(oval(x + math.sin(a) * r * .58, y - math.cos(a) * r * .58, r * .46), colour)
    p.fill(oval(x, y, r * .3), heart_)

def blossom(p, x, y, r, colour='#FFB3D1', turn=0):
    """A large one, with shaded petals."""
    for i in range(5):
        with p.moved(x, y, turn + i * 72):
            p.fill(curve([(0, 0), (-r * .52, -r * .55), (-r * .2, -r * 1.02), (0, -r * .9), (r * .2, -r * 1.02), (r * .52, -r * .55)],
                         swing=.9), p.gradient([(0, lighter(colour, .75)), (1, colour)]))
    p.fill(oval(x, y, r * .26), p.gradient([(0, '#FFF0A8'), (1, '#FFB52E')], .4, .35, .7, round=True))

def tulip(p, x, y, h, colour, lean=0):
    top = x + lean
    p.line(path('M', x, y, 'C', x, y - h * .4, top, y - h * .5, top, y - h * .72), '#5DBB4E', max(3, h * .05))
    leaf(p, x, y, h * .62, -22 + lean, '#6CC95A', .2); leaf(p, x, y, h * .5, 24 + lean, '#57B548', .2)
    r, b = h * .17, y - h * .78
    shade(p, curve([(top, b + r * 1.1), (top - r, b + r * .3), (top - r * .85, b - r), (top, b - r * .4), (top + r * .85, b - r),
                    (top + r, b + r * .3)], swing=.85), darker(colour, .12))
    shade(p, curve([(top, b + r * 1.1), (top - r * .62, b + r * .2), (top, b - r * 1.15), (top + r * .62, b + r * .2)], swing=.9), colour,
          .5)

def grass(p, x, y, w, h, n=9, colour=GRASS):
    for i in range(n):
        a = x - w / 2 + w * (i + .5) / n
        k = h * (.62 + .38 * math.sin(i * 2.3 + x))
        lean = (i - n / 2) * 2.4
        p.fill(path('M', a - w / n * .6, y, 'C', a - w / n * .3, y - k * .6, a + lean, y - k * .8, a + lean * 1.6, y - k, 'C', a + lean + 2,
                    y - k * .6, a + w / n * .5, y - k * .4, a + w / n * .6, y, 'Z'), [(0, lighter(colour, .35)), (1, darker(colour, .12))])

def bunny(p, x, y, s, colour='#FFF4EC', inner='#FFB3C9'):
    """A bunny that sits upright; x, y is its foot, s half its width."""
    for side in (-1, 1):
        with p.moved(x + side * s * .34, y - s * 2.5, side * 9):
            shade(p, curve([(0, s * .2), (-s * .28, -s * .5), (0, -s * 1.35), (s * .28, -s * .5)], swing=.95), colour, .2, .12)
            p.fill(curve([(0, 0), (-s * .13, -s * .5), (0, -s * 1.08), (s * .13, -s * .5)], swing=.95), inner, .85)
    shade(p, curve([(x, y - s * 1.6), (x - s * .75, y - s), (x - s * .78, y - s * .2), (x, y), (x + s * .78, y - s * .2),
                    (x + s * .75, y - s)]), colour, .2, .16)
    p.fill(oval(x, y - s * .62, s * .42, s * .5), '#FFFFFF', .75)
    for side in (-1, 1): shade(p, oval(x + side * s * .46, y - s * .1, s * .34, s * .19), colour, .3, .14)
    p.fill(oval(x, y - s * 2, s * .86, s * .74), p.gradient([(0, '#FFFFFF'), (.6, colour), (1, darker(colour, .14))], .4, .3, .8,
                                                            round=True))
    face(p, x, y - s * 2.02, s * .36, '')
    p.fill(heart(x, y - s * 1.8, s * .08), '#FF6F95')
    p.line(path('M', x - s * .16, y - s * 1.62, 'C', x - s * .1, y - s * 1.52, x, y - s * 1.54, x, y - s * 1.68, 'C', x, y - s * 1.54,
                x + s * .1, y - s * 1.52, x + s * .16, y - s * 1.62), '#A0567A', s * .05)
    bow(p, x, y - s * 1.32, s * .3, '#6FB7F5')

def chick(p, x, y, s, turn=0):
    with p.moved(x, y, turn):
        for side in (-1, 1): p.line(path('M', side * s * .3, -s * .1, 'L', side * s * .34, s * .12), '#FF9A3D', s * .12)
        p.fill(curve([(0, -s * 1.9), (-s * .72, -s * 1.35), (-s * .95, -s * .6), (-s * .5, -s * .02), (s * .5, -s * .02),
                      (s * .95, -s * .6), (s * .72, -s * 1.35)]), p.gradient([(0, '#FFF6B8'), (.5, '#FFDB4D'), (1, '#F5A81F')], .38, .3, .8,
                      round=True))
        for side in (-1, 1): shade(p, curve([(side * s * .62, -s), (side * s * 1.12, -s * .62), (side * s * .66, -s * .35)]), '#FFC933')
        for k in (-12, 10): leaf(p, 0, -s * 1.82, s * .36, k, '#FFC933', .25)
        face(p, 0, -s * 1.22, s * .36, '')
        shade(p, polygon([(-s * .16, -s * 1.08), (s * .16, -s * 1.08), (0, -s * .86)], s * .04), '#FF8A3D')

def basket(p, x, y, w, h, colour='#E0A15E'):
    """A basket; x, y is the middle of its foot. Draw its content before it."""
    b = taper(x, y - h, w, w * .78, h, 12)
    p.solid(b, colour, 6)
    with p.inside(b):
        for r in range(4):
            for c in range(9):
                a = x - w / 2 + w * (c + (r % 2) * .5) / 8
                p.fill(rounded(a - w * .055, y - h + h * (r + .12) / 4, w * .1, h * .19, 5), lighter(colour, .45), .6)
    p.solid(rounded(x - w * .55, y - h - 10, w * 1.1, 20, 10), lighter(colour, .16), 5)

def twig(p, points, width=8):
    p.line(curve(points, closed=False), darker(TWIG, .2), width)
    with p.moved(-1, -width * .18): p.line(curve(points, closed=False), lighter(TWIG, .3), width * .42)

# ------------------------------------------------------------------ the pieces
def garland():
    p = Picture(*GARLAND, origin=MARGIN)
    c = swag(0, 320, 14, 34)
    twig(p, c[::3], 9)
    for i, t in enumerate((.04, .12, .2, .3, .4, .5, .6, .7, .8, .88, .96)):
        x, y, a = at(c, t)
        leaf(p, x, y, 34, a + (140 if i % 2 else 40), '#6CC95A' if i % 3 else '#57B548')
    for i, t in enumerate((.25, .5, .75)):
        x, y, a = at(c, t)
        string(p, x, y, (18, 30, 18)[i], '#F6B73C', 2.5)
        egg(p, x, y + (44, 58, 44)[i], (21, 24, 21)[i], (0, 2, 1)[i])
        bow(p, x, y + (20, 31, 20)[i], 9, ('#6FB7F5', '#B79CF2', '#FF8FB4')[i])
    for i, t in enumerate((0, .09, .17, .36, .43, .57, .64, .83, .91, 1)):
        x, y, a = at(c, t)
        blossom(p, x, y + (4 if i % 2 else -4), (19, 14, 11, 15, 12)[i % 5] if 0 < i < 9 else 19, ('#FFB3D1', '#FFFFFF', '#FFD0E2')[i % 3]
                if 0 < i < 9 else '#FFB3D1', i * 17 if 0 < i < 9 else 0)
    p.save('garland.svg', corner=(0, 0))

def ground():
    p = Picture(*GROUND, origin=(MARGIN[0], 110))
    grass(p, 120, 4, 250, 34, 22, '#8AD162'); grass(p, 360, 4, 250, 30, 22, '#7CC957')
    for x, h, c, l in ((36, 82, '#FF7FA6', -3), (66, 66, '#FFC93C', 4), (212, 74, '#B79CF2', 3), (300, 84, '#FF8F6B', -4),
                       (330, 62, '#FF9DC0', 3), (440, 72, '#FFC93C', 2)):
        tulip(p, x, 4, h, c, l)
    egg(p, 122, -15, 17, 3, -18); egg(p, 154, -12, 15, 2, 14); egg(p, 392, -14, 17, 0, 12); egg(p, 262, -11, 13, 4, -10)
    grass(p, 138, 8, 110, 16, 14, '#9ADB6E'); grass(p, 390, 8, 80, 15, 11, '#9ADB6E'); grass(p, 30, 8, 60, 15, 8)
    grass(p, 250, 8, 90, 15, 11, '#9ADB6E'); grass(p, 455, 8, 50, 14, 7)
    p.save('ground.svg', corner=(0, -110))

def pattern():
    p = Picture(480, 330)
    for i, (x, y, r) in enumerate([(60, 60, 26), (200, 30, 18), (330, 80, 24), (440, 30, 16), (130, 150, 20), (270, 180, 26),
                                   (410, 170, 20), (50, 250, 18), (190, 280, 24), (350, 285, 18), (455, 270, 24)]):
        if i % 3 == 0:
            p.fill(egg_shape(x, y, r), '#FFFFFF', .42)
            p.line(path('M', x - r * .9, y, 'C', x - r * .3, y + r * .24, x + r * .3, y + r * .24, x + r * .9, y), '#FFB3D1', r * .2, .5)
        else: p.body.append('<g opacity=".5">'); flower(p, x, y, r * .8, '#FFFFFF', '#FFD257', i * 13); p.body.append('</g>')
    p.save('pattern.svg', corner=(0, 0))

def hangings():
    p = Picture(120, 250, origin=(60, 0))
    string(p, 0, 0, 150); bow(p, 0, 142, 17, '#6FB7F5'); egg(p, 0, 196, 36, 0)
    p.save('hang-0.svg', hang=(0, 0))
    p = Picture(150, 230, origin=(75, 0))                          # a butterfly
    string(p, 0, 0, 120)
    for side in (-1, 1):
        shade(p, curve([(side * 4, 150), (side * 22, 108), (side * 62, 104), (side * 64, 140), (side * 34, 158)]), '#B79CF2', .5)
        shade(p, curve([(side * 4, 156), (side * 36, 160), (side * 48, 188), (side * 24, 204), (side * 6, 178)]), '#FF9DC0', .5)
        p.fill(oval(side * 42, 128, 9), '#FFFFFF', .7); p.fill(oval(side * 28, 180, 6), '#FFFFFF', .7)
        p.line(path('M', side * 2, 128, 'C', side * 6, 112, side * 14, 108, side * 18, 106), '#7A4E9E', 3)
    shade(p, curve([(0, 122), (-7, 140), (-5, 180), (0, 194), (5, 180), (7, 140)]), '#7A4E9E')
    p.save('hang-1.svg', hang=(0, 0))
    p = Picture(170, 210, origin=(85, 0))                          # a nest of flowers
    for side in (-1, 1): p.line(path('M', 0, 0, 'L', side * 56, 118), GOLD, 3)
    egg(p, -26, 112, 20, 1, -14); egg(p, 24, 110, 20, 2, 12); egg(p, 0, 104, 22, 5)
    shade(p, curve([(-70, 118), (-52, 164), (0, 182), (52, 164), (70, 118), (34, 130), (-34, 130)], swing=.8), '#C98B52')
    for i in range(7):
        p.line(path('M', -58 + i * 8, 126 + i % 3 * 8, 'C', -20 + i * 6, 150, 10 + i * 4, 158, 56 - i * 5, 128 + i % 2 * 14),
               ('#E8B57C', '#A06A3A')[i % 2], 3, .6)
    for x, y, r, c in ((-62, 122, 15, '#FFB3D1'), (62, 122, 15, '#FFFFFF'), (-30, 134, 11, '#FFFFFF'), (30, 134, 11, '#FFB3D1')):
        blossom(p, x, y, r, c, x)
    p.save('hang-2.svg', hang=(0, 0))

def charm():
    p = Picture(190, 110, origin=(95, 30))
    for t, l in ((-100, 58), (-70, 48), (100, 58), (70, 48), (-125, 40), (125, 40)): leaf(p, 0, 4, l, t, '#6CC95A')
    egg(p, -24, 22, 22, 1, -20); egg(p, 24, 22, 22, 2, 20); egg(p, 0, 26, 25, 0)
    blossom(p, -46, 6, 17, '#FFFFFF'); blossom(p, 46, 6, 17, '#FFB3D1', 20); bow(p, 0, -4, 20, '#B79CF2')
    p.save('charm.svg', middle=(0, 0))

def pillar():
    p = Picture(240, 190, origin=(120, 95))
    for i in range(9):
        leaf(p, -72 + i * 18, -6 + math.sin(i * 1.3) * 8, 44, -60 + i * 22 + (180 if i % 2 else 0), '#6CC95A' if i % 2 else '#57B548')
    for x, y, r, c in ((-62, 2, 22, '#FFB3D1'), (62, -2, 22, '#FFFFFF'), (-30, -16, 18, '#FFFFFF'), (32, -18, 19, '#FFB3D1'),
                       (-34, 18, 15, '#FFD0E2'), (36, 20, 15, '#FFD0E2')):
        blossom(p, x, y, r, c, x)
    bow(p, 0, 4, 36, '#FF8FB4')
    p.save('pillar.svg', middle=(0, 0))

def window():
    p = Picture(340, 130, origin=(170, 112))
    for i, (x, h, c) in enumerate([(-120, 92, '#FF7FA6'), (-84, 76, '#FFC93C'), (-48, 90, '#B79CF2'), (-8, 78, '#FF8F6B'),
                                   (30, 94, '#FF9DC0'), (70, 76, '#FFC93C'), (112, 90, '#FF7FA6')]):
        tulip(p, x, -26, h * .82, c, (i % 3 - 1) * 4)
    p.solid(taper(0, -38, 300, 276, 46, 10), '#FFFFFF', 6)
    for i in range(-3, 4): egg(p, i * 38, -14, 11, i + 3)
    p.save('window.svg', foot=(0, 0))

def plant():
    p = Picture(220, 350, origin=(110, 328))
    for i, (x, y) in enumerate([(-62, -150), (60, -176), (-34, -232), (30, -258), (-4, -140), (70, -120), (-78, -108)]):
        string(p, x, y - 26, 14, '#F6B73C', 2); egg(p, x, y, 14, i)
    bow(p, 0, -70, 26, '#FFC93C')
    p.save('plant.svg', foot=(0, 0))

def stands():
    # a tree in blossom, hung with eggs
    p = Picture(360, 470, origin=(180, 450))
    p.floor_shadow(0, 0, 90)
    twig(p, [(0, -70), (-6, -150), (4, -230), (0, -300)], 22)
    for pts, w in (([(0, -200), (-50, -250), (-104, -272)], 12), ([(2, -220), (54, -262), (112, -270)], 12),
                   ([(0, -290), (-34, -340), (-60, -380)], 11), ([(0, -290), (40, -340), (58, -388)], 11),
                   ([(0, -290), (0, -360), (4, -410)], 9), ([(-60, -255), (-110, -310), (-130, -330)], 8),
                   ([(64, -262), (116, -316), (136, -334)], 8)):
        twig(p, pts, w)
    spots = [(-104, -272), (112, -270), (-60, -380), (58, -388), (4, -412), (-130, -332), (136, -336), (-92, -332), (94, -338), (-36, -336),
             (34, -338), (0, -374), (-70, -286), (72, -290), (-142, -286), (148, -288), (-20, -296), (24, -292), (-96, -378), (98, -386),
             (-30, -416), (36, -420)]
    for i, (x, y) in enumerate(spots): leaf(p, x, y, 30, i * 57, '#7CCB62')
    for i, (x, y) in enumerate(spots): blossom(p, x, y, (24, 19, 22, 17)[i % 4], ('#FFB3D1', '#FFD0E2', '#FFFFFF')[i % 3], i * 23)
    for i, (x, y, l) in enumerate([(-112, -262, 34), (-58, -250, 44), (60, -254, 40), (118, -258, 30), (0, -280, 46), (-128, -318, 16),
                                   (132, -320, 18)]):
        string(p, x, y, l, '#F6B73C', 2.5); egg(p, x, y + l + 20, 18, i + 1)
    p.solid(taper(0, -82, 136, 96, 82, 14), '#7CC8FF', 9); p.solid(rounded(-76, -94, 152, 24, 12), '#A9DCFF', 6)
    for i in (-1, 0, 1): flower(p, i * 34, -36, 12, '#FFFFFF')
    p.save('stand-0.svg', foot=(0, 0))
    # the bunny with its basket
    p = Picture(300, 330, origin=(130, 310))
    p.floor_shadow(10, 0, 118)
    bunny(p, -20, 0, 74)
    for i, (x, y) in enumerate([(72, -70), (108, -70), (90, -82), (126, -62), (56, -60)]): egg(p, x, y, 19, i, x - 90)
    basket(p, 92, 0, 104, 52)
    p.save('stand-1.svg', foot=(0, 0))
    # a nest with chicks
    p = Picture(260, 190, origin=(130, 170))
    p.floor_shadow(0, 0, 112)
    chick(p, -46, -48, 44, -6); chick(p, 40, -50, 48, 5)
    e = egg_shape(0, 0, 32)
    egg(p, 0, -50, 30, 3)
    shade(p, curve([(-112, -62), (-92, -12), (0, 4), (92, -12), (112, -62), (50, -42), (-50, -42)], swing=.85), '#D9A05F')
    for i in range(14):
        p.line(path('M', -102 + i * 7, -50 + i % 4 * 9, 'C', -40 + i * 4, -18, 20 + i * 3, -10 - i % 3 * 6, 100 - i * 5, -46 + i % 3 * 11),
               ('#F2C88E', '#A8713C', '#E5B070')[i % 3], 4, .65)
    for x, y, r, c in ((-96, -52, 17, '#FFB3D1'), (98, -52, 17, '#FFFFFF'), (-70, -34, 12, '#FFFFFF'), (66, -32, 12, '#FFB3D1')):
        blossom(p, x, y, r, c, x)
    p.save('stand-2.svg', foot=(0, 0))
    # a giant painted egg on a cushion
    p = Picture(240, 330, origin=(120, 310))
    p.floor_shadow(0, 0, 100)
    p.solid(rounded(-98, -48, 196, 48, 24), '#B79CF2', 10)
    for side in (-1, 1): ball(p, side * 96, -24, 11, '#FFD257')
    egg(p, 0, -146, 92, 2); flower(p, -36, -142, 18, '#FFFFFF', '#FF7FA6'); flower(p, 0, -138, 18, '#FFFFFF', '#FF7FA6')
    flower(p, 36, -142, 18, '#FFFFFF', '#FF7FA6')
    bow(p, 0, -248, 34, '#FF6F9C')
    p.save('stand-3.svg', foot=(0, 0))
    # a wheelbarrow of flowers
    p = Picture(300, 230, origin=(150, 210))
    p.floor_shadow(0, 0, 120)
    for i, (x, h, c) in enumerate([(-84, 96, '#FF7FA6'), (-52, 116, '#FFC93C'), (-16, 104, '#B79CF2'), (18, 120, '#FF8F6B'),
                                   (52, 104, '#FF9DC0'), (82, 92, '#FFC93C')]):
        tulip(p, x, -70, h, c, (i - 2.5) * 5)
    p.rod(path('M', 60, -60, 'L', 140, -84), 9, '#D98B5A')
    p.rod(path('M', 66, -40, 'L', 78, -4), 9, '#D98B5A')
    p.solid(polygon([(-108, -92), (108, -92), (78, -26), (-70, -26)], 12), '#6FC7B8', 9)
    for i in range(4): flower(p, -60 + i * 40, -60, 13, '#FFFFFF')
    p.solid(oval(-74, -26, 30), '#8A5A3C', 5); p.solid(oval(-74, -26, 15), '#FFD257', 4)
    p.save('stand-4.svg', foot=(0, 0))

def dishes():
    """Dishes for the cards of the fresh bar."""
    from halloween import cupcake
    p = Picture(220, 220, origin=(110, 110)); p.floor_shadow(0, 94, 78)
    cupcake(p, 0, 94, 138, '#7CC8FF', '#FFB3D1')
    for x, y, k, t in ((-24, -42, 1, -20), (24, -42, 2, 20), (0, -52, 4, 0)): egg(p, x, y, 19, k, t)
    for x, y in ((-46, 14), (44, 16), (0, 10)): blossom(p, x, y, 12, '#FFFFFF')
    p.save('dish-cake.svg')

def draw_all():
    begin('easter')
    counter('#FF9DBE', lambda p: (leaf(p, 0, 0, 26, 60), leaf(p, 0, 0, 26, -50), blossom(p, 0, 0, 19, '#FFFFFF')))
    ticket('#8AD162', lambda p: (egg(p, -16, -34, 25, 0, -12), egg(p, 18, -32, 24, 1, 14), egg(p, 2, -28, 26, 2)))
    garland(); ground(); pattern(); hangings(); charm(); pillar(); window(); plant(); stands(); dishes()
    write_pieces()

if __name__ == '__main__': draw_all()

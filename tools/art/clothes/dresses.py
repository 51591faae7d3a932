"""
Six dresses for one dressmaker's dummy. 0, 0 is the middle of its waist. Each dress is a list of pieces from back to front; the pieces
are white, so that cloth and prints can colour them, and their folds and seams lie above as a picture of their own.
"""
from common import *


def mirror(half): return half + [(-x, y) for x, y in reversed(half) if x]


class Piece:
    """points: the outline, evenly spaced. twin: the same piece again at the other side. folds: how many; lace: a hem with scallops."""
    def __init__(self, points, twin=False, folds=0, lace=None, seams=(), swing=1, top=.3):
        self.points, self.twin, self.folds, self.lace, self.seams, self.swing, self.top = points, twin, folds, lace, seams, swing, top
    @property
    def shape(self): return curve(self.points, swing=self.swing)


def bodice(neck=-150, under=-150, low=12):
    return mirror([(0, neck), (38, neck - 22), (74, neck - 12), (90, under + 26), (82, -76), (66, -24), (64, low - 6), (0, low + 6)])

def hem(x, y, depth, n):
    """The right half of a wavy hem, from the side to the middle."""
    return [(x * (1 - k / n), y + depth * (k / n) ** .7 + (9 if k % 2 else -9)) for k in range(n)] + [(0, y + depth)]


DRESSES = [
    ('#FFB3CF', [   # the ball gown
        Piece(mirror([(0, 0), (58, -4), (118, 40), (176, 132), (224, 236), (262, 340)] + hem(250, 374, 22, 5)), folds=8, lace='#FFFFFF'),
        Piece(mirror([(0, -2), (62, -6), (128, 34), (182, 110), (206, 178), (164, 202), (112, 176), (64, 214), (0, 184)]), folds=6,
              lace='#FFFFFF'),
        Piece(bodice(), seams=[(-36, -140, -26, 6), (36, -140, 26, 6)]),
        Piece([(80, -196), (118, -216), (160, -204), (184, -166), (176, -126), (144, -108), (106, -116), (86, -150)], twin=True, folds=3,
              top=.6),
    ], 'gown'),
    ('#FFE08A', [   # the summer dress in tiers
        Piece(mirror([(0, 176), (170, 170), (206, 232), (236, 304), (246, 352)] + hem(226, 368, 14, 5)), folds=9),
        Piece(mirror([(0, 64), (112, 56), (146, 106), (180, 168), (192, 204)] + hem(172, 214, 12, 4)), folds=7),
        Piece(mirror([(0, -6), (60, -8), (88, 26), (118, 72), (128, 96)] + hem(110, 104, 10, 3)), folds=5),
        Piece(mirror([(0, -126), (34, -140), (50, -186), (60, -222), (80, -218), (82, -170), (88, -122), (80, -70), (66, -20), (64, 8),
                      (0, 14)]), seams=[(0, -120, 0, 10)]),
    ], 'summer'),
    ('#A9E8DC', [   # the balloon dress with a large bow at the back
        Piece([(66, 10), (104, -34), (168, -62), (214, -40), (206, 12), (216, 62), (170, 74), (108, 48)], twin=True, folds=2),
        Piece(mirror([(0, 250), (84, 250), (150, 262), (168, 322), (156, 356), (84, 366), (0, 370)]), folds=9, lace='#FFFFFF'),
        Piece(mirror([(0, -2), (60, -6), (136, 26), (204, 100), (232, 188), (206, 264), (132, 300), (0, 308)]), folds=9),
        Piece(mirror([(0, -176), (34, -200), (46, -250), (62, -238), (76, -184), (92, -128), (82, -76), (66, -24), (64, 8), (0, 16)]),
              seams=[(-40, -130, -28, 8), (40, -130, 28, 8)]),
    ], 'balloon'),
    ('#B9C6FF', [   # the mermaid
        Piece(mirror([(0, 214), (74, 206), (112, 250), (170, 300), (236, 340), (262, 384), (196, 376), (132, 400), (66, 378), (0, 408)]),
              folds=8),
        Piece(mirror([(0, -2), (62, -6), (96, 40), (108, 100), (100, 164), (82, 222), (84, 244), (0, 262)]), folds=0,
              seams=[(0, 20, 0, 240)]),
        Piece(mirror([(0, -112), (40, -152), (76, -158), (92, -122), (82, -74), (66, -24), (64, 6), (0, 20)])),
        Piece([(70, -166), (96, -204), (134, -214), (164, -182), (156, -134), (128, -96), (104, -104), (90, -132)], twin=True, folds=2),
    ], 'mermaid'),
    ('#FF8080', [   # the coat dress with long sleeves
        Piece([(84, -204), (118, -206), (142, -160), (156, -90), (166, -14), (170, 40), (128, 48), (116, -10), (104, -82), (88, -140)],
              twin=True, folds=0, seams=[(124, 20, 168, 12)]),
        Piece(mirror([(0, 0), (64, -6), (112, 54), (156, 142), (192, 240), (212, 322), (206, 352), (104, 366), (0, 370)]), folds=6,
              seams=[(0, 10, 0, 364)]),
        Piece(mirror([(0, -206), (34, -230), (66, -232), (100, -202), (94, -126), (82, -72), (68, -22), (66, 8), (0, 14)]),
              seams=[(0, -200, 0, 8)]),
        Piece([(3, -204), (20, -226), (42, -246), (66, -238), (94, -210), (76, -188), (42, -174), (14, -180)], twin=True, lace='#FFFFFF'),
    ], 'coat'),
    ('#C9B4FF', [   # the fairy with wings
        Piece([(58, -150), (112, -226), (186, -280), (252, -270), (262, -196), (226, -122), (238, -54), (196, -6), (128, -22), (78, -72)],
              twin=True, seams=[(80, -110, 226, -236), (80, -100, 210, -40)], top=0),
        Piece([(14, -4), (64, -6), (126, 56), (184, 146), (214, 240), (204, 326), (140, 282), (84, 206), (36, 104)], twin=True, folds=2),
        Piece(mirror([(0, -2), (52, -4), (92, 66), (108, 158), (82, 258), (36, 324), (0, 366)]), folds=4),
        Piece(bodice(-146, -152), seams=[(0, -140, 0, 10)]),
    ], 'fairy'),
]


def area(points): return points, min(x for x, _ in points), min(y for _, y in points), max(x for x, _ in points), max(y for _, y in points)


def along(points, swing, step):
    """Points on the smooth outline, evenly spaced, beginning at its right and going over its top."""
    fine, n = [], len(points)
    for i in range(n):
        a, b, c, d = (points[(i + k) % n] for k in (-1, 0, 1, 2))
        c1 = [b[k] + (c[k] - a[k]) * swing / 6 for k in (0, 1)]; c2 = [c[k] - (d[k] - b[k]) * swing / 6 for k in (0, 1)]
        for j in range(24):
            t = j / 24; u = 1 - t
            fine.append(tuple(u ** 3 * b[k] + 3 * u * u * t * c1[k] + 3 * u * t * t * c2[k] + t ** 3 * c[k] for k in (0, 1)))
    start = max(range(len(fine)), key=lambda i: fine[i][0])
    fine = fine[start:] + fine[:start]
    if fine[6][1] > fine[0][1]: fine = [fine[0]] + fine[:0:-1]
    length = sum(math.dist(fine[i - 1], fine[i]) for i in range(len(fine)))
    count = max(8, round(length / step)); out, walked = [fine[0]], 0
    for i in range(1, len(fine) + 1):
        walked += math.dist(fine[i - 1], fine[i % len(fine)])
        if len(out) < count and walked >= len(out) * length / count: out.append(fine[i % len(fine)])
    return out


def shade(p, piece, x0, y0, x1, y1):
    """Light, folds and seams above the coloured cloth."""
    shape = piece.shape
    p.fill(shape, p.gradient([(0, '#FFFFFF', .42), (.38, '#FFFFFF', .04), (.6, PLUM, 0), (1, PLUM, .26)], .2, 0, .8, 1))
    with p.inside(shape):
        cx, w = (x0 + x1) / 2, x1 - x0
        for k in range(piece.folds):
            t = (k + .5) / piece.folds * 2 - 1
            top, low = cx + t * w * .5 * piece.top, cx + t * w * .5
            fold = path('M', top, y0 - 4, 'C', top + t * 6, y0 + (y1 - y0) * .34, low - t * w * .08, y0 + (y1 - y0) * .62, low, y1 + 6)
            wide = w / piece.folds * .2
            p.line(fold, PLUM, wide, .1); p.line(fold, PLUM, wide * .5, .12)
            with p.moved(-wide * 1.1, 0): p.line(fold, '#FFFFFF', wide * .7, .3)
        for ax, ay, bx, by in piece.seams:
            p.line(path('M', ax, ay, 'L', bx, by), PLUM, 3, .25); p.line(path('M', ax - 3, ay, 'L', bx - 3, by), '#FFFFFF', 2.5, .4)
        rim = p.gradient([(0, '#FFFFFF', .85), (.42, '#FFFFFF', 0), (.58, PLUM, 0), (1, PLUM, .7)], .2, 0, .8, 1)
        for wide in (18, 12, 7):
            p.body.append('<path d="%s" fill="none" stroke="%s" stroke-width="%s" stroke-opacity=".32"/>' % (shape, rim, num(wide)))
        if piece.lace:
            p.line(shape, piece.lace, 16, .9); dashes(p, shape, PLUM, 2.6, '3 11', .4)
        else:
            dashes(p, curve([(cx + (x - cx) * (1 - 18 / w), y + (9 if y < (y0 + y1) / 2 else -9)) for x, y in piece.points],
                            swing=piece.swing), '#FFFFFF', 2.6, '9 8', .8)


def cut(p, piece, wide):
    """The open cut: one looks down into it, and its edges stand up a little."""
    shape = piece.shape
    p.line(shape, '#FFFFFF', wide * 1.9, .85); p.line(shape, '#5B2A55', wide * 1.2, .9); p.line(shape, '#2F8F86', wide * .66)


def trim(name, p):
    """Ornaments that are sewn on when all pieces hang on the dummy."""
    def bow(x, y, s, c):
        with p.moved(x, y, 0, s):
            for d in (-1, 1):
                p.solid(curve([(d * 4, 4), (d * 30, 52), (d * 46, 96), (d * 22, 92), (d * 4, 60)]), darker(c, .1), 5)
                p.solid(curve([(0, -6), (d * 26, -34), (d * 60, -34), (d * 56, 2), (d * 60, 34), (d * 26, 30), (0, 6)]), c, 7)
                p.fill(curve([(d * 12, 0), (d * 34, -12), (d * 44, 2), (d * 32, 12)]), darker(c, .4), .4)
            p.solid(oval(0, 0, 15, 18), lighter(c, .3), 5)
    def belt(c, y=0):
        p.solid(path('M', -66, y - 12, 'C', -30, y - 4, 30, y - 4, 66, y - 12, 'L', 68, y + 12, 'C', 30, y + 20, -30, y + 20, -68, y + 12,
                     'Z'), c, 5)
    def button(x, y, r=9): p.solid(oval(x, y, r), SUN, 3); [p.fill(oval(x + dx, y, 1.7), '#8A5A2A') for dx in (-3, 3)]
    if name == 'gown':
        belt('#F4558E'); bow(0, 4, .9, '#F4558E'); [p.solid(oval(x, -156 - abs(x) * .16, 6), '#FFF4FA', 3) for x in range(-66, 67, 12)]
    if name == 'summer': belt('#FF7A59'); bow(-40, 2, .7, '#FF7A59'); [button(0, y) for y in (-96, -62, -28)]
    if name == 'balloon': belt('#36BFB4'); p.solid(heart(0, 4, 20), GOLD, 5); p.solid(oval(0, -180, 9), GOLD, 3)
    if name == 'mermaid':
        belt('#7C6BE8'); p.solid(curve([(0, -20), (22, -8), (30, 12), (0, 26), (-30, 12), (-22, -8)]), '#FFB9D2', 5)
        for x in (-14, 0, 14): p.line(path('M', 0, 22, 'L', x, -8), '#E0709C', 3)
    if name == 'coat':
        belt('#C2584A'); p.solid(rounded(-20, -14, 40, 34, 9), GOLD, 5); p.fill(rounded(-10, -5, 20, 16, 5), '#C2584A')
        [button(x, y, 10) for x, y in ((22, 60), (22, 116), (22, 172), (22, -104), (22, -56))]
    if name == 'fairy':
        p.line(path('M', -64, 2, 'C', -30, 12, 30, 12, 64, 2), '#4FBF74', 9)
        for k, c in enumerate(('#FF8FB8', '#FFD84F', '#FF8FB8', '#FFFFFF', '#FF8FB8', '#FFD84F', '#FF8FB8')):
            x = (k - 3) * 20; p.fill(blossom(x, 8 - x * x / 600, 15), c); p.fill(oval(x, 8 - x * x / 600, 4.5), '#FF9A3D')


def canvas(x0, y0, x1, y1, rim): return Picture(math.ceil(x1 - x0 + 2 * rim), math.ceil(y1 - y0 + 2 * rim), origin=(rim - x0, rim - y0))


def dummy(p):
    """The dressmaker's dummy without its stand."""
    p.rod(path('M', 0, 120, 'L', 0, 430), 17, '#C98455')
    for s in (-1, 1): p.rod(path('M', 0, 410, 'C', s * 40, 420, s * 74, 446, s * 96, 474), 15, '#C98455')
    p.rod(path('M', 0, 416, 'L', 0, 482), 15, '#C98455'); p.solid(oval(0, 404, 20, 15), GOLD, 5)
    body = curve(mirror([(0, -262), (34, -258), (46, -228), (92, -212), (106, -176), (90, -122), (80, -74), (62, -16), (72, 44), (94, 96),
                         (86, 138), (0, 148)]))
    p.solid(body, '#FBE3C8', 14)
    p.line(path('M', 0, -250, 'L', 0, 144), '#D9AE86', 3.5, .5)
    p.line(path('M', -62, -14, 'C', -24, -4, 24, -4, 62, -14), '#D9AE86', 3.5, .5)
    p.solid(oval(0, -262, 37, 13), '#C98455', 5)
    p.solid(curve([(0, -312), (18, -296), (12, -272), (-12, -272), (-18, -296)]), '#D9945F', 5)


def all_dresses():
    rim = 12
    for d, (cloth, pieces, name) in enumerate(DRESSES):
        for k, piece in enumerate(pieces):
            _, x0, y0, x1, y1 = area(piece.points)
            size = min(5.9 / ((y1 - y0) / 100), 6.6 / ((x1 - x0) / 100), 3.3)
            middle = ((x0 + x1) / 2, (y0 + y1) / 2)
            p = canvas(x0, y0, x1, y1, rim); p.fill(piece.shape, '#FFFFFF')
            p.save(f'dress-{d}-{k}.svg', centre=middle, waist=(0, 0), line=along(piece.points, piece.swing, 16 / size),
                   twin=int(piece.twin), size=round(size, 2))
            p = canvas(x0, y0, x1, y1, rim); shade(p, piece, x0, y0, x1, y1); p.save(f'dress-{d}-{k}-folds.svg', centre=middle)
            p, fit = Picture(160, 160, origin=(80, 80)), 140 / max(x1 - x0, y1 - y0)
            with p.moved(-middle[0] * fit, -middle[1] * fit, scale=fit): p.fill(piece.shape, INKS[d]); shade(p, piece, x0, y0, x1, y1)
            p.save(f'dress-{d}-{k}-sign.svg', centre=(0, 0))
            p = canvas(x0, y0, x1, y1, rim + 24); cut(p, piece, 13 / size); p.save(f'dress-{d}-{k}-cut.svg', centre=middle)
        p = Picture(560, 700, origin=(280, 280)); trim(name, p); p.save(f'dress-{d}-trim.svg', centre=(0, 0))
        page(d, cloth, pieces, name)
    p = Picture(300, 830, origin=(150, 320)); p.floor_shadow(0, 478, 130, 20); dummy(p); p.save('dummy.svg', centre=(0, 0))


INKS = ['#FF8DB6', '#FFC94A', '#4CCDB8', '#8C9BFF', '#F2545F', '#AE8CFF']


def page(d, cloth, pieces, name):
    """A page of the pattern book: the finished dress on squared paper."""
    p = Picture(380, 480, origin=(190, 190))
    p.fill(rounded(-186, -186, 372, 472, 20), '#FFF9EC')
    for k in range(1, 10): p.line(path('M', -186 + k * 37.2, -186, 'L', -186 + k * 37.2, 286), '#BFE3E0', 2, .7)
    for k in range(1, 13): p.line(path('M', -186, -186 + k * 36.3, 'L', 186, -186 + k * 36.3), '#BFE3E0', 2, .7)
    p.glow(0, 40, 190, 230, '#FFFFFF', .9)
    with p.moved(0, 4, scale=.66):
        body = curve(mirror([(0, -252), (32, -250), (46, -226), (92, -210), (106, -176), (90, -122), (80, -74), (62, -16), (72, 40),
                             (0, 60)]))
        p.fill(body, '#F6DCC0')
        for k, piece in enumerate(pieces):
            _, x0, y0, x1, y1 = area(piece.points)
            for flip in ((False, True) if piece.twin else (False,)):
                with p.moved(0, 0, flip=flip):
                    p.fill(piece.shape, INKS[d] if k % 2 else mix(INKS[d], '#FFFFFF', .38)); shade(p, piece, x0, y0, x1, y1)
        trim(name, p)
    p.save(f'page-{d}.svg', centre=(0, 50), cloth=cloth)

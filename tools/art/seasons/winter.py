"""Snow and garlands."""
from feasts import *
from sugar import striped_stick

FIR, RED = '#3E9F6B', '#F0506E'
LAMPS = ('#FFD257', '#FF7F9C', '#7CC8FF', '#9BE28A')

def snowflake(p, x, y, r, colour='#FFFFFF', turn=0, width=None, opacity=1):
    w = width or max(2, r * .13)
    for i in range(6):
        a = math.radians(turn + i * 60)
        s, c = math.sin(a), -math.cos(a)
        p.line(path('M', x, y, 'L', x + s * r, y + c * r), colour, w, opacity)
        for k in (.5, .74):
            for side in (-1, 1):
                b = a + side * math.radians(46)
                p.line(path('M', x + s * r * k, y + c * r * k, 'L', x + s * r * k + math.sin(b) * r * .26,
                            y + c * r * k - math.cos(b) * r * .26), colour, w, opacity)

def fir(p, points, thick=26, step=2, colour=FIR):
    """Needles along a cord."""
    for i in range(0, len(points) - 1, step):
        (x, y), (a, b) = points[i], points[i + 1]
        way = math.degrees(math.atan2(b - y, a - x))
        for k, side in enumerate((64, 116, 40, 140, -64, -116, -40, -140)):
            t = math.radians(way + side + (i * 37 % 20 - 10))
            l = thick * (.82 + .18 * math.sin(i * 1.7 + k))
            p.line(path('M', x, y, 'L', x + math.cos(t) * l, y + math.sin(t) * l),
                   (darker(colour, .16), colour, lighter(colour, .22))[(i + k) % 3], thick * .24)

def bauble(p, x, y, r, colour, pattern=0):
    """A bauble that hangs from x, y."""
    p.solid(rounded(x - r * .22, y, r * .44, r * .34, 3), GOLD, 2)
    ball(p, x, y + r * 1.26, r, colour)
    if pattern:
        disc = oval(x, y + r * 1.26, r)
        with p.inside(disc):
            if pattern == 1:
                p.line(path('M', x - r, y + r * 1.2, 'C', x - r * .4, y + r * 1.5, x + r * .4, y + r * 1.5, x + r, y + r * 1.2),
                       '#FFFFFF', r * .2, .85)
            else: snowflake(p, x, y + r * 1.28, r * .6, '#FFFFFF', 0, r * .1, .9)

def holly(p, x, y, s):
    for side in (-1, 1):
        with p.moved(x, y, side * 62):
            shade(p, polygon([(0, 0), (-s * .34, -s * .24), (-s * .22, -s * .44), (-s * .4, -s * .66), (-s * .2, -s * .84), (0, -s * 1.3),
                              (s * .2, -s * .84), (s * .4, -s * .66), (s * .22, -s * .44), (s * .34, -s * .24)], s * .08), '#4DB86A')
            p.line(path('M', 0, -s * .1, 'L', 0, -s), lighter('#4DB86A', .6), max(1.5, s * .06), .7)
    for dx, dy in ((-.2, .06), (.2, .06), (0, -.2)): ball(p, x + dx * s, y + dy * s, s * .2, RED)

def present(p, x, y, w, h, colour, ribbon='#FFFFFF'):
    p.solid(rounded(x - w / 2, y - h, w, h, 6), colour, 5)
    p.fill(rounded(x - w * .09, y - h, w * .18, h, 1), ribbon, .95)
    p.solid(rounded(x - w * .55, y - h - 3, w * 1.1, h * .24, 6), lighter(colour, .12), 4)
    p.fill(rounded(x - w * .09, y - h - 3, w * .18, h * .24, 1), ribbon)
    bow(p, x, y - h - 6, w * .22, ribbon if ribbon != '#FFFFFF' else '#FFF1F5')

def cane(p, x, y, h, turn=0):
    with p.moved(x, y, turn):
        striped_stick(p, path('M', 0, 0, 'L', 0, -h * .74, 'C', 0, -h * 1.02, h * .36, -h * 1.02, h * .36, -h * .72), h * .15, RED)

def snowman(p, x, y, s, scarf='#F0506E'):
    """A snowman; x, y is its foot, s half its width."""
    for side in (-1, 1):
        p.line(path('M', x + side * s * .7, y - s * 1.5, 'L', x + side * s * 1.5, y - s * 2.1), '#9A6237', s * .11)
        ball(p, x + side * s * 1.52, y - s * 2.14, s * .22, '#39B9A8')
    def lump(cy, r):
        p.fill(oval(x, cy, r, r * .94), p.gradient([(0, '#FFFFFF'), (.62, '#F2F8FF'), (1, '#B7CDF2')], .36, .28, .82, round=True))
    lump(y - s * .9, s); lump(y - s * 2.2, s * .76)
    for k in (.6, 1.06): p.fill(oval(x, y - s * k, s * .09), '#6A47B8')
    p.solid(rounded(x - s * .66, y - s * 1.72, s * 1.32, s * .34, s * .17), scarf, 4)
    p.solid(polygon([(x + s * .24, y - s * 1.5), (x + s * .56, y - s * 1.5), (x + s * .66, y - s * .84), (x + s * .32, y - s * .8)], 4),
            scarf, 3)
    face(p, x, y - s * 2.32, s * .3, 'smile')
    shade(p, polygon([(x - s * .04, y - s * 2.24), (x + s * .04, y - s * 2.08), (x + s * .56, y - s * 2.04)], s * .06), '#FF8A3D')
    shade(p, curve([(x - s * .6, y - s * 2.66), (x - s * .46, y - s * 3.16), (x, y - s * 3.34), (x + s * .46, y - s * 3.16),
                    (x + s * .6, y - s * 2.66)], swing=.9), scarf)
    p.solid(rounded(x - s * .68, y - s * 2.82, s * 1.36, s * .3, s * .15), '#FFFFFF', 3)
    ball(p, x, y - s * 3.4, s * .2, '#FFFFFF')

def drift(p, points, low):
    p.fill(curve(points, closed=False) + ' ' + path('L', points[-1][0], low, 'L', points[0][0], low, 'Z'), [(0, '#FFFFFF'), (.6, '#F1F8FF'),
        (1, '#C9DFF8')])

# ------------------------------------------------------------------ the pieces
def garland():
    p = Picture(*GARLAND, origin=MARGIN)
    c = swag(0, 320, 16, 30)
    fir(p, c, 23, 1)
    for i, t in enumerate((.07, .18, .32, .43, .57, .68, .82, .93)):
        x, y, a = at(c, t); p.glow(x, y + 6, 18, colour=LAMPS[i % 4], opacity=.6); ball(p, x, y + 6, 7, LAMPS[i % 4])
    for t, r, colour, k in ((.25, 17, RED, 1), (.5, 21, '#5CA8F5', 2), (.75, 17, '#FFC93C', 1)):
        x, y, a = at(c, t); string(p, x, y, 12, GOLD, 2); bauble(p, x, y + 12, r, colour, k)
    for t in (0, 1): x, y, a = at(c, t); bow(p, x, y, 24, RED)
    p.save('garland.svg', corner=(0, 0))

def ground():
    p = Picture(*GROUND, origin=(MARGIN[0], 110))
    with p.moved(116, 0): small_fir(p, 0, 0, 96)
    with p.moved(158, 2): small_fir(p, 0, 0, 66)
    snowman(p, 300, -6, 20); present(p, 372, -4, 42, 32, '#8F7BF0', '#FFD257'); present(p, 410, 0, 32, 24, RED)
    drift(p, [(-30, 8), (0, -16), (50, -28), (110, -14), (170, -18), (230, -30), (290, -12), (350, -10), (420, -12),
              (480, -16), (510, 8)], 12)
    for x, y, r in ((40, -8, 7), (222, -10, 8), (262, 0, 5), (446, -4, 7)): snowflake(p, x, y, r, '#A9CDF5', x, 1.6, .9)
    cane(p, 60, -12, 52, -10); cane(p, 448, -6, 42, 8)
    p.save('ground.svg', corner=(0, -110))

def small_fir(p, x, y, h):
    p.solid(rounded(x - h * .06, y - h * .14, h * .12, h * .14, 3), '#9A6237', 2)
    for k, w in ((.1, .7), (.36, .56), (.6, .4)):
        tier = polygon([(x - h * w / 2, y - h * k), (x, y - h * (k + .42)), (x + h * w / 2, y - h * k)], [h * .05, h * .03, h * .05])
        shade(p, tier, FIR)
        p.fill(curve([(x - h * w * .2, y - h * (k + .25)), (x, y - h * (k + .42)), (x + h * w * .2, y - h * (k + .25)),
                      (x + h * w * .08, y - h * (k + .29)), (x, y - h * (k + .22)), (x - h * w * .08, y - h * (k + .29))], swing=.8),
               '#FFFFFF')

def pattern():
    p = Picture(480, 330)
    for i, (x, y, r) in enumerate([(60, 60, 26), (200, 34, 16), (330, 80, 24), (440, 34, 18), (130, 160, 18), (270, 180, 26),
                                   (410, 176, 16), (50, 256, 18), (190, 284, 24), (350, 285, 16), (450, 276, 24)]):
        snowflake(p, x, y, r, '#FFFFFF', i * 11, None, .55)
    for i in range(22): p.fill(oval((i * 97 + 30) % 480, (i * 61 + 16) % 330, 3.4), '#FFFFFF', .5)
    p.save('pattern.svg', corner=(0, 0))

def hangings():
    p = Picture(140, 240, origin=(70, 0)); string(p, 0, 0, 120, '#5FB4EE'); snowflake(p, 1, 176, 52, '#3F8FDC', 0, 13)
    snowflake(p, 0, 175, 52, '#DDF2FF', 0, 7); ball(p, 0, 175, 10, '#BFE6FF'); p.save('hang-0.svg', hang=(0, 0))
    p = Picture(130, 260, origin=(65, 0)); string(p, 0, 0, 160); bauble(p, 0, 158, 39, RED, 2)
    bow(p, 0, 158, 17, '#FFD257'); p.save('hang-1.svg', hang=(0, 0))
    p = Picture(160, 230, origin=(80, 0))                          # two bells
    string(p, 0, 0, 110)
    for side in (-1, 1):
        with p.moved(side * 24, 122, side * -16):
            ball(p, 0, 70, 10, '#C9802A')
            shade(p, curve([(0, 0), (-20, 14), (-26, 46), (-38, 66), (38, 66), (26, 46), (20, 14)], swing=.85), '#FFC93C', .55, .3)
            p.line(path('M', -34, 60, 'C', -14, 66, 14, 66, 34, 60), '#FFF0A8', 4, .8)
    holly(p, 0, 120, 32); p.save('hang-2.svg', hang=(0, 0))

def charm():
    p = Picture(210, 110, origin=(105, 30))
    fir(p, [(-80, -8), (-58, 4), (-36, 12), (-14, 16), (10, 16), (34, 12), (56, 4), (80, -8), (90, -14)], 24, 1)
    for x, y, c in ((-62, 10, '#FFC93C'), (62, 10, '#5CA8F5'), (-34, 22, RED), (34, 22, RED)): ball(p, x, y, 13, c)
    with p.moved(0, 8):
        ball(p, 0, 58, 8, '#C9802A')
        shade(p, curve([(0, 0), (-16, 12), (-21, 38), (-30, 54), (30, 54), (21, 38), (16, 12)], swing=.85), '#FFC93C', .55, .3)
    bow(p, 0, 4, 27, RED)
    p.save('charm.svg', middle=(0, 0))

def wreath(p, x, y, r):
    ring = [(x + math.sin(math.radians(i * 15)) * r, y - math.cos(math.radians(i * 15)) * r) for i in range(26)]
    fir(p, ring, r * .36, 1)
    for i in range(8):
        a = math.radians(i * 45 + 20); ball(p, x + math.sin(a) * r, y - math.cos(a) * r, r * .13, (RED, '#FFC93C', '#5CA8F5')[i % 3])

def pillar():
    p = Picture(210, 210, origin=(105, 105)); wreath(p, 0, -4, 62); bow(p, 0, 62, 38, RED)
    snowflake(p, 0, -6, 30, '#4C8FE0', 0, 12); snowflake(p, 0, -6, 30, '#FFFFFF', 0, 6); p.save('pillar.svg', middle=(0, 0))

def window():
    p = Picture(340, 140, origin=(170, 122))
    with p.moved(-104, -10): small_fir(p, 0, 0, 92)
    snowman(p, -38, -12, 21); present(p, 116, -12, 46, 36, '#8F7BF0', '#FFD257'); cane(p, 74, -10, 54, 6)
    for x, c in ((24, RED), (44, '#FFC93C')):
        p.solid(rounded(x - 8, -50, 16, 44, 4), c, 3); p.glow(x, -60, 18)
        p.fill(curve([(x, -70), (x - 5, -57), (x, -51), (x + 5, -57)]), '#FFB52E')
    drift(p, [(-160, -10), (-120, -22), (-60, -14), (0, -18), (60, -12), (120, -20), (160, -8)], 6)
    p.save('window.svg', foot=(0, 0))

def plant():
    p = Picture(220, 350, origin=(110, 328))
    pts = [(-84, -126), (-48, -110), (-10, -112), (30, -126), (66, -150), (58, -172), (20, -168), (-22, -178), (-56, -204), (-40, -230),
           (0, -232), (34, -246), (26, -272), (0, -286)]
    p.line(curve(pts, closed=False), '#2F7F55', 3)
    for i, (x, y) in enumerate(pts): p.glow(x, y + 5, 17, colour=LAMPS[i % 4], opacity=.7); ball(p, x, y + 5, 7.5, LAMPS[i % 4])
    p.solid(star(0, -306, 24), '#FFD257', 4); bow(p, 0, -64, 26, RED)
    p.save('plant.svg', foot=(0, 0))

def stands():
    p = Picture(360, 512, origin=(180, 490))                        # the tree, with presents
    p.floor_shadow(0, 0, 150); p.solid(rounded(-17, -66, 34, 62, 5), '#9A6237', 5)
    for k, (y, w, h) in enumerate([(-50, 270, 150), (-140, 222, 140), (-228, 170, 128), (-312, 112, 112)]):
        tier = curve([(0, y - h), (-w * .22, y - h * .42), (-w / 2, y - 4), (-w * .26, y + 8), (0, y + 14), (w * .26, y + 8),
                      (w / 2, y - 4), (w * .22, y - h * .42)], swing=.8)
        p.solid(tier, ('#36935F', '#3E9F6B', '#48AD76', '#54BA82')[k], 7)
        c = swag(-w * .4, w * .4, y - 22, 20)
        p.line(cord(c), '#FFE48A', 3, .8)
        for i in range(5):
            x, yy, a = at(c, (i + .5) / 5); p.glow(x, yy, 15, colour=LAMPS[(i + k) % 4], opacity=.7); ball(p, x, yy, 8, LAMPS[(i + k) % 4])
        if k < 3:
            for i, x in enumerate((-w * .27, w * .05, w * .3)):
                bauble(p, x, y - 66 + abs(x) * .2, 14, (RED, '#5CA8F5', '#FFC93C')[(i + k) % 3], 1)
    p.glow(0, -430, 56); p.solid(star(0, -430, 34), '#FFD257', 5)
    present(p, -112, 0, 74, 58, '#8F7BF0', '#FFD257'); present(p, 112, 0, 66, 74, RED); present(p, 56, 6, 50, 36, '#5CA8F5', '#FFD257')
    p.save('stand-0.svg', foot=(0, 0))
    p = Picture(310, 330, origin=(155, 310)); p.floor_shadow(0, 0, 110); snowman(p, 0, -8, 84)
    drift(p, [(-120, -4), (-70, -22), (0, -14), (70, -24), (120, -4)], 8); p.save('stand-1.svg', foot=(0, 0))
    p = Picture(310, 250, origin=(145, 230)); p.floor_shadow(0, 0, 128)
    present(p, -44, -98, 88, 66, '#39B9A8'); present(p, -52, 0, 126, 98, '#8F7BF0', '#FFD257')
    present(p, 74, 0, 98, 76, RED); cane(p, 118, -4, 92, 8); p.save('stand-2.svg', foot=(0, 0))
    p = Picture(310, 250, origin=(155, 230)); p.floor_shadow(0, 0, 130)                                     # a sledge with a teddy's parcel
    present(p, -10, -56, 112, 84, '#FFC93C', RED); bauble(p, 76, -100, 20, '#5CA8F5', 2)
    p.solid(rounded(-112, -68, 212, 18, 8), '#D98B5A', 5)
    for x in (-70, 60): p.solid(rounded(x, -54, 12, 40, 4), '#B8713F', 3)
    p.rod(path('M', -120, -8, 'L', 96, -8, 'C', 136, -8, 142, -56, 108, -62), 10, RED)
    drift(p, [(-140, -2), (-80, -12), (0, -6), (80, -12), (140, -2)], 8); p.save('stand-3.svg', foot=(0, 0))
    # a lamp in the snow
    p = Picture(220, 390, origin=(110, 370)); p.floor_shadow(0, 0, 62); p.glow(0, -300, 100, colour='#FFE48A', opacity=.6)
    p.rod(path('M', 0, -10, 'L', 0, -256), 15, '#5B7FC4')
    p.solid(polygon([(-42, -334), (42, -334), (30, -254), (-30, -254)], 9), '#FFD45E', 7, paint=p.gradient([(0, '#FFFBE4'), (1, '#FFCF5A')],
        .5, .5, .6, round=True))
    p.solid(polygon([(-54, -328), (0, -364), (54, -328)], 9), '#5B7FC4', 5)
    p.fill(curve([(-52, -330), (-26, -352), (0, -370), (26, -352), (52, -330), (24, -338), (0, -332), (-24, -340)], swing=.9), '#FFFFFF')
    holly(p, 0, -228, 34); bow(p, 0, -204, 24, RED); drift(p, [(-76, -2), (-40, -22), (0, -30), (40, -20), (76, -2)], 8)
    p.save('stand-4.svg', foot=(0, 0))

def dishes():
    """Dishes for the cards of the fresh bar."""
    from halloween import cupcake
    def card(name, draw):
        p = Picture(220, 220, origin=(110, 110)); p.floor_shadow(0, 94, 78); draw(p); p.save(f'dish-{name}.svg')
    def cookies(p):
        man = curve([(0, -94), (-34, -84), (-42, -54), (-28, -30), (-84, -22), (-84, 8), (-36, 12), (-40, 50), (-52, 88), (-16, 92),
                     (0, 58), (16, 92), (52, 88), (40, 50), (36, 12), (84, 8), (84, -22), (28, -30), (42, -54), (34, -84)], swing=.8)
        p.solid(man, '#D08A4A', 8); face(p, 0, -62, 14, 'laugh')
        for x, y in ((0, -12), (0, 16)): ball(p, x, y, 7, RED)
        for s in (-1, 1):
            p.line(curve([(s * 58, -24), (s * 64, -14), (s * 58, -4), (s * 64, 8)], False), '#FFFFFF', 5)
            p.line(curve([(s * 18, 66), (s * 28, 72), (s * 36, 66), (s * 46, 72)], False), '#FFFFFF', 5)
        bow(p, 0, -34, 15, RED)
    card('cookies', cookies)
    def cocoa(p):
        p.line(path('M', 58, -20, 'C', 106, -20, 106, 50, 52, 50), darker(RED, .2), 20)
        p.line(path('M', 58, -20, 'C', 106, -20, 106, 50, 52, 50), RED, 14)
        p.solid(taper(-6, -42, 136, 112, 134, 20), RED, 8); snowflake(p, -6, 30, 34, '#FFFFFF', 0, 6)
        p.solid(oval(-6, -42, 68, 18), '#FFE9DC', 4); p.fill(oval(-6, -40, 59, 14), '#8A5232')
        for x, y in ((-34, -52), (-8, -60), (22, -52), (-18, -46), (8, -44)): p.solid(rounded(x - 13, y - 10, 26, 21, 7), '#FFF6F2', 3)
    card('juecs', cocoa)
    card('cupcake', lambda p: (cupcake(p, 0, 94, 138, RED, '#EAF5FF'), holly(p, 0, -46, 30), [ball(p, x, y, 6, c)
        for x, y, c in ((-40, 14, RED), (36, 16, '#4DB86A'), (-14, -12, '#5CA8F5'), (20, -16, '#FFC93C'))]))
    def sweet_(p):
        for x, y, c, t in ((-40, 12, '#8A5232', -12), (36, -24, '#FFE9DC', 12), (22, 42, RED, 8)):
            stick = path('M', x, y, 'L', x + t * 2, y + 58); p.line(stick, '#D9A9C4', 10); p.line(stick, '#FFFFFF', 6); ball(p, x, y, 40, c)
            p.line(curve([(x - 32, y - 6), (x - 14, y + 8), (x + 6, y - 6), (x + 30, y + 6)], False), '#FFFFFF' if c != '#FFE9DC'
                   else '#F98FB2', 6, .9)
            star(0, 0, 1)
    card('sweet', sweet_)
    card('candy', lambda p: (cane(p, -30, 86, 176, -14), cane(p, 10, 88, 160, 12), bow(p, -8, 26, 34, '#FFD257')))

def draw_all():
    begin('winter')
    counter('#7CC0F5', lambda p: holly(p, 0, 0, 22))
    ticket('#5CA8F5', lambda p: snowman(p, 0, -2, 25))
    garland(); ground(); pattern(); hangings(); charm(); pillar(); window(); plant(); stands(); dishes()
    write_pieces()

if __name__ == '__main__': draw_all()

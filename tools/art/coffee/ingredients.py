"""Sixteen ingredients. Each has one picture, for the panel, the guest's cloud and the child's hand; what pours leaves at `spout`, to the
left."""
from common import *

W, H = 260, 260
def pic(): return Picture(W, H, origin=(130, 240))

def jug(p, colour, inside, mark, tall=150):
    """A jug with its lip at the left."""
    t = -tall
    handle = path('M', 58, t + 34, 'C', 122, t + 24, 118, -38, 56, -42); p.rod(handle, 19, colour)
    body = path('M', -62, t, 'C', -70, t + 50, -86, t + 70, -84, -46, 'C', -82, -10, -56, -4, 0, -4, 'C', 56, -4, 82, -10, 84, -46,
                'C', 86, t + 70, 66, t + 50, 62, t, 'Z')
    p.solid(body, colour, 11, shade=.26)
    p.solid(path('M', -62, t, 'C', -74, t - 4, -92, t - 18, -104, t - 16, 'C', -98, t + 10, -84, t + 26, -66, t + 34, 'Z'), colour, 5)
    p.solid(path('M', -104, t - 16, 'C', -80, t - 26, -40, t - 18, 0, t - 18, 'C', 40, t - 18, 64, t - 10, 64, t, 'C', 62, t + 16, -50,
                 t + 18, -70, t + 8, 'C', -84, t, -92, t - 12, -104, t - 16, 'Z'), lighter(colour, .5), 4, shade=.06)
    p.fill(path('M', -86, t - 12, 'C', -60, t - 18, -30, t - 11, 0, t - 11, 'C', 36, t - 11, 52, t - 6, 52, t, 'C', 50, t + 9, -44, t + 11,
                -62, t + 4, 'Z'), [(0, darker(inside, .12)), (1, inside)])
    mark(0, -64); p.gloss(-70, t + 34, 34, 70, .8)

def milk():
    p = pic()
    def cow(x, y):
        p.solid(oval(x, y, 33, 29), '#FFFFFF', 5, shade=.08)
        p.fill(curve([(x + 8, y - 28), (x + 28, y - 18), (x + 27, y), (x + 12, y - 4)]), '#8FC9F5')
        for s in (-1, 1):
            p.solid(oval(x + s * 37, y - 12, 12, 8), '#FFFFFF', 3); p.fill(oval(x + s * 12, y - 6, 4.4, 6), DARK)
            p.fill(oval(x + s * 12 - 1.4, y - 8, 1.6), '#FFFFFF')
        p.solid(oval(x, y + 15, 22, 13), '#FFB3C7', 4)
        for s in (-1, 1): p.fill(oval(x + s * 8, y + 14, 2.6, 3.6), '#D9698E')
    jug(p, SKY, '#FFFFFF', cow); p.save('milk.svg', centre=(0, -100), spout=(-102, -166))

def crema():
    p = pic()
    jug(p, '#FFD9A8', '#FFF9EC', lambda x, y: p.solid(heart(x, y, 26), '#FF7FA8', 5), 124)
    foam = curve([(-78, -136), (-66, -168), (-36, -178), (-14, -204), (18, -196), (34, -176), (60, -164), (62, -136), (20, -126),
                  (-40, -124)])
    p.solid(foam, '#FFFBF0', 10, shade=.12)
    for x, y, r in ((-40, -156, 7), (-4, -176, 9), (28, -156, 6), (-10, -146, 5)): p.fill(oval(x, y, r), '#FFFFFF', .95)
    p.save('crema.svg', centre=(0, -100), spout=(-102, -140))

def chocolate():
    p = pic()
    def square(x, y):
        for i in range(4): p.solid(rounded(x - 27 + i % 2 * 28, y - 24 + i // 2 * 26, 26, 24, 5), '#8A4A2E', 4)
    jug(p, '#FFF1E0', '#5A2A1C', square, 128)
    drip = path('M', -98, -144, 'C', -84, -134, -70, -134, -66, -108, 'C', -64, -96, -50, -96, -48, -108, 'C', -46, -126, -30, -124, -26,
                -112, 'C', -24, -96, -6, -98, -4, -114, 'C', -2, -126, 14, -126, 20, -116, 'C', 26, -106, 40, -108, 42, -120, 'C', 44, -130,
                60, -126, 64, -130, 'L', 60, -140, 'L', -60, -138, 'Z')
    p.fill(drip, [(0, '#6B3322'), (1, '#4A2016')]); p.gloss(-90, -140, 26, 12, .6)
    p.save('chocolate.svg', centre=(0, -100), spout=(-102, -144))

def kettle():
    """The coffee pot; tilted it shows its coffee."""
    for name in ('coffee', 'coffee-pour'):
        pours = name != 'coffee'; p = Picture(W + 30 * pours, H, origin=(130, 240))
        p.rod(path('M', 62, -132, 'C', 128, -142, 122, -40, 70, -38), 20, BEAN)
        p.solid(path('M', -60, -56, 'C', -104, -60, -92, -126, -118, -158, 'L', -98, -164, 'C', -72, -138, -76, -104, -52, -98, 'Z'),
                COPPER, 6)
        if pours: p.fill(oval(-108, -161, 10, 4), '#4A2016')
        body = path('M', -58, -146, 'C', -72, -100, -86, -60, -84, -30, 'C', -82, -6, -50, -4, 0, -4, 'C', 50, -4, 82, -6, 84, -30,
                    'C', 86, -60, 72, -100, 58, -146, 'Z')
        p.solid(body, COPPER, 12, shade=.26); p.fill(rounded(-83, -44, 166, 13, 4), '#B85A3A', .5)
        with p.moved(0, -80): bean(p, -4, 0, 25, 24, '#7A4230')
        p.gloss(-62, -132, 30, 80, .9)
        if pours: p.solid(oval(0, -146, 60, 13), '#FFC9A0', 4); p.fill(oval(0, -145, 51, 9), [(0, '#3E1B14'), (1, '#7A4230')])
        with p.moved(20 if pours else 0, -18 if pours else 0, 24 if pours else 0):
            p.solid(path('M', -62, -146, 'C', -56, -176, 56, -176, 62, -146, 'C', 40, -138, -40, -138, -62, -146, 'Z'), '#F7A574', 6)
            p.solid(oval(0, -178, 13), BEAN, 4)
        p.save(name + '.svg', centre=(0, -100), spout=(-110, -160))

def caramel():
    p = pic()
    p.solid(path('M', -60, -140, 'C', -72, -112, -72, -60, -66, -22, 'C', -64, -4, -40, -4, 0, -4, 'C', 40, -4, 64, -4, 66, -22,
                 'C', 72, -60, 72, -112, 60, -140, 'Z'), '#F2A03A', 13, shade=.25)
    p.solid(path('M', -62, -138, 'C', -60, -160, -24, -168, -16, -182, 'L', 16, -182, 'C', 24, -168, 60, -160, 62, -138, 'Z'), '#FFF3DC', 6)
    p.solid(polygon([(-14, -180), (14, -180), (6, -222), (-6, -222)], 4), '#FFF3DC', 4)
    p.solid(rounded(-50, -104, 100, 66, 18), '#FFF6E4', 5, shade=.08)
    for x, y, t in ((-17, -68, -12), (18, -72, 14)):
        with p.moved(x, y, t): p.solid(rounded(-17, -14, 34, 28, 7), '#D9772A', 5); p.gloss(-12, -11, 14, 9, .8)
    p.gloss(-58, -134, 20, 100, .85); p.save('caramel.svg', centre=(0, -100), spout=(0, -222))

def juice():
    p = pic()
    body = path('M', -38, -190, 'C', -36, -150, -80, -130, -80, -76, 'C', -80, -22, -54, -4, 0, -4, 'C', 54, -4, 80, -22, 80, -76,
                'C', 80, -130, 36, -150, 38, -190, 'Z')
    p.fill(body, '#FFFFFF', .6)
    with p.inside(body): p.fill(rounded(-90, -134, 180, 140, 1), [(0, '#FFC14A'), (1, '#FF8A1E')]); p.fill(oval(0, -134, 68, 9), '#FFE0A0')
    p.glass(body, '#FFE6C2', .34)
    p.solid(path('M', -42, -190, 'C', -52, -192, -60, -204, -66, -204, 'C', -40, -212, 30, -208, 42, -198, 'C', 44, -186, -20, -182, -42,
                 -190, 'Z'), '#FFFDF6', 4)
    orange(p, 6, -66, 35, 12); p.solid(curve([(26, -106), (44, -124), (66, -118), (50, -102)]), GREEN, 4)
    p.save('orange-juice.svg', centre=(0, -100), spout=(-62, -204))

def jar(name, powder, lid, mark):
    """A jar of powder, open; its spoon comes from the kitchen."""
    p = pic(); body = rounded(-78, -150, 156, 146, 34); p.fill(body, '#FFFFFF', .66)
    heap = curve([(-70, -96), (-40, -118), (-10, -132), (24, -124), (52, -110), (70, -94), (74, -40), (50, -9), (0, -8), (-50, -9),
                  (-74, -40)], swing=.9)
    p.fill(heap, [(0, lighter(powder, .35)), (.4, powder), (1, darker(powder, .2))])
    dice = random.Random(4)
    p.fill(' '.join(oval(dice.uniform(-60, 60), dice.uniform(-104, -16), 2.6) for _ in range(26)), lighter(powder, .7), .6)
    p.glass(body, '#FFF3E6', .36); p.solid(rounded(-84, -168, 168, 24, 11), lid, 5); p.fill(oval(0, -167, 66, 6), darker(powder, .1))
    p.solid(rounded(-46, -92, 92, 72, 24), '#FFFDF8', 5, shade=.07); mark(p, 0, -56); p.gloss(-66, -138, 22, 70, .8)
    with p.moved(52, -182, 26): p.solid(oval(0, 0, 62, 15), lid, 5); p.solid(oval(0, -12, 14, 10), lid, 4)
    p.save(name + '.svg', centre=(0, -100), mouth=(-10, -150))

def sprig(p, x, y):
    p.line(path('M', x, y + 30, 'C', x - 3, y + 10, x + 2, y - 8, x, y - 26), '#5FAE6A', 4)
    for i in range(5):
        for s in (-1, 1): p.solid(oval(x + s * (9 - i), y + 8 - i * 9, 7 - i * .7, 6), '#9B7BEA', 2)
    p.solid(oval(x, y - 36, 5, 6), '#B79BF5', 2)

def leaf(p, x, y):
    for s in (-1, 1):
        with p.moved(x, y + 22, s * 30):
            p.solid(path('M', 0, 0, 'C', -22, -16, -18, -42, 0, -54, 'C', 18, -42, 22, -16, 0, 0, 'Z'), '#6FBF4B', 4)
            p.line(path('M', 0, -4, 'L', 0, -42), '#DDF5B8', 2.6)

def honey():
    p = pic()
    pot = path('M', -60, -146, 'C', -98, -110, -100, -30, -62, -6, 'C', -40, -2, 40, -2, 62, -6, 'C', 100, -30, 98, -110, 60, -146, 'Z')
    p.solid(pot, '#FFBE3D', 13, shade=.26); p.solid(rounded(-70, -166, 140, 28, 13), '#FFF0CC', 6); p.fill(oval(0, -163, 56, 8), '#D97A12')
    p.fill(path('M', -58, -150, 'C', -56, -122, -40, -122, -38, -142, 'C', -36, -150, -22, -150, -20, -134, 'C', -18, -112, 0, -112, 2,
                -138, 'L', 2, -152, 'L', -58, -156, 'Z'), '#F29A1A')
    with p.moved(6, -66):                                                                        # a bee
        for s in (-1, 1): p.fill(oval(s * 13, -28, 12, 17), '#FFFFFF', .85)
        p.solid(oval(0, 0, 34, 25), '#FFE066', 5)
        with p.inside(oval(0, 0, 34, 25)): p.fill(rounded(-10, -30, 10, 60, 2) + ' ' + rounded(10, -30, 10, 60, 2), '#5A3A2E')
        p.fill(oval(-22, -4, 3.6, 5), DARK); p.line(path('M', -25, 7, 'C', -22, 11, -18, 11, -15, 8), DARK, 2.4)
    p.gloss(-80, -122, 30, 66, .85); p.save('honey.svg', centre=(0, -100), mouth=(0, -160))

def cube(p, x, y, r, turn=0):
    with p.moved(x, y, turn):
        p.solid(rounded(-r, -r, 2 * r, 2 * r, r * .4), '#CDEFFF', r * .26, edge=.55)
        p.fill(rounded(-r * .62, -r * .62, r * 1.24, r * 1.24, r * .3), '#FFFFFF', .35)
        p.gloss(-r * .7, -r * .74, r * .8, r * .5, .95)

SWEETS = ((PINK, '#FFD9E6'), (MINT, '#E9FFF6'), (SUN, '#FFF6D0'))
def candy(p, x, y, r, i, turn=0):
    """A ball, a star and a bear."""
    with p.moved(x, y, turn):
        c, light = SWEETS[i]
        if i == 0:
            p.solid(oval(0, 0, r), c, r * .26)
            with p.inside(oval(0, 0, r)):
                [p.line(path('M', -r * 1.2 + k * r * .7, r, 'C', -r * .6 + k * r * .7, r * .3, -r * .9 + k * r * .7, -r * .3,
                             -r * .2 + k * r * .7, -r), light, r * .2, .9) for k in range(4)]
        elif i == 1: p.solid(star(0, 0, r * 1.2), c, r * .24)
        else:
            for s in (-1, 1): p.solid(oval(s * r * .62, -r * .72, r * .34), c, r * .14)
            p.solid(oval(0, 0, r), c, r * .26)
            for s in (-1, 1): p.fill(oval(s * r * .36, -r * .1, r * .11, r * .15), '#A86A1E')
            p.solid(oval(0, r * .3, r * .36, r * .26), light, r * .1); p.fill(oval(0, r * .2, r * .11, r * .08), '#A86A1E')
        p.gloss(-r * .6, -r * .66, r * .6, r * .4, .9)

def simple():
    def piece(name, draw, half_=50):
        q = Picture(2 * half_, 2 * half_, origin=(half_, half_)); draw(q); q.save(name + '.svg', centre=(0, 0))
    def icon(name, draw):
        q = pic(); draw(q); q.save(name + '.svg', centre=(0, -100))
    piece('slice', lambda q: orange(q, 0, 0, 42, 10)); piece('cube', lambda q: cube(q, 0, 0, 30))
    piece('flower', lambda q: blossom(q, 0, 0, 46))
    for i in range(3): piece('candy-%d' % i, lambda q: candy(q, 0, 0, 30, i))
    icon('orange-slices', lambda q: (orange(q, 40, -134, 56, 20), orange(q, -46, -112, 58, -8), orange(q, 22, -62, 60, 6)))
    def top(q):
        orange(q, 0, -100, 84, 8); q.fill(polygon([(-5, -100), (5, -100), (8, -10), (-8, -10)], 2), '#FFE9C9')
        q.solid(curve([(40, -176), (66, -206), (96, -196), (74, -170)]), GREEN, 5)
        q.solid(curve([(30, -182), (30, -214), (56, -226), (56, -196)]), '#6CCB6A', 5)
    icon('top-orange', top)
    p = Picture(130, 130, origin=(65, 65)); orange(p, 0, 0, 58, 8)
    p.fill(polygon([(-3, 0), (3, 0), (5, 60), (-5, 60)], 1), '#FFE9C9'); p.save('rim-slice.svg', centre=(0, 20))
    icon('ice', lambda q: (cube(q, -44, -64, 45, -10), cube(q, 48, -60, 43, 12), cube(q, 6, -142, 45, 6)))
    icon('sakura-flower', lambda q: (q.line(path('M', -70, -20, 'C', -30, -60, 30, -70, 84, -170), '#A8693F', 9), blossom(q, 62, -158, 38,
        '#FFB9D6', 20), blossom(q, -12, -92, 78)))
    icon('candies', lambda q: (candy(q, -50, -66, 42, 0), candy(q, 52, -60, 40, 2, 8), candy(q, 4, -142, 42, 1, -10)))

def all_ingredients():
    milk(); crema(); chocolate(); kettle(); caramel(); juice(); honey(); simple()
    jar('cocoa', '#8A5236', '#D98B5A', lambda p, x, y: bean(p, x, y, 27, 24, '#7A4230'))
    jar('sakura-powder', '#FF9CC4', '#F98FB2', lambda p, x, y: blossom(p, x, y, 32))
    jar('lavender-powder', '#A98BF0', '#8F7BF0', sprig); jar('matcha-powder', '#8CCB4E', '#5FB36A', leaf)

if __name__ == '__main__': all_ingredients()

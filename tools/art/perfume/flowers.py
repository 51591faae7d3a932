"""Eight flowers whose petals come off. A petal points up from its joint; the game turns it to its place."""
from common import *

def petal(shape, base, tip, edge='#FFFFFF', veins=3, length=112, vein=None):
    """One petal: soft from its foot to its tip, with a light edge, alike on both sides because it is turned."""
    foot = shape.split()[1]
    shape = shape[:-1] + path('C', -float(foot), 10, float(foot), 10, float(foot), 0, 'Z')
    def draw(p):
        with p.moved(0, 4): p.fill(shape, PLUM, .16)
        p.fill(shape, [(0, tip), (.55, mix(tip, base, .45)), (1, base)])
        with p.inside(shape):
            for w, o in ((13, .16), (8, .22), (4, .5)): p.line(shape, edge, w, o)
            for i in range(veins):
                s = (i - (veins - 1) / 2) * 2 / max(1, veins - 1) if veins > 1 else 0
                p.line(path('M', 0, -length * .12, 'C', s * 6, -length * .36, s * 22, -length * .5, s * 24, -length * .76),
                       vein or darker(base, .25), 3, .3)
            p.line(path('M', -18, -length * .88, 'C', -26, -length * .78, -25, -length * .62, -20, -length * .5), '#FFFFFF', 7, .3)
    return draw

def leaf(p, turn, length, colour='#6CC07A'):
    with p.moved(0, 0, turn):
        shape = path('M', 0, 0, 'C', -34, -length * .3, -30, -length * .74, 0, -length, 'C', 30, -length * .74, 34, -length * .3, 0, 0, 'Z')
        p.fill(shape, p.gradient([(0, lighter(colour, .35)), (.5, colour), (1, darker(colour, .2))], 0, 0, 1, 0))
        p.line(path('M', 0, -10, 'L', 0, -length * .86), '#DDF5D6', 4, .7)

broad = path('M', -12, 0, 'C', -30, -28, -66, -58, -56, -94, 'C', -46, -122, -14, -124, 0, -114, 'C', 14, -124, 46, -122, 56, -94,
             'C', 66, -58, 30, -28, 12, 0, 'Z')
long = path('M', -9, 0, 'C', -22, -30, -32, -66, -28, -94, 'C', -25, -118, -12, -126, 0, -126, 'C', 12, -126, 25, -118, 28, -94,
            'C', 32, -66, 22, -30, 9, 0, 'Z')
pointed = path('M', -11, 0, 'C', -34, -32, -40, -76, 0, -128, 'C', 40, -76, 34, -32, 11, 0, 'Z')
notched = path('M', -10, 0, 'C', -30, -26, -62, -56, -54, -92, 'C', -48, -116, -24, -122, -15, -118, 'L', 0, -98, 'L', 15, -118,
               'C', 24, -122, 48, -116, 54, -92, 'C', 62, -56, 30, -26, 10, 0, 'Z')
round_ = path('M', -12, 0, 'C', -32, -20, -72, -44, -64, -86, 'C', -56, -120, -20, -124, 0, -120, 'C', 20, -124, 56, -120, 64, -86,
              'C', 72, -44, 32, -20, 12, 0, 'Z')
fringed = path('M', -9, 0, 'C', -18, -30, -40, -62, -46, -104, 'L', -27, -94, 'L', -21, -120, 'L', -4, -100, 'L', 6, -124, 'L', 18, -98,
               'L', 38, -112, 'C', 38, -66, 18, -30, 9, 0, 'Z')

def rose_heart(p):
    p.fill(oval(1, 4, 44), PLUM, .2)
    for r, c in ((43, '#F0568F'), (33, '#FF86AF'), (23, '#EE4B86'), (13, '#FF93B8')): p.solid(oval(0, 0, r, r * .96), c, 4, light=.3)
    for r, a in ((36, 0), (27, 2.2), (18, 4)):
        p.line(curve([(math.cos(a + i * .5) * r, math.sin(a + i * .5) * r) for i in range(5)], closed=False), '#FFD0E0', 4, .85)

def seeds(r, dark, light, rim):
    def draw(p):
        p.fill(oval(2, 5, r + 2), PLUM, .24)
        p.solid(oval(0, 0, r), rim, 5)
        p.fill(oval(0, 0, r * .8), p.gradient([(0, light), (1, dark)], .4, .36, .66, round=True))
        for i in range(38):
            a, q = i * 2.4, r * .76 * math.sqrt(i / 38)
            p.fill(oval(math.cos(a) * q, math.sin(a) * q, 3.4), (lighter(light, .4), dark)[i % 2], .8)
    return draw

def threads(n, r, colour, tip, throat):
    def draw(p):
        p.fill(oval(0, 0, 24), p.gradient([(0, throat), (.6, throat, .8), (1, throat, 0)], .5, .5, .5, round=True))
        for i in range(n):
            a = i * 2 * math.pi / n + .3
            x, y = math.sin(a) * r, -math.cos(a) * r
            p.line(path('M', 0, 0, 'C', x * .3 + 4, y * .3, x * .7 + 4, y * .7, x, y), colour, 4)
            p.solid(oval(x, y, 8, 6), tip, 2)
    return draw

def star_heart(p):
    p.fill(star(0, 0, 40, .5, 5), '#5A2A8C', .85); p.fill(star(0, 0, 30, .5, 5), '#FFD34E'); p.fill(oval(0, 0, 9), '#FFF6D0')

# petal, their number, heart, colours of petals that lie within (scale)
FLOWERS = (
    ('rose', petal(round_, '#E63E7F', '#FF9DBE', veins=0), [(72 * i, 1) for i in range(5)] + [(36 + 120 * i, .7) for i in range(3)],
        rose_heart),
    ('daisy', petal(long, '#DCD3F3', '#FFFFFF', veins=2, vein='#B9A9E0'), [(45 * i, 1) for i in range(8)],
        seeds(33, '#F0A021', '#FFDB5E', '#FFC63B')),
    ('sunflower', petal(pointed, '#F79A1B', '#FFDD55', '#FFF3B0'), [(45 * i + 22.5, 1) for i in range(8)],
        seeds(46, '#6B3A22', '#A9633A', '#8A4C2A')),
    ('lily', petal(pointed, '#F2603A', '#FFB27A', '#FFE4CC'), [(60 * i, 1) for i in range(6)],
        threads(6, 46, '#FFE6A8', '#9C3B2E', '#FFE07A')),
    ('violet', petal(round_, '#5E37B8', '#A98BF5', '#D9CAFF'), [(180, 1), (108, .94), (252, .94), (36, .98), (324, .98)], star_heart),
    ('hibiscus', petal(broad, '#C21E3C', '#FF6B6B', '#FFC9C0'), [(72 * i + 36, 1) for i in range(5)],
        threads(5, 38, '#FFD98A', '#FFE76B', '#7E1030')),
    ('cornflower', petal(fringed, '#2F62D9', '#7FB2FF', '#CFE4FF'), [(45 * i, 1) for i in range(8)],
        threads(8, 27, '#8E55D8', '#5E2FB0', '#3C2A9C')),
    ('cherry', petal(notched, '#F58DB6', '#FFE3EE'), [(72 * i, 1) for i in range(5)], threads(7, 36, '#F26D9E', '#FFD15C', '#F0528B')),
)

def all_flowers():
    for number, (name, draw, places, heart) in enumerate(FLOWERS):
        p = Picture(160, 150, (80, 138)); draw(p)
        p.save('petal-%d.svg' % number, joint=(0, 0), middle=(0, -66))
        p = Picture(300, 300, (150, 150))                                       # what is left without the petals
        for a in (28, 100, 172, 244, 316): leaf(p, a, 112, '#7CC986')
        p.solid(oval(0, 0, 36), '#6CC07A', 5)
        p.save('flower-%d-leaves.svg' % number, centre=(0, 0))
        p = Picture(130, 130, (65, 65)); heart(p)
        p.save('flower-%d-heart.svg' % number, centre=(0, 0), petals=[list(place) for place in places])
        p = Picture(300, 300, (150, 150))                                       # the whole flower, for buttons and wishes
        for a in (28, 172, 316): leaf(p, a, 130, '#7CC986')
        for a, s in places:
            with p.moved(0, 0, a, s * 1.1): draw(p)
        heart(p)
        p.save('flower-%d.svg' % number, centre=(0, 0))

if __name__ == '__main__': all_flowers()

"""Six kinds of fruit in pieces, for juice and for sorbet. 0, 0 is a piece's middle."""
from common import *

COLOURS = ('#FF5F8F', '#FF9D33', '#8CD04F', '#7C6BEA', '#FFC93C', '#FF6B6B')

def berry(p, x=0, y=0, k=1, turn=0, seed=2.4):
    with p.moved(x, y, turn, k):
        p.solid(curve([(-30, -18), (0, -27), (30, -18), (28, 12), (0, 38), (-28, 12)]), '#F23F5F', 6)
        [p.fill(oval(a, b, seed, seed + 1.4), '#FFE59A') for a, b in ((-14, -8), (2, -10), (16, -4), (-8, 8), (8, 10), (0, 24))]
        for t in (-46, -12, 22, 50):
            with p.moved(0, -20, t): p.fill(path('M', 0, 2, 'C', -11, -10, -7, -20, 0, -26, 'C', 7, -20, 11, -10, 0, 2, 'Z'), '#55B870')

def slice_of(p, x=0, y=0, r=34, rind='#FF9A2E', flesh='#FFB95C', turn=0):
    with p.moved(x, y, turn):
        p.solid(oval(0, 0, r), rind, 4); p.fill(oval(0, 0, r * .84), '#FFFBEA'); p.fill(oval(0, 0, r * .74), flesh)
        for i in range(4):
            a = i * math.pi / 4
            p.line(path('M', -math.cos(a) * r * .74, -math.sin(a) * r * .74, 'L', math.cos(a) * r * .74, math.sin(a) * r * .74),
                   '#FFFBEA', r * .09)
        p.gloss(-r * .6, -r * .62, r * .6, r * .4, .7)

def kiwi(p, x=0, y=0, r=34, turn=0):
    with p.moved(x, y, turn):
        p.solid(oval(0, 0, r), '#79B737', r * .13)
        p.fill(oval(0, 0, r * .87), p.gradient([(0, '#E6F6B0'), (.4, '#A5DB5A'), (1, '#86C63E')], .5, .5, .5, round=True))
        p.fill(oval(0, 0, r * .3), '#F2FAD2')
        for i in range(11): a = i * .571; p.fill(oval(math.sin(a) * r * .5, -math.cos(a) * r * .5, r * .065, r * .11), '#33402A')

def blueberries(p):
    for x, y, r in ((-15, 10, 20), (16, 13, 19), (2, -14, 21)):
        p.solid(oval(x, y, r), '#5B63D6', 6); p.fill(star(x - 1, y - 3, r * .42, .5), '#3B3FA6')
        p.gloss(x - r * .7, y - r * .72, r * .6, r * .45, .8)

def mango(p):
    p.solid(path('M', -34, 8, 'C', -36, -18, -12, -32, 8, -30, 'C', 30, -28, 40, -8, 34, 12, 'C', 26, 32, -30, 34, -34, 8, 'Z'),
            '#FFB42E', 7, light=.5)
    for a, b, c, d in ((-20, -14, 4, 22), (0, -24, 22, 16), (-26, 10, 10, -22), (-8, 22, 30, -10)):
        p.line(path('M', a, b, 'L', c, d), '#F08A1F', 3.4, .6)
    p.gloss(-22, -22, 24, 14, .8)

def melon(p):
    p.solid(path('M', -38, -16, 'L', 38, -16, 'C', 36, 14, 18, 32, 0, 32, 'C', -18, 32, -36, 14, -38, -16, 'Z'), '#3FA860', 4)
    p.fill(path('M', -33, -16, 'L', 33, -16, 'C', 31, 10, 15, 25, 0, 25, 'C', -15, 25, -31, 10, -33, -16, 'Z'), '#EAF7C8')
    p.solid(path('M', -28, -17, 'L', 28, -17, 'C', 26, 6, 13, 19, 0, 19, 'C', -13, 19, -26, 6, -28, -17, 'Z'), '#FF5A6E', 4)
    for x, y in ((-14, -8), (0, -4), (14, -8), (-6, 7), (8, 8)): p.fill(oval(x, y, 2.4, 3.8), '#4B2C2C')

FRUITS = (berry, slice_of, kiwi, blueberries, mango, melon)

def all_fruits():
    for n, draw in enumerate(FRUITS):
        p = Picture(90, 90, (45, 45)); draw(p); p.save('fruit-%d.svg' % n, centre=(0, 0))
        p = Picture(100, 100)
        for x, y, k, t in ((34, 36, .74, -16), (68, 42, .66, 18), (48, 68, .8, 4)):
            with p.moved(x, y, t, k): draw(p)
        p.save('button-fruit-%d.svg' % n)
if __name__ == '__main__': all_fruits()

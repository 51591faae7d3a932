"""Shaved ice: the tray with its cubes, crushed ice in the jug, six cups, the heap with six syrups. A cup's 0, 0 is the middle of its
mouth."""
from common import *
from fruits import berry, kiwi, slice_of


# ------------------------------------------------------------------ the tray: 0, 0 is its foot, in the middle
ROWS = ((-70, 1), (-142, .92))                                                          # front and back: height, size
CELLS = [(x * 138 * size, y, size) for y, size in reversed(ROWS) for x in (-1, 0, 1)]

def tray():
    size, origin = (520, 270), (260, 236)
    p = Picture(580, 80, (280, 40)); p.table_shadow(8, 2, 268, 25); p.save('tray-shadow.svg', foot=(0, 0))
    p = Picture(*size, origin)
    p.solid(polygon([(-206, -196), (206, -196), (236, -34), (228, 0), (-228, 0), (-236, -34)], [34, 34, 26, 26, 26, 26]), '#F77FA6', 14,
            shade=.34)
    top = polygon([(-204, -198), (204, -198), (236, -30), (-236, -30)], [34, 34, 34, 34]); p.solid(top, '#FF9DBD', 9, light=.45, shade=.1)
    for x, y, k in CELLS:
        with p.moved(x, y, scale=k):
            hole = rounded(-62, -34, 124, 66, 20); p.fill(rounded(-66, -37, 132, 73, 23), [(0, '#FFD6E3'), (1, '#FFF1F5')])
            p.fill(hole, [(0, '#B6457F'), (.5, '#DB6496'), (1, '#F58DB2')])
    p.gloss(-188, -194, 150, 14, .85); p.gloss(-214, -26, 130, 15, .6)
    p.save('tray.svg', foot=(0, 0), cells=[(x, y) for x, y, k in CELLS], sizes=[k for x, y, k in CELLS], pour=(0, -110))

def water(p):
    pool = rounded(-58, -27, 116, 56, 18); p.fill(pool, [(0, '#8FDBFF'), (1, '#C4F0FF')])
    with p.inside(pool):
        p.line(path('M', -44, -8, 'C', -20, -18, 10, 2, 44, -12), '#FFFFFF', 5, .8)
        p.line(path('M', -14, 12, 'C', 4, 6, 16, 16, 34, 8), '#FFFFFF', 4, .6)

def cube(p):
    """A cube of ice; 0, 0 is its middle."""
    front = rounded(-52, -22, 104, 62, [10, 10, 18, 18]); top = polygon([(-44, -48), (44, -48), (54, -20), (-54, -20)], [12, 12, 8, 8])
    p.fill(rounded(-54, -48, 108, 90, 18), '#8CCFF6')
    p.solid(front, '#BFE9FF', 8, light=.7, shade=.16, edge=.8); p.fill(top, [(0, '#FFFFFF'), (1, '#DDF5FF')])
    p.line(path('M', -50, -20, 'L', 50, -20), '#FFFFFF', 5, .95)
    for a, b, c, d in ((-30, 24, -8, -6), (-16, 28, 2, 4), (24, 22, 34, 4)): p.line(path('M', a, b, 'L', c, d), '#FFFFFF', 4.5, .75)
    p.fill(oval(18, -34, 16, 5), '#BFE9FF', .8); p.gloss(-44, -14, 30, 24, .95)

# ------------------------------------------------------------------ shaved ice
def flakes(p, spots, dice):
    """Little splinters, half of them in the light."""
    for paint, opacity, part in (('#FFFFFF', .9, 0), ('#7FB9EC', .3, 1)):
        p.fill(' '.join(polygon([(x - r, y), (x - r * .2, y - r), (x + r, y - r * .2), (x + r * .3, y + r)], r * .3)
                        for x, y, r in ((x, y, dice.uniform(4, 8.5)) for x, y in spots[part::2])), paint, opacity)

def strew(dice, count, left, right, high, low): return [(dice.uniform(left, right), dice.uniform(high, low)) for _ in range(count)]

def crushed():
    """Crushed ice in the blender's jug, whose joint is 0, 0."""
    dice = random.Random(3); p = Picture(300, 260, (150, 240))
    mass = curve([(-94, -30), (-104, -90), (-112, -150), (-84, -172), (-48, -162), (-14, -184), (24, -168), (60, -180), (94, -158),
                  (112, -146), (104, -90), (94, -30), (60, -14), (-60, -14)], swing=.9)
    p.fill(mass, p.gradient([(0, '#FFFFFF'), (.5, '#EFFAFF'), (1, '#B4DCF8')], .3, 0, .7, 1))
    with p.inside(mass): flakes(p, strew(dice, 90, -112, 112, -176, -18), dice)
    p.save('crushed.svg', joint=(0, 0))
    p = Picture(700, 380, (350, 40))                                            # in the tipped jug, whose walls cut it
    top = [(-300 + i * 40, 18 + (i % 2) * 16 + dice.uniform(-8, 8)) for i in range(16)]
    mass = curve([*top, (300, 280), (-300, 280)], swing=.9)
    p.fill(mass, [(0, '#FFFFFF'), (.4, '#EFFAFF'), (1, '#B4DCF8')])
    with p.inside(mass): flakes(p, strew(dice, 300, -290, 290, 14, 270), dice)
    p.save('crushed-tipped.svg', joint=(0, 0))

HEAP = [(-114, 16), (-112, -22), (-92, -66), (-60, -108), (-24, -140), (2, -150), (28, -138), (62, -106), (94, -64), (112, -20), (114, 16),
        (60, 44), (-60, 44)]

def heap(p, dice, paint=None, count=74):
    """The heap of ice in the cup: white, or with syrup that soaks into it."""
    shape = curve(HEAP, swing=.95)
    p.fill(shape, p.gradient([(0, '#FFFFFF'), (.6, '#F2FBFF'), (1, '#BFE0F8')], .3, 0, .7, 1))
    with p.inside(shape):
        if paint: paint(p)
        flakes(p, strew(dice, count, -110, 110, -144, 24), dice)
        p.fill(path('M', 30, -160, 'C', 70, -90, 90, -40, 92, 40, 'L', 130, 40, 'L', 130, -160, 'Z'),
               p.gradient([(0, '#5B6FD0', 0), (1, '#5B6FD0', .22)], 0, 0, 1, 0))
        p.fill(rounded(-130, -8, 260, 60, 2), [(0, PLUM, 0), (1, PLUM, .26)])
    p.gloss(-66, -104, 50, 52, .75)

def soak(colour, edge, deep=None):
    """Syrup that has run down unevenly."""
    def paint(p):
        drops = ['M', -130, -170, 'L', -130, edge[0]]; xs = [-130 + 260 * i / (len(edge) - 1) for i in range(len(edge))]
        for i in range(len(edge) - 1): drops += ['C', xs[i] + 13, edge[i], xs[i + 1] - 13, edge[i + 1], xs[i + 1], edge[i + 1]]
        shape = path(*drops, 'L', 130, -170, 'Z')
        with p.moved(0, 9): p.fill(shape, colour, .35)
        p.fill(shape, [(0, deep or darker(colour, .1)), (.55, colour), (1, lighter(colour, .3))])
    return paint

def bands(*colours):
    def paint(p):
        wide = 250 / len(colours)
        for i, c in enumerate(colours):
            x = -125 + i * wide
            p.fill(path('M', x * .2, -170, 'C', x * .8, -100, x, -40, x - 4, 60, 'L', x + wide + 8, 60, 'C', x + wide + 4, -40,
                        (x + wide) * .8, -100, (x + wide) * .2, -170, 'Z'), [(0, c), (1, lighter(c, .3))], .92)
    return paint

def paper_umbrella(p, x, y, turn):
    with p.moved(x, y, turn):
        p.rod(path('M', 0, -66, 'L', 0, 34), 6, '#E5B074')
        shade = path('M', -62, -38, 'C', -44, -76, -14, -88, 0, -90, 'C', 14, -88, 44, -76, 62, -38, 'C', 50, -46, 32, -46, 21, -38,
                     'C', 12, -46, -12, -46, -21, -38, 'C', -32, -46, -50, -46, -62, -38, 'Z')
        p.solid(shade, '#FF6FA3', 5)
        with p.inside(shade):
            p.fill(path('M', 0, -92, 'L', -21, -36, 'L', 21, -36, 'Z'), '#FFE07A')
            p.line(path('M', -56, -52, 'C', -30, -62, 30, -62, 56, -52), '#FFFFFF', 4, .8)
        p.solid(oval(0, -91, 5), SUN, 2)

def toppings():
    def strawberry(p): berry(p, 8, -158, .98, 14); [berry(p, x, y, .42, t) for x, y, t in ((-62, -62, -20), (52, -56, 24))]
    def lagoon(p): paper_umbrella(p, 34, -140, 20); slice_of(p, -25, -108, 34, '#FFB32E', '#FFD65C', -14)
    def rainbow(p):
        p.solid(star(2, -164, 33, .5), SUN, 6)
        sprinkles(p, [(-58, -58), (-26, -92), (4, -70), (38, -84), (64, -44), (-80, -24), (-34, -28), (20, -24)],
                  (WHITE, SUN, PINK, WHITE, SKY), 16)
    def green(p):
        kiwi(p, -4, -154, 36, 8)
        for x, y in ((-56, -60), (20, -82), (58, -40), (-10, -36)): p.solid(oval(x, y, 10, 8), '#FFFFFF', 3, shade=.1)
    def pineapple(p):
        with p.moved(4, -142, 10):
            for t in (-40, 40, -20, 20, 0): 
                with p.moved(0, -24, t):
                    p.solid(path('M', -9, 4, 'C', -12, -22, -5, -44, 0, -54, 'C', 5, -44, 12, -22, 9, 4, 'Z'), '#4DB86A', 4)
            body = curve([(-27, -16), (0, -30), (27, -16), (28, 16), (0, 34), (-28, 16)]); p.solid(body, '#FFC23A', 6)
            lattice(p, body, 15, 1, '#E58A22')
        cherry(p, -46, -108, 15); cherry(p, 56, -92, 15)
    def galaxy(p):
        p.solid(path('M', 14, -198, 'C', -24, -200, -40, -160, -20, -136, 'C', -4, -118, 30, -122, 38, -144, 'C', 12, -136, -6, -166, 14,
                     -198, 'Z'), '#FFE07A', 6)
        for x, y, r in ((-60, -64, 13), (-16, -84, 9), (34, -70, 14), (66, -30, 10), (-34, -28, 11), (10, -34, 8)):
            p.solid(star(x, y, r, .5), '#FFF3C4', 2)
    return ((soak('#FF5F93', (-6, -40, 4, -52, -18, -46, 10, -30, -12), '#EE2D6E'), strawberry),
            (soak('#45B8FF', (-34, 2, -44, -8, -50, 8, -30, -2, -40), '#1E86E8'), lagoon),
            (bands('#FF6F9E', '#FFB14A', '#FFE066', '#6FD98F', '#5CC0FF', '#A98BF5'), rainbow),
            (soak('#8FD65B', (4, -38, -4, -50, 6, -24, -44, 2, -30), '#4FB24A'), green),
            (soak('#FFC73D', (-20, 6, -36, -4, -48, 4, -34, 8, -22), '#FF9A2E'), pineapple),
            (bands('#5F4BD8', '#8B6BF0', '#D77BE8', '#8B6BF0', '#4C55D6'), galaxy))

def syrups():
    for n, (paint, top) in enumerate(toppings()):
        p = Picture(290, 330, (145, 270)); heap(p, random.Random(7), paint); top(p); p.save('ice-%d.svg' % n, joint=(0, 0))
        p = Picture(100, 100)
        with p.moved(50, 81, scale=.33): heap(p, random.Random(7), paint, 20); top(p)
        p.save('button-syrup-%d.svg' % n)
    p = Picture(290, 330, (145, 270)); heap(p, random.Random(7)); p.save('ice.svg', joint=(0, 0))

# ------------------------------------------------------------------ cups: the mouth is 240 wide
BOWL = path('M', -124, -2, 'C', -124, 16, -70, 28, 0, 28, 'C', 70, 28, 124, 16, 124, -2, 'C', 122, 78, 88, 136, 44, 150, 'L', -44, 150,
            'C', -88, 136, -122, 78, -124, -2, 'Z')
def rim(p, colour):
    line = path('M', -122, -1, 'C', -122, 18, -70, 29, 0, 29, 'C', 70, 29, 122, 18, 122, -1); p.line(line, darker(colour, .2), 13)
    with p.moved(0, -2): p.line(line, lighter(colour, .6), 9)

def cups():
    def stand(p, colour, r=62):
        p.solid(path('M', -20, 140, 'L', 20, 140, 'C', 22, 166, 40, 176, r, 184, 'C', r + 8, 196, -r - 8, 196, -r, 184, 'C', -40, 176, -22,
                     166, -20, 140, 'Z'), colour, 7, shade=.25)
    def snow(p):
        stand(p, '#4FA9EE'); p.solid(BOWL, '#6BC3F5', 14, shade=.3)
        with p.inside(BOWL):
            for x, y, r in ((-66, 66, 20), (0, 88, 27), (66, 66, 20), (-34, 124, 12), (34, 124, 12)):
                arm = path('M', 0, 0, 'L', 0, -r) + ' ' + path('M', -r * .3, -r * .88, 'L', 0, -r * .6, 'L', r * .3, -r * .88)
                for i in range(6):
                    with p.moved(x, y, i * 60): p.line(arm, '#FFFFFF', r * .17)
        rim(p, '#9DDBFF')
    def glass(p):
        stand(p, '#D9F1FF'); p.solid(BOWL, '#CFEFFF', 14, light=.7, shade=.16)
        with p.inside(BOWL):
            for i in range(9):
                x = -128 + i * 32
                p.fill(path('M', x, 0, 'C', x * .98, 70, x * .62, 130, x * .3, 156, 'L', x * .3 + 7, 156, 'C', (x + 15) * .66, 130, x + 15,
                            70, x + 16, 0, 'Z'), '#FFFFFF', .62)
                p.line(path('M', x + 22, 0, 'C', (x + 22) * .98, 70, (x + 20) * .64, 130, (x + 16) * .3, 156), '#7CBDEB', 3, .5)
        rim(p, '#CFEFFF')
    def paper(p):
        cone = path('M', -124, -2, 'C', -124, 16, -70, 28, 0, 28, 'C', 70, 28, 124, 16, 124, -2, 'L', 71, 170, 'C', 68, 181, 60, 186, 50, 186,
                    'L', -50, 186, 'C', -60, 186, -68, 181, -71, 170, 'Z')
        p.solid(cone, '#FFFFFF', 12, shade=.16)
        with p.inside(cone):
            for i in range(6):
                x = -122 + i * 46
                p.fill(path('M', x, 0, 'L', x + 23, 0, 'L', (x + 23) * .55, 190, 'L', x * .55, 190, 'Z'), ('#FF6F9E', '#58BDF6')[i % 2])
            p.fill(cone, p.gradient([(0, '#FFFFFF', .3), (.4, '#FFFFFF', 0), (1, PLUM, .25)], 0, 0, 1, 0))
        p.solid(oval(0, 100, 44, 42), '#FFFFFF', 5, shade=.1); p.solid(heart(0, 100, 22), '#FF5F93', 4); rim(p, '#FFFFFF')
    def bear(p):
        for s in (-1, 1): p.solid(oval(s * 108, 26, 27), '#FFFFFF', 7, shade=.14); p.fill(oval(s * 108, 27, 14), '#FFC0D3')
        body = path('M', -124, -2, 'C', -124, 16, -70, 28, 0, 28, 'C', 70, 28, 124, 16, 124, -2, 'C', 140, 80, 118, 190, 0, 190,
                    'C', -118, 190, -140, 80, -124, -2, 'Z')
        p.solid(body, '#FFFFFF', 14, shade=.16)
        for s in (-1, 1):
            p.fill(oval(s * 47, 88, 10, 13), DARK); p.fill(oval(s * 47 - 3, 83, 4), '#FFFFFF')
            p.fill(oval(s * 78, 114, 16, 10), '#FF9DBB', .65)
        p.solid(oval(0, 122, 36, 28), '#F1F7FF', 4, shade=.08); p.solid(oval(0, 110, 12, 9), DARK, 2)
        p.line(path('M', -13, 126, 'C', -10, 136, -2, 135, 0, 126, 'C', 2, 135, 10, 136, 13, 126), DARK, 4)
        rim(p, '#DCEBFA')
    def coconut(p):
        body = path('M', -124, -2, 'C', -124, 16, -70, 28, 0, 28, 'C', 70, 28, 124, 16, 124, -2, 'C', 134, 96, 90, 186, 0, 186,
                    'C', -90, 186, -134, 96, -124, -2, 'Z')
        p.solid(body, '#A4673C', 15, shade=.34); dice = random.Random(2)
        with p.inside(body):
            for i in range(26):
                x, y = dice.uniform(-116, 116), dice.uniform(30, 176)
                p.line(path('M', x, y, 'C', x + 6, y + 8, x + 4, y + 18, x - x * .1, y + 28), ('#7A4526', '#D59A63')[i % 2], 4, .7)
        with p.moved(66, 66, 12):
            for t in range(5):
                with p.moved(0, 0, t * 72):
                    p.solid(path('M', 0, -4, 'C', -20, -14, -16, -38, 0, -40, 'C', 16, -38, 20, -14, 0, -4, 'Z'), '#FF7BA8', 4)
            p.solid(oval(0, 0, 10), SUN, 3)
        p.line(path('M', -120, 0, 'C', -120, 19, -70, 29, 0, 29, 'C', 70, 29, 120, 19, 120, 0), '#FFFFFF', 14)
        p.line(path('M', -124, 5, 'C', -122, 26, -70, 37, 0, 37, 'C', 70, 37, 122, 26, 124, 5), '#7A4526', 4, .7)
    def penguin(p):
        for s in (-1, 1):
            p.solid(oval(s * 44, 184, 38, 13), '#FFA83A', 5)
            with p.moved(s * 118, 60, -s * 18):
                p.solid(path('M', 0, -24, 'C', s * 26, 0, s * 30, 50, s * 12, 76, 'C', -s * 8, 60, -s * 14, 10, 0, -24, 'Z'), '#4C62C4', 6)
        body = path('M', -124, -2, 'C', -124, 16, -70, 28, 0, 28, 'C', 70, 28, 124, 16, 124, -2, 'C', 138, 90, 112, 184, 0, 184,
                    'C', -112, 184, -138, 90, -124, -2, 'Z')
        p.solid(body, '#5C76DC', 14, shade=.3)
        with p.inside(body):
            p.fill(path('M', 0, 70, 'C', -30, 34, -92, 46, -92, 104, 'C', -92, 160, -50, 196, 0, 196, 'C', 50, 196, 92, 160, 92, 104,
                        'C', 92, 46, 30, 34, 0, 70, 'Z'), [(0, '#FFFFFF'), (1, '#E4EEFF')])
        for s in (-1, 1):
            p.fill(oval(s * 42, 92, 10, 13), DARK); p.fill(oval(s * 42 - 3, 87, 4), '#FFFFFF')
            p.fill(oval(s * 66, 116, 14, 9), '#FF9DBB', .7)
        p.solid(path('M', -19, 106, 'C', -8, 98, 8, 98, 19, 106, 'C', 12, 122, 4, 128, 0, 128, 'C', -4, 128, -12, 122, -19, 106, 'Z'),
                '#FFB23A', 4)
        rim(p, '#9DB0F5')
    return snow, glass, paper, bear, coconut, penguin

BACKS = ('#4A9BDD', '#A9D9F5', '#E8EEF8', '#D6E4F4', '#F6EDE2', '#4458B8')

def all_cups():
    size, origin = (340, 250), (170, 40)
    p = Picture(*size, origin); p.table_shadow(6, 192, 118, 16); p.save('cup-shadow.svg', joint=(0, 0), table=(0, 190), anchor='joint')
    for n, draw in enumerate(cups()):
        back = lambda q: (q.solid(oval(0, 0, 124, 28), lighter(BACKS[n], .4), 5, shade=.05), q.fill(oval(0, 3, 112, 22),
            [(0, darker(BACKS[n], .3)), (1, BACKS[n])]))
        p = Picture(*size, origin); back(p); p.save('cup-back-%d.svg' % n, joint=(0, 0))
        p = Picture(*size, origin); draw(p); p.save('cup-%d.svg' % n, joint=(0, 0))
        p = Picture(100, 100)
        with p.moved(50, 22, scale=.3): back(p); draw(p)
        p.save('button-cup-%d.svg' % n)

def spoon():
    p = Picture(120, 260, (40, 230)); p.rod(path('M', 0, 0, 'C', 4, -60, 16, -120, 34, -170), 14, '#FF8DB6')
    p.solid(heart(38, -182, 24), '#FF5F93', 6); p.gloss(20, -200, 16, 13, .9); p.save('spoon.svg', joint=(0, 0))

def all_shaved():
    folder, mine = Picture.folder, Picture.pieces; Picture.folder, Picture.pieces = FOLDER / 'shaved-ice', {}
    tray(); crushed(); syrups(); all_cups(); spoon()
    p = Picture(140, 80, (70, 40)); water(p); p.save('cube-water.svg', centre=(0, 0))
    p = Picture(130, 110, (65, 56)); cube(p); p.save('cube.svg', centre=(0, 0))
    write_pieces(); Picture.folder, Picture.pieces = folder, mine
if __name__ == '__main__': all_shaved()

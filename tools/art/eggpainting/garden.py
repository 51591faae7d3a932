"""The garden behind the table, and the table."""
from spring import *

def cloud(p, x, y, k, opacity=.9):
    with p.moved(x, y, scale=k, opacity=opacity):
        p.fill(curve([(-120, 20), (-96, -18), (-52, -30), (-14, -66), (44, -56), (70, -24), (112, -16), (126, 18), (60, 30), (-60, 30)], swing=.9), [(0, '#FFFFFF'), (1, '#E9F3FF')])

def cherry(p, x, y, k, seed, flip=False):
    """A tree in blossom, pale as it is far away."""
    dice = random.Random(seed)
    with p.moved(x, y, scale=k, flip=flip):
        trunk = mix('#A9714A', '#E9DDF2', .38)
        p.fill(path('M', -24, 6, 'C', -10, -70, -22, -130, -70, -210, 'L', -54, -216, 'C', -26, -170, -8, -160, -4, -140, 'C', 4, -190, 20, -220, 60, -250, 'L', 70, -236, 'C', 30, -200, 20, -150, 22, -90, 'C', 22, -50, 26, -20, 40, 6, 'Z'),
               p.gradient([(0, lighter(trunk, .3)), (1, darker(trunk, .16))], 0, 0, 1, 0))
        for colour, n, r in (('#F7B3CF', 16, 66), ('#FBC7DC', 18, 56), ('#FEDDE9', 16, 42)):
            shapes = []
            for _ in range(n):
                a, d = dice.uniform(0, 6.28), dice.uniform(.2, 1)
                q = r * dice.uniform(.75, 1.15)
                shapes.append(oval(math.cos(a) * 150 * d - (66 - r) * .5, -270 + math.sin(a) * 92 * d - (66 - r) * 1.1, q, q * .86))
            p.fill(' '.join(shapes), [(0, mix(colour, '#FFFFFF', .3)), (1, colour)])
        for _ in range(26):
            a, d = dice.uniform(0, 6.28), dice.uniform(.1, 1.1)
            flower(p, math.cos(a) * 160 * d, -280 + math.sin(a) * 104 * d, dice.uniform(9, 15), dice.choice(['#FFFFFF', '#FFE4EE', '#FFCFE0']), '#FFE39A', dice.uniform(0, 72))

def fence(p, y, h):
    for x in range(START + 10, END, 74):
        p.fill(polygon([(x, y - h + 22), (x + 21, y - h), (x + 42, y - h + 22), (x + 42, y), (x, y)], [5, 8, 5, 2, 2]), p.gradient([(0, '#FFFFFF'), (1, '#D9E6F5')], 0, 0, 1, 0))
    for dy in (.34, .74): p.fill(rounded(START, y - h * dy, END - START, 15, 4), [(0, '#FFFFFF'), (1, '#CFDDF0')])

def house(p, x, y, k):
    """Where the bunnies live."""
    with p.moved(x, y, scale=k):
        p.fill(rounded(-86, -120, 172, 124, 10), [(0, '#FFF6EA'), (1, '#F3DDE6')])
        p.fill(polygon([(-116, -108), (0, -212), (116, -108)], 16), [(0, '#F9A9BD'), (1, '#EE8FAE')])
        p.fill(rounded(-26, -74, 52, 78, 24), '#9CD3E8'); p.fill(oval(14, -36, 5), '#FFF2B8')
        for s in (-1, 1): p.fill(rounded(s * 56 - 17, -86, 34, 34, 8), '#BFE8F5'); p.line(path('M', s * 56, -86, 'L', s * 56, -52), '#FFFFFF', 4)
        p.fill(heart(0, -148, 15), '#FFE3EA')

def view():
    p = Picture(END - START, 800, origin=(-START, 0)); w = END - START
    p.fill(rounded(START, 0, w, 800, .1), [(0, '#A6DCFB'), (.45, '#D6F0FB'), (.75, '#FFF3E2'), (1, '#FFF3E2')])
    p.glow(1420, 150, 330, colour='#FFF6CE', opacity=.95); p.fill(oval(1420, 150, 62), [(0, '#FFFDF0'), (1, '#FFEFB4')])
    for x, y, k in ((260, 150, 1.1), (760, 92, .8), (1130, 210, .7), (1800, 120, 1), (-120, 90, .8), (2080, 230, .7)): cloud(p, x, y, k)
    hill = lambda points, a, b: p.fill(curve([(START - 90, 900)] + points + [(END + 90, 900)], swing=.9), [(0, a), (1, b)])
    hill([(START - 60, 420), (100, 380), (480, 430), (900, 372), (1300, 424), (1760, 366), (END + 60, 420)], '#CBEBDD', '#B8E3C8')
    house(p, 1300, 468, .82); house(p, 640, 470, .5)
    for x, y, r in ((540, 468, 30), (560, 448, 24), (1440, 470, 34), (1180, 480, 28), (1210, 468, 22), (860, 470, 24)): p.fill(oval(x, y, r), [(0, '#C3EAB8'), (1, '#9FD7A0')])
    hill([(START - 60, 500), (160, 474), (640, 508), (1040, 470), (1500, 512), (1900, 470), (END + 60, 500)], '#BDE8AE', '#A1DA9A')
    cherry(p, 190, 574, 1.28, 4); cherry(p, 1720, 580, 1.36, 9, True); cherry(p, -150, 560, .9, 5); cherry(p, 2090, 560, .86, 7)
    fence(p, 640, 122)
    for i in range(46):                                     # a bed of tulips along the fence
        x = START + 20 + i * 53
        with p.moved(0, 0, opacity=.8): tulip(p, x, 690, 92 + 22 * math.sin(i * 1.9), pale(('#FF7FA6', '#FFC93C', '#B79CF2', '#FF8F6B', '#FF9DC0', '#FFFFFF')[i * 5 % 6], .3), math.sin(i * 2.7) * 6)
    p.fill(rounded(START, 660, w, 140, .1), [(0, '#9BD88F', 0), (.3, '#A7DE98', 1), (1, '#8FCF8C')])
    p.fill(rounded(START, 0, w, 800, .1), '#F2FAFF', .2)
    p.save('1-view.svg', corner=(0, 0))

def table():
    """White boards, and a chequered cloth with lace in the middle."""
    top, w = 0, END - START
    p = Picture(w, 400, origin=(-START, 0))
    p.fill(rounded(START, top, w, 400, .1), [(0, '#FFFFFF'), (.5, '#F4EEF8'), (1, '#DCD0EA')])
    for i in range(-12, 13):                                # the gaps meet far behind the table
        a, b = 960 + i * 128, 960 + i * 196
        p.line(path('M', a, 0, 'L', b, 400), '#B7A4CF', 3.4, .6); p.line(path('M', a + 3, 0, 'L', b + 5, 400), '#FFFFFF', 3, .9)
    def at(u, v):                                           # a place on the cloth: u from -1 to 1, v from 0 to 1
        return 960 + u * (610 + 330 * v ** 1.1), 22 + 400 * v ** 1.12
    def patch(a, b, c, d): return path('M', *at(a, b), 'L', *at(c, b), 'L', *at(c, d), 'L', *at(a, d), 'Z')
    for i in range(25): x, y = at(-1 + i / 12, 0); p.fill(oval(x, y, 30, 12), '#FFFFFF')
    for s in (-1, 1):
        for i in range(14): x, y = at(s, i / 13); p.fill(oval(x, y + 4, 24 + i, 15 + i * .6), PLUM, .07); p.fill(oval(x, y, 23 + i, 14 + i * .6), '#FFFFFF'); p.fill(oval(x + s * 6, y, 5, 4), '#F7A8C4', .8)
    p.fill(patch(-1, 0, 1, 1), '#FFF7FA')
    columns, rows = 18, 7
    p.fill(' '.join(patch(-1 + 2 * i / columns, 0, -1 + 2 * (i + 1) / columns, 1) for i in range(0, columns, 2)), '#FF9DBE', .27)
    p.fill(' '.join(patch(-1, (j / rows) ** 1, 1, ((j + 1) / rows) ** 1) for j in range(0, rows, 2)), '#FF9DBE', .27)
    p.glow(960, 150, 620, 150, '#FFFFFF', .5)
    p.fill(rounded(START, 0, w, 26, .1), [(0, PLUM, .22), (1, PLUM, 0)])
    p.fill(rounded(START, 0, w, 5, .1), '#FFFFFF', .9)
    p.save('2-table.svg', corner=(0, 0))

def things():
    """What stands about on the table. It is pale, so that nobody wants to take it."""
    p = Picture(300, 330, origin=(150, 306))                # a jug of tulips
    p.floor_shadow(6, 0, 96)
    for x, h, c, l in ((-46, 150, '#FF9DC0', -30), (44, 148, '#FFC93C', 30), (-20, 178, '#B79CF2', -12), (20, 186, '#FF7FA6', 12), (0, 150, '#FF8F6B', 0)): tulip(p, x * .5, -112, h, pale(c, .2), l)
    jug = curve([(-44, -136), (-40, -100), (-70, -52), (-54, -4), (0, 4), (54, -4), (70, -52), (40, -100), (44, -136)], swing=.85)
    p.line(path('M', 52, -112, 'C', 116, -118, 112, -40, 62, -36), '#8FC7EE', 15); p.solid(jug, pale('#7CC0F0', .25), 10)
    for i in (-1, 0, 1): flower(p, i * 36, -46 + abs(i) * 4, 15, '#FFFFFF')
    p.gloss(-50, -88, 26, 40, .8)
    p.save('jug.svg', foot=(0, 0))
    p = Picture(330, 210, origin=(165, 186))                # jars of paint with a brush
    p.floor_shadow(0, 0, 150, 20)
    for i, (x, c) in enumerate(((-96, '#FF8FB4'), (4, '#FFD257'), (98, '#8ADBA4'))):
        y = (0, 8, 0)[i]; c = pale(c, .12)
        p.fill(rounded(x - 42, y - 76, 84, 78, 16), '#FFFFFF', .75)
        with p.inside(rounded(x - 42, y - 76, 84, 78, 16)): p.fill(rounded(x - 42, y - 54, 84, 60, 2), [(0, lighter(c, .25)), (1, darker(c, .12))]); p.fill(oval(x, y - 54, 42, 7), lighter(c, .55))
        p.solid(rounded(x - 45, y - 86, 90, 20, 9), '#FFFFFF', 4); p.gloss(x - 34, y - 60, 14, 40, .8)
    with p.moved(14, -70, 24): p.line(path('M', 0, 0, 'L', 0, -74), '#E8B57C', 11); p.fill(rounded(-8, -10, 16, 20, 4), '#DAD3EA')
    p.save('jars.svg', foot=(0, 0))

def friends():
    """They watch how the egg is painted."""
    p = Picture(190, 290, origin=(95, 276)); p.floor_shadow(0, 0, 76, 13); bunny(p, 0, 0, 68); p.save('bunny.svg', foot=(0, 0))
    p = Picture(180, 170, origin=(90, 154)); p.floor_shadow(0, 4, 66, 12); chick(p, 0, 0, 64); p.save('chick.svg', foot=(0, 0))

if __name__ == '__main__': view(); table(); things(); friends(); write_pieces()

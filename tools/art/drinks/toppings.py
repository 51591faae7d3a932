"""Four toppings of each kind. Those that lie on a drink stand at its surface, 0, 0; sticks reach some way into it."""
from common import *
from sugar import striped_stick

SWEETS = (PINK, SUN, '#5FD0B8', SKY, '#A98BF5', CORAL)

def save(name, size, origin, draws, **places):
    for i, draw in enumerate(draws):
        p = Picture(*size, origin); draw(p); p.save('%s-%d.svg' % (name, i), **(places or dict(foot=(0, 0))))

def button(name, i, draw, x, y, turn, size, below=None):
    """A topping for the panel, where long and flat things would be too small to see."""
    p = Picture(200, 200)
    with p.moved(x, y, turn, size):
        if below: below(p)
        draw(p)
    p.save('%s-%d-button.svg' % (name, i))

def sticks(name, draws):
    save(name, (300, 480), (130, 360), draws)
    for i, draw in enumerate(draws): button(name, i, draw, 58, 158, 32, .47)

def strewn_over(name, draws):
    save(name, (260, 130), (130, 108), draws)
    for i, draw in enumerate(draws): button(name, i, draw, 100, 144, 0, .68, cloud(ICING, False))

# ------------------------------------------------------------------ whipped cream, 250 wide
def fold(p, x, y, w, h, colour):
    """One turn of the nozzle."""
    shape = curve([(x - w, y + h * .1), (x - w * .9, y - h * .5), (x - w * .3, y - h * .72), (x + w * .4, y - h * .76),
                   (x + w * .94, y - h * .44), (x + w, y + h * .14), (x + w * .5, y + h * .5), (x - w * .5, y + h * .46)])
    p.solid(shape, colour, h * .28, shade=.15)
    with p.inside(shape):
        n = max(3, round(w / 15))
        ridges = [path('M', x - w + (i + .6) * 2 * w / n, y - h * .8, 'C', x - w + (i + .1) * 2 * w / n, y - h * .3,
                       x - w + (i + .1) * 2 * w / n, y + h * .2, x - w + (i + .7) * 2 * w / n, y + h * .6) for i in range(n)]
        p.line(' '.join(ridges), darker(colour, .22), 7, .3)
        with p.moved(7): p.line(' '.join(ridges), '#FFFFFF', 6, .8)

def tip(p, x, y, k, colour):
    p.solid(path('M', x - 22 * k, y, 'C', x - 20 * k, y - 32 * k, x + 4 * k, y - 40 * k, x + 20 * k, y - 60 * k, 'C', x + 26 * k,
                 y - 32 * k, x + 26 * k, y - 12 * k, x + 20 * k, y, 'Z'), colour, 7 * k, shade=.12)

def swirl(colour):
    def draw(p):
        tip(p, 0, -160, .8, colour)                                                              # it comes out of the uppermost turn
        for w, y in ((122, -18), (96, -62), (68, -102), (40, -136)): fold(p, 0, y, w, 50, colour)
    return draw

def rosettes(colour):
    def draw(p):
        p.fill(polygon([(-96, -20), (-52, -100), (0, -150), (52, -100), (96, -20), (0, -16)], 20), darker(colour, .1))
        for x, y, k in ((-44, -86, .8), (46, -88, .8), (-82, -28, .9), (84, -28, .9), (0, -30, 1), (2, -128, .78)):
            tip(p, x - 5 * k, y - 62 * k, .42 * k, colour)
            for w, dy in ((48, 0), (32, -24), (17, -44)): fold(p, x, y + dy * k, w * k, 38 * k, colour)
    return draw

def tree(colour):
    def draw(p):
        for w, y in ((120, -14), (88, -66), (56, -116)):
            drops = [(-w + i * w / 3, y + (16 if i % 2 else -2)) for i in range(7)]
            p.solid(curve([(0, y - 86), (w * .5, y - 46)] + drops[::-1] + [(-w * .5, y - 46)], swing=.9), colour, 13, shade=.16)
            p.line(path('M', -w * .6, y - 22, 'C', -w * .2, y - 4, w * .2, y - 6, w * .6, y - 24), '#FFFFFF', 9, .75)
        p.solid(star(0, -206, 25), SUN, 5)
        for x, y, c in ((-62, -22, BERRY), (10, -16, SUN), (74, -24, SKY), (-30, -72, SKY), (36, -76, BERRY), (0, -124, SUN)):
            p.solid(oval(x, y, 9), c, 3)
    return draw

def snowman(p):
    p.solid(curve([(-122, -8), (-112, -72), (-62, -108), (0, -114), (62, -108), (112, -72), (122, -8), (60, 20), (-60, 20)], swing=.95),
            ICING, 16, shade=.13)
    p.solid(curve([(-76, -140), (-58, -190), (0, -214), (58, -190), (76, -140), (46, -100), (-46, -100)], swing=.95), ICING, 13, shade=.13)
    face(p, 0, -154, 1.35); p.solid(polygon([(-6, -156), (46, -144), (-6, -134)], 5), '#FF8A3C', 3)
    scarf = path('M', -66, -112, 'C', -30, -90, 30, -90, 66, -112, 'L', 68, -92, 'C', 30, -68, -30, -68, -68, -92, 'Z')
    p.solid(scarf, BERRY, 6); p.solid(polygon([(34, -90), (62, -98), (78, -44), (50, -38)], 5), BERRY, 5)
    p.gloss(-96, -84, 40, 40, .9)

def bear(p):
    c = '#D9A070'
    for s in (-1, 1): p.solid(oval(s * 78, -146, 34), c, 9); p.fill(oval(s * 78, -142, 18), '#FFE1C4')
    p.solid(curve([(-122, -6), (-116, -82), (-66, -150), (0, -164), (66, -150), (116, -82), (122, -6), (60, 20), (-60, 20)], swing=.95), c,
            17, shade=.16)
    p.fill(oval(0, -96, 34, 25), '#FFEBD6'); face(p, 0, -118, 1.3); p.fill(oval(0, -108, 11, 8), CHOC)
    p.gloss(-96, -116, 40, 40, .85)

def cloud(colour, awake=True):
    def draw(p):
        p.solid(curve([(-124, -4), (-132, -52), (-88, -76), (-78, -122), (-28, -132), (0, -168), (46, -150), (62, -112), (104, -100),
                       (130, -54), (124, -4), (60, 20), (-60, 20)], swing=.95), colour, 17, shade=.15)
        (awake and face(p, 0, -112, 1.3)); p.gloss(-16, -158, 44, 22, .95)
    return draw

# ------------------------------------------------------------------ what is strewn on the cream
SPOTS = ((-92, -14), (-60, -4), (-26, -12), (10, -2), (46, -12), (82, -6), (-104, -40), (-72, -38), (-38, -44), (0, -36), (36, -42),
         (70, -38), (102, -34), (-84, -66), (-50, -74), (-14, -68), (24, -74), (58, -68), (88, -62))

def strewn(piece, before=None):
    def draw(p):
        if before: before(p)
        for i, (x, y) in enumerate(SPOTS):
            with p.moved(x, y, (i * 47) % 120 - 60): piece(p, i)
    return draw

def sauce(colour):
    def draw(p):
        flow = 'M-112 -62 C-70 -16 -30 -84 4 -34 C34 8 62 -74 112 -44 M-88 -92 C-60 -40 -26 -84 6 -60 C34 -36 60 -84 88 -84'
        p.line(flow, darker(colour, .3), 17); p.line(flow, colour, 13)
        with p.moved(-2, -3): p.line(flow, '#FFFFFF', 3.4, .6)
    return draw

stick = lambda colours: lambda p, i: (p.line('M-8 0 L8 0', darker(colours[i % len(colours)], .2), 9),
                                      p.line('M-8 -1 L8 -1', colours[i % len(colours)], 7))
stars = lambda *colours: lambda p, i: p.solid(star(0, 0, 14), colours[i % len(colours)], 3)
hearts = lambda *colours: lambda p, i: p.solid(heart(0, 0, 10), colours[i % len(colours)], 3)
pearls = lambda *colours: lambda p, i: (p.solid(oval(0, 0, 9), colours[i % len(colours)], 3), p.fill(oval(-3, -3, 2.6), '#FFFFFF', .9))
def crystal(*colours): return lambda p, i: (p.fill(oval(0, 0, 14), '#FFFFFF', .55), p.line(flake(0, 0, 13), colours[i % len(colours)], 3.6))
def curl(p, i): p.line('M-12 6 C-10 -10 10 -10 12 6', CHOC, 8); p.line('M-9 2 C-7 -8 5 -8 8 0', '#B98060', 2.6, .8)
def bean(p, i): p.solid(oval(0, 0, 9, 13), CHOC, 3); p.line('M1 -11 C-5 -4 5 4 -1 11', '#FFDDB8', 2.2, .85)
def nut(p, i): p.solid(polygon([(-11, 7), (-6, -9), (8, -8), (12, 5), (1, 11)], 4), ('#E0A86A', '#F2C890')[i % 2], 3)

# ------------------------------------------------------------------ sticks; they cross the surface at 0, 0
def striped(p, x, y, w, h, ground, *colours, step=34):
    shape = rounded(x, y, w, h, w * .3); p.solid(shape, ground, w * .2, True)
    with p.inside(shape):
        for k, c in enumerate(colours):
            p.line(' '.join(path('M', x - w * .5, a + w * .8, 'L', x + w * 1.5, a - w * .5) for a in [y + k * step / len(colours) + i * step
                for i in range(int(h / step) + 2)]), c, step * .42, cap='butt')
        p.fill(rounded(x + w * .14, y, w * .2, h, 1), '#FFFFFF', .5)

def straw(ground, colour, top=None, height=330):
    def draw(p):
        striped(p, -13, -height, 26, height + 90, ground, colour)
        (top or (lambda p: p.fill(oval(0, -height + 2, 12, 4.4), darker(colour, .4))))(p)
    return draw

def bent(p):
    striped(p, -13, -250, 26, 340, '#FFFFFF', BERRY); p.line('M0 -250 C2 -296 34 -306 92 -324', darker(BERRY, .1), 28)
    p.line('M0 -252 C2 -296 34 -306 92 -324', '#FFFFFF', 24)
    p.line(dashes('M0 -250 C2 -296 34 -306 92 -324', 13, 17), BERRY, 24, cap='butt')
    p.fill(oval(94, -325, 5, 12), darker(BERRY, .4))

def curly(p): p.rod('M0 90 L0 -60 C0 -120 66 -110 66 -160 C66 -214 -50 -206 -50 -156 C-50 -112 20 -120 20 -190 L20 -320', 24, '#3FBFAE')
def wafer(colour, dark, end=None, height=270):
    def draw(p):
        striped(p, -21, -height, 42, height + 90, colour, dark, step=30)
        p.fill(oval(0, -height + 6, 19, 8), darker(dark, .2)); p.fill(oval(0, -height + 6, 10, 4.4), '#FFE9CF')
        if end: end(p, height)
    return draw
def dipped(colour, bits=None):
    def draw(p, height):
        p.solid(path('M', -24, -height, 'C', -20, -height - 10, 20, -height - 10, 24, -height, 'L', 24, -height + 96,
                     'C', 16, -height + 118, 8, -height + 84, 0, -height + 100, 'C', -10, -height + 122, -20, -height + 92, -24,
                     -height + 100, 'Z'), colour, 7)
        for i in range(8 if bits else 0):
            with p.moved(-14 + i % 3 * 14, -height + 12 + i * 9, i * 40 % 90): p.line('M-5 0 L5 0', bits[i % len(bits)], 5)
    return draw
def topped(draw_top): return lambda p, height: draw_top(p, -height)
def cane(colour):
    def draw(p):
        hook = 'M0 90 L0 -210 C0 -300 104 -300 104 -214 L104 -196'
        striped_stick(p, hook, 34, colour)
    return draw
def pretzel(p):
    p.rod('M0 90 L0 -270', 30, '#C47A3E')
    p.solid(path('M', -18, -276, 'C', -14, -292, 14, -292, 18, -276, 'L', 18, -150, 'C', 8, -134, 4, -160, -4, -146, 'C', -10, -132, -16,
                 -146, -18, -152, 'Z'), '#FFF6EA', 6, shade=.1)
    for i, c in enumerate((PINK, SKY, SUN, PINK, SKY, SUN)): p.fill(oval(-7 + i % 2 * 14, -262 + i * 18, 4.6), c)

def lolly(head, colour='#FFF3E4'):
    def draw(p): p.rod('M0 90 L0 -190', 15, colour); head(p)
    return draw
def spiral(p):
    p.solid(oval(0, -236, 78), '#FF8FB8', 12)
    turn = [(math.cos(a) * a * 5.2, -236 + math.sin(a) * a * 5.2) for a in [i * .42 for i in range(33)]]
    p.line(curve(turn, closed=False), '#FFFFFF', 15, .95); p.gloss(-56, -292, 50, 34, .9)
def heart_lolly(p): p.solid(heart(0, -240, 66), BERRY, 12); p.line(heart(0, -240, 46), '#FFFFFF', 7, .7); p.gloss(-64, -276, 48, 34, .95)
def star_lolly(p): p.solid(star(0, -236, 92), SUN, 13); p.line(flake(0, -232, 34), '#FFFFFF', 8); p.gloss(-34, -280, 40, 34, .95)
def fir_lolly(p):
    for w, y in ((74, -170), (58, -216), (40, -258)):
        p.solid(polygon([(-w, y), (0, y - 74), (w, y)], 12), '#46B58C', 10)
        p.line(path('M', -w * .62, y - 11, 'C', -w * .2, y - 2, w * .2, y - 2, w * .62, y - 11), '#FFFFFF', 8)
    p.solid(star(0, -330, 19), SUN, 4)

def stick_of(p, x, turn, height=240, colour='#B8693A'):
    """Cinnamon bark, rolled up from both sides."""
    with p.moved(x, 0, turn):
        p.solid(rounded(-17, -height, 34, height + 80, 9), colour, 7, True)
        p.line(path('M', 3, -height + 12, 'L', 2, 78), darker(colour, .5), 5, .6)
        p.line(path('M', -9, -height + 16, 'C', -6, -height * .6, -11, -height * .3, -8, 70), lighter(colour, .5), 3, .7)
        for s in (-1, 1):
            p.solid(oval(s * 8, -height + 2, 9.5, 6.4), lighter(colour, .2), 2)
            p.fill(oval(s * 8, -height + 2, 4, 2.6), darker(colour, .5))
def ribbon(p, y, colour):
    p.solid(rounded(-40, y - 13, 80, 27, 8), colour, 5)
    for s in (-1, 1): p.solid(curve([(0, y), (s * 22, y - 28), (s * 50, y - 24), (s * 48, y + 10), (s * 22, y + 14)]), colour, 5)
    p.solid(oval(0, y, 12), lighter(colour, .3), 4)
def bundle(p): stick_of(p, -18, -5); stick_of(p, 18, 6, 226, '#A65C32'); stick_of(p, 0, 0, 256, '#C4764A'); ribbon(p, -96, BERRY)
def anise(p, x, y, r):
    for i in range(8):
        a = i * math.pi / 4; tip_ = (x + math.sin(a) * r, y - math.cos(a) * r)
        side_ = lambda s: (x + math.sin(a + s * .3) * r * .56, y - math.cos(a + s * .3) * r * .56)
        p.solid(curve([(x, y), side_(-1), tip_, side_(1)]), '#A4562E', 4)
        p.fill(oval(x + math.sin(a) * r * .56, y - math.cos(a) * r * .56, 4.4), '#FFD9A0')
    p.fill(oval(x, y, 7), '#7A3C20')
def with_anise(p): stick_of(p, 14, 8, 250); anise(p, -8, -150, 58)
def with_holly(p):
    stick_of(p, -12, -7, 236); stick_of(p, 14, 7, 250, '#A65C32')
    for s in (-1, 1):
        p.solid(curve([(0, -100), (s * 26, -130), (s * 40, -118), (s * 62, -138), (s * 64, -108), (s * 84, -96), (s * 56, -84),
                       (s * 44, -66), (s * 26, -80)], swing=.5), '#3FA47C', 6)
    for x, y in ((-11, -96), (12, -94), (0, -112)): p.solid(oval(x, y, 13), BERRY, 4)
def with_star(p): stick_of(p, 0, 0, 250); p.solid(star(0, -244, 56), BISCUIT, 8); p.line(star(0, -244, 40), '#FFFFFF', 6)

# ------------------------------------------------------------------ fruit on the rim: the cut sits at 0, 0
def wheel(peel, flesh, r=86, cloves=False):
    def draw(p):
        y = -r * .42; p.solid(oval(0, y, r), peel, r * .12); p.fill(oval(0, y, r * .86), '#FFF8E0')
        at = lambda k, b: (math.sin(b) * r * k, y - math.cos(b) * r * k)
        for i in range(8):
            a = i * math.pi / 4 + .39
            p.fill(polygon([at(.1, a), at(.74, a - .33), at(.8, a), at(.74, a + .33)], r * .08), [(0, lighter(flesh, .4)), (1, flesh)])
        for i in range(8 if cloves else 0): p.solid(oval(*at(.93, i * math.pi / 4), 8), '#7A4326', 3)
        p.gloss(-r * .6, y - r * .72, r * .62, r * .4, .75)
    return draw
def slice_(peel, flesh, r=104):
    def draw(p):
        with p.moved(0, -18, -22):
            bow_ = lambda k: path('M', -r * k, 0, 'C', -r * k, -r * k * 1.33, r * k, -r * k * 1.33, r * k, 0, 'Z')
            p.solid(bow_(1), peel, 11); p.fill(bow_(.86), '#FFF8E0')
            for i in range(4):
                a = -1.18 + i * .786; at = lambda k, b: (math.sin(b) * r * k, -6 - math.cos(b) * r * k)
                p.fill(polygon([at(.1, a), at(.72, a - .31), at(.78, a), at(.72, a + .31)], 8), [(0, lighter(flesh, .4)), (1, flesh)])
    return draw
def shaped(shape, peel, flesh, seeds='#FFF3C4'):
    """A slice cut out with a biscuit cutter."""
    def draw(p):
        p.solid(shape(0, -36, 88), peel, 10); p.fill(shape(0, -36, 70), '#FFF8E0')
        p.fill(shape(0, -36, 58), [(0, lighter(flesh, .4)), (1, flesh)])
        p.fill(' '.join(oval(math.sin(i * 1.257) * 22, -36 - math.cos(i * 1.257) * 22, 5, 8) for i in range(5)), seeds, .9)
        p.gloss(-40, -84, 38, 28, .8)
    return draw

# ------------------------------------------------------------------ biscuits, sweets, marshmallows
def ginger_man(p):
    body = curve([(0, -206), (40, -190), (44, -150), (26, -128), (78, -122), (92, -98), (74, -80), (36, -84), (40, -46), (66, -12),
                  (44, 12), (16, 0), (0, -24), (-16, 0), (-44, 12), (-66, -12), (-40, -46), (-36, -84), (-74, -80), (-92, -98), (-78, -122),
                  (-26, -128), (-44, -150), (-40, -190)], swing=.95)
    p.solid(body, BISCUIT, 10, shade=.22); face(p, 0, -168, .94)
    p.line('M-84 -108 L-72 -92 M84 -108 L72 -92 M-54 -8 L-36 -20 M54 -8 L36 -20', '#FFFFFF', 6)
    for y, c in ((-104, BERRY), (-74, '#4DB88F')): p.solid(oval(0, y, 9), c, 3)
    p.solid(curve([(0, -126), (-24, -138), (-26, -116)]), BERRY, 3); p.solid(curve([(0, -126), (24, -138), (26, -116)]), BERRY, 3)
def iced(shape, colour, extra):
    def draw(p):
        p.solid(shape(0, -100, 106), BISCUIT, 11, shade=.22); p.solid(shape(0, -100, 84), colour, 6, shade=.08)
        extra(p); p.gloss(-52, -158, 44, 28, .8)
    return draw
def cottage(p):
    p.solid(polygon([(-74, 0), (-74, -104), (0, -190), (74, -104), (74, 0)], 9), BISCUIT, 10, shade=.22)
    p.line('M-90 -92 L0 -196 L90 -92', '#FFFFFF', 17); p.solid(rounded(-19, -62, 38, 62, 16), BERRY, 5)
    for s in (-1, 1):
        p.solid(rounded(s * 44 - 14, -84, 28, 28, 6), '#FFE79A', 3); p.line(rounded(s * 44 - 14, -84, 28, 28, 6), '#FFFFFF', 5)
    p.solid(heart(0, -118, 15), '#FFFFFF', 3)
def wrapped(p):
    for s in (-1, 1): p.solid(curve([(s * 40, -56), (s * 92, -96), (s * 84, -56), (s * 92, -16)], swing=.6), '#7FD6C6', 7)
    p.solid(oval(0, -56, 54, 46), '#3FBFAE', 10)
    with p.inside(oval(0, -56, 54, 46)):
        p.line('M-40 -110 C-10 -80 -10 -40 -40 0 M0 -110 C30 -80 30 -40 0 0 M40 -110 C70 -80 70 -40 40 0', '#FFFFFF', 13, .9)
    p.gloss(-38, -92, 36, 24, .95)
def gummy(p):
    c = '#FF8A4C'
    for s in (-1, 1):
        p.solid(oval(s * 30, -132, 17), c, 5); p.solid(oval(s * 46, -62, 17, 21), c, 6); p.solid(oval(s * 30, -14, 25, 19), c, 6)
    p.solid(curve([(0, -144), (40, -122), (38, -84), (50, -40), (30, -6), (-30, -6), (-50, -40), (-38, -84), (-40, -122)], swing=.95), c,
            11, shade=.18)
    face(p, 0, -108, .9); p.gloss(-30, -134, 26, 18, .9)
def small_cane(colour):
    def draw(p):
        with p.moved(-22, -34, 0, .5): cane(colour)(p)
    return draw
def gingerbread_heart(p):
    p.solid(heart(0, -70, 70), '#C9803F', 10); p.line(heart(0, -70, 53), '#FFFFFF', 6); p.solid(oval(0, -78, 15), BERRY, 4)

def mallow(p):
    p.solid(path('M', -42, -26, 'C', -42, -48, 42, -48, 42, -26, 'L', 42, 28, 'C', 42, 50, -42, 50, -42, 28, 'Z'), '#FFC4D6', 10, shade=.12)
    p.fill(oval(0, -27, 36, 13), '#FFF2F5'); p.gloss(-34, -10, 20, 32, .8)

def mallow_of(shape, colour, face_at=None):
    def draw(p):
        with p.moved(2, 8): p.solid(shape, darker(colour, .2), 6)
        p.solid(shape, colour, 11, shade=.1)
        if face_at is not None: face(p, 0, face_at, .8)
    return draw

def all_toppings():
    on, at = ((290, 290), (145, 250)), ((300, 266), (150, 200))
    save('cream', *on, (swirl(ICING), snowman, tree('#A9E3C4'), rosettes('#FFB9D0')))
    save('hotcream', *on, (rosettes(ICING), bear, swirl('#C08A68'), cloud('#FFF1DA')))
    strewn_over('coffeedecoration', (strewn(stars(SUN, '#FF9A4C')), strewn(bean), strewn(stick(SWEETS)),
                                     strewn(crystal('#4FA8EE', '#7C8CF0'))))
    strewn_over('hotdecoration', (strewn(hearts(BERRY, PINK)), strewn(curl), strewn(pearls(*SWEETS)), sauce(CARAMEL)))
    strewn_over('milk-decoration', (strewn(nut, sauce(CARAMEL)), strewn(pearls(SUN, '#FF9DBB', '#FFFFFF')),
                                    strewn(stars('#FF7FA2', '#8F7BF0', '#4FC3B0')), strewn(crystal(BERRY, '#D9568C'))))
    sticks('tubule', (bent, curly, straw('#FFF1CC', '#FF9A3C', lambda p: p.solid(star(0, -316, 44), SUN, 7)), straw('#E4DAFF',
        '#8F7BF0', lambda p: (p.solid(oval(0, -314, 42), '#FFFFFF', 7, shade=.1), face(p, 0, -322, 1)))))
    sticks('hottubule', (wafer('#F2C07E', '#B9713C'), cane('#EF4560'), pretzel, wafer('#8A5238', '#5C3226', dipped('#FFF3E4', SWEETS))))
    sticks('milk-wafer-tubes', (wafer('#F6CE94', '#D9924E'), wafer('#F6CE94', '#D9924E', dipped(CHOC, SWEETS)), wafer('#FFC4D6', '#F07FA4'),
                                wafer('#E9C39A',
                                      '#B9713C',
                                      topped(lambda p,
                                             y: (p.solid(curve([(-34, y + 14), (-30, y - 16), (-8, y - 32), (4, y - 52), (16, y - 30),
                                                                (32, y - 14), (34, y + 14), (0, y + 26)]), ICING, 7, shade=.12),
                                                 p.solid(oval(6, y - 50, 12), BERRY, 4))))))
    sticks('lollipop', (lolly(spiral), lolly(star_lolly), lolly(heart_lolly), lolly(fir_lolly)))
    sticks('cinnamon', (bundle, with_anise, with_holly, with_star))
    save('lemon', *at, (wheel('#FFD83C', '#FFE14A'), slice_('#FFD83C', '#FFE14A'), shaped(heart, '#FFD83C', '#FFE14A'), wheel('#8FD14A',
        '#B9E86A')))
    save('orange', *at, (wheel('#FF9A2E', '#FFA02E'), slice_('#FF9A2E', '#FFA02E'), shaped(star, '#FF9A2E', '#FFA02E'), wheel('#FF9A2E',
        '#FF6F4C', cloves=True)))
    save('milk-cookie', (230, 250), (115, 225), (ginger_man, iced(star, '#BFE6FF', lambda p: p.line(flake(0, -100, 42), '#FFFFFF', 9)),
                                                 iced(heart,
                                                      '#FF9DBB',
                                                      lambda p: p.fill(' '.join(oval(math.sin(i * .9) * 34, -106 - math.cos(i * .9) * 28, 6)
                                                 for i in range(7)), '#FFFFFF')), cottage))
    save('candy', (210, 220), (95, 190), (small_cane('#EF4560'), gummy, wrapped, gingerbread_heart))
    save('marshmallow', (120, 120), (60, 60), (mallow, mallow_of(star(0, 2, 54), '#FFF6D8', 4), mallow_of(heart(0, 2, 40), '#FFB4CC'),
                                               mallow_of(oval(0, 2, 45, 42), '#FFFFFF', -4)), centre=(0, 0))

if __name__ == '__main__': all_toppings()

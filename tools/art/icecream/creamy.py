"""Soft ice: the machine, six cones, the swirl in three parts, syrup that runs down, six toppings. 0, 0 is the cone's mouth."""
from common import *

MACHINE = '#A99BF5'
SYRUPS = (
    ('#FF5C93', '#FFD3E2'),
    ('#8A4B32', '#F3DCC8'),
    ('#F0A02E', '#FFEBC0'),
    ('#3DBE92', '#D3F7E6'),
    ('#7E6BEA', '#E3DCFF'),
    ('#4FB7F5', '#FFFFFF'),
)

CAP = path('M', 24, -225, 'C', 12, -216, -14, -198, -30, -178, 'C', -46, -162, -62, -148, -58, -130, 'C', -55, -116, -42, -118, -36, -128,
           'C', -30, -138, -24, -130, -22, -118, 'C', -19, -104, -6, -104, -2, -118, 'C', 1, -130, 10, -132, 14, -122, 'C', 19, -108, 32,
           -112, 35, -126, 'C', 37, -136, 44, -138, 50, -130, 'C', 58, -122, 62, -138, 54, -150, 'C', 46, -164, 34, -170, 32, -184,
           'C', 26, -198, 30, -208, 24, -225, 'Z')

def shine(p):
    p.gloss(-42, -176, 30, 42, .85); p.line(path('M', 13, -202, 'C', 4, -194, -6, -184, -12, -176), '#FFFFFF', 6, .75)
    p.line(path('M', 34, -158, 'L', 42, -146), '#FFFFFF', 4, .5)

# ------------------------------------------------------------------ the swirl: white, for the syrup's colour
def tier(p, y, rx, ry, lean=-.12):
    """One round of soft ice: fat, leaning, with the folds that the star nozzle leaves."""
    ring = []
    for i in range(14):
        a = 2 * math.pi * i / 14; c, s = math.cos(a), math.sin(a)
        x, v = math.copysign(abs(c) ** .82, c) * rx, math.copysign(abs(s) ** .8, s) * ry
        ring.append((x, y + v + x * lean))
    shape = curve(ring, swing=.96)
    p.fill(shape, p.gradient([(0, '#FFFFFF'), (.5, '#FDF5FA'), (1, '#D9BCD6')], .3, 0, .62, 1))
    with p.inside(shape):
        for i in range(-3, 4):
            x = i * rx * .31; b = rx * .2
            fold = path('M', x - b, y - ry * 1.2 + x * lean, 'C', x + b * .4, y - ry * .5 + x * lean, x + b * .8, y + ry * .4 + x * lean,
                        x + b * .2, y + ry * 1.2 + x * lean)
            p.line(fold, '#C79CC6', rx * .1, .26)
            with p.moved(-rx * .075, -1): p.line(fold, '#FFFFFF', rx * .085, .95)
        p.fill(path('M', -rx * 1.2, y + ry * .55 - rx * lean, 'C', -rx * .5, y + ry * 1.05, rx * .5, y + ry * 1.05, rx * 1.2,
                    y + ry * .3 + rx * lean, 'L', rx * 1.2, y + ry * 2, 'L', -rx * 1.2, y + ry * 2, 'Z'), '#B98BBE', .2)
    p.gloss(-rx * .78, y - ry * .62 + rx * .1, rx * .5, ry * .66, .95)
    return shape

def part(p, n):
    if n == 0: tier(p, -24, 104, 42)
    elif n == 1: p.fill(oval(4, -54, 74, 13), '#B98BBE', .26); tier(p, -84, 80, 36)
    else:
        p.fill(oval(4, -110, 50, 10), '#B98BBE', .26); tier(p, -134, 55, 29)
        tip = curve([(-33, -152), (-27, -176), (-8, -196), (10, -214), (26, -222), (24, -208), (19, -196), (28, -178), (30, -158),
                     (6, -148)], swing=.95)
        p.fill(tip, p.gradient([(0, '#FFFFFF'), (.55, '#FDF3F9'), (1, '#D9BCD6')], .25, 0, .75, 1))
        with p.inside(tip):
            for x in (-12, 8): 
                d = path('M', x, -142, 'C', x + 10, -164, x + 4, -186, x + 16, -212)
                p.line(d, '#C79CC6', 6, .34)
                with p.moved(-5): p.line(d, '#FFFFFF', 5, .9)

def swirl(p):
    for n in range(3): part(p, n)

def cream():
    size, origin = (260, 300), (130, 240)
    for n in range(3):
        p = Picture(*size, origin); part(p, n); p.save('cream-%d.svg' % (n + 1), joint=(0, 0))
    p = Picture(160, 80, (80, 40)); tier(p, 0, 60, 24, -.06); p.save('cream-end.svg', centre=(0, 0))
    # syrup: a cap over the tip, and tongues that grow downwards along the ways that `drips` notes
    p = Picture(*size, origin)
    p.fill(CAP, p.gradient([(0, '#FFFFFF'), (.55, '#FAEDF4'), (1, '#CDA9C6')], .2, 0, .8, 1))
    p.save('syrup-cap.svg', joint=(0, 0), tip=(24, -225), drips=[[(x, y), (x, y + long)]
        for x, y, long in ((-47, -134, 68), (-12, -128, 98), (24, -128, 76), (50, -138, 54))])
    p = Picture(40, 110, (20, 6))
    tongue = path('M', 0, -5, 'C', -9, -5, -13, 2, -12, 16, 'C', -11, 40, -9, 50, -13, 74, 'C', -16, 94, -8, 101, 0, 101, 'C', 8, 101, 16,
                  94, 13, 74, 'C', 9, 50, 11, 40, 12, 16, 'C', 13, 2, 9, -5, 0, -5, 'Z')
    p.fill(tongue, p.gradient([(0, '#FFFFFF'), (.5, '#FAEDF4'), (1, '#CDA9C6')], 0, 0, 1, .4))
    p.save('syrup-drip.svg', joint=(0, 0), long=100)
    p = Picture(40, 110, (20, 6)); p.line(path('M', -5, 26, 'C', -6, 46, -4, 60, -7, 82), '#FFFFFF', 4.5, .7)
    p.save('syrup-drip-shine.svg', joint=(0, 0))
    p = Picture(*size, origin); shine(p); p.save('syrup-shine.svg', joint=(0, 0))

# ------------------------------------------------------------------ toppings: they lie on the swirl
SPOTS = [(-68, -24), (-30, -10), (12, -8), (56, -28), (-48, -84), (-8, -68), (34, -82), (-20, -132), (22, -134), (80, -40), (-84, -4),
         (4, -168)]
def toppings():
    def each(draw, spots=SPOTS, size=1):
        def all_of(p):
            for i, (x, y) in enumerate(spots):
                with p.moved(x, y, i * 53 % 70 - 35, size): draw(p, i)
        return all_of
    def hearts(p, i): p.solid(heart(0, 0, 8), ('#FFFFFF', '#E62A63')[i % 2], 2)
    def nuts(p, i): p.solid(curve([(-10, 2), (-4, -7), (7, -6), (10, 2), (2, 8)]), ('#E8B26A', '#FFF0D8')[i % 2], 3)
    def wafer(p, i):
        p.solid(rounded(-13, -5, 26, 10, 4), '#D98B4A', 2)
        [p.line(path('M', -8 + k * 6, -4, 'L', -11 + k * 6, 4), '#FFE3B0', 2) for k in range(4)]
    def chips(p, i): p.solid(polygon([(-8, 5), (0, -8), (8, 5)], 3), ('#6B3A2A', '#8C5138')[i % 2], 3)
    def stars(p, i): p.solid(star(0, 0, 11, .52), ('#FFD54A', '#FFFFFF', '#FF8DB6')[i % 3], 3)
    def rainbow(p):
        sprinkles(p, [(x + dx, y + dy) for x, y in SPOTS for dx, dy in ((-9, -6), (10, 5), (2, 13))],
                  (PINK, SUN, '#4DC98F', '#4FB7F5', VIOLET, CORAL), 15)
    size, origin = (260, 320), (130, 260)
    for n, draw in enumerate((each(hearts), each(nuts), each(wafer, SPOTS[:9]), each(chips), each(stars), rainbow)):
        p = Picture(*size, origin); draw(p)
        if n == 0: cherry(p, 18, -226, 15)
        if n == 2:
            with p.moved(52, -150, 24):
                p.solid(rounded(-9, -92, 18, 104, 8), '#E7A25C', 5, True)
                [p.line(path('M', -9, -80 + k * 15, 'L', 9, -90 + k * 15), '#8A4B32', 3.4, .7) for k in range(6)]
        if n == 4: p.solid(star(20, -226, 23, .54), '#FFD54A', 5); p.fill(oval(13, -233, 5, 4), '#FFFFFF', .9)
        p.save('topping-%d.svg' % n, joint=(0, 0))

# ------------------------------------------------------------------ cones
def rim(p, w, colour, h=24):
    p.solid(rounded(-w / 2, -8, w, h, h / 2), colour, 5, shade=.2); p.fill(oval(0, -4, w / 2 - 7, 8), darker(colour, .3), .7)

def cone_classic(p):
    waffle(p, polygon([(-78, 4), (78, 4), (9, 176), (-9, 176)], [4, 4, 9, 9]), 27); rim(p, 172, WAFER); p.gloss(-54, 24, 18, 46, .5)
def cone_cup(p):
    c = '#F7C77E'; p.solid(taper(0, 56, 104, 72, 106, 12), c, 9, True)
    for i in range(6): p.line(path('M', -42 + i * 17, 66, 'L', -29 + i * 11.5, 154), darker(c, .3), 4, .4)
    p.solid(polygon([(-82, 2), (82, 2), (62, 66), (-62, 66)], [6, 6, 16, 16]), c, 8)
    lattice(p, polygon([(-82, 2), (82, 2), (62, 66), (-62, 66)], 4), 22, 1, c); rim(p, 176, c)
    p.gloss(-44, 76, 14, 60, .6)
def cone_dipped(p):
    waffle(p, polygon([(-78, 4), (78, 4), (9, 176), (-9, 176)], [4, 4, 9, 9]), 27, '#E7A25C')
    edge = [(-84, 62), (-66, 78), (-50, 58), (-30, 88), (-10, 62), (12, 82), (30, 58), (50, 80), (66, 56), (84, 66)]
    with p.inside(polygon([(-90, -4), (90, -4), (14, 190), (-14, 190)], 2)): p.solid(icing(edge, -4), '#7A4230', 8, shade=.3)
    rim(p, 176, '#7A4230', 28)
    sprinkles(p, [(-58, 26), (-36, 44), (-14, 24), (8, 46), (30, 26), (52, 40), (66, 18), (-70, 8), (-24, 6), (20, 8), (44, 8)], size=14)
    p.gloss(-62, 14, 24, 26, .8)
def cone_tulip(p):
    c = '#F79BB7'
    petals = [(-96, -14), (-62, 14), (-34, -18), (0, 16), (34, -18), (62, 14), (96, -14), (76, 56), (40, 120), (12, 174), (-12, 174),
              (-40, 120), (-76, 56)]
    p.solid(curve([(-74, -2), (0, -8), (74, -2), (66, 50), (0, 70), (-66, 50)]), darker(c, .16), 5)      # its far side, behind the notches
    shape = curve(petals, swing=.9); waffle(p, shape, 27, c, 10); p.gloss(-62, 26, 20, 40, .6)
def cone_fish(p):
    c = '#F0A94E'
    tail = curve([(-8, 132), (-26, 142), (-30, 158), (-10, 156), (0, 152), (10, 156), (30, 158), (26, 142), (8, 132)])
    p.solid(tail, darker(c, .06), 7)
    body = curve([(-84, 4), (-88, 44), (-70, 92), (-34, 132), (0, 148), (34, 132), (70, 92), (88, 44), (84, 4), (40, 0), (-40, 0)],
                 swing=.95)
    p.solid(body, c, 11, shade=.24)
    with p.inside(body):
        for r, row in enumerate((70, 94, 118)):
            for i in range(-3, 4):
                p.line(path('M', i * 30 + (r % 2) * 15 - 14, row, 'C', i * 30 + (r % 2) * 15 - 12, row + 16, i * 30 + (r % 2) * 15 + 12,
                            row + 16, i * 30 + (r % 2) * 15 + 14, row), darker(c, .36), 4, .5)
    for s in (-1, 1):
        p.fill(oval(s * 40, 40, 11), '#FFFFFF'); p.fill(oval(s * 40 + 1, 42, 6.5), DARK)
        p.fill(oval(s * 40 - 2, 39, 2.4), '#FFFFFF'); p.fill(oval(s * 58, 58, 9, 6), '#FF8F8F', .5)
    p.line(path('M', -10, 52, 'C', -5, 60, 5, 60, 10, 52), darker(c, .5), 5); rim(p, 176, c, 22)
def cone_paper(p):
    shape = polygon([(-80, 2), (80, 2), (42, 164), (-42, 164)], [5, 5, 14, 14]); p.solid(shape, '#FFFFFF', 9)
    with p.inside(shape):
        for i in range(5):
            a = -92 + i * 42; p.fill(path('M', a, -4, 'L', a + 21, -4, 'L', (a + 21) * .52, 172, 'L', a * .52, 172, 'Z'), '#5CC9F2')
        p.fill(shape, p.gradient([(0, '#FFFFFF', .4), (.3, '#FFFFFF', 0), (.7, PLUM, 0), (1, PLUM, .24)], 0, 0, 1, 0))
    p.solid(oval(0, 92, 36), SUN, 5); p.solid(star(0, 91, 24), '#FFFFFF', 4); rim(p, 176, '#FFFFFF', 20)
CONES = (cone_classic, cone_cup, cone_dipped, cone_tulip, cone_fish, cone_paper)

def cones():
    """The cones. Several recipes use them, so they lie in the parlour's own folder."""
    for n, draw in enumerate(CONES):
        p = Picture(220, 230, (110, 36)); draw(p); p.save('cone-%d.svg' % n, joint=(0, 0))
        p = Picture(100, 100)
        with p.moved(50, 12, scale=.47): draw(p)
        p.save('button-cone-%d.svg' % n)
    p = Picture(260, 150, (130, 120)); p.table_shadow(5, -2, 84, 14); p.save('holder-shadow.svg', foot=(0, 0))
    p = Picture(200, 130, (100, 110)); p.solid(oval(0, -76, 69, 13), '#FFE6A8', 4)
    p.fill(oval(0, -75, 60, 9), [(0, '#A9743A'), (1, '#E2B26A')])
    p.save('holder-back.svg', foot=(0, 0), cone=(0, -190))
    p = Picture(200, 130, (100, 110))
    p.solid(oval(0, -10, 48, 9), SUN, 5)
    cup = path('M', -69, -77, 'C', -66, -40, -44, -20, -24, -14, 'L', 24, -14, 'C', 44, -20, 66, -40, 69, -77, 'C', 60, -62, -60, -62, -69,
               -77, 'Z')
    p.solid(cup, SUN, 8, shade=.24); p.solid(heart(0, -40, 12), '#FFFFFF', 3); p.gloss(-54, -62, 24, 26, .9)
    lip = path('M', -69, -76, 'C', -69, -69, -38, -63, 0, -63, 'C', 38, -63, 69, -69, 69, -76); p.line(lip, darker(SUN, .2), 6)
    with p.moved(0, -1.4): p.line(lip, '#FFF3C9', 4)
    p.save('holder-front.svg', foot=(0, 0))

# ------------------------------------------------------------------ the machine: 0, 0 is its foot
def machine():
    size, origin = (760, 760), (380, 720)
    p = Picture(*size, origin)
    p.table_shadow(8, -2, 316, 28)
    for s in (-1, 1): p.solid(rounded(s * 210 - 34, -22, 68, 24, 10), darker(MACHINE, .3), 5)
    p.solid(rounded(-232, -420, 464, 400, 40), MACHINE, 14, shade=.3)                                 # the back
    well = rounded(-176, -366, 352, 296, [30, 30, 18, 18]); p.fill(well, [(0, '#3F2A86'), (.5, '#6143B4'), (1, '#8C68D6')])
    with p.inside(well):
        for w in (1, .84, .66):
            p.fill(polygon([(-46 * w, -370), (46 * w, -370), (170 * w, -60), (-170 * w, -60)], 4),
                   [(0, '#FFE3F2', .2), (1, '#FFE3F2', .03)])
        p.glow(0, -110, 150, 70, '#FFD3EA', .5); p.contact(-176, -366, 352, 46, .5)
        for x, y, r in ((-130, -300, 9), (132, -270, 12), (-140, -190, 7), (126, -160, 8)):
            p.solid(star(x, y, r, .5), '#B9A2F2', 0, light=.1)
    p.solid(rounded(-262, -84, 524, 78, [34, 34, 28, 28]), MACHINE, 12, shade=.28)                    # the tray
    p.fill(rounded(-206, -80, 412, 44, 22), [(0, '#3B2478'), (1, '#6A4FC0')])
    p.solid(rounded(-196, -76, 392, 34, 17), '#E8DFF6', 4, shade=.12)
    for i in range(13): p.fill(rounded(-180 + i * 28, -68, 17, 18, 6), [(0, '#6A4FC0', .7), (1, '#A48AE0', .7)])
    p.save('machine.svg', foot=(0, 0), cone=(0, -58), preview=(0, 0))

    p = Picture(*size, origin)                                                                          # the head hangs over the cone
    p.solid(rounded(-270, -574, 540, 208, [78, 78, 40, 40]), MACHINE, 16, shade=.28); p.gloss(-236, -566, 230, 30, .85)
    p.solid(rounded(-242, -552, 484, 164, [62, 62, 30, 30]), '#FFF6F0', 9, light=.5, shade=.1)
    for s, c in ((-1, '#FFB9D2'), (1, '#BFEBDD')): p.fill(rounded(s * 172 - 54, -536, 108, 132, 40), c, .45)
    p.fill(oval(0, -466, 92), PLUM, .2); p.solid(oval(0, -470, 91), GOLD, 9)
    p.fill(oval(0, -470, 77), [(0, '#5F48B8'), (1, '#8C78E0')])
    p.solid(rounded(-25, -378, 50, 20, 6), GOLD, 4)
    p.solid(polygon([(-31, -362), (31, -362), (16, -326), (-16, -326)], [4, 4, 7, 7]), STEEL, 6, True, light=.6)
    p.fill(rounded(-19, -356, 6, 22, 3), '#FFFFFF', .85)
    p.fill(oval(-170, -466, 60), PLUM, .2); p.solid(oval(-170, -470, 58), GOLD, 7)
    p.fill(oval(-170, -470, 47), [(0, '#7A4A1E'), (1, '#C98A2B')])
    p.solid(rounded(142, -508, 56, 96, 26), GOLD, 6); p.fill(rounded(155, -494, 30, 70, 15), [(0, '#5B3526'), (1, '#A56B2B')])
    ring = [(round(math.sin(a) * 74, 1), round(-470 - math.cos(a) * 74, 1)) for a in (2 * math.pi * i / 28 for i in range(28))]
    p.save('machine-head.svg', foot=(0, 0), inside=ring, window=(0, -470), nozzle=(0, -326), button=(-170, -470), lever=(170, -462),
           hopper=(0, -574))
    p = Picture(200, 200, (100, 100))
    p.fill(oval(0, 0, 78), p.gradient([(0, '#FFFFFF', .5), (.45, '#FFFFFF', 0), (.8, '#FFFFFF', 0), (1, '#FFFFFF', .35)], .2, 0, .8, 1))
    p.gloss(-56, -58, 56, 42, .8); p.line(oval(0, 0, 77), '#FFFFFF', 4, .5); p.save('machine-glass.svg', centre=(0, 0))
    p = Picture(160, 160, (80, 80))                                                                     # turns in the window
    for i in range(3):
        with p.moved(0, 0, i * 120):
            p.solid(path('M', -7, 0, 'C', -12, -24, -26, -44, -10, -64, 'C', 6, -62, 16, -34, 7, 0, 'Z'), '#FFB9D2', 4)
    p.solid(oval(0, 0, 14), GOLD, 4); p.save('machine-whisk.svg', centre=(0, 0))
    p = Picture(130, 130, (65, 65)); p.solid(oval(0, 0, 45), PINK, 9); p.gloss(-32, -34, 34, 24, .95)
    for i in range(3):
        with p.moved(0, 0, i * 120): p.line(path('M', 0, 0, 'C', 12, -6, 14, -18, 2, -25), '#FFFFFF', 7)
    p.save('machine-button.svg', centre=(0, 0))
    for name, draw in (('up', lambda p: (p.rod(path('M', 0, 0, 'L', 0, -86), 18, STEEL), p.solid(oval(0, -98, 32), CORAL, 8),
                                         p.gloss(-22, -120, 24, 18, .95))),
                       ('down', lambda p: (p.rod(path('M', 0, 0, 'L', 16, 52), 18, STEEL), p.solid(oval(20, 72, 34), CORAL, 8),
                                           p.gloss(-3, 49, 26, 19, .95)))):
        p = Picture(180, 260, (80, 140)); draw(p); p.save('lever-%s.svg' % name, centre=(0, 0))

    p = Picture(420, 170, (210, 150))                                                                   # the hopper: a glass bowl on top
    bowl = path('M', -150, -98, 'C', -140, -40, -84, -8, -52, 0, 'L', 52, 0, 'C', 84, -8, 140, -40, 150, -98, 'Z')
    p.fill(bowl, p.gradient([(0, '#FFFFFF', .8), (.5, '#DDF1FF', .6), (1, '#A9D6F4', .8)], 0, 0, 1, .3))
    p.line(path('M', -116, -74, 'C', -104, -46, -82, -30, -62, -22), '#FFFFFF', 11, .85)
    p.solid(rounded(-62, -12, 124, 18, 8), GOLD, 5); p.solid(oval(0, -98, 152, 19), '#F2FAFF', 5)
    p.fill(oval(0, -97, 137, 13), [(0, '#8FB6E0'), (1, '#D3ECFB')]); p.save('hopper.svg', joint=(0, 0), mouth=(0, -98))
    def lid(p):
        p.solid(path('M', -154, 0, 'C', -140, -62, -70, -78, 0, -78, 'C', 70, -78, 140, -62, 154, 0, 'C', 90, 18, -90, 18, -154, 0, 'Z'),
                '#FF9DBF', 11)
        p.gloss(-112, -56, 110, 26, .85); p.solid(oval(0, -86, 19), GOLD, 5)
    p = Picture(360, 140, (180, 115)); lid(p); p.save('hopper-lid.svg', joint=(0, 0))

# ------------------------------------------------------------------ buttons and steps, 100 x 100
def buttons():
    for n, (syrup, _) in enumerate(SYRUPS):
        p = Picture(100, 100); c = syrup
        if n == 5:
            p.fill(oval(50, 54, 34), '#FFFFFF')
            sprinkles(p, [(34, 40), (54, 34), (68, 48), (38, 62), (56, 56), (66, 70), (46, 76), (30, 52), (50, 46)], size=15)
        else:
            p.solid(path('M', 50, 8, 'C', 54, 26, 82, 40, 82, 63, 'C', 82, 82, 68, 94, 50, 94, 'C', 32, 94, 18, 82, 18, 63, 'C', 18, 40, 46,
                         26, 50, 8, 'Z'), c, 7)
            p.gloss(25, 46, 22, 26, .9)
            with p.moved(56, 66, 0, 1.9):
                if n == 0: p.solid(heart(0, 0, 8), '#FFFFFF', 1)
                if n == 1: p.solid(curve([(-10, 2), (-4, -7), (7, -6), (10, 2), (2, 8)]), '#FFE0A8', 2)
                if n == 2: p.solid(rounded(-9, -4, 18, 8, 3), '#FFF0C8', 1)
                if n == 3: p.solid(polygon([(-8, 5), (0, -8), (8, 5)], 3), '#6B3A2A', 1)
                if n == 4: p.solid(star(0, 0, 10, .52), '#FFD54A', 2)
        p.save('button-syrup-%d.svg' % n)

def all_creamy():
    folder = Picture.folder; Picture.folder = FOLDER / 'creamy'
    mine, Picture.pieces = Picture.pieces, {}
    cream(); toppings(); machine(); buttons(); write_pieces()
    Picture.folder, Picture.pieces = folder, mine
if __name__ == '__main__': all_creamy()

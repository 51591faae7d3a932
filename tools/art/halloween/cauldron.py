"""The candy cauldron: five cauldrons with a brew that is tinted in the game, thirteen kinds of candy in four colours, and the cloud in
which a wish shows."""
from common import *
from sugar import striped_stick

PAIRS = (('#F4639A', '#FFE27A'), ('#9A7BF2', '#8FE3CF'), ('#7CC94F', '#FFB35C'), ('#FF9A3C', '#8F6BE8'))
TOP, RX, RY = -424, 296, 62                                                                   # the opening, from the cauldron's foot

# ------------------------------------------------------------------ cauldrons
def legs(p, colour):
    for x, t in ((-190, 14), (190, -14), (0, 0)):
        with p.moved(x, -34, t): p.solid(taper(0, -20, 62, 38, 54, 12), darker(colour, .2), 8, True)

def belly():
    return path('M', -RX - 14, TOP, 'C', -RX - 130, TOP + 130, -356, -26, 0, -26, 'C', 356, -26, RX + 130, TOP + 130, RX + 14, TOP,
                'C', RX, TOP + RY * 1.5, -RX, TOP + RY * 1.5, -RX - 14, TOP, 'Z')

def lip(p, colour):
    front = path('M', -RX - 26, TOP, 'C', -RX - 20, TOP + RY * 1.62, RX + 20, TOP + RY * 1.62, RX + 26, TOP, 'L', RX - 4, TOP, 'C', RX - 16,
                 TOP + RY * 1.2, -RX + 16, TOP + RY * 1.2, -RX + 4, TOP, 'Z')
    p.solid(front, lighter(colour, .16), 7)
    p.line(path('M', -RX - 6, TOP + 14, 'C', -RX + 20, TOP + RY * 1.46, -60, TOP + RY * 1.36, 20, TOP + RY * 1.34), '#FFFFFF', 5, .5)

def ring(p, s, colour=GOLD):
    p.solid(oval(s * 352, -308, 22, 24), darker(colour, .1), 5)
    p.line(oval(s * 368, -258, 30, 44), darker(colour, .3), 17)
    p.line(oval(s * 366, -260, 30, 44), lighter(colour, .2), 11)

def iron(p, c):
    legs(p, c); p.solid(belly(), c, 30, edge=.75)
    with p.inside(belly()):
        p.fill(' '.join(star(x, y, r) for x, y, r in ((-262, -150, 20), (262, -166, 20), (-216, -92, 12), (224, -104, 13), (-288, -226, 12),
                                                      (286, -236, 12))), '#FFD66B', .85)
    for s in (-1, 1): ring(p, s)

def cat_ears(p, c):
    for s in (-1, 1):
        p.solid(polygon([(s * 170, TOP + 40), (s * 330, TOP + 60), (s * 322, TOP - 100)], [10, 20, 26]), c, 13)
        p.fill(polygon([(s * 226, TOP + 20), (s * 310, TOP + 20), (s * 306, TOP - 52)], 14), '#FFD0DE')

def cat(p, c):
    for s in (-1, 1):
        p.solid(oval(s * 150, -22, 84, 34), lighter(c, .2), 9)
        p.line(path('M', s * 130, -30, 'L', s * 130, -12, 'M', s * 162, -30, 'L', s * 162, -12), darker(c, .3), 5, .5)
    p.solid(belly(), c, 30, edge=.75); p.fill(oval(0, -92, 150, 62), '#FFFFFF', .3)
    for s in (-1, 1): p.line(path('M', s * 176, -204, 'L', s * 292, -222, 'M', s * 176, -182, 'L', s * 296, -178), '#FFFFFF', 7, .85)

def frog(p, c):
    for s in (-1, 1):
        p.solid(curve([(s * 90, -8), (s * 130, -44), (s * 200, -52), (s * 258, -34), (s * 262, -6), (s * 200, 2), (s * 140, 4)]),
                darker(c, .06), 9)
    p.solid(belly(), c, 30, edge=.75)
    with p.inside(belly()):
        p.fill(path('M', -230, -90, 'C', -150, -190, 150, -190, 230, -90, 'L', 200, 0, 'L', -200, 0, 'Z'), '#FFF6C8', .45)
        p.fill(' '.join(oval(x, y, a, a * .84) for x, y, a in ((-272, -220, 26), (-232, -258, 15), (276, -200, 24), (240, -252, 17),
                                                               (-292, -158, 13), (296, -146, 12))), darker(c, .2), .55)
    for s in (-1, 1):
        p.solid(curve([(s * 318, -290), (s * 376, -302), (s * 404, -266), (s * 382, -226), (s * 336, -222)]), darker(c, .06), 9)

def dragon(p, c):
    legs(p, c)
    for s in (-1, 1):
        with p.moved(s * 342, -262, s * -16, flip=s < 0): bat_wing(p, 1.02, darker(c, .1))
    p.solid(belly(), c, 30, edge=.75)
    with p.inside(belly()):
        for i in range(4): p.fill(rounded(-110 + i * 12, -120 + i * 28, 220 - i * 24, 20, 10), '#FFE9B0', .7)
    for x in (-300, 300): p.solid(polygon([(x * .82, TOP + 50), (x * .98, TOP + 44), (x * .96, TOP - 44)], [4, 4, 12]), '#FFE9B0', 6)

def squashed(p, c):
    """A pumpkin whose lid is long gone."""
    for s in (-1, 1):
        p.line(path('M', s * 306, TOP + 96, 'C', s * 372, TOP + 40, s * 424, TOP + 92, s * 396, TOP + 124, 'C', s * 372, TOP + 148, s * 356,
                    TOP + 104, s * 386, TOP + 78), LEAF, 12)
    body = belly(); p.solid(body, c, 30, edge=.75)
    with p.inside(body):
        for a in (-.86, -.56, -.2, .2, .56, .86):
            rib = path('M', a * RX, TOP, 'C', a * (RX + 130), TOP + 130, a * 300, -90, a * 130, -20)
            p.line(rib, darker(c, .5), 20, .2); p.line(rib, darker(c, .45), 8, .3)
    for s in (-1, 1):
        with p.moved(s * 70, -30, flip=s < 0):
            p.solid(path('M', -10, 0, 'C', 20, -26, 96, -34, 140, 0, 'C', 110, 26, 30, 28, -10, 0, 'Z'), LEAF, 7)
            p.line(path('M', 4, 0, 'C', 40, -8, 80, -8, 120, 0), darker(LEAF, .3), 4, .5)

def smile(p, wide):
    if wide:
        p.fill(path('M', -44, 26, 'C', -34, 78, 34, 78, 44, 26, 'C', 20, 34, -20, 34, -44, 26, 'Z'), [(0, '#7A2438'), (1, '#A83A50')])
        p.fill(oval(0, 60, 22, 11), '#FF8FA8')
    else: p.line(path('M', -34, 28, 'C', -20, 50, 20, 50, 34, 28), '#3A1E50', 9)

def cauldrons():
    new = lambda: Picture(920, 640, origin=(460, 600))
    all_ = list(zip((iron, cat, frog, dragon, squashed), ('#6E59BE', '#F283AC', '#79C257', '#4FA9D9', '#FF9A3C')))
    p = new(); p.floor_shadow(14, -12, 390, 54, .5); p.save('cauldron-shadow.svg', foot=(0, 0))
    for n, (draw, c) in enumerate(all_):
        p = new(); p.solid(oval(0, TOP, RX + 26, RY + 14), lighter(c, .2), 6)
        p.fill(oval(0, TOP + 4, RX - 2, RY), [(0, darker(c, .7)), (1, darker(c, .4))])
        if draw is cat: cat_ears(p, c)                                                        # the candies are in front of them
        p.save(f'cauldron-{n}-back.svg', foot=(0, 0))
        p = new(); draw(p, c); lip(p, c); p.gloss(-300, -320, 80, 130, .8)
        p.save(f'cauldron-{n}-front.svg', foot=(0, 0), face=(0, -226), brew=(0, TOP + 12))
        p = Picture(470, 540)
        with p.moved(235, 470, scale=.53):
            p.floor_shadow(14, -12, 390, 54, .4); p.solid(oval(0, TOP, RX + 26, RY + 14), lighter(c, .2), 6)
            p.fill(oval(0, TOP + 4, RX - 2, RY), darker(c, .6))
            brew(p, ('#8FD14A', '#FFB0D0', '#B79CF6', '#FFC04A', '#B9E86A')[n])
            if draw is cat: cat_ears(p, c)
            draw(p, c); lip(p, c); p.gloss(-300, -320, 80, 130, .8)
            with p.moved(0, -226): eyes_(p, True); smile(p, n % 2 == 0)
            for x, y, r in ((-150, -560, 26), (60, -590, 34), (170, -530, 18), (-40, -520, 16)):
                p.fill(oval(x, y, r), ('#C8F08A', '#FFD8E8', '#DCCBFF', '#FFE2A0', '#D8F5A0')[n], .75)
                p.gloss(x - r * .6, y - r * .6, r * .7, r * .6, .95)
        p.save(f'card-{n}.svg')
    for name, draw in (('eyes-open', lambda p: eyes_(p, True)), ('eyes-shut', lambda p: eyes_(p, False)),
                       ('mouth', lambda p: smile(p, False)), ('mouth-open', lambda p: smile(p, True))):
        p = Picture(300, 180, origin=(150, 90)); draw(p); p.save(name + '.svg', middle=(0, 0))
    p = Picture(620, 160, origin=(310, 80)); brew(p, '#FFFFFF', 0); p.save('brew.svg', middle=(0, 0))
    # where a candy swims
    p = Picture(200, 70, origin=(100, 30))
    p.fill(path('M', -84, 0, 'C', -60, -14, -40, 6, -14, -4, 'C', 14, -14, 46, 8, 84, 0, 'C', 96, 30, -96, 30, -84, 0, 'Z'),
           [(0, '#FFFFFF'), (.9, '#FFFFFF', .9), (1, '#FFFFFF', 0)])
    p.line(path('M', -80, 1, 'C', -58, -12, -40, 8, -14, -2, 'C', 14, -12, 46, 10, 80, 1), '#FFFFFF', 5)
    p.save('wave.svg', middle=(0, 0))
    p = Picture(700, 260, origin=(350, 60)); drip(p); p.save('drip.svg', middle=(0, 0))

def eyes_(p, open_):
    for s in (-1, 1):
        p.fill(oval(s * 112, 26, 26, 15), '#FF7FA0', .6)
        if not open_: p.line(path('M', s * 62 - 30, -16, 'C', s * 62 - 16, 4, s * 62 + 16, 4, s * 62 + 30, -16), '#3A1E50', 9); continue
        p.fill(oval(s * 62, -20, 35, 42), '#FFFFFF'); p.fill(oval(s * 56, -16, 20, 26), '#3A1E50')
        p.fill(oval(s * 56 - 7, -27, 8), '#FFFFFF'); p.fill(oval(s * 56 + 7, -6, 4), '#FFFFFF')

def brew(p, colour, y=TOP + 12):
    """The surface, with a slow swirl."""
    p.fill(oval(0, y, RX - 8, RY - 6), p.gradient([(0, mix(colour, '#FFFFFF', .4)), (.6, colour), (1, darker(colour, .16))], .4, .35, .75,
                                                  round=True))
    for a, o in ((.82, .3), (.56, .4), (.3, .5)):
        p.line(path('M', -RX * a, y + 4, 'C', -RX * a, y - RY * a * 1.1, RX * a * .8, y - RY * a * 1.2, RX * a * .86, y, 'C', RX * a * .8,
                    y + RY * a * .8, -RX * a * .3, y + RY * a * .9, -RX * a * .5, y + RY * .1), darker(colour, .2) if colour != '#FFFFFF'
               else '#D9CDE6', 8, o)
    p.line(path('M', -RX * .74, y + RY * .42, 'C', -RX * .4, y + RY * .86, RX * .1, y + RY * .86, RX * .36, y + RY * .74), '#FFFFFF', 6, .8)

def drip(p):
    """Brew that has run over the lip. It hangs from the front of the opening."""
    at = lambda x: RY * 1.24 * math.sqrt(max(0, 1 - (x / (RX + 10)) ** 2)); xs = list(range(-250, 251, 10))
    drops = ((-214, 46, 20), (-158, 92, 22), (-96, 40, 18), (120, 58, 20), (178, 112, 23), (226, 40, 15))
    low = []
    for x in xs:
        hang = max([0] + [h * max(0, 1 - ((x - d) / w) ** 4) for d, h, w in drops]); low.append((x, at(x) + 12 + hang))
    p.solid(closed([(x, at(x) - 12) for x in xs] + low[::-1]), '#FFFFFF', 6, shade=.12)
    for d, h, w in drops[1::3]: p.gloss(d - w * .6, at(d) + 12, w * .5, h * .6, .9)

def closed(points): return path('M', *points[0], *[v for q in points[1:] for v in ('L', *q)]) + ' Z'

# ------------------------------------------------------------------ candies: 200 x 200, their middle at 0, 0
def pole(p): p.line(path('M', 0, 20, 'L', 0, 90), '#D9C3EA', 13); p.line(path('M', -1.5, 20, 'L', -1.5, 89), '#FFFFFF', 8)

def swirl(p, y, r, c, d, arms=6):
    p.solid(oval(0, y, r), c, r * .16)
    with p.inside(oval(0, y, r - 1)):
        for i in range(arms):
            a = i * 2 * math.pi / arms; at = lambda k, t: (math.sin(a + t) * r * k, y - math.cos(a + t) * r * k); w = math.pi / arms
            p.fill(path('M', 0, y, 'C', *at(.4, .1), *at(.8, .4), *at(1.1, .95), 'L', *at(1.1, .95 + w), 'C', *at(.8, .4 + w * .8),
                        *at(.4, .1 + w * .4), 0, y, 'Z'), '#FFFFFF' if i % 2 else d, .95)
    p.line(oval(0, y, r - 3), darker(c, .3), 4, .35); p.gloss(-r * .66, y - r * .74, r * .7, r * .5, .95)

def cat_(p, c, d, n):
    for s in (-1, 1):
        p.solid(polygon([(s * 22, -42), (s * 74, -24), (s * 72, -92)], [6, 8, 14]), c, 7)
        p.fill(polygon([(s * 44, -46), (s * 66, -38), (s * 66, -70)], 6), lighter(d, .3))
    p.solid(curve([(0, -58), (62, -40), (84, 12), (56, 60), (0, 72), (-56, 60), (-84, 12), (-62, -40)]), c, 12)
    face(p, 0, 2, 1.25, cheeks='#FFFFFF' if n == 0 else '#FF8FA8')
    for s in (-1, 1): p.line(path('M', s * 54, 26, 'L', s * 88, 20, 'M', s * 54, 36, 'L', s * 86, 40), '#FFFFFF', 4, .9)
    p.fill(heart(0, 14, 7), CHOC); p.gloss(-58, -38, 42, 32, .9)

def round_(p, c, d, n):
    for s in (-1, 1):
        p.solid(polygon([(s * 52, 0), (s * 96, -40), (s * 84, 0), (s * 96, 40)], 8), lighter(c, .45), 6)
        p.line(path('M', s * 60, -4, 'L', s * 86, -20, 'M', s * 60, 4, 'L', s * 86, 20), darker(c, .2), 3, .5)
    swirl(p, 0, 64, c, d, 8)

def long_(p, c, d, n):
    cane = path('M', -26, 72, 'L', -26, -30, 'C', -26, -94, 60, -94, 60, -30, 'L', 60, -18)
    striped_stick(p, cane, 42, c, lighter(d, .6))

def beans(p, c, d, n):
    for x, y, t, k in ((-40, -34, -30, c), (40, -24, 34, d), (-2, 40, 8, lighter(c, .35))):
        with p.moved(x, y, t):
            p.solid(path('M', -52, -6, 'C', -54, -44, -14, -44, 0, -30, 'C', 14, -44, 54, -44, 52, -6, 'C', 50, 34, 16, 36, 0, 28,
                         'C', -16, 36, -50, 34, -52, -6, 'Z'), k, 10)
            p.gloss(-40, -30, 32, 22, .95)
    eyes(p, -2, 42, .9, 18); p.line(path('M', -10, 52, 'C', -6, 59, 2, 59, 6, 52), CHOC, 4)

def caramel(p, c, d, n):
    for s in (-1, 1):
        p.solid(polygon([(s * 40, -8), (s * 96, -52), (s * 80, -2), (s * 96, 46), (s * 40, 10)], 9), lighter(d, .2), 7)
        p.line(path('M', s * 50, -4, 'L', s * 84, -30, 'M', s * 50, 4, 'L', s * 84, 26), darker(d, .25), 3.5, .5)
    p.solid(rounded(-56, -48, 112, 96, 24), c, 11)
    with p.inside(rounded(-56, -48, 112, 96, 24)):
        if n % 2:
            p.fill(' '.join(oval(x, y, 9) for x, y in ((-40, -34), (0, -38), (40, -34), (-44, 34), (-8, 40), (38, 36))), '#FFFFFF', .75)
        else: p.line(' '.join(path('M', x, -60, 'L', x - 30, 60) for x in range(-60, 110, 34)), '#FFFFFF', 10, .5, 'butt')
    p.solid(oval(0, 0, 36, 32), '#FFF3DC', 5); face(p, 0, -4, .82); p.gloss(-46, -42, 30, 20, .9)

def clown(p, c, d, n):
    for s in (-1, 1):
        for x, y, r in ((60, -22, 28), (74, 10, 24), (58, 36, 20)): p.solid(oval(s * x, y, r), c, 7)
    p.solid(oval(0, 6, 60, 62), '#FFE9D6', 10)
    p.solid(path('M', -34, -46, 'L', 6, -84, 'L', 36, -44, 'C', 14, -34, -14, -34, -34, -46, 'Z'), d, 7)
    p.solid(oval(6, -84, 11), c, 3); p.fill(oval(-4, -58, 7), '#FFFFFF', .9)
    eyes(p, 0, -8, 1.1, 24); p.solid(oval(0, 12, 14), '#FF5C6E', 4); p.line(path('M', -30, 26, 'C', -16, 52, 16, 52, 30, 26), '#E8455F', 7)
    for s in (-1, 1): p.fill(oval(s * 40, 16, 10, 8), '#FF9FB4', .8)

def devil(p, c, d, n):
    for s in (-1, 1):
        p.solid(path('M', s * 26, -46, 'C', s * 40, -60, s * 46, -78, s * 42, -94, 'C', s * 66, -80, s * 74, -54, s * 62, -28, 'Z'),
                '#FFE9B0', 6)
    p.line(path('M', 52, 56, 'C', 88, 62, 92, 34, 82, 16), darker(c, .1), 8); p.solid(heart(82, 8, 13), darker(c, .1), 3)
    p.solid(curve([(0, -56), (58, -40), (76, 12), (50, 62), (0, 74), (-50, 62), (-76, 12), (-58, -40)]), c, 12)
    face(p, 0, 0, 1.3, cheeks='#FFD0B0'); p.fill(polygon([(4, 26), (14, 22), (12, 36)], 2), '#FFFFFF')
    p.gloss(-52, -36, 40, 30, .9)

def spook(p, c, d, n, y=0, k=1):
    with p.moved(0, y, scale=k):
        p.solid(path('M', -66, 70, 'C', -76, 0, -72, -86, 0, -88, 'C', 72, -86, 76, 0, 66, 70, 'C', 54, 88, 40, 56, 24, 70, 'C', 10, 84,
                     -10, 84, -24, 70, 'C', -40, 56, -54, 88, -66, 70, 'Z'), mix(c, '#FFFFFF', .72), 14, shade=.2)
        face(p, 0, -14, 1.4); p.gloss(-50, -70, 36, 44, .95)
        with p.moved(26 if n % 2 else -24, -70, 14 if n % 2 else -12):
            p.solid(polygon([(-24, -6), (0, 4), (-24, 16)], 5), d, 4)
            p.solid(polygon([(24, -6), (0, 4), (24, 16)], 5), d, 4); p.solid(oval(0, 5, 7), d, 2)

def ghost(p, c, d, n): spook(p, c, d, n)
def ghost_stick(p, c, d, n): pole(p); spook(p, c, d, n, -24, .82)

def mummy(p, c, d, n):
    pole(p); head = curve([(0, -92), (54, -78), (68, -30), (48, 22), (0, 36), (-48, 22), (-68, -30), (-54, -78)])
    p.solid(head, mix(c, '#FFFFFF', .6), 10)
    with p.inside(head):
        p.fill(rounded(-80, -44, 160, 34, 2), darker(c, .3), .8)
        for a, b, e, f in ((-80, -72, 80, -90), (-80, -50, 80, -62), (-80, 0, 80, -8), (-80, 16, 80, 20), (-80, 40, 80, 10)):
            p.line(path('M', a, b, 'L', e, f), darker(c, .2), 4, .5)
    for s in (-1, 1):
        p.fill(oval(s * 22, -27, 14, 15), '#FFFFFF'); p.fill(oval(s * 20, -25, 7, 9), '#3A1E50'); p.fill(oval(s * 18, -28, 2.6), '#FFFFFF')
    p.line(path('M', -10, 4, 'C', -5, 12, 5, 12, 10, 4), CHOC, 4); p.gloss(-46, -80, 34, 24, .9)
    p.solid(polygon([(54, -10), (92, -2), (84, 14), (58, 8)], 4), mix(c, '#FFFFFF', .6), 4)

def lolly(p, c, d, n): pole(p); swirl(p, -28, 62, c, d, (6, 8, 10, 4)[n])

def bed(p, c, d, n):
    pole(p); box = polygon([(-34, -96), (34, -96), (60, -52), (38, 38), (-38, 38), (-60, -52)], 13)
    p.solid(box, '#C98A58' if n % 2 else '#8A5A44', 10)
    inner = polygon([(-26, -84), (26, -84), (47, -50), (29, 27), (-29, 27), (-47, -50)], 10); p.line(inner, c, 7)
    p.solid(oval(0, -42, 29, 27), '#FFF3DC', 5)
    p.line(path('M', -17, -46, 'C', -13, -40, -7, -40, -3, -46, 'M', 3, -46, 'C', 7, -40, 13, -40, 17, -46, 'M', -8, -32, 'C', -4, -27, 4,
                -27, 8, -32), CHOC, 3.6)
    p.fill(polygon([(-6, -30), (-2, -29), (-4, -23)], 1) + ' ' + polygon([(6, -30), (2, -29), (4, -23)], 1), '#FFFFFF')
    p.fill(path('M', -28, -50, 'C', -22, -76, 22, -76, 28, -50, 'L', 10, -60, 'L', 0, -50, 'L', -10, -60, 'Z'), '#4B3A94')
    p.solid(polygon([(-38, -20), (38, -20), (28, 26), (-28, 26)], 8), d, 6); p.fill(heart(0, 2, 10), '#FFFFFF', .95)
    p.gloss(-28, -90, 30, 12, .8)

def squash(p, c, d, n):
    pole(p); p.rod(path('M', 0, -76, 'C', -2, -88, 6, -94, 14, -96), 12, '#6FB858')
    for dx, w in ((-.6, .5), (.6, .5), (-.32, .52), (.32, .52), (0, .48)): p.solid(oval(dx * 62, -26, 62 * w, 54), c, 8, shade=.2)
    k = lighter(d, .35)
    p.fill(' '.join((polygon([(-40, -30), (-12, -30), (-26, -54)], 4), polygon([(40, -30), (12, -30), (26, -54)], 4), path('M', -38, -14,
        'C', -24, 18, 24, 18, 38, -14, 'C', 16, -4, -16, -4, -38, -14, 'Z'))), '#FFF0A8')
    p.gloss(-50, -66, 30, 26, .9)

KINDS = (cat_, round_, long_, beans, caramel, clown, devil, ghost, ghost_stick, mummy, lolly, bed, squash)

def candies():
    for k, draw in enumerate(KINDS):
        for n, (c, d) in enumerate(PAIRS):
            p = Picture(200, 200, origin=(100, 100)); draw(p, c, d, n); p.save(f'candy-{k + 1}-{n}.svg', middle=(0, 0))

def wish():
    p = Picture(420, 420, origin=(210, 180)); c = '#FFFFFF'
    for x, y, r in ((-20, 168, 22), (6, 208, 13)): p.solid(oval(x, y, r), c, 6, shade=.16)
    puffs = ' '.join(oval(x, y, r) for x, y, r in ((-122, 34, 62), (-96, -54, 70), (-6, -88, 78), (88, -58, 72), (128, 30, 64),
                                                   (62, 74, 68), (-46, 78, 68), (0, 0, 110)))
    with p.moved(0, 11): p.fill(puffs, '#B7A2E2')
    p.fill(puffs, [(0, c), (.6, c), (1, '#EFE8FB')]); p.save('wish.svg', middle=(0, 0))

def all_cauldrons():
    with folder('cauldrons'): cauldrons(); candies(); wish()
if __name__ == '__main__': all_cauldrons()

"""Things that the child chooses for the bucket: buckets, drinks, sweets, berries, syrups. A bucket's foot is 0, 0; its rim is 400 wide
and 380 above it."""
from common import *

HIGH, TOP, LOW = 380, 204, 152                                                  # half widths of a bucket's rim and foot

def pattern(p, kind, w=TOP):
    """A pattern around the middle of the bucket's front."""
    if kind == 'star':
        p.solid(oval(0, 0, 82), '#F9CF83', 8); p.solid(oval(0, 0, 69), CHERRY, 5); p.solid(star(0, 2, 52), SUN, 6)
        p.gloss(-50, -56, 50, 26, .6)
    if kind == 'heart':
        p.solid(heart(0, 0, 80), '#FFFFFF', 6); p.solid(heart(0, 0, 62), PINK, 8); p.gloss(-58, -46, 44, 30, .8)
    if kind == 'smile':
        for s in (-1, 1):
            p.fill(oval(s * 54, -34, 17, 23), DARK); p.fill(oval(s * 54 - 5, -43, 6, 7), '#FFFFFF')
            p.fill(oval(s * 92, 14, 24, 15), '#FF8A8A', .65)
        p.fill(path('M', -42, 6, 'C', -30, 22, 30, 22, 42, 6, 'C', 42, 66, -42, 66, -42, 6, 'Z'), '#8E2A4E')
        p.fill(oval(0, 43, 23, 10), '#FF8296')
    if kind == 'dots':
        for r in range(6):
            for c in range(7): p.solid(oval((c - 3) * 68 + r % 2 * 34, -160 + r * 64, 17), ('#FFFFFF', SUN, '#FF9FC0')[(r + c) % 3], 4)
    if kind == 'stars':
        for x, y, r, t in ((-120, -110, 30, 10), (10, -70, 44, -8), (130, -120, 26, 20), (-70, 30, 36, -16), (96, 36, 34, 12),
                           (0, 130, 28, 6), (-116, 130, 20, 0), (112, 144, 20, 20)):
            with p.moved(x, y, t): p.solid(star(0, 0, r), SUN, 5)
    if kind == 'waves':
        for i, c in enumerate(('#FF7A8A', '#FFB25E', '#FFE27A', '#7FD6A2', '#6CC3F2')):
            y = -120 + i * 52
            p.line(curve([(-240, y), (-160, y - 16), (-80, y + 16), (0, y - 16), (80, y + 16), (160, y - 16), (240, y)], False), c, 38)
    if kind == 'rabbit':
        for s in (-1, 1):
            with p.moved(s * 34, -66, s * 12): p.solid(oval(0, -34, 22, 54), '#FFFFFF', 6); p.fill(oval(0, -30, 10, 36), '#FFB3CB')
        p.solid(oval(0, 18, 82, 70), '#FFFFFF', 9)
        for s in (-1, 1):
            p.fill(oval(s * 32, 6, 9, 13), DARK); p.fill(oval(s * 32 - 3, 1, 3.4), '#FFFFFF')
            p.fill(oval(s * 56, 32, 15, 9), '#FFA9C4', .8)
        p.fill(heart(0, 28, 9), PINK); p.line(path('M', -12, 44, 'C', -8, 52, 0, 50, 0, 42, 'C', 0, 50, 8, 52, 12, 44), DARK, 4)

# form, colour, second colour or none, pattern
BUCKETS = [
    ('square', CHERRY, IVORY, 'star'),
    ('round', '#FF86B0', IVORY, 'heart'),
    ('square', '#7C6BE8', None, 'stars'),
    ('round', '#FFCB45', None, 'smile'),
    ('square', '#FFF6EA', None, 'waves'),
    ('round', '#36BFB4', None, 'dots'),
    ('square', '#8FD6F5', '#EAF8FF', 'rabbit'),
    ('round', '#7CCB6B', '#F4FBE4', 'star'),
]

def bucket(i, form, colour, second, kind):
    p = Picture(480, 470, (240, 450))
    inner = second or lighter(colour, .3)
    if form == 'round':
        p.solid(oval(0, -HIGH, TOP, 34), darker(inner, .05), 5)
        p.fill(oval(0, -HIGH + 5, TOP - 12, 27), [(0, darker(inner, .4)), (1, darker(inner, .2))])
    else:
        back = [(-TOP + 26, -HIGH - 34)] + [(-TOP + 26 + (k + .5) * 44, -HIGH - (54 if k % 2 == 0 else 34))
                                            for k in range(8)] + [(TOP - 26, -HIGH - 34), (TOP, -HIGH + 10),
                                            (TOP - 8, -HIGH + 50), (8 - TOP, -HIGH + 50), (-TOP, -HIGH + 10)]
        p.solid(polygon(back, 8), darker(inner, .05), 5)
    p.save('bucket-back-%d.svg' % i, foot=(0, 0))
    p = Picture(480, 470, (240, 450))
    if form == 'round':
        body = path('M', -TOP, -HIGH, 'C', -TOP * .6, -HIGH + 42, TOP * .6, -HIGH + 42, TOP, -HIGH, 'L', LOW, -16, 'C', LOW * .7, 12,
                    -LOW * .7, 12, -LOW, -16, 'Z')
    else:
        teeth = [(-TOP + k * TOP / 5, -HIGH + (0 if k % 2 == 0 else 30)) for k in range(11)]
        body = polygon(teeth + [(LOW, 0), (-LOW, 0)], [6] * 11 + [10, 10])
    if second: stripes(p, body, (colour, second), 9, 0, 2 * TOP, 2 * LOW, -HIGH, 0, False)
    else: p.fill(body, [(0, lighter(colour, .16)), (1, darker(colour, .1))])
    with p.inside(body):
        with p.moved(0, -186): pattern(p, kind)
        if form == 'round':
            p.fill(body, p.gradient([(0, PLUM, .2), (.17, '#FFFFFF', .46), (.4, '#FFFFFF', 0), (.64, PLUM, 0), (1, PLUM, .36)], 0, 0, 1, 0))
            p.contact(-TOP, -HIGH + 30, 2 * TOP, 30, .14)
        else:                                                                   # two folded faces
            edge = [(TOP * .62, -HIGH - 5), (TOP + 4, -HIGH - 5), (LOW + 4, 4), (LOW * .62, 4)]
            p.fill(polygon(edge, 0), p.gradient([(0, PLUM, .3), (1, PLUM, .18)], 0, 0, 1, 0))
            p.line(path('M', *edge[0], 'L', *edge[3]), '#FFFFFF', 4, .6)
            p.fill(polygon([(-TOP, -HIGH), (-TOP * .8, -HIGH), (-LOW * .8, 0), (-LOW, 0)], 0), '#FFFFFF', .3)
        p.fill(body, [(0, PLUM, 0), (.75, PLUM, 0), (1, PLUM, .22)])
    if form == 'round':
        rim = path('M', -TOP, -HIGH, 'C', -TOP * .6, -HIGH + 42, TOP * .6, -HIGH + 42, TOP, -HIGH)
        p.line(rim, darker(inner, .2), 20); p.line(rim, lighter(inner, .4), 15)
        with p.moved(-1, -3): p.line(rim, '#FFFFFF', 5, .8)
    p.save('bucket-%d.svg' % i, foot=(0, 0))

def plate():
    p = Picture(460, 70, (230, 35)); p.floor_shadow(8, 0, 212, 30); p.save('bucket-shadow.svg', foot=(0, 0))
    p = Picture(1060, 240, (530, 120))                                          # the stand on which it all is served
    p.floor_shadow(0, 50, 520, 60, .4)
    p.disc(0, 0, 490, 24, '#F9CF83', '#FFF3DC', .13)
    p.fill(oval(0, 2, 440, 52), [(0, '#FBDDB0'), (1, '#FFF8EC')])
    for i in range(24):
        a = i * math.pi / 12 + .1; p.fill(oval(math.cos(a) * 464, math.sin(a) * 59, 7, 4), CHERRY, .75)
    p.save('plate.svg', foot=(0, 0))

def syrup():
    """It has run from the top down over the heap, in drops of all lengths; white, to be tinted."""
    p = Picture(480, 330, (240, 250))
    low = [(168, -84), (150, -36), (128, -92), (100, -104), (82, -10), (58, -14), (46, -98), (20, -92), (6, -50), (-14, -52), (-26, -100),
           (-54, -92), (-68, 8), (-94, 4), (-104, -86), (-126, -92), (-146, -48), (-168, -84)]
    over = [(-150, -124), (-112, -166), (-58, -200), (0, -212), (58, -200), (112, -166), (150, -124)]
    shape = curve(low + over, swing=.95)
    with p.moved(0, 6): p.fill(shape, '#B9AEC4')
    p.fill(shape, p.gradient([(0, '#FFFFFF'), (.6, '#EDE7F1'), (1, '#D2C8DC')]))
    p.save('syrup.svg', centre=(0, 0), path=[(-130, -130), (-70, -190), (0, -214), (70, -190), (130, -130)])

def syrup_shine():
    p = Picture(480, 330, (240, 250))                                           # the syrup's wet gloss, which stays white
    p.line(curve([(-126, -132), (-92, -166), (-48, -188)], False), '#FFFFFF', 11, .75)
    p.fill(oval(-22, -196, 8, 5), '#FFFFFF', .75)
    for x, y, h in ((-88, -60, 46), (64, -66, 34), (-2, -88, 20), (144, -76, 20)):
        p.line(path('M', x, y, 'L', x, y + h), '#FFFFFF', 6, .6)
    p.save('syrup-shine.svg', centre=(0, 0))
    p = Picture(620, 600, (60, 300))                                            # a soft mask for syrup not poured yet
    p.fill(rounded(-60, -300, 620, 600, 0), p.gradient([(0, '#FFFFFF', 0), (.13, '#FFFFFF', 1), (1, '#FFFFFF', 1)], 0, 0, 1, 0))
    p.save('syrup-cover.svg', centre=(0, 0))

SYRUPS = [
    ('#F23F5F', 'strawberry'),
    ('#C9741E', 'caramel'),
    ('#6B3A2A', 'chocolate'),
    ('#8A5BE0', 'berry'),
    ('#5DBF4E', 'mint'),
    ('#FF9A2E', 'orange'),
]

def bottle(i, colour, kind):
    p = Picture(220, 440, (110, 220))
    body = path('M', -40, -110, 'C', -84, -96, -86, -60, -84, -10, 'L', -78, 170, 'C', -76, 196, -60, 200, -40, 200, 'L', 40, 200,
                'C', 60, 200, 76, 196, 78, 170, 'L', 84, -10, 'C', 86, -60, 84, -96, 40, -110, 'Z')
    p.solid(body, colour, 15, light=.32, shade=.3)
    p.fill(rounded(-66, -66, 20, 210, 10), '#FFFFFF', .55)
    p.solid(oval(4, 50, 57), IVORY, 6)
    with p.moved(4, 52):
        if kind == 'strawberry': strawberry(p, 30)
        elif kind == 'caramel': p.solid(rounded(-26, -22, 52, 44, 10), '#E59A3C', 7); p.gloss(-20, -16, 24, 14, .9)
        elif kind == 'chocolate':
            for a in (-15, 15):
                for b in (-15, 15): p.solid(rounded(a - 14, b - 14, 28, 28, 6), '#8B5138', 5)
        elif kind == 'berry': cluster(p, 29, colour)                               # one round berry would be an eye
        elif kind == 'mint':
            for t in (-38, 38):
                with p.moved(0, 22, t):
                    p.solid(path('M', 0, 6, 'C', -24, -14, -18, -42, 0, -56, 'C', 18, -42, 24, -14, 0, 6, 'Z'), '#55B85A', 6)
                    p.line(path('M', 0, 0, 'L', 0, -44), '#C8F2B8', 3)
        else:
            p.solid(oval(0, 0, 33), '#FF9A2E', 4); p.fill(oval(0, 0, 26), '#FFE3B0')
            for k in range(8):
                with p.moved(0, 0, k * 45): p.fill(polygon([(0, -4), (8, -22), (-8, -22)], 4), '#FFAE4A')
    p.solid(rounded(-48, -138, 96, 36, 10), IVORY, 6); p.solid(taper(0, -208, 16, 54, 74, 7), darker(colour, .06), 6, True)
    p.save('syrup-%d.svg' % i, centre=(0, 0), spout=(0, -208))

# ------------------------------------------------------------------ drinks: the foot is 0, 0
def mug(i, colour, inside, top, second):
    p = Picture(330, 340, (150, 320))
    p.floor_shadow(10, 0, 130, 20, .36)
    ring = path('M', 92, -186, 'C', 172, -196, 172, -66, 88, -66)
    p.line(ring, darker(colour, .3), 32); p.line(ring, colour, 26)
    with p.moved(-4, -5): p.line(ring, lighter(colour, .6), 7)
    if top == 'straw': p.rod(path('M', 20, -210, 'L', 58, -300), 14, CHERRY)
    if top == 'cream':
        for x, y, r in ((-50, -236, 42), (48, -238, 42), (0, -264, 46), (4, -296, 24)):
            p.solid(oval(x, y, r, r * .74), '#FFF8EE', 9, shade=.12)
        for k, (x, y) in enumerate(((-58, -254), (-16, -282), (34, -262), (66, -240), (-30, -240), (16, -300))):
            with p.moved(x, y, k * 47): p.fill(rounded(-9, -3, 18, 6, 3), ('#F4558E', '#36BFB4', '#F6B73C')[k % 3])
    if top == 'marsh':
        for x, y, t, c in ((-54, -226, -12, '#FFFFFF'), (6, -234, 8, '#FFD3E0'), (58, -224, 16, '#FFFFFF'), (-22, -250, 22, '#FFFFFF')):
            with p.moved(x, y, t): p.solid(rounded(-24, -20, 48, 40, 13), c, 7, shade=.1)
    body = polygon([(-104, -212), (104, -212), (96, 0), (-96, 0)], [8, 8, 38, 38])
    if second: stripes(p, body, (colour, second), 7, 0, 208, 192, -212, 0)
    else: p.solid(body, colour, 13)
    if not second: p.solid(heart(0, -104, 40), '#FFFFFF', 5) if i % 2 else p.solid(star(0, -106, 46), SUN, 5)
    p.fill(oval(0, -212, 104, 17), lighter(colour, .5)); p.fill(oval(0, -210, 93, 12), inside)
    if top == 'cream': p.solid(oval(0, -216, 84, 20), '#FFF8EE', 6, shade=.08)
    if top == 'marsh':
        for x in (-40, 32): p.solid(rounded(x - 24, -234, 48, 32, 12), '#FFFFFF', 6, shade=.1)
    p.save('drink-%d.svg' % i, foot=(0, 0))

def cup(i, colour, kind):
    p = Picture(330, 410, (150, 390))
    p.floor_shadow(6, 0, 100, 18, .36)
    p.rod(path('M', 10, -250, 'L', 38, -352, 'L', 78, -368), 15, colour)
    body = polygon([(-94, -246), (94, -246), (66, 0), (-66, 0)], [4, 4, 14, 14])
    if kind == 'stripes': stripes(p, body, (colour, IVORY), 9, 0, 188, 132, -246, 0)
    else:
        p.solid(body, colour, 10)
        with p.inside(body):
            if kind == 'bubbles':
                for k in range(14): p.fill(oval((k * 53 % 170) - 85, -20 - k * 16, 8 + k % 3 * 6), '#FFFFFF', .5)
            else:
                for r, c in enumerate(('#FF8296', '#FFC45E', '#8FDC9B')):
                    p.line(path('M', -110, -186 + r * 44, 'L', 110, -206 + r * 44), c, 26)
    p.solid(oval(0, -118, 41), '#FFFFFF', 5)
    p.solid(path('M', 0, -150, 'C', 8, -136, 26, -122, 26, -106, 'C', 26, -82, -26, -82, -26, -106, 'C', -26, -122, -8, -136, 0, -150, 'Z'),
            colour, 5)
    p.solid(polygon([(-84, -284), (84, -284), (94, -250), (-94, -250)], 12), '#FFFFFF', 6, shade=.12)
    p.solid(rounded(-104, -260, 208, 22, 10), '#FFFFFF', 5, shade=.14)
    p.save('drink-%d.svg' % i, foot=(0, 0))

def drinks():
    mug(0, CHERRY, '#7A442C', 'marsh', None); cup(1, CHERRY, 'stripes'); mug(2, '#36BFB4', '#FFB0C6', 'cream', None)
    cup(3, '#5CB8F5', 'bubbles')
    mug(4, '#FFB43C', '#FFE27A', 'straw', IVORY); cup(5, '#8F7BF0', 'rainbow')

# ------------------------------------------------------------------ berries and sweets: 0, 0 is their middle
def strawberry(p, r):
    p.solid(path('M', 0, r, 'C', -r * .7, r * .7, -r * 1.2, -r * .5, -r * .6, -r * .72, 'C', -r * .3, -r * .84, r * .3, -r * .84, r * .6,
                 -r * .72, 'C', r * 1.2, -r * .5, r * .7, r * .7, 0, r, 'Z'), '#F0364F', r * .2)
    for x, y in ((-.45, -.25), (.05, -.3), (.5, -.2), (-.25, .12), (.28, .14), (0, .52)):
        p.fill(oval(x * r, y * r, r * .06, r * .09), '#FFE08A')
    p.solid(star(0, -r * .72, r * .55, .4), '#57B85B', r * .1)

def blueberries(p, r):
    """Three with a leaf: a single one would be an eye on the white popcorn."""
    p.solid(path('M', 0, -r * .5, 'C', r * .1, -r * 1.1, r * .7, -r * 1.2, r, -r * .9, 'C', r * .8, -r * .4, r * .4, -r * .3, 0, -r * .5, 'Z'),
            '#57B85B', r * .1)
    for x, y, t in ((-.48, .36, -30), (.5, .4, 40), (-.04, -.36, 0)):
        with p.moved(x * r, y * r, t):
            p.solid(oval(0, 0, r * .56), '#5B6FE0', r * .14); p.fill(star(0, -r * .2, r * .26, .5), '#33409A')

def cluster(p, r, colour):
    for row, n in ((-.62, 2), (-.25, 3), (.15, 3), (.52, 2), (.82, 1)):
        for k in range(n):
            x = (k - (n - 1) / 2) * .56 * r
            p.fill(oval(x, row * r, r * .34), p.gradient([(0, lighter(colour, .65)), (.4, colour), (1, darker(colour, .35))], .35, .3, .65,
                                                         round=True))
    p.solid(star(0, -r * .92, r * .5, .4), '#57B85B', r * .1)

def berries():
    draw = [strawberry, blueberries, lambda p, r: cluster(p, r, '#F0487A'), None, lambda p, r: cluster(p, r, '#5A3C96'), None]
    for i, one in enumerate(draw):
        p = Picture(110, 120, (55, 62))
        if one: one(p, 44)
        elif i == 3:                                                            # cherries
            p.line(path('M', -20, 8, 'C', -14, -20, 0, -36, 16, -46, 'C', 20, -30, 24, -10, 24, 10), '#6AA84F', 6)
            for x, y in ((-22, 18), (24, 22)): p.solid(oval(x, y, 26), '#D81F43', 8); p.gloss(x - 17, y - 16, 18, 13, .9)
            p.solid(path('M', 16, -46, 'C', 30, -62, 48, -52, 50, -38, 'C', 36, -34, 24, -38, 16, -46, 'Z'), '#6CC35E', 3)
        else:                                                                   # a slice of kiwi
            p.solid(oval(0, 0, 45), '#6FAE34', 4)
            p.fill(oval(0, 0, 40), p.gradient([(0, '#FBFFE0'), (.3, '#D8F08C'), (1, '#7CC33F')], .5, .5, .5, round=True))
            for k in range(12):
                with p.moved(0, 0, k * 30): p.fill(oval(0, -20, 2.6, 5), '#3B2A3A')
        p.save('berry-%d.svg' % i, centre=(0, 0))
    p = Picture(420, 240, (210, 200)); dice = random.Random(3)                  # powder on the heap, white, to be tinted
    for k in range(150):
        x = dice.uniform(-186, 186); y = -dice.uniform(0, 1) * 150 * (1 - (x / 215) ** 2) + 10
        p.fill(oval(x, y, dice.uniform(2.5, 6.5)), '#FFFFFF', round(dice.uniform(.6, 1), 1))
    p.save('powder.svg', foot=(0, 0))

def stick(p):
    p.line(path('M', 0, 20, 'L', 0, 150), '#D9C9E4', 13); p.line(path('M', -1.5, 20, 'L', -1.5, 148), '#FFFFFF', 7)

def sweet(p, kind, a, b):
    """One piece in two colours, about 90 pixels large."""
    if kind == 'ellipse': p.solid(oval(0, 0, 44, 31), a, 12); p.gloss(-30, -21, 36, 20, .95)
    elif kind == 'heart': p.solid(heart(0, 2, 42), a, 11); p.gloss(-30, -24, 26, 18, .95)
    elif kind == 'star': p.solid(star(0, 2, 48, .58), a, 9); p.solid(star(0, 2, 27, .58), b, 4)
    elif kind in ('spiral', 'wheel', 'wheelstar'):
        stick(p); disc = oval(0, 0, 52); p.solid(disc, b, 5)
        with p.inside(disc):
            if kind == 'spiral':
                p.line(curve([(math.cos(t * .6) * t * 2.7, math.sin(t * .6) * t * 2.7) for t in range(0, 24)], False), a, 11)
            else:
                for k in range(6):
                    q, e = k * math.pi / 3, k * math.pi / 3 + math.pi / 6
                    p.fill(path('M', 0, 0, 'C', math.cos(q) * 30, math.sin(q) * 30, math.cos(q + .5) * 46, math.sin(q + .5) * 46,
                                math.cos(q + .62) * 62, math.sin(q + .62) * 62, 'L', math.cos(e + .62) * 62, math.sin(e + .62) * 62,
                                'C', math.cos(e + .5) * 46, math.sin(e + .5) * 46, math.cos(e) * 30, math.sin(e) * 30, 0, 0, 'Z'), a)
            p.fill(disc, p.gradient([(0, '#FFFFFF', .35), (.5, '#FFFFFF', 0), (.7, PLUM, 0), (1, PLUM, .3)], .3, 0, .7, 1))
        if kind == 'wheelstar': p.solid(star(0, 2, 30), SUN, 5)
        p.gloss(-40, -38, 36, 20, .9)
    elif kind == 'caramel':
        for s in (-1, 1): p.solid(polygon([(s * 26, 0), (s * 58, -26), (s * 50, 0), (s * 58, 26)], 5), lighter(a, .2), 5)
        p.solid(rounded(-34, -25, 68, 50, 17), a, 9)
        for x in (-16, 6): p.line(path('M', x, -24, 'L', x + 10, 24), b, 8, .9)
        p.gloss(-28, -20, 28, 14, .95)
    elif kind == 'chocolate':
        p.solid(rounded(-38, -34, 76, 68, 13), a, 9); p.solid(rounded(-25, -22, 50, 44, 9), lighter(a, .12), 5)
        p.solid(heart(0, 2, 15), b, 3)
    elif kind == 'marmalade':
        p.solid(path('M', -50, -18, 'L', 50, -18, 'C', 50, 48, -50, 48, -50, -18, 'Z'), a, 6)
        p.fill(path('M', -41, -13, 'L', 41, -13, 'C', 39, 36, -39, 36, -41, -13, 'Z'), lighter(b, .2))
        for t in (-52, -18, 18, 52):
            with p.moved(0, -12, t): p.fill(polygon([(0, 4), (8, 32), (-8, 32)], 5), a, .85)
        for k in range(14): p.fill(oval(-42 + k * 6.4, -14 + k * 17 % 32 * (1 - abs(k - 6.5) / 9), 2), '#FFFFFF', .95)
    else:                                                                       # meringue
        for y, w, h in ((24, 45, 18), (3, 35, 17), (-17, 23, 14)):
            p.solid(curve([(-w, y), (-w * .5, y - h), (w * .5, y - h), (w, y), (w * .5, y + h * .8), (-w * .5, y + h * .8)]), a, 7,
                    shade=.14)
        p.solid(path('M', -12, -24, 'C', -10, -38, 2, -42, 6, -52, 'C', 12, -40, 14, -30, 11, -23, 'Z'), a, 4)
        for k, (x, y) in enumerate(((-24, 18), (6, 26), (26, 14), (-10, -2), (14, -6))):
            with p.moved(x, y, k * 50): p.fill(rounded(-6, -2, 12, 4, 2), b)

SWEETS = [
    ('ellipse', ('#F4558E', '#FFF'), ('#36BFB4', '#FFF')),
    ('heart', ('#EE3353', '#FFF'), ('#A77BF2', '#FFF')),
    ('spiral', ('#F4558E', '#FFFFFF'), ('#2FB6D8', '#FFF3B8')),
    ('wheel', ('#8F7BF0', '#FFFFFF'), ('#4DB86A', '#FFE98C')),
    ('wheelstar', ('#FF6F5E', '#FFF4E2'), ('#3FA7F0', '#FFFFFF')),
    ('star', ('#FFC93C', '#FF9A2E'), ('#5CC4FF', '#FFFFFF')),
    ('caramel', ('#E8912E', '#FFE1A6'), ('#F0487A', '#FFFFFF')),
    ('chocolate', ('#7A432E', '#FF9FB8'), ('#F5E2CC', '#B5673F')),
    ('marmalade', ('#FF8A2E', '#FFD28A'), ('#6CC24A', '#E2F7A0')),
    ('meringue', ('#FFF3F6', '#F4558E'), ('#C9F0E4', '#F6A52D')),
]

def sweets():
    for t, (kind, *pairs) in enumerate(SWEETS):
        for v, (a, b) in enumerate(pairs):
            has_stick = kind in ('spiral', 'wheel', 'wheelstar')
            p = Picture(124, 230 if has_stick else 124, (62, 62)); sweet(p, kind, a, b if len(b) == 7 else '#FFFFFF')
            p.save('candy-%d-%d.svg' % (t, v), centre=(0, 0))

def all_bucket():
    for i, one in enumerate(BUCKETS): bucket(i, *one)
    for i, one in enumerate(SYRUPS): bottle(i, *one)
    plate(); syrup(); syrup_shine(); drinks(); berries(); sweets()

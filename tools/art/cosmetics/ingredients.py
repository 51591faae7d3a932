"""The eight ingredients and the tools that take them. 0, 0 is the foot of what stands, and the lower tip of a tool."""
from common import *

CLAYS = (('#F7A6B9', 0), ('#9BC7A0', 1), ('#8FB6E8', 2), ('#C9A3E8', 3), ('#F2C078', 4), ('#B98270', 5))
GLITTERS = (
    ('star', ('#FFD34D', '#FFF0A8', '#FFB52E')),
    ('heart', ('#FF6FA3', '#FFC2D8', '#F4387E')),
    ('round', ('#7FD7FF', '#FFFFFF', '#B9A2FF')),
    ('moon', ('#C9B4FF', '#FFFFFF', '#8F7BF0')),
    ('flower', ('#FF9AC0', '#FFE37A', '#8FE3CF')),
    ('diamond', ('#8FF0DC', '#FFFFFF', '#5CC4FF')),
)

def pot(p, w, h, colour, lip=.9, r=60, rim=10):
    """A plump vessel on its foot."""
    a = w / 2
    shape = path('M', -a * lip, -h, 'C', -a * 1.12, -h * .7, -a * 1.1, -h * .2, -a * .62, 0, 'L', a * .62, 0, 'C', a * 1.1, -h * .2,
                 a * 1.12, -h * .7, a * lip, -h, 'Z')
    p.solid(shape, colour, rim); return shape

def honey():
    """The dipper stands between back and front."""
    size, origin = (320, 300), (160, 272)
    body = path('M', -92, -206, 'C', -140, -176, -146, -60, -96, 0, 'L', 96, 0, 'C', 146, -60, 140, -176, 92, -206, 'Z')
    p = Picture(*size, origin); p.table_shadow(8, 1, 129, 17); p.fill(body, p.gradient([(0, '#FFE9B0'), (1, '#F2A11F')]))
    p.solid(oval(0, -210, 102, 27), '#FFF1DC', 6, shade=.1); p.fill(oval(0, -207, 84, 19), [(0, '#B96A14'), (1, '#F2AE33')])
    p.save('honey-back.svg', foot=(0, 0), stick=(4, -118))
    p = Picture(*size, origin)
    low = path('M', -126, -146, 'C', -60, -124, 60, -124, 126, -146, 'C', 140, -96, 130, -34, 96, 0, 'L', -96, 0, 'C', -130, -34, -140, -96,
               -126, -146, 'Z')
    p.fill(low, p.gradient([(0, '#FFC544', .85), (.6, '#FFB52E', .92), (1, '#DE8319', .96)], .3, 0, .7, 1))
    p.line(path('M', -126, -146, 'C', -60, -124, 60, -124, 126, -146), '#FFE7A3', 6, .9)
    p.fill(body, p.gradient([(0, '#FFFFFF', .42), (.16, '#FFFFFF', .04), (.82, '#FFFFFF', 0), (1, '#B4560F', .34)], 0, 0, 1, 0))
    with p.inside(body):
        p.line(body, '#FFFFFF', 9, .5)
        for x, y in ((-62, -62), (-31, -44), (-31, -80), (0, -62), (31, -44), (31, -80), (62, -62), (0, -26)):                # a comb
            hexagon = polygon([(x + 19 * math.cos(k * math.pi / 3), y + 19 * math.sin(k * math.pi / 3)) for k in range(6)], 4)
            p.fill(hexagon, '#FFE08A', .75); p.line(hexagon, '#E8932A', 4, .7)
    p.solid(path('M', -104, -211, 'C', -96, -178, 96, -178, 104, -211, 'C', 108, -196, 106, -184, 98, -178, 'C', 76, -158, -76, -158, -98,
                 -178, 'C', -106, -184, -108, -196, -104, -211, 'Z'), '#FFF1DC', 5, shade=.16)
    p.gloss(-112, -150, 34, 84, .8)
    with p.moved(84, -112, 12):                                                                              # a bee has come
        for s in (-1, 1):
            with p.moved(4, -14, s * 28): p.fill(oval(0, -14, 11, 17), '#E4F6FF', .95); p.line(oval(0, -14, 11, 17), '#8CC8EA', 2)
        p.solid(oval(0, 0, 27, 19), '#FFC93C', 4)
        with p.inside(oval(0, 0, 27, 19)): [p.fill(rounded(x, -24, 7, 48, 3), '#5A3528') for x in (-4, 10)]
        p.fill(oval(-15, -4, 3.2, 4.2), DARK); p.line(path('M', -19, 5, 'C', -16, 9, -12, 9, -9, 6), DARK, 2.4)
    p.save('honey-front.svg', foot=(0, 0))

def butter_swirl(p, s=1, colour='#FFFDF6'):
    with p.moved(0, 0, scale=s):
        for w, h, y in ((92, 26, 0), (66, 22, -22), (40, 18, -42)): p.solid(oval(0, y, w, h), colour, 7, light=.9, shade=.14)
        p.solid(path('M', -20, -50, 'C', -18, -78, -2, -92, 14, -96, 'C', 6, -84, 24, -68, 20, -48, 'C', 8, -40, -10, -40, -20, -50, 'Z'),
                colour, 5, light=.9, shade=.14)

def coconut():
    def half(p):
        shell = path('M', -130, -142, 'C', -132, -50, -80, 0, 0, 0, 'C', 80, 0, 132, -50, 130, -142, 'Z')
        p.solid(shell, '#9A6243', 11, shade=.4)
        dice = random.Random(2)
        with p.inside(shell):
            for i in range(26):
                x, y = dice.uniform(-120, 120), dice.uniform(-130, -10)
                p.line(path('M', x, y, 'C', x + 8, y + 6, x + 20, y + 8, x + 30, y + 4), '#C98D63', 3, .6)
        p.solid(oval(0, -142, 130, 40), '#FFFFFF', 8, shade=.12); p.fill(oval(0, -140, 104, 29), [(0, '#EADFEA'), (1, '#FFFDF8')])
    size, origin = (420, 300), (210, 262)
    p = Picture(*size, origin); p.table_shadow(8, 1, 108, 16)
    for x, t in ((-118, -40), (120, 36)): leaf(p, x * .6, -8, 120, t * 1.9, LEAF)
    half(p)
    with p.moved(0, -142): butter_swirl(p, .96)
    p.save('coconut.svg', foot=(0, 0), take=(0, -170))
    def small(q):
        half(q)
        with q.moved(0, -142): butter_swirl(q, .96)
    button(small, 'step-coconut.svg', .36, 50, 88)

def oil():
    body = path('M', -30, -262, 'L', -30, -214, 'C', -30, -186, -74, -180, -76, -136, 'L', -76, -26, 'C', -76, -8, -64, 0, -50, 0,
                'L', 50, 0, 'C', 64, 0, 76, -8, 76, -26, 'L', 76, -136, 'C', 74, -180, 30, -186, 30, -214, 'L', 30, -262, 'Z')
    def bottle(p):
        p.fill(body, p.gradient([(0, '#E9F7D2', .95), (.5, '#CFE8A0', .95), (1, '#8CBF6A', .98)], 0, 0, 1, .3))
        with p.inside(body):
            p.fill(rounded(-90, -176, 180, 190, 2), p.gradient([(0, '#F3D24A', .9), (.6, '#E2B62B', .92), (1, '#B98A16', .95)], 0, 0, 1,
                                                               .3))
            p.fill(oval(0, -176, 74, 9), '#FFF0A0', .95)
            p.line(body, '#FFFFFF', 10, .55)
        p.gloss(-62, -150, 26, 116, .85); p.solid(rounded(-38, -270, 76, 20, 9), '#FFFDF0', 5, shade=.2)
        p.solid(rounded(-50, -116, 100, 76, 22), '#FFFBEC', 5, shade=.1)
        p.line(path('M', -30, -58, 'C', -10, -70, 8, -84, 26, -100), '#7BAF5C', 5)
        for x, y, t in ((-18, -66, -20), (0, -78, -16), (12, -88, -8), (-6, -74, 96), (12, -86, 100)): leaf(p, x, y, 26, t, '#8CC06A', True)
        p.solid(oval(-2, -52, 10, 12), '#6E9B3F', 3); p.solid(oval(24, -68, 9, 11), '#6E9B3F', 3)
    p = Picture(200, 320, (100, 296)); p.table_shadow(6, 1, 75, 12); p.save('oil-shadow.svg', foot=(0, 0))
    p = Picture(200, 320, (100, 296)); bottle(p); p.save('oil.svg', foot=(0, 0), cap=(0, -268), mouth=(0, -272), middle=(0, -140))
    def cork(p):
        p.solid(polygon([(-27, -34), (27, -34), (22, 8), (-22, 8)], 7), '#D9A06A', 6)
        [p.fill(oval(x, y, 3, 2.4), '#A8703F', .6) for x, y in ((-12, -20), (6, -26), (12, -8), (-6, -4))]
    p = Picture(70, 60, (35, 44)); cork(p); p.save('oil-cap.svg', joint=(0, 0))
    def small(q):
        bottle(q)
        with q.moved(0, -268): cork(q)
    button(small, 'step-oil.svg', .3, 50, 94)

def clay_face(p, i, w, h):
    """The upper face of a clay, with its own pattern, so that it isn't told by its colour alone."""
    colour, kind = CLAYS[i]; dark, light = darker(colour, .35), lighter(colour, .65)
    p.solid(oval(0, 0, w, h), colour, 8, light=.35, shade=.14)
    with p.inside(oval(0, 0, w * .96, h * .94)):
        if kind == 0:
            p.line(curve([(w * (.1 + t * .013) * math.cos(t * .42), h * (.1 + t * .013) * math.sin(t * .42)) for t in range(60)],
                         closed=False), light, h * .17, .8)
        if kind == 1:
            [p.line(path('M', -w, y, 'C', -w * .4, y - h * .34, w * .3, y + h * .3, w, y - h * .1), c, h * .15, .7)
             for y, c in ((-h * .6, light), (-h * .1, dark), (h * .4, light))]
        if kind == 2:
            [p.fill(oval(math.cos(k * 2.4) * w * .8 * math.sqrt(k / 16), math.sin(k * 2.4) * h * .8 * math.sqrt(k / 16), w * .075, h * .12),
                    light if k % 3 else dark, .85) for k in range(16)]
        if kind == 3:
            [p.fill(curve(outline('flower', w * .2, h * .28, x * w, y * h), swing=.9), light, .85)
             for x, y in ((-.52, -.1), (.05, -.42), (.1, .42), (.6, -.02))]
        if kind == 4:
            for x, y in ((-.6, -.2), (-.18, .3), (.2, -.36), (.6, .2), (-.2, -.55)):
                p.line(path('M', w * x, h * y, 'L', w * (x + .16), h * (y + .14), 'L', w * (x + .12), h * (y + .4), 'L', w * (x + .3),
                            h * (y + .5)), dark, h * .07, .6)
        if kind == 5: [p.fill(heart(x * w, y * h, h * .2), light, .85) for x, y in ((-.5, 0), (-.02, -.4), (.04, .45), (.55, 0))]
    p.gloss(-w * .8, -h * .7, w * .5, h * .4, .6)

def clay():
    size, origin = (340, 250), (170, 222)
    def dish(p):
        p.solid(path('M', -146, -124, 'C', -140, -40, -84, 0, 0, 0, 'C', 84, 0, 140, -40, 146, -124, 'Z'), '#E8B17E', 12, shade=.34)
        [p.line(path('M', -140 + k * 9, -92 + k * 30, 'C', -70, -62 + k * 30, 70, -62 + k * 30, 140 - k * 9, -92 + k * 30), '#C98A5A', 4,
                .5) for k in range(2)]
        p.solid(oval(0, -124, 147, 45), '#F4C797', 7, shade=.16)
    p = Picture(*size, origin); p.table_shadow(8, 1, 117, 16); dish(p)
    p.fill(oval(0, -122, 126, 36), [(0, '#B4764A'), (1, '#E0A673')])
    p.save('clay-dish.svg', foot=(0, 0), clay=(0, -130), take=(0, -150))
    for i, (colour, _) in enumerate(CLAYS):
        def lump(p):
            p.solid(path('M', -122, 6, 'C', -118, -32, -70, -46, -6, -46, 'C', 70, -46, 118, -32, 122, 6, 'C', 80, 38, -80, 38, -122, 6,
                         'Z'), darker(colour, .12), 8)
            with p.moved(0, -12): clay_face(p, i, 100, 28)
        p = Picture(270, 110, (135, 60)); lump(p); p.save('clay-%d.svg' % i, centre=(0, 0))
        def piece(p): clay_face(p, i, 43, 40)
        button(piece, 'button-clay-%d.svg' % i, 1)
        p = Picture(130, 100, (65, 74))                                             # as large as the spoon's other loads
        p.solid(path('M', -48, 4, 'C', -46, -24, -20, -34, 2, -34, 'C', 26, -34, 46, -20, 48, 4, 'C', 30, 16, -30, 16, -48, 4, 'Z'), colour,
                6)
        with p.moved(0, -12): clay_face(p, i, 36, 14)
        p.save('load-clay-%d.svg' % i, centre=(0, 0))
    def small(q):
        dish(q)
        with q.moved(0, -136): clay_face(q, 3, 118, 40)
    button(small, 'step-clay.svg', .31, 50, 78)

def bit(p, kind, x, y, r, colour, turn=0):
    """One piece of glitter, with its light."""
    with p.moved(x, y, turn):
        if kind == 'diamond': shape = polygon([(0, -r), (r * .8, 0), (0, r), (-r * .8, 0)], r * .15)
        elif kind == 'moon':
            shape = path('M', r * .4, -r * .9, 'C', -r * .9, -r * 1.0, -r * .9, r * 1.0, r * .4, r * .9, 'C', -r * .2, r * .4, -r * .2,
                         -r * .4, r * .4, -r * .9, 'Z')
        elif kind == 'star': shape = star(0, 0, r, .5)
        elif kind == 'heart': shape = heart(0, 0, r * .86)
        elif kind == 'flower': shape = star(0, 0, r, .74, 5, .34)
        else: shape = oval(0, 0, r * .8)
        p.fill(shape, [(0, lighter(colour, .5)), (1, colour)])

def glitter():
    body = path('M', -74, -196, 'C', -110, -176, -112, -150, -112, -120, 'L', -112, -34, 'C', -112, -10, -98, 0, -78, 0, 'L', 78, 0,
                'C', 98, 0, 112, -10, 112, -34, 'L', 112, -120, 'C', 112, -150, 110, -176, 74, -196, 'Z')
    inside = path('M', -100, -136, 'L', 100, -136, 'L', 100, -36, 'C', 100, -18, 90, -11, 74, -11, 'L', -74, -11, 'C', -90, -11, -100, -18,
                  -100, -36, 'Z')
    size, origin = (260, 300), (130, 274)
    def cap(p):
        p.solid(path('M', -84, 4, 'L', -84, -26, 'C', -84, -60, -44, -76, 0, -76, 'C', 44, -76, 84, -60, 84, -26, 'L', 84, 4, 'Z'),
                '#B49CFF', 9, light=.45)
        p.solid(rounded(-90, -12, 180, 24, 11), '#9C82F2', 6); p.solid(star(0, -40, 24), SUN, 4)
        p.gloss(-62, -58, 40, 26, .8)
    def glass(p):
        p.fill(body, p.gradient([(0, '#FFFFFF', .5), (.18, '#FFFFFF', .06), (.84, '#E9DEFF', .05), (1, '#A08BE0', .4)], 0, 0, 1, 0))
        with p.inside(body): p.line(body, '#FFFFFF', 11, .75)
        p.gloss(-96, -160, 28, 116, .85); p.solid(rounded(-80, -206, 160, 22, 9), '#E9DEFF', 5)
    def filling(p, i):
        kind, colours = GLITTERS[i]; dice = random.Random(i + 4)
        p.fill(inside, [(0, lighter(colours[1], .2)), (1, mix(colours[0], colours[2], .4))])
        with p.inside(inside):
            for row in range(6):
                for col in range(9):
                    bit(p, kind, -96 + col * 24 + row % 2 * 12 + dice.uniform(-4, 4), -130 + row * 23 + dice.uniform(-4, 4),
                        dice.uniform(10, 14), colours[dice.randrange(3)], dice.uniform(0, 70))
    p = Picture(*size, origin); p.table_shadow(8, 1, 108, 14); p.save('glitter-shadow.svg', foot=(0, 0))
    p = Picture(*size, origin); p.fill(body, '#FFFFFF', .5); p.save('glitter-back.svg', foot=(0, 0))
    p = Picture(*size, origin); glass(p); p.save('glitter-front.svg', foot=(0, 0), cap=(0, -204), mouth=(0, -208), middle=(0, -100))
    p = Picture(200, 100, (100, 84)); cap(p); p.save('glitter-cap.svg', joint=(0, 0))
    for i, (kind, colours) in enumerate(GLITTERS):
        p = Picture(*size, origin); filling(p, i); p.save('glitter-fill-%d.svg' % i, foot=(0, 0))
        p = Picture(30, 30, (15, 15)); bit(p, kind, 0, 0, 13, colours[0]); p.save('glitter-bit-%d.svg' % i, centre=(0, 0))
        p = Picture(320, 320, (160, 160)); dice = random.Random(i + 20)                                       # glitter for the product
        for k in range(64):
            r = 156 * math.sqrt((k + .5) / 64)
            bit(p, kind, r * math.cos(k * 2.4), r * math.sin(k * 2.4), dice.uniform(6, 12), colours[dice.randrange(3)], dice.uniform(0, 80))
        p.save('glitter-over-%d.svg' % i, centre=(0, 0))
        def handful(q):
            for k, (x, y, r) in enumerate(((-20, -16, 21), (20, -22, 16), (2, 20, 24), (-32, 20, 13), (32, 14, 14), (-2, -38, 10))):
                bit(q, kind, x, y, r, colours[k % 3], k * 17 - 20)
        button(handful, 'button-glitter-%d.svg' % i, 1)
    def small(q):
        q.fill(body, '#FFFFFF', .9); filling(q, 0); glass(q)
        with q.moved(0, -204): cap(q)
    button(small, 'step-glitter.svg', .32, 50, 94)

def essence():
    """The liquid is white: the game gives it the colour of the chosen extract."""
    body = path('M', -34, -176, 'L', -34, -150, 'C', -34, -134, -96, -128, -98, -84, 'C', -100, -34, -70, 0, -44, 0, 'L', 44, 0, 'C', 70, 0,
                100, -34, 98, -84, 'C', 96, -128, 34, -134, 34, -150, 'L', 34, -176, 'Z')
    liquid = path('M', -91, -86, 'C', -40, -76, 40, -76, 91, -86, 'C', 92, -38, 66, -9, 42, -9, 'L', -42, -9, 'C', -66, -9, -92, -38, -91,
                  -86, 'Z')
    size, origin = (260, 230), (130, 206)
    def glass(p):
        p.fill(body, p.gradient([(0, '#FFFFFF', .5), (.2, '#FFFFFF', .08), (.8, '#DFF2FF', .06), (1, '#8FB6E8', .4)], 0, 0, 1, 0))
        with p.inside(body): p.line(body, '#FFFFFF', 10, .75)
        p.gloss(-78, -106, 30, 62, .9); p.solid(rounded(-42, -186, 84, 20, 9), GOLD, 5)
        p.fill(curve(outline('flower', 22, x=16, y=-48)), '#FFFFFF', .85); p.fill(oval(16, -48, 7), SUN)
    p = Picture(*size, origin); p.table_shadow(8, 1, 81, 13); p.fill(body, '#FFFFFF', .55)
    p.save('essence-back.svg', foot=(0, 0), stick=(0, -70))
    p = Picture(*size, origin); p.fill(liquid, [(0, '#FFFFFF'), (1, '#DCCBE6')])
    p.fill(path('M', -91, -86, 'C', -40, -98, 40, -98, 91, -86, 'C', 40, -76, -40, -76, -91, -86, 'Z'), '#FFFFFF')
    p.save('essence-liquid.svg', foot=(0, 0))
    p = Picture(*size, origin); glass(p); p.save('essence-front.svg', foot=(0, 0))
    tube = path('M', -13, -150, 'L', -13, -40, 'C', -13, -22, -5, -18, -4, 0, 'L', 4, 0, 'C', 5, -18, 13, -22, 13, -40, 'L', 13, -150, 'Z')
    def pipette(p, inside=None):
        if inside: p.fill(tube, inside)
        p.fill(tube, p.gradient([(0, '#FFFFFF', .85), (.4, '#E6F5FF', .3), (1, '#9CC4EC', .65)], 0, 0, 1, 0))
        p.line(tube, '#FFFFFF', 3, .9)
        p.solid(path('M', -22, -162, 'C', -34, -206, -26, -252, 0, -252, 'C', 26, -252, 34, -206, 22, -162, 'Z'), '#FF7FA6', 8)
        p.gloss(-16, -236, 16, 50, .85); p.solid(rounded(-26, -170, 52, 24, 9), GOLD, 5)
    p = Picture(80, 270, (40, 262)); pipette(p); p.save('pipette.svg', tip=(0, 0), grip=(0, -200))
    p = Picture(80, 270, (40, 262))
    p.fill(path('M', -9, -104, 'L', -9, -40, 'C', -9, -22, -3, -18, -3, -2, 'L', 3, -2, 'C', 3, -18, 9, -22, 9, -40, 'L', 9, -104, 'Z'),
           [(0, '#FFFFFF'), (1, '#E2D2EA')])
    p.save('pipette-liquid.svg', tip=(0, 0))
    def small(q):
        with q.moved(0, -62): pipette(q)
        q.fill(body, '#FFFFFF', .7); q.fill(liquid, '#FF8FB5'); glass(q)
    button(small, 'step-essence.svg', .3, 50, 96)

def minerals():
    def jar(p):
        p.solid(path('M', -120, -104, 'L', -112, -24, 'C', -110, -6, -98, 0, -84, 0, 'L', 84, 0, 'C', 98, 0, 110, -6, 112, -24,
                     'L', 120, -104, 'Z'), '#9FD9D0', 11, shade=.3)
        for x in range(-80, 81, 40): p.fill(polygon([(x, -78), (x + 13, -56), (x, -34), (x - 13, -56)], 3), '#FFFFFF', .8)
        p.gloss(-102, -88, 22, 60, .8); p.solid(oval(0, -104, 122, 36), '#C9EEE6', 7, shade=.12)
        p.fill(oval(0, -102, 104, 28), [(0, '#D9AE92'), (1, '#F5D3B8')])
        p.solid(path('M', -98, -100, 'C', -70, -128, -34, -160, 2, -162, 'C', 40, -160, 72, -126, 98, -100, 'C', 60, -80, -60, -80, -98,
                     -100, 'Z'), '#FBD9BF', 7, light=.7)
        for x, y, r in ((-40, -116, 9), (14, -142, 11), (48, -112, 8), (-8, -106, 7)): sparkle(p, x, y, r, '#FFFFFF')
    p = Picture(300, 210, (150, 182)); p.table_shadow(8, 1, 111, 14); jar(p); p.save('minerals.svg', foot=(0, 0), take=(0, -140))
    button(jar, 'step-minerals.svg', .36, 50, 78)

def talc():
    def tin(p):
        p.solid(path('M', -78, -210, 'L', -84, -22, 'C', -84, -6, -74, 0, -60, 0, 'L', 60, 0, 'C', 74, 0, 84, -6, 84, -22, 'L', 78, -210,
                     'Z'), '#A9D8F8', 10, True)
        p.fill(path('M', -82, -70, 'C', -40, -92, 0, -50, 82, -74, 'L', 84, -22, 'C', 84, -6, 74, 0, 60, 0, 'L', -60, 0, 'C', -74, 0, -84,
                    -6, -84, -22, 'Z'), '#FFFFFF', .85)
        blossom(p, 0, -124, 46, '#FFFFFF')
        [p.fill(oval(x, y, 5), '#FFFFFF', .9) for x, y in ((-52, -178), (48, -186), (54, -92), (-56, -92))]
        p.gloss(-66, -190, 20, 120, .8)
        p.solid(path('M', -84, -206, 'C', -80, -252, -40, -266, 0, -266, 'C', 40, -266, 80, -252, 84, -206, 'Z'), '#FFF8F4', 8, shade=.18)
        [p.fill(oval(x, y, 7, 4.6), '#B79CC9') for x, y in ((-44, -232), (-16, -244), (16, -244), (44, -232), (0, -226), (-28, -220),
                                                            (28, -220))]
    p = Picture(210, 300, (105, 280)); p.table_shadow(6, 1, 79, 12); p.save('talc-shadow.svg', foot=(0, 0))
    p = Picture(210, 300, (105, 280)); tin(p); p.save('talc.svg', foot=(0, 0), mouth=(0, -260), middle=(0, -130))
    button(tin, 'step-talc.svg', .31, 50, 92)

def spoon():
    """A little ladle: its load lies in its cup, and it can stand in a bowl to stir."""
    p = Picture(150, 400, (75, 360)); p.rod(path('M', 34, -34, 'C', 44, -120, 30, -220, 30, -300), 16, '#D9A06A')
    p.solid(heart(30, -320, 25 * .86), '#FF7FA6', 6); p.fill(oval(0, -34, 58, 18), [(0, '#A8703F'), (1, '#E6B685')])
    p.save('spoon-back.svg', tip=(0, 0), grip=(30, -230), load=(0, -40))
    p = Picture(150, 400, (75, 360))
    p.solid(path('M', -58, -34, 'C', -58, -8, -30, 0, 0, 0, 'C', 30, 0, 58, -8, 58, -34, 'C', 50, -18, -50, -18, -58, -34, 'Z'),
            '#D9A06A', 6, light=.45)
    p.gloss(-46, -20, 34, 11, .7); p.save('spoon-front.svg', tip=(0, 0))
    p = Picture(130, 100, (65, 74))
    with p.moved(0, -8): butter_swirl(p, .5)
    p.save('load-butter.svg', centre=(0, 0))
    p = Picture(130, 100, (65, 74))
    p.solid(path('M', -46, 2, 'C', -30, -22, -14, -40, 2, -40, 'C', 18, -40, 32, -20, 46, 2, 'C', 28, 14, -28, 14, -46, 2, 'Z'),
            '#FBD9BF', 5, light=.7)
    [sparkle(p, x, y, 7) for x, y in ((-16, -10), (10, -20), (20, -4))]; p.save('load-minerals.svg', centre=(0, 0))

def honey_step():
    def draw(q):
        q.solid(path('M', -92, -206, 'C', -140, -176, -146, -60, -96, 0, 'L', 96, 0, 'C', 146, -60, 140, -176, 92, -206, 'Z'),
                '#FFB52E', 11)
        q.solid(oval(0, -208, 104, 28), '#FFF1DC', 6); q.fill(oval(0, -205, 84, 18), '#C97A1C')
        for x, y in ((-48, -70), (0, -98), (48, -70), (0, -42)):
            q.fill(polygon([(x + 29 * math.cos(k * math.pi / 3), y + 29 * math.sin(k * math.pi / 3)) for k in range(6)], 6), '#FFE08A')
        q.gloss(-108, -160, 34, 90, .8)
    button(draw, 'step-honey.svg', .34, 50, 90)

def all_ingredients(): honey(); honey_step(); coconut(); oil(); clay(); glitter(); essence(); minerals(); talc(); spoon()
if __name__ == '__main__': all_ingredients(); write_pieces()

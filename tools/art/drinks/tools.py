"""Tools for drinks. Those that pour turn around their middle and pour to the left, from their `spout`."""
from common import *

def tool(name, draw, middle=(0, -150), size=(420, 420), shadow=110, **points):
    """A tool on its foot, and the shadow that it leaves on the table."""
    origin = (size[0] / 2, size[1] - 40)
    p = Picture(*size, origin); p.table_shadow(7, -1, shadow * .96, shadow * .15); p.save(name + '-shadow.svg', centre=middle)
    p = Picture(*size, origin); draw(p); p.save(name + '.svg', centre=middle, **points)

def badge(p, x, y, r, ink, mark):
    p.solid(oval(x, y, r), '#FFFDF8', 5, shade=.1); p.line(oval(x, y, r * .84), ink, 3.4, .5); mark(x, y)

def bean(p, x, y, r, turn=30, colour=CHOC):
    with p.moved(x, y, turn):
        p.solid(oval(0, 0, r * .7, r), colour, r * .2)
        p.line(path('M', r * .1, -r * .86, 'C', -r * .36, -r * .3, r * .36, r * .3, -r * .1, r * .86), '#FFDDB8', r * .15, .85)

def coffee_tin(p):
    """Ground coffee, open."""
    p.solid(oval(0, -242, 92, 22), '#FFE7B8', 4); p.fill(oval(0, -240, 80, 16), darker(COCOA, .3))
    p.fill(curve([(-78, -240), (-40, -258), (0, -264), (42, -256), (78, -240), (40, -228), (-40, -228)]), [(0, '#A9714C'), (1, CHOC)])
    body = path('M', -92, -242, 'C', -92, -212, 92, -212, 92, -242, 'L', 92, -18, 'C', 92, 4, -92, 4, -92, -18, 'Z')
    p.solid(body, '#E8694F', 13, shade=.24)
    with p.inside(body):
        p.line(path('M', -96, -196, 'C', -60, -172, 60, -172, 96, -196), SUN, 11)
        p.line(path('M', -96, -38, 'C', -60, -14, 60, -14, 96, -38), SUN, 11)
    badge(p, 0, -106, 56, COCOA, lambda x, y: (bean(p, x - 17, y + 8, 27, -24), bean(p, x + 19, y - 6, 27, 32)))
    p.gloss(-78, -204, 30, 90, .75)

def pitcher(colour, mark):
    """An enamel jug."""
    def draw(p):
        p.rod(path('M', 82, -206, 'C', 168, -222, 164, -80, 80, -62), 26, darker(colour, .06))
        p.solid(oval(-6, -262, 84, 17), lighter(colour, .5), 4); p.fill(oval(-4, -260, 72, 11), darker(colour, .45), .7)
        body = path('M', -90, -266, 'L', -138, -286, 'C', -126, -250, -96, -226, -96, -186, 'C', -112, -140, -116, -90, -104, -38,
                    'C', -96, 2, 96, 2, 104, -38, 'C', 116, -92, 108, -140, 92, -186, 'C', 82, -214, 78, -238, 78, -262, 'C', 40, -246, -50,
                    -246, -90, -266, 'Z')
        p.solid(body, colour, 14, shade=.26); mark(p); p.gloss(-92, -170, 36, 92, .85)
    return draw

def cow(p):
    p.solid(oval(0, -92, 50, 46), '#FFFFFF', 6, shade=.1)
    for s in (-1, 1):
        p.solid(oval(s * 56, -112, 20, 12), '#FFE3EC', 4); p.fill(oval(s * 19, -102, 6.6, 8.6), DARK)
        p.fill(oval(s * 19 - 2, -105, 2.4), '#FFFFFF')
    p.fill(curve([(16, -134), (44, -120), (42, -94), (20, -100)]), '#C08F70'); p.solid(oval(0, -68, 35, 21), '#FFB3C7', 5)
    for s in (-1, 1): p.fill(oval(s * 12, -69, 4, 5.6), '#D9698E')

def water_mark(p):
    p.line(flake(0, -96, 52), '#FFFFFF', 9)

def juice_mark(p):
    p.solid(oval(0, -92, 50), '#FFFDF8', 5, shade=.1)
    for x, y, r, c in ((-17, -82, 20, '#E8455F'), (17, -80, 20, '#E8455F')):
        p.line(path('M', x, y - 10, 'C', x * .5, y - 30, 6, -118, 12, -124), '#3F9C62', 5); p.solid(oval(x, y, r), c, 5)
        p.gloss(x - 12, y - 14, 13, 10, .95)
    p.solid(curve([(12, -124), (28, -136), (44, -126), (28, -114)]), '#5CBB6C', 3)

def chocolate_pot(p):
    """A little pot full of melted chocolate; some has run down."""
    p.rod(path('M', 92, -150, 'L', 188, -186), 26, BISCUIT); p.solid(oval(190, -187, 17), BISCUIT, 5)
    p.solid(oval(0, -186, 106, 24), '#FFE7D2', 5); p.fill(oval(0, -184, 94, 18), [(0, '#8A5038'), (1, CHOC)])
    p.fill(oval(-26, -188, 36, 5), '#C98A66', .8)
    body = path('M', -106, -186, 'L', -138, -196, 'C', -124, -172, -110, -160, -108, -130, 'C', -108, -40, -86, -4, -40, -2, 'L', 40, -2,
                'C', 86, -4, 108, -40, 106, -186, 'C', 60, -156, -60, -156, -106, -186, 'Z')
    p.solid(body, '#F49AB4', 14, shade=.26)
    drip = path('M', -134, -194, 'C', -96, -166, 60, -152, 104, -184, 'C', 106, -150, 96, -126, 86, -128, 'C', 72, -130, 76, -152, 60, -150,
                'C', 46, -148, 50, -92, 30, -92, 'C', 12, -92, 20, -144, 4, -146, 'C', -12, -146, -8, -118, -24, -118, 'C', -42, -118, -34,
                -148, -54, -150, 'C', -74, -152, -66, -74, -86, -76, 'C', -106, -80, -92, -140, -108, -160, 'C', -116, -174, -126, -184,
                -134, -194, 'Z')
    p.solid(drip, CHOC, 7, light=.2)
    p.line(path('M', -88, -146, 'L', -87, -96, 'M', 28, -138, 'L', 29, -108), '#C98A66', 6, .8)
    p.fill(heart(46, -58, 22), '#FFFFFF', .95)

def teapot(p):
    """Porcelain with a sprig of fir."""
    c = '#7CC9E8'
    p.rod(path('M', 104, -180, 'C', 200, -196, 190, -52, 96, -48), 26, c)
    p.solid(path('M', -96, -66, 'C', -140, -80, -150, -150, -182, -196, 'L', -142, -206, 'C', -126, -170, -112, -152, -84, -146, 'Z'), c, 9)
    body = curve([(-112, -104), (-92, -178), (-40, -212), (40, -212), (92, -178), (112, -104), (78, -26), (30, -6), (-30, -6), (-78, -26)],
                 swing=.95)
    p.solid(body, c, 15, shade=.24); p.solid(rounded(-58, -14, 116, 16, 7), darker(c, .14), 4)
    p.solid(path('M', -66, -204, 'C', -50, -246, 50, -246, 66, -204, 'C', 30, -192, -30, -192, -66, -204, 'Z'), lighter(c, .5), 7)
    p.solid(oval(0, -246, 16), BERRY, 5)
    p.solid(oval(0, -104, 62, 56), '#FFFFFF', 5, shade=.08); p.line(path('M', -34, -72, 'C', -10, -92, 10, -110, 32, -140), '#3F8F6E', 5)
    p.line(' '.join(path('M', -30 + i * 8, -76 - i * 8, 'L', -30 + i * 8 + dx, -76 - i * 8 + dy) for i in range(8)
                    for dx, dy in ((-15, -6), (8, 14))), '#4DB08A', 4.6)
    [p.solid(oval(x, y, 9), BERRY, 3) for x, y in ((-20, -76), (-2, -72), (-12, -60))]; p.gloss(-90, -170, 44, 60, .85)

def caramel(p):
    """A squeezing bottle."""
    p.solid(path('M', -15, -322, 'L', 15, -322, 'L', 34, -262, 'L', -34, -262, 'Z'), '#FFF3DC', 6)
    p.solid(rounded(-50, -268, 100, 36, 12), '#FFE3B0', 6)
    body = rounded(-78, -236, 156, 234, [44, 44, 30, 30]); p.solid(body, CARAMEL, 14, shade=.28)
    p.solid(rounded(-78, -156, 156, 98, 4), '#FFF6E4', 4, shade=.1)
    for x, y, t in ((-24, -108, -12), (26, -104, 14)):
        with p.moved(x, y, t): p.solid(rounded(-22, -19, 44, 38, 10), '#D9792A', 6); p.gloss(-17, -15, 22, 14, .9)
    p.gloss(-66, -218, 26, 60, .9)

def whipper(p):
    """A siphon for cream, which is turned over to work."""
    p.solid(path('M', -13, -330, 'L', 13, -330, 'L', 20, -286, 'L', -20, -286, 'Z'), '#FFFFFF', 5)
    p.rod(path('M', 16, -276, 'C', 60, -282, 86, -254, 92, -204), 15, GOLD)
    p.solid(rounded(-34, -292, 68, 40, 12), STEEL, 7)
    body = path('M', -34, -256, 'C', -72, -238, -76, -214, -76, -184, 'L', -76, -26, 'C', -76, 2, 76, 2, 76, -26, 'L', 76, -184,
                'C', 76, -214, 72, -238, 34, -256, 'Z')
    p.solid(body, '#FF9DBB', 14, shade=.24)
    with p.inside(body): p.fill(rounded(-90, -54, 180, 60, 1), '#FFFFFF', .35)
    p.solid(curve([(-44, -92), (-50, -116), (-28, -134), (-18, -156), (4, -170), (20, -150), (40, -132), (50, -110), (42, -92), (0, -84)]),
            ICING, 6, shade=.14)
    p.line(path('M', -36, -112, 'C', -10, -102, 20, -104, 42, -116, 'M', -22, -136, 'C', -4, -128, 12, -130, 28, -140), '#F0C9D4', 4, .9)
    p.gloss(-64, -216, 28, 80, .85)

def cocoa_tin():
    """The cocoa tin in parts: its back, the cocoa, its front and its lid."""
    size, origin, at = (380, 420), (190, 380), dict(centre=(0, -130))
    p = Picture(*size, origin); p.table_shadow(7, -1, 144, 22); p.save('cocoa-tin-shadow.svg', **at)
    p = Picture(*size, origin); p.solid(oval(0, -232, 124, 34), '#F6CF7A', 6)
    p.fill(oval(0, -229, 110, 27), [(0, darker(COCOA, .5)), (1, darker(COCOA, .2))]); p.save('cocoa-tin-back.svg', **at)
    p = Picture(*size, origin)
    heap = curve([(-106, -222), (-66, -252), (-20, -270), (20, -268), (70, -248), (106, -222), (60, -196), (-60, -196)])
    p.fill(heap, [(0, '#B67A56'), (.6, COCOA), (1, darker(COCOA, .3))])
    with p.inside(heap):
        dice = random.Random(2)
        p.fill(' '.join(oval(dice.uniform(-96, 96), dice.uniform(-262, -206), dice.uniform(2, 5)) for _ in range(40)), '#D9A27C', .6)
    p.save('cocoa-heap.svg', **at)
    p = Picture(*size, origin)
    body = path('M', -124, -232, 'C', -120, -186, 120, -186, 124, -232, 'L', 118, -26, 'C', 112, 8, -112, 8, -118, -26, 'Z')
    p.solid(body, '#3FA6A0', 15, shade=.26)
    with p.inside(body):
        for y in (-178, -28): p.line(path('M', -130, y - 8, 'C', -70, y + 24, 70, y + 24, 130, y - 8), SUN, 12)
    p.solid(oval(0, -96, 76, 62), '#FFFAF0', 6, shade=.1); bean(p, -32, -92, 34, -30, COCOA)
    bean(p, 32, -92, 34, 30, COCOA); bean(p, 0, -104, 38, 4, CHOC); p.gloss(-104, -190, 34, 100, .75)
    p.save('cocoa-tin-front.svg', **at)
    p = Picture(300, 120, origin=(150, 80))
    p.solid(path('M', -130, -8, 'C', -130, -34, 130, -34, 130, -8, 'L', 130, 6, 'C', 120, 38, -120, 38, -130, 6, 'Z'), STEEL, 8)
    p.fill(oval(0, -10, 118, 21), [(0, lighter(STEEL, .75)), (1, lighter(STEEL, .2))]); p.line(oval(0, -9, 84, 13), STEEL, 4)
    p.solid(oval(0, -34, 24, 21), SUN, 7)
    p.gloss(-16, -48, 16, 12, .95); p.save('cocoa-lid.svg', centre=(0, 0))

def sugar():
    size, origin = (360, 260), (180, 220)
    p = Picture(*size, origin); p.table_shadow(7, -1, 134, 20); p.save('sugar-shadow.svg', centre=(0, -60))
    p = Picture(*size, origin); p.solid(oval(0, -116, 134, 32), '#FFFFFF', 6, shade=.1)
    p.fill(oval(0, -112, 118, 25), [(0, '#9FC6E0'), (1, '#D6ECF6')]); p.save('sugar-back.svg', centre=(0, -60))
    p = Picture(*size, origin)
    body = path('M', -134, -116, 'C', -120, -74, 120, -74, 134, -116, 'C', 130, -40, 90, -6, 50, -4, 'L', -50, -4, 'C', -90, -6, -130, -40,
                -134, -116, 'Z')
    p.solid(body, '#FF9DBB', 13, shade=.22)
    p.line(' '.join(flake(x, y, 19) for x, y in ((-76, -56), (0, -44), (76, -56))), '#FFFFFF', 5)
    p.gloss(-112, -84, 34, 44, .85); p.save('sugar-front.svg', centre=(0, -60))
    p = Picture(110, 110, origin=(55, 55))
    p.solid(polygon([(-34, -16), (4, -34), (38, -18), (34, 24), (-2, 42), (-36, 22)], 9), '#FFFFFF', 4, shade=.06)
    p.fill(polygon([(-34, -16), (4, -34), (38, -18), (0, 2)], 6), '#FFFFFF')
    p.fill(polygon([(0, 2), (38, -18), (34, 24), (-1, 42)], 6), '#D9DFF4')
    p.fill(polygon([(-34, -16), (0, 2), (-1, 42), (-36, 22)], 6), '#F0F2FC')
    p.fill(' '.join(polygon([(x - 2.6, y), (x, y - 2.6), (x + 2.6, y), (x, y + 2.6)], .6)
                    for x, y in ((-24, 2), (-14, 18), (-26, 16), (-8, 6), (-10, 28), (-6, -20), (10, -18), (2, -8), (-16, -12), (20, -18))),
           '#BFC9EC', .9)
    p.save('sugar-cube.svg', centre=(0, 0))

def plate(name, colour, deep=38):
    p = Picture(640, 190, origin=(320, 110)); p.floor_shadow(6, 40, 250, 34); p.solid(oval(0, 18, 210, 34), darker(colour, .16), 6)
    p.solid(oval(0, 0, 292, 60), colour, 9, shade=.14)
    p.fill(oval(0, 2, 232, deep), [(0, mix(colour, '#FFFFFF', .55)), (1, mix(colour, '#FFFFFF', .85))])
    p.line(oval(0, 1, 262, 49), '#FFFFFF', 5, .9); p.save(name + '.svg', centre=(0, 0))

def eggs():
    """A whole egg, its two halves, and what was in it."""
    shell, at = '#FFE3C4', dict(centre=(0, 0))
    whole = curve([(0, -84), (46, -46), (62, 14), (40, 62), (0, 76), (-40, 62), (-62, 14), (-46, -46)], swing=.95)
    crack = [(-70, 6), (-44, -8), (-26, 12), (-4, -8), (18, 14), (40, -6), (70, 10)]
    pic = lambda: Picture(160, 190, origin=(80, 100))
    def egg(p):
        p.solid(whole, shell, 11, shade=.2)
        p.fill(' '.join(oval(x, y, r) for x, y, r in ((-20, 30, 4), (22, 44, 3.4), (30, 10, 4), (-6, 54, 3), (6, 24, 3))), '#D9A27C', .45)
        p.gloss(-40, -50, 38, 44, .95)
    p = pic(); egg(p); p.save('egg.svg', **at)
    p = pic(); egg(p); p.line(curve(crack[1:-1], closed=False, swing=0), '#8A5238', 5, .75); p.save('egg-cracked.svg', **at)
    for name, y in (('egg-top', -120), ('egg-bottom', 120)):
        p = pic(); cut = polygon(crack + [(90, y), (-90, y)], 1)
        with p.inside(cut): egg(p)
        p.line(curve(crack[1:-1], closed=False, swing=0), '#FFFFFF', 6); p.save(name + '.svg', **at)
    p = Picture(170, 130, origin=(85, 60))
    p.fill(curve([(-74, 6), (-50, -26), (-6, -38), (44, -30), (76, 4), (46, 34), (-4, 44), (-54, 32)]),
           p.gradient([(0, '#FFFFFF', .95), (1, '#FFF6DC', .75)], .5, .4, .6, round=True))
    p.solid(oval(0, -4, 36, 33), '#FFB62E', 8); p.gloss(-24, -26, 26, 18, .95); p.save('yolk.svg', **at)

def orange_half():
    p = Picture(180, 150, origin=(90, 75))
    p.solid(path('M', -76, -14, 'C', -76, 66, 76, 66, 76, -14, 'Z'), '#FF9A2E', 9, shade=.22)
    p.solid(oval(0, -14, 76, 40), '#FFB24A', 5); p.fill(oval(0, -14, 68, 34), '#FFF3D6')
    for i in range(8):
        a = i * math.pi / 4 + .2; at = lambda k, b: (math.sin(b) * 68 * k, -14 - math.cos(b) * 34 * k)
        p.fill(polygon([at(.12, a), at(.78, a - .32), at(.86, a), at(.78, a + .32)], 5), [(0, '#FFC04A'), (1, '#FF9024')])
    p.gloss(-58, -40, 52, 22, .5); p.save('orange-half.svg', centre=(0, 0))

def kettle():
    """A coffee pot of glass: one sees what is in it. Its spout is at the left, like all others."""
    size, origin, at = (560, 480), (290, 440), dict(centre=(0, -150))
    points = side((96, -282), ((100, -250), (132, -230), (148, -170)), ((166, -90), (150, -12), (0, -12)))
    p = Picture(*size, origin); p.floor_shadow(8, -4, 200, 32); p.save('kettle-shadow.svg', **at)
    p = Picture(*size, origin)
    loop = path('M', 104, -262, 'C', 236, -300, 236, -70, 132, -66); p.rod(loop, 30, '#D9794F')
    p.line(path('M', 140, -262, 'C', 204, -262, 208, -150, 186, -116), '#FFE0C4', 6, .7)
    spout_ = path('M', -140, -150, 'C', -182, -170, -184, -226, -224, -262, 'L', -182, -276, 'C', -160, -240, -140, -226, -104, -222, 'Z')
    p.fill(spout_, p.gradient([(0, '#FFFFFF', .9), (1, '#A9D4EE', .7)], 0, 0, 1, 1)); p.line(spout_, '#FFFFFF', 6, .8)
    p.fill(outline(points, -1), p.gradient([(0, '#FFFFFF', .7), (.5, '#DDF1FF', .4), (1, '#B9D9F0', .6)], 0, 0, 1, .2))
    p.line(half(0, -282, 92, -13), '#FFFFFF', 6, .9)
    p.save('kettle-back.svg', inside=ring(inset(points, 12)), spout=(-204, -268), mouth=(0, -286), **at)
    p = Picture(*size, origin); shape = outline(points, 1)
    with p.inside(outline(points)):
        p.line(' '.join(flake(x, y, r) for x, y, r in ((-78, -96, 20), (0, -84, 27), (78, -96, 20))), '#FFFFFF', 5, .75)
    with p.inside(shape):
        for w, o in ((34, .13), (24, .2), (13, .85)): p.line(shape, '#FFFFFF', w, o)
    p.line(curve([(-118, -180), (-128, -130), (-122, -80)], closed=False), '#FFFFFF', 14, .8)
    p.solid(polygon([(-118, -20), (118, -20), (132, 2), (-132, 2)], 9), '#D9794F', 6)
    p.solid(rounded(-102, -292, 204, 22, 10), '#D9794F', 5); p.save('kettle-front.svg', **at)
    p = Picture(240, 110, origin=(120, 90))
    p.solid(path('M', -92, 0, 'C', -80, -46, 80, -46, 92, 0, 'C', 40, 12, -40, 12, -92, 0, 'Z'), '#E98F62', 8)
    p.solid(oval(0, -46, 20), GOLD, 6); p.save('kettle-lid.svg', centre=(0, 0))

def honey():
    size, origin, at = (340, 340), (170, 300), dict(centre=(0, -110))
    p = Picture(*size, origin); p.table_shadow(7, -1, 134, 20); p.save('honey-shadow.svg', **at)
    p = Picture(*size, origin); p.solid(oval(0, -206, 96, 25), '#FFE9B0', 5)
    p.fill(oval(0, -203, 84, 19), [(0, '#C9741E'), (1, '#F6A92E')]); p.save('honey-back.svg', **at)
    p = Picture(*size, origin)
    body = path('M', -96, -206, 'C', -70, -178, 70, -178, 96, -206, 'C', 92, -184, 136, -160, 134, -96, 'C', 130, -24, 92, -4, 60, -2,
                'L', -60, -2, 'C', -92, -4, -130, -24, -134, -96, 'C', -136, -160, -92, -184, -96, -206, 'Z')
    p.solid(body, '#FFB52E', 15, shade=.28)
    p.solid(path('M', -98, -200, 'C', -60, -172, 60, -172, 98, -200, 'C', 104, -176, 92, -150, 80, -152, 'C', 64, -154, 72, -172, 56, -172,
                 'C', 40, -172, 44, -140, 28, -140, 'C', 12, -140, 18, -170, 0, -170, 'C', -14, -170, -10, -122, -28, -122, 'C', -46, -122,
                 -38, -170, -58, -172, 'C', -74, -172, -70, -148, -84, -150, 'C', -98, -154, -102, -180, -98, -200, 'Z'), '#FFD86A', 6,
            light=.5)
    p.solid(oval(14, -66, 56, 42), '#FFFDF4', 5, shade=.08)                                                      # a bee
    for x in (4, 24): p.fill(oval(x, -90, 13, 17), '#DDF1FF', .95)
    bee = oval(14, -64, 32, 23); p.solid(bee, SUN, 5)
    with p.inside(bee): p.fill(rounded(6, -96, 10, 60, 1) + ' ' + rounded(26, -96, 10, 60, 1), CHOC)
    p.fill(oval(-6, -68, 3.4), CHOC); p.gloss(-112, -150, 36, 66, .85); p.save('honey-front.svg', **at)

def all_tools():
    tool('coffee-tin', coffee_tin, (0, -130), spout=(-84, -246))
    for name, colour, mark in (('milk', '#5FB8F2', cow), ('water', '#6FD0DA', water_mark), ('juice', '#FFB347', juice_mark)):
        tool(name, pitcher(colour, mark), spout=(-130, -276))
    tool('chocolate', chocolate_pot, (0, -110), spout=(-132, -190)); tool('teapot', teapot, (0, -120), shadow=130, spout=(-164, -204))
    tool('caramel', caramel, shadow=90, spout=(0, -324)); tool('whipper', whipper, shadow=90, spout=(0, -332))
    cocoa_tin(); sugar(); plate('plate-fruit', '#FFC9DA'); plate('plate-eggs', '#BFE6F4')
    plate('plate-orange', '#CDEFD6'); eggs(); orange_half(); kettle(); honey()

if __name__ == '__main__': all_tools()

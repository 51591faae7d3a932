"""Eight bottles of different shapes, each with its own cap. The perfume is drawn by the game, between back and front."""
from common import *


BRASS, CANDY = '#F2BC55', '#F47FA8'

def polar(radius, n=48, cy=-165):
    ring = [(math.sin(a) * radius(a), cy - math.cos(a) * radius(a)) for a in (i * 2 * math.pi / n for i in range(n))]
    return curve(ring, swing=.95)

SHAPES = {
    'heart': path('M', 0, -20, 'C', -40, -40, -164, -118, -164, -212, 'C', -164, -300, -66, -326, -20, -274, 'L', 20, -274, 'C', 66, -326,
        164, -300, 164, -212, 'C', 164, -118, 40, -40, 0, -20, 'Z'),
    'star': polygon([(math.sin(i * math.pi / 5) * (186 if i % 2 == 0 else 110),
        -158 - math.cos(i * math.pi / 5) * (186 if i % 2 == 0 else 110)) for i in range(10)],
        [44 if i % 2 == 0 else 26 for i in range(10)]),
    'round': oval(0, -158, 146, 144),
    'gem': polygon([(-92, -292), (92, -292), (164, -206), (66, -18), (-66, -18), (-164, -206)], [18, 18, 18, 20, 20, 18]),
    'flower': polar(lambda a: 112 + 46 * abs(math.cos(a * 2.5)) ** .7, 60, -160),
    'drop': path('M', -18, -318, 'C', -34, -262, -144, -206, -144, -122, 'C', -144, -50, -84, -16, 0, -16, 'C', 84, -16, 144, -50, 144,
        -122, 'C', 144, -206, 34, -262, 18, -318, 'Z'),
    'cat': path('M', -138, -306, 'C', -124, -314, -78, -288, -56, -270, 'C', -20, -280, 20, -280, 56, -270, 'C', 78, -288, 124, -314, 138,
        -306, 'C', 152, -296, 150, -232, 146, -204, 'C', 172, -110, 128, -16, 0, -16, 'C', -128, -16, -172, -110, -146, -204, 'C', -150,
        -232, -152, -296, -138, -306, 'Z'),
    'butterfly': path('M', -20, -276, 'C', -64, -330, -180, -326, -176, -238, 'C', -174, -196, -140, -172, -118, -164, 'C', -164, -146,
        -166, -70, -118, -40, 'C', -76, -14, -30, -22, 0, -36, 'C', 30, -22, 76, -14, 118, -40, 'C', 166, -70, 164, -146, 118, -164, 'C',
        140, -172, 174, -196, 176, -238, 'C', 180, -326, 64, -330, 20, -276, 'Z'),
}
NECK = {'heart': -280, 'star': -326, 'round': -300, 'gem': -292, 'flower': -312, 'drop': -318, 'cat': -276, 'butterfly': -278}
LABEL = {'heart': -196, 'star': -156, 'round': -158, 'gem': -184, 'flower': -160, 'drop': -124, 'cat': -104, 'butterfly': -164}

def cap(p, name):
    """The cap; 0, 0 stands on the bottle's neck."""
    p.solid(taper(0, -16, 56, 62, 16, 5), BRASS, 4, light=.4)
    if name == 'heart': p.solid(oval(0, -24, 15, 12), BRASS, 4); p.solid(heart(0, -62, 34), '#F0558F', 8); p.gloss(-30, -84, 26, 22, .95)
    elif name == 'star':
        p.solid(oval(0, -24, 15, 12), BRASS, 4); p.solid(star(0, -62, 46), '#FFCB45', 8, light=.5); p.gloss(-20, -82, 20, 20, .9)
    elif name == 'round': p.solid(oval(0, -54, 42), '#F6E9FF', 10, light=.6); p.gloss(-28, -84, 34, 30, 1)
    elif name == 'gem':
        p.solid(polygon([(-32, -88), (32, -88), (54, -60), (0, -12), (-54, -60)], 6), '#7FD0FF', 6, light=.5)
        for a, b, o in (((-32, -88), (-16, -60), .8), ((32, -88), (16, -60), .6), ((-16, -60), (0, -14), .5), ((16, -60), (0, -14), .4),
                        ((-54, -60), (54, -60), .7)):
            p.line(path('M', *a, 'L', *b), '#FFFFFF', 3.5, o)
    elif name == 'flower':
        p.solid(oval(0, -22, 14, 10), '#6CC07A', 3)
        for i in range(5):
            a = i * 2 * math.pi / 5
            p.solid(oval(math.sin(a) * 30, -64 - math.cos(a) * 30, 24), '#FF9DC6', 6)
        p.solid(oval(0, -64, 18), '#FFD75E', 5)
    elif name == 'drop':
        for y, r in ((-34, 26), (-72, 19), (-99, 12)):
            p.solid(oval(0, y, r), '#FFF3FA', 6, light=.6); p.fill(oval(-r * .34, y - r * .36, r * .28, r * .22), '#FFFFFF')
    elif name == 'cat':
        for s in (-1, 1):
            p.solid(curve([(0, -40), (s * 30, -74), (s * 66, -78), (s * 70, -40), (s * 64, -8), (s * 30, -14)]), '#F0558F', 8)
            p.line(path('M', s * 16, -42, 'C', s * 30, -46, s * 38, -48, s * 48, -48), darker('#F0558F', .3), 4, .6)
        p.solid(rounded(-17, -62, 34, 38, 13), '#FF86AF', 6)
    else:
        p.solid(rounded(-13, -56, 26, 44, 12), CANDY, 4)
        for s in (-1, 1):
            p.line(path('M', s * 4, -50, 'C', s * 8, -80, s * 22, -92, s * 38, -90), CANDY, 8)
            p.solid(oval(s * 38, -90, 12), '#FFCB45', 3)

def back(p, name):
    y = NECK[name]
    p.fill(rounded(-24, y - 36, 48, 60, 6), p.gradient([(0, '#FFFFFF', .8), (1, '#D2DFFA', .8)], 0, 0, 1, 0))
    glass_back(p, SHAPES[name])

def front(p, name):
    shape, y = SHAPES[name], NECK[name]
    if name == 'gem':
        with p.inside(shape):
            for a, b, o in (((-92, -292), (-58, -206), .7), ((92, -292), (58, -206), .55), ((-164, -206), (164, -206), .6),
                            ((-58, -206), (-20, -18), .4), ((58, -206), (20, -18), .35)):
                p.line(path('M', *a, 'L', *b), '#FFFFFF', 5, o)
    glass_front(p, shape, 9)
    if name == 'cat':                                          # a sleeping face, with light round it for dark perfume
        eyes = ' '.join(path('M', s * 74, -196, 'C', s * 66, -182, s * 46, -182, s * 38, -196) for s in (-1, 1))
        mouth = path('M', -13, -166, 'C', -10, -158, -2, -158, 0, -167, 'C', 2, -158, 10, -158, 13, -166)
        p.line(eyes, '#FFFFFF', 13, .8); p.line(mouth, '#FFFFFF', 11, .8)
        for s in (-1, 1):
            p.fill(oval(s * 82, -170, 15, 9), '#FF9CC4', .7)
            for k in (0, 1): p.line(path('M', s * 104, -176 + k * 15, 'L', s * 136, -182 + k * 24), '#FFFFFF', 4, .9)
        p.fill(heart(0, -180, 8), '#F0558F'); p.line(eyes, '#5B3F9E', 6); p.line(mouth, '#5B3F9E', 4.5)
    wide = {'heart': (-126, -246), 'star': (-52, -250), 'round': (-104, -214), 'gem': (-116, -232), 'flower': (-110, -206),
            'drop': (-100, -172), 'cat': (-126, -150), 'butterfly': (-142, -262)}[name]
    x, t = wide
    p.line(curve([(x + 18, t - 16), (x + 3, t + 8), (x, t + 36), (x + 9, t + 62)], closed=False), '#FFFFFF', 13, .88)
    p.fill(oval(x + 18, t + 84, 6.5), '#FFFFFF', .8)
    if name in ('heart', 'star', 'flower', 'butterfly', 'gem', 'round'):
        p.solid(rounded(-74, -28, 148, 28, 13), BRASS, 6, light=.4); p.fill(rounded(-56, -22, 50, 6, 3), '#FFFFFF', .7)
    else: p.solid(rounded(-90, -20, 180, 20, 10), BRASS, 5, light=.4)
    p.line(path('M', -22, y - 30, 'L', -22, y, 'M', 22, y - 30, 'L', 22, y), EDGE, 3, .5)
    p.solid(rounded(-42, y - 12, 84, 22, 10), BRASS, 5, light=.4); p.fill(rounded(-32, y - 8, 28, 5, 2.5), '#FFFFFF', .8)

def all_bottles():
    for number, name in enumerate(SHAPES):
        top = NECK[name] - 36
        p = Picture(400, 400, (200, 380)); back(p, name)
        p.save('bottle-%d-back.svg' % number, foot=(0, 0), inside=room(SHAPES[name], 9, 4), cap=(0, top + 6), mouth=(0, top),
               label=(0, LABEL[name]), beside=(-232, 4))
        p = Picture(400, 400, (200, 380)); front(p, name); p.save('bottle-%d-front.svg' % number, foot=(0, 0))
        p = Picture(160, 130, (80, 122)); cap(p, name); p.save('cap-%d.svg' % number, foot=(0, 0))
        p = Picture(380, 440, (190, 433))                                       # as it looks when it is finished
        with p.moved(scale=.92 if top < -340 else 1):
            back(p, name)
            with p.inside(polygon(room(SHAPES[name], 9, 4), 0)):
                p.fill(rounded(-200, -262, 400, 270, 0), [(0, '#FFC4E0'), (1, '#F58BC4')], .9)
                p.fill(rounded(-200, -266, 400, 8, 0), '#FFF0F8', .9)
            front(p, name)
            with p.moved(0, top + 6): cap(p, name)
        p.save('button-bottle-%d.svg' % number)
    p = Picture(460, 70, (230, 40)); p.floor_shadow(6, 0, 176, 26, .5); p.save('bottle-shadow.svg', foot=(0, 0))
    p = Picture(120, 40, (60, 22)); p.floor_shadow(3, 0, 54, 12, .5); p.save('cap-shadow.svg', foot=(0, 0))

if __name__ == '__main__': all_bottles()

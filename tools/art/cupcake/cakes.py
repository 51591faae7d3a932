"""The cakes: one for Easter, six to choose from at Halloween and in winter. Their eyes are pictures of their own, because they look
about."""
from bakery import *

BODY = path('M', -196, -230, 'C', -236, -250, -262, -300, -240, -352, 'C', -214, -420, -120, -462, 0, -464, 'C', 120, -462, 214, -420, 240,
            -352, 'C', 262, -300, 236, -250, 196, -230, 'L', 138, -14, 'C', 80, 2, -80, 2, -138, -14, 'Z')
TWO, ONE, THREE = [(-62, -306), (62, -306)], [(0, -306)], [(-84, -302), (0, -316), (84, -302)]

def crumb(p, colour, seed=1, chips=None):
    """A baked cake: a dome that has risen over the rim."""
    p.solid(BODY, colour, 24, shade=.2); dice = random.Random(seed)
    with p.inside(BODY):
        p.fill(' '.join(oval(dice.uniform(-220, 220), dice.uniform(-440, -30), r := dice.uniform(3, 8), r * .7) for _ in range(60)),
               darker(colour, .34), .36)
        if chips:
            p.fill(' '.join(curve([(x, y - r), (x + r, y - r * .2), (x + r * .6, y + r * .8), (x - r * .7, y + r * .7),
                                   (x - r, y - r * .3)])
                            for x, y, r in ((dice.uniform(-210, 210), dice.uniform(-440, -240), dice.uniform(9, 16)) for _ in range(26))
                            if abs(y + 306) > 46 or abs(x) > 110), chips)
    p.gloss(-190, -420, 110, 60, .5)

def ears(p, colour, inner):
    for s in (-1, 1):
        p.solid(polygon([(s * 120, -400), (s * 224, -330), (s * 236, -492)], [10, 10, 26]), colour, 10)
        p.fill(polygon([(s * 150, -398), (s * 212, -350), (s * 218, -454)], 14), inner)

def mouth(p, kind='smile', y=-270, colour='#5C3226'):
    if kind == 'smile': p.line(path('M', -18, y, 'C', -10, y + 17, 10, y + 17, 18, y), colour, 7)
    else:
        p.fill(path('M', -26, y - 4, 'C', -16, y + 26, 16, y + 26, 26, y - 4, 'Z'), colour)
        p.fill(polygon([(-17, y - 3), (-4, y - 3), (-10, y + 11)], 2) + ' ' + polygon([(17, y - 3), (4, y - 3), (10, y + 11)], 2),
               '#FFFFFF')
def cheeks(p, x=116, colour='#FF8FA8'):
    for s in (-1, 1): p.fill(oval(s * x, -282, 20, 13), colour, .7)

def vanilla(p): crumb(p, '#F6C06A', 2); cheeks(p); mouth(p); return TWO, 22
def gourd(p):
    c = '#FF9330'; p.solid(BODY, c, 20)
    with p.inside(BODY):
        p.line(' '.join(path('M', x * .3, -470, 'C', x * 1.1, -400, x * 1.14, -250, x * .8, -10) for x in (-190, -90, 90, 190)),
               darker(c, .4), 9, .34)
    p.rod(path('M', 0, -456, 'C', -2, -490, 14, -506, 34, -510), 24, '#5DA84A'); cheeks(p); mouth(p, 'fangs', -268); return TWO, 24
def slime(p): crumb(p, '#8FD14A', 5, '#5BA63A'); mouth(p, 'fangs', -260); return ONE, 29
def cat(p):
    ears(p, '#5B3A9E', '#FF9DC0'); crumb(p, '#6B49B4', 6); p.fill(heart(0, -278, 9), '#FF9DC0')
    mouth(p, 'smile', -266, '#2E1450')
    p.line(' '.join(path('M', s * 124, y, 'L', s * 188, y + d) for s in (-1, 1) for y, d in ((-296, -10), (-282, 0), (-268, 10))),
           '#E3D6FF', 4, .8)
    return TWO, 24

def mummy(p):
    p.solid(BODY, '#E9DCC6', 16)
    with p.inside(BODY):
        for i in range(9):
            y = -450 + i * 52 + (24 if i > 2 else 0)
            p.line(path('M', -270, y + (i % 3 - 1) * 16, 'C', -90, y + 34, 90, y + 34, 270, y - (i % 3 - 1) * 16), '#B79F8A', 50, .6)
            p.line(path('M', -270, y - 3 + (i % 3 - 1) * 16, 'C', -90, y + 31, 90, y + 31, 270, y - 3 - (i % 3 - 1) * 16), '#FFF8EC', 42)
        p.fill(rounded(-140, -342, 280, 72, 34), '#5B3A6E')
    return TWO, 26
def berry(p): crumb(p, '#F06FA4', 8, '#FFD66B'); cheeks(p, 146, '#FFD0E0'); mouth(p, 'smile', -270, '#7A1F4A'); return THREE, 21
def cocoa(p):
    crumb(p, '#7A4630', 9, '#4B2618')
    for s in (-1, 1):
        p.solid(path('M', s * 130, -416, 'C', s * 146, -470, s * 170, -496, s * 196, -506, 'C', s * 204, -466, s * 196, -420, s * 178, -384,
                     'Z'), '#F0506E', 8)
    cheeks(p); mouth(p, 'fangs', -268, '#2E1208'); return TWO, 24
def ginger(p):
    crumb(p, '#C97F44', 3)
    piped(p, path('M', -226, -336, 'C', -206, -376, -180, -326, -150, -372, 'M', 226, -336, 'C', 206, -376, 180, -326, 150, -372), width=10)
    cheeks(p); mouth(p, 'smile', -270, '#FFFDF8'); return TWO, 22

def snow(p):
    crumb(p, '#D3E4FF', 4); p.solid(polygon([(-12, -302), (-6, -262), (84, -262)], [12, 10, 8]), '#FF8A3D', 4)
    cheeks(p, 120); mouth(p, 'smile', -258, '#4B5A8E'); return TWO, 20

def bear(p):
    for s in (-1, 1): p.solid(oval(s * 186, -418, 52), '#A8683F', 12); p.fill(oval(s * 186, -414, 28), '#F3CDA0')
    crumb(p, '#B9774A', 7); p.fill(oval(0, -272, 46, 30), '#F9DDB8'); p.fill(oval(0, -286, 15, 10), '#4B2618')
    mouth(p, 'smile', -272); return [(-74, -306), (74, -306)], 20
def elk(p):
    for s in (-1, 1):
        p.rod(path('M', s * 150, -404, 'C', s * 172, -440, s * 190, -470, s * 212, -506, 'M', s * 180, -452, 'C', s * 204, -450, s * 226,
                   -456, s * 246, -472), 22, '#E0A870')
    crumb(p, '#9A5A3A', 11); p.solid(oval(0, -280, 27, 23), '#F23F4F', 7); p.gloss(-18, -296, 18, 12, .95); cheeks(p)
    return [(-68, -308), (68, -308)], 22
def mint(p): crumb(p, '#6CCFB0', 12, '#5C3226'); cheeks(p); mouth(p, 'smile', -270, '#1F5A4A'); return TWO, 23
def velvet(p): crumb(p, '#D9435A', 13, '#FFF3E4'); cheeks(p, 116, '#FFB3C0'); mouth(p, 'smile', -270, '#5A0F20'); return TWO, 23

CAKES = {'easter': (vanilla,), 'halloween': (gourd, slime, cat, mummy, berry, cocoa), 'winter': (ginger, snow, bear, elk, mint, velvet)}

def all_cakes():
    for feast, kinds in CAKES.items():
        for n, draw in enumerate(kinds):
            p = Picture(560, 560, origin=(280, 535)); eyes, size = draw(p)
            p.save(f'{feast}-cake-{n}.svg', foot=(0, 0), eyes=[tuple(q) for q in eyes], eye=size)
            if len(kinds) == 1: continue
            for x, y in eyes:
                p.fill(oval(x, y, size * 1.3, size * 1.5), '#FFFFFF')
                p.fill(oval(x + size * .2, y + size * .1, size * .74, size * .9), '#3A1B52')
                p.fill(oval(x - size * .06, y - size * .3, size * .28), '#FFFFFF')
            p.save(f'{feast}-cake-{n}-card.svg', foot=(0, 0))
    p = Picture(100, 100, origin=(50, 50)); p.solid(oval(0, 0, 40, 46), '#FFFFFF', 6, shade=.16); p.save('eye.svg', middle=(0, 0))
    p = Picture(60, 70, origin=(30, 35)); p.fill(oval(0, 0, 23, 28), [(0, '#3A1B52'), (1, '#7A4A9E')])
    p.fill(oval(-8, -11, 9), '#FFFFFF'); p.fill(oval(8, 12, 4), '#FFFFFF', .8); p.save('pupil.svg', middle=(0, 0))
if __name__ == '__main__': all_cakes()

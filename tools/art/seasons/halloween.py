"""Pumpkins and bats: all of them laugh, and nobody is afraid."""
from feasts import *

PUMPKIN, NIGHT, BAT, SLIME = '#FF8A2B', '#5B3A9E', '#7550C4', '#8ADB6A'

def pumpkin(p, x, y, w, mood='laugh', lit=True, colour=PUMPKIN):
    """A pumpkin; x, y is its foot, w its width."""
    r, h = w / 2, w * .8
    p.line(path('M', x, y - h * .9, 'C', x + w * .02, y - h * 1.08, x + w * .06, y - h * 1.14, x + w * .14, y - h * 1.16),
           '#5DA84A', w * .1)
    for k, wide in ((-.62, .38), (.62, .38), (-.34, .42), (.34, .42), (0, .42)):
        dark = abs(k) * .2
        p.fill(oval(x + k * r, y - h * .47, wide * r, h * (.49 - abs(k) * .09)), p.gradient([(0, lighter(colour, .45 - dark)),
            (.5, darker(colour, dark)), (1, darker(colour, .34 + dark))], .4, .25, .8, round=True))
    p.gloss(x - r * .72, y - h * .84, r * .34, h * .2, .6)
    ink = '#FFE891' if lit else '#7A2E1E'
    if lit: p.glow(x, y - h * .42, r * .8, h * .4, '#FFF0A0', .5)
    for side in (-1, 1):
        if mood == 'wink' and side > 0:
            p.line(path('M', x + r * .18, y - h * .54, 'C', x + r * .28, y - h * .64, x + r * .42, y - h * .64, x + r * .5, y - h * .54),
                   ink, w * .035)
        else:
            p.fill(curve([(x + side * r * .34, y - h * .7), (x + side * r * .18, y - h * .52), (x + side * r * .34, y - h * .48),
                          (x + side * r * .5, y - h * .52)], swing=.9), ink)
    if mood == 'oh': p.fill(oval(x, y - h * .28, r * .16, h * .11), ink)
    else:
        m = path('M', x - r * .56, y - h * .38, 'C', x - r * .3, y - h * .31, x + r * .3, y - h * .31, x + r * .56, y - h * .38,
                 'C', x + r * .42, y - h * .1, x - r * .42, y - h * .1, x - r * .56, y - h * .38, 'Z')
        p.fill(m, ink)
        p.fill(rounded(x - r * .2, y - h * .36, r * .17, h * .09, 3), darker(colour, .1))
        p.fill(rounded(x + r * .08, y - h * .23, r * .17, h * .08, 3), darker(colour, .1))

def bat(p, x, y, s, colour=BAT, turn=0, mouth='smile'):
    """A bat; s is half its body's width."""
    with p.moved(x, y, turn):
        for side in (-1, 1):
            wing = path('M', side * s * .6, -s * .2, 'C', side * s * 1.1, -s * 1.15, side * s * 2, -s * 1.2, side * s * 2.7, -s * .95,
                        'C', side * s * 2.45, -s * .6, side * s * 2.5, -s * .2, side * s * 2.6, s * .1, 'C', side * s * 2.2, -s * .05,
                        side * s * 1.95, s * .1, side * s * 1.75, s * .45, 'C', side * s * 1.5, s * .15, side * s * 1.2, s * .2,
                        side * s * .8, s * .5, 'Z')
            shade(p, wing, darker(colour, .14), .3, .2)
            p.line(path('M', side * s * .9, -s * .3, 'C', side * s * 1.5, -s * .8, side * s * 2.1, -s * .9, side * s * 2.6, -s * .9),
                   lighter(colour, .35), s * .06, .6)
            ear = polygon([(side * s * .2, -s * .75), (side * s * .72, -s * 1.5), (side * s * .9, -s * .5)], [s * .1, s * .22, s * .1])
            shade(p, ear, colour)
            p.fill(polygon([(side * s * .42, -s * .8), (side * s * .66, -s * 1.18), (side * s * .74, -s * .66)], s * .1), '#FF9DC0', .8)
        p.fill(oval(0, 0, s, s * .94), p.gradient([(0, lighter(colour, .4)), (.55, colour), (1, darker(colour, .3))], .36, .3, .8,
                                                  round=True))
        for side in (-1, 1):
            p.fill(oval(side * s * .38, -s * .1, s * .31, s * .35), '#FFFFFF')
            p.fill(oval(side * s * .34, -s * .06, s * .17, s * .21), '#3A1B52')
            p.fill(oval(side * s * .34 - s * .05, -s * .14, s * .07), '#FFFFFF')
        for side in (-1, 1): p.fill(oval(side * s * .68, s * .28, s * .17, s * .1), '#FF9DC0', .8)
        m = path('M', -s * .3, s * .34, 'C', -s * .2, s * .68, s * .2, s * .68, s * .3, s * .34, 'Z')
        p.fill(m, '#5A1C3E')
        for side in (-1, 1):
            p.fill(polygon([(side * s * .2, s * .34), (side * s * .06, s * .34), (side * s * .13, s * .48)], s * .02), '#FFFFFF')

def ghost(p, x, y, w, h, colour='#FFFFFF', mood='laugh', arms=True):
    """A ghost; x, y is the middle of its hem."""
    r = w / 2
    pts = ['M', x - r, y, 'C', x - r * 1.02, y - h * .5, x - r * .9, y - h, x, y - h, 'C', x + r * .9, y - h, x + r * 1.02, y - h * .5,
           x + r, y]
    for i in range(4):
        a = x + r - (i + .5) * w / 4
        pts += ['C', a + w * .07, y - h * .12 if i % 2 else y + h * .03, a - w * .02, y - h * .12 if i % 2 else y + h * .03,
                x + r - (i + 1) * w / 4, y - (h * .03 if i % 2 == 0 and i < 3 else 0)]
    if arms:
        for side in (-1, 1):
            shade(p, curve([(x + side * r * .8, y - h * .52), (x + side * r * 1.35, y - h * .62), (x + side * r * 1.42, y - h * .46),
                            (x + side * r * .86, y - h * .32)]), colour, .2, .1)
    p.fill(path(*pts, 'Z'), p.gradient([(0, '#FFFFFF'), (.55, colour), (1, mix(colour, '#B79CF2', .5))], .36, .2, .95, round=True))
    face(p, x, y - h * .62, r * .36, mood)

def hat(p, x, y, w, colour=NIGHT, band='#FF9A3D', turn=0):
    """A witch's hat; x, y is the middle of its brim."""
    with p.moved(x, y, turn):
        shade(p, curve([(-w * .28, 0), (-w * .12, -w * .42), (w * .1, -w * .72), (w * .26, -w * .66), (w * .14, -w * .5),
                        (w * .22, -w * .2), (w * .28, 0)], swing=.85), colour, .35, .2)
        p.fill(path('M', -w * .27, -w * .02, 'L', -w * .23, -w * .15, 'C', -w * .1, -w * .1, w * .1, -w * .1, w * .23, -w * .15,
                    'L', w * .27, -w * .02, 'Z'), band)
        p.solid(rounded(-w * .07, -w * .13, w * .14, w * .12, 3), '#FFE07A', 2)
        shade(p, curve([(-w * .5, w * .02), (0, -w * .07), (w * .5, w * .02), (0, w * .1)]), colour, .3, .3)

def sweet(p, x, y, s, colour, turn=0):
    with p.moved(x, y, turn):
        for side in (-1, 1):
            shade(p, polygon([(side * s * .7, 0), (side * s * 1.6, -s * .6), (side * s * 1.4, 0), (side * s * 1.6, s * .6)], s * .12),
                  lighter(colour, .2))
        disc = oval(0, 0, s, s * .8)
        p.fill(disc, colour)
        with p.inside(disc):
            for k in (-1, 0, 1):
                p.line(path('M', k * s * .62 - s * .2, -s, 'C', k * s * .62 + s * .3, -s * .3, k * s * .62 - s * .3, s * .3,
                            k * s * .62 + s * .2, s), '#FFFFFF', s * .2, .85)
        p.fill(disc, p.gradient([(0, '#FFFFFF', .5), (.5, '#FFFFFF', 0), (1, PLUM, .36)], .36, .3, .8, round=True))

def moon(p, x, y, r, light='#FFF6C8', dark='#FFD04D'):
    p.fill(path('M', x + r * .3, y - r, 'C', x - r * .5, y - r * 1.1, x - r * 1.1, y - r * .4, x - r, y + r * .2, 'C', x - r * .9,
                y + r * .9, x - r * .1, y + r * 1.2, x + r * .7, y + r * .7, 'C', x, y + r * .7, x - r * .36, y + r * .2, x - r * .3,
                y - r * .2, 'C', x - r * .26, y - r * .6, x, y - r * .84, x + r * .3, y - r, 'Z'), [(0, light), (1, dark)])

def maple(p, x, y, r, colour, turn=0):
    with p.moved(x, y, turn):
        shade(p, polygon([(0, -r), (r * .28, -r * .42), (r * .82, -r * .5), (r * .6, 0), (r * .9, r * .36), (r * .3, r * .4), (0, r * .72),
                          (-r * .3, r * .4), (-r * .9, r * .36), (-r * .6, 0), (-r * .82, -r * .5), (-r * .28, -r * .42)], r * .1), colour)
        p.line(path('M', 0, -r * .6, 'L', 0, r), darker(colour, .3), max(1.5, r * .07), .6)

def spider(p, x, y, s):
    for side in (-1, 1):
        for k in (-.5, -.1, .3, .7):
            p.line(path('M', x + side * s * .7, y + k * s * .5, 'C', x + side * s * 1.3, y + k * s - s * .6, x + side * s * 1.6,
                        y + k * s - s * .2, x + side * s * 1.55, y + k * s + s * .45), '#5B3A9E', s * .11)
    p.fill(oval(x, y, s, s * .92), p.gradient([(0, '#B99CF5'), (.5, '#7550C4'), (1, '#43237E')], .36, .3, .8, round=True))
    for side in (-1, 1):
        p.fill(oval(x + side * s * .36, y - s * .14, s * .3, s * .34), '#FFFFFF')
        p.fill(oval(x + side * s * .32, y - s * .08, s * .16, s * .2), '#3A1B52')
        p.fill(oval(x + side * s * .32 - s * .05, y - s * .16, s * .06), '#FFFFFF')
    p.line(path('M', x - s * .3, y + s * .34, 'C', x - s * .1, y + s * .56, x + s * .1, y + s * .56, x + s * .3, y + s * .34),
           '#FFFFFF', s * .1)
    bow(p, x, y + s * .84, s * .32, '#FF7FA6')

# ------------------------------------------------------------------ the pieces
def garland():
    p = Picture(*GARLAND, origin=MARGIN)
    c = swag(0, 320, 12, 32)
    p.line(cord(c), darker(NIGHT, .1), 5); p.line(cord(c), '#B79CF2', 2)
    x, y, a = at(c, .5); string(p, x, y, 12, '#B79CF2'); pumpkin(p, x, y + 62, 58, 'laugh')
    for t, f in ((.24, -1), (.76, 1)): x, y, a = at(c, t); string(p, x, y, 18, '#B79CF2'); bat(p, x, y + 34, 17, BAT, f * 6)
    for t, colour in ((.1, '#8ADB6A'), (.37, '#FFC93C'), (.63, '#FF7FA6'), (.9, '#8ADB6A')):
        x, y, a = at(c, t); p.glow(x, y + 12, 20, colour=lighter(colour, .3), opacity=.5); ball(p, x, y + 11, 9, colour)
    for t in (0, 1): x, y, a = at(c, t); maple(p, x, y + 6, 19, '#FF8A2B', 160)
    p.save('garland.svg', corner=(0, 0))

def ground():
    p = Picture(*GROUND, origin=(MARGIN[0], 110))
    for i in range(34):
        maple(p, (i * 61) % 470 + 5, -2 + (i * 37) % 18 - 9, 11 + i % 3 * 3, ('#FF8A2B', '#F4B335', '#E5573D', '#C98BE0')[i % 4], i * 47)
    pumpkin(p, 84, 2, 78, 'laugh'); pumpkin(p, 146, 6, 52, 'wink', True, '#FFB03B')
    ghost(p, 272, 4, 50, 62, mood='laugh'); pumpkin(p, 404, 2, 66, 'oh'); sweet(p, 210, 0, 12, '#FF5F8F', 16)
    sweet(p, 334, 2, 12, '#39B9A8', -14); sweet(p, 458, 2, 11, '#B06FE0', 10)
    for i in range(12): maple(p, (i * 97) % 470 + 8, 8 + i % 3 * 3, 10, ('#F4B335', '#E5573D', '#FF8A2B')[i % 3], i * 71)
    p.save('ground.svg', corner=(0, -110))

def pattern():
    p = Picture(480, 330)
    for i, (x, y, r) in enumerate([(60, 60, 17), (200, 34, 20), (330, 80, 17), (440, 34, 16), (130, 160, 22), (270, 180, 17),
                                   (410, 176, 20), (50, 256, 16), (190, 284, 18), (350, 285, 22), (452, 280, 14)]):
        if i % 3 == 0:
            for side in (-1, 1):
                p.fill(path('M', x, y - r * .5, 'C', x + side * r * .6, y - r * 1.2, x + side * r * 1.6, y - r, x + side * r * 2.2,
                            y - r * .4, 'C', x + side * r * 1.6, y - r * .3, x + side * r * 1.4, y, x + side * r * 1.2, y + r * .3,
                            'C', x + side * r * .8, y, x + side * r * .4, y + r * .1, x, y + r * .7, 'Z'), '#5B3A9E', .26)
        elif i % 3 == 1: p.body.append('<g opacity=".5">'); moon(p, x, y, r); p.body.append('</g>')
        else: p.fill(star(x, y, r, .5), '#FFE48A', .5)
    p.save('pattern.svg', corner=(0, 0))

def hangings():
    p = Picture(200, 220, origin=(100, 0)); string(p, 0, 0, 130, '#B79CF2'); bat(p, 0, 158, 33); p.save('hang-0.svg', hang=(0, 0))
    p = Picture(130, 250, origin=(65, 0)); string(p, 0, 0, 180, '#B79CF2'); spider(p, 0, 204, 29); p.save('hang-1.svg', hang=(0, 0))
    p = Picture(150, 230, origin=(75, 0)); string(p, 0, 0, 110, '#B79CF2'); ghost(p, 0, 206, 78, 104, arms=True)
    hat(p, 6, 110, 70, turn=8); p.save('hang-2.svg', hang=(0, 0))

def charm():
    p = Picture(210, 124, origin=(105, 44))
    for x, t, c in ((-56, 30, '#E5573D'), (56, -30, '#E5573D'), (-34, 70, '#F4B335'), (34, -70, '#F4B335')): maple(p, x, 16, 24, c, t)
    bat(p, -50, 14, 17, turn=-10); bat(p, 50, 14, 17, turn=10); pumpkin(p, 0, 66, 78, 'laugh'); hat(p, 4, 2, 56, turn=6)
    p.save('charm.svg', middle=(0, 0))

def pillar():
    p = Picture(210, 200, origin=(105, 105))
    for i in range(10): maple(p, -80 + i * 18, math.sin(i * 1.9) * 14 - 4, 26, ('#E5573D', '#F4B335', '#FF8A2B')[i % 3], i * 49)
    pumpkin(p, 0, 50, 100, 'wink'); hat(p, 4, -34, 84, turn=7); string(p, 72, 0, 30, '#B79CF2', 2)
    spider(p, 72, 40, 14)
    p.save('pillar.svg', middle=(0, 0))

def window():
    p = Picture(340, 150, origin=(170, 132))
    moon(p, -104, -86, 30)
    pumpkin(p, -92, 0, 80, 'laugh'); ghost(p, 0, 0, 60, 84); pumpkin(p, 84, 0, 66, 'wink', True, '#FFB03B'); pumpkin(p, 138, 2, 44, 'oh')
    for i in range(9): maple(p, -150 + i * 38, 2, 12, ('#E5573D', '#F4B335', '#FF8A2B')[i % 3], i * 61)
    p.save('window.svg', foot=(0, 0))

def plant():
    p = Picture(220, 350, origin=(110, 328))
    face(p, 0, -58, 16, 'laugh')                                    # the pot laughs, and a hat sits on the leaves
    hat(p, 6, -236, 108, turn=-8); spider(p, 58, -150, 14); string(p, 58, -210, 46, '#F0E8FF', 2); bat(p, -62, -170, 15, turn=-14)
    p.save('plant.svg', foot=(0, 0))

def stands():
    p = Picture(330, 360, origin=(165, 340))                        # three pumpkins, the upper one with a hat
    p.floor_shadow(0, 0, 150); pumpkin(p, -70, 0, 150, 'laugh'); pumpkin(p, 76, 0, 138, 'wink', True, '#FFB03B')
    pumpkin(p, 4, -96, 132, 'laugh'); hat(p, 8, -204, 122, turn=7)
    p.save('stand-0.svg', foot=(0, 0))
    p = Picture(300, 330, origin=(150, 310))                        # a friendly kettle
    p.floor_shadow(0, 0, 110); p.glow(0, -230, 130, 90, '#B8F58A', .5)
    for x, y, r in ((-56, -214, 24), (0, -234, 32), (54, -216, 26), (-24, -262, 15), (34, -276, 18), (8, -298, 10)): ball(p, x, y, r, SLIME)
    for side in (-1, 1): p.solid(rounded(side * 56 - 12, -28, 24, 28, 8), darker(NIGHT, .3), 4)
    pot = curve([(-92, -186), (-118, -110), (-78, -26), (0, -12), (78, -26), (118, -110), (92, -186)], swing=.95)
    p.solid(pot, '#6A47B8', 11); p.solid(rounded(-112, -208, 224, 34, 17), '#8261D0', 7)
    p.fill(curve([(-84, -182), (-80, -140), (-66, -152), (-52, -120), (-36, -156), (-20, -180)], swing=.9), SLIME)
    face(p, 0, -98, 34, 'laugh')
    p.save('stand-1.svg', foot=(0, 0))
    p = Picture(270, 340, origin=(135, 320))                        # a ghost with a bag of sweets
    p.floor_shadow(0, 0, 96); ghost(p, -14, -10, 160, 220); hat(p, -8, -206, 130, turn=6)
    for i, (x, y, c) in enumerate([(64, -72, '#FF5F8F'), (92, -82, '#39B9A8'), (110, -66, '#FFC93C'), (78, -94, '#B06FE0')]):
        sweet(p, x, y, 15, c, i * 40 - 50)
    p.solid(taper(88, -64, 78, 62, 62, 9), PUMPKIN, 6); face(p, 88, -38, 12, 'laugh', cheeks=False)
    p.save('stand-2.svg', foot=(0, 0))
    p = Picture(244, 380, origin=(122, 360))                        # a street lamp with a bat
    p.floor_shadow(0, 0, 60); p.glow(0, -290, 100, colour='#FFE07A', opacity=.6)
    p.rod(path('M', 0, -10, 'L', 0, -250), 15, '#7550C4'); p.solid(taper(0, -34, 46, 78, 34, 10), '#6A47B8', 6)
    p.solid(polygon([(-44, -328), (44, -328), (32, -246), (-32, -246)], 9), '#FFD45E', 7, paint=p.gradient([(0, '#FFF9D8'), (1, '#FFC63B')],
        .5, .5, .6, round=True))
    p.solid(polygon([(-56, -322), (0, -360), (56, -322)], 9), '#6A47B8', 5)
    p.solid(rounded(-40, -252, 80, 14, 7), '#6A47B8', 4); face(p, 0, -290, 13, 'smile')
    bat(p, 52, -170, 24, turn=-8); maple(p, -44, -4, 17, '#E5573D', 20); maple(p, 46, -2, 15, '#F4B335', 70)
    p.save('stand-3.svg', foot=(0, 0))
    p = Picture(310, 240, origin=(155, 220))                        # a cart of pumpkins
    p.floor_shadow(0, 0, 130); pumpkin(p, -74, -84, 92, 'laugh'); pumpkin(p, 74, -84, 88, 'oh')
    pumpkin(p, 0, -88, 100, 'wink', True, '#FFB03B')
    p.wood(-126, -88, 252, 62, '#B0764A', 6, 12)
    for x in (-78, 78): p.solid(oval(x, -27, 30), '#6A47B8', 5); p.solid(oval(x, -27, 13), '#FFD45E', 3)
    p.save('stand-4.svg', foot=(0, 0))

def cupcake(p, x, y, w, cup, icing):
    """A cupcake; x, y is the middle of its foot."""
    b = taper(x, y - w * .46, w * .86, w * .6, w * .46, 8)
    p.solid(b, cup, 5)
    with p.inside(b):
        for k in range(-4, 5): p.line(path('M', x + k * w * .1, y - w * .5, 'L', x + k * w * .07, y), darker(cup, .3), 4, .4)
    for k, (dy, r) in enumerate(((.5, .5), (.68, .4), (.84, .28), (.97, .16))):
        p.solid(oval(x, y - w * dy, w * r, w * .15), lighter(icing, k * .08), 5)

def dishes():
    """Dishes for the cards of the fresh bar."""
    def card(name, draw):
        p = Picture(220, 220, origin=(110, 110)); p.floor_shadow(0, 92, 78); draw(p); p.save(f'dish-{name}.svg')
    def cookies(p):
        for x, y, r, t in ((-30, 22, 66, -12), (34, -20, 66, 10)):
            p.solid(oval(x, y, r), '#E0A15E', 7)
            p.fill(oval(x, y, r * .84), p.gradient([(0, '#FFB45E'), (1, '#FF8A2B')], .4, .3, .8, round=True))
            p.gloss(x - r * .6, y - r * .64, r * .6, r * .36, .5)
            face(p, x, y - 4, 19, 'laugh', cheeks=False)
            for k in (-1, 0, 1):
                p.line(path('M', x + k * 26, y - r * .74 + abs(k) * 8, 'C', x + k * 34, y - 20, x + k * 34, y + 20, x + k * 26,
                            y + r * .74 - abs(k) * 8), '#E5672A', 3, .5)
        p.line(path('M', 30, -78, 'L', 36, -96), '#5DA84A', 9)
    card('cookies', cookies)
    card('cupcake', lambda p: (cupcake(p, 0, 94, 138, '#FF9A3D', '#9A75E0'), bat(p, 0, -52, 24), sweet(p, -44, 16, 9, '#8ADB6A', 20),
                               sweet(p, 42, 20, 9, '#FF7FA6', -20)))
    def drink(p):
        p.line(path('M', 16, -10, 'L', 44, -92, 'L', 68, -98), '#FF7FA6', 10); glass = taper(0, -62, 118, 84, 152, 14)
        p.fill(glass, '#E9F7FF', .75)
        with p.inside(glass):
            p.fill(rounded(-70, -32, 140, 130, 2), [(0, '#C9F58A'), (1, '#5DBB4E')])
            [p.fill(oval(x, y, r), '#FFFFFF', .45) for x, y, r in ((-24, 10, 6), (22, 40, 8), (-10, 62, 5), (30, 4, 5))]
        face(p, 0, 22, 20, 'laugh'); p.line(glass, '#FFFFFF', 5, .8); p.gloss(-48, -50, 18, 110, .7); pumpkin(p, -48, -38, 46, 'wink')
    card('juces', drink)
    card('pumpkins', lambda p: pumpkin(p, 0, 92, 172))
    def sweets(p):
        for i, (x, y) in enumerate([(-46, -10), (0, -26), (46, -10), (-24, -40), (26, -44)]):
            sweet(p, x, y, 21, ('#FF5F8F', '#39B9A8', '#FFC93C', '#B06FE0', '#FF8A2B')[i], i * 43 - 60)
        pot = curve([(-70, -6), (-88, 34), (-54, 88), (0, 96), (54, 88), (88, 34), (70, -6)], swing=.95)
        p.solid(pot, '#6A47B8', 8); p.solid(rounded(-82, -18, 164, 24, 12), '#8261D0', 5); face(p, 0, 44, 20, 'laugh')
    card('sweetmeats', sweets)

def draw_all():
    begin('halloween')
    counter('#9A75E0', lambda p: (maple(p, 8, 9, 13, '#F4B335', 30), bat(p, 7, -2, 8)))
    ticket('#8A63D8', lambda p: (pumpkin(p, 0, -4, 82, 'laugh'), hat(p, 4, -66, 54, turn=6)))
    garland(); ground(); pattern(); hangings(); charm(); pillar(); window(); plant(); stands(); dishes()
    write_pieces()

if __name__ == '__main__': draw_all()

"""Decorations for the nail: polish, spray, glitter, stones and stencils. Stickers are icons."""
from common import *

POLISH = ['#F4558E', '#E4343F', '#FF7A59', '#FFB52E', '#FFE45C', '#6CCB5F', '#2DB8A9', '#4AA8FF', '#5A55D6', '#A565E8', '#FF9CC6',
          '#FFFFFF']
CAPS = ['#4B2C6B', GOLD, '#FFFFFF', PINK]

def glass(i):
    """Four bottles: round, square, a heart and a drop."""
    if i == 0: return oval(0, 40, 86, 78)
    if i == 1: return rounded(-74, -36, 148, 152, 34)
    if i == 2: return curve([(0, 118), (-70, 60), (-92, -4), (-60, -44), (0, -26), (60, -44), (92, -4), (70, 60)], swing=1.05)
    return curve([(0, -56), (38, -20), (80, 44), (70, 100), (0, 118), (-70, 100), (-80, 44), (-38, -20)])

def polish(i, colour):
    p = Picture(220, 300, origin=(110, 168))
    p.floor_shadow(4, 116, 92, 14, .3)
    cap = CAPS[(i // 4 + i) % 4]
    p.solid(taper(0, -154, 42, 56, 120, 12), cap, 7, True); p.gloss(-18, -142, 10, 80, .6)
    shape = glass(i % 4)
    p.solid(rounded(-34, -46, 68, 22, 8), lighter(cap, .3), 4)
    p.solid(shape, mix(colour, '#FFFFFF', .62) if colour != '#FFFFFF' else '#F3E6F0', 5, shade=.1)
    with p.inside(shape):
        with p.moved(0, 4, 0, .86): p.solid(shape, colour, 10, light=.2)
    p.gloss(-56, -6, 34, 62, .85); p.fill(oval(44, 84, 10, 6), '#FFFFFF', .5)
    p.save('polish-%d.svg' % i, centre=(0, 0), colour=colour)

def spray(i, colour):
    """A can with a pattern of its own."""
    p = Picture(220, 300, origin=(110, 168))
    p.floor_shadow(4, 116, 76, 13, .3)
    p.solid(taper(0, -156, 40, 46, 40, 10), '#FFFDFF', 5, True); p.fill(oval(-17, -140, 5), DARK, .7)
    p.solid(taper(0, -120, 80, 124, 42, 22), STEEL, 6, True)
    body = rounded(-66, -84, 132, 200, 20)
    p.solid(body, colour, 10, True)
    with p.inside(body):
        ink = '#FFFFFF' if colour != '#FFFFFF' else ROSE
        if i % 4 == 0:
            for k in range(5): p.line(path('M', -90, -40 + k * 42, 'L', 90, -70 + k * 42), ink, 12, .6)
        elif i % 4 == 1:
            for k in range(12): p.fill(oval(-48 + k % 3 * 48, -54 + k // 3 * 46 + k % 3 % 2 * 22, 12), ink, .65)
        elif i % 4 == 2:
            p.fill(heart(0, 16, 40), ink, .8)
        else:
            p.fill(star(0, 16, 52), ink, .8)
    p.gloss(-54, -68, 18, 160, .6)
    p.save('spray-%d.svg' % i, centre=(0, 0), colour=colour)

def snow(x, y, r):
    return ' '.join(polygon([(x + math.cos(a) * r - math.sin(a) * w, y + math.sin(a) * r + math.cos(a) * w),
                             (x + math.cos(a) * r + math.sin(a) * w, y + math.sin(a) * r - math.cos(a) * w),
                             (x - math.cos(a) * r + math.sin(a) * w, y - math.sin(a) * r - math.cos(a) * w),
                             (x - math.cos(a) * r - math.sin(a) * w, y - math.sin(a) * r + math.cos(a) * w)], w * .9)
                    for a in (0, math.pi / 3, 2 * math.pi / 3) for w in (r * .17,))

def petals(x, y, r, n=5, w=.42):
    return ' '.join(oval(x + math.sin(k * 2 * math.pi / n) * r * .56, y - math.cos(k * 2 * math.pi / n) * r * .56, r * w) for k in range(n))

def moon(x, y, r):
    return curve([(x + r * .4, y - r * .9), (x - r * .5, y - r * .7), (x - r * .9, y), (x - r * .5, y + r * .7), (x + r * .4, y + r * .9),
                  (x - r * .1, y + r * .4), (x - r * .22, y), (x - r * .1, y - r * .4)])

def drop(x, y, r):
    return curve([(x, y - r * 1.1), (x + r * .44, y - r * .3), (x + r * .72, y + r * .3), (x + r * .4, y + r * .82), (x, y + r * .95),
                  (x - r * .4, y + r * .82), (x - r * .72, y + r * .3), (x - r * .44, y - r * .3)])

def bow(x, y, r):
    return curve([(x, y - r * .12), (x + r * .5, y - r * .6), (x + r, y - r * .5), (x + r * .92, y), (x + r, y + r * .5),
                  (x + r * .5, y + r * .6), (x, y + r * .12), (x - r * .5, y + r * .6), (x - r, y + r * .5), (x - r * .92, y),
                  (x - r, y - r * .5), (x - r * .5, y - r * .6)])

GLITTER = [
    (star, SUN),
    (heart, '#FF6FA6'),
    (petals, '#FFFFFF'),
    (snow, '#9FE3FF'),
    (moon, '#C7B4FF'),
    (drop, '#6FE3D2'),
    (bow, '#FF8F6B'),
    (lambda x, y, r: oval(x, y, r * .8), '#FFD7F0'),
]

def glitter(i, shape, colour):
    """One piece of glitter: its left half is brighter, like foil."""
    p = Picture(100, 100, origin=(50, 50))
    d = shape(0, 0, 38)
    p.fill(d, p.gradient([(0, '#FFFFFF'), (.34, lighter(colour, .55)), (.52, colour), (.56, darker(colour, .2)), (1, lighter(colour, .2))],
                         0, 0, 1, 1))
    p.line(d, darker(colour, .35), 2, .4)
    if shape is petals: p.fill(oval(0, 0, 9), SUN)
    p.save('glitter-%d.svg' % i, centre=(0, 0))
    q = Picture(220, 300, origin=(110, 168))                                    # the glitter's jar
    q.floor_shadow(4, 116, 92, 14, .3)
    q.solid(taper(0, -150, 108, 122, 70, 16), GOLD if i % 2 else PINK, 8, True)
    jar = rounded(-86, -84, 172, 200, 50)
    q.solid(jar, '#EBDDF8', 8, light=.6)
    with q.inside(jar):
        mark = q.define('<path id="@" d="%s"/>' % shape(0, 0, 17))
        for k in range(26):
            x, y = -70 + k * 53 % 142, -30 + k * 37 % 136
            q.body.append('<use xlink:href="#%s" transform="translate(%d %d) rotate(%d)" fill="%s"/>' % (mark, x, y, k * 47 % 80 - 40,
                (colour, lighter(colour, .5), darker(colour, .2))[k % 3]))
    q.gloss(-70, -64, 26, 150, .8)
    q.save('jar-%d.svg' % i, centre=(0, 0))

STONES = [
    (regular(10, 66), '#FF5C95'),
    (regular(8, 50, 72, 22.5), '#3FC8F4'),
    ([(0, -76), (36, -22), (54, 24), (34, 62), (0, 74), (-34, 62), (-54, 24), (-36, -22)], '#7B6BF0'),
    ([(0, 70), (-44, 28), (-72, -14), (-58, -52), (-26, -58), (0, -36), (26, -58), (58, -52), (72, -14), (44, 28)], '#F0354F'),
    ([(-46, -64), (46, -64), (64, -44), (64, 44), (46, 64), (-46, 64), (-64, 44), (-64, -44)], '#33B98A'),
    ([(0, -72), (22, -26), (70, -22), (34, 12), (46, 62), (0, 36), (-46, 62), (-34, 12), (-70, -22), (-22, -26)], '#FFC22E'),
    ([(0, -76), (52, 0), (0, 76), (-52, 0)], '#C06BF0'),
    ([(0, -62), (72, -24), (56, 56), (-56, 56), (-72, -24)], '#FF8A4C'),
]

def stone(i, shape, colour):
    p = Picture(180, 180, origin=(90, 90))
    with p.moved(4, 7): p.fill(polygon(shape, 5), PLUM, .3)
    p.gem(shape, colour, .52, (5, 1, 3), .25)
    x, y = (sum(q[k] for q in shape) / len(shape) for k in (0, 1)); p.fill(star(x - 30, y - 32, 22, .28, 4, .02), '#FFFFFF', .95)
    p.save('stone-%d.svg' % i, centre=(0, 0))

def pearl():
    p = Picture(180, 180, origin=(90, 90)); p.fill(oval(5, 9, 62), PLUM, .26); p.solid(oval(0, 0, 62), '#FFEFF6', 12)
    p.gloss(-42, -44, 40, 30, 1); p.fill(oval(18, 30, 20, 12), '#FFD3E6', .7)
    p.save('stone-8.svg', centre=(0, 0))
    p = Picture(180, 180, origin=(90, 90))
    for k in range(6):
        a = k * math.pi / 3
        with p.moved(math.cos(a) * 44, math.sin(a) * 44):
            p.solid(oval(0, 0, 27), '#8FD8FF' if k % 2 else '#FF9CC6', 6); p.gloss(-15, -16, 16, 12)
    p.solid(oval(0, 0, 27), GOLD, 6); p.gloss(-15, -16, 16, 12)
    p.save('stone-9.svg', centre=(0, 0))

def stencils():
    """Stencils in white: the child chooses the colour. Each is as large as the nail."""
    def save(i, *shapes, lines=(), inside=None):
        p = Picture(440, 560, origin=(220, 280))
        for d in shapes: p.fill(d, '#FFFFFF')
        with p.inside(inside or rounded(-220, -280, 440, 560, 1)):
            for d, w in lines: p.line(d, '#FFFFFF', w)
        p.save('stencil-%d.svg' % i, centre=(0, 0), goes_on=True)
    save(0, curve([(-206, -262), (206, -262), (204, -110), (110, -160), (0, -176), (-110, -160), (-204, -110)], swing=.8))
    save(1, *[polygon([(-220, y), (220, y - 110), (220, y - 56), (-220, y + 54)], 4) for y in range(-190, 320, 116)])
    save(2, *[oval(-150 + k % 4 * 100, -220 + k // 4 * 88 + k % 2 * 44, 30) for k in range(24)])
    save(3, *[heart(x, y, r) for x, y, r in ((-90, -150, 62), (96, -60, 70), (-84, 60, 74), (80, 170, 58))])
    save(4, lines=[(path('M', -200, y, 'L', -120, y + 66, 'L', -40, y, 'L', 40, y + 66, 'L', 120, y, 'L', 200, y + 66), 24)
                   for y in (-190, -90, 10, 110)])
    net = [(path('M', x, -270, 'L', x + way * 330, 270), 13) for way in (1, -1) for x in range(-520, 521, 104)]
    save(5, lines=net, inside=rounded(-204, -262, 408, 524, 110))
    save(6, *[petals(x, y, r) for x, y, r in ((-80, -130, 106), (92, 20, 96), (-76, 160, 88))])
    spots = [(-130, -190), (10, -200), (132, -150), (-60, -90), (70, -50), (-150, 0), (-20, 30), (130, 60), (-90, 130), (50, 150),
             (-20, 226), (150, 190), (-160, 216)]
    save(7, lines=[(curve([(x - 30, y + 14), (x - 26, y - 22), (x + 14, y - 30), (x + 34, y)], False), 20)
                   for x, y in spots] + [(curve([(x + 22, y + 26), (x, y + 32), (x - 12, y + 28)], False), 18) for x, y in spots])
    save(8, star(0, -10, 190))
    save(9, curve([(-204, 120), (-150, 70), (-90, 110), (-30, 60), (30, 110), (90, 60), (150, 110), (204, 70), (196, 200), (110, 262),
                   (0, 270), (-110, 262), (-196, 200)], swing=.9), *[oval(x, y, 16) for x, y in ((-150, 20), (-30, 8), (90, 10), (170, 24),
                   (-90, 50), (30, 50))])

def signs():
    """The categories' own signs, where no tool says it: mixing colours and the stencil."""
    p = Picture(220, 220, origin=(110, 110))
    for k, c in enumerate((PINK, SUN, TEAL)):
        arm = curve([(0, 0), (30, -60), (92, -50), (84, 20), (60, 44), (66, -6), (40, -22)], swing=1.1)
        a = k * 120
        p.body.append('<g transform="rotate(%d)">' % a); p.solid(arm, c, 7); p.body.append('</g>')
    p.gloss(-40, -70, 50, 22, .5)
    p.save('sign-mix.svg', centre=(0, 0))
    p = Picture(220, 220, origin=(110, 110))
    p.solid(rounded(-84, -92, 168, 184, 26), '#FFFDFF', 8)
    p.fill(heart(-30, -20, 34), PINK); p.fill(star(36, -34, 32), VIOLET); p.fill(petals(2, 46, 42), TEAL)
    p.save('sign-stencil.svg', centre=(0, 0))

def all_decor():
    for i, c in enumerate(POLISH): polish(i, c); spray(i, c)
    for i, g in enumerate(GLITTER): glitter(i, *g)
    for i, s in enumerate(STONES): stone(i, *s)
    pearl(); stencils(); signs()

"""The cosmetics workshop on a late evening: a wall of ruby silk, a mirror with bulbs, pots of pigment in lit niches, and a table of
lapis."""
from common import *

EDGE, FRONT = 560, 990                                                               # the table's far and near edge
RUBY, NIGHT, LAPIS = '#A8315C', '#3A1040', '#2C3FA6'
MIRROR, WIDE, HIGH = (950, 286), 318, 274                                            # the glass: its middle, half width and half height
PIGMENTS = ('#F2476F', '#FF9B3D', '#FFD24A', '#35B7A6', '#4A7DF0', '#9A5CE0', '#F58FC0', '#7FC45A')

def ring(k, petals=0, deep=0, n=72):
    """An outline round the mirror; with petals it is scalloped."""
    return [(MIRROR[0] + WIDE * k * r * math.sin(a), MIRROR[1] - HIGH * k * r * math.cos(a))
            for a, r in ((i * math.tau / n, 1 + deep * abs(math.sin(i * math.pi * petals / n)) ** .6) for i in range(n))]

def mirror(p):
    """The mirror, which shows the window across the room: dusk, and the first lamps of the town, out of focus."""
    with p.moved(10, 20): p.fill(curve(ring(1.17, 16, .07, 128)), NIGHT, .45)
    frame = curve(ring(1.17, 16, .07, 128)); p.solid(frame, '#E0567F', 14, light=.3)
    p.line(curve(ring(1.03)), '#8E2A55', 16, .5); p.line(curve(ring(1.01)), '#E9A24C', 17)
    p.line(curve(ring(1.03)), '#FFE7B0', 5, .9)
    glass = curve(ring(.98)); dice = random.Random(6)
    p.fill(glass, [(0, '#27266E'), (.36, '#5A3A92'), (.62, '#B3528F'), (.8, '#E98078'), (1, '#8A3B6E')])
    with p.inside(glass):
        x, y = MIRROR; p.glow(x + 70, y + 120, 300, 120, '#FFC98F', .75)
        hills = curve([(x - 340, y + 130), (x - 190, y + 96), (x - 40, y + 128), (x + 130, y + 92), (x + 340, y + 134)],
                      closed=False) + ' ' + path('L', x + 340, y + 320, 'L', x - 340, y + 320, 'Z')
        p.fill(hills, [(0, '#7A3F8C'), (1, '#3E2468')])
        for c, n, low, o in (('#FFD79A', 15, 104, .5), ('#FF9FB8', 9, 120, .42), ('#9FE0E8', 6, 110, .34)):
            for _ in range(n):
                a, b, r = x + dice.uniform(-290, 290), y + dice.uniform(low, 230), dice.uniform(8, 22)
                p.fill(oval(a, b, r), p.gradient([(0, c, o * .7), (.8, c, o), (1, c, 0)], .5, .5, .5, round=True))
        p.fill(' '.join(oval(x + dice.uniform(-280, 280), y - dice.uniform(60, 260), dice.uniform(1.2, 3)) for _ in range(34)),
               '#FFF3DC', .8)
        for a, w in ((-250, 70), (-150, 24), (120, 46)):
            p.fill(polygon([(x + a, y + 290), (x + a + w, y + 290), (x + a + w + 190, y - 290), (x + a + 190, y - 290)], 1), '#FFFFFF', .07)
        p.line(glass, NIGHT, 22, .3)

def bulbs(): return [ring(1.115, n=16)[i] for i in range(16) if not 6 < i < 10]

def pot(p, x, y, w, colour, kind):
    """Pigment: an open bowl with its heap, a jar full of it, or a round cake in a golden tin."""
    c = mix(colour, RUBY, .2); p.fill(oval(x + 5, y, w * .58, w * .09), NIGHT, .4)
    if kind == 0:
        p.fill(curve([(x - w * .42, y - w * .36), (x - w * .2, y - w * .62), (x + w * .02, y - w * .78), (x + w * .22, y - w * .6),
                      (x + w * .42, y - w * .36), (x, y - w * .24)]), [(0, lighter(c, .42)), (1, darker(c, .16))])
        p.solid(path('M', x - w * .5, y - w * .4, 'C', x - w * .46, y - w * .08, x - w * .26, y, x - w * .16, y, 'L', x + w * .16, y,
                     'C', x + w * .26, y, x + w * .46, y - w * .08, x + w * .5, y - w * .4, 'C', x + w * .2, y - w * .3, x - w * .2,
                     y - w * .3, x - w * .5, y - w * .4, 'Z'), '#E5A878', 5, light=.35)
    elif kind == 1:
        h = w * 1.25; p.fill(rounded(x - w * .42, y - h, w * .84, h, w * .16), '#FFE3D0', .3)
        inner = rounded(x - w * .36, y - h * .74, w * .72, h * .7, w * .12)
        p.fill(inner, [(0, lighter(c, .3)), (.2, c), (1, darker(c, .3))])
        p.line(rounded(x - w * .42, y - h, w * .84, h, w * .16), '#FFE9DA', 3, .55)
        p.fill(rounded(x - w * .3, y - h * .84, w * .09, h * .7, w * .04), '#FFFFFF', .5)
        p.solid(rounded(x - w * .44, y - h - 10, w * .88, 19, 8), '#D9944A', 4)
        p.solid(oval(x, y - h - 14, 7), '#D9944A', 3)
    else:
        p.solid(oval(x, y - w * .5, w * .5), '#D9944A', 5, light=.5)
        p.fill(oval(x, y - w * .5, w * .41), p.gradient([(0, lighter(c, .45)), (.6, c), (1, darker(c, .25))], .35, .3, .75, round=True))
        p.line(form('flower', w * .22, w * .22, x, y - w * .5), lighter(c, .6), 3.5, .6)

def niche(p, x, seed):
    """A niche with three boards of pots and a lamp in its top; x is its middle."""
    w, top, low = 340, 74, 528; r = w / 2
    shape = path('M', x - r, low, 'L', x - r, top + r, 'C', x - r, top + r * .42, x - r * .58, top, x, top, 'C', x + r * .58, top, x + r,
                 top + r * .42, x + r, top + r, 'L', x + r, low, 'Z')
    with p.moved(6, 12): p.line(shape, NIGHT, 26, .35)
    p.line(shape, '#C97A4C', 22); p.line(shape, '#FFD9A0', 5, .8); p.fill(shape, [(0, '#8E2C52'), (1, '#5A1846')])
    with p.inside(shape):
        p.glow(x, top + 30, 230, 330, '#FFB867', .85); p.glow(x, top + 18, 70, 40, '#FFF3CF', .9)
        p.fill(rounded(x - 38, top - 12, 76, 24, 10), '#FFE9B8')
        for row, (y, size, n) in enumerate(((252, 62, 3), (388, 72, 4), (526, 84, 3))):
            p.fill(rounded(x - r, y + 8, w, 46, 1), [(0, NIGHT, .5), (1, NIGHT, 0)])
            for i in range(n):
                pot(p, x + (i - (n - 1) / 2) * (w - 40) / n, y, size, PIGMENTS[(i * 3 + row * 2 + seed) % 8], (i + row + seed) % 3)
            if row < 2: p.solid(rounded(x - r - 6, y, w + 12, 13, 4), '#C9794C', 4)

def wall(p):
    p.fill(rounded(0, 0, 1920, EDGE + 6, .1), [(0, '#4A1446'), (.5, '#8A2853'), (1, RUBY)])
    fans = ' '.join(path('M', x, y + 34, 'C', x - 44, y + 10, x - 34, y - 40, x, y - 44, 'C', x + 34, y - 40, x + 44, y + 10, x, y + 34,
                         'Z') for j, y in enumerate(range(20, EDGE, 62)) for x in range(j % 2 * 48, 1960, 96))
    p.line(fans, '#FFB08A', 2.6, .17); p.glow(*MIRROR, 760, 520, '#FF9A62', .62)
    for x in (242, 1668): niche(p, x, int(x > 999) * 3)
    mirror(p)
    p.solid(rounded(-10, 524, 1940, 16, 5), '#E2A052', 4); p.fill(rounded(0, 540, 1920, 24, .1), [(0, '#5A1846'), (1, '#3A1040')])

def lapis(p):
    """Deep blue stone with clouds, flecks and veins of gold; the bulbs shine in it."""
    y, h = EDGE, FRONT + 12 - EDGE; top = rounded(0, y, 1920, h, .1); dice = random.Random(14)
    p.fill(top, [(0, '#1D2470'), (.14, LAPIS), (.6, '#2A38A0'), (1, '#171C63')])
    for c, n, o in (('#5E86F2', 22, .2), ('#101450', 18, .26), ('#7FB0FF', 10, .14)):
        for _ in range(n):
            a, b = dice.uniform(-40, 1960), y + 24 + (h - 30) * dice.random(); k = .5 + (b - y) / h
            p.fill(oval(a, b, dice.uniform(70, 190) * k, dice.uniform(10, 26) * k), p.gradient([(0, c, o), (1, c, 0)], .5, .5, .5,
                round=True))
    for x, b, n, lean in ((-30, 640, 8, 9), (330, 600, 5, 13), (1150, 620, 9, 12), (700, 900, 9, -6), (-40, 930, 7, -9), (1420, 900, 7, 5)):
        spots = [(x + i * dice.uniform(64, 84), b + i * lean + dice.uniform(-15, 15)) for i in range(n)]
        line = curve(spots, closed=False); p.line(line, '#FFCF7A', 7, .1); p.line(line, '#F2C069', 2.6, .6)
    p.fill(' '.join(oval(dice.uniform(0, 1920), b, 1.4 + (b - y) * .005, 1 + (b - y) * .003) for b in [y + 30 + (h - 40) * dice.random()
        for _ in range(170)]), '#FFDC94', .7)
    for x, _ in bulbs():
        k = (x - MIRROR[0]) * .16
        p.fill(polygon([(x - 12, y + 8), (x + 12, y + 8), (x + 30 + k, 800), (x - 30 + k, 800)], [2, 2, 26, 26]),
               [(0, '#FFD08A', .34), (1, '#FF9A6A', 0)])
    p.glow(950, 826, 780, 190, '#93A8FF', .62); p.glow(950, 640, 620, 80, '#FFB58A', .4)
    p.fill(top, p.gradient([(0, '#0E0F45', 0), (.6, '#0E0F45', 0), (1, '#0E0F45', .5)], .5, .5, .76, round=True))
    p.fill(rounded(0, y, 1920, 7, .1), [(0, '#FFE3A8'), (1, '#C98B4A')])
    p.fill(rounded(0, y + 7, 1920, 26, .1), [(0, NIGHT, .55), (1, NIGHT, 0)])
    p.fill(rounded(0, 966, 1920, 7, .1), [(0, '#FFE0A0'), (1, '#C98B4A')], .8)

def brushes(p):
    """A golden tray with pots and a cup of brushes; x, y 0 is its foot."""
    p.floor_shadow(8, 0, 150, 22, .7); p.solid(oval(0, -8, 138, 22), '#D9944A', 6, light=.5); p.fill(oval(0, -12, 120, 15), '#8E4A3E', .6)
    for x, tilt, long, c, tip in ((-70, -17, 150, '#F5D9C0', '#7A3F5C'), (-50, -6, 176, '#E0567F', '#4A2350'),
                                  (-26, 5, 160, '#F5D9C0', '#C75A4C'), (-8, 16, 142, '#2F9FA0', '#7A3F5C')):
        with p.moved(x, -70, tilt):
            p.solid(rounded(-5, -long + 44, 10, long - 20, 4), c, 3, True)
            p.solid(rounded(-8, -long + 30, 16, 24, 3), '#E9B45E', 3, True)
            p.fill(path('M', -9, -long + 32, 'C', -20, -long + 2, -9, -long - 18, 0, -long - 22, 'C', 9, -long - 18, 20, -long + 2, 9,
                        -long + 32, 'Z'), [(0, lighter(tip, .5)), (1, tip)])
    p.solid(taper(-40, -98, 92, 78, 88, 10), '#2F8F98', 7, True, light=.4)
    p.fill(rounded(-84, -84, 88, 9, 2), '#FFE0A0', .8); p.fill(heart(-40, -46, 15), '#FFE0A0', .9)
    for x, y, w, c, k in ((42, -20, 74, '#F2476F', 0), (96, -6, 62, '#FFC23D', 0)): pot(p, x, y, w, c, k)

def cat():
    """A cat that sleeps on a cushion of silk; 0, 0 is the foot. Its head is at the right, where open panels hide all of its face."""
    p = Picture(360, 250, origin=(180, 226)); p.floor_shadow(8, -6, 166, 22, .7)
    with p.moved(flip=True): sleeping(p, '#F0A066')
    p.face = (74, -92)
    p.save('evening-nods.svg', foot=(0, 0))

def sleeping(p, c):
    """The cat and its cushion, with the head at the left."""
    p.solid(path('M', -150, -50, 'C', -120, -78, 120, -78, 150, -50, 'C', 172, -30, 160, -6, 132, -8, 'C', 60, 2, -60, 2, -132, -8,
                 'C', -160, -6, -172, -30, -150, -50, 'Z'), '#2FA39C', 11, light=.35)
    p.line(path('M', -140, -30, 'C', -60, -14, 60, -14, 140, -30), '#BFF2E0', 4, .45)
    for s in (-1, 1): p.solid(oval(s * 154, -28, 11), '#E9B45E', 4)
    p.solid(path('M', -98, -50, 'C', -120, -104, -66, -154, 14, -152, 'C', 92, -150, 134, -106, 122, -58, 'C', 112, -36, -84, -34, -98, -50,
                 'Z'), c, 12, light=.4)
    for x, t in ((24, 0), (56, 12), (86, 26)):
        p.line(path('M', x, -148 + t, 'C', x + 8, -132 + t, x + 8, -118 + t, x + 2, -104 + t), '#C9683F', 9, .6)
    p.line(path('M', 112, -62, 'C', 96, -32, 10, -30, -34, -46), darker(c, .2), 30)
    p.line(path('M', 112, -64, 'C', 96, -36, 10, -34, -34, -49), lighter(c, .16), 22)
    p.line(path('M', -26, -48, 'L', -36, -51), '#FFF0DC', 24)
    for s in (-1, 1):
        with p.moved(-74, -92):
            p.solid(polygon([(s * 12, -38), (s * 46, -62), (s * 50, -16)], 9), c, 6)
            p.fill(polygon([(s * 24, -36), (s * 41, -50), (s * 43, -24)], 6), '#F58FA0', .8)
    p.solid(path('M', -132, -86, 'C', -132, -124, -106, -134, -74, -134, 'C', -42, -134, -16, -124, -16, -86, 'C', -16, -54, -44, -44, -74,
                 -44, 'C', -104, -44, -132, -54, -132, -86, 'Z'), c, 9, light=.42)
    p.fill(oval(-74, -64, 27, 17), '#FFF0DC', .95)
    p.line(' '.join(path('M', -74 + x, -130, 'L', -74 + x * .8, -114) for x in (-14, 0, 14)), '#C9683F', 7, .6)
    for s in (-1, 1):
        p.line(path('M', -74 + s * 38, -86, 'C', -74 + s * 34, -76, -74 + s * 22, -76, -74 + s * 18, -85), DARK, 5)
        p.fill(oval(-74 + s * 42, -68, 9, 6), '#F5708C', .45)
    p.fill(heart(-74, -70, 6), '#E0567F')
    p.line(path('M', -84, -60, 'C', -80, -54, -75, -55, -74, -61, 'C', -73, -55, -68, -54, -64, -60), DARK, 3)

def silk():
    """A curtain of silk, gathered by a tassel; 0, 0 is where it hangs."""
    p = Picture(250, 590, origin=(125, 20)); c = '#F07A62'
    shape = path('M', -92, -20, 'C', -88, 120, -40, 230, -26, 318, 'C', -40, 400, -92, 470, -100, 548, 'C', -64, 566, -40, 540, -10, 556,
                 'C', 24, 572, 50, 542, 100, 548, 'C', 88, 470, 42, 400, 28, 318, 'C', 42, 230, 90, 120, 94, -20, 'Z')
    p.solid(shape, c, 12, True, light=.3, shade=.4)
    with p.inside(shape):
        for a, b, w, tone, o in ((-62, -66, 22, '#8E2450', .5), (-26, -34, 16, '#FFD9A8', .55), (4, 8, 22, '#8E2450', .45),
                                 (36, 40, 15, '#FFD9A8', .5), (66, 76, 24, '#8E2450', .5)):
            p.line(path('M', a, -20, 'C', a, 120, a * .3, 230, a * .26, 318, 'C', a * .3, 400, b, 470, b, 580), tone, w, o)
        p.fill(shape, [(0, NIGHT, .4), (.3, NIGHT, 0), (.8, NIGHT, 0), (1, NIGHT, .3)])
    p.solid(rounded(-34, 306, 70, 24, 11), '#E9B45E', 5, light=.5)
    p.line(path('M', 20, 326, 'C', 34, 350, 36, 366, 36, 384), '#E9B45E', 6); p.solid(oval(36, 388, 11), '#FFD88A', 4)
    p.solid(taper(36, 396, 16, 30, 44, 4), '#E9B45E', 4, True)
    p.save('evening-swings.svg', hang=(0, 0))

def bulb():
    """The light round one bulb: it comes and goes."""
    p = Picture(150, 150, origin=(75, 75)); p.glow(0, 0, 74, colour='#FFD28A', opacity=.85); p.save('evening-glows.svg', centre=(0, 0))

def room():
    p = Picture(1920, 1000); wall(p); lapis(p)
    for x, y in bulbs(): p.bulb(x, y, 17, colour='#FFC25A')
    with p.moved(452, 652): brushes(p)
    p.save('evening-room.svg', corner=(0, 0), swings=[(520, 0), (1384, 0)], nods=[(1650, 676)], glows=bulbs()[::2])

def front():
    """The table's lip, and drawers below it."""
    p = Picture(1920, 96, origin=(0, -990)); p.fill(rounded(0, 1020, 1920, 70, .1), [(0, NIGHT), (1, '#7A2450')])
    for x in range(0, 1920, 320):
        p.solid(rounded(x + 14, 1040, 292, 70, 14), '#C23F68', 7); p.solid(oval(x + 160, 1070, 15, 11), '#E9B45E', 4)
    p.solid(rounded(-40, 990, 2000, 44, 20), '#3B52BC', 10, light=.5)
    p.rod(path('M', -10, 1034, 'L', 1930, 1034), 7, '#E9B45E'); p.save('evening-front.svg', corner=(0, 990))

def showcase():
    """The podium between curtains on which the child's own piece is shown in the end. It covers every screen."""
    p = Picture(2400, 1080, origin=(1200, 540)); dice = random.Random(8)
    p.fill(rounded(-1200, -540, 2400, 1080, .1), [(0, '#2A0F45'), (.55, '#7A2452'), (.76, '#B8456A'), (.77, '#4A1446'), (1, '#2E1042')])
    for c, n, o in (('#FFC98A', 22, .34), ('#FF8FB0', 14, .3), ('#A58CF5', 10, .3)):
        for _ in range(n):
            a, b, r = dice.uniform(-760, 760), dice.uniform(-420, 230), dice.uniform(10, 40)
            p.fill(oval(a, b, r), p.gradient([(0, c, o * .5), (.85, c, o), (1, c, 0)], .5, .5, .5, round=True))
    p.glow(0, 20, 760, 560, '#FFB77A', .75)
    for x, w, o in ((-500, 130, .3), (500, 130, .3), (0, 190, .34)):
        p.fill(polygon([(x - 14, -560), (x + 14, -560), (w * 1.7, 400), (-w * 1.7, 400)], 1), [(0, '#FFF0C8', o), (1, '#FFE0A8', 0)])
    for s in (-1, 1):                                                                  # curtains
        shape = path('M', s * 1240, -560, 'L', s * 560, -560, 'C', s * 600, -260, s * 860, -60, s * 930, 90, 'C', s * 900, 260, s * 830,
                     400, s * 800, 560, 'L', s * 1240, 560, 'Z')
        p.fill(shape, p.gradient([(0, '#E0567F'), (.5, '#A8315C'), (1, '#5A1846')], .5 - s * .5, 0, .5 + s * .5, .2))
        with p.inside(shape):
            for i in range(8):
                a = 600 + i * 84
                p.line(path('M', s * a, -560, 'C', s * (a + 50), -260, s * (930 + i * 34), -60, s * (944 + i * 34), 90,
                            'C', s * (930 + i * 36), 260, s * (850 + i * 50), 400, s * (830 + i * 54), 570), ('#4A1446', '#FF9FA8')[i % 2],
                       (34, 20)[i % 2], (.42, .4)[i % 2])
        p.line(path('M', s * 918, 76, 'C', s * 1000, 118, s * 1120, 128, s * 1240, 108), darker('#E9B45E', .3), 30)
        p.line(path('M', s * 918, 72, 'C', s * 1000, 114, s * 1120, 124, s * 1240, 104), '#FFD88A', 18)
    p.floor_shadow(0, 486, 640, 66, .9)
    for rx, y, h, c in ((560, 420, 54, '#C23F68'), (450, 376, 40, LAPIS)):
        p.disc(0, y, rx, h, c, mix(c, '#FFFFFF', .12), .15); p.line(oval(0, y, rx, rx * .15), '#E9B45E', 8)
        p.line(oval(0, y - 2, rx, rx * .15), '#FFE7B0', 3, .8)
    p.glow(0, 376, 400, 54, '#B9C6FF', .6)
    for i in range(13): a = (i - 6) * .22; p.bulb(math.sin(a) * 548, 450 + math.cos(a) * 82, 12, colour='#FFC25A')
    for i in range(18):
        x, y, s = (i % 2 * 2 - 1) * dice.uniform(590, 800), dice.uniform(400, 530), dice.uniform(.7, 1.3)
        p.fill(curve([(x - 17 * s, y), (x, y - 8 * s), (x + 17 * s, y - 2), (x, y + 8 * s)]),
               dice.choice(('#FF8FA8', '#F2607F', '#FFC2CE')), .9)
    p.save('showcase.svg', centre=(0, 0))

def all_room(): room(); front(); cat(); silk(); bulb(); showcase()
if __name__ == '__main__': all_room(); write_pieces()

"""The jeweller's boutique on a blue evening: lit showcases, velvet, and the street behind its great windows.

It is drawn on the stage's 1920 x 1080, and reaches beyond it for wide screens. What moves in it are pictures of their own.
"""
from common import *

LEFT, TOP, W, H = -340, -80, 2600, 1240
FAR, NEAR = 740, 1046                                                               # the edges of the counter
PLUM_WALL, BRASS, NIGHT, VELVET = '#6A1F62', '#E9B45E', '#190B3C', '#0C7A78'


def band(y, h): return rounded(LEFT, y, W, h, .1)


def gem(p, x, y, r, c):
    """A brilliant from the side."""
    p.fill(polygon([(x - r * .62, y - r * .7), (x + r * .62, y - r * .7), (x + r, y - r * .2), (x, y + r), (x - r, y - r * .2)], r * .08),
           p.gradient([(0, lighter(c, .6)), (.5, c), (1, darker(c, .35))], .2, 0, .8, 1))
    p.fill(polygon([(x - r * .36, y - r * .2), (x + r * .36, y - r * .2), (x, y + r)], .1), '#FFFFFF', .36)
    p.fill(polygon([(x - r * .62, y - r * .7), (x - r * .1, y - r * .7), (x - r * .36, y - r * .2), (x - r, y - r * .2)], .1),
           '#FFFFFF', .6)


# ------------------------------------------------------------------ what the showcases hold; x, y is the foot
def bust(c):
    def draw(p, x, y):
        p.fill(oval(x, y, 50, 7), NIGHT, .35)
        p.solid(curve([(x, y - 132), (x + 17, y - 100), (x + 48, y - 62), (x + 38, y - 14), (x, y - 4), (x - 38, y - 14), (x - 48, y - 62),
                       (x - 17, y - 100)]), '#8E3C86', 8, light=.4)
        p.line(path('M', x - 30, y - 84, 'C', x - 22, y - 40, x + 22, y - 40, x + 30, y - 84), '#FFE2A0', 5)
        [p.fill(oval(x + s * 17, y - 56, 5), '#FFFFFF', .95) for s in (-1, 1)]; gem(p, x, y - 38, 14, c)
    return draw


def ring(c):
    def draw(p, x, y):
        p.fill(oval(x, y, 46, 6), NIGHT, .35)
        p.solid(polygon([(x - 40, y - 78), (x + 40, y - 78), (x + 36, y - 34), (x - 36, y - 34)], 10), darker(c, .3), 5)
        p.fill(polygon([(x - 31, y - 71), (x + 31, y - 71), (x + 28, y - 36), (x - 28, y - 36)], 7), '#FFF3DC')
        p.line(oval(x, y - 38, 16), '#F0B23E', 6); p.solid(rounded(x - 41, y - 36, 82, 36, 9), c, 6, light=.45); gem(p, x, y - 62, 12, c)
    return draw


def tiara(c):
    def draw(p, x, y):
        p.fill(oval(x, y, 54, 7), NIGHT, .35)
        p.solid(curve([(x - 52, y - 12), (x - 26, y - 30), (x + 26, y - 30), (x + 52, y - 12), (x + 28, y), (x - 28, y)]), c, 6, light=.45)
        p.line(path('M', x - 40, y - 28, 'C', x - 50, y - 74, x - 34, y - 80, x - 24, y - 50, 'C', x - 18, y - 96, x + 18, y - 96, x + 24,
                    y - 50, 'C', x + 34, y - 80, x + 50, y - 74, x + 40, y - 28, 'C', x + 20, y - 18, x - 20, y - 18, x - 40, y - 28),
               '#FFD67A', 6)
        for dx, dy in ((-40, -74), (0, -88), (40, -74)): p.fill(oval(x + dx, y + dy, 6), '#FFFFFF')
        gem(p, x, y - 46, 12, '#FF7FB0')
    return draw


def showcase(p, x, rows, w=360, y=92, h=560):
    """A cabinet of brass and glass, lit from inside."""
    with p.moved(14, 12): p.fill(rounded(x - w / 2 - 16, y - 16, w + 32, h + 32, [w * .3, w * .3, 14, 14]), NIGHT, .4)
    p.glow(x, y + h * .45, w * .86, h * .68, '#FFB84A', .42)
    p.solid(rounded(x - w / 2 - 16, y - 16, w + 32, h + 32, [w * .3, w * .3, 14, 14]), BRASS, 9, light=.5, shade=.35)
    inner = rounded(x - w / 2, y, w, h, [w * .26, w * .26, 6, 6]); p.fill(inner, [(0, '#FFD98A'), (.4, '#F0975C'), (1, '#B54A62')])
    with p.inside(inner):
        p.glow(x, y + 20, w * .7, 250, '#FFF6C8', .95)
        p.fill(inner, p.gradient([(0, NIGHT, .3), (.16, NIGHT, 0), (.84, NIGHT, 0), (1, NIGHT, .3)], 0, 0, 1, 0))
        for i, things in enumerate(rows):
            floor = y + h - (len(rows) - 1 - i) * 178 - 12
            p.fill(rounded(x - w / 2, floor - 6, w, 60, .1), [(0, '#5A1A4E', .5), (1, '#5A1A4E', 0)])
            for k, thing in enumerate(things): thing(p, x - w / 2 + 12 + (k + .5) * (w - 24) / len(things), floor - 2)
            p.fill(rounded(x - w / 2, floor, w, 12, 2), [(0, '#FFF9E0'), (1, '#E79A6A')])
        for a, b, o in ((.1, .2, .2), (.3, .35, .16)):
            p.fill(polygon([(x - w * .5 + w * a, y + h), (x - w * .5 + w * (a + .45), y), (x - w * .5 + w * (b + .45), y),
                            (x - w * .5 + w * b, y + h)], 1), '#FFFFFF', o)
    p.line(inner, '#7A3A2E', 4, .4); gem(p, x, y - 20, 24, '#FF6FA8')


def street(p, shape, x, w, y, h):
    """Houses, lamps and far lights out of focus."""
    dice = random.Random(21); p.fill(shape, [(0, '#1E1C78'), (.42, '#4A40B8'), (.68, '#9A62CC'), (.86, '#E88AB0'), (1, '#F7A98E')])
    p.fill(' '.join(oval(dice.uniform(x, x + w), y + dice.uniform(0, h * .45), r) for r in (1.6, 2.2, 3) for _ in range(26)), '#FFF6DC', .8)
    p.glow(x + w * .15, y + 120, 130, colour='#CFC8FF', opacity=.6)
    p.fill(path('M', x + w * .15 + 8, y + 78, 'C', x + w * .15 - 44, y + 88, x + w * .15 - 44, y + 162, x + w * .15 + 14, y + 166,
                'C', x + w * .15 - 14, y + 146, x + w * .15 - 16, y + 100, x + w * .15 + 8, y + 78, 'Z'), '#FFF3CF')
    for low, high, tall, haze, o in ((210, 350, '#6550BE', '#B070C4', .34), (120, 240, '#35288E', '#6A3A98', .75)):
        a = x - 30; lit = []
        while a < x + w:
            b, t = dice.uniform(84, 150), y + h - dice.uniform(low, high); gable = dice.random() < .5
            p.fill(polygon([(a, t), (a + b / 2, t - b * .36), (a + b - 4, t), (a + b - 4, y + h), (a, y + h)], 3) if gable
                   else rounded(a, t, b - 4, 400, 8), [(0, tall), (1, haze)])
            lit += [rounded(a + 16 + i * 28, t + 26 + j * 42, 14, 21, [7, 7, 2, 2]) for i in range(int((b - 24) // 28))
                    for j in range(5) if dice.random() < .62]
            a += b
        p.fill(' '.join(lit), '#FFD98A', o)
    for _ in range(34):                                                             # lamps and shops, far away
        a, b, r = dice.uniform(x + 140, x + w), y + h - abs(dice.gauss(40, 74)), dice.uniform(9, 34)
        c = dice.choice(('#FFD27A', '#FFA873', '#FF8FC0', '#9FD8FF', '#FFE9B0'))
        p.fill(oval(a, b, r), p.gradient([(0, c, .22), (.82, c, .4), (1, c, 0)], .5, .5, .5, round=True))


def windows(p):
    arches = [(500, 300), (812, 296), (1120, 300)]; y, h = 56, 640
    frame = ' '.join(rounded(x, y, w, h, [w / 2, w / 2, 4, 4]) for x, w in arches); p.line(frame, NIGHT, 46, .35)
    p.line(frame, '#8E2C5E', 32); p.line(frame, BRASS, 12)
    with p.inside(frame): street(p, rounded(490, y, 940, h, .1), 490, 940, y, h)
    with p.inside(frame):
        for x, w in arches:
            p.fill(rounded(x + w / 2 - 4, y, 8, h, 1), BRASS); p.fill(rounded(x, y + 208, w, 8, 1), BRASS)
            p.fill(polygon([(x + 30, y + h), (x + w * .7, y), (x + w * .95, y), (x + w * .3, y + h)], 1), '#FFFFFF', .07)
    p.line(frame, '#FFE7B0', 3, .8)


def curtain(p, x, s):
    """Velvet from the ceiling, gathered by a cord; s is the side to which it is drawn."""
    shape = path('M', x - s * 104, TOP, 'C', x - s * 96, 180, x - s * 30, 330, x + s * 4, 430, 'C', x - s * 14, 540, x - s * 44, 640,
                 x - s * 50, FAR + 8, 'L', x + s * 78, FAR + 8, 'C', x + s * 84, 600, x + s * 64, 520, x + s * 52, 430, 'C', x + s * 74,
                 280, x + s * 84, 120, x + s * 84, TOP, 'Z')
    with p.moved(-s * 14, 10): p.fill(shape, NIGHT, .32)
    p.fill(shape, p.gradient([(0, '#E0447E'), (.5, '#B02A66'), (1, '#6A1450')], .5 - s * .5, 0, .5 + s * .5, .2))
    with p.inside(shape):
        for i, (a, b, c) in enumerate(((-74, 10, -30), (-46, 18, -10), (-12, 26, 12), (20, 33, 30), (48, 40, 46), (70, 47, 64))):
            p.line(path('M', x + s * a, TOP, 'C', x + s * a, 180, x + s * b, 320, x + s * b, 430, 'C', x + s * b, 540, x + s * c, 640,
                        x + s * c, FAR + 20), ('#FF8FB4', '#4E0C44')[i % 2], (11, 20)[i % 2], (.5, .45)[i % 2])
        p.fill(shape, [(0, NIGHT, .5), (.25, NIGHT, 0), (.8, NIGHT, 0), (1, NIGHT, .35)])
    p.solid(rounded(x - 6 if s > 0 else x - 62, 418, 68, 26, 12), BRASS, 5, light=.5)
    p.rod(path('M', x + s * 30, 440, 'L', x + s * 32, 476), 6, BRASS)
    p.solid(taper(x + s * 32, 476, 18, 34, 44, 5), BRASS, 5, True)


def wall(p):
    p.fill(band(TOP, 900), [(0, '#3A0F4C'), (.45, PLUM_WALL), (1, '#8E3068')])
    bloom = p.define('<path id="@" d="%s"/>' % ' '.join([path('M', 0, -44, 'C', 20, -22, 20, 0, 0, 14, 'C', -20, 0, -20, -22, 0, -44, 'Z'),
                                                         *(path('M', s * 6, 18, 'C', s * 22, 8, s * 40, -2, s * 36, -24, 'C', s * 56, 2,
                                                                s * 40, 28, s * 6, 26, 'Z') for s in (-1, 1)), oval(0, 36, 6)]))
    for row in range(6):
        for k in range(22):
            p.body.append('<use xlink:href="#%s" x="%d" y="%d" fill="#D8608E" fill-opacity=".22"/>' % (bloom, LEFT + k * 124 + (62
                if row % 2 else 0), 10 + row * 112))
    p.fill(band(650, 100), [(0, '#54154C'), (1, '#330B3E')]); p.solid(band(640, 18), BRASS, 5, light=.4, shade=.35)
    for k in range(16): p.solid(rounded(LEFT + k * 164 + 8, 674, 148, 100, 12), '#6E1F58', 5, light=.2)


def counter(p):
    """Velvet in a frame of dark wood and brass, brighter where the piece stands."""
    p.fill(band(FAR, NEAR - FAR), [(0, '#5A1A34'), (1, '#8E3440')]); p.fill(band(FAR, 7), '#FFD9A0', .8)
    felt = rounded(LEFT - 40, FAR + 24, W + 80, 246, .1); p.fill(felt, [(0, '#07504F'), (.25, VELVET), (1, '#12A08E')])
    dice = random.Random(4)
    p.line(' '.join(path('M', x, y, 'C', x + 40, y - 4, x + 90, y + 5, x + 130, y)
                    for x, y in ((dice.uniform(LEFT, LEFT + W), dice.uniform(FAR + 40, FAR + 250)) for _ in range(70))), '#7FF0D0', 2.4,
           .16)
    for x in (150, 1690): p.glow(x, FAR + 90, 420, 96, '#FFC46A', .5)                    # below the showcases
    for x, w in ((530, 240), (842, 236), (1150, 240)):
        p.fill(polygon([(x, FAR + 24), (x + w, FAR + 24), (x + w * 1.2 + (x - 842) * .3, 960), (x - w * .2 + (x - 842) * .3, 960)],
                       [1, 1, 50, 50]), [(0, '#C9B8FF', .34), (1, '#C9B8FF', 0)])
    for y, h in ((FAR + 20, 6), (FAR + 268, 9)): p.fill(band(y, h), [(0, '#FFE9B4'), (1, '#C98B3C')])
    p.fill(band(FAR, 50), [(0, NIGHT, .5), (1, NIGHT, 0)])
    p.floor_shadow(910, 966, 600, 92, .6); p.disc(910, 926, 540, 20, BRASS, '#C23A74', .14)
    p.line(oval(910, 926, 536, 75), '#FFE7B0', 4, .9)
    p.fill(oval(910, 926, 516, 69), p.gradient([(0, '#FF9DB8'), (.5, '#D9487E'), (1, '#8E1F60')], .5, .42, .56, round=True))
    p.solid(band(NEAR - 4, 40), '#A8434A', 9, light=.4); p.fill(band(NEAR + 34, 90), [(0, '#3A0F3C'), (1, '#6A1F4E')])


def boutique():
    p = Picture(W, H, origin=(-LEFT, -TOP)); wall(p); windows(p)
    showcase(p, 240, [[bust('#FF5F9E'), bust('#4FC8E8')], [ring('#F0507E'), tiara('#4FB8C8'), ring('#7A6AE0')],
                      [tiara('#E0567F'), bust('#FFC23D'), ring('#2FA39C')]])
    showcase(p, 1680, [[bust('#6FE0B0'), bust('#FF7A59')], [tiara('#7A6AE0'), ring('#2FA39C'), ring('#F0507E')],
                       [ring('#5B8BE0'), bust('#B07CF0'), tiara('#E0567F')]])
    showcase(p, -180, [[bust('#FFC23D')], [ring('#2FA39C')], [bust('#FF5F9E')]], 190)
    showcase(p, 2100, [[bust('#4FC8E8')], [ring('#F0507E')], [bust('#6FE0B0')]], 190)
    curtain(p, 480, -1); curtain(p, 1440, 1)
    p.fill(band(TOP, 820), p.gradient([(0, NIGHT, 0), (.55, NIGHT, 0), (1, NIGHT, .55)], .5, .55, .66, round=True)); counter(p)
    p.glow(960, 130, 330, 170, '#FFD27A', .55)                                         # below the chandelier
    for k in range(21):                                                             # the valance
        x = LEFT + k * 130
        p.fill(path('M', x - 4, TOP, 'L', x - 4, 2, 'C', x + 22, 44, x + 108, 44, x + 134, 2, 'L', x + 134, TOP, 'Z'),
               [(0, '#5A1048'), (.7, '#B02A66'), (1, '#E0447E')])
        p.line(path('M', x, 4, 'C', x + 26, 44, x + 104, 44, x + 130, 4), BRASS, 7); p.solid(taper(x, -2, 14, 26, 44, 4), BRASS, 4, True)
    twinkles = [(156, 244), (324, 244), (240, 372), (352, 576), (1596, 244), (1680, 600)]
    p.save('boutique-room.svg', corner=(0, 0), swings=[(960, -136)], nods=[(448, 648)], glows=twinkles)


def chandelier():
    """A chandelier; 0, 0 is where it hangs."""
    p = Picture(520, 392, origin=(260, 4)); p.rod(path('M', 0, -10, 'L', 0, 250), 9, BRASS)
    arms = [(-216, 226, 1), (-118, 250, 1), (118, 250, 1), (216, 226, 1)]
    for x, y, _ in arms: p.rod(path('M', 0, 286, 'C', x * .5, 330, x, 318, x, y + 26), 9, BRASS)
    for a, b in ((-216, -118), (-118, 0), (0, 118), (118, 216)):
        for t in (.14, .32, .5, .68, .86):
            x, y = a + (b - a) * t, 268 + 120 * t * (1 - t) + abs(a + (b - a) * t) * -.06; p.fill(oval(x, y, 5.5), '#E9F4FF', .95)
    for x, y, c in ((-216, 300, '#9FE8FF'), (-118, 326, '#FFB0D4'), (0, 340, '#C9B8FF'), (118, 326, '#FFB0D4'), (216, 300, '#9FE8FF')):
        p.line(path('M', x, y - 40, 'L', x, y), '#FFE9B4', 3)
        p.fill(path('M', x, y - 8, 'C', x + 16, y + 16, x + 15, y + 36, x, y + 40, 'C', x - 15, y + 36, x - 16, y + 16, x, y - 8, 'Z'),
               p.gradient([(0, '#FFFFFF'), (.5, c), (1, darker(c, .25))], .2, 0, .8, 1))
        p.fill(polygon([(x - 7, y + 14), (x, y + 4), (x + 1, y + 30)], 1), '#FFFFFF', .8)
    p.solid(curve([(0, 216), (30, 244), (20, 290), (0, 308), (-20, 290), (-30, 244)]), BRASS, 6, light=.5)
    for x, y, _ in arms:
        p.glow(x, y - 34, 42, colour='#FFE08A', opacity=.9)
        p.solid(rounded(x - 8, y - 16, 16, 36, 4), '#FFF6E4', 3, True)
        p.fill(path('M', x, y - 54, 'C', x + 14, y - 34, x + 10, y - 18, x, y - 17, 'C', x - 10, y - 18, x - 14, y - 34, x, y - 54, 'Z'),
               [(0, '#FFB23E'), (1, '#FFFBE0')])
        p.solid(oval(x, y + 20, 24, 8), BRASS, 4)
    p.save('boutique-swings.svg', hang=(0, 0))


def boxes():
    """The pile of jewel boxes on which the magpie stands; 0, 0 is its foot."""
    p = Picture(236, 190, origin=(112, 160))
    with p.moved(scale=.92):
        p.floor_shadow(6, -2, 110, 18, .7)
        for y, w, c in ((0, 168, '#F0A63C'), (-56, 136, '#5B62D8'), (-112, 108, '#2FB8AE')):
            p.solid(rounded(-w / 2, y - 54, w, 54, 9), c, 7, light=.45)
            p.fill(rounded(-w / 2, y - 34, w, 4, 1), darker(c, .5), .5); p.solid(oval(0, y - 31, 9), '#FFE7B0', 3)
    p.save('boutique-boxes.svg', foot=(0, 0))


def magpie():
    """A magpie, which loves glitter; 0, 0 is between its feet."""
    p = Picture(216, 200, origin=(110, 186)); p.face = (36, -120); dark, sheen = '#2A2368', '#3F7FE0'
    with p.moved(scale=.86):
        p.solid(polygon([(-40, -66), (-24, -44), (-104, 2), (-122, -10)], 8), sheen, 5, light=.3)
        for x in (-6, 14):
            p.line(path('M', x, -24, 'L', x + 2, -2), '#F0A63C', 6); p.line(path('M', x - 6, -2, 'L', x + 14, -2), '#F0A63C', 6)
        p.solid(path('M', -58, -66, 'C', -50, -116, -12, -120, 0, -144, 'C', 8, -186, 74, -186, 76, -138, 'C', 78, -92, 64, -20, 6, -18,
                     'C', -30, -18, -62, -36, -58, -66, 'Z'), dark, 10, light=.25)
        p.solid(path('M', 58, -106, 'C', 66, -66, 44, -24, 8, -24, 'C', -8, -26, -8, -44, 8, -56, 'C', 26, -70, 38, -98, 58, -106, 'Z'),
                '#FFF8F2', 6)
        p.solid(path('M', 10, -104, 'C', 18, -64, -20, -36, -66, -40, 'C', -64, -72, -34, -108, 10, -104, 'Z'), sheen, 6, light=.45)
        p.line(path('M', -50, -48, 'C', -28, -50, -8, -62, 2, -82), '#C9E6FF', 4, .6)
        p.fill(oval(42, -144, 13, 15), '#FFFFFF'); p.fill(oval(45, -143, 9, 11), '#1B1030')
        p.fill(oval(48, -147, 3.6), '#FFFFFF'); p.fill(oval(30, -120, 9, 6), '#FF7FA8', .7)
        p.solid(polygon([(68, -148), (112, -132), (70, -122)], 5), '#F0A63C', 4)
        p.line(oval(96, -119, 14), darker(BRASS, .2), 7); p.line(oval(96, -120, 14), '#FFD67A', 5)
        gem(p, 96, -97, 13, '#FF5F9E'); p.solid(polygon([(68, -148), (112, -132), (70, -132)], 4), '#F0A63C', 3)
    p.save('boutique-nods.svg', foot=(0, 0))


def twinkle():
    p = Picture(72, 72, origin=(36, 36)); p.glow(0, 0, 35, colour='#FFF6D0', opacity=.8)
    p.fill(star(0, 0, 34, .14, 4, .02), '#FFFFFF', .95); p.save('boutique-glows.svg', centre=(0, 0))


def all_boutique(): boutique(); chandelier(); boxes(); magpie(); twinkle()

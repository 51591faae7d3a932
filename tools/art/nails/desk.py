"""The manicure desk from above, on a morning in the south: the sun falls through palms. Drawn at half size: the game shows it twice as
large."""
from common import *

SEA, DEEP, PALM = '#1F9699', '#0A3352', '#2F9A62'
BOWL, SHADE = (-516, 286), (-330, -500)  # where petals float, and where the leaf hangs whose shade sways

def frangipani(p, x, y, r, colour='#FFF8EC', heart='#FFC23D', turn=0):
    """Five broad petals, each laid over the next."""
    p.fill(oval(x + r * .12, y + r * .22, r), DEEP, .3)
    with p.moved(x, y):
        for i in range(5):
            a = math.radians(turn + i * 72)
            at = lambda u, v: (math.cos(a) * r * u - math.sin(a) * r * v, math.sin(a) * r * u + math.cos(a) * r * v)
            petal = curve([at(.04, 0), at(.42, .34), at(.86, .34), at(1.04, .04), at(.8, -.26), at(.4, -.18)])
            p.fill(petal, p.gradient([(0, lighter(colour, .5)), (.6, colour), (1, darker(colour, .16))], .2, 0, .8, 1))
            p.line(petal, darker(colour, .3), 1.6, .35)
        p.glow(0, 0, r * .62, colour=heart, opacity=1); p.fill(oval(0, 0, r * .12), darker(heart, .2))

def monstera(p, x, y, size, turn, colour=PALM):
    """A big leaf with deep cuts; x, y is where its stem begins."""
    with p.moved(x, y, turn, size / 100):
        half = [(0, -6), (26, 4), (52, -10), (30, -22), (62, -34), (64, -54), (34, -46), (58, -74), (48, -92), (26, -66), (32, -104),
                (14, -112), (8, -88), (0, -124)]
        shape = polygon(mirrored(half), 7)
        with p.moved(5, 9): p.fill(shape, DEEP, .34)
        p.fill(shape, p.gradient([(0, mix(colour, '#E9F58A', .45)), (.45, colour), (1, mix(colour, DEEP, .5))], .1, 0, .9, 1))
        p.line(' '.join([path('M', 0, 10, 'L', 0, -118)] + [path('M', 0, b + 18, 'L', s * a, b) for s in (-1, 1)
                                                            for a, b in ((44, -12), (52, -44), (42, -80))]), '#D9F5A0', 2.4, .55)

def salon(p):
    """Behind the desk: mirrors, armchairs and plants, as soft as something far off looks."""
    p.fill(rounded(-1000, -500, 2000, 200, 1), [(0, '#8E3A7C'), (.6, '#D9608C'), (1, '#F59A94')]); dice = random.Random(3)
    def soft(x, y, rx, ry, colour, o=.9):
        p.fill(oval(x, y, rx, ry), p.gradient([(0, colour, o), (.6, colour, o * .85), (1, colour, 0)], .5, .5, .5, round=True))
    for x in (-820, -360, 110, 570, 960):
        soft(x, -470, 112, 108, '#FFE9C8', .85); soft(x, -462, 78, 84, '#9FE3E0', .85)
        soft(x + 230, -356, 92, 66, '#2FA8A4'); soft(x + 230, -330, 116, 44, '#1F7F8A')
        for t in (-30, 0, 30): soft(x + 122 + t, -392 - (t == 0) * 16, 18, 44, '#3FAF7A', .75)
    for _ in range(22):
        x, y, r = dice.uniform(-980, 980), dice.uniform(-490, -360), dice.uniform(8, 20)
        p.fill(oval(x, y, r), dice.choice(('#FFE9A8', '#FFD0DC', '#C9FFF0')), .3)

def bottle(p, x, y, kind, colour, s=1):
    """A bottle at the back of the desk. The sun shines through its paint, and lays its colour on the boards."""
    with p.moved(x, y, 0, s):
        p.fill(polygon([(-27, -2), (27, -2), (48, 84), (-22, 84)], 8), [(0, lighter(colour, .4), .75), (1, colour, 0)])
        p.fill(oval(5, 1, 36, 7), DEEP, .4)
        cap = ('#4A2E6E', '#E8AE54', '#FFF3E8')[kind]; p.solid(taper(0, -104, 18, 25, 52, 5), cap, 4, True, light=.4)
        p.solid(rounded(-13, -58, 26, 9, 3), '#E8AE54', 2)
        glass = (oval(0, -25, 34, 27), rounded(-29, -53, 58, 54, 13), curve([(0, -54), (26, -40), (35, -14), (22, 1), (-22, 1), (-35, -14),
            (-26, -40)]))[kind]
        p.fill(glass, lighter(colour, .72))
        with p.moved(0, -3, 0, .9):
            p.fill(glass, p.gradient([(0, lighter(colour, .66)), (.5, colour), (1, darker(colour, .3))], .6, .42, .66, round=True))
        p.gloss(-23, -45, 13, 28, .9)

def towel(p):
    """A thick, soft towel with loops, woven stripes and a fringe."""
    top = -262
    body = curve([(-312, top), (-150, top - 4), (0, top + 1), (150, top - 4), (312, top), (326, -60), (334, 120), (350, 320), (360, 530),
                  (0, 540), (-360, 530), (-348, 320), (-336, 120), (-324, -60)], swing=.8)
    for k, o in ((24, .12), (15, .18), (8, .26)):
        with p.moved(k * .7, k): p.fill(body, DEEP, o)
    p.line(' '.join(path('M', -302 + i * 15.1, top + 2, 'C', -304 + i * 15.1, top - 8, -300 + i * 15.1, top - 12, -303 + i * 15.2, top - 20)
                    for i in range(41)), '#D9CCFF', 6)
    p.solid(body, '#8E74E8', 18, light=.34, shade=.18)
    with p.inside(body):
        loops = [(-346 + i * 26 + (j % 2) * 13, top + 74 + j * 22) for j in range(33) for i in range(27)]
        for colour, o, d in ((DEEP, .16, 2), ('#FFFFFF', .3, 0)):
            p.line(' '.join(path('M', x + d, y + d, 'L', x + d + 4, y + d + 2) for x, y in loops), colour, 5, o)
        for y, w, c in ((-232, 24, '#FF9BC0'), (-232, 8, '#FFF3DC'), (-206, 5, '#FFC23D')):
            p.line(path('M', -350, y, 'C', -120, y - 4, 120, y + 5, 350, y), c, w, .85)
        p.glow(-120, -160, 420, 330, '#D9C8FF', .5)

def boards(p, top):
    dice = random.Random(4); y, h = top, 92
    while y < 500:
        tone = mix(SEA, (DEEP, '#5FD0BC')[dice.random() < .5], dice.uniform(.03, .14))
        p.fill(rounded(-1000, y, 2000, h + 1, .1), [(0, mix(tone, '#B9FFE6', .14)), (.12, tone), (1, mix(tone, DEEP, .16))])
        p.line(' '.join(path('M', x, y + k * h, 'C', x + 90, y + k * h - 5, x + 170, y + k * h + 6, x + dice.uniform(180, 340), y + k * h)
                        for k in (.26, .52, .78) for x in (dice.uniform(-1040, -700) + 440 * i for i in range(5))), DEEP, 2.2, .2)
        for i in range(2): x = dice.uniform(-980, -420) + 640 * i; p.line(path('M', x, y + 2, 'L', x, y + h), DEEP, 3, .4)
        p.fill(rounded(-1000, y + h - 3, 2000, 4, .1), DEEP, .45); p.fill(rounded(-1000, y + h + 1, 2000, 2, .1), '#C9FFF0', .3); y += h
    p.glow(-380, -190, 900, 560, '#A9FFE0', .5); p.glow(-600, -300, 760, 470, '#FFF6C0', .62)
    for _ in range(90):
        x, y = dice.uniform(-960, 960), dice.uniform(top + 30, 490); r = dice.uniform(14, 46)
        p.fill(oval(x, y, r, r * .7), p.gradient([(0, '#FFF6B8', .42), (.6, '#FFF6B8', .28), (1, '#FFF6B8', 0)], .5, .5, .5, round=True))

def desk():
    p = Picture(2000, 1000, origin=(1000, 500)); top = -318
    salon(p)
    boards(p, top); p.fill(rounded(-1000, top - 8, 2000, 12, 3), [(0, '#FFE2A0'), (1, '#C98B4A')]); p.contact(-1000, top + 4, 2000, 30, .4)
    colours = ['#F4558E', '#FFC23D', '#4FD0C0', '#A48CFF', '#FF7A59', '#5CC4FF', '#FF9BC0', '#9BE08A']
    for i in range(23): bottle(p, -946 + i * 86, top + 12 + (i % 2) * 7, i * 2 % 3, colours[(i * 3) % 8], .9 + .12 * (i * 7 % 3) / 2)
    towel(p)
    roll = curve([(-236, 300), (-226, 250), (-140, 240), (0, 246), (140, 240), (226, 250), (236, 300), (226, 356), (140, 366), (0, 360),
                  (-140, 366), (-226, 356)])
    with p.moved(6, 16): p.fill(roll, DEEP, .4)
    p.solid(roll, '#FFF6EA', 16, shade=.14)
    # left: warm water, a candle and a shell; right: hot stones, a rolled cloth and flowers
    monstera(p, -760, 470, 250, 58); monstera(p, -860, 300, 190, 74, '#3FAF6A')
    x, y = BOWL; p.fill(oval(x + 10, y + 16, 128, 126), DEEP, .45); p.solid(oval(x, y, 122), '#F08A5C', 13, light=.5)
    p.solid(oval(x, y + 2, 99), '#38BFD8', 10, light=.55, shade=.3)
    p.line(curve([(x - 76, y - 16), (x - 46, y - 56), (x, y - 72)], False), '#FFFFFF', 7, .75)
    x, y = -574, -56; p.fill(oval(x + 7, y + 11, 56), DEEP, .45); p.solid(oval(x, y, 53), '#FFD9A0', 8, light=.6)
    p.fill(oval(x, y, 41), p.gradient([(0, '#FFFBE4'), (.5, '#FFE08A'), (1, '#F7A24A')], .5, .5, .5, round=True))
    p.fill(path('M', x, y - 24, 'C', x + 7, y - 9, x + 11, y - 4, x + 8, y + 5, 'C', x + 4, y + 11, x - 4, y + 11, x - 8, y + 5,
                'C', x - 11, y - 4, x - 3, y - 11, x, y - 24, 'Z'), [(0, '#FF8A3D'), (1, '#FFF3B0')])
    frangipani(p, -486, -176, 56, '#FFB9CC', '#FFC23D', 20); frangipani(p, -566, -214, 42, '#FFF8EC', '#FFC23D', 50)
    monstera(p, 800, 480, 240, -52); monstera(p, 900, 330, 180, -78, '#3FAF6A')
    for x, y, rx, ry, c in ((470, 374, 62, 50, '#5A4A86'), (566, 402, 48, 40, '#7A5C94'), (492, 282, 42, 35, '#8A6CA4')):
        p.fill(oval(x + 7, y + 12, rx, ry), DEEP, .45)
        p.solid(curve([(x - rx, y), (x - rx * .6, y - ry * .86), (x + rx * .2, y - ry), (x + rx, y - ry * .2), (x + rx * .66, y + ry * .8),
                       (x - rx * .4, y + ry * .94)]), c, 9, light=.45)
        p.gloss(x - rx * .6, y - ry * .66, rx * .6, ry * .5, .5)
    with p.moved(688, 268, -14):
        p.fill(rounded(-112, -42, 236, 112, 46), DEEP, .4)
        p.solid(rounded(-120, -56, 236, 108, 46), '#FF8FA8', 13, light=.45)
        p.line(path('M', -64, -54, 'L', -64, 50), '#FFF3DC', 9, .8)
        p.line(path('M', -42, -54, 'L', -42, 50), '#FFF3DC', 4, .8)
        p.line(curve([(96, -30), (72, -18), (66, 8), (84, 22), (98, 10), (88, -2)], False), '#D9557F', 6, .6)
    frangipani(p, 716, 250, 74, '#FFF8EC', '#FFC23D', 10); frangipani(p, 622, 330, 52, '#FFB9CC', '#FFC23D', 40)
    frangipani(p, 800, -214, 52, '#FFF8EC', '#FFC23D', 0); frangipani(p, 868, -160, 38, '#FFB9CC', '#FFC23D', 30)
    p.fill(rounded(-1000, -500, 2000, 1000, 1), p.gradient([(0, DEEP, 0), (.6, DEEP, 0), (1, DEEP, .4)], .42, .42, .78, round=True))
    p.save('desk.svg', centre=(0, 0), bowl=BOWL, shade=SHADE)

def living():
    """The shade of a palm leaf, and petals on the water."""
    p = Picture(540, 560, origin=(305, 10)); blades = []
    for i in range(15):
        t = i / 14; x, y = -210 * t ** 1.5, 40 + 430 * t; long = 240 * math.sin(math.pi * (.2 + .72 * t))
        for s in (-1, 1):
            a = math.radians(s * (72 - 40 * t) + 14 * t)
            at = lambda u, v: (x + math.sin(a) * long * u + math.cos(a) * v, y + math.cos(a) * long * u - math.sin(a) * v)
            blades.append(curve([(x, y), at(.35, 13), at(.7, 10), at(1, 0), at(.7, -8), at(.35, -11)]))
    p.fill(' '.join(blades), DEEP, .2)
    p.line(curve([(-210 * (i / 6) ** 1.5, 430 * i / 6 + 20) for i in range(7)], False), DEEP, 9, .2)
    p.save('palm-shade.svg', hang=(0, 0))
    p = Picture(200, 200, origin=(100, 100))
    for x, y, t, c in ((-44, 26, 20, '#FF8FB4'), (38, -40, 80, '#FFE3EC'), (54, 40, -30, '#FF8FB4'), (-30, -50, -60, '#FFE3EC')):
        with p.moved(x, y, t):
            p.fill(curve([(-25, 5), (-5, -8), (22, -3), (28, 11), (0, 19)]), DEEP, .2)
            p.solid(curve([(-26, 0), (-6, -13), (22, -8), (28, 6), (0, 14)]), c, 3)
    frangipani(p, 0, 2, 32); p.save('petals.svg', centre=(0, 0))

"""The two rooms of the barber's shop in the late sun: tiles and a window where hair is washed, panels and a great mirror where it is done.

Both are drawn around the head of the guest, wide enough for every screen, and darkest at their ends. The notes of a room say what moves
in it: NAME-swings hangs there, NAME-glows comes and goes.
"""
from common import *

DEEP, PETROL = '#072E3C', '#0F5560'
WALNUT, BRASS, LIGHT = '#8C4434', '#E5A545', '#FFDF9C'
ALL = rounded(-1300, -620, 2600, 1240, .1)


def arch(x, y, w, h, r=None): return rounded(x, y, w, h, [r or w / 2, r or w / 2, 12, 12])


def soft(p, shape, colour, opacity, blur=26):
    """A shape without a clear edge, as things look in a mirror; shape gets how far it reaches beyond its own edge."""
    for i in range(5): p.fill(shape(blur * (.5 - i / 4)), colour, opacity / 4)


def flask(p, x, y, colour, kind, s=1., dusk=0):
    """A bottle on a shelf or on the table; dusk lets it step back into the wall."""
    tone = lambda c: mix(c, PETROL, dusk)
    with p.moved(x, y, 0, s):
        p.fill(oval(4, 0, 36, 7), DEEP, .34)
        if kind == 0:
            p.solid(rounded(-30, -92, 60, 92, 18), tone(colour), 7)
            p.solid(rounded(-9, -116, 18, 26, 5), tone(WHITE), 3)
            p.solid(rounded(-30, -128, 42, 14, 7), tone(WHITE), 4)
            p.fill(rounded(-20, -62, 40, 34, 8), tone('#FFF1DC'), .85); p.fill(heart(0, -46, 9), tone(colour))
        elif kind == 1:
            p.solid(taper(0, -112, 44, 62, 112, 14), tone(colour), 7, True)
            p.solid(rounded(-20, -132, 40, 28, 9), tone(BRASS), 4)
            p.fill(rounded(-24, -54, 48, 12, 4), tone('#FFF1DC'), .8)
        elif kind == 2:
            for i, c in enumerate((TEAL, '#FFE9D0', CORAL)): p.solid(rounded(-46, -24 - i * 24, 92, 26, 12), tone(c), 5)
        else:
            p.solid(rounded(-26, -74, 52, 74, 24), tone(colour), 6)
            p.solid(rounded(-8, -94, 16, 24, 4), tone(BRASS), 3); p.solid(oval(0, -102, 16, 13), tone(colour), 4)
        if kind != 2: p.gloss(-21, -78 if kind != 3 else -62, 11, 34, .8 - dusk * .6)


def niche(p, x, y, w, h, seed):
    """Bottles in the light of a lamp that is hidden above them."""
    frame = arch(x, y, w, h)
    p.line(frame, DEEP, 44, .4); p.line(frame, WALNUT, 28); p.line(frame, BRASS, 7)
    p.fill(frame, [(0, '#0A414E'), (1, '#15666C')])
    with p.inside(frame):
        p.glow(x + w / 2, y + 50, w * .8, h * .62, '#FFCF7E', .8)
        for row in range(2):
            floor = y + h * (.56, .985)[row]; p.glow(x + w / 2, floor - 6, w * .56, 44, LIGHT, .36)
            p.contact(x, floor + 12, w, 44, .5); p.solid(rounded(x - 10, floor - 4, w + 20, 20, 5), WALNUT, 5, light=.5)
            n = int(w // 84)
            for i in range(n):
                flask(p, x + w * (i + .5) / n, floor, BOTTLES[(i * 2 + seed + row * 3) % 6], (i + seed + row * 2) % 4, 1.04, .22)


def lamp(p, x, y):
    """A milky globe on a brass arm, and its light on the wall."""
    p.glow(x, y, 330, 380, '#FFC871', .5); p.glow(x, y, 150, 160, '#FFE5A8', .9)
    p.solid(oval(x, y + 104, 26, 32), BRASS, 6); p.rod(path('M', x, y + 104, 'C', x, y + 70, x, y + 60, x, y + 40), 11, BRASS)
    p.solid(taper(x, y + 26, 66, 34, 20, 6), BRASS, 4)
    p.fill(oval(x, y - 12, 48), p.gradient([(0, '#FFFFFF'), (.55, '#FFF5D6'), (1, '#FFC869')], .42, .4, .6, round=True))


def towel(p, x, y, colour):
    """A towel in a brass ring."""
    p.solid(oval(x, y - 8, 20), BRASS, 5); p.line(oval(x, y + 50, 58), BRASS, 9); p.line(oval(x - 2, y + 48, 58), '#FFF0C0', 2.5, .8)
    with p.moved(12, 14): p.fill(rounded(x - 58, y + 96, 116, 236, 14), DEEP, .4)
    p.cloth(path('M', x - 44, y + 92, 'C', x - 20, y + 112, x + 20, y + 112, x + 44, y + 92, 'C', x + 62, y + 180, x + 62, y + 250, x + 58,
                 y + 326, 'L', x - 58, y + 326, 'C', x - 62, y + 250, x - 62, y + 180, x - 44, y + 92, 'Z'), colour, 3, 9)
    for v in (268, 290): p.line(path('M', x - 57, y + v, 'L', x + 57, y + v), '#FFF1DC', 8, .85, 'butt')


def room(name, draw, lamps, **moving):
    """One of the two rooms. It is darker towards its ends, so that the eye stays in the middle; only the lamps aren't."""
    p = Picture(2600, 1240, origin=(1300, 620))
    with p.inside(ALL): draw(p); p.fill(ALL, p.gradient([(0, DEEP, 0), (.5, DEEP, 0), (1, DEEP, .56)], .5, .5, .62, round=True))
    with p.inside(ALL):
        for x, y in lamps: lamp(p, x, y)
    p.save(name + '-room.svg', corner=(-960, -540), **moving)


# ------------------------------------------------------------------ where hair is washed
def wash_room(p):
    dice = random.Random(7); p.fill(ALL, [(0, '#0F5561'), (.5, '#1B8A8C'), (1, '#126A74')])
    for j in range(21, -1, -1):                                                 # glazed like the scales of a fish: no two tiles shine alike
        scales = [path('M', x, y - 40, 'L', x, y + 14, 'C', x + 4, y + 62, x + 34, y + 84, x + 52, y + 96, 'C', x + 70, y + 84, x + 100,
                       y + 62, x + 104, y + 14, 'L', x + 104, y - 40, 'Z') for y in (-660 + j * 58,)
                  for x in range(-1352 + j % 2 * 52, 1300, 104)]
        p.fill(' '.join(scales), [(0, '#0F5E6B'), (.5, '#167A80'), (1, '#2A9D97')])
        p.fill(' '.join(scale for scale in scales if dice.random() < .3), '#6FE0C6', .2)
        p.fill(' '.join(scale for scale in scales if dice.random() < .3), '#0B4A5C', .26)
        p.line(' '.join(scales), '#F3CC85', 2.6, .42)
    # a window of milky panes, with the garden's leaves behind it
    x, y, w, h = -330, -480, 660, 740; shape = arch(x, y, w, h, 290)
    p.glow(0, -120, 1160, 860, '#FFD58A', .8); p.line(shape, DEEP, 74, .34); p.line(shape, WALNUT, 52); p.line(shape, BRASS, 10)
    p.fill(shape, [(0, '#FFD39A'), (.5, '#FFE9C4'), (1, '#F9CFA6')])
    with p.inside(shape):
        p.glow(-150, -150, 420, colour='#FFFBE6', opacity=.95)
        for a, b, turn, long in ((-350, 280, 20, 330), (-300, 300, 52, 250), (350, 290, -24, 350), (300, 300, -58, 240),
                                 (350, -260, -112, 260), (-350, -330, 118, 240)):
            t = math.radians(turn); u, v = math.sin(t), -math.cos(t); fronds = []
            for k in range(3, 15):
                x0, y0, c = a + u * long * k / 15, b + v * long * k / 15 + k * k * .3, 96 * math.sin(k / 15 * 3) + 14
                for side in (-1, 1):
                    q = t + side * .95; e, z = math.sin(q), -math.cos(q)
                    fronds.append(path('M', x0, y0, 'C', x0 + e * c * .3 - z * 13, y0 + z * c * .3 + e * 13, x0 + e * c * .7 - z * 9,
                                       y0 + z * c * .7 + e * 9, x0 + e * c, y0 + z * c + 12, 'C', x0 + e * c * .7 + z * 5,
                                       y0 + z * c * .7 - e * 5, x0 + e * c * .3 + z * 9, y0 + z * c * .3 - e * 9, x0, y0, 'Z'))
            for wide, o in ((16, .1), (7, .12)): p.line(' '.join(fronds), '#5FAE86', wide, o)
            p.fill(' '.join(fronds), '#5FAE86', .3)
        for i in (-1, 1):
            p.line(path('M', i * 112, -500, 'L', i * 112, 300), WALNUT, 13, .8)
            p.line(path('M', i * 112 - 3, -500, 'L', i * 112 - 3, 300), BRASS, 4)
        for v in (-230, 30):
            p.line(path('M', -420, v, 'L', 420, v), WALNUT, 13, .8); p.line(path('M', -420, v - 3, 'L', 420, v - 3), BRASS, 4)
        for i, c in enumerate(('#F2796B', '#4FB9A8', '#F2796B')): p.fill(rounded(-330 + i * 218 + 8, -480, 208, 244, 1), c, .3)
    p.solid(rounded(x - 40, y + h - 6, w + 80, 36, 12), WALNUT, 8, light=.5)
    towel(p, -660, -110, '#3DA8A0')
    for x in (-1110, 840): niche(p, x - 115, -330, 230, 560, x % 3)
    p.fill(rounded(-1300, 330, 2600, 300, .1), [(0, DEEP, 0), (1, DEEP, .5)])


def cage():
    """A canary keeps the guests company."""
    p = Picture(240, 640, origin=(120, 0)); top, low = 330, 560
    p.line(path('M', 0, 0, 'L', 0, top - 34), BRASS, 6); p.line(oval(0, top - 18, 15), BRASS, 6)
    body = path('M', -88, low, 'L', -88, top + 92, 'C', -88, top + 20, -46, top, 0, top, 'C', 46, top, 88, top + 20, 88, top + 92,
                'L', 88, low, 'Z')
    p.fill(body, '#FFE9B0', .2)
    p.line(' '.join(path('M', x, low, 'L', x, top + 92, 'C', x, top + 34, x * .5, top + 4, 0, top) for x in (-56, -20, 20, 56)),
           '#A8702E', 4, .9)
    p.line(path('M', -84, low - 58, 'L', 84, low - 58), WALNUT, 9)
    p.solid(curve([(-62, low - 76), (-34, low - 92), (-20, low - 130), (12, low - 146), (42, low - 126), (44, low - 88), (22, low - 60),
                   (-14, low - 60)]), '#FFCF3D', 9, light=.5)
    p.solid(curve([(-52, low - 78), (-22, low - 106), (12, low - 98), (10, low - 76), (-18, low - 68)]), '#F7A928', 5)
    p.solid(polygon([(38, low - 122), (62, low - 112), (38, low - 102)], 4), CORAL, 3)
    p.fill(oval(24, low - 120, 6.5, 8), DARK); p.fill(oval(22, low - 123, 2.4), '#FFFFFF')
    p.fill(oval(30, low - 100, 8, 5), CORAL, .5)
    p.line(body, BRASS, 8); p.line(path('M', -88, top + 96, 'L', 88, top + 96), BRASS, 6)
    p.line(path('M', -84, low - 20, 'L', -84, top + 96), '#FFF0C0', 3, .9)
    p.solid(rounded(-100, low - 10, 200, 34, 15), BRASS, 7); p.solid(oval(0, top - 2, 20, 12), BRASS, 4)
    p.save('wash-swings.svg', hang=(0, 0))


# ------------------------------------------------------------------ the mirror
BULBS = [(s * 527, -440 + i * 117) for i in range(7) for s in (-1, 1)] + [(-351 + i * 117, -557) for i in range(7)]


def reflection(p, x, y, w, h):
    """The other side of the shop, pale and soft: hair of every colour stands out from it."""
    p.fill(rounded(x, y, w, h, 1), [(0, '#8FCBCB'), (.45, '#C3E8DD'), (.75, '#B4DED5'), (1, '#7FBDBC')])
    p.glow(-290, -130, 420, 460, '#FFF4D2', .95)
    soft(p, lambda g: arch(-410 - g, -330 - g, 250 + 2 * g, 420 + 2 * g), '#FFE3B0', .9)
    soft(p, lambda g: arch(-392 - g, -312 - g, 214 + 2 * g, 390 + 2 * g), '#FFF8E2', .9, 16)
    for a, b in ((-285, 0), (-285, 1)):
        soft(p, lambda g: rounded(a - 4 - g, -310, 8 + 2 * g, 400, 2) if not b else rounded(-392, -130 - g, 214, 8 + 2 * g, 2),
             '#C79A78', .4, 8)
    for row, v in enumerate((-150, 10)):                                        # shelves
        soft(p, lambda g: rounded(150 - g, v - g, 310 + 2 * g, 14 + 2 * g, 8), '#B58A74', .5, 12)
        for i in range(5):
            soft(p, lambda g: rounded(168 + i * 58 - g, v - 62 - (i * 3 + row) % 3 * 14 - g, 36 + 2 * g,
                                      60 + (i * 3 + row) % 3 * 14 + 2 * g, 14), mix(BOTTLES[(i + row * 2) % 6], '#D3EFE4', .45), .62, 14)
    soft(p, lambda g: rounded(x, 190 - g, w, 300, 1), '#7DB8B4', .4, 30)
    for a in (-292, 196):                                                       # chairs for the next guests
        soft(p, lambda g: oval(a, 306, 84 + g, 13 + g), '#4B8F8E', .5, 14)
        soft(p, lambda g: rounded(a - 9 - g, 210, 18 + 2 * g, 92, 6), '#8C9FA8', .7, 8)
        soft(p, lambda g: rounded(a - 76 - g, 26 - g, 152 + 2 * g, 190 + 2 * g, 52), '#D78C88', .74, 14)
        soft(p, lambda g: rounded(a - 50 - g, 52 - g, 100 + 2 * g, 116 + 2 * g, 34), '#F0B7AA', .7, 14)
        soft(p, lambda g: rounded(a - 92 - g, 184 - g, 184 + 2 * g, 46 + 2 * g, 22), '#CC7B7C', .8, 12)
        for side in (-1, 1): soft(p, lambda g: rounded(a + side * 92 - 15 - g, 138 - g, 30 + 2 * g, 62 + 2 * g, 15), '#B27D74', .7, 10)
    for k in range(7):                                                          # a palm in its pot
        t = math.radians(-78 + k * 26); u, v = math.sin(t) * 130, -math.cos(t) * 170
        soft(p, lambda g: curve([(404, 232), (404 + u * .5 - v * .1 - g * .3, 232 + v * .6 + u * .1), (404 + u, 232 + v + abs(u) * .5),
                                 (404 + u * .5 + v * .1 + g * .3, 232 + v * .6 - u * .1)]), '#4FA88C', .6, 30)
    soft(p, lambda g: taper(404, 226 - g, 96 + 2 * g, 70 + 2 * g, 96 + 2 * g, 12), '#E59A78', .8, 12)
    for a, v, r in ((-60, -330, 44), (52, -96, 40), (130, -372, 34), (300, -330, 46)):         # hanging lamps
        soft(p, lambda g: rounded(a - 2 - g, -520, 4 + 2 * g, v + 490, 2), '#B58A74', .4, 6)
        p.glow(a, v, r * 3, colour='#FFE9A8', opacity=.8); soft(p, lambda g: oval(a, v, r * .8 + g), '#FFF9E0', .95, 16)
    for k, o in ((-350, .2), (-230, .12), (250, .2)):
        p.fill(polygon([(k, 420), (k + (120 if o > .15 else 36), 420), (k + 520 + (120 if o > .15 else 36), -640), (k + 520, -640)], 1),
               '#FFFFFF', o)


def mirror_room(p):
    p.fill(ALL, [(0, '#0A3D4A'), (.5, '#14636B'), (1, '#0D4A55')])
    for x in range(-1290, 1290, 215):                                           # panels
        for y, h in ((-600, 700), (130, 300)):
            p.line(rounded(x + 20, y + 22, 175, h - 40, 14), DEEP, 9, .55)
            p.line(rounded(x + 23, y + 26, 175, h - 40, 14), '#5CC0B4', 3, .5)
            p.fill(rounded(x + 34, y + 36, 148, h - 68, 8), [(0, '#2B8A88', .34), (1, '#0A3D4A', .3)])
    p.solid(rounded(-1310, 98, 2620, 26, 6), WALNUT, 6, light=.5); p.fill(rounded(-1300, 104, 2600, 5, 1), BRASS, .9)
    w, h, y = 560, 500, -90
    p.glow(0, y, 960, 820, '#FFCB78', .62)
    for side in (-1, 1): niche(p, side * 880 - 105, -340, 210, 580, 2 + side)
    p.fill(rounded(-w + 8, y - h + 30, 2 * w + 8, 2 * h, 150), DEEP, .42)
    p.solid(rounded(-w, y - h, 2 * w, 2 * h, 150), WALNUT, 24, light=.4)
    p.line(rounded(-w + 7, y - h + 7, 2 * w - 14, 2 * h - 14, 143), BRASS, 8)
    p.solid(rounded(-w + 60, y - h + 60, 2 * w - 120, 2 * h - 120, 106), BRASS, 8)
    glass = rounded(-w + 76, y - h + 76, 2 * w - 152, 2 * h - 152, 94)
    with p.inside(glass):
        reflection(p, -w + 76, y - h + 76, 2 * w - 152, 2 * h - 152)
        for wide, o in ((60, .08), (36, .12), (14, .3)): p.line(glass, '#2E7F84', wide, o)
    for a, b in BULBS: p.glow(a, b, 74, colour='#FFD98A', opacity=.5); p.bulb(a, b, 20, colour='#FFC65C')


def twinkle():
    p = Picture(200, 200, origin=(100, 100)); p.glow(0, 0, 96, colour='#FFE7AC', opacity=.8); p.save('mirror-glows.svg', centre=(0, 0))


# ------------------------------------------------------------------ the table before the guest, and the floor
def edge(file, draw):
    """A marble top with the lamps' light on it."""
    p = Picture(2600, 600, origin=(1300, 270)); dice = random.Random(9)
    p.fill(rounded(-1300, 60, 2600, 300, .1), [(0, '#FFEBD2'), (.25, '#F6D3B4'), (1, '#C98F84')])
    for colour, wide, o, n in (('#FFF9EC', 26, .4, 22), ('#D08C7C', 12, .16, 22), ('#A9645F', 2.2, .28, 20)):
        veins = []
        for i in range(n):
            x, way = (i + dice.random()) * 2600 / n - 1330, dice.choice((-1, 1))
            line = [(x + way * k * dice.uniform(16, 40), 64 + k * 17 + dice.uniform(-5, 5)) for k in range(5)]
            veins += [curve(line, closed=False), curve([line[1], (line[1][0] - way * 22, 98), (line[1][0] - way * 62, 108)], closed=False)]
        with p.inside(rounded(-1300, 62, 2600, 298, .1)): p.line(' '.join(veins), colour, wide, o)
    for x in (-620, 0, 620): p.glow(x, 96, 330, 44, '#FFF9E4', .8)
    p.fill(rounded(-1300, 56, 2600, 12, .1), [(0, '#FFF6DC'), (1, BRASS)])
    draw(p)
    p.save(file, anchor='edge', edge=(0, 60))


def floor():
    """The floor on which the barber stands; the wall ends at its upper edge."""
    p = Picture(2600, 520, origin=(1300, 0))
    p.fill(rounded(-1300, 0, 2600, 520, 1), [(0, '#C99A7C'), (.3, '#F0D2B0'), (1, '#E9C6A2')])
    dark = []
    for j, (y, h) in enumerate(((30, 70), (100, 110), (210, 150), (360, 190))):
        a, b = 1 + y / 420, 1 + (y + h) / 420
        dark += [polygon([(i * 112 * a, y), ((i + 1) * 112 * a, y), ((i + 1) * 112 * b, y + h), (i * 112 * b, y + h)], 1)
                 for i in range(-12, 13) if (i + j) % 2]
    p.fill(' '.join(dark), [(0, '#2E7F7E', .74), (1, '#6DB3A4', .7)]); p.glow(0, 190, 900, 190, '#FFF0C4', .5)
    p.solid(rounded(-1310, -40, 2620, 68, 8), WALNUT, 8, light=.45); p.fill(rounded(-1300, -30, 2600, 6, 1), BRASS, .9)
    p.fill(rounded(-1300, 28, 2600, 40, 1), [(0, DEEP, .5), (1, DEEP, 0)])
    p.save('floor.svg', anchor='edge', edge=(0, 0))


def all_rooms():
    room('wash', wash_room, [(-660, -330), (1110, -260)], swings=[(612, -620)]); cage(); twinkle(); floor()
    room('mirror', mirror_room, [(-1120, -250), (-680, -250), (1120, -250)], glows=BULBS[::5], pole=[(676, -70)])

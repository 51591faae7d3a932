"""Inside the toy machine: its glass chamber, capsules with toys, what stands in their way, and the controls at the sides."""
from common import *

CHAMBER = (400, 62, 1120, 950)                      # x, y, width, height on the stage
BALL, TRAY = 70, '#24B0AE'
TOYS = {
    'duck': '#59C8F5',
    'bear': '#FFC94A',
    'frog': '#FF8CBB',
    'bunny': '#9C7BF2',
    'octopus': '#7EDB8B',
    'robot': '#FF9A62',
    'fox': '#4FD0C0',
    'penguin': '#FF7A8E',
}

def tall():
    """The stage, with more above and below for narrow screens."""
    return Picture(2400, 1440, origin=(240, 180))

def oblique(x, y, w, h, a, b, s): return polygon([(x + w * a, y + h), (x + w * (a + s), y + h), (x + w * (b + s), y), (x + w * b, y)], 2)

def hall(p):
    """The corner of the game room where the machine stands: warm and dim, so that the glass shines."""
    dice = random.Random(5); floor = 830
    p.fill(rounded(-240, -180, 2400, 1030, .1), [(0, '#1E0B4C'), (.5, '#4B1A7C'), (1, '#A33A8E')])
    for i in range(16): p.fill(rounded(-236 + i * 152, -120, 144, 930, 22), [(0, '#FFFFFF', .01), (1, '#FFD9B0', .09)])
    p.glow(120, 560, 620, 520, '#FF7A6E', .42); p.glow(1800, 560, 620, 520, '#FFA24A', .36)
    for y, c in ((-30, LEMON), (770, ORANGE)): p.neon(path('M', -240, y, 'L', 2160, y), c, 6, glow=.7)
    for x, y, shape, c in ((236, 128, star(0, 0, 52), LEMON), (1884, 72, heart(0, 0, 25), HOT), (-110, 300, heart(0, 4, 44), HOT),
                           (2040, 300, star(0, 0, 50), ICE)):
        with p.moved(x, y): p.neon(shape, c, 8, glow=.9)
    for c in (LEMON, ORANGE, HOT):  # lamps far away, out of focus
        for r, o in ((16, .34), (28, .22), (42, .13)):
            spots = [(dice.choice((-1, 1)) * dice.uniform(600, 1190) + 960, dice.uniform(-160, 760)) for _ in range(5)]
            p.fill(' '.join(oval(x, y, r) for x, y in spots), c, o)
            p.fill(' '.join(oval(x, y, r * .8) for x, y in spots), mix(c, '#FFFFFF', .4), o * .5)
    p.fill(rounded(-240, floor, 2400, 430, .1), [(0, '#7A2C86'), (.4, '#4A1B74'), (1, '#28105A')])
    rows = [floor]
    while rows[-1] < 1260: rows.append(rows[-1] + 44 * 1.3 ** (len(rows) - 1))
    at = lambda i, y: 960 + (i - .5) * 190 * (y - 100) / (floor - 100)
    tiles = [polygon([(at(i, a) + 3, a + 2), (at(i + 1, a) - 3, a + 2), (at(i + 1, b) - 3, b - 2), (at(i, b) + 3, b - 2)], 7)
             for j, (a, b) in enumerate(zip(rows, rows[1:]))
             for i in range(-6, 8) if (i + j) % 2 and (at(i, b) < 420 or at(i + 1, b) > 1500)]
    p.fill(' '.join(tiles), '#FFC7A0', .13)
    for x, c in ((-70, LEMON), (150, HOT), (330, ORANGE), (1590, ORANGE), (1770, LEMON), (1990, HOT)):
        for wide, o in ((150, .12), (110, .12), (70, .12)):
            p.fill(taper(x, floor, wide, wide * 1.4, 400, 40), [(0, mix(c, '#FFFFFF', .2), o), (1, c, 0)])
    p.fill(rounded(-240, floor - 5, 2400, 7, .1), '#FFFFFF', .2)

def box(p, x, y, w, h):
    """The inside: a back wall with prizes, walls that lead there, and a floor."""
    l, r, t, b = x + 96, x + w - 96, y + 74, y + h - 132
    p.fill(rounded(x, y, w, h, .1), '#5A55D6')
    p.fill(polygon([(x, y), (l, t), (l, b), (x, y + h)], .1), p.gradient([(0, '#8FE4FF'), (1, '#4E8FE8')], 0, 0, 1, 0))
    p.fill(polygon([(x + w, y), (r, t), (r, b), (x + w, y + h)], .1), p.gradient([(0, '#3E6FD6'), (1, '#6F66E4')], 0, 0, 1, 0))
    p.fill(polygon([(x, y), (x + w, y), (r, t), (l, t)], .1), [(0, '#B9F4FF'), (1, '#59B4F2')])
    p.fill(polygon([(x, y + h), (x + w, y + h), (r, b), (l, b)], .1), [(0, '#6A4FCB'), (1, '#9C78F0')])
    for i in range(9):                                                                                                # boards on the floor
        if i % 2:
            p.fill(polygon([(l + (r - l) * i / 9, b), (l + (r - l) * (i + 1) / 9, b), (x + w * (i + 1) / 9, y + h), (x + w * i / 9, y + h)],
                           .1), '#FFFFFF', .1)
    wall = rounded(l, t, r - l, b - t, 10)
    p.fill(wall, p.gradient([(0, '#5CC4F4'), (.5, '#4B93EA'), (1, '#5568DA')], .3, 0, .7, 1))
    with p.inside(wall):
        p.glow(960, t, 560, 420, '#FFFFFF', .5)
        rays = [polygon([(960, 480), (960 + 900 * math.cos(a), 480 + 900 * math.sin(a)),
                         (960 + 900 * math.cos(a + .17), 480 + 900 * math.sin(a + .17))], .1) for a in (i * math.pi / 9 for i in range(18))]
        p.fill(' '.join(rays), '#FFFFFF', .055)
    for side, yy in ((-1, 330), (1, 330), (-1, 620), (1, 620)):  # prizes on shelves, far behind
        a = 960 + side * 318
        p.glow(a, yy - 40, 170, 90, '#FFF0C0', .34)
        for k in range(3):
            c = mix((HOT, LEMON, '#7EDB8B', GRAPE, ORANGE)[(k + (yy > 400) * 2 + (side > 0)) % 5], '#5A9BEA', .46)
            m = a + (k - 1) * 82; tall_one = 66 + 14 * ((k + side) % 2)
            p.solid(rounded(m - 31, yy - tall_one, 62, tall_one, 12), c, 5, edge=.4)
            p.fill(rounded(m - 6, yy - tall_one, 12, tall_one, 2), '#FFFFFF', .4)
            p.fill(rounded(m - 31, yy - tall_one + 24, 62, 11, 2), '#FFFFFF', .4)
            p.fill(oval(m - 12, yy - tall_one - 7, 12, 8) + ' ' + oval(m + 12, yy - tall_one - 7, 12, 8), c)
        p.fill(rounded(a - 140, yy, 280, 16, 7), '#C9E6FF', .75)
        p.fill(rounded(a - 140, yy + 16, 280, 34, 7), [(0, '#2B3FA8', .34), (1, '#2B3FA8', 0)])
    p.fill(rounded(l, b - 26, r - l, 26, .1), [(0, '#2B2F9A', 0), (1, '#2B2F9A', .3)])
    p.fill(polygon([(l, b), (r, b), (r + 30, b + 42), (l - 30, b + 42)], .1), [(0, '#2B2F9A', .36), (1, '#2B2F9A', 0)])
    p.line(path('M', l, t, 'L', l, b, 'L', r, b, 'L', r, t, 'Z'), '#FFFFFF', 3, .3)

def machine():
    """The machine's body with the glass chamber; screen, dish and buttons stand out on arms of their own."""
    p = tall(); hall(p); x, y, w, h = CHAMBER; inner = oblong(x, y, w, h, 96); pink, violet = '#F0509F', '#7A4BE0'
    p.floor_shadow(960, 1180, 900, 130, .6)
    for s in (-1, 1):                                                                                                  # arms
        for yy in ((300, 806) if s < 0 else (520, 806)): p.solid(rounded(960 + s * 660 - 90, yy - 26, 180, 52, 16), STEEL, 9)
    p.solid(oblong(x - 96, y - 250, w + 192, h + 470, 150), darker(violet, .3), 20)  # the body, with its sides
    p.solid(oblong(x - 74, y - 250, w + 148, h + 452, 136), pink, 22, light=.35)
    p.solid(rounded(500, -150, 920, 130, 56), violet, 12)  # above and below the glass: only narrow screens show it
    for i in range(5): p.solid((heart if i % 2 else star)(640 + i * 160, -86, 34 if i % 2 else 42), (LEMON, HOT, ICE, HOT, LEMON)[i], 6)
    p.solid(rounded(620, 1096, 680, 120, 50), violet, 12); p.fill(rounded(700, 1118, 520, 72, 34), [(0, '#1B0C48'), (1, '#4A2A9C')])
    for s in (-1, 1): p.solid(star(960 + s * 450, 1136, 40), LEMON, 6)
    p.solid(oblong(x - 42, y - 42, w + 84, h + 84, 132), '#FF7DB8', 18, light=.4)
    p.solid(oblong(x - 14, y - 14, w + 28, h + 28, 108), LEMON, 9)
    with p.inside(inner):
        box(p, x, y, w, h)
        p.line(inner, '#2B2F9A', 44, .12); p.line(inner, '#2B2F9A', 22, .18)
        rope = [(x + i * w / 8, y + 26 + (26 if i % 2 else 0)) for i in range(9)]
        p.line(curve(rope, closed=False), '#3B348F', 4, .7)
        for i in range(17): p.bulb(x + 30 + i * (w - 60) / 16, y + 44 + (10 if i % 2 else 0), 9, True, CANDY[i % 4])
    for i in range(20):
        for yy in (y - 28, y + h + 28): p.bulb(x + 70 + i * (w - 140) / 19, yy, 7, True, LEMON)
    for shape in (oblong(66, 224, 284, 192, 58), oval(208, 806, 150)): tray(p, shape)
    p.solid(oblong(84, 242, 248, 156, 44), LEMON, 10); p.fill(oblong(99, 257, 218, 126, 32), [(0, '#1E1266'), (1, '#5A35B8')])
    well(p, 208, 806, 122)
    p.save('1-machine.svg', middle=(960, 540), score=(208, 320), dish=(208, 806), hint=(1698, 520), shuffle=(1698, 806), tilt=(208, 560))

def tray(p, shape):
    """A tray that an arm carries."""
    with p.moved(6, 34): p.fill(shape, '#1A0B48', .5)
    with p.moved(0, 18): p.fill(shape, darker(TRAY, .6))
    p.solid(shape, TRAY, 13, light=.35)

def well(p, x, y, r): p.solid(oval(x, y, r), lighter(TRAY, .5), 7); p.fill(oval(x, y, r - 11), '#123A7A', .6)

def buttons():
    """The tray of both buttons: the doll stands behind it."""
    p = part(1540, 366, 320, 630); tray(p, oblong(1556, 378, 284, 570, 142))
    for y in (520, 806): well(p, 1698, y, 116)
    for y, r in ((663, 26), (398, 17), (928, 17)): p.solid(star(1698, y, r), LEMON, 4)
    p.save('2-buttons.svg', middle=(960, 540))

def glass():
    """The pane before the toys."""
    x, y, w, h = CHAMBER; p = Picture(w, h, origin=(-x, -y)); inner = oblong(x, y, w, h, 96)
    with p.inside(inner):
        p.fill(oblique(x, y, w, h, .04, .3, .09), '#FFFFFF', .13)
        p.fill(oblique(x, y, w, h, .16, .42, .025), '#FFFFFF', .13)
        p.fill(oblique(x, y, w, h, .7, .96, .06), '#FFFFFF', .08)
    p.line(oblong(x + 9, y + 9, w - 18, h - 18, 88), '#FFFFFF', 6, .55)
    p.save('glass.svg', middle=(960, 540))

# ---------------------------------------------------------------- toys
def eyes(p, y, d, r, x=0, blush=True):
    for s in (-1, 1):
        p.fill(oval(x + s * d, y, r, r * 1.18), '#35194E'); p.fill(oval(x + s * d - r * .3, y - r * .45, r * .4), '#FFFFFF')
        if blush: p.fill(oval(x + s * (d + r * 1.5), y + r * 2, r * 1.1, r * .7), '#FF5B8E', .4)

def smile(p, y, w, x=0): p.line(path('M', x - w, y, 'C', x - w * .5, y + w * .9, x + w * .5, y + w * .9, x + w, y), '#35194E', 3)

def duck(p):
    for a in (-1, 0, 1): p.solid(oval(a * 7, -44 + abs(a) * 4, 5, 11), '#FFC52E', 2)
    p.solid(curve([(0, -42), (30, -28), (40, 4), (28, 32), (0, 38), (-28, 32), (-40, 4), (-30, -28)]), '#FFD640', 8); eyes(p, -8, 18, 6.5)
    p.solid(curve([(-19, 8), (0, 1), (19, 8), (15, 18), (0, 22), (-15, 18)]), '#FF8A32', 4)
    p.line(path('M', -14, 11, 'C', -5, 15, 5, 15, 14, 11), '#B44A1C', 2.4)

def bear(p):
    for s in (-1, 1): p.solid(oval(s * 29, -28, 15), '#B9764A', 5); p.fill(oval(s * 29, -27, 8), '#FFC9A0')
    p.solid(curve([(0, -37), (29, -28), (42, 2), (30, 31), (0, 38), (-30, 31), (-42, 2), (-29, -28)]), '#C98352', 8); eyes(p, -7, 18, 6)
    p.solid(oval(0, 15, 18, 14), '#FFE0C0', 4, shade=.1); p.fill(oval(0, 8, 7, 5), '#4A2238'); smile(p, 15, 6)

def frog(p):
    for s in (-1, 1):
        p.solid(oval(s * 22, -25, 17), '#58C65C', 5); p.fill(oval(s * 22, -26, 11), '#FFFFFF')
        p.fill(oval(s * 20, -25, 6.5, 7.5), '#35194E'); p.fill(oval(s * 20 - 2, -28, 2.6), '#FFFFFF')
    p.solid(curve([(0, -20), (32, -14), (44, 10), (28, 32), (0, 37), (-28, 32), (-44, 10), (-32, -14)]), '#62D266', 8)
    for s in (-1, 1): p.fill(oval(s * 30, 10, 7, 5), '#FF5B8E', .45); p.fill(oval(s * 4, -6, 1.8), '#2F7D3B')
    p.line(path('M', -23, 7, 'C', -12, 23, 12, 23, 23, 7), '#2F6E3B', 3.6)

def bunny(p):
    for s in (-1, 1):
        with p.moved(s * 15, -16, s * 10): p.solid(oval(0, -22, 10, 24), '#FFF3F8', 4); p.fill(oval(0, -20, 5, 16), '#FF9CC2')
    p.solid(curve([(0, -22), (28, -14), (39, 10), (27, 32), (0, 38), (-27, 32), (-39, 10), (-28, -14)]), '#FFF6FA', 7, shade=.14)
    eyes(p, 4, 16, 6)
    p.fill(oval(0, 14, 4.6, 3.4), '#FF6FA5'); smile(p, 19, 5); p.fill(rounded(-4, 23, 8, 7, 2), '#FFFFFF')

def octopus(p):
    for i in range(5):
        p.solid(curve([(-34 + i * 17 - 8, 12), (-34 + i * 17 + 8, 12), (-34 + i * 17 + 9 + (i - 2) * 2, 34),
                       (-34 + i * 17 + (i - 2) * 2, 40), (-34 + i * 17 - 9 + (i - 2) * 2, 34)]), '#9A62E8', 4)
    p.solid(curve([(0, -42), (29, -32), (39, -4), (34, 20), (0, 25), (-34, 20), (-39, -4), (-29, -32)]), '#AE78F5', 8)
    eyes(p, -5, 16, 7); smile(p, 8, 7)
    for a, b, r in ((-14, -31, 5), (4, -34, 4), (19, -27, 4.6)): p.fill(oval(a, b, r, r * .7), '#DCC2FF', .8)

def robot(p):
    p.rod(path('M', 0, -30, 'L', 0, -42), 5, STEEL); p.solid(oval(0, -44, 6.5), '#FF5B6E', 2.6)
    for s in (-1, 1): p.solid(rounded(s * 40 - 6, -8, 12, 22, 5), '#FFC52E', 3)
    p.solid(rounded(-37, -31, 74, 66, 17), '#7FB5D8', 8); p.fill(rounded(-28, -21, 56, 32, 12), [(0, '#1F2E6E'), (1, '#3A55A8')])
    for s in (-1, 1): p.fill(oval(s * 13, -6, 7, 8), '#7DF5FF'); p.fill(oval(s * 13 - 2, -9, 2.4), '#FFFFFF')
    for i in range(4): p.fill(rounded(-17 + i * 9, 19, 6, 8, 2), '#FFF6D8')

def fox(p):
    for s in (-1, 1):
        p.solid(polygon([(s * 40, -42), (s * 8, -26), (s * 38, 0)], 7), '#F5763A', 5)
        p.fill(polygon([(s * 34, -32), (s * 19, -24), (s * 33, -11)], 4), '#5C2A3E')
    face = curve([(0, -27), (27, -21), (43, 7), (22, 27), (0, 40), (-22, 27), (-43, 7), (-27, -21)]); p.solid(face, '#FF8B45', 7)
    with p.inside(face):
        for s in (-1, 1): p.fill(curve([(s * 2, 16), (s * 20, 4), (s * 48, 6), (s * 26, 36), (s * 2, 46)]), '#FFF3E4')
    eyes(p, -3, 16, 5.6, blush=False); p.fill(oval(0, 26, 7, 5), '#35194E'); p.fill(oval(-2, 24, 2, 1.3), '#FFFFFF')

def penguin(p):
    body = curve([(0, -42), (28, -31), (38, 0), (30, 31), (0, 39), (-30, 31), (-38, 0), (-28, -31)]); p.solid(body, '#3E5AA8', 8)
    with p.inside(body): p.fill(oval(-13, -2, 18, 21) + ' ' + oval(13, -2, 18, 21) + ' ' + oval(0, 20, 26, 22), '#FFFFFF')
    eyes(p, -5, 13, 6); p.solid(polygon([(-10, 6), (10, 6), (0, 18)], 4), '#FFA22E', 3)

def capsule(name, c):
    p = Picture(2 * BALL + 4, 2 * BALL + 4, origin=(BALL + 2, BALL + 2)); ring = oval(0, 0, BALL)
    p.fill(ring, p.gradient([(0, '#FFFFFF', .75), (.72, mix(c, '#FFFFFF', .6), .62), (1, c, .95)], .5, .5, .5, round=True))
    with p.inside(ring):
        p.fill(rounded(-BALL, 22, 2 * BALL, BALL, .1), [(0, lighter(c, .1), .95), (1, darker(c, .3), .95)])
        p.fill(rounded(-BALL, 20, 2 * BALL, 7, .1), '#FFFFFF', .7)
    with p.moved(0, -4, scale=1.12): p.fill(oval(2, 40, 34, 7), PLUM, .25); globals()[name](p)
    p.line(oval(0, 0, BALL - 2.5), mix(c, '#FFFFFF', .25), 5)
    p.save('toy-%s.svg' % name, centre=(0, 0))

def shine():
    """A gleam over each capsule, which doesn't turn with it."""
    p = Picture(2 * BALL + 4, 2 * BALL + 4, origin=(BALL + 2, BALL + 2))
    p.fill(oval(0, 0, BALL), p.gradient([(0, '#FFFFFF', 0), (.8, '#FFFFFF', 0), (1, '#FFFFFF', .42)], .54, .56, .52, round=True))
    p.fill(oval(0, 0, BALL), p.gradient([(0, '#3A2080', 0), (.66, '#3A2080', 0), (1, '#3A2080', .3)], .3, .2, 1, .95))
    p.gloss(-56, -54, 46, 40, .95); p.fill(oval(30, -46, 6, 4), '#FFFFFF', .8)
    p.line(path('M', 52, 22, 'C', 46, 38, 36, 49, 22, 56), '#FFFFFF', 5, .5)
    p.save('shine.svg', centre=(0, 0))

# ---------------------------------------------------------------- in their way
def obstacles():
    p = Picture(336, 66, origin=(168, 30))
    p.fill(rounded(-160, -12, 324, 44, 22), '#3B46B8', .25); p.solid(rounded(-162, -24, 324, 46, 23), '#FF6FAE', 9, light=.4)
    with p.inside(rounded(-162, -24, 324, 46, 23)):
        p.fill(' '.join(polygon([(-170 + i * 54, 24), (-146 + i * 54, 24), (-126 + i * 54, -26), (-150 + i * 54, -26)], .1)
                        for i in range(7)), '#FFFFFF', .4)
    for s in (-1, 1): p.solid(star(s * 142, -1, 15), LEMON, 3)
    p.gloss(-150, -20, 90, 13, .7); p.save('rail.svg', centre=(0, 0))
    p = Picture(150, 158, origin=(75, 75)); p.fill(oval(4, 12, 68, 66), '#3B46B8', .25)
    p.solid(oval(0, 0, 68), '#FFC52E', 10, light=.4); p.solid(oval(0, 0, 48), '#FF8A3C', 6)
    p.solid(star(0, 1, 32), '#FFF3C4', 5); p.gloss(-48, -50, 40, 30, .8); p.save('bumper.svg', centre=(0, 0))

# ---------------------------------------------------------------- controls
def button(name, c, draw):
    for down in (False, True):
        p = Picture(200, 208, origin=(100, 98)); d = 11 if down else 0
        p.fill(oval(0, 14, 88), '#1F1064', .4); p.solid(oval(0, 5, 86), GOLD, 7); p.fill(oval(0, 5, 76), darker(c, .55))
        p.solid(oval(0, d - 7, 73), lighter(c, .15) if down else c, 10, light=.4)
        with p.moved(0, d - 7):
            with p.moved(2, 5): draw(p, darker(c, .6))
            draw(p, '#FFFFFF')
        p.gloss(-50, d - 64, 44, 32, .4 if down else .8); p.save('button-%s%s.svg' % (name, '-pressed' if down else ''), centre=(0, 0))

def lens(p, c):
    p.line(oval(-6, -8, 24), c, 10); p.line(path('M', 13, 12, 'L', 32, 32), c, 15)
    p.fill(star(-6, -7, 14), c)

def swap(p, c):
    for a in (0, 180):
        t = math.radians(a); f = lambda x, y: (x * math.cos(t) - y * math.sin(t), x * math.sin(t) + y * math.cos(t))
        p.line(path('M', *f(-30, 12), 'C', *f(-28, -26), *f(6, -34), *f(22, -18)), c, 11)
        p.fill(polygon([f(8, -4), f(38, 0), f(34, -32)], 4), c)

def small():
    # the cover of a button that rests
    p = Picture(180, 180, origin=(90, 90)); p.fill(oval(0, 0, 84), '#2A1470', .62); p.save('shade.svg', centre=(0, 0))
    p = Picture(44, 44, origin=(22, 22)); p.solid(oval(0, 0, 19), '#FFD64A', 5); p.fill(oval(0, 0, 9), '#FF5B9E')
    p.gloss(-13, -14, 13, 9, .8); p.save('band-end.svg', centre=(0, 0))
    p = Picture(230, 190, origin=(115, 95))  # the machine itself, to rock
    for s in (-1, 1):
        p.line(path('M', s * 86, -42, 'C', s * 106, -14, s * 106, 14, s * 86, 42), '#FFFFFF', 9)
        p.fill(polygon([(s * 70, 34), (s * 98, 40), (s * 76, 62)], 3), '#FFFFFF')
    p.solid(rounded(-62, -80, 124, 160, 26), '#FF6FAE', 9); p.fill(rounded(-46, -64, 92, 104, 18), [(0, '#BFF3FF'), (1, '#8E86F5')])
    for a, b, c in ((-22, 20, '#FFC52E'), (14, 22, '#59C8F5'), (-4, -8, '#7EDB8B')):
        p.solid(oval(a, b, 17), c, 5); p.gloss(a - 12, b - 13, 11, 8, .8)
    p.solid(rounded(-26, 52, 52, 14, 7), LEMON, 3); p.save('tilt.svg', centre=(0, 0))

def all_pairs():
    to('pairs'); machine(); buttons(); glass(); shine(); obstacles(); small()
    for name, c in TOYS.items(): capsule(name, c)
    button('hint', '#FF9A3C', lens); button('shuffle', '#35B8E8', swap); write_pieces()

if __name__ == '__main__': all_pairs()

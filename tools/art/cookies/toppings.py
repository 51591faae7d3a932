"""Glazes that flow down, patterns piped on them, powders, and the tools. Patterns and powders cover a whole sheet; the cookie's icing cuts
them."""
from dough import *

def slim(p, start=0, reach=HALF + 40):
    """Makes a path shorter: whole pixels are enough for small things, and parts beyond `reach` from the middle can't be seen."""
    def seen(shape):
        v = [float(n) for n in re.findall(r'-?[\d.]+', shape)]
        return min(v[::2]) < reach and max(v[::2]) > -reach and min(v[1::2]) < reach and max(v[1::2]) > -reach
    def path_(m):
        parts = [re.sub(r'-?[\d.]+', lambda n: '%d' % round(float(n[0])), part.strip()) for part in re.findall(r'M[^M]+', m[1])
                 if seen(part)]
        return 'd="%s"' % re.sub(r' ?([MLCZ]) ?', r'\1', ''.join(parts))
    p.body[start:] = [re.sub(r'\bd="([^"]+)"', path_, part) for part in p.body[start:]]

def specks(p, spots, r, colour, opacity=1): p.line(' '.join(path('M', x, y, 'L', x + 1, y) for x, y, *_ in spots), colour, 2 * r, opacity)

SMALL = .78                                         # patterns are drawn so much larger, FAR from the middle, and then made small
FAR = round(HALF / SMALL) + 20

def grid(du, dv, r=0):
    for j, y in enumerate(range(-FAR, FAR + dv, dv)):
        for i, x in enumerate(range(-FAR - du, FAR + du, du)): yield x + (du // 2 if j % 2 else 0), y, i, j
def wave(y, deep, long, step=40):
    return curve([(x, y + math.sin(x / long * math.tau) * deep) for x in range(-FAR - step, FAR + 2 * step, step)], closed=False)

def zigzag(y, deep, long):
    return path('M', -FAR - long, y, *[v for i in range(2 * (2 * FAR // long + 2))
                                       for v in ('L', -FAR - long / 2 + i * long / 2, y + (deep if i % 2 == 0 else -deep))])

def pipe(p, lines, colour, width):
    """Icing that was piped: round, with a shadow below and light above."""
    with p.moved(2, 5): p.line(lines, PLUM, width, .22)
    p.line(lines, darker(colour, .16), width); p.line(lines, colour, width * .72)
    with p.moved(-1, -width * .16): p.line(lines, '#FFFFFF', width * .2, .75)
def drops(p, shapes, colour):
    with p.moved(2, 5): p.fill(shapes, PLUM, .22)
    p.fill(shapes, darker(colour, .14))
    with p.moved(-1, -2.5): p.fill(shapes, colour)

def dots(p):
    for k, c in enumerate(('#FFFFFF', '#FF7FAE')):
        drops(p, ' '.join(oval(x, y, (21, 13)[k]) for x, y, i, j in grid(92, 46) if j % 2 == k), c)
def stripes(p):
    for k, c in enumerate(('#FFFFFF', '#F4558E', '#FFFFFF', '#5CC4FF')):
        pipe(p, ' '.join(path('M', x - FAR, FAR, 'L', x + FAR, -FAR) for x in range(-4 * 232 + k * 58, 900, 232)), c, (24, 13)[k % 2])
def hearts(p):
    for k, c in enumerate(('#F0405C', '#FF9DC0')):
        drops(p, ' '.join(heart(x, y, (32, 20)[k]) for x, y, i, j in grid(112, 62) if j % 2 == k), c)
def stars(p):
    for k, c in enumerate(('#FFD23F', '#FFFFFF')):
        drops(p, ' '.join(star(x, y, (36, 19)[k]) for x, y, i, j in grid(118, 62) if j % 2 == k), c)
def zigzags(p):
    for k, y in enumerate(range(-FAR, FAR, 62)): pipe(p, zigzag(y, 19, 78), ('#FFFFFF', '#8FD14A', '#FF9330')[k % 3], 15)
def web(p):
    at = lambda r, a: (math.sin(a) * r, -math.cos(a) * r); rays = [i * math.tau / 12 for i in range(13)]
    pipe(p, ' '.join([path('M', 0, 0, 'L', *at(640, a)) for a in rays[:-1]] + [path('M', *at(r, a), 'C', *at(r * .86, a + .17),
        *at(r * .86, b - .17), *at(r, b)) for r in range(56, 640, 58) for a, b in zip(rays, rays[1:])]), '#FFFFFF', 10)
def flowers(p):
    spots = [(x, y, i + j) for x, y, i, j in grid(128, 112)]
    for k, c in enumerate(('#FFFFFF', '#FF9DC0', '#B79CF2')):
        drops(p, ' '.join(oval(x + math.sin(a) * 24, y - math.cos(a) * 24, 18) for x, y, n in spots if n % 3 == k for a in (i * math.tau / 5
            for i in range(5))), c)
    drops(p, ' '.join(oval(x, y, 14) for x, y, n in spots), '#FFC42E')
    drops(p, ' '.join(oval(x + 64, y, 8) for x, y, n in spots), '#8FD14A')
def rainbow(p):
    for k, y in enumerate(range(-FAR, FAR + 42, 42)):
        p.line(wave(y, 16, 214), ('#FF5F7E', '#FF9F3C', '#FFE04F', '#7FD66A', '#5CC4FF', '#A77EF0')[k % 6], 46)
    for y in range(21 - FAR, FAR + 42, 42): p.line(wave(y - 12, 16, 214), '#FFFFFF', 5, .45)
PATTERNS = [
    (dots, '#8468DE'),
    (stripes, '#8FE3CF'),
    (hearts, '#FFE9DC'),
    (stars, '#5B55D6'),
    (zigzags, '#B04A7A'),
    (web, '#FF9330'),
    (flowers, '#4FB8A8'),
    (rainbow, '#FFFFFF'),
]

def scattered(seed, count, least):
    """Places all over the sheet that keep their distance."""
    dice, out = random.Random(seed), []
    for _ in range(count * 30):
        q = dice.uniform(-HALF + 8, HALF - 8), dice.uniform(-HALF + 8, HALF - 8)
        if all((q[0] - x) ** 2 + (q[1] - y) ** 2 > least * least for x, y, _ in out): out.append((*q, dice.uniform(0, 6.28)))
        if len(out) == count: break
    return out

def straight(points): return path('M', *points[0], *[v for q in points[1:] for v in ('L', *q)], 'Z')
def turned(shape, x, y, a):
    return straight([(x + math.cos(a) * u - math.sin(a) * v, y + math.sin(a) * u + math.cos(a) * v) for u, v in shape])

def spark(x, y, r):
    return straight([(x + math.sin(i * math.pi / 5) * r * (.52 if i % 2 else 1), y - math.cos(i * math.pi / 5) * r * (.52 if i % 2 else 1))
                     for i in range(10)])

def grains(p, seed, count, least, shape, colours):
    spots = scattered(seed, count, least)
    with p.moved(3, 6): p.fill(' '.join(shape(*q) for q in spots), PLUM, .2)
    for k, c in enumerate(colours):
        mine = ' '.join(shape(*q) for q in spots[k::len(colours)]); p.fill(mine, darker(c, .18))
        with p.moved(-1, -2.5): p.fill(mine, c)
def snow(p):
    specks(p, scattered(1, 260, 32), 15, '#FFFFFF', .3); specks(p, scattered(2, 420, 24), 6, '#FFFFFF')
def cocoa(p):
    specks(p, scattered(3, 260, 32), 15, '#7A4630', .28); specks(p, scattered(4, 420, 24), 5.4, '#5C3226')
def sprinkles(p):
    grains(p, 5, 170, 44, lambda x, y, a: turned([(-16, 0), (-13, -5), (13, -5), (16, 0), (13, 5), (-13, 5)], x, y, a),
           ('#FF5F8E', '#FFD23F', '#5CC4FF', '#7FD66A', '#FFFFFF', '#A77EF0'))

def gold(p): grains(p, 6, 130, 50, lambda x, y, a: spark(x, y, 16), ('#FFC93C', '#FFE48A', '#FFFFFF'))
def balls(p):
    spots = scattered(7, 160, 45); c = ('#FF8FB4', '#FFFFFF', '#8FD8F5', '#FFE27A')
    with p.moved(3, 6): specks(p, spots, 12, PLUM, .22)
    for k in range(4): specks(p, spots[k::4], 12, c[k])
    with p.moved(-3, -4): specks(p, spots, 3.6, '#FFFFFF')
def little_hearts(p): grains(p, 8, 130, 50, lambda x, y, a: heart(x, y, 13), ('#F0405C', '#FF9DC0', '#FFFFFF'))
POWDERS = [
    (snow, '#FFFFFF', '#7A8FE0'),
    (cocoa, '#7A4630', '#FFE3BC'),
    (sprinkles, '#FF7FAE', '#FFF3E4'),
    (gold, '#FFD23F', '#7B5BD0'),
    (balls, '#8FD8F5', '#D9568C'),
    (little_hearts, '#F0405C', '#FFE9DC'),
]

def in_disc(draw, colour, zoom):
    """A round cookie with a piece of a sheet, for the panel."""
    p = Picture(200, 200, origin=(100, 100)); disc = oval(0, 0, 82); p.fill(oval(3, 6, 94), PLUM, .2)
    p.solid(oval(0, 0, 93), '#E2A45C', 8); p.fill(disc, colour)
    with p.inside(disc), p.moved(scale=zoom): start = len(p.body); draw(p); slim(p, start, 86 / zoom)
    return p

def jar(colour, draw, ground):
    """A shaker full of powder, upside down: it stands on the middle of its holes."""
    p = Picture(260, 330, origin=(130, 316)); body = rounded(-74, -286, 148, 226, 30); p.fill(body, '#FFFFFF', .8)
    with p.inside(rounded(-64, -226, 128, 170, 18)):
        p.fill(rounded(-70, -230, 140, 180, 1), ground)
        with p.moved(0, -130, scale=.62): start = len(p.body); draw(p); slim(p, start, 140)
    p.glass(body, '#DDF1FF', .34)
    p.solid(polygon([(-82, -74), (82, -74), (66, -6), (-66, -6)], [8, 8, 22, 22]), '#F4558E', 9)
    p.fill(' '.join(oval(x, -10 + abs(x) * -.05, 6, 3.4) for x in (-44, -22, 0, 22, 44)), '#7A1F4A')
    p.solid(rounded(-50, -306, 100, 28, 12), '#F4558E', 6)
    return p

# ------------------------------------------------------------------ glazes: a sheet with drops at its lower edge
def edge():
    n, w = 9, 2 * HALF + 40; pts = ['M', -w / 2, -360, 'L', w / 2, -360, 'L', w / 2, 330]; drips = (70, 20, 96, 40, 110, 30, 84, 24, 62)
    for i, d in enumerate(drips):
        x = w / 2 - i * w / n; s = w / n
        pts += ['C', x - s * .04, 330 + d, x - s * .66, 330 + d, x - s * .7, 334, 'C', x - s * .76, 318, x - s * .94, 318, x - s, 330]
    return path(*pts, 'Z')

def swirls(p, c, seed, wide=30):
    dice = random.Random(seed); lines = []
    for y in range(-330, 420, 92): lines.append(curve([(x, y + dice.uniform(-34, 34)) for x in range(-360, 380, 80)], closed=False))
    p.line(' '.join(lines), c, wide, .75); p.line(' '.join(lines), lighter(c, .5), wide * .3, .8)
def chocolate(p): swirls(p, '#A8683F', 1, 24)
def strawberry(p):
    p.fill(' '.join(oval(x, y, 6, 9) for x, y, a in scattered(11, 90, 58)), '#FFF0B8')
    p.fill(' '.join(curve([(x, y - 16), (x + 18, y), (x + 6, y + 18), (x - 16, y + 8)]) for x, y, a in scattered(12, 34, 92)),
           '#E8305A', .7)

def vanilla(p): specks(p, scattered(13, 110, 44), 3, '#8A5A3C', .7)
def mint(p): p.fill(' '.join(turned([(-20, -8), (20, -8), (12, 9), (-14, 8)], x, y, a) for x, y, a in scattered(14, 80, 62)), '#5C3226')
def galaxy(p): swirls(p, '#B05BE0', 3, 60); p.fill(' '.join(star(x, y, 5 + a * 1.7, .4, 4) for x, y, a in scattered(15, 80, 58)), '#FFF3C4')
def marbled(p): swirls(p, '#FF8FB4', 4, 42); swirls(p, '#8FD8F5', 5, 30); swirls(p, '#FFE27A', 6, 22)
def caramel(p): swirls(p, '#FFF3DC', 7, 15); p.fill(' '.join(oval(x, y, 12, 9) for x, y, a in scattered(16, 40, 86)), '#B8641E', .8)
def slime(p):
    p.fill(' '.join(oval(x, y, 5 + a * 2.4) for x, y, a in scattered(17, 60, 66)), '#C9F58A', .9)
    p.fill(' '.join(oval(x - 3, y - 3, 3 + a * .6) for x, y, a in scattered(17, 60, 66)), '#FFFFFF', .9)

GLAZES = [
    (chocolate, '#6B3A28'),
    (strawberry, '#FF7FA8'),
    (vanilla, '#FFF8EA'),
    (mint, '#7FE0C4'),
    (galaxy, '#4B49C4'),
    (marbled, '#FFFDF6'),
    (caramel, '#F0A040'),
    (slime, '#8FD14A'),
]

def tray():
    """A dark baking sheet, on which pale cookies stand out."""
    p = Picture(1560, 1010, origin=(780, 505))
    for s in (-1, 1):
        p.line(path('M', s * 690, -110, 'C', s * 770, -104, s * 770, 104, s * 690, 110), '#4A3A84', 30)
        p.line(path('M', s * 690, -112, 'C', s * 764, -104, s * 764, 98, s * 690, 104), '#9A8AD6', 14)
    p.fill(rounded(-690, -470, 1400, 970, 70), PLUM, .3); p.solid(rounded(-700, -490, 1400, 970, 66), '#7A6CC0', 22)
    p.fill(rounded(-660, -452, 1320, 894, 42), [(0, '#2C2258'), (.1, '#3A2E70'), (1, '#52428F')])
    p.fill(polygon([(-560, 442), (-140, -452), (60, -452), (-360, 442)], 2), '#FFFFFF', .05); dice = random.Random(4)
    p.fill(' '.join(oval(dice.uniform(-630, 630), dice.uniform(-420, 410), dice.uniform(3, 7)) for _ in range(22)), '#E8B478', .5)
    p.save('tray.svg', middle=(0, 0))

def plate():
    """The game gives the plate its colour; the lace on it stays white."""
    at = lambda r, a: (math.sin(a) * r, -math.cos(a) * r)
    p = Picture(1010, 1010, origin=(500, 490)); p.fill(oval(8, 22, 478), PLUM, .24)
    p.solid(oval(0, 0, 474), '#F1EDF8', 26, shade=.12); p.fill(oval(0, 0, 404), [(0, '#CFC6E0'), (1, '#F4F0FA')])
    p.line(oval(0, 0, 440), '#FFFFFF', 9, .7); p.save('plate.svg', middle=(0, 0))
    p = Picture(920, 920, origin=(460, 460)); rim = ' '.join(oval(*at(390, i * math.tau / 28), 47) for i in range(28))
    with p.moved(3, 8): p.fill(rim, PLUM, .16)
    p.fill(rim + ' ' + oval(0, 0, 396), '#FFFFFF'); hole = '#D9CCE8'
    p.fill(' '.join([oval(*at(404, i * math.tau / 28), 12) for i in range(28)] + [oval(*at(352, (i + .5) * math.tau / 28), 9)
        for i in range(28)]), hole)
    p.line(oval(0, 0, 326), hole, 5)
    p.fill(' '.join(heart(*at(292, i * math.tau / 18), 15) for i in range(18)), hole); p.save('lace.svg', middle=(0, 0))

def jug():
    """A jug that pours to the left."""
    p = Picture(330, 320, origin=(40, 60)); p.line(path('M', 214, 30, 'C', 300, 20, 300, 170, 200, 168), '#E8DDF5', 28)
    p.line(path('M', 214, 28, 'C', 296, 20, 296, 166, 200, 164), '#FFFFFF', 14)
    body = path('M', 0, 0, 'C', 30, 10, 44, 26, 50, 50, 'L', 62, 200, 'C', 66, 232, 190, 232, 196, 200, 'L', 224, 4, 'C', 170, -18, 70, -14,
                0, 0, 'Z')
    p.solid(body, '#FFFFFF', 13, shade=.2)
    p.fill(path('M', 14, 1, 'C', 76, -10, 166, -12, 214, 6, 'C', 160, 22, 66, 20, 14, 1, 'Z'), '#C9B8DE')
    p.solid(heart(134, 116, 30), '#FF8FB4', 6); p.save('jug.svg', spout=(0, 0))

def bow():
    """A satin ribbon that is tied round the plate at the end. The game gives it its colour."""
    p = Picture(560, 420, origin=(280, 170)); satin, dark = '#F2EEF6', '#B9AFCB'
    for s in (-1, 1):
        tail = curve([(s * 14, 6), (s * 70, 60), (s * 84, 130), (s * 128, 196), (s * 176, 222), (s * 120, 232), (s * 62, 196), (s * 30, 120)])
        with p.moved(4, 10): p.fill(tail, PLUM, .24)
        p.solid(tail, satin, 14, light=.5, shade=.3)
    for s in (-1, 1):
        loop = curve([(s * 8, -8), (s * 70, -92), (s * 170, -136), (s * 246, -96), (s * 252, 0), (s * 176, 54), (s * 80, 34)])
        with p.moved(4, 12): p.fill(loop, PLUM, .24)
        p.solid(loop, satin, 20, light=.6, shade=.24)
        p.fill(curve([(s * 60, -14), (s * 120, -74), (s * 196, -74), (s * 206, -10), (s * 140, 12)]), dark, .8)
        p.line(path('M', s * 50, -12, 'C', s * 100, -40, s * 140, -96, s * 206, -104), '#FFFFFF', 9, .7)
    with p.moved(2, 8): p.fill(rounded(-46, -48, 92, 96, 34), PLUM, .24)
    p.solid(rounded(-46, -50, 92, 96, 34), satin, 16, light=.7, shade=.22); p.gloss(-32, -38, 34, 32, .9)
    p.save('bow.svg', middle=(0, 0))

def all_toppings():
    for n, (draw, colour) in enumerate(GLAZES):
        p = Picture(680, 830, origin=(340, 360)); shape = edge(); p.fill(shape, colour)
        with p.inside(shape): start = len(p.body); draw(p); slim(p, start, 460)
        p.save(f'glaze-{n}.svg', middle=(0, 0), colour=colour)
    for n, (draw, colour) in enumerate(PATTERNS):
        p = sheet(); p.fill(rounded(-HALF, -HALF, 2 * HALF, 2 * HALF, .1), colour)
        with p.moved(scale=SMALL): start = len(p.body); draw(p); slim(p, start, FAR)
        p.save(f'pattern-{n + 1}.svg', middle=(0, 0), goes_on=True)
        in_disc(draw, colour, .56).save(f'pattern-{n + 1}-button.svg', middle=(0, 0))
    for n, (draw, colour, ground) in enumerate(POWDERS):
        p = sheet(); draw(p); slim(p); p.save(f'powder-{n}.svg', middle=(0, 0), colour=colour, goes_on=True)
        in_disc(draw, ground, .7).save(f'powder-{n}-button.svg', middle=(0, 0))
        jar(colour, draw, ground).save(f'shaker-{n}.svg', middle=(0, -4))
    tray(); plate(); jug(); bow()
if __name__ == '__main__': all_toppings()

"""Patterns that wrap round the eggs: everything is drawn flat and then bent over a large egg, so that it narrows towards the sides and the
top."""
from eggs import *

def bend(u, v):
    """u goes round the egg, with 0 in the middle; v goes down."""
    half = 322 * math.sqrt(max(.12, 1 - ((v - 500) / 640) ** 2)); a = max(-1.56, min(1.56, u / 300))
    return 320 + half * math.sin(a), v + 92 * (math.cos(a) - .62)

def bent(shape):
    """Every point of a path bent over the egg."""
    return re.sub(r'(-?[\d.]+) (-?[\d.]+)', lambda m: '%s %s' % tuple(num(round(q, 1)) for q in bend(float(m[1]), float(m[2]))), shape)

def band(v, h, wave=lambda u: 0, step=24):
    """A stripe all round."""
    us = range(-472, 473, step)
    return bent(path('M', *[q for i, u in enumerate(us) for q in ((['L'] if i else []) + [u, v + wave(u)])], *[q for u in reversed(us)
        for q in ('L', u, v + h + wave(u))], 'Z'))

def wavy(v, h, deep, long): return band(v, h, lambda u: math.sin(u / long * math.tau) * deep, 12)
def zigzag(v, h, deep, long): return band(v, h, lambda u: (abs((u / long) % 1 - .5) * 4 - 1) * deep, long // 4)

def spots(du, dv, odd=True, top=-40):
    """Places all over the egg."""
    for j in range(int((HIGH + 80 - top) / dv) + 1):
        for i in range(-int(480 / du) - 1, int(480 / du) + 2):
            u = i * du + (du / 2 if odd and j % 2 else 0)
            if abs(u) < 466: yield u, top + j * dv, i, j

def petals(u, v, r, n=5, turn=0):
    return ' '.join(oval(u + math.sin(turn + i * math.tau / n) * r * .6, v - math.cos(turn + i * math.tau / n) * r * .6, r * .45)
                    for i in range(n))

def stemmed(u, v, s): return path('M', u - 3, v, 'L', u - 3, v + s, 'L', u + 3, v + s, 'L', u + 3, v, 'Z')

def seen(shapes, x, y, w, h, digits=1):
    """Only those closed shapes of a path that lie in a window."""
    out = []
    for shape in re.findall(r'M[^M]+', shapes):
        a, b, c, d = bounds(shape)
        if a < x + w and a + c > x and b < y + h and b + d > y:
            out.append(shape if digits else re.sub(r'-?[\d.]+', lambda m: '%d' % round(float(m[0])), shape))
    return ''.join(out)

class Sheet:
    """A pattern, drawn on the whole egg and, larger, on its button."""
    def __init__(self, ground): self.parts = []; self.ground = ground
    def add(self, shapes, colour): self.parts.append((shapes if isinstance(shapes, str) else bent(' '.join(shapes)), colour))

def dots(s):
    s.add([oval(u, v, 34) for u, v, i, j in spots(132, 112)], '#FFFFFF')
    s.add([oval(u + 66, v, 13) for u, v, i, j in spots(132, 112)], '#FFD257')
def zigzags(s):
    for v in range(-60, HIGH + 60, 236):
        s.add(zigzag(v, 40, 26, 96), '#FFFFFF'); s.add(zigzag(v + 62, 26, 26, 96), '#FFD84F'); s.add(zigzag(v + 122, 40, 26, 96), '#FF7FA9')
def hearts(s):
    s.add([heart(u, v, 36) for u, v, i, j in spots(142, 122) if (i + j) % 2], '#F4558E')
    s.add([heart(u, v, 36) for u, v, i, j in spots(142, 122) if not (i + j) % 2], '#FF9DBE')
    s.add([oval(u + 71, v - 6, 8) for u, v, i, j in spots(142, 122)], '#FFC93C')
def daisies(s):
    all_ = [(u, v, j) for u, v, i, j in spots(156, 136)]
    s.add([petals(u, v, 50, 6, j) for u, v, j in all_], '#FFFFFF')
    s.add([oval(u, v, 17) for u, v, j in all_], '#FFC42E'); s.add([oval(u + 78, v, 11) for u, v, j in all_], '#3FAE86')
def rainbow(s):
    for k, v in enumerate(range(-90, HIGH + 90, 58)):
        s.add(wavy(v, 60, 16, 236), ('#FF6F8F', '#FF9F4F', '#FFD94F', '#7FD67A', '#5CC4FF', '#A98BF5')[k % 6])
def stars(s):
    s.add([star(u, v, 42) for u, v, i, j in spots(150, 126)], '#FFD94F')
    s.add([star(u + 75, v, 15) for u, v, i, j in spots(150, 126)], '#FFFFFF')
def gingham(s):
    flat = lambda u, v, a, b: path('M', u, v, 'L', u + a / 2, v, 'L', u + a, v, 'L', u + a, v + b / 2, 'L', u + a, v + b, 'L', u + a / 2,
                                   v + b, 'L', u, v + b, 'L', u, v + b / 2, 'Z')
    s.add([flat(u, v, 66, 66) for u, v, i, j in spots(132, 66, True, -60) if u < 410], '#FF8A5C')
    s.add([oval(u + 99, v + 33, 9) for u, v, i, j in spots(132, 66, True, -60)], '#FF8A5C')
def scales(s):
    rows = {}
    for u, v, i, j in spots(104, 66): rows.setdefault(v, []).append((u, j))
    for v in sorted(rows, reverse=True):
        j = rows[v][0][1]
        s.add([oval(u, v, 56, 62) for u, _ in rows[v]], '#FFFFFF')
        s.add([oval(u, v - 6, 50, 57) for u, _ in rows[v]], ('#3CC4BC', '#69D6E6', '#8FA8F5', '#C79BF2')[j % 4])
def bunnies(s):
    at = [(u, v) for u, v, i, j in spots(164, 150)]
    for side in (-1, 1):
        s.add([oval(u + side * 15, v - 42, 11, 32) for u, v in at], '#FFFFFF')
        s.add([oval(u + side * 15, v - 40, 5, 20) for u, v in at], '#FF9DBE')
    s.add([oval(u, v + 6, 40, 34) for u, v in at], '#FFFFFF')
    s.add([oval(u + d, v + 2, 5, 6) for u, v in at for d in (-14, 14)], '#5A2E78')
    s.add([heart(u, v + 16, 6) for u, v in at], '#F4558E')
    s.add([petals(u + 82, v, 18) for u, v in at], '#FFF3B0')
def berries(s):
    at = [(u, v) for u, v, i, j in spots(140, 130)]
    s.add([curve([(u, v + 46), (u - 36, v + 6), (u - 30, v - 26), (u, v - 30), (u + 30, v - 26), (u + 36, v + 6)]) for u, v in at],
          '#F23F5D')
    s.add([star(u, v - 28, 27, .4, 5, .1) for u, v in at], '#46B663')
    s.add([oval(u + a, v + b, 3.6, 5) for u, v in at for a, b in ((-14, 0), (14, 0), (0, 12), (0, -10), (-9, 22), (10, 24))], '#FFE9A0')
def tulips(s):
    at = [(u, v, i + j) for u, v, i, j in spots(120, 150)]
    s.add([stemmed(u, v, 62) for u, v, k in at] + [curve([(u, v + 60), (u + d * 26, v + 36), (u + d * 32, v + 8), (u + d * 8, v + 34)])
                                                   for u, v, k in at for d in (-1, 1)], '#45AE5E')
    for n, c in enumerate(('#FF5F92', '#FF9F3C', '#A377EE')):
        s.add([polygon([(u - 28, v - 36), (u - 12, v - 14), (u, v - 42), (u + 12, v - 14), (u + 28, v - 36), (u + 25, v + 10), (u, v + 22),
                        (u - 25, v + 10)], 6) for u, v, k in at if k % 3 == n], c)
def clouds(s):
    at = [(u, v, i, j) for u, v, i, j in spots(210, 160)]
    for r, c in ((74, '#FF6F8F'), (62, '#FFB03C'), (50, '#FFE04F'), (38, '#7FD67A'), (26, '#8FB8FF')):
        s.add([path('M', u - r, v, 'C', u - r, v - r * 1.33, u + r, v - r * 1.33, u + r, v, 'Z') for u, v, i, j in at], c)
    s.add([path('M', u - 15, v, 'C', u - 15, v - 20, u + 15, v - 20, u + 15, v, 'Z') for u, v, i, j in at], s.ground)
    s.add([oval(u + d + a, v + b, r) for u, v, i, j in at for d in (-48, 48) for a, b, r in ((-20, 4, 17), (0, -5, 23), (21, 4, 17))],
          '#FFFFFF')
def leopard(s):
    dice = random.Random(3)
    at = [(u + dice.uniform(-14, 14), v + dice.uniform(-12, 12), dice.uniform(.8, 1.15), dice.uniform(0, 6))
          for u, v, i, j in spots(100, 92)]
    blob = lambda u, v, r, t: curve([(u + math.cos(t + k * 1.047) * r * (1 + .16 * math.sin(k * 2.3 + t)),
                                      v + math.sin(t + k * 1.047) * r * .86) for k in range(6)])
    s.add([blob(u, v, 33 * k, t) for u, v, k, t in at], '#8A4B3C'); s.add([blob(u + 5, v + 3, 19 * k, t) for u, v, k, t in at], '#FFA94F')
def lace(s):
    for v in range(-150, HIGH + 150, 300):
        s.add(band(v, 130), '#6A7BEA'); s.add(band(v - 10, 8), '#FFFFFF'); s.add(band(v + 132, 8), '#FFFFFF')
        us = [k * 105 for k in range(-4, 5)]
        s.add([petals(u, v + 65, 46, 8) for u in us], '#FFFFFF'); s.add([oval(u, v + 65, 14) for u in us], '#FFC93C')
        s.add([oval(u + 52, v + 65 + d, 9) for u in us[:-1] for d in (-32, 0, 32)], '#FFB3D1')
        s.add([oval(k * 52, v + 156, 25, 22) for k in range(-9, 10)], '#FFFFFF')
        s.add([star(k * 105, v + 226, 25) for k in range(-4, 5)], '#FF7FA9')
        s.add([oval(k * 105 + 52, v + 226, 12) for k in range(-4, 4)], '#6A7BEA')

ALL = [
    (dots, '#FF7FAE'),
    (zigzags, '#5FB8F5'),
    (hearts, '#FFF1E4'),
    (daisies, '#7ED9B4'),
    (rainbow, '#FFFFFF'),
    (stars, '#8468DE'),
    (gingham, '#FFF3E4'),
    (scales, '#3CC4BC'),
    (bunnies, '#B79CF2'),
    (berries, '#FFEFF2'),
    (tulips, '#FFF5C9'),
    (clouds, '#BDE6FF'),
    (leopard, '#FFCF7A'),
    (lace, '#FFF8EE'),
]

def patterns():
    for n, (draw, ground) in enumerate(ALL):
        s = Sheet(ground); draw(s)
        p = Picture(WIDE, HIGH); p.fill(rounded(0, 0, WIDE, HIGH, .1), ground)
        with p.inside(rounded(0, 0, WIDE, HIGH, .1)):
            for shape, colour in s.parts: p.fill(seen(shape, 0, 0, WIDE, HIGH), colour)
        p.save('pattern-%d.svg' % n, corner=(0, 0))
        small = Picture(150, 150, origin=(75, 75))           # an egg with a large piece of it
        with small.moved(0, 0, scale=.171):
            with small.moved(-320, -484):
                e = EGGS[0][0]; small.fill(e, ground)
                with small.inside(e), small.moved(-224, -340, scale=1.7):
                    for shape, colour in s.parts: small.fill(seen(shape, 154, 262, 334, 448, 0), colour)
                small.fill(e, small.gradient([(0, '#FFFFFF', .3), (.4, '#FFFFFF', 0), (.7, '#6A2E8C', .06), (1, '#4B1F6E', .42)], .38, .34,
                                             .74, round=True))
                small.gloss(110, 210, 170, 190, .8)
        small.save('pattern-%d-button.svg' % n, middle=(0, 0))

if __name__ == '__main__': patterns(); write_pieces()

"""The lantern: five pumpkins that are tinted in the game, each with a lid, ten faces to carve, six candles, and a bat that holds the
lid."""
from common import *

FLESH = '#FFD98C'

class Shape:
    """The outline of a pumpkin. width(t) is the half width and t the way from the top (0) to the bottom (1). side: how much higher the
    outer ribs stand."""
    def __init__(self, wide, high, lid, width=lambda t: 1, side=0, face=(0, .54, 1)):
        self.wide, self.high, self.lid, self.width, self.side, self.face = wide, high, lid, width, side, face

    def at(self, c, t):
        """A point of the surface; c is -1 at the left edge and 1 at the right one."""
        a = math.pi * t; r = (.2 + .8 * math.sin(a) ** .72) * self.width(t)
        lift = self.side * abs(c) * (1 - t) ** 2
        return c * self.wide * r, -self.high * (.5 + .5 * math.cos(a)) * (1 - .05 * abs(c)) - lift + (18 * (1 - abs(c)) if t < .5
            else 0) * math.cos(a)

    def ribs(self):
        """The ribs from back to front."""
        ts = [.02, .14, .32, .52, .72, .88, .98]
        for a, b in ((-1, -.66), (.66, 1), (-.84, -.4), (.4, .84), (-.58, -.14), (.14, .58), (-.25, .25)):
            yield curve([self.at(a, t) for t in ts] + [self.at(b, t) for t in reversed(ts)], swing=1)

    def cut(self):
        """The crown of zigzags along which the lid comes off."""
        x, y = self.at(1, self.lid); n = 14; high = self.wide * .085
        return [(-x * math.cos(a), y + math.sin(a) * self.wide * .17 - (high if i % 2 else 0) * math.sin(a))
                for i, a in enumerate(math.pi * k / n for k in range(n + 1))]

SHAPES = [
    Shape(330, 500, .17, face=(0, .54, 1.08)),
    Shape(262, 590, .16, lambda t: .93 + .12 * t, face=(0, .54, 1.02)),
    Shape(380, 420, .19, face=(0, .55, .98)),
    Shape(340, 560, .19, lambda t: .66 + .46 * min(1, t * 1.25) ** 1.6, face=(0, .6, 1.1)),
    Shape(345, 520, .2, lambda t: 1.12 - .62 * max(0, t - .25) ** 1.5, side=58, face=(0, .52, 1.12)),
]

def skin(p, s, colour='#FFFFFF', deep=True):
    """Each rib is round: lit left of its middle, dark in the furrows and towards the ground."""
    dark = darker(colour, .3 if colour == ORANGE else .5); half = lambda t: mix(colour, dark, t)
    ribs = list(s.ribs())
    for i, rib in enumerate(ribs):
        outer = .24 if i < 2 else .1 if i < 4 else 0
        p.fill(rib, p.gradient([(0, half(.95)), (.1, half(.5 + outer)), (.3, half(outer)), (.46, half(outer * .6)), (.74, half(.2 + outer)),
                                (.92, half(.62 + outer)), (1, half(1))], 0, .46, 1, .54))
    p.fill(' '.join(ribs), [(0, dark, .3), (.16, dark, 0), (.6, dark, 0), (1, dark, .46)])

def shine(p, s):
    """Light on the ribs, which is not tinted."""
    for c, t, w, h, o in ((-.44, .24, 54, 128, .8), (-.06, .21, 40, 92, .55), (.34, .25, 36, 92, .5), (-.74, .3, 34, 118, .5)):
        x, y = s.at(c, t); p.gloss(x - w / 2, y - 6, w, h * s.high / 520, o)

def stem(p, s):
    x, y = 0, s.at(0, .02)[1] + 12; c = '#7FB85C'
    p.fill(oval(x + 2, y + 2, 74, 22), '#5A2A5E', .25)
    for k in (-1, 1):
        p.solid(path('M', x + k * 14, y - 8, 'C', x + k * 60, y - 20, x + k * 78, y, x + k * 92, y + 20, 'C', x + k * 60, y + 20,
                     x + k * 30, y + 18, x + k * 6, y + 14, 'Z'), darker(c, .08), 6)
    p.solid(path('M', x - 36, y + 12, 'C', x - 24, y - 20, x - 28, y - 50, x - 6, y - 84, 'C', x + 6, y - 100, x + 44, y - 112, x + 58,
                 y - 92, 'C', x + 62, y - 78, x + 40, y - 70, x + 32, y - 56, 'C', x + 18, y - 30, x + 28, y - 12, x + 38, y + 12,
                 'C', x + 14, y + 22, x - 14, y + 22, x - 36, y + 12, 'Z'), c, 9)
    p.line(path('M', x - 10, y + 4, 'C', x - 6, y - 34, x - 2, y - 62, x + 22, y - 84, 'M', x + 10, y + 6, 'C', x + 8, y - 26, x + 10,
                y - 50, x + 28, y - 68), darker(c, .35), 4, .45)
    p.line(path('M', x + 40, y - 4, 'C', x + 86, y - 44, x + 110, y - 6, x + 92, y + 2, 'C', x + 74, y + 8, x + 76, y - 30, x + 120, y - 36,
                'C', x + 142, y - 38, x + 150, y - 20, x + 140, y - 12), '#8FCB66', 7)

def closed(points): return path('M', *points[0], *[v for q in points[1:] for v in ('L', *q)])

def pumpkins():
    for n, s in enumerate(SHAPES):
        w, h = s.wide * 2.5, s.high + 220; line = s.cut(); l, r = line[0], line[-1]; big = 2000
        new = lambda: Picture(round(w), round(h + 40), origin=(round(w / 2), round(h)))
        above = closed([(-big, l[1])] + line + [(big, r[1]), (big, -big), (-big, -big)]) + ' Z'
        below = closed([(-big, l[1] - 2)] + [(x, y - 2) for x, y in line] + [(big, r[1] - 2), (big, big), (-big, big)]) + ' Z'
        x, y, k = s.face
        p = new(); p.floor_shadow(14, -8, s.wide * 1.14, 52, .5); p.save(f'pumpkin-{n}-shadow.svg', foot=(0, 0))
        p = new()
        with p.inside(below): skin(p, s)
        p.save(f'pumpkin-{n}-body.svg', foot=(0, 0), face=(x, -s.high * (1 - y)), opening=(0, l[1] + s.wide * .05), fits=k)
        p = new()
        with p.inside(below): shine(p, s)
        p.save(f'pumpkin-{n}-shine.svg', foot=(0, 0))
        p = new()  # the hollow, which is seen while the lid is off
        wide, deep = r[0] - 3, s.wide * .17
        ring = path('M', -wide, l[1], 'C', -wide, l[1] - deep * 1.2, wide, l[1] - deep * 1.2, wide, l[1], 'C', wide, l[1] + deep * 1.33,
                    -wide, l[1] + deep * 1.33, -wide, l[1], 'Z')
        p.solid(ring, FLESH, 8, shade=.08)
        p.fill(oval(0, l[1] + 5, wide * .86, deep * .74), [(0, '#A8562E'), (.6, '#D98238'), (1, '#F3A84E')])
        p.line(' '.join(path('M', a, l[1] - 8, 'C', a + 6, l[1] + 8, a - 6, l[1] + 16, a + 4, l[1] + 34)
                        for a in range(round(-wide * .6), round(wide * .62), 34)), '#FFC873', 4, .6)
        p.save(f'pumpkin-{n}-hollow.svg', foot=(0, 0))
        p = new()
        with p.inside(above): skin(p, s)
        p.save(f'pumpkin-{n}-lid.svg', foot=(0, 0), cut=(0, l[1] + s.wide * .05))
        p = new()
        with p.inside(above): shine(p, s)
        stem(p, s); p.save(f'pumpkin-{n}-stem.svg', foot=(0, 0), grip=(14, s.at(0, .02)[1] - 76))
        p = new(); zig = closed(line); p.line(zig, '#7A3320', 9, .75); p.line(zig, '#FFE9B0', 3, .7)
        p.save(f'pumpkin-{n}-cut.svg', foot=(0, 0))
        # for the card, and for the choice of its colour
        for name, colour, size, lit in ((f'card-{n}', ORANGE, .74, True), (f'button-{n}', None, .3, False)):
            q = Picture(470, 540) if lit else Picture(200, 200)
            mid, foot = (235, 468) if lit else (100, 180); size *= 520 / max(s.high + 90, s.wide * 1.6)
            if lit: q.floor_shadow(mid + 6, foot, s.wide * size * 1.1, 24, .4)
            with q.moved(mid, foot, scale=size):
                skin(q, s, colour or '#FFFFFF', lit)
                if lit:
                    shine(q, s)
                    with q.moved(x, -s.high * (1 - y), scale=k): whole(q, FACES[n], 'lit')
                    stem(q, s)
            q.save(name + '.svg')
        q = Picture(200, 200)
        with q.moved(100, 180, scale=.3 * 520 / max(s.high + 90, s.wide * 1.6)): shine(q, s); stem(q, s)
        q.save(f'button-{n}-stem.svg')

# ------------------------------------------------------------------ faces, in a space of 440 x 330 around 0, 0
def mirror(points): return [(-x, y) for x, y in points][::-1]
def pair(points, r=8): return [polygon(points, r), polygon(mirror(points), r)]
def round_pair(x, y, a, b): return [oval(-x, y, a, b), oval(x, y, a, b)]
def mouth(w, up, down, y, teeth=()):
    """A smile. teeth: where (x), how wide, how long and from which lip (1: the upper one)."""
    def lip(x, h): return y + h * (1 - (x / w) ** 2)
    top, low = [], []
    stops = sorted({-w, w, *(v for x, t, *_ in teeth for v in (x - t / 2, x + t / 2)), *(-w + i * w / 6 for i in range(13))})
    def edge(h, which):
        out = []
        for x in stops:
            tooth = next((t for t in teeth if t[3] == which and t[0] - t[1] / 2 <= x <= t[0] + t[1] / 2), None)
            if tooth and abs(x - (tooth[0] - tooth[1] / 2)) < .1: out += [(x, lip(x, h)), (x + 2, lip(x, h) + which * tooth[2])]
            elif tooth and abs(x - (tooth[0] + tooth[1] / 2)) < .1: out += [(x - 2, lip(x, h) + which * tooth[2]), (x, lip(x, h))]
            elif not tooth: out.append((x, lip(x, h)))
        return out
    return polygon(edge(up, 1) + edge(down, -1)[::-1][1:-1], 7)

FACES = [
    # the classic
    pair([(-150, -20), (-58, -20), (-100, -112)], 12) + [polygon([(-22, 16), (22, 16), (0, -24)], 7), mouth(168, 24, 116, 44,
        [(-62, 40, 30, 1), (48, 42, 30, 1), (-4, 44, 30, -1)])],
    # one tooth
    round_pair(92, -58, 48, 56) + [heart(0, 10, 20), mouth(140, 10, 92, 48, [(0, 46, 28, 1)])],
    # stars in her eyes
    [star(-96, -60, 62, .52), star(96, -60, 62, .52), oval(0, 8, 17, 14), mouth(128, 30, 92, 48)],
    # laughing
    [path('M', -150, -50, 'C', -130, -112, -70, -112, -50, -50, 'C', -74, -76, -126, -76, -150, -50, 'Z'), path('M', 50, -50, 'C', 70, -112,
        130, -112, 150, -50, 'C', 126, -76, 74, -76, 50, -50, 'Z'), polygon([(-18, -2), (18, -2), (0, 24)], 8), mouth(150, 6, 120, 42,
        [(-44, 40, 26, 1), (44, 40, 26, 1)])],
    # in love
    [heart(-96, -62, 50), heart(96, -62, 50), oval(0, 4, 18, 13), mouth(122, 20, 86, 52)],
    # winking
    [oval(-98, -60, 46, 54), path('M', 50, -62, 'C', 74, -36, 126, -36, 150, -62, 'C', 128, -18, 72, -18, 50, -62, 'Z'),
     polygon([(-18, 20), (20, 18), (2, -18)], 7), mouth(138, 26, 96, 46, [(70, 36, 28, 1)])],
    # a cat
    [path('M', -146, -44, 'C', -146, -104, -118, -118, -108, -128, 'C', -84, -104, -52, -98, -52, -48, 'C', -70, -22, -128, -22, -146, -44,
          'Z'), path('M', 146, -44, 'C', 146, -104, 118, -118, 108, -128, 'C', 84, -104, 52, -98, 52, -48, 'C', 70, -22, 128, -22, 146, -44,
                     'Z'), heart(0, 14, 17), path('M', -84, 44, 'C', -60, 76, -22, 76, 0, 48, 'C', 22, 76, 60, 76, 84, 44, 'C', 92, 104, 22,
                                                  116, 0, 82, 'C', -22, 116, -92, 104, -84, 44, 'Z')] + [rounded(s * 150 - 40, y, 80, 11, 5)
          for s in (-1, 1) for y in (22, 52)],
    # an owl
    round_pair(78, -58, 64, 64) + [polygon([(-26, -2), (26, -2), (0, 42)], 9), mouth(118, 44, 100, 50)],
    # one eye
    [oval(0, -62, 72, 60), oval(0, 30, 14, 10), mouth(158, 30, 112, 46, [(-84, 36, 30, 1), (-12, 36, 30, 1), (60, 36, 30, 1)])],
    # astonished
    [oval(-92, -54, 40, 52), oval(92, -70, 54, 40), polygon([(-26, 18), (14, 22), (0, -20)], 7), oval(14, 86, 62, 48)],
]

def whole(p, shapes, way):
    """The face as a drawn line, as dark holes, or lit by a candle."""
    both = ' '.join(shapes)
    if way == 'line':
        p.line(both, '#FFE9B0', 13, .65); p.line(both, '#6E2C22', 7, .9); return
    p.line(both, '#7A3320' if way == 'hole' else '#FFE27A', 7, .5)
    for s in shapes:
        x, y, w, h = bounds(s)
        if way == 'hole': p.fill(s, [(0, '#6A2F2C'), (1, '#A24E30')])
        else: p.fill(s, p.gradient([(0, '#FFFBD6'), (.5, '#FFE26A'), (1, '#FFB02E')], .5, .5, .75, round=True))
        with p.inside(s):
            p.line(s, '#F2A94C' if way == 'hole' else '#FFC23C', 30); p.line(s, '#FFD07A' if way == 'hole' else '#FFE48A', 16)
            if way == 'hole':
                with p.moved(0, 9): p.line(s, '#7A3A2C', 9, .22)

def corners(shape):
    """The outline as points, for the wand."""
    v = re.findall(r'[MLC]|-?[\d.]+', shape); out, i = [], 0
    while i < len(v):
        n = 6 if v[i] == 'C' else 2; q = [float(a) for a in v[i + 1:i + 1 + n]]
        if n == 6: out += bezier(out[-1], q[:2], q[2:4], q[4:], 3)
        else: out.append(tuple(q))
        i += n + 1
    return [(round(a, 1), round(b, 1)) for a, b in out[::max(1, len(out) // 14)]]

def mouth(shapes):
    """The places where one looks in below the nose: the lower and the upper edge of the widest gap in the middle."""
    def gap(shape):
        v = re.findall(r'[MLC]|-?[\d.]+', shape); line, i = [], 0
        while i < len(v) and v[i] in 'MLC':
            n = 6 if v[i] == 'C' else 2; q = [float(a) for a in v[i + 1:i + 1 + n]]
            if n == 6: line += bezier(line[-1], q[:2], q[2:4], q[4:], 12)
            else: line.append(tuple(q))
            i += n + 1
        ys = sorted(a[1] + (b[1] - a[1]) * (.5 - a[0]) / (b[0] - a[0]) for a, b in zip(line, line[1:] + line[:1])
                    if (a[0] < .5) != (b[0] < .5))
        return max(((low - high, low, high) for high, low in zip(ys[::2], ys[1::2])), default=(0, -999, 0))
    _, low, high = max((gap(s) for s in shapes), key=lambda g: g[1])
    return low, high

def faces():
    new = lambda: Picture(460, 360, origin=(230, 180))
    for n, shapes in enumerate(FACES):
        for way in ('line', 'hole', 'lit'):
            p = new(); whole(p, shapes, way)
            p.save(f'face-{n}-{way}.svg', middle=(0, 0), **(dict(pieces=len(shapes)) if way == 'hole' else {}))
        p = new(); p.fill(' '.join(shapes), '#FFFFFF'); low, high = mouth(shapes)
        p.save(f'face-{n}-mask.svg', middle=(0, 0), mouth=(0, low), opening=round(low - high))
        for i, s in enumerate(shapes):
            x, y, w, h = bounds(s); p = Picture(round(w + 12), round(h + 12), origin=(round(6 - x), round(6 - y)))
            p.solid(s, '#FFFFFF', 8, light=0, shade=.14)
            p.save(f'face-{n}-piece-{i}.svg', centre=(x + w / 2, y + h / 2), outline=corners(s), x=round(x + w / 2, 1),
                   y=round(y + h / 2, 1))
        p = Picture(200, 200)
        p.solid(curve([(100, 18), (160, 28), (190, 84), (178, 150), (130, 184), (70, 184), (22, 150), (10, 84), (40, 28)]), ORANGE, 12)
        with p.moved(100, 108, scale=.4): whole(p, shapes, 'lit')
        p.save(f'face-{n}-button.svg')

# ------------------------------------------------------------------ candles: 0, 0 is their foot
def stick(p, colour, w=44, h=150, top=0):
    p.solid(path('M', -w, -8, 'L', -w, -h + 8, 'C', -w, -h - 10, w, -h - 10, w, -h + 8, 'L', w, -8, 'C', w, 12, -w, 12, -w, -8, 'Z'),
            colour, 12, True)
    p.solid(oval(0, -h + 4, w - 3, 11), lighter(colour, .6), 3)
    p.line(path('M', 0, -h + 4, 'C', -2, -h - 8, 3, -h - 14, 1, -h - 24), '#5C3B46', 6)

def drips(p, colour, w=44, h=150):
    p.solid(path('M', -w - 3, -h + 2, 'C', -w, -h + 18, w, -h + 18, w + 3, -h + 2, 'L', w + 3, -h + 50, 'C', w, -h + 64, w - 14, -h + 62,
                 w - 16, -h + 44, 'C', w - 22, -h + 30, 10, -h + 34, 8, -h + 54, 'C', 6, -h + 88, -16, -h + 88, -17, -h + 60,
                 'C', -18, -h + 38, -w + 10, -h + 36, -w + 8, -h + 50, 'C', -w + 4, -h + 66, -w - 4, -h + 60, -w - 3, -h + 46, 'Z'), colour,
            5)

def candles():
    def white(p): stick(p, '#FFF3DC'); drips(p, '#FFFFFF'); face(p, 0, -44, .9)
    def striped(p):
        stick(p, '#FFFFFF')
        with p.inside(rounded(-43, -140, 86, 140, 8)):
            p.line(' '.join(path('M', -70, y, 'L', 70, y - 54) for y in range(-120, 90, 42)), BERRY, 17, .9, 'butt')
        p.gloss(-36, -128, 20, 96, .9)
    def ghost(p):
        p.solid(path('M', -52, 2, 'C', -62, -70, -54, -150, 0, -150, 'C', 54, -150, 62, -70, 52, 2, 'C', 40, 14, 30, -8, 18, 2, 'C', 6, 14,
                     -6, 14, -18, 2, 'C', -30, -8, -40, 14, -52, 2, 'Z'), '#DAD6FF', 13)
        p.line(path('M', 0, -146, 'C', -2, -158, 3, -164, 1, -174), '#5C3B46', 6); face(p, 0, -92, 1.05); p.gloss(-38, -132, 28, 44, .95)
    def hat(p):
        p.solid(oval(0, -6, 66, 17), '#7A5FD0', 6)
        p.solid(path('M', -44, -10, 'C', -30, -60, -20, -110, -2, -150, 'C', 20, -110, 32, -60, 44, -10, 'C', 20, 2, -20, 2, -44, -10, 'Z'),
                '#8B70E4', 11)
        p.fill(path('M', -41, -18, 'L', -36, -44, 'C', -14, -34, 14, -34, 36, -44, 'L', 41, -18, 'C', 18, -8, -18, -8, -41, -18, 'Z'),
               ORANGE)
        p.solid(rounded(-12, -38, 24, 24, 5), SUN, 3)
        p.line(path('M', -2, -146, 'C', -4, -158, 1, -164, -1, -174), '#5C3B46', 6); p.fill(star(6, -88, 12), '#FFE27A')
    def slime(p):
        stick(p, '#B98BF0'); drips(p, SLIME)
        p.fill(' '.join(oval(x, y, 6) for x, y in ((-22, -30), (16, -44), (26, -16), (-4, -14))), '#FFFFFF', .5)
    def rainbow(p):
        stick(p, '#FFFFFF')
        with p.inside(rounded(-43, -138, 86, 146, 8)):
            for i, c in enumerate(('#FF7FA8', '#FFB35C', '#FFE26A', '#8FDB8A', '#7CC8FF', '#B99BFF')):
                p.fill(rounded(-50, -134 + i * 24, 100, 25, .1), c)
        p.gloss(-36, -128, 20, 110, .85)
    for n, draw in enumerate((white, striped, ghost, hat, slime, rainbow)):
        p = Picture(160, 200, origin=(80, 185)); draw(p); p.save(f'candle-{n}.svg', foot=(0, 0), wick=(0, -166))
        p = Picture(200, 200)
        with p.moved(100, 182): draw(p)
        p.save(f'candle-{n}-button.svg')
    p = Picture(120, 160, origin=(60, 140)); p.glow(0, -50, 58, 76, '#FFC23C', .7)
    p.fill(path('M', 0, 6, 'C', -34, 4, -34, -34, -16, -60, 'C', -8, -74, -4, -92, 0, -112, 'C', 8, -88, 34, -52, 30, -24, 'C', 28, -6, 16,
                6, 0, 6, 'Z'), [(0, '#FFD34D'), (1, '#FF8A2E')])
    p.fill(path('M', 0, 2, 'C', -18, 0, -18, -24, -6, -40, 'C', 0, -48, 2, -56, 4, -64, 'C', 10, -44, 20, -30, 16, -14, 'C', 14, -2, 8, 2,
                0, 2, 'Z'), '#FFF6B8')
    p.save('flame.svg', foot=(0, 0))

def things():
    # a wand: its star is 0, 0
    p = Picture(180, 300, origin=(60, 60)); p.rod(path('M', 0, 0, 'L', 74, 214), 18, '#8B5FD0'); p.solid(oval(76, 220, 12), SUN, 4)
    p.glow(0, 0, 58, colour='#FFF3A0'); p.solid(star(0, 0, 46), '#FFD34D', 8); p.gloss(-22, -26, 22, 18, .95)
    p.save('wand.svg', tip=(0, 0))
    p = Picture(140, 100, origin=(10, 72)); bat_wing(p); p.save('bat-wing.svg', joint=(0, 0))
    p = Picture(100, 170, origin=(50, 70))
    p.line(path('M', -12, 34, 'L', -9, 56, 'M', 12, 34, 'L', 9, 56), '#5C449E', 7); bat_body(p)
    p.save('bat.svg', middle=(0, 0), feet=(0, 58), wing=(30, -4))
    p = Picture(900, 620, origin=(450, 310)); p.glow(0, 0, 450, 310, '#FFC24A', .9); p.save('glow.svg', middle=(0, 0))
    p = Picture(1920, 1080, origin=(960, 540))
    stops = ''.join('<stop offset="%s" stop-color="%s" stop-opacity="%s"/>' % stop for stop in ((0, '#3A1650', 0), (.3, '#3A1650', .06),
        (.42, '#2A1458', .5), (.56, '#1A0E4E', .84), (1, '#10083A', .95)))
    # round, though the picture is not
    p.fill(rounded(-960, -540, 1920, 1080, .1),
           'url(#%s)' % p.define('<radialGradient id="@" gradientUnits="userSpaceOnUse" cx="0" cy="0" r="700">%s</radialGradient>' % stops))
    p.save('night.svg', middle=(0, 0))
    # the light on the table
    p = Picture(1300, 260, origin=(650, 130)); p.glow(0, 0, 640, 126, '#FFC24A', .85)
    p.glow(0, 10, 380, 70, '#FFF0A0', .7); p.save('pool.svg', middle=(0, 0))

def all_pumpkins():
    with folder('pumpkins'): pumpkins(); faces(); candles(); things()
if __name__ == '__main__': all_pumpkins()

"""The six sweets as they come from the oven, and what flows over them."""
from common import *

def reversed_oval(x, y, r):
    return path('M', x - r, y, 'C', x - r, y + r * K, x - r * K, y + r, x, y + r, 'C', x + r * K, y + r, x + r, y + r * K, x + r, y,
                'C', x + r, y - r * K, x + r * K, y - r, x, y - r, 'C', x - r * K, y - r, x - r, y - r * K, x - r, y, 'Z')

def bear_head(a):
    """The distance of the bear's outline from its middle: round, with two round ears."""
    head = 138 + 12 * abs(math.sin(math.radians(a))); turn = min(abs(a - 40), abs(a - 320)); away, r = 146, 44
    across = away * math.sin(math.radians(turn))
    return max(head, away * math.cos(math.radians(turn)) + math.sqrt(r * r - across * across)) if across < r and turn < 90 else head

RING = oval(0, 6, 152) + ' ' + reversed_oval(0, 6, 44)
def broad_heart(y, r):
    """A heart that can stand, because it is broad below."""
    return path('M', 0, y - r * .6, 'C', r * .68, y - r * 1.06, r * 1.22, y - r * .71, r * 1.03, y - r * .11,
                'C', r * .84, y + r * .49, r * .44, y + r, r * .1, y + r, 'L', -r * .1, y + r, 'C', -r * .44, y + r, -r * .84, y + r * .49,
                -r * 1.03, y - r * .11, 'C', -r * 1.22, y - r * .71, -r * .68, y - r * 1.06, 0, y - r * .6, 'Z')

HEART = broad_heart(14, 144)
STAR = star(0, 22, 174, .62, 5, .2)
FIR = polygon([(0, -172), (74, -72), (52, -66), (112, 22), (82, 30), (146, 132), (40, 136), (40, 160), (-40, 160), (-40, 136), (-146, 132),
               (-82, 30), (-112, 22), (-52, -66), (-74, -72)], [16, 18, 10, 18, 10, 20, 6, 8, 8, 6, 20, 10, 18, 10, 18])
BEAR = curve([(math.sin(math.radians(a)) * bear_head(a), 18 - math.cos(math.radians(a)) * bear_head(a)) for a in range(0, 360, 6)])
HOOD = BEAR + ' ' + reversed_oval(0, 37, 80)  # whatever flows over the bear leaves its face free
BELL = curve([(0, -160), (34, -142), (78, -104), (98, -40), (108, 30), (150, 104), (128, 134), (46, 136), (0, 162), (-46, 136), (-128, 134),
              (-150, 104), (-108, 30), (-98, -40), (-78, -104), (-34, -142)], swing=.9)

def doughnut(p):
    """A doughnut, round like a tyre: bright in the middle of the dough, with a pale belt."""
    p.fill(RING, p.gradient([(.28, '#B9682F'), (.42, '#E5A04E'), (.66, '#F5BE6E'), (.84, '#DB9044'), (1, '#AD5A32')], .5, .5, .5,
                            round=True))
    with p.inside(RING):
        p.line(oval(0, 6, 140), '#FFE3AE', 13, .75); p.line(oval(0, 6, 152), '#9A4A3A', 10, .35)
        p.fill(RING, p.gradient([(0, '#FFFFFF', .3), (.4, '#FFFFFF', 0), (.6, '#7B2A93', 0), (1, '#7B2A93', .3)], .3, 0, .7, 1))
        # sugar
        p.fill(' '.join(oval(math.sin(i * 2.4) * r, 6 - math.cos(i * 2.4) * r, 3.4) for i, r in enumerate((72, 112, 90, 120, 80, 104) * 5)),
               '#FFF6DC', .7)
    p.gloss(-112, -106, 84, 54, .75)
def waffle(p):
    p.solid(HEART, '#EDB35E', 18, shade=.3)
    with p.inside(broad_heart(13, 128)):
        for x in range(-160, 161, 46):
            for y in range(-170, 120, 46): p.fill(rounded(x - 17, y - 15, 34, 34, 8), [(0, '#B9713C', .85), (1, '#DB9A4C', .85)])
def biscuit(p):
    p.solid(STAR, '#F0BE78', 20, shade=.34); p.line(star(0, 22, 142, .62, 5, .2), '#D2935046'[:7], 5, .6)
    for x, y in around(5, 84) + [(0, 0)]: p.fill(oval(x, y + 22, 6), '#B9713C', .8)
def fir(p):
    p.solid(FIR, '#A8683F', 18, shade=.3); p.line('M-44 -62 L44 -62 M-80 34 L80 34', '#7A4326', 7, .4)
    for tier in ('M-58 -84 C-34 -122 -14 -150 -2 -156', 'M-92 6 C-74 -18 -62 -36 -52 -50', 'M-124 114 C-106 90 -92 68 -80 48'):
        p.line(tier, '#F0BE8C', 9, .75)
    for x, y in ((-20, -96), (22, -30), (-38, 0), (50, 84), (-56, 96), (0, 70), (4, -130)): p.fill(oval(x, y, 5.5), '#7A4326', .6)
def bear(p):
    p.solid(BEAR, '#FFF3EA', 26, shade=.18)
    for s in (-1, 1): p.fill(oval(s * 95, -94, 25), '#FFC3CF', .9)
    p.fill(oval(0, 44, 46, 34), '#FFE3D6'); p.fill(oval(0, 28, 13, 10), CHOC); smile(p, 0, 20, 2.1)
def bell(p):
    p.solid(BELL, '#F7A8BE', 20, shade=.26)
    with p.inside(BELL):
        p.fill(oval(0, 148, 30, 26), '#E8708E')
        p.fill(path('M', -170, 84, 'C', -60, 112, 60, 112, 170, 84, 'L', 170, 106, 'C', 60, 134, -60, 134, -170, 106, 'Z'), '#FFF0F2', .8)
        p.line('M-104 4 C-40 20 40 20 104 4', '#FFF0F2', 7, .8)
    for x, y in ((-52, 58), (0, 64), (52, 58)): p.fill(star(x, y, 14), '#FFF0F2', .95)
    p.gloss(-74, -104, 46, 84, .8)

# drawing, outline, where the coating ends, middle and size of the face, top
ALL = [
    (doughnut, RING, 104, (0, 86, 1.4), (0, -112)),
    (waffle, HEART, 62, (0, -6, 2), (0, -76)),
    (biscuit, STAR, 74, (0, 12, 1.9), (0, -112)),
    (fir, FIR, 98, (0, 26, 1.35), (0, -150)),
    (bear, HOOD, 84, (0, 20, 2.1), (0, -112)),
    (bell, BELL, 78, (0, 4, 1.9), (0, -140)),
]

# ------------------------------------------------------------------ where things can lie on a sweet
def flat(shape):
    """The outline as polygons."""
    out = []
    for part in shape.split('M')[1:]:
        words = re.findall(r'[LC]|-?[\d.]+', part); points = [(float(words.pop(0)), float(words.pop(0)))]; kind = 'L'
        while words:
            if words[0] in 'LC': kind = words.pop(0)
            ends = [(float(words.pop(0)), float(words.pop(0))) for _ in range(3 if kind == 'C' else 1)]
            points += bezier(points[-1], *ends) if kind == 'C' else ends
        out.append(points)
    return out

def spots(shape, low, step=44, rim=20):
    """Places that are evenly spread, some way from the rim."""
    rings = flat(shape); out = []
    def holds(x, y):
        return sum(sum((a[1] > y) != (b[1] > y) and x < (b[0] - a[0]) * (y - a[1]) / (b[1] - a[1]) + a[0] for a, b in zip(r, r[1:] + r[:1]))
                   for r in rings) % 2
    for row in range(-5, 6):
        for col in range(-5, 6):
            x, y = (col + row % 2 / 2) * step + (row * 7 + col * 13) % 11 - 5, row * step * .86 + (col * 17 + row * 5) % 11 - 5
            if y < low - rim and all(holds(x + a * rim, y + b * rim) for a, b in ((1, 0), (-1, 0), (0, 1), (0, -1), (0, 0))):
                out.append((x, y))
    return out

# ------------------------------------------------------------------ the eight coatings
def drizzle(light):
    return lambda p, s: p.line(' '.join(path('M', -220, y, 'C', -120, y - 70, -60, y + 40, 0, y - 20, 'C', 70, y - 80, 120, y + 30, 220,
                                             y - 50) for y in range(-150, 200, 58)), light, 9, .95)

def dots(colour, r): return lambda p, s: [p.fill(oval(x, y, r), colour, .9) for x, y in s]
def night(p, s):
    for i, (x, y) in enumerate(s): p.fill(star(x, y, (15, 7, 10)[i % 3]), ('#FFE98A', '#FFFFFF', '#C9E6FF')[i % 3], .95)
def chips(p, s):
    for i, (x, y) in enumerate(s):
        p.fill(polygon([(x - 11, y + 7), (x - 4, y - 9), (x + 10, y - 5), (x + 9, y + 8)], 4), [(0, '#A06A4C'), (.5, CHOC), (1, '#4A2338')])
def confetti(p, s):
    for i, (x, y) in enumerate(s):
        a = i * 1.7; c = (PINK, SUN, '#5FD0B8', SKY, GRAPE)[i % 5]
        p.line(path('M', x - math.cos(a) * 9, y - math.sin(a) * 9, 'L', x + math.cos(a) * 9, y + math.sin(a) * 9), c, 9)
def nuts(p, s):
    for i, (x, y) in enumerate(s):
        p.fill(curve([(x - 13, y + 3), (x - 2, y - 10), (x + 13, y - 2), (x + 3, y + 10)]), [[(0, '#FFF3D0'), (1, '#F2C488')],
            [(0, '#D99A5E'), (1, '#9A5A30')]][i % 2])
def rainbow(p, s):
    for i, c in enumerate(('#FF6F8F', '#FFA34C', '#FFE05C', '#7ADB8A', '#5CC4FF', '#A98BF5')): p.line(oval(-10, 210, 400 - i * 52), c, 54)
def marble(p, s):
    for i in range(9):
        y = -190 + i * 46
        p.line(path('M', -220, y, 'C', -120, y + 90, -40, y - 70, 30, y + 20, 'C', 90, y + 90, 150, y - 30, 220, y + 30),
               (WHITE, '#B79BF5')[i % 2], 15, .85)

COATS = [
    ('#6B3A28', drizzle('#FFE3C2')),
    ('#FF7FA8', dots('#FFFFFF', 9)),
    ('#5B55D6', night),
    ('#7FE0C4', chips),
    ('#FFF8EC', confetti),
    ('#F0A040', nuts),
    ('#FF6F8F', rainbow),
    ('#FF9CC4', marble),
]

def coat(p, shape, low, colour, pattern):
    deep = (26, 52, 8, 8, 8, 48, 22) if shape == HOOD else (26, 52, 18, 62, 30, 48, 22)  # nothing drips from a chin
    edge, step = [(190, low - 10)], 360 / len(deep)
    for i, d in enumerate(deep):
        x = 180 - (i + .5) * step
        edge += [(x + step * .24, low + d * .12), (x + step * .2, low + d * .7), (x, low + d), (x - step * .2, low + d * .7),
                 (x - step * .24, low + d * .12), (x - step * .5, low - 10)]
    region = 'M-200 -230 L200 -230 L' + curve(edge, closed=False)[1:] + ' L-200 -230 Z'
    with p.inside(shape):
        with p.moved(0, 8): p.fill(region, PLUM, .28)
        with p.inside(region):
            p.solid(shape, colour, 0, light=.25, shade=.12); pattern(p, spots(shape, low + 14, 46, 14))
            p.solid(shape, colour, 17, paint='none', edge=.75)
            p.line(region, darker(colour, .4), 9, .5)
            with p.moved(-2, -7): p.line(region, '#FFFFFF', 4, .5)

GLOSS = [(-112, -92, 74, 44), (-116, -74, 66, 50), (-36, -92, 30, 44), (-34, -108, 24, 42), (-92, -74, 62, 40), (-66, -96, 36, 56)]

def all_bodies():
    flow()
    for i, (draw, shape, low, *_) in enumerate(ALL):
        p = Picture(*SIZE, MIDDLE); draw(p); p.save('sweet-%d.svg' % i, centre=(0, 0))
        for j, (colour, pattern) in enumerate(COATS):
            p = Picture(*SIZE, MIDDLE); coat(p, shape, low, colour, pattern); p.gloss(*GLOSS[i], .85)
            p.save('coat-%d-%d.svg' % (j, i), centre=(0, 0))
    drop = path('M', 0, -92, 'C', 12, -50, 74, -14, 74, 34, 'C', 74, 76, 40, 98, 0, 98, 'C', -40, 98, -74, 76, -74, 34, 'C', -74, -14, -12,
                -50, 0, -92, 'Z')
    for j, (colour, pattern) in enumerate(COATS):
        p = Picture(200, 210, (100, 104)); p.solid(drop, colour, 0)
        with p.inside(drop): pattern(p, spots(drop, 110, 36, 12))
        p.solid(drop, colour, 13, paint='none', edge=.8); p.gloss(-52, -6, 38, 44, .9); p.save('coat-%d-button.svg' % j)
        p = Picture(460, 240, (230, 0))
        if pattern is rainbow:
            with p.moved(4, 116, 0, .42): rainbow(p, [])                        # the whole bow fits into the bowl
        else: pattern(p, [(x * 52 + y % 2 * 26 + (x * 7 + y * 13) % 17 - 8, 26 + y * 46 + (x * 11 + y * 5) % 19 - 9) for y in range(5)
                          for x in range(-4, 5)])
        p.save('coat-%d-liquid.svg' % j, hang=(0, 0), goes_on=True)

def flow():
    """A mask for the coating while it still runs down; 0, 0 is its lower edge."""
    p = Picture(460, 520, (230, 450)); edge = [(230, -14)]
    for i, d in enumerate((30, 58, 22, 44, 60, 26)): x = 192 - i * 77; edge += [(x + 18, d * .3), (x, d), (x - 18, d * .3), (x - 38, -16)]
    p.fill('M-230 -450 L230 -450 L' + curve(edge, closed=False)[1:] + ' L-230 -14 Z', '#FFFFFF'); p.save('flow.svg', centre=(0, 0))

if __name__ == '__main__': all_bodies()

"""A room for each recipe: a place with its own light, a table, and what moves in it.

WORLDS tells what each room is made of. A room is one picture, drawn from far to near: place, table, things at its left end. Its points
say where pictures of its own move: NAME-swings hangs there, NAME-drifts crosses the sky or the sea, NAME-floats flutters, NAME-nods is an
animal, NAME-glows comes and goes. In the middle, where the child works, a room is calm and darker than what stands before it.
"""
from common import *

EDGE = 664                                                                      # where the table begins
ALL = rounded(0, -120, 1920, 800, .1)

# ------------------------------------------------------------------ what several rooms share
def land(tops, low=700):
    """Everything below a line from left to right."""
    return curve(tops, closed=False) + ' ' + path('L', tops[-1][0], low, 'L', tops[0][0], low, 'Z')

def beams(p, x, y, ends, colour='#FFF3C8', opacity=.2):
    """Light that falls from one point; each end is the left and right of a beam on the level of the table."""
    for a, b in ends: p.fill(polygon([(x - 6, y), (x + 6, y), (b, EDGE), (a, EDGE)], 1), [(0, colour, opacity), (.6, colour, opacity * .5), (1, colour, 0)])

def corners(p, colour, opacity=.5, y=300):
    """The room grows darker towards its corners, so that the eye stays in the middle."""
    p.fill(ALL, p.gradient([(0, colour, 0), (.52, colour, 0), (1, colour, opacity)], .5, .6, .72, round=True))

def leaf(x, y, long, turn, wide=.3):
    a = math.radians(turn); at = lambda u, v: (x + u * math.cos(a) + v * math.sin(a), y + u * math.sin(a) - v * math.cos(a))
    return path('M', x, y, 'C', *at(-long * wide, long * .3), *at(-long * wide, long * .75), *at(0, long), 'C', *at(long * wide, long * .75), *at(long * wide, long * .3), x, y, 'Z')

def bush(p, x, y, w, h, colour, seed=1, size=30, count=70, lit='#E9F58A', dark='#0B3B4A'):
    """A round bush on the line y; leaves catch the light from the upper left."""
    dice = random.Random(seed); n = max(5, int(w / 60)); blobs = []
    for i in range(n):
        t = (i + .5) / n; dome = math.sqrt(max(0, 1 - (2 * t - 1) ** 2)); r = min(w / n * .95, h * .5)
        blobs.append(oval(x + w * (t - .5), y - (h - r) * (.45 + .55 * dome) + dice.uniform(-6, 6), r * dice.uniform(.9, 1.15)))
    blobs += [oval(x, y - h * .3, w * .47, h * .56), oval(x - w * .2, y - h * .1, w * .32, h * .4), oval(x + w * .2, y - h * .1, w * .32, h * .4)]
    p.fill(' '.join(blobs), [(0, mix(colour, lit, .3)), (.4, colour), (1, mix(colour, dark, .55))])
    spots = []
    for _ in range(count):
        u, v = dice.uniform(-1, 1), dice.random(); top = math.sqrt(max(.02, 1 - u * u)) * .9
        spots.append((x + u * w * .5, y - h * top * v, u, v * top, dice.uniform(.7, 1.2) * size, dice.uniform(-70, 70) + u * 40))
    for keep, paint, o in ((lambda u, v: v < .5, mix(colour, dark, .7), .4), (lambda u, v: v >= .3, mix(colour, lit, .34), .55), (lambda u, v: v > .55 and u < .5, mix(colour, lit, .72), .6)):
        leaves = ' '.join(leaf(a, b, r, t) for a, b, u, v, r, t in spots if keep(u, v))
        if leaves: p.fill(leaves, paint, o)
    return spots

def berry(p, x, y, r, kind):
    if kind == 'straw':
        p.solid(curve([(x - r, y - r * .5), (x, y - r * .8), (x + r, y - r * .5), (x + r * .75, y + r * .5), (x, y + r * 1.2), (x - r * .75, y + r * .5)]), '#E92F52', r * .3)
        p.fill(' '.join(oval(x + a * r, y + b * r, r * .08, r * .12) for a, b in ((-.5, -.1), (0, -.25), (.5, -.1), (-.25, .3), (.28, .3), (0, .7))), '#FFE08A')
        p.fill(' '.join(leaf(x, y - r * .72, r * .75, t) for t in (-100, -55, 0, 55, 100)), '#57B44E')
    else:
        c = {'rasp': '#E0396F', 'black': '#5B2E8C'}[kind]; dots = ((-.4, -.5), (.05, -.62), (.46, -.42), (-.62, -.05), (-.18, -.12), (.28, -.08), (.64, .02), (-.42, .4), (.02, .36), (.42, .42), (-.16, .8), (.22, .8))
        for a, b in dots: p.fill(oval(x + a * r, y + b * r, r * .3), p.gradient([(0, lighter(c, .6)), (.4, c), (1, darker(c, .4))], .36, .3, .7, round=True))
        p.fill(' '.join(leaf(x, y - r * .8, r * .6, t) for t in (-90, -40, 10, 60)), '#57B44E')

def lantern_string(p, points, colours, r=9):
    """Little lights on a slack string."""
    line = curve(points, closed=False); p.line(line, '#2A1B4E', 3, .5)
    for i, (x, y) in enumerate(points[1:-1]): c = colours[i % len(colours)]; p.glow(x, y + 10, r * 3.4, colour=c, opacity=.6); p.fill(oval(x, y + 10, r, r * 1.15), p.gradient([(0, '#FFFFFF'), (.5, lighter(c, .5)), (1, c)], .4, .4, .6, round=True))

# ------------------------------------------------------------------ tables
def boards(p, colour, dark):
    """Long planks, wider towards the eye."""
    dice = random.Random(5); y, h = EDGE, 38
    while y < 980:
        p.fill(rounded(0, y, 1920, h + 2, .1), [(0, mix(colour, '#FFFFFF', dice.uniform(.05, .13))), (.2, colour), (1, mix(colour, dark, dice.uniform(.1, .22)))])
        grain = ' '.join(path('M', x, y + k * h, 'C', x + 120, y + k * h - 5, x + 220, y + k * h + 6, x + dice.uniform(240, 420), y + k * h) for k in (.3, .52, .74) for x in [dice.uniform(-100, 500) + 520 * i for i in range(4)])
        p.line(grain, dark, 2.2, .2)
        for i in range(3): x = dice.uniform(80, 640) + 640 * i; p.line(path('M', x, y + 2, 'L', x + (x - 960) * .04, y + h), dark, 3, .4)
        p.fill(rounded(0, y + h - 3, 1920, 4, .1), dark, .5); p.fill(rounded(0, y + h + 1, 1920, 2.4, .1), '#FFFFFF', .2); y += h; h *= 1.22

def enamel(p, colour, dark):
    """A smooth shining top that mirrors the windows."""
    p.fill(rounded(0, EDGE, 1920, 320, .1), [(0, mix(colour, dark, .35)), (.16, colour), (.55, mix(colour, '#FFB39C', .2)), (1, mix(colour, dark, .25))])
    for x, w, o in ((570, 240, .1), (840, 240, .13), (1110, 240, .1)):
        k = (x + w / 2 - 960) * .16; p.fill(polygon([(x, EDGE + 8), (x + w, EDGE + 8), (x + w * 1.16 + k, 950), (x - w * .16 + k, 950)], 2), [(0, '#FFF1E4', o * 2.4), (1, '#FFF1E4', 0)])
    dice = random.Random(3)
    for c in ('#FFC2B4', '#8E1F45', '#FFE3C4'): p.fill(' '.join(oval(dice.uniform(0, 1920), y, 3 + (y - EDGE) * .012, 1.5 + (y - EDGE) * .006) for y in [EDGE + 20 + 290 * dice.random() ** .8 for _ in range(44)]), c, .34)
    p.fill(rounded(0, EDGE, 1920, 9, .1), [(0, '#FFFFFF'), (1, '#C9A9C0')])

def ice(p, colour, dark):
    """A slab of clear ice: cracks, bubbles, and snow at its far edge."""
    p.fill(rounded(0, EDGE, 1920, 320, .1), [(0, mix(colour, '#BFEFFF', .3)), (.2, colour), (.7, mix(colour, dark, .3)), (1, mix(colour, dark, .55))])
    dice = random.Random(8)
    for i in range(11):
        x, y = (i * 700 + 60) % 1900, dice.uniform(EDGE + 50, 950); w = dice.uniform(90, 240); s = dice.choice((-1, 1))
        p.fill(polygon([(x, y), (x + w, y - 14 * s), (x + w * 1.3, y + 20), (x + w * .4, y + 34)], 6), p.gradient([(0, '#BDF0FF', .2), (1, '#BDF0FF', .01)], 0, 0, 1, 1))
        p.line(path('M', x, y, 'L', x + w * .4, y + 12 * s, 'L', x + w, y - 14 * s), '#D8F7FF', 2.4, .4)
    p.fill(' '.join(oval(dice.uniform(0, 1920), y, r, r * .6) for y, r in [(dice.uniform(EDGE + 40, 970), dice.uniform(3, 8)) for _ in range(46)]), '#E4FAFF', .28)
    edge = [(x, EDGE + 12 + dice.uniform(-7, 11)) for x in range(-40, 2000, 90)]
    with p.moved(0, 7): p.fill(curve(edge, closed=False) + ' ' + path('L', 1960, EDGE - 8, 'L', -40, EDGE - 8, 'Z'), dark, .4)
    p.fill(curve(edge, closed=False) + ' ' + path('L', 1960, EDGE - 8, 'L', -40, EDGE - 8, 'Z'), [(0, '#DDF4FF'), (1, '#A9D4F8')])

def through_leaves(p, light):
    """Spots of sun on a table, as they fall through leaves."""
    dice = random.Random(21)
    for _ in range(64): y = EDGE + 16 + 300 * dice.random() ** .8; k = .5 + (y - EDGE) / 260; p.fill(oval(dice.uniform(0, 1920), y, dice.uniform(22, 62) * k, dice.uniform(7, 15) * k), p.gradient([(0, light, .34), (.55, light, .2), (1, light, 0)], .5, .5, .5, round=True))

def through_posts(p, light):
    """Broad bands of low sun between the shadows of a fence or of posts."""
    for x, w in ((250, 130), (470, 250), (800, 190), (1060, 290), (1430, 160)): k = (x + w / 2 - 1000) * .34; p.fill(polygon([(x, EDGE + 4), (x + w, EDGE + 4), (x + w * 1.3 + k, 984), (x - w * .2 + k, 984)], 1), [(0, light, .34), (1, light, .06)])

# ------------------------------------------------------------------ the lip of a table, and what hangs below it
def lip(p, colour): p.fill(rounded(-20, 0, 1960, 42, 20), [(0, mix(colour, '#FFFFFF', .5)), (.3, mix(colour, '#FFFFFF', .16)), (.8, colour), (1, darker(colour, .35))]); p.fill(rounded(-20, 5, 1960, 7, 3.5), '#FFFFFF', .6)

def scallops(p, colour, other):
    p.fill(rounded(0, 30, 1920, 90, .1), [(0, darker(colour, .5)), (1, darker(colour, .25))])
    for i in range(24): p.fill(path('M', i * 80, 36, 'C', i * 80, 88, i * 80 + 80, 88, i * 80 + 80, 36, 'Z'), [(0, darker((colour, other)[i % 2], .12)), (1, (colour, other)[i % 2])])

def icicles(p, colour, other):
    p.fill(rounded(0, 30, 1920, 90, .1), [(0, darker(colour, .6)), (1, darker(colour, .4))]); dice = random.Random(4)
    for x in range(-10, 1930, 46): w = dice.uniform(15, 25); p.fill(polygon([(x - w, 34), (x + w, 34), (x + 2, 34 + dice.uniform(34, 76)), (x - 2, 34 + dice.uniform(34, 76))], 3), [(0, '#E9FBFF'), (1, other, .7)])

def panels(p, colour, other):
    p.fill(rounded(0, 30, 1920, 90, .1), [(0, darker(colour, .5)), (1, darker(colour, .1))])
    for i in range(16): p.fill(rounded(i * 120 + 4, 40, 112, 90, 8), [(0, mix(colour, PLUM, .3)), (1, (colour, other)[i % 2])])

# ------------------------------------------------------------------ the parlour: cherry and mint, a fresh morning
def jar(p, x, y, w, h, colour, round_ones=True):
    body = rounded(x - w / 2, y - h, w, h, 16); p.fill(body, '#C8FFF0', .3); inner = rounded(x - w / 2 + 6, y - h * .76, w - 12, h * .76 - 6, 11)
    p.fill(inner, [(0, mix(colour, '#14575E', .25)), (1, mix(colour, '#14575E', .5))])
    with p.inside(inner):
        r = w * .13; dots = [oval(x - w / 2 + 12 + i * r * 2.1 + (j % 2) * r, y - 12 - j * r * 1.7, r * .86) for j in range(int(h * .78 / (r * 1.7)) + 1) for i in range(int(w / r / 2.1) + 1)]
        p.fill(' '.join(dots[::2]), mix(colour, '#FFFFFF', .2), .75); p.fill(' '.join(dots[1::2]), colour, .8)
    p.line(body, '#D9FFF4', 3, .5); p.fill(rounded(x - w / 2 + 8, y - h + 14, 7, h - 32, 3.5), '#FFFFFF', .5)
    p.solid(rounded(x - w / 2 + 2, y - h - 13, w - 4, 19, 8), '#D9A24A', 4); p.solid(oval(x, y - h - 17, 8), '#D9A24A', 3)

def arch(x, y, w, h): r = w * .5; return path('M', x, y + h, 'L', x, y + r, 'C', x, y + r * .42, x + r * .42, y, x + r, y, 'C', x + w - r * .42, y, x + w, y + r * .42, x + w, y + r, 'L', x + w, y + h, 'Z')

def cherry_parlour(p):
    p.fill(ALL, [(0, '#0C5A63'), (.5, '#14807F'), (1, '#2A9E92')])
    p.line(' '.join(path('M', x, -120, 'L', x, 600) for x in range(30, 1920, 62)), '#07474F', 3, .3); p.line(' '.join(path('M', x + 4, -120, 'L', x + 4, 600) for x in range(30, 1920, 62)), '#8FF0DC', 2, .2)
    for x, s in ((112, 0), (1468, 1)):                                              # niches with sweets, lit from above
        shape = arch(x, 148, 340, 430); p.line(shape, '#0A4A53', 34, .5); p.line(shape, '#F1CFA8', 22); p.line(shape, '#FFF0DA', 7, .7); p.fill(shape, [(0, '#0D5560'), (1, '#156F73')])
        with p.inside(shape):
            p.glow(x + 170, 190, 230, 260, '#FFD98A', .62); p.contact(x, 140, 340, 60, .3)
            for y in (392, 578): p.fill(rounded(x, y, 340, 60, 1), [(0, '#06343F', .5), (1, '#06343F', 0)]); p.solid(rounded(x - 10, y - 4, 360, 17, 6), '#C98B58', 4)
            for i, c in enumerate((('#FF6F91', '#FFD25E', '#7FE0C4'), ('#FFB25E', '#F06AA0', '#8FB4FF'))[s]): jar(p, x + 66 + i * 104, 389, 80, (104, 126, 96)[(i + s) % 3], c)
            for i, c in enumerate((('#8FB4FF', '#F06AA0'), ('#7FE0C4', '#FFD25E'))[s]): jar(p, x + (66, 274)[i], 575, 84, (108, 92)[i], c)
            for i in range(5): p.solid(taper(x + 170, 518 - i * 17, 74, 54, 56, 7), ('#E9506E', '#FFE3C4')[i % 2], 4, True)
    x, y, w, h = 560, 92, 800, 508; shape = path('M', x, y + h, 'L', x, y + 250, 'C', x, y + 70, x + 150, y, x + w / 2, y, 'C', x + w - 150, y, x + w, y + 70, x + w, y + 250, 'L', x + w, y + h, 'Z')
    p.line(shape, '#0A4A53', 54, .5); p.line(shape, '#B92F4C', 40); p.line(shape, '#F2748A', 8, .8)
    with p.inside(shape):                                                           # the street in the morning
        p.fill(shape, [(0, '#2F8FC4'), (.45, '#6CC5D2'), (.72, '#F6D2AE'), (1, '#FFB69A')]); p.glow(1180, 440, 330, colour='#FFF0B4', opacity=.95); p.fill(oval(1180, 440, 42), '#FFF9DC')
        for seed, low, high, colour, haze in ((5, 130, 240, '#6DB5C2', '#F3C9AE'), (11, 70, 170, '#35909C', '#77BDB4')):
            dice = random.Random(seed); a = x - 20; lit = []
            while a < x + w:
                b, t = dice.uniform(70, 120), 600 - dice.uniform(low, high); p.fill(rounded(a, t, b - 3, 300, dice.choice((8, b * .3, b * .48))), [(0, colour), (.6, haze), (1, haze)])
                lit += [rounded(a + 14 + i * 24, t + 34 + j * 32, 11, 16, 4) for i in range(int((b - 18) // 24)) for j in range(4)]; a += b
            p.fill(' '.join(lit), '#FFF3CF', .5)
        for bx, by, r, c in ((575, 520, 96, '#D9557F'), (690, 585, 74, '#E66F92'), (1350, 560, 92, '#D9557F')):      # cherry trees in bloom
            dice = random.Random(int(bx)); p.fill(' '.join(oval(bx + dice.uniform(-r, r), by + dice.uniform(-r * .7, r * .6), r * dice.uniform(.3, .55)) for _ in range(15)), [(0, lighter(c, .4)), (1, darker(c, .2))])
            for tone, n in (('#A83563', 26), ('#FFB9CB', 46), ('#FFE6E4', 22)): p.fill(' '.join(oval(bx + dice.gauss(0, r * .5), by + dice.gauss(0, r * .36), dice.uniform(4, 9)) for _ in range(n)), tone, .7)
        p.fill(polygon([(700, 610), (960, 80), (1060, 80), (800, 610)], 1), '#FFFFFF', .1)
    for k in (.34, .66): p.fill(rounded(x + w * k - 6, y + 12, 12, h - 12, 2), p.gradient([(0, '#E25A74'), (1, '#A02642')], 0, 0, 1, 0))
    p.fill(rounded(x, y + 236, w, 11, 2), [(0, '#E25A74'), (1, '#A02642')])
    beams(p, 1180, 420, ((520, 700), (820, 960)), opacity=.12)
    tiles = [rounded(i * 40 + 1.5, 602 + j * 31, 37, 28, 5) for j in range(2) for i in range(48) if (i + j) % 2]; p.fill(rounded(0, 600, 1920, 70, .1), '#F3D9BD'); p.fill(' '.join(tiles), '#1B8784')
    p.fill(rounded(0, 600, 1920, 66, .1), [(0, '#0C5A63', .28), (1, '#0C5A63', .5)]); p.solid(rounded(-10, 590, 1940, 15, 6), '#F1CFA8', 4)
    corners(p, '#06343F', .6)
    edge = drape(-20, 1940, 30, 84, 15, 6)                                          # the roof's icing runs in
    with p.moved(0, 12): p.fill(icing(edge, -140), '#06343F', .3)
    p.solid(icing(edge, -140), '#E8466B', 12); dice = random.Random(2)
    sprinkles(p, [(22 + i * 47 + dice.uniform(-9, 9), dice.uniform(-100, 26)) for i in range(40)], (SUN, MINT, SKY, WHITE, VIOLET), 16)

def cake_stand(p):
    """x, y 0 is its foot."""
    p.floor_shadow(6, -6, 130, 26, .6); p.solid(oval(0, -14, 84, 17), '#5CCDB6', 6); p.solid(taper(0, -62, 26, 60, 48, 8), '#5CCDB6', 5, True)
    p.solid(oval(0, -66, 132, 24), '#7FE0C8', 7); p.fill(oval(0, -70, 112, 17), '#C9F7EA')
    for x, y, c, t in ((-62, -88, '#FFC2D6', '#F0608E'), (62, -88, '#D9FBEF', '#3DB9A2'), (0, -80, '#FFE9B0', '#9B6AE0')):
        p.solid(taper(x, y - 26, 66, 46, 42, 7), t, 5, True); p.line(' '.join(path('M', x - 22 + i * 15, y - 22, 'L', x - 15 + i * 10, y + 12) for i in range(4)), '#FFFFFF', 3, .45)
        for w, dy in ((38, -30), (29, -48), (17, -63)): p.solid(oval(x, y + dy, w, 13), c, 5, edge=.5)
        cherry(p, x, y - 80, 9, False)
    dome = path('M', -118, -72, 'L', -118, -150, 'C', -118, -236, -60, -264, 0, -264, 'C', 60, -264, 118, -236, 118, -150, 'L', 118, -72, 'C', 70, -54, -70, -54, -118, -72, 'Z')
    p.fill(dome, p.gradient([(0, '#FFFFFF', .4), (.4, '#DDF3FF', .08), (1, '#BFE3F7', .3)], 0, 0, 1, .3)); p.line(dome, '#FFFFFF', 4, .7)
    p.line(path('M', -96, -96, 'C', -98, -160, -92, -206, -56, -234), '#FFFFFF', 12, .6); p.solid(oval(0, -274, 15), GOLD, 5)

def cherry_lamp():
    p = Picture(260, 330, origin=(130, 0)); p.glow(0, 236, 128, 92, '#FFE29A', .75); p.line(path('M', 0, 0, 'L', 0, 150), '#FFE3C4', 5)
    p.solid(path('M', -66, 226, 'C', -62, 178, -32, 150, 0, 150, 'C', 32, 150, 62, 178, 66, 226, 'Z'), '#E0405F', 9); p.fill(oval(0, 226, 66, 10), '#FFF6D0'); p.glow(0, 232, 40, 24, '#FFFFFF', .9); p.gloss(-46, 166, 38, 28, .8); p.solid(rounded(-13, 138, 26, 18, 6), GOLD, 3)
    return p

# ------------------------------------------------------------------ the berry garden: late afternoon
def berry_garden(p):
    p.fill(ALL, [(0, '#3C7FA0'), (.26, '#8FB59A'), (.4, '#FFD277'), (.55, '#FF9F6B'), (1, '#F2875F')]); p.glow(860, 330, 720, 400, '#FFF6BE', 1); p.fill(oval(790, 286, 46), '#FFFDEA'); dice = random.Random(3)
    for y, c, low, r in ((330, '#C2B45C', '#E6C768', 90), (420, '#4F9A62', '#8DBB62', 80)):         # trees behind trees
        blobs = [oval(x + dice.uniform(-20, 20), y + 74 - min(150, abs(x - 930) * .26) + dice.uniform(-20, 20), r * dice.uniform(.8, 1.3)) for x in range(-40, 2000, 92)]
        p.fill(' '.join(blobs) + ' ' + rounded(-20, y, 1960, 400, 1), [(0, c), (.7, low), (1, low)], .85)
    house = polygon([(820, 470), (950, 384), (1080, 470), (1080, 600), (820, 600)], 6)          # a glasshouse, far off
    p.fill(house, [(0, '#FFF3B8', .95), (.5, '#F9D98C', .9), (1, '#7DBE8C', .9)]); p.line(house + ' ' + ' '.join(path('M', x, 470 - (130 - abs(x - 950)) * .65, 'L', x, 600) for x in (864, 907, 950, 993, 1036)) + ' ' + path('M', 820, 474, 'L', 1080, 474), '#FBFDE6', 5, .8)
    p.fill(land([(-20, 560), (300, 545), (660, 566), (1000, 556), (1400, 570), (1940, 548)]), [(0, '#4E9C56'), (1, '#2B7A55')])
    for x, w, h, c, s in ((560, 330, 110, '#3A8F57', 4), (860, 300, 84, '#2F8455', 5), (1160, 330, 96, '#3A8F57', 6), (1440, 330, 130, '#2F8455', 7)): bush(p, x, 650, w, h, c, s, 26, 50)
    for c, o in (('#F2608E', 1), ('#C58BF5', 1), ('#FFE3A0', 1)): p.fill(' '.join(' '.join(oval(x + 7 * math.cos(t), y + 6 * math.sin(t), 5) for t in (0, 1.26, 2.51, 3.77, 5.03)) for x, y in [(dice.uniform(400, 1540), dice.uniform(588, 656)) for _ in range(17)]), c, o)
    beams(p, 790, 286, ((300, 430), (560, 700), (860, 960), (1130, 1290), (1450, 1640)), '#FFF4B0', .3)
    corners(p, '#0B4A4A', .62)
    for x, w, h, s, kinds in ((130, 560, 330, 8, ('rasp', 'black')), (1790, 560, 350, 9, ('straw', 'rasp'))):              # berries close by
        spots = bush(p, x, 668, w, h, '#1F7350', s, 44, 90); ripe = [q for q in spots if .12 < q[3] < .86][:19]
        for i, (a, b, u, v, r, t) in enumerate(ripe): berry(p, a, b, 17, kinds[i % 2])
    for x in (330, 1590): p.solid(rounded(x - 13, -120, 26, 792, 6), '#B9785A', 6, True)           # a pergola with vines
    p.solid(rounded(-20, 18, 1960, 34, 8), '#B9785A', 8)
    for i in range(13): p.solid(rounded(i * 160 - 20, -30, 24, 66, 6), '#9C6150', 5, True)
    p.fill(icing(drape(-20, 1940, 10, 62, 14, 3), -140), [(0, '#0B3F3C'), (1, '#175F4A')])
    leaves = [(x, dice.uniform(-60, 44 + 34 * math.cos(x / 150)), dice.uniform(40, 66), dice.uniform(120, 240)) for x in range(-20, 1960, 9)]
    for k, c in enumerate(('#14594A', '#237549', '#3F9550', '#7DBE55')): p.fill(' '.join(leaf(x, y - k * 9, r, t, .42) for x, y, r, t in leaves[k::4]), [(0, mix(c, '#0B3F3C', .5)), (1, c)])
    for x, y in ((118, 84), (486, 106), (846, 88), (1190, 108), (1480, 90), (1830, 100)):
        for a, b in ((-17, 0), (17, 0), (0, 3), (-9, 25), (10, 26), (0, 50)): p.fill(oval(x + a, y + b, 15), p.gradient([(0, '#C9A2FF'), (.5, '#7C46C9'), (1, '#4A2390')], .36, .3, .7, round=True))

def berry_basket(p):
    p.floor_shadow(6, -4, 136, 26, .6); dice = random.Random(6)
    for i in range(16): a = i * 2.4; k = math.sqrt((i + .5) / 16); berry(p, math.sin(a) * 96 * k, -128 - (1 - k) * 34 + math.cos(a) * 18 * k, 23, ('straw', 'rasp', 'black')[i % 3])
    body = path('M', -128, -122, 'C', -60, -98, 60, -98, 128, -122, 'L', 104, -14, 'C', 60, 4, -60, 4, -104, -14, 'Z'); p.solid(body, '#D9995A', 11)
    with p.inside(body):
        for j in range(5):
            for i in range(12): x, y = -132 + i * 24 + (j % 2) * 12, -116 + j * 24; p.fill(rounded(x, y, 20, 19, 8), [(0, '#F0BE7C'), (1, '#B06F3E')], .8)
    p.line(path('M', -126, -120, 'C', -60, -96, 60, -96, 126, -120), '#8C5030', 17); p.line(path('M', -126, -123, 'C', -60, -99, 60, -99, 126, -123), '#F0BE7C', 10)

def butterfly():
    p = Picture(90, 80, origin=(45, 40))
    for s in (-1, 1):
        p.solid(curve([(0, -4), (s * 18, -30), (s * 38, -26), (s * 34, -4), (s * 14, 4)]), '#FF8A5C', 4); p.solid(curve([(0, 2), (s * 20, 4), (s * 28, 18), (s * 16, 28), (s * 4, 16)]), '#FFC24D', 4); p.fill(oval(s * 27, -16, 5), '#FFF3CF')
        p.line(path('M', 0, -12, 'C', s * 3, -22, s * 8, -26, s * 12, -28), '#4B2C6B', 2.5)
    p.fill(rounded(-3.5, -14, 7, 34, 3.5), '#4B2C6B'); return p

# ------------------------------------------------------------------ the ice cave: a clear polar night
def ice_cave(p):
    p.fill(ALL, [(0, '#0B0F45'), (.4, '#16267C'), (.64, '#1F5CA8'), (.78, '#3FA9BE'), (1, '#9FE6DA')]); dice = random.Random(7)
    p.fill(' '.join(oval(dice.uniform(260, 1660), dice.uniform(60, 400), dice.choice((1.6, 2.2, 3))) for _ in range(90)), '#FFFFFF', .8)
    for tops, top, low in (([(200, 500), (400, 420), (540, 470), (740, 376), (890, 470), (1090, 400), (1250, 476), (1430, 388), (1720, 510)], '#5C6CD0', '#7FB4EC'), ([(200, 540), (460, 512), (700, 548), (980, 520), (1240, 552), (1500, 508), (1720, 540)], '#33509F', '#4F86D4')):
        shape = polygon(tops + [(1720, 720), (200, 720)], 26); p.fill(shape, [(0, mix(top, '#FFFFFF', .5)), (.16, top), (.7, low), (1, low)])
        for (ax, ay), (bx, by) in zip(tops, tops[1:]):
            if by > ay: p.fill(polygon([(ax, ay + 8), (bx, by + 4), (ax + (bx - ax) * .3, by + 60)], 6), '#1C2C84', .4)
    for x, y, h in ((520, 560, 100), (590, 572, 76), (1230, 566, 96), (1310, 580, 120), (1384, 570, 84), (860, 556, 54), (905, 560, 66)):      # firs under snow
        for k in range(3): w = h * (.22 + .12 * k); t = y - h + k * h * .27; p.fill(polygon([(x, t), (x + w, t + h * .44), (x - w, t + h * .44)], 6), [(0, '#CFEFFF'), (.4, '#3F78B8'), (1, '#1F4C94')])
    p.fill(land([(180, 590), (500, 566), (900, 590), (1300, 570), (1740, 596)]), [(0, '#B9E4FA'), (1, '#4A86D0')])
    dome = path('M', 970, 596, 'C', 974, 474, 1166, 474, 1170, 596, 'Z'); p.fill(dome, [(0, '#F2FCFF'), (1, '#6FA8E4')])       # an igloo; somebody is at home
    with p.inside(dome): p.line(' '.join([path('M', 960, y, 'L', 1180, y) for y in (530, 560)] + [path('M', x, y, 'L', x, y + 30) for y, k in ((500, 0), (530, 22), (560, 0)) for x in range(990 + k, 1180, 44)]), '#4A84D0', 3, .5)
    p.glow(1070, 590, 120, 70, '#FFB95C', .85); p.fill(path('M', 1034, 598, 'C', 1034, 532, 1106, 532, 1106, 598, 'Z'), '#E4F6FF'); p.fill(path('M', 1044, 598, 'C', 1044, 546, 1096, 546, 1096, 598, 'Z'), [(0, '#FFF3C4'), (1, '#FFA74A')])
    mouth = [(300, 700), (262, 560), (300, 400), (270, 270), (400, 150), (620, 96), (830, 122), (1040, 78), (1260, 110), (1480, 130), (1630, 260), (1610, 420), (1660, 560), (1620, 700)]
    hole = curve(mouth, closed=False); cave = hole + ' ' + path('L', 1940, 700, 'L', 1940, -130, 'L', -20, -130, 'L', -20, 700, 'Z')
    with p.moved(0, 0): p.line(hole, '#8FE3FF', 46, .25)
    p.fill(cave, p.gradient([(0, '#4F8FE8'), (.25, '#2F55B8'), (.6, '#232C86'), (1, '#171A5C')], .5, .62, .66, round=True))
    with p.inside(cave):
        net = [[(960 + math.cos(t) * 690 * k * dice.uniform(.96, 1.05), 350 + math.sin(t) * 262 * k * dice.uniform(.94, 1.07)) for t in [math.tau * i / 34 + j * .09 for i in range(34)]] for j, k in enumerate((.9, 1.12, 1.38, 1.75, 2.3))]
        for j in range(4):                                                              # facets of the ice
            for i in range(34):
                a, b, c, d = net[j][i], net[j][(i + 1) % 34], net[j + 1][i], net[j + 1][(i + 1) % 34]
                for face in ((a, b, c), (b, d, c)): light = dice.random(); p.fill(path('M', *face[0], 'L', *face[1], 'L', *face[2], 'Z'), '#7FC4FF' if light > .45 else '#0E0F48', (light - .45) * .5 if light > .45 else (.45 - light) * .55)
        p.line(hole, '#C9F3FF', 16, .8)
    roof = lambda x: next(ay + (by - ay) * (x - ax) / (bx - ax) for (ax, ay), (bx, by) in zip(mouth[4:9], mouth[5:10]) if ax <= x <= bx)
    for x, w, h in ((430, 22, 120), (486, 15, 70), (566, 26, 150), (640, 16, 84), (740, 20, 104), (826, 14, 58), (1010, 18, 76), (1110, 22, 120), (1190, 14, 64), (1290, 25, 140), (1372, 16, 86), (1462, 24, 126)):
        y = roof(x) - 10; p.fill(polygon([(x - w, y), (x + w, y), (x + 2, y + h), (x - 2, y + h)], 3), p.gradient([(0, '#E9FBFF'), (.5, '#8FCDF8'), (1, '#3F6FD0')], 0, 0, 1, .2)); p.fill(polygon([(x - w * .5, y + 6), (x - w * .1, y + 6), (x - 1, y + h * .7)], 2), '#FFFFFF', .7)
    for x, s in ((150, 1), (1770, 1.1)):                                                # lamps of ice
        p.glow(x, 560, 260, 230, '#FFB45C', .55)
        with p.moved(x, 668, scale=s):
            for w, y, h in ((120, -78, 78), (96, -148, 70)): p.solid(rounded(-w / 2, y, w, h, 12), '#6FB4F2', 7, paint=p.gradient([(0, '#FFF3C4'), (.45, '#FFC978'), (1, '#5C9CEB')], .5, .5, .72, round=True)); p.gloss(-w / 2 + 9, y + 8, w * .3, h * .4, .8)
            p.fill(path('M', 0, -196, 'C', 18, -176, 16, -152, 0, -150, 'C', -16, -152, -18, -176, 0, -196, 'Z'), [(0, '#FFFFFF'), (1, '#FFB13D')])

def snow_cups(p):
    """Three glasses of coloured snow on a board of ice."""
    p.floor_shadow(6, -4, 140, 24, .6); p.solid(rounded(-136, -30, 272, 28, 12), '#9ADBFA', 7)
    for x, c, r in ((-86, '#FF6F9F', 40), (0, '#FFC93D', 44), (86, '#57D68D', 40)):
        y = -34; p.solid(oval(x, y, r * .62, 8), '#BFE9FF', 3); p.fill(rounded(x - 5, y - 34, 10, 34, 4), '#D6F3FF'); heap = path('M', x - r, y - 88, 'C', x - r * .9, y - 150, x + r * .9, y - 150, x + r, y - 88, 'Z'); p.solid(heap, c, 7, light=.6)
        bowl = path('M', x - r - 4, y - 92, 'L', x + r + 4, y - 92, 'C', x + r, y - 44, x + r * .4, y - 30, x, y - 30, 'C', x - r * .4, y - 30, x - r, y - 44, x - r - 4, y - 92, 'Z'); p.fill(bowl, [(0, mix(c, '#E9FBFF', .55)), (1, '#7FC0F2')]); p.line(bowl, '#F2FCFF', 3, .8); p.gloss(x - r * .8, y - 84, r * .5, 34, .8)

def northern_light():
    p = Picture(1200, 380, origin=(600, 190))
    for base, long, c, swing in ((96, 210, '#4DFFB4', 210), (140, 150, '#7FF0FF', 150), (60, 170, '#FF7FD0', 260)):
        for i in range(96):
            x = -576 + i * 12; y = base + math.sin(x / swing + base) * 38; high = long * (.72 + .2 * math.sin(x / 67 + base) + .08 * math.sin(i * 2.3)); o = math.sin(math.pi * (i + .5) / 96) ** .7
            p.fill(rounded(x, y - high, 12, high + 16, .1), [(0, c, 0), (.5, c, .22), (.9, c, .62), (1, c, 0)], o * (.85 + .15 * math.sin(i * 1.7)))
    return p

def penguin():
    p = Picture(170, 240, origin=(85, 226)); p.floor_shadow(4, -2, 62, 12, .5)
    for s in (-1, 1): p.solid(oval(s * 26, -8, 24, 11), '#FFA93D', 4)
    p.solid(curve([(0, -206), (40, -190), (52, -140), (62, -80), (50, -26), (0, -10), (-50, -26), (-62, -80), (-52, -140), (-40, -190)]), '#3D3B94', 10, light=.4)
    p.solid(curve([(0, -150), (34, -120), (42, -70), (32, -28), (0, -18), (-32, -28), (-42, -70), (-34, -120)]), '#F4FBFF', 6, shade=.12); p.fill(' '.join(oval(s * 17, -160, 21, 24) for s in (-1, 1)), '#F4FBFF')
    for s in (-1, 1): p.solid(curve([(s * 54, -128), (s * 74, -90), (s * 70, -56), (s * 58, -74)]), '#34328A', 5); p.fill(oval(s * 15, -164, 7, 9), '#2A1B4E'); p.fill(oval(s * 15 - 2, -167, 2.6), '#FFFFFF'); p.fill(oval(s * 30, -148, 8, 5), '#FF9FB8', .8)
    p.solid(curve([(-11, -154), (0, -158), (11, -154), (0, -140)]), '#FFA93D', 3)
    p.solid(rounded(-50, -136, 100, 20, 10), '#F0476F', 5); p.solid(rounded(18, -128, 21, 50, 7), '#F0476F', 5); p.line(path('M', 20, -92, 'L', 37, -92), '#FFD6DF', 4, .9); return p

# ------------------------------------------------------------------ the farm: sunrise
def farm(p):
    p.fill(ALL, [(0, '#4A4BA8'), (.28, '#9A66B8'), (.44, '#F48E9C'), (.56, '#FFC48A'), (1, '#FFD99A')]); p.glow(1130, 330, 560, 330, '#FFE9A0', .95); p.fill(oval(1130, 322, 62), '#FFF8D8')
    for x, y, w in ((520, 170, 300), (860, 120, 240), (1430, 190, 320)): p.fill(curve([(x - w / 2, y + 6), (x - w * .2, y - 12), (x + w * .16, y - 16), (x + w / 2, y), (x + w * .14, y + 12), (x - w * .24, y + 15)]), '#FFB3B8', .55)
    for tops, a, b in (([(-20, 360), (240, 290), (430, 330), (660, 262), (860, 330), (1060, 350), (1290, 300), (1500, 340), (1940, 280)], '#7A62B4', '#C98AB4'), ([(-20, 420), (300, 372), (620, 420), (950, 380), (1300, 424), (1620, 376), (1940, 410)], '#3F6FA4', '#6FA3B4'),
                       ([(-20, 470), (330, 490), (700, 440), (1080, 492), (1460, 446), (1940, 486)], '#3A8C8C', '#62B08A')): p.fill(land(tops), [(0, a), (.5, b), (1, b)])
    for x, y, s in ((640, 446, 1), (686, 440, .8), (1404, 450, 1.1), (1470, 446, .8), (366, 486, 1.2)): p.fill(rounded(x - 3 * s, y - 10 * s, 6 * s, 22 * s, 2), '#5C4470'); p.fill(curve([(x, y - 66 * s), (x + 15 * s, y - 40 * s), (x + 19 * s, y - 14 * s), (x, y - 4 * s), (x - 19 * s, y - 14 * s), (x - 15 * s, y - 40 * s)]), p.gradient([(0, '#1F5C74'), (1, '#5CA48C')], 0, 0, 1, .2))
    p.fill(rounded(1296, 410, 84, 52, 3), [(0, '#D9706A'), (1, '#A8486A')]); p.fill(polygon([(1284, 414), (1304, 376), (1372, 376), (1392, 414)], 4), '#6A3A78'); p.fill(' '.join(rounded(x, 426, 14, 18, 3) for x in (1308, 1331, 1354)), '#FFE08A')
    p.fill(land([(-20, 560), (420, 516), (820, 566), (1260, 520), (1940, 572)]), [(0, '#3D9C74'), (1, '#1F6E70')])
    for x, y, s, f in ((560, 552, 1, 1), (706, 572, 1.25, -1), (1180, 548, .95, 1)):        # cows on the meadow
        with p.moved(x, y, scale=s, flip=f < 0): p.fill(' '.join(rounded(a, -14, 7, 22, 3) for a in (-26, -14, 12, 22)), '#CFA8B4'); p.fill(rounded(-32, -40, 64, 32, 13), [(0, '#FFF1E0'), (1, '#D9AFBC')]); p.fill(' '.join((oval(-12, -28, 11, 8), oval(14, -22, 8, 7))), '#7A4A62'); p.fill(rounded(26, -50, 24, 20, 8), '#F4DCCF'); p.fill(oval(47, -38, 6, 6), '#F49CA6'); p.fill(leaf(30, -46, 13, -70), '#7A4A62')
    p.glow(1130, 420, 620, 190, '#FFD08A', .42); dice = random.Random(3)
    for c in ('#FFE38A', '#FF9FB4', '#FFFFFF'): p.fill(' '.join(oval(dice.uniform(260, 1660), dice.uniform(580, 660), dice.uniform(3, 6)) for _ in range(40)), c, .8)
    for x in range(240, 1720, 108): p.fill(rounded(x, 566, 15, 84, 5), p.gradient([(0, '#E6B48C'), (1, '#8C5A6A')], 0, 0, 1, 0))
    for y in (584, 618): p.fill(rounded(200, y, 1520, 13, 5), [(0, '#EBBE94'), (1, '#9C6470')])
    beams(p, 1130, 320, ((480, 640), (760, 900), (1060, 1180), (1380, 1560)), '#FFE7A8', .13)
    for s in (0, 1):                                                                    # the dairy's wall, blue tiles, and open shutters
        x = s * 1680; p.fill(rounded(x - 20, -120, 280, 800, .1), p.gradient([(0, '#22408C'), (1, '#3C62B4')] if s == 0 else [(0, '#3C62B4'), (1, '#22408C')], 0, 0, 1, 0))
        for j in range(5):
            for i in range(3):
                a, b = x + 8 + i * 78, 290 + j * 78; p.solid(rounded(a, b, 72, 72, 7), '#DDE8FB' if (i + j) % 2 else '#5C86D0', 4); c = '#4A74C4' if (i + j) % 2 else '#DDE8FB'
                p.fill(' '.join(leaf(a + 36, b + 36, 25, t, .34) for t in range(0, 360, 60)), c, .8); p.fill(oval(a + 36, b + 36, 6), '#FFC95E')
        p.fill(rounded(x - 20, 280, 280, 400, 1), p.gradient([(0, '#14246A', .55), (1, '#14246A', .2)] if s == 0 else [(0, '#14246A', .2), (1, '#14246A', .55)], 0, 0, 1, 0))
        p.solid(rounded((222, 1666)[s], 40, 32, 640, 6), '#A8623F', 8, True)
    p.fill(rounded(0, -120, 1920, 190, .1), [(0, '#17296C'), (1, '#2E4E9E')]); p.solid(rounded(-20, 52, 1960, 40, 8), '#A8623F', 9); p.contact(254, 92, 1412, 22, .4)
    cloth = path('M', 254, 88, 'L', 254, 130) + ' ' + ' '.join(path('C', 254 + i * 141.2, 172, 395.2 + i * 141.2, 172, 395.2 + i * 141.2, 130) for i in range(10)) + ' ' + path('L', 1666, 88, 'Z')
    p.fill(cloth, [(0, '#C93F55'), (1, '#F06A70')])
    with p.inside(cloth): p.fill(' '.join(rounded(254 + i * 28, 80, 14, 100, .1) for i in range(51)), '#FFF3E4', .5); p.fill(' '.join(rounded(250, 92 + j * 28, 1420, 14, .1) for j in range(3)), '#FFF3E4', .5)

def churn(p):
    """A milk churn and eggs."""
    p.floor_shadow(10, -4, 130, 24, .6); body = path('M', -78, -14, 'L', -78, -150, 'C', -78, -190, -44, -196, -42, -224, 'L', 42, -224, 'C', 44, -196, 78, -190, 78, -150, 'L', 78, -14, 'C', 50, 4, -50, 4, -78, -14, 'Z')
    with p.moved(-40, -4):
        p.rod(path('M', -76, -146, 'C', -112, -146, -112, -88, -78, -88), 11, '#A9B6DC'); p.solid(body, '#B9C6E8', 16, True, shade=.34); p.solid(rounded(-56, -246, 112, 28, 12), '#D3DCF4', 6); p.solid(rounded(-20, -262, 40, 20, 8), '#B9C6E8', 4)
        for y in (-150, -34): p.fill(rounded(-78, y, 156, 9, 3), [(0, '#FFFFFF', .8), (1, '#6F7CB4', .7)])
        p.solid(heart(0, -92, 30), '#F0607C', 5); p.fill(rounded(-62, -140, 13, 98, 6), '#FFFFFF', .7)
    for x, y, c in ((66, -38, '#FFE3C4'), (104, -36, '#F7BE94'), (86, -22, '#FFF3E2')): p.solid(curve([(x, y - 26), (x + 18, y - 4), (x + 15, y + 15), (x, y + 20), (x - 15, y + 15), (x - 18, y - 4)]), c, 5)
    p.solid(path('M', 34, -26, 'L', 136, -26, 'C', 130, 2, 110, 6, 85, 6, 'C', 60, 6, 40, 2, 34, -26, 'Z'), '#4A74C4', 6)

def copper_pan():
    p = Picture(120, 250, origin=(60, 0)); p.line(path('M', 0, 0, 'L', 0, 26), '#3A2A5C', 5); p.rod(path('M', 0, 26, 'L', 0, 136), 13, '#C98A4A'); p.solid(oval(0, 186, 56), '#E58A4E', 10); p.solid(oval(0, 186, 42), '#F2A468', 5, shade=.4); p.gloss(-36, 152, 34, 28, .8); return p

def hen():
    p = Picture(240, 220, origin=(120, 206)); p.floor_shadow(6, -2, 96, 15, .5)
    p.solid(curve([(-84, -124), (-62, -84), (-10, -92), (24, -136), (34, -172), (62, -178), (76, -150), (74, -96), (48, -44), (-8, -28), (-60, -46), (-90, -86)]), '#FFF1DE', 10, shade=.26)
    for i, t in enumerate((-44, -26, -8)): p.solid(leaf(-66, -78, 56, t - 10, .3), ('#E8A06A', '#FFD9AE', '#D9805A')[i], 4)
    p.solid(curve([(-44, -84), (0, -92), (22, -70), (-4, -50), (-36, -56)]), '#F2BE8E', 6); p.solid(curve([(36, -172), (34, -196), (46, -188), (54, -202), (62, -188), (74, -194), (68, -172)]), '#EE4058', 4)
    p.solid(polygon([(74, -160), (98, -148), (74, -140)], 4), '#FFB03D', 3); p.solid(oval(76, -130, 8, 12), '#EE4058', 3); p.fill(oval(60, -156, 6, 7), '#3A1F4E'); p.fill(oval(58, -158, 2.2), '#FFFFFF')
    p.solid(rounded(-78, -40, 156, 38, 17), '#E0A65C', 7); p.line(' '.join(path('M', x, -30 + (x % 3) * 5, 'L', x + 22, -22 + (x % 4) * 4) for x in range(-70, 60, 13)), '#9C6234', 4, .6); return p

# ------------------------------------------------------------------ the beach hut: noon
def beach(p):
    p.fill(ALL, [(0, '#0B62C4'), (.3, '#1E93E0'), (.56, '#7FDCEB'), (.6, '#C4F5EA'), (1, '#C4F5EA')]); p.glow(1300, 222, 420, 300, '#FFFBD6', .95); p.fill(oval(1300, 222, 50), '#FFFFF0')
    for x, w, h in ((520, 360, 60), (1180, 420, 74)): p.fill(land([(x - w / 2, 388), (x - w * .3, 388 - h * .6), (x, 388 - h), (x + w * .24, 388 - h * .5), (x + w / 2, 388)], 392), [(0, '#3FA98C'), (1, '#2B8C9C')])
    for x, y, s in ((470, 340, .7), (560, 336, .8), (1130, 330, .9), (1230, 334, .75)):
        p.line(path('M', x, y, 'C', x + 4, y - 30 * s, x + 8, y - 50 * s, x + 16 * s, y - 70 * s), '#2F6F7C', 6 * s); p.fill(' '.join(leaf(x + 16 * s, y - 70 * s, 46 * s, t, .16) for t in (-110, -70, -30, 20, 65, 105)), '#1F7F7C')
    p.fill(rounded(0, 386, 1920, 300, .1), [(0, '#0A6FA8'), (.22, '#0B8DB8'), (.55, '#12B2BE'), (.8, '#6FE0CB'), (1, '#B9F3DC')]); dice = random.Random(9)
    for c, o in (('#0A5F9C', .3), ('#CFFFF2', .5)): p.fill(' '.join(curve([(x - w, y), (x, y - 2 - k * 3), (x + w, y), (x, y + 2 + k * 2)]) for x, y, w, k in [(dice.uniform(0, 1920), 396 + 150 * k, 16 + 60 * k, k) for k in [dice.random() for _ in range(46)]]), c, o)
    shore = [(-20, 588), (280, 566), (620, 592), (980, 572), (1380, 596), (1940, 560)]
    with p.moved(0, -9): p.fill(land(shore), '#FFFFFF', .85)
    p.fill(land(shore), [(0, '#F2C07A'), (1, '#E09A58')]); p.fill(' '.join(oval(dice.uniform(0, 1920), dice.uniform(604, 660), 3, 2) for _ in range(80)), '#B86A42', .5)
    with p.moved(1440, 640, -8):                                                        # a parasol in the sand
        p.rod(path('M', 0, 0, 'L', 0, -190), 9, '#FFF1DE'); top = path('M', -140, -150, 'C', -120, -232, -50, -262, 0, -262, 'C', 50, -262, 120, -232, 140, -150, 'C', 110, -166, 74, -166, 47, -150, 'C', 20, -166, -20, -166, -47, -150, 'C', -74, -166, -110, -166, -140, -150, 'Z'); p.solid(top, '#F2604E', 10)
        with p.inside(top): p.fill(path('M', 0, -262, 'C', -34, -240, -46, -190, -47, -140, 'L', 47, -140, 'C', 46, -190, 34, -240, 0, -262, 'Z'), '#FFF1DE', .95)
    corners(p, '#063F7C', .5)
    for x in (96, 1824):                                                                # posts of bamboo
        p.solid(rounded(x - 27, -120, 54, 800, 8), '#D99A4A', 10, True)
        for y in (60, 214, 372, 524): p.solid(rounded(x - 31, y, 62, 15, 7), '#B8742F', 4)
    for x, y, t, n in ((-30, 90, 60, 7), (1950, 80, -130, 7)):                               # palm leaves, close to the eye
        for i in range(n): a = t + i * 12; p.fill(leaf(x, y, 430 - i * 14, a, .085), [(0, '#0E6A5C'), (1, '#3FB467')])
    dice = random.Random(4)                                                             # the thatched roof
    for y, c in ((92, '#8C4A28'), (62, '#B56F30'), (30, '#D9973F'), (-8, '#EDB75A')):
        with p.moved(0, 7): p.fill(' '.join(leaf(x, y - 90, 98 + dice.uniform(-10, 12), 180 + dice.uniform(-5, 5), .13) for x in range(-10, 1940, 15)), '#4A1F3A', .35)
        p.fill(rounded(0, -130, 1920, y + 84, 1), darker(c, .1)); straw = [(x, 98 + dice.uniform(-12, 12), 180 + dice.uniform(-5, 5)) for x in range(-10, 1940, 13)]
        for k, tone in enumerate((darker(c, .2), c, lighter(c, .28))): p.fill(' '.join(leaf(x, y - 90, long, t, .13) for x, long, t in straw[k::3]), tone)
    lantern_string(p, [(60 + i * 150, 120 + 26 * math.sin(i * math.pi / 2) ** 2) for i in range(13)], ('#FFC23D', '#FF6F7C', '#7FF0C4'), 11)

def coconuts(p):
    p.floor_shadow(8, -4, 140, 24, .6)
    with p.moved(-48, 0):                                                               # a pineapple
        for t in (-54, -32, -12, 10, 30, 52): p.solid(leaf(0, -168, 100 - abs(t) * .5, t, .17), '#3DA85C', 4)
        body = curve([(0, -186), (50, -160), (66, -96), (52, -30), (0, -6), (-52, -30), (-66, -96), (-50, -160)]); p.solid(body, '#FFB52E', 13, shade=.34)
        with p.inside(body): p.line(' '.join(path('M', x, -200, 'L', x + s * 190, 0) for s in (1, -1) for x in range(-250, 260, 34)), '#C96F1F', 4, .5)
    p.solid(path('M', 18, -66, 'C', 20, -16, 50, -2, 80, -2, 'C', 112, -2, 142, -16, 142, -66, 'Z'), '#8C4F34', 9); p.solid(oval(80, -66, 62, 17), '#FFFDF4', 6); p.fill(oval(80, -65, 46, 11), [(0, '#D9F4F0'), (1, '#FFFFFF')])
    p.rod(path('M', 90, -64, 'L', 118, -142), 9, '#F2557C');
    for t in range(0, 360, 72): p.solid(leaf(38, -74, 30, t, .46), '#FF6F91', 4)
    p.fill(oval(38, -74, 7), '#FFD84D')

def parrot():
    p = Picture(200, 400, origin=(100, 0)); p.line(path('M', 0, 0, 'L', 0, 130), '#F4D9A0', 5); ring = oval(0, 250, 88, 118); p.line(ring, '#9C5F26', 12); p.line(ring, '#F0B85C', 6)
    for t, c in ((168, '#2F7FE0'), (180, '#F2455C'), (192, '#FFC23D')): p.solid(leaf(4, 300, 92, t, .16), c, 4)
    p.solid(curve([(-6, 168), (30, 176), (42, 214), (40, 268), (20, 322), (-12, 334), (-34, 300), (-40, 244), (-34, 192)]), '#F2455C', 10); p.solid(curve([(16, 228), (40, 236), (42, 280), (24, 328), (8, 286)]), '#2F9BE8', 7); p.fill(curve([(14, 228), (36, 232), (38, 252), (16, 256)]), '#FFC93D')
    p.fill(oval(-14, 202, 17, 16), '#FFF6EA'); p.fill(oval(-16, 202, 6, 7), '#33184A'); p.fill(oval(-18, 199, 2.4), '#FFFFFF'); p.solid(curve([(-30, 200), (-52, 208), (-52, 230), (-42, 222), (-30, 224)]), '#FFB02E', 4); p.rod(path('M', -74, 336, 'L', 74, 336), 12, '#C98A3D'); p.line(path('M', -12, 330, 'L', -12, 340), '#FFB02E', 9); p.line(path('M', 8, 330, 'L', 8, 340), '#FFB02E', 9); return p

def boat():
    p = Picture(150, 170, origin=(75, 150)); p.solid(path('M', -4, -140, 'C', 40, -104, 54, -60, 56, -34, 'L', -4, -30, 'Z'), '#FFF6E8', 5); p.solid(path('M', -12, -124, 'C', -34, -90, -48, -60, -50, -34, 'L', -12, -30, 'Z'), '#FF7A6B', 5)
    p.line(path('M', -8, -144, 'L', -8, -20), '#A8623F', 5); p.solid(path('M', -62, -24, 'L', 66, -24, 'C', 56, 0, 44, 4, 0, 4, 'C', -44, 4, -54, 0, -62, -24, 'Z'), '#F2B14A', 5); p.fill(oval(2, 4, 66, 5), '#E4FFF8', .8); return p

# ------------------------------------------------------------------ all rooms
# place; table: kind, colour, shade, light on it and how it falls; front: kind, colour, second colour; things at the left end; what moves, and where
WORLDS = {
    'creamy': (cherry_parlour, (enamel, '#C23A56', '#5C1040', '#FFD0B0'), (scallops, '#D9405F', '#FFE9D6'), cake_stand, {'swings': (cherry_lamp, [(500, 0), (1420, 0)])}),
    'sorbet': (berry_garden, (boards, '#7F4A9C', '#33145C', '#FFD99A', through_leaves), (panels, '#8C54AC', '#A46CC4'), berry_basket, {'floats': (butterfly, [(430, 300), (1420, 250)])}),
    'shaved-ice': (ice_cave, (ice, '#2C62BC', '#141C66', '#8FF5E4'), (icicles, '#5CA4EC', '#8FD0FF'), snow_cups, {'glows': (northern_light, [(950, 262)]), 'nods': (penguin, [(1530, 664)])}),
    'classic': (farm, (boards, '#B8693F', '#5C2440', '#FFD28A', through_posts), (panels, '#C4774A', '#D98C58'), churn, {'swings': (copper_pan, [(360, 88), (1560, 88)]), 'nods': (hen, [(1790, 668)])}),
    'frozen-juice': (beach, (boards, '#1B8792', '#0B3A6C', '#D2FFE9', through_leaves), (panels, '#1B8490', '#F2604E'), coconuts, {'swings': (parrot, [(270, 30)]), 'drifts': (boat, [(1000, 424)])}),
}

def room(name):
    place, (kind, colour, dark, light, *falls), (below, lower, other), things, moving = WORLDS[name]
    p = Picture(1920, 1100, origin=(0, 120)); place(p); kind(p, colour, dark)
    for sun in falls: sun(p, light)
    p.fill(rounded(0, EDGE, 1920, 34, .1), [(0, dark, .5), (1, dark, 0)]); p.glow(960, 830, 760, 130, light, .42)
    p.fill(rounded(0, EDGE, 1920, 320, .1), p.gradient([(0, dark, 0), (.6, dark, 0), (1, dark, .42)], .5, .4, .72, round=True))
    with p.moved(170, 880): things(p)
    p.save(name + '-room.svg', corner=(0, 0), **{motion: places for motion, (_, places) in moving.items()})
    p = Picture(1920, 120); below(p, lower, other); lip(p, lower); p.save(name + '-front.svg', corner=(0, 0))
    for motion, (draw, _) in moving.items(): draw().save('%s-%s.svg' % (name, motion), foot=(0, 0))

def all_rooms():
    folder, mine = Picture.folder, Picture.pieces; Picture.folder, Picture.pieces = FOLDER / 'rooms', {}
    for name in WORLDS: room(name)
    write_pieces(); Picture.folder, Picture.pieces = folder, mine
if __name__ == '__main__': all_rooms()

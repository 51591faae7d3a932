"""Three little trees that differ in shape: a pine of flat clouds, a cherry with a round crown, a maple that leans over the rim.
Trunk, branches and leaves are pictures of their own, drawn around their joints, so that they can grow out of each other."""
from common import *

def needles(c):
    def draw(p):
        for t in (-66, -44, -22, 0, 22, 44, 66):
            a = math.radians(t); p.line(path('M', 0, 0, 'L', math.sin(a) * 25, -math.cos(a) * 25), c, 4.4)
    return draw

def blossom(c):
    def draw(p):
        for i in range(5):
            a = math.radians(i * 72); p.fill(oval(math.sin(a) * 8.6, -math.cos(a) * 8.6, 7.6), c)
        p.fill(oval(0, 0, 4), '#FFE08A')
    return draw

def maple(c):
    def draw(p):
        p.fill(polygon([(0, -25), (6, -12), (18, -16), (13, -4), (22, 5), (8, 7), (0, 14), (-8, 7), (-22, 5), (-13, -4), (-18, -16),
                        (-6, -12)], 3), c)
        p.line(path('M', 0, 12, 'L', 0, -14), '#FFFFFF', 1.6, .4)
    return draw

# The trunk's way, its width, branches (their ways, the first point lies on the trunk), and clusters: x, y, half width, half height, turn.
TREES = {
    'pine': dict(bark='#A8694C', leaf=needles, colours=('#2F8F6F', '#48AE7C', '#8AD694'), sprig='#5FBF86',
        trunk=([(0, 20), (-34, -60), (26, -150), (-22, -250), (34, -350), (20, -420)], 82, 22),
        branches=[([(-20, -90), (-90, -128), (-176, -134)], 30, 13), ([(16, -160), (92, -196), (176, -200)], 28, 12),
            ([(-18, -262), (-80, -304), (-136, -306)], 22, 10), ([(26, -334), (74, -360), (112, -356)], 17, 9)],
        clusters=[(-190, -158, 122, 46, 0), (192, -226, 118, 45, 0), (-148, -330, 104, 42, 0), (128, -384, 88, 38, 0),
            (8, -462, 102, 50, 0)]),
    'cherry': dict(bark='#8F5F66', leaf=blossom, colours=('#F178A6', '#FF9FC2', '#FFD3E2'), sprig='#7CC48A',
        trunk=([(0, 20), (10, -60), (-14, -130), (6, -210), (-4, -280)], 78, 30),
        branches=[([(-8, -140), (-74, -190), (-134, -222)], 34, 14), ([(0, -170), (70, -206), (140, -232)], 32, 14),
            ([(2, -230), (-40, -300), (-86, -356)], 28, 12), ([(2, -240), (48, -304), (84, -352)], 28, 12)],
        clusters=[(-168, -244, 104, 82, 0), (172, -252, 102, 80, 0), (-102, -382, 98, 80, 0), (104, -380, 98, 78, 0),
            (0, -306, 112, 92, 0)]),
    'maple': dict(bark='#A3685A', leaf=maple, colours=('#E2553F', '#FF8244', '#FFC25A'), sprig='#D98A4A',
        trunk=([(-20, 20), (-66, -70), (-74, -170), (-10, -262), (96, -290), (196, -226), (262, -120)], 80, 16),
        branches=[([(-74, -120), (-124, -168), (-178, -180)], 30, 13), ([(-44, -222), (-68, -300), (-60, -356)], 30, 13),
            ([(74, -290), (112, -346), (134, -366)], 22, 10), ([(170, -244), (234, -262), (284, -250)], 20, 10)],
        clusters=[(-186, -206, 96, 62, -8), (-60, -392, 108, 66, 0), (128, -388, 92, 58, 6), (292, -262, 88, 54, 10),
            (268, -96, 92, 58, 14)]),
}

def bark(p, way, thick, thin, colour):
    p.solid(limb(way, thick, thin), colour, max(4, thick * .14), True, edge=.6)
    line = along(way, 3)
    with p.inside(limb(way, thick, thin)):
        for k, (o, c) in enumerate(((-.24, lighter(colour, .5)), (.08, darker(colour, .3)), (.28, darker(colour, .4)))):
            p.line(curve([(x + o * thick * (1 - .6 * i / len(line)), y + (k * 5)) for i, (x, y) in enumerate(line)], False), c,
                   max(2, thick * .05), .45)

def trunk(p, t):
    way, thick, thin = t['trunk']
    x, y = way[0]
    for dx, w in ((-52, 26), (50, 28), (-20, 30), (24, 26)):           # roots hold on to the soil
        p.solid(limb([(x + dx * .2, y - 46), (x + dx * .7, y - 14), (x + dx * 1.25, y + 3)], w, 8), t['bark'], 4, edge=.5)
    bark(p, *t['trunk'], t['bark'])

def cluster(p, t, rx, ry, seed, neat=True):
    """Leaves of a branch. Neat: the clipped cloud. Otherwise: the wild twigs around it."""
    dice = random.Random(seed); dark, mid, pale = t['colours']
    if not neat:
        put = [p.stamp(t['leaf'](c)) for c in (mid, pale)]
        for i in range(11):
            a = math.radians(-158 + i * 316 / 10 + dice.uniform(-7, 7) - 90 + 90); s, c = math.sin(a), -math.cos(a)
            far = dice.uniform(26, 52) + (12 if c < 0 else 0)
            x0, y0, x1, y1 = s * rx * .84, c * ry * .84, s * (rx * .96 + far), c * (ry * .96 + far)
            p.line(path('M', x0, y0, 'C', x0 + s * far * .5 + 6, y0 + c * far * .5, x1 - 4, y1 + 8, x1, y1), t['sprig'], 5)
            for k, (f, side) in enumerate(((.5, -50), (.72, 48), (1, 0))):
                put[(i + k) % 2](x0 + (x1 - x0) * f, y0 + (y1 - y0) * f, round(math.degrees(a) + side), .95)
        return
    n = 10
    cloud = curve([(math.sin(i * math.tau / n) * rx * (1 if i % 2 else .93), -math.cos(i * math.tau / n) * ry * (1 if i % 2 else .9))
                   for i in range(n)])
    back = p.stamp(t['leaf'](dark))
    for i in range(int((rx + ry) / 6.4)):
        a = i * math.tau / int((rx + ry) / 6.4); back(math.sin(a) * rx * .93, -math.cos(a) * ry * .92, round(math.degrees(a)), 1)
    p.fill(cloud, [(0, mid), (.5, mix(mid, dark, .5)), (1, darker(dark, .14))])
    rows = [(dark, 1, .74), (mid, .9, .5), (pale, .62, .2)]
    for r, (c, reach, down) in enumerate(rows):
        put = p.stamp(t['leaf'](c))
        count = int((rx + ry) / (7.5 + 2.4 * r))
        for i in range(count):
            a, d = i * 2.4, math.sqrt((i + .5) / count) * reach * .88
            x, y = math.sin(a) * d * rx, -math.cos(a) * d * ry
            put(x - r * rx * .1, y - r * ry * .2 + (ry * .16 if r == 0 else 0), round(dice.uniform(-40, 40) + x / rx * 50),
                round(.82 + .1 * dice.random(), 2))

def wire(p, t):
    way, thick, thin = t['trunk']
    line = along(way, 12); last = len(line) - 1
    for i in range(6, last - 2, 5):
        (x, y), (bx, by) = line[i], line[min(last, i + 3)]
        w = (thick + (thin - thick) * (i / last) ** .8) / 2 + 5
        length = math.dist((x, y), (bx, by)) or 1; nx, ny = (by - y) / length * w, (x - bx) / length * w
        coil = curve([(x + nx, y + ny), ((x + bx) / 2 + nx * .1, (y + by) / 2 + 7), (bx - nx, by - ny)], False)
        p.rod(coil, 9, '#F2A65A')

def whole(p, t, name):
    for b in t['branches']: bark(p, *b, t['bark'])
    trunk(p, t)
    for i, (x, y, rx, ry, turn) in enumerate(t['clusters']):
        with p.moved(x, y, turn): cluster(p, t, rx, ry, i)

def trees():
    for name, t in TREES.items():
        way = t['trunk'][0]
        p = Picture(560, 560, origin=(240, 500)); trunk(p, t)
        p.save(name + '-trunk.svg', joint=(0, 0), branches=[b[0][0] for b in t['branches']], clusters=[c[:2] for c in t['clusters']],
               way=t['trunk'][0][1:])
        p = Picture(560, 560, origin=(240, 500)); wire(p, t); p.save(name + '-wire.svg', joint=(0, 0))
        for i, (points, thick, thin) in enumerate(t['branches']):
            x, y = points[0]; p = Picture(340, 240, origin=(170, 190))
            bark(p, [(a - x, b - y) for a, b in points], thick, thin, t['bark']); p.save('%s-branch-%d.svg' % (name, i), joint=(0, 0))
        for i, (_, _, rx, ry, _) in enumerate(t['clusters']):
            for kind, room in (('leaves', 34), ('wild', 96)):
                w, h = 2 * (rx + room), 2 * (ry + room)
                p = Picture(w, h, origin=(w / 2, h / 2)); cluster(p, t, rx, ry, i, kind == 'leaves')
                p.save('%s-%s-%d.svg' % (name, kind, i), centre=(0, 0))
        p = Picture(60, 60, origin=(30, 30)); t['leaf'](t['colours'][1])(p); p.save(name + '-leaf.svg', centre=(0, 0))
        sprout(name, t)

def sprout(name, t):
    """One joint of the young plant: a stem, and the leaf that unfolds at it."""
    p = Picture(60, 120, origin=(30, 110))
    p.solid(limb([(0, 4), (-7, -34), (5, -68), (0, -96)], 17, 12), '#7CC46A', 4, True)
    p.save('%s-stem.svg' % name, joint=(0, 0), tip=(0, -92))
    c = t['colours']
    p = Picture(130, 90, origin=(8, 56))
    p.solid(path('M', 0, 0, 'C', 14, -40, 66, -52, 112, -26, 'C', 92, 16, 36, 26, 0, 0, 'Z'), {'pine': '#5FC48A', 'cherry': '#A5D86E',
        'maple': '#FFAA5C'}[name], 7)
    p.line(path('M', 6, -2, 'C', 36, -18, 66, -24, 96, -24), '#FFFFFF', 3, .5)
    p.save('%s-sprout-leaf.svg' % name, joint=(0, 0))

def coil():
    """A turn of wire around one joint of the young plant."""
    p = Picture(60, 120, origin=(30, 110))
    for y, x in ((-14, -2), (-36, -6), (-58, 2), (-80, 4)):
        p.rod(curve([(x - 13, y + 5), (x, y + 4), (x + 13, y - 6)], False), 7, '#F2A65A')
    p.save('coil.svg', joint=(0, 0))

def cards():
    """Cards for the first choice, each with a whole tree in its pot."""
    import pots
    for i, (name, t) in enumerate(TREES.items()):
        p = Picture(700, 770, origin=(350 if name != 'maple' else 302, (540, 512, 492)[i])); shape = (2, 1, 3)[i]
        c = ('#6FB7E8', '#FFE3B0', '#8FD3A6')[i]; _, rx, ry, h = pots.SHAPES[shape]
        p.floor_shadow(0, h + 6, rx + 20, 22, .5)
        pots.hollow(p, rx, ry, c); pots.soil(p, rx, ry); pots.body(p, shape, c); pots.decor(p, shape)
        with p.moved(0, 4): whole(p, t, name)
        p.save('card-%s.svg' % name, centre=(0, 0))

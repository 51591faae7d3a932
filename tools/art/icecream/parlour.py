"""The parlour of cherry and mint, on a fresh morning: here the recipes are chosen, and soft ice is made."""
from scenery import *

def jar(p, x, y, w, h, colour):
    body = rounded(x - w / 2, y - h, w, h, 16); p.fill(body, '#C8FFF0', .3)
    inner = rounded(x - w / 2 + 6, y - h * .76, w - 12, h * .76 - 6, 11)
    p.fill(inner, [(0, mix(colour, '#14575E', .25)), (1, mix(colour, '#14575E', .5))])
    with p.inside(inner):
        r = w * .13
        dots = [oval(x - w / 2 + 12 + i * r * 2.1 + (j % 2) * r, y - 12 - j * r * 1.7, r * .86) for j in range(int(h * .78 / (r * 1.7)) + 1)
                for i in range(int(w / r / 2.1) + 1)]
        p.fill(' '.join(dots[::2]), mix(colour, '#FFFFFF', .2), .75); p.fill(' '.join(dots[1::2]), colour, .8)
    p.line(body, '#D9FFF4', 3, .5); p.fill(rounded(x - w / 2 + 8, y - h + 14, 7, h - 32, 3.5), '#FFFFFF', .5)
    p.solid(rounded(x - w / 2 + 2, y - h - 13, w - 4, 19, 8), '#D9A24A', 4); p.solid(oval(x, y - h - 17, 8), '#D9A24A', 3)

def arch(x, y, w, h):
    r = w * .5
    return path('M', x, y + h, 'L', x, y + r, 'C', x, y + r * .42, x + r * .42, y, x + r, y, 'C', x + w - r * .42, y, x + w, y + r * .42,
                x + w, y + r, 'L', x + w, y + h, 'Z')

def cherry_parlour(p):
    p.fill(ALL, [(0, '#0C5A63'), (.5, '#14807F'), (1, '#2A9E92')])
    p.line(' '.join(path('M', x, -120, 'L', x, 600) for x in range(30, 1920, 62)), '#07474F', 3, .3)
    p.line(' '.join(path('M', x + 4, -120, 'L', x + 4, 600) for x in range(30, 1920, 62)), '#8FF0DC', 2, .2)
    for x, s in ((112, 0), (1468, 1)):                                              # niches with sweets, lit from above
        shape = arch(x, 148, 340, 430); p.line(shape, '#0A4A53', 34, .5); p.line(shape, '#F1CFA8', 22)
        p.line(shape, '#FFF0DA', 7, .7); p.fill(shape, [(0, '#0D5560'), (1, '#156F73')])
        with p.inside(shape):
            p.glow(x + 170, 190, 230, 260, '#FFD98A', .62); p.contact(x, 140, 340, 60, .3)
            for y in (392, 578):
                p.fill(rounded(x, y, 340, 60, 1), [(0, '#06343F', .5), (1, '#06343F', 0)])
                p.solid(rounded(x - 10, y - 4, 360, 17, 6), '#C98B58', 4)
            for i, c in enumerate((('#FF6F91', '#FFD25E', '#7FE0C4'), ('#FFB25E', '#F06AA0', '#8FB4FF'))[s]):
                jar(p, x + 66 + i * 104, 389, 80, (104, 126, 96)[(i + s) % 3], c)
            for i, c in enumerate((('#8FB4FF', '#F06AA0'), ('#7FE0C4', '#FFD25E'))[s]): jar(p, x + (66, 274)[i], 575, 84, (108, 92)[i], c)
            for i in range(5): p.solid(taper(x + 170, 518 - i * 17, 74, 54, 56, 7), ('#E9506E', '#FFE3C4')[i % 2], 4, True)
    x, y, w, h = 560, 92, 800, 508
    shape = path('M', x, y + h, 'L', x, y + 250, 'C', x, y + 70, x + 150, y, x + w / 2, y, 'C', x + w - 150, y, x + w, y + 70, x + w,
                 y + 250, 'L', x + w, y + h, 'Z')
    p.line(shape, '#0A4A53', 54, .5); p.line(shape, '#B92F4C', 40); p.line(shape, '#F2748A', 8, .8)
    with p.inside(shape):                                                           # the street in the morning
        p.fill(shape, [(0, '#2F8FC4'), (.45, '#6CC5D2'), (.72, '#F6D2AE'), (1, '#FFB69A')])
        p.glow(1180, 440, 330, colour='#FFF0B4', opacity=.95); p.fill(oval(1180, 440, 42), '#FFF9DC')
        for seed, low, high, colour, haze in ((5, 130, 240, '#6DB5C2', '#F3C9AE'), (11, 70, 170, '#35909C', '#77BDB4')):
            dice = random.Random(seed); a = x - 20; lit = []
            while a < x + w:
                b, t = dice.uniform(70, 120), 600 - dice.uniform(low, high)
                p.fill(rounded(a, t, b - 3, 300, dice.choice((8, b * .3, b * .48))), [(0, colour), (.6, haze), (1, haze)])
                lit += [rounded(a + 14 + i * 24, t + 34 + j * 32, 11, 16, 4) for i in range(int((b - 18) // 24)) for j in range(4)]; a += b
            p.fill(' '.join(lit), '#FFF3CF', .3)
        for bx, by, r, c in ((575, 520, 96, '#D9557F'), (690, 585, 74, '#E66F92'), (1350, 560, 92, '#D9557F')):      # cherry trees in bloom
            dice = random.Random(int(bx))
            p.fill(' '.join(oval(bx + dice.uniform(-r, r), by + dice.uniform(-r * .7, r * .6), r * dice.uniform(.3, .55))
                            for _ in range(15)), [(0, lighter(c, .4)), (1, darker(c, .2))])
            for tone, n in (('#A83563', 26), ('#FFB9CB', 46), ('#FFE6E4', 22)):
                p.fill(' '.join(oval(bx + dice.gauss(0, r * .5), by + dice.gauss(0, r * .36), dice.uniform(4, 9)) for _ in range(n)), tone,
                       .7)
        p.fill(polygon([(700, 610), (960, 80), (1060, 80), (800, 610)], 1), '#FFFFFF', .1)
    for k in (.34, .66): p.fill(rounded(x + w * k - 6, y + 12, 12, h - 12, 2), p.gradient([(0, '#E25A74'), (1, '#A02642')], 0, 0, 1, 0))
    p.fill(rounded(x, y + 236, w, 11, 2), [(0, '#E25A74'), (1, '#A02642')])
    beams(p, 1180, 420, ((520, 700), (820, 960)), opacity=.12)
    tiles = [rounded(i * 40 + 1.5, 602 + j * 31, 37, 28, 5) for j in range(2) for i in range(48) if (i + j) % 2]
    p.fill(rounded(0, 600, 1920, 70, .1), '#A9E6D0'); p.fill(' '.join(tiles), '#12696E')
    p.fill(rounded(0, 600, 1920, 66, .1), [(0, '#0C5A63', .1), (1, '#0C5A63', .42)]); p.solid(rounded(-10, 590, 1940, 15, 6), '#F1CFA8', 4)
    corners(p, '#06343F', .6)
    edge = drape(-20, 1940, 30, 84, 15, 6)                                          # the roof's icing runs in
    with p.moved(0, 12): p.fill(icing(edge, -140), '#06343F', .3)
    p.solid(icing(edge, -140), '#E8466B', 12); dice = random.Random(2)
    sprinkles(p, [(22 + i * 47 + dice.uniform(-9, 9), dice.uniform(-100, 26)) for i in range(40)], (SUN, MINT, SKY, WHITE, VIOLET), 16)

def cake_stand(p):
    """A cake stand; x, y 0 is its foot."""
    p.floor_shadow(6, -6, 130, 26, .6); p.solid(oval(0, -14, 84, 17), '#5CCDB6', 6)
    p.solid(taper(0, -62, 26, 60, 48, 8), '#5CCDB6', 5, True)
    p.solid(oval(0, -66, 132, 24), '#7FE0C8', 7); p.fill(oval(0, -70, 112, 17), '#C9F7EA')
    for x, y, c, t in ((-62, -88, '#FFC2D6', '#F0608E'), (62, -88, '#D9FBEF', '#3DB9A2'), (0, -80, '#FFE9B0', '#9B6AE0')):
        p.solid(taper(x, y - 26, 66, 46, 42, 7), t, 5, True)
        p.line(' '.join(path('M', x - 22 + i * 15, y - 22, 'L', x - 15 + i * 10, y + 12) for i in range(4)), '#FFFFFF', 3, .45)
        for w, dy in ((38, -30), (29, -48), (17, -63)): p.solid(oval(x, y + dy, w, 13), c, 5, edge=.5)
        cherry(p, x, y - 80, 9, False)
    dome = path('M', -118, -72, 'L', -118, -150, 'C', -118, -236, -60, -264, 0, -264, 'C', 60, -264, 118, -236, 118, -150, 'L', 118, -72,
                'C', 70, -54, -70, -54, -118, -72, 'Z')
    p.fill(dome, p.gradient([(0, '#FFFFFF', .4), (.4, '#DDF3FF', .08), (1, '#BFE3F7', .3)], 0, 0, 1, .3)); p.line(dome, '#FFFFFF', 4, .7)
    p.line(path('M', -96, -96, 'C', -98, -160, -92, -206, -56, -234), '#FFFFFF', 12, .6); p.solid(oval(0, -274, 15), GOLD, 5)

def far_things(p):
    """Sprinkles, straws and cherries at the table's far edge: they keep the finished ice cream company."""
    for x, y, c, w, h in ((716, 712, '#8FB4FF', 84, 100), (616, 716, '#FFD25E', 92, 118)):
        p.table_shadow(x + 6, y, w * .62, 11, .5); jar(p, x, y, w, h, c)
    p.table_shadow(1216, 716, 56, 10, .5)                                           # straws
    for i, c in enumerate((MINT, '#FF8FB0', SUN, '#FF8FB0', MINT)):
        with p.moved(1186 + i * 12, 700, (i - 2) * 7):
            p.solid(rounded(-6, -164, 12, 160, 5), '#FFF6EC', 2, True)
            p.line(' '.join(path('M', -5, -150 + k * 22, 'L', 5, -158 + k * 22) for k in range(7)), c, 7, cap='butt')
    p.solid(taper(1210, 612, 100, 78, 104, 12), '#5CCDB6', 6, True); p.fill(heart(1210, 664, 17), '#FFFFFF', .9)
    p.table_shadow(1342, 722, 88, 13, .5)                                           # cherries
    for x, y in ((1298, 652), (1336, 642), (1374, 652), (1318, 660), (1356, 662)): cherry(p, x, y, 20)
    p.solid(path('M', 1262, 660, 'L', 1410, 660, 'C', 1404, 704, 1380, 722, 1336, 722, 'C', 1292, 722, 1268, 704, 1262, 660, 'Z'),
            '#FFE3C4', 8)

def cherry_lamp():
    p = Picture(260, 330, origin=(130, 0)); p.glow(0, 236, 128, 92, '#FFE29A', .75); p.line(path('M', 0, 0, 'L', 0, 150), '#FFE3C4', 5)
    p.solid(path('M', -66, 226, 'C', -62, 178, -32, 150, 0, 150, 'C', 32, 150, 62, 178, 66, 226, 'Z'), '#E0405F', 9)
    p.fill(oval(0, 226, 66, 10), '#FFF6D0'); p.glow(0, 232, 40, 24, '#FFFFFF', .9); p.gloss(-46, 166, 38, 28, .8)
    p.solid(rounded(-13, 138, 26, 18, 6), GOLD, 3)
    return p

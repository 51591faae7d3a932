"""The walled court: trees beyond the wall, moss and stones around the sand, the planks of the veranda in front."""
from common import *

def back():
    p = Picture(2600, 1240, origin=(1300, 620))
    p.fill(rounded(-1300, -620, 2600, 420, 1), [(0, '#BFE7F5'), (1, '#FBEFD9')])
    for pts, c in (([(-1300, -430), (-900, -540), (-500, -450), (-100, -560), (350, -460), (800, -550), (1300, -450)], '#CFE3E8'), ([(-1300, -380), (-700, -450), (-200, -390), (300, -470), (900, -390), (1300, -440)], '#C2E0CF')):
        p.fill(curve(pts, False) + path('L', 1300, -200, 'L', -1300, -200, 'Z'), c)
    for i, (x, y, r, c) in enumerate(((-1180, -430, 150, '#A9D8A6'), (-930, -455, 130, '#FFC6D8'), (-700, -420, 120, '#B8DDA8'), (-380, -440, 110, '#FFD3DF'), (-90, -425, 90, '#BFE0B0'), (190, -440, 115, '#FFC6D8'), (470, -425, 110, '#B3DBAA'), (760, -455, 140, '#FFD0DD'), (1040, -430, 130, '#A9D8A6'), (1240, -450, 120, '#FFC6D8'))):
        cloud(p, x, y, r, r * .66, c, i); cloud(p, x + r * .5, y + r * .2, r * .62, r * .44, lighter(c, .2), i + 3)
    # the wall, with a round gate
    p.fill(rounded(-1300, -392, 2600, 170, 1), [(0, '#F6E3C6'), (1, '#FFF4DF')])
    p.fill(rounded(-1300, -392, 2600, 34, 1), [(0, PLUM, .3), (1, PLUM, 0)])
    for x in range(-1300, 1300, 325):
        p.solid(rounded(x - 13, -400, 26, 184, 5), '#C99A7C', 5, True)
        p.line(path('M', x + 40, -250, 'L', x + 285, -250), '#E8C9A4', 5, .8)
    for x in (-812, 812):
        p.fill(oval(x, -300, 52), [(0, '#A9D8C0'), (1, '#D7EBC5')]); p.line(oval(x, -300, 52), '#B98A74', 11)
        for k in (-20, 0, 20): p.line(path('M', x + k, -346, 'L', x + k, -254), '#B98A74', 5)
    p.fill(rounded(-1300, -436, 2600, 50, 4), [(0, '#8FA7C9'), (1, '#6C7FB3')])
    for x in range(-1300, 1301, 52): p.solid(rounded(x - 16, -444, 32, 56, 14), '#8C9FCB', 5, True, edge=.5)
    p.solid(rounded(-1300, -460, 2600, 24, 10), '#7486BA', 6)
    for x in (-488, -163, 163, 488):                                        # lanterns under the eaves
        p.glow(x, -318, 82, colour='#FFD98F', opacity=.5); p.line(path('M', x, -394, 'L', x, -350), '#A9788F', 4)
        p.solid(curve([(x - 34, -318), (x - 26, -344), (x, -353), (x + 26, -344), (x + 34, -318), (x + 26, -292), (x, -283), (x - 26, -292)]), '#FFB9A6', 6)
        for k in (-.5, 0, .5): p.line(path('M', x + 40 * k, -350, 'C', x + 58 * k, -330, x + 58 * k, -306, x + 40 * k, -286), '#F08F84', 2.4, .6)
        p.solid(rounded(x - 15, -357, 30, 9, 4), '#A9788F', 3); p.solid(rounded(x - 15, -288, 30, 9, 4), '#A9788F', 3)
    # moss and gravel around the sand
    p.fill(rounded(-1300, -222, 2600, 850, 1), [(0, '#8FCB92'), (.5, '#A5D99A'), (1, '#B9E3A2')])
    p.contact(-1300, -224, 2600, 40, .26)
    for i in range(46):
        x, y = -1290 + (i * 733) % 2580, -190 + (i * 397) % 680
        for t in (-26, 0, 26): leaf(p, x, y, 16 + i % 3 * 5, t, '#7FC288', .2, False)
    for side in (-1, 1):                                                    # a row of shrubs and lanterns at both sides
        for i, (x, y, r, c) in enumerate(((905, -130, 74, '#7FC79B'), (1090, -60, 100, '#93D08E'), (960, 70, 62, '#FFB9CF'), (1180, 130, 96, '#7FC79B'), (1080, 300, 88, '#93D08E'))):
            p.fill(oval(side * x + 6, y + r * .55, r, r * .25), PLUM, .16); cloud(p, side * x, y, r, r * .62, c, i + side)
    shade = court(64)
    with p.moved(0, 14): p.fill(shade, PLUM, .2)
    p.solid(shade, '#C9B7C9', 16, shade=.3)
    for z in range(-30, 931, 62):                                           # the kerb, stone by stone
        for side in (-1, 1):
            x, y = at(side * (HALF + 30), z); w = 27 + z * .008
            stone(p, x, y, w + 7 * math.sin(z), 21, ('#B9AED6', '#DCC2B8', '#A79BC4')[z // 62 % 3], z, 7)
    for k in range(-12, 13):
        for z in (-32, 930):
            x, y = at(k * 62, z); stone(p, x, y, (27 if z < 0 else 33) + 4 * math.sin(k * 3), 15 if z < 0 else 22, ('#DCC2B8', '#B9AED6', '#A79BC4')[k % 3], k, 6)
    p.fill(rounded(-1300, 560, 2600, 80, 1), [(0, '#E8AF7E'), (1, '#C98259')])
    p.save('back.svg', centre=(0, 0))

    p = Picture(2600, 150, origin=(1300, 150))                              # more sky, for screens that are nearly square
    p.fill(rounded(-1300, -150, 2600, 152, 0), [(0, '#ABDDF3'), (1, '#BFE7F5')])
    for x, w in ((-560, 120), (150, 84), (760, 110)):
        for dx, k in ((-.7, .5), (0, .8), (.7, .56)): p.fill(oval(x + dx * w, -64 - k * 12, w * k, w * k * .34), '#FFFFFF', .75)
    p.save('sky.svg', foot=(0, 0))

    p = Picture(2600, 350, origin=(1300, 80))                               # the edge of the veranda, nearer than everything
    p.contact(-1300, -44, 2600, 10, 0)
    p.solid(rounded(-1320, -30, 2640, 330, 12), '#D9986A', 10)
    p.fill(rounded(-1300, -24, 2600, 26, 8), [(0, '#FBD9AE'), (1, '#E8AF7E')])
    for x in range(-1300, 1300, 217): p.line(path('M', x, 4, 'L', x - x * .03, 270), '#A9683F', 5, .4)
    p.save('veranda.svg', anchor='edge', edge=(0, -30))

def sand():
    """In white, for three tints: the ground, its soft dunes, its light."""
    box = lambda: Picture(1560, 700, origin=(780, 230))
    p = box(); p.fill(court(), '#FFFFFF'); p.save('sand.svg', centre=(0, 120), tint=True)
    p = box()
    with p.inside(court()):
        for x, z, rx, rz, o in ((-520, 150, 420, 70, .5), (420, 300, 460, 90, .42), (-260, 560, 560, 110, .45), (520, 760, 420, 80, .5), (0, 30, 900, 70, .8)):
            a, b = at(x, z); p.glow(a, b, rx, rz, '#FFFFFF', o)
        p.line(court(), '#FFFFFF', 34, .5); p.line(court(), '#FFFFFF', 16, .6)
    p.save('sand-shade.svg', centre=(0, 120), tint=True)
    p = box()
    with p.inside(court()):
        for x, z, rx, rz, o in ((-420, 330, 420, 60, .8), (380, 120, 380, 46, .7), (260, 560, 460, 70, .7), (-480, 780, 400, 64, .7)):
            a, b = at(x, z); p.glow(a, b, rx, rz, '#FFFFFF', o)
        for i in range(90):
            a, b = at(-730 + i * .7548777 % 1 * 1460, 24 + i * .5698403 % 1 * 850); p.fill(oval(a, b, 2.4 + i % 3 * .7), '#FFFFFF', .85)
    p.save('sand-light.svg', centre=(0, 120), tint=True)

def hills():
    """Heaps that are flattened: body and light, to be tinted."""
    shapes = (
        [(-150, 20), (-112, -30), (-56, -84), (0, -104), (60, -82), (116, -28), (150, 20), (80, 44), (-80, 44)],
        [(-170, 22), (-130, -30), (-84, -70), (-30, -52), (24, -88), (88, -76), (136, -22), (168, 22), (90, 44), (-90, 44)],
        [(-124, 22), (-98, -36), (-62, -104), (-14, -134), (40, -112), (84, -44), (124, 22), (66, 42), (-66, 42)])
    for n, pts in enumerate(shapes, 1):
        body = curve(pts)
        p = Picture(380, 230, origin=(190, 160)); p.fill(oval(6, 30, 168, 24), PLUM, .16)
        p.fill(body, [(0, '#FFFFFF'), (.5, '#FCF8FC'), (1, '#E6D6EA')]); p.save('hill-%d.svg' % n, foot=(0, 0), tint=True)
        p = Picture(380, 230, origin=(190, 160))
        with p.inside(body):
            p.glow(-54, -50, 96, 76, '#FFFFFF', .95)
            for k in range(4): p.line(curve([(x * (.9 - k * .2) - 6, y * (.86 - k * .18) + 12) for x, y in pts[1:-3]], False), '#FFFFFF', 6, .45)
        p.save('hill-%d-light.svg' % n, foot=(0, 0), tint=True)

"""The walled court on a summer evening: the sun sets behind the wall, the lanterns are lit, and the last light lies on the sand."""
from common import *

GROUND = -216                                                                   # where the wall stands
SUN = -330, -372

def pagoda(p, x, y, k, colour):
    with p.moved(x, y, 0, k):
        for i in range(4):
            w, b = 150 - i * 24, -i * 62
            p.fill(rounded(-w * .32, b - 44, w * .64, 48, 2), mix(colour, '#FF9A6E', .12))
            p.fill(' '.join(rounded(-w * .22 + j * w * .17, b - 32, w * .09, 24, 3) for j in range(3)), '#FFD98A', .95)
            p.fill(path('M', -w * .66, b - 40, 'C', -w * .4, b - 46, -w * .3, b - 60, -w * .2, b - 66, 'L', w * .2, b - 66, 'C', w * .3,
                        b - 60, w * .4, b - 46, w * .66, b - 40, 'Z'), [(0, mix(colour, '#FF8F8F', .4)), (1, colour)])
        p.line(path('M', 0, -250, 'L', 0, -306), colour, 7)

def beyond(p):
    """Sky, hills and gardens on the other side of the wall."""
    p.fill(rounded(-1300, -740, 2600, 460, .1), [(0, '#33288A'), (.36, '#6B3DA6'), (.58, '#D45A98'), (.74, '#FF8E72'), (.9, '#FFD488')])
    dice = random.Random(3)
    p.fill(' '.join(oval(dice.uniform(-1280, 1280), dice.uniform(-730, -520), dice.choice((1.6, 2.2, 3))) for _ in range(70)),
           '#FFFFFF', .75)
    for x, y, w, c, o in ((-700, -470, 260, '#FF9C8A', .55), (120, -496, 330, '#F27AA0', .5), (760, -456, 280, '#FFA98A', .5),
                          (-180, -440, 200, '#FFC79A', .6), (1120, -510, 200, '#E070A6', .5)):
        p.fill(' '.join(rounded(x + a * w, y + b, w * k, 15, 7.5) for a, b, k in ((-.5, 0, 1), (-.28, -11, .5), (-.2, 11, .62))), c, o)
    p.glow(*SUN, 520, 330, '#FFE9A0', .95); p.fill(oval(*SUN, 66), [(0, '#FFFCEB'), (1, '#FFE08F')])
    for tops, c, haze in (([(-1300, -420), (-980, -470), (-640, -388), (-260, -366), (140, -420), (520, -492), (860, -410), (1300, -462)],
                           '#C45C94', '#FFAA84'), ([(-1300, -372), (-800, -400), (-330, -340), (200, -362), (760, -396), (1300, -366)],
                                                   '#8A4490', '#D56A90')):
        p.fill(curve(tops, False) + ' ' + path('L', 1300, -270, 'L', -1300, -270, 'Z'), [(0, c), (1, haze)])
    pagoda(p, 330, -322, .84, '#6A3488'); pagoda(p, -1080, -330, .6, '#7C3C8C')
    for i, (x, y, w, h, pink) in enumerate(((-1190, -350, 300, 200, 1), (-700, -350, 300, 180, 0), (-520, -336, 210, 120, 1),
                                            (-60, -334, 200, 110, 0), (130, -350, 260, 160, 1), (560, -346, 260, 150, 0),
                                            (770, -372, 340, 230, 1), (1010, -340, 250, 150, 0), (1210, -360, 300, 200, 1))):
        crown(p, x, y, w, h, *(('#2F5E7C', '#9FC97A'), ('#C23F7E', '#FFB3B8'))[pink], i)

def wall(p):
    top = -306
    p.fill(rounded(-1300, top, 2600, GROUND - top, .1), [(0, '#8F4A7C'), (.35, '#C97482'), (1, '#E89A86')])
    for x in range(-1300, 1300, 325):
        for k in (.5,): p.fill(rounded(x + 26, top + 30, 273, 50, 8), '#FFC39A', .2)
        p.solid(rounded(x - 13, top, 26, GROUND - top, 4), '#5E2C60', 5, True)
    for x in (-975, -325, 325, 975):                                            # round windows, behind which somebody has a light
        x += 162; y = -258; p.glow(x, y, 90, 56, '#FFD27A', .7)
        p.fill(oval(x, y, 31), [(0, '#FFF0B8'), (1, '#FFB865')]); p.line(oval(x, y, 32), '#5E2C60', 8)
        p.line(' '.join(path('M', x + k, y - 28, 'L', x + k, y + 28) for k in (-11, 11)) + path('M', x - 30, y, 'L', x + 30, y),
               '#5E2C60', 4)
    p.contact(-1300, top + 6, 2600, 26, .6)
    p.fill(rounded(-1300, top - 32, 2600, 42, 3), [(0, '#4B49A8'), (1, '#2A2672')])
    tiles = range(-1300, 1301, 46)
    p.fill(' '.join(rounded(x - 15, top - 34, 30, 48, 13) for x in tiles), [(0, '#6E6CD0'), (.5, '#47449E'), (1, '#2E2A7A')])
    p.fill(' '.join(rounded(x - 10, top - 30, 6, 34, 3) for x in tiles), '#FFB3A8', .5)
    p.solid(rounded(-1310, top - 50, 2620, 22, 10), '#4F4CAE', 6); p.fill(rounded(-1310, top - 48, 2620, 5, 2.5), '#FFC0A0', .6)

def tuft(p, x, y, k, colour):
    for t in (-48, 48, -24, 24, 0): green_leaf(p, x, y, 34 * k, t, colour, .17, False, rim=.35)

def fern(p, x, y, k, colour='#2F9A78'):
    for t in (-78, 78, -52, 52, -26, 26, 0):
        green_leaf(p, x, y, (74 if t else 84) * k, t, mix(colour, '#C8F08A', (30 - abs(t)) / 300 + .2), .2, rim=.35)

def moss(p):
    p.fill(rounded(-1300, GROUND, 2600, 850, .1), [(0, '#1E5F6C'), (.3, '#23806F'), (1, '#3BA172')])
    dice = random.Random(9); spots = [(dice.uniform(-1300, 1300), GROUND + 30 + 740 * dice.random()) for _ in range(60)]
    for x, y in spots[:34]:
        k = .6 + (y - GROUND) / 900
        p.fill(oval(x, y, 120 * k, 34 * k), p.gradient([(0, '#9BDC7A', .42), (.6, '#4FB87A', .2), (1, '#4FB87A', 0)], .4, .3, .6,
                                                       round=True))
    p.fill(' '.join(oval(dice.uniform(-1300, 1300), dice.uniform(GROUND + 20, 560), 4, 2) for _ in range(260)), '#BDEB8C', .5)
    p.contact(-1300, GROUND - 2, 2600, 60, .55)
    for x, y in spots: tuft(p, x, y, .6 + (y - GROUND) / 900, '#2C9274')
    # fallen petals
    p.fill(' '.join(oval(dice.uniform(-1300, 1300), dice.uniform(GROUND + 30, 560), 5, 3) for _ in range(150)), '#FFB3CC', .85)

def stone_lantern(p, x, y, k):
    with p.moved(x, y, 0, k):
        c = '#7C6CB0'; p.floor_shadow(14, 2, 92, 18, .6); p.solid(rounded(-58, -20, 116, 24, 9), c, 6)
        p.solid(taper(0, -100, 40, 58, 84, 6), c, 6, True); p.solid(rounded(-56, -118, 112, 22, 8), c, 6)
        p.glow(0, -146, 190, 150, '#FFB95E', .6); p.solid(rounded(-44, -172, 88, 56, 8), c, 6)
        p.fill(rounded(-27, -165, 54, 43, 10), [(0, '#FFF8CF'), (1, '#FFB04E')])
        p.line(path('M', 0, -165, 'L', 0, -122) + path('M', -27, -144, 'L', 27, -144), '#8C4A5E', 4)
        p.solid(path('M', -90, -164, 'C', -52, -176, -30, -204, 0, -224, 'C', 30, -204, 52, -176, 90, -164, 'C', 72, -150, -72, -150, -90,
                     -164, 'Z'), '#5E53A0', 8)
        p.solid(oval(0, -226, 12), '#7C6CB0', 4)

def pond(p, x, y):
    """A pond with lilies and a spout of bamboo. It mirrors the evening sky."""
    edge = curve([(x + math.sin(a * .628) * 178 * (1.04, .95)[a % 2], y - math.cos(a * .628) * 92 * (1, .95)[a % 2]) for a in range(10)])
    p.fill(oval(x, y + 12, 214, 122), '#123F52', .5); p.fill(edge, [(0, '#FF9E7E'), (.24, '#C0609C'), (.5, '#3F5CB0'), (1, '#1A6E9E')])
    with p.inside(edge):
        p.fill(oval(x, y - 104, 190, 36), '#1B2F66', .5)
        for a, b, w in ((-60, -40, 70), (50, -22, 90), (-20, 16, 110), (70, 46, 60), (-90, 40, 50)):
            p.fill(rounded(x + a - w / 2, y + b, w, 5, 2.5), '#FFD9B8', .45)
    for i in range(17):
        a = i * math.tau / 17
        stone(p, x + math.sin(a) * 190, y - math.cos(a) * 100, 37 + 6 * math.sin(i * 2.2), 21, ('#8577B8', '#B58FB4', '#6E6AAE')[i % 3], i,
              7)
    for a, b, r in ((-104, 34, 34), (-64, 58, 26), (112, -30, 27)):
        p.solid(oval(x + a, y + b, r, r * .46), '#4CB584', 4)
        p.line(path('M', x + a, y + b, 'L', x + a + r * .8, y + b - r * .2), '#1F6E7C', 3, .7)
    with p.moved(x - 104, y + 26, 0, .5):
        for a in (-66, 66, -38, 38, 0):
            green_leaf(p, 0, 0, 66 if a else 76, a, ('#FF9DC0', '#FFB9D2', '#FFD9E6')[abs(a) // 30 % 3], .34, False, rim=.35)

def kerb(p):
    with p.moved(8, 20): p.fill(court(62), '#0E3450', .45)
    p.solid(court(54), '#5F4A8C', 14, shade=.3)
    stones = []
    for z in range(-24, 930, 58):
        stones += [(*at(side * (HALF + 28), z), 26 + z * .007 + 6 * math.sin(z + side), 20, z // 58 + side) for side in (-1, 1)]
    for k in range(-12, 13):
        stones += [(*at(k * 58, z), (26 if z < 0 else 32) + 4 * math.sin(k * 3), 15 if z < 0 else 22, k) for z in (-30, 930)]
    for x, y, rx, ry, i in sorted(stones, key=lambda s: s[1]):
        stone(p, x, y, rx, ry, ('#9484C4', '#D39CAC', '#7F78BC', '#B58FC0')[i % 4], i, 6)

def room():
    p = Picture(2600, 1320, origin=(1300, 740)); beyond(p); wall(p); moss(p)
    for x, y, w, h, pink in ((-1120, -150, 240, 130, 0), (-770, -176, 170, 92, 1), (800, -178, 180, 96, 0), (1010, -150, 230, 140, 1),
                             (1210, -60, 240, 160, 0), (-1240, 330, 250, 170, 0), (1190, 330, 230, 150, 0)):
        p.fill(oval(x + 12, y + h * .36, w * .5, h * .2), '#0E3450', .4)
        crown(p, x, y, w, h, *(('#1F7A70', '#B5E07E'), ('#B83A78', '#FFA9B8'))[pink], int(x), 40)
    stone_lantern(p, -880, -60, .8); pond(p, -896, 262); stone_lantern(p, -1150, 30, .95)
    stone_lantern(p, 700, -120, .66); stone_lantern(p, 1080, 60, .95)
    for x, y, k in ((-706, -96, .7), (-1010, 90, 1), (-730, 120, .8), (880, -60, .8), (1010, 270, 1), (-1170, 240, 1.1)): fern(p, x, y, k)
    for x, y, r in ((-1040, 446, 74), (840, 226, 80), (960, 330, 76), (900, 440, 84)):
        p.fill(oval(x + 6, y + 12, r * 1.05, r * .44), '#0E3450', .4); stone(p, x, y, r, r * .4, '#8C80BE', x, 9)
    kerb(p)
    lanterns = [(x, -300) for x in (-650, -325, 0, 325, 650)]
    for x, y in lanterns: p.glow(x, y + 48, 150, 84, '#FFC26E', .7)
    p.save('court-room.svg', corner=(-960, -540), swings=lanterns, nods=[(-880, 236), (-806, 292)], glows=[(-860, 100), (790, 60),
        (960, 380), (-960, 320)])

    p = Picture(90, 104, origin=(45, 4)); p.line(path('M', 0, 0, 'L', 0, 20), '#FFD9A0', 4); c = '#FF8F5E'
    body = curve([(-36, 52), (-27, 26), (0, 18), (27, 26), (36, 52), (27, 78), (0, 86), (-27, 78)])
    p.solid(body, c, 6, paint=p.gradient([(0, '#FFF6C8'), (.5, '#FFC06A'), (1, c)], .5, .5, .6, round=True))
    for k in (-.55, 0, .55): p.line(path('M', 36 * k, 21, 'C', 58 * k, 40, 58 * k, 64, 36 * k, 83), '#E8605A', 2.4, .6)
    for y in (12, 82): p.solid(rounded(-15, y, 30, 10, 4), '#5E2C60', 3)
    p.save('court-swings.svg', hang=(0, 0))

    p = Picture(300, 180, origin=(150, 90)); dice = random.Random(6)        # fireflies
    for _ in range(9):
        x, y, r = dice.uniform(-120, 120), dice.uniform(-66, 66), dice.uniform(3, 5.5)
        p.glow(x, y, r * 4.4, colour='#F4FF9A', opacity=.7); p.fill(oval(x, y, r), '#FFFFE4')
    p.save('court-glows.svg', centre=(0, 0))

    p = Picture(150, 84, origin=(75, 42)); p.fill(curve([(-60, 14), (0, -6), (52, 8), (10, 30)]), '#123F6E', .35)     # a carp
    p.fill(curve([(38, -4), (70, -24), (64, -2), (72, 20)]), p.gradient([(0, '#FFB48A'), (1, '#FFE9DC')], 0, 0, 1, 0))
    [p.fill(curve([(-18, s * 10), (-2, s * 30), (10, s * 28), (2, s * 8)]), '#FFD0B4') for s in (-1, 1)]
    body = curve([(-64, 0), (-46, -16), (-14, -19), (20, -11), (46, -3), (46, 4), (20, 11), (-14, 18), (-46, 15)])
    p.solid(body, '#FFF3EA', 5, shade=.14)
    with p.inside(body):
        p.fill(curve([(-44, -18), (-20, -20), (-16, 2), (-40, 6)]), '#FF6A3C')
        p.fill(curve([(0, -20), (26, -14), (22, 6), (2, 4)]), '#FF6A3C'); p.fill(oval(-4, 14, 12, 7), '#FF8A4E')
    for s in (-1, 1): p.fill(oval(-51, s * 8, 3.6), DARK)
    p.gloss(-40, -12, 60, 10, .7); p.save('court-nods.svg', centre=(0, 0))

    p = Picture(110, 100, origin=(52, 92))                                      # a bird on the wall
    p.line(path('M', -8, -14, 'L', -8, 0) + path('M', 8, -14, 'L', 8, 0), '#FFB04E', 4)
    p.solid(polygon([(16, -40), (52, -66), (48, -48), (24, -22)], 6), '#3A4FC0', 3)
    p.solid(curve([(-34, -58), (-18, -82), (6, -74), (24, -50), (24, -24), (0, -10), (-22, -20), (-32, -38)]), '#4C8DF0', 7)
    p.fill(curve([(-32, -42), (-16, -50), (0, -32), (2, -12), (-20, -20)]), '#FFE3B8')
    p.solid(curve([(-4, -48), (16, -52), (36, -32), (14, -26)]), '#3A5FD0', 4)
    p.solid(polygon([(-32, -62), (-50, -54), (-31, -50)], 3), '#FFB04E', 2); p.fill(oval(-20, -62, 5.4), DARK)
    p.fill(oval(-22, -64, 1.9), '#FFFFFF')
    p.save('bird.svg', foot=(0, 0))

    p = Picture(2600, 350, origin=(1300, 80))                                   # the edge of the veranda, nearer than everything
    p.solid(rounded(-1320, -30, 2640, 330, 12), '#93485C', 10)
    p.fill(rounded(-1300, -24, 2600, 26, 8), [(0, '#FFB98A'), (1, '#B8605E')])
    for x in range(-1300, 1300, 217):
        p.line(path('M', x, 4, 'L', x - x * .03, 270), '#4E2050', 5, .5)
        p.line(path('M', x + 5, 4, 'L', x + 5 - x * .03, 270), '#FFB98A', 3, .25)
    p.save('veranda.svg', anchor='edge', edge=(0, -30))

def branch(x, y, long, turn, dice, depth=0):
    """The shadow of a twig with its leaves, as it lies on the ground: one path."""
    a = math.radians(turn); end = x + math.cos(a) * long, y + math.sin(a) * long * .5; out = polygon([(x, y - 5), end, (x, y + 5)], 1)
    for i in range(int(long / 17)):
        t = (i + 1) / (long / 17)
        lx, ly, v = x + (end[0] - x) * t, y + (end[1] - y) * t, a + (.9, -.9)[i % 2] * dice.uniform(.6, 1.3)
        w = dice.uniform(24, 38)
        ux, uy = math.cos(v), math.sin(v) * .55
        out += ' ' + curve([(lx, ly), (lx + ux * w * .5 - uy * 11, ly + uy * w * .5 + ux * 7), (lx + ux * w, ly + uy * w),
                            (lx + ux * w * .5 + uy * 11, ly + uy * w * .5 - ux * 7)])
    if depth < 2:
        for t, s in ((.3, 38), (.5, -42), (.72, 34)):
            out += ' ' + branch(x + (end[0] - x) * t, y + (end[1] - y) * t, long * .5, turn + s, dice, depth + 1)
    return out

def sand():
    """The sand, drawn twice: light and shade on white, for the tint, and the gleams above it."""
    dice = random.Random(12); box = lambda: Picture(1440, 700, origin=(720, 230)); shade = '#9A5CB0'
    p = box(); p.fill(court(), [(0, '#FFFFFF'), (.6, '#FBEFF6'), (1, '#EBD3EC')])
    with p.inside(court()):
        # hollows
        for x, z, rx, rz, o in ((-560, 640, 420, 90, .2), (500, 420, 460, 80, .17), (60, 820, 560, 90, .2), (420, 90, 420, 44, .14),
                                (-150, 330, 380, 50, .12)):
            a, b = at(x, z); p.glow(a, b, rx, rz, shade, o)
        for i in range(170):
            a, b = at(dice.uniform(-690, 690), dice.uniform(10, 890)); p.fill(oval(a, b, dice.uniform(1.3, 2.4)), shade, .36)
        trees = branch(-640, -90, 520, 26, dice) + ' ' + branch(700, -150, 330, 150, dice) + ' ' + branch(760, 330, 420, 196, dice)
        for w, o in ((13, .035), (7, .05)): p.line(trees, shade, w, o)
        p.fill(trees, shade, .2)
        for r, o in ((64, .05), (48, .06), (34, .08), (20, .12)):               # the kerb's shadow, at the left and at the far end
            with p.moved(3, 6): p.line(court(), shade, r, o)
    p.save('sand.svg', centre=(0, 120), tint=True)
    p = box()
    with p.inside(court()):
        for x, y, rx, ry, o in ((-210, -150, 460, 130, .75), (190, 60, 420, 100, .5), (-200, 250, 460, 90, .42), (330, 380, 330, 60, .3)):
            p.glow(x, y, rx, ry, '#FFF0B4', o)
        for x in (-520, -260, 0, 260, 520): p.glow(x, -200, 130, 46, '#FFC56E', .6)                                     # from the lanterns
        for i in range(120):
            a, b = at(dice.uniform(-690, 690), dice.uniform(10, 890)); p.fill(oval(a, b, dice.uniform(1.6, 3)), '#FFFFFF', .85)
    p.save('sand-light.svg', centre=(0, 120))

def hills():
    """Heaps of sand that are flattened: body and light, to be tinted."""
    shapes = (
        [(-150, 20), (-112, -30), (-56, -84), (0, -104), (60, -82), (116, -28), (150, 20), (80, 44), (-80, 44)],
        [(-170, 22), (-130, -30), (-84, -70), (-30, -52), (24, -88), (88, -76), (136, -22), (168, 22), (90, 44), (-90, 44)],
        [(-124, 22), (-98, -36), (-62, -104), (-14, -134), (40, -112), (84, -44), (124, 22), (66, 42), (-66, 42)])
    for n, pts in enumerate(shapes, 1):
        body = curve(pts)
        p = Picture(380, 230, origin=(190, 160)); p.fill(oval(26, 32, 160, 26), PLUM, .26)
        p.fill(body, p.gradient([(0, '#FFFFFF'), (.45, '#F6EAF4'), (1, '#B898CC')], .2, 0, .85, 1))
        p.save('hill-%d.svg' % n, foot=(0, 0), tint=True)
        p = Picture(380, 230, origin=(190, 160))
        with p.inside(body):
            p.glow(-54, -50, 96, 76, '#FFFFFF', .95)
            for k in range(4):
                p.line(curve([(x * (.9 - k * .2) - 6, y * (.86 - k * .18) + 12) for x, y in pts[1:-3]], False), '#FFFFFF', 6, .45)
        p.save('hill-%d-light.svg' % n, foot=(0, 0), tint=True)

"""The dressing table: the wall with its shelves, the round mirror with bulbs, the chair, and the table's edge in front."""
from common import *

WALL, WINE = '#B23A7C', '#5E1B56'
MIRROR, BULBS = (0, -60, 430), 18                   # the mirror's middle and radius; the lamps round it

def flask(p, x, y, colour, kind, s=1):
    """A bottle in a niche, with the light behind it, so that nobody tries to take it."""
    c = mix(colour, '#C95A94', .22)
    with p.moved(x, y, 0, s):
        p.fill(oval(3, 1, 36, 6), WINE, .4)
        if kind == 'ball':                                                                     # a spray with its bulb
            p.solid(oval(0, -40, 36, 38), c, 7); p.solid(rounded(-9, -94, 18, 22, 5), GOLD, 3)
            p.line(path('M', 8, -88, 'C', 34, -104, 46, -84, 44, -66), GOLD, 4)
            p.solid(oval(44, -54, 13, 16), mix(PINK, WHITE, .2), 4)
        elif kind == 'box':
            p.solid(rounded(-29, -74, 58, 74, 10), c, 7); p.solid(rounded(-15, -104, 30, 32, 6), GOLD, 4)
            p.fill(rounded(-18, -50, 36, 26, 5), '#FFF3E4', .8)
        elif kind == 'tall':
            p.solid(taper(0, -112, 28, 44, 112, 12), c, 7, True); p.solid(oval(0, -124, 17), GOLD, 4)
        elif kind == 'jar':
            p.solid(rounded(-42, -46, 84, 46, 16), c, 7); p.solid(rounded(-44, -62, 88, 22, 9), GOLD, 4)
            p.solid(oval(0, -74, 26, 16), '#FFE4EC', 5)
        else:
            p.solid(curve([(0, -96), (16, -74), (34, -44), (32, -12), (0, 0), (-32, -12), (-34, -44), (-16, -74)]), c, 7)
            p.solid(star(0, -108, 19), GOLD, 3)
        p.gloss(-22, -62 if kind != 'jar' else -40, 13, 32, .75)

def niche(p, x, y, w, h, things):
    """An alcove in the wall with a lamp in its ceiling."""
    arch = lambda grow: polygon([(x - grow, y - grow), (x + w + grow, y - grow), (x + w + grow, y + h + grow), (x - grow, y + h + grow)],
                                [w * .32, w * .32, 18, 18])
    with p.moved(4, 10): p.fill(arch(20), WINE, .4)
    p.solid(arch(18), GOLD, 9); p.fill(arch(7), darker(WALL, .5))
    p.fill(arch(0), [(0, '#FFE3A8'), (.35, '#F79A8E'), (1, '#B23A86')])
    with p.inside(arch(0)):
        p.glow(x + w / 2, y, w * .62, h * .8, '#FFF6D6', .95)
        p.fill(rounded(x, y, 26, h, .1), p.gradient([(0, WINE, .5), (1, WINE, 0)], 0, 0, 1, 0))
        p.fill(rounded(x + w - 18, y, 18, h, .1), p.gradient([(0, WINE, 0), (1, WINE, .36)], 0, 0, 1, 0))
        p.fill(rounded(x, y + h - 22, w, 24, .1), [(0, '#FFD3DA'), (1, '#D9689C')])
    for i, (kind, colour, s) in enumerate(things): flask(p, x + w * (i + .5) / len(things), y + h - 10, colour, kind, s)

def room(p):
    """A star's dressing room in the evening: silk on the wall, niches full of scent, curtains at both ends."""
    p.fill(rounded(-1300, -620, 2600, 1240, 1), [(0, '#6A1F5E'), (.5, '#A93478'), (1, '#8A2A6C')])
    for x in range(-1300, 1300, 130): p.fill(rounded(x, -620, 64, 1240, 1), [(0, '#FFFFFF', .03), (1, '#FFC4DC', .1)])
    bits = [heart(x + (65 if j % 2 else 0), y, 12) if (x // 130 + j) % 2 else star(x + (65 if j % 2 else 0), y, 14)
            for x in range(-1235, 1300, 130) for j, y in enumerate(range(-570, 330, 120))]
    p.fill(' '.join(bits), '#FFB9D4', .17)
    p.glow(0, -60, 1120, 800, '#FFC08A', .62)                                                  # the lamps' light on the wall
    for side in (-1, 1):
        c = (-1, 1)[side > 0]
        a, b = sorted((side * 570, side * 930))
        niche(p, a, -420, b - a, 260, [('ball', VIOLET, 1.3), ('tall', TEAL, 1.25), ('jar', PINK, 1.2)][::c])
        niche(p, a, -62, b - a, 260, [('box', SKY, 1.3), ('drop', CORAL, 1.35), ('tall', VIOLET, 1.2)][::c])
        curtain = path('M', side * 1310, -630, 'L', side * 985, -630, 'C', side * 1010, -300, side * 1040, -60, side * 1130, 90,
                       'C', side * 1060, 240, side * 1050, 420, side * 1070, 630, 'L', side * 1310, 630, 'Z')
        with p.moved(-side * 14, 10): p.fill(curtain, WINE, .4)
        p.cloth(curtain, '#7B3FC4', 5, 14, -side * 20)
        p.rod(path('M', side * 1300, 100, 'C', side * 1230, 130, side * 1180, 120, side * 1126, 92), 18, GOLD)
        p.solid(oval(side * 1126, 92, 20), GOLD, 6)
    p.fill(rounded(-1300, 300, 2600, 320, 1), [(0, '#8E2F74'), (1, '#5E1B56')]); p.rod(path('M', -1300, 300, 'L', 1300, 300), 14, GOLD)

def back():
    p = Picture(2600, 1240, origin=(1300, 620)); room(p); x, y, r = MIRROR
    p.fill(oval(16, y + 30, r + 74), WINE, .42)
    p.solid(oval(0, y, r + 66), '#F0629C', 24, light=.4); p.line(oval(0, y, r + 64), GOLD, 7)
    p.fill(oval(0, y, r + 8), darker(GOLD, .3)); p.solid(oval(0, y, r + 4), GOLD, 8)
    glass = oval(0, y, r - 10); p.fill(glass, p.gradient([(0, '#FFF0DC'), (.45, '#F3C9E4'), (1, '#9E86E0')], .25, 0, .75, 1))
    with p.inside(glass):                                    # the other side of the room, so far out of focus that nothing has an edge
        p.glow(0, 420, 560, 330, '#7A4BB8', .6)
        for side in (-1, 1): p.glow(side * 430, -20, 230, 560, '#A05BD0', .55)
        p.glow(-150, -300, 340, 220, '#FFF6DC', .7)
        for a, w in ((-330, 120), (-170, 40), (210, 90)):
            p.fill(polygon([(a, 500), (a + w, 500), (a + w + 420, -560), (a + 420, -560)], 1), '#FFFFFF', .26)
        p.line(glass, '#5B2A8E', 36, .12); p.line(glass, '#5B2A8E', 16, .16)
    lamps = [(math.cos(a) * (r + 34), y + math.sin(a) * (r + 34)) for a in (math.radians(i * 360 / BULBS - 90) for i in range(BULBS))]
    for a, b in lamps: p.glow(a, b, 104, colour='#FFD88A', opacity=.75)
    for a, b in lamps: p.solid(oval(a, b, 27), darker(GOLD, .1), 5); p.bulb(a, b, 22, colour='#FFC95A')
    p.save('back.svg', centre=(0, 0), lamps=lamps)

def shine():
    """The glow over a lamp that burns brighter for a moment."""
    p = Picture(220, 220, origin=(110, 110)); p.glow(0, 0, 108, colour='#FFF0B8', opacity=.95)
    p.fill(oval(0, 0, 20), '#FFFFFF'); p.save('lamp-shine.svg', centre=(0, 0))

def chair():
    """Its gold frame and the colour of the table tell it from hair, which may have any colour and is seen before it."""
    p = Picture(900, 700, origin=(450, 700))
    def back(grow):
        return curve([(x + (grow if x > 0 else -grow if x < 0 else 0), y - (grow if y < 0 else 0)) for x, y in (
            (-310, 40), (-326, -200), (-300, -405), (-217, -540), (-85, -604), (0, -614), (85, -604), (217, -540), (300, -405),
            (326, -200), (310, 40))], swing=.95)
    with p.moved(10, 16): p.fill(back(20), PLUM, .18)
    p.solid(back(20), GOLD, 12)
    p.solid(back(0), '#9A3A8E', 14)
    inner = curve([(-250, 40), (-264, -200), (-238, -380), (-171, -485), (-66, -534), (0, -542), (66, -534), (171, -485), (238, -380),
                   (264, -200), (250, 40)], swing=.95)
    p.solid(inner, '#C95A9E', 16)
    for x, y in ((-120, -380), (0, -420), (120, -380)):
        p.fill(oval(x, y + 3, 15), PLUM, .22); p.solid(oval(x, y, 13), GOLD, 4)
    p.save('chair.svg', foot=(0, 0))

def table():
    """The table in front of the doll, along the lower edge."""
    p = Picture(2600, 600, origin=(1300, 270))
    p.solid(rounded(-1320, 60, 2640, 300, 30), '#9A3A8E', 12, shade=.3)
    p.fill(rounded(-1300, 64, 2600, 50, 20), [(0, '#FFC2DA'), (.3, '#E873A8'), (1, '#B8458E')])
    for x, w in ((-590, 190), (410, 190), (0, 500)): p.glow(x, 92, w, 24, '#FFE3C0', .7)       # mirrored in the lacquer
    p.rod(path('M', -1310, 122, 'L', 1310, 122), 13, GOLD)
    for x in range(-1200, 1300, 240): p.solid(heart(x, 214, 26), GOLD, 5)
    # left: a jar with brushes; right: roses
    with p.moved(-590, 84):
        p.fill(oval(6, 4, 86, 16), PLUM, .16)
        for x, t, c in ((-34, -16, PINK), (-8, -4, TEAL), (20, 8, SUN), (42, 18, VIOLET)):
            with p.moved(x, -90, t):
                p.solid(taper(0, -150, 13, 17, 170, 5), mix(c, WHITE, .2), 4, True); p.solid(rounded(-12, -172, 24, 26, 6), STEEL, 3)
                p.solid(curve([(-14, -170), (-20, -206), (-8, -236), (8, -236), (20, -206), (14, -170)]), '#FFD3C0', 4)
        p.glass(taper(0, -120, 128, 116, 122, 26), '#C9B8F8', .8)
    with p.moved(410, 86):
        p.fill(oval(6, 4, 80, 16), PLUM, .16)
        for x, y, r, c in ((-52, -150, 46, ROSE), (44, -168, 52, PINK), (-4, -208, 44, '#FFC2D6'), (4, -128, 40, CORAL)):
            p.solid(oval(x, y, r), c, 9)
            for k in range(3):
                p.line(curve([(x - r * (.6 - k * .18), y - 4 * k), (x, y - r * (.5 - k * .2)), (x + r * (.6 - k * .18), y + 4 * k)], False),
                       darker(c, .3), 4, .4)
        for x, y, t in ((-88, -112, -30), (86, -118, 30)):
            with p.moved(x, y, t): p.solid(curve([(0, -44), (20, -10), (0, 36), (-20, -10)]), '#7FCB8B', 5)
        p.solid(taper(0, -96, 116, 92, 100, 20), '#A4E4DA', 10); p.gloss(-44, -84, 18, 60, .6)
    p.save('table.svg', anchor='edge', edge=(0, 60))

def all_stage(): back(); shine(); chair(); table()

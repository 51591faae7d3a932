"""The dressing table: the wall with its shelves, the round mirror with bulbs, the chair, and the table's edge in front."""
from common import *

def flask(p, x, y, colour, kind, s=1):
    """Stands on a shelf: pale, nobody takes it."""
    c = mix(colour, '#FFE6F2', .42)
    with p.moved(x, y, 0, s):
        p.fill(oval(3, 1, 34, 7), PLUM, .12)
        if kind == 0:
            p.solid(oval(0, -40, 34, 38), c, 6); p.solid(rounded(-8, -94, 16, 22, 5), GOLD, 3); p.solid(oval(0, -98, 14), mix(GOLD, WHITE, .4), 3)
        elif kind == 1:
            p.solid(rounded(-26, -74, 52, 74, 12), c, 6); p.solid(rounded(-14, -100, 28, 28, 8), mix(VIOLET, WHITE, .4), 4)
        elif kind == 2:
            p.solid(taper(0, -108, 30, 40, 108, 12), c, 6, True); p.solid(rounded(-17, -126, 34, 24, 9), mix(PINK, WHITE, .3), 4)
        else:
            p.solid(rounded(-38, -44, 76, 44, 16), c, 6); p.solid(rounded(-40, -58, 80, 20, 9), mix(GOLD, WHITE, .3), 4)
        p.gloss(-20, -60 if kind != 3 else -40, 12, 30, .6)

def back():
    p = Picture(2600, 1240, origin=(1300, 620))
    p.fill(rounded(-1300, -620, 2600, 1240, 1), [(0, '#F7D9F2'), (.6, '#FBDDEB'), (1, '#F6C6DD')])
    for x in range(-1300, 1300, 130): p.fill(rounded(x, -620, 64, 1240, 1), '#FFFFFF', .2)
    for x in range(-1235, 1300, 260):
        for y in range(-560, 500, 240): p.fill(heart(x + (130 if y // 240 % 2 else 0), y, 11), '#FFFFFF', .5)
    colours = [PINK, VIOLET, TEAL, SUN, CORAL, SKY, ROSE, LILAC]
    for side in (-1, 1):
        for row, y in enumerate((-196, 110)):
            a, b = sorted((side * 560, side * 1200))
            p.contact(a + 20, y + 22, b - a - 40, 34, .2)
            p.solid(rounded(a, y, b - a, 26, 10), '#FFF6FB', 6)
            for i in range(7): flask(p, a + 56 + i * 88, y + 2, colours[(i * 3 + row * 2 + side) % 8], (i + row + (side > 0)) % 4, 1.05)
    # the mirror with its bulbs behind the head
    r = 430
    p.glow(0, -60, 760, 700, '#FFF3D6', .75)
    p.fill(oval(12, -40, r + 62), PLUM, .14)
    p.solid(oval(0, -60, r + 54), '#F58DB4', 22)
    p.solid(oval(0, -60, r + 4), GOLD, 8)
    p.fill(oval(0, -60, r - 10), p.gradient([(0, '#EAFBFF'), (.5, '#CDEBFA'), (1, '#B9C9F5')], .2, 0, .8, 1))
    with p.inside(oval(0, -60, r - 10)):
        for x, w in ((-330, 120), (-170, 40), (210, 90)): p.fill(polygon([(x, 500), (x + w, 500), (x + w + 420, -560), (x + 420, -560)], 1), '#FFFFFF', .3)
    for i in range(18):
        a = math.radians(i * 20 - 90)
        p.bulb(math.cos(a) * (r + 30), -60 + math.sin(a) * (r + 30), 21)
    p.save('back.svg', centre=(0, 0))

def chair():
    p = Picture(900, 700, origin=(450, 700))
    shape = curve([(-330, 40), (-346, -200), (-318, -420), (-230, -560), (-90, -626), (0, -636), (90, -626), (230, -560), (318, -420), (346, -200), (330, 40)], swing=.95)
    with p.moved(10, 16): p.fill(shape, PLUM, .18)
    p.solid(shape, VIOLET, 24)
    inner = curve([(-262, 40), (-276, -200), (-250, -380), (-180, -490), (-70, -542), (0, -550), (70, -542), (180, -490), (250, -380), (276, -200), (262, 40)], swing=.95)
    p.solid(inner, '#A796F7', 16)
    for x, y in ((-120, -380), (0, -420), (120, -380), (-170, -230), (170, -230)): p.fill(oval(x, y + 3, 15), PLUM, .22); p.solid(oval(x, y, 13), GOLD, 4)
    p.save('chair.svg', foot=(0, 0))

def table():
    """Lies in front of the doll, along the lower edge."""
    p = Picture(2600, 600, origin=(1300, 270))
    p.contact(-1300, -20, 2600, 30, .0)
    p.solid(rounded(-1320, 60, 2640, 300, 30), '#FFF4F8', 12, shade=.1)
    p.fill(rounded(-1300, 66, 2600, 46, 20), [(0, '#FFFFFF'), (1, '#FFE3EE')])
    p.fill(rounded(-1300, 112, 2600, 12, 2), '#F3B3CC', .55)
    for x in range(-1200, 1300, 240): p.fill(heart(x, 200, 22), '#FFC9DB', .7)
    # left: a jar with brushes; right: roses
    with p.moved(-800, 84):
        p.fill(oval(6, 4, 86, 16), PLUM, .16)
        for x, t, c in ((-34, -16, PINK), (-8, -4, TEAL), (20, 8, SUN), (42, 18, VIOLET)):
            with p.moved(x, -90, t):
                p.solid(taper(0, -150, 13, 17, 170, 5), mix(c, WHITE, .2), 4, True); p.solid(rounded(-12, -172, 24, 26, 6), STEEL, 3)
                p.solid(curve([(-14, -170), (-20, -206), (-8, -236), (8, -236), (20, -206), (14, -170)]), '#FFD3C0', 4)
        p.glass(taper(0, -120, 128, 116, 122, 26), '#C9B8F8', .8)
    with p.moved(820, 86):
        p.fill(oval(6, 4, 80, 16), PLUM, .16)
        for x, y, r, c in ((-52, -150, 46, ROSE), (44, -168, 52, PINK), (-4, -208, 44, '#FFC2D6'), (4, -128, 40, CORAL)):
            p.solid(oval(x, y, r), c, 9)
            for k in range(3): p.line(curve([(x - r * (.6 - k * .18), y - 4 * k), (x, y - r * (.5 - k * .2)), (x + r * (.6 - k * .18), y + 4 * k)], False), darker(c, .3), 4, .4)
        for x, y, t in ((-88, -112, -30), (86, -118, 30)):
            with p.moved(x, y, t): p.solid(curve([(0, -44), (20, -10), (0, 36), (-20, -10)]), '#7FCB8B', 5)
        p.solid(taper(0, -96, 116, 92, 100, 20), '#A4E4DA', 10); p.gloss(-44, -84, 18, 60, .6)
    p.save('table.svg', anchor='edge', edge=(0, 60))

def all_stage(): back(); chair(); table()

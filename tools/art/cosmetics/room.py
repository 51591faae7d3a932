"""The cosmetics workshop from close by: a garden window, herbs on a rod, little jars, and a bench of marble."""
from common import *

def window():
    p = Picture(1000, 640)
    p.fill(rounded(0, 0, 1000, 640, .1), [(0, '#A9DDFB'), (.5, '#DDF3FC'), (1, '#FFF6E4')])
    p.glow(760, 130, 300, colour='#FFFBE0', opacity=.95)
    for x, y, s in ((150, 120, 1), (560, 90, .7)):
        for dx, dy, r in ((0, 0, 40), (42, -16, 48), (92, -4, 42), (130, 6, 28)): p.fill(oval(x + dx * s, y + dy * s, r * s), '#FFFFFF', .75)
    for pts, c in (([(-40, 430), (150, 350), (330, 400), (520, 340), (720, 400), (900, 350), (1060, 420), (1060, 700), (-40, 700)], '#D4EFD6'), ([(-40, 500), (180, 460), (400, 500), (640, 455), (860, 505), (1060, 470), (1060, 700), (-40, 700)], '#BFE6C6')): p.fill(curve(pts, swing=.9), [(0, c), (1, mix(c, '#FFFFFF', .35))])
    dice = random.Random(3)
    for i in range(11):                                                              # lavender and roses, far away
        x = 20 + i * 96 + dice.uniform(-16, 16); p.fill(oval(x, 560, 66, 52), mix('#A8DBB4', '#FFFFFF', .15))
        for j in range(6): p.fill(oval(x + dice.uniform(-46, 46), 540 + dice.uniform(-26, 20), 9), (('#F9B6CB', '#CDBBF6', '#FFE2A8')[i % 3]), .9)
    p.save('1-window.svg', corner=(0, 0))

WINDOW = (470, 90, 980, 520)

def jar(p, x, y, w, h, colour, lid=GOLD):
    """Pale, since nobody may take it."""
    body = rounded(x - w / 2, y - h, w, h, w * .24); pale = mix(colour, '#FFF3F0', .5)
    p.fill(body, '#FFFFFF', .8); inner = rounded(x - w / 2 + 6, y - h * .72, w - 12, h * .72 - 6, w * .2)
    p.fill(inner, [(0, lighter(pale, .3)), (1, pale)]); p.line(body, '#FFFFFF', 3, .9); p.fill(rounded(x - w / 2 + 10, y - h + 14, 7, h - 32, 4), '#FFFFFF', .75)
    p.fill(heart(x, y - h * .34, w * .17 * .86), '#FFFFFF', .8); c = mix(lid, '#FFF3F0', .35); p.solid(rounded(x - w / 2 + 3, y - h - 13, w - 6, 19, 8), c, 4)

def shelf(p, x, y, w):
    p.contact(x + 12, y + 18, w - 24, 18, .16); p.solid(rounded(x, y, w, 22, 10), '#F9A9BE', 6, light=.5)

def herbs(p, x, kind):
    """A bunch that hangs upside down to dry."""
    top, pale = 66, '#A9D9B2'
    p.line(path('M', x, 40, 'L', x, top + 10), '#F2C08A', 4)
    for i in range(7):
        a = (i - 3) * 9; long = 118 - abs(i - 3) * 9
        with p.moved(x, top, a * .8):
            p.line(path('M', 0, 0, 'L', 0, long), mix('#7DBE8E', '#FFFFFF', .2), 4)
            for k in range(5):
                y = 34 + k * (long - 40) / 4
                if kind == 0: [p.fill(oval(s * 7, y, 8, 6), ('#C9B2F3', '#B79CEC')[k % 2]) for s in (-1, 1)]
                elif kind == 1: [leaf(p, 0, y, 24, 180 + s * 44, pale, True) for s in (-1, 1)]
                else: p.fill(oval((k % 2 * 2 - 1) * 6, y, 7), ('#FBB3C7', '#FFD4DD')[k % 2])
    p.solid(rounded(x - 16, top + 4, 32, 14, 7), '#F7C3A0', 3)

def wall():
    p = Picture(1920, 640)
    x, y, w, h = WINDOW; arch = path('M', x, y + h, 'L', x, y + 200, 'C', x, y + 60, x + 180, y, x + w / 2, y, 'C', x + w - 180, y, x + w, y + 60, x + w, y + 200, 'L', x + w, y + h, 'Z')
    hole = path('M', 0, 0, 'L', 1920, 0, 'L', 1920, 640, 'L', 0, 640, 'Z') + ' ' + path('M', x, y + h, 'L', x + w, y + h, 'L', x + w, y + 200, 'C', x + w, y + 60, x + w - 180, y, x + w / 2, y, 'C', x + 180, y, x, y + 60, x, y + 200, 'L', x, y + h, 'Z')
    p.fill(hole, [(0, '#FBD3DC'), (.7, '#FFE6E6'), (1, '#FFEDE2')])
    hearts = ' '.join(heart(a, b, 12 * .86) for j, b in enumerate(range(70, 600, 84)) for a in range(40 + j % 2 * 62, 1920, 124) if not x - 50 < a < x + w + 50)
    p.fill(hearts, '#F7B9C8', .38)
    p.line(arch, '#EFA9BC', 44, .3); p.line(arch, '#FFFAF7', 32); p.line(arch, '#F5C7B0', 6, .9)
    for k in (.333, .667): p.solid(rounded(x + w * k - 8, y + 20, 16, h, 2), '#FFFDFB', 4, True)
    p.solid(rounded(x, y + 190, w, 14, 2), '#FFFDFB', 4)
    p.fill(polygon([(x + 90, y + h), (x + 330, y + 60), (x + 420, y + 40), (x + 180, y + h)], 1), '#FFFFFF', .16); p.fill(polygon([(x + 760, y + h), (x + 930, y + 150), (x + 960, y + 190), (x + 820, y + h)], 1), '#FFFFFF', .16)
    # the rod with herbs, as the curtain's rod of the cabinet
    p.rod(path('M', -10, 36, 'L', 1930, 36), 18, '#8CCB98')
    for hx, k in ((80, 1), (210, 0), (400, 2), (1530, 1), (1700, 2), (1840, 0)): herbs(p, hx, k)
    for sx in (30, 1560):
        shelf(p, sx, 318, 330); shelf(p, sx, 508, 330)
    for i, (jx, jy, jw, jh, c) in enumerate(((92, 319, 78, 96, PINK), (190, 319, 74, 74, '#B49CFF'), (294, 319, 84, 104, MINT), (100, 509, 92, 92, SUN), (1626, 319, 84, 84, SKY), (1736, 319, 76, 108, CORAL), (1832, 319, 72, 80, MINT), (1640, 509, 76, 96, '#B49CFF'), (1832, 509, 88, 104, PINK))): jar(p, jx, jy, jw, jh, c, (GOLD, '#F9A9BE')[i % 2])
    for px, py, k in ((242, 508, 0), (1738, 508, 1)):                                 # herbs in pots
        for i in range(9): leaf(p, px + (i - 4) * 6, py - 66, 66 - abs(i - 4) * 5, (i - 4) * 19, '#A5D8AF', True)
        if k: [p.fill(oval(px + dx, py - dy, 8), '#FFFFFF') for dx, dy in ((-34, 100), (4, 118), (38, 96))]
        p.solid(taper(px, py - 72, 92, 68, 72, 9), '#F5B79A', 6, True, light=.5); p.solid(rounded(px - 52, py - 82, 104, 22, 9), '#F8C6AB', 5)
    p.save('2-wall.svg', corner=(0, 0))

def vein(p, dice, x, y, length, lean, wide):
    """A vein of the marble: it wanders, forks and fades."""
    spots = [(x, y)]
    for i in range(int(length)): x += dice.uniform(40, 88); y += lean + dice.uniform(-19, 19); spots.append((x, y))
    line = curve(spots, closed=False)
    p.line(line, '#D9B9D6', wide * 3.4, .16); p.line(line, '#C3A2CB', wide, .36)
    if length > 5:
        a = spots[len(spots) // 2]; p.line(curve([a, (a[0] + 46, a[1] - lean * 2 - 8), (a[0] + 104, a[1] - lean * 2 + 12)], closed=False), '#C9ABD0', wide * .6, .34)

def bench():
    """The marble top reaches from its back edge, y 560, to the rounded front edge."""
    p = Picture(1920, 480, origin=(0, -560))
    top = rounded(-20, 560, 1960, 500, 2)
    p.contact(0, 552, 1920, 10, .1)
    p.fill(top, [(0, '#F6E3EA'), (.12, '#FFF6F5'), (.7, '#FFF9F7'), (1, '#FBEAF0')])
    dice = random.Random(12)
    with p.inside(top):
        for x, y, n, lean, w in ((-60, 620, 9, 12, 5), (240, 590, 6, 8, 3), (560, 700, 8, -7, 4), (900, 600, 9, 14, 5), (1180, 860, 10, -9, 5), (-40, 900, 8, -10, 4), (420, 960, 7, 3, 3), (1420, 640, 7, 10, 3), (60, 760, 5, 6, 2.6)): vein(p, dice, x, y, n, lean, w)
        p.fill(polygon([(640, 560), (1180, 560), (1420, 1060), (480, 1060)], 1), [(0, '#FFFFFF', .55), (1, '#FFFFFF', 0)])
    p.fill(rounded(0, 559, 1920, 5, 1), '#FFFFFF', .9)
    p.save('3-bench.svg', corner=(0, 560))

def front():
    p = Picture(1920, 96, origin=(0, -990))
    p.solid(rounded(-40, 992, 2000, 50, 24), MARBLE, 12, light=.7, shade=.16)
    dice = random.Random(5)
    for x in range(60, 1900, 210): p.line(curve([(x, 998), (x + 26 + dice.uniform(-9, 9), 1014), (x + 60, 1036)], closed=False), '#C3A2CB', 3.4, .35)
    p.fill(rounded(0, 1040, 1920, 60, 1), [(0, darker('#F191AC', .2)), (.35, '#F9A9BE'), (1, '#F7B4C4')]); p.contact(0, 1040, 1920, 18, .3)
    p.rod(path('M', -10, 1062, 'L', 1930, 1062), 7, GOLD)
    p.save('4-front.svg', corner=(0, 990))

def all_room(): window(); wall(); bench(); front()
if __name__ == '__main__': all_room(); write_pieces()

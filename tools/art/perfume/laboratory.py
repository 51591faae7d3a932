"""The place: a lilac laboratory with a window on lavender fields. All layers are 1920 x 1080."""
from common import *

def layer(): return Picture(1920, 1080)

def arch(x, y, w, h, grow=0):
    """A window with a round top; x is its middle and y its sill."""
    r = w / 2 + grow
    top = y - h + w / 2
    return path('M', x - r, y + grow, 'L', x - r, top, 'C', x - r, top - r * K, x - r * K, top - r, x, top - r,
                'C', x + r * K, top - r, x + r, top - r * K, x + r, top, 'L', x + r, y + grow, 'Z')

SILL = 640
WINDOWS = ((960, 560, 560), (520, 220, 400), (1400, 220, 400))                  # middle, width and height

def fields(p):
    p.fill(rounded(380, 60, 1160, 600, 0), [(0, '#9FD4FB'), (.4, '#D7EBFF'), (.62, '#FFF0EE')])
    p.glow(1120, 330, 210, 180, '#FFF4C9', .95)
    for x, y, w in ((800, 190, 110), (1080, 250, 90), (520, 330, 60), (1400, 320, 60)):
        for dx, r in ((-.5, .3), (-.12, .48), (.28, .38), (.62, .22)): p.fill(oval(x + dx * w, y, r * w, r * w * .44), '#FFFFFF', .8)
    p.fill(curve([(360, 470), (560, 420), (760, 452), (960, 412), (1180, 448), (1400, 408), (1560, 460), (1560, 700), (360, 700)], swing=.8), [(0, '#B5DDC3'), (1, '#97CFA6')])
    p.fill(curve([(360, 500), (620, 468), (900, 492), (1200, 470), (1560, 506), (1560, 720), (360, 720)], swing=.8), [(0, '#A6D79C'), (1, '#7FC183')])
    for k in range(-9, 10):                                                     # rows of lavender that meet at the horizon
        a, b = 960 + k * 34, 960 + k * 128
        p.fill(path('M', a - 5, 500, 'L', a + 5, 500, 'L', b + 40, 680, 'L', b - 40, 680, 'Z'), [(0, '#C6AEEE'), (1, '#8E6FD8')])
        for i in range(7):
            t = ((i + .5) / 7) ** 1.5
            x, y, r = a + (b - a) * t, 500 + 180 * t, 4 + 17 * t
            p.fill(oval(x - r * .6, y - r * .2, r, r * .62), '#B79AF0', .9); p.fill(oval(x + r * .5, y, r * .8, r * .5), '#D9C6FB', .9)
    for x, h in ((690, 96), (724, 70), (1240, 84), (1272, 110)):                # cypresses
        p.fill(path('M', x, 490 - h, 'C', x + 22, 490 - h * .5, x + 18, 486, x, 490, 'C', x - 18, 486, x - 22, 490 - h * .5, x, 490 - h, 'Z'), p.gradient([(0, '#8FCB95'), (1, '#5FA97C')], 0, 0, 1, 0))

def pot(p, x, y, s, colours, seed):
    """A box of flowers on the sill, softer than what is on the bench."""
    dice = random.Random(seed)
    for i in range(15): p.fill(oval(x + dice.uniform(-88, 88) * s, y - 44 * s - dice.uniform(0, 34) * s, 22 * s, 15 * s), ('#8FCB95', '#A9DBA6', '#76BB88')[i % 3])
    for i in range(11):
        blossom(p, x + (-88 + i * 17.6) * s, y - (58 + (i * 37 % 44)) * s, (19 + i % 3 * 3) * s, colours[i % len(colours)])
    p.solid(taper(x, y - 46 * s, 210 * s, 184 * s, 48 * s, 10), '#C9B4F2', 6)
    p.fill(rounded(x - 96 * s, y - 38 * s, 192 * s, 8 * s, 4), '#FFFFFF', .4)

def vial(p, x, y, w, h, colour, kind):
    """A pale bottle on a shelf."""
    p.contact(x - w / 2, y - 3, w, 8, .18)
    body = (oval(x, y - w * .46, w * .5, w * .46), rounded(x - w / 2, y - h, w, h, 12), taper(x, y - h, w * .5, w, h, 12))[kind]
    top = y - (w * .9 if kind == 0 else h)
    p.solid(rounded(x - w * .14, top - 14, w * .28, 20, 4), '#F0F0FF', 3)
    p.fill(body, '#F6F4FF')
    with p.inside(body):
        p.fill(rounded(x - w, top + (y - top) * .36, w * 2, h, 0), [(0, lighter(colour, .4)), (1, colour)], .8)
        p.line(body, '#FFFFFF', 8, .6)
    p.fill(oval(x - w * .22, y - (y - top) * .6, w * .07, h * .13), '#FFFFFF', .9)
    p.solid(oval(x, top - 18, w * .17, w * .14), '#F3CF8E', 3)

def shelf(p, x, y, w, seed):
    p.contact(x + 8, y + 14, w - 16, 18, .2)
    p.solid(rounded(x, y, w, 18, 8), '#F3D3A0', 5)
    for s in (x + 30, x + w - 30): p.rod(path('M', s, y + 18, 'C', s, y + 44, s + 2, y + 46, s + 2, y + 52), 7, '#EDBF70')
    colours = ('#F7B4CF', '#B9A6F2', '#A8DDF0', '#F9D59A', '#A9E0C4')
    n = int((w - 20) / 72)
    for i in range(n): vial(p, x + 46 + i * (w - 92) / max(1, n - 1), y, 48 + (i + seed) % 2 * 10, 66 + (i * 2 + seed) % 3 * 12, colours[(i + seed) % 5], (i + seed) % 3)

def bunch(p, x, y, colour, seed):
    """Dried flowers that hang from the rail."""
    dice = random.Random(seed)
    p.line(path('M', x, y - 18, 'L', x, y + 8), '#E3B368', 4)
    for i in range(7):
        a = (i - 3) * .15
        ex, ey = x + math.sin(a) * 88, y + 14 + math.cos(a) * 84
        p.line(path('M', x, y + 8, 'L', ex, ey), '#9CC79B', 4)
        for k in range(5):
            t = .62 + k * .095
            p.fill(oval(x + (ex - x) * t + dice.uniform(-4, 4), y + 8 + (ey - y) * t, 9.5, 8), (colour, lighter(colour, .4))[k % 2])
    p.solid(rounded(x - 11, y + 4, 22, 15, 6), '#F7B4CF', 3)

def room_layer():
    p = layer()
    fields(p)
    holes = ' '.join(arch(x, SILL, w, h) for x, w, h in WINDOWS)
    p.body.append('<clipPath id="w"><path clip-rule="evenodd" d="M 0 0 L 1920 0 L 1920 780 L 0 780 Z %s"/></clipPath><g clip-path="url(#w)">' % holes)
    p.fill(rounded(0, 0, 1920, 780, 0), [(0, '#C9B2EE'), (.3, '#DCCBF6'), (1, '#EFE5FC')])
    for r in range(9):
        for c in range(17): blossom(p, 40 + c * 120 + r % 2 * 60, 50 + r * 84, 13, '#FFFFFF', '#E9D9FB', opacity=.42)
    p.fill(rounded(0, 0, 1920, 150, 0), [(0, PLUM, .2), (1, PLUM, 0)])
    p.body.append('</g>')
    for x, w, h in WINDOWS:
        rim = arch(x, SILL, w, h)
        with p.moved(3, 7): p.line(rim, PLUM, 30, .12)
        p.line(rim, '#D9A452', 28); p.line(rim, '#F3CF8E', 21)
        with p.moved(-3, -3): p.line(rim, '#FFF0CC', 6, .9)
        top = SILL - h
        for dx in ((-w / 6, w / 6) if w > 300 else (0,)):
            p.line(path('M', x + dx, top + (20 if w > 300 else 0), 'L', x + dx, SILL), '#EBC27C', 11); p.line(path('M', x + dx - 2, top + 22, 'L', x + dx - 2, SILL), '#FFF0CC', 3, .9)
        y = top + w / 2
        p.line(path('M', x - w / 2, y, 'L', x + w / 2, y), '#EBC27C', 11); p.line(path('M', x - w / 2, y - 2, 'L', x + w / 2, y - 2), '#FFF0CC', 3, .9)
    dice = random.Random(4)                                                     # roses climb round the great window
    for i in range(40):
        a = math.pi * (1.04 - i / 39 * 1.08)
        x, y = 960 + math.cos(a) * (302 + dice.uniform(-12, 16)), 360 - math.sin(a) * (302 + dice.uniform(-12, 16))
        p.fill(oval(x, y, 17, 11), ('#93CE9B', '#ABDCAA', '#7DC08E')[i % 3])
        if i % 3 == 0: blossom(p, x, y, 22 + i % 2 * 5, ('#F9B7D0', '#FFD9E6', '#C9B4F6')[i // 3 % 3])
    p.contact(360, SILL + 24, 1200, 26, .2)
    p.solid(rounded(346, SILL - 4, 1228, 30, 10), '#FFF3E4', 6)
    for x, s, c in ((780, 1, ('#F9A8C6', '#FFD3E2')), (1140, 1, ('#FFD98A', '#FFF1C9')), (520, .8, ('#C5AEF6', '#E6DAFF')), (1400, .8, ('#F9A8C6', '#FFE1B0'))): pot(p, x, SILL + 2, s, c, int(x))
    for x, c, k in ((60, '#C3A8F3', 1), (168, '#F7AECB', 2), (276, '#F9D08A', 3), (1644, '#F7AECB', 4), (1752, '#F9D08A', 5), (1860, '#C3A8F3', 6)): bunch(p, x, 58, c, k)
    p.rod(path('M', -10, 42, 'L', 340, 42), 12, '#F0C67C'); p.rod(path('M', 1580, 42, 'L', 1930, 42), 12, '#F0C67C')
    for x in (20, 1600):
        for i, y in enumerate((330, 520)): shelf(p, x, y, 300, i + (x > 99) * 2)
    p.save('1-laboratory.svg')

def bench():
    p = layer()
    p.contact(0, 690, 1920, 26, .2)
    p.fill(rounded(-4, 704, 1928, 316, 0), [(0, '#F4E9FF'), (.35, '#FBF5FF'), (1, '#FFFCFD')])
    p.fill(rounded(-4, 700, 1928, 12, 0), '#FFFFFF')
    p.contact(-4, 712, 1928, 44, .12)
    dice = random.Random(9)
    with p.inside(rounded(-4, 712, 1928, 300, 0)):                              # marble
        for i in range(15):
            x, y = dice.uniform(-60, 1900), dice.uniform(730, 1000)
            pts = [(x + k * 62, y + dice.uniform(-16, 16) + k * 7) for k in range(5)]
            p.line(curve(pts, closed=False), ('#DCC9F4', '#F5D3E6')[i % 2], dice.uniform(2, 6), .42)
        p.glow(960, 850, 760, 130, '#FFFFFF', .9)
    mat = polygon([(392, 772), (1528, 772), (1650, 990), (270, 990)], [34, 34, 40, 40])  # a cloth to work on
    with p.moved(0, 7): p.fill(mat, PLUM, .12)
    p.solid(mat, '#CDB8F3', 0, light=.35, shade=.06); p.line(mat, '#F3CF8E', 7)
    with p.inside(mat):
        for r in range(5):
            y = 806 + r * 42 + r * r * 2; w = 1136 + (y - 772) * 1.12
            for i in range(13): blossom(p, 960 + (i - 6 + r % 2 * .5) * w / 12.6, y, 9 + r * 1.6, '#FFFFFF', '#E3D3FA', opacity=.5)
        p.glow(960, 880, 620, 110, '#FFFFFF', .5)
    for x, y, c, a in ((70, 960, '#F9A8C6', 20), (134, 990, '#F9A8C6', -40), (1850, 958, '#C5AEF6', 30), (1796, 992, '#FFD98A', -15), (1886, 996, '#C5AEF6', 80)):
        with p.moved(x, y, a): p.fill(oval(2, 5, 19, 9), PLUM, .14); p.fill(curve([(-19, 0), (0, -9), (19, -1), (0, 9)]), p.gradient([(0, lighter(c, .5)), (1, c)], 0, 0, 1, 0))
    p.solid(rounded(-20, 1004, 1960, 30, 10), '#F6C976', 8)
    p.fill(rounded(0, 1032, 1920, 50, 0), [(0, '#8F74DE'), (1, '#A48BEC')])
    for x in range(60, 1920, 200):
        p.solid(rounded(x - 62, 1046, 124, 60, 18), '#B9A4F4', 5); blossom(p, x, 1068, 15, '#FFFFFF')
    p.contact(0, 1032, 1920, 20, .34)
    p.save('2-bench.svg')

def all_laboratory(): room_layer(); bench()

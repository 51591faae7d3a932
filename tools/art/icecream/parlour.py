"""The parlour on the roof by day. The counter's lip and front are white: each recipe gives them its colour."""
from common import *

def view():
    """What the window shows: sky and a pale town."""
    p = Picture(1180, 600)
    p.fill(rounded(0, 0, 1180, 600, .1), [(0, '#7CCBFF'), (.45, '#BCE7FF'), (.8, '#EEF8FC'), (1, '#FFF1DC')])
    p.glow(880, 120, 300, colour='#FFFBE2', opacity=.9); p.fill(oval(880, 120, 44), '#FFFDF0')
    for seed, low, high, wide, colours, haze in ((5, 120, 250, (60, 100), ('#C3DCF8', '#CFD6FA', '#D4E6F6'), '#F2F8FB'), (9, 70, 160, (84, 140), ('#F9C9D6', '#BFE6E0', '#FFDDB8', '#CDC6F6', '#FBE7C6'), '#FFF5EA')):
        dice = random.Random(seed); x = -20; windows = []
        while x < 1180:
            w, h, c = dice.uniform(*wide), dice.uniform(low, high), dice.choice(colours); top = 600 - 70 - h
            r = dice.choice((10, w * .24, w * .5)); p.fill(rounded(x, top, w - 3, 800 - top, r), [(0, lighter(c, .2)), (.3, c), (.5, haze)])
            for j in range(int(h // 32)):
                for i in range(int((w - 18) // 24)): windows.append(rounded(x + 14 + i * 24, top + max(22, r * .7) + j * 30, 11, 15, 4))
            x += w
        p.fill(' '.join(windows), '#FFFFFF', .6)
    p.save('1-view.svg', corner=(0, 0))

WINDOW = (384, 118, 1152, 566)

def lamp(p, x, y, colour):
    p.line(path('M', x, 0, 'L', x, y - 60), '#FFFFFF', 5); p.glow(x, y + 10, 120, 80, '#FFF6CF', .8)
    p.solid(path('M', x - 62, y, 'C', x - 58, y - 44, x - 30, y - 66, x, y - 66, 'C', x + 30, y - 66, x + 58, y - 44, x + 62, y, 'Z'), colour, 9)
    p.fill(oval(x, y, 62, 9), '#FFFBE4'); p.gloss(x - 44, y - 50, 36, 26, .8)

def jar(p, x, y, w, h, colour, kind=0):
    """A glass jar full of sweets; pale, since nobody may take it."""
    body = rounded(x - w / 2, y - h, w, h, 16)
    p.fill(body, '#FFFFFF', .75)
    inner = rounded(x - w / 2 + 7, y - h * .78, w - 14, h * .78 - 7, 11)
    p.fill(inner, [(0, mix(colour, '#FFFFFF', .5)), (1, mix(colour, '#FFFFFF', .25))])
    with p.inside(inner):
        r = w * (.1 if kind else .13); rows = int(h * .78 / (r * 1.7)) + 1
        dots = [oval(x - w / 2 + 12 + i * r * 2.1 + (j % 2) * r, y - 12 - j * r * 1.7, r * .86) for j in range(rows) for i in range(int(w / r / 2.1) + 1)]
        p.fill(' '.join(dots[::2]), mix(colour, '#FFFFFF', .58)); p.fill(' '.join(dots[1::2]), mix(colour, '#FFFFFF', .12))
    p.line(body, '#FFFFFF', 3, .8); p.fill(rounded(x - w / 2 + 9, y - h + 16, 8, h - 34, 4), '#FFFFFF', .7)
    p.solid(rounded(x - w / 2 + 2, y - h - 14, w - 4, 20, 9), mix(GOLD, '#FFFFFF', .3), 4); p.solid(oval(x, y - h - 18, 9), mix(GOLD, '#FFFFFF', .3), 3)

def shelf(p, x, y, w):
    p.contact(x + 12, y + 16, w - 24, 16, .16); p.solid(rounded(x, y, w, 20, 9), '#FFF3EA', 5)
    for k in (.14, .86): p.solid(path('M', x + w * k - 9, y + 19, 'L', x + w * k + 9, y + 19, 'C', x + w * k + 7, y + 36, x + w * k + 2, y + 44, x + w * k - 9, y + 46, 'Z'), '#F9D9B4', 3)

def cones(p, x, y, n=3):
    for i in range(n):
        k = y - i * 15; shape = polygon([(x - 27, k - 70), (x + 27, k - 70), (x + 5, k), (x - 5, k)], [4, 4, 4, 4])
        with p.moved(0, 0, opacity=.94): waffle(p, shape, 15, mix(WAFER, '#FFFFFF', .35), 5)
        p.solid(rounded(x - 31, k - 76, 62, 13, 6), mix(WAFER, '#FFFFFF', .35), 3)

def wall():
    """With a hole where the window is. The icing goes on above the stage, for views that look up."""
    p = Picture(1920, 820, origin=(0, 120))
    x, y, w, h = WINDOW
    arch = path('M', x, y + h, 'L', x, y + 150, 'C', x, y + 40, x + 70, y, x + 180, y, 'L', x + w - 180, y, 'C', x + w - 70, y, x + w, y + 40, x + w, y + 150, 'L', x + w, y + h, 'Z')
    hole = path('M', 0, 0, 'L', 1920, 0, 'L', 1920, 700, 'L', 0, 700, 'Z') + ' ' + path('M', x, y + h, 'L', x + w, y + h, 'L', x + w, y + 150, 'C', x + w, y + 40, x + w - 70, y, x + w - 180, y, 'L', x + 180, y, 'C', x + 70, y, x, y + 40, x, y + 150, 'L', x, y + h, 'Z')
    p.fill(hole, [(0, '#FFD9E4'), (.6, '#FFE9EC'), (1, '#FFE3DC')])
    stripes = ' '.join(rounded(i * 64 + 16, 0, 32, 700, .1) for i in range(30) if not x - 34 < i * 64 + 16 < x + w + 2)
    p.fill(stripes, '#FFFFFF', .5)
    p.line(arch, '#F7BFD0', 40, .35); p.line(arch, '#FFFFFF', 30); p.line(arch, '#F9DCE2', 6, .8)
    for k in (.333, .667): p.solid(rounded(x + w * k - 9, y, 18, h, 2), '#FFFDFB', 4, True)
    p.solid(rounded(x, y + 168, w, 15, 2), '#FFFDFB', 4)
    p.fill(polygon([(x + 90, y + h), (x + 310, y + 20), (x + 390, y + 20), (x + 170, y + h)], 1), '#FFFFFF', .13)
    p.fill(polygon([(x + 860, y + h), (x + 1060, y + 60), (x + 1100, y + 90), (x + 910, y + h)], 1), '#FFFFFF', .13)
    for lx, ly, c in ((184, 168, '#FFD98A'), (1736, 168, '#9FE3D2')): lamp(p, lx, ly, c)
    shelf(p, 34, 372, 300); shelf(p, 34, 570, 300)
    for i, c in enumerate(('#FF8DB6', '#8FE3CF', '#FFD56B')): jar(p, 88 + i * 94, 373, 78, (112, 92, 104)[i], c, i % 2)
    cones(p, 96, 570); cones(p, 180, 570, 4); jar(p, 276, 571, 82, 110, '#B49CFF')
    shelf(p, 1586, 372, 300); shelf(p, 1586, 570, 300)
    jar(p, 1640, 373, 80, 108, '#FFB08A', 1); jar(p, 1736, 373, 80, 116, '#8FD0FF'); jar(p, 1830, 373, 76, 96, '#FF8DB6', 1)
    for i, c in enumerate(('#FFB3CB', '#BFEBDD', '#FFE3A6', '#CFC2FB')):                # a pile of cups
        p.solid(taper(1646, 506 - i * 20, 84, 62, 64, 8), c, 5, True); p.fill(oval(1646, 506 - i * 20, 40, 6), lighter(c, .6))
    jar(p, 1752, 571, 88, 112, '#FFD56B'); jar(p, 1842, 571, 66, 88, '#8FE3CF', 1)
    edge = drape(-20, 1940, 44, 104, 15, 6)                                           # the roof's icing runs in
    with p.moved(0, 12): p.fill(icing(edge, -140), PLUM, .13)
    p.solid(icing(edge, -140), '#FF8FB6', 12); dice = random.Random(2)
    sprinkles(p, [(22 + i * 47 + dice.uniform(-9, 9), dice.uniform(8, 38)) for i in range(40)], (SUN, MINT, SKY, WHITE, VIOLET), 16)
    sprinkles(p, [(30 + i * 61 + dice.uniform(-14, 14), dice.uniform(-112, -12)) for i in range(31)], (SUN, MINT, SKY, WHITE, VIOLET), 16)
    p.save('2-wall.svg', corner=(0, 0))

def counter():
    """The table's upper face, from y 664 down to the lip."""
    p = Picture(1920, 336)
    p.fill(rounded(0, 0, 1920, 336, .1), [(0, '#F6DDE0'), (.05, '#FFF4EC'), (.5, '#FFF9F3'), (1, '#FFEDE2')])
    dice = random.Random(12)
    for c in ('#FFB9CF', '#BDEBDD', '#FFE09A', '#CFC4FA', '#B9E2FA'):
        flakes = []
        for i in range(26):
            y = 26 + 300 * dice.random() ** .8; k = .35 + y / 400; x = dice.uniform(0, 1920); a = dice.uniform(0, 3)
            dx, dy = math.cos(a) * 9 * k, math.sin(a) * 4 * k
            flakes.append(curve([(x - dx, y - dy), (x + dy, y - dx * .4), (x + dx, y + dy), (x - dy, y + dx * .4)]))
        p.fill(' '.join(flakes), c, .55)
    p.fill(rounded(0, 0, 1920, 26, .1), [(0, PLUM, .17), (1, PLUM, 0)])
    p.glow(960, 150, 800, 130, '#FFFFFF', .8)
    p.save('3-counter.svg', corner=(0, 0))

def front():
    """White, for the recipe's colour: the lip and the boards below it."""
    p = Picture(1920, 120)
    p.fill(rounded(0, 30, 1920, 90, .1), [(0, '#D9B4CE'), (.3, '#EFD9E6'), (1, '#E2C4DA')])
    scallops = ' '.join(path('M', i * 80, 36, 'C', i * 80, 84, i * 80 + 80, 84, i * 80 + 80, 36, 'Z') for i in range(24))
    with p.moved(0, 7): p.fill(scallops, PLUM, .14)
    p.fill(scallops, [(0, '#FFFFFF'), (1, '#FFF3F8')])
    p.fill(' '.join(oval(i * 80 + 40, 56, 6) for i in range(24)), '#E3BDD4')
    p.fill(rounded(-20, 0, 1960, 42, 20), [(0, '#FFFFFF'), (.35, '#FFF6F9'), (.8, '#E9C9DC'), (1, '#D5A9C6')])
    p.fill(rounded(-20, 5, 1960, 8, 4), '#FFFFFF')
    p.save('4-front.svg', corner=(0, 0))

def near():
    """Things at the table's ends, close to the eye."""
    p = Picture(300, 330, origin=(150, 300))
    p.floor_shadow(6, -6, 130, 26)
    p.solid(oval(0, -14, 84, 17), '#9FE3D2', 6); p.solid(taper(0, -62, 26, 60, 48, 8), '#9FE3D2', 5, True)
    p.solid(oval(0, -66, 132, 24), '#BFF0E3', 7); p.fill(oval(0, -70, 112, 17), '#E4FBF5')
    for x, y, c, t in ((-62, -88, '#FFD9E6', '#FF8DB6'), (62, -88, '#E9FBF4', '#8FE3CF'), (0, -80, '#FFF1CC', '#B07CEB')):
        p.solid(taper(x, y - 26, 66, 46, 42, 7), t, 5, True)
        for i in range(4): p.line(path('M', x - 22 + i * 15, y - 22, 'L', x - 15 + i * 10, y + 12), '#FFFFFF', 3, .55)
        for w, dy in ((38, -30), (29, -48), (17, -63)): p.solid(oval(x, y + dy, w, 13), c, 5, edge=.5)
        cherry(p, x, y - 80, 9, False)
    dome = path('M', -118, -72, 'L', -118, -150, 'C', -118, -236, -60, -264, 0, -264, 'C', 60, -264, 118, -236, 118, -150, 'L', 118, -72, 'C', 70, -54, -70, -54, -118, -72, 'Z')
    p.fill(dome, p.gradient([(0, '#FFFFFF', .5), (.4, '#DDF3FF', .12), (1, '#BFE3F7', .4)], 0, 0, 1, .3)); p.line(dome, '#FFFFFF', 4, .85)
    p.line(path('M', -96, -96, 'C', -98, -160, -92, -206, -56, -234), '#FFFFFF', 12, .75); p.solid(oval(0, -274, 15), GOLD, 5)
    p.save('cakes.svg', foot=(0, 0))

    p = Picture(280, 280, origin=(140, 250))
    p.floor_shadow(6, -6, 120, 24)
    def cone(x, c):
        shape = polygon([(x - 38, -176), (x + 38, -176), (x + 6, -46), (x - 6, -46)], 5); waffle(p, shape, 20, c); p.solid(rounded(x - 43, -184, 86, 18, 8), c, 5); p.gloss(x - 26, -160, 12, 44, .5)
    p.solid(rounded(-116, -34, 232, 32, 14), '#FFC0D3', 7); 
    for s in (-1, 1): p.solid(rounded(s * 98 - 7, -126, 14, 98, 6), '#FFC0D3', 4, True)
    for x, c in ((-66, WAFER), (0, '#F7A9BE'), (66, '#C98A5E')): cone(x, c)
    p.solid(rounded(-118, -134, 236, 22, 10), '#FFD3E0', 6); p.fill(oval(0, -18, 0.1), WHITE)
    p.save('rack.svg', foot=(0, 0))

def all_parlour(): view(); wall(); counter(); front(); near()
if __name__ == '__main__': all_parlour(); write_pieces()

"""The chalet's kitchen on a winter morning: a green tiled wall, copper pans, a stove with a loaf in it, and the first sun on the
mountains."""
from snow import *

PINE, TILE, COPPER, CHERRY_ = '#1D5F5A', '#2C7F78', '#E58A5A', '#8E3B4C'
PANE = (560, 108, 800, 452)

def view():
    x, y, w, h = PANE; x, y, w, h = x - 20, y - 20, w + 40, h + 60
    p = Picture(w, h, origin=(-x, -y))
    p.fill(rounded(x, y, w, h, .1), [(0, '#4A62C4'), (.4, '#B88FD8'), (.66, '#FFB39A'), (.85, '#FFDFA0')])
    p.glow(1130, 420, 330, 260, '#FFF3C0', .95); p.fill(oval(1130, 408, 52), '#FFFBE4')
    peaks(p, [(690, 250, 210), (950, 296, 200), (1300, 236, 220)], 520, '#9C86D0', '#6A62B4', '#FFE3D6')
    p.fill(land([(x, 446), (760, 424), (960, 452), (1180, 428), (x + w, 450)], y + h), [(0, '#F6D9E6'), (1, '#A9B0EC')])
    for a, b, k in ((744, 462, .66), (1224, 462, .8)): cottage(p, a, b, k, '#B8607A')
    for a, b, s in ((610, 520, 190), (676, 528, 120), (1300, 524, 210), (1236, 530, 110), (980, 486, 70), (1030, 492, 84)):
        spruce(p, a, b, s, '#4A7AA0', '#FFE9E6', seed=a)
    p.fill(land([(x, 510), (780, 496), (960, 520), (1180, 500), (x + w, 516)], y + h), [(0, '#FFF3F0'), (1, '#BCC4F6')])
    p.save('winter-view.svg', corner=(0, 0))

def tiles(p):
    """Glazed tiles; every second one has a star."""
    with p.inside(around(*PANE)):
        p.fill(rounded(START, 0, END - START, 700, .1), [(0, '#1A5552'), (1, '#236B66')]); size = 74
        spots = [(START + i * size, j * size - 30, i + j) for i in range(34) for j in range(10)]
        for k, tone in enumerate((TILE, mix(TILE, '#3FA596', .14), mix(TILE, PINE, .2))):
            p.fill(' '.join(rounded(a + 3, b + 3, size - 6, size - 6, 8) for a, b, i in spots if i * 7 % 3 == k), tone)
        p.fill(' '.join(rounded(a + 8, b + 7, size - 16, 8, 4) for a, b, _ in spots), '#FFFFFF', .1)
        p.fill(' '.join(star(a + size / 2, b + size / 2 + 2, 17, .46, 8, .1) for a, b, i in spots if i % 2), '#D9F2DC', .15)
        p.glow(960, 330, 860, 460, '#FFD9A0', .36)

def shelf_of(p, x, y, w, things):
    shelf(p, x, y, w)
    for i, (draw, c) in enumerate(things): draw(p, x + w * (i + .5) / len(things), y, c)

def cup(p, x, y, c):
    c = mix(c, PINE, .18)
    p.line(path('M', x + 24, y - 46, 'C', x + 54, y - 50, x + 50, y - 14, x + 20, y - 14), darker(c, .2), 9)
    p.solid(taper(x, y - 60, 68, 54, 60, 12), c, 6); p.fill(oval(x, y - 58, 30, 6), lighter(c, .5))
    p.fill(heart(x, y - 28, 9), '#FFF0DC', .9)

def tin(p, x, y, c):
    c = mix(c, PINE, .18); p.solid(rounded(x - 34, y - 88, 68, 88, 9), c, 6, light=.4)
    p.solid(rounded(x - 37, y - 98, 74, 20, 8), GOLD, 4); p.fill(rounded(x - 34, y - 56, 68, 30, 1), '#FFF0DC', .9)
    p.line(flake(x, y - 41, 11), c, 3)

def plate(p, x, y, c):
    c = mix(c, PINE, .18); p.solid(oval(x, y - 42, 42), '#EFE0D0', 6); p.line(oval(x, y - 42, 32), c, 5, .9)
    p.line(flake(x, y - 42, 17), c, 4, .9)

def stove(p, x):
    """An iron stove, its window bright; x is its middle."""
    iron = '#3A3F6E'; p.solid(rounded(x - 26, -10, 52, 330, 6), iron, 7, True)
    p.solid(rounded(x - 190, 310, 380, 400, 22), iron, 12, light=.35)
    p.solid(rounded(x - 206, 296, 412, 30, 10), '#54598E', 7, light=.5)
    for a in (-120, -40, 40, 120): p.solid(oval(x + a, 356, 14), GOLD, 4); p.fill(rounded(x + a - 2, 344, 4, 12, 2), '#7A4A20')
    door = rounded(x - 150, 400, 300, 220, 20); p.solid(door, '#2A2E58', 8); glass = rounded(x - 120, 440, 240, 146, 16)
    p.fill(glass, [(0, '#5A1A2A'), (1, '#C9482A')]); p.glow(x, 560, 150, 90, '#FFB24A', 1)
    with p.inside(glass):
        p.solid(curve([(x - 82, 560), (x - 64, 510), (x, 492), (x + 64, 510), (x + 82, 560)]), '#E09A4A', 8)
        [p.line(path('M', x + a - 12, 532, 'L', x + a + 14, 512), '#FFE2AA', 7, .9) for a in (-38, 0, 38)]
        p.line(' '.join(path('M', x - 130, b, 'L', x + 130, b) for b in (564, 574)), '#3A1A2A', 4, .8)
        p.fill(polygon([(x - 90, 590), (x - 30, 436), (x + 4, 436), (x - 56, 590)], 1), '#FFFFFF', .14)
    p.line(glass, GOLD, 6); p.rod(path('M', x - 110, 420, 'L', x + 110, 420), 11, GOLD)
    p.solid(path('M', x - 162, 296, 'L', x - 162, 240, 'C', x - 162, 226, x - 42, 226, x - 42, 240, 'L', x - 42, 296, 'Z'), BERRY, 8,
            light=.45)
    p.solid(rounded(x - 172, 226, 140, 15, 7), '#FFE9D6', 4); p.solid(oval(x - 102, 220, 10), GOLD, 3)
    p.line(flake(x - 102, 266, 15), '#FFE9D6', 4)

def window(p):
    x, y, w, h = PANE; frame = '#C9704A'
    for i in range(3): frost(p, x + w * i / 3, y, w / 3, h)
    for a in (x + w / 3, x + w * 2 / 3): p.solid(rounded(a - 9, y, 18, h, 3), frame, 5, True, light=.4)
    p.solid(rounded(x, y + 160, w, 16, 3), frame, 5, light=.4); box = rounded(x - 14, y - 14, w + 28, h + 28, 12)
    p.line(box, '#0F3436', 46, .45); p.line(box, darker(frame, .25), 34); p.line(box, frame, 26)
    with p.moved(-4, -5): p.line(box, '#FFC09A', 5, .7)
    check = lambda a, b, s: path('M', a, b, 'L', a + 128, b, 'L', a + 128, b + 100, 'C', a + 96, b + 124, a + 32, b + 124, a, b + 100, 'Z')
    for i in range(7):                                                              # a short curtain along the top
        a = x - 30 + i * 123; q = check(a, y - 24, 1); p.solid(q, '#D93A55', 7, True, light=.3, shade=.3)
        with p.inside(q):
            p.fill(' '.join(rounded(a + k * 32 + 8, y - 30, 14, 160, 1) for k in range(4)) + ' ' + ' '.join(rounded(a, y - 12 + k * 32, 128,
                14, 1) for k in range(4)), '#FFE9E0', .4)
    p.rod(path('M', x - 60, y - 22, 'L', x + w + 60, y - 22), 16, GOLD)
    p.contact(x - 50, y + h + 50, w + 100, 34, .5); p.solid(rounded(x - 56, y + h + 16, w + 112, 38, 10), frame, 7, light=.45)

def room():
    p = Picture(END - START, 1080, origin=(-START, 0)); tiles(p); window(p); stove(p, 290)
    shelf_of(p, 1530, 300, 350, ((tin, BERRY), (cup, GOLD), (plate, BERRY), (tin, '#5FA8E8')))
    shelf_of(p, 1450, 500, 430, ((cup, BERRY), (plate, '#2F7FA5'), (cup, '#5FA8E8'), (cup, SUN)))
    shelf_of(p, 1940, 400, 230, ((plate, BERRY), (tin, GOLD))); shelf_of(p, -230, 330, 250, ((cup, GOLD), (cup, BERRY)))
    shelf_of(p, -230, 520, 250, ((tin, '#5FA8E8'), (plate, BERRY)))
    swags(p, range(-340, 2400, 325), 22)
    corners(p, '#0F2440', .5); planks(p, CHERRY_, '#3A1436', '#FFC09A'); p.fill(wide(TABLE, 6), '#FFC8A8', .7)
    for a, w in ((590, 230), (850, 230), (1110, 230)):
        k = (a + w / 2 - 1130) * .5
        p.fill(polygon([(a, TABLE + 6), (a + w, TABLE + 6), (a + w * 1.25 + k, 1020), (a - w * .25 + k, 1020)], 1),
               [(0, '#FFD08A', .4), (1, '#FFB08A', .08)])
    p.save('winter-room.svg', corner=(0, 0), swings=[(480, 26), (1440, 26)], nods=[(1178, 582)])

def pan():
    p = Picture(180, 320, origin=(90, 40)); p.line(path('M', 0, -40, 'L', 0, 40), '#E8B468', 5)
    p.solid(rounded(-9, 34, 18, 120, 8), COPPER, 5, True, shade=.4)
    p.solid(oval(0, 198, 74), COPPER, 11, light=.55, shade=.5)
    p.line(oval(0, 198, 54), darker(COPPER, .4), 4, .5); p.gloss(-50, 146, 50, 46, .8); p.save('winter-swings.svg', foot=(0, 0))

def robin():
    """A robin that has come in from the cold."""
    p = Picture(130, 130, origin=(65, 120)); p.floor_shadow(2, -1, 36, 6, .5); brown = '#8A5A4A'
    p.solid(polygon([(30, -44), (62, -30), (56, -16), (24, -28)], 5), darker(brown, .2), 4)
    p.line(' '.join(path('M', s * 10, -16, 'L', s * 12, -1) for s in (-1, 1)), '#E8933C', 4)
    body = curve([(0, -108), (32, -94), (42, -56), (30, -22), (0, -12), (-30, -22), (-42, -56), (-32, -94)])
    p.solid(body, brown, 7, light=.35)
    with p.inside(body): p.fill(oval(-6, -62, 30, 34), [(0, '#FF8A3C'), (1, '#E8552E')]); p.fill(oval(-4, -18, 26, 18), '#FFF0E0')
    p.solid(curve([(22, -70), (44, -58), (42, -32), (24, -30)]), darker(brown, .15), 4)
    for x in (-20, 6): p.fill(oval(x, -80, 5, 6.5), '#2A1038'); p.fill(oval(x - 1.6, -82.5, 2), '#FFFFFF')
    p.solid(polygon([(-14, -74), (0, -74), (-8, -62)], 2), '#FFB93C', 2); p.save('winter-nods.svg', foot=(0, 0))

def front():
    """The near edge, with a row of lace."""
    p = Picture(END - START, 90, origin=(-START, 0))
    p.fill(rounded(START, 0, END - START, 90, .1), [(0, '#FFB89A'), (.12, '#A84C50'), (1, '#5A2440')])
    p.fill(rounded(START, 5, END - START, 6, 3), '#FFE0C4', .7)
    lace = ' '.join(path('M', x, 16, 'C', x + 4, 66, x + 76, 66, x + 80, 16, 'Z') for x in range(START, END, 80))
    p.fill(lace, '#2A1038', .3)
    with p.moved(0, -6):
        p.fill(lace, [(0, '#FFF6EE'), (1, '#F2D3D0')])
        p.line(' '.join(flake(x + 40, 30, 13) for x in range(START, END, 80)), BERRY, 2.6, .85)
        p.fill(' '.join(oval(x + 40 + d, 44 - abs(d) * .5, 3) for x in range(START, END, 80) for d in (-22, 22)), BERRY, .6)
    p.fill(rounded(START, 0, END - START, 13, .1), BERRY); p.fill(rounded(START, 2, END - START, 4, .1), '#FFFFFF', .5)
    p.save('winter-front.svg', corner=(0, 0))

def all_kitchen(): view(); room(); pan(); robin(); front()
if __name__ == '__main__': all_kitchen()

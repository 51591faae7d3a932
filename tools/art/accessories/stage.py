"""The jeweller's workshop: the lilac cabinet of the floor from close by, its bench, the velvet board, jars of beads and tools."""
from common import *

W, H = 2600, 1240
LILAC, IRIS = '#CDBDF8', '#7F62D9'


def sheet(x, y, w, h): return path('M', x, y, 'L', x + w, y, 'L', x + w, y + h, 'L', x, y + h, 'Z')


def spark(x, y, r): return star(x, y, r, .3, 4, .05)


def shelf(p, x, y, w, rows, things):
    """A lit cabinet. What stands in it is pale: nobody takes it."""
    h = 30 + rows * 190
    p.fill(rounded(x - w / 2 + 10, y + 14, w, h, 34), PLUM, .16)
    p.solid(rounded(x - w / 2, y, w, h, 34), '#9C86EA', 12)
    inner = rounded(x - w / 2 + 22, y + 22, w - 44, h - 44, 20)
    p.fill(inner, [(0, '#8E74DD'), (1, '#BFAEF6')])
    with p.inside(inner):
        p.glow(x, y + 20, w * .5, 190, '#FFF0C2', .6)
    for row in range(rows):
        floor = y + 196 + row * 180
        for k, thing in enumerate(things[row]): thing(p, x - w / 2 + 44 + (k + .5) * (w - 88) / len(things[row]), floor)
        p.contact(x - w / 2 + 22, floor + 20, w - 44, 16, .25); p.solid(rounded(x - w / 2 + 14, floor, w - 28, 22, 9), '#FBF3FF', 4)


def bust(c):
    def draw(p, x, y):
        p.solid(curve([(x, y - 118), (x + 20, y - 84), (x + 50, y - 44), (x + 44, y), (x - 44, y), (x - 50, y - 44), (x - 20, y - 84)]), mix(c, '#EFE4FF', .62), 6)
        for k in range(-3, 4): p.fill(oval(x + k * 11, y - 52 + 22 - k * k * 2.4, 6), mix(SUN, '#FFFFFF', .4))
    return draw


def casket(c):
    def draw(p, x, y):
        p.solid(rounded(x - 48, y - 50, 96, 50, 9), mix(c, '#EFE4FF', .55), 6); p.solid(rounded(x - 54, y - 76, 108, 32, 14), mix(c, '#FFFFFF', .6), 5); p.fill(oval(x, y - 42, 9), mix(GOLD, '#FFFFFF', .3))
    return draw


def pot(c):
    def draw(p, x, y):
        p.solid(taper(x, y - 76, 70, 56, 76, 14), mix(c, '#EFE4FF', .6), 6); p.solid(rounded(x - 32, y - 92, 64, 22, 8), '#FBF3FF', 4)
    return draw


def back():
    p = Picture(W, H, origin=(W / 2, H / 2))
    p.fill(sheet(-W / 2, -H / 2, W, H), [(0, '#FFF2DA'), (.16, '#F1EAFF'), (.6, '#E0D6FF'), (1, '#D2C4FA')])
    mark = p.define('<path id="@" d="%s"/>' % spark(0, 0, 20))
    for row in range(7):
        for k in range(-9, 10): p.body.append('<use xlink:href="#%s" x="%d" y="%d" fill="#BBA8F2" fill-opacity=".42"/>' % (mark, k * 144 + (72 if row % 2 else 0), -480 + row * 100))
    # a window on the evening side of the house
    x, y = -760, -420
    p.fill(rounded(x - 196, y + 10, 412, 560, [190, 190, 14, 14]), PLUM, .14)
    p.solid(rounded(x - 206, y - 6, 412, 564, [196, 196, 14, 14]), '#FBF3FF', 11)
    pane = rounded(x - 174, y + 26, 348, 510, [168, 168, 8, 8])
    p.fill(pane, [(0, '#A9D4FF'), (.55, '#FFE3F1'), (1, '#FFF1D6')])
    with p.inside(pane):
        p.glow(x + 60, y + 330, 170, colour='#FFF6D0', opacity=.9)
        for cx, cy, s in ((x - 70, y + 150, 1), (x + 100, y + 220, .8)):
            for dx, r in ((-44, 24), (-10, 36), (34, 28)): p.fill(oval(cx + dx * s, cy, r * s * 1.2, r * s * .8), '#FFFFFF', .75)
        for dx, w, h in ((-170, 90, 130), (-90, 70, 190), (-16, 96, 110), (84, 70, 170), (150, 60, 120)): p.fill(rounded(x + dx, y + 540 - h, w, h + 20, 12), '#C3A8EC', .6)
    p.solid(rounded(x - 7, y + 20, 14, 524, 4), '#FBF3FF', 3, True); p.solid(rounded(x - 180, y + 250, 360, 14, 4), '#FBF3FF', 3)
    p.solid(rounded(x - 226, y + 542, 452, 30, 12), '#FBF3FF', 7)
    shelf(p, 760, -410, 470, 3, [[bust(ROSE), casket(TEAL), bust(SUN)], [pot(CORAL), bust(SKY), pot(MINT)], [casket(VIOLET), pot(ROSE), casket(SUN)]])
    shelf(p, -1200, -400, 260, 3, [[bust(SKY)], [casket(ROSE)], [pot(SUN)]]); shelf(p, 1240, -400, 260, 3, [[pot(TEAL)], [bust(VIOLET)], [casket(CORAL)]])
    # the sign of the house: a ring in a wreath of bulbs, half behind the board
    p.fill(oval(4, -298, 190), PLUM, .14); p.solid(oval(0, -310, 190), '#8F74E6', 14); p.solid(oval(0, -310, 146), '#FFF8F2', 8)
    for k in range(16): p.bulb(math.sin(k * math.pi / 8) * 168, -310 - math.cos(k * math.pi / 8) * 168, 8)
    p.line(oval(0, -274, 52), darker(GOLD, .2), 20); p.line(oval(0, -275, 52), mix(GOLD, '#FFFFFF', .15), 14)
    p.fill(polygon([(-44, -386), (44, -386), (68, -356), (0, -302), (-68, -356)], 5), p.gradient([(0, '#FFC6DC'), (.5, '#FF8FB8'), (1, '#E8639A')], 0, 0, 1, 1)); p.fill(polygon([(-20, -386), (20, -386), (28, -356), (0, -302), (-28, -356)], 3), '#FFFFFF', .4)
    # awning
    p.solid(rounded(-W / 2 - 20, -H / 2 - 20, W + 40, 52, 6), GOLD, 7)
    for k in range(-13, 14):
        c = '#8B6FE8' if k % 2 else '#FFF8F6'
        p.solid(rounded(k * 102 - 51, -H / 2 + 30, 102, 82, [3, 3, 48, 48]), c, 7)
    p.contact(-W / 2, -H / 2 + 32, W, 16, .25)
    p.save('back.svg', centre=(0, 0))


def bench():
    """The working surface, seen a little from above: 0, 0 is the middle of its far edge."""
    p = Picture(W, 480, origin=(W / 2, 20))
    p.contact(-W / 2, -20, W, 20, .2)
    p.solid(sheet(-W / 2 - 20, 0, W + 40, 318), '#EBDDFA', 10, light=.5, shade=.1)
    p.fill(sheet(-W / 2, 8, W, 300), [(0, '#D9C6F5'), (.5, '#F1E6FC'), (1, '#FBF5FF')])
    grain = p.define('<path id="@" d="%s"/>' % path('M', 0, 0, 'C', 60, -8, 130, 10, 210, 0))
    p.body.append('<g fill="none" stroke="#C4AEEB" stroke-width="4" stroke-linecap="round" stroke-opacity=".4">')
    for k in range(22): p.body.append('<use xlink:href="#%s" x="%d" y="%d"/>' % (grain, -1290 + k * 517 % 2500, 40 + k * 83 % 250))
    p.body.append('</g>')
    p.solid(rounded(-W / 2 - 20, 308, W + 40, 56, 18), '#8B6FE8', 12)
    p.fill(sheet(-W / 2, 362, W, 100), [(0, '#5B43B4'), (1, '#7A5FD0')])
    p.save('bench.svg', centre=(0, 0))


def board():
    """Velvet in light greys, to be tinted, and the golden frame around it. 0, 0 is its foot."""
    w, h = 780, 690
    p = Picture(900, 820, origin=(450, 770))
    p.floor_shadow(0, 6, 440, 40, .5)
    for s in (-1, 1): p.solid(polygon([(s * 250, -60), (s * 310, -60), (s * 350, 16), (s * 284, 16)], 10), darker(GOLD, .1), 7, True)
    p.solid(rounded(-w / 2, -h - 34, w, h, 90), GOLD, 16)
    p.save('board.svg', foot=(0, 0))
    p = Picture(900, 820, origin=(450, 770))
    inner = rounded(-w / 2 + 28, -h - 6, w - 56, h - 56, 66)
    p.fill(inner, p.gradient([(0, '#FFFFFF'), (.5, '#DCDCDC'), (1, '#A9A9A9')], .3, 0, .7, 1))
    with p.inside(inner):
        step, rise, middle = 128, 152, -(h + 40) / 2
        for k in range(-8, 9):
            for lean in (-1, 1):
                fold = path('M', k * step - lean * step * 2.5, middle - rise * 2.5, 'L', k * step + lean * step * 2.5, middle + rise * 2.5)
                p.line(fold, '#7C7C7C', 5, .28)
                with p.moved(-4, -4): p.line(fold, '#FFFFFF', 4, .3)
        knob, paint = p.define('<path id="@" d="%s"/>' % oval(0, 0, 9)), p.gradient([(0, '#FFFFFF'), (1, '#8E8E8E')], .2, 0, .8, 1)
        for row in range(-4, 5):
            for k in range(-4, 5): p.body.append('<use xlink:href="#%s" x="%s" y="%s" fill="%s"/>' % (knob, num(k * step + (step / 2 if row % 2 else 0)), num(middle + row * rise / 2), paint))
        p.line(inner, '#5A5A5A', 20, .25)
        p.fill(oval(-150, -h + 100, 330, 190), p.gradient([(0, '#FFFFFF', .5), (1, '#FFFFFF', 0)], .5, .5, .5, round=True))
    p.save('velvet.svg', foot=(0, 0))


def jar(name, colours, shape, lid):
    """Beads of one kind behind glass."""
    p = Picture(220, 300, origin=(110, 284))
    p.floor_shadow(6, 0, 100, 15, .4)
    body = rounded(-86, -204, 172, 204, [44, 44, 36, 36])
    p.fill(body, '#E9F4FF', .75)
    with p.inside(rounded(-78, -170, 156, 164, [10, 10, 30, 30])):
        bead, light = p.define('<path id="@" d="%s"/>' % shape), p.define('<path id="@" d="%s"/>' % oval(-6, -7, 5, 4))
        paints = [p.gradient([(0, lighter(c, .5)), (.5, c), (1, darker(c, .3))], .2, 0, .8, 1) for c in colours]
        for row in range(8):
            for k in range(6):
                x, y = -74 + k * 30 + (15 if row % 2 else 0), -150 + row * 21 + k * 7 % 5
                p.body.append('<use xlink:href="#%s" transform="translate(%d %d) rotate(%d)" fill="%s"/>' % (bead, x, y, (row * 40 + k * 70) % 80 - 40, paints[(row * 5 + k * 3) % len(paints)]))
                p.body.append('<use xlink:href="#%s" x="%d" y="%d" fill="#FFFFFF" fill-opacity=".75"/>' % (light, x, y))
    p.glass(body, '#D5E9FF', .34)
    p.solid(rounded(-72, -250, 144, 56, 18), lid, 9); p.contact(-66, -196, 132, 12, .25)
    p.gloss(-68, -180, 22, 130, .9)
    p.save(name + '.svg', foot=(0, 0))


def lamp():
    """A magnifying glass on its arm."""
    p = Picture(320, 470, origin=(200, 440))
    p.floor_shadow(0, 4, 110, 17)
    p.solid(rounded(-84, -34, 168, 40, 20), GOLD, 9)
    p.rod(path('M', 0, -30, 'C', 60, -150, 90, -240, 20, -330), 22, GOLD)
    p.line(oval(-70, -316, 88), darker(GOLD, .25), 30); p.glass(oval(-70, -316, 82), '#CFEFFF', .6); p.line(oval(-71, -318, 88), GOLD, 23); p.line(oval(-73, -321, 90), lighter(GOLD, .7), 6)
    p.save('lamp.svg', foot=(0, 0))


def tray():
    """Tools of the trade, near and large: tweezers, pliers and a string of beads on a cloth."""
    p = Picture(560, 260, origin=(280, 130))
    p.floor_shadow(0, 92, 260, 30, .3)
    p.solid(polygon([(-230, -92), (222, -92), (262, 96), (-262, 96)], 34), '#FF9CC0', 12); p.solid(polygon([(-204, -74), (196, -74), (230, 74), (-230, 74)], 24), '#FFD9E6', 6)
    for s in (-1, 1): p.solid(path('M', -150, 30 + s * 4, 'C', -90, -10 + s * 22, 10, -20 + s * 22, 60, -40 + s * 3, 'L', 60, -44 + s * 3, 'C', 0, -34 + s * 10, -90, -26 + s * 8, -158, 24 + s * 4, 'Z'), '#D7D0EE', 4)
    for s in (-1, 1):
        p.line(path('M', 96, 6, 'C', 130, 10 + s * 28, 170, 22 + s * 34, 204, 40 + s * 22), darker(VIOLET, .2), 24); p.line(path('M', 96, 6, 'C', 130, 10 + s * 28, 170, 22 + s * 34, 204, 40 + s * 22), VIOLET, 17)
    p.solid(polygon([(20, -22), (92, -12), (104, 22), (86, 30), (18, -8)], 7), STEEL, 5); p.solid(oval(92, 6, 12), GOLD, 4)
    for k in range(13):
        a = k / 12 * math.pi
        p.solid(oval(-120 + math.cos(a) * 76, 26 + math.sin(a) * 26, 12), (PINK, SUN, TEAL, SKY)[k % 4], 4)
    p.save('tray.svg', centre=(0, 0))


def tile(i, colour):
    """The back of a card on which a kind of accessory is offered: quilted velvet in a spotlight."""
    w, h = 440, 540
    p = Picture(w, h, origin=(w / 2, h / 2))
    shape = rounded(-w / 2, -h / 2, w, h, 34)
    p.fill(shape, p.gradient([(0, lighter(colour, .42)), (.6, colour), (1, darker(colour, .2))], .3, 0, .7, 1))
    with p.inside(shape):
        for k in range(-5, 6):
            for lean in (-1, 1): p.line(path('M', k * 110 - lean * 160, -h / 2, 'L', k * 110 + lean * 160, h / 2), darker(colour, .35), 4, .3)
        p.glow(0, 20, 230, 230, '#FFFFFF', .75)
        p.floor_shadow(0, 176, 170, 24, .35)
    p.save(f'tile-{i}.svg', centre=(0, 0))


def photo():
    """An instant photo, which leans beside the box."""
    p = Picture(320, 380, origin=(160, 360))
    p.floor_shadow(6, 2, 130, 16)
    p.solid(rounded(-140, -344, 280, 340, 14), '#FFFDF8', 6)
    p.fill(rounded(-120, -324, 240, 250, 8), [(0, '#CDBDF8'), (1, '#8F74E6')]); p.glow(0, -200, 120, colour='#FFFFFF', opacity=.6)
    p.fill(heart(0, -40, 15), ROSE)
    p.save('photo.svg', foot=(0, 0), middle=(0, -199))


def all_stage():
    photo()
    for i, colour in enumerate(('#F58BB4', '#7C8CF2', '#4FC2B2', '#F6B65A', '#B27CEB')): tile(i, colour)
    back(); bench(); board(); lamp(); tray()
    jar('jar-0', [PINK, ROSE, '#FFC1DC'], oval(0, 0, 17), GOLD); jar('jar-1', [TEAL, MINT, SKY], star(0, 0, 21), '#8B6FE8'); jar('jar-2', [SUN, CORAL, '#FFE9A8'], heart(0, 0, 16), PINK); jar('jar-3', ['#FFF4FA', '#F3D9F0', '#E6E0FF'], oval(0, 0, 17), TEAL)

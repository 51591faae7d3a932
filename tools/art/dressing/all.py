"""The boutique in which the famous dolls are dressed, and the little theatre in which characters are chosen. 0, 0 is the middle of the
screen."""
import sys; sys.path.append(sys.path[0] + '/../kit')
from draw import *
Picture.folder = ART / 'dressing'

W, H, FLOOR = 2560, 1240, 150  # wide enough for every screen; where the wall meets the floor


def stage(): return Picture(W, H, origin=(W / 2, H / 2))


def boards(p, light, dark, rows=6, width=330):
    """A floor of boards that grow towards the viewer."""
    p.fill(sheet(-W / 2, FLOOR, W, H / 2 - FLOOR), [(0, dark), (.3, light), (1, lighter(light, .35))])
    y, high = FLOOR, 40
    for row in range(rows):
        p.line(path('M', -W / 2, y, 'L', W / 2, y), darker(dark, .2), 2.5, .4)
        for i in range(-5, 6):
            x = (i + row % 2 * .5) * width * (1 + row * .16)
            p.line(path('M', x, y, 'L', x * 1.05, y + high), darker(dark, .2), 2.5, .3)
        y, high = y + high, high * 1.3


def drape(p, x, w, colour, top=-H / 2, bottom=FLOOR + 20, flip=False):
    """A curtain that is tied back at its outer edge."""
    with p.moved(x, 0, flip=flip):
        tie = bottom - 210
        shape = path('M', 0, top, 'L', w, top, 'C', w, top + 300, w * .5, tie - 120, w * .34, tie, 'C', w * .4, tie + 90, w * .5,
                     bottom - 60, w * .46, bottom, 'L', 0, bottom, 'Z')
        p.cloth(shape, colour, 6, 14, lean=-w * .3)
        p.solid(polygon([(-8, tie - 16), (w * .36, tie - 26), (w * .38, tie + 10), (-8, tie + 26)], 10), GOLD, 6)
        p.solid(oval(w * .37, tie + 30, 15, 36), GOLD, 5, True)


def boutique_back():
    p = stage()
    p.fill(sheet(-W / 2, -H / 2, W, H / 2 + FLOOR), [(0, '#F9C7DF'), (.6, '#FFE3EC'), (1, '#FFD3DF')])
    for i in range(-16, 17, 2): p.fill(sheet(i * 80 - 40, -H / 2, 80, H / 2 + FLOOR), '#FFFFFF', .22)
    p.solid(sheet(-W / 2, FLOOR - 34, W, 36), '#FFFFFF', 7)
    niche = path('M', -330, FLOOR, 'L', -330, -300, 'C', -330, -520, 330, -520, 330, -300, 'L', 330, FLOOR, 'Z')
    rim = path('M', -372, FLOOR, 'L', -372, -300, 'C', -372, -576, 372, -576, 372, -300, 'L', 372, FLOOR, 'Z')
    p.solid(rim, '#B79BF2', 15)
    p.fill(niche, [(0, '#8D6BD8'), (.6, '#C7A6F0'), (1, '#F3CFEA')])
    with p.inside(niche):                                                      # light from above
        for a in (-30, -10, 10, 30):
            p.fill(path('M', a, -520, 'L', a * 18 - 70, FLOOR, 'L', a * 18 + 70, FLOOR, 'Z'), [(0, '#FFFFFF', .5), (1, '#FFFFFF', .04)])
        for i in range(22): p.fill(star(-300 + i * 247 % 600, -430 + i * 173 % 470, 5 + i % 4 * 3, .3, 4, .05), '#FFFFFF', .6)
    for i in range(9): p.bulb(-351, FLOOR - 50 - i * 54, 9); p.bulb(351, FLOOR - 50 - i * 54, 9)
    for i in range(1, 8):
        a = math.pi * i / 8
        p.bulb(-math.cos(a) * 351, -320 - math.sin(a) * 182, 9)
    for side in (-1, 1):
        with p.moved(side * 690, 0): wall_shelf(p, side)
    drape(p, -W / 2 - 10, 420, VIOLET); drape(p, W / 2 + 10, 420, VIOLET, flip=True)
    p.save('boutique-back.svg', centre=(0, 0))


def wall_shelf(p, side):
    """Shelves on the wall: hats above, shoes in the middle, boxes below. They are pale, so that nobody tries to take the things."""
    p.solid(rounded(-210, -330, 420, 450, 30), '#FFF4F6', 12)
    p.fill(rounded(-190, -310, 380, 410, 20), [(0, '#F2D2E6'), (1, '#FBE6EF')])
    for y in (-190, -50, 96): p.solid(rounded(-198, y, 396, 16, 8), '#FFFFFF', 5); p.contact(-188, y + 15, 376, 14, .2)
    for i, c in enumerate(('#F3A8C4', '#A9DDD8', '#C4B5F2')):
        x = -122 + i * 122
        p.solid(oval(x, -204, 54, 13), c, 5)
        p.solid(path('M', x - 32, -205, 'C', x - 30, -262, x + 30, -262, x + 32, -205, 'Z'), c, 8)
        p.fill(rounded(x - 32, -216, 64, 11, 4), '#FFFFFF', .7)
        for s in (-1, 1):
            with p.moved(x + s * 23, -50, flip=s < 0):
                p.solid(curve([(-20, -4), (-19, -44), (-4, -42), (4, -22), (20, -14), (21, -3)], swing=.7),
                        ('#C4B5F2', '#F7C88C', '#F3A8C4')[i], 5)
        h = (62, 90, 74)[(i + (side > 0)) % 3]
        c = ('#A9DDD8', '#F3A8C4', '#F7D79A')[i]
        p.solid(rounded(x - 46, 96 - h, 92, h, 8), c, 7)
        p.solid(rounded(x - 51, 96 - h - 6, 102, 24, 7), lighter(c, .3), 5)
        p.fill(rounded(x - 7, 96 - h, 14, h, 2), '#FFFFFF', .8)


def boutique_floor():
    p = stage()
    boards(p, '#F7C39B', '#E2A07E')
    p.floor_shadow(0, 420, 760, 150, .2)
    p.solid(oval(0, 400, 720, 140), '#F58BB4', 10); p.solid(oval(0, 396, 650, 122), '#FFD9E6', 6)
    p.solid(oval(0, 394, 590, 108), '#F9A6C6', 6)
    for i in range(36):
        a = i * math.tau / 36
        p.fill(oval(math.cos(a) * 685, 398 + math.sin(a) * 131, 9, 5), '#FFFFFF', .85)
    p.save('boutique-floor.svg', centre=(0, 0))


def boutique_near():
    """A rail with dresses at the left, a stool and flowers at the right: so near that they are cut off."""
    p = Picture(560, 900, origin=(40, 860))
    p.floor_shadow(180, -10, 250, 24)
    for x in (60, 380): p.rod(path('M', x, -8, 'L', x, -760), 18, GOLD)
    p.rod(path('M', 0, -760, 'L', 400, -760), 18, GOLD)
    p.solid(oval(404, -760, 20), SUN, 6)
    for x, c, long in ((60, TEAL, 470), (150, PINK, 540), (246, SUN, 430), (336, VIOLET, 510)):
        p.line(path('M', x, -744, 'C', x + 18, -772, x - 14, -790, x - 10, -764), '#A9783F', 7)
        for s in (-1, 1):
            p.solid(curve([(x + s * 30, -726), (x + s * 62, -700), (x + s * 66, -664), (x + s * 40, -652), (x + s * 28, -690)]),
                    lighter(c, .25), 7)
        dress = path('M', x - 38, -730, 'C', x - 22, -700, x + 22, -700, x + 38, -730, 'L', x + 46, -700, 'C', x + 40, -640, x + 34, -600,
                     x + 30, -570, 'C', x + 40, -520, x + 62, -480, x + 82, -740 + long, 'C', x + 30, -718 + long, x - 30, -718 + long,
                     x - 82, -740 + long, 'C', x - 62, -480, x - 40, -520, x - 30, -570, 'C', x - 34, -600, x - 40, -640, x - 46, -700, 'Z')
        p.cloth(dress, c, 4, 12)
        p.solid(rounded(x - 35, -586, 70, 22, 9), lighter(c, .5), 5)
        p.solid(oval(x, -575, 13), GOLD, 4)
    p.save('boutique-rail.svg', foot=(0, 0))


def theatre_back():
    p = stage()
    p.fill(sheet(-W / 2, -H / 2, W, H / 2 + FLOOR), [(0, '#4A2C8C'), (.55, '#7C4FC4'), (1, '#E48BC6')])
    for i in range(80):
        x, y = -1260 + (i * .618 % 1) * 2520, -600 + (i * .7549 % 1) * 560
        p.fill(star(x, y, 4 + i % 5 * 2.6, .35, 4, .05), '#FFF3C8', .35 + i % 3 * .2)
    for i, (x, h) in enumerate(((-1150, 190), (-960, 270), (-790, 160), (-590, 300), (-400, 210), (-190, 260), (30, 180), (230, 290),
                                (430, 200), (620, 320), (830, 190), (1000, 250), (1180, 170))):
        p.fill(rounded(x - 92, FLOOR - h, 184, h + 40, 14), [(0, '#6B45B8', .75), (1, '#B871C9', .75)])
        for k in range(6):
            p.fill(rounded(x - 62 + k % 3 * 46, FLOOR - h + 28 + k // 3 * 58, 26, 32, 7), '#FFE08A', .5 if (k + i) % 3 else .9)
    p.save('theatre-back.svg', centre=(0, 0))


def theatre_floor():
    p = stage()
    boards(p, '#D98A5C', '#A9603F')
    for x, w in ((-560, 420), (0, 520), (560, 420)): p.glow(x, 390, w, 110, '#FFF0B0', .75)
    p.save('theatre-floor.svg', centre=(0, 0))


def theatre_front():
    """Curtains at the sides and above; lamps along the edge of the stage."""
    p = stage()
    for side in (False, True): drape(p, (W / 2 + 10) * (1 if side else -1), 560, '#E23B6E', bottom=470, flip=side)
    for i in range(-6, 7):                                                     # scallops
        x = i * 200
        p.cloth(path('M', x - 108, -H / 2, 'L', x + 108, -H / 2, 'L', x + 108, -440, 'C', x + 60, -360, x - 60, -360, x - 108, -440, 'Z'),
                '#C92C5F' if i % 2 else '#E23B6E', 5, 12)
        p.line(path('M', x - 106, -436, 'C', x - 58, -358, x + 58, -358, x + 106, -436), GOLD, 11)
    p.solid(sheet(-W / 2, 498, W, 130), '#8F4FB8', 10)
    p.fill(sheet(-W / 2, 494, W, 12), '#FFD56B')
    for i in range(-11, 12): p.solid(rounded(i * 116 - 42, 528, 84, 74, 20), '#A964CE', 7); p.bulb(i * 116, 502, 15)
    p.save('theatre-front.svg', centre=(0, 0))


for draw in (boutique_back, boutique_floor, boutique_near, theatre_back, theatre_floor, theatre_front): draw()
write_pieces()

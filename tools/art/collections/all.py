"""The gallery in the evening: a hall with a ledge on which the pictures stand, frames for them, and what stands in front.   python3
all.py"""
import sys; sys.path.append(sys.path[0] + '/../kit')
from draw import *
Picture.folder = ART / 'minigames/fashion/collections'

W, H, FLOOR = 2600, 1240, 330
SILK, DEEP, BRASS, VELVET = '#14707A', '#0B2E52', '#E0A040', '#B01F4C'


def arch(x, y, w, h):
    return path('M', x - w / 2, y + h, 'L', x - w / 2, y + w / 2, 'C', x - w / 2, y - w * .17, x + w / 2, y - w * .17, x + w / 2, y + w / 2,
                'L', x + w / 2, y + h, 'Z')


def column(p, x):
    """Rosy marble, lit from the middle of the hall."""
    s = 1 if x < 0 else -1
    p.fill(sheet(x - 74, -H / 2, 148, FLOOR + H / 2), DEEP, .4)
    stops = [(0, '#6A3F78'), (.35, '#B9788F'), (.72, '#FFD9BE'), (1, '#C98A90')]
    p.fill(sheet(x - 54, -H / 2, 108, FLOOR + H / 2), p.gradient(stops if s > 0 else [(1 - k, c) for k, c in reversed(stops)], 0, 0, 1, 0))
    for k in (-30, -10, 10, 30): p.line(path('M', x + k, -424, 'L', x + k, FLOOR - 70), '#7A4070', 5, .28)
    for y, w, h in ((-452, 150, 30), (-424, 126, 16), (FLOOR - 78, 126, 18), (FLOOR - 60, 156, 64)):
        p.solid(rounded(x - w / 2, y, w, h, 8), BRASS if h < 20 else '#F2BFAE', 6)


def window(p, x):
    """The town's park in the blue hour, between velvet curtains."""
    w, y, h = 330, -404, 590; pane = arch(x, y, w, h); dice = random.Random(x)
    p.solid(arch(x, y - 26, w + 52, h + 30), BRASS, 10)
    p.fill(pane, [(0, '#14246E'), (.4, '#3B4FA8'), (.66, '#9A6CC0'), (.82, '#FF9E9A'), (1, '#FFC98A')])
    with p.inside(pane):
        p.fill(' '.join(star(x + dice.uniform(-150, 150), dice.uniform(-370, -120), dice.uniform(2.5, 6), .4, 4) for _ in range(26)),
               '#FFF3C8', .9)
        if x > 0:
            p.glow(x + 42, -240, 110, colour='#FFF3C8', opacity=.5)
            p.fill(path('M', x + 62, -286, 'C', x + 8, -270, x + 8, -208, x + 62, -192, 'C', x + 36, -216, x + 36, -262, x + 62, -286, 'Z'),
                   '#FFF6D8')
        for c, low, r in (('#6A4FA0', 96, 44), ('#2F3A80', 140, 52), ('#16305E', 186, 50)):
            p.fill(' '.join(oval(x - 190 + i * 42, low + dice.uniform(-26, 22), r * dice.uniform(.7, 1.1), r * 1.3) for i in range(10)), c)
        p.fill(' '.join(oval(x + dice.uniform(-150, 150), dice.uniform(70, 176), 3.4) for _ in range(16)), '#FFD98A')
    p.line(' '.join((path('M', x, y, 'L', x, y + h), path('M', x - w / 2, -222, 'L', x + w / 2, -222), path('M', x - w / 2, -20,
        'L', x + w / 2, -20))), '#8C5A3C', 11)
    p.line(' '.join((path('M', x - 2, y, 'L', x - 2, y + h), path('M', x - w / 2, -225, 'L', x + w / 2, -225), path('M', x - w / 2, -23,
        'L', x + w / 2, -23))), '#F2C478', 4)
    for s in (-1, 1):                                       # held by golden cords
        a, b = x + s * 214, x + s * 70
        curtain = path('M', a, -440, 'L', b, -440, 'C', b, -250, x + s * 130, -90, x + s * 168, -60, 'C', x + s * 150, 20, x + s * 140, 110,
                       x + s * 136, 196, 'L', a, 196, 'Z')
        p.fill(curtain, p.gradient([(0, '#5A123F'), (.4, VELVET), (.7, '#E24468'), (1, '#7A1845')] if s > 0 else [(0, '#7A1845'),
            (.3, '#E24468'), (.6, VELVET), (1, '#5A123F')], 0, 0, 1, 0))
        with p.inside(curtain):
            p.line(' '.join(path('M', x + s * k, -440, 'C', x + s * (k + 6), -260, x + s * (k * .4 + 122), -110, x + s * (k * .25 + 150),
                                 -60, 'C', x + s * (k * .3 + 138), 30, x + s * (k * .4 + 118), 120, x + s * (k * .45 + 110), 196)
                            for k in (96, 124, 152, 180)), '#4A0F3A', 8, .4)
        p.line(path('M', x + s * 160, -70, 'L', x + s * 216, -52), BRASS, 15); p.solid(oval(x + s * 176, -62, 11), SUN, 4)
    top = path('M', x - 222, -452, 'L', x + 222, -452, 'L', x + 222, -396, 'C', x + 170, -340, x + 110, -350, x + 74, -392, 'C', x + 40,
               -340, x - 40, -340, x - 74, -392, 'C', x - 110, -350, x - 170, -340, x - 222, -396, 'Z')
    p.fill(top, [(0, '#7A1845'), (1, '#D63660')])
    p.line(path('M', x + 222, -396, 'C', x + 170, -340, x + 110, -350, x + 74, -392, 'C', x + 40, -340, x - 40, -340, x - 74, -392,
                'C', x - 110, -350, x - 170, -340, x - 222, -396), SUN, 7)


def room():
    """The hall of pictures in the evening. 0, 0 is the middle of the screen."""
    p = Picture(W, H, origin=(W / 2, H / 2)); wall = sheet(-W / 2, -H / 2, W, FLOOR + H / 2)
    p.fill(wall, [(0, DEEP), (.4, '#125A70'), (1, SILK)])
    leaf = p.define('<path id="@" d="%s"/>' % path('M', 0, -34, 'C', 22, -18, 22, 10, 0, 30, 'C', -22, 10, -22, -18, 0, -34, 'Z'))
    for row in range(7):
        for k in range(-9, 10):
            x, y = k * 148 + (74 if row % 2 else 0), -410 + row * 92
            if abs(abs(x) - 480) > 200:
                for turn in (-42, 0, 42): p.body.append('<use xlink:href="#%s" transform="translate(%d %d) rotate(%d) translate(0 -26) scale(.62)" fill="#5CC4B4" fill-opacity=".2"/>' % (leaf, x, y, turn))
    p.glow(0, -120, 560, 480, '#FFD98A', .5)
    for x in (-480, 480): window(p, x)
    for x in (-1010, 1010):
        p.glow(x, -160, 260, 330, '#FFC27A', .5); p.solid(rounded(x - 10, -150, 20, 90, 8), BRASS, 5)
        [p.bulb(x + k, -168, 20) for k in (-34, 34)]
        p.rod(path('M', x - 34, -146, 'C', x - 30, -110, x + 30, -110, x + 34, -146), 9, BRASS)
    p.fill(sheet(-W / 2, 196, W, FLOOR - 196), [(0, '#0F4660'), (1, '#0B2E52')]); p.solid(sheet(-W / 2 - 20, 176, W + 40, 24), BRASS, 6)
    for k in range(-8, 9): p.line(rounded(k * 170 - 70, 216, 140, 76, 12), BRASS, 4, .7)
    for x in (-772, 772, -1230, 1230): column(p, x)
    p.solid(sheet(-W / 2 - 20, -H / 2, W + 40, 144), '#0E3C5C', 9)
    p.solid(sheet(-W / 2 - 20, -482, W + 40, 22), BRASS, 5); p.contact(-W / 2, -460, W, 30, .4)
    # polished walnut, which mirrors the windows and the light
    p.fill(sheet(-W / 2, FLOOR, W, H / 2 - FLOOR), [(0, '#5A2440'), (.3, '#9C4A44'), (1, '#C97A50')])
    at = lambda k, v: (k * 118 * (1 + .62 * v), FLOOR + 8 + (H / 2 - FLOOR) * v ** 1.25)
    for row in range(5):
        p.fill(' '.join(path('M', *at(k, row / 5), 'L', *at(k + 1, row / 5), 'L', *at(k + 1, row / 5 + .2), 'L', *at(k, row / 5 + .2), 'Z')
                        for k in range(-12, 12) if (k + row) % 2), '#F2A66A', .2)
    for x in (-480, 480):
        p.fill(path('M', x - 150, FLOOR + 8, 'L', x + 150, FLOOR + 8, 'L', x * 1.1 + 190, H / 2, 'L', x * 1.1 - 190, H / 2, 'Z'),
               [(0, '#FFB0A0', .26), (.7, '#9A8CF0', .04), (1, '#9A8CF0', 0)])
    p.solid(sheet(-W / 2 - 20, FLOOR - 22, W + 40, 32), '#12506A', 7); p.contact(-W / 2, FLOOR + 10, W, 24, .5)
    p.fill(oval(0, FLOOR + 196, 650, 96), '#3A1038', .5); p.solid(oval(0, FLOOR + 182, 640, 90), VELVET, 10)
    p.line(oval(0, FLOOR + 182, 596, 78), SUN, 8, .9); p.line(oval(0, FLOOR + 182, 570, 71), '#FF9AA8', 4, .6)
    p.glow(0, FLOOR + 150, 420, 80, '#FFE0A0', .55)
    p.save('gallery-room.svg', corner=(-960, -540), swings=[(-480, -470), (480, -470)], glows=[(-534, -134), (424, -170)])
    p = Picture(240, 230, origin=(120, 0))                  # a lamp of crystal
    p.rod(path('M', 0, 0, 'L', 0, 74), 8, BRASS); p.glow(0, 112, 118, 106, '#FFE6A0', .8)
    for s in (-1, 1):
        for r in (44, 86):
            p.rod(path('M', 0, 78, 'C', s * r * .4, 150, s * r, 146, s * r, 112), 7, BRASS)
            p.fill(rounded(s * r - 6, 84, 12, 26, 4), '#FFF6E2')
            p.fill(path('M', s * r, 56, 'C', s * r + 12, 74, s * r + 7, 86, s * r, 86, 'C', s * r - 7, 86, s * r - 12, 74, s * r, 56, 'Z'),
                   [(0, '#FFFDE8'), (1, '#FFB545')])
    p.solid(oval(0, 88, 17, 22), SUN, 5)
    for x, y in ((-86, 142), (-44, 154), (0, 160), (44, 154), (86, 142), (-65, 150), (65, 150), (-22, 160), (22, 160)):
        p.line(path('M', x, y - 16, 'L', x, y), '#FFE9B8', 2)
        p.solid(path('M', x, y - 3, 'L', x + 7, y + 10, 'L', x, y + 28, 'L', x - 7, y + 10, 'Z'), '#BFE9FF', 3)
    p.save('gallery-swings.svg', hang=(0, 0))
    p = Picture(130, 130, origin=(65, 65)); p.glow(0, 0, 62, colour='#FFB0C8', opacity=.5)      # fireworks over the park
    for c, r, n, turn in (('#FFE08A', 54, 13, 0), ('#FF8FB4', 36, 10, .2), ('#9FE8FF', 19, 7, .1)):
        ends = [(r * math.sin(turn + i * math.tau / n), -r * math.cos(turn + i * math.tau / n)) for i in range(n)]
        p.line(' '.join(path('M', x * .66, y * .66, 'L', x, y) for x, y in ends), c, 2.6, .9)
        p.fill(' '.join(oval(x, y + 1, 3.2) for x, y in ends), lighter(c, .4))
    p.save('gallery-glows.svg', middle=(0, 0))


def dog():
    """The gallery's dog has seen all the pictures, and sleeps on a round stool."""
    p = Picture(300, 220, origin=(150, 196)); fur, dark = '#C9794A', '#7A3A3A'
    p.floor_shadow(4, 2, 132, 16, .6)
    for x in (-84, 84): p.solid(rounded(x - 10, -24, 20, 26, 5), BRASS, 4)
    p.solid(rounded(-122, -74, 244, 56, 24), '#2E8F98', 9); p.solid(oval(0, -72, 122, 25), '#3FB0B0', 7)
    p.line(dashes(path('M', -112, -34, 'L', 112, -34), 3, 13), SUN, 9)
    p.line(path('M', 84, -96, 'C', 124, -92, 118, -64, 74, -66), darker(fur, .12), 14)
    body = curve([(-70, -78), (-54, -120), (0, -142), (58, -132), (94, -100), (82, -68), (0, -60)])
    p.solid(body, fur, 10, light=.4)
    p.solid(curve([(30, -66), (40, -104), (76, -106), (92, -80), (68, -62)]), fur, 6, light=.4)
    head = curve([(-116, -78), (-102, -98), (-80, -108), (-60, -128), (-26, -124), (-12, -94), (-30, -68), (-76, -62)])
    p.solid(head, lighter(fur, .1), 8, light=.4)
    p.solid(curve([(-40, -122), (-18, -122), (0, -92), (-8, -60), (-28, -62), (-38, -90)]), dark, 6)
    p.solid(oval(-114, -86, 11, 9), '#3A1A3A', 3)
    p.line(path('M', -76, -98, 'C', -72, -91, -62, -91, -58, -98), '#3A1A3A', 4.5)
    p.line(path('M', -106, -74, 'C', -98, -68, -86, -68, -80, -74), '#3A1A3A', 3.4)
    p.fill(oval(-62, -82, 9, 6), '#FF8E7E', .6)
    p.save('dog.svg', foot=(0, 0))


def ledge():
    """The ledge on which the pictures stand: 0, 0 is its upper face."""
    p = Picture(2800, 130, origin=(1400, 30))
    p.fill(rounded(-1400, 24, 2800, 70, 8), [(0, PLUM, .3), (1, PLUM, 0)])
    p.solid(rounded(-1420, -24, 2840, 32, 6), '#FFEBD2', 5); p.solid(rounded(-1420, 4, 2840, 38, 10), '#E8A764', 9)
    p.fill(rounded(-1400, 10, 2800, 7, 3), '#FFFFFF', .45)
    p.save('ledge.svg', joint=(0, 0))


def lamp():
    """A picture light."""
    p = Picture(1100, 900, origin=(550, 60))
    cone = polygon([(-130, 10), (130, 10), (520, 820), (-520, 820)], 60)
    p.fill(cone, [(0, '#FFE6A0', .6), (.6, '#FFE6A0', .16), (1, '#FFE6A0', 0)])
    p.rod(path('M', 0, -56, 'L', 0, -20), 14, GOLD)
    p.solid(polygon([(-96, -26), (96, -26), (136, 14), (-136, 14)], 14), GOLD, 8); p.fill(rounded(-122, 6, 244, 12, 6), '#FFFBE2')
    p.save('lamp.svg', centre=(0, 0))


def frame(i, colour, inner, corner):
    """A frame with its back, a plate for the name, and flourishes of its own."""
    w, h = 560, 640
    p = Picture(w + 40, h + 30, origin=(w / 2 + 20, h / 2 + 10))
    p.fill(rounded(-w / 2 + 8, -h / 2 + 14, w, h, 40), PLUM, .28)
    p.solid(rounded(-w / 2, -h / 2, w, h, 40), colour, 15)
    p.line(rounded(-w / 2 + 26, -h / 2 + 26, w - 52, h - 52, 26), lighter(colour, .65), 7, .9)
    hole = rounded(-w / 2 + 52, -h / 2 + 52, w - 104, h - 150, 20)
    p.fill(rounded(-w / 2 + 46, -h / 2 + 46, w - 92, h - 138, 24), darker(colour, .35))
    p.fill(hole, p.gradient([(0, '#FFFFFF'), (.55, lighter(inner, .35)), (1, inner)], .5, .42, .75, round=True))
    with p.inside(hole): p.contact(-w / 2 + 52, -h / 2 + 52, w - 104, 22, .22)
    for sx in (-1, 1):
        for sy in (-1, 1):
            x, y = sx * (w / 2 - 30), sy * (h / 2 - 30)
            p.solid(corner(x, y, 34), lighter(colour, .5) if colour != GOLD else '#FFF1C4', 6)
    p.solid(rounded(-150, h / 2 - 90, 300, 66, 24), '#FFF6E2', 7)
    p.save(f'frame-{i}.svg', centre=(0, 0))


def petals(x, y, r):
    return ' '.join(oval(x + math.sin(k * 2 * math.pi / 5) * r * .56, y - math.cos(k * 2 * math.pi / 5) * r * .56, r * .42)
                    for k in range(5))


def hair():
    """A frame of scallops that lies over a square portrait, and the back of an empty one."""
    p = Picture(600, 670, origin=(300, 320))
    hole = rounded(-206, -216, 412, 412, 70)
    p.line(rounded(-232, -236, 480, 480, 84), PLUM, 60, .22)
    for k in range(-3, 4):
        for s in (-1, 1):
            p.solid(oval(k * 72, -10 + s * 250, 40), '#F98FB2' if k % 2 else '#FFD6E4', 7)
            p.solid(oval(s * 250, -10 + k * 72, 40), '#F98FB2' if k % 2 else '#FFD6E4', 7)
    p.line(rounded(-228, -238, 456, 456, 84), darker(GOLD, .25), 62)
    p.line(rounded(-228, -238, 456, 456, 84), GOLD, 50); p.line(rounded(-238, -248, 476, 476, 92), lighter(GOLD, .7), 7)
    p.solid(heart(0, -262, 40), PINK, 8)
    p.solid(polygon([(-120, 262), (120, 262), (150, 336), (-150, 336)], 16), '#E8A764', 8)     # the frame's foot
    p.save('hair-frame.svg', centre=(0, 0))
    p = Picture(480, 480, origin=(240, 240))
    p.fill(rounded(-226, -226, 452, 452, 40), p.gradient([(0, '#FFFFFF'), (.6, '#FFE1EC'), (1, '#F7B4CC')], .5, .4, .8, round=True))
    p.fill(curve([(0, -146), (96, -122), (134, -30), (128, 90), (84, 128), (64, 60), (70, -30), (0, -64), (-70, -30), (-64, 60), (-84, 128),
                  (-128, 90), (-134, -30), (-96, -122)]), '#EE9DBB', .6)
    p.save('hair-back.svg', centre=(0, 0))


def photo():
    """A print without a picture yet."""
    p = Picture(600, 740, origin=(300, 360))
    p.fill(rounded(-262, -320, 540, 680, 20), PLUM, .26); p.solid(rounded(-270, -334, 540, 680, 20), '#FFFDF8', 8)
    hole = rounded(-232, -296, 464, 540, 12)
    p.fill(hole, [(0, '#86A8F0'), (1, '#D6A0E8')])
    p.solid(rounded(-110, -92, 220, 150, 34), '#FFFFFF', 6, shade=.1); p.solid(rounded(-46, -120, 92, 40, 14), '#FFFFFF', 4, shade=.1)
    p.solid(oval(0, -16, 54), '#B9C9F2', 7); p.fill(oval(0, -16, 30), '#8FA3E6')
    p.fill(oval(-10, -28, 9), '#FFFFFF', .9); p.fill(oval(80, -62, 9), '#FFD56B')
    p.save('photo-empty.svg', centre=(0, 0))


def front():
    """A rope on golden posts, near the viewer; and a plant."""
    p = Picture(560, 420, origin=(280, 390))
    for s in (-1, 1):
        p.floor_shadow(s * 200, 0, 62, 11); p.solid(rounded(s * 200 - 46, -22, 92, 26, 12), GOLD, 6)
        p.rod(path('M', s * 200, -20, 'L', s * 200, -290), 20, GOLD); p.solid(oval(s * 200, -308, 24), SUN, 6)
    rope = path('M', -200, -266, 'C', -120, -130, 120, -130, 200, -266)
    p.line(rope, '#8E1F4D', 34); p.line(rope, '#D93A6B', 26)
    with p.moved(-3, -6): p.line(rope, '#FF9DB8', 7, .8)
    p.save('rope.svg', foot=(0, 0))


def logo():
    """The mark of the house on every plate."""
    p = Picture(64, 64, origin=(32, 32))
    p.solid(star(0, 1, 29), GOLD, 5); p.fill(star(-5, -5, 10, .3, 4), '#FFFFFF', .9)
    p.save('logo.svg', centre=(0, 0))


logo(); room(); dog(); ledge(); lamp(); hair(); photo(); front()
for i, look in enumerate(((GOLD, '#FFE3EE', star), (PINK, '#FFF0C9', heart), ('#8F7BF0', '#DFF3FF', star), (TEAL, '#FFE4D6', petals),
                          ('#D98B5A', '#E6F7DD', petals))):
    frame(i, *look)
write_pieces()

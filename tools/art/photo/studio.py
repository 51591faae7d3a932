"""The photographer's studio around the paper: wall, floor and lamps. 0, 0 is the middle of the screen."""
from common import *

W, H, FLOOR = 2600, 1240, 210


def back():
    p = Picture(W, H, origin=(W / 2, H / 2))
    p.fill(sheet(-W / 2, -H / 2, W, H), [(0, '#C9C1F2'), (.5, '#E3D6F8'), (1, '#F7E3F1')])
    for x in range(-1300, 1300, 200): p.fill(rounded(x + 8, -H / 2, 184, H / 2 + FLOOR - 150, 10), '#FFFFFF', .16)
    p.fill(sheet(-W / 2, FLOOR - 130, W, 130), [(0, '#B7A7EC'), (1, '#A18FDF')]); p.solid(sheet(-W / 2, FLOOR - 146, W, 18), '#FFF6F2', 5); p.solid(sheet(-W / 2, FLOOR - 22, W, 26), '#FFF6F2', 6)
    for x, y, w, h, c, t in ((-1120, -250, 190, 240, PINK, -2), (-860, -330, 150, 190, TEAL, 2), (-850, -110, 170, 140, SUN, -1), (870, -300, 190, 240, VIOLET, 2), (1120, -360, 150, 180, CORAL, -2), (1110, -140, 180, 150, SKY, 1)):
        with p.moved(x, y, t):
            p.fill(rounded(-w / 2 + 6, -h / 2 + 9, w, h, 8), PLUM, .13); p.solid(rounded(-w / 2, -h / 2, w, h, 8), '#FFFBF6', 5)
            inner = rounded(-w / 2 + 14, -h / 2 + 14, w - 28, h - 28, 5)
            p.fill(inner, [(0, mix(c, WHITE, .72)), (1, mix(c, WHITE, .45))])
            with p.inside(inner): p.fill(oval(0, h * .02, w * .17), mix(c, WHITE, .2)); p.fill(oval(0, h * .46, w * .3, h * .3), mix(c, WHITE, .1))
    p.fill(sheet(-W / 2, FLOOR, W, H / 2 - FLOOR), [(0, '#C99CA6'), (.4, '#E3B9B4'), (1, '#F6D6C6')])
    y, high = FLOOR, 44
    for row in range(6):
        p.line(path('M', -W / 2, y, 'L', W / 2, y), '#A86F86', 2.5, .3)
        for i in range(-6, 7): x = (i + row % 2 * .5) * 340 * (1 + row * .16); p.line(path('M', x, y, 'L', x * 1.05, y + high), '#A86F86', 2.5, .22)
        y, high = y + high, high * 1.3
    p.contact(-W / 2, FLOOR, W, 36, .18)
    p.save('back.svg', centre=(0, 0))


def stand():
    """Holds the paper: two posts and the roll above. 0, 0 is between the doll's feet."""
    p = Picture(1120, 1130, origin=(560, 900))
    p.floor_shadow(0, 152, 540, 60, .4)
    for x in (-510, 510):
        for d in (-40, 40): p.rod(path('M', x, 80, 'L', x + d, 150), 10, '#8D7BC9')
        p.rod(path('M', x, 120, 'L', x, -830), 14, '#A797DC')
    p.rod(path('M', -534, -806, 'L', 534, -806), 34, '#F8D9B4')
    for x in (-534, 534): p.solid(oval(x, -806, 25), GOLD, 6)
    p.save('stand.svg', foot=(0, 0))


def softbox():
    """At the right it is mirrored."""
    p = Picture(470, 1010, origin=(190, 960))
    p.floor_shadow(0, 4, 130, 20, .5)
    for d in (-90, 90, 8): p.rod(path('M', 0, -90, 'L', d, 0), 12, '#8C7CC8')
    p.rod(path('M', 0, -70, 'L', 0, -640), 15, '#9C8CD6')
    with p.moved(20, -690, 12):
        p.glow(90, 10, 170, 210, '#FFF6D2', .6)
        p.solid(polygon([(-60, -50), (40, -170), (40, 190), (-60, 60)], 12), '#7F6CC0', 9)
        p.solid(polygon([(30, -190), (96, -160), (96, 180), (30, 212)], 14), '#9585D2', 7)
        p.fill(polygon([(48, -164), (90, -142), (90, 162), (48, 186)], 10), [(0, '#FFFFFF'), (1, '#FFF0C4')])
        p.solid(rounded(-110, -26, 62, 62, 14), '#B3A5E6', 6)
    p.save('softbox.svg', foot=(0, 0))


def all_studio(): back(); stand(); softbox()

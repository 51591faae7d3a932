"""The photographer's studio around the paper: wall, floor and lamps. 0, 0 is the middle of the screen."""
from common import *

W, H, FLOOR = 2600, 1240, 210


def camera(p, x, y, s, c):
    with p.moved(x, y, 0, s):
        p.solid(rounded(-20, -74, 40, 20, 6), c, 4); p.solid(rounded(-50, -62, 100, 64, 12), c, 7)
        p.fill(rounded(-50, -40, 100, 22, 1), lighter(c, .5), .7); p.solid(oval(4, -28, 25), '#EFE3FF', 5)
        p.fill(oval(4, -28, 17), p.gradient([(0, '#8FE0FF'), (.5, '#3F5CC0'), (1, '#1A1048')], .4, .34, .7, round=True))
        p.bulb(-34, -48, 6)


def back():
    """The purple boutique after closing time: only the lamps are on."""
    p = Picture(W, H, origin=(W / 2, H / 2)); deep = '#1E0F52'
    p.fill(sheet(-W / 2, -H / 2, W, H), [(0, '#2A1468'), (.45, '#5A2AA0'), (.7, '#8F429E')])
    for x in range(-1300, 1300, 130): p.fill(rounded(x + 6, -H / 2, 118, H / 2 + FLOOR - 150, 10), '#FFFFFF', .045)
    for x in (-700, 700): p.glow(x, -260, 560, 520, '#FFC58F', .62)
    p.fill(sheet(-W / 2, FLOOR - 130, W, 130), [(0, '#5A2A94'), (1, '#3A1A74')])
    p.solid(sheet(-W / 2, FLOOR - 146, W, 18), GOLD, 5); p.solid(sheet(-W / 2, FLOOR - 16, W, 20), GOLD, 5)
    for x, y, w, h, c, t in ((-1120, -330, 180, 220, PINK, -2), (-886, -400, 140, 170, TEAL, 2), (-620, -400, 150, 180, SUN, -2),
                             (620, -400, 150, 180, CORAL, 2), (886, -400, 140, 170, VIOLET, -2), (1120, -330, 180, 220, SKY, 1)):
        with p.moved(x, y, t):
            p.fill(rounded(-w / 2 + 8, -h / 2 + 14, w, h, 8), deep, .5); p.solid(rounded(-w / 2, -h / 2, w, h, 8), '#FFE9C4', 5)
            inner = rounded(-w / 2 + 12, -h / 2 + 12, w - 24, h - 24, 5); p.fill(inner, [(0, lighter(c, .35)), (1, darker(c, .25))])
            with p.inside(inner):
                p.glow(0, -h * .1, w * .5, h * .4, '#FFF6CC', .6); p.fill(oval(0, h * .02, w * .17), mix(c, deep, .5))
                p.fill(oval(0, h * .46, w * .3, h * .3), mix(c, deep, .5))
    for side in (-1, 1):                                                        # shelves of old cameras, and props for photos
        x = side * 720; p.contact(x - 200, -148, 400, 40, .5); p.solid(rounded(x - 210, -166, 420, 20, 8), '#C9783F', 5)
        for k, c in enumerate((PINK, TEAL, VIOLET) if side < 0 else (SKY, CORAL, GOLD)):
            camera(p, x - 130 + k * 130, -166, (.9, .74, 1)[k], c)
        x = side * 1010; p.solid(rounded(x - 110, 60, 220, 170, 16), '#A8408F', 9)
        p.solid(rounded(x - 118, 50, 236, 26, 10), GOLD, 5)
        [p.solid(oval(x - 70 + k * 46, 40 - k % 2 * 14, 36), c, 6) for k, c in enumerate(('#FF8FB8', '#FFD25E', '#6FD8E0', '#FF7A6A'))]
    p.fill(sheet(-W / 2, FLOOR, W, H / 2 - FLOOR), [(0, '#5E2468'), (.4, '#98486E'), (1, '#C9766E')])
    p.floor_tiles(FLOOR, W, 44, rows=6, growth=1.3, colour=deep, opacity=.32)
    for x in (-640, 640): p.glow(x, FLOOR + 130, 420, 150, '#FFD09A', .55)
    p.contact(-W / 2, FLOOR, W, 36, .4)
    p.save('back.svg', centre=(0, 0))


def stand():
    """The stand that holds the paper: two posts and the roll above. 0, 0 is between the doll's feet."""
    p = Picture(1120, 1130, origin=(560, 900))
    p.floor_shadow(0, 152, 540, 60, .4)
    for x in (-510, 510):
        for d in (-40, 40): p.rod(path('M', x, 80, 'L', x + d, 150), 10, '#2F1A6E')
        p.rod(path('M', x, 120, 'L', x, -830), 14, '#4A2F94')
    p.rod(path('M', -534, -806, 'L', 534, -806), 34, '#F8D9B4')
    for x in (-534, 534): p.solid(oval(x, -806, 25), GOLD, 6)
    p.save('stand.svg', foot=(0, 0))


def softbox():
    """A lamp in a soft box; the one at the right is mirrored."""
    p = Picture(470, 1010, origin=(190, 960))
    p.floor_shadow(0, 4, 130, 20, .5)
    for d in (-90, 90, 8): p.rod(path('M', 0, -90, 'L', d, 0), 12, '#2F1A6E')
    p.rod(path('M', 0, -70, 'L', 0, -640), 15, '#4A2F94')
    with p.moved(20, -690, 12):
        p.glow(90, 10, 190, 230, '#FFF0B8', .9)
        p.solid(polygon([(-60, -50), (40, -170), (40, 190), (-60, 60)], 12), '#3A2384', 9)
        p.solid(polygon([(30, -190), (96, -160), (96, 180), (30, 212)], 14), '#5A3AA8', 7)
        p.fill(polygon([(48, -164), (90, -142), (90, 162), (48, 186)], 10), [(0, '#FFFFFF'), (1, '#FFF0C4')])
        p.solid(rounded(-110, -26, 62, 62, 14), '#F0417C', 6)
    p.save('softbox.svg', foot=(0, 0))


def all_studio(): back(); stand(); softbox()

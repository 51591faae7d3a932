"""The cabin: boards that glow like honey, a small window to a snowy wood, lamps, and the benches."""
from common import *


def fir(p, x, y, h, colour, snow=True):
    for k in range(3):
        w, top = h * (.2 + .1 * k), y - h + h * .25 * k
        p.fill(polygon([(x, top), (x + w, top + h * .42), (x - w, top + h * .42)], 8), colour)
        if snow: p.fill(polygon([(x, top), (x + w * .5, top + h * .2), (x + w * .1, top + h * .15), (x - w * .2, top + h * .22), (x - w * .5, top + h * .2)], 5), '#F4FBFF', .9)


def window(p, x, y, w, h):
    frame = rounded(x - w / 2 - 26, y - h / 2 - 26, w + 52, h + 52, 44)
    with p.moved(5, 12): p.fill(frame, PLUM, .2)
    p.solid(frame, '#C98250', 12)
    pane = rounded(x - w / 2, y - h / 2, w, h, 26)
    p.fill(pane, [(0, '#7FC6F2'), (.6, '#C9E9FA'), (1, '#FFE3D0')])
    with p.inside(pane):
        p.glow(x + w * .25, y - h * .16, w * .34, colour='#FFF6D0', opacity=.9)
        p.fill(curve([(x - w, y + h * .3), (x - w * .3, y + h * .1), (x + w * .2, y + h * .24), (x + w * .8, y + h * .08), (x + w, y + h), (x - w, y + h)]), '#DCEFFA')
        for a, s, c in ((-.38, .62, '#7DB6BE'), (.1, .5, '#8FC4C8'), (.42, .7, '#6FABB4'), (-.14, .86, '#4E9099')): fir(p, x + a * w, y + h * .42, h * s, c)
        p.fill(curve([(x - w, y + h * .5), (x - w * .3, y + h * .34), (x + w * .3, y + h * .4), (x + w, y + h * .3), (x + w, y + h), (x - w, y + h)]), '#FFFFFF')
        p.fill(polygon([(x - w * .5, y + h * .2), (x - w * .1, y - h * .5), (x + w * .08, y - h * .5), (x - w * .32, y + h * .5), (x - w * .5, y + h * .5)], 2), '#FFFFFF', .24)
    for a, b in (((x, y - h / 2), (x, y + h / 2)), ((x - w / 2, y), (x + w / 2, y))): p.line(path('M', *a, 'L', *b), '#C98250', 13); p.line(path('M', a[0] - 3, a[1] - 3, 'L', b[0] - 3, b[1] - 3), '#F6CB9A', 3, .7)
    p.solid(rounded(x - w / 2 - 44, y + h / 2 + 16, w + 88, 26, 11), HONEY, 7); p.contact(x - w / 2 - 30, y + h / 2 + 41, w + 60, 20, .28)


def lamp(p, x, y, s=1):
    """A corner lamp behind thin slats."""
    p.glow(x, y, 330 * s, colour='#FFE9A6', opacity=.75)
    with p.moved(x, y, 0, s):
        p.fill(rounded(-50, -58, 112, 140, 26), PLUM, .16)
        shade = polygon([(-44, -72), (44, -72), (62, 66), (-62, 66)], 14)
        p.fill(shade, p.gradient([(0, '#FFFFFF'), (.45, '#FFF1B4'), (1, '#FFC45C')], .5, .5, .62, round=True))
        with p.inside(shade):
            for i in range(-3, 4): p.rod(path('M', i * 14, -78, 'L', i * 21, 76), 6, '#D08D58')
        for y0, w in ((-78, 96), (58, 136)): p.solid(rounded(-w / 2, y0, w, 16, 7), BARK, 5)


def roll(p, x, y, c, r=27):
    p.solid(rounded(x - r * 2, y - r, r * 4, r * 2, r), c, 7); p.solid(oval(x - r * 1.05, y, r * .92, r), lighter(c, .34), 4)
    p.line(curve([(x - r, y), (x - r * .8, y - r * .3), (x - r * .6, y), (x - r, y + r * .45), (x - r * 1.5, y), (x - r, y - r * .6)], False), darker(c, .3), 3, .5)


def shelf(p, x, y, w):
    p.contact(x - w / 2 + 10, y + 20, w - 20, 24, .3); p.solid(rounded(x - w / 2, y, w, 24, 9), HONEY, 6)
    for a in (x - w * .36, x + w * .36): p.solid(taper(a, y + 22, 22, 10, 42, 5), BARK, 4, True)


def slats(p, x, y, w, h, top, colour=TIMBER):
    """A bench board: bright slats above, a front edge below."""
    p.contact(x + 12, y + h - 4, w - 24, 34, .36)
    p.solid(rounded(x, y, w, h, 14), colour, 9)
    p.fill(rounded(x + 6, y + 3, w - 12, top, 11), [(0, lighter(colour, .45)), (1, lighter(colour, .72))])
    for i in (1, 2): p.line(path('M', x + 14, y + 3 + i * top / 3, 'L', x + w - 14, y + 3 + i * top / 3), BARK, 3, .28)


def back():
    p = Picture(2600, 1240, origin=(1300, 620))
    p.fill(rounded(-1300, -620, 2600, 1240, 1), '#D08F58')
    for r in range(13):                                                     # boards
        y, c = -620 + r * 70, mix('#F8CF98', '#EDB679', (r * 5 % 7) / 7)
        p.fill(rounded(-1300, y, 2600, 67, 3), [(0, lighter(c, .5)), (.1, c), (.88, darker(c, .05)), (1, darker(c, .26))])
        for k in range(6): grain(p, -1290 + (r * 331 + k * 437) % 2400, y + 16 + k * 7, 170 + k * 12)
        x = -1250 + r * 613 % 2500
        p.fill(oval(x, y + 35, 13, 8), BARK, .3); p.line(oval(x, y + 35, 23, 15), BARK, 2, .2)
    p.fill(rounded(-1300, -620, 2600, 940, 1), p.gradient([(0, '#FFF4CC', .5), (.5, '#FFE3A0', .12), (1, '#8A3F4F', .24)], .5, .42, .62, round=True))
    for x in (-1180, 1180): p.fill(rounded(x - 34, -620, 68, 960, 6), p.gradient([(0, '#B06A3E'), (.4, '#F6C88F'), (1, '#B9713F')], 0, 0, 1, 0))
    window(p, -592, -318, 206, 184)
    lamp(p, 372, -350, .95); lamp(p, -1040, -300, 1); lamp(p, 1040, -330, 1)
    for x, y, w, cs in ((950, -60, 300, ('#FF9C8A', '#FFFFFF', '#7FD8D2')), (-1020, 40, 320, ('#7FD8D2', '#FFFFFF', '#FFC45C'))):
        shelf(p, x, y, w)
        for i, c in enumerate(cs): roll(p, x + (i - 1) * 96 + 12, y - 26, c, 24)
        for i in (0, 1): roll(p, x + (i - .5) * 96 + 12, y - 72, cs[i - 1], 24)
    # the upper bench, the lower one for the guest, and the floor's grating
    for i in range(33): p.solid(rounded(-1290 + i * 80, 60, 56, 120, 8), darker(TIMBER, .16), 5, True)
    slats(p, -1310, 8, 2620, 66, 40)
    p.fill(rounded(-1300, 330, 2600, 300, 1), [(0, '#BB7648'), (.3, '#D9945E'), (1, '#EDB27A')])
    for i in range(-14, 15): p.line(path('M', i * 92, 340, 'L', i * 150, 640), BARK, 5, .38)
    for i in range(33): p.solid(rounded(-1290 + i * 80, 250, 58, 112, 8), darker(TIMBER, .22), 5, True)
    p.contact(-1300, 360, 2600, 44, .36)
    slats(p, -1310, 172, 2620, 84, 50, '#F0B87C')
    p.save('back.svg', centre=(0, 0))


def table():
    """The near shelf on which oils and towel lie."""
    p = Picture(700, 330, origin=(350, 40))
    p.floor_shadow(0, 262, 340, 24)
    for x in (-276, 276): p.solid(taper(x, 30, 46, 36, 232, 8), '#B9713F', 8, True)
    p.solid(rounded(-286, 130, 572, 26, 9), '#C98250', 6)
    slats(p, -338, -22, 676, 74, 44, '#F3C086')
    for x in (-262, -150, -38, 74): p.fill(oval(x + 4, 2, 46, 8), PLUM, .24)
    p.save('table.svg', foot=(0, 0), oils=[(x, 0) for x in (-262, -150, -38, 74)], towel=(222, 2))

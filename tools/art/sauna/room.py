"""The cabin on a winter night: the stove's fire lights boards and benches, the window looks onto a snowy wood."""
from common import *

STOVE = 560, 60                                                                # where the stove's light comes from


def fir(p, x, y, h, colour, snow=True):
    for k in range(3):
        w, top = h * (.2 + .1 * k), y - h + h * .25 * k
        p.fill(polygon([(x, top), (x + w, top + h * .42), (x - w, top + h * .42)], 8), colour)
        if snow:
            p.fill(polygon([(x, top), (x + w * .5, top + h * .2), (x + w * .1, top + h * .15), (x - w * .2, top + h * .22),
                            (x - w * .5, top + h * .2)], 5), '#F4FBFF', .9)


def window(p, x, y, w, h):
    frame = rounded(x - w / 2 - 26, y - h / 2 - 26, w + 52, h + 52, 44)
    with p.moved(5, 12): p.fill(frame, PLUM, .2)
    p.solid(frame, '#C98250', 12)
    pane = rounded(x - w / 2, y - h / 2, w, h, 26)
    p.fill(pane, [(0, '#14165E'), (.6, '#3F58B8'), (1, '#7FA8E8')])
    with p.inside(pane):
        p.line(' '.join(path('M', x - w * .5 + i * w * .05, y - h * (.12 + .08 * math.sin(i * .7)), 'L', x - w * .47 + i * w * .05,
                             y - h * (.46 + .06 * math.sin(i * .9))) for i in range(21)), '#5FFFC0', w * .05, .3, 'butt')
        dice = random.Random(2)
        p.fill(' '.join(oval(x + dice.uniform(-.5, .5) * w, y - h * dice.uniform(0, .5), 2) for _ in range(26)), '#FFFFFF', .9)
        p.glow(x + w * .25, y - h * .24, w * .22, colour='#FFF6D0', opacity=.9); p.fill(oval(x + w * .25, y - h * .24, w * .07), '#FFFBE6')
        p.fill(curve([(x - w, y + h * .3), (x - w * .3, y + h * .1), (x + w * .2, y + h * .24), (x + w * .8, y + h * .08), (x + w, y + h),
                      (x - w, y + h)]), '#8FB4F0')
        for a, s, c in ((-.38, .62, '#3F6FA8'), (.1, .5, '#4A7CB4'), (.42, .7, '#3A649E'), (-.14, .86, '#234A84')):
            fir(p, x + a * w, y + h * .42, h * s, c)
        p.fill(curve([(x - w, y + h * .5), (x - w * .3, y + h * .34), (x + w * .3, y + h * .4), (x + w, y + h * .3), (x + w, y + h),
                      (x - w, y + h)]), [(0, '#E4F0FF'), (1, '#9FBCF0')])
        p.fill(polygon([(x - w * .5, y + h * .2), (x - w * .1, y - h * .5), (x + w * .08, y - h * .5), (x - w * .32, y + h * .5),
                        (x - w * .5, y + h * .5)], 2), '#FFFFFF', .24)
    for a, b in (((x, y - h / 2), (x, y + h / 2)), ((x - w / 2, y), (x + w / 2, y))):
        p.line(path('M', *a, 'L', *b), '#C98250', 13); p.line(path('M', a[0] - 3, a[1] - 3, 'L', b[0] - 3, b[1] - 3), '#F6CB9A', 3, .7)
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
    p.line(curve([(x - r, y), (x - r * .8, y - r * .3), (x - r * .6, y), (x - r, y + r * .45), (x - r * 1.5, y), (x - r, y - r * .6)],
                 False), darker(c, .3), 3, .5)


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
    p.fill(rounded(-1300, -620, 2600, 1240, 1), '#4A1E34')
    for r in range(13):                                                     # boards
        y, c = -620 + r * 70, mix('#D9783A', '#BC5C30', (r * 5 % 7) / 7)
        p.fill(rounded(-1300, y, 2600, 67, 3), [(0, lighter(c, .34)), (.1, c), (.88, darker(c, .05)), (1, darker(c, .26))])
        for k in range(6): grain(p, -1290 + (r * 331 + k * 437) % 2400, y + 16 + k * 7, 170 + k * 12)
        x = -1250 + r * 613 % 2500
        p.fill(oval(x, y + 35, 13, 8), BARK, .3); p.line(oval(x, y + 35, 23, 15), BARK, 2, .2)
    for x in (-1180, 1180):
        p.fill(rounded(x - 34, -620, 68, 960, 6), p.gradient([(0, '#B06A3E'), (.4, '#F6C88F'), (1, '#B9713F')], 0, 0, 1, 0))
    window(p, -640, -316, 270, 200)
    lamp(p, 372, -350, .95); lamp(p, -1040, -300, 1); lamp(p, 1040, -330, 1)
    for x, *cs in ((1080, '#FF9C8A', '#7FD8D2', '#FFFFFF'), (-1080, '#7FD8D2', '#FFC45C', '#FFFFFF')):
        shelf(p, x, -60, 230)                                               # only wide screens show them, and then all of them
        for a, b, c in zip((-49, 49, 0), (-86, -86, -132), cs): roll(p, x + a, b, c, 24)
    # the upper bench, the lower one for the guest, and the floor's grating
    for i in range(33): p.solid(rounded(-1290 + i * 80, 60, 56, 120, 8), '#B45C32', 5, True)
    slats(p, -1310, 8, 2620, 66, 40, '#D9803F')
    p.fill(rounded(-1300, 330, 2600, 300, 1), [(0, '#6E3440'), (.3, '#98523F'), (1, '#B86E48')])
    for i in range(-14, 15): p.line(path('M', i * 92, 340, 'L', i * 150, 640), BARK, 5, .38)
    for i in range(33): p.solid(rounded(-1290 + i * 80, 250, 58, 112, 8), '#9E4A30', 5, True)
    p.contact(-1300, 360, 2600, 44, .36)
    slats(p, -1310, 172, 2620, 84, 50, '#EE9A50')
    # the corners lie in the dark; the fire reaches walls, benches and floor
    p.fill(rounded(-1300, -620, 2600, 1240, .1), p.gradient([(0, '#3F0A2C', 0), (.45, '#3F0A2C', .1), (1, '#3F0A2C', .66)], .6, .5, .66,
                                                            round=True))
    p.glow(*STOVE, 1000, 640, '#FF9A3C', .62); p.glow(-60, -60, 560, 460, '#FFB45E', .4)
    for x, y in ((372, -350), (-1040, -300), (1040, -330)): p.glow(x, y, 330, 260, '#FFE09A', .6)
    p.fill(polygon([(330, 340), (790, 340), (1120, 620), (90, 620)], 1), [(0, '#FFB04E', .5), (1, '#FFB04E', 0)])
    p.save('cabin-room.svg', corner=(-960, -540), swings=[(690, -650), (-230, -680)], glows=[(STOVE[0], 190)], nods=[(-838, 40)])

    # the fire flickers
    p = Picture(900, 460, origin=(450, 230)); p.glow(0, 0, 450, 230, '#FFB04E', .55); p.save('cabin-glows.svg', centre=(0, 0))

    # birch twigs for the bath
    p = Picture(150, 330, origin=(75, 60)); p.line(path('M', 0, -60, 'L', 0, 70), '#F2C792', 5); dice = random.Random(4)
    for tone, n in (('#2F7A4A', 26), ('#4FA85A', 26), ('#9AD46A', 18)):
        p.fill(' '.join(curve([(x, y - 17), (x + 11, y), (x, y + 17), (x - 11, y)]) for x, y in [(dice.gauss(0, 8 + 22 * t), 96 + 140 * t)
            for t in [dice.random() for _ in range(n)]]), tone)
    p.solid(rounded(-12, 56, 24, 46, 8), '#B9713F', 5, True); p.solid(rounded(-16, 74, 32, 13, 6), '#F0606E', 3)
    p.save('cabin-swings.svg', hang=(0, -60))

    p = Picture(170, 160, origin=(85, 146)); p.face = (-28, -86); p.floor_shadow(6, 2, 64, 10, .5); c = '#FFD23C'  # a rubber duck
    p.solid(curve([(-58, -40), (-30, -54), (10, -50), (44, -58), (64, -76), (62, -34), (36, -4), (-32, -4)]), c, 8)
    p.solid(curve([(0, -42), (28, -46), (44, -40), (28, -20), (6, -22)]), '#FFB92E', 5)
    p.solid(oval(-24, -86, 37, 35), c, 8)
    p.solid(curve([(-56, -92), (-76, -84), (-72, -72), (-50, -74)]), '#FF7A3C', 4); p.fill(oval(-36, -94, 6.5, 8), DARK)
    p.fill(oval(-38, -97, 2.6), '#FFFFFF'); p.fill(oval(-20, -80, 8, 5), '#FF9F6A', .8); p.gloss(-44, -116, 26, 16, .7)
    p.save('cabin-nods.svg', foot=(0, 0))


def table():
    """The near shelf on which oils and towel lie."""
    p = Picture(700, 330, origin=(350, 40))
    p.floor_shadow(0, 262, 340, 24)
    for x in (-276, 276): p.solid(taper(x, 30, 46, 36, 232, 8), '#B9713F', 8, True)
    p.solid(rounded(-286, 130, 572, 26, 9), '#C98250', 6)
    slats(p, -338, -22, 676, 74, 44, '#F3C086')
    for x in (-262, -150, -38, 74): p.fill(oval(x + 4, 2, 46, 8), PLUM, .24)
    p.save('table.svg', foot=(0, 0), oils=[(x, 0) for x in (-262, -150, -38, 74)], towel=(222, 2))

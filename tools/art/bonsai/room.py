"""A veranda in the morning: a round window onto the garden, paper screens, a low table of warm wood."""
from common import *

def hill(p, y, points, stops): p.fill(curve([*points, (1300, y + 700), (-1300, y + 700)], swing=.9), stops)

def cloud(p, x, y, rx, ry, c):
    """Far leaves or blossoms."""
    for colour, reach, lift, size in ((darker(c, .06), .62, 0, .46), (c, .56, .1, .42), (lighter(c, .28), .34, .24, .34)):
        for i in range(9):
            a = i * math.tau / 9 + reach; p.fill(oval(x - lift * rx * .5 + math.sin(a) * rx * reach, y - lift * ry - math.cos(a) * ry * reach, rx * size, ry * size), colour)
        p.fill(oval(x - lift * rx * .5, y - lift * ry, rx * reach, ry * reach), colour)

def garden(p, x, y, r):
    p.solid(oval(x, y, r + 34), '#C98B6B', 16)
    p.fill(oval(x, y, r), [(0, '#A9DDF2'), (.5, '#DDF3EC'), (1, '#F9F0D6')])
    with p.inside(oval(x, y, r)):
        p.glow(x - r * .4, y - r * .46, r * .6, colour='#FFFDE6', opacity=.95)
        for a, b, s in ((-.5, -.3, 1), (.42, -.56, .8)):
            for dx, dy, w in ((0, 0, 60), (-46, 10, 40), (50, 12, 44)): p.fill(oval(x + a * r + dx * s, y + b * r + dy * s, w * s, w * s * .56), '#FFFFFF', .7)
        p.fill(curve([(x - r * 1.1, y + r * .3), (x - r * .5, y - r * .12), (x - r * .1, y + r * .14), (x + r * .36, y - r * .24), (x + r * 1.1, y + r * .3), (x + r, y + r * 1.3), (x - r, y + r * 1.3)]), '#B5DCD8')
        p.fill(curve([(x - r * 1.1, y + r * .3), (x - r * .4, y + r * .2), (x + r * .2, y + r * .34), (x + r * 1.1, y + r * .14), (x + r, y + r * 1.3), (x - r, y + r * 1.3)]), '#A8D9A8')
        p.fill(oval(x + r * .06, y + r * .72, r * .6, r * .2), [(0, '#BCE8F2'), (1, '#8FD0E6')]); p.line(path('M', x - r * .3, y + r * .7, 'C', x - r * .1, y + r * .66, x + r * .1, y + r * .74, x + r * .36, y + r * .7), '#FFFFFF', 5, .6)
        for a, b, w, c in ((-.72, .5, 74, '#93C99B'), (-.52, .56, 52, '#A3D3A2'), (.7, .42, 66, '#93C99B')): cloud(p, x + a * r, y + b * r, w, w * .74, c)
        p.fill(limb([(x + r * .96, y + r * .6), (x + r * .8, y - r * .1), (x + r * .4, y - r * .56)], 40, 12), '#C9A0A0')
        for a, b, w, c in ((.92, -.5, 96, '#FFC9DA'), (.5, -.72, 88, '#FFD2E0'), (.72, -.78, 92, '#FFDCE7'), (.3, -.52, 54, '#FFD2E0'), (.76, -.3, 62, '#FFDCE7')): cloud(p, x + a * r, y + b * r, w, w * .72, c)
    p.line(oval(x, y, r + 4), '#8F5B54', 7, .5)

def screen(p, x, w):
    """A sliding door of paper and thin bars."""
    p.fill(rounded(x, -640, w, 880, 4), [(0, '#FFF6E4'), (1, '#FFE8CC')])
    p.fill(polygon([(x, 240), (x + w * .6, -640), (x + w, -640), (x + w, -200), (x + w * .5, 240)], 2), '#FFFFFF', .3)
    for i in range(1, 3): p.line(path('M', x + w * i / 3, -640, 'L', x + w * i / 3, 240), '#D9A384', 7, .8)
    for y in (-450, -270, -90, 90): p.line(path('M', x, y, 'L', x + w, y), '#D9A384', 7, .8)
    p.solid(rounded(x - 13, -660, 26, 900, 4), '#C4835F', 6, True); p.solid(rounded(x + w - 13, -660, 26, 900, 4), '#C4835F', 6, True)
    p.solid(rounded(x, 172, w, 66, 4), '#D3946E', 7)

def back():
    p = Picture(2600, 1240, origin=(1300, 620))
    p.fill(rounded(-1300, -620, 2600, 1240, 1), [(0, '#FBDCC0'), (.6, '#F8CDB4'), (1, '#EAB09A')])
    for x in (-1290, -905, 585, 970): screen(p, x, 340 if abs(x) > 950 else 320)
    p.solid(rounded(-1310, -630, 2620, 62, 4), '#B9785B', 9); p.contact(-1300, -570, 2600, 46, .2)
    garden(p, 0, -130, 420)
    for x, y, s in ((-760, -330, 1), (770, -300, .9)):                          # lanterns, asleep by day
        p.line(path('M', x, -620, 'L', x, y - 70), '#9A6250', 5)
        with p.moved(x, y, 0, s):
            p.solid(curve([(-60, 0), (-50, -46), (0, -64), (50, -46), (60, 0), (50, 46), (0, 64), (-50, 46)]), '#FFD9A8', 9)
            for k in (-.6, -.2, .2, .6): p.line(path('M', 70 * k, -56, 'C', 96 * k, -20, 96 * k, 20, 70 * k, 56), '#F2A978', 3, .6)
            for q in (-70, 56): p.solid(rounded(-32, q, 64, 14, 6), '#B9785B', 4)
            p.line(path('M', 0, 70, 'L', 0, 112), '#F2788F', 7)
    # the table
    p.contact(-1300, 236, 2600, 20, .3)
    p.fill(rounded(-1300, 250, 2600, 400, 1), [(0, '#E6A77C'), (.6, '#F4C196'), (1, '#E8A87E')])
    for i, y in enumerate((284, 334, 402, 492)): p.line(path('M', -1300, y, 'C', -600, y - 8 + i * 3, 500, y + 12, 1300, y - 2), '#C98460', 4 + i, .32)
    for x, y, w in ((-640, 366, 90), (520, 440, 110), (980, 318, 70)): p.line(oval(x, y, w, 12), '#C98460', 4, .25); p.line(oval(x, y, w * .5, 5), '#C98460', 4, .25)
    p.fill(rounded(-1300, 250, 2600, 7, 1), '#FFE9CC', .8)
    p.glow(-260, 400, 700, 130, '#FFF3D2', .6)
    p.fill(oval(6, 374, 400, 62), PLUM, .2); p.solid(oval(0, 362, 390, 56), '#8CBFA8', 10); p.solid(oval(0, 358, 338, 43), '#A9D6BE', 4)
    tea(p, -900, 372); stones(p, 930, 366)
    p.save('back.svg', centre=(0, 0))

def tea(p, x, y):
    p.fill(oval(x + 10, y + 4, 190, 24), PLUM, .2); p.solid(rounded(x - 176, y - 22, 352, 26, 12), '#C98263', 7)
    p.solid(path('M', x - 120, y - 76, 'C', x - 120, y - 130, x + 20, y - 130, x + 20, y - 76, 'C', x + 20, y - 14, x - 120, y - 14, x - 120, y - 76, 'Z'), '#8FB8C9', 10)
    p.line(curve([(x - 110, y - 96), (x - 90, y - 166), (x - 10, y - 166), (x + 10, y - 96)], False), '#C98263', 10); p.solid(oval(x - 50, y - 120, 12), '#C98263', 4)
    p.solid(polygon([(x + 10, y - 70), (x + 60, y - 108), (x + 70, y - 98), (x + 16, y - 42)], 5), '#8FB8C9', 5)
    p.solid(taper(x + 112, y - 66, 70, 52, 46, 10), '#F5D9C4', 6); p.fill(oval(x + 112, y - 64, 31, 7), '#A9C47A')

def stones(p, x, y):
    p.fill(oval(x + 8, y + 6, 120, 18), PLUM, .2)
    for dy, r, c in ((-14, 104, '#B5A9C4'), (-54, 76, '#C9BCCB'), (-86, 50, '#DCD0D6')): p.solid(oval(x, y + dy, r, r * .26 + 4), c, 7)

"""The bar: an evening-warm room with three windows, stools for three guests, and the counter at which the child works.
The stage is 2640 wide, so that each guest can be seen alone on flat screens, too; they sit at 720, 1320 and 1920."""
from common import *

WIDE, SEATS = 2640, (720, 1320, 1920)

def arch(x, y, w, h): return path('M', x, y + h, 'L', x, y + w / 2, 'C', x, y + w * .22, x + w * .22, y, x + w / 2, y, 'C', x + w * .78, y, x + w, y + w * .22, x + w, y + w / 2, 'L', x + w, y + h, 'Z')

def town(p, shape, seed):
    """The sky behind the roofs, late in the afternoon."""
    x, y, w, h = bounds(shape)
    with p.inside(shape):
        p.fill(rounded(x, y, w, h, .1), [(0, '#FFC98F'), (.5, '#FFE3B4'), (1, '#FFF3DA')])
        p.glow(x + w * (.3 + seed * .2), y + h * .42, 210, colour='#FFFBE6', opacity=.95); p.fill(oval(x + w * (.3 + seed * .2), y + h * .42, 34), '#FFFEF2')
        dice = random.Random(seed)
        for low, high, colours, k in ((90, 190, ('#FBC79A', '#F7BFA0', '#FFD0A0'), 0), (50, 120, ('#F2AE94', '#E9A898', '#F6BC98'), 1)):
            at, windows = x - 20, []
            while at < x + w:
                wide, high_ = dice.uniform(58, 104), dice.uniform(low, high); top = y + h - high_ - 40
                p.fill(rounded(at, top, wide - 3, 400, dice.choice((8, wide * .3, wide * .5))), [(0, dice.choice(colours)), (.5, '#FFE2C4')])
                if k: windows += [rounded(at + 13 + i * 22, top + 28 + j * 28, 10, 14, 4) for i in range(int((wide - 16) // 22)) for j in range(4)]
                at += wide
            if windows: p.fill(' '.join(windows), '#FFF6D6', .85)

def shelf(p, x, y, w):
    p.contact(x + 10, y + 15, w - 20, 18, .2); p.solid(rounded(x, y, w, 19, 8), '#D9A070', 5)
    for k in (.16, .84): p.solid(path('M', x + w * k - 8, y + 18, 'L', x + w * k + 8, y + 18, 'C', x + w * k + 7, y + 34, x + w * k, y + 42, x + w * k - 8, y + 44, 'Z'), '#C98F62', 3)

PALE = lambda c: mix(c, '#FFE6C8', .45)
def mug(p, x, y, c, k=1):
    with p.moved(x, y, scale=k):
        p.line(path('M', 24, -42, 'C', 50, -46, 48, -12, 20, -12), darker(PALE(c), .1), 9); p.solid(taper(0, -54, 62, 50, 54, 11), PALE(c), 5); p.fill(oval(0, -53, 28, 5), lighter(PALE(c), .6)); p.fill(heart(0, -24, 9), '#FFFFFF', .8)

def tin(p, x, y, w, h, c):
    p.solid(rounded(x - w / 2, y - h, w, h, 9), PALE(c), 5); p.solid(rounded(x - w / 2 - 3, y - h - 8, w + 6, 18, 8), lighter(PALE(c), .4), 3); p.fill(oval(x, y - h * .45, w * .27), '#FFF6E6', .9)
    with p.moved(x, y - h * .45, 24): p.fill(oval(0, 0, w * .1, w * .15), PALE(BEAN))

def lamp(p, x, y):
    p.line(path('M', x, 0, 'L', x, y - 60), '#B9825A', 5); p.glow(x, y + 30, 190, 150, '#FFF0BE', .85)
    p.solid(path('M', x - 70, y, 'C', x - 66, y - 46, x - 34, y - 70, x, y - 70, 'C', x + 34, y - 70, x + 66, y - 46, x + 70, y, 'Z'), COPPER, 10); p.fill(oval(x, y, 70, 10), '#FFF8D8'); p.fill(oval(x, y + 5, 22, 15), '#FFFDF0'); p.gloss(x - 50, y - 54, 40, 28, .85)

def wall():
    p = Picture(WIDE, 780)
    p.fill(rounded(0, 0, WIDE, 780, .1), [(0, '#F6C796'), (.6, '#FCDCB4'), (1, '#F3C394')])
    p.fill(' '.join(rounded(i * 80 + 20, 0, 40, 560, .1) for i in range(33)), '#FFFFFF', .13)
    for s, x in enumerate(SEATS):                                                                 # a window behind each guest
        shape = arch(x - 200, 84, 400, 460); town(p, shape, s)
        p.line(shape, '#C98F62', 40, .28); p.line(shape, '#E0A878', 28); p.line(shape, '#F6CFA2', 10, .9)
        p.fill(rounded(x - 6, 90, 12, 454, 2) + ' ' + rounded(x - 200, 300, 400, 11, 2), '#EDBB8A'); p.fill(polygon([(x - 130, 540), (x + 10, 110), (x + 60, 110), (x - 80, 540)], 1), '#FFFFFF', .16)
    p.fill(rounded(0, 560, WIDE, 220, .1), [(0, '#DDA273'), (1, '#C98A5E')]); p.solid(rounded(-20, 546, WIDE + 40, 26, 8), '#EDBB8A', 6)
    boards = ' '.join(path('M', i * 100 + 50, 576, 'L', i * 100 + 50, 780) for i in range(27)); p.line(boards, '#A8693F', 5, .3); p.line(' '.join(path('M', i * 100 + 54, 576, 'L', i * 100 + 54, 780) for i in range(27)), '#FFE6C8', 3, .4)
    for x in (1020, 1620): shelf(p, x - 78, 300, 156); shelf(p, x - 78, 452, 156)
    mug(p, 984, 300, TEAL); mug(p, 1048, 300, PINK, .9); tin(p, 986, 452, 56, 78, VIOLET); tin(p, 1052, 452, 52, 62, SUN)
    tin(p, 1586, 300, 56, 80, CORAL); mug(p, 1648, 300, SUN); mug(p, 1584, 452, VIOLET); tin(p, 1652, 452, 52, 70, TEAL)
    for x in (60, 2300): shelf(p, x, 300, 280); shelf(p, x, 470, 280)
    for i, c in enumerate((PINK, SUN, TEAL)): mug(p, 114 + i * 84, 300, c); mug(p, 2358 + i * 84, 470, c)
    for i, c in enumerate((VIOLET, CORAL, MINT)): tin(p, 110 + i * 86, 470, 62, (92, 76, 100)[i], c); tin(p, 2354 + i * 86, 300, 62, (84, 100, 76)[i], c)
    for x in (420, 1020, 1620, 2220): lamp(p, x, 168)
    p.save('1-wall.svg', corner=(0, 0))

def stool(i, colour):
    """Only its padded back shows above the counter."""
    p = Picture(320, 340, origin=(160, 320))
    for s in (-1, 1): p.rod(path('M', s * 84, 0, 'L', s * 92, -170), 15, '#B9744A')
    back = curve([(-126, -150), (-132, -222), (-84, -282), (0, -298), (84, -282), (132, -222), (126, -150), (60, -118), (-60, -118)]); p.solid(back, WALNUT, 12)
    pad = curve([(-104, -160), (-108, -218), (-70, -262), (0, -274), (70, -262), (108, -218), (104, -160), (50, -136), (-50, -136)]); p.solid(pad, colour, 14, shade=.2)
    for x, y in ((-54, -214), (0, -226), (54, -214), (-28, -174), (28, -174)): p.fill(oval(x, y + 2, 8), darker(colour, .3)); p.solid(oval(x, y, 6), lighter(colour, .4), 2)
    p.gloss(-92, -256, 60, 40, .6); p.save('stool-%d.svg' % i, foot=(0, 0))

def counter():
    """The upper face, from y 716 of the stage down to the lip at 938."""
    p = Picture(WIDE, 240)
    p.fill(rounded(0, 0, WIDE, 240, .1), [(0, '#B8693E'), (.12, '#D98B56'), (.6, '#E8A066'), (1, '#F0AE74')])
    dice, ys = random.Random(5), (0, 30, 72, 126, 192, 250)
    for a, b in zip(ys, ys[1:]):
        p.fill(rounded(0, a, WIDE, b - a - 2, .1), dice.choice(('#FFDCAE', '#B8693E', '#FFFFFF')), .1)
        grain = []
        for _ in range(12):
            x, y, w = dice.uniform(-50, WIDE), dice.uniform(a + 5, b - 7), dice.uniform(90, 300); grain.append(path('M', x, y, 'C', x + w * .3, y - 4, x + w * .6, y + 4, x + w, y))
        p.line(' '.join(grain), '#9A5230', 1.6 + b * .008, .2); p.line(path('M', 0, b, 'L', WIDE, b), '#8A4628', 2.6, .34); p.line(path('M', 0, b + 2.6, 'L', WIDE, b + 2.6), '#FFE2BC', 1.8, .5)
    for x in SEATS: p.glow(x + 60, 130, 360, 84, '#FFF3D2', .7)                                   # the lamps shine on it
    p.fill(rounded(0, 0, WIDE, 34, .1), [(0, PLUM, .3), (1, PLUM, 0)]); p.save('2-counter.svg', corner=(0, 0))

def front():
    p = Picture(WIDE, 150)
    p.fill(rounded(0, 30, WIDE, 120, .1), [(0, '#6E3524'), (.4, '#9A5434'), (1, '#8A482C')])
    for i in range(22):
        x = i * 120 + 10; p.solid(rounded(x, 62, 100, 88, [14, 14, 1, 1]), '#B0663E', 8, shade=.2); p.fill(rounded(x + 13, 76, 74, 74, [9, 9, 1, 1]), '#C27A4C', .6)
    p.fill(rounded(-20, 0, WIDE + 40, 48, 22), [(0, '#FFD9A8'), (.25, '#E89A5C'), (.75, '#B8623A'), (1, '#7E3C26')]); p.fill(rounded(-20, 7, WIDE + 40, 7, 3), '#FFF3DC', .85); p.fill(rounded(0, 48, WIDE, 18, .1), [(0, '#3E1B14', .4), (1, '#3E1B14', 0)])
    p.save('3-front.svg', corner=(0, 0))

def things():
    p = Picture(420, 420, origin=(210, 390))                                                      # the machine at the left end
    p.floor_shadow(8, -6, 200, 28); red = '#EF5D6C'
    p.solid(rounded(-166, -44, 332, 40, 14), STEEL, 8); p.solid(rounded(-150, -290, 300, 130, 34), red, 14); p.solid(rounded(60, -200, 90, 164, 12), red, 10)
    p.fill(rounded(-132, -170, 194, 128, 10), [(0, '#5A2438'), (1, '#8A4050')]); p.solid(rounded(-166, -318, 332, 36, 16), '#FFF1E0', 8)
    for i, c in enumerate((TEAL, SUN, VIOLET)): mug(p, -92 + i * 92, -316, c, 1)
    p.solid(oval(-84, -226, 32), '#FFFDF6', 6); p.line(path('M', -84, -226, 'L', -68, -242), red, 5); p.solid(oval(-84, -226, 5), GOLD, 2)
    for i, c in enumerate((GREEN, SUN, SKY)): p.solid(oval(-14 + i * 46, -226, 15), c, 4)
    for x in (-82, 12): p.solid(rounded(x - 30, -178, 60, 20, 7), STEEL, 5); p.solid(rounded(x - 5, -160, 10, 18, 3), STEEL, 3); p.rod(path('M', x + 20, -166, 'L', x + 50, -158), 11, BEAN)
    mug(p, -82, -44, CORAL, 1.1); mug(p, 12, -44, MINT, 1.1); p.gloss(-136, -280, 60, 44, .8); p.save('machine.svg', foot=(0, 0))
    p = Picture(380, 400, origin=(190, 370))                                                      # cakes and beans at the right end
    p.floor_shadow(6, -4, 170, 24)
    p.solid(oval(-40, -14, 70, 14), '#FFF1E0', 5); p.solid(taper(-40, -64, 22, 46, 52, 8), '#FFF1E0', 5, True); p.solid(oval(-40, -68, 128, 22), '#FFF6EA', 7)
    for x, y, c, t in ((-106, -84, '#FFD0E0', PINK), (26, -84, '#FFF1CC', TEAL), (-40, -76, '#E9FBF4', VIOLET)):
        p.solid(taper(x, y - 30, 66, 48, 44, 7), t, 5, True)
        for w, dy in ((38, -34), (29, -52), (17, -66)): p.solid(oval(x, y + dy, w, 13), c, 5, edge=.5)
        p.solid(oval(x, y - 82, 10), '#F0315E', 3)
    p.fill(rounded(98, -150, 84, 146, 20), '#FFFFFF', .5)
    for i in range(24): bean(p, 114 + i % 4 * 17 + i // 4 % 2 * 6, -18 - i // 4 * 19, 11, i * 53 % 180 - 90)
    p.glass(rounded(98, -150, 84, 146, 20), '#FFF3E6', .3); p.solid(rounded(92, -166, 96, 22, 10), GOLD, 5); p.save('cakes.svg', foot=(0, 0))

def all_bar():
    wall(); counter(); front(); things()
    for i, c in enumerate((TEAL, '#F98FB2', VIOLET)): stool(i, c)

if __name__ == '__main__': all_bar()

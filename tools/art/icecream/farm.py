"""The farm at sunrise: for ice cream of eggs and milk."""
from scenery import *

def farm(p):
    p.fill(ALL, [(0, '#4A4BA8'), (.28, '#9A66B8'), (.44, '#F48E9C'), (.56, '#FFC48A'), (1, '#FFD99A')])
    p.glow(1130, 330, 560, 330, '#FFE9A0', .95); p.fill(oval(1130, 322, 62), '#FFF8D8')
    for x, y, w in ((520, 170, 300), (860, 120, 240), (1430, 190, 320)):
        p.fill(curve([(x - w / 2, y + 6), (x - w * .2, y - 12), (x + w * .16, y - 16), (x + w / 2, y), (x + w * .14, y + 12),
                      (x - w * .24, y + 15)]), '#FFB3B8', .55)
    for tops, a, b in (([(-20, 360), (240, 290), (430, 330), (660, 262), (860, 330), (1060, 350), (1290, 300), (1500, 340), (1940, 280)],
                        '#7A62B4', '#C98AB4'), ([(-20, 420), (300, 372), (620, 420), (950, 380), (1300, 424), (1620, 376), (1940, 410)],
                                                '#3F6FA4', '#6FA3B4'), ([(-20, 470), (330, 490), (700, 440), (1080, 492), (1460, 446),
                        (1940, 486)], '#3A8C8C', '#62B08A')):
        p.fill(land(tops), [(0, a), (.5, b), (1, b)])
    for x, y, s in ((1404, 450, 1.1), (1470, 446, .8), (366, 486, 1.2)):
        p.fill(rounded(x - 3 * s, y - 10 * s, 6 * s, 22 * s, 2), '#5C4470')
        p.fill(curve([(x, y - 66 * s), (x + 15 * s, y - 40 * s), (x + 19 * s, y - 14 * s), (x, y - 4 * s), (x - 19 * s, y - 14 * s),
                      (x - 15 * s, y - 40 * s)]), p.gradient([(0, '#1F5C74'), (1, '#5CA48C')], 0, 0, 1, .2))
    p.fill(rounded(1296, 410, 84, 52, 3), [(0, '#D9706A'), (1, '#A8486A')])
    p.fill(polygon([(1284, 414), (1304, 376), (1372, 376), (1392, 414)], 4), '#6A3A78')
    p.fill(' '.join(rounded(x, 426, 14, 18, 3) for x in (1308, 1331, 1354)), '#FFE08A')
    p.fill(land([(-20, 560), (420, 516), (820, 566), (1260, 520), (1940, 572)]), [(0, '#3D9C74'), (1, '#1F6E70')])
    for x, y, s, f in ((910, 572, 1.25, -1), (1200, 548, .95, 1)):        # cows on the meadow
        with p.moved(x, y, scale=s, flip=f < 0):
            p.fill(' '.join(rounded(a, -14, 7, 22, 3) for a in (-26, -14, 12, 22)), '#CFA8B4')
            p.fill(rounded(-32, -40, 64, 32, 13), [(0, '#FFF1E0'), (1, '#D9AFBC')])
            p.fill(' '.join((oval(-12, -28, 11, 8), oval(14, -22, 8, 7))), '#7A4A62')
            p.fill(rounded(26, -50, 24, 20, 8), '#F4DCCF'); p.fill(oval(47, -38, 6, 6), '#F49CA6')
            p.fill(leaf(30, -46, 13, -70), '#7A4A62')
    p.glow(1130, 420, 620, 190, '#FFD08A', .42); dice = random.Random(3)
    for c in ('#FFE38A', '#FF9FB4', '#FFFFFF'):
        p.fill(' '.join(oval(dice.uniform(260, 1660), dice.uniform(580, 660), dice.uniform(3, 6)) for _ in range(40)), c, .8)
    for x in range(240, 1720, 108): p.fill(rounded(x, 566, 15, 84, 5), p.gradient([(0, '#E6B48C'), (1, '#8C5A6A')], 0, 0, 1, 0))
    for y in (584, 618): p.fill(rounded(200, y, 1520, 13, 5), [(0, '#EBBE94'), (1, '#9C6470')])
    beams(p, 1130, 320, ((480, 640), (760, 900), (1060, 1180), (1380, 1560)), '#FFE7A8', .13)
    for s in (0, 1):                                                                    # the dairy's wall, blue tiles, and open shutters
        x = s * 1680
        p.fill(rounded(x - 20, -120, 280, 800, .1), p.gradient([(0, '#22408C'), (1, '#3C62B4')] if s == 0 else [(0, '#3C62B4'),
            (1, '#22408C')], 0, 0, 1, 0))
        for j in range(5):
            for i in range(3):
                a, b = x + 8 + i * 78, 290 + j * 78
                p.solid(rounded(a, b, 72, 72, 7), '#DDE8FB' if (i + j) % 2 else '#5C86D0', 4)
                c = '#4A74C4' if (i + j) % 2 else '#DDE8FB'
                p.fill(' '.join(leaf(a + 36, b + 36, 25, t, .34) for t in range(0, 360, 60)), c, .8)
                p.fill(oval(a + 36, b + 36, 6), '#FFC95E')
        p.fill(rounded(x - 20, 280, 280, 400, 1), p.gradient([(0, '#14246A', .55), (1, '#14246A', .2)] if s == 0 else [(0, '#14246A', .2),
            (1, '#14246A', .55)], 0, 0, 1, 0))
        p.solid(rounded((222, 1666)[s], 40, 32, 640, 6), '#A8623F', 8, True)
    p.fill(rounded(0, -120, 1920, 190, .1), [(0, '#17296C'), (1, '#2E4E9E')])
    p.solid(rounded(-20, 52, 1960, 40, 8), '#A8623F', 9); p.contact(254, 92, 1412, 22, .4)
    cloth = path('M', 254, 88, 'L', 254, 130) + ' ' + ' '.join(path('C', 254 + i * 141.2, 172, 395.2 + i * 141.2, 172, 395.2 + i * 141.2,
        130) for i in range(10)) + ' ' + path('L', 1666, 88, 'Z')
    p.fill(cloth, [(0, '#C93F55'), (1, '#F06A70')])
    with p.inside(cloth):
        p.fill(' '.join(rounded(254 + i * 28, 80, 14, 100, .1) for i in range(51)), '#FFF3E4', .5)
        p.fill(' '.join(rounded(250, 92 + j * 28, 1420, 14, .1) for j in range(3)), '#FFF3E4', .5)

def churn(p):
    """A milk churn, and eggs before it, so that no edge of the view shows them alone."""
    p.floor_shadow(-42, -4, 104, 20, .6)
    body = path('M', -78, -14, 'L', -78, -150, 'C', -78, -190, -44, -196, -42, -224, 'L', 42, -224, 'C', 44, -196, 78, -190, 78, -150,
                'L', 78, -14, 'C', 50, 4, -50, 4, -78, -14, 'Z')
    with p.moved(-48, -4, scale=.9):
        p.rod(path('M', -76, -146, 'C', -112, -146, -112, -88, -78, -88), 11, '#A9B6DC')
        p.solid(body, '#B9C6E8', 16, True, shade=.34); p.solid(rounded(-56, -246, 112, 28, 12), '#D3DCF4', 6)
        p.solid(rounded(-20, -262, 40, 20, 8), '#B9C6E8', 4)
        for y in (-150, -34): p.fill(rounded(-78, y, 156, 9, 3), [(0, '#FFFFFF', .8), (1, '#6F7CB4', .7)])
        p.solid(heart(0, -92, 30), '#F0607C', 5); p.fill(rounded(-62, -140, 13, 98, 6), '#FFFFFF', .7)
    with p.moved(-118, 10):
        p.floor_shadow(88, 4, 62, 10, .5)
        for x, y, c in ((66, -38, '#FFE3C4'), (104, -36, '#F7BE94'), (86, -22, '#FFF3E2')):
            p.solid(curve([(x, y - 26), (x + 18, y - 4), (x + 15, y + 15), (x, y + 20), (x - 15, y + 15), (x - 18, y - 4)]), c, 5)
        p.solid(path('M', 34, -26, 'L', 136, -26, 'C', 130, 2, 110, 6, 85, 6, 'C', 60, 6, 40, 2, 34, -26, 'Z'), '#4A74C4', 6)

def copper_pan():
    p = Picture(120, 250, origin=(60, 0)); p.line(path('M', 0, 0, 'L', 0, 26), '#3A2A5C', 5)
    p.rod(path('M', 0, 26, 'L', 0, 136), 13, '#C98A4A'); p.solid(oval(0, 186, 56), '#E58A4E', 10)
    p.solid(oval(0, 186, 42), '#F2A468', 5, shade=.4); p.gloss(-36, 152, 34, 28, .8); return p

def hen():
    p = Picture(240, 220, origin=(120, 206)); p.face = (58, -156); p.floor_shadow(6, -2, 96, 15, .5)
    p.solid(curve([(-84, -124), (-62, -84), (-10, -92), (24, -136), (34, -172), (62, -178), (76, -150), (74, -96), (48, -44), (-8, -28),
                   (-60, -46), (-90, -86)]), '#FFF1DE', 10, shade=.26)
    for i, t in enumerate((-44, -26, -8)): p.solid(leaf(-66, -78, 56, t - 10, .3), ('#E8A06A', '#FFD9AE', '#D9805A')[i], 4)
    p.solid(curve([(-44, -84), (0, -92), (22, -70), (-4, -50), (-36, -56)]), '#F2BE8E', 6)
    p.solid(curve([(36, -172), (34, -196), (46, -188), (54, -202), (62, -188), (74, -194), (68, -172)]), '#EE4058', 4)
    p.solid(polygon([(74, -160), (98, -148), (74, -140)], 4), '#FFB03D', 3)
    p.solid(oval(76, -130, 8, 12), '#EE4058', 3); p.fill(oval(60, -156, 6, 7), '#3A1F4E')
    p.fill(oval(58, -158, 2.2), '#FFFFFF')
    p.solid(rounded(-78, -40, 156, 38, 17), '#E0A65C', 7)
    p.line(' '.join(path('M', x, -30 + (x % 3) * 5, 'L', x + 22, -22 + (x % 4) * 4) for x in range(-70, 60, 13)), '#9C6234', 4, .6)
    return p

def cow():
    """She looks over the fence and licks her lips. 0, 0 is the table's far edge, which hides her."""
    p = Picture(300, 310, origin=(150, 306)); coat = '#FFF6EC'
    body = path('M', -92, 0, 'C', -98, -70, -66, -130, 0, -130, 'C', 66, -130, 98, -70, 92, 0, 'Z'); p.solid(body, darker(coat, .1), 10)
    with p.inside(body):
        for x, y, a, b in ((-80, -40, 40, 46), (70, -6, 44, 30), (84, -92, 30, 30)): p.fill(oval(x, y, a, b), '#8A5568', .9)
        p.line(path('M', -110, -120, 'C', -50, -76, 50, -76, 110, -120), '#D93F5C', 13)             # a bell on a red strap
    for y in (-80, -46): p.fill(rounded(-106, y, 212, 13, 5), [(0, '#EBBE94'), (1, '#9C6470')])
    p.solid(path('M', -22, -46, 'C', -20, -86, 20, -86, 22, -46, 'Z'), GOLD, 5); p.solid(oval(0, -42, 8), darker(GOLD, .3), 3)
    with p.moved(0, -56): face(p, coat)
    return p

def face(p, coat):
    for s in (-1, 1):
        p.solid(curve([(s * 58, -176), (s * 104, -196), (s * 132, -172), (s * 112, -148), (s * 66, -150)]), '#8A5568', 6)
        p.fill(curve([(s * 72, -170), (s * 102, -182), (s * 116, -170), (s * 100, -158)]), '#F9A9B4')
        p.solid(path('M', s * 34, -200, 'C', s * 40, -226, s * 56, -232, s * 64, -240, 'C', s * 72, -220, s * 66, -200, s * 54, -188, 'Z'),
                '#F2DDB4', 5)
    head = curve([(0, -214), (52, -202), (72, -156), (62, -106), (56, -66), (0, -50), (-56, -66), (-62, -106), (-72, -156), (-52, -202)])
    p.solid(head, coat, 10, shade=.2)
    with p.inside(head): p.fill(oval(54, -168, 44, 50), '#8A5568')
    p.solid(curve([(-18, -206), (0, -226), (20, -208), (12, -184), (0, -192), (-10, -182)]), '#8A5568', 4)
    p.solid(oval(0, -84, 72, 42), '#FFB9BE', 9, shade=.2)
    for s in (-1, 1):
        p.fill(oval(s * 30, -98, 9, 7), '#C76A80'); p.fill(oval(s * 32, -148, 13, 17), '#FFFFFF')
        p.fill(oval(s * 32 + 4, -145, 10, 13), DARK); p.fill(oval(s * 32 + 1, -151, 4), '#FFFFFF')
        p.line(path('M', s * 18, -164, 'C', s * 24, -172, s * 40, -172, s * 47, -162), DARK, 4)
    p.line(path('M', -36, -74, 'C', -20, -58, 20, -58, 40, -76), '#A84A66', 5)
    p.solid(path('M', 16, -66, 'C', 20, -48, 46, -44, 58, -62, 'C', 66, -76, 62, -92, 52, -94, 'C', 42, -94, 46, -78, 36, -72, 'Z'), '#F4557C', 5)

"""The porch before the pumpkin field, at dusk: here lanterns are carved."""
from witch import *

SKY = 404                                                                       # the end of the field

def pumpkin(p, x, y, r, colour='#FF9A3C', dusk=0, stem=True):
    """A pumpkin of the field. It stands at x, y; far off it takes on the colour of the dusk."""
    c = mix(colour, '#6A4A9C', dusk)
    if r > 14: p.fill(oval(x + r * .2, y - r * .04, r * 1.25, r * .2), '#12284E', .45)
    for dx, w in ((-.62, .5), (.62, .5), (-.34, .56), (.34, .56), (0, .52)):
        p.fill(oval(x + dx * r, y - r * .74, r * w, r * .74), p.gradient([(0, mix(c, '#FFE3B0', .4)), (.5, c), (1, darker(c, .42))], .34,
            .2, .85, round=True))
    if stem:
        p.line(path('M', x, y - r * 1.4, 'C', x, y - r * 1.7, x + r * .16, y - r * 1.8, x + r * .3, y - r * 1.84), mix('#5C9A5C',
            '#3A3A7C', dusk), r * .2)

def scarecrow(p, x, y, k):
    """A scarecrow that smiles, with a bird sitting on it."""
    with p.moved(x, y, scale=k):
        p.fill(rounded(-7, -150, 14, 160, 4) + ' ' + rounded(-104, -170, 208, 12, 5), '#5C3A6A')
        p.solid(polygon([(-100, -184), (100, -184), (104, -150), (44, -146), (46, -70), (-46, -70), (-44, -146), (-104, -150)], 10),
                '#C9506A', 7, shade=.35)
        p.line(' '.join(path('M', a, -180, 'L', a, -74) for a in (-24, 4, 30)) + ' ' + path('M', -44, -124, 'L', 44, -124, 'M', -44, -96,
            'L', 44, -96), '#FFC08A', 4, .5)
        for s in (-1, 1): p.line(' '.join(path('M', s * 100, -168, 'L', s * 126, -168 + d) for d in (-16, -5, 6, 17)), '#E8B860', 5)
        p.solid(oval(0, -222, 40, 42), '#E3B07A', 7)
        p.fill(' '.join(oval(s * 14, -226, 5) for s in (-1, 1)), '#3A1F4E')
        p.line(path('M', -16, -208, 'C', -8, -198, 8, -198, 16, -208), '#3A1F4E', 4)
        p.fill(' '.join(oval(s * 25, -213, 7, 5) for s in (-1, 1)), '#FF8F7A', .8)
        p.solid(curve([(-66, -250), (-30, -262), (30, -262), (66, -250), (30, -240), (-30, -240)]), '#6A4A9C', 5)
        p.solid(path('M', -34, -254, 'C', -26, -300, -8, -318, 24, -336, 'C', 18, -304, 30, -280, 34, -254, 'C', 14, -246, -14, -246, -34,
                     -254, 'Z'), '#6A4A9C', 5)
        p.fill(rounded(-33, -268, 66, 12, 3), '#FFB84D')

def corn(p, x, y, h, seed):
    """Tall dark leaves beside a post."""
    dice = random.Random(seed)
    for i in range(5):
        a = x + (i - 2) * 34 + dice.uniform(-8, 8); t = h * dice.uniform(.8, 1.1); p.line(path('M', a, y, 'L', a, y - t), '#1C5A58', 9)
        p.fill(' '.join(leaf(a, y - t * u, t * .34, s * dice.uniform(35, 62), .12) for u in (.2, .36, .52, .68, .84) for s in (-1, 1)),
               [(0, '#3F9A6A'), (1, '#12485A')])
        p.fill(' '.join(leaf(a, y - t + 6, 44, s, .12) for s in (-24, 0, 24)), '#E8B05C', .8)

def porch(p):
    p.fill(wide(0, TABLE + 10), [(0, '#2B2380'), (.2, '#5A3AA6'), (.4, '#C9559C'), (.52, '#FF8F6A'), (.6, '#FFC27A'), (1, '#FFC27A')])
    stars(p, 200, 40, 1500, 130, 54)
    p.glow(1180, SKY, 720, 280, '#FFE9A0', .85); p.fill(oval(1180, SKY - 6, 66), '#FFF3C4')
    for x, y, w in ((560, 200, 420), (1010, 262, 340), (1420, 176, 460), (760, 320, 300)): p.fill(streak(x, y, w), '#FF9FA0', .5)
    p.fill(land([(START, 380), (300, 350), (560, 392), (820, 356), (1100, 400), (1400, 352), (1700, 384), (END, 350)]),
           [(0, '#8A4FA0'), (.4, '#C46A9A'), (1, '#C46A9A')])
    p.fill(land([(START, 420), (360, 384), (620, 396), (900, 412), (1240, 420), (1560, 392), (END, 414)]), [(0, '#4A3A94'), (1, '#3A3A8C')])
    cottage(p, 596, 402, .74, '#5A429C', '#33267A'); pines(p, 424, '#3A2F84', '#2F2F7C', 5, 44, 26)
    p.fill(land([(START, 430), (400, SKY + 20), (960, SKY + 26), (1500, SKY + 20), (END, 430)]), [(0, '#2F6A84'), (.5, '#1F5674'),
        (1, '#173F66')])
    rows = [(1180 + (i - 9) * 40, 1180 + (i - 9) * 330) for i in range(19)]  # beds that run to the sun
    p.fill(' '.join(polygon([(a - 4, 428), (a + 7, 428), (b + 90, 700), (b - 50, 700)], 1) for a, b in rows),
           [(0, '#3F8A86'), (1, '#2A6A74')], .75)
    p.glow(1180, 440, 560, 90, '#FFC27A', .55)
    dice = random.Random(12); field = []
    for t in (.05, .12, .22, .35, .52, .74):
        field += [(a + (b + 20 - a) * t, 430 + 262 * t, 7 + 40 * t, t) for a, b in rows if START < a + (b - a) * t < END]
    for x, y, r, t in field:
        if dice.random() < .3: continue
        p.fill(' '.join(leaf(x + dice.uniform(-r, r), y + 2, r * 1.3, a, .45) for a in (-74, -40, 48, 80)), mix('#3F9A78',
            '#2F6A84', 1 - t))
        pumpkin(p, x + dice.uniform(-6, 6), y, r * dice.uniform(.8, 1.1), '#F0884A', .52 - t * .3, r > 16)
    scarecrow(p, 1392, 610, .8)
    for x, h, s in ((120, 420, 1), (1800, 430, 2), (-150, 400, 3), (2080, 420, 4)): corn(p, x, 700, h, s)
    corners(p, '#1B1147', .58)
    for x in (-190, 300, 1620, 2110):
        p.solid(rounded(x - 24, 20, 48, 690, 6), '#7A5AB0', 9, True)
        p.solid(rounded(x - 34, 640, 68, 60, 9), '#8F70C4', 8); p.solid(rounded(x - 34, 96, 68, 28, 9), '#8F70C4', 7)
    for x in (-190, 300, 1620, 2110):
        for s in (-1, 1):
            p.line(path('M', x + s * 20, 220, 'C', x + s * 30, 150, x + s * 70, 116, x + s * 130, 108), '#6A4AA0', 17)
            p.line(path('M', x + s * 18, 212, 'C', x + s * 30, 146, x + s * 70, 112, x + s * 130, 104), '#9A7FD0', 5, .7)
    p.contact(START, 100, END - START, 30, .4); p.solid(wide(-20, 124), '#6A4AA0', 10)
    p.fill(' '.join(path('M', x, 100, 'C', x + 8, 136, x + 52, 136, x + 60, 100, 'Z') for x in range(START, END, 60)),
           [(0, '#8F70C4'), (1, '#B79CE6')])

def lantern():
    p = Picture(240, 420, origin=(120, 110)); p.line(path('M', 0, -110, 'L', 0, 76), '#3A2A6A', 5)
    p.glow(0, 172, 118, 140, '#FFC25C', .8); p.line(path('M', -30, 116, 'C', -30, 66, 30, 66, 30, 116), '#4A3A84', 7)
    body = polygon([(-42, 122), (42, 122), (50, 226), (-50, 226)], 9)
    p.fill(body, p.gradient([(0, '#FFFBE0'), (.5, '#FFD97A'), (1, '#F59A4A')], .5, .62, .7, round=True))
    p.fill(flame(0, 214, 13, 56, 4), [(0, '#FFB04A'), (.5, '#FFF0B0'), (1, '#FFFFFF')]); p.line(body, '#5C479E', 8)
    p.line(path('M', -16, 122, 'L', -19, 226, 'M', 16, 122, 'L', 19, 226), '#5C479E', 4)
    p.solid(polygon([(-24, 96), (24, 96), (58, 126), (-58, 126)], 8), '#6A55B4', 6)
    p.solid(rounded(-58, 222, 116, 18, 7), '#6A55B4', 5); return p

def crow():
    """A crow that has found the best seat."""
    p = Picture(230, 290, origin=(115, 270)); c = '#5A58B8'; p.floor_shadow(6, -4, 104, 16, .55)
    pumpkin(p, 0, -4, 76, '#FF9F45', .22, stem=False)
    p.line(path('M', -14, -112, 'L', -14, -130, 'M', 12, -112, 'L', 12, -130), '#FFB03D', 6)
    p.solid(polygon([(34, -160), (98, -150), (92, -126), (40, -128)], 8), darker(c, .2), 5)
    p.solid(curve([(-10, -222), (24, -206), (50, -168), (40, -134), (0, -122), (-36, -136), (-44, -176), (-38, -208)]), c, 9, light=.4)
    p.solid(curve([(2, -190), (40, -180), (60, -146), (36, -136), (8, -152)]), darker(c, .16), 6)
    p.solid(polygon([(-38, -204), (-78, -188), (-36, -180)], 4), '#FFB84D', 4)
    p.fill(oval(-18, -202, 10, 12), '#FFFFFF'); p.fill(oval(-20, -201, 6, 8), '#2A1B4E')
    p.fill(oval(-4, -184, 9, 6), '#FF9FB8', .7)
    with p.moved(2, -224, 12):
        p.solid(curve([(-44, 4), (-20, -4), (20, -4), (44, 4), (20, 11), (-20, 11)]), '#D9466F', 4)
        p.solid(path('M', -22, 0, 'L', 4, -52, 'L', 22, 0, 'C', 12, 5, -12, 5, -22, 0, 'Z'), '#D9466F', 4)
    return p

def doormat():
    """A round mat of braided wool."""
    p = Picture(700, 170, origin=(350, 85)); p.floor_shadow(8, 14, 334, 66, .6)
    for k, c in ((1, '#D9698A'), (.88, '#FFE3BC'), (.77, '#2F8A94'), (.64, '#FFE3BC'), (.53, '#D9698A'), (.4, '#2F8A94'), (.25, '#FFE3BC')):
        p.solid(oval(0, 0, 316 * k, 64 * k), c, 3, shade=.2)
    p.line(' '.join(path('M', math.sin(a) * 312 * k, math.cos(a) * 63 * k, 'L', math.sin(a + .03) * 282 * k, math.cos(a + .03) * 56 * k)
                    for k in (1, .77, .53) for a in [i * math.tau / 70 for i in range(70)]), '#4B2C6B', 2.4, .3)
    return p

"""Stands, pens and the basket. The egg's foot stands at the point "egg" of a stand, between its back and its front."""
from spring import *

def cup(p_, y, rx, colour, inner):
    """The far rim and the inside of a round vessel."""
    p_.fill(oval(0, y, rx, rx * .2), darker(colour, .3))
    p_.fill(oval(0, y + 3, rx - 9, rx * .2 - 4), [(0, darker(inner, .42)), (1, inner)])

def front(y, rx, points):
    """What is seen of a vessel below its near rim; points lead from the rim's right end down to the middle of the foot."""
    mirror = [(-x, b) for x, b in reversed(points)]
    side = curve([(rx, y)] + points + mirror + [(-rx, y)], closed=False, swing=.92)
    k = rx * .2 * 1.333
    return side + ' ' + path('C', -rx * .94, y + k, rx * .94, y + k, rx, y, 'Z')

def rim(p, y, rx, colour, width=13):
    k = rx * .2 * 1.333
    p.line(path('M', -rx, y, 'C', -rx * .94, y + k, rx * .94, y + k, rx, y), darker(colour, .26), width + 3)
    with p.moved(0, -2): p.line(path('M', -rx, y, 'C', -rx * .94, y + k, rx * .94, y + k, rx, y), lighter(colour, .35), width)

def pair(n, width, height, back, face, egg, picture=None):
    """Saves the back and the front, and the stand as a button."""
    for name, draw in (('-back', back), ('', face)):
        p = Picture(width, height, origin=(width / 2, height - 40)); draw(p)
        p.save('stand-%d%s.svg' % (n, name), foot=(0, 0), egg=(0, egg))
    p = Picture(150, 150, origin=(75, 75)); k = 136 / max(width, height)
    with p.moved(0, 0, scale=k):
        with p.moved(0, height / 2 - 40): back(p); face(p)
    p.save('stand-%d-button.svg' % n, middle=(0, 0))

def stand_cup():
    y, rx, c = -218, 156, '#FF8FB4'
    def back(p): p.floor_shadow(0, 4, 128, 20); cup(p, y, rx, GOLD, '#FFC1D6')
    def face(p):
        f = front(y, rx, [(150, -158), (104, -100), (40, -70), (34, -44), (92, -12), (84, 4)])
        p.solid(f, c, 12)
        with p.inside(f):
            for i, (a, b) in enumerate([(-112, -164), (-58, -146), (0, -142), (58, -146), (112, -164), (-76, -112), (-26, -100), (26, -100),
                                        (76, -112)]):
                p.fill(oval(a, b, 13, 12), '#FFFFFF', .95)
            p.line(path('M', -100, -12, 'C', -50, 8, 50, 8, 100, -12), '#FFFFFF', 7, .9)
        p.gloss(-124, -174, 34, 54, .8); rim(p, y, rx, GOLD)
    pair(0, 400, 310, back, face, -134)

def stand_crown():
    y, rx = -150, 158
    def back(p):
        p.floor_shadow(0, 4, 160, 22); p.fill(oval(0, -40, 150, 30), darker(GOLD, .4))
        for i in range(3):
            x = (i - 1) * 86
            p.solid(polygon([(x - 48, -70), (x, y - 62 - (i == 1) * 16), (x + 48, -70)], 6), darker(GOLD, .16), 6)
            p.bulb(x, y - 66 - (i == 1) * 16, 13, False)
        p.fill(oval(0, -78, 146, 30), '#B03A74')
    def face(p):
        tips = [(-166, y - 44), (-84, y - 12), (0, y + 6), (84, y - 12), (166, y - 44)]
        low = [(-126, y + 24), (-42, y + 52), (42, y + 52), (126, y + 24)]
        points = [tips[0]]
        for a, b in zip(low, tips[1:]): points += [a, b]
        shape = polygon(points + [(150, -18), (76, 0), (0, 6), (-76, 0), (-150, -18)], [5, 9, 5, 9, 5, 9, 5, 9, 5, 26, 60, 60, 60, 26])
        p.solid(shape, GOLD, 11)
        with p.inside(shape):
            p.line(path('M', -160, -46, 'C', -80, -18, 80, -18, 160, -46), '#FFF0B8', 8)
            p.line(path('M', -160, -14, 'C', -80, 14, 80, 14, 160, -14), darker(GOLD, .2), 9, .7)
        for x, b, c in ((-104, -58, '#5CC4FF'), (0, -42, '#F4558E'), (104, -58, '#5CC4FF')):
            p.solid(oval(x, b, 20, 23) if x else heart(0, -44, 25), c, 5); p.gloss(x - 12, b - 15, 12, 12, .95)
        for x, b in ((-52, -48), (52, -48)): p.solid(oval(x, b, 11), '#8ADBA4', 3)
        for x, b in tips:
            p.fill(oval(x, b - 4, 14), p.gradient([(0, '#FFFFFF'), (.6, '#FFE9F2'), (1, '#F5A8C6')], .4, .36, .66, round=True))
    pair(1, 420, 300, back, face, -62)

def stand_nest():
    dice = random.Random(2)
    def straw(p, n, x0, x1, y0, y1, colours):
        for c in colours:
            p.line(' '.join(path('M', a := dice.uniform(x0, x1 - 90), b := dice.uniform(y0, y1), 'C', a + 30, b + dice.uniform(2, 16),
                                 a + 70, b + dice.uniform(2, 16), a + dice.uniform(90, 130), b + dice.uniform(-12, 8)) for _ in range(n)),
                   c, 5)
    def back(p):
        p.floor_shadow(0, 4, 180, 24)
        p.fill(oval(0, -98, 172, 44), '#8A5A34'); straw(p, 7, -150, 150, -136, -112, ('#C98B52', '#E8B57C'))
        p.fill(oval(0, -88, 140, 28), '#6E4426')
        for x, t in ((-150, -34), (-120, -16), (150, 34), (122, 18)): leaf(p, x, -96, 70, t, '#6CC95A')
    def face(p):
        shape = front(-100, 176, [(176, -62), (130, -12), (60, 4)]); p.solid(shape, '#C98B52', 10)
        with p.inside(shape): straw(p, 15, -190, 180, -84, -2, ('#A06A3A', '#E8B57C', '#D9A066', '#F3CB95'))
        for x, b, r, c, t in ((-142, -84, 30, '#FFB3D1', 0), (-96, -64, 21, '#FFFFFF', 20), (142, -84, 30, '#FFFFFF', 10),
                              (98, -64, 22, '#FFD257', 30), (-172, -62, 17, '#FFFFFF', 40), (172, -60, 17, '#FFB3D1', 15)):
            blossom(p, x, b, r, c, t)
    pair(2, 430, 240, back, face, -46)

def stand_flower():
    def petal(p, t, long, c): 
        with p.moved(0, -66, t):
            p.solid(curve([(0, 10), (-54, -long * .45), (-36, -long * .9), (0, -long), (36, -long * .9), (54, -long * .45)], swing=.95), c,
                    8)
    def back(p):
        p.floor_shadow(0, 4, 140, 20)
        for t in (-50, 50, -18, 18): petal(p, t, 176 if abs(t) > 20 else 150, '#F0679A')
        p.fill(oval(0, -96, 104, 30), '#B83A72')
    def face(p):
        for t, l in ((-84, 110), (84, 110), (-64, 84), (64, 84)): leaf(p, 0, -6, l + 50, t, '#57B548' if abs(t) > 80 else '#7CCB62')
        p.solid(taper(0, -50, 56, 96, 52, 18), '#57B548', 7)
        for t in (-76, 76): petal(p, t, 172, '#FF8FB4')
        shape = curve([(-116, -150), (-74, -132), (-40, -148), (0, -122), (40, -148), (74, -132), (116, -150), (112, -84), (60, -34),
                       (0, -24), (-60, -34), (-112, -84)], swing=.9)
        p.solid(shape, '#FF9DC0', 11)
        with p.inside(shape):
            p.line(' '.join(path('M', x, -30, 'C', x * 1.4, -70, x * 1.5, -100, x * 1.6, -128) for x in (-50, -24, 0, 24, 50)),
                   '#F4689A', 4, .5)
        for x in (-58, 0, 58): p.fill(oval(x, -58 + abs(x) * -.16, 8), '#FFE48A')
    pair(3, 440, 290, back, face, -66)

def stand_tea():
    y, rx, c = -190, 160, '#7CC8FF'
    def back(p):
        p.floor_shadow(0, 6, 196, 26); p.solid(oval(0, -8, 190, 30), '#FFFFFF', 7)
        p.line(oval(0, -10, 168, 23), GOLD, 5); p.fill(oval(0, -12, 108, 14), '#D7E8F8')
        p.line(path('M', 138, -160, 'C', 236, -176, 220, -58, 106, -66), darker(c, .2), 25)
        p.line(path('M', 138, -162, 'C', 232, -176, 216, -62, 106, -69), lighter(c, .4), 14)
        cup(p, y, rx, c, '#E4F4FF')
    def face(p):
        f = front(y, rx, [(154, -132), (118, -62), (66, -22), (50, -6)]); p.solid(f, c, 12)
        with p.inside(f):
            for x, b, s in ((-92, -128, 1), (0, -108, 1.2), (92, -128, 1)):
                blossom(p, x, b, 30 * s, '#FFFFFF', x); leaf(p, x - 22, b + 24, 26, -120, '#57B548')
                leaf(p, x + 22, b + 24, 26, 120, '#57B548')
        p.gloss(-132, -150, 30, 50, .8); rim(p, y, rx, GOLD, 11)
    pair(4, 450, 280, back, face, -108)

def stand_chicks():
    def back(p): p.floor_shadow(0, 4, 190, 24); cup(p, -132, 120, '#B79CF2', '#E7DBFF')
    def face(p):
        f = front(-132, 120, [(116, -86), (92, -16), (40, 2)]); p.solid(f, '#B79CF2', 11)
        with p.inside(f):
            p.line(' '.join(path('M', -130, b, 'C', -50, b + 30, 50, b + 30, 130, b) for b in (-92, -50)), '#FFFFFF', 9, .9)
            p.fill(' '.join(star(x, -44 - abs(x) * .16, 12) for x in (-66, -22, 22, 66)), '#FFE48A')
        rim(p, -132, 120, '#B79CF2', 12)
        chick(p, -146, 0, 62, -5); chick(p, 146, 0, 62, 5)
    pair(5, 450, 250, back, face, -72)

def pens():
    """Thick felt pens that look out from the left edge of the screen."""
    for i, c in enumerate(PENS):
        p = Picture(330, 92, origin=(0, 46)); edge = mix(c, '#8A6FB0', .35) if c in ('#FFFFFF', '#4B2C6B') else c
        p.fill(rounded(6, -26, 300, 66, 30), PLUM, .16)
        p.solid(polygon([(256, -17), (306, -10), (322, 0), (306, 10), (256, 17)], [3, 8, 12, 8, 3]), c, 5, shade=.14)
        p.solid(polygon([(206, -36), (264, -19), (264, 19), (206, 36)], [10, 7, 7, 10]), '#FFFFFF', 6)
        p.solid(rounded(-40, -38, 262, 76, 15), edge, 11, shade=.2); p.solid(rounded(180, -39, 20, 78, 5), '#FFFFFF', 4)
        p.fill(rounded(6, -27, 158, 13, 6), '#FFFFFF', .6)
        p.fill(flower_path(96, 8, 17), '#FFFFFF', .85); p.fill(oval(96, 8, 6), edge)
        p.save('pen-%d.svg' % i, corner=(0, 0), colour=c)

def flower_path(x, y, r):
    return ' '.join(oval(x + math.sin(i * 1.2566) * r * .6, y - math.cos(i * 1.2566) * r * .6, r * .46) for i in range(5))

PENS = ['#F4558E', '#FF4B4B', '#FF9330', '#FFD023', '#5BC85A', '#2FC4BC', '#3F9BF5', '#9066EE', '#FFFFFF']

def big_basket():
    """The painted egg stands between its back, with the handle, and its front."""
    straw = '#E0A15E'
    p = Picture(900, 860, origin=(450, 820))
    p.floor_shadow(0, 0, 380, 46)
    handle = path('M', -322, -250, 'C', -344, -950, 344, -950, 322, -250)
    p.line(handle, darker(straw, .34), 44); p.line(handle, straw, 34)
    p.line(dashes(handle, 20, 22), lighter(straw, .5), 30, .8, 'butt')
    p.fill(oval(0, -258, 350, 62), darker(straw, .4)); p.fill(oval(0, -250, 330, 50), '#5E8F3C')
    grass(p, 0, -232, 640, 84, 30, '#7CC957')
    for x, y, r, k, t in ((-232, -286, 62, 1, -16), (236, -284, 62, 3, 16), (-128, -300, 56, 2, -8), (138, -302, 56, 4, 9)):
        egg(p, x, y, r, k, t)
    p.save('basket-back.svg', foot=(0, 0), egg=(0, -150))
    p = Picture(900, 420, origin=(450, 380))
    grass(p, 0, -206, 650, 66, 34, '#8AD162')
    f = front(-258, 350, [(338, -170), (288, -30), (150, 6)]); p.solid(f, straw, 14)
    with p.inside(f):
        for r in range(6):
            y = -236 + r * 46; light_, dark_ = [], []
            for c in range(-9, 10):
                x = c * 43 + (r % 2) * 21; sag = 52 * (1 - (x / 380) ** 2)
                light_.append(rounded(x - 17, y + sag - 15, 35, 31, 12)); dark_.append(rounded(x - 17, y + sag - 11, 35, 33, 12))
            p.fill(' '.join(dark_), darker(straw, .34), .5); p.fill(' '.join(light_), [(0, lighter(straw, .5)), (1, lighter(straw, .14))])
        p.fill(f, p.gradient([(0, PLUM, 0), (.6, PLUM, 0), (1, PLUM, .32)], .2, 0, .9, 1))
    rim(p, -258, 350, lighter(straw, .1), 30)
    for x, c, r in ((-262, '#FFB3D1', 40), (-206, '#FFFFFF', 32), (262, '#FFFFFF', 40), (206, '#FFD257', 32)):
        blossom(p, x, -222 + 48 * (1 - (x / 350) ** 2), r, c, x)
    bow(p, 0, -176, 82, '#F4558E')
    p.save('basket.svg', foot=(0, 0))

def all_things(): stand_cup(); stand_crown(); stand_nest(); stand_flower(); stand_tea(); stand_chicks(); pens(); big_basket()
if __name__ == '__main__': all_things(); write_pieces()

"""The confectioner's shop in the chalet: a great window on the snowy square, jars of sweets, and a toy train on the sill."""
from snow import *

WINE, ROSE_, TEAL_, DEEP = '#A3255C', '#E0648E', '#14797C', '#3A0F3E'
PANE = (350, 96, 1220, 470)
RAILS = 640

def shopfront(p, x, foot, w, h, colour, awning, seed):
    """A narrow house on the square, its shop lit."""
    dice = random.Random(seed); dark = mix(colour, NIGHT, .5); top = foot - h
    p.fill(polygon([(x, foot), (x, top), (x + w * .5, top - w * .5), (x + w, top), (x + w, foot)], 4), [(0, mix(colour, dark, .5)),
        (1, colour)])
    p.fill(polygon([(x - 12, top + 10), (x + w * .5, top - w * .56), (x + w + 12, top + 10), (x + w - 4, top + 14),
                    (x + w * .5, top - w * .38), (x + 4, top + 14)], 6), [(0, '#F0F6FF'), (1, '#A9C4F6')])
    panes = [(x + w * a - 13, top + b) for b in range(24, int(h) - 120, 58) for a in (.27, .73)]
    for a, b in panes:
        lit = dice.random() < .75; p.fill(rounded(a, b, 26, 34, 5), '#FFDF94' if lit else mix(dark, '#6F8FE0', .3))
        p.line(path('M', a + 13, b, 'L', a + 13, b + 34), colour, 2.6)
        p.fill(rounded(a - 4, b + 33, 34, 6, 3), '#E4EEFF')
    p.glow(x + w * .5, foot - 44, w * .7, 74, '#FFC46B', .6)
    p.fill(rounded(x + 10, foot - 74, w - 20, 66, 6), [(0, '#FFEFB8'), (1, '#FFB866')])
    p.fill(' '.join(oval(x + 26 + i * (w - 52) / 3, foot - 20, 9) for i in range(4)), awning, .8)
    n = 6; s = (w + 8) / n
    for i in range(n):
        p.fill(path('M', x - 4 + i * s, foot - 92, 'L', x - 4 + i * s + s, foot - 92, 'L', x - 4 + i * s + s, foot - 70,
                    'C', x - 4 + i * s + s, foot - 58, x - 4 + i * s, foot - 58, x - 4 + i * s, foot - 70, 'Z'), (awning, '#FFF3E4')[i % 2])

def view():
    x, y, w, h = PANE; x, y, w, h = x - 20, y - 20, w + 40, h + 60
    p = Picture(w, h, origin=(-x, -y))
    p.fill(rounded(x, y, w, h, .1), [(0, '#151B66'), (.5, '#3A4BB0'), (.85, '#9A7CCB'), (1, '#E0A0B8')])
    stars(p, (x, y, w, 220), 80, 9)
    peaks(p, [(520, 250, 240), (960, 210, 260), (1390, 256, 240)], 520, '#5468C4', '#37469C', '#C9D6FF')
    for a, wide, high, c, aw, seed in ((340, 150, 250, '#8A4A86', PINK, 1), (500, 130, 200, '#4F62B4', GOLD, 2), (640, 140, 232, '#A8506E',
        '#36BFB4', 3), (1130, 140, 236, '#5A58B0', CORAL, 4), (1282, 130, 196, '#9A4A74', '#8FE3CF', 5),
                                       (1424, 160, 256, '#6A4A9C', GOLD, 6)):
        shopfront(p, a, 548, wide, high, c, aw, seed)
    p.fill(land([(x, 546), (700, 538), (960, 530), (1240, 540), (x + w, 546)], y + h), [(0, '#DCE6FF'), (1, '#8FA4EA')])
    spruce(p, 956, 566, 370, '#1F7A74', lamps=18, seed=4); p.glow(956, 190, 60, colour='#FFE08A', opacity=.9)
    p.fill(star(956, 194, 22), '#FFE9A0')
    p.save('winter-sweets-view.svg', corner=(0, 0))

def jar(p, x, y, w, h, c, kind):
    """Sweets in the shade of a shelf."""
    body = rounded(x - w / 2, y - h, w, h, 13); p.fill(body, '#FFE4F0', .2); dice = random.Random(int(x + y))
    with p.inside(rounded(x - w / 2 + 4, y - h * .76, w - 8, h * .76 - 4, 9)):
        r = 8.5
        spots = [(x - w / 2 + 8 + i * r * 1.8 + j % 2 * r * .9, y - 11 - j * r * 1.6) for j in range(int(h * .7 / (r * 1.6)) + 1)
                 for i in range(6)]
        for k, tone in enumerate((c, mix(c, '#FFFFFF', .35), mix(c, DEEP, .25))):
            p.fill(' '.join(oval(a, b, r) for a, b in spots[k::3]), [(0, mix(tone, '#FFFFFF', .12)), (1, mix(tone, DEEP, .3))])
    p.line(body, '#FFE4F0', 2.6, .5); p.fill(rounded(x - w / 2 + 7, y - h + 12, 6, h - 30, 3), '#FFFFFF', .45)
    p.solid(rounded(x - w / 2 - 2, y - h - 12, w + 4, 19, 8), kind, 4)

def niche(p, x):
    """Shelves behind an arch, with a light of their own."""
    arch = path('M', x - 130, 590, 'L', x - 130, 250, 'C', x - 130, 150, x - 70, 110, x, 110, 'C', x + 70, 110, x + 130, 150, x + 130, 250,
                'L', x + 130, 590, 'Z')
    p.fill(arch, [(0, '#7A2A5E'), (1, '#4A1444')]); p.glow(x, 190, 150, 130, '#FFB27A', .7)
    with p.inside(arch):
        for row, y in enumerate((300, 440, 584)):
            p.glow(x, y - 30, 140, 70, '#FFB27A', .3); p.contact(x - 130, y + 14, 260, 26, .5)
            p.solid(rounded(x - 136, y, 272, 16, 5), '#C9705A', 4, light=.45)
            for i in range(3):
                jar(p, x - 82 + i * 82, y, 68, (90, 78, 98)[(i + row) % 3], (PINK, SUN, '#5FD0C4', '#B79CF2', CORAL,
                    '#8FD06A')[(i * 2 + row + int(x > 900) * 3) % 6], (GOLD, '#E8A0B8')[(i + row) % 2])
    p.line(arch, darker(GOLD, .3), 17); p.line(arch, GOLD, 10)

def room():
    p = Picture(END - START, 1080, origin=(-START, 0)); x, y, w, h = PANE
    top = path('M', x, y + h, 'L', x, y + 190, 'C', x, y + 50, x + 260, y, x + w / 2, y, 'C', x + w - 260, y, x + w, y + 50, x + w, y + 190,
               'L', x + w, y + h, 'Z')
    wall = path('M', START, 0, 'L', END, 0, 'L', END, 700, 'L', START, 700, 'Z') + ' ' + top
    p.body.append('<clipPath id="w"><path clip-rule="evenodd" d="%s"/></clipPath><g clip-path="url(#w)">' % wall)
    p.fill(rounded(START, 0, END - START, 700, .1), [(0, '#6A1448'), (.5, WINE), (1, '#7A1A50')])
    for a in range(START, END, 92): p.fill(rounded(a, 0, 40, 700, .1), '#FF9AB8', .09)
    p.body.append('</g>')
    with p.inside(top):
        for i in range(5):
            a, b = x + w * i / 5, y + h; p.glow(a, b, 110, 84, '#EAF0FF', .7)
            p.fill(curve([(a - 20, b + 20), (a, b - 34), (a + 74, b - 15), (a + 150, b - 18), (a + w / 5, b - 40),
                          (a + w / 5 + 20, b + 20)]), [(0, '#FFFFFF'), (1, '#B9CCFA')])
        for i in range(1, 5): p.solid(rounded(x + w * i / 5 - 7, y - 10, 14, h + 20, 3), ROSE_, 4, True, light=.4, shade=.4)
        for b in (y + 190, y + 330): p.solid(rounded(x, b - 6, w, 12, 3), ROSE_, 4, light=.4, shade=.4)
    p.line(top, DEEP, 50, .5); p.line(top, darker(ROSE_, .35), 36); p.line(top, ROSE_, 26)
    with p.moved(-4, -5): p.line(top, '#FFC0CC', 6, .7)
    for a in (186, 1734, -108, 2028): niche(p, a)
    p.fill(rounded(START, 610, END - START, 90, .1), [(0, '#7A1A50'), (1, '#4A0F3E')])                    # panels below the sill
    for a in range(START, END, 150): p.line(rounded(a + 10, 662, 130, 60, 10), '#FF9AB8', 3, .4)
    p.contact(START, 650, END - START, 26, .5)
    p.solid(rounded(START - 20, 592, END - START + 40, 62, 8), '#C9705A', 8, light=.5, shade=.35)
    p.fill(rounded(START, 596, END - START, 5, 2), '#FFE0C0', .7)
    p.fill(' '.join(rounded(a, RAILS - 13, 12, 18, 3) for a in range(START, END, 38)), '#6A2A40')
    [p.rod(path('M', START, b, 'L', END, b), 6, '#F0C06A') for b in (RAILS - 9, RAILS + 1)]
    # below the ceiling
    frill = lambda a, deep: path('M', a, -4, 'L', a + 72, -4, 'L', a + 72, deep, 'C', a + 72, deep + 36, a, deep + 36, a, deep, 'Z')
    p.fill(' '.join(frill(a, 54) for a in range(START, END, 72)), DEEP, .35)
    for i, a in enumerate(range(START, END, 72)): c = ('#F0567E', '#FFE9DA')[i % 2]; p.fill(frill(a, 42), [(0, darker(c, .3)), (1, c)])
    counter(p)
    p.fill(ALL, p.gradient([(0, DEEP, 0), (.6, DEEP, 0), (1, DEEP, .5)], .5, .55, .66, round=True))
    p.save('winter-sweets-room.svg', corner=(0, 0), rides=[(START - 360, RAILS)], swings=[(520, 20), (1400, 20)])

def counter(p):
    """Green enamel with gold let in; the window lies on it as a gleam."""
    p.fill(rounded(START, TABLE, END - START, 400, .1), [(0, '#0A3E52'), (.16, TEAL_), (.6, mix(TEAL_, '#3FC4B0', .2)), (1, '#0E4F62')])
    for i in range(6):
        a = 430 + i * 180; k = (a + 80 - 960) * .2
        p.fill(polygon([(a, TABLE + 6), (a + 160, TABLE + 6), (a + 176 + k, 960), (a - 16 + k, 960)], [2, 2, 50, 50]),
               [(0, '#B7A8FF', .3), (.4, '#8FE0E8', .16), (1, '#8FE0E8', 0)])
    p.glow(960, 850, 700, 120, '#C4FFF0', .28); dice = random.Random(3)
    for c in ('#8FF0DC', '#083A4A', '#FFE0A0'):
        p.fill(' '.join(oval(dice.uniform(START, END), b, 3 + (b - TABLE) * .014, 1.5 + (b - TABLE) * .007)
                        for b in [TABLE + 44 + 290 * dice.random() ** .8 for _ in range(70)]), c, .35)
    for b, t in ((TABLE + 22, 4), (986, 8)): p.fill(rounded(START, b, END - START, t, .1), [(0, '#FFE7B8'), (1, '#D9924A')], .85)
    p.fill(rounded(START, TABLE, END - START, 9, .1), [(0, '#E4FFF8'), (1, '#6FB8BC')]); p.contact(START, TABLE + 9, END - START, 24, .35)

def train():
    """An engine with a face, and three wagons full of sweets."""
    p = Picture(620, 170, origin=(310, 158)); p.floor_shadow(0, -2, 300, 9, .4)
    wheel = lambda x, r=15: (p.solid(oval(x, -r, r), '#3A2A5E', 4), p.fill(oval(x, -r, r * .5), GOLD), p.fill(oval(x, -r, r * .2),
        '#FFF3D0'))
    for i, (x, c) in enumerate(((-232, '#36BFB4'), (-92, '#F6B73C'), (48, '#8F7BF0'))):
        p.line(path('M', x + 50, -28, 'L', x + 92, -28), '#5A3A66', 7)
        sweets = (PINK, SUN, '#8FE3CF', CORAL, '#B79CF2')
        for k in range(5): p.solid(oval(x - 44 + k * 22, -76 - k % 2 * 8, 14), sweets[(k + i) % 5], 4)
        if i == 1:
            p.line(path('M', x - 6, -76, 'L', x - 6, -118, 'C', x - 6, -142, x + 24, -142, x + 24, -120), '#FFFFFF', 11)
            p.line(dashes(path('M', x - 6, -76, 'L', x - 6, -118, 'C', x - 6, -142, x + 24, -142, x + 24, -120), 10, 10), BERRY, 11,
                   cap='butt')
        else:
            p.solid(rounded(x - 6, -112, 40, 40, 6), (BERRY, '#FFFFFF', '#5CC4FF')[i], 4)
            p.fill(rounded(x + 10, -112, 8, 40, 1), GOLD)
            p.fill(' '.join((heart(x + 7, -118, 7), heart(x + 21, -118, 7))), GOLD)
        p.solid(rounded(x - 60, -74, 120, 48, 11), c, 7, light=.4)
        p.fill(rounded(x - 54, -56, 108, 7, 3), '#FFF6E4', .8); wheel(x - 34); wheel(x + 34)
    x = 206; red = '#E8455F'
    p.solid(rounded(x - 64, -128, 66, 100, 9), red, 7, light=.4); p.fill(rounded(x - 50, -114, 38, 36, 7), '#FFE9A0')
    p.solid(rounded(x - 74, -140, 86, 18, 8), GOLD, 5); p.solid(rounded(x - 8, -88, 94, 60, 22), red, 8, light=.45)
    p.fill(rounded(x + 14, -88, 8, 60, 2), GOLD)
    p.solid(taper(x + 44, -128, 38, 22, 44, 5), '#3A2A5E', 4); p.solid(rounded(x + 22, -136, 44, 12, 5), GOLD, 4)
    p.solid(oval(x + 82, -58, 20, 25), '#FFE9CF', 5)
    for s in (-1, 1): p.fill(oval(x + 82 + s * 7, -63, 3.6, 5), '#3A1830')
    p.line(path('M', x + 75, -51, 'C', x + 78, -44, x + 86, -44, x + 89, -51), '#3A1830', 3)
    p.solid(rounded(x - 66, -38, 160, 14, 6), GOLD, 4); wheel(x - 40, 18); wheel(x + 6, 15); wheel(x + 48, 15)
    p.save('winter-sweets-rides.svg', foot=(0, 0))

def lamp():
    p = Picture(260, 300, origin=(130, 40)); p.glow(0, 176, 122, 82, '#FFE0A0', .8); p.line(path('M', 0, -40, 'L', 0, 92), '#E8B468', 5)
    p.solid(path('M', -78, 164, 'C', -74, 112, -36, 86, 0, 86, 'C', 36, 86, 74, 112, 78, 164, 'Z'), '#2FA9A0', 10, light=.45)
    p.solid(rounded(-80, 158, 160, 11, 5), GOLD, 3)
    p.fill(oval(0, 169, 66, 7), '#FFF6D0'); p.glow(0, 176, 44, 24, '#FFFFFF', .9); p.gloss(-54, 102, 42, 30, .7)
    p.solid(rounded(-15, 74, 30, 20, 6), GOLD, 3); p.save('winter-sweets-swings.svg', foot=(0, 0))

def front():
    p = Picture(END - START, 90, origin=(-START, 0)); p.fill(rounded(START, 0, END - START, 90, .1), [(0, '#0A3E52'), (1, '#0E5262')])
    for i in range(31):
        a = START + i * 80; c = ('#F0567E', '#FFE9DA')[i % 2]
        p.fill(path('M', a, 14, 'L', a + 80, 14, 'L', a + 80, 34, 'C', a + 80, 82, a, 82, a, 34, 'Z'), [(0, darker(c, .3)), (1, c)])
    p.solid(rounded(START - 20, 0, END - START + 40, 22, 9), '#F0C06A', 6, light=.5); p.save('winter-sweets-front.svg', corner=(0, 0))

def all_sweetshop(): view(); room(); train(); lamp(); front()
if __name__ == '__main__': all_sweetshop()

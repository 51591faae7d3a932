"""The tower room, before a huge moon: here cupcakes are made."""
from witch import *

X, W = 960, 590                                                                 # the middle of the window, and half its width

def opening(grow=0): return pane(X - W - grow, 6 - grow, 2 * (W + grow), 700 + grow * 2, 330 + grow)

def moon(p, x, y, r):
    p.glow(x, y, r * 2.3, colour='#FFD9A0', opacity=.75)
    p.fill(oval(x, y, r), p.gradient([(0, '#FFF6D2'), (.55, '#FFE3A0'), (1, '#FFC47E')], .4, .36, .7, round=True))
    for a, b, k in ((-.46, -.3, .17), (.3, -.52, .12), (.5, .1, .2), (-.12, .34, .14), (-.6, .26, .09), (.12, -.1, .09), (.24, .6, .12),
                    (-.2, -.66, .08)):
        p.fill(oval(x + a * r, y + b * r, k * r, k * r * .92), p.gradient([(0, '#F2B878', .5), (1, '#F7C88C', .25)], .3, .3, .8,
            round=True))

def tower(p):
    stones(p, START, 0, END - START, TABLE, '#5A4AA6', NIGHT, 14, 92)
    p.fill(opening(), [(0, '#1A1560'), (.4, '#4A37A8'), (.72, '#B060B8'), (.9, '#FF9F8A'), (1, '#FFB98A')])
    with p.inside(opening()):
        stars(p, X - W, 0, 2 * W, 420, 90); moon(p, 900, 330, 292)
        for x, y, w, o in ((560, 250, 300, .5), (1310, 330, 340, .5), (700, 486, 420, .7), (1190, 520, 480, .7)):
            p.fill(streak(x, y, w), '#E79AC8', o)
        p.fill(land([(START, 590), (520, 560), (760, 520), (960, 556), (1200, 520), (1420, 566), (END, 580)]),
               [(0, '#8A5CB8'), (1, '#6A4AA8')])
        cottage(p, 1290, 574, .62); cottage(p, 1385, 590, .48); cottage(p, 560, 592, .5)
        pines(p, 600, '#3C3590', '#2C2A7C', 4, 66, 34); pines(p, 660, '#241F66', '#1D1858', 7, 96, 52)
    p.line(opening(), NIGHT, 66, .45); p.line(opening(), '#8F7BD6', 46); p.line(opening(14), '#C9B4F2', 6, .7)
    p.line(opening(-20), '#FFD9A0', 6, .7)
    for s in (-1, 1):                                                               # velvet at both sides, tied back
        e = X + s * (W + 70); at = lambda u, v: (e - s * u, v)
        cloth = path('M', *at(-130, 0), 'L', *at(210, 0), 'C', *at(200, 170), *at(120, 300), *at(24, 392), 'C', *at(66, 470), *at(86, 590),
                     *at(76, 700), 'L', *at(-130, 700), 'C', *at(-140, 560), *at(-130, 470), *at(-70, 392), 'C', *at(-120, 280),
                     *at(-140, 140), *at(-130, 0), 'Z')
        p.solid(cloth, '#B0336F', 14, True, light=.16, shade=.35)
        with p.inside(cloth):
            folds = ' '.join(path('M', *at(a, 0), 'C', *at(a * .9, 200), *at(a * .36, 320), *at(a * .2 - 12, 392), 'C', *at(a * .34, 470),
                                  *at(a * .44, 590), *at(a * .44, 710)) for a in (-96, -48, 4, 58, 112, 164))
            p.line(folds, '#4A0F4E', 15, .34)
            with p.moved(-13): p.line(folds, '#FF9FC0', 7, .3)
        p.solid(curve([at(-86, 376), at(-20, 366), at(44, 376), at(44, 404), at(-20, 414), at(-86, 404)]), GOLD, 6)
    p.solid(wide(-20, 46), '#7A2A62', 8); p.fill(' '.join(star(x, 6, 8) for x in range(START, END, 90)), '#FFC86B', .7)
    corners(p, NIGHT, .5)

def cloud():
    p = Picture(520, 150, origin=(260, 75))
    puffs = ' '.join(oval(x, y, r, r * .62) for x, y, r in ((-160, 22, 70), (-80, -2, 92), (30, -14, 104), (130, 10, 84), (190, 26, 56)))
    p.fill(puffs, [(0, '#FFE3D0', .8), (.6, '#D98FC8', .75), (1, '#A06AC0', .5)]); return p

def owl():
    p = Picture(210, 270, origin=(105, 256)); c = '#9A6A52'; p.floor_shadow(4, -2, 70, 12, .5)
    for s in (-1, 1):
        p.solid(oval(s * 24, -8, 22, 10), '#FFB03D', 4)
        p.solid(polygon([(s * 22, -196), (s * 66, -186), (s * 74, -242)], [8, 10, 9]), c, 6)
    p.solid(curve([(0, -212), (60, -196), (80, -136), (72, -56), (40, -14), (0, -6), (-40, -14), (-72, -56), (-80, -136), (-60, -196)]), c,
            12, light=.4)
    p.solid(curve([(0, -120), (44, -104), (50, -60), (30, -24), (0, -16), (-30, -24), (-50, -60), (-44, -104)]), '#FFE3BC', 6, shade=.16)
    p.line(' '.join(path('M', x - 8, y, 'C', x - 4, y + 8, x + 4, y + 8, x + 8, y) for y, xs in ((-88, (-24, 0, 24)), (-66, (-14, 14)),
        (-46, (-20, 0, 20))) for x in xs), '#D9A070', 4)
    for s in (-1, 1):
        p.solid(curve([(s * 74, -140), (s * 92, -90), (s * 80, -40), (s * 58, -64)]), darker(c, .2), 6)
        p.solid(oval(s * 32, -156, 34), '#FFF1DC', 5, shade=.1); p.fill(oval(s * 30, -156, 19), '#FFB84D')
        p.fill(oval(s * 29, -156, 12), '#2A1B4E'); p.fill(oval(s * 29 - 5, -161, 4.5), '#FFFFFF')
    p.solid(polygon([(-10, -146), (10, -146), (0, -122)], 4), '#FF9F3D', 3); return p

def tray():
    """A round tray with stars."""
    p = Picture(700, 170, origin=(350, 85)); p.floor_shadow(10, 20, 336, 62, .6)
    p.solid(oval(0, 8, 312, 62), '#C98A3C', 8); p.solid(oval(0, 0, 312, 60), '#FFCB6B', 8)
    p.fill(oval(0, 0, 282, 50), [(0, '#3A2A8C'), (1, '#6A4AC0')])
    p.fill(' '.join(star(math.sin(i * math.tau / 14) * 244, math.cos(i * math.tau / 14) * 40, 11) for i in range(14)), '#FFE08A')
    p.line(oval(0, 0, 208, 32), '#FFE08A', 3, .6); return p

"""The big chair, facing right. The doll lies between its back and its arm. Drawn in the floor's measure, 2.5 times as large."""
from common import *
import massage_chair as outlines
S = 2.5
REST = '#CDC2F6'                                                         # no colour of skin: it lies under bare legs

def seam(p, x0, y0, x1, y1):
    for dy, c, w, o in ((0, darker(PAD, .5), 2.6, .36), (3, '#FFFFFF', 2, .5)):
        p.line(path('M', x0, y0 + dy, 'C', x0 + 16, y0 + 12 + dy, x1 - 20, y1 + 12 + dy, x1, y1 + dy), c, w, o)

def chair():
    p, q = (Picture(1180, 900, origin=(600, 810)) for _ in range(2))
    with p.moved(scale=S):
        p.floor_shadow(0, 2, 170, 24, .55)
        p.solid(outlines.FOOT, '#6A5AB8', 5)
        p.line(path('M', -96, -6, 'C', -60, 0, 40, 0, 66, -6), '#B9ABF0', 2.4, .5)
        p.solid(polygon([(-52, -64), (30, -64), (18, -22), (-40, -22)], 8), STEEL, 4, True)
        # leg rest, raised
        with p.moved(42, -74):
            p.solid(polygon([(-8, -16), (18, -16), (92, 40), (82, 62), (58, 66), (-10, 14)], [12, 12, 12, 12, 10, 12]), SHELL, 6)
            p.solid(polygon([(4, -14), (24, -14), (94, 36), (84, 50), (62, 52), (2, 2)], [9, 9, 9, 9, 8, 9]), REST, 5)
            for x, y in ((26, 10), (48, 26)): p.line(path('M', x, y, 'C', x + 7, y + 4, x + 12, y - 2, x + 18, y - 7), SHELL, 2.4, .7)
            p.solid(polygon([(66, 58), (96, 30), (104, 38), (76, 68)], 5), '#6A5AB8', 4)
        p.solid(outlines.SHELL, SHELL, 9); p.gloss(-190, -250, 20, 60, .5)
        p.line(path('M', -190, -214, 'C', -170, -150, -144, -92, -108, -58), GOLD, 2.6, .8)
        with p.moved(4, 3): p.fill(outlines.BACK, PLUM, .22)
        p.solid(outlines.BACK, PAD, 8)
        for s in ((-158, -192, -100, -208), (-136, -144, -82, -162), (-108, -98, -58, -116)): seam(p, *s)
        with p.moved(-137, -229, -22):
            p.fill(rounded(-34, -20, 68, 50, 20), PLUM, .2); p.solid(rounded(-36, -27, 70, 50, 21), TERRA, 7); p.gloss(-26, -20, 24, 12, .6)
            p.line(rounded(-29, -20, 56, 36, 15), '#FFD9C4', 1.6, .5)
        p.fill(polygon([(-74, -92), (46, -86), (56, -62), (-62, -58)], 12), PLUM, .2)
        p.solid(polygon([(-66, -96), (40, -100), (56, -88), (54, -62), (-44, -60)], [14, 12, 10, 14, 14]), PAD, 6)
    at = lambda *points: [(x * S, y * S) for x, y in points]
    p.save('chair.svg', foot=(0, 0), head=at((-128, -226)), back=at((-112, -150)), hands=at((10, -112)), legs=at((82, -48)))
    with q.moved(scale=S):
        with q.moved(2, 4): q.fill(outlines.ARM, PLUM, .22)
        q.solid(outlines.ARM, SHELL, 8); q.gloss(-80, -138, 36, 20, .6)
        q.solid(outlines.ARMREST, lighter(SHELL, .55), 4)
        q.solid(rounded(-58, -84, 68, 26, 12), '#6A5AB8', 3)
        for i, c in enumerate(('#FF8A7A', SUN, MINT)):
            q.glow(-42 + i * 18, -71, 11, colour=c, opacity=.6); q.solid(oval(-42 + i * 18, -71, 5.6), c, 2)
        q.line(path('M', -80, -128, 'C', -74, -90, -68, -62, -50, -54), GOLD, 2.2, .7)
    q.save('chair-front.svg', foot=(0, 0))

def effects():
    p = Picture(520, 520, origin=(260, 260)); p.glow(0, 0, 256, colour='#FFFFFF', opacity=.95); p.save('heat.svg', centre=(0, 0), tint=True)
    p = Picture(70, 120, origin=(35, 60))                                # a curl of warm air
    for w, o in ((20, .16), (13, .25), (6, .85)):
        p.line(path('M', 2, 44, 'C', -22, 22, 22, 0, 0, -20, 'C', -10, -30, 0, -42, 4, -46), '#FFFFFF', w, o)
    p.save('warmth.svg', centre=(0, 0), tint=True)
    p = Picture(220, 240, origin=(110, 120))                             # shaking air beside what is massaged
    for r, o in ((34, .95), (64, .7), (94, .42)):
        p.line(path('M', 40 - r, -r, 'C', 16 - r * 1.2, -r * .4, 16 - r * 1.2, r * .4, 40 - r, r), '#FFF3D9', 12, o)
    p.save('shake.svg', centre=(0, 0))
    p = Picture(120, 120, origin=(60, 60)); p.fill(oval(4, 7, 46), PLUM, .25); p.solid(oval(0, 0, 45), '#F6B08F', 12)
    p.solid(oval(0, 0, 20), '#FFE9D6', 6); p.gloss(-28, -30, 30, 22, .8); p.save('roller.svg', centre=(0, 0))
    p = Picture(300, 300, origin=(150, 150))                             # vapour
    for x, y, r in ((-50, 20, 82), (20, -36, 92), (62, 30, 74), (0, 40, 80)):
        p.fill(oval(x, y, r), p.gradient([(0, '#FFFFFF', .5), (.5, '#FFFFFF', .3), (1, '#FFFFFF', 0)], .5, .5, .5, round=True))
    p.save('vapour.svg', centre=(0, 0), tint=True)
    p = Picture(160, 120, origin=(80, 60)); p.glow(0, 0, 78, 54, '#FF5F7E', .9); p.save('blush.svg', centre=(0, 0))

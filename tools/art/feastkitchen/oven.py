"""Beside the brick oven: here cookies are glazed."""
from witch import *

def bricks(p, shape, x, y, w, h, tones, row=40, seed=1):
    dice = random.Random(seed)
    with p.inside(shape):
        for k, c in enumerate(tones):
            p.fill(' '.join(rounded(x + i * row * 2.1 + j % 2 * row * 1.05 - row, y + j * row, row * 2.1 - 5, row - 5, 7)
                            for j in range(int(h / row) + 1) for i in range(int(w / row / 2.1) + 2)
                            if (i * 7 + j * 5 + i * j) % len(tones) == k), [(0, mix(c, '#4A1550', .3)), (1, c)])

def crescent(x, y, r):
    """A crescent moon that opens to the upper left."""
    return path('M', x - r * .93, y + r * .37, 'C', x - r * .68, y + r, x + r * .12, y + r * 1.2, x + r * .64, y + r * .77,
                'C', x + r * 1.2, y + r * .3, x + r * 1.16, y - r * .66, x + r * .3, y - r * .95,
                'C', x + r * .66, y - r * .42, x + r * .5, y + r * .3, x, y + r * .52, 'C', x - r * .32, y + r * .66, x - r * .68, y + r * .6,
                x - r * .93, y + r * .37, 'Z')

def oven(p):
    p.fill(wide(0, TABLE), [(0, '#3A1550'), (.5, '#6A2A6A'), (1, '#8F3F70')])
    bricks(p, wide(470, 230), START, 486, END - START, 210, ('#8A3A62', '#9A4668', '#7A3360'), 42)
    p.solid(wide(468, 20), '#C97A5C', 5); p.contact(START, 488, END - START, 26, .4)
    p.glow(280, 560, 900, 560, '#FF9A5C', .5)
    for x in (262,):
        dome = path('M', x - 390, TABLE + 4, 'L', x - 390, 430, 'C', x - 380, 220, x - 200, 130, x, 130, 'C', x + 200, 130, x + 380, 220,
                    x + 390, 430, 'L', x + 390, TABLE + 4, 'Z')
        p.solid(rounded(x - 96, -20, 192, 190, 10), '#A8505A', 9, True)
        bricks(p, rounded(x - 90, 0, 180, 170, 4), x - 90, 0, 180, 170, ('#B85C5A', '#A8505A', '#C26A60'), 36)
        p.line(dome, NIGHT, 22, .3); p.fill(dome, '#8A3A52')
        bricks(p, dome, x - 400, 130, 800, 580, ('#D0705C', '#BE6058', '#DB8064', '#B45656'), 46)
        p.fill(dome, p.gradient([(0, '#FFD9A0', .3), (.5, '#FFD9A0', 0), (1, '#3A1550', .6)], .4, .3, .75, round=True))
        mouth = pane(x - 190, 300, 380, 300, 170); p.line(mouth, '#5A1F4A', 74, .5); p.line(mouth, '#F0B284', 54)
        p.line(' '.join(path('M', x + math.cos(t) * 190, 462 + math.sin(t) * 152, 'L', x + math.cos(t) * 226, 462 + math.sin(t) * 190)
                        for t in [-math.pi * i / 12 for i in range(13)]), '#B4685A', 5, .7)
        p.fill(mouth, [(0, '#3A1038'), (.45, '#8A2A3C'), (1, '#FF9A3C')])
        with p.inside(mouth):
            p.glow(x, 600, 240, 210, '#FFD06A', 1)
        p.solid(rounded(x - 270, 596, 540, 34, 12), '#E8A87C', 8); p.contact(x - 250, 629, 500, 26, .5)
    for x in (1790, 2010):                                                            # plates on a shelf
        for i, c in enumerate(('#A8607A', '#5A7F9A')):
            a = x - 52 + i * 104; p.fill(oval(a + 5, 387, 50), NIGHT, .3)
            p.fill(oval(a, 384, 50), [(0, lighter(c, .2)), (1, darker(c, .3))])
            p.line(oval(a, 384, 36), lighter(c, .4), 4, .6)
    p.solid(rounded(1690, 430, 440, 22, 8), '#B4685A', 5); p.contact(1700, 451, 420, 24, .45)
    # a window into the night
    w = pane(1330, 96, 330, 340, 166); p.line(w, NIGHT, 50, .35); p.fill(w, [(0, '#1F1A6E'), (.6, '#6A4AB8'), (1, '#E07AA8')])
    with p.inside(w):
        stars(p, 1330, 96, 330, 200, 30, 8); p.glow(1550, 220, 130, colour='#FFE9B0', opacity=.8)
        p.fill(crescent(1550, 220, 44), '#FFF3CC')
        pines(p, 410, '#2C2478', '#241D66', 3, 70, 34)
    p.line(w, '#2F8A94', 26); p.line(w, '#8FE0D0', 5, .6)
    p.line(path('M', 1495, 100, 'L', 1495, 436, 'M', 1330, 286, 'L', 1660, 286), '#2F8A94', 12)
    p.solid(rounded(1300, 430, 390, 28, 10), '#3C9CA4', 6)
    corners(p, '#230A3C', .55); p.solid(wide(-20, 56), '#7A3F4E', 9)

def cutter(shape):
    """A cookie cutter of copper on a string."""
    p = Picture(170, 240, origin=(85, 20)); p.line(path('M', 0, -20, 'L', 0, 84), '#E8C9A0', 4)
    p.line(shape, '#7A3A3A', 19); p.line(shape, '#D98A5C', 14)
    with p.moved(-2, -3): p.line(shape, '#FFD0A0', 5, .9)
    return p

def moon():
    return cutter(path('M', 14, 92, 'C', -70, 92, -70, 196, 14, 196, 'C', 44, 196, 56, 176, 56, 168, 'C', -6, 178, -6, 110, 52, 116,
                       'C', 48, 104, 34, 92, 14, 92, 'Z'))

def shooting_star(): return cutter(star(0, 148, 66, .52))

def baker(): return mouse()
def helper(): return mouse('#E0A98C', '#8FD0B8')

def mouse(c='#B9A0D6', apron='#FFF3E4'):
    p = Picture(220, 260, origin=(110, 244)); p.floor_shadow(6, -3, 84, 14, .55)
    p.line(path('M', 50, -26, 'C', 96, -16, 104, -56, 84, -70), '#F2A0B4', 7)
    p.solid(curve([(0, -120), (46, -96), (58, -46), (34, -10), (0, -4), (-34, -10), (-58, -46), (-46, -96)]), c, 9, light=.45)
    p.solid(polygon([(-34, -94), (34, -94), (44, -22), (0, -12), (-44, -22)], 12), apron, 6, shade=.12)
    p.fill(heart(0, -50, 13), '#F0607C')
    for s in (-1, 1):
        p.solid(oval(s * 28, -8, 21, 9), '#F2A0B4', 4); p.solid(oval(s * 52, -158, 29), c, 6, light=.4)
        p.fill(oval(s * 52, -157, 18), '#F7B4C4')
    p.solid(curve([(0, -178), (46, -162), (56, -128), (30, -102), (0, -92), (-30, -102), (-56, -128), (-46, -162)]), c, 8, light=.5)
    face(p, 0, -136, 1.05, asleep=False); p.fill(oval(0, -116, 9, 7), '#F0607C')
    p.line(path('M', -9, -106, 'C', -4, -101, 4, -101, 9, -106), '#2A1B4E', 3)
    p.fill(' '.join(oval(x, y, r) for x, y, r in ((-26, -204, 23), (0, -214, 27), (26, -204, 23))), [(0, '#FFFFFF'), (1, '#E3D6F0')])
    p.solid(rounded(-34, -196, 68, 28, 8), '#FFFFFF', 5, shade=.14); return p

"""Icons for the buttons: the three things that the chair can do, the four zones, three degrees of warmth, six scents."""
from common import *

def flame(p, x, y, s, c='#FF9A4D'):
    with p.moved(x, y, 0, s):
        p.solid(path('M', 0, 50, 'C', -46, 44, -46, 4, -24, -18, 'C', -10, -32, -8, -48, -6, -62, 'C', 22, -48, 48, -8, 42, 20, 'C', 38, 42,
                     20, 50, 0, 50, 'Z'), c, 7)
        p.fill(path('M', 2, 42, 'C', -22, 38, -20, 14, 0, -10, 'C', 20, 12, 26, 36, 2, 42, 'Z'), '#FFF1B8')

def picture(name, draw, size=160):
    p = Picture(size, size, origin=(size / 2, size / 2)); draw(p); p.save(name + '.svg', centre=(0, 0))

def heating(p):
    p.fill(oval(3, 58, 58, 10), PLUM, .16)
    p.solid(polygon([(-58, -2), (58, -2), (64, 54), (-64, 54)], 22), '#9A8BE0', 9)
    p.fill(polygon([(-46, 8), (46, 8), (50, 42), (-50, 42)], 15), [(0, '#FFD7B8'), (1, '#FFB48A')])
    flame(p, 0, -14, .98)

def massage(p):
    p.rod(path('M', -52, 52, 'L', 2, -2), 17, '#C98259')
    for x, y in ((-14, -42), (42, 14)): p.line(path('M', 8, -8, 'L', x, y), '#8E7FB8', 12)
    for x, y in ((-16, -44), (44, 16)): p.solid(oval(x, y, 27), '#8F7BF0', 9); p.gloss(x - 17, y - 18, 18, 12, .8)

def aroma(p):
    p.fill(oval(0, 56, 46, 8), PLUM, .16)
    p.solid(path('M', -44, 30, 'C', -48, 4, -20, -8, -12, -34, 'L', 12, -34, 'C', 20, -8, 48, 4, 44, 30, 'C', 40, 60, -40, 60, -44, 30,
                 'Z'), '#FF8FB6', 9)
    p.solid(rounded(-17, -48, 34, 17, 7), GOLD, 4); p.gloss(-32, 8, 16, 24, .8)
    for x, y, r, o in ((0, -62, 10, .9), (16, -70, 7, .7), (-13, -71, 6, .6)): p.fill(oval(x, y, r), '#C9B3F5', o)
    p.solid(heart(2, 24, 12), '#FFFFFF', 2)

SKIN = '#FFC9A8'
def head(p):
    p.solid(curve([(-54, 0), (-44, -42), (0, -62), (44, -42), (54, 0), (38, 40), (0, 58), (-38, 40)]), SKIN, 9)
    p.solid(path('M', -58, 4, 'C', -64, -50, -28, -70, 2, -69, 'C', 36, -70, 66, -46, 57, 4, 'C', 48, -16, 34, -28, 16, -31, 'C', -4, -18,
                 -36, -22, -58, 4, 'Z'), '#A9624A', 7)
    for x in (-23, 23):
        p.line(path('M', x - 10, 10, 'C', x - 5, 18, x + 5, 18, x + 10, 10), '#5A3550', 5); p.fill(oval(x * 1.4, 26, 9, 6), '#FF8A8A', .6)
    p.line(path('M', -9, 32, 'C', -4, 39, 4, 39, 9, 32), '#C2506A', 5)

def back(p):
    p.solid(path('M', -14, -62, 'L', 14, -62, 'C', 16, -44, 30, -40, 48, -32, 'C', 62, -24, 58, 4, 48, 16, 'L', 38, 58, 'C', 20, 64, -20,
                 64, -38, 58, 'L', -48, 16, 'C', -58, 4, -62, -24, -48, -32, 'C', -30, -40, -16, -44, -14, -62, 'Z'), SKIN, 9)
    for y in (-24, -6, 12, 30): p.solid(oval(0, y, 8, 6), '#FFF1E4', 2)
    for s in (-1, 1): p.line(path('M', s * 34, -16, 'C', s * 20, -12, s * 18, 4, s * 24, 12), '#E08F78', 5, .7)

def hands(p):
    for x, y, t in ((-26, -14, -18), (-9, -24, -5), (9, -23, 7), (26, -12, 20)):
        with p.moved(x, y, t): p.solid(rounded(-9, -38, 18, 56, 9), SKIN, 4, True)
    with p.moved(44, 22, 56): p.solid(rounded(-10, -32, 20, 50, 10), SKIN, 4, True)
    p.solid(curve([(-38, 6), (-30, -14), (0, -18), (32, -8), (38, 18), (28, 48), (0, 58), (-28, 46)]), SKIN, 7)
    p.solid(heart(0, 20, 13), '#FF8FA6', 3)

def legs(p):
    p.solid(path('M', -38, -66, 'L', 2, -66, 'C', 6, -40, 0, -20, 2, 4, 'C', 10, 20, 40, 24, 52, 34, 'C', 62, 44, 58, 58, 44, 58,
                 'L', -28, 58, 'C', -44, 56, -44, 40, -38, 22, 'C', -34, 0, -42, -36, -38, -66, 'Z'), SKIN, 9)
    for x in (24, 36, 47): p.line(path('M', x, 36, 'L', x + 1, 46), '#E08F78', 4, .7)

SCENTS = (
    ('rose', '#FF7FA6'),
    ('orange', '#FFB04A'),
    ('mint', '#5FD3A8'),
    ('sea', '#5CC4FF'),
    ('lavender', '#A98BF2'),
    ('vanilla', '#F3D98B'),
)
def motif(p, name):
    """The sign of a scent, which also floats in the vapour."""
    if name == 'rose':
        p.solid(curve([(-30, 4), (-24, -20), (0, -30), (24, -20), (30, 4), (16, 26), (-14, 26)]), '#FF7FA6', 6)
        p.solid(curve([(-22, 0), (-12, -20), (12, -20), (22, 0), (8, 14), (-10, 13)]), '#FF9DBB', 4)
        p.solid(curve([(-12, -4), (0, -16), (13, -6), (6, 7), (-7, 7)]), '#FFC6D6', 3)
        p.line(path('M', -26, 6, 'C', -14, 22, 14, 22, 26, 6), '#E0527F', 3, .6)
    elif name == 'orange':
        p.solid(oval(0, 0, 29), '#FFA63C', 4); p.fill(oval(0, 0, 24), '#FFF0C9')
        for i in range(8):
            with p.moved(0, 0, i * 45 - (360 if i > 4 else 0)): p.fill(polygon([(0, -3), (-7.5, -21), (7.5, -21)], 3), '#FFB752')
    elif name == 'mint':
        for x, t in ((0, -48), (0, 48), (0, 0)):
            with p.moved(x, 22, t):
                p.solid(path('M', 0, 0, 'C', -17, -14, -13, -40, 0, -48, 'C', 13, -40, 17, -14, 0, 0, 'Z'), '#4FC08D', 4)
                p.line(path('M', 0, -4, 'L', 0, -38), '#B9F0D3', 2.5)
    elif name == 'sea':
        p.solid(path('M', 0, -32, 'C', 8, -12, 26, 0, 26, 14, 'C', 24, 34, -24, 34, -26, 14, 'C', -26, 0, -8, -12, 0, -32, 'Z'),
                '#4FBDF5', 6)
        p.gloss(-16, 2, 12, 16, .9)
    elif name == 'lavender':
        p.line(path('M', 0, 34, 'L', 0, 0), '#4FA878', 4)
        for k, y in enumerate((-28, -18, -8, 2, 12)):
            for s in (-1, 1): p.solid(oval(s * (3 + k * 1.8), y, 7, 6), '#9A7CEB', 2)
    else:
        for i in range(5):
            with p.moved(0, 0, i * 72 - (360 if i > 2 else 0)):
                p.solid(path('M', 0, 0, 'C', -14, -10, -12, -28, 0, -33, 'C', 12, -28, 14, -10, 0, 0, 'Z'), '#FFF7DE', 4)
        p.solid(oval(0, 0, 8), GOLD, 3)

def scents():
    for name, c in SCENTS:
        def bottle(p):
            p.fill(oval(3, 70, 52, 9), PLUM, .16)
            p.solid(path('M', -16, -34, 'L', 16, -34, 'C', 18, -16, 50, -12, 50, 14, 'L', 50, 52, 'C', 50, 64, 42, 70, 30, 70, 'L', -30, 70,
                         'C', -42, 70, -50, 64, -50, 52, 'L', -50, 14, 'C', -50, -12, -18, -16, -16, -34, 'Z'), c, 10)
            p.solid(rounded(-20, -50, 40, 19, 7), '#C98259', 4)
            p.solid(curve([(-14, -48), (-17, -64), (0, -76), (17, -64), (14, -48)]), '#F9C9A0', 5)
            p.solid(oval(0, 26, 36), WHITE, 5, shade=.1)
            with p.moved(0, 26, 0, .86): motif(p, name)
            p.gloss(-42, -2, 16, 24, .7)
        picture('scent-' + name, bottle)
        picture('whiff-' + name, lambda p: motif(p, name), 80)

def icons():
    for f in (heating, massage, aroma): picture(f.__name__, f)
    for f in (head, back, hands, legs): picture('zone-' + f.__name__, f)
    picture('warm-1', lambda p: flame(p, 0, 8, .72, '#FFC04D'))
    picture('warm-2', lambda p: (flame(p, -30, 12, .74, '#FF9A4D'), flame(p, 30, 12, .74, '#FF9A4D')))
    picture('warm-3', lambda p: (flame(p, 0, -18, .78, '#FF7A5C'), flame(p, -36, 24, .7, '#FF7A5C'), flame(p, 36, 24, .7, '#FF7A5C')))
    scents()

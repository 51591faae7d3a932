"""Draws what the dolls' row and the place where new ones are made consist of:   python3 all.py"""
import sys; sys.path.append(sys.path[0] + '/../kit')
from draw import *
Picture.folder = ART / 'ui/roster'

KINDS = {'common': '#8F86FA', 'uncommon': '#2FC3B6', 'rare': '#FFB52E'}

def child(x, y, k):
    """A child's outline in parts: pigtails, head, neck and shoulders. x, y is the middle of the face."""
    at = lambda points, side=1: [(x + side * a * k, y + b * k) for a, b in points]
    tail = [(30, -30), (44, -38), (58, -28), (62, -4), (56, 24), (44, 34), (42, 12), (38, -8)]
    head = [(0, -46), (26, -39), (41, -16), (40, 8), (27, 29), (0, 38), (-27, 29), (-40, 8), (-41, -16), (-26, -39)]
    shoulders = path('M', x - 47 * k, y + 90 * k, 'C', x - 47 * k, y + 58 * k, x - 30 * k, y + 49 * k, x - 10 * k, y + 46 * k,
                     'L', x - 10 * k, y + 20 * k, 'H', x + 10 * k, 'L', x + 10 * k, y + 46 * k, 'C', x + 30 * k, y + 49 * k, x + 47 * k,
                     y + 58 * k, x + 47 * k, y + 90 * k, 'Z')
    return [curve(at(tail)), curve(at(tail, -1)), shoulders, curve(at(head))]

def tray():
    """A tray at the lower edge of the screen."""
    p = Picture(256, 240)
    with p.inside(rounded(0, 0, 256, 240, 0.1)):
        p.soft_box(14, 26, 228, 260, 70, 12, .34)
        p.fill(rounded(8, 20, 240, 300, 76), darker(PINK, .3))
        p.fill(rounded(8, 12, 240, 300, 76), [(0, '#FFC3DC'), (.25, '#FF8CBD'), (.8, '#FF6BA9')])
        p.fill(rounded(15, 17, 226, 120, 70), [(0, '#FFFFFF', .5), (1, '#FFFFFF', 0)])
        p.fill(rounded(28, 32, 200, 300, 58), '#F3B6D2')
        p.fill(rounded(28, 38, 200, 300, 58), [(0, '#FFF3F8'), (.6, '#FFF8F2')])
    p.save('tray.svg', slices=[100, 100, 100, 16])

def card(name, colour):
    """A box with a window: the doll looks out of it."""
    p = Picture(208, 256)
    p.soft_box(18, 24, 172, 214, 40, 12, .32)
    p.fill(rounded(14, 20, 180, 220, 42), darker(colour, .34))
    p.fill(rounded(14, 12, 180, 218, 42), [(0, lighter(colour, .62)), (.5, lighter(colour, .2)), (1, colour)])
    p.fill(rounded(26, 24, 156, 194, 32), p.gradient([(0, mix(colour, '#FFFFFF', .9)), (1, mix(colour, '#FFFFFF', .52))]))
    with p.inside(rounded(26, 24, 156, 194, 32)):
        for i in range(12):
            a, b = math.radians(30 * i - 7), math.radians(30 * i + 7)
            p.fill(path('M', 104, 120, 'L', 104 + 220 * math.cos(a), 120 + 220 * math.sin(a), 'L', 104 + 220 * math.cos(b),
                        120 + 220 * math.sin(b), 'Z'), '#FFFFFF', .32)
        for x, y, r in ((48, 58, 9), (162, 50, 7), (56, 176, 6), (158, 160, 10)): p.fill(star(x, y, r), '#FFFFFF', .8)
    p.save('card-%s.svg' % name)

def empty():
    p = Picture(208, 256)
    p.fill(rounded(14, 12, 180, 222, 42), '#E3C2E0')
    p.fill(rounded(14, 18, 180, 216, 42), [(0, '#F1DAEE'), (1, '#FAECF7')])
    p.save('slot.svg')
    p = Picture(156, 194)
    for shape in child(78, 84, 1.22): p.fill(shape, '#DCBDE4')
    p.save('silhouette.svg')

def stage(name, colour):
    """A stage for a new doll: an arch with rays, and a round step to stand on, its middle at (200, 548)."""
    p = Picture(400, 640)
    arch = path('M', 30, 560, 'V', 190, 'C', 30, 80, 110, 22, 200, 22, 'C', 290, 22, 370, 80, 370, 190, 'V', 560, 'Q', 370, 604, 326, 604,
                'H', 74, 'Q', 30, 604, 30, 560, 'Z')
    with p.moved(0, 12): p.fill(arch, darker(colour, .34))
    p.fill(arch, [(0, lighter(colour, .62)), (.5, lighter(colour, .2)), (1, colour)])
    inner = path('M', 46, 552, 'V', 194, 'C', 46, 94, 118, 38, 200, 38, 'C', 282, 38, 354, 94, 354, 194, 'V', 552, 'Q', 354, 588, 318, 588,
                 'H', 82, 'Q', 46, 588, 46, 552, 'Z')
    p.fill(inner, p.gradient([(0, mix(colour, '#FFFFFF', .92)), (.75, mix(colour, '#FFFFFF', .6)), (1, mix(colour, '#FFFFFF', .4))]))
    with p.inside(inner):
        for i in range(18):
            a, b = math.radians(20 * i - 4.6), math.radians(20 * i + 4.6)
            p.fill(path('M', 200, 300, 'L', 200 + 460 * math.cos(a), 300 + 460 * math.sin(a), 'L', 200 + 460 * math.cos(b),
                        300 + 460 * math.sin(b), 'Z'), '#FFFFFF', .3)
        p.glow(200, 300, 190, 240, '#FFFFFF', .85)
        for x, y, r in ((92, 150, 13), (312, 132, 10), (78, 330, 8), (328, 300, 13), (108, 440, 10), (300, 452, 8), (200, 72, 10)):
            p.fill(star(x, y, r), '#FFFFFF', .9)
        p.floor_shadow(200, 574, 150, 22, .3)
        p.disc(200, 548, 128, 24, lighter(colour, .25), lighter(colour, .72), .24)
    p.save('stage-%s.svg' % name)

tray(); empty()
for name, colour in KINDS.items():
    card(name, colour)
    stage(name, colour)
write_pieces()

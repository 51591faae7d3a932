"""The sets of furniture: colours, patterns and edges. A picture's look is its theme's number."""
from restyle import *

def shape(d, colour, opacity=1): return '<path d="%s" fill="%s"%s/>' % (d, colour, '' if opacity == 1 else ' opacity="%s"' % num(opacity))
def line(d, colour, width, opacity=1):
    return '<path d="%s" fill="none" stroke="%s" stroke-width="%s" stroke-linecap="round"%s/>' % (d, colour, num(width), '' if opacity == 1
        else ' stroke-opacity="%s"' % num(opacity))

# ------------------------------------------------------------------ sweets: sugar sticks, cream and sprinkles
def stripes(): return shape('M -30 24 L -6 0 L 6 0 L -18 24 Z M 0 24 L 24 0 L 36 0 L 12 24 Z', '#FFFFFF', .5)
def sticks(): return shape('M -12 12 L 0 0 L 6 0 L -6 12 Z M 0 12 L 12 0 L 18 0 L 6 12 Z', '#F2527F', .85)
def sprinkles(): return ''.join(line(path('M', x, y, 'L', x + a, y + b), c, 4.5) for x, y, a, b, c in
    ((8, 8, 7, 4, '#FFFFFF'), (34, 12, 2, 8, '#FFE27A'), (18, 27, 7, -4, '#8FF0DC'), (44, 32, 6, 5, '#FFFFFF')))
def hearts(): return shape(heart(20, 20, 9), '#FF7FA3', .4) + shape(heart(60, 56, 6), '#46C4AE', .4)
def checks(): return shape('M 0 0 L 80 0 L 70 40 L -10 40 Z', '#FFFFFF', .34)
def lolly(): return shape(oval(0, 0, 15), '#FF6F9C') + line('M 0 0 C 4 -5 9 0 5 6 C 0 12 -10 7 -9 -2 C -8 -11 6 -13 11 -5', '#FFFFFF', 4)
def cream(): return shape(oval(0, -3, 13), '#FFF4F0') + shape(oval(-2, -7, 7, 4), '#FFFFFF') + shape(oval(0, 7, 13, 4), '#F2A9BF', .5)

# ------------------------------------------------------------------ meadow: wood, leaves and daisies
def petals(x, y, r, colour='#FFFFFF', middle='#FFC531'):
    ring = ' '.join(oval(x + math.sin(i * 1.2566) * r * .6, y - math.cos(i * 1.2566) * r * .6, r * .42) for i in range(5))
    return shape(ring, colour) + shape(oval(x, y, r * .34), middle)
def blade(x, y, l, turn, colour, opacity=1):
    a = math.radians(turn); at = lambda u, v: (x + u * math.cos(a) + v * math.sin(a), y + u * math.sin(a) - v * math.cos(a))
    return shape(path('M', *at(0, 0), 'C', *at(-l * .42, l * .3), *at(-l * .3, l * .75), *at(0, l), 'C', *at(l * .3, l * .75),
                      *at(l * .42, l * .3), *at(0, 0), 'Z'), colour, opacity)
def daisies(): return petals(16, 16, 11) + blade(44, 36, 14, 50, '#FFFFFF', .35) + blade(44, 36, 12, -40, '#FFFFFF', .35)
def clover(): return ''.join(blade(22, 22, 12, t, '#FFFFFF', .34) for t in (0, 120, 240)) + shape(oval(4, 4, 3), '#FFFFFF', .4)
def grain(): return line('M 0 4 C 16 1 30 8 48 4 M 0 12 C 14 15 32 9 48 12', '#6E3B1E', 2, .3)
def leaves():
    return blade(30, 46, 30, 24, '#7DBB6A', .3) + blade(30, 46, 24, -50, '#7DBB6A', .3) + petals(74, 18, 10, '#F79A86',
        '#FFD66B').replace('/>', ' opacity=".5"/>')

def lawn(): return petals(30, 20, 8) + blade(90, 44, 14, 20, '#FFFFFF', .2) + blade(90, 44, 14, -30, '#FFFFFF', .2)
def poppy(): return petals(0, 0, 18, '#FF8A6B')
def sprout(): return blade(0, 8, 30, 26, '#4E9A45') + blade(0, 8, 28, -30, '#6FBF58') + petals(0, -12, 8)

# ------------------------------------------------------------------ night: velvet, stars and silver
def quilt():
    return line('M 0 0 L 40 40 M 40 0 L 0 40', '#1B1F5E', 2.5, .35) + line('M 1 -2 L 41 38 M 39 -2 L -1 38', '#FFFFFF', 1.5,
        .22) + shape(oval(20, 20, 4) + ' ' + oval(0, 0, 4), '#FFE08A')

def stars():
    return shape(star(14, 14, 8), '#FFE08A') + shape(oval(38, 34, 2.5) + ' ' + oval(34, 8, 1.8) + ' ' + oval(10, 38, 2), '#FFFFFF', .8)

def sky():
    return shape(star(24, 26, 10), '#F0B93C',
                 .55) + shape('M 78 52 C 66 52 60 62 62 71 C 64 80 74 84 82 80 C 74 79 69 73 69 66 C 69 59 72 54 78 52 Z',
                              '#7C86DB', .45) + shape(oval(72, 18, 3) + ' ' + oval(36, 74, 2.4), '#7C86DB', .5)

def engraved(): return shape(star(20, 20, 9), '#8FA0DC', .45) + shape(oval(48, 6, 3) + ' ' + oval(52, 34, 2), '#8FA0DC', .5)
def floor_stars(): return shape(star(40, 24, 13), '#FFFFFF', .4) + shape(oval(96, 48, 4) + ' ' + oval(4, 52, 3), '#FFFFFF', .45)
def gleam(): return shape(star(0, 0, 17), '#FFD35C') + shape(star(-1, -1, 9), '#FFF0B8')
def ray(): return shape(star(0, -4, 17), '#FFCF4F') + shape(star(-1, -6, 9), '#FFE9A6')

THEMES = {
    1: {'warm': '#3FC7AE', 'metal': '#FFE9EC', 'leaf': '#FFB84D', 'cool': '#F2608F', 'pale': '#FFF0EE', 'paper': '#FFE6EC',
        'ground': '#FFBFD0', 'paint': '#FFD9E3', 'shade': '#8FE3D2',
        'patterns': {'warm': (60, 24, stripes), 'cool': (60, 24, stripes), 'leaf': (54, 40, sprinkles), 'metal': (24, 12, sticks),
            'paint': (24, 12, sticks), 'shade': (60, 24, stripes)},
        'wall': (80, 72, hearts), 'floor': (160, 40, checks), 'edge': (24, 18, cream), 'blossom': lolly},
    2: {'warm': '#6DB24C', 'metal': '#B5743F', 'leaf': '#F2B233', 'cool': '#EE7B52', 'pale': '#FFF5DC', 'paper': '#EAF5CF',
        'ground': '#CF9A68', 'paint': '#B5743F', 'shade': '#C4E08A',
        'patterns': {'warm': (56, 40, daisies), 'cool': (44, 36, clover), 'leaf': (56, 40, daisies), 'metal': (48, 16, grain),
            'paint': (48, 16, grain), 'shade': (56, 40, daisies)},
        'wall': (96, 72, leaves), 'floor': (120, 60, lawn), 'edge': (40, 30, sprout), 'blossom': poppy},
    3: {'warm': '#4757C4', 'metal': '#C9D2F0', 'leaf': '#8A63DB', 'cool': '#2B7FC4', 'pale': '#E9ECFF', 'paper': '#CDD5FF',
        'ground': '#A9A6E6', 'paint': '#4757C4', 'shade': '#A9B6FF',
        'patterns': {'warm': (40, 40, quilt), 'cool': (52, 44, stars), 'leaf': (52, 44, stars), 'metal': (60, 44, engraved),
            'pale': (60, 44, engraved), 'paint': (52, 44, stars), 'shade': (40, 40, quilt)},
        'wall': (96, 90, sky), 'floor': (120, 60, floor_stars), 'edge': (46, 20, ray), 'blossom': gleam},
}

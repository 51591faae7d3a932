"""Pictures for the buttons of the side panels and for the recipe panel: all 100 x 100. Needs the glasses, straws and umbrellas."""
from common import *
from compose import Scene
from glasses import WATER
from tastes import TASTES

def save(scene, file):
    scene.save(Picture.folder / file); Picture.pieces[file] = {'size': [scene.width, scene.height]}

def side_panels():
    for i, (k, x) in enumerate(((.335, 50), (.33, 50), (.37, 45), (.345, 50))):
        s = Scene(100, 100)
        for layer in ('back', 'water', 'water-top', 'front'):
            s.put((WATER if 'water' in layer else Picture.folder) / ('glass-%d-%s.svg' % (i, layer)), x, 96 if i != 2 else 90, (170, 310),
                  k, tint='#6FD3FF' if 'water' in layer else None)
        save(s, 'button-glass-%d.svg' % i)
    for i, (x, y, k, cut) in enumerate(((16, 133, .68, 66), (27, 127, .62, 50), (28, 134, .64, 66), (29, 134, .61, 62))):
        s = Scene(100, 100)
        s.group('translate(%s %s) rotate(14) scale(%s)' % (x, y, k), clip='M-90 -240H110V%dH-90Z' % -cut)
        s.put(Picture.folder / ('straw-%d.svg' % i), 0, 0, (90, 235)); s.close()
        save(s, 'button-straw-%d.svg' % i)
    for i in range(4):
        s = Scene(100, 100)
        s.group('translate(67 120) rotate(-14) scale(.69)', clip='M-90 -170H90V-44H-90Z')
        s.put(Picture.folder / ('umbrella-%d.svg' % i), 0, 0, (90, 166)); s.close()
        save(s, 'button-umbrella-%d.svg' % i)

    for i, taste in enumerate(TASTES):                                          # the fruit lies on it
        c = taste['colour']
        p = Picture(100, 100)
        p.fill(drop(50, 61, 34.5), p.gradient([(0, mix(c, '#FFFFFF', .35)), (.5, c), (1, darker(c, .2))], .3, 0, .7, 1))
        p.fill(oval(50, 61, 27), p.gradient([(0, '#FFFFFF', .85), (.7, '#FFFFFF', .6), (1, '#FFFFFF', .35)], .4, .35, .7, round=True))
        p.line(path('M', 41, 24, 'C', 35, 33, 27, 40, 23, 49), '#FFFFFF', 4.5, .85)
        p.save('button-taste-%d.svg' % i, fruit=(50, 61), fruit_size=56)

def recipe():
    def cup(p, water, level, draw=None, above=None):
        if above: above(p)
        out, inner = polygon([(19, 40), (81, 40), (73, 97), (27, 97)], [5, 5, 13, 13]), polygon([(26, 44), (74, 44), (67.5, 91),
            (32.5, 91)], [1, 1, 9, 9])
        p.fill(out, p.gradient([(0, '#E8F7FF'), (.5, '#BFE4FD'), (1, '#86C2F2')], .1, 0, .9, .7))
        p.fill(inner, '#EFFAFF')
        with p.inside(inner):
            p.fill(rounded(20, level, 60, 60, .1), [(0, mix(water, '#FFFFFF', .2)), (1, darker(water, .1))])
            p.fill(oval(50, level, 26, 4.5), mix(water, '#FFFFFF', .6))
            if draw: draw(p)
        p.line(path('M', 32, 56, 'L', 35.5, 80), '#FFFFFF', 4, .9)
        p.line(path('M', 21, 42, 'L', 79, 42), '#7FBDF0', 6); p.line(path('M', 21, 41, 'L', 79, 41), '#FFFFFF', 4.5)
    blue = '#3DB4F5'
    def big_drop(p):
        p.fill(drop(50, 26, 14.5), p.gradient([(0, '#8FE0FF'), (1, '#1E8FE6')], .3, 0, .7, 1))
        p.fill(oval(44.5, 25, 2.8, 5), '#FFFFFF', .95)
    def ball(p, x, y, r):
        p.fill(oval(x, y, r), p.gradient([(0, '#FFFFFF'), (.6, '#FFD3E8'), (1, '#FF7FB4')], .4, .35, .65, round=True))
        p.fill(oval(x - r * .35, y - r * .38, r * .28), '#FFFFFF')
    def cube(p, x, y, r, lean):
        with p.moved(x, y, lean):
            p.solid(rounded(-r, -r, 2 * r, 2 * r, r * .36), '#8ED6FF', 4, light=.6, shade=.12)
            p.fill(rounded(-r * .55, -r * .55, r * 1.1, r * 1.1, r * .24), '#FFFFFF', .5)
            p.line(path('M', -r * .5, -r * .05, 'L', -r * .5, -r * .5, 'L', -r * .05, -r * .5), '#FFFFFF', 3)
    p = Picture(100, 100); cup(p, blue, 66, above=big_drop); p.save('recipe-pour-water.svg')
    p = Picture(100, 100)
    cup(p, blue, 54, draw=lambda p: [ball(p, *b) for b in ((40, 82, 5), (58, 74, 7), (44, 64, 6), (63, 88, 4))], above=None)
    for b in ((38, 32, 10), (61, 22, 13), (42, 12, 7), (66, 42, 6)): ball(p, *b)
    p.save('recipe-add-carbon.svg')
    p = Picture(100, 100)
    cup(p, blue, 60, draw=lambda p: cube(p, 60, 74, 11, 12))
    cube(p, 37, 34, 15, -14); cube(p, 66, 19, 13, 18)
    p.save('recipe-add-ice.svg')

def all_buttons(): side_panels(); recipe()
if __name__ == '__main__': all_buttons()

"""Six glass mugs and glasses, all with the same opening. The layers of one share their foot: shadow, back, the game's liquids, front."""
from common import *

def handle(p, x, top, bottom, out, colour, width=30):
    loop = path('M', x, top, 'C', x + out * 1.3, top - 12, x + out * 1.25, bottom + 14, x - 4, bottom)
    p.rod(loop, width, colour); return loop

def knitted():
    points = side((150, -440), ((150, -300), (150, -190), (148, -70)), ((146, -16), (110, -4), (0, -4)))
    def sleeve(p):
        p.solid(rounded(-170, -196, 340, 120, 4), BERRY, 4, shade=.12)
        stitch = ' '.join(path('M', x, y, 'L', x + 7, y + 9, 'L', x + 14, y) for y in range(-190, -84, 13) for x in range(-154, 154, 14))
        p.line(stitch, darker(BERRY, .3), 2.6, .34)
        p.line(' '.join(flake(x, -136, 30) for x in (-112, -37, 38, 113)), '#FFFFFF', 6.5)
        for y in (-186, -86): p.line(path('M', -170, y, 'L', 170, y), '#FFFFFF', 8)
        p.fill(rounded(-170, -196, 340, 120, 1), p.gradient([(0, '#FFFFFF', .3), (.25, '#FFFFFF', 0), (.75, PLUM, 0), (1, PLUM, .3)], 0, 0,
                                                            1, 0))
    return vessel('mug-0', points, 150, 34, lambda p: handle(p, 142, -350, -140, 92, BERRY, 34), sleeve)

def cane():
    points = side((148, -480), ((142, -380), (138, -220), (134, -70)), ((132, -14), (100, -4), (0, -4)))
    def grip(p):
        loop = handle(p, 134, -400, -150, 100, '#FFFDFB', 34); p.line(dashes(loop, 21, 26), '#EF4560', 33, cap='butt')
    def holly(p):
        p.fill(rounded(-170, -112, 340, 70, 1), '#FFFFFF', .9)
        p.line(' '.join(path('M', x, -42, 'L', x + 40, -112) for x in range(-200, 170, 44)), '#EF4560', 15)
        for y in (-112, -42): p.line(path('M', -170, y, 'L', 170, y), '#4DB08A', 9)
    return vessel('mug-1', points, 138, 38, grip, holly)

def bear():
    points = side((150, -396), ((178, -330), (196, -270), (196, -200)), ((196, -90), (160, -4), (0, -4)))
    def snowman(p):
        p.fill(oval(0, 14, 190, 164), [(0, '#FFFFFF'), (1, '#CFE0F8')]); face(p, 0, -98, 1.7)
        p.solid(polygon([(-8, -98), (52, -82), (-8, -70)], 7), '#FF8A3C', 4)
    return vessel('mug-2', points, 166, 20, lambda p: handle(p, 186, -296, -130, 78, '#5FB4F0', 33), snowman)

def goblet():
    points = side((146, -500), ((142, -436), (166, -384), (166, -312)), ((166, -210), (110, -140), (0, -136)))
    def foot(p):
        p.solid(oval(0, -12, 120, 22), '#DE9A2C', 5); p.solid(oval(0, -20, 120, 22), SUN, 7); p.fill(oval(-34, -27, 52, 7), '#FFFFFF', .6)
        p.solid(path('M', -56, -144, 'C', -20, -116, -16, -66, -44, -26, 'L', 44, -26, 'C', 16, -66, 20, -116, 56, -144, 'Z'), SUN, 9, True)
        p.solid(oval(0, -80, 31, 15), '#FFC04A', 6)
    def stars(p):
        p.fill(' '.join(star(x, y, r) for x, y, r in ((-96, -246, 15), (-44, -200, 20), (22, -212, 15), (78, -244, 18), (110, -296, 11),
                                                      (-126, -304, 11), (0, -170, 11))), '#FFD66B', .95)
    return vessel('mug-3', points, 116, 0, foot, stars, '#FFEFD2')

def jar():
    points = side((146, -446), ((146, -424), (146, -414), (150, -400)), ((172, -384), (176, -364), (176, -330)), ((176, -220), (176, -130),
        (172, -62)), ((166, -10), (130, -4), (0, -4)))
    def pattern(p):
        p.line(' '.join(flake(x, y, r) for x, y, r in ((-106, -100, 38), (0, -88, 50), (106, -100, 38), (-56, -166, 20), (58, -166, 20))),
               '#FFFFFF', 6, .7)
        for y in (-424, -408): p.line(path('M', -160, y - 6, 'C', -80, y + 14, 80, y + 14, 160, y - 6), '#FFFFFF', 5, .7)
    return vessel('mug-4', points, 160, 26, lambda p: handle(p, 164, -340, -140, 92, '#8F7BF0', 33), pattern, '#E3DCFF')

def tulip():
    points = side((148, -506), ((134, -440), (124, -400), (134, -340)), ((156, -250), (134, -134), (0, -130)))
    def foot(p):
        p.solid(oval(0, -12, 112, 21), darker('#5CCBB8', .14), 5); p.solid(oval(0, -20, 112, 21), '#7FE0CC', 7)
        p.fill(oval(-34, -26, 48, 6), '#FFFFFF', .7)
        p.solid(oval(0, -52, 34, 30), '#7FE0CC', 8); p.solid(oval(0, -100, 46, 36), '#7FE0CC', 9); p.gloss(-34, -124, 28, 26, .9)
    def trees(p):
        for x, h in ((-76, 62), (0, 80), (76, 62)):
            y = -164 + abs(x) * -.5
            p.fill(polygon([(x - h * .4, y), (x, y - h), (x + h * .4, y)], 6), '#3FA98A', .9); p.fill(star(x, y - h, 11), SUN)
    return vessel('mug-5', points, 108, 0, foot, trees, '#D6F7EE')

ALL = (knitted, cane, bear, goblet, jar, tulip)
def all_mugs(): return [draw() for draw in ALL]
if __name__ == '__main__': all_mugs()

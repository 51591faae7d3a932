"""Instruments on the bench: board, mortar, flask with its tube, jug, burner, beaker and pipette. Brass, glass and lilac."""
from common import *

BRASS, CANDY = '#F2BC55', '#F47FA8'

def collar(p, x, y, w, h=20, colour=BRASS):
    p.solid(rounded(x - w / 2, y - h / 2, w, h, h * .48), colour, 5, light=.45)
    p.fill(rounded(x - w * .4, y - h * .28, w * .34, h * .22, h * .11), '#FFFFFF', .75)

def board():
    """A rack that shows three flowers to the child."""
    places = (-285, 0, 285)
    p = Picture(960, 420, (480, 395))
    p.floor_shadow(6, -4, 460, 30, .4)
    for x in (-330, 330):
        p.solid(taper(x, -56, 40, 60, 54, 12), BRASS, 6, True); p.solid(oval(x, -4, 42, 11), BRASS, 4)
    p.solid(rounded(-452, -372, 904, 330, 96), '#2F8F84', 14)
    p.solid(rounded(-430, -352, 860, 290, 80), '#FFF6EE', 9, light=.5, shade=.1)
    for x in places:
        p.fill(oval(x, -204, 132), '#D9C7B0'); p.fill(oval(x, -200, 128), [(0, '#E9D2B8'), (1, '#FBEEDC')])
        for i in range(20):
            a = i * math.pi / 10
            p.fill(oval(x + math.cos(a) * 117, -204 + math.sin(a) * 117, 4.4), '#E0A070', .8)
        blossom(p, x, -204, 30, '#E6BE9A', '#FBEEDC', opacity=.8)
    for x in (-142, 142): p.solid(heart(x, -372, 20), CANDY, 4); p.solid(heart(x, -46, 15), CANDY, 4)
    p.save('board.svg', foot=(0, 0), places=[(x, -204) for x in places])

# ------------------------------------------------------------------ the mortar
BOWL = path('M', -214, -268, 'C', -214, -150, -170, -52, -78, -44, 'L', 78, -44, 'C', 170, -52, 214, -150, 214, -268, 'Z')

def bowl():
    p = Picture(520, 90, (260, 50)); p.floor_shadow(6, 0, 224, 32, .5); p.save('bowl-shadow.svg', foot=(0, 0))
    p = Picture(520, 350, (260, 330))
    p.fill(oval(0, -268, 214, 40), '#E9E2FF', .8)
    glass_back(p, BOWL + ' ' + half(0, -268, 214, -40) + ' Z')
    p.line(half(0, -268, 211, -38), '#F8E3B4', 9, .95)
    p.save('bowl-back.svg', foot=(0, 0), inside=room(BOWL, 16))
    p = Picture(520, 350, (260, 330))
    p.solid(taper(0, -48, 112, 190, 46, 14), BRASS, 7, light=.4); p.solid(oval(0, -5, 100, 13), BRASS, 5, light=.45)
    glass_front(p, BOWL, 9)
    p.line(curve([(-184, -226), (-172, -160), (-142, -104), (-108, -76)], closed=False), '#FFFFFF', 13, .8)
    p.line(curve([(-92, -68), (-82, -64)], closed=False), '#FFFFFF', 12, .7)
    p.line(curve([(186, -214), (178, -172), (166, -140)], closed=False), '#FFFFFF', 6, .7)
    for x, y, r in ((-72, -108, 17), (0, -98, 21), (72, -108, 17)): blossom(p, x, y, r, '#FFFFFF', '#FFE08A', opacity=.72)
    rim = half(0, -268, 211, 38)
    p.line(rim, darker(BRASS, .2), 17); p.line(rim, lighter(BRASS, .3), 11)
    with p.moved(0, -2): p.line(half(-40, -268, 150, 36), '#FFF6DC', 4, .9)
    p.save('bowl-front.svg', foot=(0, 0))
    p = Picture(110, 400, (55, 372))                                            # the pestle; 0, 0 is its tip
    p.solid(path('M', -17, -110, 'C', -14, -180, -14, -250, -17, -300, 'L', 17, -300, 'C', 14, -250, 14, -180, 17, -110, 'Z'), '#FFF4F8', 7,
            True, shade=.25)
    collar(p, 0, -112, 52, 18)
    p.solid(path('M', -20, -104, 'C', -30, -70, -44, -44, -42, -18, 'C', -40, 12, 40, 12, 42, -18, 'C', 44, -44, 30, -70, 20, -104, 'Z'),
            '#FFF4F8', 10, True, shade=.28)
    collar(p, 0, -300, 48, 18); p.solid(oval(0, -330, 30, 31), CANDY, 7); p.gloss(-20, -350, 22, 20, .9)
    p.save('pestle.svg', tip=(0, 0), hold=(0, -250))

def mash():
    """Bits of ground petals, and the pieces that go into the flask. The game gives them the colours of their petals."""
    for n in range(4):
        dice = random.Random(n + 3)
        p = Picture(130, 110, (65, 55))
        ring = [(math.cos(a) * 52 * dice.uniform(.8, 1.04), math.sin(a) * 40 * dice.uniform(.8, 1.06)) for a in (i * math.pi / 5
            for i in range(10))]
        c = ('#EDE9EC', '#F6F3F5', '#E4DFE3', '#FBF9FA')[n]
        with p.moved(1, 5): p.fill(curve(ring), '#5B1F6E', .3)
        p.solid(curve(ring), c, 8, light=.35, edge=.6)
        for i in range(9):
            x, y = dice.uniform(-34, 34), dice.uniform(-24, 24)
            with p.moved(x, y, dice.uniform(0, 180)):
                p.fill(oval(0, 0, 9, 4.5), ('#FFFFFF', '#CFC6CD', '#FFFFFF', '#DDD6DB', '#BDB2BB')[i % 5], .85)
        p.gloss(-34, -30, 34, 16, .7)
        p.save('mash-%d.svg' % n, centre=(0, 0))

# ------------------------------------------------------------------ the flask
FLASK = path('M', -44, -470, 'L', -44, -352, 'C', -44, -318, -168, -296, -168, -168, 'C', -168, -76, -100, -26, -56, -22, 'L', 56, -22,
             'C', 100, -26, 168, -76, 168, -168, 'C', 168, -296, 44, -318, 44, -352, 'L', 44, -470, 'Z')
TUBE = [(0, -516), (0, -546), (14, -584), (60, -604), (126, -608), (192, -608), (258, -604), (304, -584), (318, -540), (318, -450),
        (318, -360), (318, -270), (318, -180)]

def flask():
    p = Picture(440, 80, (220, 45)); p.floor_shadow(6, 0, 180, 27, .5); p.save('flask-shadow.svg', foot=(0, 0))
    p = Picture(400, 520, (200, 500))
    glass_back(p, FLASK)
    p.line(half(0, -470, 42, -9), '#FFFFFF', 5, .7)
    inside = [q for q in room(FLASK, 12)]
    p.save('flask-back.svg', foot=(0, 0), inside=inside, mouth=(0, -474), swirl=[(-104, -84), (104, -84), (0, -196)],
           rest=[(-88, -68), (-42, -54), (4, -50), (50, -56), (92, -72), (-64, -100), (-16, -92), (30, -94), (70, -106), (0, -126)])
    p = Picture(400, 520, (200, 500))
    glass_front(p, FLASK, 9)
    p.line(curve([(-136, -206), (-146, -164), (-130, -116), (-100, -80)], closed=False), '#FFFFFF', 14, .82)
    p.line(curve([(-84, -66), (-76, -61)], closed=False), '#FFFFFF', 13, .7)
    p.line(curve([(-104, -268), (-88, -280)], closed=False), '#FFFFFF', 10, .7)
    p.line(curve([(138, -212), (143, -176), (136, -140)], closed=False), '#FFFFFF', 6, .6)
    p.line(path('M', -30, -446, 'L', -30, -370), '#FFFFFF', 8, .8)
    for y in (-132, -172, -212): p.line(path('M', 70, y, 'L', 104, y), '#FFFFFF', 5, .8)
    collar(p, 0, -352, 104, 22); collar(p, 0, -472, 108, 18, '#FFFFFF')
    p.solid(rounded(-76, -28, 152, 26, 12), BRASS, 6, light=.4)
    p.save('flask-front.svg', foot=(0, 0))
    p = Picture(130, 90, (65, 70))                                              # the stopper; 0, 0 stands on the flask's mouth
    p.solid(taper(0, -8, 80, 70, 26, 6), '#E7A25E', 5); p.solid(rounded(-52, -38, 104, 34, 15), BRASS, 7, light=.4)
    collar(p, 0, -44, 44, 16, CANDY)
    p.save('flask-cap.svg', foot=(0, 0))
    p = Picture(400, 490, (40, 640))                                            # counted from the flask's foot
    line = curve(TUBE, closed=False)
    with p.moved(3, 6): p.line(line, PLUM, 30, .14)
    p.line(line, EDGE, 31, .8); p.line(line, '#EAF3FF', 25, .85); p.line(line, '#CFE2FB', 13, .6)
    p.save('flask-tube.svg', foot=(0, 0), anchor='joint', joint=(0, -516), way=TUBE)
    p = Picture(400, 490, (40, 640))
    with p.moved(-5, -6): p.line(line, '#FFFFFF', 5, .85)
    collar(p, 0, -520, 48, 20); collar(p, 318, -184, 46, 20); collar(p, 160, -608, 20, 44, CANDY)
    p.save('flask-tube-shine.svg', foot=(0, 0), anchor='joint', joint=(0, -516))

def spoon():
    """A spoon long enough for the flask. 0, 0 is where the neck holds it."""
    p = Picture(90, 600, (45, 190))
    p.rod(path('M', 0, -150, 'L', 0, 320), 13, BRASS)
    p.solid(oval(0, 348, 33, 46), BRASS, 9, light=.45); p.fill(oval(-2, 350, 20, 31), darker(BRASS, .16), .6)
    p.fill(oval(-12, 328, 6, 13), '#FFFFFF', .8)
    p.solid(heart(0, -160, 21), CANDY, 5)
    p.save('spoon.svg', joint=(0, 0), tip=(0, 348))

# ------------------------------------------------------------------ jug, burner, beaker, pipette
JUG = path('M', -78, -262, 'C', -66, -214, -104, -170, -104, -96, 'C', -104, -30, -76, -10, -40, -8, 'L', 40, -8, 'C', 76, -10, 104, -30,
           104, -96, 'C', 104, -170, 66, -214, 78, -262, 'Z')

def jug():
    p = Picture(330, 60, (165, 35)); p.floor_shadow(4, 0, 120, 20, .46); p.save('jug-shadow.svg', foot=(0, 0))
    p = Picture(360, 320, (150, 300))
    p.rod(path('M', 74, -226, 'C', 172, -246, 176, -82, 98, -82), 22, BRASS)
    glass_back(p, JUG); p.line(half(0, -262, 76, -13), '#FFFFFF', 6, .8)
    p.save('jug-back.svg', foot=(0, 0), inside=room(JUG, 10), lip=(-92, -270))
    p = Picture(360, 320, (150, 300))
    glass_front(p, JUG, 8)
    p.line(curve([(-72, -160), (-80, -108), (-66, -54)], closed=False), '#FFFFFF', 12, .82)
    p.line(path('M', 66, -140, 'L', 74, -96), '#FFFFFF', 6, .6)
    rim = half(0, -262, 77, 13)
    p.line(rim, '#9FD0F4', 10); p.line(rim, '#FFFFFF', 6)
    p.solid(polygon([(-98, -280), (-62, -268), (-72, -242)], 7), '#EAF6FF', 3)
    collar(p, 0, -206, 142, 16); p.solid(heart(0, -108, 26), '#FFFFFF', 4, shade=.1)
    p.solid(rounded(-62, -18, 124, 18, 8), BRASS, 5, light=.4)
    p.save('jug-front.svg', foot=(0, 0))

def burner():
    p = Picture(520, 80, (260, 45)); p.floor_shadow(6, 0, 232, 30, .5); p.save('burner-shadow.svg', foot=(0, 0))
    p = Picture(480, 270, (240, 250))                                           # what is behind the flame
    for s in (-1, 1): p.rod(path('M', s * 92, -206, 'L', s * 114, -34), 13, darker(BRASS, .12))
    p.line(half(0, -204, 150, -24), darker(BRASS, .2), 17); p.line(half(0, -204, 150, -24), BRASS, 11)
    lamp = path('M', -34, -92, 'C', -112, -84, -126, -30, -94, -12, 'L', 94, -12, 'C', 126, -30, 112, -84, 34, -92, 'Z')
    p.solid(lamp, '#9A7CF0', 11, light=.45)
    with p.inside(lamp):
        p.fill(rounded(-130, -52, 260, 50, 0), [(0, '#FF9CC4'), (1, '#F0609A')], .85); p.fill(oval(0, -52, 112, 7), '#FFD0E2', .9)
    p.line(lamp, '#FFFFFF', 4, .5); p.gloss(-88, -78, 48, 36, .9)
    p.solid(rounded(-108, -16, 216, 18, 9), BRASS, 6, light=.4)
    p.solid(rounded(-10, -118, 20, 26, 6), '#FFF6E6', 3); collar(p, 0, -94, 82, 20)
    p.save('burner-back.svg', foot=(0, 0), wick=(0, -116), plate=(0, -196), lamp=(0, -50))
    p = Picture(480, 270, (240, 250))
    p.line(half(0, -204, 150, 24), darker(BRASS, .25), 20); p.line(half(0, -204, 150, 24), BRASS, 14)
    with p.moved(-4, -3): p.line(half(-20, -204, 110, 23), '#FFF3D0', 4, .9)
    for s in (-1, 1): p.rod(path('M', s * 146, -196, 'L', s * 184, -8), 17, BRASS); p.solid(oval(s * 184, -6, 19, 11), CANDY, 4)
    p.save('burner-front.svg', foot=(0, 0))
    p = Picture(140, 190, (70, 170))                                            # the flame; 0, 0 is at the wick
    def tongue(w, h):
        return path('M', 0, -h, 'C', w * .3, -h * .66, w, -h * .5, w, -h * .24, 'C', w, 0, -w, 0, -w, -h * .24, 'C', -w, -h * .46, -w * .24,
                    -h * .62, 0, -h, 'Z')
    p.glow(0, -56, 68, 84, '#FFC14D', .55)
    for w, h, c in ((42, 128, '#FF8A5C'), (31, 98, '#FFC03F'), (19, 66, '#FFF2A8')):
        p.fill(tongue(w, h), [(0, lighter(c, .2)), (1, c)], .95)
    p.fill(tongue(10, 26), '#8FC8FF', .8)
    p.save('flame.svg', foot=(0, 0))

BEAKER = path('M', -84, -218, 'L', -78, -34, 'C', -77, -14, -62, -10, -44, -10, 'L', 44, -10, 'C', 62, -10, 77, -14, 78, -34, 'L', 84, -218,
              'Z')

def beaker():
    p = Picture(300, 60, (150, 35)); p.floor_shadow(4, 0, 108, 19, .46); p.save('beaker-shadow.svg', foot=(0, 0))
    p = Picture(240, 270, (120, 250))
    glass_back(p, BEAKER); p.line(half(0, -218, 82, -14), '#FFFFFF', 6, .8)
    p.save('beaker-back.svg', foot=(0, 0), inside=room(BEAKER, 9), dip=(0, -30))
    p = Picture(240, 270, (120, 250))
    glass_front(p, BEAKER, 8)
    p.line(path('M', -60, -178, 'L', -56, -60), '#FFFFFF', 11, .82)
    for i, y in enumerate((-60, -90, -120, -150)): p.line(path('M', 30 - i % 2 * 14, y, 'L', 56, y), '#FFFFFF', 5, .85)
    p.line(half(0, -218, 83, 14), '#9FD0F4', 10); p.line(half(0, -218, 83, 14), '#FFFFFF', 6)
    p.solid(rounded(-72, -18, 144, 18, 9), BRASS, 5, light=.4)
    p.save('beaker-front.svg', foot=(0, 0))

def pipette():
    glass = path('M', -15, -196, 'L', -15, -70, 'C', -15, -48, -5, -40, -5, -20, 'L', -4, 0, 'L', 4, 0, 'L', 5, -20, 'C', 5, -40, 15, -48,
                 15, -70, 'L', 15, -196, 'Z')
    p = Picture(90, 330, (45, 312))
    p.fill(glass, p.gradient([(0, '#FFFFFF', .9), (1, '#C9DAFA', .8)], 0, 0, 1, 0))
    p.save('pipette-back.svg', tip=(0, 0), inside=room(glass, 3), grip=(0, -240))
    p = Picture(90, 330, (45, 312))
    p.line(glass, EDGE, 4, .6); p.line(path('M', -8, -184, 'L', -8, -76), '#FFFFFF', 5, .9)
    p.solid(path('M', -20, -202, 'C', -40, -232, -38, -300, 0, -302, 'C', 38, -300, 40, -232, 20, -202, 'Z'), CANDY, 9)
    p.gloss(-24, -288, 24, 40, .9)
    collar(p, 0, -200, 58, 22)
    p.save('pipette-front.svg', tip=(0, 0))
    p = Picture(60, 80, (30, 46))                                               # the drop of essence
    drop = path('M', 0, -36, 'C', 5, -22, 22, -8, 22, 8, 'C', 22, 22, 12, 30, 0, 30, 'C', -12, 30, -22, 22, -22, 8, 'C', -22, -8, -5, -22,
                0, -36, 'Z')
    p.fill(drop, p.gradient([(0, '#FFFFFF'), (.4, '#FFD9EE'), (1, '#FF7FC0')], .36, .5, .7, round=True))
    p.fill(oval(-8, 8, 5, 8), '#FFFFFF', .95)
    p.save('essence.svg', anchor='top', top=(0, -36))
    p = Picture(200, 200, (100, 100))                                           # the glow of the drop
    p.glow(0, 0, 96, colour='#FFE9A8', opacity=.9)
    for i in range(8):
        with p.moved(0, 0, i * 45): p.fill(path('M', -5, -20, 'L', 0, -92 if i % 2 == 0 else -62, 'L', 5, -20, 'Z'), '#FFFFFF', .75)
    p.save('shine.svg', centre=(0, 0))

def all_instruments(): board(); bowl(); mash(); flask(); spoon(); jug(); burner(); beaker(); pipette()
if __name__ == '__main__': all_instruments()

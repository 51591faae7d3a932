"""Plates, bowls, the board, the honey pot, glasses and straws. 0, 0 is where each stands."""
from common import *
from food import citrus

def platter():
    """A platter for the pieces that are to be taken."""
    p = Picture(800, 290, (400, 200)); p.floor_shadow(10, 46, 370, 42, .5)
    p.fill(oval(0, 14, 366, 72), darker('#36BFB4', .3)); p.solid(oval(0, 0, 380, 78), '#4FD1C0', 12, light=.5)
    p.line(oval(0, -2, 350, 67), '#D9FFF4', 5, .8)
    p.fill(oval(0, 0, 318, 56), [(0, '#6CC9B9'), (.3, '#98E0D0'), (1, '#B4ECDD')])         # cheese and ice are white
    p.line(oval(0, 0, 318, 56), '#3FB5A5', 4, .6)
    p.save('platter.svg', foot=(0, 0))

def bowl(n, colour, draw):
    """A bowl. 0, 0 is the middle of the rim; the foot is 190 below."""
    size = 760, 340, (380, 100)
    p = Picture(*size); p.floor_shadow(10, 186, 230, 30, .5); p.save('bowl-%d-shadow.svg' % n, centre=(0, 0))
    p = Picture(*size); p.fill(oval(0, 0, 344, 66), [(0, darker(colour, .36)), (1, lighter(colour, .2))])
    p.line(oval(0, 0, 344, 66), lighter(colour, .6), 13); p.save('bowl-%d-back.svg' % n, centre=(0, 0))
    p = Picture(*size)
    body = path('M', -350, 0, 'C', -350, 36, -196, 67, 0, 67, 'C', 196, 67, 350, 36, 350, 0, 'C', 348, 110, 240, 172, 130, 188,
                'C', 60, 196, -60, 196, -130, 188, 'C', -240, 172, -348, 110, -350, 0, 'Z')
    p.solid(body, colour, 18, light=.4, shade=.3)
    with p.inside(body): draw(p)
    rim = path('M', -344, 0, 'C', -344, 36, -190, 66, 0, 66, 'C', 190, 66, 344, 36, 344, 0); p.line(rim, darker(colour, .22), 17)
    with p.moved(0, -3): p.line(rim, lighter(colour, .66), 11)
    p.gloss(-296, 62, 110, 60, .65); p.save('bowl-%d-front.svg' % n, centre=(0, 0))

def hearts(p):
    for i in range(-4, 5): x = i * 74; y = 126 - i * i * 4.2; p.fill(heart(x, y, 15), '#FFFFFF', .9)
def grain(p):
    [p.line(path('M', -340, 60 + i * 24, 'C', -150, 112 + i * 22, 150, 112 + i * 22, 340, 60 + i * 24), '#9C5A2C', 4, .25)
     for i in range(-1, 5)]

def leaves(p):
    for i in range(-4, 5):
        with p.moved(i * 76, 128 - i * i * 4.4, (-28, 28)[i % 2]):
            p.fill(path('M', 0, 24, 'C', -20, 8, -16, -14, 0, -26, 'C', 16, -14, 20, 8, 0, 24, 'Z'), ('#7FCF6A', '#FFB14A')[i % 2])
            p.line(path('M', 0, 18, 'L', 0, -16), '#FFFFFF', 3, .8)

def board():
    p = Picture(800, 200, (400, 90)); p.floor_shadow(8, 54, 360, 34, .5)
    p.solid(rounded(-350, 10, 700, 46, 22), '#C77F47', 9); p.solid(rounded(-354, -30, 708, 66, 32), '#EDB376', 10, light=.5)
    for y, a in ((-14, 14), (2, -10), (18, 8)): p.line(path('M', -310, y, 'C', -120, y + a, 100, y - a, 310, y), '#C88347', 3, .45)
    p.solid(oval(-312, 2, 15, 7), '#B9713C', 3); p.save('board.svg', foot=(0, 0))

def honey_pot():
    size = 360, 360, (180, 320)
    p = Picture(*size); p.floor_shadow(6, -4, 130, 22, .5)
    p.fill(oval(0, -226, 94, 20), '#8A4A22'); p.fill(oval(0, -216, 86, 17), [(0, '#FFA91F'), (1, '#FFD65C')])
    p.save('honey-back.svg', foot=(0, 0), dipper=(24, -206))
    p = Picture(*size)
    body = path('M', -94, -226, 'C', -94, -200, 94, -200, 94, -226, 'C', 98, -206, 138, -170, 138, -108, 'C', 138, -46, 104, 0, 70, 0,
                'L', -70, 0, 'C', -104, 0, -138, -46, -138, -108, 'C', -138, -170, -98, -206, -94, -226, 'Z')
    p.solid(body, '#E79245', 15, light=.4)
    drip = path('M', -96, -226, 'C', -94, -200, 94, -200, 96, -226, 'C', 112, -200, 112, -176, 98, -172, 'C', 84, -170, 84, -190, 70, -188,
                'C', 54, -186, 62, -140, 42, -138, 'C', 22, -138, 32, -182, 12, -184, 'C', -8, -186, -6, -160, -24, -160, 'C', -42, -160,
                -36, -186, -54, -188, 'C', -72, -190, -72, -152, -90, -154, 'C', -108, -158, -110, -200, -96, -226, 'Z')
    with p.moved(0, 8): p.fill(drip, '#8A4A22', .35)
    p.solid(drip, '#FFB72B', 8, light=.6); p.solid(oval(0, -80, 62, 50), '#FFF3D0', 6, shade=.1)
    p.solid(curve([(-32, -78), (-10, -100), (22, -96), (36, -76), (20, -58), (-12, -56)]), '#FFC93C', 5)
    [p.line(path('M', x, -98, 'C', x + 7, -84, x + 7, -70, x, -57), '#5B3A2E', 8) for x in (-4, 14)]
    p.fill(oval(-24, -80, 4), '#5B3A2E')
    for x, t in ((-4, -26), (14, 10)):
        with p.moved(x, -104, t): p.fill(oval(0, -9, 11, 15), '#BFE9FF', .95)
    p.gloss(-116, -160, 34, 70, .7); p.save('honey-front.svg', foot=(0, 0))

def glass(n, out, inner, mouth, foot=None):
    """The outline goes down the left side; both sides are alike."""
    w = mouth[0]; size = 380, 480, (190, 440)
    def both(points): return points + [(-x, y) for x, y in reversed(points)]
    shape, room = curve(both(out), swing=.7), both(inner)
    p = Picture(*size); p.floor_shadow(8, -4, 110, 18, .45)
    if foot: foot(p)
    p.fill(shape, p.gradient([(0, '#FFFFFF', .5), (.5, '#DDF4FF', .28), (1, '#A9D8F2', .5)], 0, 0, 1, 0))
    p.fill(oval(0, mouth[1], w, w * .14), '#FFFFFF', .4)
    p.save('glass-%d-back.svg' % n, foot=(0, 0), inside=room, straw=(8, -34 if n == 0 else -78), rim=(-w * .84, mouth[1] + 4))
    # for the menu
    p = Picture(*size); full = both([(x, max(y, -370)) for x, y in inner])
    p.fill(curve(full, swing=.4), p.gradient([(0, '#FFFFFF'), (1, '#D9C6E6')], .2, 0, .8, 1))
    p.fill(oval(0, -370, w * .86, w * .1), '#FFFFFF'); p.save('glass-%d-juice.svg' % n, foot=(0, 0))
    p = Picture(*size)
    with p.inside(shape):
        p.line(shape, '#FFFFFF', 13, .55)
        p.fill(rounded(-w * .72, mouth[1] + 44, 15, 190, 7), '#FFFFFF', .75)
        p.fill(rounded(-w * .5, mouth[1] + 60, 7, 130, 3), '#FFFFFF', .5)
        p.fill(rounded(w * .6, mouth[1] + 40, 10, 220, 5), '#FFFFFF', .35)
    p.line(oval(0, mouth[1], w, w * .14), '#9AD3F0', 7, .5)
    p.line(oval(0, mouth[1] - 1, w, w * .14), '#FFFFFF', 5, .95); p.save('glass-%d-front.svg' % n, foot=(0, 0))

def glasses():
    glass(0, [(-124, -400), (-118, -300), (-110, -200), (-102, -100), (-94, -22), (-70, -2)], [(-114, -392), (-108, -300), (-100, -200),
        (-92, -100), (-86, -34), (-66, -20), (-30, -16)], (122, -400))
    def stem(p):
        p.solid(path('M', -16, -60, 'L', 16, -60, 'C', 14, -30, 40, -16, 84, -8, 'C', 88, 2, -88, 2, -84, -8, 'C', -40, -16, -14, -30, -16,
                     -60, 'Z'), '#C9EBFF', 7, light=.7, shade=.14)
    glass(1, [(-126, -410), (-100, -340), (-92, -270), (-112, -190), (-104, -110), (-54, -56), (-20, -48)], [(-114, -402), (-90, -340),
        (-82, -270), (-101, -190), (-94, -116), (-50, -68), (-18, -60)], (124, -410), stem)

def flower(p):
    [p.solid(oval(math.sin(a) * 23, -math.cos(a) * 23, 18), '#FFFFFF', 4, shade=.12) for a in (0, 1.257, 2.513, 3.77, 5.027)]
    p.solid(oval(0, 0, 15), SUN, 4)

def cloud(p):
    [p.solid(oval(x, y, r), '#FFFFFF', 5, shade=.1) for x, y, r in ((-24, 6, 22), (24, 6, 22), (0, -6, 29))]
    [p.fill(oval(s * 11, 0, 3.6, 5), DARK) for s in (-1, 1)]
    p.line(path('M', -6, 9, 'C', -3, 14, 3, 14, 6, 9), DARK, 3)

def gold_star(p): p.solid(star(0, 0, 38, .5), SUN, 7)
def red_heart(p): p.solid(heart(0, 2, 36), '#F4558E', 7)
def orange(p): citrus(p, 38, '#FFB02E', '#FFC95C')

STRAWS = (
    ('#F4558E', '#FFFFFF', None),
    ('#36BFB4', '#FFF3B0', gold_star),
    ('#8F7BF0', '#FFD3EA', red_heart),
    ('#FF9D3C', '#FFFFFF', orange),
    ('#4DB86A', '#E4FFB8', flower),
    ('#5CC4FF', '#FFFFFF', cloud),
)

def straw(p, a, b, top, long=420):
    """A straw; 0, 0 is its lower end."""
    way = path('M', 0, 0, 'L', 0, -long, 'L', 70, -long - 50) if top is None else path('M', 0, 0, 'L', 0, -long - 36)
    p.line(way, darker(b, .2), 25); p.line(way, b, 21, cap='butt')
    for i in range(long // 28): y = -14 - i * 28; p.line(path('M', -8, y + 7, 'L', 8, y - 7), a, 11, cap='butt')
    if top is None:
        [p.line(path('M', 12 + i * 21, -long - 18 - i * 15, 'L', 22 + i * 21, -long - 2 - i * 15), a, 9, cap='butt') for i in range(3)]
    p.line(path('M', -5, -6, 'L', -5, 6 - long), '#FFFFFF', 4, .6)
    if top:
        with p.moved(0, -long - 50): top(p)

def straws():
    for n, look in enumerate(STRAWS):
        p = Picture(230, 584, (70, 554))
        with p.moved(0, 0, 9): straw(p, *look)
        p.save('straw-%d.svg' % n, joint=(0, 0))
        p = Picture(100, 100)                                                           # a short one for the panel
        with p.moved(32 if look[2] else 30, 91, 16, .49): straw(p, *look, long=84)
        p.save('button-straw-%d.svg' % n)

def all_things():
    platter(); bowl(0, '#FF9FBF', hearts); bowl(1, '#D9935C', grain); bowl(2, '#F4FFF6', leaves); board(); honey_pot()
    glasses(); straws()

if __name__ == '__main__': all_things()

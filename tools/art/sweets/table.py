"""Things on the table: the glass bowl with the coating, the cake stand, and the cards."""
from common import *
import packages

HALF, RIM_Y = 232, -300                    # half the bowl's width, and the height of its rim; its foot is at 0, 0

def bowl():
    size, origin = (560, 420), (280, 380)
    wall = side((HALF, RIM_Y), ((HALF + 4, -190), (196, -70), (120, -34)), ((80, -26), (40, -24), (0, -24)))
    near = [(round(x, 1), round(y, 1)) for x, y in inset(wall, 9)]
    whole = near + [(-x, y) for x, y in reversed(near[:-1])]; shape = outline(wall)
    p = Picture(*size, origin); p.floor_shadow(0, -4, 210, 32); p.solid(rounded(-104, -36, 208, 34, 15), '#CBE6FB', 7)
    p.fill(shape, p.gradient([(0, '#FFFFFF', .72), (.4, '#DDF1FF', .5), (1, '#A9CDF7', .66)], 0, 0, 1, .3))
    p.line(oval(0, RIM_Y, HALF, HALF * RIM), '#FFFFFF', 7, .9)
    p.save('bowl-glass-back.svg', foot=(0, 0), inside=whole, mouth=(0, RIM_Y))
    p = Picture(*size, origin)
    p.fill(shape, p.gradient([(0, '#FFFFFF', .34), (.18, '#FFFFFF', .03), (.8, '#BFE9FF', .03), (1, '#8FBEF0', .4)], 0, 0, 1, .1))
    with p.inside(shape):
        p.line(path('M', -HALF + 34, RIM_Y + 40, 'C', -HALF + 34, -170, -170, -100, -138, -66), '#FFFFFF', 15, .75)
        p.line(path('M', HALF - 30, RIM_Y + 60, 'C', HALF - 32, -190, 186, -140, 176, -120), '#FFFFFF', 8, .6)
        for x, y, r in ((-96, -96, 24), (0, -86, 30), (96, -96, 24)): p.line(flake(x, y, r), '#FFFFFF', 7, .85)
    p.line(half(0, RIM_Y, HALF, HALF * RIM), '#A9CDF7', 10, .8)
    with p.moved(0, -2): p.line(half(0, RIM_Y, HALF, HALF * RIM), '#FFFFFF', 6)
    p.save('bowl-glass-front.svg', foot=(0, 0))

def stand():
    """The cake stand; 0, 0 is the middle of its plate."""
    p = Picture(500, 260, (250, 60)); p.floor_shadow(0, 176, 130, 20)
    p.solid(path('M', -34, 20, 'C', -24, 90, -40, 130, -104, 160, 'C', -120, 178, 120, 178, 104, 160, 'C', 40, 130, 24, 90, 34, 20, 'Z'),
            '#FFB3CB', 11)
    p.solid(oval(0, 88, 34, 13), SUN, 5)
    p.contact(-60, 30, 120, 30)
    for i in range(-7, 8):
        x = i * 29; y = 16 + 20 * (1 - (i / 7.6) ** 2); p.solid(oval(x, y, 19, 18), ICING, 5, shade=.16)
        p.fill(oval(x, y + 4, 5), '#FF9DBB')
    p.solid(oval(0, 4, 224, 34), '#FF9DBB', 7); p.fill(oval(0, 0, 206, 26), [(0, '#FFE3EC'), (1, '#FFF6F8')])
    p.save('stand.svg', centre=(0, 0))

CARDS = ((1, 0), (0, 5), (2, 1), (3, 6), (7, 3), (5, 7))        # coating and decoration

def cards():
    for i, (coat, decoration) in enumerate(CARDS):
        p = Picture(440, 480, (220, 246)); p.floor_shadow(0, 174, 150, 22)
        with p.moved(0, 0, scale=1.14): packages.sweet(p, i, coat, decoration)
        p.save('card-%d.svg' % i)

def whole_table(): bowl(); stand(); cards()

if __name__ == '__main__': whole_table()

"""The big bowl. Its 0, 0 is the middle of its opening, in which the mixture lies."""
from common import *
RX, RY, DEEP = 344, 124, 262                                                         # the opening, and how far below it the bowl ends

def body():
    return path('M', -RX, 0, 'C', -RX + 6, 128, -238, DEEP - 6, -128, DEEP, 'L', 128, DEEP, 'C', 238, DEEP - 6, RX - 6, 128, RX, 0,
                'C', RX, RY * K + 10, RX * K, RY + 6, 0, RY + 6, 'C', -RX * K, RY + 6, -RX, RY * K + 10, -RX, 0, 'Z')

def bowl():
    size, origin, c = (760, 470), (380, 150), '#F79DB6'
    p = Picture(*size, origin); p.table_shadow(10, DEEP + 12, 200, 24); p.save('bowl-shadow.svg', centre=(0, 0))
    p = Picture(*size, origin)
    p.solid(path('M', -128, DEEP - 12, 'L', 128, DEEP - 12, 'L', 142, DEEP + 12, 'C', 80, DEEP + 26, -80, DEEP + 26, -142, DEEP + 12, 'Z'),
            GOLD, 5)
    p.line(oval(0, 0, RX + 6, RY + 4), darker(GOLD, .3), 20); p.line(oval(0, 0, RX + 6, RY + 4), GOLD, 15)
    p.line(oval(0, -3, RX + 6, RY + 4), '#FFF0B8', 6, .95)
    p.fill(oval(0, 0, RX - 4, RY - 6), p.gradient([(0, darker('#FBD7E0', .34)), (.5, '#FBD7E0'), (1, '#FFF1F2')], .4, 0, .5, 1))
    p.save('bowl-back.svg', centre=(0, 0))
    p = Picture(*size, origin)
    wall = body()
    p.fill(wall, p.gradient([(0, lighter(c, .5)), (.3, lighter(c, .16)), (.62, c), (1, darker(c, .34))], .1, .1, .95, .8))
    with p.inside(wall):
        p.fill(wall, [(0, PLUM, 0), (.66, PLUM, 0), (1, PLUM, .2)])
        for i in range(-4, 5):                                                       # a garland of white flowers and leaves round the belly
            a = i * .36; x, y = math.sin(a) * 318, 128 + math.cos(a) * 62
            k = .55 + .45 * math.cos(a)
            for s in (-1, 1): leaf(p, x + s * 22 * k, y + 8, 40 * k, s * 72, '#FFD9E2', True)
            for q in range(5):
                b = q * 2 * math.pi / 5 - math.pi / 2
                p.fill(oval(x + math.cos(b) * 17 * k, y + math.sin(b) * 16, 12 * k, 12), '#FFFFFF', .94)
            p.fill(oval(x, y, 8 * k, 8), SUN)
        p.line(path('M', -230, 262, 'C', -110, 292, 110, 292, 230, 262), '#FFFFFF', 8, .5)
    p.line(curve([(-306, 66), (-292, 110), (-266, 154)], closed=False), '#FFFFFF', 15, .75); p.fill(oval(-244, 180, 8, 9), '#FFFFFF', .7)
    rim = path('M', -RX - 6, 0, 'C', -RX - 6, RY * K + 4, -RX * K, RY + 4, 0, RY + 4, 'C', RX * K, RY + 4, RX + 6, RY * K + 4, RX + 6, 0)
    p.line(rim, darker(GOLD, .3), 20, cap='butt'); p.line(rim, GOLD, 15, cap='butt')
    with p.moved(0, -3): p.line(rim, '#FFF0B8', 6, .95, 'butt')
    p.save('bowl-front.svg', centre=(0, 0), lip=(RX + 4, -6))

def all_bowl(): bowl()
if __name__ == '__main__': all_bowl(); write_pieces()

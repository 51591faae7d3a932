"""Pieces of fruit for the mocktail, about 100 wide."""
from common import *

def strawberry(p):
    p.solid(curve([(-44, -22), (-22, -40), (0, -36), (22, -40), (44, -22), (34, 20), (0, 50), (-34, 20)], swing=.95), '#F23F5F', 9,
            shade=.24)
    p.fill(' '.join(oval(x, y, 2.6, 4.4) for x, y in ((-26, -8), (-8, 2), (12, -8), (28, 0), (-18, 16), (4, 22), (20, 18), (-2, -18),
                                                      (0, 38))), '#FFE59A')
    p.solid(polygon([(-34, -42), (-12, -38), (0, -56), (12, -38), (34, -42), (20, -26), (0, -18), (-20, -26)], 4), '#4DB86A', 4)
    p.gloss(-34, -22, 22, 24, .8)
def kiwi(p):
    p.solid(oval(0, 0, 46), '#6FAE34', 5); p.fill(oval(0, 0, 41), '#9AD64A')
    p.fill(oval(0, 0, 33), [(0, '#B5E866'), (1, '#7CC03A')]); p.fill(oval(0, 0, 13), '#F3FAD0')
    p.fill(' '.join(oval(math.sin(i * .524) * 22, -math.cos(i * .524) * 22, 2.6, 3.6) for i in range(12)), '#3A2A2A')
    p.gloss(-32, -34, 28, 18, .8)
def tangerine(p):
    p.solid(oval(0, 0, 46), '#FF9A2E', 7); p.fill(oval(0, 0, 39), '#FFF3D6')
    at = lambda k, b: (math.sin(b) * 46 * k, -math.cos(b) * 46 * k)
    for i in range(8):
        a = i * math.pi / 4 + .2
        p.fill(polygon([at(.1, a), at(.74, a - .32), at(.79, a), at(.74, a + .32)], 4), [(0, '#FFC04A'), (1, '#FF9024')])
    p.gloss(-30, -34, 28, 18, .7)
def blueberry(p):
    p.solid(oval(0, 2, 36), '#5B6BD6', 10, shade=.3); p.solid(star(2, -14, 15, .6), '#3D3F9E', 3); p.gloss(-24, -16, 20, 20, .8)
def raspberry(p):
    for x, y in ((-20, -22), (2, -27), (22, -20), (-30, -3), (-9, -6), (12, -7), (31, -2), (-22, 15), (0, 13), (21, 15), (-10, 31),
                 (11, 31)):
        p.solid(oval(x, y, 13.5), '#E8376F', 4, shade=.2); p.fill(oval(x - 4, y - 5, 3.4), '#FFFFFF', .75)

ALL = (strawberry, kiwi, tangerine, blueberry, raspberry)
def all_fruit():
    for i, draw in enumerate(ALL): p = Picture(110, 120, origin=(55, 62)); draw(p); p.save('fruit-%d.svg' % i, centre=(0, 0))
if __name__ == '__main__': all_fruit()

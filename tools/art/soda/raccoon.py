"""The raccoon of the terrace, who waits behind the counter for something to drink. 0, 0 is the counter's far edge, which hides its feet."""
from common import *

FUR, PALE, MASK, NIGHT = '#B9ABDD', '#FFF3E6', '#5B3C8A', '#33184F'
NECK, MUZZLE = (0, -62), (0, -91)
SHOULDERS, EARS, EYES = [(-50, -44), (50, -44)], [(-52, -186), (52, -186)], [(-33, -131), (33, -131)]
TAIL = (-40, -10)

def body(p):
    """It goes on below the counter's edge, so that nothing ends in the air while the raccoon hops."""
    shape = path('M', -84, 120, 'C', -86, 80, -80, 20, -68, -22, 'C', -60, -66, -40, -88, 0, -88, 'C', 40, -88, 60, -66, 68, -22,
                 'C', 80, 20, 86, 80, 84, 120, 'Z')
    p.solid(shape, FUR, 9, light=.4)
    p.fill(curve([(0, -80), (32, -56), (44, 10), (42, 70), (0, 104), (-42, 70), (-44, 10), (-32, -56)]), PALE, .95)
    with p.inside(shape): p.fill(oval(0, -66, 58, 26), p.gradient([(0, PLUM, .5), (.6, PLUM, .3), (1, PLUM, 0)], .5, .5, .5, round=True))

def tail(p):
    """It curls up at the left, in rings."""
    shape = curve([(20, 16), (-30, 8), (-62, -22), (-67, -62), (-46, -84), (-23, -71), (-26, -44), (-10, -24), (20, -14)])
    p.solid(shape, FUR, 7, light=.4)
    with p.inside(shape):
        for a, b, turn in ((-50, -88, -24), (-47, -50, 4), (-37, -14, 30)):
            with p.moved(a, b, turn): p.fill(rounded(-38, -8, 76, 16, 7), MASK, .92)

def ear(p, side):
    half = [(24, 16), (26, -14), (8, -34), (-16, -24), (-24, 16)]
    p.solid(curve([(side * x, y) for x, y in half]), FUR, 6, light=.4)
    p.fill(oval(side * 2, -6, 13, 17), [(0, '#FFC2CF'), (1, '#E58AB4')])

def head(p):
    half = [(0, -208), (44, -200), (74, -170), (86, -136), (99, -119), (89, -108), (94, -93), (75, -86), (50, -68), (0, -58)]
    shape = curve(half + [(-x, y) for x, y in reversed(half[1:-1])])
    p.solid(shape, FUR, 10, light=.45)
    with p.inside(shape):
        for s in (-1, 1):
            p.fill(curve([(s * 8, -150), (s * 26, -182), (s * 60, -180), (s * 86, -140), (s * 60, -152), (s * 30, -152)]), PALE)     # brows
            p.fill(curve([(s * 20, -84), (s * 60, -106), (s * 112, -112), (s * 84, -70), (s * 40, -50)]), PALE)                   # cheeks
            p.fill(curve([(s * 5, -136), (s * 28, -163), (s * 60, -157), (s * 88, -122), (s * 64, -99), (s * 34, -97), (s * 12, -110)]),
                   [(0, MASK), (1, darker(MASK, .2))])
        p.fill(curve([(0, -214), (12, -184), (9, -142), (0, -120), (-9, -142), (-12, -184)]), MASK, .5)
        p.fill(curve([(0, -124), (44, -104), (50, -62), (0, -46), (-50, -62), (-44, -104)]), PALE)                             # under the muzzle
    for s in (-1, 1): p.fill(oval(s * 62, -87, 13, 8.5), '#FF8FA8', .6)

def muzzle(p):
    p.solid(curve([(0, -31), (25, -20), (38, 2), (23, 24), (0, 30), (-23, 24), (-38, 2), (-25, -20)]), PALE, 6, shade=.12)
    p.fill(curve([(-16, -20), (0, -26), (16, -20), (10, -6), (0, -2), (-10, -6)]), NIGHT); p.fill(oval(-5, -18, 5.5, 3.2), '#FFFFFF', .8)

def eye(p): p.fill(oval(0, 0, 19.5, 21.5), [(0, '#E9DDFB'), (.35, '#FFFFFF'), (1, '#FFFFFF')])

def pupil(p):
    p.fill(oval(0, 0, 14, 16.5), [(0, '#2A1040'), (1, '#6A3A8E')])
    p.fill(oval(-4.5, -6.5, 5.6), '#FFFFFF'); p.fill(oval(4.5, 6.5, 2.6), '#FFFFFF', .8)

def shut(p): p.line(path('M', -16, -2, 'C', -10, 9, 10, 9, 16, -2), '#E9DDFB', 6)
def glad(p): p.line(path('M', -16, 7, 'C', -11, -13, 11, -13, 16, 7), '#FFFFFF', 7.5)

def smile(p): p.line(path('M', -14, 0, 'C', -10, 9, -2, 9, 0, 1, 'C', 2, 9, 10, 9, 14, 0), NIGHT, 3.6)

def tongue(p):
    """It comes out from behind the smile."""
    p.solid(path('M', -10, 0, 'L', -10, 7, 'C', -10, 20, 10, 20, 10, 7, 'L', 10, 0, 'Z'), '#FF6F96', 3)
    p.line(path('M', 0, 4, 'L', 0, 10), '#D9487C', 2, .7)

def laugh(p):
    shape = path('M', -20, 0, 'C', -12, 6, 12, 6, 20, 0, 'C', 21, 30, -21, 30, -20, 0, 'Z')
    p.fill(shape, [(0, '#5A1648'), (1, '#8C2A5E')])
    with p.inside(shape): p.fill(oval(0, 23, 14, 10), '#FF7A9C')

def arm(p, side):
    """A short arm that hangs from its shoulder, with its paw on the counter."""
    limb = [(-13, -4), (0, -13), (15, -5), (21, 14), (22, 32), (-12, 32), (-15, 14)]
    p.solid(curve([(side * x, y) for x, y in limb]), FUR, 5, True, light=.3)
    with p.moved(side * 4, 32):
        p.solid(curve([(-20, -12), (0, -20), (20, -12), (24, 6), (14, 18), (-14, 18), (-24, 6)]), MASK, 5, light=.3)
        p.line(' '.join(path('M', x, 5, 'L', x * 1.1, 16) for x in (-8, 8)), NIGHT, 3, .7)

def straw(p):
    """The raccoon has brought its own. 0, 0 is where it is held."""
    shape = rounded(-6.5, -92, 13, 106, 6.5); p.solid(shape, '#FFF6F0', 3, True)
    with p.inside(shape): p.line(' '.join(path('M', -12, y, 'L', 12, y - 14) for y in range(-80, 30, 26)), '#F4558E', 10, 1, 'butt')

def save(name, draw, width, height, origin, **points):
    p = Picture(width, height, origin=origin); draw(p); p.save('raccoon-%s.svg' % name, **points)

def all_raccoon():
    save('body', body, 180, 216, (90, 94), foot=(0, 0), neck=NECK, shoulders=SHOULDERS, tail=TAIL)
    save('tail', tail, 104, 114, (78, 92), joint=(0, 0))
    save('head', head, 220, 164, (110, 214), joint=NECK, ears=EARS, eyes=EYES, muzzle=MUZZLE)
    for i, side in enumerate((-1, 1)):
        save('ear-%d' % i, lambda p: ear(p, side), 60, 64, (30, 42), joint=(0, 8))
        save('arm-%d' % i, lambda p: arm(p, side), 64, 74, (32, 18), joint=(0, 0), paw=(side * 4, 30))
    save('muzzle', muzzle, 84, 70, (42, 35), centre=(0, 0), mouth=(0, 4))
    save('eye', eye, 44, 48, (22, 24), centre=(0, 0)); save('pupil', pupil, 32, 38, (16, 19), centre=(0, 0))
    for name, draw in (('shut', shut), ('glad', glad)): save(name, draw, 46, 30, (23, 17), centre=(0, 0))
    save('smile', smile, 40, 18, (20, 5), centre=(0, 0)); save('laugh', laugh, 50, 32, (25, 3), hang=(0, 0))
    save('tongue', tongue, 28, 24, (14, 3), hang=(0, 0)); save('straw', straw, 20, 114, (10, 96), joint=(0, 0))

if __name__ == '__main__': all_raccoon()

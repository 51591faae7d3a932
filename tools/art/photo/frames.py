"""Frames for the photos. All are 840 x 1040 around a window of 720 x 900."""
from common import *

W, H = 360, 450                                                                # half of the window


def frame(): return Picture(840, 1040, origin=(420, 520))
def rim(p, colour, width=54, r=40, light=.4):
    """A rounded bar all around, lit from the upper left."""
    e = width / 2 - 4
    ring = rounded(-W - e, -H - e, 2 * (W + e), 2 * (H + e), r)
    p.line(ring, darker(colour, .38), width); p.line(ring, colour, width - 6)
    with p.moved(-3, -3): p.line(ring, lighter(colour, light), width * .4, .85)
    inner = rounded(-W + 2, -H + 2, 2 * W - 4, 2 * H - 4, max(4, r - e))
    p.line(inner, PLUM, 5, .25)
def corners(): return ((-W - 8, -H - 8, 1), (W + 8, -H - 8, 2), (-W - 8, H + 8, 3), (W + 8, H + 8, 4))


def blossom(p, x, y, r, c, heart='#FFD65A'):
    for k in range(5):
        a = k * math.tau / 5 - math.pi / 2
        p.solid(oval(x + math.cos(a) * r * .62, y + math.sin(a) * r * .62, r * .5), c, 4)
    p.solid(oval(x, y, r * .36), heart, 3)
def leaf(p, x, y, a, l, c='#5FBF77'):
    with p.moved(x, y, a):
        p.solid(path('M', 0, 0, 'C', l * .3, -l * .3, l * .8, -l * .25, l, 0, 'C', l * .8, l * .25, l * .3, l * .3, 0, 0, 'Z'), c, 4)


def hearts():
    p = frame(); rim(p, '#FF8FB3')
    for i in range(9):
        for y in (-1, 1): p.fill(heart(-304 + i * 76, y * (H + 22), 13), '#FFFFFF', .9)
    for i in range(11):
        for x in (-1, 1): p.fill(heart(x * (W + 22), -370 + i * 74, 13), '#FFFFFF', .9)
    for x, y, k in corners(): p.solid(heart(x * .985, y * .985, 46), '#F4437F', 8); p.gloss(x * .985 - 34, y * .985 - 34, 26, 20, .8)
    p.save('frame-0.svg', centre=(0, 0))


def gold():
    p = frame(); rim(p, GOLD, 56, 20, .6)
    inner = rounded(-W - 12, -H - 12, 2 * W + 24, 2 * H + 24, 14); p.line(inner, '#A86B1E', 4, .6)
    for x, y, k in corners():
        with p.moved(x, y, flip=x > 0, scale=1):
            s = 1 if y < 0 else -1
            p.solid(curve([(-22, -22 * s), (40, -26 * s), (118, -8 * s), (60, 10 * s), (18, 22 * s), (10, 64 * s), (-8, 122 * s),
                           (-26, 42 * s)]), SUN, 7)
            p.solid(oval(8, 6 * s, 19), PINK, 5); p.gloss(-2, 6 * s - 12, 10, 8, .9)
    p.solid(polygon([(-58, -H - 14), (-70, -H - 58), (-32, -H - 40), (0, -H - 68), (32, -H - 40), (70, -H - 58), (58, -H - 14)], 6), SUN, 6)
    for x, c in ((-34, TEAL), (0, PINK), (34, TEAL)): p.solid(oval(x, -H - 27, 8), c, 3)
    p.save('frame-1.svg', centre=(0, 0))


def garden():
    p = frame(); rim(p, '#D59A66', 46, 26)
    for x, y, k in corners():
        sx, sy = (1 if x < 0 else -1), (1 if y < 0 else -1)
        for a, l in ((8, 120), (40, 84), (82, 124), (-14, 70), (104, 70)):
            t = math.radians(a)
            leaf(p, x, y, math.degrees(math.atan2(math.sin(t) * sy, math.cos(t) * sx)), l, '#5FBF77' if a % 4 else '#7FD08C')
        for dx, dy, r, c in ((8, 8, 46, '#FF8FB3'), (82, -2, 30, '#FFFFFF'), (-2, 84, 30, '#C3A9F5')):
            blossom(p, x + dx * sx, y + dy * sy, r, c)
    p.save('frame-2.svg', centre=(0, 0))


def film():
    p = frame(); rim(p, '#5A49A0', 58, 18, .12)
    for i in range(12):
        for x in (-1, 1): p.fill(rounded(x * (W + 24) - 14, -434 + i * 76, 28, 38, 9), '#FFF6E8')
    for x, y, r, t, c in ((-W + 4, -H + 6, 70, -14, SUN), (W - 2, H - 4, 62, 12, '#FF8FB3'), (W - 40, -H - 4, 34, 20, '#8FE3CF')):
        with p.moved(x, y, t): p.solid(star(0, 0, r), c, 8); p.gloss(-r * .5, -r * .4, r * .4, r * .26, .8)
    p.save('frame-3.svg', centre=(0, 0))


def rainbow():
    p = frame()
    for i, c in enumerate(('#FF7C95', '#FFB061', '#FFE070', '#8FDB8C', '#74C4F5', '#B79BF2')):
        e = 50 - i * 9.4
        p.line(rounded(-W - e, -H - e, 2 * (W + e), 2 * (H + e), 30 + e), c, 10.5)
    for x, y, s in ((-W + 76, H - 4, 1.1), (W - 60, H + 2, .95)):
        with p.moved(x, y, 0, s):
            p.fill(path('M', -88, 34, 'C', -124, 30, -116, -22, -74, -20, 'C', -66, -66, -6, -72, 10, -36, 'C', 42, -62, 84, -32, 72, -6,
                        'C', 112, -4, 112, 34, 76, 34, 'Z'), [(0, '#FFFFFF'), (1, '#E3EEFF')])
            for q in (-26, 22): p.fill(oval(q, -2, 5, 7), '#5A49A0')
            p.line(path('M', -10, 8, 'C', -6, 15, 2, 15, 6, 8), '#5A49A0', 4); p.fill(oval(-40, 10, 9, 6), '#FFB3C8')
            p.fill(oval(36, 10, 9, 6), '#FFB3C8')
    p.save('frame-4.svg', centre=(0, 0))


def bows():
    p = frame(); rim(p, '#7FD9CF', 54, 54)
    for i in range(40):
        a = i / 40 * 4
        side, t = int(a), a % 1 * 2 - 1
        x, y = ((t * W, -H - 23), (W + 23, t * H), (-t * W, H + 23), (-W - 23, -t * H))[side]
        p.fill(oval(x, y, 8), '#FFFFFF', .95)
    for x, y, s, t in ((-W + 26, -H + 30, 1, -38), (W - 24, H - 28, .9, -38)):
        with p.moved(x, y, t, s):
            for q in (-1, 1):
                p.solid(path('M', 0, 0, 'L', q * 34, 84, 'L', q * 62, 64, 'L', q * 84, 74, 'Z'), '#E8588E', 5)
                p.solid(path('M', 0, 0, 'C', q * 30, -62, q * 112, -68, q * 108, 0, 'C', q * 112, 54, q * 34, 46, 0, 0, 'Z'), '#FF86B0', 8)
            p.solid(rounded(-19, -21, 38, 42, 14), '#F4558E', 6)
    p.save('frame-5.svg', centre=(0, 0))


def print_():
    """A plain one, in which the photos come out of the camera."""
    p = frame(); p.fill(rounded(-404, -498, 820, 1010, 20), PLUM, .0)
    e = 28
    p.line(rounded(-W - e, -H - e, 2 * (W + e), 2 * (H + e), 6), '#EADDE6', 62)
    p.line(rounded(-W - e, -H - e, 2 * (W + e), 2 * (H + e), 6), '#FFFDFB', 57)
    p.save('print.svg', centre=(0, 0))


def all_frames():
    for draw in (hearts, gold, garden, film, rainbow, bows, print_): draw()

"""The child's hand on the cushion, and the fingertip under the magnifier."""
from common import *

# where a finger leaves the palm, the middle of its round tip, half its width at both
FINGERS = [((-262, -500), (-602, -856), 122, 108), ((-236, -860), (-318, -1262), 112, 100), ((-26, -900), (-44, -1362), 114, 102),
           ((186, -870), (236, -1278), 110, 98), ((374, -760), (492, -1066), 98, 86)]
VALLEYS = [(-372, -776), (-134, -962), (80, -972), (290, -904)]

def along(finger, t, side):
    """A point beside the finger's middle line; t from its root to its tip, side -1 to 1."""
    (ax, ay), (bx, by), wide, narrow = finger
    length = math.dist((ax, ay), (bx, by)); ux, uy = (bx - ax) / length, (by - ay) / length
    w = (wide + (narrow - wide) * t) * side
    return ax + (bx - ax) * t - uy * w, ay + (by - ay) * t + ux * w

def tip(finger, angle):
    (ax, ay), (bx, by), _, r = finger
    way = math.atan2(by - ay, bx - ax) + math.radians(angle)
    return bx + math.cos(way) * r, by + math.sin(way) * r

def outline():
    points = [(-226, 60), (-230, -110), (-248, -262)]
    for i, f in enumerate(FINGERS):
        points += [along(f, t, -1) for t in ((.3, .62, .92) if i else (.12, .45, .78))]
        points += [tip(f, a) for a in (-62, -30, 0, 30, 62)]
        points += [along(f, t, 1) for t in (.92, .62, .3 if i < 4 else .34)]
        if i < 4: points.append(VALLEYS[i])
    return curve(points + [(446, -650), (420, -490), (340, -320), (252, -150), (226, 60)])

def turn(finger):
    (ax, ay), (bx, by) = finger[:2]
    return math.degrees(math.atan2(bx - ax, ay - by))

def bracelet(p):
    """Beads of a friendship bracelet round the wrist."""
    colours = [PINK, SUN, TEAL, VIOLET, CORAL, SKY]
    for i in range(11):
        t = i / 10 * 2 - 1
        x, y = t * 248, -236 + 40 * (1 - t * t)
        p.fill(oval(x + 3, y + 14, 24, 20), PLUM, .16)
        if i == 5: p.solid(heart(x, y, 34), PINK, 6); p.gloss(x - 22, y - 20, 20, 14)
        else:
            p.solid(oval(x, y, 22, 23), colours[i % 6], 5); p.gloss(x - 13, y - 15, 13, 10)

def hand(i, skin):
    base, light, shade, deep, blush = skin
    p = Picture(1400, 1720, origin=(760, 1660))
    shape = outline()
    with p.moved(17, 26): p.fill(shape, '#2A1A66', .34)                                                  # its shadow on the towel
    for k, o in ((34, .05), (24, .06), (14, .08)):                              # the soft shadow of the hand on the towel
        with p.moved(k * .5, k): p.fill(shape, PLUM, o)
    p.fill(shape, p.gradient([(0, mix(base, light, .4)), (.5, base), (1, mix(base, shade, .35))], .2, 0, .8, 1))
    with p.inside(shape):
        p.glow(60, -560, 330, 330, mix(light, base, .3), .5)
        for n, f in enumerate(FINGERS):
            (ax, ay), (bx, by), wide, narrow = f
            mid = along(f, .55, -.28)
            with p.moved(*mid, turn(f)): p.glow(0, 0, narrow * .5, 250, light, .75)
            p.glow(bx, by, narrow * 1.5, narrow * 1.5, blush, .34)
            if n:                                                               # knuckle: a soft dimple
                x, y = along(f, -.02, 0)
                p.glow(x, y + 26, 62, 44, shade, .42); p.glow(x - 8, y, 50, 34, light, .7)
            for t in ((.42,) if n == 0 else (.4, .47)):                         # creases of the joint
                a, b, c = along(f, t, -.42), along(f, t + .018, 0), along(f, t, .42)
                p.line(path('M', *a, 'C', *b, *b, *c), deep, 5, .3)
        for x, y in VALLEYS[1:]: p.glow(x, y + 14, 46, 80, deep, .34)
        p.glow(VALLEYS[0][0] + 6, VALLEYS[0][1] + 10, 80, 70, deep, .22)
    rim(p, shape, deep, 26, .34)
    with p.inside(shape):
        with p.moved(9, 12): p.line(shape, light, 10, .4)
    bracelet(p)
    nails = []
    for f in FINGERS:
        (ax, ay), (bx, by), _, r = f
        s = r * 1.36 / 402
        way = math.radians(turn(f)); up = r + 12 - 272 * s
        nails.append([round(bx + math.sin(way) * up + 760, 1), round(by - math.cos(way) * up + 1660, 1), round(turn(f), 1), round(s, 3)])
    p.save('hand-%d.svg' % i, anchor='wrist', wrist=(0, 0), nails=[n[:2] for n in nails], tilts=[n[2:] for n in nails],
           goes_on=True)

LENS = 452

def lens(i, skin):
    """The view through the magnifier: the fingertip, with room for the large nail."""
    base, light, shade, deep, blush = skin
    p = Picture(2 * LENS, 2 * LENS, origin=(LENS, LENS))
    with p.inside(oval(0, 0, LENS)):
        p.fill(oval(0, 0, LENS), p.gradient([(0, '#B9A8FB'), (1, '#8C78EE')], .3, 0, .7, 1))
        loops = [(-440 + i * 80 + (j % 2) * 40, -440 + j * 70) for i in range(12) for j in range(14)]      # loops of the towel
        p.line(' '.join(path('M', x, y, 'L', x + 13, y + 7) for x, y in loops), '#FFFFFF', 17, .22)
        shape = curve(mirrored([(0, -300), (118, -282), (214, -214), (268, -96), (288, 60), (300, 240), (310, 420), (310, 600)]))
        for k, o in ((44, .06), (30, .07), (16, .09)):
            with p.moved(k * .6, k * .5): p.fill(shape, PLUM, o)
        p.fill(shape, p.gradient([(0, mix(base, light, .5)), (.5, base), (1, mix(base, shade, .4))], .1, 0, .9, .8))
        with p.inside(shape):
            p.glow(-150, 60, 130, 460, light, .7)
            p.glow(0, -120, 330, 300, blush, .3)
            p.glow(0, 250, 240, 70, deep, .3)                                   # the fold behind the nail
        rim(p, shape, deep, 40, .36)
    p.save('lens-%d.svg' % i, centre=(0, 0))

def loupe():
    p = Picture(1400, 1400, origin=(560, 560))
    r = LENS
    with p.moved(0, 0, -45):
        p.fill(rounded(-30, r + 24, 60, 70, 10), p.gradient([(0, '#FFE9A8'), (.5, GOLD), (1, darker(GOLD, .4))], 0, 0, 1, 0))
        p.solid(polygon([(-44, r + 84), (44, r + 84), (56, r + 400), (-56, r + 400)], [16, 16, 50, 50]), PINK, 14, True)
        p.gloss(-34, r + 100, 26, 180, .6)
    ring = oval(0, 0, r + 44) + ' ' + oval(0, 0, r - 6)
    body = lambda d, paint, o=1: p.body.append('<path d="%s" fill="%s" fill-rule="evenodd" opacity="%s"/>' % (d, paint, num(o)))
    with p.moved(10, 18): body(ring, PLUM, .2)
    body(ring, p.gradient([(0, '#FFC4DA'), (.45, PINK), (1, '#B8327A')], .2, 0, .8, 1))
    body(oval(0, 0, r + 14) + ' ' + oval(0, 0, r - 6), p.gradient([(0, '#FFF0BE'), (.5, GOLD), (1, '#C77B25')], .2, 0, .8, 1))
    p.line(path('M', -(r + 30) * .94, -(r + 30) * .34, 'C', -(r + 30) * .84, -(r + 30) * .62, -(r + 30) * .62, -(r + 30) * .84,
                -(r + 30) * .34, -(r + 30) * .94), '#FFFFFF', 12, .75)
    p.line(path('M', -r * .82, -r * .42, 'C', -r * .74, -r * .58, -r * .58, -r * .74, -r * .42, -r * .82), '#FFFFFF', 22, .4)
    p.line(path('M', r * .86, r * .3, 'C', r * .8, r * .5, r * .66, r * .68, r * .5, r * .78), '#FFFFFF', 12, .28)
    p.save('loupe.svg', centre=(0, 0))

def all_hands():
    for i, skin in enumerate(SKIN): hand(i, skin); lens(i, skin)
    loupe()

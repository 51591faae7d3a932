"""The manicure desk from above. Drawn at half size: the game shows it twice as large."""
from common import *

def flower(p, x, y, r, colour, petals=8, turn=0):
    p.fill(oval(x + r * .1, y + r * .2, r * 1.02), PLUM, .12)
    with p.moved(x, y):
        for i in range(petals):
            a = math.radians(turn + i * 360 / petals)
            cx, cy = math.cos(a), math.sin(a)
            side = lambda f, w: (cx * r * f - cy * r * w, cy * r * f + cx * r * w)
            p.solid(curve([side(.1, 0), side(.5, .24), side(.86, .2), side(1, 0), side(.86, -.2), side(.5, -.24)]), lighter(colour, .1 * (i % 2)), 5)
        p.solid(oval(0, 0, r * .27), SUN, 5)

def bottle(p, x, y, colour, s=1):
    """One of those at the back of the desk: pale, nobody takes it."""
    with p.moved(x, y, 0, s):
        p.fill(oval(4, 2, 34, 8), PLUM, .12)
        p.solid(taper(0, -92, 17, 24, 52, 5), mix('#8C78C8', '#FFE6EE', .3), 4, True)
        p.solid(rounded(-28, -48, 56, 50, 16), mix(colour, '#FFE9EE', .34), 6)
        p.gloss(-22, -42, 13, 26, .7)

def desk():
    p = Picture(2000, 1000, origin=(1000, 500))
    top = -318
    p.fill(rounded(-1000, -500, 2000, 200, 1), [(0, '#FFDCE6'), (1, '#FFC4D6')])                        # the wall
    for x in range(-960, 1000, 160):
        with p.moved(x, -420): p.fill(heart(0, 0, 13), '#FFFFFF', .34)
    p.fill(rounded(-1000, top, 2000, 830, 1), p.gradient([(0, '#FFF5EC'), (.4, '#FFE8E4'), (1, '#FBC8D5')], .3, 0, .6, 1))
    p.contact(-1000, top, 2000, 22, .16)
    for i, y in enumerate((-196, -40, 130, 310)):                                                       # painted boards
        p.line(path('M', -1000, y, 'L', 1000, y), '#D98AA6', 2.5, .26); p.line(path('M', -1000, y + 3, 'L', 1000, y + 3), '#FFFFFF', 2, .6)
    for x, y, w in ((-860, -250, 90), (-420, 40, 120), (560, 190, 110), (820, -90, 80), (-760, 240, 100), (420, -250, 80)):
        p.line(curve([(x - w, y), (x - w * .3, y - 5), (x + w * .4, y + 4), (x + w, y)], False), '#D98AA6', 2, .2)
    p.glow(-420, -160, 620, 380, '#FFFFFF', .55)
    colours = [PINK, SUN, TEAL, VIOLET, CORAL, SKY, ROSE, MINT]
    for i in range(23): bottle(p, -946 + i * 86, top + 12 + (i % 2) * 9, colours[(i * 3) % 8], .9 + .12 * (i * 7 % 3) / 2)
    towel = polygon([(-318, -262), (318, -262), (352, 520), (-352, 520)], 14)
    with p.moved(7, 10): p.fill(towel, PLUM, .16)
    for i in range(32): p.line(path('M', -308 + i * 19.9, -262, 'L', -310 + i * 20, -280), '#CFC2FF', 5)
    p.solid(towel, '#A595F8', 12, shade=.14)
    with p.inside(towel):
        for i in range(11): p.line(path('M', -360, -190 + i * 66, 'L', 360, -190 + i * 66), '#FFFFFF', 2, .2)
        for i in range(9): p.line(path('M', -272 + i * 68, -270, 'L', (-272 + i * 68) * 1.1, 520), '#FFFFFF', 2, .14)
        for y, w in ((-236, 10), (-216, 4)): p.line(path('M', -340, y, 'L', 340, y), '#FFFFFF', w, .55)
    roll = curve([(-236, 300), (-226, 250), (-140, 240), (0, 246), (140, 240), (226, 250), (236, 300), (226, 356), (140, 366), (0, 360), (-140, 366), (-226, 356)])
    with p.moved(6, 16): p.fill(roll, PLUM, .22)
    p.solid(roll, '#FFFDFC', 16, shade=.12)
    # left: a bowl of warm water with petals; right: flowers, pearls and a folded cloth
    p.fill(oval(-504, 292, 124, 122), PLUM, .14)
    p.solid(oval(-510, 280, 116), '#FFFDFF', 12); p.solid(oval(-510, 282, 94), '#8FD9F2', 10, light=.5)
    with p.moved(-510, 282, 0, .82):
        p.line(curve([(-84, -20), (-50, -62), (0, -80)], False), '#FFFFFF', 7, .7)
        for x, y, t in ((-36, 20, 20), (30, -30, 80), (46, 44, -30), (-20, -44, -60)):
            with p.moved(x, y, t): p.solid(curve([(-26, 0), (-6, -13), (22, -8), (28, 6), (0, 14)]), ROSE, 3)
    cloth = polygon([(560, 140), (800, 120), (824, 330), (580, 352)], 22)
    with p.moved(6, 12): p.fill(cloth, PLUM, .16)
    p.solid(cloth, '#BDEDE2', 12)
    p.line(path('M', 574, 238, 'L', 810, 218), '#FFFFFF', 9, .7); p.line(path('M', 576, 256, 'L', 812, 236), '#FFFFFF', 4, .7)
    flower(p, 706, 226, 92, ROSE, 8, 10); flower(p, 800, 318, 58, '#C3B4FF', 7)
    flower(p, -846, -130, 74, '#FFC9DB', 8, 20); flower(p, -760, -74, 46, SUN, 7)
    for x, y, r in ((690, -120, 17), (728, -100, 14), (712, -146, 12), (762, -126, 11), (-900, 20, 13), (-872, 40, 10)):
        p.fill(oval(x + 3, y + 5, r), PLUM, .16); p.solid(oval(x, y, r), '#FFF6FA', 4); p.gloss(x - r * .6, y - r * .7, r * .7, r * .5)
    p.save('desk.svg', centre=(0, 0))

"""What stands in the shop: the basin, the chair, and the things on the table before the guest."""
from shop import *

LEATHER = '#C23A4B'


def basin():
    """The bowl in which the hair is washed, behind the head."""
    p = Picture(1180, 1060, origin=(590, 530))
    outer = curve([(0, -490), (250, -462), (440, -330), (526, -110), (500, 150), (370, 360), (180, 470), (0, 494), (-180, 470), (-370, 360),
                   (-500, 150), (-526, -110), (-440, -330), (-250, -462)])
    with p.moved(14, 24): p.fill(outer, PLUM, .2)
    p.solid(outer, '#FFF6EA', 34, shade=.2)
    inner = curve([(0, -408), (210, -384), (372, -274), (440, -92), (420, 126), (310, 300), (150, 390), (0, 410), (-150, 390), (-310, 300),
                   (-420, 126), (-440, -92), (-372, -274), (-210, -384)])
    p.line(inner, BRASS, 16); p.line(inner, '#FFF0C0', 5); p.fill(inner, [(0, '#74B4BE'), (.4, '#B4DEDC'), (1, '#EAFAF2')])
    with p.inside(inner):
        p.fill(oval(0, 320, 470, 250), [(0, '#7FE3E4', .95), (1, '#3FB6CC', .95)])
        p.fill(oval(0, 300, 400, 190), '#C4FBF2', .45)
        p.fill(oval(0, -420, 420, 110), PLUM, .16)
    p.line(curve([(-470, -120), (-396, -306), (-230, -434), (-20, -468)], False), '#FFFFFF', 22, .95)
    p.save('basin.svg', centre=(0, 0))


def duck(p):
    with p.moved(-500, 66):
        p.fill(oval(8, 10, 112, 18), PLUM, .16)
        p.solid(curve([(-112, -70), (-66, -62), (-10, -78), (70, -76), (104, -30), (70, 8), (0, 16), (-70, 8), (-104, -28)]), SUN, 14)
        p.solid(oval(-48, -112, 58), SUN, 12); p.solid(curve([(-98, -118), (-132, -112), (-136, -98), (-98, -92)]), CORAL, 5)
        p.fill(oval(-64, -126, 9, 11), DARK); p.fill(oval(-67, -130, 3.4), '#FFFFFF')
        p.solid(curve([(4, -50), (60, -58), (84, -34), (48, -12), (8, -18)]), darker(SUN, .1), 6); p.gloss(-70, -158, 40, 22, .7)
    for x, y, r in ((-390, 50, 34), (-340, 64, 22), (-640, 58, 28), (-606, 40, 40)): bubble(p, x, y, r)
    with p.moved(590, 66):                                                      # towels
        p.fill(oval(8, 8, 150, 20), PLUM, .16)
        for i, c in enumerate((BLUE, WHITE, PINK)):
            y = -58 * i
            p.cloth(rounded(-140 + i * 8, y - 60, 280 - i * 16, 62, 26), mix(c, WHITE, .25), 2, 11)
        p.fill(heart(0, -146, 20), '#FFFFFF', .9)


def combs(p):
    with p.moved(-500, 84):
        p.fill(oval(6, 4, 86, 16), PLUM, .16)
        for x, t, c, k in ((-36, -14, BLUE, 0), (0, -2, PINK, 1), (34, 12, SUN, 0)):
            with p.moved(x, -70, t):
                p.solid(rounded(-12, -200, 24, 200, 10), mix(c, WHITE, .1), 5, True)
                if k: p.solid(oval(0, -212, 36, 58), VIOLET, 8); p.fill(oval(0, -212, 24, 44), '#FFC2DA')
                else:
                    p.solid(rounded(-22, -250, 44, 120, 9), c, 5)
                    for j in range(7): p.fill(rounded(-22, -240 + j * 15, 26, 6, 2), darker(c, .35), .5)
        p.glass(taper(0, -120, 128, 116, 122, 26), '#9FC4F8', .8)
    with p.moved(560, 80):
        p.fill(oval(6, 4, 120, 16), PLUM, .16)
        flask(p, -66, 0, TEAL, 0, 1.5); flask(p, 30, 0, PINK, 1, 1.35); flask(p, 112, 0, SUN, 3, 1.3)


def chair():
    """The back of the chair, behind a doll that is seen from the front."""
    p = Picture(960, 700, origin=(480, 700))
    shape = curve([(-350, 40), (-372, -180), (-356, -400), (-280, -500), (-120, -540), (0, -546), (120, -540), (280, -500), (356, -400),
                   (372, -180), (350, 40)], swing=.95)
    with p.moved(10, 16): p.fill(shape, PLUM, .18)
    p.solid(shape, LEATHER, 24)
    inner = curve([(-286, 40), (-304, -170), (-284, -356), (-200, -442), (0, -470), (200, -442), (284, -356), (304, -170), (286, 40)],
                  swing=.95)
    p.solid(inner, lighter(LEATHER, .14), 16)
    for x in (-150, 0, 150):
        p.line(path('M', x, -440 + abs(x) * .1, 'C', x * 1.06, -300, x * 1.06, -140, x, 30), darker(LEATHER, .5), 8, .4)
    p.gloss(-300, -460, 130, 70, .5)
    p.save('chair.svg', foot=(0, 0))


def seat():
    """The whole chair, from the side from which the barber works. The guest sits between its two pictures."""
    p, q = (Picture(520, 640, origin=(260, 600)) for _ in range(2))
    p.floor_shadow(0, 0, 190, 30)
    p.solid(oval(0, -14, 130, 26), STEEL, 8); p.solid(rounded(-26, -130, 52, 120, 12), STEEL, 9, True)
    p.solid(rounded(70, -84, 130, 26, 12), STEEL, 6)                             # where the feet rest
    back = curve([(-176, -120), (-196, -300), (-176, -470), (-90, -540), (20, -548), (120, -530), (172, -460), (180, -300), (168, -120)],
                 swing=.95)
    p.solid(back, LEATHER, 20)
    inner = curve([(-132, -140), (-148, -300), (-130, -430), (-60, -488), (20, -494), (92, -480), (130, -420), (136, -300), (126, -140)],
                  swing=.95)
    p.solid(inner, lighter(LEATHER, .14), 13); p.gloss(-120, -470, 80, 46, .5)
    p.contact(-150, -204, 300, 18); p.cushion(-184, -196, 368, 92, LEATHER, 34)
    for x in (-196, 196):
        q.solid(rounded(x - 15, -236, 30, 130, 12), STEEL, 7, True)
        q.solid(rounded(x - 34, -292, 68, 74, 30), WALNUT, 12); q.gloss(x - 24, -284, 34, 18, .7)
    p.save('seat-back.svg', foot=(0, 0), seats=[(0, -172)]); q.save('seat-front.svg', foot=(0, 0))


def all_places():
    all_rooms(); basin(); chair(); seat()
    edge('wash-front.svg', duck); edge('mirror-front.svg', combs)

"""The tiled wash corner with its basin, and the chair at the mirror."""
from common import *


def flask(p, x, y, colour, kind, s=1.):
    """Stands on a shelf: pale, nobody takes it."""
    c = mix(colour, '#F0F8FF', .45)
    with p.moved(x, y, 0, s):
        p.fill(oval(3, 1, 34, 7), PLUM, .12)
        if kind == 0:
            p.solid(rounded(-30, -92, 60, 92, 18), c, 7); p.solid(rounded(-9, -116, 18, 26, 5), WHITE, 3); p.solid(rounded(-30, -128, 42, 14, 7), WHITE, 4)
        elif kind == 1:
            p.solid(taper(0, -112, 44, 62, 112, 14), c, 7, True); p.solid(rounded(-20, -130, 40, 26, 9), mix(SUN, WHITE, .4), 4)
        elif kind == 2:
            for i, t in enumerate((TEAL, WHITE, PINK)): p.solid(rounded(-46, -24 - i * 24, 92, 26, 12), mix(t, WHITE, .5), 5)
        else:
            p.solid(rounded(-24, -70, 48, 70, 22), c, 6); p.solid(rounded(-16, -92, 32, 26, 8), mix(VIOLET, WHITE, .5), 4)
        if kind != 2: p.gloss(-20, -74 if kind != 3 else -58, 11, 34, .7)


def shelf(p, x, y, w, seed):
    p.contact(x + 20, y + 22, w - 40, 34, .18)
    p.solid(rounded(x, y, w, 26, 10), '#FFFDFB', 6)
    for i in range(int(w // 92)): flask(p, x + 56 + i * 90, y + 2, BOTTLES[(i * 5 + seed) % 6], (i * 3 + seed) % 4, 1.02)


def wash_back():
    p = Picture(2600, 1240, origin=(1300, 620))
    p.fill(rounded(-1300, -620, 2600, 1240, 1), [(0, '#BDEBF3'), (.55, '#D3F3F4'), (1, '#A7DDEB')])
    s = 130
    for j, y in enumerate(range(-620, 620, s)):                                 # tiles, some with a little picture
        for i, x in enumerate(range(-1300, 1300, s)):
            k = (i * 7 + j * 11) % 17
            p.fill(rounded(x + 5, y + 5, s - 10, s - 10, 14), '#FFFFFF' if k < 9 else ('#8FD8E8' if k < 13 else '#F9FDFF'), .34 if k < 9 else .3)
            if k in (3, 15): p.fill(path('M', x + 65, y + 36, 'C', x + 92, y + 68, x + 88, y + 96, x + 65, y + 96, 'C', x + 42, y + 96, x + 38, y + 68, x + 65, y + 36, 'Z'), '#58BEDA', .34)
    for y in (-360,): p.fill(rounded(-1300, y, 2600, 30, 1), BLUE, .35); p.fill(rounded(-1300, y + 4, 2600, 6, 1), '#FFFFFF', .5)
    # a round window full of morning light
    p.glow(0, -190, 900, 760, '#FFFBE0', .8)
    for side in (-1, 1):
        for row, y in enumerate((-130, 170)): shelf(p, side * 560 if side > 0 else -1180, y, 620, row + (2 if side > 0 else 0))
    # the tap stands on the wall above the basin
    for x in (-150, 150):
        p.fill(oval(x + 5, -424, 52), PLUM, .14); p.solid(oval(x, -432, 48), STEEL, 9); p.solid(oval(x, -432, 30), PINK if x < 0 else SKY, 8); p.gloss(x - 18, -454, 22, 14, .9)
    p.solid(rounded(-190, -456, 380, 44, 22), STEEL, 9)
    p.rod(path('M', 0, -440, 'C', 0, -560, 0, -560, 0, -590), 34, STEEL)
    p.save('wash-back.svg', centre=(0, 0))


def basin():
    """Behind the head: the bowl in which the hair is washed."""
    p = Picture(1180, 1060, origin=(590, 530))
    outer = curve([(0, -490), (250, -462), (440, -330), (526, -110), (500, 150), (370, 360), (180, 470), (0, 494), (-180, 470), (-370, 360), (-500, 150), (-526, -110), (-440, -330), (-250, -462)])
    with p.moved(14, 24): p.fill(outer, PLUM, .2)
    p.solid(outer, '#FFFFFF', 34, shade=.16)
    inner = curve([(0, -408), (210, -384), (372, -274), (440, -92), (420, 126), (310, 300), (150, 390), (0, 410), (-150, 390), (-310, 300), (-420, 126), (-440, -92), (-372, -274), (-210, -384)])
    p.fill(inner, [(0, '#9CB6DE'), (.4, '#C7DDF3'), (1, '#EEF7FF')])
    with p.inside(inner):
        p.fill(oval(0, 320, 470, 250), [(0, '#7FD9F5', .95), (1, '#49B7E8', .95)])
        p.fill(oval(0, 300, 400, 190), '#B9F0FF', .45)
        p.fill(oval(0, -420, 420, 110), PLUM, .16)
    p.line(curve([(-470, -120), (-396, -306), (-230, -434), (-20, -468)], False), '#FFFFFF', 22, .95)
    p.save('basin.svg', centre=(0, 0))


def edge(file, top, front, draw):
    p = Picture(2600, 600, origin=(1300, 270))
    p.solid(rounded(-1320, 60, 2640, 300, 30), top, 12, shade=.1)
    p.fill(rounded(-1300, 66, 2600, 46, 20), [(0, '#FFFFFF'), (1, lighter(top, .4))])
    p.fill(rounded(-1300, 112, 2600, 12, 2), front, .6)
    draw(p)
    p.save(file, anchor='edge', edge=(0, 60))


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


def pole(p, x):
    p.fill(rounded(x - 46, -330, 104, 600, 40), PLUM, .14)
    p.fill(rounded(x - 40, -290, 80, 520, 10), '#FFFFFF')
    with p.inside(rounded(x - 40, -290, 80, 520, 10)):
        for i, y in enumerate(range(-420, 320, 62)): p.fill(polygon([(x - 44, y + 80), (x + 44, y), (x + 44, y + 30), (x - 44, y + 110)], 1), PINK if i % 2 else BLUE)
        p.fill(rounded(x - 40, -290, 80, 520, 10), p.gradient([(0, '#FFFFFF', .0), (.25, '#FFFFFF', .55), (.5, '#FFFFFF', 0), (1, '#3A2A78', .35)], 0, 0, 1, 0))
    for y in (-322, 214): p.solid(rounded(x - 54, y, 108, 46, 16), GOLD, 8)
    p.solid(oval(x, -346, 38, 34), SUN, 8); p.solid(oval(x, 276, 30, 24), SUN, 7)


def mirror_back():
    p = Picture(2600, 1240, origin=(1300, 620))
    p.fill(rounded(-1300, -620, 2600, 1240, 1), [(0, '#FDF3DC'), (.5, '#EAF1FF'), (1, '#C9D6FA')])
    for x in range(-1300, 1300, 130): p.fill(rounded(x, -620, 64, 1240, 1), '#AFC6FA', .36)
    p.glow(0, -80, 1100, 900, '#FFF8E2', .9)
    w, h, y = 560, 500, -90
    p.fill(rounded(-w + 16, y - h + 26, 2 * w, 2 * h, 150), PLUM, .16)
    p.solid(rounded(-w, y - h, 2 * w, 2 * h, 150), BLUE, 26)
    p.solid(rounded(-w + 62, y - h + 62, 2 * w - 124, 2 * h - 124, 104), GOLD, 8)
    glass = rounded(-w + 76, y - h + 76, 2 * w - 152, 2 * h - 152, 94)
    p.fill(glass, p.gradient([(0, '#F2FDFF'), (.5, '#CFEDFB'), (1, '#B3C6F6')], .2, 0, .8, 1))
    with p.inside(glass):
        for x, k in ((-420, 130), (-250, 44), (230, 100)): p.fill(polygon([(x, 500), (x + k, 500), (x + k + 420, -640), (x + 420, -640)], 1), '#FFFFFF', .32)
    for i in range(7):
        for s in (-1, 1): p.bulb(s * (w - 31), y - h + 150 + i * 117, 20)
    for i in range(7): p.bulb(-351 + i * 117, y - h + 31, 20)
    for side in (-1, 1):
        pole(p, side * 700)
        for row, sy in enumerate((-190, 110)): shelf(p, 800 if side > 0 else -1290, sy, 490, row * 2 + (side > 0))
    p.save('mirror-back.svg', centre=(0, 0))


def chair():
    """Its back, behind a doll that is seen from the front."""
    p = Picture(960, 700, origin=(480, 700))
    shape = curve([(-350, 40), (-372, -180), (-356, -400), (-280, -500), (-120, -540), (0, -546), (120, -540), (280, -500), (356, -400), (372, -180), (350, 40)], swing=.95)
    with p.moved(10, 16): p.fill(shape, PLUM, .18)
    p.solid(shape, TEAL, 24)
    inner = curve([(-286, 40), (-304, -170), (-284, -356), (-200, -442), (0, -470), (200, -442), (284, -356), (304, -170), (286, 40)], swing=.95)
    p.solid(inner, lighter(TEAL, .2), 16)
    for x in (-150, 0, 150): p.line(path('M', x, -440 + abs(x) * .1, 'C', x * 1.06, -300, x * 1.06, -140, x, 30), darker(TEAL, .4), 7, .25)
    p.gloss(-300, -460, 130, 70, .5)
    p.save('chair.svg', foot=(0, 0))


def seat():
    """The whole chair, from the side from which the barber works. The guest sits between its two pictures."""
    p, q = (Picture(520, 640, origin=(260, 600)) for _ in range(2))
    p.floor_shadow(0, 0, 190, 30)
    p.solid(oval(0, -14, 130, 26), STEEL, 8); p.solid(rounded(-26, -130, 52, 120, 12), STEEL, 9, True)
    p.solid(rounded(70, -84, 130, 26, 12), STEEL, 6)                             # where the feet rest
    back = curve([(-176, -120), (-196, -300), (-176, -470), (-90, -540), (20, -548), (120, -530), (172, -460), (180, -300), (168, -120)], swing=.95)
    p.solid(back, TEAL, 20)
    inner = curve([(-132, -140), (-148, -300), (-130, -430), (-60, -488), (20, -494), (92, -480), (130, -420), (136, -300), (126, -140)], swing=.95)
    p.solid(inner, lighter(TEAL, .22), 13); p.gloss(-120, -470, 80, 46, .5)
    p.contact(-150, -204, 300, 18); p.cushion(-184, -196, 368, 92, TEAL, 34)
    for x in (-196, 196):
        q.solid(rounded(x - 15, -236, 30, 130, 12), STEEL, 7, True); q.solid(rounded(x - 34, -292, 68, 74, 30), BLUE, 12); q.gloss(x - 24, -284, 34, 18, .7)
    p.save('seat-back.svg', foot=(0, 0), seats=[(0, -172)]); q.save('seat-front.svg', foot=(0, 0))


def floor():
    """Where the barber stands; the wall ends at its upper edge."""
    p = Picture(2600, 520, origin=(1300, 0))
    p.fill(rounded(-1300, 0, 2600, 520, 1), [(0, '#D9CFF2'), (.3, '#F1EAFB'), (1, '#E3D6F4')])
    for j, (y, h) in enumerate(((30, 70), (100, 110), (210, 150), (360, 190))):
        for i in range(-12, 13):
            if (i + j) % 2: continue
            a, b = 1 + y / 420, 1 + (y + h) / 420
            p.fill(polygon([(i * 112 * a, y), ((i + 1) * 112 * a, y), ((i + 1) * 112 * b, y + h), (i * 112 * b, y + h)], 1), '#A9BFF5', .42)
    p.solid(rounded(-1310, -34, 2620, 62, 8), '#FFFDFB', 8); p.fill(rounded(-1300, 28, 2600, 26, 1), [(0, PLUM, .22), (1, PLUM, 0)])
    p.save('floor.svg', anchor='edge', edge=(0, 0))


def all_places():
    wash_back(); basin(); mirror_back(); chair(); seat(); floor()
    edge('wash-front.svg', '#F4FCFF', '#8CCDE2', duck)
    edge('mirror-front.svg', '#FFF8F0', '#9FB2EC', combs)

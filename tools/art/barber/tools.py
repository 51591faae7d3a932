"""The child's tools. Their origin is the point with which they work."""
from common import *

def blue_cape():
    p = Picture(420, 420, origin=(210, 250))                                    # the outline that shows where the cape belongs
    p.fill(CAPE, '#FFFFFF', .38); p.line(CAPE, '#FFFFFF', 5, .95); p.body[-1] = p.body[-1].replace('/>', ' stroke-dasharray="13 11"/>')
    p.save('cape-hint.svg', neck=(0, -220))
    def worn(p):
        for i in range(26):
            x, y = -170 + i * 67 % 344, -180 + i * 43 % 340
            p.fill(star(x, y, 9) if i % 2 else oval(x, y, 4.5), '#FFFFFF', .8)
    cape('#86A2FA', worn, lambda p, i, x, y: p.fill(star(x, y, 20) if i % 2 else oval(x, y, 10), '#FFFFFF', .85))


def bottles():
    """Bottles of shampoo, upside down and with the mouth at the origin."""
    for i, c in enumerate(BOTTLES):
        p = Picture(350, 380, origin=(120, 370))
        body = [rounded(-66, -340, 132, 236, 46), curve([(-52, -104), (-84, -190), (-60, -270), (-78, -338), (0, -352), (78, -338),
                                                         (60, -270), (84, -190), (52, -104), (0, -96)]), taper(0, -342, 164, 108, 238, 34),
                heart(0, -226, 116), rounded(-80, -338, 160, 232, 80), polygon([(-84, -300), (-40, -344), (40, -344), (84, -300),
                                                         (70, -104), (-70, -104)], 26)][i]
        with p.moved(0, 0, 16):
            for s in (rounded(-26, -110, 52, 104, 12), body): shadow(p, s, .14)
            p.solid(taper(0, -62, 46, 20, 62, 8), WHITE, 5, True)
            p.solid(rounded(-40, -110, 80, 52, 14), lighter(SUN if c != SUN else PINK, .1), 7, True)
            p.solid(body, c, 14, True)
            p.fill(oval(0, -222, 42), '#FFFFFF', .92)
            with p.moved(0, -222, 180):
                if i == 0: p.solid(heart(0, 0, 24), c, 4)
                elif i == 1: p.solid(path('M', 0, -28, 'C', 24, 0, 20, 24, 0, 24, 'C', -20, 24, -24, 0, 0, -28, 'Z'), c, 4)
                elif i == 2: p.solid(star(0, 0, 30), darker(c, .1), 4)
                elif i == 3:
                    [p.solid(oval(math.cos(k * 1.2566) * 15, math.sin(k * 1.2566) * 15, 10), c, 3) for k in range(5)]
                    p.fill(oval(0, 0, 7), SUN)
                elif i == 4: p.solid(oval(0, 3, 21), c, 5); p.solid(curve([(-2, -18), (16, -30), (20, -20), (6, -12)]), '#7FCB8B', 2)
                else: bubble(p, -7, 3, 17); bubble(p, 13, -10, 11); p.fill(oval(-7, 3, 17), c, .45); p.fill(oval(13, -10, 11), c, .45)
            p.gloss(-52 if i != 3 else -70, -318 if i != 3 else -270, 24, 120 if i != 3 else 60, .65)
        p.save(f'shampoo-{i}.svg', anchor='mouth', mouth=(0, 0))


def foam():
    """Heaped white foam; a shampoo gives it a breath of its colour."""
    for n, spots in enumerate((((-44, 16, 50), (40, 20, 52), (0, -28, 58), (-6, 36, 46)), ((-34, -12, 56), (38, -20, 46), (26, 28, 50),
        (-26, 34, 44)))):
        p = Picture(220, 220, origin=(110, 110))
        for x, y, r in spots: p.fill(oval(x + 3, y + 8, r), '#8FB4E0', .3)
        for x, y, r in spots:
            p.fill(oval(x, y, r), p.gradient([(0, '#FFFFFF'), (.62, '#FDFEFF'), (1, '#D8E8FA')], .38, .32, .7, round=True))
        for x, y, r in ((-22, -22, 15), (30, 10, 19), (-34, 30, 11), (8, 46, 9), (34, -30, 10)):
            p.line(oval(x, y, r), '#B7D3F2', 2.6, .75); p.fill(oval(x - r * .3, y - r * .35, r * .3, r * .22), '#FFFFFF')
        p.save(f'foam-{n}.svg', centre=(0, 0))


def shower(p, end=-296):
    """A shower; the water leaves at the origin, to the lower left. The end of its handle is that far above."""
    with p.moved(0, 0, 35):
        for s in (rounded(-26, end - 4, 52, -56 - end, 24), taper(0, -66, 70, 190, 62, 20)): shadow(p, s, .15)
        p.solid(rounded(-24, end, 48, -46 - end, 22), BLUE, 8, True); p.gloss(-15, end + 26, 12, -116 - end, .7)
        p.solid(taper(0, -78, 80, 190, 70, 22), STEEL, 12); p.solid(rounded(-100, -18, 200, 28, 14), WHITE, 6)
        for k in range(7): p.fill(oval(-78 + k * 26, -2, 6), '#7C8FC8', .8)
        p.solid(oval(0, -180, 15), PINK, 5)


def dryer(p):
    """A hair dryer; the wind leaves at the origin, to the left."""
    body = curve([(96, -92), (220, -130), (350, -112), (412, -20), (366, 84), (240, 104), (96, 76)])
    grip = polygon([(250, 70), (352, 50), (336, 300), (236, 300)], [10, 10, 34, 34])
    for s in (body, grip): shadow(p, s, .16)
    p.solid(grip, darker(PINK, .06), 12, True); p.solid(rounded(262, 140, 52, 40, 14), SUN, 6)
    p.solid(rounded(262, 196, 52, 40, 14), TEAL, 6)
    p.solid(body, PINK, 22); p.gloss(150, -98, 150, 44, .7)
    p.solid(polygon([(8, -70), (110, -92), (110, 76), (8, 56)], 12), '#5A4788', 9)
    for y in (-44, -18, 8, 34): p.fill(rounded(12, y, 20, 10, 5), '#2E2150', .8)
    p.solid(oval(320, -10, 58), '#FFA9C8', 9)
    for k in range(6):
        with p.moved(320, -10, k * 60): p.fill(rounded(12, -4, 32, 8, 4), darker(PINK, .35), .5)


def curler(p):
    """A curler in white, for its tint."""
    s = rounded(-116, -44, 232, 88, 34)
    shadow(p, s, .14); p.solid(s, '#F4F0FA', 12, shade=.14)
    with p.inside(s):
        for x in range(-96, 110, 32):
            for y in (-22, 6, 32): p.fill(oval(x + (16 if y == 6 else 0), y, 7.5), '#8F7FB0', .5)
    for x in (-118, 94): p.solid(rounded(x, -50, 26, 100, 12), '#FFFFFF', 6, True)
    p.gloss(-84, -38, 150, 16, .9)


def large_tools():
    p = Picture(440, 420, origin=(140, 340)); shower(p); p.save('shower.svg', anchor='spray', spray=(0, 0))
    p = Picture(560, 520, origin=(30, 180)); dryer(p); p.save('dryer.svg', anchor='mouth', mouth=(0, 0))
    p = Picture(260, 130, origin=(130, 65)); curler(p); p.save('curler.svg', centre=(0, 0))


def held():
    """Tools in the barber's hand, mirrored because he faces the other way."""
    sys.path.append(sys.path[0] + '/../held')
    from hand import save
    def mirrored(draw):
        def flip(p):
            with p.moved(flip=True): draw(p)
        return flip
    save('barber-shower', mirrored(lambda p: shower(p, end=-204)), grip=(-105, -150), scale=.46, half=120)
    save('barber-dryer', mirrored(dryer), grip=(-292, 190), scale=.3, half=110)


def dye_brush():
    """A brush so long that the hand covers nothing: its tip works four units left of the finger and two above it."""
    p = Picture(560, 330, origin=(50, 40))
    a = math.degrees(math.atan2(200, 400))
    with p.moved(0, 0, a):
        shape = rounded(100, -17, 384, 34, 17)
        with p.moved(4, 22): p.fill(shape, PLUM, .16)
        p.solid(shape, VIOLET, 7); p.gloss(150, -11, 260, 8, .6); p.solid(rounded(96, -34, 66, 68, 14), GOLD, 8)
        p.solid(curve([(104, -34), (50, -42), (4, -26), (-14, 0), (4, 26), (50, 42), (104, 34)], swing=.9), '#FFE3C2', 7)
        for y in (-22, -8, 8, 22): p.line(path('M', 20, y * .8, 'L', 96, y), '#D9A978', 3.4, .6)
        p.solid(oval(452, 0, 10), SUN, 3)
    p.save('brush.svg', anchor='tip', tip=(0, 0))
    q = Picture(160, 150, origin=(50, 70))                                      # what the dye covers, white for its tint
    with q.moved(0, 0, a):
        q.solid(curve([(66, -36), (40, -42), (2, -28), (-18, 0), (2, 28), (40, 42), (62, 36), (52, 18), (70, 4), (54, -14)]), '#FFFFFF', 8,
                shade=.16)
    q.save('brush-tip.svg', anchor='tip', tip=(0, 0))


def dyes():
    for i, c in enumerate(DYES):
        p = Picture(220, 200, origin=(110, 110))                                # a bowl of dye
        bowl = path('M', -92, -20, 'C', -90, 60, -46, 82, 0, 82, 'C', 46, 82, 90, 60, 92, -20, 'Z')
        shadow(p, bowl, .14); p.solid(bowl, mix(c, '#FFFFFF', .5), 10, shade=.2)
        p.solid(oval(0, -22, 94, 40), '#FFFFFF', 6); p.solid(oval(0, -20, 78, 29), c, 6, shade=.2)
        p.fill(curve([(-58, -22), (-40, -42), (-16, -56), (8, -86), (18, -54), (44, -40), (58, -22), (0, -6)]),
               [(0, lighter(c, .4)), (1, c)])
        p.line(curve([(-40, -26), (-6, -42), (24, -34)], False), lighter(c, .6), 7, .8)
        p.fill([heart(0, 34, 20), star(0, 34, 24), oval(0, 34, 17)][i % 3], '#FFFFFF', .9)
        p.save(f'dye-{i}.svg', centre=(0, 0))


def strand():
    p = Picture(200, 140, origin=(100, 70))                                     # hair rolled round it, white for its tint
    s = curve([(-78, -50), (-40, -58), (0, -60), (40, -58), (78, -50), (84, 0), (76, 50), (0, 60), (-76, 50), (-84, 0)])
    p.solid(s, '#FFFFFF', 13, shade=.22)
    for x in (-54, -27, 0, 27, 54): p.line(path('M', x, -54, 'C', x - 9, -20, x - 9, 20, x, 54), '#A79BB8', 5, .55)
    p.line(path('M', -66, -30, 'C', -30, -38, 30, -38, 66, -30), '#FFFFFF', 10, .8)
    p.save('strand.svg', centre=(0, 0))


def drop():
    p = Picture(80, 100, origin=(40, 54))
    s = path('M', 0, -46, 'C', 16, -14, 30, 2, 30, 18, 'C', 30, 36, 16, 44, 0, 44, 'C', -16, 44, -30, 36, -30, 18, 'C', -30, 2, -16, -14, 0,
             -46, 'Z')
    with p.moved(3, 5): p.fill(s, '#2A4FA0', .25)
    p.fill(s, p.gradient([(0, '#E9FBFF'), (.45, '#8EDCFB'), (1, '#3BA4EA')], .2, 0, .75, 1))
    p.fill(oval(-11, 12, 6, 11), '#FFFFFF', .95); p.fill(oval(11, 30, 7, 4), '#FFFFFF', .6)
    p.save('drop.svg', centre=(0, 0))


def stand():
    """The neck of the wooden head that shows a hairstyle."""
    p = Picture(300, 150, origin=(150, 40))
    p.solid(taper(0, -34, 66, 86, 80, 12), '#FFBB8B', 8, True); p.solid(rounded(-100, 42, 200, 44, 20), BLUE, 9)
    p.gloss(-84, 48, 120, 12, .6)
    p.save('stand.svg', neck=(0, 0))


def all_tools():
    blue_cape(); bottles(); foam(); large_tools(); dye_brush(); dyes(); strand(); drop(); stand()
    tray(BLUE, '#D5E2FF', '#EDF3FF', (120, 106, 80)); held()

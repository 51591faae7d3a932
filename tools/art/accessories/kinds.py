"""The nine kinds of accessory: two shapes of each in three looks. `slots` are the places for stones, `turns` how far a stone there is
turned, and its size."""
from common import *

# base, second colour, pattern and its ink
LOOKS = [
    ('#F4558E', '#FFD9E8', 'dots', '#FFFFFF'),
    ('#2FBFB0', '#FFF1C4', 'stripes', '#B9F3E6'),
    ('#FFB83D', '#FF6F9F', 'hearts', '#FFF3D0'),
]
MORE = [
    ('#8F7BF0', '#FFD56B', 'stars', '#E6DEFF'),
    ('#FF7A59', '#FFF1E4', 'flowers', '#FFE0CC'),
    ('#4FB8FF', '#FFFFFF', 'checks', '#FFFFFF'),
]


def save(p, kind, number, slots, turns=None, sizes=None):
    turns, sizes = turns or [0] * len(slots), sizes or [1] * len(slots)
    p.save(f'{kind}-{number}.svg', centre=(0, 0), slots=[(float(x), float(y)) for x, y in slots], turns=[[t, s]
        for t, s in zip(turns, sizes)])


def canvas(): return Picture(640, 600, origin=(320, 300))


# ------------------------------------------------------------------ bags
def handbag(i, base, second, kind, ink):
    p = canvas()
    p.floor_shadow(0, 262, 250, 24)
    arch = path('M', -118, -70, 'C', -112, -300, 112, -300, 118, -70)
    p.line(arch, darker(second, .35), 38); p.line(arch, second, 30)
    with p.moved(-5, -6): p.line(arch, '#FFFFFF', 8, .6)
    body = polygon([(-206, -86), (206, -86), (254, 250), (-254, 250)], [46, 46, 70, 70])
    p.solid(body, base, 18)
    pattern(p, body, kind, ink)
    stitches(p, polygon([(-186, -66), (186, -66), (230, 230), (-230, 230)], [36, 36, 56, 56]), lighter(base, .7))
    p.solid(path('M', -214, -70, 'C', -214, -104, -196, -110, -176, -110, 'L', 176, -110, 'C', 196, -110, 214, -104, 214, -70, 'C', 190, 40,
                 80, 66, 0, 70, 'C', -80, 66, -190, 40, -214, -70, 'Z'), second, 12)
    for s in (-1, 1): p.solid(oval(s * 118, -74, 17), GOLD, 5)
    p.solid(rounded(-30, 34, 60, 66, 20), GOLD, 7); p.solid(oval(0, 68, 12), darker(GOLD, .25), 3); p.gloss(-20, 42, 22, 16)
    save(p, 'bags', i, [(-168, 150), (-88, 182), (0, 192), (88, 182), (168, 150)], [12, 6, 0, -6, -12])


def heart_bag(i, base, second, kind, ink):
    p = canvas()
    p.floor_shadow(0, 272, 130, 18)
    links = [(x, -150 - 128 * math.sin((x + 200) / 400 * math.pi)) for x in range(-200, 201, 25)]
    for k, (x, y) in enumerate(links): p.line(oval(x, y, 15, 10) if k % 2 else oval(x, y, 9, 14), darker(GOLD, .12) if k % 2 else GOLD, 7)
    body = curve([(0, 270), (-130, 180), (-238, 40), (-250, -90), (-160, -176), (-50, -158), (0, -96), (50, -158), (160, -176), (250, -90),
                  (238, 40), (130, 180)], swing=.95)
    p.solid(body, base, 20)
    pattern(p, body, kind, ink)
    p.line(path('M', -228, -66, 'C', -120, -10, 120, -10, 228, -66), darker(base, .35), 20)
    p.line(path('M', -228, -68, 'C', -120, -12, 120, -12, 228, -68), SUN, 10)
    p.solid(oval(30, -26, 16), GOLD, 4); p.solid(taper(34, -14, 14, 24, 50, 8), second, 4); p.gloss(-196, -148, 96, 56, .8)
    save(p, 'bags', i, [(-142, 52), (-76, 122), (0, 176), (76, 122), (142, 52)], [20, 12, 0, -12, -20])


# ------------------------------------------------------------------ headbands
def hairband(i, base, second, kind, ink):
    p = canvas()
    def ring(r, wide, thin, y=30):
        """An open hoop, broad at its top."""
        at = [(t, math.sin(math.radians(t)), math.cos(math.radians(t))) for t in range(-128, 129, 16)]
        width = lambda t: thin + (wide - thin) * math.cos(math.radians(t * .7)) ** 2
        return curve([(x * r, y - c * r * 1.04) for t, x, c in at] + [(x * (r - width(t)), y - c * (r - width(t)) * 1.04)
            for t, x, c in reversed(at)], swing=.98)
    with p.moved(10, 10): p.solid(ring(222, 60, 26), darker(base, .4), 7)
    band = ring(246, 92, 34)
    p.solid(band, base, 14)
    pattern(p, band, kind, ink, .9)
    for s in (-1, 1): p.solid(oval(s * 183, 180, 24), second, 6)
    p.gloss(-150, -184, 84, 44, .7)
    a = [-58, -29, 0, 29, 58]
    save(p, 'bandages', i, [(math.sin(math.radians(t)) * 206, 30 - math.cos(math.radians(t)) * 212) for t in a], a, [.78, .88, 1, .88, .78])


def turban(i, base, second, kind, ink):
    p = canvas()
    back = path('M', -250, 120, 'C', -220, 280, 220, 280, 250, 120, 'L', 210, 110, 'C', 170, 196, -170, 196, -210, 110, 'Z')
    p.solid(back, darker(base, .42), 9, edge=.4)
    for s in (-1, 1):
        ear = curve([(s * 8, -70), (s * 40, -170), (s * 104, -250), (s * 168, -262), (s * 170, -190), (s * 110, -110), (s * 40, -40)])
        p.solid(ear, base, 13); pattern(p, ear, kind, ink, .8)
        p.line(path('M', s * 24, -70, 'C', s * 60, -130, s * 100, -180, s * 136, -220), darker(base, .4), 6, .4)
    band = path('M', -272, 70, 'C', -250, -20, -120, -90, 0, -92, 'C', 120, -90, 250, -20, 272, 70, 'C', 278, 120, 274, 196, 234, 174,
                'C', 140, 80, -140, 80, -234, 174, 'C', -274, 196, -278, 120, -272, 70, 'Z')
    p.solid(band, base, 17)
    pattern(p, band, kind, ink)
    for s in (-1, 1):
        for k in (0, 1):
            p.line(path('M', s * (40 + k * 6), -50 + k * 60, 'C', s * 110, -34 + k * 54, s * 180, 10 + k * 50, s * 228, 84 + k * 34),
                   darker(base, .4), 7, .35)
    p.solid(curve([(-46, -84), (0, -100), (46, -84), (54, 0), (38, 66), (0, 78), (-38, 66), (-54, 0)]), second, 13)
    p.line(path('M', -18, -80, 'C', -30, -20, -26, 20, -14, 60), darker(second, .4), 5, .4)
    p.line(path('M', 20, -80, 'C', 30, -20, 26, 20, 14, 60), darker(second, .4), 5, .4)
    save(p, 'bandages', i, [(-204, 72), (-122, 12), (0, -10), (122, 12), (204, 72)], [-34, -18, 0, 18, 34], [.9, .95, 1, .95, .9])


# ------------------------------------------------------------------ belts
def belt(i, base, second, kind, ink, oval_buckle=False):
    p = canvas()
    p.floor_shadow(0, 190, 250, 26)
    back = path('M', -276, -20, 'C', -240, -150, 240, -150, 276, -20, 'L', 262, 40, 'C', 220, -70, -220, -70, -262, 40, 'Z')
    p.solid(back, darker(base, .42), 9, edge=.4)
    if oval_buckle:
        front = path('M', -286, -40, 'C', -230, 60, -90, 96, 0, 30, 'C', 90, 96, 230, 60, 286, -40, 'C', 292, 20, 284, 70, 266, 96,
                     'C', 200, 190, 80, 200, 0, 214, 'C', -80, 200, -200, 190, -266, 96, 'C', -284, 70, -292, 20, -286, -40, 'Z')
    else:
        front = path('M', -286, -34, 'C', -210, 78, 210, 78, 286, -34, 'C', 292, 20, 288, 50, 280, 78, 'C', 200, 196, -200, 196, -280, 78,
                     'C', -288, 50, -292, 20, -286, -34, 'Z')
    p.solid(front, base, 15)
    pattern(p, front, kind, ink, .9)
    if oval_buckle:
        for s in (-1, 1): stitches(p, path('M', s * 270, 0, 'C', s * 220, 82, s * 110, 106, s * 40, 66), lighter(base, .8))
        p.solid(heart(0, 116, 84), GOLD, 12); p.solid(heart(0, 114, 56), second, 6); p.gloss(-56, 62, 46, 28)
        save(p, 'belts', i, [(-218, 76), (-132, 122), (0, 116), (132, 122), (218, 76)], [30, 10, 0, -10, -30], [.8, .9, .9, .9, .8])
        return
    stitches(p, path('M', -272, 4, 'C', -200, 104, 200, 104, 272, 4), lighter(base, .8))
    stitches(p, path('M', -270, 66, 'C', -196, 168, 196, 168, 270, 66), lighter(base, .8))
    p.solid(rounded(84, 42, 34, 132, 10), second, 7)
    buckle(p, 0, 106, 156, 146)
    save(p, 'belts', i, [(-222, 62), (-134, 100), (0, 106), (144, 98), (226, 60)], [28, 12, 0, -12, -28], [.8, .85, 1, .85, .8])


# ------------------------------------------------------------------ bottles
def drink(i, base, second, kind, ink):
    p = canvas()
    p.floor_shadow(0, 278, 150, 20)
    p.line(path('M', 26, -190, 'C', 30, -262, 60, -280, 110, -276), darker(second, .3), 24)
    p.line(path('M', 26, -190, 'C', 30, -262, 60, -280, 110, -276), second, 17)
    with p.moved(-3, -4): p.line(path('M', 26, -190, 'C', 30, -262, 60, -280, 104, -276), '#FFFFFF', 5, .7)
    body = polygon([(-104, -130), (104, -130), (136, -60), (136, 276), (-136, 276), (-136, -60)], [40, 40, 50, 54, 54, 50])
    p.solid(body, base, 18)
    pattern(p, body, kind, ink)
    p.solid(rounded(-116, -206, 232, 88, 30), second, 11); p.contact(-104, -118, 208, 18)
    for k in range(-4, 5): p.line(path('M', k * 24, -186, 'L', k * 24, -138), darker(second, .3), 5, .35)
    p.solid(rounded(-146, 206, 292, 40, 18), second, 8)
    p.gloss(-116, -90, 40, 250, .8)
    save(p, 'bottles', i, [(-72, -34), (70, -8), (0, 66), (-74, 136), (70, 152)], [-10, 10, 0, 10, -10])


def flacon(i, base, second, kind, ink):
    p = canvas()
    p.floor_shadow(0, 272, 190, 22)
    hose = path('M', 24, -172, 'C', 120, -250, 220, -190, 236, -86)
    p.line(hose, darker(GOLD, .3), 18); p.line(hose, GOLD, 12)
    p.solid(oval(238, -36, 48, 58), second, 10); p.gloss(206, -78, 30, 34)
    for k in range(4): p.solid(polygon([(222 + k * 10, 18), (230 + k * 10, 18), (226 + k * 14, 78), (210 + k * 14, 78)], 3), second, 2)
    body = curve(mirrored([(0, -112), (70, -100), (168, -34), (214, 80), (176, 206), (84, 266), (0, 272)]))
    p.solid(body, base, 20)
    pattern(p, body, kind, ink)
    p.solid(taper(0, -142, 70, 92, 44, 8), GOLD, 7); p.solid(rounded(-56, -212, 112, 76, 26), second, 10)
    p.solid(rounded(-84, -196, 36, 34, 8), GOLD, 5)
    p.gloss(-162, -28, 80, 130, .85)
    save(p, 'bottles', i, [(-128, 92), (-70, 164), (0, 190), (70, 164), (128, 92)], [22, 10, 0, -10, -22])


# ------------------------------------------------------------------ bows
def big_bow(i, base, second, kind, ink):
    p = canvas()
    for s in (-1, 1):
        tail = polygon([(s * 10, 20), (s * 62, 10), (s * 190, 236), (s * 124, 222), (s * 92, 276)], 8)
        p.solid(tail, darker(base, .14), 10); pattern(p, tail, kind, ink, .8, .5)
    for s in (-1, 1):
        loop = curve([(s * 14, -20), (s * 90, -120), (s * 200, -176), (s * 278, -150), (s * 284, -20), (s * 262, 92), (s * 170, 110),
                      (s * 80, 56)])
        p.solid(loop, base, 18); pattern(p, loop, kind, ink)
        p.fill(curve([(s * 40, -20), (s * 100, -74), (s * 168, -92), (s * 132, -20), (s * 162, 46), (s * 96, 30)]), darker(base, .42), .45)
    p.solid(curve([(-56, -66), (0, -80), (56, -66), (66, 0), (52, 56), (0, 68), (-52, 56), (-66, 0)]), second, 14)
    p.gloss(-38, -56, 40, 30)
    save(p, 'bows', i, [(-222, -88), (-216, 40), (0, -6), (216, 40), (222, -88)], [-14, 14, 0, -14, 14], [.95, .9, 1.15, .9, .95])


def rosette(i, base, second, kind, ink):
    p = canvas()
    for s in (-1, 1):
        tail = polygon([(s * 6, 60), (s * 84, 40), (s * 132, 286), (s * 76, 246), (s * 28, 290)], 8)
        p.solid(tail, second, 10); pattern(p, tail, kind, mix(base, '#FFFFFF', .3), .8, .6)
    for n, r, size, c in ((14, 176, 58, base), (12, 118, 48, second), (9, 66, 40, lighter(base, .25))):
        for k in range(n):
            a = (k + (n % 4) / 4) * 2 * math.pi / n
            p.solid(oval(math.sin(a) * r, -40 - math.cos(a) * r, size, size * .94), c, 8)
    p.solid(oval(0, -40, 62), base, 12); p.gloss(-40, -82, 40, 30)
    a = [-72, -36, 0, 36, 72]
    save(p, 'bows', i, [(math.sin(math.radians(t)) * 172, -40 - math.cos(math.radians(t)) * 172)
                        for t in a[:2]] + [(0, -40)] + [(math.sin(math.radians(t)) * 172, -40 - math.cos(math.radians(t)) * 172)
                                                        for t in a[3:]], [-30, -12, 0, 12, 30], [.8, .8, 1.15, .8, .8])


# ------------------------------------------------------------------ glasses
def glasses(i, base, second, kind, ink, hearts=False):
    p = canvas()
    for s in (-1, 1):
        arm = path('M', s * 262, -40, 'C', s * 292, -96, s * 262, -150, s * 190, -166)
        p.line(arm, darker(base, .4), 26); p.line(arm, darker(base, .12), 18)
    p.line(path('M', -60, -26, 'C', -30, -62, 30, -62, 60, -26), darker(base, .25), 34)
    p.line(path('M', -60, -30, 'C', -30, -66, 30, -66, 60, -30), base, 26)
    for s in (-1, 1):
        x = s * 150
        if hearts: outer, inner = heart(x, 36, 128), heart(x, 34, 88)
        else:
            outer = curve([(x - s * 132, -26), (x - s * 60, -88), (x + s * 70, -112), (x + s * 156, -128), (x + s * 134, 10),
                           (x + s * 78, 106), (x - s * 26, 122), (x - s * 112, 68)])
            inner = curve([(x - s * 92, -10), (x - s * 40, -52), (x + s * 46, -70), (x + s * 98, -70), (x + s * 90, 8), (x + s * 50, 74),
                           (x - s * 20, 84), (x - s * 76, 46)])
        p.solid(outer, base, 14); pattern(p, outer, kind, ink, .7)
        p.fill(inner, p.gradient([(0, '#FFD3EA'), (.5, '#C58CF0'), (1, '#6B46C9')] if hearts else [(0, '#E6F4FF'), (.5, '#9AB9FF'),
            (1, '#6A5AD6')], .2, 0, .8, 1))
        with p.inside(inner):
            p.fill(polygon([(x - 70, 120), (x + 10, -120), (x + 44, -120), (x - 36, 120)], 1), '#FFFFFF', .35)
            p.fill(polygon([(x - 14, 120), (x + 66, -120), (x + 76, -120), (x - 4, 120)], 1), '#FFFFFF', .3)
        p.line(inner, darker(base, .35), 5, .6)
    if hearts:
        save(p, 'glasses', i, [(-262, -42), (-92, -72), (0, -50), (92, -72), (262, -42)], [-20, 10, 0, -10, 20], [.7, .6, .75, .6, .7])
    else: save(p, 'glasses', i, [(-282, -96), (-178, -92), (0, -50), (178, -92), (282, -96)], [-16, -8, 0, 8, 16], [.85, .65, .7, .65, .85])


# ------------------------------------------------------------------ hats
# the outline of a sun hat's crown
DOME = path('M', -178, 100, 'C', -176, -80, -130, -196, 0, -198, 'C', 130, -196, 176, -80, 178, 100, 'C', 110, 142, -110, 142, -178, 100,
            'Z')
BAND = path('M', -182, 34, 'C', -110, 78, 110, 78, 182, 34, 'L', 180, 104, 'C', 110, 148, -110, 148, -180, 104, 'Z')

def sun_hat(i, base, second, kind, ink):
    p = canvas()
    p.floor_shadow(0, 196, 290, 30)
    brim = curve([(-300, 92), (-210, 40), (0, 20), (210, 40), (300, 92), (240, 172), (120, 204), (0, 210), (-120, 204), (-240, 172)])
    p.solid(brim, base, 18); pattern(p, brim, kind, ink, .9, .6)
    p.fill(oval(0, 100, 196, 40), darker(base, .4), .35)
    p.solid(DOME, base, 18); pattern(p, DOME, kind, ink, .9)
    p.solid(BAND, second, 9)
    p.gloss(-120, -150, 84, 80, .8)
    save(p, 'hats', i, [(-142, 82), (-74, 100), (0, 108), (74, 100), (142, 82)], [12, 6, 0, -6, -12], [.78, .84, .92, .84, .78])


def cap(i, base, second, kind, ink):
    p = canvas()
    p.floor_shadow(0, 214, 250, 24)
    dome = path('M', -226, 96, 'C', -236, -110, -140, -216, 0, -218, 'C', 140, -216, 236, -110, 226, 96, 'C', 120, 60, -120, 60, -226, 96,
                'Z')
    p.solid(dome, base, 19); pattern(p, dome, kind, ink)
    for s in (-1, 1): p.line(path('M', 0, -214, 'C', s * 84, -170, s * 122, -60, s * 116, 70), darker(base, .4), 6, .4)
    p.solid(oval(0, -220, 30, 18), second, 7)
    visor = path('M', -230, 90, 'C', -120, 48, 120, 48, 230, 90, 'C', 290, 150, 270, 206, 210, 214, 'C', 120, 160, -120, 160, -210, 214,
                 'C', -270, 206, -290, 150, -230, 90, 'Z')
    p.solid(visor, second, 14); p.line(path('M', -226, 92, 'C', -120, 52, 120, 52, 226, 92), darker(base, .4), 7, .4)
    stitches(p, path('M', -236, 150, 'C', -120, 96, 120, 96, 236, 150), darker(second, .3))
    p.gloss(-170, -150, 90, 90, .8)
    save(p, 'hats', i, [(-158, 10), (-82, -32), (0, -46), (82, -32), (158, 10)], [-16, -8, 0, 8, 16])


# ------------------------------------------------------------------ shoes
def pair(draw, i, base, second, kind, ink, slots, turns, sizes):
    p = canvas()
    p.floor_shadow(20, 236, 290, 28)
    with p.moved(56, -92, 0, .86): draw(p, darker(base, .1), darker(second, .06), kind, ink)
    with p.moved(-14, 22): draw(p, base, second, kind, ink)
    save(p, 'shoes', i, [(x - 14, y + 22) for x, y in slots], turns, sizes)


def ballerina(p, base, second, kind, ink):
    p.solid(path('M', -254, 178, 'L', 250, 178, 'C', 286, 178, 284, 212, 252, 212, 'L', -246, 212, 'C', -274, 212, -276, 178, -254, 178,
                 'Z'), second, 7)
    p.fill(path('M', -238, 26, 'C', -160, 10, -20, 20, 50, 84, 'C', -20, 130, -160, 120, -238, 26, 'Z'),
           [(0, darker(base, .62)), (1, darker(base, .4))])
    strap = path('M', -186, 60, 'C', -150, -74, -46, -74, 4, 96)
    p.line(strap, darker(base, .3), 34); p.line(strap, lighter(base, .12), 26)
    upper = path('M', -256, 188, 'C', -280, 120, -278, 34, -246, 14, 'C', -212, 6, -200, 62, -150, 94, 'C', -90, 124, -10, 114, 50, 82,
                 'C', 116, 56, 200, 72, 240, 112, 'C', 276, 148, 282, 174, 264, 188, 'C', 180, 198, -180, 198, -256, 188, 'Z')
    p.solid(upper, base, 17); pattern(p, upper, kind, ink, .8)
    p.line(path('M', -240, 18, 'C', -206, 16, -196, 68, -150, 97, 'C', -90, 126, -10, 116, 48, 85), second, 9)
    p.gloss(120, 78, 84, 40, .8)


def sneaker(p, base, second, kind, ink):
    tongue = polygon([(-90, -196), (-20, -184), (40, -20), (-20, 0)], 24)
    p.solid(tongue, lighter(base, .35), 8)
    p.fill(path('M', -238, -120, 'C', -190, -168, -110, -168, -64, -130, 'C', -100, -90, -190, -90, -238, -120, 'Z'), darker(base, .55))
    upper = path('M', -252, 178, 'C', -276, 110, -236, 20, -240, -122, 'C', -190, -96, -110, -100, -62, -132, 'C', -30, -50, 30, 12, 110,
                 38, 'C', 200, 58, 270, 90, 274, 178, 'Z')
    p.solid(upper, base, 17); pattern(p, upper, kind, ink, .85)
    p.solid(path('M', 140, 46, 'C', 222, 60, 276, 100, 276, 180, 'L', 112, 180, 'C', 98, 130, 110, 78, 140, 46, 'Z'), second, 10)
    p.solid(path('M', -254, 178, 'C', -266, 130, -262, 96, -252, 60, 'C', -216, 80, -196, 120, -196, 178, 'Z'), second, 7)
    p.solid(path('M', -62, -132, 'C', -28, -50, 34, 14, 112, 38, 'L', 86, 84, 'C', 0, 52, -70, -30, -102, -116, 'Z'), second, 7)
    for k in range(4):
        x, y = -56 + k * 38, -84 + k * 36 - k * k * 1.5
        p.line(path('M', x - 32, y + 20, 'L', x + 26, y - 12), '#C9B7E4', 15)
        p.line(path('M', x - 32, y + 17, 'L', x + 26, y - 15), '#FFFFFF', 12)
    p.solid(path('M', -268, 162, 'L', 282, 162, 'C', 300, 190, 292, 218, 262, 218, 'L', -252, 218, 'C', -284, 218, -288, 190, -268, 162,
                 'Z'), '#FFF8F6', 9)
    p.line(path('M', -262, 190, 'L', 278, 190), second if second != '#FFFFFF' else SKY, 8)


# ------------------------------------------------------------------ tiaras
METAL = [(GOLD, '#FF6F9F'), ('#D9D3F2', '#5CC4FF'), ('#F7A98C', '#8F7BF0')]


def crown(i, metal, gem):
    p = canvas()
    peaks = [(-228, -10, 54), (-122, -94, 66), (0, -150, 80), (122, -94, 66), (228, -10, 54)]
    for x, y, r in peaks:
        base_y = 190 - abs(x) * .16
        for s in (-1, 1):
            p.rod(path('M', x * .9 + s * r * .72, base_y, 'C', x + s * r * 1.24, (y + base_y) / 2, x + s * r * .62, y + 30, x, y), 15,
                  metal)
        p.rod(path('M', x * .95, base_y, 'L', x, y + 70), 9, metal)
        p.solid(oval(x, y - 12, 17), lighter(metal, .4), 5)
    band = path('M', -284, 90, 'C', -200, 210, 200, 210, 284, 90, 'L', 274, 170, 'C', 190, 276, -190, 276, -274, 170, 'Z')
    p.solid(band, metal, 13)
    for k in range(-6, 7): p.solid(oval(k * 41, 224 - k * k * 2.15, 12), gem if k % 2 else '#FFFFFF', 4)
    save(p, 'tiaras', i, [(x, y + 52) for x, y, _ in peaks], [-14, -6, 0, 6, 14], [.75, .95, 1.15, .95, .75])


def wreath(i, metal, gem):
    p = canvas()
    at = [(math.sin(math.radians(t)) * 232, 160 - math.cos(math.radians(t)) * 232) for t in range(-92, 93, 8)]
    leaf = p.define('<path id="@" d="%s"/>' % path('M', 0, 0, 'C', 34, -30, 34, -70, 0, -96, 'C', -34, -70, -34, -30, 0, 0, 'Z'))
    p.rod(curve(at, False), 24, metal)
    for k, t in enumerate(range(-88, 89, 16)):
        x, y = math.sin(math.radians(t)) * 232, 160 - math.cos(math.radians(t)) * 232
        for s in (-1, 1):
            turn = t + s * 62 - (18 if t > 0 else -18)
            c = metal if (k + s) % 3 else mix(metal, gem, .45)
            paint = p.gradient([(0, lighter(c, .6)), (.6, c), (1, darker(c, .25))], 0, 0, 1, 1)
            p.body.append('<use xlink:href="#%s" transform="translate(%s %s) rotate(%d) scale(1.1)" fill="%s"/>' % (leaf, num(x), num(y),
                turn, paint))
    for k, (x, y) in enumerate(at[1::3]): p.solid(oval(x, y, 13), gem if k % 2 else '#FFFFFF', 4)
    a = [-62, -31, 0, 31, 62]
    save(p, 'tiaras', i, [(math.sin(math.radians(t)) * 232, 160 - math.cos(math.radians(t)) * 232) for t in a], a,
         [.85, .95, 1.1, .95, .85])


def all_kinds():
    for first, second in ((handbag, heart_bag), (hairband, turban), (belt, lambda *look: belt(*look, oval_buckle=True)), (drink, flacon),
                          (big_bow, rosette), (glasses, lambda *look: glasses(*look, hearts=True)), (sun_hat, cap)):
        for i, look in enumerate(LOOKS): first(i, *look)
        for i, look in enumerate(MORE): second(i + 3, *look)
    for i, look in enumerate(LOOKS):
        pair(ballerina, i, *look, [(-222, 106), (-128, 150), (-30, 154), (74, 132), (180, 138)], [0, 0, 0, 0, 10], [.7, .7, .75, .95, .8])
    for i, look in enumerate(MORE):
        pair(sneaker, i + 3, *look, [(-178, -44), (-160, 52), (-118, 128), (-46, 62), (40, 116)], [-10, -5, 0, 0, 5],
             [.85, .9, .8, .8, .85])
    for i, look in enumerate(METAL): crown(i, *look); wreath(i + 3, *look)

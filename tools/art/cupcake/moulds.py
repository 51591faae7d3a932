"""Six moulds for each feast. Their front hides the lower half of the cake; what sticks up behind it is a picture of its own."""
from bakery import *

def picture(wide=490): return Picture(wide, 350, origin=(wide / 2, 326))

def pleats(p, colours, n=17, jag=13):
    """Folded paper with a jagged rim."""
    turns = [-math.pi / 2 + math.pi * i / (2 * n) for i in range(2 * n + 1)]
    for i in range(n):
        a, m, b = turns[2 * i], turns[2 * i + 1], turns[2 * i + 2]; c = colours[i % len(colours)]
        tip = on_rim(m, 8); tip = tip[0], tip[1] - jag
        p.fill(path('M', *on_rim(a), 'L', *tip, 'L', *on_foot(m), 'L', *on_foot(a), 'Z'), lighter(c, .3))
        p.fill(path('M', *tip, 'L', *on_rim(b), 'L', *on_foot(b), 'L', *on_foot(m), 'Z'), darker(c, .1))

def scallops(p, colour, y=0, r=21, n=15, hole=None):
    for i in range(n):
        a = -1.5 + 3 * i / (n - 1); x, b = on_rim(a, 4); k = max(.45, math.cos(a) ** .5)
        p.fill(oval(x, b + y, r * k, r), colour)
        if hole: p.fill(oval(x, b + y + 4, r * .3 * k, r * .3), hole)

# ------------------------------------------------------------------ Easter
def spotted(p):
    pleats(p, ('#FF8FB4',)); p.fill(' '.join(oval(x, y, 10 * k, 10) for x, y, a, k in spots(4, 9)), '#FFFFFF', .95)
    shine(p); ribbon(p, 0, -190, '#5CC4FF', .9)
def woven(p):
    c = '#E0A15E'; p.fill(wall(), darker(c, .2))
    for j in range(6):
        p.fill(' '.join(rounded(x - 17 * k, y - 16, 34 * k, 32, 10)
                        for x, y, a, k in ((*between(a, .06 + j * .165), a, max(.2, math.cos(a))) for a in (-1.44 + (i + j % 2 * .5) * .29
                        for i in range(11)) if abs(a) < 1.5)), [(0, lighter(c, .55)), (1, lighter(c, .05))])
    shine(p)
    for i in range(13): x, y = on_rim(-1.5 + i * .25, 4); p.solid(rounded(x - 20, y - 13, 40, 26, 13), lighter(c, .2), 4)
    for x, y, r, c in ((-70, -214, 30, '#FFB3D1'), (0, -206, 36, '#FFFFFF'), (70, -214, 30, '#FFD257')):
        leaf(p, x, y, 52, -60 if x < 0 else 60); easter.blossom(p, x, y, r, c, x)
def tulips(p):
    for k, (n, c, up) in enumerate(((8, '#9A7BF2', 30), (7, '#C5B0FA', 4))): # the petals leave the cake's smile free
        for i in range(n):
            a = -1.36 + 2.72 * i / (n - 1); x, y = on_rim(a, 6); u, v = on_foot(a); w = 62 * max(.5, math.cos(a)) + 8
            p.solid(path('M', u - 18, v, 'C', u - 30, v - 90, x - w, y + 60, x - w * .8, y + 4, 'C', x - w * .5, y - up * .5, x - 6,
                         y - up * .7, x, y - up, 'C', x + 6, y - up * .7, x + w * .5, y - up * .5, x + w * .8, y + 4, 'C', x + w, y + 60,
                         u + 30, v - 90, u + 18, v, 'Z'), c, 6, shade=.16)
    p.fill(wall(), p.gradient([(0, PLUM, .1), (.4, PLUM, 0), (1, PLUM, .22)], 0, 0, 1, 0))
def eggshell(p):
    n = 12; top = []
    for i in range(n + 1):
        a = -math.pi / 2 + math.pi * i / n; x, y = on_rim(a, 10); top += ['L' if i else 'M', x, y + (-26 if i % 2 else 16)]
    shape = path(*top, 'C', WIDE + 20, -96, 196, 6, 0, 6, 'C', -196, 6, -WIDE - 20, -96, *top[1:3], 'Z')
    p.solid(shape, '#8FD8F5', 16, shade=.2)
    with p.inside(shape):
        dice = random.Random(5)
        p.fill(' '.join(oval(dice.uniform(-210, 210), dice.uniform(-250, -10), r := dice.uniform(5, 14), r * .8) for _ in range(34)),
               '#3F8FC4', .55)
        p.line(band(.34, .0), '#FFFFFF', 16, .8); p.line(band(.44, .0), '#FFD257', 9, .9)
    p.gloss(-178, -220, 64, 90, .8)
def pot(p):
    c = '#F08A5C'; p.solid(wall(), c, 12); p.solid(band(-.02, .24), lighter(c, .12), 8); p.contact(-190, -186, 380, 20, .2)
    for x, y, s in ((-96, -92, 1), (0, -76, 1.25), (96, -92, 1)):
        p.fill(' '.join(oval(x + a * s, y + b * s, 13 * s) for a, b in around(7, 21)), '#FFFFFF'); p.fill(oval(x, y, 12 * s), '#FFC42E')
    p.gloss(-170, -196, 50, 120, .5)
def fence(p):
    for i in range(9):
        a = -1.4 + 2.8 * i / 8; x, y = on_rim(a, 4); u, v = on_foot(a); w = 25 * max(.34, math.cos(a)) + 3
        p.solid(polygon([(x, y - 18), (x + w, y + 8), (u + w * .8, v), (u - w * .8, v), (x - w, y + 8)], [7, 5, 4, 4, 5]), '#FFFFFF', 5,
                shade=.14)
    for t in (.16, .62): p.solid(band(t, .1), '#F1F6FF', 4, shade=.1)
    for i, c in enumerate(('#FF7FA6', '#FFC93C', '#B79CF2', '#FF8F6B', '#FF9DC0')):
        easter.tulip(p, -130 + i * 65, 8 - abs(i - 2) * 7, 128 + i % 2 * 26, c)

# ------------------------------------------------------------------ Halloween
def stripes(p): pleats(p, ('#FF9A3C', '#5B3A9E')); shine(p); halloween.spider(p, 0, -128, 38)
def kettle(p):
    c = '#6A5AB8'
    belly = path('M', -WIDE - 6, RIM, 'C', -WIDE - 76, -160, -220, -6, 0, 2, 'C', 220, -6, WIDE + 76, -160, WIDE + 6, RIM, 'C', WIDE * .6,
                 RIM + 50, -WIDE * .6, RIM + 50, -WIDE - 6, RIM, 'Z')
    for s in (-1, 1):
        p.solid(rounded(s * 110 - 22, -34, 44, 42, 14), darker(c, .3), 6)
        p.line(oval(s * 236, -176, 20, 30), darker(GOLD, .2), 13)
        p.line(oval(s * 235, -178, 20, 30), lighter(GOLD, .3), 7)
    p.solid(belly, c, 20)
    with p.inside(belly):
        p.fill(' '.join(star(x, y, r) for x, y, r in ((-150, -120, 22), (0, -70, 30), (150, -120, 22), (-80, -176, 14), (80, -176, 14),
                                                      (-80, -30, 12), (80, -30, 12))), '#FFD66B')
    drip = ['M', -WIDE - 14, RIM - 10]
    for i in range(8):
        x, y = -WIDE + i * 56, RIM + 34 + 40 * math.sin(math.pi * (i + .5) / 8); d = (34, 74, 28, 56, 84, 30, 62, 26)[i]
        drip += ['C', x - 6, y + d, x + 40, y + d, x + 42, y - 4]
    p.solid(path(*drip, 'L', WIDE + 14, RIM - 10, 'C', WIDE * .6, RIM + 34, -WIDE * .6, RIM + 34, -WIDE - 14, RIM - 10, 'Z'), '#8FD14A', 7)
    p.gloss(-190, -190, 50, 90, .5)
def gourd(p):
    c = '#FF8A2B'
    for a, w in ((-1.2, 70), (1.2, 70), (-.78, 84), (.78, 84), (-.36, 88), (.36, 88), (0, 80)):
        x, y = on_rim(a, 14); u, v = on_foot(a)
        p.solid(path('M', x - w * .6, y - 6, 'C', x - w * 1.1, y + 90, u - w * .8, v - 20, u, v + 2, 'C', u + w * .8, v - 20, x + w * 1.1,
                     y + 90, x + w * .6, y - 6, 'C', x + w * .3, y + 12, x - w * .3, y + 12, x - w * .6, y - 6, 'Z'), c, 8, shade=.2)
    for s in (-1, 1): p.fill(polygon([(s * 70, -190), (s * 104, -138), (s * 38, -138)], 8), '#7A2E1E')
    m = path('M', -110, -106, 'C', -60, -86, 60, -86, 110, -106, 'C', 80, -20, -80, -20, -110, -106, 'Z'); p.fill(m, '#7A2E1E')
    with p.inside(m):
        p.fill(rounded(-52, -110, 32, 36, 5) + ' ' + rounded(24, -110, 32, 36, 5) + ' ' + rounded(-14, -56, 30, 40, 5), '#FFB45E')
    p.fill(polygon([(0, -132), (13, -112), (-13, -112)], 4), '#7A2E1E')
def winged(p):
    c = '#5B3A9E'
    for s in (-1, 1):
        p.solid(path('M', s * 190, -210, 'C', s * 220, -290, s * 280, -310, s * 300, -296, 'C', s * 286, -262, s * 300, -220, s * 302, -180,
                     'C', s * 272, -198, s * 256, -180, s * 250, -140, 'C', s * 226, -166, s * 196, -160, s * 170, -120, 'Z'), '#7B5BD0', 9)
    pleats(p, (c,), 13, 10); shine(p)
    for s in (-1, 1):
        p.fill(oval(s * 52, -154, 34, 38), '#FFFFFF'); p.fill(oval(s * 46, -148, 18, 22), '#2E1E5E')
        p.fill(oval(s * 46 - 6, -158, 7), '#FFFFFF'); p.fill(oval(s * 100, -108, 20, 13), '#FF8FB0', .8)
    p.fill(path('M', -44, -98, 'C', -24, -50, 24, -50, 44, -98, 'Z'), '#2E1E5E')
    p.fill(polygon([(-30, -97), (-10, -97), (-20, -74)], 2) + ' ' + polygon([(30, -97), (10, -97), (20, -74)], 2), '#FFFFFF')
def wrapped(p):
    p.fill(wall(), '#C9B8DE'); dice = random.Random(4)
    for i in range(9):
        t = i * .115 - .03; lean = dice.uniform(-14, 14); (x, y), (u, v), (m, n) = between(-1.57, t), between(1.57, t), between(0, t)
        with p.inside(wall()):
            line = path('M', x - 10, y + lean, 'C', x * .5, n + 18 + lean * .6, u * .5, n + 18 - lean * .6, u + 10, v - lean)
            p.line(line, '#8F78B4', 43, .5); p.line(line, '#FFF6E6', 34); p.line(line, '#FFFFFF', 10, .8)
    shine(p); p.fill(rounded(-90, -166, 180, 54, 26), '#4B2C6B')
    for s in (-1, 1):
        p.fill(oval(s * 40, -139, 22), '#FFF3A0'); p.fill(oval(s * 37, -137, 11), '#3A1B52'); p.fill(oval(s * 37 - 4, -142, 4), '#FFFFFF')
    p.solid(path('M', 120, -96, 'C', 170, -80, 190, -50, 176, -8, 'L', 150, -12, 'C', 156, -40, 140, -60, 112, -70, 'Z'), '#FFF6E6', 4)
def webbed(p):
    p.fill(wall(), '#2F9F95'); rays = [i * .29 - 1.45 for i in range(11)]
    lines = [path('M', *on_rim(a), 'L', *on_foot(a)) for a in rays]
    for t in (.1, .34, .58, .82):
        for a, b in zip(rays, rays[1:]):
            x, y = between((a + b) / 2, t + .13); lines.append(path('M', *between(a, t), 'C', x, y, x, y, *between(b, t)))
    p.line(' '.join(lines), '#FFFFFF', 5, .9); shine(p); scallops(p, '#E9FFFB', 4, 20, 15, '#2F9F95')
    halloween.ghost(p, 0, -36, 120, 140)

# ------------------------------------------------------------------ winter
def candy_stripes(p): pleats(p, ('#FFFFFF', '#F0506E')); shine(p); winter.holly(p, 0, -150, 58)
def knitted(p):
    c = '#4E9BE8'; p.fill(wall(), c)
    for j in range(9):
        p.fill(' '.join(polygon([(x - 13 * k, y - 15), (x, y - 2), (x + 13 * k, y - 15), (x + 13 * k, y + 3), (x, y + 16),
                                 (x - 13 * k, y + 3)], 4) for x, y, a, k in ((*between(a, .2 + j * .093), a, max(.2, math.cos(a)))
                                 for a in (-1.45 + i * .145 for i in range(21)))), ('#FFFFFF' if j in (2, 6) else '#F7778C' if j == 4
                                 else lighter(c, .26)))
    shine(p); rib = [path('M', *between(a, -.04), 'L', *between(a, .16)) for a in (-1.52 + i * .145 for i in range(22))]
    p.solid(band(-.05, .22), lighter(c, .3), 6); p.line(' '.join(rib), darker(c, .2), 5, .4)
def parcel(p):
    p.solid(wall(), '#3FAE86', 12)
    p.fill(' '.join(star(x, y, 15 * k + 2) for x, y, a, k in spots(3, 7, .3)), '#FFF0B8', .9)
    p.fill(path('M', -34, RIM + FRONT, 'L', 34, RIM + FRONT, 'L', 24, 0, 'L', -24, 0, 'Z'), '#F0506E')
    p.fill(band(.42, .16), '#F0506E'); p.fill(band(.45, .03), '#FFFFFF', .6); shine(p)
    ribbon(p, 0, -136, '#F0506E', 1.7)
def log(p):
    c = '#F7EFE6'; p.solid(wall(), c, 12); dice = random.Random(9)
    with p.inside(wall()):
        for _ in range(26):
            x, y, w = dice.uniform(-210, 180), dice.uniform(-240, -10), dice.uniform(16, 56)
            p.fill(curve([(x, y), (x + w / 2, y - 6), (x + w, y + 2), (x + w / 2, y + 7)]), '#6B5A66', .85)
    for i in range(15): x, y = on_rim(-1.5 + i * .214, 4); p.fill(oval(x, y - 4, 24, 18 + i % 3 * 5), [(0, '#FFFFFF'), (1, '#D8E6FA')])
    p.fill(path('M', -46, -8, 'L', -46, -96, 'C', -46, -156, 46, -156, 46, -96, 'L', 46, -8, 'Z'), '#8A5A44')
    p.solid(path('M', -35, -6, 'L', -35, -94, 'C', -35, -140, 35, -140, 35, -94, 'L', 35, -6, 'Z'), '#C97B50', 5)
    p.fill(oval(20, -62, 6), GOLD); p.fill(heart(0, -104, 11), '#FFE7B0')
    for s in (-1, 1):
        p.glow(s * 104, -120, 52, colour='#FFD98A', opacity=.8)
        p.solid(rounded(s * 104 - 25, -146, 50, 52, 10), '#FFE48A', 4)
        p.line(path('M', s * 104, -144, 'L', s * 104, -96, 'M', s * 104 - 23, -120, 'L', s * 104 + 23, -120), '#8A5A44', 5)
def lace(p):
    pleats(p, ('#8FB8FF',), 15, 8)
    for x, y, a, k in spots(2, 5, .36): winter.snowflake(p, x, y, 30 * k + 6, '#FFFFFF', 0, 5)
    shine(p); scallops(p, '#FFFFFF', 6, 24, 13, '#8FB8FF')
def belt(p):
    p.solid(wall(), '#E8405A', 14); p.fill(band(.44, .22), '#43304E'); p.solid(rounded(-52, -158, 104, 78, 14), GOLD, 8)
    p.fill(rounded(-32, -140, 64, 42, 7), '#43304E'); p.fill(rounded(-8, -126, 50, 14, 6), lighter(GOLD, .2)); shine(p)
    for i in range(11):
        x, y = on_rim(-1.46 + i * .292, 6); p.solid(oval(x, y, 36 * max(.6, math.cos(-1.46 + i * .292)), 28), '#FFFFFF', 7, shade=.12)
    p.fill(oval(0, -186, 11) + ' ' + oval(0, -46, 11), '#FFFFFF')

MOULDS = {
    'easter': (spotted, woven, tulips, eggshell, pot, fence),
    'halloween': (stripes, kettle, gourd, winged, wrapped, webbed),
    'winter': (candy_stripes, knitted, parcel, log, lace, belt),
}

def all_moulds():
    for feast, kinds in MOULDS.items():
        for n, draw in enumerate(kinds):
            p = picture(620 if draw in (winged, kettle, gourd) else 490); draw(p); p.save(f'{feast}-mold-{n}.svg', foot=(0, 0))
if __name__ == '__main__': all_moulds()

"""The 25 shapes of which a big candy is made, three kinds of each. Every piece is drawn around its middle."""
from common import *

KINDS = 3
TRIO = ((BERRY, '#FFB3C7'), (AQUA, '#C8F6EE'), (SUN, '#FFF3C0'))
SWEET = ((PINK, WHITE), (GRAPE, '#E9DCFF'), (LIME, '#F1FFD2'))
CHOCS = ((CHOC, '#FFE3C2'), ('#E9AC5E', MILK), ('#F58FB0', '#FFF3F6'))

# ------------------------------------------------------------------ helpers
def rod(p, top, bottom, colour='#FFFFFF', w=13):
    """The stick of a lollipop."""
    p.solid(rounded(-w / 2, top, w, bottom - top, w / 2), colour, 3, True, shade=.3)

def striped(p, shape, ground, stripe, step=34, lean=.8, rim=9):
    p.solid(shape, ground, 0); x, y, w, h = bounds(shape)
    with p.inside(shape):
        p.line(' '.join(path('M', x - 20, a, 'L', x + w + 20, a - (w + 40) * lean)
                        for a in [y + i * step for i in range(int((h + w * lean + 60) / step) + 1)]), stripe, step * .46, cap='butt')
    p.solid(shape, ground, rim, paint='none')

def twists(p, reach, size, colour, light):
    """The gathered ends of a sweet's paper."""
    for s in (-1, 1):
        fan = curve([(s * reach, -6), (s * (reach + size * .62), -size * .62), (s * (reach + size), -size * .44),
                     (s * (reach + size * .88), 0), (s * (reach + size), size * .44), (s * (reach + size * .62), size * .62),
                     (s * reach, 6)], swing=.8)
        p.solid(fan, colour, 6)
        with p.inside(fan):
            p.line(' '.join(path('M', s * (reach - 4), 0, 'L', s * (reach + size), size * t) for t in (-.44, -.14, .14, .44)), light, 4, .7)

def spiral(p, r, ground, *colours):
    """A round sweet with curved rays."""
    p.solid(oval(0, 0, r), ground, 0); n = 4 * len(colours)
    with p.inside(oval(0, 0, r)):
        for i in range(n):
            a, b = i * math.tau / n, (i + .52) * math.tau / n; at = lambda t, k: (math.sin(t) * r * k, -math.cos(t) * r * k)
            p.fill(path('M', 0, 0, 'C', *at(a - .9, .3), *at(a - .5, .75), *at(a, 1.04), 'L', *at(b, 1.04), 'C', *at(b - .5, .75),
                        *at(b - .9, .3), 0, 0, 'Z'), colours[i % len(colours)])
    p.solid(oval(0, 0, r), ground, r * .13, paint='none'); p.gloss(-r * .66, -r * .74, r * .66, r * .44, .9)

def snow(p, r, colour, light, w=17):
    """A thick snowflake with round arms."""
    lines = flake(0, 0, r)
    with p.moved(1, 4): p.line(lines, darker(colour, .4), w + 3)
    p.line(lines, colour, w + 1); p.line(lines, light, w * .38); p.solid(star(0, 0, r * .4, .62, 6), light, 5)
    for x, y in around(6, r): p.solid(oval(x, y, w * .62), lighter(colour, .3), 3)

# ------------------------------------------------------------------ biscuits, chocolate, jelly
CROOK = path('M', -22, 96, 'L', -22, -34, 'C', -22, -96, 62, -96, 56, -28)

def cane(p, i):
    """A biscuit in the shape of a cane."""
    c = (BISCUIT, '#8E5635', '#F3C98A')[i]; p.line(CROOK, darker(c, .34), 56)
    with p.moved(-1.5, -2.5): p.line(CROOK, c, 50); p.line(CROOK, lighter(c, .22), 36)
    top = (ICING, '#FF9DBB', '#9BE3D4')[i]; piped(p, CROOK, top, 30)
    spots = [(-22, y) for y in (84, 56, 28, 0, -28)] + [(-6, -62), (28, -70), (54, -44)]
    beads(p, spots, 7.5, (BERRY, LIME) if i == 0 else (SUN, WHITE) if i == 1 else (PINK, GRAPE))

def deer(p, i):
    c = (BISCUIT, '#A8683F', '#F2C48C')[i]; rod(p, 30, 148)
    for s in (-1, 1):
        horn = path('M', s * 26, -50, 'C', s * 30, -76, s * 44, -88, s * 50, -112) + path('M', s * 38, -80, 'C', s * 54, -80, s * 66, -88,
            s * 72, -100)
        p.line(horn, darker(CHOC, .1), 14); p.line(horn, MILK, 8)
        p.solid(curve([(s * 44, -36), (s * 74, -58), (s * 88, -40), (s * 62, -12)]), c, 6)
    p.solid(curve([(0, -62), (46, -46), (50, -6), (42, 38), (0, 62), (-42, 38), (-50, -6), (-46, -46)], swing=.95), c, 11)
    p.fill(oval(0, 30, 33, 25), lighter(c, .62)); p.solid(oval(0, 18, 15, 12), (BERRY, CHOC, PINK)[i], 4)
    p.fill(oval(-4, 14, 4, 3), '#FFFFFF', .9)
    for s in (-1, 1):
        p.fill(oval(s * 20, -14, 6.5, 8.4), CHOC); p.fill(oval(s * 20 - 2, -17, 2.6), '#FFFFFF')
        p.fill(oval(s * 34, 6, 8, 6), '#FF8FA8', .7)
    p.line('M-9 38 C-4 46 4 46 9 38', CHOC, 4); p.gloss(-36, -52, 30, 18, .6)
    if i == 2:
        p.solid(curve([(0, 72), (-34, 54), (-34, 92)]), BERRY, 5)
        p.solid(curve([(0, 72), (34, 54), (34, 92)]), BERRY, 5); p.solid(oval(0, 73, 9), '#FF8FA8', 3)

def ellipse(p, i):
    c, light = CHOCS[i]; body = oval(0, 0, 92, 64); p.solid(body, c, 13, light=.34)
    with p.inside(body):
        piped(p, 'M-96 10 C-70 -56 -62 -56 -52 8 C-42 56 -34 40 -22 -14 C-10 -62 0 -50 10 6 C20 56 30 44 42 -10 C52 -54 62 -46 96 20',
              light, 9)
    p.gloss(-66, -48, 52, 26, .85)

def sweetheart(p, i):
    c, light = TRIO[i]; p.solid(heart(0, 4, 84), c, 14)
    if i == 0: p.line(heart(0, 2, 58), light, 8, .95)
    elif i == 1: beads(p, [(0, -26), (-34, -24), (34, -24), (-18, 6), (18, 6), (0, 36)], 9, (WHITE, SUN))
    else: smile(p, 0, -8, 1.2, '#9A4A20')
    p.gloss(-66, -58, 46, 34, .95)

def round_(p, i):
    """A macaroon from above, or a peppermint."""
    c, light = SWEET[i]
    if i == 0: spiral(p, 80, WHITE, BERRY); return
    p.solid(oval(0, 0, 82), c, 12); ring = around(18, 62)
    for x, y in ring: p.fill(oval(x, y, 9), light, .95)
    p.solid(oval(0, 0, 54), lighter(c, .3), 9)
    if i == 1: p.solid(star(0, 0, 34), SUN, 6)
    else: p.solid(heart(0, 2, 27), BERRY, 5)
    p.gloss(-56, -60, 44, 28, .9)

def snowflake(p, i): snow(p, 78, ('#4FB0F0', '#A98BF5', '#F583A8')[i], WHITE)

def snowflake_on_stick(p, i):
    rod(p, 0, 148); c = ('#7CCBF7', '#FFA9C4', '#B9F0DC')[i]
    p.solid(oval(0, -42, 84), c, 12)
    p.line(flake(0, -42, 56), WHITE, 11); p.solid(oval(0, -42, 12), (SUN, BERRY, GRAPE)[i], 4); p.gloss(-62, -106, 50, 30, .9)

def star_(p, i):
    c, light = ((SUN, '#FFFBE0'), ('#FF8A5C', '#FFE6C8'), ('#69C6F4', WHITE))[i]; p.solid(star(0, 6, 94, .58), c, 14)
    if i == 0: smile(p, 0, 0, 1.2, '#9A4A20')
    elif i == 1: p.line(star(0, 6, 62, .58), light, 8)
    else: beads(p, [(0, 6)] + around(5, 42, 0), 9, (WHITE, '#FFE07A'))
    p.gloss(-34, -38, 30, 20, .85)

def stick(p, i):
    """A biscuit stick, dipped."""
    c, light = (CHOCS[0], ('#FFF0DA', MILK), CHOCS[2])[i]                          # caramel would look like the biscuit
    body = rounded(-20, -146, 40, 292, 20); p.solid(body, '#EDB673', 8, True)
    dip = path('M', -23, -150, 'L', 23, -150, 'L', 23, 44, 'C', 16, 66, 6, 40, 0, 52, 'C', -8, 70, -16, 64, -23, 40, 'Z')
    p.solid(path('M', -23, -128, 'C', -23, -156, 23, -156, 23, -128, 'L', 23, 44, 'C', 16, 66, 6, 40, 0, 52, 'C', -8, 70, -16, 64, -23, 40,
                 'Z'), c, 7, True)
    if i == 1: piped(p, 'M-18 -112 L18 -92 L-18 -66 L18 -44 L-18 -18 L18 4 L-16 24', light, 6)
    else:
        beads(p, [(-8, -120), (9, -98), (-6, -74), (8, -50), (-9, -26), (7, -2), (-4, 24)], 5.6, (SUN, '#6FE0C8', '#FFFFFF') if i == 0
              else (BERRY, WHITE))
    p.fill(rounded(-14, -134, 7, 150, 3), '#FFFFFF', .4)

def triangle(p, i):
    """A slice of fruit jelly."""
    c, peel = ((BERRY, LIME), ('#FF9A2E', '#FFC45C'), ('#F6E14A', '#B7DB3E'))[i]
    p.solid(curve([(0, -84), (44, -10), (92, 52), (50, 80), (0, 88), (-50, 80), (-92, 52), (-44, -10)], swing=.8), peel, 11)
    p.fill('M0 -66 L72 40 C40 66 -40 66 -72 40 Z', '#FFF8E0')
    p.solid(polygon([(0, -74), (66, 30), (34, 50), (0, 54), (-34, 50), (-66, 30)], 12), c, 8)
    for x, y in ((0, -22), (-22, 14), (22, 14), (0, 34)): p.fill(oval(x, y, 5, 8), CHOC if i == 0 else WHITE, .9)
    p.gloss(-30, -36, 26, 34, .75)

def crystals(p, i):
    """Rock sugar on a stick."""
    c = (AQUA, '#F77FB0', '#A98BF5')[i]; rod(p, 30, 148, '#F3C98A')
    p.solid(curve([(0, -128), (44, -90), (52, -30), (40, 36), (0, 64), (-40, 36), (-52, -30), (-44, -90)]), darker(c, .14), 8)
    for j, (x, y, r) in enumerate(((-30, -82, 25), (22, -98, 26), (-2, -118, 20), (42, -58, 23), (-44, -42, 24), (2, -62, 30),
                                   (34, -14, 25), (-22, -12, 29), (-38, 24, 20), (12, 26, 28), (-8, 54, 19), (36, 34, 17))):
        with p.moved(x, y, j * 31 % 60 - 30):
            p.solid(polygon(around(6, r), 3), lighter(c, (.1, .45, .26)[j % 3]), 5, light=.6)
            p.fill(polygon([(0, -r * .8), (r * .5, -r * .2), (0, 0), (-r * .5, -r * .2)], 2), '#FFFFFF', .5)

# ------------------------------------------------------------------ caramel, chocolate, lollipops
def caramel(p, i):
    c = (CARAMEL, '#C9702C', '#FFC766')[i]; p.solid(rounded(-70, -64, 140, 134, 26), darker(c, .2), 10)
    p.solid(rounded(-70, -74, 140, 122, 26), c, 12, light=.4)
    if i == 0:
        beads(p, [(x, y) for x, y in ((-36, -44), (6, -36), (40, -50), (-22, -8), (24, -2), (-44, 24), (2, 28), (44, 22))], 6.5,
              (WHITE, '#FFF0C8'))
    elif i == 1: piped(p, 'M-62 -34 C-30 -62 -22 6 0 -22 C22 -50 30 18 62 -14 M-62 8 C-30 -20 -22 44 0 18 C22 -8 34 44 60 22', '#FFE3B0', 8)
    else: p.solid(heart(0, -10, 34), CHOC, 6)
    p.gloss(-56, -64, 50, 26, .9)

def chocolate(p, i):
    c, light = CHOCS[i]; p.solid(rounded(-66, -88, 132, 178, 18), c, 9)
    for x in (-60, 3):
        for y in (-82, -25, 32):
            p.solid(rounded(x, y, 57, 52, 12), lighter(c, .12), 8, light=.36)
            p.solid((heart(x + 28, y + 26, 12) if (x > 0) == (y == -25) else star(x + 28, y + 25, 15)), light, 3)

def lollipop(p, i):
    rod(p, 0, 148); colours = ((BERRY, '#FF9DBB'), (AQUA, SUN, PINK), (GRAPE, '#D3C2FF'))[i]
    with p.moved(0, -50): spiral(p, 84, WHITE, *colours)
    if i == 1: ribbon(p, 0, 48, BERRY)

def lollipop_curved(p, i):
    """A ribbon of sugar in waves on a stick."""
    c, light = ((PINK, '#FFE0EA'), (LIME, '#F6FFD6'), ('#FF9A4C', '#FFF0C8'))[i]; rod(p, 30, 148)
    wave = 'M-46 -120 C20 -146 70 -112 40 -84 C10 -60 -66 -82 -58 -44 C-50 -8 46 -46 54 -8 C60 26 -10 26 0 52'
    with p.moved(0, 4): p.line(wave, darker(c, .35), 44)
    p.line(wave, c, 42); p.line(dashes(wave, 15, 17), light, 42, cap='butt'); p.line(wave, '#FFFFFF', 40, .12)
    with p.moved(-5, -9): p.line(wave, '#FFFFFF', 7, .65)

def marmalade(p, i):
    """Sugared jelly: a half slice of fruit, a bear, a worm of jelly rings."""
    c = ('#FF9A2E', LIME, BERRY)[i]
    if i == 1:
        for s in (-1, 1):
            p.solid(oval(s * 34, -72, 19), c, 6); p.solid(oval(s * 48, 4, 20, 24), c, 7); p.solid(oval(s * 32, 66, 28, 21), c, 7)
        p.solid(curve([(0, -88), (44, -62), (42, -22), (54, 22), (34, 66), (-34, 66), (-54, 22), (-42, -22), (-44, -62)], swing=.95), c, 13,
                shade=.18)
        smile(p, 0, -46, .95); p.gloss(-34, -78, 30, 20, .9); return
    half_ = path('M', -94, -34, 'L', 94, -34, 'C', 94, 90, -94, 90, -94, -34, 'Z'); p.solid(half_, c, 12)
    p.line('M-80 -22 C-78 66 78 66 80 -22', WHITE, 8, .85)
    for a in (-1.05, -.35, .35, 1.05):
        at = lambda k, b: (math.sin(b) * 84 * k, -26 + math.cos(b) * 84 * k)
        p.fill(polygon([at(.14, a), at(.7, a - .3), at(.76, a), at(.7, a + .3)], 8), [(0, lighter(c, .55)), (1, lighter(c, .25))])
    for j in range(26): x = -80 + j * 37 % 160; y = -26 + j * 23 % 72; (abs(x) < 84 - y * .8) and p.fill(oval(x, y, 2.6), '#FFFFFF', .8)

def meringue(p, i):
    """A meringue, piped with a star nozzle and dipped."""
    c, dip = (('#FFE08F', CHOC), ('#FFC9D9', ICING), ('#C4F0E2', '#F58FB0'))[i]
    p.solid(curve([(-86, 66), (-44, 50), (44, 50), (86, 66), (66, 88), (0, 94), (-66, 88)]), dip, 8)
    for s in (-1, 1):
        p.solid(path('M', s * 88, 62, 'C', s * 92, 16, s * 54, -4, s * 4, -96, 'C', s * 6, -20, s * 18, 30, s * 36, 74, 'C', s * 56, 82,
                     s * 80, 78, s * 88, 62, 'Z'), c, 9, light=.5, shade=.2)
    for s in (-1, 1):
        p.solid(path('M', s * 50, 72, 'C', s * 58, 20, s * 24, -30, s * 2, -98, 'C', s * -4, -30, s * -2, 30, s * 4, 76, 'C', s * 18, 84,
                     s * 40, 82, s * 50, 72, 'Z'), c, 9, light=.5, shade=.14)
    p.solid(path('M', -22, 76, 'C', -26, 10, -14, -40, 4, -104, 'C', 16, -40, 26, 10, 22, 76, 'C', 8, 86, -8, 86, -22, 76, 'Z'), c, 8,
            light=.6, shade=.08)

def roll(p, i):
    """A slice of a rolled cake."""
    c, cream = ((MILK, ICING), ('#F58FB0', '#FFF6E0'), ('#8CCB5E', ICING))[i]; p.solid(oval(0, 0, 86), c, 13)
    curl = path('M', 62, 10, 'C', 60, -76, -66, -80, -64, 6, 'C', -62, 70, 42, 68, 40, 6, 'C', 38, -46, -40, -46, -38, 6, 'C', -36, 40, 16,
                40, 14, 6, 'C', 12, -14, -12, -14, -12, 4)
    p.line(curl, darker(cream, .12), 15); p.line(curl, cream, 11); beads(p, around(7, 75, .3), 5, (SUN, WHITE))
    p.gloss(-62, -68, 44, 24, .7)

# ------------------------------------------------------------------ what is wrapped
def candy(p, i):
    c, light = ((BERRY, WHITE), (AQUA, '#FFF3A8'), (GRAPE, '#FFD3E6'))[i]; twists(p, 50, 48, lighter(c, .16), light)
    with p.moved(): spiral(p, 60, light, c)

def candy_cane(p, i):
    ground, stripe = (('#FFF0F0', BERRY), ('#EEFAF0', '#35B36E'), ('#F4ECFF', GRAPE))[i]
    crook = path('M', -34, 142, 'L', -34, -66, 'C', -34, -150, 66, -150, 58, -62)
    striped_stick(p, crook, 46, stripe, ground)
    if i == 0:
        with p.moved(-34): ribbon(p, 0, 26, '#35B36E')

def candy_long(p, i):
    c, light = ((SUN, '#FF8A4C'), ('#FF7FA8', WHITE), ('#5FB6F5', WHITE))[i]; twists(p, 70, 44, c, light)
    striped(p, rounded(-78, -40, 156, 80, 36), c, light, 40); p.gloss(-62, -34, 70, 22, .9)

def candy_triangle(p, i):
    c, light = (('#FF8A4C', SUN), (LIME, WHITE), ('#F46AA0', '#FFE3EE'))[i]
    for x, y, a in ((0, -66, 0), (66, 50, 120), (-66, 50, 240)):
        with p.moved(x, y):
            p.solid(polygon([(math.sin(math.radians(a + b)) * r, -math.cos(math.radians(a + b)) * r)
                             for b, r in ((-150, 12), (-44, 42), (0, 32), (44, 42), (150, 12))], 5), lighter(c, .18), 5)
    striped(p, polygon([(0, -84), (84, 62), (-84, 62)], 26), c, light, 42, .6); p.gloss(-24, -44, 28, 40, .8)

def wrapped_caramel(p, i):
    """A caramel that is seen through its clear paper."""
    c = (CARAMEL, '#C9702C', '#F7709A')[i]; twists(p, 54, 46, '#FFF0C8', '#FFFFFF')
    p.solid(rounded(-52, -44, 104, 92, 18), c, 10, light=.4); p.fill(rounded(-62, -54, 124, 110, 22), '#FFFFFF', .27)
    p.solid(rounded(-62, -54, 124, 110, 22), '#FFFFFF', 6, paint='none')
    p.line('M-40 -52 C-28 -20 -34 20 -42 54 M40 -52 C30 -16 34 20 44 54', '#FFFFFF', 5, .7)
    p.solid(star(0, 0, 27) if i != 2 else heart(0, 0, 22), '#FFF6DC', 5); p.gloss(-46, -44, 40, 20, .95)

def wrapped_chocolate(p, i):
    """A chocolate drop in foil."""
    c = ('#E8B23C', '#C9BFDA', '#EA4F72')[i]
    p.solid(polygon([(6, -96), (50, -122), (58, -104), (12, -78)], 4), WHITE, 3); p.solid(heart(38, -104, 6), BERRY, 0)
    drop = path('M', 0, -96, 'C', 8, -56, 26, -36, 58, -14, 'C', 104, 20, 96, 78, 42, 82, 'L', -42, 82, 'C', -96, 78, -104, 20, -58, -14,
                'C', -26, -36, -8, -56, 0, -96, 'Z')
    p.solid(drop, c, 13, light=.5)
    with p.inside(drop):
        p.line('M0 -90 C-10 -30 -50 10 -56 90 M0 -90 C4 -20 0 30 -10 90 M0 -90 C14 -30 46 0 44 90', '#FFFFFF', 4, .5)
        p.line('M0 -90 C-4 -30 -26 10 -32 90 M0 -90 C10 -30 26 10 20 90 M4 -80 C30 -20 78 10 82 60', darker(c, .4), 3, .4)
    p.gloss(-68, -4, 40, 46, .9)

def wrapped_nougat(p, i):
    c, band = (('#FFF3DC', BERRY), ('#FFE1EC', AQUA), ('#E8F7DC', '#F0A040'))[i]; p.solid(rounded(-86, -52, 172, 106, 20), c, 11)
    for j, (x, y) in enumerate(((-66, -26), (-48, 12), (-70, 34), (-36, -34), (40, -32), (62, -12), (44, 20), (70, 34))):
        p.solid(oval(x, y, 10, 7), ('#B9713C', LIME, BERRY)[j % 3], 3)
    p.solid(rounded(-27, -58, 54, 118, 6), band, 6); ribbon(p, 0, 0, lighter(band, .3), 1.1); p.gloss(-78, -46, 46, 18, .8)

SMALL, TALL, HIGH, WIDE = (((w, h), (w / 2, h / 2)) for w, h in ((216, 216), (216, 350), (216, 270), (280, 216)))
ALL = [cane, deer, ellipse, sweetheart, round_, snowflake, snowflake_on_stick, star_, stick, triangle, crystals, caramel, chocolate,
       lollipop, lollipop_curved, marmalade, meringue, roll, candy, candy_cane, candy_long, candy_triangle, wrapped_caramel,
       wrapped_chocolate, wrapped_nougat]
LONG = (deer, snowflake_on_stick, stick, crystals, lollipop, lollipop_curved, candy_cane)

def all_parts():
    for number, draw in enumerate(ALL, 1):
        for i in range(KINDS):
            size, origin = TALL if draw in LONG else HIGH if draw in (cane, wrapped_chocolate) else WIDE if draw is candy_long else SMALL
            p = Picture(*size, origin); draw(p, i); p.save('part-%d-%d.svg' % (number, i), centre=(0, 0))

if __name__ == '__main__': all_parts()

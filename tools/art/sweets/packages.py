"""Eight packages with ribbons. The sweet stands between back and front; 0, 0 is its middle, and 168 below that the stand."""
from common import *
import bodies, decorations

SIZE_, MIDDLE_ = (520, 560), (260, 350)

def hole(x, y, w, h, r):
    """An opening, for cutting out of a front."""
    return polygon([(x, y), (x, y + h), (x + w, y + h), (x + w, y)], r)

def dotted(p, shape, colour, step=46, r=6):
    left, top, w, h = bounds(shape); spots = [(x * step + y % 2 * step / 2, y * step) for y in range(-7, 6) for x in range(-6, 7)]
    with p.inside(shape):
        p.line(' '.join(path('M', x, y, 'L', x, y + .1) for x, y in spots if left < x < left + w and top < y < top + h), colour, 2 * r, .8)

# ------------------------------------------------------------------ a clear bag
BAG = curve([(-34, -196), (-120, -150), (-172, -60), (-180, 60), (-164, 158), (-80, 170), (80, 170), (164, 158), (180, 60), (172, -60),
             (120, -150), (34, -196)], swing=.85)
def bag_back(p):
    p.fill(BAG, '#CFEAFF', .62)
    p.solid(polygon([(-20, -190), (-92, -282), (-44, -268), (-22, -298), (4, -270), (36, -298), (52, -266), (94, -280), (20, -190)], 6),
            '#E4F4FF', 7)

def bag_front(p):
    p.fill(BAG, p.gradient([(0, '#FFFFFF', .4), (.2, '#FFFFFF', .03), (.8, '#BFE9FF', .02), (1, '#9FCBF2', .34)], 0, 0, 1, .3))
    with p.inside(BAG):
        p.fill(path('M', -200, 136, 'C', -90, 150, 90, 150, 200, 136, 'L', 200, 190, 'L', -200, 190, 'Z'), '#FFB3CB', .9)
        p.line('M-200 136 C-90 150 90 150 200 136', '#FFFFFF', 6)
        p.line('M-60 -174 C-120 -130 -154 -60 -158 20 M64 -174 C112 -140 148 -80 156 -20', '#FFFFFF', 7, .8)
    p.line(BAG, '#FFFFFF', 5, .8); ribbon(p, 0, -212, BERRY, 1.3)

# ------------------------------------------------------------------ a box with a window
def box_back(p): p.solid(rounded(-184, -188, 368, 356, 24), '#FFE9C9', 8, shade=.3)
def box_front(p):
    frame = rounded(-192, -196, 384, 364, 26) + ' ' + hole(-152, -156, 304, 290, 60); p.solid(frame, '#3FBFAE', 13)
    dotted(p, frame, '#FFFFFF', 40, 5)
    p.line(rounded(-152, -156, 304, 290, 60), '#FFD56B', 8)
    p.fill(polygon([(-110, 134), (-40, -156), (10, -156), (-60, 134)], 2), '#FFFFFF', .2)
    p.fill(polygon([(-36, 134), (34, -156), (50, -156), (-20, 134)], 2), '#FFFFFF', .2)
    p.solid(rounded(-204, -226, 408, 50, 18), '#56D3C1', 9); p.solid(rounded(-24, -228, 48, 54, 6), BERRY, 6)
    ribbon(p, 0, -226, BERRY, 2.1)

# ------------------------------------------------------------------ a paper cup with lace
def cup_back(p): p.solid(oval(0, 40, 182, 36), '#D94F7C', 5)
def cup_front(p):
    cup = path('M', -184, 40, 'C', -150, 82, 150, 82, 184, 40, 'L', 140, 150, 'C', 120, 172, -120, 172, -140, 150, 'Z')
    p.solid(cup, '#FF7FA8', 12)
    with p.inside(cup):
        for i in range(-7, 8):
            p.line(path('M', i * 27, 30, 'L', i * 20, 180), '#FFFFFF', 6, .55)
            p.line(path('M', i * 27 + 12, 30, 'L', i * 20 + 9, 180), darker(PINK, .5), 4, .25)
    for i in range(-6, 7):
        x = i * 30; y = 72 - (i / 6) ** 2 * 28; p.solid(oval(x, y, 23, 21), ICING, 5, shade=.1)
        p.fill(oval(x, y + 5, 5), '#FF9DBB')
    ribbon(p, 0, 108, GRAPE, 1.7)

# ------------------------------------------------------------------ a basket
def basket_back(p):
    line = path('M', -172, 60, 'C', -190, -330, 190, -330, 172, 60); p.line(line, '#8E5635', 30)
    p.line(line, '#DB9A5B', 24); p.line(dashes(line, 13, 13), '#B9713C', 24, .8, 'butt')
    p.solid(oval(0, 52, 186, 36), '#8E5635', 5)
def basket_front(p):
    body = path('M', -188, 52, 'C', -150, 94, 150, 94, 188, 52, 'L', 156, 146, 'C', 130, 174, -130, 174, -156, 146, 'Z')
    p.solid(body, '#DB9A5B', 12)
    with p.inside(body):
        for r in range(5):
            for i in range(-6, 7):
                x, y = i * 34 + r % 2 * 17, 66 + r * 26 + 20 * (1 - (i / 6) ** 2) * .6
                c = ('#EDB878', '#CF8A4A')[(i + r) % 2]
                p.fill(rounded(x - 16, y - 10, 32, 21, 9), [(0, lighter(c, .5)), (.5, c), (1, darker(c, .3))])
    rim = path('M', -190, 50, 'C', -150, 94, 150, 94, 190, 50); p.line(rim, '#8E5635', 22); p.line(rim, '#F2C48C', 16)
    p.line(dashes(rim, 12, 14), '#C27F45', 16, .8, 'butt')
    with p.moved(-128, -150, -38): ribbon(p, 0, 0, BERRY, 1.6)
    for s in (-1, 1):
        p.solid(curve([(0, 98), (s * 26, 74), (s * 40, 84), (s * 62, 70), (s * 64, 96), (s * 82, 106), (s * 52, 114), (s * 42, 128),
                       (s * 24, 114)], swing=.5), '#3FA47C', 6)
    beads(p, [(-13, 100), (13, 101), (0, 84)], 14, (BERRY,))

# ------------------------------------------------------------------ a snow globe
def globe_back(p):
    p.fill(oval(0, -26, 206), p.gradient([(0, '#DDF3FF', .95), (1, '#A9CDF7', .95)])); 
    with p.inside(oval(0, -26, 206)):
        p.fill(curve([(-210, 60), (-120, 84), (-40, 62), (60, 86), (150, 60), (210, 70), (150, 190), (-150, 190)]), '#FFFFFF')
    for x, h in ((-142, 84), (146, 100)): p.fill(polygon([(x - 34, 76), (x, 76 - h), (x + 34, 76)], 8), '#7FC2B4')
def globe_front(p):
    ball = oval(0, -26, 206)
    with p.inside(ball):
        for i in range(34): x, y = -190 + i * 71 % 380, -220 + i * 53 % 330; p.fill(oval(x, y, 3 + i % 3 * 1.6), '#FFFFFF', .9)
        p.line(oval(0, -26, 198), '#FFFFFF', 16, .35)
    p.line(ball, '#FFFFFF', 6, .9); p.gloss(-160, -190, 110, 100, .8)
    p.solid(path('M', -150, 112, 'C', -90, 134, 90, 134, 150, 112, 'L', 172, 152, 'C', 120, 176, -120, 176, -172, 152, 'Z'), BERRY, 11)
    piped(p, 'M-152 116 C-90 138 90 138 152 116', SUN, 10); ribbon(p, 0, 142, SUN, 1.1, False)

# ------------------------------------------------------------------ a large tea cup
def mug_back(p): p.solid(oval(0, 38, 178, 36), '#3E86C9', 5); p.rod(path('M', 158, 70, 'C', 250, 40, 246, 150, 128, 142), 26, '#5CB0F0')
def mug_front(p):
    p.solid(oval(0, 160, 206, 22), '#FFF3D6', 7); p.line(oval(0, 158, 186, 16), SUN, 4)
    cup = path('M', -178, 38, 'C', -140, 80, 140, 80, 178, 38, 'C', 180, 118, 110, 164, 70, 164, 'L', -70, 164, 'C', -110, 164, -180, 118,
               -178, 38, 'Z')
    p.solid(cup, '#5CB0F0', 14)
    with p.inside(cup):
        for x, y in ((-120, 88), (-62, 118), (62, 118), (120, 88)): p.line(flake(x, y, 20), '#FFFFFF', 6, .95)
    rim = path('M', -178, 38, 'C', -140, 80, 140, 80, 178, 38); p.line(rim, '#3E86C9', 16); p.line(rim, '#FFFFFF', 10)
    ribbon(p, 0, 100, BERRY, 1.8)

# ------------------------------------------------------------------ a gingerbread house
def house_back(p): p.solid(polygon([(-168, 168), (-168, -92), (0, -262), (168, -92), (168, 168)], 10), '#FFD98A', 10, shade=.3)
def house_front(p):
    wall = polygon([(-186, 168), (-186, -86), (0, -268), (186, -86), (186, 168)], 10) + ' ' + hole(-150, -166, 300, 314, 140)
    p.solid(wall, '#C98248', 12)
    piped(p, rounded(-150, -166, 300, 314, 140), ICING, 12)
    for x, y, c in ((-166, 20, BERRY), (166, 20, BERRY), (-166, 80, SUN), (166, 80, SUN), (-166, 138, AQUA), (166, 138, AQUA)):
        p.solid(oval(x, y, 12), c, 4)
    roof = path('M', -232, -58, 'L', 0, -286, 'L', 232, -58); p.line(roof, darker(ICING, .25), 44); p.line(roof, ICING, 38)
    for t in range(1, 8):
        s = t / 8; beads(p, [(-232 + 232 * s, -58 - 228 * s), (232 - 232 * s, -58 - 228 * s)], 11, (BERRY, LIME) if t % 2 else (SKY, SUN))
    ribbon(p, 0, -262, BERRY, 1.6)

# ------------------------------------------------------------------ a paper cone, as for flowers
def cone_back(p):
    for points, c in (([(-214, -120), (-60, -226), (30, 60), (-60, 150)], '#D3C2FF'), ([(214, -120), (60, -226), (-30, 60), (60, 150)],
        '#E4DAF5')):
        p.solid(polygon(points, 14), c, 9); dotted(p, polygon(points, 14), '#FFFFFF', 40, 5)
def cone_front(p):
    for s, c in ((1, '#A98BF5'), (-1, '#B9A0F8')):
        flap = polygon([(s * 216, -40), (s * -30, 92), (s * -56, 168), (s * 74, 168)], 12); p.solid(flap, c, 10)
        dotted(p, flap, '#FFFFFF', 40, 5)
    piped(p, 'M-208 -36 L20 88', SUN, 7); ribbon(p, 4, 118, BERRY, 1.9)

ALL = [
    (bag_back, bag_front),
    (box_back, box_front),
    (cup_back, cup_front),
    (basket_back, basket_front),
    (globe_back, globe_front),
    (mug_back, mug_front),
    (house_back, house_front),
    (cone_back, cone_front),
]

def sweet(p, i, coat, decoration):
    draw, shape, low, where, top = bodies.ALL[i]; draw(p)
    if coat is not None: bodies.coat(p, shape, low, *bodies.COATS[coat]); p.gloss(*bodies.GLOSS[i], .85)
    if decoration is not None: decorations.ALL[decoration](p, shape, low, where, top)

def all_packages():
    for j, (back, front) in enumerate(ALL):
        for name, draw in (('back', back), ('front', front)):
            p = Picture(*SIZE_, MIDDLE_); draw(p); p.save('package-%d-%s.svg' % (j, name), centre=(0, 0))
        p = Picture(200, 200, (100, 119))
        with p.moved(scale=.37): back(p); front(p)
        p.save('package-%d-button.svg' % j)

if __name__ == '__main__': all_packages()

"""Frozen juice: six popsicles with their moulds, six sticks, the stand. A popsicle's 0, 0 is where the stick goes in; in its mould it
stands on its head. Only the heart stands upright, on legs between which the stick comes in from below."""
from common import *
from fruits import FRUITS

HIGH = 300                                                                              # the height of a popsicle

# ------------------------------------------------------------------ shapes, stick downwards
BAR = path('M', -78, -8, 'L', -86, -190, 'C', -86, -262, -50, -300, 0, -300, 'C', 50, -300, 86, -262, 86, -190, 'L', 78, -8, 'C', 78, 0, 70,
           0, 62, 0, 'L', -62, 0, 'C', -70, 0, -78, 0, -78, -8, 'Z')
BEAR = path('M', -74, -8, 'L', -84, -120, 'C', -96, -150, -98, -186, -88, -212, 'C', -112, -232, -110, -286, -74, -294, 'C', -52, -300, -36,
            -290, -28, -272, 'C', -10, -278, 10, -278, 28, -272, 'C', 36, -290, 52, -300, 74, -294, 'C', 110, -286, 112, -232, 88, -212,
            'C', 98, -186, 96, -150, 84, -120, 'L', 74, -8, 'C', 74, 0, 66, 0, 58, 0, 'L', -58, 0, 'C', -66, 0, -74, 0, -74, -8, 'Z')
STAR = path('M', -56, 0, 'L', -60, -46, 'C', -86, -60, -100, -80, -88, -106, 'L', -66, -146, 'L', -104, -182, 'C', -122, -204, -108, -222,
            -84, -222, 'L', -38, -224, 'L', -20, -278, 'C', -12, -306, 12, -306, 20, -278, 'L', 38, -224, 'L', 84, -222, 'C', 108, -222,
            122, -204, 104, -182, 'L', 66, -146, 'L', 88, -106, 'C', 100, -80, 86, -60, 60, -46, 'L', 56, 0, 'Z')
HEART = path('M', -42, 0, 'L', -42, -22, 'C', -70, -62, -124, -124, -124, -198, 'C', -124, -262, -96, -300, -62, -300, 'C', -30, -300, -6,
             -266, 0, -214, 'C', 6, -266, 30, -300, 62, -300, 'C', 92, -300, 124, -262, 124, -198, 'C', 124, -124, 70, -62, 42, -22,
             'L', 42, 0, 'Z')
ROCKET = path('M', -60, 0, 'L', -104, 0, 'C', -114, 0, -119, -6, -119, -16, 'C', -119, -66, -100, -104, -68, -132, 'L', -68, -176, 'C', -66,
              -238, -34, -284, 0, -300, 'C', 34, -284, 66, -238, 68, -176, 'L', 68, -132, 'C', 100, -104, 119, -66, 119, -16, 'C', 119, -6,
              114, 0, 104, 0, 'L', 60, 0, 'Z')
BUNNY = path('M', -74, -8, 'L', -88, -90, 'C', -96, -136, -84, -170, -62, -184, 'C', -78, -230, -76, -292, -46, -300, 'C', -18, -306, -8,
             -240, -12, -196, 'C', -6, -198, 6, -198, 12, -196, 'C', 8, -240, 18, -306, 46, -300, 'C', 76, -292, 78, -230, 62, -184,
             'C', 84, -170, 96, -136, 88, -90, 'L', 74, -8, 'C', 74, 0, 66, 0, 58, 0, 'L', -58, 0, 'C', -66, 0, -74, 0, -74, -8, 'Z')
SHAPES = (BAR, BEAR, STAR, HEART, ROCKET, BUNNY)
# pieces of fruit in the ice: their size and places; two above one would be a second face
BELOW_FACE = (.62, (-40, -32), (0, -58), (40, -32))
BITS = (
    (.95, (-38, -76), (38, -118), (-30, -176), (34, -222)),
    BELOW_FACE,
    BELOW_FACE,
    (1, (-6, -60), (42, -112), (-50, -168), (60, -214)),
    (.8, (-52, -44), (4, -52), (58, -40), (0, -128)),
    BELOW_FACE,
)
WALLS = (0, 0, 70, 95, 36, 0) # how far above a mould's bottom the juice, which leans to the left, meets its wall
MOULDS = ('#6FC4F7', '#FF9DBD', '#FFCE55', '#FF7F9E', '#9C8CF2', '#7FDCC4')

def face(p, y, s=1, wide=36):
    """A face that looks out of the ice."""
    for k in (-1, 1):
        p.fill(oval(k * wide, y, 9 * s, 12 * s), DARK); p.fill(oval(k * wide - 3, y - 4, 3.6 * s), '#FFFFFF')
        p.fill(oval(k * wide * 1.55, y + 22 * s, 13 * s, 8 * s), '#FFFFFF', .45)

def details(p, n):
    """The special details of each popsicle, white and dark, so that they suit every colour."""
    if n == 0:
        for x in (-32, 32):
            p.fill(rounded(x - 12, -236, 24, 196, 12), [(0, PLUM, .16), (1, PLUM, .06)])
            p.fill(rounded(x - 11, -232, 7, 188, 3.5), '#FFFFFF', .4)
    if n == 1:
        for k in (-1, 1): p.fill(oval(k * 68, -256, 17), '#FFFFFF', .5)
        face(p, -176); p.fill(oval(0, -146, 34, 25), '#FFFFFF', .6); p.fill(oval(0, -156, 11, 8), DARK)
        p.line(path('M', -12, -141, 'C', -9, -132, -2, -132, 0, -141, 'C', 2, -132, 9, -132, 12, -141), DARK, 4)
    if n == 2: face(p, -160, 1, 26); p.line(path('M', -13, -138, 'C', -8, -126, 8, -126, 13, -138), DARK, 4.5)
    if n == 3:
        p.line(path('M', -84, -186, 'C', -84, -238, -62, -266, -38, -268), '#FFFFFF', 13, .6); p.fill(oval(-76, -150, 8), '#FFFFFF', .6)
    if n == 4:
        p.solid(star(0, -190, 40, .52), SUN, 7); p.gloss(-17, -214, 18, 16, .8)      # a round window would be an eye
        p.line(path('M', -62, -108, 'L', 62, -108), '#FFFFFF', 9, .55); p.line(path('M', -54, -66, 'L', 54, -66), '#FFFFFF', 7, .4)
    if n == 5:
        for k in (-1, 1):
            p.fill(path('M', k * 44, -206, 'C', k * 60, -236, k * 58, -272, k * 46, -280, 'C', k * 32, -276, k * 28, -236, k * 34, -204,
                        'Z'), '#FFFFFF', .5)
        face(p, -134); p.solid(heart(0, -112, 8), '#FFFFFF', 1)
        p.line(path('M', -12, -98, 'C', -9, -90, -2, -90, 0, -98, 'C', 2, -90, 9, -90, 12, -98), DARK, 4)

def pop(p, n):
    """A popsicle in white, for the juice's colour."""
    p.fill(SHAPES[n], p.gradient([(0, '#FFFFFF'), (.55, '#FBF2F8'), (1, '#CDA9CC')], .15, 0, .85, 1))
    with p.inside(SHAPES[n]):
        p.line(SHAPES[n], '#FFFFFF', 18, .35)
        with p.moved(-5, -6): p.line(SHAPES[n], '#FFFFFF', 9, .5)

def shine(p, n):
    x, y, w, h = bounds(SHAPES[n])
    at = ((-62, -284, 52, 60), (-66, -232, 40, 30), (-92, -210, 44, 22), (-66, -284, 40, 34), (-44, -254, 28, 60), (-70, -164, 34, 26))[n]
    p.gloss(*at, .95); details(p, n)

def upside(shape):
    """A shape standing on its head: mirrored at the middle of its height."""
    return re.sub(r'(-?[\d.]+) (-?[\d.]+)', lambda m: '%s %s' % (num(float(m[1])), num(-HIGH - float(m[2]))), shape)

UPRIGHT, LEGS = 3, 152
def above_foot(n): return LEGS if n == UPRIGHT else 40

def mould(n, back):
    """A mould; 0, 0 is its foot. Juice comes in at the top."""
    size, origin, c = (340, 420 if n != UPRIGHT else 530), (170, 380 if n != UPRIGHT else 490), MOULDS[n]
    p = Picture(*size, origin); low = above_foot(n); shape = SHAPES[n] if n == UPRIGHT else upside(SHAPES[n])
    if back and n == UPRIGHT:
        for s in (-1, 1):
            leg = path('M', s * 52, -LEGS - 70, 'C', s * 76, -LEGS - 20, s * 92, -60, s * 96, -14); p.line(leg, darker(c, .42), 34)
            p.line(leg, c, 28)
            with p.moved(-4, -3): p.line(leg, lighter(c, .5), 9)
            p.solid(rounded(s * 98 - 34, -22, 68, 24, 11), c, 7, shade=.3)
    with p.moved(0, -low):
        if back:
            p.line(shape, darker(c, .42), 44); p.line(shape, c, 37)  # thick soft walls, round and lit from the upper left
            with p.moved(-4, -4): p.line(shape, lighter(c, .3), 24); p.line(shape, lighter(c, .62), 10)
            p.fill(shape, p.gradient([(0, darker(c, .36)), (.3, darker(c, .14)), (.6, darker(c, .05)), (1, darker(c, .3))], 0, 0, 1, 0))
            p.fill(shape, [(0, PLUM, .18), (.3, PLUM, 0), (1, '#FFFFFF', .22)])
        else:
            with p.moved(-3, -2): p.line(shape, '#FFFFFF', 5, .55)
            p.fill(shape, p.gradient([(0, '#FFFFFF', .34), (.2, '#FFFFFF', .04), (.8, c, .1), (1, c, .36)], 0, 0, 1, 0))
            with p.inside(shape):
                p.fill(polygon([(-66, -296), (-42, -296), (-20, 10), (-40, 10)], 6), '#FFFFFF', .4)
                p.fill(polygon([(-32, -296), (-24, -296), (-4, 10), (-10, 10)], 3), '#FFFFFF', .32)
    if back and n != UPRIGHT:
        p.solid(path('M', -84, -52, 'C', -60, -34, 60, -34, 84, -52, 'C', 90, -30, 108, -18, 110, -8, 'C', 110, 2, -110, 2, -110, -8,
                     'C', -108, -18, -90, -30, -84, -52, 'Z'), c, 9, shade=.3)
    if not back and n == UPRIGHT:                                               # open above, so that the popsicle's shape can be seen
        for s in (-1, 1): p.solid(rounded(s * 58 - 34, -HIGH - low - 26, 68, 20, 10), lighter(c, .1), 5, light=.5)
    elif not back: p.solid(rounded(-112, -HIGH - low - 22, 224, 30, 14), c, 7, light=.5); p.gloss(-98, -HIGH - low - 19, 90, 10, .8)
    return p

# ------------------------------------------------------------------ sticks: 0, 0 is where the popsicle ends
def sticks():
    wood = lambda p, c='#F2C58C': p.solid(rounded(-15, -80, 30, 196, 14), c, 5, True)
    def plain(p): wood(p); p.line(path('M', -5, 10, 'C', -1, 40, -7, 70, -3, 100), '#D79B5C', 2.4, .6)
    def candy(p):
        wood(p, '#FFFFFF')
        with p.inside(rounded(-15, -80, 30, 196, 14)):
            [p.line(path('M', -22, y + 18, 'L', 22, y - 10), '#FF5F8F', 10) for y in range(-70, 130, 26)]
    def love(p): wood(p, '#FFC4D6'); p.solid(heart(0, 112, 27), '#FF4F83', 6); p.gloss(-22, 92, 18, 14, .9)
    def star_(p): wood(p, '#BFD9FF'); p.solid(star(0, 112, 33, .52), SUN, 6); p.gloss(-14, 92, 14, 12, .8)
    def paw(p):
        wood(p, '#E9DCFB'); p.solid(oval(0, 116, 24, 21), '#9C8CF2', 6)
        [p.solid(oval(x, y, 8.5, 10), '#9C8CF2', 3) for x, y in ((-25, 98), (-9, 88), (9, 88), (25, 98))]
    def ring(p):
        wood(p, '#A5E8D6'); p.line(oval(0, 118, 20), '#1FA98C', 15); p.line(oval(-1, 116, 20), '#54D1B6', 10)
        p.line(path('M', -18, 112, 'C', -16, 102, -8, 97, 0, 97), '#FFFFFF', 4, .8)
    return plain, candy, love, star_, paw, ring

def stand():
    """A clear glass, so that the whole stick can be seen. 0, 0 is its foot; the popsicle's lower end stands at `slot`, a little below the
    rim."""
    size, origin = (320, 292), (160, 266); wall = polygon([(-122, -236), (122, -236), (92, 0), (-92, 0)], [8, 8, 26, 26])
    p = Picture(*size, origin); p.table_shadow(8, 4, 122, 17)
    p.fill(wall, p.gradient([(0, '#F4FCFF', .7), (.5, '#D3EFFF', .34), (1, '#A9DAF8', .66)], 0, 0, 1, .2))
    p.fill(oval(0, -236, 121, 17), '#FFFFFF', .5)
    p.line(path('M', -121, -237, 'C', -112, -259, 112, -259, 121, -237), '#FFFFFF', 6, .8)
    p.save('stand-back.svg', foot=(0, 0), slot=(0, -214))
    p = Picture(*size, origin)
    p.fill(wall, p.gradient([(0, '#FFFFFF', .45), (.14, '#FFFFFF', .05), (.82, '#CFEDFF', .04), (1, '#7FC4F0', .42)], 0, 0, 1, 0))
    with p.inside(wall):
        p.line(wall, '#FFFFFF', 11, .6)
        p.fill(polygon([(-98, -230), (-70, -230), (-60, -14), (-82, -14)], 6), '#FFFFFF', .45)
        p.fill(polygon([(-60, -230), (-50, -230), (-42, -14), (-50, -14)], 4), '#FFFFFF', .36)
        p.solid(rounded(-100, -13, 200, 20, 5), '#FFC163', 5)
    for k in range(5): p.solid(heart(-76 + k * 38, -150 - abs(k - 2) * 3, 9), '#FFFFFF', 2, shade=.06)
    p.line(path('M', -121, -237, 'C', -112, -214, 112, -214, 121, -237), '#FFFFFF', 8, .92); p.save('stand-front.svg', foot=(0, 0))

def all_juice():
    folder, mine = Picture.folder, Picture.pieces; Picture.folder, Picture.pieces = FOLDER / 'frozen-juice', {}
    stand()
    p = Picture(340, 420, (170, 380)); p.table_shadow(6, 2, 142, 20); p.save('mould-shadow.svg', foot=(0, 0))
    p = Picture(260, 320, (130, 310))
    p.fill(rounded(-130, -310, 260, 320, .1), p.gradient([(0, '#FFFFFF'), (.3, '#FFFFFF', .85), (.8, '#FFFFFF', 0), (1, '#FFFFFF', 0)]))
    p.save('blush.svg', joint=(0, 0))
    for n in range(6):
        p = Picture(260, 320, (130, 310)); pop(p, n); p.save('pop-%d.svg' % n, joint=(0, 0), bits=list(BITS[n][1:]), bit=BITS[n][0])
        p = Picture(260, 320, (130, 310)); shine(p, n); p.save('pop-shine-%d.svg' % n, joint=(0, 0))
        low = above_foot(n); top = -HIGH - low
        mould(n, True).save('mould-back-%d.svg' % n, foot=(0, 0), mouth=(-62 if n == UPRIGHT else 0, top), wall=(0, -low - WALLS[n]),
            pop=(0, -low if n == UPRIGHT else top), turn=0 if n == UPRIGHT else 180,
            inside=[(-130, top), (130, top), (130, 2 - low), (-130, 2 - low)])
        mould(n, False).save('mould-front-%d.svg' % n, foot=(0, 0))
        p = Picture(100, 100); c = MOULDS[n]
        with p.moved(50, 92, scale=.28):
            p.line(SHAPES[n], darker(c, .2), 36); p.line(SHAPES[n], lighter(c, .2), 26)
            stamp(p, lambda q: pop(q, n), lighter(c, .55)); shine(p, n)
        p.save('button-form-%d.svg' % n)
    for n, draw in enumerate(sticks()):
        p = Picture(90, 250, (45, 90)); draw(p); p.save('stick-%d.svg' % n, joint=(0, 0))
        p = Picture(100, 100)
        with p.moved(59, 38, 24, .4): draw(p)
        p.save('button-stick-%d.svg' % n)
    write_pieces(); Picture.folder, Picture.pieces = folder, mine
if __name__ == '__main__': all_juice()

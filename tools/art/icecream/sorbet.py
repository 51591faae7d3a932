"""Sorbet: the glass dish, the masher, honey, the spatula, the plate, six kinds of cookies. The dish's and the sorbet's 0, 0 is their
foot."""
from common import *

# ------------------------------------------------------------------ the dish: clear, so that the mashing can be seen
WALL = path('M', -248, -186, 'C', -246, -110, -238, -50, -226, -24, 'C', -220, -6, -206, 0, -186, 0, 'L', 186, 0, 'C', 206, 0, 220, -6, 226,
            -24, 'C', 238, -50, 246, -110, 248, -186, 'Z')

def tray():
    size, origin = (680, 270), (340, 240)
    p = Picture(*size, origin); p.table_shadow(8, 2, 262, 24); p.save('tray-shadow.svg', foot=(0, 0))
    p = Picture(*size, origin)
    for s in (-1, 1):
        p.solid(path('M', s * 240, -182, 'C', s * 300, -190, s * 322, -168, s * 312, -142, 'C', s * 304, -122, s * 272, -118, s * 242, -122,
                     'L', s * 243, -140, 'C', s * 272, -136, s * 290, -140, s * 292, -152, 'C', s * 294, -166, s * 270, -168, s * 241, -164,
                     'Z'), '#B79AF2', 7, shade=.3)
    p.fill(WALL, p.gradient([(0, '#F6F2FF', .8), (.5, '#E2DAFA', .5), (1, '#BDAFEC', .75)], 0, 0, 1, .2))
    p.fill(oval(0, -186, 248, 30), [(0, '#D9CCF8', .9), (1, '#F4EFFF', .9)])
    p.line(path('M', -247, -188, 'C', -230, -226, 230, -226, 247, -188), '#FFFFFF', 7, .9)
    p.save('tray-back.svg', foot=(0, 0))
    p = Picture(*size, origin)
    p.fill(WALL, p.gradient([(0, '#FFFFFF', .42), (.12, '#FFFFFF', .05), (.85, '#CDBDF5', .04), (1, '#9F86E0', .4)], 0, 0, 1, 0))
    with p.inside(WALL):
        p.line(WALL, '#FFFFFF', 13, .55)
        p.fill(polygon([(-214, -180), (-168, -180), (-150, -10), (-192, -10)], 8), '#FFFFFF', .42)
        p.fill(polygon([(-154, -180), (-142, -180), (-126, -10), (-136, -10)], 4), '#FFFFFF', .36)
        p.fill(rounded(-230, -15, 460, 20, 2), '#FFFFFF', .5)
    rim = path('M', -248, -188, 'C', -232, -148, 232, -148, 248, -188); p.line(rim, '#B79AF2', 14, .7)
    with p.moved(0, -2): p.line(rim, '#FFFFFF', 8, .95)
    p.save('tray-front.svg', foot=(0, 0), honey=(0, -200))

def mass():
    """The mashed fruit in white, for its colour: a thick round slab with the traces of the masher."""
    size, origin = (460, 190), (230, 170)
    edge = [(-206, -22), (-212, -74), (-196, -122), (-140, -140), (-70, -146), (0, -150), (70, -146), (140, -140), (196, -122), (212, -74),
            (206, -22), (150, -4), (70, 0), (0, -3), (-70, 1), (-150, -4)]
    p = Picture(*size, origin); shape = curve(edge, swing=.95)
    p.fill(shape, p.gradient([(0, '#FFFFFF'), (.5, '#FAEEF6'), (1, '#C9A0C6')], .3, 0, .6, 1))
    with p.inside(shape):
        for y, bend in ((-92, 12), (-58, 16), (-26, 12)):
            line = path('M', -216, y, 'C', -130, y - bend, -60, y + bend, 10, y, 'C', 80, y - bend, 150, y + bend, 216, y - 4)
            p.line(line, '#B98BBE', 7, .3)
            with p.moved(0, -6): p.line(line, '#FFFFFF', 6, .7)
    p.fill(curve([(-188, -124), (-110, -146), (0, -152), (110, -146), (188, -124), (110, -106), (0, -100), (-110, -106)], swing=.95),
           [(0, '#FFFFFF'), (1, '#FBF0F7')])
    p.save('mass.svg', foot=(0, 0))
    p = Picture(*size, origin); p.gloss(-192, -112, 90, 56, .85); p.gloss(-80, -144, 120, 16, .9)
    p.fill(oval(-160, -40, 8), '#FFFFFF', .7); p.save('mass-shine.svg', foot=(0, 0))
    spots = [(-168, -56), (-120, -94), (-130, -30), (-72, -66), (-46, -110), (-20, -34), (22, -82), (62, -44), (92, -98), (120, -60),
             (158, -92), (170, -40), (-8, -128), (112, -124), (-96, -126)]
    bits = ((lambda q, i: q.fill(oval(0, 0, 9, 6), '#D4265C', .75)),
            (lambda q, i: q.solid(path('M', -9, 3, 'C', -6, -8, 6, -8, 9, 3, 'C', 3, 6, -3, 6, -9, 3, 'Z'), '#FF7A1F', 2)),
            (lambda q, i: q.fill(oval(0, 0, 3.2, 5.4), '#33402A', .9)), (lambda q, i: q.solid(oval(0, 0, 9), '#4B3FB0', 3)),
            (lambda q, i: q.solid(rounded(-8, -7, 16, 13, 4), '#FF8F1F', 3)), (lambda q, i: q.fill(oval(0, 0, 3.6, 6), '#4B2C2C', .9)))
    for n, bit in enumerate(bits):
        p = Picture(*size, origin)
        for i, (x, y) in enumerate(spots):
            with p.moved(x, y, i * 53 % 80 - 40): bit(p, i)
        p.save('mass-bits-%d.svg' % n, foot=(0, 0))

# ------------------------------------------------------------------ tools
def pusher():
    """The masher; 0, 0 is the underside of its disc."""
    def draw(p):
        p.rod(path('M', 0, -30, 'L', 0, -300), 24, STEEL); p.solid(rounded(-27, -420, 54, 170, 26), '#FF7FA6', 10, True)
        p.gloss(-17, -404, 16, 100, .8); p.fill(heart(2, -300, 10), '#FFFFFF', .9)
        p.solid(path('M', -58, -26, 'C', -50, -56, -20, -64, 0, -64, 'C', 20, -64, 50, -56, 58, -26, 'Z'), STEEL, 6, light=.7)
        p.solid(rounded(-92, -30, 184, 30, 14), STEEL, 8, light=.8, shade=.3); p.gloss(-80, -27, 90, 10, .95)
        [p.fill(oval(x, -10, 9, 4), PLUM, .28) for x in (-60, -30, 0, 30, 60)]
    p = Picture(220, 450, (110, 436)); draw(p); p.save('pusher.svg', joint=(0, 0), grip=(0, -330))
    p = Picture(100, 100)                                                               # with a short handle
    with p.moved(50, 88, scale=.42):
        p.rod(path('M', 0, -50, 'L', 0, -110), 30, STEEL); p.solid(rounded(-27, -186, 54, 90, 26), '#FF7FA6', 10, True)
        p.solid(path('M', -58, -26, 'C', -50, -56, -20, -64, 0, -64, 'C', 20, -64, 50, -56, 58, -26, 'Z'), STEEL, 6, light=.7)
        p.solid(rounded(-92, -34, 184, 34, 14), STEEL, 8, light=.8, shade=.3)
    p.save('step-pusher.svg')

def spatula():
    """A spatula; 0, 0 is the middle of the blade, on which things lie."""
    def draw(p):
        p.rod(path('M', 190, 12, 'C', 250, 8, 290, -34, 350, -62), 24, STEEL)
        p.rod(path('M', 340, -57, 'L', 480, -122), 38, '#9C8CF2'); p.solid(oval(484, -124, 22), '#9C8CF2', 6)
        p.solid(path('M', -236, 4, 'C', -200, -14, 160, -16, 204, -6, 'C', 222, 0, 222, 20, 204, 24, 'C', 150, 32, -190, 30, -236, 14,
                     'C', -242, 10, -242, 7, -236, 4, 'Z'), STEEL, 7, light=.8, shade=.26)
        p.gloss(-190, -5, 260, 9, .95)
    p = Picture(780, 220, (250, 170)); draw(p); p.save('spatula.svg', centre=(0, 0), grip=(420, -95))
    p = Picture(100, 100)
    with p.moved(43, 57, -38, .88):
        p.rod(path('M', 14, 2, 'L', 56, 2), 13, '#9C8CF2')
        p.solid(polygon([(-40, -20), (8, -15), (20, -5), (20, 9), (8, 19), (-40, 24)], 7), STEEL, 5, light=.8)
        [p.fill(rounded(-30, y, 32, 5, 2), PLUM, .3) for y in (-9, 1, 11)]
    p.save('step-spatula.svg')

def plate():
    p = Picture(740, 210, (370, 190)); p.floor_shadow(8, -4, 340, 22, .5); p.table_shadow(4, 0, 176, 15)
    p.solid(path('M', -150, -50, 'L', 150, -50, 'L', 132, 2, 'L', -132, 2, 'Z'), '#E2D6FA', 5)
    p.fill(oval(0, -76, 346, 84), darker('#E6DBF8', .2)); p.solid(oval(0, -84, 346, 84), '#FFFFFF', 11, shade=.12)
    p.line(oval(0, -86, 312, 72), '#C3A8F7', 7, .7); p.fill(oval(0, -84, 248, 53), [(0, '#DDD0F6'), (1, '#F6F1FF')])
    for i in range(14): a = i / 14 * 2 * math.pi + .2; p.fill(heart(math.cos(a) * 281, -85 + math.sin(a) * 62, 8), '#FF8FB5')
    p.save('plate.svg', foot=(0, 0), middle=(0, -84), anchor='foot')

def honey():
    p = Picture(110, 90, (55, 56))
    blob = curve([(-40, 6), (-26, -20), (2, -28), (30, -18), (42, 8), (24, 24), (-4, 20), (-26, 26)], swing=.95)
    p.solid(blob, '#FFB52E', 8, light=.5, shade=.3); p.gloss(-26, -18, 32, 18, .95)
    p.fill(oval(22, 4, 5), '#FFF3C4', .9); p.save('honey-clot.svg', centre=(0, 0))

def jar():
    """The honey pot. 0, 0 is its foot; the dipper stands in it, between back and front."""
    size, origin, c = (320, 270), (160, 244), '#FFB52E'
    body = path('M', -84, -196, 'C', -128, -176, -134, -130, -132, -84, 'C', -130, -28, -110, 0, -78, 0, 'L', 78, 0, 'C', 110, 0, 130, -28,
                132, -84, 'C', 134, -130, 128, -176, 84, -196, 'Z')
    p = Picture(*size, origin); p.table_shadow(8, 2, 124, 18)
    p.fill(body, p.gradient([(0, '#FFE9B0'), (1, '#F2A11F')])); p.solid(oval(0, -202, 96, 21), '#FFE3B8', 6, shade=.1)
    p.fill(oval(0, -199, 80, 15), [(0, '#B96A14'), (1, '#E6951F')])
    p.save('jar-back.svg', foot=(0, 0), honey=(0, -118))
    p = Picture(*size, origin)
    low = path('M', -126, -140, 'C', -60, -126, 60, -126, 126, -140, 'C', 136, -100, 134, -60, 122, -30, 'C', 110, -8, 96, 0, 78, 0,
               'L', -78, 0, 'C', -96, 0, -110, -8, -122, -30, 'C', -134, -60, -136, -100, -126, -140, 'Z')
    p.fill(low, p.gradient([(0, '#FFC544', .78), (.6, c, .86), (1, '#E0861A', .94)], .3, 0, .7, 1))
    p.line(path('M', -126, -140, 'C', -60, -126, 60, -126, 126, -140), '#FFE7A3', 6, .9)
    p.fill(body, p.gradient([(0, '#FFFFFF', .4), (.16, '#FFFFFF', .04), (.82, '#FFFFFF', 0), (1, '#B4560F', .34)], 0, 0, 1, 0))
    with p.inside(body): p.line(body, '#FFFFFF', 9, .5)
    p.gloss(-112, -166, 40, 96, .8)
    p.solid(path('M', -97, -203, 'C', -90, -180, 90, -180, 97, -203, 'C', 100, -192, 98, -180, 92, -176, 'C', 70, -160, -70, -160, -92,
                 -176, 'C', -98, -180, -100, -192, -97, -203, 'Z'), '#FFF1DC', 5, shade=.16)
    p.solid(rounded(-66, -118, 132, 84, 26), '#FFF8EC', 6, shade=.12)                   # the label: a bee
    for k in (-1, 1):
        with p.moved(k * 13 + 2, -92, k * 32): p.fill(oval(0, -8, 11, 17), '#BFE6FA', .95); p.line(oval(0, -8, 11, 17), '#8CC8EA', 2)
    p.solid(oval(2, -72, 31, 21), '#FFC93C', 4)
    with p.inside(oval(2, -72, 31, 21)): [p.fill(rounded(x, -98, 8, 50, 3), '#5A3528') for x in (-4, 11)]
    p.fill(oval(-18, -76, 3.4, 4.4), DARK); p.line(path('M', -22, -66, 'C', -19, -62, -15, -62, -12, -65), DARK, 2.6)
    p.save('jar-front.svg', foot=(0, 0))

# ------------------------------------------------------------------ cookies, seen from above at a slant: 0, 0 is the middle of the upper face
R, FLAT = 218, .25

def slant(p, draw):
    """Lays a drawing on the cookie's face."""
    p.body.append('<g transform="scale(1 %s)">' % FLAT); draw(p); p.body.append('</g>')

def biscuit(p, colour, thick=24, wavy=0, face=None):
    ring = lambda r, dy=0: curve([((r + (wavy if i % 2 else -wavy)) * math.cos(2 * math.pi * i / 36),
                                   dy + (r + (wavy if i % 2 else -wavy)) * FLAT * math.sin(2 * math.pi * i / 36)) for i in range(36)],
                                 swing=.98)
    for k in range(int(thick), 0, -6): p.fill(ring(R, k), darker(colour, .3 if k > 8 else .22))
    p.solid(ring(R), colour, 9, light=.4, shade=.12)
    if face: p.fill(ring(R * .9), face)

def cookies():
    def chips(p, top):
        biscuit(p, '#EDB06C', wavy=3); dice = random.Random(6)
        for i in range(17):
            a, k = i * 2.4, .16 + .74 * math.sqrt(i / 17); x, y = math.sin(a) * R * k, math.cos(a) * R * FLAT * k
            p.solid(oval(x, y, 15, 8), '#6B3A2A', 3); p.fill(oval(x - 4, y - 3, 4, 2), '#FFFFFF', .5)
    def wafer(p, top):
        biscuit(p, '#F2B265', 22)
        def net(q):
            with q.inside(oval(0, 0, R * .94)):
                for s in (1, -1):
                    d = ' '.join(path('M', a, -R, 'L', a + s * 2 * R, R) for a in range(-3 * R, 3 * R, 44)); q.line(d, '#B9713C', 9, .55)
                    with q.moved(-5, -9): q.line(d, '#FFE3B0', 6, .8)
        slant(p, net)
    def cocoa(p, top):
        biscuit(p, '#5A3528', wavy=5)
        def stamp_(q):
            q.line(oval(0, 0, R * .74), '#8A5A45', 9)
            [q.fill(heart(math.sin(i * 1.257) * 96, -math.cos(i * 1.257) * 96, 27), '#8A5A45') for i in range(5)]
            q.fill(heart(0, 0, 34), '#A87058')
        slant(p, stamp_)
    def macaron(p, top):
        dice = random.Random(4); c = '#FF9FC0'
        for k in (34, 28): p.fill(oval(0, k, R, R * FLAT), darker(c, .3))
        p.solid(oval(0, 24, R * 1.02, R * FLAT * 1.04), '#FFC3D7', 8, shade=.16)          # its soft foot
        for i in range(46):
            a = math.pi * (i + .5) / 46; x, y = math.cos(a) * R, 25 + math.sin(a) * R * FLAT * 1.02
            p.fill(oval(x, y, 4 + i % 3, 3), '#FFFFFF', .5); p.fill(oval(x + 5, y + 4, 3, 2), '#D9779B', .4)
        p.solid(path('M', -R, 8, 'C', -R, -62, -120, -86, 0, -86, 'C', 120, -86, R, -62, R, 8, 'C', R, 40, 120, 74, 0, 74, 'C', -120, 74,
                     -R, 40, -R, 8, 'Z') if top else oval(0, 0, R, R * FLAT), c, 12, light=.5, shade=.2)
        if top:
            p.gloss(-150, -66, 120, 34, .85)
            [p.fill(heart(x, y, 9), '#FFFFFF', .85) for x, y in ((40, -48), (100, -20), (-20, 4), (70, 22), (-100, 12))]
    def iced(p, top):
        biscuit(p, '#F0BC7C')
        if not top: return
        ring = curve([((R * (.86 if i % 2 else .76)) * math.cos(math.pi * i / 10),
                       (R * (.86 if i % 2 else .76)) * FLAT * math.sin(math.pi * i / 10)) for i in range(20)], swing=1)
        with p.moved(0, 3): p.fill(ring, PLUM, .25)
        p.solid(ring, '#9BDDF8', 6, light=.6, shade=.1); dice = random.Random(9)
        sprinkles(p, [(math.sin(i * 2.4) * R * .7 * math.sqrt((i + .5) / 22), math.cos(i * 2.4) * R * .7 * FLAT * math.sqrt((i + .5) / 22))
                      for i in range(22)], size=22, width=.36)
    def bear(p, top):
        c = '#D99A5B'
        for s in (-1, 1) if top else ():
            p.fill(oval(s * 172, -46, 50, 24), darker(c, .28)); p.solid(oval(s * 172, -58, 50, 24), c, 7)
            p.fill(oval(s * 172, -58, 28, 12), '#FFD9AE')
        biscuit(p, c)
        def look(q):
            for s in (-1, 1):
                q.fill(oval(s * 74, -34, 18, 26), DARK); q.fill(oval(s * 74 - 5, -44, 7, 9), '#FFFFFF')
                q.fill(oval(s * 132, 30, 30, 24), '#FF9A8A', .6)
            q.fill(oval(0, 46, 66, 56), '#FFE3C2'); q.fill(oval(0, 22, 24, 20), DARK)
            q.line(path('M', -30, 56, 'C', -24, 84, -4, 82, 0, 56, 'C', 4, 82, 24, 84, 30, 56), DARK, 9)
        if top:
            with p.moved(0, 25): slant(p, look)                                         # in front of the cream
    return chips, wafer, cocoa, macaron, iced, bear

def finery():
    """What crowns the upper cookie: 0, 0 is its middle. The fruit stands between the back and the front."""
    def swirl(p, x, y, k):
        with p.moved(x, y, scale=k):
            p.fill(oval(4, 12, 62, 15), PLUM, .22)
            for w, dy in ((58, 0), (44, -19), (29, -37)): p.solid(oval(0, dy, w, 19), '#FFFDF8', 6, shade=.14)
            p.solid(curve([(-17, -44), (-9, -62), (5, -78), (10, -60), (16, -44)]), '#FFFDF8', 4, shade=.1)
    p = Picture(400, 300, (200, 250))
    with p.moved(78, -30, 13):
        p.rod(path('M', 0, 20, 'L', 0, -176), 9, '#E5B074')
        p.solid(path('M', 3, -176, 'C', 30, -188, 52, -160, 88, -172, 'C', 82, -152, 82, -138, 90, -118, 'C', 56, -108, 32, -134, 3, -120,
                     'Z'), '#FF6F9E', 5)
        p.solid(heart(42, -146, 14), '#FFFFFF', 2)
    swirl(p, -74, 4, .86); swirl(p, 82, 4, .86); p.save('finery-back.svg', centre=(0, 0))
    p = Picture(400, 160, (200, 110)); p.fill(oval(6, 30, 96, 15), PLUM, .2)
    for x, t in ((-56, -62), (58, 58)): p.solid(leaf(x * .5, 24, 62, t, .42), '#5DBB63', 5)
    swirl(p, 0, 24, .74)
    for x, y in ((-96, 22), (104, 26)): p.solid(oval(x, y, 15), '#F0315E', 5); p.gloss(x - 9, y - 10, 9, 7, .9)
    p.save('finery-front.svg', centre=(0, 0))
    p = Picture(520, 120, (260, 60)); p.fill(oval(0, 0, 236, 44), [(0, PLUM, .5), (1, PLUM, .16)]); p.save('cake-shadow.svg', centre=(0, 0))

def all_cookies():
    for n, draw in enumerate(cookies()):
        p = Picture(480, 240, (240, 120)); draw(p, True); p.save('cookie-top-%d.svg' % n, centre=(0, 0))
        p = Picture(480, 240, (240, 120)); draw(p, False); p.save('cookie-low-%d.svg' % n, centre=(0, 0))
        p = Picture(100, 100)
        with p.moved(50, 72, scale=.19): draw(p, False)
        p.solid(rounded(11, 43, 78, 23, 11), '#FFF1F6', 4, shade=.12)
        with p.moved(50, 38, scale=.19): draw(p, True)
        p.save('button-cookie-%d.svg' % n)

def all_sorbet():
    folder, mine = Picture.folder, Picture.pieces; Picture.folder, Picture.pieces = FOLDER / 'sorbet', {}
    tray(); mass(); pusher(); spatula(); plate(); honey(); jar(); finery(); all_cookies()
    write_pieces(); Picture.folder, Picture.pieces = folder, mine
if __name__ == '__main__': all_sorbet()

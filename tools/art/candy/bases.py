"""What the big candies are built on: six edible vessels with a heap of cream in them. 0, 0 is the middle of the whole candy."""
from common import *
import parts

RIM_Y, FOOT, HALF = 96, 400, 282                    # the height of the rim, of the table, and half the width of the rim

def heap(p, colour):
    """Whipped cream, from the top down."""
    rows = ((-124, (-46, 46), 60), (-82, (-104, -34, 36, 106), 62), (-34, (-160, -82, 0, 82, 160), 66),
            (20, (-208, -128, -44, 44, 128, 208), 68), (76, (-226, -150, -76, 0, 76, 150, 226), 68))
    p.solid(curve([(0, -150), (110, -120), (190, -40), (262, 50), (250, 130), (-250, 130), (-262, 50), (-190, -40), (-110, -120)]), colour,
            20)
    for y, xs, r in rows:
        for j, x in enumerate(xs): rosette(p, x, y + abs(x) * .09 + j % 2 * 6, r, colour)

def rosette(p, x, y, r, colour):
    """Cream as it comes out of the bag: three turns and a tip."""
    soft = darker(colour, .3); light = mix(colour, '#FFFFFF', .8)
    for wide, high, up, lean in ((1, .46, -.3, .06), (.8, .4, .1, -.05), (.54, .34, .44, .05)):
        w, h, m = r * wide, r * high, y - r * up
        turn = curve([(x - w, m + h * lean * 4), (x - w * .6, m - h * .8), (x, m - h), (x + w * .6, m - h * .8), (x + w, m - h * lean * 4),
                      (x + w * .66, m + h * .74), (x, m + h), (x - w * .66, m + h * .74)])
        p.fill(turn, p.gradient([(0, light), (.5, colour), (1, soft)], .3, 0, .6, 1))
        p.line(path('M', x - w * .74, m - h * .2, 'C', x - w * .5, m - h * .74, x - w * .1, m - h * .82, x + w * .2, m - h * .76),
               '#FFFFFF', r * .09, .8)
    p.fill(path('M', x - r * .28, y - r * .62, 'C', x - r * .2, y - r * .9, x - r * .02, y - r * .92, x + r * .1, y - r * 1.12,
                'C', x + r * .16, y - r * .9, x + r * .3, y - r * .84, x + r * .28, y - r * .6, 'Z'), [(0, light), (1, colour)])

def lip(p, colour, w=HALF, y=RIM_Y, thick=30):
    """The front of a round rim."""
    line = path('M', -w, y, 'C', -w * .8, y + 46, w * .8, y + 46, w, y); p.line(line, darker(colour, .3), thick + 4)
    with p.moved(0, -2): p.line(line, colour, thick)
    with p.moved(-2, -thick * .26): p.line(line, lighter(colour, .6), thick * .26, .8)

def bowl(w=HALF, foot=170, belly=1.02):
    y = RIM_Y
    return path('M', -w, y, 'C', -w * .8, y + 46, w * .8, y + 46, w, y, 'C', w * belly, y + 150, foot + 70, FOOT - 4, foot, FOOT - 4,
                'L', -foot, FOOT - 4, 'C', -foot - 70, FOOT - 4, -w * belly, y + 150, -w, y, 'Z')

def drips(colour, w=HALF, y=RIM_Y, deep=(40, 76, 52, 92, 46, 70, 38, 84, 44)):
    """Icing that runs down from the rim."""
    out, n = ['M', -w, y - 4, 'C', -w * .8, y + 42, w * .8, y + 42, w, y - 4], len(deep); step = 2 * w / n
    for i, d in enumerate(reversed(deep)):
        x = w - i * step; low = y + 30 * (1 - ((x - step / 2) / w) ** 2) + d; gap = y + 30 * (1 - ((x - step) / w) ** 2) + 24
        out += ['C', x, low + 10, x - step * .72, low + 10, x - step * .76, low - 16, 'C', x - step * .78, gap, x - step, gap + 4, x - step,
                gap if i < n - 1 else y - 4]
    return path(*out, 'Z')

# ------------------------------------------------------------------ the six, each as (cream, back, front)
def sleigh_back(p):
    p.table_shadow(0, FOOT + 4, 350, 40, .42)
    for x in (-150, 150): p.rod(path('M', x, 330, 'L', x * 1.06, 394), 18)
def sleigh(p):
    body = path('M', -292, 92, 'C', -200, 134, 190, 134, 262, 80, 'C', 268, 20, 292, -46, 342, -52, 'C', 376, -50, 366, 4, 352, 40,
                'C', 334, 130, 342, 262, 262, 322, 'C', 226, 346, -176, 350, -226, 322, 'C', -300, 280, -280, 190, -338, 160,
                'C', -384, 132, -356, 66, -316, 82, 'C', -304, 86, -298, 90, -292, 92, 'Z')
    p.solid(body, BERRY, 18)
    with p.inside(body): p.solid(path('M', -400, 262, 'C', -200, 300, 200, 300, 400, 232, 'L', 400, 360, 'L', -400, 360, 'Z'), '#C92A4C', 0)
    piped(p, 'M-286 112 C-196 154 196 154 280 98 C284 40 302 -22 338 -30', ICING, 15)
    piped(p, 'M-300 168 C-282 190 -262 238 -246 262 C-160 292 180 292 270 246', SUN, 8)
    for x, y in ((-150, 206), (0, 214), (150, 204)): p.line(flake(x, y, 36), WHITE, 10); p.solid(oval(x, y, 9), SUN, 3)
    for x, y in ((-76, 216), (76, 214), (-214, 192), (214, 184)): p.solid(oval(x, y, 8), WHITE, 3)
    p.rod('M-384 318 C-430 306 -416 250 -380 262 M-384 318 C-340 330 -330 384 -280 392 L286 392 C336 392 360 376 372 350', 22, GOLD)
    p.gloss(-290, 128, 70, 60, .5)

def gift_back(p):
    p.table_shadow(0, FOOT + 2, 320, 36, .42); p.solid(rounded(-276, 62, 552, 80, 18), darker('#3BAE9F', .4), 6)
def gift(p):
    box = rounded(-262, 140, 524, 258, 22); p.solid(box, '#3FBFAE', 16)
    with p.inside(box):
        for j in range(28): x, y = -246 + j % 7 * 82 + (j // 7 % 2) * 40, 176 + j // 7 * 62; p.fill(star(x, y, 13), '#FFFFFF', .6)
    p.solid(rounded(-42, 130, 84, 268, 6), BERRY, 9); p.contact(-260, 166, 520, 22)
    p.solid(rounded(-292, 92, 584, 82, 20), '#56D3C1', 13); p.solid(rounded(-45, 89, 90, 88, 10), BERRY, 9)
    for s in (-1, 1):
        p.solid(polygon([(0, 150), (s * 96, 262), (s * 62, 268), (s * 50, 292), (s * -2, 178)], 8), '#D42F55', 7)
        loop = curve([(0, 134), (s * 62, 84), (s * 136, 74), (s * 158, 132), (s * 126, 182), (s * 58, 172)])
        p.solid(loop, BERRY, 14)
        p.fill(curve([(s * 40, 134), (s * 88, 108), (s * 122, 122), (s * 112, 152), (s * 80, 154)]), darker(BERRY, .5), .5)
    p.solid(oval(0, 134, 34, 31), lighter(BERRY, .2), 9); p.gloss(-276, 102, 90, 24, .8)

def waffle_back(p): p.table_shadow(0, FOOT + 2, 250, 34, .42); p.solid(oval(0, RIM_Y, HALF, 44), '#C98438', 6)
def waffle(p):
    body = bowl(HALF, 150, .98); p.solid(body, '#E9AE5E', 18)
    with p.inside(body):
        for s in (-1, 1):
            lines = ' '.join(path('M', x, 60, 'L', x - s * 190, 420) for x in range(-560, 600, 64)); p.line(lines, '#B9713C', 9, .75)
            with p.moved(3, 5): p.line(lines, '#FFE1A4', 5, .7)
    p.solid(drips(CHOC), CHOC, 12, shade=.1); lip(p, CHOC)
    beads(p, [(-232, 128), (-196, 150), (-150, 168), (-112, 148), (-64, 188), (-24, 156), (24, 176), (70, 156), (112, 184), (150, 152),
              (196, 160), (230, 126), (-84, 160), (130, 160)], 8.5, (SUN, PINK, AQUA, WHITE))

def snowman_back(p):
    p.table_shadow(0, FOOT + 2, 280, 36, .42); p.solid(oval(0, RIM_Y, HALF, 44), '#C9D8F2', 6)
    for s in (-1, 1):
        p.rod(path('M', s * 270, 236, 'C', s * 320, 214, s * 340, 180, s * 372, 158) + path('M', s * 336, 184, 'C', s * 344, 162, s * 340,
            150, s * 346, 134), 13, MILK)
def snowman(p):
    p.solid(bowl(HALF, 150, 1.1), '#F2F7FF', 24, shade=.17); lip(p, '#FFFFFF', thick=36); smile(p, 0, 216, 2.5)
    p.solid(polygon([(-14, 200), (98, 222), (-12, 234)], 11), '#FF8A3C', 8)
    scarf = path('M', -262, 294, 'C', -120, 350, 120, 350, 262, 294, 'L', 244, 342, 'C', 120, 392, -120, 392, -244, 342, 'Z')
    parts.striped(p, scarf, BERRY, '#FFD9E2', 62, .2)
    for x, a in ((150, 8), (196, -10)):
        with p.moved(x, 330, a):
            parts.striped(p, rounded(-22, 0, 46, 84, 8), BERRY, '#FFD9E2', 34, 0)
            p.line('M-14 84 L-14 96 M0 84 L0 98 M14 84 L14 96', BERRY, 6)
    p.solid(oval(172, 334, 32, 28), BERRY, 8); p.gloss(-250, 146, 70, 70, .9)

def sack_back(p): p.table_shadow(0, FOOT + 2, 300, 38, .42); p.solid(oval(0, RIM_Y, HALF, 44), '#7A2A9C', 6)
def sack(p):
    body = path('M', -232, 100, 'C', -226, 170, -330, 230, -318, 326, 'C', -306, 404, -210, 398, 0, 398, 'C', 210, 398, 306, 404, 318, 326,
                'C', 330, 230, 226, 170, 232, 100, 'Z')
    p.solid(body, GRAPE, 22)
    with p.inside(body):
        for x, b in ((-170, -40), (-90, -20), (100, 24), (176, 44)):
            p.line(path('M', x, 130, 'C', x + b, 190, x + b * 1.6, 250, x + b * 1.4, 330), darker(GRAPE, .5), 11, .3)
        for x, y in ((-236, 300), (-150, 352), (246, 300), (160, 356), (-196, 232), (196, 232)): p.line(flake(x, y, 20), '#FFFFFF', 6, .7)
    p.solid(star(0, 292, 74), SUN, 12); smile(p, 0, 286, 1.05, '#9A4A20'); p.rod('M-236 176 C-120 216 120 216 236 176', 17, GOLD)
    for j, x in enumerate(range(-250, 251, 62)): p.solid(oval(x, 108 + 26 * (1 - (x / 250) ** 2), 50, 42), WHITE, 13, shade=.15)

def deer_back(p):
    p.table_shadow(0, FOOT + 2, 270, 34, .42); p.solid(oval(0, RIM_Y, HALF, 44), '#7A4326', 6)
    for s in (-1, 1):
        horn = path('M', s * 250, 150, 'C', s * 330, 120, s * 350, 40, s * 344, -26) + path('M', s * 326, 78, 'C', s * 372, 70, s * 396, 44,
            s * 404, 10) + path('M', s * 343, 24, 'C', s * 318, 4, s * 306, -16, s * 304, -40)
        p.line(horn, darker(CHOC, .2), 40); p.line(horn, '#8E5635', 32)
        with p.moved(-4, -4): p.line(horn, '#B57A4C', 10, .8)
def deer(p):
    for s in (-1, 1):
        p.solid(curve([(s * 236, 176), (s * 320, 170), (s * 376, 206), (s * 318, 250), (s * 244, 240)]), '#B9713C', 12)
        p.fill(curve([(s * 262, 196), (s * 318, 192), (s * 344, 208), (s * 306, 226), (s * 264, 220)]), '#FFC9B0', .9)
    p.solid(bowl(HALF, 150, 1.04), '#C98248', 22); p.fill(oval(0, 310, 138, 74), '#F6D3A8')
    p.solid(drips(ICING), ICING, 11, shade=.14); lip(p, ICING)
    for s in (-1, 1):
        p.fill(oval(s * 96, 236, 17, 22), CHOC); p.fill(oval(s * 96 - 5, 227, 7), '#FFFFFF')
        p.fill(oval(s * 166, 280, 28, 19), '#FF8FA8', .65)
    p.solid(oval(0, 274, 46, 38), BERRY, 13); p.gloss(-28, 246, 34, 22, .95); p.line('M-30 330 C-16 352 16 352 30 330', CHOC, 9)

ALL = [
    ('#FFF9F0', sleigh_back, sleigh),
    ('#FFD3E1', gift_back, gift),
    ('#FFF3DC', waffle_back, waffle),
    ('#C9ECFF', snowman_back, snowman),
    ('#FFF9F0', sack_back, sack),
    ('#FFE0C2', deer_back, deer),
]

def dab(colour='#FFFFFF'):
    """The cream in which a stick stands. The game gives it the heap's colour."""
    p = Picture(110, 76, (55, 44))
    for x, y, r in ((-26, 4, 24), (26, 5, 24), (0, 0, 30)): p.solid(oval(x, y, r, r * .8), colour, 8, light=.1, shade=.05, edge=.3)
    p.save('dab.svg', centre=(0, 0))

# the parts on the cards: number, kind, place, turn, size
CARD = ((14, 0, -130, -200, -16, .95), (20, 0, 10, -236, 4, .95), (7, 0, 140, -196, 18, .95), (6, 0, -170, -40, -10, .8),
        (18, 1, -60, -84, 0, .8), (8, 0, 58, -80, 10, .84), (19, 1, 168, -34, 20, .84), (4, 0, -112, 36, -8, .86), (10, 0, 112, 36, 8, .82),
        (17, 1, 0, 20, 0, .84), (3, 0, -214, 66, -16, .7), (24, 0, 210, 60, 10, .72))

def all_bases():
    dab()
    for i, (cream, back, front) in enumerate(ALL):
        p = Picture(860, 680, (430, 240)); back(p); heap(p, cream); p.save('base-%d-back.svg' % i, centre=(0, 0))
        p = Picture(860, 500, (430, 60)); front(p); p.save('base-%d-front.svg' % i, centre=(0, 0))
        p = Picture(440, 480, (220, 258))
        with p.moved(scale=.5):
            back(p); heap(p, cream)
            for j, (number, kind, x, y, turn, size) in enumerate(CARD):
                with p.moved(x, y, turn, size): parts.ALL[number - 1](p, (kind + i) % 3)
            front(p)
        p.save('card-%d.svg' % i)

if __name__ == '__main__': all_bases()

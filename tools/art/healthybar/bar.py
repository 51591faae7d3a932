"""The juice bar from behind its counter: the gym's light falls in through a wide opening. All layers are 2700 x 1200; 0, 0 is the middle."""
from common import *
from food import citrus, kiwi

X, Y, W, H = -620, -452, 1240, 560                                                 # the opening

def stage(): return Picture(2700, 1200, (1350, 600))

def haze(colour, k=.3): return mix(colour, '#C9B8FF', k)

def gym():
    p = Picture(W + 40, H + 20, (W / 2 + 20, H + 10))
    p.fill(rounded(-W / 2 - 20, -H - 10, W + 40, H + 20, .1), [(0, '#6E54D6'), (.5, '#9A74EC'), (.76, '#D79BF2'), (.77, '#8E79E6'), (1, '#B9A6FA')])
    for i in range(-7, 8): p.line(path('M', i * 74, -128, 'L', i * 190, 10), '#FFFFFF', 3, .16)
    for y in (-108, -76, -30): p.line(path('M', -640, y, 'L', 640, y), '#FFFFFF', 3, .14)
    for x, c in ((-470, '#FF9BE0'), (-190, '#8FE9FF'), (160, '#FFE08F'), (470, '#8FE9FF')):      # mirrors and beams
        p.fill(rounded(x - 108, -476, 216, 316, 16), [(0, '#FFFFFF', .24), (1, '#FFFFFF', .08)]); p.line(rounded(x - 108, -476, 216, 316, 16), '#FFFFFF', 4, .35)
        p.fill(polygon([(x - 18, -580), (x + 18, -580), (x + 150, 0), (x - 150, 0)], 2), p.gradient([(0, c, .5), (1, c, 0)]))
    p.neon(path('M', -640, -506, 'L', 640, -506), '#FF8FE0', 6, glow=.6); p.neon(path('M', -640, -150, 'L', 640, -150), '#7FE6FF', 5, glow=.6)
    soft = [haze(c, .42) for c in ('#5A3FC0', '#F4558E', '#36BFB4', '#FFB84A')]
    def shade(x, w): p.floor_shadow(x, -44, w, 13, .3)
    shade(-420, 140)                                                                # a treadmill
    p.line(path('M', -330, -60, 'L', -300, -226, 'L', -350, -232), soft[0], 13); p.solid(rounded(-536, -72, 236, 26, 13), soft[0], 5); p.fill(rounded(-520, -72, 190, 9, 4), soft[1]); p.solid(rounded(-352, -258, 74, 40, 9), soft[1], 5)
    shade(-120, 90); p.solid(oval(-120, -104, 62), soft[2], 12); p.line(path('M', -176, -118, 'C', -140, -140, -96, -140, -64, -118), '#FFFFFF', 5, .35); p.gloss(-162, -148, 40, 28, .6)
    shade(190, 130)                                                                 # dumbbells on their rack
    for x in (96, 284): p.line(path('M', x, -50, 'L', x, -196), soft[0], 11)
    for y in (-96, -158):
        p.line(path('M', 84, y, 'L', 296, y), soft[0], 9)
        for i in range(3): x = 128 + i * 62; c = soft[(i + (y < -100)) % 3 + 1]; p.line(path('M', x - 15, y - 17, 'L', x + 15, y - 17), '#E9E2FF', 8); [p.solid(rounded(x + s * 17 - 7, y - 33, 14, 32, 5), c, 3) for s in (-1, 1)]
    shade(470, 120); p.solid(rounded(352, -84, 236, 20, 10), soft[1], 5); p.solid(rounded(366, -110, 208, 30, 13), soft[3], 6); [p.line(path('M', x, -64, 'L', x + s * 10, -42), soft[0], 10) for x, s in ((380, -1), (560, 1))]
    p.fill(rounded(-W / 2 - 20, -H - 10, W + 40, H + 20, .1), [(0, '#FFFFFF', .1), (1, '#FFF3FF', .26)])
    p.save('1-gym.svg', foot=(0, 0))

def jar(p, x, y, w, h, juice, fruit=0):
    body = rounded(x - w / 2, y - h, w, h, 15); p.fill(body, '#FFFFFF', .7)
    inner = rounded(x - w / 2 + 6, y - h * .76, w - 12, h * .76 - 6, 10); p.fill(inner, [(0, mix(juice, '#FFFFFF', .62)), (1, mix(juice, '#FFFFFF', .42))])
    with p.inside(inner): [p.fill(oval(x + a * w * .25, y - b * h, w * .15), mix(juice, '#FFFFFF', .72), .8) for a, b in ((-1, .2), (.8, .32), (-.3, .52))]
    p.fill(rounded(x - w / 2 + 9, y - h + 16, 7, h - 32, 4), '#FFFFFF', .75); p.solid(rounded(x - w / 2 + 3, y - h - 13, w - 6, 19, 8), ('#FFE0A0', '#FFC4D6', '#C9F2E4')[fruit % 3], 4, shade=.12)

def shelf(p, x, y, w):
    p.contact(x + 10, y + 17, w - 20, 18, .18); p.solid(rounded(x, y, w, 21, 9), '#F3C48C', 5, light=.5); p.fill(rounded(x + 8, y + 3, w - 16, 5, 2), '#FFF0D2', .8)

def plant(p, x, y, k=1, flip=False):
    with p.moved(x, y, 0, k, flip):
        for a, b, t, c in ((-46, -92, -40, '#7FCF93'), (44, -98, 36, '#7FCF93'), (-22, -128, -16, '#96DBA2'), (24, -132, 15, '#96DBA2'), (0, -146, 0, '#ABE6B0')):
            p.line(path('M', 0, -44, 'C', a * .3, -80, a * .7, b + 30, a, b + 16), '#6FBF86', 5)
            with p.moved(a, b, t): p.solid(path('M', 0, 22, 'C', -26, 2, -20, -32, 0, -48, 'C', 20, -32, 26, 2, 0, 22, 'Z'), c, 6); p.line(path('M', 0, 14, 'L', 0, -34), '#E3F8E0', 3, .8)
        p.solid(taper(0, -54, 76, 54, 54, 8), '#FFC9A6', 7); p.solid(rounded(-43, -62, 86, 17, 8), '#FFD9BE', 4)

def lamp(p, x, y, rind, flesh):
    """Half an orange that shines."""
    p.line(path('M', x, -600, 'L', x, y - 54), '#F5FFF9', 5); p.glow(x, y + 24, 150, 100, '#FFF7CE', .75)
    dome = path('M', x - 68, y, 'C', x - 68, y - 74, x + 68, y - 74, x + 68, y, 'Z'); p.solid(dome, rind, 9, light=.5)
    p.fill(path('M', x - 57, y - 2, 'C', x - 56, y - 60, x + 56, y - 60, x + 57, y - 2, 'Z'), '#FFF9E6'); 
    with p.inside(path('M', x - 52, y - 4, 'C', x - 50, y - 53, x + 50, y - 53, x + 52, y - 4, 'Z')): p.fill(rounded(x - 60, y - 60, 120, 60, 2), flesh); [p.line(path('M', x, y, 'L', x + math.sin(a) * 80, y - math.cos(a) * 80), '#FFF9E6', 6) for a in (-1.05, -.5, 0, .5, 1.05)]
    p.fill(oval(x, y, 68, 8), '#FFFDEB')

def wall():
    p = stage(); r = 130
    hole = path('M', X, Y + H, 'L', X + W, Y + H, 'L', X + W, Y + r, 'C', X + W, Y + r * .45, X + W - r * .55, Y, X + W - r, Y, 'L', X + r, Y, 'C', X + r * .45, Y, X, Y + r * .45, X, Y + r, 'Z')
    arch = path('M', X, Y + H, 'L', X, Y + r, 'C', X, Y + r * .45, X + r * .45, Y, X + r, Y, 'L', X + W - r, Y, 'C', X + W - r * .45, Y, X + W, Y + r * .45, X + W, Y + r, 'L', X + W, Y + H)
    whole = path('M', -1350, -600, 'L', 1350, -600, 'L', 1350, 130, 'L', -1350, 130, 'Z') + ' ' + hole
    p.fill(whole, [(0, '#A9E4C2'), (.5, '#C4EFCF'), (1, '#DDF6D6')])
    with p.inside(whole):
        tiles, shine = [], []
        for j in range(10):
            for i in range(25):
                x, y = -1380 + i * 112 + (j % 2) * 56, -594 + j * 74
                if X - 100 < x < X + W - 12 and y > Y + 20: continue
                tiles.append(rounded(x + 4, y + 4, 104, 66, 13))
                if (i * 7 + j * 5) % 11 == 0: shine.append(tiles[-1])
        p.fill(' '.join(tiles), '#FFFFFF', .2); p.fill(' '.join(shine), '#FFFFFF', .26)
        p.fill(rounded(-1350, -600, 2700, 120, .1), [(0, '#4E9E95', .35), (1, '#4E9E95', 0)])
    p.line(arch, '#3E9E86', 44, .2); p.line(arch, '#F7FFF6', 32); p.line(arch, '#BFE9CF', 6, .9)
    p.neon(arch, '#FF9D5C', 7, glow=.5)
    for side in (-1, 1):
        left = -1010 if side < 0 else 680
        for n, y in enumerate((-252, -60)):
            shelf(p, left, y, 330)
            for i, c in enumerate((('#FF8A4A', '#8FD04F', '#F4558E'), ('#FFC93C', '#FF6B6B', '#B48CF5'))[(n + (side > 0)) % 2]): jar(p, left + 62 + i * 102, y + 1, 80, (112, 94, 120)[(i + n) % 3], c, i + n)
    for side in (-1, 1):
        x = side * 1190; p.solid(rounded(x - 116, -330, 232, 300, 26), '#F3C48C', 9, light=.5); p.fill(rounded(x - 99, -313, 198, 266, 16), [(0, '#46796F'), (1, '#5B9384')])
        for i, (c, k) in enumerate((('#FF9D5C', .9), ('#B5E06A', .7), ('#FF8FB8', .8), ('#FFE07A', .6))): y = -272 + i * 58; p.fill(oval(x - 66, y, 17), c); p.line(path('M', x - 34, y - 7, 'L', x - 34 + 104 * k, y - 7), '#FFFFFF', 8, .75); p.line(path('M', x - 34, y + 10, 'L', x - 34 + 66 * k, y + 10), '#FFFFFF', 6, .4)
    plant(p, -1180, 126, 1); plant(p, 1186, 126, 1, True)
    for x, c in ((-845, ('#FFB14A', '#FFC76B')), (845, ('#FF8FA6', '#FFB0B8'))): lamp(p, x, -418, *c)
    p.save('2-wall.svg', centre=(0, 0))

def counter():
    """The table's upper face and its front."""
    p = Picture(2700, 500, (1350, 0)); dice = random.Random(12)
    p.fill(rounded(-1350, 0, 2700, 440, .1), [(0, '#D9EBD2'), (.05, '#FBFFF2'), (.5, '#FFFFF6'), (1, '#F1F7DF')])
    for c in ('#FFC08A', '#BFE38F', '#FFE08F', '#FFB3C6', '#A9E3D2'):
        flakes = []
        for i in range(30):
            y = 24 + 350 * dice.random() ** .8; k = .4 + y / 400; x = dice.uniform(-1350, 1350); a = dice.uniform(0, 3); dx, dy = math.cos(a) * 11 * k, math.sin(a) * 5 * k
            flakes.append(curve([(x - dx, y - dy), (x + dy, y - dx * .4), (x + dx, y + dy), (x - dy, y + dx * .4)]))
        p.fill(' '.join(flakes), c, .6)
    p.fill(rounded(-1350, 0, 2700, 26, .1), [(0, PLUM, .18), (1, PLUM, 0)]); p.glow(0, 170, 900, 150, '#FFFFFF', .9)
    p.save('3-counter.svg', corner=(0, 0))

    p = Picture(2700, 130, (1350, 0))
    p.fill(rounded(-1350, 30, 2700, 100, .1), [(0, '#D8632F'), (.4, '#FF8E4E'), (1, '#F47B45')])
    for i in range(34): x = -1350 + i * 80; p.fill(path('M', x, 30, 'C', x + 14, 60, x + 10, 100, x, 130, 'L', x + 34, 130, 'C', x + 44, 100, x + 46, 60, x + 34, 30, 'Z'), '#FFB27A', .5)
    for i in range(-5, 6):
        with p.moved(i * 250, 88, 0, .6):
            if i % 2: citrus(p, 58, '#FFB02E', '#FFC95C')
            else: kiwi(p)
    p.contact(-1350, 40, 2700, 20, .4); p.fill(rounded(-1380, 0, 2760, 46, 22), [(0, '#8FE3CF'), (.3, '#5FD0BE'), (1, '#2C9F97')]); p.fill(rounded(-1380, 5, 2760, 9, 4), '#E4FFF6', .9)
    p.save('4-front.svg', corner=(0, 0))

def all_bar(): gym(); wall(); counter()
if __name__ == '__main__': all_bar()

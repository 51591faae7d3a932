"""Toppings: small things that are scattered, by the places noted for the first of them, and one large thing for the top."""
from bakery import *

def half_width(y): return 206 - (-y - 392) * .62                      # half the width of the cream at a height

def scatter(rows, seed=0, loose=0):
    """Places on the cream: rows of height and number."""
    dice = random.Random(seed); out = []
    for y, n in rows:
        w = half_width(y) - 22
        for i in range(n):
            t = 0 if n == 1 else 2 * i / (n - 1) - 1
            out.append((round(w * t + dice.uniform(-loose, loose)), round(y + 22 * (1 - t * t) + dice.uniform(-loose, loose))))
    return out
FINE = [(-404, 9), (-440, 8), (-478, 7), (-516, 6), (-554, 4), (-592, 3)]
SOME, FEW = [(-402, 5), (-462, 4), (-522, 3), (-582, 2)], [(-404, 4), (-486, 3), (-560, 2)]

def save(feast, n, pieces, places, size=(120, 120), spin=0, zoom=1, few=False):
    """pieces: how each kind is drawn, around 0, 0. spin: they lie in all directions."""
    for k, draw in enumerate(pieces):
        p = Picture(*size, origin=(size[0] / 2, size[1] / 2)); draw(p)
        p.save(f'{feast}-decoration-{n}-{k}.svg', middle=(0, 0), **({'places': places, 'kinds': len(pieces), 'spin': spin} if k == 0
            else {}))
    p = Picture(200, 200, origin=(100, 100))
    for i, (x, y, t) in enumerate(((-46, -40, -20), (44, -46, 25), (0, 4, 0), (-52, 48, 40), (52, 44, -35)) if not few
                                  else ((-44, -34, -12), (46, -22, 12), (-2, 42, 0))):
        with p.moved(x, y, t if spin else t * .4, zoom): pieces[i % len(pieces)](p)
    p.save(f'{feast}-decoration-{n}-button.svg', middle=(0, 0))

def rod(c):
    return lambda p: (p.line(path('M', -14, 2, 'L', 14, 2), darker(c, .35), 12), p.line(path('M', -14, 0, 'L', 14, 0), c, 11),
                      p.line(path('M', -13, -3, 'L', 6, -3), '#FFFFFF', 3, .7))

def pearl(c, r=14): return lambda p: (p.fill(oval(2, 4, r), PLUM, .25), ball(p, 0, 0, r, c))
def flat(shape, c, rim=6): return lambda p: (p.solid(shape, c, rim, shade=.18), p.gloss(-16, -20, 18, 14, .8))
def flower_(c, r=33): return lambda p: (p.fill(oval(2, 5, r * .9), PLUM, .2), easter.blossom(p, 0, 0, r, c))
def egg_(k): return lambda p: (p.fill(oval(3, 8, 28, 30), PLUM, .22), easter.egg(p, 0, 0, 27, k))

def butterfly(c, d):
    def draw(p):
        for s in (-1, 1):
            shade(p, curve([(s * 2, -2), (s * 14, -34), (s * 46, -38), (s * 48, -8), (s * 20, 4)]), c, .5)
            shade(p, curve([(s * 2, 2), (s * 30, 6), (s * 34, 30), (s * 14, 34)]), d, .5)
            p.fill(oval(s * 30, -20, 7), '#FFFFFF', .8)
            p.line(path('M', s * 2, -20, 'C', s * 5, -32, s * 10, -36, s * 14, -38), '#7A4E9E', 3)
        shade(p, curve([(0, -24), (-5, -8), (-4, 18), (0, 28), (4, 18), (5, -8)]), '#7A4E9E')
    return draw
def carrot(p):
    for t in (-24, 0, 24): leaf(p, 0, -16, 34, t, '#5DBB4E')
    p.solid(polygon([(-17, -18), (17, -18), (0, 44)], [12, 12, 5]), '#FF8A2B', 5)
    p.line('M-12 -4 L-1 -4 M2 10 L9 10 M-6 20 L0 20', '#C95A1A', 3, .7)

def corn(p):
    p.solid(polygon([(0, -34), (25, 28), (-25, 28)], [10, 12, 12]), '#FFFFFF', 4, shade=.1)
    p.fill(polygon([(-12, -4), (12, -4), (19, 13), (-19, 13)], 2), '#FF9330')
    p.fill(polygon([(-19, 12), (19, 12), (25, 28), (-25, 28)], [2, 2, 11, 11]), '#FFD23F'); p.gloss(-8, -22, 10, 30, .8)

def eyeball(c):
    return lambda p: (p.fill(oval(3, 6, 27), PLUM, .25), p.solid(oval(0, 0, 27), '#FFFFFF', 7, shade=.16), p.fill(oval(2, 2, 15), c),
                      p.fill(oval(2, 2, 8), '#2E1450'), p.fill(oval(-4, -5, 5), '#FFFFFF'))

def bone(p):
    p.fill(' '.join(oval(s * 24, 3 + t * 8, 11) for s in (-1, 1) for t in (-1, 1)), PLUM, .2)
    p.solid(rounded(-24, -7, 48, 14, 4), '#CDF29A', 3, shade=.12)
    [p.solid(oval(s * 25, t * 8, 10.5), '#CDF29A', 3, shade=.12) for s in (-1, 1) for t in (-1, 1)]

def little_bat(p): halloween.bat(p, 0, 0, 18)
def crawler(p): halloween.spider(p, 0, -4, 22)

def flake_(c):
    return lambda p: (p.line(flake(2, 4, 30), PLUM, 8, .2), p.line(flake(0, 0, 30), darker(c, .16), 9), p.line(flake(0, -1, 30), c, 6))

def hook(p): winter.cane(p, -10, 40, 82, -8)
def hollies(p): winter.holly(p, 0, 8, 30)
def bauble_(c, k): return lambda p: winter.bauble(p, 0, -36, 24, c, k)
def gingerman(p):
    body = path('M', 0, -46, 'C', 22, -46, 24, -18, 12, -12, 'L', 40, -14, 'C', 52, -12, 50, 8, 38, 6, 'L', 16, 6, 'L', 26, 34, 'C', 28, 50,
                8, 52, 4, 40, 'L', 0, 24, 'L', -4, 40, 'C', -8, 52, -28, 50, -26, 34, 'L', -16, 6, 'L', -38, 6, 'C', -50, 8, -52, -12, -40,
                -14, 'L', -12, -12, 'C', -24, -18, -22, -46, 0, -46, 'Z')
    p.solid(body, '#C97F44', 5)
    p.fill(oval(-6, -32, 3) + ' ' + oval(6, -32, 3) + ' ' + oval(0, 0, 3.6) + ' ' + oval(0, 13, 3.6), '#FFFFFF')
    p.line('M-6 -23 C-3 -19 3 -19 6 -23 M-40 -8 L-32 2 M40 -8 L32 2 M-24 36 L-12 40 M24 36 L12 40', '#FFFFFF', 3.4)

def decorations():
    save('easter', 0, [rod(c) for c in ('#FF6FA0', '#FFD23F', '#5CC4FF', '#7FD67A', '#A98BF5')], scatter(FINE, 1, 9), (60, 60), 1, 1.9)
    save('easter', 1, [egg_(k) for k in (0, 1, 2, 3)], scatter(FEW, 2), zoom=1.5, few=True)
    save('easter', 2, [flower_(c) for c in ('#FFB3D1', '#FFFFFF', '#FFD257')], scatter(SOME, 3, 5), spin=1, zoom=1.2)
    save('easter', 3, [butterfly('#B79CF2', '#FF9DC0'), butterfly('#7CC8FF', '#8ADBA4')], scatter([(-400, 3), (-486, 2), (-566, 2)], 4),
         zoom=.86, few=True)
    save('easter', 4, [carrot], scatter([(-404, 5), (-490, 4), (-566, 2)], 5), spin=0, zoom=1.08)
    save('easter', 5, [pearl('#FFFFFF'), pearl('#FFB3D1'), pearl('#FFE48A')], scatter([(-396, 13), (-466, 11), (-534, 8), (-592, 5)], 6),
         (60, 60), zoom=1.9)
    save('halloween', 0, [rod(c) for c in ('#FF9330', '#8FD14A', '#FFFFFF', '#8468DE', '#2E1450')], scatter(FINE, 1, 9), (60, 60), 1, 1.9)
    save('halloween', 1, [eyeball(c) for c in ('#5CC45A', '#3F9BF5', '#F0506E')], scatter(FEW, 2), zoom=1.5, few=True)
    save('halloween', 2, [corn], scatter(SOME, 3, 5), spin=1, zoom=1.2)
    save('halloween', 3, [little_bat], scatter([(-400, 3), (-486, 2), (-566, 2)], 4), zoom=1.15, few=True)
    save('halloween', 4, [bone], scatter([(-404, 5), (-480, 4), (-556, 3)], 5, 5), spin=1, zoom=1.2)
    save('halloween', 5, [crawler], scatter([(-404, 4), (-490, 3), (-566, 2)], 6), zoom=1.35, few=True)
    save('winter', 0, [flat(star(0, 0, 21), c, 4) for c in ('#FFD23F', '#FFFFFF', '#F7778C')], scatter(SOME + [(-430, 5), (-494, 4)], 1, 6),
         (70, 70), 1, 1.3)
    save('winter', 1, [bauble_(c, k) for k, c in enumerate(('#F0506E', '#FFC93C', '#5CA8F5'))], scatter(FEW, 2), zoom=1.5, few=True)
    save('winter', 2, [flake_('#FFFFFF'), flake_('#9BD4FF')], scatter(SOME, 3, 5), (90, 90), 1, 1.3)
    save('winter', 3, [hook], scatter([(-396, 5), (-480, 4), (-556, 2)], 4), zoom=1.15, few=True)
    save('winter', 4, [hollies], scatter([(-404, 5), (-480, 4), (-556, 3)], 5), zoom=1.4)
    save('winter', 5, [gingerman], scatter([(-404, 4), (-490, 3), (-566, 2)], 6), (120, 124), zoom=1.15, few=True)

# ------------------------------------------------------------------ the top: each stands at 0, 0
def hatching(p):
    easter.chick(p, 0, -30, 70); z = [(-96 + i * 24, -72 + (i % 2) * 26) for i in range(9)]
    p.solid(path('M', *z[0], *[v for q in z[1:] for v in ('L', *q)], 'C', 100, -10, 60, 14, 0, 14, 'C', -60, 14, -100, -10, *z[0], 'Z'),
            '#FFF6EA', 9, shade=.16)
    p.fill(oval(-44, -18, 9) + ' ' + oval(10, -30, 7) + ' ' + oval(48, -10, 10), '#8FD8F5')
def rabbit(p): easter.bunny(p, 0, 4, 62)
def great_egg(p): easter.egg(p, 0, -74, 76, 4); ribbon(p, 0, -52, '#F4558E', 1.1)
def bouquet(p):
    for x, h, c, l in ((-30, 170, '#FFC93C', -34), (30, 168, '#B79CF2', 34), (0, 206, '#FF7FA6', 0)): easter.tulip(p, x * .4, 4, h, c, l)
    ribbon(p, 0, -26, '#5CC4FF', .8)
def big_butterfly(p):
    p.rod(path('M', 0, 6, 'C', 4, -40, -4, -70, 0, -100), 7, GOLD)
    with p.moved(0, -128, 8, 2.5): butterfly('#FF8FB4', '#FFD257')(p)
def crown(p):
    pts = [(-92, -118), (-48, -70), (0, -150), (48, -70), (92, -118), (76, 4), (-76, 4)]
    p.solid(polygon(pts, [6, 8, 6, 8, 6, 16, 16]), GOLD, 9)
    beads(p, [(-92, -122), (0, -156), (92, -122)], 13, ['#FFFFFF', '#FF9DC0']); p.solid(heart(0, -40, 24), '#F4558E', 5)
    for s in (-1, 1): p.solid(oval(s * 46, -36, 13), '#5CC4FF', 4)
def lantern(p): halloween.pumpkin(p, 0, 8, 180)
def flying(p): p.rod(path('M', 0, 6, 'L', 0, -70), 7, '#43237E'); halloween.bat(p, 0, -112, 52, '#7B5BD0')
def spook(p): halloween.ghost(p, 0, 2, 140, 190, '#D9DEFF')
def pointed(p): halloween.hat(p, 0, -6, 230, '#5B3A9E')
def crescent(p):                                                       # blue, because the moon in the window is yellow
    p.line('M28 -160 L34 -104', '#4A62E0', 4); p.solid(star(35, -88, 27), '#FF6FA8', 4)
    halloween.moon(p, 6, -78, 86, '#A5D8FF', '#4A62E0'); face(p, -34, -78, 15)

def spinning(p): halloween.spider(p, 0, -70, 66)
def frosty(p): winter.snowman(p, 0, 4, 50)
def tree(p):
    p.solid(rounded(-14, -26, 28, 34, 5), '#9A6237', 4)
    for y, w in ((-20, 92), (-78, 72), (-130, 50)):
        p.solid(curve([(0, y - 84), (w * .5, y - 32), (w, y), (w * .35, y + 4), (-w * .35, y + 4), (-w, y), (-w * .5, y - 32)], swing=.8),
                '#3E9F6B', 7)
        p.line(path('M', -w * .84, y - 4, 'C', -w * .3, y + 10, w * .3, y + 10, w * .84, y - 4), '#FFFFFF', 8, .95)
    for i, (x, y) in enumerate(((-40, -34), (30, -42), (-14, -84), (26, -104), (-6, -144))):
        ball(p, x, y, 10, ('#F0506E', '#FFC93C', '#7CC8FF')[i % 3])
    p.solid(star(0, -216, 26), '#FFD23F', 4)
def gift(p): winter.present(p, 0, 6, 140, 120, '#9066EE', '#FFD257')
def bright_star(p):
    p.glow(0, -100, 120, colour='#FFF3A0', opacity=.7); p.rod(path('M', 0, 6, 'L', 0, -40), 8, GOLD)
    p.solid(star(0, -106, 92), '#FFC93C', 10); face(p, 0, -104, 22)

def penguin(p):
    for s in (-1, 1):
        p.fill(oval(s * 30, -2, 26, 12), '#FF9A3D')
        shade(p, curve([(s * 56, -120), (s * 94, -70), (s * 84, -40), (s * 58, -60)]), '#3F5AA8')
    p.solid(curve([(0, -196), (56, -172), (72, -100), (62, -26), (0, -4), (-62, -26), (-72, -100), (-56, -172)]), '#4A6AC0', 10)
    p.fill(curve([(0, -150), (40, -166), (48, -120), (50, -50), (0, -16), (-50, -50), (-48, -120), (-40, -166)]), '#FFFFFF')
    face(p, 0, -132, 22, ''); p.solid(polygon([(-14, -122), (14, -122), (0, -102)], 4), '#FF9A3D', 3)
    p.solid(rounded(-62, -94, 124, 24, 12), '#F0506E', 5); p.solid(rounded(24, -86, 26, 54, 8), '#F0506E', 5)
    ball(p, 0, -204, 15, '#FFFFFF')
    p.solid(path('M', -52, -166, 'C', -44, -212, 44, -212, 52, -166, 'C', 20, -178, -20, -178, -52, -166, 'Z'), '#F0506E', 6)
def canes(p): winter.cane(p, -24, 4, 190, -16); winter.holly(p, 0, -52, 50)

TOPS = {
    'easter': (rabbit, hatching, great_egg, bouquet, big_butterfly, crown),
    'halloween': (lantern, spook, flying, pointed, crescent, spinning),
    'winter': (frosty, tree, penguin, gift, bright_star, canes),
}

SIZES = {
    rabbit: (160, 260),
    big_butterfly: (320, 270),
    flying: (320, 230),
    spinning: (270, 190),
    pointed: (270, 220),
    lantern: (210, 220),
    great_egg: (200, 220),
    tree: (220, 280),
    frosty: (190, 240),
    gift: (200, 200),
}

def tops():
    for feast, kinds in TOPS.items():
        for n, draw in enumerate(kinds):
            w, h = SIZES.get(draw, (230, 250)); p = Picture(w, h, origin=(w / 2, h - 22)); draw(p)
            p.save(f'{feast}-other-{n}.svg', foot=(0, 0))
def all_toppings(): decorations(); tops()
if __name__ == '__main__': all_toppings()

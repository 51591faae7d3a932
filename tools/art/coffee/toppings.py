"""What goes on top: six creams, six things to strew, six sticks. Creams stand on the drink's surface at 0, 0 and are 150 wide."""
from common import *
import ingredients

def pic(): return Picture(240, 240, origin=(120, 200))

def topping(name, draw, *below):
    """The topping itself, and its button."""
    p = pic(); draw(p); p.save(name + '.svg', foot=(0, 0)); button(name, *below, draw)

def swirl(p, colour, rows=((72, -14), (56, -44), (38, -72), (20, -96)), tip=True):
    for w, y in rows:
        shape = curve([(-w, y + 2), (-w * .9, y - 18), (-w * .3, y - 24), (w * .4, y - 26), (w * .94, y - 16), (w, y + 4), (w * .5, y + 20),
                       (-w * .5, y + 18)])
        p.solid(shape, colour, 10, shade=.16); n = max(3, round(w / 9))
        with p.inside(shape):                                                                     # the folds that the nozzle leaves
            folds = [path('M', -w + (i + .6) * 2 * w / n, y - 26, 'C', -w + (i + .1) * 2 * w / n, y - 10, -w + (i + .1) * 2 * w / n, y + 6,
                          -w + (i + .7) * 2 * w / n, y + 20) for i in range(n)]
            p.line(' '.join(folds), darker(colour, .2), 5, .32)
            with p.moved(5, 0): p.line(' '.join(folds), '#FFFFFF', 4, .8)
    if tip: p.solid(path('M', -14, -104, 'C', -12, -124, 2, -130, 12, -142, 'C', 16, -124, 16, -112, 12, -104, 'Z'), colour, 5, shade=.12)

def face(p, y, colour=BEAN):
    for s in (-1, 1):
        p.fill(oval(s * 22, y, 5.5, 7), colour); p.fill(oval(s * 22 - 1.5, y - 2.6, 2), '#FFFFFF')
        p.fill(oval(s * 40, y + 13, 9, 6), '#FF9CB8', .7)
    p.fill(oval(0, y + 9, 6, 4.4), colour)
    p.line(path('M', -9, y + 17, 'C', -5, y + 22, -1, y + 21, 0, y + 15, 'C', 1, y + 21, 5, y + 22, 9, y + 17), colour, 3)

def sprinkled(p):
    swirl(p, '#FFB3CF')
    for i, (x, y) in enumerate(((-44, -16), (-12, -22), (26, -12), (52, -24), (-30, -48), (10, -52), (36, -58), (-10, -78), (18, -84))):
        p.line(path('M', x - 5, y - 2 + i % 3 * 2, 'L', x + 5, y + 2 - i % 3 * 2), (SUN, WHITE, SKY, MINT)[i % 4], 5)

def drizzled(p):
    swirl(p, '#FFF3E0')
    p.line(path('M', -62, -24, 'C', -30, -6, 20, -18, 60, -30, 'M', -46, -54, 'C', -16, -38, 20, -48, 46, -60, 'M', -28, -82, 'C', -8, -70,
                14, -76, 28, -86), '#6B3322', 8)
    p.line(path('M', -52, -22, 'C', -30, -12, 0, -16, 20, -22), '#B87A58', 2.4, .8)

def animal(colour, ears):
    def draw(p):
        ears(p)
        p.solid(curve([(-76, 2), (-74, -44), (-40, -84), (0, -92), (40, -84), (74, -44), (76, 2), (40, 16), (-40, 16)]), colour, 12,
                shade=.14)
        face(p, -42); p.gloss(-56, -74, 40, 26, .95)
    return draw

def bear(p): [(p.solid(oval(s * 52, -82, 23), '#F2C69A', 7), p.fill(oval(s * 52, -80, 12), '#FFE6CC')) for s in (-1, 1)]
def bunny(p):
    for s in (-1, 1):
        with p.moved(s * 30, -78, s * 13): p.solid(oval(0, -40, 18, 46), '#FFFDF8', 7, shade=.14); p.fill(oval(0, -38, 9, 32), '#FFBCD0')

def marshmallows(p):
    for x, y, c, t in ((-46, -22, '#FFC2D8', -8), (46, -20, '#FFFDF8', 10), (0, -18, '#FFFDF8', 3), (-24, -62, '#FFFDF8', 10),
                       (26, -62, '#FFC2D8', -12), (2, -100, '#D9CCFB', 5)):
        with p.moved(x, y, t): p.solid(rounded(-25, -22, 50, 46, 14), c, 8, shade=.14); p.fill(oval(0, -17, 19, 5), '#FFFFFF', .7)

def plain(p): swirl(p, '#FFFBF2')

def creams():
    for i, draw in enumerate((plain, sprinkled, drizzled, animal('#F7D3AC', bear), animal('#FFFDF8', bunny), marshmallows)):
        topping('cream-%d' % i, draw)

SPOTS = ((-44, -18), (-20, -10), (6, -16), (32, -8), (52, -22), (-34, -42), (-6, -40), (22, -36), (40, -50), (-18, -64), (8, -66),
         (-2, -88))
# The same for creams with a face, which stays free.
ROUND_FACE = ((-24, -78), (2, -82), (27, -77), (-45, -66), (-13, -63), (14, -64), (46, -65), (-60, -47), (61, -46), (-64, -24), (65, -23),
              (-62, -2), (63, -1))
def button(name, *layers):
    """For the panel: the cream on a little cup."""
    p = Picture(220, 220, origin=(110, 150))
    p.line(path('M', 62, 6, 'C', 108, 0, 100, 52, 48, 50), TEAL, 15)
    with p.moved(0, 4, scale=.86): [layer(p) for layer in layers]
    p.solid(path('M', -76, 0, 'C', -76, 44, -52, 64, 0, 64, 'C', 52, 64, 76, 44, 76, 0, 'C', 50, 12, -50, 12, -76, 0, 'Z'), TEAL, 10)
    p.fill(heart(0, 36, 13), '#FFFFFF'); p.gloss(-62, 16, 24, 28, .7)
    p.save('button-%s.svg' % name)

def powders():
    """Powders. They lie on any cream, so they keep to its middle, and to the rim of one with a face."""
    def round_face(i, draw): p = pic(); draw(p); p.save('powder-%d-face.svg' % i, foot=(0, 0))
    dice = random.Random(6)
    def strewn(i, draw):
        spots = [(x + dice.uniform(-4, 4), y + dice.uniform(-3, 3), k) for k, (x, y) in enumerate(SPOTS)]
        topping('powder-%d' % i, lambda p: [draw(p, *spot) for spot in spots], plain)
        round_face(i, lambda p: [draw(p, x, y, k) for k, (x, y) in enumerate(ROUND_FACE)])
    def dust(dice, spots, wide, high):
        grains = ' '.join(oval(x + dice.uniform(-wide, wide), y + dice.uniform(-high, high), dice.uniform(2, 5))
                          for x, y in spots for _ in range(7))
        return lambda p: p.fill(grains, '#7A4230', .85)
    topping('powder-0', dust(dice, SPOTS, 12, 9), plain)
    round_face(0, dust(random.Random(7), ROUND_FACE, 9, 8))
    strewn(1, lambda p, x, y, k: p.line(path('M', x - 6, y - 4 + k % 4 * 3, 'L', x + 6, y + 4 - k % 4 * 3),
                                        (PINK, SKY, SUN, GREEN, VIOLET)[k % 5], 6))
    strewn(2, lambda p, x, y, k: p.solid(star(x, y, 11), (SUN, '#FFE9A0')[k % 2], 3))
    strewn(3, lambda p, x, y, k: p.solid(heart(x, y, 8), ('#F0315E', '#FF8DB6')[k % 2], 2.6))
    def shaving(p, x, y, k):
        with p.moved(x, y, k * 37 % 90 - 45):
            p.solid(path('M', -12, 4, 'C', -8, -8, 8, -8, 12, 4, 'C', 6, 0, -6, 0, -12, 4, 'Z'), '#7A4230', 2.4)
    strewn(4, shaving); strewn(5, lambda p, x, y, k: p.solid(oval(x, y, 6.5), ('#CFE8FF', '#E6DAFF', '#FFE0EC')[k % 3], 2.4))

def sticks():
    """Sticks that stand in the drink and lean to the right; their foot is where they leave it."""
    def stick(i, draw):
        p = Picture(200, 310, origin=(60, 260))
        with p.moved(turn=14): draw(p)
        p.save('tube-%d.svg' % i, foot=(0, 0))
    def striped(a, b):
        def draw(p):
            p.rod(path('M', 0, 36, 'L', 0, -170, 'L', 34, -204), 17, a)
            for y in range(24, -160, -30): p.line(path('M', -7, y, 'L', 7, y - 10), b, 10, .95, 'butt')
        return draw
    def cinnamon(p):
        for x, c in ((9, '#B5683A'), (-9, '#C97B48')): p.solid(rounded(x - 11, -170, 22, 206, 9), c, 5, True)
        for x in (-9, 9): p.line(path('M', x + 4, -168, 'C', x - 4, -174, x - 8, -164, x, -164), '#7A3F24', 3.4)
        p.solid(rounded(-22, -86, 44, 13, 5), '#FF6F91', 4)
    def wafer(p):
        p.solid(rounded(-14, -176, 28, 212, 8), '#F2B265', 6, True)
        for y in range(20, -170, -26): p.line(path('M', -13, y, 'L', 13, y - 16), '#8A4A2E', 7, .85, 'butt')
        p.fill(oval(0, -172, 11, 5), '#6B3322')
    def cane(p):
        d = path('M', 0, 36, 'L', 0, -150, 'C', 0, -200, 58, -200, 58, -152); p.rod(d, 20, '#FFFFFF')
        for y in range(20, -150, -34): p.line(path('M', -9, y, 'L', 9, y - 14), '#F0315E', 11, 1, 'butt')
        p.line(path('M', 8, -172, 'L', 26, -190, 'M', 44, -186, 'L', 62, -172), '#F0315E', 11, 1, 'butt')
    def wand(p): p.rod(path('M', 0, 36, 'L', 0, -150), 11, '#FFF3DC'); p.solid(star(0, -170, 36), SUN, 8); p.gloss(-16, -190, 16, 12, .9)
    for i, draw in enumerate((striped(PINK, WHITE), striped(TEAL, SUN), cinnamon, wafer, cane, wand)): stick(i, draw)

def all_toppings(): creams(); powders(); sticks()
if __name__ == '__main__': all_toppings()

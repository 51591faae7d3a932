"""Classic ice cream: the egg, the mass in the bowl, the scoop, the ball in six tastes, six decorations. A ball's 0, 0 is its middle."""
from common import *
import creamy
from fruits import berry

# body, shade below, bits
TASTES = (
    ('#FF8DB6', 'berries'),
    ('#FFE6A6', 'vanilla'),
    ('#9A6046', 'chips'),
    ('#9FE0B0', 'nuts'),
    ('#A99BF5', 'blueberries'),
    ('#FFB152', 'mango'),
)

def body(p, r=56):
    """White, for the taste's colour: the ball with its torn skirt."""
    skirt = [(r * 1.15 * math.cos(a) * (1 if i % 2 else .94), r * .46 + r * .34 * abs(math.sin(a)) * (1.25 if i % 2 else .8))
             for i, a in enumerate(math.pi * k / 8 for k in range(9))]
    low = curve([(-r * .92, r * .12), (r * .92, r * .12)] + skirt, swing=.9)
    p.fill(low, p.gradient([(0, '#FFFFFF'), (.5, '#F6EAF0'), (1, '#C9A9C6')], .3, 0, .7, 1))
    ball = oval(0, 0, r)
    p.fill(ball, p.gradient([(0, '#FFFFFF'), (.55, '#FCF3F7'), (.85, '#E2C6DA'), (1, '#CDABCB')], .36, .3, .72, round=True))
    with p.inside(ball):
        for y, w in ((-26, .5), (2, .75), (28, .6)):
            p.line(path('M', -r * w, y + 5, 'C', -r * w * .4, y - 7, r * w * .3, y + 11, r * w, y - 3), '#D9B7CF', 5, .4)

def bits(p, kind, spots):
    for i, (x, y) in enumerate(spots):
        with p.moved(x, y, i * 47 % 80 - 40):
            if kind == 'berries': p.solid(oval(0, 0, 7, 6), '#E0315F', 2); p.fill(oval(-2, -2, 2), '#FFFFFF', .8)
            if kind == 'vanilla': p.fill(oval(0, 0, 2.4), '#7A5230', .8)
            if kind == 'chips': p.solid(polygon([(-8, 5), (0, -7), (8, 4)], 2.5), '#4E2A1E', 2)
            if kind == 'nuts': p.solid(curve([(-9, 1), (-3, -6), (6, -5), (9, 2), (2, 6)]), '#E9B872', 2)
            if kind == 'blueberries': p.solid(oval(0, 0, 8), '#4B3FB0', 3); p.fill(star(0, -1, 4, .5), '#8F86E6')
            if kind == 'mango': p.solid(rounded(-7, -6, 14, 12, 4), '#FF7F2A', 3)

BALL = [(-30, -22), (-6, -36), (22, -24), (-18, 4), (12, 2), (36, 6), (-36, 14), (0, 26), (26, 30)]
MASS = [(x, y) for x, y in ((-150, 6), (-104, -22), (-52, -42), (4, -50), (62, -40), (112, -18), (154, 8), (-78, 10), (-16, -6), (44, 4),
                            (98, 18), (-122, 26))]

def mass(p):
    """The ice cream in the bowl: 0, 0 is the middle of the bowl's mouth."""
    shape = curve([(-206, 10), (-178, -20), (-120, -46), (-66, -54), (-18, -76), (40, -62), (96, -58), (150, -30), (206, 8), (150, 60),
                   (0, 84), (-150, 62)], swing=.95)
    p.fill(shape, p.gradient([(0, '#FFFFFF'), (.5, '#FBF1F6'), (1, '#C9A9C6')], .3, 0, .65, 1))
    with p.inside(shape):
        for y, bend in ((-30, 16), (-4, 22), (22, 26)):
            line = path('M', -200, y + 18, 'C', -110, y - bend, -40, y + bend, 30, y - 6, 'C', 90, y - bend, 150, y + 6, 204, y + 16)
            p.line(line, '#D2ACCB', 9, .4)
            with p.moved(0, -6): p.line(line, '#FFFFFF', 6, .7)

def egg():
    shell = [(0, -96), (54, -50), (72, 22), (44, 76), (0, 90), (-44, 76), (-72, 22), (-54, -50)]
    size, origin = (220, 240), (110, 120)
    p = Picture(*size, origin); p.table_shadow(5, 90, 58, 13); p.save('egg-shadow.svg', centre=(0, 0))
    p = Picture(*size, origin); p.solid(curve(shell, swing=.95), '#FFEBD6', 14, shade=.2); p.gloss(-46, -52, 42, 52, .95)
    for x, y in ((24, -30), (34, 20), (-14, 40), (8, 4)): p.fill(oval(x, y, 3.4), '#E9B48A', .55)
    p.save('egg.svg', centre=(0, 0))
    crack = [(-80, -4), (-50, 10), (-26, -10), (0, 12), (26, -10), (50, 10), (80, -4)]
    for name, edge in (('top', [(90, -120), (-90, -120)]), ('low', [(90, 120), (-90, 120)])):
        p = Picture(*size, origin)
        cut = path('M', *crack[0], *[v for q in crack[1:] for v in ('L', *q)], *[v for q in edge for v in ('L', *q)], 'Z')
        with p.inside(cut): p.solid(curve(shell, swing=.95), '#FFEBD6', 14, shade=.2); p.gloss(-46, -52, 42, 52, .95)
        p.line(path('M', *crack[1], *[v for q in crack[2:6] for v in ('L', *q)]), '#FFFFFF', 5, .9)
        p.save('egg-%s.svg' % name, joint=(66, 0))
    p = Picture(230, 110, (115, 55))
    white = curve([(-98, 6), (-74, -28), (-26, -34), (20, -38), (70, -26), (100, 4), (66, 32), (12, 30), (-40, 38)], swing=.95)
    p.fill(white, '#FFFFFF', .72); p.solid(oval(0, -6, 45, 25), '#FFB31F', 8, light=.4); p.gloss(-30, -24, 30, 16, .95)
    p.save('yolk.svg', centre=(0, 0))

def scoop():
    size, origin = (420, 240), (130, 130)
    p = Picture(*size, origin); p.rod(path('M', 62, 2, 'C', 120, -6, 180, -26, 258, -48), 28, ROSE)
    p.solid(oval(262, -49, 17), ROSE, 5); p.rod(path('M', 60, 4, 'L', 104, -4), 22, STEEL)
    cup = path('M', -78, -6, 'C', -40, 8, 40, 8, 78, -6, 'C', 78, 44, 44, 72, 0, 72, 'C', -44, 72, -78, 44, -78, -6, 'Z')
    p.solid(cup, STEEL, 12, light=.7, shade=.3); p.gloss(-58, 8, 44, 36, .95)
    p.line(path('M', -78, -6, 'C', -40, 8, 40, 8, 78, -6), '#FFFFFF', 6, .9)
    p.save('scoop.svg', centre=(0, 0), tip=(0, 60), ball=(0, -22))

def decors():
    """Decorations. 0, 0 is the cone's mouth; the upper ball's top lies at -168."""
    def cream(p, x=0, y=-158, k=1):
        with p.moved(x, y, scale=k):
            for w, dy in ((54, 4), (40, -16), (24, -36)): p.solid(oval(0, dy, w, 19), '#FFFFFF', 6, shade=.12)
            p.solid(curve([(-14, -44), (-6, -62), (6, -76), (10, -60), (14, -44)]), '#FFFFFF', 4, shade=.1)
    def wafer(p, x, y, turn):
        with p.moved(x, y, turn):
            p.solid(rounded(-10, -98, 20, 120, 8), '#E7A25C', 5, True)
            [p.line(path('M', -10, -84 + k * 16, 'L', 10, -95 + k * 16), '#8A4B32', 3.6, .7) for k in range(7)]
    def cherry_top(p):
        cream(p); cherry(p, 2, -246, 21); sprinkles(p, [(-34, -150), (-10, -160), (18, -150), (36, -158), (-16, -178), (12, -182)], size=12)
    def chocolate(p):
        wafer(p, 50, -150, 26); wafer(p, 22, -164, 10)
        edge = [(-60, -112), (-48, -84), (-32, -112), (-14, -70), (6, -110), (24, -80), (42, -112), (58, -96), (62, -116)]
        top = ['M', -60, -112, 'C', -62, -150, -34, -176, 0, -176, 'C', 36, -176, 62, -150, 62, -116]
        for (ax, ay), (bx, by) in zip(edge[::-1], edge[::-1][1:]): top += ['C', ax - (ax - bx) * .5, ay, bx + (ax - bx) * .5, by, bx, by]
        p.solid(path(*top, 'Z'), '#6B3A2A', 8, shade=.3); p.gloss(-44, -162, 36, 30, .85)
        for i, (x, y) in enumerate(((-26, -140), (6, -156), (30, -134), (-4, -124))):
            p.solid(curve([(x - 9, y + 1), (x - 3, y - 6), (x + 6, y - 5), (x + 9, y + 2), (x + 2, y + 6)]), '#F2C684', 2)
    def bunny(p):
        p.solid(oval(0, -107, 55, 47), '#FFFFFF', 9, shade=.12)
        for s in (-1, 1):
            with p.moved(s * 30, -152, s * 14):
                p.solid(path('M', -17, 4, 'C', -26, -50, -18, -104, 0, -108, 'C', 18, -104, 26, -50, 17, 4, 'Z'), '#FFFFFF', 7, shade=.14)
                p.fill(path('M', -8, -8, 'C', -13, -46, -9, -82, 0, -86, 'C', 9, -82, 13, -46, 8, -8, 'Z'), '#FFB3CB')
            p.fill(oval(s * 21, -120, 7, 8.5), DARK); p.fill(oval(s * 21 - 2, -123, 2.6), '#FFFFFF')
            p.fill(oval(s * 38, -104, 9, 6), '#FF8FB0', .6)
        p.solid(heart(0, -104, 7), '#FF6F9E', 2)
        p.line(path('M', -9, -93, 'C', -6, -88, -1, -88, 0, -93, 'C', 1, -88, 6, -88, 9, -93), DARK, 3)
    def fruit(p):
        berry(p, -26, -164, turn=-16, seed=2.2)
        with p.moved(32, -158, 12):
            p.solid(oval(0, 0, 32), '#9AD15B', 5); p.fill(oval(0, 0, 25), '#D9F2A0'); p.fill(oval(0, 0, 9), '#FFFFFF')
            [p.fill(oval(math.sin(i * .63) * 15, -math.cos(i * .63) * 15, 2, 3.4), '#3B3A2A') for i in range(10)]
        for x, y in ((4, -192), (-2, -142)): p.solid(oval(x, y, 13), '#5B4CC4', 5); p.fill(oval(x - 4, y - 4, 3), '#FFFFFF', .8)
    def crown(p):
        p.solid(polygon([(-50, -138), (-58, -204), (-28, -176), (0, -222), (28, -176), (58, -204), (50, -138)], [8, 4, 4, 4, 4, 4, 8]),
                GOLD, 8, light=.5)
        [p.solid(oval(x, y, 8), c, 3) for x, y, c in ((-58, -208, PINK), (0, -227, SKY), (58, -208, PINK))]
        p.solid(heart(0, -160, 13), '#F2407F', 3); [p.solid(oval(x, -154, 7), '#8FE3CF', 2) for x in (-30, 30)]
    def party(p):
        with p.moved(16, -160, 14):
            p.rod(path('M', 0, 0, 'L', 0, -118), 8, '#E5B074')
            p.solid(polygon([(2, -118), (74, -96), (2, -70)], [2, 8, 2]), PINK, 5)
            p.solid(star(24, -95, 12), '#FFFFFF', 2)
        sprinkles(p, [(-44, -122), (-26, -144), (-6, -158), (14, -150), (34, -138), (46, -116), (-34, -104), (-8, -120), (18, -118),
                      (32, -100), (-58, -44), (-74, -24), (-40, -30), (58, -46), (38, -24), (76, -26)],
                  (PINK, SUN, '#4DC98F', '#4FB7F5', VIOLET, CORAL), 16)
    return (cherry_top, chocolate, bunny, fruit, crown, party)

def all_classic():
    folder, mine = Picture.folder, Picture.pieces; Picture.folder, Picture.pieces = FOLDER / 'classic', {}
    egg(); scoop()
    p = Picture(150, 140, (75, 66)); body(p); p.save('ball.svg', centre=(0, 0))
    p = Picture(150, 140, (75, 66)); p.gloss(-38, -42, 36, 28, .95); p.save('ball-shine.svg', centre=(0, 0))
    p = Picture(440, 190, (220, 90)); mass(p); p.save('mass.svg', centre=(0, 0))
    for n, (colour, kind) in enumerate(TASTES):
        p = Picture(150, 140, (75, 66)); bits(p, kind, BALL); p.save('ball-bits-%d.svg' % n, centre=(0, 0))
        p = Picture(440, 190, (220, 90)); bits(p, kind, MASS); p.save('mass-bits-%d.svg' % n, centre=(0, 0))
        p = Picture(100, 100); stamp(p, body, colour, 50, 46, .74)
        with p.moved(50, 46, scale=.74): bits(p, kind, BALL); p.gloss(-38, -42, 36, 28, .95)
        p.save('button-taste-%d.svg' % n)
    for n, draw in enumerate(decors()):
        p = Picture(260, 320, (130, 290)); draw(p); p.save('decor-%d.svg' % n, joint=(0, 0))
        p = Picture(100, 100)
        x, y, k = ((4, -215, .57), (17, -167, .46), (0, -160, .46), (2, -166, .74), (0, -188, .68), (26, -190, .48))[n]   # its middle
        with p.inside(rounded(0, 0, 100, 100, .1)), p.moved(50 - k * x, 50 - k * y, scale=k): draw(p)
        p.save('button-decor-%d.svg' % n)
    write_pieces(); Picture.folder, Picture.pieces = folder, mine
if __name__ == '__main__': all_classic()

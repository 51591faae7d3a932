"""The pinball table under its glass: a painted night sky with a smiling moon, planets as bumpers, a rocket's lane at the right."""
from common import *

X0, Y0 = 925, 540                                   # the middle of the playing field on the stage
def at(x, y): return X0 + 100 * x, Y0 - 100 * y     # from the table's units
def way(points, r=8): return polygon([at(*q) for q in points], r)

ARCH = (.375, 1.5, 4.375, 3.3)                      # middle and radii of the upper end
def arch(grow=0, start=0, end=180, steps=24):
    x, y, a, b = ARCH
    return [at(x + (a + grow) * math.cos(math.radians(start + (end - start) * i / steps)),
               y + (b + grow) * math.sin(math.radians(start + (end - start) * i / steps))) for i in range(steps + 1)]

def outline(grow, bottom=-5.5):
    """An outline around field and lane."""
    line = curve(arch(grow), closed=False)
    return line + ' ' + path('L', *at(-4 - grow, bottom), 'L', *at(4.75 + grow, bottom), 'Z')

def planet(p, x, y, r, colour, ring=None, turn=-18):
    p.solid(oval(x, y, r), colour, r * .18, shade=.3)
    with p.inside(oval(x, y, r)):
        for k, o in ((-.4, .3), (.1, .22), (.5, .28)): p.fill(oval(x + r * .2, y + r * k, r * 1.1, r * .11), darker(colour, .5), o)
    if ring:
        with p.moved(x, y, turn):
            p.line(path('M', -r * .94, -r * .05, 'C', -r * 1.9, r * .2, -r * .8, r * .52, 0, r * .5, 'C', r * .8, r * .48, r * 1.9, r * .1,
                        r * .94, -r * .12), ring, r * .16)

def room():
    """The room in the light of the moon."""
    p = stage(); light, night = '#22B8F0', '#0E1250'
    hall(p, 560, light, night, ((-120, LEMON), (130, HOT), (1806, LEMON), (2060, HOT)), [(400, 226, star(0, 0, 32), LEMON)], lamp=340)
    p.floor_shadow(367, 1042, 86, 17); p.glow(330, 1000, 330, 110, '#BDEBFF', .5); p.glow(1640, 920, 380, 170, '#8FD8FF', .35)
    p.save('1-room.svg', middle=(960, 540))

def table():
    p = part(440, 0, 1050, 1080)
    p.fill(outline(.74), NIGHT, .3)
    p.solid(outline(.62), '#F0509F', 18, light=.25, shade=.3); p.line(outline(.36), '#FFD56B', 9); p.line(outline(.36), '#FFF6D0', 3)
    field = outline(.06)
    p.fill(field, [(0, '#1B1A6E'), (.4, '#3A3FC0'), (.72, '#3C8CE0'), (1, '#57D0E8')])
    with p.inside(field):
        dice = random.Random(5)
        p.glow(*at(0, 1.7), 430, 330, '#B58CFF', .75); p.glow(*at(-2.6, -1), 300, 260, '#FF7EC4', .5)
        p.glow(*at(2.6, -.6), 300, 260, '#58F0E0', .42)
        for i, c in enumerate((HOT, ORANGE, LEMON, LIME, ICE)):  # a rainbow road round the moon
            p.line(curve([at((3.15 - i * .17) * math.cos(math.radians(a)), -2.5 + (4.3 - i * .17) * math.sin(math.radians(a)))
                          for a in range(0, 181, 10)], closed=False), c, 15, .5)
        for k, (r, o) in enumerate(((2.2, .85), (3.4, .7), (5, .6))):
            p.fill(' '.join(oval(*at(dice.uniform(-4, 4), dice.uniform(-3, 4.7)), r) for _ in range((60, 26, 10)[k])), '#FFFFFF', o)
        x, y = at(0, -1.55)                                                                                       # the moon smiles
        p.glow(x, y, 230, colour='#FFF3B0', opacity=.6); p.solid(oval(x, y, 122), '#FFDF7E', 13, light=.5, shade=.14)
        for a, b, r in ((-66, -52, 15), (72, -36, 11), (58, 62, 16), (-78, 30, 9)): p.fill(oval(x + a, y + b, r, r * .8), '#F3B95A', .5)
        for s in (-1, 1):
            p.fill(oval(x + s * 40, y - 12, 13, 18), '#5B2A6E'); p.fill(oval(x + s * 40 - 4, y - 19, 5, 6), '#FFFFFF')
            p.fill(oval(x + s * 72, y + 20, 19, 12), '#FF8FA8', .6)
        p.fill(path('M', x - 36, y + 24, 'C', x - 26, y + 66, x + 26, y + 66, x + 36, y + 24, 'C', x + 18, y + 32, x - 18, y + 32, x - 36,
                    y + 24, 'Z'), '#B8385E')
        p.fill(oval(x, y + 47, 14, 7), '#FF8FA8')
        for cx, cy, s in ((-3.1, -2.46, 1.1), (3.1, -2.46, 1.1), (-3.4, 2.6, .7), (2.7, 3.5, .6)):               # clouds
            a, b = at(cx, cy); isEnd = cy < 0                                                # two are the ends of the rainbow
            p.fill(' '.join(oval(a + i * 40 * s, b - (16 if i % 2 else 0) * s, 36 * s, 26 * s) for i in range(-2, 3)),
                   '#8DBBEE' if isEnd else '#FFFFFF', 1 if isEnd else .3)
        planet(p, *at(-3.05, 3.05), 34, '#FF9B5C', '#FFE0A0'); planet(p, *at(2.05, 4.05), 22, '#8CE8C0')
        p.line(outline(.0), '#0E0B4A', 22, .35)
        lane = polygon([at(4.04, -5.6), at(4.04, 1.6), at(4.75, 1.6), at(4.75, -5.6)], 2)                         # the rocket's lane
        p.fill(lane, [(0, '#1B1450', .55), (1, '#120B3C', .85)])
    for s in (-1, 1):                                                                                             # apron below the levers
        shape = way([(s * 4.06, -2.8), (s * 1.98, -3.86), (s * 1.98, -4.1), (s * .95, -5.6), (s * 4.06, -5.6)], [4, 14, 14, 4, 4])
        with p.moved(0, 8): p.fill(shape, NIGHT, .4)
        p.solid(shape, '#7C4BE0', 10, light=.25, shade=.35); p.solid(star(*at(s * 3.1, -4.35), 46, .56), LEMON, 6)
        p.solid(star(*at(s * 2.05, -4.75), 20, .56), ICE, 3)
        p.rod(path('M', *at(s * 4.0, -2.72), 'L', *at(s * 1.98, -3.76)), 13, '#FFD56B')
    p.rod(path('M', *at(4.02, 1.6), 'L', *at(4.02, -5.6)), 12, '#FFD56B')
    p.rod(curve(arch(.03, -2, 182), closed=False), 12, '#FFD56B')
    p.rod(path('M', *at(-4.02, 1.6), 'L', *at(-4.02, -2.72)), 12, '#FFD56B')
    p.rod(path('M', *at(4.78, 1.6), 'L', *at(4.78, -5.6)), 12, '#FFD56B')
    p.rod(path('M', *at(4.02, 1.62), 'L', *at(3.72, 3.5)), 9, STEEL); p.solid(oval(*at(4.02, 1.62), 11), GOLD, 3)
    p.save('2-table.svg', middle=(960, 540))

def glass():
    """Rails, bolts and the reflections of the room."""
    p = part(440, 0, 1050, 1080)
    with p.inside(outline(.3)):
        for a, w in ((-3.2, 1.5), (-1.3, .34), (2.6, .8)):
            p.fill(way([(a - 2.4, -5.6), (a + 1.6, 5), (a + 1.6 + w, 5), (a - 2.4 + w, -5.6)], 1), '#FFFFFF', .075)
    for i in range(15):
        x, y = arch(.5, 0, 180, 14)[i]; p.bulb(x, y, 8, True, (LEMON, ICE, '#FFFFFF')[i % 3])
    for s, x in ((-1, -4.5), (1, 5.25)):
        for y in range(5): p.bulb(*at(x, .6 - y * 1.2), 8, True, (LEMON, ICE, '#FFFFFF')[y % 3])
    p.save('3-glass.svg', middle=(960, 540))

def bumper(name, colour, r):
    p = Picture(2 * r + 60, 2 * r + 66, origin=(r + 30, r + 30))
    p.fill(oval(7, 13, r + 5), NIGHT, .38); p.solid(oval(0, 7, r + 3), darker(colour, .5), 4)
    p.solid(oval(0, 0, r + 3), '#FFF6EC', 6, shade=.2); p.solid(oval(0, 0, r * .8), colour, r * .16, shade=.3)
    with p.inside(oval(0, 0, r * .8)):
        for k, o in ((-.42, .26), (.12, .2), (.5, .24)): p.fill(oval(r * .2, r * k, r, r * .1), darker(colour, .5), o)
    p.solid(star(0, 0, r * .42, .56), '#FFF3C0', 3); p.gloss(-r * .62, -r * .66, r * .6, r * .46, .85)
    p.save(name + '.svg', centre=(0, 0))

def glows():
    """Glows in white: each lies over a part that was hit, in its colour."""
    p = Picture(240, 240, origin=(120, 120))
    p.glow(0, 0, 118, colour='#FFFFFF', opacity=.95); p.line(oval(0, 0, 58), '#FFFFFF', 8, .95); p.fill(star(0, 0, 34, .56), '#FFFFFF')
    p.save('glow.svg', centre=(0, 0))
    p = Picture(250, 320, origin=(95, 130)); tri = sling_shape()
    for w, o in ((46, .1), (32, .14), (20, .22), (10, .6)): p.line(tri, '#FFFFFF', w, o)
    p.fill(tri, '#FFFFFF', .6); p.save('sling-glow.svg', centre=(0, 0))

def sling_shape(): return polygon([(-42, -92), (-42, 34), (60, 94)], [20, 22, 16])

def sling():
    p = Picture(170, 240, origin=(70, 115)); shape = sling_shape()
    with p.moved(6, 12): p.fill(shape, NIGHT, .38)
    p.solid(shape, '#FF5BA6', 12, shade=.3); p.line(shape, '#FFF6EC', 9); p.solid(heart(-14, 12, 22), '#FFE0A0', 4)
    for x, y in ((-36, -78), (-34, 28), (48, 82)): p.solid(oval(x, y, 11), GOLD, 3)
    p.save('sling.svg', centre=(0, 0))

def post():
    p = Picture(90, 96, origin=(45, 45))
    p.fill(oval(4, 8, 30), NIGHT, .34); p.solid(oval(0, 4, 28), '#C97A12', 3); p.solid(oval(0, 0, 28), '#FFC93F', 5)
    p.solid(star(0, 0, 17, .56), '#FF5BA6', 3); p.gloss(-18, -20, 16, 12, .9)
    p.save('post.svg', centre=(0, 0))

def lever():
    p = Picture(210, 80, origin=(34, 36))
    shape = path('M', 0, -24, 'C', 50, -22, 110, -14, 150, -12, 'C', 166, -11, 166, 13, 150, 13, 'C', 110, 16, 50, 24, 0, 25, 'C', -32, 25,
                 -32, -24, 0, -24, 'Z')
    with p.moved(5, 11): p.fill(shape, NIGHT, .36)
    with p.moved(0, 5): p.fill(shape, '#A51F63')
    p.solid(shape, '#FF5BA6', 8, light=.4, shade=.2); p.line(path('M', 34, -9, 'C', 80, -7, 120, -4, 142, -3), '#FFFFFF', 5, .6)
    p.solid(oval(0, 0, 14), GOLD, 4); p.fill(oval(-4, -4, 5, 4), '#FFFFFF', .8)
    p.save('lever.svg', joint=(0, 0), tip=(150, 0))

def ball():
    p = Picture(64, 68, origin=(32, 32))
    p.fill(oval(5, 8, 25), NIGHT, .36)
    p.fill(oval(0, 0, 25), p.gradient([(0, '#FFFFFF'), (.3, '#E7EAFB'), (.68, '#9AA0D0'), (1, '#5A5E9C')], .36, .3, .72, round=True))
    p.fill(oval(4, 17, 13, 5), '#BFEFFF', .6); p.gloss(-17, -19, 17, 13, .95)
    p.save('ball.svg', centre=(0, 0))

def plunger():
    p = Picture(70, 210, origin=(35, 20))
    for i in range(7): p.rod(path('M', -17, 22 + i * 15, 'L', 17, 28 + i * 15), 7, STEEL)
    p.solid(rounded(-5, 10, 10, 180, 4), STEEL, 2, True); p.solid(rounded(-25, -4, 50, 20, 9), '#FF5BA6', 5)
    p.save('plunger.svg', centre=(0, 0))

def arrow():
    """An arrow in white, to be lit in a row."""
    p = Picture(80, 66, origin=(40, 33)); shape = polygon([(-30, 20), (0, -22), (30, 20), (0, 8)], 7)
    p.fill(shape, '#FFFFFF'); p.save('arrow.svg', centre=(0, 0))

def board():
    p = Picture(260, 400, origin=(130, 0))
    for s in (-1, 1): p.rod(path('M', s * 70, -4, 'L', s * 70, 50), 8, GOLD)
    p.solid(rounded(-112, 36, 224, 344, 40), '#4E7DF2', 13); p.fill(rounded(-92, 56, 184, 304, 26), [(0, '#1B0C48'), (1, '#3E2486')])
    p.solid(star(0, 104, 40, .56), LEMON, 6); p.line(path('M', -64, 250, 'L', 64, 250), ICE, 3, .5)
    p.gloss(-100, 46, 44, 40, .4); p.save('board.svg', hang=(0, 0), score=(0, 192), time=(0, 306))

def all_pinball():
    to('pinball'); room(); table(); glass()
    for name, colour, r in (('bumper-pink', '#FF5BA6', 52), ('bumper-sun', '#FFB52E', 52), ('bumper-mint', '#34CDB8', 52),
                            ('bumper-small', '#9B7BFF', 34)):
        bumper(name, colour, r)
    glows(); sling(); post(); lever(); ball(); plunger(); arrow(); board(); write_pieces()

if __name__ == '__main__': all_pinball()

"""Signs that point at things: the way into a game, the doll that has been chosen, and where a finger has tapped the floor."""
import sys; sys.path.append(sys.path[0] + '/../kit')
from draw import *
Picture.folder = ART / 'signs'

LEAF, NIGHT = '#22B45C', '#3B1F63'


def drop(r, tip):
    """A round head over a point at 0, 0."""
    y = -tip
    return path('M', 0, 0, 'C', -r * .18, -r * .34, -r, y + r * 1.02, -r, y, 'C', -r, y - r * K, -r * K, y - r, 0, y - r,
                'C', r * K, y - r, r, y - r * K, r, y, 'C', r, y + r * 1.02, r * .18, -r * .34, 0, 0, 'Z')


def game_pin():
    p = Picture(180, 220, origin=(90, 208))
    with p.moved(0, 8): p.fill(drop(78, 122), PLUM, .22)
    p.fill(drop(80, 118), NIGHT)
    with p.moved(0, -9): p.solid(drop(71, 109), LEAF, 10, light=.34)
    p.fill(oval(0, -118, 57), darker(LEAF, .3))
    p.fill(oval(0, -118, 53), [(0, '#FFFFFF'), (1, '#FFF3E0')])
    p.gloss(-62, -178, 52, 34, .8)
    p.save('game-pin.svg', foot=(0, 0), inside=(0, -118))


def game_ring():
    p = Picture(360, 130, origin=(180, 65))
    p.glow(0, 0, 178, 64, '#E8FF9A', 1)
    p.fill(oval(0, 0, 136, 44), '#7CF29B', .34)
    p.line(oval(0, 0, 136, 44), '#0F8A4B', 17, .85)
    p.line(oval(0, 0, 136, 44), '#F4FFE8', 9)
    p.save('game-ring.svg', centre=(0, 0))


def chosen():
    """Light behind and below the doll that the child has chosen."""
    p = Picture(300, 110, origin=(150, 55))
    p.glow(0, 0, 148, 54, '#FFE36B', .95)
    p.line(oval(0, 0, 104, 31), '#B0307E', 13, .75)
    p.line(oval(0, 0, 104, 31), '#FFD23F', 8)
    p.save('chosen.svg', centre=(0, 0))


def tapped():
    p = Picture(260, 96, origin=(130, 48))
    p.glow(0, 0, 128, 46, '#FFFFFF', .9)
    p.line(oval(0, 0, 100, 31), '#D42D79', 16, .8)
    p.line(oval(0, 0, 100, 31), '#FFFFFF', 9)
    p.save('tapped.svg', centre=(0, 0))


def padlock():
    p = Picture(150, 180, origin=(75, 90))
    hoop = path('M', -34, -4, 'L', -34, -30, 'C', -34, -74, 34, -74, 34, -30, 'L', 34, -4)
    p.line(hoop, NIGHT, 30)
    p.fill(rounded(-62, -22, 124, 102, 28), NIGHT)
    p.line(hoop, '#D9CDEB', 18)
    with p.moved(-3, -2): p.line(hoop, '#FFFFFF', 6)
    p.solid(rounded(-55, -15, 110, 88, 22), '#FFC53A', 10)
    p.fill(oval(0, 20, 13), NIGHT)
    p.fill(taper(0, 22, 10, 18, 30, 4), NIGHT)
    p.gloss(-46, -8, 44, 26)
    p.save('padlock.svg', centre=(0, 0))


def first_there():
    """An arrow to the right, at the thing that comes first."""
    p = Picture(190, 160, origin=(95, 80))
    arrow = lambda g: polygon([(-72 - g, -27 - g), (6 - g * .4, -27 - g), (6 - g * .4, -62 - g * 1.6), (78 + g * 1.5, 0),
                               (6 - g * .4, 62 + g * 1.6), (6 - g * .4, 27 + g), (-72 - g, 27 + g)], 13 + g * .6)
    p.fill(arrow(8), NIGHT)
    p.solid(arrow(0), '#FFC53A', 9)
    p.save('first-there.svg', centre=(0, 0))


def scissors(p):
    for s in (1, -1):
        with p.moved(0, 0, flip=s < 0):
            p.line(path('M', -16, 20, 'L', 17, -38), '#FFFFFF', 11)
            p.line(oval(-22, 27, 13, 13), '#FFFFFF', 9)


def gamepad(p):
    p.fill(curve([(-30, -22), (0, -17), (30, -22), (46, -4), (48, 26), (36, 32), (20, 14), (-20, 14), (-36, 32), (-48, 26), (-46, -4)],
                 swing=.9), '#FFFFFF')
    p.line(path('M', -30, -3, 'L', -14, -3, 'M', -22, -11, 'L', -22, 5), VIOLET, 6)
    for x, y in ((17, -10), (27, -2), (17, 5)): p.fill(oval(x, y, 4.4), VIOLET)


def waves(p):
    for y in (-23, 2, 27): p.line(curve([(-42 + i * 10.5, y - 7 * math.sin(i * math.pi / 2)) for i in range(9)], False), '#FFFFFF', 10.5)


def flower(p):
    for i in range(5):
        a = i * math.tau / 5
        p.fill(oval(math.sin(a) * 23, -math.cos(a) * 23, 17), '#FFFFFF')
    p.fill(oval(0, 0, 12), SUN)


def cone(p):
    p.fill(polygon([(-25, 0), (25, 0), (0, 48)], 6), '#FFE1A8')
    for x, y, r in ((-16, -9, 17), (16, -9, 17), (0, -26, 18)): p.fill(oval(x, y, r), '#FFFFFF')


def floors():
    """One badge for each floor, in the colours of the main menu. The number is put on it."""
    for i, (colour, symbol) in enumerate((('#F0457F', scissors), ('#7A5BE6', gamepad), ('#1FA9DD', waves), ('#35B45F', flower),
                                          ('#FF8A3D', cone))):
        p = Picture(160, 168, origin=(80, 80))
        p.fill(oval(2, 9, 70), PLUM, .25)
        p.fill(oval(0, 5, 70), darker(colour, .4))
        p.fill(oval(0, 0, 70), '#FFFFFF')
        p.solid(oval(0, 0, 62), colour, 9)
        symbol(p)
        p.gloss(-46, -50, 44, 26, .6)
        p.save('floor-%d.svg' % (i + 1), centre=(0, 0))


def hanger():
    """A hanger for a garment, at the doll's own size: 0, 0 lies between its shoulders."""
    p = Picture(240, 150, origin=(120, 116))
    p.line(path('M', 0, -44, 'C', 0, -64, 22, -62, 20, -80, 'C', 18, -100, -16, -100, -16, -80), '#A9783F', 9)
    p.line(path('M', 0, -46, 'L', 84, 6, 'M', 0, -46, 'L', -84, 6), '#9A6632', 19)
    p.line(path('M', 0, -48, 'L', 83, 3, 'M', 0, -48, 'L', -83, 3), '#D99A58', 13)
    p.save('hanger.svg', centre=(0, 0))


def legs():
    """What photographs of shoes show: the legs in them fade out upwards."""
    p = Picture(100, 100, origin=(50, 50))
    p.fill(sheet(-50, -50, 100, 100), [(.02, '#FFFFFF', 0), (.2, '#FFFFFF', 1)])
    p.save('legs.svg', centre=(0, 0), goes_on=True)


def ball(p, x, y, r):
    p.solid(oval(x, y, r), '#B9C4E6', 3)
    p.fill(oval(x - r * .3, y - r * .35, r * .34), '#FFFFFF')


def falling_blocks(p):
    for x, y in ((-29, 15), (0, 15), (29, 15), (0, -14)):
        p.solid(rounded(x - 13.5, y - 13.5, 27, 27, 6), VIOLET, 4)
        p.fill(oval(x, y, 5), '#FFFFFF', .8)


def connect_pair(p):
    p.line(path('M', -22, 16, 'L', 22, -16), GOLD, 11)
    for x, y in ((-22, 17), (22, -17)):
        for s in (-10, 10): p.solid(oval(x + s, y - 16, 8.5), '#4CC35B', 3)
        p.solid(oval(x, y, 22, 20), '#4CC35B', 4)
        for s in (-10, 10): p.fill(oval(x + s, y - 16, 4), NIGHT)
        p.line(path('M', x - 9, y + 3, 'C', x - 5, y + 10, x + 5, y + 10, x + 9, y + 3), NIGHT, 3.5)


def air_hockey(p):
    p.solid(oval(-11, 10, 31), PINK, 5)
    p.fill(oval(-11, 10, 18), darker(PINK, .3))
    p.solid(oval(-11, 6, 14), lighter(PINK, .25), 4)
    p.solid(oval(28, -26, 15), GOLD, 4)
    p.fill(star(28, -26, 8), '#FFFFFF')


def pinball(p):
    p.line(path('M', -27, 5, 'L', 25, 27), darker(PINK, .3), 22)
    p.line(path('M', -27, 3, 'L', 25, 25), PINK, 17)
    p.fill(oval(-27, 3, 6), '#FFFFFF')
    ball(p, 15, -19, 17)


def pachinko(p):
    for x, y in ((-30, -30), (0, -38), (30, -30)): p.solid(oval(x, y, 5.5), GOLD, 2)
    ball(p, -13, -13, 12)
    ball(p, 14, -17, 12)
    p.solid(taper(0, -1, 72, 46, 40, 9), '#EE3F5C', 5)
    p.fill(star(0, 19, 13), SUN)


def arcade_games():
    """Signs for the pins over the machines of the game room."""
    for game in (falling_blocks, connect_pair, air_hockey, pinball, pachinko):
        p = Picture(100, 100, origin=(50, 50))
        game(p)
        p.save('game-%s.svg' % game.__name__.replace('_', '-'), centre=(0, 0))


for draw in (arcade_games, hanger, legs, floors, padlock, first_there, game_pin, game_ring, chosen, tapped): draw()
write_pieces()

"""The rooms in which a game is chosen: the cards are bays of the game room, and shelves of the juice bar."""
import sys; sys.path.append(sys.path[0] + '/../kit')
from draw import *
Picture.folder = ART / 'choosing'

HOT, ICE, LEMON = '#FF5BB4', '#4BE3FF', '#FFD84F'


def bay(number, light, frame):
    """A lit bay in which a machine stands. (0, 0) is the middle of its floor."""
    p = Picture(276, 470, origin=(138, 446))
    p.floor_shadow(0, 0, 132, 18, .6)
    p.solid(rounded(-130, -434, 260, 440, 62), frame, 12)
    room = rounded(-110, -412, 220, 396, 46)
    p.fill(room, [(0, '#1B0C48'), (.6, mix('#4A2BA0', light, .16)), (1, mix('#5B34B8', light, .3))])
    with p.inside(room):
        p.glow(0, -400, 150, 120, light, .5)
        p.fill(path('M', -30, -420, 'L', 30, -420, 'L', 104, -40, 'L', -104, -40, 'Z'), [(0, light, .42), (1, light, .04)])
        p.fill(sheet(-110, -74, 220, 70), [(0, '#6E4BD0'), (1, '#3A2190')])
        p.glow(0, -44, 100, 22, light, .75)
    p.neon(rounded(-108, -410, 216, 392, 44), light, 5, glow=.7)
    for i in range(7):
        p.bulb((i - 3) * 30, -424 + abs(i - 3) // 3 * 3, 6, True, '#FFE08A')
    p.solid(rounded(-134, -16, 268, 26, 10), lighter(frame, .25), 6)
    p.save('bay-%d.svg' % number, foot=(0, 0))


def shelf():
    """A lit shelf with one dish. It can be made larger, so that several fill a wall."""
    p = Picture(250, 250)
    p.fill(rounded(6, 10, 240, 238, 32), PLUM, .3)
    p.solid(rounded(2, 2, 244, 240, 32), '#FF8A4C', 11)
    inside = rounded(18, 18, 212, 186, 20)
    p.fill(inside, [(0, '#FFE9B0'), (.55, '#FFF7DF'), (1, '#FFD79A')])
    with p.inside(inside):
        p.fill(sheet(18, 18, 212, 20), [(0, '#C9566A', .4), (1, '#C9566A', 0)])
        p.fill(sheet(18, 180, 212, 24), [(0, '#B8607A', 0), (1, '#B8607A', .3)])
    p.line(inside, '#FFFFFF', 3, .7)
    p.solid(rounded(8, 200, 232, 26, 12), '#36BFB4', 7)
    p.save('shelf.svg', slices=[56, 60, 56, 60])


def edge():
    """The step before the bays, which goes on to both sides."""
    p = Picture(240, 64)
    p.fill(sheet(0, 0, 240, 26), [(0, '#8A63E8'), (1, '#6A45CC')]); p.fill(sheet(0, 24, 240, 34), [(0, '#45279E'), (1, '#2B1570')])
    p.fill(sheet(0, 56, 240, 8), [(0, PLUM, .5), (1, PLUM, 0)])
    p.line(path('M', -10, 27, 'L', 250, 27), HOT, 10, .3); p.line(path('M', -10, 27, 'L', 250, 27), '#FFD0EA', 4)
    for x in (30, 90, 150, 210): p.bulb(x, 43, 5, True, (LEMON, ICE)[x // 60 % 2])
    p.save('step.svg', goes_on=True)


bay(1, HOT, '#7A4BE0'); bay(2, ICE, '#D9459A'); bay(3, LEMON, '#3F6BE0')
shelf(); edge()
write_pieces()

"""The game room with the glowing table, seen from above, and all that moves on it."""
from common import *

FIELD = (330, 386, 1260, 572)                       # the ice: x, y, width, height
RIM, GOAL = 70, 260                                 # around the ice; the opening of a goal
MIDDLE = FIELD[1] + FIELD[3] / 2

def wall():
    p = stage(); game_room(p, [(-130, LIME), (60, ORANGE), (1860, ICE), (2050, HOT)], [(258, 190, star(0, 0, 54), LEMON), (1662, 190, heart(0, 4, 40), HOT)])
    p.glow(960, 720, 1050, 520, '#8FD8FF', .34)                                                                       # the table's light
    p.save('1-room.svg', middle=(960, 540))

def table():
    x, y, w, h = FIELD; p = part(190, 300, 1540, 780)
    outer = oblong(x - RIM, y - RIM, w + 2 * RIM, h + 2 * RIM, 92)
    p.fill(oval(960, y + h + RIM + 20, w * .6, 60), p.gradient([(0, '#12083C', .7), (.6, '#12083C', .4), (1, '#12083C', 0)], .5, .5, .5, round=True))
    with p.moved(0, 38): p.solid(outer, '#3443B8', 10, shade=.5)
    p.solid(outer, '#4E7DF2', 16, light=.22, shade=.3)
    p.neon(oblong(x - RIM + 22, y - RIM + 22, w + 2 * RIM - 44, h + 2 * RIM - 44, 72), '#8FE9FF', 5, glow=.8)
    for i in range(13):                                                                                              # screws of gold on the long rims
        for b in (y - 33, y + h + 33):
            if i % 3 == 0: p.solid(star(x + 40 + i * (w - 80) / 12, b, 15, .54), (LEMON, HOT, LEMON, ICE, LEMON)[i // 3], 3)
    ice = oblong(x, y, w, h, 46)
    with p.moved(0, -5): p.fill(oblong(x - 6, y - 6, w + 12, h + 12, 50), '#22369E')
    p.fill(ice, p.gradient([(0, '#FFFFFF'), (.55, '#E3F6FF'), (1, '#B4E0FB')], .5, .45, .7, round=True))
    with p.inside(ice):
        p.fill(rounded(x, y, w / 2, h, .1), p.gradient([(0, '#FFC4E0', .75), (1, '#FFE3F0', 0)], 0, 0, 1, 0)); p.fill(rounded(x + w / 2, y, w / 2, h, .1), p.gradient([(0, TEAL, 0), (1, TEAL, .26)], 0, 0, 1, 0))
        row = p.define('<path id="@" d="%s"/>' % ' '.join(oval(x + 21 + i * 42, y + 21, 2.6) for i in range(w // 42)))
        for i in range(h // 42 + 1):
            p.body.append('<use xlink:href="#%s" transform="translate(0 %d)" fill="#7FB6DF" fill-opacity=".55"/>' % (row, i * 42))
        p.line(path('M', 960, y, 'L', 960, y + h), '#FF7FBF', 9, .8)
        p.line(oval(960, MIDDLE, 104), '#FF7FBF', 9, .8)
        for side, c in ((-1, '#FF7FBF'), (1, '#3FC7BC')): p.line(oval(960 + side * w / 2, MIDDLE, 168), c, 9, .75)
        p.solid(star(960, MIDDLE, 58, .56), '#FF9CCB', 5, light=.5, shade=.1)
        p.fill(rounded(x, y, w, 22, .1), [(0, '#3A5BB8', .34), (1, '#3A5BB8', 0)]); p.fill(rounded(x, y, 18, h, .1), p.gradient([(0, '#3A5BB8', .26), (1, '#3A5BB8', 0)], 0, 0, 1, 0))
        p.fill(polygon([(x + 190, y + h), (x + 440, y), (x + 560, y), (x + 310, y + h)], 1), '#FFFFFF', .3); p.fill(polygon([(x + 350, y + h), (x + 600, y), (x + 630, y), (x + 380, y + h)], 1), '#FFFFFF', .3)
    for side in (-1, 1):                                                                                              # the goals' slots
        a = 960 + side * (w / 2 + 24)
        p.fill(rounded(a - 34, MIDDLE - GOAL / 2 - 6, 68, GOAL + 12, 22), '#1A1460'); p.fill(rounded(a - 28, MIDDLE - GOAL / 2, 56, GOAL, 18), p.gradient([(0, '#0E0A40'), (1, '#3A33A0')], 0 if side < 0 else 1, 0, 1 if side < 0 else 0, 0))
    p.save('2-table.svg', middle=(960, 540), field=[x, y, w, h], goals=[(x, MIDDLE), (x + w, MIDDLE)])

def goal():
    """White: it takes the colour of its side, and flashes."""
    p = Picture(110, 320, origin=(70, 160))
    p.neon(path('M', 14, -GOAL / 2 - 8, 'L', -26, -GOAL / 2 - 8, 'C', -46, -GOAL / 2 - 8, -46, -GOAL / 2 - 8, -46, -GOAL / 2 + 16, 'L', -46, GOAL / 2 - 16, 'C', -46, GOAL / 2 + 8, -46, GOAL / 2 + 8, -26, GOAL / 2 + 8, 'L', 14, GOAL / 2 + 8), '#FFFFFF', 10, glow=.8)
    p.save('goal.svg', centre=(0, 0))

def mallet(name, colour):
    p = Picture(170, 180, origin=(85, 95))
    p.fill(oval(9, 14, 64, 62), '#2B3F94', .32)
    p.solid(oval(0, 6, 60), darker(colour, .42), 4); p.solid(oval(0, 0, 60), colour, 9, shade=.16); p.fill(oval(0, 1, 45), p.gradient([(0, darker(colour, .2)), (1, lighter(colour, .12))], .3, 0, .7, 1))
    p.fill(oval(5, 4, 32), PLUM, .28)
    knob = path('M', -28, -24, 'L', -28, 2, 'C', -28, 18, -15, 28, 0, 28, 'C', 15, 28, 28, 18, 28, 2, 'L', 28, -24, 'Z')
    p.fill(knob, p.gradient([(0, lighter(colour, .5)), (.3, colour), (1, darker(colour, .45))], 0, 0, 1, 0))
    p.solid(oval(0, -24, 28, 27), lighter(colour, .35), 6, shade=.08); p.gloss(-18, -42, 24, 18, .9); p.gloss(-49, -34, 26, 34, .6)
    p.save(name + '.svg', centre=(0, 0))

def puck():
    p = Picture(104, 108, origin=(52, 52))
    p.fill(oval(6, 10, 38, 37), '#2B3F94', .32)
    p.solid(oval(0, 6, 36), '#E8772C', 4); p.solid(oval(0, 0, 36), '#FFC93F', 6, shade=.14); p.line(oval(0, 0, 25), '#FFF0B0', 3, .9)
    p.solid(star(0, 1, 19, .56), '#FF8A4A', 3); p.gloss(-25, -26, 22, 18, .9)
    p.save('puck.svg', centre=(0, 0))

def board():
    """The score hangs over the middle: pink counts the left side's goals, teal the right side's."""
    p = Picture(470, 260, origin=(235, 0))
    for s in (-1, 1): p.rod(path('M', s * 150, -4, 'L', s * 150, 60), 9, GOLD)
    p.solid(rounded(-206, 44, 412, 176, 44), '#F0509F', 13); p.fill(rounded(-182, 66, 364, 130, 28), [(0, '#1B0C48'), (1, '#3E2486')])
    for s, c in ((-1, HOT), (1, '#3FD9CC')): p.fill(rounded(s * 96 - 70, 78, 140, 106, 20), c, .2); p.line(rounded(s * 96 - 70, 78, 140, 106, 20), c, 4, .9)
    for y in (112, 150): p.solid(oval(0, y, 9), LEMON, 2)
    for i in range(9): p.bulb(-176 + i * 44, 55, 6, True, LEMON)
    p.gloss(-190, 54, 60, 40, .4)
    p.save('board.svg', hang=(0, 0), left=(-96, 131), right=(96, 131))

def all_air_hockey():
    to('airhockey'); wall(); table(); goal(); mallet('mallet-pink', '#FF5BA6'); mallet('mallet-teal', '#2FC7BF'); puck(); board(); write_pieces()

if __name__ == '__main__': all_air_hockey()

"""The game room with the glowing table, seen from above, and all that moves on it."""
from common import *

FIELD = (330, 386, 1260, 572)                       # the ice: x, y, width, height
RIM, GOAL, LAMPS = 70, 260, 36                      # around the ice; the opening of a goal; lamps in each half of the rim
MIDDLE = FIELD[1] + FIELD[3] / 2

def room():
    """Pink light comes from the left, teal from the right: each player has a side. Machines and guests stand before it."""
    p = stage(); dice = random.Random(8); horizon = 404
    p.fill(rounded(-240, 0, 2400, 420, .1), [(0, '#140B4A'), (.45, '#2E1A85'), (1, '#6A35B4')])
    for i in range(16): p.fill(rounded(-236 + i * 152, 60, 144, 330, 22), [(0, '#FFFFFF', .015), (1, '#FFFFFF', .085)])         # panels
    p.glow(420, 250, 760, 380, HOT, .5); p.glow(1500, 250, 760, 380, '#21D9E8', .46)
    for s, c in ((-1, HOT), (1, ICE)):  # neon along the wall, and signs
        p.neon(path('M', 960 + s * 1200, 318, 'L', 960 + s * 8, 318), c, 6, glow=.8)
    for x, y, shape, c in ((312, 138, star(0, 0, 50), LEMON), (1608, 138, heart(0, 4, 40), HOT), (-60, 130, heart(0, 4, 40), ICE),
                           (1990, 130, star(0, 0, 48), LIME)):
        with p.moved(x, y): p.neon(shape, c, 7, glow=.9)
    for k, c in enumerate(CANDY):  # lamps far away, out of focus
        for r, o in ((13, .3), (22, .2), (32, .13)):
            spots = [(dice.uniform(-230, 2150), dice.uniform(40, 330)) for _ in range(4)]
            p.fill(' '.join(oval(x, y, r) for x, y in spots), c, o)
            p.fill(' '.join(oval(x, y, r * .8) for x, y in spots), mix(c, '#FFFFFF', .3), o * .5)
    beam(p, 570, '#FF7FC4'); beam(p, 1350, '#5CF0EA')
    tiles(p, horizon, dice, [(0, '#4A2AA6'), (.35, '#33208A'), (1, '#1E1260')], (HOT, GRAPE, ICE), ((-130, LIME), (60, HOT), (250, LEMON),
        (1670, ICE), (1860, LEMON), (2050, HOT)))
    p.glow(960, 720, 1130, 540, '#7FD6FF', .5)                                                                        # the table's light
    p.save('1-room.svg', middle=(960, 540))

def beam(p, x, colour):
    """A spotlight on a player."""
    with p.moved(x, 0):
        p.fill(polygon([(-34, 0), (34, 0), (190, 330), (-190, 330)], 3), [(0, colour, .8), (.5, colour, .42), (1, colour, .1)])
        p.fill(polygon([(-20, 0), (20, 0), (100, 330), (-100, 330)], 3), [(0, colour, .4), (1, colour, 0)])
        p.solid(rounded(-46, -20, 92, 34, 12), '#8E7BE0', 6); p.fill(oval(0, 14, 34, 9), mix(colour, '#FFFFFF', .6))

def mist():
    """A mist over everything far away: cheaper than to tint each thing."""
    p = part(-240, 0, 2400, 460)
    p.fill(rounded(-240, 0, 2400, 460, .1), [(0, '#2A1678', .42), (.72, '#4A2AA8', .3), (1, '#5A2FB4', 0)])
    for x, c in ((500, '#FF4FA8'), (1420, '#16C8DE')): p.glow(x, 215, 640, 240, c, .22)
    p.save('haze.svg', middle=(960, 540))

def lamps(side):
    """The places of the rim's lamps on its upper (-1) or lower half, from the left goal to the right one."""
    x, y, w, h = FIELD; r, out = 90, 40; ends = [(x - out, MIDDLE + side * (GOAL / 2 + 34))]
    for end in (-1, 1):
        cx, cy = 960 + end * (w / 2 + out - r), MIDDLE + side * (h / 2 + out - r)
        turn = [(cx + end * r * math.cos(i * math.pi / 24), cy + side * r * math.sin(i * math.pi / 24)) for i in range(13)]
        ends += turn if end < 0 else turn[::-1]
    ends.append((x + w + out, ends[0][1]))
    lengths = [math.dist(a, b) for a, b in zip(ends, ends[1:])]; total = sum(lengths); spots = []
    for k in range(LAMPS):
        left, i = total * (k + .5) / LAMPS, 0
        while left > lengths[i]: left -= lengths[i]; i += 1
        (ax, ay), (bx, by) = ends[i], ends[i + 1]; t = left / lengths[i]; spots.append((ax + (bx - ax) * t, ay + (by - ay) * t))
    return spots

def lamp():
    """A lit lamp in white; the game gives it its colour."""
    p = Picture(64, 64, origin=(32, 32)); p.glow(0, 0, 31, colour='#FFFFFF', opacity=.75)
    p.fill(oval(0, 0, 11), '#FFFFFF'); p.save('lamp.svg', centre=(0, 0))

def table():
    x, y, w, h = FIELD; p = part(190, 300, 1540, 780)
    outer = oblong(x - RIM, y - RIM, w + 2 * RIM, h + 2 * RIM, 92)
    p.fill(oval(960, y + h + RIM + 20, w * .6, 60), p.gradient([(0, '#12083C', .7), (.6, '#12083C', .4), (1, '#12083C', 0)], .5, .5, .5,
                                                               round=True))
    with p.moved(0, 38): p.solid(outer, '#2B2FA0', 10, shade=.5)
    p.solid(outer, '#4468EE', 16, light=.22, shade=.3, paint=p.gradient([(0, '#FF6DB6'), (.3, '#9A62F2'), (.5, '#5B6BF6'), (.7, '#3B9BEE'),
        (1, '#25C3C9')], 0, .4, 1, .6))
    p.line(oblong(x - 38, y - 38, w + 76, h + 76, 72), '#1B1468', 34, .5)  # the groove of the lamps
    for spot in lamps(-1) + lamps(1): p.solid(oval(*spot, 10), '#7A70E6', 3)
    ice = oblong(x, y, w, h, 46)
    p.fill(oblong(x - 13, y - 13, w + 26, h + 26, 56), [(0, '#FFFFFF'), (1, '#B9C8FF')])
    p.fill(oblong(x - 5, y - 8, w + 10, h + 12, 50), '#22309A')
    p.fill(ice, p.gradient([(0, '#FF9FD2'), (.24, '#F3C6F2'), (.5, '#EDF3FF'), (.76, '#B4EAF6'), (1, '#6FDCE0')], 0, .45, 1, .55))
    with p.inside(ice):
        p.glow(960, MIDDLE, 420, 330, '#FFFFFF', .75)
        row = p.define('<path id="@" d="%s"/>' % ' '.join(oval(x + 21 + i * 42, y + 21, 2.8) for i in range(w // 42)))
        for i in range(h // 42 + 1):
            p.body.append('<use xlink:href="#%s" transform="translate(0 %d)" fill="#6A6FD0" fill-opacity=".4"/>' % (row, i * 42))
        for a, c in ((570, '#FF5BB4'), (1350, '#10B4C6')): p.glow(a, y, 210, 230, c, .5)  # both players, mirrored
        for side, c in ((-1, '#F0439A'), (1, '#12A9B4')):
            half = rounded(960 if side > 0 else x, y, w / 2, h, .1)
            p.fill(oval(960 + side * w / 2, MIDDLE, 168), c, .16)
            p.line(oval(960 + side * w / 2, MIDDLE, 168), c, 10, .85)
            with p.inside(half): p.line(oval(960, MIDDLE, 104), c, 10, .85)
        p.line(path('M', 960, y, 'L', 960, MIDDLE - 104), '#8B5BE8', 10, .85)
        p.line(path('M', 960, MIDDLE + 104, 'L', 960, y + h), '#8B5BE8', 10, .85)
        p.solid(star(960, MIDDLE, 60, .56), '#A77BFA', 5, light=.5, shade=.1)
        p.fill(rounded(x, y, w, 26, .1), [(0, '#2B2FA0', .42), (1, '#2B2FA0', 0)])
        p.fill(rounded(x, y, 18, h, .1), p.gradient([(0, '#2B2FA0', .3), (1, '#2B2FA0', 0)], 0, 0, 1, 0))
        for a, wide, o in ((190, 130, .26), (360, 34, .3), (900, 70, .16)):
            p.fill(polygon([(x + a, y + h), (x + a + 250, y), (x + a + 250 + wide, y), (x + a + wide, y + h)], 1), '#FFFFFF', o)
    for side in (-1, 1):                                                                                              # the goals' slots
        a = 960 + side * (w / 2 + 24)
        p.fill(rounded(a - 34, MIDDLE - GOAL / 2 - 6, 68, GOAL + 12, 22), '#1A1460')
        p.fill(rounded(a - 28, MIDDLE - GOAL / 2, 56, GOAL, 18), p.gradient([(0, '#0E0A40'), (1, '#3A33A0')], 0 if side < 0 else 1, 0, 1
            if side < 0 else 0, 0))
    p.save('2-table.svg', middle=(960, 540), field=[x, y, w, h], goals=[(x, MIDDLE), (x + w, MIDDLE)], upper=lamps(-1), lower=lamps(1))

def goal():
    """The light of a goal in white: it takes the colour of its side, and flashes."""
    p = Picture(110, 320, origin=(70, 160))
    p.neon(path('M', 14, -GOAL / 2 - 8, 'L', -26, -GOAL / 2 - 8, 'C', -46, -GOAL / 2 - 8, -46, -GOAL / 2 - 8, -46, -GOAL / 2 + 16,
                'L', -46, GOAL / 2 - 16, 'C', -46, GOAL / 2 + 8, -46, GOAL / 2 + 8, -26, GOAL / 2 + 8, 'L', 14, GOAL / 2 + 8),
           '#FFFFFF', 10, glow=.8)
    p.save('goal.svg', centre=(0, 0))

def mallet(name, colour):
    p = Picture(170, 180, origin=(85, 95))
    p.fill(oval(9, 14, 64, 62), '#2B3F94', .32)
    p.solid(oval(0, 6, 60), darker(colour, .42), 4); p.solid(oval(0, 0, 60), colour, 9, shade=.16)
    p.line(oval(0, 0, 57), '#FFFFFF', 4, .8)
    p.fill(oval(0, 1, 45), p.gradient([(0, darker(colour, .2)), (1, lighter(colour, .12))], .3, 0, .7, 1))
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
    for s, c in ((-1, HOT), (1, '#3FD9CC')):
        p.fill(rounded(s * 96 - 70, 78, 140, 106, 20), c, .2); p.line(rounded(s * 96 - 70, 78, 140, 106, 20), c, 4, .9)
    for y in (112, 150): p.solid(oval(0, y, 9), LEMON, 2)
    for i in range(9): p.bulb(-176 + i * 44, 55, 6, True, LEMON)
    p.gloss(-190, 54, 60, 40, .4)
    p.save('board.svg', hang=(0, 0), left=(-96, 131), right=(96, 131))

def all_air_hockey():
    to('airhockey'); room(); mist(); lamp(); table(); goal(); mallet('mallet-pink', '#FF5BA6')
    mallet('mallet-teal', '#2FC7BF'); puck(); board(); write_pieces()

if __name__ == '__main__': all_air_hockey()

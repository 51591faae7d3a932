"""The changing room behind the stage, the duel's two halves, and the winners' steps."""
from common import *

FLOOR = 236


def gown(p, x, y, c, long, s=1):
    """A gown on a hanger, in the room's shade, so that nobody tries to take it."""
    c = mix(c, '#8A5CB0', .16)
    with p.moved(x, y, 0, s):
        p.line(path('M', 0, 0, 'C', 14, -20, -8, -34, -8, -14), GOLD, 5); p.line(path('M', -34, 16, 'L', 0, 0, 'L', 34, 16), '#D9A36B', 7)
        low = 150 + 90 * long
        p.cloth(path('M', -34, 16, 'C', -20, 36, 20, 36, 34, 16, 'L', 38, 44, 'C', 32, 70, 28, 80, 28, 92, 'C', 40, 120, 58, 150, 68, low,
                     'C', 30, low + 16, -30, low + 16, -68, low, 'C', -58, 150, -40, 120, -28, 92, 'C', -28, 80, -32, 70, -38, 44, 'Z'), c,
                4, 8)


def bricks(p, seed=5):
    dice = random.Random(seed); groups = {}
    for j in range(15):
        for i in range(-13, 14):
            groups.setdefault(dice.choice('aabbbc'), []).append(rounded(i * 108 + j % 2 * 54 - 50, -616 + j * 58, 101, 51, 9))
    for key, paint, o in (('a', '#FFFFFF', .05), ('b', '#8FD0FF', .08), ('c', '#0B1440', .2)): p.fill(' '.join(groups[key]), paint, o)


def backstage():
    """The room backstage. Light comes from the stage, whose curtain stands open, and from the mirror's bulbs."""
    p = Picture(W, H, origin=(W / 2, H / 2)); deep, dice = '#101848', random.Random(4)
    p.fill(sheet(-W / 2, -H / 2, W, H), [(0, '#1A1B66'), (.4, '#2C3A9C'), (.7, '#4A56BE')]); bricks(p)
    p.glow(-640, -60, 620, 520, '#FF6FB0', .7); p.glow(0, -120, 560, 480, '#FF9FC0', .5); p.glow(800, -140, 520, 420, '#FF9AA8', .55)
    # the way out to the stage, with the night behind it
    x = -640
    inner = path('M', x - 190, FLOOR, 'L', x - 190, -130, 'C', x - 190, -300, x + 190, -300, x + 190, -130, 'L', x + 190, FLOOR, 'Z')
    p.solid(path('M', x - 222, FLOOR, 'L', x - 222, -136, 'C', x - 222, -346, x + 222, -346, x + 222, -136, 'L', x + 222, FLOOR, 'Z'),
            VIOLET, 14)
    p.fill(inner, [(0, '#2A1466'), (.5, '#A83FA8'), (1, '#FF8FB0')])
    with p.inside(inner):
        p.fill(' '.join(oval(x + dice.uniform(-180, 180), dice.uniform(-250, 0), dice.choice((1.6, 2.2, 3))) for _ in range(40)),
               '#FFFFFF', .9)
        for i, (w, h) in enumerate(((70, 120), (58, 180), (80, 96), (62, 150), (74, 110), (60, 170))):
            q = x - 200 + i * 68; p.fill(rounded(q, FLOOR - 60 - h, w, h + 60, 8), '#4A2A94')
            p.fill(' '.join(rounded(q + 10 + k * 18, FLOOR - 48 - h + r * 28, 9, 13, 2) for k in range(3) for r in range(int(h // 30))
                            if (i + k * 2 + r) % 3), '#FFE08A', .9)
        for a, c in ((-150, '#FFF3B0'), (-40, '#8FF0FF'), (90, '#FFB0E0')):
            p.fill(polygon([(x + a * .3 - 5, -290), (x + a * .3 + 5, -290), (x + a + 66, FLOOR), (x + a - 66, FLOOR)], 1),
                   [(0, c, .75), (1, c, .1)])
        p.fill(path('M', x - 90, FLOOR, 'L', x + 90, FLOOR, 'L', x + 40, FLOOR - 76, 'L', x - 40, FLOOR - 76, 'Z'),
               [(0, '#FFD9E8'), (1, '#FF6FA8')])
        for m in (-1, 1):
            p.cloth(path('M', x + m * 200, -320, 'L', x + m * 30, -320, 'C', x + m * 70, -180, x + m * 120, -90, x + m * 150, -20,
                         'C', x + m * 140, 80, x + m * 136, 160, x + m * 130, FLOOR + 10, 'L', x + m * 200, FLOOR + 10, 'Z'), '#F0357E', 4,
                    9, m * 10)
            p.solid(rounded(x + m * 168 - 34, -34, 68, 18, 8), GOLD, 4)
    for i in range(6): p.bulb(x - 206, 200 - i * 62, 10); p.bulb(x + 206, 200 - i * 62, 10)
    p.solid(star(x, -304, 42), SUN, 7)
    # ropes with their weights, and posters of other evenings
    for q, low in ((-960, 40), (-930, -60), (-900, 90), (372, -250), (396, -190)):
        p.line(path('M', q, -H / 2, 'L', q, low), '#E8B98A', 6, .8); p.solid(rounded(q - 14, low, 28, 62, 9), '#8A5A9E', 5, True)
    for q, y, w, h, c, t, sign in ((560, -350, 150, 200, '#F0417C', -3, star(0, -10, 46)),
                                   (740, -368, 140, 186, '#2FB0B4', 2, heart(0, -6, 34)),
                                   (920, -350, 150, 200, '#FF9A3C', -2, star(0, -10, 46, .4, 8)), (-1130, -230, 170, 220, '#8F5CF0', 2,
                                   heart(0, -6, 40))):
        with p.moved(q, y, t):
            p.fill(rounded(-w / 2 + 7, -h / 2 + 12, w, h, 6), deep, .5); p.solid(rounded(-w / 2, -h / 2, w, h, 6), c, 5)
            p.glow(0, -10, w * .46, h * .4, '#FFF3C0', .8); p.solid(sign, '#FFF6DC', 4)
            p.fill(rounded(-w * .34, h * .3, w * .68, 9, 4) + ' ' + rounded(-w * .22, h * .38, w * .44, 7, 3), '#FFF6DC', .9)
    # the great mirror behind the doll
    p.fill(rounded(-276, -396, 568, 670, 60), deep, .5); p.glow(0, -90, 470, 520, '#FFD98A', .55)
    p.solid(rounded(-290, -420, 580, 660, 62), '#FF8FB4', 15); pane = rounded(-246, -376, 492, 580, 34)
    p.fill(pane, [(0, '#7286E6'), (.45, '#B89CF0'), (.84, '#FFC4C0'), (.85, '#C9728F'), (1, '#E89A94')])
    with p.inside(pane):
        for i in range(16):
            lamp = oval(math.sin(i * 2.4) * 226, -366 + i * .618 % 1 * 260, 12 + i * 7 % 18)
            p.fill(lamp, ('#FFE9A8', '#FFB8DC', '#BFF3FF')[i % 3], .34); p.line(lamp, '#FFFFFF', 2, .3)
        p.glow(0, -70, 240, 280, '#FFF3F0', .7)
        for a, w in ((-150, 70), (-50, 22), (110, 44)):
            p.fill(polygon([(a - 120, 210), (a - 120 + w, 210), (a + 120 + w, -380), (a + 120, -380)], 1), '#FFFFFF', .16)
    for i in range(9):
        for s in (-1, 1): p.bulb(s * 268, -372 + i * 72, 14, True, '#FFE27A')
    for i in range(1, 7): p.bulb(-268 + i * 76.6, -398, 14, True, '#FFE27A')
    # a rail and boxes at the right
    p.rod(path('M', 470, -160, 'L', 1130, -160), 14, GOLD)
    for x in (470, 1130): p.rod(path('M', x, -176, 'L', x, FLOOR), 14, GOLD); p.solid(oval(x, -180, 15), SUN, 4)
    for i, (c, l) in enumerate(((TEAL, 1), (CORAL, .3), (SUN, .9), (VIOLET, .5), (PINK, 1), (SKY, .4), (MINT, .9))):
        gown(p, 524 + i * 92, -150, c, l)
    for x, w, h, c in ((560, 150, 76, '#E8467E'), (730, 120, 96, '#2FA6A8'), (880, 150, 66, '#F2A53C'), (1040, 110, 88, '#7F5CE0')):
        p.solid(rounded(x - w / 2, FLOOR - h + 8, w, h, 9), c, 7)
        p.solid(rounded(x - w / 2 - 6, FLOOR - h - 8, w + 12, 28, 9), lighter(c, .3), 5)
        p.solid(rounded(x - 9, FLOOR - h + 18, 18, h - 10, 3), WHITE, 2)
    for x in (-1130, 1240):                                                     # travelling trunks
        p.solid(rounded(x - 110, 70, 220, 172, 14), '#A8563F', 9)
        p.solid(rounded(x - 116, 60, 232, 34, 10), '#C9783F', 6)
        [p.solid(rounded(x + k - 10, 64, 20, 176, 5), GOLD, 3) for k in (-70, 70)]; p.solid(star(x, 166, 30), SUN, 4)
        for k, c in enumerate((SUN, PINK, TEAL)):
            p.solid(oval(x - 50 + k * 50, 46 - k % 2 * 8, 40, 20), c, 5); p.solid(oval(x - 50 + k * 50, 32 - k % 2 * 8, 24, 20), c, 5)
    # the bridge with its lamps
    p.fill(sheet(-W / 2, -H / 2, W, 60), deep, .6)
    p.rod(path('M', -W / 2, -H / 2 + 54, 'L', W / 2, -H / 2 + 54), 12, '#6F7FD0')
    p.rod(path('M', -W / 2, -H / 2 + 100, 'L', W / 2, -H / 2 + 100), 12, '#6F7FD0')
    p.line(path('M', -W / 2, -H / 2 + 100, *[v for k in range(1, 41) for v in ('L', -W / 2 + k * 65, -H / 2 + (54 if k % 2 else 100))]),
           '#4A58A8', 6)
    # floor
    p.fill(sheet(-W / 2, FLOOR, W, H / 2 - FLOOR), [(0, '#3A2458'), (.4, '#7A3F66'), (1, '#B86A6A')])
    y, high = FLOOR, 44
    for row in range(6):
        p.line(path('M', -W / 2, y, 'L', W / 2, y), deep, 3, .45)
        for i in range(-7, 8):
            x = (i + row % 2 * .5) * 340 * (1 + row * .16); p.line(path('M', x, y, 'L', x * 1.05, min(H / 2, y + high)), deep, 3, .35)
        y, high = min(H / 2, y + high), high * 1.3
    p.fill(polygon([(-830, FLOOR), (-450, FLOOR), (-330, H / 2), (-1120, H / 2)], 1), [(0, '#FF8FC0', .75), (1, '#FF8FC0', .1)])
    p.glow(0, FLOOR + 120, 620, 170, '#FFD09A', .55)
    p.contact(-W / 2, FLOOR, W, 44, .34)
    p.save('backstage-room.svg', corner=(-960, -540), swings=[(-340, -520), (372, -520), (980, -520)], nods=[(-560, 386)])

    # a spotlight
    p = Picture(150, 210, origin=(75, 10)); p.glow(0, 140, 74, 62, '#FFE9A0', .9); p.rod(path('M', 0, -4, 'L', 0, 40), 9, '#6F7FD0')
    p.solid(polygon([(-26, 36), (26, 36), (46, 126), (-46, 126)], 12), '#3A3F94', 7)
    p.solid(rounded(-52, 118, 104, 20, 9), '#F0417C', 5)
    p.fill(oval(0, 138, 42, 11), p.gradient([(0, '#FFFFFF'), (1, '#FFE28A')], .5, .5, .6, round=True))
    p.save('backstage-swings.svg', hang=(0, 0))

    p = Picture(190, 270, origin=(95, 250)); p.floor_shadow(8, 2, 82, 14, .55); c = '#FFF6F2'      # the magician's rabbit
    for k in (-1, 1):
        p.solid(curve([(k * 14, -170), (k * 18, -220), (k * 34, -240), (k * 46, -216), (k * 38, -166)]), c, 6)
        p.fill(curve([(k * 22, -176), (k * 27, -212), (k * 36, -222), (k * 38, -206), (k * 32, -172)]), '#FF9FBC')
    p.solid(curve([(-50, -128), (-36, -172), (0, -184), (36, -172), (50, -128), (30, -96), (-30, -96)]), c, 8)
    [(p.fill(oval(k, -140, 7, 9), DARK), p.fill(oval(k - 2, -144, 2.8), '#FFFFFF'), p.fill(oval(k * 1.5, -122, 9, 5), '#FF9FBC', .8))
     for k in (-21, 21)]
    p.fill(oval(0, -126, 6, 4.5), '#F0417C')
    p.line(path('M', -9, -118, 'C', -6, -112, -1, -113, 0, -120, 'C', 1, -113, 6, -112, 9, -118), DARK, 3)
    p.solid(taper(0, -92, 124, 104, 92, 8), '#2A2470', 9, True); p.solid(rounded(-59, -74, 118, 22, 4), '#F0417C', 4)
    p.solid(oval(0, -92, 84, 16), '#3A3394', 6); p.fill(oval(0, -94, 58, 9), '#151046')
    [p.solid(oval(k, -96, 15, 11), c, 4) for k in (-30, 30)]
    p.save('backstage-nods.svg', foot=(0, 0))
    p = Picture(900, 250, origin=(450, 125))             # under the doll's feet
    p.fill(oval(0, 10, 430, 104), PLUM, .2); p.solid(oval(0, 0, 430, 100), '#FFF3F9', 9, shade=.1)
    p.fill(oval(0, 0, 396, 88), '#FF9EC6'); p.fill(oval(0, 0, 300, 66), '#FFC7DF')
    flat_star(p, 0, 0, 240, '#FFF3C4', .95, .24)
    p.save('rug.svg', centre=(0, 0))


def versus(p):
    points = [((210 if i % 2 else 262) * math.cos(i * math.tau / 32), (170 if i % 2 else 212) * math.sin(i * math.tau / 32))
              for i in range(32)]
    p.solid(polygon(points, 8), '#FFFBEF', 9); p.solid(polygon([(x * .86, y * .86) for x, y in points], 8), SUN, 12)
    v, s = path('M', -150, -74, 'L', -88, 76, 'L', -30, -74), path('M', 136, -50, 'C', 110, -88, 34, -86, 36, -36, 'C', 38, 14, 140, -10,
        138, 42, 'C', 136, 90, 56, 88, 26, 48)
    for c, w, d in (('#7A2A9A', 66, 8), ('#FFFFFF', 58, 0), (PINK, 38, 0)):
        for letter in (v, s):
            with p.moved(0, d): p.line(letter if c != PINK else letter, c if letter == v or c != PINK else '#3C8FE8', w)
    for letter in (v, s):
        with p.moved(-5, -7): p.line(letter, '#FFFFFF', 7, .5)


def duel():
    """The left half; the right one is mirrored and has other colours."""
    for name, a, b, c in (('duel-left', '#FF6FA8', '#C93A9A', '#FFD9EA'), ('duel-right', '#38C6D6', '#3C62D8', '#D3FBFF')):
        s = -1 if name == 'duel-left' else 1
        p = Picture(1640, H, origin=(1400 if s < 0 else 240, H / 2))
        edge = [(120, -H / 2), (-120, H / 2)]            # the seam leans
        shape = path('M', s * 1400, -H / 2, 'L', *edge[0], 'L', *edge[1], 'L', s * 1400, H / 2, 'Z')
        p.fill(shape, [(0, a), (1, b)])
        with p.inside(shape):
            for i in range(26):
                t = i / 26 * math.tau
                p.fill(path('M', s * 520, 40, 'L', s * 520 + math.cos(t) * 1500, 40 + math.sin(t) * 1500,
                            'L', s * 520 + math.cos(t + .12) * 1500, 40 + math.sin(t + .12) * 1500, 'Z'), '#FFFFFF', .1)
            p.glow(s * 520, 20, 460, 520, c, .75)
            dice = random.Random(7)
            for i in range(26):
                p.fill(star(s * dice.uniform(160, 1340), dice.uniform(-580, 580), dice.uniform(9, 26)), '#FFFFFF', dice.uniform(.25, .6))
            p.floor_shadow(s * 520, 420, 300, 44, .4)
        for w, o in ((34, .25), (20, .5), (9, 1)): p.line(path('M', *edge[0], 'L', *edge[1]), '#FFF6D0', w, o)
        p.save(name + '.svg', centre=(0, 0), stand=(s * 520, 420))
    p = Picture(560, 460, origin=(280, 230)); versus(p)
    p.save('versus.svg', centre=(0, 0))


def curtain():
    """The closed curtain, with the light of two lamps on it."""
    p = Picture(W, H, origin=(W / 2, H / 2))
    p.fill(sheet(-W / 2, -H / 2, W, H), [(0, '#B02A78'), (.6, '#D93C86'), (1, '#A32670')])
    for i in range(-14, 15):
        x = i * 96
        p.fill(sheet(x - 48, -H / 2, 96, H), p.gradient([(0, '#FFFFFF', .2), (.35, '#FFFFFF', .03), (.7, '#5A1060', .1),
                                                         (1, '#5A1060', .42)], 0, 0, 1, 0))
    p.glow(0, -20, 900, 640, '#FFE9A8', .42)
    for i in range(-7, 7):                               # the valance, with a golden fringe
        x = i * 186
        shape = path('M', x, -H / 2 - 10, 'L', x + 186, -H / 2 - 10, 'L', x + 186, -520, 'C', x + 150, -440, x + 36, -440, x, -520, 'Z')
        with p.moved(0, 15): p.line(path('M', x, -520, 'C', x + 36, -440, x + 150, -440, x + 186, -520), '#F6B73C', 22)
        p.cloth(shape, '#E8488C', 4, 8)
    p.fill(sheet(-W / 2, 500, W, 120), [(0, '#3B1D78'), (1, '#24104E')]); p.solid(sheet(-W / 2, 486, W, 24), GOLD, 6)
    for i in range(-17, 18): p.bulb(i * 76, 498, 8, True, '#FFE27A')
    p.save('curtain.svg', centre=(0, 0))
    p = Picture(440, 440, origin=(220, 220)); p.fill(oval(0, 0, 204), '#2A1458', .42); p.save('veil.svg', centre=(0, 0))


def steps():
    """The winner's step and that of the second doll. Both have to look like an honour."""
    for name, wide, high, c, top, sign in (('step-first', 236, 150, GOLD, '#FFE9A8', 'crown'), ('step-second', 220, 84, '#B7A2F2',
        '#EFE6FF', 'heart')):
        p = Picture(2 * wide + 60, high + 170, origin=(wide + 30, 70))
        p.floor_shadow(0, high + 34, wide + 20, 44, .5)
        p.disc(0, 0, wide, high, c, top, .2)
        for i in range(-7, 8):
            a = i / 7 * 1.3
            p.bulb(math.sin(a) * (wide - 3), high - 12 + 47 * math.cos(a), 7, True, '#FFFFFF' if sign == 'crown' else '#FFE27A')
        from jury import sign_of
        p.solid(sign_of(sign, 0, high * .5 + 40, 34), '#FFFBF0' if sign == 'crown' else PINK, 5)
        flat_star(p, 0, 0, wide * .72, '#FFFFFF', .6, .2)
        p.save(name + '.svg', stand=(0, 6), anchor='stand')


def slot():
    """A category that is done."""
    p = Picture(160, 160, origin=(80, 80))
    p.fill(rounded(-66, -54, 132, 126, 34), '#3F9A5E', .35); p.fill(rounded(-64, -58, 128, 124, 32), '#4DB86A')
    p.fill(rounded(-64, -64, 128, 124, 32), [(0, '#A8EFB6'), (1, '#5CCB7A')])
    p.fill(rounded(-56, -56, 112, 108, 25), [(0, '#E9FCEC'), (1, '#FFFFFF')])
    p.save('slot-done.svg', centre=(0, 0), padding=[30, 25, 30, 35])
    p = Picture(72, 72, origin=(36, 36))
    p.fill(oval(1, 4, 31), '#24603A', .3); p.solid(oval(0, 0, 30), '#4CC56E', 6)
    p.line(path('M', -13, 1, 'L', -4, 11, 'L', 14, -11), '#FFFFFF', 8)
    p.save('tick.svg', centre=(0, 0))


def challenge():
    """The button on the floors: violet like those around it, and pink while a rival waits."""
    for name, colour in (('challenge-off', '#857DF7'), ('challenge-on', '#FF5E97')):
        p = Picture(170, 180, origin=(85, 85))
        p.button(-70, -72, 140, 140, colour)
        with p.moved(0, -2, -6, .25): versus(p)
        p.save(name + '.svg', centre=(0, 0), padding=[15, 13, 15, 27])
    p = Picture(64, 64, origin=(32, 32))
    p.solid(oval(0, 0, 28), '#FFC93C', 6)
    p.fill(path('M', -6, -17, 'L', 6, -17, 'L', 3, 5, 'L', -3, 5, 'Z'), '#8A2B6E'); p.fill(oval(0, 13, 4.6), '#8A2B6E')
    p.save('exclamation.svg', centre=(0, 0))


def all_backstage(): backstage(); curtain(); duel(); steps(); slot(); challenge()

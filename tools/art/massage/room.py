"""The massage room in the evening: a round window with the moon, lanterns, and candles that give the only other light."""
from common import *

def leaf(p, x, y, length, turn, colour, wide=.26):
    with p.moved(x, y, turn):
        w = length * wide
        p.solid(path('M', 0, 0, 'C', -w, -length * .3, -w * .7, -length * .75, 0, -length, 'C', w * .7, -length * .75, w, -length * .3, 0,
                     0, 'Z'), colour, w * .3, edge=.4)

def window(p, x, y, r):
    p.glow(x, y, r * 1.7, colour='#9DB8FF', opacity=.5)
    p.solid(oval(x, y, r + 26), '#8A5F7D', 12)
    p.fill(oval(x, y, r), [(0, '#2E3C86'), (.6, '#6B64B8'), (1, '#C98FC0')])
    with p.inside(oval(x, y, r)):
        for i in range(16):
            a, d = i * 2.4, r * (.25 + .7 * (i * .618 % 1))
            p.fill(star(x + math.cos(a) * d, y - abs(math.sin(a)) * d, 4 + i % 3 * 2.5, .4, 4), '#FFF3C9', .85)
        p.glow(x + r * .36, y - r * .38, r * .55, colour='#FFF3C9', opacity=.6)
        p.fill(oval(x + r * .36, y - r * .38, r * .2), [(0, '#FFFDF0'), (1, '#FFE7A8')])
        p.fill(curve([(x - r * 1.3, y + r * .7), (x - r * .7, y + r * .3), (x - r * .2, y + r * .58), (x + r * .35, y + r * .2),
                      (x + r * 1.2, y + r * .66), (x + r, y + r * 1.4), (x - r, y + r * 1.4)]), '#564A9B')
        p.fill(curve([(x - r * 1.3, y + r * .95), (x - r * .4, y + r * .66), (x + r * .4, y + r * .84), (x + r * 1.2, y + r * .74),
                      (x + r, y + r * 1.5), (x - r, y + r * 1.5)]), '#41377E')
    for a, b in (((x, y - r), (x, y + r)), ((x - r, y), (x + r, y))): p.line(path('M', *a, 'L', *b), '#8A5F7D', 13)
    p.line(path('M', x - 4, y - r, 'L', x - 4, y + r), '#C69AB0', 3, .7)
    p.line(path('M', x - r, y - 4, 'L', x + r, y - 4), '#C69AB0', 3, .7)

def lantern(p, x, y, s=1):
    p.line(path('M', x, -640, 'L', x, y - 70 * s), '#2C2150', 5)
    p.glow(x, y, 250 * s, colour='#FFB765', opacity=.55)
    with p.moved(x, y, 0, s):
        p.solid(curve([(-62, 0), (-50, -48), (0, -64), (50, -48), (62, 0), (50, 48), (0, 64), (-50, 48)]), '#FFC37A', 10)
        for k in (-.66, -.24, .24, .66): p.line(path('M', 70 * k, -58, 'C', 96 * k, -20, 96 * k, 20, 70 * k, 58), '#E98F55', 3, .5)
        for y0 in (-70, 56): p.solid(rounded(-34, y0, 68, 14, 6), '#7A4C5E', 4)
        p.line(path('M', 0, 72, 'L', 0, 112), TERRA, 7)

def towel(p, x, y, colour):
    p.solid(rounded(x - 66, y - 46, 132, 46, 22), colour, 7); p.solid(oval(x + 48, y - 23, 20, 22), lighter(colour, .3), 4)
    p.line(curve([(x + 48, y - 23), (x + 54, y - 29), (x + 59, y - 21), (x + 48, y - 11), (x + 37, y - 23), (x + 48, y - 36)], False),
           darker(colour, .4), 3, .5)

def plant(p, x, y, s, flip=False):
    with p.moved(x, y, 0, s, flip):
        for i, (t, l) in enumerate(((-62, 190), (-40, 250), (-18, 290), (4, 320), (24, 280), (46, 230), (66, 170))):
            leaf(p, 0, -96, l, t, ('#3E7D78', '#4C968A', '#5AA997')[i % 3])
        p.solid(taper(0, -112, 150, 110, 112, 18), '#B4627A', 9); p.gloss(-58, -96, 22, 50, .4)

def back():
    p = Picture(2600, 1240, origin=(1300, 620))
    p.fill(rounded(-1300, -620, 2600, 1240, 1), [(0, '#3B2F6B'), (.45, '#5B4789'), (.72, '#7A5590')])
    for x in range(-1300, 1300, 260):                                    # paper screens, softly lit
        p.fill(rounded(x + 14, -640, 232, 910, 8), [(0, '#7C68B0', .25), (.7, '#E8A58F', .3), (1, '#F6B98F', .36)])
        for y in (-430, -200, 30): p.line(path('M', x + 14, y, 'L', x + 246, y), '#3B2F6B', 6, .4)
        p.line(path('M', x, -640, 'L', x, 270), '#352A60', 20, .6)
    for x, y, r in ((-880, 120, 460), (900, 140, 500), (-380, -420, 340)): p.glow(x, y, r, colour='#FFB27A', opacity=.34)
    window(p, 130, -250, 235)
    lantern(p, -660, -330); lantern(p, 760, -390, 1.15); lantern(p, -1130, -400, .85); lantern(p, 1170, -290, .9)
    # the floor
    p.fill(rounded(-1300, 270, 2600, 360, 1), [(0, '#6A3F66'), (.25, '#8A5470'), (1, '#A96C78')])
    p.fill(rounded(-1300, 244, 2600, 30, 4), [(0, '#B07C92'), (1, '#5D3B68')]); p.contact(-1300, 272, 2600, 40, .3)
    for i in range(-13, 14): p.line(path('M', i * 105, 276, 'L', i * 190, 630), '#5D3B68', 4, .35)
    # low shelves with towels and stones
    for a, b in ((-1240, -700), (640, 1240)):
        p.contact(a + 20, 160, b - a - 40, 40, .3); p.solid(rounded(a, 128, b - a, 36, 12), '#94617C', 8)
        for x in (a + 50, b - 50): p.solid(rounded(x - 14, 162, 28, 128, 6), '#7B4F70', 5, True)
        p.fill(oval((a + b) / 2, 300, (b - a) / 2, 16), PLUM, .22)
    for x, y, c in ((-1074, 128, '#D995A6'), (-1074, 84, '#8FB5B4'), (-1074, 40, '#E6BE9F'), (1090, 128, '#8FB5B4'),
                    (1090, 84, '#D995A6')):
        towel(p, x, y, c)                                                # only wide screens show them, and then all of them
    for x, y, r in ((742, 112, 52), (746, 82, 38), (741, 60, 24)): p.solid(oval(x, y, r, r * .36), '#8D82B8', 6)
    plant(p, -560, 300, .8); plant(p, 560, 296, .85, True)
    # a round carpet under the chair
    p.fill(oval(-60, 437, 800, 97), PLUM, .2)
    p.solid(oval(-60, 428, 790, 92), '#7D6BC0', 12); p.solid(oval(-60, 426, 690, 74), '#9585D2', 4)
    p.line(oval(-60, 426, 620, 62), '#D8C8F5', 7, .55)
    p.save('back.svg', centre=(0, 0))

def candles():
    """Candles without their flames, which flicker."""
    for name, list_ in (('candles-1', ((-70, 0, 34, 150, '#FFE3C2'), (0, 16, 40, 96, '#FFC9C0'), (72, 4, 32, 190, '#F5D5F0'))),
                        ('candles-2', ((-44, 0, 38, 110, '#F5D5F0'), (40, 10, 34, 64, '#FFE3C2')))):
        p = Picture(320, 300, origin=(160, 250))
        p.floor_shadow(0, 12, 150, 26, .5)
        p.disc(0, 0, 132, 14, '#8C5F82', '#B88AA0', .22)
        for x, y, r, h, c in list_:
            p.fill(oval(x + 6, y + 2, r * 1.2, r * .35), PLUM, .25)
            p.solid(path('M', x - r, y - h, 'L', x - r, y, 'C', x - r, y + r * .4, x + r, y + r * .4, x + r, y, 'L', x + r, y - h, 'Z'), c,
                    9, True)
            p.fill(oval(x, y - h, r, r * .3), '#FFF6DA'); p.glow(x, y - h + 16, r * 1.1, 50, '#FFB54D', .6)
            p.solid(path('M', x - r + 2, y - h, 'C', x - r + 2, y - h + 44, x - r + 16, y - h + 44, x - r + 16, y - h + 6, 'Z'),
                    lighter(c, .5), 2)
            p.line(path('M', x, y - h + 2, 'L', x + 1, y - h - 15), '#5A3550', 4)
        p.save(name + '.svg', foot=(0, 0), flames=[(x, y - h - 10) for x, y, r, h, c in list_])
    p = Picture(220, 240, origin=(110, 140))
    p.glow(0, -24, 108, colour='#FFB14D', opacity=.75)
    p.fill(path('M', 0, 0, 'C', -22, -6, -20, -32, -8, -48, 'C', -2, -58, 2, -66, 3, -78, 'C', 14, -58, 24, -40, 19, -18, 'C', 16, -4, 8, 0,
                0, 0, 'Z'), [(0, '#FFDD7A'), (.6, '#FFA63C'), (1, '#FF7F4A')])
    p.fill(path('M', 1, -4, 'C', -11, -10, -8, -26, 2, -42, 'C', 12, -28, 12, -10, 1, -4, 'Z'), '#FFF8D8')
    p.save('flame.svg', foot=(0, 0))

def diffuser():
    """The bowl that gives the scent its vapour; its glass takes the scent's colour."""
    p = Picture(420, 560, origin=(210, 520))
    p.floor_shadow(0, 0, 150, 24, .5)
    for x in (-84, 84): p.leg(x, -190, 190, 28, '#B98263')
    p.disc(0, -196, 156, 20, '#B98263', '#E7BC98', .22)
    p.fill(oval(4, -192, 104, 16), PLUM, .25)
    p.solid(path('M', -104, -214, 'C', -112, -262, -78, -290, -58, -336, 'C', -40, -376, -24, -404, 0, -412, 'C', 24, -404, 40, -376, 58,
                 -336, 'C', 78, -290, 112, -262, 104, -214, 'C', 96, -180, -96, -180, -104, -214, 'Z'), '#FFF4EA', 18, shade=.2)
    p.solid(rounded(-106, -216, 212, 28, 13), '#B98263', 7); p.solid(oval(0, -408, 20, 8), '#8E7FB8', 3); p.gloss(-72, -306, 38, 66, .8)
    p.save('diffuser.svg', foot=(0, 0), glass=(0, -258), mouth=(0, -412))
    p = Picture(150, 140, origin=(75, 70))
    shape = path('M', 0, -58, 'C', 10, -32, 44, -16, 44, 16, 'C', 44, 42, 24, 54, 0, 54, 'C', -24, 54, -44, 42, -44, 16, 'C', -44, -16, -10,
                 -32, 0, -58, 'Z')
    p.solid(shape, '#F6F2FA', 7, shade=.12, edge=.5); p.gloss(-28, -6, 22, 34, .9)
    p.save('diffuser-glass.svg', centre=(0, 0), tint=True)

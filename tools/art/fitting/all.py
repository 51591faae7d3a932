"""The fitting room: the purple salon of the floor from close by, with three mirrors behind a lit podium.   python3 all.py"""
import sys
from pathlib import Path
sys.dont_write_bytecode = True
HERE = Path(__file__).resolve().parent
sys.path.append(str(HERE.parent / 'kit'))
from draw import *
Picture.folder = HERE.parents[2] / 'assets' / 'art' / 'minigames' / 'fashion' / 'fitting'

W, H, FLOOR = 2600, 1240, 250                                                  # where the wall meets the floor
PURPLE, IRIS = '#7B43BE', '#B795F0'


def sheet(x, y, w, h): return path('M', x, y, 'L', x + w, y, 'L', x + w, y + h, 'L', x, y + h, 'Z')


def dress(p, x, y, s, c, long=1, kind=0):
    """On a hanger: pale, nobody takes it."""
    c = mix(c, '#F4E3FB', .38)
    with p.moved(x, y, 0, s):
        p.line(path('M', 0, 0, 'C', 14, -20, -8, -34, -8, -14), GOLD, 5)
        p.line(path('M', -34, 16, 'L', 0, 0, 'L', 34, 16), '#D9A36B', 7)
        if kind == 2:
            p.cloth(polygon([(-44, 18), (-14, 10), (14, 10), (44, 18), (66, 110), (46, 118), (42, 150), (-42, 150), (-46, 118), (-66, 110)], 8), c, 3, 7)
            for k in range(3): p.solid(oval(0, 46 + k * 34, 5), WHITE, 2)
            return
        low = 150 + 90 * long
        p.cloth(path('M', -34, 16, 'C', -20, 36, 20, 36, 34, 16, 'L', 38, 44, 'C', 32, 70, 28, 80, 28, 92, 'C', 40, 120, 62, 150, 74, low, 'C', 30, low + 16, -30, low + 16, -74, low, 'C', -62, 150, -40, 120, -28, 92, 'C', -28, 80, -32, 70, -38, 44, 'Z'), c, 4, 8)
        p.solid(rounded(-31, 84, 62, 16, 7), lighter(c, .55) if kind else mix(GOLD, '#FFFFFF', .3), 3)


def rail(p, x, y, w, things):
    p.rod(path('M', x - w / 2, y, 'L', x + w / 2, y), 13, GOLD)
    for side in (-1, 1): p.solid(oval(x + side * w / 2, y, 13), SUN, 4)
    for i, (c, long, kind) in enumerate(things): dress(p, x - w / 2 + (i + .5) * w / len(things), y + 12, .92, c, long, kind)


def back():
    p = Picture(W, H, origin=(W / 2, H / 2))
    p.fill(sheet(-W / 2, -H / 2, W, H), [(0, '#F8E6FA'), (.3, '#F1E2FD'), (.7, '#E3D0FA')])
    diamond = p.define('<path id="@" d="%s" fill="#C9AEEF" fill-opacity=".34"/>' % path('M', 0, -20, 'L', 13, 0, 'L', 0, 20, 'L', -13, 0, 'Z'))
    for row in range(7):
        for i in range(-10, 11): p.body.append('<use xlink:href="#%s" x="%d" y="%d"/>' % (diamond, i * 130 + (65 if row % 2 else 0), -560 + row * 112))
    # panelled base of the wall
    p.fill(sheet(-W / 2, 60, W, FLOOR - 60), [(0, '#C5A4F0'), (1, '#A47FDF')])
    for i in range(-7, 8): p.solid(rounded(i * 180 - 78, 84, 156, 128, 18), '#BC9AEE', 7, shade=.1)
    p.solid(sheet(-W / 2, 44, W, 22), '#FFF3EA', 6); p.contact(-W / 2, 66, W, 14, .22)
    p.solid(sheet(-W / 2, FLOOR - 26, W, 30), '#FFF3EA', 7)
    # alcoves with clothes at both sides
    for side, things in ((-1, ((PINK, 1, 0), (TEAL, .4, 1), (SUN, 1, 2), (VIOLET, .8, 0))), (1, ((SKY, .8, 0), (CORAL, 1, 2), (PINK, .3, 1), (TEAL, 1, 0)))):
        x = side * 900
        p.fill(rounded(x - 216, -356, 432, 606, [210, 210, 8, 8]), PLUM, .1)
        p.solid(rounded(x - 220, -366, 440, 616, [210, 210, 8, 8]), '#9A6FDB', 16)
        inner = rounded(x - 184, -330, 368, 578, [180, 180, 6, 6])
        p.fill(inner, [(0, '#6C3DB0'), (.5, '#9468D6'), (1, '#C9A6F2')])
        with p.inside(inner):
            p.glow(x, -300, 240, 330, '#FFE7A8', .6)
            rail(p, x, -140, 330, things)
            for k, (c, w) in enumerate((('#F7B7D2', 118), ('#A6DCD8', 100), ('#F8D89B', 84))):
                q = x - 104 + k * 106
                p.solid(rounded(q - w / 2, 170 - k % 2 * 26, w, 84 + k % 2 * 26, 8), mix(c, IRIS, .25), 6); p.solid(rounded(q - w / 2 - 5, 160 - k % 2 * 26, w + 10, 26, 8), c, 5)
        for i in range(8): p.bulb(x - 202, 210 - i * 58, 9); p.bulb(x + 202, 210 - i * 58, 9)
        p.solid(star(x, -372, 34), SUN, 6)
    # awning
    for i in range(-13, 14):
        x = i * 104
        p.solid(rounded(x - 52, -H / 2 - 20, 104, 118, [0, 0, 50, 50]), PURPLE if i % 2 else '#FFF6FB', 8, True)
    p.contact(-W / 2, -H / 2 + 92, W, 60, .12)
    # floor
    p.fill(sheet(-W / 2, FLOOR, W, H / 2 - FLOOR), [(0, '#D89A7C'), (.35, '#EFB894'), (1, '#FBD9B8')])
    y, high = FLOOR, 46
    for row in range(5):
        p.line(path('M', -W / 2, y, 'L', W / 2, y), '#B56E63', 2.5, .35)
        for i in range(-6, 7): x = (i + row % 2 * .5) * 340 * (1 + row * .16); p.line(path('M', x, y, 'L', x * 1.05, y + high), '#B56E63', 2.5, .26)
        y, high = y + high, high * 1.35
    p.contact(-W / 2, FLOOR, W, 40, .2)
    p.save('back.svg', centre=(0, 0))


def pane(name, w, h, wing=0):
    """A mirror's glass, and its golden frame with the opening; the doll's reflection comes between them."""
    r = [w / 2, w / 2, 26, 26] if not wing else ([w * .5, w * .5, 22, 22])
    p = Picture(w + 20, h + 20, origin=(w / 2 + 10, h + 10))
    glass = rounded(-w / 2, -h, w, h, r)
    p.fill(glass, p.gradient([(0, '#F2FCFF'), (.5, '#CFEBFB'), (1, '#B6C6F4')], .2, 0, .8, 1))
    with p.inside(glass):
        p.fill(sheet(-w / 2, -h * .2, w, h * .2), [(0, '#D9B6B8', .45), (1, '#F6D9C6', .6)])
    p.save(name + '-glass.svg', foot=(0, 0))
    p = Picture(w + 90, h + 110, origin=(w / 2 + 45, h + 70))
    with p.inside(glass):
        for a, b in ((-.5, .13), (-.28, .04), (.12, .09)):
            x = a * w
            p.fill(polygon([(x, 0), (x + b * w, 0), (x + b * w + h * .36, -h), (x + h * .36, -h)], 1), '#FFFFFF', .26)
    rim = rounded(-w / 2 - 9, -h - 9, w + 18, h + 18, [v + 8 for v in r])
    p.line(rim, '#A86B1E', 34); p.line(rim, '#F3B23A', 29)
    with p.moved(-2.5, -2.5): p.line(rim, '#FFE49B', 10, .9)
    if not wing: p.solid(heart(0, -h - 20, 42), PINK, 8); p.gloss(-30, -h - 50, 24, 18, .8)
    p.save(name + '-rim.svg', foot=(0, 0))


def podium():
    p = Picture(1160, 360, origin=(580, 120))
    p.floor_shadow(0, 126, 560, 92, .5)
    p.disc(0, 62, 500, 58, PURPLE, '#C7A8F6', .2)
    for i in range(21):
        a = math.pi * (i + .5) / 21
        p.bulb(math.cos(a) * 492, 92 + math.sin(a) * 98, 13)
    p.disc(0, 14, 392, 44, '#F79FC0', '#FFE0EA', .2)
    p.solid(oval(0, 12, 340, 66), '#F8CF6E', 4); p.solid(oval(0, 12, 330, 63), '#F4628F', 7, shade=.1)
    p.fill(oval(-60, -4, 190, 26), '#FFFFFF', .16)
    p.save('podium.svg', foot=(0, 6))


def light():
    """Over the doll's place, in front of the mirror."""
    p = Picture(760, 900, origin=(380, 450))
    p.glow(0, -40, 370, 440, '#FFF4C9', .85)
    p.save('light.svg', centre=(0, 0))


def curtain():
    """Tied back at the left edge; the scene mirrors it for the other one."""
    p = Picture(440, 1260, origin=(0, 630))
    tie = 230
    shape = path('M', -10, -640, 'L', 330, -640, 'C', 340, -300, 190, tie - 130, 118, tie, 'C', 150, tie + 110, 190, 480, 180, 600, 'L', -10, 600, 'Z')
    with p.moved(16, 10): p.fill(shape, PLUM, .16)
    p.cloth(shape, '#F57AAB', 6, 16, lean=-110)
    p.solid(polygon([(-10, tie - 18), (130, tie - 30), (138, tie + 14), (-10, tie + 30)], 10), GOLD, 6)
    p.solid(oval(128, tie + 44, 16, 42), GOLD, 5, True); p.solid(oval(126, tie - 6, 22), SUN, 5)
    p.save('curtain.svg', corner=(0, 0))


back(); pane('mirror', 520, 760); pane('wing', 330, 640, 1); podium(); light(); curtain()
write_pieces()

"""The fitting room: the purple salon of the floor from close by, with three mirrors behind a lit podium.   python3 all.py"""
import sys; sys.path.append(sys.path[0] + '/../kit')
from draw import *
Picture.folder = ART / 'minigames/fashion/fitting'

W, H, FLOOR = 2600, 1240, 250                                                  # where the wall meets the floor
PURPLE = '#7B43BE'


def dress(p, x, y, s, c, long=1, kind=0):
    """A dress on a hanger, so pale that nobody tries to take it."""
    c = mix(c, '#F4E3FB', .38)
    with p.moved(x, y, 0, s):
        p.line(path('M', 0, 0, 'C', 14, -20, -8, -34, -8, -14), GOLD, 5)
        p.line(path('M', -34, 16, 'L', 0, 0, 'L', 34, 16), '#D9A36B', 7)
        if kind == 2:
            p.cloth(polygon([(-44, 18), (-14, 10), (14, 10), (44, 18), (66, 110), (46, 118), (42, 150), (-42, 150), (-46, 118), (-66, 110)],
                            8), c, 3, 7)
            for k in range(3): p.solid(oval(0, 46 + k * 34, 5), WHITE, 2)
            return
        low = 150 + 90 * long
        p.cloth(path('M', -34, 16, 'C', -20, 36, 20, 36, 34, 16, 'L', 38, 44, 'C', 32, 70, 28, 80, 28, 92, 'C', 40, 120, 62, 150, 74, low,
                     'C', 30, low + 16, -30, low + 16, -74, low, 'C', -62, 150, -40, 120, -28, 92, 'C', -28, 80, -32, 70, -38, 44, 'Z'), c,
                4, 8)
        p.solid(rounded(-31, 84, 62, 16, 7), lighter(c, .55) if kind else mix(GOLD, '#FFFFFF', .3), 3)


def rail(p, x, y, w, things):
    p.rod(path('M', x - w / 2, y, 'L', x + w / 2, y), 13, GOLD)
    for side in (-1, 1): p.solid(oval(x + side * w / 2, y, 13), SUN, 4)
    for i, (c, long, kind) in enumerate(things): dress(p, x - w / 2 + (i + .5) * w / len(things), y + 12, .92, c, long, kind)


def puppy():
    """A puppy on its cushion, which waits for the guest of the fitting room."""
    p = Picture(230, 230, origin=(115, 200)); p.floor_shadow(10, 6, 104, 18, .55)
    p.solid(rounded(-98, -48, 196, 54, 26), '#E8467E', 9); p.solid(oval(0, -46, 92, 20), '#FF7FA6', 5); c = '#F7C993'
    p.solid(curve([(-46, -40), (-50, -84), (-26, -112), (26, -112), (50, -84), (46, -40), (0, -32)]), c, 8)
    p.fill(oval(0, -66, 24, 26), '#FFF1DC'); [p.solid(oval(k, -40, 18, 12), '#FFF1DC', 4) for k in (-22, 22)]
    p.solid(curve([(-52, -128), (-42, -172), (0, -186), (42, -172), (52, -128), (30, -98), (-30, -98)]), c, 8)
    [p.solid(curve([(k * 40, -172), (k * 72, -160), (k * 74, -112), (k * 52, -108), (k * 44, -140)]), '#B8704E', 6) for k in (-1, 1)]
    p.fill(oval(0, -118, 27, 20), '#FFF1DC'); p.fill(oval(0, -128, 10, 7), DARK)
    [(p.fill(oval(k, -142, 7.5, 9), DARK), p.fill(oval(k - 2, -146, 3), '#FFFFFF')) for k in (-24, 24)]
    p.line(path('M', -12, -114, 'C', -8, -106, -1, -108, 0, -116, 'C', 1, -108, 8, -106, 12, -114), DARK, 3.5)
    p.solid(polygon([(0, -92), (-30, -106), (-30, -78)], 6), VIOLET, 4)
    p.solid(polygon([(0, -92), (30, -106), (30, -78)], 6), VIOLET, 4); p.solid(oval(0, -92, 8), SUN, 3)
    p.save('boutique-nods.svg', foot=(0, 0))


def star_lamp():
    p = Picture(120, 260, origin=(60, 0)); p.line(path('M', 0, 0, 'L', 0, 170), GOLD, 4)
    p.glow(0, 206, 60, 54, '#FFE9A0', .9)
    p.solid(star(0, 206, 42), '#FFD25E', 6, paint=p.gradient([(0, '#FFFDEB'), (.5, '#FFE48A'), (1, '#FFB53C')], .5, .5, .6, round=True))
    p.save('boutique-swings.svg', hang=(0, 0))


def back():
    p = Picture(W, H, origin=(W / 2, H / 2)); deep = '#2B1260'
    p.fill(sheet(-W / 2, -H / 2, W, H), [(0, '#3D1B86'), (.4, '#6A30B0'), (.75, '#9A48C0')])
    for k in range(13): p.fill(sheet(-W / 2 + k * 208, -H / 2, 104, H / 2 + 70), '#FFFFFF', .035)
    flower = p.define('<path id="@" d="%s" fill="#E9A8F0" fill-opacity=".2"/>' % ' '.join([path('M', 0, -24, 'L', 15, 0, 'L', 0, 24,
        'L', -15, 0, 'Z')] + [oval(x, y, 4) for x, y in ((-22, 0), (22, 0), (0, -34), (0, 34))]))
    for row in range(6):
        for i in range(-12, 13):
            p.body.append('<use xlink:href="#%s" x="%d" y="%d"/>' % (flower, i * 104 + (52 if row % 2 else 0), -520 + row * 104))
    p.glow(0, -160, 760, 520, '#FF9FD0', .5)
    # panelled base of the wall
    p.fill(sheet(-W / 2, 60, W, FLOOR - 60), [(0, '#5A2A9E'), (1, '#3B1A78')])
    for i in range(-7, 8):
        p.solid(rounded(i * 180 - 78, 84, 156, 128, 18), '#6A34B0', 7, shade=.1)
        p.line(rounded(i * 180 - 64, 98, 128, 100, 12), GOLD, 3, .6)
    p.solid(sheet(-W / 2, 46, W, 18), GOLD, 5); p.contact(-W / 2, 64, W, 18, .5); p.solid(sheet(-W / 2, FLOOR - 20, W, 24), GOLD, 6)
    # alcoves with clothes at both sides
    for side, things in ((-1, ((PINK, 1, 0), (TEAL, .4, 1), (SUN, 1, 2), (VIOLET, .8, 0))),
                         (1, ((SKY, .8, 0), (CORAL, 1, 2), (PINK, .3, 1), (TEAL, 1, 0)))):
        x = side * 900
        p.glow(x, -80, 420, 460, '#FFC27A', .5); p.solid(rounded(x - 220, -366, 440, 616, [210, 210, 8, 8]), GOLD, 16)
        inner = rounded(x - 190, -336, 380, 584, [185, 185, 6, 6])
        p.fill(inner, [(0, '#FFD98A'), (.3, '#F08A7A'), (.7, '#A8408F'), (1, '#5A2486')])
        with p.inside(inner):
            p.glow(x, -320, 260, 300, '#FFF6C8', .9)
            rail(p, x, -140, 330, things)
            for k, (c, w) in enumerate((('#F76FA2', 118), ('#3FB8B4', 100), ('#FFC25E', 84))):
                q = x - 104 + k * 106
                p.solid(rounded(q - w / 2, 170 - k % 2 * 26, w, 84 + k % 2 * 26, 8), mix(c, deep, .3), 6)
                p.solid(rounded(q - w / 2 - 5, 160 - k % 2 * 26, w + 10, 26, 8), c, 5)
                p.fill(rounded(q - 7, 172 - k % 2 * 26, 14, 84, 2), '#FFF3E2', .8)
            p.contact(x - 190, -340, 380, 40, .4)
        for i in range(8): p.bulb(x - 205, 210 - i * 58, 10); p.bulb(x + 205, 210 - i * 58, 10)
        p.solid(star(x, -372, 38), SUN, 6)
    # awning
    for i in range(-13, 14):
        x = i * 104
        p.solid(rounded(x - 52, -H / 2 - 20, 104, 118, [0, 0, 50, 50]), '#5A2AA0' if i % 2 else '#FF8FB8', 8, True)
    p.contact(-W / 2, -H / 2 + 92, W, 90, .4)
    # floor: polished, it mirrors the lit alcoves
    p.fill(sheet(-W / 2, FLOOR, W, H / 2 - FLOOR), [(0, '#6E2A66'), (.4, '#A84F70'), (1, '#D98274')])
    p.floor_tiles(FLOOR, W, 46, rows=5, growth=1.35, colour=deep, opacity=.35)
    for x, w, c in ((-920, 240, '#FFC27A'), (920, 240, '#FFC27A'), (-510, 180, '#D9C8FF'), (510, 180, '#D9C8FF'), (0, 560, '#FFB0CC')):
        p.glow(x, FLOOR + 70, w, 130, c, .5)
    p.contact(-W / 2, FLOOR, W, 40, .4)
    p.save('boutique-room.svg', corner=(-960, -540), swings=[(-356, -620), (356, -620), (-1180, -620), (1180, -620)], nods=[(-800, 400)])


def pane(name, w, h, wing=0):
    """A mirror's glass, and its golden frame with the opening; the doll's reflection comes between them."""
    r = [w / 2, w / 2, 26, 26] if not wing else ([w * .5, w * .5, 22, 22])
    p = Picture(w + 20, h + 20, origin=(w / 2 + 10, h + 10))
    glass = rounded(-w / 2, -h, w, h, r)
    # the other end of the room, out of focus
    p.fill(glass, [(0, '#7C5AD8'), (.4, '#B592F4'), (.78, '#F0C0EC'), (.8, '#C7769E'), (1, '#F2B0A8')])
    with p.inside(glass):
        for i in range(15):
            lamp = oval(math.sin(i * 2.4) * w * .46, -h * (.98 - i * .618 % 1 * .44), 11 + i * 7 % 17)
            p.fill(lamp, ('#FFE9A8', '#FFB8DC', '#FFFFFF')[i % 3], .32); p.line(lamp, '#FFFFFF', 2, .3)
        p.glow(0, -h * .5, w * .5, h * .42, '#FFF3F0', .75)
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
    """Light over the doll's place, in front of the mirror."""
    p = Picture(760, 900, origin=(380, 450))
    p.glow(0, -40, 370, 440, '#FFF4C9', .85)
    p.save('light.svg', centre=(0, 0))


def curtain():
    """A curtain tied back at the left edge; the scene mirrors it for the other one."""
    p = Picture(440, 1260, origin=(0, 630))
    tie = 230
    shape = path('M', -10, -640, 'L', 330, -640, 'C', 340, -300, 190, tie - 130, 118, tie, 'C', 150, tie + 110, 190, 480, 180, 600,
                 'L', -10, 600, 'Z')
    with p.moved(16, 10): p.fill(shape, PLUM, .16)
    p.cloth(shape, '#F57AAB', 6, 16, lean=-110)
    p.solid(polygon([(-10, tie - 18), (130, tie - 30), (138, tie + 14), (-10, tie + 30)], 10), GOLD, 6)
    p.solid(oval(128, tie + 44, 16, 42), GOLD, 5, True); p.solid(oval(126, tie - 6, 22), SUN, 5)
    p.save('curtain.svg', corner=(0, 0))


back(); puppy(); star_lamp(); pane('mirror', 520, 760); pane('wing', 330, 640, 1); podium(); light(); curtain()
write_pieces()

"""Six places on paper. 0, 0 is between the doll's feet. What moves in them is drawn for itself, or comes from the icon set.
The middle, before which she stands, is calm and light; what there is to see lies at both sides."""
from common import *
from nature import *

W, TOP, LOW = 470, -780, 150                                                   # half the width, and the upper and lower edge


class Paper(Picture):
    """A backdrop's picture, which is cut off at the paper's edges."""
    def svg(self):
        clip = self.define('<clipPath id="@"><path d="%s"/></clipPath>' % rounded(-W, TOP, 2 * W, LOW - TOP, [6, 6, 26, 26]))
        self.body = ['<g clip-path="url(#%s)">' % clip, *self.body, '</g>']
        return super().svg()


def paper(*sky, low=-200):
    p = Paper(2 * W, LOW - TOP, origin=(W, -TOP)); p.fill(sheet(-W, TOP, 2 * W, low - TOP), list(sky)); return p
def land(p, tops, stops): p.fill(curve(tops, False) + ' ' + path('L', W + 60, LOW, 'L', -W - 60, LOW, 'Z'), stops)
def cloud(p, x, y, s, o=.9, low='#FFF0F2'):
    with p.moved(x, y, 0, s, opacity=o):
        p.fill(path('M', -92, 20, 'C', -120, 16, -116, -26, -76, -22, 'C', -70, -62, -12, -70, 4, -38, 'C', 34, -64, 74, -38, 68, -12,
                    'C', 104, -14, 108, 20, 80, 20, 'Z'), [(0, '#FFFFFF'), (1, low)])
def tree(p, x, y, s, colour, lit, seed):
    with p.moved(x, y, 0, s):
        p.floor_shadow(12, 2, 92, 14, .5)
        p.solid(path('M', -16, 0, 'C', -8, -60, -12, -110, -22, -150, 'L', 20, -150, 'C', 10, -110, 10, -60, 20, 0, 'Z'), '#8A4E5E', 5,
                True)
        crown(p, 0, -210, 270, 210, colour, lit, seed, 50)


def tulip(p, x, y, s, c):
    with p.moved(x, y, 0, s):
        p.line(path('M', 0, 0, 'C', 4, 40, -3, 80, 0, 130), '#2E8F58', 8)
        [p.fill(path('M', 0, 120, 'C', d * 40, 90, d * 44, 40, d * 34, 6, 'C', d * 12, 40, 0, 80, 0, 120, 'Z'), '#47B26A') for d in (-1, 1)]
        p.solid(path('M', -30, -44, 'C', -36, -6, -24, 12, 0, 12, 'C', 24, 12, 36, -6, 30, -44, 'C', 20, -38, 16, -30, 14, -26,
                     'C', 10, -40, 4, -50, 0, -56, 'C', -4, -50, -10, -40, -14, -26, 'C', -16, -30, -20, -38, -30, -44, 'Z'), c, 6,
                light=.5)


def meadow():
    """Fields of tulips on a spring morning."""
    p = paper((0, '#2E93E0'), (.5, '#7FD0F0'), (.8, '#FFF0B8'), (1, '#FFD08F'), low=-260); dice = random.Random(2)
    p.glow(-270, -330, 430, 360, '#FFF6BE', 1); p.fill(oval(-270, -350, 50), '#FFFDEB')
    for i, c in enumerate(('#FF7A96', '#FFB45E', '#FFE36E', '#8FE39A', '#7CC4FF', '#B897FF')):
        r = 450 - i * 20
        p.line(path('M', 120 - r, -220, 'C', 120 - r, -220 - r * 1.2, 120 + r, -220 - r * 1.2, 120 + r, -220), c, 21, .42, 'butt')
    for x, y, s in ((-300, -640, .9), (330, -690, 1)): cloud(p, x, y, s, .9)
    land(p, [(-530, -330), (-330, -390), (-120, -320), (120, -372), (330, -330), (530, -396)], [(0, '#7FB4E0'), (.3, '#BFE3DC')])
    land(p, [(-530, -286), (-260, -318), (60, -280), (300, -312), (530, -276)], [(0, '#4FB59A'), (.2, '#8FD6A0')])
    with p.moved(236, -268):                                                    # a windmill
        p.solid(taper(0, -150, 50, 84, 156, 4), '#FFF3E2', 6, True)
        p.solid(path('M', -36, -146, 'C', -30, -186, 30, -186, 36, -146, 'Z'), '#D9506E', 6)
        p.fill(rounded(-12, -44, 24, 44, [12, 12, 0, 0]), '#8A4E5E')
        for t in (20, 110, 200, 290):
            with p.moved(0, -152, t - 360 if t > 180 else t):
                p.line(path('M', 0, 0, 'L', 0, -120), '#8A4E5E', 6); p.fill(rounded(2, -118, 30, 90, 3), '#FFFFFF', .95)
                p.line(' '.join(path('M', 2, -104 + k * 20, 'L', 32, -104 + k * 20) for k in range(4)), '#C98BA0', 2.5)
        p.solid(oval(0, -152, 10), SUN, 3)
    for x, s, c, q in ((-420, .62, '#E86A9C', 3), (-300, .45, '#2F9E78', 5), (430, .6, '#2F9E78', 7), (-196, .36, '#E86A9C', 2)):
        tree(p, x, -256, s, c, '#FFE3D0' if c[1] == 'E' else '#D5F08A', q)
    at = lambda u, v: (u * (150 + 640 * v ** 1.5), -262 + 420 * v ** 1.5)       # u across, v towards the eye
    p.fill(sheet(-W, -262, 2 * W, 420), '#2F9658'); rows = ('#F0417C', '#FFC42E', '#A65CF0', '#FF7A4A', '#FF8FC0')
    for i in range(-7, 8):
        if i == 0: continue
        c = rows[i % 5]; a, b = i * .46 - .19, i * .46 + .19
        p.fill(polygon([at(a, 0), at(b, 0), at(b, 1), at(a, 1)], .1), [(0, mix(c, '#FFE6B0', .3)), (1, darker(c, .25))])
        for tone, k in ((darker(c, .4), .45), (lighter(c, .4), .8)):
            heads = []
            for j in range(54):
                v = (j / 54) ** .62; x, y = at(a + (b - a) * dice.random(), v); r = 2.4 + 15 * v ** 1.5
                heads.append(oval(x, y, r * .8, r))
            p.fill(' '.join(heads), tone, k)
    p.fill(polygon([at(-.22, 0), at(.22, 0), at(.22, 1), at(-.22, 1)], .1), [(0, '#FFE9B4'), (1, '#E5B07A')])
    p.glow(0, -40, 300, 90, '#FFF6CC', .5)
    p.floor_shadow(20, 4, 150, 24, .35)
    for x, y, s, c in ((-440, 40, 1, '#FFC42E'), (-372, 66, 1.15, '#F0417C'), (-290, 96, .95, '#FF8FC0'), (444, 30, 1.05, '#F0417C'),
                       (376, 70, 1.1, '#A65CF0'), (292, 98, .95, '#FFC42E')):
        tulip(p, x, y, s, c)
    p.save('scene-0.svg', foot=(0, 0))


def palm(p, x, y, high, lean, s=1):
    top = x + lean, y - high; p.floor_shadow(x + 30, y, 100, 14, .4)
    p.solid(path('M', x - 24 * s, y, 'C', x - 14 * s, y - high * .4, top[0] - lean * .5 - 10, top[1] + high * .3, top[0] - 10 * s, top[1],
                 'L', top[0] + 10 * s, top[1], 'C', top[0] - lean * .4 + 16, top[1] + high * .3, x + 16 * s, y - high * .4, x + 24 * s, y,
                 'Z'), '#B4774E', 7, True)
    for t in (-172, -8, -140, -40, -110, -70, 178, 6): frond(p, *top, 230 * s, t, hang=.62)
    for a, b in ((-13, 8), (12, 10), (0, 20)): p.solid(oval(top[0] + a * s, top[1] + b * s, 14 * s), '#8A5236', 4)


def beach():
    """A lagoon at noon."""
    p = paper((0, '#1180D0'), (.55, '#4FC3EC'), (1, '#D5F8EC'), low=-300); dice = random.Random(5)
    for x, y, s, o in ((-330, -440, 1.5, .95), (-170, -400, 1.1, .8), (200, -420, 1.3, .85), (60, -600, .7, .7)):
        cloud(p, x, y, s, o, '#BFE9F7')
    p.fill(path('M', -W, -306, 'C', -400, -400, -330, -410, -260, -350, 'C', -200, -330, -170, -320, -120, -306, 'Z'),
           [(0, '#3F9E94'), (1, '#7FD0B8')])
    p.fill(sheet(-W, -308, 2 * W, 250), [(0, '#0F86C4'), (.35, '#1FB9D0'), (.75, '#7FECD8'), (1, '#D8FBE6')])
    p.line(' '.join(path('M', x - w, y, 'C', x - w * .3, y - 5, x + w * .3, y + 5, x + w, y)
                    for x, y, w in [(dice.uniform(-450, 450), y, 8 + (y + 306) * .16) for y in [dice.uniform(-296, -110)
                    for _ in range(60)]]), '#FFFFFF', 3.2, .6)
    for x, s in ((196, 1), (60, .66)):                                          # huts on stilts
        with p.moved(x, -262, 0, s):
            p.line(' '.join(path('M', k, -6, 'L', k, 44) for k in (-50, -18, 18, 50)), '#7A4A4E', 6)
            p.fill(rounded(-52, 46, 104, 10, 5), '#0F7FB0', .5); p.solid(rounded(-62, -10, 124, 12, 4), '#C98A5C', 3)
            p.solid(rounded(-46, -56, 92, 48, 4), '#F2C792', 5); p.fill(rounded(-14, -44, 28, 36, 4), '#7A4A4E')
            p.solid(path('M', -70, -50, 'C', -40, -70, -18, -98, 0, -112, 'C', 18, -98, 40, -70, 70, -50, 'Z'), '#C48A4A', 7)
    land(p, [(-530, -56), (-300, -92), (0, -84), (300, -94), (530, -60)], [(0, '#FFF3CE'), (.3, '#FFDD9C'), (1, '#EDAE72')])
    p.line(' '.join(path('M', x - w, y, 'C', x - w * .4, y - 9, x + w * .4, y - 7, x + w, y)
                    for x, y, w in [(dice.uniform(-440, 440), dice.uniform(-50, 140), dice.uniform(30, 70)) for _ in range(26)]),
           '#D08F60', 4, .35)
    p.floor_shadow(20, 4, 150, 24, .35); palm(p, 420, 30, 560, -70); palm(p, -470, 0, 640, 50, 1.05)
    with p.moved(-300, 74):                                                     # a castle of sand
        p.floor_shadow(12, 12, 130, 18, .45); c = '#F5C27C'; p.solid(rounded(-92, -56, 184, 70, 10), c, 8)
        for x, h in ((-84, 110), (0, 150), (84, 110)):
            p.solid(taper(x, -h, 44, 62, h + 10, 6), c, 6, True)
            [p.solid(rounded(x - 26 + k * 20, -h - 14, 13, 22, 3), c, 3) for k in range(3)]
        p.fill(rounded(-16, -36, 32, 48, [16, 16, 0, 0]), '#9E5F4E')
        p.line(path('M', 0, -160, 'L', 0, -206), '#FFF3E2', 5)
        p.solid(polygon([(2, -206), (46, -192), (2, -176)], 4), '#F0417C', 3)
    for x, y, c, r in ((250, 100, '#FF6F80', 31), (330, 60, '#FFFFFF', 20), (-120, 122, '#FFB04E', 22)):
        p.fill(oval(x + 5, y + 12, r * .9, r * .3), PLUM, .25); p.solid(star(x, y, r, .5), c, 5)
    p.save('scene-1.svg', foot=(0, 0))


def city():
    """A shopping street as the lamps are lit."""
    p = paper((0, '#2C1D84'), (.4, '#8A3FB0'), (.72, '#F0688F'), (1, '#FFB478'), low=-60); dice = random.Random(8)
    p.fill(' '.join(oval(dice.uniform(-460, 460), dice.uniform(-770, -470), dice.uniform(1.5, 3.6)) for _ in range(70)), '#FFF6CF', .85)
    p.glow(0, -210, 380, 260, '#FFD59A', .7)
    with p.moved(190, -500, 0, .74):                                            # a wheel at the street's end
        p.line(oval(0, 0, 118), '#5E2F9A', 9)
        p.line(' '.join(path('M', 0, 0, 'L', math.sin(a * .628) * 116, -math.cos(a * .628) * 116) for a in range(10)), '#5E2F9A', 3.5)
        p.line(path('M', -69, 190, 'L', 0, 0, 'L', 69, 190), '#5E2F9A', 9)
        for a in range(10):
            p.glow(math.sin(a * .628) * 118, -math.cos(a * .628) * 118, 26, colour='#FFE07A', opacity=.7)
            p.fill(oval(math.sin(a * .628) * 118, -math.cos(a * .628) * 118 + 6, 12), ('#FF7FB0', '#FFD25E', '#7FE6E0')[a % 3])
    for x, w, h in ((-300, 90, 330), (-226, 80, 250), (-160, 60, 200), (110, 60, 220), (160, 80, 270), (228, 90, 340)):
        p.fill(rounded(x, -150 - h, w, h + 80, [10, 10, 0, 0]), [(0, '#5A2F9E'), (1, '#B4568F')])
        p.fill(' '.join(rounded(x + 12 + i * 22, -130 - h + j * 34, 11, 18, 3) for i in range(int((w - 14) / 22))
                        for j in range(int(h / 34) - 1) if dice.random() < .6), '#FFDF8A', .9)
    for side, x, w, h, c, shop in ((-1, -486, 210, 520, '#D9487E', '#3FB8B4'), (1, 276, 210, 500, '#5468D8', '#FF7A59')):
        p.solid(rounded(x, -110 - h, w, h + 40, [22, 22, 0, 0]), c, 12, light=.2)
        p.solid(rounded(x - 8, -116 - h, w + 16, 26, 10), lighter(c, .35), 5)
        for r in range(4):
            for k in range(3):
                q, t = x + 24 + k * 58, -70 - h + r * 84
                p.fill(rounded(q - 4, t - 4, 50, 66, [24, 24, 6, 6]), darker(c, .45))
                p.fill(rounded(q, t, 42, 58, [21, 21, 4, 4]), [(0, '#FFF3B8'), (1, '#FFB35E')] if (r * 3 + k) % 4 else [(0, '#6A4FB0'),
                    (1, '#8A5FC0')])
                p.solid(rounded(q - 8, t + 56, 58, 9, 4), lighter(c, .5), 2)
        p.glow(x + w / 2, -110, 170, 90, '#FFD98A', .8); p.fill(rounded(x + 14, -184, w - 28, 116, 8), [(0, '#FFF6CC'), (1, '#FFC06A')])
        for k in range(3):
            p.cloth(path('M', x + 60 + k * 46 - 10, -160, 'L', x + 60 + k * 46 + 10, -160, 'L', x + 60 + k * 46 + 21, -90,
                         'L', x + 60 + k * 46 - 21, -90, 'Z'), ('#F0417C', '#8F5CF0', '#2FA6B8')[k], 2, 4)
        for k in range(6): p.solid(rounded(x + k * w / 6, -214, w / 6 + 1, 44, [0, 0, 16, 16]), ('#FFFFFF', shop)[k % 2], 3, True)
    p.fill(sheet(-W, -74, 2 * W, 230), [(0, '#8A4F9E'), (.3, '#6A3F94'), (1, '#3F2A7C')])
    for i in range(7):                                                          # wet stones, which mirror the lights
        y = -74 + 7 * i * (i + 1) * .66; p.line(path('M', -W, y, 'L', W, y), '#2C1D66', 3, .4); k = 1 + i * .2
        p.line(' '.join(path('M', (x + i % 2 * 40) * k, y, 'L', (x + i % 2 * 40) * k * 1.06, y + 9.3 * (i + 1))
                        for x in range(-480, 481, 80)), '#2C1D66', 3, .35)
    for x, c, w in ((-390, '#FFC878', 90), (380, '#FFC878', 90), (0, '#FFB0A0', 150), (-230, '#FF7FB0', 40), (220, '#7FE6E0', 40)):
        p.glow(x, 20, w, 120, c, .5)
    for a, b in ((-470, 0), (0, 470)):
        p.line(path('M', a, -560, 'C', a + 140, -480, b - 140, -480, b, -560), '#2C1D66', 4)
        for i in range(1, 9):
            t = i / 9; p.bulb(a + (b - a) * t, -560 + 240 * t * (1 - t) + 14, 10, True, ('#FFE27A', '#FF9EC6', '#8FE9F5')[i % 3])
    p.floor_shadow(10, 4, 150, 24, .5)
    for x in (-262, 262):
        p.floor_shadow(x, -58, 40, 8, .5); p.rod(path('M', x, -58, 'L', x, -290), 12, '#4A2F8E')
        p.glow(x, -320, 130, 130, '#FFE28A', .9); p.bulb(x, -318, 28)
        p.solid(rounded(x - 20, -354, 40, 12, 6), '#4A2F8E', 3)
    for x in (-420, 420):
        p.fill(oval(x + 8, 100, 70, 14), '#1C1048', .4); crown(p, x, 20, 170, 130, '#2F8F86', '#C9F08A', 4, 40)
        p.solid(taper(x, 60, 96, 74, 50, 8), '#F0887A', 6)
    p.save('scene-2.svg', foot=(0, 0))


def lolly(p, x, y, r, c, d, foot):
    p.rod(path('M', x, y, 'L', x, foot), 13, '#FFF8F0'); p.glow(x, y, r * 1.5, colour=lighter(c, .5), opacity=.4)
    p.solid(oval(x, y, r), c, 9, light=.45)
    p.line(curve([(x + math.cos(a * .5) * r * .085 * a ** .92, y + math.sin(a * .5) * r * .085 * a ** .92) for a in range(0, 15)], False),
           d, r * .17, .9)
    p.gloss(x - r * .7, y - r * .75, r * .7, r * .4, .6)


def candy():
    """The land of sweets in the evening, with somebody at home in the gingerbread house."""
    p = paper((0, '#6A4FDC'), (.4, '#D56AD0'), (.75, '#FF9FB0'), (1, '#FFE0A8'), low=-150); dice = random.Random(6)
    p.glow(30, -300, 420, 330, '#FFF0C0', .8)
    p.fill(' '.join(star(dice.uniform(-450, 450), dice.uniform(-770, -520), dice.uniform(3, 9), .4, 4, .05) for _ in range(40)),
           '#FFF6D8', .9)
    for x, y, s in ((-330, -600, 1.2), (300, -520, 1), (-60, -690, .8)): cloud(p, x, y, s, .8, '#FF9FD0')
    for x, r, h, c, sauce in ((-190, 170, 250, '#8FE0D0', '#FFF6EC'), (180, 190, 290, '#FFC2D6', '#8A3F5E'), (-420, 170, 200, '#C9A8FA',
        '#FFF6EC'), (430, 170, 220, '#FFE08A', '#E8467E')):
        y = -120; hill = path('M', x - r, y, 'C', x - r * .9, y - h * 1.3, x + r * .9, y - h * 1.3, x + r, y, 'Z'); p.solid(hill, c, 12)
        with p.inside(hill):
            p.solid(path('M', x - r, y - h * 1.2, 'L', x + r, y - h * 1.2, 'L', x + r, y - h * .5, 'C', x + r * .8, y - h * .3, x + r * .6,
                         y - h * .62, x + r * .42, y - h * .58, 'C', x + r * .2, y - h * .2, x, y - h * .62, x - r * .2, y - h * .56,
                         'C', x - r * .4, y - h * .26, x - r * .6, y - h * .6, x - r, y - h * .42, 'Z'), sauce, 6)
        p.solid(oval(x, y - h + 4, 20), '#F0305E', 5); p.gloss(x - 13, y - h - 8, 14, 10, .9)
    land(p, [(-530, -110), (-250, -140), (0, -112), (250, -140), (530, -104)], [(0, '#FFE3EE'), (.35, '#FF9FC4'), (1, '#DB5A9C')])
    # a path of cream
    p.fill(path('M', 40, -120, 'C', 120, -80, -170, -50, -60, 0, 'C', 10, 40, 60, 80, -130, 160, 'L', 250, 160, 'C', 330, 80, 200, 30, 130,
                0, 'C', 20, -46, 220, -80, 84, -120, 'Z'), [(0, '#FFF8E6'), (1, '#FFD9A0')])
    with p.moved(-330, -26):
        p.floor_shadow(14, 4, 150, 20, .5); p.solid(rounded(-104, -170, 208, 176, 8), '#C07A46', 9)
        p.glow(-10, -80, 130, 100, '#FFDF8A', .5)
        for x in (-66, 44):
            p.solid(rounded(x - 24, -132, 50, 56, 8), '#FFF6EC', 4)
            p.fill(rounded(x - 17, -125, 36, 42, 5), [(0, '#FFF3A8'), (1, '#FFB04E')])
            p.line(path('M', x + 1, -125, 'L', x + 1, -83) + path('M', x - 17, -104, 'L', x + 19, -104), '#FFF6EC', 4)
        p.solid(rounded(-30, -74, 56, 80, [28, 28, 2, 2]), '#8A3F5E', 5); p.fill(oval(14, -34, 5), SUN)
        roof = polygon([(-136, -156), (0, -282), (136, -156), (120, -138), (-120, -138)], 12); p.solid(roof, '#FFF6F2', 9)
        for i in range(9): p.solid(oval(-112 + i * 28, -146, 13), ('#F0417C', '#3FB8B4', '#FFC42E')[i % 3], 4)
        for x, y in ((-40, -196), (0, -236), (42, -198), (0, -182)):
            p.solid(oval(x, y, 14), ('#8F5CF0', '#F0417C', '#FFC42E', '#3FB8B4')[int(abs(x + y)) % 4], 4)
    for q in ((350, -320, 90, '#F0417C', '#FFF3E2', 0), (436, -210, 66, '#8F5CF0', '#FFFFFF', 20), (264, -196, 54, '#2FB0A8',
        '#FFF3B0', -20), (-446, -290, 70, '#FF9A3C', '#FFFFFF', 10)):
        lolly(p, *q)
    p.floor_shadow(10, 4, 150, 24, .4)
    sprinkle = [(dice.choice((-1, 1)) * dice.uniform(170, 450), dice.uniform(-60, 140), dice.randrange(180)) for _ in range(60)]
    for i, (x, y, t) in enumerate(sprinkle):
        with p.moved(x, y, t - 90): p.fill(rounded(-12, -4, 24, 8, 4), ('#8F5CF0', '#FFF6EC', '#2FB0A8', '#FFC42E')[i % 4])
    for x, flip in ((-446, False), (450, True)):
        with p.moved(x, 120, flip=flip):
            cane = path('M', 0, 0, 'L', 0, -190, 'C', 0, -250, 76, -250, 76, -190); p.line(cane, '#D99AB8', 34)
            p.line(cane, '#FFFFFF', 28); p.line(dashes(cane, 16, 20), '#F0305E', 28, 1, 'butt')
            p.line(path('M', -7, 0, 'L', -7, -190), '#FFFFFF', 5, .6)
    p.save('scene-3.svg', foot=(0, 0))


def coral(p, x, y, s, c):
    with p.moved(x, y, 0, s):
        for a, l in ((-44, 110), (-20, 160), (4, 190), (26, 150), (48, 104)):
            with p.moved(0, 0, a):
                for tone, w, d in ((darker(c, .3), 26, 0), (c, 20, -2), (lighter(c, .45), 8, -6)):
                    with p.moved(d):
                        p.line(path('M', 0, 0, 'C', 10, -l * .4, -10, -l * .6, 0, -l), tone, w)
                        p.line(path('M', 0, -l * .45, 'L', 26, -l * .72), tone, w * .7)
                        p.line(path('M', 0, -l * .6, 'L', -22, -l * .86), tone, w * .6)


def sea():
    """The sea before the mermaids' castle."""
    p = paper((0, '#5FF0DC'), (.3, '#18A8CC'), (.75, '#1F56B4'), (1, '#2C3FA0'), low=0); dice = random.Random(3)
    p.glow(-60, -800, 560, 460, '#EFFFE0', .8)
    for x, w in ((-330, 60), (-150, 110), (70, 70), (260, 120)):
        p.fill(polygon([(x - w / 2, TOP), (x + w / 2, TOP), (x + w * 1.5 - 120, 60), (x - w * 1.1 - 120, 60)], 1),
               [(0, '#EFFFF0', .42), (1, '#EFFFF0', 0)])
    with p.moved(210, -70, 0, .95):
        for x, w, h, c in ((-90, 70, 250, '#7C6CE0'), (84, 76, 290, '#7C6CE0'), (0, 96, 380, '#9A7CF0'), (-150, 52, 150, '#5F66D0'),
                           (150, 54, 170, '#5F66D0')):
            p.solid(taper(x, -h, w * .8, w, h + 20, 6), c, 9, True)
            p.solid(path('M', x - w * .6, -h + 6, 'C', x - w * .5, -h - 40, x - w * .1, -h - 66, x, -h - 96, 'C', x + w * .1, -h - 66,
                         x + w * .5, -h - 40, x + w * .6, -h + 6, 'Z'), '#F07FB4', 7)
            p.solid(oval(x, -h - 98, 9), SUN, 3)
            for j in range(int(h / 90)):
                p.glow(x, -h + 56 + j * 80, 32, 38, '#FFF0A0', .7)
                p.fill(rounded(x - 10, -h + 40 + j * 80, 20, 34, [10, 10, 3, 3]), '#FFF3B0')
        p.fill(sheet(-190, -60, 380, 90), [(0, '#2C50B0', 0), (1, '#2C50B0', .8)])
    for x, r, h in ((-420, 170, 330), (460, 120, 230), (-250, 110, 150)):
        p.fill(curve([(x - r, 0), (x - r * .8, -h * .6), (x - r * .2, -h), (x + r * .4, -h * .8), (x + r * .8, -h * .4), (x + r, 0)],
                     False) + 'Z', [(0, '#3F8FD0'), (1, '#2A3F9A')], .9)
    land(p, [(-530, -60), (-250, -96), (0, -78), (250, -98), (530, -56)], [(0, '#FFF0C0'), (.3, '#E8BE98'), (1, '#9A6FA8')])
    p.line(' '.join(curve([(x - w, y), (x - w * .3, y - 9), (x + w * .3, y + 7), (x + w, y - 3)], False)
                    for x, y, w in [(dice.uniform(-440, 440), dice.uniform(-60, 140), dice.uniform(30, 80)) for _ in range(22)]),
           '#FFFFFF', 4, .3)
    p.floor_shadow(10, 4, 150, 24, .4)
    for x, y, s, c in ((-300, -40, .8, '#FFB03C'), (-400, 20, 1.3, '#F0417C'), (330, -40, .8, '#A65CF0'), (420, 30, 1.3, '#FF7A4A'),
                       (-452, 110, .8, '#2FC0A8'), (456, 120, .7, '#F0417C')):
        coral(p, x, y, s, c)
    with p.moved(-236, 96):                                                     # a shell with its pearl
        p.floor_shadow(6, 14, 80, 14, .5)
        top = curve([(-66, -8), (-70, -56), (-36, -92), (0, -100), (36, -92), (70, -56), (66, -8)], False) + 'Z'
        p.solid(top, '#FF9FC4', 8)
        p.line(' '.join(path('M', k * .3, -8, 'L', k, -86 + abs(k) * .5) for k in (-44, -22, 0, 22, 44)), '#D95A94', 4, .6)
        p.solid(oval(0, -2, 70, 18), '#FFD3E2', 6); p.glow(0, -22, 44, colour='#FFFFFF', opacity=.9)
        p.solid(oval(0, -20, 18), '#FFF8F0', 5)
    for x, y, c, r in ((240, 110, '#FFB03C', 30), (160, 136, '#FF8FC0', 18)): p.solid(star(x, y, r, .5), c, 5)
    p.save('scene-4.svg', foot=(0, 0))


def weed():
    p = Picture(130, 334, origin=(65, 320))
    for x, h, c in ((-24, 220, '#3FAE7A'), (22, 250, '#4CC28A'), (0, 310, '#57CF92')):
        p.solid(curve([(x - 13, 0), (x - 24, -h * .3), (x - 4, -h * .62), (x, -h), (x + 14, -h * .6), (x - 2, -h * .32), (x + 13, 0)],
                      swing=.95), c, 5, True)
    p.save('weed.svg', foot=(0, 0))


def crystals(p, x, y, s, c):
    with p.moved(x, y, 0, s):
        p.glow(0, -60, 150, 130, c, .6)
        for a, w, h in ((-32, 30, 110), (30, 32, 120), (-8, 40, 180), (12, 28, 130)):
            with p.moved(a * .8, 0, a):
                p.solid(polygon([(-w / 2, 0), (-w / 2 - 3, -h * .72), (0, -h), (w / 2 + 3, -h * .72), (w / 2, 0)], 4), c, 6, True, light=.6)
                p.fill(polygon([(-w * .36, -6), (-w * .4, -h * .7), (-w * .08, -h * .9), (-w * .1, -6)], 3), '#FFFFFF', .45)


def space():
    """A moon of crystals, with a blue planet in the sky."""
    p = paper((0, '#0E0A44'), (.5, '#35229A'), (.85, '#B545B0'), (1, '#FF8FA0'), low=-60); dice = random.Random(9)
    for i in range(26):
        t = i / 25; p.glow(-470 + 940 * t, -440 - 260 * t + 40 * math.sin(i * 1.7), 120, 70, ('#8F7BFF', '#FF7FD0', '#6FD0FF')[i % 3], .16)
    p.fill(' '.join(oval(dice.uniform(-460, 460), dice.uniform(-770, -160), dice.uniform(1.2, 3.2)) for _ in range(190)), '#FFFFFF', .85)
    p.fill(' '.join(star(dice.uniform(-450, 450), dice.uniform(-760, -260), dice.uniform(8, 17), .3, 4, .03) for _ in range(16)), '#FFF8D8')
    p.glow(300, -520, 300, 300, '#7FD8FF', .6); ball = oval(300, -520, 150)
    p.fill(ball, p.gradient([(0, '#BFF6FF'), (.4, '#3FA8F0'), (1, '#2B2F9E')], .32, .28, .8, round=True))
    with p.inside(ball):
        for pts in ([(190, -600), (250, -640), (310, -610), (290, -560), (230, -540), (200, -560)], [(300, -500), (370, -520), (410, -470),
            (370, -400), (320, -420)], [(180, -480), (230, -490), (250, -440), (210, -420)]):
            p.fill(curve(pts), [(0, '#8FE68A'), (1, '#3FA88A')])
        for x, y, w in ((210, -560, 90), (300, -464, 120), (240, -420, 70), (330, -590, 60)):
            p.fill(rounded(x - w / 2, y, w, 14, 7), '#FFFFFF', .75)
        p.fill(oval(380, -450, 160, 190), '#1A1466', .28)
    land(p, [(-530, -130), (-380, -230), (-220, -130), (-60, -170), (110, -110), (270, -210), (400, -150), (530, -220)],
         [(0, '#C070E0'), (.4, '#6A3FB8')])
    with p.moved(-320, -96):                                                    # a house under a dome
        p.glow(0, -40, 170, 120, '#FFE08A', .5); dome = path('M', -92, 0, 'C', -92, -120, 92, -120, 92, 0, 'Z')
        p.fill(dome, [(0, '#D5F6FF', .9), (1, '#FFD98A', .9)])
        p.fill(path('M', -46, 0, 'L', -46, -36, 'L', 0, -66, 'L', 46, -36, 'L', 46, 0, 'Z'), '#E8609A')
        p.fill(rounded(-12, -30, 24, 30, 4), '#FFF6CC'); p.line(dome, '#FFFFFF', 5, .8)
        p.solid(rounded(-104, -6, 208, 20, 9), '#8F7BF0', 5)
    land(p, [(-530, -70), (-250, -104), (0, -82), (250, -104), (530, -64)], [(0, '#FFD3F0'), (.3, '#B98CF0'), (1, '#5F3FB0')])
    for x, y, r in ((-360, 0, 66), (330, 10, 74), (-190, 96, 46), (200, 116, 54), (-40, 130, 30)):
        p.fill(oval(x, y, r, r * .3), [(0, '#5A3AA8'), (1, '#A880EC')])
        p.line(path('M', x - r, y, 'C', x - r, y + r * .4, x + r, y + r * .4, x + r, y), '#FFE3F8', 5, .7)
    p.floor_shadow(10, 4, 150, 24, .5)
    for x, y, s, c in ((-430, 40, 1.15, '#3FD8E0'), (440, 50, 1.25, '#FF6FC0'), (370, -50, .6, '#3FD8E0'), (-330, 124, .6, '#FF6FC0'),
                       (320, 130, .5, '#FFD25E')):
        crystals(p, x, y, s, c)
    p.save('scene-5.svg', foot=(0, 0))


def car():
    p = Picture(300, 170, origin=(150, 150))
    p.floor_shadow(0, 4, 132, 14, .5)
    p.solid(path('M', -84, -66, 'C', -74, -126, -40, -132, 0, -132, 'C', 44, -132, 66, -112, 84, -66, 'Z'), '#FFF3F6', 6)
    for a, b in ((-68, -6), (6, 66)):
        p.glass(polygon([(a, -70), (a + (14 if a < 0 else 0), -116), (b - (0 if a < 0 else 18), -116), (b, -70)], 10), '#9EDCF5', 1)
    p.solid(path('M', -132, -18, 'C', -136, -62, -110, -74, -80, -74, 'L', 84, -74, 'C', 118, -72, 136, -54, 134, -18, 'Z'), '#FF6F91', 9)
    p.fill(rounded(-128, -40, 258, 8, 4), '#FFFFFF', .7)
    p.bulb(124, -50, 12); p.solid(rounded(-136, -58, 15, 22, 6), '#FF4D4D', 3)
    for x in (-74, 76): p.solid(oval(x, -14, 30), '#4B3B6B', 6); p.solid(oval(x, -14, 14), '#F4E7F5', 4)
    p.save('car.svg', foot=(0, 0))


def boat():
    """It looks the same from both sides, because it sails to and fro."""
    p = Picture(170, 190, origin=(85, 165))
    p.fill(oval(0, 2, 82, 9), '#0F86B0', .35); p.line(path('M', 0, -150, 'L', 0, -22), '#8A5236', 6)
    for side, c in ((-1, '#FFF6E8'), (1, '#FFD25E')):
        p.solid(path('M', side * 5, -146, 'C', side * 36, -104, side * 58, -62, side * 62, -38, 'L', side * 5, -34, 'Z'), c, 5)
    p.solid(polygon([(0, -160), (30, -151), (0, -142)], 3), '#F0417C', 2)
    p.solid(path('M', -72, -26, 'L', 72, -26, 'C', 62, -4, 50, 4, 0, 4, 'C', -50, 4, -62, -4, -72, -26, 'Z'), '#F2556F', 6)
    p.fill(rounded(-68, -24, 136, 6, 3), '#FFFFFF', .85)
    p.save('boat.svg', foot=(0, 0))


def cloud_piece():
    p = Picture(260, 120, origin=(130, 70)); cloud(p, 0, 0, 1, 1); p.save('cloud.svg', centre=(0, 0))


def wave():
    """Foam between the castle of sand and the palm, through which it would run otherwise."""
    p = Picture(560, 60, origin=(280, 20))
    pts = [(-276, 34), *((-250 + k * 50, 10 * (-1) ** k + 16 * (abs(k - 5) / 5) ** 4) for k in range(11)), (276, 34)]
    p.fill(curve(pts, False) + 'Z', [(0, '#FFFFFF', .95), (1, '#FFFFFF', .1)])
    p.save('wave.svg', centre=(0, 0))


def all_backdrops():
    for draw in (meadow, beach, city, candy, sea, weed, space, car, boat, cloud_piece, wave): draw()

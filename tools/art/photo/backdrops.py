"""Six places on paper. 0, 0 is between the doll's feet. What moves in them is drawn for itself, or comes from the icon set."""
from common import *

W, TOP, LOW = 470, -780, 150                                                   # half the width, and the upper and lower edge


class Paper(Picture):
    """Nothing sticks out."""
    def svg(self):
        clip = self.define('<clipPath id="@"><path d="%s"/></clipPath>' % rounded(-W, TOP, 2 * W, LOW - TOP, [6, 6, 26, 26]))
        self.body = ['<g clip-path="url(#%s)">' % clip, *self.body, '</g>']
        return super().svg()


def paper(): return Paper(2 * W, LOW - TOP, origin=(W, -TOP))
def ground(p, y, stops, bend=26):
    p.fill(path('M', -W, y + bend, 'C', -W * .4, y - bend, W * .4, y - bend, W, y + bend, 'L', W, LOW, 'L', -W, LOW, 'Z'), stops)
def cloud(p, x, y, s, o=.9):
    with p.moved(x, y, 0, s, opacity=o): p.fill(path('M', -92, 20, 'C', -120, 16, -116, -26, -76, -22, 'C', -70, -62, -12, -70, 4, -38, 'C', 34, -64, 74, -38, 68, -12, 'C', 104, -14, 108, 20, 80, 20, 'Z'), [(0, '#FFFFFF'), (1, '#FFF0F2')])
def flower(p, x, y, r, c, stem=0):
    if stem: p.line(path('M', x, y, 'C', x + 3, y + stem * .4, x - 3, y + stem * .7, x, y + stem), '#4FA85A', 5)
    for k in range(5):
        a = k * math.tau / 5 - .3
        p.fill(oval(x + math.cos(a) * r * .7, y + math.sin(a) * r * .7, r * .56), c)
    p.fill(oval(x, y, r * .42), '#FFD65A')


def meadow():
    p = paper()
    p.fill(sheet(-W, TOP, 2 * W, 900), [(0, '#7CCBF5'), (.6, '#C7EBFA'), (1, '#FFF2D8')])
    for i, c in enumerate(('#FF8FA3', '#FFC27A', '#FFE88A', '#A5E3A0', '#93CFF7', '#C3A9F5')):
        r = 470 - i * 24
        p.line(path('M', 90 - r, -120, 'C', 90 - r, -120 - r * 1.25, 90 + r, -120 - r * 1.25, 90 + r, -120), c, 25, .5, 'butt')
    ground(p, -250, [(0, '#A9E08F'), (1, '#8CD07F')], 40)
    p.fill(path('M', -W, -190, 'C', -260, -280, -60, -190, 120, -60, 'L', 120, 0, 'L', -W, 0, 'Z'), [(0, '#8FD67E'), (1, '#6DC071')])
    for x, y, s in ((-330, -210, 1.15), (355, -210, .9)):
        with p.moved(x, y, 0, s):
            p.solid(taper(0, -90, 30, 42, 130, 6), '#A9764F', 5, True)
            for q in ((-52, -130, 62), (50, -140, 60), (0, -190, 74), (0, -120, 56)): p.solid(oval(*q), '#5DBB6A', 9)
            for q in ((-46, -150), (30, -190), (52, -120), (-8, -112)): p.solid(oval(*q, 12), '#FF6B6B', 4)
    ground(p, -96, [(0, '#8ADB78'), (.5, '#6CC56B'), (1, '#57B165')])
    for i in range(30):
        x, y = -440 + i * 611 % 880, -62 + i * 37 % 190
        p.line(path('M', x, y, 'L', x - 5, y - 18), '#4FA85A', 4, .7); p.line(path('M', x, y, 'L', x + 6, y - 16), '#4FA85A', 4, .7)
    for i, (x, y) in enumerate(((-420, 60), (-330, 10), (-360, 100), (-230, -40), (-190, 110), (240, -40), (330, 20), (410, 80), (280, 104), (430, -30), (150, 118), (-60, 126))):
        flower(p, x, y, 19 + i % 3 * 3, ('#FF7DAE', '#FFFFFF', '#B98CF5', '#FFA45E')[i % 4], 26)
    p.save('scene-0.svg', foot=(0, 0))


def beach():
    p = paper()
    p.fill(sheet(-W, TOP, 2 * W, 900), [(0, '#5CC8EC'), (.55, '#BDEBF1'), (.75, '#FFE9C9')])
    p.glow(-210, -560, 210, 210, '#FFF3B0', 1); p.fill(oval(-210, -560, 62), '#FFF0A0')
    p.fill(sheet(-W, -330, 2 * W, 260), [(0, '#2FB3D6'), (.6, '#5FD3DD'), (1, '#B6F1E8')])
    for i in range(26):
        x, y = -440 + i * 347 % 880, -312 + i * 53 % 170
        p.line(path('M', x - 24, y, 'C', x - 8, y - 8, x + 8, y + 8, x + 24, y), '#FFFFFF', 4, .6)
    ground(p, -96, [(0, '#FFE7B3'), (.4, '#FBD494'), (1, '#F2BF7C')], 22)
    # palm
    trunk = path('M', 372, 0, 'C', 380, -170, 350, -330, 268, -470, 'L', 290, -482, 'C', 390, -340, 424, -170, 420, 0, 'Z')
    p.floor_shadow(396, 4, 90, 14, .35); p.solid(trunk, '#C98D58', 7, True)
    for k in range(9): p.line(path('M', 374 - k * k * .9, -30 - k * 48, 'L', 414 - k * k * 1.25, -34 - k * 48), '#8F5A38', 4, .4)
    for a, l in ((-168, 210), (-136, 190), (-98, 170), (-58, 190), (-22, 200), (12, 170), (168, 170)):
        with p.moved(280, -476, a): p.solid(path('M', 0, 0, 'C', l * .3, -44, l * .75, -38, l, 24, 'C', l * .7, 4, l * .3, 12, 0, 0, 'Z'), '#43B36A' if a % 4 else '#5CC77A', 5)
    for x, y in ((268, -456), (296, -452), (282, -440)): p.solid(oval(x, y, 15), '#A9693F', 4)
    # parasol and ball
    p.floor_shadow(-330, 50, 130, 20, .35); p.rod(path('M', -330, 50, 'L', -350, -260), 9, '#F6E4D0')
    with p.moved(-352, -250, -6):
        dome = path('M', -150, 0, 'C', -140, -120, 140, -120, 150, 0, 'C', 110, -16, 80, -16, 50, 0, 'C', 20, -16, -20, -16, -50, 0, 'C', -80, -16, -110, -16, -150, 0, 'Z')
        p.solid(dome, '#FF6F91', 8)
        with p.inside(dome):
            for a, b in ((-96, -50), (4, 50), (100, 150)): p.fill(path('M', 0, -104, 'C', (a + 0) * .8, -90, a, -50, a, 10, 'L', b, 10, 'C', b, -50, b * .8, -90, 0, -104, 'Z'), '#FFF6EC', .95)
    for x, y, c in ((-200, 84, '#FF8FB0'), (236, 90, '#FFFFFF')): p.solid(star(x, y, 27, .5), c, 4)
    p.save('scene-1.svg', foot=(0, 0))


def city():
    p = paper()
    p.fill(sheet(-W, TOP, 2 * W, 900), [(0, '#6D54C9'), (.4, '#D778C4'), (.75, '#FFB68F')])
    for i in range(34): p.fill(star(-440 + i * 271 % 880, -760 + i * 97 % 260, 5 + i % 3 * 3, .35, 4, .05), '#FFF6CF', .8)
    for i, (x, w, h) in enumerate(((-450, 120, 330), (-340, 100, 420), (-250, 120, 300), (-110, 110, 470), (10, 100, 360), (110, 130, 430), (250, 100, 310), (350, 120, 400))):
        p.fill(rounded(x, -170 - h, w, h + 40, [20, 20, 0, 0]), [(0, '#8E63CF'), (1, '#C277C8')], .65)
    for x, w, h, c in ((-460, 170, 400, '#F58BB4'), (-276, 150, 300, '#7FD0D6'), (130, 150, 320, '#FFCB77'), (290, 170, 430, '#A48DF0')):
        p.solid(rounded(x, -130 - h, w, h + 30, [24, 24, 0, 0]), c, 10)
        for r in range(int(h / 78) - 1):
            for k in range(2 if w < 160 else 3):
                q = x + (k + .5) * (w - 20) / (2 if w < 160 else 3) - 8
                p.fill(rounded(q, -108 - h + r * 76, 34, 48, [17, 17, 5, 5]), '#FFF2B4' if (r + k) % 3 else mix(c, PLUM, .3))
        for k in range(5): p.solid(rounded(x + k * w / 5, -190, w / 5, 34, [0, 0, 16, 16]), ('#FFFFFF', '#FF6F91')[k % 2], 3, True)
    p.fill(sheet(-W, -112, 2 * W, 60), [(0, '#F3DCE6'), (1, '#E0C2D6')]); p.fill(sheet(-W, -60, 2 * W, 80), [(0, '#6B5B95'), (1, '#7D6CA8')])
    for x in range(-440, 460, 130): p.fill(rounded(x, -26, 66, 9, 4), '#FFF4D0', .9)
    p.fill(sheet(-W, 14, 2 * W, 140), [(0, '#FBE6EC'), (.12, '#EFCFDC'), (1, '#DDB6CF')])
    for x in range(-460, 480, 116): p.line(path('M', x, 18, 'L', x * 1.2, 150), '#C89ABA', 3, .5)
    for x in (-392, 392):
        p.floor_shadow(x, 60, 40, 8, .4); p.rod(path('M', x, 60, 'L', x, -300), 11, '#5F4A95'); p.glow(x, -322, 110, 110, '#FFE9A0', .9); p.bulb(x, -322, 26)
    p.save('scene-2.svg', foot=(0, 0))


def candy():
    p = paper()
    p.fill(sheet(-W, TOP, 2 * W, 900), [(0, '#FFB3D1'), (.5, '#FFD9E8'), (1, '#FFF3DC')])
    for x, y, s in ((-300, -640, 1.2), (250, -690, 1), (40, -560, .8)): cloud(p, x, y, s, .8)
    for x, y, r, c in ((-330, -150, 190, '#C9B6FA'), (330, -140, 210, '#A9E7DA'), (0, -130, 200, '#FFD58F')): 
        p.solid(path('M', x - r, y + 90, 'C', x - r, y - r, x + r, y - r, x + r, y + 90, 'Z'), c, 12)
        for k in range(12): p.fill(rounded(x - r * .7 + k * 97 % (r * 1.4), y - r * .35 + k * 41 % 80, 20, 7, 3), ('#FF6F91', '#FFFFFF', '#8F7BF0')[k % 3], .8)
    for x, y, r, c, d in ((-350, -330, 92, '#FF6F91', '#FFFFFF'), (372, -390, 86, '#8F7BF0', '#FFFFFF'), (-236, -230, 56, '#36BFB4', '#FFF3B0'), (262, -250, 60, '#FFA45E', '#FFFFFF')):
        p.rod(path('M', x, y, 'L', x, -10), 12, '#FFF8F0')
        p.solid(oval(x, y, r), c, 9)
        swirl = [(x + math.cos(a * .5) * r * .085 * a ** .92, y + math.sin(a * .5) * r * .085 * a ** .92) for a in range(0, 15)]
        p.line(curve(swirl, False), d, r * .17, .9); p.gloss(x - r * .7, y - r * .75, r * .7, r * .4, .6)
    ground(p, -80, [(0, '#FFFDF8'), (.3, '#FFE3EC'), (1, '#F9BBD2')])
    p.line(curve([(-W, -58), (-350, -40), (-240, -62), (-120, -44), (0, -66), (120, -44), (240, -62), (350, -40), (W, -58)], False), '#FFFFFF', 26)
    for i in range(26): 
        with p.moved(-440 + i * 353 % 880, -10 + i * 47 % 150, i * 50 % 180): p.fill(rounded(-13, -4, 26, 8, 4), ('#8F7BF0', '#FF6F91', '#36BFB4', '#FFC94D')[i % 4])
    for x, flip in ((-430, False), (436, True)):
        with p.moved(x, 90, flip=flip):
            cane = path('M', 0, 0, 'L', 0, -190, 'C', 0, -250, 76, -250, 76, -190)
            p.line(cane, '#E8D5DC', 32); p.line(cane, '#FFFFFF', 27)
            for k in range(6): p.line(path('M', -12, -12 - k * 34, 'L', 12, -28 - k * 34), '#FF5C84', 11, 1, 'butt')
            p.line(path('M', 20, -236, 'L', 34, -214), '#FF5C84', 11, 1, 'butt'); p.line(path('M', 62, -206, 'L', 88, -212), '#FF5C84', 11, 1, 'butt')
    p.save('scene-3.svg', foot=(0, 0))


def sea():
    p = paper()
    p.fill(sheet(-W, TOP, 2 * W, 940), [(0, '#7FE3E6'), (.45, '#2FA9CF'), (1, '#3B6DBE')])
    for x, w in ((-330, 70), (-120, 110), (130, 60), (320, 100)): p.fill(polygon([(x - w / 2, TOP), (x + w / 2, TOP), (x + w * 1.3 - 120, 40), (x - w * 1.3 - 120, 40)], 1), [(0, '#FFFFFF', .34), (1, '#FFFFFF', 0)])
    for x, y, r in ((-350, -120, 150), (330, -110, 170)): p.fill(path('M', x - r, 40, 'C', x - r, y - r * 1.4, x + r, y - r * 1.2, x + r, 40, 'Z'), [(0, '#4C7FC9'), (1, '#4567B4')], .8)
    ground(p, -70, [(0, '#FFE9BE'), (.35, '#F4CF9B'), (1, '#D9A98C')], 24)
    for x, y, s, c in ((-390, 20, 1.2, '#FF7C9C'), (400, 30, 1.3, '#FF9A5E'), (-270, -40, .8, '#B98CF5'), (290, -36, .8, '#FF7C9C')):
        with p.moved(x, y, 0, s):
            for a, l in ((-38, 120), (-12, 160), (14, 140), (40, 110)):
                with p.moved(0, 0, a):
                    p.line(path('M', 0, 0, 'C', 10, -l * .4, -10, -l * .6, 0, -l), darker(c, .2), 25); p.line(path('M', -3, -2, 'C', 7, -l * .4, -13, -l * .6, -3, -l), lighter(c, .2), 13)
                    p.line(path('M', 0, -l * .5, 'L', 24, -l * .74), darker(c, .1), 15)
    for x, y, c in ((-170, 90, '#FFB3C8'), (190, 104, '#FFF3DC')): 
        p.solid(curve([(x - 34, y - 4), (x - 24, y - 34), (x, y - 44), (x + 24, y - 34), (x + 34, y - 4), (x, y + 12)]), c, 5)
        for k in (-14, 0, 14): p.line(path('M', x + k * .3, y + 6, 'L', x + k * 1.3, y - 32), darker(c, .25), 3, .5)
    p.save('scene-4.svg', foot=(0, 0))


def weed():
    p = Picture(120, 330, origin=(60, 320))
    for x, h, c in ((-24, 220, '#3FAE7A'), (22, 250, '#4CC28A'), (0, 310, '#57CF92')):
        p.solid(curve([(x - 13, 0), (x - 24, -h * .3), (x - 4, -h * .62), (x, -h), (x + 14, -h * .6), (x - 2, -h * .32), (x + 13, 0)], swing=.95), c, 5, True)
    p.save('weed.svg', foot=(0, 0))


def space():
    p = paper()
    p.fill(sheet(-W, TOP, 2 * W, 940), [(0, '#2B2170'), (.5, '#5B3AA8'), (1, '#B25BB8')])
    p.glow(-200, -520, 330, 220, '#7F6BFF', .5); p.glow(240, -380, 300, 200, '#FF7FC0', .4)
    for i in range(70): p.fill(star(-450 + i * 277 % 900, -770 + i * 181 % 700, 3 + i % 4 * 2.6, .35, 4, .05), '#FFF8D8', .6 + i % 3 * .2)
    p.glow(290, -590, 190, 190, '#FFE7A8', .6); p.solid(oval(290, -590, 92), '#FFDF9A', 12)
    for x, y, r in ((262, -620, 18), (320, -570, 24), (276, -556, 11)): p.fill(oval(x, y, r), '#EDB96C', .6)
    p.fill(path('M', -W, -80, 'C', -300, -230, -120, -60, 60, -120, 'C', 200, -170, 330, -220, W, -90, 'L', W, 40, 'L', -W, 40, 'Z'), [(0, '#A98BEA'), (1, '#8C6BD6')])
    ground(p, -80, [(0, '#F0E3FF'), (.3, '#D3BDF5'), (1, '#AB8FE0')], 20)
    for x, y, r in ((-360, 10, 62), (350, 24, 72), (-220, 96, 44), (210, 116, 50), (-70, 134, 26)):
        p.fill(oval(x, y, r, r * .3), [(0, '#9A7BD8'), (1, '#C6AEF0')]); p.line(path('M', x - r, y, 'C', x - r, y + r * .4, x + r, y + r * .4, x + r, y), '#FFFFFF', 5, .6)
    p.floor_shadow(-352, -16, 40, 8, .4); p.rod(path('M', -352, -16, 'L', -352, -230), 8, '#F6E4FF')
    p.cloth(path('M', -350, -228, 'C', -310, -250, -280, -206, -236, -226, 'L', -236, -150, 'C', -280, -130, -310, -174, -350, -152, 'Z'), '#FF6F91', 3, 5); p.fill(heart(-294, -188, 17), '#FFFFFF')
    p.save('scene-5.svg', foot=(0, 0))


def car():
    p = Picture(300, 170, origin=(150, 150))
    p.floor_shadow(0, 4, 132, 14, .5)
    p.solid(path('M', -84, -66, 'C', -74, -126, -40, -132, 0, -132, 'C', 44, -132, 66, -112, 84, -66, 'Z'), '#FFF3F6', 6)
    for a, b in ((-68, -6), (6, 66)): p.glass(polygon([(a, -70), (a + (14 if a < 0 else 0), -116), (b - (0 if a < 0 else 18), -116), (b, -70)], 10), '#9EDCF5', 1)
    p.solid(path('M', -132, -18, 'C', -136, -62, -110, -74, -80, -74, 'L', 84, -74, 'C', 118, -72, 136, -54, 134, -18, 'Z'), '#FF6F91', 9); p.fill(rounded(-128, -40, 258, 8, 4), '#FFFFFF', .7)
    p.bulb(124, -50, 12); p.solid(rounded(-136, -58, 15, 22, 6), '#FF4D4D', 3)
    for x in (-74, 76): p.solid(oval(x, -14, 30), '#4B3B6B', 6); p.solid(oval(x, -14, 14), '#F4E7F5', 4)
    p.save('car.svg', foot=(0, 0))


def cloud_piece():
    p = Picture(260, 120, origin=(130, 70)); cloud(p, 0, 0, 1, 1); p.save('cloud.svg', centre=(0, 0))


def wave():
    p = Picture(1200, 60, origin=(600, 20))
    pts = [(-600 + k * 50, 10 * (-1) ** k) for k in range(25)]
    p.fill(curve(pts, False) + ' L 600 40 L -600 40 Z', [(0, '#FFFFFF', .95), (1, '#FFFFFF', .1)])
    p.save('wave.svg', centre=(0, 0))


def all_backdrops():
    for draw in (meadow, beach, city, candy, sea, weed, space, car, cloud_piece, wave): draw()

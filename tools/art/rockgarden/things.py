"""Leveler and rake, and what the garden is decorated with: four of each kind."""
from common import *

def tools():
    p = Picture(330, 470, origin=(165, 410))                                # lies on the sand, the handle towards the child's right
    p.fill(oval(8, 12, 140, 22), PLUM, .22)
    p.rod(path('M', 0, -26, 'L', 74, -372), 24, OAK); p.solid(oval(75, -378, 16), TERRA, 5)
    p.solid(polygon([(-140, -34), (140, -34), (150, 14), (-150, 14)], 12), '#E0A06E', 10)
    p.fill(polygon([(-134, -30), (134, -30), (138, -14), (-138, -14)], 6), '#FFE3BD', .7)
    for x in (-96, 0, 96): p.solid(oval(x, 0, 6), GOLD, 2)
    p.solid(polygon([(-22, -62), (26, -62), (34, -22), (-28, -22)], 9), '#B9724A', 6)
    p.save('leveler.svg', tip=(0, 0))
    p = Picture(330, 470, origin=(165, 410))
    p.fill(oval(8, 22, 120, 16), PLUM, .2)
    p.rod(path('M', 0, -26, 'L', 74, -372), 20, OAK); p.solid(oval(75, -378, 14), SEA, 5)
    for i in range(7): p.solid(taper(-102 + i * 34, -22, 15, 8, 48, 4), '#F3BE8C', 4, True)
    p.solid(polygon([(-122, -44), (122, -44), (126, -12), (-126, -12)], 13), '#C9805A', 9)
    p.fill(polygon([(-114, -40), (114, -40), (116, -30), (-116, -30)], 5), '#FFE3BD', .6)
    p.save('rake.svg', tip=(0, 0))
    for name in ('leveler', 'rake'):                                        # their icons
        p = Picture(160, 160, origin=(80, 80))
        with p.moved(-16, 46, 0, .34):
            p.rod(path('M', 0, -26, 'L', 120, -290), 34, OAK)
            if name == 'rake':
                for i in range(5): p.solid(taper(-104 + i * 52, -20, 26, 16, 64, 6), '#F3BE8C', 5, True)
            p.solid(polygon([(-150, -56), (150, -56), (156, 4), (-156, 4)], 16), '#C9805A' if name == 'rake' else '#E0A06E', 12)
        p.save('icon-%s.svg' % name, centre=(0, 0))

def picture(kind, n, draw, w=260, h=300, foot=40):
    p = Picture(w, h, origin=(w / 2, h - foot)); draw(p); p.save('%s-%d.svg' % (kind, n), foot=(0, 0))

def bonsai(p):
    p.floor_shadow(0, 4, 96, 20); p.solid(taper(0, -44, 150, 116, 46, 12), SEA, 8)
    p.solid(rounded(-80, -54, 160, 18, 8), lighter(SEA, .2), 5)
    p.line(path('M', -4, -50, 'C', 30, -84, -36, -104, 6, -150), '#9A5F42', 22)
    p.line(path('M', -8, -54, 'C', 24, -86, -42, -106, 0, -148), '#D09A74', 7, .7)
    p.line(path('M', 0, -100, 'C', 30, -112, 50, -112, 62, -120), '#9A5F42', 12)
    for x, y, r, c in ((66, -128, 44, '#6DBB78'), (-44, -150, 50, '#5FB274'), (14, -188, 60, '#7FCB83')): cloud(p, x, y, r, r * .6, c, x)

def cherry(p):
    p.floor_shadow(0, 4, 84, 18)
    p.line(path('M', 0, 0, 'C', 14, -50, -16, -80, 4, -130), '#9A5F5A', 24)
    p.line(path('M', -5, -4, 'C', 8, -50, -22, -80, -3, -126), '#CF968C', 7, .7)
    p.line(path('M', 2, -80, 'C', -30, -96, -44, -110, -54, -126), '#9A5F5A', 12)
    for x, y, r, c in ((-56, -140, 48, '#FFA9C6'), (58, -142, 54, '#FFB8D0'), (2, -186, 66, '#FFC7DA')):
        cloud(p, x, y, r, r * .72, c, x + 2)
    for x, y in ((-60, -150), (-20, -196), (30, -170), (62, -130), (8, -214), (-34, -130)):
        p.solid(star(x, y, 13, .62, 5, .4), '#FFF1F6', 3); p.fill(oval(x, y, 3.4), GOLD)

def bamboo(p):
    p.floor_shadow(0, 4, 80, 18)
    for x, t, h, c in ((-34, -5, 200, '#7CC48A'), (4, 1, 244, '#8FD391'), (38, 6, 180, '#6DBB78')):
        with p.moved(x, 0, t):
            for y in range(0, h, 50): p.solid(rounded(-11, -y - 50, 22, 50, 6), c, 5, True)
            for y, a in ((h - 10, -50), (h - 4, 46), (h - 60, 62), (h * .5, -64)): green_leaf(p, 0, -y, 58, a, '#6FC07C', .2, rim=.35)
    for x in (-50, 0, 50): stone(p, x, -4, 24, 14, ('#A79BC4', '#D9B8A6')[x == 0], x, 5)

def lotus(p):
    p.floor_shadow(0, 4, 104, 18); p.solid(oval(0, -14, 104, 34), '#8A97C4', 9)
    p.fill(oval(0, -20, 88, 25), [(0, '#6FC6DE'), (1, '#B5ECEE')])
    for x, y, r in ((-44, -18, 30), (46, -14, 27), (6, -8, 24)): p.solid(oval(x, y, r, r * .42), '#7CC98C', 4)
    for x, y, s in ((-6, -26, 1), (46, -20, .6)):
        with p.moved(x, y, 0, s):
            for a in (-66, 66, -38, 38, 0):
                green_leaf(p, 0, 0, 72 if a else 84, a, ('#FF9DC0', '#FFB9D2', '#FFD3E2')[abs(a) // 30 % 3], .34, False, rim=.35)
            p.fill(oval(0, -12, 9, 6), GOLD)

def rock_1(p):
    p.floor_shadow(0, 4, 100, 20); stone(p, 30, -40, 62, 46, '#9C90BC', 2); stone(p, -38, -58, 58, 70, '#B3A6CC', 1)
    stone(p, 64, -14, 30, 20, '#D9B8A6', 4)

def rock_2(p):
    p.floor_shadow(0, 4, 92, 18)
    for y, rx, ry, c in ((-24, 86, 28, '#A79BC4'), (-70, 64, 24, '#8FB8B0'), (-108, 46, 20, '#D9A796'), (-138, 30, 15, '#C3B6DC'),
                         (-160, 17, 10, '#F0CDB0')):
        stone(p, 0, y, rx, ry, c, y)
def rock_3(p):
    p.floor_shadow(0, 4, 96, 18); stone(p, 0, -10, 86, 24, '#9C90BC', 3)
    for x, h, t, c in ((-42, 100, -20, '#B58CF0'), (42, 110, 20, '#8FA6F7'), (-12, 164, -5, '#C9A3FF'), (22, 130, 8, '#A9C2FF')):
        with p.moved(x, -12, t):
            p.solid(polygon([(-23, 0), (-25, -h * .74), (0, -h), (25, -h * .74), (23, 0)], 4), c, 6, True)
            p.fill(polygon([(-17, -6), (-19, -h * .7), (-3, -h * .9), (-5, -6)], 3), '#FFFFFF', .45)
def rock_4(p):
    p.floor_shadow(0, 4, 100, 20)
    for x in (-58, 50): stone(p, x, -10, 26, 17, '#8FCBA8', x, 6)
    with p.moved(92, -48):
        p.solid(curve([(-28, 12), (-24, -17), (-6, -28), (16, -25), (30, -8), (28, 12), (10, 23), (-14, 22)]), '#8FCBA8', 9)
        p.fill(oval(10, -6, 6, 8), DARK); p.fill(oval(8, -9, 2.3), '#FFFFFF')
        p.line(path('M', 12, 9, 'C', 16, 13, 22, 11, 24, 6), '#3F7F68', 3)
    s = curve([(-92, -18), (-88, -48), (-62, -84), (-18, -102), (28, -98), (68, -74), (90, -40), (90, -18), (48, -8), (-50, -8)])
    p.solid(s, '#A79BC4', 15, shade=.3)
    with p.inside(s):
        for x, y, r in ((0, -60, 26), (-50, -42, 21), (50, -40, 21), (-26, -10, 17), (26, -10, 17)):
            p.fill(polygon([(x + math.sin(i * math.pi / 3 + .5) * r, y - math.cos(i * math.pi / 3 + .5) * r * .86) for i in range(6)], 5),
                   [(0, '#7FC79B'), (1, '#5BAA8C')])
    p.gloss(-68, -80, 54, 28, .6)

def lantern(p):
    p.floor_shadow(0, 4, 78, 16); c = '#C3B9D9'
    p.solid(rounded(-62, -20, 124, 24, 9), c, 6); p.solid(taper(0, -92, 42, 58, 76, 6), c, 6, True)
    p.solid(rounded(-58, -110, 116, 22, 9), c, 6)
    p.solid(rounded(-44, -164, 88, 56, 8), c, 6); p.glow(0, -136, 70, colour='#FFC76B', opacity=.7)
    p.fill(rounded(-25, -156, 50, 40, 10), [(0, '#FFF3C0'), (1, '#FFBE5C')])
    p.solid(path('M', -86, -158, 'C', -50, -168, -30, -196, 0, -214, 'C', 30, -196, 50, -168, 86, -158, 'C', 70, -146, -70, -146, -86, -158,
                 'Z'), '#A79BC4', 9)
    p.solid(oval(0, -216, 12), GOLD, 4)
def fountain(p):
    p.floor_shadow(0, 4, 104, 18)
    p.solid(path('M', -92, -62, 'C', -92, -10, -60, 4, 0, 4, 'C', 60, 4, 92, -10, 92, -62, 'Z'), '#A79BC4', 12)
    p.solid(oval(0, -62, 92, 27), '#C3B6DC', 5)
    p.fill(oval(0, -62, 74, 19), [(0, '#5FC0E0'), (1, '#B9F0F2')]); p.line(oval(10, -60, 26, 7), '#FFFFFF', 3.5, .9)
    p.rod(path('M', 96, -10, 'L', 96, -170), 20, '#7CC48A'); p.rod(path('M', 112, -158, 'L', 14, -128), 22, '#8FD391')
    p.line(path('M', 12, -122, 'C', 6, -100, 8, -84, 9, -64), '#9FE6F7', 12, .95)
    p.line(path('M', 9, -118, 'C', 4, -100, 6, -84, 7, -66), '#FFFFFF', 4, .9)
def cat(p):
    p.floor_shadow(0, 4, 78, 16); c = '#FFF4E8'
    p.solid(curve([(-60, -6), (-66, -60), (-44, -104), (0, -114), (44, -104), (66, -60), (60, -6), (0, 6)]), c, 12)
    for s in (-1, 1):
        p.solid(polygon([(s * 56, -150), (s * 62, -208), (s * 16, -184)], 12), c, 6)
        p.fill(polygon([(s * 49, -162), (s * 54, -194), (s * 26, -180)], 7), '#FF9DB5')
    p.solid(curve([(-68, -138), (-50, -182), (0, -194), (50, -182), (68, -138), (46, -100), (0, -90), (-46, -100)]), c, 11)
    for s in (-1, 1):
        p.line(path('M', s * 28 - 11, -140, 'C', s * 28 - 5, -150, s * 28 + 5, -150, s * 28 + 11, -140), DARK, 5)
        p.fill(oval(s * 44, -122, 10, 6), '#FF9DB5', .7)
    p.fill(oval(0, -126, 6, 4.5), '#F4718F')
    p.line(path('M', -11, -118, 'C', -7, -111, -1, -112, 0, -120, 'C', 1, -112, 7, -111, 11, -118), DARK, 3.6)
    p.line(path('M', -44, -98, 'C', -20, -84, 20, -84, 44, -98), TERRA, 13); p.solid(oval(0, -82, 13), GOLD, 4)
    p.solid(rounded(56, -180, 34, 78, 17), c, 7, True); p.solid(oval(0, -36, 30, 25), SUN, 6); p.fill(heart(0, -35, 11), TERRA)
def gate(p):
    p.floor_shadow(0, 4, 108, 14)
    for x in (-72, 72): p.solid(taper(x, -184, 22, 28, 188, 5), '#F0775E', 6, True); p.solid(rounded(x - 19, -18, 38, 22, 6), '#6A5A8F', 4)
    p.solid(rounded(-96, -162, 192, 20, 6), '#F0775E', 5)
    p.solid(path('M', -124, -214, 'C', -70, -196, 70, -196, 124, -214, 'L', 116, -184, 'C', 60, -172, -60, -172, -116, -184, 'Z'),
            '#E0604F', 7)
    p.line(path('M', -120, -214, 'C', -66, -197, 66, -197, 120, -214), '#6A5A8F', 10)
    p.solid(rounded(-17, -184, 34, 32, 6), GOLD, 4)

def flat(name, n, draw, w, h):
    p = Picture(w, h, origin=(w / 2, h / 2)); draw(p); p.save('%s-%d.svg' % (name, n), centre=(0, 0))

WAY = [(-310, 24), (-205, -16), (-100, 20), (5, -14), (110, 22), (215, -12), (315, 20)]
def trail(draw):
    def f(p):
        for i, (x, y) in enumerate(WAY): p.fill(oval(x + 3, y + 9, 50, 25), PLUM, .2); draw(p, x, y, i)
    return f
def step_stone(p, x, y, i): stone(p, x, y, 48 + 4 * math.sin(i * 2), 25, ('#A79BC4', '#8FB8B0', '#D9B8A6')[i % 3], i, 8)
def step_flower(p, x, y, i):
    with p.moved(x, y):
        c = ('#FFA9C6', '#FFD56B', '#B9A3F7')[i % 3]
        for k in range(5): a = k * 1.257; p.solid(oval(math.sin(a) * 27, -math.cos(a) * 13.5, 21, 12), c, 5)
        p.solid(oval(0, 0, 14, 8), '#FFF4DF', 3)
def step_wood(p, x, y, i):
    with p.moved(x, y):
        p.solid(oval(0, 6, 48, 24), '#9A5F42', 6); p.solid(oval(0, 0, 48, 24), '#E8B583', 6)
        p.line(oval(0, 0, 33, 16), '#B97C54', 4, .7); p.line(oval(0, 0, 17, 8), '#B97C54', 4, .7)
def step_paw(p, x, y, i):
    with p.moved(x, y):
        c = ('#7FD3C4', '#FF9F8A')[i % 2]; p.solid(oval(0, 8, 30, 16), c, 6)
        for a, b in ((-34, -4), (-13, -15), (13, -15), (34, -4)): p.solid(oval(a, b, 11, 8), c, 3)

def carpet_round(p):
    p.fill(oval(5, 12, 214, 96), PLUM, .2)
    for r, c in ((1, '#F4718F'), (.8, '#FFD3DF'), (.62, '#FF9DB5'), (.4, '#FFF1E4'), (.2, '#F4718F')):
        p.solid(oval(0, 0, 214 * r, 96 * r), c, 6 if r == 1 else 2)
def carpet_lotus(p):
    p.fill(oval(5, 12, 204, 94), PLUM, .2)
    for ring, (r, c) in enumerate(((1, '#8F7BF0'), (.72, '#C3B0FF'), (.46, '#FFE9A8'))):
        for k in range(12):
            a = (k + ring * .5) * math.pi / 6; p.solid(oval(math.sin(a) * 160 * r, -math.cos(a) * 74 * r, 54 * r, 25 * r), c, 5)
    p.solid(oval(0, 0, 62, 28), '#F6B73C', 5)
def carpet_mat(p):
    with p.moved(5, 12): p.fill(polygon([(-178, -70), (178, -70), (216, 76), (-216, 76)], 24), PLUM, .2)
    s = polygon([(-178, -70), (178, -70), (216, 76), (-216, 76)], 24); p.solid(s, '#4FBFB0', 8)
    with p.inside(s):
        for i in range(5):
            p.line(path('M', -240, -48 + i * 26, 'C', -80, -66 + i * 26, 80, -28 + i * 26, 240, -48 + i * 26),
                   ('#FFE59A', '#FFFFFF')[i % 2], 7, .8)
def carpet_rainbow(p):
    p.fill(oval(5, 14, 208, 92), PLUM, .2)
    for r, c in zip((1, .84, .68, .52, .36), ('#FF7F8E', '#FFB35C', '#FFE07A', '#7FD69B', '#7FB8F7')):
        p.solid(curve([(math.sin(i * math.pi / 8) * 210 * r * (1 if i % 2 else .88), -math.cos(i * math.pi / 8) * 94 * r * (1 if i % 2
            else .88)) for i in range(16)]), c, 5)
    p.fill(oval(0, 0, 50, 22), '#FFFFFF')

def things():
    tools()
    for n, f in enumerate((rock_1, rock_2, rock_3, rock_4)): picture('rock', n, f)
    for n, f in enumerate((cherry, bonsai, bamboo, lotus)): picture('plant', n, f, h=340)
    for n, f in enumerate((lantern, fountain, cat, gate)): picture('decor', n, f)
    for n, f in enumerate((step_stone, step_flower, step_wood, step_paw)):
        flat('trail', n, trail(f), 760, 130)
        p = Picture(160, 160, origin=(80, 80))
        for i, (x, y) in enumerate(((-34, 44), (30, 6), (-20, -38))):
            p.fill(oval(x + 3, y + 8, 42, 21), PLUM, .16)
            p.body.append('<g transform="translate(%d %d) scale(.86)">' % (x, y)); f(p, 0, 0, i); p.body.append('</g>')
        p.save('button-trail-%d.svg' % n, centre=(0, 0))
    for n, f in enumerate((carpet_lotus, carpet_round, carpet_mat, carpet_rainbow)): flat('carpet', n, f, 460, 230)
    p = Picture(110, 90, origin=(55, 45))                                   # flying sand, to be tinted
    for x, y, r in ((-20, 8, 27), (4, -10, 30), (24, 10, 25), (0, 14, 26)):
        p.fill(oval(x, y, r), p.gradient([(0, '#FFFFFF', .7), (.5, '#FFFFFF', .4), (1, '#FFFFFF', 0)], .5, .5, .5, round=True))
    p.save('dust.svg', centre=(0, 0), tint=True)

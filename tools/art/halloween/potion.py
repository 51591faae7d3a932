"""The fresh Halloween drink: six fruits with faces, a glass with bat wings, its faces, straws, and the cards."""
from common import *

MID = 100, 100

# ------------------------------------------------------------------ fruits, 200 x 200
def leaf(p, x, y, t, k=1, colour=LEAF):
    with p.moved(x, y, t, k):
        p.solid(path('M', 0, 0, 'C', 14, -34, 50, -38, 72, -18, 'C', 56, 8, 22, 14, 0, 0, 'Z'), colour, 6)
        p.line(path('M', 6, -3, 'C', 26, -16, 44, -19, 60, -17), darker(colour, .3), 3, .5)

def fangs(p, x, y, k=1):
    with p.moved(x, y, scale=k):
        p.line(path('M', -22, 0, 'C', -12, 16, 12, 16, 22, 0), CHOC, 5)
        p.fill(polygon([(-14, 6), (-4, 10), (-10, 24)], 2) + ' ' + polygon([(14, 6), (4, 10), (10, 24)], 2), '#FFFFFF')

def big_eyes(p, x, y, k=1, n=2, apart=24):
    with p.moved(x, y, scale=k):
        for s in ((-1, 1) if n == 2 else (0,)):
            p.fill(oval(s * apart, 0, 18, 20), '#FFFFFF'); p.fill(oval(s * apart + 2, 2, 10, 12), '#3A1E50')
            p.fill(oval(s * apart - 2, -4, 4), '#FFFFFF')

def pumpkin(p):
    p.rod(path('M', 2, -62, 'C', 0, -78, 8, -86, 20, -88), 15, LEAF)
    for dx, w in ((-.6, .5), (.6, .5), (-.32, .52), (.32, .52), (0, .48)): p.solid(oval(dx * 86, 8, 86 * w, 70), ORANGE, 11, shade=.2)
    big_eyes(p, 0, -8, .95)
    p.fill(path('M', -40, 22, 'C', -24, 58, 24, 58, 40, 22, 'C', 24, 32, 14, 32, 10, 32, 'L', 10, 42, 'L', -4, 42, 'L', -4, 33,
                'C', -16, 32, -28, 28, -40, 22, 'Z'), '#7A3320')
    p.gloss(-64, -40, 34, 40, .9)

def apple(p):
    p.rod(path('M', 0, -46, 'C', 0, -66, 4, -78, 14, -88), 9, '#9A5A3A'); leaf(p, 6, -62, 8, .8)
    p.solid(path('M', 0, -46, 'C', 30, -72, 88, -58, 84, 2, 'C', 82, 54, 44, 88, 16, 80, 'C', 6, 76, -6, 76, -16, 80, 'C', -44, 88, -82, 54,
                 -84, 2, 'C', -88, -58, -30, -72, 0, -46, 'Z'), '#F0506A', 13)
    big_eyes(p, 0, -2); fangs(p, 0, 30); p.gloss(-68, -38, 34, 44, .95)

def orange(p):
    p.solid(oval(0, 16, 74), '#FFAA33', 13)
    p.fill(' '.join(oval(x, y, 3) for x, y in ((-52, 20), (-40, 52), (48, 46), (56, 14), (-8, 76), (20, 74))), '#E5852A', .5)
    p.solid(oval(0, -40, 66, 13), '#6A4CC0', 5)
    p.solid(path('M', -42, -44, 'C', -24, -62, -14, -82, 14, -96, 'C', 12, -80, 30, -60, 42, -44, 'C', 20, -34, -20, -34, -42, -44, 'Z'),
            '#7F62DC', 7)
    p.fill(path('M', -38, -47, 'L', -30, -56, 'C', -10, -48, 12, -48, 32, -57, 'L', 39, -47, 'C', 16, -39, -16, -39, -38, -47, 'Z'), SLIME)
    big_eyes(p, 0, 8); p.line(path('M', -20, 38, 'C', -10, 54, 10, 54, 20, 38), CHOC, 5); p.gloss(-60, -14, 26, 34, .9)

def raspberry(p):
    base = [(x, y) for y, n in ((-30, 4), (-2, 5), (26, 4), (52, 3), (74, 1)) for x in ([0] if n == 1 else [(i - (n - 1) / 2) * 34
        for i in range(n)])]
    for x, y in base: p.solid(oval(x, y, 23), '#EE5A94', 6)
    for a, t in ((-34, -160), (0, -100), (34, -34)): leaf(p, a * .3, -48, t, .6)
    big_eyes(p, 0, 2, .95); p.line(path('M', -16, 30, 'C', -8, 42, 8, 42, 16, 30), '#7A1E4A', 5)
    with p.moved(44, -44, 18):
        p.solid(polygon([(-26, -12), (0, 2), (-26, 16)], 6), SUN, 4)
        p.solid(polygon([(26, -12), (0, 2), (26, 16)], 6), SUN, 4); p.solid(oval(0, 2, 8), SUN, 3)

def blueberry(p):
    p.solid(oval(0, 12, 78), '#7F78E6', 14); p.solid(star(0, -54, 38, .6, 6), '#5C54C4', 6); p.fill(oval(0, -54, 13, 8), '#40399C')
    big_eyes(p, 0, 4, 1.7, 1); p.line(path('M', -22, 52, 'C', -10, 66, 10, 66, 22, 52), '#2E2878', 5.5); p.gloss(-62, -24, 30, 38, .95)

def kiwi(p):
    p.solid(oval(0, 6, 82, 78), '#A9784A', 8)
    p.fill(oval(0, 6, 71, 67), p.gradient([(0, '#E4F7A8'), (.5, '#A6DC4E'), (1, '#7FC23A')], .5, .5, .5, round=True))
    p.line(' '.join(path('M', math.sin(a) * 40, 6 - math.cos(a) * 38, 'L', math.sin(a) * 62, 6 - math.cos(a) * 58)
                    for a in [i * math.tau / 16 for i in range(16)]), '#E4F7A8', 3.4, .8)
    p.fill(' '.join(oval(math.sin(a) * 45, 6 - math.cos(a) * 42, 3.4, 5) for a in [(i + .5) * math.tau / 16 for i in range(16)]), '#3A2A2E')
    p.fill(oval(0, 6, 32, 31), '#FFFFFF'); p.fill(oval(2, 8, 18, 20), '#3A1E50'); p.fill(oval(-5, 0, 7), '#FFFFFF')
    p.fill(oval(9, 17, 3.4), '#FFFFFF')
    for s in (-1, 1): p.solid(oval(s * 34, -74, 12, 14), '#A9784A', 4)

FRUITS = (
    ('pumpkin', pumpkin, '#FF9F40'),
    ('apple', apple, '#F56A7E'),
    ('orange', orange, '#FFB836'),
    ('raspberry', raspberry, '#F0609E'),
    ('blueberry', blueberry, '#8D84F0'),
    ('kiwi', kiwi, '#9BD84A'),
)

# ------------------------------------------------------------------ the glass
SIDE = side((128, -400), ((122, -360), (132, -330), (156, -280)), ((190, -210), (176, -60), (0, -58)))

def glass():
    def wings(p):
        for s in (-1, 1):
            with p.moved(s * 150, -216, flip=s < 0): bat_wing(p, .92, '#7A5FD0')
        for x, t in ((-78, 12), (78, -12)):
            with p.moved(x, -64, t): p.solid(taper(0, -14, 44, 30, 72, 11), '#7A5FD0', 7, True)
        p.solid(taper(0, -66, 40, 30, 70, 11), '#6A50BE', 6, True)
    return vessel('glass-0', SIDE, 130, 0, wings, None, '#EBDDFF', size=(660, 480), origin=(330, 450), button=False, rim=(-108, -396),
                  straw=(54, -106))

def cup_faces():
    """Faces on the glass. One of them looks at the child."""
    ink = '#3A1E50'
    def ghost(p): big_eyes(p, 0, -14, 1.5, apart=27); p.fill(oval(0, 38, 15, 19), ink)
    def vampire(p): big_eyes(p, 0, -14, 1.4, apart=28); fangs(p, 0, 28, 1.5)
    def cyclops(p): big_eyes(p, 0, -16, 2.1, 1); p.line(path('M', -30, 40, 'C', -14, 60, 14, 60, 30, 40), ink, 8)
    def cat(p):
        for s in (-1, 1):
            p.fill(path('M', s * 20, -14, 'C', s * 30, -44, s * 62, -48, s * 74, -24, 'C', s * 62, 4, s * 32, 4, s * 20, -14, 'Z'),
                   '#FFF3A0')
            p.fill(oval(s * 46, -20, 7, 20), ink)
            p.line(path('M', s * 54, 26, 'L', s * 96, 18, 'M', s * 54, 38, 'L', s * 94, 42), '#FFFFFF', 5, .95)
        p.fill(heart(0, 18, 10), '#FF7FA0'); p.line(path('M', -20, 34, 'C', -16, 46, -4, 46, 0, 32, 'C', 4, 46, 16, 46, 20, 34), ink, 6)
    for n, draw in enumerate((ghost, vampire, cyclops, cat)):
        p = Picture(240, 160, origin=(120, 80))
        [p.fill(oval(s * 78, 26, 17, 10), '#FF7FA0', .6) for s in (-1, 1) if draw is not cat]; draw(p)
        p.save(f'cup-face-{n}.svg', middle=(0, 0))
    return ghost, vampire, cyclops, cat

# ------------------------------------------------------------------ straws: 0, 0 is the lower end
def bat(p): [bat_wing_at(p, s) for s in (-1, 1)]; bat_body(p, .8)
def bat_wing_at(p, s):
    with p.moved(s * 22, -2, flip=s < 0): bat_wing(p, .56)
def spook(p):
    p.solid(path('M', -34, 36, 'C', -40, -10, -34, -48, 0, -48, 'C', 34, -48, 40, -10, 34, 36, 'C', 26, 46, 20, 28, 12, 36, 'C', 4, 44, -4,
                 44, -12, 36, 'C', -20, 28, -26, 46, -34, 36, 'Z'), '#D6D2FF', 8)
    face(p, 0, -10, .8)

def lantern(p):
    with p.moved(scale=.56): pumpkin(p)
def hat(p):
    p.solid(oval(0, 26, 54, 13), '#6A4CC0', 5)
    p.solid(path('M', -34, 22, 'C', -20, 0, -12, -34, 12, -52, 'C', 12, -30, 24, 2, 34, 22, 'C', 16, 30, -16, 30, -34, 22, 'Z'),
            '#7F62DC', 7)
    p.fill(path('M', -32, 18, 'L', -26, 4, 'C', -8, 10, 10, 10, 27, 3, 'L', 33, 18, 'C', 14, 25, -14, 25, -32, 18, 'Z'), ORANGE)
    p.solid(rounded(-8, 6, 16, 16, 4), SUN, 2)

def spider(p):
    for s in (-1, 1):
        p.line(' '.join(path('M', s * 20, y, 'C', s * 44, y - 18, s * 52, y - 10, s * 58, y + 12) for y in (-14, 0, 14)), '#4B3A94', 6)
    p.solid(oval(0, 0, 36, 34), '#6A59B8', 8); big_eyes(p, 0, -6, .72, apart=22)
    p.line(path('M', -9, 16, 'C', -4, 22, 4, 22, 9, 16), '#2E1E5E', 4)
def moon(p):
    p.solid(path('M', 14, -46, 'C', -24, -44, -44, -14, -38, 16, 'C', -32, 46, 10, 54, 32, 30, 'C', 2, 30, -14, 6, 14, -46, 'Z'), SUN, 7)
    p.fill(oval(-14, 4, 4, 5), CHOC); p.line(path('M', -14, 20, 'C', -8, 26, 0, 24, 3, 20), CHOC, 3.6)

STRAWS = (
    ('#7F62DC', '#FFB35C', bat),
    ('#FF9A3C', '#FFFFFF', spook),
    ('#6FB858', '#FFF0C8', lantern),
    ('#F0609E', '#FFFFFF', hat),
    ('#8FD14A', '#6A59B8', spider),
    ('#5B9BE0', '#FFF3B0', moon),
)

def straw(p, a, b, top, long=330):
    way = path('M', 0, 0, 'L', 0, -long - 20); p.line(way, darker(b, .2), 25); p.line(way, b, 21, cap='butt')
    for i in range(long // 28): y = -14 - i * 28; p.line(path('M', -8, y + 7, 'L', 8, y - 7), a, 11, cap='butt')
    p.line(path('M', -5, -6, 'L', -5, 6 - long), '#FFFFFF', 4, .6)
    with p.moved(0, -long - 46, scale=1.12): top(p)

def straws():
    for n, look in enumerate(STRAWS):
        p = Picture(300, 520, (110, 490))
        with p.moved(0, 0, 10): straw(p, *look)
        p.save(f'straw-{n}.svg', joint=(0, 0))
        p = Picture(100, 100)
        with p.moved(45, 91, 6, .46): straw(p, *look, long=70)
        p.save(f'button-straw-{n}.svg')

def blender():
    """A face on its foot; the knob is the nose."""
    p = Picture(420, 200, origin=(210, 100)); big_eyes(p, 0, -18, 1.15, apart=88)
    p.line(path('M', -56, 44, 'C', -30, 64, 30, 64, 56, 44), '#7A1E4A', 8)
    p.fill(polygon([(-38, 54), (-23, 59), (-32, 75)], 3) + ' ' + polygon([(38, 54), (23, 59), (32, 75)], 3), '#FFFFFF')
    p.save('blender-face.svg', middle=(0, 0))
    p = Picture(140, 100, origin=(10, 72)); bat_wing(p, 1, '#8F6BE8'); p.save('blender-wing.svg', joint=(0, 0))

def cards(glass_, faces):
    back, front = glass_
    for n, (name, draw, juice) in enumerate(FRUITS):
        p = Picture(470, 540)
        with p.moved(235, 470, scale=.84):
            p.floor_shadow(10, -4, 170, 32, .4)
            with p.moved(54, -106, 10): straw(p, *STRAWS[n])
            back(p); room = outline(inset(SIDE, 11))
            with p.inside(room):
                p.fill(rounded(-200, -340, 400, 400, 1), [(0, lighter(juice, .25)), (.5, juice), (1, darker(juice, .15))])
                p.fill(oval(0, -340, 124, 19), lighter(juice, .5))
            front(p)
            with p.moved(0, -200): faces[n % 4](p)
        with p.moved(352, 452, scale=.62): draw(p)
        p.save(f'card-{n}.svg')

def all_potions():
    with folder('potions'):
        for name, draw, _ in FRUITS: p = Picture(200, 200, MID); draw(p); p.save(f'fruit-{name}.svg', centre=(0, 0))
        blender(); straws(); cards(glass(), cup_faces())
if __name__ == '__main__': all_potions()

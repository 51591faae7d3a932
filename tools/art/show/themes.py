"""The six themes of a show, each a round picture, and the signs with which judges mark."""
from common import *

R = 190
COLLAR = path('M', -27, -101, 'Q', 0, -82, 27, -101)


def shirt(hem):
    return path('M', -28, -102, 'Q', 0, -82, 28, -102, 'L', 58, -88, 'L', 86, -44, 'L', 58, -24, 'L', 46, -40, 'L', 46, hem, 'L', -46, hem,
                'L', -46, -40, 'L', -58, -24, 'L', -86, -44, 'L', -58, -88, 'Z')


def medal(name, rim, sky, draw):
    p = Picture(440, 440, origin=(220, 220))
    p.fill(oval(4, 12, R + 16), p.gradient([(0, '#24104E', .5), (.86, '#24104E', .4), (1, '#24104E', 0)], .5, .5, .5, round=True))
    p.solid(oval(0, 0, R + 14), rim, 14)
    p.fill(oval(0, 0, R - 8), lighter(rim, .75))
    face = oval(0, 0, R - 16)
    p.fill(face, sky)
    with p.inside(face): draw(p)
    for i in range(16):
        a = i / 16 * math.tau
        p.bulb(math.sin(a) * (R + 1), -math.cos(a) * (R + 1), 8, True, '#FFE27A')
    p.save(f'theme-{name}.svg', centre=(0, 0))


def beach(p):
    p.glow(90, -100, 110, colour='#FFF3A0', opacity=.9); p.fill(oval(90, -100, 40), SUN)
    p.water(sheet(-200, -10, 400, 90), '#25BCDD', 4)
    p.fill(curve([(-220, 70), (-100, 46), (20, 64), (140, 44), (230, 70), (230, 220), (-220, 220)]), [(0, '#FFE9AE'), (1, '#F3C26E')])
    p.floor_shadow(-36, 132, 120, 18, .3)
    with p.moved(-30, 130, -9):
        p.rod(path('M', 0, 0, 'L', 0, -176), 10, '#FFF6E8')
        for i, c in enumerate((CORAL, '#FFF6EE', CORAL, '#FFF6EE', CORAL)):
            a, b = -120 + i * 48, -72 + i * 48
            p.fill(path('M', 0, -214, 'C', a * .5, -214, a, -170, a, -112, 'Q', (a + b) / 2, -136, b, -112, 'C', b, -170, b * .5, -214, 0,
                        -214, 'Z'), p.gradient([(0, lighter(c, .3)), (1, darker(c, .08))], 0, 0, 1, 1))
        p.solid(oval(0, -216, 9), GOLD, 3)
    with p.moved(84, 112):
        p.solid(oval(0, 0, 46), '#FFFFFF', 6)
        for i, c in enumerate((PINK, SKY, SUN)):
            a = i * 2.094
            p.fill(path('M', 0, 0, 'L', math.cos(a) * 44, math.sin(a) * 44, 'Q', math.cos(a + .52) * 52, math.sin(a + .52) * 52,
                        math.cos(a + 1.047) * 44, math.sin(a + 1.047) * 44, 'Z'), c)
        p.gloss(-28, -32, 30, 22, .8)


def casual(p):
    for i in range(-3, 4): p.fill(sheet(i * 64 - 14, -200, 28, 400), '#FFFFFF', .3)
    p.floor_shadow(0, 150, 130, 16, .25)
    with p.moved(0, -18, 0, 1.18):                       # a jacket's best friends: a shirt and jeans
        p.solid(path('M', -40, 4, 'L', 40, 4, 'L', 50, 138, 'L', 12, 140, 'L', 0, 52, 'L', -12, 140, 'L', -50, 138, 'Z'), '#4C7BE0', 7)
        for s in (-1, 1):
            p.line(path('M', s * 16, 12, 'Q', s * 20, 30, s * 38, 30), '#CFE0FF', 3)
            p.solid(rounded(s * 31 - 21, 126, 42, 16, 5), '#CFE0FF', 3)
        p.solid(shirt(16), SUN, 8); p.solid(heart(0, -36, 25), PINK, 4); p.rod(COLLAR, 6, '#FFFFFF')


def halloween(p):
    p.glow(70, -84, 130, colour='#FFF3C4', opacity=.7); p.fill(oval(70, -84, 62), [(0, '#FFF9DC'), (1, '#FFE08A')])
    for x, y, s in ((-92, -96, 1), (96, -70, .7), (-30, -136, .6)):
        with p.moved(x, y, 0, s):
            p.fill(path('M', 0, -6, 'L', 7, -15, 'L', 10, -4, 'C', 24, -22, 46, -18, 56, -2, 'C', 42, -6, 36, 0, 32, 8, 'C', 24, 2, 16, 4,
                        0, 18, 'C', -16, 4, -24, 2, -32, 8, 'C', -36, 0, -42, -6, -56, -2, 'C', -46, -18, -24, -22, -10, -4, 'L', -7, -15,
                        'Z'), '#3B2470')
    p.fill(curve([(-220, 110), (-90, 84), (40, 100), (220, 78), (230, 220), (-220, 220)]), [(0, '#4B2E8A'), (1, '#2C1A60')])
    p.floor_shadow(-6, 134, 130, 18, .5)
    with p.moved(-6, 52):
        p.solid(path('M', -10, -74, 'C', -14, -100, 6, -112, 26, -118, 'L', 34, -104, 'C', 16, -96, 14, -88, 16, -74, 'Z'), GREEN, 6)
        for x, w in ((-74, 46), (74, 46), (-40, 52), (40, 52), (0, 46)): p.solid(oval(x, 0, w, 82 - abs(x) * .12), '#FF9A33', 9)
        for s in (-1, 1):
            p.fill(polygon([(s * 42, -34), (s * 20, -2), (s * 64, -2)], 6), '#6B2A12')
            p.fill(polygon([(s * 42, -22), (s * 28, -4), (s * 56, -4)], 4), '#FFE27A')
        p.fill(path('M', -66, 16, 'Q', 0, 44, 66, 16, 'Q', 52, 62, 0, 64, 'Q', -52, 62, -66, 16, 'Z'), '#6B2A12')
        p.fill(path('M', -52, 28, 'Q', 0, 50, 52, 28, 'Q', 40, 54, 0, 56, 'Q', -40, 54, -52, 28, 'Z'), '#FFE27A')
        for x in (-22, 20): p.fill(rounded(x - 9, 28, 18, 16, 3), '#6B2A12')


def party(p):
    for i in range(12):
        a = i / 12 * math.tau
        p.fill(path('M', 0, -36, 'L', math.cos(a) * 300, math.sin(a) * 300 - 36, 'L', math.cos(a + .26) * 300, math.sin(a + .26) * 300 - 36,
                    'Z'), '#FFFFFF', .16)
    p.rod(path('M', 0, -200, 'L', 0, -110), 5, '#FFFFFF')
    ball = oval(0, -36, 82); p.solid(ball, '#B9A6F7', 12)
    with p.inside(ball):
        for r in range(9):
            for c in range(9):
                x, y = -84 + c * 21 + (r % 2) * 4, -116 + r * 19
                p.fill(rounded(x, y, 18, 16, 3), ('#FFFFFF', '#FFC4E4', '#8FE9F5', '#D9CBFF', '#FFE9A0')[(r * 4 + c * 7) % 5], .85
                       if (r + c) % 3 else .45)
        p.glow(-30, -70, 60, colour='#FFFFFF', opacity=.9)
    for x, y, c in ((-112, 66, PINK), (110, 60, SUN), (-64, 112, TEAL)):
        p.line(path('M', x, y + 46, 'Q', x + 14, y + 80, x, y + 130), '#FFFFFF', 3, .8)
        p.solid(oval(x, y, 38, 46), c, 8); p.gloss(x - 24, y - 32, 20, 26, .8)
        p.solid(polygon([(x - 8, y + 54), (x, y + 43), (x + 8, y + 54)], 2), c, 2)
    for x, y, r in ((54, 104, 20), (-134, -60, 14), (130, -70, 16), (10, 134, 13)): p.solid(star(x, y, r), SUN, 3)


def sport(p):
    p.fill(sheet(-200, 20, 400, 200), [(0, '#5FD08A'), (1, '#2FA866')])
    for i in range(-4, 5):
        p.fill(path('M', i * 52 - 13, 20, 'L', i * 52 + 13, 20, 'L', i * 100 + 26, 200, 'L', i * 100 - 26, 200, 'Z'), '#FFFFFF', .16)
    for x in range(-150, 160, 50): p.line(path('M', x, -118, 'L', x, 20), '#FFFFFF', 3, .6)
    for y in range(-90, 20, 34): p.line(path('M', -150, y, 'L', 150, y), '#FFFFFF', 3, .6)
    p.rod(path('M', -150, 24, 'L', -150, -118, 'L', 150, -118, 'L', 150, 24), 13, '#FFFFFF')
    p.floor_shadow(0, 140, 100, 16, .4)
    ball = oval(0, 58, 84); p.solid(ball, '#FFFFFF', 10, shade=.14)
    with p.inside(ball):
        def patch(x, y, r, turn=0):
            p.fill(polygon([(x + r * math.sin(turn + i * 1.2566), y - r * math.cos(turn + i * 1.2566)) for i in range(5)], 5), '#4A3A86')
        patch(0, 54, 29)
        for i in range(5):
            a = i * 1.2566; x, y = math.sin(a), -math.cos(a)
            p.line(path('M', x * 28, 54 + y * 28, 'L', x * 58, 54 + y * 58), '#4A3A86', 4); patch(x * 80, 56 + y * 80, 27, a + math.pi)
    p.gloss(-52, 0, 40, 30, .7)


def winter(p):
    dice = random.Random(2)
    for s, x in ((1.1, -118), (.8, 128), (.7, -60)):
        with p.moved(x, 76, 0, s):
            for i in range(3):
                p.solid(polygon([(0, -170 + i * 42), (44 + i * 14, -92 + i * 42), (-44 - i * 14, -92 + i * 42)], 10), '#3FA98A', 6)
                p.fill(polygon([(0, -172 + i * 42), (20 + i * 5, -134 + i * 42), (-20 - i * 5, -134 + i * 42)], 7), '#FFFFFF', .9)
    p.fill(curve([(-220, 70), (-110, 50), (10, 66), (130, 48), (230, 72), (230, 220), (-220, 220)]), [(0, '#FFFFFF'), (1, '#C9E2FA')])
    p.floor_shadow(14, 140, 92, 14, .3)
    with p.moved(14, 0):
        p.solid(oval(0, 84, 70, 62), '#FFFFFF', 9, shade=.1); p.solid(oval(0, -10, 50, 47), '#FFFFFF', 8, shade=.1)
        p.solid(rounded(-54, 24, 108, 24, 12), CORAL, 5); p.solid(rounded(16, 34, 26, 58, 9), CORAL, 5)
        for s in (-1, 1): p.fill(oval(s * 16, -20, 6, 8), '#3B2A66'); p.fill(oval(s * 30, -4, 9, 6), '#FFB3C8', .9)
        p.solid(path('M', -3, -13, 'L', 44, -2, 'L', -3, 2, 'Z'), '#FF9A33', 3); p.line(path('M', -14, 8, 'Q', 0, 18, 14, 8), '#3B2A66', 4)
        p.solid(rounded(-34, -112, 68, 56, 12), '#7C5CE0', 7); p.solid(rounded(-56, -64, 112, 17, 8), '#7C5CE0', 5)
        p.fill(rounded(-34, -78, 68, 13, 2), PINK)
        for y in (66, 94): p.fill(oval(0, y, 6), '#3B2A66')
    for i in range(26): p.fill(oval(dice.uniform(-170, 170), dice.uniform(-170, 150), dice.choice((4, 5, 7))), '#FFFFFF', .95)


# ------------------------------------------------------------------ the judges' signs
DIGITS = {
    '0': ['M', 30, 6, 'C', 50, 6, 56, 28, 56, 50, 'C', 56, 72, 50, 94, 30, 94, 'C', 10, 94, 4, 72, 4, 50, 'C', 4, 28, 10, 6, 30, 6, 'Z'],
    '1': ['M', 14, 24, 'L', 36, 6, 'L', 36, 94],
    '2': ['M', 8, 30, 'C', 8, 12, 20, 6, 31, 6, 'C', 46, 6, 54, 16, 54, 30, 'C', 54, 48, 34, 64, 8, 94, 'L', 56, 94],
    '3': ['M', 8, 16, 'C', 18, 4, 50, 2, 50, 26, 'C', 50, 42, 38, 47, 24, 47, 'C', 42, 47, 56, 54, 56, 71, 'C', 56, 98, 16, 100, 5, 82],
    '4': ['M', 44, 94, 'L', 44, 6, 'L', 4, 68, 'L', 60, 68],
    '5': ['M', 50, 6, 'L', 14, 6, 'L', 10, 44, 'C', 26, 34, 56, 38, 56, 66, 'C', 56, 96, 18, 100, 5, 82],
    '6': ['M', 46, 8, 'C', 20, 12, 4, 40, 4, 66, 'C', 4, 84, 14, 94, 30, 94, 'C', 46, 94, 56, 82, 56, 68, 'C', 56, 52, 44, 42, 30, 42, 'C',
        16, 42, 6, 54, 5, 66],
    '7': ['M', 4, 6, 'L', 56, 6, 'C', 40, 34, 26, 62, 24, 94],
    '8': ['M', 30, 46, 'C', 14, 46, 8, 36, 8, 26, 'C', 8, 12, 18, 6, 30, 6, 'C', 42, 6, 52, 12, 52, 26, 'C', 52, 36, 46, 46, 30, 46, 'C',
        12, 46, 4, 58, 4, 70, 'C', 4, 86, 16, 94, 30, 94, 'C', 44, 94, 56, 86, 56, 70, 'C', 56, 58, 48, 46, 30, 46, 'Z'],
    '9': ['M', 14, 92, 'C', 40, 88, 56, 60, 56, 34, 'C', 56, 16, 46, 6, 30, 6, 'C', 14, 6, 4, 18, 4, 32, 'C', 4, 48, 16, 58, 30, 58, 'C',
        44, 58, 54, 46, 55, 34],
}


def digits(p, text, x, y, size, colour, width=17):
    k = size / 100
    wide = len(text) * 60 + (len(text) - 1) * 26
    for i, c in enumerate(text):
        with p.moved(x - wide * k / 2 + i * 86 * k, y - size / 2, 0, k):
            with p.moved(2, 5): p.line(path(*DIGITS[c]), darker(colour, .5), width, .35)
            p.line(path(*DIGITS[c]), colour, width)


def signs():
    """A round sign on a stick, held at its grip; below the number as many stars as it is worth."""
    p = Picture(260, 420, origin=(130, 370))
    p.rod(path('M', 0, 34, 'L', 0, -150), 19, '#FFD9A0')
    p.solid(oval(0, -238, 121), GOLD, 11); p.solid(oval(0, -238, 104), '#FFFBF2', 6, shade=.06)
    p.save('sign.svg', grip=(0, 0), face=(0, -238), anchor='grip')
    for grade in range(1, 11):
        p = Picture(210, 210, origin=(105, 105))
        colour = ('#4FB8E8', '#4FB8E8', '#2FBFA8', '#2FBFA8', '#F29A2E', '#F29A2E', '#F0658F', '#F0658F', '#B04FD8', '#E23E85')[grade - 1]
        digits(p, str(grade), 0, -18, 104, colour, 20)
        stars = (grade + 1) // 2
        for i in range(stars): p.solid(star((i - (stars - 1) / 2) * 30, 68 - abs(i - (stars - 1) / 2) * 5, 16), SUN, 3)
        p.save(f'grade-{grade}.svg', centre=(0, 0))


def shirts():
    """A shirt in each colour that the judges may wish for. Its white edge stands out from the night, and the line in it from a white cloud."""
    shape = shirt(42)
    for name, colour in (('white', '#FFFFFF'), ('red', '#F0455A'), ('green', '#3DBB6C'), ('orange', '#FF9F3F'), ('blue', '#3F86EA'),
                         ('violet', '#7C5CE0'), ('pink', '#FF7EB9'), ('black', '#332C4A')):
        p = Picture(300, 260, origin=(150, 130)); line = mix(colour, '#3B2466', .45)
        with p.moved(0, 42, 0, 1.4):
            p.line(shape, '#FFFFFF', 20); p.line(shape, line, 7); p.solid(shape, colour, 5, light=.2, shade=.12)
            p.line(COLLAR, line, 9); p.line(COLLAR, mix(colour, '#FFFFFF', .55), 4)
        p.save(f'shirt-{name}.svg', centre=(0, 0))


def all_themes():
    medal('beach', '#FFB54A', [(0, '#6CCBFF'), (1, '#D6F4FF')], beach)
    medal('casual', '#4FC3B8', [(0, '#C9F3EC'), (1, '#EFFCF6')], casual)
    medal('halloween', '#8C5CE0', [(0, '#3E2690'), (.6, '#8A4BC0'), (1, '#F08A6C')], halloween)
    medal('party', '#F0589A', [(0, '#8A3FC8'), (1, '#F77CB4')], party)
    medal('sport', '#3F9BEA', [(0, '#7CCBFF'), (1, '#D9F1FF')], sport)
    medal('winter', '#6CA8F0', [(0, '#8FC4F7'), (1, '#E6F4FF')], winter)
    signs(); shirts()

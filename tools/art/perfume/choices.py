"""The colours of the perfume, each with its own pattern, the stickers, and the icons of the steps."""
from common import *

def scatter(n, seed, w=400, h=270):
    """Places that don't lie too near to each other."""
    dice, out = random.Random(seed), []
    while len(out) < n:
        q = max(((dice.uniform(10, w - 10), dice.uniform(10, h - 10)) for _ in range(14)), key=lambda q: min([math.dist(q, o)
            for o in out] or [0]))
        out.append(q)
    return out

def hearts(p):
    for i, (x, y) in enumerate(scatter(20, 1)): p.fill(heart(x, y, 10 + i % 3 * 5), ('#FFFFFF', '#FFD0E4', '#E63C86')[i % 3], .8)
def bubbles(p):
    for i, (x, y) in enumerate(scatter(26, 2)):
        r = 7 + i % 4 * 5
        p.fill(oval(x, y, r), '#FFFFFF', .26); p.line(oval(x, y, r), '#FFFFFF', 2.5, .7)
        p.fill(oval(x - r * .35, y - r * .35, r * .26), '#FFFFFF', .95)
def sunset(p):
    for i, c in enumerate(('#FFB65C', '#FF8E6E', '#F9659A', '#C85BC9')):
        y = 44 + i * 58
        p.fill(curve([(-40, y + 14), (60, y - 12), (160, y + 16), (260, y - 10), (440, y + 12), (440, 420), (-40, 420)], swing=.9), c, .85)
    for i, (x, y) in enumerate(scatter(20, 3)): p.fill(star(x, y, 9 + i % 2 * 5, .3, 4), '#FFF5D2', .95)
def leaves(p):
    for i, (x, y) in enumerate(scatter(19, 4)):
        with p.moved(x, y, i * 67 % 180 - 90):
            p.fill(path('M', -19, 0, 'C', -8, -12, 8, -12, 19, 0, 'C', 8, 12, -8, 12, -19, 0, 'Z'),
                   ('#FFFFFF', '#2FA37F', '#D5FFE6')[i % 3], .72)
            p.line(path('M', -14, 0, 'L', 14, 0), '#FFFFFF', 2, .6)
def galaxy(p):
    for x, y, r, c in ((90, 80, 120, '#F06FC4'), (310, 180, 130, '#4FB8F5'), (130, 230, 90, '#9E6BFF')):
        p.glow(x, y, r, colour=c, opacity=.75)
    for i, (x, y) in enumerate(scatter(30, 5)):
        p.fill(star(x, y, 5 + i % 4 * 4, .42, 5 if i % 3 else 4), ('#FFFFFF', '#FFE88A', '#CFE8FF')[i % 3], .95)
def daisies(p):
    for i, (x, y) in enumerate(scatter(15, 6)): blossom(p, x, y, 17 + i % 3 * 4, '#FFFFFF', '#FF9A3D', 6, .92)
def rainbow(p):
    for i, c in enumerate(('#FF7E9E', '#FFB45E', '#FFE36B', '#7EDC97', '#69C4FF', '#A98BF7')):
        y = -16 + i * 48
        p.fill(curve([(-40, y), (70, y + 26), (180, y - 8), (290, y + 24), (440, y - 6), (440, 420), (-40, 420)], swing=.9), c)
    for i, (x, y) in enumerate(scatter(16, 7)): p.fill(oval(x, y, 4 + i % 3 * 2), '#FFFFFF', .85)
def pearls(p):
    for i, (x, y) in enumerate(scatter(24, 8)):
        r = 8 + i % 3 * 4
        if i % 3 == 2: p.fill(polygon([(x, y - r), (x + r * .8, y), (x, y + r), (x - r * .8, y)], 2), '#F2B53A', .9)
        else: p.fill(oval(x, y, r), p.gradient([(0, '#FFFFFF'), (.6, '#FFF0F6'), (1, '#E7B5D6')], .36, .34, .7, round=True))

# the colours of the body, the pattern
PERFUMES = (
    ('#FF8DBD', '#F04F93', hearts),
    ('#7CCBFF', '#3D97EE', bubbles),
    ('#FFC76A', '#F9659A', sunset),
    ('#84E2B8', '#35B08B', leaves),
    ('#6A4CCB', '#3A2492', galaxy),
    ('#FFDE5C', '#F9AF2B', daisies),
    ('#FF8FA8', '#A98BF7', rainbow),
    ('#FDE3EF', '#F0BCD8', pearls),
)

def texture(p, number):
    """The pattern, 400 x 270 from 0, 0."""
    above, below, pattern = PERFUMES[number]
    p.fill(rounded(0, 0, 400, 270, 0), [(0, above), (1, below)])
    pattern(p)

DROP = path('M', 200, 14, 'C', 222, 80, 318, 142, 318, 232, 'C', 318, 306, 266, 346, 200, 346, 'C', 134, 346, 82, 306, 82, 232,
            'C', 82, 142, 178, 80, 200, 14, 'Z')

def colours():
    for number in range(len(PERFUMES)):
        p = Picture(400, 270)
        with p.inside(rounded(0, 0, 400, 270, 0)): texture(p, number)
        p.save('colour-%d.svg' % number, anchor='bottom', bottom=(200, 264))
        p = Picture(260, 350, (-70, -5))
        with p.inside(DROP):
            with p.moved(-60, 10, 0, 1.3): texture(p, number)
            p.fill(rounded(60, 0, 300, 120, 0), [(0, '#FFFFFF', .7), (1, '#FFFFFF', 0)])
            for w, o in ((26, .2), (14, .4)): p.line(DROP, '#FFFFFF', w, o)
        p.line(curve([(112, 210), (108, 244), (122, 284)], closed=False), '#FFFFFF', 14, .85)
        p.save('button-colour-%d.svg' % number)

# ------------------------------------------------------------------ stickers
def cut(p, shape, colour, rim=7):
    """A shape with the white edge of a sticker. Call `edge` for all shapes first."""
    p.solid(shape, colour, rim, edge=.5)

def edge(p, *shapes, width=22):
    with p.moved(2, 5):
        for s in shapes: p.line(s, '#7B5BB0', width + 2, .22)
    for s in shapes: p.line(s, '#FFFFFF', width); p.fill(s, '#FFFFFF')

def s_butterfly(p):
    wings = [curve([(s * 6, -4), (s * 34, -52), (s * 74, -50), (s * 70, -8), (s * 34, 6)])
             for s in (-1, 1)] + [curve([(s * 6, 4), (s * 44, 8), (s * 58, 36), (s * 34, 56), (s * 10, 34)]) for s in (-1, 1)]
    edge(p, *wings)
    for i, w in enumerate(wings): cut(p, w, '#A98BF7' if i < 2 else '#F47FB4')
    for s in (-1, 1): p.fill(oval(s * 50, -28, 12), '#FFE58A'); p.fill(oval(s * 36, 32, 8), '#FFFFFF', .9)
    p.solid(rounded(-7, -34, 14, 68, 7), '#5B3F9E', 3)
def s_bow(p):
    loops = [curve([(0, -4), (s * 36, -42), (s * 78, -40), (s * 76, 20), (s * 36, 22)])
             for s in (-1, 1)] + [polygon([(s * 4, 4), (s * 26, 8), (s * 52, 56), (s * 34, 52), (s * 22, 64)], 5) for s in (-1, 1)]
    edge(p, *loops)
    for w in loops[2:] + loops[:2]: cut(p, w, '#F0558F')
    p.solid(oval(0, -4, 18, 20), '#FF86AF', 6)
def s_crown(p):
    c = polygon([(-66, 46), (-74, -34), (-36, -2), (0, -56), (36, -2), (74, -34), (66, 46)], 8)
    edge(p, c, oval(0, -56, 10), oval(-74, -36, 10), oval(74, -36, 10)); cut(p, c, '#FFC63B')
    for x, y in ((0, -56), (-74, -36), (74, -36)): p.solid(oval(x, y, 11), '#FF6FA0', 4)
    for x, col in ((-36, '#69C4FF'), (0, '#F0558F'), (36, '#6FD39A')): p.solid(oval(x, 22, 10, 12), col, 3)
def s_star(p):
    s = star(0, 2, 74); edge(p, s); cut(p, s, '#FFD24A', 9)
    for k in (-1, 1): p.fill(oval(k * 18, -6, 6, 8), '#6B3F22'); p.fill(oval(k * 31, 9, 9, 6), '#FF9A9A', .8)
    p.line(path('M', -10, 8, 'C', -6, 17, 6, 17, 10, 8), '#6B3F22', 5)
def s_rainbow(p):
    bow = lambda r: path('M', -r, 34, 'C', -r, 34 - r * 1.33, r, 34 - r * 1.33, r, 34)
    puff = [oval(s * x, y, r, r * .8) for s in (-1, 1) for x, y, r in ((62, 36, 20), (42, 40, 18), (74, 44, 15))]
    p.line(bow(56), '#7B5BB0', 62, .16); p.line(bow(55), '#FFFFFF', 62); edge(p, *puff, width=16)
    for r, c in ((72, '#FF7E9E'), (61, '#FFB45E'), (50, '#FFE36B'), (39, '#69C4FF')): p.line(bow(r), c, 12, 1, 'butt')
    for s in puff: p.fill(s, [(0, '#FFFFFF'), (1, '#E4EEFF')])
def s_moon(p):
    m = path('M', 24, -68, 'C', -30, -72, -70, -36, -70, 6, 'C', -70, 54, -24, 76, 20, 66, 'C', 40, 62, 54, 48, 60, 34, 'C', 20, 44, -14,
             24, -14, -12, 'C', -14, -36, 2, -56, 24, -68, 'Z')
    st = star(42, -14, 26); edge(p, m, st); cut(p, m, '#8F7BF0', 9); cut(p, st, '#FFD24A', 4)
    p.line(path('M', -50, 4, 'C', -46, 13, -34, 13, -30, 4), '#4B2C8B', 5)
def s_cherry(p):
    a, b, l = oval(-30, 30, 31), oval(34, 36, 29), curve([(2, -50), (34, -68), (66, -52), (36, -36)])
    edge(p, a, b, l)
    for x, y in ((-30, 6), (34, 12)): p.line(path('M', 4, -50, 'C', x * .5, -30, x, -14, x, y), '#5FA95F', 7)
    cut(p, l, '#7CCB6A', 4); cut(p, a, '#EE3D5E', 8); cut(p, b, '#EE3D5E', 8); p.gloss(-52, 12, 26, 22, .95); p.gloss(14, 19, 24, 20, .95)
def s_heart(p):
    h = heart(0, 2, 52)
    edge(p, h, width=26); cut(p, h, '#F4558E', 10); p.gloss(-50, -46, 36, 32, .95)
    blossom(p, 8, 6, 22, '#FFFFFF', '#FFD24A')

STICKERS = (s_heart, s_star, s_butterfly, s_bow, s_crown, s_rainbow, s_moon, s_cherry)

def stickers():
    for number, draw in enumerate(STICKERS):
        p = Picture(220, 180, (110, 90)); draw(p); p.save('sticker-%d.svg' % number, centre=(0, 0))

def steps():
    """Small pictures of the four steps, from the instruments."""
    import instruments as tools, flowers
    green, sea = '#7CCB6A', '#8ED9FF'
    def bowl(p):
        glass_back(p, tools.BOWL)
        with p.inside(tools.BOWL): p.fill(rounded(-240, -180, 480, 180, 60), [(0, lighter(green)), (1, green)])
        p.line(tools.BOWL, '#8F7BF0', 20); p.solid(taper(0, -48, 112, 190, 46, 14), tools.BRASS, 8)
    def flask(p, colour):
        p.fill(tools.FLASK, '#F4F8FF')
        with p.inside(tools.FLASK): p.fill(rounded(-200, -200, 400, 200, 0), [(0, lighter(colour)), (1, colour)])
        p.line(tools.FLASK, '#8F7BF0', 20)
    def pestle(p):
        p.solid(rounded(-20, -290, 40, 230, 18), '#F47FA8', 9); p.solid(oval(0, -40, 42, 48), '#F47FA8', 9)
    def mix_bowl(p):
        with p.moved(60, -40, 24, 1.15): pestle(p)
        bowl(p)
    def fill(p):
        with p.moved(-30, 0, 0, .82): flask(p, green)
        for x, y in ((-6, -452), (-50, -420), (20, -508)): p.solid(oval(x, y, 30, 25), green, 7)
    def pour(p):
        with p.moved(-60, 0, 0, .82): flask(p, sea)
        with p.moved(150, -410, -60, .62):
            p.fill(tools.JUG, '#E4F4FF')
            with p.inside(tools.JUG): p.fill(rounded(-140, -190, 280, 190, 0), sea)
            p.line(tools.JUG, '#8F7BF0', 24)
        p.line(path('M', -36, -470, 'L', -44, -350), sea, 26)
    def mix_flask(p):
        with p.moved(0, 0, 0, .9): flask(p, green)
        with p.moved(14, -90, 6, 1.3): pestle(p)
    for name, draw, box, at in (('bowl-mix', mix_bowl, 520, (240, 480)), ('flask-fill', fill, 580, (300, 570)), ('glass-pour', pour, 640,
        (300, 630)), ('flask-mix', mix_flask, 520, (260, 510))):
        p = Picture(100, 100)
        with p.moved(at[0] * 100 / box, at[1] * 100 / box, 0, 100 / box): draw(p)
        p.save('step-%s.svg' % name)

def all_choices(): colours(); stickers(); steps()
if __name__ == '__main__': all_choices()

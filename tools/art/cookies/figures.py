"""What comes out of each cookie when it is painted with its own colours: a bat, a ghost, Santa Claus. Everything is cut off at the icing's
rim."""
from dough import *

INK = '#43205A'
def ground(p, name, colour, low=None): p.fill(SHAPES[name], [(0, lighter(colour, .16)), (1, low or darker(colour, .1))])
def eyes(p, x, y, r, look=0):
    for s in (-1, 1):
        p.fill(oval(s * x, y, r, r * 1.12), '#FFFFFF')
        p.fill(oval(s * x * .94 + look, y + r * .1, r * .58, r * .7), INK)
        p.fill(oval(s * x * .94 + look - r * .2, y - r * .2, r * .22), '#FFFFFF')
def cheeks(p, x, y, r, c='#FF8FB0'): p.fill(oval(-x, y, r, r * .66) + ' ' + oval(x, y, r, r * .66), c, .8)
def grin(p, y, w, fangs=True):
    p.fill(path('M', -w, y, 'C', -w * .6, y + w * 1.1, w * .6, y + w * 1.1, w, y, 'Z'), INK)
    if fangs:
        p.fill(polygon([(-w * .66, y), (-w * .2, y), (-w * .42, y + w * .46)], 3) + ' ' + polygon([(w * .66, y), (w * .2, y),
            (w * .42, y + w * .46)], 3), '#FFFFFF')
def smile_(p, y, w, c=INK, wide=10): p.line(path('M', -w, y, 'C', -w * .5, y + w * .9, w * .5, y + w * .9, w, y), c, wide)

def bat(p):
    ground(p, 'bat', '#7B5BD0')
    p.line(' '.join(path('M', s * 96, -40, 'C', s * 160, -110, s * 220, -130, s * 290, -150, 'M', s * 100, -10, 'C', s * 170, -40, s * 220,
                         -30, s * 280, 20, 'M', s * 92, 20, 'C', s * 130, 20, s * 160, 50, s * 172, 100) for s in (-1, 1)), '#C9B5FF', 10,
           .8)
    p.fill(oval(0, 30, 112, 150), '#5B3A9E'); p.fill(oval(0, 112, 62, 64), '#B99CF5')
    for s in (-1, 1): p.fill(polygon([(s * 52, -110), (s * 68, -160), (s * 94, -106)], 8), '#FF9DC0')
    eyes(p, 46, -30, 36); cheeks(p, 78, 20, 18); grin(p, 26, 30)
def ghost(p):
    ground(p, 'ghost', '#FFFFFF', '#D3C2F5'); eyes(p, 58, -96, 32); cheeks(p, 104, -40, 24); grin(p, -46, 42, False)
    p.fill(oval(0, -14, 22, 12), '#FF7E8E'); ribbon(p, 0, 66, '#FF9330', 1.5)
    p.fill(' '.join(star(x, y, 18) for x, y in ((-120, 130), (120, 130), (-60, 176), (64, 176))), '#B79CF2')

def skull(p):
    ground(p, 'skull', '#FFFDF4', '#F3E3C8')
    for s in (-1, 1):
        p.fill(' '.join(oval(s * 98 + a, -26 + b, 30) for a, b in around_(8, 52)), '#F4558E')
        p.fill(oval(s * 98, -26, 56), '#5B3A9E'); p.fill(oval(s * 98 - 10, -38, 20), '#FFFFFF')
        p.fill(oval(s * 98 + 16, -8, 9), '#FFFFFF')
    p.fill(heart(0, 66, 22), '#5B3A9E')
    p.line('M-86 142 C-40 168 40 168 86 142 M-56 132 L-56 184 M0 140 L0 194 M56 132 L56 184', '#5B3A9E', 9)
    p.fill(' '.join(oval(a, -168 + b, 15) for a, b in around_(6, 26)), '#5CC4FF'); p.fill(oval(0, -168, 15), '#FFD23F')
    p.line(' '.join(path('M', s * 60, -176, 'C', s * 90, -214, s * 130, -190, s * 140, -160) for s in (-1, 1)), '#8FD14A', 9)
def around_(n, r): return [(math.sin(i * math.tau / n) * r, -math.cos(i * math.tau / n) * r) for i in range(n)]
def spider(p):
    ground(p, 'spider', '#5B3A9E')
    p.line(' '.join(path('M', 0, 6, 'L', math.sin(math.radians(a)) * s * 280, -math.cos(math.radians(a)) * 270 + 6) for s in (-1, 1)
                    for a in (46, 82, 114, 149)), '#FF9330', 26)
    p.fill(oval(0, 6, 176, 170), [(0, '#8F6BE8'), (1, '#5B3A9E')])
    eyes(p, 62, -36, 50); cheeks(p, 120, 30, 24); grin(p, 42, 46)
    p.fill(' '.join(oval(x, y, 14) for x, y in ((-60, -124), (0, -140), (60, -124))), '#FFD23F')
    ribbon(p, 0, 138, '#F4558E', 1)
def witch_hat(p):
    ground(p, 'witch_hat', '#6A49B8')
    p.fill(' '.join(star(x, y, r) for x, y, r in ((0, -110, 30), (54, -190, 22), (-34, -20, 24), (66, -30, 28), (-190, 178, 20),
                                                  (196, 178, 20), (-100, 208, 17), (100, 208, 17))), '#FFD66B')
    p.fill(path('M', -170, 130, 'L', -120, 28, 'C', -50, 60, 70, 60, 130, 28, 'L', 170, 130, 'C', 80, 168, -80, 168, -170, 130, 'Z'),
           '#FF9330')
    p.solid(rounded(-52, 50, 104, 92, 16), '#FFD23F', 8); p.fill(rounded(-28, 72, 56, 48, 9), '#5B3A9E')
def santa_claus(p):
    ground(p, 'santa_claus', '#F0405C')
    p.fill(curve([(-230, -60), (0, -100), (210, -60), (230, 40), (0, 60), (-230, 40)]), '#FFD9BE')
    p.fill(path('M', -240, 10, 'C', -170, 60, -90, 20, 0, 50, 'C', 90, 20, 170, 60, 240, 10, 'L', 240, 300, 'L', -240, 300, 'Z'),
           [(0, '#FFFFFF'), (1, '#DCE8FA')])
    p.line(' '.join(path('M', x, 150, 'C', x - 26, 190, x + 26, 210, x, 250) for x in (-90, -30, 30, 90)), '#B9CDEB', 7, .7)
    p.fill(' '.join(oval(x, -92 + abs(x) * .06, 44, 34) for x in (-180, -120, -60, 0, 60, 120, 180)), '#FFFFFF')
    p.fill(oval(236, -138, 52), '#FFFFFF')
    for s in (-1, 1):
        p.fill(oval(s * 66, -22, 17, 21), INK); p.fill(oval(s * 66 - 5, -30, 6), '#FFFFFF')
        p.fill(path('M', 0, 62, 'C', s * 30, 30, s * 110, 36, s * 130, 84, 'C', s * 90, 110, s * 30, 100, 0, 62, 'Z'), '#FFFFFF')
        p.line(path('M', s * 20, 84, 'C', s * 60, 104, s * 100, 104, s * 128, 84), '#C9D8F0', 6)
    cheeks(p, 122, 12, 26); p.fill(oval(0, 22, 27, 23), '#FF8A7A'); p.fill(oval(-8, 14, 8, 6), '#FFFFFF', .8)
    p.fill(path('M', -28, 104, 'C', -16, 136, 16, 136, 28, 104, 'Z'), '#C9385A')
def gift(p):
    ground(p, 'gift', '#3FAEE0')
    p.fill(' '.join(oval(x, y, 19) for x in (-170, -90, 90, 170) for y in (20, 110, 200)), '#FFFFFF', .95)
    p.fill(rounded(-260, -134, 520, 100, 4), '#5CC4FF'); p.fill(rounded(-40, -140, 80, 420, 2), '#F4558E')
    for s in (-1, 1):
        p.fill(curve([(0, -150), (s * 60, -250), (s * 170, -270), (s * 190, -180), (s * 140, -140)]), '#F4558E')
        p.fill(curve([(s * 40, -168), (s * 80, -224), (s * 142, -232), (s * 140, -178)]), '#C9306A', .6)
    p.fill(oval(0, -152, 36, 32), '#FF9DBE')
def mitten(p):
    ground(p, 'mitten', '#F0506E'); p.fill(rounded(-170, 120, 380, 140, 2), '#FFFFFF')
    p.line(' '.join(path('M', x, 128, 'L', x, 250) for x in range(-140, 200, 34)), '#C9DCF2', 9)
    p.line(flake(26, -70, 92), '#FFFFFF', 15)
    zig = lambda y: path('M', -150, y, *[v for i in range(12) for v in ('L', -140 + i * 30, y - 24 + i % 2 * 24)])
    p.line(zig(84), '#FFD23F', 12); p.line(zig(-186), '#FFD23F', 12)
    p.fill(' '.join(oval(x, y, 10) for x, y in ((-222, -60), (-190, -10), (-236, -96))), '#FFFFFF')
def bells(p):
    ground(p, 'bells', '#FFC93C', '#F0982A')
    for s in (-1, 1):
        with p.moved(s * 130, 30, -s * 24):
            p.fill(path('M', -120, 104, 'C', -90, 60, -88, -130, 0, -150, 'C', 88, -130, 90, 60, 120, 104, 'C', 60, 132, -60, 132, -120,
                        104, 'Z'), p.gradient([(0, '#FFE9A0'), (.5, '#FFC93C'), (1, '#E58A20')], 0, 0, 1, 0))
            p.fill(oval(0, 108, 122, 22), '#D9781C'); p.fill(oval(0, 128, 30, 28), '#B85A18')
            p.line(path('M', -92, 40, 'C', -40, 62, 40, 62, 92, 40), '#F0506E', 17)
            p.line(path('M', -54, -60, 'C', -64, -30, -68, -10, -72, 8), '#FFFFFF', 13, .8)
    ribbon(p, 0, -186, '#E8405A', 2.5); p.fill(oval(-14, -120, 20) + ' ' + oval(22, -116, 20), '#5FC06A')
def house(p):
    ground(p, 'house', '#C9803F')
    p.fill(path('M', -300, 24, 'L', 0, -262, 'L', 300, 24, 'L', 214, 40, 'L', 0, -160, 'L', -214, 40, 'Z'), '#FFFFFF')
    p.fill(' '.join(oval(s * x, -250 + x * .98 + 46, 16) for x in (30, 80, 130, 180, 230) for s in (-1, 1)), '#F0506E')
    p.fill(rounded(90, -250, 90, 46, 8), '#FFFFFF')
    p.fill(path('M', -54, 260, 'L', -54, 130, 'C', -54, 64, 54, 64, 54, 130, 'L', 54, 260, 'Z'), '#8A4B2A')
    p.line(path('M', -54, 250, 'L', -54, 130, 'C', -54, 64, 54, 64, 54, 130, 'L', 54, 250), '#FFFFFF', 11)
    p.fill(oval(30, 180, 10), '#FFD23F')
    for s in (-1, 1):
        p.fill(rounded(s * 132 - 40, 86, 80, 78, 14), '#FFE48A')
        p.line(rounded(s * 132 - 40, 86, 80, 78, 14) + ' ' + path('M', s * 132, 88, 'L', s * 132, 162, 'M', s * 132 - 38, 125,
            'L', s * 132 + 38, 125), '#FFFFFF', 9)
    p.fill(heart(0, -36, 38), '#F0506E'); p.fill(' '.join(oval(x, 232, 19) for x in (-176, -132, -88, 88, 132, 176)), '#8FD14A')
def snowman(p):
    ground(p, 'snowman', '#FFFFFF', '#C9DDF7'); p.fill(rounded(-100, -290, 200, 100, 4), '#4B3A94')
    p.fill(rounded(-150, -206, 300, 40, 18), '#5E4AB0'); p.fill(rounded(-100, -232, 200, 28, 2), '#F0506E')
    for s in (-1, 1): p.fill(oval(s * 44, -116, 14, 18), INK); p.fill(oval(s * 44 - 4, -122, 5), '#FFFFFF')
    cheeks(p, 84, -78, 20); p.fill(polygon([(-12, -112), (-12, -64), (92, -74)], [14, 14, 8]), '#FF8A3D')
    smile_(p, -58, 34); p.fill(curve([(-140, -22), (0, 16), (140, -22), (140, 26), (0, 58), (-140, 26)]), '#F0506E')
    p.fill(polygon([(40, 30), (104, 20), (116, 150), (60, 156)], 10), '#D93A5A')
    p.line('M66 140 L112 134', '#FFFFFF', 9); p.fill(' '.join(oval(-16, y, 17) for y in (94, 150, 206)), '#4B3A94')
def deer(p):
    ground(p, 'deer', '#B9774A')
    p.fill(path('M', -300, -300, 'L', 300, -300, 'L', 300, -150, 'L', 140, -140, 'L', 0, -116, 'L', -140, -140, 'L', -300, -150, 'Z'),
           '#F3D3A0')
    for s in (-1, 1): p.fill(curve([(s * 166, -76), (s * 234, -92), (s * 226, -48), (s * 168, -34)]), '#FFC0CF')
    p.fill(curve([(0, 40), (92, 80), (96, 190), (0, 262), (-96, 190), (-92, 80)]), '#F9E3C4'); eyes(p, 68, -16, 30)
    cheeks(p, 112, 50, 20); p.fill(oval(0, 96, 42, 36), '#F0304A'); p.fill(oval(-13, 82, 13, 9), '#FFFFFF', .9)
    smile_(p, 156, 34); p.fill(star(0, -70, 24), '#FFD23F'); winter.holly(p, 0, -118, 44)

DRAW = dict(bat=bat, ghost=ghost, skull=skull, spider=spider, witch_hat=witch_hat, santa_claus=santa_claus, gift=gift, mitten=mitten,
            bells=bells, house=house, snowman=snowman, deer=deer)

def all_cookies():
    for name, shape in SHAPES.items():
        for suffix, draw in (('', cookie), ('-icing', icing), ('-shine', shine)):
            p = sheet(); draw(p, shape); p.save(name + suffix + '.svg', middle=(0, 0))
        p = sheet()
        with p.inside(shape): DRAW[name](p)
        p.save(name + '-figure.svg', middle=(0, 0))
if __name__ == '__main__': all_cookies()

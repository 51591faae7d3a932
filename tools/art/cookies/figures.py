"""What is on each cookie. Icing piped between its parts and a face, a bow or a buckle lie on top of whatever the child paints and
sprinkles; the figure's own colours lie below, and come out of the glaze part by part. Everything is cut off at the icing's rim."""
from dough import *

INK = '#43205A'
ALL = oval(0, 0, 600)
def ground(p, colour, low=None, shape=ALL): p.fill(shape, [(0, lighter(colour, .16)), (1, low or darker(colour, .1))])
def seam(p, *lines, width=13): piped(p, ' '.join(lines), ICING, width)
def iced(p, shape, colour, rim=6):
    """A shape of icing with a white rim, so that it is seen on every glaze."""
    with p.moved(1, 4): p.line(shape, PLUM, 2 * rim, .2)
    p.line(shape, '#FFFFFF', 2 * rim); p.fill(shape, colour)
def eyes(p, x, y, r, look=0):
    for s in (-1, 1):
        p.fill(oval(s * x + 1, y + r * .16, r * 1.06, r * 1.16), PLUM, .25); p.fill(oval(s * x, y, r, r * 1.12), '#FFFFFF')
        p.fill(oval(s * x * .94 + look, y + r * .1, r * .6, r * .72), INK)
        p.fill(oval(s * x * .94 + look - r * .2, y - r * .2, r * .24), '#FFFFFF')
        p.fill(oval(s * x * .94 + look + r * .2, y + r * .36, r * .12), '#FFFFFF')
def cheeks(p, x, y, r, c='#FF8FB0'): p.fill(oval(-x, y, r, r * .66) + ' ' + oval(x, y, r, r * .66), c, .9)
def grin(p, y, w, fangs=True):
    iced(p, path('M', -w, y, 'C', -w * .6, y + w * 1.1, w * .6, y + w * 1.1, w, y, 'Z'), INK)
    p.fill(oval(0, y + w * .62, w * .4, w * .16), '#FF7E8E')
    if fangs:
        p.fill(polygon([(-w * .7, y), (-w * .2, y), (-w * .44, y + w * .46)], 3) + ' ' + polygon([(w * .7, y), (w * .2, y),
            (w * .44, y + w * .46)], 3), '#FFFFFF')
def smile_(p, y, w, c=INK, wide=10):
    line = path('M', -w, y, 'C', -w * .5, y + w * .9, w * .5, y + w * .9, w, y); p.line(line, '#FFFFFF', wide + 9); p.line(line, c, wide)
def below(*line): return path('M', -400, line[0][1], 'L', *line[0], 'C', *line[1], *line[2], *line[3], 'L', 400, line[3][1], 'L', 400, 400,
                              'L', -400, 400, 'Z')
def turned(points, x, y, turn):
    a = math.radians(turn); return [(x + u * math.cos(a) - v * math.sin(a), y + u * math.sin(a) + v * math.cos(a)) for u, v in points]

class Bat:
    body = curve(both([(0, -138), (76, -122), (116, -58), (104, 14), (84, 74), (92, 136), (58, 194), (0, 210)]))
    parts = [body]
    def under(p):
        ground(p, '#8A66E0')
        p.line(' '.join(path('M', s * 90, -50, 'C', s * 160, -90, s * 220, -120, s * 290, -170, 'M', s * 96, -20, 'C', s * 170, -36, s * 220,
                             -16, s * 290, 34, 'M', s * 90, 10, 'C', s * 130, 20, s * 170, 50, s * 196, 94) for s in (-1, 1)), '#C9B5FF', 10,
               .8)
        ground(p, '#6A45B4', shape=Bat.body); p.fill(oval(0, 124, 58, 70), '#C6ADFA')
    def over(p):
        seam(p, Bat.body)
        for s in (-1, 1): iced(p, polygon([(s * 50, -146), (s * 62, -204), (s * 88, -142)], 9), '#FF9DC0', 4)
        eyes(p, 48, -58, 44); cheeks(p, 80, 6, 19); grin(p, 8, 34)
        for s in (-1, 1): p.fill(oval(s * 30, 186, 20, 13), ICING)

class Ghost:
    edge = (-330, 128), (-150, 40), (150, 216), (330, 112)
    parts = [below(*edge)]
    def under(p):
        ground(p, '#FFFFFF', '#E6DAFB'); ground(p, '#B79CF2', shape=Ghost.parts[0])
        p.fill(' '.join(star(x, y, 20) for x, y in ((-140, 190), (-60, 196), (30, 214), (120, 212), (190, 190))), '#FFE48A')
    def over(p):
        seam(p, path('M', *Ghost.edge[0], 'C', *[v for q in Ghost.edge[1:] for v in q]))
        eyes(p, 60, -110, 42); cheeks(p, 112, -50, 25); grin(p, -52, 44, False); ribbon(p, 0, 62, '#FF9330', 1.7)

class Skull:
    jaw = (-330, 60), (-120, 130), (120, 130), (330, 60)
    parts = [below(*jaw)]
    def under(p):
        ground(p, '#FFFDF4', '#F6E9D2'); ground(p, '#FFD9E6', shape=Skull.parts[0])
        for s in (-1, 1):
            p.line(path('M', s * 66, -178, 'C', s * 96, -220, s * 140, -190, s * 150, -150), '#8FD14A', 10)
            p.fill(' '.join(oval(s * x, y, 11) for x, y in ((190, -90), (204, -40), (196, 10))), '#5CC4FF')
    def over(p):
        seam(p, path('M', *Skull.jaw[0], 'C', *[v for q in Skull.jaw[1:] for v in q]))
        for s in (-1, 1):
            iced(p, ' '.join(oval(s * 98 + a, -30 + b, 30) for a, b in around(8, 54)), '#F4558E')
            p.fill(oval(s * 98, -30, 60), '#5B3A9E'); p.fill(oval(s * 98 - 10, -44, 23), '#FFFFFF'); p.fill(oval(s * 98 + 17, -10, 10), '#FFFFFF')
        iced(p, heart(0, 64, 25), '#5B3A9E', 5); teeth = rounded(-98, 132, 196, 62, 26); iced(p, teeth, '#FFFFFF', 3)
        p.line('M-88 163 L88 163 M-56 140 L-56 187 M-19 138 L-19 189 M19 138 L19 189 M56 140 L56 187', '#5B3A9E', 7)
        iced(p, ' '.join(oval(a, -172 + b, 18) for a, b in around(6, 31)), '#5CC4FF', 5); p.fill(oval(0, -172, 18), '#FFD23F')

class Spider:
    body = oval(0, 8, 172, 166)
    parts = [body]
    def under(p):
        ground(p, '#5B3A9E')
        for a in (46, 82, 114, 149):
            for s in (-1, 1):
                for r in (206, 240, 272):
                    x, y = s * math.sin(math.radians(a)) * r, 6 - math.cos(math.radians(a)) * r * .98; p.fill(oval(x, y, 15), '#FF9330')
        ground(p, '#9A78EE', '#6A45B4', shape=Spider.body)
    def over(p):
        seam(p, Spider.body); eyes(p, 62, -26, 54); cheeks(p, 122, 40, 25); grin(p, 48, 46)
        iced(p, ' '.join(oval(x, y, 15) for x, y in ((-58, -118), (0, -134), (58, -118))), '#FFD23F', 4); ribbon(p, 0, 132, '#F4558E', 1.2)

class WitchHat:
    rim, low = ((-122, 20), (-50, 54), (70, 54), (134, 20)), ((-170, 118), (-80, 150), (80, 150), (170, 114))
    band = path('M', -190, 150, 'L', *rim[0], 'C', *rim[1], *rim[2], *rim[3], 'L', 190, 150, 'Z')
    parts = [band, below(*low)]
    def under(p):
        ground(p, '#7B5BD0'); ground(p, '#FF9330', shape=WitchHat.parts[0]); ground(p, '#5B3A9E', shape=WitchHat.parts[1])
        p.fill(' '.join(star(x, y, r) for x, y, r in ((6, -110, 30), (70, -196, 22), (-36, -20, 22), (70, -26, 26), (-196, 176, 20),
                                                      (196, 172, 20), (-110, 202, 17), (110, 200, 17), (0, 210, 18))), '#FFD66B')
    def over(p):
        seam(p, *(path('M', *a, 'C', *b, *c, *d) for a, b, c, d in (WitchHat.rim, WitchHat.low)))
        iced(p, rounded(-58, 42, 116, 96, 18), '#FFD23F', 4); p.solid(rounded(-58, 42, 116, 96, 18), '#FFD23F', 8)
        p.fill(rounded(-32, 66, 64, 50, 10), '#5B3A9E')

class SantaClaus:
    cap, chin = ((-330, -60), (-110, -110), (110, -110), (330, -60)), ((-330, -30), (-130, 76), (130, 76), (330, -30))
    parts = [path('M', -400, -400, 'L', 400, -400, 'L', 400, cap[3][1], 'L', *cap[3], 'C', *cap[2], *cap[1], *cap[0], 'L', -400, cap[0][1],
                  'Z'), below(*chin)]
    def under(p):
        ground(p, '#FFD9BE', '#FFC9A4'); ground(p, '#F0405C', shape=SantaClaus.parts[0])
        ground(p, '#FFFFFF', '#DCE8FA', shape=SantaClaus.parts[1])
        p.line(' '.join(path('M', x, 140, 'C', x - 26, 180, x + 26, 200, x, 240) for x in (-90, -30, 30, 90)), '#B9CDEB', 8, .7)
    def over(p):
        seam(p, path('M', *SantaClaus.chin[0], 'C', *[v for q in SantaClaus.chin[1:] for v in q]))
        fluff = ' '.join(oval(x, -90 + abs(x) ** 2 / 1500, 42, 32) for x in (-222, -170, -114, -58, 0, 58, 114, 170, 222))
        with p.moved(2, 7): p.fill(fluff, PLUM, .22)
        p.fill(fluff, '#FFFFFF'); p.solid(oval(232, -132, 50), '#FFFFFF', 9, light=.9, shade=.12)
        eyes(p, 68, -20, 29); cheeks(p, 130, 16, 26)
        iced(p, path('M', -28, 98, 'C', -16, 134, 16, 134, 28, 98, 'Z'), '#C9385A', 5)
        for s in (-1, 1):
            bush = path('M', 0, 58, 'C', s * 30, 30, s * 110, 36, s * 134, 84, 'C', s * 90, 112, s * 30, 104, 0, 62, 'Z')
            with p.moved(1, 6): p.fill(bush, PLUM, .24)
            p.solid(bush, '#FFFFFF', 7, light=.9, shade=.14)
        p.solid(oval(0, 30, 29, 25), '#FF7E6E', 7); p.fill(oval(-9, 20, 9, 7), '#FFFFFF', .9)

class Gift:
    parts = [rounded(-330, -240, 660, 204, 2)]
    def under(p):
        ground(p, '#3FAEE0'); p.fill(' '.join(oval(x, y, 22) for x in (-168, -92, 92, 168) for y in (20, 106, 192)), '#FFFFFF')
        ground(p, '#7ED0FF', shape=Gift.parts[0])
    def over(p):
        seam(p, 'M-280 -36 L280 -36'); band = rounded(-40, -130, 80, 440, 2)
        with p.moved(3, 4): p.fill(band, PLUM, .2)
        p.fill(band, p.gradient([(0, '#FF86AE'), (.5, '#F4558E'), (1, '#D93A78')], 0, 0, 1, 0))
        for s in (-1, 1):
            loop = curve([(0, -136), (s * 60, -222), (s * 150, -240), (s * 168, -166), (s * 110, -122)])
            iced(p, loop, '#F4558E', 4); p.solid(loop, '#F4558E', 10)
            p.fill(curve([(s * 40, -152), (s * 80, -196), (s * 130, -204), (s * 126, -162)]), '#B82A66', .7)
        p.solid(oval(0, -136, 38, 34), '#FF9DBE', 8)

class Mitten:
    parts = [rounded(-330, 104, 660, 300, 2)]
    def under(p):
        ground(p, '#F0506E'); ground(p, '#FFFFFF', '#DCE8FA', shape=Mitten.parts[0])
        p.line(' '.join(path('M', x, 124, 'L', x, 250) for x in range(-140, 210, 34)), '#C9DCF2', 10)
        zig = lambda y: path('M', -160, y, *[v for i in range(13) for v in ('L', -148 + i * 30, y - 24 + i % 2 * 24)])
        p.line(zig(78), '#FFD23F', 12); p.line(zig(-180), '#FFD23F', 12)
        p.fill(' '.join(oval(x, y, 11) for x, y in ((-222, -60), (-190, -10), (-236, -96))), '#FFFFFF')
    def over(p):
        seam(p, 'M-190 104 L250 104'); piped(p, flake(24, -64, 88), '#FFFFFF', 17); p.solid(oval(24, -64, 17), '#8FD8F5', 4)

class Bells:
    outline = [(-112, 112), (-96, 40), (-84, -70), (-48, -136), (0, -150), (48, -136), (84, -70), (96, 40), (112, 112), (56, 130), (0, 136),
               (-56, 130)]
    parts = [curve(turned(outline, -132, 20, 24)), curve(turned(outline, 132, 20, -24))]
    def under(p):
        ground(p, '#5FC06A')
        for part, s in zip(Bells.parts, (-1, 1)):
            p.fill(part, p.gradient([(0, '#FFE9A0'), (.5, '#FFC93C'), (1, '#F0982A')], 0, 0, 1, 0))
            with p.moved(s * 132, 20, -s * 24): p.line(path('M', -54, -60, 'C', -64, -30, -68, -10, -72, 8), '#FFFFFF', 14, .8)
    def over(p):
        for part, s in zip(Bells.parts, (-1, 1)):
            seam(p, part)
            with p.moved(s * 132, 20, -s * 24):
                p.solid(oval(0, 136, 33, 30), '#E0702A', 7)
                iced(p, path('M', -98, 40, 'C', -40, 64, 40, 64, 98, 40, 'L', 102, 66, 'C', 40, 90, -40, 90, -102, 66, 'Z'), '#F0506E', 4)
        ribbon(p, 0, -176, '#E8405A', 2.7)

class House:
    gable = path('M', -330, 62, 'L', 0, -190, 'L', 330, 62, 'L', 330, -400, 'L', -330, -400, 'Z')
    parts = [gable]
    def under(p):
        ground(p, '#D9925A'); ground(p, '#F0506E', shape=House.gable)
        p.fill(' '.join(oval(s * x, -226 + x * .8 + 14 * r, 11) for r in (0, 3) for x in (30, 80, 130, 180, 230) for s in (-1, 1)), '#FFFFFF')
        p.fill(' '.join(rounded(x, y, 50, 22, 6) for x, y in ((-150, 60), (100, 60), (-190, 206), (140, 206), (-76, -50), (28, -50))),
               '#B86E3C', .55)
    def over(p):
        seam(p, 'M-262 10 L0 -190 L262 10', width=22); beads(p, [(s * x, -186 + x * .764) for x in (30, 90, 150, 210) for s in (-1, 1)], 13,
            ('#FFD23F', '#FFD23F', '#5CC4FF', '#5CC4FF', '#8FD14A', '#8FD14A'))
        door = path('M', -54, 250, 'L', -54, 130, 'C', -54, 64, 54, 64, 54, 130, 'L', 54, 250, 'Z'); iced(p, door, '#8A4B2A', 8)
        p.fill(oval(30, 180, 10), '#FFD23F')
        for s in (-1, 1):
            pane = rounded(s * 138 - 40, 96, 80, 78, 14); iced(p, pane, '#FFE48A', 7)
            p.line(path('M', s * 138, 98, 'L', s * 138, 172, 'M', s * 138 - 38, 135, 'L', s * 138 + 38, 135), '#FFFFFF', 9)
        iced(p, heart(0, -44, 42), '#F0506E', 6); p.gloss(-34, -82, 26, 22, .9)

class Snowman:
    parts = [rounded(-200, -400, 400, 222, 2), path('M', -400, -178, 'L', 400, -178, 'L', 400, -10, 'C', 120, 40, -120, 40, -400, -10, 'Z')]
    def under(p):
        ground(p, '#FFFFFF', '#C9DDF7'); ground(p, '#6A56C8', '#4B3A94', shape=Snowman.parts[0])
        ground(p, '#FFFFFF', '#E4EEFB', shape=Snowman.parts[1])
    def over(p):
        band = rounded(-128, -212, 256, 44, 16); iced(p, band, '#F0506E', 4); p.fill(' '.join(oval(x, -190, 9) for x in range(-96, 110, 48)),
            '#FFFFFF')
        eyes(p, 46, -112, 25); cheeks(p, 88, -70, 19); smile_(p, -56, 30)
        nose = polygon([(-12, -104), (-12, -60), (84, -72)], [14, 14, 8]); iced(p, nose, '#FF8A3D', 3); p.solid(nose, '#FF8A3D', 6)
        scarf = curve([(-152, -20), (0, 14), (152, -20), (152, 30), (0, 60), (-152, 30)]); tail = polygon([(42, 34), (108, 24), (120, 152),
            (62, 158)], 10)
        for shape in (tail, scarf): iced(p, shape, '#F0506E', 3); p.solid(shape, '#F0506E', 9)
        p.line('M68 140 L114 134 M66 118 L112 112', '#FFFFFF', 9); beads(p, [(-20, y) for y in (104, 158, 212)], 18, ('#4B3A94',))

class Deer:
    crown = (-330, -150), (-120, -100), (120, -100), (330, -150)
    muzzle = curve([(0, 44), (88, 80), (98, 176), (52, 240), (0, 250), (-52, 240), (-98, 176), (-88, 80)])
    parts = [path('M', -400, -400, 'L', 400, -400, 'L', 400, -150, 'L', *crown[3], 'C', *crown[2], *crown[1], *crown[0], 'L', -400, -150, 'Z'),
             muzzle]
    def under(p):
        ground(p, '#C98A5A'); ground(p, '#F7DDB0', shape=Deer.parts[0]); ground(p, '#FCEBD2', shape=Deer.muzzle)
    def over(p):
        seam(p, Deer.muzzle); piped(p, path('M', -150, -132, 'C', -60, -106, 60, -106, 150, -132), ICING, 13)
        for s in (-1, 1): iced(p, curve([(s * 170, -74), (s * 230, -88), (s * 222, -50), (s * 172, -36)]), '#FFC0CF', 4)
        eyes(p, 70, -22, 35); cheeks(p, 128, 36, 21)
        iced(p, oval(0, 94, 46, 39), '#F0304A', 4); p.solid(oval(0, 94, 46, 39), '#F0304A', 9); p.fill(oval(-15, 79, 14, 10), '#FFFFFF', .9)
        smile_(p, 160, 36); winter.holly(p, 0, -84, 32)

DRAW = dict(bat=Bat, ghost=Ghost, skull=Skull, spider=Spider, witch_hat=WitchHat, santa_claus=SantaClaus, gift=Gift, mitten=Mitten,
            bells=Bells, house=House, snowman=Snowman, deer=Deer)

def all_cookies():
    for name, shape in SHAPES.items():
        figure = DRAW[name]
        for suffix, draw in (('', cookie), ('-icing', icing), ('-shine', shine)):
            p = sheet(); draw(p, shape); p.save(name + suffix + '.svg', middle=(0, 0))
        for suffix, layers in (('-colours', [figure.under]), ('-face', [figure.over]), ('-figure', [figure.under, figure.over])):
            p = sheet()
            with p.inside(shape): [draw(p) for draw in layers]
            p.save(name + suffix + '.svg', middle=(0, 0))
        p = sheet(); p.fill(rounded(-HALF, -HALF, 2 * HALF, 2 * HALF, .1), '#202020') # tells which part a place belongs to
        for i, part in enumerate(figure.parts): p.fill(part, ('#505050', '#808080')[i])
        p.save(name + '-parts.svg', middle=(0, 0), goes_on=True)
if __name__ == '__main__': all_cookies()

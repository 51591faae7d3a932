"""The gift box: lid, ribbons and bow are chosen one after the other. All pictures share one frame and lie on each other; 0, 0 is the floor
below the box."""
import sys; sys.path.append(sys.path[0] + '/../kit')
from draw import *
Picture.folder = ART / 'gift'

W, H = 300, 176                 # the body
LID, RIM, DEPTH = 326, 62, 46   # the lid: its width, the height of its front, and how much of its top is seen
TOP = -H - 34                   # where the lid's front begins


def save(name, draw, x, y, w, h, under=None):
    """The part in its place on the box, and close up for the panel in which it is chosen."""
    for file, p in ((name, Picture(480, 480, origin=(240, 440))), ('choice-' + name, Picture(w, h, origin=(-x, -y)))):
        if under and file != name: under(p)
        draw(p)
        p.save(file + '.svg')


def front(): return rounded(-LID / 2, TOP, LID, RIM, 12)
def above():
    return polygon([(-LID / 2 + 22, TOP - DEPTH), (LID / 2 - 22, TOP - DEPTH), (LID / 2 - 2, TOP + 8), (-LID / 2 + 2, TOP + 8)], 14)

def body(): return rounded(-W / 2, -H, W, H, 14)


def box(p):
    p.floor_shadow(0, 0, 196, 30)
    p.solid(body(), '#FFF3EA', 13)
    with p.inside(body()):
        for x in range(-6, 7): p.fill(rounded(x * 44 - 9, -H, 18, H, 1), '#FBD3E1', .5)
        p.contact(-W / 2, TOP + RIM, W, 26)


def lid(p, colour):
    p.solid(above(), lighter(colour, .35), 8)
    p.solid(front(), colour, 9)


def plain(p): box(p); lid(p, '#FFE4EC')


def spots(p, colour, draw, size):
    """A pattern on the lid's front, and a flatter one on its top."""
    with p.inside(front()):
        for i in range(-4, 5): p.fill(draw(i * 40, TOP + (20 if i % 2 else 44), size), colour, .9)
    with p.inside(above()):
        for i in range(-4, 5): p.fill(draw(i * 36, TOP - (10 if i % 2 else 30), size * .8), colour, .7)


def stripes(p, colour):
    with p.inside(front()):
        for i in range(-6, 7):
            p.fill(polygon([(i * 34 - 9, TOP - 2), (i * 34 + 8, TOP - 2), (i * 34 + 8, TOP + RIM + 2), (i * 34 - 9, TOP + RIM + 2)], 1),
                   colour, .85)
    with p.inside(above()):
        for i in range(-6, 7):
            p.fill(polygon([(i * 30 - 8, TOP - DEPTH), (i * 30 + 7, TOP - DEPTH), (i * 34 + 8, TOP + 8), (i * 34 - 9, TOP + 8)], 1), colour,
                   .65)


def lids():
    looks = [(PINK, lambda p: spots(p, '#FFFFFF', oval, 9)), (TEAL, lambda p: stripes(p, '#C9F7EC')),
             (VIOLET, lambda p: spots(p, SUN, star, 13)), (SUN, lambda p: spots(p, '#FF6F9F', heart, 10)),
             (SKY, lambda p: stripes(p, '#FFFFFF')), ('#FF8B6B', lambda p: spots(p, '#FFE9C9', star, 12))]
    for i, (colour, pattern) in enumerate(looks, 1):
        def draw(p): lid(p, colour); pattern(p); p.gloss(-LID / 2 + 14, TOP + 10, 44, 26, .6)
        save(f'top-{i}', draw, -LID / 2 - 6, TOP - DEPTH - 6, LID + 12, RIM + DEPTH + 14)


def band(p, x, colour, w=40, edge=None):
    """A ribbon over the top and down the front."""
    k = (LID - 44) / LID
    p.solid(polygon([((x - w / 2) * k, TOP - DEPTH), ((x + w / 2) * k, TOP - DEPTH), (x + w / 2, TOP + 4), (x - w / 2, TOP + 4)], 2),
            lighter(colour, .3), 4, True)
    p.solid(rounded(x - w / 2, TOP, w, RIM + 2, 3), colour, 5, True)
    p.solid(rounded(x - w / 2 + 1.5, TOP + RIM, w - 3, H - RIM + 34, 3), darker(colour, .06), 5, True)
    p.contact(x - w / 2 + 1.5, TOP + RIM, w - 3, 16)
    for s in (-1, 1):
        if edge: p.fill(rounded(x + s * (w / 2 - 7) - 2, TOP, 4, H + 33, 2), edge, .9)


def across(p, y, colour, h=34): p.solid(rounded(-W / 2 + 1, y, W - 2, h, 3), colour, 5)


def strips():
    def crossed(p, colour, edge=None): across(p, -92, darker(colour, .05)); band(p, 0, colour, 42, edge)
    looks = [lambda p: band(p, 0, PINK, 46, '#FFE4EC'), lambda p: crossed(p, GOLD, '#FFF1C4'), lambda p: [band(p, x, TEAL, 28)
        for x in (-72, 72)], lambda p: crossed(p, VIOLET, '#E4DAF5'), lambda p: [band(p, x, c, 22)
        for x, c in ((-24, CORAL), (0, SUN), (24, SKY))], lambda p: crossed(p, '#FF6F9F', SUN)]
    for i, draw in enumerate(looks, 1):
        save(f'strips-{i}', draw, -190, TOP - DEPTH - 14, 380, H + DEPTH + 70, plain)


def loops(p, colour, w=84, h=50, tails=True):
    y = TOP - DEPTH + 18
    if tails:
        for s in (-1, 1):
            p.solid(polygon([(s * 4, y), (s * 20, y - 4), (s * 74, y + 62), (s * 52, y + 58), (s * 44, y + 76)], 4), darker(colour, .1), 5)
    for s in (-1, 1):
        p.solid(curve([(0, y), (s * w * .35, y - h), (s * w * .85, y - h * 1.15), (s * w * 1.08, y - h * .4), (s * w * .9, y + h * .3),
                       (s * w * .4, y + h * .22)]), colour, 10)
        p.fill(curve([(s * 14, y - 4), (s * w * .45, y - h * .6), (s * w * .78, y - h * .62), (s * w * .74, y - h * .12),
                      (s * w * .4, y + 1)]), darker(colour, .35), .5)
    return y


def bows():
    def knot(p, colour, **more):
        y = loops(p, colour, **more)
        p.solid(rounded(-19, y - 26, 38, 42, 14), lighter(colour, .12), 7); p.gloss(-13, y - 22, 16, 14, .8)
    def with_star(p): y = loops(p, GOLD, 96, 56); p.solid(star(0, y - 6, 36), '#FF6F9F', 7); p.gloss(-14, y - 26, 18, 14)
    def with_heart(p): y = loops(p, TEAL); p.solid(heart(0, y - 6, 28), '#FF5E86', 7); p.gloss(-22, y - 24, 18, 14)
    def rosette(p):
        y = TOP - DEPTH + 6
        for ring, (n, r, c) in enumerate(((10, 50, VIOLET), (8, 32, LILAC))):
            for i in range(n):
                a = (i + ring / 2) * 2 * math.pi / n
                p.solid(oval(math.sin(a) * r, y - 18 - math.cos(a) * r * .8, 22 - ring * 4, 19 - ring * 4), c, 5)
        p.solid(oval(0, y - 18, 16, 15), SUN, 5)
    def flower(p):
        y = loops(p, GREEN, 80, 30)
        for i in range(6):
            a = i * math.pi / 3
            p.solid(oval(math.sin(a) * 28, y - 20 - math.cos(a) * 26, 20, 19), '#FFF8F6', 5)
        p.solid(oval(0, y - 20, 17), SUN, 5)
    looks = [lambda p: knot(p, PINK), with_star, with_heart, rosette, flower, lambda p: [knot(p, SKY, w=100, h=34),
        knot(p, CORAL, w=70, h=56, tails=False)]]
    for i, draw in enumerate(looks, 1):
        save(f'bow-{i}', draw, -116, TOP - DEPTH - 92, 232, 198)


def tissue(p, shape, creases, colour='#FFDCEB'):
    """Thin paper: light at its edge, with soft creases."""
    p.fill(shape, p.gradient([(0, '#FFFFFF'), (.5, colour), (1, darker(colour, .16))], .2, 0, .8, 1))
    with p.inside(shape):
        for points in creases:
            p.line(curve(points, False), darker(colour, .3), 4, .35)
            with p.moved(4, 2): p.line(curve(points, False), '#FFFFFF', 4, .8)
    p.line(shape, '#FFFFFF', 3, .9)


def opened():
    """What the open box shows above its front, and the paper that is folded over a present."""
    p = Picture(480, 480, origin=(240, 440))
    mouth = polygon([(-W / 2 + 22, -H - DEPTH), (W / 2 - 22, -H - DEPTH), (W / 2 - 1, -H + 14), (-W / 2 + 1, -H + 14)], 5)
    p.solid(mouth, '#F7C4D8', 4)
    with p.inside(mouth):
        p.fill(polygon([(-W / 2 + 34, -H - DEPTH + 8), (W / 2 - 34, -H - DEPTH + 8), (W / 2 - 14, -H + 14), (-W / 2 + 14, -H + 14)], 4),
               [(0, '#D987AE'), (1, '#9A4A86')])
    p.save('inside.svg')
    p = Picture(480, 480, origin=(240, 440))     # its front edge, until the lid lies there
    p.solid(rounded(-W / 2 - 5, -H - 4, W + 10, 34, 9), '#FFE4EC', 6); p.contact(-W / 2, -H + 30, W, 12, .22)
    p.save('rim.svg')
    p = Picture(480, 480, origin=(240, 440))
    def sheet(x, lean, high, colour):
        y, tip = -176, -high
        tissue(p, curve([(x - 46, y), (x - 50 + lean * .5, (y + tip) / 2), (x - 26 + lean, tip + 10), (x + lean, tip + 6),
                         (x + 20 + lean, tip - 8), (x + 48 + lean, tip + 22), (x + 48 + lean * .5, (y + tip) / 2), (x + 46, y)]),
               [[(x - 10, y), (x - 16 + lean * .5, (y + tip) / 2), (x - 8 + lean, tip + 30)],
                [(x + 20, y), (x + 20 + lean * .5, (y + tip) / 2), (x + 26 + lean, tip + 36)]], colour)
    for x, lean, high, colour in ((-52, -14, 302, '#FFC4DC'), (52, 16, 306, '#FFC4DC'), (-98, -40, 272, '#FFE1EE'),
                                  (98, 42, 270, '#FFE1EE'), (0, 4, 282, '#FFE1EE')):
        sheet(x, lean, high, colour)
    p.save('tissue.svg')
    p = Picture(300, 130, origin=(20, 100))     # one sheet, held at the box's left edge
    tissue(p, curve([(0, 6), (-6, -22), (24, -50), (84, -64), (150, -60), (196, -40), (208, -14), (176, 8), (90, 16)]),
           [[(10, 0), (70, -34), (140, -50)], [(20, 6), (100, -14), (190, -26)]], '#FFE1EE')
    p.save('fold.svg')
    p = Picture(100, 100, origin=(50, 50))
    p.solid(star(0, 0, 44, .82, 12, .1), PINK, 6); p.fill(heart(0, 1, 17), '#FFFFFF'); p.gloss(-26, -28, 26, 18, .6)
    p.save('sticker.svg', centre=(0, 0))


case = Picture(480, 480, origin=(240, 440))
box(case)
case.save('box.svg')
lids(); strips(); bows(); opened()

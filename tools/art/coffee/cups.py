"""Four glass cups. All layers of one share their foot: shadow, back, then the game's liquids, what stands on them, front."""
from common import *

def cup(name, points, shadow, wall=8, floor=0, tint=None, behind=None, ahead=None, **more):
    rim, top = points[0]; inner = inset(points, wall); low = points[-1][1] - floor
    if floor:
        inner = [q for q in inner if q[1] < low - 26]; w = inner[-1][0]
        inner += bezier((w, low - 24), (w - 1, low - 5), (w * .66, low), (0, low))
    room = inset(inner, 1)
    pic = lambda: Picture(420, 440, origin=(200, 400))
    p = pic(); p.floor_shadow(10, -4, shadow * 1.35, shadow * .28, .46); p.save(name + '-shadow.svg', foot=(0, 0))
    def back(p):
        if behind: behind(p)
        p.fill(outline(points, -1), p.gradient([(0, '#FFFFFF', .62), (.5, '#FFF2E2', .32), (1, '#F6CFA8', .5)], 0, 0, 1, .2))
        if floor:
            thick = outline(points)
            with p.inside(rounded(-rim - 20, low - 10, 2 * rim + 40, floor + 20, 1)):
                p.fill(thick, [(0, tint, .2), (1, tint, .95)])
                p.fill(oval(-rim * .3, low + floor * .5, rim * .34, floor * .2), '#FFFFFF', .7)
        p.line(half(0, top, rim - 3, -rim * RIM), '#FFFFFF', 5, .8)
    p = pic(); back(p)
    ring = [(round(x, 1), round(y, 1)) for x, y in room]
    p.save(name + '-back.svg', foot=(0, 0), inside=ring + [(-x, y) for x, y in reversed(ring[:-1])], rim=(0, top),
           wide=round(2 * (rim - wall)), **more)
    def front(p):
        shape = outline(points, 1)
        with p.inside(shape):
            edge = p.gradient([(0, '#FFFFFF', .95), (.35, '#FFF4E6', .7), (1, '#E9B98E', .85)], 0, 0, 1, .5)
            for w, o, paint in ((wall * 3.2, .13, '#FFFFFF'), (wall * 2.3, .2, '#FFFFFF'), (wall * 1.4, .9, edge)):
                p.line(shape, paint, w, o)
        h = low - top
        def gleam(s, a, b, at, w, o):
            spots = [(s * max(3, x - at), y) for x, y in inner if top + h * a < y < top + h * b]
            p.line(curve(spots, closed=False), '#FFFFFF', w, o)
        gleam(-1, .12, .7, 16, 10, .75); gleam(1, .16, .5, 12, 5, .6)
        p.line(half(0, top, rim - 2.5, rim * RIM), '#F2C49A', 7, .8); p.line(half(0, top - 1, rim - 2.5, rim * RIM), '#FFFFFF', 4.4)
        if ahead: ahead(p)
    p = pic(); front(p)
    p.save(name + '-front.svg', foot=(0, 0), ingredients=(0, top))
    k = 176 / max(2 * shadow * 1.1, -top + 20); p = Picture(200, 200, origin=(100, 100))          # for the panel
    with p.moved(-8 * k, (-top) * k / 2, scale=k): back(p); front(p)
    p.save('button-' + name + '.svg')

def handle(p, x, top, bottom, out, colour, width=19):
    p.rod(path('M', x, top, 'C', x + out * 1.3, top - 8, x + out * 1.25, bottom + 10, x - 2, bottom), width, colour)
    p.line(path('M', x + 10, top - 4, 'C', x + out * .8, top - 4, x + out, top + 24, x + out * .94, (top + bottom) / 2 - 8),
           '#FFFFFF', width * .2, .75)

def all_cups():
    # cappuccino: a wide bowl on a saucer
    bowl = side((126, -206), ((127, -136), (108, -62), (62, -38)), ((44, -30), (20, -30), (0, -30)))
    def saucer(p):
        p.solid(oval(0, -16, 172, 30), '#FF8FB2', 8); p.fill(oval(0, -22, 150, 21), [(0, '#FFC2D6'), (1, '#FFE4EC')])
        p.fill(' '.join(heart(math.sin(a) * 159, -16 + math.cos(a) * 24, 5.5) for a in (-1.2, -.8, -.4, 0, .4, .8, 1.2)), '#FFFFFF', .95)
        p.fill(oval(4, -25, 82, 10), PLUM, .26); p.solid(taper(0, -44, 92, 104, 22, 8), '#FF8FB2', 5)
        handle(p, 106, -168, -86, 52, '#FF6F9F')
    cup('cup-0', bowl, 150, behind=saucer)
    # default: a mug with a turquoise handle
    mug = side((98, -262), ((98, -190), (98, -120), (97, -48)), ((95, -12), (70, -3), (0, -3)))
    def grip(p): handle(p, 92, -204, -84, 62, TEAL, 23)
    cup('cup-1', mug, 98, floor=26, tint='#7FDCD2', behind=grip)
    # hot chocolate: a tulip on a golden foot
    tulip = side((92, -322), ((88, -276), (100, -236), (100, -196)), ((100, -136), (70, -96), (0, -94)))
    def foot(p):
        p.solid(oval(0, -8, 74, 14), '#E8A33A', 4); p.solid(oval(0, -13, 74, 14), SUN, 5); p.fill(oval(-20, -17, 32, 5), '#FFFFFF', .6)
        p.solid(path('M', -34, -98, 'C', -12, -78, -10, -46, -26, -16, 'L', 26, -16, 'C', 10, -46, 12, -78, 34, -98, 'Z'), SUN, 6, True)
        p.solid(oval(0, -56, 19, 10), '#FFC04A', 4); handle(p, 90, -270, -158, 56, SUN, 18)
    cup('cup-2', tulip, 76, behind=foot)
    # long: a slim glass in a violet sleeve
    tall = side((80, -352), ((78, -250), (68, -130), (64, -44)), ((62, -12), (44, -3), (0, -3)))
    def sleeve(p):
        band = path('M', -68, -92, 'C', -40, -82, 40, -82, 68, -92, 'L', 64, -46, 'C', 62, -12, 40, 0, 0, 0, 'C', -40, 0, -62, -12, -64,
                    -46, 'Z')
        p.solid(band, VIOLET, 8)
        p.fill(' '.join(star(x, y, 9) for x, y in ((-42, -52), (0, -44), (42, -52), (-22, -24), (22, -24))), '#FFFFFF', .9)
        p.line(half(0, -91, 67, 9), '#CFC4FF', 5); p.gloss(-52, -80, 22, 40, .6)
    cup('cup-3', tall, 70, floor=12, tint='#C3B5FF', ahead=sleeve)

if __name__ == '__main__': all_cups()

"""The eight drinks, as the cards show them."""
from common import *
import fruit, mugs, toppings as t

def card(i, mug, layers, behind=(), afloat=(), ontop=(), rim=(), size=.62):
    """A drink on a card. layers: the lowest first, (height of its surface as a share, colour). The others are (x, turn, scale, drawing)
    at the surface."""
    name = 'mug-%d' % mug; back, front = mugs.ALL[mug]()
    inside = [(x - GLASS[1][0], y - GLASS[1][1]) for x, y in Picture.pieces[name + '-back.svg']['inside']]
    top, low = min(y for _, y in inside), max(y for _, y in inside); level = lambda share: low - (low - top) * share
    full = level(layers[-1][0])
    width = lambda y: max(x for x, b in inside if abs(b - y) < 34)
    p = Picture(440, 480, origin=(214, 462))
    with p.moved(-20 * (size - .62) / .1, 0, scale=size):
        p.floor_shadow(10, -4, 180, 34, .4); back(p)
        for x, turn, k, draw in behind:
            with p.moved(x, full, turn, k): draw(p)
        with p.inside(polygon(inside, 1)):
            for share, colour in reversed(layers):
                y = level(share); w = width(y)
                p.fill(path('M', -240, y, 'L', 240, y, 'L', 240, 20, 'L', -240, 20, 'Z'),
                       p.gradient([(0, lighter(colour, .2)), (.5, colour), (1, darker(colour, .16))], .2, 0, .8, 1))
                p.fill(oval(0, y, w, w * .13), lighter(colour, .45))
            for x, y, k, draw in afloat:
                with p.moved(x, full + y, scale=k): draw(p)
        for x, turn, k, draw in ontop:
            with p.moved(x, full, turn, k): draw(p)
        front(p)
        for x, turn, k, draw in rim:
            with p.moved(x, top, turn, k): draw(p)
    p.save('card-%d.svg' % i, mug=mug)

def floating(piece, spots): return [(x, y, k, piece) for x, y, k in spots]

def all_cards():
    mallows = [(x, a, .82, d) for x, a, d in ((-96, -10, t.mallow), (96, 12, t.mallow),
                                              (-34, 6, t.mallow_of(oval(0, 2, 45, 42), '#FFFFFF', -4)), (34, -8, t.mallow))]
    card(0, 0, [(.34, '#FFF6EA'), (.7, '#A8683F'), (.86, '#F3DCC0')], ontop=[(0, 0, 1, t.swirl(ICING)),
        (0, 0, 1, t.strewn(t.stars(SUN, '#FF9A4C')))], size=0.74)
    card(1, 2, [(.86, COCOA)], [(70, 14, 1, t.bent)], ontop=[(-6, 0, .92, t.swirl(ICING))] + mallows, size=0.7)
    card(2, 1, [(.86, CHOC)], [(-70, -14, .95, t.cane('#EF4560')), (76, 12, .95, t.cane('#EF4560'))], ontop=[(0, 0, 1, t.bear)])
    pieces = [(x, y, 1, fruit.ALL[i % 5]) for i, (x, y) in enumerate(((-72, 60), (0, 74), (74, 56), (-48, 156), (34, 168), (96, 150),
        (-88, 236), (-12, 250), (66, 244)))]
    card(3, 4, [(.84, '#F76C8C')], [(56, 12, 1, t.curly)], pieces, size=0.64)
    card(4, 5, [(.84, '#FFE6A8')], [(-50, -14, 1, t.lolly(t.spiral))], rim=[(104, 16, .95, t.gummy)], size=0.57)
    card(5, 3, [(.84, '#E08A34')], [(-44, -14, 1, t.bundle)], rim=[(104, 10, 1.05, t.wheel('#FFD83C', '#FFE14A'))])
    card(6, 4, [(.84, '#FFA53A')], [(-50, -12, 1, t.with_anise)], floating(fruit.tangerine, ((-76, 70, 1), (30, 90, 1), (96, 170, 1),
        (-30, 190, 1))), rim=[(110, 10, 1.05, t.wheel('#FF9A2E', '#FFA02E'))], size=0.66)
    card(7, 0, [(.2, '#D98A3A'), (.86, '#F6DDBB')], [(80, 14, 1, t.wafer('#F6CE94', '#D9924E', t.dipped(CHOC, t.SWEETS)))],
         ontop=[(0, 0, 1, t.swirl(ICING)), (0, 0, 1, t.sauce(CARAMEL)), (-66, -12, .9, t.ginger_man)], size=0.7)

if __name__ == '__main__': all_cards()

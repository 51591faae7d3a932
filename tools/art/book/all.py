"""An open book: any picture can lie on its pages, and a leaf of it can turn.   python3 all.py"""
import sys; sys.path.append(sys.path[0] + '/../kit')
from draw import *
Picture.folder = ART / 'book'
W, H = 430, 540                                                                # the size of one page


def cover():
    p = Picture(1000, 660, origin=(500, 330))
    p.floor_shadow(0, 276, 470, 46, .5)
    p.solid(rounded(-466, -292, 932, 588, 34), VIOLET, 14)
    p.fill(rounded(-14, -292, 28, 588, 6), [(0, darker(VIOLET, .3)), (1, darker(VIOLET, .45))])
    for x in (-1, 1):
        for y in (-1, 1):
            with p.moved(x * 466, y * 292, flip=x > 0): p.solid(path('M', 0, 0, 'L', 74, 0, 'L', 0, -y * 74, 'Z'), GOLD, 5)
    for k in (2, 1): p.fill(rounded(-W - 6 * k, -H / 2 + 5 * k, 2 * W + 12 * k, H, 18), mix('#E9D6C4', '#FFFFFF', .3 * (3 - k)))
    p.save('cover.svg', centre=(0, 0))


def page():
    """The right page; 0, 0 is the middle of the book's back."""
    p = Picture(W + 4, H + 4, origin=(2, H / 2 + 2))
    shape = polygon([(0, -H / 2), (W, -H / 2), (W, H / 2), (0, H / 2)], [3, 20, 20, 3])
    p.fill(shape, p.gradient([(0, '#DCC6BE'), (.06, '#F3E6DC'), (.2, '#FFFBF4'), (1, '#FFF6EA')], 0, 0, 1, 0))
    p.line(rounded(26, -H / 2 + 20, W - 46, H - 40, 14), '#F3C9D6', 3, .8)
    for x, y in ((26, -1), (W - 20, -1), (26, 1), (W - 20, 1)): p.fill(heart(x, y * (H / 2 - 20), 9), '#F7A5C0')
    p.save('page.svg', joint=(0, 0), window=(W / 2 + 3, 0))


cover(); page()
write_pieces()

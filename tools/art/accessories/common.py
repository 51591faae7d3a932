"""What the pictures of the accessory workshop share: patterns, stitches, buckles."""
import sys; sys.path.append(sys.path[0] + '/../kit')
from draw import *
Picture.folder = ART / 'minigames/fashion/accessories'


def petals(x, y, r, n=5, w=.42):
    return ' '.join(oval(x + math.sin(k * 2 * math.pi / n) * r * .56, y - math.cos(k * 2 * math.pi / n) * r * .56, r * w) for k in range(n))


def pattern(p, shape, kind, ink, size=1, opacity=.5):
    """Prints a soft pattern on a part: dots, stripes, hearts, stars, flowers, checks or waves."""
    x, y, w, h = bounds(shape)
    with p.inside(shape):
        if kind == 'stripes':
            for k in range(int((w + h) / (52 * size)) + 1):
                a = x - h * .4 + k * 52 * size
                p.fill(polygon([(a, y + h), (a + h * .4, y), (a + h * .4 + 22 * size, y), (a + 22 * size, y + h)], 1), ink, opacity)
        elif kind == 'checks':
            for k in range(int(w / (56 * size)) + 1): p.fill(rounded(x + k * 56 * size, y, 20 * size, h, 1), ink, opacity * .55)
            for k in range(int(h / (56 * size)) + 1): p.fill(rounded(x, y + k * 56 * size + 12, w, 20 * size, 1), ink, opacity * .55)
        elif kind == 'waves':
            for k in range(int(h / (44 * size)) + 2):
                b = y + k * 44 * size
                p.line(curve([(x + i * w / 8, b + (9 if i % 2 else -9) * size) for i in range(9)], False), ink, 9 * size, opacity)
        else:
            draw = {'dots': lambda: oval(0, 0, 11 * size), 'hearts': lambda: heart(0, 0, 12 * size), 'stars': lambda: star(0, 0, 17 * size),
                    'flowers': lambda: petals(0, 0, 19 * size)}[kind]
            mark = p.define('<path id="@" d="%s"/>' % draw())
            step = 62 * size
            p.body.append('<g fill="%s" fill-opacity="%s">' % (ink, num(opacity)))
            for row in range(int(h / (step * .72)) + 2):
                for k in range(int(w / step) + 2):
                    p.body.append('<use xlink:href="#%s" x="%s" y="%s"/>' % (mark, num(x + k * step + (step / 2 if row % 2 else 0)),
                        num(y + row * step * .72)))
            p.body.append('</g>')


def stitches(p, line, colour, width=4):
    p.body.append('<path d="%s" fill="none" stroke="%s" stroke-width="%s" stroke-linecap="round" stroke-dasharray="14 13" stroke-opacity=".85"/>' % (line, colour, num(width)))


def buckle(p, x, y, w, h, colour=GOLD):
    """A frame of metal with its pin."""
    outer, r = rounded(x - w / 2, y - h / 2, w, h, min(w, h) * .26), min(w, h) * .16
    p.line(rounded(x - w / 2 + r / 2, y - h / 2 + r / 2, w - r, h - r, min(w, h) * .22), darker(colour, .3), r * 1.5)
    p.line(rounded(x - w / 2 + r / 2 - 2, y - h / 2 + r / 2 - 2, w - r, h - r, min(w, h) * .22), colour, r * 1.2)
    p.line(rounded(x - w / 2 + r / 2 - 3, y - h / 2 + r / 2 - 4, w - r, h - r, min(w, h) * .22), lighter(colour, .7), r * .35)

"""Draws the morning on the roof, when balloons bring a present for each day, and writes pieces.json:   python3 all.py"""
import sys; sys.path.append(sys.path[0] + '/../kit')
from draw import *
Picture.folder = ART / 'minigames/rewards/daily'
RUBY = '#F2385F'

def sky():
    """2400 x 1440 with its middle at 0, 0; the city's roofs come from the roof floor."""
    p = Picture(2400, 1440, (1200, 720))
    p.fill(rounded(-1200, -720, 2400, 1440, 0), [(0, '#7CC8F8'), (.4, '#BCE6FB'), (.62, '#FFE9D2'), (.74, '#FFD3C4'), (1, '#FFD3C4')])
    p.glow(-560, 150, 640, 560, '#FFF3B8', .95)
    p.fill(oval(-560, 170, 118), [(0, '#FFFCEB'), (1, '#FFE69A')])
    for x, y, w, o in ((-900, -520, 300, .5), (-220, -590, 220, .4), (420, -500, 340, .5), (980, -590, 260, .45), (120, -300, 180, .35),
                       (860, -210, 240, .4)):
        p.fill(curve([(x - w, y), (x - w * .4, y - 22), (x + w * .3, y - 12), (x + w, y - 4), (x + w * .4, y + 14), (x - w * .4, y + 12)]),
               '#FFFFFF', o)
    p.save('sky.svg', centre=(0, 0))

def terrace():
    """The wall at the front edge of the roof, on which the present stands; it goes on far below the screen."""
    p = Picture(2400, 560, (1200, 60))
    p.fill(rounded(-1200, 30, 2400, 470, 0), [(0, '#F7B7C6'), (.3, '#F49DB5'), (1, '#D9749B')])
    for r in range(6):
        for c in range(14):
            x, y = -1290 + c * 190 + r % 2 * 95, 52 + r * 76
            p.solid(rounded(x, y, 182, 68, 14), mix('#FBC3CF', '#F08FAE', (r * 3 + c * 5) % 7 / 10), 6, shade=.1, edge=.45)
    p.contact(-1200, 26, 2400, 40, .3)
    p.fill(rounded(-1200, -34, 2400, 66, 0), [(0, '#FFFFFF'), (.45, '#FFF1EA'), (.55, '#FBD9D2'), (1, '#E9AFB8')])
    p.save('terrace.svg', top=(0, 0), anchor='top')

def medals():
    for name, rim, face, ray in (('ready', SUN, '#FFF7E4', '#FFE08A'), ('wait', '#C9BDEB', '#F4F0FF', '#E0D8F8')):
        p = Picture(190, 190, (95, 95))
        p.soft_box(-72, -68, 144, 144, 72, 12, .3)
        p.solid(oval(0, 0, 80), rim, 11, light=.45); p.fill(oval(0, 0, 65), face)
        with p.inside(oval(0, 0, 65)):
            for i in range(10):
                a, h = i * math.pi / 5, .14
                p.fill(path('M', 0, 0, 'L', math.cos(a - h) * 90, math.sin(a - h) * 90, 'L', math.cos(a + h) * 90, math.sin(a + h) * 90,
                            'Z'), ray, .8)
        p.save('medal-%s.svg' % name, centre=(0, 0))

def ribbon():
    """A ribbon with the day's name."""
    p = Picture(250, 90, (125, 45))
    for s in (-1, 1): p.solid(polygon([(s * 70, -14), (s * 120, -14), (s * 102, 8), (s * 120, 32), (s * 70, 32)], 4), darker(PINK, .35), 5)
    p.soft_box(-90, -24, 180, 56, 16, 8, .26)
    p.solid(rounded(-94, -32, 188, 58, 16), PINK, 7, light=.36); p.fill(rounded(-82, -26, 164, 15, 8), '#FFFFFF', .28)
    p.save('ribbon.svg', centre=(0, 0))

def line():
    """One piece of the way from day to day, empty and full; 260 long."""
    for name, colour in (('empty', '#FFFFFF'), ('full', SUN)):
        p = Picture(270, 40, (5, 20))
        if name == 'empty': p.fill(rounded(-2, -13, 264, 28, 14), PLUM, .22); p.solid(rounded(0, -14, 260, 26, 13), '#FBE6EE', 5, shade=.14)
        else: p.solid(rounded(3, -10, 254, 18, 9), colour, 4, light=.5); p.fill(rounded(14, -7, 232, 5, 2), '#FFFFFF', .7)
        p.save('line-%s.svg' % name, middle=(130, 0), slices=[18, 18, 18, 18] if name == 'empty' else [16, 16, 16, 16])
    p = Picture(120, 120, (60, 60))                                             # the mark of the present day
    p.glow(0, 4, 58, colour='#FFD0DA', opacity=.9)
    gem = polygon([(-28, -30), (28, -30), (46, -6), (0, 42), (-46, -6)], 6)
    p.solid(gem, RUBY, 6, light=.4)
    with p.inside(gem):
        p.fill(polygon([(-46, -6), (46, -6), (0, 42)], 1), darker(RUBY, .2), .5)
        p.fill(polygon([(-18, -6), (18, -6), (0, 42)], 1), '#FF8FA6', .75)
        p.fill(polygon([(-28, -30), (0, -30), (-18, -6), (-46, -6)], 1), '#FFC2CE', .9)
        p.fill(polygon([(0, -30), (28, -30), (46, -6), (18, -6)], 1), '#FF6F8E', .8)
    p.save('ruby.svg', centre=(0, 0))

def present():
    """The free present, in two parts: the lid jumps when it is taken."""
    box, lid, band = '#8F7BF0', '#A595F7', SUN
    p = Picture(460, 400, (230, 360))
    p.floor_shadow(8, -2, 210, 24, .5)
    front = polygon([(-160, -230), (160, -230), (150, 0), (-150, 0)], [4, 4, 22, 22])
    p.solid(front, box, 16, light=.3, shade=.3)
    with p.inside(front):
        for r in range(5):
            for c in range(7): p.fill(star(-156 + c * 54 + r % 2 * 27, -196 + r * 48, 12), '#FFFFFF', .38)
        p.solid(rounded(-34, -240, 68, 250, 2), band, 9, upright=True); p.contact(-170, -230, 340, 34, .34)
    p.save('present.svg', foot=(0, 0), lid=(0, -226))
    p = Picture(460, 300, (230, 240))
    for s in (-1, 1):
        with p.moved(0, -62, flip=s < 0):
            p.cloth(path('M', 2, 0, 'C', 30, 8, 62, 26, 104, 20, 'L', 98, 48, 'L', 128, 58, 'C', 80, 66, 30, 40, 0, 14, 'Z'),
                    darker(band, .1), 2, 6)
            p.solid(path('M', 0, 0, 'C', 20, -92, 118, -128, 146, -78, 'C', 168, -28, 96, 20, 0, 8, 'Z'), band, 14, light=.4)
            p.fill(path('M', 26, -14, 'C', 50, -60, 104, -84, 118, -58, 'C', 126, -30, 78, -4, 26, -14, 'Z'), darker(band, .5), .6)
    top = rounded(-182, -56, 364, 74, 20)
    p.solid(top, lid, 13, light=.42)
    with p.inside(top): p.solid(rounded(-36, -60, 72, 90, 2), band, 9, upright=True)
    p.solid(rounded(-32, -98, 64, 56, 22), lighter(band, .2), 9); p.gloss(-22, -92, 26, 18, .9)
    p.save('present-lid.svg', joint=(0, 0))

if __name__ == '__main__':
    sky(); terrace(); medals(); ribbon(); line(); present()
    write_pieces()

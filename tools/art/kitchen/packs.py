"""What liquids and powders come from. Each stands on its foot and pours to the left; liquid leaves at `spout`."""
from common import *

def milk():
    p = Picture(240, 360, origin=(120, 340))
    p.table_shadow(6, -1, 100, 16); p.save('milk-shadow.svg', centre=(0, -160))
    p = Picture(240, 360, origin=(120, 340)); milk_pack(p); p.save('milk.svg', centre=(0, -160), spout=(-102, -238))

def milk_pack(p):
    body = rounded(-82, -214, 164, 210, [4, 4, 16, 16]); p.solid(body, '#FFFDFB', 11, shade=.16)
    with p.inside(body):
        splash = curve([(-90, -92), (-62, -112), (-40, -92), (-14, -124), (8, -94), (34, -108), (56, -84), (90, -98), (90, 10), (-90, 10)],
                       swing=.9)
        p.fill(splash, [(0, '#7CCBFF'), (1, '#3B9CF0')]); p.fill(rounded(46, -214, 40, 214, 1), '#5B7BD0', .12)
        for x, y, r in ((-50, -126, 7), (26, -134, 9), (60, -116, 5)): p.fill(oval(x, y, r), '#7CCBFF')
    p.solid(oval(-2, -52, 33, 30), '#FFFFFF', 5)                                        # a cow
    for s in (-1, 1):
        p.solid(oval(-2 + s * 37, -66, 13, 8), '#FFE3EC', 3); p.fill(oval(-2 + s * 13, -58, 4.6, 6), DARK)
        p.fill(oval(-2 + s * 13 - 1.4, -60, 1.7), '#FFFFFF')
    p.fill(curve([(10, -80), (28, -70), (26, -52), (12, -56)]), '#B98A6E'); p.solid(oval(-2, -36, 24, 14), '#FFB3C7', 4)
    for s in (-1, 1): p.fill(oval(-2 + s * 8, -37, 3, 4), '#D9698E')
    roof = polygon([(-82, -212), (-54, -290), (54, -290), (82, -212)], [5, 7, 7, 5]); p.solid(roof, '#4FB2FA', 9)
    p.fill(polygon([(54, -290), (82, -212), (44, -212)], 3), '#2A6FC8', .3)
    p.solid(rounded(-58, -320, 116, 36, 8), '#7CCBFF', 6); p.fill(rounded(-50, -306, 100, 5, 2), '#FFFFFF', .55)
    p.solid(polygon([(-72, -236), (-104, -250), (-100, -216), (-76, -212)], 5), '#FFFDFB', 4)  # the open corner
    p.fill(oval(-99, -234, 6, 12), '#C9D9F2'); p.gloss(-70, -204, 34, 66, .6)

def bottle(name, glass, cap, sides, neck, inside, decorate, spout, wide=200):
    """A clear bottle: what is in it is drawn between back and front."""
    size, origin = (wide + 40, 360), (wide / 2 + 20, 340)
    p = Picture(*size, origin); p.table_shadow(6, -1, wide * .42, 15); p.save(name + '-shadow.svg', centre=(0, -160))
    whole = curve(round_about(sides), closed=False) + ' Z'
    p = Picture(*size, origin); p.fill(whole, p.gradient([(0, '#FFFFFF', .75), (.5, glass, .45), (1, darker(glass, .1), .7)], 0, 0, 1, .2))
    p.save(name + '-back.svg', centre=(0, -160), inside=[tuple(round(v, 1) for v in q) for q in round_about(inside)])
    p = Picture(*size, origin)
    p.fill(whole, p.gradient([(0, '#FFFFFF', .4), (.16, '#FFFFFF', .06), (.8, glass, .04), (1, darker(glass, .2), .38)], 0, 0, 1, 0))
    with p.inside(whole): p.line(whole, '#FFFFFF', 9, .6)
    decorate(p)
    p.fill(rounded(-sides[-1][0] - wide * .34, -176, 11, 96, 5), '#FFFFFF', .8)
    p.solid(rounded(-neck, sides[0][1] - 5, neck * 2, 15, 6), cap, 4)
    p.save(name + '-front.svg', centre=(0, -160), spout=spout)

def bottles():
    sides = side((34, -300), ((34, -270), (34, -262), (36, -250)), ((46, -214), (84, -208), (84, -168)), ((84, -120), (84, -60), (80, -24)),
                 ((76, -4), (50, -4), (0, -4)))
    inner = side((27, -290), ((27, -268), (27, -256), (30, -242)), ((42, -206), (76, -200), (76, -164)), ((76, -120), (76, -60), (72, -28)),
                 ((68, -12), (46, -12), (0, -12)))
    def label(p):
        p.solid(rounded(-58, -132, 116, 84, 20), '#FFFFFF', 5, shade=.1)
        p.fill(drop(0, -84, 25), p.gradient([(0, '#8FE0FF'), (1, '#2E9BEA')], .3, 0, .7, 1))
        p.fill(oval(-9, -88, 5, 8), '#FFFFFF', .95)
    bottle('water', '#BFE9FF', '#5CC4FF', sides, 38, inner, label, (-32, -304), 180)
    sides = side((42, -292), ((42, -262), (42, -256), (40, -246)), ((40, -206), (82, -200), (86, -130)), ((90, -60), (86, -8), (62, -4)),
                 ((40, -3), (20, -3), (0, -3)))
    inner = side((34, -282), ((34, -262), (34, -250), (33, -240)), ((34, -198), (74, -192), (78, -126)), ((81, -62), (78, -16), (56, -12)),
                 ((36, -11), (20, -11), (0, -11)))
    def ribbon(p):
        p.solid(rounded(-47, -252, 94, 20, 9), PINK, 4)
        for s in (-1, 1): p.solid(curve([(0, -240), (s * 20, -262), (s * 42, -256), (s * 40, -232), (s * 20, -228)]), PINK, 4)
        for s in (-1, 1): p.solid(polygon([(s * 3, -234), (s * 26, -196), (s * 12, -194), (s * 8, -184)], 4), darker(PINK, .08), 3)
        p.solid(oval(0, -241, 10), lighter(PINK, .2), 3); p.solid(heart(0, -96, 32), '#FFFFFF', 5, shade=.1)
        p.solid(heart(0, -97, 20), PINK, 4)
    bottle('cream', '#FFE9D2', GOLD, sides, 46, inner, ribbon, (-40, -294), 180)

def spoon():
    """A scoop for powders; its heap is white and takes any colour. It tips over its lip at the left."""
    size, origin = (380, 220), (130, 130)
    p = Picture(*size, origin); p.table_shadow(10, 62, 110, 13, .5); p.save('spoon-shadow.svg', centre=(0, 0))
    p = Picture(*size, origin)
    heap = curve([(-92, -2), (-70, -40), (-34, -66), (4, -78), (38, -64), (68, -38), (84, -2), (40, 14), (-40, 14)], swing=.95)
    p.fill(heap, [(0, '#FFFFFF'), (.5, '#FFF9FB'), (1, '#E3D3EA')])
    with p.inside(heap):
        for x, y in ((-50, -22), (-26, -46), (-4, -20), (18, -52), (34, -26), (54, -14), (-66, -6), (4, -64), (-12, -38), (26, -8)):
            p.fill(polygon([(x - 6, y), (x, y - 6), (x + 6, y), (x, y + 6)], 1.5), '#FFFFFF')
            p.fill(polygon([(x, y + 6), (x + 6, y), (x + 6, y + 2), (x, y + 8)], 1), '#CDB6DC', .7)
    p.save('spoon-heap.svg', centre=(0, 4))
    p = Picture(*size, origin)
    p.rod(path('M', 80, 6, 'C', 120, -6, 160, -22, 220, -30), 25, '#FFC98E')
    p.solid(oval(222, -30, 15), '#FFB870', 5)
    bowl = path('M', -108, -8, 'C', -60, 6, 60, 6, 96, -8, 'C', 92, 46, 56, 66, -2, 66, 'C', -62, 66, -98, 36, -108, -8, 'Z')
    p.solid(bowl, MINT, 11, shade=.3); p.gloss(-84, 6, 58, 36, .75)
    p.line(path('M', -108, -8, 'C', -60, 6, 60, 6, 96, -8), lighter(MINT, .7), 7)
    p.solid(heart(4, 34, 13), '#FFFFFF', 3)
    p.save('spoon.svg', centre=(0, 4), tip=(-104, -8))

def dipper():
    """The honey dipper hangs from the hand; honey sticks to its head."""
    size, origin = (140, 380), (70, 300)
    def head(): return curve([(-34, -6), (-40, -40), (-26, -74), (0, -82), (26, -74), (40, -40), (34, -6), (14, 14), (-14, 14)])
    p = Picture(*size, origin)
    p.rod(path('M', 0, -70, 'L', 0, -270), 18, '#E5A567'); p.solid(oval(0, -274, 15), '#E5A567', 5)
    p.solid(head(), '#E5A567', 9, shade=.3)
    with p.inside(head()):
        for y in (-64, -44, -24, -4): p.line(path('M', -44, y - 4, 'C', -20, y + 8, 20, y + 8, 44, y - 4), '#8A4B2A', 7, .5)
        for y in (-70, -50, -30, -10): p.line(path('M', -44, y - 4, 'C', -20, y + 8, 20, y + 8, 44, y - 4), '#FFDCA8', 3, .8)
    p.save('dipper.svg', centre=(0, -30), tip=(0, 16))
    p = Picture(*size, origin)
    honey = curve([(-40, -28), (-46, -56), (-24, -88), (0, -80), (22, -90), (45, -58), (42, -24), (26, 10), (12, 24), (6, 46), (0, 58),
                   (-7, 44), (-12, 22), (-30, 6)], swing=.95)
    p.fill(honey, p.gradient([(0, '#FFF0A8', .95), (.4, '#FFC22E', .92), (1, '#EE8A12', .95)], .2, 0, .8, 1))
    p.gloss(-32, -76, 30, 40, .95); p.fill(oval(16, -8, 5, 9), '#FFFFFF', .7)
    p.save('dipper-honey.svg', centre=(0, -30))

def heaps():
    p = Picture(180, 80, origin=(90, 66))
    heap = curve([(-78, 4), (-50, -16), (-22, -40), (2, -50), (28, -36), (54, -14), (78, 4), (40, 12), (-40, 12)], swing=.95)
    p.fill(heap, [(0, '#FFFFFF'), (.6, '#FFF7FB'), (1, '#E6D3EA')])
    with p.inside(heap):
        for x, y in ((-40, -6), (-16, -22), (4, -36), (22, -14), (44, -4), (-2, -6), (-58, 2), (34, -24)):
            p.fill(polygon([(x - 5, y), (x, y - 5), (x + 5, y), (x, y + 5)], 1), '#D9C3E4', .7)
    p.save('heap.svg', foot=(0, 2))

def steps():
    """Small pictures for the steps at the left edge, 100 x 100."""
    def bottle(colour, mark):
        def draw(p):
            shape = polygon([(-34, -300), (34, -300), (36, -236), (84, -176), (84, -4), (-84, -4), (-84, -176), (-36, -236)],
                            [6, 6, 20, 40, 30, 30, 40, 20])
            p.solid(shape, colour, 12, shade=.2); p.solid(rounded(-44, -312, 88, 30, 10), mark, 5)
            p.solid(oval(0, -96, 52), '#FFFFFF', 6, shade=.08); p.solid(drop(0, -92, 25), mark, 4)
            p.gloss(-66, -176, 26, 90, .8)
        return draw
    def sugar(p):
        p.fill(curve([(-92, -2), (-70, -40), (-34, -66), (4, -78), (38, -64), (68, -38), (84, -2), (40, 14), (-40, 14)], swing=.95),
               [(0, '#FFFFFF'), (1, '#E3CBEA')])
        p.rod(path('M', 70, 10, 'L', 124, -70), 24, '#FFB870')
        p.solid(path('M', -108, -8, 'C', -60, 6, 60, 6, 96, -8, 'C', 92, 46, 56, 66, -2, 66, 'C', -62, 66, -98, 36, -108, -8, 'Z'), MINT,
                11, shade=.3)
    def stir(p):
        p.rod(path('M', 30, -40, 'L', 96, -190), 26, '#E9AC6C'); p.solid(oval(0, -30, 128, 26), '#FFFFFF', 6)
        p.fill(oval(0, -28, 112, 18), '#E0A9C6')
        p.solid(path('M', -128, -30, 'C', -124, 40, -84, 86, -50, 92, 'L', 50, 92, 'C', 84, 86, 124, 40, 128, -30, 'C', 100, 4, -100, 4,
                     -128, -30, 'Z'), ROSE, 13, shade=.28)
    def egg(p):
        p.solid(curve([(0, -96), (54, -50), (72, 22), (44, 76), (0, 90), (-44, 76), (-72, 22), (-54, -50)], swing=.95), '#FFE9D0', 14,
                shade=.2)
        p.gloss(-48, -54, 44, 54, .95)
    def honey(p):
        p.rod(path('M', 12, -20, 'L', 56, -112), 22, '#D9924E')
        p.solid(curve([(-60, 0), (-50, -46), (0, -66), (50, -46), (62, 0), (40, 44), (12, 62), (0, 108), (-14, 62), (-44, 42)]),
                '#FFBE2E', 12, shade=.26)
        p.gloss(-40, -44, 38, 40, .95)
    for name, draw, y, k in (('milk', milk_pack, 92, .27), ('cream', bottle('#FFF0D8', PINK), 92, .27),
                             ('water', bottle('#8ADCFF', '#2E9BEA'), 92, .27), ('sugar', sugar, 58, .35), ('stir', stir, 67, .31),
                             ('egg', egg, 52, .48), ('honey', honey, 53, .4)):
        p = Picture(100, 100)
        with p.moved(50, y, scale=k): draw(p)
        p.save('step-%s.svg' % name)

def all_packs(): milk(); bottles(); spoon(); dipper(); heaps(); steps()
if __name__ == '__main__': all_packs()

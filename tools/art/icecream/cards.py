"""The five cards from which a recipe is chosen; each looks into its room."""
from common import *
import creamy

# the card's frame; the room's air above and at the table's edge; the table
COLOURS = {
    'creamy': ('#F2557C', '#14807F', '#8FD6C4', '#C23A56'),
    'sorbet': ('#B98AF2', '#4F9A62', '#FFD98A', '#7F4A9C'),
    'shaved-ice': ('#6FB8F7', '#1B2580', '#3FA9BE', '#2C62BC'),
    'classic': ('#F2A05C', '#7A5CB8', '#FFB48C', '#B8693F'),
    'frozen-juice': ('#3DC4B8', '#1E93E0', '#A4F0E4', '#1B8792'),
}

def soft_ice(p):
    stamp(p, creamy.cone_classic, x=0, y=34)
    stamp(p, creamy.swirl, '#FFD9E6', 0, 34)
    for x, y, long in ((-47, -134, .7), (-12, -128, 1), (24, -128, .76), (50, -138, .54), (-66, -88, .62), (64, -88, .7)):
        with p.moved(x, y + 34):
            p.line(path('M', 0, 4, 'L', 0, 74 * long), '#F2407F', 21); p.line(path('M', -5, 14, 'L', -5, 60 * long), '#FFFFFF', 4.5, .7)
    stamp(p, lambda q: q.fill(creamy.CAP, q.gradient([(0, '#FFFFFF'), (.55, '#FAEDF4'), (1, '#CDA9C6')], .2, 0, .8, 1)), '#FF5C93', 0, 34)
    with p.moved(0, 34): creamy.shine(p); cherry(p, 18, -228, 18)

def cookie(p, x, y, r, turn=0):
    with p.moved(x, y, turn):
        p.solid(oval(0, 7, r, r * .34), '#B9713C', 6); p.solid(oval(0, 0, r, r * .34), '#EDB06C', 7)
        for i in range(11):
            a = i * 2.4; k = .24 + .6 * i / 11; p.fill(oval(math.sin(a) * r * k, math.cos(a) * r * .34 * k, 8, 5), '#6B3A2A')

def sorbet(p):
    p.floor_shadow(6, 150, 150, 24); p.solid(oval(0, 138, 160, 30), '#FFFFFF', 7, shade=.12); p.fill(oval(0, 133, 122, 20), '#E9DFF8')
    cookie(p, 0, 102, 118)
    mass = curve([(-116, 66), (-104, 10), (-62, -14), (0, -20), (62, -14), (104, 10), (116, 66), (84, 100), (30, 92), (-14, 106), (-62, 94),
                  (-98, 102)], swing=.95)
    p.solid(mass, '#FF6F9E', 14, shade=.24); p.gloss(-92, 2, 70, 40, .85)
    with p.inside(mass):
        for x, y, r in ((-60, 60, 9), (20, 40, 12), (70, 66, 8), (-10, 76, 7), (46, 8, 7), (-34, 24, 6)):
            p.fill(oval(x, y, r), '#D93A73', .6); p.fill(oval(x - r * .3, y - r * .3, r * .3), '#FFFFFF', .6)
    for x, l in ((-70, 40), (-24, 62), (30, 44), (78, 58)):
        p.line(path('M', x, -30, 'L', x, -30 + l), '#F9AE22', 19); p.line(path('M', x - 5, -22, 'L', x - 5, -36 + l), '#FFF3BE', 4.5)
    cookie(p, 0, -44, 116, -6)
    with p.moved(34, -92, 14):                                                          # half a strawberry
        p.solid(curve([(-38, -22), (0, -32), (38, -22), (34, 14), (0, 44), (-34, 14)]), '#F23F5F', 7)
        p.fill(curve([(-18, -14), (0, -20), (18, -14), (15, 8), (0, 24), (-15, 8)]), '#FFC3CB')
        for x, y in ((-27, -8), (-23, 12), (27, -8), (23, 12), (-10, 30), (10, 30)): p.fill(oval(x, y, 2.4, 4), '#FFE59A')
        for t in (-50, -16, 18, 52):
            with p.moved(0, -24, t):
                p.fill(path('M', 0, 2, 'C', -13, -12, -8, -24, 0, -32, 'C', 8, -24, 13, -12, 0, 2, 'Z'), [(0, '#3FA860'), (1, '#7AD07A')])

def shaved(p):
    p.floor_shadow(6, 172, 96, 20); dice = random.Random(4)
    heap = curve([(-112, 30), (-104, -18), (-80, -62), (-40, -104), (0, -118), (40, -104), (80, -62), (104, -18), (112, 30), (0, 44)],
                 swing=.95)
    p.fill(heap, '#FFFFFF')
    with p.inside(heap):
        for x, c in ((-74, '#FF7BA8'), (0, '#FFD24A'), (76, '#58BDF6')):
            p.fill(oval(x, -34, 56, 120), p.gradient([(0, c), (.6, c, .85), (1, c, 0)], .5, .4, .6, round=True))
        flakes = ' '.join(polygon([(x - r, y), (x - r * .2, y - r), (x + r, y - r * .2), (x + r * .3, y + r)], r * .3)
                          for x, y, r in ((dice.uniform(-110, 110), dice.uniform(-116, 30), dice.uniform(4, 9)) for _ in range(90)))
        p.fill(flakes, '#FFFFFF', .5); p.fill(rounded(-120, 6, 240, 40, 2), [(0, PLUM, 0), (1, PLUM, .22)])
    p.gloss(-66, -86, 54, 46, .8)
    p.rod(path('M', 60, -60, 'L', 96, -150), 13, '#FF8DB6'); p.solid(oval(98, -156, 17, 13), '#FF8DB6', 4)
    cup = path('M', -118, 22, 'L', 118, 22, 'C', 112, 90, 84, 150, 50, 168, 'L', -50, 168, 'C', -84, 150, -112, 90, -118, 22, 'Z')
    p.solid(cup, '#6BC3F5', 13, shade=.3)
    with p.inside(cup):
        for i in range(7): p.solid(star(-108 + i * 36, 88 - abs(i - 3) * 3, 13, .52), '#FFFFFF', 2)
    p.solid(rounded(-126, 12, 252, 24, 12), '#BFE9FF', 5); p.gloss(-96, 44, 34, 70, .7); cherry(p, -6, -126, 19)

def scoop(p, x, y, r, colour):
    skirt = [(x + r * 1.13 * math.cos(a) * (1 if i % 2 else .95), y + r * .5 + r * .3 * abs(math.sin(a)) * (1.3 if i % 2 else .8))
             for i, a in enumerate(math.pi * k / 8 for k in range(9))]
    p.solid(curve([(x - r * .9, y + r * .2), (x + r * .9, y + r * .2)] + skirt, swing=.9), darker(colour, .06), 5, edge=.5)
    p.solid(oval(x, y, r), colour, r * .2, edge=.55); p.gloss(x - r * .66, y - r * .72, r * .6, r * .5, .95)

def balls(p):
    waffle(p, polygon([(-74, 18), (74, 18), (9, 176), (-9, 176)], [6, 6, 9, 9]), 26)
    p.solid(rounded(-84, 4, 168, 26, 12), WAFER, 6)
    with p.moved(64, -96, 22): waffle(p, rounded(-15, -70, 30, 120, 6), 13, '#F7C77E', 4)
    scoop(p, 48, -22, 56, '#7FDCC4'); scoop(p, -48, -22, 56, '#FFDF9A'); scoop(p, 0, -98, 60, '#FF85B2')
    sprinkles(p, [(-24, -128), (6, -112), (30, -126), (-8, -90), (26, -88), (-38, -98), (42, -100), (2, -138)],
              (SUN, '#4DC98F', '#4FB7F5', WHITE, VIOLET), 14)
    cherry(p, 2, -160, 18)

def pop(p, x, y, turn, top, low, draw):
    with p.moved(x, y, turn):
        p.solid(rounded(-13, 60, 26, 92, 12), '#F2C58C', 5, True)
        body = path('M', -58, 84, 'L', -58, -58, 'C', -58, -104, -34, -124, 0, -124, 'C', 34, -124, 58, -104, 58, -58, 'L', 58, 84,
                    'C', 58, 96, 50, 98, 40, 98, 'L', -40, 98, 'C', -50, 98, -58, 96, -58, 84, 'Z')
        p.solid(body, top, 12, paint=p.gradient([(0, lighter(top, .25)), (.5, mix(top, low, .4)), (1, low)]))
        with p.inside(body): draw(p)
        for s in (-22, 22):
            p.fill(rounded(s - 8, -70, 16, 130, 8), [(0, PLUM, .16), (1, PLUM, .06)])
            p.fill(rounded(s - 7, -66, 5, 122, 2.5), '#FFFFFF', .35)
        p.gloss(-46, -104, 40, 56, .9)

def pops(p):
    def berries(p):
        for a, b in ((-34, 50), (4, 66), (36, 36)): p.fill(oval(a, b, 12), '#7E2A8C', .55)
    def slices(p):
        for a, b in ((30, 40), (-32, -10)):
            p.fill(oval(a, b, 21), '#FFE08A'); p.fill(oval(a, b, 16), '#FF9D3A')
            [p.line(path('M', a, b, 'L', a + math.cos(k) * 15, b + math.sin(k) * 15), '#FFE8B0', 3)
             for k in (0, 1.05, 2.1, 3.14, 4.2, 5.24)]
    pop(p, 62, 0, 14, '#B18CF5', '#FF6FA8', berries); pop(p, -54, 14, -12, '#FFC23A', '#FF7A4F', slices)

def all_cards():
    for name, draw in (('creamy', soft_ice), ('sorbet', sorbet), ('shaved-ice', shaved), ('classic', balls), ('frozen-juice', pops)):
        c, sky, low, table = COLOURS[name]; p = Picture(400, 430, (200, 225))
        p.soft_box(-172, -186, 344, 366, 58, 14, .34); p.fill(rounded(-178, -176, 356, 368, 60), darker(c, .4))
        p.fill(rounded(-178, -192, 356, 372, 60), [(0, lighter(c, .6)), (.5, c), (1, darker(c, .12))])
        inner = rounded(-158, -172, 316, 330, 44); p.fill(inner, [(0, sky), (.68, low), (1, low)])
        with p.inside(inner):
            p.glow(0, -10, 170, colour='#FFFFFF', opacity=.6)
            p.fill(rounded(-160, 58, 320, 110, 1), [(0, mix(table, '#FFFFFF', .2)), (1, darker(table, .3))])
            p.fill(rounded(-160, 58, 320, 5, 1), '#FFFFFF', .5)
            p.line(inner, PLUM, 9, .16)
        with p.moved(0, 4, 0, {'creamy': .78, 'frozen-juice': 1}.get(name, .82)): draw(p)
        p.save('card-%s.svg' % name)
if __name__ == '__main__': all_cards()

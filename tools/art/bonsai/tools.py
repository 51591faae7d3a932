"""The gardener's tools, in light colours."""
from common import *

def leaf(p, x, y, s, turn=0, c='#7CCB6B'):
    with p.moved(x, y, turn, s):
        p.solid(path('M', 0, 0, 'C', -24, -14, -24, -44, 0, -64, 'C', 24, -44, 24, -14, 0, 0, 'Z'), c, 6)
        p.line(path('M', 0, -4, 'L', 0, -46), '#FFFFFF', 3, .5)

def soil_pack(p):
    p.solid(polygon([(-82, -104), (82, -104), (96, 110), (-96, 110)], [10, 10, 30, 30]), '#F0B27A', 13)
    p.solid(polygon([(-90, -128), (90, -128), (84, -88), (-84, -88)], 9), '#8FCF8A', 6)
    for x in range(-66, 67, 22): p.line(path('M', x, -120, 'L', x, -98), '#FFFFFF', 4, .6)
    p.solid(oval(0, 18, 62), '#FFF6E6', 6, shade=.08); leaf(p, -4, 44, .74, -28); leaf(p, 4, 44, .74, 28, '#A5DC7A')
    p.solid(oval(0, 50, 34, 12), SOIL, 4); p.gloss(-78, -70, 30, 60, .5)

def shovel(p):
    p.solid(rounded(-17, -150, 34, 116, 16), '#F2788F', 7, True)
    p.solid(rounded(-17, -150, 34, 30, 15), '#FFD06B', 5, True); p.solid(rounded(-8, -40, 16, 44, 5), STEEL, 4, True)
    p.solid(path('M', -46, 0, 'C', -20, -12, 20, -12, 46, 0, 'C', 54, 60, 26, 104, 0, 126, 'C', -26, 104, -54, 60, -46, 0, 'Z'),
            '#C8D3EA', 11)
    p.line(path('M', 0, 10, 'L', 0, 92), '#8E9AC4', 6, .5); p.gloss(-34, 8, 20, 54, .9)

def seed(p):
    p.solid(path('M', 0, -62, 'C', 34, -44, 50, -8, 42, 20, 'C', 32, 54, -32, 54, -42, 20, 'C', -50, -8, -34, -44, 0, -62, 'Z'),
            '#D08A55', 10)
    p.gloss(-28, -30, 20, 34, .8)
    for s in (-1, 1): p.fill(oval(s * 14, 6, 5, 7), '#4B2C50'); p.glow(s * 25, 18, 11, 8, '#FF7F8F', .8)
    p.line(curve([(-7, 17), (0, 22), (7, 17)], False), '#4B2C50', 4); leaf(p, 0, -56, .44, 24)

def can(p):
    """A watering can, whose spout looks to the left, where it also tips."""
    p.line(curve([(66, -50), (126, -66), (142, 0), (82, 52)], False), '#2E9DA8', 20)
    p.line(curve([(66, -53), (124, -68), (139, -4), (82, 48)], False), '#8FE3DD', 7, .8)
    p.solid(polygon([(-64, 40), (-64, 2), (-142, -74), (-164, -54)], 7), '#46BFC0', 8)
    with p.moved(-154, -66, -46): p.solid(taper(0, -30, 72, 34, 32, 7), '#FFD06B', 5); p.solid(oval(0, -30, 36, 9), '#FFF0C4', 3)
    p.solid(taper(0, -62, 128, 166, 152, 24), '#46BFC0', 13); p.solid(oval(0, -60, 64, 13), '#2C8C99', 4)
    p.gloss(-62, -30, 28, 70, .7); p.solid(heart(6, 26, 23), '#FF8FB2', 5)

def fertilizer(p):
    """A bag of fertilizer that is shaken upside down over the soil."""
    p.solid(taper(0, -52, 122, 138, 158, 26), '#FFE08F', 11); p.solid(rounded(-56, -92, 112, 46, 16), '#F2788F', 8)
    for x in (-26, 0, 26): p.fill(oval(x, -84, 7, 4), '#8E3050')
    p.solid(rounded(-56, -14, 112, 84, 18), '#FFFBF0', 5, shade=.08); leaf(p, -3, 58, .8, -24)
    leaf(p, 3, 58, .8, 24, '#A5DC7A'); p.solid(star(0, 10, 13), GOLD, 2); p.gloss(-54, -40, 20, 60, .6)

def spray(p):
    p.solid(path('M', -24, -62, 'L', 26, -62, 'C', 26, -30, 66, -24, 66, 20, 'L', 66, 112, 'C', 66, 128, 56, 136, 42, 136, 'L', -42, 136,
                 'C', -56, 136, -66, 128, -66, 112, 'L', -66, 20, 'C', -66, -24, -24, -30, -24, -62, 'Z'), '#A9E0F5', 12)
    p.solid(polygon([(-84, -122), (44, -128), (58, -92), (30, -78), (-84, -88)], 10), '#8E7BF0', 7)
    p.solid(rounded(-106, -118, 28, 26, 6), '#FFD06B', 4); p.solid(rounded(-28, -82, 56, 26, 8), '#FFD06B', 5)
    p.line(curve([(-40, -86), (-56, -62), (-46, -42)], False), '#6B58C9', 13)
    p.solid(oval(0, 58, 46), '#FFFFFF', 4, shade=.08)
    p.solid(oval(0, 66, 20, 22), '#7FCB5A', 5)
    for s in (-1, 1):
        p.solid(oval(s * 9, 46, 9), '#FFFFFF', 2); p.fill(oval(s * 8, 47, 4), '#3E2347')
        p.line(path('M', s * 18, 60, 'L', s * 30, 54), '#3E2347', 4)
        p.line(path('M', s * 18, 74, 'L', s * 30, 82), '#3E2347', 4)
    p.gloss(-54, 6, 22, 80, .8)

def blade(p, side, colour, kind):
    """One half of the scissors, open by a little; side 1 lies in front. The screw is the joint, the tip looks up."""
    with p.moved(0, 0, side * 9):
        if kind == 'leaves':
            p.solid(path('M', -side * 13, 22, 'C', -side * 20, -40, -side * 8, -110, side * 5, -158, 'C', side * 17, -100, side * 16, -30,
                         side * 13, 22, 'Z'), '#D3DDF0', 7, True)
        else:
            p.solid(path('M', -side * 17, 20, 'L', -side * 22, -30, 'C', -side * 20, -66, -side * 6, -82, side * 2, -88, 'L', side * 5, -32,
                         'L', side * 17, 20, 'Z'), '#AEB9D8', 8, True)
        loop = curve([(side * -6, 16), (side * -40, 66), (side * -62, 112), (side * -42, 148), (side * -14, 126),
                      (side * -10, 76)]) if kind == 'leaves' else None
        if loop: p.line(loop, darker(colour, .25), 24); p.line(loop, colour, 17); p.line(loop, '#FFFFFF', 5, .4)
        else: p.solid(limb([(0, 12), (side * -30, 66), (side * -36, 150)], 32, 27), colour, 8, True)

def wire(p):
    for i in range(5): p.rod(oval(0, 22 - i * 12, 72 - i * 2, 30), 11, '#F2A65A')
    p.rod(curve([(68, -26), (96, -52), (82, -84), (104, -100)], False), 10, '#F2A65A')
    p.solid(rounded(-16, -38, 30, 76, 8), '#F2788F', 6)

def tools():
    for name, draw, w, h, ox, oy, foot, places in (
            ('soil-pack', soil_pack, 230, 290, 115, 150, 110, dict(mouth=(0, -126))),
            ('shovel', shovel, 130, 310, 65, 166, 126, dict(blade=(0, 90))),
            ('seed', seed, 130, 170, 65, 106, 50, {}),
            ('watering-can', can, 380, 220, 212, 112, 102, dict(mouth=(-178, -86))),
            ('fertilizer', fertilizer, 170, 230, 85, 106, 86, dict(mouth=(0, -92))),
            ('insecticide', spray, 210, 290, 120, 140, 134, dict(mouth=(-110, -104))),
            ('wire', wire, 220, 190, 100, 118, 50, {})):
        p = Picture(w, h, origin=(ox, oy)); draw(p); p.save(name + '.svg', centre=(0, 0), **places, stands=(0, foot))
    p = Picture(240, 50, origin=(120, 25)); p.table_shadow(0, 0, 110, 16); p.save('tool-shadow.svg', centre=(0, 0))
    for kind, c in (('leaves', '#FF8FA9'), ('wire', '#46BFC0')):
        both = Picture(220, 360, origin=(110, 180))
        for side, part in ((-1, 'back'), (1, 'front')):
            p = Picture(220, 360, origin=(110, 180)); blade(p, side, c, kind); blade(both, side, c, kind)
            if side > 0: p.solid(oval(0, 0, 11), GOLD, 4); both.solid(oval(0, 0, 11), GOLD, 4)
            p.save('scissors-%s-%s.svg' % (kind, part), joint=(0, 0))
        both.save('scissors-%s.svg' % kind, joint=(0, 0))
    p = Picture(150, 150, origin=(75, 75))                                      # the drops where the spray lands
    for i in range(8):
        a, b = math.radians(i * 45 + 6), math.radians(i * 45 + 34)
        arc = path('M', math.sin(a) * 60, -math.cos(a) * 60, 'C', math.sin((a * 2 + b) / 3) * 61, -math.cos((a * 2 + b) / 3) * 61,
                   math.sin((a + b * 2) / 3) * 61, -math.cos((a + b * 2) / 3) * 61, math.sin(b) * 60, -math.cos(b) * 60)
        p.line(arc, '#6B58C9', 13, .5); p.line(arc, '#FFFFFF', 8)
    p.save('aim.svg', centre=(0, 0))

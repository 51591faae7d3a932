"""The toy at the salon's entrance: hens sit on an arch of flowers, and a basket catches their eggs."""
from easter import *

EGG = 124                                           # the width of an egg's picture
HENS = (('#FFF6EE', '#F3D3E0'), ('#FFD98A', '#F2B552'), ('#E9D7FF', '#C6A8F2'))
CALM, ALARMED = 'calm', 'alarmed'

def hen(p, colour, wing, mood, comb='#F2506B'):
    """A hen that sits at 0, 0 and looks at the player. While it lays, it cackles: beak and eyes wide open, wings in the air."""
    alarmed = mood == ALARMED; top = -148 if alarmed else -132
    for x, t in ((56, 40), (66, 62), (60, 84)): shade(p, curve([(30, -44), (x + 24, -66 - t * .5), (x + 44, -84 - t * .3), (x + 16, -24)],
                                                               swing=.9), wing, .5)
    for i, (x, r) in enumerate(((-17, 12), (0, 16), (17, 12))): p.fill(oval(x, top - (i == 1) * 6, r, r * 1.3), comb)
    body = curve([(0, top), (34, top + 14), (42, -92), (66, -58), (70, -22), (40, 2), (0, 6), (-40, 2), (-70, -22), (-66, -58), (-42, -92),
                  (-34, top + 14)], swing=.95)
    p.solid(body, colour, 10, light=.5, shade=.2)
    for s in (-1, 1):
        if alarmed: shade(p, curve([(s * 56, -36), (s * 66, -84), (s * 112, -122), (s * 104, -82), (s * 118, -66), (s * 96, -46), (s * 84, -24)],
                                   swing=.9), wing, .5, .24)
        else: shade(p, curve([(s * 44, -58), (s * 78, -50), (s * 82, -18), (s * 54, -2), (s * 40, -26)], swing=.95), wing, .5, .24)
        r = 17 if alarmed else 14
        p.fill(oval(s * 17, top + 34, r, r * 1.1), '#FFFFFF'); p.line(oval(s * 17, top + 34, r, r * 1.1), darker(colour, .3), 1.6, .6)
        p.fill(oval(s * (13 if alarmed else 15), top + 36 + 2 * (not alarmed), 6 if alarmed else 8), '#43205A')
        p.fill(oval(s * (13 if alarmed else 15) - 2, top + 33, 2.6), '#FFFFFF')
        if not alarmed:                                                         # heavy lids: nothing ever surprises her
            p.fill(path('M', s * 17 - 16, top + 33, 'C', s * 17 - 16, top + 12, s * 17 + 16, top + 12, s * 17 + 16, top + 33, 'Z'),
                   darker(colour, .16))
        p.fill(oval(s * 38, top + 58, 10, 7), '#FF7E9D', .6)
    if alarmed:
        shade(p, polygon([(-20, top + 52), (0, top + 42), (20, top + 52), (0, top + 60)], 4), '#FFB13D')
        p.fill(curve([(-17, top + 55), (0, top + 60), (17, top + 55), (11, top + 82), (0, top + 88), (-11, top + 82)], swing=.9), '#8C2748')
        p.fill(oval(0, top + 78, 8, 6), '#FF8FA8')
        shade(p, polygon([(-13, top + 82), (13, top + 82), (0, top + 97)], 4), '#F59A2E')
        p.fill(oval(0, top + 104, 8, 9), comb)
    else:
        shade(p, polygon([(-13, top + 50), (13, top + 50), (0, top + 70)], 4), '#FFA63D')
        p.fill(oval(-6, top + 74, 6, 10) + ' ' + oval(6, top + 74, 6, 10), comb)

def expression(p, r, is_safe):
    """The egg's face: falling, it screams; in the basket it beams."""
    for s in (-1, 1):
        x, y = s * r * .3, -r * .06
        if is_safe: p.line(path('M', x - r * .13, y, 'C', x - r * .1, y - r * .2, x + r * .1, y - r * .2, x + r * .13, y), '#43205A', r * .085)
        else:
            p.fill(oval(x, y - r * .04, r * .21, r * .25), '#FFFFFF'); p.fill(oval(x, y, r * .1), '#43205A')
        p.fill(oval(s * r * .52, r * .2, r * .13, r * .09), '#FF6F93', .75)
    if is_safe:
        p.fill(path('M', -r * .2, r * .16, 'C', -r * .26, r * .54, r * .26, r * .54, r * .2, r * .16, 'Z'), '#8C2748')
        p.fill(oval(0, r * .35, r * .09, r * .05), '#FF8FA8')
    else: p.fill(oval(0, r * .38, r * .15, r * .2), '#8C2748'); p.fill(oval(0, r * .49, r * .09, r * .06), '#FF8FA8')

def arch():
    """Two posts with ribbons, and a bough of blossom from one to the other; the foot is the middle between the posts. The veil hangs behind:
    before it, eggs are seen well, and who comes in by the door is still seen through it."""
    wide, high = 216, 300
    p = Picture(460, 420, origin=(230, 400)); cloth = rounded(-206, -374, 412, 366, 8)
    p.fill(cloth, [(0, '#EAF7FF', .88), (.7, '#F3F0FF', .8), (1, '#FFF3F8', .7)])
    with p.inside(cloth):
        for i in range(9):
            x = -196 + i * 49; p.line(path('M', x, -380, 'C', x + 8, -260, x - 8, -120, x + 4, 0), '#FFFFFF', 12, .55)
            p.line(path('M', x + 16, -380, 'C', x + 22, -260, x + 8, -120, x + 20, 0), '#B9B3E6', 5, .16)
        p.fill(' '.join(oval(-184 + i * 46, -8, 25, 12) for i in range(9)), '#FFFFFF', .8)
    p.save('veil.svg', foot=(0, 0))
    p = Picture(560, 480, origin=(280, 450))
    for s in (-1, 1):
        p.floor_shadow(s * wide, 0, 46, 10)
        p.solid(rounded(s * wide - 15, -high - 10, 30, high + 10, 12), '#FFFFFF', 7, True)
        with p.inside(rounded(s * wide - 15, -high, 30, high, 8)):
            for y in range(-high, 40, 58):
                p.fill(polygon([(s * wide - 20, y), (s * wide + 20, y - 26), (s * wide + 20, y - 4), (s * wide - 20, y + 22)], 1),
                       '#FF9DC0', .85)
        p.solid(rounded(s * wide - 30, -24, 60, 26, 10), '#8FD0F5', 6); bow(p, s * wide, -high * .46, 27, '#B79CF2')
    bough = [(-wide - 10 + i * (2 * wide + 20) / 14, -high - 92 * math.sin(math.pi * i / 14) ** .7) for i in range(15)]
    twig(p, bough, 26)
    dice = random.Random(5)
    spots = [(x + dice.uniform(-14, 14), y + dice.uniform(-4, 26)) for x, y in bough for _ in range(3)]
    for i, (x, y) in enumerate(spots): leaf(p, x, y, dice.uniform(30, 44), dice.uniform(0, 360), ('#6CC95A', '#57B548', '#8AD162')[i % 3])
    for i, (x, y) in enumerate(sorted(spots[::1], key=lambda q: q[1])):
        blossom(p, x, y, (23, 17, 20, 14)[i % 4], ('#FFB3D1', '#FFFFFF', '#FFD0E2', '#FFE08A')[i % 4], i * 31)
    p.save('arch.svg', foot=(0, 0), hens=[(-148, -high - 62), (0, -high - 88), (148, -high - 62)], launch=[(-140, -high - 20),
        (140, -high - 20)])

def basket_(straw='#E0A15E'):
    seats = [(x, y) for y, row in ((-22, (-40, 40, -104, 104)), (-58, (0, -72, 72)), (-96, (-36, 36))) for x in row]
    p = Picture(330, 320, origin=(165, 226))
    p.floor_shadow(0, 86, 132, 16)
    handle = path('M', -118, -26, 'C', -130, -252, 130, -252, 118, -26); p.line(handle, darker(straw, .3), 21)
    p.line(handle, lighter(straw, .14), 14); bow(p, 0, -194, 30, '#F4558E')
    p.fill(oval(0, -26, 132, 29), darker(straw, .44)); grass(p, 0, -14, 226, 34, 14, '#7CC957')
    p.save('basket-back.svg', middle=(0, 0), seats=seats)
    p = Picture(330, 170, origin=(165, 66))
    body = path('M', -132, -26, 'C', -121, 14, 121, 14, 132, -26, 'C', 130, 26, 114, 78, 84, 87, 'C', 40, 97, -40, 97, -84, 87, 'C', -114, 78,
                -130, 26, -132, -26, 'Z')
    p.solid(body, straw, 10)
    with p.inside(body):
        for r in range(5):
            p.fill(' '.join(rounded(-142 + c * 30 + r % 2 * 15, -10 + r * 24 + 17 * (1 - ((-128 + c * 30) / 136) ** 2), 25, 18, 7)
                            for c in range(10)), lighter(straw, .46), .75)
    p.line(path('M', -132, -26, 'C', -121, 14, 121, 14, 132, -26), lighter(straw, .24), 18)
    for x, y, r, c in ((-96, 4, 21, '#FFB3D1'), (96, 4, 21, '#FFFFFF'), (-64, 14, 15, '#FFFFFF'), (64, 14, 15, '#FFD257')):
        blossom(p, x, y, r, c, x)
    p.save('basket.svg', middle=(0, 0))

def catching():
    Picture.folder = Picture.folder / 'catching'; Picture.pieces = {}
    arch(); basket_()
    for i, look in enumerate(HENS):
        for suffix, mood in (('', CALM), ('-cackles', ALARMED)):
            p = Picture(250, 190, origin=(125, 180))
            with p.moved(scale=.92): hen(p, *look, mood)
            p.save(f'hen-{i}{suffix}.svg', foot=(0, 0))
    for i in range(len(EGGS)):
        for suffix in ('', '-safe'):
            p = Picture(EGG, EGG * 1.24, origin=(EGG / 2, EGG * .66)); egg(p, 0, 0, EGG * .46, i); expression(p, EGG * .46, suffix != '')
            p.save(f'egg-{i}{suffix}.svg', middle=(0, 0))
    p = Picture(150, 150, origin=(75, 84)); chick(p, 0, 46, 56); p.save('chick.svg', middle=(0, 0))
    write_pieces()

if __name__ == '__main__': begin('easter'); catching()

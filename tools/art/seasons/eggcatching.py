"""The toy at the salon's entrance: hens sit on an arch of flowers, and a basket catches their eggs."""
from easter import *

EGG = 74

def hen(p, colour='#FFFFFF', wing='#F3DDEB', comb='#F2506B'):
    """Its foot is at 0, 0; it looks to the left."""
    for i, (x, r) in enumerate(((-26, 9), (-14, 11), (0, 8))): p.fill(oval(x - 8, -112 - (i == 1) * 5, r, r * 1.2), comb)
    tail = curve([(38, -58), (66, -92), (84, -78), (78, -44), (48, -28)], swing=.95); shade(p, tail, wing, .5)
    p.fill(curve([(-20, -112), (-52, -92), (-54, -56), (-44, -22), (0, -8), (46, -20), (60, -50), (36, -62), (8, -72), (2, -100)],
                 swing=.95), p.gradient([(0, '#FFFFFF'), (.55, colour), (1, darker(colour, .26))], .34, .3, .8, round=True))
    shade(p, curve([(-4, -54), (40, -56), (44, -38), (20, -22), (-2, -30)], swing=.95), wing, .5, .2)
    shade(p, polygon([(-50, -92), (-78, -82), (-50, -74)], 4), '#FFA63D')
    p.fill(oval(-46, -66, 7, 11), comb)
    p.fill(oval(-32, -88, 6, 7.5), '#43205A'); p.fill(oval(-34, -91, 2.4), '#FFFFFF'); p.fill(oval(-22, -76, 8, 5), '#FF7E9D', .5)

def arch():
    """Two posts with ribbons, and a bough of blossom from one to the other; the foot is the middle between the posts."""
    p = Picture(560, 480, origin=(280, 450)); wide, high = 216, 300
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
    spots = [(x + dice.uniform(-14, 14), y + dice.uniform(-10, 30)) for x, y in bough for _ in range(3)]
    for i, (x, y) in enumerate(spots): leaf(p, x, y, dice.uniform(34, 50), dice.uniform(0, 360), ('#6CC95A', '#57B548', '#8AD162')[i % 3])
    for i, (x, y) in enumerate(sorted(spots[::1], key=lambda q: q[1])):
        blossom(p, x, y, (26, 19, 23, 16)[i % 4], ('#FFB3D1', '#FFFFFF', '#FFD0E2', '#FFE08A')[i % 4], i * 31)
    p.save('arch.svg', foot=(0, 0), hens=[(-128, -high - 66), (0, -high - 96), (128, -high - 66)], launch=[(-150, -high - 36),
        (150, -high - 36)])

def catching():
    Picture.folder = Picture.folder / 'catching'; Picture.pieces = {}
    arch()
    for i, (colour, wing) in enumerate((('#FFF6EE', '#F7D9E6'), ('#FFD98A', '#F2B552'), ('#E9D7FF', '#C6A8F2'))):
        p = Picture(132, 108, origin=(68, 101))
        with p.moved(scale=.72): hen(p, colour, wing)
        p.save('hen-%d.svg' % i, foot=(0, 0))
    for i in range(len(EGGS)):
        p = Picture(EGG, EGG * 1.24, origin=(EGG / 2, EGG * .66)); egg(p, 0, 0, EGG * .46, i); p.save('egg-%d.svg' % i, middle=(0, 0))
    straw = '#E0A15E'
    p = Picture(240, 230, origin=(120, 150))
    p.floor_shadow(0, 66, 100, 13)
    handle = path('M', -88, -20, 'C', -96, -180, 96, -180, 88, -20); p.line(handle, darker(straw, .3), 17)
    p.line(handle, lighter(straw, .14), 11); bow(p, 0, -138, 24, '#F4558E')
    p.fill(oval(0, -20, 100, 22), darker(straw, .44)); grass(p, 0, -10, 170, 28, 12, '#7CC957')
    p.save('basket-back.svg', middle=(0, 0))
    p = Picture(240, 130, origin=(120, 50))
    body = path('M', -100, -20, 'C', -92, 10, 92, 10, 100, -20, 'C', 98, 20, 86, 60, 64, 66, 'C', 30, 74, -30, 74, -64, 66, 'C', -86, 60,
                -98, 20, -100, -20, 'Z')
    p.solid(body, straw, 8)
    with p.inside(body):
        for r in range(4):
            p.fill(' '.join(rounded(-108 + c * 25 + r % 2 * 12, -8 + r * 20 + 13 * (1 - ((-96 + c * 25) / 104) ** 2), 20, 15, 6)
                            for c in range(9)), lighter(straw, .46), .75)
    p.line(path('M', -100, -20, 'C', -92, 10, 92, 10, 100, -20), lighter(straw, .24), 14)
    for x, y, r, c in ((-70, 4, 17, '#FFB3D1'), (70, 4, 17, '#FFFFFF'), (-44, 12, 12, '#FFFFFF'), (44, 12, 12, '#FFD257')):
        blossom(p, x, y, r, c, x)
    p.save('basket.svg', middle=(0, 0))
    write_pieces()

if __name__ == '__main__': begin('easter'); catching()

"""What the feasts bring into the accessory workshop: two shapes each in three looks, and two stones.   python3 accessories.py"""
import sys; sys.path.append(sys.path[0] + '/../accessories')
import kinds                                                   # the workshop's own shapes
from kinds import BAND, DOME, canvas, mirrored, pattern, save, stitches
import easter, summer, halloween, winter
from feasts import *


def scatter(p, shape, motif, step=92):
    """Small things of the feast, all over a part."""
    x, y, w, h = bounds(shape)
    with p.inside(shape):
        for row in range(int(h / step) + 2):
            for k in range(int(w / step) + 2):
                with p.moved(x + k * step + (step / 2 if row % 2 else 0), y + row * step * .8 + 10): motif(p, row * 3 + k)

FIVE = [(-150, 60), (-78, 96), (0, 108), (78, 96), (150, 60)]

# ------------------------------------------------------------------ Easter
def egg_basket(i, base, second):
    p = canvas()
    p.floor_shadow(0, 262, 240, 24)
    arch = path('M', -190, -40, 'C', -180, -330, 180, -330, 190, -40)
    p.line(arch, darker(second, .3), 36); p.line(arch, second, 27)
    for k, (x, y) in enumerate([(-120, -60), (-60, -84), (6, -90), (70, -82), (128, -58)]): easter.egg(p, x, y, 54, k + i, x / 9)
    body = polygon([(-236, -40), (236, -40), (190, 256), (-190, 256)], [30, 30, 70, 70])
    p.solid(body, base, 18)
    with p.inside(body):
        for r in range(5):
            for c in range(9): p.fill(rounded(-250 + c * 60 + r % 2 * 30, -30 + r * 60, 50, 46, 18), lighter(base, .4), .5)
    p.solid(rounded(-250, -64, 500, 56, 28), second, 10)
    for s in (-1, 1): bow(p, s * 200, -40, 40, second)
    save(p, 'bags', i, [(-160, 74), (-84, 120), (0, 134), (84, 120), (160, 74)], [10, 5, 0, -5, -10])

def bunny_band(i, base, second):
    p = canvas()
    for s in (-1, 1):
        with p.moved(s * 92, -60, s * 14):
            p.solid(curve([(0, 40), (-58, -70), (-34, -200), (0, -226), (34, -200), (58, -70)]), base, 14)
            p.fill(curve([(0, 0), (-27, -70), (-14, -164), (0, -180), (14, -164), (27, -70)]), second, .9)
    band = path('M', -262, 230, 'C', -270, 30, -150, -70, 0, -70, 'C', 150, -70, 270, 30, 262, 230, 'L', 206, 234, 'C', 204, 90, 110, 22, 0,
                22, 'C', -110, 22, -204, 90, -206, 234, 'Z')
    p.solid(band, base, 14); pattern(p, band, 'flowers', second, .8)
    save(p, 'bandages', i, [(-196, 80), (-112, 4), (0, -24), (112, 4), (196, 80)], [-46, -22, 0, 22, 46], [.8, .9, 1, .9, .8])

# ------------------------------------------------------------------ summer
def beach_bag(i, base, second):
    p = canvas()
    p.floor_shadow(0, 264, 250, 24)
    for s in (-1, 1): p.rod(path('M', s * 60 - 70, -60, 'C', s * 60 - 60, -270, s * 60 + 60, -270, s * 60 + 70, -60), 20, SUN)
    body = polygon([(-250, -90), (250, -90), (206, 256), (-206, 256)], [30, 30, 60, 60])
    p.solid(body, '#FFFFFF', 16)
    with p.inside(body):
        for k in range(-5, 6, 2):
            p.fill(polygon([(k * 50 - 25, -100), (k * 50 + 25, -100), (k * 42 + 21, 270), (k * 42 - 21, 270)], 1), base, .95)
    p.solid(rounded(-258, -104, 516, 50, 25), second, 10)
    save(p, 'bags', i, FIVE)

def shell_hat(i, base, second):
    p = canvas()
    p.floor_shadow(0, 196, 290, 30)
    brim = curve([(-304, 84), (-210, 40), (0, 20), (210, 40), (304, 84), (250, 168), (120, 204), (0, 210), (-120, 204), (-250, 168)])
    p.solid(brim, base, 18)
    with p.inside(brim):
        for k in range(4): p.line(oval(0, 100, 190 + k * 34, 44 + k * 24), darker(base, .3), 5, .35)
    p.solid(DOME, base, 18)
    with p.inside(DOME):
        for k in range(7):
            p.line(path('M', -190, -170 + k * 40, 'C', -80, -140 + k * 40, 80, -140 + k * 40, 190, -170 + k * 40), darker(base, .3), 5, .35)
    p.solid(BAND, second, 9)
    summer.shell(p, 196, 20, 50, '#FFFFFF', 22); summer.starfish(p, 234, 84, 40, '#FF8F5C', 10)
    save(p, 'hats', i, [(-142, 82), (-74, 100), (0, 108), (74, 100), (142, 82)], [12, 6, 0, -6, -12], [.78, .84, .92, .84, .78])

# ------------------------------------------------------------------ Halloween
def pumpkin_bag(i, base, second):
    p = canvas()
    p.floor_shadow(0, 268, 210, 22)
    arch = path('M', -150, -90, 'C', -140, -320, 140, -320, 150, -90)
    p.line(arch, darker(second, .35), 34); p.line(arch, second, 26)
    halloween.pumpkin(p, 0, 268, 460, ('laugh', 'wink', 'oh')[i % 3], True, base)
    save(p, 'bags', i, [(-184, -10), (-96, -52), (0, -66), (96, -52), (184, -10)], [-14, -7, 0, 7, 14], [.8, .85, .9, .85, .8])

def witch_hat(i, base, second):
    p = canvas()
    p.floor_shadow(0, 232, 280, 26)
    cone = curve([(-170, 130), (-110, -50), (-30, -210), (90, -272), (170, -232), (96, -186), (92, -60), (170, 130)], swing=.85)
    p.solid(cone, base, 18)
    scatter(p, cone, lambda q, k: q.fill(star(0, 0, 19, .5), SUN, .7))
    p.solid(path('M', -178, 60, 'C', -100, 104, 100, 104, 178, 60, 'L', 186, 150, 'C', 110, 190, -110, 190, -186, 150, 'Z'), second, 10)
    brim = curve([(-306, 150), (-190, 126), (0, 160), (190, 126), (306, 150), (200, 216), (0, 236), (-200, 216)])
    p.solid(brim, base, 14)
    save(p, 'hats', i, [(-132, 92), (-68, 112), (0, 120), (68, 112), (132, 92)], [10, 5, 0, -5, -10], [.72, .8, .9, .8, .72])

# ------------------------------------------------------------------ winter
def warm_hat(i, base, second):
    p = canvas()
    p.floor_shadow(0, 232, 250, 24)
    p.solid(curve([(-216, 120), (-180, -60), (-70, -190), (90, -210), (220, -120), (268, 40), (210, 130)], swing=.85), base, 18)
    for x, y, r in ((-60, -60, 26), (60, -110, 22), (70, 10, 26), (-120, 40, 20)): winter.snowflake(p, x, y, r, '#FFFFFF', x, 5, .7)
    for dx, dy in ((-26, 0), (22, -14), (24, 24), (-16, 30), (0, 6)): ball(p, 236 + dx, 64 + dy, 38, '#FFFFFF')
    cuff = rounded(-246, 84, 480, 136, 66)
    p.solid(cuff, second, 16)
    with p.inside(cuff):
        for k in range(26): p.fill(oval(-230 + k * 41 % 460, 104 + k * 29 % 100, 22), '#FFFFFF', .35)
    save(p, 'hats', i, [(-170, 146), (-88, 154), (-4, 156), (80, 154), (162, 146)], [0, 0, 0, 0, 0], [.85, .9, 1, .9, .85])

def gift_bow(i, base, second):
    p = canvas()
    for k, t in enumerate((-62, -36, 36, 62, 118, -118)): leaf(p, 0, 0, 290, t, '#3E9F6B', .16)
    for s in (-1, 1):
        tail = polygon([(s * 10, 20), (s * 62, 10), (s * 170, 236), (s * 108, 222), (s * 76, 272)], 8)
        p.solid(tail, darker(base, .14), 10)
        loop = curve([(s * 14, -20), (s * 90, -120), (s * 200, -166), (s * 268, -140), (s * 274, -20), (s * 252, 82), (s * 170, 100),
                      (s * 80, 56)])
        p.solid(loop, base, 18); scatter(p, loop, lambda q, n: winter.snowflake(q, 0, 0, 17, '#FFFFFF', n * 20, 4, .75))
        p.fill(curve([(s * 40, -20), (s * 100, -74), (s * 168, -88), (s * 132, -20), (s * 162, 42), (s * 96, 30)]), darker(base, .42), .4)
    ball(p, 0, -6, 62, second)
    save(p, 'bows', i, [(-222, -84), (-216, 36), (0, -6), (216, 36), (222, -84)], [-14, 14, 0, -14, 14], [.95, .9, 1.05, .9, .95])

# ------------------------------------------------------------------ stones
def stone(name, draw):
    p = Picture(140, 140, origin=(70, 70))
    draw(p)
    p.save(f'stone-{name}.svg', centre=(0, 0))

def sign(draw):
    """The picture for the way into the workshop: a ring with one of the feast's stones."""
    p = Picture(140, 140, origin=(70, 70))
    p.line(oval(0, 26, 33), darker(GOLD, .25), 15); p.line(oval(0, 25, 33), GOLD, 11); p.line(oval(-1, 23, 33), lighter(GOLD, .5), 3, .8)
    with p.moved(0, -28, scale=.72): draw(p)
    p.save('sign.svg', centre=(0, 0))

def cane_stone(p):
    with p.moved(-18, 52): winter.cane(p, 0, 0, 108, 0)
    bow(p, -18, 6, 28, '#FFD257')

def tile(i, colour, motif):
    """The back of a card on which a kind of accessory is offered: velvet with the feast's motif around a spotlight."""
    w, h = 440, 540
    p = Picture(w, h, origin=(w / 2, h / 2))
    card = rounded(-w / 2, -h / 2, w, h, 34)
    p.fill(card, p.gradient([(0, lighter(colour, .42)), (.6, colour), (1, darker(colour, .2))], .3, 0, .7, 1))
    with p.inside(card):
        for k, (x, y) in enumerate([(-166, -214), (0, -232), (166, -214), (-190, -70), (190, -70), (-190, 90), (190, 90), (-160, 216),
                                    (0, 236), (160, 216)]):
            with p.moved(x, y, k * 37 % 40 - 20): motif(p)
        p.glow(0, 10, 230, 240, '#FFFFFF', .85)
        p.floor_shadow(0, 176, 170, 24, .35)
    p.save(f'tile-{i}.svg', centre=(0, 0))

TILES = {
    'easter': (['#FFB3CC', '#9FD9F5', '#C9EBA0'], lambda p: easter.egg(p, 0, 0, 26, 2)),
    'summer': (['#7FD3F2', '#FFD98A', '#FFB59A'], lambda p: summer.starfish(p, 0, 0, 32, '#FF8F5C')),
    'halloween': (['#A98BE8', '#FFB870', '#8FCFA0'], lambda p: halloween.bat(p, 0, 0, 15)),
    'winter': (['#9CCBF7', '#F59AAB', '#8FD0B0'], lambda p: winter.snowflake(p, 0, 0, 32, '#FFFFFF')),
}

FEASTS = {
    'easter': (6, egg_basket, [('#E8B06A', '#FF8FB4'), ('#8FCFA0', '#FFD257'), ('#B79CF2', '#7CC8FF')], bunny_band,
        [('#FFFFFF', '#FF9DC0'), ('#E7C9A4', '#FFB3C9'), ('#C9B8F5', '#FF9DC0')], ('egg', lambda p: easter.egg(p, 0, 6, 44, 0)),
        ('chick', lambda p: easter.chick(p, 0, 50, 50))),
    'summer': (9, beach_bag, [('#39B9F0', '#FFC93C'), ('#FF7F7F', '#39C0B4'), ('#5CCB8A', '#FF8F5C')], shell_hat,
        [('#FFDF8E', '#39B9F0'), ('#FFE9C4', '#FF7FA6'), ('#F9C98A', '#5CCB8A')], ('shell', lambda p: summer.shell(p, 0, 0, 52, '#FFB39A')),
        ('starfish', lambda p: summer.starfish(p, 0, 4, 60, '#FFB52E', 0, True))),
    'halloween': (12, pumpkin_bag, [('#FF8A2B', '#7550C4'), ('#FFB03B', '#4DB86A'), ('#9A75E0', '#FF8A2B')], witch_hat,
        [('#6A47B8', '#FF9A3D'), ('#3E9F8B', '#B06FE0'), ('#E0559A', '#6A47B8')], ('pumpkin', lambda p: halloween.pumpkin(p, 0, 50, 108)),
        ('bat', lambda p: halloween.bat(p, 0, 2, 25))),
    'winter': (15, warm_hat, [('#F0506E', '#FFFFFF'), ('#3E9F8B', '#FFF1E4'), ('#5C8FF0', '#E9F4FF')], gift_bow,
        [('#F0506E', '#FFD257'), ('#5C8FF0', '#FFFFFF'), ('#3E9F6B', '#F0506E')], ('cane', cane_stone),
        ('snowman', lambda p: winter.snowman(p, 0, 58, 31))),
}

for season, (first, one, looks, other, others, *stones) in FEASTS.items():
    begin(season)
    Picture.folder /= 'accessories'
    for i, look in enumerate(looks): one(first + i, *look)
    for i, look in enumerate(others): other(first + i, *look)
    for name, draw in stones:
        stone(name, draw)
        if name in ('egg', 'shell', 'pumpkin', 'snowman'): sign(draw)
    for i, colour in enumerate(TILES[season][0]): tile(i, colour, TILES[season][1])
    write_pieces()

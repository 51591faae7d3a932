"""The gallery: a mint wall with a ledge on which the pictures stand, frames for them, and what stands in front.   python3 all.py"""
import sys
from pathlib import Path
sys.dont_write_bytecode = True
HERE = Path(__file__).resolve().parent
sys.path.append(str(HERE.parent / 'kit'))
from draw import *
Picture.folder = HERE.parents[2] / 'assets' / 'art' / 'minigames' / 'fashion' / 'collections'

W, H, FLOOR = 2600, 1240, 330


def sheet(x, y, w, h): return path('M', x, y, 'L', x + w, y, 'L', x + w, y + h, 'L', x, y + h, 'Z')


def column(p, x):
    p.fill(sheet(x - 56, -H / 2, 136, FLOOR + H / 2), PLUM, .1)
    p.fill(sheet(x - 62, -H / 2, 124, FLOOR + H / 2), p.gradient([(0, '#FFFDF6'), (.4, '#FFF3E2'), (1, '#E8CFCB')], 0, 0, 1, 0))
    for k in (-32, 0, 32): p.line(path('M', x + k, -470, 'L', x + k, FLOOR - 60), '#D9B9B4', 7, .4)
    for y, w in ((-520, 168), (-482, 146), (FLOOR - 66, 146), (FLOOR - 30, 174)): p.solid(rounded(x - w / 2, y, w, 38, 12), '#FFF6E8', 6)


def back():
    p = Picture(W, H, origin=(W / 2, H / 2))
    p.fill(sheet(-W / 2, -H / 2, W, H), [(0, '#C3EADF'), (.45, '#A6DCD2'), (1, '#8CCBC6')])
    leaf = p.define('<path id="@" d="%s"/>' % path('M', 0, -34, 'C', 22, -18, 22, 10, 0, 30, 'C', -22, 10, -22, -18, 0, -34, 'Z'))
    for row in range(8):
        for k in range(-9, 10):
            x, y = k * 148 + (74 if row % 2 else 0), -500 + row * 104
            for turn in (-42, 0, 42): p.body.append('<use xlink:href="#%s" transform="translate(%d %d) rotate(%d) translate(0 -26) scale(.62)" fill="#E4F7EF" fill-opacity=".42"/>' % (leaf, x, y, turn))
    for x, w in ((-900, 460), (0, 900), (900, 460)): p.glow(x, -210, w * .75, 420, '#FFF8DA', .75)
    p.solid(sheet(-W / 2 - 20, 170, W + 40, 26), '#FFF6E8', 6); p.contact(-W / 2, 196, W, 16, .2)
    p.fill(sheet(-W / 2, 196, W, FLOOR - 196), [(0, '#6FB9B9'), (1, '#5AA5AC')])
    for k in range(-8, 9): p.solid(rounded(k * 170 - 72, 214, 144, 86, 14), '#7FC5C3', 6, shade=.1)
    for x in (-690, 690, -1270, 1270): column(p, x)
    p.solid(sheet(-W / 2 - 20, -H / 2, W + 40, 76), '#FFF6E8', 9); p.solid(sheet(-W / 2 - 20, -H / 2 + 70, W + 40, 22), GOLD, 5); p.contact(-W / 2, -H / 2 + 92, W, 22, .2)
    # parquet
    p.fill(sheet(-W / 2, FLOOR, W, H / 2 - FLOOR), [(0, '#C98A5E'), (.35, '#E2A877'), (1, '#F2C596')])
    for row, (y, h) in enumerate(((FLOOR + 8, 46), (FLOOR + 56, 62), (FLOOR + 120, 80), (FLOOR + 202, 96))):
        p.line(path('M', -W / 2, y, 'L', W / 2, y), '#A9663F', 4, .35)
        step = 150 + row * 50
        for k in range(-10, 11):
            x = k * step + (step / 2 if row % 2 else 0)
            p.line(path('M', x, y, 'L', x * 1.06, y + h), '#A9663F', 4, .3)
    p.solid(sheet(-W / 2 - 20, FLOOR - 26, W + 40, 36), '#FFF6E8', 7); p.contact(-W / 2, FLOOR + 10, W, 20, .25)
    p.fill(oval(0, FLOOR + 190, 640, 92), '#B9475F', .25); p.solid(oval(0, FLOOR + 180, 640, 88), '#F4758F', 10); p.line(oval(0, FLOOR + 180, 590, 76), '#FFD9C9', 9, .9)
    p.save('back.svg', centre=(0, 0))


def ledge():
    """The pictures stand on it: 0, 0 is its upper face."""
    p = Picture(2800, 130, origin=(1400, 30))
    p.fill(rounded(-1400, 24, 2800, 70, 8), [(0, PLUM, .3), (1, PLUM, 0)])
    p.solid(rounded(-1420, -24, 2840, 32, 6), '#FFEBD2', 5); p.solid(rounded(-1420, 4, 2840, 38, 10), '#E8A764', 9)
    p.fill(rounded(-1400, 10, 2800, 7, 3), '#FFFFFF', .45)
    p.save('ledge.svg', joint=(0, 0))


def lamp():
    """A picture light."""
    p = Picture(1100, 900, origin=(550, 60))
    cone = polygon([(-130, 10), (130, 10), (520, 820), (-520, 820)], 60)
    p.fill(cone, [(0, '#FFF6C9', .55), (.6, '#FFF6C9', .18), (1, '#FFF6C9', 0)])
    p.rod(path('M', 0, -56, 'L', 0, -20), 14, GOLD)
    p.solid(polygon([(-96, -26), (96, -26), (136, 14), (-136, 14)], 14), GOLD, 8); p.fill(rounded(-122, 6, 244, 12, 6), '#FFFBE2')
    p.save('lamp.svg', centre=(0, 0))


def frame(i, colour, inner, corner):
    """With its back, a plate for the name, and flourishes of its own."""
    w, h = 560, 640
    p = Picture(w + 40, h + 30, origin=(w / 2 + 20, h / 2 + 10))
    p.fill(rounded(-w / 2 + 8, -h / 2 + 14, w, h, 40), PLUM, .28)
    p.solid(rounded(-w / 2, -h / 2, w, h, 40), colour, 15)
    p.line(rounded(-w / 2 + 26, -h / 2 + 26, w - 52, h - 52, 26), lighter(colour, .65), 7, .9)
    hole = rounded(-w / 2 + 52, -h / 2 + 52, w - 104, h - 150, 20)
    p.fill(rounded(-w / 2 + 46, -h / 2 + 46, w - 92, h - 138, 24), darker(colour, .35))
    p.fill(hole, p.gradient([(0, '#FFFFFF'), (.55, lighter(inner, .35)), (1, inner)], .5, .42, .75, round=True))
    with p.inside(hole): p.contact(-w / 2 + 52, -h / 2 + 52, w - 104, 22, .22)
    for sx in (-1, 1):
        for sy in (-1, 1):
            x, y = sx * (w / 2 - 30), sy * (h / 2 - 30)
            p.solid(corner(x, y, 34), lighter(colour, .5) if colour != GOLD else '#FFF1C4', 6)
    p.solid(rounded(-150, h / 2 - 90, 300, 66, 24), '#FFF6E2', 7)
    p.save(f'frame-{i}.svg', centre=(0, 0))


def petals(x, y, r): return ' '.join(oval(x + math.sin(k * 2 * math.pi / 5) * r * .56, y - math.cos(k * 2 * math.pi / 5) * r * .56, r * .42) for k in range(5))


def hair():
    """A frame of scallops that lies over a square portrait, and the back of an empty one."""
    p = Picture(600, 670, origin=(300, 320))
    hole = rounded(-206, -216, 412, 412, 70)
    p.line(rounded(-232, -236, 480, 480, 84), PLUM, 60, .22)
    for k in range(-3, 4):
        for s in (-1, 1):
            p.solid(oval(k * 72, -10 + s * 250, 40), '#F98FB2' if k % 2 else '#FFD6E4', 7); p.solid(oval(s * 250, -10 + k * 72, 40), '#F98FB2' if k % 2 else '#FFD6E4', 7)
    p.line(rounded(-228, -238, 456, 456, 84), darker(GOLD, .25), 62); p.line(rounded(-228, -238, 456, 456, 84), GOLD, 50); p.line(rounded(-238, -248, 476, 476, 92), lighter(GOLD, .7), 7)
    p.solid(heart(0, -262, 40), PINK, 8)
    p.solid(polygon([(-120, 262), (120, 262), (150, 336), (-150, 336)], 16), '#E8A764', 8)     # its foot
    p.save('hair-frame.svg', centre=(0, 0))
    p = Picture(480, 480, origin=(240, 240))
    p.fill(rounded(-226, -226, 452, 452, 40), p.gradient([(0, '#FFFFFF'), (.6, '#FFE1EC'), (1, '#F7B4CC')], .5, .4, .8, round=True))
    p.fill(curve([(0, -146), (96, -122), (134, -30), (128, 90), (84, 128), (64, 60), (70, -30), (0, -64), (-70, -30), (-64, 60), (-84, 128), (-128, 90), (-134, -30), (-96, -122)]), '#EE9DBB', .6)
    p.save('hair-back.svg', centre=(0, 0))


def photo():
    """A print without a picture yet."""
    p = Picture(600, 740, origin=(300, 360))
    p.fill(rounded(-262, -320, 540, 680, 20), PLUM, .26); p.solid(rounded(-270, -334, 540, 680, 20), '#FFFDF8', 8)
    hole = rounded(-232, -296, 464, 540, 12)
    p.fill(hole, [(0, '#CFEAF7'), (1, '#E7DDFB')])
    p.solid(rounded(-110, -92, 220, 150, 34), '#FFFFFF', 6, shade=.1); p.solid(rounded(-46, -120, 92, 40, 14), '#FFFFFF', 4, shade=.1)
    p.solid(oval(0, -16, 54), '#B9C9F2', 7); p.fill(oval(0, -16, 30), '#8FA3E6'); p.fill(oval(-10, -28, 9), '#FFFFFF', .9); p.fill(oval(80, -62, 9), '#FFD56B')
    p.save('photo-empty.svg', centre=(0, 0))


def front():
    """A rope on golden posts, near the viewer; and a plant."""
    p = Picture(560, 420, origin=(280, 390))
    for s in (-1, 1):
        p.floor_shadow(s * 200, 0, 62, 11); p.solid(rounded(s * 200 - 46, -22, 92, 26, 12), GOLD, 6)
        p.rod(path('M', s * 200, -20, 'L', s * 200, -290), 20, GOLD); p.solid(oval(s * 200, -308, 24), SUN, 6)
    rope = path('M', -200, -266, 'C', -120, -130, 120, -130, 200, -266)
    p.line(rope, '#8E1F4D', 34); p.line(rope, '#D93A6B', 26)
    with p.moved(-3, -6): p.line(rope, '#FF9DB8', 7, .8)
    p.save('rope.svg', foot=(0, 0))


def logo():
    """The mark of the house on every plate."""
    p = Picture(64, 64, origin=(32, 32))
    p.solid(star(0, 1, 29), GOLD, 5); p.fill(star(-5, -5, 10, .3, 4), '#FFFFFF', .9)
    p.save('logo.svg', centre=(0, 0))


logo(); back(); ledge(); lamp(); hair(); photo(); front()
for i, look in enumerate(((GOLD, '#FFE3EE', star), (PINK, '#FFF0C9', heart), ('#8F7BF0', '#DFF3FF', star), (TEAL, '#FFE4D6', petals), ('#D98B5A', '#E6F7DD', petals))): frame(i, *look)
write_pieces()

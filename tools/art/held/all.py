"""The things that dolls hold on every floor."""
from hand import *
sys.path.append(sys.path[0] + '/../floor1')
import items


# The rims around what also stands in rooms, left, top, right and bottom, because dolls' wishes show these pictures without them. A little
# air is left above and below, or they would touch the cloud's edge.
RIMS = {
    'ice-cream': (63, 0, 63, 52),
    'pop-corn': (50, 0, 50, 58),
    'shaved-ice': (62, 0, 63, 75),
    'drink-glass': (52, 3, 25, 38),
    'drink-fresh': (41, 19, 41, 23),
}


def magazine(p, colour):
    """An open magazine, seen from outside; the other hand holds its far edge."""
    for x, shade in ((-22, 0), (20, .12)):
        lean = 8 if x < 0 else -8
        page = polygon([(x, -46 - max(lean, 0)), (x + 42, -46 - max(-lean, 0)), (x + 42, 24 - max(-lean, 0)), (x, 24 - max(lean, 0))], 5)
        with p.moved(0, -3): p.solid(page, WHITE, 3)
        p.solid(page, darker(colour, shade), 5)
    p.fill(rounded(28, -40, 26, 7, 3), '#FFFFFF', .9)
    p.solid(star(41, -10, 15), SUN, 3)
    p.line(path('M', 20, -44, 'L', 20, 22), darker(colour, .4), 2.5, .5)


def cone(p, colour, drop):
    p.solid(polygon([(-15, -14), (15, -14), (2, 32), (-2, 32)], 4), '#F0B060', 4)
    with p.inside(polygon([(-15, -14), (15, -14), (2, 32), (-2, 32)], 4)):
        for i in range(-3, 4):
            p.line(path('M', i * 10 - 20, -16, 'L', i * 10 + 14, 34), '#D98B3A', 1.6, .6)
            p.line(path('M', i * 10 + 20, -16, 'L', i * 10 - 14, 34), '#D98B3A', 1.6, .6)
    p.solid(curve([(-19, -16), (-20, -34), (-10, -50), (4, -53), (18, -42), (20, -20), (12, -12), (4, -17), (-5, -10), (-13, -16)]), colour,
            6)
    p.gloss(-13, -44, 14, 16, .9)
    p.solid(oval(5, -54, 6), drop, 3)


def pop_corn(p, colour):
    for x, y, r in ((-13, -32, 10), (12, -34, 10), (-2, -42, 11), (-20, -24, 8), (20, -25, 8), (2, -28, 11)):
        p.solid(curve([(x - r, y), (x - r * .5, y - r * .9), (x + r * .5, y - r * .9), (x + r, y), (x + r * .4, y + r * .8),
                       (x - r * .5, y + r * .7)]), '#FFE9A8', 4)
    tub = taper(0, -24, 46, 32, 52, 5)
    p.solid(tub, WHITE, 4)
    with p.inside(tub):
        for x in (-22, -4, 14): p.fill(polygon([(x, -26), (x + 9, -26), (x * .7 + 6, 30), (x * .7, 30)], 1), colour, .9)


def shaved_ice(p, colour):
    p.solid(curve([(-21, -16), (-18, -36), (-4, -52), (12, -46), (21, -28), (21, -14), (0, -10)]), lighter(colour, .45), 6)
    p.fill(curve([(-14, -34), (-3, -50), (11, -45), (17, -30), (8, -34), (2, -25), (-6, -33)]), colour, .85)
    p.line(path('M', 8, -40, 'L', 20, -60), TEAL, 5)
    p.solid(taper(0, -16, 46, 26, 36, 7), SKY, 5)
    p.fill(rounded(-15, -10, 5, 18, 2.5), '#FFFFFF', .7)


def phone(p):
    p.solid(rounded(-18, -50, 36, 68, 8), VIOLET, 5)
    p.solid(oval(-8, -38, 5.5), DARK, 2)
    p.solid(heart(0, -14, 10), ROSE, 3)


def textile(p):
    """A cloth held by its upper edge."""
    p.cloth(path('M', -34, -8, 'C', -12, 2, 14, -14, 36, -6, 'L', 44, 66, 'C', 20, 78, -14, 60, -42, 72, 'Z'), ROSE, 4, 6)
    for x, y in ((-20, 16), (8, 26), (26, 10), (-8, 46), (24, 50)): p.fill(heart(x, y, 5), '#FFFFFF', .85)


def face_mask(p):
    """A cooling mask with slices of cucumber, on the doll's face as it is seen from the side."""
    p.solid(curve([(30, -186), (84, -172), (111, -138), (111, -104), (114, -72), (101, -34), (72, -3), (36, 7), (2, -3), (-28, -24),
                   (-46, -64), (-48, -112), (-32, -156), (-4, -180)]), '#A9E88A', 6)
    p.fill(oval(42, -22, 33, 14), '#6CC46A', .35)
    for x, wide in ((-10, 37), (79, 31)):
        p.solid(oval(x, -94, wide, 37), '#4FB878', 5)
        p.solid(oval(x, -94, wide * .82, 30), '#E3F7B8', 4)
        for i in range(6): p.fill(oval(x + math.sin(i * 1.047) * wide * .42, -94 - math.cos(i * 1.047) * 15, 3, 4.4), '#8CCB62')
    p.gloss(-30, -168, 46, 24, .6)


def flask(shape, *parts):
    drawings = [taken(f'floor4/perfume-flask-{shape}-{part}.svg')[0] for part in parts]
    return lambda p: [drawing(p) for drawing in drawings]


def mirrored(drawing, *look):
    """The straw comes to the side where the mouth is."""
    def draw(p):
        with p.moved(flip=True): drawing(p, *look)
    return draw


def draw():
    for i, (drawing, look) in enumerate(items.DRINKS[:3], 1): save(f'cup-{i}', lambda p: drawing(p, *look), (0, 10), .84)
    save('fan', lambda p: items.fan(p), (0, 34), .95, half=96)
    save('remote', lambda p: items.remote_tv(p), (-4, 8), .8, -15)
    for i, drawing in enumerate((items.cookie, items.cake), 1): save(f'snack-{i}', lambda p: drawing(p), (4, 34), .8)
    save('phone', phone)
    save('textile', textile, half=90)
    for i, colour in enumerate((PINK, TEAL, VIOLET), 1): save(f'magazine-{i}', lambda p: magazine(p, colour), scale=1.15, half=84)
    for i, colour in enumerate((ROSE, MINT, SUN), 1): save(f'ice-cream-{i}', lambda p: cone(p, colour, CORAL), (0, 6), 1.3, half=90)
    for i, colour in enumerate((CORAL, VIOLET, TEAL), 1): save(f'pop-corn-{i}', lambda p: pop_corn(p, colour), (0, 12), 1.25, half=84)
    for i, colour in enumerate((PINK, SKY, GREEN), 1): save(f'shaved-ice-{i}', mirrored(shaved_ice, colour), (0, 10), 1.25, half=90)
    for i, shape in enumerate(('heart', 'star', 'round', 'drop', 'gem', 'flower'), 1):
        save(f'perfume-{i}', flask(shape, 'front'), (0, 34), .85, half=90)
        save(f'perfume-liquid-{i}', flask(shape, 'back', 'liquid-down', 'liquid-up'), (0, 34), .85, half=90)  # the game gives it its colour
    for i, colour in enumerate((VIOLET, TEAL, CORAL), 1): save(f'atomizer-{i}', lambda p: items.perfume(p, colour), (0, 40), half=100)
    for i, colour in enumerate((ROSE, SUN, GREEN, VIOLET), 1):
        save(f'decanter-{i}', lambda p: items.decanter(p, colour), (36, 0), .92, half=90)
    for i, (drawing, look) in enumerate(items.DRINKS[3:6], 1): save(f'drink-glass-{i}', mirrored(drawing, *look), (-16, 16), .8)
    for i, (drawing, look) in enumerate(items.DRINKS[6:9], 1): save(f'drink-bottle-{i}', lambda p: drawing(p, *look), (12, 20), .8)
    take('drink-packs-*', 'floor2/drink-packs-*.svg', (70, 84), .8, count=4)
    take('drink-soda-*', 'floor2/drink-soda-*.svg', (70, 74), .74, count=4)
    take('drink-fresh-*', 'floor2/drink-fresh-*.svg', (70, 78), .8, count=4)
    take('dumbbell-*', 'floor2/dumbbell-*.svg', (70, 70), .95, 90, count=3)
    take('weight', 'floor2/weight.svg', (112, 70), 1.05, half=200)
    take('bubble-gun', 'roof/bubble-gun.svg', (50, 84), .9, half=100)
    take('watering-can', 'floor4/watering-can-hand.svg', (74, 36), half=110)
    take('hand-cream', 'floor4/cosmetic-hand-cream-hand.svg', (50, 92), 1.5, half=80)
    for i in (0, 1): take(f'spray-{i + 1}', f'floor4/bonsai-spray-{i}-hand.svg', (74, 70), half=80)
    take('soil', 'floor4/soil-pack-hand.svg', (74, 44), half=100)
    take('powder', 'floor4/cosmetic-powder-hand.svg', (50, 68), half=80)
    for name, y in (('eye-shadow', 80), ('lipstick', 80), ('blush', 100), ('mirror', 110)):
        take(name, f'floor4/cosmetic-{name}-hand.svg', (50, y), half=y)
    # what the masters of the salon show, held upright by its handle
    take('shampoo', 'floor1/shampoo.svg', (70, 96), 1.1, half=110)
    take('hairbrush', 'floor1/hairbrush.svg', (52, 106), 1.25, -34, half=130)
    take('scissors', 'floor1/scissors.svg', (70, 100), 1.15, half=110)
    take('curling-iron', 'floor1/curling-iron.svg', (56, 99), 1.25, -38, half=130)
    take('meter', 'floor1/meter.svg', (66, 92), .95, half=90)
    take('twisted', 'floor1/twisted.svg', (70, 70), 1.3, half=110)
    take('towel', 'floor1/towel-unfolded.svg', (24, 66), 1.3, half=160)
    # A mask on the head: its joint lies in the middle.
    save('massage-mask', face_mask, half=190)
    take('foam', 'roof/foam-1.svg', (58, 200), 1.7, half=320)
    Picture.folder, Picture.pieces = ART / 'doll/props', {f'{name}-*.svg': {'padding': rims} for name, rims in RIMS.items()}
    write_pieces()


draw()

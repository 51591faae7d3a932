"""A room for each recipe: a place with its own light, a table, and what moves in it.

WORLDS tells what each room is made of. A room is one picture, drawn from far to near: place, table, things at its left end. Its points
say where pictures of its own move: NAME-swings hangs there, NAME-drifts crosses the sky or the sea, NAME-floats flutters, NAME-nods is an
animal, NAME-glows comes and goes. In the middle, where the child works, a room is calm and darker than what stands before it.
"""
from scenery import *
import beach, cave, farm, garden, parlour

# place; table: kind, colour, shade, light on it and how it falls; front: kind, colour, second colour; things at the left end; what moves,
# and where
WORLDS = {
    'creamy': (parlour.cherry_parlour, (enamel, '#B82A4E', '#4A0C3C', '#FFB09A'), (scallops, '#D9405F', '#FFE9D6'), parlour.cake_stand,
        {'swings': (parlour.cherry_lamp, [(500, 25), (1420, 25)])}),
    'sorbet': (garden.berry_garden, (boards, '#7F4A9C', '#33145C', '#FFD99A', through_leaves), (panels, '#8C54AC', '#A46CC4'),
        garden.berry_basket, {'floats': (garden.butterfly, [(430, 300), (1420, 250)])}),
    'shaved-ice': (cave.ice_cave, (ice, '#2C62BC', '#141C66', '#8FF5E4'), (icicles, '#5CA4EC', '#8FD0FF'), cave.snow_cups,
        {'glows': (cave.northern_light, [(950, 262)]), 'nods': (cave.penguin, [(1530, 664)])}),
    'classic': (farm.farm, (boards, '#B8693F', '#5C2440', '#FFD28A', through_posts), (panels, '#C4774A', '#D98C58'), farm.churn,
        {'swings': (farm.copper_pan, [(360, 88), (1560, 88)]), 'nods': ((farm.hen, farm.cow), [(1410, 700), (544, 664)])}),
    'frozen-juice': (beach.beach, (boards, '#B4664C', '#562650', '#FFE0A6', through_leaves), (panels, '#BE7050', '#F2604E'), beach.coconuts,
        {'swings': (beach.parrot, [(424, 92)]), 'drifts': (beach.boat, [(1000, 424)])}),
}

LEFT = {'classic': 420}      # where those things stand, if they are to be seen during the whole game
FAR = {'creamy': parlour.far_things}

def room(name):
    place, (kind, colour, dark, light, *falls), (below, lower, other), things, moving = WORLDS[name]
    p = Picture(1920, 1100, origin=(0, 120)); place(p); kind(p, colour, dark)
    for sun in falls: sun(p, light)
    p.fill(rounded(0, EDGE, 1920, 34, .1), [(0, dark, .5), (1, dark, 0)]); p.glow(960, 830, 760, 130, light, .42)
    p.fill(rounded(0, EDGE, 1920, 320, .1), p.gradient([(0, dark, 0), (.6, dark, 0), (1, dark, .42)], .5, .4, .72, round=True))
    if name in FAR: FAR[name](p)
    with p.moved(LEFT.get(name, 170), 880): things(p)
    p.save(name + '-room.svg', corner=(0, 0), **{motion: places for motion, (_, places) in moving.items()})
    p = Picture(1920, 120); below(p, lower, other); lip(p, lower); p.save(name + '-front.svg', corner=(0, 0))
    for motion, (draw, _) in moving.items():
        if callable(draw): draw().save('%s-%s.svg' % (name, motion), foot=(0, 0))
        else: [one().save('%s-%s-%d.svg' % (name, motion, i), foot=(0, 0)) for i, one in enumerate(draw)]

def all_rooms():
    folder, mine = Picture.folder, Picture.pieces; Picture.folder, Picture.pieces = FOLDER / 'rooms', {}
    for name in WORLDS: room(name)
    write_pieces(); Picture.folder, Picture.pieces = folder, mine
if __name__ == '__main__': all_rooms()

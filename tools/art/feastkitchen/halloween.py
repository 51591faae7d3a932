"""The witch's house at Halloween: each game has a corner of its own in it, and by the hearth any can be played."""
from witch import *
import cellar, hearth, oven, porch, tower

# On narrow screens, or from close by, an animal is in the picture with its whole face or not at all.
# what is far; table: kind, colour, shade, light; near edge: colour, what adorns it; on what the thing stands; what moves, and where
PLACES = {
    'halloween': (hearth.hearth, (flags, '#8A4A60', '#2A1038', '#FFB46A'), ('#B0605A', studs), hearth.coals,
        {'burns': (fire, [(690, 674), (1230, 674)]), 'swings': (herbs, [(396, 20), (1500, 20), (1670, 20)]), 'nods': (cat, [(240, 722)])}),
    'halloween-cookies': (oven.oven, (planks, '#A8623F', '#3A1238', '#FFD9A0'), ('#C9804F', studs), None,
        {'burns': (lambda: fire(4, 150, 190), [(262, 600)]), 'swings': ((oven.moon, oven.shooting_star), [(1712, 20), (1872, 20)]),
        'nods': ((oven.baker, oven.helper), [(130, 722), (380, 722)])}),
    'halloween-potions': (cellar.cellar, (cellar.polished, '#8A3560', '#2A0F3C', '#FFE3B0'), ('#A84A70', studs), tower.tray,
        {'swings': (sleeper, [(560, 20), (1330, 20), (1440, 20)]), 'nods': (cellar.frog, [(156, 722)])}),
    'halloween-pumpkins': (porch.porch, (planks, '#5C55A8', '#1F1450', '#FFC9A0'), ('#7A6CC4', studs), porch.doormat,
        {'swings': (porch.lantern, [(470, 96), (1450, 96)]), 'nods': (porch.crow, [(178, 722)])}),
    'halloween-cupcake': (tower.tower, (planks, '#2C6C8C', '#10204E', '#FFE3B0'), ('#3C86A4', studs), tower.tray,
        {'drifts': (tower.cloud, [(720, 300)]), 'floats': (bat, [(470, 190), (1390, 240)]), 'nods': (tower.owl, [(150, 712)])}),
}

def place(name):
    far, (kind, colour, dark, light), (wood, hang), mat, moving = PLACES[name]
    p = Picture(END - START, 1080, origin=(-START, 0)); far(p); kind(p, colour, dark, light)
    p.save(name + '-room.svg', corner=(0, 0), **{motion: places for motion, (_, places) in moving.items()})
    p = Picture(END - START, 90, origin=(-START, 0)); edge(p, wood, hang); p.save(name + '-front.svg', corner=(0, 0))
    if mat: mat().save(name + '-mat.svg', centre=(0, 0))
    for motion, (draw, _) in moving.items():
        if isinstance(draw, tuple): [one().save('%s-%s-%d.svg' % (name, motion, i), foot=(0, 0)) for i, one in enumerate(draw)]
        else: draw().save('%s-%s.svg' % (name, motion), foot=(0, 0))

def all_halloween(): [place(name) for name in PLACES]
if __name__ == '__main__': all_halloween()

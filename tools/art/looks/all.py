"""Draws all furniture in the looks of all sets:   python3 all.py"""
import shutil
from themes import *

# how each picture may change, in the words of Restyled
PICTURES = {'room': {'hall-wall': 'wall', 'hall-skirting': 'plain', 'hall-floor': 'floor', 'pillar': '', 'window': 'view',
                     'ceiling-light': 'lit', 'sofa-back': 'edge lit', 'sofa-front': '', 'armchair-back': 'edge', 'armchair-front': '',
                     'rug': '', 'stool': 'cloth', 'manicure-chair': 'edge', 'manicure-table': 'things legs', 'coffee-counter': '',
                     'plant': 'plant', 'wash-chair-back': 'edge', 'wash-chair-front': '', }, 'floor1': {'barber-background': 'wall',
                     'nails-background': 'wall', 'make-up-background': 'wall', 'fitting-background': 'wall',
                     'create-cloth-background': 'wall', 'create-accessory-background': 'wall', 'chair': 'edge', 'soft-chair': 'edge cloth',
                     'entry-chair-make-up-back': 'edge', 'entry-chair-make-up-front': '', 'entry-chair-create-accessory-back': 'edge',
                     'entry-chair-create-accessory-front': '', 'entry-chair-create-cloth-back': 'edge cloth',
                     'entry-chair-create-cloth-front': '', 'side-table': '', 'lamp-on': 'edge lit', 'lamp-off': 'edge',
                     'nails-stand': 'things ends', 'barber-trolley': 'things', 'mirror': 'things legs edge', 'drawer-open': '',
                     'drawer-closed': '', 'barber-mirror': 'things edge', 'dryer-chair-back': 'edge', 'dryer-chair-front': '',
                     'dryer-chair-hood': 'edge', 'fitting-mirror': 'edge', 'fitting-room': 'things edge', 'fitting-room-curtain-open': '',
                     'fitting-room-curtain-closed': '', 'entry-stand': '', 'clothes-rail': 'ends', 'create-cloth-dummy': 'lit',
                     'create-cloth-shelf': 'things edge', 'create-accessory-shelf': 'things edge', 'shelf-door-open': '',
                     'shelf-door-closed': '', 'nails-shelf': 'things edge', 'make-up-shelf': 'things ends', 'coffee-machine': 'things edge',
                     'reception-desk': 'things', 'balls-automat': 'things', 'balls-automat-knob': '', },
                     'floor2': {'game-room-background': 'wall', 'fresh-bar-background': 'wall', 'gym-background': 'wall',
                     'fresh-bar-chair': 'edge', 'fresh-bar-chair-1': 'edge', 'fresh-bar-chair-2': 'edge',
                     'fresh-bar-shelf': 'things edge', 'fresh-bar-fridge': 'edge dry', 'fridge-door-closed': 'dry',
                     'fridge-door-open': 'dry', 'healthy-bar': '', 'game-room-armchair-back': 'edge lit', 'game-room-armchair-front': '',
                     'gym-mirror': 'edge', 'gym-carpet': '', 'dumbbell-rack': 'ends', 'sofa-back': 'edge', 'sofa-front': '',
                     'loudspeaker': 'ends', 'prize-shelf': 'edge', }, 'floor3': {'sauna-background': 'wall', 'spa-background': 'wall',
                     'pool-background': 'painted', 'spa-screen': 'edge', 'spa-bath-back': '', 'spa-bath-front': '', 'spa-table': '',
                     'spa-mirror': 'edge', 'spa-shelf': 'things edge', 'sauna-lamp-0': 'ends', 'sauna-lamp-1': 'ends', 'sauna-bake': '',
                     'sauna-table': 'things legs', 'sauna-shelf-0': 'things ends', 'sauna-shelf-1': 'things ends',
                     'decor-0-floor-3': 'plant', 'decor-1-floor-3': 'things plain', 'bath-mat-1': '', 'bath-mat-2': '',
                     'towel-rack': 'lit ends', 'bar-cart': '', }, 'floor4': {'hall-wall': 'wall', 'hall-floor': 'floor',
                     'massage-wall': 'wall', 'perfume-wall': 'wall', 'bonsai-wall': 'wall', 'rock-garden-wall': 'wall',
                     'cosmetics-wall': 'wall', 'rug': 'plain', 'hall-shelf': 'things ends', 'perfume-shelf': 'things ends',
                     'bonsai-shelf': 'things ends', 'massage-shelf': 'things ends', 'cosmetic-shelf': 'things ends',
                     'moon-window': 'frame', 'swing-chair-back': 'edge lit', 'swing-chair-front': '', 'cane-chair-back': 'edge',
                     'cane-chair-front': '', 'pouf': 'edge', 'cosmetic-chair-back': 'edge', 'cosmetic-chair-front': '',
                     'bench-back': 'edge', 'bench-front': '', 'tea-table': '', }, 'roof': {'terrace-floor': 'floor', 'railing': '',
                     'selfie-mat': '', 'basket-chair-back': 'edge', 'basket-chair-front': '', 'chaise-lounge': '',
                     'lounge-sofa-back': 'edge cloth', 'lounge-sofa-front': 'cloth', 'lounge-table': '', }, }

if __name__ == '__main__':
    for look, theme in THEMES.items():
        shutil.rmtree(ART / 'looks' / str(look), ignore_errors=True)
        for folder, pictures in PICTURES.items():
            for name, words in pictures.items():
                Restyled(ART / folder / f'{name}.svg', theme, words).save(ART / 'looks' / str(look) / folder / f'{name}.svg')

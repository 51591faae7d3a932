"""Six tastes: the colour that the drink takes, and what falls into it: picture, size, turn. Writes tastes.json."""
import json
from common import *

TASTES = [
    dict(name='strawberry', colour='#FF6F9A', button='strawberry',
        ingredients=[('strawberry', 58, -14), ('strawberry', 54, 20), ('cherries', 54, 8), ('strawberry', 50, -30)]),
    dict(name='orange', colour='#FFAE45', button='tangerine',
        ingredients=[('orange-slice.svg', 58, 0), ('orange-slice.svg', 54, 30), ('tangerine', 52, 10), ('orange-slice.svg', 50, 60)]),
    dict(name='lemon', colour='#FFE458', button='lemon',
        ingredients=[('lemon-slice.svg', 58, 0), ('lime', 54, 0), ('lemon', 54, 20), ('lemon-slice.svg', 50, 40)]),
    dict(name='kiwi', colour='#B4EE5C', button='kiwi-fruit',
        ingredients=[('kiwi-slice.svg', 58, 0), ('lime', 52, 30), ('kiwi-slice.svg', 54, 70), ('kiwi-slice.svg', 48, -30)]),
    dict(name='blueberry', colour='#C29AFF', button='blueberries',
        ingredients=[('blueberries', 58, 0), ('grapes', 58, 10), ('blueberries', 54, 90), ('blueberries', 48, 40)]),
    dict(name='coconut', colour='#62DDF8', button='pineapple',
        ingredients=[('pineapple', 62, 16), ('coconut', 52, 0), ('cherries', 56, -10), ('hibiscus', 54, 10)]),
]

def all_tastes():
    rows = [' ' + json.dumps(t) for t in TASTES]
    (Picture.folder / 'tastes.json').write_text('[\n' + ',\n'.join(rows) + '\n]\n')

if __name__ == '__main__': all_tastes()

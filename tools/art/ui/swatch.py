"""A drop of colour to choose from: the game tints its body, and lays the gloss upon it.   python3 swatch.py"""
import sys; sys.path.append(sys.path[0] + '/../kit')
from draw import *
Picture.folder = ART / 'ui/panels'

BLOB = curve([(64, 14), (98, 22), (115, 52), (110, 88), (84, 112), (50, 113), (20, 93), (13, 58), (30, 24)])

p = Picture(128, 128)
p.fill(BLOB, p.gradient([(0, '#FFFFFF'), (.55, '#F4F0F6'), (1, '#C9BDD3')], .25, .05, .7, 1))
p.save('swatch.svg')

p = Picture(128, 128)
p.fill(BLOB, p.gradient([(0, '#FFFFFF', .34), (.4, '#FFFFFF', 0), (.8, '#4A2560', 0), (1, '#4A2560', .2)], .3, 0, .65, 1))
p.line(path('M', 30, 56, 'C', 31, 42, 40, 31, 54, 27), '#FFFFFF', 10, .92)
p.fill(oval(30, 71, 5, 5.5), '#FFFFFF', .9)
p.line(path('M', 96, 84, 'C', 90, 94, 80, 100, 69, 102), '#FFFFFF', 5, .34)
p.save('swatch-gloss.svg')

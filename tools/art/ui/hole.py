"""The round hole in the dark, through which a lesson shows what to touch.   python3 hole.py"""
import sys
from pathlib import Path
here = Path(__file__).resolve().parent
sys.path.append(str(here.parent / 'kit'))
from draw import *
Picture.folder = here.parents[2] / 'assets/art/ui/panels'

DARK, DEEP = '#2B1650', .55

p = Picture(128, 128)
p.fill(path('M', 0, 0, 'L', 128, 0, 'L', 128, 128, 'L', 0, 128, 'Z'),
       p.gradient([(0, DARK, 0), (.66, DARK, 0), (.9, DARK, DEEP * .8), (1, DARK, DEEP)], .5, .5, .5, round=True))
p.save('hole.svg')

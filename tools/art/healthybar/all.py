"""Draws every picture and writes pieces.json:   python3 all.py"""
from common import *
import bar, food, layers, things

bar.all_bar(); food.all_food(); layers.all_layers(); things.all_things()
write_pieces()

"""Draws every picture and writes pieces.json:   python3 all.py"""
from common import *
import bar, cups, ingredients, toppings

bar.all_bar(); cups.all_cups(); ingredients.all_ingredients(); toppings.all_toppings()
write_pieces()

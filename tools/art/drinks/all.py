"""Draws every picture and writes pieces.json:   python3 all.py"""
from common import *
import cards, fruit, mugs, tools, toppings

mugs.all_mugs(); tools.all_tools(); toppings.all_toppings(); fruit.all_fruit(); cards.all_cards()
write_pieces()

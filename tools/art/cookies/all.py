"""Draws every picture and writes pieces.json:   python3 all.py"""
from dough import write_pieces
import figures, toppings

figures.all_cookies(); toppings.all_toppings()
write_pieces()

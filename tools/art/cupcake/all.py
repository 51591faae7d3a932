"""Draws every picture and writes pieces.json:   python3 all.py"""
from bakery import write_pieces
import cakes, creams, moulds, toppings

cakes.all_cakes(); moulds.all_moulds(); creams.all_creams(); toppings.all_toppings()
write_pieces()

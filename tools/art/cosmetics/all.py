"""Draws every picture of the cosmetics workshop and writes pieces.json:   python3 all.py"""
from common import *
import bowl, ingredients, products, room

room.all_room(); bowl.all_bowl(); ingredients.all_ingredients(); products.all_products(); write_pieces()

"""Draws every picture of the parlour and of its recipes, and writes their pieces.json:   python3 all.py"""
from common import *
import cards, classic, creamy, parlour, shaved_ice

parlour.all_parlour(); cards.all_cards(); creamy.cones(); write_pieces()
creamy.all_creamy(); classic.all_classic(); shaved_ice.all_shaved()

"""Draws every picture of the parlour and of the soft ice, and writes their pieces.json:   python3 all.py"""
from common import *
import cards, creamy, parlour

parlour.all_parlour(); cards.all_cards(); write_pieces()
creamy.all_creamy()

"""Draws every picture and writes pieces.json:   python3 all.py"""
from common import *
import bird, decor, desk, hand, nail, tools

desk.desk(); desk.living(); hand.all_hands(); nail.all_nails(); tools.all_tools(); decor.all_decor(); bird.all_birds()
write_pieces()

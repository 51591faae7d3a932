"""Draws every picture and writes pieces.json:   python3 all.py"""
from common import *
import halloween, winter

winter.all_winter(); halloween.all_halloween()
write_pieces()

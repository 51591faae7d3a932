"""Draws every picture and writes pieces.json:   python3 all.py"""
from common import *
import halloween, winter, easter

winter.all_winter(); halloween.all_halloween(); easter.all_easter()
write_pieces()

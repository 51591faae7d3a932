"""Draws every picture and writes pieces.json:   python3 all.py"""
from common import *
import winter

winter.all_winter()
write_pieces()

"""Draws every picture and writes pieces.json:   python3 all.py"""
from common import *
import halloween, winter, farmhouse

winter.all_winter(); halloween.all_halloween(); farmhouse.all_farmhouse()
write_pieces()

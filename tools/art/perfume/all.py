"""Draws every picture and writes pieces.json:   python3 all.py"""
from common import *
import laboratory, flowers, instruments, bottles, choices
laboratory.all_laboratory(); flowers.all_flowers(); instruments.all_instruments(); bottles.all_bottles(); choices.all_choices()
write_pieces()

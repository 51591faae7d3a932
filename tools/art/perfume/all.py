"""Draws every picture and writes pieces.json:   python3 all.py"""
from common import *
import greenhouse, flowers, instruments, bottles, choices
greenhouse.all_greenhouse(); flowers.all_flowers(); instruments.all_instruments(); bottles.all_bottles(); choices.all_choices()
write_pieces()

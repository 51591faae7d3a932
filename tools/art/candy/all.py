"""Draws every picture and writes pieces.json:   python3 all.py"""
from common import *
import bases, parts

parts.all_parts(); bases.all_bases()
write_pieces()

"""Draws every picture and writes pieces.json:   python3 all.py"""
from common import *
import places, tools

places.all_places(); tools.all_tools()
write_pieces()

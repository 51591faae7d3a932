"""Draws every picture and writes pieces.json:   python3 all.py"""
from common import *
import bodies, decorations, packages, table

bodies.all_bodies(); decorations.all_decorations(); packages.all_packages(); table.whole_table()
write_pieces()

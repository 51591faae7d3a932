"""Draws every picture and both pieces.json:   python3 all.py"""
from common import *
import boutique, decor, kinds, stage

boutique.all_boutique(); stage.all_stage(); decor.all_decor(); write_pieces()

# The accessories themselves are shared: the gallery shows them, too.
Picture.folder = Picture.folder.parents[2] / 'accessories'
Picture.pieces.clear()
kinds.all_kinds(); write_pieces()

"""Draws the pool from close by, at the height of the water, and writes pieces.json:   python3 all.py"""
from common import *
import things, views

things.all_things(); views.all_views()
write_pieces()

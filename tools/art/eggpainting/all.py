"""Draws every picture and writes pieces.json:   python3 all.py"""
import eggs, garden, patterns, things
from spring import write_pieces

garden.room(); garden.sails(); garden.things(); garden.friends(); eggs.shells(); patterns.patterns(); things.all_things()
write_pieces()

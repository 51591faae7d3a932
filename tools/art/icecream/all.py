"""Draws every picture of the parlour and of its recipes, and writes their pieces.json:   python3 all.py"""
from common import *
import cards, classic, creamy, frozen_juice, fruits, rooms, shaved_ice, sorbet

cards.all_cards(); creamy.cones(); fruits.all_fruits(); write_pieces()
creamy.all_creamy(); classic.all_classic(); shaved_ice.all_shaved(); frozen_juice.all_juice(); sorbet.all_sorbet(); rooms.all_rooms()

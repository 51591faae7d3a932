"""Draws every picture and writes pieces.json and tastes.json:   python3 all.py"""
from common import *
import machine, glasses, things, tastes, buttons, raccoon

machine.all_machine(); glasses.all_glasses(); things.all_things(); tastes.all_tastes(); buttons.all_buttons(); raccoon.all_raccoon()
write_pieces()

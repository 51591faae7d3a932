"""Draws what kitchens share and writes pieces.json:   python3 all.py"""
from common import *
import machines, packs

machines.all_machines(); packs.all_packs()
write_pieces()

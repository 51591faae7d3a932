"""Draws every picture and writes pieces.json:   python3 all.py"""
from common import *
import stage, tools

stage.all_stage(); tools.all_tools()
write_pieces()

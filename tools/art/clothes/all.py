"""Draws every picture and pieces.json:   python3 all.py"""
from common import *
import dresses, prints, stage

prints.all_prints(); dresses.all_dresses(); stage.all_stage(); write_pieces()

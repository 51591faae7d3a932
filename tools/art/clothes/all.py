"""Draws every picture and pieces.json:   python3 all.py"""
from common import *
import atelier, dresses, prints, stage

prints.all_prints(); dresses.all_dresses(); atelier.all_atelier(); stage.all_stage(); write_pieces()

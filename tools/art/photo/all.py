"""Draws every picture of the photographer's studio and writes pieces.json:   python3 all.py"""
from common import *
import backdrops, frames, studio

backdrops.all_backdrops(); frames.all_frames(); studio.all_studio()
write_pieces()

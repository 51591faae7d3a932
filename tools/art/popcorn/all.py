"""Draws every picture and writes pieces.json:   python3 all.py"""
from common import *
import kiosk, cooking, bucket
kiosk.all_kiosk(); cooking.all_cooking(); bucket.all_bucket()
write_pieces()

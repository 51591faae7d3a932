"""Draws every picture of the fashion show and writes pieces.json:   python3 all.py"""
from common import *
import backstage, jury, runway, themes

runway.all_runway(); themes.all_themes(); jury.all_jury(); backstage.all_backstage()
write_pieces()

"""python3 all.py   draws everything of the rock garden"""
import court, patterns, things
from common import write_pieces
court.room(); court.sand(); court.hills(); patterns.patterns(); things.things()
write_pieces()

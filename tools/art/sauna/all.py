"""python3 all.py   draws everything of the sauna game"""
import room, things
from common import write_pieces
room.back(); room.table()
things.stove(); things.bucket(); things.ladle(); things.stones(); things.oils(); things.towel(); things.fan()
things.wind(); things.thermometer(); things.air()
write_pieces()

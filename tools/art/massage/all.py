"""python3 all.py   draws everything of the massage game"""
import chair, icons, room
from common import write_pieces
room.back(); room.candles(); room.diffuser(); chair.chair(); chair.effects(); icons.icons()
write_pieces()

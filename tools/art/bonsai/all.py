"""python3 all.py   draws everything of the bonsai game"""
import pots, room, tools, trees
from common import write_pieces
room.back(); room.stones(); trees.trees(); trees.cards(); trees.coil(); pots.growing(); pots.homes(); pots.small_things(); tools.tools()
write_pieces()

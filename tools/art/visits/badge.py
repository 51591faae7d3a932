"""The badge of visitors, for each way they look, because a doll that turns round is mirrored:   python3 badge.py"""
import sys; sys.path.append(sys.path[0] + '/../kit')
from draw import *
Picture.folder = ART / 'visits'

for name, side in (('badge', -1), ('badge_flip', 1)):
    pic = Picture(84, 84, origin=(42, 42))
    pic.solid(oval(0, 0, 34, 34), GOLD, 5)
    pic.fill(oval(0, 0, 26, 26), WHITE)
    pic.fill(path('M', -5 * side, 11, 'L', -5 * side, -17, 'L', 15 * side, -12, 'L', 15 * side, -3, 'L', 1 * side, -7, 'L', 1 * side, 11,
                  'Z'), ROSE)
    pic.fill(oval(-7 * side, 11, 8, 6.4), ROSE)
    pic.save(name + '.svg', middle=(0, 0))
write_pieces()

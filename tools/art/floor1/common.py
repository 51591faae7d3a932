"""What the pictures of the first floor share."""
import sys; sys.path.append(sys.path[0] + '/../kit')
from draw import *
Picture.folder = ART / 'floor1'

# cabinet: wall above, wall below, main colour, second colour
LOOK = {
    'nails': ('#DDF7F0', '#8FDCCD', '#2FBBAE', '#F4558E'),
    'make-up': ('#FFE3EE', '#F79BBF', '#F4558E', '#F6B73C'),
    'barber': ('#E2ECFF', '#8FA9EE', '#5B78E6', '#FF6B6B'),
    'fitting': ('#F3E2FF', '#B48AE0', '#8A4FC8', '#F6B73C'),
    'create-cloth': ('#FFD3B8', '#F7BF6E', '#EE7A44', '#36BFB4'),
    'create-accessory': ('#DDF3E4', '#6FC4A8', '#CE3566', '#F6B73C'),
}

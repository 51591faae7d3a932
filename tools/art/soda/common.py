"""What the pictures of the soda machine share."""
import sys; sys.path.append(sys.path[0] + '/../kit')
from vessels import *
Picture.folder = ART / 'minigames/kitchen/soda'

INK = '#5A2E96'                                                                 # signs on the buttons

def bubble(p, x, y, r, opacity=1):
    """A clear bubble: bright rim, one gleam at the upper left."""
    p.fill(oval(x, y, r), p.gradient([(0, '#FFFFFF', .1), (.62, '#FFFFFF', .16), (.86, '#FFFFFF', .55), (1, '#FFFFFF', .92)], .5, .5, .5,
                                     round=True), opacity)
    p.fill(oval(x - r * .34, y - r * .38, r * .26, r * .2), '#FFFFFF', opacity)

"""What the pictures of the barber share."""
import sys; sys.path.append(sys.path[0] + '/../kit')
from salon import *
Picture.folder = ART / 'minigames/salon/barber'

BLUE = '#5B78E8'
BOTTLES = [PINK, TEAL, SUN, VIOLET, CORAL, SKY]
DYES = ['#FF86B5', '#8E63E0', '#3E8FE8', '#45CDB4', '#9AD63F', '#F8C24C', '#EE7B35', '#D8433B', '#C39BEE', '#A3532F', '#5E3A2E', '#43324F']


def bubble(p, x, y, r, o=1):
    """Soap: clear in the middle, with a bright rim."""
    p.fill(oval(x, y, r), p.gradient([(0, '#FFFFFF', .1 * o), (.7, '#DDF4FF', .35 * o), (.92, '#FFFFFF', .85 * o), (1, '#D9D0FF', .7 * o)],
                                     .5, .5, .5, round=True))
    p.fill(oval(x - r * .34, y - r * .36, r * .24, r * .17), '#FFFFFF', .95 * o)

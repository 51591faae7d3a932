"""Draws the corner with the ball machines, the machines, their cards, and the balls that other scenes show, too:   python3 all.py"""
import sys; sys.path += [sys.path[0] + '/../kit', sys.path[0] + '/../floor1']
from draw import *
from balls import UP, DOWN, R, belt                                             # the master balls' form: these are their little sisters
Picture.folder = ART / 'minigames' / 'rewards' / 'sidekick'

LOOK = {'common': (VIOLET, '#B9A8FF', 1), 'uncommon': (TEAL, '#9CEBDD', 2), 'rare': ('#F59A23', '#FFD98A', 3)}      # colour, light, stars
SWEETS = (PINK, SUN, TEAL, VIOLET, CORAL, SKY, '#7CCB6B')

def capsule(p, x, y, r, colour, turn=0, soft=0):
    """A small ball: coloured above, white below."""
    colour = mix(colour, '#FFE9F2', soft); white = mix('#FFF6F2', '#FFE9F2', soft)
    with p.moved(x, y, turn, r / 50):
        p.solid(oval(0, 0, 50), white, 8, shade=.26)
        p.solid(path('M', -50, 0, 'C', -50, -28, -28, -50, 0, -50, 'C', 28, -50, 50, -28, 50, 0, 'C', 30, 14, -30, 14, -50, 0, 'Z'), colour,
                8, light=.4)
        p.line(path('M', -50, 0, 'C', -30, 14, 30, 14, 50, 0), mix(GOLD, '#FFE9F2', soft), 5, cap='butt')
        p.gloss(-36, -40, 34, 24, .9 - soft * .6)

# ------------------------------------------------------------------ the room, 2400 x 1440, with its middle at 0, 0
def room():
    p = Picture(2400, 1440, (1200, 720))
    p.fill(rounded(-1200, -720, 2400, 1440, 0), [(0, '#F9C9DC'), (.55, '#FFE7EC'), (1, '#FFF0E6')])
    for i in range(20): p.fill(rounded(-1200 + i * 120, -720, 60, 1080, 0), '#FFFFFF', .2)
    for s in (-1, 1):                                                           # shelves full of jars, in the gaps between the machines
        for x, w in ((s * 530, 330), (s * 1060, 330)):
            for y in (-96, 178):
                p.contact(x - w / 2 + 14, y + 22, w - 28, 26, .16)
                p.solid(rounded(x - w / 2, y, w, 24, 10), '#F2B7C8', 6, shade=.1)
                for k in (-1, 1): jar(p, x + k * 76, y, k * s + (y > 0))
    p.fill(rounded(-1200, 330, 2400, 390, 0), [(0, '#EDBB9B'), (.1, '#F6CDAE'), (1, '#FBDCC2')])        # floor
    for i, y in enumerate((376, 440, 524, 630)):
        p.line(path('M', -1200, y, 'L', 1200, y), '#D99A7C', 3, .35)
        for k in range(9):
            x = -1160 + k * 300 + i * 113 % 300
            p.line(path('M', x, y, 'L', x + (x * .1), (376, 440, 524, 630, 740)[i + 1]), '#D99A7C', 3, .28)
    p.fill(rounded(-1200, 300, 2400, 34, 0), [(0, '#FFFFFF'), (1, '#F3C3D2')]); p.contact(-1200, 333, 2400, 26, .2)
    p.fill(oval(0, 496, 880, 116), '#E887A8', .5)                                                      # carpet
    p.solid(oval(0, 488, 872, 112), '#F8A9C1', 6, shade=.08); p.fill(oval(0, 486, 800, 96), '#FFD3E0')
    p.fill(oval(0, 486, 760, 90), '#FBBDD0')
    for k in range(36):
        a = k * math.pi / 18; p.fill(oval(math.cos(a) * 836, 487 + math.sin(a) * 104, 12, 6), '#FFF3F6')
    p.save('room.svg', centre=(0, 0))

def jar(p, x, y, seed):
    glass = path('M', x - 56, y - 120, 'C', x - 72, y - 96, x - 70, y - 20, x - 58, y, 'L', x + 58, y, 'C', x + 70, y - 20, x + 72, y - 96,
                 x + 56, y - 120, 'Z')
    p.fill(glass, '#FFFFFF', .45)
    with p.inside(glass):
        for r in range(3):
            for c in range(4):
                capsule(p, x - 54 + c * 36 + r % 2 * 18, y - 17 - r * 30, 18, SWEETS[(r * 3 + c + seed * 2) % 7],
                        (c * 37 + r * 50) % 60 - 30, .5)
    p.fill(glass, p.gradient([(0, '#FFFFFF', .5), (.4, '#FFFFFF', .1), (1, '#FFFFFF', .4)], 0, 0, 1, 0))
    p.solid(rounded(x - 52, y - 142, 104, 26, 9), '#F7A7C0', 5, shade=.1); p.solid(oval(x, y - 150, 13, 11), '#FAD08A', 4, shade=.1)

def awning():
    """An awning that hangs from the upper edge of the screen."""
    p = Picture(2400, 230, (1200, 0))
    p.contact(-1200, 130, 2400, 60, .2)
    for i in range(20):
        x, c = -1200 + i * 120, (PINK, WHITE)[i % 2]
        flap = path('M', x, 0, 'L', x + 120, 0, 'L', x + 120, 110, 'C', x + 120, 176, x, 176, x, 110, 'Z')
        p.fill(flap, [(0, darker(c, .3)), (.35, c), (1, lighter(c, .3))])
        p.fill(path('M', x, 110, 'L', x + 120, 110, 'C', x + 120, 176, x, 176, x, 110, 'Z'), darker(c, .2), .35)
    p.fill(rounded(-1200, 100, 2400, 12, 0), '#FFFFFF', .5)
    p.save('awning.svg', hang=(0, 0))

def tag():
    """A sign on two cords that swings as the row of machines moves; 0, 0 is where it hangs."""
    p = Picture(260, 250, (130, 10))
    for s in (-1, 1): p.rod(path('M', s * 44, -6, 'L', s * 52, 96), 7)
    p.soft_box(-96, 92, 192, 118, 40, 10, .3)
    p.solid(rounded(-100, 82, 200, 128, 44), GOLD, 11, light=.4); p.fill(rounded(-84, 97, 168, 98, 32), [(0, '#FFFDF6'), (1, '#FFEBD8')])
    for x, y, r, c in ((-38, 152, 27, VIOLET), (38, 152, 27, '#F59A23'), (0, 138, 36, TEAL)): capsule(p, x, y, r, c)
    p.save('tag.svg', hang=(0, 0))

# ------------------------------------------------------------------ a machine: its foot is 0, 0
CHAMBER = rounded(-404, -900, 808, 470, 190)

def machine(name):
    colour, light, stars = LOOK[name]
    p = Picture(960, 1060, (480, 1020))
    p.floor_shadow(0, -8, 430, 46, .5)
    p.solid(polygon([(-330, -76), (330, -76), (372, 0), (-372, 0)], [10, 10, 30, 30]), '#6B3FB0', 12)
    p.solid(polygon([(-378, -420), (378, -420), (352, -56), (-352, -56)], [30, 30, 60, 60]), colour, 20, light=.34, shade=.26)
    p.fill(rounded(-318, -352, 636, 250, 56), darker(colour, .3), .5)
    p.fill(rounded(-314, -346, 628, 244, 52), [(0, lighter(colour, .72)), (1, lighter(colour, .5))])
    # where the balls come out
    p.solid(rounded(-292, -292, 156, 150, 34), GOLD, 9); p.fill(rounded(-278, -278, 128, 122, 24), [(0, '#2E1450'), (1, '#6A3A9A')])
    p.fill(path('M', -278, -196, 'L', -150, -196, 'L', -150, -180, 'C', -150, -166, -160, -156, -174, -156, 'L', -254, -156,
                'C', -268, -156, -278, -166, -278, -180, 'Z'), [(0, lighter(colour, .5)), (1, colour)])
    for s in (-1, 1):
        for k in (-1, 1): p.solid(oval(s * 336, -226 + k * 128, 9), SUN, 3)
    p.fill(CHAMBER, p.gradient([(0, lighter(colour, .86)), (.55, lighter(colour, .5)), (1, darker(colour, .05))], .5, .45, .75, round=True))
    with p.inside(CHAMBER):
        rays = ''
        for i in range(16):
            a, h = i * math.pi / 8 + .1, .1
            rays += path('M', 0, -650, 'L', math.cos(a - h) * 700, -650 + math.sin(a - h) * 700, 'L', math.cos(a + h) * 700,
                         -650 + math.sin(a + h) * 700, 'Z') + ' '
        p.fill(rays, '#FFFFFF', .26)
        for r in (2, 1, 0):                                                     # the balls
            for c in range(11):
                capsule(p, -430 + c * 84 + r % 2 * 42, -456 - r * 58 - (c * 7 + r * 5) % 9, 45,
                        (colour, light, SWEETS[(c * 2 + r) % 7])[(c + r) % 3], (c * 53 + r * 31) % 50 - 25)
        p.fill(CHAMBER, [(0, PLUM, .1), (.15, PLUM, 0), (.8, PLUM, 0), (1, PLUM, .3)])
    p.contact(-376, -400, 752, 30, .34)
    p.solid(rounded(-430, -446, 860, 52, 26), GOLD, 12, light=.42)
    for k in range(15): p.bulb(-392 + k * 56, -421, 7)
    p.solid(path('M', -236, -884, 'C', -210, -940, 210, -940, 236, -884, 'C', 120, -906, -120, -906, -236, -884, 'Z'), GOLD, 9)
    for i in range(stars):
        x = (i - (stars - 1) / 2) * 104; up = -962 - (14 if stars == 3 and i == 1 else 0)
        with p.moved(x, up, (i - (stars - 1) / 2) * 12):
            p.fill(star(0, 5, 54), darker(GOLD, .5), .6); p.solid(star(0, 0, 52), SUN, 9); p.gloss(-24, -26, 24, 16, .9)
    p.save('machine-%s.svg' % name, foot=(0, 0), chute=(-214, -200))

def glass():
    p = Picture(860, 520, (430, 946))
    with p.inside(CHAMBER):
        for x, w, o in ((-352, 70, .36), (-262, 22, .3), (300, 34, .2)):
            p.fill(polygon([(x - 50, -420), (x + 70, -910), (x + 70 + w, -910), (x - 50 + w, -420)], 1), '#FFFFFF', o)
        for w, o in ((26, .2), (14, .4), (7, .8)): p.line(CHAMBER, '#FFFFFF', w, o)
    p.save('glass.svg', foot=(0, 0))

# ------------------------------------------------------------------ balls and cards
def ball(name):
    colour, light, stars = LOOK[name]
    size = dict(width=360, height=360, origin=(180, 180))
    def upper(p):
        p.solid(UP, colour, 22, light=.45, shade=.3); p.gloss(-112, -118, 92, 74, .95); p.fill(oval(-118, -34, 7, 12), '#FFFFFF', .7)
        for i in range(stars):
            x = (i - (stars - 1) / 2) * 74
            with p.moved(x, -50 + abs(x) * .12, x * .12): p.fill(star(0, 5, 40), darker(colour, .5), .5); p.solid(star(0, 0, 38), SUN, 7)
    def lower(p):
        p.solid(DOWN, '#FFF3EE', 22, shade=.3)
        with p.inside(DOWN):
            for x in (-96, -34, 34, 96): p.fill(oval(x, 82 - abs(x) * .24, 13), light, .9)
    p = Picture(**size); lower(p); upper(p); belt(p); p.save('%s.svg' % name, centre=(0, 0))
    p = Picture(**size); upper(p); belt(p); p.save('%s-top.svg' % name, centre=(0, 0))
    p = Picture(**size); lower(p)
    p.solid(oval(0, 0, R, 34), GOLD, 6)
    p.fill(oval(0, 2, R - 15, 27), p.gradient([(0, '#FFFFFF'), (.5, '#FFF3A8'), (1, light)], .5, .6, .6, round=True))
    p.save('%s-bottom.svg' % name, centre=(0, 0))

def card(name):
    """The back of a card; the faces are the roster's cards of the same colours."""
    colour, light, stars = LOOK[name]
    p = Picture(208, 256, (104, 128))
    p.soft_box(-86, -102, 172, 216, 30, 10, .3)
    p.fill(rounded(-90, -102, 180, 222, 34), darker(colour, .45))
    p.solid(rounded(-90, -114, 180, 222, 34), colour, 10, light=.4)
    p.fill(rounded(-72, -96, 144, 186, 22), [(0, darker(colour, .12)), (1, darker(colour, .28))])
    with p.inside(rounded(-72, -96, 144, 186, 22)):
        for r in range(6):
            for c in range(5): p.fill(star(-72 + c * 40 + r % 2 * 20, -86 + r * 36, 9), light, .4)
    capsule(p, 0, -3, 50, light)
    p.solid(star(0, -14, 24), SUN, 5)
    p.save('back-%s.svg' % name, centre=(0, 0))

if __name__ == '__main__':
    awning(); glass(); tag()
    for name in LOOK: machine(name); card(name)
    write_pieces()
    Picture.folder, Picture.pieces = ART / 'ui' / 'balls', {}
    for name in LOOK: ball(name)
    write_pieces()
    Picture.folder, Picture.pieces = ART.parent / 'packs' / 'sidekick' / 'art' / 'sidekick', {}
    room()
    write_pieces()

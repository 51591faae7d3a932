"""The shapes of the cookies. All layers of a cookie are 640 x 640, with its middle at 0, 0."""
import sys; sys.path += [sys.path[0] + '/../seasons', sys.path[0] + '/../kit']
import halloween, winter
from feasts import *
from sugar import ICING, around, piped, beads, ribbon
Picture.folder = ART / 'minigames/seasons/cookies'
Picture.pieces = {}
HALF = 320

def sheet(): return Picture(2 * HALF, 2 * HALF, origin=(HALF, HALF))
def both(points): return points + [(-x, y) for x, y in reversed(points) if abs(x) > 1]
def round_(points, swing=.95): return curve(both(points), swing=swing)
def sharp(points, r=24): return polygon(both(points), r)

SPIDER = [(math.sin(math.radians(a)) * r, -math.cos(math.radians(a)) * r * .96 + 6) for a, r in ((0, 172), (22, 172), (38, 262), (54, 262),
    (62, 176), (74, 268), (90, 268), (97, 178), (107, 268), (122, 268), (130, 178), (142, 266), (156, 260), (164, 180), (180, 178))]
BELL = [(0, -176), (30, -232), (96, -252), (142, -214), (134, -160), (196, -110), (226, -20), (246, 70), (274, 122), (236, 172), (190, 186),
        (164, 228), (112, 224), (96, 186), (40, 168), (0, 150)]
SHAPES = {
    'bat': sharp([(0, -150), (34, -156), (62, -244), (112, -150), (130, -84), (190, -120), (288, -196), (278, -90), (292, 36), (226, 14),
        (200, 104), (146, 72), (112, 118), (98, 190), (44, 232), (0, 222)], 28),
    'ghost': round_([(0, -268), (116, -240), (180, -130), (206, -66), (270, -84), (280, -20), (214, 40), (204, 130), (222, 232), (170, 252),
        (118, 206), (64, 256), (0, 214)]),
    'skull': round_([(0, -254), (138, -232), (228, -130), (232, 0), (172, 84), (142, 130), (146, 206), (92, 244), (0, 246)]),
    'spider': polygon(both(SPIDER), 27),
    'witch_hat': curve([(-274, 186), (-214, 132), (-138, 108), (-96, -30), (-40, -160), (40, -256), (130, -250), (170, -196), (112, -176),
        (110, -60), (142, 104), (216, 130), (274, 186), (170, 238), (0, 252), (-170, 238)], swing=.9),
    'santa_claus': curve([(-40, -252), (70, -246), (170, -200), (232, -196), (276, -142), (240, -84), (200, -70), (214, 10), (216, 100),
        (150, 204), (0, 272), (-150, 204), (-216, 100), (-214, 10), (-204, -80), (-136, -206)], swing=.95),
    'gift': sharp([(0, -150), (56, -250), (160, -262), (186, -186), (150, -132), (244, -126), (244, -44), (222, -34), (222, 250), (0, 252)],
        27),
    'mitten': curve([(-96, -214), (10, -262), (120, -226), (178, -110), (176, 40), (196, 120), (196, 236), (20, 250), (-150, 236),
        (-152, 120), (-146, 62), (-232, 12), (-270, -74), (-216, -118), (-146, -66), (-134, -140)], swing=.92),
    'bells': round_(BELL),
    'house': polygon([(0, -262), (104, -170), (104, -226), (166, -226), (166, -116), (262, -32), (246, 26), (206, 26), (206, 248),
        (-206, 248), (-206, 26), (-246, 26), (-262, -32)], 24),
    'snowman': round_([(0, -268), (82, -264), (94, -196), (134, -168), (126, -110), (128, -50), (116, 10), (180, 64), (206, 150),
        (162, 234), (0, 264)]),
    'deer': sharp([(0, -112), (46, -124), (58, -196), (34, -258), (92, -262), (116, -212), (164, -262), (208, -222), (142, -142),
        (140, -104), (254, -112), (246, -34), (156, -10), (150, 90), (116, 214), (0, 250)], 31),
}

def cookie(p, shape, colour='#E2A45C'):
    """The dough reaches beyond the icing all round."""
    with p.moved(5, 12): p.line(shape, PLUM, 62, .2)
    p.line(shape, darker(colour, .36), 62); p.line(shape, colour, 54)
    with p.moved(-3, -4): p.line(shape, lighter(colour, .34), 40)
    p.fill(shape, p.gradient([(0, lighter(colour, .3)), (.6, colour), (1, darker(colour, .1))], .2, 0, .8, 1))
    dice = random.Random(5)
    with p.inside(shape):
        p.fill(' '.join(oval(dice.uniform(-270, 270), dice.uniform(-260, 260), r := dice.uniform(3, 8), r * .8) for _ in range(56)),
               darker(colour, .3), .34)

def icing(p, shape): p.fill(shape, '#FFFFFF')

def shine(p, shape):
    """The light on wet icing, over all that is painted on it."""
    p.solid(shape, '#FFFFFF', 18, paint=p.gradient([(0, '#FFFFFF', .2), (.4, '#FFFFFF', 0), (1, PLUM, .13)], .2, 0, .8, 1), edge=.5)
    with p.inside(shape): p.gloss(-190, -190, 110, 90, .4)

"""One nail, large: bare, rough, its shape for the paint, its edge and its gloss."""
from common import *

SHAPE = curve(NAIL)
SIZE = dict(width=512, height=640, origin=(256, 320))

def bed(p, shape, top):
    """The bare nail, rosy and half clear, so that it fits every skin; the free edge is nearly white."""
    p.fill(shape, p.gradient([(0, '#FFF4EE', .95), (1, '#FFB3B8', .86)], .3, 0, .6, 1))
    with p.inside(shape):
        p.fill(curve([(-260, top - 60), (260, top - 60), (250, top + 92), (130, top + 62), (0, top + 52), (-130, top + 62),
                      (-250, top + 92)], swing=.8), '#FFFAF2', .92)
        p.glow(0, 236, 130, 86, '#FFF3EE', .85)
        p.glow(-90, 10, 70, 190, '#FFFFFF', .4)

def bare():
    p = Picture(**SIZE)
    bed(p, SHAPE, -272)
    rim(p, SHAPE, '#C9536A', 16, .3)
    p.save('nail.svg', centre=(0, 0))

def rough():
    """The rough nail: too long, with a jagged edge and little tears beside it."""
    p = Picture(**SIZE)
    edge = [(-176, -222), (-158, -272), (-118, -300), (-74, -292), (-40, -318), (-6, -276), (30, -306), (78, -322), (112, -286),
            (150, -292), (180, -214)]
    right, left = [(199, -100), (201, 12), (186, 132), (118, 226), (0, 256)], [(-118, 226), (-186, 132), (-201, 12), (-199, -100)]
    shape = curve(edge + right + left, swing=.75)
    bed(p, shape, -262)
    with p.inside(shape):
        for x, y, s in ((-104, -214, 20), (70, -226, 26), (10, -204, 14), (140, -190, 14)): p.glow(x, y, s * 1.6, s, '#A8775A', .55)
        p.line(curve([(-60, -300), (-48, -240), (-66, -196)], False), '#B9826A', 7, .5)
        p.line(curve([(104, -300), (92, -250), (108, -214)], False), '#B9826A', 7, .45)
    rim(p, shape, '#A8505A', 16, .36)
    p.save('nail-rough.svg', centre=(0, 0))

def shape():
    p = Picture(**SIZE); p.fill(SHAPE, '#FFFFFF'); p.save('nail-shape.svg', centre=(0, 0))

def border():
    """A border that rounds the paint off: it lies over the colours."""
    p = Picture(**SIZE)
    p.fill(SHAPE, p.gradient([(0, '#FFFFFF', .3), (.4, '#FFFFFF', .04), (.6, '#5B1F6E', .02), (1, '#5B1F6E', .26)], .1, 0, .9, 1))
    rim(p, SHAPE, '#4B1440', 34, .2, 8)
    with p.inside(SHAPE):
        with p.moved(9, 12): p.line(SHAPE, '#FFFFFF', 9, .28)
    p.save('nail-border.svg', centre=(0, 0))

def gloss():
    """The gloss of wet polish: a long window of light, its small reflection, and a bright lower edge."""
    p = Picture(**SIZE)
    with p.inside(SHAPE):
        band = curve([(-172, -120), (-150, -186), (-134, -180), (-150, -90), (-160, 20), (-162, 96), (-174, 100), (-184, 20), (-184, -60)],
                     swing=.95)
        p.fill(band, p.gradient([(0, '#FFFFFF', .95), (.6, '#FFFFFF', .7), (1, '#FFFFFF', .3)], .3, 0, .6, 1))
        p.fill(oval(-116, 170, 17, 24), '#FFFFFF', .62)
        p.fill(curve([(-30, -236), (50, -238), (112, -206), (104, -188), (44, -214), (-28, -214)], swing=.9), '#FFFFFF', .5)
        p.fill(curve([(172, -40), (180, 30), (166, 120), (120, 196), (112, 186), (148, 112), (160, 30)], swing=.9), '#FFFFFF', .34)
    p.save('nail-gloss.svg', centre=(0, 0))

def all_nails(): bare(); rough(); shape(); border(); gloss()

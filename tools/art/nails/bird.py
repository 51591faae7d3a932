"""A hummingbird that takes painted nails for blossoms. It stands at 0, 0 and looks up to the left; its wings turn at the shoulder."""
from common import *

BLUE, SEA, THROAT, BELLY, NIGHT = '#3A8DF0', '#27C4C0', '#F0408F', '#FFF4E2', '#2A1646'
SHOULDER, EYE = (16, -88), (-32, -136)

def feather(long, wide):
    """A feather that points to the right."""
    return curve([(-8, 0), (long * .3, -wide), (long * .72, -wide * .92), (long, wide * .12), (long * .7, wide), (long * .3, wide * .9)])

def body():
    p = Picture(276, 212, origin=(150, 202))
    for turn, long, c in ((30, 74, VIOLET), (17, 88, mix(BLUE, VIOLET, .45)), (4, 80, BLUE)):
        with p.moved(34, -40, turn): p.solid(feather(long, 11), c, 4, light=.35)
    for x in (-8, 12):
        p.line(path('M', x, -16, 'L', x - 2, -3, 'M', x - 13, 0, 'L', x - 2, -4, 'L', x + 8, 0), '#F09A3E', 5)
    p.fill(path('M', -64, -146, 'C', -92, -151, -118, -162, -142, -180, 'C', -121, -155, -92, -137, -62, -130, 'Z'),
           p.gradient([(0, '#8A6AB4'), (.5, NIGHT)], .5, 0, .4, 1))
    for turn, long in ((-62, 34), (-36, 30)):                                                             # its crest
        with p.moved(-6, -170, turn): p.solid(feather(long, 7), SEA, 3)
    shape = curve([(-34, -184), (-2, -176), (16, -150), (18, -118), (42, -88), (54, -54), (42, -22), (8, -8), (-28, -16), (-48, -46),
                   (-50, -84), (-70, -114), (-78, -146), (-64, -174)])
    p.solid(shape, BLUE, 9, paint=p.gradient([(0, '#6FE6D0'), (.3, SEA), (.62, BLUE), (1, '#5A55D6')], .2, 0, .8, 1))
    with p.inside(shape):
        p.fill(curve([(-80, -112), (-40, -104), (-10, -84), (10, -48), (4, -4), (-24, 4), (-70, -30)]),
               [(0, BELLY), (.7, BELLY), (1, '#FFD9C0')])
        for x, y, r in ((-22, -88, 13), (-42, -80, 13), (-60, -84, 13), (-12, -101, 12)): p.fill(oval(x, y, r), '#D92C7E')  # the throat
        p.fill(curve([(-92, -136), (-60, -121), (-32, -115), (-4, -110), (-12, -92), (-38, -86), (-72, -90)]),
               p.gradient([(0, '#FF7DB4'), (1, THROAT)], 0, 0, .6, 1))
    p.fill(oval(-12, -119, 10, 7), '#FF9CC4', .85); p.gloss(-56, -176, 30, 16, .7)
    p.save('bird.svg', foot=(0, 0), shoulder=SHOULDER, eye=EYE)

def wing():
    """It points to the right, with the longest feather on top."""
    p = Picture(156, 108, origin=(22, 30))
    for turn, long, c in ((50, 56, VIOLET), (36, 76, mix(BLUE, VIOLET, .6)), (23, 96, mix(BLUE, VIOLET, .3)), (11, 112, BLUE),
                          (0, 120, lighter(BLUE, .12))):
        with p.moved(0, 0, turn): p.solid(feather(long, 11), c, 4, light=.35)
    for turn, long in ((46, 34), (30, 44), (14, 52), (-2, 54)):
        with p.moved(-2, 0, turn): p.solid(feather(long, 11), SEA, 4, light=.4, shade=.1)
    p.save('bird-wing.svg', joint=(0, 0))

def all_birds():
    body(); wing()
    p = Picture(160, 34, origin=(80, 17)); p.floor_shadow(0, 0, 76, 15, .6); p.save('bird-shadow.svg', centre=(0, 0))
    p = Picture(32, 36, origin=(16, 18)); p.fill(oval(0, 0, 13.5, 15.5), NIGHT); p.fill(oval(-4.5, -6, 5.4), '#FFFFFF')
    p.fill(oval(4, 6, 2.6), '#FFFFFF', .8); p.save('bird-eye.svg', centre=(0, 0))
    p = Picture(40, 28, origin=(20, 16)); p.line(path('M', -13, 5, 'C', -10, -10, 10, -10, 13, 5), NIGHT, 6.5)
    p.save('bird-glad.svg', centre=(0, 0))

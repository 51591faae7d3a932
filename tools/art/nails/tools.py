"""The child's tools. They point up or down to the place where they work: their origin is that tip."""
from common import *

def tray():
    p = Picture(560, 900, origin=(280, 450))
    with p.moved(10, 18): p.fill(rounded(-250, -420, 500, 840, 120), PLUM, .16)
    p.solid(rounded(-256, -426, 512, 852, 124), GOLD, 10)
    p.solid(rounded(-240, -410, 480, 820, 110), '#FFFDFC', 16, shade=.1)
    p.fill(rounded(-196, -366, 392, 732, 78), [(0, '#F6D5E2', .8), (.2, '#FFEFF4', .8), (1, '#FFFFFF', .9)])
    for x, y in ((-150, -318), (150, -318), (-150, 318), (150, 318)): p.fill(heart(x, y, 15), ROSE, .6)
    p.save('tray.svg', centre=(0, 0))

def half_nippers(p):
    handle = curve([(-8, -10), (-34, 40), (-70, 130), (-84, 230), (-62, 340), (-34, 376), (-20, 340), (-40, 230), (-26, 130), (14, 50),
                    (24, 4)])
    with p.moved(8, 12): p.fill(handle, PLUM, .14)
    p.solid(handle, PINK, 8); p.gloss(-72, 130, 18, 130, .6)
    jaw = curve([(20, 26), (-22, 22), (-44, -20), (-42, -80), (-20, -130), (4, -156), (6, -120), (0, -70), (16, -20)])
    p.solid(jaw, '#D9D4EA', 8); p.gloss(-36, -86, 16, 60, .9)

def nippers():
    """Half of the nippers; the other is its mirror image. The joint is the origin, the blade's tip lies 150 above."""
    p = Picture(240, 620, origin=(120, 200)); half_nippers(p)
    p.save('nippers.svg', joint=(0, 0), tip=(4, -152))
    p = Picture(560, 560, origin=(280, 170))
    for side in (1, -1):
        with p.moved(0, 0, 9 * side, flip=side < 0): half_nippers(p)
    p.solid(oval(0, 0, 24), GOLD, 6)
    p.save('sign-nippers.svg', centre=(0, 0))
    q = Picture(80, 80, origin=(40, 40)); q.solid(oval(0, 0, 24), GOLD, 6); q.gloss(-15, -16, 15, 11); q.save('screw.svg', centre=(0, 0))

def file():
    p = Picture(180, 680, origin=(90, 150))
    body = curve([(0, -128), (42, -112), (54, -50), (52, 100), (50, 300), (48, 430), (30, 488), (0, 500), (-30, 488), (-48, 430),
                  (-50, 300), (-52, 100), (-54, -50), (-42, -112)])
    with p.moved(10, 14): p.fill(body, PLUM, .16)
    p.solid(body, '#5AD0C2', 9)
    with p.inside(body):
        p.fill(rounded(-40, -104, 80, 364, 34), [(0, '#FFE9F0'), (1, '#FFC3D6')])
        for i in range(60): p.fill(oval(-32 + (i * 37 % 64), -92 + (i * 53 % 340), 2.6), '#D9678F', .42)
        for i, y in enumerate((310, 366, 422)): p.fill(heart(0, y, 15), '#FFFFFF', .9)
    p.gloss(-42, -96, 15, 330, .5)
    p.save('file.svg', centre=(0, 0))

def tube():
    """A tube of cream, held at a slant: the nozzle is the origin."""
    p = Picture(520, 520, origin=(70, 450))
    with p.moved(12, 16, 45): p.fill(polygon([(-84, -150), (84, -150), (100, -440), (-100, -440)], 30), PLUM, .15)
    with p.moved(0, 0, 45):
        p.solid(taper(0, -66, 60, 22, 66, 8), '#FFFDFF', 6, True)
        p.solid(rounded(-52, -112, 104, 50, 14), GOLD, 7, True)
        body = curve([(-70, -112), (70, -112), (92, -190), (100, -300), (104, -420), (0, -424), (-104, -420), (-100, -300), (-92, -190)],
                     swing=.6)
        p.solid(body, ROSE, 14, True)
        with p.inside(body):
            p.fill(rounded(-120, -330, 240, 120, 1), '#FFFFFF', .92)
            for x, s in ((-44, 18), (0, 27), (44, 18)): p.solid(heart(x, -268, s), PINK, 4)
        p.gloss(-82, -390, 30, 230, .7)
        p.solid(rounded(-110, -448, 220, 34, 10), '#FFFDFF', 6)
    p.save('tube.svg', anchor='nozzle', nozzle=(0, 0))

def mitt():
    p = Picture(380, 460, origin=(180, 190))
    body = curve([(-10, -160), (70, -140), (112, -60), (116, 40), (104, 150), (0, 164), (-104, 150), (-112, 84), (-158, 40), (-166, -16),
                  (-130, -34), (-104, -4), (-100, -70), (-72, -138)])
    with p.moved(10, 16): p.fill(body, PLUM, .16)
    p.solid(body, '#FFB6CE', 16)
    with p.inside(body):
        for i in range(46): p.fill(oval(-150 + (i * 61 % 270), -150 + (i * 47 % 300), 6, 4.5), '#FFFFFF', .4)
    p.solid(heart(10, 16, 44), '#FFFDFF', 6)
    p.solid(rounded(-112, 138, 224, 70, 26), '#FFFDFF', 10)
    for i in range(9): p.line(path('M', -92 + i * 23, 150, 'L', -92 + i * 23, 196), '#E9B9CB', 3, .6)
    p.save('mitt.svg', centre=(0, 0))

def sponge():
    p = Picture(340, 300, origin=(170, 150))
    body = curve([(-140, -60), (-96, -112), (0, -118), (100, -110), (142, -50), (146, 40), (104, 104), (0, 112), (-104, 106), (-146, 46)])
    with p.moved(8, 14): p.fill(body, PLUM, .18)
    p.solid(body, '#FFE08A', 16)
    with p.inside(body):
        for i in range(26):
            x, y, r = -130 + (i * 73 % 262), -98 + (i * 41 % 200), 5 + i * 5 % 9
            p.fill(oval(x, y, r, r * .8), '#D98E2E', .42); p.fill(oval(x + r * .2, y + r * .24, r * .8, r * .6), '#FFF0BE', .5)
    p.gloss(-120, -96, 90, 40, .6)
    p.save('sponge.svg', centre=(0, 0))

LINE = [(-230, 40), (-170, -60), (-100, -56), (-60, 40), (0, 78), (60, 40), (100, -56), (170, -60), (230, 40)]

def cream():
    """The line that the tube lays on the back of the hand, then a blob to tap, then a film to rub in."""
    way = curve(LINE, False)
    p = Picture(620, 300, origin=(310, 150))
    p.line(way, '#FFFFFF', 62, .3); p.line(way, PINK, 7, .8)
    p.body[-1] = p.body[-1].replace('/>', ' stroke-dasharray="4 22"/>')
    p.save('cream-hint.svg', centre=(0, 0))
    p = Picture(620, 300, origin=(310, 150))
    with p.moved(5, 12): p.line(way, PLUM, 54, .16)
    p.line(way, '#E9D3E6', 56); p.line(way, '#FFFDFB', 46)
    with p.moved(-6, -9): p.line(way, '#FFFFFF', 15)
    p.save('cream-line.svg', centre=(0, 0), way=LINE)
    p = Picture(560, 460, origin=(280, 230))
    blob = curve([(-210, 20), (-190, -80), (-100, -96), (-60, -170), (40, -176), (90, -110), (180, -110), (228, -20), (170, 60), (160, 140),
                  (50, 150), (-20, 190), (-110, 150), (-130, 80)])
    with p.moved(8, 18): p.fill(blob, PLUM, .16)
    p.solid(blob, '#FFFCFA', 26, shade=.12)
    swirl = curve([(-90, 40), (-96, -40), (-20, -96), (76, -70), (96, 14), (30, 70), (-34, 40), (-24, -16), (24, -18)], False)
    with p.moved(5, 9): p.line(swirl, '#D9BFD9', 20, .6)
    p.line(swirl, '#FFFFFF', 17); p.gloss(-170, -70, 70, 50, .9)
    p.save('cream-blob.svg', centre=(0, 0))
    p = Picture(720, 560, origin=(360, 280))
    film = curve([(-300, 10), (-270, -130), (-140, -190), (0, -206), (150, -190), (280, -120), (306, 20), (250, 140), (120, 196),
                  (-20, 210), (-160, 186), (-268, 120)])
    p.fill(film, p.gradient([(0, '#FFFFFF', .95), (.75, '#FFFAF6', .9), (1, '#FFF4F0', .55)], .5, .5, .6, round=True))
    with p.inside(film):
        for i, r in enumerate((.78, .52, .26)):
            p.line(curve([(x * r + 6 * (-1) ** k, y * r) for k, (x, y) in enumerate([(-300, 10), (-200, -150), (0, -206), (200, -150),
                (306, 20), (180, 160), (-20, 210), (-200, 150)])]), '#E6C9DC', 12, .4)
            p.line(curve([(x * r - 5, y * r - 9) for x, y in [(-300, 10), (-200, -150), (0, -206), (200, -150), (306, 20), (180, 160),
                                                              (-20, 210), (-200, 150)]]), '#FFFFFF', 9, .8)
    p.save('cream-film.svg', centre=(0, 0))

def signs():
    p = Picture(200, 200, origin=(100, 100))
    p.glow(0, 0, 98, colour='#FFF0A8', opacity=.7); p.line(oval(0, 0, 70), '#FFFFFF', 16, .9); p.line(oval(0, 0, 70), PINK, 8)
    p.body[-1] = p.body[-1].replace('/>', ' stroke-dasharray="22 22"/>')
    p.save('marker.svg', centre=(0, 0))
    p = Picture(180, 240, origin=(90, 216))
    arrow = polygon([(0, 0), (74, -88), (34, -88), (34, -190), (-34, -190), (-34, -88), (-74, -88)], [12, 16, 6, 14, 14, 6, 16])
    with p.moved(6, 10): p.fill(arrow, PLUM, .2)
    p.solid(arrow, SUN, 9); p.gloss(-26, -180, 18, 80, .8)
    p.save('arrow.svg', anchor='tip', tip=(0, 0))

def mist():
    """One puff of a spray can: tinted by the game."""
    p = Picture(120, 120, origin=(60, 60))
    p.glow(0, 0, 52, colour='#FFFFFF', opacity=.55)
    for i in range(30):
        a, r = i * 2.4, 6 + 9.4 * math.sqrt(i)
        p.fill(oval(math.cos(a) * r, math.sin(a) * r, 1.6 + i * 7 % 4), '#FFFFFF', .9 - r / 90)
    p.save('mist.svg', centre=(0, 0))

def knob():
    """A knob that makes a sticker larger and turns it when a finger drags it."""
    p = Picture(150, 150, origin=(75, 75))
    with p.moved(4, 7): p.fill(oval(0, 0, 58), PLUM, .2)
    p.solid(oval(0, 0, 58), VIOLET, 9)
    for turn in (0, 180):
        p.body.append('<g transform="rotate(%d)">' % turn)
        p.line(path('M', -30, 6, 'C', -28, -18, -12, -30, 8, -29), '#FFFFFF', 10)
        p.fill(polygon([(4, -47), (34, -29), (4, -11)], 5), '#FFFFFF')
        p.body.append('</g>')
    p.gloss(-40, -44, 40, 22, .5)
    p.save('knob.svg', centre=(0, 0))

def palette():
    """All colours to pick from: bright in the middle, pale above, dark below."""
    p = Picture(360, 420, origin=(180, 210))
    shape = rounded(-160, -190, 320, 380, 50)
    hues = ['#FF3B5C', '#FF8A2B', '#FFD92E', '#63D64A', '#22C7B8', '#2F9BFF', '#5B5BF0', '#B44CF0', '#FF4FB0', '#FF3B5C']
    p.fill(shape, p.gradient([(i / 9, c) for i, c in enumerate(hues)], 0, 0, 1, 0))
    p.fill(shape, [(0, '#FFFFFF'), (.12, '#FFFFFF', .9), (.5, '#FFFFFF', 0), (1, '#FFFFFF', 0)])
    p.fill(shape, [(0, '#2A1838', 0), (.55, '#2A1838', 0), (.95, '#2A1838', .8), (1, '#2A1838', .85)])
    p.save('palette.svg', centre=(0, 0))

def all_tools(): tray(); nippers(); file(); tube(); mitt(); sponge(); cream(); signs(); mist(); knob(); palette()

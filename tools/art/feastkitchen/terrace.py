"""The chalet's terrace at night: northern light over the mountains, firs full of lights, and fresh snow on which a great candy stands."""
from snow import *

PLANK = '#8A4A52'

def view():
    p = Picture(END - START, 720, origin=(-START, 0)); sky = rounded(START, 0, END - START, 720, .1)
    p.fill(sky, [(0, '#0A1148'), (.3, '#172C86'), (.58, '#2F5DB8'), (.8, '#6A8FDC'), (1, '#A99BE0')])
    stars(p, (START, 10, END - START, 380), 150, 5)
    p.glow(1560, 150, 220, colour='#CFE0FF', opacity=.5)
    peaks(p, [(60, 300, 330), (1960, 270, 360), (1290, 372, 260), (640, 330, 300)], 640, '#4F78CC', '#2B4A9E', '#C9DEFF')
    peaks(p, [(360, 398, 260), (960, 420, 290), (1610, 390, 270)], 660, '#3F66BE', '#263F92', '#AECBFA')
    p.fill(land([(START, 520), (200, 500), (560, 536), (900, 506), (1300, 538), (1700, 504), (END, 526)], 720),
           [(0, '#7FA4EC'), (1, '#4A70CC')])
    for x, y, k in ((452, 556, .66), (566, 578, .8), (1150, 562, .66), (1296, 580, .86), (880, 552, .56), (1420, 560, .6), (742, 566, .6)):
        cottage(p, x, y, k, ('#A8506A', '#8F4F86')[int(x) % 3 == 0])
    for i, x in enumerate(range(-240, 2180, 62)):
        if not 440 < x < 1480 or i % 3 == 0: spruce(p, x, 640 + i % 3 * 12, 110 + i * 37 % 70, '#2A6A9A', '#A9C9F8')
    p.save('winter-candy-view.svg', corner=(0, 0))

def railing(p):
    """Posts with caps of snow, and crossed boards between them."""
    posts = range(-210, 2200, 300); dark = mix(PLANK, NIGHT, .5)
    for x in posts:
        p.line(' '.join(path('M', x + 20, a, 'L', x + 280, b) for a, b in ((606, 690), (690, 606))), dark, 15)
        p.line(' '.join(path('M', x + 20, a - 3, 'L', x + 280, b - 3) for a, b in ((606, 690), (690, 606))), PLANK, 8)
    p.solid(rounded(START - 20, 588, END - START + 40, 24, 6), PLANK, 5, light=.4)
    p.fill(rounded(START, 611, END - START, 8, 2), NIGHT, .4)
    for i, x in enumerate(posts): p.fill(cap(x + 22, 592, 256, 22, i + 2), [(0, '#EAF4FF'), (1, '#9DBDF5')])
    for i, x in enumerate(posts):
        p.solid(rounded(x - 20, 556, 40, 150, 6), PLANK, 7, True, light=.45)
        p.fill(cap(x - 27, 562, 54, 28, i + 9, .5), [(0, '#F4FAFF'), (1, '#A6C4F8')])
        lamps(p, (x + 16, 600), (x + 284, 600), 42, 7, 7)

def ground(p):
    """Snow in the blue of the night, with the warm light of the lamps on it."""
    top = [(x, 700 + math.sin(x / 130) * 7 + math.sin(x / 57) * 4) for x in range(START - 40, END + 80, 60)]
    p.fill(land(top, 1080), [(0, '#A5C2F8'), (.16, '#7D9FEC'), (.6, '#5C7DDA'), (1, '#3F58B8')])
    for y, o, s in ((760, .3, 1), (842, .34, -1), (934, .3, 1)):
        line = [(x, y + s * math.sin(x / 210 + y) * 17) for x in range(START - 40, END + 120, 100)]
        p.fill(land(line, y + 110), [(0, '#C9DCFF', o), (1, '#C9DCFF', 0)])
    for x in range(90, 2200, 300): p.glow(x - 150, 744, 210, 40, '#FFC27A', .38)
    p.glow(960, 860, 760, 150, '#FFD9B0', .3)
    dice = random.Random(6)
    p.fill(' '.join(star(dice.uniform(START, END), 720 + 330 * dice.random(), dice.uniform(4, 9), .3, 4) for _ in range(70)), '#FFFFFF', .7)
    for k in (0, 1):                                                                # where sleighs have passed
        a = [(START, 800 + k * 34), (100, 792 + k * 38), (420, 812 + k * 46), (760, 858 + k * 60), (960, 930 + k * 74), (1010, 1080)]
        with p.moved(0, 3): p.line(curve(a, closed=False), '#DCE9FF', 9, .5)
        p.line(curve(a, closed=False), '#3550B4', 7, .34)

def eaves(p):
    """The edge of the roof: a beam with a garland, and snow that hangs over it."""
    p.fill(rounded(START, 0, END - START, 30, .1), [(0, '#4A2444'), (1, '#7A3F50')])
    p.fill(rounded(START, 28, END - START, 7, .1), NIGHT, .5)
    swags(p, range(-300, 2300, 360), 26)

def lantern():
    p = Picture(220, 370, origin=(110, 40)); p.glow(0, 214, 108, 112, '#FFC46B', .75); p.line(path('M', 0, -40, 'L', 0, 120), '#3A2350', 6)
    iron = '#5A3A66'; p.solid(polygon([(0, 106), (54, 158), (-54, 158)], 8), iron, 6, light=.5)
    p.fill(cap(-48, 146, 96, 26, 5, .4), [(0, '#FFFFFF'), (1, '#B9D2FA')])
    p.fill(taper(0, 158, 84, 70, 108, 6), [(0, '#FFE9B0', .7), (1, '#FFB45A', .75)]); p.glow(0, 220, 36, 46, '#FFFFFF', .95)
    p.fill(path('M', 0, 182, 'C', 8, 202, 15, 210, 13, 226, 'C', 11, 240, -11, 240, -13, 226, 'C', -15, 210, -5, 202, 0, 182, 'Z'),
           [(0, '#FF9A4A'), (.6, '#FFF0A8')])
    p.solid(rounded(-14, 236, 28, 28, 5), '#FFF3DC', 3)
    p.line(' '.join(path('M', x, 158, 'L', x * .82, 266) for x in (-40, 0, 40)), iron, 6)
    p.solid(rounded(-47, 262, 94, 18, 7), iron, 5, light=.5); p.save('winter-candy-swings.svg', foot=(0, 0))

def fox():
    """A fox that has come out of the wood and wears somebody's scarf."""
    p = Picture(240, 270, origin=(120, 252)); fur, pale, dark = '#F5843C', '#FFF1E2', '#6A2A3E'; p.floor_shadow(8, -2, 96, 15, .5)
    tail = curve([(20, -14), (66, -8), (102, -34), (106, -84), (84, -112), (66, -88), (70, -56), (44, -40)])
    p.solid(tail, fur, 8, light=.4)
    with p.inside(tail): p.fill(oval(92, -104, 32, 26), pale)
    p.solid(curve([(0, -132), (34, -112), (50, -58), (46, -14), (0, -4), (-46, -14), (-50, -58), (-34, -112)]), fur, 9, light=.4)
    p.fill(curve([(0, -118), (22, -92), (22, -44), (0, -18), (-22, -44), (-22, -92)]), pale)
    for s in (-1, 1): p.solid(rounded(s * 18 - 13, -40, 26, 38, 12), fur, 4, True); p.fill(rounded(s * 18 - 12, -17, 24, 15, 7), dark)
    for s in (-1, 1):
        p.solid(polygon([(s * 22, -192), (s * 58, -238), (s * 64, -172)], 9), fur, 5)
        p.fill(polygon([(s * 34, -190), (s * 53, -220), (s * 57, -180)], 6), dark)
    p.solid(curve([(0, -212), (46, -200), (72, -160), (44, -130), (0, -114), (-44, -130), (-72, -160), (-46, -200)]), fur, 8, light=.45)
    for s in (-1, 1): p.fill(curve([(s * 6, -150), (s * 32, -166), (s * 66, -156), (s * 42, -132), (s * 8, -118)]), pale)
    for s in (-1, 1):
        p.fill(oval(s * 27, -170, 8, 10), '#3A1830'); p.fill(oval(s * 27 - 2.4, -174, 3), '#FFFFFF')
        p.fill(oval(s * 42, -148, 9, 6), '#FF9FA0', .8)
    p.fill(curve([(-10, -146), (0, -150), (10, -146), (0, -134)]), '#3A1830')
    p.line(path('M', -10, -128, 'C', -6, -122, -1, -123, 0, -130, 'C', 1, -123, 6, -122, 10, -128), '#3A1830', 3)
    p.solid(rounded(-44, -122, 88, 24, 12), '#2FB5A8', 5); p.solid(rounded(14, -112, 24, 54, 7), '#2FB5A8', 5)
    p.line(' '.join(path('M', 16, y, 'L', 36, y) for y in (-86, -74)), '#FFF3D0', 5, .9)
    p.save('winter-candy-nods.svg', foot=(0, 0))

def room():
    p = Picture(END - START, 1080, origin=(-START, 0))
    for x, y, h, n in ((-170, 700, 520, 12), (2090, 700, 560, 12), (70, 704, 470, 12), (1850, 704, 500, 14), (250, 700, 300, 9),
                       (1668, 700, 330, 9)):
        spruce(p, x, y, h, '#1C6A7C', lamps=n, seed=int(h))
    railing(p); ground(p); eaves(p)
    p.fill(ALL, p.gradient([(0, NIGHT, 0), (.6, NIGHT, 0), (1, NIGHT, .5)], .5, .55, .66, round=True))
    p.save('winter-candy-room.svg', corner=(0, 0), glows=[(960, 210)], swings=[(470, 30), (1470, 30)], nods=[(1446, 708)])

def front():
    p = Picture(END - START, 90, origin=(-START, 0))
    top = [(x, 24 + math.sin(x / 90) * 8 + math.sin(x / 41) * 4) for x in range(START - 40, END + 80, 40)]
    with p.moved(0, -10): p.fill(land(top, 100), NIGHT, .25)
    p.fill(land(top, 100), [(0, '#F2F8FF'), (.4, '#B9D0FA'), (1, '#7F9DE8')]); dice = random.Random(3)
    for x, turn, k in ((-120, 8, 1), (196, -7, 1.25), (330, 12, .8), (760, 5, 1), (1240, -9, 1.2), (1620, 8, .9), (1760, -6, 1.3),
                       (2080, 10, 1)):
        with p.moved(x, 42, turn, k):
            fir(p, [(i * 13 - 58, abs(i - 4.5) * 1.6) for i in range(10)], 25, '#2F8A78', x)
            [p.solid(oval(d, -3 + abs(d) * .3, 9), BERRY, 3) for d in (-13, 6, 22)]
    p.save('winter-candy-front.svg', corner=(0, 0))

def all_terrace(): view(); room(); lantern(); fox(); front(); curtain_of_light().save('winter-candy-glows.svg', centre=(0, 0))
if __name__ == '__main__': all_terrace()

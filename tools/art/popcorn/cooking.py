"""Corn box, spoon, glass pot with its lid, oil and microwave. What stands on the counter has its foot at 0, 0."""
from common import *

def loose():
    for i in range(4):
        p = Picture(100, 100, (50, 50)); popped(p, 42, i + 2); p.save('popped-%d.svg' % i, centre=(0, 0))
    p = Picture(48, 52, (24, 27)); kernel(p, 21); p.save('kernel.svg', centre=(0, 0))

def heaps():
    p = Picture(520, 190, (260, 190))                                           # raw corn; 0, 0 is the middle of its lower edge
    one, dice = p.stamp(lambda q: kernel(q, 20)), random.Random(5)
    p.fill(curve([(-250, -130), (-120, -150), (0, -156), (120, -150), (250, -130), (254, 0), (-254, 0)], swing=.7), '#D9821A')
    for row in range(7):
        for i in range(17):
            x = -252 + i * 31 + (row % 2) * 15
            one(max(-238, min(238, x + dice.uniform(-5, 5))), -152 + row * 24 + abs(x) ** 2 / 3000 + dice.uniform(-4, 4),
                dice.uniform(-80, 80))
    p.save('corn-heap.svg', foot=(0, 0), top=(0, -165))
    popcorn('popcorn-heap.svg', 232, 232,  215, 200, 8)                          # in the pot
    popcorn('bucket-heap.svg', 186, 156, 196, 150, 21)                          # in a bucket: 0, 0 lies at the rim

def popcorn(file, half, low, dome, below, seed):
    """A heap with a round top: `half` its half width at 0, 0, `low` the one at its foot, which lies `below` deep."""
    p = Picture(2 * half + 90, dome + below + 80, (half + 45, dome + 45))
    kinds, dice = [p.stamp(lambda q, s=s: popped(q, 38, s)) for s in range(2, 8)], random.Random(seed)
    p.fill(curve([(-half * .9, -dome * .36), (-half * .5, -dome * .8), (0, -dome * .95), (half * .5, -dome * .8), (half * .9, -dome * .36),
                  (low, below), (-low, below)], swing=.8), '#DE9A44')
    y = 14 - dome
    while y < below:
        wide = half * math.sqrt(max(.05, 1 - (y / dome) ** 2)) if y < 0 else half + (low - half) * y / below
        n = max(2, round(wide * 2 / 46))
        for i in range(n):
            x = -wide + (i + .5) * 2 * wide / n
            kinds[dice.randrange(6)](x + dice.uniform(-6, 6), y + dice.uniform(-7, 7), dice.uniform(-40, 40), dice.uniform(.92, 1.1))
        y += 38
    p.save(file, centre=(0, 0), top=(0, -dome))

def corn_box():
    p = Picture(560, 80, (280, 40)); p.floor_shadow(0, 0, 260, 34); p.save('box-shadow.svg', foot=(0, 0))
    p = Picture(520, 340, (260, 330))
    p.solid(polygon([(-222, -278), (222, -278), (214, -200), (-214, -200)], 8), '#C97C45', 6)
    p.fill(polygon([(-208, -268), (208, -268), (206, -150), (-206, -150)], 4), [(0, '#7A3F2A'), (1, '#A86038')])
    p.save('box-back.svg', foot=(0, 0), heap=(0, -92))
    p = Picture(520, 340, (260, 330))
    body = polygon([(-232, -228), (232, -228), (206, 0), (-206, 0)], [8, 8, 18, 18])
    stripes(p, body, (CHERRY, IVORY), 11, 0, 464, 412, -228, 0)
    p.solid(rounded(-244, -246, 488, 34, 12), '#F9CF83', 8); p.contact(-230, -212, 460, 16, .3)
    p.solid(rounded(-210, -24, 420, 24, 10), '#F3BE6A', 6)
    p.solid(oval(0, -116, 76), '#F9CF83', 9); p.solid(oval(0, -116, 62), '#FFFDF6', 4)
    cob = oval(0, -118, 21, 43)                                                 # a cob of corn on the badge
    with p.moved(0, 0):
        p.solid(cob, '#FFC73A', 5)
        with p.inside(cob):
            for r in range(8):
                for c in range(4): p.fill(oval(-18 + c * 12, -156 + r * 11.5, 5.4, 5), '#FFE588')
    for s in (-1, 1):
        p.solid(path('M', 0, -68, 'C', s * 40, -70, s * 44, -112, s * 32, -138, 'C', s * 22, -110, s * 6, -100, 0, -68, 'Z'), '#5DBB63', 4)
    p.save('box-front.svg', foot=(0, 0))

def spoon():
    """A scoop whose bowl is at 0, 0 and whose handle points to the upper right."""
    bowl = path('M', -104, -26, 'L', 96, -26, 'C', 98, 30, 60, 74, 0, 74, 'C', -54, 74, -96, 34, -112, -18, 'Z')
    p = Picture(520, 330, (140, 200))
    handle = path('M', 84, 4, 'C', 140, -6, 180, -50, 312, -136)
    p.line(handle, darker(STEEL, .3), 26); 
    with p.moved(-2, -4): p.line(handle, lighter(STEEL, .6), 13)
    grip = path('M', 190, -60, 'L', 326, -146)
    p.line(grip, darker(CHERRY, .25), 50); p.line(grip, CHERRY, 44)
    with p.moved(-6, -9): p.line(grip, '#FF9DA6', 12)
    p.solid(oval(326, -146, 11), '#F9CF83', 3)
    p.fill(oval(-4, -26, 101, 22), [(0, '#8F83B4'), (1, '#D9D0EA')])
    p.save('spoon-back.svg', centre=(0, 0), grip=(250, -98), tip=(-108, -20), slots=[(-62, -32), (-24, -42), (18, -42), (56, -32),
        (-44, -12), (-4, -16), (36, -12), (-4, -62)])
    p = Picture(240, 130, (126, 40))
    p.solid(bowl, '#D8D0EC', 12, light=.55, shade=.34)
    p.gloss(-84, -8, 60, 44, .9)
    p.line(path('M', -106, -24, 'C', -60, -8, 50, -8, 94, -24), '#FFFFFF', 6, .95)
    p.save('spoon-front.svg', centre=(0, 0))
    p = Picture(300, 50, (150, 25)); p.floor_shadow(0, 0, 130, 20, .36); p.save('spoon-shadow.svg', centre=(0, -96))

POT = 262                                                                       # half of the pot's width
def pot():
    glass = rounded(-POT, -390, 2 * POT, 384, [14, 14, 86, 86])
    p = Picture(760, 90, (380, 45)); p.floor_shadow(0, 0, 330, 38); p.save('pot-shadow.svg', foot=(0, 0))
    p = Picture(760, 450, (380, 440))
    p.fill(glass, [(0, '#E4F4FF', .5), (.7, '#CFE6FA', .42), (1, '#B3C8EE', .72)])
    p.fill(oval(0, -390, POT, 26), [(0, '#FFFFFF', .85), (1, '#BFE0F8', .5)])
    p.save('pot-back.svg', foot=(0, 0), inside=(0, -14), lid=(0, -396), top=(0, -330))
    p = Picture(760, 450, (380, 440))
    for s in (-1, 1):                                                           # handles
        ring = path('M', s * 258, -318, 'C', s * 372, -336, s * 372, -206, s * 258, -222)
        p.line(ring, darker(CHERRY, .3), 40); p.line(ring, CHERRY, 33)
        with p.moved(-4, -7): p.line(ring, '#FF9BA5', 9)
        p.solid(rounded(s * 256 - 17, -338, 34, 136, 14), '#F9CF83', 6)
    p.line(glass, '#FFFFFF', 7, .75)
    with p.inside(glass):
        p.fill(rounded(-POT + 20, -366, 34, 300, 17), [(0, '#FFFFFF', .85), (1, '#FFFFFF', .12)])
        p.fill(rounded(-POT + 66, -366, 12, 220, 6), '#FFFFFF', .5)
        p.fill(rounded(POT - 44, -330, 20, 230, 10), '#FFFFFF', .4)
        p.fill(rounded(-POT, -60, 2 * POT, 60, 0), [(0, '#FFFFFF', 0), (1, '#8CA6E0', .4)])
    rim = path('M', -POT - 8, -396, 'C', -POT, -352, POT, -352, POT + 8, -396)
    p.line(rim, darker('#F6B73C', .25), 19); p.line(rim, '#F9C65C', 14)
    with p.moved(-2, -3): p.line(rim, '#FFF0C4', 5)
    p.solid(polygon([(-200, -22), (200, -22), (186, 2), (-186, 2)], 8), CHERRY, 7)
    p.save('pot-front.svg', foot=(0, 0))
    p = Picture(480, 70, (240, 60))                                             # oil at the bottom
    p.fill(polygon([(-236, -44), (236, -44), (204, 0), (-204, 0)], [2, 2, 40, 40]), [(0, '#FFD95E', .85), (1, '#F2A11C', .8)])
    p.fill(oval(0, -44, 236, 9), '#FFF0A8', .9)
    p.save('pot-oil.svg', foot=(0, 0))
    p = Picture(620, 220, (310, 180))                                           # the lid: 0, 0 is the middle of its rim
    dome = path('M', -276, 4, 'C', -250, -78, -120, -104, 0, -104, 'C', 120, -104, 250, -78, 276, 4, 'C', 190, 30, -190, 30, -276, 4, 'Z')
    p.fill(dome, [(0, '#F2FAFF', .72), (1, '#BFDDF7', .5)])
    p.fill(path('M', -226, -18, 'C', -196, -66, -120, -84, -60, -88, 'C', -120, -64, -170, -40, -196, -4, 'Z'), '#FFFFFF', .85)
    p.fill(path('M', 120, -72, 'C', 180, -56, 218, -30, 232, -6, 'L', 210, -4, 'C', 190, -32, 160, -52, 120, -60, 'Z'), '#FFFFFF', .5)
    rim = path('M', -278, 4, 'C', -190, 34, 190, 34, 278, 4)
    p.line(rim, darker('#F6B73C', .25), 20); p.line(rim, '#F9C65C', 15)
    with p.moved(-2, -3): p.line(rim, '#FFF0C4', 5)
    p.solid(taper(0, -122, 50, 74, 24, 7), '#F9CF83', 5); p.solid(oval(0, -142, 44, 31), CHERRY, 8); p.gloss(-30, -164, 34, 20, .9)
    p.save('pot-lid.svg', centre=(0, 0))

def oil():
    p = Picture(220, 50, (110, 25)); p.floor_shadow(0, 0, 96, 18); p.save('oil-shadow.svg', centre=(0, -196))
    p = Picture(220, 460, (110, 254))                                           # 0, 0 is the bottle's middle
    body = path('M', -22, -176, 'L', 22, -176, 'C', 22, -110, 78, -100, 82, -36, 'L', 82, 160, 'C', 82, 190, 66, 200, 40, 200,
                'L', -40, 200, 'C', -66, 200, -82, 190, -82, 160, 'L', -82, -36, 'C', -78, -100, -22, -110, -22, -176, 'Z')
    p.solid(body, '#FFCB3D', 14, light=.5, shade=.28)
    p.fill(path('M', -66, -30, 'C', -62, -66, -40, -84, -28, -98, 'L', -20, -86, 'C', -36, -60, -46, -50, -46, -20, 'L', -46, 150,
                'C', -48, 164, -62, 164, -64, 150, 'Z'), '#FFFFFF', .75)
    p.solid(rounded(-82, 4, 164, 122, 6), IVORY, 5); p.fill(rounded(-82, 4, 164, 14, 2), CHERRY)
    p.fill(rounded(-82, 112, 164, 14, 2), CHERRY)
    for i in range(7):                                                          # a sunflower
        with p.moved(0, 65, i * 360 / 7 - 3): p.fill(oval(0, -27, 10, 17), [(0, '#FFD24A'), (1, '#F59B22')])
    p.solid(oval(0, 65, 17), '#9A5A32', 4)
    p.solid(rounded(-28, -194, 56, 30, 9), '#6CBF5B', 6); p.solid(taper(0, -222, 22, 34, 30, 5), '#6CBF5B', 4)
    p.save('oil.svg', centre=(0, 0), spout=(0, -222))

def microwave():
    p = Picture(1160, 90, (580, 45)); p.floor_shadow(0, 0, 540, 38); p.save('microwave-shadow.svg', foot=(0, 0))
    p = Picture(1120, 640, (560, 630))
    for x in (-440, 440): p.solid(rounded(x - 40, -34, 80, 34, 10), '#7C3A5C', 6)
    p.solid(rounded(-540, -600, 1080, 578, 70), CHERRY, 22)
    p.solid(rounded(-508, -566, 1016, 510, 48), IVORY, 10, shade=.1)
    room = rounded(-476, -534, 730, 446, 40)
    p.fill(rounded(-488, -546, 754, 470, 50), '#F9CF83')
    p.fill(room, [(0, '#5A2A55'), (.75, '#7E3F62'), (1, '#9C5468')])
    with p.inside(room):
        p.fill(polygon([(-476, -88), (-410, -160), (188, -160), (254, -88)], 2), [(0, '#8E4C68'), (1, '#B96F78')])
        for x in range(-380, 190, 60): p.fill(oval(x, -500, 10, 5), '#3E1B42', .5)
    p.fill(oval(-111, -112, 270, 22), '#FFE3D0', .5); p.fill(oval(-111, -117, 262, 19), '#FFF3EA', .75)
    p.save('microwave.svg', foot=(0, 0), inside=(-111, -118), light=(-111, -311), button=(386, -178), lamps=[(340, -462), (432, -462),
        (340, -370), (432, -370)])
    p = Picture(760, 480, (380, 240)); room = rounded(-365, -223, 730, 446, 40)  # the light in it
    with p.inside(room):
        p.fill(room, '#FFB84D', .3); p.glow(0, -190, 420, 420, '#FFF0A8', .95); p.glow(0, 190, 380, 130, '#FFD56B', .6)
    p.save('microwave-light.svg', centre=(0, 0))
    p = Picture(760, 480, (380, 240))                                           # the window's glass
    with p.inside(room):
        for x, w, o in ((-330, 90, .2), (-210, 28, .16), (230, 60, .12)):
            p.fill(polygon([(x, 230), (x + 200, -230), (x + 200 + w, -230), (x + w, 230)], 1), '#FFFFFF', o)
    p.line(room, '#FFFFFF', 5, .6)
    p.save('microwave-glass.svg', centre=(0, 0))
    for on in (False, True):                                                    # lamps: popped when lit
        p = Picture(110, 110, (55, 55))
        if on: p.glow(0, 0, 54, 54, '#FFE07A', .95); popped(p, 35, 4)
        else: p.solid(oval(0, 0, 36), '#E3B9A2', 5); p.fill(oval(0, 2, 27), [(0, '#8C4B5E'), (1, '#B87878')]); 
        p.save('lamp-%s.svg' % ('on' if on else 'off'), centre=(0, 0))
    for on in (False, True):
        p = Picture(230, 230, (115, 115)); c = '#3CCB5A' if on else '#F6A52D'
        if on: p.glow(0, 0, 112, 112, '#A8FF9A', .95)
        p.fill(oval(0, 7, 84), PLUM, .25); p.solid(oval(0, 0, 82), '#FFF9EC', 8); p.solid(oval(0, 0, 67), c, 12)
        p.solid(path('M', -19, -33, 'C', -19, -41, -10, -42, -4, -38, 'L', 36, -9, 'C', 44, -3, 44, 3, 36, 9, 'L', -4, 38, 'C', -10, 42,
                     -19, 41, -19, 33, 'Z'), '#FFFFFF', 3)
        p.gloss(-48, -52, 46, 28, .8)
        p.save('start-%s.svg' % ('on' if on else 'off'), centre=(0, 0))

def all_cooking(): loose(); heaps(); corn_box(); spoon(); pot(); oil(); microwave()

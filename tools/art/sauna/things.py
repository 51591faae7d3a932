"""The stove, and everything that the child takes into its hand."""
from common import *


def stove():
    p = Picture(480, 1120, origin=(240, 1080))
    p.floor_shadow(0, 0, 214, 30)
    p.solid(rounded(-44, -1090, 88, 720, 6), lighter(IRON, .1), 14, True)
    for y in (-1000, -780, -560): p.solid(rounded(-54, y, 108, 26, 10), SUN, 6)
    for x in (-140, 140): p.solid(taper(x, -40, 48, 32, 42, 6), darker(IRON, .24), 6)
    p.solid(rounded(-190, -376, 380, 110, 20), darker(IRON, .3), 10)
    for i, (x, y, a, b) in enumerate(((-128, -384, 58, 44), (-40, -408, 60, 48), (56, -404, 62, 46), (138, -380, 54, 42),
                                      (-90, -346, 60, 42), (10, -358, 62, 46), (104, -344, 58, 42))):
        stone(p, x, y, a, b, ('#BBAFCB', '#A79BBE', '#CFC5DA')[i % 3])
    p.solid(rounded(-186, -296, 372, 280, [26, 26, 44, 44]), IRON, 20); p.gloss(-160, -282, 70, 34, .45)
    p.solid(rounded(-128, -226, 256, 170, 46), SUN, 10); p.fill(rounded(-108, -206, 216, 130, 32), [(0, '#4A1B3F'), (1, '#A83A32')])
    p.save('stove.svg', foot=(0, 0), fire=(0, -78), stones=(0, -372), rail=(0, -300))
    q = Picture(440, 170, origin=(220, 80))                                  # the rail that holds the stones
    for i in range(13): q.solid(rounded(-186 + i * 30, -56, 15, 84, 6), darker(IRON, .06), 4, True)
    q.solid(rounded(-200, -66, 400, 30, 13), SUN, 8); q.solid(rounded(-196, 16, 392, 36, 13), darker(IRON, .1), 8)
    q.save('rail.svg', centre=(0, 0))
    q = Picture(420, 220, origin=(210, 110))                                 # the stones glow when it is hot
    for x, y in ((-124, 2), (-40, -26), (56, -20), (134, 6), (-86, 40), (14, 32), (104, 42)): q.glow(x, y, 78, 56, '#FF4A1C', 1)
    q.save('heat.svg', centre=(0, 0))

    for n in range(2):
        q = Picture(230, 150, origin=(115, 128)); q.glow(0, -46, 104, 76, '#FFB347', .8)
        for col, k in (('#FF6B2D', 1), ('#FFA52E', .7), ('#FFE067', .4)):
            for i, x in enumerate((-54, 54, 0)):
                q.fill(flame(x, (26, 26, 32)[i] * (.5 + k * .5), ((70, 82, 106), (86, 64, 112))[n][i] * k, ((-9, 8, 6), (7, -9, -6))[n][i]),
                       [(0, lighter(col, .15)), (1, col)])
        q.fill(rounded(-86, -12, 172, 16, 8), [(0, '#FFA52E'), (1, '#E2552A')])
        q.save('fire-%d.svg' % n, foot=(0, 0))


def bucket():
    p, q = (Picture(300, 360, origin=(150, 320)) for _ in range(2))
    p.floor_shadow(0, 0, 118, 18)
    p.rod(path('M', -104, -180, 'C', -104, -306, 104, -306, 104, -180), 11, SUN)
    p.fill(oval(0, -176, 108, 32), darker(WOOD, .36)); p.fill(oval(0, -166, 97, 25), [(0, '#2FB7DC'), (1, '#A5F0F1')])
    for x, y, w in ((-46, -168, 34), (18, -160, 44)):
        p.line(path('M', x, y, 'C', x + w * .3, y - 6, x + w * .7, y + 6, x + w, y), '#FFFFFF', 4, .8)
    p.save('bucket.svg', foot=(0, 0), water=(0, -166))
    near = path('M', -110, -176, 'C', -100, -136, 100, -136, 110, -176, 'C', 104, -110, 96, -50, 90, -14, 'C', 70, 12, -70, 12, -90, -14,
                'C', -96, -50, -104, -110, -110, -176, 'Z')
    q.solid(near, '#E29A63', 14, True)
    with q.inside(near):
        for x in (-74, -38, 0, 38, 74): q.line(path('M', x * 1.2, -156, 'L', x, 10), darker(WOOD, .4), 4, .36)
        for y, s in ((-122, 24), (-40, 20)):
            band = path('M', -116, y, 'C', -84, y + s, 84, y + s, 116, y); q.line(band, darker(SUN, .2), 20)
            with q.moved(0, -2): q.line(band, lighter(SUN, .3), 9)
    q.line(path('M', -108, -176, 'C', -100, -138, 100, -138, 108, -176), lighter(WOOD, .55), 9)
    q.save('bucket-front.svg', foot=(0, 0))


def ladle():
    """A ladle that is held by its handle; its origin is the bowl, with which it works."""
    p = Picture(260, 420, origin=(90, 350))
    with p.moved(0, 0):
        handle = path('M', 44, -14, 'C', 62, -90, 74, -190, 112, -322)
        p.line(handle, darker(WOOD, .34), 25); p.line(handle, lighter(WOOD, .12), 19)
        with p.moved(-4, -2): p.line(handle, lighter(WOOD, .62), 6, .8)
        p.solid(oval(113, -324, 18), SUN, 5); p.fill(oval(113, -324, 7), BARK)
    bowl = path('M', -72, -16, 'C', -74, 44, -42, 62, 0, 62, 'C', 42, 62, 74, 44, 72, -16, 'Z')
    p.solid(bowl, '#DE9A62', 11); p.line(path('M', -70, 14, 'C', -40, 30, 40, 30, 70, 14), SUN, 10)
    p.fill(oval(0, -16, 72, 19), darker(WOOD, .42)); p.line(oval(0, -16, 71, 18), lighter(WOOD, .55), 6)
    p.save('ladle.svg', centre=(0, 0), lip=(-68, -20), water=(0, -12), hole=(113, -324))
    p = Picture(150, 50, origin=(75, 25)); p.fill(oval(0, 0, 62, 14), [(0, '#2FB7DC'), (1, '#A5F0F1')])
    p.line(path('M', -30, 0, 'C', -14, -5, 6, 5, 26, -1), '#FFFFFF', 4, .9); p.save('ladle-water.svg', centre=(0, 0))
    p = Picture(120, 150, origin=(60, 70))                                     # a board on the wall, and the peg through the ladle's hole
    p.fill(rounded(-36, -46, 78, 104, 20), darker(BARK, .4), .3); p.solid(rounded(-39, -52, 78, 104, 20), lighter(WOOD, .3), 8, True)
    for y in (-38, 38): p.solid(oval(0, y, 5), SUN, 2)
    p.save('peg.svg', centre=(0, 0))
    p = Picture(40, 40, origin=(20, 20)); p.fill(oval(2, 4, 12), darker(BARK, .4), .35); p.solid(oval(0, 0, 12), BARK, 4)
    p.gloss(-7, -8, 8, 6, .8); p.save('peg-end.svg', centre=(0, 0))


def stones():
    p = Picture(170, 140, origin=(85, 70)); stone(p, 0, 0, 72, 54, '#B5A8CC', -6)
    p.solid(heart(6, 2, 17), '#FF9C8A', 3); p.save('stone.svg', centre=(0, 0))
    p = Picture(290, 220, origin=(145, 190))                                 # the basket
    p.floor_shadow(0, 0, 124, 18)
    for x, y, c in ((-62, -98, '#CFC5DA'), (58, -100, '#A79BBE'), (0, -84, '#BBAFCB')): stone(p, x, y, 54, 38, c)
    side = path('M', -122, -94, 'C', -60, -74, 60, -74, 122, -94, 'C', 118, -60, 108, -26, 98, -8, 'C', 60, 8, -60, 8, -98, -8,
                'C', -108, -26, -118, -60, -122, -94, 'Z')
    p.solid(side, '#E7AE6E', 12, True)
    with p.inside(side):
        for r in range(5):
            for i in range(-7, 8):
                p.line(path('M', i * 21 + r % 2 * 10, -84 + r * 20, 'C', i * 21 + 6 + r % 2 * 10, -92 + r * 20, i * 21 + 12 + r % 2 * 10,
                            -92 + r * 20, i * 21 + 17 + r % 2 * 10, -84 + r * 20), BARK, 4, .4)
    p.line(path('M', -122, -94, 'C', -60, -74, 60, -74, 122, -94), '#F8D3A0', 13); p.save('basket.svg', foot=(0, 0), stone=(0, -122))


OILS = dict(lavender='#9C86F2', mint='#4FC98A', orange='#FF9F3F', rose='#FF7DA8')


def sign(p, name, s=1):
    with p.moved(0, 0, 0, s):
        if name == 'lavender':
            p.line(path('M', 0, 34, 'C', 2, 14, -2, -4, 0, -30), '#5BAF72', 4)
            for y in (-30, -18, -6, 6):
                for x in (-8, 8, 0): p.fill(oval(x, y - (6 if not x else 0), 7, 9), '#8C70E6' if x else '#B7A3FF')
        elif name == 'mint':
            for t, c in ((-38, '#3DB877'), (38, '#57D095')):
                with p.moved(0, 26, t):
                    p.fill(path('M', 0, 0, 'C', -24, -16, -18, -46, 0, -60, 'C', 18, -46, 24, -16, 0, 0, 'Z'), c)
                    p.line(path('M', 0, -4, 'L', 0, -48), '#E6FFF0', 3, .8)
        elif name == 'orange':
            p.fill(oval(0, 0, 32), '#FF9F3F'); p.fill(oval(0, 0, 27), '#FFF2CF')
            for k in range(6):
                with p.moved(0, 0, k * 60 - 90 if k < 4 else k * 60 - 450):
                    p.fill(path('M', 0, -4, 'L', -9, -21, 'C', -4, -26, 4, -26, 9, -21, 'Z'), '#FFB554')
        else:
            for k in range(5):
                a = math.radians(k * 72 - 90); p.fill(oval(math.cos(a) * 17, math.sin(a) * 17, 17), '#FF8FB4')
            p.fill(oval(0, 0, 12), '#FFE08A')


def oils():
    for name, c in OILS.items():
        body = dict(lavender=rounded(-50, -142, 100, 142, 30), mint=path('M', -30, -142, 'C', -72, -100, -64, 0, -38, 0, 'L', 38, 0,
            'C', 64, 0, 72, -100, 30, -142, 'Z'), orange=oval(0, -70, 62, 70), rose=polygon([(-38, -142), (38, -142), (58, 0), (-58, 0)],
            18))[name]
        for state in ('', '-open'):                                          # without its cork while it pours
            p = Picture(150, 250, origin=(75, 225))
            p.solid(rounded(-20, -172, 40, 48, 8), lighter(c, .3), 5); p.solid(body, c, 10, light=.4)
            if not state: p.solid(rounded(-26, -208, 52, 46, 13), '#C98250', 6)
            p.solid(rounded(-29, -170, 58, 13, 6), SUN, 3)
            if state: p.solid(oval(0, -170, 27, 8), lighter(SUN, .3), 3); p.fill(oval(0, -170, 18, 4.5), darker(c, .45))
            p.fill(oval(0, -66, 40), '#FFFBF0')
            with p.moved(0, -66): sign(p, name, .88)
            p.gloss(-44, -128, 20, 60, .8)
            p.save('oil-%s%s.svg' % (name, state), 'centre', centre=(0, -110), mouth=(0, -172), foot=(0, 0))
        p = Picture(90, 90, origin=(45, 45)); sign(p, name, .95 if name != 'mint' else 1.05); p.save('whiff-%s.svg' % name, centre=(0, 0))


def towel():
    c = '#FF9C8A'
    p = Picture(230, 150, origin=(115, 130))                                 # folded on the table
    p.floor_shadow(0, 0, 100, 12, .34)
    for y, k in ((-46, c), (-92, lighter(c, .12))):
        p.solid(rounded(-94, y, 188, 46, 20), k, 9); p.line(path('M', -72, y + 34, 'L', 88, y + 34), darker(k, .3), 3, .3)
        p.solid(rounded(46, y + 2, 22, 42, 3), '#FFFFFF', 3)
    p.save('towel-table.svg', foot=(0, 0))
    for name, k in (('dry', c), ('wet', '#E2707A')):                         # in the hand
        p = Picture(230, 290, origin=(115, 90))
        shape = path('M', -34, -70, 'C', -10, -88, 16, -86, 36, -70, 'C', 66, -30, 86, 50, 90, 140, 'C', 66, 158, 46, 138, 24, 152,
                     'C', 0, 164, -22, 140, -46, 152, 'C', -64, 160, -80, 150, -92, 138, 'C', -86, 44, -66, -30, -34, -70, 'Z')
        p.cloth(shape, k, 4, 9)
        with p.inside(shape):
            for y, w in ((96, 20), (122, 7)):
                p.line(path('M', -110, y, 'C', -40, y + 14, 40, y - 6, 110, y + 6), '#FFFFFF', w, .9 if name == 'dry' else .7)
            if name == 'wet':
                p.fill(shape, [(0, '#5B6FD0', 0), (1, '#5B6FD0', .3)])
                [p.gloss(x, y, 26, 34, .6) for x, y in ((-46, -10), (16, 30), (-30, 62))]
        if name == 'wet':
            for x, y, r in ((-70, 168, 9), (-14, 176, 11), (52, 170, 8)):
                p.solid(path('M', x, y - r * 1.8, 'C', x + r * 1.3, y, x + r, y + r, x, y + r, 'C', x - r, y + r, x - r * 1.3, y, x,
                             y - r * 1.8, 'Z'), SEA, 2)
        p.save('towel-%s.svg' % name, centre=(0, 0))
    p = Picture(60, 80, origin=(30, 44))                                     # a drop on the skin
    p.solid(path('M', 0, -34, 'C', 20, -6, 22, 4, 20, 12, 'C', 16, 32, -16, 32, -20, 12, 'C', -22, 4, -20, -6, 0, -34, 'Z'), '#62CBFF', 4,
            light=.5, shade=.06, edge=.6)
    p.gloss(-12, -4, 11, 20, 1)
    p.save('drop.svg', centre=(0, 0))


def fan():
    p = Picture(420, 620, origin=(210, 590))
    p.floor_shadow(0, 0, 130, 20); p.disc(0, -30, 116, 22, '#2FB5A8', '#7FE0D0', .24)
    p.solid(rounded(-14, -330, 28, 300, 12), '#EAF7F4', 6, True); p.solid(rounded(-38, -200, 76, 96, 28), '#3CC4B4', 9)
    p.solid(oval(0, -400, 66), '#2FB5A8', 10)
    p.save('fan.svg', foot=(0, 0), head=(0, -400))
    p = Picture(330, 330, origin=(165, 165))
    for k in range(3):
        with p.moved(0, 0, (0, 120 - 180, 240 - 180)[k] if k else 0):
            blade = path('M', -8, -12, 'C', -78, -50, -76, -134, -6, -142, 'C', 44, -136, 40, -66, 12, -10, 'Z')
            if k == 0: p.solid(blade, '#FFD465', 8)
            else:
                p.solid(path('M', 8, 12, 'C', 78, 50, 76, 134, 6, 142, 'C', -44, 136, -40, 66, -12, 10, 'Z'), ('#FF9C8A', '#8FE0F7')[k - 1],
                        8)
    p.save('fan-blades.svg', centre=(0, 0))
    p = Picture(370, 370, origin=(185, 185))
    for r in (166, 112, 62): p.line(oval(0, 0, r), '#FFFFFF', 6 if r < 160 else 15, .85)
    p.line(oval(0, 0, 168), '#2FB5A8', 6)
    for k in range(12):
        a = math.radians(k * 30)
        p.line(path('M', math.cos(a) * 30, math.sin(a) * 30, 'L', math.cos(a) * 166, math.sin(a) * 166), '#FFFFFF', 4, .8)
    p.solid(oval(0, 0, 48), '#3CC4B4', 8); p.save('fan-grid.svg', centre=(0, 0))
    for name, c in (('off', '#FFFFFF'), ('on', '#FFD04F')):
        p = Picture(90, 90, origin=(45, 45))
        if name == 'on': p.glow(0, 0, 44, colour='#FFE48A', opacity=.9)
        p.solid(oval(0, 0, 27), c, 6); p.line(path('M', 0, -12, 'L', 0, -2), '#2F9C92', 6)
        p.line(path('M', -9, -6, 'C', -18, 12, 18, 12, 9, -6), '#2F9C92', 5)
        p.save('fan-knob-%s.svg' % name, centre=(0, 0))


def wind():
    p = Picture(260, 90, origin=(130, 45))
    for y, a, b, w in ((-20, -100, 70, 8), (6, -60, 112, 10), (30, -116, 30, 7)):
        p.line(path('M', a, y, 'C', a + 50, y - 20, b - 60, y + 18, b, y - 4), '#FFFFFF', w, .8)
    p.save('wind.svg', centre=(0, 0))


def thermometer():
    p = Picture(170, 430, origin=(85, 215))
    p.fill(rounded(-60, -192, 136, 404, 50), PLUM, .2); p.solid(rounded(-68, -204, 136, 404, 50), '#C98250', 12)
    p.solid(rounded(-52, -188, 104, 372, 38), '#FFF8E8', 5, shade=.08)
    tube = rounded(-17, -150, 34, 296, 17)
    p.fill(tube, [(0, '#FF6F5E'), (.38, '#FFB347'), (.66, '#7FDB9A'), (1, '#5CBDF2')]); p.line(tube, '#FFFFFF', 5, .8)
    for i in range(9): p.line(path('M', 26, -132 + i * 32.5, 'L', 38 if i % 2 else 44, -132 + i * 32.5), BARK, 4, .55)
    p.save('thermometer.svg', centre=(0, 0), low=(0, 128), high=(0, -132))
    p = Picture(120, 80, origin=(60, 40))
    p.solid(oval(0, 0, 30), '#FFFFFF', 6); p.solid(oval(0, 0, 19), '#FF5C7A', 4); p.gloss(-12, -12, 12, 10, .9)
    p.save('marker.svg', centre=(0, 0))


def air():
    p = Picture(340, 300, origin=(170, 150))
    p.glow(0, 10, 160, 130, '#FFFFFF', .4)
    for x, y, r in ((-78, 30, 62), (76, 34, 66), (-42, -30, 70), (44, -34, 66), (0, 26, 84)):              # round tops that catch the light
        p.fill(oval(x, y, r, r * .94), p.gradient([(0, '#FFFFFF', .62), (.55, '#FFFDF8', .36), (.86, '#F1DCEB', .2), (1, '#E5C8E0', 0)],
                                                  .42, .34, .62, round=True))
    p.save('steam.svg', centre=(0, 0))
    for name in ('warmer', 'cooler'):
        p = Picture(220, 220, origin=(110, 110))
        if name == 'warmer':
            for x, y, a, b, c in ((-50, 54, 48, 34, '#BBAFCB'), (50, 54, 48, 34, '#A79BBE'), (0, 30, 50, 36, '#CFC5DA')):
                stone(p, x, y, a, b, c)
            for x, h in ((-48, 70), (0, 96), (48, 70)):
                p.line(path('M', x, 0 if x else -14, 'C', x - 24, -h * .35, x + 24, -h * .6, x, -h), '#FF7F5A', 13)
        else:
            for k, c in enumerate(('#FFD465', '#FF9C8A', '#5CBDF2')):
                a = math.radians(k * 120 - 90)
                p.solid(curve([(0, 0), (math.cos(a - .5) * 70, math.sin(a - .5) * 70), (math.cos(a) * 92, math.sin(a) * 92),
                               (math.cos(a + .42) * 56, math.sin(a + .42) * 56)]), c, 6)
            p.solid(oval(0, 0, 20), '#3CC4B4', 5)
        p.save('wish-%s.svg' % name, centre=(0, 0))

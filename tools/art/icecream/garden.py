"""The berry garden, late in the afternoon: for sorbet."""
from scenery import *

def berry_garden(p):
    p.fill(ALL, [(0, '#3C7FA0'), (.26, '#8FB59A'), (.4, '#FFD277'), (.55, '#FF9F6B'), (1, '#F2875F')])
    p.glow(860, 330, 720, 400, '#FFF6BE', 1); p.fill(oval(790, 286, 46), '#FFFDEA'); dice = random.Random(3)
    for y, c, low, r in ((330, '#C2B45C', '#E6C768', 90), (420, '#4F9A62', '#8DBB62', 80)):         # trees behind trees
        blobs = [oval(x + dice.uniform(-20, 20), y + 74 - min(150, abs(x - 930) * .26) + dice.uniform(-20, 20), r * dice.uniform(.8, 1.3))
                 for x in range(-40, 2000, 92)]
        p.fill(' '.join(blobs) + ' ' + rounded(-20, y, 1960, 400, 1), [(0, c), (.7, low), (1, low)], .85)
    house = polygon([(820, 470), (950, 384), (1080, 470), (1080, 600), (820, 600)], 6)          # a glasshouse, far off
    p.fill(house, [(0, '#FFF3B8', .95), (.5, '#F9D98C', .9), (1, '#7DBE8C', .9)])
    p.line(house + ' ' + ' '.join(path('M', x, 470 - (130 - abs(x - 950)) * .65, 'L', x, 600)
                                  for x in (864, 907, 950, 993, 1036)) + ' ' + path('M', 820, 474, 'L', 1080, 474), '#FBFDE6', 5, .8)
    p.fill(land([(-20, 560), (300, 545), (660, 566), (1000, 556), (1400, 570), (1940, 548)]), [(0, '#4E9C56'), (1, '#2B7A55')])
    for x, y, k in ((640, 566, .8), (742, 572, 1), (1164, 572, 1), (1276, 566, .85), (1392, 570, 1)):          # an orchard round it
        p.floor_shadow(x + 26 * k, y, 60 * k, 9, .3)
        p.fill(rounded(x - 5 * k, y - 46 * k, 10 * k, 48 * k, 3), '#7A5348')
        top = ' '.join(oval(x + a * k, y + b * k, q * k) for a, b, q in ((-24, -60, 26), (22, -58, 27), (-8, -86, 28), (12, -80, 24),
            (0, -56, 26)))
        p.fill(top, p.gradient([(0, '#A9CF62'), (.5, '#4F9E58'), (1, '#23705A')], .1, 0, .8, 1))
        p.fill(' '.join(oval(x + a * k, y + b * k, 5.5 * k) for a, b in ((-30, -62), (-12, -88), (8, -66), (28, -70), (-6, -50), (18, -46),
            (14, -94))), '#F2655C')
    for x, w, h, c, s in ((560, 330, 110, '#3A8F57', 4), (860, 300, 84, '#2F8455', 5), (1160, 330, 96, '#3A8F57', 6),
                          (1440, 330, 130, '#2F8455', 7)):
        bush(p, x, 650, w, h, c, s, 26, 50)
    for c, o in (('#F2608E', 1), ('#C58BF5', 1), ('#FFE3A0', 1)):
        p.fill(' '.join(' '.join(oval(x + 7 * math.cos(t), y + 6 * math.sin(t), 5) for t in (0, 1.26, 2.51, 3.77, 5.03))
                        for x, y in [(dice.uniform(400, 1540), dice.uniform(588, 656)) for _ in range(17)]), c, o)
    beams(p, 790, 286, ((300, 430), (560, 700), (860, 960), (1130, 1290), (1450, 1640)), '#FFF4B0', .3)
    corners(p, '#0B4A4A', .62)
    for x, w, h, s, kinds in ((130, 560, 330, 8, ('rasp', 'black')), (1790, 560, 350, 9, ('straw', 'rasp'))):  # berries close by
        spots = bush(p, x, 668, w, h, '#1F7350', s, 44, 90); ripe = [q for q in spots if .12 < q[3] < .86][:19]
        for i, (a, b, u, v, r, t) in enumerate(ripe): berry(p, a, b, 17, kinds[i % 2])
    for x in (330, 1590): p.solid(rounded(x - 13, -120, 26, 792, 6), '#B9785A', 6, True)           # a pergola with vines
    p.solid(rounded(-20, 18, 1960, 34, 8), '#B9785A', 8)
    for i in range(13): p.solid(rounded(i * 160 - 20, -30, 24, 66, 6), '#9C6150', 5, True)
    p.fill(icing(drape(-20, 1940, 10, 62, 14, 3), -140), [(0, '#0B3F3C'), (1, '#175F4A')])
    grapes = (118, 34), (486, 42), (846, 36), (1190, 42), (1480, 35), (1830, 41)    # above the view on wide screens, and beside the freezer
    for x, y in grapes: p.rod(path('M', x, y - 8, 'C', x - 2, y - 18, x + 8, y - 26, x + 7, y - 38), 8, '#6FA653')
    leaves = [(x, dice.uniform(-60, 44 + 34 * math.cos(x / 150)), dice.uniform(40, 66), dice.uniform(120, 240))
              for x in range(-20, 1960, 9)]
    for k, c in enumerate(('#14594A', '#237549', '#3F9550', '#7DBE55')):
        p.fill(' '.join(leaf(x, y - k * 9, r, t, .42) for x, y, r, t in leaves[k::4]), [(0, mix(c, '#0B3F3C', .5)), (1, c)])
    for x, y in grapes:
        for a, b in ((-17, 0), (17, 0), (0, 3), (-9, 25), (10, 26), (0, 50)):
            p.fill(oval(x + a, y + b, 15), p.gradient([(0, '#C9A2FF'), (.5, '#7C46C9'), (1, '#4A2390')], .36, .3, .7, round=True))

def berry_basket(p):
    p.floor_shadow(6, -4, 136, 26, .6); dice = random.Random(6)
    for i in range(16):
        a = i * 2.4; k = math.sqrt((i + .5) / 16)
        berry(p, math.sin(a) * 96 * k, -128 - (1 - k) * 34 + math.cos(a) * 18 * k, 23, ('straw', 'rasp', 'black')[i % 3])
    body = path('M', -128, -122, 'C', -60, -98, 60, -98, 128, -122, 'L', 104, -14, 'C', 60, 4, -60, 4, -104, -14, 'Z')
    p.solid(body, '#D9995A', 11)
    with p.inside(body):
        for j in range(5):
            for i in range(12):
                x, y = -132 + i * 24 + (j % 2) * 12, -116 + j * 24; p.fill(rounded(x, y, 20, 19, 8), [(0, '#F0BE7C'), (1, '#B06F3E')], .8)
    p.line(path('M', -126, -120, 'C', -60, -96, 60, -96, 126, -120), '#8C5030', 17)
    p.line(path('M', -126, -123, 'C', -60, -99, 60, -99, 126, -123), '#F0BE7C', 10)

def butterfly():
    p = Picture(90, 80, origin=(45, 40))
    for s in (-1, 1):
        p.solid(curve([(0, -4), (s * 18, -30), (s * 38, -26), (s * 34, -4), (s * 14, 4)]), '#FF8A5C', 4)
        p.solid(curve([(0, 2), (s * 20, 4), (s * 28, 18), (s * 16, 28), (s * 4, 16)]), '#FFC24D', 4)
        p.fill(oval(s * 27, -16, 5), '#FFF3CF')
        p.line(path('M', 0, -12, 'C', s * 3, -22, s * 8, -26, s * 12, -28), '#4B2C6B', 2.5)
    p.fill(rounded(-3.5, -14, 7, 34, 3.5), '#4B2C6B'); return p

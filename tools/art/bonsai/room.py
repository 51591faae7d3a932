"""A veranda in spring, as the day ends: the round window looks over a lake, the paper screens glow, the table shines."""
from common import *
from nature import *

WALNUT, DEEP = '#7A3B48', '#14243F'

def view(p, x, y, r):
    """The lake behind the window, pale and blue, so that green, pink and red trees stand out before it."""
    ring = oval(x, y, r); p.glow(x, y, r * 1.5, colour='#FFC9A8', opacity=.55)
    p.fill(oval(x + 5, y + 14, r + 46), DEEP, .5); p.solid(oval(x, y, r + 44), WALNUT, 18)
    p.line(oval(x, y, r + 16), '#F2B27C', 7, .8)
    p.fill(ring, [(0, '#5F86E6'), (.32, '#93B0F4'), (.54, '#CFCBF8'), (.68, '#FFE9CC')])
    with p.inside(ring):
        at = lambda u, v: (x + u * r, y + v * r)
        p.glow(*at(-.42, .1), r * .9, colour='#FFF6D0', opacity=.95); p.fill(oval(*at(-.42, .02), r * .11), '#FFFDEE')
        for u, v, w in ((-.6, -.42, 150), (.1, -.66, 190), (-.2, -.24, 120)):
            p.fill(' '.join(rounded(x + u * r + a * w, y + v * r + b, w * k, 15, 7.5)
                            for a, b, k in ((-.5, 0, 1), (-.3, -11, .5), (-.1, 11, .6))), '#FFF0F0', .55)
        peak = path('M', *at(-.5, .3), 'C', *at(-.1, .16), *at(.06, -.2), *at(.16, -.36), 'L', *at(.3, -.36), 'C', *at(.42, -.2),
                    *at(.6, .16), *at(1.05, .3), 'Z')
        p.fill(peak, [(0, '#7F90DC'), (.6, '#B0B0EA'), (1, '#F0D6DC')])
        p.fill(path('M', *at(.16, -.36), 'L', *at(.3, -.36), 'C', *at(.35, -.26), *at(.4, -.18), *at(.45, -.12), 'L', *at(.37, -.15),
                    'L', *at(.31, -.05), 'L', *at(.24, -.15), 'L', *at(.16, -.06), 'L', *at(.1, -.15), 'L', *at(.01, -.1),
                    'C', *at(.07, -.2), *at(.12, -.28), *at(.16, -.36), 'Z'),
               [(0, '#EFE8FC'), (1, '#C9C8F4')])        # soft, or it looks like a part of the tree before it
        p.fill(curve([at(-1.1, .3), at(-.7, .2), at(-.3, .3), at(.2, .26), at(.7, .2), at(1.1, .28), at(1.1, .5), at(-1.1, .5)], swing=.8),
               [(0, '#B58AD0'), (1, '#F0B0C4')])
        for u, v, w, c in ((-.84, .28, 190, '#E070A4'), (-.56, .33, 120, '#F08FB8'), (.62, .32, 130, '#F08FB8'),
                           (.88, .26, 200, '#E070A4')):
            crown(p, *at(u, v), w, w * .6, c, '#FFD6E0', int(w), 34)
        p.fill(rounded(x - r, y + r * .4, 2 * r, r, .1), [(0, '#FFD9C0'), (.25, '#D9A0D0'), (1, '#6A8FE0')])
        p.glow(*at(-.42, .5), r * .3, r * .2, '#FFF6D0', .9)
        dice = random.Random(5)
        p.line(' '.join(path('M', a - w, b, 'L', a + w, b)
                        for a, b, w in [(x + dice.uniform(-r, r), y + r * dice.uniform(.44, .95), dice.uniform(14, 50))
                                        for _ in range(26)]), '#FFFFFF', 4, .45)
        bow = curve([at(.44, .52), at(.6, .42), at(.76, .42), at(.95, .52)], False); p.line(bow, '#B8344E', 15)
        p.line(bow, '#F06A6A', 6)
        [p.line(path('M', *at(u, v), 'L', *at(u, v - .09)), '#D9485A', 6) for u, v in ((.5, .47), (.6, .42), (.7, .41), (.8, .43),
            (.9, .48))]
        with p.moved(0, -34): p.line(bow, '#D9485A', 6)
        p.fill(limb([at(1.02, .1), at(.84, -.3), at(.52, -.66), at(.2, -.86)], 34, 9), '#7A4468')
        for u, v, w in ((.96, -.42, 210), (.7, -.62, 220), (.42, -.82, 200), (.1, -.92, 150), (.9, -.78, 240)):
            crown(p, *at(u, v), w, w * .7, '#E8709F', '#FFDDE6', int(w + v * 90), 40)
        for o, w in ((.1, 60), (.12, 30)): p.line(ring, DEEP, w, o)

def screen(p, x, w, seed):
    """A sliding door of paper, with the shadows of the bamboo behind it."""
    sheet = rounded(x, -640, w, 880, 4)
    p.fill(sheet, [(0, '#F29A6E'), (.4, '#FFCF8A'), (.75, '#FFE9B0'), (1, '#FFC27E')]); dice = random.Random(seed)
    with p.inside(sheet):
        for i in range(4):
            a, lean = x + w * (.12 + .25 * i), dice.uniform(-30, 30); p.line(path('M', a, 250, 'L', a + lean, -640), '#B8604A', 13, .3)
            for _ in range(8):
                t, turn = dice.random(), dice.choice((-1, 1)) * dice.uniform(95, 150)
                with p.moved(a + lean * t, 250 - 890 * t, turn / 1.7):
                    p.fill(path('M', 0, 0, 'C', -13, -26, -10, -66, 0, -92, 'C', 10, -66, 13, -26, 0, 0, 'Z'), '#B8604A', .3)
    for i in range(1, 3): p.line(path('M', x + w * i / 3, -640, 'L', x + w * i / 3, 240), WALNUT, 8)
    for y in (-450, -270, -90, 90): p.line(path('M', x, y, 'L', x + w, y), WALNUT, 8)
    for q in (x, x + w): p.solid(rounded(q - 15, -660, 30, 900, 4), WALNUT, 6, True)
    p.solid(rounded(x, 168, w, 70, 4), '#94505A', 7)

def back():
    p = Picture(2600, 1240, origin=(1300, 620))
    p.fill(rounded(-1300, -620, 2600, 1240, 1), [(0, '#123A52'), (.5, '#1F6E74'), (.7, '#2F9484')])
    p.line(' '.join(path('M', x, -620, 'L', x, 250) for x in range(-1280, 1300, 52)), DEEP, 4, .2)
    p.fill(rounded(-1300, 160, 2600, 92, 1), [(0, PLUM, 0), (1, PLUM, .5)])             # the wall is dim above the table
    for i, x in enumerate((-1290, -905, 585, 970)):
        w = 340 if abs(x) > 950 else 320; p.glow(x + w / 2, -120, 330, 470, '#FFB87A', .45); screen(p, x, w, i)
    p.solid(rounded(-1310, -630, 2620, 66, 4), WALNUT, 9); p.contact(-1300, -566, 2600, 70, .5)
    view(p, 0, -130, 420)
    # the table
    p.fill(rounded(-1300, 250, 2600, 400, 1), [(0, '#6E2F48'), (.5, '#A8565A'), (1, '#7E3A50')]); dice = random.Random(3)
    p.line(' '.join(path('M', x, y, 'C', x + 200, y - 9, x + 420, y + 10, x + dice.uniform(500, 800), y)
                    for x, y in [(dice.uniform(-1400, 1000), 262 + 350 * dice.random() ** 1.3) for _ in range(30)]), '#4A1C40', 4, .3)
    for x, w, c, o in ((0, 560, '#FFC0C4', .6), (-750, 260, '#FFC98A', .6), (750, 260, '#FFC98A', .6)): p.glow(x, 300, w, 110, c, o)
    p.fill(rounded(-1300, 250, 2600, 7, 1), '#FFCFA8', .8)
    p.table_shadow(10, 384, 440, 74); p.solid(oval(0, 362, 390, 56), '#1F8C86', 10)
    p.fill(oval(0, 356, 346, 44), '#4FC0A8'); p.line(oval(0, 357, 318, 39), '#C9F5DA', 4, .8)
    for x in (-1070, -664, 664, 1070): p.glow(x, -330, 150, 160, '#FF9A5E', .5)
    p.save('veranda-room.svg', corner=(-960, -540), swings=[(x, -580) for x in (-1100, -640, 640, 1100)], nods=[(830, 292)])

    p = Picture(170, 380, origin=(85, 0)); p.line(path('M', 0, 0, 'L', 0, 170), '#F2B27C', 5)      # a lantern
    with p.moved(0, 250):
        body = curve([(-66, 0), (-54, -52), (0, -72), (54, -52), (66, 0), (54, 52), (0, 72), (-54, 52)])
        p.solid(body, '#F0604E', 8, paint=p.gradient([(0, '#FFF6C8'), (.45, '#FFB05E'), (1, '#EE5A4E')], .5, .5, .6, round=True))
        for k in (-.6, -.2, .2, .6): p.line(path('M', 78 * k, -62, 'C', 106 * k, -22, 106 * k, 22, 78 * k, 62), '#D9403F', 3, .6)
        for q in (-80, 64): p.solid(rounded(-34, q, 68, 15, 6), WALNUT, 4)
        p.line(path('M', 0, 78, 'L', 0, 124), '#FFD25E', 8)
    p.save('veranda-swings.svg', hang=(0, 0))

    p = Picture(170, 140, origin=(85, 126)); p.face = (0, -84); c = '#7FD84E'                      # a frog on the stones
    for s in (-1, 1):
        p.solid(curve([(s * 30, -34), (s * 62, -44), (s * 68, -14), (s * 52, 0), (s * 26, -2)]), darker(c, .12), 6)
        p.solid(oval(s * 26, -2, 20, 8), c, 4)
    p.solid(curve([(-44, -26), (-36, -62), (0, -74), (36, -62), (44, -26), (0, -4)]), c, 8); p.fill(oval(0, -24, 28, 18), '#EFFFC0')
    p.solid(curve([(-56, -70), (-44, -98), (0, -104), (44, -98), (56, -70), (0, -48)]), c, 8)
    for s in (-1, 1):
        p.solid(oval(s * 32, -102, 18), c, 5); p.fill(oval(s * 32, -103, 12), '#FFFFFF')
        p.fill(oval(s * 30, -102, 7.5), DARK); p.fill(oval(s * 30 - 2, -105, 2.6), '#FFFFFF')
        p.fill(oval(s * 42, -74, 9, 6), '#FF9FA8', .8)
    p.line(path('M', -26, -72, 'C', -12, -60, 12, -60, 26, -72), '#2F7A3F', 4.5); p.save('veranda-nods.svg', foot=(0, 0))

def stones():
    """What the frog sits on."""
    p = Picture(220, 120, origin=(110, 96)); p.table_shadow(8, 6, 96, 16)
    for y, r, c in ((-12, 70, '#7F78B8'), (-40, 52, '#9F8FC4'), (-63, 36, '#C4A8D0')): p.solid(oval(0, y, r, r * .26 + 4), c, 6)
    p.save('veranda-stones.svg', foot=(0, 0))

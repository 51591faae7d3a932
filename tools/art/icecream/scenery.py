"""What the rooms share: land, light, leaves and berries, the tops of tables and what hangs below their edges."""
from common import *

EDGE = 664                                                                      # where the table begins
ALL = rounded(0, -120, 1920, 800, .1)

def land(tops, low=700):
    """Everything below a line from left to right."""
    return curve(tops, closed=False) + ' ' + path('L', tops[-1][0], low, 'L', tops[0][0], low, 'Z')

def beams(p, x, y, ends, colour='#FFF3C8', opacity=.2):
    """Light that falls from one point; each end is the left and right of a beam on the level of the table."""
    for a, b in ends:
        p.fill(polygon([(x - 6, y), (x + 6, y), (b, EDGE), (a, EDGE)], 1), [(0, colour, opacity), (.6, colour, opacity * .5),
            (1, colour, 0)])

def corners(p, colour, opacity=.5):
    """The room grows darker towards its corners, so that the eye stays in the middle."""
    p.fill(ALL, p.gradient([(0, colour, 0), (.52, colour, 0), (1, colour, opacity)], .5, .6, .72, round=True))

def bush(p, x, y, w, h, colour, seed=1, size=30, count=70, lit='#E9F58A', dark='#0B3B4A'):
    """A round bush on the line y; leaves catch the light from the upper left."""
    dice = random.Random(seed); n = max(5, int(w / 60)); blobs = []
    for i in range(n):
        t = (i + .5) / n; dome = math.sqrt(max(0, 1 - (2 * t - 1) ** 2)); r = min(w / n * .95, h * .5)
        blobs.append(oval(x + w * (t - .5), y - (h - r) * (.45 + .55 * dome) + dice.uniform(-6, 6), r * dice.uniform(.9, 1.15)))
    blobs += [oval(x, y - h * .3, w * .47, h * .56), oval(x - w * .2, y - h * .1, w * .32, h * .4), oval(x + w * .2, y - h * .1, w * .32,
        h * .4)]
    p.fill(' '.join(blobs), [(0, mix(colour, lit, .3)), (.4, colour), (1, mix(colour, dark, .55))])
    spots = []
    for _ in range(count):
        u, v = dice.uniform(-1, 1), dice.random(); top = math.sqrt(max(.02, 1 - u * u)) * .9
        spots.append((x + u * w * .5, y - h * top * v, u, v * top, dice.uniform(.7, 1.2) * size, dice.uniform(-70, 70) + u * 40))
    for keep, paint, o in ((lambda u, v: v < .5, mix(colour, dark, .7), .4), (lambda u, v: v >= .3, mix(colour, lit, .34), .55),
                           (lambda u, v: v > .55 and u < .5, mix(colour, lit, .72), .6)):
        leaves = ' '.join(leaf(a, b, r, t) for a, b, u, v, r, t in spots if keep(u, v))
        if leaves: p.fill(leaves, paint, o)
    return spots

def berry(p, x, y, r, kind):
    if kind == 'straw':
        p.solid(curve([(x - r, y - r * .5), (x, y - r * .8), (x + r, y - r * .5), (x + r * .75, y + r * .5), (x, y + r * 1.2),
                       (x - r * .75, y + r * .5)]), '#E92F52', r * .3)
        p.fill(' '.join(oval(x + a * r, y + b * r, r * .08, r * .12) for a, b in ((-.5, -.1), (0, -.25), (.5, -.1), (-.25, .3), (.28, .3),
            (0, .7))), '#FFE08A')
        p.fill(' '.join(leaf(x, y - r * .72, r * .75, t) for t in (-100, -55, 0, 55, 100)), '#57B44E')
    else:
        c = {'rasp': '#E0396F', 'black': '#5B2E8C'}[kind]
        dots = ((-.4, -.5), (.05, -.62), (.46, -.42), (-.62, -.05), (-.18, -.12), (.28, -.08), (.64, .02), (-.42, .4), (.02, .36),
                (.42, .42), (-.16, .8), (.22, .8))
        for a, b in dots:
            p.fill(oval(x + a * r, y + b * r, r * .3), p.gradient([(0, lighter(c, .6)), (.4, c), (1, darker(c, .4))], .36, .3, .7,
                round=True))
        p.fill(' '.join(leaf(x, y - r * .8, r * .6, t) for t in (-90, -40, 10, 60)), '#57B44E')

def lantern_string(p, points, colours, r=9):
    """Little lights on a slack string."""
    line = curve(points, closed=False); p.line(line, '#2A1B4E', 3, .5)
    for i, (x, y) in enumerate(points[1:-1]):
        c = colours[i % len(colours)]; p.glow(x, y + 10, r * 3.4, colour=c, opacity=.6)
        p.fill(oval(x, y + 10, r, r * 1.15), p.gradient([(0, '#FFFFFF'), (.5, lighter(c, .5)), (1, c)], .4, .4, .6, round=True))

# ------------------------------------------------------------------ tables
def boards(p, colour, dark):
    """Long planks, wider towards the eye."""
    dice = random.Random(5); y, h = EDGE, 38
    while y < 980:
        p.fill(rounded(0, y, 1920, h + 2, .1), [(0, mix(colour, '#FFFFFF', dice.uniform(.05, .13))), (.2, colour),
                                                (1, mix(colour, dark, dice.uniform(.1, .22)))])
        grain = ' '.join(path('M', x, y + k * h, 'C', x + 120, y + k * h - 5, x + 220, y + k * h + 6, x + dice.uniform(240, 420), y + k * h)
                         for k in (.3, .52, .74) for x in [dice.uniform(-100, 500) + 520 * i for i in range(4)])
        p.line(grain, dark, 2.2, .2)
        for i in range(3):
            x = dice.uniform(80, 640) + 640 * i
            if 160 < x < 1760:                                                          # wide screens mirror the table at its ends
                p.line(path('M', x, y + 2, 'L', x + (x - 960) * .04, y + h), dark, 3, .4)
        p.fill(rounded(0, y + h - 3, 1920, 4, .1), dark, .5); p.fill(rounded(0, y + h + 1, 1920, 2.4, .1), '#FFFFFF', .2); y += h; h *= 1.22

def enamel(p, colour, dark):
    """A smooth shining top that mirrors the windows."""
    p.fill(rounded(0, EDGE, 1920, 320, .1), [(0, mix(colour, dark, .5)), (.2, colour), (.6, mix(colour, '#FF7A6B', .16)),
                                             (1, mix(colour, dark, .4))])
    for x, w, o in ((566, 258, .2), (836, 246, .28), (1094, 258, .2)):  # the panes, longer and fainter towards the eye
        k = (x + w / 2 - 960) * .22
        pane = polygon([(x, EDGE + 6), (x + w, EDGE + 6), (x + w * 1.1 + k, 930), (x - w * .1 + k, 930)], [2, 2, 60, 60])
        p.fill(pane, [(0, '#FFE3C0', o), (.35, '#FF9FA0', o), (1, '#FF9FA0', 0)])
    dice = random.Random(3)
    for c in ('#FF9FA8', '#6E1238', '#FFD9B0'):
        p.fill(' '.join(oval(dice.uniform(0, 1920), y, 3 + (y - EDGE) * .014, 1.5 + (y - EDGE) * .007)
                        for y in [EDGE + 44 + 270 * dice.random() ** .8 for _ in range(60)]), c, .4)
    for y, h in ((EDGE + 24, 4), (938, 8)): p.fill(rounded(0, y, 1920, h, .1), [(0, '#FFE7B8'), (1, '#D9924A')], .8)     # inlaid brass
    p.fill(rounded(0, EDGE, 1920, 9, .1), [(0, '#FFFFFF'), (1, '#C9A9C0')])

def ice(p, colour, dark):
    """A slab of clear ice: cracks, bubbles, and snow at its far edge."""
    p.fill(rounded(0, EDGE, 1920, 320, .1), [(0, mix(colour, '#BFEFFF', .3)), (.2, colour), (.7, mix(colour, dark, .3)),
                                             (1, mix(colour, dark, .55))])
    dice = random.Random(8)
    for i in range(11):
        x, y = (i * 700 + 60) % 1900, dice.uniform(EDGE + 50, 950); w = dice.uniform(90, 240); s = dice.choice((-1, 1))
        p.fill(polygon([(x, y), (x + w, y - 14 * s), (x + w * 1.3, y + 20), (x + w * .4, y + 34)], 6),
               p.gradient([(0, '#BDF0FF', .2), (1, '#BDF0FF', .01)], 0, 0, 1, 1))
        p.line(path('M', x, y, 'L', x + w * .4, y + 12 * s, 'L', x + w, y - 14 * s), '#D8F7FF', 2.4, .4)
    p.fill(' '.join(oval(dice.uniform(0, 1920), y, r, r * .6) for y, r in [(dice.uniform(EDGE + 40, 970), dice.uniform(3, 8))
        for _ in range(46)]), '#E4FAFF', .28)
    edge = [(x, EDGE + 12 + dice.uniform(-7, 11)) for x in range(-40, 2000, 90)]
    with p.moved(0, 7): p.fill(curve(edge, closed=False) + ' ' + path('L', 1960, EDGE - 8, 'L', -40, EDGE - 8, 'Z'), dark, .4)
    p.fill(curve(edge, closed=False) + ' ' + path('L', 1960, EDGE - 8, 'L', -40, EDGE - 8, 'Z'), [(0, '#DDF4FF'), (1, '#A9D4F8')])

def through_leaves(p, light):
    """Spots of sun on a table, as they fall through leaves."""
    dice = random.Random(21)
    for _ in range(64):
        y = EDGE + 16 + 300 * dice.random() ** .8; k = .5 + (y - EDGE) / 260
        p.fill(oval(dice.uniform(0, 1920), y, dice.uniform(22, 62) * k, dice.uniform(7, 15) * k),
               p.gradient([(0, light, .34), (.55, light, .2), (1, light, 0)], .5, .5, .5, round=True))

def through_posts(p, light):
    """Broad bands of low sun between the shadows of a fence or of posts."""
    for x, w in ((250, 130), (470, 250), (800, 190), (1060, 290), (1430, 160)):
        k = (x + w / 2 - 1000) * .34
        p.fill(polygon([(x, EDGE + 4), (x + w, EDGE + 4), (x + w * 1.3 + k, 984), (x - w * .2 + k, 984)], 1),
               [(0, light, .34), (1, light, .06)])

# ------------------------------------------------------------------ the lip of a table, and what hangs below it
def lip(p, colour):
    p.fill(rounded(-20, 0, 1960, 42, 20), [(0, mix(colour, '#FFFFFF', .5)), (.3, mix(colour, '#FFFFFF', .16)), (.8, colour),
                                           (1, darker(colour, .35))])
    p.fill(rounded(-20, 5, 1960, 7, 3.5), '#FFFFFF', .6)

def scallops(p, colour, other):
    p.fill(rounded(0, 30, 1920, 90, .1), [(0, darker(colour, .5)), (1, darker(colour, .25))])
    for i in range(24):
        p.fill(path('M', i * 80, 36, 'C', i * 80, 88, i * 80 + 80, 88, i * 80 + 80, 36, 'Z'), [(0, darker((colour, other)[i % 2], .12)),
            (1, (colour, other)[i % 2])])

def icicles(p, colour, other):
    p.fill(rounded(0, 30, 1920, 90, .1), [(0, darker(colour, .6)), (1, darker(colour, .4))]); dice = random.Random(4)
    for x in range(-10, 1930, 46):
        w = dice.uniform(15, 25)
        p.fill(polygon([(x - w, 34), (x + w, 34), (x + 2, 34 + dice.uniform(34, 76)), (x - 2, 34 + dice.uniform(34, 76))], 3),
               [(0, '#E9FBFF'), (1, other, .7)])

def panels(p, colour, other):
    p.fill(rounded(0, 30, 1920, 90, .1), [(0, darker(colour, .5)), (1, darker(colour, .1))])
    for i in range(16): p.fill(rounded(i * 120 + 4, 40, 112, 90, 8), [(0, mix(colour, PLUM, .3)), (1, (colour, other)[i % 2])])

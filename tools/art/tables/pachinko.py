"""The gilded pachinko board: pins, lamps, a cat who catches balls in her bowl, and the lever that shoots them."""
from common import *

def at(x, y): return 960 + 100 * x, 540 - 100 * y
SIDE, ARCH, HIGH, DRAIN = 3.9, 1.4, 3.2, -3.1       # half width; where the round top begins, and its height; the lower end
CAT = (.9, -1.24)                                  # the rim of the cat's bowl
TRAY = (-3.3, -4.78, 6.6, .98)                      # left, bottom, width, height
SLIDE = ((-SIDE, 1.33), (-3.05, .38), (-1.9, .38))   # begin, bend and end of the slide below the horn

def ring(grow, start=0, end=180, steps=20):
    return [at((SIDE + grow) * math.cos(math.radians(a)), ARCH + (HIGH + grow) * math.sin(math.radians(a)))
            for a in (start + (end - start) * i / steps for i in range(steps + 1))]

def outline(grow, bottom):
    return curve(ring(grow), closed=False) + ' ' + path('L', *at(-SIDE - grow, bottom), 'L', *at(SIDE + grow, bottom), 'Z')

def slide():
    """The line of the slide, in ten steps. Balls that are shot gently land on it, and hop off its end towards the cat."""
    (a, b), (c, d), (e, f) = SLIDE
    return [(a * (1 - t) ** 2 + c * 2 * t * (1 - t) + e * t * t, b * (1 - t) ** 2 + d * 2 * t * (1 - t) + f * t * t)
            for t in (i / 10 for i in range(11))]

def pins():
    """The places of the pins: in rows, each half a step beside the one above; none over the slide, where balls fly, nor beside the bowl."""
    out, end = [], SLIDE[2]
    for row in range(7):
        y = 1.98 - row * .58
        for i in range(-5, 5):
            x = .42 + i * .77 + (row % 2) * .385
            if abs(x) > 3.42 or (x < end[0] and y > end[1] - .3): continue
            beside = abs(x - CAT[0])
            if beside < 1.3 and y < (-.3 if beside > 1 else -.75): continue
            if min(math.dist((x, y), q) for q in slide()) < .5: continue
            out.append((round(x, 2), round(y, 2)))
    return out

def lamps():
    """The places of the lamps, in the order in which the light runs; none under the horn."""
    return [(x, y) for x, y in ring(.24, 4, 176, 14)[:-2]] + [at(s * (SIDE + .24), .6 - i * .8) for s in (-1, 1) for i in range(5)]

def room():
    """The room in the light of lanterns."""
    p = stage(); light, night = '#FF6E4A', '#4E0A48'
    hall(p, 560, light, night, ((-90, HOT), (188, ICE), (1756, LEMON), (2030, HOT)), [(392, 216, heart(0, 0, 25), HOT),
        (1560, 124, star(0, 0, 38), LEMON)], lamp=404)
    p.floor_shadow(420, 1012, 84, 16); p.glow(400, 980, 330, 110, '#FFE0B0', .5); p.glow(1600, 920, 380, 170, '#FFD9A0', .35)
    p.save('1-room.svg', middle=(960, 540))

def lantern(p, x, y, colour):
    """A lantern that hangs from the upper rim, behind the pins."""
    p.line(path('M', x, y - 200, 'L', x, y - 38), '#FFD56B', 4); p.glow(x, y, 96, colour='#FFD08A', opacity=.6)
    p.solid(oval(x, y, 44, 37), colour, 6, light=.45, shade=.2)
    for k in (.36, .78): p.line(oval(x, y, 44 * k, 37), '#FFE9B0', 2.5, .5)
    for k in (-1, 1): p.solid(rounded(x - 19, y + k * 36 - 5, 38, 10, 5), '#F6B73C', 3)
    for k in (-8, 0, 8): p.line(path('M', x + k, y + 42, 'L', x + k, y + 62), '#FFD56B', 4)

def board():
    p = part(490, 0, 940, 1080)
    with p.moved(0, 10): p.fill(outline(.66, -5.6), NIGHT, .3)
    p.solid(outline(.56, -5.6), '#E0417F', 18, light=.25, shade=.35)
    p.solid(outline(.42, -5.6), '#F6B73C', 12, light=.55, shade=.3); p.line(outline(.07, DRAIN - .1), '#9C5A12', 12, .55)
    field = outline(0, DRAIN)
    p.fill(field, p.gradient([(0, '#B06BFF'), (.5, '#6A3BD0'), (1, '#34208E')], .5, .42, .75, round=True))
    with p.inside(field):
        cx, cy = at(.35, .2); rays = []                                                                               # sunburst
        for i in range(18):
            a, b = math.radians(i * 20), math.radians(i * 20 + 10)
            rays.append(path('M', cx, cy, 'L', cx + 900 * math.cos(a), cy + 900 * math.sin(a), 'L', cx + 900 * math.cos(b),
                             cy + 900 * math.sin(b), 'Z'))
        p.fill(' '.join(rays), '#FF8FD0', .17); p.glow(cx, cy, 300, colour='#FFE9B0', opacity=.4)
        dice = random.Random(2)
        p.fill(' '.join(star(*at(dice.uniform(-3.8, 3.8), dice.uniform(-3, 4.4)), dice.choice((6, 9, 13)), .5) for _ in range(34)),
               '#FFFFFF', .22)
        for x, y, c in ((-2.2, 3.35, '#FF5B7E'), (1.45, 3.5, '#FF5B7E'), (-.4, 3.75, '#FF9B4F')): lantern(p, *at(x, y), c)
        p.line(outline(0, DRAIN - .3), '#1B0C48', 26, .3)
        p.fill(rounded(*at(-4, DRAIN + .34), 800, 60, .1), [(0, '#170A44', 0), (1, '#170A44', .85)])
    p.rod(curve(ring(.03, -2, 182), closed=False), 10, '#FFE08A')
    for s in (-1, 1): p.rod(path('M', *at(s * 3.93, ARCH), 'L', *at(s * 3.93, DRAIN)), 10, '#FFE08A')
    bed = [at(x, y - .02) for x, y in slide()]
    with p.moved(5, 14): p.line(curve(bed, closed=False), '#170A44', 20, .35)
    p.line(curve(bed, closed=False), '#A8306C', 20); p.line(curve(bed, closed=False), '#F04C8C', 15)
    p.rod(curve([(x, y - 6) for x, y in bed], closed=False), 9, '#FFE08A')
    p.solid(oval(*bed[-1], 12), '#F6B73C', 5); p.fill(star(*bed[-1], 7, .56), '#FFF3C8')
    for x, y in pins():
        a, b = at(x, y); p.fill(oval(a + 4, b + 8, 9), '#170A44', .35)
    for x, y in pins():
        a, b = at(x, y); p.fill(oval(a, b, 9.5), '#C97A12'); p.fill(oval(a - 1, b - 1.5, 7.4), '#FFD56B')
        p.fill(oval(a - 3, b - 3.6, 2.8), '#FFFFFF')
    p.solid(rounded(*at(-SIDE - .02, DRAIN + .02), 784, 66, 14), '#E0417F', 8)                                        # the row of stars
    stars = [at(i * 1.15 - 2.3, DRAIN - .31) for i in range(5)]
    for x, y in stars: p.fill(star(x, y, 27, .56), '#7A1F55'); p.fill(star(x, y + 2, 22, .56), '#A8306C')
    x, y, w, h = TRAY; a, b = at(x, y + h)
    p.solid(rounded(a - 16, b - 8, w * 100 + 32, h * 100 + 30, 32), '#F6B73C', 9)
    p.fill(rounded(a, b, w * 100, h * 100 + 6, 22), [(0, '#1B0C48'), (1, '#4A2BA8')])
    for i in range(14):  # gems at both sides of the tray
        a, b = at((-1 if i < 7 else 1) * 3.84, -3.9 - (i % 7) * .24); p.solid(oval(a, b, 8), CANDY[i % 3], 2)
    p.save('2-board.svg', middle=(960, 540), pins=[at(*q) for q in pins()], slide=[at(*q) for q in slide()], lamps=lamps(), stars=stars,
           bowl=at(*CAT))

def front():
    """The glass over board and tray."""
    p = part(490, 0, 940, 1080); x, y, w, h = TRAY; a, b = at(x, y + h)
    with p.inside(rounded(a, b, w * 100, h * 100, 22)):
        p.fill(rounded(a + 10, b + 8, w * 100 - 20, 14, 7), '#FFFFFF', .3)
        p.fill(polygon([(a + 90, b + 100), (a + 150, b), (a + 210, b), (a + 150, b + 100)], 1), '#FFFFFF', .16)
    with p.inside(outline(0, DRAIN)):
        for l, wide in ((-3, 1.1), (-1.5, .3), (1.9, .7)):
            p.fill(polygon([at(l - 2, -3.2), at(l + 1.4, 4.8), at(l + 1.4 + wide, 4.8), at(l - 2 + wide, -3.2)], 1), '#FFFFFF', .06)
    p.save('3-glass.svg', middle=(960, 540))

def cat():
    """The cat, who holds the bowl on her head; the origin is the middle of its rim."""
    p = Picture(240, 190, origin=(120, 30))
    for s in (-1, 1):
        p.solid(polygon([(s * 78, 52), (s * 76, 112), (s * 26, 66)], [10, 12, 12]), '#FFF3E2', 5, shade=.14)
        p.fill(polygon([(s * 70, 64), (s * 69, 98), (s * 42, 74)], 7), '#FF9DBE')
    p.solid(curve([(-78, 108), (-58, 68), (0, 56), (58, 68), (78, 108), (58, 146), (0, 156), (-58, 146)], swing=.95), '#FFF3E2', 8,
            shade=.14)
    for s in (-1, 1):
        p.line(path('M', s * 46, 102, 'C', s * 42, 90, s * 26, 90, s * 22, 102), '#5B2A4A', 5)
        p.fill(oval(s * 52, 120, 12, 8), '#FF9DBE', .75)
        for k in (0, 12): p.line(path('M', s * 62, 112 + k, 'L', s * 88, 108 + k * 1.5), '#C99A8A', 2.5, .8)
    p.fill(oval(0, 110, 7, 5), '#FF6E9C')
    p.fill(path('M', -16, 118, 'C', -12, 142, 12, 142, 16, 118, 'C', 8, 124, -8, 124, -16, 118, 'Z'), '#C43A66')
    bowl = path('M', -56, 0, 'L', 56, 0, 'C', 54, 40, 34, 62, 0, 62, 'C', -34, 62, -54, 40, -56, 0, 'Z')
    p.solid(bowl, '#F23F6F', 8, shade=.32); p.solid(star(0, 31, 17, .56), LEMON, 3)
    p.solid(rounded(-63, -9, 126, 17, 8), '#FFD56B', 4); p.fill(oval(0, -4, 50, 4), '#7A1F3A', .8); p.gloss(-46, 10, 22, 30, .6)
    p.save('cat.svg', centre=(0, 0))

def small():
    p = Picture(60, 60, origin=(30, 30)); p.glow(0, 0, 28, colour='#FFFFFF', opacity=.7)
    p.fill(oval(0, 0, 11), '#FFFFFF'); p.save('lamp.svg', centre=(0, 0))
    p = Picture(110, 110, origin=(55, 55)); p.glow(0, 0, 54, colour='#FFE98A', opacity=.95)
    p.solid(star(0, 0, 29, .56), '#FFD84F', 4, light=.6); p.gloss(-14, -14, 14, 10, .9)
    p.save('star.svg', centre=(0, 0))
    p = Picture(46, 50, origin=(23, 22)); p.fill(oval(4, 7, 16), NIGHT, .35)
    p.fill(oval(0, 0, 16.5), p.gradient([(0, '#FFFFFF'), (.3, '#F1ECFF'), (.7, '#A79AD8'), (1, '#5F4FA6')], .36, .3, .72, round=True))
    p.fill(oval(-5, -6, 5, 4), '#FFFFFF'); p.save('ball.svg', centre=(0, 0))
    p = Picture(110, 120, origin=(55, 55)); p.fill(oval(6, 10, 40, 38), NIGHT, .35)  # a bell that stops balls which fly too far
    p.solid(oval(0, 34, 11), '#E0417F', 3)
    p.solid(path('M', -40, 26, 'C', -26, 12, -30, -36, 0, -38, 'C', 30, -36, 26, 12, 40, 26, 'C', 22, 36, -22, 36, -40, 26, 'Z'),
            '#F6B73C', 8, light=.5)
    p.gloss(-20, -26, 18, 30, .9)
    p.save('bell.svg', centre=(0, 0))
    p = Picture(1000, 1000, origin=(500, 500)); p.glow(0, 0, 490, colour='#FFF0A0', opacity=1); p.save('win-light.svg', centre=(0, 0))
    p = Picture(70, 60, origin=(35, 30)); p.line(path('M', -11, -17, 'L', 11, 0, 'L', -11, 17), '#FFFFFF', 15)
    p.save('arrow.svg', centre=(0, 0))

def horn():
    """A horn that grows out of the rim at the left; the origin is the middle of its mouth, from which balls fly up and to the right."""
    p = Picture(200, 190, origin=(125, 60))
    p.line(curve([(-78, 112), (-80, 60), (-52, 26), (-2, 14)], closed=False), NIGHT, 44, .3)
    p.solid(rounded(-112, 84, 48, 34, 12), '#F6B73C', 6, light=.5)
    horn = path('M', -108, 98, 'C', -112, 40, -76, -2, -24, -20, 'L', 20, 12, 'C', -26, 24, -60, 50, -66, 98, 'Z')
    p.solid(horn, '#E0417F', 9, light=.4, shade=.32)
    for a, b in (((-104, 60), (-64, 72)), ((-78, 18), (-42, 40))): p.line(path('M', *a, 'L', *b), '#FFD56B', 7)
    with p.moved(0, 0, 30):
        p.solid(oval(0, 0, 34, 15), '#F6B73C', 6, light=.5); p.fill(oval(0, -1, 23, 8), '#5A1440')
    p.save('horn.svg', centre=(0, 0))

def lever():
    p = Picture(260, 270, origin=(130, 125))  # the plate on which the horn turns
    p.fill(oval(6, 14, 112), NIGHT, .35); p.solid(oval(0, 6, 110), '#A8306C', 5)
    p.solid(oval(0, 0, 110), '#F6B73C', 13, light=.5); p.solid(oval(0, 0, 84), '#E0417F', 8, shade=.35)
    for a in range(-60, 61, 20):
        x, y = math.sin(math.radians(a)), -math.cos(math.radians(a))
        p.line(path('M', x * 60, y * 60, 'L', x * 74, y * 74), '#FFE9B0', 6, .9)
    p.save('plate.svg', centre=(0, 0))
    p = Picture(150, 250, origin=(75, 185))
    with p.moved(6, 12): p.line(path('M', 0, 0, 'L', 0, -110), NIGHT, 30, .3)
    p.rod(path('M', 0, 0, 'L', 0, -112), 28, '#FFD56B'); p.solid(oval(0, 0, 34), '#F6B73C', 7); p.solid(oval(0, 0, 17), '#FFF3C8', 4)
    p.solid(oval(0, -122, 46), '#FF4F7E', 11, light=.35, shade=.35); p.gloss(-32, -154, 34, 28, .95)
    p.save('lever.svg', joint=(0, 0), knob=(0, -122))
    p = Picture(96, 330, origin=(48, 165)); p.fill(rounded(-36, -150, 84, 312, 40), NIGHT, .3)
    p.solid(rounded(-42, -160, 84, 312, 40), '#F6B73C', 9, True, light=.5)
    p.fill(rounded(-26, -144, 52, 280, 26), [(0, '#1B0C48'), (1, '#3E2486')])
    p.save('gauge.svg', centre=(0, 0), fill=(0, -4))
    p = Picture(52, 280, origin=(26, 140))
    p.fill(rounded(-26, -140, 52, 280, 26), [(0, '#FF4F7E'), (.4, '#FFC53D'), (1, '#6FE07A')])
    p.fill(rounded(-16, -126, 10, 252, 5), '#FFFFFF', .5); p.save('gauge-fill.svg', centre=(0, 0))

def all_pachinko():
    to('pachinko'); room(); board(); front(); cat(); small(); horn(); lever(); write_pieces()

if __name__ == '__main__': all_pachinko()

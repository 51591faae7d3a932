"""What stands, hangs and floats at the pool in all its games."""
from common import *

SLANT = .5  # how much the lanes of the race lean to the left with each pixel into the distance

def caustics():
    """The net of light that the waves throw on everything below them: flat and faint far away, wide near by."""
    high, flat = 520, 2.3; p = Picture(W, high); rng = random.Random(3); spots = []
    size = lambda y: 40 + 104 * y / high                    # cells grow towards the eye; the net goes on beyond every side
    far = lambda a, b: math.hypot((a[0] - b[0] + W / 2) % W - W / 2, (a[1] - b[1]) * flat)
    for _ in range(9000):
        q = rng.random() * W, rng.uniform(-40, high + 60)
        if all(far(q, o) > (size(q[1]) + size(o[1])) * .42 for o in spots): spots.append(q)
    net = [sheet(0, 0, W, high)]
    for x, y in spots:
        r = size(y) * 1.6; cell = [(-r, -r), (r, -r), (r, r), (-r, r)]
        for a, b in spots:                                  # cut off what is nearer to a neighbour
            dx, dy = (a - x + W / 2) % W - W / 2, (b - y) * flat; half = (dx * dx + dy * dy) / 2
            if half == 0 or half > 2 * r * r: continue
            side = [u * dx + v * dy - half for u, v in cell]; cut = []
            for i, (u, v) in enumerate(cell):
                k = (i + 1) % len(cell); s, t = side[i], side[k]
                if s <= 0: cut.append((u, v))
                if (s < 0) != (t < 0): f = s / (s - t); cut.append((u + (cell[k][0] - u) * f, v + (cell[k][1] - v) * f))
            cell = cut
        cell = [q for i, q in enumerate(cell) if math.dist(q, cell[i - 1]) > r * .16]
        ring = [q for i, (u, v) in enumerate(cell) for q in ((u * .87, v * .87), tuple((m + n) / 2 * .965
            for m, n in zip((u, v), cell[(i + 1) % len(cell)])))]
        for shift in (-W, 0, W):
            if -r < x + shift < W + r: net.append(curve([(x + shift + u, y + v / flat) for u, v in ring][::-1]))
    with p.inside(sheet(0, 0, W, high)):
        p.fill(' '.join(net), [(0, '#FFFFFF', 0), (.25, '#FFFFFF', .14), (.6, '#FFFFFF', .5), (1, '#FFFFFF', .62)])
    p.save('caustics.svg', corner=(0, 0))

def pennants(name='pennants', colours=(RED, '#FFD23F', TURQ, '#8F7BF0')):
    p = Picture(W, 100, origin=(0, 0))
    rope = lambda x: 10 + 26 * (1 - ((x % 480) / 240 - 1) ** 2)
    p.line(path('M', 0, 10, 'C', 160, 45, 320, 45, 480, 10, 'C', 640, 45, 800, 45, 960, 10), '#FFFFFF', 5)
    for i in range(16):
        x = 8 + i * 60; a, b = rope(x + 2), rope(x + 44); c = colours[i % 4]
        flag = polygon([(x + 2, a), (x + 44, b), (x + 23 + (i % 3 - 1) * 3, (a + b) / 2 + 50)], 5)
        p.solid(flag, c, 4, shade=.15)
    p.save(name + '.svg', corner=(0, 0))

def lanterns():
    """Paper lanterns on a string, all alight."""
    p = Picture(W, 190); rope = lambda x: 8 + 44 * (1 - ((x % 480) / 240 - 1) ** 2)
    p.line(path('M', 0, 8, 'C', 160, 66, 320, 66, 480, 8, 'C', 640, 66, 800, 66, 960, 8), '#5A3F9E', 4)
    for i in range(8):
        x = 60 + i * 120; y = rope(x) + 46 + (i % 2) * 8; c = ('#FF7EB8', '#FFC65C', '#6FE3E8', '#B79CFF')[i % 4]; r = (34, 30)[i % 2]
        p.line(path('M', x, rope(x), 'L', x, y - r), '#5A3F9E', 3); p.glow(x, y, r * 2, colour=c, opacity=.6)
        ball = oval(x, y, r, r * (.94, 1.12)[i % 2])
        p.fill(ball, p.gradient([(0, '#FFFBE6'), (.45, lighter(c, .45)), (1, c)], .5, .56, .56, round=True))
        with p.inside(ball):
            for k in (-.62, -.22, .22, .62):
                p.line(path('M', x - r, y + r * k, 'C', x - r * .4, y + r * (k + .16), x + r * .4, y + r * (k + .16), x + r, y + r * k),
                       darker(c, .3), 1.6, .4)
        for s in (-1, 1): p.fill(rounded(x - 11, y + s * r * (.94, 1.12)[i % 2] - 4, 22, 8, 4), darker(c, .45))
    p.save('lanterns.svg', corner=(0, 0))

def boards():
    """Painted boards, behind which the crowd stands: y 0 is their upper edge."""
    p = Picture(W, 92)
    for i, c in enumerate((RED, TURQ, '#FFC531', '#8F7BF0')):
        x = i * 240; p.solid(rounded(x + 2, 2, 236, 96, 12), c, 7, shade=.16)
        for k in range(2):
            p.line(path('M', x + 14, 74 + k * 9, *[v for j in range(4) for v in ('C', x + 32 + j * 52, 60 + k * 9, x + 46 + j * 52,
                88 + k * 9, x + 66 + j * 52, 74 + k * 9)]), '#FFFFFF', 5 - k, .55 - k * .2)
        for k, (dx, r) in enumerate(((48, 15), (120, 22), (192, 15))):
            a, b = x + dx, 36
            if (i + k) % 2: p.fill(star(a, b, r), '#FFFFFF', .92)
            else:
                p.fill(oval(a, b, r), '#FFFFFF', .95)
                for turn in (0, 2.1, 4.2):
                    p.fill(path('M', a, b, 'L', a + math.sin(turn) * r, b - math.cos(turn) * r, 'C', a + math.sin(turn + .4) * r * 1.08,
                                b - math.cos(turn + .4) * r * 1.08, a + math.sin(turn + .7) * r * 1.05, b - math.cos(turn + .7) * r * 1.05,
                                a + math.sin(turn + 1.05) * r, b - math.cos(turn + 1.05) * r, 'Z'), lighter(c, .12))
    p.save('boards.svg', corner=(0, 0))

def disco_ball():
    p = Picture(220, 330, origin=(110, 0)); r, y = 78, 210; ball = oval(0, y, r)
    p.line(path('M', 0, 0, 'L', 0, y - r), '#C9B8F5', 5); p.glow(0, y, 108, colour='#E6C8FF', opacity=.7)
    p.solid(rounded(-13, y - r - 12, 26, 18, 6), '#F6C65C', 4)
    p.fill(ball, p.gradient([(0, '#FFFFFF'), (.4, '#CDB9FF'), (1, '#5C3FB0')], .36, .32, .78, round=True)); rng = random.Random(2)
    with p.inside(ball):
        for i in range(9):
            v = -1 + (i + .5) * 2 / 9; h = math.sqrt(1 - v * v) * r
            a, b = y + r * math.sin((i - 4.5) / 9 * math.pi) + 1.5, y + r * math.sin((i - 3.5) / 9 * math.pi) - 1.5
            for k in range(12):
                u, w = (math.sin((k - 6) / 12 * math.pi), math.sin((k - 5) / 12 * math.pi))
                m = math.cos(math.asin(max(-1, min(1, ((a + b) / 2 - y) / r)))) * r
                p.fill(rounded(u * m + 1.3, a, max(1, (w - u) * m - 2.6), b - a, 2), rng.choice(('#FFFFFF', '#FF9CE0', '#8FE8FF', '#FFE48A',
                    '#C9B4FF', '#9C7DF0')), rng.uniform(.35, .95))
    p.gloss(-54, y - 58, 50, 38, .8)
    for x, z, s in ((-40, y - 40, 17), (46, y + 18, 11)): p.fill(star(x, z, s, .22, 4, 0), '#FFFFFF')
    p.save('disco-ball.svg', hang=(0, 0), centre=(0, y))

def rope():
    """A rope that floats on a line, between two lanes."""
    p = Picture(480, 44, origin=(0, 22))
    p.line(path('M', 0, 0, 'L', 480, 0), '#FFFFFF', 5)
    for i in range(12): p.solid(rounded(3 + i * 40, -12, 34, 24, 11), (RED, '#FFFFFF', '#FFFFFF')[i % 3], 4, shade=.2)
    p.save('rope.svg', corner=(0, 0), goes_on=True)

def board():
    """The score hangs here."""
    p = Picture(460, 190, origin=(230, 0))
    for s in (-1, 1): p.line(path('M', s * 130, -2, 'L', s * 130, 40), '#FFFFFF', 7)
    p.solid(rounded(-214, 30, 428, 146, 40), TURQ, 12); p.fill(rounded(-196, 48, 392, 110, 28), [(0, '#E9FCFF'), (1, '#CFF3FA')])
    for s, c in ((-1, '#FF7EB0'), (1, '#6C8CF5')): p.solid(rounded(s * 104 - 78, 56, 156, 94, 24), c, 7)
    for y in (88, 118): p.fill(oval(0, y, 8), NAVY)
    p.save('board.svg', hang=(0, 0), left=(-104, 103), right=(104, 103))

def start():
    """The near end of the pool: warm stone to walk on, and its wall below the water, which begins at its right side."""
    p = Picture(1500, 560, origin=(1500, 210)); far = -250 * SLANT; top = polygon([(-1500, -208), (far - 6, -208), (0, 40), (-1500, 40)], 3)
    p.fill(rounded(-1500, 40, 1498, 300, 3), [(0, '#C9A0B4'), (.35, '#5F94B8'), (1, '#27A8BA')])
    for row in range(5):
        for i in range(19):
            p.fill(rounded(-1498 + i * 79, 82 + row * 46, 73, 40, 7), ('#FFE6CF', '#8DD0DE', '#FFE6CF')[(i * 5 + row * 3) % 3],
                   .26 - row * .05)
    p.fill(top, [(0, '#F0A79A'), (1, '#FFDDB4')])
    with p.inside(top):
        for i, y in enumerate((-170, -122, -56)): p.line(path('M', -1500, y, 'L', 0, y), '#D08F86', 3 + i, .55)
        for i in range(12): p.line(path('M', -1460 + i * 130 - 125, -208, 'L', -1460 + i * 130, 40), '#D08F86', 4, .4)
        for i in range(5): p.glow(-1300 + i * 290, -90 + i % 2 * 60, 120, 26, '#FFF1D0', .5)
    p.solid(polygon([(far - 44, -204), (far - 8, -204), (4, 40), (-46, 40)], 4), '#FFF3E2', 4)
    p.solid(rounded(-1500, 36, 1506, 40, 10), '#FFF3E2', 8, shade=.2)
    for i in range(37): p.fill(rounded(-1490 + i * 40, 82, 34, 15, 4), mix((TURQ, '#FFD56B', NAVY, '#8DF3EE')[i % 4], '#7A5AA6', .3))
    p.save('start.svg', corner=(0, 0))

def finish():
    """A chequered line of floats across the lanes, as slanted as they are, and the flag at its far end."""
    p = Picture(330, 500, origin=(200, 10)); y = 0          # the anchor lies at the line's far end
    for r in range(16):
        h = 14 + r * 1.75; w = h * 1.5
        for c in range(2):
            p.solid(rounded(y * SLANT - 150 + (c - 1) * w, y, w, h + 1, h * .28), ('#4B3F8F', '#FFFFFF')[(r + c) % 2], 3, shade=.12)
        y += h
    p.save('finish-line.svg', centre=(-150, 0))
    p = Picture(460, 560, origin=(60, 530))
    p.solid(oval(0, 0, 44, 15), '#FFD23F', 6); p.solid(rounded(-12, -500, 24, 500, 11), RED, 6, True)
    p.solid(oval(0, -504, 21), '#FFD23F', 5)
    for i in range(5): p.fill(rounded(-12, -200 + i * 40, 24, 18, 2), '#FFFFFF', .85)
    wave = lambda x: 16 * math.sin(x / 52)
    def row(y): return [(12 + i * 36, y + wave(i * 36)) for i in range(10)]
    flag = path('M', *row(-480)[0], *[v for q in row(-480)[1:] for v in ('L', *q)], *[v for q in row(-270)[::-1] for v in ('L', *q)], 'Z')
    p.fill(flag, p.gradient([(0, '#FFFFFF'), (.5, '#E3E9FA'), (1, '#FFFFFF')], 0, 0, 1, 0))
    with p.inside(flag):
        for r in range(5):
            for c in range(9):
                if (r + c) % 2 == 0:
                    x, y = 12 + c * 36, -480 + r * 42
                    p.fill(path('M', x, y + wave(c * 36), 'L', x + 36, y + wave(c * 36 + 36), 'L', x + 36, y + 42 + wave(c * 36 + 36),
                                'L', x, y + 42 + wave(c * 36), 'Z'), '#5A4BA8')
    p.line(flag, '#FFD23F', 7)
    p.save('flag.svg', foot=(0, 0))

def foam():
    """The wake and the bow wave of somebody who swims to the right. The origin of both pictures is the chest."""
    p = Picture(560, 96, origin=(520, 12))                  # one side of the wake; the game mirrors it for the other one
    for (a, b, c), alpha in (((0, 34, 58), .9), ((14, 50, 78), .35)):
        band = path('M', 4, a * .4, 'C', -90, a, -260, b, -510, c, 'C', -380, b + 16, -300, b + 4, -240, b + 9, 'C', -190, b - 2, -150, b + 4,
                    -110, a + 22, 'C', -70, a + 16, -30, a + 18, 16, a * .4 + 9, 'Z')
        p.fill(band, p.gradient([(0, '#FFFFFF', 0), (.35, '#FFFFFF', alpha * .45), (1, '#FFFFFF', alpha)], 0, 0, 1, 0))
    rng = random.Random(5)
    for i in range(26):
        x = -rng.uniform(10, 440); y = 12 - x * .12 + rng.uniform(-7, 14)
        p.fill(oval(x, y, rng.uniform(3, 8), rng.uniform(2, 4)), '#FFFFFF', .75 + x / 700)
    p.save('wake.svg', centre=(0, 0))
    p = Picture(250, 130, origin=(130, 92))                 # the bow wave: it curls up before the chest and runs off to both sides
    wave = path('M', -110, 12, 'C', -70, -2, -30, -6, 6, -16, 'C', 30, -26, 46, -50, 76, -58, 'C', 70, -44, 76, -34, 92, -34, 'C', 84, -22, 92, -12,
                104, -6, 'C', 88, 18, 30, 26, -20, 24, 'C', -60, 24, -90, 20, -110, 12, 'Z')
    p.fill(wave, p.gradient([(0, '#FFFFFF'), (.55, '#E9FBFF'), (1, '#A9E4F5')], 0, 0, 0, 1), .95)
    p.line(path('M', -70, 12, 'C', -20, 12, 34, 4, 62, -22), '#8FD8EE', 5, .7)
    for x, y, r in ((88, -66, 7), (106, -48, 5), (58, -74, 5), (112, -22, 4), (30, -50, 4)): p.fill(oval(x, y, r), '#FFFFFF', .95)
    p.save('bow-wave.svg', centre=(0, 0))

def bubble():
    """A bubble in white: it takes the colour of its kind."""
    p = Picture(220, 220, origin=(110, 110)); ball = oval(0, 0, 98)
    p.fill(ball, p.gradient([(0, '#FFFFFF', .35), (.62, '#FFFFFF', .5), (.86, '#FFFFFF', .8), (1, '#FFFFFF', 1)], .5, .5, .5, round=True))
    p.line(oval(0, 0, 97), '#FFFFFF', 5, .9); p.gloss(-70, -72, 62, 46, .95); p.fill(oval(52, 56, 14, 9), '#FFFFFF', .7)
    p.save('bubble.svg', centre=(0, 0))

def all_things():
    for draw in (caustics, pennants, lanterns, boards, disco_ball, rope, board, start, finish, foam, bubble): draw()
    pennants('pennants-warm', ('#FF8A5C', '#FFF1D6', '#E85C8A', '#FFC65C'))

"""The pool from close by, at the height of the water: what all games in it share. Run it to draw everything."""
import random, sys
from pathlib import Path
sys.dont_write_bytecode = True
HERE = Path(__file__).resolve().parent
sys.path.append(str(HERE.parent / 'kit'))
from draw import *
ART = HERE.parents[2] / 'assets' / 'art'
W = 960                                                     # how often everything long repeats itself
TURQ, NAVY, POOL, SNOW, STONE, RED = '#25BFC9', '#1E6FB8', '#18B4DE', '#FBFEFF', '#FFF4E2', '#FF6A5B'

def box(x, y, w, h): return path('M', x, y, 'L', x + w, y, 'L', x + w, y + h, 'L', x, y + h, 'Z')

def basin():
    """The far edge, the tiled wall below it, and the ground: y 0 is the top of the edge."""
    p = Picture(W, 660); edge, floor = 46, 360
    p.fill(box(0, edge, W, floor - edge), [(0, '#7FDDEB'), (1, '#46BFDD')])
    tile = p.define('<path id="@" d="%s"/>' % ' '.join(rounded(2 + i * 64, 2, 60, 38, 6) for i in range(15)))
    rng = random.Random(5)
    for row in range(7):
        y = edge + 40 + row * 42
        p.body.append('<use xlink:href="#%s" transform="translate(%d %d)" fill="#FFFFFF" fill-opacity="%s"/>' % (tile, 0, y, num(.3 - row * .03)))
        for _ in range(3): p.fill(rounded(2 + rng.randrange(15) * 64, y + 2, 60, 38, 6), rng.choice(('#FFFFFF', TURQ, '#3AA6DA')), .2)
    for i in range(24):                                     # the mosaic at the water line
        x = i * 40
        p.fill(rounded(x + 3, edge + 4, 34, 15, 4), (TURQ, '#FFD56B', NAVY, '#8DF3EE')[i % 4]); p.fill(rounded(x + 3, edge + 21, 34, 15, 4), ('#8DF3EE', NAVY, TURQ, '#FFFFFF')[i % 4])
    p.fill(box(0, edge, W, 26), [(0, '#1B6F9E', .45), (1, '#1B6F9E', 0)])
    p.fill(box(0, floor, W, 660 - floor), [(0, '#3FB6D8'), (1, '#8BE3EC')])
    for i, y in enumerate((floor + 2, floor + 34, floor + 78, floor + 138, floor + 216)): p.line(path('M', 0, y, 'L', W, y), '#FFFFFF', 2 + i * .9, .42)
    for i in range(12): p.line(path('M', 40 + i * 80, floor, 'L', 40 + i * 80, 660), '#FFFFFF', 3, .2)
    p.fill(box(0, floor - 30, W, 60), [(0, '#146C9C', 0), (.5, '#146C9C', .3), (1, '#146C9C', 0)])
    p.fill(box(0, 0, W, edge), [(0, '#FFFFFF'), (.55, '#F4FCFF'), (1, '#BFE3EE')]); p.fill(box(0, 0, W, 5), '#FFFFFF')
    for i in range(6): p.line(path('M', 80 + i * 160, 5, 'L', 80 + i * 160, edge - 3), '#A8D3E2', 3, .7)
    p.save('basin.svg', corner=(0, 0))

def caustics():
    """The net of light that the waves throw on everything below them."""
    p = Picture(W, 400); rng = random.Random(11); cols, rows, sx, sy = 10, 6, W / 10, 400 / 6
    spot = {(c, r): ((c + (r % 2) * .5 + rng.uniform(-.22, .22)) * sx, (r + rng.uniform(-.2, .2)) * sy) for c in range(cols) for r in range(rows)}
    def at(c, r):                                           # goes on beyond every side
        x, y = spot[c % cols, r % rows]
        return x + c // cols * W, y + r // rows * 400
    cells = []
    for r in range(-1, rows + 1):
        for c in range(-1, cols + 1):
            o = r % 2; x, y = at(c, r)
            ring = [at(c + 1, r), at(c + o, r + 1), at(c + o - 1, r + 1), at(c - 1, r), at(c + o - 1, r - 1), at(c + o, r - 1)]
            corners = [((x + ring[i][0] + ring[i - 1][0]) / 3, (y + ring[i][1] + ring[i - 1][1]) / 3) for i in range(6)]
            cells.append(curve([(round(x + (a - x) * .96), round(y + (b - y) * .96)) for a, b in corners], swing=.7))
    p.line(' '.join(cells), '#FFFFFF', 4, .6)
    p.save('caustics.svg', corner=(0, 0))

def pennants():
    p = Picture(W, 100, origin=(0, 0))
    rope = lambda x: 10 + 26 * (1 - ((x % 480) / 240 - 1) ** 2)
    p.line(path('M', 0, 10, 'C', 160, 45, 320, 45, 480, 10, 'C', 640, 45, 800, 45, 960, 10), '#FFFFFF', 5)
    for i in range(16):
        x = 8 + i * 60; a, b = rope(x + 2), rope(x + 44); c = (RED, '#FFD23F', TURQ, '#8F7BF0')[i % 4]
        flag = polygon([(x + 2, a), (x + 44, b), (x + 23 + (i % 3 - 1) * 3, (a + b) / 2 + 50)], 5)
        p.solid(flag, c, 4, shade=.15)
    p.save('pennants.svg', corner=(0, 0))

def rope():
    """Floats on a line, between two lanes."""
    p = Picture(480, 44, origin=(0, 22))
    p.line(path('M', 0, 0, 'L', 480, 0), '#FFFFFF', 5)
    for i in range(12): p.solid(rounded(3 + i * 40, -12, 34, 24, 11), (RED, '#FFFFFF', '#FFFFFF')[i % 3], 4, shade=.2)
    p.save('rope.svg', corner=(0, 0))

def board():
    """The score hangs here."""
    p = Picture(460, 190, origin=(230, 0))
    for s in (-1, 1): p.line(path('M', s * 130, -2, 'L', s * 130, 40), '#FFFFFF', 7)
    p.solid(rounded(-214, 30, 428, 146, 40), TURQ, 12); p.fill(rounded(-196, 48, 392, 110, 28), [(0, '#E9FCFF'), (1, '#CFF3FA')])
    for s, c in ((-1, '#FF7EB0'), (1, '#6C8CF5')): p.solid(rounded(s * 104 - 78, 56, 156, 94, 24), c, 7)
    for y in (88, 118): p.fill(oval(0, y, 8), NAVY)
    p.save('board.svg', hang=(0, 0), left=(-104, 103), right=(104, 103))

def start():
    """The near end of the pool: stone to walk on, tiles below. The water begins at its right side."""
    p = Picture(1500, 640, origin=(1500, 210)); top = polygon([(-1500, -208), (-70, -208), (0, 40), (-1500, 40)], 3)
    p.fill(rounded(-1500, 40, 1498, 388, 3), [(0, '#BFEFF5'), (1, '#55BFDC')])
    for row in range(8):
        for i in range(19): p.fill(rounded(-1498 + i * 79, 76 + row * 44, 73, 38, 7), (('#FFFFFF', '#8DE7EE', '#FFFFFF')[(i * 5 + row * 3) % 3]), .34 - row * .02)
    p.fill(top, [(0, '#FFEBD0'), (1, '#FFF6E8')])
    with p.inside(top):
        for i, y in enumerate((-170, -122, -56)): p.line(path('M', -1500, y, 'L', 0, y), '#E9C9A4', 3 + i, .6)
        for i in range(9): p.line(path('M', -1400 + i * 170, -200, 'L', -1440 + i * 190, 40), '#E9C9A4', 4, .45)
    p.solid(polygon([(-98, -200), (-66, -200), (4, 40), (-46, 40)], 4), SNOW, 4)
    p.solid(rounded(-1500, 36, 1506, 40, 10), SNOW, 8, shade=.14)
    for i in range(37): p.fill(rounded(-1490 + i * 40, 82, 34, 15, 4), (TURQ, '#FFD56B', NAVY, '#8DF3EE')[i % 4])
    p.save('start.svg', corner=(0, 0))

def finish():
    """A chequered line of floats across the lanes, and the flag at its far end."""
    p = Picture(72, 60)
    for r in range(2):
        for c in range(2): p.solid(rounded(c * 36, r * 30, 36, 30, 8), ('#4B3F8F', '#FFFFFF')[(r + c) % 2], 4, shade=.12)
    p.save('finish-line.svg', corner=(0, 0))
    p = Picture(460, 560, origin=(60, 530))
    p.solid(oval(0, 0, 44, 15), '#FFD23F', 6); p.solid(rounded(-12, -500, 24, 500, 11), RED, 6, True); p.solid(oval(0, -504, 21), '#FFD23F', 5)
    for i in range(5): p.fill(rounded(-12, -200 + i * 40, 24, 18, 2), '#FFFFFF', .85)
    wave = lambda x: 16 * math.sin(x / 52)
    def row(y): return [(12 + i * 36, y + wave(i * 36)) for i in range(10)]
    flag = path('M', *row(-480)[0], *[v for q in row(-480)[1:] for v in ('L', *q)], *[v for q in row(-270)[::-1] for v in ('L', *q)], 'Z')
    p.fill(flag, p.gradient([(0, '#FFFFFF'), (.5, '#E3E9FA'), (1, '#FFFFFF')], 0, 0, 1, 0))
    with p.inside(flag):
        for r in range(5):
            for c in range(9):
                if (r + c) % 2 == 0: x, y = 12 + c * 36, -480 + r * 42; p.fill(path('M', x, y + wave(c * 36), 'L', x + 36, y + wave(c * 36 + 36), 'L', x + 36, y + 42 + wave(c * 36 + 36), 'L', x, y + 42 + wave(c * 36), 'Z'), '#5A4BA8')
    p.line(flag, '#FFD23F', 7)
    p.save('flag.svg', foot=(0, 0))

def bubble():
    """White: it takes the colour of its kind."""
    p = Picture(220, 220, origin=(110, 110)); ball = oval(0, 0, 98)
    p.fill(ball, p.gradient([(0, '#FFFFFF', .35), (.62, '#FFFFFF', .5), (.86, '#FFFFFF', .8), (1, '#FFFFFF', 1)], .5, .5, .5, round=True))
    p.line(oval(0, 0, 97), '#FFFFFF', 5, .9); p.gloss(-70, -72, 62, 46, .95); p.fill(oval(52, 56, 14, 9), '#FFFFFF', .7)
    p.save('bubble.svg', centre=(0, 0))

Picture.folder = ART / 'pool'
for draw in (basin, caustics, pennants, rope, board, start, finish, bubble): draw()
write_pieces()

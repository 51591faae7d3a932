"""Ten patterns for the rake. Each is drawn twice: as furrows, with light and shade, and as white lines that take the colour of the sand."""
from common import *
GAP = 44

def sample(f, n, closed=False): return [f(i / n) for i in range(n if closed else n + 1)], closed

def ring(x, z, r, wave=0, petals=0, turn=0, n=None):
    n = n or max(12, min(40, int(r / 14)))
    if petals: n = petals * 6
    def f(t):
        a = t * 2 * math.pi
        k = 1 + wave * math.cos(petals * a + turn)
        return x + math.sin(a) * r * k, z - math.cos(a) * r * k
    return sample(f, n, True)

def heart_ring(x, z, r):
    def f(t):
        a = t * 2 * math.pi
        return x + r * 1.06 * math.sin(a) ** 3, z - r * (.8 * math.cos(a) - .31 * math.cos(2 * a) - .12 * math.cos(3 * a) - .06 * math.cos(4 * a))
    return sample(f, 26, True)

def star_ring(x, z, r):
    return [(x + math.sin(i * math.pi / 5) * r * (.5 if i % 2 else 1), z - math.cos(i * math.pi / 5) * r * (.5 if i % 2 else 1))
            for i in range(10)], 'star'

MID = (0, 450)
def straight(): return [([(-800, z), (800, z)], False) for z in range(22, 900, GAP)]
def waves(): return [sample(lambda t: (-800 + 1600 * t, z + 30 * math.sin(t * 4 * math.pi)), 16) for z in range(0, 930, GAP)]
def ripples(): return [ring(*MID, r) for r in range(50, 960, GAP)]
def two_drops():
    """Rings around two drops, which meet in the middle."""
    out = []
    for x, s in ((-380, 1), (380, -1)):
        for r in range(44, 620, GAP):
            if r < 380: out.append(ring(x, 450, r)); continue
            a = math.acos(380 / r)
            out.append(sample(lambda t: (x - s * math.cos(a + t * (2 * math.pi - 2 * a)) * -r,
                                         450 + math.sin(a + t * (2 * math.pi - 2 * a)) * r), 24))
    return out
def spiral():
    return [sample(lambda t: (MID[0] + math.sin(t * 2 * math.pi * 18) * 880 * t, MID[1] - math.cos(t * 2 * math.pi * 18) * 880 * t), 400)]

def weave():
    out = []
    for i in range(-3, 3):
        for j in range(4):
            x, z = i * 254, j * 226
            for k in range(1, 6):
                if (i + j) % 2: out.append(([(x + 12, z + k * 38), (x + 242, z + k * 38)], False))
                else: out.append(([(x + k * 42, z + 12), (x + k * 42, z + 214)], False))
    return out
def hearts():
    return [heart_ring(0, 440, r) for r in range(46, 470, 46)] + [heart_ring(x, z, r) for x in (-600, 600) for z in (190, 630)
        for r in range(36, 160, 40)]

def stars(): return [star_ring(0, 470, r) for r in range(60, 1900, 78)]
def blossom(): return [ring(*MID, r, .13, 6) for r in range(46, 1040, 46)]
def scales():
    out = []
    for row in range(-1, 8):
        for i in range(-4, 5):
            x, z = i * 212 + (106 if row % 2 else 0), row * 130 + 120
            for r in (104, 70, 36): out.append(sample(lambda t: (x - math.cos(t * math.pi) * r, z - math.sin(t * math.pi) * r * 1.15), 6))
    return out

ALL = (waves, ripples, hearts, spiral, weave, blossom, stars, scales, two_drops, straight)

def line(points, kind):
    spots = [at(*q) for q in points]
    if kind == 'star': return polygon(spots, 26)
    return path('M', *spots[0], 'L', *spots[1]) if len(spots) == 2 else curve(spots, kind)

def rounder(d): return re.sub(r'-?\d+\.\d+', lambda m: '%d' % round(float(m.group())), d)

def draw_pattern(p, d, colour, furrows=True):
    """Each furrow has its shade at the lower right, and its ridge catches the light."""
    key = p.define('<path id="@" d="%s"/>' % d)
    use = lambda x, y, c, w, o: p.body.append('<use xlink:href="#%s" transform="translate(%s %s)" fill="none" stroke="%s" stroke-width="%s" stroke-linecap="round" stroke-linejoin="round" stroke-opacity="%s"/>' % (key, num(x), num(y), c, num(w), num(o)))
    if not furrows: use(0, 0, colour, 15, 1); return
    for w, o in ((25, .07), (17, .1), (10, .17)): use(3, 5, '#6A3FA0', w, o)
    use(1, 2, '#52308C', 4, .42); use(-2, -9, '#FFFFFF', 13, .26); use(-2, -7, '#FFFEF6', 4.5, .8)

def patterns():
    for n, make in enumerate(ALL):
        d = rounder(' '.join(line(*one) for one in make()))
        for name, furrows in (('line', True), ('colour', False)):
            p = Picture(1440, 700, origin=(720, 230))
            with p.inside(court(-12)): draw_pattern(p, d, '#FFFFFF', furrows)
            p.save('pattern-%d-%s.svg' % (n, name), centre=(0, 120))
        p = Picture(160, 160, origin=(80, 80)); box = rounded(-70, -70, 140, 140, 30)
        p.solid(box, '#F9E2B4', 7)
        with p.inside(rounded(-64, -64, 128, 128, 26)):
            k = {'scales': .34, 'weave': .3, 'spiral': .26}.get(make.__name__, .26)
            flat = lambda q: (q[0] * k, (q[1] - 450) * k)
            near = [(pts, kind) for pts, kind in make() if any(abs(a) < 66 and abs(b) < 66 for a, b in map(flat, pts)) or len(pts) == 2]
            near = near[::2] if make.__name__ in ('straight', 'waves', 'ripples', 'blossom', 'two_drops', 'hearts') else near
            if make.__name__ == 'spiral':
                near = [sample(lambda t: (math.sin(t * 10 * math.pi) * 320 * t, 450 - math.cos(t * 10 * math.pi) * 320 * t), 50)]
            e = rounder(' '.join(polygon([flat(q) for q in pts], 5) if kind == 'star' else path('M', *flat(pts[0]), 'L', *flat(pts[1]))
                                 if len(pts) == 2 else curve([flat(q) for q in pts], kind) for pts, kind in near))
            for x, y, c, w, o in ((1, 2, '#B56F5C', 6, .6), (-.5, -2, '#FFFFFF', 3.5, .95)):
                with p.moved(x, y): p.line(e, c, w, o)
        p.save('pattern-%d.svg' % n, centre=(0, 0))
        if n == len(ALL) - 1: card(n, e)

def card(n, furrows):
    """A little garden with its rake, for cards: a square's outline tells nothing."""
    p = Picture(160, 160, origin=(80, 80))
    p.solid(oval(0, 46, 76, 31), '#B9724A', 8); sand = oval(0, 41, 66, 23); p.fill(sand, '#F9E2B4')
    with p.inside(sand), p.moved(0, 41, 0, .56):
        for y, c, w, o in ((2, '#B56F5C', 6, .6), (-2, '#FFFFFF', 3.5, .95)):
            with p.moved(0, y): p.line(furrows, c, w, o)
    with p.moved(-12, -4, 14, .32):
        p.rod(path('M', 0, -26, 'L', 60, -224), 34, OAK)
        for i in range(5): p.solid(taper(-104 + i * 52, -20, 26, 16, 64, 6), '#F3BE8C', 5, True)
        p.solid(polygon([(-150, -56), (150, -56), (156, 4), (-156, 4)], 16), '#C9805A', 12)
    p.save('card-%d.svg' % n, centre=(0, 0))

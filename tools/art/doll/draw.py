"""Paths, gradients and SVG files. Everything that is drawn goes through here."""
import contextlib, copy, json, math, os, re

HERE = os.path.dirname(os.path.abspath(__file__))
DOLL = os.path.normpath(HERE + '/../../../assets/art/doll')
K = 0.5523


def f(v):
    s = ('%.1f' % v).rstrip('0').rstrip('.')
    return '0' if s in ('-0', '') else s


class P:
    """path: list of ('M',x,y),('C',6),('L',x,y),('Z',)"""

    def __init__(s, segs):
        s.segs = segs

    def t(s, fn):
        o = []
        for g in s.segs:
            c = g[1:]
            r = []
            for i in range(0, len(c), 2):
                r += fn(c[i], c[i + 1])
            o.append((g[0], *r))
        return P(o)

    def mv(s, dx, dy):
        return s.t(lambda x, y: (x + dx, y + dy))

    def mx(s):
        return s.t(lambda x, y: (-x, y))

    def sc(s, kx, ky=None, cx=0, cy=0):
        ky = kx if ky is None else ky
        return s.t(lambda x, y: (cx + (x - cx) * kx, cy + (y - cy) * ky))

    def rot(s, a, cx=0, cy=0):
        a = math.radians(a)
        c, n = math.cos(a), math.sin(a)
        return s.t(lambda x, y: (cx + (x - cx) * c - (y - cy) * n, cy + (x - cx) * n + (y - cy) * c))

    def __add__(s, o):
        return P(s.segs + o.segs)

    def d(s):
        return ''.join(g[0] + ' '.join(f(v) for v in g[1:]) for g in s.segs)

    def pts(s):
        o = []
        cur = (0, 0)
        for g in s.segs:
            if g[0] in 'ML':
                cur = (g[1], g[2])
                o.append(cur)
            elif g[0] == 'C':
                a, b, c, d = cur, (g[1], g[2]), (g[3], g[4]), (g[5], g[6])
                for i in range(1, 13):
                    t = i / 12
                    u = 1 - t
                    o.append(tuple(u * u * u * a[k] + 3 * u * u * t * b[k] + 3 * u * t * t * c[k] + t * t * t * d[k] for k in (0, 1)))
                cur = d
        return o


def raw(d):
    o = []
    for m in re.finditer(r'([MLCZ])([^MLCZ]*)', d):
        n = [float(v) for v in re.findall(r'-?[\d.]+', m[2])]
        c = m[1]
        if c == 'Z':
            o.append(('Z',))
            continue
        k = 6 if c == 'C' else 2
        for i in range(0, len(n), k):
            o.append((c if i == 0 or c != 'M' else 'L', *n[i : i + k]))
    return P(o)


def xy(text):
    """'10,-4 0,8c' -> [(10,-4),(0,8,'c')]; c makes a corner"""
    num = lambda v: float(v) if '.' in v else int(v)
    return [tuple(map(num, w.rstrip('c').split(','))) + (('c',) if w[-1] == 'c' else ()) for w in text.split()] if isinstance(text,
        str) else text


def sm(pts, closed=True, k=0.37):
    """smooth curve through points; a third element 'c' makes a corner"""
    pts = xy(pts)
    n = len(pts)
    q = [(p[0], p[1]) for p in pts]
    cor = [len(p) > 2 for p in pts]

    def tan(i):
        if not closed and i in (0, n - 1):
            return None
        a, b = q[(i - 1) % n], q[(i + 1) % n]
        # weight the direction by the nearer neighbour
        c = q[i]
        d1 = math.hypot(c[0] - a[0], c[1] - a[1]) or 1
        d2 = math.hypot(b[0] - c[0], b[1] - c[1]) or 1
        vx = (c[0] - a[0]) / d1 * d2 + (b[0] - c[0]) / d2 * d1
        vy = (c[1] - a[1]) / d1 * d2 + (b[1] - c[1]) / d2 * d1
        l = math.hypot(vx, vy) or 1
        return vx / l, vy / l

    T = [None if cor[i] else tan(i) for i in range(n)]
    o = [('M', *q[0])]
    for i in range(n if closed else n - 1):
        j = (i + 1) % n
        a, b = q[i], q[j]
        L = math.hypot(b[0] - a[0], b[1] - a[1]) * k

        def end(T_, fr, to, sg):
            if T_:
                return fr[0] + sg * T_[0] * L, fr[1] + sg * T_[1] * L
            return None

        c1 = end(T[i], a, b, 1)
        c2 = end(T[j], b, a, -1)
        if c1 is None and c2 is None:
            c1 = (a[0] + (b[0] - a[0]) / 3, a[1] + (b[1] - a[1]) / 3)
            c2 = (b[0] - (b[0] - a[0]) / 3, b[1] - (b[1] - a[1]) / 3)
        elif c1 is None:
            c1 = (a[0] + (c2[0] - a[0]) * 0.45, a[1] + (c2[1] - a[1]) * 0.45)
        elif c2 is None:
            c2 = (b[0] + (c1[0] - b[0]) * 0.45, b[1] + (c1[1] - b[1]) * 0.45)
        o.append(('C', *c1, *c2, *b))
    if closed:
        o.append(('Z',))
    return P(o)


def ell(cx, cy, rx, ry=None, rot=0):
    ry = rx if ry is None else ry
    p = P(
        [
            ('M', -rx, 0),
            ('C', -rx, -K * ry, -K * rx, -ry, 0, -ry),
            ('C', K * rx, -ry, rx, -K * ry, rx, 0),
            ('C', rx, K * ry, K * rx, ry, 0, ry),
            ('C', -K * rx, ry, -rx, K * ry, -rx, 0),
            ('Z',),
        ]
    )
    return (p.rot(rot) if rot else p).mv(cx, cy)


def box(x0, y0, x1, y1, r=12):
    """rounded rectangle"""
    k = r * (1 - K)
    return P(
        [
            ('M', x0 + r, y0),
            ('L', x1 - r, y0),
            ('C', x1 - k, y0, x1, y0 + k, x1, y0 + r),
            ('L', x1, y1 - r),
            ('C', x1, y1 - k, x1 - k, y1, x1 - r, y1),
            ('L', x0 + r, y1),
            ('C', x0 + k, y1, x0, y1 - k, x0, y1 - r),
            ('L', x0, y0 + r),
            ('C', x0, y0 + k, x0 + k, y0, x0 + r, y0),
            ('Z',),
        ]
    )


def limb(L, r0, r1, bl=0, br=0, m=0.45):
    """limb from (0,0) down to (0,L), round ends about both joints, belly left/right"""
    a = L * m
    return P(
        [
            ('M', -r0, 0),
            ('C', -r0, -K * r0, -K * r0, -r0, 0, -r0),
            ('C', K * r0, -r0, r0, -K * r0, r0, 0),
            ('C', r0 + br, a * 0.6, r1 + br * 1.3, L * 0.55, r1, L),
            ('C', r1, L + K * r1, K * r1, L + r1, 0, L + r1),
            ('C', -K * r1, L + r1, -r1, L + K * r1, -r1, L),
            ('C', -r1 - bl * 1.3, L * 0.55, -r0 - bl, a * 0.6, -r0, 0),
            ('Z',),
        ]
    )


def line(pts, w, k=0.37):
    """tapered stroke through points; w = width at each point"""
    pts = xy(pts)
    n = len(pts)
    # densify through smooth curve
    l = []
    r = []
    for i in range(n):
        a = pts[max(0, i - 1)]
        b = pts[min(n - 1, i + 1)]
        dx, dy = b[0] - a[0], b[1] - a[1]
        m = math.hypot(dx, dy) or 1
        nx, ny = -dy / m, dx / m
        h = w[i] / 2
        l.append((pts[i][0] + nx * h, pts[i][1] + ny * h))
        r.append((pts[i][0] - nx * h, pts[i][1] - ny * h))

    def endcap(i, j):
        a, b = pts[i], pts[j]
        m = math.hypot(a[0] - b[0], a[1] - b[1]) or 1
        h = w[i] / 2
        return (a[0] + (a[0] - b[0]) / m * h, a[1] + (a[1] - b[1]) / m * h)

    o = []
    s = (pts[0][0], pts[0][1], 'c') if w[0] < 1.2 else endcap(0, 1)
    e = (pts[-1][0], pts[-1][1], 'c') if w[-1] < 1.2 else endcap(n - 1, n - 2)
    L = l[1:] if w[0] < 1.2 else l
    R = r[1:] if w[0] < 1.2 else r
    L = L[:-1] if w[-1] < 1.2 else L
    R = R[:-1] if w[-1] < 1.2 else R
    return sm([s] + L + [e] + R[::-1], True, k)


def mix(a, b, t):
    A = [int(a[i : i + 2], 16) for i in (1, 3, 5)]
    B = [int(b[i : i + 2], 16) for i in (1, 3, 5)]
    return '#%02X%02X%02X' % tuple(round(x + (y - x) * t) for x, y in zip(A, B))


class Pic:
    """one SVG file: call put (flat), lin, rad, glow; then save(). F mirrors, O moves the origin to a joint"""

    F = False
    O = (0, 0)
    THING = False  # True while things in the hair are drawn, such as a ribbon or a bead

    def __init__(s):
        s.defs = []
        s.body = []
        s.things = set()
        s.box = [1e9, 1e9, -1e9, -1e9]
        s.n = 0
        s.clips = None

    def grow(s, p):
        for x, y in p.pts():
            s.box = [min(s.box[0], x), min(s.box[1], y), max(s.box[2], x), max(s.box[3], y)]

    def _st(s, st):
        o = ''
        for q in st:
            o += f'<stop offset="{f(q[0]*100)}%" stop-color="{q[1]}"' + (f' stop-opacity="{q[2]:g}"' if len(q) > 2 else '') + '/>'
        return o

    def put(s, p, fill, op=1, clip=None):
        if Pic.F:
            p = p.mx()
        p = p.mv(-Pic.O[0], -Pic.O[1])
        if not clip:
            s.grow(p)
        if Pic.THING:
            s.things.add(len(s.body))
        s.body.append(f'<path d="{p.d()}" fill="{fill}"' + (f' opacity="{op:g}"' if op != 1 else '') + (f' clip-path="url(#{clip})"' if clip
            else '') + '/>')
        return s

    def id(s):
        s.n += 1
        return 'g%d' % s.n

    def lin(s, p, x1, y1, x2, y2, st, op=1, clip=None):
        if Pic.F:
            x1, x2 = -x1, -x2
        x1 -= Pic.O[0]
        x2 -= Pic.O[0]
        y1 -= Pic.O[1]
        y2 -= Pic.O[1]
        i = s.id()
        s.defs.append(
            f'<linearGradient id="{i}" gradientUnits="userSpaceOnUse" x1="{f(x1)}" y1="{f(y1)}" x2="{f(x2)}" y2="{f(y2)}">{s._st(st)}</linearGradient>'
        )
        return s.put(p, f'url(#{i})', op, clip)

    def rad(s, p, cx, cy, rx, ry, st, rot=0, op=1, clip=None):
        if Pic.F:
            cx, rot = -cx, -rot
        cx -= Pic.O[0]
        cy -= Pic.O[1]
        i = s.id()
        tr = f'translate({f(cx)} {f(cy)})' + (f' rotate({f(rot)})' if rot else '') + f' scale({f(rx)} {f(ry)})'
        s.defs.append(f'<radialGradient id="{i}" gradientUnits="userSpaceOnUse" cx="0" cy="0" r="1" gradientTransform="{tr}">{s._st(st)}</radialGradient>')
        return s.put(p, f'url(#{i})', op, clip)

    def clip(s, p):
        if Pic.F:
            p = p.mx()
        p = p.mv(-Pic.O[0], -Pic.O[1])
        i = 'c' + s.id()
        s.defs.append(f'<clipPath id="{i}"><path d="{p.d()}"/></clipPath>')
        return i

    def glow(s, p, cx, cy, rx, ry, col, a, rot=0, clip=None, mid=0.5):
        return s.rad(p, cx, cy, rx, ry, [(0, col, a), (mid, col, a * 0.55), (1, col, 0)], rot, 1, clip)

    def only(s, things):
        """the same picture with nothing but its things, or without them; None if that is empty"""
        q = copy.copy(s)
        q.body = [b for i, b in enumerate(s.body) if (i in s.things) == things]
        used = set(re.findall(r'#(\w+)', ''.join(q.body)))
        q.defs = [d for d in s.defs if re.search(r'id="(\w+)"', d)[1] in used]
        return q if q.body else None

    def save(s, path):
        x0, y0 = math.floor(s.box[0] - 2), math.floor(s.box[1] - 2)
        x1, y1 = math.ceil(s.box[2] + 2), math.ceil(s.box[3] + 2)
        os.makedirs(os.path.dirname(path), exist_ok=True)
        open(path, 'w').write(
            f'<svg xmlns="http://www.w3.org/2000/svg" viewBox="{x0} {y0} {x1-x0} {y1-y0}" width="{x1-x0}" height="{y1-y0}">\n'
            + ('<defs>\n' + '\n'.join(s.defs) + '\n</defs>\n' if s.defs else '')
            + '\n'.join(s.body)
            + '\n</svg>\n'
        )
        return [-x0, -y0], [x1 - x0, y1 - y0]


PICTURES = {'3_4': {}, 'front': {}}


def save(pic, view, name):
    """writes parts/VIEW/NAME.svg and notes its size and pivot for skeleton.json"""
    if not pic.body:
        return
    pivot, size = pic.save(f'{DOLL}/parts/{view}/{name}.svg')
    PICTURES[view][name] = {'pivot': pivot, 'size': size}


def save_arm(pic, view, name, side, end='raised'):
    """
    Writes an upper arm or its sleeve. From the front the clothes cover its shoulder. The rest of it is then written once more, for the
    times when it lies in front of them: with a long sleeve always, else while the arm is raised.
    """
    save(pic, view, f'{name}_{side}')
    if view == 'front':
        m = -1 if side == 'far' and not Pic.F else 1
        y = -10 if 'arm' in name else -14  # no skin shows beside the sleeve
        part = copy.copy(pic)
        clip = part.clip(P([('M', -40 * m, y), ('L', 40 * m, y + 59), ('L', 40 * m, 140), ('L', -40 * m, 140), ('Z',)]))
        part.body = [f'<g clip-path="url(#{clip})">', *pic.body, '</g>']
        save(part, view, f'{name}_{side}_{end}')


def thing(draw):
    """marks a function that draws a ribbon or a flower: dyes leave it as it is"""

    def marked(*a, **k):
        before, Pic.THING = Pic.THING, True
        try:
            return draw(*a, **k)
        finally:
            Pic.THING = before

    return marked


@contextlib.contextmanager
def origin(x, y):
    """draw in the coordinates of the head or torso; the file's 0,0 is the bone's joint at x,y"""
    Pic.O = (x, y)
    try:
        yield
    finally:
        Pic.O = (0, 0)


@contextlib.contextmanager
def mirrored(on=True):
    """the far limb of the front view is the near one seen in a mirror"""
    Pic.F = on
    try:
        yield
    finally:
        Pic.F = False


def sym(half):
    """whole outline from its right half, listed from top to bottom"""
    half = xy(half)
    return half + [(-p[0], *p[1:]) for p in half[::-1] if abs(p[0]) > 0.01]


def ramp(base, light=0.42, dark=0.42):
    """(base, light, shade) of one colour: light leans to cream, shade to violet"""
    return base, mix(base, '#FFF3DC', light), mix(base, '#5B1668', dark)


def hole(p):
    """the same outline the other way round: adding it to a path cuts a hole"""
    ends = [(g[-2], g[-1]) for g in p.segs if g[0] != 'Z']
    c = [g for g in p.segs if g[0] == 'C']
    return P([('M', *ends[-1])] + [('C', g[3], g[4], g[1], g[2], *ends[i]) for i, g in reversed(list(enumerate(c)))] + [('Z',)])


def area(p):
    a = p.pts()
    return sum(u[0] * v[1] - v[0] * u[1] for u, v in zip(a, a[1:] + a[:1]))


def minus(p, *holes):
    """p with holes cut out"""
    a = area(p)
    out = p
    for h in holes:
        out = out + (hole(h) if area(h) * a > 0 else h)
    return out


def bar(pts, w):
    """a long stripe of even width w through points, with round ends"""
    pts = xy(pts)
    n = len(pts)
    L = []
    R = []
    for i in range(n):
        a, b = pts[max(0, i - 1)], pts[min(n - 1, i + 1)]
        dx, dy = b[0] - a[0], b[1] - a[1]
        m = math.hypot(dx, dy) or 1
        L.append((pts[i][0] - dy / m * w / 2, pts[i][1] + dx / m * w / 2))
        R.append((pts[i][0] + dy / m * w / 2, pts[i][1] - dx / m * w / 2))

    def cap(a, b):
        m = math.hypot(a[0] - b[0], a[1] - b[1]) or 1
        ux, uy = (a[0] - b[0]) / m * w * 0.62, (a[1] - b[1]) / m * w * 0.62
        return ux, uy

    l, r = sm(L, False).segs, sm(R[::-1], False).segs
    ux, uy = cap(pts[-1], pts[-2])
    vx, vy = cap(pts[0], pts[1])
    return P(
        l
        + [('C', L[-1][0] + ux, L[-1][1] + uy, R[-1][0] + ux, R[-1][1] + uy, *R[-1])]
        + r[1:]
        + [('C', R[0][0] + vx, R[0][1] + vy, L[0][0] + vx, L[0][1] + vy, *L[0]), ('Z',)]
    )


def star(cx, cy, r, n=5, k=0.52):
    return sm(
        [
            (
                cx + math.cos(-math.pi / 2 + i * math.pi / n) * (r if i % 2 == 0 else r * k),
                cy + math.sin(-math.pi / 2 + i * math.pi / n) * (r if i % 2 == 0 else r * k),
            )
            for i in range(2 * n)
        ],
        True,
        0.2,
    )


def heart(cx, cy, r):
    return sm("0,-.55c .32,-.86 .78,-.82 1,-.36 .78,.18 .36,.62 0,.92c -.36,.62 -.78,.18 -1,-.36 -.78,-.82 -.32,-.86").sc(r).mv(cx, cy)


@thing
def flower(q, cx, cy, r, col='#FFFFFF', mid='#FFD04F', n=5, op=1, clip=None):
    for i in range(n):
        q.put(ell(0, -r * 0.62, r * 0.42, r * 0.5).rot(360 / n * i).mv(cx, cy), col, op, clip)
    q.put(ell(cx, cy, r * 0.32), mid, op, clip)


@thing
def bow(q, cx, cy, r, c, a=0, clip=None):
    """a ribbon bow"""

    def T(p):
        return p.sc(r / 20).rot(a).mv(cx, cy)

    for m in (1, -1):
        w = T(sm("0,-4 12,-16 25,-14 27,0 24,13 12,13 0,4").sc(m, 1))
        q.lin(w, cx - r, cy - r, cx + r, cy + r, [(0, c[1]), (0.5, c[0]), (1, c[2])], clip=clip)
        q.put(T(line([(3 * m, 0), (11 * m, -3), (18 * m, -4)], [1, 3.4, 1])), c[2], 0.5, clip)
    k = T(sm("-6,-6 0,-8 6,-6 7,0 6,6 0,8 -6,6 -7,0"))
    q.rad(k, cx - r * 0.1, cy - r * 0.15, r * 0.5, r * 0.5, [(0, c[1]), (1, c[0])], clip=clip)

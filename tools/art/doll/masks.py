"""
Face paint, and the cream of the make-up room. Paint lies where every hairstyle leaves the face free: on the cheeks, around the mouth and
between the eyes. It is drawn once, as seen from the front, and turned with the head.
"""
from draw import *
from body import EYE, H34, HF, eyes_at, place

FACE = {'3_4': H34, 'front': HF}


def round_the_head(x):
    """where a point of the face lies when the head is turned a little"""
    return 41 + 0.85 * x - (0.0016 * x * x if x > 0 else x * x * (0.003 - 3.2e-7 * x * x))


class Paint(Pic):
    def __init__(s, view):
        super().__init__()
        s.at = round_the_head if view == '3_4' else lambda x: x

    def put(s, p, fill, op=1, clip=None):
        return super().put(p.t(lambda x, y: (s.at(x), y)), fill, op, clip)

    def lin(s, p, x1, y1, x2, y2, st, op=1, clip=None):
        return super().lin(p, s.at(x1), y1, s.at(x2), y2, st, op, clip)

    def rad(s, p, cx, cy, rx, ry, st, rot=0, op=1, clip=None):
        return super().rad(p, s.at(cx), cy, (s.at(cx + rx) - s.at(cx - rx)) / 2, ry, st, rot, op, clip)


def both(p):
    """a shape on the right, and its mirror picture on the left"""
    return p, p.mx()


def rimmed(q, p, w, rim):
    """a light edge below a shape, so that it shows on every skin"""
    pts = p.pts()
    w = w if area(p) > 0 else -w
    edge = []
    for (ax, ay), (x, y), (bx, by) in zip(pts[-2:] + pts, pts, pts[1:] + pts[1:2]):
        d = math.hypot(bx - ax, by - ay) or 1
        edge.append((x + (by - ay) / d * w, y - (bx - ax) / d * w))
    q.put(P([('M', *edge[0]), *[('L', *e) for e in edge[1:]], ('Z',)]), rim)


def hearts(q):
    for m in (-1, 1):
        for x, y, r, turn in ((62, -36, 23, 10), (86, -66, 8.5, 22), (33, -55, 8, -16)):
            x, turn, pink = m * x, m * turn, r > 10
            q.put(heart(0, 0, r + 2.6).rot(turn).mv(x, y), '#FFFFFF' if pink else '#FF6FAB')
            q.lin(heart(0, 0, r).rot(turn).mv(x, y), x - r, y - r, x + r, y + r,
                  [(0, '#FF9CC8'), (0.45, '#FF5398'), (1, '#E42F7C')] if pink else [(0, '#FFFFFF'), (1, '#FFE3F0')])
            if pink: q.put(ell(-r * 0.42, -r * 0.36, r * 0.24, r * 0.15, -30).rot(turn).mv(x, y), '#FFFFFF', 0.85)
    q.put(heart(0, -106, 15), '#FFFFFF')
    q.lin(heart(0, -106, 12.5), -12, -118, 12, -94, [(0, '#FF9CC8'), (0.45, '#FF5398'), (1, '#E42F7C')])
    for y in (-129, -83): q.put(ell(0, y, 3.6), '#FF6FAB')


def hero(q):
    """the only one that goes round the eyes"""
    p = sm(sym("0,-117 26,-131 54,-135 77,-128 88,-110 89,-88 86,-64 78,-38c 62,-47 40,-47 18,-56 0,-68"))
    eyes = [place(sm(EYE), e).sc(1.13, 1.13, e[0], e[1]) for e in eyes_at('front')]
    q.put(minus(p, *eyes), '#C9A8FF')
    q.lin(minus(p.sc(0.97, 0.94, 0, -95), *eyes), 0, -134, 0, -52, [(0, '#9A68F5'), (0.5, '#7443DC'), (1, '#4E2AAE')])
    q.put(star(0, -97, 19), '#7A3FD0')
    q.lin(star(0, -97, 16.5), -17, -115, 17, -81, [(0, '#FFF0A0'), (1, '#FFBE2E')])


def stripe(q, x, y, length, w, turn):
    """a tiger's stripe, pointed at both ends"""
    p = sm([(0, 0, 'c'), (w / 2, length * 0.4), (0, length, 'c'), (-w / 2, length * 0.4)]).rot(turn).mv(x, y)
    q.lin(p, x, y, x, y + length, [(0, '#FFAE33'), (1, '#F06A12')])


def cat(q):
    stripe(q, 0, -137, 50, 11, 0)
    for m in (-1, 1):
        stripe(q, m * 14, -134, 38, 9, m * 8)
        for pts in ("46,-44 70,-53 93,-64", "47,-34 72,-36 95,-40", "44,-24 66,-19 85,-14"):
            for w, c in ((9, '#F07A1A'), (4.4, '#FFFFFF')): q.put(line([(m * x, y) for x, y in xy(pts)], [w, w * 0.9, 1]), c)
    muzzle(q, '#F9B979', '#8A452A')
    nose(q)


def muzzle(q, rim, dots):
    for more, c in ((2.2, rim), (0, '#FFFFFF')):
        for m in (-1, 1): q.put(ell(m * 21, -36, 26 + more, 17 + more), c)
    for m in (-1, 1):
        for x, y in ((17, -42), (28, -39), (37, -33)): q.put(ell(m * x, y, 2.4), dots)


def nose(q):
    x = 6 if q.at(0) else 0  # it stands out from a turned face
    q.lin(sm("-16,-61 0,-66 16,-61 9,-50 0,-44c -9,-50").mv(x, 0), 0, -66, 0, -45, [(0, '#FF8FBA'), (1, '#EC4585')])
    q.put(ell(x - 5, -59, 4, 2, -12), '#FFFFFF', 0.8)


def butterfly(q):
    lower = sm("9,-62c 30,-50 54,-42 80,-38c 86,-24 76,-8 60,-5 46,-8 40,-20 34,-36")
    upper = sm("6,-76c 20,-70 36,-57 54,-54 76,-62 94,-82c 97,-64 93,-44 79,-37 56,-39 26,-50")
    for p, rim, low, high, dark in ((lower, '#FFFFFF', '#FF4F9A', '#FFB0D4', '#B01E6C'), (upper, '#FFFFFF', '#23B7C9', '#8CF5DC', '#1B5FC0')):
        for m, side in zip((1, -1), both(p)):
            rimmed(q, side, 2.4, rim)
            q.put(side, dark)
            inner = side.sc(0.86, 0.8, m * 14, -62 if p is upper else -48)
            q.lin(inner, m * 10, 0, m * 80, 0, [(0, high), (1, low)])
    for m in (-1, 1):
        for x, y, r in ((90, -66, 3.4), (86, -53, 3.4), (78, -44, 3), (77, -23, 3.4), (68, -12, 3.4), (56, -10, 2.8)):
            q.put(ell(m * x, y, r), '#FFFFFF')
        q.put(line([(0, -104), (m * 5, -122), (m * 15, -131)], [3.5, 3.5, 3]), '#F5A623')
        q.put(ell(m * 16, -131, 4.5), '#F5A623')
    q.lin(sm("0,-113 7.5,-102 6,-84 0,-60 -6,-84 -7.5,-102"), 0, -112, 0, -62, [(0, '#FFE27A'), (1, '#F59A23')])
    for y in (-96, -86, -76): q.put(line([(-6, y), (0, y + 1.5), (6, y)], [1, 2.4, 1]), '#C46A12')


def bunny(q):
    for m in (-1, 1):
        for pts in ("46,-44 70,-53 90,-58", "47,-34 72,-35 92,-36"):
            for w, c in ((8, '#FF8FBA'), (4, '#FFFFFF')): q.put(line([(m * x, y) for x, y in xy(pts)], [w, w * 0.9, 1]), c)
        q.put(box(m * 6.4 - 7.6, -24, m * 6.4 + 7.6, 3, 5), '#F3AFCB')
    muzzle(q, '#F3AFCB', '#FF7FB0')
    for m in (-1, 1): q.put(box(m * 6.4 - 5.6, -24, m * 6.4 + 5.6, 1, 4), '#FFFFFF')
    nose(q)


def sun(q):
    """the sun on one cheek, the sea on the other, and a flower between the eyes"""
    for r, c in ((2.4, '#FFFFFF'), (0, '#FF6FA6')):
        for a in range(0, 360, 72): q.put(ell(0, -10, 6.6 + r, 8.4 + r).rot(a).mv(0, -106), c)
    for a in range(0, 360, 72): q.put(ell(0, -9, 2.6, 5).rot(a).mv(0, -106), '#FFC2DA')
    q.put(ell(0, -106, 5), '#FFD83A')
    x, y = 63, -32
    q.put(star(x, y, 30, 10, 0.68), '#FFFFFF')
    q.lin(star(x, y, 27, 10, 0.66), x, y - 27, x, y + 27, [(0, '#FFB23A'), (1, '#F4741F')])
    q.rad(ell(x, y, 15.5), x - 4, y - 5, 20, 20, [(0, '#FFF6A8'), (0.6, '#FFD83A'), (1, '#FFC021')])
    for more, colours in ((4.5, ['#FFFFFF'] * 3), (0, ('#5CC4F5', '#2F8FEA', '#1FB8B0'))):
        for j, c in enumerate(colours):
            top, ends = -50 + j * 15, ((-91, -33), (-92, -33), (-86, -38))[j]
            step = (ends[1] - ends[0]) / 4
            q.put(line([(ends[0] + step * k, top + (0, -8, 1, -8, -1)[k]) for k in range(5)],
                       [3 + more, 9 + more, 9 + more, 9 + more, 3 + more]), c)


def bat(q):
    wing = sm("6,-94c 22,-68 40,-56 56,-54 76,-62 95,-83c 95,-66 93,-48 88,-32c 84,-41 76,-41 68,-26c 60,-39 50,-41 42,-35c 32,-50 20,-56 8,-64")
    for p in both(wing):
        rimmed(q, p, 2.4, '#D9C6FF')
        q.lin(p, 0, -90, 0, -30, [(0, '#8A62DC'), (1, '#43237E')])
    for m in (-1, 1):
        for pts in ("28,-59 38,-50 42,-39", "36,-57 56,-46 67,-31", "46,-54 72,-49 87,-37"):
            q.put(line([(m * x, y) for x, y in xy(pts)], [1, 2.4, 1]), '#B79CF5', 0.8)
        q.put(sm([(m * 3, -108, 'c'), (m * 11, -134, 'c'), (m * 18, -102, 'c')]), '#6A43BC')
        q.put(sm([(m * 8, -110, 'c'), (m * 11, -125, 'c'), (m * 14, -106, 'c')]), '#E38FD0')
    q.rad(ell(0, -92, 19, 20), -5, -98, 24, 26, [(0, '#A986F0'), (0.6, '#7550C4'), (1, '#4E2C92')])
    for m in (-1, 1):
        q.put(ell(m * 7.4, -95, 6, 7), '#FFFFFF')
        q.put(ell(m * 6.4, -94, 3.4, 4.4), '#2C1440')
        q.put(sm([(m * 1.6, -84, 'c'), (m * 7, -85, 'c'), (m * 4.3, -77, 'c')]), '#FFFFFF')


def snow(q):
    def flake(x, y, r, w):
        for more, c in ((3.6, '#4AA3EE'), (0, '#FFFFFF')):
            for a in range(0, 360, 60):
                arms = [[(0, 0), (0, -r)]] + [[(0, -r * 0.5), (m * r * 0.3, -r * 0.82)] for m in (-1, 1)] * (r > 12)
                for arm in arms: q.put(bar(arm, w + more).rot(a + 10).mv(x, y), c)

    for m in (-1, 1):
        flake(m * 63, -34, 24, 3.6)
        flake(m * 88, -70, 7.5, 2.6)
        for x, y, r in ((34, -58, 4), (94, -50, 2.6)): q.put(ell(m * x, y, r), '#8FD3FF')
    flake(0, -105, 15, 3)
    for y, r in ((-130, 3.5), (-81, 3.5)): q.put(ell(0, y, r), '#8FD3FF')


MASKS = {'1': hearts, '2': hero, '3': cat, '4': butterfly, 'est_0': bunny, 'sum_0': sun, 'hw_0': bat, 'wh_0': snow}


def cream(q, view):
    p = (
        sm("30,-186 84,-172 112,-138 112,-104 116,-72 102,-34 72,-2 36,8 2,-2 -28,-24 -46,-64 -48,-112 -32,-156 -4,-180")
        if view == '3_4'
        else sm(sym("0,-186 60,-178 102,-144 110,-92 94,-40 58,-4 0,8"))
    )
    eyes = [place(sm(EYE), e).sc(1.3, 1.24, e[0], e[1]) for e in eyes_at(view)]
    p = minus(p, *eyes, ell(42 if view == '3_4' else 0, -22, 33, 14.5))
    q.lin(p, -60, -180, 100, 0, [(0, '#E4FFD0'), (0.5, '#A9E88A'), (1, '#6CC46A')], 0.96)
    for a in (
        (xy("-24,-150 6,-168 40,-172"), xy("60,-158 80,-152 94,-138"), xy("-30,-40 -12,-20 10,-10"))
        if view == '3_4'
        else (xy("-70,-150 -30,-168 10,-170"), xy("46,-160 74,-146 88,-124"), xy("-80,-44 -60,-20 -36,-8"))
    ):
        q.put(line(a, [1, 6, 1]), '#FFFFFF', 0.55)


def draw(view):
    q = Pic()
    cream(q, view)
    save_on(q, view, '0', sm(FACE[view]))
    for name, mask in MASKS.items():
        q = Paint(view)
        mask(q)
        save_on(q, view, name, minus(sm(FACE[view]), *[place(sm(EYE), e).sc(1.07, 1.07, e[0], e[1]) for e in eyes_at(view)]))


def save_on(q, view, name, skin):
    """paint ends where the skin does"""
    q.body = [f'<g clip-path="url(#{q.clip(skin)})">', *q.body, '</g>']
    save(q, view, f'mask/mask_{name}')

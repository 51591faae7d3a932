"""Eye make-up: shadow, a drawn line and mascara. Each is drawn for eyes that are open, closed or smiling. And its pictures for the
panels."""
import body
from body import EYE, INK, eyes_at, place
from draw import *

PANEL = os.path.normpath(DOLL + '/../minigames/salon/makeup')
STATES = ('', '_closed', '_happy')
LID = {  # the lid's own line, as body.py draws it
    '': ("-30,5 -27,-14 -12,-33 8,-36 24,-24 29,-8", [3, 9, 10, 8.5, 6, 1]),
    '_closed': ("-29,6 -16,17 0,21 16,17 28,7", [3, 7, 8, 7, 2]),
    '_happy': ("-28,14 -16,-3 0,-9 16,-3 27,13", [4, 8, 9, 8, 3]),
}
TOP = "-43,-6 -51,-28 -35,-47 -8,-56 18,-52 33,-32 "
SHADE = {'': TOP + "30,-2 0,6 -30,6", '_closed': TOP + "28,7 16,17 0,21 -16,17 -29,6", '_happy': TOP + "27,13 16,-3 0,-9 -16,-3 -28,14"}
LINE = {
    '': "29,-13 24,-31 8,-43 -13,-40 -31,-20 -36,-6 -57,-23",
    '_closed': "28,1 16,10 0,14 -16,10 -33,1 -54,-13",
    '_happy': "27,6 16,-10 0,-16 -17,-10 -32,7 -52,-8",
}
LASHES = {  # root, tip
    '': ((-29, -3, -53, -14), (-27, -15, -49, -34), (-18, -28, -34, -51), (-5, -35, -13, -58), (8, -36, 9, -57), (19, -29, 27, -46)),
    '_closed': ((-25, 9, -44, 17), (-16, 16, -30, 33), (-4, 20, -11, 40), (9, 19, 11, 38), (20, 13, 30, 27)),
    '_happy': ((-27, 10, -49, 4), (-20, 0, -39, -14), (-10, -7, -20, -27), (3, -9, 4, -30), (15, -4, 25, -21)),
}

SHADOWS = (  # at the lashes, below the brow, what glitters on it
    ('#FF5FA2', '#FFC06B', None),
    ('#3E8FE8', '#B79CFF', None),
    ('#2DBE9C', '#B9F27C', star),
    ('#F2A52B', '#FFE98A', star),
    ('#8E55E0', '#FF9BD2', heart),
    ('#D8433B', '#FF9A5E', None),
)
LINES = (('#241428', None), ('#2079E8', None), ('#F03E8C', heart), ('#F0A41E', star), ('#18A98C', ell), ('#8445DE', heart))
MASCARAS = ('#1E1024', '#2468D8', '#8A3FD0', '#E03A8A', '#128C74', '#C77A14')


def on(p, e):
    """the far eye of a turned head is close to the edge of the face"""
    p = place(p, e)
    return p if e[2] == 1 else p.t(lambda x, y: (min(x, 111), y))


def shadow(q, e, i, state):
    low, high, glitter = SHADOWS[i]
    shape = on(sm(SHADE[state]), e)
    q.rad(shape, e[0], e[1] + 8, 62 * e[2], 66, [(0, low, 0.92), (0.48, low, 0.88), (0.74, high, 0.8), (0.9, high, 0.45), (1, high, 0)])
    if glitter:
        for x, y, r in ((-41, -22, 6.5), (-27, -40, 5), (-6, -47, 4), (16, -43, 5)):
            q.put(on(glitter(x, y, r), e), '#FFFFFF', 0.9)


def liner(q, e, i, state):
    colour, end = LINES[i]
    q.put(on(line(LINE[state], [1, 6, 8, 9, 9, 9, 1] if state == '' else [1, 6, 7, 8, 8, 1]), e), colour)
    if end and e[2] == 1:
        x, y = xy(LINE[state])[-1]
        q.put(on(end(x - 3, y - 7, 7 if end is not ell else 4.5), e), colour)


def lashes(state):
    return [line([(x, y), ((x + u) / 2 + (2 if u < x else -2), (y + v) / 2), (u, v)], [7, 5, 1]) for x, y, u, v in LASHES[state]]


def mascara(q, e, i, state):
    for p in lashes(state): q.put(on(p, e), MASCARAS[i])
    for p in body.LASHES[state]: q.put(place(p, e), MASCARAS[i])  # those that she has anyway
    points, widths = LID[state]
    q.put(on(line(points, widths), e), MASCARAS[i])


def picture(kind, number, state):
    """for the panel: one eye that wears it"""
    q, e = Pic(), (0, 0, 1, 1)
    if kind is shadow: shadow(q, e, number, state)
    if state == '':
        q.put(sm(EYE), '#FFFFFF')
        q.put(ell(1, 1, 20, 24), '#8C5A3C')
        q.put(ell(1, 1, 11, 13), '#1E0F1C')
        q.put(ell(-6, -9, 6, 7), '#FFFFFF')
    if kind is liner: liner(q, e, number, state)
    points, widths = LID[state]
    q.put(line(points, widths), INK)
    if kind is shadow:
        for p in lashes(state): q.put(p, INK)
    if kind is mascara: mascara(q, e, number, state)
    q.save(f'{PANEL}/{kind.__name__}-{number}.svg')


def draw(view):
    for kind, looks in ((shadow, SHADOWS), (liner, LINES), (mascara, MASCARAS)):
        for i in range(len(looks)):
            for state in STATES:
                q = Pic()
                for e in eyes_at(view): kind(q, e, i, state)
                save(q, view, f'{kind.__name__}/{kind.__name__}_{i}{state}')
            if view == 'front': picture(kind, i, '_closed' if kind is shadow else '')

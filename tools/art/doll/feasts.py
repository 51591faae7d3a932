"""What dolls can wear only around a feast: est Easter, sum summer, hw Halloween, wh winter. Hair of feasts stands in hair.py."""
from draw import *
from wear import C, tri


def ears(q, s, shape, c, inner, at=((-62, -13), (58, 13))):
    """Two of them on a hairband; shape is drawn upwards from 0, 0."""
    for x, turn in at:
        o = sm(shape).rot(turn).mv(s + x, -244)
        q.lin(o, x - 30, -400, x + 40, -240, tri(c))
        q.put(sm(shape).sc(0.5, 0.76, 0, -8).rot(turn).mv(s + x, -246), inner, 0.9)


def hairband(q, s, c):
    """Close to the head: s is not 0 where the doll looks sideways."""
    ends = (-113, -163, 128, -166) if s else (-134, -164, 130, -164)
    q.lin(bar([ends[:2], (s - 117, -206), (s - 68, -243), (s, -257), (s + 68, -243), (s + 112, -206), ends[2:]], 24), -120,
          -270, 120, -160, tri(c))


def hat_bunny(q, s):
    ears(q, s, "-24,6c -34,-50 -26,-116 0,-146 26,-116 34,-50 24,6c", ('#FFFFFF', '#FFFFFF', '#D8C6EA'), '#FF9DC0')
    hairband(q, s, C['pink'])


def hat_lei(q, s):
    """a wreath of big flowers"""
    hairband(q, s, C['green'])
    for i, (x, y, r) in enumerate([(-128, -178, 29), (-104, -226, 33), (-56, -260, 36), (0, -272, 39), (56, -260, 36), (102, -226, 33),
                                   (124, -178, 29)]):
        for k in range(5):
            q.lin(ell(0, -r * 0.62, r * 0.44, r * 0.52).rot(72 * k + i * 19).mv(s + x, y), x - r, y - r, x + r, y + r,
                  [(0, '#FFFFFF'), (0.5, ('#FF8FB4', '#FFD04F', '#FF9F6B')[i % 3]), (1, ('#F0558E', '#F2A52B', '#E8693A')[i % 3])])
        q.put(ell(s + x, y, r * 0.26), '#FFF3B0')


def hat_bat(q, s):
    hairband(q, s, C['night'])
    for m in (-1, 1):
        w = sm([(s, -268, 'c'), (s + m * 30, -322), (s + m * 92, -346), (s + m * 150, -320, 'c'), (s + m * 134, -290),
                (s + m * 138, -262, 'c'), (s + m * 104, -272), (s + m * 84, -246, 'c'), (s + m * 50, -254)])
        q.lin(w, s - 100, -340, s + 100, -250, [(0, '#B99CF5'), (0.5, '#7550C4'), (1, '#43237E')])
        q.lin(sm([(s + m * 12, -312, 'c'), (s + m * 30, -352, 'c'), (s + m * 38, -300)]), s, -350, s + m * 40, -300,
              [(0, '#B99CF5'), (1, '#7550C4')])
    q.rad(ell(s, -292, 42, 38), s - 12, -306, 54, 54, [(0, '#C9B0FF'), (0.5, '#8662D6'), (1, '#4E2C92')])
    for m in (-1, 1):
        q.put(ell(s + m * 15, -296, 12, 13), '#FFFFFF')
        q.put(ell(s + m * 13, -294, 6.5, 8), '#3A1B52')
        q.put(ell(s + m * 11, -298, 2.6), '#FFFFFF')
    q.put(sm([(s - 12, -278, 'c'), (s, -274), (s + 12, -278, 'c'), (s, -264)]), '#5A1C3E')


def hat_winter(q, s):
    c = ('#F0405E', '#FF9AA8', '#B01E44')
    p = sm([(s - 142, -176), (s - 128, -250), (s - 60, -316), (s + 30, -330), (s + 110, -296), (s + 168, -214), (s + 178, -156),
            (s + 150, -150), (s + 140, -200), (s + 130, -176), (s, -170)])
    q.lin(p, -110, -320, 130, -170, tri(c))
    q.put(line([(s - 110, -226), (s - 78, -276), (s - 24, -300)], [1, 13, 1]), '#FFFFFF', 0.45)
    q.put(line([(s + 60, -296), (s + 106, -250), (s + 132, -190)], [3, 8, 3]), c[2], 0.4)
    cuff = bar([(s - 146, -176), (s - 76, -194), (s, -198), (s + 74, -194), (s + 140, -176)], 46)
    q.lin(cuff, -130, -220, 130, -150, [(0, '#FFFFFF'), (0.6, '#F3F6FF'), (1, '#BFCBEA')])
    q.rad(ell(s + 166, -142, 32, 32), s + 156, -152, 44, 44, [(0, '#FFFFFF'), (0.5, '#F2F5FF'), (1, '#B9C6EC')])


def hat_antlers(q, s):
    for m in (-1, 1):
        for pts, w in (([(52, -250), (78, -318), (84, -392)], [17, 15, 5]), ([(72, -306), (112, -330), (128, -372)], [13, 12, 5]),
                       ([(62, -276), (34, -312), (30, -344)], [11, 10, 4])):
            o = line([(s + m * x, y) for x, y in pts], w)
            q.lin(o, s - 120, -390, s + 120, -250, [(0, '#E0A46A'), (0.5, '#B8773F'), (1, '#7E4A24')])
    hairband(q, s, C['red'])
    for x, y, c in ((-104, -226, '#FFD04F'), (0, -272, '#FFD04F'), (100, -226, '#FFD04F')):
        q.rad(ell(s + x, y, 17), s + x - 5, y - 6, 22, 22, [(0, '#FFF6CF'), (0.5, c), (1, '#D98A1E')])


HATS = {'est_0': hat_bunny, 'sum_0': hat_lei, 'hw_0': hat_bat, 'wh_0': hat_winter, 'wh_1': hat_antlers}


def draw(view):
    v = view == '3_4'
    for name, hat in HATS.items():
        q = Pic()
        hat(q, 6 if v else 0)
        save(q, view, f'hat/hat_{name}')

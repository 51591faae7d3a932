"""What the pictures of the fashion show share."""
import sys; sys.path.append(sys.path[0] + '/../kit')
from draw import *
Picture.folder = ART / 'minigames/fashion/show'

W, H = 2600, 1240                                       # what the widest and the highest screens show; 0, 0 is the middle


def flat_star(p, x, y, r, colour, opacity=1, squash=.3):
    """A star that lies on a floor."""
    p.body.append('<g transform="translate(%s %s) scale(1 %s)">' % (num(x), num(y), num(squash)))
    p.fill(star(0, 0, r), colour, opacity)
    p.body.append('</g>')


def path(*parts, straight=path):
    """A path that may also have 'Q', a bow with one control point."""
    out, i, at = [], 0, (0, 0)
    while i < len(parts):
        step, count = parts[i], {'Q': 4, 'C': 6, 'Z': 0}.get(parts[i], 2)
        v = parts[i + 1:i + 1 + count]; i += 1 + count
        if step == 'Q':
            v = [at[k] + (v[k] - at[k]) * 2 / 3 for k in (0, 1)] + [v[2 + k] + (v[k] - v[2 + k]) * 2 / 3 for k in (0, 1)] + list(v[2:])
            step = 'C'
        out += [step, *v]
        if v: at = v[-2:]
    return straight(*out)

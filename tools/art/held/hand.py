"""Things in a doll's hands, drawn at the doll's own size: 0, 0 is the grip and lies in the middle of each picture."""
import sys; sys.path.append(sys.path[0] + '/../kit')
from draw import *


def save(name, draw, grip=(0, 0), scale=1.0, turn=0, half=70):
    """`grip` is the point of the drawing that the fingers close around."""
    p = Picture(2 * half, 2 * half, origin=(half, half))
    with p.moved(turn=turn, scale=scale), p.moved(-grip[0], -grip[1]): draw(p)
    file = ART / 'doll' / 'props' / f'{name}.svg'
    file.parent.mkdir(parents=True, exist_ok=True)
    file.write_text(p.svg())


def taken(file):
    """The things of other floors, as they are."""
    text = (ART / file).read_text()
    box = [float(v) for v in re.search(r'viewBox="([^"]+)"', text)[1].split()]
    text = re.sub(r'(id="|url\(#|href="#)d(\d+)', lambda m: '%s%s%s' % (m[1], 'e', m[2]), text)
    defs, body = re.search(r'<defs>(.*?)</defs>(.*)</svg>', text, re.S).groups()
    def draw(p):
        mark = 'e%d_' % len(p.defs)
        p.defs.append(re.sub(r'(id="|url\(#|href="#)e(\d+)', r'\g<1>%s\2' % mark, defs))
        p.body.append(re.sub(r'(url\(#|href="#)e(\d+)', r'\g<1>%s\2' % mark, body))
    return draw, box


def take(name, file, grip, scale=1.0, turn=0, half=70, count=0):
    """`grip` counts from the picture's upper left corner, as in pieces.json. With a count, `*` runs from 1."""
    for i in range(1, count + 1) if count else ('',):
        draw, box = taken(file.replace('*', str(i)))
        save(name.replace('*', str(i)), draw, (box[0] + grip[0], box[1] + grip[1]), scale, turn, half)

"""Gives a picture of the drawing kit another look: colours, patterns and edges of a theme; sizes and points stay as they are."""
import colorsys
import xml.etree.ElementTree as ET
import sys; sys.path.append(sys.path[0] + '/../kit')
from draw import *

SVG, LINK = '{http://www.w3.org/2000/svg}', '{http://www.w3.org/1999/xlink}href'
ET.register_namespace('', SVG[1:-1]); ET.register_namespace('xlink', LINK[1:-5])


# ------------------------------------------------------------------ colours, by lightness, strength and hue as the eye sees them
def to_lch(colour):
    r, g, b = (v / 12.92 if v <= .04045 else ((v + .055) / 1.055) ** 2.4 for v in (int(colour[i:i + 2], 16) / 255 for i in (1, 3, 5)))
    l, m, s = ((a * r + e * g + i * b) ** (1 / 3) for a, e, i in ((.4122, .5363, .0514), (.2119, .6807, .1074), (.0883, .2817, .6300)))
    a, e = 1.9780 * l - 2.4286 * m + .4506 * s, .0259 * l + .7828 * m - .8087 * s
    return .2105 * l + .7936 * m - .0041 * s, math.hypot(a, e), math.degrees(math.atan2(e, a)) % 360

def to_hex(light, chroma, hue):
    a, b = chroma * math.cos(math.radians(hue)), chroma * math.sin(math.radians(hue))
    l, m, s = ((light + p * a + q * b) ** 3 for p, q in ((.3963, .2158), (-.1056, -.0639), (-.0895, -1.2915)))
    rgb = (4.0767 * l - 3.3077 * m + .2310 * s, -1.2684 * l + 2.6098 * m - .3413 * s, -.0042 * l - .7034 * m + 1.7076 * s)
    return '#%02X%02X%02X' % tuple(round(255 * min(1, max(0, 12.92 * v if v <= .0031 else 1.055 * v ** (1 / 2.4) - .055))) for v in rgb)

# what a colour is for: its hue, with the lightness and strength that our furniture usually has there
KINDS = {
    'warm': (.67, .2),
    'metal': (.8, .15),
    'leaf': (.72, .12),
    'cool': (.6, .18),
    'pale': (.95, .02),
    'paper': (.95, .03),
    'ground': (.8, .08),
    'paint': (.97, .01),
    'shade': (.86, .1),
}

def kind_of(colour):
    light, chroma, hue = to_lch(colour)
    if 200 < hue < 246 and (light > .74 or 212 < hue < 232): return 'glass'
    if chroma < .035 or light > .92 and chroma < .06: return 'pale'
    return 'warm' if hue < 45 or hue > 335 else 'metal' if hue < 105 else 'leaf' if hue < 215 else 'cool'

def recoloured(colour, main, theme, kind=None):
    """The theme's colour for this kind, as much lighter, darker, stronger or paler as it was before."""
    kind = kind or kind_of(main)
    if kind == 'glass': return colour
    (light, chroma, hue), (usual_light, usual_chroma), target = to_lch(colour), KINDS[kind], to_lch(theme[kind])
    if chroma < .012 and light > .97 and kind != 'paint': return colour
    hue = target[2] + ((hue - to_lch(main)[2] + 180) % 360 - 180) * .35
    return to_hex(min(1, max(.16, target[0] + (light - usual_light) * .92)), target[1] * min(1.25, chroma / usual_chroma)
                  if kind not in ('pale', 'paper', 'paint') else target[1] * min(1.6, max(.7, chroma / usual_chroma)), hue)


# ------------------------------------------------------------------ shapes
def outline(d, steps=10):
    """Points along the first closed line of a path."""
    out, words, i, at = [], re.findall(r'[MLCZ]|-?[\d.]+', d), 0, (0, 0)
    command = ''
    while i < len(words):
        if words[i].isalpha():
            command = words[i]; i += 1
            if command == 'Z': break
            if command == 'M' and out: break
        n = 6 if command == 'C' else 2
        v = [float(w) for w in words[i:i + n]]; i += n
        if command == 'C': out += bezier(at, v[:2], v[2:4], v[4:], steps)
        elif command == 'L' and out:
            far = max(1, round(math.dist(at, v) / 10))
            out += [(at[0] + (v[0] - at[0]) * k / far, at[1] + (v[1] - at[1]) * k / far) for k in range(1, far + 1)]
        else: out.append(tuple(v))
        at = (v[-2], v[-1])
    return out

def area(points): return abs(sum(a[0] * b[1] - b[0] * a[1] for a, b in zip(points, points[1:] + points[:1]))) / 2


def steps(transform):
    """What translate, rotate and scale make of a point."""
    todo = [(name, [float(v) for v in numbers.split()]) for name, numbers in re.findall(r'(\w+)\(([^)]*)\)', transform)][::-1]
    def moved(p):
        for name, v in todo:
            if name == 'translate': p = p[0] + v[0], p[1] + (v[1:] or [0])[0]
            elif name == 'scale': p = p[0] * v[0], p[1] * v[-1]
            else: a = math.radians(v[0]); p = p[0] * math.cos(a) - p[1] * math.sin(a), p[0] * math.sin(a) + p[1] * math.cos(a)
        return p
    return moved


class Restyled:
    """One picture in one theme. How it may change is said in words: "edge" gives it the theme's edge, "things" leaves the small things on
    it as they are ("legs": but not its legs), "plain" takes no pattern, "wall" is papered, "floor" laid out, "cloth" is soft also where
    it is golden, "dry" is no water where it is blue, of a "frame" only the wood changes, of a window with a "view" the curtains, what
    is light and golden is "lit" cloth, what is white gets "painted", a "plant" stays green and blossoms, and boards and bars have something
    pretty at their "ends"."""
    def __init__(self, file, theme, words=''):
        self.theme, self.words, self.tree = theme, words.split(), ET.parse(file)
        self.root = self.tree.getroot()
        self.x, self.y, self.width, self.height = (float(v) for v in self.root.get('viewBox').split())
        self.defs = self.root.find(SVG + 'defs')
        self.known = {node.get('id'): node for node in self.root.iter() if node.get('id')}
        self.made, self.ready = {}, set()
        self.hemmed = -math.inf if 'edge' in self.words else math.inf     # how far to the right the picture has its edge
        self.restyle(self.root, 1, None)
        if 'plant' in self.words: self.blossom()
        if 'ends' in self.words: self.adorn_ends()

    # -------------------------------------------------------------- colours
    def stops(self, paint):
        node = self.known.get(paint[5:-1]) if paint and paint.startswith('url') else None
        return node, [] if node is None else [(s.get('stop-color'), float(s.get('stop-opacity', 1))) for s in node]

    def main(self, paint):
        """The colour that stands for a paint; none if one sees through it."""
        node, stops = self.stops(paint)
        if node is None: return paint if paint and paint.startswith('#') else None
        colours = [c for c, o in stops if o > .6 or 'wall' in self.words]
        return colours[len(colours) // 2] if len(colours) > len(stops) / 2 else None

    def kind(self, colour):
        """As kind_of, but for what the picture's words say better."""
        kind, (light, chroma, hue) = kind_of(colour), to_lch(colour)
        if 'floor' in self.words and kind == 'metal': return 'ground'
        if 'wall' in self.words and (kind == 'pale' or light > .86): return 'paper'
        if 'painted' in self.words and light > .85 and chroma < .04: return 'paint'
        if kind == 'glass' and ('wall' in self.words or 'dry' in self.words and light < .86): return 'cool'
        if kind == 'metal' and 'lit' in self.words and light > .86: return 'shade'
        return 'leaf' if kind == 'metal' and 'cloth' in self.words and chroma > .11 else kind

    def paint(self, paint, main):
        """The same paint in the theme's colours."""
        if paint.startswith('#'): return recoloured(paint, main, self.theme, self.kind(main))
        key = (paint, self.kind(main))
        if key not in self.made:
            node = self.known[paint[5:-1]]
            copy = ET.SubElement(self.defs, node.tag, {**node.attrib, 'id': 't%d' % len(self.made)})
            for stop in node:
                ET.SubElement(copy, stop.tag, {**stop.attrib, 'stop-color': recoloured(stop.get('stop-color'), main, self.theme, key[1])})
            self.known[copy.get('id')] = copy
            self.made[key] = 'url(#%s)' % copy.get('id')
        return self.made[key]

    # -------------------------------------------------------------- the picture, from back to front
    def restyle(self, parent, scale, main):
        """main: the colour of the part whose rim is being drawn."""
        for node in list(parent):
            if node.tag == SVG + 'defs': continue
            if node.tag == SVG + 'g':
                grown = re.search(r'scale\((-?[\d.]+)', node.get('transform', ''))
                if main and node.get('stroke', '').startswith('url'): node.set('stroke', self.paint(node.get('stroke'), main))
                self.restyle(node, scale * (abs(float(grown[1])) if grown else 1), main)
                continue
            fill, stroke = node.get('fill'), node.get('stroke')
            if stroke and stroke.startswith('#') and self.is_line_ours(node, stroke, scale):
                node.set('stroke', recoloured(stroke, stroke, self.theme))
            if node.tag != SVG + 'path' or not fill or fill == 'none': continue
            seen, points = self.main(fill), outline(node.get('d'))
            if not seen:
                continue
            main = seen if self.is_ours(seen, points, scale) else None
            if not main: continue
            node.set('fill', self.paint(fill, main))
            if float(node.get('opacity', 1)) < .7 or 'plain' in self.words: continue
            size = area(points) * scale * scale
            if size > max(2600, self.width * self.height * .012): self.cover(parent, node, points, main, size)

    def is_line_ours(self, node, colour, scale):
        """Thin lines, and those of things that were drawn in another size, belong to the things."""
        return kind_of(colour) not in ('pale', 'glass') and 'frame' not in self.words and ('things' not in self.words
                                                             or scale == 1 and float(node.get('stroke-width', 1)) > 4.5)

    def is_ours(self, colour, points, scale):
        """Whether it is a part of the furniture, and not a thing that lies on it."""
        kind = self.kind(colour)
        if kind == 'glass' or to_lch(colour)[0] < (.2 if 'wall' in self.words else .3) or self.is_green(colour): return False
        if 'frame' in self.words: return kind == 'metal' and to_lch(colour)[2] < 75
        if 'view' in self.words: return kind in ('warm', 'metal') and to_lch(colour)[1] > .05      # the white bars are faintly pink
        if 'things' not in self.words: return True
        wide = (max(p[0] for p in points) - min(p[0] for p in points)) * scale
        return wide > self.width * .42 or kind == 'metal' and area(points) * scale * scale < 1500 and 'legs' in self.words

    # -------------------------------------------------------------- patterns and edges
    def motif(self, name, draw):
        """Puts a group among the definitions, once."""
        if name not in self.ready:
            self.ready.add(name)
            self.defs.append(ET.fromstring('<g xmlns="%s" xmlns:xlink="%s" id="%s">%s</g>' % (SVG[1:-1], LINK[1:-5], name, draw())))
        return name

    def sheet(self, pattern):
        """The pattern all over the picture: one motif, a row of it, and rows below each other."""
        wide, high, draw = pattern
        name = 'm' + draw.__name__
        use = lambda of, x, y: '<use xlink:href="#%s" x="%s" y="%s"/>' % (of, num(x), num(y))
        self.motif(name, draw)
        self.motif(name + 'r', lambda: ''.join(use(name, x * wide, 0) for x in range(math.ceil(self.width / wide) + 1)))
        return self.motif(name + 's', lambda: ''.join(use(name + 'r', self.x - (wide / 2 if y % 2 else 0), self.y + y * high)
                                                      for y in range(math.ceil(self.height / high) + 1)))

    def cover(self, parent, node, points, main, size):
        kind, at = self.kind(main), list(parent).index(node)
        left, right = min(p[0] for p in points), max(p[0] for p in points)
        if left + 9 > self.hemmed and size > self.width * self.height * .09:
            self.hemmed = right
            for ornament in reversed(self.edge(points)): parent.insert(at, ornament)
            at = list(parent).index(node)
        pattern = next((self.theme[word] for word in ('wall', 'floor') if word in self.words), self.theme['patterns'].get(kind))
        if not pattern or to_lch(main)[0] < (.2 if 'wall' in self.words else .5): return
        clip = 'q%d' % len(self.ready); self.ready.add(clip)
        ET.SubElement(ET.SubElement(self.defs, SVG + 'clipPath', {'id': clip}), SVG + 'path',
                      {'d': node.get('d'), **({'clip-rule': 'evenodd'} if node.get('fill-rule') else {})})
        group = ET.Element(SVG + 'g', {'clip-path': 'url(#%s)' % clip})
        ET.SubElement(group, SVG + 'use', {LINK: '#' + self.sheet(pattern)})
        parent.insert(at + 1, group)

    def edge(self, points):
        """Ornaments that look out from behind the upper edge of a part: its outline changes."""
        gap, reach, draw = self.theme['edge']
        self.motif('e', draw)
        out, way, middle = [], gap / 2, sum(p[1] for p in points) / len(points)
        ring = points + points[:1]
        for a, b in zip(ring, ring[1:]):
            step = math.dist(a, b)
            way += step
            if way < gap or not step: continue
            way -= gap
            turn = math.degrees(math.atan2(b[1] - a[1], b[0] - a[0]))
            x, y = b
            side = 1 if sum((q[0] - p[0]) * (q[1] + p[1]) for p, q in zip(ring, ring[1:])) < 0 else -1      # which way the outline runs
            nx, ny = (b[1] - a[1]) / step * side, -(b[0] - a[0]) / step * side
            if ny > -.1 and y > middle or ny > .2: continue
            if not (self.x + reach < x + nx * reach / 2 < self.x + self.width - reach and self.y + 2 < y + ny * reach): continue
            out.append(ET.Element(SVG + 'use', {LINK: '#e', 'transform': 'translate(%s %s) rotate(%s)' % (num(x), num(y),
                num(math.degrees(math.atan2(nx, -ny))))}))
        return out if len(out) > 1 else []                              # a single one looks forgotten

    def is_green(self, colour): return 'plant' in self.words and 105 < to_lch(colour or '#FFFFFF')[2] < 180 and to_lch(colour)[1] > .04

    def blossom(self):
        """Blossoms among the leaves."""
        leaves = []
        def gather(parent, place):
            for node in parent:
                if node.tag == SVG + 'g': gather(node, lambda p, way=steps(node.get('transform', '')): place(way(p)))
                elif node.tag == SVG + 'path' and self.is_green(self.main(node.get('fill'))):
                    leaves.append([place(p) for p in outline(node.get('d'))])
        gather(self.root, lambda p: p)
        tips = sorted((min(points, key=lambda p: p[1]) for points in leaves if area(points) > self.width * self.height * .0015),
                      key=lambda p: p[1])
        free = []
        for x, y in tips:
            x, y = x * .86 + (self.x + self.width / 2) * .14, y + 26
            if all(math.dist((x, y), other) > 44 for other in free): free.append((x, y))
        self.motif('b', self.theme['blossom'])
        for x, y in free[:7]: ET.SubElement(self.root, SVG + 'use', {LINK: '#b', 'x': num(x), 'y': num(y)})

    def adorn_ends(self):
        bars = [outline(node.get('d')) for node in self.root if node.tag == SVG + 'path' and (node.get('fill') or 'none') != 'none'
                and self.main(node.get('fill')) or node.get('stroke', '').startswith('#')]
        bars = [(min(p[0] for p in bar), max(p[0] for p in bar), min(p[1] for p in bar)) for bar in bars]
        widest = max(right - left for left, right, _ in bars)
        self.motif('b', self.theme['blossom'])
        free = []
        for left, right, top in sorted(bars, key=lambda bar: bar[2]):
            if right - left < widest * .8 or any(abs(top - other) < 40 for other in free): continue
            free.append(top)
            for x in (left, right):
                x, y = (max(low + 15, min(high - 15, v)) for v, low, high in ((x, self.x, self.x + self.width),
                    (top + 4, self.y, self.y + self.height)))
                ET.SubElement(self.root, SVG + 'use', {LINK: '#b', 'x': num(x), 'y': num(y)})

    def save(self, file):
        file.parent.mkdir(parents=True, exist_ok=True)
        self.share_shapes()
        self.drop_unused()
        for node in self.root.iter():
            node.tail = node.text = None
            if node.get('stop-opacity') == '1': del node.attrib['stop-opacity']
        text = ET.tostring(self.root, encoding='unicode').replace(' />', '/>')
        file.write_text(re.sub(r'(</defs>|</g>(?=<path|<g))', r'\1\n', text) + '\n')

    def share_shapes(self):
        """Each outline is written once: among the definitions, before all that use it."""
        by_line = {}
        for node in self.root.iter(SVG + 'path'):
            if not node.get('fill-rule') and not node.get('clip-rule'): by_line.setdefault(node.get('d'), []).append(node)
        count = 0
        for d, nodes in by_line.items():
            if len(nodes) < 2 or len(d) < 50: continue
            first = next((node for node in nodes if node.get('id')), None)
            if first is None: first = ET.Element(SVG + 'path', {'id': 's%d' % count, 'd': d})
            else: self.defs.remove(first)
            self.defs.insert(count, first)
            count += 1
            for node in nodes:
                if node is first: continue
                node.tag = SVG + 'use'; del node.attrib['d']
                node.set(LINK, '#' + first.get('id'))

    def drop_unused(self):
        """Definitions that nothing uses any more; and those that others use come first."""
        while True:
            text = ET.tostring(self.root, encoding='unicode')
            used = set(re.findall(r'#(\w+)[)"]', text))
            idle = [node for node in self.defs if node.get('id') not in used]
            if not idle: break
            for node in idle: self.defs.remove(node)

"""Puts pictures together in one SVG, with tint, turn and clipping, as the game does."""
from common import *

class Scene:
    def __init__(self, width, height): self.width, self.height, self.body, self.count = width, height, [], 0

    def inline(self, text, tint=None):
        self.count += 1
        mark = 'n%d_' % self.count
        inner = re.sub(r'^.*?<svg[^>]*>|</svg>\s*$', '', text, flags=re.S)
        inner = re.sub(r'\bid="', 'id="' + mark, inner)
        inner = re.sub(r'url\(#', 'url(#' + mark, inner)
        inner = re.sub(r'href="#', 'href="#' + mark, inner)
        return tinted(inner, tint) if tint else inner

    def group(self, steps='', opacity=1, clip=None):
        """Opens a group; close() ends it. clip: an SVG path."""
        extra = ''
        if clip:
            self.count += 1
            self.body.append('<clipPath id="k%d"><path d="%s"/></clipPath>' % (self.count, clip))
            extra = ' clip-path="url(#k%d)"' % self.count
        self.body.append('<g%s%s%s>' % (' transform="%s"' % steps if steps else '', ' opacity="%s"' % num(opacity) if opacity < 1 else '',
                                        extra))
    def close(self): self.body.append('</g>')

    def put(self, file, x, y, anchor=(0, 0), scale=1, turn=0, flip=False, opacity=1, tint=None, stretch=1):
        """Puts a picture into the group. anchor: the point of the picture (from its upper left corner) that goes to x, y."""
        text = Path(file).read_text()
        box = [float(v) for v in re.search(r'viewBox="([^"]+)"', text)[1].split()]
        size = re.search(r'width="([\d.]+)"', text)
        unit = float(size[1]) / box[2] if size else 1
        steps = 'translate(%s %s)' % (num(x), num(y)) + (' rotate(%s)' % num(turn) if turn else '')
        steps += ' scale(%s %s) translate(%s %s) scale(%s) translate(%s %s)' % ('%.4f' % (-scale if flip else scale),
            '%.4f' % (scale * stretch), num(-anchor[0]), num(-anchor[1]), '%.4f' % unit, num(-box[0]), num(-box[1]))
        self.group(steps, opacity); self.body.append(self.inline(text, tint)); self.close()

    def shape(self, d, paint, opacity=1): self.body.append('<path d="%s" fill="%s" opacity="%s"/>' % (d, paint, num(opacity)))

    def save(self, file):
        Path(file).write_text('<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="%d" height="%d" viewBox="0 0 %d %d">\n%s\n</svg>\n'
                              % (self.width, self.height, self.width, self.height, '\n'.join(self.body)))

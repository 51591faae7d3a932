"""Six eggs, all on one sheet of 640 x 880, so that every pattern fits each of them. Each has a shell to paint on, and a shine over the
paint."""
from spring import *

WIDE, HIGH = 640, 880

def body(x, foot, r, h, low=.42):
    """An egg: its foot, half its width, its height, and how low it is widest."""
    mid = foot - h * low
    return path('M', x, foot - h, 'C', x + r * .6, foot - h, x + r, mid - h * .2, x + r, mid, 'C', x + r, mid + h * low * .62, x + r * .56,
                foot, x, foot, 'C', x - r * .56, foot, x - r, mid + h * low * .62, x - r, mid, 'C', x - r, mid - h * .2, x - r * .6,
                foot - h, x, foot - h, 'Z')

def bunny_ears():
    """Two ears on an egg, as one outline."""
    left = [(238, 400), (196, 250), (178, 120), (210, 24), (262, 60), (296, 190), (312, 330)]
    return curve(left, swing=.95), curve([(WIDE - x, y) for x, y in reversed(left)], swing=.95)

def bear_ears(): return oval(146, 292, 88), oval(WIDE - 146, 292, 88)

HEART = path('M', 320, 864, 'C', 250, 864, 30, 650, 30, 420, 'C', 30, 280, 112, 196, 200, 196, 'C', 262, 196, 304, 226, 320, 262,
             'C', 336, 226, 378, 196, 440, 196, 'C', 528, 196, 610, 280, 610, 420, 'C', 610, 650, 390, 864, 320, 864, 'Z')

EGGS = [
    [body(320, 864, 286, 760)],
    [body(320, 864, 226, 844, .4)],
    [body(320, 864, 304, 640, .48)],
    [*bunny_ears(), body(320, 864, 270, 600, .46)],
    [*bear_ears(), body(320, 864, 280, 620, .46)],
    [HEART],
]

def shells():
    for i, parts in enumerate(EGGS):
        whole = ' '.join(parts); main = parts[-1]
        x, y, w, h = bounds(main)
        p = Picture(WIDE, HIGH)
        p.fill(whole, p.gradient([(0, '#FFFFFF'), (.55, '#FFF9F2'), (1, '#F3E6EE')], .36, .3, .9, round=True))
        p.save('egg-%d.svg' % i, middle=(320, 440), foot=(320, 864), anchor='foot')
        p = Picture(WIDE, HIGH)
        if parts[:-1]:  # ears: their inner side lets the paint through, and they are dark where they grow out
            beside = p.define('<clipPath id="@"><path clip-rule="evenodd" d="M 0 0 L 640 0 L 640 880 L 0 880 Z %s"/></clipPath>' % main)
            p.body.append('<g clip-path="url(#%s)">' % beside)
            for ear in parts[:-1]:
                a, b, c, d = bounds(ear); k = .52 if i == 3 else .56
                with p.inside(ear):
                    mx, my = a + c / 2, b + d * .5
                    p.fill(re.sub(r'-?[\d.]+ -?[\d.]+', lambda m: '%s %s' % tuple(num(o + (float(v) - o) * k)
                        for v, o in zip(m.group().split(), (mx, my))), ear), '#FF6F9C', .34)
                    p.fill(ear, p.gradient([(0, PLUM, 0), (.6, PLUM, 0), (1, PLUM, .3)], 0, 0, 1, .35))
                    for wide, o in ((9, .1), (18, .08), (28, .06)): p.line(ear, '#4B1F6E', wide, o)
                    p.line(main, PLUM, 50, .12); p.line(main, PLUM, 26, .16)
            p.body.append('</g>')
        dark = p.gradient([(0, '#FFFFFF', .26), (.34, '#FFFFFF', 0), (.56, '#6A2E8C', 0), (.84, '#6A2E8C', .2), (1, '#4B1F6E', .46)], .38,
                          .34, .72, round=True)
        p.fill(main, dark)
        with p.inside(main):
            for k, o in ((34, .05), (22, .06), (11, .08)): p.line(main, '#4B1F6E', k, o)
            with p.moved(-16, -18): p.line(main, '#FFFFFF', 9, .16)
            # light from the cloth
            p.fill(oval(x + w * .62, y + h * .93, w * .34, h * .045), p.gradient([(0, '#FFFFFF', .34), (1, '#FFFFFF', 0)], .5, .5, .5,
                round=True))
        with p.moved(0, 0):
            gx, gy = x + w * .17, y + h * .15
            p.fill(curve([(gx, gy + h * .26), (gx + w * .035, gy + h * .1), (gx + w * .15, gy + h * .005), (gx + w * .27, gy - h * .02),
                          (gx + w * .235, gy + h * .055), (gx + w * .12, gy + h * .14), (gx + w * .07, gy + h * .27)], swing=.9),
                   p.gradient([(0, '#FFFFFF', .95), (1, '#FFFFFF', .3)], .4, 0, .5, 1))
            p.fill(oval(gx + w * .03, gy + h * .33, w * .026, h * .024), '#FFFFFF', .7)
        p.save('egg-%d-shine.svg' % i, middle=(320, 440), foot=(320, 864), anchor='foot')
        p = Picture(150, 150, origin=(75, 75))
        with p.moved(0, 0, scale=.162):
            with p.moved(-320, -470 if i != 1 else -445):
                c = ('#FF8FB4', '#7CC8FF', '#FFD257', '#B99CF5', '#8ADBA4', '#FF9F7A')[i]
                for part in parts: p.fill(part, p.gradient([(0, lighter(c, .55)), (.5, c), (1, darker(c, .3))], .36, .3, .8, round=True))
                if i in (3, 4):
                    for ear in parts[:-1]:
                        a, b, e, d = bounds(ear); p.fill(oval(a + e / 2, b + d * .45, e * .24, d * (.3 if i == 3 else .24)), '#FFFFFF', .6)
                p.gloss(x + w * .16, y + h * .14, w * .3, h * .3, .9)
        p.save('egg-%d-button.svg' % i, middle=(0, 0))

if __name__ == '__main__': shells(); write_pieces()

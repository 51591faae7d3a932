"""What stands on the jeweller's counter: the velvet board, jars of beads and tools."""
from common import *

def board():
    """Velvet in light greys, to be tinted, and the golden frame around it. 0, 0 is its foot."""
    w, h = 780, 690
    p = Picture(900, 820, origin=(450, 770))
    p.floor_shadow(0, 6, 440, 40, .5)
    for s in (-1, 1): p.solid(polygon([(s * 250, -60), (s * 310, -60), (s * 350, 16), (s * 284, 16)], 10), darker(GOLD, .1), 7, True)
    p.solid(rounded(-w / 2, -h - 34, w, h, 90), GOLD, 16)
    p.save('board.svg', foot=(0, 0))
    p = Picture(900, 820, origin=(450, 770))
    inner = rounded(-w / 2 + 28, -h - 6, w - 56, h - 56, 66)
    p.fill(inner, p.gradient([(0, '#FFFFFF'), (.5, '#DCDCDC'), (1, '#A9A9A9')], .3, 0, .7, 1))
    with p.inside(inner):
        step, rise, middle = 128, 152, -(h + 40) / 2
        for k in range(-8, 9):
            for lean in (-1, 1):
                fold = path('M', k * step - lean * step * 2.5, middle - rise * 2.5, 'L', k * step + lean * step * 2.5, middle + rise * 2.5)
                p.line(fold, '#7C7C7C', 5, .28)
                with p.moved(-4, -4): p.line(fold, '#FFFFFF', 4, .3)
        knob, paint = p.define('<path id="@" d="%s"/>' % oval(0, 0, 9)), p.gradient([(0, '#FFFFFF'), (1, '#8E8E8E')], .2, 0, .8, 1)
        for row in range(-4, 5):
            for k in range(-4, 5):
                p.body.append('<use xlink:href="#%s" x="%s" y="%s" fill="%s"/>' % (knob, num(k * step + (step / 2 if row % 2 else 0)),
                    num(middle + row * rise / 2), paint))
        p.line(inner, '#5A5A5A', 20, .25)
        p.fill(oval(-150, -h + 100, 330, 190), p.gradient([(0, '#FFFFFF', .5), (1, '#FFFFFF', 0)], .5, .5, .5, round=True))
    p.save('velvet.svg', foot=(0, 0))


def jar(name, colours, shape, lid):
    """Beads of one kind behind glass."""
    p = Picture(220, 300, origin=(110, 284))
    p.floor_shadow(6, 0, 100, 15, .4)
    body = rounded(-86, -204, 172, 204, [44, 44, 36, 36])
    p.fill(body, '#C9C0FF', .3)
    with p.inside(rounded(-78, -170, 156, 164, [10, 10, 30, 30])):
        bead, light = p.define('<path id="@" d="%s"/>' % shape), p.define('<path id="@" d="%s"/>' % oval(-6, -7, 5, 4))
        paints = [p.gradient([(0, lighter(c, .5)), (.5, c), (1, darker(c, .3))], .2, 0, .8, 1) for c in colours]
        for row in range(8):
            for k in range(6):
                x, y = -74 + k * 30 + (15 if row % 2 else 0), -150 + row * 21 + k * 7 % 5
                p.body.append('<use xlink:href="#%s" transform="translate(%d %d) rotate(%d)" fill="%s"/>' % (bead, x, y,
                    (row * 40 + k * 70) % 80 - 40, paints[(row * 5 + k * 3) % len(paints)]))
                p.body.append('<use xlink:href="#%s" x="%d" y="%d" fill="#FFFFFF" fill-opacity=".6"/>' % (light, x, y))
    p.glass(body, '#D5E9FF', .14)
    p.solid(rounded(-72, -250, 144, 56, 18), lid, 9); p.contact(-66, -196, 132, 12, .25)
    p.gloss(-68, -180, 22, 130, .9)
    p.save(name + '.svg', foot=(0, 0))


def lamp():
    """A magnifying glass on its arm."""
    p = Picture(320, 470, origin=(200, 440))
    p.floor_shadow(0, 4, 110, 17)
    p.solid(rounded(-84, -34, 168, 40, 20), GOLD, 9)
    p.rod(path('M', 0, -30, 'C', 60, -150, 90, -240, 20, -330), 22, GOLD)
    p.line(oval(-70, -316, 88), darker(GOLD, .25), 30); p.glass(oval(-70, -316, 82), '#CFEFFF', .6)
    p.line(oval(-71, -318, 88), GOLD, 23); p.line(oval(-73, -321, 90), lighter(GOLD, .7), 6)
    p.save('lamp.svg', foot=(0, 0))


def tray():
    """Tools of the trade, near and large: tweezers, pliers and a string of beads on a cloth."""
    p = Picture(560, 260, origin=(280, 130))
    p.floor_shadow(4, 88, 272, 40, .6)
    p.solid(polygon([(-230, -92), (222, -92), (262, 96), (-262, 96)], 34), '#E9B45E', 12)
    p.fill(polygon([(-204, -74), (196, -74), (230, 74), (-230, 74)], 24), [(0, '#3F2A96'), (1, '#7A55D8')])
    p.line(polygon([(-200, -70), (192, -70), (225, 70), (-225, 70)], 22), '#2A1768', 6, .5)
    for s in (-1, 1):
        p.solid(path('M', -150, 30 + s * 4, 'C', -90, -10 + s * 22, 10, -20 + s * 22, 60, -40 + s * 3, 'L', 60, -44 + s * 3,
                     'C', 0, -34 + s * 10, -90, -26 + s * 8, -158, 24 + s * 4, 'Z'), '#F3F0FF', 4)
    for s in (-1, 1):
        p.line(path('M', 96, 6, 'C', 130, 10 + s * 28, 170, 22 + s * 34, 204, 40 + s * 22), darker(CORAL, .3), 24)
        p.line(path('M', 96, 6, 'C', 130, 10 + s * 28, 170, 22 + s * 34, 204, 40 + s * 22), CORAL, 17)
    p.solid(polygon([(20, -22), (92, -12), (104, 22), (86, 30), (18, -8)], 7), STEEL, 5); p.solid(oval(92, 6, 12), GOLD, 4)
    for k in range(13):
        a = k / 12 * math.pi
        p.solid(oval(-120 + math.cos(a) * 76, 26 + math.sin(a) * 26, 12), (PINK, SUN, TEAL, SKY)[k % 4], 4)
    p.save('tray.svg', centre=(0, 0))


def tile(i, colour):
    """The back of a card on which a kind of accessory is offered: quilted velvet in a spotlight."""
    w, h = 440, 540
    p = Picture(w, h, origin=(w / 2, h / 2))
    shape = rounded(-w / 2, -h / 2, w, h, 34)
    p.fill(shape, p.gradient([(0, lighter(colour, .42)), (.6, colour), (1, darker(colour, .2))], .3, 0, .7, 1))
    with p.inside(shape):
        for k in range(-5, 6):
            for lean in (-1, 1):
                p.line(path('M', k * 110 - lean * 160, -h / 2, 'L', k * 110 + lean * 160, h / 2), darker(colour, .35), 4, .3)
        p.glow(0, 20, 230, 230, '#FFFFFF', .75)
        p.floor_shadow(0, 176, 170, 24, .35)
    p.save(f'tile-{i}.svg', centre=(0, 0))


def photo():
    """An instant photo, which leans beside the box."""
    p = Picture(320, 380, origin=(160, 360))
    p.floor_shadow(6, 2, 130, 16)
    p.solid(rounded(-140, -344, 280, 340, 14), '#FFFDF8', 6)
    p.fill(rounded(-120, -324, 240, 250, 8), [(0, '#CDBDF8'), (1, '#8F74E6')]); p.glow(0, -200, 120, colour='#FFFFFF', opacity=.6)
    p.fill(heart(0, -40, 15), ROSE)
    p.save('photo.svg', foot=(0, 0), middle=(0, -199))


def all_stage():
    photo()
    for i, colour in enumerate(('#F58BB4', '#7C8CF2', '#4FC2B2', '#F6B65A', '#B27CEB')): tile(i, colour)
    board(); lamp(); tray()
    jar('jar-0', [PINK, ROSE, '#FFC1DC'], oval(0, 0, 17), GOLD)
    jar('jar-1', [TEAL, MINT, SKY], star(0, 0, 21), '#8B6FE8')
    jar('jar-2', [SUN, CORAL, '#FFE9A8'], heart(0, 0, 16), PINK)
    jar('jar-3', ['#FFF4FA', '#F3D9F0', '#E6E0FF'], oval(0, 0, 17), TEAL)

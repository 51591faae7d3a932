"""Tools for the doll's face. Their origin is the point with which they work."""
from common import *

def pink_cape():
    def worn(p):
        for i in range(30): p.fill(heart(-170 + i * 67 % 344, -190 + i * 43 % 350, 6.5), '#FFFFFF', .75)
    cape('#FFB3CF', worn, lambda p, i, x, y: p.fill(heart(x, y, 15), '#FFFFFF', .8))

def soap():
    p = Picture(370, 320, origin=(180, 170))
    bar = curve([(-130, 10), (-112, -60), (-30, -78), (70, -74), (126, -40), (130, 30), (96, 76), (0, 86), (-96, 74)])
    shadow(p, bar); p.solid(bar, '#B7A4F7', 20); p.fill(heart(4, 4, 36), '#FFFFFF', .65); p.gloss(-100, -58, 90, 34, .7)
    for x, y, r in ((-120, -70, 34), (-70, -104, 26), (-150, -20, 22), (110, -70, 26), (140, 20, 18), (40, -112, 18)):
        p.fill(oval(x, y, r), p.gradient([(0, '#FFFFFF', .35), (.7, '#E6F4FF', .5), (1, '#FFFFFF', .95)], .5, .5, .5, round=True))
        p.fill(oval(x - r * .3, y - r * .35, r * .24, r * .18), '#FFFFFF')
    p.save('soap.svg', centre=(0, 0))

def napkin():
    p = Picture(380, 360, origin=(190, 180))
    shape = curve([(-150, -110), (-20, -134), (130, -116), (152, 20), (128, 120), (10, 136), (-130, 118), (-158, 10)], swing=.8)
    shadow(p, shape); p.cloth(shape, '#8FE0D2', 3, 16)
    p.line(curve([(-120, -84), (0, -104), (108, -88), (124, 12), (104, 94), (8, 108), (-106, 94), (-126, 8)], swing=.8), '#FFFFFF', 9, .8)
    p.save('napkin.svg', centre=(0, 0))

def brush(file, hair, handle, wide=1):
    """A brush held at a slant: the hair's tip is the origin."""
    p = Picture(420, 420, origin=(50, 370))
    with p.moved(12, 16, 45): p.fill(polygon([(-16, -80), (16, -80), (13, -440), (-13, -440)], 12), PLUM, .16)
    with p.moved(0, 0, 45):
        p.solid(polygon([(-17, -150), (17, -150), (11, -452), (-11, -452)], [4, 4, 11, 11]), handle, 6, True)
        p.solid(rounded(-20, -158, 40, 50, 8), GOLD, 5, True)
        tip = curve([(0, 4), (24 * wide, -22), (34 * wide, -66), (18, -112), (-18, -112), (-34 * wide, -66), (-24 * wide, -22)])
        p.solid(tip, hair, 7, True)
        for x in (-12, 0, 12): p.line(path('M', x * wide, -20, 'L', x * .8, -96), darker(hair, .3), 3, .4)
    p.save(file, anchor='tip', tip=(0, 0))

def tonic():
    """A cotton pad that cleans the mask away."""
    p = Picture(320, 320, origin=(160, 160))
    shadow(p, oval(0, 0, 124)); p.solid(oval(0, 0, 124), '#FFFDFF', 18, shade=.12)
    p.line(oval(0, 0, 92), '#E7D6EE', 7, .8)
    for k in range(6):
        a = k * math.pi / 3; p.fill(oval(math.cos(a) * 46, math.sin(a) * 46, 11), '#CDE9F7', .9)
    p.gloss(-86, -90, 70, 40, .9)
    p.save('pad.svg', centre=(0, 0))

def cucumber():
    p = Picture(240, 240, origin=(120, 120))
    shadow(p, oval(0, 0, 100), .2); p.solid(oval(0, 0, 100), '#4FA84F', 9); p.solid(oval(0, 0, 88), '#DDF5B4', 8, shade=.08)
    p.fill(oval(0, 0, 60), '#C6EB94', .9)
    for k in range(9):
        a = k * 2 * math.pi / 9
        p.body.append('<g transform="rotate(%s)">' % num(k * 40))
        p.fill(curve([(0, -52), (8, -38), (0, -26), (-8, -38)]), '#FFFCE6'); p.body.append('</g>')
    p.gloss(-70, -74, 60, 34, .75)
    p.save('cucumber.svg', centre=(0, 0))

def cream():
    p = Picture(420, 460, origin=(60, 410))                                     # a squeezable bottle: the nozzle is the origin
    with p.moved(12, 16, 45): p.fill(rounded(-70, -400, 140, 270, 40), PLUM, .15)
    with p.moved(0, 0, 45):
        p.solid(taper(0, -78, 54, 20, 78, 8), WHITE, 5, True); p.solid(rounded(-44, -120, 88, 46, 12), GOLD, 6, True)
        p.solid(rounded(-72, -400, 144, 286, 44), '#8FE0D2', 14, True)
        p.fill(rounded(-60, -320, 120, 110, 16), '#FFFFFF', .9); p.solid(heart(0, -268, 30), PINK, 5); p.gloss(-56, -380, 24, 200, .7)
    p.save('cream.svg', anchor='nozzle', nozzle=(0, 0))
    p = Picture(200, 200, origin=(100, 100))                                    # where a dot belongs
    p.fill(oval(0, 0, 66), '#FFFFFF', .35); p.line(oval(0, 0, 66), PINK, 8, .9)
    p.body[-1] = p.body[-1].replace('/>', ' stroke-dasharray="4 21"/>')
    p.save('dot-hint.svg', centre=(0, 0))
    p = Picture(200, 200, origin=(100, 100))
    dot = curve([(-62, 14), (-56, -34), (-20, -60), (26, -60), (60, -30), (64, 18), (34, 56), (-16, 62), (-50, 46)])
    with p.moved(4, 9): p.fill(dot, PLUM, .18)
    p.solid(dot, '#FFFDFB', 12, shade=.12)
    p.line(curve([(-28, 14), (-22, -20), (10, -30), (30, -8), (18, 18), (-2, 12)], False), '#E4CADF', 8, .7); p.gloss(-44, -46, 40, 24, .9)
    p.save('dot.svg', centre=(0, 0))
    smears = ([(-120, 10), (-100, -50), (-20, -70), (70, -58), (126, -20), (120, 36), (50, 64), (-50, 66)],
              [(-110, -30), (-40, -78), (50, -70), (118, -24), (112, 40), (40, 78), (-40, 66), (-116, 34)],
              [(-126, -8), (-70, -64), (10, -56), (80, -72), (128, -6), (84, 58), (0, 52), (-80, 70)])
    for i, s in enumerate(smears):
        p = Picture(300, 200, origin=(150, 100)); d = curve(s)
        p.fill(d, p.gradient([(0, '#FFFFFF', .95), (1, '#FFF5F0', .8)], .3, 0, .7, 1))
        with p.inside(d):
            for k in (-30, 0, 30): p.line(curve([(-110, k), (-40, k - 16), (40, k + 12), (112, k - 6)], False), '#E8CFE2', 9, .5)
        p.save('smear-%d.svg' % i, centre=(0, 0))

def foam():
    """One tuft of a foam beard."""
    p = Picture(200, 200, origin=(100, 100))
    tuft = curve([(-78, 6), (-70, -44), (-28, -74), (26, -76), (68, -46), (80, 8), (56, 56), (6, 76), (-50, 60)])
    with p.moved(3, 8): p.fill(tuft, PLUM, .1)
    p.solid(tuft, '#FFFFFF', 16, shade=.1)
    for x, y, r in ((-30, -20, 20), (24, -30, 14), (34, 18, 22), (-18, 32, 16), (-48, 12, 9), (4, 2, 9)):
        p.fill(oval(x, y, r), p.gradient([(0, '#FFFFFF', .2), (.7, '#DFF0FF', .5), (1, '#FFFFFF', .9)], .5, .5, .5, round=True))
        p.fill(oval(x - r * .3, y - r * .35, r * .25, r * .2), '#FFFFFF')
    p.save('foam.svg', centre=(0, 0))

LIPSTICKS = ['#F2637E', '#E0263F', '#A8348C', '#FF7A4D', '#B48CF0', '#FF5CB8', '#C97B52', '#E0406E']
CASES = [GOLD, '#4B2C6B', PINK, TEAL]

def lipsticks():
    for i, c in enumerate(LIPSTICKS):
        p = Picture(220, 300, origin=(110, 150)); p.floor_shadow(3, 118, 62, 11, .3)
        p.body.append('<g transform="translate(0 -74) scale(1 -1)">')
        p.body.append('</g>')
        case = CASES[i % 4]
        p.solid(rounded(-44, 10, 88, 106, 14), case, 8, True)
        if i % 4 == 1: p.fill(heart(0, 62, 20), GOLD)
        if i % 4 == 2: p.fill(star(0, 62, 22), WHITE)
        if i % 4 == 3:
            for y in (34, 62, 90): p.line(path('M', -38, y, 'L', 38, y), WHITE, 6, .7)
        p.solid(rounded(-34, -22, 68, 38, 7), '#FFF0C2', 5, True)
        tops = ([(-27, -18), (-27, -92), (4, -130), (27, -108), (27, -18)], [(-27, -18), (-27, -112), (0, -132), (27, -112), (27, -18)],
                [(-27, -18), (-27, -80), (27, -130), (27, -18)], [(-27, -18), (-27, -120), (27, -120), (27, -18)])
        p.solid(polygon(tops[i // 2], [4, 12, 16, 12, 4][:len(tops[i // 2])]), c, 7, True); p.gloss(-21, -88, 12, 62, .7)
        if i in (5, 6): p.fill(star(6, -56, 12, .35, 4, .05), '#FFFFFF')
        p.save('lipstick-%d.svg' % i, centre=(0, 0))

def lipstick_in_hand():
    """A lipstick in white: the game gives it the chosen colour. The tip is the origin."""
    p = Picture(360, 360, origin=(40, 320))
    with p.moved(0, 0, 45): p.solid(polygon([(-22, -80), (22, -80), (22, -16), (0, 4), (-22, -8)], [4, 4, 12, 20, 12]), '#FFFFFF', 5, True)
    p.save('stick-tip.svg', anchor='tip', tip=(0, 0))
    p = Picture(360, 360, origin=(40, 320))
    with p.moved(12, 16, 45): p.fill(rounded(-34, -300, 68, 200, 12), PLUM, .15)
    with p.moved(0, 0, 45):
        p.solid(rounded(-28, -114, 56, 40, 6), '#FFF0C2', 5, True)
        p.solid(rounded(-36, -300, 72, 192, 16), PINK, 8, True); p.solid(heart(0, -200, 20), WHITE, 4)
        p.gloss(-28, -288, 14, 150, .7)
    p.save('stick.svg', anchor='tip', tip=(0, 0))

def pencil():
    p = Picture(400, 400, origin=(40, 360))
    with p.moved(0, 0, 45): p.fill(polygon([(0, 6), (12, -30), (-12, -30)], 4), '#FFFFFF')
    p.save('pencil-tip.svg', anchor='tip', tip=(0, 0))
    p = Picture(400, 400, origin=(40, 360))
    with p.moved(12, 16, 45): p.fill(polygon([(-18, -70), (18, -70), (18, -420), (-18, -420)], 8), PLUM, .15)
    with p.moved(0, 0, 45):
        p.solid(polygon([(-12, -28), (12, -28), (21, -74), (-21, -74)], 3), '#FFDDB8', 4, True)
        p.solid(rounded(-21, -400, 42, 330, 6), VIOLET, 7, True); p.solid(rounded(-22, -424, 44, 34, 12), PINK, 5, True)
        p.gloss(-15, -380, 8, 270, .7)
    p.save('pencil.svg', anchor='tip', tip=(0, 0))

def on_a_stick(name, tip, handle, length=330):
    """A tip on a stick, held at a slant like the pencil; the game colours the tip."""
    for file, has_tip, has_handle in ((name + '-tip', True, False), (name, False, True)):
        p = Picture(400, 400, origin=(40, 360))
        if has_handle:
            with p.moved(12, 16, 45): p.fill(rounded(-16, -70 - length, 32, length, 14), PLUM, .15)
        with p.moved(0, 0, 45):
            if has_tip: tip(p, '#FFFFFF')
            if has_handle:
                p.solid(rounded(-20, -70 - length, 40, length - 40, 16), handle, 7, True)
                p.solid(rounded(-22, -136, 44, 34, 8), GOLD, 5, True); p.gloss(-13, -56 - length, 8, length - 90, .7)
        p.save(file + '.svg', anchor='tip', tip=(0, 0))

def sponge_tip(p, c):
    p.solid(rounded(-8, -112, 16, 60, 4), c, 3, True)
    p.solid(curve([(0, 6), (22, -12), (27, -44), (14, -72), (-14, -72), (-27, -44), (-22, -12)]), c, 6, True)

def wand_tip(p, c):
    p.solid(rounded(-6, -112, 12, 100, 4), c, 3, True)
    for y in range(-86, 0, 12): p.line(path('M', -22 + abs(y + 44) * .12, y, 'L', 22 - abs(y + 44) * .12, y - 7), c, 8)

def pen_tip(p, c):
    p.solid(polygon([(0, 8), (13, -46), (16, -112), (-16, -112), (-13, -46)], 4), c, 5, True)

def shadow_card():
    """What the ball machines show for the eye shadow of `shadow-5`: on its own, a painted lid looks like a beetle."""
    p = Picture(320, 320, origin=(160, 160))
    p.floor_shadow(0, 132, 118, 14, .3)
    p.solid(oval(0, -4, 136), PINK, 16, light=.4); p.solid(oval(0, -4, 112), GOLD, 7)
    pan = oval(0, -4, 98)
    p.fill(pan, [(0, '#FFB27A'), (1, '#FF9A62')])
    with p.inside(pan):
        p.fill(path('M', -120, 30, 'C', -60, -20, 40, 40, 120, -30, 'L', 120, 120, 'L', -120, 120, 'Z'), [(0, '#E8645A'), (1, '#D2484A')])
        p.line(oval(0, 2, 98), PLUM, 10, .16)
    for x, y, r in ((-42, -50, 15), (30, -66, 9), (-64, -10, 8)): p.fill(star(x, y, r, .35, 4, .05), '#FFFFFF', .9)
    with p.moved(-74, 92, 52):
        with p.moved(8, 12): p.fill(rounded(-11, -236, 22, 236, 11), PLUM, .2)
        p.solid(rounded(-13, -236, 26, 180, 12), TEAL, 6, True); p.solid(rounded(-15, -84, 30, 26, 6), GOLD, 4, True)
        p.solid(rounded(-6, -62, 12, 30, 3), '#FFF0DC', 3, True)
        p.solid(curve([(0, 14), (16, 0), (19, -24), (10, -42), (-10, -42), (-19, -24), (-16, 0)]), '#E8645A', 5, True)
    p.save('card-shadow-5.svg', centre=(0, 0))

def all_tools():
    tray(TEAL, '#CFF3EC', '#EAFBF7', (160, 146, 116)); pink_cape(); soap(); napkin(); tonic(); cucumber(); cream()
    foam(); lipsticks(); lipstick_in_hand(); pencil(); shadow_card()
    on_a_stick('applicator', sponge_tip, TEAL); on_a_stick('wand', wand_tip, VIOLET); on_a_stick('pen', pen_tip, '#4B2C6B')
    brush('mask-brush.svg', '#FFE3C2', TEAL, 1.5)

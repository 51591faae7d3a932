"""Blender, freezer with its clock, and the mixing bowl."""
from common import *

def blender():
    """The blender. The jug's 0, 0 is where it sits on the base."""
    size, origin = (440, 480), (200, 440)
    outer = side((152, -352), ((146, -240), (118, -90), (106, -22)), ((102, -4), (90, 0), (76, 0)), ((50, 0), (20, 0), (0, 0)))
    inner = side((140, -350), ((134, -240), (108, -100), (96, -34)), ((92, -18), (80, -14), (66, -14)), ((40, -14), (20, -14), (0, -14)))
    # the spout: a beak at the upper left
    left = [(-x, y) for x, y in reversed(outer[:-1])]
    whole = curve(outer + left, closed=False) + ' Z'
    beak = path('M', -138, -318, 'C', -160, -330, -176, -346, -186, -364, 'C', -160, -366, -140, -362, -120, -354, 'Z')
    p = Picture(*size, origin)
    handle = path('M', 140, -300, 'C', 226, -312, 234, -214, 204, -150, 'C', 186, -112, 150, -92, 116, -92)
    p.rod(handle, 34, ROSE)
    p.fill(whole, p.gradient([(0, '#F4FCFF', .6), (.5, '#D3EFFF', .3), (1, '#A9DAF8', .6)], 0, 0, 1, .2)); p.fill(beak, '#DDF3FF', .6)
    p.fill(oval(0, -352, 150, 20), '#FFFFFF', .35)
    for s in (-1, 1):
        p.solid(path('M', 0, -16, 'C', s * 14, -40, s * 40, -34, s * 58, -52, 'C', s * 52, -26, s * 30, -10, 0, -10, 'Z'), STEEL, 3,
                light=.6)
    p.solid(rounded(-13, -34, 26, 26, 8), STEEL, 4, light=.6)
    p.save('blender-jug-back.svg', joint=(0, 0), inside=[tuple(round(v, 1) for v in q) for q in round_about(inner)], blades=(0, -30))
    p = Picture(*size, origin)
    p.fill(whole, p.gradient([(0, '#FFFFFF', .42), (.14, '#FFFFFF', .05), (.82, '#CFEDFF', .03), (1, '#7FC4F0', .4)], 0, 0, 1, 0))
    with p.inside(whole):
        p.line(whole, '#FFFFFF', 11, .6)
        p.fill(polygon([(-118, -330), (-84, -330), (-66, -40), (-84, -40)], 8), '#FFFFFF', .5)
        p.fill(polygon([(-72, -330), (-62, -330), (-50, -40), (-56, -40)], 4), '#FFFFFF', .4)
    for i in range(4): p.fill(rounded(70 - i * 5, -270 + i * 62, 40, 6, 3), '#FFFFFF', .85)
    p.line(beak, '#FFFFFF', 5, .8); p.line(path('M', -150, -353, 'C', -80, -332, 80, -332, 150, -353), '#FFFFFF', 8, .9)
    p.solid(rounded(-98, -10, 196, 30, 12), '#FFF6F2', 6, shade=.14)
    p.save('blender-jug-front.svg', joint=(0, 0), spout=(-163, -362), lid=(0, -356))
    p = Picture(*size, origin); p.table_shadow(8, 20, 124, 15); p.save('blender-jug-shadow.svg', joint=(0, 0))

    p = Picture(340, 130, origin=(170, 108))
    p.solid(path('M', -158, -8, 'C', -158, -40, -120, -52, 0, -52, 'C', 120, -52, 158, -40, 158, -8, 'C', 158, 12, -158, 12, -158, -8, 'Z'),
            ROSE, 10, shade=.28)
    p.gloss(-132, -42, 110, 22, .8)
    p.solid(path('M', -44, -48, 'C', -44, -86, -24, -96, 0, -96, 'C', 24, -96, 44, -86, 44, -48, 'C', 20, -40, -20, -40, -44, -48, 'Z'),
            '#FFF6F2', 7, shade=.16)
    p.gloss(-30, -88, 26, 20, .9)
    p.save('blender-lid.svg', joint=(0, 0))

    p = Picture(380, 220, origin=(190, 196))
    p.table_shadow(8, 0, 182, 20)
    body = path('M', -112, -166, 'L', 112, -166, 'C', 124, -120, 150, -70, 158, -30, 'C', 162, -8, 148, 0, 128, 0, 'L', -128, 0,
                'C', -148, 0, -162, -8, -158, -30, 'C', -150, -70, -124, -120, -112, -166, 'Z')
    p.solid(body, ROSE, 15, shade=.3); p.solid(rounded(-118, -180, 236, 26, 12), '#FFF6F2', 6, shade=.14); p.gloss(-118, -146, 60, 84, .5)
    p.fill(oval(0, -74, 58), PLUM, .2); p.solid(oval(0, -78, 56), GOLD, 7); p.fill(oval(0, -78, 45), [(0, '#FFF9F2'), (1, '#FFE3D2')])
    for a in (-60, 0, 60, 120):
        p.fill(oval(math.sin(math.radians(a - 30)) * 72, -78 - math.cos(math.radians(a - 30)) * 70, 4.5), '#FFFFFF', .8)
    p.save('blender-base.svg', foot=(0, 0), jug=(0, -176), knob=(0, -78))
    p = Picture(120, 120, origin=(60, 60))
    p.solid(oval(0, 0, 37), PINK, 8); p.solid(rounded(-9, -36, 18, 72, 9), lighter(PINK, .5), 4, True)
    p.fill(oval(0, -24, 4.5), '#FFFFFF'); p.save('blender-knob.svg', centre=(0, 0))

def fridge():
    """A table freezer. 0, 0 is its foot; what is put in stands at `shelf`. The closed door is hinged at its left edge."""
    W, H = 250, 560
    size, origin = (820, 700), (540, 660)
    p = Picture(*size, origin)
    p.table_shadow(8, -4, 290, 28)
    for s in (-1, 1): p.solid(rounded(s * 190 - 26, -26, 52, 26, 10), GOLD, 5)
    p.solid(rounded(-W, -H - 20, 2 * W, H, [74, 74, 46, 46]), '#7FD9C8', 18, shade=.3)
    inner = rounded(-204, -526, 408, 452, [48, 48, 30, 30])
    p.fill(rounded(-214, -536, 428, 472, [56, 56, 38, 38]), [(0, '#FFFFFF'), (1, '#DFF4F4')])
    p.fill(inner, [(0, '#2F7FD6'), (.5, '#6DBDF4'), (1, '#BFE9FF')])
    with p.inside(inner):
        p.glow(0, -500, 230, 150, '#FFFFFF', .75)
        for k, (x, y, r) in enumerate(((-150, -420, 17), (130, -440, 21), (-60, -470, 11), (164, -330, 12), (-170, -290, 12),
                                       (60, -390, 10))):
            with p.moved(x, y, k * 17, opacity=.5): snowflake(p, r)
        for y in (-300,):
            p.fill(rounded(-204, y, 408, 10, 2), '#FFFFFF', .5)
            p.fill(rounded(-204, y + 10, 408, 12, 2), [(0, '#1B4FA0', .25), (1, '#1B4FA0', 0)])
        p.fill(rounded(-204, -118, 408, 60, 2), [(0, '#FFFFFF'), (1, '#D5EEFB')]); p.contact(-204, -526, 408, 50, .3)
        edge = [(-210, -508), (-180, -470), (-160, -500), (-128, -462), (-104, -504), (-60, -480), (-20, -506), (30, -474), (66, -504),
                (110, -466), (140, -500), (176, -468), (210, -506)]
        out = ['M', -210, -540, 'L', *edge[0]]
        for (ax, ay), (bx, by) in zip(edge, edge[1:]): out += ['C', ax + (bx - ax) / 2, ay, bx - (bx - ax) / 2, by, bx, by]
        p.fill(path(*out, 'L', 210, -540, 'Z'), [(0, '#FFFFFF'), (1, '#E2F5FF')])
    p.gloss(-226, -572, 240, 26, .8)
    p.save('fridge.svg', foot=(0, 0), shelf=(0, -96), hinge=(-232, -300), clock=(0, -640), inside=(0, -300))

    p = Picture(500, 540, origin=(20, 270))                                             # the closed door, with a window
    door = rounded(0, -238, 464, 476, [58, 58, 38, 38]); x, y, r = 232, -14, 138
    ring = lambda q: path('M', x - q, y, 'C', x - q, y + q * K, x - q * K, y + q, x, y + q, 'C', x + q * K, y + q, x + q, y + q * K, x + q,
                          y, 'C', x + q, y - q * K, x + q * K, y - q, x, y - q, 'C', x - q * K, y - q, x - q, y - q * K, x - q, y, 'Z')
    hollow = door + ' ' + ring(r)
    p.body.append('<g fill-rule="evenodd">')
    p.fill(hollow, p.gradient([(0, lighter('#8FE6D6', .45)), (.45, '#8FE6D6'), (1, darker('#8FE6D6', .2))], .3, 0, .7, 1))
    p.body.append('</g>')
    with p.inside(door): p.line(door, '#FFFFFF', 14, .5)
    p.fill(ring(r), '#DFF6FF', .24)
    p.fill(polygon([(150, 90), (232, -146), (276, -146), (196, 108)], 3), '#FFFFFF', .3)
    p.line(oval(x, y, r + 4), darker('#8FE6D6', .3), 30, .5); p.line(oval(x, y - 1, r + 3), '#FFFFFF', 24)
    p.line(oval(x, y, r + 3), '#E3F3F6', 7)
    p.solid(rounded(404, -150, 26, 170, 13), GOLD, 6, True); p.gloss(30, -222, 170, 26, .85)
    with p.moved(62, 190): snowflake(p, 26)
    with p.moved(404, 190): snowflake(p, 20)
    p.save('fridge-door.svg', joint=(0, 0), window=(x, y), radius=r)

    p = Picture(300, 620, origin=(280, 310))                                            # the door, swung open towards the eye
    leaf = path('M', 0, -238, 'C', -70, -250, -150, -272, -214, -290, 'C', -246, -298, -262, -284, -262, -256, 'L', -262, 256,
                'C', -262, 284, -246, 296, -214, 288, 'C', -150, 270, -70, 250, 0, 238, 'Z')
    p.solid(leaf, '#A9EDE0', 14, shade=.2)
    p.fill(path('M', -22, -206, 'C', -80, -216, -140, -232, -196, -248, 'C', -222, -254, -232, -244, -232, -222, 'L', -232, 224,
                'C', -232, 246, -222, 252, -196, 246, 'C', -140, 232, -80, 218, -22, 208, 'Z'), [(0, '#FFFFFF'), (1, '#E2F3F5')])
    with p.moved(-126, -18):
        p.solid(oval(0, 0, 66, 110), '#BFE9FF', 8, shade=.2); p.fill(polygon([(-40, 60), (0, -90), (22, -90), (-16, 84)], 3), '#FFFFFF', .4)
    for yy in (130,): p.solid(path('M', -34, yy, 'L', -216, yy + 18, 'L', -216, yy + 58, 'L', -34, yy + 30, 'Z'), '#BFE9FF', 5)
    p.save('fridge-door-open.svg', joint=(0, 0))

    p = Picture(240, 240, origin=(120, 120))                                            # the clock: sectors light up one after the other
    p.fill(oval(0, 8, 104), PLUM, .22); p.solid(oval(0, 0, 104), GOLD, 12); p.fill(oval(0, 0, 86), [(0, '#4C69C8'), (1, '#6F9BEA')])
    p.save('clock.svg', centre=(0, 0))
    p = Picture(240, 240, origin=(120, 120)); a = math.radians(45 - 7)
    o = math.radians(3.5); inn, out = 26, 80
    pt = lambda r, t: (math.sin(t) * r, -math.cos(t) * r)
    p.solid(polygon([pt(inn, o + .06), pt(out, o), pt(out + 3, o + a / 2), pt(out, o + a), pt(inn, o + a - .06)], [5, 9, 14, 9, 5]),
            '#FFFFFF', 5, shade=.1)
    p.save('clock-sector.svg', centre=(0, 0))
    p = Picture(240, 240, origin=(120, 120)); p.solid(oval(0, 0, 25), '#FFFFFF', 5, shade=.1)
    with p.moved(0, 0): snowflake(p, 15, '#5CA8F4')
    p.gloss(-78, -80, 70, 44, .5); p.save('clock-middle.svg', centre=(0, 0))

    p = Picture(300, 300, origin=(150, 150))                                            # ice flowers that grow from the rim of a window
    dice = random.Random(5)
    for i in range(22):
        a = i / 22 * 2 * math.pi + dice.uniform(-.1, .1); long = dice.uniform(34, 72)
        with p.moved(math.sin(a) * 134, -math.cos(a) * 134, math.degrees(a) + dice.uniform(-14, 14)):
            d = path('M', 0, 6, 'L', 0, long)
            for k in (.3, .52, .74):
                s = long * (1 - k) * .62
                for q in (-1, 1): d += ' ' + path('M', 0, long * k, 'L', q * s, long * k + s * .8)
            p.line(d, '#FFFFFF', 5.5, .85)
    p.line(oval(0, 0, 132), '#FFFFFF', 14, .7); p.line(oval(0, 0, 122), '#FFFFFF', 16, .35)
    p.save('frost.svg', centre=(0, 0))

def bowl():
    """The mixing bowl; 0, 0 is its foot. Its content lies between back and front; its inside is seen from above."""
    size, origin = (560, 330), (280, 300)
    p = Picture(*size, origin); p.table_shadow(8, -2, 152, 22); p.save('bowl-shadow.svg', foot=(0, 0))
    p = Picture(*size, origin)
    p.solid(oval(0, -226, 254, 52), '#FFFFFF', 7, shade=.1)
    p.fill(oval(0, -222, 236, 43), [(0, '#C99BC6'), (.6, '#EBCFE0'), (1, '#F9E6EE')])
    inner = [(236, -222)] + side((236, -222), ((232, -140), (186, -60), (120, -34)), ((80, -24), (40, -22), (0, -22)))[1:]
    p.save('bowl-back.svg', foot=(0, 0), inside=[tuple(round(v, 1) for v in q) for q in round_about(inner)], mouth=(0, -222))
    p = Picture(*size, origin)
    body = path('M', -254, -226, 'C', -248, -110, -190, -26, -112, -14, 'L', 112, -14, 'C', 190, -26, 248, -110, 254, -226, 'C', 250, -196,
                140, -174, 0, -174, 'C', -140, -174, -250, -196, -254, -226, 'Z')
    p.solid(rounded(-96, -26, 192, 26, 12), '#F3BFD0', 6)
    p.solid(body, '#FFD3E0', 16, shade=.26)
    with p.inside(body):
        for i in range(13): p.fill(heart(-244 + i * 41, -112 + abs(i - 6) ** 2 * -1.1, 11), '#FFFFFF', .85)
        p.fill(path('M', -226, -176, 'C', -214, -110, -172, -52, -122, -34, 'L', -98, -36, 'C', -150, -66, -184, -110, -196, -164, 'Z'),
               [(0, '#FFFFFF', .8), (1, '#FFFFFF', .1)])
    rim = path('M', -254, -226, 'C', -254, -197, -140, -174, 0, -174, 'C', 140, -174, 254, -197, 254, -226)
    p.line(rim, '#EFC3D4', 12)
    with p.moved(0, -2): p.line(rim, '#FFFFFF', 8)
    p.save('bowl-front.svg', foot=(0, 0), spout=(-252, -226))
    p = Picture(160, 480, origin=(80, 440))                                             # the spoon that stirs; 0, 0 is its lower end
    p.rod(path('M', 0, -60, 'L', 0, -400), 23, '#E9AC6C'); p.solid(oval(0, -404, 19), '#E9AC6C', 5)
    p.solid(oval(0, -34, 46, 56), '#E9AC6C', 10, shade=.3)
    p.fill(oval(0, -32, 31, 41), [(0, '#C27F45'), (1, '#F2C48C')])
    p.save('stirrer.svg', joint=(0, 0))

def splashes():
    """Splashes in white; the liquid gives them its colour."""
    p = Picture(170, 120, (85, 92)) 
    p.line(oval(0, 2, 72, 11), '#FFFFFF', 5, .55)
    p.fill(oval(0, 2, 58, 9), '#FFFFFF', .8)
    for x, lean, h, w in ((-30, -34, 50, 17), (30, 34, 46, 17), (-14, -13, 62, 19), (15, 14, 70, 19), (0, 0, 44, 24)):
        with p.moved(x, 3, lean):
            tongue = path('M', -w / 2 - 6, 4, 'C', -w / 2, -6, -w * .24, -h * .5, -w * .3, -h * .82, 'C', -w * .34, -h * 1.04, w * .34,
                          -h * 1.04, w * .3, -h * .82, 'C', w * .24, -h * .5, w / 2, -6, w / 2 + 6, 4, 'Z')
            p.fill(tongue, [(0, '#FFFFFF'), (1, '#E6DCF0')]); p.line(path('M', -w * .08, -h * .8, 'L', -w * .1, -h * .4), '#FFFFFF', 3.4)
    p.fill(path('M', -50, 0, 'C', -40, 12, 40, 12, 50, 0, 'C', 30, 6, -30, 6, -50, 0, 'Z'), '#FFFFFF')
    for x, y, r in ((-66, -58, 6), (58, -64, 5.5), (-34, -76, 5), (34, -84, 4), (74, -36, 4)): p.fill(oval(x, y, r), '#FFFFFF')
    p.save('splash.svg', centre=(0, -12))

def all_machines(): blender(); fridge(); bowl(); splashes()
if __name__ == '__main__': all_machines()

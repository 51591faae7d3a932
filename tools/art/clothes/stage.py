"""The dressmaker's cutting table from above, and her tools."""
from common import *

W = 2920                                # the width of the widest view


def table():
    """The table from above. 0, 0 is the middle of the view while the child cuts."""
    top, h, rail = -560, 1200, 122
    p = Picture(W, h + rail + 30, origin=(W / 2, rail - top))
    p.fill(sheet(-W / 2, top - rail, W, rail + 40), [(0, '#0E6478'), (1, '#178A94')])    # its back reaches up to the gallery
    for k in range(17): p.solid(rounded(-W / 2 + 8 + k * 172, top - rail + 28, 156, 70, 12), '#27A3A4', 6, light=.25)
    p.contact(-W / 2, top - rail, W, 26, .4)
    p.solid(rounded(-W / 2 - 60, top, W + 120, h, 40), '#E6934C', 16, light=.35, shade=.1)
    for k in range(9):
        p.line(path('M', -W / 2, top + 60 + k * 128, 'C', -500, top + 50 + k * 128, 400, top + 74 + k * 128, W / 2, top + 58 + k * 128),
               '#A8552E', 4, .34)
    mat = rounded(-1060, -500, 2120, 1010, 46)
    p.fill(rounded(-1062, -488, 2136, 1018, 46), PLUM, .22); p.solid(mat, '#1FA79E', 10, light=.16, shade=.2)
    with p.inside(rounded(-1030, -470, 2060, 950, 26)):
        for k in range(-17, 18):
            p.line(path('M', k * 60, -470, 'L', k * 60, 480), '#C9F5EA', 4.5 if k % 5 == 0 else 2, .42 if k % 5 == 0 else .3)
        for k in range(-8, 9):
            p.line(path('M', -1030, k * 60, 'L', 1030, k * 60), '#C9F5EA', 4.5 if k % 5 == 0 else 2, .42 if k % 5 == 0 else .3)
    p.line(rounded(-1030, -470, 2060, 950, 26), '#D9FFF5', 5, .7)
    for x in (-1250, -990, -310, -50, 630, 890):                                    # the sun comes in through the roof
        for a, b in ((-560, -176), (-146, 238), (268, 640)):
            p.fill(polygon([(x - a * .45, a), (x + 230 - a * .45, a), (x + 230 - b * .45, b), (x - b * .45, b)], 4), '#FFF6B0', .16)
    p.save('table.svg', centre=(0, 0))


def corner():
    """Things at the table's rim: spools, pins, buttons and the tape."""
    def top_spool(p, x, y, r, c):
        p.fill(oval(x + 8, y + 12, r * 1.05), PLUM, .25); p.solid(oval(x, y, r), '#E7A36D', 6); p.solid(oval(x, y, r * .8), c, 6)
        for k in (.68, .55, .42): p.line(oval(x, y, r * k), darker(c, .3), 3, .45)
        p.solid(oval(x, y, r * .32), '#E7A36D', 4); p.fill(oval(x, y, r * .12), '#8A4B2C')
    def button(p, x, y, r, c):
        p.fill(oval(x + 4, y + 6, r), PLUM, .25); p.solid(oval(x, y, r), c, 5); p.line(oval(x, y, r * .66), darker(c, .25), 3, .5)
        for dx, dy in ((-1, -1), (1, -1), (-1, 1), (1, 1)): p.fill(oval(x + dx * r * .22, y + dy * r * .22, r * .1), darker(c, .6))
    p = Picture(420, 520, origin=(210, 260))
    tape = curve([(-170, -230), (-60, -214), (-30, -130), (40, -70), (30, 20), (-60, 50), (-110, 120), (-50, 200)], False)
    with p.moved(6, 9): p.line(tape, PLUM, 34, .2)
    p.line(tape, '#E9A92E', 36, cap='butt'); p.line(tape, '#FFD968', 31, cap='butt')
    p.body.append('<path d="%s" fill="none" stroke="#A86B1E" stroke-width="16" stroke-dasharray="3 15" stroke-opacity=".7"/>' % tape)
    top_spool(p, -120, -120, 62, PINK); top_spool(p, 110, -180, 52, VIOLET); top_spool(p, 120, 130, 58, CORAL)
    button(p, -150, 30, 30, SKY); button(p, 10, 170, 26, SUN); button(p, 40, -160, 20, ROSE); button(p, -140, 200, 34, MINT)
    p.save('things-0.svg', centre=(0, 0))
    p = Picture(420, 520, origin=(210, 260))
    p.fill(oval(10, -86, 118, 112), PLUM, .24); p.solid(blossom(0, -100, 128, 8, .36), '#FF7FA8', 10)
    p.solid(oval(0, -100, 92), '#FF9DBD', 12)
    for k in range(8): a = k * math.pi / 4; p.line(path('M', 0, -100, 'L', math.sin(a) * 88, -100 - math.cos(a) * 88), '#D94F84', 4, .45)
    for x, y, c in ((-40, -130, SUN), (30, -150, SKY), (50, -92, WHITE), (-20, -70, MINT), (8, -112, VIOLET)):
        p.line(path('M', x, y, 'L', x + 10, y + 14), STEEL, 4); p.solid(oval(x, y, 11), c, 3)
    top_spool(p, -110, 90, 60, TEAL); top_spool(p, 100, 70, 50, SUN); button(p, 20, 130, 28, CORAL)
    button(p, -20, 200, 34, VIOLET); button(p, 110, 190, 24, ROSE)
    p.save('things-1.svg', centre=(0, 0))


def cloth():
    """A length of cloth on the table, in white, to be tinted."""
    p = Picture(1500, 960, origin=(750, 480))
    top = [(-680 + k * 136, -410 + (10 if k % 2 else -10)) for k in range(11)]
    low = [(680 - k * 136, 410 + (12 if k % 2 else -8)) for k in range(11)]
    shape = curve(top + [(700, -200), (688, 0), (702, 200)] + low + [(-700, 200), (-688, 0), (-702, -200)])
    for grow, o in ((26, .05), (18, .06), (10, .08), (4, .1)):
        with p.moved(6, 14): p.line(shape, PLUM, grow * 2, o)
    with p.moved(6, 14): p.fill(shape, PLUM, .28)
    p.fill(shape, p.gradient([(0, '#FFFFFF'), (.6, '#FAF4F6'), (1, '#E7D9E2')], 0, 0, 1, 1))
    with p.inside(shape):
        for k in range(-46, 47): p.line(path('M', k * 16, -430, 'L', k * 16, 430), '#B89AB0', 1.6, .13)
        for k in range(-27, 28): p.line(path('M', -710, k * 16, 'L', 710, k * 16), '#B89AB0', 1.6, .13)
        for x, lean in ((-560, 60), (560, -80), (-80, 30)):
            p.line(path('M', x, -430, 'C', x + lean, -200, x - lean, 180, x + lean, 430), '#FFFFFF', 46, .35)
            p.line(path('M', x + 34, -430, 'C', x + lean + 34, -200, x - lean + 34, 180, x + lean + 34, 430), '#A98AA0', 20, .12)
        p.line(shape, '#FFFFFF', 16, .8)
    dashes(p, curve([(x * .97, y * .95) for x, y in top + [(700, 0)] + low + [(-700, 0)]]), '#C79BB6', 4, '14 13', .6)
    p.save('cloth.svg', centre=(0, 0))


def scissors():
    """One half of the scissors; the other is its mirror image. 0, 0 is the screw. The blades point to the right."""
    p = Picture(560, 300, origin=(300, 150))
    blade = path('M', -46, -14, 'C', 30, -30, 130, -26, 236, 2, 'C', 150, 10, 40, 14, -46, 12, 'Z')
    with p.moved(4, 9): p.fill(blade, PLUM, .25)
    p.solid(blade, '#D9D4EC', 6); p.line(path('M', -20, 7, 'C', 60, 8, 150, 6, 226, 2), '#FFFFFF', 4, .95)
    p.line(path('M', 0, -16, 'C', 60, -22, 130, -17, 190, -5), '#FFFFFF', 5, .7)
    arm = path('M', -24, 0, 'C', -70, 2, -98, 22, -128, 44)
    with p.moved(5, 10): p.line(oval(-196, 62, 70, 50), PLUM, 30, .22)
    p.line(arm, darker(PINK, .3), 36); p.line(oval(-196, 62, 70, 50), darker(PINK, .3), 36)
    p.line(arm, PINK, 28); p.line(oval(-197, 60, 70, 50), PINK, 28)
    p.line(path('M', -258, 36, 'C', -236, 6, -170, 2, -140, 26), lighter(PINK, .75), 8, .9)
    p.save('scissors.svg', joint=(0, 0))
    p = Picture(44, 44, origin=(22, 22)); p.solid(oval(0, 0, 18), GOLD, 4)
    p.line(path('M', -8, 6, 'L', 8, -6), darker(GOLD, .5), 4); p.save('screw.svg', centre=(0, 0))


def spray():
    """A spray can whose nozzle points to the left, with the spot that it paints."""
    p = Picture(300, 470, origin=(60, 70))
    with p.moved(8, 12): p.fill(rounded(60, 62, 160, 320, 40), PLUM, .22)
    p.solid(rounded(54, 70, 164, 310, [56, 56, 26, 26]), '#FFF4FA', 13, True); p.solid(rounded(50, 344, 172, 38, 15), VIOLET, 7, True)
    p.solid(rounded(54, 106, 164, 26, 8), VIOLET, 5, True)
    p.solid(rounded(94, 34, 84, 46, 14), VIOLET, 7, True)
    p.solid(polygon([(68, -14), (168, -14), (172, 38), (100, 38), (98, 18), (68, 14)], 10), PINK, 7)
    p.solid(rounded(56, -10, 20, 20, 6), GOLD, 4)
    p.gloss(72, 142, 24, 190, .9); p.line(oval(136, 238, 62), '#E2D3F2', 8)
    p.save('spray.svg', tip=(20, 0), label=(136, 238), hand=(136, 200))


def trays():
    p = Picture(460, 760, origin=(230, 380))
    p.fill(rounded(-186, -326, 392, 690, 90), PLUM, .24); p.solid(rounded(-196, -346, 392, 690, 90), '#8F7BF0', 16)
    p.fill(rounded(-160, -310, 320, 618, 62), [(0, '#4A2E98'), (1, '#7A58CE')])
    dashes(p, rounded(-136, -286, 272, 570, 46), '#FFD98A', 5, '15 14', .8)
    p.save('tray.svg', centre=(0, 0))
    p = Picture(400, 420, origin=(200, 90))          # a little round table, from the front
    p.floor_shadow(0, 302, 150, 20); p.solid(taper(0, 20, 30, 22, 260, 6), '#E7A36D', 6, True)
    p.disc(0, 284, 92, 14, '#E7A36D'); p.disc(0, 0, 176, 24, '#FF8FB8', '#FFE3EC')
    p.fill(oval(0, 2, 90, 17), PLUM, .22)
    p.save('stand.svg', centre=(0, 0))


def card():
    """The dress on a card, which leans beside the gift."""
    p = Picture(420, 616, origin=(210, 586))
    p.floor_shadow(8, 2, 180, 20)
    p.solid(rounded(-190, -560, 380, 556, 24), '#FFFDF6', 8); inner = rounded(-166, -536, 332, 462, 14)
    p.fill(inner, [(0, '#FFE9B0'), (1, '#FFC98A')])
    with p.inside(inner):
        for k in range(-3, 4): dashes(p, path('M', k * 66, -540, 'L', k * 66, -70), '#FFFFFF', 3.5, '12 12', .6)
        for k in range(7): dashes(p, path('M', -170, -510 + k * 66, 'L', 170, -510 + k * 66), '#FFFFFF', 3.5, '12 12', .6)
        p.glow(0, -300, 170, 230, '#FFFFFF', .85)
    for s in (-1, 1): p.fill(heart(s * 46, -42, 11), '#FFD56B')
    p.fill(heart(0, -42, 17), ROSE); p.solid(rounded(-44, -580, 88, 36, 8), '#8FE3CF', 4)
    p.save('card.svg', foot=(0, 0), middle=(0, -305))


def all_stage(): table(); corner(); cloth(); scissors(); spray(); trays(); card()

"""Things that lie ready at the barber's and at the make-up artist's: a tray, and a cape for the doll."""
from draw import *

CAPE = curve([(-34, -236), (-58, -222), (-92, -196), (-124, -150), (-152, -80), (-170, 0), (-182, 90), (-180, 160), (0, 168),
              (180, 160), (182, 90), (170, 0), (152, -80), (124, -150), (92, -196), (58, -222), (34, -236), (0, -226)], swing=.9)

def shadow(p, shape, o=.16):
    with p.moved(9, 14): p.fill(shape, PLUM, o)

def cape(colour, worn, folded):
    """A cape. worn(p) prints on it round her neck, in the doll's own size; folded(p, i, x, y) on the one on the tray, at six places."""
    p = Picture(420, 420, origin=(210, 250))
    p.cloth(CAPE, colour, 5, 9)
    with p.inside(CAPE): worn(p)
    p.solid(curve([(-40, -238), (-52, -222), (-38, -206), (0, -198), (38, -206), (52, -222), (40, -238), (0, -222)], swing=.95), WHITE, 5)
    p.save('cape.svg', neck=(0, -220))
    p = Picture(440, 420, origin=(220, 210))
    shape = curve([(-170, -80), (-60, -120), (60, -120), (170, -80), (186, 60), (150, 130), (0, 142), (-150, 130), (-186, 60)])
    shadow(p, shape); p.cloth(shape, colour, 4, 16)
    for i, (x, y) in enumerate(((-100, 0), (-20, 60), (70, 10), (110, 80), (-60, -60), (30, -70))): folded(p, i, x, y)
    p.solid(curve([(-74, -112), (0, -96), (74, -112), (56, -70), (0, -56), (-56, -70)]), WHITE, 7)
    p.save('cape-folded.svg', centre=(0, 0))

def tray(colour, shade, light, corners):
    """A tray. corners: of its rim, its edge and its floor."""
    p = Picture(400, 560, origin=(200, 280))
    plate = rounded(-176, -256, 352, 512, corners[0])
    with p.moved(8, 14): p.fill(plate, PLUM, .18)
    p.solid(plate, colour, 10); p.solid(rounded(-160, -240, 320, 480, corners[1]), '#FFFDFC', 14, shade=.1)
    p.fill(rounded(-128, -208, 256, 416, corners[2]), [(0, shade, .9), (.25, light, .9), (1, '#FFFFFF', .9)])
    p.save('tray.svg', centre=(0, 0))

"""The dish whose ball is pulled aside to tilt something.   python3 tilt.py"""
import sys; sys.path.append(sys.path[0] + '/../kit')
from draw import *
Picture.folder = ART / 'ui/tilt'

p = Picture(272, 284, origin=(136, 134))
p.fill(oval(0, 14, 130), '#2C1678', .35); p.solid(oval(0, 0, 128), '#B9B4FF', 12, light=.5)
p.fill(oval(0, 0, 106), p.gradient([(0, '#7F73EE'), (.7, '#5B4ED0'), (1, '#3F33A8')], .5, .62, .6, round=True))
p.line(oval(0, 0, 104), '#2A2080', 6, .4)
for a in (0, 90, 180, 270):
    with p.moved(math.sin(math.radians(a)) * 80, -math.cos(math.radians(a)) * 80):
        t = math.radians(a); f = lambda x, y: (x * math.cos(t) - y * math.sin(t), x * math.sin(t) + y * math.cos(t))
        p.fill(polygon([f(-17, 9), f(0, -12), f(17, 9)], 4), '#FFFFFF', .85)
p.line(oval(0, 0, 46), '#FFFFFF', 4, .25); p.save('dish.svg', centre=(0, 0))

p = Picture(128, 134, origin=(64, 62))
p.fill(oval(4, 12, 54, 52), '#1C1268', .4); p.solid(oval(0, 0, 54), '#FF5299', 9, light=.45, shade=.3)
p.fill(star(0, 2, 25), '#FFFFFF', .85); p.gloss(-40, -42, 36, 27, .9)
p.save('ball.svg', centre=(0, 0))
write_pieces()

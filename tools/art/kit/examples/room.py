# A mini-game's room: the stage is 1920 x 1080 around 0, 0, and more is drawn at every side, for screens of other shapes.
from common import *

WALL, SHADE, TABLE = '#2F8C8A', '#123A52', '#C9745A'
pic = Picture(2600, 1240, origin=(1300, 620))
pic.fill(sheet(-1300, -620, 2600, 890), [(0, darker(WALL, .3)), (1, WALL)])                             # first what is far away
for x in range(-1260, 1300, 120): pic.fill(rounded(x, -640, 104, 900, 16), '#FFFFFF', .05)              # boards
pane = oval(0, -150, 330)                                                                               # the window behind the guest
pic.glow(0, -150, 560, colour='#FFE0A8', opacity=.5)
pic.fill(pane, [(0, '#7CC6F5'), (.7, '#FFE9CC'), (1, '#FFC9A0')])
with pic.inside(pane):
    pic.glow(-150, 0, 200, colour='#FFF6D0')
    for x, y, r, c in ((-210, 130, 210, '#A9D6B8'), (190, 150, 260, '#7FBF9C'), (-40, 250, 250, '#5DA884')):
        pic.fill(oval(x, y, r, r * .6), c)
pic.line(pane, SHADE, 54, .35)
pic.rod(pane, 36, '#E9A46A')
for x in (-700, 700):                                                                                   # shelves with cups
    pic.contact(x - 190, -130, 380, 34)
    pic.solid(rounded(x - 200, -160, 400, 30, 12), '#E9A46A', 7)
    for i, c in enumerate((CORAL, SUN, LILAC)): pic.solid(taper(x - 120 + i * 120, -236, 84, 60, 76, 14), mix(c, WALL, .25), 7)
pic.contact(-1300, 240, 2600, 30, .5)
pic.fill(sheet(-1300, 250, 2600, 370), [(0, lighter(TABLE, .3)), (.3, TABLE), (1, darker(TABLE, .3))])  # the table, where the child plays
pic.fill(sheet(-1300, 250, 2600, 8), '#FFE9D0', .8)
for i in range(10): pic.line(path('M', -1300 + i * 230, 300 + i * 97 % 280, 'L', -900 + i * 230, 304 + i * 97 % 280), SHADE, 3, .16)
pic.save('tea-room.svg', corner=(-960, -540), swings=[(-440, -620), (440, -620)])                       # here lamps hang, and sway

pic = Picture(180, 390, origin=(90, 0))
pic.rod(path('M', 0, 0, 'L', 0, 250), 7)
pic.glow(0, 310, 88)
pic.solid(curve([(-26, 250), (26, 250), (70, 322), (0, 340), (-70, 322)]), CORAL, 9)
pic.bulb(0, 344, 17)
pic.save('tea-swings.svg', hang=(0, 0))

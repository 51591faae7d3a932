"""The snowed-in chalet: its kitchen, and a place of its own for each game that is only played in winter."""
from common import *
import fireside, kitchen, sweetshop, terrace

def mat():
    """A knitted mat for what is made."""
    p = Picture(620, 150, origin=(310, 75)); p.fill(oval(8, 14, 300, 56), PLUM, .2)
    p.solid(oval(0, 0, 296, 58), BERRY, 9); p.line(oval(0, -2, 268, 48), '#FFFFFF', 7, .9)
    p.fill(' '.join(star(math.sin(i * .524) * 238, -2 + math.cos(i * .524) * 40, 12) for i in range(12)), '#FFFFFF', .95)
    p.line(oval(0, -2, 200, 31), '#FFFFFF', 5, .7)
    rim = [path('M', math.sin(i * .105) * 292, math.cos(i * .105) * 56, 'L', math.sin(i * .105) * 307, math.cos(i * .105) * 62 + 3)
           for i in range(60)]
    p.line(' '.join(rim), lighter(BERRY, .2), 6); p.save('winter-mat.svg', centre=(0, 0))

def all_winter(): kitchen.all_kitchen(); terrace.all_terrace(); fireside.all_fireside(); sweetshop.all_sweetshop(); mat()
if __name__ == '__main__': all_winter()

"""What keeps an elevator closed: a bar over its doors, a padlock that hangs on it, and the key."""
from common import *


def bar():
    p = Picture(252, 44, origin=(126, 22))
    p.soft_box(-110, -4, 220, 16, 8, 5, .3)
    p.solid(rounded(-114, -11, 228, 22, 11), VIOLET, 6)
    for s in (-1, 1): p.solid(oval(s * 108, 0, 16), GOLD, 5); p.gloss(s * 108 - 9, -10, 12, 9)
    p.save('elevator-lock-bar.svg', at=(0, 0))


def shackle():
    """The padlock's shackle, which swings around the end of its right leg."""
    p = Picture(120, 110, origin=(90, 96))
    bow = path('M', -60, -12, 'L', -60, -46, 'C', -60, -88, 0, -88, 0, -46, 'L', 0, 0)
    for i in range(6): # from its dark edge to the light on its upper left
        with p.moved(-.7 * i, -.6 * i): p.line(bow, mix(darker(STEEL, .3), '#FFFFFF', i / 5.4), 18 - 2.9 * i)
    p.save('elevator-lock-shackle.svg', joint=(0, 0))


def padlock():
    p = Picture(156, 150, origin=(78, 66))
    p.soft_box(-62, -40, 124, 110, 38, 7, .36)
    p.solid(rounded(-64, -54, 128, 118, [30, 30, 46, 46]), GOLD, 11)
    p.solid(heart(0, 4, 41), PINK, 7)
    p.gloss(-52, -46, 40, 24, .85)
    hole = path('M', -6, 6, 'C', -22, -4, -14, -26, 0, -26, 'C', 14, -26, 22, -4, 6, 6, 'L', 10, 25, 'L', -10, 25, 'Z')
    p.fill(hole, [(0, '#3A0F4A'), (1, '#6E2A78')])
    p.save('elevator-lock.svg', hole=(0, -6), joint=(30, -44))


def key():
    """A key that points down; its tip goes into the lock."""
    p = Picture(100, 180, origin=(50, 170))
    for y in (-14, -36): p.solid(rounded(2, y - 8, 28, 14, 4), darker(GOLD, .08), 4)
    p.solid(rounded(-8, -98, 16, 98, 7), GOLD, 5, True)
    p.solid(rounded(-15, -100, 30, 12, 6), darker(GOLD, .05), 4)
    p.solid(heart(0, -130, 37), GOLD, 8)
    p.solid(heart(0, -131, 20), PINK, 5)
    p.gloss(-29, -157, 22, 16, .9)
    p.save('elevator-key.svg', anchor='tip', tip=(0, -6), middle=(0, -84))


def all_elevator(): bar(); shackle(); padlock(); key()

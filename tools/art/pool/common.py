"""What the pictures of the pool from close by share: the three lights in which it is seen."""
import sys; sys.path.append(sys.path[0] + '/../kit')
from draw import *
Picture.folder = ART / 'pool'
W = 960                                                     # how often everything long repeats itself
TURQ, NAVY, RED = '#25BFC9', '#1E6FB8', '#FF6A5B'

LIGHTS = {
    'noon': dict(sky=[(0, '#1279DC'), (.45, '#45B2F5'), (.82, '#B5EAFF'), (1, '#FFF3D2')],
        sea=[(0, '#0B78BE'), (.45, '#16A8CF'), (1, '#78E8DA')],
        water=[(0, '#0B74BC'), (.16, '#0F8FD0'), (.45, '#1CB4E0'), (.75, '#3CCDE6'), (1, '#35BEDF')], stone='#FFFFFF', shine='#FFFFFF',
        dusk='#0A5FA6'),
    'golden': dict(sky=[(0, '#5A4BB4'), (.3, '#B45AB0'), (.56, '#FF7F7A'), (.8, '#FFB765'), (1, '#FFE9A6')],
        sea=[(0, '#FFC873'), (.25, '#F08F86'), (1, '#7F67B4')],
        water=[(0, '#7A5AA6'), (.14, '#5570B8'), (.42, '#2B93BE'), (.75, '#27B2BF'), (1, '#1F9FB4')], stone='#FFE0BD', shine='#FFE2A6',
        dusk='#4A3A8C'),
    'evening': dict(sky=[(0, '#171048'), (.4, '#3A2285'), (.75, '#7B3BA6'), (1, '#E070A8')],
        sea=[(0, '#6A3AA2'), (.4, '#3B2C8E'), (1, '#2A2478')],
        water=[(0, '#2A2288'), (.18, '#2C3FAE'), (.48, '#1F74D2'), (.78, '#1BA6DC'), (1, '#1C86CC')], stone='#A893E8', shine='#BFF6FF',
        dusk='#1B1260'),
}

def at(stops, t):
    """The colour of a gradient at one place."""
    for (a, c), (b, d) in zip(stops, stops[1:]):
        if t <= b: return mix(c, d, (t - a) / (b - a))
    return stops[-1][1]

"""The guest in the barber's chair, and the barber's goodbye."""
from moves import *

T = lambda x, y, tilt=0: ('torso', x, y, tilt, (0, 0))
POSES.update({  # the barber's hands on a head at his right
    'head_rub': {'3_4': p2(T(140, -252), T(182, -216)), 'hand': 'open'},
    'head_rub2': {'3_4': p2(T(156, -224), T(168, -246)), 'hand': 'open'},
    'head_hose': {'3_4': T(146, -326, 8), 'hand': 'grip'},
    'head_hose2': {'3_4': T(156, -322, 20), 'hand': 'grip'},
    'head_stroke': {'3_4': T(164, -244), 'hand': 'open'},
    'head_stroke2': {'3_4': T(172, -224), 'hand': 'open'},
    'head_blow': {'3_4': T(112, -188, -6), 'hand': 'grip'},
    'head_blow2': {'3_4': T(122, -160, 8), 'hand': 'grip'},
    'head_roll': {'3_4': p2(T(140, -244), T(178, -226)), 'hand': 'grip'},
    'head_roll2': {'3_4': p2(T(152, -262), T(184, -200)), 'hand': 'point'},
})
C = dict(seated='1', needs=dict(place='salon'), near='armrest', far='armrest')
# the guest's head lies in the basin
move('barber_lean', 3.2, '3', torso='0:-15 1.6:-16.5 3.2:-15', head='0:-13 1.6:-15 3.2:-13', look='0:0,-6',
     face='0:content 1.2:joy 2:content', sway=0, breath=0.7, **C)
# the guest feels the cold brush, and looks up at the colour
move('chair_dyed', 4, '3f', torso='-3', head='0:1 .6:-3 1.6:-3 2.2:3 3.2:3 4:1', look='0:0,-6 1.4:-4,-7 2.6:4,-7 3.6:0,-6',
     face='0:smile 1.4:surprised 1.9:smile 3:content 3.6:smile', sway=0, breath=0.6, **C)
# warm wind blows into the guest's face
move('chair_blown', 1.2, '3f', torso='0:-3 .6:-5 1.2:-3', head='0:-3 .3:-5 .6:-2 .9:-5 1.2:-3', face='0:content .6:joy', sway=0, breath=0.6,
     **C)
# the barber presents the new hair: an arm sweeps out, then a bow
move('barber_present', 2.8, '3', False, near='0:rest .4:heart .8:out 1.7:out 2.2:hip 2.8:rest',
     far='0:rest .5:hip 1.8:hip 2.4:rest 2.8:rest', torso='0:0 .4:-4 .9:4 1.3:16 1.8:16 2.3:0 2.8:0',
     head='0:0 .4:5 .9:-4 1.3:8 1.8:6 2.3:-2 2.8:0', face='0:smile .4:joy 1.2:content 2:laugh 2.7:smile')


def care(name, seconds, loop=True, **k):
    move(name, seconds, '3', loop, **dict(dict(torso='0:10 %g:13 %g:10' % (seconds / 2, seconds), look='4,2'), **k))


care('barber_foam', 1.2, near='0:head_rub .3:head_rub2 .6:head_rub .9:head_rub2 1.2:head_rub',
     far='0:head_rub .3:head_rub2 .6:head_rub .9:head_rub2 1.2:head_rub', over='0:1', head='0:-6 .3:-2 .6:-8 .9:-3 1.2:-6',
     face='0:content .6:laugh')
care('barber_rinse', 1.6, far='0:head_hose .8:head_hose2 1.6:head_hose',
     near='0:head_stroke .4:head_stroke2 .8:head_stroke 1.2:head_stroke2 1.6:head_stroke', over='0:1', head='0:-4 .8:-8 1.6:-4',
     face='0:smile .7:hum', needs=dict(far='cup'))
care('barber_blow', 1.6, near='0:head_blow .8:head_blow2 1.6:head_blow',
     far='0:head_stroke .4:head_stroke2 .8:head_stroke 1.2:head_stroke2 1.6:head_stroke', over='0:0', head='0:-4 .8:0 1.6:-4',
     face='0:smile .8:laugh', needs=dict(near='mirror'))
care('barber_roll', 1.8, near='0:head_roll .45:head_roll2 .9:head_roll 1.35:head_roll2 1.8:head_roll',
     far='0:head_roll .45:head_roll2 .9:head_roll 1.35:head_roll2 1.8:head_roll', over='0:1', head='0:-4 .9:-8 1.8:-4',
     face='0:smile .5:effort 1.3:smile')

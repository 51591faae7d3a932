"""How dolls play at the machines of the arcade. The machine is at the right of these pictures."""
from moves import *

W = lambda x, y: ('world', x, y, 0, (0, 0))
POSES.update({
    'mallet': {'3_4': W(136, -266), 'hand': 'grip'},
    'mallet2': {'3_4': W(142, -296), 'hand': 'grip'},
    'mallet3': {'3_4': W(134, -248), 'hand': 'grip'},
    'flipper': {'3_4': p2(('torso', 66, -92, 0, (0, 0)), ('torso', 104, -96, 0, (0, 0))), 'hand': 'grip'},
    'flipper2': {'3_4': p2(('torso', 72, -84, 0, (0, 0)), ('torso', 110, -88, 0, (0, 0))), 'hand': 'grip'},
})
move('play_hockey', 2.4, far='0:mallet .4:mallet2 .9:mallet2 1.2:mallet3/out 1.7:mallet3 2.4:mallet', near='0:hip',
     hips='0:8,24 .4:10,20 1.2:12,30 2.4:8,24', torso='0:20 .4:18 1.2:24/out 2.4:20', head='0:-6 .4:-2 1.2:-10 2.4:-6', look='4,4',
     face='0:smile .5:hum 1.2:laugh 1.9:smile')
move('play_pinball', 1.8, near='0:flipper .3:flipper2/out .45:flipper 1.8:flipper',
     far='0:flipper .8:flipper .95:flipper2/out 1.1:flipper 1.8:flipper', torso='0:6 .3:9 .6:6 .95:9 1.3:6 1.8:6',
     head='0:5 .3:8 .7:4 .95:8 1.8:5', hips='0:0,6 .9:4,8 1.8:0,6', look='5,5', face='0:smile .3:hum .95:laugh 1.4:smile')

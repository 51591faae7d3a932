"""Judges who show their signs, a sixth pose for the catwalk, and what the two dolls do on the winners' steps."""
from moves import *

POSES['paddle'] = {'3_4': ('torso', 118, -196, 0, (0, 0)), 'front': (84, 40, 0), 'hand': 'grip'}
POSES['paddle2'] = {'3_4': ('torso', 122, -206, 6, (0, 0)), 'front': (92, 40, -6), 'hand': 'grip'}
SEAT = dict(seated='1', needs=dict(place='chair'))

# the sign is in the far hand; it is the game's own picture
move('judge_sign', 1, '3f', False, near='lap', far='0:lap .25:lap .6:paddle2/over 1:paddle', torso='0:-2 .3:5 .6:-5/over 1:-2',
     head='0:2 .3:-6 .65:7/over 1:3', face='0:smile .2:hum .55:joy .9:smile', events='sign@0.3', **SEAT)
move('judge_sign_idle', 2.4, '3f', near='lap', far='0:paddle .6:paddle2 1.2:paddle 1.8:paddle2 2.4:paddle',
     torso='0:-2 .6:1 1.2:-2 1.8:-4 2.4:-2', head='0:3 .6:-3 1.2:3 1.8:6 2.4:3', face='0:smile .9:content 1.5:smile', **SEAT)
# chin in the hand, nodding, looking up and down the catwalk
move('judge_think', 3.6, '3f', near='lap', far='0:chin 3.6:chin', over='0:1', torso='0:2 1.8:4 3.6:2',
     head='0:5 .5:9 .9:5 1.3:9 1.8:4 2.7:7 3.6:5', look='0:0,0 .9:0,0 1:3,3 1.8:3,3 1.9:-3,0 2.7:-3,0 2.8:0,0 3.6:0,0',
     face='0:smile .9:hum 2.6:smile', **SEAT)

move('show_hero', 1.8, 'f', False, near='0:rest .14:back .4:hip/over 1.4:hip 1.8:rest', far='0:rest .14:back .4:hip/over 1.4:hip 1.8:rest',
     hips='0:0,0 .14:0,24/out .4:0,16/over 1.4:0,16 1.8:0,0', foot_near='0:0,0 .4:-52,0,10/over 1.4:-52,0,10 1.8:0,0',
     foot_far='0:0,0 .4:52,0,-10/over 1.4:52,0,-10 1.8:0,0', head='0:0 .4:7/over 1.4:7 1.8:0', face='0:smile .3:laugh .7:smile',
     events='pose@0.4')
move('show_win', 2, 'f', near='0:up .25:pump .5:up .75:pump2 1:up 1.25:pump 1.5:up 1.75:pump2 2:up',
     far='0:up .25:pump2 .5:up .75:pump 1:up 1.25:pump2 1.5:up 1.75:pump 2:up',
     hips='0:0,0 .12:0,22/out .3:0,-46/out .5:0,14/in .62:0,0 1:0,0 1.12:0,22/out 1.3:0,-46/out 1.5:0,14/in 1.62:0,0 2:0,0',
     head='0:-5 .5:5 1:-5 1.5:5 2:-5', face='0:joy 1:laugh 1.4:joy')
move('show_clap', 2,
     'f', near='0:clap .16:clap2 .33:clap .5:clap2 .66:clap .83:clap2 1:clap 1.16:clap2 1.33:clap 1.5:clap2 1.66:clap 1.83:clap2 2:clap',
     far='0:clap .16:clap2 .33:clap .5:clap2 .66:clap .83:clap2 1:clap 1.16:clap2 1.33:clap 1.5:clap2 1.66:clap 1.83:clap2 2:clap',
     hips='0:0,0 .25:4,4 .5:0,0 .75:-4,4 1:0,0 1.25:4,4 1.5:0,0 1.75:-4,4 2:0,0', head='0:-4 .5:4 1:-4 1.5:4 2:-4',
     face='0:joy .9:laugh 1.6:joy')

"""Six poses for the photographer, each with an outline of its own. They are held from 0.4 s on."""
from moves import *

POSES['sky'] = {'3_4': p2((128, 8, 0), (-124, -8, 0)), 'front': (120, 10, 0), 'hand': 'point'}
POSES['wide'] = {'3_4': p2((96, 8, -6), (-98, -8, 6)), 'front': (96, 6, -4), 'hand': 'open'}

move('photo_star', 1.8, 'f', False, near='0:rest .16:back .4:up/over 1.4:up 1.8:rest', far='0:rest .16:back .4:up/over 1.4:up 1.8:rest',
     hips='0:0,0 .16:0,26/out .4:0,6/over 1.4:0,6 1.8:0,0', foot_near='0:0,0 .16:0,0 .4:-46,0,8 1.4:-46,0,8 1.8:0,0',
     foot_far='0:0,0 .16:0,0 .4:46,0,-8 1.4:46,0,-8 1.8:0,0', head='0:0 .4:4/over 1.4:4 1.8:0', face='0:smile .2:laugh 1.4:smile',
     events='pose@0.4')
move('photo_disco', 1.8, 'f', False, near='0:rest .4:hip 1.4:hip 1.8:rest', far='0:rest .14:heart .4:sky/over 1.4:sky 1.8:rest',
     hips='0:0,0 .14:8,14/out .4:-16,6/over 1.4:-16,6 1.8:0,0', hip_turn='0:0 .4:-9 1.4:-9 1.8:0', torso='0:0 .4:-7/over 1.4:-7 1.8:0',
     head='0:0 .4:9/over 1.4:9 1.8:0', foot_far='0:0,0 .4:40,0,-6 1.4:40,0,-6 1.8:0,0', face='0:smile .3:joy 1.4:smile', events='pose@0.4')
move('photo_cute', 1.8, 'f', False, near='0:rest .4:cheek 1.4:cheek 1.8:rest', far='0:rest .4:cheek 1.4:cheek 1.8:rest',
     hips='0:0,0 .2:0,12/out .4:8,4/over 1.4:8,4 1.8:0,0', torso='0:0 .4:5/over 1.4:5 1.8:0', head='0:0 .4:-12/over 1.4:-12 1.8:0',
     foot_near='0:0,0 .4:-36,-54,34 1.4:-36,-54,34 1.8:0,0', face='0:smile', events='pose@0.4')
move('photo_curtsy', 1.8, 'f', False, near='0:rest .4:out 1.4:out 1.8:rest', far='0:rest .4:out 1.4:out 1.8:rest',
     hips='0:0,0 .4:0,44/out 1.4:0,44 1.8:0,0', torso='0:0 .4:3 1.4:3 1.8:0', head='0:0 .4:-13/over 1.4:-13 1.8:0',
     foot_near='0:0,0 .4:6,0,0 1.4:6,0,0 1.8:0,0', foot_far='0:0,0 .4:46,-8,-26 1.4:46,-8,-26 1.8:0,0',
     face='0:smile .3:content 1.4:smile', events='pose@0.4')
move('photo_model', 1.8, '3', False, near='0:rest .4:hip 1.4:hip 1.8:rest', far='0:rest .4:nape/over 1.4:nape 1.8:rest',
     hips='0:0,0 .4:-20,6/over 1.4:-20,6 1.8:0,0', hip_turn='0:0 .4:-9 1.4:-9 1.8:0', torso='0:0 .4:13/over 1.4:13 1.8:0',
     head='0:0 .4:-9/over 1.4:-9 1.8:0', foot_far='0:0,0 .4:52,0,-4 1.4:52,0,-4 1.8:0,0', face='0:smile .3:content .6:smile 1.4:smile',
     events='pose@0.4')
move('photo_plane', 1.8, 'f', False, near='0:rest .4:wide/over 1.4:wide 1.8:rest', far='0:rest .4:wide/over 1.4:wide 1.8:rest',
     hips='0:0,0 .4:-10,2/over 1.4:-10,2 1.8:0,0', torso='0:0 .4:-18/over 1.4:-18 1.8:0', head='0:0 .4:12/over 1.4:12 1.8:0',
     foot_far='0:0,0 .4:84,-70,-40 1.4:84,-70,-40 1.8:0,0', face='0:smile .3:joy 1.4:smile', events='pose@0.4')

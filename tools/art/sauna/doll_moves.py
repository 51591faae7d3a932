"""The guest of the sauna: what each wish and each answer to it looks like. All begin and end like sauna_sit."""
from moves import *

POSES.update({'shiver': {'3_4': p2(('torso', 92, -126, -30, (0, 0)), ('torso', 26, -120, -140, (0, 0))), 'front': (30, -122, -20, .9, .86)},
              'shiver2': {'3_4': p2(('torso', 94, -138, -30, (0, 0)), ('torso', 24, -132, -140, (0, 0))),
                          'front': (34, -118, -20, .9, .86)}, 'flap': {'3_4': p2(('torso', 96, -196, 20, (0, 0)),
              ('torso', 120, -196, 0, (0, 0))), 'front': (40, 116, 20), 'hand': 'open'},
              'flap2': {'3_4': p2(('torso', 92, -186, -40, (0, 0)), ('torso', 104, -190, -50, (0, 0))), 'front': (36, 126, -20),
                        'hand': 'open'}, 'nose': {'3_4': p2(('torso', 84, -176, -70, (0, 0)), ('torso', 108, -178, -90, (0, 0))),
                                                  'front': (30, -140, 0, .86, .9), 'hand': 'open'},
              'airy': {'3_4': p2((96, 24, 20), (-96, -30, -20)), 'front': (92, 26, 20), 'hand': 'open'},
              'airy2': {'3_4': p2((88, 34, 6), (-88, -40, -6)), 'front': (84, 36, 6), 'hand': 'open'}, })
SIT = dict(near='lap', far='lap', torso='-2', head='2', seated='1', needs=dict(place='chair'))


def sit(name, seconds, loop=False, **k): move('sauna_' + name, seconds, '3f', loop, **dict(SIT, **k))


# feet that dangle from the high bench
SWING = dict(foot_near='0:0,0 1.1:12,-14,-10 2.2:0,0 4.4:0,0', foot_far='0:0,0 2.2:0,0 3.3:12,-14,-10 4.4:0,0')
sit('sit', 4.4, True, torso='0:-2 1.1:-4 2.2:-1 3.3:-4 4.4:-2', head='0:2 1.1:6 2.4:-3 3.4:4 4.4:2',
    look='0:0,0 1.4:0,0 1.6:4,2 2.8:4,2 3:0,0 4.4:0,0', face='0:smile 2.8:content 4:smile', **SWING)
sit('happy', 2.4, near='0:lap .25:pump .5:up/over .8:clap 1:clap2 1.2:clap 1.4:clap2 1.6:clap 2.4:lap',
    far='0:lap .25:pump .5:up/over .8:clap 1:clap2 1.2:clap 1.4:clap2 1.6:clap 2.4:lap', over='0:0 .7:1 2:0',
    hips='0:0,0 .25:0,5 .5:0,-16/over .8:0,2 1:0,-8 1.2:0,2 1.4:0,-8 1.7:0,0 2.4:0,0', torso='0:-2 .25:5 .5:-6 1:4 1.6:-4 2.4:-2',
    head='0:2 .25:-5 .5:7 1:-5 1.5:6 2.4:2', foot_near='0:0,0 .5:14,-18,-10 .8:0,0 1.2:14,-18,-10 1.6:0,0 2.4:0,0',
    foot_far='0:0,0 .8:14,-18,-10 1.2:0,0 1.6:14,-18,-10 2:0,0', face='0:smile .25:laugh .5:joy 2:smile')
# the guest hugs herself, rubs her arms and trembles
sit('cold', 2.4, True, near='0:shiver .3:shiver2 .6:shiver .9:shiver2 1.2:shiver 1.8:shiver 2.1:shiver2 2.4:shiver',
    far='0:shiver2 .3:shiver .6:shiver2 .9:shiver 1.2:shiver2 1.8:shiver2 2.1:shiver 2.4:shiver2', over='0:1',
    hips=lambda t: (2.2 * math.sin(2 * math.pi * 10 * t / 2.4), 3), torso=lambda t: (5 + 1.6 * math.sin(2 * math.pi * 9 * t / 2.4),),
    head=lambda t: (7 + 2.6 * math.sin(2 * math.pi * 11 * t / 2.4),), foot_near='-10,0', foot_far='-22,0',
    look='0:0,0 1.1:0,0 1.3:5,-2 2.1:5,-2 2.3:0,0', face='0:sad 1.2:surprised 1.7:sad')
# the guest fans herself with a hand, pulls at her collar and blows
sit('hot', 3.2, True, near='0:flap .2:flap2 .4:flap .6:flap2 .8:flap 1:flap2 1.3:heart 1.6:nose 1.8:heart 2:nose 2.3:flap 2.5:flap2 2.7:flap 2.9:flap2 3.2:flap', far='0:lean 3.2:lean',
    torso='0:-9 .8:-7 1.5:-4 2.2:-10 3.2:-9', head='0:10 .4:14 .8:8 1.4:0 2:3 2.4:13 2.8:8 3.2:10', foot_near='18,0', foot_far='6,0', face='0:sad .8:sip 1.3:sad 1.7:surprised 2.1:sip 2.8:sad')
# the guest looks for a scent: sniffs to the left and right, and points to the stove
sit('want_aroma', 3.6, True, near='0:lap 3.6:lap', far='0:lap 1.5:lap 1.9:point 2.5:point2 2.9:point 3.6:lap',
    torso='0:-2 .4:4 .8:6 1.2:-3 1.9:3 2.7:4 3.6:-2', head='0:2 .3:-6 .5:-3 .7:-8 .9:-4 1.3:8 1.5:4 1.7:7 2.2:-2 2.8:2 3.6:2',
    look='0:0,0 .3:-4,-4 1:-4,-4 1.3:5,-4 2.9:5,1 3.2:0,0 3.6:0,0', face='0:smile .3:hum 1.7:talk 2:smile 2.3:chat 2.7:smile')
sit('aroma', 3.8, near='0:lap .5:nose .9:flap2 1.2:nose 1.6:heart 3:heart 3.8:lap', far='0:lap 1.2:lap 1.6:heart 3:heart 3.8:lap',
    over='0:0 1.2:1 3.3:0', torso='0:-2 .6:5 1.2:6 2:-8 2.9:-7 3.8:-2', head='0:2 .5:-4 1.2:-6 2:12 2.9:10 3.8:2',
    face='0:smile .3:surprised .7:hum 1.3:sleep 2.2:content 3:joy 3.6:smile')
# the fan's wind is in the guest's face
sit('fanned', 3.2, near='0:lap .5:airy 1:airy2 1.5:airy 2:airy2 2.4:airy 3.2:lap',
    far='0:lap .5:airy2 1:airy 1.5:airy2 2:airy 2.4:airy2 3.2:lap', torso='0:-2 .5:-9 2.3:-8 3.2:-2',
    head='0:2 .5:12 1:6 1.5:13 2:7 2.5:11 3.2:2', foot_near='0:0,0 .6:20,-20,-14 2.4:20,-18,-14 3.2:0,0',
    foot_far='0:0,0 .7:26,-24,-14 2.3:24,-20,-14 3.2:0,0', face='0:smile .3:surprised .6:joy 1.2:content 2.4:joy 3:smile')

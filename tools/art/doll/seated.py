"""What seated guests, judges and bathers do, in both views: they talk, rejoice, and enjoy a cup that they hold between both hands.

seated_talk      a loop          seated_happy_0 to 3     one-shots with free hands; they begin and end like sit_idle_0
seated_cup       a loop          seated_sip, seated_cup_happy_0 to 2     one-shots with the cup; they begin and end like seated_cup
The cup itself belongs to the game: it hangs half way between the two hands, in front of them."""
from moves import *


def cradle(x, y, tilt=0, space='torso'):
    """Both hands around a cup at x, y, in 3_4; in front its middle is at 0, y."""
    return {'3_4': p2((space, x - 17, y, tilt, (0, 0)), (space, x + 17, y, tilt, (0, 0), 1)), 'front': (space, -38, y, 10, (0, 0)),
            'hand': 'grip'}


POSES.update({
    'cup': cradle(64, -104),
    'cup_low': cradle(66, -92),
    'cup_up': dict(cradle(78, -172), front=('torso', -38, -122, 10, (0, 0))),
    'cup_nose': dict(cradle(66, -148), front=('torso', -38, -126, 10, (0, 0))),
    # in front the rim comes to the lower lip, and the face stays in sight
    'cup_lips': dict(cradle(44, 4, -30, 'head'), front=('torso', -38, -142, 10, (0, 0))),
    'cup_lips2': dict(cradle(42, 0, -46, 'head'), front=('torso', -38, -146, 10, (0, 0))),
})
IDLE = dict(near='lap', far='lap', torso='-2', head='2')
SEATED = dict(seated='1', needs=dict(place='chair'))


def seated(name, seconds, loop=False, **k):
    move(name, seconds, '3f', loop, **dict(IDLE, **k), **SEATED)


seated('seated_talk', 3.2, True, near='0:lap 1.5:lap 1.85:talk 2.2:talk2 2.6:talk 3.2:lap', far='0:lap .35:talk2/over .7:talk 1.05:talk2/over 1.5:lap 3.2:lap',
       torso='0:-2 .4:3 1:-1 1.9:-4 2.5:1 3.2:-2', head='0:2 .2:6 .5:-4 .9:4 1.3:-3 1.8:7 2.2:-2 2.7:5 3.2:2', look='0:0,0 1.5:0,0 1.6:3,-2 2.5:3,-2 2.6:0,0 3.2:0,0',
       face='0:talk .16:smile .28:chat .48:talk .6:surprised .76:smile .9:talk 1.05:chat 1.25:smile 1.6:talk 1.8:chat 2:talk 2.2:surprised 2.4:talk 2.6:laugh 3:smile')
# clapping, arms up, both cheeks, waving
seated('seated_happy_0', 2, near='0:lap .25:clap .4:clap2 .55:clap .7:clap2 .85:clap 1:clap2 1.15:clap 1.3:clap2 1.45:clap 2:lap',
       far='0:lap .25:clap .4:clap2 .55:clap .7:clap2 .85:clap 1:clap2 1.15:clap 1.3:clap2 1.45:clap 2:lap', over='0:0 .2:1 1.6:0',
       hips='0:0,0 .2:0,3 .4:0,-8 .55:0,2 .7:0,-8 .85:0,2 1:0,-8 1.15:0,2 1.3:0,-8 1.5:0,0 2:0,0', torso='0:-2 .3:4 .9:-4 1.4:3 2:-2',
       head='0:2 .3:-5 .9:6 1.4:-4 2:2', face='0:smile .2:joy 1.7:smile')
seated('seated_happy_1', 2.2, near='0:lap .25:pump .5:up/over .75:pump2 1:up 1.25:pump2 1.5:up 2.2:lap',
       far='0:lap .25:pump .5:up/over .75:pump2 1:up 1.25:pump2 1.5:up 2.2:lap',
       hips='0:0,0 .25:0,5 .5:0,-14/over .75:0,2 1:0,-12 1.25:0,2 1.5:0,-10 1.8:0,0 2.2:0,0', torso='0:-2 .25:5 .5:-5 1:4 1.5:-5 2.2:-2',
       head='0:2 .25:-6 .5:6 1:-5 1.5:6 2.2:2', foot_near='0:0,0 .5:12,-16,-10 .75:0,0 1:12,-16,-10 1.25:0,0 2.2:0,0',
       foot_far='0:0,0 .75:12,-16,-10 1:0,0 1.25:12,-16,-10 1.5:0,0 2.2:0,0', face='0:smile .25:laugh .5:joy 1.8:smile')
seated('seated_happy_2', 2.6, near='0:lap .4:cheek 2:cheek 2.6:lap', far='0:lap .4:cheek 2:cheek 2.6:lap', over='0:0 .2:1 2.3:0',
       torso='0:-2 .5:-6 1:5 1.5:-6 2:4 2.6:-2', head='0:2 .5:9 1:-9 1.5:9 2:-7 2.6:2',
       face='0:smile .3:surprised .6:content 1.5:joy 2.2:smile')
seated('seated_happy_3', 2.2, far='0:lap .3:wave/over .5:wave2 .7:wave .9:wave2 1.1:wave 1.3:wave2 1.5:wave 2.2:lap',
       near='0:lap .5:heart 1.6:heart 2.2:lap', torso='0:-2 .4:-5 1:-2 1.5:-5 2.2:-2', head='0:2 .35:8 .9:2 1.4:8 2.2:2',
       face='0:smile .2:laugh .9:joy 1.7:smile', events='hello@0.3')

IDLE = dict(near='cup', far='cup', torso='-2', head='2', over='0:1')
seated('seated_cup', 4, True, near='0:cup 1:cup_low 2:cup 3:cup_low 4:cup', far='0:cup 1:cup_low 2:cup 3:cup_low 4:cup',
       torso='0:-2 1:0 2:-3 3:0 4:-2', head='0:2 .8:6 1.6:-3 2.4:-5 3.2:4 4:2', look='0:0,0 .7:2,5 1.5:2,5 1.6:0,0 4:0,0',
       face='0:smile .8:content 1.5:smile')
seated('seated_sip', 3.4, near='0:cup .3:cup_low .8:cup_lips 1.2:cup_lips2 1.8:cup_lips2 2.3:cup 3.4:cup',
       far='0:cup .3:cup_low .8:cup_lips 1.2:cup_lips2 1.8:cup_lips2 2.3:cup 3.4:cup',
       torso='0:-2 .3:2 .8:1 1.3:-5 1.8:-5 2.3:2 2.8:-4 3.4:-2', head='0:2 .4:6 .8:2 1.3:-6 1.8:-6 2.3:7 2.7:-6 3.1:5 3.4:2',
       face='0:smile .3:surprised .75:sip 1.9:content 2.3:joy 3:smile', events='sip@0.9 sip@1.4')
seated('seated_cup_happy_0', 2.2, near='0:cup .3:cup_low .6:cup_up/over 1:cup_nose 1.3:cup_up 1.7:cup 2.2:cup',
       far='0:cup .3:cup_low .6:cup_up/over 1:cup_nose 1.3:cup_up 1.7:cup 2.2:cup',
       hips='0:0,0 .3:0,4 .6:0,-10/over 1:0,2 1.3:0,-8 1.6:0,0 2.2:0,0', torso='0:-2 .3:4 .6:-4 1.3:-4 1.8:1 2.2:-2',
       head='0:2 .3:-4 .6:6 1:-4 1.4:6 2.2:2', face='0:smile .3:laugh .6:joy 1.7:smile')
seated('seated_cup_happy_1', 2.8, near='0:cup .4:cup_nose 1.6:cup_nose 2.1:cup 2.8:cup',
       far='0:cup .4:cup_nose 1.6:cup_nose 2.1:cup 2.8:cup', torso='0:-2 .5:3 1.1:-4 1.6:-6 2.1:2 2.8:-2',
       head='0:2 .5:6 1.1:-4 1.6:-8 2.1:6 2.8:2', face='0:smile .4:hum .6:sleep 1.6:joy 2.4:smile', events='sniff@0.6')
seated('seated_cup_happy_2', 2.4, near='0:cup .4:cup_low .8:cup 1.2:cup_low 1.6:cup 2.4:cup',
       far='0:cup .4:cup_low .8:cup 1.2:cup_low 1.6:cup 2.4:cup', hip_turn='0:0 .4:-4 .8:4 1.2:-4 1.6:4 2.4:0',
       torso='0:-2 .4:-5 .8:4 1.2:-5 1.6:4 2.4:-2', head='0:2 .4:9 .8:-8 1.2:9 1.6:-8 2.4:2',
       foot_near='0:0,0 .4:12,-16,-10 .8:0,0 1.2:12,-16,-10 1.6:0,0', foot_far='0:0,0 .4:0,0 .8:12,-16,-10 1.2:0,0 1.6:12,-16,-10 2:0,0',
       face='0:smile .2:joy 1.4:laugh 2:smile')

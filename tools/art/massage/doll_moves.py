"""The guest of the massage chair: one movement for each zone, and one for a new scent. All begin and end like lounge_idle."""
from moves import *

POSES.update({
    'arm_soft': {'3_4': p2(('hips', 36, -58, 0, (0, 0)), ('hips', 102, -58, 12, (0, 0)))},
    'arm_soft2': {'3_4': p2(('hips', 48, -74, 12, (0, 0)), ('hips', 88, -74, 0, (0, 0)))},
})
LOUNGE = dict(hips='-4,86', hip_turn='-32', torso='-4', head='9', near='armrest', far='armrest', leg_near='-50,48,6', leg_far='-56,52,6',
              lap=True, needs=dict(place='massage'))


def lounge(name, seconds, loop=False, **k): move(name, seconds, '3', loop, **dict(LOUNGE, **k))


def soft(mid, a, n, T):
    """A wave that swells and dies away within the movement."""
    return lambda t: (mid + a * math.sin(math.pi * t / T) * math.sin(2 * math.pi * n * t / T),)


lounge('lounge_idle', 4.8, True, torso='0:-4 2.4:-5.5 4.8:-4', head='0:9 1.6:7 3.2:10 4.8:9',
       look='0:0,0 1.2:0,0 1.4:3,-2 2.6:3,-2 2.8:0,0 4.8:0,0', face='0:smile 3:content 4.1:smile')
lounge('lounge_head', 3.6, head=soft(9, 8, 3, 3.6), torso='0:-4 1.8:-6 3.6:-4', face='0:surprised .35:joy 1.1:content 1.7:sleep 3:content')
lounge('lounge_back', 3.6, torso=soft(-4, 5, 4, 3.6),
       hips=lambda t: (-4 + 5 * math.sin(math.pi * t / 3.6) * math.sin(2 * math.pi * 4 * t / 3.6 + 1) ,
                       86 - 4 * math.sin(math.pi * t / 3.6)), head=soft(9, 4, 4, 3.6),
       face='0:surprised .4:hum 1:content 1.9:sleep 3.1:content')
lounge('lounge_hands', 3.6,
       near='0:armrest .4:arm_soft .8:arm_soft2 1.2:arm_soft 1.6:arm_soft2 2:arm_soft 2.4:arm_soft2 2.8:arm_soft 3.6:armrest',
       far='0:armrest .4:arm_soft2 .8:arm_soft 1.2:arm_soft2 1.6:arm_soft 2:arm_soft2 2.4:arm_soft 3.6:armrest',
       head='0:9 .6:4 1.8:12 3:7 3.6:9', look='0:0,0 .3:3,5 1.2:3,5 1.5:0,0 3.6:0,0', face='0:smile .3:laugh 1.3:joy 2:content 3.2:smile')
lounge('lounge_legs', 3.6,
       leg_near='0:-50,48,6 .45:-62,42,-12 .9:-50,48,10 1.35:-62,42,-12 1.8:-50,48,10 2.25:-62,42,-12 2.8:-50,48,6 3.6:-50,48,6',
       leg_far='0:-56,52,6 .45:-52,54,12 .9:-66,46,-12 1.35:-52,54,12 1.8:-66,46,-12 2.25:-52,54,10 2.8:-56,52,6 3.6:-56,52,6',
       head='0:9 .5:4 1:11 1.5:4 2.2:10 3.6:9', torso='0:-4 .5:-2 1.1:-6 2:-4 3.6:-4',
       face='0:surprised .3:laugh 1.2:joy 2.1:content 3.2:smile')
# the doll breathes in deeply, a hand on her heart, and sinks back
lounge('lounge_aroma', 4, near='0:armrest .8:heart 2.9:heart 4:armrest', torso='0:-4 .9:3 1.5:3 2.4:-8 3.2:-7 4:-4',
       head='0:9 .5:3 .9:-4 1.5:-5 2.4:13 3.2:12 4:9', face='0:smile .3:surprised .8:hum 1.3:sleep 2.4:content 3.3:sleep 3.8:content')

"""What dolls do while they stand in the water: the water reaches their waist, so arms and faces tell it all."""
import math
from moves import *

POSES['paddle'] = {'3_4': p2((48, -30, -40), (-58, 14, 30)), 'front': (50, -20, -30), 'hand': 'open'}
POSES['paddle2'] = {'3_4': p2((30, -52, -30), (-40, -30, 10)), 'front': (34, -50, -30), 'hand': 'open'}
POSES['dig'] = {'3_4': p2((-58, -34, -30), (-74, -24, -30)), 'front': (40, -100, 0), 'hand': 'grip'}
POSES['volley'] = {'3_4': p2((-142, -18, 10), (-150, -10, 10)), 'front': (140, 16, 0), 'hand': 'open'}
POSES['windup'] = {'3_4': p2((150, 50, 0), (-110, -16, 0)), 'front': (130, 40, 0), 'hand': 'open'}
POSES['smash'] = {'3_4': p2((-128, -8, 20), (-30, -40, 0)), 'front': (120, 10, 0), 'hand': 'open'}
POSES['slap'] = {'3_4': p2((62, 6, -50), (-66, -6, 50)), 'front': (64, 4, -50), 'hand': 'open'}

def steps(phase, way, high=40):
    """Feet that wade: slowly back on the ground, then lifted forward."""
    def at(t):
        u = (t + phase) % 1
        return (way * (34 - 136 * u), 0, 0) if u < .5 else (way * (-34 + 136 * (u - .5)), -high * math.sin((u - .5) * 2 * math.pi), 0)
    return at

move('pool_idle', 2.4, hips=B(2.4, 4, 6), near='0:paddle 1.2:paddle2 2.4:paddle', far='0:paddle2 1.2:paddle 2.4:paddle2',
     torso='0:-2 1.2:3 2.4:-2', head='0:3 .8:-3 1.6:2 2.4:3', foot_near='-14,0', foot_far='14,0', needs=W)
for name, way, lean in (('pool_forward', 1, 11), ('pool_back', -1, -7)):
    move(name, 1, hips=lambda t: (0, 6 + 6 * math.sin(4 * math.pi * t)), near='0:dig .5:paddle 1:dig', far='0:paddle .5:dig 1:paddle',
         hand_near='open', hand_far='open', torso='0:%d .25:%d .5:%d .75:%d 1:%d' % (lean, lean + 3, lean, lean + 3, lean),
         head='0:%d .5:%d 1:%d' % (-lean, 2 - lean, -lean), foot_near=steps(0, way), foot_far=steps(.5, way), face='0:smile .5:joy'
         if way > 0 else 'surprised', events='splash@0.5 splash@1', needs=W)
move('pool_hit_0', .62, loop=False, near='0:dig .1:volley/out .34:volley .62:paddle', far='0:dig .1:volley/out .34:volley .62:paddle2',
     hips='0:0,16 .1:0,-34/out .34:0,-20 .62:0,4', torso='0:6 .1:-8/out .34:-5 .62:-2', head='0:-10 .1:-16 .34:-14 .62:3', look='3,-6',
     face='joy', events='hit@0.06', needs=W)
move('pool_hit_1', .62, loop=False, near='0:windup .12:smash/out .34:smash .62:paddle', far='0:windup .12:smash .34:loose .62:paddle2',
     hips='0:-8,-6 .12:14,-40/out .34:8,-14 .62:0,4', torso='0:-14 .12:14/out .34:10 .62:-2', head='0:4 .12:-18 .34:-12 .62:3', look='3,-5',
     face='0:effort .15:laugh', events='hit@0.06', needs=W)
move('pool_happy', 1.8, loop=False, near='0:paddle .2:slap .42:up/out .7:slap .95:up/out 1.4:pump 1.8:paddle',
     far='0:paddle2 .2:slap .42:up/out .7:slap .95:up/out 1.4:pump 1.8:paddle2',
     hips='0:0,4 .2:0,44/out .45:0,-66/out .72:0,40/in .98:0,-66/out 1.25:0,16/in 1.8:0,4', head='0:3 .4:8 .7:-4 .95:-8 1.4:5 1.8:3',
     face='0:joy 1.5:smile', events='splash@0.22 splash@0.72 splash@1.25', needs=W)
move('pool_sad', 1.8, loop=False, near='0:paddle .3:cheek 1.3:cheek 1.8:paddle',
     far='0:paddle2 .3:slap .5:loose .7:slap 1.3:loose 1.8:paddle2', hips='0:0,4 .4:0,34 1.3:0,30 1.8:0,4', torso='0:-2 .4:8 1.3:7 1.8:-2',
     head='0:3 .4:12 .7:4 1:12 1.3:8 1.8:3', look='0:0,0 .4:0,6 1.3:0,6 1.5:0,0', face='0:surprised .4:sad 1.4:smile', events='splash@0.7',
     needs=W)
move('pool_gym_4', 1.6, hips=lambda t: (16 * math.sin(2 * math.pi * t / 1.6), 6 + 8 * math.cos(4 * math.pi * t / 1.6)),
     near='0:hip .4:up .8:hip 1.2:slap 1.6:hip', far='0:hip .4:slap .8:hip 1.2:up 1.6:hip', torso='0:0 .4:-10 .8:0 1.2:10 1.6:0',
     head='0:0 .4:9 .8:0 1.2:-9 1.6:0', face='0:joy .8:laugh', events='splash@0.4 splash@1.2', needs=W)
# jumps from the edge: the game moves the doll through the air from "feetOff" on
TUCK = '0:0,0,0 .3:-38,68,-30 .46:6,4,26 .75:-%d,112,10 1:-%d,100,10 1.3:0,4,30'
move('pool_dive', 1.3, loop=False, near='0:rest .3:back .5:up .75:fore 1:fore 1.3:up', far='0:rest .3:back .5:up .75:fore 1:fore 1.3:up',
     hips='0:0,0 .3:-8,40/out .46:0,-8/in .75:0,-20 1.3:0,0', torso='0:0 .3:18 .5:-4 .75:16 1:14 1.3:-4',
     head='0:0 .3:-8 .5:-4 .8:-8 1.3:4', leg_near=TUCK % (90, 80), leg_far=TUCK % (102, 92), lap=False,
     face='0:smile .4:joy 1:surprised 1.15:joy', events='feetOff@0.46')
# the race: flat on the water, the face ahead, and one arm after the other
def crawl(ph):
    """One arm of the stroke: stretched ahead over the water, and quickly past the face; under it the elbow bends."""
    def at(t):
        a = 360 * t / 1.4 + ph; a += 36 * math.sin(math.radians(a - 165))
        return a, -10 - 46 * max(0, math.sin(math.radians(a) + .9)), 0
    return at

move('crawl', 1.4, hips=lambda t: (-60, 84 + 5 * math.sin(2 * math.pi * t / .7)), hip_turn='78', torso=bob(1.4, -4, 4, 0, 1),
     head=bob(1.4, -68, 5, 1, 1), near=crawl(0), far=crawl(180), leg_near=lambda t: (10 * math.sin(2 * math.pi * t / .35), 8, 30),
     leg_far=lambda t: (-10 * math.sin(2 * math.pi * t / .35), 8, 30), lap=False, sway=0, face='0:laugh .7:smile',
     events='splash@0.7 splash@1.4', needs=dict(place='surface'))

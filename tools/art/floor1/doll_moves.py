"""What the masters of the salon do with the things of their trade. Their client sits before them, at the right of these pictures."""
from moves import *

T = lambda x, y, tilt=0: ('torso', x, y, tilt, (0, 0))
POSES.update({
    'tap_reach': {'3_4': p2(T(150, -96), T(176, -116)), 'hand': 'grip'},
    'scrub': {'3_4': p2(T(112, -284), T(154, -262)), 'hand': 'open'},
    'scrub2': {'3_4': p2(T(142, -260), T(126, -294)), 'hand': 'open'},
    'hose': {'3_4': T(146, -326, 20), 'hand': 'grip'},
    'hose2': {'3_4': T(164, -310, 44), 'hand': 'grip'},
    'head_hold': {'3_4': T(160, -246), 'hand': 'open'},
    'towel': {'3_4': p2(T(110, -290), T(158, -272)), 'hand': 'grip'},
    'towel2': {'3_4': p2(T(140, -268), T(130, -298)), 'hand': 'grip'},
    'towel_up': {'3_4': p2(T(84, -262), T(126, -262)), 'hand': 'grip'},
    'bottle_shake': {'3_4': T(86, -196, -16), 'hand': 'grip'},
    'bottle_shake2': {'3_4': T(104, -168, 14), 'hand': 'grip'},
    'bottle_pour': {'3_4': T(134, -214, 128), 'hand': 'grip'},
    'bottle_squeeze': {'3_4': T(140, -204, 140), 'hand': 'grip'},
    'comb': {'3_4': T(132, -232, 62), 'hand': 'grip'},
    'comb2': {'3_4': T(158, -140, 96), 'hand': 'grip'},
    'snip': {'3_4': T(140, -206, 74), 'hand': 'grip'},
    'snip2': {'3_4': T(152, -196, 92), 'hand': 'grip'},
    'strand': {'3_4': T(180, -186), 'hand': 'point'},
    'blow': {'3_4': T(120, -226, -8), 'hand': 'grip'},
    'blow2': {'3_4': T(142, -176, 12), 'hand': 'grip'},
    'blow3': {'3_4': T(112, -144, -20), 'hand': 'grip'},
    'curl_on': {'3_4': T(154, -166, 72), 'hand': 'grip'},
    'curl_turn': {'3_4': T(146, -194, 132), 'hand': 'grip'},
    'curl_up': {'3_4': T(140, -212, 176), 'hand': 'grip'},
    'vacuum': {'3_4': p2(('hips', 62, -62, 0, (0, 0)), ('hips', 96, -40, 0, (0, 0))), 'hand': 'grip'},
    'vacuum2': {'3_4': p2(('hips', 124, -44, 0, (0, 0)), ('hips', 158, -22, 0, (0, 0))), 'hand': 'grip'},
    'specs': {'3_4': p2(('head', 22, -78, -70, (0, 0)), ('head', 106, -78, -40, (0, 0))), 'hand': 'point'},
    'spool': {'3_4': T(64, -136), 'hand': 'grip'},
    'pull': {'3_4': T(82, -150), 'hand': 'point'},
    'pull2': {'3_4': T(196, -196), 'hand': 'point'},
    'cut': {'3_4': T(92, -134, 86), 'hand': 'grip'},
    'cut2': {'3_4': T(146, -142, 90), 'hand': 'grip'},
    'cloth_edge': {'3_4': T(180, -136), 'hand': 'grip'},
    'tape': {'3_4': p2(T(40, -158), T(74, -158)), 'hand': 'grip'},
    'tape2': {'3_4': p2(T(-6, -176), T(180, -176)), 'hand': 'grip'},
})


def work(name, seconds, loop=False, **k): move(name, seconds, '3', loop, **dict(dict(face='0:smile'), **k))


# the barber's client is washed and dried
work('barber_open_tap', 1.6, near='0:rest .5:tap_reach .8:tap_reach 1.1:rest 1.6:rest', torso='0:0 .5:17 .85:17 1.3:0 1.6:0',
     head='0:0 .5:-8 .9:-8 1.3:0 1.6:0', look='0:0,0 .3:4,5 .9:4,5 1.1:0,0', face='0:smile .4:hum 1:smile')
work('barber_close_tap', 1.6, far='0:rest .5:tap_reach .95:tap_reach 1.3:rest 1.6:rest', over='0:1', torso='0:0 .5:17 .95:17 1.4:0 1.6:0',
     head='0:0 .5:-8 1:-4 1.4:3 1.6:0', look='0:0,0 .3:4,5 .95:4,5 1.1:0,0', face='0:smile .4:hum 1.1:content 1.5:smile')
work('barber_wash', 1.2, True, near='0:scrub .3:scrub2 .6:scrub .9:scrub2 1.2:scrub', far='0:scrub .3:scrub2 .6:scrub .9:scrub2 1.2:scrub',
     over='0:1', torso='0:13 .3:10 .6:13 .9:10 1.2:13', head='0:-6 .3:-2 .6:-8 .9:-3 1.2:-6', look='3,4', face='0:content .6:laugh')
work('barber_shower', 1.6, True, far='0:hose .8:hose2 1.6:hose', near='0:head_hold', over='0:1', torso='0:9 .8:13 1.6:9',
     head='0:-4 .8:-9 1.6:-4', look='3,4', face='0:smile .7:hum', needs=dict(far='cup'))
work('barber_towel', 2.4, near='0:towel .25:towel2 .5:towel .75:towel2 1:towel 1.25:towel2 1.5:towel 1.75:towel2 2.4:towel',
     far='0:towel .25:towel2 .5:towel .75:towel2 1:towel 1.25:towel2 1.5:towel 1.75:towel2 2.4:towel', over='0:1',
     torso='0:11 .5:14 1:10 1.5:14 2.4:11', head='0:-6 .5:2 1:-8 1.5:2 2.4:-6', look='3,4', face='0:laugh 1.8:smile')
work('barber_towel_off', 1.4, near='0:towel .5:towel_up 1.1:towel_up 1.4:rest', far='0:towel .5:towel_up 1.1:towel_up 1.4:rest', over='0:1',
     torso='0:11 .5:-5 1.1:-4 1.4:0', head='0:-6 .5:5 1.1:3 1.4:0', face='0:smile .45:joy 1.2:smile')
# and shows the tools of the trade
work('barber_shampoo', 3, near='0:hold .3:bottle_shake .45:bottle_shake2 .6:bottle_shake .75:bottle_shake2 1.1:bottle_pour 1.4:bottle_squeeze 1.6:bottle_pour 1.85:bottle_squeeze 2.1:bottle_pour 2.6:hold 3:rest',
     far='0:rest .9:palm 2.2:palm 3:rest', torso='0:0 .6:-2 1.3:7 2.2:7 3:0', head='0:0 .5:4 1.2:-3 2.1:2 3:0', look='0:0,0 1:4,3 2.2:4,3 2.4:0,0', face='0:smile .4:laugh 1.1:hum 2.2:joy 2.8:smile', needs=dict(near='cup'))
work('barber_brush', 2.8, near='0:hold .4:comb .8:comb2 1.1:comb 1.5:comb2 1.8:comb 2.2:comb2 2.5:hold 2.8:rest',
     torso='0:0 .4:5 .8:10 1.1:5 1.5:10 1.8:5 2.2:10 2.8:0', head='0:0 .4:3 .8:-6 1.1:3 1.5:-6 1.8:3 2.2:-6 2.8:0', look='3,2',
     face='0:smile .5:content 2.3:smile', needs=dict(near='lipstick'))
work('barber_snip', 2.6,
     near='0:hold .35:snip .5:snip2 .62:snip .74:snip2 .86:snip 1.2:snip 1.35:snip2 1.47:snip 1.59:snip2 1.71:snip 2.2:hold 2.6:rest',
     far='0:rest .35:strand 1.8:strand 2.3:rest 2.6:rest', over='0:0', torso='0:0 .4:8 1:6 1.3:9 1.8:8 2.6:0',
     head='0:0 .4:-4 1.05:6 1.3:-5 1.9:0 2.6:0', look='4,2', face='0:smile .3:effort 1.9:laugh 2.4:smile', needs=dict(near='lipstick'))
work('barber_dry', 2.8, near='0:hold .4:blow .8:blow2 1.2:blow3 1.6:blow2 2:blow 2.4:hold 2.8:rest',
     far='0:rest .5:scratch .9:strand 1.5:scratch 2.2:rest', torso='0:0 .4:-3 .8:4 1.2:7 1.6:4 2:-3 2.8:0',
     head='0:0 .4:5 .8:0 1.2:-6 1.6:0 2:5 2.8:0', look='3,0', face='0:smile .5:hum 1.6:laugh 2.4:smile', needs=dict(near='mirror'))
work('barber_curl', 3, near='0:hold .4:curl_on .8:curl_turn 1.2:curl_up 1.7:curl_up 2:curl_on 2.5:hold 3:rest',
     far='0:rest .5:strand 1.9:strand 2.4:rest 3:rest', over='0:0', torso='0:0 .5:9 1.3:5 2:9 3:0', head='0:0 .5:-5 1.3:4 1.7:4 2.1:-3 3:0',
     look='3,1', face='0:smile .5:effort 1.9:joy 2.7:smile', needs=dict(near='lipstick'))
# nails
work('nails_vacuum', 2.8, near='0:rest .3:vacuum .7:vacuum2 1.1:vacuum 1.5:vacuum2 1.9:vacuum 2.4:rest 2.8:rest',
     far='0:rest .3:vacuum .7:vacuum2 1.1:vacuum 1.5:vacuum2 1.9:vacuum 2.4:rest 2.8:rest',
     hips='0:0,0 .3:0,14 .7:16,16 1.1:0,14 1.5:16,16 1.9:0,14 2.4:0,0', torso='0:0 .3:14 .7:22 1.1:14 1.5:22 1.9:14 2.5:0',
     head='0:0 .3:-8 2:-8 2.5:0', look='0:0,0 .3:4,6 1.9:4,6 2.1:0,0', face='0:smile .3:hum 2:joy 2.6:smile', lap=False)
work('nails_glasses', 2.2, near='0:rest .4:specs 1:specs 1.5:rest 2.2:rest', far='0:rest .4:specs 1:specs 1.5:hip 1.9:hip 2.2:rest',
     over='0:1', torso='0:0 .5:5 1.2:-3 2.2:0', head='0:0 .5:8 1.1:-3 1.5:5 2.2:0', face='0:smile .4:hum 1.1:surprised 1.5:joy 2:smile')
# clothes
work('tailor_thread', 2.8, near='0:spool', far='0:pull .5:pull2 .9:pull 1.4:pull2 1.8:pull 2.3:pull2 2.8:pull', over='0:1',
     torso='0:0 .5:4 .9:0 1.4:4 1.8:0 2.3:4 2.8:0', head='0:6 .5:-2 .9:6 1.4:-2 1.8:6 2.3:-2 2.8:6',
     look='0:0,4 .5:5,0 .9:0,4 1.4:5,0 1.8:0,4 2.3:5,0', face='0:smile 1:hum 2:smile', needs=dict(near='cup'))
work('tailor_cut', 2.6, near='0:hold .4:cut .7:cut2 .9:cut 1.2:cut2 1.4:cut 1.7:cut2 2.2:hold 2.6:rest',
     far='0:rest .4:cloth_edge 1.8:cloth_edge 2.3:rest 2.6:rest', over='0:1', torso='0:0 .4:7 1.8:10 2.6:0',
     head='0:0 .4:6 1.8:8 2.2:-3 2.6:0', look='0:0,0 .3:4,5 1.8:4,5 2:0,0', face='0:smile .4:effort 1.9:joy 2.4:smile',
     needs=dict(near='lipstick'))
work('tailor_measure', 2.6, near='0:tape .5:tape2 1.2:tape2 1.6:tape 2:tape2 2.6:rest',
     far='0:tape .5:tape2 1.2:tape2 1.6:tape 2:tape2 2.6:rest', over='0:1', torso='0:0 .5:-3 1.6:2 2:-3 2.6:0',
     head='0:0 .5:-4 .9:6 1.3:-4 2:5 2.6:0', look='0:0,0 .5:-4,2 .9:4,2 1.4:0,0', face='0:smile .5:hum 1.3:surprised 1.7:smile 2.1:content',
     needs=dict(near='cup'))

"""How dolls eat what the roof's kitchens make: they lick, munch and slurp."""
from moves import *

POSES.update({
    'lick': {'3_4': ('head', 50, -12, -26, (-20, -50)), 'hand': 'grip'},
    'lick2': {'3_4': ('head', 52, -34, -18, (-20, -50)), 'hand': 'grip'},
    'slurp': {'3_4': ('head', 46, -24, -14, (-17, -60)), 'hand': 'grip'},
    'tub': {'3_4': ('torso', 70, -134, 0, (0, 0)), 'hand': 'grip'},
    'dip': {'3_4': ('torso', 76, -186, 0, (0, 0)), 'hand': 'grip'},
    'munch': {'3_4': ('head', 72, -6, -60, (0, 0)), 'hand': 'grip'},
})
both('lick_ice', 1.8, near='0:hold .3:lick .55:lick2 .8:lick 1.05:lick2 1.35:hold 1.8:hold', torso='0:0 .4:3 1.1:3 1.8:0',
     head='0:0 .3:6 .55:-4 .8:6 1.05:-4 1.5:3 1.8:0', look='0:0,0 .25:3,4 1.1:3,4 1.3:0,0',
     face='0:smile .28:kiss .5:content .78:kiss 1:content 1.35:joy 1.65:smile', events='lick@0.3 lick@0.8', needs=dict(near='cake'))
both('munch_corn', 1.4, near='0:tub', far='0:dip .35:munch .55:munch .9:dip 1.4:dip', over='0:1', torso='0:2 .4:0 .9:3 1.4:2',
     head='0:5 .35:-3 .6:2 .75:-2 .9:2 1.05:-2 1.4:5', look='0:3,5 .3:0,0 .9:0,0 1.1:3,5',
     face='0:smile .3:laugh .5:content .65:talk .8:content .95:talk 1.1:smile', events='bite@0.45', needs=dict(near='cup'))
both('slurp_ice', 2.8, near='0:hold .35:slurp 1.3:slurp 1.6:hold 2.8:hold', torso='0:0 .4:5 1.3:5 1.6:-4 2.2:-2 2.8:0',
     head='0:0 .4:8 1.3:8 1.55:-5 1.65:3 1.75:-4 1.85:3 1.95:-3 2.3:2 2.8:0', look='0:0,0 .35:0,5 1.3:0,5 1.5:0,0',
     face='0:smile .35:kiss 1.35:surprised 1.55:no 2.1:laugh 2.6:smile', events='sip@0.5 sip@0.9', needs=dict(near='straw'))

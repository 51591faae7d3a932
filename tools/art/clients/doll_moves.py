"""What only the face of a client does, seen from near: the game moves lids and mouth at the named moments, with all that is painted on
them."""
from moves import *


def face(name, seconds, events, **k):
    move(name, seconds, 'f', events=events, **k)


face('face_close', 3, 'close@0.02')
face('face_open', 3, 'open@0.02')
face('face_mouth', 3, 'm_closed@0.02')
face('face_blink', 2.4, 'open@0.02 half@2 close@2.06 half@2.2 open@2.26')
face('face_move_blink', 4, 'open@0.02 m_closed@0.02 half@1 close@1.06 half@1.2 open@1.26 m_smile@1.8 half_Rt@2.2 close_Rt@2.26 half_Rt@2.7 open_Rt@2.76 m_ajar@3 m_closed@3.3',
     head='0:0 1:3 2:-4 2.8:-4 4:0')

# a client who is seen as a whole
move('client_idle', 3, '3f', events='eyes_open@0.02 eyes_half@1.8 eyes_closed@1.86 eyes_half@1.98 eyes_open@2.04')

"""What the pictures of the nail salon share."""
import sys; sys.path.append(sys.path[0] + '/../kit')
from draw import *
Picture.folder = ART / 'minigames/salon/nails'

SKIN = [  # base, light, shade, deep, blush: the dolls' own tones
    ('#FFD3B8', '#FFEBDD', '#F2A488', '#D97F68', '#FF8C8C'),
    ('#F6BE93', '#FFDFC0', '#DB9065', '#B5694A', '#F67B74'),
    ('#E2A276', '#F5C59C', '#BF7650', '#98543A', '#E86F5C'),
    ('#BC7E54', '#DBA37B', '#925838', '#6D3E2A', '#D75F58'),
    ('#96603F', '#B98058', '#6C3D2A', '#4B271E', '#C2504A'),
]

NAIL = mirrored([(0, -272), (96, -258), (168, -206), (197, -108), (201, 12), (186, 132), (118, 226), (0, 256)])

def rim(pic, shape, colour, width, opacity, steps=6):
    """A soft edge inside a shape."""
    outline = pic.define('<path id="@" d="%s"/>' % shape)
    with pic.inside(shape):
        pic.body.append('<g fill="none" stroke="%s" stroke-opacity="%s">' % (colour, num(opacity / steps * 1.6)))
        pic.body += ['<use xlink:href="#%s" stroke-width="%s"/>' % (outline, num(2 * width * i / steps)) for i in range(steps, 0, -1)]
        pic.body.append('</g>')

"""Pictures of the result.   python3 strip.py OUT.png walk_0 wave front:dance_1 ...   film strips (8 moments each)"""
import glob, json, os, subprocess, sys, tempfile
from draw import DOLL, HERE

BUILD = os.path.join(tempfile.gettempdir(), 'doll-render')


def build():
    """compiles render/ into the temporary folder, once for each change"""
    source = os.path.join(HERE, 'render')
    dll = os.path.join(BUILD, 'out', 'render.dll')
    if not os.path.exists(dll) or os.path.getmtime(dll) < max(os.path.getmtime(os.path.join(source, f))
                                                              for f in ('Program.cs', 'render.csproj')):
        subprocess.run(
            [
                'dotnet',
                'build',
                source,
                '-c',
                'Release',
                '-v',
                'q',
                '--nologo',
                '-o',
                os.path.join(BUILD, 'out'),
                f'-p:BaseIntermediateOutputPath={BUILD}/obj/',
            ],
            check=True,
        )
    return dll


def render(jobs):
    dll = build()
    files = []
    for i, j in enumerate(jobs):
        files.append(os.path.join(BUILD, f'job{os.getpid()}-{i}.json'))
        json.dump(dict(j, font=font()), open(files[-1], 'w'))
    subprocess.run(['dotnet', dll, DOLL, *files], check=True)
    [os.remove(f) for f in files]


def font():
    try:
        return subprocess.run(['fc-match', '-f', '%{file}', 'sans:bold'], capture_output=True, text=True).stdout
    except OSError:
        return ''


def doll(x, y, k, parts={}, view='3_4', **more):
    return dict(kind='doll', x=x, y=y, k=k, parts=parts, view=view, **more)


PLACE = {'trampoline': -34, 'treadmill': -18}  # the doll stands this much above the floor
LOOKS = [
    dict(hair='hair_0', outfit='outfit_4', iris='iris_0', brows='brows_1'),
    dict(body='dark', head='dark', hair='hair_2', outfit='outfit_2', shoes='shoes_2'),
    dict(body='middle', head='middle', hair='hair_1', eyes='plain', outfit='outfit_1', brows='brows_0', iris='iris_1'),
    dict(hair='hair_9', outfit='outfit_0', shoes='shoes_1', brows='brows_1', iris='iris_0'),
    dict(body='brown', head='brown', hair='hair_5', outfit='outfit_3', shoes='shoes_8'),
    dict(body='light', head='light', hair='hair_13', outfit='outfit_14', shoes='shoes_7', iris='iris_2'),
    dict(body='dark', head='dark', hair='hair_7', eyes='plain', outfit='outfit_6', shoes='shoes_4', brows='brows_0'),
]
SWIMMERS = [dict(hair='hair_15', outfit='swimsuit_0', shoes=''), dict(body='brown', head='brown', hair='hair_21', eyes='plain',
    outfit='swimsuit_5', shoes='')]


def animations():
    """the animations of all dolls, then those of each game"""
    return [json.load(open(f))['views'] for f in (DOLL + '/animations.json', *sorted(glob.glob(DOLL + '/animations/*.json')))]


def thing(name):
    """what is held: a stand-in from props.py, or the game's own picture from doll/props"""
    own = f'{DOLL}/props/{name}.svg'
    stand_in = f'{BUILD}/props/{name}.svg'
    return stand_in if os.path.exists(stand_in) or not os.path.exists(own) else own


def strip(name, x, y, step, k, parts=None, n=8, i=0):
    """n moments of one animation in a row; y = the floor"""
    props = os.path.join(BUILD, 'props')
    view, _, name = name.rpartition(':')
    view = view or '3_4'
    a = next(a[view][name] for a in animations() if name in a.get(view, {}))
    needs = dict(a.get('needs', {}))
    place = needs.pop('place', None)
    out = []
    if parts is None:
        parts = SWIMMERS[i % 2] if place in ('water', 'surface', 'pool_edge') else LOOKS[i % len(LOOKS)]
    for j in range(n):
        t = a['duration'] * j / (n if a['loop'] else n - 1)
        px = x + step * j
        hold = {s: thing(p) for s, p in needs.items()}
        ev = {e['name']: e['time'] for e in a.get('events', [])}
        if 'throw' in ev and ev['throw'] < t < ev['catch']:  # the ball flies
            u = (t - ev['throw']) / (ev['catch'] - ev['throw'])
            hold = {}
            out.append(dict(kind='picture', file=f'{props}/ball.svg', x=px + 80 * k, y=y - (520 + 4 * u * (1 - u) * 300) * k, k=k))
        for layer in (place,):
            if layer and os.path.exists(f'{props}/{layer}.svg'):
                out.append(dict(kind='picture', file=f'{props}/{layer}.svg', x=px, y=y, k=k))
        out.append(doll(px, y + PLACE.get(place, 0) * k, k, parts, view, anim=name, t=t, props=hold))
        if place and os.path.exists(f'{props}/{place}+.svg'):
            out.append(dict(kind='picture', file=f'{props}/{place}+.svg', x=px, y=y, k=k))
    return out


def strips(out, names, k=0.33, n=8, cell=(190, 310)):
    """a sheet of film strips; a doll is 250 pixels high"""
    W, H = cell
    items = []
    for i, m in enumerate(names):
        y = (i + 1) * H - 34
        items += (
            [dict(kind='rect', x=0, y=y, w=W * n + 60, h=1.5, c='#E7C9D8')]
            + strip(m, 80, y, W, k, n=n, i=i)
            + [dict(kind='text', x=8, y=i * H + 20, s=m, size=16)]
        )
    render([dict(out=out, w=W * n + 60, h=H * len(names), items=items)])


def prepare():
    import props

    build()
    os.makedirs(BUILD + '/props', exist_ok=True)
    props.draw(BUILD + '/props')


if __name__ == '__main__':
    prepare()
    strips(os.path.abspath(sys.argv[1]), sys.argv[2:])

"""Redraws all art, in the right order, and tells which files changed:   python3 all.py

Each folder beside this script draws pictures of its own: its all.py does, or, where there is none, each of its scripts.
"""
import hashlib
import os
import subprocess
import sys
import time
from concurrent.futures import ThreadPoolExecutor
from pathlib import Path

TOOLS = Path(__file__).resolve().parent
ASSETS = TOOLS.parents[1] / 'assets'
LATER = ('held', 'looks')                           # made out of the pictures of other folders
BY_HAND = ('art/effects', 'art/room', 'art/ui')     # folders with pictures that no script draws
LIBRARIES = ('common.py', 'feasts.py', 'doll_moves.py')       # modules for the scripts beside them


def scripts(folder):
    if folder.name == 'doll': return [folder / 'build.py']
    if (folder / 'all.py').exists(): return [folder / 'all.py']
    return [script for script in sorted(folder.glob('*.py')) if script.name not in LIBRARIES]


def run(script):
    """Runs a script and returns its error, or nothing."""
    done = subprocess.run([sys.executable, '-B', script.name], cwd=script.parent, capture_output=True, text=True)
    return f'{script.relative_to(TOOLS)} failed:\n{done.stderr}' if done.returncode else ''


def art():
    """Returns all files that scripts may draw, with their content."""
    files = [f for part in (ASSETS / 'art', *ASSETS.glob('packs/*/art'), TOOLS / 'kit/examples')
             for f in part.rglob('*') if f.suffix in ('.svg', '.json')]
    return {f: hashlib.sha1(f.read_bytes()).digest() for f in files}


def main():
    before, start = art(), time.time()
    folders = [f for f in sorted(TOOLS.iterdir()) if f.is_dir() and f.name != 'kit'] + [TOOLS / 'kit/examples']
    with ThreadPoolExecutor(os.cpu_count()) as workers:
        faults = []
        for turn in (False, True):
            faults += workers.map(run, [script for f in folders if (f.name in LATER) == turn for script in scripts(f)])
    after = art()

    changed = 0
    for file in sorted(before.keys() | after.keys()):
        name = file.relative_to(TOOLS.parents[1]).as_posix()
        if before.get(file) != after.get(file):
            print('new    ' if file not in before else 'gone   ' if file not in after else 'changed', name)
            changed += 1
        elif file.stat().st_mtime < start - 1 and not name.startswith(tuple(f'assets/{folder}/' for folder in BY_HAND)):
            print('drawn by no script:', name)
    print(*filter(None, faults), f'{len(after)} files, {changed} changed', sep='\n')
    return 1 if any(faults) else 0


if __name__ == '__main__':
    sys.exit(main())

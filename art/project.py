"""Where drawings belong, and what the scene files say about them."""
import difflib
import functools
import re
import sys
from pathlib import Path

import yaml

ART = Path(__file__).resolve().parent
LEVELS = ART.parent / 'assets/levels'
BUILD = ART.parent / 'build/art'  # for what nobody keeps


def read(path):
    """A scene file: objects by their names, each with its properties and what hangs under it. All else is text."""
    with path.open('rb') as file: return yaml.load(file, yaml.CBaseLoader)  # a fault names it


def names(name, parts=()):
    """spr_{lamp,coat} is two objects, spr_{1..3} three. {} is where those above differ."""
    if '{}' in name: return [name.replace('{}', part) for part in parts], parts
    several = re.search(r'{([^}]*)}', name)
    if not several: return [name], parts
    count = re.fullmatch(r'(\d+)\.\.(\d+)', several[1])
    parts = [str(i) for i in range(int(count[1]), int(count[2]) + 1)] if count else several[1].split(',')
    return [name[:several.start()] + part + name[several.end():] for part in parts], parts


def objects(tree, parts=(), hidden=False):
    """Every object in the order of drawing, whether it is hidden at the beginning, and where it hangs if not here."""
    for name, more in tree.items():
        if '_' not in name or name == 'texts': continue
        more = more if isinstance(more, dict) else {}
        away = (hidden or more.get('away') == 'yes' or '0' in (more.get('alpha'), more.get('scale'))
            or 'no' in (more.get('visible'), more.get('active'))
            or (name.startswith('vid_') and not more.keys() & {'playing', 'frame'}))
        here, within = names(name, parts)
        above = names(more.get('in', ''), within)[0]
        for i, one in enumerate(here): yield one, away, above[i % len(above)]
        yield from objects(more, within, away)


@functools.cache
def scene(path):
    """The objects of a scene file, and which are hidden at the beginning."""
    told = list(objects(read(path)))
    hidden = {name: away for name, away, _ in told}
    for name, _, above in told: hidden[name] |= hidden.get(above, False)
    return hidden


def scene_of(script):
    """The scene file of this chapter that names the place."""
    paths = sorted((LEVELS / script.parent.name).rglob('*.yaml'))
    return next((path for path in paths if script.stem in scene(path)), None)


def target(script):
    if script.parent.name == 'pictures': return BUILD / (script.stem + '.svg')
    if script.parent == ART: return LEVELS.parent / 'interface/interface.svg'
    if script in beside(): return LEVELS.parent / script.relative_to(ART).with_suffix('.svg')
    if script.stem.startswith('inv_'): return LEVELS / script.parent.name / (script.stem + '.svg')
    named = scene_of(script)
    if not named: sys.exit(f'No scene file of {script.parent.name} names {script.stem}')
    return named.parent / (script.stem + '.svg')


def beside():
    """What belongs to no place: `interface/x/y.py` draws for `assets/interface/x`."""
    return [*ART.glob('interface/**/*.py'), *ART.glob('cursors/*.py'), *ART.glob('levels/**/*.py')]


def scripts(wanted):
    """Those of these names, or all that the game shows. `items.py` and the like only lend what they have."""
    folders = [one for one in ART.iterdir() if one.name.startswith('level') or one.name in ('menu', 'secretroom')]
    shown = [*sorted(one for folder in folders for one in folder.glob('*_*.py')), ART / 'ui.py', *beside()]
    every = {path.stem: path for path in [*shown, *ART.glob('pictures/*.py')]}
    for name in wanted:
        if name in every: continue
        near = difflib.get_close_matches(name, every)
        sys.exit(f'Nobody has drawn {name}.' + (f' There is {", ".join(near)}.' if near else ''))
    return [every[name] for name in wanted] or shown

"""Runs the scripts that draw, and remembers what each of them used and wrote."""
import gc
import json
import multiprocessing
import os
import runpy
import shutil
import sys
import tempfile
import time
import traceback
import zlib
from pathlib import Path

import project
from measure import FAINT, Drawing

ROOT = project.ART.parent


def changed(scripts):
    """Those whose drawings are missing, or older than a script or module that they were drawn with."""
    return [script for script in scripts if _is_old(script)]


def _is_old(script):
    note = _note(script)
    if not note.exists(): return True
    used, wrote = _told(note)
    drawn = note.stat().st_mtime
    return not all(path.exists() for path in wrote) or any(
        not path.exists() or path.stat().st_mtime > drawn for path in used)


def clear():
    """Takes away what was drawn by scripts that are gone."""
    for note in project.BUILD.glob('*/*.json'):
        used, wrote = _told(note)
        if used[0].exists(): continue
        for path in wrote:
            if not by_hand(path): path.unlink(missing_ok=True)
        note.unlink()


def draw(scripts):
    """Each in a process of its own. Yields the script and what it wrote, which is nothing after a fault."""
    for script in scripts: project.scene_of(script)  # reads the scene files once, for all
    gc.disable()  # nobody lives long enough to need it
    with workers(scripts) as several: yield from zip(scripts, several.imap(_draw, scripts))


def workers(tasks):
    """No more than there is to do: to begin each takes longer than to see that nothing has changed."""
    most = int(os.environ.get('CMAKE_BUILD_PARALLEL_LEVEL') or os.cpu_count())  # the same holds for the code
    return multiprocessing.get_context('fork').Pool(max(1, min(len(tasks), most)), maxtasksperchild=1)


def _draw(script):
    begin = time.time()
    path = project.target(script)
    project.BUILD.mkdir(parents=True, exist_ok=True)
    try:
        with tempfile.TemporaryDirectory(dir=project.BUILD) as apart:
            used = _run(script, Path(apart) / path.name)
            drawn = sorted(Path(apart).rglob('*.svg'))
            for one in drawn: _tell_groups(one)
            wrote = [_lay(one, path.parent / one.relative_to(apart)) for one in drawn]
    except (Exception, SystemExit) as fault:
        own = fault.__traceback__
        while own and own.tb_frame.f_code.co_filename != str(script): own = own.tb_next
        traceback.print_exception(fault.with_traceback(own or fault.__traceback__))  # from the script's own line on
        return []
    note = _note(script)
    note.parent.mkdir(exist_ok=True)
    note.write_text(json.dumps([[str(path.relative_to(ROOT)) for path in paths] for paths in (used, wrote)]))
    os.utime(note, (begin, begin))  # what was written since then is newer
    return wrote


def _run(script, path):
    """Gives back all files of this folder that had a part in it, the script first."""
    sys.argv = [str(script), str(path)]
    sys.path[:0] = [str(script.parent), str(project.ART)]
    sys.pycache_prefix, sys.dont_write_bytecode = str(project.BUILD / 'python'), False
    runpy.run_path(str(script), run_name='__main__')
    modules = {getattr(module, '__file__', None) or '' for module in list(sys.modules.values())} - {str(script)}
    return [script, *sorted(Path(one) for one in modules if one.startswith(f'{project.ART}/') and one.endswith('.py'))]


def _tell_groups(drawing):
    """What the game must know of a drawing before it shows it: how large it is, and where its groups are. It holds for
    the drawing with this size and sum alone."""
    whole = Drawing(drawing)
    with open(drawing.with_suffix('.groups'), 'w', encoding='utf8') as file:
        print(f'{whole.w:g} {whole.h:g} {drawing.stat().st_size} {_sum(drawing)}', file=file)
        for name in whole.groups:
            told = whole.groups[name][-1].get
            box = (0, 0, whole.w, whole.h) if name == drawing.stem else _numbers(told('data-box')) or whole.box(name,
                FAINT) or (0, 0, 0, 0)
            more = (*_numbers(told('data-cut')), *(['button'] if told('data-button') else []),
                *(['at', *_numbers(told('data-at'))] if told('data-at') else []))
            print(name, whole.above(name) or '-', told('data-from', -1), *(f'{side:g}' for side in box), *more,
                file=file)


def _numbers(text): return [float(word) for word in (text or '').split()]


def _sum(drawing): return zlib.crc32(drawing.read_bytes())


def by_hand(path):
    """Whether somebody else has drawn or changed it since a script did: that is never written over."""
    groups = path.with_suffix('.groups')
    if not path.exists(): return False
    told = groups.read_text().split('\n')[0].split()[3:] if groups.exists() else ['no list']
    return told not in ([], [str(_sum(path))])  # older lists have no sum


def _lay(drawing, path):
    """Where the game looks for it. It may be running, and must not find half a file."""
    if by_hand(path): return path
    path.parent.mkdir(parents=True, exist_ok=True)
    for kind in ('.svg', '.groups'): shutil.move(drawing.with_suffix(kind), path.with_suffix(kind))
    return path


def _told(note): return [[ROOT / path for path in paths] for paths in json.loads(note.read_text())]
def _note(script): return project.BUILD / script.parent.name / (script.stem + '.json')

"""The small picture of a place as it begins. It lies beside the drawing as miniback.png: the map, the guide, the extras,
saved games and hints show it."""
import os

import project
from drawing import workers
from measure import Drawing, Page

WIDE, HIGH = 800, 450


def look(drawing, objects):
    """Its groups as they are seen at the beginning. `objects`: those of the scene file in their order, and whether they
    are hidden then."""
    shown = [name for name, hidden in objects.items() if not hidden and name in drawing.groups
        and not drawing.above(name)]
    return drawing.only([(drawing.stills(name) or [name])[0] for name in shown])


def renew():
    """Takes those anew whose drawings or scene files have changed."""
    drawings = [path for path in project.LEVELS.glob('*/*/*_*.svg') if path.stem == path.parent.name]
    old = [path for path in drawings if not _picture(path).exists()
        or _age(_picture(path)) < max(map(_age, [path, *path.parent.glob('*.yaml')]))]
    with workers(old) as several: several.map(save, old)


def _picture(path): return path.with_name('miniback.png')
def _age(path): return path.stat().st_mtime


def save(path):
    objects = next(objects for file in path.parent.glob('*.yaml') if path.stem in (objects := project.scene(file)))
    drawing, picture = Drawing(path), _picture(path)
    high = drawing.w * HIGH / WIDE
    box = 0, (drawing.h - high) / 2, drawing.w, high
    fresh = picture.with_suffix(f'.{os.getpid()}')  # two builds may draw at once
    Page(drawing.text(look(drawing, objects), box, WIDE, HIGH)).save(fresh, WIDE, HIGH)
    fresh.rename(picture)

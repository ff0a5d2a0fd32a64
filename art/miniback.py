"""The small picture of a place as it begins. It lies beside the drawing as miniback.png: the map, the guide, the extras,
saved games and hints show it."""
import base64
import os
from xml.etree.ElementTree import Element

import project
from drawing import workers
from measure import SVG, Drawing, Page

WIDE, HIGH = 800, 450


def look(drawing, objects):
    """Its groups as they are seen at the beginning. `objects`: those of the scene file in their order, and whether they
    are hidden then."""
    shown = [name for name, hidden in objects.items() if not hidden and name in drawing.groups
        and not drawing.above(name)]
    return drawing.only([(drawing.stills(name) or [name])[0] for name in shown])


def beneath(path):
    """The drawing of another place that this one lies over: the secret room has those of the story."""
    place = next(place for file in path.parent.glob('*.yaml') if (place := project.read(file).get(path.stem)) is not None)
    return Drawing(project.LEVELS.parent.parent / f"{place['res']}.svg") if place and place.get('res') else None


def ground(drawing, box, path):
    """The backdrop of that drawing, as a picture within another one."""
    Page(drawing.text(drawing.only([drawing.path.stem]), box, WIDE, HIGH)).save(path, WIDE, HIGH)
    data = base64.b64encode(path.read_bytes()).decode()
    return Element(f'{{{SVG}}}image', dict(zip(('x', 'y', 'width', 'height'), map(str, box)),
        href=f'data:image/png;base64,{data}'))


def renew():
    """Takes those anew whose drawings or scene files have changed. Each has the date of the latest of them, since an old
    drawing may come in place of a newer one."""
    drawings = [path for path in project.LEVELS.glob('*/*/*_*.svg') if path.stem == path.parent.name]
    old = [path for path in drawings if not _picture(path).exists() or _age(_picture(path)) != _latest(path)]
    with workers(old) as several: several.map(save, old)


def _picture(path): return path.with_name('miniback.png')
def _age(path): return path.stat().st_mtime_ns
def _latest(drawing): return max(map(_age, [drawing, *drawing.parent.glob('*.yaml')]))


def save(path):
    objects = next(objects for file in path.parent.glob('*.yaml') if path.stem in (objects := project.scene(file)))
    drawing, picture, latest = Drawing(path), _picture(path), _latest(path)
    high = drawing.w * HIGH / WIDE
    box = 0, (drawing.h - high) / 2, drawing.w, high
    fresh = picture.with_suffix(f'.{os.getpid()}')  # two builds may draw at once
    below = beneath(path)
    seen = ([ground(below, box, fresh)] if below else []) + look(drawing, objects)
    Page(drawing.text(seen, box, WIDE, HIGH)).save(fresh, WIDE, HIGH)
    os.utime(fresh, ns=(latest, latest))
    fresh.rename(picture)

"""The small picture of a place as it begins. It lies beside the drawing as miniback.png: the map, the guide, the extras,
saved games and hints show it."""
import base64
import os
import zlib
from ctypes import POINTER, Structure, byref, c_char_p, c_int, c_size_t, c_uint32, c_void_p, string_at
from xml.etree.ElementTree import Element, ParseError

import project
from drawing import workers
from measure import FAINT, SVG, Drawing, Page, library

WIDE, HIGH = 800, 450


def look(drawing, objects):
    """Its groups as they are seen at the beginning. `objects`: those of the scene file in their order, and whether they
    are hidden then. Of what changes its shape only the first one is seen."""
    shown = [name for name, hidden in objects.items() if not hidden and name in drawing.groups
        and not drawing.above(name) and '_collect_' not in name]
    seen = []
    for name in shown:
        painted = next((path for path in _painted(drawing.path) if path.stem == name), None)
        box = (0, 0, drawing.w, drawing.h) if name == drawing.path.stem else painted and drawing.box(name, FAINT)
        seen += [image(painted, box)] if painted and box else drawing.only([(drawing.stills(name) or [name])[0]])
    return seen


def beneath(path):
    """The drawing of another place that this one lies over: the secret room has those of the story."""
    place = next(place for file in path.parent.glob('*.yaml') if (place := project.read(file).get(path.stem)) is not None)
    return Drawing(project.LEVELS.parent.parent / f"{place['res']}.svg") if place and place.get('res') else None


def ground(drawing, box, path):
    """The backdrop of that drawing, as a picture within another one."""
    Page(drawing.text(drawing.only([drawing.path.stem]), box, WIDE, HIGH)).save(path, WIDE, HIGH)
    return image(path, box)


def image(path, box):
    """A painted file, stretched to a box."""
    kind = {'.jpg': 'jpeg', '.svg': 'svg+xml'}.get(path.suffix, 'png')
    data = path.read_bytes()
    if path.suffix == '.webp': data = as_png(data)
    data = base64.b64encode(data).decode()
    return Element(f'{{{SVG}}}image', dict(zip(('x', 'y', 'width', 'height'), map(str, box)),
        preserveAspectRatio='none', href=f'data:image/{kind};base64,{data}'))


class Film(Structure):
    _fields_ = [('bytes', c_char_p), ('size', c_size_t)]


class Extent(Structure):
    _fields_ = [(name, c_uint32) for name in ('w', 'h', 'loops', 'ground', 'pictures', 'a', 'b', 'c', 'd')]


def as_png(webp):
    """Its first picture: what draws the page cannot read it. Nothing when it is damaged."""
    webpdemux = library('libwebpdemux.so.2',
        WebPAnimDecoderNewInternal=(c_void_p, POINTER(Film), c_void_p, c_int),
        WebPAnimDecoderGetInfo=(c_int, c_void_p, POINTER(Extent)),
        WebPAnimDecoderGetNext=(c_int, c_void_p, POINTER(c_void_p), POINTER(c_int)),
        WebPAnimDecoderDelete=(None, c_void_p))
    version, film, extent, pixels, until = 0x107, Film(webp, len(webp)), Extent(), c_void_p(), c_int()
    decoder = webpdemux.WebPAnimDecoderNewInternal(film, None, version)
    if not decoder: return b''
    webpdemux.WebPAnimDecoderGetInfo(decoder, extent)
    shown = b''
    if webpdemux.WebPAnimDecoderGetNext(decoder, byref(pixels), byref(until)):
        shown = string_at(pixels, extent.w * extent.h * 4)
    webpdemux.WebPAnimDecoderDelete(decoder)
    lines = b''.join(b'\0' + shown[at:at + extent.w * 4] for at in range(0, len(shown), extent.w * 4))
    head = b''.join(side.to_bytes(4, 'big') for side in (extent.w, extent.h)) + b'\x08\x06\0\0\0'
    parts = (b'IHDR', head), (b'IDAT', zlib.compress(lines, 1)), (b'IEND', b'')
    return b'\x89PNG\r\n\x1a\n' + b''.join(len(part).to_bytes(4, 'big') + name + part
        + zlib.crc32(name + part).to_bytes(4, 'big') for name, part in parts)


def renew():
    """Takes those anew that show something else by now."""
    drawings = [path for path in project.LEVELS.glob('*/*/*_*.svg') if path.stem == path.parent.name]
    old = [path for path in drawings if not _picture(path).exists()
        or _picture(path).stat().st_mtime != _date(path)]
    with workers(old) as several: several.map(save, old)


def _picture(path): return path.with_name('miniback.png')


def _painted(drawing):
    """What somebody has drawn alone. Beside the drawings of scripts lie lists of their groups."""
    return [path for path in drawing.parent.glob('*_*.*') if path.suffix in ('.png', '.jpg', '.webp')
        or path.suffix == '.svg' and path != drawing and not path.with_suffix('.groups').exists()]


def _date(drawing):
    """Its picture's, long ago: a sum of all that it shows. What comes in place of a file may be older than that."""
    shown = [drawing, project.ART / 'miniback.py', *drawing.parent.glob('*.yaml'), *_painted(drawing)]
    return zlib.crc32(repr(sorted((path.name, path.stat().st_mtime_ns) for path in shown)).encode()) % 10 ** 9


def save(path):
    """What somebody has drawn may be damaged, or half written. The game tells, and can be played all the same."""
    try: _save(path)
    except (ParseError, ValueError) as fault: print(f'{path.relative_to(project.ART.parent)}: {fault}')


def _save(path):
    objects = next(objects for file in path.parent.glob('*.yaml') if path.stem in (objects := project.scene(file)))
    drawing, picture, date = Drawing(path), _picture(path), _date(path)
    drawing.take_whole()
    high = drawing.w * HIGH / WIDE
    box = 0, (drawing.h - high) / 2, drawing.w, high
    fresh = picture.with_suffix(f'.{os.getpid()}')  # two builds may draw at once
    below = beneath(path)
    seen = ([ground(below, box, fresh)] if below else []) + look(drawing, objects)
    Page(drawing.text(seen, box, WIDE, HIGH)).save(fresh, WIDE, HIGH)
    os.utime(fresh, (date, date))
    fresh.rename(picture)

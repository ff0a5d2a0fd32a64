"""What `art/draw` does to the drawings of others, tried in a small project of its own."""
import base64
import os
import shutil
import subprocess
import tempfile
import unittest
from pathlib import Path

ART = Path(__file__).resolve().parents[1] / 'art'
ATTIC = 'assets/levels/level1/rm_attic/rm_attic.svg'
YELLOW = 'UklGRhwAAABXRUJQVlA4TBAAAAAvAUAAAAdQ5v5H/wMR0f8A'  # a WebP file, #fc0


def drawing(colour):
    return ('<svg xmlns="http://www.w3.org/2000/svg" width="1366" height="768"><g id="layer1"><g id="rm_attic">'
        f'<rect width="1366" height="768" fill="{colour}"/></g></g></svg>')


def write(path, text):
    path.parent.mkdir(parents=True, exist_ok=True)
    path.write_text(text)


class Drawings(unittest.TestCase):
    def setUp(self):
        self.folder = tempfile.TemporaryDirectory()
        self.addCleanup(self.folder.cleanup)
        self.project = Path(self.folder.name) / 'first'
        for name in ('draw', 'drawing.py', 'measure.py', 'miniback.py', 'project.py'):
            write(self.project / 'art' / name, (ART / name).read_text())
        (self.project / 'art/draw').chmod(0o755)
        write(self.project / 'assets/levels/level1/rm_attic/mod_attic.yaml', 'rm_attic:\n')
        self.script('ui', 'gold')
        self.script('level1/rm_attic', 'red')
        self.draw(self.project)

    def script(self, name, colour):
        write(self.project / f'art/{name}.py', f'import sys\nopen(sys.argv[1], "w").write({drawing(colour)!r})\n')

    def draw(self, project):
        done = subprocess.run([project / 'art/draw', '--changed'], capture_output=True, text=True)
        self.assertEqual(done.returncode, 0, done.stdout + done.stderr)

    def shows(self, colour, project=None):
        self.assertEqual((project or self.project).joinpath(ATTIC).read_text(), drawing(colour))

    def test_a_copied_project_draws_in_its_own_folder(self):
        copy = self.project.with_name('second')
        shutil.copytree(self.project, copy)
        (self.project / 'art/level1/rm_attic.py').unlink()
        write(self.project / ATTIC, drawing('blue'))
        self.draw(copy)
        self.shows('blue')
        self.shows('red', copy)

    def test_what_somebody_has_drawn_stays(self):
        write(self.project / ATTIC, drawing('blue'))
        self.script('level1/rm_attic', 'green')
        self.draw(self.project)
        self.shows('blue')
        shutil.rmtree(self.project / 'build')  # as whoever gets it through git
        (self.project / ATTIC).with_suffix('.groups').unlink()
        self.draw(self.project)
        self.shows('blue')
        (self.project / 'art/level1/rm_attic.py').unlink()
        self.draw(self.project)
        self.shows('blue')
        self.script('level1/rm_attic', 'green')
        (self.project / ATTIC).unlink()
        self.draw(self.project)
        self.shows('green')
        (self.project / 'art/level1/rm_attic.py').unlink()
        self.draw(self.project)
        self.assertFalse((self.project / ATTIC).exists(), 'what a script has drawn goes with it')

    def test_the_small_picture_shows_what_is_there_by_now(self):
        small = (self.project / ATTIC).with_name('miniback.png')
        before = small.read_bytes()
        write(self.project / ATTIC, drawing('blue'))
        os.utime(self.project / ATTIC, (0, 0))
        self.draw(self.project)
        drawn = small.read_bytes()
        self.assertNotEqual(drawn, before)
        painted = small.with_name('rm_attic.png')
        painted.write_bytes(before)
        os.utime(painted, (0, 0))
        self.draw(self.project)
        self.assertNotEqual(small.read_bytes(), drawn, 'what is painted comes before what is drawn')
        painted.unlink()
        self.draw(self.project)
        self.assertEqual(small.read_bytes(), drawn)
        film = painted.with_suffix('.webp')
        film.write_bytes(base64.b64decode(YELLOW))
        self.draw(self.project)
        yellow = small.read_bytes()
        film.unlink()
        write(self.project / ATTIC, drawing('#fc0'))
        self.draw(self.project)
        self.assertEqual(small.read_bytes(), yellow)

    def test_no_drawing_keeps_the_game_from_starting(self):
        small = (self.project / ATTIC).with_name('miniback.png')
        red, whole = small.read_bytes(), drawing('red')
        for text, shown in ((whole.replace('"1366"', '"361.42mm"', 1).replace('"768"', '"203.2mm"', 1), True),
                (whole.replace('"1366"', '"100%"', 1), False), (whole[:150], False),
                (whole.replace('rm_attic', 'Background'), True), (whole.replace('rm_attic', 'spr_attic_lamp'), False)):
            small.unlink(missing_ok=True)
            write(self.project / ATTIC, text)
            self.draw(self.project)
            self.assertEqual(small.exists() and small.read_bytes() == red, shown, text)


if __name__ == '__main__': unittest.main()

"""What `tools/texts` makes of a table that somebody has begun, in a small project of its own."""
import subprocess
import tempfile
import unittest
from pathlib import Path

TOOL = Path(__file__).resolve().parents[1] / 'tools/texts'
SCENE = 'texts:\n  str_time: "{0} of {1}"\n  str_hall: The hall\n  str_door: The door\n'
BEGUN = """# "A hall"
str_hall: "Halle"
str_time: "{0} nach {l}"
str_hal: "Hall"
"""
THEN = """## levels/level1
# "{0} of {1}"
str_time: "{0} nach {l}"
# "The hall"
# It was: "A hall"
str_hall: "Halle"
# "The door"
str_door: ""

## Nothing in the game is called so
str_hal: "Hall"
"""


class Texts(unittest.TestCase):
    def test_keeps_what_is_there_and_names_what_is_wrong(self):
        with tempfile.TemporaryDirectory() as folder:
            project = Path(folder)
            for name, text in (('tools/texts', TOOL.read_text()), ('assets/levels/level1/mod_level1.yaml', SCENE),
                    ('assets/strings_de.yaml', BEGUN)):
                (project / name).parent.mkdir(parents=True, exist_ok=True)
                (project / name).write_text(text)
            done = subprocess.run(['python3', project / 'tools/texts', 'de'], capture_output=True, text=True, check=True)
            self.assertEqual((project / 'assets/strings_de.yaml').read_text(), THEN)
            self.assertIn('str_time must have {0} and {1}', done.stdout)
            self.assertIn('called str_hal', done.stdout)
            self.assertNotIn('str_hall', done.stdout)


unittest.main()

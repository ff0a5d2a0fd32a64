"""The castle today: old stone, faded cloth, and a moon that looks in."""
from kit import CHAPTER

TONIGHT = CHAPTER['extra'] | dict(
    sky=['#050b1a', '#0b1a33', '#15304f', '#25496c', '#3f6f8e', '#8fbccb'],
    stone=['#10151a', '#222b33', '#3e4a52', '#64727a', '#97a7ab', '#d7e2df'],
    light='#cfe4ff', dark='#030812')

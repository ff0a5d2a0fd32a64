"""The old torch. The rotten rag comes off, cloth is wound around the wood, and oil soaks it."""
import items
from views import *

NAME = 'deploy_inv_oldtorch'
X, Y, K = 320, 208, 2.75
HEAD = X, Y - 34 * K


def torch(head): s.lay(items.torch, X, Y, K, high=1.6, head=head)


def winding(*turns):
    """So often the cloth lies around the wood, and its end hangs down."""
    s.lay(items.torch, X, Y, K, high=0, head=None)
    with s.g(at=(X, Y), scale=K):
        for y in turns:
            s.p(f'M-15 {y}Q0 {y + 9} 15 {y - 6}V{y + 7}Q0 {y + 21} -15 {y + 12}Z', '#efe2c0', INK, .7)
            s.p(f'M-14 {y + 6}Q0 {y + 15} 14 {y + 1}', 'none', '#b03a32', 3, .8)
        y = turns[-1]
        s.p(f'M13 {y - 4}Q34 {y + 4} 36 {y + 34}L24 {y + 38}Q24 {y + 14} 12 {y + 8}Z', '#d8c79c', INK, .7)


s = case(NAME, 'two')
with s.g(f'spr_{NAME}_body'): torch(None)
with s.g(f'anm_{NAME}_delete_old_rag'):
    with s.still(): torch('old')
    with s.still(.35, (X + 40, Y + 10, 24)): s.lay(items.rag, X + 40, Y + 10, K, 24, high=2)
    with s.still(.8, (X + 120, Y + 200, 70)): s.lay(items.rag, X + 120, Y + 200, K, 70, high=2)
with s.g(f'anm_{NAME}_hh_rag'): gap(s, *HEAD, 70, 86)
with s.g(f'anm_{NAME}_new_rag_use1'):
    with s.still(): winding(-24)
    with s.still(): winding(-24, -37)
with s.g(f'anm_{NAME}_new_rag_use2'):
    with s.still(): winding(-24, -37, -50)
    with s.still(): torch('new')
with s.g(f'anm_{NAME}_hh_oil'): gap(s, *HEAD, 76, 96, lambda: torch('new'))
with s.g(f'vid_{NAME}_oil'):
    for start, head in ((0, 'new'), (.5, 'oiled')):
        with s.still(start):
            torch(head)
            s.p(f'M{X + 58} {Y - 150}Q{X + 12} {Y - 160} {X + 6} {Y - 140}V{Y - 122}H{X - 6}V{Y - 146}Q{X} {Y - 178} {X + 62} '
                f'{Y - 166}Z', '#f2b62a', INK, 1.4)
            s.lay(items.oil, X + 128, Y - 122, 1.7, -72, high=2)
with s.g(f'spr_{NAME}_new_rag_in_oil'): torch('oiled')
with s.g(f'spr_{NAME}_torch_lvl2'): torch('oiled')
s.save()

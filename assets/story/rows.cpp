#include "assets/story/rows.h"

namespace story {

template <class Kind>
Row::Row(Kind row) : AnyRow(std::move(row)) {}
template Row::Row(Pickup);
template Row::Row(Use);
template Row::Row(WrongUse);
template Row::Row(Click);
template Row::Row(Together);
template Row::Row(CutScene);
template Row::Row(Talk);
template Row::Row(Puzzle);
template Row::Row(OrderedSearch);
template Row::Row(ListSearch);
template Row::Row(Collectible);
template Row::Row(MorphItem);
template Row::Row(PuzzlePiece);
template Row::Row(Note);
template Row::Row(Press);
Row::Row(const Row&) = default;
Row::~Row() = default;

Rows::Rows() = default;
Rows::Rows(std::initializer_list<Row> rows) : vector(rows) {}
Rows::Rows(const Rows&) = default;
Rows::~Rows() = default;

}  // namespace story

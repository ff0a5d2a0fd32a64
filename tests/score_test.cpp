#include "platform/window/score.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <array>
#include <cmath>

#include "platform/files.h"
#include "platform/window/track.h"
#include "tests/folder.h"

using namespace platform;

namespace {

using Notes = std::vector<std::array<double, 3>>;  // start, key and length

struct Written {
  const char* what;
  const char* part;  // of two bars, a second for each quarter
  Notes notes;
};

void PrintTo(const Written& one, std::ostream* out) { *out << one.what; }

class ScoreNotes : public testing::TestWithParam<Written> {};

TEST_P(ScoreNotes, ArePlayedAsTheyAreWritten) {
  const window::Score score("tempo 60\npart a\nchords C | Am/E\n" + std::string(GetParam().part) +
                            "\nplay a");
  Notes notes;  // about when: players are no clocks
  for (const auto& note : score.notes)
    notes.push_back({std::round(note.start * 10) / 10, double(note.key), note.length});
  std::ranges::sort(notes);
  EXPECT_EQ(notes, GetParam().notes);
  EXPECT_EQ(score.length, 8);
}

INSTANTIATE_TEST_SUITE_P(
    , ScoreNotes,
    testing::Values(
        Written{"notes share their bar", "flute c5 - bb4 . | .", {{0, 72, 2}, {2, 70, 1}}},
        Written{
            "a comma parts a note's time", "flute . . . c5,d5 | .", {{3, 72, 0.5}, {3.5, 74, 0.5}}},
        Written{"a short line begins again", "flute\n  c5 .", {{0, 72, 2}, {4, 72, 2}}},
        Written{"numbers count the tones of the chord",
                "harp @d3 0 1 2 4 | 0 .",
                {{0, 60, 1}, {1, 52, 1}, {2, 55, 1}, {3, 64, 1}, {4, 52, 2}}},
        Written{"chords hold what they share",
                "strings @c4 123",
                {{0, 60, 8}, {0, 64, 8}, {0, 67, 4}, {4, 69, 4}}},
        Written{"the later line stands", "flute c5\nflute d5 | .", {{0, 74, 4}}}));

class ScoreMistakes : public testing::TestWithParam<const char*> {};

TEST_P(ScoreMistakes, AreTold) {
  EXPECT_THROW(window::Score("part a\nchords C | Am | C\n" + std::string(GetParam()) + "\nplay a"),
               std::exception);
}

INSTANTIATE_TEST_SUITE_P(, ScoreMistakes,
                         testing::Values("", "flute", "kazoo c5", "flute h5", "flute c", "flute c2",
                                         "flute c5 | d5", "chords Cx", "play b"));

TEST(Score, OfTheGameCanBeRead) {
  constexpr size_t kLargest = 1 << 20;
  const Game game;
  const Value sounds = files::Yaml("assets/shared/sounds.yaml");
  for (const Name group : {"music", "films"})
    for (const auto& [name, score] : sounds.at(std::string(group)).items()) {
      const std::string file = "assets/shared/music/" + score.get<std::string>() + ".score";
      EXPECT_NO_THROW(window::Score(files::Read(file, kLargest).value_or(""))) << name;
    }
}

// With what still sounds of the round before.
TEST(Score, BeginsAgainWithoutASeam) {
  const TemporaryFolder folder;
  folder.Write("bell.score", "tempo 240\npart a\nchords C\nbells . . . c4\nplay a");
  const Game game({.assets = {folder.path}});
  const auto bells = window::Imitated("score assets/bell");
  while (!bells.next().empty()) continue;  // the instruments may come late
  std::vector<float> second;
  for (auto piece = bells.next(); !piece.empty(); piece = bells.next())
    second.insert(second.end(), piece.begin(), piece.end());
  EXPECT_NEAR(double(second.size()) / 2 / bells.rate, 1, 0.01);
  EXPECT_GT(*std::max_element(second.begin(), second.begin() + bells.rate / 2), 0.001);
}

}  // namespace

#include "assets/story/boxes.h"

namespace story {
namespace {

constexpr double kFaded = 1.1;
const scene::Props kDark = {.r = 0.02745, .g = 0.09019, .b = 0.10588};

// A spark flies from a thing to its mark in the panel and wipes it out.
class Marks : public SceneExtra {
 public:
  void PreOpen() override {
    for (const Value& find : saved()["found"]) {
      const std::string thing = find["task"];
      scene::Set(Silhouette(thing), {.visible = false, .alpha = 0});
      scene::Set(Label(thing), kDark);
    }
  }

  void Found(const std::string& thing) override {
    if (const std::string mark = Silhouette(thing); scene::Exists(mark)) {
      FlySpark(thing, mark);
      anim::Run(mark, anim::Alpha, {{0, 1, 1}, {kSparkSeconds, 1, 1}, {kFaded, 1, 0}});
    } else if (const std::string label = Label(thing); scene::Exists(label)) {
      FlySpark(thing, label);
      anim::Run(label, anim::Color,
                {{0, 0, 1}, {kSparkSeconds, 0, 1}, {kFaded, 0, *kDark.r, *kDark.g, *kDark.b}});
    }
  }

 private:
  std::string Silhouette(const std::string& thing) const {
    return "spr_" + word + "_" + thing + "_shadow";
  }
  std::string Label(const std::string& thing) const { return "txt_" + word + "_" + thing; }
};

}  // namespace

ListSearch InBoxes(const Boxes& boxes, ListSearch rest) {
  Find whole = boxes.whole;
  whole.task = "photo_win";
  whole.by_itself = true;
  for (size_t i = 0; i < boxes.things.size(); ++i) {
    for (const std::string& thing : boxes.things[i]) rest.list.push_back({thing});

    const std::string number = std::to_string(i + 1);
    LoosePart piece = boxes.piece(number);
    piece.name = "photo_panel_" + number;
    piece.place = boxes.gap + "_" + number;
    piece.task = "photo" + number;
    piece.remark = "bbt_" + boxes.word + "_" + boxes.gap;
    rest.reveals.push_back(
        {.after = boxes.things[i],
         .play = {{.object = "spr_" + boxes.word + "_shadowbox" + number,
                   .property = anim::Y,
                   .keys = {{0, 3, 0}, {kFaded, 3, 0}, {1.5, 3, 129}}}},
         .scene = {Set({.input = true, .drag = true}, "spr_" + boxes.word + "_" + piece.name),
                   Enable("obj_" + boxes.word + "_use_" + piece.place)},
         .locks = false});
    whole.parts.push_back(std::move(piece));
  }
  rest.list.push_back(std::move(whole));
  rest.extra = New<Marks>;
  rest.panel = "obj_int_taskpanel_" + boxes.word;
  return rest;
}

}  // namespace story

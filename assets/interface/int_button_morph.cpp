#include "assets/interface/counter.h"
#include "assets/shared/audio.h"

namespace interface {
namespace {

// Objects that change their shape have no gallery, but a sound.
class MorphCounter : public Counter {
 public:
  MorphCounter() : Counter("button_morph", "txt_int_button_morph_count") {}

 private:
  static void Chime() { common::PlayAudio("sfx", "aud_clk_morphing2"); }

  void Show(int found, bool with_all) override {
    Chime();
    Counter::Show(found, with_all);
  }
  void Hide() override {
    Chime();
    Counter::Hide();
  }
};

}  // namespace

std::unique_ptr<modules::Module> int_button_morph() { return std::make_unique<MorphCounter>(); }

}  // namespace interface

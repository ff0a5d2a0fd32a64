// The extras: one screen at a time in the middle, with pictures to take home, the music, the bonus
// chapter, and scenes and puzzles to play again. Around it lie the ways to the galleries.
#include "assets/levels/menu/buttons.h"
#include "assets/levels/menu/rm_extra/replays.h"
#include "assets/rules/galleries.h"
#include "assets/rules/port.h"
#include "assets/shared/audio.h"
#include "assets/shared/chapters.h"
#include "assets/shared/common.h"
#include "assets/shared/lock.h"

namespace menu {
namespace {

const std::string kLayers = "assets/levels/menu/rm_extra/layers/";
constexpr char kPicture[] = "spr_extra_picture";
constexpr char kMusicList[] = "obj_extra_music_list";
constexpr char kPlateText[] = "txt_extra_play";

// By the number of entries that the arrows leaf through.
const std::map<std::string, int> kScreens = {
    {"wallpapers", 12},   {"conceptart", 10}, {"music", 4},
    {"bonus_chapter", 0}, {"replayho", 13},   {"replaymg", 13},
};

// "ho" or "mg"; "" on the other screens.
std::string ReplayList(const std::string& screen) {
  // Cuts the prefix off: "replayho" gives "ho", and "music" gives "". IsReplay, the buttons and
  // the return point all build on these short names.
  const std::string replay = "replay";
  return screen.starts_with(replay) ? screen.substr(replay.size()) : "";
}
bool IsReplay(const std::string& screen) { return !ReplayList(screen).empty(); }

// Each replay screen has a picture object of its own, while wallpapers, concept art and the bonus
// chapter share kPicture.
std::string Display(const std::string& screen) {
  return IsReplay(screen) ? "spr_extra_" + screen + "_miniback" : kPicture;
}

std::string PictureOf(const std::string& screen, int entry) {
  if (screen == "music") return "";
  if (screen == "bonus_chapter") return kLayers + "extra_gameplay";
  return kLayers + screen + "/mini/" + std::to_string(entry);
}

// Entries count from 1 and the list from 0, so entry must lie between 1 and the count in kScreens,
// and the lists must be at least that long.
void ShowReplay(const std::string& screen, int entry) {
  const Names& replays = screen == "replayho" ? kSceneReplays : kPuzzleReplays;
  const std::string& replay = replays[entry - 1];
  // Entries 1 to 3 give chapter 1, 4 to 6 chapter 2 and 7 to 9 chapter 3. From 10 on it is 4:
  // entry 13 would give 12 / 3 = 4, which the min holds at 3 before 1 is added.
  const int chapter = std::min((entry - 1) / 3, 3) + 1;  // three of each, and what is left
  scene::Set(Display(screen),
             {.res = "assets/levels/" + common::levels[chapter].name + '/' + replay + "/miniback"});
  scene::Set("txt_extra_" + screen + "_miniback", {.text = "str_extra_" + replay});
}

void ShowEntry(const std::string& screen, int entry) {
  if (IsReplay(screen))
    ShowReplay(screen, entry);
  else
    scene::Set(Display(screen), {.res = PictureOf(screen, entry)});
  for (const std::string button : {"set", "save"})
    scene::Set("txt_extra_" + button, {.text = "str_extra_" + button});
  const int count = kScreens.at(screen);
  // The plate doubles as a counter, such as "3/12". Only the bonus chapter has a count of 0 and so
  // gets the word for playing instead.
  scene::Set(kPlateText, {.text = count ? std::to_string(entry) + "/" + std::to_string(count)
                                        : "str_extra_play"});
}

// The name of the screen that is shown is golden, on its button.
void MarkSection(const std::string& shown) {
  for (const auto& [screen, count] : kScreens) {
    const bool marked = screen == shown;
    // Red is never touched: less green and blue turn the name golden, and full values turn it
    // back.
    scene::Set("txt_extra_" + screen, {.g = marked ? 0.85 : 1, .b = marked ? 0.5 : 1});
  }
}

void Switch(const std::string& object, bool on) {
  scene::Set(object, {.visible = on, .input = on});
}

void ShowLocks() {
  for (const char* lock : {"spr_extra_replayho_frame_lock", "spr_extra_replaymg_frame_lock"})
    scene::Set(lock, {.visible = !ReplaysAreOpen()});
}

std::string Track(int number) { return "rm_extra_track/aud_track_" + std::to_string(number); }

void MarkPiece(int number, bool plays) {
  const std::string marker = "spr_extra_music_" + std::to_string(number);
  scene::Set(marker, {.alpha = plays ? 0. : 1.});
  scene::Set(marker + "_play", {.alpha = plays ? 1. : 0.});
}

void Section(const std::string& name, const Fn& press) {
  interface::Button("btn_extra_" + name, press, LightWithSound("spr_extra_" + name + "_pointer"));
}

// Like Section, but its light brings no sound with it; Leaf and Act play their own click.
void Control(const std::string& name, const Fn& press) {
  interface::Button("btn_extra_" + name, press, Light("spr_extra_" + name + "_focus"));
}

class Extras : public modules::Module {
 public:
  Extras() {
    ops["Init"] = [this] { Init(); };
    ops["PreOpen"] = [this] { PreOpen(); };
    ops["Open"] = [] { common::EnvPlay({"rm_extra_track/aud_extra_env"}, 0.5); };
    ops["Close"] = [this] { StopPiece(); };
  }

 private:
  void Init() {
    for (const auto& [screen, count] : kScreens) {
      // Every screen needs a valid entry before it is first laid out. A missing key would be
      // created as 0 by the map, and ShowReplay would then read before the start of its list.
      entries_[screen] = 1;
      // The name is copied into the handler, which outlives the loop.
      Section(screen, [this, screen = screen] { ShowScreen(screen); });
    }
    const std::map<std::string, std::string> galleries = {{"achievements", "rm_achievements"},
                                                          {"collectibles", "rm_collectibles"},
                                                          {"collectibles_2", "rm_collectibles2"}};
    for (const auto& [name, room] : galleries)
      Section(name, [room = room] { common::GotoRoom(room); });
    Section("secretroom", PlaySecretRoom);
    BindControls();
    for (int piece = 1; piece <= kScreens.at("music"); ++piece) {
      const std::string name = "extra_music_" + std::to_string(piece);
      interface::Button(
          "btn_" + name, [this, piece] { PlayPiece(piece); },
          LightWithSound("spr_" + name + "_focus"));
    }
    OfferToSave("setwallpaper", "wallpapers", "set");
    OfferToSave("saveart", "conceptart", "save");
    common_impl::AnimateAmbientLight("spr_extra_light");
    ShowEntry(shown_, 1);
    MarkSection(shown_);
    if (port::ios_lang() == "de")
      scene::SetAll({kPlateText, "txt_extra_replayho_button", "txt_extra_replaymg_button"},
                    {.font_size = 20});
  }

  void BindControls() {
    Control("mainmenu", [] {
      common::GotoRoom("rm_menu");
      ReturnTo("");
    });
    Control("change_lft", [this] { Leaf(-1); });
    Control("change_rgt", [this] { Leaf(1); });
    // Three buttons, one handler: Act goes by the screen that is shown, not by the button that was
    // pressed.
    for (const char* button : {"play", "set", "save"}) Control(button, [this] { Act(); });
    for (const std::string list : {"ho", "mg"}) {
      // The entry is looked up at the press, so the replay that starts is the one last leafed to.
      const Fn play = [this, list] { PlayReplay(list, entries_["replay" + list]); };
      Control("replay" + list + "_button", play);
      interface::Button("btn_extra_replay" + list + "_play", play,
                        Light("spr_extra_replay" + list + "_frame_focus"));
    }
  }

  // The message box `question` saves what the screen shows.
  void OfferToSave(const std::string& question, const std::string& screen,
                   const std::string& button) {
    // The number is read when the player agrees. With wallpaper 3 shown, the path ends in
    // wallpapers/3_wallpapers.
    const Fn save = [this, screen, button] {
      SaveToDocuments(kLayers + screen + "/" + std::to_string(entries_[screen]) + "_" + screen,
                      "txt_extra_" + button);
      common::CloseMessage();
    };
    common::AddMessageType(question,
                           {.left = {{"ok", save}}, .right = {{"no", common::CloseMessage}}});
  }

  void PreOpen() {
    // An empty origin means that the game has just been launched. Then an empty return point
    // replaces the stored one, so that the extras don't open on a replay from an earlier run.
    const bool launched = modules::Call("menu", "enter_from") == "";
    const ReturnPoint back = launched ? ReturnPoint() : ReturnPoint::Load();
    back.Store();
    ShowLocks();
    common::PlayAudio("mus", "rm_extra_track/track_" + std::to_string(CurrentGame().Random(1, 4)),
                      true);
    for (int piece = 1; piece <= kScreens.at("music"); ++piece) MarkPiece(piece, false);
    // Without a list to return to, the screen stays as it was left, or as Init laid it out.
    if (back.list.empty()) return;
    // It is there before the player is.
    const std::string screen = "replay" + back.list;
    entries_[screen] = back.list == "ho" ? back.ho : back.mg;
    LayOut(screen);
    // LayOut switches objects on and off but leaves the alpha of the lists and of kPicture to its
    // caller. ShowScreen fades them; here they are set directly, and shown_ follows at once.
    scene::Set(kPicture, {.alpha = 0});
    scene::Set("obj_extra_" + screen + "_list", {.alpha = 1});
    shown_ = screen;
  }

  void ShowScreen(const std::string& screen) {
    if (screen == shown_) return;
    // shown_ changes only when the new screen has faded in. Until then it names the old one.
    const Fn end = common::Locked([this, screen] { shown_ = screen; });
    for (const char* list : {"obj_extra_replayho_list", "obj_extra_replaymg_list"})
      anim::Run(list, anim::Alpha, {{0.4, 0, 0}});
    anim::Run(kMusicList, anim::Alpha, {{0.2, 0, 0}});
    // This fade runs even if kPicture is not in view, because its end is what swaps the screens
    // while the old contents are gone.
    anim::Run(kPicture, anim::Alpha, {{0.2, 0, 0}}, [this, screen, end] {
      LayOut(screen);
      const bool music = screen == "music";
      FadeIn(kMusicList, music);
      FadeIn("obj_extra_replayho_list", screen == "replayho");
      FadeIn("obj_extra_replaymg_list", screen == "replaymg");
      // Carries the end on every change: on the music and replay screens the picture merely runs
      // from 0 to 0, but the callback still comes.
      FadeIn(kPicture, !music && !IsReplay(screen), end);
    });
  }

  static void FadeIn(const std::string& object, bool belongs, const Fn& end = {}) {
    anim::Run(object, anim::Alpha, {{0, 0, 0}, {0.4, 0, belongs ? 1. : 0.}}, end);
  }

  void LayOut(const std::string& screen) {
    // leafs is the count turned into a bool: false for the bonus chapter, true for the rest.
    const bool replay = IsReplay(screen), music = screen == "music", leafs = kScreens.at(screen);
    scene::Set("txt_extra_title", {.text = "str_extra_" + screen});
    MarkSection(screen);
    ShowEntry(screen, entries_[screen]);
    // On wallpapers and concept art the plate is visible but takes no press, as it only shows the
    // counter there.
    scene::Set("btn_extra_play", {.visible = !music, .input = replay || !leafs});
    scene::Set("spr_extra_play_back", {.alpha = 1});
    Switch("btn_extra_set", screen == "wallpapers");
    Switch("btn_extra_save", screen == "conceptart");
    scene::SetAll({"btn_extra_change_lft", "btn_extra_change_rgt"},
                  {.input = leafs, .alpha = leafs ? 1. : 0.});
    Switch(kMusicList, music);
    Switch("obj_extra_replayho_list", screen == "replayho");
    Switch("obj_extra_replaymg_list", screen == "replaymg");
    if (replay) ShowLocks();
    // Keeps the stored return point in step with the screen. Screens other than the replays pass
    // "", which lets the next PreOpen leave them alone.
    ReturnTo(ReplayList(screen));
  }

  void Leaf(int step) {
    common::PlayAudio("sfx", "aud_menu_click");
    const int count = kScreens.at(shown_);
    // Wraps round at both ends. With 12 entries, a step back from 1 gives (0 - 1 + 12) % 12 + 1 =
    // 12, and a step on from 12 gives 24 % 12 + 1 = 1. Adding count keeps the left side of % from
    // being negative. The count must not be 0, which is why LayOut takes the input from the arrows
    // on the bonus chapter.
    const int entry = (entries_[shown_] - 1 + step + count) % count + 1;
    // Music has no picture to fade, so leafing starts the neighbouring piece straight away.
    if (shown_ == "music") return PlayPiece(entry);

    const std::string display = Display(shown_);
    anim::Run(display, anim::Alpha, {{0, 0, 1}, {0.2, 0, 0}}, common::Locked([=, this] {
                ShowEntry(shown_, entry);
                // The picture is exchanged while it is invisible. entries_ takes the new number
                // only after the second fade.
                anim::Run(display, anim::Alpha, {{0, 0, 0}, {0.2, 0, 1}},
                          common::Locked([this, entry] { entries_[shown_] = entry; }));
              }));
  }

  void Act() {
    common::PlayAudio("sfx", "aud_click_menu");
    if (shown_ == "bonus_chapter") PlayBonusChapter();
    if (shown_ == "wallpapers") common::DialogWindowShow("common", "setwallpaper");
    if (shown_ == "conceptart") common::DialogWindowShow("common", "saveart");
  }

  void StopPiece() {
    // playing_ is cleared before anything else, so a second call, for instance from Close after
    // the piece was stopped by hand, does nothing.
    const int piece = std::exchange(playing_, 0);
    if (piece == 0) return;
    common::StopAudio("mus", Track(piece), 0.2);
    MarkPiece(piece, false);
  }

  // The one that plays is only stopped.
  void PlayPiece(int piece) {
    // Has to be asked before StopPiece, which sets playing_ to 0. With piece 2 playing, a press on
    // 2 stops it and returns; a press on 3 stops 2 and starts 3.
    const bool stops = piece == playing_;
    StopPiece();
    // Kept even when the piece is only stopped, so that the arrows go on from it.
    entries_["music"] = piece;
    if (stops) return;
    playing_ = piece;
    MarkPiece(piece, true);
    common::PlayAudio("mus", Track(piece), true);
  }

  // Init shows this screen with entry 1 without calling LayOut, so another first screen would need
  // its own buttons and lists switched on.
  std::string shown_ = "wallpapers";
  std::map<std::string, int> entries_;  // of each screen, the one that is shown
  int playing_ = 0;                     // 0: none
};

}  // namespace

std::unique_ptr<modules::Module> rm_extra() { return std::make_unique<Extras>(); }

}  // namespace menu

#pragma once
#include "assets/levels/common/port.h"
#include "assets/shared/cursors.h"
#include "platform/platform.h"

// The rules of this game, on top of the framework core: what a hint shows, how a scene is won, what
// can be collected, how a talk runs. Rooms, widgets and the core call these operations; each
// subject has a file of its own in rules/.
//
// A room, zone or puzzle that is not named is the one on screen.
namespace common_impl {

using namespace platform;

// Set-up, at every level start and for a fresh record.
void Init();
void ProfileInit();

// Story events of the running progress type. An event without a record is neither done nor started.
void SetEventDone(const std::string& event);
bool IsEventDone(const std::string& event);
void SetEventStart(const std::string& event);
bool IsEventStart(const std::string& event);

// Whether the game mode gives this help: always in casual and advanced, never in hardcore, by its
// own switch in custom ("hint", "skip", "tasks", "text", "cursor", "plus_inv").
bool HelpAllowed(const std::string& help);

// What the core calls around its own work.
void GotoRoom(const std::string& room);  // before every room change
void GotoSubRoom(const std::string& zone, const std::string& frame, Point start, Point target,
                 std::optional<Point> close_button);  // opens the zone
void UpdateGameMode();
void UpdatePerformanceMode();
void CheaterKeyPress(int code);
void AndroidBackPressed();

// The input lock. Not counted: the last call wins.
void Lock(bool state = false);
// Locks it until a movement is over: to be given to that as its end.
Fn Locked(const Fn& then = {});

// Items and remarks.
bool ApplyObj(const std::string& item, const std::string& target);  // was it dropped there?
void GetItem();                                                     // the pick-up sound
void ShowBbt(const std::string& remark);
void WrongApply();  // a piece dropped on the wrong place
void TurnChildGfx(const Names& parents, const std::string& key, const std::string& effect);

// Hints. Every module writes a record for each of its events; the hint button shows the first that
// is not done.
enum class HintType { Get, Use, Click, Win, GetSecret };
struct HintRecord {
  HintType type = HintType::Get;
  std::string room;     // rm_..., "int_deploy_inv" inside an item's view, "rm_" inside a mini-game
  std::string zz;       // what holds the targets, if not the room itself: zone, view, scene, ...
  std::string zz_gate;  // the object that leads there
  std::string get_obj;  // Get: the object to take
  std::string inv_obj;  // Use: the item
  std::string use_place;  // Use, Click, Win: where to drop it, what to press
};
std::map<std::string, HintRecord>& hint();  // by event
std::string& hint_dialog();                 // the event whose teleport dialog is open, or ""
void ButtonHint_Click(bool hint_state);
void HoHint_NoObjects();  // says that there is nothing to point at
void DeleteHintFx();      // takes all markers away

// Cursors that follow the agent and the game mode. Others are set through the platform.
void SetCursor(int cursor);

// Gates, and the captions of gates and map rooms.
void GotoRm(const std::string& word);
void GotoHo(const std::string& word);
void GotoMg(const std::string& word);
void GotoZz(const std::string& word, const std::string& frame = "over_frame");
void GateMouseEnter(int cursor, const std::string& word, const std::string& gate);
void GateMouseLeave(const std::string& gate);
void PopupShow(const std::string& word);
void PopupHide();

// Mini-games: their buttons, each with a skip charge of its own. True: shown for the first time;
// left unsolved.
bool MiniGameShow(const std::string& name = "");
bool MiniGameHide(const std::string& name = "");
std::string GetCurrentMgName();  // "" when none is open

// Hidden-object scenes, by their word.
void InitHo(const std::string& scene);
void SetMarkedTask(const std::string& scene, const std::string& task);
void UnmarkTask(const std::string& scene, const std::string& task);
bool IsUnmarkedTask(const std::string& scene, const std::string& task);
void HoTaskFind(const std::string& object, const std::string& task, const std::string& room = "",
                bool no_anim = false, bool no_sound = false);
void HoItemFind(const std::string& picture);  // a picture of the item panel was dropped

// Items that open into a view of their own.
void ShowDeployInv(const std::string& item);  // inv_...
void HideDeployInv();
void SetInvPlusRGB(const std::string& item, bool on);  // the light that says: something to do here

// The map.
void VisitMapRoom(const std::string& word);
void LockMapRoom(const std::string& word, bool lock);
bool& is_in_map();  // while the map is open

// The buttons on screen.
void ButtonInfo_Click(const std::string& mg_name = "");
void ButtonReset_Click();
void ButtonSkip_Click(bool skip_ready);
void ButtonLock_Click();
void ButtonMap_Click();
void ButtonGuide_Click();
void PanelNotification_Click(const std::string& type);
void DialogHo_Show(const std::string& name = "");  // a search is won
void DialogHo_Hide(const std::string& name = "");  // and its reward taken

// The tutorial.
bool TutorialShow(const std::string& page);  // false where the page is not wanted
void Tutorial_Click(const std::string& button);

// Close-ups of letters and pictures.
void NoteScale(const std::string& small, const std::string& big = "", bool notlock = false,
               bool notbbt = false);
void NoteScaleClose(const Names& smalls, const Names& bigs = {});

// Galleries that are looked at from inside a game: all that stands around it makes way.
void WidgetsSetVisible(bool visible);
void EnterRmWithoutInterface(const std::string& room);
void ExitRmWithoutInterface();
void AnimateAmbientLight(const std::string& object);

// Sound, on the channels "sfx", "env", "mus", "mus_env" and "voc"; paths below assets/audio/.
void PlayAudio(const std::string& type, const std::string& path, bool loop = false,
               double fade = 0);
void StopAudio(const std::string& type, const std::string& path, double fade = 0);
void EnvPlay(const Names& paths, double fade = 0);  // these loops and no others
void StopAllEnv();
void StopAllMus();
void PlayMusEnv(const std::string& path = "");  // the playlist, or one track again and again
void StopMusEnv();
Names GetAudio(const std::string& type);

// Talks. One at a time; lines 1 to max_number - 1 are shown. The room object `fades` makes way.
void DialogCharacterStart(const std::string& speaker, int max_number, const Fn& end_trigger = {},
                          const std::string& fades = "");
void DialogCharacterShow();  // the next line
void DialogCharacterContinueClick();
void DialogCharacterSkipClick();
void DialogCharacterHide();
std::string answer_text();  // text key of the line that the dialogue widget shows

// A cut-scene in the video dialog. The end is told whether it was skipped.
void PlayDialogVideo(const std::string& video, const std::function<void(bool skipped)>& on_end);

// Agents and the skull.
void SetPortrait(int count);
void SetCurrentPortrait(int agent);
void SkullShow();
void SkullHide();

// A found object leaves the scene.
void PlayEffectHO(const std::string& object, const Fn& on_end = {});

// Achievements, and the stopwatches of scenes and puzzles behind them.
void PassingHoStart(const std::string& room = "");
void PassingHoStop(const std::string& room = "");
void PassingHoWin(const std::string& room = "");
void PassingMgStart(const std::string& name = "");
void PassingMgStop(const std::string& name = "");
void PassingMgWin(const std::string& name = "");
void PassingStopAll();  // or a game that is closed would turn them back

// Collectibles, puzzle pieces and morphing objects.
inline constexpr int kCollectibles = 14;
inline constexpr int kPuzzlePieces = 20;
inline constexpr int kMorphItems = 30;
void CollectItemMorphing();
void GetCollectItem(int number);
void CollectiblesLoad();
int CollectiblesGetDoneItems();
void GetCollect2Done(const std::string& event);
bool IsGetCollect2(const std::string& event);
void Collectibles2Load();
int Collectibles2GetDoneItems();
void MorphItemMorphing();
void GetMorphItem(const std::string& event);
void MorphLoad();
int MorphGetDoneItems();

// Hover and press of the controls in the system dialogs.
void DialogButtonMouseDown(const std::string& dialog, const std::string& button);
void DialogCheckMouseEnter(const std::string& control);
void DialogCheckMouseLeave(const std::string& control);
void DialogScrollMouseEnter(const std::string& dialog, const std::string& slider);
void DialogScrollMouseLeave(const std::string& dialog, const std::string& slider);

// The secret room: six stages against the clock.
void ResetSecretroom();
void SecretroomhAddObj(const std::string& room);  // all that is hidden there
void MorphingSecretLoad();
void StartMorhpTask();

}  // namespace common_impl

#pragma once
#include "assets/shared/interface/widget.h"

namespace interface {

// The looks of a button that recharges: ready, charging, spent, locked by the game mode.
class RechargeSkin : public Skin {
 public:
  explicit RechargeSkin(const std::string& help);

  void ChangeToStatic() const;               // ready
  void ChangeToReload(double charge) const;  // 0 to 1
  void SetHardcore(bool locked) const;
  void StartAnimReloadBegin() const;  // the charge is spent

 private:
  const std::string button_;  // int_button_<help>
};

// Hint and skip. What a press does, the rules decide; the button knows whether it is charged.
class RechargeButton : public Widget {
 public:
  RechargeButton(const std::string& help, Occasion makes_way);  // "hint" or "skip"

  void Init(double z) override;
  void Reload(double rest);  // the part of a full charge that is still to come, 0 to 1
  double GetTime() const;

 protected:
  virtual void MouseDown(bool ready) = 0;
  virtual void Recharged() {}
  virtual void ShowReady() const { skin().ChangeToStatic(); }

 private:
  RechargeSkin& skin() const { return static_cast<RechargeSkin&>(*skin_); }
  double FullTime() const;
  void ShowCharge();

  const std::string help_;
  const std::string timer_;
  double full_ = 0;  // seconds that the running recharge takes from empty
};

}  // namespace interface

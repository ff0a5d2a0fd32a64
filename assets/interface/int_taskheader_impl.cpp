/*
 * Raises and lowers the task header by the shared slide with no offset, since the heights set
 * there are the header's own.
 */
#include "assets/interface/taskheader_slide.h"

namespace interface {
namespace {

class TaskHeaderSkin : public Skin {
 public:
  TaskHeaderSkin() : Skin("taskheader") {}

  void ShowAnim(const Fn& end) override { RiseWithHeader(root, 0, end); }
  void HideAnim(const Fn& end) override { SinkWithHeader(root, 0, end); }
};

}  // namespace

std::unique_ptr<modules::Module> int_taskheader_impl() {
  return std::make_unique<TaskHeaderSkin>();
}

}  // namespace interface

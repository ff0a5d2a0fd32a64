#include "platform/desktop.h"

#include <glib.h>

#include <algorithm>
#include <cctype>
#include <fstream>

#include "platform/display.h"
#include "platform/engine.h"
#include "platform/files.h"
#include "platform/log.h"

namespace platform::desktop {
namespace {

using files::Path;

// The library remembers what it has read first, but the player may have moved them since.
Path Documents() {
  g_reload_user_special_dirs_cache();
  const char* const folder = g_get_user_special_dir(G_USER_DIRECTORY_DOCUMENTS);
  return folder ? Path(folder) : Path(g_get_home_dir()) / "Documents";
}

bool IsSame(const Path& one, const Path& other) {
  std::ifstream a(one, std::ios::binary), b(other, std::ios::binary);
  using Bytes = std::istreambuf_iterator<char>;
  return a && std::equal(Bytes(a), Bytes(), Bytes(b), Bytes());
}

}  // namespace

bool CopyToDocuments(Name asset) {
  const Path file = files::AssetOfAnyKind(asset);
  const Path documents = Documents();
  if (file.empty() || !documents.is_absolute()) {
    log::Line("desktop: nothing to copy at " + std::string(asset));
    return false;
  }
  std::error_code failed;
  std::filesystem::create_directories(documents, failed);
  // A file that is already there is the player's own, or the same copied before.
  Path copy = documents / file.filename();
  for (int number = 2; std::filesystem::exists(copy, failed); ++number) {
    if (IsSame(copy, file)) return true;
    copy = documents /
           (file.stem().string() + " (" + std::to_string(number) + ")" + file.extension().string());
  }
  const bool copied = std::filesystem::copy_file(file, copy, failed);
  if (!copied) log::Line("desktop: cannot copy " + file.string() + ": " + failed.message());
  return copied;
}

bool OpenPage(Name address) {
  const bool web = address.starts_with("https://") || address.starts_with("http://");
  const bool plain = std::ranges::all_of(address, [](char c) { return c > ' ' && c < '\x7f'; });
  if (!web || !plain || !settings::Connected()) {
    log::Line("desktop: no page opens at \"" + std::string(address) + "\"");
    return false;
  }
  return settings::Connected()->OpenPage(std::string(address));
}

bool OpenOwnPage(const Path& file) {
  if (file.empty() || !settings::Connected()) return false;
  std::string address = "file://";
  for (const unsigned char c : std::filesystem::absolute(file).generic_string()) {
    constexpr Name kDigits = "0123456789ABCDEF";
    const bool plain = std::isalnum(c) || Name("/-._~").find(char(c)) != Name::npos;
    address += plain ? std::string(1, char(c)) : std::string{'%', kDigits[c / 16], kDigits[c % 16]};
  }
  return settings::Connected()->OpenPage(address);
}

}  // namespace platform::desktop

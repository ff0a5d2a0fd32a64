#pragma once
#include "platform/game.h"

// The only way to the disk. Names that come from outside never lead out of their folder.
namespace platform::files {

using Path = std::filesystem::path;

// "assets/strings" with ".yaml": the first of the asset folders that has it; empty when none has.
Path Asset(Name path, Name extension);
Path AssetOfAnyKind(Name path);
std::vector<Path> Folder(Name path);  // the files in it, of all asset folders
std::optional<std::string> Read(const Path& file, size_t limit);  // none: missing or larger
// All of it or, when it fails or the power goes, what stood there before: there or, if that is to
// be kept, at `before`. Gives back a line for the log, or "". Any thread may ask.
std::string Write(const Path& file, Name content, const Path& before = {});
// For this program alone, until it ends. False: another one has it.
bool Claim(const Path& folder);

// A YAML file as maps, lists and texts; numbers stay texts. Null and a fault when it is broken.
Value Yaml(const Path& file);

}  // namespace platform::files

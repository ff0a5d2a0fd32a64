#include "platform/files.h"

#include <fcntl.h>
#include <sys/file.h>
#include <unistd.h>
#include <yaml-cpp/yaml.h>

#include <algorithm>
#include <cerrno>
#include <cstring>
#include <fstream>

#include "platform/engine.h"
#include "platform/log.h"

namespace platform::files {
namespace {

std::string Fault(const Path& file, const char* what) {
  return "files: cannot " + std::string(what) + " " + file.string() + ": " + std::strerror(errno);
}

// The content is on the disk, not merely on its way, when this finds no fault.
std::string WriteThrough(const Path& file, Name content) {
  const int target = open(file.c_str(), O_WRONLY | O_CREAT | O_TRUNC | O_CLOEXEC, 0644);
  if (target < 0) return Fault(file, "create");
  std::string fault;
  while (fault.empty() && !content.empty()) {
    const ssize_t written = write(target, content.data(), content.size());
    if (written >= 0) {
      content.remove_prefix(static_cast<size_t>(written));
    } else if (errno != EINTR) {
      fault = Fault(file, "write");
    }
  }
  if (fault.empty() && fsync(target) != 0) fault = Fault(file, "store");
  if (close(target) != 0 && fault.empty()) fault = Fault(file, "close");
  return fault;
}

void StoreFolder(const Path& folder) {
  const int opened = open(folder.c_str(), O_RDONLY | O_DIRECTORY | O_CLOEXEC);
  if (opened < 0) return;
  fsync(opened);
  close(opened);
}

// The way from an asset folder; none for what would lead out of it.
std::optional<Path> Inside(Name path) {
  const Name folder = "assets/";
  const Path inside = path.starts_with(folder) ? path.substr(folder.size()) : path;
  if (inside.is_absolute() || std::ranges::count(inside, Path(".."))) return {};
  return inside;
}

Value Plain(const YAML::Node& node) {
  Value plain;
  if (node.IsScalar()) {
    plain = node.Scalar();
  } else if (node.IsSequence()) {
    plain = Value::array();
    for (const YAML::Node& one : node) plain.push_back(Plain(one));
  } else if (node.IsMap()) {
    plain = Value::object();
    for (const auto& entry : node) plain[entry.first.Scalar()] = Plain(entry.second);
  }
  return plain;
}

}  // namespace

Path Asset(Name path, Name extension) {
  const std::optional<Path> inside = Inside(path);
  if (!inside) return {};
  for (const Path& assets : engine::Options().assets) {
    Path file = assets / *inside;
    file += extension;
    std::error_code ignored;
    if (std::filesystem::is_regular_file(file, ignored)) return file;
  }
  return {};
}

Path AssetOfAnyKind(Name path) {
  const Path asset = path;
  for (const Path& file : Folder(asset.parent_path().string()))
    if (file.stem() == asset.filename()) return file;
  return {};
}

std::vector<Path> Folder(Name path) {
  std::vector<Path> files;
  const std::optional<Path> inside = Inside(path);
  for (const Path& assets : engine::Options().assets) {
    std::error_code missing;
    if (!inside) continue;
    for (const auto& entry : std::filesystem::directory_iterator(assets / *inside, missing))
      if (entry.is_regular_file(missing)) files.push_back(entry.path());
  }
  return files;
}

std::optional<std::string> Read(const Path& file, size_t limit) {
  std::error_code missing;
  const auto size = std::filesystem::file_size(file, missing);
  if (missing || size > limit) return {};
  std::string content(size, '\0');
  std::ifstream source(file, std::ios::binary);
  if (!source.read(content.data(), static_cast<std::streamsize>(size))) return {};
  return content;
}

std::string Write(const Path& file, Name content, const Path& before) {
  const Path beside = file.string() + ".new";
  std::string fault = WriteThrough(beside, content);
  if (fault.empty() && !before.empty()) std::rename(file.c_str(), before.c_str());
  if (fault.empty() && std::rename(beside.c_str(), file.c_str()) != 0)
    fault = Fault(file, "replace");
  if (fault.empty())
    StoreFolder(file.parent_path());
  else
    unlink(beside.c_str());  // half a file only takes up room
  return fault;
}

bool Claim(const Path& folder) {
  std::error_code ignored;
  std::filesystem::create_directories(folder, ignored);
  const int opened = open(folder.c_str(), O_RDONLY | O_DIRECTORY | O_CLOEXEC);
  if (opened < 0 || flock(opened, LOCK_EX | LOCK_NB) == 0) return true;
  return errno != EWOULDBLOCK;  // some disks know no locks
}

Value Yaml(const Path& file) {
  try {
    return Plain(YAML::LoadFile(file.string()));
  } catch (const YAML::Exception& error) {
    log::Fault(file.string() + ":" + std::to_string(error.mark.line + 1) + ": " + error.msg);
    return {};
  }
}

}  // namespace platform::files

#include "platform/sound_length.h"

#include <cstdint>

namespace platform::sound {
namespace {

constexpr size_t kLargest = 256 << 20;

std::uint64_t Little(Name bytes, size_t at, size_t count) {
  std::uint64_t number = 0;
  for (size_t i = count; i-- > 0;) {
    number = number << 8 | static_cast<unsigned char>(bytes.at(at + i));
  }
  return number;
}

// The last page says how many samples there are up to its end, the first one how many a second has.
std::optional<double> OggLength(Name bytes) {
  const size_t header = bytes.find("\x01vorbis");
  const size_t last = bytes.rfind("OggS");
  if (header == Name::npos) return {};
  const auto rate = static_cast<double>(Little(bytes, header + 12, 4));
  if (rate == 0) return {};
  return static_cast<double>(Little(bytes, last + 6, 8)) / rate;
}

std::optional<double> WavLength(Name bytes) {
  double bytes_a_second = 0;
  for (size_t chunk = 12; chunk + 8 <= bytes.size();) {
    const Name kind = bytes.substr(chunk, 4);
    const std::uint64_t size = Little(bytes, chunk + 4, 4);
    if (kind == "fmt ") bytes_a_second = static_cast<double>(Little(bytes, chunk + 16, 4));
    if (kind == "data" && bytes_a_second > 0) return static_cast<double>(size) / bytes_a_second;
    chunk += 8 + size + size % 2;
  }
  return {};
}

}  // namespace

std::optional<double> Length(const files::Path& file) {
  const std::string bytes = files::Read(file, kLargest).value_or("");
  try {
    if (bytes.starts_with("OggS")) return OggLength(bytes);
    if (bytes.starts_with("RIFF")) return WavLength(bytes);
  } catch (const std::out_of_range&) {  // it breaks off
  }
  return {};
}

}  // namespace platform::sound

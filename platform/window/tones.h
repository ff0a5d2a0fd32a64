#pragma once
#include <cstdint>
#include <string>
#include <vector>

namespace platform::window {

// Makes a sound from its description: tones, knocks and air, parted by commas. Pitch is in hertz,
// start and length in seconds, volume from 0 to 1.
//
//   knock 140 0 0.1 0.5, tone 880 0.05 0.4 0.3
//
//   tone PITCH START LENGTH VOLUME       rings out
//   slide PITCH TO START LENGTH VOLUME   rises or falls
//   knock PITCH START LENGTH VOLUME      short and dull
//   air PITCH START LENGTH VOLUME        a breath of wind or water, which swells and fades
std::vector<std::int16_t> Tones(const std::string& description);  // one channel
inline constexpr int kTonesRate = 22050;                          // samples a second

}  // namespace platform::window

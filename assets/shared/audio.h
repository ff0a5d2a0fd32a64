#pragma once
#include "platform/platform.h"

namespace common {

using namespace platform;

// Sound, on the channels "sfx", "env", "mus", "mus_env" and "voc"; paths below assets/audio/.
void PlayAudio(const std::string& type, const std::string& path, bool loop = false,
               double fade = 0);
void StopAudio(const std::string& type, const std::string& path, double fade = 0);
void EnvPlay(const Names& paths, double fade = 0);  // these loops and no others
void StopAllEnv();
void StopAllMus();
void StopAllVoc();
void PlayMusEnv(const std::string& path = "");  // the playlist, or one track again and again
void StopMusEnv();
double TrackLength(const std::string& path);  // seconds until the next one, or the same again
Names GetAudio(const std::string& type);

}  // namespace common

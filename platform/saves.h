#pragma once
#include "platform/game.h"

// The folder of Setup::saves, one file a record; without a folder it is memory that ends with the
// game. Names of files are this layer's own, never a player's text.
namespace platform::saves {

// None: missing, unreadable, damaged, too large or too deep.
std::optional<Value> Read(const std::string& file);
// The new content or, when it fails or the power goes, the old one. Failures are logged. While a
// player watches it is written in the meantime, and Kept tells later that it could not be.
bool Write(const std::string& file, const Value& record);
bool Kept();
void Finish();  // what is still to be written

bool Exists(const std::string& file);
void Rename(const std::string& file, const std::string& to);  // over what lies there
void Remove(const std::string& file);
Names List();

}  // namespace platform::saves

#pragma once
#include "platform/game.h"

// The folder of Setup::saves, one file a record; without a folder it is memory that ends with the
// game. Names of files are this layer's own, never a player's text.
namespace platform::saves {

// None: missing, unreadable, damaged, too large or too deep.
std::optional<Value> Read(const std::string& file);
// The new content or, when it fails or the power goes, the old one. Failures are logged. While a
// player watches it is written in the meantime, and Kept tells later that it could not be.
// `before` is the file that keeps what stood there.
bool Write(const std::string& file, const Value& record, const std::string& before = "");
bool Kept();
void Finish();  // what is still to be written

bool Exists(const std::string& file);  // or nobody can tell
// Makes room for another one: "x.json" is "x.earlier.json" from then on, or "x.earlier_2.json", for
// nothing that was set aside is ever written over. False: it is still there.
bool SetAside(const std::string& file);
void Remove(const std::string& file);
Names List();

}  // namespace platform::saves

#!/usr/bin/env bash
# install_test.sh BUILD: what is installed is the whole game, in order as packages must be.
set -euo pipefail
to=$(mktemp -d)
trap 'rm -rf "$to"' EXIT
cmake --install "$1" --prefix "$to" >"$to/log" 2>&1 || { grep -v '^-- ' "$to/log"; exit 1; }

old=$(find "$to" ! -newermt 2020-01-01)
[[ -z $old ]] || { echo "Dated before there was a game: $old"; exit 1; }

# It opens its own files, not those that it was built from.
sed -i 's/^version:.*/version: "9.9"/' "$to/share/mirelock/assets/config.yaml"
echo 'until room rm_intro' >"$to/begin.play"
"$to/games/mirelock" --data "$to/data" --play "$to/begin.play"
grep -q 'version: 9.9' "$to/data/log.txt"

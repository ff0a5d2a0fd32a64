# Read by ./run and ./test: installs what a fresh Debian machine lacks, and builds.

packages=(cmake ninja-build g++ pkg-config python3 python3-yaml nlohmann-json3-dev libyaml-cpp-dev libsdl2-dev
  libsndfile1-dev libfluidsynth-dev librsvg2-dev libpango1.0-dev libwebp-dev libgtest-dev
  libbenchmark-dev clang-format dpkg-dev file fonts-crosextra-caladea fonts-dejavu-core fluidr3mono-gm-soundfont)

give_up() {
  echo "$*" >&2
  exit 1
}

install_missing() {
  local missing=() as_root=()
  command -v apt-get dpkg-query >/dev/null ||
    give_up "This needs a Debian machine, or these packages by hand: ${packages[*]}"
  mapfile -t missing < <(comm -23 <(printf '%s\n' "${packages[@]}" | sort) <(
    dpkg-query -W -f='${db:Status-Status} ${Package}\n' "${packages[@]}" 2>/dev/null |
      sed -n 's/^installed //p' | sort))
  ((${#missing[@]})) || return 0

  echo "Installing: ${missing[*]}"
  if ((EUID)); then
    command -v sudo >/dev/null || give_up "Please install as root: apt-get install ${missing[*]}"
    as_root=(sudo)
  fi
  local quiet=(env DEBIAN_FRONTEND=noninteractive apt-get -qq -o=Dpkg::Use-Pty=0)
  "${as_root[@]}" "${quiet[@]}" update ||
    echo "The list of packages could not be renewed; trying with the old one." >&2
  "${as_root[@]}" "${quiet[@]}" install -y --no-install-recommends "${missing[@]}" >/dev/null ||
    give_up "These packages could not be installed: ${missing[*]}"
}

# build PRESET TARGET...: quiet unless it fails.
build() {
  local preset=$1 log="build/$1.log"
  shift
  [[ -d build/$preset ]] || echo "Building; the first time takes a few minutes."
  mkdir -p build
  # The pictures are built like the code, beside it.
  art/draw --changed >build/art.log 2>&1 &
  local pictures=$!
  if ! { cmake --preset "$preset" && cmake --build --preset "$preset" --target "$@"; } >"$log" 2>&1; then
    # Without the command that failed, which stands below each FAILED.
    sed '/^FAILED/{n;d}' "$log" | grep -E 'error|Error|FAILED' -A 5 | cut -c -300 | head -n 60 >&2 || true
    grep -qE 'error: .*(redefinition|redeclar|ambiguous|conflicting declaration)' "$log" &&
      echo "Files of a folder are compiled together: what two of them keep for themselves needs two names." >&2
    give_up "The game could not be built; all that was said is in $log"
  fi
  wait "$pictures" || give_up "The pictures could not be drawn:
$(grep -v ' KB  ' build/art.log | tail -n 12)"
}

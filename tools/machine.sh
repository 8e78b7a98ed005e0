# What the commands at the root share: makes a machine ready that has nothing but the .NET SDK. To be sourced.

cd "$(dirname "${BASH_SOURCE[0]}")/.."
export DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_NOLOGO=1

if ! command -v dotnet >/dev/null; then
  echo "The .NET 10 SDK is missing: https://dotnet.microsoft.com/download" >&2
  exit 1
fi

# install DEBIAN-PACKAGES: also knows what the other package managers call them.
install() {
  local command
  if command -v apt-get >/dev/null; then
    command="apt-get install -y --no-install-recommends $*"
  elif command -v dnf >/dev/null; then
    command="dnf install -y mesa-libGL mesa-dri-drivers libXrandr libXinerama libXcursor libXi xorg-x11-server-Xvfb xdotool"
  elif command -v pacman >/dev/null; then
    command="pacman -S --noconfirm --needed mesa libxrandr libxinerama libxcursor libxi xorg-server-xvfb xdotool"
  else
    echo "Please install OpenGL, the X libraries (Xrandr, Xinerama, Xcursor, Xi), Xvfb and xdotool." >&2
    exit 1
  fi
  if [ "$(id -u)" != 0 ]; then
    echo "The game needs system libraries that are missing here. Please run: sudo $command" >&2
    exit 1
  fi
  echo "Installing what is missing: $command" >&2
  if [ "${command%% *}" = apt-get ]; then
    export DEBIAN_FRONTEND=noninteractive
    apt-get update -qq >&2
  fi
  $command >&2
}

# quietly build|publish PROJECT [OPTIONS]: says nothing unless it fails.
quietly() {
  local said
  said=$(dotnet "$@" -c Release -v q -nologo -clp:ErrorsOnly 2>&1) || { echo "$said" >&2; exit 1; }
}

build() { quietly build "$1"; }

# publish PROJECT FOLDER
publish() {
  rm -rf "$2"
  quietly publish "$1" -o "$2"
}

has_libraries() {
  local known library
  known=$(ldconfig -p 2>/dev/null || /sbin/ldconfig -p)
  for library in libGL.so.1 libX11.so.6 libXrandr.so.2 libXinerama.so.1 libXcursor.so.1 libXi.so.6; do
    [[ $known == *"$library"* ]] || return 1
  done
}

need_xdotool() { command -v xdotool >/dev/null || install xdotool; }

# need_screen [WIDTHxHEIGHT]: sees to libraries and a screen; without a screen there is a virtual one until the script ends.
need_screen() {
  [ "$(uname)" = Linux ] || return 0
  has_libraries || install libgl1 libgl1-mesa-dri libx11-6 libxrandr2 libxinerama1 libxcursor1 libxi6
  [ -z "${DISPLAY:-}" ] || return 0
  command -v Xvfb >/dev/null || install xvfb libgl1-mesa-dri
  local number
  number=$(mktemp)
  Xvfb -displayfd 3 -screen 0 "${1:-1080x1920}x24" -nolisten tcp -noreset 3>"$number" 2>/dev/null &
  screen=$!
  trap 'kill $screen 2>/dev/null' EXIT
  for _ in $(seq 100); do
    [ -s "$number" ] && break
    sleep 0.05
  done
  [ -s "$number" ] || { echo "The virtual screen does not start." >&2; exit 1; }
  export DISPLAY=":$(cat "$number")"
  rm -f "$number"
  echo "There is no screen here: the game runs on a virtual one." >&2
}

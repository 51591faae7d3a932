#!/usr/bin/env bash
# Plays the game for Windows on Linux, through Wine, as a family would: bash tools/windows.sh [GAMES, such as "soda first-play"]
# A child plays from the first picture to the reward; then come full screen, a second start, the end, and another day. At last, new players
# open the game on three screens.
set -euo pipefail
cd "$(dirname "$0")/.."
. tools/screen.sh
need wine wine64

games=${1:-soda} folder='release/win-x64/Sparkle Tower' pictures=$PWD/release/windows
node tools/release.mjs win-x64
dotnet build tools/Walks -v q --nologo >/dev/null
walks=$(find "$PWD/tools/Walks/bin" -name Walks.dll | head -1)
rm -rf "$pictures"
mkdir -p "$pictures"

export WINEPREFIX=$scratch/windows WINEDEBUG=-all DOTNET_EnableWriteXorExecute=0
trap 'wineserver -k || true; for pid in "${started[@]}"; do kill "$pid" 2>/dev/null || true; done; sleep 1; rm -rf "$scratch"' EXIT
open_screen 1366x768
WINEDLLOVERRIDES='mscoree=;mshtml=' wineboot -i >/dev/null 2>&1 # would ask about downloads otherwise
# Wine 8 offers MapViewOfFile3, but can't do what .NET needs of it. Without that name, as on older Windows, .NET uses another function.
LC_ALL=C sed -i 's/MapViewOfFile3/MapViewOfFile4/g; s/Wine builtin DLL/Wine changed DLL/' "$WINEPREFIX/drive_c/windows/system32/kernelbase.dll"
export WINEDLLOVERRIDES=kernelbase=n,b

start() { # LOG: starts the game in the background, from a folder that isn't its own
  (cd / && exec wine "$OLDPWD/$folder/Sparkle Tower.exe") >"$scratch/$1" 2>&1 </dev/null &
}
fail() {
  import -window root "$pictures/failed.png" || true
  grep -hv ALSA "$scratch"/*.log | tail -n 50 || true
  echo "failed: $1"
  exit 1
}
await() { # LONGEST SECONDS, WHAT, COMMAND: waits until the command succeeds
  local end=$((SECONDS + $1)) what=$2
  shift 2
  until "$@"; do
    [ "$SECONDS" -lt "$end" ] || fail "$what"
    sleep 1
  done
  echo "$what: yes, after $SECONDS s"
}
picture() { import -window root "$pictures/$1.png"; }
is_open() { wmctrl -l | grep -q 'Sparkle Tower'; }
is_closed() { ! is_open; }
width() { xdotool search --onlyvisible --name '^Sparkle Tower$' getwindowgeometry --shell | sed -n 's/WIDTH=//p'; }
is_wide() { [ "$(width)" = "$1" ]; }
has_played() { [ "$(grep -c ' finished in ' "$scratch/first.log")" = "$(wc -w <<<"$games")" ]; }
has_menu() { picture menu && [ "$(identify -format %k "$pictures/menu.png")" -gt 40000 ]; }

: >"$scratch/mouse"
tail -f "$scratch/mouse" | xdotool - >/dev/null &
started+=($!)
GAME_MOUSE=Z:$scratch/mouse DOTNET_STARTUP_HOOKS=Z:${walks//\//\\} GAME_TO_PLAY=$games start first.log
await 60 'the window opens' is_open
await $((300 * $(wc -w <<<"$games"))) "the child has played $games" has_played
grep ' finished in ' "$scratch/first.log"
picture played
usual=$(width)
xdotool key F11
await 20 'it fills the screen' is_wide 1366
picture full
xdotool key F11
await 20 'it is a window again' is_wide "$usual"
start second.log
await 60 'the second start leaves it to the first' grep -q 'already open' "$scratch/second.log"
wmctrl -c 'Sparkle Tower'
await 20 'it closes' is_closed
data=$(find "$WINEPREFIX/drive_c/users" -path '*/AppData/Local/Sparkle Tower/Save.json')
[ -n "$data" ] || fail 'the players data lies in %LocalAppData%'
start third.log
await 60 'it opens again' is_open
await 60 'the menu is there' has_menu
wmctrl -c 'Sparkle Tower'
await 20 'it closes again' is_closed
for size in 1366x768 1920x1080 3840x2160; do
  wineserver -k # it keeps to the screen on which it has begun
  open_screen "$size"
  GAME_DATA_DIR=Z:$scratch/new-$size start "$size.log"
  await 60 "it opens for a new player on $size" is_open
  sleep 15 # the story has begun by then
  picture "$size"
  wmctrl -c 'Sparkle Tower'
  await 20 'it closes' is_closed
done
! grep -h '^error: ' "$scratch"/*.log || fail 'no error is logged'
echo "All is well. Pictures are in $pictures"

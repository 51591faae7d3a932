# Functions for scripts that play the game in its window: a screen that exists only in memory, with a window manager.
export DEBIAN_FRONTEND=noninteractive DOTNET_NOLOGO=1 DOTNET_CLI_TELEMETRY_OPTOUT=1
scratch=$(mktemp -d)
export XDG_RUNTIME_DIR=$scratch # every desktop has such a folder, and Wayland's library reports an error without one
started=()
trap 'for pid in "${started[@]}"; do kill "$pid" 2>/dev/null || true; done; rm -rf "$scratch"' EXIT

need() { # DEBIAN PACKAGES
  dpkg -s "$@" >/dev/null 2>&1 && return
  apt-get update -qq
  apt-get install -qq -y --no-install-recommends "$@" >/dev/null
}

# OpenGL by processor, xdotool for the mouse, and ImageMagick for taking and checking photographs.
need xvfb openbox wmctrl xdotool imagemagick libgl1-mesa-dri libgl1 libegl1 libx11-6 libxext6 libxcursor1 libxi6 libxrandr2 libxss1 libxkbcommon0

open_screen() { # SIZE, OPTIONS OF THE X SERVER: a taskbar could cover the lowest 48 pixels, so that windows keep off them
  local size=$1
  shift
  rm -f "$scratch/display"
  Xvfb -displayfd 3 -screen 0 "${size}x24" -nolisten tcp -noreset "$@" 3>"$scratch/display" 2>/dev/null &
  started+=($!)
  for _ in {1..100}; do [ -s "$scratch/display" ] && break; sleep 0.1; done
  DISPLAY=:$(cat "$scratch/display")
  export DISPLAY
  echo '<openbox_config><margins><bottom>48</bottom></margins></openbox_config>' >"$scratch/openbox.xml"
  openbox --config-file "$scratch/openbox.xml" >/dev/null 2>&1 &
  started+=($!)
  for _ in {1..100}; do wmctrl -m >/dev/null 2>&1 && break; sleep 0.1; done
}

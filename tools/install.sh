# For ./play and ./test: installs what the system lacks, as far as it may, and says what is left to do.

# a part of a file's name, then the packages of Debian and its relatives that may have it, best first
for_game='
  libicuuc.so         libicu[0-9]+
  libssl.so.3         libssl3t64 libssl3
  ca-certificates.crt ca-certificates
  libfontconfig.so.1  libfontconfig1
  NotoSansCJK         fonts-noto-cjk
  NotoSansDevanagari  fonts-noto-core
  libGL.so.1          libgl1
  libX11.so.6         libx11-6
  libXcursor.so.1     libxcursor1
  libXi.so.6          libxi6
  libXinerama.so.1    libxinerama1
  libXrandr.so.2      libxrandr2
  libasound.so.2      libasound2t64 libasound2'
for_tests='
  Xvfb                xvfb
  xauth               xauth
  xdotool             xdotool'

# the lines whose file is not there
missing_of() {
  local present file packages
  present=$(PATH=$PATH:/sbin ldconfig -p; ls -R /usr/share/fonts /etc/ssl/certs /usr/bin 2>/dev/null) || true
  while read -r file packages; do
    [[ $present == *"$file"* ]] || echo "$file $packages"
  done <<< "$1"
}

# for each line the newest package that this release knows by one of its names, which are patterns
packages_for() {
  local known names name found
  known=$(apt-cache pkgnames)
  while read -r _ names; do
    for name in $names; do
      found=$(grep -xE "$name" <<< "$known" | sort -V | tail -n 1)
      [ -z "$found" ] || { echo "$found"; break; }
    done
  done <<< "$1" | paste -sd ' '
}

# false on a system that never asked what there is: it knows only what it has
has_lists() { compgen -G '/var/lib/apt/lists/*Packages*' > /dev/null; }

install() {
  local packages as_root=()
  [ "$(uname)" = Linux ] && missing=$(missing_of "$1") && [ -n "$missing" ] || return 0
  if ! command -v apt-get > /dev/null; then
    echo "Please install what has these files: $(cut -d ' ' -f 1 <<< "$missing" | paste -sd ' ')" >&2
    return
  fi
  [ "$(id -u)" = 0 ] || as_root=(sudo -n)
  apt() { "${as_root[@]}" env DEBIAN_FRONTEND=noninteractive apt-get -qq -o DPkg::Lock::Timeout=120 "$@" > /dev/null; }
  if "${as_root[@]}" true 2> /dev/null; then
    has_lists || apt update
    packages=$(packages_for "$missing")
    [ -n "$packages" ] || return 0
    echo "Installing what is missing..."
    add() { apt install -y --no-install-recommends $packages; }
    add 2> /dev/null || { apt update; add; } || echo "That failed; the game may lack letters, sound or its window." >&2
  elif has_lists; then
    packages=$(packages_for "$missing")
    [ -z "$packages" ] || echo "Some packages are missing. Please run: sudo apt-get update && sudo apt-get install $packages" >&2
  else
    echo "Some packages are missing. Please run: sudo apt-get update && $0" >&2
  fi
}

need_dotnet() {
  local root
  export DOTNET_NOLOGO=1 DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_CLI_UI_LANGUAGE=en
  command -v dotnet > /dev/null || PATH=$PATH:$HOME/.dotnet
  if ! command -v dotnet > /dev/null; then
    echo "Please install the .NET 10 SDK first: https://dotnet.microsoft.com/download" >&2
    exit 1
  fi
  # a built program looks for .NET in the usual places only
  root=$(dirname "$(readlink -f "$(command -v dotnet)")")
  # a launcher or a version manager stands before the real one, which knows where it is
  [ -d "$root/host/fxr" ] || root=$(dotnet --list-sdks | sed -n 's|.*\[\(.*\)/sdk\]$|\1|p' | tail -n 1)
  [ ! -d "$root/host/fxr" ] || export DOTNET_ROOT=$root
  # without it .NET would end in fifteen lines, and nobody would find ours above them
  if [[ ${missing:-} == *libicuuc* ]] && ! { dotnet msbuild -version; } > /dev/null 2>&1; then
    echo ".NET does not start without libicu." >&2
    exit 1
  fi
}

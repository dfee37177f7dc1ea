# What ./play, ./test and ./bench have in common.
export DOTNET_CLI_UI_LANGUAGE=en DOTNET_NOLOGO=1 DOTNET_CLI_TELEMETRY_OPTOUT=1
# A build would take these two for its own, and a game without languages never connects.
unset PLATFORM OUTDIR
export DOTNET_SYSTEM_GLOBALIZATION_INVARIANT=0

DRAWING_PACKAGES=(libegl1 libgl1 libgl1-mesa-dri libfontconfig1 fonts-noto-core fonts-noto-cjk)
# A virtual screen for a real window, and a hand for its keys.
WINDOW_PACKAGES=(xvfb xdotool libxext6 libxcursor1 libxi6 libxfixes3 libxrandr2 libxss1 libxtst6)

# Calls apt-get as root, and waits while something else installs packages, as a new machine does by itself at first.
apt_get() {
    local output waits
    until output=$("${AS_ROOT[@]}" env LC_ALL=C DEBIAN_FRONTEND=noninteractive apt-get -qq "$@" 2>&1 </dev/null); do
        [[ $output == *"Could not get lock"* ]] || { echo "$output" >&2; return 1; }
        [[ $waits ]] || echo "Waiting until another program has installed its packages" >&2
        waits=1
        sleep 3
    done
}

# Puts Debian or Ubuntu packages in place, or names the one line that does it. Other systems are left alone, and nobody is asked for a password.
need_packages() {
    command -v dpkg-query >/dev/null || return 0

    local missing=() package
    for package in "$@"; do
        [[ $(dpkg-query -W -f='${Status}' "$package" 2>/dev/null) == *" installed" ]] || missing+=("$package")
    done
    # .NET needs ICU, whose package has another name in each release. This one brings it.
    compgen -G '/usr/lib/*/libicuuc.so*' >/dev/null || missing+=(icu-devtools)
    [[ ${#missing[@]} == 0 ]] && return 0

    AS_ROOT=()
    [[ $(id -u) == 0 ]] || AS_ROOT=(sudo -n)
    if "${AS_ROOT[@]}" true 2>/dev/null; then
        echo "Installing ${missing[*]}" >&2
        apt_get update # fails if any source is dead, and the packages may come from another
        apt_get install -y --no-install-recommends "${missing[@]}" && return 0
    fi
    echo "Some system packages are missing. This line installs them:" >&2
    echo "  sudo apt-get install ${missing[*]}" >&2
}

has_dotnet() { command -v dotnet >/dev/null && dotnet --list-sdks | grep -q '^10\.'; }

need_dotnet() {
    has_dotnet && return 0
    # Where the line below puts it.
    export DOTNET_ROOT=$HOME/.dotnet PATH=$HOME/.dotnet:$PATH
    has_dotnet && return 0
    echo "The .NET 10 SDK is missing. This line installs it:" >&2
    echo "  wget -qO- https://dot.net/v1/dotnet-install.sh | bash -s -- --channel 10.0" >&2
    return 1
}

# Builds a project for playing. It speaks up only if that fails.
build_quietly() {
    local output
    output=$(dotnet build "$1" -c Release -v quiet --nologo -clp:ErrorsOnly 2>&1) && return 0
    echo "$output" >&2
    return 1
}

# What ./play, ./test and ./bench have in common.
export DOTNET_CLI_UI_LANGUAGE=en DOTNET_NOLOGO=1 DOTNET_CLI_TELEMETRY_OPTOUT=1

DRAWING_PACKAGES=(libegl1 libgl1 libgl1-mesa-dri libfontconfig1 fonts-noto-core fonts-noto-cjk)
# A virtual screen for a real window, and a hand for its keys.
WINDOW_PACKAGES=(xvfb xdotool libxext6 libxcursor1 libxi6 libxfixes3 libxrandr2 libxss1 libxtst6)

# Puts Debian or Ubuntu packages in place, or names the one line that does it. Other systems are left alone.
need_packages() {
    command -v dpkg-query >/dev/null || return 0

    local missing=() package
    for package in "$@"; do
        [[ $(dpkg-query -W -f='${Status}' "$package" 2>/dev/null) == *" installed" ]] || missing+=("$package")
    done
    [[ ${#missing[@]} == 0 ]] && return 0

    if [[ $(id -u) == 0 ]]; then
        echo "Installing ${missing[*]}" >&2
        if apt-get update -qq >&2 && DEBIAN_FRONTEND=noninteractive apt-get install -y -qq --no-install-recommends "${missing[@]}" >&2; then
            return 0
        fi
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

# Builds a project for playing. It speaks up only if that fails: layout is the business of ./test.
build_quietly() {
    local output
    output=$(dotnet build "$1" -c Release -v quiet --nologo -clp:ErrorsOnly -p:TreatWarningsAsErrors=false 2>&1) && return 0
    echo "$output" >&2
    return 1
}

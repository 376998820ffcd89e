# What the commands need of the machine: installs it as root on Debian, else names the one line to run.
packages_of() {
    case $1 in
        Xvfb) echo xvfb xauth ;;
        libicuuc) echo libicu-dev ;;
        libEGL) echo libegl1 libgl1 libgl1-mesa-dri ;;
        *) echo "$1" ;;
    esac
}

# Only Linux leaves graphics and the screen for tests to its packages. Its users may not have ldconfig on their path.
has() {
    case $(uname):$1 in
        *:dotnet) command -v dotnet ;;
        Linux:lib*) PATH=$PATH:/sbin:/usr/sbin ldconfig -p | grep "$1\." ;;
        Linux:*) command -v "$1" ;;
    esac > /dev/null
}

need() {
    local missing=()
    [[ " $* " = *" dotnet "* ]] && set -- "$@" libicuuc         # it doesn't begin without
    for tool in "$@"; do
        has "$tool" && continue
        if [ "$tool" = dotnet ]; then
            echo "The .NET 10 SDK is missing: https://dotnet.microsoft.com/download"
            return 1
        fi
        missing+=($(packages_of "$tool"))
    done
    [ ${#missing[@]} = 0 ] && return
    if [ "$(id -u)" = 0 ] && command -v apt-get > /dev/null; then
        echo "Installing ${missing[*]}"
        apt-get update -qq && DEBIAN_FRONTEND=noninteractive apt-get install -y -qq "${missing[@]}" > /dev/null && return
    fi
    echo "Missing system packages. On Debian run: sudo apt-get install ${missing[*]}"
    return 1
}

# What the commands need of the machine: installs it as root on Debian, else names the one line to run.
declare -A packages=(
    [Xvfb]="xvfb xauth" [xdotool]=xdotool [openbox]=openbox
    [libEGL]="libegl1 libgl1 libgl1-mesa-dri"
)

has() {
    case $1 in
        lib*) ldconfig -p | grep -q "$1\." ;;
        *) command -v "$1" > /dev/null ;;
    esac
}

need() {
    local missing=()
    for tool in "$@"; do
        has "$tool" && continue
        if [ "$tool" = dotnet ]; then
            echo "The .NET 10 SDK is missing: https://dotnet.microsoft.com/download"
            return 1
        fi
        missing+=(${packages[$tool]})
    done
    [ ${#missing[@]} = 0 ] && return
    if [ "$(id -u)" = 0 ] && command -v apt-get > /dev/null; then
        echo "Installing ${missing[*]}"
        apt-get update -qq && DEBIAN_FRONTEND=noninteractive apt-get install -y -qq "${missing[@]}" > /dev/null && return
    fi
    echo "Missing system packages. On Debian run: sudo apt-get install ${missing[*]}"
    return 1
}

# Compiles what has changed since the last time. When only sources have, the compiler is called by itself:
# `dotnet build` takes longer to look around than that takes, and the checks that it adds are left to ./test.
# The compiler's server stays for an hour: without TieredPGO it is quick from the third call on, not from the tenth.
folder=$(echo "${CONFIGURATION:-Release}" | tr A-Z a-z)
compiled=build/compiled-$folder             # names all sources, and is as old as the last time
changed=

sources() { find engine game content desktop tools ./*.props -type f '(' -name '*.cs' -o -name '*.csproj' -o -name '*.props' -o -name '*.glsl' -o -name help.txt ')' "$@"; }

look_for_changes() {
    [ -f "$compiled" ] && [ -x "build/bin/content/$folder/content" ] && [ -x "build/bin/desktop/$folder/brondelix" ] || : > "$compiled"
    { pwd -P; sources; } | LC_ALL=C sort > "$compiled.begun"           # elsewhere all is compiled anew: the compiler is told whole paths
    changed=$(LC_ALL=C comm -3 "$compiled" "$compiled.begun" | sed 's/^\t*/come or gone: /'; sources -newer "$compiled")
}

compile_all() {
    for project in content desktop; do
        DOTNET_TieredPGO=0 dotnet build "$project" -m:1 --nologo -v q -clp:NoSummary -c "${CONFIGURATION:-Release}" 9>&- || return
    done
    mv "$compiled.begun" "$compiled"
    changed=
}

# compile_alone PROJECT USED...: if it or what it sees of those has changed. Puts it where it is needed; whoever plays with the old one keeps it.
compile_alone() {
    local project=$1 name=$1 places="content desktop" without=analyzer own=build/obj/$1/$folder host roslyn said seen=()
    case $project in
        content) places=content without='analyzer|refout' ;;              # nobody here looks at it
        desktop) name=brondelix places=desktop without='analyzer|refout' ;;
    esac
    for used in "${@:2}"; do seen+=("build/obj/$used/$folder/ref/$used.dll"); done
    grep -q "^$project/" <<< "$changed" || { [ $# -gt 1 ] && [ -n "$(find "${seen[@]}" -newer "$own/$name.dll")" ]; } || return 0

    { read -r host && read -r roslyn; } < "$own/compiler" || return
    grep -vE "^/(noconfig|($without):)" "$own/compile.rsp" > "$own/alone.rsp"
    grep -E '^/analyzer:.*/Microsoft.NETCore.App.Ref/' "$own/compile.rsp" >> "$own/alone.rsp"           # they write a part of the code
    said=$(cd "$project" && DOTNET_TieredPGO=0 DOTNET_HOST_PATH=$host "$host" exec "$roslyn/bincore/csc.dll" /noconfig /nologo /shared /keepalive:3600 "@../$own/alone.rsp" 9>&-) || {
        echo "$said"
        exit 1
    }
    for place in $places; do
        for file in "$name.dll" "$name.pdb"; do
            cp -p "$own/$file" "build/bin/$place/$folder/$file.new" && mv "build/bin/$place/$folder/$file.new" "build/bin/$place/$folder/$file" || return
        done
    done
    cmp -s "$own/refint/$name.dll" "$own/ref/$name.dll" || cp "$own/refint/$name.dll" "$own/ref/$name.dll"     # newer now than who uses it
}

# All that the game needs to start.
compile_game() {
    [ -z "$changed" ] && return
    if grep -qvE '^(engine|game|desktop|content)/.*\.cs$' <<< "$changed"; then compile_all
    else compile_alone engine && compile_alone game engine && compile_alone desktop engine game || compile_all
    fi
}

compile_builder() {
    [ -z "$changed" ] && return
    compile_alone content engine game || compile_all || return
    [ ! -f "$compiled.begun" ] || mv "$compiled.begun" "$compiled"
}

# Compiles what has changed since the last time. When only sources of game/ and content/ have, the compiler is called by itself:
# `dotnet build` takes longer to look around than that takes, and the checks that it adds are left to ./test.
folder=$(echo "${CONFIGURATION:-Release}" | tr A-Z a-z)
compiled=build/compiled-$folder             # names all sources, and is as old as the last time
changed=

sources() { find engine game content desktop tools ./*.props -type f '(' -name '*.cs' -o -name '*.csproj' -o -name '*.props' -o -name '*.glsl' -o -name help.txt ')' "$@"; }

look_for_changes() {
    [ -f "$compiled" ] && [ -x "build/bin/content/$folder/content" ] && [ -x "build/bin/desktop/$folder/brondelix" ] || : > "$compiled"
    sources | LC_ALL=C sort > "$compiled.begun"
    changed=$(LC_ALL=C comm -3 "$compiled" "$compiled.begun" | sed 's/^\t*/come or gone: /'; sources -newer "$compiled")
}

compile_all() {
    for project in content desktop; do
        dotnet build "$project" -m:1 --nologo -v q -clp:NoSummary -c "${CONFIGURATION:-Release}" 9>&- || return
    done
    mv "$compiled.begun" "$compiled"
    changed=
}

# compile_alone PROJECT PLACE...: puts it where it is used. Whoever plays with the old one keeps it.
compile_alone() {
    local own=build/obj/$1/$folder host roslyn said
    { read -r host && read -r roslyn; } < "$own/compiler" || return
    grep -vE '^/(noconfig|analyzer:)' "$own/compile.rsp" > "$own/alone.rsp"
    said=$(cd "$1" && DOTNET_HOST_PATH=$host "$host" exec "$roslyn/bincore/csc.dll" /noconfig /nologo /shared /keepalive:3600 "@../$own/alone.rsp" 9>&-) || {
        grep -qE 'CS0534|CS8795|CS9248' <<< "$said" && return 1     # perhaps `dotnet build` writes what is missing
        echo "$said"
        exit 1
    }
    cmp -s "$own/refint/$1.dll" "$own/ref/$1.dll" || return          # what others see of it has changed
    for place in "${@:2}"; do
        for file in "$1.dll" "$1.pdb"; do
            cp -p "$own/$file" "build/bin/$place/$folder/$file.new" && mv "build/bin/$place/$folder/$file.new" "build/bin/$place/$folder/$file" || return
        done
    done
}

# All that the game needs to start.
compile_game() {
    [ -z "$changed" ] && return
    if grep -qvE '^(game|content)/.*\.cs$' <<< "$changed"; then compile_all
    elif grep -q ^game/ <<< "$changed"; then compile_alone game game content desktop || compile_all
    fi
}

compile_builder() {
    [ -z "$changed" ] && return
    ! grep -q ^content/ <<< "$changed" || compile_alone content content || compile_all || return
    [ ! -f "$compiled.begun" ] || mv "$compiled.begun" "$compiled"
}

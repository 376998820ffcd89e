#!/usr/bin/env bash
# Whether the content that was built step by step is the one that a build from nothing gives, to the byte: of the whole game, or of one SCENE. Takes minutes.
cd "$(dirname "$0")/.." || exit 1
. tools/compile.sh
look_for_changes
compile_game && compile_builder || exit 1
built=build/content
[ -n "$1" ] && built=build/scenes/$1 && set -- --scene "$1" --into "$built"

sums() (
    "build/bin/content/$folder/content" "$@" >&2 || exit 1
    cd "$(dirname "$(ls -t $built/stamp $built.*/stamp 2> /dev/null | head -1)")/AssetBundles" && find . -type f -exec sha256sum {} + | sort -k 2
)

aside=build/aside
mkdir $aside || exit 1
trap 'for kept in "${apart[@]}"; do rm -rf "$kept" && mv "$aside/$(basename "$kept")" "$kept"; done; rmdir $aside' EXIT
sums "$@" > $aside.stepwise || exit 1
for kept in build/cache build/stock "$built" "$built".*; do
    [ -e "$kept" ] && mv "$kept" $aside && apart+=("$kept")
done
sums "$@" > $aside.anew || exit 1
diff $aside.stepwise $aside.anew && echo "All $(wc -l < $aside.anew) files are the same" || exit 1

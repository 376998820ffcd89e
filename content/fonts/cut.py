#!/usr/bin/env python3
"""Cuts the game's fonts down to the letters that its languages use: ./cut.py NUNITO.ttf NOTO-CJK.ttc

Nunito Black writes Latin and Cyrillic, Noto Sans CJK Bold everything else. Needs pyftsubset (Debian: fonttools).
"""
import subprocess
import sys


def letters(encoding, first_bytes, second_bytes=range(0xA1, 0xFF)):
    """What the double-byte encoding of a country holds: its common letters and marks."""
    found = set()
    for first in first_bytes:
        for second in second_bytes:
            text = bytes([first, second]).decode(encoding, "ignore")
            if len(text) == 1:
                found.add(ord(text))
    return found


def cut(source, target, wanted, face=0):
    subprocess.check_call([
        "pyftsubset", source, f"--font-number={face}", f"--output-file={target}",
        "--unicodes=" + ",".join(f"{letter:X}" for letter in sorted(wanted)),
        "--layout-features=", "--no-hinting", "--no-glyph-names", "--name-IDs=0,1,2,3,4,5,6,13,14",
        "--drop-tables+=BASE,VORG,vhea,vmtx,GSUB,GPOS,GDEF"])


nunito, noto = sys.argv[1:]

latin = {*range(0x20, 0x7F), *range(0xA0, 0x180), *range(0x218, 0x21C), *range(0x400, 0x460), 0x490, 0x491}
latin |= {*range(0x2010, 0x2028), 0x202F, 0x2030, 0x2039, 0x203A, 0x20AC, 0x2116, 0x2122, 0x2212}
cut(nunito, "nunito.ttf", latin)

# Marks that Asian texts write wider than Latin ones, and the box for letters that no face has.
marks = {0xB7, 0x2014, 0x2018, 0x2019, 0x201C, 0x201D, 0x2026, 0x25A1, *range(0x3000, 0x3020), *range(0xFF01, 0xFF5F)}
not_latin = lambda found: {letter for letter in found if letter >= 0x530} | marks
rare = {ord(letter) for letter in "榅榲桲"}         # what the texts use beyond the common letters
hangul = {letter for letter in letters("euc_kr", range(0xA1, 0xFE)) if not 0x4E00 <= letter <= 0x9FFF}

cut(noto, "noto-japanese.otf", not_latin(letters("euc_jp", range(0xA1, 0xF5))), 0)
cut(noto, "noto-korean.otf", not_latin(hangul), 1)
cut(noto, "noto-chinese-simplified.otf", not_latin(letters("gb2312", range(0xA1, 0xF8))) | rare, 2)
cut(noto, "noto-chinese-traditional.otf", not_latin(letters("big5", range(0xA1, 0xC7), range(0x40, 0xFF))) | rare, 3)

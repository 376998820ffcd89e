namespace Brondelix.Engine;

/// Where a line of text may end. Words stay whole; Japanese and Chinese break between letters,
/// but never before a closing mark or a small kana, nor after an opening mark.
internal static class LineBreaks
{
    const string NeverFirst = "、。，．・：；？！゛゜ヽヾゝゞ々〻ー—…‥〜～’”）〕］｝〉》」』】〙〗〟"
        + "ぁぃぅぇぉっゃゅょゎゕゖァィゥェォッャュョヮヵヶ%‰℃°)]},.!?:;»％";
    const string NeverLast = "‘“（〔［｛〈《「『【〘〖〝([{«$£€¥＄￥￡";

    // Words and groups of words end with the first two sets, and begin with the third.
    const string JapaneseWordEnds = "をにはがでともへのてたるいらばうくすねよかだ", ChineseWordEnds = "的了把吧呢吗嗎们們", ChineseWordStarts = "把被让讓从從但再才就";
    const string FrenchSpacedMarks = "?!:;»%";      // French puts a space before these, and no line ends there
    const string NounParticles = "はのへ";             // these follow a name or a noun
    const string KatakanaParticles = "はのへがにでともや";   // these follow a word in katakana and never continue it
    const string ClosingMarks = "、。，．・：；？！’”）〕］｝〉》」』】…";

    /// An invisible mark that keeps the letters beside it on one line. It isn't a letter itself.
    public const int WordJoiner = 0x2060;

    /// A space that a line may end with; it then takes no room.
    public static bool IsSpace(int letter) => letter is ' ' or '\t' or 0x3000 or 0x200B;

    public static bool IsAllowed(int before, int after)
    {
        if (IsSpace(after)) return false;
        if (IsSpace(before)) return !Holds(FrenchSpacedMarks, after);
        if (before is '-' or '–' or '/' or '\\') return IsWordLetter(after);
        if (!IsIdeograph(before) && !IsIdeograph(after)) return false;
        return !Holds(NeverFirst, after) && !Holds(NeverLast, before) && before is not (0xA0 or 0x202F) && after is not (0xA0 or 0x202F);
    }

    /// Whether a line break between `before` and `after` would probably fall between two words. `earlier` is the letter in front of `before`.
    public static bool IsPreferred(int earlier, int before, int after)
    {
        if (!IsIdeograph(before) && !IsIdeograph(after) || IsSpace(before) || Holds(ClosingMarks, before)) return true;
        if (IsKana(before) || IsKana(after)) return !IsHiragana(after) && Holds(JapaneseWordEnds, before) || before == 'を' || EndsNoun(earlier, before) && !Holds(KatakanaParticles, after);
        return Holds(ChineseWordEnds, before) || Holds(ChineseWordStarts, after);
    }

    static bool EndsNoun(int earlier, int before) => !IsHiragana(earlier) && Holds(IsKana(earlier) ? KatakanaParticles : NounParticles, before);

    static bool IsHiragana(int letter) => letter is >= 0x3041 and <= 0x309F;
    static bool IsKana(int letter) => letter is >= 0x3041 and <= 0x30FF;

    static bool Holds(string marks, int letter) => letter <= char.MaxValue && marks.Contains((char)letter);

    static bool IsWordLetter(int letter) => letter <= char.MaxValue && char.IsLetter((char)letter);

    // Korean isn't included: it has spaces between its words.
    static bool IsIdeograph(int letter) =>
        letter is >= 0x2E80 and <= 0x9FFF and not (>= 0x3130 and <= 0x318F) or >= 0xF900 and <= 0xFAFF or >= 0xFF00 and <= 0xFFEF or >= 0x20000;
}

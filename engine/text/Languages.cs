namespace Brondelix.Engine;

/// The languages that the game can speak. One of them is current.
public static class Languages
{
    public static IReadOnlyList<string> All { get; } = ["English", "French", "Russian", "Japanese", "Korean", "Chinese (Simplified)", "Chinese (Traditional)"];

    static string current = "English";
    static TermList? terms;

    /// Called when the current language has changed.
    public static event Action? Changed;

    /// The language that the player's system is set to; the window fills it in.
    public static SystemLanguage OfSystem { get; set; }

    /// Always one of `All`, even if set by another name that `Find` knows. Setting an unknown language does nothing.
    public static string Current
    {
        get => current;
        set
        {
            if (Find(value) is not { } known || known == current) return;
            Font.Language = current = known;
            Changed?.Invoke();
        }
    }

    /// True for both Chinese scripts.
    public static bool IsChinese => current.StartsWith("Chinese");

    /// The comma between the items of a list, with its space if the language has one.
    public static string ListSeparator => IsChinese ? "，" : current == "Japanese" ? "、" : ", ";

    public static bool Has(string? name, bool mayDropRegion = true) => Find(name, mayDropRegion) is not null;

    /// Returns the game's own name for a language, or null. The given name may be a term, "Languages/French", and have a region, "French (Canada)".
    public static string? Find(string? name, bool mayDropRegion = true)
    {
        if (name is null) return null;
        var wanted = name.AsSpan(name.LastIndexOf('/') + 1).Trim();
        foreach (var known in All)
            if (wanted.Equals(known, StringComparison.OrdinalIgnoreCase)) return known;
        foreach (var known in All)
            if (mayDropRegion && WithoutRegion(wanted).Equals(WithoutRegion(known), StringComparison.OrdinalIgnoreCase)) return known;
        return null;
    }

    static ReadOnlySpan<char> WithoutRegion(ReadOnlySpan<char> name) => name.IndexOf('(') is >= 0 and var at ? name[..at].TrimEnd() : name;

    /// Returns a term's text in the current language, or else in English. An unknown term is returned as it is.
    public static string Translate(string term) => TryTranslate(term, out var text) ? text : term;

    public static bool TryTranslate(string term, out string text)
    {
        text = "";
        if (terms == null) terms = Resources.Load<TermList>(TermList.ResourceName);
        if (terms == null || term is null || !terms.texts.TryGetValue(term, out var texts)) return false;
        text = texts[0];
        for (int i = 0; i < texts.Length; i++)
            if (All[i] == current && texts[i] != "") text = texts[i];
        return true;
    }

    /// Translates a term and puts values in place of their names: "{COINS_COUNT} coins". A name without a value stays.
    public static string Translate(string term, Dictionary<string, string> values)
    {
        string text = Translate(term);
        foreach (var (name, value) in values) text = text.Replace("{" + name + "}", value);
        return text;
    }

    /// Translates a term and puts values in place of {0}, {1} and so on. A text whose braces don't fit is shown as it is.
    public static string Format(string term, params object?[] values)
    {
        try { return string.Format(Translate(term), values); }
        catch (FormatException) { return Translate(term); }
    }
}

/// System languages that the game tells apart.
public enum SystemLanguage { English, Chinese, ChineseSimplified, ChineseTraditional, Dutch, French, German, Italian, Japanese, Korean, Portuguese, Russian, Spanish }

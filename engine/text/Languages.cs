namespace Brondelix.Engine;

/// The languages that the game can speak. One of them is current.
public static class Languages
{
    public static IReadOnlyList<string> All { get; } = ["English", "French", "Russian", "Japanese", "Korean", "Chinese (Simplified)", "Chinese (Traditional)"];

    static string current = "English";
    static TermList? terms;

    /// The current language is another one now.
    public static event Action? Changed;

    /// Nothing happens for a language that the game doesn't know.
    public static string Current
    {
        get => current;
        set
        {
            if (value == current || !All.Contains(value)) return;
            Font.Language = current = value;
            Changed?.Invoke();
        }
    }

    /// What a term says in the current language, else in English. An unknown term says itself.
    public static string Translate(string term)
    {
        if (terms == null) terms = Resources.Load<TermList>(TermList.ResourceName);
        if (terms == null || !terms.texts.TryGetValue(term, out var texts)) return term;
        for (int i = 0; i < texts.Length; i++)
            if (All[i] == current && texts[i] != "") return texts[i];
        return texts[0];
    }
}

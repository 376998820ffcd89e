namespace Brondelix.Engine;

/// The languages that the game can speak. One of them is current.
public static class Languages
{
    public static IReadOnlyList<string> All { get; } = ["English", "French", "Russian", "Japanese", "Korean", "Chinese (Simplified)", "Chinese (Traditional)"];

    static string current = "English";

    /// Nothing happens for a language that the game doesn't know.
    public static string Current
    {
        get => current;
        set
        {
            if (All.Contains(value)) Font.Language = current = value;
        }
    }
}

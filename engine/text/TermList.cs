namespace Brondelix.Engine;

/// What the game says, by term: one text for each language, in the order of `Languages.All`.
public sealed class TermList : Asset
{
    public const string ResourceName = "Terms";

    public Dictionary<string, string[]> texts = new();
}

namespace Brondelix.Engine;

/// A text that comes with the game: settings, credits, a table.
public class TextAsset : Asset
{
    [Stored] string text = "";

    public string Text { get => text; init => text = value; }
}

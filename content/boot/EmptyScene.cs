namespace Brondelix.Content;

/// The scene between two levels: nothing.
public class EmptyScene : ContentPart
{
    public override void Add(Pack pack) => pack.Scene("Empty", () => { });
}

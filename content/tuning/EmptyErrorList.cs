namespace Brondelix.Content;

/// Lists that the game loads at its start, still empty. When you fill one, move it to a file of its own.
public sealed class EmptyErrorList : ContentPart
{
    public override void Add(Pack pack)
    {
        pack.AddResource(GlobalParam.ERRORLIST_NAME, new ErrorLogViewer());
    }
}

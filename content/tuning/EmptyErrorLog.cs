namespace Brondelix.Content;

/// An empty list of errors, because the game expects to find one when it starts.
public sealed class EmptyErrorLog : ContentPart
{
    public override void Add(Pack pack)
    {
        pack.AddResource(GlobalParam.ERRORLIST_NAME, new ErrorLogViewer());
    }
}

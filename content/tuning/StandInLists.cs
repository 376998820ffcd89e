namespace Brondelix.Content;

/// Lists that the game asks for at its start and that hold nothing yet. Whoever fills one moves it to a file of its own.
public sealed class StandInLists : ContentPart
{
    public override void Add(Pack pack)
    {
        pack.Resource(GlobalParam.ERRORLIST_NAME, new ErrorLogViewer());
    }
}

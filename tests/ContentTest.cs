using Brondelix.Content;

/// A game with content of its own, built for the test.
public abstract class ContentTest : GameTest
{
    protected static void Build(Action<Pack> add)
    {
        (Folders.Content, Bundle.CachesReads) = (Path.Combine(Folders.Data, "content"), false);
        Directory.CreateDirectory(Bundle.Root);
        App.IsPlaying = false;
        var pack = new Pack(Bundle.Root);
        add(pack);
        pack.Write();
        App.IsPlaying = true;
    }
}

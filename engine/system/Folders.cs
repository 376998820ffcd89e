namespace Brondelix.Engine;

/// Where the game finds its content and keeps what it stores.
public static class Folders
{
    /// The built content.
    public static string Content => throw new NotImplementedException();

    /// Saves, settings, photos. Each test gets a fresh one.
    public static string Data { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
}

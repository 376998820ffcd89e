namespace Brondelix.Engine;

/// Where the game finds its content and keeps what it stores.
public static class Folders
{
    static string? content, data;
    static bool isDataNamed;

    /// The built content: beside the program, or in the build folder above it.
    public static string Content
    {
        get => content ??= FindContent();
        set
        {
            content = value;
            Resources.HopeAgain();
        }
    }

    internal static bool HasContent => content is not null;

    /// Saves, settings, photos. Each test gets a fresh one.
    public static string Data
    {
        get
        {
            data ??= Path.Combine(OfPlayer(Environment.SpecialFolder.LocalApplicationData), "Brondelix");
            try { Directory.CreateDirectory(data); }
            catch (Exception error) when (WholeFile.IsDiskTrouble(error)) { }       // whoever writes there finds out, and says so
            return data;
        }
        set => (data, isDataNamed) = (value, true);
    }

    /// Where a player looks for his own pictures; beside the saves when their place was named.
    public static string Pictures
    {
        get
        {
            string own = isDataNamed ? "" : OfPlayer(Environment.SpecialFolder.MyPictures);
            return own != "" ? own : Path.Combine(Data, "pictures");
        }
    }

    // It may be missing, and a home that can't be written to has no room for it.
    static string OfPlayer(Environment.SpecialFolder folder) => Environment.GetFolderPath(folder, Environment.SpecialFolderOption.DoNotVerify);

    static string FindContent()
    {
        for (var at = AppContext.BaseDirectory; at is not null; at = Path.GetDirectoryName(at))
            if (Directory.Exists(Path.Combine(at, "content", "AssetBundles"))) return Editions.Hold(Path.Combine(at, "content"));
        throw new BundleException($"The game's content is missing. {WayOut}");
    }

    /// What helps against missing or damaged content: players have nothing to build it with.
    public static string WayOut => AppContext.TryGetSwitch("Brondelix.ForPlayers", out bool isPacked) && isPacked ? "Unpack Brondelix again." : "Build the content again: ./play does it, and so does ./test.";
}

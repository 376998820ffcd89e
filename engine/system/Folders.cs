namespace Brondelix.Engine;

/// Where the game finds its content and keeps what it stores.
public static class Folders
{
    static string? content, data;
    static bool isDataFolderChosen;

    /// The built content: in the program's folder, or in the nearest folder above that has it.
    public static string Content
    {
        get => content ??= FindContent();
        set
        {
            content = value;
            Resources.ForgetMissing();
        }
    }

    internal static bool HasContent => content is not null;

    /// Saves, settings, photos. Each test gets a fresh one.
    public static string Data
    {
        get
        {
            data ??= Path.Combine(PlayerFolder(Environment.SpecialFolder.LocalApplicationData), "Brondelix");
            try { Directory.CreateDirectory(data); }
            catch (Exception error) when (AtomicFile.IsDiskError(error)) { }        // the code that writes there will notice and report it
            return data;
        }
        set => (data, isDataFolderChosen) = (value, true);
    }

    /// The player's own picture folder. If the place of the saves was chosen by hand, the pictures lie beside them.
    public static string Pictures
    {
        get
        {
            string own = isDataFolderChosen ? "" : PlayerFolder(Environment.SpecialFolder.MyPictures);
            return own != "" ? own : Path.Combine(Data, "pictures");
        }
    }

    // Returns the path even if the folder is missing and can't be created.
    static string PlayerFolder(Environment.SpecialFolder folder) => Environment.GetFolderPath(folder, Environment.SpecialFolderOption.DoNotVerify);

    static string FindContent()
    {
        for (var at = AppContext.BaseDirectory; at is not null; at = Path.GetDirectoryName(at))
            if (Directory.Exists(Path.Combine(at, "content", "AssetBundles"))) return ContentEditions.Hold(Path.Combine(at, "content"));
        throw new BundleException($"The game's content is missing. {RepairAdvice}");
    }

    /// Advice for missing or damaged content. Players have nothing to build it with.
    public static string RepairAdvice => AppContext.TryGetSwitch("Brondelix.ForPlayers", out bool isPacked) && isPacked ? "Unpack Brondelix again." : "Build the content again: ./play does it, and so does ./test.";
}

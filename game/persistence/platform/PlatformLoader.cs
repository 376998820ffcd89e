/// A platform that needs no network: its services keep their data in the player's folder.
/// The player counts as signed in, unless the stored settings say otherwise.
public class PlatformLoader : PlatformLoaderBase
{
    public const string SignedOutKey = "SignedOut", NicknameKey = "Nickname";

    bool isAuthenticated;

    public static string Folder => Path.Combine(Folders.Data, "platform");

    public SavedGames SavedGames { get; set; }
    public AchievementBook Achievements { get; private set; }
    public AnalyticsJournal Analytics { get; private set; }
    public PhotoGallery Gallery { get; private set; }
    public ShareSheet ShareSheet { get; private set; }
    public TimeBoards TimeBoards { get; private set; }

    public override string UserID => isAuthenticated ? "local" : "";
    public override string PlayerNickname => isAuthenticated ? StoredSettings.GetText(NicknameKey, Languages.TryTranslate("Results/Player", out var anybody) ? anybody : "Player") : "";

    public override bool IsStartOK() => isAuthenticated;

    public override void Init()
    {
        var background = Object.GetOrAdd<BackgroundWork>();
        SavedGames = new(Path.Combine(Folder, "saved-games"), background);
        Achievements = new(Path.Combine(Folder, "achievements"), background);
        Analytics = new(Path.Combine(Folder, "analytics.jsonl"), background);
        Gallery = new(Folders.Pictures, background);
        ShareSheet = new(Path.Combine(Folder, "shared"), background);
        TimeBoards = new(Path.Combine(Folder, "boards"), background);
        isAuthenticated = StoredSettings.GetNumber(SignedOutKey) == 0;
        TavikDebug.LogPlatform(isAuthenticated ? "!!!! Succesfully connected" : "!!!! Failed to connect the player has signed out");
        authProcessFinished = true;
    }
}

/// Gives access to the services around the game: settings, sign-in, achievements and launch arguments.
public class PlatformManager : SingletonNoEdit<PlatformManager>
{
    const string LobbyArgument = "+connect_lobby";

    static PlatformLoader s_Loader;

    public static bool InitDone() => s_Loader != null;

    /// Null when the game can't start.
    public static PlatformLoader Current
    {
        get
        {
            if (!InitDone()) Init();
            return s_Loader;
        }
    }

    public static void Init()
    {
        TavikDebug.LogPlatform("Initialize PlatformManager");
        try { SettingsLoader.LoadAndApply(); }
        catch (BundleException error)
        {
            App.Quit(error.Message);                    // nothing works without the game's parameters
            return;
        }
        if (InitDone()) return;
        var platform = new SceneObject("PlatformManager");
        Scenes.KeepForever(platform);
        platform.Add<PlatformManager>();
        s_Loader = platform.Add<PlatformLoader>();
        s_Loader.Init();
        AnalyticsWrapper.Init();
        ExtractLaunchCommands();
        TavikDebug.LogPlatform("PlatformManager Initialized !");
        TavikDebug.LogPlatform($"#######Game start######\n## {s_Loader.PlayerNickname} ##\n########################");
        AchievementManager.Init();
    }

    public static void ExtractLaunchCommands()
    {
        if (!TavikUtility.IsCmdArgumentSet(LobbyArgument)) return;
        string lobby = TavikUtility.GetCmdArgument(LobbyArgument);
        TavikDebug.DebugLog("string arg :" + lobby);
        if (ulong.TryParse(lobby, out ulong number)) TavikDebug.DebugLog(" convert: " + number);
        else TavikDebug.DebugLogWarning(LobbyArgument + " wants a number");
    }
}

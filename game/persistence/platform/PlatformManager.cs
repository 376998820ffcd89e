/// The services around the game: settings, sign-in, what the program was launched with.
// later: the sign-in and the player's name.
public class PlatformManager : Behaviour
{
    static PlatformManager current;

    public static PlatformManager Current
    {
        get
        {
            if (current == null) Init();
            return current;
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
        var platform = new SceneObject("PlatformManager");
        Scenes.KeepForever(platform);
        current = platform.Add<PlatformManager>();
    }
}

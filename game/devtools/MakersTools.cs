/// What lies over the game for makers alone: the overlay, the panel with its cheats, and the corner that opens it.
public class MakersTools : Behaviour
{
    public const string ResourceName = "MakersTools";

    public SceneObject debugButtons, debugInfos;
    public Text help;                                           // copied for each hero who flies

    static MakersTools current;
    static bool hasGone;                                        // to the lantern that was asked for at the start

    public static void Hang(PlayerUI hud)
    {
        if (!Resources.Load<SceneObject>(ResourceName).Is(out var template)) return;
        current = Copy(template, hud.Transform).Get<MakersTools>();
        (hud.debugButtons, hud.debugInfos) = (current.debugButtons, current.debugInfos);
    }

    /// Null for players.
    public static Text NewHelp()
    {
        if (current == null) return null;
        var text = Copy(current.help, current.Transform);
        text.Object.Active = true;
        return text;
    }

    public override void OnFrame()
    {
        if (hasGone || !PlayerUI.IsAtTitle || !ScenesLoader.LoadingFinished || PlayerUI.IsLoadingScreenUp) return;
        hasGone = true;
        int at = Array.IndexOf(App.Arguments, "--lantern");
        if (at < 0) return;
        string[] wanted = App.Arguments[at + 1].Split(':');
        if (wanted is [var scene, var id] && int.TryParse(id, out int lantern)) PlayerNetSpawner.LoadCheckPoint(new() { scene = scene, checkpointID = lantern });
        else PlayerNetSpawner.LoadLastCheckPoint();
    }

    /// To the next lantern of this level, or the one before.
    public void GoToLantern(int by)
    {
        var lanterns = Scenes.FindAll<CheckPoint>(true).OrderBy(static lantern => lantern.id).ToList();
        if (lanterns.Count == 0) return;
        int now = lanterns.IndexOf(CheckPoint.GetLastCheckPoint());
        PlayerNetSpawner.LoadCheckPoint(new() { scene = Scenes.Active.Name, checkpointID = lanterns[Math.Clamp(now + by, 0, lanterns.Count - 1)].id });
    }
}

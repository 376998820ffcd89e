/// Developer tools on top of the game: the overlay, the panel with its cheats, and the corner that opens it.
public class MakersTools : Behaviour
{
    public const string ResourceName = "MakersTools";

    public SceneObject debugButtons, debugInfos;
    public Text help;                                           // template of the help text for heroes in god mode
    public Text level, lantern;                                 // the chosen destination

    static MakersTools current;
    static bool hasGoneToLantern;                               // whether the game has gone to the lantern named on the command line

    List<Destination> lanterns;
    int chosen;

    public static void AddTo(PlayerUI hud)
    {
        if (!Resources.Load<SceneObject>(ResourceName).Is(out var template)) return;
        current = Copy(template, hud.Transform).Get<MakersTools>();
        (hud.debugButtons, hud.debugInfos) = (current.debugButtons, current.debugInfos);
    }

    /// Returns null for players, who don't have these tools.
    public static Text CreateHelp()
    {
        if (current == null) return null;
        var text = Copy(current.help, current.Transform);
        text.Object.Active = true;
        return text;
    }

    public override void OnFrame()
    {
        if (hasGoneToLantern || !PlayerUI.IsAtTitle || !ScenesLoader.LoadingFinished || PlayerUI.IsLoadingScreenUp) return;
        hasGoneToLantern = true;
        int at = Array.IndexOf(App.Arguments, "--lantern");
        if (at < 0) return;
        string[] wanted = App.Arguments[at + 1].Split(':');
        if (wanted is [var scene, var id] && int.TryParse(id, out int lantern))
        {
            var known = lanterns.FindAll(each => each.scene == scene).ConvertAll(static each => each.checkpointID);
            if (known.Count == 0)
            {
                Log.Error("{0} has no lanterns: choose one of {1}", scene, string.Join(", ", lanterns.Select(static each => each.scene).Distinct()));
                return;
            }
            if (!known.Contains(lantern)) Log.Error("There is no lantern {0} in {1}: choose one of {2}", lantern, scene, string.Join(", ", known));
            PlayerNetSpawner.LoadCheckPoint(new() { scene = scene, checkpointID = lantern });
        }
        else PlayerNetSpawner.LoadLastCheckPoint();
    }

    // ---- jumping to any lantern of any level

    public override void OnStart()
    {
        lanterns = GlobalParam.CheckPointsList.Is(out var all) ? all.checkPoints.FindAll(static each => Scenes.Exists(each.scene)) : [];
        ChooseLanternAt(Math.Max(0, lanterns.FindIndex(static each => each.scene == Scenes.Active.Name)));
    }

    public void ChooseLevel() => ChooseLanternAt(lanterns.FindLastIndex(each => each.scene == lanterns[chosen].scene) + 1);

    public void ChooseLantern()
    {
        string scene = lanterns[chosen].scene;
        ChooseLanternAt(chosen + 1 < lanterns.Count && lanterns[chosen + 1].scene == scene ? chosen + 1 : lanterns.FindIndex(each => each.scene == scene));
    }

    void ChooseLanternAt(int which)
    {
        if (lanterns.Count == 0) return;
        chosen = which % lanterns.Count;
        (level.text, lantern.text) = (lanterns[chosen].scene, lanterns[chosen].descriptor);
    }

    public void GoToChosenLantern()
    {
        if (lanterns.Count > 0) PlayerNetSpawner.LoadCheckPoint(lanterns[chosen]);
    }

    public void ToggleHud() => buildTools.ToggleHud();
}

using Brondelix.Content;

/// Players who hurry through a cutscene find the level as if they had watched it.
public class Hurrying : GameTest
{
    CinematicZoneTrigger trigger;
    Cutscene scene;
    SkipCinematicActivable jump;

    static ReadOnlyView<Custom2DController> Heroes => PlayerNetSpawner.SpawnedPlayers;

    void Open(int players)
    {
        GlobalParam.LoadAll();
        for (int i = 0; i < players; i++) PlayerNetSpawner.hardwareController[i].SetActive(true);
        Scenes.Load("Cinema");
        Run(0.5f);
        trigger = Scenes.FindFirst<CinematicZoneTrigger>();
        scene = trigger.cinematicToLaunch;
        jump = scene.Object.Add<SkipCinematicActivable>();
    }

    static void Run(double seconds) => GameLoop.RunFor(seconds, 1 / 30.0);

    void Begin()
    {
        Hands.Tap(KeyCode.J);                       // or the game would think that the players have gone away
        foreach (var hero in Heroes) hero.SetPosition(LevelPart.World(-10, 0.2f).WithZ(0));
        Run(0.2);
        Heroes[0].SetPosition(LevelPart.World(26, 0.2f).WithZ(0));
        Assert.True(GameLoop.RunUntil(() => CinematicManager.isInCinematic, 1, 1 / 30.0));
    }

    /// Waits until the heroes are free again, and describes what the cutscene left behind.
    string End()
    {
        Assert.True(GameLoop.RunUntil(() => !CinematicManager.isInCinematic, 20, 1 / 30.0), "it never ends");
        Run(1.2);
        var stage = scene.tracks.Select(track => $"{track.target.Name} {track.target.Transform.Position:0.0} {track.target.Active}");
        var team = Heroes.Select(hero => $"{IsInPlace(hero)} {hero.EnableInputs} {hero.WillNeverMove} {hero.Invisible} {hero.GenerateFightZones}");
        return string.Join('\n', [.. stage.Order(), .. team, $"{Clock.Scale} {Audio.Mixer.Get("SFXPitch")} {Camera.Main.Object} {PlayerUI.Current.ShownUI()} {PlayerUI.Current.DialogActive} {PlayerNetSpawner.canSpawnPlayer} {CinematicManager.singleton.skipButtonRoot.Active}"]);
    }

    // The heroes' places are 5 units apart. A hero may be up to 4 units off, because heroes run a little past their places.
    static bool IsInPlace(Custom2DController hero) => float.Abs(hero.GetPosition().X - 62 + 5 * Heroes.IndexOf(hero)) < 4;

    [Theory]
    [InlineData(4, "faster", 0.1f), InlineData(1, "faster and back", 0.2f), InlineData(1, "jump", 0.1f), InlineData(4, "jump in a pause", 0.2f)]
    public void HurryingAtAnyMomentLeavesTheLevelAsIfWatched(int players, string way, float first)
    {
        Open(players);
        EngineObject.DestroyNow(Scenes.FindFirst<CineEvent_Dialog_Actor>());
        Begin();
        string watched = End();
        Assert.Equal(players, watched.Split('\n').Count(line => line == "True True False False True"));
        for (float at = first; at < scene.length + trigger.transitionOutTime; at += 0.2f)
        {
            Begin();
            Run(at);
            Hurry(way);
            Assert.Equal($"{at:0.0}\n{watched}", $"{at:0.0}\n{End()}");
        }
    }

    void Hurry(string way)
    {
        if (way.StartsWith("faster")) Hands.Tap(KeyCode.Backspace);
        if (way == "faster and back")
        {
            Run(0.3);
            Hands.Tap(KeyCode.Backspace);
        }
        if (way == "jump in a pause") PlayerUI.Current.PauseUnPause();
        if (way.StartsWith("jump")) jump.Activate();
        if (way != "jump in a pause") return;
        Run(0.5);
        PlayerUI.Current.PauseUnPause();
    }
}

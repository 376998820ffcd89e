/// How much time the real HUD adds to a frame, without the graphics driver.
public static class Huds
{
    const double FrameTime = 1 / 60.0;
    const float Forever = 1000;             // seconds

    /// How much time the whole HUD adds to a frame: four panels with combos, the boss, the purse, the oil and a hint.
    public static void AllOfItShown()
    {
        Pad[] pads = [new("1"), new("2"), new("3"), new("4")];
        foreach (var pad in pads) Input.Plug(pad);
        Scenes.Load("Roster");
        GameLoop.RunFor(1);
        foreach (var pad in pads[1..].Concat(pads[1..]))
        {
            pad.Press(PadElement.South);
            GameLoop.RunFor(0.1);
            pad.Release(PadElement.South);
            GameLoop.RunFor(0.5);
        }

        var hud = PlayerUI.Current;
        hud.forcePlayerInfoVisibility = true;
        hud.ActivateBossLifeBar(true, BossLifeBarInfo.BossLifeBarColorType.Boss);
        for (int hero = 0; hero < pads.Length; hero++) hud.UpdateComboMeterValue(hero, 7, false, true);
        hud.ApplyHint(Brondelix.Content.Hints.Jump, Forever);
        hud.SetCollectibleInfoVisibility(true, true);
        hud.SetCheckpointInfoVisibility(true, true);
        hud.collectibleinfoHidingTimer = hud.checkpointinfoHidingTimer = Forever;
        var shown = Measure.TimeRounds(() => GameLoop.RunFrame(FrameTime));
        hud.Object.Active = false;
        var without = Measure.TimeRounds(() => GameLoop.RunFrame(FrameTime));
        Measure.Print($"the HUD of {PlayerNetSpawner.SpawnedPlayers.Count} heroes, a frame", shown.Minus(without));
    }

    /// How much time the developers' overlay adds to a frame, with all its values and the layout of its letters.
    public static void DeveloperOverlay()
    {
        const int Rounds = 20, FramesInRound = 200;
        App.IsDevelopment = true;
        Scenes.Load("FightYard");
        GameLoop.RunFor(1);
        var overlay = buildTools.singleton;
        double[] cost = [0, 0];
        Measure.TimeRounds(() => GameLoop.RunFrame(FrameTime));
        for (int round = 0; round < 2 * Rounds; round++)
        {
            bool isShown = round % 2 == 1;
            overlay.LogModeCurrent = isShown ? buildTools.LogMode.Full : buildTools.LogMode.None;
            double before = Measure.ThreadMilliseconds();
            for (int i = 0; i < FramesInRound; i++)
            {
                GameLoop.RunFrame(FrameTime);
                if (isShown) _ = overlay.mainInfo2.Layout;
            }
            cost[round % 2] += Measure.ThreadMilliseconds() - before;
        }
        Console.WriteLine($"  the developer overlay of {overlay.mainInfo2.Layout.Letters.Length} letters takes {(cost[1] - cost[0]) / (Rounds * FramesInRound) * 1000:0} us of a frame");
    }
}

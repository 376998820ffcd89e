/// What the real HUD adds to a frame, without the graphics driver.
public static class Huds
{
    const double Frame = 1 / 60.0;
    const float Forever = 1000;             // seconds

    /// Four panels with combos, the boss, the purse, the oil and a hint, against the same yard without a HUD.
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
        var shown = Measure.Rounds(() => GameLoop.Frame(Frame));
        hud.Object.Active = false;
        var without = Measure.Rounds(() => GameLoop.Frame(Frame));
        Measure.Print($"the HUD of {PlayerNetSpawner.SpawnedPlayers.Count} heroes, a frame", shown.Above(without));
    }
}

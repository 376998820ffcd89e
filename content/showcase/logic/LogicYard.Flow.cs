namespace Brondelix.Content;

// Switches that players feel or hear, and switches that control the game itself.
public sealed partial class LogicYard
{
    Action[] FeedbackStations => [Shaking, CameraPathChange, CameraRules, Rumbling, Sounding];
    Action[] FlowStations => [Paused, Hinted, HiddenHud, SkippedCutscene, OtherGameMode, SaveReset, OtherLoadingScreen, MenuLaunch, Left];

    void Shaking()
    {
        float x = PlateStation("Shake", "while you stand", out var plate, 28);
        plate.Then(At("Quake", x).Add<ShakeCamActivable>(a => (a.shakeCamType, a.shakeOnlyIfVisible) = (ShakeCam.ShakeCamType.infinite, true)));
    }

    void CameraPathChange()
    {
        float x = BellStation("Camera path", "lit: the left leads", out var bell);
        static ChangeCameraPathActivable Along(float from, float to) => Place("Path change").Add<ChangeCameraPathActivable>(a =>
            a.newCameraPath = Place("Path").Add<CameraPath>(p => (p.pathPoints, p.startActive) = ([World(from, 0), World(to, 0)], false)));
        const float Far = 20000;
        bell.Tuned(s => s.toggle = true).Then(Lamp(x - 4)).Then(Along(Far, -Far)).ThenOff(Along(-Far, Far));
        Caption(x + 4, 10, "for two players");
    }

    void CameraRules()
    {
        float x = BellStation("Camera rules", "lit: keep up or die", out var bell);
        bell.Tuned(s => s.toggle = true).Then(Lamp(x - 4)).Then(Place("Strict camera").Add<ChangeCameraParametersActivable>(a =>
            (a.changeCameraKillOrTeleportPlayerOffCam, a.timeToKillPlayerOffCam, a.playerOffCamAreKilled) = (true, 1, true)));
        Caption(x + 4, 10, "for two players");
    }

    void Rumbling()
    {
        float x = PlateStation("Rumble", "hold a pad", out var plate);
        plate.Then(ActivableFor<VibrationActivable>(AllHeroes(), a => (a.duration, a.vibrationValue) = (2, 0.6f))).Then(Lamp(x - 4));
    }

    void Sounding()
    {
        float x = BellStation("Sound", "hear the horn", out var bell);
        bell.Then(ActivableFor<SoundCustomEventTargetActivable>(At("Horn", x).With<SoundEventTarget>(),
            a => (a.sound, a.additonnalSounds) = ("Caller_Horn", ["Coin_Pick"])));
    }

    void Paused()
    {
        BellStation("Pause", "opens the menu", out var bell, 28);
        bell.Then(Place("Pause").Add<PauseGameActivable>());
    }

    void Hinted()
    {
        PlateStation("Hint", "while you stand", out var plate, 28);
        plate.Then(Place("Hint").Add<HintActivable>(a => (a.hintID, a.duration) = ("Coins", 5)));
    }

    void HiddenHud()
    {
        PlateStation("No HUD", "while you stand", out var plate, 28);
        plate.Then(Place("Hide").Add<PlayerUIActivable>(a => a.actionType = PlayerUIActivable.PlayerUIActivableType.HideUI))
            .ThenOff(Place("Show").Add<PlayerUIActivable>());
    }

    void SkippedCutscene()
    {
        float x = BellStation("Skip", "the end comes early", out var bell);
        var story = new Storyboard("Long story", 12);
        story.At(0).MoveCamera(World(x, 11));
        story.At(0, 12).MoveCamera(World(x - 8, 14), width: 60);
        story.At(11.5f).Activate(Lamp(x - 4));
        bell.Then(story.Trigger()).Then(story.Object.Add<SkipCinematicActivable>(), after: 2);
    }

    void OtherGameMode()
    {
        float x = PlateStation("Game mode", "lit: runner", out var plate);
        plate.Then(Place("Runner").Add<GameModeActivable>(a => a.newGameMode = GlobalGameplayManager.GameMode.Runner))
            .ThenOff(Place("Adventure").Add<GameModeActivable>()).Then(Lamp(x - 4));
    }

    void SaveReset()
    {
        float x = BellStation("Reset save", "your ghosts go!", out var bell);
        bell.Then(Place("Reset").Add<ResetSaveActivable>()).Then(Flash(x - 4));
    }

    void OtherLoadingScreen()
    {
        float x = BellStation("Loading screen", "ring, then leave", out var bell);
        bell.Then(Lamp(x - 4)).Then(Place("Loading screen").Add<ChangeLoadingScreenActivable>(a =>
            (a.delay, a.newParams) = (0, new() { changeBackgroundUISprite = true, newBackgroundUISprite = Drawings.Art("orchard/sky/1-sky") })));
    }

    void MenuLaunch()
    {
        float x = BellStation("Launch", "lamp, then orchard", out var bell);
        var burntDown = Place("Burnt down").Add<ToggleActivable>();
        var menu = Place("Menu")
            .Add<LoadSceneMenu>(m =>
                (m.toActivateOnLaunchGame, m.waitForThisBeforeLaunch) = ([When().Then(Lamp(x - 4)).Then(burntDown, after: 1)], [burntDown]));
        bell.Then(ActivableFor<LoadSceneMenuActivable>(menu, a => a.toLoad = ToOrchard()));
    }

    void Left()
    {
        BellStation("Load", "to the orchard", out var bell);
        bell.Then(ToOrchard());
    }

    static LoadSceneActivable ToOrchard() => Place("To the orchard").Add<LoadSceneActivable>(a => a.toLoad = "Orchard");
}

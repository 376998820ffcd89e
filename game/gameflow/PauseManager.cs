/// Stops the game while a menu is open, and keeps the menu's button presses from the heroes.
public static class PauseManager
{
    const float InputDelay = 0.1f;                          // seconds after a pause until heroes react to buttons again

    static bool isPaused;
    static float oldTimeScale = Clock.Scale;
    static List<PlayerControllerCustom> playerControllersToEnable;
    static readonly object inputBlocker = new();
    static readonly List<SceneObject> taggedPlayers = new();

    public static bool IsPaused { get => isPaused; set => isPaused = value; }
    public static bool IsTimePaused => isPaused && Clock.Scale <= 0;

    public static void PauseGame()
    {
        if (!ScenesLoader.LoadingFinished || isPaused) return;
        isPaused = true;
        TimeManager.StopSlowMotion();
        oldTimeScale = Clock.Scale;
        TimeManager.SetTimeScale(0);
        BlockInputs();
        MenuInput.IgnoreHeldSticks();       // a stick that is still held must not move anything in the menu that opens
        MenuInput.IgnoreButtonMashing();
    }

    static void BlockInputs()
    {
        playerControllersToEnable = new();
        taggedPlayers.Clear();
        Scenes.FindTagged("Player", taggedPlayers);
        foreach (var each in taggedPlayers)
        {
            var hero = each.Get<PlayerControllerCustom>();
            if (hero == null) continue;
            hero.BlockInputs(inputBlocker);
            playerControllersToEnable.Add(hero);
        }
        taggedPlayers.Clear();
    }

    public static void ResumeGame(bool enableInput)
    {
        if (!isPaused) return;
        isPaused = false;
        TimeManager.SetTimeScale(oldTimeScale);
        if (enableInput) EnableAllNeededInputsInDelay(InputDelay);
    }

    public static void ChangePauseStatut()
    {
        if (isPaused) ResumeGame(true);
        else PauseGame();
    }

    /// Unblocks only what the pause has blocked. The delay continues even if a hero is switched off meanwhile.
    public static void EnableAllNeededInputsInDelay(float delay)
    {
        if (playerControllersToEnable is null) return;
        foreach (var hero in playerControllersToEnable)
            EnableInputsAfterDelay(hero, delay);
    }

    public static void EnableInputsAfterDelay(PlayerControllerCustom controller, float delay) =>
        TavikUtility.RunAfter(() => controller.UnblockInputs(inputBlocker), delay);

    /// Destroys everything and starts the game again at the title screen, without the logos.
    public static void RestartGame()
    {
        PlayerNetSpawner.UnspawnAllPlayers();
        foreach (var each in Scenes.FindAll<Transform>(inactiveToo: true))
            if (each != null) EngineObject.DestroyNow(each.Root.Object);            // at once, or new objects could still find the old ones
        Scenes.Load(SplashScreen.LoaderScene);
    }
}

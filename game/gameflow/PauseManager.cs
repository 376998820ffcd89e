/// Stops the world while a menu is open.
// later: the heroes' inputs.
public static class PauseManager
{
    static bool isPaused;

    public static bool IsPaused { get => isPaused; set => isPaused = value; }
    public static bool IsTimePaused => isPaused && Clock.Scale <= 0;

    public static void PauseGame()
    {
        if (!ScenesLoader.LoadingFinished || isPaused) return;
        isPaused = true;
        TimeManager.SetTimeScale(0);
    }

    public static void ResumeGame(bool enableInput)
    {
        if (!isPaused) return;
        isPaused = false;
        TimeManager.SetTimeScale(1);
    }
}

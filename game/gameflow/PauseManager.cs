// later: pausing and resuming.
public static class PauseManager
{
    static bool isPaused;

    public static bool IsPaused { get => isPaused; set => isPaused = value; }
    public static bool IsTimePaused => isPaused && Clock.Scale <= 0;
}

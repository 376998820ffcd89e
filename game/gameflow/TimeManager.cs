/// Keeps the game's speed right.
// later: slow motion, and what the level imposes.
public class TimeManager : SingletonTavik<TimeManager>
{
    public static float normalTimeScale = 1;        // the speed that the player chose

    /// The frame's time without its jitter.
    public static float SpecialDeltaTime => Clock.SmoothDelta;

    public static void SetTimeScale(float newTimeScale) => Clock.Scale = Math.Clamp(newTimeScale, 0, 2);

    public override void OnFrame() => SetTimeScale(PauseManager.IsPaused ? 0 : 1);
}

/// Keeps the game's speed right.
// later: slow motion, and what the level imposes.
public class TimeManager : SingletonTavik<TimeManager>
{
    /// The frame's time without its jitter.
    public static float SpecialDeltaTime => Clock.SmoothDelta;
}

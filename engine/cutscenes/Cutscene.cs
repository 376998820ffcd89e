namespace Brondelix.Engine;

/// A timeline of events that plays by itself.
// later: the timeline, and playing it.
public class Cutscene : Behaviour
{
    public bool isSkippable = true;

    /// Seconds since it began.
    public float RunningTime { get; private set; }

    public bool IsPlaying { get; private set; }

    public event Action? Finished;

    public void Play() => IsPlaying = true;

    // later: firing what is left of it.
    public void Skip()
    {
        (RunningTime, IsPlaying) = (0, false);
        Finished?.Invoke();
    }
}

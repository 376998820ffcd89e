/// A way from one point to the next. Some ways are plain walks; others need a leap, a spring or a moving platform.
public class Way
{
    const float StopTolerance = 1.5f, SwayTolerance = 5; // units from its stop within which heroes can board a platform: one that comes and goes; one that stays there and only sways
    const int MaxFailures = 2;                           // failures of friends until a way learnt from a player is given up

    public int from, to;
    public float seconds;
    public byte jumps;                              // number of jumps that the way needs, even where the difference in height wouldn't call for any
    public bool isWalk;
    public bool allowsRunningLeap;                          // the hero needn't stop before the leap
    public Transform spring;                                // what throws the hero up on this way, or null
    public Collider[] shutWhileOn = [], shutWhileOff = [];  // gates: the way is shut while one of them is on; floors at the ends of the way: it is shut while one of them is off or has fallen
    public Transform deck;                                  // the way can only be used while this platform is at `stop`; null if the way needs no platform
    public Vector2 stop;
    public bool deckReturns;                        // the platform returns, so waiting helps

    [NotStored] public bool isShut;
    [NotStored] public WayRecorder.Trail trail;     // how a player went this way, or null
    [NotStored] public int failures;

    public bool IsReady => deck == null || Vector2.Distance(deck.Position.Flat(), stop) < (deckReturns ? StopTolerance : SwayTolerance);

    /// Whether the way can be used now or after a wait.
    public bool IsOpen => (trail is null || failures < MaxFailures) && !AnyInPlace(shutWhileOn, true) && !AnyInPlace(shutWhileOff, false) && (deckReturns || IsReady);

    static bool AnyInPlace(Collider[] colliders, bool there)
    {
        foreach (var each in colliders)
            if ((each != null && each.IsOnAndActive && each.Get<FallingPlatform>() is not { fallen: true }) == there) return true;
        return false;
    }
}

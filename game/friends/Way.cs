/// How heroes get from one point to the next, where it takes more than walking.
public class Way
{
    const float AtStop = 1.5f, Swaying = 5;         // units from its stop at which a platform is there
    const int Tries = 2;                            // of friends on a way that a player went

    public int from, to;
    public float seconds;
    public byte jumps;                              // asked for, beyond what the height alone makes him do
    public bool isWalk;
    public bool alsoRunning;                        // he needn't stop before the leap
    public Transform spring;                        // what throws him up on his way, or null
    public Collider[] shutWhileOn = [], shutWhileOff = [];      // gates, and boughs that may fall
    public Transform deck;                          // what must be at its stop
    public Vector2 stop;
    public bool comesBack;                          // worth waiting for

    [Runtime] public bool isShut;
    [Runtime] public Footsteps.Trail trail;         // how a player went it, or null
    [Runtime] public int failures;

    public bool IsReady => deck == null || Vector2.Distance(deck.Position.Flat(), stop) < (comesBack ? AtStop : Swaying);

    /// Whether it can be gone now, or after a wait.
    public bool IsOpen => (trail is null || failures < Tries) && !Any(shutWhileOn, true) && !Any(shutWhileOff, false) && (comesBack || IsReady);

    static bool Any(Collider[] colliders, bool there)
    {
        foreach (var each in colliders)
            if ((each != null && each.IsOnAndActive && each.Get<FallingPlatform>() is not { fallen: true }) == there) return true;
        return false;
    }
}

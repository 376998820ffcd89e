namespace Brondelix.Engine;

/// How a value goes from one key to the next.
public enum Ease
{
    Flow,        // through all keys in one soft line that never overshoots them
    Linear,
    In,          // starts slowly
    Out,         // ends slowly
    InOut,
    Overshoot,   // shoots past the next key and comes back
    Hold,        // stays, then jumps
}

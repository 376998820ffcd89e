namespace Brondelix.Engine;

/// How a value changes from one key to the next.
public enum Ease
{
    Flow,        // through all keys in one smooth curve that never overshoots them
    Linear,
    In,          // starts slowly
    Out,         // ends slowly
    InOut,
    Overshoot,   // shoots past the next key and comes back
    Hold,        // keeps its value, then jumps to the next one
}

/// Hits that take somebody's control away for a while.
// later: the stun itself.
public static class Stunner
{
    public class StunParameters
    {
        public float animFreezeDuration, physicFreezeDuration;          // seconds
    }
}

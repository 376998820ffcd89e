/// A push that a sliding character gets for a while.
public struct SlideBoostValues
{
    public float boostForceAndDirection;                    // above 0 to the right
    public float boostDuration;                             // seconds
    public bool followGround;
    public Vector2 absoluteForceIfNotFollowingGround;
}

/// A push that a sliding character gets for a while.
public struct SlideBoostValues
{
    public float boostForceAndDirection;                    // above 0, it pushes to the right; below, to the left
    public float boostDuration;                             // seconds
    public bool followGround;
    public Vector2 absoluteForceIfNotFollowingGround;
}

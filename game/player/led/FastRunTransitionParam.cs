/// Where a scripted run leads: to a point, or beside something that moves.
public class FastRunTransitionParam
{
    public float tolerance;                         // for enemies: how near is near enough
    public Vector2 target;
    public float speedRatio = 1;                    // of a fully pushed stick
    public float directionAtEnd;                    // -1 or 1; 0 leaves the facing alone
    public bool exitWhenReachingTarget = true;      // else it follows until somebody asks for another state
    public Transform followTarget;
    public Vector2 followOffset;
    [Runtime] public bool hasArrived;               // a hero is where he was sent
}

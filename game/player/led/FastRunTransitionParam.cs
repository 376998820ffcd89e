/// Where a scripted run goes: to a point, or beside something that moves.
public class FastRunTransitionParam
{
    public float tolerance;                         // only for enemies: units from the target that are near enough
    public Vector2 target;
    public float speedRatio = 1;                    // share of a fully pushed stick
    public float directionAtEnd;                    // -1 or 1; 0 doesn't turn the runner
    public bool exitWhenReachingTarget = true;      // if off, follows the target until another state is requested
    public Transform followTarget;
    public Vector2 followOffset;
    [NotStored] public bool hasArrived;             // only for heroes: whether the target was reached
}

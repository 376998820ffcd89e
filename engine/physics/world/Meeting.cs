namespace Brondelix.Engine;

/// Two colliders that touch, from the step in which they meet to the one in which they part.
internal sealed class Meeting
{
    public Collider A = null!, B = null!;
    public bool IsTrigger;
    public int MetAt, LastAt;                 // steps
    public bool HasParted;
    public bool IsTold;                       // the game heard that they met, and must hear that they part
    public bool IsDecided, LetsThrough;       // by a one-way platform, from the first touch on
    public int PointCount;
    public (Vector2 Position, Vector2 Normal) First, Second;       // normals from B to A
    int offA, offB;

    public void Begin(Collider a, Collider b, bool isTrigger, int step)
    {
        (A, B, IsTrigger, MetAt, LastAt) = (a, b, isTrigger, step, step);
        HasParted = IsTold = IsDecided = LetsThrough = false;
        PointCount = 0;
        First = Second = default;
        BeginAnew();
    }

    /// One of the two was switched off since they met, and perhaps on again.
    public bool WasBroken => offA != A.timesOff || offB != B.timesOff;

    public void BeginAnew() => (offA, offB) = (A.timesOff, B.timesOff);

    public bool IsOn => LastAt == Physics.World.StepNumber && !WasBroken;

    public Collider Partner(Collider of) => ReferenceEquals(of, A) ? B : A;

    /// Of B as seen from A.
    public Vector2 Speed => SpeedOf(B) - SpeedOf(A);

    static Vector2 SpeedOf(Collider collider) => collider.Body is { } body ? body.SpeedBefore : default;

    public void AddPoint(Vector2 position, Vector2 normal)
    {
        if (PointCount == 0) First = (position, normal);
        else if (PointCount == 1) Second = (position, normal);
        else return;
        PointCount++;
    }
}

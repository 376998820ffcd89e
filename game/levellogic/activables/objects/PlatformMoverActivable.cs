/// Sends platforms to a place, and back to their start when it is deactivated. Each platform needs a `PlatformMover`, which moves it.
public class PlatformMoverActivable : ReferenceActivable, IChecked, PrefabPool.IPooled
{
    class MoverDatum
    {
        public Vector3 startPosition;
        public RigidBody rigidbody;
        public Routine routine;
        public bool isOnItsWay;
    }

    [Needed] public Transform target;
    public Transform start;                         // if not set, the original place of each platform
    public float minDistSnapToTarget = 0.05f;       // units from the goal at which the platform snaps to it
    public bool followMovingTarget;

    readonly Dictionary<PlatformMover, MoverDatum> moverData = new();

    public override Type[] CompatibleTypes => ObjectOrComponent<PlatformMover>();

    public IEnumerable<Mistake> SetupMistakes() =>
        from target in References
        where target is SceneObject thing && thing.Get<PlatformMover>() == null
        select new Mistake(nameof(references), $"name \"{target.Name}\", which has no {nameof(PlatformMover)} to be moved by (an empty list names its own object)");

    public override void OnEnabled()
    {
        PreparesComponent<PlatformMover>(InitPlatformMover);
        ActsOnComponent<PlatformMover>(ActivatePlatformMover);
        base.OnEnabled();
    }

    /// Switching this off leaves its platforms where they are.
    public override void OnDisabled()
    {
        foreach (var (mover, datum) in moverData)
        {
            datum.routine.Stop();
            if (datum.isOnItsWay && mover != null) Halt(mover, datum);
        }
    }

    public void OnInstantiate() { }
    public void OnRelease()
    {
        OnDisabled();
        moverData.Clear();                          // forgets where the platforms started, because the pool may reuse this object in another place
    }

    public void InitPlatformMover(PlatformMover mover)
    {
        moverData.TryAdd(mover, new() { startPosition = (start != null ? start : mover.Transform).Position, rigidbody = mover.Get<RigidBody>() });
        DisableUnlessUnstable(mover);
    }

    public void ActivatePlatformMover(bool activated, PlatformMover mover)
    {
        if (!moverData.TryGetValue(mover, out var datum) || datum.rigidbody == null || activated && target == null) return;
        datum.routine.Stop();
        datum.routine = Run(!activated ? MoveTo(mover, datum.startPosition) : followMovingTarget ? MoveToMovingTarget(mover, target) : MoveTo(mover, target.Position));
    }

    IEnumerator<Wait> MoveTo(PlatformMover mover, Vector3 to) => Move(mover, to, null);
    IEnumerator<Wait> MoveToMovingTarget(PlatformMover mover, Transform to) => Move(mover, to.Position, to);

    IEnumerator<Wait> Move(PlatformMover mover, Vector3 goal, Transform followed)
    {
        var datum = moverData[mover];
        var body = datum.rigidbody;
        mover.platformMover_direction = Unit(goal.Flat() - body.Position);
        (mover.activated, mover.Enabled, datum.isOnItsWay) = (true, true, true);
        float before = float.PositiveInfinity;      // squared distance to the goal, one physics step ago
        bool isTurning = true;                      // after a reversal, it first drifts away from the goal without having passed it
        while (true)
        {
            yield return Wait.NextStep;             // in every physics step, because between two frames it could go far past the goal
            if (mover == null || body == null) yield break;
            if (followed != null) goal = followed.Position;
            var way = goal.Flat() - body.Position;
            mover.platformMover_direction = Unit(way);
            float left = way.LengthSquared();
            float near = MathF.Max(minDistSnapToTarget, body.Velocity.Length() * Clock.Step / 2);
            if (left > before && !isTurning || left <= near * near) break;
            isTurning &= Vector2.Dot(body.Velocity, way) < 0;
            before = left;
        }
        Halt(mover, datum);
        mover.Transform.Position = goal;
    }

    static void Halt(PlatformMover mover, MoverDatum datum)
    {
        datum.isOnItsWay = false;
        if (datum.rigidbody != null) datum.rigidbody.Velocity = Vector2.Zero;
        mover.DeactivatePlatformMover();
        DisableUnlessUnstable(mover);
    }

    static void DisableUnlessUnstable(PlatformMover mover)
    {
        if (mover is not UnstablePlatform) mover.Enabled = false;       // an `UnstablePlatform` must keep tilting
    }

    /// Puts the platforms at the target at once.
    public override void Load()
    {
        if (target == null) return;
        foreach (var each in References)
        {
            if (each == null) continue;
            if (each is PlatformMover mover) mover.Transform.Position = target.Position;
            else if (each is SceneObject thing) thing.Transform.Position = target.Position;
        }
    }
}

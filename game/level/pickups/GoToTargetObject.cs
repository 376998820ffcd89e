/// A body that homes in on something: it turns to it and pushes on, glides the last bit, bursts and goes.
public class GoToTargetObject : Behaviour
{
    public enum TimeOrDistanceBased { Distance = 0, Time = 1 }

    // What it flies to.
    public Transform target;
    public Vector3 globalTargetOffset;                          // zero: the middle of a character
    public bool getNearestPlayerAsTarget;

    // How. The curves give shares of torque and thrust, over the share of the distance or of the time.
    public float maxTorque = 100, maxSpeed = 100;
    public TimeOrDistanceBased type;
    public bool basedOnRight;                                   // its right side is its front, not its upper one
    public float maxDistanceToTarget = 20;                      // units
    public Curve torqueSpeed_DependingOnDistanceToTarget, movementSpeed_DependingOnDistanceToTarget;
    public float timeDuration = 5;                              // seconds
    public Curve torqueSpeed_DependingOnTime, movementSpeed_DependingOnTime;

    // Its end.
    public float minDistToTarget = 2;                           // units
    public float minimumTimeCannotReachTarget = 0.5f;           // seconds
    public float autoActivateAfter = 5;                         // seconds after which it ends wherever it is
    public float autoTouchTargetAfter = -1;                     // seconds after which it glides there from wherever it is; below 0 never
    public bool touchExactTargetAtEnd = true;
    public float timeToTouchExactTargetAtEnd = 0.25f;           // seconds of that glide
    [FxName] public string toSpawnOnReach = "";
    public ParticleSystem[] toDisableOnReach = [];
    public bool shouldDestroy = true;
    public float destroyOnReachDelay = 0.5f;                    // seconds

    static readonly List<SceneObject> players = new();

    RigidBody rigidBod;
    float startedSince;                                         // seconds
    Vector2? targetOffset;                                      // chosen with its first target
    bool dead;

    Vector2 Aim => target.Position.Flat() + (targetOffset ?? Vector2.Zero);

    public override void OnWake()
    {
        globalTargetOffset = globalTargetOffset.NoInfinity();
        if (rigidBod == null) rigidBod = Get<RigidBody>();
    }

    public override void OnEnabled()
    {
        if (!ScenesLoader.GameFromBuildScene || ScenesLoader.LoadingFinished) Reset();
    }

    public void Reset()
    {
        (target, startedSince, targetOffset, dead) = (null, 0, null, false);
        ActivateParticles(true);
    }

    public void ActivateParticles(bool on)
    {
        foreach (var trail in toDisableOnReach)
        {
            if (trail == null) continue;
            trail.emits = on;
            if (on) trail.Play();
            else trail.Stop();
        }
    }

    public override void OnPhysicsStep()
    {
        if (dead) return;
        if (getNearestPlayerAsTarget) GetBestPlayer();
        if (target == null) return;
        targetOffset ??= InitOffset();
        float distToTarget = Vector2.Distance(rigidBod.Position, Aim);
        startedSince += Clock.Step;
        if (startedSince > minimumTimeCannotReachTarget && distToTarget < minDistToTarget || startedSince > autoActivateAfter) ActionWhenTouchingTarget();
        else if (autoTouchTargetAfter > 0 && startedSince > autoTouchTargetAfter)
        {
            Stop();
            Run(GoToExactTarget());
        }
        else Steer(distToTarget);
    }

    /// The nearest who is there and alive.
    public void GetBestPlayer()
    {
        Scenes.FindTagged("Player", players);
        players.RemoveAll(static each => !each.Get<Custom2DController>().Is(out var hero) || !hero.GetIsPlayerOrControlled() || hero.IsDead || hero.Invisible);
        TavikGeometry.SortGameObjectsClosest(players, Transform.Position);
        if (players.Count > 0) target = players[0].Transform;
        players.Clear();
    }

    Vector2 InitOffset() => Same(globalTargetOffset, Vector3.Zero) && target.Get<Custom2DController>().Is(out var character) ? character.VisualCenterOffset : globalTargetOffset.Flat();

    void Steer(float distToTarget)
    {
        var (torque, thrust, at) = type == TimeOrDistanceBased.Time
            ? (torqueSpeed_DependingOnTime, movementSpeed_DependingOnTime, startedSince / timeDuration)
            : (torqueSpeed_DependingOnDistanceToTarget, movementSpeed_DependingOnDistanceToTarget, distToTarget / maxDistanceToTarget);
        var forward = (basedOnRight ? Transform.Right : Transform.Up).Flat();
        rigidBod.AddTorque(ShareAt(torque, at) * maxTorque * SideOf(forward, Aim - rigidBod.Position));
        rigidBod.AddForce(ShareAt(thrust, at) * maxSpeed * forward);
    }

    static float ShareAt(Curve curve, float at) => curve is { Count: > 0 } ? curve.At(at) : 1;

    // 1 when the short way to turn is against the clock, else -1.
    static float SideOf(Vector2 forward, Vector2 wanted) => Sign(forward.X * wanted.Y - forward.Y * wanted.X);

    void Stop() => (dead, rigidBod.Velocity, rigidBod.Spin) = (true, Vector2.Zero, 0);

    public void ActionWhenTouchingTarget()
    {
        Stop();
        if (touchExactTargetAtEnd) Run(GoToExactTarget());
        else EffectiveEnd();
    }

    public IEnumerator<Wait> GoToExactTarget()
    {
        for (float time = 0; time < timeToTouchExactTargetAtEnd && target != null; time += Clock.Delta)
        {
            rigidBod.MoveTo(Blend(rigidBod.Position, Aim, time / timeToTouchExactTargetAtEnd));
            yield return Wait.NextFrame;
        }
        if (target != null) rigidBod.MoveTo(Aim);
        EffectiveEnd();
    }

    public void EffectiveEnd()
    {
        FxSpawner.SpawnFx(toSpawnOnReach, rigidBod.Position.At(0), null);
        ActivateParticles(false);
        if (!shouldDestroy) return;
        int life = LifeOf(Object);
        TavikUtility.RunAfter(() => { if (this != null && LifeOf(Object) == life) PrefabPool.Release(Object); }, destroyOnReachDelay);
    }

    // The pool may have lent it out again by then.
    static int LifeOf(SceneObject body) => body.Get<PrefabPool.PooledObject>().Is(out var pooled) ? pooled.TimesHandedOut : 0;
}

/// A body that homes in on a target: it turns and flies towards it, glides the last bit, then bursts and disappears.
public class GoToTargetObject : Behaviour
{
    public enum TimeOrDistanceBased { Distance = 0, Time = 1 }

    // The target.
    public Transform target;
    public Vector3 globalTargetOffset;                          // if zero, it aims for the middle of a character
    public bool getNearestPlayerAsTarget;

    // The flight. The curves give the share of `maxTorque` and `maxSpeed`, by distance from the target or by time.
    public float maxTorque = 100, maxSpeed = 100;
    public TimeOrDistanceBased type;
    public bool basedOnRight;                                   // flies with its right side ahead instead of its upper side
    public float maxDistanceToTarget = 20;                      // units at which the curves end
    public Curve torqueSpeed_DependingOnDistanceToTarget, movementSpeed_DependingOnDistanceToTarget;
    public float timeDuration = 5;                              // seconds at which the curves end
    public Curve torqueSpeed_DependingOnTime, movementSpeed_DependingOnTime;

    // The end.
    public float minDistToTarget = 2;                           // units from the target at which the flight ends
    public float minimumTimeCannotReachTarget = 0.5f;           // seconds of flight before it can end at the target
    public float autoActivateAfter = 5;                         // seconds after which the flight ends, even far from the target
    public float autoTouchTargetAfter = -1;                     // seconds after which it glides to the target from wherever it is; never if 0 or less
    public bool touchExactTargetAtEnd = true;
    public float timeToTouchExactTargetAtEnd = 0.25f;           // seconds of gliding
    [FxName] public string toSpawnOnReach = "";
    public ParticleSystem[] toDisableOnReach = [];
    public bool shouldDestroy = true;
    public float destroyOnReachDelay = 0.5f;                    // seconds until it goes back to its pool

    static readonly List<SceneObject> players = new();

    RigidBody rigidBod;
    float startedSince;                                         // seconds of flight
    Vector2? targetOffset;                                      // units from the target's position to the point that this body aims at; null until it has a target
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

    /// Chooses the nearest visible, living hero.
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
        rigidBod.AddTorque(ShareAt(torque, at) * maxTorque * TurnDirection(forward, Aim - rigidBod.Position));
        rigidBod.AddForce(ShareAt(thrust, at) * maxSpeed * forward);
    }

    static float ShareAt(Curve curve, float at) => curve is { Count: > 0 } ? curve.At(at) : 1;

    // Returns 1 if the shorter turn is counterclockwise, otherwise -1.
    static float TurnDirection(Vector2 forward, Vector2 wanted) => Sign(forward.X * wanted.Y - forward.Y * wanted.X);

    void Stop() => (dead, rigidBod.Velocity, rigidBod.AngularVelocity) = (true, Vector2.Zero, 0);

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
        FxSpawner.SpawnFx(toSpawnOnReach, rigidBod.Position.WithZ(0), null);
        ActivateParticles(false);
        if (!shouldDestroy) return;
        int life = TimesHandedOut(Object);
        TavikUtility.RunAfter(() => { if (this != null && TimesHandedOut(Object) == life) PrefabPool.Release(Object); }, destroyOnReachDelay);
    }

    // How often the pool has handed it out. If the number changes, the object is in use again and mustn't be released.
    static int TimesHandedOut(SceneObject body) => body.Get<PrefabPool.PooledObject>().Is(out var pooled) ? pooled.TimesHandedOut : 0;
}

/// Drops a while after somebody stepped on it. Until then the constraints of its body hold it.
public class FallingPlatform : PlatformMover, PrefabPool.IPooled
{
    public float delay;                             // seconds
    public RigidBody rigid;                         // if not set, the one on this object

    public event Action SteppedOn;

    public bool alreadyFalling { get; set; }        // somebody has stepped on it
    public bool fallen { get; protected set; }

    protected Collider myCol;

    Vector3? startPosition;                         // none while it waits in a pool
    Freeze frozenAxes;
    float startTime;

    public override void OnWake() => startPosition = Transform.Position;
    public virtual void OnInstantiate() => startPosition = Transform.Position;

    public void OnRelease()
    {
        Reset();
        startPosition = null;
    }

    public override void OnStart()
    {
        base.OnStart();
        myCol = Get<Collider>();
        if (rigid == null) rigid = Get<RigidBody>();
    }

    public void StartFalling()
    {
        (alreadyFalling, startTime) = (true, Clock.Now);
        SteppedOn?.Invoke();
        if (delay <= 0) EffectiveFalling();
    }

    public override void OnFrame()
    {
        if (alreadyFalling && !fallen && Clock.Now - startTime >= delay) EffectiveFalling();
    }

    public virtual void EffectiveFalling() => Release(Freeze.Rotation);

    protected void Release(Freeze stillHeld)
    {
        if (rigid != null && !fallen) (frozenAxes, rigid.Frozen) = (rigid.Frozen, stillHeld);
        fallen = true;
        ActivatePlatformMover();
    }

    /// Puts the platform back in its place and holds it there.
    public void Reset()
    {
        if (fallen && rigid != null) (rigid.Velocity, rigid.AngularVelocity, rigid.Frozen, activated) = (Vector2.Zero, 0, frozenAxes, false);
        if (startPosition is { } home) Transform.Position = home;
        alreadyFalling = fallen = false;
    }

    public override IEnumerable<Mistake> SetupMistakes()
    {
        if (Tag != GroundTags.AngularGround) yield return new(nameof(Tag), $"is \"{Tag}\", so nobody's weight counts: tag the object \"{GroundTags.AngularGround}\"");
        foreach (var mistake in this.Needs<RegisterControllers>()) yield return mistake;
    }
}

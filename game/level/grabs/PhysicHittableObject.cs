/// A loose thing that flies off when a blow, a hero or a shot comes into its trigger.
public class PhysicHittableObject : Behaviour, IFxReferences
{
    /// The point from which the thing flies away. With `AbsoluteMove`, it flies in a fixed direction instead.
    public enum HitForceType { ColliderCenter = 0, PlayerCenter = 1, ComputeContact = 2, AbsoluteMove = 3 }

    // Overridden in content/things/grabs/Props.cs.
    public HitForceType hitForceType;
    public LayerMask mask;
    public float forceOnHit = 50;
    public bool useCurveAndTime;                                // pushes for a while instead of giving one impulse
    public float time = 1;                                      // seconds
    public Curve forceCurve;
    public Vector2 normalizedOffset;                            // added to the direction in which the thing is pushed away; with `AbsoluteMove`, this alone is the push
    public float underfootRange;                                // units: if a hero is this close, the thing flies where the hero faces, even if the hero has run past its middle
    public RigidBody myRigid;                                   // if not set, the nearest one above
    [FxName] public string fxToSpawn;
    public bool removeKinematicOnHit = true, resetVelocityOnHit;
    public bool onlyTag;
    [TagName] public string tagToTest;

    Collider myCol;

    public List<string> FxReferences => [fxToSpawn];

    public override void OnStart()
    {
        if (myRigid == null) myRigid = GetAbove<RigidBody>();
        myCol = Get<Collider>();
    }

    public override void OnTriggerEnter(Contact contact)
    {
        var other = contact.Other;
        if (myRigid == null || myCol == null || !mask.Has(other.Layer) || onlyTag && other.Tag != tagToTest) return;
        if (removeKinematicOnHit) myRigid.IsKinematic = false;
        if (resetVelocityOnHit) myRigid.Velocity = Vector2.Zero;
        var direction = GetHitDir(other);
        Push(direction * forceOnHit);
        FxSpawner.SpawnFx(fxToSpawn, (myCol.GetCenter() - Unit(direction) * (myCol.Bounds.Size.X / 2)).WithZ(0), null);
    }

    void Push(Vector2 force)
    {
        if (useCurveAndTime) Run(TavikAnimation.ApplyForce(myRigid, force, time, forceCurve));
        else TavikUtility.RunAfterOneFrame(() => { if (myRigid != null) myRigid.AddImpulse(force); });
    }

    public virtual Vector2 GetHitDir(Collider other) => hitForceType switch
    {
        HitForceType.AbsoluteMove => normalizedOffset,
        HitForceType.PlayerCenter when StrikerOf(other).Is(out var striker) => AwayFrom(PlaceOf(striker)),
        HitForceType.ComputeContact when myCol.DistanceTo(other) is { IsValid: true } gap && !Same(gap.PointA, gap.PointB) => Unit(gap.PointB - gap.PointA),
        _ => AwayFrom(other.GetCenter()),
    };

    Vector2 PlaceOf(Custom2DController striker)
    {
        var stance = striker.GetCenterPosition().Flat();
        float middle = myCol.GetCenter().X;
        return float.Abs(stance.X - middle) < underfootRange ? stance with { X = middle - underfootRange * striker.Facing } : stance;
    }

    Vector2 AwayFrom(Vector2 point) => Unit(Unit(myCol.GetCenter() - point) + normalizedOffset * new Vector2(1, Footing.Up.Y));

    // Returns the hero who struck the blow or holds the tool that did.
    protected static Custom2DController StrikerOf(Collider blow)
    {
        if (blow.Get<FightCollider>().Is(out var fist)) return fist.FightComp != null ? fist.FightComp.Controller2D : null;
        return blow.GetAbove<Holdable>().Is(out var tool) ? tool.targetContr : null;
    }
}

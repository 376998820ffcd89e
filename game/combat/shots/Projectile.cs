/// Something shot or thrown: it flies until it hits something, bursts, and goes back to the pool a while later.
/// The fight collider or damage trigger on it does the damage.
public partial class Projectile : Behaviour, PrefabPool.IPooled, IFxReferences
{
    public const string ProjectileTag = "Projectile";

    public float maximumAliveTime = 10;                 // seconds
    public Animator animator;
    public Collider myCol;

    public List<SceneObject> ShouldNotHitRootObjects { get => field ??= new(); set; }
    public Custom2DController owner { get; set; }
    public bool Destroyed { get; set; }

    RigidBody body;
    SpriteRenderer sprite;
    ParticleSystem particles;
    Collider[] colliders;
    FightCollider[] fightColliders;
    DamageTrigger[] damageTriggers;
    string initialTag;
    Action expire, returnToPool;
    DelayableManager.DelayableData pendingExpiry, pendingRelease;

    public List<string> FxReferences => [fxToSpawnOnCollision, fxToSpawnOnGroundCollision, fxToSpawnOnPlayerAttackProjectile];

    public override void OnWake()
    {
        (body, sprite, particles) = (Get<RigidBody>(), Get<SpriteRenderer>(), Get<ParticleSystem>());
        (colliders, fightColliders, damageTriggers) = (Object.GetAllBelow<Collider>(), Object.GetAllBelow<FightCollider>(), Object.GetAllBelow<DamageTrigger>());
        if (myCol == null) myCol = Get<Collider>();
        (expire, returnToPool) = (Expire, Release);
    }

    public void OnInstantiate() => initialTag = Tag;

    public override void OnEnabled()
    {
        (firstFrameDone, initialMvmtDone, Destroyed) = (false, false, false);
        UndoImpact();
        ShouldNotHitRootObjects.Clear();
        StopRoutines();
        CancelPendingCalls();
        pendingExpiry = TavikUtility.RunAfter(expire, maximumAliveTime);
        SwitchColliderByDepth(Transform.Position.Z);
    }

    void Expire()
    {
        if (this != null) ExploseAndDestroy(Layers.Default, null);
    }

    void Release()
    {
        if (this != null) PrefabPool.Release(Object);
    }

    public override void OnDisabled()
    {
        RestoreInitialForce();
        if (!Object.ActiveInHierarchy) CancelPendingCalls();
    }

    public void OnRelease()
    {
        if (initialTag is not null) Tag = initialTag;
    }

    void CancelPendingCalls()
    {
        TavikUtility.CancelRunAfter(pendingExpiry);
        TavikUtility.CancelRunAfter(pendingRelease);
    }
}

/// A thing with health that blows and hazards break: a crate, a pot, a wall. Hits reach it through a `DestroyOnCollision`.
public class Destructible : Savable, IFxReferences
{
    /// Stored data hold the numbers.
    public enum DestructibleByType { All = 0, OnlyPellwin = 1, Nobody = 2 }

    /// The clip player knows them by their names.
    public class DestructibleToPlay
    {
        public Clip destroyed, destroyedIdle, hit, idle, hitNoDamage;
    }

    public bool reallyDestroy = true;                       // broken, it goes back to its pool
    public bool destroyRoot;                                // and its whole hierarchy with it
    public float maxHealth = 1;
    public float autoDestroyAfter = -1;                     // seconds; above 0 it breaks by itself
    public ClipPlayer animationComp;
    public DestructibleToPlay toPlay = new();
    public bool isIdleAnimation = true;                     // else the clip player stops when it breaks
    [FxName] public string toSpawnOnDestruct, toSpawnOnHit, toSpawnWhenCantHit;
    public bool enableCollectible, lifeOnly;
    public int collectibleMultiplier = 1;                   // draws for a pickup
    [AudioEvent] public string soundOnDestruct, soundOnHit, soundWhenCantHit;
    public float cooldownFx = 0.5f;                         // seconds after a hit in which others neither spark nor sound
    public DestructibleByType canBeDestroyBy;
    public bool definitiveDestroy;                          // switched off and on, it doesn't get its colliders back

    public event Action DestroyedEvent, ResetEvent;

    public float currentHealth { get; set; }
    public bool invincible { get; set; }
    public bool wasDestroyed => currentHealth <= 0;

    Collider[] allCols = [];
    DestroyOnCollision[] allDestroy = [];
    DamageTrigger damageTrigger;
    Routine countdown;
    float quietUntil;                                       // game time
    bool isOnce;

    public List<string> FxReferences => [toSpawnOnDestruct, toSpawnWhenCantHit, toSpawnOnHit];

    public override void OnWake() => (allCols, allDestroy) = (Object.GetAllBelow<Collider>(), Object.GetAllBelow<DestroyOnCollision>());

    public override void OnStart() => damageTrigger = GetBelow<DamageTrigger>();

    public override void OnEnabled()
    {
        if (!definitiveDestroy || !isOnce) SetCollidersActive(true);
        isOnce = true;
        Reset();
    }

    /// Its colliders stay as they are: what shall be whole again is switched off and on.
    public void Reset()
    {
        (quietUntil, currentHealth) = (0, maxHealth);
        if (animationComp != null) animationComp.Enabled = true;
        Play(toPlay.idle);
        Stop(countdown);
        if (autoDestroyAfter > 0) countdown = Run(CountDown());
        ResetEvent?.Invoke();
    }

    IEnumerator<Wait> CountDown()
    {
        for (float time = 0; time < autoDestroyAfter; time += Clock.Delta)
        {
            yield return Wait.NextFrame;
            if (wasDestroyed || !Enabled) yield break;
        }
        currentHealth = 0;
        DoDestroy();
    }

    public void Hit(float damage, Custom2DController controller)
    {
        if (wasDestroyed || invincible) return;
        if (!YieldsTo(controller))
        {
            Refuse(controller);
            return;
        }
        currentHealth -= damage;
        if (wasDestroyed) DoDestroy();
        else ShowHit();
    }

    bool YieldsTo(Custom2DController attacker) =>
        canBeDestroyBy == DestructibleByType.All || canBeDestroyBy == DestructibleByType.OnlyPellwin && Breakables.IsPellwin(attacker);

    void ShowHit()
    {
        if (Clock.Now >= quietUntil)
        {
            SpawnFx(toSpawnOnHit);
            Audio.Fire(soundOnHit, Object, "Destructible Hit");
            quietUntil = Clock.Now + cooldownFx;
        }
        Play(toPlay.hit, then: toPlay.idle);
    }

    void Refuse(Custom2DController attacker)
    {
        SpawnFx(toSpawnWhenCantHit);
        Audio.Fire(soundWhenCantHit, Object, "Destructible Cannot hit");
        if (animationComp != null && toPlay.hitNoDamage == null) TavikDebug.DebugLogWarning("Destructible : HitNoDamage animation is not set", this);
        Play(toPlay.hitNoDamage);
        if (attacker == null) return;
        Controller2DFightComponent.ThrowBack(attacker, Transform);
        Controller2DFightComponent.BreakAttackOf(attacker);
    }

    /// Whatever its health is, which stays.
    public void DoDestroy() => Run(Break());

    IEnumerator<Wait> Break()
    {
        if (animationComp != null)
        {
            animationComp.Stop();
            Play(toPlay.destroyed, then: toPlay.destroyedIdle);
            yield return Wait.NextFrame;
        }
        DestroyedEvent?.Invoke();
        SetCollidersActive(false);
        if (!isIdleAnimation && animationComp != null) animationComp.Enabled = false;
        if (!string.IsNullOrEmpty(toSpawnOnDestruct)) FxSpawner.SpawnFx(toSpawnOnDestruct, Transform.Position, PassOnTargets);
        for (int i = 0; enableCollectible && i < collectibleMultiplier; i++) SpawnFx(Breakables.DrawPickup(GlobalParam.GlobalGameParam.lifeManaCollectibleRatio, lifeOnly));
        Audio.Fire(soundOnDestruct, Object, "Destructible Destruct");
        invincible = false;
        yield return Wait.NextFrame;
        yield return Wait.NextFrame;
        if (reallyDestroy) Leave();
    }

    /// An explosion hurts those whom the thing itself would have hurt.
    void PassOnTargets(SceneObject effect)
    {
        if (damageTrigger == null || effect == null || !effect.Get<DamageTrigger>().Is(out var blast)) return;
        (blast.targetType, blast.Owner, blast.lastTeam) = (damageTrigger.targetType, damageTrigger.Owner, damageTrigger.lastTeam);
        blast.ShouldNotHitRootObjects = damageTrigger.ShouldNotHitRootObjects;
    }

    void Leave() => PrefabPool.Release(destroyRoot ? Transform.Root.Object : Object);

    /// Broken long ago: nothing shows or sounds.
    public override void Load()
    {
        if (reallyDestroy)
        {
            Leave();
            return;
        }
        SetCollidersActive(false);
        currentHealth = 0;
        Play(toPlay.destroyedIdle);
    }

    public void SetCollidersActive(bool active)
    {
        foreach (var col in allCols)
            if (col != null && col.Layer != Layers.Art) col.Enabled = active;
        foreach (var receiver in allDestroy)
            if (receiver != null) receiver.Enabled = active;
    }

    public void SpawnFx(string fxName)
    {
        if (!string.IsNullOrEmpty(fxName)) FxSpawner.SpawnFx(fxName, Transform.Position, null);
    }

    void Play(Clip clip, Clip then = null)
    {
        if (animationComp == null) return;
        if (clip != null) animationComp.Play(clip.Name);
        if (then != null) animationComp.PlayQueued(then.Name);
    }
}

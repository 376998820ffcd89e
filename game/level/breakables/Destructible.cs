/// A thing with health that blows and hazards break: a crate, a pot, a wall. Hits reach it through a `DestroyOnCollision`.
public class Destructible : Savable, IFxReferences
{
    /// Stored data uses the numbers, so don't change them.
    public enum DestructibleByType { All = 0, OnlyPellwin = 1, Nobody = 2 }

    /// The clips that the thing plays, found in the clip player by name.
    public class DestructibleToPlay
    {
        public Clip destroyed, destroyedIdle, hit, idle, hitNoDamage;
    }

    public bool reallyDestroy = true;                       // once broken, the object goes back to its pool
    public bool destroyRoot;                                // the whole hierarchy goes back instead, from its topmost object
    public float maxHealth = 1;
    public float autoDestroyAfter = -1;                     // seconds after which it breaks by itself; never if 0 or less
    public ClipPlayer animationComp;
    public DestructibleToPlay toPlay = new();
    public bool isIdleAnimation = true;                     // if off, the clip player stops when the thing breaks
    [FxName] public string toSpawnOnDestruct, toSpawnOnHit, toSpawnWhenCantHit;
    public bool enableCollectible, lifeOnly;
    public int collectibleMultiplier = 1;                   // how many times chance decides whether a pickup drops
    [AudioEvent] public string soundOnDestruct, soundOnHit, soundWhenCantHit;
    public float cooldownFx = 0.5f;                         // seconds after a hit during which further hits show no effect and make no sound
    public DestructibleByType canBeDestroyBy;
    public bool definitiveDestroy;                          // switching it off and on doesn't bring its colliders back

    public event Action DestroyedEvent, ResetEvent;

    public float currentHealth { get; set; }
    public bool invincible { get; set; }
    public bool wasDestroyed => currentHealth <= 0;

    Collider[] allCols = [];
    DestroyOnCollision[] allDestroy = [];
    DamageTrigger damageTrigger;
    Routine countdown;
    float nextHitEffectAt;                                  // game time until which hits show no effect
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

    /// Restores the thing's health but not its colliders. To restore those too, switch the object off and on.
    public void Reset()
    {
        (nextHitEffectAt, currentHealth) = (0, maxHealth);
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
        if (!CanBeBrokenBy(controller))
        {
            ShowNoDamage(controller);
            return;
        }
        currentHealth -= damage;
        if (wasDestroyed) DoDestroy();
        else ShowHit();
    }

    bool CanBeBrokenBy(Custom2DController attacker) =>
        canBeDestroyBy == DestructibleByType.All || canBeDestroyBy == DestructibleByType.OnlyPellwin && Breakables.IsPellwin(attacker);

    void ShowHit()
    {
        if (Clock.Now >= nextHitEffectAt)
        {
            SpawnFx(toSpawnOnHit);
            Audio.Fire(soundOnHit, Object, "Destructible Hit");
            nextHitEffectAt = Clock.Now + cooldownFx;
        }
        Play(toPlay.hit, then: toPlay.idle);
    }

    void ShowNoDamage(Custom2DController attacker)
    {
        SpawnFx(toSpawnWhenCantHit);
        Audio.Fire(soundWhenCantHit, Object, "Destructible Cannot hit");
        if (animationComp != null && toPlay.hitNoDamage == null) TavikDebug.DebugLogWarning("Destructible : HitNoDamage animation is not set", this);
        Play(toPlay.hitNoDamage);
        if (attacker == null) return;
        Controller2DFightComponent.ThrowBack(attacker, Transform);
        Controller2DFightComponent.BreakAttackOf(attacker);
    }

    /// Breaks the thing at any health, and leaves `currentHealth` as it is.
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
        for (int i = 0; enableCollectible && i < collectibleMultiplier; i++) SpawnFx(Breakables.PickRandomDrop(GlobalParam.GlobalGameParam.lifeManaCollectibleRatio, lifeOnly));
        Audio.Fire(soundOnDestruct, Object, "Destructible Destruct");
        invincible = false;
        yield return Wait.NextFrame;
        yield return Wait.NextFrame;
        if (reallyDestroy) Release();
    }

    /// Lets the explosion hurt only the targets that `damageTrigger` can hurt.
    void PassOnTargets(SceneObject effect)
    {
        if (damageTrigger == null || effect == null || !effect.Get<DamageTrigger>().Is(out var blast)) return;
        (blast.targetType, blast.Owner, blast.lastTeam) = (damageTrigger.targetType, damageTrigger.Owner, damageTrigger.lastTeam);
        blast.ShouldNotHitRootObjects = damageTrigger.ShouldNotHitRootObjects;
    }

    void Release() => PrefabPool.Release(destroyRoot ? Transform.Root.Object : Object);

    /// Breaks the thing at once, without an effect or a sound.
    public override void Load()
    {
        if (reallyDestroy)
        {
            Release();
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

/// A living ember: it makes for the nearest hero, or for a target that the level gives it, and bursts when it is beaten.
public partial class LavaMonsterBehavior : CustomBehavior, PrefabPool.IPooled, IFxReferences
{
    /// One of the looks that embers of this kind can have.
    public class SkinProbability
    {
        public string Name = "";
        public int animatorBlendTreeIndex;
        public float probability = 1;
        public float zOffset;
    }

    public float noMovementAfterHitRatio = 5;                   // after a hit, it stands still for this many times the length of the push
    public float minScaleChange = 0.5f, maxScaleChange = 2;     // each ember gets a random size between these, as a multiple of the template's
    public float minSpeedChange = 0.5f, maxSpeedChange = 2;
    public float minAccelerationChange = 1, maxAccelerationChange = 1;
    public Collider myCollider;                                 // off once it is beaten
    public int maxSkinCount = 1;
    public SkinProbability[] skinProbability = [];
    public bool hasHitAnim;
    public string toSpawnOnDeath = "";
    public bool spawnWithYZOffset;
    public float spawnSpeed = 10;                               // how strongly its spawner throws it to the place where it is to land

    public EnemyGroundDead.LumeSpawnType lumeType = EnemyGroundDead.LumeSpawnType.Checkpoint;
    public float dropRatio = 1;                                 // chance that any lights drop
    public int minLumeOnDeath = 1, maxLumeOnDeath = 1, checkpointLumeValue = 1;
    public float powerUpLumeRatio = 0.5f;                       // with `LifeAndMana`: chance that each light appears; it holds power, because embers drop no life

    const float ThrowTime = 10;                                 // seconds for which a force pushes a thrown ember, at speed 1
    const int MostSkins = 10;

    /// The template's values for things that change while an ember is in use.
    readonly record struct Build(float GravityScale, Transform Target, bool TargetsPlayer, Vector3 GraphicsPosition, float Speed);

    Build templateSettings;
    SkinProbability skin;
    float size, speedFactor = 1;                                // its size and speed, as multiples of the template's; the size is 0 until both are chosen
    bool pushed;

    public LavaMonsterFight FightLava { get; private set; }
    public bool KillWhenOffCamera { get; set; }

    public List<string> FxReferences => [toSpawnOnDeath];

    // ---- an ember from its creation to its end, in order

    public override void OnWake()
    {
        base.OnWake();
        templateSettings = new(RigidB2D != null ? RigidB2D.GravityScale : 0, target, targetPlayer, graphics != null ? graphics.Transform.LocalPosition : default, maxSpeed);
        ChooseSkin();
    }

    void ChooseSkin()
    {
        if (skinProbability is not [var first, ..]) return;
        skin = first;
        float drawn = Dice.Shared.Float(), sum = 0;
        foreach (var each in skinProbability)
        {
            if ((sum += each.probability) <= drawn) continue;
            skin = each;
            break;
        }
        ApplySkin();
        Transform.Position += Vector3.UnitZ * skin.zOffset;
    }

    void ApplySkin()
    {
        if (skin is { animatorBlendTreeIndex: not 0 } && Animator != null) Animator.SetFloat("EnemyTypeIndex", skin.animatorBlendTreeIndex);
    }

    public override void OnStart()
    {
        FightLava = Fight as LavaMonsterFight;
        if (FightLava != null) FightLava.OnHit = OnHit;
        size = Dice.Shared.Float(minScaleChange, maxScaleChange);
        Transform.LocalScale *= size;
        effectiveAcceleration = acceleration * Math.Clamp(acceleration * Dice.Shared.Float(minAccelerationChange, maxAccelerationChange), 0, 1 / Clock.Step);
        speedFactor = Dice.Shared.Float(minSpeedChange, maxSpeedChange);
        maxSpeed *= speedFactor;
    }

    /// Makes an ember like new when it comes out of the pool again.
    public void OnInstantiate()
    {
        if (size > 0) Transform.LocalScale *= size;             // the pool has given it the template's size again
        if (skin is not null) Transform.Position += Vector3.UnitZ * skin.zOffset;
        ApplySkin();
        SetPlayerAlly(false);
        (target, targetPlayer, overrideTarget, maxSpeed) = (templateSettings.Target, templateSettings.TargetsPlayer, null, templateSettings.Speed * speedFactor);
        StandStill();
        (noMovement, swims, isSentToPlace, IsDead, KillWhenOffCamera) = (false, false, false, false, true);
        CancelCalls(nameof(MovementAgain));
        if (RigidB2D != null) (RigidB2D.GravityScale, RigidB2D.AngularVelocity, RigidB2D.Angle) = (templateSettings.GravityScale, 0, 0);
        if (HealthManager != null) HealthManager.SetFullLife();
        if (myCollider != null) myCollider.Enabled = true;
        if (Fight != null) Fight.SetCanApplyDamage();
        EventManager.SendMessage(Object, CustomMessage.EnemySpawned);
    }

    public void OnRelease() { }

    /// Throws the ember to `spawnTarget`. Without a target, the ember stays where it was put.
    public override void InitSpawning(Vector3 spawnTarget, float speed, bool spawnWithoutCollider, EnemySpawnerActivable.EnemiesModifiers modifier,
        SpawnEnemies.EnemyModifiers modifiers, bool skipSpawning, EnemiesPropertiesPreset preset)
    {
        bool isThrown = speed > 0 && !Same(spawnTarget, Vector3.Zero);
        float depth = spawnWithYZOffset ? PickDepth() : 0;
        var start = Transform.Position;
        Transform.Position = start with { Z = (isThrown ? spawnTarget.Z : start.Z) + depth };
        if (isThrown) Run(TavikAnimation.ApplyForce(RigidB2D, (spawnTarget - start).Flat() * spawnSpeed * speed, ThrowTime / speed));
    }

    // Picks a random depth. Embers that are farther back are also shown higher up.
    float PickDepth()
    {
        var tuning = GlobalGameParam.singleton;
        float most = tuning.maxZRandomEnemies, depth = Dice.Shared.Float(-most, most);
        if (graphics != null && most > 0)
            graphics.Transform.LocalPosition = templateSettings.GraphicsPosition + new Vector3(0, Sign(depth) * tuning.maxYRandomEnemies * MathF.Abs(depth) / most, 0);
        return depth;
    }

    /// Called by the ember's fight component, a frame after each hit.
    public void OnHit()
    {
        string own = Fight != null ? Fight.overrideReceiveHitFx : "";
        FxSpawner.SpawnFx(own is null or "" or "None" ? GlobalFxReferences.Current.hitByPlayerFx : own, GetPosition(), null);
        if (IsDead) return;
        Rest(hitForceDuration * noMovementAfterHitRatio);
        if (hasHitAnim) AnimatorPlay("Hit");
    }

    /// Makes the ember stand still for the given seconds.
    public void Rest(float seconds)
    {
        StandStill();
        noMovement = true;
        CancelCalls(nameof(MovementAgain));
        CallLater(nameof(MovementAgain), seconds);
    }

    public void MovementAgain() => noMovement = false;

    void StandStill()
    {
        currentSpeed = 0;
        if (RigidB2D != null) RigidB2D.Velocity = Vector2.Zero;
    }

    public override void Death(SceneObject killer)
    {
        if (IsDead) return;
        IsDead = true;
        if (RigidB2D != null) (RigidB2D.GravityScale, RigidB2D.Velocity) = (0, Vector2.Zero);
        if (myCollider != null) myCollider.Enabled = false;
        var scale = Transform.LocalScale;
        FxSpawner.SpawnFx(toSpawnOnDeath, GetPosition() with { Z = Transform.Position.Z }, GetRotation(), shown => shown.Transform.LocalScale = scale);
        EventManager.SendMessage(Object, CustomMessage.EnemyUnspawned);
        SetPlayerAlly(false);
        new LumeDrop(lumeType, dropRatio, minLumeOnDeath, maxLumeOnDeath, checkpointLumeValue, powerUpLumeRatio) { DropsOnlyPower = true }.DropFrom(this, killer);
        AnimatorPlay("Death");
        PrefabPool.Release(Object);
    }

    public override void OnDestroyed() => SetPlayerAlly(false);

    /// Called by editing tools, to keep the table of skins in order.
    public void OnValidate()
    {
        maxSkinCount = Math.Clamp(maxSkinCount, 1, MostSkins);
        var skins = new SkinProbability[maxSkinCount];
        for (int i = 0; i < skins.Length; i++)
        {
            skins[i] = i < skinProbability.Length && skinProbability[i] is { } known ? known : new();
            skins[i].animatorBlendTreeIndex = i;
        }
        float sum = skins.Sum(static each => each.probability);
        foreach (var each in skins) each.probability /= sum == 0 ? 1 : sum;
        skinProbability = skins;
    }

    // ---- how others treat it

    public override bool KillWhenOffCam() => KillWhenOffCamera;
    public override void SetPushed(bool isPushed, Transform origin, bool disable) => pushed = isPushed;
    public override bool IsPushed() => pushed;
    public override float GetSpriteDirection() => Sign(Transform.LocalScale.X);
    public override void FlipCharacter(bool force) => FlipScale();
    public override bool CanBounce() => true;
    public override bool GetIsGrounded() => false;
    public override bool GetIsPlayer() => false;
    public override bool GetIsControllable() => false;
    public override bool GetIsControlled() => false;
    public override void OnScaleChange(Vector3 change) { }
}

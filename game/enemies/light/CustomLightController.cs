/// A simple creature: forces move its body, its image is mirrored when it turns, and states of its own do everything else.
public class CustomLightController : CustomBehavior, PrefabPool.IPooled
{
    const float LongestTurn = 1;                                // seconds after which a turn counts as over: a hit may cut off the clip that ends it

    public string animatorStateToPlayOnHit = "";
    public PixelShaderPresets pixelShaderPresetsComponent;      // if empty, the one on a child object is used

    /// Game time at which it began to turn; 0 while it doesn't.
    public float PerformUturn { get; set; }

    bool IsTurning => PerformUturn > 0 && Clock.Now - PerformUturn < LongestTurn;

    public override void OnWake()
    {
        base.OnWake();
        if (stateMachine == null) stateMachine = Get<StateMachine>();
    }

    public virtual void OnInstantiate() => ResetAll();

    public virtual void OnRelease() => EventManager.SendMessage(Object, CustomMessage.EnemyUnspawned);

    /// Makes the creature like new when it comes out of the pool.
    public virtual void ResetAll()
    {
        if (pixelShaderPresetsComponent == null) pixelShaderPresetsComponent = GetBelow<PixelShaderPresets>();
        if (pixelShaderPresetsComponent != null) pixelShaderPresetsComponent.ResetToDefault();
        (IsDead, PerformUturn) = (false, 0);
        OnWake();
        if (RigidB2D != null) (RigidB2D.Velocity, RigidB2D.AngularVelocity) = (Vector2.Zero, 0);
        if (Animator != null) Animator.Enabled = true;
        if (stateMachine != null)
        {
            stateMachine.ResetStateMachine();
            stateMachine.StartStateMachine();
        }
        if (HealthManager != null) HealthManager.SetFullLife();
        if (Fight != null) Fight.SetCanApplyDamage();
        EventManager.SendMessage(Object, CustomMessage.EnemySpawned);
    }

    public override void Death(SceneObject killer)
    {
        if (IsDead) return;
        IsDead = true;
        if (stateMachine != null) stateMachine.TransitionTo(StateNames.Dead, killer);
    }

    /// Turns to a point, unless it is already turning.
    public void MeshDirectionChoose(Vector2 target)
    {
        if (IsTurning || GetSpriteDirection() == Sign(target.X - GetRigidPosition().X)) return;
        if (Animator == null)
        {
            FlipCharacter(false);
            return;
        }
        AnimatorPlay("Uturn");
        PerformUturn = Clock.Now;
    }

    /// Called at the end of the turning clip.
    public override void FlipCharacter(bool force)
    {
        FlipScale();
        PerformUturn = 0;
    }

    public override float GetSpriteDirection() => Sign(transformLock.LocalScale.X);
    public override void AddForceToRigidBody(Vector2 force, bool fromExternal) => RigidB2D.AddForce(force);

    public override bool GetIsGrounded() => false;
    public override bool CanBounce() => false;
    public override bool IsPushed() => false;
    public override bool GetIsPlayer() => false;
    public override bool GetIsControllable() => false;
    public override bool GetIsControlled() => false;

    // Nothing to do here: the creature appears at once, and isn't affected by wind or changes of size.
    public override void InitSpawning(Vector3 spawnTarget, float speed, bool spawnWithoutCollider, EnemySpawnerActivable.EnemiesModifiers modifier,
        SpawnEnemies.EnemyModifiers modifiers, bool skipSpawning, EnemiesPropertiesPreset preset)
    { }
    public override void SetPushed(bool isPushed, Transform origin, bool disable) { }
    public override void OnScaleChange(Vector3 change) { }
}

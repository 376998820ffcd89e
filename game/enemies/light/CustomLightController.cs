/// A simple creature: it has a body that forces move, a picture that turns round, and states of its own for all else.
public class CustomLightController : CustomBehavior, PrefabPool.IPooled
{
    const float LongestTurn = 1;                                // seconds: a hit cuts the clip off that would end it

    public string animatorStateToPlayOnHit = "";
    public PixelShaderPresets pixelShaderPresetsComponent;      // found below it when left empty

    /// When it began to turn; 0 while it doesn't.
    public float PerformUturn { get; set; }

    bool IsTurning => PerformUturn > 0 && Clock.Now - PerformUturn < LongestTurn;

    public override void OnWake()
    {
        base.OnWake();
        if (stateMachine == null) stateMachine = Get<StateMachine>();
    }

    public virtual void OnInstantiate() => ResetAll();

    public virtual void OnRelease() => EventManager.SendMessage(Object, CustomMessage.EnemyUnspawned);

    /// A new life begins.
    public virtual void ResetAll()
    {
        if (pixelShaderPresetsComponent == null) pixelShaderPresetsComponent = GetBelow<PixelShaderPresets>();
        if (pixelShaderPresetsComponent != null) pixelShaderPresetsComponent.ResetToDefault();
        (IsDead, PerformUturn) = (false, 0);
        OnWake();
        if (RigidB2D != null) (RigidB2D.Velocity, RigidB2D.Spin) = (Vector2.Zero, 0);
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

    /// Toward a point. One that is turning already isn't asked twice.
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

    /// The clip of a turn ends with it.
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

    // It is there at once, and winds and sizes leave it as it is.
    public override void InitSpawning(Vector3 spawnTarget, float speed, bool spawnWithoutCollider, EnemySpawnerActivable.EnemiesModifiers modifier,
        SpawnEnemies.EnemyModifiers modifiers, bool skipSpawning, EnemiesPropertiesPreset preset)
    { }
    public override void SetPushed(bool isPushed, Transform origin, bool disable) { }
    public override void OnScaleChange(Vector3 change) { }
}

// The life of an enemy, in order: from coming out of the pool to going back. Each time it is switched on, it is like new.
public partial class AI2DController
{
    const string Muzzle = "Bone_Projectile";

    /// Values of the body that a state may change until it ends.
    readonly record struct Build(float Mass, float Drag, float AngularDrag, float GravityScale, bool IsKinematic, Freeze Frozen, bool HandlesSlopes, bool AlignsToGround);

    CustomAnimator.CustomBoneFloat projectileAttackBone;
    Build? initialSettings;
    Action updateTurnParameter;

    public override void OnEnabled()
    {
        base.OnEnabled();
        ResetAll();
    }

    public override void OnInstantiate() { }

    public override void ResetAll()
    {
        UndoSpawning();                                         // first, because the resets below need the template's values
        RestoreInitialSettings();
        ForgetTargets();
        if (FightE.Is(out var fight)) fight.ResetFight();
        if (Animator != null) StopClips();
        base.ResetAll();
        if (HealthManager != null && HealthManager.controller != null)
        {
            HealthManager.ComputeMaxHealth(PlayerNetSpawner.GetHardWarePlayerCount());
            HealthManager.SetFullLife();
        }
        if (Animator != null) ResetAnimator();
        if (AnimationEventHandler != null) AnimationEventHandler.SetCannotMoveTavikBox();
        EnableAllPhysCol(true);                                 // the colliders may have been off while the enemy was hidden or carried
        KillWhenOffCamera = true;
        EnableCollidersBoneFollowers(false);
        EventManager.SendMessage(Object, CustomMessage.EnemySpawned);
    }

    // An enemy that is removed in the middle of a state never gets that state's `Exit`.
    void RestoreInitialSettings()
    {
        var body = RigidB2D;
        if (body == null) return;
        var made = initialSettings ??= new(body.Mass, body.Drag, body.AngularDrag, body.GravityScale, body.IsKinematic, body.Frozen, handleSlopes, alignToGround);
        (body.Mass, body.Drag, body.AngularDrag, body.GravityScale) = (made.Mass, made.Drag, made.AngularDrag, made.GravityScale);
        (body.IsKinematic, body.Frozen, handleSlopes, alignToGround) = (made.IsKinematic, made.Frozen, made.HandlesSlopes, made.AlignsToGround);
        (body.Velocity, body.AngularVelocity) = (Vector2.Zero, 0);
        if (thrownCollider != null) thrownCollider.Active = false;
    }

    public override Freeze AlwaysFrozen => initialSettings?.Frozen ?? base.AlwaysFrozen;

    // Without this, an animator that was only switched off would carry on with the attack or turn that it was playing when the enemy was removed.
    void StopClips()
    {
        for (int i = 0; i < Animator.Parameters.Count; i++)
            if (Animator.Parameters[i].type == ParameterType.Trigger) Animator.ResetTrigger(Animator.Parameters[i].name);
        SetAnimatorSpeed(1);
        Animator.Play("Idle");
        CurrentStateInfo = StateInfo.None;
    }

    void ResetAnimator()
    {
        foreach (var child in Animator.Transform) child.Object.Active = true;
        Animator.SetBool(AnimToHashCode.isGrounded, AlwaysGrounded || IsGrounded);
        Animator.SetBool(AnimToHashCode.isJumping, IsJumping);
        if (TavikAnimation.HasParameter(Animator, Animator.Parameters, "NoUturn")) TavikUtility.RunAfter(updateTurnParameter ??= UpdateTurnParameter, 1);
    }

    // Enemies that walk on walls and ceilings have no turning clip.
    void UpdateTurnParameter()
    {
        if (Animator != null) Animator.SetBool("NoUturn", maxSlopeAngle > 180);
    }

    public override void OnStart()
    {
        base.OnStart();
        projectileAttackBone = GetBone(Muzzle);
        if (Animator == null) TavikDebug.DebugLog("Cannot find animator in AIEnemyController");
        else if (hasJumpAnticipationAnim) Animator.SetBool("JumpAnticipation", true);
        (AlreadySpawnedEnemies, TimeSinceLastSpawning) = (false, 0);
        if (characterCollider) ApplyCharacterCollision();
    }

    public override void UpdateAnimationParameters()
    {
        base.UpdateAnimationParameters();
        if (Animator == null || !updateAi2dAnimatorParameters) return;
        Animator.SetFloat("DesiredSpeedX", enableInputs || AlwaysUpdateDesiredSpeedX ? DesiredSpeedX : 0);
        Animator.SetFloat("BackwardWalk", BackwardWalk ? -1 : 0);
    }

    public override void ResetSkeletonPose()
    {
        if (canResetSkeleton) base.ResetSkeletonPose();
    }

    /// Returns the point where the enemy's shots begin.
    public Vector3 GetProjectileAttackBonePosition()
    {
        var offset = enemyFight.projectileSpawnOffset;
        if (customAnimator != null && customAnimator.TryGetBoneData(Muzzle, out projectileAttackBone)) return GetBonePosition(projectileAttackBone, 1) + offset;
        return (graphics != null ? graphics.Transform : Transform).Position + new Vector3(offset.X * GetSpriteDirection(), offset.Y, 0);
    }

    /// The rotation that the bone had when its position was last asked for.
    public Quaternion GetProjectileAttackBoneRotation() => Angles.PlaneRotation(projectileAttackBone.rotation);

    public override void OnReceiveDamage(float attackValue) => FireOnReceiveHitEvent();

    public void Death() => Death(null);
    public void DestroySelf() => TavikGameObject.Destroy(Object);
    public void EffectiveDestroySelf() => PrefabPool.Release(Object);

    public override void BeforeRelease()
    {
        if (stateMachine is ControlledStateMachine steered) steered.RemoveRider();      // first of all, because the rider needs the enemy's position and the things attached to it
        PlayerNetSpawner.RemoveControllableBody(this);
        base.BeforeRelease();
        EventManager.SendMessage(Object, CustomMessage.EnemyUnspawned);
    }
}

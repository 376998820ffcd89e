// Characters are reused from the pool. Whatever has changed during one use is put back before the next.
public partial class Custom2DController
{
    /// Prepares the character for its return to the pool. Its animator is kept apart from it there.
    public virtual void BeforeRelease()
    {
        CancelCalls();
        EndBonusGraphics();
        if (stateMachine != null) stateMachine.EndAllListening();
        if (Get<HealthManager>().Is(out var own)) HealthManager = own;      // a hero's child form used the hero's `HealthManager`, and now gets its own back
        ResetScale();
        SetAnimatorSpeed(0);
        if (customAnimator != null) customAnimator.Enabled = false;
        EventManager.SendMessage(this, CustomMessage.RemoveFromAllRegisterController);
        lastGround = null;
        if (groundCollidingEnumerator != null) groundCollidingEnumerator.Clear();      // because a character that is switched off doesn't notice when a contact ends
        ReleaseAttachedEffects();
        if (RelatedGameObjectOnly != null) RelatedGameObjectOnly.Active = false;
        if (Animator != null) DetachAnimator();
        HideAll(false);
        if (Animator != null) SwitchChildren(Animator.Object, false);
        if (customAnimator == null) return;
        customAnimator.ClearMesh();
        customAnimator.RemoveAnimChangeHandlers();
    }

    public void ReleaseAttachedEffects()
    {
        if (AnimationEventHandler == null || AnimationEventHandler.attachedFxAnimators is not { } effects) return;
        foreach (var effect in effects)
            if (effect != null) PrefabPool.Release(effect.Object);
    }

    void DetachAnimator()
    {
        Animator.Enabled = false;
        PlayerNetSpawner.disabledAnimators[Object] = Animator;
        if (PlayerNetSpawner.disabledAnimatorsHandler.Is(out var holder)) Animator.Transform.SetParent(holder.Transform, keepWorld: false);
    }

    void ReattachAnimator()
    {
        if (PlayerNetSpawner.disabledAnimators.Remove(Object, out var parked) && parked != null) parked.Transform.SetParent(Transform, keepWorld: false);
    }

    /// Makes a character from the pool as good as new: nothing is left of its last use.
    public virtual void ResetAll()
    {
        ReattachAnimator();
        ResetParameters(Animator);                              // first, because waking and the first state set some of them
        IsDead = false;
        ResetUniquePlayerPrefabId();
        ResetWillNeverMove();
        OnWake();
        OnStart();
        if (stateMachine != null)
        {
            stateMachine.ResetStateMachine();
            stateMachine.StartStateMachine();
        }
        ShowAll();
        ResetBehavior(false, false, false);
        ResetSkeletonPose();
        ResetForceToRigidBody();
        ResetAppearance();
        ResetMoves();
        ResetAllBonuses();
        ForceShadowHidden(false);
        RecheckWalls();
        ResetScale();
        if (pixelShaderPresetsComponent != null) pixelShaderPresetsComponent.ResetToDefault();
        if (nearCliffCheck != null) nearCliffCheck.Clear();
        if (inputHandler != null) inputHandler.ResetAllDisabledInput();
        ResetModifiedProperties();
        RestoreLayers();
        if (!float.IsNaN(initialCustomGravity)) customGravity = initialCustomGravity;
        ResetGravityInertia();
        if (RelatedGameObjectOnly != null) RelatedGameObjectOnly.Active = true;
        TavikUtility.RunAfterOneFrame(applyColorLater ??= () => ApplyIDColor());
    }
    Action applyColorLater;

    void ResetAppearance()
    {
        ReinitOverrideAnim(null);
        Invisible = false;
        if (Animator != null) Animator.Enabled = true;
        if (customAnimator != null) customAnimator.Enabled = true;
        SetAnimatorSpeed(1);
        oldAnimatorSpeed = 1;
    }

    void ResetMoves()
    {
        IsJumping = Slide = gliding = Ejected = false;
        jumpIndex = 0;
        chargedJumpRatio = AllJumpRatio = forceMultiplier = 1;
        EnableGroundCheck();
        DisabledGravity = NoGravityNextFrame = Frozen = addForceExternal = false;
        damageReceiverBlockedChanges = false;
        SetToNormalGround();
        NoUturnTime = NoCanFlipTime = CanJumpCd = glidingCD = freezeCd = 0;
        if (Fight2D.Is(out var fight)) fight.CanAttack = true;
        RigidB2D.Kind = BodyKind.Dynamic;
        RigidB2D.Frozen = AlwaysFrozen;
    }

    /// Which movements of its body are always blocked, even when nothing holds it.
    public virtual Freeze AlwaysFrozen => Freeze.Rotation;

    /// Gives the character back to its player, standing still.
    public void ResetBehavior(bool goOutOfTransform, bool changeState, bool resetPhysicCols)
    {
        if (this == null || RigidB2D == null) return;
        UnblockAllInputs();
        if (changeState && stateMachine != null) stateMachine.TransitionTo(StateNames.NormalMovement);
        TavikUtility.RunAfter(lookForGroundLater ??= () => { if (this != null) CheckGroundCheckOnce(); }, Clock.Delta);
        RigidB2D.Velocity = Vector2.Zero;
        (platformJumpedFrom, heldSlope, wedgedAt, timeWedged) = (null, null, default, 0);
        ResetGravityInertia();
        ResetSkeletonSlotToSetupPose();
        RemoveAllWind();
        if (resetPhysicCols && PhysicColComp.Length > 0)
        {
            PhysicColComp[0].Enabled = false;
            PhysicColComp[0].Enabled = true;
        }
        if (goOutOfTransform) GoOutOfTransformation();
    }
    Action lookForGroundLater;
}

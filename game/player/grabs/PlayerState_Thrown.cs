using static ChangeTransformRigidbodyRandom;

/// A friend has thrown the hero. He flies until he lands, bumps into something or is hit. Late in a long flight he can act again.
public class PlayerState_Thrown : PlayerState
{
    const float MIN_TIME_ENABLE_GROUNDCHECK = 0.25f, PushTime = 0.1f;      // seconds

    public float attackValue = 1;
    public Vector2 forceValue;
    public float impulseForceRatio = 1;
    public float minDelayBeforeActionOnCol = 0.5f;              // seconds before bumping into something can end the flight

    Vector2 direction;
    (float gravity, bool aligns)? own;                          // the hero's own values, kept while he flies
    ChangeRigidbody2DValues localRigidBodyChanges;
    CollisionAction leaveOnCol;
    bool needToResetStickForNewDash;
    bool isFalling;

    /// A reset doesn't call `Exit`, so the hero's own weight and drag are restored here, too.
    public override void Init()
    {
        base.Init();
        direction = Vector2.Zero;
        RestorePhysics();
    }

    public override void GetTransitionParam(object param)
    {
        if (param is Vector2 way) direction = way;
    }

    public override void Enter()
    {
        controller.SetIsGrounded(false);
        Show("Thrown", true);
        controller.AnimatorCrossFade("Grabbed_Thrown", 0.1f);
        if (controller.Animator != null) controller.Animator.SetFloat("HitDirection", -1);
        if (GlobalGameplayManager.singleton.Is(out var manager) && manager.adventureBehavior != null) manager.adventureBehavior.SetIsThrow(true);
        needToResetStickForNewDash = true;
        isFalling = false;

        var fight = controller.Fight2D;
        fight.SetCurrentAttackValue(attackValue);
        fight.SetCurrentForceValue(forceValue);
        fight.AttackColliderOff();
        fight.canBeGrabbed = false;

        Launch();
        leaveOnCol = controller.physicCol.Object.GetOrAdd<CollisionAction>();
        leaveOnCol.Init(_ => Land(), null, minDelayBeforeActionOnCol, false, LayerMask.None);
        Listen(CustomMessage.PlayerHit, OnHit);
        base.Enter();
    }

    // In flight the hero has the weight and drag of a thrown thing, not his own.
    void Launch()
    {
        var tuning = GlobalGameParam.singleton;
        own = (controller.customGravity, controller.alignToGround);
        (controller.customGravity, controller.alignToGround, controller.IsJumping) = (0, false, false);
        controller.EnableCharacterCollider(false);
        controller.DisableGroundCheck();
        controller.Ejected = true;
        localRigidBodyChanges = tuning.changeRigidbody2DValuesInThrownState is { } changes ? new(changes) : new();
        localRigidBodyChanges.ApplyChanges(controller.RigidB2D);
        controller.Run(TavikAnimation.ApplyForce(controller.RigidB2D, direction * (impulseForceRatio * tuning.thrownBaseForce * controller.RigidB2D.Mass), PushTime));
        controller.EnableAllPhysCol(true);
    }

    public override void UpdateState()
    {
        bool isAway = timeSinceInState > MIN_TIME_ENABLE_GROUNDCHECK;
        if (isAway) FeelForGround();
        if (CanAct && TryStartAction()) return;
        if (isAway && !controller.Ejected || IsCaughtByLight()) Land();
        base.UpdateState();
    }

    // In the underworld, a hero who falls into a pond hangs from his light, and would never land.
    bool IsCaughtByLight()
    {
        bool fell = isFalling;
        isFalling = controller.RigidB2D.Velocity.Y < 0;
        return fell && !isFalling && controller.underworldSoul != null;
    }

    bool CanAct => timeSinceInState >= GlobalGameParam.singleton.timeBeforeBeingAbleToPerformActions
        && !PauseManager.IsTimePaused && controller.EnableInputs && !controller.LastHitWasStun;

    bool TryStartAction()
    {
        if (IsPressed(InputType.jump) && HasJumpLeft && PerformPressedJump()) GoTo(StateNames.NormalMovement);
        else if (IsPressed(InputType.attack)) controller.FightP.PerformAttack(false, false, false);
        else if (IsPressed(InputType.heavyAttack)) controller.FightP.PerformAttack(false, true, false);
        else return TryDash();
        return true;
    }

    bool TryDash()
    {
        needToResetStickForNewDash &= !IsDashReleased;
        if (needToResetStickForNewDash || !WantsDash) return false;
        GoTo(StateNames.Dash);
        return true;
    }

    void FeelForGround()
    {
        if (controller.GroundCheckCollider == null || controller.GroundCheckCollider.Enabled) return;
        controller.EnableGroundCheck();
        controller.CheckGroundCheckOnce();
    }

    void Land()
    {
        if (isActive && !controller.IsDead) GoTo(StateNames.NormalMovement);
    }

    void OnHit(object hit)
    {
        if (hit is FightComponent.HitInfo info && info.victim == controller.Object) Land();
    }

    public override void FixedUpdatePlayerIAState()
    {
        controller.playerAI.NormalAIBehavior(true);
        base.FixedUpdatePlayerIAState();
    }

    public override void Exit()
    {
        Show("Thrown", false);
        controller.Fight2D.canBeGrabbed = true;
        RestorePhysics();
        controller.EnableCharacterColliderWhenClear(0);
        FeelForGround();
        base.Exit();
    }

    void RestorePhysics()
    {
        if (own is not { } before) return;
        (controller.customGravity, controller.alignToGround) = before;
        localRigidBodyChanges.RevertLastChanges(controller.RigidB2D);
        if (leaveOnCol != null) EngineObject.Destroy(leaveOnCol);
        (own, localRigidBodyChanges, leaveOnCol) = (null, null, null);
    }
}

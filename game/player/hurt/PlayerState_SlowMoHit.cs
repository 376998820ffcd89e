/// The hero hangs in the air beside a thing that he is about to hit, while his player aims.
public class PlayerState_SlowMoHit : PlayerState
{
    /// <summary>
    /// Without gravity and with this much drag, whatever speed he brings dies away and he stays
    /// hanging.
    /// </summary>
    const float newGrav = 0, newDrag = 30;

    SlowMotionHittableObject slowMoObject;
    (float gravity, float drag, bool aligns)? own;              // the hero's values before he hung in the air; he gets them back afterwards
    float angle;                                                // degrees; 90 is straight up
    KeyboardAiming keyAiming;

    /// A reset doesn't call `Exit`, so the hero's own gravity and drag are restored here, too.
    public override void Init()
    {
        base.Init();
        RestorePhysics();
    }

    public override void GetTransitionParam(object param)
    {
        base.GetTransitionParam(param);
        // A parameter of another type leaves the earlier thing in place. If there is none, or it
        // is gone, `UpdateState` lets him go.
        if (param is SlowMotionHittableObject thing) slowMoObject = thing;
    }

    public override bool CanExitState(string nextStateTag) => nextStateTag != StateNames.Stun && base.CanExitState(nextStateTag);

    public override void Enter()
    {
        // Saved only if nothing is saved yet. If he enters again without `Exit`, the values at
        // hand are the hanging ones (gravity 0, drag 30, no aligning), and saving those would make
        // them his own for good.
        own ??= (controller.customGravity, controller.RigidB2D.Drag, controller.alignToGround);
        (controller.customGravity, controller.RigidB2D.Drag, controller.alignToGround) = (newGrav, newDrag, false);
        controller.Fight.AttackColliderOff();
        (angle, keyAiming) = (controller.Facing > 0 ? 0 : 180, default);
        controller.FreezeAnimation(false);
        controller.Frozen = true;
        MobileSpecialInputHandler.ApplyAimMode(controller, MobileInputParam.OverrideStickParam.ActionType.SlowMoAim);
        base.Enter();
    }

    public override void UpdateState()
    {
        if (slowMoObject == null)
        {
            GoTo(StateNames.NormalMovement);
            return;
        }
        // The angle is kept relative to the hero's own footing, so the stick is mirrored here when
        // he stands upside down, and the angle is mirrored back wherever it meets the world. With
        // `Up.Y` at -1, an angle of 90 becomes -90.
        angle = keyAiming.TurnAim(angle, controller, Footing.Up.Y * Inputs.data.vertical, Inputs.data.horizontal);
        // The arrow's zero is straight up: an angle of 90 with `Up.Y` at 1 gives it 0.
        if (slowMoObject.arrow != null) slowMoObject.arrow.Angle = angle * Footing.Up.Y - 90;
        bool listens = !controller.IsDead && !PauseManager.IsTimePaused && controller.EnableInputs && !controller.LastHitWasStun;
        // Once an action has started, the base update is skipped, because he may already be in
        // another state.
        if (!listens || !TryStartAction()) base.UpdateState();
    }

    bool TryStartAction()
    {
        // Asked before any action, because leaving the state calls `Remove` for him on the thing.
        // No entry for him counts as not having flown.
        bool flew = slowMoObject.GetPlayersToSlow(controller) is { wasInFlyMode: true };
        // One action a frame, and the first match wins: attack, heavy attack, jump, dash. Whoever
        // came flying can't jump from here.
        if (IsPressed(InputType.attack)) Hit(heavy: false, flew);
        else if (controller.FightP.CanPerformHeavyAttack()) Hit(heavy: true, flew);
        else if (!flew && IsPressed(InputType.jump) && (HasJumpLeft || controller.WallFront || controller.WallBack))
        {
            controller.PerformJump(Quaternion.Identity);
            GoTo(StateNames.NormalMovement);
        }
        else if (WantsDash) GoTo(StateNames.Dash);
        else return false;
        return true;
    }

    void Hit(bool heavy, bool flew)
    {
        // The thing gets its direction before any change of state, while he still hangs on it.
        slowMoObject.HitDirection(Angles.ToDirection(angle * Footing.Up.Y));
        // Under this rule, a hero who came flying goes straight back to flying, and no attack is
        // performed.
        if (flew && IsRuleActive(SpecialRules.RuleType.AlwaysFlyMode)) GoTo(StateNames.FlyMode);
        else if (!controller.FightP.PerformAttack(false, heavy, true) && isActive) GoTo(StateNames.NormalMovement);      // or he would keep hanging in the air
    }

    public override void Exit()
    {
        if (slowMoObject != null) slowMoObject.Remove(controller, true);
        RestorePhysics();
        controller.SetAnimatorSpeed(1);
        controller.Frozen = false;
        base.Exit();
    }

    void RestorePhysics()
    {
        // `Init` and `Exit` both come here. Clearing the saved values makes a second call do
        // nothing and lets the next `Enter` save afresh.
        if (own is not { } before) return;
        own = null;
        (controller.customGravity, controller.RigidB2D.Drag, controller.alignToGround) = before;
        MobileSpecialInputHandler.ApplyAimMode(controller, MobileInputParam.OverrideStickParam.ActionType.Normal);
    }
}

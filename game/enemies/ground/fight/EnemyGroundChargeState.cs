/// An enemy winds up and runs straight ahead, hurting everybody in its way, until it tires or meets a wall.
public class EnemyGroundChargeState : EnemyState
{
    const float targetDist = 20;                                // units ahead of the enemy at which its goal always lies
    const float MostWaitForClip = 1;                            // seconds
    const float BlockedSpeed = 3, BlockedCheckDelay = 0.4f;     // an enemy slower than this many units a second is blocked; seconds of charging before that is checked

    public float maxTimeInCharge = 3;                           // seconds
    public float runSpeedRatio = 5;
    public MinMaxRange rangeEnterLoopAnim = new();              // seconds of winding up
    public bool skipPreCharge;
    public int attackSetIndex, attackIndex;
    public string enterChargeLoop = "EnterChargeLoop", enterChargeAttack = "EnterChargeAttack", chargeAttackLoop = "ChargeAttackLoop", exitChargeAttack = "ExitChargeAttack";

    float windUpTimeLeft, timeSinceCharging;                    // seconds
    bool charging;

    public override bool IsStrike => true;

    public override void Enter()
    {
        Fight.AttackColliderOff();
        controller.StandStill();
        (Fight.isInterruptible, controller.CanChooseToMove) = (false, true);
        controller.SetRun(true);
        controller.runSpeed *= runSpeedRatio;
        (windUpTimeLeft, timeSinceCharging, charging) = (rangeEnterLoopAnim.GetRandomValue(), 0, skipPreCharge);
        Fight.ChooseAttack(attackIndex, attackSetIndex, false);
        controller.AnimatorCrossFade(skipPreCharge ? chargeAttackLoop : enterChargeLoop, 0.05f);
        base.Enter();
    }

    public override void UpdateState()
    {
        if (!charging) WindUp();
        else if (IsPlaying(chargeAttackLoop)) Rush();
        if (!isActive) return;
        bool isShown = IsPlaying(enterChargeLoop) || IsPlaying(enterChargeAttack) || IsPlaying(chargeAttackLoop) || IsPlaying(exitChargeAttack);
        if (timeSinceInState > MostWaitForClip && !isShown) GoTo(StateNames.AfterAttack);
        else base.UpdateState();
    }

    void WindUp()
    {
        if (IsPlaying(enterChargeLoop) && (windUpTimeLeft -= Clock.Delta) < 0) controller.AnimatorPlay(enterChargeAttack);
        if (!IsPlaying(enterChargeAttack) || ClipProgress < 0.9f) return;
        charging = true;
        controller.AnimatorPlay(chargeAttackLoop);
    }

    void Rush()
    {
        timeSinceCharging += Clock.Delta;
        if (controller.WallFront || IsBlocked) GoTo(StateNames.chargeStun);
        else if (timeSinceCharging > maxTimeInCharge)
        {
            controller.AnimatorCrossFade(exitChargeAttack, 0.1f);
            GoTo(StateNames.AfterAttack);
        }
    }

    // Whether something that the wall checks don't see, such as a rope, stops the enemy.
    bool IsBlocked => timeSinceCharging > BlockedCheckDelay && !controller.Frozen && MathF.Abs(Body.Velocity.X) < BlockedSpeed;

    public override void FixedUpdateState()
    {
        if (IsPlaying(chargeAttackLoop))
        {
            if (!controller.Frozen) Fight.AttackColliderOn(false, false);
            controller.SetTarget(Position + new Vector2(targetDist * controller.GetSpriteDirection(), 0));
            controller.NormalMovement(LayerGround, 1, -1);
        }
        base.FixedUpdateState();
    }

    public override void ReceiveMessage(Enum enumValue, object value) => ShootIfAsked(enumValue, value);

    public override bool CanExitState(string nextStateTag) => nextStateTag != StateNames.Stun && base.CanExitState(nextStateTag);

    public override void Exit()
    {
        Fight.isInterruptible = true;
        controller.ResetTarget();
        controller.runSpeed /= runSpeedRatio;
        Fight.EndStrike();
        base.Exit();
    }
}

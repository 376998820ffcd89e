/// A blow stops the enemy's pose and body for a moment. A strong stun also tints the enemy, and lasts its full time even if the clip of the hit ends sooner.
public class EnemyStun : EnemyState
{
    const float MAX_TIME_NOT_HIT_ANIM = 0.25f;                  // seconds
    const float PRIO_PRESET_CHANGE = 2;

    public bool delayVelocityAtEndOfStun = true;                // the enemy's body stops during the stun, and flies on afterwards
    [RaskoToTavikLib.StateName] public string defaultOutState = StateNames.AfterAttack;

    float animDuration, physicDuration;                         // seconds left
    bool leaveStateIfNotInHitAnim, delayCanApplyDamage, cannotDefend;
    string shaderPresetToApply, shownPreset;                    // two, because a new stun names its preset before the old stun is left
    string nextStateTag;
    bool animFreezeFinished, physicFreezeFinished, animFreezeApplyied, hitAnimStarted;
    (Vector2 Velocity, Freeze Constraints)? bodyBeforeStun;

    public override void Init()
    {
        base.Init();
        (animDuration, physicDuration, shaderPresetToApply, shownPreset, cannotDefend, bodyBeforeStun) = (0, 0, null, null, false, null);
    }

    public override bool TransitionOverride(string tag) => !controller.IsDead;

    public override void GetTransitionParam(object param)
    {
        if (param is not Stunner.StunParameters stun) return;
        (animDuration, physicDuration, leaveStateIfNotInHitAnim) = (stun.animFreezeDuration, stun.physicFreezeDuration, stun.leaveStateIfNotInHitAnim);
        (shaderPresetToApply, delayCanApplyDamage, cannotDefend) = (stun.shaderPresetToApply, stun.delayCanApplyDamage, stun.cannotDefend);
    }

    public override void Enter()
    {
        controller.Frozen = true;
        if (physicDuration > 0 && delayVelocityAtEndOfStun)
        {
            bodyBeforeStun = (Body.Velocity, Body.Frozen);
            (Body.Velocity, Body.Frozen) = (Vector2.Zero, Freeze.All);
        }
        animFreezeApplyied = hitAnimStarted = false;
        (animFreezeFinished, physicFreezeFinished) = (animDuration <= 0, physicDuration <= 0);
        Fight.DelayCanApplyDamage = delayCanApplyDamage;
        if (!string.IsNullOrEmpty(shaderPresetToApply)) Tint();
        base.Enter();
    }

    void Tint()
    {
        shownPreset = shaderPresetToApply;
        if (controller.AnimationEventHandler.Is(out var looks)) looks.ChangeSkeletonShaderPreset(shownPreset, PRIO_PRESET_CHANGE, 1);
        Fight.AttackColliderOff();
        if (leaveStateIfNotInHitAnim) return;
        controller.FreezeAnimation(true);
        controller.OnEnterStrongStun?.Invoke();
    }

    public override void UpdateState()
    {
        bool reels = IsPlayingTag("Hit");
        hitAnimStarted |= reels || timeSinceInState > MAX_TIME_NOT_HIT_ANIM;
        bool fliesFree = leaveStateIfNotInHitAnim && hitAnimStarted && !controller.IsGrounded && !reels;
        if (fliesFree || animFreezeFinished && physicFreezeFinished && !(controller.IsGrounded && reels))
        {
            LeaveStun();
            return;
        }
        if (!animFreezeFinished) HoldPose(reels);
        if (!physicFreezeFinished) HoldBody();
        base.UpdateState();
    }

    // Freezes the enemy's pose until `animDuration` is over, but only once the clip of the hit plays.
    void HoldPose(bool reels)
    {
        if (animDuration <= 0)
        {
            animFreezeFinished = true;
            controller.UnFreezeAnimation();
            return;
        }
        animDuration -= Clock.Delta;
        if (animDuration < ClipProgress / 2) controller.Frozen = false;
        if (animFreezeApplyied || !reels || animDuration <= 0 || ClipProgress <= 0 || controller.Animator.IsInTransition(0)) return;
        controller.FreezeAnimation(true);
        animFreezeApplyied = true;
    }

    void HoldBody()
    {
        if (physicDuration > 0)
        {
            physicDuration -= Clock.Delta;
            return;
        }
        physicFreezeFinished = Fight.CanApplyDamage = true;
        controller.Frozen = false;                              // or the push that comes now couldn't lift it
        if (bodyBeforeStun is not { } before) return;
        Body.Frozen = before.Constraints;
        Body.Velocity += before.Velocity;
        bodyBeforeStun = null;                                  // a stun that is made longer mustn't add the speed again
    }

    // A bomb whose fuse is out stays like that, and a flying enemy goes on flying. An interrupted attack isn't taken up again.
    void LeaveStun()
    {
        if (StateMachine.previousState is ExplosiveStoppedState || StateMachine is EnemyGroundAndAirStatemachine && StateMachine.previousState is not (null or EnemyStun or EnemyState { IsStrike: true }))
            StateMachine.TransitionToPreviousState();
        else GoTo(defaultOutState);
    }

    public override void ReceiveMessage(Enum enumValue, object value)
    {
        if (enumValue is not PlayerStateMachineMessage.UpdateStunDuration || value is not float seconds) return;
        animDuration = physicDuration = seconds;
        animFreezeFinished = physicFreezeFinished = false;
    }

    public override bool CanExitState(string nextStateTag)
    {
        this.nextStateTag = nextStateTag;
        return !(cannotDefend && nextStateTag == StateNames.Defend) && base.CanExitState(nextStateTag);
    }

    public override void Exit()
    {
        controller.Frozen = Fight.DelayCanApplyDamage = false;
        controller.UnFreezeAnimation();
        Body.Frozen = controller.AlwaysFrozen;
        if (shownPreset is not null && controller.AnimationEventHandler.Is(out var looks)) looks.RemoveSkeletonShaderPreset(shownPreset);
        (shownPreset, bodyBeforeStun) = (null, null);
        if (nextStateTag != StateNames.Stun) controller.OnExitStrongStun?.Invoke();
        base.Exit();
    }
}

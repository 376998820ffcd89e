/// The hero is held still: his animation and his body, each for its own time. A stun that changes his colour is a strong one:
/// quick presses shake it off.
public class PlayerState_Stun : PlayerState
{
    const float MAX_TIME_NOT_HIT_ANIM = 0.25f;                  // seconds within which the clip of the hit should begin
    const float PRIO_PRESET_CHANGE = 2;

    public bool delayVelocityAtEndOfStun = true;                // afterwards the hero flies on as before
    public int inputCountNeededOutOfFreeze = 12;                // presses; one more than this sets the hero free
    /// <summary>
    /// While this is empty, nothing counts as a press, and only time or another state ends the
    /// stun.
    /// </summary>
    public int[] inputsOutOfFreeze = [];                        // input actions that count as presses

    float animDuration, physicDuration;                         // seconds left
    bool leaveStateIfNotInHitAnim, delayCanApplyDamage;
    /// <summary>
    /// The preset asked for and the one on show are kept apart: new parameters can replace the
    /// first while the second is still on the hero and has to be removed by its name.
    /// </summary>
    string shaderPresetToApply = "", shownPreset = "", nextStateTag;
    Color? newCapeColor, oldCapeColor;
    bool animFreezeFinished, physicFreezeFinished, hitAnimStarted;
    Vector2 velocityBefore;
    Freeze oldConstraints;
    int inputsDone;

    /// <summary>
    /// True only between `Color` and `RestoreColors`, so `Enter` has to colour him before it asks.
    /// </summary>
    bool IsStrongStun => shownPreset != "";

    /// Undoes what an interrupted stun has changed, because a reset doesn't call `Exit`.
    public override void Init()
    {
        base.Init();
        RestoreColors();
        ReadParameters(new());
        if (controller.Fight != null) controller.Fight.DelayCanApplyDamage = false;
    }

    public override bool TransitionOverride(string tag)
    {
        // Kept for `Exit`, which has to tell a stun that ends from one that is followed by
        // another.
        nextStateTag = tag;
        return !controller.IsDead;
    }

    public override void GetTransitionParam(object param)
    {
        base.GetTransitionParam(param);
        // A plain number holds animation and body equally long. Any other parameter leaves the
        // values as they stand.
        if (param is Stunner.StunParameters stun) ReadParameters(stun);
        else if (param is float seconds) ReadParameters(new(seconds, seconds));
    }

    /// <summary>
    /// A missing preset becomes the empty text, because `IsStrongStun` compares with that.
    /// </summary>
    void ReadParameters(Stunner.StunParameters stun)
    {
        (animDuration, physicDuration) = (stun.animFreezeDuration, stun.physicFreezeDuration);
        (leaveStateIfNotInHitAnim, delayCanApplyDamage, shaderPresetToApply) = (stun.leaveStateIfNotInHitAnim, stun.delayCanApplyDamage, stun.shaderPresetToApply ?? "");
        newCapeColor = stun.capeChanges is { changeCapeColor: true } cape ? cape.newColor : null;
    }

    public override void Enter()
    {
        (inputsDone, hitAnimStarted, nextStateTag) = (0, false, null);
        (animFreezeFinished, physicFreezeFinished) = (animDuration <= 0, physicDuration <= 0);
        controller.Frozen = true;
        // His velocity is taken away only if it will be given back later, and only if the body is
        // to be held at all.
        if (!physicFreezeFinished && delayVelocityAtEndOfStun)
        {
            var body = controller.RigidB2D;
            (velocityBefore, oldConstraints) = (body.Velocity, body.Frozen);
            (body.Velocity, body.Frozen) = (Vector2.Zero, Freeze.All);
        }
        Color();
        if (controller.FightP.Is(out var fight))
        {
            fight.DelayCanApplyDamage = delayCanApplyDamage;
            if (IsStrongStun) fight.AttackColliderOff();
            fight.EffectiveReadyForNextAttack(false);
        }
        if (IsStrongStun) controller.OnEnterStrongStun?.Invoke();
        base.Enter();
    }

    void Color()
    {
        shownPreset = shaderPresetToApply;
        if (IsStrongStun && controller.AnimationEventHandler.Is(out var events)) events.ChangeSkeletonShaderPreset(shownPreset, PRIO_PRESET_CHANGE, 1);
        // The old colour is remembered only when a new one is set, so that `RestoreColors` leaves
        // an unchanged cape alone.
        if (newCapeColor is { } color && controller.CapeCloth.Is(out var cape)) (oldCapeColor, cape.myColor) = (cape.myColor, color);
    }

    /// <summary>
    /// Forgets what it has restored, so calling it from both `Init` and `Exit` is harmless.
    /// </summary>
    void RestoreColors()
    {
        if (IsStrongStun && controller.AnimationEventHandler.Is(out var events)) events.RemoveSkeletonShaderPreset(shownPreset);
        if (oldCapeColor is { } color) controller.SetCapeColor(color);
        (shownPreset, oldCapeColor) = ("", null);
    }

    public override void UpdateState()
    {
        bool isOver = leaveStateIfNotInHitAnim && HasRecoveredInAir();
        if (!animFreezeFinished) UpdateAnimationFreeze();
        // The body's freeze is updated after this test. If both times run out in the same frame,
        // the body is released now and the state ends in the next frame, so his velocity is back
        // before he leaves.
        if (isOver || animFreezeFinished && physicFreezeFinished)
        {
            ResumeMovement();
            return;
        }
        if (!physicFreezeFinished) UpdateBodyFreeze();
        base.UpdateState();
    }

    /// <summary>
    /// In the first frames the clip of the hit may not show yet, which would look like a recovery.
    /// So this first waits until the clip shows or 0.25 seconds have passed, and only in later
    /// calls takes its absence as the end. On the ground he doesn't count as recovered, and the two
    /// timers decide.
    /// </summary>
    bool HasRecoveredInAir()
    {
        bool showsHit = controller.IsAnimatorStateWithTagActive("Hit");
        if (hitAnimStarted) return !showsHit && !controller.IsGrounded;
        hitAnimStarted = showsHit || timeSinceInState > MAX_TIME_NOT_HIT_ANIM;
        return false;
    }

    void UpdateAnimationFreeze()
    {
        // Tested before the time is subtracted, so the freeze lasts until the frame after the time
        // has run out. With 0.05 seconds and frames of 0.02, three calls freeze (0.05, 0.03, 0.01)
        // and the fourth finds -0.01 and lets go.
        animFreezeFinished = animDuration <= 0;
        animDuration -= Clock.Delta;
        if (animFreezeFinished) controller.UnFreezeAnimation();
        else controller.FreezeAnimation(true);
    }

    void UpdateBodyFreeze()
    {
        physicFreezeFinished = physicDuration <= 0;
        physicDuration -= Clock.Delta;
        if (!physicFreezeFinished) return;
        controller.Frozen = false;
        if (!delayVelocityAtEndOfStun) return;
        // The constraints go first, since a body that is still locked couldn't use the velocity.
        controller.RigidB2D.Frozen = oldConstraints;
        // Added rather than assigned, so that velocity he has gained by now isn't lost.
        controller.RigidB2D.Velocity += velocityBefore;
    }

    public override void FixedUpdateState()
    {
        // A hero without a health manager counts as living.
        bool lives = !controller.IsDead && !(controller.HealthManager.Is(out var health) && health.CurrentLifeRatio <= 0);
        // The order matters: presses are counted only in a strong stun and while he lives. With 12
        // needed, the thirteenth frees him. The reset takes the place of the base update.
        if (IsStrongStun && lives && Struggles() && ++inputsDone > inputCountNeededOutOfFreeze) controller.ResetBehavior(false, true, false);
        else base.FixedUpdateState();
    }

    /// <summary>
    /// Several actions in the same step count as one press, because the first one found ends the
    /// search.
    /// </summary>
    bool Struggles()
    {
        foreach (int action in inputsOutOfFreeze)
            if (Inputs.GetInputValue(action, DisabledType.none, false)) return true;
        return false;
    }

    public override void ReceiveMessage(Enum enumValue, object value)
    {
        // Replaces the time left for both freezes. One that has already finished stays finished,
        // because its flag isn't cleared.
        if (enumValue is PlayerStateMachineMessage.UpdateStunDuration && value is float seconds) animDuration = physicDuration = seconds;
    }

    public override void Exit()
    {
        // A stun can be cut short at any moment, so everything is released here again, whether or
        // not the timers have done it.
        controller.Frozen = false;
        controller.UnFreezeAnimation();
        // Fixed to rotation only, so a stun that follows at once doesn't save the full lock of
        // this one as the hero's old constraints.
        controller.RigidB2D.Frozen = Freeze.Rotation;
        RestoreColors();
        // When another stun follows directly, listeners aren't told until the last one ends.
        if (nextStateTag != StateNames.Stun) controller.OnExitStrongStun?.Invoke();
        if (controller.Fight != null) controller.Fight.DelayCanApplyDamage = false;
        base.Exit();
    }
}

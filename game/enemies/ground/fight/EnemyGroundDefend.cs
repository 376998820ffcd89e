/// An enemy stands behind its shield. Heavy blows break the defence, and may take the shield for good.
public class EnemyGroundDefend : EnemyGuardState
{
    const float StunProofTime = 0.5f;                                           // seconds for which a stun can't end a new defence
    const float ShortRest = 0.5f;                                               // seconds before it strikes back
    const float SteeredDefendTimeFactor = 0.05f, SteeredParryTimeFactor = 0.1f; // while a hero steers it, its defence times are multiplied by these, so that it defends only while he holds the button
    public const string LoseShieldClip = "BreakDefendPermanent";

    public float initialDefendTime = 2;                         // seconds
    public float defendTimeAddPerParredHit = 1;                 // after a parry, it defends itself for at least this many seconds more
    public float sometimeAttackAfterHit;                        // chance at each parry that it soon strikes back, instead of defending itself for longer
    public float noDefendTimeAfterBreak = 1;                    // seconds
    public bool openFromAbove;                                  // a hero who comes down on it from above gets past the shield
    public bool defendBreakIsPermanent;
    public int permanentBreakAfter = 1;                         // how many times the shield must be broken before it is gone for good
    public SpineChangingAttachment slotToChange;

    int breakCount;

    public bool IsDented => breakCount > 0;
    public bool HasShield => !defendBreakIsPermanent || breakCount == 0 || breakCount < permanentBreakAfter;

    public override void Init()
    {
        base.Init();
        breakCount = 0;
        slotToChange?.RevertPermanentRemove(controller);
    }

    public override void Enter()
    {
        TurnTowardStick();
        controller.AnimatorCrossFade("Defend", 0.1f);
        timeBeforeExit = initialDefendTime * (controller.isControlled ? SteeredDefendTimeFactor : 1);
        (controller.CanChooseToMove, Body.Velocity) = (false, Vector2.Zero);
        base.Enter();
    }

    public override void UpdateState()
    {
        if (controller.isControlled && !PauseManager.IsTimePaused && Fight.IsHeld(Fight.defendActions)) timeBeforeExit += Clock.Delta;
        base.UpdateState();
    }

    protected override bool IsBehindGuard(Transform attacker) => base.IsBehindGuard(attacker) || openFromAbove && attacker.Get<PlayerFight>().Is(out var hero) && hero.IsCrushing;

    protected override void OnParry()
    {
        timeBeforeExit = float.Max(timeBeforeExit, defendTimeAddPerParredHit * (controller.isControlled ? SteeredParryTimeFactor : 1));
        if (Dice.Shared.Chance(sometimeAttackAfterHit)) timeBeforeExit = float.Min(timeBeforeExit, ShortRest);
    }

    public override void ReceiveMessage(Enum enumValue, object value)
    {
        if (enumValue is EnemyStateMachineMessage.BreakDefend) BreakShield(forGood: value is true);
        else base.ReceiveMessage(enumValue, value);
    }

    void BreakShield(bool forGood)
    {
        Fight.CanDefend = false;
        breakCount = forGood ? Math.Max(breakCount + 1, permanentBreakAfter) : breakCount + 1;
        controller.Run(HasShield ? Recover() : DropShield());
        controller.AnimatorPlay(HasShield ? "BreakDefend" : LoseShieldClip);
        timeBeforeExit = 0;
        GoTo(StateNames.AfterAttack);
    }

    IEnumerator<Wait> Recover()
    {
        yield return Wait.Seconds(noDefendTimeAfterBreak);
        Fight.CanDefend = true;
    }

    // Takes the shield off once the clip has shown it flying away.
    IEnumerator<Wait> DropShield()
    {
        if (string.IsNullOrEmpty(slotToChange?.slotToChange)) yield break;
        for (float waited = 0; waited < 1 && !IsPlaying(LoseShieldClip); waited += Clock.Delta) yield return Wait.NextFrame;
        while (IsPlaying(LoseShieldClip) && ClipProgress < 0.9f) yield return Wait.NextFrame;
        if (slotToChange.skeletonRenderer == null) slotToChange.skeletonRenderer = controller.Skeleton;
        if (slotToChange.attachmentToApply is null or "" or "None") slotToChange.PermanentRemoveAttachment(controller);
        else slotToChange.SetNewAttachment();
    }

    public override bool CanExitState(string nextStateTag) => (nextStateTag != StateNames.Stun || timeSinceInState >= StunProofTime) && base.CanExitState(nextStateTag);

    public override void Exit()
    {
        controller.CanChooseToMove = true;
        base.Exit();
    }
}

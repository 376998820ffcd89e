/// A state in which an enemy attacks, carried by its clip as far as the curves of the attack say.
public abstract class EnemyStrikeState : EnemyState
{
    protected bool startedAttackAnim;

    float normalXMovementRatio, normalYMovementRatio, normalGravity;

    public override bool IsStrike => true;

    protected EnemyAttack Attack => Fight.CurrentEnemyAttack;

    protected void NoteMovementRatios() =>
        (normalXMovementRatio, normalYMovementRatio, normalGravity) = (controller.CurrentXAnimMovementRatio, controller.CurrentYAnimMovementRatio, controller.customGravity);

    protected void SetMovementRatios(float both) => controller.CurrentXAnimMovementRatio = controller.CurrentYAnimMovementRatio = both;

    protected void FollowMovementCurves()
    {
        if (Attack.xMovement is { Count: > 0 } x) controller.CurrentXAnimMovementRatio = normalXMovementRatio * x.At(ClipTime);
        if (Attack.yMovement is { Count: > 0 } y) controller.CurrentYAnimMovementRatio = normalYMovementRatio * y.At(ClipTime);
    }

    /// Its clip carries it as far as the curves say, and they make it lighter or heavier.
    protected void FollowAllCurves()
    {
        LetClipCarry();
        FollowMovementCurves();
        if (Attack.gravityMovement is { Count: > 0 } gravity) controller.customGravity = float.Max(0, normalGravity * gravity.At(ClipTime));
    }

    protected void LetClipCarry()
    {
        if (controller.AnimationEventHandler != null) controller.AnimationEventHandler.SetCanMoveTavikBox();
    }

    protected void GiveGravityBack() => controller.customGravity = normalGravity;

    /// One that holds its wind-up lets no stun end it.
    public override bool CanExitState(string nextStateTag) => (nextStateTag != StateNames.Stun || Fight.isInterruptibleDuringAttacks) && base.CanExitState(nextStateTag);

    /// Whether the clip of the attack has played, and is over.
    protected bool HasPlayedThrough()
    {
        bool plays = Shows("Attack");
        startedAttackAnim |= plays;
        return startedAttackAnim && !plays;
    }
}

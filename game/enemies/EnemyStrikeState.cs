/// A state in which an enemy attacks. The clip moves the enemy, as far as the curves of the attack say.
public abstract class EnemyStrikeState : EnemyState
{
    protected bool startedAttackAnim;

    float normalXMovementRatio, normalYMovementRatio, normalGravity;

    public override bool IsStrike => true;

    protected EnemyAttack Attack => Fight.CurrentEnemyAttack;

    protected void SaveMovementRatios() =>
        (normalXMovementRatio, normalYMovementRatio, normalGravity) = (controller.CurrentXAnimMovementRatio, controller.CurrentYAnimMovementRatio, controller.customGravity);

    protected void SetMovementRatios(float both) => controller.CurrentXAnimMovementRatio = controller.CurrentYAnimMovementRatio = both;

    protected void FollowMovementCurves()
    {
        if (Attack.xMovement is { Count: > 0 } x) controller.CurrentXAnimMovementRatio = normalXMovementRatio * x.At(ClipProgress);
        if (Attack.yMovement is { Count: > 0 } y) controller.CurrentYAnimMovementRatio = normalYMovementRatio * y.At(ClipProgress);
    }

    /// Lets the clip move the enemy. The attack's curves scale this movement and the enemy's gravity.
    protected void FollowAllCurves()
    {
        EnableRootMotion();
        FollowMovementCurves();
        if (Attack.gravityMovement is { Count: > 0 } gravity) controller.customGravity = float.Max(0, normalGravity * gravity.At(ClipProgress));
    }

    protected void EnableRootMotion()
    {
        if (controller.AnimationEventHandler != null) controller.AnimationEventHandler.SetCanMoveTavikBox();
    }

    protected void RestoreGravity() => controller.customGravity = normalGravity;

    /// If attacks of this enemy can't be interrupted, no stun ends them.
    public override bool CanExitState(string nextStateTag) => (nextStateTag != StateNames.Stun || Fight.isInterruptibleDuringAttacks) && base.CanExitState(nextStateTag);

    /// Whether the attack's clip has played to its end.
    protected bool HasPlayedThrough()
    {
        bool plays = IsPlayingTag("Attack");
        startedAttackAnim |= plays;
        return startedAttackAnim && !plays;
    }
}

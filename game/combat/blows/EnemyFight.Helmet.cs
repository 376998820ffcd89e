using static FightCollider;
using static PlayerAttackSetType;

// What a blow finds: a helmet, a wind-up that holds, or somebody who stands on one leg.
public partial class EnemyFight
{
    const float HitFor = 0.5f;                                  // seconds for which a hit keeps it busy
    const float RowEnds = 1.5f;                                 // seconds without a hit after which it has forgotten the last ones
    const float Breathless = 1.2f;                              // seconds after a ram
    const float Wary = 0.5f;                                    // seconds after a hero's blow before it in which it begins no attack
    const float ReelTime = 0.6f;                                // seconds for which a hero whose blow has met a helmet can't strike

    public bool hasHelmet;                                      // light blows from the front glance off
    public float caughtDamageRatio = 2;                         // of a blow that catches it winding up
    public Vector2 caughtForce = new(200, 520);                 // and that throws it on its back
    public int strikesBackAfter;                                // blows that have glanced off in a row; 0 for never
    public float skipsThen;                                     // of its clip, from 0 to 1: it has no time for a long warning
    public int patience;                                        // hits in a row after which it answers; 0 for no end

    float lastHitAt = float.NegativeInfinity;
    float breathlessUntil;
    int hitsInRow, glancesInRow;

    protected override bool HasHadEnough => patience > 0 && hitsInRow >= patience;

    public bool IsBeingHit => Clock.Now - lastHitAt < HitFor;

    /// From the first sign of an attack until it strikes.
    public bool IsWindingUp => Is(StateNames.Attack) && !HasStruck;

    bool IsReeling => Controller2D.IsAnimatorStateWithTagActive("Hit");

    /// Its head is down while it rams, and up while it tries to stop and gets its breath back.
    bool IsCovered => hasHelmet && !IsReeling && !Is(StateNames.Stun) && (Is(StateNames.Attack) ? HasStruck && attackColliders.attackCol.Enabled : Clock.Now > breathlessUntil);

    internal bool ShrugsOff(FightColliderInfo info, FightComponent attacker) =>
        IsCovered && IsHeroWeapon(attacker, info) && (PlayerAttackSetType)attacker.CurrentAnimAttackSetIndex is Stand or Moving or Air
        && Sign(attacker.Transform.Position.X - Transform.Position.X) == controller.GetSpriteDirection();

    /// While blows fall before it, it doesn't lift a foot by itself.
    internal void StayCovered() => attackWaitTime = float.Max(attackWaitTime, Wary);

    /// Whose turn it is doesn't matter: he has asked for it.
    internal void OnGlance(FightComponent attacker)
    {
        if (strikesBackAfter == 0 || ++glancesInRow < strikesBackAfter) return;
        glancesInRow = 0;
        if (attacker is PlayerFight hero) hero.Reel(ReelTime);
        if (Is(StateNames.Attack) || !controller.IsGrounded || attackSets is not [{ attacks: [var attack, ..] } set, ..]) return;
        attack.AttackUsed();
        controller.stateMachine.TransitionTo(StateNames.Attack, set.OrderFor(0));
        if (controller.Animator.Is(out var shown)) shown.Play(StateNames.Attack, 0, skipsThen);
    }

    /// Before a wound: it may hurt more than the blow is worth, or move it less.
    internal void Brace(AttackValues hit, HitDoneInfo outcome)
    {
        hitsInRow = Clock.Now - lastHitAt < RowEnds ? hitsInRow + 1 : 1;
        (lastHitAt, glancesInRow) = (Clock.Now, 0);
        if (!IsWindingUp) return;
        if (hasHelmet)
        {
            hit.damage *= caughtDamageRatio;
            outcome.force = caughtForce with { X = caughtForce.X * Sign(outcome.force.X) };
        }
        else if (!isInterruptibleDuringAttacks && outcome.force.Y <= controller.minimumYForceForJumpHitAnim) outcome.force = new(outcome.force.X / 2, 0);
    }
}

// An enemy whose armour holds, or who has been hit too often in a row, may answer a hit: it dashes, jumps or strikes back.
public partial class EnemyFight
{
    // Chances, from 0 to 1.
    public float ratioRandomSpecialMoveIfInAttack = 1, randomlyDash, randomlyJumpOnHit, randomlyCounterAttackOnHit;

    public bool dashGoOppositeOfPlayer = true, counterAttackOnlyFromBack;
    public int jumpIndexLeft, jumpIndexRight, counterAttackIndex;
    public EnemyAttackSetType counterAttackType;

    // How a hit spins it.
    public float rotationOnHit, rotationOnHitRandomBonus, rotationOnHitDuration;

    /// In the thick of a fight, where it answers what heroes do.
    public bool IsEngaged => Controller2D.RigidB2D.Frozen == Freeze.All || Controller2D.Frozen || Is(StateNames.Stun)
        || Is(StateNames.Attack) || Is(StateNames.FightGoNearPlayer) || Is(StateNames.FightKeepDistanceFromOthers) || Controller2D.IsAnimatorStateWithTagActive("Hit");

    internal bool AnswerHit(Vector2 attacker)
    {
        var body = Controller2D;
        if (!IsEngaged || Is(StateNames.Attack) && !Dice.Shared.Chance(ratioRandomSpecialMoveIfInAttack) || !body.IsGrounded) return false;
        if (HasHadEnough && canDefend && randomlyDefend > 0)
        {
            hitsInRow = 0;
            controller.FaceClosestHero();
            controller.stateMachine.TransitionTo(StateNames.Defend);
            return true;
        }
        float side = Sign(attacker.X - Transform.Position.X), facing = body.GetSpriteDirection();
        if (!Is(StateNames.Dash) && Dice.Shared.Chance(randomlyDash))
            body.stateMachine.TransitionTo(StateNames.Dash, (int)(dashGoOppositeOfPlayer ? -side : side));
        else if (!body.IsJumping && Dice.Shared.Chance(randomlyJumpOnHit))
            Jump(facing < 0 ? jumpIndexLeft : jumpIndexRight);
        else if (Dice.Shared.Chance(randomlyCounterAttackOnHit) && !(counterAttackOnlyFromBack && side == facing))
            body.stateMachine.TransitionTo(StateNames.Attack, new AttackStateParam { attackIndex = counterAttackIndex, attackSetIndex = (int)counterAttackType, randomChoose = false });
        else return false;
        hitsInRow = 0;
        return true;
    }

    void Jump(int index) => Controller2D.PerformJump(index, index, Quaternion.Identity, false);
}

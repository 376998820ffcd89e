// A tamed enemy copies the shots of its leader.
public partial class EnemyGroundFollowAllyState
{
    public EnemyAttackSetType attackSetFollowProjectile = EnemyAttackSetType.Distance;
    public int attackIndexFollowProjectile;

    public void GoToInfiniteLoop()
    {
        if (!IsIn(StateNames.LoopAttack) && !IsIn(StateNames.Attack)) GoTo(StateNames.LoopAttack);
    }

    /// Ends the looping attack when the leader's ends, unless another hero is still in one.
    public void GoOutOfLoopAttack(Custom2DController controller)
    {
        if (!IsInLoopAttack(controller) || PlayerNetSpawner.SpawnedPlayers.Exists(hero => hero != controller && IsInLoopAttack(hero))) return;
        controller.stateMachine.TransitionTo(StateNames.AfterAttack);
        GoTo(StateNames.AfterAttack);
    }

    static bool IsInLoopAttack(Custom2DController character) =>
        character != null && character.stateMachine.IsStateActive(StateNames.LoopAttack) && !character.stateMachine.IsStateActive(StateNames.Attack);

    /// Shoots in the given direction. If the enemy is in its looping attack, the shot ends that attack.
    public void AttackProjectileThisDir(TrajectoryParam nextDir, float dir)
    {
        if (IsIn(StateNames.LoopAttack))
        {
            if (StateMachine.GetState(StateNames.LoopAttack) is not EnemyGroundLoopAttackState loop || !loop.CanStartOut()) return;
            Fight.ChooseAttack(attackIndexFollowProjectile, (int)attackSetFollowProjectile, false);
            loop.StartOut(MathF.Atan2(nextDir.baseTrajectory.Y, nextDir.baseTrajectory.X) * Angles.ToDegrees);
            return;
        }
        if (IsIn(StateNames.Attack)) return;
        controller.ResetTarget();
        order.followTarget = null;
        Fight.OverrideNextProjectileDir = nextDir;
        if (controller.GetSpriteDirection() != dir) controller.FlipCharacter(true);
        controller.CanPerformUturn = controller.CanFlipCharacter = false;
        GoTo(StateNames.Attack, new AttackStateParam { attackIndex = attackIndexFollowProjectile, attackSetIndex = (int)attackSetFollowProjectile, randomChoose = false });
        controller.CanPerformUturn = controller.CanFlipCharacter = true;
    }
}

// later: running after the hero whose ally it is.
public class EnemyGroundFollowAllyState : State
{
    public void SetTargetToFollow(Vector2 point) { }

    public void GoToInfiniteLoop()
    {
        if (!StateMachine.IsStateActive(StateNames.LoopAttack) && !StateMachine.IsStateActive(StateNames.Attack)) StateMachine.TransitionTo(StateNames.LoopAttack);
    }

    // later: copying a shot, and ending the loop together.
    public void AttackProjectileThisDir(TrajectoryParam nextDir, float dir) { }
    public void GoOutOfLoopAttack(Custom2DController controller) { }
}

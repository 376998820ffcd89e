/// A single attack that can be added to any boss. The boss stops when the attack begins. The clip may start later than in an ordinary attack.
public class SimpleAttackState : EnemyGroundAttackState
{
    const int MAX_FRAME_WAIT_ANIM = 120;                    // physics steps

    public bool resetForces = true;                             // whether the boss stops when the attack begins

    public SimpleAttackState() => triggerLanding = false;

    protected override int LongestWaitForClip => MAX_FRAME_WAIT_ANIM;

    public override void Enter()
    {
        if (resetForces) Body.Velocity = Vector2.Zero;
        base.Enter();
    }
}

/// A single attack, for bosses whose state machine has no attack, or a different one. The boss stops for it. Its clip may start later than that of an ordinary attack.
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

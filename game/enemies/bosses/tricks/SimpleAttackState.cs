/// One attack, plugged in where the machine of a boss has another or none. He stops for it, and it waits longer for its clip.
public class SimpleAttackState : EnemyGroundAttackState
{
    const int MAX_FRAME_WAIT_ANIM = 120;                    // physics steps

    public bool resetForces = true;                             // he stands still when it begins

    public SimpleAttackState() => triggerLanding = false;

    protected override int LongestWaitForClip => MAX_FRAME_WAIT_ANIM;

    public override void Enter()
    {
        if (resetForces) Body.Velocity = Vector2.Zero;
        base.Enter();
    }
}

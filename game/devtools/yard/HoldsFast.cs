/// Whoever comes to it can't get away for a while.
public class HoldsFast : Behaviour
{
    public float reach = 2;                             // units
    public float seconds = 2, rest = 1.5f;              // seconds that he is held, and that he then has to leave

    float next;                                         // game time

    public override void OnFrame()
    {
        if (Clock.Now < next || !YardGuide.HeroNear(Transform, reach).Is(out var hero) || !hero.IsGrounded) return;
        next = Clock.Now + seconds + rest;
        hero.RigidB2D.Velocity = default;
        hero.stateMachine.TransitionTo(StateNames.Trapped, seconds);
    }
}

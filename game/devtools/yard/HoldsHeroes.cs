/// Catches a hero who comes near, and lets him go after a while.
public class HoldsHeroes : Behaviour
{
    public float reach = 2;                             // units
    public float seconds = 2, escapeTime = 1.5f;        // seconds that a hero is held; seconds that the hero then has to get away

    float next;                                         // game time from which it can hold somebody again

    public override void OnFrame()
    {
        if (Clock.Now < next || !YardGuide.HeroNear(Transform, reach).Is(out var hero) || !hero.IsGrounded) return;
        next = Clock.Now + seconds + escapeTime;
        hero.RigidB2D.Velocity = default;
        hero.stateMachine.TransitionTo(StateNames.Trapped, seconds);
    }
}

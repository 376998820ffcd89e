/// Carries its body to a place and back, again and again: lifts, closing walls, a roof that comes down.
public class Shuttle : Behaviour
{
    public Vector2 way;                         // units from where it stands
    public float there = 2, back = 2;           // seconds of each way
    public float waitThere = 1, waitBack = 1;
    public float delay;                         // before the first
    public bool beginsAsItWakes;                // else it keeps time with all others of its scene

    RigidBody body;
    Vector2 home;
    float share;                                // of the way

    /// Once it is there, it doesn't come back.
    public bool StaysThere { get; set; }

    /// It goes back at once, and rests.
    public bool StaysHome { get; set; }

    public override void OnWake()
    {
        body = Get<RigidBody>();
        home = body.Position;
        if (beginsAsItWakes) delay += Clock.Now;
    }

    /// Its velocity is true, so that whoever stands on it can be carried.
    public override void OnPhysicsStep()
    {
        share = StaysHome ? MathF.Max(0, share - Clock.Step / back) : StaysThere ? MathF.Min(1, share + Clock.Step / there) : ShareAt(Clock.Now + Clock.Step);
        body.Velocity = (home + way * share - body.Position) / Clock.Step;
    }

    float ShareAt(float time)
    {
        time = MathF.Max(0, time - delay) % (there + waitThere + back + waitBack);
        if (time < there) return TavikGeometry.Ease(time / there);
        time -= there + waitThere;
        return time < 0 ? 1 : 1 - TavikGeometry.Ease(time / back);
    }
}

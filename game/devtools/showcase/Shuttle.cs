/// Moves its object to a place and back, again and again: for lifts, closing walls and roofs that come down.
public class Shuttle : Behaviour
{
    public Vector2 way;                         // units from its start to the far end
    public float outwardTime = 2, back = 2;     // seconds for each way
    public float waitAtEnd = 1, waitAtStart = 1;
    public float delay;                         // seconds before the first trip
    public bool beginsAsItWakes;                // starts its trips when it wakes; if off, all shuttles of the scene move in time with each other

    RigidBody body;
    Vector2 home;
    float progress;                             // share of the way covered

    /// If set, the shuttle goes to the far end and stays there.
    public bool StaysAtEnd { get; set; }

    /// If set, the shuttle goes back at once and stays at its start.
    public bool StaysAtStart { get; set; }

    public override void OnWake()
    {
        body = Get<RigidBody>();
        home = body.Position;
        if (beginsAsItWakes) delay += Clock.Now;
    }

    float RoundTrip => outwardTime + waitAtEnd + back + waitAtStart;        // seconds

    /// Moves by its velocity, so that characters standing on it are carried along.
    public override void OnPhysicsStep()
    {
        progress = StaysAtStart ? MathF.Max(0, progress - Clock.Step / back) : StaysAtEnd ? MathF.Min(1, progress + Clock.Step / outwardTime) : ProgressAt(Clock.TimeInRound(RoundTrip, delay - Clock.Step));
        body.Velocity = (home + way * progress - body.Position) / Clock.Step;
    }

    float ProgressAt(float time)
    {
        if (time < outwardTime) return TavikGeometry.Ease(MathF.Max(0, time) / outwardTime);
        time -= outwardTime + waitAtEnd;
        return time < 0 ? 1 : 1 - TavikGeometry.Ease(time / back);
    }
}

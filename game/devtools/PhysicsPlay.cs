/// Rains things into a playground, and draws colliders, contacts and probes as coloured lines.
public class PhysicsPlay : Behaviour
{
    public SceneObject[] rain;
    public RigidBody lift;
    public float rainEvery = 0.5f, liftHeight = 12;
    public int maxDrops = 50;                      // things that can lie there; after that, the oldest one falls again
    public Rect rainArea = new(-34, 24, 68, 2);

    readonly Queue<RigidBody> drops = new();
    float timeToNextDrop;
    int count;

    public override void OnEnabled() => PhysicsOverlay.IsShown = App.IsDevelopment = true;
    public override void OnDisabled() => PhysicsOverlay.IsShown = false;

    public override void OnPhysicsStep()
    {
        lift.Velocity = new(0, MathF.Cos(Clock.Now) * liftHeight / 2);
        timeToNextDrop -= Clock.Delta;
        if (timeToNextDrop > 0) return;
        timeToNextDrop = rainEvery;
        DropNextThing();
    }

    void DropNextThing()
    {
        var body = drops.Count < maxDrops ? Copy(rain[count % rain.Length]).Get<RigidBody>() : drops.Dequeue();
        drops.Enqueue(body);
        body.Position = new(rainArea.X + rainArea.Width * (count++ * 0.618f % 1), rainArea.Y);
        body.Velocity = default;
    }
}

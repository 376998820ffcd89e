/// A bubble that is blown again and again. Heroes inside it can swim, and drift along with it if they do nothing. At the end of its path it bursts.
public class SoapBubble : Behaviour
{
    const float GrowTime = 0.5f, BurstTime = 0.25f; // seconds

    public Vector2[] path = [];                     // its path in world coordinates, beginning where it is blown
    public float speed = 13;                        // units a second
    public float every = 7.5f, delay;               // seconds from one bubble to the next, and before the first
    public float centeringSpeed = 3;                // how quickly idle heroes drift back to the middle: units a second for each unit that they are away from it
    public Vector2 middle = new(0, 3.5f);           // a hero's middle, measured from his feet
    [Needed] public SceneObject skin, burst;
    [AudioEvent] public string burstSound;

    readonly List<PlayerControllerCustom> riders = new();
    RigidBody body;
    Collider interior;
    float length;

    public override void OnWake()
    {
        (body, interior) = (Get<RigidBody>(), Get<Collider>());
        for (int i = 1; i < path.Length; i++) length += Vector2.Distance(path[i - 1], path[i]);
        Show(false, false);
    }

    public override void OnPhysicsStep()
    {
        float age = Clock.TimeInRound(every, delay), flight = age - GrowTime, lasts = length / speed;
        bool flies = Clock.Now >= delay && flight < lasts;
        if (!flies && interior.Enabled)
        {
            Audio.Fire(burstSound, Object);
            ReleaseRiders();
        }
        Show(flies, Clock.Now >= delay && !flies && flight < lasts + BurstTime);
        if (!flies) return;
        float grown = Math.Clamp(age / GrowTime, 0.05f, 1);
        skin.Transform.LocalScale = new(grown, grown, 1);
        var place = PlaceAlongPath(MathF.Max(0, flight) * speed);
        bool isNew = Vector2.Distance(place, body.Position) > 3;
        if (isNew) body.Position = place;
        body.Velocity = isNew ? Vector2.Zero : (place - body.Position) / Clock.Step;
        foreach (var rider in riders) Carry(rider);
    }

    void Show(bool skinShows, bool burstShows) => (skin.Active, burst.Active, interior.Enabled) = (skinShows, burstShows, skinShows);

    void Carry(PlayerControllerCustom rider)
    {
        if (rider == null || rider.IsDead) return;
        rider.NoGravityNextFrame = true;
        var drift = body.Velocity + (body.Position - rider.GetPosition().Flat() - middle) * centeringSpeed;
        rider.ReceiveForceFromWind(drift * rider.RigidB2D.Drag, true);
    }

    Vector2 PlaceAlongPath(float gone)
    {
        for (int i = 1; i < path.Length; i++)
        {
            float part = Vector2.Distance(path[i - 1], path[i]);
            if (gone <= part) return Blend(path[i - 1], path[i], gone / part);
            gone -= part;
        }
        return path[^1];
    }

    public override void OnTriggerEnter(Contact contact)
    {
        if (!contact.Other.IsBodyOf(out PlayerControllerCustom hero) || riders.Contains(hero)) return;
        riders.Add(hero);
        hero.SetIsJumping(false);
        Refresh(hero);
    }

    public override void OnTriggerExit(Contact contact)
    {
        if (contact.Other.IsBodyOf(out PlayerControllerCustom hero) && riders.Remove(hero)) Refresh(hero);
    }

    void ReleaseRiders()
    {
        foreach (var rider in riders) Refresh(rider);
        riders.Clear();
    }

    // Lets a hero jump out of the bubble as if from the ground.
    static void Refresh(PlayerControllerCustom hero)
    {
        if (hero == null) return;
        hero.AvailableJumps = hero.maxPossibleJumps;
        hero.ResetGravityInertia();
    }

    public override void OnDisabled() => ReleaseRiders();
}

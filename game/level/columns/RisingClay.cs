/// A bed of hot clay that wakes when a hero has climbed high enough above it. It growls, then rises after the highest hero and never falls far behind.
/// At the top it loses interest in everybody. If nobody climbs any more, it sinks back and sleeps.
public class RisingClay : Behaviour
{
    const float Patience = 1, Sinks = 40;           // seconds without heroes until it sinks; units a second

    // Overridden in content/levels/embers/clay/HotClay.Kiln.cs.
    public float wakesAt, end;                      // world heights: of the hero who wakes it, and of its own surface at the top
    public float halfWidth;                         // half the width of its chimney, in units
    public float growls = 2;                        // seconds of growling before it rises
    public float speed = 2.8f;                      // units a second
    public float follows = 24;                      // largest distance to the highest hero, in units
    public DamageTrigger heat;                      // off at the top, where the clay only throws heroes upwards
    public ClipPlayer face;
    public string growling = "", rising = "", content = "";
    [AudioEvent] public string growlSound = "", endSound = "";

    RigidBody body;
    Vector2 home;
    float awake, alone;                             // seconds since it woke, and since the last hero was there
    bool isAwake;

    public override void OnEnabled() => SetAwake(isAwake);
    public override void OnDisabled() => Watched.Rising.Remove(Transform);

    public override void OnStart()
    {
        body = Get<RigidBody>();
        home = body.Position;
    }

    public override void OnPhysicsStep()
    {
        float highest = Highest(), y = body.Position.Y;
        alone = highest > float.NegativeInfinity ? 0 : alone + Clock.Step;
        if (!isAwake && highest >= wakesAt) Wake();
        if (!isAwake || y >= end) return;
        if (alone > Patience) GoBack(y);
        else if ((awake += Clock.Step) > growls) Rise(MathF.Min(end, MathF.Max(y + speed * Clock.Step, MathF.Min(highest - follows, y + Sinks * Clock.Step))));
    }

    // The feet of the highest hero in its chimney.
    float Highest()
    {
        float highest = float.NegativeInfinity;
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != null && !hero.IsDead && hero.GetRigidPosition() is var feet && MathF.Abs(feet.X - home.X) < halfWidth && feet.Y > home.Y) highest = MathF.Max(highest, feet.Y);
        return highest;
    }

    void Wake()
    {
        SetAwake(true);
        awake = 0;
        Show(growling, growlSound);
    }

    void Rise(float y)
    {
        if (body.Position.Y == home.Y) Show(rising, "");
        body.MoveTo(home with { Y = y });
        if (y < end) return;
        if (heat != null) heat.Enabled = false;
        Show(content, endSound);
    }

    void GoBack(float y)
    {
        y = MathF.Max(home.Y, y - Sinks * Clock.Step);
        body.MoveTo(home with { Y = y });
        SetAwake(y > home.Y);
    }

    void SetAwake(bool value)
    {
        isAwake = value;
        Watched.Rising.Remove(Transform);
        if (value) Watched.Rising.Add(Transform);
    }

    void Show(string clip, string sound)
    {
        if (face != null && clip != "") face.Play(clip);
        if (sound != "") Audio.Fire(sound, Object);
    }
}

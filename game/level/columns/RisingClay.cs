/// A bed of hot clay that wakes when a hero has climbed high enough above it. It growls, then chases the highest hero upwards and always stays close.
/// At the top, it loses interest in everybody and stays there. If no hero is left in its chimney before then, it sinks back and sleeps.
public class RisingClay : Behaviour
{
    const float SinkDelay = 1, FastSpeed = 40;      // seconds without heroes until it sinks; units a second when it has to catch up with a hero

    // Overridden in content/levels/embers/clay/HotClay.Kiln.cs.
    public float wakeHeight, end;                   // world height at which a hero wakes the clay; world height at which the clay's surface stops rising
    public float halfWidth;                         // half the width of its chimney, in units
    public float growlTime = 2;                     // seconds of growling before it rises
    public float speed = 2.8f;                      // units a second
    public float followDistance = 24;               // largest distance to the highest hero, in units
    public DamageTrigger heat;                      // off at the top, where the clay only throws heroes upwards
    public ClipPlayer face;
    public string growling = "", rising = "", content = "";
    [AudioEvent] public string growlSound = "", endSound = "";

    RigidBody body;
    Vector2 home;
    float awakeFor, aloneFor;                       // seconds since it woke, and since a hero was last in its chimney
    bool isAwake;

    public override void OnEnabled() => SetAwake(isAwake);
    public override void OnDisabled() => ThingsPlayersWatch.RisingThings.Remove(Transform);

    public override void OnStart()
    {
        body = Get<RigidBody>();
        home = body.Position;
    }

    public override void OnPhysicsStep()
    {
        float highest = HighestFeet(), y = body.Position.Y;
        aloneFor = highest > float.NegativeInfinity ? 0 : aloneFor + Clock.Step;
        if (!isAwake && highest >= wakeHeight) Wake();
        if (!isAwake || y >= end) return;
        if (aloneFor > SinkDelay) GoBack(y);
        else if ((awakeFor += Clock.Step) > growlTime) RiseTo(MathF.Min(end, MathF.Max(y + speed * Clock.Step, MathF.Min(highest - followDistance, y + FastSpeed * Clock.Step))));
    }

    // The height of the highest hero's feet, among the heroes in its chimney.
    float HighestFeet()
    {
        float highest = float.NegativeInfinity;
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != null && !hero.IsDead && hero.GetRigidPosition() is var feet && MathF.Abs(feet.X - home.X) < halfWidth && feet.Y > home.Y) highest = MathF.Max(highest, feet.Y);
        return highest;
    }

    void Wake()
    {
        SetAwake(true);
        awakeFor = 0;
        Show(growling, growlSound);
    }

    void RiseTo(float y)
    {
        if (body.Position.Y == home.Y) Show(rising, "");
        body.MoveTo(home with { Y = y });
        if (y < end) return;
        if (heat != null) heat.Enabled = false;
        Show(content, endSound);
    }

    void GoBack(float y)
    {
        y = MathF.Max(home.Y, y - FastSpeed * Clock.Step);
        body.MoveTo(home with { Y = y });
        SetAwake(y > home.Y);
    }

    void SetAwake(bool value)
    {
        isAwake = value;
        ThingsPlayersWatch.RisingThings.Remove(Transform);
        if (value) ThingsPlayersWatch.RisingThings.Add(Transform);
    }

    void Show(string clip, string sound)
    {
        if (face != null && clip != "") face.Play(clip);
        if (sound != "") Audio.Fire(sound, Object);
    }
}

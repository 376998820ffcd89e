/// A beam on which heroes are out of reach, until somebody shakes its post and throws them down.
public class Rafter : Behaviour
{
    const float SpringDelay = 1;                                // seconds after the shaking until the spring works again
    const float StandingHeight = 2;                             // units over it within which a hero counts as standing on it

    public float width = 18;                                    // units
    public float shakenFor = 0.7f;                              // seconds for which nobody can stand on it
    public BouncingPlatform spring;                             // the spring below, which mustn't throw fallen heroes back up at once
    public Transform post;                                      // where it can be shaken
    public Transform visual;                                    // the part that trembles
    [AudioEvent] public string sound = "", soundEnd = "";       // as it begins to tremble, and as it rests again

    Collider body;
    Routine shaking;

    /// Seconds for which somebody has stood on it without a break.
    public float OccupiedTime { get; private set; }

    public override void OnWake() => body = Get<Collider>();

    public override void OnFrame() => OccupiedTime = IsOccupied ? OccupiedTime + Clock.Delta : 0;

    bool IsOccupied
    {
        get
        {
            var at = Transform.Position.Flat();
            foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
                if (hero != null && hero.IsGrounded && hero.GetRigidPosition() - at is var way && MathF.Abs(way.X) < width / 2 + 1 && way.Y is > -0.5f and < StandingHeight) return true;
            return false;
        }
    }

    public void Shake()
    {
        if (!shaking.IsRunning) shaking = Run(Tremble());
    }

    IEnumerator<Wait> Tremble()
    {
        Audio.Fire(sound, Object);
        body.Enabled = false;
        if (spring != null) spring.Enabled = false;
        var rest = visual != null ? visual.LocalPosition : default;
        for (float time = 0; time < shakenFor; time += Clock.Delta)
        {
            if (visual != null) visual.LocalPosition = rest + new Vector3(0.5f * MathF.Sin(time * 60), 0.25f * MathF.Sin(time * 47), 0);
            yield return Wait.NextFrame;
        }
        if (visual != null) visual.LocalPosition = rest;
        Audio.Fire(soundEnd, Object);
        body.Enabled = true;
        yield return Wait.Seconds(SpringDelay);
        if (spring != null) spring.Enabled = true;
    }
}

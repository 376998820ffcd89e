/// A sleeper who snores and sometimes stops to listen. Then he hears heroes who move, unless they hum, and the `Restless` nearest to them wakes.
public class LightSleeper : Behaviour
{
    const float Still = 2.5f, Rises = 4;            // units a second below which a hero isn't heard: on the ground, and upwards in the air
    const float Aside = 8;                          // units a second below which a hero who isn't steered only makes room for a friend

    public float snores = 3, listens = 2;           // seconds
    public float mercy = 0.5f;                      // seconds at the start of listening in which heroes can still stop
    public float beats = 0.8f;                      // seconds from one heartbeat to the next, as long as he snores
    [Needed] public Activable listening;            // active while he listens
    [Needed] public Restless[] nearby = [];
    public string noise = "";                       // effect that shows which hero was heard
    [AudioEvent] public string snore = "", heart = "";

    readonly HashSet<Custom2DController> heard = new();
    float until, nextBeat;                          // game time

    public bool Listens { get; private set; }

    /// Whether he has only just begun to listen, so that heroes who are still stopping aren't heard.
    public bool IsMerciful => Clock.Now < until - listens + mercy;

    public override void OnEnabled() => Snore();

    public override void OnFrame()
    {
        if (Clock.Now >= until)
        {
            if (Listens || AllHum()) Snore();
            else Listen();
        }
        if (Listens && !IsMerciful) Hear();
        if (!Listens && Clock.Now >= nextBeat)
        {
            Audio.Fire(heart, Object);
            nextBeat = Clock.Now + beats;
        }
    }

    void Snore()
    {
        (Listens, until) = (false, Clock.Now + snores);
        listening.Deactivate();
        Audio.Fire(snore, Object);
    }

    void Listen()
    {
        (Listens, until) = (true, Clock.Now + listens);
        heard.Clear();
        listening.Activate();
    }

    // Several hummed notes make a chord: the sleeper hums along and forgets to listen.
    static bool AllHum()
    {
        int hum = 0;
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
        {
            if (hero == null || hero.IsDead) continue;
            if (!Hums(hero)) return false;
            hum++;
        }
        return hum > 1;
    }

    static bool Hums(Custom2DController hero) => hero.stateMachine.IsStateActive(StateNames.PowerUp);

    void Hear()
    {
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
        {
            if (hero == null || hero.IsDead || Hums(hero) || !Moves(hero) || Nearest(hero) is not { } sleeper || !heard.Add(hero)) continue;
            FxSpawner.SpawnFx(noise, hero, null);
            sleeper.Wake(hero);
        }
    }

    // Heroes who only fall or make room for a friend don't count, as they can't help it.
    static bool Moves(Custom2DController hero)
    {
        var speed = hero.RigidB2D.Velocity;
        if (!hero.IsGrounded) return speed.Y > Rises;
        bool steers = hero.inputHandler is { data.horizontal: not 0 };
        return hero.DesiredSpeedX != 0 && MathF.Abs(speed.X) > (steers ? Still : Aside);
    }

    Restless Nearest(Custom2DController hero)
    {
        Restless nearest = null;
        float best = float.MaxValue;
        foreach (var sleeper in nearby)
        {
            float way = Vector2.Distance(sleeper.Transform.Position.Flat(), hero.GetRigidPosition());
            if (way < MathF.Min(best, sleeper.earshot)) (best, nearest) = (way, sleeper);
        }
        return nearest;
    }

    public override void OnDisabled()
    {
        if (Listens) listening.Deactivate();
        Listens = false;
    }
}

/// A sleeper who snores and sometimes stops to listen. Then he hears heroes who move, unless they hum, and the `RestlessSleeper` nearest to them wakes.
public class LightSleeper : Behaviour
{
    const float QuietStepSpeed = 2.5f, QuietJumpSpeed = 4; // units a second below which a hero isn't heard: on the ground, and upwards in the air
    const float QuietSidestepSpeed = 8;                    // units a second below which a hero isn't heard if nobody steers him, because he only makes room for a friend

    public float snoreTime = 3, listenTime = 2;     // seconds
    public float gracePeriod = 0.5f;                // seconds at the start of listening in which heroes can still stop
    public float heartbeatInterval = 0.8f;          // seconds from one heartbeat to the next, as long as he snores
    [Needed] public Activable whileListening;       // active while he listens
    [Needed] public RestlessSleeper[] nearby = [];
    public string noiseFx = "";                     // effect that shows which hero was heard
    [AudioEvent] public string snoreSound = "", heartbeatSound = "";

    readonly HashSet<Custom2DController> heard = new();
    float phaseEnd, nextHeartbeat;                  // game time

    public bool IsListening { get; private set; }

    /// Whether he has only just begun to listen, so that heroes who are still stopping aren't heard.
    public bool IsGracePeriod => Clock.Now < phaseEnd - listenTime + gracePeriod;

    public override void OnEnabled() => Snore();

    public override void OnFrame()
    {
        if (Clock.Now >= phaseEnd)
        {
            if (IsListening || AreAllHumming()) Snore();
            else BeginListening();
        }
        if (IsListening && !IsGracePeriod) HearMovingHeroes();
        if (!IsListening && Clock.Now >= nextHeartbeat)
        {
            Audio.Fire(heartbeatSound, Object);
            nextHeartbeat = Clock.Now + heartbeatInterval;
        }
    }

    void Snore()
    {
        (IsListening, phaseEnd) = (false, Clock.Now + snoreTime);
        whileListening.Deactivate();
        Audio.Fire(snoreSound, Object);
    }

    void BeginListening()
    {
        (IsListening, phaseEnd) = (true, Clock.Now + listenTime);
        heard.Clear();
        whileListening.Activate();
    }

    // If there are several heroes and all of them hum, they make a chord: the sleeper hums along and forgets to listen.
    static bool AreAllHumming()
    {
        int hum = 0;
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
        {
            if (hero == null || hero.IsDead) continue;
            if (!IsHumming(hero)) return false;
            hum++;
        }
        return hum > 1;
    }

    static bool IsHumming(Custom2DController hero) => hero.stateMachine.IsStateActive(StateNames.PowerUp);

    void HearMovingHeroes()
    {
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
        {
            if (hero == null || hero.IsDead || IsHumming(hero) || !IsMoving(hero) || Nearest(hero) is not { } sleeper || !heard.Add(hero)) continue;
            FxSpawner.SpawnFx(noiseFx, hero, null);
            sleeper.Wake(hero);
        }
    }

    // Heroes who only fall or make room for a friend don't count, as they can't help it.
    static bool IsMoving(Custom2DController hero)
    {
        var speed = hero.RigidB2D.Velocity;
        if (!hero.IsGrounded) return speed.Y > QuietJumpSpeed;
        bool steers = hero.inputHandler is { data.horizontal: not 0 };
        return hero.DesiredSpeedX != 0 && MathF.Abs(speed.X) > (steers ? QuietStepSpeed : QuietSidestepSpeed);
    }

    RestlessSleeper Nearest(Custom2DController hero)
    {
        RestlessSleeper nearest = null;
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
        if (IsListening) whileListening.Deactivate();
        IsListening = false;
    }
}

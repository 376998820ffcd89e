/// A beam on which a boss sits while the `fighter` fights for him. Blows on the boss hurt the `fighter`. If a thing is thrown at the boss's feet,
/// the beam sinks for a while, and heroes can reach him. If nobody throws anything for long, the thing that hangs above the boss falls on his feet.
public class Perch : Behaviour
{
    const float HitInterval = 0.28f;                            // seconds between two blows that count
    const float CreakTime = 1.2f, SwayAngle = 9;                // seconds for which its string creaks before it tears; degrees that it sways
    const float ToeHeight = 2;                                  // units over the beam
    const float FallAcceleration = 160;                         // units a second that it gains in each second of its fall

    [Needed] public AI2DController fighter;
    public Animator sitter;
    public float thrown = 8;                                    // damage of a thing that hits his feet
    public float sinkDepth = 16, lowFor = 12, speed = 26;       // units that the beam sinks; seconds that it stays down; units a second
    public SceneObject hangingThing;                            // hangs on a string that tears after the seconds below
    public float stringTearsAfter = 15;
    [FxName] public string fxOnToes = "";
    public float[] seats = [];                                  // places to which he moves the beam in turn: units to the right of its first place; below 0, to the left
    public float sitTime = 6, shiftSpeed = 12;                  // seconds at each; units a second on the way

    float high, hangingHeight, middleX, hangingOffset, lowUntil = float.NegativeInfinity, lastHit = float.NegativeInfinity, quietTime, seatedTime;
    int seat;

    bool IsLow => Clock.Now < lowUntil;
    bool IsFighterAlive => fighter != null && fighter.IsOnAndActive && !fighter.IsDead && fighter.HealthManager.CurrentLife > 0;

    public override void OnWake()
    {
        (middleX, high) = (Transform.Position.X, Transform.Position.Y);
        if (hangingThing != null) (hangingOffset, hangingHeight) = (hangingThing.Transform.Position.X - middleX, hangingThing.Transform.Position.Y);
    }

    public override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.Layer != Layers.PlayerFightCollider || !IsFighterAlive || Clock.Now - lastHit < HitInterval) return;
        var hero = contact.Other.Get<FightCollider>().Is(out var blow) ? blow.FightComp : null;
        if (hero != null) HurtFighter(hero.GetCurrentAttackValue(), hero.Object, contact.Other.GetCenter(), "Hit");
        else if (!IsLow) Sink(contact.Other.GetCenter());       // a low beam also touches things that lie on the ground: they don't count as thrown
    }

    void Sink(Vector2 struckAt)
    {
        lowUntil = Clock.Now + lowFor;
        HurtFighter(thrown, null, struckAt, "BigHit");
    }

    void HurtFighter(float damage, SceneObject from, Vector2 at, string shows)
    {
        lastHit = Clock.Now;
        if (sitter != null) sitter.Play(shows);                 // before the damage: if this blow wins the fight, he is shown tired instead
        fighter.HealthManager.ApplyDamage(damage, from);
        FxSpawner.SpawnFx(GlobalFxReferences.Current.hitByPlayerFx, at.WithZ(0), null);
    }

    public override void OnFrame()
    {
        if (seats.Length > 0 && IsFighterAlive && !IsLow) ShiftSeat();
        float goal = IsLow ? high - sinkDepth : high, now = Transform.Position.Y;
        if (now != goal) Transform.Position = Transform.Position with { Y = now + Math.Clamp(goal - now, -speed * Clock.Delta, speed * Clock.Delta) };
        if (hangingThing != null) UpdateHangingThing(hangingThing.Transform, IsFighterAlive);
    }

    // Moves the beam from seat to seat, to bring the foe on it above things that heroes can throw at him.
    void ShiftSeat()
    {
        if ((seatedTime += Clock.Delta) > sitTime) (seat, seatedTime) = ((seat + 1) % seats.Length, 0);
        Transform.Position = Transform.Position with { X = Approach(Transform.Position.X, middleX + seats[seat], shiftSpeed * Clock.Delta) };
    }

    void UpdateHangingThing(Transform thing, bool isFought)
    {
        thing.Position = thing.Position with { X = Transform.Position.X + hangingOffset };
        quietTime = isFought && !IsLow ? quietTime + Clock.Delta : 0;
        if (quietTime == 0)
        {
            hangingThing.Active = !IsLow;
            (thing.Position, thing.LocalAngle) = (thing.Position with { Y = hangingHeight }, 0);
            return;
        }
        float falls = quietTime - stringTearsAfter;
        thing.LocalAngle = falls is > -CreakTime and < 0 ? SwayAngle * MathF.Sin(30 * quietTime) : 0;
        if (falls < 0) return;
        thing.Position = thing.Position with { Y = hangingHeight - FallAcceleration / 2 * falls * falls };
        if (thing.Position.Y > Transform.Position.Y + ToeHeight) return;
        FxSpawner.SpawnFx(fxOnToes, thing.Position, null);
        Sink(thing.Position.Flat());
    }
}

/// A beam with a foe sitting on it while he fights with something else. Blows on him count as blows on that; a thing that is thrown at his feet
/// makes the beam sink for a while, and then he can be reached. If nobody throws anything, the string of the thing over him tears at last.
public class Perch : Behaviour, IFxReferences
{
    const float Rest = 0.28f;                                   // seconds between two blows that count
    const float Creaks = 1.2f, Sways = 9;                       // seconds for which its string creaks before it tears; degrees that it sways
    const float Toes = 2;                                       // units over the beam
    const float Weight = 160;                                   // units a second that it gains in each second of its fall

    [Needed] public AI2DController fighter;
    public Animator sitter;
    public float thrown = 8;                                    // damage of a thing that hits his feet
    public float drop = 16, lowFor = 12, speed = 26;            // units that the beam sinks; seconds that it stays down; units a second
    public SceneObject overhead;                                // hangs on a string that tears after the seconds below
    public float tearsAfter = 15;
    [FxName] public string fxOnToes = "";
    public float[] seats = [];                                  // units to the side, to which he moves the beam in turn
    public float sits = 6, shifts = 12;                         // seconds at each; units a second on the way

    float high, hung, middle, aside, lowUntil = float.NegativeInfinity, lastHit = float.NegativeInfinity, quiet, sat;
    int seat;

    public List<string> FxReferences => [fxOnToes];

    bool IsLow => Clock.Now < lowUntil;
    bool IsFought => fighter != null && fighter.IsOnAndActive && !fighter.IsDead && fighter.HealthManager.CurrentLife > 0;

    public override void OnWake()
    {
        (middle, high) = (Transform.Position.X, Transform.Position.Y);
        if (overhead != null) (aside, hung) = (overhead.Transform.Position.X - middle, overhead.Transform.Position.Y);
    }

    public override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.Layer != Layers.PlayerFightCollider || !IsFought || Clock.Now - lastHit < Rest) return;
        var hero = contact.Other.Get<FightCollider>().Is(out var blow) ? blow.FightComp : null;
        if (hero != null) Suffer(hero.GetCurrentAttackValue(), hero.Object, contact.Other.GetCenter(), "Hit");
        else if (!IsLow) Sink(contact.Other.GetCenter());       // a low beam touches things that only lie there
    }

    void Sink(Vector2 struckAt)
    {
        lowUntil = Clock.Now + lowFor;
        Suffer(thrown, null, struckAt, "BigHit");
    }

    void Suffer(float damage, SceneObject from, Vector2 at, string shows)
    {
        lastHit = Clock.Now;
        fighter.HealthManager.ApplyDamage(damage, from);
        FxSpawner.SpawnFx(GlobalFxReferences.Current.hitByPlayerFx, at.At(0), null);
        if (sitter != null) sitter.Play(shows);
    }

    public override void OnFrame()
    {
        if (seats.Length > 0 && IsFought && !IsLow) Shift();
        float goal = IsLow ? high - drop : high, now = Transform.Position.Y;
        if (now != goal) Transform.Position = Transform.Position with { Y = now + Math.Clamp(goal - now, -speed * Clock.Delta, speed * Clock.Delta) };
        if (overhead != null) Hang(overhead.Transform, IsFought);
    }

    // Keeps him over things that can be thrown at him.
    void Shift()
    {
        if ((sat += Clock.Delta) > sits) (seat, sat) = ((seat + 1) % seats.Length, 0);
        Transform.Position = Transform.Position with { X = Approach(Transform.Position.X, middle + seats[seat], shifts * Clock.Delta) };
    }

    void Hang(Transform thing, bool isFought)
    {
        thing.Position = thing.Position with { X = Transform.Position.X + aside };
        quiet = isFought && !IsLow ? quiet + Clock.Delta : 0;
        if (quiet == 0)
        {
            overhead.Active = !IsLow;
            (thing.Position, thing.LocalAngle) = (thing.Position with { Y = hung }, 0);
            return;
        }
        float falls = quiet - tearsAfter;
        thing.LocalAngle = falls is > -Creaks and < 0 ? Sways * MathF.Sin(30 * quiet) : 0;
        if (falls < 0) return;
        thing.Position = thing.Position with { Y = hung - Weight / 2 * falls * falls };
        if (thing.Position.Y > Transform.Position.Y + Toes) return;
        FxSpawner.SpawnFx(fxOnToes, thing.Position, null);
        Sink(thing.Position.Flat());
    }
}

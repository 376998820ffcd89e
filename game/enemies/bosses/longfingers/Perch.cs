/// A beam with somebody on it who fights from up there. Blows hurt him as if they met what he fights with; a thing that is thrown at his feet
/// makes the beam sink for a while, and then he can be reached.
public class Perch : Behaviour
{
    const float Rest = 0.28f;                                   // seconds between two blows that count

    [Needed] public AI2DController fighter;
    public Animator sitter;
    public float thrown = 8;                                    // damage of a thing
    public float drop = 16, lowFor = 12, speed = 26;            // units, seconds, units a second

    float high, lowUntil = float.NegativeInfinity, lastHit = float.NegativeInfinity;

    public override void OnWake() => high = Transform.Position.Y;

    public override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.Layer != Layers.PlayerFightCollider || fighter == null || fighter.IsDead || Clock.Now - lastHit < Rest) return;
        var hero = contact.Other.Get<FightCollider>().Is(out var blow) ? blow.FightComp : null;
        if (hero == null && Clock.Now < lowUntil) return;       // down there it sinks onto the things themselves
        lastHit = Clock.Now;
        if (hero == null) lowUntil = Clock.Now + lowFor;
        fighter.HealthManager.ApplyDamage(hero == null ? thrown : hero.GetCurrentAttackValue(), hero == null ? null : hero.Object);
        FxSpawner.SpawnFx(GlobalFxReferences.Current.hitByPlayerFx, contact.Other.GetCenter().At(0), null);
        if (sitter != null) sitter.Play(hero == null ? "BigHit" : "Hit");
    }

    public override void OnFrame()
    {
        float goal = Clock.Now < lowUntil ? high - drop : high, now = Transform.Position.Y;
        if (now != goal) Transform.Position = Transform.Position with { Y = now + Math.Clamp(goal - now, -speed * Clock.Delta, speed * Clock.Delta) };
    }
}

using static Brondelix.Content.Wiring;

namespace Brondelix.Content;

/// A fight in which everything on the HUD has something to tell: pips, a key, oil and power on the way, then a boss and his beetles.
public sealed class BossYard() : Yard("BossYard")
{
    protected override Action[] Stations => [Provisions, Boss];

    void Provisions()
    {
        float x = Station(62, "Provisions", "join, and take all");
        new PipTrail(Finds.In(FindsOf)).Arc(6, (x + 12, 0), (x + 30, 0)).Large(x + 34, 3.5f);
        Put(Pickups.Key(0), x + 39, 4);
        Put(Lights.Oil(drops: 11), x + 43, 4);
        for (int i = 0; i < 4; i++) Put(Lights.PowerLight(), x + 47 + 2 * i, 4);
        Put(Lights.Heart(), x + 66, 16);
    }

    void Boss()
    {
        float x = Station(70, "Boss", "he only plays one");
        var boss = Put(Dummy.Make(EnemySizeType.big).Ramming(damage: 25).Introduced("centipede", "Bosses/Centipede"), x + 24);
        foreach (float at in new[] { 34, 42 }) Put(Creatures.Of("Beetle"), x + at);
        var entrance = Zone("Entrance", x + 30, 20, 76, 40).Put<ContactSwitchCondition>(c => c.options = CollisionOptions.Heroes);
        When(entrance).Then(entrance.Object.Put<BossLifeBarTargetActivable>(a => a.references = [boss]));
    }
}

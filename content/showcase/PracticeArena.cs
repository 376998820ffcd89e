namespace Brondelix.Content;

/// An arena for trying out a boss fight that has three steps. A porter, an ordinary foe, plays the boss.
public sealed class PracticeArena() : BossArena("Practice")
{
    public override string Music => "Orchard";

    protected override void Furnish()
    {
        AddStep(Put(Creatures.Make("Porter").ShowsOnBossBar("centipede", "Bosses/Centipede"), 12));
        AddStep(life: 0.66f, layers: 1, kept: true);
        AddStep(life: 0.33f, layers: 1, kept: true);
    }
}

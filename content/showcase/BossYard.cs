namespace Brondelix.Content;

/// Everything that the HUD shows on the way to a boss: pips, keys, oil and power. Then a bell for each boss, which leads to his arena.
public sealed class BossYard() : Yard("BossYard")
{
    protected override Action[] Stations => [Provisions, .. Subclasses.All<BossArena>().Select(arena => (Action)(() => ArenaBell(arena)))];

    void Provisions()
    {
        float x = Station(76, "Provisions", "join, and take all");
        new PipTrail(PickupCatalogue.In(LevelOfPickups)).Arc(6, (x + 12, 0), (x + 30, 0)).Large(x + 34, 3.5f);
        Put(Pickups.Key(0), x + 39, 4);
        Put(Refills.Oil(drops: 11), x + 43, 4);
        for (int i = 0; i < 4; i++) Put(Refills.PowerLight(), x + 47 + 2 * i, 4);
        Put(Refills.Heart(), x + 66, 16);
    }

    void ArenaBell(BossArena arena)
    {
        float x = Station(26, arena.Name, "ring, and meet him");
        When(Bell(x + 8)).Then(Place("To the arena").Add<LoadSceneActivable>(a => (a.toLoad, a.triggerEndOfLevelStats) = (arena.Scene, false)));
    }
}

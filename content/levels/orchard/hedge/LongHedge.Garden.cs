namespace Brondelix.Content;

// Where he is fought, and what he leaves behind.
public sealed partial class LongHedge
{
    const float GardenAt = 248;                     // of his garden

    void Garden()
    {
        var arena = new HedgeArena { hasHedges = false };
        arena.Lay(GardenAt);
        foreach (float hole in new[] { 208f, 288 }) arena.Rages.Then(Zone("Friends strike", hole, 5, 12, 10).With<AttackAIZone>().Switched());

        // Whoever has beaten his face needn't do so again.
        var steps = Scenes.FindFirst<BossFight>().steps;
        steps[1].isKept = true;
        foreach (var (step, small, large, x) in new[] { (1, 12, 5, 268f), (2, 8, 4, 224), (3, 8, 4, 272) })
        {
            var comes = When();
            if (steps[step].comes is { } before) comes.Then(before);
            Rain(comes, small, large, x);
            steps[step].comes = comes;
        }

        var cheer = Script(Place("All cheer")).State("It is won", new EndOfFight(), new UnlockScroll());
        var harvest = When().Then(cheer.Object.Switched(), after: 6);       // his farewell is nearly told
        arena.Won.Then(harvest, stays: true);
        Rain(harvest, 10, 4, 276);
        Put(Pickups.Playbill(0), 306, 9);
        Heroes.Exit(End, Floor(End));
    }

    // They fall around that place, one after the other.
    void Rain(Switch when, int small, int large, float x)
    {
        const float apart = 2.2f;                   // units
        for (int i = 0; i < small + large; i++)
        {
            bool isLarge = i % 3 == 1 && i / 3 < large;
            var pip = isLarge ? Pickups.LargePip(pips.TakeLargeNumber()) : Pickups.Pip(pips.TakeNumber());
            float at = x + apart * (i - (small + large) / 2f);
            when.Then(Put(Fight.Falling(pip), at, Floor(at) + 3.8f).Switched(), after: i == 0 ? 0 : 0.06f);
        }
    }
}

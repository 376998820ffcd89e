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
        Scenes.FindFirst<BossFight>().steps[1].isKept = true;
        foreach (var (step, small, large, x) in new[] { (1, 12, 5, 268f), (2, 8, 4, 224), (3, 8, 4, 272) })
            pips.Rain(arena.Begins(step), small, large, x, Floor);

        var cheer = Script(Place("All cheer")).State("It is won", new EndOfFight(), new UnlockScroll());
        var harvest = When().Then(cheer.Object.Switched(), after: 6);       // his farewell is nearly told
        arena.Won.Then(harvest, stays: true);
        pips.Rain(harvest, 10, 4, 276, Floor);
        Put(Pickups.Playbill(0), 306, 9);
        Heroes.Exit(End, Floor(End));
    }
}

namespace Brondelix.Content;

// The garden where heroes fight the centipede, and what he leaves behind.
public sealed partial class LongHedge
{
    const float GardenX = 248;                      // middle of the centipede's garden, in units

    void Garden()
    {
        var arena = new HedgeArena { hasHedges = false };
        arena.PlaceAt(GardenX);
        foreach (float hole in new[] { 208f, 288 }) arena.DuringFight.Then(Zone("Friends strike", hole, 5, 12, 10).With<AttackAIZone>().SwitchedOn());

        // Once the centipede's head is beaten, heroes who lose the fight needn't beat it again.
        Scenes.FindFirst<BossFight>().steps[1].isCheckpoint = true;
        foreach (var (step, small, large, x) in new[] { (1, 12, 5, 268f), (2, 8, 4, 224), (3, 8, 4, 272) })
            pips.Rain(arena.StepBegins(step), small, large, x, FloorAt);

        var cheer = AddScript(Place("All cheer")).State("It is won", new EndOfFight(), new UnlockScroll());
        var harvest = When().Then(cheer.Object.SwitchedOn(), after: 6);     // the centipede's farewell is nearly over by then
        arena.Won.Then(harvest, stays: true);
        pips.Rain(harvest, 10, 4, 276, FloorAt);
        Put(Pickups.Playbill(0), 306, 9);
        Heroes.Exit(End, FloorAt(End));
    }
}

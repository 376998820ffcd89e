namespace Brondelix.Content;

// The fight with the Potman, and what he leaves behind.
public sealed partial class PostTower
{
    const float BenchX = 284;                   // x of the bench's middle

    void Bench()
    {
        var arena = new PottingArena { Pips = pips };
        arena.PlaceAt(BenchX, BenchHeight);
        var cheer = AddScript(Place("All cheer")).State("It is won", new EndOfFight(), new UnlockScroll());
        var harvest = When().Then(cheer.Object.SwitchedOn(), after: 5.6f);       // by then, the Potman has said farewell
        arena.Won.Then(harvest, stays: true);
        pips.Rain(harvest, 12, 7, 304, _ => BenchHeight);
        Put(Pickups.Playbill(0), 346, BenchHeight + 4);
        Heroes.Exit(End, BenchHeight);
    }
}

namespace Brondelix.Content;

// The fight with the Potman, and what he leaves behind.
public sealed partial class PostTower
{
    const float BenchX = 284;                   // x of the bench's middle

    void Bench()
    {
        var arena = new PottingArena { Pips = pips };
        arena.Lay(BenchX, Top);
        var cheer = Script(Place("All cheer")).State("It is won", new EndOfFight(), new UnlockScroll());
        var harvest = When().Then(cheer.Object.SwitchedOn(), after: 5.6f);       // by then, the Potman has said farewell
        arena.Won.Then(harvest, stays: true);
        pips.Rain(harvest, 12, 7, 304, _ => Top);
        Put(Pickups.Playbill(0), 346, Top + 4);
        Heroes.Exit(End, Top);
    }
}

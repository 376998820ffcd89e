namespace Brondelix.Content;

// Where he is fought, and what he leaves behind.
public sealed partial class PostTower
{
    const float Pots = 284;                     // the middle of the bench

    void Bench()
    {
        var arena = new PottingArena { Pips = pips };
        arena.Lay(Pots, Top);
        var cheer = Script(Place("All cheer")).State("It is won", new EndOfFight(), new UnlockScroll());
        var harvest = When().Then(cheer.Object.Switched(), after: 5.6f);         // his farewell is told
        arena.Won.Then(harvest, stays: true);
        pips.Rain(harvest, 12, 7, 304, _ => Top);
        Put(Pickups.Playbill(0), 346, Top + 4);
        Heroes.Exit(End, Top);
    }
}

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
        Rain(harvest, 12, 7, 304);
        Put(Pickups.Playbill(0), 346, Top + 4);
        Heroes.Exit(End, Top);
    }

    // They fall around that place, one after the other.
    void Rain(Switch when, int small, int large, float x)
    {
        const float apart = 2.2f;                   // units
        for (int i = 0; i < small + large; i++)
        {
            bool isLarge = i % 2 == 1 && i / 2 < large;
            var pip = isLarge ? Pickups.LargePip(pips.TakeLargeNumber()) : Pickups.Pip(pips.TakeNumber());
            when.Then(Put(Fight.Falling(pip), x + apart * (i - (small + large) / 2f), Top + 3.8f).Switched(), after: 0.06f);
        }
    }
}

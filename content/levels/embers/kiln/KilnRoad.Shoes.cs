namespace Brondelix.Content;

// He catches up, and gets shoes.
public sealed partial class KilnRoad
{
    const float LastRoof = 878;

    void Shoes()
    {
        Heroes.Lantern(3, 814, Roof);
        var arena = new KilnArena();
        arena.Lay(LastRoof, Roof);
        var steps = Scenes.FindFirst<BossFight>().steps;
        steps[1].lantern = Heroes.Lantern(4, 822, Roof).Tuned<CheckPoint>(c => c.autoUnlocked = false).Get<CheckPoint>();
        foreach (var (step, x) in new[] { (1, 860f), (2, 896) })
        {
            var comes = Wiring.When();
            if (steps[step].comes is { } before) comes.Then(before);
            Rain(comes, x);
            steps[step].comes = comes;
        }
        Rain(arena.Won, 878);
        arena.Won.Then(Script(Place("All cheer")).State("It is won", new EndOfFight(), new UnlockScroll()).Object.Switched(), after: 1);
        pips.Large(950, Roof + 10).Large(958, Roof + 10);
        Put(Pickups.Playbill(0), 964, Roof + 3.5f);
        Heroes.Exit(End, Roof);
    }

    // At each blister.
    void Rain(Switch when, float x)
    {
        for (int i = 0; i < 3; i++)
        {
            var pip = i == 1 ? Pickups.LargePip(pips.TakeLargeNumber()) : Pickups.Pip(pips.TakeNumber());
            when.Then(Put(Fight.Falling(pip), x + 4 * (i - 1), Roof + 3.8f).Switched(), after: i == 0 ? 0 : 0.1f);
        }
    }
}

namespace Brondelix.Content;

// The fight with Long Fingers, and the counter where everybody gets back what is theirs.
public sealed partial class Rafters
{
    const float DenX = 754;

    LoftArena arena;

    void Den()
    {
        // for players who begin at this lantern, the roller blind beside it is gone, or the last of four heroes would appear inside it
        Heroes.Lantern(2, 700, LowHeight)
            .Get<CheckPoint>().savablesLoadActions.Add(new() { toLoad = rollerBlind.Object, onLoad = CheckPoint.LoadAction.Disable });
        arena = new LoftArena();
        arena.PlaceAt(DenX, LowHeight);
        foreach (var (step, x) in new[] { (1, 742f), (2, 766) }) pips.Rain(arena.StepBegins(step), 6, 3, x, _ => LowHeight, apart: 2.6f);
        pips.Rain(arena.Won, 6, 4, DenX, _ => LowHeight, apart: 2.6f, after: 6); // by then, all that Long Fingers took has come down
        var cheer = AddScript(Place("All cheer")).State("It is won", new EndOfFight(), new UnlockScroll());
        arena.Won.Then(cheer.Object.SwitchedOn(), after: 1);
    }

    // The lost-and-found counter. The owners stand in line already, and a boot gets a label.
    void LostAndFound()
    {
        var counter = new Plane("Lost and found", 0.8f, true, ArtWorld);
        counter.Put("counter", X(848), Y(LowHeight)).WithWords("Lost", -2.7f, 3, 5, 1.8f, "#2d7292").WithWords("Found", 2.7f, 3, 5, 1.8f, "#c03a5a");
        counter.Put("lost-boot", X(856), Y(LowHeight + 19));
        foreach (var art in new[] { "cupboard-door", "door-of-luggage" }) counter.Put(art, X(End + 3), Y(LowHeight), 0.6f);
        var line = new Plane("Who waits in line", 0.56f, true);
        foreach (var (who, x) in new[] { ("Snail", 813f), ("Beetle", 822), ("Fry", 828.5f), ("Thistle", 834) }) line.PutCharacter(who, "Idle", X(x), Y(LowHeight), 0.9f);
        Put(Pickups.Playbill(0), 850, LowHeight + 12);
        Heroes.Exit(End, LowHeight);
    }
}

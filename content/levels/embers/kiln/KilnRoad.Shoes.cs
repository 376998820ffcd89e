namespace Brondelix.Content;

// The fight against the Centipede on the last roof. When he is beaten, he puts on shoes.
public sealed partial class KilnRoad
{
    const float LastRoofX = 878;

    void Shoes()
    {
        Heroes.Lantern(3, 814, RoofHeight);
        var arena = new KilnArena();
        arena.PlaceAt(LastRoofX, RoofHeight);
        Scenes.FindFirst<BossFight>().steps[1].lantern = Heroes.Lantern(4, 822, RoofHeight).Tuned<CheckPoint>(c => c.autoUnlocked = false).Get<CheckPoint>();
        foreach (var (blisters, x) in new[] { (arena.StepBegins(1), 860f), (arena.StepBegins(2), 896), (arena.Won, 878) })
            pips.Rain(blisters, 2, 1, x, _ => RoofHeight, apart: 4);
        arena.Won.Then(AddScript(Place("All cheer")).State("It is won", new EndOfFight(), new UnlockScroll()).Object.SwitchedOn(), after: 1);
        pips.Large(950, RoofHeight + 10).Large(958, RoofHeight + 10);
        Put(Pickups.Playbill(0), 964, RoofHeight + 3.5f);
        Heroes.Exit(End, RoofHeight);
    }
}

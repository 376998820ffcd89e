using static Brondelix.Content.Wiring;

namespace Brondelix.Content;

// Three shelves, and the tubes between them. All that comes out of one is stamped.
public sealed partial class PostTower
{
    const float Side = 17, Thick = 3;           // units: where the shelves begin

    void PostOffice()
    {
        Put(PostTubes.Tube(new(-16, 48)), 112, 4);
        Put(PostTubes.Tube(new(10, 44)), -54, 4);
        Shelf("Dead letters", -29, 40, 30);
        pips.Arc(4, (0, 0), (30, 0)).Large(84, 12);
        Put(Pickups.Key(2), -22, 45);
        Put(Pickups.Playbill(1), -34, 45);
    }

    void Shelves()
    {
        // nobody who still runs as he is spat out falls off again
        foreach (float y in new[] { First, Second }) Solid("Shelf", (Side + Wall) / 2, y - Thick / 2, Wall - Side, Thick).With<GroundFXInfo>(g => g.type = "Wood");
        Solid("Side", Side, (First + Top + 40) / 2 - Thick / 2, 2, Top + 40 - First + Thick).Tagged("NoEasyWallJump");
        Put(PostTubes.Tube(new(16, 48)), 24, First + 4);
        Put(PostTubes.Tube(new(28, 48)), 100, Second + 4);
        pips.Arc(3, (80, First), (64, First)).Arc(3, (54, Second), (70, Second)).Large(62, First + 16).Large(40, First + 12).Large(84, Second + 12);
        Put(Pickups.Key(1), 76, Second + 9);
        Put(FizzyBarrel.Make(ceiling: 40), 48, First);
        Put(Pickups.Key(3), 48, First + 34);
    }
}

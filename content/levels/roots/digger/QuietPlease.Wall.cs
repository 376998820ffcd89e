using static Brondelix.Content.Wiring;

namespace Brondelix.Content;

// From the doorstep through the wall to the gap.
public sealed partial class QuietPlease
{
    const float CushionReach = 40;              // units

    readonly List<Restless> cushions = [];

    // The last big place.
    void Doorstep()
    {
        const float low = 4.4f;                     // units: a door for seedlings
        Solid("Wall", Door + 2, low + 100, 4, 200).Tagged(GroundTags.NotWall);
        pips.Arc(4, (-4, 0), (20, 0));
    }

    // Nothing wakes here yet.
    void InTheWall()
    {
        pips.Arc(5, (52, 0), (66, 0)).Arc(5, (72, 0), (88, 0)).Large(80, 7).Large(96, 13);
    }

    void Cushions()
    {
        foreach (float x in new[] { 102f, 124, 152 }) cushions.Add(Cushion(x, Floor(x)));
        pips.Arc(3, (94, 6), (98, 6)).Arc(3, (115, 12), (120, 12)).Arc(2, (140, 18), (146, 18));
    }

    // Three fry sleep on it. Woken, they are cross for a while, and lie down again.
    static Restless Cushion(float x, float y)
    {
        var comes = Fight.Spawner((x, y + 3), (x + 6, y + 1), _ => ["Fry", "FryStriped", "FryDotted"]);
        var beds = Place("Back to bed").Put<UnspawnActivable>(u => (u.unspawnAction, u.references) = (UnspawnActivable.UnspawnAction.Destroy, [comes.Object.Put<SpawnerReference>()]));
        return At("Cushion", x, y).Put<Restless>(r => (r.wakes, r.settles) = (When().Then(comes), beds));
    }

    // Too wide for a jump. Who hums floats.
    void Gap()
    {
        Put(Lights.PowerLight(), 160, Floor(160) + 4);
        Zone("Thimble", 175, 6, 13, 3).Put<ThrowsBack>(t => (t.left, t.right) = (World(163, 18), World(186, 18)));
        pips.Arc(4, (171, 20), (179, 20)).Large(175, 27);
        Heroes.Lantern(1, 203, Rail);
    }
}

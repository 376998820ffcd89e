using Brondelix.Content.Puppets;

namespace Brondelix.Content;

/// The Centipede's garden: a ditch in the middle, a bough on either side, and hedges that had time.
public sealed class HedgeArena() : BossArena("Hedge")
{
    public override string Tune => "Hedge";
    public override Sounding.Recording Bed => Sounding.Dusk.InTheOpen;

    public override (float x, float y)[] Floor => [(-Half, 0), (-10, 0), (-10, -5), (2, -5), (2, 0), (Half, 0)];

    protected override void Furnish()
    {
        foreach (int side in new[] { -1, 1 }) Bough(GroundKit.Orchard, 26 * side, 12, 16);
        Hedges();
        Step(Put(Creatures.Of("HedgeCentipede"), 30));
    }

    static void Hedges()
    {
        var walls = new Plane("Hedge walls", 6);
        walls.Rim("#ffb98c", 0.5f, -3, 2);
        walls.Put("hedge/wall", -90, 900, 0.9f);
        walls.Put("hedge/wall", 2010, 900, 0.95f, flip: true);
    }

    protected override void Distance()
    {
        var sky = new Plane("Sky", 3500);
        Evening.Endless(sky);
        for (int side = -1; side < 2; side++) sky.Put("hedge/sky", 1920 * side, 0, 1);
        sky.Put("hedge/sun", 790, 620, 1);
        Evening.Repeat(new Plane("Clouds", 2000), "sky/2-clouds", -60);
        Evening.Repeat(new Plane("Skyline", 300), "hedge/skyline", 790);
        var arch = new Plane("His middle", 60);
        arch.Mist("#ffa07c", 300, 860, 0.42f, 0.66f);
        arch.Pose("creatures/centipede", "arch", 790, 850, 0.42f);
        Evening.Repeat(new Plane("Mist", 20), "sky/mist", 800);
    }
}

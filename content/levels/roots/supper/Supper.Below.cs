using static Brondelix.Content.Wiring;

namespace Brondelix.Content;

// The lower storey, from the doormat to the shaft.
public sealed partial class SupperUpsideDown
{
    const float HoleFrom = 200, HoleTo = 216, ChimneyFrom = 164, ChimneyTo = 180;

    void Doormat()
    {
        pips.Arc(5, (-8, Low), (20, Low));
    }

    // The neighbour rings as one comes in: one falls up before one knows why.
    void FirstRing()
    {
        Ruler(74, Low);
        bells.At(50, Low, LowRoof);
        bells.At(96, Low, LowRoof);
        When(Reached(Zone("Comes in", 42, 16, 6, 32))).Then(bells.Ring, after: 0.3f);
        Hangs(6, 56, 90, LowRoof).Large(96, 9);
    }

    void HolesOnBothSides()
    {
        Put(Boughs.SpringyCap(), 132, -14);
        bells.At(132, Low, LowRoof);
        Ruler(152, Low);
        Ruler(192, LowRoof);
        bells.At(184, Low, LowRoof);
        Waters.Black(HoleFrom, HoleTo, -5, -24);
        bells.Spare(HoleFrom, HoleTo, Low, LowRoof);
        bells.Spare(ChimneyFrom, ChimneyTo, Low, LowRoof);
        Zone("Black chimney", (ChimneyFrom + ChimneyTo) / 2, LowRoof + 7, ChimneyTo - ChimneyFrom, 4).With<DamageTrigger>(d => (d.killInstantly, d.layers, d.cooldown) = (true, LayerMask.Of(Layers.Player, Layers.Enemy), 0));
        Hangs(4, 142, 162, LowRoof).Arc(3, (184, Low), (196, Low)).Arc(3, (201, 6), (215, 6), rise: 5).Large(172, 25).Large(208, 17);
    }

    void Pantry()
    {
        Heroes.Lantern(1, 242, Low);
        Put(Lights.Heart(), 250, Low + 5);
        bells.At(292, Low, LowRoof);
        pantry = new Fight(262, 322, _ => Low, LowRoof - Low, buds: true).Wave("Guard", "Guard").Wave("Roller", "Guard", "Guard").Rains(pips, small: 6, large: 1);
    }

    Fight pantry;

    // Where one walks, no forks stand: floor, ceiling, floor, ceiling, floor.
    void Larders()
    {
        const float wide = 30, first = 340, apart = 6.5f;
        for (int room = 0; room < 5; room++)
        {
            float left = first + wide * room;
            bool stand = room % 2 == 1;
            for (int fork = -1; fork <= 1; fork++) Fork(left + wide / 2 + apart * fork, stand ? Low : LowRoof, hangs: !stand);
            if (room > 0) bells.At(left, Low, LowRoof);
            if (stand) Hangs(2, left + 10, left + 20, LowRoof).Large(left + wide / 2, LowRoof - 10);
            else pips.Arc(2, (left + 10, Low), (left + 20, Low)).Large(left + wide / 2, 10);
        }
    }

    void TheShaft()
    {
        bells.At(520, Low, LowRoof);
        pips.Arc(2, (508, Low), (514, Low));
        Hangs(2, 510, 522, LowRoof).Large(533, 44);
        Hangs(2, 520, 534, 60).Large(508, 66);
        Hangs(2, 496, 508, HighRoof).Large(490, 74);
    }

    // ---- for all of them

    /// A smooth wall of 24, on a floor or from a ceiling.
    void Ruler(float x, float from)
    {
        const float tall = 24;
        bool hangs = from == LowRoof;
        Solid("Ruler", x, hangs ? from - tall / 2 : from + tall / 2, 4, tall).Tagged(GroundTags.NotWall);
        At("Ruler", x, from, 0.4f).Turned(hangs ? 180 : 0).Drawn("supper/ruler");
    }

    static void Fork(float x, float from, bool hangs) =>
        Put(Template("Fork").Stings(new(3, 6.5f), new(0, 3.6f), damage: 5, force: new(260, 0)).Child("Art", o => o.At(0, -0.2f, 0.3f).Drawn("supper/fork")), x, from).Turned(hangs ? 180 : 0);

    /// Pips for who walks on a ceiling.
    PipTrail Hangs(int count, float from, float to, float ceiling) => pips.Arc(count, (from, ceiling - 7), (to, ceiling - 7));
}

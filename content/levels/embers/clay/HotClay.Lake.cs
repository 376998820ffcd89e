using Brondelix.Content.Puppets;
using static Brondelix.Content.CameraMarks;

namespace Brondelix.Content;

// From the doorstep across the clay lake.
public sealed partial class HotClay
{
    // A slug sleeps in a slipper, and hops away with it.
    void WarmDoorstep()
    {
        var slipper = Template("Slipper")
            .Child("Bed", bed => bed.Child("Slug", o => o.At(0.4f, 1, 0.02f).Scaled(0.8f, 0.8f).Shows("EmberSlug"))
                .Child("Art", o => o.Drawn("clay/slipper")));
        var leaving = new ObjectClip("On", 5)
            .Place("Bed", (0, 0, 0), (0.3f, 0, 3), (0.5f, 0, 0), (1, 3, 1.6f), (1.4f, 6, 0), (1.9f, 10, 1.6f), (2.3f, 14, 0), (2.8f, 18, 1.6f),
                (3.2f, 22, 0), (4.9f, 40, 0))
            .Turn("Bed", (0, 0), (0.3f, 14), (0.5f, 0), (1, -8), (1.4f, 4), (1.9f, -8), (2.3f, 4), (2.8f, -8), (3.2f, 0))
            .Scale("Bed", (0, 1, 1), (4.4f, 1, 1), (4.9f, 0, 0));
        MrWorm.PutScene(slipper, -8, 0, leaving, "Slug_Light", HeroPassed(-20));
        pips.Arc(6, (2, 0), (30, 0));
    }

    // Mr Worm shows how to use a mint leaf, and sits down on the cold stone.
    // Another leaf grows near the clay. Players who can't get over the wall behind the clay can see this leaf.
    void TheMintLeaf()
    {
        const float x = 102, surface = -3, pot = 86;
        var leaf = Put(MintLeaf.InPot(), pot, 0).With<ComesAlong>(c => c.firstNeededX = World(114, 0).X);
        var isCarried = Place("The leaf is carried").Add<HeldSwitchCondition>(c => c.thing = leaf.GetBelow<Holdable>());
        Hints.At(Hints.Mint, pot - 8, 0);
        var cure = Template("Cure")
            .Child(MrWorm.In("towel"), worm => worm.At(0, 2.4f, 0.02f)
                .Child("Leaf", o => o.At(1, 2.2f, -0.03f).Scaled(0.7f, 0.7f).Turned(20).Drawn("embers/clay/mint-leaf")))
            .Child("Cup", o => o.Scaled(0.9f, 0.9f).Drawn("orchard/worm/tub"))
            .Child("Hot", o => o.At(8, 1.8f).Scaled(0.36f, 0.36f).Drawn("embers/clay/hot-top"))
            .Child("Stone", o => o.At(8, 1.8f).Scaled(0.36f, 0.36f).Drawn("embers/clay/stone-top").Off());
        var sitting = new ObjectClip("On", 4).Turn("Worm/Leaf", (0, 20), (0.15f, 50), (0.3f, -70), (0.5f, 20), (0.7f, 50), (0.85f, -70), (1.1f, 20))
            .Switch("Hot", (0, true), (1, false)).Switch("Stone", (0, false), (1, true))
            .Place("Worm", (0, 0, 2.4f), (1.5f, 0, 2), (1.9f, 5, 9), (2.3f, 8, 3.6f), (4, 8, 3.6f))
            .Scale("Worm", (0, 1, 1), (1.5f, 1.15f, 0.7f), (1.9f, 0.9f, 1.2f), (2.35f, 1.2f, 0.7f), (2.6f, 1, 1))
            .Faces("Worm", (0, "cross"), (1.1f, "content"), (1.7f, "shocked"), (2.5f, "content"));
        MrWorm.PutScene(cure, 68, 0, sitting, "Mint_Wave", HeroPassed(50));

        ClayBeds.Lay(94, 110, surface, -12);
        FourthWorld.GlazedWall(110, -12, 27);
        var first = WaitingColumn(x, surface, blocks: 2, stone: 8);
        var isStone = Place("First stone").Add<ColumnSwitchCondition>(c => c.columns = [first]);
        var isAtTheWall = AnybodyIn(Zone("Up to the first wall", 94, 14, 32, 42));
        When(isAtTheWall, isCarried).Unless(isStone).Then(Hints.Show(Hints.Blow).Tuned(a => (a.repeatAfter, a.hesitationTime) = (10, Hints.Patience)));
        Hints.Until(isCarried, Hints.Mint, isAtTheWall, patience: 1);           // for players who have walked past the leaf
        pips.Arc(4, (42, 0), (56, 0)).Large(x, 26);
        Towel(132, 27);
    }

    // Mr Worm's towel hangs over a playbill, and only flies up in a draught.
    static void Towel(float x, float y)
    {
        var bill = Pickups.Playbill(1);
        var towel =
            Put(Template("Towel").Child("Hangs", o => o.At(0, 8, 0.2f).Drawn("clay/towel-bill").Sways(degrees: 2, seconds: 3))
                .Child("Flies", o => o.At(0, 8, 0.2f).Drawn("clay/towel-blown").Off()), x, y);
        var flying = new ObjectClip("On", 1.5f).Switch("Hangs", (0, false)).Switch("Flies", (0, true), (1.4f, false))
            .Place("Flies", (0, 0, 8), (0.4f, 3, 12), (1.5f, 9, 22)).Turn("Flies", (0, 0), (0.5f, 20), (1, -14), (1.5f, 30));
        var flies = towel.WithOnOffClips(flying, "Mint_Wave", new ObjectClip("Off", 0), "");
        var cold = new SceneObject("Cold", towel.Transform).OnLayer(Layers.LavaToStone).At(0, 5);
        var isBlown = new SceneObject("Draught", cold.Transform).Off().Add<TimedSwitchCondition>(t => t.timer = new(0.1f, 0.1f));
        cold.With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(5, 8), true)).With<ReactToFan>(r => (r.toShow, r.returnToNormalTime) = ([isBlown.Object], 1));
        When(isBlown).Then(flies, stays: true).Then(Put(bill, x, y + 5).SwitchedOn(), after: 0.4f, stays: true);
    }

    // Three columns in a row: heroes stand on one, and cool the next.
    void ThreeInARow()
    {
        const float surface = 24;
        ClayBeds.Lay(140, 222, surface, 15);
        foreach (float x in new[] { 157f, 181, 205 })
        {
            WaitingColumn(x, surface, stone: 5.5f);
            pips.Arc(3, (x - 4, surface + 10), (x + 4, surface + 10), rise: 1);
        }
        pips.Large(-48, FloorAt(-48) + 4);
        Thickets.Grow(-48, FloorAt(-48));           // for players who first look to the left of the start
        Put(Pickups.Key(1), 205, 51);
    }

    // Columns come out of the wall, out of the pier, and out of the wall again.
    void SidewaysColumns()
    {
        const float pier = 230, wall = 266;
        Solid("Pier", pier, 82, 4, 74).Tagged(GroundTags.NotWall);
        FourthWorld.GlazedWall(wall, 27, 67);
        WaitingColumn(wall, 32, way: Columns.Left, stone: 7);
        WaitingColumn(pier + 2, 46, way: Columns.Right, stone: 7);
        WaitingColumn(wall, 56, way: Columns.Left, stone: 10);   // the wave that cools the lowest column reaches this one, too
        Hints.Remind(Reached(Zone("Over the wall", 284, 77, 32, 24)), Hints.Blow, Zone("Before the wall", 244, 46, 44, 42));
        pips.Arc(2, (246, 27), (252, 27)).Arc(2, (258, 37), (262, 37)).Arc(2, (235, 51), (239, 51)).Large(249, 66);
        Heroes.Lantern(1, 280, 67);
        Put(Refills.Heart(), 291, 71);
    }

    // A lake of clay like soup. Slugs swim in it, and in the earth of its banks. Mr Worm floats on it in a bowl.
    void Soup()
    {
        const float surface = 64;
        ClayBeds.Lay(300, 380, surface, 55, swims: true);
        foreach (float x in new[] { 323f, 357 })
            Put(Template("LakeStone").OnLayer(Layers.Ground).With<BoxCollider>(c => (c.size, c.offset) = (new(10, 4), new(0, -2)))
                .With<GroundFXInfo>(g => g.type = "Stone")
            .Child("Art", o => o.At(0, 0, 0.3f).Drawn("clay/lake-stone")), x, 67);
        var swimming = Place("Slugs swim").With<SpecialRuleHolder>(h => h.rule = SpecialRules.RuleType.LavaMonsterNoTouchGround);
        When(AnybodyIn(Zone("Soup", 340, 75, 96, 60))).Then(swimming.SwitchedOn());
        When(Reached(Zone("Soup is served", 306, 75, 10, 60)))
            .Then(Fight.Spawner((340, 60), (340, 63), _ => ["EmberSlug", "EmberSlug", "EmberSlug", "EmberSlug", "EmberSlug"]));
        Bomber(348, 96, watch: 284);

        var bowl = Template("Bowl")
            .Child("Boat", boat => boat.Sways(degrees: 3, seconds: 2.6f).Child("Back", o => o.At(0, 0, 0.03f).Drawn("clay/soup-bowl-back"))
                .Child(MrWorm.In("towel"), o => o.At(0.6f, 1.4f, 0.02f).Turned(-24)).Child("Front", o => o.Drawn("clay/soup-bowl")));
        Put(bowl, 340, 64.6f);
        Put(Template("Sign").Child("Art", o => o.At(0, -0.2f, 0.5f).Drawn("clay/soup-sign")), 296, 67);
        Put(Sparks.Vent(), 354, 67);
        pips.Arc(4, (304, 68), (316, 68), rise: 6).Arc(4, (332, 70), (348, 70), rise: 6).Large(312, 84).Large(366, 80).Web(338, 74);
    }
}

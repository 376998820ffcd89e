/*
 * Builds nine stations, each in a method that calls Station first and measures everything from the
 * x it gets back. Most of the work is handing ready-made things to Put, with ropes, shelves and
 * pips around them. LightStations lists the methods, and Stations adds that list to the other
 * groups. Ditch writes into the last outline in land, so the moment at which it is called matters.
 */
namespace Brondelix.Content;

// The stations with beams and torches, and with deeds that only one hero can do.
public sealed partial class GalleryOfThings
{
    Action[] LightStations => [BeanBridge, LostHalf, SwallowAndBell, Barrel, PaperBird, Sunbeam, HotSpots, SparksFly, PaintedSteps];

    // A ditch with a way out, in which nobody is hurt.
    void Ditch(float from, float to, float deep = 9) => land[^1].AddRange([(from, 0), (from + 0.4f, -deep), (to - 0.4f, -deep), (to, 0)]);

    void BeanBridge()
    {
        float x = Station(84, "A can of beans", "Rasko presses grab");
        Put(BeanCans.Whole(length: 50), x + 16);
        // The outline runs (x + 20, 0), (x + 20.4, -9), (x + 63.6, -9), (x + 64, 0). It is 44
        // wide, so the can's length of 50 leaves 6 to spare.
        Ditch(x + 20, x + 64);
        pips.Arc(4, (x + 34, 0), (x + 52, 0));
    }

    void LostHalf()
    {
        float x = Station(106, "Half a can", "where is the rest?");
        Put(BeanCans.Halves(new(-31, 0), length: 40), x + 46);          // the lost half lies as far away as heroes throw without aiming
        Ditch(x + 50, x + 84);
    }

    void SwallowAndBell()
    {
        float x = Station(90, "A far bell", "Yestin presses grab");
        Put(PaperSwallows.Stand(), x + 16);
        var bell = Put(Signals.DozingBell(), x + 46, 27);
        back.Band("things/rope", $"M{X(x + 46)} {Y(76)}V{Y(27)}", 0.25f);
        var dew = Put(Hoards.Dewdrop(Pickups.Key(1)), x + 36, 5);
        // One condition serves twice: through a timer it drives the bell's own clip, and directly
        // it drives the dewdrop's, 0.5 later.
        var rung = bell.Get<CollisionSwitchCondition>();
        When(TimerAfter(rung, 2).IsOn()).Then(bell.Get<ClipActivable>());
        When(rung).Then(dew.Get<ClipActivable>(), after: 0.5f, stays: true);
    }

    void Barrel()
    {
        float x = Station(76, "Fizz", "Borrak presses grab");
        Put(FizzyBarrel.Make(), x + 14);
        WithArt(Shelf("Shelf", x + 44, 34, 14), "things/swing", x + 44, 34);
        pips.Arc(4, (x + 28, 16), (x + 40, 34));
    }

    void PaperBird()
    {
        float x = Station(96, "Folded", "Yestin, and flap!");
        Put(Crests.Folding(), x + 14);
        Put(Hazards.Thorns(40), x + 50);
        foreach (var (away, up) in new[] { (34, 16), (50, 22), (66, 16) }) pips.Arc(2, (x + away - 2, up), (x + away + 2, up));
    }

    void Sunbeam()
    {
        float x = Station(84, "Sunbeam", "keep to the shade");
        Put(Beams.CeilingLens(sweep: 38), x + 42, 30);
        back.Band("things/rope", $"M{X(x + 42)} {Y(80)}V{Y(32)}", 0.3f);
        foreach (float away in new[] { 24, 60 }) WithArt(Shelf("Shade", x + away, 11, 12), "things/swing", x + away, 11);
        // Last picks out the lens that was placed just above. Another ThrowLaser placed in between
        // could be turned in its stead.
        var lens = Scenes.FindAll<ThrowLaser>(true).Last();
        When(Plate(x + 42))
            .Then(Place("Turns the beam").Add<ChangeLaserCurve>(c => (c.objectLaser, c.newCurveAttack) = (lens, Beams.Sweep(38, turnedRound: true))));
    }

    void HotSpots()
    {
        float x = Station(84, "Hot spots", "walk behind the tree");
        foreach (float away in new[] { 30, 58 }) Put(Beams.HotSpot(near: 40), x + away, 30);
        // The flat goes from x + 20 to x + 64, and so passes both hot spots, at x + 30 and x + 58.
        Moving(Put(Beams.CardboardFlat(), x + 20), new(44, 0), seconds: 5);
        back.Band("things/rope", $"M{X(x + 14)} {Y(32)}H{X(x + 74)}", 0.3f);
    }

    void SparksFly()
    {
        float x = Station(64, "Sparks", "blow them out");
        Put(Sparks.Vent(), x + 40);
    }

    void PaintedSteps()
    {
        float x = Station(96, "Painted steps", "strike the torch");
        Torch.At(x + 12, 0);
        // Each step is 12 farther on and 9 higher; the shelf comes 13 after the second and only 6
        // higher, at 24, level with the upper torch and the lid.
        Put(PaintedBoards.Step(), x + 24, 9);
        Put(PaintedBoards.Step(), x + 36, 18);
        WithArt(Shelf("Shelf", x + 49, 24, 14), "things/swing", x + 49, 24);
        Torch.At(x + 52, 24);
        Put(PaintedBoards.Lid(), x + 62, 24);
        pips.Large(x + 62, 4);
        Put(PaintedBoards.Shelf(), x + 74, 30);
        pips.Arc(3, (x + 72, 30), (x + 78, 30));
    }
}

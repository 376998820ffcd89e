using static Brondelix.Content.Wiring;

namespace Brondelix.Content;

// From the stage door to the hot spots: what is painted is real while light is on it.
public sealed partial class LastLamp
{
    void StageDoor()
    {
        pips.Arc(6, (2, 0), (32, 0));
        Put(Pickups.Playbill(0), 40, 4);
    }

    // The torch lights itself, so that everybody sees what light does here.
    void PaintedBridge()
    {
        const float every = 4;                      // seconds
        var torch = Torch.At(67.5f, 0);
        When(Every(every)).Then(torch.Flare);
        foreach (float x in new[] { 74.2f, 82.3f, 90.4f, 98.5f }) Put(PaintedBoards.Plank(), x, 0);
        pips.Arc(5, (74, 0), (100, 0)).Large(87, 12);
    }

    // On top a lid is painted in violet: whoever strikes the torch there falls into the hats.
    void Hampers()
    {
        const float high = 30, lid = 163, flap = 8;
        Torch.At(112, 0);
        Put(PaintedBoards.Step(), 121, 10);
        Put(PaintedBoards.Step(), 131, 20);
        Solid("Hampers", 148, high / 2, 20, high).Tagged(GroundTags.NotWall);
        Solid("Hamper's side", 167.2f, (high + flap) / 2, 1.6f, high - flap).Tagged(GroundTags.NotWall);
        Torch.At(150, high);
        Put(PaintedBoards.Lid(), lid, high);
        pips.Arc(6, (116, 4), (136, 26)).Large(lid, 4);
    }

    void HotSpots()
    {
        foreach (float x in new[] { 214f, 244 }) Put(Beams.HotSpot(near: 34), x, 30);
        foreach (var (x, way, delay) in new[] { (194f, 22f, 0f), (224, 26, 1.5f) }) Moving(Put(Beams.Flat(), x), new(way, 0), seconds: 4, delay: delay);
        pips.Arc(4, (200, 0), (250, 0)).Large(229, 14);
    }

    /// Pulses again and again.
    static SwitchCondition Every(float seconds) => Place("Clock").Put<TimedSwitchCondition>(t => t.timer = new(seconds, seconds));
}

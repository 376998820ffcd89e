using Brondelix.Content.Puppets;

namespace Brondelix.Content;

// From the stage door to the lamps that burn heroes. Painted planks carry heroes only in the light, a painted lid only in the dark.
public sealed partial class LastLamp
{
    void StageDoor()
    {
        pips.Arc(6, (2, 0), (32, 0));
        Put(Pickups.Playbill(0), 40, 4);
    }

    // The torch lights itself, so that everybody sees that the painted planks only carry weight in its light.
    // First, a fry with a bucket runs onto the bridge, stops to wave, and falls into the sawdust below.
    void PaintedBridge()
    {
        const float every = 4;                      // seconds
        var torch = Torch.At(67.5f, 0);
        When(Every(every)).Then(torch.Flare);
        foreach (float x in new[] { 74.2f, 82.3f, 90.4f, 98.5f }) Put(PaintedBoards.Plank(), x, 0);
        pips.Arc(5, (74, 0), (100, 0)).Large(87, 12);

        var fry = At("Fry with a bucket", 68, 0, 0.6f)
            .Child("Fry", o => o.Child("Looks", looks => looks.Shows("Fry", "Run"))
                .Child("Bucket", bucket => bucket.At(2.2f, 0.4f, -0.05f).Scaled(0.6f, 0.6f).Drawn("lamp/bucket")));
        var falls = new ObjectClip("On", 5)
            .Place("Fry", (0, 0, 0), (1.2f, 19, 0), (2.6f, 19, 0), (2.75f, 19, 1.2f), (3.2f, 19, SawdustY), (5, 19, SawdustY))
            .Turn("Fry", (0, 0), (2.6f, 0), (3.2f, -170), (3.5f, -180))
            .Scale("Fry", (0, 1, 1), (1.4f, 1, 1), (1.6f, 0.9f, 1.2f), (1.8f, 1, 1), (2, 0.9f, 1.2f), (2.2f, 1, 1));
        var waves = fry.WithOnOffClips(falls, "", new ObjectClip("Off", 0), "");
        When(Reached(Zone("Sees the bridge", 44, 6, 4, 20))).Then(waves);
    }

    // One hamper is open under a lid of violet paint. Light from the torch makes the lid vanish, and heroes who stand on it fall into the hamper.
    void Hampers()
    {
        const float high = 30, lid = 163, flap = 8;
        Torch.At(127, 0);                           // whoever misses a step lands beside it
        Hints.Remind(Reached(Zone("On the hampers", 148, high + 6, 20, 12)), Hints.Painted, Zone("Before the hampers", 120, 15, 36, 30));
        Put(PaintedBoards.Step(), 121, 10);
        Put(PaintedBoards.Step(), 131, 20);
        Solid("Hampers", 148, high / 2, 20, high).Tagged(GroundTags.NotWall).With<GroundFXInfo>(g => g.type = "Wood");
        Solid("Hamper's side", 167.2f, (high + flap) / 2, 1.6f, high - flap).Tagged(GroundTags.NotWall);
        Torch.At(150, high);
        Put(PaintedBoards.Lid(), lid, high);
        pips.Arc(6, (116, 4), (136, 26)).Large(lid, 4);
        Put(Refills.Heart(), lid, 12);
    }

    // The hot beams end at cardboard, and heroes walk in the shade behind it.
    void HotSpots()
    {
        SwitchCondition[] touches = [.. new[] { 214f, 244 }.Select(x => Put(Beams.HotSpot(near: 34), x, 30).Transform.Find("Lens/Heat").Object
            .Add<CollisionSwitchCondition>(c => (c.options.layers, c.onlyActivateFirstTime) = (LayerMask.Of(Layers.PlayerDamageReceiver), false)))];
        foreach (var (x, way, delay) in new[] { (194f, 22f, 0f), (224, 26, 1.5f) }) Moving(Put(Beams.CardboardFlat(), x), new(way, 0), seconds: 4, delay: delay);
        pips.Arc(4, (200, 0), (250, 0)).Large(229, 14);

        // The key appears once a hero has got through, if no beam has touched anybody since a hero was last at the door.
        var burnt = Place("Burnt").Add<ToggleActivable>();
        WhenAny(touches).Then(burnt, stays: true);
        When(AnybodyIn(Zone("Back at the door", 184, 8, 6, 16))).ThenOff(burnt, stays: true);
        When(Reached(Zone("Through the light", 255, 10, 3, 20))).Unless(burnt.IsOn()).Then(Put(Pickups.Key(4), 258, 8).SwitchedOn(), stays: true);
    }

    /// Pulses each time that this many seconds have passed.
    static SwitchCondition Every(float seconds) => Place("Clock").Add<TimedSwitchCondition>(t => t.timer = new(seconds, seconds));
}

using static Brondelix.Content.Wiring;

namespace Brondelix.Content;

// Under the stage, up behind the scenery, and back above it.
public sealed partial class LastLamp
{
    const float TrapWidth = 12, TrapAside = 24;         // units: its way from the end of the cardboard

    void UnderTheBoards()
    {
        const float torch = 310;
        Heroes.Lantern(1, 270, 0).Tuned<BoxCollider>(c => (c.size, c.offset) = (new(6, 34), new(0, 16)));
        Put(PaintedBoards.Loft(), torch, 12);
        Torch.At(torch, 0);
        new Fight(280, 340, _ => 0, ceiling: StageAt - Thick).Wave("Beetle", "Beetle", "Guard", "Thistle").Wave("WaspSergeant", "Guard", "Fry", "Fry").Rains(pips, small: 6, large: 1);
        Put(Lights.Heart(), 350, 4);
        pips.Large(346, 12).Large(372, 6);
    }

    // Flats that lift, and two shelves of paint.
    void BehindTheScenery()
    {
        foreach (var (x, low, art) in new[] { (408f, 14f, "cloud"), (423, 28, "sea"), (408, 42, "cow") }) Lift(x, low, art);
        Boards("Bracket", 419, 429, 56);
        Torch.At(426, 56);
        Put(PaintedBoards.Shelf(), 409, 70);
        Torch.At(404.5f, 70);
        Put(PaintedBoards.Shelf(), 423, 85);
        pips.Arc(6, (408, 20), (409, 88)).Large(423, 40).Large(409, 76);
    }

    void Lift(float x, float low, string art) => Ferry(x, low, 10, new(0, 14), seconds: 2.4f).Child("Art", o => o.At(0, 0.4f, 0.3f).Drawn("lamp/flat-" + art));

    void Gridiron()
    {
        foreach (float x in new[] { 390f, 350, 310 }) pips.Arc(2, (x - 12, GridAt), (x - 8, GridAt));
        pips.Large(330, GridAt + 12).Large(290, GridAt + 12);
    }

    // A trap opens under whoever bows.
    void TheEnd()
    {
        const float trap = 250 - TrapAside - TrapWidth / 2;
        var shut = Put(Template("Trap").OnLayer(Layers.Ground).With<BoxCollider>(c => (c.size, c.offset) = (new(TrapWidth, 2), new(0, -1))).With<GroundFXInfo>(g => g.type = "Wood"), trap, GridAt);
        var bows = Zone("Bows", trap, GridAt + 6, 44, 12).Child("Glyph", o => o.At(0, 12, -1)).Put<InputSwitchCondition>(c =>
        {
            (c.actionNeeded, c.isAxisInput, c.glyphType, c.collisionOptions) = (ActionId.Move_Vertical, true, InputVisual.GlyphEntry.GlyphType.Negative, CollisionOptions.Heroes);
            (c.axisParam, c.disableNeededInput) = (new(-0.5f), false);
            (c.UIButtonHolder, c.glyphSize) = (c.Transform.Find("Glyph"), 3.4f);
        });
        When(bows).ThenOff(Place("Trap opens").Put<EnableActivable>(e => (e.references, e.startActive) = ([shut], true)), after: 1, stays: true);

        Place("Chute").OnLayer(Layers.Ground).With<PolygonCollider>(c => c.points = [.. new (float, float)[] { (184, 84), (262, 44), (262, 36), (184, 36) }.Select(World)]).With<GroundFXInfo>(g => g.type = "Wood");
        Zone("Slide", 224, 68, 72, 50).OnLayer(Layers.SlideZone).Tagged("SlideTrigger").With<SlideTrigger>(s => (s.alwaysRightForce, s.forceRight, s.speedConserv) = (true, 2.4f, 0.14f));
        pips.Large(200, GridAt + 5).Large(230, GridAt + 14).Large(240, GridAt + 5);
    }

    void Wing()
    {
        Heroes.HungryLantern(2, 274, StageAt);
        foreach (float x in new[] { 265f, 267.5f, 279, 282, 285, 288, 291, 294 }) Put(GlowBuds.GlowBud(), x, StageAt);
        foreach (float x in new[] { 284f, 292 }) Put(Lights.Heart(), x, StageAt + 4);
        pips.Arc(2, (268, StageAt), (280, StageAt));
    }
}

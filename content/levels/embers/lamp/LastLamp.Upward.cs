namespace Brondelix.Content;

// Under the stage, and up behind the scenery.
public sealed partial class LastLamp
{
    // The Moth walks about overhead. A guard stands on a loft of violet paint, until light takes the loft away.
    void UnderTheBoards()
    {
        const float torch = 310;
        Heroes.Lantern(1, 270, 0).Tuned<BoxCollider>(c => (c.size, c.offset) = (new(6, 34), new(0, 16)));
        Put(PaintedBoards.Loft(), torch, 12);
        Torch.At(torch, 0);
        new Fight(280, 340, _ => 0, ceiling: StageY - BoardThickness).Wave("Beetle", "Beetle", "Thistle").AddToNextWave("Guard", torch - 8, 12.5f)
            .Wave("WaspSergeant", "Fry", "Fry").Rains(pips, small: 6, large: 1);
        Put(Refills.Heart(), 350, 4);
        pips.Large(346, 12).Large(372, 4);
        Thickets.Grow(372, 0);
        Put(Pickups.Key(1), 360, 18);
        Put(Hoards.PromptersBox(Pickups.Key(3)), 384, 0);

        // Light falls through the cracks wherever the Moth stands: players will need to remember that.
        var steps = At("His steps", 0, StageY - BoardThickness, 2).Child("Light", o => o.At(300, 0).Drawn("lamp/crack-light"));
        steps.With<ClipPlayer>(p => p.clip = new ObjectClip("Walks", 14, true)
            .Place("Light", (0, 296, 0), (2, 318, 0), (4, 318, 0), (5.5f, 332, 0), (7, 332, 0), (9, 306, 0), (11, 306, 0), (14, 296, 0)));
    }

    // Painted pieces of stage scenery that lift heroes, and two painted shelves.
    void BehindTheScenery()
    {
        foreach (var (x, low, art) in new[] { (408f, 14f, "cloud"), (423, 28, "sea"), (408, 42, "cow") }) Lift(x, low, art);
        Boards("Bracket", 419, 429, 56);
        Torch.At(426, 56);
        Hints.Remind(Reached(Zone("On the gridiron", 413, 106, 40, 12)), Hints.Painted, Zone("Before painted shelves", 416, 76, 36, 44));
        Put(PaintedBoards.Shelf(), 409, 70);
        Torch.At(404.5f, 70);
        Put(PaintedBoards.Shelf(), 423, 85);
        pips.Arc(6, (408, 20), (409, 88)).Large(423, 44).Large(416, 92);
    }

    void Lift(float x, float low, string art) => Ferry(x, low, 10, new(0, 14), seconds: 2.4f).Child("Art", o => o.At(0, 0.4f, 0.3f).Drawn("lamp/flat-" + art));
}

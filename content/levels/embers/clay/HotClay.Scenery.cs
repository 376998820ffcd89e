using static Brondelix.Content.Wiring;

namespace Brondelix.Content;

// What is only looked at: the night, the inside of the kiln, its rooms, and its towers under the stars.
public sealed partial class HotClay
{
    const float Journey = (End - Start) * Unit;

    static readonly GroundKit tower = GroundKit.Embers with { World = "clay/tower", Deep = "#120a24", Rim = null, Plants = [], Jokes = [], Lost = [] };

    void Scenery()
    {
        FourthWorld.Light(Start, End);
        FourthWorld.Night(Journey);
        When(Past(744), Reached(Zone("High up", 880, 300, 300, 300))).Then(FourthWorld.FromAbove(Journey), stays: true);
        new Terrain(GroundKit.Embers).Lay(ground);
        new Terrain(tower, deepest: Y(Roof - 60)).Lay(roofs);
        FourthWorld.Sparkle(Start - 50, End + 50, 60, 200);
        InsideTheKiln();
        OldPier();
    }

    void InsideTheKiln()
    {
        const float piece = 28;
        Plane shaft = new("Shaft", 1.6f, true, "clay"), wall = new("Kiln wall", 0.33f, true, "clay"), rooms = new("Rooms", 0.325f, true, "clay");
        for (float y = 67 + piece; y < Roof + piece; y += piece) shaft.Put("shaft", X(Axis - 15), Y(y));
        for (float y = 79 + piece / 2; y < 220; y += piece / 2) wall.Put("shaft-wall", X(Axis - 20), Y(y));
        wall.Fill("wall-brick", wall.Area($"M{X(Wall)} {Y(160)}H{X(1100)}V{Y(-60)}H{X(Wall)}Z"));
    }

    void OldPier()
    {
        var pier = new Plane("Pier", 0.36f, true, "clay");
        pier.Put("pier-foot", X(230), Y(45));
    }
}

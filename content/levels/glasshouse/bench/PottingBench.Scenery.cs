namespace Brondelix.Content;

// What is only looked at.
public sealed partial class PottingBench
{
    void Scenery()
    {
        SecondWorld.Outside((Start, 0), (End, Top), town: 130);
        foreach (float x in new[] { -30f, 150, 330 }) SecondWorld.Race(x, 150);
        SecondWorld.Wet(-70, 30, Top);
        SecondWorld.Wet(398, 440, Second);
        SecondWorld.Wet(46, 98, 0);
        SecondWorld.Wet(380, End + 20, 0);
        SecondWorld.Roof(-140, 540, Top + 38);
        BackWall();
        new Terrain(GroundKit.Glasshouse).Lay(ground);
    }

    // Of the middle storey: the sun comes in between its boards.
    static void BackWall()
    {
        const float wide = 96, larger = 1.12f;
        var wall = new Plane("Back wall", 8, true, "bench");
        for (float x = 56; x < 440; x += wide * larger) wall.Put("things/bench-back", X(x), Y(118), larger);
    }
}

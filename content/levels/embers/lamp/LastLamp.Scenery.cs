namespace Brondelix.Content;

// What is only looked at.
public sealed partial class LastLamp
{
    void Scenery()
    {
        var floor = new Plane("Floor", 0.4f, true, "theatre");
        foreach (var (from, to, y) in new[] { (-140f, 70f, 0f), (70, 104, Sawdust), (104, 430, 0), (430, 540, GridAt), (262, 398, StageAt), (250, 402, GridAt), (190, 214, GridAt), (226, 250, GridAt) })
            floor.Band("boards", $"M{X(from)} {Y(y)}H{X(to)}", 0.7f);
    }
}

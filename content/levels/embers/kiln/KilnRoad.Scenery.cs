namespace Brondelix.Content;

// What is only looked at.
public sealed partial class KilnRoad
{
    const float Journey = 1000 * Unit;

    void Scenery(Ground ground)
    {
        new Terrain(GroundKit.Embers with { Plants = [], Jokes = [] }, deepest: 1300).Lay(ground);
        var roofs = new Plane("Roofs", 0.4f, true, "kiln");
        foreach (var (from, to, y) in boards)
        {
            roofs.Band("things/roof", $"M{X(from)} {Y(y)}H{X(to)}", step: 100);
            roofs.Put("things/roof-end", X(to), Y(y));
            roofs.Put("things/roof-end", X(from), Y(y), flip: true);
        }
    }
}

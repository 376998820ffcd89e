namespace Brondelix.Content;

// What is only looked at: a roof half in the dark, lamps, and all that anybody ever missed.
public sealed partial class Rafters
{
    const string Art = "rafters/";

    void Scenery()
    {
        Planks();
    }

    void Planks()
    {
        var planks = new Plane("Planks", 0.6f, true, "rafters");
        foreach (var stretch in land)
            planks.Band("rafter", "M" + string.Join("L", stretch.Select(point => $"{X(point.x)} {Y(point.y)}")));
    }
}

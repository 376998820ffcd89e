namespace Brondelix.Content;

// What is only looked at.
public sealed partial class CrookedBough
{
    const float Journey = (End - Start) * Unit;

    static readonly GroundKit jade = GroundKit.Orchard with { World = "bough", Deep = "#0a1e30", Rim = "#f4ffc0", Plants = [], Jokes = [], Lost = [] };

    void Scenery()
    {
        Evening.Sky("bough", "sky/sky", Journey, "#174a5c", "#ffd0a0");
        new Terrain(jade, deepest: 1500).Lay(ground);
    }
}

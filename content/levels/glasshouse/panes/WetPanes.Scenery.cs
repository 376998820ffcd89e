namespace Brondelix.Content;

// What is only looked at: great steps of glass in the morning sun, and from the roof the whole garden.
public sealed partial class WetPanes
{
    static readonly GroundKit glass = GroundKit.Glasshouse with { World = "panes", Deep = "#0f5a74", Steps = "Stone", Plants = [], Jokes = [], Lost = [] };

    void Scenery()
    {
        SecondWorld.Outside((Start, 0), (End, 206));
        new Terrain(glass, deepest: 2600).Lay(ground);
    }
}

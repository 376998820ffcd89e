namespace Brondelix.Content;

// What is only looked at.
public sealed partial class WetPanes
{
    void Scenery()
    {
        Background(End - Start);
        new Terrain(GroundKit.Glasshouse, deepest: 1500).Lay(ground);
    }
}

namespace Brondelix.Content;

// What is only looked at.
public sealed partial class QuietPlease
{
    void Scenery()
    {
        ThirdWorld.Light(Start, 320);
        new Terrain(GroundKit.Roots, deepest: 1500).Lay(ground);
    }
}

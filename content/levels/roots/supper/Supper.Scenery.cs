namespace Brondelix.Content;

// What is only looked at.
public sealed partial class SupperUpsideDown
{
    const float Journey = (Right - Start) * Unit;

    void Scenery()
    {
        ThirdWorld.Light(Left, Right);
        ThirdWorld.Depths(Journey);
    }
}

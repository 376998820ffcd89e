namespace Brondelix.Engine;

/// A drawing of colliders, contacts and probes as coloured lines, for whoever builds levels and characters.
public static class PhysicsPicture
{
    /// Keeps the probes of the last step for the drawing.
    public static bool RecordsProbes { get; set; }

    /// Adds the lines of everything that touches the area.
    public static void Draw(Rect area, List<ColoredLine> into) => throw new NotImplementedException();
}

/// Both ends in the world.
public record struct ColoredLine(Vector2 From, Vector2 To, Color Color);

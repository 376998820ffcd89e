namespace Brondelix.Engine;

/// The physical world: what meets what, and questions about where things are.
public static partial class Physics
{
    /// Units a second squared; each body takes its share by its gravity scale.
    public static Vector2 Gravity { get; set; } = new(0, -9.81f);

    /// Colliders of the two layers no longer meet, from the next step on.
    public static void IgnoreLayers(int a, int b, bool ignore = true) => throw new NotImplementedException();

    public static bool AreLayersIgnored(int a, int b) => throw new NotImplementedException();

    /// The two colliders no longer meet, triggers included, until told otherwise.
    public static void Ignore(Collider a, Collider b, bool ignore = true) => throw new NotImplementedException();

    public static bool IsIgnored(Collider a, Collider b) => throw new NotImplementedException();
}

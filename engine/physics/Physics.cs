namespace Brondelix.Engine;

/// The physical world: what meets what, and questions about where things are.
public static partial class Physics
{
    static PhysicsWorld? world;

    internal static PhysicsWorld World => world ??= new();

    /// Units a second squared; each body takes its share by its gravity scale.
    public static Vector2 Gravity { get; set; } = new(0, -9.81f);

    /// Layers that each layer doesn't meet, one bit each. The game says it at its start, before there is a world.
    internal static readonly int[] IgnoredLayers = new int[32];

    /// Colliders of the two layers no longer meet, from the next step on.
    public static void IgnoreLayers(int a, int b, bool ignore = true)
    {
        if (AreLayersIgnored(a, b) == ignore) return;
        IgnoredLayers[a] ^= 1 << b;
        if (a != b) IgnoredLayers[b] ^= 1 << a;
        world?.AskAgain(LayerMask.Of(a, b));
    }

    public static bool AreLayersIgnored(int a, int b) => (IgnoredLayers[a] >> b & 1) != 0;

    /// The two colliders no longer meet, triggers included, until told otherwise.
    public static void Ignore(Collider a, Collider b, bool ignore = true) => World.Ignore(a, b, ignore);

    public static bool IsIgnored(Collider a, Collider b) => a.ignored is not null && a.ignored.Contains(b);
}

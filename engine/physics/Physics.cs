namespace Brondelix.Engine;

/// The physical world: what meets what, and questions about where things are.
public static partial class Physics
{
    static PhysicsWorld? world;

    internal static PhysicsWorld World => world ??= new();

    /// Units a second squared; each body takes its share by its gravity scale.
    public static Vector2 Gravity
    {
        get;
        set
        {
            if (field != value) world?.WakeAll();
            field = value;
        }
    } = new(0, -9.81f);

    internal static void Changed(PhysicsMaterial material) => world?.WakeAround(material);

    [Lasting] internal static readonly int[] apart = new int[32];

    /// A rule of the game: these layers never meet. Set it in a module initializer, like the order of hooks;
    /// what changes during play is `IgnoreLayers`.
    public static void KeepApart(int layer, params ReadOnlySpan<int> others)
    {
        foreach (int other in others)
        {
            apart[layer] |= 1 << other;
            apart[other] |= 1 << layer;
            if (world is not null) world.IgnoreLayers(layer, other, true);
        }
    }

    /// Colliders of the two layers no longer meet, from the next step on.
    public static void IgnoreLayers(int a, int b, bool ignore = true) => World.IgnoreLayers(a, b, ignore);

    public static bool AreLayersIgnored(int a, int b) => World.AreLayersIgnored(a, b);

    /// The two colliders no longer meet, triggers included, until told otherwise.
    public static void Ignore(Collider a, Collider b, bool ignore = true) => World.Ignore(a, b, ignore);

    public static bool IsIgnored(Collider a, Collider b) => a.ignored is not null && a.ignored.Contains(b);
}

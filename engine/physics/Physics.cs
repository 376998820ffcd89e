namespace Brondelix.Engine;

/// The physical world: which things touch, and questions about where they are.
public static partial class Physics
{
    static PhysicsWorld? world;

    internal static PhysicsWorld World => world ??= new();

    /// Units a second squared. Each body multiplies it by its own gravity scale.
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

    [KeepOnReset] internal static readonly int[] separatedLayers = new int[32];

    /// A rule of the game: these layers never touch. Set it in a module initializer, like the order of hooks;
    /// for changes during play, use `IgnoreLayers`.
    public static void NeverCollide(int layer, params ReadOnlySpan<int> others)
    {
        foreach (int other in others)
        {
            separatedLayers[layer] |= 1 << other;
            separatedLayers[other] |= 1 << layer;
            if (world is not null) world.IgnoreLayers(layer, other, true);
        }
    }

    /// Makes colliders of the two layers ignore each other from the next step on, or notice each other again.
    public static void IgnoreLayers(int a, int b, bool ignore = true) => World.IgnoreLayers(a, b, ignore);

    public static bool AreLayersIgnored(int a, int b) => World.AreLayersIgnored(a, b);

    /// Makes two colliders ignore each other, even if one is a trigger, or notice each other again.
    public static void Ignore(Collider a, Collider b, bool ignore = true) => World.Ignore(a, b, ignore);

    public static bool IsIgnored(Collider a, Collider b) => a.ignored is not null && a.ignored.Contains(b);
}

namespace Brondelix.Engine;

// Queries see every write to a transform at once and allocate nothing. They fill the caller's buffer,
// nearest first, and return the number; what doesn't fit is dropped.
public static partial class Physics
{
    /// Without length it finds what holds its start.
    public static int RayCast(Vector2 from, Vector2 direction, float length, LayerMask layers, Span<Hit> hits, bool triggers = true) => throw new NotImplementedException();
    public static int LineCast(Vector2 from, Vector2 to, LayerMask layers, Span<Hit> hits, bool triggers = true) => throw new NotImplementedException();
    public static int CircleCast(Vector2 center, float radius, Vector2 direction, float length, LayerMask layers, Span<Hit> hits, bool triggers = true) => throw new NotImplementedException();
    public static int BoxCast(Vector2 center, Vector2 size, float angle, Vector2 direction, float length, LayerMask layers, Span<Hit> hits, bool triggers = true) => throw new NotImplementedException();

    public static bool RayCast(Vector2 from, Vector2 direction, float length, LayerMask layers, out Hit nearest, bool triggers = true) => throw new NotImplementedException();
    public static bool LineCast(Vector2 from, Vector2 to, LayerMask layers, out Hit nearest, bool triggers = true) => throw new NotImplementedException();
    public static bool CircleCast(Vector2 center, float radius, Vector2 direction, float length, LayerMask layers, out Hit nearest, bool triggers = true) => throw new NotImplementedException();
    public static bool BoxCast(Vector2 center, Vector2 size, float angle, Vector2 direction, float length, LayerMask layers, out Hit nearest, bool triggers = true) => throw new NotImplementedException();

    public static int OverlapPoint(Vector2 point, LayerMask layers, Span<Collider> found, bool triggers = true) => throw new NotImplementedException();
    public static int OverlapCircle(Vector2 center, float radius, LayerMask layers, Span<Collider> found, bool triggers = true) => throw new NotImplementedException();
    public static int OverlapBox(Vector2 center, Vector2 size, float angle, LayerMask layers, Span<Collider> found, bool triggers = true) => throw new NotImplementedException();

    /// From the first to the second, whatever their layers, triggers and ignored pairs say. Not valid when one is switched off.
    public static Gap Distance(Collider a, Collider b) => throw new NotImplementedException();
}

using System.Diagnostics.CodeAnalysis;

namespace Brondelix.Engine;

// Queries see every change of a transform at once and allocate nothing. They fill the caller's buffer, nearest first,
// with one entry for each collider, and return the number of entries. What doesn't fit is dropped.
// Directions may have any length. A cast that begins inside a collider hits it at distance 0.
public static partial class Physics
{
    /// With a length of 0, it finds the colliders that contain its start.
    public static int RayCast(Vector2 from, Vector2 direction, float length, LayerMask layers, Span<Hit> hits, bool triggers = true) =>
        World.RayCast(from, direction, length, new(layers, triggers), hits);

    public static int LineCast(Vector2 from, Vector2 to, LayerMask layers, Span<Hit> hits, bool triggers = true) =>
        World.RayCast(from, to - from, Vector2.Distance(from, to), new(layers, triggers), hits);

    public static int CircleCast(Vector2 center, float radius, Vector2 direction, float length, LayerMask layers, Span<Hit> hits, bool triggers = true) =>
        World.Cast([center], radius, direction, length, new(layers, triggers), hits);

    public static int BoxCast(Vector2 center, Vector2 size, float angle, Vector2 direction, float length, LayerMask layers, Span<Hit> hits, bool triggers = true) =>
        World.Cast(Corners(stackalloc Vector2[4], center, size, angle), 0, direction, length, new(layers, triggers), hits);

    public static bool RayCast(Vector2 from, Vector2 direction, float length, LayerMask layers, out Hit nearest, bool triggers = true) =>
        RayCast(from, direction, length, layers, AsSpan(out nearest), triggers) > 0;

    public static bool LineCast(Vector2 from, Vector2 to, LayerMask layers, out Hit nearest, bool triggers = true) =>
        LineCast(from, to, layers, AsSpan(out nearest), triggers) > 0;

    public static bool CircleCast(Vector2 center, float radius, Vector2 direction, float length, LayerMask layers, out Hit nearest, bool triggers = true) =>
        CircleCast(center, radius, direction, length, layers, AsSpan(out nearest), triggers) > 0;

    public static bool BoxCast(Vector2 center, Vector2 size, float angle, Vector2 direction, float length, LayerMask layers, out Hit nearest, bool triggers = true) =>
        BoxCast(center, size, angle, direction, length, layers, AsSpan(out nearest), triggers) > 0;

    public static int OverlapPoint(Vector2 point, LayerMask layers, Span<Collider> found, bool triggers = true) =>
        World.Overlap([point], 0, point, new(layers, triggers), found);

    public static int OverlapCircle(Vector2 center, float radius, LayerMask layers, Span<Collider> found, bool triggers = true) =>
        World.Overlap([center], radius, center, new(layers, triggers), found);

    public static int OverlapBox(Vector2 center, Vector2 size, float angle, LayerMask layers, Span<Collider> found, bool triggers = true) =>
        World.Overlap(Corners(stackalloc Vector2[4], center, size, angle), 0, center, new(layers, triggers), found);

    /// The gap between two colliders, whatever their layers, triggers and ignored pairs. Not valid if one is switched off.
    public static Gap Distance(Collider a, Collider b) => World.Distance(a, b);

    static Span<Hit> AsSpan([UnscopedRef] out Hit hit)
    {
        hit = default;
        return new(ref hit);
    }

    static ReadOnlySpan<Vector2> Corners(Span<Vector2> corners, Vector2 center, Vector2 size, float angle)
    {
        var right = Angles.ToDirection(angle) * size.X / 2;
        var up = Angles.ToDirection(angle + 90) * size.Y / 2;
        corners[0] = center - right - up;
        corners[1] = center + right - up;
        corners[2] = center + right + up;
        corners[3] = center - right + up;
        return corners;
    }
}

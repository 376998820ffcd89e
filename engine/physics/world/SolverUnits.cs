using SolverVector = nkast.Aether.Physics2D.Common.Vector2;

namespace Brondelix.Engine;

/// Converts lengths from the game's units to the solver's and back. The solver works best with bodies that are one or two units long.
/// The scale is a power of two, so that nothing is lost in rounding.
internal static class SolverUnits
{
    public const float Scale = 4;                       // game units in one unit of the solver
    public const float LongestMove = 2 * Scale;         // units in a step; the solver would cut a longer move short

    /// Resting bodies sink into each other a little. This skin around each polygon makes up for it, so that their shapes just touch.
    public const float PolygonSkin = 0.0025f;

    public static SolverVector In(Vector2 v) => new(v.X / Scale, v.Y / Scale);
    public static Vector2 Out(SolverVector v) => new(v.X * Scale, v.Y * Scale);
}

using SolverVector = nkast.Aether.Physics2D.Common.Vector2;

namespace Brondelix.Engine;

/// Between the game's lengths and the solver's, which works best with bodies of one or two units.
/// A power of two: nothing is lost on the way.
internal static class Solver
{
    public const float Scale = 4;                       // game units in a unit of the solver
    public const float LongestMove = 2 * Scale;         // in one step; the solver would cut a longer one

    /// Resting bodies sit in each other a little. This skin around each polygon makes up for it, and they end just where their shapes touch.
    public const float PolygonSkin = 0.0025f;

    public static SolverVector In(Vector2 v) => new(v.X / Scale, v.Y / Scale);
    public static Vector2 Out(SolverVector v) => new(v.X * Scale, v.Y * Scale);
}

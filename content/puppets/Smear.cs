namespace Brondelix.Content.Puppets;

/// The shapes of smears. As drawn, they point forward: an arc comes down from above, a streak and a spray run from back to front.
public enum SmearShape { Arc, Ring, Streak, Spray, Star }

/// The painted trace of a quick movement: its middle and size in drawing units, its tilt in degrees upward.
/// An arc or a ring of negative height goes the other way round.
public record Smear(SmearShape Shape, float X, float Y, float Width, float Height, float Tilt = 0, float Duration = 0.14f)
{
    const float BackX = -60, KneeHeight = 330;

    /// The box around the smear, joined to the body so that nobody slips in between.
    /// If it begins below knee height, it reaches down to the ground, to hit foes that crawl.
    public Rect HitBox
    {
        get
        {
            Vector2 along = Geometry.Turned(new(Width / 2, 0), Tilt), across = Geometry.Turned(new(0, Height / 2), Tilt);
            var half = Vector2.SquareRoot(along * along + across * across);
            float left = Shape is SmearShape.Arc or SmearShape.Streak && MathF.Abs(Tilt) < 60 ? BackX : MathF.Min(X - half.X, BackX);
            float bottom = Y - half.Y < KneeHeight ? MathF.Min(Y - half.Y, 0) : KneeHeight;
            return new(left, bottom, X + half.X - left, Y + half.Y - bottom);
        }
    }
}

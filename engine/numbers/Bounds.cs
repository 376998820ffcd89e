namespace Brondelix.Engine;

/// An upright box in space.
public record struct Bounds(Vector3 Center, Vector3 Size)
{
    public static Bounds Between(Vector3 min, Vector3 max) => new((min + max) / 2, max - min);

    public readonly Vector3 Min => Center - Size / 2;
    public readonly Vector3 Max => Center + Size / 2;

    public readonly Bounds With(Bounds other) => Between(Vector3.Min(Min, other.Min), Vector3.Max(Max, other.Max));
    public readonly Bounds Grown(float by) => new(Center, Size + new Vector3(by * 2));

    /// The upright box that encloses this one after a transformation.
    public readonly Bounds Transformed(in Matrix4x4 m)
    {
        var half = Size / 2;
        var size = new Vector3(
            MathF.Abs(m.M11) * half.X + MathF.Abs(m.M21) * half.Y + MathF.Abs(m.M31) * half.Z,
            MathF.Abs(m.M12) * half.X + MathF.Abs(m.M22) * half.Y + MathF.Abs(m.M32) * half.Z,
            MathF.Abs(m.M13) * half.X + MathF.Abs(m.M23) * half.Y + MathF.Abs(m.M33) * half.Z) * 2;
        return new(Vector3.Transform(Center, m), size);
    }
}

namespace Tavik.Visual;

/// Where a change of colour or depth runs over a mesh: from one point to another, or around the first one. Positions are in the mesh's own space.
readonly struct GradientSpan
{
    readonly Vector2 start, end;
    readonly bool isRadial;
    readonly float angle, ellipsoideWidth;          // angle from the end to the start, in degrees; length of the span, divided by its width

    public GradientSpan(Transform on, Vector3 start, Vector3 end, bool isRadial, float ellipsoideWidth)
    {
        var back = Quaternion.Conjugate(on.Rotation);
        var way = Vector3.Transform(start, back).Flat() - Vector3.Transform(end, back).Flat();
        (this.start, this.end, this.isRadial, this.ellipsoideWidth) = (start.Flat(), end.Flat(), isRadial, ellipsoideWidth);
        Length = way.Length();
        angle = way.AngleFromVector2(true) + Angles.Of(on.Rotation).Z;
    }

    public float Length { get; }

    /// Returns 0 at the start and 1 at the end.
    public float ShareAt(Vector3 vertex)
    {
        if (!isRadial) return Vector2.Distance(start, TavikGeometry.ClosestPointOnSegment(start, end, vertex.Flat()).Flat()) / Length;
        var place = (vertex.Flat() - start).Rotate(-angle);
        return new Vector2(place.X, place.Y * ellipsoideWidth).Length() / Length;
    }
}

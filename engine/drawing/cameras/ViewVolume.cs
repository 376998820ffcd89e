using System.Runtime.Intrinsics;

namespace Brondelix.Engine;

/// The part of the world that a camera can see: between the four edges of its picture and its two clip planes.
internal readonly struct ViewVolume
{
    readonly Vector3 eye, forward;
    readonly float near, far;
    readonly Vector128<float> x, y, z, edgeDistances; // planes at the picture's four edges: their inward normals, and their distances from the eye

    public ViewVolume(Camera camera)
    {
        var turn = camera.Transform.Rotation;
        eye = camera.Transform.Position;
        forward = Vector3.Transform(Vector3.UnitZ, turn);
        (near, far) = (camera.near, camera.far);
        var half = camera.HalfSizeAt(1);
        if (camera.isOrthographic)
        {
            Vector3 right = Vector3.Transform(Vector3.UnitX, turn), up = Vector3.Transform(Vector3.UnitY, turn);
            (x, y, z) = Columns(right, -right, up, -up);
            edgeDistances = Vector128.Create(half.X, half.X, half.Y, half.Y);
        }
        else
        {
            (x, y, z) = Columns(Edge(1, 0, half.X), Edge(-1, 0, half.X), Edge(0, 1, half.Y), Edge(0, -1, half.Y));
            edgeDistances = Vector128<float>.Zero;
        }

        Vector3 Edge(float nx, float ny, float slope) => Vector3.Transform(Vector3.Normalize(new(nx, ny, slope)), turn);
    }

    static (Vector128<float>, Vector128<float>, Vector128<float>) Columns(Vector3 a, Vector3 b, Vector3 c, Vector3 d) =>
        (Vector128.Create(a.X, b.X, c.X, d.X), Vector128.Create(a.Y, b.Y, c.Y, d.Y), Vector128.Create(a.Z, b.Z, c.Z, d.Z));

    public bool Overlaps(in Bounds bounds)
    {
        var place = bounds.Center - eye;
        var half = bounds.Size * 0.5f;
        float depth = Vector3.Dot(place, forward), thickness = Vector3.Dot(half, Vector3.Abs(forward));
        if (depth + thickness < near || depth - thickness > far) return false;
        var distance = x * place.X + y * place.Y + z * place.Z + edgeDistances;
        var extent = Vector128.Abs(x) * half.X + Vector128.Abs(y) * half.Y + Vector128.Abs(z) * half.Z;
        return Vector128.GreaterThanOrEqualAll(distance + extent, Vector128<float>.Zero);
    }

    public bool Overlaps(Vector3 center, float radius)
    {
        var place = center - eye;
        float depth = Vector3.Dot(place, forward);
        if (depth + radius < near || depth - radius > far) return false;
        return Vector128.GreaterThanOrEqualAll(x * place.X + y * place.Y + z * place.Z + edgeDistances, Vector128.Create(-radius));
    }
}

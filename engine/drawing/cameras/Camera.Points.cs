namespace Brondelix.Engine;

// Converts between points in the world and points in the picture. All calculations are relative to the camera,
// so that they stay exact even a hundred thousand units away from the world's origin.
public sealed partial class Camera
{
    /// Half the width and height that the camera sees at this distance, in units.
    internal Vector2 HalfSizeAt(float distance)
    {
        float half = isOrthographic ? orthographicHalfHeight : distance * MathF.Tan(fieldOfView * (Angles.ToRadians / 2));
        return new(half * Aspect, half);
    }

    /// Where a point appears in the camera's picture: 0 to 1 from the lower left. The z is the distance from the camera.
    public Vector3 WorldToView(Vector3 point)
    {
        var seen = Vector3.Transform(point - Transform.Position, Quaternion.Conjugate(Transform.Rotation));
        var half = HalfSizeAt(seen.Z);
        if (half.X == 0 || half.Y == 0) return new(0.5f, 0.5f, seen.Z);
        return new(0.5f + seen.X / (2 * half.X), 0.5f + seen.Y / (2 * half.Y), seen.Z);
    }

    public Vector3 ViewToWorld(Vector3 point)
    {
        var offset = (new Vector2(point.X, point.Y) * 2 - Vector2.One) * HalfSizeAt(point.Z);
        return Transform.Position + Vector3.Transform(offset.WithZ(point.Z), Transform.Rotation);
    }

    /// Where a point appears, in pixels from the target's lower left. The z is the distance from the camera.
    public Vector3 WorldToScreen(Vector3 point)
    {
        var at = WorldToView(point);
        var whole = target != null ? target.Size : Screen.Size;
        return new((view.X + at.X * view.Width) * whole.X, (view.Y + at.Y * view.Height) * whole.Y, at.Z);
    }

    public Vector3 ScreenToWorld(Vector3 point)
    {
        var whole = target != null ? target.Size : Screen.Size;
        return ViewToWorld(new((point.X / whole.X - view.X) / view.Width, (point.Y / whole.Y - view.Y) / view.Height, point.Z));
    }

    /// Turns positions relative to the camera into places in the picture, whose corners lie at -1 and 1.
    internal Matrix4x4 Projection
    {
        get
        {
            float length = MathF.Max(far - near, 1e-4f);
            var half = HalfSizeAt(1);
            var lens = new Matrix4x4 { M11 = 1 / half.X, M22 = 1 / half.Y };
            if (isOrthographic)
            {
                lens.M33 = 2 / length;
                lens.M43 = -(far + near) / length;
                lens.M44 = 1;
            }
            else
            {
                lens.M33 = (far + near) / length;
                lens.M43 = -2 * far * near / length;
                lens.M34 = 1;
            }
            return Matrix4x4.CreateFromQuaternion(Quaternion.Conjugate(Transform.Rotation)) * lens;
        }
    }

    public bool Sees(Bounds bounds) => new ViewVolume(this).Overlaps(bounds);
    public bool Sees(Vector3 center, float radius) => new ViewVolume(this).Overlaps(center, radius);
}

namespace Tavik.Helpers;

// Treats colliders as simple shapes. A missing collider counts as a point at the origin that nothing touches.
public static partial class TavikGeometry
{
    public static Vector2 GetCenter(this CircleCollider circle)
    {
        if (circle == null) return Vector2.Zero;
        var transform = circle.Transform;
        return transform.Position.Flat() + Vector3.Transform(circle.offset.WithZ(0), transform.Rotation).Flat() * transform.WorldScale.Flat();
    }

    public static Vector2 GetCenter(this BoxCollider box) => box == null ? Vector2.Zero : box.Bounds.Center;

    public static Vector2 GetCenter(this Collider collider) =>
        collider == null ? Vector2.Zero : collider is CircleCollider circle ? circle.GetCenter() : collider.Bounds.Center;

    public static float GetRadius(this CircleCollider circle) => circle == null ? 0 : circle.radius * circle.Transform.WorldScale.Y;

    /// Returns a circle's radius, or the width of any other collider.
    public static float GetRange(this Collider collider) =>
        collider == null ? 0 : collider is CircleCollider circle ? circle.GetRadius() : collider.Bounds.Width;

    /// In the box's own space: bottom left, top left, top right, bottom right.
    public static Vector3[] GetBoxCollider2DCorners(BoxCollider box)
    {
        Vector2 min = box.offset - box.size / 2, max = box.offset + box.size / 2;
        return [new(min, 0), new(min.X, max.Y, 0), new(max, 0), new(max.X, min.Y, 0)];
    }

    public static Vector2 GetCenterOf(this IEnumerable<Vector2> allPoints)
    {
        var sum = Vector2.Zero;
        int count = 0;
        foreach (var point in allPoints ?? [])
        {
            sum += point;
            count++;
        }
        return count == 0 ? Vector2.Zero : sum / count;
    }

    /// A rough check with bounding boxes, quick enough for every frame. The other collider must be a circle, a box or a capsule.
    public static bool CollideWith(this Collider me, Collider otherCol)
    {
        if (me == null || otherCol == null) return false;
        switch (otherCol)
        {
            case CircleCollider circle:
                var center = circle.GetCenter();
                float reach = circle.GetRadius();
                return Vector2.DistanceSquared(Nearest(me.Bounds, center), center) <= reach * reach;
            case BoxCollider box: return isInsideBox(box, Nearest(me.Bounds, box.Bounds.Center));
            case CapsuleCollider capsule: return capsule.Bounds.Contains(Nearest(me.Bounds, capsule.Bounds.Center));
            default: return false;
        }
    }

    static Vector2 Nearest(Rect bounds, Vector2 to) => Vector2.Clamp(to, bounds.Min, bounds.Max);

    public static bool CollideWith(this Collider me, Collider[] otherCol)
    {
        foreach (var other in otherCol ?? [])
            if (me.CollideWith(other)) return true;
        return false;
    }

    public static bool isInsideBox(BoxCollider box, Vector2 toTest)
    {
        var bounds = box.Bounds;
        Vector2 right = box.Transform.Right.Flat() * bounds.Width / 2, up = box.Transform.Up.Flat() * bounds.Height / 2;
        var a = bounds.Center + up + right;
        return isInsideSquareV2(a, a - 2 * right, a - 2 * up, toTest);
    }

    public static bool IsInsideOf(this Collider col, Vector2 position) => col.Contains(position);

    /// Returns the point on the canvas where this point of the world is seen.
    public static Vector2 WorldToCanvasPosition(Canvas canvas, Camera camera, Vector3 position)
    {
        var seen = camera.WorldToView(new(position.X, position.Y, 0)).Flat();
        return (seen - canvas.Box.Pivot) * canvas.Box.Size;
    }
}

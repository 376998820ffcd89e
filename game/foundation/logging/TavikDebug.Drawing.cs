namespace Tavik.Helpers;

// Boxes and box casts as lines, for developers.
public static partial class TavikDebug
{
    /// A box, as its centre and eight corners relative to it.
    public struct Box
    {
        public Vector3 origin, localFrontTopLeft, localFrontTopRight, localFrontBottomLeft, localFrontBottomRight;

        public Box(Vector3 origin, Vector3 halfExtents)
        {
            this.origin = origin;
            localFrontTopLeft = new Vector3(-1, 1, -1) * halfExtents;
            localFrontTopRight = new Vector3(1, 1, -1) * halfExtents;
            localFrontBottomLeft = new Vector3(-1, -1, -1) * halfExtents;
            localFrontBottomRight = new Vector3(1, -1, -1) * halfExtents;
        }

        public Box(Vector3 origin, Vector3 halfExtents, Quaternion orientation) : this(origin, halfExtents) => Rotate(orientation);

        public void Rotate(Quaternion orientation)
        {
            localFrontTopLeft = RotatePointAroundPivot(localFrontTopLeft, Vector3.Zero, orientation);
            localFrontTopRight = RotatePointAroundPivot(localFrontTopRight, Vector3.Zero, orientation);
            localFrontBottomLeft = RotatePointAroundPivot(localFrontBottomLeft, Vector3.Zero, orientation);
            localFrontBottomRight = RotatePointAroundPivot(localFrontBottomRight, Vector3.Zero, orientation);
        }

        public readonly Vector3 localBackTopLeft => -localFrontBottomRight;
        public readonly Vector3 localBackTopRight => -localFrontBottomLeft;
        public readonly Vector3 localBackBottomLeft => -localFrontTopRight;
        public readonly Vector3 localBackBottomRight => -localFrontTopLeft;

        public readonly Vector3 frontTopLeft => localFrontTopLeft + origin;
        public readonly Vector3 frontTopRight => localFrontTopRight + origin;
        public readonly Vector3 frontBottomLeft => localFrontBottomLeft + origin;
        public readonly Vector3 frontBottomRight => localFrontBottomRight + origin;
        public readonly Vector3 backTopLeft => localBackTopLeft + origin;
        public readonly Vector3 backTopRight => localBackTopRight + origin;
        public readonly Vector3 backBottomLeft => localBackBottomLeft + origin;
        public readonly Vector3 backBottomRight => localBackBottomRight + origin;
    }

    public static void DrawBox(Vector3 origin, Vector3 halfExtents, Quaternion orientation, Color color) => DrawBox(new(origin, halfExtents, orientation), color);

    public static void DrawBox(Box box, Color color)
    {
        DrawFace(box.frontTopLeft, box.frontTopRight, box.frontBottomRight, box.frontBottomLeft, color);
        DrawFace(box.backTopLeft, box.backTopRight, box.backBottomRight, box.backBottomLeft, color);
        DebugLines.Add(box.frontTopLeft, box.backTopLeft, color);
        DebugLines.Add(box.frontTopRight, box.backTopRight, color);
        DebugLines.Add(box.frontBottomRight, box.backBottomRight, color);
        DebugLines.Add(box.frontBottomLeft, box.backBottomLeft, color);
    }

    static void DrawFace(Vector3 a, Vector3 b, Vector3 c, Vector3 d, Color color)
    {
        DebugLines.Add(a, b, color);
        DebugLines.Add(b, c, color);
        DebugLines.Add(c, d, color);
        DebugLines.Add(d, a, color);
    }

    /// Draws the box at the start and the end of its cast, and the path of each corner.
    public static void DrawBoxCastBox(Vector3 origin, Vector3 halfExtents, Quaternion orientation, Vector3 direction, float distance, Color color)
    {
        var from = new Box(origin, halfExtents, orientation);
        var to = new Box(origin + Unit(direction) * distance, halfExtents, orientation);
        DebugLines.Add(from.backBottomLeft, to.backBottomLeft, color);
        DebugLines.Add(from.backBottomRight, to.backBottomRight, color);
        DebugLines.Add(from.backTopLeft, to.backTopLeft, color);
        DebugLines.Add(from.backTopRight, to.backTopRight, color);
        DebugLines.Add(from.frontTopLeft, to.frontTopLeft, color);
        DebugLines.Add(from.frontTopRight, to.frontTopRight, color);
        DebugLines.Add(from.frontBottomLeft, to.frontBottomLeft, color);
        DebugLines.Add(from.frontBottomRight, to.frontBottomRight, color);
        DrawBox(from, color);
        DrawBox(to, color);
    }

    /// Draws the box at the place where its cast hit something.
    public static void DrawBoxCastOnHit(Vector3 origin, Vector3 halfExtents, Quaternion orientation, Vector3 direction, float hitInfoDistance, Color color) =>
        DrawBox(CastCenterOnCollision(origin, direction, hitInfoDistance), halfExtents, orientation, color);

    public static Vector3 CastCenterOnCollision(Vector3 origin, Vector3 direction, float hitInfoDistance) => origin + Unit(direction) * hitInfoDistance;

    public static Vector3 RotatePointAroundPivot(Vector3 point, Vector3 pivot, Quaternion rotation) => pivot + Vector3.Transform(point - pivot, rotation);
}

using Tavik.Visual;

namespace Cloth2D;

// How the cloth moves and is drawn.
public partial class Cloth2D
{
    Mesh mesh;

    // Moves the cloth by one step, at a moment between the last frame (0) and this one (1).
    void Step(float share, Vector2 currentPosition)
    {
        var globalTranslate = lastPosition - currentPosition;
        lastPosition = currentPosition;
        var offset = new Vector2(FollowedPart(globalTranslate.X, globalSpeedLimit.X, globalOffsetSpeedLimiter.X), FollowedPart(globalTranslate.Y, globalSpeedLimit.Y, globalOffsetSpeedLimiter.Y));
        foreach (var point in points) TranslatePoint(point, offset);
        Hold(share);
        foreach (var point in points) point.Move();
        for (int pass = 0; pass < NumIterations; pass++)
        {
            foreach (var constraint in constraints) constraint.Satisfy();
            Hold(share);                        // after each pass, or a running wearer would stretch the cloth
        }
        SmoothHeldPoints();
    }

    static float FollowedPart(float way, float gain, float deadZone) => way * TavikGeometry.SmoothStep(0, 1, MathF.Max(0, way * gain - deadZone));

    void Hold(float share)
    {
        for (int k = 0; k < controlPoints.Count; k++) SetPoint(HeldPoint(k), Blend(lastHolderPlaces[k], holderPlaces[k], share));
    }

    // Notes where held points were in the last step, so that they move evenly when a frame is drawn between two steps.
    void SmoothHeldPoints()
    {
        for (int k = 0; k < controlPoints.Count; k++) (HeldPoint(k).previous, holderPlacesAtStep[k]) = (holderPlacesAtStep[k], HeldPoint(k).current);
    }

    // The line from the first holder to the last.
    static HangingLine HolderLine(Vector2[] holders, Vector2 wearer) => holders.Length > 0 ? new(holders[0].WithZ(0), holders[^1].WithZ(0)) : new(wearer.WithZ(0), wearer.WithZ(0));

    // Moves the cloth along with its wearer, in its present shape.
    void Teleport(Vector2 wearer)
    {
        HangingLine before = HolderLine(lastHolderPlaces, lastWearerPlace), now = HolderLine(holderPlaces, wearer);
        Vector2 from = before.From.Flat(), to = now.From.Flat(), mirror = now.MirrorScale(before).Flat();
        foreach (var point in points) (point.current, point.previous) = (to + (point.current - from) * mirror, to + (point.previous - from) * mirror);
        for (int k = 0; k < controlPoints.Count; k++) holderPlacesAtStep[k] = HeldPoint(k).current;
        lastPosition = wearer;
    }

    void MakeMesh()
    {
        mesh = new Mesh { Name = Name };
        mesh.Resize(xPoints * yPoints, 6 * (xPoints - 1) * (yPoints - 1));
        for (int i = 0, at = 0; i < yPoints; i++)
            for (int j = 0; j < xPoints; j++)
            {
                int v = i * xPoints + j;
                mesh.Uv[v] = new(i / (yPoints - 1f), j / (xPoints - 1f));
                mesh.Colors[v] = color.WithAlpha(alphaGradiant * i);
                if (i == yPoints - 1 || j == xPoints - 1) continue;
                ReadOnlySpan<int> cell = [v, v + xPoints, v + 1, v + xPoints, v + xPoints + 1, v + 1];
                cell.CopyTo(mesh.Triangles[at..]);
                at += cell.Length;
            }
        if (Get<MeshRenderer>().Is(out var drawing)) drawing.SharedMesh = mesh;
    }

    // Draws the cloth between its last two steps, but moved to where it is held now, so that it never lags behind.
    public void UpdateMesh()
    {
        float share = sinceStep / StepTime, z = Transform.Position.Z;
        var lag = controlPoints.Count > 0 ? lastHolderPlaces[0] - ShownPlace(HeldPoint(0), share) : default;
        var toLocal = Transform.InverseMatrix;
        for (int i = 0; i < yPoints; i++)
            for (int j = 0; j < xPoints; j++) mesh.Vertices[i * xPoints + j] = Vector3.Transform((ShownPlace(points[i, j], share) + lag).WithZ(z), toLocal);
        mesh.Changed();
    }

    static Vector2 ShownPlace(Point point, float share) => Blend(point.previous, point.current, share);
}

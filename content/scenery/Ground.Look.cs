namespace Brondelix.Content;

// How a ground is drawn. Its top, its walls and its underside each get a band of their own. Pieces at the corners join these bands.
public sealed partial class Ground
{
    const float CornerWidth = 95, CornerHeight = 85;        // pixels that the piece at a lower corner covers: along the underside; up the wall

    static string Path(IEnumerable<(float x, float y)> points) => "M" + string.Join('L', points.Select(Text));
    static string Text((float x, float y) point) => $"{point.x} {point.y}";

    /// Draws everything below the surface.
    public void PaintEarth(Plane earth, Plane loam)
    {
        var whole = earth.Area(Outline.Distinct());
        earth.Fill("ground/fill", whole);

        var inside = loam.DepthScale == earth.DepthScale ? whole : loam.Area(Outline.Distinct());
        foreach (var path in SoilLines()) loam.Band("ground/soil", path, inside: inside, step: PointSpacing);
        foreach (var wall in Walls) loam.Band("ground/side", Path(wall.Points), step: PointSpacingOf(wall));
        if (HasWalkableUndersides) return;
        foreach (var underside in faces.Where(face => face.Facing == Facing.Down))
            loam.Band("ground/under", Path(underside.Points.Reverse()), step: PointSpacingOf(underside));
        foreach (var (before, after) in Corners())
            if ((before.Facing, after.Facing) is (Facing.Sideways, Facing.Down) or (Facing.Down, Facing.Sideways) && IsOuterCorner(before, after))
            {
                bool isLeft = before.Facing == Facing.Down;
                var (underside, wall) = isLeft ? (before, after) : (after, before);
                float size = 0.5f * MathF.Min(1, MathF.Min(Length(underside) / (2 * CornerWidth), Length(wall) / CornerHeight));
                loam.PutAtCorner("ground/corner-outer", after.First.x, after.First.y, DirectionOf(underside, !isLeft), DirectionOf(wall, isLeft), size, isLeft);
            }
    }

    IEnumerable<Face> Walls => faces.Where(face => face.Facing == Facing.Sideways);

    // The direction of a face at its beginning or end: upward for walls, to the right for all others.
    Vector2 DirectionOf(Face face, bool atFirst)
    {
        if (face.Facing == Facing.Up && !IsStraight) return Vector2.UnitX;
        var (a, b) = atFirst ? (face.Points[0], face.Points[1]) : (face.Points[^2], face.Points[^1]);
        var way = Unit(new Vector2(b.x - a.x, a.y - b.y));
        return (face.Facing == Facing.Sideways ? way.Y : way.X) < 0 ? -way : way;
    }

    // A face with only two points is straight, so its band needs no points in between.
    static float PointSpacingOf(Face face) => face.Points.Length == 2 ? BottomY : PointSpacing / 2;

    /// Draws the turf on top, and the pieces that join it at cliffs and walls.
    public void PaintTurf(Plane plane)
    {
        foreach (var (i, floor) in faces.Where(IsWalkable).Index())
        {
            if (i % 2 == 0) plane.RestartDepth();               // only neighbouring floors can overlap, so every other one may start at the same depth
            plane.Band("ground/top", Path(Along(floor)), step: PointSpacing / 2);
        }
        foreach (var (before, after) in WalkableCorners())
        {
            bool endsHere = IsWalkable(before), isOuter = IsOuterCorner(before, after);
            if (!isOuter && endsHere && IsWalkable(after)) continue;
            var (floor, wall) = endsHere ? (before, after) : (after, before);
            bool isOver = floor.Facing == Facing.Down, isRight = endsHere != isOver;
            var art = !isOuter ? "ground/corner-inner" : isRight ? "ground/end-right" : "ground/end-left";
            plane.PutAtCorner(art, after.First.x, after.First.y, DirectionOf(floor, !endsHere), isOuter ? Vector2.UnitY : DirectionOf(wall, endsHere),
                flip: !isOuter && !isRight, over: isOver);
        }
    }

    // The corners between walkable faces and walls. For each wall, the corner at its foot comes before the one at its top.
    // The cliffs at both ends of the ground come last.
    IEnumerable<(Face before, Face after)> WalkableCorners() => Corners().Where(corner => IsWalkable(corner.before) || IsWalkable(corner.after))
        .Select(corner => (corner, wall: IsWalkable(corner.before) ? corner.after : corner.before))
        .OrderBy(joint => joint.wall.First.y == BottomY || joint.wall.Last.y == BottomY).ThenBy(joint => faces.IndexOf(joint.wall))
        .ThenBy(joint => IsOuterCorner(joint.corner.before, joint.corner.after))
        .Select(joint => joint.corner);

    /// Draws blades of grass in front of characters' feet.
    public void PaintGrass(Plane plane)
    {
        foreach (var floor in faces.Where(IsWalkable)) plane.Band("ground/blades", Path(Along(floor)), step: PointSpacing / 2);
    }
}

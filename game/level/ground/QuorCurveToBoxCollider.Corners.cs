// Places a corner piece at each turn of about 90 degrees. One arm of the piece lies along the stretch before the corner.
// If this arm can't be scaled to the length of that stretch, other pieces fill the rest.
public partial class QuorCurveToBoxCollider
{
    const float LeastTurn = 75, MostTurn = 105;             // degrees

    public bool noStretchCorner = true;

    // Corner pieces are drawn for ground that goes down to the right: an outer corner is at the top of the wall, an inner one at its foot.
    // Where the ground rises, the pieces are mirrored. Their angle then comes from the stretch after the corner, not from the one before it.
    readonly record struct Corner(Stretch Before, Stretch After)
    {
        float TurnAngle => TavikGeometry.AngleBetweenVector2(Before.Way, After.Way);

        public bool IsNearRightAngle => MathF.Abs(TurnAngle) is > LeastTurn and < MostTurn;
        public bool IsInner => TurnAngle >= 0;
        public bool Rises => After.To.Y > Before.From.Y;
        public float Angle => Rises ? After.Angle - (IsInner ? 90 : 0) : Before.Angle + (IsInner ? 90 : 0);

        /// The axis of the corner piece, x or y, that lies along the ground before the corner.
        public Vector2 AxisBefore => IsInner == Rises ? Vector2.UnitX : Vector2.UnitY;
        public Vector2 AxisAfter => Vector2.One - AxisBefore;

        public LevelArtPointType Kind => (GetLevelArtPointType(Before.Way) == LevelArtPointType.roof || GetLevelArtPointType(After.Way) == LevelArtPointType.roof, IsInner) switch
        {
            (false, false) => LevelArtPointType.cornerExt,
            (false, true) => LevelArtPointType.cornerInt,
            (true, false) => LevelArtPointType.cornerExtRoof,
            (true, true) => LevelArtPointType.cornerIntRoof,
        };
    }

    /// Places a corner piece at the end of the stretch if there is a corner. Returns whether the piece covers the whole stretch.
    bool CornerHandling(int i, ref Stretch solid)
    {
        (lastPointIsCorner, thisPointIsCorner) = (thisPointIsCorner, false);
        if (i + 2 >= Curve.PointsCount) return false;
        var corner = new Corner(StretchAt(i), StretchAt(i + 1));
        if (!corner.IsNearRightAngle) return false;
        var drawn = DrawnPart(corner.Before);
        var candidates = Candidates(Curve.GetLastPointWithArtObjectParameters(corner.Kind, i)?.CatalogueOf(corner.Kind), drawn.Length, corner.AxisBefore);
        if (GetBestObject(candidates, 1) is not { } chosen) return false;

        thisPointIsCorner = true;
        var (least, most) = noStretchCorner ? (1, 1) : (minStretch, maxStretch);
        float mostAfter = Math.Clamp(corner.After.Length / (chosen.span * corner.AxisAfter).Length(), noStretchCorner ? 1 : 0.01f, most);
        if (mostAfter < 1 && corner.After.Length < thickness) skipOnceNextColliders = true;

        float scale = 1 / chosen.scaleDependingOfBox;
        bool covers = scale <= most && scale >= least;
        if (!covers)
        {
            float room = 1 - GetMinimumNeededRoom(i, drawn, least);
            chosen = GetBestObject(candidates, room);
            scale = room > least * chosen.scaleDependingOfBox ? room * 0.9f / chosen.scaleDependingOfBox : 1 / chosen.scaleDependingOfBox;
        }
        var size = corner.AxisBefore * ClampScale(scale, least, most) + corner.AxisAfter * ClampScale(scale, least, mostAfter);
        MakeRoom(corner, SpawnCorner(i, corner, chosen, size), ref solid);
        return covers;
    }

    // If `least` is greater than `most`, `most` wins.
    static float ClampScale(float scale, float least, float most) => MathF.Min(most, MathF.Max(least, scale));

    SceneObject SpawnCorner(int i, Corner corner, LevelArtObject chosen, Vector2 size)
    {
        var piece = Spawn(chosen, i, corner.Angle);
        piece.Transform.LocalScale *= size.WithZ(1);
        if (corner.Rises) MirrorWithHandhold(piece);
        piece.Transform.Position = corner.Before.To.WithZ(Transform.Position.Z);
        return piece;
    }

    // A hero who hangs on a mirrored piece must face the other way.
    static void MirrorWithHandhold(SceneObject piece)
    {
        Mirror(piece);
        if (piece.GetBelow<CornerTrigger>(true).Is(out var grip)) (grip.directionSign, grip.reverseSignOnStartIfNegativScale) = (-grip.directionSign, false);
    }

    // Lets the neighbouring pieces join the corner piece, and keeps the boxes around an outer corner from overlapping.
    void MakeRoom(Corner corner, SceneObject piece, ref Stretch solid)
    {
        Vector2 start = FindMark(piece, StartPoint).Position.Flat(), end = FindMark(piece, EndPoint).Position.Flat();
        (overrideEndPointForGraphics, overrideNextStartPointForGraphics) = corner.Rises ? (end, start) : (start, end);
        if (corner.IsInner) return;
        if (corner.Rises) solid = solid with { To = corner.Before.To - Unit(corner.Before.Way) * thickness };
        else overrideNextStartPointForColliders = corner.Before.To + Unit(corner.After.Way) * thickness;
    }

    /// Returns the share of the stretch that its shortest piece needs, or -1 if it has no pieces.
    float GetMinimumNeededRoom(int i, Stretch stretch, float least)
    {
        var type = GetLevelArtPointType(stretch.Way);
        var candidates = Candidates(Curve.GetLastPointWithArtObjectParameters(type, i)?.CatalogueOf(type), stretch.Length, Vector2.One);
        return candidates.Exists(static each => !each.excluded) ? candidates.Where(static each => !each.excluded).Min(static each => each.scaleDependingOfBox) * least : -1;
    }
}

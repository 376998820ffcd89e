// An open curve gets a cap at each end. Caps are drawn for the right end and mirrored for the left.
public partial class QuorCurveToBoxCollider
{
    /// Places a cap if the stretch is at an end of the curve. Returns whether the cap covers the whole stretch.
    bool EdgeHandling(int i)
    {
        if (Curve.Closed) return false;
        var drawn = DrawnPart(StretchAt(i));
        return i == 0 && AddCap(i, drawn, true) || i == Curve.PointsCount - 2 && AddCap(i, drawn, false);
    }

    bool AddCap(int i, Stretch stretch, bool atStart)
    {
        var type = GetLevelArtPointType(stretch.Way);
        if (type == LevelArtPointType.roof) return false;
        var edge = type == LevelArtPointType.vertical ? LevelArtPointType.verticalEdge : LevelArtPointType.horizontalEdge;
        var candidates = Candidates(Curve.GetLastPointWithArtObjectParameters(edge, i)?.CatalogueOf(edge), stretch.Length, Vector2.One);
        if (GetBestObject(candidates, 1) is not { } best || best.scaleDependingOfBox * minStretch > 1) return false;
        if (best.scaleDependingOfBox * maxStretch >= 1)
        {
            PlaceCap(i, stretch, atStart, best, 1 / best.scaleDependingOfBox);
            return true;
        }
        float needed = GetMinimumNeededRoom(i, stretch, minStretch);
        var chosen = GetBestObject(candidates, 1 - needed);
        var inner = PlaceCap(i, stretch, atStart, chosen, CapScale(chosen.scaleDependingOfBox, best.scaleDependingOfBox, needed));
        if (atStart) overrideStartPointForGraphics = inner;
        else overrideEndPointForGraphics = inner;
        return false;
    }

    // Returns the scale of a cap. If the curve has only one stretch, each of its two caps covers half of it, as long as the caps can be scaled that far.
    // In all other cases, a cap leaves as much room as the other pieces need.
    float CapScale(float share, float best, float needed)
    {
        if (Curve.PointsCount == 2)
        {
            if (share * maxStretch >= 0.5f && best * minStretch <= 0.5f) return Math.Clamp(0.5f / share, minStretch, maxStretch);
            needed += share * minStretch;
            if (needed + share * minStretch >= 1) return 1;
        }
        return ClampScale((1 - needed - share * minStretch) / share, minStretch, 1);
    }

    /// Returns the point where the next piece joins the cap.
    Vector2 PlaceCap(int i, Stretch stretch, bool atStart, LevelArtObject chosen, float scale)
    {
        var piece = Spawn(chosen, i, chosen.AngleOn(stretch));
        ChangeToDesiredScale(piece, scale);
        if (atStart) MirrorWithHandhold(piece);
        MoveTo(piece, EndPoint, atStart ? stretch.From : stretch.To);
        return FindMark(piece, StartPoint).Position.Flat();
    }
}

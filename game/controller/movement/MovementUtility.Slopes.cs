// Finds the direction in which the ground leads.
public static partial class MovementUtility
{
    const float NoAngle = -1;

    /// A copy of the ground that the methods below found last.
    public static readonly GroundCheck.ColliderInfo handleSlopeHit = new();

    /// Bends the direction along the ground that the probe feels, unless that ground is too steep.
    /// With `slopeForceIsAverageAngle`, the direction becomes zero in front of ground that is too steep.
    public static void HandleSlopes(ref Vector2 dir, LayerMask layerGround, ref MouvementParameters p)
    {
        var controller = p.controller;
        var hit = FindGround(controller);
        Vector2 slope = Vector2.Zero;
        float angle = 0, steepSide = 0, distance = p.raycastDist;
        bool leads = hit is not null && MathF.Abs(hit.angle) < p.maxSlopeAngle;
        if (leads)
        {
            slope = new Vector2(hit.normal.Y, -hit.normal.X) * p.compensateSlopeRatio * SlopeRatioAt(p, -hit.angle / p.maxSlopeAngle);
            slope.Y *= p.compensateSlopeYRatio;
            slope *= p.direction;
            angle = -hit.angle;
            distance = hit.distanceToController;
        }
        else if (hit is not null && !Same(hit.normal, Vector2.Zero)) steepSide = -Sign(hit.normal.X);

        controller.LastAverageAngle = leads ? angle : NoAngle;
        controller.LastAvrgDistanceToGround = distance;
        if (!controller.raycastForStickToGround) controller.LastDistanceToGround = distance;

        if (controller.slopeForceIsAverageAngle) slope = Angles.ToDirection(angle) * p.direction;
        if (controller.IsGrounded && steepSide * slope.X > 0) slope = dir = Vector2.Zero;
        if (!Same(slope, Vector2.Zero)) dir = Unit(slope);
    }

    static float SlopeRatioAt(in MouvementParameters p, float steepness) => p.slopeRatioPerAngle is null ? 1 : p.slopeRatioPerAngle.At(steepness);

    static GroundCheck.ColliderInfo FindGround(Custom2DController controller)
    {
        var probe = controller.GroundCheckComp;
        if (!controller.GetIsGrounded() || probe == null || probe.ColCount == 0) return null;
        if (probe.isOnOneWay) return GetOneWayColliderHit(controller.GetRigidPosition(), controller, 0, LayerMask.None) ? handleSlopeHit : null;
        handleSlopeHit.CopyFrom(probe.GetBestCol(false));
        return handleSlopeHit;
    }

    /// Finds the highest ground. One-way platforms count only if the character is really above them.
    public static bool GetOneWayColliderHit(Vector2 position, Custom2DController controller, float raycastDistance, LayerMask groundLayer)
    {
        GroundCheck.ColliderInfo highest = null;
        foreach (var ground in controller.GroundCheckComp.GetAllColliders())
        {
            if (ground.effector != null && ground.effector.oneWay
                && !OneWayColliderHandler.AllCollidersAboveIt(controller, ground.col, ground.colDist.PointB, ground.effector.rotationalOffset)) continue;
            if (highest is null || ground.colDist.PointB.Y > highest.colDist.PointB.Y) highest = ground;
        }
        if (highest is not null) handleSlopeHit.CopyFrom(highest);
        return highest is not null;
    }

    /// Bends the direction by the slope of the ground under a rolling body, without casting rays.
    public static void HandleSlopesNoRaycast(ref Vector2 dir, LayerMask layerGround, ref MouvementParameters p)
    {
        var grounds = p.controller.GroundCheckComp.GetAllColliders();
        Span<Vector2> ways = stackalloc Vector2[Math.Min(grounds.Count, MostGrounds)];
        float average = 0;
        for (int i = 0; i < ways.Length; i++)
        {
            float turn = grounds[i].col.Transform.Angle;
            ways[i] = DirectionAlongGround(turn, p);
            average = average == 0 ? turn : AverageAngle(average, turn);
        }
        p.controller.LastAverageAngle = average;

        var slope = ChooseSlope(ways, p.controller.alwaysMaxYAngle);
        if (!Same(slope, Vector2.Zero)) dir = Unit(slope);
    }
    const int MostGrounds = 16;

    static Vector2 DirectionAlongGround(float turn, in MouvementParameters p)
    {
        float steepness = MathF.Abs(Angles.ShortestTurn(0, turn));
        if (p.maxSlopeAngle <= steepness) return Vector2.UnitX;
        var way = Angles.ToDirection(turn) * p.compensateSlopeRatio * SlopeRatioAt(p, steepness / p.maxSlopeAngle);
        way.Y *= p.compensateSlopeYRatio;
        return way * p.direction;
    }

    static float AverageAngle(float average, float turn) => (turn + 360 + ((average - turn + 180 + 360) % 360 - 180) * 0.5f) % 360;

    static Vector2 ChooseSlope(ReadOnlySpan<Vector2> ways, bool alwaysHighest)
    {
        var best = Vector2.Zero;
        bool takesLast = !AllYNeg(ways) && AllYPos(ways), takesHighest = !AllYNeg(ways) && alwaysHighest;
        foreach (var way in ways)
            if (takesLast || Same(best, Vector2.Zero) || (takesHighest ? way.Y > best.Y : way.Y < best.Y)) best = way;
        return best;
    }

    public static bool AllYPos(ReadOnlySpan<Vector2> all)
    {
        foreach (var each in all)
            if (each.Y < 0) return false;
        return true;
    }

    public static bool AllYNeg(ReadOnlySpan<Vector2> all)
    {
        foreach (var each in all)
            if (each.Y > 0) return false;
        return true;
    }
}

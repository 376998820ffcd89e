// Decides what a character can stand on: firm ground that isn't too steep. A one-way platform only carries characters who come from above.
public partial class GroundCheck
{
    internal const float ContactLifetime = 2 * Clock.Step;
    const float ForgetDistanceInRadii = 3;              // radii of the probe's circle: a collider that was touched is forgotten once it is farther away than this

    float nextUpdate;

    static Vector2 ReferenceUp => SpecialRules.IsRuleActive(SpecialRules.RuleType.ReverseGravitySpecialRule) ? -Vector2.UnitY : Vector2.UnitY;

    Vector2 UpFacing(Vector2 normal) => Vector2.Dot(normal, controller.Transform.Up.Flat()) > 0 ? normal : -normal;

    internal static float SlopeAngle(Vector2 upNormal) => TavikGeometry.AngleBetweenVector2(upNormal, ReferenceUp);

    /// A slope exactly at the limit is already too steep. It may be measured as a little less, so `AngleTolerance` is taken off the limit.
    internal static bool IsTooSteep(float angle, float limit) => MathF.Abs(angle) > limit - AngleTolerance;
    internal const float AngleTolerance = 0.01f;        // degrees

    static bool IsOneWay(PlatformEffector effector) => effector != null && effector.oneWay;

    bool IsIgnored(Collider col) => Physics.IsIgnored(colliderPhys, col);

    /// Makes a collider a ground if the character can stand on it.
    public bool AddColliderToList(Collider col)
    {
        if (col == null || col.Tag == GroundTags.NoGround) return false;
        bool isGround = TryAccept(col);
        AddToCollideThisFrameIfNeeded(col);
        return isGround;
    }

    bool TryAccept(Collider col)
    {
        if (colliderPhys == null || IsIgnored(col)) return false;
        Gap body = colliderPhys.DistanceTo(col), circle = myCol.DistanceTo(col);
        if (!body.IsValid || !circle.IsValid) return false;

        var normal = UpFacing(circle.Normal);
        float angle = SlopeAngle(normal);
        if (collList.Count == 0 && MathF.Abs(angle) > MaxSlopeAngle)
        {
            normal = UpFacing(body.Normal);
            angle = SlopeAngle(normal);
        }
        if (IsTooSteep(angle, MaxSlopeAngle)) FindFloor(col, ref normal, ref angle);
        if (IsSliding && circle.Normal.Y > 0) return false;
        if (GetBestCol(false) is { } best && IsSuddenSlope(best.angle, angle)) return false;
        if (!circle.IsOverlapped || IsTooSteep(angle, MaxSlopeAngle)) return false;
        var effector = col.Get<PlatformEffector>();
        if (!OneWayCheck(col, body, effector)) return false;

        Add(col, effector, angle, normal, circle, body.Distance);
        return true;
    }

    void Add(Collider col, PlatformEffector effector, float angle, Vector2 normal, Gap circle, float distance)
    {
        var info = NewInfo();
        (info.col, info.effector, info.angle, info.normal, info.colDist, info.distanceToController) = (col, effector, angle, normal, circle, distance);
        info.register = col.Get<RegisterControllers>();
        if (info.register == null && col.Body != null) info.register = col.Body.Get<RegisterControllers>();
        info.similarForceComp = col.Get<ApplySimilarForces>();
        info.lastCollidedTime = ContactLifetime;
        collList.Add(info);
        lastHitCollider = col;
        if (collList.Count == 1) UpdateNearestGround();
        else PutNearestFirst();
    }

    /// One outline can be both a floor and the wall beside it. If the wall is nearer, this looks for the floor straight below.
    internal bool FindFloor(Collider col, ref Vector2 normal, ref float angle)
    {
        float reach = myCol.GetRadius(), thin = reach / 2;
        var down = -controller.Transform.Up.Flat();
        int count = Physics.CircleCast(myCol.GetCenter(), thin, down, reach, layers, resultBuffer);
        for (int i = 0; i < count; i++)
        {
            if (!ReferenceEquals(resultBuffer[i].Collider, col)) continue;
            var below = UpFacing(resultBuffer[i].Normal);
            float slope = SlopeAngle(below);
            if (IsTooSteep(slope, MaxSlopeAngle) || thin - resultBuffer[i].Distance * Vector2.Dot(below, down) > reach) return false;
            (normal, angle) = (below, slope);
            return true;
        }
        return false;
    }

    bool IsSliding => controller.stateMachine != null && controller.stateMachine.IsStateActive(StateNames.Slide);

    /// For characters that walk on walls: whether the slope differs too much from the ground they stand on, and from the one they last walked along.
    bool IsSuddenSlope(float from, float to)
    {
        if (!takeMaxSlopeStep || MaxSlopeAngle <= WallWalkerAngle || controller.LastAverageAngle == NoAngle) return false;
        float most = GlobalParam.GlobalGameParam.maxSlopeStep;
        return MathF.Abs(Angles.ShortestTurn(from, to)) > most && MathF.Abs(Angles.ShortestTurn(controller.LastAverageAngle, to)) > most;
    }

    /// Whether a platform can carry the character. A one-way platform can't while the character jumps up through it or is inside it.
    bool OneWayCheck(Collider col, Gap body, PlatformEffector effector)
    {
        if (!IsOneWay(effector)) return true;
        if (controller.OneWayColliderHandler is { neverLands: true }) return false;
        if (controller.IsJumping && Vector2.Dot(controller.RigidB2D.Velocity, col.Transform.Up.Flat()) >= 0) return false;
        return !OneWayColliderHandler.AllInside(controller, col, body.PointB, effector.rotationalOffset);
    }

    /// Looks once for ground a short way below: downward on screen, even under reversed gravity.
    public void CheckOnceGrounded()
    {
        if (!IsChecking) return;
        int count = Physics.CircleCast(myCol.GetCenter(), myCol.GetRadius(), -Vector2.UnitY, CastLength, layers, resultBuffer);
        for (int i = 0; i < count; i++)
            if (!resultBuffer[i].Collider.IsTrigger && !ContainsCollider(resultBuffer[i].Collider)) AddColliderToList(resultBuffer[i].Collider);
        SendIsGrounded();
    }
    const float CastLength = 0.1f;
    readonly Hit[] resultBuffer = new Hit[3];

    void CheckCandidates()
    {
        for (int i = 0; i < colliderToCheck.Count; i++)
        {
            var candidate = colliderToCheck[i];
            if (candidate.col != null && !ContainsCollider(candidate.col))
            {
                if (AddColliderToList(candidate.col)) SendIsGrounded();
                else if (!IsTooFarToMatter(candidate)) continue;
            }
            ForgetCandidate(i--);
        }
    }

    /// Measures how steep a nearby collider is. Returns whether it is too far away to matter.
    bool IsTooFarToMatter(ColliderInfo candidate)
    {
        (candidate.lastCollidedAngle, candidate.lastCollidedNormal) = (0, Vector2.Zero);
        if (colliderPhys == null || IsIgnored(candidate.col)) return false;
        var circle = myCol.DistanceTo(candidate.col);
        if (!circle.IsValid || Same(circle.Normal, Vector2.UnitY)) return false;
        candidate.lastCollidedAngle = SlopeAngle(UpFacing(circle.Normal));
        candidate.lastCollidedNormal = circle.Normal;
        candidate.colDist = circle;
        return circle.Distance > ForgetDistanceInRadii * myCol.GetRadius();
    }

    /// Measures the slopes again now and then, because the character moves along its grounds.
    void UpdateAngles()
    {
        if (nextUpdate > 0)
        {
            nextUpdate -= Clock.Step;
            return;
        }
        nextUpdate = Dice.Shared.Float(0.75f * updateEvery, updateEvery);
        bool hasLost = false;
        for (int i = 0; i < collList.Count; i++)
        {
            if (IsStillGround(collList[i])) continue;
            MoveToCandidates(collList[i--]);
            hasLost = true;
        }
        if (hasLost) SendIsGrounded();
    }

    bool IsStillGround(ColliderInfo ground)
    {
        if (colliderPhys == null) return true;
        Gap body = colliderPhys.DistanceTo(ground.col), circle = myCol.DistanceTo(ground.col);
        if (!body.IsValid || !circle.IsValid) return true;

        var normal = UpFacing(circle.Normal);
        float angle = SlopeAngle(normal);
        if (MathF.Abs(angle) > MaxSlopeAngle && body.PointB.Y <= colliderPhys.Bounds.Center.Y)
        {
            normal = UpFacing(body.Normal);
            angle = SlopeAngle(normal);
        }
        if (IsTooSteep(angle, MaxSlopeAngle)) FindFloor(ground.col, ref normal, ref angle);
        bool isSudden = IsSuddenSlope(ground.angle, angle);
        if (isSudden && !IsGroundBelow() || !circle.IsOverlapped || IsTooSteep(angle, MaxSlopeAngle)) return false;
        if (!isSudden) (ground.normal, ground.angle) = (normal, angle);
        (ground.colDist, ground.distanceToController) = (circle, body.Distance);
        return true;
    }

    bool IsGroundBelow() =>
        Physics.RayCast(myCol.Transform.Position.Flat(), -controller.Transform.Up.Flat(), myCol.GetRadius(), LayerMask.Of(controller.groundLayer), out _);
}

// What happens in each physics step: old grounds are lost, new ones are found.
public partial class GroundCheck
{
    const float forceCheckPlayerEvery = 1;              // seconds between two extra checks for ground in the air; contacts report most landings at once
    float nextForceCheckPlayer = forceCheckPlayerEvery;

    public override void OnPhysicsStep()
    {
        if (controller == null || myCol == null) return;
        int before = collList.Count;
        RemoveMissingColliders();
        MoveLostGroundsToCandidates();
        if (collList.Count != before) SendIsGrounded();

        if (disabledTime > 0) disabledTime -= Clock.Step;
        LookForCarriers();
        if (collList.Count == 0) RecheckGroundWhenDue();
        CheckCandidates();
        if (shouldUpdateAngles) UpdateAngles();
        foreach (var ground in collList)
            if (ground.lastCollidedTime > 0) ground.lastCollidedTime -= Clock.Step;
        PutNearestFirst();
        UpdateMaxSlopeOverride();
    }

    bool CanBeGround(Collider col) => col != null && col.IsOnAndActive && layers.Has(col.Layer);

    void RemoveMissingColliders()
    {
        for (int i = collList.Count - 1; i >= 0; i--)
            if (!CanBeGround(collList[i].col)) RemoveCollider(collList[i]);
        for (int i = excludeList.Count - 1; i >= 0; i--)
            if (!CanBeGround(excludeList[i]) || colliderPhys != null && !IsIgnored(excludeList[i])) excludeList.RemoveAt(i);
        for (int i = colliderToCheck.Count - 1; i >= 0; i--)
            if (!CanBeGround(colliderToCheck[i].col)) ForgetCandidate(i);
    }

    /// Drops grounds that the character now passes through.
    /// A character that stands still gets no new contacts, but keeps its ground: `lastCollidedTime` stops at 0, and only a value below 0 would drop the ground.
    void MoveLostGroundsToCandidates()
    {
        if (colliderPhys == null || IsOnMovingPlatform()) return;
        var handler = controller.OneWayColliderHandler;
        for (int i = collList.Count - 1; i >= 0; i--)
        {
            var ground = collList[i];
            if (IsIgnored(ground.col) || ground.lastCollidedTime < 0 || handler != null && handler.ContainsCol(ground.col)) MoveToCandidates(ground);
        }
    }

    bool IsOnMovingPlatform()
    {
        foreach (var ground in collList)
            if (ground.col.Tag == GroundTags.MovingPlatform) return true;
        return false;
    }

    void LookForCarriers()
    {
        isOnPlatformMover = false;
        foreach (var ground in collList) isOnPlatformMover |= ground.register != null;
        if (!isOnPlatformMover) return;
        for (int i = collList.Count - 1; i >= 0; i--)
        {
            if (!TryWeighDown(collList[i])) continue;
            controller.IKDisable();
            return;
        }
    }

    /// Tilts or drops a platform that gives way under a character. Returns true if no other platform may be pushed in this step.
    bool TryWeighDown(ColliderInfo ground)
    {
        if (ground.col.Tag != GroundTags.AngularGround) return false;
        var at = controller.Transform.Position.Flat();
        var weight = -controller.Transform.Up.Flat() * controller.RigidB2D.Mass;
        var platform = ground.col.Get<FallingPlatform>();
        if (platform == null)
        {
            if (ground.col.Body == null) return false;
            ground.col.Body.AddForceAt(weight * GlobalParam.GlobalGameParam.angularGroundForce, at);
            return true;
        }
        if (platform.alreadyFalling) return false;
        if (platform is not UnstablePlatform { rigid: var body } unstable || body == null)
        {
            platform.StartFalling();
            return false;
        }
        unstable.AddItemOnPlatform(controller.GroundCheckCollider);
        if (controller.IsJumping || !controller.GetIsGrounded()) return false;
        unstable.AddForceAtPosition(weight * unstable.rotationSpeed, at);
        return true;
    }

    void RecheckGroundWhenDue()
    {
        if (nextForceCheckPlayer > 0)
        {
            nextForceCheckPlayer -= Clock.Step;
            return;
        }
        CheckOnceGrounded();
        nextForceCheckPlayer = forceCheckPlayerEvery;
    }

    void UpdateMaxSlopeOverride()
    {
        if (takeMaxSlopeStep && controller.maxSlopeAngle > WallWalkerAngle && collList.Count > 0)
            overrideMaxSlopeAngle = collList[0].col.Tag == GroundTags.NoFullAngle ? ReducedMaxSlopeAngle : -1;
    }
}

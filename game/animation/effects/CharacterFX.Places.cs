// Where the effect appears, and what keeps it there.
public partial class CharacterFX
{
    const float MinGroundSearchDepth = 10;                        // units below the feet: the effect looks for the ground at least this far down
    const float MaxGroundSearchDepth = 1000;                      // units; a cast can't go on for ever

    /// <summary>
    /// `Activate` calls this once `controller` is set, before the options and the size act. For
    /// ground and wall, a character that isn't a `Custom2DController` only lends its position and
    /// rotation, without offset or follower. If no wall or bone is found, the effect goes to the
    /// character itself.
    /// </summary>
    void PlaceAtStart()
    {
        if (startPosition is StartPosition.OnGround or StartPosition.OnWall && controller is not Custom2DController)
            (Transform.Position, Transform.Rotation) = (controller.GetPosition(), controller.GetRotation());
        else if (startPosition == StartPosition.OnGround) PlaceOnGround(controller.Custom2DController);
        else if (!(startPosition == StartPosition.OnWall && PlaceOnWall(controller.Custom2DController) || startPosition == StartPosition.OnBone && PlaceOnBone()))
            PlaceOnTarget();
    }

    /// <summary>
    /// Reuses the follower of an earlier activation if it has the right type and still exists. It
    /// must be enabled again because `Deactivate` switches it off.
    /// </summary>
    T EnableFollower<T>() where T : Behaviour, new()
    {
        if (followComponent is not T follower || IsMissing(follower)) followComponent = follower = Object.GetOrAdd<T>();
        follower.Enabled = true;
        return follower;
    }

    /// <summary>
    /// Fails if the character names no kind, or if the table has no bone or an empty name for that
    /// kind.
    /// </summary>
    bool FindBoneName(out string name)
    {
        name = null;
        return CharacterType is { } kind && boneNames.TryGetValue(kind, out name) && !string.IsNullOrEmpty(name);
    }

    void PlaceOnTarget()
    {
        Transform.Position = controller.Transform.Position + offset;
        if (!follow) return;
        var follower = EnableFollower<FollowPosition>();
        follower.SetNeededTransform(controller.Transform);
        follower.moveThis = Transform;
        follower.SetOffset(offset);
    }

    void PlaceOnGround(Custom2DController body)
    {
        bool hasBone = FindBoneName(out string bone);
        var place = hasBone ? body.GetBonePosition(bone, 1).Flat() : body.GetRigidPosition();
        bool found = FindGround(body, hasBone ? place.X : null, out var ground);
        Transform.Position = (found ? ground.Point : place).WithZ(Transform.Position.Z) + offset;
        // The normal of flat ground points up at 90 degrees, which gives 0 here; one at 120 tilts
        // the effect by 30. `Activate` then overwrites this with the character's rotation if
        // `applyControllerRotation` is on.
        Transform.Rotation = found ? Angles.PlaneRotation(Angles.OfDirection(ground.Normal) - 90) : body.GetRotation();
        if (!follow) return;
        var follower = EnableFollower<FollowGroundNoRaycast>();
        (follower.controllerToFollow, follower.followRotation, follower.offset) = (body, applyControllerRotation, offset);
    }

    bool FindGround(Custom2DController body, float? x, out Hit hit)
    {
        hit = default;
        if (!body.GroundCheckCollider.Is(out var probe) || body.GroundCheckComp == null) return false;
        var (center, radius) = (probe.GetCenter(), probe.GetRadius());
        // The cast starts 2 radii above the probe's centre, so the reach adds them back. With
        // radius 0.5 and `maxDistance` 5 it is 1 + 10 + 5 = 16; an infinite `maxDistance` counts
        // as 1000.
        float reach = 2 * radius + MinGroundSearchDepth + float.Min(maxDistance, MaxGroundSearchDepth);
        // The collider that is hit must also be one that `GroundCheckComp` contains. If it isn't,
        // the result is false although `hit` is filled.
        return Physics.CircleCast(new(x ?? center.X, center.Y + 2 * radius), radius, -body.Transform.Up.Flat(), reach, LayerMask.Of(body.groundLayer), out hit)
            && body.GroundCheckComp.ContainsCollider(hit.Collider);
    }

    bool PlaceOnWall(Custom2DController body)
    {
        foreach (var wall in body.Wallchecks)
        {
            // A check counts only while the character reports a wall on the same side, and the
            // first such check wins.
            if (wall == null || !(wall.isFront ? body.WallFront : body.WallBack)) continue;
            float height = FindBoneName(out string bone) ? body.GetBonePosition(bone, 1).Y : body.Transform.Position.Y;
            Transform.Position = new Vector3(wall.hitPosition.X, height, Transform.Position.Z) + offset;
            if (!follow) return true;
            var follower = EnableFollower<FollowWall>();
            (follower.toFollow, follower.offset) = (body, offset);
            // Runs the follower once now, so that its first update doesn't wait for the next
            // physics step.
            follower.OnPhysicsStep();
            return true;
        }
        return false;
    }

    bool PlaceOnBone()
    {
        if (!FindBoneName(out string name) || !controller.customAnimator.Is(out var frames) || !frames.TryGetBoneData(name, out var bone)) return false;
        Transform.Position = controller.GetBonePosition(bone, 1) + offset;
        if (applyBoneRotation) Transform.LocalRotation = controller.graphics.Transform.Rotation * Angles.PlaneRotation(bone.rotation);
        var scale = Transform.LocalScale;
        // Takes the size from the bone but keeps the effect's own flip: -2 with a bone scale of
        // 1.5 becomes -1.5.
        if (applyBoneScale) Transform.LocalScale = new(Sign(scale.X) * bone.scaleX, Sign(scale.Y) * bone.scaleY, scale.Z);
        if (!follow) return true;
        var follower = EnableFollower<BoneFollower>();
        (follower.boneName, follower.offset, follower.followZPosition) = (name, offset, true);
        (follower.followBoneRotation, follower.followBoneScaleXY) = (applyBoneRotation, applyBoneScale);
        follower.CustomAnimator = frames;
        return true;
    }
}

// A grabbed friend or thing moves to a bone of the hero, and then stays there.
public partial class PlayerState_Grab
{
    const string Bone = "GrabAttacher";
    const float ArrivalDistance = 0.05f;                        // units from the bone at which the load counts as being in the hero's hands
    const float DepthOffset = 0.1f;                             // units by which the load is nearer to the camera than the hero

    bool targetAttached;
    float timeSinceGrabbed;                                     // seconds

    public void AttachEnemy() => targetAttached |= target != null;

    public void GrabbedPlacement()
    {
        if (target == null) return;
        if (!shouldHoldTarget)
        {
            targetAttached = false;
            return;
        }
        timeSinceGrabbed += Clock.Delta;
        if (isThrowing || timeSinceGrabbed <= Clock.Delta) return;

        CustomAnimator.CustomBoneFloat grabBone = default;
        bool hasBone = controller.customAnimator != null && controller.customAnimator.TryGetBoneData(Bone, out grabBone);
        var hands = controller.GetBonePosition(grabBone, 1).Flat();
        if (!targetAttached) PullToHands(hands);
        if (targetAttached) MoveTarget((hasBone ? hands : MiddleOf(controller)) - HeldPoint);
    }

    void PullToHands(Vector2 hands)
    {
        var way = hands - (targetController != null ? targetController.GetGrabbedBonePosition() : target.Position.Flat());
        targetAttached = way.LengthSquared() < ArrivalDistance * ArrivalDistance;
        MoveTarget(Blend(Vector2.Zero, way, Clock.Step * moveEnemyToGrabBoneSpeed));
    }

    Vector2 HeldPoint => targetController == null ? target.Position.Flat()
        : targetController.IsAnimatorStateWithTagActive("Grabbed") ? targetController.GetGrabbedBonePosition() : MiddleOf(targetController);

    static Vector2 MiddleOf(Custom2DController character) => character.GetTransformPosition().Flat() + character.VisualCenterOffset;

    void MoveTarget(Vector2 way) => target.Position = (target.Position.Flat() + way).WithZ(controller.GetTransformPosition().Z - DepthOffset);
}

// A character's bones, and the colours of a skeleton that isn't baked.
public partial class Custom2DController
{
    const string TransformationSlot = "Transformation";         // covers the hero while he changes

    SkeletonPose Pose => Skeleton != null ? Skeleton.Pose : null;

    public virtual void ResetSkeletonPose() => Pose?.Reset();
    public virtual void ResetBonesToSetupPose() => Pose?.ResetBones();
    public void ResetSkeletonSlotToSetupPose() => Pose?.ResetSlots();

    public void SetAlphaToAllSlots(float alpha)
    {
        SetTransformAlpha(alpha);
        SetAlphaToAllSlotsButTransform(alpha);
    }

    public void SetAllSkeletonSlotToColor(Color color)
    {
        if (Pose is not { } pose) return;
        foreach (var slot in pose.Slots) slot.Color = color;
    }

    public void SetTransformAlpha(float alpha) => SetAlpha(alpha, ofTransformation: true);
    public void SetAlphaToAllSlotsButTransform(float alpha) => SetAlpha(alpha, ofTransformation: false);

    void SetAlpha(float alpha, bool ofTransformation)
    {
        if (Pose is not { } pose) return;
        foreach (var slot in pose.Slots)
            if (slot.Definition.name == TransformationSlot == ofTransformation) slot.Color = slot.Color.WithAlpha(alpha);
    }

    public void FadeInTransformAlpha(float time)
    {
        if (Skeleton != null) Run(RaskoToTavikLib.RaskoToTavikAnimation.FadeAlphaSkeleton(Skeleton, 0, 1, time, null, TransformationSlot));
    }

    public void FadeOutAlphaTransformThenDesactivate(float time)
    {
        if (Skeleton != null) Run(RaskoToTavikLib.RaskoToTavikAnimation.FadeAlphaSkeleton(Skeleton, 1, 0, time, DesactivateGameObject, TransformationSlot));
    }

    public void DesactivateGameObject()
    {
        AnimatorPlay("TransformIn");
        SetAlphaToAllSlots(0);
        Object.Active = false;
    }

    // ---- where its bones are in the frame that is shown

    public Vector2 GetGrabbedBoneLocalPosition() => GetBone("GrabAttacher") is var bone ? new(bone.x, bone.y) : default;
    public Vector2 GetGrabbedBonePosition() => BoneInWorld("GrabAttacher").Flat();
    public Vector3 GetBoneFXPosition() => BoneInWorld("FXbone");
    public float GetBoneFXRotation() => GetBone("FXbone").rotation;
    public Vector3 GetRootBonePosition() => GetTransformPosition();

    Vector3 BoneInWorld(string name) => customAnimator != null ? GetBonePosition(name, 1) : graphics.Transform.Position;

    public Transform LeftFoot => FindFoot(ref leftFootTransform, "FootL");
    public Transform RightFoot => FindFoot(ref rightFootTransform, "FootR");

    Transform FindFoot(ref Transform known, string name)
    {
        if (known == null) known = FindBone(graphics.Transform, name);
        return known;
    }

    /// The object tied to a bone.
    public Transform FindBone(Transform bone, string boneName)
    {
        var tied = bone.Object.GetBelow<BoneObject>(true);
        if (tied == null) return null;
        if (tied.bone == boneName) return tied.Transform;
        foreach (var child in tied.Transform)
            if (FindBone(child, boneName).Is(out var found)) return found;
        return null;
    }
}
